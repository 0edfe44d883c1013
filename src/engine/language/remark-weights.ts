// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` L|等Q帮I今K老K就G跟F我L再I在G忘U买I假V出H中O替D天G要Q你O退R代C疯U写I块A改Q骗V小J漏V痴W前P一K昨N删U撤R给J换N取R待U如R哪T肥E能Q太T蚊A转O练X食H已T他K趁BgF祝B顶S期A测W教T来J原U让P单I牛B照G弊V未T有O去P亏S整F点T搁U落G减S哈L热G样Y请J安C确E白T搏C希D试O做R拉W把S当Q三S注C那K超R半Q少O迟P过P哦B群N暂Q想N旧R得R猪T容V同K谁Q扣A到L书V只P除R幫G也G串X误S脑S马IaE踩A分G玩G放Q钱L怕P账H登D合K讲P吹U追B作P火K冤D特F手O备P路J纯V笑S行J每H忙J下L选W隔N必F纸X呃Q油G零I心O剩I司S吓S鸡G腰D纠P孩J杂Y图H香P知D贵T字L抖V陪F接I抹S划R哇E年J喝Q饭F咁O咋S美C和I结L占U休T依L晚O啦B成H兄L坐G妖U怎Q懒T犀R资W晓B梦P推T后N困H很E大K强E主H辛K对K补I车O重O停P按J格S真S速B限T糟V头K然C鱼H赶K截J牙F菜K戴F若V留P肖D绿F卖Q拜J抢D都L神O边P举U硬C嘿G回K越J实F春G突X喇E听N木E扯T衰H费O拍J榴G没N外K庙Q呀D电J仅U烦H冲H相F文J佛I东E刚L第L交K干H元J奖E输P清O便T沾D剔V定K粘U兑Q高J明L傻N倘S死P被N闲K啊F关Q妥D講U仲P悔W雨H她L爱H姐L还N搞K呢P全K饿K罢U喜E仔E哗G海DsS省O见T梭D看N总L为S雪G流P打L妈Q系R冰G值R凉T脚F畀E站E比J万P珍E候VpN撕S嘴P存P净R最L祖E扫G邻N懂D弃V俺L左W噚T兜R调P预R像R水N遛G赵E物G示Q至Q人K机E您I借J紧H苦G命G款R守H错N完I广S缓Q嘻I灯G现L非K挑S满P吗U歇P巴H送P地L订F条H健H涂W澳K共F贼G许D宿KnR银E龙H传O玄O肯F虎H微N劲E汗F运R砍P赌JcQ绝K唱F工QtL譬S或T才H利F毋L搵U戆S更S汤C屋K缩U劳K啥R贞H导I步E血P摸D闺Q博H历U生N灵S婚G消G苹I类T毛F体I各L米F带J荷R醒K尚S爬H身F驾E刹S闭E厉R悬R申S背F赢ObP抵I土E口Q過L客K晨F嗨E料S晕I戏H媳O靓K两L拼G耍H话H号O婆K票H细L稳K吉H拿J走K喂O意P曹E累I
aO|sQlH|aIrEtQ
bJ|yC|sG
cJ||lSyUrPaH
dM|错QaGeV|yIoR
eO|aFrJ|oFsKhJ了F
fM||nD
gM|oH|oIgIeHnGaLsJ
hM|xF|yIuD
iM|nK|eKlFsFdLhFgJ
kM| I|yGuD
lM||sEaIeH
mM|oG|iH
nQ|oTiFkF GdP|gFoPtQaQhOsInQ
oO|oFrUkI|tRaPiOgJ不Q
pQ|aW|sOaG
qC
rP|nG|aOeE
sM| GiJsT|错R
tP| SeR|xGaIrGlN
vF
xM| G
yM|eEoH|sDbG
㗎R| Q
㩒V
一M|单D起F期U人X把G份Q半Q回E下L天H遍R会O搏E身C杯D手E直J斤G条Q路F个N次K点N切E改R班U来I顿G夜G定L块G年G群U圈H辈G桌H共H阵G|先V就Q再R别Q了P说S算J儿B等R打R单S去T不O我O个I钱P的L一J住U这O掉T吃D买L分T想Q昨X没O好P结F押W清D眼C下N午E饭F老J帮T它G定J真T完F来L早D嘛E行Q划S手H报E删U时F吗H漏I师S起F零V张J跟R份O过K重Q年H找H顺F价J咗Q事F香F也F错Q转I死R合E么H喇H
万M|一Q|呢B就S下U
丈M|人O
三K|舅X注C家V缺C天K|买W了H
上M| J好A班G个V限Z数Y期N面R回S周T次N吧C么T去S半H转E有R学E没N不H陈V吗T堵D说P话T别E大K吃F点R封F我G全E的R家Q这J再Q都H过Q来K嘛N报P号F|买S的P打W单S写R上I是R差D月Q抵E重U你L行I谢F条W心C气E呢G次H忘S多H嘅T复W这K扣G真F都G有P饭C发J报Q拜V定V啊P得G事C路R太Q转J赢H堵U还G张Q下N算L到P它B听D输J啥E别R悔E后I点L水F不N学H头F老L才Q请G佢S着Q错H收P完D先K也H过N厕G什E天I押T亏H场I来N睡G
下N|期Z了U班C先Z面D不W次S过T单I雨J雪F要V注Q回P数D打T棋F写T的P楼D昨V别T是F价V买U去E你O转G还I嘅Q说T單U下N都H行U车T账F厨F发S线F|再R吧V定T对U这R没P先S单I那R期R面E写O发H在U㗎W都H月Q不P子H买O算R路G还Q谢E住U上R停E是P条Q转G雨E号H给L话I撤R小C才R退V快G确R取G钱J牌F吃R了L啊P跟S食G能T到Q前R去H来N饭O搬F老K理T准N点I哦T重Q气I带J
不O|买Z要R是T对V错A跟W写T来W算S得S下T消Y会F中G改B准T同W该I玩S一W抵Z撤A Q怕A多E用J说D收Q啱W管A理B听A变A赌W见E让Q够P系S作T给S干X及P退C清N整R接U碰V停A想O放F必V住I落P取A完C差D稳U热E耍X识C进U服D好O参Y覆C凑X回H起O讲B掉B聊E返F搏W搞W定S宜W确P划R做S睡E还G制V反D后F报S到K肯N沾V踏R成P赖G容G欠F入U重E上N信K贪F等E加Q通G吉S足R了N太Q记L催I顺Q使L犹E换I安V值Q像G妥U靓W|要S买R了P这P就I问B字B下S多H看F给Q算T错G数V录Z回F今T又C话F人F咯Y个P笑B呢S吧H悔A啦P晒C消F思K漏B忘D定R是J以V上I住R钱L报V撤U复D喇P收S它B喝F改H帮Q用D取V酒F先P找H意K去P昨F少J直G位C落P再H登U全W呀P注R账R能E价E入U睡J明I管T雨F单L急G怕F押W说H走D紧D熬D嘞W扰D着I花C大I早B赶C开J自H夜G试E家K烟H也S压U怪F来L路L吗H好P交S记Q实Q劲R认I到I次I超P新P减H整S息D快H气G食J在K点P做J晚I命E照F單F戒D咁K担G吵F机I瞓E热R啊O同Q外D换L己I续G飞T豫F㗎P告C群G查Q提H弃H易G赌H拿S音G卡F黑F重J地E惯G偷H班J刚H洗G催F脸E小G敢S天L样L年F带E测E送I啲J咧S赖H误G婆I疼C继G知F楚S罢S旧E慌E还Q手L床E随R奖I额S娃E请G
与D
丑D| I
专J||信R的G
世D
业D| G
东M||了R我R
丢M|了I人C
两M|注C组C单E口K份V个Q次T|再V打D起F人F买H写U要Q时E算R分S
个L|最Y吗V开D L先U要U样W能W价S电D怎U就T点S零S位W是Q都I的T女D图D人K心D数S一E中S彩P大G个U肥T死H至S啥V好P手H字H也F改T来Q意R作S给U顶R别P敢S换T你R比R算T屁U退S月N摊G会R菜D输F旧P错Q梦C|算W掉W等T写R再S不Q好R要Q么W定P去Q还F多R买I意T你P吧Q下O出V记S来P别K情C上H哦V仔S天N子O价S式W呢T我N输C手S超S没J是Q方Q梦E活F的L息H对T录V得O问S话K彩E选T觉F先L头I认S奖G废R押T见Q咗P牌G放L饭I搬F挑R费E一K整S马R限S花G婆H以U怎S笑P人I
中L|咗V就B一E奖J我H没U吗R硬F|我I少X你G了K抵B单U好H这R中R打Q收E次H请F去F下S喝G写T算G没Q买N有R赔T那P车I才R分E谢G玩F老G婆E群G别J戒F㗎T也Q个N呢I消S先H的K都J喔E信V彩S手I着G大I续G吃K气H会Q给L还J看S家J班I声F扣F屁U哈F退G
串S|了V
为M|准V|就I这H不S
主M|意U播Q任D|了S买R我H说T来F没P
举N|例U个T|子T
久A|没E了F等D|了G中H
么N|买U晚C写T大V算V热F报U下T赔T意T看T么C个S整Q多O好H|要H法T吗I说T能G没H算T收R么D呢G是G天F
之M|前O|我U过S喇U
乌E
乐I|子E L
乖E
乜U||呀S
九F
也M|买Q不Q给E一T在D许W打E来Q认G照T行P|了E要X买G样X份R我G玩F注E点Q下E个J着E不Q你H起H试H的O写I
习M|惯A|了E
乡K|下D|了R咗R
书H|上Q|的I不O我T
买N|了S过Y点B咗R个A O啦S的J呀X啊S不P它E码A呢V房D哈Y喇U哦V着B住Y餸F错I吗R我S多K先S什L定E少F这L没S好Q车C咯R买E包H股E喔T上G要R|吗V输U中S死T点F嘛X真Q看T线R单F疯X胆U没Q慕T紧T羡S去J痴T犀W行T再U定U嘅T份V多L我P癫S赚W钱S票G给Q好N得I转R玩F注F吓S划U说S水F悔F事T一K问G现V子H是T成T个N鞋E赢T次F气R动U开H发L利T几G干T算S啥R别O怕T傻U夸Q瞓Q吃E买J关N性R新J养F讲H你P后H心F耍G送P先O有Q跟H咩T果I惨P落V害T掉Q少P厉S晒P
乱U|打W发R跳X按O点T写R D买F|的Q
了L|再U N好F个H吧Q就I撤W半I你H啊F才P老I乱U下G退T开F刚C新E打H头G要H回F没N取V我J写J发Q来H水D喊C删O条B件C也H不N大H在D点J呢E十D真G气H直H字F是S还J几P去F对G换F算J只J沒E睡F走G钱O的N上G饮G封E高H帮J赶G|别T要U不O哈D再U着H重S是S掉R家E退S单P撤S没P上I等R天I一J晚I信F里C停R班E来J了O谢R点H走C算O中H包I好K想I车I事J果D月E昨V奖E删W啦H兴G字G疯Q酒H年F心H开S才K留H花E以C肉D账E打P痴Q输R安F今Q样H又G大J真Q写O犀U麻E吧L啥S加R发L晒Q胆R划U几H次Q服G吃K午F号Q减U认H呀F早S接G觉I醒G可D定P洗F猫E敢T客G话J斤E料K交F整T押V喇G时G慕V冲T衣G听N手L羡R鞋G直F疼H声J工F句V哭G门I球F赚R圈H休G鱼G子K人N存E房C线P锅G管O楼I喝J全P餐E还K结I份I赢R便F张R用I照D它J告F聊D队G跑D指D利R搏I看J意I题I请R厉R身G瓜F赶N步S报L哥J自J半H跟J记K费H顺G财H寫F说K音H
争M|气F
事L| J的G就E啦V干H打G喇V要H落T说H|了Q单E买P不Q点E饭E赢F
二K|选T|一W了P
于E| F|了H
亏M|不U|买P
云G
五L
些M| K人T
交M|电D咗F|费J喔C别Q去T
亮D| C
亲I| K了H|们U了Q发T
人M|买T家T一U J都U下X打U多C哋Y跟S押V吗B这S还P挤G发S在K退V品B好G找F帮U人R没K落T讲J呢D就K生C写P那N|了R我J是R没S好E买N着S看R嘅S气E多H再W点D单N谢R牌F张U改T听P说J这N钱J系T个I分V打N问P吧O押T落T价T消U叫S回P的N他R客G自E作U定Q意Q识H敢T快W得J退R过J
什M||意T时D思U
仁E
仅U|供R
今K|天L日I年D个S晚L|不S了O的H单D别T个G买J起W都P中E点G停W再G运E这I早H算V钱S睡E错G玩R气K大I是I班J免V呀Q菜D开Q写K水H它C赌X忙F吧T月S奖G只F发N老F人P客Q帮J手S听H雨J看O喝H冷E赢P门F啦Q行F饭G回L收Q必F先Q成F日J该F会E儿H高F歇P数J家I戒U一N喔Q等G见E两H肉H咗F哈O跟R重F翻C
介M|意B Q|嘅X来F
从M|前S不D本S|账G上S来K扣E子Q
仔J| A细E|点G买S我R输G的R
他L| J日V要G写Q问S自S有F报E发O再G叫H刚R在G了H来G的O收G想E一G补H喝S回T|了T呀A买R的Q再X咗R这T才X婆W先W数H无C你L话R喇D就U没P死S生E来Q慕T食E羡T问R发P天R钱O牌G不O上K啦F认R打I收L改U買S头Q行F喔F事Q报Q讲V我N说R单P思S等Q住F样Q输H饭I多P哦S边J
付H|宝G B过B了H不S|写U你C转H了J少D先P
代G|我G|买I写H
以L|下D后P前P不S上G为U这T帮H|为V吗U买U了H个D准U的S都E发S老S别Q一H这G
们K| E买U群F商U|不U跟T追Y买J
仲H|有D未S|写E好P紧W买E我G
件M||了N的S服G
价R| P了I钱P又F不R|错T谈S下G没R吗S
任K| G选W
份O| P谢S就U|谢S
企J| D
伍G
伐R
休J|了C F息K|期L买S了L
众S|号R
优K||买U
伙M||了S
会M|买Z不Z开T再U计E给J议H转H太U儿I叫F下H忘J喝F赖F一H|了H的G会S买R钱A吗S不R去C得T错S我N消A说V雨F你O账H奖F吧I点I定Q发N看H路E到L别P家I
伞D| C
伟B
传P|来V错U|的P
伤D|了J
伯J| A|了Q买T
估R|我R|钱R
位M|换H泊G O|成G了J好G我Q
低M|保D|该H
住M| Q别T哈U啊R|漏C住Q先J下S我P单P使S跟R
佑C| C我H
体J|好H F|点I
余K|额H|扣D
佛I|系F
作Q|数U废S业D罢T剧S准U|了K
你L|看S钱A J那D好A了H说O忙C不G觉W家H写P吃F帮S确W这I信T先S话X记R收R个I核X懂C真E多F转I在H睇V同U参R的K算I点Q慢H定R准T敢V就I带H意U老J答S一I发I有R喇K太E呢U人F留J聊D朋J睡E几E也G回J玩P是J估Q给O随U|买T饭D不J好G写O算T啦R没J定V真E一I这O个O慢F下L死E主Z别O过O接U他U班E落P错I钱I就P㗎S大G财E收Q样P经U心I选T合S给O门F酒G忘G以T里I多N单Q了L才R息I哦R快F未G出Q梦V参T那J人J管O字F种U喔H懂H都H觉W睇S谱D本H年E还H消J音F睡H醒F对J气K休F近C急J先P信J楚O完F拿G次J么O忙L喜G夜I友H报S菜F子P款H够C修G让R识G价S傻G苦F鬼P玩L道G几O当P呢P空O吃I记Q上O昨O小F
佢M|哋U啦T落Q|了W的V死T嚟V喇T买O个I发W不R
佩H|服I
佬P|别F I先Q|了W买R的S咗Q我R你T啊H呀E
佳F
使O|咁A同X帮U下X买W写W C不U落U|单S住U落U我R买S
例S|子Z
供M||考P
依M||我Q先J
侬M|好B别S|写F了S买Q
便L|宜R帮G发T打R玩F说S|个J就R啦S不S写U几J
俊D
保J|佑C底Z留U G证O重G|叔U买T大S一F下Q
信L| R号G吗R心R不Q转F用L啊S㗎S我J|得R写K㗎G鬼S好J回D呀T我P信N先U一J不I奇Q上E成X有G
修H| J改W好E|好D
俺L|家A来E不S再T也E|不T了Q来G买O写U想R
俾M|钱B我R咗F|钱D哈E嘅W喇G佢G下T呀F
個M| A
倍U| Y儿D
倒M|霉D垃D了R吧R|圾C
倘S|若S
候M|一H选U|下H
借H|到W钱F|钱R的E还G到U
值M|班E不S|买T值S
倾P| F
假M|使X了C如S期D设V单W|买U就R了G下T写Q一G别N这Q打T定R样Q
偏M||信U
做L|饭E嘢G乜X的F个V人F梦T不U咩U你U|都E啊V好H的J一F了F来I饭J子U到J
停O|一U T水C手Y不A过F了O车G下R买U停T|来D别U买E的B家D都E单Q期R停Q到F收S呢F发D一F
健B|身H
偷H|发C|了W
傅M| E别E话S说S|未F我H单E中T
催C| G你F|了G
傻M|子T嘅U J佬T嗨R咩Q|买U先U才T咩S呢T信S
像M|这W换I|了Q样S成I写S对V一S个R
儿J| O考G再S|了P要S得F没T别S钱F再R写R来P说G我Q乱Q考K单T这R大G呗E上P会H选F机L
元H
兄I|弟I|别H
充K|电E个H|电G的U了H
先N|别Z不Z停Z放W等Z看W Q问Z算Z留W写F跟V买G发H这F讲X欠G忙A压V搁U报K帮J下F空U来D生G玩U占T赊B存O去J上D收F给K垫E吃C扣R信T睡J把I谢E告T开H核U喝G退U好U|了E要X不T算U定V价V上F下Q没V说G的H动U落W单I看S急R样D个I记P着O等Q先H去L写N起U好P听V认T清U慌T诉U些E买O想U登R消S车U给J咗J报P进G么I安H忙S眼U问L为D街G楚T试V完Q对T吧I打Q天R确T讲S笔Q吗H管R少N输E行F在T考S昨P
光M|了R|不U买T
免R|了Z写X D落V啦W买U下T接T|住U注T啦P哦S先Q免R了R数T
兑T|奖O
兔D
兜P||净R干R脸R无E
入M|数Q咗G|数D哦P啦F呀O
全M|家G村Q是F靠F网X|不V等U的H掉V这E单F都O
八M||的R
公H|司J交H不S上S的G打P众R要E|他T别S得H呀H啦H号Q我L话S报T梦F要S同T个J打Q出H天N在H
兰C
共H
关N|机D照E灯E
兴M| C
其K|实Z他F中U|了E要V一W个V不T
具G
养G|了H咗C
内K|存A|不J
再P|定Z看Z说T下S写R决X讲U帮H想W议W不E谈V买P等U落S确R来J打I见B也T倾S考V转B去H琢V报T加H没H告Q选T追E覆U核R过F挑W谂T玩R要H给Q寻R通R聊J补G战K|定X了G吧X你S下P就I个G哈R中H我K喇Q看R想P对U认R遍S等V吃D喔U多I虑W别H这O婆G诉T两E说R知R磨U些G老F落E班E的J写I组E急W呀R那H饭I点J都H量S号V寻R面J注J一N问R该F错E伐Q选T门H
冒K|了A好H险U|没G的R
写N|了X的R吧A P过U不V上I低A漏C法Y完G给W没X错K到S重S好J单H住K行S先U个J啊S之T字F我J少E哈Q咗Q喇S着O对I快G吗P反T点S|没X了Q算R这F写Q单G下H吗R重U字D说Q得R该D玩W家W回G哦G的P半U不Q发H信H样Q次T心F些G就J哈H未Q㗎W份U啲F有P前Q改W丑I条F喇R我O细F告I再H人Q封B给K中H还P楚J图D懂T等Q号T个N别L买T完G句S名K听U掉Q讨E定Q认R行N什U才P
军B
农E
冤I|家D|不I
冰D| F
冲M|动X凉F K|先D了O
决S|赛E|了B
况T| R
冷G| E静Z得E了K|买U下S想I
冻H|结V F亲H
净M|系T
准M|了C O信S买W话S时E|买T先U了I不P出E下R哈H
凉I|先E
凌G|晨F
减R|肥A点W一T半T|点S个S
凑M|的D够R个C合E不U|了R写V齐W再T人S
几O|号E多Q块U倍U时H折U点L|了I要U呀F啊F再S好R行S吗T没K的N玩E写P都O家D该E
凭M|感H|写R觉G
凯D
出L|门I去Q嚟Z来O街C院G面E N这V入V吗T咗P的L|买S再V啦F个S啊F你O看P哈B了L坐F要Q呀I号F死F下S落Q退V
分L|开F Q析V你F两G别D了C|不V没U写I次E你J了N发I
切M|别Q记S|别S写G
划P|了X掉X算U不T|来U吧U
刘M|哥J|了S要G咗S
则H
刚I|从D出B回E那V醒E刚O下K睡D加F到F充E才K洗H把E上H看I|的R完K家B过O工C班K一I算V了P车D写S地F到J条Q我P会L那N买Q就V咗H转F出I好L忙F香I还I信H吧Q电H数S跟S报P样S意H腿G
初P|号D步W|不G再S
删Q| W掉O了O一T的U我E|别P买E个T片F好D
利E| Q息D是F
别N|写V帮Z漏A忘A记Y住Z不A笑A入Z买U家X算W同V理X接W替Y管X报Y收W录W下S再S交Z登X给R整T嫌G重X幫Z忙Z信V押Z介D落P个Y走C等F人N催F了Z搏X阻E睡G T关B慌I拖D乱B太D担H动S少B送C熬H怪I冻F客G封D听S闹D真U嘈E跟O碰U迟F停D喝E让I激I问H劝D告F怕D当O跑F压V错H搞O见E把G处R打P捱E声F急L看L骂J生K赶E取D改D給U吵F寄G饿G嬲E犹G逗F说D找K|错A漏A了J单S住V气F就A上S打W的P注U得F太A入X不J落R交V忘A数U我N少E弃A算W人E进U啊L夜C录T押Y咧U买P门C飞V睡D报W这O佢D意C手G嘞R记P亲G整U账S去P一H咯T混C是G真O它V錯A笑C丢D张F掉C都F消C接Q咗K个P盘B开E在Q路G哈L会E给H差D说J撤C图I诉F心G回H玩H你I登P酒H到H他O过I头H改D老I喔K穷D里E再L搞R走F见G好I快I机K庄T哥F下N烦I压R续D讲J经S累G多I字K话I喇L怪G为G什J看J着K电H豫G有J慢H凉F理L们D先O水E车I出I输G雨F搏S笔N烟H天N赛U动I喝Q
到J|了I家D没I回H半F依G的R头A傻C明V喊C点G J不E吗F吐G未H死F发U手S时P覆C燶S钱N|再Z吗B家Q期X都E不O先Q天S软C写P候T还U的R夜F未H别T钱F定T呀O才Q啊N单R啦I认R打Q话F算S人E声K机W上J是R得E要Q送U到H头C在K好K过Q有L收R来R烦H大G着R去R跟S地T复D里R
制S||了U
刷G
刹V|车T
刺G
刻C
前O|天T晚Q的Q我V就S任E日V先R|打Z买V我S下U吗W是W个H上I张S单O写N后Q嘅T开G要Q了O忘T账I转F出E没J过P
剔W
剧F
剩I|的D|的H少F用I
剪M|头G了R|发G头F
力C|气G
劝Q||买G点H
办M| S
功K
加I|喇F的D上F班I你D油L了S点S K倍T辣H急D时F|单H的J买S注F等R点U再U谢J都H
动M| L
劲I|啊E
劳K| G
势M| R
勇M|士C
勾U|掉Q|了W
包M| G空V了D烟H|波X子F你I单R不Q买R
化B
匙E
区G
医I|院E
十H
千M|万G|写F
午K|好E E睡H|了R
半N|夜A S天D场E仙S就U|没R的I月E说U你L才C
华B
单N|退X先U别Q撤T位F你Q子Q啦G写G身D重U还S中S车D的H没Q来F已S有R啊Q了O取Q归U看E喔S怎S输V等U作S谁S买F免T吧P号H开R差R嚟T给J|了R要T别R钱V没Q错U我J买W消S看H不L天G么X那V等Q先Q这H算I问S吗P废T掉V过I板I的K放Q今E李T㗎V思S价Q停I吃R删Q定O样S写N苦E期R到L翻X得L在T接R金S
卖J|鱼P Q|佬S
南C
博F|一H
占S|个S着U
卡J|点C数F里Q|复U发Q买V
卦Q| T了S
即E
卷C
卸F
厂M|里G
历M|了W史T
厉G
压P|着U S岁G一U|了J钱G
厕K|所L
原P|本S|买V不Q打R
厢G
厨H
去J|掉Z年T了I的V看D旅F你I接H行G钓H别T厕G哪E打E吃R睡G拿H睇E忙G|玩A啦C哈G买U你F行F呀C山F别S发G啊E人F了K鱼G再R写R等T喔C去G先G家R儿F所I游I下Q头G的R海H吗Q街H
参T|考Y谋T
又H|来A涨D是B加F买H发V没E堵E打E迟E被E要H起I下E|价E钱C送E敢T不O咗F奖E车F要R
叉S| V
及M|么X不W就V吗P嘛R没S|别T吗E
友M| A问Y别G来G说L劝T写K昨R|了P不T的P他T天O来Q问R点E再T荐E给Q单J去F截W笑R过I
双M|份V
反Q|了S悔O胜G|了R不T写G中R
发N|错Z财C的P我D过T癫U给R出Q个E烧J俾W着T来R工I单D送P话U岔U重U梦S大H达J票C图G一O福G神P晚E N|的U这T先V了P次R遍U句V发J单G错S一P人O子U老R删S玩T当Q经R算R写L不N对R来J样S撤T两T钱E见H看P再N别N咗P才U包I要K心I出H开H没R理T旧T儿T慢E吧J明P早W
叔I| A|了V中V
取N|消P|了H吧T会B的I
受M| B
变M|卦X
口M|水E气E嗨U味F一S罩F|不K又E
古U
另M|外H一R|个T再E单G的S
只L|是Y算V狗D要S求E死E猫K买J系T看T|一X面Y这B的U前W第V个Q问S啦F了S半R点G试U单H呀F聊S啊E后T两V好G
叫M|人W我I你S大R G|的G别P你D就G家Q买Q听S信Q了H问T没R发I人S
可K|不Q能P|吗Q买R的G这T别S改S我G以R不O没S等S要R下Q消T换T就U
台K|风F词Z|了G
叶C||了G
号L|啊D开R不I发D的S了J记I满J|对W要X得F发U写T试F啊H下I反V等S成E别P啦H样S月J
司H|没H的U|了S买Y跟Q
叻H
吃H|了G过B撑G K药J肉E席F土R点E的F完O什G不O得R火I|没G呢F不O有I面F吗H嘛D一E写R
各M|位J一R写T|份X一R
合K|适Y同D买J|人Z合U你R计T就T跑T少C买F
吉G| F
同M|一Y时A你W意P E我L行W|要H买J单R份W了O都Q讲G打I想H话T报H倾V笑U入H就P死T喇P啦H问U才R说R先S加E玩N老J吗Q中S头P住R交S
名H|额U B|写P的R
后O|天V再R面O生I来W|要W写Q发S买Q的Q了O不N定S为S来J复T
吐I| G
吓M|死J|的U
吖F| E
吗P| P|就U板T
吧O|不S老Q|哈C
听M|我U听Z讲T Q到H见F就S人S一V|不R先S嘅V再T好Q说Q了J一H中D知T老P我L帮J下N吗H点F算R上I话G电I打G发H
吵H|死D I得I了F|了K我E
吹P| Y水Y下U的Y|水T
呀M|你X L|错T
呃T|人V你W钱U|你S啦R
告M|诉N H|你V我I不Q写O
呗M| N
员M||我Q
呢M|注W K啲D张Q几F个R别T|日S手D先T真V再R是V未U别U的F㗎T写P哈S上F个I啦P
周P|叔T的V买U|再U单S打T是U
味C| H道G
呵C
呷D
呼B
命J| I|不X买U别R叫S的I
咁K|多J先B嘈E傻W写V贵P样G夜H今E就D热C啦F买T G我P|喇F人G得U先F钱S你U晚F写T啊K哈G返H买R系C㗎Q蚊G呀J
咋P| T个V|呢F
和M|咗E J|时G一O重V
咗O| T佢Z数F钱G我I好F喇Q卡F成B句U租F嘅S先U个I|不U我G啊H未E死R先U了W啦F喔E买T下F数E别T你P张T有T真Q多H嘢J好O哈L
咧N| U困E|喔G
咨U|询U
咩T| Q你T
咬G
咯M||不T
咱F
咸J
哄M||的V
哇E
哈M|哈J K|哈E我W你R钱U
哎M|别V|了R错S发U啊T我V不R
哑H
哗E
哟G| H
哥J| F都T买O别V要K也S的G来D帮H问U|了R买P咗O别U去H没S钱I
哪O|个V里K天Q|就X发W打P写V没S钱T好P我P的N
哭D| E了I
哼U
唉M|不S|错V
唬U||的U
唱J| W歌F|了F戏D
商Q|量R|了E下T再T
啊M||了R写S
問X|我U
啥M|意T时H|思T候H
啦M| L哈T|别S你P不S好R
啰H|嗦G
啱M|啱E T不S|啱S了I
啲M|先X|买T了S先F算R钱G
喂M| C不T|未B啊P不E你T我R
善H
喇N| L
喊M| Q你U|饭E别T
喎W| V
喔M| N
喜E|庆G气H欢G L事E
喝G|酒G了D口E一H F多O茶K水I|的T水E了O茶F点G发R杯F就F呢F
喷B
喺M||屉E
嗓F|子G|了F
嗦E
嗰P|张W个K|不E
嘅S|单W呀S啊R啦Q
嘈A| D
嘎G|嘎G
嘛M| P
嘞M| L
嘢M|加H|喇G
嘴M|里F
嘻I
嘿F| G嘿H
噉M|讲Y C|下R
噚T|晚R|嘅S
噢M| D
器I
嚟H|做W
四M| D
囝E
回L|家C个A Q再V来L老D去P一F事X话P吧U头O的S本F你O|再W别T定U单U了I一L转E啦C吧T当U下H行J家F打R句R点H好J钱H哈J饭G报G这Q子P我K不N才S没K
园F
困H| F死F
国G|足D
图K|发G看D给H|我G就G的F啥W乐E买T看I写S下F
圆C| G
圈M| E|人C
土P|地G|公G
在J|家F吗A H来Y忙G想T打T不K吃E还Q我S旁I考S开I别N跳G|买R下R过S班F别S写N定W场F的P我N呢H么V在F起T口D老H赶S不O敢R虑S算Q账Q空C球F吗H会H前J院H能R偷G
地J| J方P公G址E铁H|来H写T去H
场M|再S|买S
圾M| F
址F
坏H|了C
坐E| F
坑M| R
型E
垫C|着H
埋K
城F
堂L
堆M|人R
堵L|在D|了E的X
塞L
填Q|的T
墨F
壁M|的G群T|头F买O要I
士J| G话R
声I|张F点G|不U
处M|理U|了W
备P|注E份V用U忘V选W|了K的R是F用R都G
复P|了U K制Q你T|了R
外F|卖H地Q婆F再G面L|了I大E来I到I一E
多L|少R个B人O打W K写O余X钱S发U谢H了L一I是V说E年F啊F买G转G给E咗R想R亏E下Q次F客T赚G久I|一S不J买S要T打R转E再R先T退G都Q好R次I减W你J晒F用G点Q水I当H家G合P注S写P等Q适Q零U费K思F能V掉T了P谢C呢O别O意G照H么S子H追R的N烦F开I小F吃H
夜J| B|了P返G你E吃G
够I|位D就R了I钱P Q|买V写U了L打G牌G啦G不P
大K|家O雨H姨W胆J J舅U佬H概S老E师P前W财F神X字F吉F学E忙G吗W的K点G早E看F|买T一I喇D下R打S这U还U帮F呀G不L头E没P啦J是V喔F记K晚K财E叫Q过G看Q样P子I仔E早F想R发Q说P押V生G话L
天K|买U天G没J的O P再P不P了E理G见C買V喝E早F吧W去G打R别U来H意D回C说D就Q睡D补B上I换B加J要J漏Q生J已T约E转G热J写O至P放J出G运I给J好K停Q忘O心R跟R|了K你I的P今E下Q多E家E吃E酒F去E牌E空C没L单P假C转I死H忙E来L雨F再S菜D钱H号Q几G这N点K地D球B老E心K注V么F班G个J事H赔T打P得I我J谢F一K大H账I饭I样F茶I疼G写Q生F听F哈N睡E两E过N啥F水F赶D中K才U手H还H路D吗Q吧O看P该G热F喜E试C到O报G张Q鱼I议S做E都L落R金G错K什G把F要N资E掉F重G霉H押S呀G抵I将F会H啊G预E对I是L拿G痒I舒H留R
太L|阳B B多Q吵G卡V|写T不N我I晒E好E错U这S先U要O
夫J|要E|了U
失M|败N眠D
头L|发A买X像D了L疼F再P先P给E一I押S下T请F大E晕J|了J钱F买H成E写R得H的R数F算T没P你L次F换J出G收R饭J哈N来I转I街G俾G着I
夸M|张V
夹I
夺M|冠E
奇M|迹E
奖M|金H没E的O|买W了G就U单X打R我F睡H再Q着H的S写R定S这R都F钱H一J叫H看P
套I
女G|士D F|的G玩X
奴E
奶L|茶B G粉L|钱I
她K|们V买I不Q|了T买Q要G
好I|了H久C运A像U几B嘢C热D再R多O别W看G消C吃D不R大R在U奇U没P些U得E呢R吧F冷F梦G喇H的L曳G累H平J返F钱F比W吗I抵F困H笑T听F玩G攰H叻H点I人G先T耐F夸V忍S|再R板C声A我L胆W气D不H错R年E息E打I人P笑X下Q未C等R别P你N落T呀Q要H才G给H了N这Q就I手R电T啦L撤U到Q晚G口D想R事R见H咗Q记G样T谢E慢C今G住Q重S刚H还I对R算J消S帮R意G客O中H没Q錢R追S買W都O多K哈J张O嘢J
如N|果U X不S下G何S|买R你G没P天S下U钱T定T就P打W写P样S一I再Q要Q个G多U班U呀H
妇J||了T让R我J
妈K| D的H呀F要E住S|了P你R不R我K给S退T一O来P天O
妖U
妥M|了E
妹I| A也R|要R买Q
姐I| D好E|了T的Q咗O买R打H钱N
姑B| F娘G
姨K| A|买V了Q咗Q
娃H| F|的X
娘J| J帮I家G不T|了S我G
娶F
婆M|不S的H了D要J发Q先Q话S娘Q回F没Q O一R|不S买I再V算X撤W说I回T班I收Q道F等P报U多H这I写H批S退S你P手O咗Q别Q啦F管G哈I去H中P给N到F喔H死P打H
婚G| J了E礼I
婶G| B
婷E
婿Q||了R
媳M||了P让U买P我J
嫂G| A|好F了V
嫌E|弃E少I|哈G
嫑V
嬲F
子J|好B乱R放D考L来D先U去G也U换K收F呢F的O多G出D里Q在H又H哑H真E睡J教E|买R多C完F单S先S别Q就T当T不O回H让R撤W上J消X喜I我I哈Q指D出O会G掉K大J已U天O想S肯H考G等R
字K|慢F K别G写J错V都F打R啦K|点F别J得F好F了O写I谅C一W你G丑H
存R|档V你G着S|行U钱G点G
孙L|子H|机V手S乱V
孟H
季K
学J|费H了B G会E要F不G費C啦G|的V了P你G交D咗T到E来G写U买P
孩M|子K|的Q买U手R别U发P要H了L在E放H完I得E
它K|了H L|买D
宇D
守C
安I| L大T逸F心H慰F静F|叔U买Q
完J|了I就T再N这H呢W我G啦F|再Q定W一D发R写T个F就F吃F别Q你O报H诉U决Q睡I这R了L说T期U看H饭G也G声G
定M| V了D中A别S要G吧T打R稿V的D呢S买L主U|再W了L你S要R单S不J就C给R上G吗T先Q中E告U啊H等R呢R下Q
宜Q|点U|买Q
宝G|子H
实M|讲S|下S玩S
审M|一W
客I|气B人K服F|没W的L了N来J退Q
害L
宵G
家L|都T买S L玩J好E说U收D写R别Q下Q去F人G一D不K老J婆P长J娃F|都E未G你J的O没S写P一G饭I看S在I中U事R单Q去F下P牌F再Q来J好H忙H漏G了N交U子K啦K吗I押N收O起G晚G寫F嘅R啊L咗L打P口S要P张R着H
容M|我Z易G
宿E
寄K|错F|了D
密C|码F
富J| B
寫M|低D
对N|吗Y不S P完V着E门T劲O好R面E过J的J别R伐V就E|起B我P单U了I不Q住V对O数D好H用X你H一H晚G个F中F改Q先Q说F号R看P心I昨N就L
寻R|晚K日P|买U嘅U张W了I寻T
导J
寿E
封M|顶Z盘K|就S不T写O算S快E打R前E
将G
小K|钱D刘Q了G玩C费F时H李N奖C意E声G单E王U号E孩N|了R的S买O要H问V写R怡G一I你V不Q天T思E期U大H这S咗Q发P到S昨S每T
少M|了H打V少B吃F说D好U人P钱L一Q下S冰F合Q不H喝F赔U|转G了H一Q定S个Q没H点O适R等S打U写O说P号U零S呢U先Q着T要R钱I买O
尔D
尘H
就K|这A别T好Q是J咁D它B当R取Z下T算S发H来I想J写O一F买O行J问P爱F中H要H天S减U撤U到F我F收H信E开H完F睡H截G看N免V|这H个I点F要S你H了K些H看S样G它J别S今C几I买O多K想J问S单K注H手K掉R说S么I着T心F现T大F写N年I换E人H退S啲H去Q信E倒V口F算Q饭H该I死S两H的K张Q给P
尾M|数W|不R
局A| G
层N
居M|然S|买U了P
屋D| F里L|了H好H呀G喇G
屎M|啦U
屏M||碎H
山C| F
岁K|钱F
岔V|了S
峰D
崽D
工F| E未D作H先E啦E头O人F整F|就W一D再S还E结D这S不Q发G算T你I吧T留U工H下O来R起Q昨Q人R
差K| E一L啲V了J钱G|买S中D写S忘D没Q过C这S住S忍R打T手U睡F点L算S上H头U
己M|买I记W的F都T发T留O去W选E看T|买S报U咗K你R不O
已O| R写U下T付E|报U记W买U单V上V看E下P盘V的Q帮S我S
巴H|适E
币O
市H||了E
帅D| H
师L| B说K|买W未I死W中U说R点S算D手F打S话Q押U跟Q了K收E天S
希H|望H
带I|头Z A了A的D伞F我F娃H钱H|买U去H押V下U
帮L|我N写C衬G手I同F佢F小D陈D他J看U老H细G|买E写I帮B的H下J记F对W事F落F上I看P再G加F报G了R吗E不R王D问P点I掉R改V注I定V录F交U撤W要J查V该G换U行G也E删T押G妈F同G谢F追H姐G家R打K核S爸D没S退U多L人I取T照F婆I孩C弟I孙E消T来L过O只F选T出U得T刘J他L车D先T朋H佬G排C入K垫G摊G居G号U叔G
常H
幕M|碎J|了D
幫G||買G老G
干H||呢D去F
平N| C安B平C了H|我Q不F
年J|了E好I的R回D底G没F|过D大H好G就S的S家J来H还C单P买R没H
幸R|好S运F|没R买R
广G|场G告F|话S
庆J| H
床A| E了E
库C
应M|酬F|买T写T
底M|了D P买S单C号G是T|不R买U你F哪T
店H| J|门F钱H
庙M|祝V|求C
废O| Z话B单T
度M| F买V
康D
廖F
延R
建M|议U
开J|心B过W了Q会N门E啥C玩P张C多H几F什H得E车L学H错V我G|我I一E看D号D说V的R么H啊E好B再Q笑P信S会F都F不J开H买S发I个N什D真H呀E车H要E喇E这N写N定R大I睡I钱U行F你I手E吗P啦K下Q
弃R|了V
弄M|一B错R丢E了V|个F
弊V||错S哈Q
式P| Q|这S
弗W|要U
弟M| K要G别H报D|了T的U你S咗P我P来D别Q要Q帮J
张M|单T到T是S不Q的U写R你T我S了B下Q單T|了T不U瞓T买Q再S咗S算Q个I
弯J
弹T
强D
归O|老U
当Q|我Y真W没Z时R单U老I了D|没X发R傻U这U有O钱G就P看T吧U费F到R是O板Q
录M|过W哈V哦T入H N先T不V啊S
彩M|头A F金E的S|就S
彭G
影M| E
往M|期U
待S|定T|认S
很F|多S J|人S
得K|很J别T上Q要H真D不Q少C钱T清E我K下T吗T改U起I对Q食S早F事E行P太H给F呢S留S美S顶F啦E出F帮I头G见G㗎R搞T嘞E|没T了S买Q你G嘛T先S么S我O上E疼F的G点G不N吗O再O改U别Q好I婆U哈L啊R饭D帮S子H来Q呀S中E落R俾G等T对V该L就N问S算P多G咗E
微H|信H|转F了O钱P
德C
心K| K慌V态B买D疼S思S就H跳E吧F|没V报X了P好K撤V不N有C的P发T买J下S天I事E错F
必I|须C中L
忍M|住U|了R手T
志G
忘H|记I删V|我H买P过U哈E上K谢G喔D写P删S呀F的P
忙G|吗C不G吧E人G得H K死G的H|忙C的F着F下P呢G行F
快J|写A点C F递G封E啲C到G|写H了G啦E到F掉V要G上G哈E吧H盘H回R
念J|紧W|你T
忽P|略U
怂M|了Y
怎N|样U|算V写T的T还H发U赔T看R钱E不F
怕M|了U L你I啥E|买H就F上H别Q先H错Q写G不O发I
思M|一D不U|错V不U再R了P买G啊V先S要S下H晚E
怡G|情G
急I| J着S写V死I慢J|慢I人F等S录S定R急G
性H| I
怪H|我I你E|啦G
总J|之T J数J是F共H算E|少E了L中H发F
恁F
恋A
恢G|复I
恩D
恭K|喜L
息K|一T|期V
恶V|作T|剧T
恼F
悔P|了Z|了P你H
您J|了F
悬X
情J|况T|一G了P
惊M| C
惜M|了E|了X
惠M||买T
惦F
惨I|了K
惯D
想M|想Y V到D玩R家B法T你D好P一R多W哈W中F这U改V我G越Q退Q出H得T不R起K撤T着Q赢D要P动F上G再I回F|这S又U别V你P下Q钱R等U点J买K美T再P说Q怕T少X先R啦T上I算R气D没J单P一L就G个O
愉D
意M|见W思P了I就T向U好K|不U再T算W错T单Q买R天J先S晚G别R
感H|冒A谢J|了J不P
愧D
愿J||买V
慌M|写T J
慕J| R
慢K|写D慢I来G P了I着V|写H来G急F
慧F
慰E
慳Y|返X|啲T
憨M|包V|买R
懂G| P就F我G的G|么R不T的G这P
懒M| D得P
戆T|居T
戏M| N|的X了E
成N|新E别V港F晚F高I日K现H夜I清H普G不S狗H吗V|字C未F啦J币E的O写T金H班G铁I呀HgG到I通H多J淡H子F
我L| I这E的I重T也E来A先G问R都C了D刚B最W一J是E上U就Q才T不P同P别U打I要J家I在H睇Q没O写K查U买K退R嘅S收U至V呀C落I们J前U钱S又J帮K消V选T挑U儿Q划X妈K怕R追E交R未T去L中I早U得U信I算O如S喊T昨P哈D呢G依U核U啱D换Q自I知D加K封V瞎T确J好I喇E疯R电R看L保T改Q怂V肯X妹O和P拿P抄H参T顶U账G考S生J顾F垫G叔I做E啦H手R压R迟R定U弟L盯E哥P谂N女Q下L决Q笑G搏R估V赢I微K推S反T回N放R呃S点S差Q|跟U发P改W没Q问R了O别Q不O的N期R都S天P先Q昨T婿X话N重V哦S要L再P下N对P时S算P才S公O转J上J点H核V就N掉V这P死Q已S到P班G我N行J思S过O咩R来O差D中J落J大H去Q慢E虑U超S年X走T好K单K你L面J悔S赚V嘞T为T决U消Q晚Q梦D一N呢Q么P忙D啲T退S份L菜F注I睡J哈N豫W讲J呀N还O些G犹U啥R进E骂T啦O笔T出O叫F仔T也N老P前T啱G个L婆N帮K朋S同Q取T整K咧S奶B吃N说K主P等R醒T运F经S客C买N慕T猫I己L付J午O跑G后O包G饭P红F砸S羡T單W聊E紧S门G楼F笑P封E遍H住O开K酒H迁W查O队E吧O生I乱U商U写L咗L煮H推R关U每S烟I结Q两Q胆T舅O满F高O在N以I亏W账L居U绍G赢O假S练V知Q偷W第R正S式R声P参R各R想N而Q报N达R跳G路F能K寻S工J保J锅E传S间R管G陪G纸T托J次N自O干R瞧T買N解U便R见F搏J娃G本O怂T动P送D杯E
戒M|了U烟E酒E赌Q|掉E
或W
戚M|们V|了R我U的Q
截M|止G图P啦E个F|未C了S的U别T你R不T截V里T算T
戴H
户M||了R
房E|子H东U E租K|钱G买R换F
所K| C谓F
扇D
手M|机L滑S气L误W买D写C头Q套F睇S喇W欠V记W|字G换B乱U出S要H去R用F发N了O慢E是J紧Q的O都E子S样G误W个K别Q买J住F号F打L旺G撳S机T等S充G话G你J在T错P按L老I手H
才R|买S算X写S下U不V要W押U信N那N没G冲W打Q想H S|买U要T发D空E写Q来D的I呢U过S重H那R现R先P出L完D是K
扎F
打N|了W听Y牌G麻E雷F哦X算P哈W包A完P扰H住U咗T车E字I错N球E卡D架E工F针E出T风C平E啊U我H喇T烊E嘅S叉T样S|买R慢D话F哈D将F到C的P就R再V这R雀D比W啊T没P死F份R算S子F住U真Q要V手K结T写P了O说T想H个J未D车H字P天I苗F贵F先O方N当Q去K改S呀H重U吗K样V起Q电I炉C来J勾E
扔M|钱V|落T海T
托O|梦H我I你C|了Q的H买G
扣L| F了B掉G
扫B
扭D
扯T|淡X
扰G|你F|了H
扶C
批P| T|了H
找I|别X了D不F啦E续F I|写W钱A人T了I的S
抄O|来Y错V给T的U漏V|的Q我U你U
把L|我H它Z钱R I那T握S|不W再X了J个V吧V给G写G收R拿F换V算T来O那R说V
抓M|紧C
投M|了Z E
抖M|音V C发S|写Q
折M| P|了G
抠F
抢H|钱D到G錢D手U|咩B了S的V啊E买S
报N|单A过V了R一D价X到D不R纸N|单H价T你R个K要S上S班D买R
抬S
抱I||晚F不S
抵I|不T买S锡F|抵U
抹R|了U掉S|了S
押P|了Z J金D|不W我R个I
抽Q|烟E筋F了S出U|了S
担C|心C|钱G
拆K||了J
拉L|倒U|吧R
拍M|谢C板R|了D照F我F发F喔G你G
拎F|咗C钱I|你H俾G
拐M|了W
拒P
拖J
招B
拜I|年J的T号H|了I来S拜G
拟W
拦S|住S
择Z
拼M|一E|的H
拿Q|去W A掉U主R手V给E到H出R|准W了K意U金F不S别Q来P的O玩E打X写Q
持C
挂M|起W账E了D|别S了C
按P|错Z的V这F住S出Q|写E的Q不V别P
挑R|的A V一T|个V来T
挣F|点E
挤H|人F
挪W
挺D
捂T
捎C
捞C
捡O||了E
换O|一Z U了E掉W车E咗C新J我E灯F|了D个S啦D字E币E新J班E好H手B机K再T气F下R号R换S钱F铁I车G金H清G写S别T高J子G是G电EgG夜I微G普G信F等N多J味G运F作F房J还I支E花G白H现L淡H在U
捧C
据L
掂K|量T|掂T
掉Q| S一V这W吧T|单O个T了I
排M|骨D S|呢D
探V
接L|着A R写E孩F单H了T哦T一D电E这S吗Q细F下F|子E了S孩D路E学E不H话F
推Q|介W荐O|的F买U吗T
提J|交X了F前I|天G买T
插C
揭X
揸M||先C
揿Z
搁R|着T
搏M|一E下B个D P啦U|搏G
搞M|一D Q快E了V漏E定E掂D点E忘E反T的U|了S我F这S下H不R点G
搬I|家I砖J|了F
搭M|车B|了F
搵W|你F|饮G茶I
搿S
摆M|酒E|了C门G
摊M|了D P
摔E|了J
摩G
撑D|了G
撕V|了T
撞H
撤T| V回V单T掉U吧Y下V一P不I|吧W来T下U回P当T不G看Q了L报F谢S
播M| C话T间O说T|了G的R嘅T
撳X|钱A亲W错U|你G俾F
撸B
擦M|掉W
攒P|着X
攞M|粮A|嚟V
支M|持G|宝D一H你H下I转I
攰B|到G亲G
收M|到F回Z手Z这Y一B Q漏C钱A摊D藏W款D就U着E工H了R好D档C下D单J据A不N你U得U啦U完F车F|没E未B再X了Q写R别U吗G到F吧E算P钱J就Q种T复D去O话S发G是E你J机Q成R单K哈E有G我O点J
改P| U一Y改X日H了H好W下V主S不H成P小U吗T天L到N名E单T|下Y了G等W别V意T点W再R发T去E先U这H是C改O注S吧S玩S一O吗T打F叫E还F单P号U啦R约E开F我Q写K数T
放L|心B假A着S学D弃T工D一V到V这R|我S一E写E了I别U买S炮B抽E先R假D
效U| Y
敏B
教O|练C教U程X一T学V新V|下W的O写N我R单T么S
敢O| U买Q下W收W整U落U接V看E写V|么U敢G吗S
散M|了V伙W|不T
数M|先T喇G字Q俾D我F钱F的Q一F哦R对R也W|你E算F下G再U不P转G数D一G等Q定T过E别J
敲M|门D
整O|了Y点D一G错T两D起E活U咯U|了R你S别T没W不P
文L|写D
斌D
斗B
斟U|酌U
斤K| D
断M|了G|的R
新J|的K车E单I楼E写T G澳Q发O头H|这U写S啊G像H
方M||打E
旅E|行G
无M|爱Z视Z S聊I效P误D钱R|买T写G
日L|再R先Y不D去H一H嘅S都G本D张S买S好F子Q買U输F出E快I写S|你D嘅S写V到G买R单T钱D先F哈P这T乐F不S工G过H吧S打R人J错U聊V落S呀K热G议O一H子K多C日I复E
旧R|单T的Q H写H账K|成B换D
早K|点A餐B起G就Q K唞D饭F下T早D有U再P知P|了R单T就U早E好S写O过P心H中D点D说U想D这P别Q一R睡H钱D道R我S子R看G哈E
时L|间H打E再S|了R要U定T没H买T我Q有D下T是Q就P漏H样G
旺B| A我F
明N|晚Z天Q白G儿U早P|再S的R写S买R给H才U见G转D雨F钱F那T我P发Q结F没H起K今S来G要P还I打S聊D是E这S
易G
星H
春A
昨O|日T天N儿S晚N|的R单S了K买Q这V就T喝F天K今H没J写P张V我I还C一G梦E又I打R死G钱F漏S球D输I啥D给Q抵G下O雨D谢E什E忘O那N中L早F赢L押T开L报W号R赶D睡I对I差G是O手E真G欠G到J看K气I回G个O大I过O做H饭H去I在R老G疼G停C多L比G几G重P買S有K咗D别N空F听F再F菜F白F着J心G
是M|这S不P上S下U算S要F给N发Q单U那G有H昨O老K问G P别S重E今P还T太V真N说R开G刚S前T你J对P啥T他L输K打J报S我L存T它J聊T|写R别R期V天P买O单N昨U打Q还W了O真C法X看S发K思R多Q奖O要O给P人H吧P头R吗P撤V等Q定I张S我J玩K才R稿T婆F啊E说J啦R漏U钱N那Q重S个P自G车R它E可H复I价H己H班P忙H算Q下Q住D搞Q笑H式R哥J例S靠E注R
显J
晕G| I
晚L|上J安C帮A有D我V别Q赢G了P不O又F吃G买L嗰T做G点P投U来F开L中J睡F的N还H忘S J搏E他F|买S的Q咗F点E再Q这S球C不I见C要Q我J到E啥D人O就Q中I梦H单Q气G呢I是R子E起F去G比F张R定P钱K着I打O账F找F少G样H平E接F赢P早I有J写P意G过R加H饭I押T扰F和E明U马E板G死N大E什L猪D家S谢H请H喇P班H都N抵I号K
晨D
普J|通F
景D
晴M|天G
暂R|时K不S|了F不S记T下S入R这H
暖G
暴J
曳F
更M|正V
替M|我Q人U他E|的J了R妈H买H老H打I他I爸D
最M|多X后H少Y低Z高X|买W了I下S打R发Q多O一K单D来P再I忙G样E
月J|号A了E的S再T|的V给F你G婚G啦L清E我G来I开H不T没E号G
有L|空F没R误X钱O病W错R事H你D名U来D咩V位S得E时G变W劳D问P人P乜S吗G写R我D錢U个P出U鬼R感I收I|买U这U写Q先T号W错U住D要P算T我J题T啦P用W么X一J有P得J的L意Q无P单J会T吗Q佬S哈I老E咩R样V说I该G别H福F泊G茶F感E注H出S思Q㗎R怕T车D跟T少J议T饭H押S没P改J吃F任T查R食F电H乱G觉I开G傻Q头T
朋J||问X写H一R让H想N嘅V家F再P他E看P劝T刚R
服A| I|没H
望M||输H个E
朝I
期N|的R差E没G P这S了N不O期K免U歇S数T中K出F还E有R吧R好U|的R单T没F这H期G几E了J啥E下P人Q抵F你S呀T什G赔S中J开H金G算R多I战R都P过S天R对U買V别Q就P差G不J是Q额E张R
木D|有G
未P|啊C停D呢C定U谂U H决U得P瞓I好L返G|定U掂T好U别S落R
末K|再T|车E
本N|来Z期E上U|没V有V的Q写F买P个T给Q老T发O不N
术E
机K|换E场D了L票F乱R号D图S|的R别R啦C字E乱W用E我P发N不N点G卡F话H就S咗Q
杂M|志W
李M|写W|了Q的O咗R我R要E单V
材M|料D
村M||买Q
束I| F
杠C
条N|是S条W重S别Q就O发F|了Q的T没T错U是P准T掉R
来K|再Y了H一I着T没C不P无E买G喝I坐G问T我H忍Q打R矣E单F找G赛V几G|单G不Q别S要V没T嘛U来G份W了Q的Q及O再R个I到J注E得J收U先R人G定R起T对T门I理S里H啥T多H哈J点G等P就Q撤W好J老U看R啦I吧G玩F
杯H
松G| E
板M| J再G不I写G赶T别N的T好J免U前R|一F的O得U买R了O吗O我K先U不J气D及S啊Q未J你G财K个I天G落P哈P几G该J喔Q才U头R打P要Q住G开G日Q啦P转T中T记N话G
极D
构U
析V
林F
果O| Q没P还T买R|买T写Q一G这S就P天P有R再Q不I才R
架K| I了I|买S
某M|囝F|喔E无G
柜K
查M|收B查U账T过G下K|这S再T单T机P别X
标M| E
树G
校F||了I
样O|报T算U发V买L板T就E行Q写O式S对Q吗R|不W吗T多Y单X来V中U得T别T以R没Q对P看R你R买F可S我P吧T就N着T钱H重P
核Q|实U U|再W下Q了G没F过H
根G
格M|式U|样U对R
桌K| E|的P
档M| W先F
梅E
梦M|到F见I想B话S啦V的H梦J|的G到G发F了O有F梦F醒E我J号F在E
梯H
检K||过G
棋F||了G
棒A
椅F|坐F
楚K|了B|写F买P
楼H|下L上F|陈S太T打Q来G在I
概T
榴H|莲H
模S|板W拟U
欠I|你A着N的J就S|转F买S你F少G到J好F来G一H
次M|先Y买Q O就V打T你D的O都F我S这T吧O忘R|了H单V我C写S不E的N这J你J次K点G看R抵G发H赔S起H下R先G谢F错I扣J到K定F对H用E吗P开F戒E
欢D
款M| I再U了G|写U发C
歇R|菜W一N S|期U
歉M| L|晚F
正M|确T买V|的V
此S
步M|步D
武F
死K| L喇X了I人F佬E鬼G我Q|成D买R日H错S
残X
毋V|通P买V敢S着T|入T啊V写S喔S哦U
母M|汤S娘C|错E漏D
每M|人Z个J|一Q谢Q
比M|方X分B我A如V赛I|了E说V你S样T不S这O嘛R
毕D
毛M|病F
民H
气I|了C J死Q一E人L|买Q了K天W错I是H得H该H么F
水I|果A报U K鱼X紧X逆G|信V少W买T没I到F钱I你R又H
求M|中A|就D别O钱D运H消T给N中E
汇F
汗F
汤M|下U|错D
沒M| B
沙E|发F
没N|定Z说Y事A钱U赶X人G须Z跟V空C错D买Q份W别D啥A想R写Q下R给V选W其E确V同Y睡H心U见I到Q付X吃J打Q带G停F讲V谈X用B多E关D忘D了L要U核V天I赔W喝D底W出H雨E良A收P答U商V真W批U录V饭F几D风D少F迟C凑R叫T抢G结Q完D算O赢I喇E办H落P让V热H水F镭S粮U玩I最R把S退F本V成T毛H闲T晒U找G转S精F拍U上F|过D买R完U下S好S上S别R的G没E写P是C吃B我P等W谢C错H来H都B清R进Y看H意R心Q算R他H定T死D做D理C天G该D饭H账S不N事Q出Q题H懂S你J楚W说H车H快F胆W人I成Q见F雨C堵R同U大D了N急V吧J这N工E呀O号J记Q喝H动Y钱Q少E系F么J也F呢P婆P就L转D有D放J及S那P思O爱F运E顶E撤S路P眼R量I单N握U梯C当T录R紧D掉H靠G病H电N确S资F个L哦U烦G小E老G冲W麻I新I次H刚H真G归S找E在Q喇N嘛S板Q张P消H会Q菜F起P笑H赶E
河C
油D|了E K价E
沾M|喜I|气F
泊G
法P||了V
泡L|面C D
波M| S
泥G
注O| H意C不F改U回Q喇I|再U吧U是F都H哈T身I了N
泪E
洁A
洗J|碗C了C
活E|了G干E
流M|量A E
浇B
测R
浩C
海D| E
涂M||了V的S
消R| U吧W掉U我F|我R的J你H
涨F|了J|了B
淋D
清M|楚K醒R了H掉V淡H|我R下S写J别H买R是S再O
温C| F
港M|币E T队D|了S来F
游F| G|了E的T
湖F|人D
湿H|了G
溜D
滑Q
满L|了V月I满C
滴G|滴E
漏H|单A咗D掉D啊D J我E啦D买U佢H哈G|啊G单R个P一S昨S呀G等R这I上G的O呢F
演M|示V
潘H
澡D| D
澳O|门S|么F吗T我D号E
激G|死D动J
火D| I车E
灯F| E泡G
炉D
炒D|股G|了E
炖B
点M|睡C K点E的Q头T好V算V忘D发F睇V乱D错S会W小E啊D一G给J再P办V吧U下S儿E哈G定S球F困G酒H半E怕T我Q|上E钱F等T再Y才Q得H呢S了Q菜D没P气F起E发P不K呀U老H买Q留R这R赶H款E事G啦U单G玩J封F时G算Q打H错F忘G你K说P话R着N止F住R
烂M||了F
烊F
烟A| C了F|了G买G
烤C
烦K|帮H别T再E I你J写E了H|下P漏G
烧H|了B烤H|了E去F
烫D
热H|死E水H不G啊F|热G人H
然J|后B买V
煞G|了G
照G|旧E写A这S片F顾G发G常D看F给E K|写G下D个S我H喇E一S了R啦E
煮A|饭B了H飯G咗F
煲B
熬F
燕C
爆I||不T
爬F|山H
爱M|买P玩E好F|的I
爷M| E了G爷K
爸K| E的D要E了F|不S要T来U个G这G我N一S好H
爽D|快F
片M| C了E
版X
牌I|去H号F
牙E| E|了E
牛F| J
牢F
物L
牯W
特K|别C意G|的G
犊R|子Q
犯M|了J
犹O|豫P|的T了G写G
狂V|追T打R
狗G| G|了G
狠D
独M|胆V
猜L|的B着U D|买V
猪H|先X肉E D|买V
猫J|踩Z D|到Q
猴D
玄M||图S
率O| Z|了T买U
王M| F要E|了R咗R的P我R死S他T
玩P|玩C笑P了R一D O牌C手G哈T啦U下S这H嘅P啊S而F呢N|啦U这U咋U真E单O一E个H机L话X上C没V买I把G少G
现L|金C了R|还U要U赶T上R
珍E
班I|了G车E没F呢F人R给F啊H J|买R报E上H定T下P回F我P
球G|了R赢F赛J|买S了L
理M| P|我I
琴L|晚N|嘅W嗰U落S啲T
瓜J| F子G
瓶E
甘E
甜A
生F| C日A意D了G效U咗E|啊C点G啦E别T乐H
用N|写Z的T回B等A管T找F改E退F你T问G记T钱V N不R|你G钱F我H不Q老C班G照G号G转G量D婆D电F是F音F给H先J下P
田G
由I
甲F
申S|请S
电H|影B话K了I梯I费I动F先H K|再U写R说S里R买S就S打E接F用G过P到E电F没J了J
男E
留Q|到V返W给V个Q住T|个U钱T过S的T不R交W年S别S饭S再R啲R日T菜T你I给F先R
略W| T
番R
疫G|苗F
疯L|狂R|吧S买T打T才R
疼I| G
病P||买T
痒F
痛J| J
痴V|线V
瘦F|了C
瘾L
癫V
登P|的W嘅U机E|一G不R我Q下I过R的U
發S|錯U
白M|瞎U了E|钱S一D了L
百M||买S
的L|钱F话U N旧U一I心B别Q不P吧Q这T都E菜D还T日D买E抵H要F手F才V命F时I写G啦R聊V例U单O天F我J就J重R截U账I下E烟G庄V当H意S那O啊R快D新E鱼F风D哦H你P跑S|别S这H看U天G要P转H条Z等U你P再P不O收J发P才V清H板F到I单O吗N买K扣E个O抵D张R用H当T是N次E又R着I今I出Q的L赔U问S晚H撤U报T给K金G子P写L回I我O就Q谢G错R呢K气J作Q录T期K关U误S知U大I机I明J她K重I很G那K进H容W友H死Q图S取S道U茶F候I玩K假T无U消Q吧Q兑R饭H包I谱T新H学W会I好N
皇M|马G
皮J
盐D
监E
盒M|饭F
盖F
盗W
盘N|就S
盯G|着J
直J|没B接J播I觉E买S在F|写E停G间P说V这D
相K|信D亲H
盼C
省T|点U下T了T返T|的A吧T钱P
看M|看W到I得D行S着Q哈T准A你T了F完N错R下I N过I住B不N能S电E的O开H情S懂T见K直G戏T心T对R淡F结F|写H不Q对S机A了I再P的Q情X说P气V重V吗G懂R先Q么T下J啊D买Q看F奖G能R钱R吧H影E发N况S楚J睡F号U人Q条T得Q定N播F到G你I息C过E视F声E只G顺F撤U起G什S要P没L它K呀G孩G行O啦G已Q思T也I喜H办Q
真J|好C Q香F敢W心Q假W歹E的J多H要F乖E贵E难D买I|不D我R势D嘞U漏E会Q胆S癫T错F线Q使V住U
眼I|睛H看R|错Z没S好J字H
着N|玩S别U写S凉C先U呢G不S给V了I点J等R发H买O录T吧Q就F|写O你N点I了Q我O买I就G等T先G好I奖G别P期H发K后U急U给I用T
睇M|嚟W戏B住D波A不S医D|先U不T个B得U啲R明T呢V买S生E返R了S
睛I
睡G| B了E觉H好E不C醒R会G|着D的V买F单G吗F再R才F起J晚I没H
瞅U|瞅V|忙G
瞎P|写V按V发U钱U买C说T|的P
瞓A|觉G H
瞧W|瞧T T
知L|真S P你P|假T不O写U要U
矩K| G
石E
码M| J开G错T|了I成I要V买T定U
研M||了G
砖F
破I
砸M|了V
硬H
确M|认Q定H|再X写Q吗W一R了G下O
碎D|了E
碗G| K
碰P|运H了S|气H
磕D
磨M| V
示Y|范W|下V
礼J|拜S|的U
祈M|祷D
祖G
祝G|你E F
神M| B经S棍W|病T信W
票J||钱S
福A|了F
秋I
种M|写Q的R|法J吗W收R
租I
秦G
积C
称G
稍K|等G|的T
税F
稳H|了B不V住E|点F
稻C|子F
稿M| S
究M|了G
穷M|到Z
空M|调A着W来F空X气U|写C别U死G
穿E
窗M|口S
站F|了D
童D
笋E
笑M|我E醒C的R了B|了F别R买I我L
笔L| R
第K|日R一L|再V你E次D行T个Q了R单D要W写S算S
等O|我V下G等V他W Q你D着C开E老Q中G了E出V哪Q车G门C到G有U不E通R得F回T一J好G工S她U公H消R|再S奖D定S呢B确S重T讲U转F说Q你I改V去H完T补V接E饭D车E打O粮T话Q儿Q账S好S问W决S新V跟O核O对S楚V认P买P准U给J还G批V来P结E看Q上K回Q板T点R家S开J要I期Q吃I谂Q灯G息S金U信R过J选S直G付H门E们S知Q终S齐T才P清P资R料U交H头Q婆N出R凉G量R没P机F封F谢E覆U号P够T拍T电O月T同T钟I时P茶F都H快F喇I势S睇G娘U洗E
筋H| F
答T|复V应R
签G|了F字U|不T
算P|了W Q啦Y球Z多C你F账E这W数R喇V上D我O算Q哈S错I今T逑V买O少F是F吗R完P|要T没U一D我H啦W你F账G多G别S说K了J次R吗V来F上H再Q哈R得C就S住U条Q下J有E先Q转I吧I期S这I人P好I遍W清I
管I| U钱E这S它Q|这F修G
箭F
箱G||了H
篮G
篱O|他T
米H||了E不F
类V|似T
粉G|钱J
粘T|贴S|了S
粥C
粮M|先U食E|买R你G哈R钱F落R
粽G
精M|神F
糊L|了I|的W发V错S
糕M||了R
糖A| J
糟O|糕U|了U
系O|别R癫T咁H试P|下U玩T咁T多E先F单T思X㗎H不H的R事S
素E
紧M|张G写E发G|到S瞓T着U写I来E给F
累D|死F K着E
繁G
纠S|结R
红E|包G色E|发G一G领J
级H
纪G
纯V|属T
纳G
纸M||不V
线I| J|买T
练P|习X D手V练U|的S
组M| J
细J|点G F|撳V的Q我S乱W买I
终I|于G的R|了G
绍M|嘅W|的C
经M|理A写V病R报T买R下T帮S|买U写N别Q你S
结K|婚C清K账G J了I束I的U果Q|吗T单U日I不T
给M| C的A别U你L买T写U钱I过X了K个O下T老N|的R你W带E看Q不U买H对T要E那T这Q参U别G打E写N钱I入R话U老Q呀U准R底C留H玩V意U婆I吗P他R价T信P算P单O人Q定S姐G娘D见T整I开E边S着G零D分W是U考T钟V自U取C复U学I板J假E讲R菜G爸E瞧R注R条P清D嘞Q电K出R几T份I
绝M||别W
统M|计V|的S
继I|续I
续K| C买G
绿B
缓T|缓U W一U
编M|的V
缘G|分E
缩X
缺M||来G
网K|上P了F不F G|慢C到Q了P不G的K这S说R卡V抄T好I
罢Y|了W U啦S|啦T
罩C
羊E|牯W
羡K|慕K
群N|友V主Q|的V买P都R信W有V啦F我J你G哈E推S下R晚T不K吵E人J追R加E单Q着T讲S真I
翠C
翻M|身D倍U翻Q|子S旧T
老K|友B家D人A板L衬W样C李P单Y规F公O热E是I朋D同Q了B冷H陈S花I早U天G道U哥F|不P先T别S了N咗R写P我K撤W没R个K多G吗R才U他U那S打O改S收P家F再O回O在J睡H矩G报R前R老D上P落K都T忙F及T喝H傅R好J客E给O加E酒F痴S期S还O选E完R呀O眼H班H照E肯U该J嘅H儿G消T跟Q吃F叫P啦O头N见F拎F来L牌F返Q用S倾U中Q学O免V掉U有J几Q退P一O赏F早H号I找I开R紧R工J年G饮I认E停U转O梦G院H昨P出F死R翻W刚P玩Q棋J慕P跑C得L考T已R记K做J胆R半D是O理K街G羡P架H戒D道I每S块F三E
考M|虑Q试H得C上B|下Q了J的S没E虑U样H
而M|已S|收F不I单F没V咗H
耍M|哈E了V笑W不U|的X起T
耐D|心F没H|见H
耳E
聊H|了C H天N|买V的V
职C| F
联M||了I
聚A|聚E会E D
聽M||先S
肉L||一G起F
肖R|也V
肚C|子F
股M||输F咗G
肥I|仔Y|了Q买P咗R
肯P|定H W买U收S|钱T
肿D
胃C|口F
胆M| U
背G
胎A
胖G|了D|不F
胜C
胡M|子D话W|的U
能M|买Z下U退S改V赊W接T撤V欠W写P会U收P|能T少V先U就P不P个F再T买N多R一I单W等Q话P改T样W算Q账S问R了J钱R要T他T我K
脑M|子S|的U
脚A| F
脱M|了T
脸L| G
脾D|气F
腐F
腰B| F|了E
腻G
腿I||了E
自N|动U|发V写R去T来W报S不Q咗K都T的K看T选E记N你Q买K留Q出S
臭D
至U|多X少Q落W买X信U|打S买T来S写S下R是P
舅M|哥V也S|也T
舍P||了R
舒G|服I
舞B| F
航E|班F
节I|再R|写S
芝F
花H|钱N眼R I|了S不I清E
芳E
苏D
苗F
若Y|是U|了U买R就R
苦E|了B啦F N
英E
苹G|果G|一I
范M||下R
茶F| D叶G先H|好D听V
草Q|稿X
荐P| X买S
药H| I
荷S|包S
莉D
莲C
菜G|心G钱E J都F|的V贵F来H好K到C我P吃D
菩M|萨C
落O|咗T下A飞X个B了W啊X雨A错D注Q漏C到R哈W住P班F几G不Q喔T海T街E|注D到F落S先T我J钱J住T好P啲E雨I咯S嘅S该G过I收J羡O有S
蒙D
薛E
藏O
虎A
虑P| Z的V下P|了E写H虑U下U
虾F
蚊R|一C子C啦G
蛇B
蛋I|糕C
蛮C
螺D
血G| H
行M|不S吗X N就T撳E情P街E山I|买V喇F钱H再Q的K
街E| D|打T了E
衣C|服D
补J| I发U上L|了G单J一Q
表K||的T买O要I中W
衫H
衬Q|下E
衰F|人H仔F
被H|子E盗V扣F老O骂F|了P不N婆P骂H收U到V
裁D
装F|修I
裙F
裤K|子F|了B
西J|瓜G
要K|是V了X的G改U不P换T中E漏B开C P打G一T发H撤X加Q买K写I去H退U忘E得J来H等V再G录V想V系W封D超S命F玩E点G我O搬E紧J早G喝F喇U收I笑F吗U啦T动U跟F么S补R呢V出H|了G不R打V错A下U买S来T一R多T要K等T行I退V这N看W别I改S还P得Q奖Q么Q吧P掉I过O我J话Q算N今R消V意V加P他O班J漏E押U就P定X晚T吃H停V上P发L老N进S喝H报E号S新U价T敢V几P心H机G个O写L吗N快I
覆N|你P实T|先T信F
见H|怪F我G啊F了K面G没E过G人G|不U上F了H一G给G
观Y|音A
规M|矩K则W
视O|频K|的U了C买R
觉M| A得U先E不W了G|不Q呢S了J写T吗Q
解M|一T|下W
触T| R
言K| S
話M||買V
誓H
說X|買R
諗T
講U|玩T|啦Q
譬U|如T
计M| H下V合T|这W先S计T
订M||了G
认L| S识G一Q了E再Q怂S就U真H|再W的I
讨M|个C论T|彩H
让M|你R W我K老S孩P他Q|的H下S看U问U你Q想V给F撤P打T过G买K中E机F次G好E算U不O多F
议P| P
记M|得H了U过Y下C录Q一I N低D别T买V错K着H写F牢E先V完G哦Q我K住I这Q|上F没T别P了P一S写I我J过T有V买T单H啊I去T字F的Q下I吗S是Q等T玩S号R用U那T里V忘G名F老G数S好L回I笔G
讲Q|买X下T S玩V笑Q讲X信C真S不R的S要U话E嘅P|㗎V的T啦V啫W买T个T不O咋P信U哈U咯R玩S嘅Q用H死T喔S再P
许O|买V
论P|文A
诉M|你U我K|不R
诊E
试O|下X发V试K打W机W算X K没E的V|了D别X气B机X你T发T下P买F运I记S当T看F期D格P的Q
诗E
诚G
话P|要W买T实V就R想W里U算D再R你S写S会S费E先R|信Q开V买Q过S再T别R咗S算Q多F没R接F数H跟R了N清E晚S
询V
该K| H晒E不S帮H下X买Q落D我G别R|了F我H不U下T吧J注E得I帮R
语M||别T
误S|触W R点V会R发S
说M|话C P必Z我D了G的P说X一F着U今R他Q吧V你F过T谢F不N她S会V别R声E要O呢U再S行O买L起W换U没H|再Y别S要Q写I了L买P行U不P等V上F家E才R都E好P谢B呢T玩O就H晚I退V听R收V说I消T样R道N出O着E信P号T还O吗Q也H报O一P动X而Q得I取S我L少R已Q数J清E
请K|你F客G别V D问P写C删T教R|饭F个F家F食H吃G是U哈H认U对H么S
读D
课I||了D
谁M|的X买X写W傻T要U信T不E|的T这U傻W不E单W要V买O先V么T谁I个K
谂T|下U住C谂V紧T多S|楚W不Q呀Q
调N| J整S|下S一T
谈Q| W
谓F| E
谢H|了C你F J啦E过H侬F晒H龙V|哈C你J上G侬C不T写R谢H次E龙S啦G啊G
谱O
豆I|腐F|了U
象M| D
豫Q|的T了E|写H
買Q| R了Q咗O呢W|了R不R真R慕T我T
費M|事T
贞E
财E| E了S神E运I|就W天P你G了K
败M| V
账H|没F再U K了I用T结G对H就R上O|这U算B买U不S的S才V我J下O注E了L得F单Q你I没J扣F有Q出U好F点H天D清I晚D发H是R错E
货D| P|了D
贪J
贴M|士V错U|的R了G写S买S
贵M|了O过G|金G了W起H
费N|事V又G刚G|买R贵C交G就R
贺E
贼A|累I
资P|料S还G|不W再S下R才S你F
赊J
赌Q|了W球D S|输D不S
赔M|多T了N率O几T|少U多X单W写G先U的T再T我O变T
赖M|账G G
赚F|个F不E点D|钱G就F
赛I|马D|了I
赞F| E
赢G|的B C了Q咗N钱E一F过F波G|少U才Z啦D再T就T你F次D家E给F留A呀E扣H饭F多U
走K|起B K了K不A青F算V一G开G佢V|了J不P一F步G
赶L|不U紧F到V D着R在G|上T得U时X单Q么T吗T堵U再U一U没Q不Q点T就V写G在V电U发H路R手U嘛T来I前F到S这Q班Q盘H的F
起K|打A算A结D了T价F这P都F那U飞D步W买I|么Z多O牌G没I吧T大Q上E买J不R单H这V
趁J||买F发H
超M|过T了U市B额T限T时Q支V|来W写V下T是T就S算T
越I||越I了Q不R
跌A
跑I| B步D|买U的D天E了P
跟N|你I R了R我K啦W住E这T着Q朋Q㗎T|说K跟X份U了L对T好J起H买I样J走F气U没V报S去I友R个P发P讲I下N核S
路K|过G回D|了J不H家E你F好E买S
跳M| I舞D过X
踢M|平H成E得G|了E好G
踩S|点D到S键T|盘R
蹭C
身H|体E|好H点I
躲E
躺H|着G
車J
车H| J呢F牌C被D换F搭F呀E|好B回G的S买S啦Q还D走D字C就S我R人G点D完H再V成F
转L|你D A了F账G头B发W不S错T咗I来T过J好D的P|别U的R再U不Q上E才S人U数G写Q俾E天U钱L字V收E老U我L注E没K到E下I算T发E去K备F他T是S要N呀F一G等T李T
轮P||了D我I
软M| F
轻N|时X
辈E|子I
辉D
输K|了F咗C晒P赢D光S怕R不U就E N得F给F|啦D算B喊E当C就G哈G老E单T玩E发V要D没G的R裤C今U得L翻H认D次I明E
辛K|苦K|啦F了L
辞M|职D
辣A| D
边M|个R写S一G有P|写S位D要U的G㗎V钱W多V泊G这T食D敢O会R个T先R才U
达M|先W啦D
迁I
过O|了Q来F咗E数A的P时V几Q O过W点W去J一P没P年K我S啊V打Q节G生H是R金H先T瘾Q啦T|去C再R单R的S一I没H错C还K好G不Q间S先N吧Q买O日J数H发H写O就S问I点G下N过H次R想Q算J喔I手S题H
运E|气G K|好N
近I|没T|点D了K啊K
返S|工A屋B S啲R呢F未F|喇C几F你E未C啊J买U饭R企H
还L|在U有G没O能S你C收D差S接B要J F是L赶Q好P返G想G记D|改V想U好Q帮F问X定R你E个I买I算P我Q不O这G别Q等S一R班E封E选U完O它D单J加U呢H多G了N看Q虑T记G信J钱N有J开H路G急U注D跟U几I婆U期S组E没O再K面H子H撤U少G吗K收J留R换U商Q量N玩H手V说O下K王F归T嘛T拍S家K豫T补T犹R明Q挑T来K
这M|条Z张Z单R种V个O次D注X样Q几F期H些J不Y天B边E笔U两F一I么K回E会R组S口G场F点K手F就E人Q|吗W了Q不R是Q写I免Z再G别T得S昨Z对Y消R复W掉T你O收T换R着S上P可U能J赔U子R人P问U想S也D式V钱Q赶T月J中Q吧P取U以S板V样R已U经T有O给N定L过O明W大S废V好K发P整T行Q嘛W错I超U什T稳H手H期I几S成V群T顶W么O放T题T删T吃U啥S结V哪V撤P省U黄W等U呀U旧R来O至S参U无U啦Q哈P晚I啊Q注Q婆E少O弃V今I客I回N记N输R录S停P漏O格T一N走T边R要K关S谁L必G合R拿S重O饭G另I庄U弟T为T规T高T稿S冷F周T休T通T做R保R事P赢T答S如U歇T觉H当U戏U花T打K底J押R准J
进N|去P来G|去V买T
远D
连M| C发V着E
迟N|到H了Q|钱E啊F你P
述U
迷M|糊U路G
迹J| F
追K| U一D|单J
退S|了S休A掉V回U R我R单V款T出Q烧G你R伍F吗U群F一R|吧X了J的G天C买F吗U给T报G账F谢S回F赶F写I再R
送K|钱V了F过F完G|你U来F俾U给U一F不R
逆H
选Q|的A一Y U不U|个T了I它G我Q
透F
逑U
递G| F|了K到H
途E
逗M|你Z G|玩P呢P
通M|知R入U F话G|你T
速J| G
逸G| H
遍N| O|的W
過I|咗C|天T
道K| D吗Z写U|了Q不P要T
遛D|弯F
那N|单S张U就F注V条Q天T G么I边P期P是U再E班R家G本U|了O转A是U去X的Q算S都S吗I还I写R没L人O给G不O错R说T抹Q钱R看I号H中U真G免S有O发S份S出R擦R拉V
邪B
邻L||了N
郁M|闷D
部M||掉S
都K|系T是I要H来D未E押U发E打K没P T好I不K追S行S说E|我E份S跟T好K中H要V了K别T去K到L用D上H这F没O啦N算U不K食U句R买Q夸T羡V慕U有P重R你J心E得S财I光E
酌T
配Q
酒G| B了E店G驾F|了K好F喝E开G没H
酬E
酸J| B
醉H||的N
醒M||了R再U
里M|了E写U面R给H坐I买Q没K|买R人I你K没Q再T别O对T给Q等Q好I聊C单R啦I错U哈P张P客F
重P|了Z复S来Z发V有E新N要D J算U打S|一P写R算T下P人E给V是G买D来S报U次S
量M|一V R下R|了C下U再V量U
金K|额R L|你E再U我R了J买P打S定S改S着G
錢P| E
錯M|啦C
针C
钉C
钓F|鱼C
钟J
钢D
钥F|匙F
钱M|再V还W过B退V你C嘛W够D已E落X啊R就Q留W要U先K了K也E收F才S在F少H未I不Q放I佬U马H别R得U多I花P玩R转P换I我O任R到N佢G㗎U等H晚I写R|写T就S你G买R咗B留Z子T转F才W不Q要G单R再S上F撤X一H了L住T定R钱H说E里F这K消W拿R存V过L会F吗K饭T先N的J取U事G找F年X手S出E凑T小G心G没P放G弟E光Q落S庄S应W孩U账Q加X抽E药T欠D在H送F人E经G好L海U注U水S婆J改S付F桌F话R咯S
钻E
铁E| E
银M||撳E钱H
链B
错Q|了T人X过A咗Z J号X我B单X吧X不B咯T群R就G哈H名E佢G的S脱V一T哦E钱E期S路F地S呀J喇S发T数T误R价S|我H了P重R下V就D发S改U这I方T额U等S吧F写P上G心E给Q不L哦F一L公F骂D
锡G
锦E|鲤F
镜G
镭T
长J| A|的U说E
门M|口E K牌G|关G写V了N我F
闪M||腰H
闫E
问Q|问V V一Z的Z下T题F这W我P候D好E哈X你Q为F就H清Q多R|再Z写E价W了D说E少U么H先T的H这T能U公U是I就F多S好G行T什F大G还H哈H他P为E买K吧F哪D单J下P楚Q上D点G已R句S而Q
闲E|着F F钱S|先H落S买S
间M|那T到F|别R好F
闷I| E
闹M|钟C我H|的V玩O
闻M||买U
队G| B长I
阮M|兜D|好H无G有F
防K
阳F|台E G
阵M|再S V|钱G喔L
阻C|住D
陈L|那S F|了U买P要E的T
降M|一U|了F
限Q|来R|少T
院H| F
除Q|非X了V|个V买R
险M||没T买T好L下T
陪N|跑G
隆E
随M|你W缘G|买F打V一R玩I写Q
隔N|天W篱O|买P舍V再U这S姐T下T嘅V也D群V要I说S落S他I
难G|得F选U
雄E
雅E
雨B|了H停I天K|没F来H大I不R
雪A|了G
雯F
零K|钱C头C P|不E了I用G你H行H多S
雷D
雾B
需U
震I
霉D| F
霞D
青M| E
靓J|仔D
非M|要E|买G不H
靠I|它E你D谱Q不T买V|了L吗U
面J|那R这F的L没F都E是H重T有V发Q|我F都G些I了O是H吃F这H人D抹T条R错Q发S算P大F再R
鞋E| G
韩E
音J| G了D不G|听D说T别U错S
页C
顶M|多Y天U|多W买V打S顶V少Q下R最R是S至P来P
顺I|便G延U|个J要I来G了S老H
须R
顾I|住E
预M|测V算J报E留U|不H
领M|奖X
频J||的V
颗D
题L||写G
额P|度S不P够E了N打R|了P下S写R转D一S
风L|买W吹C大G扇F|再U都G
飞K|机E起E|了K
食G|咗C饱C饭K堂F个G不G|先K啦T呀C哈J起G
飯E
餐F| G
餸A|先E
饭G| K了D吃F先C钱D未G食G|了N
饮C|茶E酒G料G|啦C先C茶H哈H
饱M|未G
饺F|子G
饼H| F
饿C| F亲H
首D
香M| A港K|开R来E好E的H
马G|输G
驾H|照G
骂M|人E了J
骑C
骗L|鬼W人P|的V
骨C
高M|兴E考D铁D手P人R|买U了I
鬼R|咁B信S先U|买T
鱼F| E佬S|了G买S一H
鲜E
鸡F|蛋H
鸽T
鹅F| G
麦R|买S
麻J|将K|别T你J帮I写J再E点E没X出X先T晒E来Q咗F一L对T
黄M||了R
黐U|线U
黑I| F了J
鼠D
齐G|了C|写T下S
龙F|哥V`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|别给我删了|别给我撤了|不撤单|不退单|老婆点头了|不是试单|今晚的不是昨晚的|别不当真|不要弄混了|不算大|能不能快一点|可以快点吗|多了退我|香港顶住|改天再聊|没赶上车|撤了岗|别写错了|别记错了|别录错了|别报错了|别算错了|别写多了|别打错了|别记错了哦|别搞错了|别弄错了|别下错了|金额别写错|金额写对|我想买|我再买|再买|再写|再下|还买|只买|只要|那买|全部写|统统买|大胆买|没有了|的单|停收|邻居的单|隔壁老王的单|有人吗|万事如意|等一下|我想再买|对对|仲想要|我偏买|有人说不好 我偏买|先给我写 吧|单子麻烦抄一遍|只管写|一言为定|不动了|不加不减|不补了|先眯一会|你看下|手头宽裕了|省吃俭用|没赶上公交|别光顾着玩|被交警拦了|笑死|一行一行写的|有点晚了|乱买的|乱选的|有信心中|留级了|想当年|要是天天周末|撤销处分|作废的发票|重新登录了|手机重启了|给我下了|收了吗|不买多了|收了吧|有人没|已入账|记下了|没醉 清醒着呢|下周期末考|中中中|先帮我下了|算下钱|结完再买|赶上了吧|压哨|不中拉倒|输了不玩了|没中就算了|等下再说话|昨天的减去中的|这群不让发链接|手慢无|别 我|没救了|我手机不行|我不是故意的|你说巧不巧|不得了|可以可以|对对对|是是是|老板等等我|不上不下|不敢当|不解释|不可思议|不舍得|不谈钱|不要怂|不止一次了|没有对手|没治了|没辙|没品|没胆量|没那么多讲究|换个姿势|别传出去|别上当|老公答应了的|不要写串行了|可以写了|呢张系我老豆嘅|中介费贵得离谱|别不写啊|手套没摘 戳不准|过下瘾啫|以后多联系|歇歇老板|再吗|晚按|晒的萝卜干你要不要|下次再扯|不买心里痒|老是这样 一买就空|我像剧里的赌神吗|弹幕笑死我|师兄弟一人一份 钱收齐了|呢啲都系熟客嘅|全部整理了 一目了然|存根给我一份|免回复|毋通袂记得|闪了闪了|调休调得我分不清星期几|我不确定是不是发烧了|最终版 写|谂掂咗 落啦|主意已定 请写|平时不玩的|各买|金额|金额是|计划下|我只要|这期跟|这一期再写|超市打折不买亏了|老婆还没起|螃蟹买贵了|咳嗽还没好|昨天要是买了就发了|砍价没砍下来|情人节花太贵没买|有人问路我指反了|说不买又买了|对没错写|要了要了|我弟没手机我代他发|还是没戒掉|错了算我的|没敢买多|不知道能不能中|不管了干了再说|别手抖写错了|昨晚的结果我都没查|别信群里那些料|抓阄抓到的|朋友圈别乱发我的单|供完财神才敢买|不买对不起这个梦|不虚|怕个铲铲|压轴出场|别写太草|别算错总数|酒壮怂人胆|碰一个|试过戒赌失败了|犹豫就会败北|忽悠我昨天没开|拒绝内耗先买再说|不是误发真要买|不测试了正式下单|客人催菜了 撤|没你不得|湊仔湊到癫|莽一波|已v你 看看|不玩大的|别给我弄错了|别给我抹零|写错了找你赔|下注了|发出去就不改|这个不错买了|昨天的教训记住了|发誓这是最后一次|吸收昨天的教训|早知道昨天也买|想买就买不纠结|把昨天输的记忆删掉|绝不撤单|不管别人怎么买我买这个|没取消还要写|这么好的号能不买吗|试试这个旺不旺买了|后撤一步海阔天空|有戏|用儿子手机发的|抄一下|试一试|试试手|现在买来得及吗|来不来得及写|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|算下|网上看的|应该不晚|当天的|还有 等下再发|刚才那单留着 这单加|这单另算|换种买法|换个方向|这单要|心一横 买了|别让我白买啊|让孙子按的发送|回本就不玩了|中这单就退出江湖|耍耍而已|心里踏实了|别人都不买 我买|预算有限|按计划买|别给我撤了|谁说买不起 写|麻烦截图留底|过秤呢|上岸计划|拿下|發達啦今次|休息间隙发的|别留纸条|延迟好高|这波不亏|老婆查手机 我晚点删|不要给我发截图|我叫小周 以后多联系|有优惠给新人吗|敢玩敢认|八卦一下|号码期|清单|上家|人家|引用|截至|日期|付款方式|只写|客人买|全写|截止了吗|封了吗|封盘了吗|别写错了|收吗|学人买马|算下多少|有么|等下过来|算了一卦很准|我同事早上买了辆车|别写错了|这钱先挂着|把垃圾扔了|稿子黄了重写|坚决打|买咩好呢|不知买啥好|我姐想买|别记错啦|今晚母汤不記得寫佢|暂时别写错啦|麻烦别打错|求下你母汤記錯喔|母汤慌|师傅母汤喊|老板仲收不收|师傅写住|佢想买|家姐想買|我同事下|我下了 記一下|我自己買了|我买了|我先落咗|我也落咗'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '都在买|回头说|赢了钱|赢了|输了|中了|没中|还缺一个|编辑中|金盆洗手|顺便问下|加点|停|等会儿别急|且慢|不好说|有点虚|有点慌|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|心虚|有点贵|难取舍|新澳还是老澳|稳吗|玩笑|昨晚|我想调低|我下车了|不上车了|我先下车|不趟这浑水|这个月预算用完了|没胆子|怯场了|今晚什么好|今晚啥好|没头绪|新手求教|有希望吗|怪怪的|弄混了|分不清了|糊了看不清|全改了|研究一下|研究研究|走势|猜猜看|猜一个|愚人节快乐|看老婆脸色|少买一点|先撤了|先过个目|先给你过目|再研究研究|再联系|行不行老板|对吧老板|对的吧|本期停收|你写清楚点|别跟我|得未|别|别|我想换号|撤|退|写错行|算错总数|不|别|错|等|删|改|不包括最后一个|多的退我|收够了|晚了两分钟|封了|封盘啦|刚封盘|刚封|盘封了|截止了|只写鸡|只要这个平特|排队等位|先走流程|标记一下|初选的|给指条路|你认为呢|要不要试试|加不加|这样写比较清楚|说明书|刚说确定 现在又不确定了|最近抓得严 停几天|我列个表自己比较比较|天黑以后给你最后的|贪多嚼不烂 我筛一筛|不药了|别些了|bie xie|别xie了|加错微信了 你是谁|摘自别的群|这是我跟他吵架的证据|帮我配一配|字吞了几个|刚发的缺东西|八成会变|属相犯太岁 这期避一避|新单马上发 替换这个|用后面的代替|侬帮我拣好伐|女儿拿我手机学数数|孩子的识字卡片内容|真不好意思老是变来变去|刚才手快了|别写我名下|昨天输惨了 今天不来了|不是很有信心|不知道今晚买什么|写的时候叫我一声|你猜今晚出什么|号码先给你 金额晚点说|写多了|一百还是两百|同上|跟上次一样|输了多少|赔了|赔钱给我|结果呢|我哥买的|朋友想买|上次那个|我朋友买的|或|对吧|少|醉话|账上有了|头先报咗啦|仲收不收单|别认真|这期轮空|工作群的东西串过来了|下夜班眼花写错|同事硬塞给我看的|范文|牌友的单他另有庄家|麻烦你把它删了|家庭会议没通过|看热闹的|静候我电话|金盆洗手了|走错片场|楼下小卖部收了|找小周去|请转小周|封盘了没报上|考考你|今天先休战|手比脑子快|熊孩子干的|晒单|房东催租撤单|老婆投反对票|客人跑单了|另请高明|手速过快导致的事故|请直接丢垃圾桶|帮我儿子补数学出的题|照搬教程的|师傅让撤的|球已经摇出来了晚了|来迟一步本子交了|我家那口子直摇头|交给夜班的记|黄了|泡汤了|财政部长不批|厕所门上看到的 哈哈|工友炫耀的 馋死我了|个仔玩我部机|仲要执|同班兄弟倾紧|冲壳子的|打起耍的|没合计明白呢|早都整完了|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了 谢谢|加购物车 没付款那种|先进购物车|mark 有空研究|码住慢慢看|回忆杀|去年今日|上过车了|小美负责这个|欠款太多 结清才给登|结清旧账才给登|昨晚开出来的赢家 恭喜|不下单就聊聊|试写单|中止|收不收老板|转老张|转帖|我再研究研究|晒个单|我自己写好了|不用了 谢谢|在哪买|在哪下|想好了叫你|求解释|时机未到|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|红字冲掉|冒想好|买肉的老太太说的|解约解约|朋友说稳赚 我不信|孙女帮我打着玩的|上次偷偷买的 翻到了|说相声的段子里的|走错门了|胆拖也行|拖码写上|买波色|全中也写上|平码也写上|正特也要|平特也要|买大小|买单双|换|问|想|未|别|剔|除|减|没|别|别|假|悔|慢|暂|待|消|试|去了吧|范本|搞错|记错|算错|昨天要|一会要|早上买|剁手了|看天气|上下|大约|我老王也要|一起分|四个人凑的平分|喝多了|吗|么|香刚|没问题吗|上次的 转了吗|两人|各人|窜群了|发漏了半截|吹个牛|我爸骂我|不看好|梦都是反的|没灵感|过|以后别找我|万一下雨|要是加班|听人劝吃饱饭|手痒|要买会找你的|五毛钱都没了|断粮了|信了才怪|今晚缺席|今晚请假|没劲|不想动钱|不想再输|不想输了|输麻了|血亏|头脑发热|转载|见款下单|卡冻结了|付不了|老婆查手机|我爱人查手机|查岗了|被抓到了|露馅了|打断我的腿|肠子都悔青了|再望望|输清光|输到贴地|我妈平时|我姐那几年总|钱包瘪了|余额没了|穷|穷啊|月底吃土|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|又晚了 睡过头了|都剪掉了|你归零了|那个归零了|都刮掉了|你拿走|绝不打|没门|没门儿|不掺和|算卵了|这期休息|告辞|跑路了|闪了|我闪|心凉了|死心了|不可|白忙活|没影的事|刚才 的去了|工资要省着点|老板辛苦 别打|今晚母汤落单喇|麻烦母汤入了|拜托免报喇|别算我了|别記|我沒錢喽|没米落锅喇|你烧钱吗|你邊會中|咁邊會中|咁邊會中啦|你中条毛|老板算鸟喇|試下部电話|試下部电話啦|他们追|电视話实中 騙人的|老板娘唱|朋友喊|邻居头先发|师傅介绍的|他介绍的|我老豆写的|她想买的|老板介绍的'
