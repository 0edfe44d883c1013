// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` K|等Q今I老K在G忘U就G买H退Q假V小H转Q中P再I写J我K昨N改Q撤R前Q帮I要P天I那H待U跟J取S删S顶S钱L请I样Z你N上N一J把U教T漏T单J太T如S能Q测U路E已R哈K食A趁B来I练X让S除S替E哪S马G阿J别K确E安A划S少O零C照G拉V试Q怕P原X减R超T也G想O迟X串W踩D做S过O玩H跑B忙H作R祝F孩I才F暂P喝Q哦D停Q谁O去O牛C换N搁U电G骗T不L心O未T若V图G纯V腰C误S刚L登E只Q字L绝D必D重N分G当O怎Q回K合J希C后N先N吹V香P她J整I坐G资W得Q晓C给K主H饭E然C追E知D借H推T相G对J旧Q补G贵U扯W手O点Q火K剩I咋S仅R速B注F备P热I半P选V限T累I快K便S赌G纠S油H粘U外J示U困G脑R这N兄J见S木F悔X兑R出L赚C扫E烦I总J落J慢Q第J三Q突X抹T拍J守I朋L多N万O白Q菜H抢G咪V美D干G听O闲K扣C导H至R每K特H搏F格P倘T被P歇P清P期E现J候W梦O奖H看N口R剔V冲I越J调R运R绿E留Q纸V涂W硬C大L耍G饿K举U沾E仔D人J讲Q妥D高H拜H俺K值R以J账I结K搭F收L下L晚O哎J行K很F妈R按K接J交K撕R牙G有N尚T碰H爬F关O挑SsW门G生N免L靓F都K报I月J冰H雨I占VaD忽N或U存P懂D衣I代F畀D破J婚G肯F开K许E求O全L稳J亏S凭G戴H吗U脚E砍Q放O类R唔L哇F问N缩U苦F犹N龙H灯F媳P鱼G嘿H激F金L最K左T骑G米E喂G体I成H文J弃U刹S话H汗E各L嘴N祖E端E咨R涯O摸D为R博G师J条H工N更U信L澳K啊H春J嗨E佛H省Q咬G定L感L订G挂O预Q贼E号N勾T其H覅S虎E卡R怂T段I灵T鸡H鬼R醒I款R拖P闭F同O的H梭F譬S爱I佢R缓P姐L球L谢N身G甭N草O历U蹭H容R封L服J车L步E归V黄P胡U双I保Q地J年L嗓I菩G货K睇L起J千J意R利E切E四T申R嗦H表K好L锅E直L抽N汤E板G楼O呢O断R贴JxK吉G土G付O
aM| G
bM|aG
cM||eX
eM||了F
gM| R
hK
mM|oF
oM||不S
pO
qC
sM|eU
vC
yI
㗎Q| P喇V
一L|单D起F人X期U把G直G天H份T回F半P会Q遍R下L点O杯B手F身D注Q定K搏F年E圈H样N路G辈H共J条N改R件E切F桌H早P笔C夜G顿F缓R句P时T放S|说S再Q就P先V等U儿D不O去V算J了P单R一J我N的K在J结E好P钱R想P吗G午F行Q人L这O分V吃H买K个J下O要O转I重P昨U掉S眼D清F零R没O发N它H新T删U错R报E份O手I完G撤T嘛I数J过I也G梦F会I疼G车G早K拜D还R大I少J财H
万M|一R莫T|下T呢C就U这W买T了J
三L|注C缺C家W|了G没F
上M| I班G好B个T限Y次N期N回Q吗S面Q周S吧C堵E一S去T这G再S转H么S有S的R吃G不J那U我G都H别F来J抄U全G报Q说Q下P封D课F打D学E买R|买S的P写R单R打V差A次F上G呢C心D重T那O是Q复T赢G忘S谢E完G定Q说H着T报Q这L老F算K有R过N输H月Q错H你K事E转K扣G条R请E悔H它E别O张R后E听E忙J气H还I吗O记P到Q拜R厕G喝H话P行I死J得G抵G帮P先H金F什D提J学I效S经T天J今G喜G在I也J去Q睡H车Q来P走E
下N|期Z面B班D了R不V次R先W过T雪F回U要U单K对R的P账E去F楼D雨K写U昨V发R数C棋C价R别S行U是F转H给H来J车T说S课F线G赔P买T午I厨G|再R买O的O期S吧V定R才V单I对S别R发I月T写O不N这R没O你P算S重U条R路H那Q来N想X退W小D老J先R谢G停D查U上Q等Q雪I讲T快G给K面F子H今L错S撤T菜E行R确R雨H真K了L转G能S玩R少K考F点J赶E吃Q
不O|买X要R对V是T错A收V下U写U算S来U多D中G改A会G跟W玩S怕B准S清P撤A Q说E管A变A理A作S一U住C给S好O到I接W赌V用L够P停A同U退C聊E听D差E定R让R取A必U参W掉B稳W了O如E上P服D及O肯P报T少D完D赖C欠H见E进V宜U放H确Q入V碰U起O讲D太R凑U整S后G容G踏R划R知O回I犹E足P拖F散G睡H重E换J识I耍U动K等F贪F想N加P干U录U热C反F过I高E问I看T妥U催G超O成O批S晚E|了Q要S这Q就J字A买Q看D错G问E回D话E多H定S今S消F算T上G下Q数V报S个O忘C漏B又D笑A撤U复C再H人H是J去R悔A喝F改H吧J它C啦S给P昨E先Q机F电I呢S晚I录W思K收R取S重K家G价C用D以U路C打K酒F走E大H中I慢J全W管R认G点P能G扰A账R咯V少J戒E早B着I也Q快G么N试D好O明I吗I注V新O怪G实T还Q熬E天K找J直G弃F怕G婆H在J雨D自H刚K楚S睡K信L紧F继H财F夜G登U哭E烟G花E外E担E别J易F没L赌I板Q忙L说J划S的L期N豫G条R音H息F次J地F告E啥R超Q热R来L命G换K脸F照F气I诉D子N娃F做J班I劲Q催F赶F邪H知G啊O减I梦F己J网C乐E感H干G到K哒V记Q测F幕E对L敢S与T偷G听H主Q洗D赖H床G续H见E误E莫Q帮O假H小H闹R钱N封H使D金R证T群G
与F
丑C| I
专D
且T
世C
业D| H|写G我K了P
丢M|了K人E
两O|组A单E注D个P份U次P|要V人D的K都O一P我H再T等U分S写S
个L|吗V能V要X最Z样X L图E价T点R好R就T的T是O位U零T大H你T电F字H中U数T来R至V一F意S菜E也F彩P怎S赔T心F了O开H错T已P上R别R作S手G勾G多S收F我H|算V买H是U好S等Q么X再T写Q多S不O下P你P对R要P记S及V情C意S超S来N整V去R行P录T一J我N问R式V选U方P出R利G还G挑S莫T子L价T着P梦E认T结F掉T思J吧P别L头J天N限R见S定O底Q起R低R报I呢T哦U边S觉E想N复S的L自S也I给N笑R决S跟G
中K|就C没U的N间R奖K吗S都F也R我K一J过P拉G|少W这S单V我H了I就G才R写U次G气I的H喝G有R个O算H分C老F好I下R别G叫F回I大K请I赔S吃L你J群G看S家H中P买N多Q呢H先J续H谢G说Q收G着G婆H手N张R红H还J哈E都L里G没P包J吗P给L那O起G玩I
串R|了U|了P
为M|准V|这H写S不V就K
主M|意S打D|了S的R单T买P写G
举N|例U个T|子V例U
久D|没F了C等F|了E
么N|买V算V晚A写S大U热F下U赔U意T么D看T个S玩Q又G还H|没I说S收U吗I么C能G买L法S不K话F
义F
之M|前N|过R我U问T
乐L
九G
也N|买Q不O许V给E来Q认F在D一S照U行R|买F要V样X了G份U我G下D个J注H点P玩G着D一J你H气I不Q的P信G热E试G写J
习K|惯D|了F
乡E||我S
书I||的K
买N|了T过Z点C P码A个A的K这K它H不P啊V着C啥W房E啦W我R马C吗R定D少G住T没S车D包I买D喇T什S来H哪O上E到I菜N|好W吗S算V去E看U单E行V点G是R你Q多K中R么R再W呢R发J问J动V现U定V下S鞋E子E玩G票D几I悔G心H注G成U给S份V一L划Q输U没O家R别N冇S车G收Q得J话R干S开F翻W等O边R怕U嘛V吃I意H次G不L掉Q货E半T会T
乱T|发Q打T跳V写T按O点U F买E戳U|的Q重S一R等Q嘅T来Q
了L|再T好D就G N吧R啊D才S我J你G个G没P撤X半G乱T取W大C下H要J退T老H别P来H开F刚E请K删T也G在F吗O点I去I回E钱O字F呢F喊D的P十E写K几Q收O睡G发R新F上G嘛S呀S高G快J换E不O打K想Q头J走H三J找G说L是T两P一L|别V不Q要U再U等U着G上H是U单P撤R大I退U写P天J掉S买N重R班D睡H车H心K删X手J谢S包I家H来L走C信E月F没P兴G今Q了O晚I年G好J电C发L可D酒G事G整T停S想H算O哈H加T麻F子K又D全O服I哭E安E洗E认G聊F账E花F中G人P减T的L样G几K直F免U差G路K房C衣H会J字H卡G划S次P喝I以D早S号S清O里D醒F对L时G先K肉G遍O头K午G告H敢Q结H哥H箱K接H一L存G吃J定P声H给P完R圈H情G工F啥V斤F笑D些I进S帮P便H板K核Q这L空K啊R看J留J店F题F悔I码K还K客J昨S松F热H赔G成P休F你L自I锅H太F疼I菜G果G机H财G解H身G小H卖F用J息H份I门G毛G作T冲T死I
事J| I的G就F做F干I|单F了R要U好L心H
二K|选R|一S要U了J
于B||了F
亏L|你G|我K不T
些M| L
交M|警C|买U我H
亮H| E了H
亲E| J
人M|家T一U J了O吗A买Q哋U发R在H退V多F这S品D好G生D就J跟V收U写P老G下S不O挤F问N呢E|了R我J好E气C再V点C没S买O单P的O是Q看V嘅T他R退T回T改V消V分T作S听S哈P样O快V吧O谢U用P定R说I掉S自F
什M||好U
仅U|供R
今K|天L年D晚L期H|不S了R单C的H点H几B中A班K再I这K气I运E停Y忙H必F玩Q早I写K个I它E翻C一P免W看R是I起V手R算T么O大J事E少L钱P唔V开O些D发L吗Q有J财L天Q先P冷E错I报E怎F才S说Q旺H吧T休Q什U身H水F雨I啥U人K假S选E实E明Q在H会D店G赌V爆G高H那I战V等H收P跟P样G勿U
介H|绍B意H
从M|不D|扣F回K账G下F到G
仔K|细E D写U|点G
他M|写R们I自U要J喝S回Q|不S这U买P就U问R了Q单V个T话T才V要J多S说P再R改T己N的O钱P先Q报O等P没Q么R跟N找U
付H| C宝F过D了F不T|写U算U了I你F少E
代H
以M|下E后R不S上F这T就T J为R|吗S买W为Z准T个D的T再U都F老S
们H| D收R|不T
仲M|未U|唔T
件N|衣D|的S服D了I发T
价Q| P钱P不T了J又F|错V别Q下G谈U吗S少T
任K|性H
份P| P吧S子H就S|别R要R
伍F
伐R
休K|了F息I D|事H天R发G
优L||买S
伙M||了S不R买P
会M|不X买U转G再T给K员H改S太T写Q议J赖G用I这R|的H不U了F会U买S钱A吗W去F到H说T账F还R我P奖D一G错T消C看F得Q转H打H多Q微G话E完F点F别Q教S
伞B| D
伤D
伯F
估W
位M||了J我Q就U错V的S
住M| Q了I|不S写S
佑D| D
体K| F好J
余K|额F的Q|写U
佛H|系F
作Q|业F数U废Q罢T剧T准U|哈T了K
你K|看T J了G那F好A说Q帮R觉U写P钱E多D吃H不H忙D这J的K确V先R收R发H一I家J也F敢T核U留I懂B真D同T定R意S就G瞧S太F回I个H准T在I放I转H话W呢U朋G们N给P人E慢H老I算H带G吧E睇S没R妈E答T随V生J手F接T聊H信S赔F电I参Q|买S好G没J钱H写O这O算R不J下L慢F就Q饭F定T过O大G真G了L里I单Q给P个N一J我N天I还H上O样P心I班D么O选S落W以T忘H息H主X错I快F接T先P都E觉W种S字F收O跟T人I生I报R喜F呢P对J孩H别O经T谱C才P清N楚R水E完H几O查Q懂I睡I发O醒H次J像H决R财F他Q忙J看L娃E子O老O啦R修F道F送I音G合R实C烟G菜F便T气J杯F急G昨J特E傻F酒J跑H婚G为R门H休F红K已R眼T录P的L笑J累E见O价Q额U唔Q谢H
佢S
使M|写S
例T|子Z
供M||考Q
侬M|好C|要S写J买S
便L|宜R发S说R帮H打R玩G买I问R|不R几I写T问S话G说Q就U
保K|佑D底Z留T重F|一D买T行E
信L| Q你D号H心T转G得I用I它F|回D我T一J去F有B还D好L里C中E才N过I吧F
修H|好E改W车I
俺K|不T来F也E|说T了R不S要T来G写U上H问U
倍V| W儿D
倒M|霉F了R吧R垃E|圾E不S
倘T|若T
候M|一H|下I家H
借H|到U不R|钱U的D还G到T
债M||了H
值M||买U吗U
倾M| F
假O|了D使X如T期C设S单V|买V了G这O就T下S
偏M||信T
做M|饭G个U不X的H人D|的G了E好I都F记T一F
停P| T一U水A不B了P车F电I手T买T写S好E下Q|来F别V停R单P的E买H下I先T发F一G好G
健D|身F
偷I|发F偷K
傅M|说T
催D|你G G了G|了G上H
傻M||买U
像M|这W写R|了R样S写U
儿J|再S子J都D|写S再R说H得I要S没R考H了P别S会J看T这R生H选F我P单S的N上O个O老J
元F
兄K|弟K|的G
充M||电J了G的U
先O|别Z不Z停Z问Y放W S看W等Y写E去D算Z这D发G买G欠F留V忙B莫U报K把E来A帮I空V下F压T赊B收G垫E上D搁U讲W开G谢E存N唔T吃I告R给L占S好V缓S试T核T扣Q退S记K对R落S还H录E|了E要U不T上F的F价X看R着P下Q算S定S动T个I说G单I落U样C急P写N想T没T记P清T些D去I楚S饭I交R给J收P慌S等Q登T报P打Q放W诉S聊G多K起U先H对T么I吗F好Q天O少P赔S进I情O决Q录P数R敬G开H还J期T付I安E消T改Q公S试U完R过L吧J认S车S
光M||不U买V写R
免M|了Z写X I买U|啦S
兑V
兔H
兜U
入O|账O|的W
全K|家F Q是H靠F部H|重U这D不T等U
公J|交G上U的F说H不Q O司G了E都T|了I的H我L报S打P天Q才P来K退U又H写P在I别Q
共H
关M|门I机D照D了U系J灯G
兴M| E
其J|中T|要W不W一T了D个U
具I
典D
养G|生J
内I|存C
冇M| F讲T话T钱R写T落V事E得J|过S到P写P
再P|定Z看Z说S下U写Q决T不E想X等U核U聊D转D讲T来J见C议U选W发Q加I确S报Q补E挑U告R考U琢V也S过F帮I商T买O谈S通S喝G战J押G|了G个G定U就H认S你R下R吧U两D看R想T遍T注D对V组E说T诉R的J些H磨T中J虑U吃F多K量U等T急T话I老G一L问R喝G准R哈R算Q号S错F也H知S面H写I谢I要J
冒M|了F好F险V
写N|了Y P吧C过T的Q上I法Y不U完G给W漏E重V到R低C啊S没V先T好J单I得I反T少F咗S字G点T等S之U咯U喇R哪T吗O行S信E今G|没V了Q算W下H不R字D这G写P吗Q哦C单H玩X的O家W半V样R回G重U你N些E条E号S说P等S告H改R我N哈J份S次T给L还Q得S心G发H着R细E图E买T那O么R未V丑J前Q清L懂T人P个N㗎T名I诉K有O就J打G完G封G真K是K什T当U期R确G好O才R哪Q业K信K管S气H睡J听T起P手H截H核I啊Q例R唔N联F
军C
农D
冤C
冬E
冰F||了K
冲M|动X L|了P
决T| U|了B
况U| S
冷F| D静Z不E|想H
冻M|结U
准M|了E信T N时E话T的D买S|个U买R出E不Q
凉D| E
减R|肥A点U半U一T掉S|个S点S
凑M|的C够T齐R个D|了P写U齐W
几N|块V多T天Q折U倍S年F|再S要T了H好Q没K个P不O行U点T的N人F玩F来R先R
凭M||觉G
出L|门H粮F来N院I|买T再S个W的N给T看P就L别Q退V
分L| R开E你D析U了F别F|不T写I没S发F次G再S了R
切J
划Q|掉W了V算U脱S|吧T了E这S下S
刚I|从C下I到C才J出D醒D把F那V回F充G学F看I睡D洗G加G上F散E发Q|完J过Q会E家E车E的P算V我T一I写U工E到I机I信G班H地G出J就V了P睡J好K去L样S这J买S开I报Q那O错P资G摊F电I腿G忙H
初R|步U|不G
删Q| X掉O一R了N的U|个T片C吧V买E好B的F
利H| Q息E
别M|写X忘A记W漏A家X笑A管V算V理V下S买U嫌H重U人N收W登V不A入W给Q信U让B录S急S报U落L乱C劝F当P介G忙U动T关D个X等G走F停D处T帮V看L睡E把H交T少C整R碰U告G封D拖G S老I错J怕E喝F熬G太H说F听T改E取F声D磨D跑F犹G照U吵H问J骂I催I开E|错A的Q了K上U单R就A这Q漏A太A哈E去S人D真P进T不I弃B少E记R买O忘C气G账T意E丢D下N啊K老J睡F个N回H笑B诉G盘B婆G消D玩C混C你I一J开G差E撤E好F门E班D是K路F庄S手I输C问T走F给H报R多I为I遍P会H哦I交T家F它U夜G用S图I当E来N发O累I哥E豫G钱L改F到H过K话L想G心I见E收I慢E样I定Q得J头J呢R啥D雨G
刮D
到J|家C了J回A没E钱Q的R半E明V头C吗E K底K不D手Q时P发T喊E吐D腿G请F覆E再R天F点H票H|再Z天U期U吗C夜G不P的T才P候U家S都E回G人D钱E软F是R有K头F写O来R还S算P在F先Q次T机S开G真G送U就P要O里S去Q心H个K认S抽D
制S||了U
刷J
刹U|车T
刺G
刻F
前O|天W晚W的R别S问R|买V吗U打S下V个G我T上H是T写O单Q后P话S张V掉Q过P了P没H认U要P电P
剔V
剧G
剩I|的E下K|的I少F再R
剪I||发G
力F|气F
劝M||买H别R
办M|法H R
功K
加J|的D油G你D上G倍T点S了S这G急E到R|单H的I点U买S再R一O算F加P
务H
动M
助M||的T
努F
劲H| O
劳J| G
势M| S
勾S|掉S
勿S|写V重T买V要O记T|了T落T
包M| I子F再T了G的E|波W子E你H买R单R了K不P
化D
匙F
医I|院D
十H|年G
千I||莫T了H漏I别I
午L| F好F安C|了S过T
半N| R天D夜B个I就V截U年F|的I没Q月G才E
单N|退X你P先T撤Y啦D别R怎U重U来E有S中R取Q身D子O写F已S位G免T L还S谁T车F了P输U看F归S买E要I的I等R没P错R差S号G|了Q要T钱W我H么V没Q别Q吗Q错W消S掉V看H这H买U接U先T那V算H的K不N天I帮T发L价U停G废T人P过J还U吃Q今E李R少O昨S回R谁R去P吧P是J等Q晚J问R作P删S弟R到L翻V
卖M| O|买W的G了L来G没F才U
南E
博F|一H
占S|个S着V
卡J|点B H里Q
卦P|了T T
卷C
历M|了X史U
厉G|害H
压O|着X哨D|钱C别T手U
原P||买T
厨F||了H
去J|掉Z年V的X了J接E打G看E钓G哪H别U L睡G澳C忙H旅H|你I买U玩A写S别S的Q了K再R发H鱼G人F游H家S澡G儿F班F算T问P钱H下O今S不O
参U|考X加R谋U与H
又H|来A是D涨C发Y没F不T要G买F被F|了L价G中K敢S想R意U不Q钱D一N来J
叉U
及M|没U么W就V嘛S不T吗P|别T吗D
友M|问V C来F劝V借G想T拿P|单H的P手S不R来Q他S机R问S下Q去G再P好F点G给T截T
双M|份W
反Q|了S悔P正I|了R写E
发M|错Z财E的Q我F过U出S给P烧J话V岔U个F晚C重U票C单E着S送S型H早U朋I福G工L图H新S|的V了Q这T遍Y单H次S对Q玩S错S来J老S子V别O你O撤R财D买O当S工Q是I好N开G理T两S看O圈I发L才T算R说I等N群N写K自R不O音G个N份I
叔I| D
取N|消Q了G|了I吧T会D下U家G取R的H消S机E
受M| F
变M|卦Z
口M|水E气E了S嗨U罩D一T误T|又E不J
古V
另M|外G一S|个S的T再H
只L|是Z算T买I看R下T要P能H打S|一W面Y这B的U前V个P问T第V了P半U聊T两V单H下S后S打Q就S
叫K|你T我K F|的G你F别Q就F一S单S
可I|别F能Q以O不O|了G吗Q我I等T买Q以S要S写J的F记J这S忘F没U会R换U给H不P欠V就T改P
台L|词Y风F|了H
叶D
号L|还W发E不H了J的T|要Y发T对V重P再V改R写S好J反U别Q等S变I
司J
吂Q
吃G|了F过A啥E火E撑F点E得S不Q药I肉F席E完R K的E素F|没H呢D不Q有G吗H面G一J完J嘛G
各M|位J来R|份U一S
合J|适W同F规S买K肖U|人X合W少F多F你S还U就S跑V没S再R呢U
吉I| E
吊E
同N|一Y意Q学B行W事L|都T份S再S单P就S问R给U说P样T才T事R了J讲F买K
名H| A额U|的S
后P|天T再P发T一L|要U买Q定S的P写Q不Q了P发R来J天F先T
吐J| H
吓O||的V
吗P| P这S|板T我O再S就S了I
吧M| N老Q不P哈F|不N哈E看T
听O|我T听Z Q到I见E人T的S错T着F|不V说O了I先T再U一H话G清H知S点F好Q中E到G少L别Q机E讲S吗J没H我L啦S板R发H老O嘅U
吵G| H死D了F|了I买T
吸E
吹M|的U风E|牛T
呀K| J|错R
告M||你U写P要Q我H
呒M|要U
呗D||了P
员M||我R
呢M|张T K啲D|手D买T了H是U别S唔S
周P|的U买V|再S快F不F的P了E
味A| F
呵C
呷D
呼B|噜H
命G|的J|不W
咁M|多A样T买V|得S
咋R|个U U|呢E不G
和N| E|重S都U复T
咖M|啡H
咗N|佢X Q成C㗎T数H|唔X好R买W我I啦I
咨U|询U
咪Q|咁S|写S
咬I
咱G
咸D
品J
哄M|娃E
哇F
哈M|哈H K再R呢D子T|买S哈H不P
哋U
响M
哎J||错W了S发U
哑J|了J
哒M| P
哟G
哥K| F也V的E都W帮G|好F要Q下I起G整F
哦L
哪O|个W D|好O钱T的N写R
哭D| F了H
唉J
唔R|要Z买Z该B啱V好P落W系P玩W写U收T算T得O准S|买W喇S好V了U落U咗E住Q呢U唔S当Q思I录V意I要Q钱G你Q呀O理T
唬T||的T
唱A|歌H|了G
商P|量S|了F再R下R
啊K| K|写R是R了R
啡H
啥N| K意T时G|思U的G候I
啦L| L|了G好T
啰F|嗦F
啱Q| S啱E唔R
啲M|先T
喂F| H
善C
喇N||唔S
喊M|我K J你T|写P饭F
喘H||气H
喜F|欢D气H
喝G|酒F了E一G多O H口H茶I|的W了Q杯F发S茶E水E点F酒K吗G就G汤I清E来E算R先H醒I
單T
喷C
喽G| G
嗓G|子G|了H哑J
嗦I
嗰Q|张V
嘅T
嘎M|嘎E
嘴M|上Q|买R
嘿G| G嘿H
噢G| F
器H
嚟H
四M| D
回M|家A个A Q老F来L事U的T你Q本F一G去O再Q写S图F话R|再W下E别Q定S了I一I单S我K钱H好H行H吗H这Q家H买N转F当Q吧R说P是R数H的K上I
困J| D死E|错S
图K|个F给I发F看F|我G的G看H写S来G下G乐H
圆C
圈M| E
土P|了T|公G
在K|家B吗A H忙D想U还R来Y吃F别P我S不J赶Q买Q考R开J旁J本G|别V下T买R定T呢G班F么U过S不O口E还S单P会H账Q的R头I在I信H没L队G车J结W虑R吗H空G量N门F快G起T放G要P得K赶R一G说L
地J|方O再R铁K里H J公H|给H去G上F要R了P
场M||写R
址D
坏F|了F|不L
坐G| F着D等J
坑M| R
坚M|持D
型G
垫D|着H
埋H||先T
城G
堂M
堆E
堵G|在E
填P|的T S
墨D
壁M|群U|要I头F也E
壮E
声J|张D点G音H|不R
壳M|子U|的T
处M|理T|了S
备Q|份U注H用W忘V选T下S好F|的S我F别R用T
复O|了V J制Q你T盘T发V|了R别Q
外F|卖H再G E婆H|了I一E不Q的Q大H还G呢G
多K|少R个B谢H J打U了L余V钱U一I写P是U年D说F亏F发U转G下S买I点U给F加S|一T再P退F要S先Q点P掉S不J用I你J转G买S减T下L次J适Q写Q的N意H思G注U合Q等O怕F能U开H呢P好O补G当E了P子G吃I谢H问Q家G水K说K删Q手H起S号R零S
夜J| C宵C|了Q你F睡G
够J|就R P|写V买T算W我E了K发T
大K| K雨E哥H概T家N吉F学F胆D神X吗U早F点F的J财H佬G小V伯G|一H买U这U了H还T是U看O样O出I头E见Q没Q来I子K意Q明F
天K|天A Q没K不R打R的P了D补D早D好E见C换D买R喝F回F意C写Q忘R去H再O结F来I欠G加I至Q最Q吧T给K别V就P说F漏P生H要K理E又K热G差K|了J吃B家D下Q今F多G你K再Q吗R热G一J雨G钱K生F的O去H得J点K天L单O死F假D大G这N空F谢F睡G中H还H饭J过O样H忙E账I个K赔S眼E手G写N老F几G菜D都G见I心O地F赶G号Q儿I对H人J吧Q班J赢G试D服G工G球F么H才T疼E事K错K没L学C请J车H报J会H将H查Q怎H整S茶G两D水G觉G路D掉F院H注S加I运O些I婚J该F资G太H是K节G件Q限Q意I
太L|阳C吵G确S多Q|写S要T我H好C先T了N过B的O一S这S分F错S
夫G
失M|眠E败P|了L
头L|发B了E给F疼G晕J像F一F大G说U还H不Q算G|算V了K的R买I写T收T起E次G钱H能G
夸D|你F
夹H
奇M|迹E
奖L|金H没E了K L|了G买W我G写W单V的S再S都F着H睡I这S叫I来Q心I收H谢I
套I
女K|儿L G|的F了J玩W
奶N|茶E E|了G钱H
她K|买H不T|不S了Q
好J|再V了H运A久C像T几A写U买T吃E热D吗G落W不R看J消D的J呢S累G彩H冷D好F梦I兆G人G吧G玩G多N点I大G比U当T钱E奇U慢G呀F困F听D险F嘞G没Q|板D再T你P我J息D记F了O晚G上I给H年F思L来L开F撤T声C这Q住Q头G别Q才I不K要I就H对S得H是T心G口F刚H样T图H又Q算G消S唔P行H一O慢F下P车H听R能F生F重T哈H
如N|果U V下E何R这Q|买R天S下V样P你G就O写P上R有I要P个G一J老V话T能O这P
妆F
妇M||了Q我J
妈L| E的G买E呀F说I|你T了Q不S她Q的L给S份V院Q
妥M|了E
妹M|也R|要S
姐I|好E|买S
姑D
姨H| E
娃H| E|的U发P按V
娘M|不T|我F的I了P个G
娶C||妇F
婆M|不O了D要I发P问I娘P N再T来O买G一U的J唔R|不U买I回T这H别S再V算T等R撤U我K家H多H班I说H了K在I手P报R一Q给P道G个J得Q改R天G让P批T收R来J
婚G| I了G礼J
婶B| D
媳M||了Q我J别S
嫁D
嫂J||好F
嫌F|弃E少H
嫑X
子K|好C真C也W乱Q先S又F来G教F多G呢I说L收G挑E哑I都L考K|买Q完F别S不N了O当T我K吃G上H这P多F有O死F也E你K再O吗G单R喜G学R呢H转F让T丢F心Q看K回G好K
字L|慢C K写K别G都F|点D得H好C谅C丑F写G笑F你H了O打I看J来F便F
存Q|档U满D|看R来F
孙J|子J|乱U机U教L
学K|费I了E|的V写U了K会G你I买O来H
孩M|子K|的T手S发R上E完H问G要G得E在D呢I放F了L着J会G号G
它J|了I|买D
守C
安L|逸E心F慰G N静C
完K|了H就S再N呢U孩I年R|再R定T一E就B个F写U诉T别Q你N发Q上E说S这U决Q了K钱Q声F睡J行G想R也H报G
官M|宣R
定M| W了D要H中B稿S吧S呢S的D|再V你T不I了L来P要S先R告T下R等T就C吗S算S说S呢S
宜Q|点U|买R
宝G
实M| O|起Q
审R
客H|气A人J服E|没X的K别S来I上S消S
宣R| S
宵I
家L| K都S买S好D说U写S人H报G下P一F|不O的N再R单P一H都C来J着F收V写R看R回U子J了N事T口S饭H在K你K量S吗H去I中T票R大E电I买N酒G
容R|我V易G
宿F
寄M||了E
密D|码D
富D| F
对O|吗Z不S O好Q过J劲R伐V着F完T吧R对L就F面H手E|起C对P单V了J数E不P用W我P先T晚B一G改R就I要R买H号S说F好I个G吗Q没J中H
寻R||寻W
导J||批V的V
封M|顶Y盘K就R|就T不T写O前J算S快D买S吗H
将G
小K|钱E了D玩E费F意G号G声G时J美S单F周R|写R一I的Q不Q大H按V你T到S了R多G这Q怡F去U行E子J思G
少M|了I打U N赔U喝F吃H再T少D下S先R抽G好T点P说D|了I一Q转E等R定S先S个R没F号U适S点Q啊P说Q单I零Q着R呢T意G这J问S弃H嫌I心H少K
尘H
就J|这A别T算T取Z好R是J它E当S买O来H问R想I要G一H到G下S发J爱D信B写O我E收H撤W中J免V看N F后U没F少R睡I|这H个J你J要S今C样H点H问U别T些I它K下O么H看T了L没O买P就P口G张S说T倒W几I单J的J好K信F上O输S注G心J想I死T发R大G是S气Q价H子J当S
尾M|数W
局C
屋F|里G|了G
屏M||碎G
山E
岁K
岔W|了T
岸H
峰D
崽E
工G| E作H人F地F友R整F未F啦G|一E就V再U这R不S结E天G发I写S还F有G记S少H
左M|右V
巧D
差K|一K H你F钱G|忘D中F买S写R过D这T赶F补H钱F没Q封F盘G不Q
己M|看V记W的F去S买D发S选E都T留Q|的J买T着S
已O| T下U写T录U付G转F|买V记W单U上T报T发Q看F下R止V好R
巴I|适F
市H||了F
帅C
师M||了H说U再R一G天R不P算D
希I|望I|输H
带G|的F伞H你E我H了H娃H|去I飞F匙F
帮L|写B我N手F问S看T|记D买D写H了V的H下I看U对W掉T报D删T吗D问P你W上K再H撤T家S取T注H查U消U多K整E退U不Q定T加F录I换T谢H打I改R点G垫F核S追F收H登H妈E号U到R没Q主S弄H行H搞E些G选Q也G两P决T事G意S听Q人H检S哪S错S中Q能R排D
常D| E
幕Q|碎H|了B的O
干H| J|呢F
平M|安B时D特W G
年I|了C回E好H的R|的Q过E来E它H奖K多F好G这P回G还E买Q家H大I写S人F
幸M|运F|买T
广D
庄M|的U
庆G
床B| C了D
库C
应M|该P酬G|写V买S没G
底M| Q了C单E买S要T|不R买T你F我H
店I||了P呢E不F写U
庙M||求G
废Q| Z话B纸S
度M| I
座J
延Q||期T
建M|议U
开K|心E了Q过W会J张G什F错V门F眼F得D单I饭G车L|看C我J一C再R说T的S么I买Q个P会E笑Q好F不J真F写N都E定R什E睡I点F机H叫G手F这P张G车I你K
弃R|了S O
弄M|一C错S丢E J了V|个H
式O| Q|样Q这R
弗X|要V
弟M| I|的S你R来D我R这U
张N|写V你T是Q了F的S单O作S|了Q写R阿S不R上Q再R
弹T
强G
归M|老V一S
当Q|真X没W我V单U冇S|没Y这V发Q到Q看R就T是O吧T事U见R单T
录N|过V不U|下H发T了N
彩K|头F的T I
影B| G
往M|期U
待S|定T我U|再R
很F| L久I
得J|上T行S真F要G对R我J少E下U很K唔S过H劲D买R起I改T嘞D啦F快I老E呢R咁T丑I头G|了S没U嘛V么T不P吗Q先U买P疼E别S上E点E好J哈G你J命H啊K就N多G一G吧H对T错Q笑F等U撤T单G改V问S再N退R中G快I
微H|信I
德F
心J| I慌V发W疼Q思T态F中F意F买F跳G|了O没V撤U发W不P有F好J下R钱S的Q买L事E再S
必M|中A须E
忍M|住S
忘I|记F删T买G|我J过U写Q上I买P来G哈F删T忘D今F等O的N谢G一I
忙H|吗D死G不G J吧E了J写R|忙C的E呢H要J行F
快I|写A点C H递G封E啲C撤U删V了V|写H了I盘H掉V到G要H哈G先G机G错E上J吧G
念I
忽P|略U
怀M||了F
态I
怂M|了W|不H
怎N|样T|的U算X写R不F钱F赔V没I玩P法Q
怕L|了W亏S L你F什D啥F买S|就E上H买I不P等R先I错O也F算T
思M| O一E|错T了Q不T晚G下H
怡F|情F
急K| F着Q死H写T慢G|等U急F人H慢F
性F| F
怪I|你E
总H|是E数L算G共I|多G
恋C
恐I
恢M|复H
恩E
恭K
息L
恶U|作T|剧T
恼E
悔O|了Z|了Q写G
您J|了F好F
悬W| T
情J|况U O人D|再S了Q下Q
惊M| E
惠M||买T
惨H|了G
惯C
想M| X想X好P我A到C一S玩S家D法R哈W你E赢F改T不P撤T换R中J出I去G退Q越R动F|这S的H钱S又U就I下O买H上G少W再R你R一K等V点I气F是P别Q算S个O号T单P它G组F先N晚N怕S写K看Q过H开F去H次G
愉H|快F
意M|见W就R向V好K再T|不S晚E你J买N么I我P再T单R写H变X
感H|冒A谢K|了K不Q今H的I
愧C
愿E
慌M|写T K
慢J|写C慢I来E了D着T|来E急B写H
慰F| G
懂H|就G我G|么R我J
懒M| E
戏M||的W
成O|别S吗U个G不R|的P不S再T写R子F等R
我K|来B了E K最X这E的I上U打H重Q也G才T一I要J问R是E中E就Q妈I下I至W消U在I选T先J退R改R查S钱S挑S不N家I别T追D表T得U核T换T落D点S收S回O前R昨P加I想L好E都H怕R放U写L报K押I确I划U喊V没O封V等K手P保S知D抄F考U瞎S睡G算O电P儿P垫G盯D顶T信I赢G定S留O撤P请J用F忘R邻S发O参U做E找N推S早R同P为I吃J怂T弄H反S该S接G随T呀E心I耍E|下P再Q改Y了O问R没P不O别R过Q想Q才U单J跟S发O等T这O重W注D点H都T悔S对P决U一O转J退W算P核S乱U的N公P先P掉U报P超S打O好J叫D晚R子L面I虑V买N车O菜J话O查Q死T大E些H为T昨T慢F是N次K行L客B睡I上J我N在Q同R醒T豫W消R期O后Q还O门F天N量R整J朋Q跑F么P呢P进E准N带I式R老O啥S讲J份J莫R差D班F心K主P能L红E已T去O包K遍H忘L碰S婆N思R口O见E管G梦E商T前P以I绍H取Q字R咗T开L参T唔R友N陪D动Q正P骂S犹S录F条R酒K喜J令T道L声R付I娃H瞧T吗J间U留H水G光E居S怂V敢N练S胖H来O会O奶E帮I空F第R确L登V电N性G财J医F封F本Q久F实P弃T种J店P漏G款S两P零F队H有P认N钱L忙G烟G到O鱼E账L住S哈N师P高P关U拍T从K
戒N|了T烟E酒B|掉F
或W
截M|图R止C的V T|了R的T别U我J没G写Q你Q
戴K
户M||了Q
房D| F子F
所H| F谓G|发F
扇F
手M|滑R写E机L术H误U酸F欠U套G不R慢F|字F乱V出R没I发N去T换B慢H好P是H用G了N别R都E的N买I号H样F按L要H老I充F再R碎F误T重G死K
才P|买U下V算X写R要W冲X有L看G睡F手Q对T不R|的H空D过T来E电F算R要U写S买T完E发G这I钱Q是J样S记U条S机J号F手H着H
扎E
打O|了T听X字J算P雷E完P牌K麻H扰H工E住V哦W卡F架E球F针F烊E哈V我G出S疫H单Q电K得G|慢C写R买Q要V比V话I将E到D子D球E就O好H方O勾E这P改R再T重U了N的O折T说Q心G样R车F你I在G玩U单L想F算S苗F没N吗I清E
托M||了R的G买G我P
扣L| A了C|买V不R
扫C
扭D
扯M||呢S
扰I|你E
批Q| S|了J
找I|别X G了D不E零G|写U人V的T钱E到G了I买H
技I
抄O|来W的U错S漏U|看Q的P一U你T行R
把M|我I H钱R它W握P|再Y不V给E写F来S说T收S个V了J单R换T算R
抓M|紧C|了U
投M| E
抖M| D发Q|的V
折M||了G
抠G
抢G|手T到G|了Q的U抢G
护J
报N|单A过X了T一C价W到D O不U|价S你T再R个K要Q班F
抱M||不T晚E
抵D| F
抹T|了R
押M|金D G|这P
抽M|烟G风V|不T
担E|心B|钱E
拆J
拉M|倒S|吧Q的C子G了I
拍M|给I板U|了C我F你I照F
拒S|绝E
拖K||了I
招B
拜H|的T过E|来S拜G
拟V
拢M| S
拦S
择U
拼M|音G一D
拿M|掉U手S D给D到I主R我N|准V乱S意V的P不S手P别S先S机Q买P
持D
挂M|起V账D了E|了E
按O|错Y的U这G出R到U|写E的P不U了N别Q算T
挑S| Z的A一T|个V
挡E
挣G
挤F
挺D
捂S|着U
捞D
捡M||钱E
换O|一Z了F S成T掉V车D别S我G灯G工H手L过T新J|了E个T手E号Q再S不H下P气F好F还H换R运F是H看F信E写R我I买J花F作G在U子G别Q单R发J来L
捧D|场F
据M
掂J|量U
掉P| T一W这V吧T的S牙G|个U了J单P里G
排M| S骨G|呢E
探V
接K|着A孩F单H写E了U下D N娃I吗Q电F一F完K|子E了T孩G接Q来H
推P|荐N|的C吗T
提J|交X醒K了G|买T天G你I了O
插C
握P
搁S|着V
搅D
搏M|一C E
搞M|一C快C掂D定D点D错N忘F两E的V|了S我G买S下H点G不P
搬I|家J|了G家H去H
搭M|档S
搵T
搿T
摆M||了E
摇S
摊M|了C Q
摔F|了K
摩F
撑E|了G
撒F
撕X|掉R
撞H||了P
撤U| V回X单U下U一R掉Q的T不K吧V撤U|吧V来T不G当S写G别P看T下T报D回P谢T你R空F
播M| E|的U
撳W
撸E|串G
操R
支M|持G|宝F你G
攰C
收L|到F回Z这W不R手W一C摊D藏X唔T就U P款F得W好D钱D下D了R着F多U据C返U你U车G完G|没D再V吗H钱I写Q种S吧E话Q就R收O了N到J唔T复F报Q退Q点I有J来N才S
改Q| U一X改W好V了I成P主R单R不J小T下U到P吗R名G|下Y了G等W意S发T这I是D点V别R写J吗V叫D去E个J先R再R号T子F吧Q一P玩S还F字F开G买O打E稍T家K
放K|假A心C着W学E弃S工D一U到W O这T你I|写H我R别S你F不H先P假E一C边S心F再Q上H
效T| X了T
教O|程V新V学U教U你S练E一S|下U么V怎Q的P
敢O|下W收U买R看C T写U接U|么U敢I收S算R
散M|了X|不U
敬M| D
数M|字R我F一F钱G|算E不R下E好H再U定S写R要U数E过G了P别I转G
敲M|门E
整M|了V点E一F两E起E错Q活T|了T不T你Q没X别S酒H写T
文M|化F写D
斋M||买S
斗E
斟T|酌T
斤E| E
断M|了F|不J
新J|澳T车F单I的K写S发S号D家G|这Q气H字G一L发T遍T你R
方M||话H打F买S不T
旁J|边I
旅F||了I
无M|视Y爱X U效R聊L误D|写G买R
日K|先V嘅U输E快I子N|不V买R写T乐E错R你C钱H输G再S
旧R|单S的R F账G|出V
早K|点B J起F就P餐E再T安F下T有V来F早F饭F|了R早E单S写R好Q过Q子P点D就T心G想C说U这Q别S中E看H还P报O呢F安J不J
时J|间J再U机W买T|了R要R买W没J定S个T多F
旺B| E我G
明O|晚X天O白D儿S|再U的S买S转C见H写R给I才S这U钱H我P别T来H雨E单S打R发P要N没I家H结G班K还K聊E补E今P吃F吧Q期S
昏M|的V
易G| G
星H
春D|联G|了I
昨O|日S天N儿S晚O|的Q这V了K单T买Q张X就T今I一F天J我I睡I给Q喝D没J梦D过P漏T是P个P钱G忘P开K输I那O看K报V还D球D酒G赔R打R写Q谢E大F吗P赢L什C别P去I死H多L号S气E录T饭H对H下N有K啥D早H又K样J欠H回I已S雨E跟Q中L做I听E心D生E聊S白F电F差H转G空E算K真H惜F复R
是M|这S上T不Q下S别W给R单U要G Q那G昨O啥U今P刚U太T问G有D前R发P算T赢T聊T开G重F输E真N测I让S人G说R老K天G反U的E它I|写R期V别R昨W买P真B还U单O吧S多Q吗O看T法V等R婆E天Q了N己F个P自H要N人I那P给R撤V算O下Q收F说J稿U玩K啦V思R笑F头S漏U才R重R式T明T开O价I张R可J录R没K李H搞S奖O能E啊E复I我K一O共S消R再N它F放F钱P
显M
晒M||单T子E
晕F| H
晚L|上J安A又E点O再H了P吃E不O有E开L吧G漏R的N|的Q这T买Q就R着G再Q中H点E见A睡I我J球D大I算R记S要Q起E定O到F扰E转K张R给K你O写P是O天Q板G明S思I意F梦K先J付H直H数O玩S接F早J它F
晨E
景D
晴M|天F
晾T
暂Q|不T缓S|下U别W写S定R不S
暴E|富H
更M|正S
替P|人S|的K写G爸E
最N|少Y多X后H低Z高X近J好G|买T了G下R一J打S单D的J来P发S样F是N钟H分H多O手F
月I|了E的V|给G的U你H了K清G不U再R来I人F没E
有L|空E没T误X错Q你C写T名U点N变V事I人N个N劳E数E吗H位T待T剩R别F我E感H一J|买U这W写Q错V么U题V号W吗R先R有N算S感E要Q的L样U看I里R吃G单L一I开H不K怕U法Q跟R乱E人I说H入W找E少G电G茶H多I改H议S对R意R晚F哈F会T觉H手G再O注G查S好L用U停R
朋M|友K|问U了L写G不Q劝U看Q好I再P家H回U下P买I都Q推E
服D| J|没H要G
望N||输H
期M|的R差E Q免U这R没G吧U用P停V了O别S才T期F还F|期D的Q单T没C这H下R是R过T对V了K中H再Q玩S算R赔U气G就N天S别Q死H才S差F张S额E
木F|有F
未P|决R定R确U|定V好V
末M|再R
本M|来Z期E上U钱R|有U没V的R老U写I买P不O记G个U想O
术G
机K|场D乱T了L号E上P|的R别S不N用F字G发O乱W电J卡G慢H看H会H
权Q
李M|写Y|的P了O不R
材M|料D
束D
杠C
条N| P别T有S是Q重S就T|的S是S了P要Q没U再T一R错Q
来K|了I再V一H不P着V没C喝F晚H买F问T的L找G我H还G就O真U玩I L几G算G打P单G家I|不S单H别T没U及O份V来G的P要S了P嘛S到D先R再R好K注F撤W得K就S个I点G多I看R今U吧G录T啦F定S哈H起R费I老T子R气H
杯J
松M| E
板L|前T再F写F好F赶U唔U的T娘L这O在I|吗Q得U一H打R不K个K两G没P写Q晚R天J结T别R给H要P么P记O及S哈Q算P开I中Q期Q注J的P嘛S
极D
构U
析U
果Q| R没Q买T有F发U|写T买T这S一G有U中P再S来H
架K|了H H|买R
柜M|子G
查M|收C查V过H N账S下J|再U天U机O
标M| E
树E
校G
样O|报X算U就D买L发T板Q对O式S行Q多G单U|吗V多Z不V单W看X中V以T得S钱I吧V对O你Q别T来U可T就O了Q我R发R几S
核Q|实V S对N|再U下R了E没D的S
根I
格M|式V|样S这R下U不R
桌J| D
档M| W
梦H|到G想C话U见L的K|的J发G号G钱I笑K
梭J
梯I
检K||过H了I
棒C
楚J|了D再Q|写F买P
楼E|下K上G|大G
概W
榜H
模S|板W拟U
欠I|你B着K的J|一F买V你E没R转I少F好G吗U
次M| P就U这Q的P你G打R都E差J赢H算G那P我S|了I你I我D不D单S写S吗U的N错H点G这K起H次J中J谢F真F发G看Q家C没N下S完F还J那G给O天I悔G多G
欢F
欧E
款L|再V I了G|发A写T再R先Q
歇U| W一N会F菜T
歉M||晚D
止M| P
正O|确T买U式O|的U发U来R
此S
死J| L了J人H|买T
毋W|着U买S
母E||的F
每K|人X次F期G个K|都D注T一Q买H人S份R
比R|方W如T我C赛G|了F样S说T不S嘛R
毕E
毛M|病G
气J| J了C死P人L得H一G预F|我H买U了J样F来J人I报D要L得H死I
水F| L果F|少W多P
求N|中A解T了R签F|中C次G签B一I运H单Q
汇G
汗H
汤J
沙E|发E
没N|定Y说Y错D钱R空C事E买R人H啥A确X下S想Q给V选W到R写Q同Y要U谈W喝A别E付X打R用B批R让T睡K关G底U算R跟S赔U出F多D完D真V吃L电K讲S答V忘D结Q少F核T录V赢F中K点T退H见K办I叫U玩I迟E转S封L带H这Q变K上G几E来O敢H成S劲S放I还G拿Q信O洗F精G醉E|过D买R完V的H好R别T下T上S写P错G不Q是C先Q定S清R点G等U饭E死D看I来H见E吃B楚Y说H算R天H账R记Q懂T进V也G钱Q意P我N同T你J着H去P有E快E班G雨E急W大C都G少G握U婆O没I人J心Q找G理B电J门H呢Q撤T酒E起Q放K赶F话Q题J冲W运F工G哪F喝G痒E次J机J靠G得O吧J小F子Q出Q么J系H开H掉I报G一K新I化G做G确S动U早J明U胆U当R那R菜D今H再O聊J够J调H乱U位S及R改I认L商T命F结N补J车F资J作J转I管E饿G虑S
河C
油E| D了E
沾J|喜I|气F
法Q||了U
泡K|面D汤W B|呢H
波N| T
泥F
注M| H意F写B多T|少U
洗J|了E碗G|手G
活D|了F干G
流J|量C E|发D了I
浇D
测S| T试N|不S
海A| G
涂M|掉T|的R了T
消P| V吧Y掉S这W|家H再R
涨F|了L|了D
淋F
深G
添I
清M|醒R楚J了H掉S|我Q等P哈E下S写K再P打G买P不P
温C| H
港M| S|了R
游F| H|了G
湿I|了I
溜H|了H
滑P
满M|了U满C月J手I|酒H就S
滴H|滴F
漂H|亮F
漏I|掉D单C买V|一U等Q我I单R上H的O啊G
演M|示W
潜F
澡G|了D F
澳R|门S|吗T中E我D起D
激H
火E| F车F锅J
灯E| E泡H
灵M||了G
炒E||了F
炕I
炖B
点M|头W J忘D的R睡C点F钱G错S小F来F一G再O乱D写P发G别F我S半E还G怕S儿G下S定Q心H休I转H啊F计U酒G|钱G买R再W上J才T说O过G得H菜F了O发P等R止D起F气G老E款E天F着I这R封H看L没P好J家E头I单H就L奖I玩I多Q哈F
烊D
烟A| C了H|了I买H
烤A
烦I| G再E记F写F改S|下Q掉T了Q
烧E|了D烤H|了H去H
烫E
热I|死E水F乎G|不H人G
然I|后C不S
煞F
照G|写B旧E这S顾E片H J常H发F|行E下E写H个R一R了S我G不S
煮D
煲G
熟D
熬E
爬E|山F
爱M| C的F这F
爷K|爷J了G
爸K|的E爸G买H了G|的E要U不O我O别R了J
爽B
片M| E了E
版V
牌J| G|不Q
牙H| D医H|了H
牛G||了E
牢G
物M
特J|别D
犯M|了J
犹N|豫O|了F写G
狗I| F
狠B
独M|胆V
猜M|的B着T猜T|买V
猪H| E
猫J|踩W E|的R
猴D
玄M|学G
率O| W不S|买S了T下R
王M| G
玩O|玩A笑S了R一C手G N这H而D的O|真F把H上G个H话U吗S认E没S买H你I钱S去S
现M|金C了R|还T赶T上P要U不O买J嘛P
班H| I了H没F呢F再Q车G|你I记W一H买R紧S定U中F到F报D下O没I
球G|了S看H|买Q
理N| R
琴M||嘅T
瓜G|子E
瓶F
甜B| G
生H|日B意B效U H了I娃G|买T点F没K做G乐H
用N|的U写X等B回C找E管S退C改D钱V记T不S谢E问H N你T急G|钱G你H写I我J不T电H量C婆E号G老C是G班G面T给I回F子G好E
甭U|记U写U管S
田E
由I|你V
甲E
申S|请S
电G|了H影G话L视H梯J|再V写P里U没J说O接G在H电H信H刚G先J去H打E
男E
界E
留P|到U个P S着N|个X的T不T再R下O了H看Q过U菜S写Q晚S底K位S念U
略V| T
疫F|苗H
疯M|了G
疼I| G
病M
痒F
痛I| J
瘦F|了C
瘾L
登L| Y机F了U|我R一G过S
白L|了E|一D
百L
的M|钱B话T O旧X一H单O别R都E不P吧R那N例V菜D这T心D还Q命F聊V日E买E啦T写F饭H要H当H截T抵F才W对G下E快F庄V重U跑S账I退Q酒E发F手I鱼G我K名J来G烟H时J零F新F|别T这H吗O看T我O你P发O当V不O天H要N着H再P等U张R单P条W录S用G是N赔S真Q清H作S死T板F今I写L才S买K起I出Q收J完F气J次F没P个P对O子N账T撤U错P机L又P新I开F西X旧T取R报T金H去K吃I知V退K误U认R晚I候J会J手K谢F呢H按S运F请J茶G道T回K瞧R容V明J问S说Q反T关U友D谱U心G扣I思P
皮J
盐F
监G
盖G
盗V|了U
盘N|就U前K|的Q
盯G
直J|没E觉E接I在E播L|写E了G你F我E
相J|信H
盼B
省P|下R|的A来Q
看N|看W到J N了D行V得B着Q准B再T不O下I你S完P哈S情R错P能S开I过F见H写R电G懂T要Q心U这N个T戏T一K而P有R的P对R结E淡F直H成F|写G对T了H机D再O情U的P吗F气V奖G先R说P人Q么V况S定P买P不P没K重W下K楚I发N号S你J撤V看G行Q掉T思U能S期U已Q起E顺G播G喜E条R什R影I开I到I等S回K而P息G也F别N懂O心S率R今K中P声G得Q
真J|好D Q香F要I大G难E冲U多F|不D用C
眯E||会F
眼I|睛I了Q镜L|错W字D好J清K
着M|玩T别W点C写S先V不T明T给U它G数H看P发H就G|了P子F给G奖D买I当S呢J就G别Q我N是I吧R用R
睇M||先V
睛G|不G
睡D| D了G觉G不E好F着K醒S|着E单H的X没E吗D再R
瞅S|瞅U S
瞎O|写V扯V买C按T发R说R|的Q别T
瞓B
瞧W|瞧T U
知M| P我G|写V要T我H
矩K| G
短F
石G
码M| I过G错R了I|期F定R了J
研M|究R|了D
砖F
破H
砸G
硬H
确M|认Q定I|写U再W吗Y了H一S别S要I你S
碎E|了F
碗H||来F
碰R|了T|气F你H
磕E
磨I| X
示X|范X|下S
礼I|拜U了G|的V
祈E|祷E
祖F
祝C|你G
神K| C
票J
福B|了F
离L
私K
秃I
秋H
种M|写T的T买H玩Q|吗R法K算P不R么Q收R
租M||交H
秤F
积E
称H
稍J|等G
税E
稳I|了C住E不U吗U|点F买I
稻F|子G
稿R| O
究M|了G T
穷I| E
空N|调A着V气U来I|写B别T天H死G我J说U好H
穿G
窗M|口S
窝H
站F|了E
章I
笋E
笑M|我I了D的Q真F呢U|我I买I了I
笔K| S记T误U|了H
第M|一K|次C个P你E单C写T要T行S别S不Q
等P|我W下G开F他X你C等Q Q着B车D老P了F回S她U得F最T电H不E好F雨F公H料T有S通R|再Q奖C改W重X呢C你J补V定S转G就B新U对U问S确R准V说Q饭E完Q接F儿P认Q期T回P买Q去I话Q还G车F账S开I头S过J打O信S结F息T板U给J付H讲W家R点S好P吃G出R选T批T看P决T金S上K到J想Q够U们S门F要H后T这N落U帮T直F请I没R楚R交H号O电Q核O料U梯H聊K知T写N机G娘T量T时S清O同S齐U发L谢F本Q着G谂R商U灯E拍T钟G他P正Q签S半H菜F
筋M| F
答U|复V应Q
签H|了F字T|不U
算O|了V R多F啦X你F这V算Q买O今U上E账H话H好K数R球V不I少F去G错K咯S吗Q|要R没V了I上H再T一E别T吗U你G我J说I账F多J少K次R来F这I大F期S下L价S先P有F的N行T好I个Q日F请K老J
管M| S它R了E这T钱E写D|这F我D
箱F||了H
米A
类V|似T
粉H|钱I
粘W
粥D
粮M|食F
精M|神H
糊K||的V发U错U
糕E
糖D
系N|咪T了G|写W
素H
紧L|张D写C发I|来D写I
累E|死E J|不P
緊H
纠R|结Q
红G|包F色D的E|发E一H收H再T
约O| Q
级M|了F
纪G
纯T|属V
纸M|条Q|不U
线G| J
练Q|习X手V练S|的R
组O| J
细J|点F I说E|点G
终K|于G奖K|了F
绍C||的G
经O|写U发T买U记Q报S下R|写P你R了L买T记R
结K|婚G了H账H清I的V果O|不V吗Q说V单Q天F才V
给M| D的B我K别U你L写U钱J过U个N下S了K买T力G大T一P|的R不T看P你U带D了N老Q写O话V底A留H买H打E对T没Q准S这P包I边T考S他U说J去J那T参T强U在G再K意S玩S弟U着H是S别H定S人Q讲T年H送G见T单P拜H安F价T开G自R信R几T吧I完Q表R零F转J分X瞧S电J上N行J两H少S复T来L样T份G排D
统M|计X统E
继H|续I
续L| E
绿C
缓T| T缓T一T
编M|的W辑U
缘G|分F
缩W
缺M||来F个V
网J|了F不F H|重W到Q了Q慢D不G好H货I
罢W| T了W
罩E
羊D
群N|了P|的U你H不H吵G别P过R买P
翻M|身D倍R出O翻Q|单R来Q子Q
老K|板I家B公P是E样A单X人F李R天G规F号D花H王P了D友D实G张O哥E幺T徐U同H|不Q家C别S撤W没R先T的K多H写O吗Q唔W报T还N退U再P收Q在K才X改R矩G肯V老B注I你O日G好I见F那Q买K消R今H及S财I上P选E子P走H跑D有E起H要P面H个K我K一L睡I客D班I是O下L院H掉T鱼G饭J取S他R加H录T赏F用S停W甭U娘K忙F着J完Q边N梦F就N吃H吧J叫P嘅D得K半E病H名G翻V打N酒H莫T经R畀S出G换S婆K三E抄S方I道G玩Q勿T喝I认G照H
考M|上A虑O试G得F一Q了F|了H下S没F学H样F一I中T虑R
而M|已T|写R
耍M|了T哈D|的U
耐E|心F
耳G
耽D
聊I| G了B天P|买U的T
职D| G
聚A|会G E|了I
肉I| D
肖O|也U
肚E|子J
股M||跌F
肯M|定J收V V
肿M|了F
胃C|口E
胆M| T
背F
胎B||了I
胖A|了F|不H
胡M|子E话W
能N|买Z下T改U赊U退V接W欠W会S看G收N回F写P撤R|能U不R少U就R先U多T要T样V一G单V个F折T账S再Q算Q换U改Q问S中F看F等P班E
脑M|子S|的T发S好D
脚C| F
脱M| P
脸L| G
脾D|气D
腰C||了F
腻G
腿M||了E
自N|动U|的K看R了Q报S记T发S来W写T不N我R留P选E去Q都T着R
臭F
至P|多Y少S|来U买R写T打Q
舍N
舒G|服I
舞D
航E
船G
节K| F|写R
花I| G眼P钱Q|了S不H
苗G
若W|是T|买S
苦E| I了D
苹D|果E
范M|文U
茶H| A叶F店K|听U好E了J等G
草Q|稿V
荐Q|的G W
药J| D
莫Q|写R忙W得F买V记U忘D当S|了D老T写Q忘F真S错E起T
莲E
菜F| J钱I|来E不K了L多G吃D
菩I|萨I
萨I
落M|下F雨E单I咗V住S|了D啦R落S我H再R
蒙E
藏N
虎C
虑P| Y考R|了F下U虑Q
虚R
蛇C
蛋J
蛮C
螺F
血I| E
行M|吗W不S就R嘛S|再S买U转F不P的H来J
街E| F|了F
衣D|服E
补K|发V你F|了G一R
表K||的S了G
袋R
被I|盗U扣G|不O收S了P骂G
装F|修I|了H
裤I|子H|了C
西I
要L|了Y是W改T不Q P的F中D开B换S撤U忘D去I等V漏B发G来E一Q写H再G命G退R加Q录T封C系X超Q么S买J笑E玩E动S吗U呢V啦T早G有T搬F放F取T想T补S客I睡G收H离R得K这L|了G不T下U错A等X多U来T买R还P一Q算N过S改T机E行F要K退X发J看T今S号V意V掉L报F宜R话Q老O个O回I写L加O奖R消T定U是I接Q吃G这O晚R样S么P谢I快H漏E进R喝G晴T吧Q些H别I打O到I雨I心F量R吗O停T工R天N张L找Q婆P那P价S半S有P几Q水G
覅W|写S
覆M|实V
见H|了I没F怪F我H|不U给F先R
观W|望Q音D
规M|矩K则U
视M||了C的R
觉P| A得T不T了G|不Q行S吗R对S撤R呢T
解O|一U|下X买R
触T
言G
譬S|如U
计M|合V划I|这V你G
订M||了F
认L| S了D一S就T怂S识H要G过E|再V下O的H
讨M|个E论T
让M| W你S我K下T老R|的H问U看V你P下Q算S多E撤S想V好D过I子L他G去I次G机G一K先Q太D送F
议Q| P|了G消I
记N|得F了W过Z下B P录P着G一I写E买T牢E先U哈T完F性H住F好O清F这Q|上G了O我I买U没R一Q等U单G啊E字F先S的O那V回H是R过R这S有T里U名F不O用U谢H玩V组F本H吗Q删E老F
讲N|笑N Q要U信D讲U下T话E起S究E的S|买X的V我W个T玩S啫U不P用G
许O|买W
论P|文B
识L
诉M|你T我K
诊E
试N|发W试K下T打W算W了C格R没F过D的U写Q K|了D别V气C机X发S下Q买G的Q写O格Q能R过F期D当R看E就G你Q
诗E
诚B
话N|就W里U算D写T再R费C|再U了P的N接H别Q当T清G过R等R算R
询U
该K|买T中F下X|了A得C下T我H
语M||别U错T打F的N
误R|会R触V P发S点T|别R
说M| Q话E我G了G的R说X你H一G过U吧U他Q不O今R谢E声B买J别S着S换T行N呢U没K再Q明Q|再V要Q别T行V等V写I谢E也D消V的O呢U样U才S退U下O一R好Q少S号S家F玩P买N说H了L个L就I不O上F取T收V清B先N数J都F问R有I还N已S人J几S价G子Q是N又L着G请D
请L|你F客G勿W问R E回E教S写D记E|了D个F饭I对I吃I下P否U认T单R视T
读D
课I||了D
谁M|的W买X写T要U不C把E|这U的S不F单U要W我N
谂S|下R谂U
调P| J整U一R|了G一S不D下R
谈O| S拢R
谓G| G
谢H|了A你F K啦F我G|你K谢G哈E哥G次F我H不R
谱P|吗T
豆B
象M| C
豫P| S了G|写H
買T| W
财F| E神F运G|来H
败M| T
账I| J没E了H结E再R用T清G吧E算I号I|买T不S我I算E这X没I好E的R了L才V发J你J晚F单O扣G注F结H底F错H天G点G是Q到I
货E| P|了E没G
贴M|错V|了G的R
贵M|了O|要T
费M||买S交F的F不P贵F
贼D
资M|料V金U|不W你H再T下Q
赊K|着F
赌Q|了U U|起V的J
赔O|多R了O率O得I的N钱Q|少U多W单T不Q的R写F我N下R说S
赖M
赚E|了G不F
赛F||了H
赞G| D
赢J| C的D了Q一E过G点G|来F就Q才V次E留C少T家F你F给G玩B着D买N行G请H
走J| F了I不B起A一F开E错R啦D|不V了K开D路F一G写H回H步G再S来G
赶I|得R上H紧K不O着I明T在D|得X嘛T上P就V发I么T你E不N封H写I再S车H盘F的D快G买N
起K|算A了T来I这O结E那T飞E步V多F|么Y多Q不S上G的P买H好G先U没J
趁I||买D
超M|过S额U时T了T市E限V支W|就T来V下T算T的F是R
越I||越J不R了P
趟M||买R
足M| P
趴F
跌E
跑J| C步D|的H天F这P哈F
跟M|你J了S着N这U|好E说L对U起G份W婆O气T一K不K了L这P走I上R下O买J报T发P跟S公I个P玩J老R是P要R板G去F定Q期G
路I| P了H回G上K|堵G了J你G写S买S不K
跳M|过X I舞F
踢H
踩M|点E
蹭D
身I|体C J|好I点H证D
躲H
躺D|着I
车I|牌C被D呢G K票E没J|字D再W还E别T
转L|你A A了F账H发V不S来T运J给P错R|你I别R再S算T吗R的N下I才U上E人U一H了K他V李U字T收G发E不P张U点F买O备F注F查H哈H天O好G就K
轮P||了C我H
软M| F
轻M| F
辈E
输L|了G赢D光U得I就E给F O不U的F怕Q|算C当B玩G没F就G要F老G手U认E你K多P单T裤E今S发U的O也H明E
辛I|苦I
辞G|职G
辣A| G
辰G
边M|个U都U写S|写U这V不J了P吗G的I我Q
迁F
过O|了S来G去H的P时U过Y年K点W一R瘾Q节I打S几Q O我R生E头E啊T数D老I是R买S再S下J奖S|再S单R的S不R一K错D就S没I去E好I点G发I吧Q间R问H数F次Q手U个K过I才Q
运E|气F I|不Q再T到G
近H||样G了K
返O|工C P|喇F先Q唔U
还K|在U没O有H能U收C要I是L差U接B H赶R你C想F需U欠I完G|改X买G想S问W定P好O别Q算R班E你H等R选U多F这I没N了O钱Q封F个I完Q不P它E收G一R下J加U看Q记F注F呢J再I单J子F虑T来K组F商Q饭F明S那J够Q量O快F应T答S跟T几J有L婆P心P少G敢R吗L家L面E说P上L开J就O睡G他Q头P急R吧L样G小P确S玩H些F同S报Q老P信G嘛R凑P
这M|条Z张Z单R种W个O期H几E次F样Q不X些I注U点E边F天D一I是K两G笔U组U就D回F口F手F|吗V了Q不R写I是R昨Z免Y对Y再G问V你O别T得R着U复X中Q已T消U掉S他U吧R明U嘛U也C撤P收Q发O上Q取V么P先P大S赔T可R废T有O超T换T要K钱R经T行P好J错I成V能J式V什V等S整S题S子R合T稳G账Q边R样S呀U顶W赶T晚J价J出I板U吃P定K无U啥T删S想T啊R周U给N及R人N至Q停P婆E另G录Q期I手K准J规V弟S参R今H限T用O月K当T格T作P回O教V赢U戏U放S庄R懂T啦S关T跳T做R笑U旧Q莫U试S哪V惜T以Q空O归Q注R输R差R加F死T说L饭D里S弃U找R必G黄S很I水U们Q又E事R唔U
进M|去P来F|去U
远C
连N|发U
迟M|到G啲R
述T
迹I| E
追G|一C
退S|了R休B掉V回T R单T款V我S你S吗S钱O烧I一Q吧T伍G就R|吧Z了J的E再Q报E买G不H我Q写J赶G谢S天E下Q家E回F给U
送J|了D过F钱K|不R来G
逆H
选R|的A V一W不U错R|个S了J我U它H你S写R
透E
递F| F|了I去I到H
途H
逗M|你U|呢P玩R的T
通M|知R F宵G写T|我D你U记G
逛F
速K| F
逸E
遍N| P就W
道K| E我H买T|不R了S要U玩H
遛B|弯F
那N|单T张V天T就H条R是V期P再F么K边P|了P的Q是S写R错S去U要O还G说P算R那V吗J别L先Q真F么R雨F对S看I个L发U不O号H死E没Q哈U几G来I
邪C| F
邻M||吵E
都I|是K发C行U说D好G要L|我H要V中G用E这F开I光E成G来G算U下G好N去F别S查E不K点G
酌U
配R
酒H| B了D店H不H|了J喝G你E好G开F再U写S奖I
酬G
酸J| C
醉H|话U
醒N||了S不S再S下G
采G
里M|了D写U扣F别S坐F求E忙G面P|买T不P呢D别S你K电G对U客C好I再T机C没P单Q起G到Q个J么T子Q多D水F事Q过R去L
重P|了Z来Z复T发W I写P要C打U算U新N单U阳F|写S一N算U下R给U份T来T了L报U你P不Q张V冒I是H这Q过S买E
量M|一T R下Q|了D再U下U说S
金J|额R了K|再U你H改T我R买Q着C下P来G手W对H单S
针E
钉F
钓G|鱼D
钟J||了H
钢C
钥E|匙E
钱L|再U收D退U还S够E了J晚E已F先H在D没O L写S给K玩S也F才V不O转J包I啊U放J下S马F少F明F到O就Q来P别Q|你C写T就S不S买Q才W再S的G撤X转F我N过F单Q要J来I钱C子V先O一I账S说I没P手U事C老I经G取V消W会F好J补H出H上K算O下P掉S看F人H快E等R房T给O里H吗I弟D小G这L现G声F是J走T付G放J注T
钻F
铁G| H|号K
银M|行F|再P
链D
锅M
错Q|了U过A I人W号Z咗Z单X吧W不C地S的Q哦F期S数T日S误T名C发U就G钱F写F一S金S啦R我G群P行P|我F改T重R了P下U就E发S吧F等T方U的L哈F删S写O哦E来P上I额S心G退R骂B个N
锦G|鲤G
镜J
长J| C会H|的T
门L| I口I|来D我G钱G了L关G
闪B|了E
闭F
问P|问U一Z T的Y下T这X题F候F多R他U好E清U就G能S了I哈T为I你P个Q|再X写C价X少U这R好C了E多V么I能S先U是J就G说F楚P要I上G婆P哈D为H哪E收J一J点E个O不N大H吧F还I句R公S什I
闲D|着E D
间M||要T
闷I| E
闹M| L钟D着O|的V
闺M||的H
队I| E
防C
阳F|台G|了H
阵M| U
阿L||也T了Q写R买P
陈M|那T
降M|温G一U了H|了G
限O||少S
院H| G了L|了P买P
除R|非Z了R|买T个S
险P
陪J|跑E
隆F
随M|你V缘H手N|买G打V一R写Q问V玩I了G不S
隔M||群V的K买Q再T要I
难H|得G了D受D选T过F|死G了O
雄D
雨D|了J没G停H L|没F买T来G点H吗G发G
雪B|了G
零J|头D钱E花G R|不E用G你H给H钱F
雷E
雾D
霉D| H
霸G
靓F|仔G
静S||下R
非M|要F|买F不G
靠G|你D它E谱P不V|了K吗U不U
面J|那P的K是E有T这E发Q重R两T都E|了O条S我I人C再P这I发R吃E算Q过I去S错Q大I写L都F
鞋F| G
韭F
音I| H不F打G|错Q听F别S字Q说U
页A
顶N|多Z天U来U|买S多U少Q顶T最S写R来S至R是S上J
顺J|便G延U利I|了V
须G
顾K
顿H|饭F
预M|算I留U测U报G|了S一U
领L|奖W导K了E|的S没R在F
频M||的T
颗F
题L| N|我F
额P|不P度T了O够F改R|定T一U下R够P写O
颠M||了U
风J|大D|不T再V
飞K|机D|了J
食C|堂J咗H
餐G| H
餸D
饭H| H了E吃G钱H|了I好I没G
饮F|茶J咗G
饱M|未E
饺F|子I|呢I
饼J| D
饿D| G
首G
香M| A了E|好B来E不V的G
马H
驾F|照G
骂M|人D
骑F
骗M||的W
骨A
高M|考D兴E铁E写S|了I买S
鱼B| E|了I
鲜E
鲤G
鸡H||了I
鸭F
麻I|烦K将K|再G你I点G掉T先T没T删V
黄M|了S|了O
黑J| G了H
鼠C
齐I|了C|再R写T下S
龙B`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|不撤单|不退单|今晚的不是昨晚的|不要弄混了|多了退我|香港顶住|撤了岗|别写错了|别记错了|别录错了|别报错了|别写错啦|别写多了|别搞错了|金额别写错|金额写对|我再买|再买|再写|再下|只买|只要|也买|停收|等一下|我想再买|仲想买|写住先|澳的|不动了|不补了|他买|你看下|省吃俭用|乱买的|乱选的|发现老婆藏钱|网上买的|撤销处分|收了吗|拼多多砍一刀|不买多了|已入账|中中中|结完再买|输了不玩了|等下再说话|这群不让发链接|我不是故意的|对对对|是是是|不上不下|不敢当|不解释|不要慌|不要怂|不止一次了|没胆量|换个姿势|不要写串行了|平平淡淡才是真|有张破的 我给你换|以后多联系|智齿发炎 半边脸肿|歇歇老板|再吗|晚按|晒的萝卜干你要不要|下次再扯|不买心里痒|万一呢对吧|我负责出钱你负责写|老是这样 一买就空|拿我女儿的手机发的 是我本人|侄子出的主意|最终版 写|真系要买㗎 唔系讲笑|随手翻书翻出来的|消遣消遣|有赌未为输嘛|算错了吧|各买|金额|金额是|这一期再写|手指冻僵了|超市打折不买亏了|螃蟹买贵了|昨天要是买了就发了|说不买又买了|要了要了|还是没戒掉|没敢买多|抓阄抓到的|供完财神才敢买|不虚|犹豫就会败北|不是误发真要买|不测试了正式下单|莽一波|发出去就不改|这个不错买了|发誓这是最后一次|早知道昨天也买|想买就买不纠结|把昨天输的记忆删掉|没取消还要写|还是决定买了|这么好的号能不买吗|试试手|还收不收|要多少钱|这样多少钱|这样写|选好了|算下|网上看的|这期的|当天的|这单另算|这单要|心一横 买了|回本就不玩了|中这单就退出江湖|耍耍而已|别人都不买 我买|预算有限|按计划买|别家不买 就在你这买|个仔返学未返|请按程序办理|唔該晒|这波不亏|不要给我发截图|老婆以为我戒了|号码期|清单|截至|普通话不标准|只写|这是小芳的|收吗'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '真该写|都在买|买不起|懒得写|舍不得|贵了点|不值|赢了钱|赢了|输了|中了|没中|还在补充|多了一个|翻一番|加点|加多一点|停|不好说|有点慌|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|没什么信心|有点贵|难取舍|还没轮到这单|给我点时间|给我五分钟|香港几点开|老澳几点开|上次 没中|你家赔率变没变|老婆翻脸了|我想调低|我下车了|我先下车|不赌这一把|怯场了|我爸会来报|我妈会打给你|今晚啥好|写几注好|没头绪|没方向|没思路|新手求教|怪怪的|弄混了|分不清了|换套号|全改了|猜一个|吹牛呢|愚人节快乐|看老婆脸色|别给我写上|不是我的单|别帮我买|别跟我买|先过个目|先给你过目|再联系|对吧老板|麻烦核对|没帮你写|你写清楚点|金额没写吧|别跟我|落过啦|仲可以落咩|净系睇下|好多钱|覅|换号|撤|退|算错总数|记个号|不|别|错|等|删|改|不包括最后一个|收够了|满仓|晚了一步|封了|封盘啦|刚封盘|刚封|盘封了|截止了|只写鸡|排队等位|先走流程|眼皮一直跳不敢买|标记一下|压一压|想买这些|初选的|给指条路|有戏没|要不要试试|这样写比较清楚|说明书|别急 还在补充|记得别写哦|出门踩到狗屎 晦气 取消|最近抓得严 停几天|贪多嚼不烂 我筛一筛|休战|不药了|别些了|bu yao le|bie xie|别xie了|我买它干嘛|孩子他妈收到风声了 赶紧撤|头先报咗喇|加错微信了 你是谁|摘自别的群|这是我跟他吵架的证据|帮我配一配|试验品|字吞了几个|截图没截全|八成会变|第度买咗喇|属相犯太岁 这期避一避|我家掌柜的没吐口|侬帮我拣好伐|单机游戏里下的注|彩排抽签的结果 跟你没关系|良心不安|刚体检完 医生说戒赌 听话|女儿拿我手机学数数|真不好意思老是变来变去|拜托帮我拦下来|别写我名下|下注前跟我说一声|昨天输惨了 今天不来了|不是很有信心|写的时候叫我一声|我猜会开这个|看老板娘意思|一共多少钱能中|写多了|一百还是两百|同上|跟上次一样|输了多少|赔钱给我|结果呢|我哥买的|我朋友买的|还是|或|不包括|少|屁股坐到手机了|别给我记啊|把零打多了|账上有了|头先报咗啦|戒赌从今天开始|别认真|这期轮空|没报成功|牌友的单他另有庄家|手上有油点歪了|再记就重复啦|家庭会议没通过|口袋空空有心无力|今天当看客|陈芝麻烂谷子翻出来的|楼下小卖部收了|请转小周|封盘了没报上|考考你|没兴趣了|不可写|p图的|摆拍用|手比脑子快|熊孩子干的|奇葩单子欣赏|神单欣赏|晒单|房东催租撤单|老婆否决了|老婆投反对票|客人跑单了|谢绝此单|恕不奉陪|另请高明|挪到周末|请直接丢垃圾桶|帮我儿子补数学出的题|培训用|照搬教程的|以为你是阿辉|我家那口子直摇头|扔垃圾桶吧|厕所门上看到的 哈哈|保安大叔念叨的 听个乐|工友炫耀的 馋死我了|个仔玩我部机|仲要执|仲揀紧|同班兄弟倾紧|写啊啦|按呢写着无|庙口听来的|记起没得嘛|我没喊写哈|孩子手欠|早都整完了|鸽了|鸽了鸽了 下周见|达咩|婉拒 谢谢安利|清醒了 拜拜|码住慢慢看|小红书看来的 真假|直播间弹幕 笑死|回忆杀|看昨晚我多离谱|隔壁车队已经上了|昨晚开出来的赢家 恭喜|不下单就聊聊|帮我转交给隔壁的庄|发来对账|收吗老板|公众号上看的|这是高手的单 学习一下|还好昨天没买这个|今天戒了|我自己写好了|在哪下|劳驾退了|表情包上的字|老头子问昨天中了没|你别记 奶奶在跟孙子说话|奶奶就是学着说一遍|酒话 酒话|给我删了|冒想好|买肉的老太太说的|老伴一票否决了|朋友说稳赚 我不信|还没有confirm的|我跟别的boss拿了|ctrl z|财务说不行|顾客备注里写的 哈哈|说相声的段子里的|拖码写上|买波色|头数也来|全中也写上|平码也写上|正特也要|买大小|买单双|包尾也来|换|问|想|未|勿|剔|除|减|没|莫|甭|假|悔|慢|暂|待|消|试|去了吧|范本|搞错|记错|算错|昨天要|一会打|你唔使下啊|冇要|算逑|再买剁手|剁手了|要是堵车|我弟也要|一起分|号开奖|喝多了|吗|么|香刚|没错吗|没问题吗|两人|各人|我跟我哥一人|老公一人|做梦呢|白日梦|我爸骂我|攒钱要紧|钱留着交房租|梦都是反的|没灵感|过|以后别找我|有搞头没|隔篱屋嘅|万一下雨|要是加班|包黑单|听人劝吃饱饭|手痒|手机不在我身边|真下我会说|五毛钱都没了|穷得叮当响|玩不动了|揭不开锅|谁信谁傻|不追了|今晚缺席|今晚请假|没戏|不想动钱|不想再输|不想输了|输麻了|回本就不玩|血亏|玄乎|头脑发热|凑字数的|见款下单|老婆查手机|我爱人查手机|查我手机|查岗了|露馅了|打断我的腿|我妈骂死我|我妈住院了|肠子都悔青了|动不得|再望望|跟朋友合计下|料还没到|唔跟啦|冇钱啦|输清光|输到贴地'
