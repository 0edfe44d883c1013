// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` K|等Q老K今I忘W就G一H在G买H再I退Q试T中P我L帮H钱K假T小I能Q撤R改Q要P写J转P跟H零B把W测V那H待T取T删R已Q昨N漏T教T阿J请J减U太S想O换O安A照G别L食B如R练W超V听O单J路E确F作Q迟Y天I少P哈K孩H给J样Y前P你N趁C跑D来J整I有N踩C对J赚D每G上N误R做R选W最K输K串X也H得S拉T玩H去P哪Q原T忙H让Q错O点R大K落I热I停P旧Q祝G然E家K划S替G当P骗U见T马H怕N纯W坐G多O补G收K晚O主E拜H哦E过O晓B推T封Q放P她L谁O必E账G合J接I期E绝E慢R算O价S扫E总K暂Q字L电H未T腰F结J示R木E才H讲S牛D怎Q希D微L贵U可O脑S重O存P图I刚L醒I回K吹U限W勿Q格Q到L纠R轮H咪W半Q谢P挑S咋Q快J兄H搁V分H知F出K下L全J特E举U心O查H朋L气O抢D扣D畀D备Q门H行K除Q莫N赶L懂C饭G急J借I干H注I代E搏F俺K外K甭Q各G清P守H麻L油F祖E耍G闲L关P第K支G靓F饿J只P闭D月K很D嗓H抹T困G身E剔T嘎H勾X冲H剩J成H雨K妥D若U美E偷G菜H追G啥R搭G速D缓R嘿H直K陪H硬F突V肯G免K仅T按K余I爱H嘴P激F喂F非J五K占U明K更U沾F日K烦H包I涂V纸V歇O鱼G相I婚H娃P问N以J其J登F仔E号N佛H传S绿G站F调R春I弄Q工N爬H哥K两I冰H白Q寻O服J订F澳J扯T学O手N姐K容R脚F共F越I条H求O灯G终I时K吉E贼H覅T运R苦F尚T会P板E犹O许G还N保N喜F话G或T累I凑J甲F隔N火K地J报I类S赌G像N端E付J找QcW发L煮H碰J该K凭I的I双J定L货J刹S他N汗F模Q文K高I撕R嗯G用O反L灵S忍V譬T咱H哇F忽N巴H梭F步E悔T米F交K切D嗨E拿J吃N睇K同N便RoG帅H唱J摸F怂S后L罢S瞎L历T阮S供G喺G瓜G预O驾E眼N闺Q归W吓N楼O么G奖J闹R稍K博G风L尴N休R鸡F玄G蒙G粘R满P警R羊H完K活G
aP
cM||nV
oM|kI|不R的W了P
pP
qB
sM| E
vE
wJ
yK
㗎P| P喇T
一L|单D起E期T把G遍R天H半Q回D下L直F点P个N身G杯F手F路E圈F早Q样K定J搏E大C N份Q注Q顿G改P切E辈E年G边R分E夜G件G宿G版T|就Q先W说T了P去V等S不P一I再O儿E我P想P谢C掉T吗E算J行Q要P来L它H发N的J下O重P好O买K清E午E昨V吃F结E还R撤W开J人K能Q你N眼F单P在L老I饭G删T错R是Q零R定K别O真S都K没N数I找I中L也E事H已U嘛G着L付F新U回Q车E子O喝F
万M||了J呢E这T
三L|注B缺B
上M| I个U好E一R去S面R班H回S期N有R吧D不F这F学E那V抄S周S吃G转H别F的R线D封G过P账R要I课G家P我J堵H到H号F|的Q买Q差C写Q单R那O上I到R次H月R说H你J气F行F谢E有S呢G是P心F重T条U张R去R复S错H转E完E事E赢G过P收P先H着R听E定S帮R经U店G用D退P看K等I它G报P吧J就O还I学H别P发L输I工F老K扣I掉P亏H样P
下N|期Z面C班D过X雨G了S不T先W次Q雪E回W的Q单J说U转F昨V发T棋F账E行T数D楼G去F别S要O吗Q午K车T对Q写T给I线F厨G金S两F价T就O下Q地H来K|再R买P吧V的N给I写Q期R先R子H定R你P单I来N雨H条R没N收U面F重U才U发J对S月Q那O老K婆L想V转G小D别Q上Q玩R雪H讲T快D退V这P是O停G天O多O谢H额U路H不O真L准N头G信H算Q就O哈R会J回N到Q查T手Q落T等S记P点J错Q在S新Q考D问O
不N|买Y要T是T对V收Z错A写T下V算U中F改A多C来W跟W说B准S会G怕A撤A一V作U变A P给T用L玩R管D同V赌X让S住C理A退D到I够R好O服A清P定S停B接V听B取B宜U差B必V动H如G掉B赖D确R上P欠G放E报U太R着J整R容F睡H见F完C聊F少E进W起K拖F等C参V肯P后E碰V回I成Q讲D知P花X信K加Q入T重E稳S做Q犹F晚D贪F吉O反E凑W热E录S纠D问F干S认P安V换J划T足N|了Q要S这P看F错F字A买Q问E就J定T话E下R算T个P多F今S回D上H数U它B笑B又E消G喝C撤U吧I给Q忘E啦S漏D悔B复D人G报S去Q再I改I收S是K吗F家H班D价A以T急F昨E晚I还P酒G不K来K点R电I管S少J他J路E也Q取R账Q过I扰B认G大F明J早E易E试D走E戒D先P快E全W注U熬G呢Q紧F录V输I用F怕G机I能F记O网E换J直H在J婆J登T新O重K说J怎H板P地H命E自I得P啥T等O手J外D赶F吵E音I信K娃F夜H着L减I咯T好N催E条R运D火E邪G雨I豫G天L写N己J谢P找J语L划R偷D空F确I业H弃H实S差I转I脸D封E请I提H单L续H测H金Q啊O敢R屏C子O慢I床G免S照G告G哭H饭O怪H哒S入R小E知I刚I嘴D叫K期N继H黑F时K使F误D证T零G诉F开L赌J烟H息E干H盘K乐D抢G疼G带F掉O哈L
与G
丑C| J
专F
且U
世D
业D| G|写F
丢M|了J
两N|组C注E个R单G次P|一Q再V等S你Q要R人F重U
个M|要W吗S样V L中V价S位V能X好R大G的T电G心E赔U就S意T数S你U怎T字F一F也F零S是Q已Q开I图G给T换T热E别P格R来Q菜F错R记U先P算S多S单J买Q删S作R信G账F盘U星T都H|要R再U写Q么X好S算U不Q买H掉U出V吗R是S等R我O式W对U意P头J子O见S情C还G得R认U吧P人G定Q价S都G问R记R重R行Q呢Q方Q天O来O边S利G挑R着P试H家G期S多P你N报I梦H录S张N觉I婆H唔U息I念S去R路F奖H混S
中K|就C没U一F奖K我J的P个F也R啊I|我I了J单V就I写V买Q少S你J这R次H好I哈F喝G多Q的J给K婆F大J看T回H气F有T别H老F先G到G要P叫D呢H客H没P群H算I份F消T车F个N才Q家J都L说S收G请I抵G开G分H玩I也Q退H账F不L赔S声D小G乐D能S谢H下Q子J着G心G张Q包I
串S|了V|了R
临M||变U
为M|准W你U什F|不S么E我T就I
主M|意R|了R买P的P不S单T别O
举P|例V个S|例T子S
久A|没D了F|了G中H
么N|买U晚C写Q算U赔T大P报T下U玩R还I看S冷G么F热F整Q早F堵F|不K吗H算S买H法T没I行U的L能G天H说T么F敢R了O心R
义F
之M|前N|我W过S
乐L
九G
也M|想A给F来T许U认E行Q是H在G|一H我H了J个J你F不P下C试F买J点N多I
习M|惯C|了F
乡I| E|了G
书I||的J
买N|了T过Z点B P个B吗S码C房F不P的L着D啊T这K它G定D没Q车D少G啦U啥S买F上F喇S多L什S对F再I|好V吗X再X点E单G行U算T玩G呢S看Q多K买L中R几F你O问I么R去I给S发J个N别P划S定S鞋E成U说R下Q后J悔H注E气S怕U输U心H票F钱R安J是R听O我N没N开H冇U次F车G真O耍H翻V嘛U干R子I手H改P傻S啦S家P
乱T|发Q按P F写P打U点T买E跳T了T戳U|的Q重Q来R
了L|再S就F吧S个I好E半D我J没P撤W N你H啊B点H乱V要F取V刚D退T回C写K下H老H大D才P开D字D新F直F来H嘛U给I三J带I十G钱Q气D两Q几O在G有H收P也E上H高E换G删P单U别P喊F买L睡H水D五F瞎P分G倒G|别U要U不Q等U再T上G是T着G单P掉T撤S退R天J重S大E写P的L好I谢T信F了N没Q事F车J年D喝H机H班E客F月F头J想I今Q钱P买N停R心I几J码K家I晚J里D下O认I号R个N哭D算O加S全S包I手J回L睡G洗D整U果E以D补R声J笑F哈J帮P会I人O敢T删T兴F才L减U球E啥S电E账H被E多Q午F有O安G板L题H接H数O房D交J照H早R留K当Q锅G作S中H看J给P走F疼J免U莫R服H取J衣H麻E清Q吃I动H斤G霉G休F圈G空I聊F百F废R酒I又D换G样J结H太F可F身H歇S字L来K微G觉H成P进R路J确P息H花F醒F快P喜I能J跟I惨H遍O工H说L冲U哥F票F这N款N资J时G明L死G旺H茶K怪L宿F思N情I正L赔H楼I一K
事J| K就F的H说J不I干H|了R单F心H不Q要S发S好K
二J|个R选T胎E|一U了H要S
于C||了F
亏I|了D不R你H|买T不R
些M| K
交M|警C|买T来G去S
亮F| H
亲E| J
人L| H家T了P吗C退W来F买Q哋U品B写P好H这T太F下R多H管G没L发R|了S我J好F没S的O你Q气D看S再T问R改V说I点F嘅T是Q停T买N快W价S回T酒H意Q客H掉R都I么Q悔W就Q作Q话L他Q下L退Q听O
什M|么N|好S就J意T写H
仅T
今K|天L晚L期H日L|了R不S单B中A的H点H这I个J手R写I气K几E再I运E停W开Q必G是I加I天P睡F玩Q早H些D冷E翻D好N看R忙F它F高G唔V门F财K免V旺G特F追G一O收P什V人K吃Q请I等F算T没Q事F得G战U生I才T样G会F怎E休S多L要P客R啥U老J重F别R赢S赌T赶I活F明Q店H还Q下L地I面G吧S
介J|绍D意E
从M|不E来J|回H扣G账G上Q拖G到G下H
仔K|细E E|点H
他M|写R买H要K回R J自V喝R也F|不S买S这R单W话T的P再R了P钱Q要K我J先R改S才S说P你L问R么T跟Q就S等R没Q多T上I报R个R别O
付F| D过D宝H钱N|写W了H你F钱R少F算T后Q
代I
以L|下E后O不T就S|为X准W吗S买V的S我G个G再T老T发Q了L你S写J可Q
们I| G买T|不S子R
仲M|有E未T|唔U
件M|衣G|发T的S服G
价P| O钱P再R不T格V|写H别P错W少S吗S再Q
任M
份O||别R份S
企M| C
伍E
伐S| P
休I|息K F了F|事G发G
伙M|人T|了S不S
会L|不X买U议H改R给K儿J员F发E转I重S出Q再R抽H换R赖G看F叫G太U|的F了G会T不T钱B买S吗W账E说S看G打G到J错U定Q去H消D太R字H奖J我P点G别Q悔F话G
伞D| F
伤D
伯E
估W||下S
似O
位N||了G
住M| Q|别T写T不T
佑A| E我J
体J| F好F
余H|额D的U|写T
佛H|系H
作Q|废R业E数T剧T罢U H准S|了L哈Q到O
你L|看S了G J觉Z好A说Q那F写Q帮R多D钱E发H先R这K核X忙E不I定R家I一I确T懂E真F慢I收Q吃H在J意U回I们O个I敢U转G带F人G放G要P答S老K太F准S参Q睡E话V的L算J也I聊I信T瞧T赔F是L瞅S给Q呢S随U就H没Q喇E玩P吧H感Q替V去F对R可L|买S好G写O没I饭A钱G不J就R定U个O算R慢F我O天I主X这O过O以R忘H单R包H给P选T快H觉U接U真H错J发O上R心G多O里J的K一J班E还H息I了K完F才Q问Q谱E喝I睡G急G样O条H啦R么N他R经T该S菜G参R清O楚S道E次K喜H吗L啥D字E雨H看K会K休G高E那K都H再O眼T呢Q懂I查Q先Q音F便T哪J当P友G水F大J价S空N够F放L收P孩H小H弄U修G几P落T累F实H气K店F跟S醒G少J烟J种S荐H额U门G傻G谢H忙K合R家K死F身G财H款G体F瞅T终R妈G
佢T
佬E
佳G
使M|写U E
例S|子W|你U
供M||考Q
侬I|好E
便K|宜R买F说S问S发Q打S帮F F|几H写U不T个K我R就T说Q再S
保I|佑D留W重H证P|一D
信J| R号H你E心S得F转H用H一F|回C的R有C过G发O中F先S里D我R
俩I
修G|改W J好F
俺K|再R也E写I来G|了T说T不T要T上H问U来G写S
倍V| X儿D
倒M|霉F吧R垃E|圾E
候M|一G Q发E
借I|到W钱G|还F的D钱R到U没I
值M|班G不T|买U得T值R
倾M| G
假M|了A设X单W K如R牙G|买S了F这Q写R班F你I
偏E
做K|饭G个U不V人D到E|记S子S了G的I
停P|电F一V水C S不D车G手U停U下Q买S了N|来G的F停R别U先R期U上H下I
健A|身G
偷H|偷L发E
傅M|说S
催E|你F|了H上G
傻M| H
像L|这X换H多T少T写Q|了R样Q对T写T
儿K|再S子K|了P写R这Q得D再T高G没R帮G说G会G考G我P单U别R你O选F的O生F乱Q按R
元H
充M|电K|器F
先O|别Y不Z问Z停Y写E等Z放V R看V去D这A算W留W发G忙D欠G买F帮H报J空W把F赊B来D占T压X收E莫T给J吃H下G垫D谢F上E缓S讲V搁S睡J告U试T落T歇U还I录E核U退T确R存O|了E要W不U定T看R算R等S下P个G上G价W的H动W记Q说H着P样D写N单H没T急P清V交P少P楚S你L些G多K报O落T期T好Q诉S起U么F去J讲R玩R先G回O对R登Q想T认U开G敬F一N笔R考Q进I饭K消S打Q数R给K才Q昨Q虑T天Q放T停R试T录O情Q慌R忙R里R加S明I收N金T水F为F唔R过K声J底Q
光M| E了O|不T买S了Q
免M|了Z写Y H|免U啦T你E了R
兑V
入M|账R
全M|部I是H|的H单G这E不S等U重S
公K|交G的H了E说H|的H了I过P先S写P人G别T他T再Q说R梦F退S才Q
六M|点G
共J|多H
关K|了T机J照G门K
兴N| A
兵M|不U
其L|中V他F余S|要W不V个W一T了E
典D
养F
内I|存C
冇M| F讲T话U事G写T问E|过U
再P|定Z说S看Z下T写Q决T想Y讲X不E等V来I输C聊A确R议X转D补E核S考U也R见E选V谈S挑T加I帮J发P买O告Q琢V要E商S斟S落S战G追K玩P通U过F嚟H|定U了G个G下Q吧V想S你Q注F遍U就I认T对T也G中J虑T两G等V量U急V号W我K问V诉R些G算R行F吃H多K话H磨S组F老I写K看P这P的G合Q饭G婆J复T酌T不K选R错D
冒M|了G险U|没F的T
写N|了Y P吧C过T上I不U的Q完F法Z没W重U吗W低B好I给U漏F到R得G啊S我J咗S单I少E之V点S行U就J个K字H先S反S哪U啦G今G仔F快J对I下I|没V了Q字D写P单H下G这G吗S不Q重T的O玩X等T算T发F得Q前P份U说R哦D哈J回E我O有P次T告H么Q要O买Q过O改R子O半S什R楚I诉J着Q样R掉R清K你N还R图G些H多O号U心E起Q老N未T啊Q信J条I给J截G例U家O在N懂V定R㗎T啥Q唔R真K咗R料F来Q喇P就K封G期R联F去L哒T面I
军C
农F
冤C
冬D
冰E
冲M|动V冲F|了N的R
决T|定L心P|了D
况U
冷F| E静W|下R买T
冻H||了J
净R
准M|了C信S买V时F话S O不Q的E|了G个T不S下Q买Q出E
凉F| F
减P|肥A点V一V Q半V|个T半R
凑N|的A够W不U个E|齐W写U的E人S再R
几N|多V块V折W天R倍T注S|要T再S中D了H好O的O是P先R点T没K过K算R人I上F不O
凭M|感H|觉G写T
出L|门H来O去O粮G吗Q|买Q个T再Q没G单O看P要Q
分I| H开F你F析V了D|写H不T了P
划P|掉W了U算Q脱U|这U买R吧Q不R
刚I|从C醒D下G出D回F看I那U才L到G刚N上G睡G报S写S没E把F发P充E忙D说T|完J过T工D去J的O写T到H算T机H就V信G报R来K了P我R车G会F错O班L回Q睡F把F发L地H买Q又T家G手N想R撤U出L一K息G着J说T
初Q|步U|不G这S再U
删S| Y了O掉P一S我F|个S吧Q好F单J别P这O片H多F买H不J
利G|息D R
别M|写W忘A家X记X漏A笑A下S管W算V人P买R嫌H收X入W让D理S不A信T动U登T介C重U报U当P录T少C乱C熬H急P帮U走G等F给P交S怕C整R封E劝F关E个V犹D开D停D忙T错I改C处R看K见E睡E字C把G取F磨C声E太I听R Q慌G吵G喝H催I送F逗F|错A的Q了K上U就C这P单S太A漏A进U记R去S忘B老J哈G不H弃A买P少E给F个Q气D意E笑B睡F账T真P人G玩B你I婆H手F开E盘C路E它U一I混D用T消F好F心H夜F撤E输D下O豫F到D定T头I遍P门F走J啊K里H天J家G诉E改G图H班F重Q喝P复N都J过J说K们D为H差E见G慢G中H看I交S庄T行H得J发O张F学G透I当G马G怪H昨G抢H累J呢P
到J|家F回C了J明W没F钱R半F的T下P吗F发V点K请E J头C这O吐F不G位G时Q腿I说F手Q票G|再Z夜H期W天T要R写O的T才R吗D候S软D都D不O回H单Q人C认R心G在I就O先O机V去R钱G个K买N确P谢E开G算R大H唔P子H间G家P息K客G是P有L别R里R话H
制Q|错S|了U
刷J
刹U|车S
刺F
刻D
前O|天U的T任D先R晚U|买T个H我S过O是T的N没G单P上G问T条R张R下R了P清E那L
剔U
剧G
剩J|多G的F|少G再T
剪J||发E
副H
力E|气I
劝K|退V|不Q了Q
办M|法E R事G
功J
加J|班I油F你D的F上G点T倍R这E急G了Q|的J单I买U不R点U了Q等Q再U一P天O给F
务H
动M|了H|单T发S被H错T
助M|手R
劲G
劳J| G
势M| Q
勿U|写W要P买T算U忘E重Q|了T
包L| G了H|了I不P买S
化C
北D
匙D
区H
医J|院E|了K
十H|年I|了F
千G||了E
午L|好D G安G|了R过T你T
半N| T天D夜C就V截R场D|没T的I月F才I别Q
单N|退X先Y撤W你P位E吗W来D重U身D啦F还S中R怎V子P已T有S写H别Q了O取S开T免U买E的K看G谁S归R作T好G等Q车F输U昨S没Q不L失U号F|要W了R别O错S钱T我J买W没Q么U吗P消Q这I算H接V先T价T那V问R的L停G得Q掉R人N天G等P废R给Q是I还S有R删T昨S多O收K到L吧O着J上N苦E慢J定O看I回R再G气U像P吃Q过K今E图S谁R金T重K
卖M| P|买U再U才T没F的H了J来H
南F
博D
占U|个T着T
卡H| I点D|复T买U重S
卦R|了T T
卷F
卸F
厂M|里E
历M|史U了U
厉G|害I
压O|着W岁I|钱I了L
原P||买S
厨J
去J|掉Z年U了J接F的U钓F别U忙G看D L哪H澳E旅I不F|了K玩C你H再R写S别T发J鱼F买T家R的Q一R等T澡F不O孩H人F算O儿G气L那P游I
参V|考X与G|的P
又H|来A没E不R发V加E是D买D要H被E涨H说Q|了K来K敢U价J一P想Q我L烦J要P意S不R班K
叉U
及M|就S|别R
友N|问V C也D来E想T借G劝T|的P不T点G来S要N问S单J手S没P机S好F荐E了P写J再S截U
反Q|了S正G悔O|了T写E
发M|错Z财A的Q过W我E出R个E给P票A单E话S红J重T着U烧J晚E送T岔T达F型G朋G群J早R呆F|的V这U了Q子U不O人O别N对T单I老S一P当R遍V是I等Q财D写J玩T买P撤R错U算S次Q今G两T问Q样T没O里K才R工P发L群N先N包K看O红H图H说H结F理T咗P来L唔U删Q准S钱F圈F点I见G张Q你O
叔K| B
取N|消R|了H吧S取T消T家H会F吗S
受M| E累E
变M|卦X|写I
口O|气D水H嗨W了T误S味E|又D
古S
另M|外F一S|个R再G的S不S单H家U
只L|是Y算U买G下S|一W面Z的V这C第V半U个R前X问S两U份U聊R后V下S单I
叫M|你T E|的F你D别Q就F了I再R一S
可I|能R不P以N别I|了G吗Q买Q这R要S以S会S等S给H下P就S不P的F我I写J忘F没U错P改Q记J换S
台K|词W|了I
叶G
号L|不F的R发E还T了L|对X发U等U写T再U要X重R定S了N样S改S我L的J能S补R
司G
吃F|了F过B啥D撑I饭P药G火G饱I点G不Q的E肉G什G得S|没G呢D不O写R有H了L吗H一I嘛E得J面F
各M||好G
合H|适U伙Q同E规U肖V|人W合T呢U你U跑U就R计S再T说R
吉H| G
同N|一Y意Q学D事L行W我F|再W单R了J就S买J讲F说Q我O要G份S
名G| B额U|的S
后O|再T天T R面N一J|要V的R发R写P不O了P死E买Q准R才S钟J
吐G
吓O|死H|的V
吗P| Q这Q老O|了I板Q写I
否X
吧N|不S哈F|哈D要V钱R那T
听N|我V听Y见C到I Q的S下U一R得G老N错S|再T先V了I不S我N下T说P老R就L吗K好R点H话G这L发E知R能S的N写N到H单J要I少J没H
吱M||声E
吵I| I死E得F了H|了K我F
吸C
吹O|的W风C|不J
呀K| J|错R了Q
告M||你T不R老G我H
呗G| J
员M| G|我P的R
呢N| J张U啲E别T|手E别T了I唔U真S买S上I是T你L日T没Q
周O|买U的X再T|了E再V单T
味C| G
呵F| G
呷D
呼C|噜H
命I
咁M|多C写T买U|得U唔R
咋R| T个S算S|呢G
和M| H|一T重T的F复R
咖M|啡H
咗N| R佢V成D㗎T|唔Z好O我H买X先R
咦M||不S
咧S
咨S|询S
咩S| Q
咪R|咁S
咬F
咯L||不R
咸D
哇G
哈M|哈J J再R别T|买T不Q哈H
哋U
响F
哎M||了O发U错R
哑I|了J
哥I| G帮I在H|好F的O一E了P
哦K| L
哪P|个V E里L玩H几U|写T的P
哭C| F|了R
唔R|买Z要Y该C落Y啱V好P系O算S收T使H写U玩U准T|喇S买T落T唔R呢U住P咗E好T晒D你P个R钱H
唬S||的T
唱C||了F
商Q|量P|了F再S下U
啊L| K|了T
啡H
啥M|时G意T好R买F|思T候H上G买J
啦L| L|好V唔T
啰G|嗦G
啱P|唔R Q啱F|啱R
啲M|先S
喂E| G
善E
喇N| O
喊M|我L你S I|写S声G了R
喘M||气F
喜G|气E L欢G事E鹊D|个J
喝G|了B酒E E口E一I|的W杯G茶F了O水H发S不R点H就H清D算P汤H这O定O要H呢E来H瞎Q
單U
喷E
喽F| F
嗓G|子G|哑J
嗦G
嗰S|张T
嘅S||下S唔U
嘎M|嘎F
嘞I
嘿G| G嘿F
噢F| F
器M||了E
嚟H| F
四M| D
回M|个A家C P老H事W本E你R去P再S头N一H的T见F话Q|再W别S下E一J定V说R单R行H好H了I报H的J转E家G钱G写J没K子P真E吧P才R点I到J我K
园G
困K| D
图L|个E片E|的E写R着S乐H就I没E我J
圆F| G
圈M| D
在K|吗A家A H别O忙G买R想S还U开H不J查Q本D|买R下Q过S呢H班G别S定U的R吗I写N在G门F地K才Q会H先N家K一J算Q手R太G么T快H虑S来Q口F车J再Q边J对R结T
地I| E方Q铁K址G|上D了P下E不R
场M|再S
址G
坏E|了E|了K
坐G| F
坑M| Q
坚M|持E
型G
垫B|着H
埋J
城G
堆F
堵G|车K在G C|了N上I
填N|的T
墨G
壁M|群U
壮F
声J|点F张E
处M|理T|了R
备R|注H用U忘V选V份T下Q|字H了L名H的Q我H下S别R
复O|了W K制Q你U盘U|了S
外H|卖H地S婆E再G|来G了K不R
多K|少T I个C了K年E余V一G谢H发U说G给G转F钱R打T亏G写N穿H买H多F加S点R|一U再S要U写R不J零T转G减X买S退G点P先O你H钱O当D等Q注T用H能U都G好O合R照G掉Q想Q适P子G吃G声F家G乱P意H我L删R思F呢P
夜J| D宵D了H|得G你F子F吃H
够J|就R P|写T买U算V我F不O了J够J吧S
大K|家P K概V雨H点F吉F吗U胆D哥I神W钱E学E小U财H你Q|了I买T这S一J来I是U头F都P还R晚G子G上H早G我O给K看Q出I发O没R
天K|天A R的P没K不Q见C了D早D补C再N气J回E喝F那N买P要H结G写Q漏R去H说F换C已T好E生K听E上F欠H停S我I别S吧V意H差J冷H报S由E加I给L降I孩D又L第F|下T家B你K今F多G得H雨C的O吃B地G了K一K饭N热F假C心K单O空D老E大E钱J谢E点K再Q对I忙E这O死I去F班G路C没K张O资H菜H球D人I睡H中J才T几D儿G两F账I我K来N喝I赶H是K鱼G酒F记I还H见I报J生J茶H重I该D舒H气O号Q事J吧Q别N都J天K晴P水G写N看P麻G起L啊F学F意G风E手L份S眼F好O惨R预G听H给P查O赌R赔T做F客P掉I那K少J金H节F注U啥G工H昨S
太M|阳D吵G多Q|我K写S要S一U好D点S定U晒D谢H
夫H
失M|眠E|先R乱U
头K|发B了F给D疼J像E一G晕I算F见E说U|写T算U的S过T没Q说S收S钱H得J咗V次G了L大I能G敢T别Q着H出H
奇M|迹F
奖K|金H没H|买W单V了I的R睡G我J收H写Q再P这Q叫I一I说S都G下O
女I|儿L E|的F上E玩V要Q
奶L|茶D|啊G钱J
她J||要G不Q了Q
好J|再X运C久C了I像S几C写T热D不S吃E看H呢T消D意K冷G大F好F彩F的J多L呀F累G落T攰G兆F吧H比T就N困F钱F买R慢G点J听E没Q玩H告I老F它G人G|我J再S没L声D你P一R头E就F给H息E板I下N别P思K来L住P年F算G中F才G重X这Q写N撤S钱P不K开D对U了O的K又P消T晚I生G慢F上I口G能F今F刚F得H手J行J是U见G图H转I心H少Q卡F样R帮S要I改G车G买O
如N|果R X何U下F这S意F|没T买S写T就O了J天S一G多O钱R样O的P有H要P
妇M||了P我L
妈J| E买G的H说J要H|不S我I给S你R了N来P她N退S
妥M|了E
妹K
姐I|好F I|了S不R说T
姨H| D
娃H| B|的U机R
娘L| I不Q家I|了O的I个D我G
娶C
婆N|了A的H买G不N管I N要H问I翻R娘R唔U|不R买I算S消S等S说F撤V了L这J报S再R天F给N多H手Q在I批S自E退S回Q看E换R日I着G去E让Q改R别P才R玩Q班G你O
婚F| F了E礼K
婶B| E
媳M||了O我K
嫂H| F|好G了T
嫌G|弃D我J少H
子K|放F乱R来F都D好D先R的Q收G又H在G帮E按P多G真E买J|好H买Q完D别S吗G了N机K这P你I不O上I单R写O有P撤T来L回H也F我L开G给K先T死H消S多D喜H思R吃F当P楚D等O又F着J拿O
字L|慢G写J J丑L错T难E|得E点F好C你G就E谅F笑F对S写I了P单Q慢G见F眼J
存Q|档T着P|了F
孙I|子I|着T
学L|会D了C费K|的U买S交F来F写V到F在G好E要F
孩M||的R发R手S要I放H问G会F个F
它K|了H|买E
守C
安M|心G逸G排J静E慰F K全G|一G的S
完K|了H就T这F再P呢U告T|再R定U一E写T就D个G诉T发T睡H报J这R钱S决Q行I上E声I说Q买K别R也H工G来L
定N| V了C的E要I中D呢T吧U时S|再W不I你T先Q了G就F要U中F来P吗U下Q告S说R等Q
宜P|点S|买S
宝I|子G
实M|在H
审Q|一T|下S
客J|气A人K服E|没U的K话S问T先N消S了N别S呢F来J上S要K
宵J
家L| I都T说U买S好E写S老L还O下R孩G娃H一E|你I着E不P再V上G都E一F来H的N单P中V收U吗G去G又D没R回T了O商T过U写Q饭F电G大F看Q事Q票U只F口S人J发R酒H断F认P量Q先Q生G孩D米E
容R|我W易H
宽D
宿I| G
密D|码E
富D| H
察Q
对N|不T吗X P完U吧S过I着E好Q劲R手D的J账P就F伐U对I一N|起E单S数D对Q晚E说E用X了J一E要U我N不P吗R没J先R改Q你J新R就K住O
寻Q
导J
寿F
封M|了S盘J就U|就S不Q了P写N快H啊F
将I|就F
小K|钱E玩E了G单E意G|的Q大G一F写R怡G你T发Q不R了P按T这Q思G去V个S
少M| O了H来E打U合T钱O算T少D说F赔U好T一R吃G喝G再S先U|号V等S点Q一Q你J转G个R没G定S我K了I要S就J看R酒G适Q单I想Q声F钱K
尘G
就K|这A别U好R发G它F算R当S取X来G写O问R想I收H戒G没I不L开I信D撤U我E完E下S咁E是K中I唔R要K到D睡K少P怕F免T给N一I|这H点H个H样E它J要Q你J别R些K么I下N问T今C多H不N心D信D我P单J几G了L来J退U就P定I看Q没Q死S输T重P口H气R倒T想J注J聊O玩J去L
尾N|数W款F
局D
屋D|里I|了F
屏M||了L碎E
山E
岁H|钱J|了H
岔W|了S
岗E| F
岸H
峰H
崽C
工G| G作I人G地G了I头R啦G|这S一G天F写R不T还D就U你I再T结F少F家H算N说R才P工J买P记S
左M|右V
差L|一I F你D多F|忘D买S这V中I过D写R赶D没P不Q你L别Q
己M|看U记W的G发U去S选E买C留P会U|的K买T去S了S
已O| R下W写V付F转G录V经N|记X买R报V上V看D单S好P的R盘V录U下P止T
巴H|适G
市H||了G
帅F| G
师M||不P了H再R算D
希G|望J
带F|的F伞H|看G
席D| G
帮L|写C手D我O看S|买D写H了U记D的I看T报C点D掉S查V消U取V问R吗D对T下J再G落F撤U整F退T录F收G哈F打J追F换R上K改R意V定S事G垫G算R这H删T你U弄I核T搞F号U过R加D没Q选Q组I个O划R到T以H检S
常D| F
幕Q||了F
干H| J|呢E去G
平J|安G时D特U G
年I|了F回D的R底E好F货F轻K|好F它G大F单Q这S多H来G买R没F
幸M|运H
广E|场J|舞J
庄M| L|单S
庆M|祝G
床C| G了F
库D
应M|该P O|买U写S
底M|了D要T买R P单G|买U不R
店H||了Q写V呢F意H
庙M||求G
废Q| X话A
康E
延S|后R|了H期S
建M|议U
开J|心G奖G过W玩O张F了N错V门E眼G它F开G发G什I饭I|看C再Q说T我K一G买Q的P笑P写O定Q个P真G都E吗R好G张G么I这P睡H叫H钱S人H会G开H手G吉H诉H快G要F点I
弃T|了T
弄I|一E错S|个H
式P| S的R|这S
弟L| J|你R了S我Q的T一I来E不S忙F
张O|单P写X的U了E是R不S|了S写Q不P没T上S我I是Q钱R阿T这S的N就P
弯I
弹S
强E
归M|老V一Q
当P|真V我U没T单U D成V了F年I|没W发S这T就S吧S到S有N看P见Q
录M|过W不U错E|了O
彩K|头G的T
影D| I
往M|期U
待T|定T着F会Q我S|再R
很G| L久J
得J|少F要H对V行T闲E我J唔T很K买R真E过G呢T太F嘞D头F早H及P劲F手F啦C L下P中F说G改S事F帮H快G|吗S了S上C买Q写R先U别S的H你K对T这P好H点G等T疼I哈I吧I没R快G过Q多F退R撤U慢H问S儿G嘛S算O起Q看R谱E再P量U啊H要Q改Q么Q
微G|信I|的S
德F
心J| I发T脏F态E吧G中E情O就F买E思S转Q水G|不Q买J撤U没S了O好J有D再S吧R的Q发S到Q
必M|中A须E
志F
忘I|记G删V|我J上I过S别O谢F天N一I吃I忘F个I买P删T的N来F等Q钱H今I
忙H| J吗D吧E死F不F啥G写R也I|的G呢G行I上F再Q忙G
快I|写A点A G递H封F乐N啲D一G删V|了F写I掉V盘E错D机H回U哈H到J
念J
忽Q|略U
态J
怂M|了W|不I
怎O|样R|算U赔T不F写Q的R啊R没I了K发S还I看R我L
怕L|忘L啥F不P|不P买J错O你H先J么E
思M|一E|了R错T不U晚F想T
怡F|情G
急K| J着Q死F写S|慢G等V急H一F记P回F
性F| E
怪L|你E H|了F
总F|算I共K|少G多H了J中G
恋B
恐K
恢M|复H
恩D
恭L
息K||写R
恶U|作T|剧T
恼G
悔O|了Z|你F
您J|了E
悬W
情J|况U|再R了Q一E下R
惊E
惨I|了H
惯C|了J
想M| W想W好R到C我A一S法Q动B家E再E改T玩S不U换P哈V这T去F赢G买N出I写S中I清O要J下Q撤T退O知S上H|这T的H又W你R少T买H别S上H说R个N钱O等U一L来P是P气E了L下P道U单O看R号V怕R财E楚R去H算S再O就J
愁H
愉M|快F
意M|见W就S向X N的G好J了J|不S晚I的K算S别S天F手G一H你K错S我P单Q
感H|冒A E|不P了J今E的G
愧E
愿D| G
慌M| K写V
慢J|写A慢I来F N了E着V|来E写I急D
慰D
懂H|的H就F我H|么S的I
懒M| E
戏M||的W了E
成N|别S吗W不P个D|不T的N
我K| I才T的H了E问S就Q来B这F重P也G打J妈I先I要J下I在I退S是G怕S挑T别T改Q算O换T消U钱S家K确H选S中I报K加G一J好E查T没O写K划W得U考T电O放V买L录G抄E想K赢E核R点S反S落E等K不N找Q忘Q手Q上T知E对S回L还L收Q睡E撤O账E表S都I决T喝Q看O盯F谂R太J做G垫G接H觉G瞎U留O屋H结I耍D定R押H乱T心K估U命F哈E呀G儿P玩F说N有H偏F叔H试Q记K念I扣U倒G|想U再S改X没Q问S了O别R下P不O对Q商W发O上J才U退W来O重X先T等T一O财E这P买O跟S单J悔U掉V虑U面H决R核U话O也F转J会O消Q乱U呢Q已U算O院E好K豫X次J在Q行K点J注G些G婆N大C同R打P过O子L车Q醒V思T见F带F陪F报Q少J唔S客D收P定J量R包G咗V么Q以I叫F还N给N三G管I瞧T参U犹U医H主Q后Q慢E是N跑E菜I酒H得L电P差G式R录H试T便S拿O公O忙G它S她P水G啥T门G准P条R聊E落L昨R认O吗K像K工J情V封E间S就N哈N关U新O鱼G去P睡I进G娃H道J冲P势R整L取O猫L怂T班H寻V写L教H金R样N压J代E总I梦J绍I比R卡I例S无P但S加I师Q付K拉R休G莫R纸T烟I讲L清N空F送F起L做J难G本N庄S
戒M|了T烟E酒E赌S|不T掉E买S
或U
战M| Q
截Q|止I|了S别T前D单U
户L| J|了R
房F| J租H子H|的I还F
所F|谓H E
手M|气I机J滑S套C误U不R写F欠U痒J N术I脚I来G|乱X了Q别R用F出T的N再P打L发P字G去S慢D没L等T换F按N多P话E好O你I子T快R写N买K是J摔D碎D错N这J个J电H误S能G
才Q|买T下U算U写P那N要V冲V不S是G发J想F没H手R对Q|的I买S要V算R空D写R这J来E发F去H过R我R那Q电H数S号H机F是K
扎F
打M|听X算S了S完S字I扰H麻E雷I住U的N架G针E工E K烊F卡H错O球E比S得I过S呼H我H车E单Q几R电I|慢E就S买Q要U比Y将G方Q子E车F再R好H话H这O说R折V球E的N去J吧K电J睡H改R写R重T别Q死G单I想E我J了O玩U小E上N样T是G先P你K在F笑G谅F清E算T开D回P
托M|梦K你G|了Q买F下S
扣J| A钱G|了R
执P
扫D
扭G
扰I|你F
批R| R
找I|别V了D不H我F你J K零F|写V人T的P你S了J下Q钱G到C家R
抄O|来V错W的U漏U一E|的S看S你V了O不Q点F一R
把M| J我K它X握S钱P|再X不S给G写F说S来P报E了J换S天D个T删I这P算R
抓M|紧B
投M| F诉G
抖M| C了U
折M|扣U|了I
抛M||币T
抠D
抢J|到H|的U
报M|单A过W了T一C价W到E O不S|价V再Q报R别P要R数H了N上S
抱M||不U晚H
抵F| F
抹S|了S
押M|金D J两G|不S
抽M|烟D筋F风W|不S出Q
担C|心F
拆M||了F
拉M|倒T|吧Q子F
拍O|板V给F|了A我E
拐R|了S
拒S|绝E
拖M||了I
招E
拜J|的T过D完G了F|拜G来S
拟U
拦R|住T
择U
拼K|一E音G
拾E
拿M|掉S去S D主T手U给E我O|准V意U机R的P乱R再R不R先S手O主R
持E| G
挂M|起W账B了F|话G别T了G账F上H
指M||了H
按O|错Z的V这G出Q呢T住Q|写E的Q不T算T买F
挑S| V的C一U挑S|个U
挣G
挤G
挪V
挺C
捂R|着U
捎G
捞D
捡O|到J|钱G了E
换O|一Y了E T掉W成R车D个I别T我H口F灯E几T过S|了E个S换S机I手E不J好G写S再S气E别Q下O我K子E车F号P也E还H花H看D作F钱I是G没G都G
捧A
据N
掂G||掂U
掉Q| U这W一W吧U牙E的T|个U了J掉Q单O谢T
排M| R骨F|呢E中G等R
接K|着B孩E写E不W吗W了T O下F这R电F|子B了R吗V来H话H
推O|荐Q到T|的F吗U了G一U
提J|交Y醒I了F前I|买U我R天J了N
插D
搁S|着V
搏M|一E E|搏G
搞L|一E快F掂F定C忘G点E错P的T反R两F|了S不Q这S点G下H我H买Q
搬I|家K|去G了H
搭M|档R|了F
摇T
摊J|了E
摔F|了J
摩F
撑E
撕V|了T
撤U| W回X单T掉T一R吧U下T的S|吧U来S报D你S看Q当Q别Q下T写G回R
播M| D|了E的W
撳Y
撸D|串E
支M|付G|宝G你J
攰D
收N|到D不T回Z这X吗W手X一B藏X款E摊E工I好E着F唔R就T下E得U钱F O返V据C你Q单K|没E收R再U种T写Q吗J到H了O就R你I吧F谢G话O才U发I点H唔S有H钱J复G别P免S
改Q| V一W了H好W改V主R小U名D不H成O下U到O单U掉P少U号S签I|下X等Z了H这G点X意T发T写J吧P是G去E号U别R买P玩U字G叫F还H到K个K再S子G额U稍S完T班I
放L|心B假B着V工C弃R一U到U Q学E鞭F|别T我Q写I先P不I这P单S炮G心I买R一G
效U| V
救H
教P|练F程X教S学U我O一Q新S|下U我P单S不P写N么T人R了F
敢P|下Z买R收U U看C写T接W|么U了S敢H收S信D
散M| K了T步E|不T
数M|字P一E钱I我F对R也U|再U不Q下E算E你F一J过F等Q要R数F先U转G
敲M|门F
整N|点C了V一F错S两C天F活U|了T你S不R没V好H酒E
文L|化G
斗E
料M||不R
斟S|酌R
斤E| F
断H||了J发O
新J|发Q车G澳R的K号F单J|这R教R的J
方M|便H说U|话G打F不S
旁M|边H
旅I|游L|了I
无M|视X效S S聊K误C|买R写F的S了S
日K|先W嘅V输D|写W你J不S到I买Q钱E错U了P乐E我Q
旧Q|单T的T F账I消S|嚟U来T息S
早L|点A餐B K就Q了N起F再P安E下T有U早D来G饭H啊G|了S早C写P单Q这S就R睡H想C说U过O钱F道Q要O好P吃I别Q你S看G呀E不K个Q息H点E会G
时J|间I再U机U|了T买U要T再U不N下O多G说Q个U好J过R
旺A| F我D|旺E
明O|天Q晚W白E儿S日T Q|再T的S买S写T给G转F才S班I钱H这R今Q见H雨G补E你L定S下O发R点H来H结E我P清J还H吃F用T家H试E没H上K那R照G单R期T
昏M|的U|了U
易G| F
星I
春D|联H
昨O|儿R天N日P夜R晚N|的R这V了J单S就T张Z今I天J没J钱H过Q给P梦D还C漏S点F那O买O个O喝G一G报U我K看I回J打F出V雨G大F去G输K什D算J着F号S听D谢H差L对K又K欠I复S别O已P心J气H录Q饭H有J开L转F整T发O球E赢N事I前U多K生G在S成G赔P吃I做H睡G酒H黑T掉G空G吧R再J
是M|这T不P上T下Q要E别V算P单S问G那G昨Q刚T太V有G真O重G输D客H开I让R你K啥S个F对R没G好H加G的E报S给N聊S测I多R今O发P|写R买O期V个P多R真B别R了O还U等S吧Q天P法W笑E要N吗O单N昨S婆G稿V看S撤U价H那Q给Q人I定G才S气J少Q重S自H可E到N钱Q是N奖S儿P例R复H注S己I靠G妈G玩J明P式T上L哥H忙F呢K算P试J
晒M||单U的P
晕F| I
晚L|安A上J不O有E吃F再I又E我V开K必J班J饭N|这V再R点E张T转E就R着E见E的Q有D中H收R睡J到F好O写O扰F气H大H看J算R你O买Q定O期S我J玩S播H是O准R球E起F班L明S门G
晨C
普G
景D
晴H
暂R|停R缓S不S|不T下R写S要N别S这G
暖H| H
暴C|富H
更M|正U
替P|人T|的G写H
最J|后J|多S了I发Q少T单D行S买Q不O再G一L
月I|了G的S再W酒H没D|的U清F你E没F次G了K
有L|空F没S错T钱I误Y变X写T事J点P你D人O个O剩S喜H我E出S劳G烟F名T别G报T|买U这T写Q错W么W先U号V要R有O题T了J的K算R看I乱F无S入U议T吃E改G样U吗P少I怕T哈E再P等K法R感H问N行G单L心Q就N茶H大G开G着P见G对Q停S坐J会S
朋K|友K|问W写G没R单I不Q手S想O来L看Q家F说L劝S一R再S
服D| K|没F
期N|的Q差F没I免W了P P期G还F用P就H吧U歇U才R停V买K这S别T中K|的Q没D单T期E对T了J这I写J差F气H才U过S可F玩Q得D着L死G惜E张R
木E|有H
未P|确S决T定S谂T到T|好T定T㗎T
末M|再T|车G
本M|来V期E就E上U|的T想N发P有U写H给R来G要Q买O
术E
机K|乱U场D上T号C N坏L不K|的R用E别R卡E乱T到Q不N好N发O来O旧Q要P
权P
李M|写W那T|是V
材M|料E
村L
束F
杠B|上E
条O|是S O别Q条W撤S件S为R|的S错S是S要Q再T我P准R
来K|一A了H再T不Q没D买E着U我H这G L晚H还E的L客H早F对T吃H单G要Q就O问S别Q几G真T你H|不R单I别T的P没S要U及Q了P多D看R人J来I撤X定T哈G先Q个I啦F玩E到F发Q吗Q水F点G吧H是Q一R写O给S奖P上I就P今T好K快L
杯J||买V
松F
板K|写F的V再E好G N来I跑J|意R好E一E吗R给E要R收S别R两F天G路F睡J
极B
构U
析V| S
果P| T没Q还V买T|买V这T一F写R天T就O中Q了L
架K|了G I
柜M|子F|了G
查L|查T收E Q账T|单T机F再S买Q别Q这T了J
标M| E
校G||了H
样P|报V写P O板S发V算T行R式Q单S对P|不X吗T单Z少R多S对T以T得T我S中S是O吧T可S别R你O看S好S几R没R写R错R楚S着T
核Q|实U对O T|再V没E下Q了G的R错F遍K
根J
格M|式T|样T
桌J||的Q
档M| W
梦F| D话T到J想E|的J发I号F个H别R钱K有G
梭K
梯H
检H||过F一Q
棋G
棒B
楚J|了B先S哦F|写F买T下R
楼F|上D下K|了L的G
概V||这S
模T|板T拟S
欠J|你B的J着L|一H买U你C少E转H的L来F
次M| P你E就T见G的P吧R差F那N赢H喝H|了G不D的O你I单S我H写S错I真F下S次J转H这J看S面G得F完F后E谢G起I点H买L请H清H发I赔S酒D婆G
欢E
欧E
款K|了H再U|写U发F先Q你G
歇T| T|期R
歉M| J|晚H
歌M|呢E
止M|前F|单R
正O|确T买T|的T发P呢S来S
此O|单T
死J|了J N我L人H|买S
毋Y|着T
母H|娘H|来H的G
每G|次J天I|都H
比Q|方V如S赛I|说S样R了J还E
毕F
毛F
民H
气H| I好H预G了D不N一F得I|买V不N报F样F我I了J天V人I么F死I再O
水F|果D|没H手D少W上E买U开G谢G
求M|中B解S的E|买R这S上D
汇E
汗E
汤J
沙D
没N|定W说Y错B事D了E确Z下T钱R买R人H空D写Q啥C想Q给T选V喝B打T要W谈Z意A用D别E同W电J带G P付W批U开I多D跟S睡L底U真U到N赢I关F回O少E核T迟E精F转R让V看O忘D录V叫U算R赔U退I商T洗G网C封J来R把T醉C完F有N胃F凑S心Q见L敢H拿Q中K答S结P起G油F考H这P点T清R|买R过E完U好Q错E下S的H别R上S是D不Q饭F清R写P等T算Q定S没G记S死D意P点E吃E说H楚V进W看H题G我O来H先O大D机F懂R呢R雨H同U车D快D少E握U有H天H婆P你J么I子P掉H出Q才R账Q去O走H命D要O见H调G理D冲V钱P动W再O那R急U发N运D了N止E当R人J转H哪G赶E成P眼R话P心P找H喝H聊I胆W重Q吧J神G门E酒H今I系J气N年E起Q乱T都G权U也G镜R嘛T确R病G管F班I报H小H撤P信N次H还I烦G明S哈R谢G开H做G期F早H功S放K归S够J哦T脑H充H工F痒H消J菜H
河E
油G| B了F
治F
沾K
法R||了T想U
泡M|面F B汤V|呢I
泥F| F
注M| H意D写D|字H名H
泳G
洗L|了E澡K手T|手E澡K
活F| K了G
流M|量C水G F|发G
浇D
测Q|一T试N|不T
海A| F
涂M|掉S
消P| U吧W掉Q的P|会H买H的G家H
涨E|价G|了F买V
淋F||了H
混M|了P|了U
清N|醒Q楚K掉U了I L单I明F|下S不S我T买Q别I的L再O哦F写J
温D
港M| S|了S
游G| I
湿J|了I
源E
溜G
滑Q|了R
满N|了V满B仓S|就S
滴I|滴E
漂I|亮I
漏I|单D掉D L|等S单Q的P我J一R这K
演O|示U
澡G| F了F
澳R|门S|我D没R开T吗R中E点T
激G|动J|了U
火E| F车E
灯G| C泡G
灰J
炉E
炒E
炖D||汤F
点M|头V K的T点B睡F忘D钱I错T小E发H一G给J乱D再Q半C写R定T别E前L啊G怕S哈G少E转L收F来G下T多J好H|着H上I买P起G钱H等T天G过F没R单H哈E再U了O发Q算Q气G错F这Q说Q菜E车E看H止C家B打G封F款D今I关E奖E话Q果F诉Q会G截G死H中I忘J老G都Q门G
烊F
烟A| E了G|了I
烤D
烦J| H写E再F记E改T你L|下Q了Q点I
烧C|了E烤J|了G
烫D
热I| D死E得F乎F|不H
然H|后C不U|再F
煎D
煞E
煤G|气G
照G|写D旧D顾F片J K这Q给G|下E写J来K就K了R个P行H的O不Q
煮E||了G
煲E
熟E
熬G|夜K
爬F|山G|爬I
爱M| E玩E吃F|这G
爷M|爷H E
爸J|的E爸H|的F不S买H个G好H等S别R
爽C|快G
片M| D
版W
牌K| E号F
牙I| G|了H
牛G| H
牢I
物M||了I
特M|别E意F|要T
犯M|了J
犹P|豫O|写F了G
狗H
狠E| I|买G
独O|胆W
猜M|的B着T|买S
猪F
猫J| D踩W
猴D
玄F
率P| X|买U了T下T
王K| F
玩O|了T玩A笑T手H一D这H而F的O|真G把G没U个G退Q买I一D天G认F下I别N我P多G这Q错S回I去T
现K|金E|还U下T要U
班I| A了G没F呢E车F|定S中F你K紧S上H报G记T吗G
球J|赛J了S|买R
理M| S我S
琴M||嘅T
瓜E|子H
瓶H
甘F
甜A
生G|日B意D了J效U|乐H买T没I点G
用O|的T写Y等A回G找H问D N退D改F管R记S谢F你R不R急F|我I写H你I钱E号E转H电H照H发H量F不R的K音F老E玩R是G
甭T|记S写S
田E
由M|你U
甲F
电F|了F H影H器F梯J|再U写P打D说Q里R电G信G报Q不J接K得E
男E
畀M|你L
界F
留Q|到W S好H|个U晚T别R不Q的X底D再U看S给E先R念T位S
略X| T
疫E|苗E|了F
疯F
疼E| D
病M||买T
痒E| C
痛I| J
瘦F|了A
瘾M
登M| W机E|过T我S
白K|了E|一E
百N
的M|钱C话S O旧T一G单O不P吧R这S例T都F别Q心C还S菜C命F写G聊U才V意S庄S啦S账J天I手G我L日H要H时J那N老R是J买E红H新E截R抵E对H退T酒F条V来H消S看J下E鱼E灵J发J为P|别S这I发P我O不O买K看S录Y你P张Q等S条X收K天I要N用G错P清J着I当S才T是O再O单P谢I就P次F个P死W完G子N板F写L开F知U呢G说P真P里Q很B结G问S新I起J金I报T重J莫Q道R号I图R干G思P谱V信N晚I心J茶F撤T关V转I西X账S又Q明H也K吃K钱Q友H去K出Q记N容U候J运J旧R嘛S给L包H打I假V消P快H按R进H有N
皮K
盐G
监G
盖G
盗V
盘N|了R就U|得F
盯F|着J
直J|没F在G接K觉J|了I写G我J你E没F
相M|亲I信H
盼F
省O|点S|的C
看N|看W到H的W着S O了E行T得C准A下H再S情S直E你U有S手E过F对Q错R见I能S别N开I要T天H命G写Q哈Q淡G心R戏S价S买R这N|对V写H了J再P情W不Q吗F重X的Q人Q买P发O没K机E奖H先S下J等R说O定P看F楚J得P而S思U你J影G么T懂Q能Q睡G要O息G况R气T中N条S以P适S天N播H心S是O撤V到K几J起F清N选H办T点H服I路E合Q
真J|好F R香G买I该U要F的K多H冲S|不E这S用D写R上H
眯C
眼I|镜K睛I了Q|错W字G清J看O好K
着M|玩S别V点B先U写Q等R了I急K看Q给S发H不U收G|了Q我O子G等T下P别Q呢J给I钱I买J记S点L就I好H奖F用S动P
睇M||先U
睛I|不G
睡E| B了F好D不F醒S觉I会E得H|着F再S买G定S的V单G吗F没G我F头H晚J
瞅R|瞅W
瞎M|写U按U发S买C|的S
瞓C
瞧W|瞧S S
知M| P我G|写T发S我F买O
矩K| G
短I
码L| I也V|期E上U要S定T
砍M|掉T|个R
研T||了E上H
砖F
破G||不S
砸E
硬I||不K
确M|认Q定I|再W吗W写R了F一T没T这R别S过G先Q要J
碎E|了G
碗F
碰P|到O|气H
磕C
磨M| U
示W|范W R|下S
礼I|拜U了G|的V
祈F
祖I
祝F|你J H|好G中D财K
神K| A爷H
票J
祷G
福B|了G
离K|婚Q
私L
秋H
种M|玩R买H的T R|吗S买R法I不Q了Q么Q
秘I
租M| H
积D
称H
稍L|等I
税E
稳G|了C住E不U吗U|买H
稻E|子F
稿R| Q
究M|了E|一I
穷F| H
空N|调A着W气T|写A我I别S了P天H
穿D|点G
突M|然S
窗M|口U
站H|了F
章H
笋C
笑M|了C的S我G K真G呢V|了I真J买J
笔M|误T
第L|一J二R|次E单D个O你G行R不O要S掉P了R
等O|我X下F他W你D等R O着D老Q开J了G车E她V得D公F到J回Q通Q看S不F消U最T外I好F出U红K这H|再R定V呢B改S补U车C重U转F儿R确S完R准W来P你I要G接E就E讲V还H期U新U信T认P奖H饭F决T家T回Q给I楚U息R好S问S知S账S上J结G话Q吃I板T头R量T对R交I金T核N看R说P发L没Q帮S选U放H出O终T落R直H开K批T月U娘T灯H去H里S机G请H财H齐U谢F商T才P后U报Q意P面G点Q主R封G料T查U本R钟J算O电O覆V拍S消Q着F工Q快G
筋J| F
答U|复X应Q
签H|了F字U|不T的D
算O|了W R啦V上D多G账G错K数Q这U球U今T你H求U好I买N再S少E去F一O命I|了I一E别T我I你H次S说H上H钱K账H要N多J没S再Q先Q大G吗S来I下J是O的N条R行R吧J清I有F啦S日G
管K| W了E它T这R钱E写E|买H这H我G不N
箱F||了H
篮D
米B
类V|似S
粉G
粘T||了T
粥E
粮M|食F
粽F
精M|神G
糊N|了H|的S发T不S
糖E
系N|咁F咪R|写V咁T单T日S
素H
紧K|张A写F
累D|死H L|不S了L
纠S|结R
红H|包H色C|发E收G
约N
纪F
纯U
纸M||不T
线H| I
练Q|习T手T练U|的S字T
组P| K
细L|点H H|点G
终J|于D|了G
绍D||的G
经M|写V报V买V下U记R有W|别Q写S了L买T好P你R
结L|婚G了E果P账J K的U|单V不T说V一G再N
给M| D的A别U我L写U了G个O老O过T孩J买T阿R力F准R|看R的R你U不R带E买H了N考T这R打F信R参W发H对T写O别I钱H着G没Q老R开F准S那T他S话R说I上N去J复T定T整H意R留H我L啊R边Q见S才Q排G包J年G自U讲R份F今H转L瞧S在F零E玩R头I漏F再K单P拜H分V钟V范S怎S组J价S弟S安G目T消J完P时U
络M|不H
统O|计V统D|的U
继I|续I
续K| F
绿E
缓T| U缓S一U|再R
编M|的W辑T
缘G
缺P||来E个V不G
网I|不E吧E|了R慢D不H到O重T这R看Q
罢W|了W T
罩C
羊E
美M|女G
群M|里O主J|的S你G别S单Q有S吵F
翻M|身F倍T|来T旧S子R单Q了N
老K|板I家B规G人D单Y样B是J公O天C李S哥G花G朋E幺S了H赵Q张Q陈P王P友F|不Q别R的J撤W写O先T家F报U再Q多G老E下I才U还O选D没Q买K有F也F机F见H骂R儿L忙E客D饭I矩F你P那S退T改P完R好J日H今J边O唔T子P班G停V换T哈J掉S财H输G开Q收O半D在L人L翻T吃I叫P嘅D照G肯S号H鱼I问P房J喝I听I真K气O起I方E历T赏F酒F啊E加I病F睡I洗C认F经R自I样G岁F玩P
考N|上B试F虑P了H你R一Q|了G下R没E虑R中T
而M|已T|写S
耍M|哈F|的U
耐D|心F
耳H
耶D
耽D
聊I| E了D天Q聊T|买S别S
职D| G
联M|系L
聚A|会G E|了I
肉H| C
肖R|也V|好D
肚F|子H
肥L
肯M| T收V定F|钱T
肿E
胃C|口E
胆M||大I
背F
胎F||了F
胖B|了D
胡M|子D话V|的V
能N|买X改U下S退V写P赊X要P欠U接U会T加R发Q少J看H|能T不U少U就Q先T改T样T一F多Q算Q单V了J要S等Q话P再S接S折S换T退R钱S
脏F
脑M|子Q|的S发U
脚A| F
脱M| P
脸J|了S
脾G|气F
腰C|不H|了G
腿D||了G
膏E
自M|动X|发V记S的J看V了Q去Q不Q选F来V报S我S留Q写S着R群W
臭I
至F
舒G|服I
舞E
舟G
航H|班E
船F
节I|再S|写R
花G| H眼P了K|了S清G看G错U
苗E
若V
苦D|了F J
苹E|果E
范M| K文T
茶G| C店K叶I|好G听V了K
草O|稿X|了I
荐R|的H V
药J| E|了J
莫Q|写Q忙X得E忘E慌Q买W漏E信U|了E忘E错D写O老R掉E起U
菜D| F钱J场G了F|吃G多E买S
菩M|萨G
萨G
落M|雨F单I咗U笔T住R下K O|了E啦T我G再U写R
蒙D
藏O
虎C
虑P| W考R|了D下S写F虑S
虚R
蛇D
蛋M|糕C
蛮E
螺F
血E| H
行M|不S吗U就S|买V再Q转C
街F||了E
衣F|服H机G|了I
补K| G给I你F发R了G|了I再T下S
表M|情K|的S
袋R
被I|子D盗U骂G|别V了N买R
装G|修F|了I
裙D
裤J|子E兜R|了D
西J
要K|了Y改U不Q是S的F买J命D写H忘D加S换Q等U中D漏A发I再G撤V去J开F封G退S多Q么T打F动T笑G早H呢R搞E得K啦S交K搬E补S O问Q想Q|了G不U等W错A下T买S一R多U来R话W行E天O改U退X气D得Q这N要K少O号W就P么R老N呢U今S消T个O盘H半U算N写K说G几Q车F看Q雨H意V我J回J漏E报E死E进S些I喝H是I还O别I班H工R量U期Q过Q交U减U划S婆O认U点N水F停T价S
覅U|写S
覆M|实U|先T
见I|怪H面I了K没E我G|我L给F了I不U聊I再Q
观V|望Q
规M|则V矩J
视O|频J R|了C的T
觉M| B得W了I不S|不Q吗R了I呢U行T写S对T样T会Q
解P|一S|下V
触S| T
言H
譬M|如T
计M|合S|这V你F计S呢U来G
订M||了E
认M| Q了E再Q一T过F真H识I怂S|再W下P的I你J
讨M|论U
让M| W你R老R我L|的H问X你P中H下R看S想V算U太F给H不O买L定S对S好G多G送E点I写L
议O| Q
记N|得F了V下C Q过W着H牢D录P性H我K的Q写G住E完G到R|了P没T一Q我G上H过U买U单J帮I里U用V啊H不N组F号R这R是P数T有U字G先S名H包F等S重U起I
讲O| R讲S话D信E笑N要T的R究F|的U买V我S玩U用F个R听T㗎S
许P|买U|愿H
论M| T文C
设N
证M
评H
诉N|你T我H|不R
诊E
试O|发U打W下S试N没H机S算V过F|气D了F发S机U别U买E运H的S试U期F写Q过G记T单J
诚C
话O|里T算D就S再Q写S费D O短F|了Q再U算Q过U接J唔Q一H当S说I等T是O多G
询V
该I|买S中F下W不P我I L|了A下T得D我I个T
语M||别U了O错P
误S|触Y P点U发R|别Q
说N| Q话C的R我E说W了I一I着U吧T你F不N他Q别S换T过U今Q声F谢D呢U买K再R没I笑O下I|要Q等T再T行U写J别S样S好R谢F就H不O才S也D一Q消W退U买O天O说I呢T气G收T可T的N玩O动T又K已S号S取S都H没P下P家H而S是O笑F少Q清C停S得I上H钱I事Q数H出N书T几R真N次I中J吧L子Q
请K|你C问U客G勿W回F教R假E D帮K写E删T退U|个F了G下Q吃L对H饭H认V
读E
课I||了F
谁N|的Z买X写T要V不F发U|的V单W这U不E要W买P没K到F
谂Q|下U谂U
调N| H一U整U低R|下Q一T
谈Q| U
谓H
谢H|你E J了A啦F|你K谢F啦G哈E的F次G您G
谱P|吗T不S
豆C
象M| D
豫P| T了E|写F
買T| V
财F| F神G运I务U了G|爷G
败H| T
账I| J再U对H用U没G清D了I吧D号I上P结I就U记H|买T不S我J没H的S清H算G发J才S这V错G注G单N一F天G到G
货E| P|了C
贪M|心G
贫E
贴M|错R了E|的R
贵M|了P|了T要Q
贷F
费K||买V交H的F再S
贼E
资M|料U K|再S你I不V这N少F算P
赊I
赌P|了U U|的I输G不S
赔P|多P得H的O|少V多V的U变T单S写G我O起G说R吧E
赖M|账F G
赚E|了F多T不F|钱H就E
赛F||了F
赞G| F
赢J|的D了Q D点I过F一E都I|才V少T家G来G给H次F留C玩E回G吃F就P再R
走I| G了J起B不G一F错S开G路P势P啦F|不U了K步G回I开E
赶J|紧H上I明S得Q在D|车F就T发F的D报E盘H儿S你E再T封G
起L|算D了U结G来I飞D不R给H晚E|不O了O先U等S好E奖H天G
趁C||买F
超M|市D限V了T支W时R|就R的E
越J|不J来H|越K不S了Q
趟M||买V
跌C
跑K| C步D|的I天G呢F
跟M|了U你K这U着F风F|好E上R买I不L起G先Q气U婆N老R报S聊J你R认H发R哥G跟S定T呢S对R
路I|了H P回H滑J过I|堵G买V你E了K不K好O
跳M|过Y K广G
踢H
踩M|点F
蹭E||的H
身H| H体I|好G
躺F|着I
车J|呢E K牌E被E没H|买Q再V还C别U贵F错Q好F点H号H
转N|你A A了E账H发T来T运H给P好F错S到Q|再T你I别S下H一I不Q发B上D点E他V人T的O了L注F就I转G才T收H家R备G错Q写O好F查I给Q
轮M||了F我H
软M| C
轻E
辈F|子G
辑U
输K|了F赢D光S P到E就E给F错S的G得J|当E起C没E手T算E单P今T玩I的S裤F发U要H少P多Q个F
辛I|苦K
辞F|职G
辣D| I
辰G
边M|写U个T下H|这U了Q写U一G不K的G个S
迁G
过O|了S去G年K节J时V的O来H我R点U头F几P一P啊U数F奖S生H伐C你Q会Q再S|再R的T一I错C不R没H发I单Q去E问H点F记Q次P好I题H就R个I可F家I我R过H呢G手T息S日K遍H
运F|气F H|不P再U
近F||不O
返O|工B|先U喇D
还L|在T有F没O能S收W是K要J差U D你E来J记I买H想F欠I接S完G|买G不Q改X定P你G好O想T问W等R算T吗R这H商Q没O选S就Q别S个J呢I了O班D加U记D多G封E量P得J收F急S快G那J钱P睡G它C完Q再I撤U组C一Q来K上L打R虑T吃K靠G少H看P玩G样H饭H止E下J确R有I挑V豫Q跟T敢R子G单J面E归T先J凑Q犹P婆Q赶R注B字Q头O期S同S谈N起E信H
这M|条Z张Y单R样R种X期I几E些J次F点C不V注T一J天D边G回G把I料U组T个N就E笔T手H两J口G了K|对X了Q吗T写I不Q昨Z是R免Y别S行W再I着U消U得R中Q复X已S钱T收S废S问X你P先Q等T可S发P取T整V明U也E经R有N板V要K吧P赔U当V放T掉P上Q呀U晚I他U手J子Q么Q录U什T好I换S停P边R少N多N错J账S删S稳I式S哪U人Q大R样R注U成T认T参U能K说K啥T吃Q归R想P嘛R弟T婆F来L作P题S做T撤O结R工G为U新H以Q客G戏V用O懂T弃T找S稿R头N今H价J庄U登R拿S退L玩N加E通R划Q们N准J歇S群U改L赢U旧Q黄S差R关T另J记N啦S期J机H背G例R周S谱Q小N奖P空O重N规U教U戒P无Q啊R水U超S输O
进N|去P来G|去U
远F| F
迟M|到H啲R|了K
述U
迷M|糊S|发T的Q
迹G| G
追F|一D|单I
退S|了S掉X休D回U单U R我R你Q款S钱Q烧I一S伍E起U群F吗S|吧V我Q的G了K写I天E账I家E谢R回F赶E买I个H去J报I单O一I死E给T下P
送K|了D钱H|来G不R学F
选Q|的A U一W好U不U选S哪U错R|个R你T出T我T它E来P
透E
递G| F|去F
途G
逗M|你V F|玩S的S呢Q
通M|知W F|我B了G记F
速I
逸F| G
遍M| Q|的T
過M|咗D
道J| E|不T了S写S
遛D|弯H|了F
避U
那N|单U张W条Q天R么H就I个K再D是T|了Q是R的Q算U真D发S没Q要O那T有R号F吗G说Q雨F不O去V写R才T先P错U着K取U消S个L条R死G定S对R
邪B| E
邻I||吵F
郁F
都G|是J没H写F要H发E说H看I好H|我H买S用E心G点F来I中E下G要T这F算U的L查G
酌R
配R
酒H| C店C了F去F|了L写S好H喝H开F你F买H
酸I| C
醉M| E了I|的O
醒N|再R|了S再T不T说R
里M|了G写U坐E别U扣G买Q求F下Q|买S对U呢E不Q没Q单Q先O出G电G这O别R大F慢E客F例T子O再S错R水G行C好J静F
重O|了Z来Z复S发V J要D写O打T算V新N报Q单T|写U一N下Q份V来T不O人E给V报U算S过U这R是G你O
量M| O了F|了D再T量U的G
金J|额R了G再S|再T你F我Q改V来G买R定R着D了L先Q等T
针E
钉G
钓G|鱼E
钟L
钢D
钥F|匙G|了H
钱J|再S收B了I L退T才T等E够H少E在H已F下R就P写R晚G啊U也F先K还R给L到P被R明G不O别P你G回I跟E|写V你C不S买S就R再R才X单S的G下P一J到J子U撤U先O过I来G事A要I掉R取T转I消U我O钱G看F定R着J算R等R儿F改S里H付G是I吗K哈L对O声F退V吧Q好K上L唔P会I欠E光R放H出F花H走S账Q留U送I发O位J莫U经H个P
铁G| H
银M|码R|我I
链C
锅I| E
错Q|了S过A号Z人V J单Z咗Y吧Y不D名C误V地S怪G发T期R群Q就F一V的R咯T钱F数T金S价T|我H改V了O等S就E下U来O重S错S哈I吧F这I发S方S唔R子R额S哦F点J买K怪F数S打P删P心G
镜I| I
长K| B|了P
门K|口H J就F了Q|了L着G来H到U钱G
闪D|了D
问Q|问V下U T一Y的W题F这U候D就B清Q哈T了H多S为G好I价P他T个S|再W价X了F写F这R少U先V多T好F说F是H的J哈F就G收U上E么I公T大E为E楚P一K下N能P哪E要J吧G婆P吗Q什G借H行S
闲C|着F E
间M|了Q到G
闷K| C
闹M| K钟C着N|的T玩N
队H| E中G|呢H
防C
阳G||了J
阵M| V
阿L||写U了S肯T唔N一G来I
陈M| F那R
降M|温H|了G
限M||少U
院E| F|了P买S
除R|了T非V R|个U
险Q
陪M|跑H
隆F
随M|你T缘H|买G打V写R一R了G记V问S玩G发T
隔L||买Q这U的K再U群U
难I|受E选U得G过G|死G一F
雄E
雨A| D了H停I没J|好K去J买U点H没I
雪B|了F
零K|头C钱D Q|不F用G给I你H
雷F
雾B
需T
霉D| E
露F
靓D|仔G
静R
非M|要E|买F不H
靠G|谱O它D不T你I今H|了L谱S不S吗R晚H
面K|是G的L那P有T重R发Q报T子F这I|我G吃F条R算R的J过K了O写L单O都H改R这I子Q
鞋F| D
鞭F|炮F
音I| G|了Q打G别S错Q
页C
顶G
顺J|便F G延U|了R来H
须D
顾M| H
顿F
预Q|报F测T算H留T约U|不J了T
领M|奖X了F|的S
频J||的T
颗F
题N||吧F写G
额P|了Q度T改R够J|定S一S转E了N
颠M||了V
风K| H水F吹H大H
飞J|机E|了H
食E|咗F饭H
餐H| C|了H
饭G| E吃E了C局E|了J发Q得F
饮G|茶I
饱F|未F
饺D|子C
饼G| E
饿D| G死F
馆M|子G
首F
香J| A|好D开W
马I||封F
驾G|照G
骂G|人F我L|买Q
骑C
骗L||的V发Q
骨C|头H
高K|兴E考D铁F J手S了R峰H|了I一N信H
鱼B| D缸H|了F买S
鲤D
鸭F
鸽M|了V
麻J|烦K将L了H|你J再F先V点G删U改S划R别T对T没T来S
黄M|了R|了P
黑G
鼠C
齐K|了D|写T
齿F
龙C`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没打错|没发错|真买不是问问|这单没写过|新单不是旧单|不撤单|不退单|今晚的不是昨晚的|不要弄混了|明天再来找你买|别写错了|别记错了|别报错了|别写多了|别搞错了|金额别写错|金额写对|我想下|我再买|再买|再写|再下|重点买|截单|停收|等一下|仲想买|写住先|澳的|不加不减|你看下|乱买的|乱选的|留级了|撤销处分|不买多了|有人没|已入账|过咗数啦|结完再买|输了不玩了|等下再说话|这群不让发链接|手慢无|我不是故意的|你说巧不巧|我分几条发|可以可以|不上不下|不解释|不可思议|不要慌|不要怂|不止一次了|没胆量|换个姿势|不要写串行了|手套没摘 戳不准|过下瘾啫|我自己琢磨的 不听别人的|再吗|晚按|晒的萝卜干你要不要|下次再扯|老是这样 一买就空|侄子出的主意|要张回执|最终版 写|真系要买㗎 唔系讲笑|随手翻书翻出来的|消遣消遣|去年这时候还在深圳|算错了吧|金额|彩种|金额是|计划下|这一期再写|螃蟹买贵了|榴莲买错了没熟|下车了|情人节花太贵没买|说不买又买了|错了算我的|没敢买多|不知道能不能中|别手抖写错了|抓阄抓到的|不虚|朋友说不改了|不添了够了|庄家心情怎么样|不是误发真要买|不测试了正式下单|发出去就不改|这个不错买了|发誓这是最后一次|吸收昨天的教训|早知道昨天也买|把昨天输的记忆删掉|过过瘾|这期的|当天的|这单另算|这单要|中这单就退出江湖|取号机吐出来的|耍耍而已|别人都不买 我买|请按程序办理|唔該幫我寫低|已经transfer了|你再写错试试|八卦一下|号码期|引用|怎么给钱|只写'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '一开始想买|别人都买|书上写着|买不起|懒得写|舍不得|不值|赢了钱|赢了|输了|中了|没中|翻一番|加点|停|不好说|有点慌|怕输|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|信心不足|难取舍|香港上期|香港还是澳门|新澳还是老澳|玩笑|下周|万一|为啥有|上次 没中|我想调低|我先下车|没胆子|怯场了|以后吧|我爸会来报|我妈会打给你|没头绪|没方向|没思路|有希望吗|怪怪的|分不清了|看不清楚|全改了|降一点|复印件|猜一个|吹牛呢|愚人节快乐|开奖结果|看老婆脸色|别给我写上|不了|不是我的单|别跟我买|别两份|先撤了|万一有位就给我|先过个目|再联系|行不行老板|对吧老板|对的吧|晚了|没帮你写|金额没写吧|别跟我|冇落|好多钱|覅|换个号|撤|退|写错行|不|别|错|等|删|改|不包括最后一个|收够了|过了时间|晚了一步|晚了两分钟|封盘啦|刚封盘|刚封|先走流程|眼皮一直跳不敢买|标记一下|压一压|初选的|给指条路|帮我算下多少钱|你认为呢|有更好的吗|加不加|改不改|合伙的还没表态|别急 还在补充|别弄了|最近抓得严 停几天|你这上限低 我另找人|贪多嚼不烂 我筛一筛|不药了|别些了|bu yao le|bie xie|别xie了|孩子他妈收到风声了 赶紧撤|send多咗次|加错微信了 你是谁|帮我配一配|中不中嘞 恁说|八成会变|第度买咗喇|假装土豪|老单换新单 新单在路上|弗买哉|侬帮我拣好伐|女儿拿我手机学数数|真不好意思老是变来变去|别写我名下|下注前跟我说一声|今天还有位置吗|昨天输惨了 今天不来了|不是很有信心|写的时候叫我一声|我猜会开这个|一共多少钱能中|写多了|一百还是两百|同上|跟上次一样|输了多少|赔钱给我|结果呢|我哥买的|上次那个|我朋友买的|还是|或|不包括|少|账上有了|别认真|熬夜熬傻了发错|这期轮空|手上有油点歪了|家庭会议没通过|口袋空空有心无力|金盆洗手了|隔壁店收了|楼下小卖部收了|请转小周|酒后乱下单求放过|考考你|不可写|熊孩子干的|隔壁庄的客人报的|奇葩单子欣赏|神单欣赏|晒单|房东催租撤单|老婆投反对票|客人跑单了|恕不奉陪|另请高明|手快了求放过|手速过快导致的事故|请直接丢垃圾桶|帮我儿子补数学出的题|照搬教程的|私房钱被没收了泡汤|我家那口子直摇头|财政部长不批|扔垃圾桶吧|工友炫耀的 馋死我了|个仔玩我部机|费事喇 唔搞|仲要执|仲揀紧|同班兄弟倾紧|茶餐厅听返嚟嘅|写啊啦|打起耍的|不耍了 婆娘凶得很|早都整完了|婉拒了哈|清醒了 拜拜|拔草了|先进购物车|码住慢慢看|小红书看来的 真假|回忆杀|去年今日|昨晚开出来的赢家 恭喜|没成交|不下单就聊聊|中止|抖音刷到的|今天戒了|在哪下|看不懂|表情包上的字|老头子问昨天中了没|你别记 奶奶在跟孙子说话|奶奶就是学着说一遍|酒话 酒话|冒想好|朋友说稳赚 我不信|发差哩 系发分赖子个|俾我哥哥嘅 send錯|小孩玩我的电话|拖码写上|买波色|全中也写上|买大小|买单双|包尾也来|换|问|想|未|勿|剔|除|减|没|莫|甭|假|悔|慢|暂|待|消|试|范本|记错'
