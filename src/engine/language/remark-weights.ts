// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` K|等Q老J今I忘V一H就G在G买H中Q再H小H我K帮I退Q改Q撤R假U钱K写J转P能R要P待W取T跟I食A路F把V来I昨N零D别L教V前P删R不L漏U太T那I少P阿J试Q上N如R样Y已Q超V想O练W请K单J测U听O照G换O减T确F输K划U每G最J迟X天J选W也H跑D对J踩C哈K你N总J趁E给J账H哦D暂Q当P哪R去P必E价Q整I让P做Q安D合J拜H得T然C点S图G家K孩I拉U作P电I误Q有N祝E马F玩H兄H落J希C热I怕O俺K串V赚E过O骗U绝D怎Q补F网L纯V她K查H推T包H突W原U仅U放Q很E木D错N勿Q咋R坐G吹T未U脑S举U余G咪W主F字L月K纠Q搁U困H半R才F出L备P多N讲S重N旧Q期F限U轮F扫E大K替H第J各H只P抢F特H牛E忙H晓C心N醒H饿L调S停Q晚O慢Q赶K除T知D关O格Q同O身F莫O微L挑R扣C见S腰F分J外L美B缓Q麻L菜H沾F示V注G口R文J终I贵S清Q拿J若V犹O明K这N门H免J容S守H祖F冲G两F扯T谢O剔T懂D运S登F按J留P吉G饭E佛H速D追I耍F借H回L雨J代E弄Q喜D烦I奖G搏G越K闭E行K赢O绿G快K占U以K甭P双L衣H干G现K模P涂U非J累H男H预Q谁O急K可N满P嘴O剩J下L啥R咳F稍J成I姐L苦G抹T凭G仔F更U畀F喂G妥E信K爱H纸V嘿H支G找O眼O瓜F晕I共G风K结J挂P靓F传S砍Q鸡E存P婚G爬H报K摸F学R覅T白O咨R寻O货I嗓G相J灵T甲F赌G问O菩G历T巴F拼H手N脚G话G付L油H勾U元K会P刹ToH便S反L硬E订F米G或S全K穷K类S锅G嗨E激J论F哇G其J肯H您K直K条I么F年L站H驾E悔T戒P导J龙H活F澳J归V汗F搭G净T灯G工N早K体J朋K三P贼H灰H保P涯O高I鱼H怂U旺G陪F号N客L被O凑K健F跳O许E步E翻N恁O和P沙F服L资T佢S羊G省O邻K博H黄O气O舍O核L申T撕R偷F板G的I杠G费R像P嗦E捡H忍T车L歇P背H切D段I师H譬RsU碰K混S帅H计L比I地K左T
cM||nY
iM||iK
kJ
mM|oE
pO
qC
rQ
sM| G|dU
vD
yL
㗎Q|喇T O
一L|单D起F回B半Q期T下L天G直G遍Q把H点P个N圈F大H杯C边T手F身H路F年F整G堆G早Q次L顿H块H切E份P分F宿F笔D注O定K声K夜H看J停N辈H样J搏H|说S先V等S就Q了Q不Q一H我O再P儿E谢E行Q去U想P吃D算K没P下P掉T要Q这N结F昨T吗F来L还S买L午D眼F它G清F的J少J定K钱P过L停G好O也D老J删T你N大J吧L单P饭I出O在K完F撤T写L事C车G真S发O着L转I数J重O零U错Q能P
万M||这U就T了G呢E
三K|注B缺A|了J
上M| J好D个T面Q回S这G去S一R班H有R吧D学D不H吃G周R别E再R转G我J线F到J抄S的Q课F呢E都J说R给I账R过R|的P差C买R单Q写S那Q上I到R重U有T说H转H谢D你K条T呢G是P次G得G复V月Q气H行F错G老H空E发K还I完G定V事D去S听D掉P张S报Q赢G心G也G钱N晚G真I学H算I今G回K旧P都J退P看K过O别N用F喝I我O拜T后F记Q经T悔H来O出P下K天J个N又H奖J就O
下N|期Z面C班E先Y过X了R雨G不U次Q的Q回W单K昨X转G别V棋D雪G去F吗P要U发S是F数D楼E来K价S账D等S对Q金Q午J行T说T厨G还I课H车S赔Q线G给J写S改R怎R|再R写Q吧U买P期Q别Q给J你Q单H来Q对T的O先Q没P重U才U转H定R等P雨G子H路F不N这Q月Q条P小D带F上R那P面F是Q雪G真L发J确P赶H想T算P老J错R讲U晚P几I呢H哈R删R点J在T过N谢F要K查U退T撤R玩P话J见Q多O头G额S饭R快H次Q准L
不O|买Z要S是S对V错A写T收W下U算T多B改A中G跟V一U准U说B同V怕B撤A管A会H来V变A作T住C O用K让R差B理A好O玩R退B够R敢P停A接U赌U确S到K取A及P必V聊F如H听C给Q定R清O欠F服F掉B放F赖C等D着L动I见G完E了N进U信L容F太Q划S报R碰W后E参X讲D睡I知Q拖E行N入U整S少G宜T足Q热E反E重D起J回I认R贪E换I沾T小S稳S吉Q肯Q凑W犹F爱P干U休D做Q记P安V怪I成P像G晓Q纠E冷I|了Q要S这Q看E买Q字A就J错F算U又E多F回E定U个P下R问F今T忘E数V话F喝C再I笑A吗E吧I人G它B复C啦T撤U上G酒F收U家H以U去S悔A漏C消F班F给P呢Q机E也Q改I晚J昨E价B是K大F报R能H全U戒D录X注T管S走E来K劲S试D紧E怕F取S思L扰C重L认F财E天L登V输H己J快F记P急H点R少J用F易E还P直H电J赶F账R催B婆I命F中I路E熬F啊O咯U睡L不L新Q换I打K板Q早D过J敢S说I在K脸F娃F赌I减K雨I告E先Q照G听J火F息G遍R小G夜H豫G自I明J吵F好N样L网D音J楚R怎H床F金Q诉E条R便K邪G慢K请H辣G哭H花F信J外G出L释J语L弃H测H误D嘴D做H运E封E空H偷H写O着K名J带G骂I额Q哒T感H啥S见F乐F惯J哈L梦I准H群G
与G
丑E| I
专D||的H
且U
世C
业D| F|写G上U
东M||西G
丢M|了J
两M|组A注E个R单F句F次Q|一R人G不Q要V算T再T等T
个M|要X价T吗W样V怎U好Q L能V电G位U的W字G大E中V一F赔T心F是P你S数S零R就R也G意T先U格S换S都I记U错T已R热E算T手G号N头H地K作R别Q|等V再R买H写Q好S吗R不Q算S要Q是U么X子Q头J出T对S情E问V我N都F行P你N还F掉R天N方R利E人G见S没L意Q认W定O多P奖G整R梦G下N笑P呢S得Q报I友F式U废Q录T吧P怎T价R工H了L哦S样K就N记S息G试H先L挑T结I去Q完Q换N
中K|就D没U一G我J的O也R吗P过O|单W我I了K你H好G少T气G写V多Q的I算H看U婆E赔U喝G能R叫E老E才R给K这Q有S就J要O次H没P哈E收G退F回F先H买P份H到G群F客F开G红I账H玩H诉G也Q那Q呢I车E子I心G去H起F个N吃N醒F理E着I下Q会P戒I说R家H续I告G继I放G谢F包K分F今T别H大K笑I
串S|了U|了P
临M||变T
为O|准T什G|这F么G不U
主M|意R|了R的P买N
举O|例X个R|例T子T
久B|没D了E|了F中I
么N|买U算V晚B下X看V赔T写Q意T整T么F还I玩Q个S|法T没I得S算R吗J么E说S的N等R买G行R错T能H收R少O对P
义H
之M|前N|我T过S问R
乐M
九H
也M|想C来S给E许U是F行R认F在G|一F你F了J个J我J试F下E不P点O这L来G多J中H买J
习K|惯D|了E
乡I| E|我R
书J||的I
买N|了T过Z点A O个B不Q码B这K的K吗R房G着E它H定B啦U少H没Q啥S啊S车D买D什S上F太G错H要R包G|好V吗T行U算V点F单E个O再V么Q定T去G别O看U钱R几F中Q你N一L问G真Q玩F心G呢S给T输U发J票E开G下S鞋D那R次D注E是R成S说Q翻W悔I跑V没N怕T买L嘛V得L我O还O掉P先Q以S冇U哭H子H适T傻V后H太S想J多L气S哈O起N现V份S话V小R鱼H骂G家P
乱T|发R按P打V点U F写Q跳U揿U买F了T戳U|的R别P重R
了L|再T就F个G吧R半C好E N我J撤X你F啊C没P要G取W乱T退T写K刚D老H回C删R新G下G大C开F嘛U喊E别O也G才Q去G钱P点I赶G字D气G换E的O来J两P几P三J给G上H高G单S买L哈K打L收P带H忘J直G十F有I找G先I赔S在I真F想R条G睡I心J|别V要U不Q再T等S是T单P年E着H写O重S撤R好I天J个N没Q买O上H掉T大H算P退T来K客F家H车J班E事D月C信G谢S了O删T晚H想G今R字K又C钱O包I手J可E加T的L喝G停T认I请S心J服F几I哭E账E睡G发L兴G号Q存G机F以D样H下N整U能I完R死H吧L换H留J划S敢S里E帮Q结H用J觉F电G吃I圈F子K全Q看J补R哈I当S人N减S接H一K啥U洗D板K午D果G花G笑F取J松I头L成Q安F码I免S白T差G走G太E霉G肉G酒H才L声I题G难L话L啊S衣G清O图H空J动I中J微H时E疼I些J麻G费G们G茶I票G喜H忙I莫O交I冲U球E百F注Q进S告H醒H张R休F聊G少P梦G知K昨R息G玩O谁S旺I快Q油F卖F先L房D慢I
事J| K就E的G干J|了S单F清G开G
二J|选S胎D|一W
于B||了F
亏I|你H不S了E
些M| L
交M|给Q警C|买S去S
亮F| F
亲E| I
人L| H家U了O吗B买Q在I写P退U品B太F发P下R这R没K好G跟T哋U多I呢F不P|了S我J再V好G没R问U你Q看R的O改U点E单N是Q气D他T写N说J样P让R要G孩F作R回S这O找O么P定Q张Q才Q价R难G都G唔Q付S
什M||候H好T
仅U|供S
今K|天L晚L年F期G|不S单B了Q中A的H点H再H玩R这I个I早G好N运G手R睡F财K忙F事E多K停V几B写K它D开P些F必E免U收Q什V冷H看P翻G在F来O一P算Q门F是J唔U得G特G晚G加G旺G天P明S换H高G战X大G报G还Q请J赌U啥V没Q等H吧R吗R生J会F怎G客R气K面G样H才S堵F
介I|绍E意D
从M|不B来G|回F扣G上R来O
仔K|细E D乱R|点H才S
他M|写S买G又S没N也F要K K在H自W|不T这T买R再S的Q先R要J个S话T没R报R钱Q单V改U我J了O多T才S说Q上H跟Q悔S就U等P问R
付F|宝F C过E|写T了I你G少E钱P算T
代J
以L|下F后O不T前N这R上I为T我S J|买Y吗S为V准T个F的T我G再T了J都J老S一J写J那I发Q
们I| F|不S
仲M|未U有F|唔W
件N|衣G|服F
价R| P钱P格W不U再R了K涨H|写J错V谈S了H没P下I少R
任M
份P| N就S|行S别Q
企M| C
伍F
伐T
休K|了F E|发F
众V
优M||买S
伙M||了T没V
会L|不X买U转G议H再Q改S太S赖H抽E重S员G叫F发H出R使U看F喝G付G|的E了G会U吗V钱E不V账E错W说S买R打F我P到G多P去H话F音J发O看I点H给P太R消E别P定R转I悔E接F
伞C| F
伤E|了J
伯F
估V
位M| P|了H我R
住M| Q了I院K|不R写S别T看T
佑D| E我H
体J|好I H
余I|额D的V|写T扣I
佛H|系G
作Q|废R数S业F准T剧S罢R|了L哈S
你L|看T J好A那E说Q了G觉U钱C写Q帮S先R确U忙C收R不H发I定R在I多D吃F准T的K一I家I懂C就E转H慢H话W敢V这L核T参Q们N真H也H给Q意S信T人H老K睡F接X替U太E答R送I喇E对R带G聊G随V赔G放G留L感Q玩P吧H呢S可J媳J瞧S做Q妈E听P报P要O儿G回I等O|买S好G饭E写P不K这P过Q定V没J钱F给R里H慢B真G算Q样O就Q单Q天H大F还H我O个N先S完E忘F上Q一K主V他R错J选T才R气J快F的L喜G酒I包F楚T报U收O别N觉T字F音F再Q种S心J价S最G休E起J啦R都H经T了K喝H多N忙J呢Q本G急I跟S门F下L次J便U以Q哪I孩I玩I记P道F该T睡F小F在L菜G班F眼T少H雨I条H款G死F找S见O懂J接S删T妇J友F息I累F啥C刚G水F醒G杯H几O够E像H你L婆L么N谱D账L实G傻G录S挑Q瞅R生H体G关S修H人K跑H
佢Q| P
佬G
使M|写U C|啦F
例S|子Z
侬J|好E
便J|宜S买C帮G打S说T发S问T G|写U就U不R话I几I
保J|佑C留U证Q重G险E|一D
信K| R号H你F转I心U得E用K它F儿R|去H的Q我T差J你H还D中F有C一I满F
修I|改V好G G车J
俺K|也F没U来F不R再S|不U了R要S写S问T来H
倍V| W儿D
倒M|霉F垃F|圾F
候L| S一E|知T
借H|到U我J|钱T的E还G到R写S
值M|班G|买W了I
倾M| E
假M|了C如P单X设U|买W了G写T多P这N班F别R样R
偏D
做M|饭G个U的E不U人E|的I了F好I子R记R
停Q|一U电F T水A不B了O车F手U下R买W好F停S|来H别R的D发F买G单O期S停Q下H一G位E再N
健D|身G
偷G|发F
傅M|说S
催D|你F|了I
傻M| I|买S
像M|这V写S|了R写U样Q发R过U一Q
儿K|子K再U个K买Q|了Q写S再S单T得F说G的O钱J考G个O这Q高E别S会G给O生G儿K送E好K看S没Q选I
元J
兄J
充M|电J|器G电H
先P|别Z不Y停Y等Z问X写E放W R看U去D这B发G算Z留V欠F买G空X报J压U把F忙C赊A帮I来C莫T搁T下E讲W垫D上F收F吃G占R谢F开F好V存N告S睡J试U想T缓R核S录E说O对S喝G|了F不T要V价V动V上G个H算S看Q下P样D的H没U单J说H记P再K定R着P报Q等S急Q么I落U去I清V起U少R给K些F认T好O想R登S写N聊I期Q笔R对S唔Q一N为D录Q诉T听S赔T里T多J试U楚R吗G停Q交P公T先H过K虑S打R消U昨R来K放T吧J澡J天O明J慌S在U孩K水G半Q玩R呢I数Q
光M|了P F|买U写R
免O|了Y写W G|啦T免U
兑V
兜R
入P
全L|部I家G P|单F重S这E的H等S
公J|交E说H的H了G司G|的G了H人F同U定Q再Q又C才R先R报T过P
六Q| U
共I|单F
关K|了V门J照H系J|了P
兴L| C趣W
其J|中W他G|不V要X个U一V了F
具L
典E
养H||了E
内H|存B部U
冇M| E写U事H话U定S讲T|过S
再P|定Z看Z说R下T写Q决T想W等V不G来H讲X聊C输E补D考T议V告R确R加H核V挑T转C发Q见F选T要D通S买N商U帮K琢S报R谈R也P过G玩Q追I跟N战J斟S问N|定X了G个G下Q吧U遍U就I你Q认S对T想R诉R虑V也G号U量U老J两G我L些F的I选U写J等R话G注D说T急T吃F天Q算Q知S多J别I饭I磨T组G喝H准R看P问T谢H面J行H酌T错E睡G
冒L|了G C好G想U险V|没G的S
写N|了Z P吧C过T不W法X的Q完E上J到R没X好I低C漏E重U给V啊S单G我K错L吗R等Q咗S点S得J对J之T今E就J哪T少F呀T字I快H你K行U反S喇T住K啦I个K|没W了Q算U下H字D这G吗S单H不Q玩Y写P哦C改U发F前Q等S重T次T回F那O样R要R说R的O哈J还R半T着R来O心I得R告F㗎S号R清L未V个O完G买S期R什V懂T图E楚I份R你N确G张O截E真H啊P封E唔O些G打H当U么R哒T掉P定T子O诉G给K让T名J天L联G啥P有N讨C细H吧K喇R
军C
农F
冤D
冬E
冰E|箱J
冲M|动T L|了O
决T|心P W|了C个N
况T| R
冷G| E静W不F得G|下S买T
冻I||了K
净O
准M|了C O信T时G买T|了F不S先Q下P出E个T
凉E| G
减Q|肥A点V一T半T|个V点S
凑M|的A够W个E齐P|写S的E再T了R齐Y
几N|多S块X折V年E倍R注S天R|再U要U中E不O没J的P好Q点T了K人F上E家G来S玩G先U钱N
凭M|感G|觉G
出L|门J来O去N粮F吗S|买S再P个U没I单N要Q给T看Q下Q别Q
分I| I析V开D你G两F别E了D|了Q写G不U你G再S等R
切L
划P|掉W算U了W|吧R了E买S这T
刚I|从A下G出C回F才K醒E睡F到H那R充G加H没E过C看J上F学F换H报R忙F|完I过R了P会D就X我S工E到I写R错O信F车F的O报Q去L家F买R老G见K忙F开H婆H把F机I算S单J睡I出K香G还F
初R|步V|不G再T
删R| X了N掉N一S的V我F|个R片H好D
利H|息B Q
别M|写X忘A记W家X漏A笑A人P下S重V买S管U算V动U收W嫌F不A入W理S介C让D信T报U睡E登U等F走E录T少B整S处S给O个W关C告F封E帮V停C当Q怕E忙U熬H劝F交T听S乱D开H把G急P说G见D改D太H取F放E慌G催G跑F吵I R声E犹G照T担J磨D搞J错I|错A的Q上T就B单R了K这Q漏A太A去S买Q少E记S进U哈F真Q账V弃D气E不I个Q人H你I意F给G婆G为F一I心F笑D中H老H啊K盘B玩C忘D输E说J撤D下O到E门F来O手G它S头I消D混E睡G话J开F交S丢D路G诉G好H复N会H看I夜F见D班F豫H钱L里H图I穷G遍Q别K都I有I当F累I定R们D问P走I喝P过H行E家F用T录R改H也L马G直K本T哦K听P差F昨F
到J|家E了I回B没D的S明V手R钱S L半F吗F时S头D位G请F发V点F底K再T不G吐G说E下P扣F这O喊F一J账N傻F|再Z期W天T的T软D要S吗E单Q都G才P钱G不P来S夜H心F回G人D写O先O候S别S点F个L认Q好P机V是Q谢F发P里S子F确Q有K去Q家Q算P头H间H车F送T上L哈T说N话I到G还Q
制Q|错R|了T
刷J
刹V|车T
刻E
前N|天V的R先R任C我R|我T买Q个H张W下T的O认T要P了P是U单Q过O话V账H上I作U问T清G
剔U
剧G
剩K|的F多G|少H再S
剪M|头F|发D
力D
劝M||了R买I
办M| S法H事E
功L
加J|油E班J你D的F点T倍S上G这G|单H买S了Q一P的H点T再S钱E
务H
动L|了J|不P单S发R
劲F
劳K| G
势M| S
勾S
勿U|写U买T要O忘D|了T
包L| I了I涵F再U的G|不P了J你H买Q子F也S
化B
北F
匙E
区J
医H|院E
十G|年H一G|了H
千F
午L|好E F睡G|了S过S
半N| S天D夜C就U场E年F|没T才F的J
单N|退W先U位D你O啦D取S撤U子P中S身C来D怎Q还S写F重U别Q免T已T没P了P给K有R买E车E作S输U归T谁R看G不L明S前S吗Q的K换R昨Q停R号F好H要L|了Q要U别P钱V吗Q么S没P消Q先T买W我J不N给Q那W的K错S废S问S这H算H价T掉V等O接V你L谁S看K慢F停I还T今G李T多N是H天H败U板J赔R有R样O楚I弟S嫌I删S人R到K新T
卖M| P|买W再S的I钱L没E来G
南D
博F|一G
占T|个S着U
卡I|点D J|发R
卦Q|了T T
卷E
卸F
历M|了U史U|单R
厉G|害G
压O|着W岁J一V哨D|钱J
厕M|所J|发E
原O||买U
厨H
去J|掉Z了I年V接D的W钓E L看G别U哪F忙E问S打G医K洗L澳D旅I|写S你I玩B别U了L鱼E的R发G孩I再S游I钱H澡F家T吧O等T院I行F单Q人G买S下Q一P吗T
参V|考X详S与H
又H|来A是A发X涨F没D被C要I不T买D加F输P说S|了K不Q中L我K想Q要R来I钱I一P
叉U
及K|就U时F|别R写P
友M|问U D劝V来F想U拿S也H|的Q不U问U来S了P截W点F单J给S机S先P手S再T好F写J买I
反R|了R悔Q正G|了S写F要T
发M|错Z财A的Q过X我F给P出Q个E送S话U票C着W单E重T烧J早T晚D岔T型F语K图H朋H达G|的W这U了P对W子W玩W不P遍V老S次R财E人P单G是I一O错T撤T发L样S买N你O回S旧S删S等P写L当S钱F算R音J理T结F账O心L少G两T才R期R点J今F友O方Q包J圈H
叔J| C
取N|消R|了I吧R的H取T会E消U吗T钱G
受I| F累G
变O|卦X|写I
口M|水G气F了S一V嗨U罩B饭G袋R|不J又E开H
古T
另M|外H一T|个S的U再G单G家V
只M|是Z算T买G留P能H打R看S|一W面Y前W这C的V两U个Q聊S第S问S单I别U份V上P半S后S
叫M|你Q我L G|的F你E别Q一T单V去I
可J|能Q别G不Q以O|了G吗Q我I要R买P等S下Q这T就V的G会T没T换T忘F不P以R个T错P写L欠W
台M|风G词X|了G
叶G||了I
号L|的S N不H还S|对W发V要X写U定R改U等W了O再S样R我J重R别R选S
司I
吂S
吃F|了G过C饱I啥D饭O点G火E辣G的F完R得T肉I什G|没G了L一J不Q么K面G有H呢F吗I得K写O嘛E
各L||好F
合K|适V同E伙P|人W合U计T下G说S就S
吉I| G|了S
同N|一Y意Q学D行X事K|买K了J就S一H单Q发R讲F说R再S给T
名G| B额T|的S
后P|天S再Q R一K面N|要X的R写Q不P发S定U买Q了P先R点F死H分H掉S个O
吐H| G
吓M|死H|的W
吗P| P这S老P|板S
吧M|不P哈D老R|哈E不O看U
听O|我T听X见C一T到I P错Q人N着E|先W说R不R下T了I老Q我L再T买L话G吗I清I发H知T你L讲S点G要I的N排U别Q
吵H|死D J得I|了J我D
吸E
吹O|的U
呀K| I|错T了Q
告M||你U不R写Q要R
呗G| J
员M| G|我P了J的Q
呢N| J张U单V别V种S啲D|了G手E唔U㗎T别S买S上H一J是U的H日S
周N|的X买U|再T了E的O单S
味A| G道I
呵F| G
呷C
呼B
命F||不T
咁M|多C买U写U样U|得U啦I
咋Q|个W S|呢G
和M| E|一S
咖M|啡E
咗N|佢Y P成D㗎R|唔Y好P我I买V未J
咦M||不R
咧S
咨T|询T
咩M| U
咪Q
咬F
咱G
咳E
咸D
哇G
哈L|哈I K呢F|买S不Q
哋U
响I| J
哎M||发R了N错S
哑I
哟M| H
哥J| G的G在H好G|好E一D了O的N不J
哦I
哩M| T
哪O|个W F买Q|好O的O写R没R
哭D| D了J
唔Q|要Z买Z该B啱W落X算W好Q收R系P写U会E玩V|喇U买V呢U落T住P你R好T唔Q咗F晒E我K写L意I
唬T||的T
唱B||了G
商P|量Q|了F再T下R一R
啊L| L|了S你R
啥M|好R意T买F时I|思T的F候I
啦L| L老Q|好T唔R
啰H|嗦H
啱S| S唔R啱E|啱R
啲M|先T
喂D| H
善E
喇N||唔R
喊M|你T我L|写P了T莫R
喘M||气I
喜F|气G事G欢H L
喝G|酒E了C E口E一I高Q|的V杯E酒J发V了O水H呢F点H茶I乱Q汤G不Q回G着G要G来E
單T
喷D
喽G| E
嗓H|子G|了I
嗦G
嗰S|张T
嘅R| Q|下T
嘎K|嘎E
嘞I
嘿G| F嘿G
噢G| G
器M||了E
噶R
嚟I
四M| C
回L|家D Q个A本E你P老H去O话Q一H事U的S再R头O|再V别S下F定T说V行J转E了K一J的J我J当R写I单R钱I是R话J家H到H饭H才T好J打R
园J
困K| D
图L|个G片H|的D着U写S就I乐A我K
圆E| F
圈M| F
在K|家A吗A F忙F别O想S不L吃I跟S选T考R买R开I本F|买S下S呢F班D过R在H单O别R门F定U空G账S的P老G能R一H着O口H结V还T场I偷G会I么S车I才R说L再Q队G
地J| D方Q里J址F|给F上E
场M|再S H|了J
址F
坏F|了E
坐F|着G G等J
坑M| R
型G
垫C|着F
埋J
城G
堆G
堵G|在F E车K|上F
填Q
墨F
壁M|群U|我O
壮E
声J|音K点H张E|不R
壳M|子U|的T
处M|理T|了S
备R|注G份V用V忘W选V下T|的Q了J别Q我G
复P|了X K盘V你U制Q|了S别S单O
夕H
外G|卖H再H地R婆G加G|了J一H到I来G
多K|少T J个C了K年G谢H说G转F打S给F钱T余V发U买G一I亏G穿F来E写N关H次G|一S再Q要T退E转G想R等Q买R点P掉R先Q零T写Q减U不I意I了Q少H当G吃G注U用I你H样T子G照H呢Q好O都F错R删S能U我L号T思G合R问R起U家H次J这Q
夜I| B宵E了I|你E得E了Q来F子F
够K|就S P先S|买W写U我F吧U不O
大K|家O概U K学G吉E胆C哥G雨H神X早G吗T佬I小U伯G|买U了F一J这T都O样O头F子K是U看P上I来J出H还S你Q
天K|天B Q的P没K不Q要H好F那O见C补D了G换E喝F回E已V买Q早D气J别U结E漏R我I再N放I差J说H生K意F听E欠G停R就P转H吧U又L这N都I心O去I冷G写O也E|家D今H下T你K吃C了K多G得J再S天J去I单P班G都I钱K点J的O雨E假D地B才T没J号S热F老E大E账J心K是K一J喝J这O球E出K儿G死I眼E过N我K对I中I赶F路C菜F忙E人J还H么K两E试E重F赢F见I生G吧Q温I又J晴R早P赌T空H睡H茶H该F报G觉G怎I张Q水E谢F请G步G疼G节F复Q啥I酒G几E加I整T火J惨R真I份R晚L哈P工H发O情P肿J听I写N婆I啊G资G成F服I财L
太M|阳D吵F多Q对S|好F点T写T一U先U减R过D定S我J晒G
夫H
失M|眠E
头K|发B了E像E给E先T再P还J一H大G疼K晕J|写U的R收U买I给P算T了L没R咗U钱H能F换F着G一H
奇M|迹F
奖K|金I没B等J|买W单X了H的T这S再R看P都F我H睡G叫H谢J
套J| G
女J|儿K E|的G玩W上F
奶K|茶G|了J点I
她L|不V的G|不Q要H
好J|久B再W像U运B了J写U几C吃G不S消D呢U看I意L热C累F落T老G好B冷G呀F彩F买U攰G吧F的J没S钱F困H比U慢G梦I点J价Q纠T就O兆F玩I说J听E大E它J|你P一R再R声C我I给F息C才F就H住R头G钱P中H重W下P是T思K年H又Q算H要J行H来L等Q不K上H这Q样S啦F别Q见K过I哈J说K晚H刚E字I能F得J少R错N板I慢F
如N|果S X下F何T说S意F|买T写T这O就O没R多R有G封Q你G还T一G钱Q天S
妇M||了P
妈L|说G H买F的G|不U我I你S退S了N给T
妥I
妹L
姐I|好F
姑F
姨G| E
姿M|势C
娃H| D乱T|的T
娘M| H不S帮I|的G我H了N得T个H好G
娶C
婆M|了C P的I买D不O娘R问I唔T管G生N要J|不T算W买I说G等Q着G日I了L撤T个K给N再R家G天I多I报S回Q道I这I批S别Q在I换T退T写J点J看F得R让Q行Q
婚H| I了F|来H
婶B| D
媳M||了P
嫂J| E|好E
嫌D|弃G
子J|放D都E乱Q来G好C先R的O多H学E考J买I真F哑F在F又F呢I而R|你J买R别R了P这Q好G吗G先T写P回G看N给K单S再N撤V等P消U完C楚F让S也F多F死I手K喜H能K着K就Q日I有N吃F不O用H开H又F都G心O字Q已R生H
字K|慢D都H写I L错S丑J难F|得D好D点F了O一U你H见H谅E笑H等S慢J对R单R看J
存Q|档U个R|了C
孙I|子G|玩T不T
学L|了D会C费I不E|的V买R来G了J好E写T会G到G交G
孩M|子K|的T发R手S放G个E学N要J问G来I
它J|了J|买D
守B
安J|心E慰E逸H静D排J|的S
完K|了H这J我G呢U就S再N字R告S|定U一F再P写S发S决Q个F就G诉T说S别R睡I声G也J报H下L钱R来L我L行I聊E上F这R回I期Q觉I
定M| W了D要I的E中E吧T不S|再Y你S不H要U就D了I来P吗T写K先P等S算S告R诉Q个N中F呢S
宜P|点S|买S
宝I|子G
实M| O
审R|一T|下R
客J|气C人L服D了G|没U的J话Q消S别Q问S买J
宣M| V
害M||不G
宵I
家L| I写V买R好D都S娃G说R门G不I老J一F孩F|的N着E了O再T来H中X都D没R上K你K电G收W吗F写O看R不P事R单Q又E商T回T饭G过R孩D忙F量R口S先Q别P子K米G人J一I确P在J好J去I到G
容S|易G我W
宽E
宿H
寄M||了F
密D|码E F
富C| G
察Q
对N|吗Y不T O劲S完T过I好R就F的J对J伐U着D账O吧R|对P起E单T数C我O用U改S了J要U说E晚B你I先S不O吗S中G一H号T发N买I
寻R||寻U
导K
寿D
封M|就S|就V不S前H快H算U没L再S吗I有F啊F
将G
小K|钱D孩O玩E单E美S了E声F子I意F周S|不Q的O了R写R一G按V去U思G大F这O看U你T个S玩R怡H行E候G多F
少M|了H来B打V O好U少D喝H再T吃H说D赔T算R不H|等U了I转E号W一P说Q点Q定R这I没H着T要R想U适S个Q呢T问S
就K|这A别S好R发H算R取W当S它D写P问R来G是L要H睡H我E想I中K收G下Q怕E撤T到H开I后V恁G戒H信D没H咁F一I给K唔T起E|个H这H要S样F点G它H些I多H今B问U你J别Q没O了L口F不N么J几G下O是R退V心G玩G气S倒V价I子H信D死T就N单I晚K那Q钱Q说Q看P
尾N|数W款E了F
局C
居K||这S
屋D|里H|了G
屏M||了K
山D| H
岁H|钱J|了G
岔W|了T
岗E| F
岸G
崽E
工G| E资J作G地H人E|了O这T就T一G不T再S家F还F天H买Q结F说P你H工G才P少F下N
巧F| F
差K|一I点N H钱H|忘B买T没R中G赶F过E写T这R不T上I补I封D再O睡F
己M|发V记T的G看S选E留Q买D去R K|买S了R着R去R报T用S
已P| R下U经N付D写T录U转F|单U买S记V报V写N看E上U盘V的S止V下P好Q车Q录T
巴I|适F
市H||了G
帅E| H
师M||不Q说S再R了J上E
希F
带G|的F伞I|你G
席F| G
帮L|写C手F我O看S|写H买D记D的I报C了U对W看S点D下I问Q吗E不Q上K删U掉S改V录D撤U退T查W消T取T多L整D收G换U你S定S追F加F搞E号T落G选R再J打L垫G过U核S没O想Q意W登H个O哈F得R行I到S押F以G弄H
常G| F
幕P|碎I|了F
干H| I|呢E
平J|安G时D特V
年H|了F回E好F货G底D的P轻I终K|好G来E家F它F这P过G买T人F大F单P多H还E的R回G写R
幸M|运G
广E
庆K|祝F
床B| E了G
序F
库B
应M|该P|写U买S
底M|了D P单G要U|不S买W
店H||了Q写T呢E意H生I
庙M||求G
废P| Z话C纸T
度M| I
延Q|后U
建M|议W
开I|心F奖I过V车L会J玩O张G门E了O错T什H这T开G|看E我J一I再Q说U的P定Q好G个P么E张G不J都G买R会F笑Q吗R真G点H写Q车J这Q吉I开H睡I你J行G要G钱S出S了O人I叫H
弃T|了S
弄K|一C错R|个I
式O| R的S|样S
弟M||了S你S这S我R的S不R来F忙G
张N|的U了D你R单P是R写T作R我R不Q|了Q不Q的N写Q阿T是P上T没S边T
弯G
弹T
强G
归K|老V一T
当Q|真V没U我U单T E了E|没X发Q到S这S就T看R的K有N过R费E个U吧R
录M|过V不V错F|一H发S
彩K|的U头I
影C
待T|定T|再U认T
很G| L久G
徐S
得J|真E要G行V对T少C过C唔U闲D K很K给G改W呢S嘞E买R像E早D事G下R太E快H劲F钱P说G帮H啦F头J好P手F|了S上C写P别S你I先V过R点F哈I对S等V我O再Q来S儿G没Q一J问T嘛R改R买R疼I就N谱E多G这Q退Q见F快I起Q要Q划S
微I|信H|转I
德E
心J| K态F思V里N买E意E就G写I吧E情N脏E|不R了O撤W没T的R下Q买J再S发S事F点H错G吧R有E上O会G
必M|中A须E
忘H|记H删U|上I不Q我K过S哈H忘E删V买P谢F别N写O昨P钱H今J改T
忙H| I吗E死E吧D不G写Q|呢F上H行I再Q忙G你P
快I|写A点D H递G封E到G过G撤S啲E删U了V|写K了H盘F哈E要H上H回R机G掉T到G
念I||你S
忽R|略V
怀K|疑H
态I
怂M|了W|不I
怎N|样T|算W的Q写Q不E赔S看S还J没J玩Q啊R办R法R
怕M|亏T L你H晚F|就D写G别R先L不R买H发K上J错Q等P重R
思M| O一E|了Q不U错S下H想T晚H
怡H|情H
急L| I着P死E写S|慢E等S别R定Q一F急F录S回G
性E| F
怪K|你D G|了G
总H|数J算G|了K上Q中H少I多I一K
恁L
恋C
恐I
恕U
恢H|复I
恩E
恭L
息L
恶U|作U|剧S
恼E
悔M|了Z|吗U写H认H
您K|了E
悬V
情J|况T买R|再T一E错E不O写R
惊D
惠M||买S
惨H|了G
惯C
想M| X想W我A到C再E好O一S改U法S动B家E玩S不S买O撤T中H哈U起J越Q去E赢F这T换R上I要J出K退P疯F知S|这U少U的H你R又U一J等S再O别T来Q就H了L上G气E样R单P下P说T换T它H点J是O奖F道S个N号T报G吃H赶H楚S先P看Q晚P
愉G
意M|见W N向W好J|不R别V单S你G了N又I我P先Q晚I错S做F意H的J啦G变V
感H|冒A C|今F了L撤T不P
愧A
愿F| I
慌M| K写R
慢J|写A慢H来F了E着U|急D来G
慰G
懂H| P就G|懂H不S
懒M| F
戏M||的V了F
成O|别W不Q吗U|的O你Q写U不S
我K| I问U这G了E的I来A重Q才U就Q也G妈H要J下I是G退T打J得V先J中G换U在J改Q消U没P一J家J怕S挑S别T放V睡F查T不N钱S手Q好F选S确I表U录E点S买L报K赢E写K落C撤O加I划U抄E定T垫G只O知E电O回P算O喊U还L盯E想L找O听O核R玩C小F账F抢F考T留O记K瞎S喝R上S估U反S忘R觉F对T用G做C呀F谂R直F扣U结H倒G哈E漏H收P|想U再R问S了O下Q改X没R不O先U别Q才U一O单J发O重X退U对P买O的N掉U报Q核V跟R子L虑U这O悔U商T上K面I打O财E次I也G主Q车Q来O注G好K等R些I算R转H客F带I思T乱S会Q酒H见E话O豫W叫F决S消Q写L收O啥T么P在Q录G过O呢Q咗U得L她P水F大E行L慢F管I他K同S跑D它S门D犹T动Q头P点J醒U正P多J量R为Q爱G电P份K陪E信L三G条Q期N医H梦J睡K强F送D后P差G王F间S式S院G势T鱼G完O便U唔T帮J道L是N已T绍G休H到O包J进G儿I准O死P机O像J给N无R新N款Q心K第Q娃G金S而Q聊H老O封D整L代D播H但S莫Q晚Q菜J班J托I哈N参T纸R取Q运J关S瞧V很J划R实O怂U少K付J比S本N难G拿O登S红J累H敢P生J回O性G满G练T放J经R
戒M|了S烟F酒C赌S|掉E
或W
截M|止G图P了H|了S单U没G就R别U截U算R
户M|了E|了R的S
房G|子H J租J|还G钱G
所G| G
扇E
手L|机L滑S气K术H套C误U写E酸E欠V不R痒I脚H记T|了Q字G乱V别T打K出S的N慢F用G发N去S都F你L再R是H没K换D我N等T碎F误W子U多P要K号G旺K点N写N事R音F有O摔E好O
才Q|买T下U算T写R要W不R想D看H冲V睡H是H没G对T手R|买R的H要V来E这H发D数S空D电H写Q那S钱R先P号F现Q我R过R么R机H算P
扎D
打M|了T听Y字J算Q扰G架F球F完Q错P住V烊F工G雷I电J麻H的N针G L卡G下F过R车F死R样S|慢G就Q话H再T比V将E子E了O写R车F你I这Q买P单K好E来J改R清G重U样T见G到H球E真N方O苗H遍R稿S勾D在E折T玩T零R当P先O是J算R
托M||了R的I买G下R
扣J| A了C|不R
扫D
扭G
扯M||呢S
扰H|你F|了K
批P| R|了K
找H|别U你J了D我D零F不D|写W人U钱F了I下P你R
抄P|来V错U的T一C漏V|的R不S你S看R点F
把M|我J I钱P它V握P|给E了K再W说U不S写H来R单Q天D算T我O
抓M|紧A
投M| E
抖M| E发U
折M|扣S|了H
抠F
抢I|到I|的V了R包K
报M|单A过V了T一E到E价U O不S个I|价W别T个J你Q上U报U
抱J||不T晚F
抵E| E
抹S|了T
押M| H金E两F
抽M|烟F筋G风X|不T来R
担B|心E|钱H
拉M|倒T|子E吧S
拍P|给G|了B我F照H你H
拐S|了U
拒S|绝E
招F
拜I|的V过D完H|拜H来S的R公G
拟T
拢M| U
拦S
择U
拼M|一E音H
拿M|掉U主S去S手S D到H不O我O给F|意U准V的P不R手P机Q主R写Q先R买K
持D| F
挂M|账B起W了F|了F账E不G别R
指M||了G
按O|错Z的W这G出T到U住T老G|写G不V的P算T
挑T| V的B一U几S挑R|个U
挣E
挤G
挪V
挺E
捂S|着T
捐E
捞F
捡M||了F钱H
换O|一Z T了G成R掉V车C我F手L别T号O工H过T几T|了E个S换T再S手E写T号P是F好I还G不I下Q气F作H子E花G没H在T我J字J运F看H也F味F
捧F
据N
掂I
掉Q| U这W吧W一U的Q|个T了I里H掉Q单N
排L| S骨F|呢C中E
探M||下U
接K|着A写D孩D P了S吗Q这T下E娃H单K|子C了S这T来F孩F
推P|荐Q到S|的E吗U了E
提J|交X了D醒J|了P买U
插D
握O
揿T
搁T|着T
搏M|一E D
搞L|一C掂D反S快H忘G点D定E错O的U两F|了S我G点G买R这S下G不P
搬J|家K|了G去G
搿T
摇S
摊J|了C|来I
摔G|了I
摩G
撑E
撒I
撕U|了T掉S
撞G
撤U| W回Y单U掉Q下T一Q吧R的T了O|吧W来R别Q下U你R写J回O不I看R吗S
播M| D|的Y了G
撳W
撸C|串D
支M|付G|宝E
攰D
收N|到E回Z手Y这V不R藏W一C款E摊E唔S着E下D得V好E单J钱E你R O工J拾G就S返T车G据D|没E再V写Q了N收P种T你I吗J吧G到I有I点H发H退S唔T话R就S请L才S复F成Q刚P钱I人P手I谢H
改Q| V一Z好V改X了I小U主R名C下T吗T单V不J成O少T|下Y等X了G点X这H意T别P吧P发S写K去F是G子H先Q号V个J稍S买O的I改O照E字G还H再R我S茶I
放L|心B假A着T工B弃S到U一U这S学F鞭H|你F我Q一E别R写I不I单Q买R子H心G炮H
效W| X
救I
教Q|程W练F教T你S学S一S|下T呢R不O的Q怎Q么T单S
敢M|下X买Q收U看C写T S接T|么V敢J收T吗S了S不Q
散M|了U步F
数M|一F字P我I也U对Q|不R下E好I定T再T算E等Q数G先S要S过H转G你F一H单Q上R
敲M|门E
整M|点D一F了U天F两E错R活U|了U你S写S酒F整T没V不R
文M||字G
斗D
斟U|酌U
斤D| F
断H|了K|了K
新K|澳S的K发U车D写S单H号E来N|这P发W个J的K会Q中I一K字G
方M|便I|话G再Q不S这S
旅H|游L|了I
无M|视X效R S聊J误C所G钱R|写G买S了R的R
日J|先W嘅U输E快F|不R写V买R下V这R到I
旧S|单R的T H账H|出U发O息R
早L|点A餐D K起G就R下S有V了P上N来F啊F写R|了S就T早E想B单Q睡H过Q说V你Q点F道T这T写R来G吃G休F好R看F呀G要O安I别P心J
时J|间I再V机V|了S个W要T发G想Q不O下R撤S定Q再R消P
旺C|我F H
明O|天P晚W白F儿T R日U书R|再T的Q买R给H才U写S那T见H钱F定U我O别S这T假H结G吃G班G没H家H发Q今P转F补F你L不L来H雨H还J
昏M|的U
易F| G
星J
春B||了F
昨O|儿T天N日O|的Q这V单S了J就T今H还E又I给Q张Y买Q一H那N喝H梦G个P着F我K回J漏S钱H看J对H出V中L差H多L没K天K大E写N点I报S有I打G吧R别Q雨E过O再J谢F输J手E去F上O发P算H号R停H球G转G饭G太G听E运H得R黑R掉E整T不L睡K心G开J真I奖N啥I欠H来N做G好P
是M|这S不Q上T单U下Q要F那F问G别T老K刚U给P太U啥U算S真P重F输G有E昨P今P没G聊S好H个F朋G的E让S等T测H对Q报S开H全S说R|写R买P期U了N真B等R多T天Q单O还T看U个Q法U重U你N那P昨U吧Q才T算Q价G给Q别R钱Q婆H么N能E吗O笑E玩I定G过K说L思T人J一O气H稿R己I奖S候G式T收F儿R回Q啊H来L复H自H板O头Q可G想Q共T香G撤S强I忙G资R张T明P漏U孩H群R
晒M|被G一T|单U
晕G| I
晚L|安A有B上J了O不O要F又E来E我T先G吃G再J|这V点E再Q到F中H就P见C有D的R转F着G张S睡L起D明S买P你P大G么O门G我J它H接F球G写P算Q梦L定N打K玩S期R步S结L上P扰H思F子E气H赢V
晨E
景E
晴I
暂R|不V停R|不T下S别S这E记S
暖H
暴E|富F
更M|正S|的T
替O|人U|的G下J一I妈F写H
最K|后I|了G多V少T发R下R买R单E吗F先S好H
月I|了F再T的Q|清I给J的U没F再R奖I你G中H说U子F
有L|空F没S误Z错Q写T钱I你E人P变X点O出S一L我F劳F事J老H感F别G名T了P个O折S位V喜H烟F|买U这V写R了J错U有O先T么T题U号U没P的K算Q少J乱F意T吗R看H要Q多H哈E改H样T等L怕S法R入V无S会T议U一J跟Q查R茶F吧F完T我K手F问N见H扣Q
朋M|友L|问V写G了J这I劝U没Q回T的K家G想O单J
服C| K就I|没G
期N|的R差E没I P停V了O免T就I还F这R吧R期F别U单T|没F的Q期F单S这H别R了J才Q气I玩S说L写K对U天S得F下Q再P差F不L惜E张R
木D
未Q|确V谂Q决S定R|定T好V㗎T
末M|再T|车H
本M|来X期G就D上U想V|的T有U发R写F来F不P想O个R记F老T
术F
机J|场D乱R号D不I|的R不O用F乱U了L别P电J到Q卡F会J发O字H费E音F看E我O就R
权R
李M|写V|了O是R
材M|料D
束D
杠D
条O|是Q P别P条U为T撤S|的U是S错S准T了P个R息F要Q
来K|了H一B再W不Q没E着T我H买G问T L送H就O这F单F得K对S真S早E晚J越H坐H接F定S你G才P|单H不P要W了P的P别T来G个I多F发Q看S得I人H先R啦F没T及O定S吧G就Q你K给T玩B算N到H再Q今T子T好J坐H撤U买O气H点H问P吗G哈G老S是Q大E水E
杯K
松H
板L|再D写E的V好E来F这R不I跑K|好C气H不K来L天E路G一H别Q意R收R要Q吗P写P个K生J给F
极D
构U
析V
果O| S还U今S买Q|买X这S一D写R才S天S
架L|了G I
柜M|子F
查K|查V P收D过F账S|这R写Q别V不R天T单R
标M| D
树G
校G||了I
样O|报V N板S发T写P式S能Q对O算Q要Q行P单R多G|吗W不V对T单Z多T得R以S中U我Q吧T钱I是P你P看P没P好S着T别S重T才S嘛Q
核Q|实V对N T|再Y下R没E了G的R错G
根H
格N|式U|样T这Q不R下U
档M| Y
梦E| E到J话S想G|的I发J号G没R个H别V下P
梯H
检M|查N|过E
棒C
楚K|了C|写F买P
楼F|下K|在G
概V|率R
槟G
模T|板V拟T
欠I|你D着J|一G买S你D少G好E上G个H就U转G
次M| P你E就U赢I再I吧Q我S不J说G差H|了H不E单R你K的N我G面G写Q这J那F看Q错G发G点H谢F下S都H家D完E清J对F真F中K次J请G用F
欢F|喜G
欧F
款M|再T了H J|写T算T发F先Q再Q你H
歇S| V|期S
歉M| L|晚F
止K||单R没E
正O|确T不T式O|的V
此R||不S
死K|了I人I|买R
毋V|着U|写T
母D
每F||都H
比S|方W如U我E|说U样S不R还G了I贵D嘛R
毕F
毛F
气H| I好I了F|买U了I不N我H样G死G天U错H该H么G就Q准E
水H| L果D钱E|手D没F少V谢G
求M|中A的E签G|下T见U求I上E
汇F
汗F
汤K
沙F|发G
没N|定X说Y事F错C钱Q买R了F想Q写Q空E下S确Y啥B人G选V同X给U打R意B要X谈W批U用D付U别F睡L关G跟S核V到O多E出G少D让U赔V见L底U最U忘E赢G真T拿Q带G算R录V叫V来Q喝F凑Q这R回Q封I开J网E变F电K迟D精F心Q几F点S毛H商T答S放H退H上G结Q完G看O停H醉D问J拍W胃G抢H考G得N把R转R|过D买R下T不Q别S好Q的H完U等T写P上S是D错F饭E吃E先O定R清P意P楚U算Q说G同X看G没I机D记P进V你J么I点H呢R死C去O快F话R懂S钱Q有G车F少G撤R来I大D急W当Q赶F今J我N婆R天H聊I得Q题I哪F门D张P握U及T动U还G次J理E思J命D眼R子O运E要N老I成P冲U拢S转F雨H都I吧K工F那P出P止F发P做F多I起R心P哈R账Q气O开I系I喝I也I够I早H掉G脑I明U走G人J报J烦I胆U管D行K笑I重Q小G呀R嘛T假I间I酒F倒T期F谢G才R乱S莫R见I电J新I爱G
河E
油F| A了E价G条G
治D
沾K
法Q||了V下S想U
泡M| C面G汤U
泥E| G
注O| H意B写D多T|少T我S字F
洗I|了G手T碗G|去H手G
活E|了I
派R
流M|量C水G F|发F
浇D
测Q|试Q一T U|写T
海A| G
涂Q|掉S了P
消Q| V吧Z的U息O|的H会G再S买H
涨D|价F|了G买V
淋G||了G
混M| H|了T
清M|了I醒R楚K掉V明G|我R不R买Q下T哦F等S着E
温C
港M| R|了T中H
游H| I|了G
湖G
湿M|了E
源F
溜I|了G的F
滑Q|了S
满O|了V满E|就S酒H
滴J|滴E
漂H
漏J|掉C单E K的R没S|等S单S这H我I的P啊F上G
演N|示V|的R
澡G| E了G去H
澳R|门S|我D中F吗T没S点S开S
激F||了T
火D| E车D
灯E| C泡F
灰K
炉E
炒E||了F
炖D||汤F
点M|头X小C点C的S K忘B睡D一E错T给J钱I发H我T乱E再O写P啊H儿G半C没I怕T收H酒G定T哈F心H少G别G下S转H还H付J前K好I|再U等S了P买Q哈E着I发S不L过F钱J单I上J多P要J老D中I得I玩H家C款E止F才S菜E这R没Q封E说T少Q错F打F天G算Q睡I车E果F起H
烊E
烟A| C了H|了F
烤C
烦J| H记E写D你I帮J再G|下Q了Q点H写N哈H
烧D|了D烤H|了I
烫E
热I| E得G水I乎H死F
然I|后C
煎F
煞D
照E|写B旧G顾H片J这S常H|下E写K了R得G不R行D就K
煮B||了E
煲G
熟G
熬G|夜K
爬F|山G
爱M|吃G了S|的F
爷L|爷H
爸K|的E爸G了F要H|的F不Q买G别S要T
爹H||买T
爽E| G
片M| D了H
版W
牌J| G号F|我R
牙I| F|了I
牛H| H|了F
牢I
物N
特M|别F意E|要U
犯M|了I
犹M|豫Q|写G了H
狗H| H
狠B
独M|胆X
猜N|的B着S|买R
猪H
猫I| E踩X
猴D
率O| X|了U买S变R下S
王L| H|你Q的O
玩O|了T玩B笑U一F手H这H而E呢O|没T真F把F个G多F一F上D天F我Q被G买J认F单O下H
现K|金F|要U还S
班H| C了K没E呢D车G的Q|买R上F中F定U记U下Q报F吗G
球I|了U赛K|看G
理M| S我R|一G
琢M||琢P
琴M||嘅T
瓜M|子E
瓶H| H
甘E
甜A| E
生H|日B意F H|乐F买S没J的P点F
用N|写X的U回D等C找E问E改D退D管Q记S你R急H送G了Q谢F N|我I钱D的J写H电H你J量F转H老F回I好H照H记P不S别L面T下R天J
甭U|记T写T
田F
甲F
电E|了H F视J器G影H|再V打C电E写P里T说P的K得G好E接G信F
男F
留P|到V T一O|的W不T底D个V写T下P上Q晚R再S了H用Q给E位R
略W| U
疫D|苗F
疯G
疼D| F
病M| H
痒B| D
痛H| J
瘦F|了A
瘾K
登M| X机H记L|我S过R
白K|了F|一E
百O
的M|钱B话T N旧V单O别Q一H都D例V菜E这U不O吧R还R是I写G我K为O账J命F才W买E抵D手F截T啦S日G新F心E对H下E天F要H跑S快G重U退S风H饭G今I聊U那N酒F就K鱼E|别R你P发Q不O这I我O等T再Q看S当U是N用F天K买K要P撤R错Q个O条V张P次F着J来L死T出Q录U晚I收I才S起H清K单O子O真R记N报T结F去K明G完F新H转I板G给K账T旧T了N包G友G里P问S开H知V重K茶F快H就P关U呢E道S旺H误T话O假U干I走I能I谢D今L放L中I认S样R号F说O很B莫Q心J容U进G行J翻P图R西X金I强E先L又Q谱U会I
皮J
盐F
监D
盖F
盗W
盘N|前I再S就T|快H
盯G
直J|没F在G接J|写G你E了H没F中H
相L|信G亲I
盼D
省O||的C
看N|看X到I着S行W再S准B O你T得D手E了E过G下I不N要T完N能S错R情R对Q直G见J天I开J戏U淡F的P心T哈S这N命G它G有P仔I买R|写H对X不P情X了I吗F的Q机D再P重X人O么T看H楚J况S子Q买Q到I下K先Q能R播G要O奖H行P而T心R适U得P定N睡G思R条S说P气R影H掉Q细I错Q你K息D以P声F起F撤T个N选H也I式Q
真J|好E R买K香G要F的K该V多F冲T|不F假J
眯M|一G|会F
眼H|睛J镜K了R花Q|错W字H得R
着N|别X玩S点B写Q急J先S买H等S明S看O发H要H不Q数G收H下O|别R我N子E来I奖E服G等S钱H了R买H下O点K记S当U再R
睇M||先R
睛I|花H
睡E| E了E好D不C醒T觉G会E着L|着H单G再Q的T写K没H吗F来J
瞅S|瞅U
瞎M|写U发U按U买B说S|的S别T
瞓C
瞧X|瞧S S
知L| P你R|写V发T少Q对Q不N
矩K| H
短H
码L| J也W过F错S|要T期F定R上U
砍M|价E
研M||上E了H
砖F
破G||了O
砸E
硬K||不K
确M|定I认P|再X了F吗X写R一T个R没S先Q买I这R
碎D|了F
碗J|面F
碰M|运I
磕D
磨M| U
示W|范W Q|下S
礼H|拜R K|的W
祈D
祖H||了H
祝D|你H F|中F家H好I
神L| B爷F|我F
票K||没Q
福A
秋G
种M|写S R的U|法J吗T算R
秘K
租L| G
积E
称I
稍J
税F
稳H|了D住E不V吗U
稻C
稿S| Q
究M|了H V|一I
穷E
空N|调A着V气S|写A我I死H别S天H
穿G|点F
窗M|口S
站G|了F
童F
笋C
笑M|话N我E了C J的S呢U真G|了H真J别R买K要F我I
笔M||了H
第M|一J二R|个P次D单B行R不Q要S你F写R
等P|我W他Y下G你C等P P着E开I老Q通S了G车D她T不G雨G公G回R得E电F看U新S周T好F出U大P|再R定U完R确S呢B你I要E奖F来Q补V问V重U新W儿P改T给I家T车C转H准V期U吃F认P好Q饭E接G就C楚V对U息S出Q决U上J话P这O结G还J账S落V头S终R板S电O讲T信S才Q齐T核P去I没O交J说Q开J算Q清P想Q知S机F封F批U们S工Q量S回P商T发L快H请I复N停I选T金S够S娘T点R喊T直I了K报N月T几S付J到K查S诉R整P妈O拍S喜H果G后T钟J告S他R面I
筋I| G
答V|复U应Q
筛V
签I||不S下I
算O|了V R你F啦W多F上C这V球V账H命J数Q今S错K中P少F买O好K|要Q了I一G说G次T你G没R账G我I大D下K再R上H先Q来H别S买P少L吗W的N给J多K期S行S写P都K有H得F日H样S资G遍V玩T
管M| U它S了D这R钱H写D|这H买F
箱E
米B
类U|似S
粉I
粘T||了T
粥C
粮M|食F
粽D
精M|神G
糊L|了J|的T发S
糖D| I
系N|咁G咪T|写U单V咁T多I
素H
紧J|张B写D P|来D给I
累E| L|了K不S
纠R|结Q
红G|包G色C|发F再S买R收G
纪H||日H
纯V
纸M||不T了R
线H| J
练Q|习W手U练S|的R打V单R
组N||再Q
细K|点F J|点E
终K|于C|了G
绍D||的G
经N|报U买Q写S下T记S有T录T|了K别P写Q买R好O
结L|婚F了F果R J账I清L的T|不U单U说T吧G
给M|的A D别V你L我L个O了H写T下U老P买T过U钱K力F阿R大T点Q|看S的R不Q你T准S买H带E对U老Q打H了N考Q写O参U他U发H没R这Q那S别H话S信Q转J着I玩U留I开D漏H复S单N划T钱J价U啊S分V婆I包J在E意R见T时V己N说K讲U零F份H年H今I钟V吧J少S整H拜I去J是T用R搞H范S娘F边Q寄G完Q头I几S才P示N
统M|计W统E
继I|续I
续K| F
绿D
缓U| U缓T一S|缓S
编M|的W辑U
缘G
缺Q||来D个U
罐E
网I|不E I|了R慢F到P抄S不G刚F死G说O
罢X|了W Q
羊D
群M| S|的R了P你H买S单P别R
翻M|身E倍S翻R出P|来Q子T单Q旧R
老K|板J家B人F样A单Y李R是H规E公O朋E天D友G婆N了G哥G张Q徐T不E陈R地I号F同J|不Q的J别R先R撤U你P买L再Q多H写O报S没P也E才U矩D选B给Q好I老C日G完R退R家F见H啊F子P今K机F个L吃H顾K记J下I着J停V收Q睡H饭I道G是O历T吗Q忙G肯T边N号G拿P输F唔T改P骂R掉T开R喝G去R人L意N照H面I在K有G换Q那P准N嘅C还N样E客F方H翻V消P烦F房H他S可J注F娘K鱼G自G清H财I几P叫P都D问Q加F班I跑J碗F镜J真K
考N|上B虑O试H|下Q了H没F大F我T中T学H虑R
而M|已T|写S
耍M|哈E|的U
耐E|心G
耳M|机F|了G
耶M| D
耽F|误F
聊I| F了D天R聊T|买V的U
职C| I
聚B|会F E|了H
肉I| D
肖R|也U|好E
肚F|子I
肯M| U定G收S|我R
肿D|了H
胃E|口G
背F
胎C
胖B|了D
胡M|子E话V|的U
能O|买X下T写Q改T退T接T会T赊V收O要Q撤U帮I少I看G快D加S就S欠T|能T少W不T就Q一F先T样V多R改U单U要T了K买N再S等R换T个N收S话Q下L消R欠S算P钱Q中E手G好E
脑M|子Q|的T发V
脚A| E
脱M| R
脸L| H
脾H|气F
腰C||了G
腿E||了G
膏E
自N|动W|发V的I了P记T看S报R留P选D去Q来W用R着S写R找U我T
臭F
至I
舅M|舅G
舍N
舒H|服I
舞E
航G|班H
艾I
节L|再S C
花H| E了K钱Q眼O镜I|了T清G不G错T
苗F
若W||买T
苦E|了F K
苹E|果E
范M|文U
茶G| C店K叶I|好F了I听X人Q
草P|稿U
荐P| V的H
药I| E
莫P|写R忙W忘E得C记T买U当R慌R漏E|了E老S错E写O忘G真R起U掉D
莲D
菜E| F了F|来F吃J多G
菩I|萨I
萨I
落M|单I咗W雨G笔U|了E我F啦S再T
蒙E
藏O
虎D
虑P| W一Q下P考Q|了C下T写F虑Q
虚R
蚊G|子G
蛇D
蛋J|糕F
蛮D
螺E|丝F
血D| H
行M|不S吗V就T了L|买V再P你P转E话R
街F| G|了E
衣E|服F|的K
补K| I两G|点F写R
表M|情J弟E|了G的S
被I|子F盗V|别S收T不P
装G|修G|了G
裙F
裤G|子G|了F
西J||我Q
要L|了Z改T不Q是T的F开D换Q中B写H命F漏C忘D买J发I等V加T撤W退S去K么T玩E啦T取R交G搬E喇U紧K呢T再G封F打G早F补S O笑G收F调T花P问Q登R动U|了F不T等W错A下T买R多V一S来S写K改T行F天O这O今S看T退W得Q个O几T呢T半T快J吗O财H么R先J是I进R话R班G要L盘I还O划S气E期S机I漏E就O车E消T报F回K死G意T说I工Q价T他N水E的L些I算N周F资S喝F号T她H紧H老N雨G费S再K喜K过P
覅V|写T
覆M|实U|先U
见I|了J没E过H怪G|不W了K给H上G
观U|望R
规M|则V矩L
视O||的U了C
觉O| A得V不S了I|不P写S了G吗Q样T行R呢U晚H好N
解P|一S|下V
触T| S
言H
誓G
譬S|如R
计M|合S|这V计S
订M||了E
认M| R了F一S识G真H怂S就T要F再Q为T|再V下P
讨M|论U个H
让M|你S X我L老R|的G问V看T你O下R算U好F太G撤Q先P多G想U带G
议P| Q取I
记M|得E了W下D过X Q着F录P牢C写E的Q我I性I好N完F到S清F住E这Q|了P没T上H一Q啊F回K过T我J是Q等S单H帮G组D买T名H这R有S用U号Q谢F数R中D多J好L的P已T在W
讲N| Q要T讲T信E的T话D笑N下S究F|的V买Z个T我U再S玩T啫V了K听R用G
许P|买T|买R愿H
论P|文D
设O
评I
识L
诉M|你U我J|不Q
诊D
试N|发V下V算U打V试J看H了D K没H的T过F写R|别S机X了C不O发S下O气E的T买F运G看G过F钱T就I
诚C
话O|就U算D里U唔R再S费D N|再U了R别R当U多I唔S接I过S清H说J等T在F字I
询V
该J|买R下W中G|了B下U得E该Q个S吗P
详Q
语M||别U写R转Q
误S|触V Q发T会R
说N| R话C我D说X的R你D了H不N今Q别V声F买K呢V他R着U吧S换W过S再P谢D一I行L没H|再T要R写I等X消V别S行U才S就I谢F好R是O上H一Q也D玩P的O退V呢S听T期S少T买N数J说J得J样T不P停S钱I清F可S声K中K问S子P天O话K没O号R书S旺G利I气E吃Q吉J动V
请K|你F客G勿X C回F问Q教P假E撤S写E退S等S|个E饭K对G了F下O认T么R记J怎S
读D
课H||了E例S
谁M|的Y买X写T要V不F发R|的U这U不E单V要X天F买P
谂S|下S谂S
调P|整U F一T|一T了I不F
谈P| T拢S
谢H|了A K你G啦D哈H|谢E你L哈F哥F心F啦F不S的H次G
谱P|吗S不U
豆B
象L| E
豫P| S了F|写F
買T| X
财F| G神F了G运G|不U爷G财G
败I| T
账I| J再T用U没G了I对F上O清D吧E结G记H算H|算D不R的T没G清G才W买S错F发I这S点H结G我K看H到G注H底F
货E|还I|了F
贪M|心F
购M||了N
贴M|错T了F|的R了H
贵M|了P不T|要S了T
贷G
费M|又G刚F|买U交H的D
贼E
资M|料T|再S不U这Q一L说Q买O下P
赊J
赌P|了T S|不U输F了J的J
赔P|多S率O的O得H|少V单W多V的U再T写G变R我O下S
赖L|账I
赚G|了F不G|钱G就F点G
赛E||了H没F
赞H| C
赢I|的D了R E一E过G点G都H|才U少T玩D你D一G再R就P次G给I别F留D家G的L来G
走I| H了K起B不G一E势P错S|开D不T了K来G再S步G
赶I|紧K上K|车E你E再V就T发G盘G封F儿Q单G前D
起K|算B了T飞E结H来K耍T晚F步U|不Q了P还I买J
趁F|早G|买H
超M|市E了U限V支W额R|的F写U就R
越J|来H|不S越K
趟P
足J
跌C
跑K| F步E|了Q呢G天F的F去J
跟M|了V你J这T我L|好E买H婆N老R气T哥E个O发N不L了L核S对U你Q跟V重O觉H没S
跤E
路H| P了G回G上L|你F家F买U堵G写Q
跳M|过W舞G J广F
踢I
踩M|点D
蹭C
身G|体G I份F|好H
躺E|着I
车J|呢F牌E L被E了O|别U字D还C再U好E买Q
转M|你A A了D账G发R来T错S运J给P到R|你J再S别R了J一H人U不O的O发C才T上G注H字T家R收G天O李T算T给R好F写Q点F备F查H慢G下K
轮P||了E我K
软M| F
轻D
辈G|子I
辑U
输K|了G光U就G赢F到E给H的G得K P错S|算E没F当C就J今T单R起F玩G发U手T多O翻I写S别R要H我R认D老G情G
辛I|苦I
辞G|职G
辣F| H
辰G
边K|个V K写R下I|这W了P的I我P别R
迁F
过O|了R去H的O点X时U来G节J数D几O年K一R我T你S啊U奖U老J伐B O头E账T完S过S|再Q的S一H错B不R没H单Q去E发H问G点F等S就P间S数C才O老I算J天O我P想R题G子H
运G|气G I|晚H到I吧G
近I||么E吗H
返P|工C|先S喇F
还K|在V没P能V有G收D差S G接C要K你E想G愿J需S完F|改Z想S你F定Q好Q问W买G了O算S别R个H呢H完P等P单I选R加T一Q量P班F封D收G记E钱P就O多G这I商Q犹T它C没O虑S快G吗K少H路G饭G我O那K看P注E婆R组G面G说P有J来J跟S答S期R打R换V上L样G不O应S确T明R头P凑P额S止E板Q得I急T批T些G及L敢S同T考P睡G谈O找G娃G
这M|条Z张Y单R种X样R期I几F些J次F个O不V点E注U天D回G边G笔U组T把H一H是K就C里J手G两H口D|吗U了Q不R是R写I对W免Z行V着V昨Z别S再G赔V复Y消U中R问U得Q先Q取T明U么P也D废S上P等W发P经S吧P掉P已T晚J整S删V收S呀V以T钱R大T你P能J他U作P成U用O有N啥S错J好K撤O什U子R放S人P给O式U板U可T工G稳I准J边R嘛T题R黄T要J样R换R认T客G录U账S教U哪V赢U归R期I心K结Q合S群S啊R加E关V规R今G注S婆F的L机G停P戏U格R试S想P跳S为T吃R稿T月L另I登S弃T背G懂T新G做R重N通R很F少N事Q无Q啦T笑S划P弟S们P会N找S答T价I差R歇V当S空P手N备S输P
进M|来F S去P
远D| G
连M||了E
迟M|到I啲U了Q
述U
迷M|路F糊S|的R
迹G| F
追D|一D|单H
退T|了S掉Y休C回U单U S我S款T烧H你T一R钱P伍F|吧Z买G天E了K我R的H吗U谢R赶E给U账H回F再S个E是F下O玩G家F
送K|了D钱K|来H一E子I再R不P
选R|的A U一W好S不U选S|个S你U我T
透E
递F| F|去G
途H
逗M|你X E|呢Q
通N|知P F|你U我C
逛H
速K
逸F| H
遍M| P就U|的V
道J| G买Q写S|不R少Q对R了Q
遛D||了G
避V
那N|单U张V条R就H么G天Q再D里P边P家I个K|的T是S了Q算V先R没Q写R有Q吗I去T说Q再Q号G来I要P那T死G发S换R错T真F还J收U天L不O雨G定R条R么P
邪C| F
邻J
郁M|闷G
部M||要R
都G|是I没G发E要G写E好G说G行P|买R我H算U点E要S来I开I查E用F心E这F去H会E
配R
酒H| B了E店D去H|了K喝G开G再Q
酬E
酱M||了F
酸J| B
醉M|话T
醒M|再P|不T再U了O说Q
采H
里M|了F写U求E给G好G别S扣G忙F|买S不Q的P出F客F单R你K对T好I呢E没P别Q电G生G行D错S讲F再S人J看L静D大F过P先P
重Q|了Z来Z复R发U写P H报T要D新N打R单U点H启D抄R|写S一O了N给U来T不R份T下R人D算T是G报T
量M| Q下P了F|了F再T量U的E下R
金J|额R再S|再V改S我T来G你G别K手V等P先O着D定P打T写O还R
针F
钉F
钓I|鱼C
钢D
钥F|匙F
钱K| K再U收A了I已E退S也F晚H在G到Q还R够G下S才U等I写U先J别R少D就Q过F来P我J啊T都K发G你H吃J|写U你C买S不R就S再S的H撤V单S钱F才W转J子W到J我P事C一J吧R定P先P过I好K来J等S看G要K着I小E掉R吗I上J说I下O里G用G声E诉G取T补G老I落V走S了N儿D送H能O哈I会I出F消T也I对P付G
铁F| G
链A
锁J
锅H| F
错R|了T过A I号Y人U单Y咗Z吧X不B名C群Q期U咯U就F金T误U地S发T怪G的R一T钱G日Q啦Q写F|我H下V重U了Q改T发S就E等R来O吧G哦E额T这J方S哈J删Q错R别L子Q是K买G算I你L数T
锦D
镜J| I
长J| E|的T了R
门L|口F没E J|了L着G我H来F
闪B|了F
问Q|问U一Y T的X下T这Y题F候D清Q了G就E哈U能T他S你O多T个Q不P|价W了E写E少V再W这T好D能R是J么H多S先T哈D说F行T的K就G楚R吧G收J哪E一K大F还I公T为E买L上F怎J吗J什H有I点F给R借G句T唔S
闲C|着D E
间M||要S
闷H| D
闹M| L钟C着O|的U玩N
队I| E
阮R
防D
阳F|台G|了H
阵M| U
阿M||了Q写S
附E
陈M| E|边R
降M|一U了I|了I
限P||少T
院E||写T
除R|了R非U Q|个U
险P
陪M|跑G|冲T
隆E
随M|你U缘G口K|买F写R打V一P不U问W了E记S
隔M||买P群T的K再T这U
难I|受F L了E过E得E选T|死F定S
雨B| F没H停J了I|点H没H来G买R
雪C|了F
零I|头C钱E Q花H|不G用H给F
雷F
雾B
需S
霉B| F
露F
霸F
靓D|仔F
静T
非M|要E|不G买F
靠F|它E不U谱N你E今H|了K吗V不T靠T
面K|是H有U那P的L重S这H不Q子F报U|了O我G条U吃D的J这I人D都H算R写L再R错Q
鞋D| G
鞭G|炮G
韭M|菜G
音J| G|听F了R别U错Q
页B
顶I
顺M|便G C延U|来F了T报H
须D
顾M| I
顿H
预P|算H测T留R报C|了T的S
领M|奖X了G|的T我H
颗G
题N||吧I
额O|了P度V改S|下S转E定O一Q别S
颠M||了U
风I|大F I险P水E声U|大S先Q再U
飞K|机D|了H
食F|咗F饭I|了F
餐H| D|了H
饭H| A吃D局C了F|了J没H你L到H
饮G|茶J
饱D|未F
饺E|子H
饼M| D
饿B| F死G
馍F
首D
香J| A港P|好E不U开V来G中H
马I
驾G
骂H|人F了I|买P
骑D
骗M||的V
骨D|头G
高I|兴G考F了R铁H
鱼A| E|了I
鲜F
鸭M| J
鸽Q|了V
麻J|烦K将L了H|点G再E帮K别U没S你K先T删T对T哈H
黄M|了S|了N
黑G| G
鼠C
齐K|了D|写Q再S下R
龙B`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|不撤单|不退单|别写错了|别记错了|别报错了|别写错啦|别写多了|别下错了|不能写错|金额别写错|金额写对|我再买|再写|再下|只要|重点买|没有了|停收|等一下|仲想买|写住先|澳的|不补了|你看下|不小心摔了|别理他|有点晚了|乱买的|乱选的|婚礼取消|撤销处分|作废的发票|重新登录了|收了吗|不买多了|有人没|已入账|群里不要刷屏|下周期末考|钱够不够|输了不玩了|等下再说话|这群不让发链接|手慢无|我不是故意的|跑得了和尚跑不了庙|不上不下|不可思议|不要慌|不要怂|不止一次了|没胆量|不要写串行了|可以写了|过下瘾啫|歇歇老板|再吗|晚按|晒的萝卜干你要不要|下次再扯|最终版 写|真系要买㗎 唔系讲笑|随手翻书翻出来的|消遣消遣|算错了吧|金额|彩种|金额是|计划下|螃蟹买贵了|下车了|昨天要是买了就发了|情人节花太贵没买|退票手续费真贵|说不买又买了|要了要了|别手抖写错了|抓阄抓到的|不虚|不添了够了|不是误发真要买|不测试了正式下单|发出去就不改|这个不错买了|吸收昨天的教训|把昨天输的记忆删掉|没取消还要写|再试最后一期|试试这个旺不旺买了|观音庙抽签抽到的|师傅算过的|心里一直想着这个|过过瘾|这期重仓|来不来得及写|还收不收|要多少钱|这样多少钱|算下|网上看的|这期的|当天的|还有 等下再发|这单另算|换种买法|换个方向|今天不追那个了 买这个|这单要|中这单就退出江湖|耍耍而已|别人都不买 我买|预算有限|按计划买|写清楚哈 莫写岔了|个仔返学未返|已经transfer了|这波不亏|不要给我发截图|叫你写你就写|八卦一下|号码期|清单|未读|只写|截止了吗|封盘了没'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '一开始想买|别人都买|隔壁老王买|书上写着|买不起|懒得写|舍不得|贵了点|不值|赢了钱|输了|中了|没中|多了一个|翻一番|加点|停|不好说|有点慌|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|没什么信心|有点贵|难取舍|玩笑|昨晚|昨日|下周|万一|为啥有|上次 没中|我想调低|我先下车|不趟这浑水|不赌这一把|没胆子|怯场了|以后吧|没头绪|没方向|没思路|新手求教|怪怪的|弄混了|分不清了|字太小看不清|全改了|研究一下|猜一个|吹牛呢|愚人节快乐|开奖结果|昨天开的|看老婆脸色|别给我写上|不了|不是我的|别跟我买|先过个目|先给你过目|再算一下|再联系|对吧老板|对的吧|没帮你写|你写清楚点|金额没写吧|别跟我|不是我要的|冇落|好多钱|覅|撤|退|写错行|不|别|错|等|删|改|不包括最后一个|收够了|晚了两分钟|没成功|进不去|封了|封盘了|封盘啦|刚封盘|刚封|盘封了|截止了|排队等位|先走流程|记在心里|标记一下|初选的|给指条路|值不值|要不要试试|加不加|跟刚才一样的单|试机 冇嘢|下半截马上来 一起写|别急 还在补充|我把两个人的弄混了|记得别写哦|别弄了|天黑以后给你最后的|休战|不药了|别些了|bu yao le|bie xie|别xie了|我买它干嘛|这是我跟他吵架的证据|帮我配一配|字吞了几个|中不中嘞 恁说|第度买咗喇|假装土豪|弗买哉|侬帮我拣好伐|女儿拿我手机学数数|别写我名下|没准还要加|昨天输惨了 今天不来了|不是很有信心|写的时候叫我一声|号码先给你 金额晚点说|写多了|一百还是两百|同上|跟上次一样|输了多少|赔钱给我|结果呢|我哥买的|我朋友买的|还是|或|不包括|少|把零打多了|账上有了|别认真|再记就重复啦|家庭会议没通过|今天当看客|看热闹的|走错片场|陈芝麻烂谷子翻出来的|隔壁店收了|楼下小卖部收了|请转小周|封盘了没报上|考考你|p图的|胳膊肘碰的|熊孩子干的|隔壁庄的客人报的|奇葩单子欣赏|神单欣赏|晒单|破产了退出江湖|房东催租撤单|老婆否决了|老婆投反对票|另请高明|请直接丢垃圾桶|帮我儿子补数学出的题|培训用|照搬教程的|刚发出去就想抽自己|我家那口子直摇头|扔垃圾桶吧|厕所门上看到的 哈哈|保安大叔念叨的 听个乐|个仔玩我部机|仲要执|仲揀紧|同班兄弟倾紧|写啊啦|按呢写着无|庙口听来的|孩子手欠|早都整完了|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|先进购物车|码住慢慢看|回忆杀|去年今日|不下单就聊聊|中止|抖音刷到的|这是高手的单 学习一下|今天戒了|返水高再买|别给我写|在哪下|看不懂|我同事昨天中的 晒晒|表情包上的字|老头子问昨天中了没|酒话 酒话|同事让我打听的|朋友说稳赚 我不信|阿嫲肯涯正买|运营发的 不是我本人|姐妹说好合买的 她跑了|拖码写上|买波色|买单双|换|问|想|未|勿|剔|除|减|没|莫|甭|假|悔|慢|暂|待|消|试|去了吧|范本|搞错|记错|算错'
