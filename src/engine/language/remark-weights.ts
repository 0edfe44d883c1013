// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` K|等Q一H老J忘W今I就G在F买H我L帮J再I退R小H撤S中Q假T改Q钱K删R待V跟I写J要P漏T已R取T能R把V昨N转O教V超U食A那I来I测V如R路E不L练W请J减T阿J太T单J前Q照H少P换N天J迟X玩H对J上N每E试R去P选X最J确E跑D零D哪Q样W谁P听N哈J踩B你N输K拉U想O暂R重N当Q祝G作R忙H总J趁F做R放P给J希C主E晚O然B划S孩I骗U整H微L咋R停Q刚L点S马H勿P别L串W快K脑S让P误S合K旧Q电I推U木D得R未S按J赚E讲S见S也H纯V坐G哦D才F落J热J冲H必D示T补I期F搁V莫O家L绝E轮E腰F晓A图H举U多N扫F怕O怎Q拜H安E账I查I调Q饭E纠R各G美C搏F俺J封Q饿J慢P若U沾F结I替F备P只P支I干G兄H有N半S懂C原V吹T甭R菜G存Q扯U价P牛E明K撕U过P同P免K抢E速C婚I姐L身E剔T限U现I醒I留O贵S终H知D越K扣D仅T闭F格Q回K咪U客K大L祖F畀E灯E激G口R困G余I很D代G偷E传T啥S更T拿J特F预P妥E绿G累I挑S借H赶L运P谢P可N服J赢N分H文L雨H赌F抹S耍G直K嘎I估Q月I突W凑K涂V注G找Q包I佛H两H关O手N朋J嘿H喂F占U登E除Q高I第K粘R非K歇P鱼F凭I行K灵T条G悔T稍J类S追H出K犹N菩F吓O覅T勾V爱J订G话F怂T算N切D冰J财R搭J刹T吉H的H剩K瓜F穷K脚F喜F奖G急J便R交L衣G双K年N守J嘴O油I咨T白O共G店I满Q龙H资T闲L仔F将G清P表K烦I哇E日J博H劳J相I头N破J或S嗓GoF站G背G历T巴H体J段I男F地J下L碰I戒Q五L三Q会Q靓GcY汗G甲E归U哎J隔L步D气N贼G到L咳G吃N全L挂P鸡G嗨F学Q火K硬F闹T澳J成I模S翻O汤E涯O猫N猴G心O帅H活F摸G杠F命F忍U嗦H端D他N肖F健G纸V暴I港F左T净S譬U苦G尚S弄Q化HeK许F锅H病P求N春I瞓J计O
eM||了H
kK
oM||不R
qB
sM| G|nX
tM|hE
vF
wL
yL
㗎Q| O喇T
一L|单C起F期T直F遍S半Q回B点O把G下L天G个N身D杯D手G圈E路E早R次L条N大E注P时S切F辈H夜H顿H改R年G宿F句R整G放S定K堆E边S人F件H|等W先V就Q不Q说S一I算I了Q儿C是T再O谢E去V下P你O行P想Q好O要N单P没Q吗F昨U定K我O午D的J眼E发O吃D别O它E数J新U买L掉S人K号Q来L动S在L也C停H完F真S清H删T哦R事D撤S已T喝G还R重O改Q期N转H能P通I付H结E都K漏K照K车G合I
万L||了I漏I呢E就T
三K|注C缺B|了H
上M| I班G个T好D面Q抄V一R回S去S有R吧D期N不G再T这G学F周S封F的Q转F别G那T我H课F线D给K说S过Q要I号E家P呢E都G限T|的P写S买Q到P单Q那Q上J次F行D差D有S谢C月R气H转G重T张W还G都J复T是P心G定U错F条S完E报R我O喝H老I你K说G过P别O退Q空E走F真K赢J呢G下K才S今F学H多L输J后G去R收P事C先I厕H掉Q忙I帮Q喜F又I它G着R他J交F听E工G算J用F
下N|期Z面B班E雨F了S过W不T先X回V次Q的R单J去E雪F转E棋C昨W别U楼F发S午I价V吗P对P说V账F数E等R行T线F要S车T金R下P来K厨F给I|再S写Q买P吧V定S期R别P来P重U的N转G单I才U没N先R条S子F是P老J多P雨G发I给J对S月P面F不O上R谢E带E路H快G天P你O雪G小D讲S过O那Q想T玩R等P前T新O算Q手Q信G呢J退T哈R这R复S撤T额U头F在R真K会H几G咯R停G空H删R点L饭R
不O|买Z要S是T对U错A写U算T下V收W多B改A中G跟V怕A说C准R来U同V撤A变A一T好O管A让S会H作T理A赌X退C停C接V够Q P服C动H给R见E清P差C赖B定R住F取A掉B听B到J玩S容D必U放E及Q碰X聊E用K起K报R欠G整T如H完E肯Q确Q进V少H讲D后G睡E回I拖E宜U着K等E太P知P入U成Q信L参V重D热G划S敢N做P批T反E犹F换J录T安U上O晓P爱R凑U晚F得N在N稳U耍U像G|了Q要S这Q错F字B买Q算T看E下R就J定T多G个P回E数U再G问F话G今S笑A人G消G去R忘C吧J撤T改H吗F它B给Q复D啦S又G漏C收T悔C上G急G报S昨D喝B扰C电I价A班F注U的L家G机F少I呢S早D打K以U账S管R是K戒C还P过H点Q思J输H酒F开J试D能G大F换J也Q记R走D取R来L全V录V易D认I中I晚I咯U快G不L催D先P好N睡L命D财G用E路F自I在K说J他J紧G着K重J新P怕G写N雨I赶F运B直H脸F己J做I吵G网E次J哒T夜H哭E熬F赌I名L玩L子O小G差H怪F转K花F娃E封E登U样K照G豫F劲R外E金R啊N床G废K测F业F邪F出L讲Q地I板O偷G担G找K告E诉E对K见I误E提H码J便I两R额Q怎H音I谢P抢G久F套H遍S信L赖H慢K息F群I辣F么L乐G茶I减I啥S热T险Q谅F继H与R洗E使E掉O嘴E后K续I
与F
丑E| H
专F||的H
且T
世C
业D| G|写F
丢M|了J人G
两M|组B单E注E个Q次Q句G|不Q人H一Q再V算T的K要R号S重T
严M||点E
个M|要W吗X样W L怎S价S位W好Q字G先S意T的T数S就S电F一D能T心G零R是N换U赔S也G你R中W已P买P大J错T图G格T单I作T记T都I地K报O比P开J划S旧P会T手F算T|么V算T吗S写Q要Q买H等S再U好S是R不P子P头J对T记T我N情D呢Q见S整R意Q式V下P行O问R方P掉S认T梦F报I天N价S出T吧O想N去Q怎U利F来P还I得P人G莫R奖H重S确P都H换O惨G期T笑Q改O上L工K资H多P
中K|就C没T奖I的O我J一G也S都G啊G吗P|单V了J我H少T你I多T就H写U气E喝H的I算H看S给I请H老F先H哈I这R叫F别J下P次I好I有T客F赔S着G回G一L中O大J续I去I呢J到J继I玩G分H没P开E吃O要O谢H群F子J收I婆G才R也R那Q买O起H今R理D车E声I包I退G份I家H会P不K
串S|了V|了R
为O|准U什G你T|么F不S这G我V
主M|意S播N|了R不T的P
举O|例T|例T子S
久D|没B了E等G J|了I中I
么N|买U晚B算U赔S写Q下W意S么D大R看R整R没P报T玩S冷G|没G说S算T行R不K法V吗J对P是F么F我N买I天G能G心S
之M|前O|我S过S
乐L
九G
也M|想C许U给F来S认D行Q是F在E早J|一G个I你H买I试F了I不P多H下G来G点O我J
习K|惯C|了F
乡I| E
书J||的J
买N|了T过Z点B O码B个B不P房F吗S的K它H着D这K啦V啥S定D车B多K没Q啊S少G买E上F太I要R喇T什S包H咧S错I|好V吗T点E单E行V算T看S再U钱S去G你N给U中R子G定V玩F一L成V掉R说S买L几G票F划S怕V开I输V问H么R鞋E是Q起N消T心G真O注F别O呢T少O下S个N还O发K悔H翻V手H改P嘛U够F啦T多L份V家P前S后G话S次F傻V冇U倒T太R耍F气R车F赢R干Q收R得K现U我N啥S吃I
乱T|发S按Q跳T F点T打V写P买F了T戳W|的Q嘅T
了L|再U就F好D个F吧S我I半E没Q你G撤X啊D退S N取X回B下H要H刚D开F才R吗O三H乱S大E打K老H写J新F嘛T直G几P来K喊E字C在H说L请L气F删R收O睡H的O两P只F高F呀T五E今L赶H单S钱Q也H有H别P发Q十H昨J点H去H快L倒G真H|别U要U不Q是U再T等U上G写O着H撤S单P重R年C好I算P掉S退R电C事F天K谢S了N大G买O班E车K来K信G敢U没P客F删U又C账E停R有O加S钱P还K兴F睡H喝G哈I包I整U样H房E哭D全Q午D下O洗D晚K当R家H中H今P接G看J想H字J声K霉G帮T换G划V服F码K取J错Q走G以D心L觉F情H先L笑F差G题F喜I里E死G留H头K手J花G太E肉G多P麻G吧L成O被F动G号Q清P月F费G交I果F啥V工E免S衣H微D斤G给N废O打O零R机G身J白T请S圈H补P能I图F时H莫P球F跟G遍O结H减R说K快P发K可G卡F店G吃J核O完Q存E作S吗H乱P那N聊G思P票F卖G够G空K冲U管O这L楼H油G照J旺H款N昨S酒I盘H次P也O歇S间P毛G
争M|气D
事J| K的H就H干J说G做H|单D了R心I不O中T我N
二J|选T胎E个S|一V要R
于B||了G
亏I|了E不S你I
井I
些M| K|要S
交M|警D|买V去S
亮G| G
亲F| H|的G
人L| H家T了P吗A买R发R品C退T好G来E下S老F哋V跟S呢D多H在J太G收T这Q生F挤G|了S我J再V看U没R好I气E改U的O买N你P问U单O点E回S停Q这O么Q价T酒I他S快T得L是Q意R让T难I掉T消V说J半F付S
什M||就I意S好S思S候E
仅T|供S
今K|天L年C期H|不S了R单B中D的H点G个I这I运E好O早H气J几G看Q再I财L睡G手Q写J没Q开P玩R停X冷E生K天P必G忙H它F门F错I免U就L事F在E翻E些E收R有K旺G怎E还Q是J高F面I得H要Q日N会E特F等F休T加H走J一P多K战V么Q吧S什T算R唔T报G明R人J重E钱P啥U换H客Q才S追G请I赌T赢R雨J
介H|绍D意E
从L|不E|扣F账D到F上R
仔L|细D E乱Q|点D
他M|写R买G回S自V要K也F同T没N|不T这T了P的O买P钱P话U单T才T问R要K跟N上H改U说P就T个T报Q再Q先R写K重Q
付E| E宝G过C钱N|写V了I你H钱R算U少C不O
代I||的I
令T
以K|下D后O不T这S上H为R改R写H就R|买X为V准V吗T的T再U我F个G发S老S就H着S
们J| F的F|不T个H
仲M|未U|唔V
件N|衣G
价R| P格W钱O又I了J|了I谈S错U下I没P别P
任M|性F
份P|就V|写R
企M| B
伍F
伐T
休H|息K了G F|事F
伙M|的Q|了T不T没T
会K|不X买U发E转G议G再Q员I叫G抽F改R给L赖H玩H这R|的F了G会T吗W钱E买S不U账F打E错V说T奖G没R去H多Q给O到H定P发O话F音I转H么I消E悔D大R完E别R诉T
伞C| F
伤E|了I
伯H
估V
位N||了G得T
低L
住M| R院J|不S写R别R
佑C| F
体J| G好G
余J|额D的U|写T
佛J|系G
作Q|废S业H数T F罢T剧T准U|了L呢H
你L|看S了G K好A说P那F觉X写O确V先R忙D帮R不G核V发H多C这K的K收S一H定S转H钱G慢G吃F意U真D家J留J准T放G在J敢T就F给Q人H太G吧H信U带G话V回I们N赔E懂F算L感R也I个K接V喇E听P睡E随V参R聊G替U呢T儿H妈E是L几E会N答S老I瞅U唔H瞧T|买S好H写P钱F没I饭G不J算S的K定U过P就Q这P个N完D快F我N里H慢F真D还H选T主W上Q了K单Q忘E心I一K错I天H样O大F家K给P字F么N他Q喜G急H再O觉T息G包F睡F友G经T忙H气H合S对J啦S跟U笑H孩I看L都G挑S接S喝H哪I菜F酒I休G以P放L收N空O本I别N烟H雨H道F当Q价S才R款G楚S报P班G近D种R老P找S弄S在L谱D刚E参Q清N水E像I查R便S实G音D起K决Q瞧Q额U红J最E瘦G该S啥E跑G呢Q人K懂J累F啊K院G开K够E知D记R撤P妈H时K身F先P玩I
佢S| O
佬E
使M|写U E
例T|子Y
侬J|好F
便K|宜Q买E帮G发R问T打T说S玩H|就W写S不S几G
保L|佑C留V证R重H险D|一E了G
信I| R号I你F心T得G用K转I它F|过I去E回D中D发P有C的Q一K先S次E满G你I
俩I
修I|改V好E H
俺L|没V来F再R|了S不U想Q说R问T来F
倍V| X儿C
倒M|霉E吧T垃F|圾F
候K|一G通S S|知S下I
借H|到V钱H|钱R的E还F到S就P
值M|班G R|买T
倾M| E
假M|了D设U单W如P L|买U了G样R这P
偏D
做K|饭E个U的F人E不V|的K子S记S了G
停P|电E一V T不D水B手W车G下R了N停T工H买T好F写T|来G别V的E下H买G发D停Q单P上H家F着J好H先R期S
健B|身F
偷H|发G偷K
傅M|说R
催E|你F I|了I上H下G
傻M| H
像L|这Z多R写T|了S样R写T个R对U发R
儿K|子K再U买R|写T别S了P这S得E说H再R没S钱H的N生E个P要R给P考F高D单S看Q按R选F过N让S帮J大F
元I
充M|电J|电H器G
先O|别Z不Y停Z等Z问X看X放V写E R算X去E发G留W这C欠F忙C买G空W帮I报I来D下F把F赊A压V上E垫D收G给K莫T谢E搁U讲U占T存O核S吃H告S落T睡J想S录E好U退S开H试T缓R对R|了F不T定W算S个H上G要V价V的G看R下Q说G落X单H等S样E着P动W没T去J么G记Q清U认T急P少P起U给K报R些E停S诉S对T楚R天O里R好O子I收P进H还K期S过L车T一O放T为F管T消S试U虑T拜G交Q考Q多K唔Q开H在U数Q用S听U底Q敬G录Q先F讲T打R登R睡F金R想R吗G玩R
光M|了O F|买S
免M|了Y写X I买S|啦S免U你E
兑V
兜R
入N|账P
全L|靠H部I家G是H|等U的G这D重T单G
八M|成S
公J|交H的G不R|的G了J才S别Q又E人H先S退R
共G
关K|机J了U照I系J|了O
兴O| A
其J|中U他F|要U不W个T一T了G
具M||了H
典E
养I||了F
内I|存C|满F
冇M|讲R E写V话U事F买T问G|过S你E题F钱Q
再P|看Z定Z说S下T写Q决V想W不D等W来H聊B讲W考U转D确S输D告S发P见F加J核S选V议V买P补E琢S要D过G挑U帮J谈R通T也R落T追K玩Q商R睡H报Q|定X了G吧X个G下Q遍T就G认T想S诉T你Q也F虑U两E说T的G等V吃F对U注F行F看Q组F要K喝H磨T写K老H面J些F话H哈Q量T号U多I他U知S饭H今T子G急S账E别I算R问S谢H酌S合R错F
冒L|了F F险U|没D的T
写N|了Y P吧C过V法Y不T完F上I的R好J漏D低A重S到S没V啊R字E给Y咗T单H对H错L之T哪V我J反T吗R等P行U少G先S喇U点S快H得J住J就K着O哦R呀T啦H清H|没X了Q下G单F算U字E这F写O吗R哦D不R玩X重V要P的P哈J心F么Q等S掉P着R我O那Q完E回G未W告G次S发H得R来P你N改T㗎S就I些G楚L前Q图G半R封D样R什U懂U才S还Q清L买R家R咗R号U说R中G打I给L是K再K啥Q截H份S在O诉I丑J瞧R面H哒T确G当S睡K莫J起Q跟J子N
军C
农F
冤D
冬E
冰D
冲M|动V L冲F
决T||了C
况T| R
冷G| F静W不E了N|下R
冻H|死H结R|了H
净P
准M| O了C信T话S买W时G|买R出G了F不Q开G
凉D| G
减P|肥A点U一T半U Q|点U
凑M|的A够V齐O个D|再R的D齐W了R写S
几O|多T块W倍T年E天R折V注R点I好H|要U再U了J没J点U不O你N中D好Q先R钱L家G是Q一O
凭M|感F|觉F
出L|门I吗S来N差I|买T再R个U单Q看Q别P要Q旧S没G
分J| G开F你F析U了D不P两H别F|不U写H清P再T
划R|掉X算Q了V|划R不Q这S吧R
刚I|看H回H到H从D出F醒E那T下G写T才K上F睡D报T充H过E把F没F忙F学H|完J过R算W就W了P错Q工D会E家E信F写S到I去K手O报P我T老G的O一I车F电J又R这K机I地H买P班L婆G把E出L忙H开H睡F还G条O
初Q|步V|再T不G
删S| Z掉N了N|个U别O好D这R片F吧R买G
利H| Q息D
别N|写W忘A漏A家X记V笑A算W重W下S管U买T嫌F人O登U信U不A走E入V让D动T理S报U收V录T少B介D等F当P给P把G处R乱C封D关E停C急P改C听U帮V整S交S忙U太I睡G怕C看J熬H个U取E错I见F跑F声F劝F喝G送G犹F放E跟N催I光E告G搞J吵I抄S|错A的Q上U单R了J就C这Q太A漏A进V老I买P记R人G少D弃E气B去S不I账V睡F婆G忘E给H笑B哈G个Q意F一G开E好H盘A你J消E玩D夜G路E中H下O撤D输F混D心G啊L钱K门E手H张E会H班D真O豫F它R看H都I改G行E家G里G说L图H话J本R过K呢Q走H交S喝R哦K见G丢E天I利E遍Q哥F累I诉H们F学G公G刚T怪H为G穷H慢G用T马G弄F当E复P重Q
到J|家D了I回C没E的S半F K明V钱Q时R吗F点H不G手R头B发S请G吐F位F再U下O票G覆F|再Z天U要S软D夜H吗D的T写O期V都F才R候U单Q算R回H钱F去Q心G声L谢E了N买O不P收R真H家O还S有K过P点G人C哈R送T里S在K认R定S次R先N确P别R是P开F个K机U
制P|错R|了U
刷J
刹T|车T
刺F
刻G
前O|天U的S晚U没U|买S个G那N我S下T张T上G单O过O条Q的N一P是U问T账G掉Q清G加G话R
剔U
剧G
剩J|的F多I|少E再R
剪M||发D
副H
力F|气F
劝M||买I不R
办L| T事E
功K
加J|班J油F点S的E倍T你D上F这H急E|的J单J买T一Q点U不R加R再T等S
务H
动L| O了I|不R单S我P发Q
助M||的V
努M|力F
劲F
劳L| H
势M| Q
勾R
勿U|写V买W要P重R|了S
包L| I的E发G|了I子G不P买S来P
化D
北G
匙E||了F
区J
医I|院D
十H|一F
千H||了F漏I
午M|好E E睡G|了R过R
半N| S天D夜B就W年H场E|的I没T月G才F
单N|先T位D撤U退W你Q别Q子P来D免T还T啦D怎S取T中S写F身D重V已R买E了O要I有Q车F归T结Q吗P没Q作S差Q明S就O号F输T L谁Q错R看I昨R前S|了Q要Y钱W我I消Q别P么U吗Q给S错S买V没P那V先Q天G你J接U掉S这G的L还U有U算H问T等R是H多P吃Q到K废S看J谁S昨S停H新U慢H在Q价V想H过K今G下Q定P李S
卖M| Q|买U没D再S来I
南C
博E|一H
占T|个U着T
卡I| K点E得G|买T复U一P
卦P|了T S
卷F
厂M|里F
历M|史T了U|单T
厉F|害H
压P|着V岁J哨D|来G了L钱I
厕M|所K|发D
原P||买R不R
厨I
去J|掉Z年W了K的W接E别U钓D看D忙F哪G旅I打H不I医K澳D吃I|了K玩B你I写R买U再S别T的Q发F鱼I人G家R孩I院I儿F一O游H店G等V下Q头G去H不N行H单P澡F看I吧P
参U|考Z与G谋T
又H|来A没E是B发V不R要H加D被D买D涨G停H|了K来H敢U中J要S个F不P
叉U
及K|就U时F|别R写O
友M|问X C来F劝V想T回S也G|的Q单J不R来Q写J手S问S机S了P好F没O点G给U截S去F
反R|了R悔P正G|了Q写F
发M|错Z财A的R过X我F出S给P个D话W票B送U单F岔T早T重T烧J型E晚E着T串T达E红K语J图F新S群G|的V这U了Q不P玩T遍U老S单I一O样S人Q子U两T错S对W财D是I写K次Q你O才S过U包K没P理S今G算R回Q撤T等P点J结E钱F删S说G当Q准Q开H吗O复Q图G买P音I别N圈E期R唔S账P好O
叔L| C
取N|消R|了H吧S取T会F消R钱F下T家G
受H| F累G
变P|卦X了K
口M|气D水E了S罩C嗨T一T误S味F|又D不K
古T
另M|外G一S|的U个R再F单G家U
只L|是Z算V买G下S|一W面Y的W这B个R前X问T第T半U两T聊S下R别R单I试T
叫M|你S F我L停T|你E的F别R了H去J一T写K
可J|能Q别G以P不Q|了F吗Q要T买Q这U我G会T的F没U下P忘H可Q换U给G就R等S个Q不P欠U
台L|词X风H|了H
叶H||了H
号L|还S不I发E了L要R的T|对X要Z发U定S了Q再T写S好K等S出H改Q选S样T先T买J别R
司H
吂T
吃F|了F过A完R啥C饱H火G得T L不P的E药I点G肉G撑F辣F|没H不O呢E有I吗H饭I一H嘛E了K写S面G定S么I下Q
各M||好E
合I|适W同F伙O|人W合V没U计T再R你Q跑V
吉H| F|了T
同M|一Y意Q学B行V事K|了J再S买J单R就R的N份Q我P发R说R讲E才T条T张U也G中S
名G| A额S|的R
后P|再S天S R面O一K|不O要V的S发Q写P定S先P买O准S天F了P死F就H
吐J||了G
吓P|死I|的V
吗P| P这S|了I板S我Q就R
否X
吧M|不S哈F老Q|哈C不O
听O|我S听X见B Q到I错S得F老O人N|下U先Z再U不T说P了I老R讲S吗K点H别Q话I少I知T发G清K安T
吱M||声H
吵H| I死D|了I我E
吸D
吹N|的W|买R的O
呀K| I|了R错Q
告M||你T不P
呗F
员M| F|了E
呢M| K张W啲C别U|唔U手E别S了H是T无T买S真R㗎T
周O|的V买U末N|再T了E
味C| G道G
呵F| G
呷D
呼C
命G|的K
咁M|多C样U写R买U|得S唔Q
咋Q| T个S算T|写Q不I呢H
和M| E|一T复S
咗M|佢V Q成B㗎S|唔Y好O我I买W先P个H呢S
咦M||不R
咧Q
咨S|询T
咪R|住S咁S
咬F
咯K||不T
咱H
咳E|嗽F
咸E
哄M||的V
哇F
哈M|哈J I再Q|哈J买U写N不P
哋V
响I| K
哎M||发S了P错Q
哑I
哟G
哥J| G的H|好F不J一E的N先R
哦J| K
哪O|个W F里K|好P写S的P对Q
哭C| E了I|了R不S
唔R|要Z买Z该B啱W落W系Q算T好Q收R使H玩U写R|喇S买T唔S落V好V住P呢T晒D意H思I咗F钱H写K
唬S||的S
唱A
商P|量R|下S了E再U一Q说R
啊L| K|了V写S我O
啡E
啥M|意U时H好S|的E思T候I
啦K| L老P|好S唔R
啰G|嗦F
啱Q| R
啲M|先S
喂E
善D
喇M| O唔R|唔S
喊M|我L你R J|写P莫Q了R
喘E
喜F|气G欢G事F
喝G|了E酒G口F F一H茶K|的U杯F了P发T酒G茶F不R水H就J定Q我P
喷D
喽F| G
嗓G|子G|了I
嗰S|张W
嗽H
嘅U||唔U
嘎M|嘎F
嘞J
嘴M|里E|买T
嘿F| F嘿G
噢E| G
器M||了G
嚟I
四M| D
回M|家D个B P本B老H去P复L事V你Q的S再R不J|再V别R了J下F定T一K转F的J我K行J说R单S钱I当R写K真E家H要Q点G吗J记T人Q子O
园I
困K| C
图K|个F片E看D|的E乐H写R你P
圆F| G
圈M| B
土M||不G
在L|吗A家A G忙E想U买Q别O开I吃H不K群I改R|买S下R班E过R在H定W的Q别P还U呢H门F偷H再R看P场I一H头J虑S手T院J老G地K放H单O会H队G边J吧Q
地H| E方Q铁K里H|写R了P上H
场M|了P|买S了H
圾M| H
坏E|了E|了J
坐G| F着E
坑M| P
坚M|持F
型F
垫C|着G
埋H||先R
城G
堵D| F在F车J
填P
壁M|店S的J|我N
壮E
声I| K点G张F|买S
壳M|子T|的T
处M|理T|了T
备R|忘V注F用T份W选X下T|了I别R的Q用S录R
复P|了X J盘V制Q你T|了S错P别S
外H|卖G再G地Q G婆F|了I
多K|少T I个A了L说H余V钱R年G打T谢H一H转F发S买G穿F写N给G来G亏I加U|一T退F再Q要T买S转G先P点P等P想T适P合P好O写R注V当G零T减T删T家F用I思F照I呢N意H下J不J你I样S能U少G了O掉P吃F次K还Q待G
夜K| C了H宵G|得E来G子E醒I你G
够M|就R P|写T不Q买T我E算T吧S了I
大K|家O K概U哥I雨H点G胆D吉E神X学F吗T小U|了I买T这S一G都P看Q是U子I有J样O还R早H没R出J头F
天K|天A Q的P没J了E早D见C喝F不Q补E好E换D要F那O上G买P说I写P欠G吧V加I已T回C漏S差J是F又L就P去J意E气L赢K结F生J停Q别R孩D运H冷H|你J今G下S了K得G吃F多F空E大C点K家E的O再P地A去I老E是J热F都H钱J雨C班H球E睡I没K忙G酒G还H一J晚J儿F对I喝H才S生J死H惨R假F出L着J试D几H单O记I账H疼H报J张P谢F预E眼F动I舒I见H么H这O开O菜G别P赶F吧P路C步G该D人J资F两F服J门I看O真G奖L财L赔T号R工I风D就O样I节F赌T跑H份S意H又L写O饭L有O里L好O来L金K
太L|吵E多P阳E对S|好E写T一V点S我K晒H先T要U分G这T了N别I
夫H
失M|眠F|先S
头K|发A了F给E再Q晕J像E一F还J见E疼L算F说S先U|的S算V了K写S收V说Q过R买J能E钱G起H咗T大H吧H头K
奇O|迹G
奖M|金H没D|了H买U我I单V这R下P再T的R都G来Q收G
套M| G
女J|儿K E|的H玩U要P
奶K|茶E E|钱K啊H
她J||不Q要H
好J|久B运A再X几A像S了I写U看H不T热F吃E消D呢T落T冷F好G意L的J攰F累G呀E买S兆E大E吧G玩G钱D奇R比V慢H没P告J困F彩F你J友H点I撤U|我J你O给F一P了O头H再Q来L息D算F声E下O就H要I住Q钱P记F重U年F才G是T刚F上J开F别R转H今E晚I中H这P慢F说K个P对V生F板H见J没L得K不K少Q行K能E先O口E样R字K
如N|果S X下F何U这R意E说T|买U没T就O写S这N样R还R一H有H要P你H了K
妆D
妇M||了Q我L
妈K| H买E要I呀G的H|我K不U你S给S了N退S先S
妥J|了F
妹K
姐I|好E姐H H|了V
姨H| E
娃I| D|的T不J
娘M|不T H|我H了N的E得T
娶F
婆M|了D不O买F的H要I回E管H O问J生P让I唔V再P|不T再U买J撤V算T说H了L回S等S报U别Q给P退S这H多I家I批T你O我L天F去G日G单Q道F班J放I着G手P消R一Q
婚H| H了E礼I|买O
婶D| C
媳M||了P我K
嫂H| F|我G了U
嫌D|弃G
子K|都E乱S好B来H放C买H先R考L哑F在G发N的O真E多G作J呢I而S帮D|买Q了O吗G你K上H好G死F别Q单S完D学T回G不O撤U多E这P也H再P想Q写N有P又F用H是J喜G让U吃G消T已S收K都I呢H发H先R点J拿R就S转G
字L|慢B K写J都G丑K别G错T多F|点F好C得E别K你J丑I笑H就E见H看H谅E
存Q|档T满F|了G
孙J|子I|乱U的K玩U别S
学K|了C会G费I|的U买S来F写U到F交H
孩J||的S发S手U上F放H要H在D别S问F会F个F着L撤S没I
它J| K了J|买D
守C
安K| K心F逸F静D慰H排J|一G
完K|了H就T我G这I再N呢T告T|定V再Q一E就D写T个G决Q诉S发T说T别Q睡H饭H这S也H看J你N不P上E了K工E急S期P钱R
官M|宣S
定M| W了C要J中D的F主T吧S买L呢R|再Y不H你W先S了I要S中E就D写L个O上K算R吗T诉O说R下Q等Q告P
宜P|点S|买U
宝H
实M| Q在H
审S
客I|气A人L服F|没V的K别R问R消S话S付R退P呢J款K
宣M| T
宵J|吃G
家L| H都S写T买R好D说U老I不G娃H门H下P人I|你I的N不O饭G再U来H都C吗G事R收U电G别S看S中V着E单Q又F上I去H回R人K过S孩E量R奖G在J玩G一I好G跟I酒F
容S|我W易G
宽E
宿G
寄I||了G
密C|码E
富B| H
察R
寫O
对N|不T吗Y P完S过J劲Q吧U账P对J的J伐V面H好Q就E着E手E|对Q我O起E单T数D用X说E晚D没I了J再N先R要T不O你J中I号T吗S就K买I在I好H
寻R||嘅S寻V
导K
寿E
封M|了S就S吧F|就T了O前I不Q
将H|就G
小L|玩D了E声G号I子I钱E意F美R单E周Q|的S不R写R一H大G去T思G个S这P怡G过S候G也F行C
少M| O了H打V来C喝F少D赔V好U一Q吃F算R合Q说E先T不H|定S了I点Q号V个R转D一P没F适R等R要R意G说Q单H呢T想R我K问P
尘G
就K|这A别T好S当S算S它B取Y发I下S要I问R是L写P想J来H信E收H睡H咁E我F后U撤S到G减T完E中J恁G怕F没H免U一F|这I个I它H样F问T些I点J下O要S今C别T不N几H你J没P倒X么J来I多H信D心E会F定J口I输T气P了L我N子I单K退U就P价I死R看P说R是R记P
尾O|数V款F
局C
居I
屋E|里H|了E
屏M||了K自T
山D| G
岁H|钱J|了G
岔X|了U
岗E| G
岸H
崽E
工H| F作H资L人E了H啦F未G|一F再T不T就V这W还E买P天H才N记T下O了P算N说S少E晚F家G
差K|一H H钱H点N你E两G|忘C买T写R中G过D赶E这S没P钱E盘F下O头S封G
己M|看U记V留O选E买E的H都U发R去T|买T着T了Q去U的L
已O| S下U写V付D录T转E|买W记W报U单V上U我P下O看E的S了N录S盘T好R
巴J|适E
市G||了G
帅F| G
师I||不R说S再T了J撤T话P
希M|望F|中F
带G|的D伞G|去G你I看F
席F| H
帮M|写C我O手D|买D写H了U记D的I下I报D点D看S对V上J撤V查V掉S吗F改U问P删R追G你T整F录D垫F哈G核T再G不Q选R收G落F退R登G定S弄J消T取T到S事G注I加C换S搞E算O押H以G检T行G个O打L排F多J想R谢H中Q
常E| E
幕M||了F
干H| L了J活J|呢E
平J|安I时C特W
年H|了D好E回E的Q底G轻J货F K|没I好F这P来G大G还F它G的Q家I单P过G你H多H人H回H
幸M|运F|买V
广E
庆I
床B| F了F
库C
应N|该Q酬G P|写U买S
底M|了E P单G|不R买U着F
店J||写U不I再R
庙M||求F
废P| Y话D纸S
度M| H
延R||了F
建M|议W
开J|心D奖H过W车L张G会L玩O了O错U门E开F眼H单H饭K什I这T|看E我I再S一G说V的Q定T会H这P个P先N买R好F要E写P吗R点G都F笑P发K人H不J钱R么F快G真H手G
弃Q|了U
弄J|一D错S K
式P| S|样T这S
弟L||的S了T你R上G
张N|是Q的U了E不S我S|了S写S阿T是Q不O边T再R
弯H
弹T
强F
归L|老U
当P|真X没V我V单T F了E|没X发R到T看R吧S这U过R有L的K个R就R是O
录M|过W不V
彩J|头H的U
影D
往M|后S
待T|定U着F|再S
很F| I久J
徐U
得J|少D要F我K真D很J行V闲B过F对S唔S改S买S L啦E像E劲G下Q嘞D事G呢T早H手G及K见F给G太G钱P着H说F|了S先V上C写Q买O点F哈H再P对U就O儿H我N别R这O要Q你J改S看Q好H等V过R慢K嘛R的K退T子J中J快J问R来R没Q撤U起R清G笑G见F着L命I去S疼H有J
微I|信I|转I
德D
心J| I里N买E写I态F一G发W意G就G|撤W不R了R没T发W买L好H再S的P先V重E事E有E会G
必M|中A须F|上G
忘I|记H J删U带G|上F我J过U今G不S忘C吃H谢F的O来F单L个J再Q删R别P
忙I|吗D死E吧F I不H|忙H的F呢D行F再Q
快I|写A点D H递H封D到G了T|写I了H要E盘E哈E上I掉U吧J机F没P回R吗F下G紧F
念I||你U
忽R|略V
态G
怂M|了V|买S不J
怎O|样T|算W的R赔S写Q不G看R啊Q
怕M|你H L不Q啥F买T|就D先K不Q别R写G算S买I发K重S
思M|一D|不T了Q错S发R晚G
怡H|情G
急K| I着P死E写R|等R慢F我N别S定S记R录T急G
性F| F|好G
怪K|你F F|了G
总I|是F数J算F|你H上Q少G了K中I
恁M||了L
恋B
恢J|复J
恩D
恭L
息L
恶V|作T|剧T
悔O|了Z|写G
您J|了C
悬Y
情M|况T|再T了P下U不K
惊E
惦I|记I
惨G|了H
惯C
想M| V想W我A好Q到C一Q法S再E动C不S家D改W玩T中I哈U出K换Q这T下P退Q赢G撤S买N写S起J知T去I要J越T报G上F你I|这T的H再P又U你S买I少T道T等V了L样S个N气D单P说U一L钱P上G来P下Q财F别Q赶I就H但T楚S点K怕S号T先P它H
愁J
意M|见W向V就R O再R好I|不R别S的L买O我N再S错S晚G写I天F单P你G变U手F算S
愚M||乐W
感G|冒A D谢L|了J撤T不Q没Q
愧D
愿D
慌M| J写T
慢J|写B慢H来G了C O着U|来G急E写H
慰G| E
懂G|就F我I了G|么U不R
懒M| E
戏M||的V
成O|别U吗T|写V再S
我K| J问S的H这E了D才V就Q来B打I重P妈I要J是F也H下I先I消T一J得W在J退T怕S别U中H换U改Q选U挑U加F没O好G手Q放V钱S报L查T写K确I还L算N录G落D垫F不O瞎U买L知E做E等J核R划W家K看P都I账F赢D反S心K儿O收Q呀F点S想L玩E撤P电P用F留O上S忘Q弄H定R邻S决R求I减T弟O早S叔H回N抄G参S押I倒G直H盯F考S估T喊U哈D谂R跟O耍E乱R偏E有H记K|想T问S再S了O改X下P没Q别Q不O对R买O先S重W单J发O等U掉V来P退U一O商S悔W报Q子K话O给O才T面I已U核T这O次J跟Q思U过P的N大E去O在Q打P会P乱T点I带J好K慢G行K叫F也G上K还O虑V财F些H呢P头P消Q进F同S新P转K车O是N院E醒S注F么Q主Q豫U录G酒F人L她O三F心J有O参S客F管G正R得L算P换N几I便T鱼H份I菜J道K声P公O整L聊I啥R门G水F决U式R咗S它R吃J电N起L势S微I间R包H条R后P像I准N写L绍I跑F冲Q知P量R见H王G到O帮K犹R娃H为S第Q播H强F难E死S啊N怂V赖G收P居S时P牢H关T差F瞧T弃T本O期N儿J情U种I托J封F胖F按Q学O机O练R医F零F喝O总K卡H签T班I睡K莫Q定L空F梦H工K无P纸S通Q猫H戒H以G哦Q我L唔S
戒M|了S烟G酒B赌S|掉D不P买S
或V
战M| Q
截Q|止I图N的U|了S前F没R
戴J
户M| H了F|了R的R
房F|租I I子H|还F单T钱H
所H| G|了S
扇E
手L|机K气K滑T写E酸F误U术J套D不R欠T痒J快S记T|了P乱V别U出S字G的O打L发O去T慢F好N点N换D摔G充J都E号H我N误T再R撳T用I你L是I错P等P个K碎H子T按O今R
才P|买U下U算X要W写P对R看I睡F冲W给U不R想F敢D动U是I|买S要U的G空F发E数V算S我U来F电G过P好D钱Q那T条Q现P出J写P这K
扎C
打M|字J了U听X完S算R扰G电J的N错P球D工E麻G针F架F车F住T雷I卡G L个O烊G下G过R紧H样T牌L|慢A就S比X买Q将E要T这Q好E写Q了O子E话H样T再Q你J玩V先O来I车F算T真Q苗G是H开E给J见H定T重S球E折T到F字O零R不N当R的O勾E发L把G下O想E
托M|梦J|了Q买H的H问O我Q
扣M| B了D钱H
扫E|码H
扰J|你E
批P| S
找H|别X了D我F零E不B I|人T写T的Q了J家R买H到I钱H
抄O|来Y错T的S漏V一F|的Q看R你T一T
把L|钱O我K I它V握R|再V不S给G单R了J写G那R说U个T下S报F换S
抓L|紧A
投M| D|个H
抖M| E了U发S
折M||了G
抠G
抢I||的U抢H
报M|单A过V了U一E O价U到F不Q|价T你R再S个J上S写J班I别Q吗K
抱K||不W晚H
抵E| E
抹U|了T
押M|金E I两G
抽M|烟E风X筋G|不T
担D|心C
拉K|倒T|吧S
拍Q|给G|了C我E你H
拐S|了S
拒S|绝D
招D
拜J|的T过E年L了D|拜F
拟U
拢M| S
拦T
择U
拳G
拼M|音F一G|一C
拾I
拿M|主R去R手T钱H掉R F|的Q准W意V不T机P别U手Q个Q乱Q
持D
挂M|起W账C|了E话H
按O|错Z的W这F到U住P出Q老G呢R|写D的Q不V算T别P了L
挑T| W的B一R几R|个V
挡D|不E
挣G
挤H
挪V|到T
挺C|好F
捂R|着T
捐F
捞D
捡M|到G|了F
换O|一Y S了F成S掉T车D我H过T新J别S几T灯F|了E个S手D换U好G是F还H写S再S气F号P下Q花G在U不J子E买I钱I没D家O味G运F
捧C
掂H||掂T
掉Q| S吧X这U一U牙F的T|个S了I单O掉P
排M| S骨D|呢F中E
接J|着A写E孩F了U这T Q单K下D吗R娃G不P|子B了S来F吗Q
控G
推P|荐Q|的E吗W买T了F
提J|交Y了G醒H|买W了R天E我O
插E
搁S|着T
搏M|一D C|搏H
搞L|一B快G掂D定D反T忘H点D错O的T懂R|了R我F不R点H买S下G要J
搬M|家J|了D去G
搭M||了F
摆M||的R
摇T
摊I|了E
摔G|了J
摩F
摸M||的H
撑E|了G
撒G
撕U|了T
撤V| V回W单S掉S吧S的T一R下T不J|吧T来R你Q写I下T谢U别R报G吗Q
播M| F|的X了H
撳W
撸D|串E
操R
支M|付H持H|宝G你J
攰D
收N|到D回Z手W不R这V一C藏U摊E款D着D下D就U唔S得U工G钱D据D好G返U单J你T拾I N车H|没D再T收P写Q了N吗I到H种S就R点G吧G你I回L话P别Q复G有I唔T钱K先O刚P
改Q| U一Y好V了H改W到O名C小U不J主R成P下R单T签H|下W了G等U这G发R点W意U别Q是G写I再Q号U吧Q去F稍R还H我P的I子G茶F个J开F就I先P车G
放M|心A假A着U工B一T学E弃S到U这T你H|写H我P一E别T不H假E单R了K上H再Q
故M|事R
效U| W了T
救I
教P|教V程X练G一R学U新T|下U的P我Q了F么T怎Q
敢O|下V收V看D买Q T写T接T|了S么W吗S不Q
散M|步E了V
敬I
数M|字R一G我G钱H对R没I|下E再S算E等R不Q过F要U你G数F好G转H一G单P先V定S清F
整O|点B了W一G K错R两D天G活T起E|了T不T你R整T没V别S
文K||字I
料M||不U写S
斟S|酌T
斤E| F
断F
新K|澳S车E发O的L单H人P|这O你Q一K发U字F不L的J
方M|说T|话D这S打H
旁M|边I
旅G|游L|了G
无M|视X效R S聊K误E|写G买R了R
日K|先V嘅U输D|不T写V你D买P乐F错V这R好K
旧Q|单S的T E账H|的R没T嚟U
早L|点A J餐F起G就P下T再S了N来F早F知N有U|了S早D睡I别Q写Q就R想C单Q过P说U点G好Q老J来I这Q看G那S道P给R呀F吃F安G
时K|间H买U机V再U|了T不N要R个W再S想Q撤R下R发G
旺C| E我G
明O|天P晚W白F儿S日T R|再S的R写S才T买S给H见F转F钱F那T这T补D定T没I发P单S去J结I别O班I我N现G点H吃G
易F| F
星H
春E|联H|了F
昨O|儿T天N日R晚O|的Q这W单S了K今H没J就S张U那O还E钱H给R个O着F天K差G又H梦H一J买O喝G大E开J出W我J报T谢G饭H漏T对I雨G打E来N过O见H号R点J发P气K听D心F球F转G欠H输J生G算I回H手D有K吗K多L掉E看J吧S空F去J上L睡I疼H运G得Q扣F数I
是M|这S不P上S要F下R单S别V问G今P那G算R我L太U没F刚V给O发Q昨Q重G啥S聊T真O好H谁Q多Q输D写O测H的E开I说S有G等S大K他Q你J让T|写Q别S期V买P看S吧R了O真A那Q天Q法W单O才S昨T等P多S还U给Q撤T个P人I价G吗P能F一P说L婆F少Q可E笑F客R算Q复I头T钱Q聊T搞R奖R定G思P自G稿T他Q气I重Q己H板O啊G儿Q来L共S式R着Q注Q哥J到P妈I经S漏T意K乱R玩K孩F候I组Q
晒M||单V的O
晓M||不Q要R
晕G| G
晚K|安A上J不Q有G再I开K又E要D了P来F吃E黑S一J我S先G|这V点F再R的Q就Q有D见E着F到H起D中G转E买P定O了K张R写P看I接F梦J它G玩T天P我J睡J要P门G你P气I球F明R先J准S播I早J意H账I步P发L上P扰G
晨G
景D
晴J
暂S|停R时I不S缓S|不V别U这G写R下R要N
暑I
暖D
暴E|富G
更M|正S|的S
替P|人T|的H写G
最J|后J|多U少V了F不O发S单E个Q买R下S再H是F吗D行S
月J|了E亮H的R酒J|子G没E的U说S中H了L奖H
有L|没T空E错S误V写T点O变V你D人P钱H出U我F名T位X事J劳F中S待S问P收H记S剩R|买V这T写R错Y先U了K有O号W吗R要R么V题S的K入W算S看I没P样U哈D议S心R少I问N怕R会S再P我K改H无R等K乱G见H开F跟R得L吃H法Q
朋M||问U写E不Q的J买J没R先Q单J想O劝U了I介G手T家E回R消S
服C| K气I
期N|的R差F停X这S没H还F P免T唔R别S期F了O才S|期E的Q没E单T对U了J差F玩T写K这J算R过R再P可H下Q你O是O惜F开I气J得D
木D
未P|谂T定S确U决R|定U好U唔V㗎T
末K|再R
本M|来X期G就B上S|的T发R有V写F这Q了O想O一R不P本J来G
术G
机J|场E乱R号D上S|的R用E不N发O别S卡F先K乱T慢J到Q
权R
李M|写W那Q
材M|料C
束E
杠E
条O| O别P是P发F条S有R|是S没U错S的S要R一Q了P看T别R
来K|一A了I再V不P着U没D买E我I L真T问U两H对T晚J早F单F客F接F喝I给L这I送I就Q算H|单I不Q来G要U个G看S的P了Q别U到G定T等S先S多D没S撤W及N就Q是Q发P啦G吗H哈E再S录U玩F给S子Q今S门H买N得I回Q认T水G
杯I||买T
松I
板K|写E的U再E好E N来I等F这S先P|好E别U天H路G吗Q不K才T意S行G要Q收S
极B
构U
析V| T
果P| R还X|买U这R一E写R就N中R才S
架L|了H F
柜M|子E
查L|收E查V P过G账S|单W再S别T这Q
标M| E
树G
校G||了H
样O|报V写Q算U发T板T N式S下O单S对P行P能S|吗W不W多Y我S单Z中U看R对Q以R钱H得S别S是R错R吧S着Q可R你Q没Q
核Q|实V对N T|再X下R没D了F错F的S
根H
格N|式R|样U这R
档M| X
梦F| C到J话S想H|的I发H了J号H没R下O别S到K一I个G
梯G
检J|讨D|过F
棒B
棚H
楚K|了C|写F下R我I
楼G||的I
概V
模T|板S拟T
横F
欠J|你B着J就R|一H你D好F买S少F转G别R
次M| Q就V你E我R赢F的P那P差H吧P再J都H见H|了I单S不E我E你I的N发H点G写R中K错J下S次I看Q谢F没P这K完D对I转I样P家E得F好K面G酒E那G
欢F| I
欧F
款K|再W了G还G|写V先S再P收T发D你G算R
歇T|一N
歉M| J|晚H
止M|了P前G|单S
正P|确S买V|的T发S
此Q
死J|了J我L人I|买R
毋U|着V|写S
母F
每F||都F
比R|方W我E如T|说S样R还F嘛P贵G你R这P了H
毕E
毛G
民I
气I| J好H了C一G怎F得F预E死N|买W我H了J天U错G不N报E撤R去E得H样F
水G|果D里G|没F少W手F我G上F
求M|中A的D解T好G签F|下U签E买U运H
汇G
汗G| J
汤K
沙F|发E
没N|定Y说Z错B事C钱S买R下S了F想P写R选V给U空E同X啥B人I确V付V打R要V意B回P O批U谈V用D关H别E真W电H答U带G开I底T来S赔X商S忘C少D多E封I录V跟S算P结R出H见L叫V精G退G把T核T迟D让T这O赢J拍U喝A睡L完F网D最S洗D凑O看N成S拿P转S敢I油G办H变I胃G上E反F记Q零H醉D玩K|过D买Q别S下S好Q完U的H写P错E不Q是D上R等U饭F意Q定S先O吃D清P死C算P题G没G楚W要O进X记Q账R说I钱P看I就L了N张R天G去P么H点G呢Q婆R少F快D转G确S急V机G成O心P同U握T懂R子O得Q还H消H你J运F大E有E也H命E车G发O够G人J做E我N认L电I动W神I哪E及Q年G他I冲V话P期E喝G痒H系K开I理F次J起Q工H胆U赶E酒F班H哦V那S小F莫Q明S今I老H哈S眼S见I报I款S紧F新H都H早J忙J菜H调G嘛U板Q一L雨J白S聊H干K饿F当R谢F管D改H拢S把S难F录Q
河E
油F| D了F条G|钱H
治F
沾L|沾I|气I
法Q||了T下S
泡M|脚G面G了E
泥F| G
注M| I意G写D多U
泪H
泳F
洗M|了D碗I|手E不T
活E|了I J
派O
流M|量B E|发E
浇D
测Q|试O一T T|不U
海A| F
涂P||了U的S
消Q| U吧W掉R|的F家G买H
涨D|价G了K|了G
淋F||了H
混N| I了O|了U
清N|了H醒O楚K L明G|我S下S不S哈F是Q写J
温B
港M| S|了S中H
游G| I泳F|了F
湿I
源D
溜M|的E了F
滑P|了R P
满O|了V满D|就U酒J
滴J|滴E
漂I|亮F
漏I|单D掉D L没S算T|的P一Q我J啊G昨T等R漏O
演N|示T|的R
潮H
澡F| F了G
澳Q|门T|我D开U点T起F
激G|动J|了W
火D| H车F
灯F| D泡F
炉F
炒E||了F
炕J
炖D||汤G
点M|头X睡D忘B L的S小C点D错S一F钱J给I乱D啊F儿E再O发H写Q别F吧R来F我T怕R下S少G半E好G|再W钱G了P买R没T过E上H老D发R款E家E单I气F起F等S封F车C天G菜D这Q果G啊F玩J着F说P止E的L死G才R头I看H关C错G好K算P今H要K别K哈H
烂M|了G
烊D
烟A| C|了I
烤D
烦J| H写F再G改U你L记E|下Q了R掉U哈H点H
烧D|了D烤H|了H
烫E
热G| D死H乎F|人F
然I|后B不U
煎F
煞E
煤E
照F|写D片K顾E旧F这R|下H写K了Q行H
煮C
煲F
熟G
熬F|夜K
爬G|山I|爬H
爱I|吃G玩E了T|这G
爷M|了F E
爸J|的F了E|的F不T买J要R
爽E| F快G
片M| C
版X
牌K| G号D|了Q
牙H| F|了H说H
牛G| H
牢H
物L
特L|别F意D
犯M|了J
犹O|豫O|了G写F
狗G| H|了I
狠C
独M|胆W
猜M|的B着S|买U玩S不Q
猪G
猫J| E踩T|的R
献F
猴E
率O| U|了U买U下T
王K| J
玩P|了T玩B笑S一B手G这H L而E|真F把H个G上G一F买I多H单N没T话U我Q别N认E天F去T退P这Q
现L|金E|要U了P还S写P
班G| B了J没G呢D我G车F|买R报F定S记W上E紧R死G吗F钱J
球I|了U赛K|买V
理M| R我R发K
琢M||磨S
琴M||嘅T
瓜M|子F
瓦F
甘F
甜A
生G|日B意C了H效V G|买T点E乐H别S不P
用N|的T写W等C找E回E管Q改D退D问F N记U谢E不S|我H老F钱E写H你I量E不U的K婆G下P好E照G电E问J认G别J
甭T|写V记T
田E
甲C
电G|了G E费D影G视J器F|再S电E说R不I打E别P先L得E接G写P的K用H
男H
界F
留P|到V U好H言H|不U个S的X底E给E写R别S看S先Q记U上R日T
略X| T
疫E|苗G|了H
疯H
疼E| E
病M| G|买U
痒C| B
痛I| J
瘦G|了B
瘾M
登M| W记L机F|过S的V
白J|了E|一E
的M|钱C话U N旧V一H单P吧R别O菜E命D写F是J都E例U这R账J才U不O日H截S我L酒G买D要G心C烟G抵E啦T对G饭F就K下E新F红G看I发H意R给L聊U重S退T条U扣F|别S这H发Q不O我O再P张R看S当S你O要O撤S天H是O等R用G条V录V死W收I个P就P去J着J才S单P买K板J真R的L错R开G问T转I报T清J明G会L气J钱P包F茶F金J次F账R新F旧U起J无S核Q呢E结E思P图R出Q谢H行H有L说P记N吧Q知W西X关V作O子N又Q信O里O店H容V莫P候J很D晚H反U运I误S能I对N惯G半F样Q认S期K旺H吃K翻Q打J家S
皮I
监F
盖H
盗T
盘M|了R就W打H的U再S前J|再Q发D
盯G
直J|接K没I播L在G|写F你F没E见H了H
相L|信E亲I
盼D
省M||的D
看N|看X到I着S了E手E情R不N准B得E O下I再R错Q过F你S直G这O行Q要S见J心T清K的Q对P有R淡E戏U懂R写S一L能R命F开I漏G热S天K哈Q|对V不P写I了I再P情Y吗H的P定O买Q看G人P重W机F没I播I发O行P楚J么R钱R况R你K条T先S说O息F睡G路F子P奖H等S思T天O得Q掉T撤S闹S下L要N回L式S起J已T什P一K走K
真J|好B R香H的L买J要E冲U该V多H|不E这U笑D
眼J|睛I红F了Q|错U好J清H
着M|玩T别W点B先W写R不U N等S给U发G急L看R收F明S|别O了Q等T买I钱I奖E子G服H来H我N呢G当Q吧S用S就H
睇M||先T
睛J
睡E| D了E觉G好C不G着L醒R过H会D得I|着G没F再T的V吗F单H头H
瞅Q|瞅V
瞎N|写V买C按T发T扯U|的Q别R
瞓E
瞧W| R瞧R
知M| P|写U买O我G不N发T没K
矩L| H
短H
石F
码M| J也W错R|要S了I上T定S
砍M||个S
研M|究S|了E上E
砖D
破I||了N
砸D
硬I||不I
确M|认O定I的R|再W一T写S吗W了E这S没S我W别S先Q能Q下N
碎D|了F
碗H
碰Q|运I|气I个H
磕D
磨M| V叽C
示W|范V R|下T
礼J|拜T了G|的U
祈F|祷G
祖H
祝C|你I D|好I
神K| A爷F|我F
票K
福B|了F
离M
秋I
种Q|写R买H的R玩P|吗U法I算Q我S收P了N
秘I
租K| G
积C
称I
稍K|等I
税F
稳G|了C住E不U吗U
稻D|子F
稿R| R
究M|了F T
穷E
空N|调A着V|写B来G死F我K别R天I
穿F|点F
窗M|口S
站G|了G
童E
笋C
笑M|我G的S了D话N呢U|我K了I上G买I
笔M|记S
第M|一K二R|次D个O单C写T你E别S要U
等P|我X下F他Y等R你C Q着D开I老R了E车D她S不G公F回R最T外G好F看S消T雨F得H|再R定U改W完T确U儿P要F呢D奖E车D转H问W重T补T你I对U新S就D给I饭F好R还F信U准X来R吃G认P期S核O家S接E账S决T算Q去H知R才Q上L买P了J回P楚T讲U齐W结H息Q说O量T机G出R头R板T选R终S批S这Q话Q梯G报Q点Q交I商R金S封F消Q整P到K清Q同T月V开K后T答S快H时P谢E签R付I面G正P想P放I他S喜F娘V诉S果H料R看P拍S灯I里T直J门G主Q晚T通P解S弟S
筋M| H
答T|复U应P
签H|字U了J|不S
算O|了V R多F账G啦V这T你E命J上D好K数R算N球U今V买P盘G错K吗R求T少G完P再S|了H要R你G一F我J说H大D没S再S来H别Q次T吗T上J少J先Q账G的N等P有G得G吧J写O买O好K下L遍T期Q日H玩R看P
管M| V这U了E它R写D钱I|这D我G
箱F||了H
篮D
米B
类W|似T
粉I| K
粘U|贴Q|了S
粥D
粮M|食F|买R
粽F
精M|神F
糊M|了I|的U写S别Q发S错S
糖D| H
系M|咪T咁G|写V咁T
素H
紧J|张C写D P|来F
累F| K死I|了K不R
緊F
纠S|结R
红H|包H色D|发E
约N
纪H
纯T|属T
纸M||了S
线H| L
练Q|习U手T练S|的R字T
组O| I
细K|点F H|点E
终K|于D的Q|了F
绍E|来I|的G
经N|写T报V下V买Q录S发S记R|别P买T你R写P了L
结L|婚F了E果P账H J的T清J|单V不S天F说U才T一H
给M| D的C别V我L你L写U老O了H阿U个O准S过T俺J力E下S孩K|的S看R不S你T了N老Q买H带D打F对U写O话T这R准T发H单N参V信T他U讲W没R别H说I考R着F包I去I复T玩R钱I那R边R开E完Q瞧R意Q见T分V零F范S漏G少O划T自T几S到T整H钟V份J时U表Q送H是P哈I搞G
统M|统E计W
继H|续I
续M| E
绿B
缓U| T缓V一T|缓R
编O|的T
缘H||的F
缺P||来E个W
罐E
网I|不I|了Q慢F刚D好H到Q一Q不I抄S死I
罢W|了W S
羊E
群O|主K|的R买Q有S不F你H单P
翻M|身F出Q脸U|旧T翻I来Q
老K|板I家C样B李R人E单X是H规F公N天F哥H王O朋C友G花J不G了H徐U F号F幺S张Q|不Q家C的K撤W别R先U才W买L也E写O老D报S你P没P边O退S见I选C吃F下I睡J再P矩E完S好K子P多I收Q啊F都G机G唔T班H是P日G改R喝G取R肯T个L停W输F给N眼G吗P开R客F历U那P清H哈J意N病J跑I就P儿H玩R换R消P半H嘅B有F镜H翻S照I忙E自E骂S今K饭H梦H面J作H鱼J碗G这L去R他R掉T等K样E点L抄T记K婆K还O已O赔D方I真J岁F酒H置H
考M|虑P上B试H了G|下R了I大G中S
而M|已S|写S
耍M|了U哈E|的T
耐F|心G
耳H|机F|了F
耶M| D
耽E||了H
聊I| F了D天Q聊T|写H买U的U
职C
聚A|会G E
肉I| F
肖S|也V|好E
肚F|子I
肯M| U收T定F|钱S
肿F|了I
胃C|口F
胆N
背G||一G
胎D
胖B|了D
胡M|话W子E|的T
能N|买Y下T写R赊W会T接U撤U要P发Q欠T改T看H退U加S换P快D帮I|能T少U不S就P样U改T再S先P话P一F多R要T单V等Q钱R换T行F个N接S欠R手F中F退R给S下L
脏D
脑L|子R|的U发W
脚A| F
脸L| G了S
脾F|气F
腰C||了G
腻G
腿F||了G
膏F
自N|动W|记V了R的J发S着T写R留P选E看S来W报T群V
臭E
至G
舍M
舒F|服I
舞E
舟G
航H|班E
船E
艺F
节I|再Q|写Q
花H| E了L眼Q钱Q镜I|了R看G错V清F不I
苗F
若V|是S
苦D|了E K
苹F|果F
范M|文U一Q|下P
茶G| A店I叶I|好F听W等G了K
草O|稿Y
荐Q| W的F|买T
药J| D|了J苦H
莫Q|写R忙X得E忘E慌S买U记S漏F信V当R|了E错E哈K真S写O忘F老S掉E气F起T
莲E
菜C| F了E钱G场I|来E不K吃F多H买T
菩I|萨I
萨I
落M|单J咗W下I笔S|了F我J啦S收F
蒙D
藏O
虎D
虑O| X|了C下T
虚R
虾F
蛇C
蛋I
蛮D
螺E|丝F
血E| H
行M|不S吗V就R N|买U再R转G单N等O的J
街E| H
衣D|服G机D
补K| J你E给G两H|了H点G下S再T
表M|情I|的T了F
袋Q
被J|子D盗V|买R不O别W收T来F
装H|修I|了K
裙G
裤J|子H|了E
西J
要L|了Y改U不R是T的F开B换Q命D写G中C漏B等V加R发H忘D撤U再E买I退S啦U么U去I紧J想S喇T封E笑G打E交H玩F搬E一O出J动S搞E花R补S早H过I取S|了F不T下T错A买R一R等W多U行D来Q话S换Q天N盘F算L退W今T这O改U写K财G呢S么Q些J几S车H才P气E是J看R还O半T说H老O吗P期R得Q喝H漏E班I认R消U发L进T个N死G报F价S意T要K单O我K回J就P号T别I雨I机I记K奖Q啦F
覅U|写T
覆M|实W|先U
见I|了H没F怪E|不U先T给E
观V|望R
规M|矩L则U
视O|频J S|的S了F里O
觉N| A得U不T了K|不S行S了J呢T写R对R
解P|一S|下X
触T
言I
计M|划H合T|这V少F计S
订M||了D
认M|了F Q一S识I就T|再V我L你I认Q下N
讨M|论U
让M|你T Z老R下T|的G问W下Q看T想W多H算V给F你O太G买J好D中I不O带H机G先Q人R
议P| Q
记N|得E过X了U P下B录P着F牢D写G性I住E的P好N这P我J完G一J|我I了P没T上G一Q买W过U啊F回I用S有S单I号S名E等T谢E这R组F中G
讲N| R笑O话D信D的S讲T要U究E|的V买V玩V个R用F我T再S了K例Q相S啫V
许P|买U
论N| T|到D
设P
评J
识L
诉M|你U我H
诊D
试N|发V下S试K算X没H打V了D写R看G K的U机U过G|机X了D别V的T不O气D发S过E下P买F运G写O看G
诚D
话N|就T O里X算E唔U打G费C我J|再V了R算U的N别R多H说I打G当Q接I死E
询U
该I|买S下X中E|了B该P下U得D
语M||别W是T准R写O这R
误R|会S触U R发S点T|别S
说N| Q话D的R我F了I你C说W今T声F一H不N别T谢G呢V有V他Q着W过T换T吧T改S买J|要Q再T别T才S行S好Q写I就J等V谢E个N的O样T退W天O消T呢S是O少S来K话L数J事Q也E上J又J说J听S得J我N现W玩N信R清D出O有K请F晚G笑F家I动S取S见I着H号R书T旺H买N
请K|你F客H勿Y问R回G D教S假E退U撤U等R写E|饭K个F了G对G下P认S
读E
课H||了D例R
谁M|的X买Y写T要V发Q|的T这S不F单V谁H要V买Q
谂S|下U谂T
调O| G整S低T一S|一T下Q
谈Q| T
谓E
谢H|了A J你E啦D我G哈G|谢G的H哈F心D你K我J啦G
谱P|吗U不S
豆A
象M| D
豫P| T了G|写G
買U| W
财F| E神G运H了H|爷F
败J| V
账I| I没F用U再T了H对F清D吧F你I结F号I|不S算E清G买U没I我F的S这V一G才S点F错F有P单O注G天G发I
货D| P退G|了F
贪M|心E
贴K|错S|的R
贵M|了Q不T|了S要Q
贷F
费M|刚H|买T交G的F先P
贼E
资M|料V|不U再T一J来G下P
赊J|着G
赌P|了V T|不V输F了I
赔P|多R率P几R得K|少U单W多W的T先T写H下T再T起H也G
赖M|账I
赚F|了H多U不F|钱G点H就G了F
赛F||了G看F
赞G| D
赢I|的E了Q E点H过F一F|玩E少U给F才V一G次G你F的J家F就Q留E再Q来E别E了K
走I| G了K起B一E势P错Q不G啦E|不T了K开C回I再Q步G一H
赶I|紧K上J明T|报E就T你D车F封E盘H快E的G买R儿R
起K|算C结D来J了S飞E多G不Q步W耍S|不R了N这T的O上G给F
趁D|早F|买H
超M|市F限U了S时R支W额T|写T的E
越J|来H|越J不S
趴E
跌E
跑J| E步D|了Q天G的G买S去K多K
跟M|了U你K一H着G|好D婆O对U个Q哥G气S老R买J先P不K跟U发P要U你T重P聊L饭I去H定Q起H同S的N没V伙J
跤E
路I|了H P回H|了K好P你F买V堵G
跳M|过Y J广G|买R
踏M|实G
踢J
踩M|点E
蹭A
身H|体G H|好G
躺F|着J
车I|呢E K被C牌C不H|字C好I还B了N再U的O买P贵G呢F别U到P
转M|你A A了F账H运I发S给Q来S错U过K告S|再T你J的P别S发C转G了K人U一G不Q上F点F家R才T收G钱I他S老R下H字S注G查H备G张U期S
轮P||我F了J
软O| D
轻C
辈G|子G
辑U
输K|了H光T就G错R P到F的G赢F给G|算C当D老E单S起D就H手T玩I今T多Q天Q裤G没G别S明G的P认E个G发U翻G法S这P
辛I|苦I
辞G|职H
辣E
边L|写R个T|的H了P写S这T一H就T不L
达M||了H
迁E
过O|了S的O来G去G时V一Q点W你R头F节J啊W我T几P老G伐E O数D再T奖S完T|的T再R不Q错C一I去F没G单Q好H点E发G问I要H买P题F就R子H想R回J遍I间Q可H数C算K
运G|气H I|不O再U
返P|工D|先S喇E
还L|在U没P有G能W收B F差R要K接B是L想G你B完G来H需T不K|想T改X你F问W算T好Q别R买H单H了O个I定P选T一R这H商Q量Q加T记D封D等Q收G就P多F来K吗K完P不N钱P虑T它D下K看N报Q呢I没O说O上L饭E急T睡H面E组E有O路H得I的N信G应S吧L明R少G头P注D样I期R那K够S我O答T跟U犹R班H豫R婆R凑Q准Q确R打R快G敢R他T挑U些F拍R同S出K止D找G心P子H撤R吃L共R
这M|条Z张Z单R种X样R几E期I些K次G不W个O点F注W一J么N组U把I两H天D边H就F笔T回H口G料T只R手F|了R吗T不R是S昨Y写J行U对V别S免X你P再G得Q复W中R着T问S赔U消U等S经T已U先P也D以T收S钱R取T明W吧P晚J式V成U可R错J废S账R什U删U他T人Q有N板S子S发O呀U放S哪U上Q啊Q录T吃S换T稳I做S注U加E啥R歇V群U撤N大R老N用Q回O嘛V边S懂S能L要K整S客F参U手K今J准H作Q另H弟S停O关V输P为U工G戏U黄R掉Q期J小O心J赢V认R好K选S弃U么O婆G机G啦S旧Q饭F事P当W死S背F单K庄T合R想P题P无Q谱P付N价J归Q找R笑U最H又F从Q试S第I差Q管P登S
进M|来F去P
远G| G
连M||了E
迟M|到H啲T了Q
迷M|路G糊T|的T了P
迹F| G
追E|一D了H|单G
退T|了S掉W休E回T我Q单U Q款S一T你R伍G钱Q烧H给R还U群H|吧Z了J我P的G天C买H再T家F吗V给S赶E写H谢R回F上H是E
送J|了H钱J|来F不S子H
选R|的A U一Y好U不W完R|个T我T
透D|了F
递G| E|了H去I
途G
逗M|你V D|的U呢R玩S
通N|知P G|你S我F
速K
逸F| H
遍N|就T|的T
道K| E我I|不R了R
遛B|弯H
避U
那M|单T张W条U就H天S么I再F边Q家J是T|了Q的Q写R吗H死F发V有R是S去T来J号G算T先S没Q定V着I么Q要Q雨H取U那U消U晚R下N店F对S收S条Q别N错S还I再P真E
邪C| F
邻M|居J|吵D
郎E
都G|没H是I写E发D要K说H来H好G|我H用E点G算V要S心G买R这G中G去I回R开K来H下H会F上L光H
酌R
配S
酒H| B了G店D去H驾H不I|喝G好H了L你E没I开F写Q
酬G
酸K| A
醉J||的P
醒N||了Q说S再S
采H
里M|了E求F好H坐E写U面O别Q扣G|不P买S客D别T单S好J你I的P呢G这N没R再R水C错T行D出H看O先R对S生F电H机F例S经S量P吧R静F
重P|了Z来Z复R发U要C写P G算U新N打S阳J单U|一O下O不O份S写R报U来T给T了K人E选S发N算R我S删R买F条Q
量M| P一Q|了D再S的F量T下Q说R
金J|额R再R收G|再T我R改U等R你F定Q手W下Q先Q来F着B一L到R单R
錯T
针F
钉D
钓G|鱼G
钟J
钢B
钥G|匙H
钱K| K再V收C晚G了J退R还T也H够H在E才S下R啊V少G到Q来S已H就O等H先K写R都K被T买P你G我K明E过G|写U你D买S就T撤X不Q才Y的G再R别N钱E单R转J着I下P到K我O事D定P要J老I子U消T一K里J取S看F小E账Q退U算Q先O上L在H声F吗J好K还P凑S掉R过I对Q是I清K吧R说I哈I经I走T光Q儿C心L欠G快I莫Q来H现G底F付H放H留V会G
铁G| H|号J
银M||卡I转F
链B
锁K
锅G| C
错Q|了T过A I人T号Y咗Z单X吧X不B名B就H误U钱E发U的R金T群P地T一U怪G日R期S门U啦R咯S图S账G|我H重T了O发T下W改T就E这I来O哈I吧G额T方T的K写Q买J哦E错R给Q子Q名G退P出S
锦D
镜K| H
长J| D|了Q的T
门J|口G J|到T来E
闪A|了E
闭G
问Q|问V一Z S的X这W下T题H候D他S就E清Q多T了H你P能S个Q哈T|再Z写D价W了F先V这R少V好D说E能T是I吧E婆S多T下O行T楚P吗I大G的K公U么I还K就G什H哪F收I哈F买J为E不L玩T已R
闲D|着F D
间M||不O要S
闷H| C
闹M| K着N钟C的R|的U玩N
闺M||的L
队I| D
阮Q
防C
阳H|台F晒I|了J
阵M|再Q V
阿L||写T了P唔O一H肯Q
附G
陈R| F那T
降M|一T|点Q
限P||少S
院F| G|了R买R没K
除S|了T非W|个T
险Q
陪M|跑D|呢G
隆F
随M|你V缘I|买G一P写R打V了D记T玩I问U发T
隔M||买P这R再U
难I|受F了C选T L过E|一F死F
雄D
雨A| C没H了I|买S没H不P点J好I
雪B|了E
零K|钱C头D Q花H|不E你H给I用H
雷F|了F
雾C
霉C| G
露F
靓C|仔H
静S||下Q
非K|要E|不G
靠G|它E你E谱O不V|了K不S吗V
面K|那P是F的L有V重R不Q子E报S条G|我F再S了P吃C这I人D写L算Q都I打R过I
鞋E| H
鞭D|炮E
音J| G转R|了S听D别U准R单U
页B
顶G
顺K|便G D延V|来E了T你I报F
须E
顾L
顿H
预Q|算H测S|了U的S一T不G
领L|奖X了G|的R
频J||的S
颗G
题N|不G|吧H
额O|了P度T够G|定R了L转E一Q下R
颠S
风J|大H声U J扇F|先Q再R大S
飞J|机F|飞F
食F|咗F|了H
餐I| F|了G
饭I| B吃D了F局C|你K没J了K
饮F
饱E|未G
饺E|子E
饼M| C
饿C| H死F
首C
香K| A|不U好E开W中H
马I||封F
驾H
骂G|人E|买O
骑E
骗M||的V
骨B|头F
高J|兴F考E J了R速G手S|了K
鱼B| G|了F
鸡I
鸦M|嘴E
鸭F
鸽S
麻I|烦K了G将K|你I帮L再F先U点F哈H没S对V删W别T
黄M|了T|了P
黑G
鼠C
齐M|了D|写Q
齿F
龙B`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|别给我撤了|不撤单|不退单|不要弄混了|别写错了|别记错了|别录错了|别报错了|别写错啦|别写多了|别下错了|金额别写错|金额写对|我想下|我再买|再买|再写|再下|封盘|截单|停收|等一下|照这样写|仲想买|不补了|你看下|别理他|有点晚了|乱买的|乱选的|留级了|撤销处分|收了吗|不买多了|有人没|已入账|下周期末考|中中中|钱够不够|先帮我下了|结完再买|输了不玩了|等下再说话|昨天的减去中的|这群不让发链接|手慢无|我不是故意的|你说巧不巧|不得了|可以可以|不上不下|不解释|不要慌|不要怂|不止一次了|没胆量|老板不给批假|换个姿势|不要写串行了|手套没摘 戳不准|过下瘾啫|歇歇老板|再吗|晒的萝卜干你要不要|下次再扯|侄子出的主意|隔壁搬来个吹唢呐的|装修方案还没定 头大|最终版 写|随手翻书翻出来的|消遣消遣|听说油价要降|算错了吧|金额|金额是|计划下|这一期再写|这几个我研究过|螃蟹买贵了|下车了|砍价没砍下来|情人节花太贵没买|有人问路我指反了|退票手续费真贵|说不买又买了|还是没戒掉|别手抖写错了|抓阄抓到的|不虚|不添了够了|拒绝内耗先买再说|不测试了正式下单|发出去就不改|这个不错买了|发誓这是最后一次|吸收昨天的教训|早知道昨天也买|想买就买不纠结|把昨天输的记忆删掉|再试最后一期|昨天的不算写今天这单|试试这个旺不旺买了|观音庙抽签抽到的|师傅算过的|心里一直想着这个|过过瘾|再战|试一试|试试手|还收不收|要多少钱|这样多少钱|算下|网上看的|这期的|当天的|还有 等下再发|这单另算|跟上次一样买|换个方向|不放弃|中这单就退出江湖|耍耍而已|别人都不买 我买|预算有限|神明面前求来的|个仔返学未返|过秤呢|唔該幫我寫低|已经transfer了|这波不亏|号码期|清单|怎么给钱|普通话不标准|只写'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '别人都买|隔壁老王买|买不起|懒得写|舍不得|赢了钱|赢了|输了|中了|没中|听你的|翻一番|加点|停|不好说|有点慌|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|没什么信心|信心不足|有点贵|难取舍|还没轮到这单|香港还是澳门|下周|万一|为啥有|你家赔率变没变|我下车了|我先下车|不趟这浑水|没胆子|认怂|我爸会来报|他自己会找你|没头绪|没方向|没思路|新手求教|怪怪的|看不清楚|全改了|猜一个|吹牛呢|开奖结果|看老婆脸色|别给我写上|全部不要|不了|不是我的单|不是我的|别跟我买|先过个目|先给你过目|再联系|行不行老板|对的吧|没帮你写|你写清楚点|金额没写吧|别跟我|不是我要的|落过啦|仲可以落咩|冇落|好多钱|覅|换号|撤|退|写错行|算错总数|不|别|错|等|删|改|不包括最后一个|收够了|晚了两分钟|来不及|进不去|封盘啦|刚封盘|刚封|只写鸡|排队等位|先走流程|钱不够等发工资|记在心里|标记一下|压一压|初选的|给指条路|要不要试试|算一单就行|别急 还在补充|被领导看到了 赶快删|别弄了|天黑以后给你最后的|贪多嚼不烂 我筛一筛|休战|不药了|别些了|bu yao le|bie xie|别xie了|我买它干嘛|双份了双份了|加错微信了 你是谁|字吞了几个|中不中嘞 恁说|第度买咗喇|假装土豪|我家掌柜的没吐口|弗买哉|侬帮我拣好伐|女儿拿我手机学数数|拜托帮我拦下来|别写我名下|不是很有信心|感觉不会出|写的时候叫我一声|别按这个来|一共多少钱能中|写多了|同上|跟上次一样|输了多少|赔钱给我|结果呢|我哥买的|我朋友买的|还是|或|不包括|少|屁股坐到手机了|别给我记啊|醉话|把零打多了|账上有了|这期轮空|手上有油点歪了|再记就重复啦|家庭会议没通过|今天当看客|楼下小卖部收了|请转小周|考考你|当空气|p图的|昨天那注|熊孩子干的|隔壁庄的客人报的|神单欣赏|晒单|往期单据|老婆投反对票|谢绝此单|恕不奉陪|另请高明|手速过快导致的事故|请直接丢垃圾桶|帮我儿子补数学出的题|培训用|刚发出去就想抽自己|私房钱被没收了泡汤|我家那口子直摇头|泡汤了|扔垃圾桶吧|厕所门上看到的 哈哈|保安大叔念叨的 听个乐|个仔玩我部机|仲要执|仲揀紧|同班兄弟倾紧|写啊啦|庙口听来的|孩子手欠|早都整完了|达咩|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了|先进购物车|码住慢慢看|抖音刷到的 离谱|小红书看来的 真假|直播间弹幕 笑死|回忆杀|去年今日|不下单就聊聊|不用再写|帮我转交给隔壁的庄|非正式单|中止|转帖|朋友圈看到的|抖音刷到的|公众号上看的|今天戒了|休息几天|在哪下|看不懂|请转给你弟写|表情包上的字|老头子问昨天中了没|酒话 酒话|冒想好|朋友说稳赚 我不信|发差哩 系发分赖子个|舊單嚟㗎|还没有confirm的|顾客备注里写的 哈哈|说相声的段子里的|运营发的 不是我本人|拖码写上|买波色|头数也来|正特也要|买大小|买单双|换|问|想|未|勿|剔|除|减|没|莫|甭|假|悔|慢|暂|待|消|试|不计入|范本|搞错|记错|算错'
