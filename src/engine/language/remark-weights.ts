// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` L|等Q帮I在G老K今J跟F买H我L再I退Q就G忘S假U写J天H疯U一J要Q小I改Q换P替E中O你O撤R漏T出I弊X已R痴W删S给J如S代C骗W希D测V昨N趁B块C待U取Q搏B他K教U祝E前Q让P能P练X每F转O太T样X期A牛B哪T原W当P那K肥F同J照G哈L落F请K单J未T来I点S书X顶T去P拉W停QgE大K三S把Q幫H亏U衰G食H菜I后N超R试Q少O脑T减R扣B热G白S路G整H过O讲Q赶K搁U也H刚K想N得Q踩A串X必D笑S确F作Q玩F除S安C暂P谁P做Q香Q司U划S有O半Q哇C外J群O到L旧P迟P登F坐G猪T蚊D梦Q行J只P马J合K神O追A心O容V哦D油D吹V冤D注F隔N车O死P占W推S成F麻L扯TaE忙H妖V真S知D若S辛K听N吓R孩J误Q抖W鸡G纯W美B主I怕O零K接I啊E分F特G完K哗D放Q怎Q呃R拜K腰D选T然C剩H晓B下L和I贵U卖R账I纸X喇C講T啦B备P边O交J对K补G懒S字L木D咋T强D休S杂V实G戴D净S手O限S沾D机D钱L喝P头L鱼E截J火K打L值S示T速B困E关P仔E重O烦H很D硬B图H资U傻N元J呢P守I搞K饭E条H糟V剔V她L雪H纠R海E陪F身F悔V晚O举V呀D见T按J系R嘿F榴G导H抢E累I犀Q年I电K水NsR肖F突W输P回L赢N走L类T佛I挑S噚V广T候W看N结K仲P绿D第L奖F订G气O才G拍I费N兄J苦F格P兑S妥D毋N脚E仅T慢P文G现K罢T哼T抹T赔N凉T存N虾GnS东D总L利D省O毛D畀D干G以J闲K贼G祖C歇O二R便W倘S留P拿I弃U站E梭D吗U左V为U至P商K谢O清N珍F懂D土D妈R撕T或T汗E记L庙N依K多N喜F赌H借I厉S更T戆T相F服G晕I鬼S摸E赵F啥S耍H女L比H口P正N譬S嘴O冲I爱G健G调P涂U春G都L菩G冰I戏K牙F遛G许D直N流P抵J银F灯I预Q非K姐L卡P蹭I睡R爬F米F被N越K物E粘R全K定L双I兜Q缓R满P断R嘻IpN挂P凌H锅C醒J人K砍P起J传Q差L婚G地K拼G申R料S信L黎G楼O雨H哎Q票H巴G步C红K莲H血P黐R嗨E您J肯H散R邻O高L給E号O澳K模N像T险Q共G命G晨F咬E劲E运Q灵T凭H劳J缩T搵T意P报J厂K扫H龙G破K靓I瞓G
aP|sR|aIiFkSrElP
bJ|oLyI|sHdH
cK||lUyU
dM|aEeU|iHoPbH
eM|lTaErH|oE
gM|oI|oHgHdJnGsF
hK|xF|oEyGuE
iM|nJ J|eLlGsF
kH| H
lM||aLsDeJnHiH
mM|oE|iH
nO|iGoSdQ|gH错UiT
oQ|dIrToJ|tUkJ不SeO
pQ|aS VlI|aFsQ
qA
rO
sM|sR H|rK
tP|hL|uFaHxF
uM| I
vE
wI
yM|eH|bGdDyH
㗎Q| Q咋P
㩒W
一L|单E起E期T人X回F把G遍R天H半Q搏E会Q身C份P斤G点O杯C手F下L定L群W路G班V圈H条Q年G个N直K块G改R样N辈G件E边Q缓R夜G切E|就Q别Q说T我P再R了P先U算J单R等S去U钱P的K不O要O吗G一J分T昨U儿D想Q打Q结E买L没O午F好P行Q这P下N么G定I手G住R个K发O真S在K掉U重Q数J清E也G撤V起F帮R咗Q嘛F转J师S饭H删V着P眼E时I吃G它G押V过J开I划Q来L老I雨N怕T漏I今P价I份O停L顺F还R
万M|一T|呢C就U下T
丈M|母G|娘G
三J|注D舅T缺C家W单F|买V了G
上M| I好B限Z个U数Z班E期N面S次N回R陈U周S去S吧B堵C转F不H有R吗U话T一O学E这J说Q封E点R没N半H都G别E嘛O就H礼T吃E过P的R大J打I那V再R么S来K号E|买S打W单S的P写S差A重W上I谢C那N得F月P是Q嘅S心E复U有P多I定V赢K老K次G错H忘R拜U收P啥G张Q呢H气H完F到Q扣I这K路S条U堵V都I太T真G抵G行J要N发I什F哦T过N事E死J着Q才R报Q别O啊O饭E先J剩I喜G听C输H又F点L它E玩R金H喝E厕F请G场G悔D退Q算K嗰R钱K来N样Q说I澳P睡G用G天H现T
下N|期Z了U班C先Z面D次R不U过S单J回Q注U要V雪H雨L昨W棋E去D的P数E说U楼D写S别U对R账E转H厨E是F㗎R还H行U买S你N价T打T车T嘅V單U赔T线G运G怎S咋T午L金Q|再S吧W不Q期S没P先R月Q雨F号F到R这S写Q对T单I转G才S面F给K去H买N都D的N那S算Q快G定Q谢D㗎R别Q钱K子H路G在U菜G条P发J小C老K真I饭Q啦P停F食F想U住S看L退U撤S取E额S空F晚Q还N完H确T你P已R吃R雪H婆L手Q游I好O啊O删R搬G查S漏G走H哦U上O是Q话L
不O|买Y要R对W是S跟W写T错A来W算S下T得R消Z中F会E改A说C玩S抵Y多F准S该J怕A一T用J撤A听A收Q管A同V Q啱W住G见D理B给R变B够Q赌V干X系S退C清N让P取A聊C稳W必V回I识C好N起O接U定U宜V停B落R差B碰Y热A想N耍W放F返F到I整T及P讲C上O作V参W搏U凑X服D成S报U掉C划U确Q完C急I做S搞V进W吉U入U欠G太Q反D后F肯O赖E使L信K睡F覆E值Q沾U買V等E制V重E加Q容G踏S换K还F顺Q录U通F记L犹F靓T催G像E少L晚D妥U打P动K贪D气H|买R要S字B就I这P问B话E了O看E多H错G下S给R今T算T数V啦Q晒B笑B又E咯Z录Z回F人H个P忘D呢S吧H是J撤S悔A漏C定R以U消F再I上I复C思K先Q报U收S喇O开I找G昨D气H喝F它C改I住R着J钱L去Q帮Q价D登Y家K取T位B落Q能G早D明J管T睡I扰C晚J微G用E少J入S大I怕F全V雨F押V夜E机H也S酒F急G直E记P熬D花C认G点Q说H呀P㗎P到I超Q新P紧D怪H赶C好O账Q路J试E快F天L交R息E走D担F戒D么L哭E信K减H弃F意L照F自H烟E咁I送H劲Q过N外F吗H压U啊N网G命F还R热R整T主P吵F续E嘞V易F次J罢T咧U重K实S误F几J音I同P电N带E脸E楚R两T刚G辣G事O赌H换K床G运D單G注Q哒U哈K慢K请G查S班J飞S乐F留Q核J诉C测E见G豫F娃E己I边S业F提I催E偷G里H啫S财E洗C候S食I奖L感H单L别K倒I拿S地F小E撳T卡H
与F
丑D| G
专H||的G信V
且U
世D
业D| J|写E
东M||了R
丝H
丢M|了J
两M|组B注A单G张I个P份W|打D再W起H单F买H这S了H人G时E来G要R选U去H吧S次V好K玩G
个L|最Z吗U价T L能V样Y要V电C位W点S开C菜D图D先T就T的U来R数T你S一F中T女E是Q怎T意S零S敢T也E心D好P啥V至T懒I彩Q月N号P赔T死E摊H都J包F个T比R别S我K肥Q错T屁V大G作S收F买O凉H算S红H仔I|等T算V写S再S么X买H下P好Q去Q掉U出U多T你O不P还F要P行O头K意T没J问W㗎T赶O输E吧R对S及S子P别K底P觉C情C录U方R是R超Q天N彩J梦F先J哦T着N仔Q息F话J人I该G咗R见P废S呢S押U花F都L来P个J认S搬F啦P拜L式U挑S嘅T奖J记R一L活G费D整S利H家H转L法Q打O饭F额U
中K|就B咗X奖K没V不O的N硬D都H我H吗Q过P|少V抵B我I中Q你I了K收D次D单V好G这Q个N打Q喝G买N写V请H算F大G分D有S才U玩F下U没Q群E吗Q的L㗎V回E看T多P还J也R屁U别J给J车F都I老G手I赔R张T休F点P哈E当G吃K吧I呢H喔E叫E谢E戒H今P先H里H扣E那Q声F彩S会S呀Q
串S|了U
为M|准V你U|这G
主M|意S播R任F打E|了U买T单V我J写H
丽F
举N|例U|子S
久B|没E了D等E|了G
么M|买U算U晚C写T大U意U热F么C下V多O还J看U赔T报T|说U要H算T法U么D呢E能F没H得T多Q买J天D行P错R就I
之M|前O|我T过T那T先Q
乐J|子D
乖C
乜V|用S
九G
也M|不P给F买Q许W一T在F打F来R照U行Q认F|了E要X买G样Y我F份S注E下E玩F点P个J你I不Q信G试H气H着B起F
习M|惯D|了G
乡M| E|了R买Q
书H|上O|的I
买N|了T过Y点A个A O咗S啊T呀Y住Y的J不Q啦R它F码A我R房B哈W喇U吗R呢U多K错G哦V餸H着D咯S没P定D少F喔V什L先V马L车D买E这L好Q咩J要Q上F包I太H嘛U|吗V中S没P羡W慕V输T嘛Y再W真R赚X单F死S点F疯V胆W瞓W好P有R看V行S定S现T气S多L玩E钱R吓W票D犀T鞋D赢W一K嘅S去H给Q听N心F成W是Q算T得I份V利S事U紧X了N干S买J惨P问H水F癫T动U说R几H你O悔F开J怕U讲G别O车A发K后I新H耍F厉R害S夸T会S家O注H写L我O翻V线P落U痴P果H系H划R掉R半S消U分R餸E傻T汤F收S删R清Q他S戒F吃G养D
乱T|打Z发T按Q F点T跳U买F戳V写R|的P
了L|再T N好E就I吧Q个H撤W半H你G新D啊G退S乱V要H下F回E刚D来J条C打H我K老J头H开F才Q写K在E几R大G只H没N取W赶F十G点H水G哈J发P气E呢C也G真G腰F都G去G一N直H单U睡F对G算K买K钱N张D找D沒F快K换F嘛Q喊F它T件E高I红H封F咯G帮J|别T要U不O着G再S哈D重S上I掉R单P退T等S天J是T没P撤S家G班F谢R算P信G点H昨Y划V中I今Q走E晚G里D奖G账D年F果E板I吧K车J大J麻F写O真Q胆R以C心I整S想H认G句V一J停R了O啦I来K月C用H加S包J午E好J空I样H次Q敢R号Q事I他R留I定P疯R差C子K哭F看I安E冲V肉D几I才J工D接F删W喝G花E早R开R意J怕Q吃K减U鱼E完R服H兴G聊G羡R鞋G疼I客E衣G给N输R苦J清P洗H头O声I晒Q火K对L作R料H慕T赚T搏F半I可D还K餐G球F斤G你L房F醒E圈F锅G休E字H啊O份G交G门G取L该L全Q情J便D觉I队G毛E记L话L进S报L请S瞓T啥R哥H抢G换J呀H少P存E直G思N未H遍P咗O题E楼I寫F录G告F核P犀U结F
事L| J就D的F要G打G啦U说D喇V|了Q单D买P中P不Q饭F心E点E赢D输G
二K|个T|一U
于E| F|了F
亏M|不T你H
云G| G
些M| K
交M|电D咗F N|去U喔E别S买S費E费K我H啊F
亮G| D
亲J| J了I|了R我O们U
人M|买T家T打T都T一U下X J多E哋Y吗A这V跟U发S还S品C退V押U抢T在J落Y问N生D写Q老F好H不O收U挤G那N就K没L呢D请G|了Q没S好E是S牌G买O着Q我J看T点D单N他Q押U打N再W张V回S落U谢T听O注S多J意Q掉R价U跟K份N说J慕T分U气F乐V羡U自E菜C嘅R都G咗P改U晒S不L作S让Q退Q定O同S系T敢V钱J悔U
什M||意U思U啊I呢F不S
仁B
仅V
今K|天L日I个S年E晚L|不T的G单D了P点G个H中C别S运D都Q买K停X再G钱R人P起V这I写K算U财N班G大K呀P早F它E错G看R水I免W肉H玩R只I到L热L家J老F月R赌V门F一O客R发L听H高E旺G电D跟U好O啦Q喝H戒U打L开Q日L是I睡F饭G样G吧S冷E会F费T咗F成F假R出P生K封G新G时F先Q菜H少H
介M|意C R|嘅Y
从O|不D前S|扣D上T来L子Q没F账E
仔J| A细B|买T点H了Q到E
他K|日X H要G自T发N写P问R报F补E再G有E回R那S喝T喇F了G想E廷E叫H在G刚S仲F|了T咗R买R的Q呀D再S这T数F才X婆U生F先V话R就U啦E改S输F不P喔F我N头Q死U钱O报R无E喇F说Q来Q押R都J问S大U食D没Q发N样Q行E饭H讲T真N注F收K认T哦T住H球H矣E慕S上H股F么S跟Q困F有N羡S笑Q你K多O牌G赢I
付H| C宝D过A了G不S|写U你F了J少E先R钱O
代G|我F|个K落G买I
以M|下C后P这U不T为V前P上I就U|买W吗U为U了I的T准T个E再T都H一H押T么R老S条Q写G
们L| C群E买S的E|不T追V跟T买I
仲I|有C未R|呀D买E写E我J紧V帮G好P
件M|衣G|的T
价Q| Q了L钱Q又G不P|别T错U下G谈R少S
任J| G选W
份O| N了V吧T谢T就S子G|包E别R写S
企J| E
伍E
伐T
休M|了C息I E|事H玩F
众V|号S
优M||买T
伙M||了S不V
会M|买W不Y再T开U计D给I儿I议G发H员G转H写Q改S I用I取D赖H太U|了H的H会U买S不S钱A去D吗S我P错S雨E说S微H到L呢T一G发O奖I账H消B别R悔F家H诉T看H话G点H大S
伞C| D
伟C
传O|错U来Y|的Q
伤C|了J
伯K| A|了S买V
估R|我R|钱T
位M|换G|成I了J
低M|保E|该F
住M| P哈T别R嘞S|下S漏F住R先J要T喇K哦S报R玩U
佑C| D我H
体I| G好H字I
余K|额H|扣H还H
佛J|系G
作Q|数S业E废R剧T罢S准T
你L|看S那E钱A了H J好A觉Z帮S说O写Q信T吃G不F这J忙C家G核V话W先S在H睇V收R多D确V懂B准U真D一J记R转F定S带F的K老I敢Y就H喇I有R个L人F给P意S是K留I呢U同R点P算G慢I估R玩O也H太F回H发I瞧T等N手G几D睡F接V去H替V随V|买S饭B好I写N算S不J定V这O没K过O落S㗎U接U啦R就Q一K个N他S真G钱I别O字C息I选T大G了K样O收Q快E死F里G给P咩R班D错I几O慢G菜D呢P合T人H先Q都L财E生E梦W哦Q年E出R决Q夜G主X信H门I醒E心I么P鬼Q种R觉U妇I实E价R忘G酒J杯H经S哪J近E气I傻H友E拿H完F音G还I参U修G报T睇T见N未F对J急I让S谱B道H该R喜E记O休E忙K发N吃K单O子O上N以R才R累F喔I眼T跟S本H雨F像G识G天K车J盘T为Q
佢M|啦U哋V|了X个F的U我R嘅U买O死Z
佬O|别F昨S|了W买R的S你R未E我Q呀H啊H
佳D
使O|咁B帮V下X买X同U写V不U落U D|我Q买R住U上S单S咯T落R
例S|子Y|了H你T
供M||考R
依L|家N|我O别R
侬M|好C别U|写F要T
便L|帮F宜P说S发Q玩G打S|就S个I话E啦R
俊D
保J|佑C底Z留U险E重G|叔U大S买T下P打R一G
信M| R不Q吗R号H心T转G用K啊R㗎Q儿T|得S先V回D你J一L差F好I不J鬼R里F㗎J我O还D
修I|改W好F|好F
俺M|家A不S来D也D|不U打T了P来F写U上F
俾M|钱A我V咗E|钱F嘅T呀H哈F喇H佢G
個M| B
倍U| X儿E
倒M|霉D垃D吧R了R|圾D不T
倘R|若S
候M|一F
借H|到U钱D你I|钱T的E还G到U
值M|不S班D|买S值R
倾R| F
假M|使X如S了D设V单X期D|买W就V了H这P下S打S一H个I
偏M||信T
做M|饭C不X嘢G个U梦S人C了J|子S啊V了H都F的L好H到K
停P|水A一W手Y S不B电G车F过D买U了O写V|来D家E停R单O的G买E别Q下I都E发E一E到E了K期Q
健C|身G
偷I|发D了J|了U
傅M| E别F话T点U|未F中U单G
催B| I你G|了F
傻M|子T J嗨U佬U仔U|买T信T呢U才S咩T先S落R
像M|这W换H|了R样R对T成G写U多G
儿J|考F O再S|了O再R要S写S得I没S别R考J说H我P好J儿H个Q呗F会G这Q看S机L哈R嘛G点F单S想G
元H
兄J|弟J
充M|电C|的V电D
先N|别Y不Z停Z等Z R问Z放W看Y写F算Z买G留V跟Y欠F讲W这F空T发G生H忙A下F赊A压X来C帮J上B报L搁T玩T信U给K占U收G吃G存Q谢D垫E告T缓T買T把G记K至T扣R睡H试T啊N|了F要W算S不U上G的G动U单J说G下P急R没V定R样E看Q记P价V咗K着N写O好Q起U落V个J听T楚S先H清U等R慌V些G买P进F少Q一O想V去K车U放T多J开E里N认U输D天P诉T收P吧J报P么H管U这L问L吗G打P聊H赔T给K对T登S金V完R试V行F交R工I
光M|了R|不V
免R|了Z C落V写V啦V买U收U接S|啦Q住R喔T了T哈T
兑U|了R
兔D
兜O|里P|脸W
入M|数P咗I|数D
全M|家E村S网W是D|的H打T掉V这D不S单F都N个E等V
公H|众S司J交I不R说H上R O的H打P|别R那U号R过N要S买P来L呀J报U天Q晚Q先S定T得H在H不N
兰C
共H
关M|机F照E
兴M| C
其K|实Y他F中P|不T了G要V一V个T你R
养G|了F咗B
内K|存A
再P|定Z看Z说T决S写Q下T讲X想Y议W帮G不D谈U等U落T见B打I也T转D来J核S琢W确S覆V买Q要H追E报S谂T考S加J选V去H挑V补F没E过E商R寻S玩P战K告P|吧U了F定V个G下R就H你Q哈R遍T吃E看S喇Q老F两F认S中H磨W对T我K喔T多J的H说T组F这O急V想O量T也F虑W等S些F喝G号V婆H班D知V复S问U落G谢F该G写J面K诉Q点K注J选T回L寻R伐S谂Q有K改Q
冒N|了C F|没H
写N|了X的S P吧B过U上I不T法Z低A完F漏C给X到R重U没X个I错L嘅U啊T单H先S咯V行U少D我J反U哈Q点T字G哪T住K返H快H之S喇Q对I清I咗Q|没X了Q算W字D单G下H这G写P吗Q得R玩W回F家X我O㗎W半U不P重U样Q哦H该D的P哈H未U告I有Q喇S改T啲E图D说R心E份V些F细H着R发G条H次R封F懂U前R还Q截F听T楚K就J别K号S中G买V来N完H多P信K要O才Q起Q哒T脱S诉J当R人O例S什T
军B
农E
冤J|家G|不H
冬D
冰E| F|了J
冲M|动X凉F个H K|先F了N凉G
决R|赛E|了C
况R| T
冷F| D静Z得E|下S
冻G|结U死F F
净M|系U|下Q
准M|信V了D O买V话U|买Q先S了I不R出E
凉J|先F
凌G|晨G
减R|肥A点V一U半U掉S|点T
凑M|的D够T齐S个C|了R齐Y再T写U
几N|号E天P块V多S折W点L倍S|啊F了I再T呀D要T写O好Q先R的O吗T点R算R玩E不N该H没K中F
凭M||觉G写S
凯D
出L|门H去R街D来P面D嚟X院H羊G N吗T粮K入S的J|再S买T啊F号G啦H个V了L你P没H看S钱J呀G别R要R死H下Q食D才Q坐F
分K| Q开F析V|写I没V不T你H了P发H
切M|别R|错C
划P|掉Y了Y算U不S|吧S买Q来S
刘M|哥J|了S咗S买P要G
则H
刚I|从D下J刚O出E到E回G看J睡G把F那S醒E交K加F学E忙F|的R完K过P车D写S了Q咗G好I班H家B那N工B一H地E错O到K我R吧R出K算U别N睡F来K报P没O这J条P都R电I就V机K忙G老E样V撤V摊G转E
初P|号D步W|再T
删Q| Z掉O的T我F|这T片D吧S别R买E个S好D
利F| T息D
别O|写V帮Z漏A忘A记W入Z替Z笑A不A住Z买T算V家W报Y下R录X接W管V理X同T再T登Y给R交Z收U嫌E整T忙Y重U介D信V走C落P急L搏Y幫Y等E押W S个W了Y太E人N担I动S关C催G阻D乱A看J告G客H闹D少C压W把G让G封C听T见G劝D喝E怪K慌I送C冻D碰W迟F拖D问H跑F跟O停D出L真U说C嘈F错H取E找J处T怕D赶E吵G骂I提H搞O激G打Q放E給T睡G熬H改C嬲F声E犹F开H|错A漏A了I单T住U就A入X交W我N的Q上T进X得D气D忘A数U打V落U太A不I弃B这N佢C买P记Q啊L门D注T押Z真Q少F报W人E一H算U意E手G咯S都E笑C飞T亲F录U丢C心F账S掉C是H錯A它V消B嘞R咧S整T夜F混C庄S他P过G去P你J咗H个Q睡D到H吃J张F图G怪G开D撤C改D给I多I哈K盘C路F话G说H接P机I发P看I里G在R经U走E见H重U回H老I穷E饭I会I输G两S头G搞R动H好G搏T字L诉G事I当F豫G慢E凉E点H压Q中H哥E差D听O为F酒I烟I们D喔L喝Q婆L定P登T玩I跟P雨D
刮M|风D
到J|了K家C半E回H没H明W未G喊D的R I傻D头C死F不C吗F点G时Q底I依I再U发T数W吧F腿H吐F手Q|再Z吗B未H家Q都C夜D不P天U期V别T话E才S的R软E候V写O复E算S打R声L还S机U人G啦G单Q钱E着R定U收Q里Q到I来S过Q在I真H烦F是Q那S地T大H得E电P了N头D次S谢F上J送S
制S||了U
刷G
刹V|车T
刺F
刻E
前O|天T晚Q的R先R我T日U|买U打V下T是W我T张R个G吗S上G写O出F要Q过Q行G嘅P
剔X
剧E
剩H|的H|的F再T少F不S用H
剪P|头G|发D头G
力D
劝Q||买F
办M| T法J
功K
加I|班I的B喇G倍R你D点T上F辣E了S油L急D时D K价O|单I加R点U等S注F的K不Q谢H买R
动M||错T单Q
劲I|啊F
劳K
势M| R啦F
勇M|士D
勾R|掉U销V了U
包K| G空U烟I的F子D|波X子E了N你J买T单R一R
化C
匙E
医J|院C
十F||了G
千N|万G|别G写I
午K|好G E|了R
半N|夜A R天E仙U场E就V截U|说T了J没R月E
华D
单N|你P都B先V撤W别Q啦E中R位G退V子Q已W写F来C身E重S的I L没Q等S有R看E取P输V还R谁R嚟T啊S吧T了O差S怎S作R能R车F免U买F换T|要X了Q别R钱X没Q错W买V我I吗P先T不L天I的K这H看F消R算I么T那V掉S问Q价S今E接U写L到K是K㗎U废R谁S等Q有R翻V昨T过J帮R金V在R少Q气S
卖K| P鱼P|佬R钱H没E买Q才U
南A
博E|一F
占S|个T着T
卡K|点B数F重S死I|复V
卦P| T
印M||咩T
卷C
卸E
厂M|里H
历M|史V了W
厉G
压O|着V T岁I|钱H了K
厕M|所I|发E
厝D
原O|本T|买T
厨F
去J|掉Y年U了I看B的U行G旅F睇C拿G你I别V吃S钓H忙H接I哪H打F找F就H跳H睡G医I|玩A你G买U啦D行E啊D哈G喇E了K写S山F孩K呀F别R发G家S先F等S的Q今T儿F喔D鱼G算T人F头H街I单Q饭N游H吗O去C
参V|考X
又H|来A涨D加E是B发Y买G起G打B不Q没F迟E要G堵D被F下F|价C钱F了L不P来H敢S送E没P中K车F咗H老I
叉S| V
及M|么X不Y就T没T吗Q嘛T时D|别Q吗E
友L| C问V来F昨U嘅T劝U拿R圈I|了O的P天Q他R来P单H不R咗U点E买J问S才T这I想H玩J截V过I
双M|份W
反Q|了R|不S写F了R我K中R
发M|错Z财C的P我E过U给Q出S癫U来R岔T个F着T重U梦Q烧I达J一O送Q单F票C工J大F神P晚E图H福F语H|的V这U先U单F了P次S遍V算R子U玩U错S两T才U看O对Q发L来J老R要L是J句U样U当S么S写J早V买N人O下J没Q经Q理T开H资J慢E账S我P出G讲R咗R重K什T说H
叔G| A买U|了U
取O|消Q|了G吧U的J取T消T
受M| E
变M|卦Y L
口M|气F水G袋O嗨U饭H一S罩E
古T
句M| T
另M|外H一R|个S再H单G的T不S
只L|是Y算V要R猫H狗D求G系R买J|一X面Y这C问W的T前W啦C半U个R了R第S不I呀H下S点G好H单G两S试S
叫K|人T我K你S大S|你E的G买R家Q信V问V買U人R发G别O我O
可J|不P能P|吗Q买Q了K的H不P等V就V没V我G要O这S写J以R换U下P退U
台K|风F G词X|了H
叶C||了H
号L|啊D开T差H满G考G不G发E了L返F|对V发U得C要W定U试G等R别S写T学D啊G再S反T改U成H乡F好L饮H
司G|的S没F|了S买V都V不H
叻G
叽D
吃H|了E过B啥G得R J撑F土Q肉F辣H席G药H不N点F素G好H|没G吗H有G呢F面G不P一H嘛F再L
各M|一Q写S位K|份U一R好F
合K|适X同F买I肖U|就V合W人Y买F计T多C
吉E| E
同M|一X时A你V意Q E行W|先U要G单S讲F买J笑W打I份T中U都R说R想J就P入H报G发P啦I话T倾U我O住T数Q样Q给U加H才Q
名H| B额U|就J别H错R
后O|天T再Q面P一L生H|要Y发S写Q我P来L的Q先U买P了O
吐I| G
吓N||的U
吖E| E
吗P| P这T|就R板S别Q个S了K
吧O|不P老R|哈C要Q
听N|听X我S讲T P见E就S到I不J一S日J人S来U得F|再U不S先T嘅U说P老P话F没G吗I中C一G好Q算R了K下O知S少I上I呢E帮J
吵F| H死B了F|买U了K
吹P| Y水Y的W|信U不J
呀M| K你Y|错R
呃U|人X你V下T鬼S钱R|你U
告N|诉N|你U不R我I写P要P老E
呒W
呗H| R|了O
员L||我R
呢M| K注V啲F几E张O個T别R个Q单U|再S手D日R㗎T未V是V的H了K该I别T要O下S先T过Q啦P他V上G喇P真T写N
周P|叔U买T的U|再T的P是U
味A|道G G
呵E
呷D
呼C
命I| J|不X叫T买T的J
咁J|多J先C买U嘈C写U就E夜F傻S贵Q啦E即E热E信Q|喇E你V先D买T哈G呀I人E晚D返G抢E得T钱Q我S㗎T蚊F喔K
咋P| T个W|呢F不H
和M| J咗E|起L份S一Q重T
咗O| T数G佢Y钱G好H再S你F喇P先U租E㗎U卡F啦P我E成D|不Y啦F我G未D啊I了V再S买U你P数E喔E先U张T下F多I真S死R别T手K输R
咧O| T困D
咨U|询U
咩U| R呀T好F|买R
咯M||不S
咱H
咳C
品I
哇D
哈N|哈J K呢D|哈D买U你R我T
哋M|嘅Q张S
哎M|别U|了P错R啊S发R
哑H|了J
哗D
哟G| H
哥J| E的E别U要J都R来E天U也S买N|了R别X买O咗O不I去F我L嘅R家J起E要N
哪O|个W天P F|钱T就U定S发W写S好O我Q没Q
哭C| D了G|了V
哼T
唉M|不U|错U
唞M|一T|期U
唬V||的T
唱J| X歌F|了F
商Q|量R|了E再T
啊M||了T
問Y
啥M|意U时H|候G思S
啦M| L|不S
啰H|嗦H
啱O|啱E U不S|了G啱S
啲M|先X钱R单S|先F买T住U
喂M| E不S|不C未D啊R呀K咩U你U
善G
喇M||到R
喊M|我L P你T|别U声D
喎W| U
喔O
喜F|事D欢E气G庆E
喝G|酒F了F E口G一H多O|的W了P杯G水F发V就H点I呢F酒I
喷C
嗓F|子G|了G哑G
嗦D
嗰Q|张U班R|不D落I雨G人O
嘅R|啊T单T呀S|不V
嘈A|喔F
嘎M|嘎F
嘛N| O
嘢M|加H|喇G
嘴M|里E
嘻J
嘿E| G嘿H
噉M|讲X B|下P
噚V
噢D
噶M| Q
嚟I|做V咁T|乜T呀V
四M| C
囝D
回L|家A个B Q再W老C一F来L去Q事U消G复L头O的S吧R你O本H图F|再X定V别R单U吧U我J下F一L了J当T好H打S行K转C家H哈J话I啦E句S饭H没K报D吗H子O点I钱G才S
园F
困I| E啊G
国H|足E
图K|给I发F看E|我F的E啥V买U下G乐A来G着U
圆D
圈M| D|人D
土Q||公B
在J|吗A家E H来W忙C打R想T还S别P吃E开F不K旁I医H跳G我S本D|买R下S班G写O过S呢H我N赶U别Q场G的P在G么V不P定W口D单N吗I院H来N敢U得K还U空D老H账P球E起T前G行O哈G结T队I
地H|方Q铁J里E主F|上D来H了Q下H买P
场M|的V再S|买U
坏H|了F
坐F| D着D等J
坑M| Q
型D
垫C
埋J|饭H|先P
城E
堂L
堆M|人S
堵J||了F的W
填R|的U
墨D
壁M|群V他C|买P了N也D要J
士K| G
壮C
声I|张E
壳M|子V
处K|理U|了U
备Q|注E份V用V忘W选V下T|的R了J是E别R都I
复O|了W制R L盘V你U|了S
外F|卖I再G地Q婆F D|的Q打F了I到G大E呢G
多K|少Q个B人Q打U K年E钱Q写O余Y一I谢H说G想R亏F发T买G下R了L啊F转E给F是S久J点S先G咗Q餸I注F客U啦I|一T买R不I好Q退G都R转D先T当E要T你H打R点P减W等R注R家D用I写R能U适P水G掉S合Q晒F下J手F照F呢P谢G子G思E起T感G我L吃G问Q
夜J| C都F宵G了K|了R返G吃I
够J|位E就R|买W写T打G牌F算T啦E我G
大K|家O姨T J佬H雨F胆J概V财F字H师R忙E学F神X吉E前U叔Q老I吗W小U事D气H舅S|买S一H都N下Q不L这T押W出H说O呀I是W还R打R喇E啦H头F叫Q帮H样O家E过H喔H有G看R中Q记J没S晚L又G呢Q财G注H多K单J
天L|买T天F没J再N的O P别V不P补B喝E了G打R吧W早F见C買X去H意D回B漏R来G理F写P欠G换C上H至R放I说F约E要I最Q加G给L听D特G好J有N停Q睡E已S|了K今H你J去F雨F的O下Q钱I班H家E得I吃D假D牌D打Q再Q来L多G空B单O还G注T大I谢F生H赔U吗Q转J忙E啥E号S天L心L没K点L地D样H什C事I才U一J几E球E账J疼D死H睡H茶F个K水E啊G我J出J这N见F整T热G试C看Q喜H赶E先I张P饭I眼G写P路F呀H听F两F给P对J澳D拿E手H落S掉F喝J老G报H儿I麻J成G是L前Q工E学G服I将H菜G抵I真J么H会J加I中K金G
太L|阳B B多P堵U|写T买L不N我J好H过E减U这T分F
夫J|要E|了T
失M|败P眠D|了K先U
头K|买Z发A像G疼F先O再O了K一G買S大E晕G紧Q押U说U给G下S|钱E了J你J买H换H成G的R哈O得F算T发R数F咗P写R起E收T茶I呀H来L这S没O再N
夸M|你D张T
夹J
夺M|冠E
奇M|迹E
奖L|金I没F|买V了F就X我F单V打R再T说R写T着I的T账F睡E叫H都E一L
套H
女H|士E|的G玩Y
奴F
奶K|茶B粉K|钱I
她J|买I们V|了T不U买R要G
好I|了H运D久C几C像U热B别X多N嘢D再R消E吃C在T不R吗H笑R看I得E呢S抵D喇G奇V没P叻F冷F的I比U玩E耐G累H梦G写T有L吧F曳G些T夸U好R兆G大P攰G困G心F|再T我K声A板B你Q息C了N人P错R打I来L哈H落V笑V给H等S到R见H不K才F头G年D胆T下P别O气D未E都P记G这P想Q要I呀P撤U啦K算H得K又R刚E口F手Q是S对T事Q一Q晚G谢F样T闹F住Q字G还I没Q行H買V少Q咗P就I两S睡G在R说K跟Q嘢F死H重R
如N|果U X不U下F说R买R何S|买S就O打T钱V你E个G样U下U定V天T班V写P了K要Q一I多R的Q
妇M||了S
妈L| C的G要F呀E买I说J让H|了Q你S份T退S我K给R不R天O她Q
妖T||我R
妹K| A儿F也R|要P买R一P
姐H| E好E夫H那T|了S咗O买Q的R我Q没R天S不S打G
姑B|娘F F
姨L| A|买Y了R
娃H| E了G|的V不I了L好H
娘M| J帮I不T家E刚T|了S个I我F咗O
娶E
婆M|不S了C先R发P要I回E的I话S就E一U没O|不R再U买J日H说H这I算W手Q撤W回S收S退T报U道G啊J多G个K别O到F喔G班G消R等Q批S啦I写J才T的N饭K你O知H
婚H| I了E未F
婶F| B|了P
婷E
婿Q||了T
媳M|妇K|了Q我I
嫁D
嫂J| A子P|好B
嫌E|弃E少H|哈F
嫑V
嬲E
子J|好C先U换J乱R来E呢G考J真E放H多F去F了L给K也U收F在G说K教D|买R不O完E别Q我I上G单T多E回F撤V吃H当S出P就Q收L这P转E你J也E会H让U死F考G家E消V天O头S等P指E
孔G
字K|慢F别H K写K都G错T|得E点F好G别J谅B了O单S的N丑G写J对S一W见G
存Q|着T档T银U|行U吧R那F
孙L|子H|机U手T
学K|费G了D H会D要I|了Q的T交F咗T会G你H到E写T来H
孩L|子L|的S发R手R要G不O上F会D放H吃J买R了L别U着H个E
它I|了I|买D
宇D
守C
安I|大T逸G心H慰E|叔T
完J|了H就S呢V再O我H这J给I啦F|定X再R一F写V发S决R诉U就G说T饭G这Q别R你O睡J报F声G吃E个J班G钱R聊G工H想Q
定M| W了C别T中A要H打V吧T的D稿U不Q主S呢R|再W你T了K要R不K就C上J住S告T先R
宜Q|点W|买P就R
宝G
实M| N讲S|下V
审S
客I|气D人J服E I都T|没W的K了O别S付S话S消T上P来J
害L
宵I
家L|都U买T L说V玩G好F收E下Q别P一F人F写R不K孩E老L婆Q没P|写R都E去H饭H一G你J没T了O的O来I中T在G事T吗I下P再S子J单Q看S着H起D啦K笑V量T回Q打P孩F未G到I买O他I米D忘H玩I口Q哈J
容M|我Z易I
宿D|舍I
寄M|错E
密A|码E
富I| D
寫M|低C
对N|吗Y不S P别T完V门U好S过I伐V劲P就F的J面G鞋G对I|起A住V我P了J单T好F对P数D不Q用W一G说D没J晚E你G的N吗Q先P号Q就J
寻Q|日P|嘅V单S买S嗰Q张T寻S
导K
封M|顶Z盘K就T信F|不V就R写P算S快C下Q
将F|输J
小K|钱C刘R玩D了C奖D费B号H意G声E姐I王U孩N单E时H李P|了R的R买O不R写Q到R按W多H要G一J问V我N这R记E你U思F大I期U昨T怡F行D天V别K推U
少M|了H打U少B N吃E好V再T冰F下S合R喝F赔T说D不G一Q|定T了I没F一P转E个R先Q号V等S适R说R着V点P买N呢T零T啊Q打S
尔D
就K|这A别U好R是J它B算S咁G取X当Q发F要G下T中G想I买O写O来H一F撤S天W爱E我D开J到E行J截F信A后S睡I问P戒F|这I个H要R你K它I点G样G些G看S了L买O说U今A别S单J几J么I问T多J口C注H心F倒W着S想H手J人F退U价H下N那S信E输R大G换I悔Q是Q该H饭G在N
尹D
尾M|数W款E
局B
层J
居M|然R|了P买T
屋D| E|好F了G呀H啊H食H
屏M|幕N|了J
山D| G
岁I|钱H|了I
岔U|了S
岸H
峰E
崽C
工H| D未C先D作H啊G啦F头P人E|就W再U一E这Q下Q结E不Q还E算Q发I啦E来R人R刚G写P天L
差K| F一K啲V了I你G|忘B买S中E写R这T过C打V没Q头T住Q忍S出Q想Q睡F啦T上I好N去S
己M|买I记X都U发R看T留Q的G去U选F|买T你P着S报T去R咗K
已O| R下U写T付F别O录U|记W报W上V买R了N看D单S盘V发S转J我R
巴F|适D|得H
币N
市F||了E
帅C
帆E
师K| C|买W话S我I了K说U未H点P死V算E中S过H收D打S
希I|望H
带I|头Z B的F了D我E钱H伞G劲G你G|买S下T買S押U去F好G回J
帮L|写C衬G老D同H手J我N小G佢F细G她J邻H他J|买D写I的H记E下J帮D了S看Q加E对V事E再J报F上J录E要I打J姐E撤V注G吗D问O老I改V删U查V定U不Q退U追F落H没S掉R也E婆J消V谢G取V家S孩E垫G行H弟H换T号S弄G王H人I夫I佬G摊H先Q得S两Q同G哪Q出U核T押H李F照A住J给S口E孙J搬G点J刘J划S妈G意S搞J决T他J居H
常H
幕M||了D的R
幫G||幫G
干G||呢G
平N| C安B了G平D局F|我T不G
年I|了D好D回D的R轻S货G没E|好F的R没G就S多F过F单P买R它H来F十S大J还D这N人C
幸R|好T运F|没R
广G|告D
庄M|家Q的V
庆J|祝E
床A|了D E
库D
应M| N|买T写T
底M| P买V了E单D要U|不T买S你F
店I||不E呢F
庙M|祝W
废O| Z话A
度M| G有K
康C
延Q
建M|议V
开K|心D啥C了Q过U奖J门B张D什H玩O学I得E几F会N它G猪E多H眼I马F错T开H车K|啊E看E再S一D我K的Q好D号D会F说U笑Q都E么I买S写O不I什G呀G你J开H发I真H要E是N未G定Q叫G上G睡G
弃T|了T
弄M|错Q一C丢D
弊W||错R
式O| R
弗W|要U|了R
弟L|要G报E别H J|了T的V你R我P咗Q来D
张O|不V写S的T是R了F姐O你S|了P不U买N都E写K咗T哈R钱S我J没T再T
弯H
弹T
强E
归N|老V一R|了R
当Q|我Y真X没Z单T年G了F时S H|没W发S傻T就S看T有O这U到R老T行D是Q事T提W下Q
录N|过U哈U入F先U哦S N不U错G
彩M|头A F想V金E|就S的T
影M| E
待T|定U|再U
很F| K多S|人S
得K|别U上R钱U很J不P真E少F下S要H我K对T顶F闲F行R买N㗎T啦F事E起H过K食N呢R头F帮G美R清E搞R早G丑I太G嚟G懂H|没U了S么S先V嘛V买T我O上F吗P疼G不N对V啊R好I子H中E再P呀T落S点G来Q蚊V就O你I的J改T别Q婆S清D等R哈L俾G算S谢H起R问Q命H快I儿I
微G|信H|转E了Q
德A
心K| J慌U就H意F买D情P思S态F烦J吧F我H写J|不O报W撤V了P没V好J下Q发S错E到R有C一I落P的S重F先U事E
必M|须C中I|信T不T
忍M|住U|了R手S
志G
忘I|记H J删T|我H哈D买R过R写P等R上K删T呀J记H谢F喔D哦G
忙H|不F吗D人G L死E吧E得G的F|忙G的E着D要G行F
快H|写A点C F递F封G啲C到H了U|了H写I啦D到G哈E要F掉V上H错F吧H回R盘H机G
念M|紧V
忽Q|略W
怀H
态I
怂M|了Z
怎N|样T|算X写S的U赔S钱F买P没J不F还K
怕L|了T L亏U是S买U啥E|买G就F写G先J错Q上H别O钱I算S
思M|一D|了P错U再R不T啊W要S晚G想U吧Q钱U
怡F|情F
急J| J着R写U死E慢H|录T没R一F别U定R写N
性I| I不G
怪I|我I你E
总K| H之U算E数H共J是F|多I少I了J
恁G
恋B
恐H
恢I|复I
恩E
恭K
息K|一U|期V
恶W|作S|剧S
悔O|了Y|了P
您J|了E
悬Y| S
情J|况V好L|了R
惊I| E
惜M||了X
惠M||买S
惨H
惯C
想M|想Y V到A法U一T玩R好Q改W多W家D哈W你D中G撤T赢D出J不R我H得T退Q去H买K越T这U上G换P动F起K|这U又T别T再Q啦U你R等U说R先O怕U一K下P少V上H美T气E样R钱Q号S了N去I它H过H点J买K换U
愉G|快G
意L|见X了I就U向V思O再U|不T再W错U算T晚E别T单T我R天H买P改R么H
感I|冒A谢L|了J不Q的E
愧C
愿G||买R
慌L|写V I
慕K| S
慢I|慢H写A来G P着U|写I急E来G
慧G
慰E
慳W|返U|啲T
憨M|包U
懂G| Q就G|的G不T
懒M|得P E
戆T|居T
戏M|飞D|的Y
成O|新F别W现G港H晚E高I清G吗T夜J|啦H字E币D多I班E金H的P了L子G写X到H淡H停H铁IgF我J钱J不P未I话G
我L| J问S这F的H也D来A重S才U刚B都B最W先F了F上V是C不P就P一J睇Q又J同P买K退R帮K别V呢F要J家H儿P至X打J考V落G在J呀C挑U妈K写K得U选U没O前U收S啱D好I嘅R钱R追D电R们I喇D去L搏U改P查W信H早S做F算P核R怕Q划X肯U睡F看L中H哈C女O哥P消T账G昨O怂V依U垫G换Q抄F想L确K保S反U仔T迟V瞎V啦H回N顶U自I放P未R定S下K喊U发N估U封V交R拿P顾G忍S压R对Q如U盯D向E谂N和Q手Q抽R知D用G|跟S改Y问R发P了O不O没P都S重Y婿Z先P期V天P去Q下N掉T哦S才U是N昨T赚T对P的N别P点J死V中J来P单J年U到Q悔U面H思S喇O行K算P过O住O差C上J时R要L虑U忙F这O话N已S一N个L落J啱F再O退T慢E决R出O超S有P取U进D豫W班G菜F咧V心I核T客E好K说L走T如U各U红H也O單U大H然S转K主R每Q啦O就N梦F以I同P乱U门E老P朋R在O她O晚R奶D些H还O商T呀N后Q啥R嘞S式Q叫G咗L犹S经R量S查S哈N楼F骂S绍F水I群I运E登V加I睡H呢Q头O么O聊E砸T整J友L见E饭O返R队F午R张K谂Q练T种H封D注K间T娃G羡S生F高Q帮J前Q啲S讲J笔S补N妈I紧S胆T录G瞧U推R笑O仔S吃N烟F空E己L关U第Q李G敢O光D只J慕R跑G留H知OsR化E公N干R得K摊G醒S漏E迁U吧N满G回O怂U咩R给N假S喝L喎R正R考P本P工H王Q居U搏I确J管G送E另R洗F地G令V嫂F寻S包H荐S便S卡F路H免V
戒M|了U烟F酒D咗S指F|掉E
或X
戚M|们T|了R我T
截M|止G图P啦E咗L的T|了T的T未B里T别S我J写Q你Q
戴I
户J||了R
房E|东W子F E租H|买R
所J| F谓F
扇E
手N|机K滑R误W写C头P买E术H睇V套F喇V欠U快R不R|字E乱U换F住E一J去R慢D发P出S是H用F的O别P打L误U成K紧O买J机S了N要L样G啊J子T手I老I话F拿H
才R|买S下U算W不V写S冲X押V没F要U睡G有K看E一T|买T的J要W空E发D写P来E不K呢V算Q那T这G过Q是I重G完E呀U
扎E
打N|了W牌H麻E听Y的L雷F算Q哦W包C哈X字K住W扰G完Q车E电K卡E平E我E咗V工E嘅S架C风E球F针G烊F啊W错N叉S|慢D到C买R的Q哈E就S啊S去J话G将F比V写Q了O算S份T单K要W真Q折T是H再U没R车G雀B这Q说T苗I啦L死H字P个J子G样S未D重U成K你K结T炉E稿S改Q心G天H
扔M|钱W|吧U
托M|梦G我I|了R买I的G
扣K| H了C掉F|没R别S
扫B
扭B
扯T|淡W犊R
扰H|你F|了H
扶E
批M| W|了K
找J|别Z了G续E啦D不F我J|钱B人U写U的R了H俾F
承S
抄O|来U给T错V的U漏W|的R我T你T行T
把L|我G它Z钱Q I那V握Q车F|不W个W再W了J给F写E吧T去Q下T收S拿G说R算S换T走L
抓M|紧A
投M|了Z D
抖M|音X C
抠F
抢I|钱B到G錢F着Q手U|咩B买S
报N|单A过W了R一C到C价X纸P不R个J|不O买S报T个I价T单I别Q要U过T上T班F
抱I||晚E不T
抵I|不T锡F赞G|抵T
抹S|了T|了T
押P|了Z K金C|不T我S
抽Q|烟E筋F了R返U|了T烟K
担B|心F|钱G
拆M||了H
拉M|倒V|吧Q
拍M|谢C给G照I板U|我G了D照G
拎E|咗E钱G|你H俾H
拐M|了U
拒Q
拖J
招C
拜I|的U年K号G过E|了I呀G拜E
拟W
拦T|住T
择Y
拳M||买Q
拼M|一E
拿Q|去Z手U不O C个D主R给E出S掉T来K|准U别Q意S主U了L来P漂V先P去P乱Q不S打T再P的O
持E
挂M|起V账D了E|了E
指M| E
按O|错Z的T这F住T|写E的P别S不V了N算U
挑S|的A W一V了F|个X来S
挣D|点G
挤G|人G
挪V
捂R|着S
捎B
捞D
捡M||钱F了F
换N|一Z U了E掉U车E咗D成L别S个I我E灯F|了B啦E个R新I币E字G手E别S多H班F钱F子E清F机K电F好D号Q金H再R写SgF作E下S等O信H车G大H铁I气D运F换Q话G微H高I在S没I像I动H淡G头J支H房H夜J那S
捧C
捱F|夜F
掂M|量T
掉Q| T一W这X吧T的S|个U了G要P
排M|骨F S|呢D到E
探V
接M|着A Q写D单H了T这T孩G哦U一D电G娃H|了S子E孩E学H话F路C来F
推R|介W荐O|的F吗T买U了G
提I|交Z前H了H|天E买S
插C
握Q
揭X
揸M||先B
揿Y
搁S|着U
搏M|一D下C个F啦U杀E|搏F
搞M|一D快C漏F R掂C了V忘F定D点E|我F了S下F点F这T不Q要I
搬M|家H|了F
搭M|车A
搵U|你E|饮H笨S
摆M|酒B|了D
摇S
摊M|了C P
摔F|了H
摩F
撑D|了H
撕W|了V
撞G
撤T| W回Y单T掉U下U一O吧T的U不J|吧V来S当R下V报F看S不G你Q
播M| C|了G的T笑S
撳X|钱F亲X错W嘅S|俾E你C
撸E|串F
操Q
擦M|掉U
攒Q|着W
攞M|粮A出S返T|出S嚟T
支M|持F|宝D你J
攰B|亲G到G死F
收M|到D回Z手Y这Y一B Q钱A款F摊D藏W了S就U档C漏G单J下D着F工G不N据B好E多U你T吗J得T返V完E咗H|未C没F再Y了P吗G种T别T写R到I复D吧F算Q钱K发I话S这R我N点G单I好G回P报R机P有H哈F的K去P
改P| V一Z改X日H好U成T了I主S不I小U下V吗U名F到O单T|下Y等X了G别U去F再R意V先T点X这J是D发T吧Q写K吗T叫B玩V改P打G号T个L一O牌G车F
放J|心C假A学C着V弃T工D到V这U一V屁U|了J别S我U上D一D写H不J你G单U
效U| W
敏A
救J
教M|练C教U程W一S你S学T新V|下U的Q写O我Q
敢O| U下V买R收U看D整V接V|敢E吗U收V么U
散M|了U
数M|喇G先S字R钱E俾D我G哦S的P一G|你E算C一G下G定V再S过G不O转H上U清E等S数G要U
敲M|门F
整N|了Y点C一E两B起D|了T不Q没V你Q一F别V
文K|件T写F
斌D
斗D|地F
料M| O
斤H| E
断M|了F
新I|的J E单I澳Q闻S|这S啊H教T发S多G你Q来N
方M||买T打E
旁I
旅F|行F
无M|爱Z视Y T聊I效Q误B钱T|买T
日K|再R先Z不E嘅V一G去H嗰S本D好G都E吧V落S输E我S记E买R|你E写X钱D到G不U买T这S先G嘅S过J张S注S一H单S呀K乐E聊U停G啦Q错T呢R工G打Q下T行H夜H日G
旧Q|单T的P G写D账I|嚟U换E没R
早J|点A餐E K起E就Q唞C再Q下U知S了O|了R单T早E好S写O就R来F睡I中D过P定U这N心H说V想B回K点E子Q别R休G还O发K哈E
时L|间I打E再U候H|了P买U要U我S定V漏H再R没H是R有E个T玩H
旺A| E
明N|天P晚X白H儿U早P书P日T|再S的R写S买R给H见F才T转E发R要R没H那S雨F是G聊D还H结F定T别R来H钱G这R我Q单S
昏M|的V
易I| H
星H
春B||了E
昨P|日T天N儿S|的Q这V了J买Q单S张W就U一F没I喝E今H下P打R又J我J大E天K写O到J啥D梦G还D钱F输H报V忘R赢K是O开K给O睡G漏T去G什E谢D抵F过P回I多J死G真G球F在T号S气J雨D那N差G手F看J欠G買S中K掉G比G转J班G生H心F点K有K听D对I早H不L空G饭F前V上K做I跟P着I几G分G赶D菜E押T
是M|这S上S不P下S那F发Q单T问F给Q别S P算Q真O我L要F太V有H刚X今P老L还S它I赢S开F啥T打I重G输G说S昨O好H朋E反U的E前R|写Q买P天Q期V昨U发J还W真B多Q人I别S单O思S等Q打Q个Q看S要O奖O了O法V一O头S我J吧Q给Q说J婆G张Q没L你L啦T才Q稿T再O大S定J啊E下P价G己I重U班Q忙H它E收H么N能F笑G算R可I吗O自G玩K复I押S靠F聊U式T漏U迁S
晒M|钱R啦G|单U
晕H| I
晚L|帮C安A上I有F我U别Q又D吃G赢F买L他F啲T J中K了P的O发H不N佢V做G睡F就J嘅U|的R买R这U再R点G我K球E啥D了N就O输G不J要Q班E见E马C写P到F中H人P梦H定N比G大G张P咗G住T单Q少I过Q意H账G和E子G猪D着H玩R钱K算R停G踢I打P饭I它E还K去F平F找E气J明S扰C接G天Q有I喇Q鸡E什K是P波C
晨F
普J|通E
景C
暂Q|时J不T停Q缓S|不T下S要N入S记S
暖G
暴I
曳F
更M|正U|的T
曼E
替L|我Q人V他G|买H的J打H了T写F
最M|少Z多Y低Z高X后I好D|买X下Q打S了H发Q一K忙H单C咋E来P的J等S人G
會M|计D
月J|号A了C的S再V|给G你F啦I不V的U清D没F婚G开H
有K|空E没S病X误V错Q你D乜T时C得G咩U变W来F钱O位R人O事I食F点N名U鬼Q錢U数D咁U劳C出S K我D吗H问Q些Q|买T这T写Q号V先V错V我I佬S题U要Q再P吗Q啊R么U无P饭F哈H用V住F算R乱H该H单J意R会T雨G押T得J样U个P㗎R入S感E没N开E老D电G茶F怕U看H啦P就N福D手D食J少I吃F的K思Q有O找E注H也R说J跟T车C任S停S
朋M||问W写F嘅U家E想Q手S看R劝U让I机R一Q去G不P
服A| K|了L
望M||个F
期M|的R差D中K P没H吧S免T不O停U别S期J有R数R出F这R|的R单S没E期F这H下P开I人S中J你R别R啥D都P对U算S赔R大F差F过T嘅S天S才Q号N么I呀T就P转H不I了K多J澳F是N
木C
未P|啊B停C决S定V谂T H瞓I呢F确T返E|定W掂S好T啊O别S哈Q
末K|再T|车F
本M|来X期D上S子Q就G|没W有W的S住U忍U我Q不Q停U写I给T买P发P
术G
机K|换F场D乱T了N号E票D图T上T坏H要E|的R不O别U用G乱V啦F卡E充E字G天K好K点I刚H在S
杂M|志V
权P
李M|写W|了P的P要E我Q
材M|料D
村M||买Q大D
束H| F
杠C
条M|为Q发G条U P是S就P|的V是S了Q错R准R要R一Q息E这Q
来K|了H再W一I不P着T没E无D我H坐E打S买H玩H找F晚K问T矣D喝I赛X家I要S就N干T真U|单G不R别S来G没T份V嘛U了Q要S的P再T收R定Q好I注F及O看Q里H得J到I撤U就R个J人H等S理U是P今T点F吧H先S哈I门E起R改R一R回T么N身J多H
杯J| L
杰G
松G| E
板L| L写G不I赶Q好J的U再H今J免U|买S的Q了O吗Q我K一I不J得S先S啊R你H个K气E哈Q该I未H天G及S要Q算S咗P没O中S打Q帮Q落P开G刚S啦O别R呀Q点G日Q赶R喇O嘅R死S玩S
极D
析V
林G
果P|还U有H买R|买S一E这U我L就N写U才S
架I|了H
某K||喔G
柜K
查L|收A查V过F岗O|别V囝F再T天T买S
标M| E
树F
校C
样N|报W买J发V算T板T就C式S单S吗Q下O|吗T多W不V对T单V你R来W中W以T就O别R钱G得R没R看R几R买F重R我P错U吧R可S再S清T
核Q|实V U对O|再X下Q了H没D
根H
格N|式U|样V下T这S不T对S
桌K| E|的R
档M| W先F
梅E
梦M|到G见G想C啦V的H话R没V|的F发C到G了N号E醒G笑K钱J我K个D梦F
梭M
梯F
检I||过G了K
棋F
棒D| F
椅E
楚L|了B|写G别F
楼G|下L上H|陈T太T在H要G水G到H
概U
榴G|莲G
模R|板W拟T
欠I|你D就U着N|一D转D你E买R好F
次M|先V就U O打T买P你F我U剩I见D啦U都E那O这R忘R|单W了I不E我D写T你I点G次I发G这I错H下R家C看R起G抵H谢E先F完B过J回G面G对I酒D天E扣I
欢A| H
款M| H了H再S|写V发C
歇T|一O菜V U|期V儿G
歉M| K|晚F
止K| Q|单S
正O|确R月H常F|的X发V
此S
武E
歹M||啦F
死L|人E喇W L了I佬E|买R成D错S钱S日F
残V
毋V|买V免N|写V入T
母M|汤R娘G|漏B错D入T
每M|人Y个I期O次F|一Q注R买N谢Q人P
比P|方Y分C我B如T赛H|样U了E说U
毕E
毛N|病F
民G
气I| J了D死Q人K一F|买R了K死I样E写U也E错H报B
水I|果B报U鱼X紧X费C逆E K|信U买S到H少X没H啊O钱F开I你S
求L|中A解V|钱F买S就G运G中E一H
汇F
汉F
汗E
汤M|下S H漏E入T|错D注R
沒M|有H F
沙B
没N|定Z说Z钱T事A赶X人F跟W须Z空B想S错D下T买R份X写R确Z啥A给U同Y选W别D用C停E讲V到O要T心T付W电L关C喝E谈X良B其G打P落S带G见K真W多D吃L睡J几C答U批V赔W出G叫V了L录V少F忘C底U核U迟C退F完E热H结S天G收Q雨E喇D得N转Q算Q回R晒S水F劲S毛G抢G风D本V兴W玩J上E拍W让T来O商R嘞G意G镭V|过D买Q完V下S上S别R好R谢B的H是C写P定R吃A清Q来G错G没G算R雨D都B你I死E理C看H心P这O意Q说H饭G我O等T不O进W见G该D题G出S做E账S成P也F懂T钱Q楚U快E记P急V车G婆Q事R喇O少G呢P胆V堵Q握V及T梯D到N么K顶E刚J有E咯T工E同T病G乱U人I冲X烦F思P运G大G还F转F嘛S紧G动V吧I今H掉H路N次F赶F就L起Q真F号I去N调F再O爱C呀O单N他I那P找F消I回O哪H喝G痒E要N留R够L确Q脑J天I重R坏W停R早L菜E会S老I张P
河E
油E| I了D价G
沾M||气D
法M||了X
泡K|面C D|呢G
波M| T
泥F
注M| J意E不G改R哈Q|再U吧T是G出S哈T天S都H了O少V
洁A
洗J|碗D了E完J|手G
活F|了H
流M|量C E水F|发D
浇B
测P|一T|不S
浩C
海H| D
涂M|掉R
消Q| U吧X给R|我Q的G再S
涨D|了K|了C
淋E||了F
深M|一R
清M|醒R楚K了I淡G K掉U|买R我R下U打E写K先N不R等R你K
温C| G
港K| T币H队D|了R来F
游E| H|的V
湖F|人D
湿H|了G
溜E
滑Q|了T
满M|了U月G满D
滴G|滴F
漂M|亮F
漏I|单A咗E K掉D我F啊F买U啦F呀C喔F|一R等R的P单R个P漏T
演P|示T
潘G
澡G| E了F
澳Q|门Q出G|号H吗T什H来E中D我D起E
激F|死H
火D| F车D锅K
灯G| A泡G
灵M||了G
炉B
炒E|股G|了F
炖B
点M| K头T忘C好V睇W的R点B小C睡E来G发E我Q算U会V乱D没F错T下T球G就N吧T哈E办U一E再O儿F半D给L写P心H还I困H吗I啊E要R酒F少H定R零I|得F上F钱H不J买P再W了P等T啦V发R没P菜G呀T气F好N止D这Q事F起F哈K呢R家J㗎V玩I才T喇U先T么Q款F啊O都R多P确T错G班E封G着J
烊E
烟A| B了G|了F
烤C
烦K|帮H别U你I了I H再E写D死I记F|掉S了Q出S
烧I|了D烤J|了F去E
烫C
热G|水F死D火G乎E啊F
然I|后C买T不S
煞E|了G
照G|旧D写A片I这T给I常H发D I|个R下E写H一T我H行F喇G了S
煮A|了D饭F飯J咗D|啊H
煲D|汤G
熟F
熬G|夜L
燕C
爆J||不W
爬F|山E
爱M|买O|不S这F
爷M|爷H了I
爸K| E的F要E爸F买J|要S买K我N一U
爽C
片M| E了E
版V
牌I|去E
牙F| D|了E
牛E| J
牢G
牯X
特I|别B|开F
犊R
犯M|了J
犹P|豫P|的U了G
狂U|打R买T
狗F| G
狠A
独M|胆U
猜K|的D|买V
猪I|先V肉H D啦H手D|买V
猫M|踩Z D没D|到S了E
猴C
玄M||图T
率O| Y|买X了R不O
王M|要E|了R咗T我S的P
玩P|玩B了S笑Q手G一E哈T N下R牌E啦W住T这G嘅P啊S㗎T|咋S㗎S真E啦R话X上C一D买I个I没U下I吗S把H单O
现J|金E了R|还T要U不O了P来N
珍C
班I|了F J人R车D呢C没F给G啦H再Q|买S定T你K记X报F回H没H好Q想R
球F|了S赢F|买T
理M| O|买H
琴M|晚P|嘅S啲R赢E张S
瓜K| H子D
瓶F
甘G
甜A|头F
生F|日A意D B了H咗F效U|啊C未G无G乐I啦E呢J
用N|写Z的U回E等A找E管T改E退B急F钱V问F N谢E不T记V了R|我H钱G老C量D你H照H班H婆D回G电G下P
田E
由J
甲E
申S|请S
电H|影B费G话K了K梯J动D视L就T|说S写P再U里S电D买S接E了K用D呢F的J不H好F报P打H
男D
界G
留R|到V给W返V T个P住U了J来T言O|个T钱S看U的T不Q交V菜U了H写S过U位R啲T租S给G饭S用Q先R
略Z| U
番R
疑O
疫F|苗E
疯K|狂R子R|吧W买S吗V才S打R
疼I| H
病P|吧R|买R
痒F
痛H| J
痴X|线U
瘦F|了B
癫U| Q
登M|的Y嘅X机E W|不U过U下I的T一I我Q
發S|錯T
白M|瞎U了F|钱R了I
百M|人T
的M|话S钱E N单P别Q都A旧V一J吧Q啦R这T不P还T心C抵G买D例V手G菜E日G要F聊W才T天G账J命F你P当H为O跑U快D人P退Q对H叫Q新E去T截V换F红F老R重T|别T这H看S你Q到H转H要P不O条Y天H等T个O收J是N张R发O单O买K着G的K再Q扣E清I我O问S抵C谢F气J子O撤U板D才T当S用J晚J吗N起L次E写L对Q今J知W赔V会J报S出P就P录R回I错P又Q很D旧U容W完D道S金J运H能I现R认Q取T房E说O给K假T月F喝Q机L号I明I期I
皇M|马F
皮I
盐C
监G
盒M|饭F
盖F
盗U
盘M|就U
盯E
直K|没D接H觉E播K买R在F|写E停E下D个C
相L|信F亲I
盼C
省R|了X点U下R返W着R|的A吧T钱O给T
看N|看W到I得A完P了E你R着O再T电D行T N下I准C不O哈T见I错R住A情S能S懂T过F对R热U开G要Q买S的P心S而S直G命F个P|写H对X再P了I不P情W机A吗F下J气U的P看G说P重W先Q发N人P奖G懂Q啊C号T么T播G况S楚I得Q定P能S你L影G撤U起H行P过F喜H条T回J买P息E期T谱T心R睡G视D等R昨S它I吧K我L错Q思T到H
真I|好C敢V Q香E假W的I多D难D心R贵F要G买J该V羡O歹F冲S|不F我T钱O错F落P住R势F免T胆R线S漏F
眯D
眼I|睛H了P|错Z
着N|玩T写S别U呢F凉B不T给V点I等R先T录S了H交T发E|写N我P了P点J买I奖D来H给J没J等R行G钱I好H先J是I跟Q撤U就H
睇M|不V嚟V戏B波B医G住G|不U先S明V生F㗎S啲S买R得V个C子F
睛H|不E
睡F| B了D觉G不E着L好D醒Q|着E没F才E的V吗F再O发I
瞅R|瞅Y
瞎P|按X写U发T买C说U钱S扯U|的Q
瞓C|觉E E|未G
瞧W|瞧T T
知M|真U|假T好D发T我H写T买O
矩K| H
短G
石D
码L| J也V|成G了K要T上V
砍M||个R
研M||上F了E
砖E
破I
砸M|了U
硬G||不J
确M|认Q定H|写S再W一V吗W了F下N
碎E|了G
碗F| J
碰P|运H|气G
磕D
磨M|叽F
示X|范W S|下U
礼I|拜R|的U
祖F
祝J|你F|大I中G财E
神M| B经S棍V婆P|病U说S你T不U信T我H
票K||钱S的E成H开H
福A|了E
离M|邻Q|买T舍Q
秋G
种M|写Q玩S|不S法K吗R
秘L
租I
秦H
积B
称H
稍K|等G
稳G|了B不V住C|点E
稻A
稿M| R
穷M|到Z
空O|调A着U气U来H|写D死G天H
穿G
窗M|口S
站F|了F
竟T||了S
章E
童D
笋C
笑M|我F醒D了C的Q|别U了G真G我L买G
笔L|误S
第M|日P一K|次E行W了T个Q再T你B单D掉R算R
等P|我V下G他Z等U Q开D你D着D老R通T车D有U了F哪Q中F出T得F一I工R回R门C不E好E她U消U|再T改W重V完R呢C转F奖G定S你J确T话T准X儿O补U饭E认P买Q好Q回Q还H车F新T接E打P决S对S账T信R吃H息U期T给K点S结E楚V出R问S灯E头Q家S去I看P讲S婆N核P直G说Q齐V付F才P交F谂R板T开I号Q门D粮R机H要H学H娘U签R搭E批V想O弟U清Q钟I选S里T凉F同R量R梯F字S茶G着G来O请G们T月U
筋F| F
答T|复V应P
签F|了E|不U
算O|了W S啦X球Z多F账F这V数R上D你G喇U算P我O今T哈T是G逑T咗S鸟W错J下J少F咯T啊S罢S|要R你F没T一D我I上H次S了J啦U再O多I吗V别R账E来G人O先Q行T吧I少L条O期U转H有F遍R叫Q住U下K看O
管J| V钱F它S这S|这D买H
箭D
箱E||了H
篱N|他V|了R
米I||了E不H
类W|似U
粉I|钱H
粘T||了S
粥D
粮M|先R食F|买R你G
精M|神E
糊M|了I|的W别S发T写S
糕M||了S
糖A
糟M|糕T|了S
系O|别S乜W有S吹T|玩V下R落T多E不G单R咁S先G的S咗S线R
素F
紧M|张E写D的E|来F给F
累D|死F K着F
緊G
繁G||字H
纠S|结Q
红G|包H色E的G|发F一H
级G
纪G||日G
纯W|属T
纳G
纸M||不V
线I| K|买S
练O|手W D习W练U|单T的Q
组M| I
细I| G点G|撳V我S买I乱V的P
终L|于F|了G
绍M|嘅X|的A
经M|写W理A病U报V买R有T记T下S发R|写Q买S别P人F
结K|婚E账G果P清K的U束I了J J|吗S日I单T不U
给M| D的A别T我L你L写T钱J个N买S过V力F他O|的Q带C你U看Q买H不U准T要F留G那T对S打E玩W他Q写N入T钱H底D老P这P考R呀V边S婆I意S姐E娘F参T清E别H出R单O零D爸F着J是T张P人P信O几U嘞Q话T取D分W开E说J交Q自Q见S讲V没K少Q想J吗P走T嘛J完P搏R理V再J
络M||了H
绝M||别V
统M|计V|的U
继I|续H|买H
续K| B
绿D
缓T| T缓T一T|缓R
编M|的W
缘F|分E
缩W
缺M||来G
网K| F购F太V友V|到Q不G慢C说S卡V好H这U抄R
罢W|了W S鸟V啦R
罩E
羊E|牯V
羡K|慕K
群M|友V人U了O|的T买Q都O你F哈F押U加I人K啦F有T推U下Q玩T我J没N别S经F
翠D
翻M|身B倍S出R
老K|家B公O样B友E板L衬X人C单Z是J规G朋E天E李R王L哥E冷D同R了C号E热F早T妹G E道V|不P先S别R写P家F撤X了N咗P没R改T多G我K打P加E收O吗R个J那S他V吃F前S老C在I矩F信P才S见F傅Q跟R肯X客D梦D回O机H嘅H报Q今K都R期Q死T班H羡T你O娘J还O落J该H着N忙F再O昨O的L完R好I发N及R儿J管P院G头O消S条F叫O上P做H已R样F注I选G啦O喝G中Q考S退Q紧S三H倾T给O学O找J虑T认E免V房H病K眼G赏E街G返Q跑D胆S停V道J鱼H出F翻U走I输L计I用U酒H高E睡I戒D划S理J抄U登O送H每T买L准O劲G留R牌H
考M|虑P上B试G得G一R|了H下Q没D的S中T我U得F样F学H
而M|已S|收D不I没V
耍M|笑V哈E了U|的Y
耐E|心G没G|见H
耳H
聊I| G了B|的X
职B
联M||了I你F
聚A|会F聚E E
肉M||一H起E价F
肖Q|也U|好D
肚E|子H
股H
肥I|仔X|了P买P
肯M|定H买U W收U
肿B
胃B
胆M| W
背F
胎B||了E
胖G|了B|不F
胜B
胡M|子D|的V
能M|买Z下S改V这K欠W赊V退T接U写P要O撤R收Q少G帮I|能U少X不Q就Q多S要V先V单V买N一G再S算S改U个G折U了K样W撤P换S等Q接T写P
脑M|子U|的R发T好C
脚A| F
脱M|了T
脸M| F
脾D|气D
腌C
腰B| F|了F
腻G
腿K||了E
自M|动X|发S看U都U去T来X不O买K报S写S我S留Q的L出R着T咗L选F買J你P找U下F
臭D
至T|多X少P买U落W信T|来U买T是P呀S下Q打R
舅M|哥S|也U
舍P||了P
舒G|服I
舞D| F
舟F
航G|班H
船G
艳E
节J||写R
芝F
花I|眼Q|了Q看K
芳D
苏F
苗F
若X|是T|了R买R就R
苦E|了D啦G
英C
苹G|果G
范M|文U
茶G| C叶F|听W了I好F
草Q|稿X
荐P| X买S的I|的H
荣E
药I| I|苦F
荷S|包S
莉D
莲E
菜G|钱E心E J|的U吃E不J来G我S
菩M|萨H
萨I
落O|咗T了Z下A雨E飞X个A啊W注R错E漏F几H班G笔O哈T到R街D喔T單Q咯T|啲D注E到I钱G落T再S张S收I好Q先T我I该G过H喇O住T有U羡P
蒙C
蓝J
薛F
藏O
虎A
虑P| Y的V下O|下U了E
虾F
蚊L|一E子F|条D
蛇C
蛋I|糕D
蛮C
螺F
血H| F|了I
行N|不S吗V就R街F撳F了K李D|再Q钱H没G买X喇D了N的I不N
街D| E坊W|了D
衣D|服D机F
补K|发W I|了D点E
表L||的U要H买O中W了J
衫F
衬M|下C
衰E|人G
袋S
被G|骂F子G盗W|不O了Q收U婆Q骂H
装G|修H
裙D
裤M|子E|了B
西K|瓜F|咗G
要L|了X是W改T不Q的G换T开C O写H一S中D打G撤W发G漏C封D买K加R去I超R忘E来H再F录V等Z么U系X退U得J命F玩E喇V搬F跟G紧J早E笑F动T点H我O想S收H帮Q迟F呢T取R喝H啦T出I吗U|了G不T下U错A买S打S算O来T过Q一Q多S要J等U还S改U意U行I去Q今S报C这O看S我J晚U别I奖R快J得Q加N回I退V吃E写K价T他Q停U进T半R掉J样S消S个O漏D工S押Y定S话P先K同R几P老N喝F份P新U心H再L自F
覆O|我I你Q|先U
见I|怪G我D了H没D啊H面I人F|不S给G先W了J
观V|望S|下S
规M|则V矩L
视O|频J|的U了D买R
觉M| A得T先D不T了G|对S不P呢S样U行R
解M|一T|下X
触U
言L| R
話M||買V
說X
諗U
講U||啦Q
譬S|如S
计M| J下T|这V先Q计T
认M| R一S了F再R识G真G|再V下K
讨M|个C论U|就E行F
让M|我J W你Q他R孩O老R|的G下T看V问U你P给G打T想U先S算U定T好E太F对R哦R
议Q| P|了E
记M|得G过Z下B了T一H低D买V录Q哦R哈T着I O写G牢D别U完F清G|没S别S了Q上H一Q我J买T写H等W单I字G的Q吗T有T啊J过S是Q不O回H这Q里W数T去T用S漏F好K名F忘G起G喔G
讲Q|买Z下U真U R笑Q玩R讲V信E不S要T啦T的R耍T嘅R究F|买U啦U的U信V㗎Q嘅V玩S用F不Q个R咋Q哈T啫U喔U嘛T没T喇S了J呀R
许O|买W
论P|文B
证N||了H
识M
诉M|你T我J|不S
诊E
试M|下W打W发U机X试J的U格T看I过E|了E别W气C机W发S你R的R买F下P看H法S记T输S入S不O当R
诚G
话Q|要X就T买U实V里X想X算D会S费C写T你U|买Q开W过U再Q信R别R多F在F当T接F清G跟S了O听J
询U
该J| F晒D不T帮G买Q别T下X落E我F发T|了G不U我I下U吧K
语M|音N|不N错U
误R|触X Q发S点W会S|别U
说N|话B P必Y我E你C说X了H的Q着U一F他Q今R吧U声F过V不N谢F别T要O她U换V会T买L呢U行P没I错O|再X别T要Q买O等V了L写H已R好Q行V样V谢E不P信Q就I的P呢T消W玩O上F都E晚J听Q动V得H退U也H清D才S吗P数I旺G可S而R有J吧L价H是N少R现T能J书R多N
请K|你E客H别U E问Q教R写C|饭C吃D这O个F对G家F食J我L哈H下P你S
读D
课H||了E
谁M|的X买X写T傻U要W不F愿V把G发S那R|的U这U不E傻W么R先T单T要U买O谁J意U
谂T|住B谂V落U下Q清U紧S|不S一Q买Q呀Q
调O| I一U整U|下R了H一T
谈P| W
谓F| F
谢G|了A K你E侬D啦F过F龙U|哈C侬D你J啦E龙U谢G不S上F
谱O|吗S
豆I||了V
象M| C
豫P|的U了F|写F
買Q| Q了S咗O呢V|不R真W
費O|事R F
贞E
财E| F了S神D运I就H|就W了J
败M| T
账H|没E K了I对H再T用T你H上O结E清F吧E才V|算E不S的T没I一H才T这Y我I结G好E发J买S了K注F单R扣F晚D点H错E你H清J有P
货D| P|了E
贴N|错V士V|的S了G买T
贵M|到F过G了N|金F了S
费N|事U又G刚G|买S交H了J贵C的E再T落S
贺E
贼C
资P|料Q金T|不X你F再Q下S算S钱H发H
赊K
赌R|了W球G U钱U|输C钱Q不S
赔N|多T率O得I了O|少V单V多W不Q我N的U写G买H再R
赖K|账F F
赚E|点G|钱G就E
赛H|马E|看F
赞F| F
赢H|的A C咗O了Q钱F晒F点H一E|才Y就R再R次E少U啦E留C买N的J扣H抵G写R
走K|起A不B青E错R L了J佢U一E开G|了K步E写H一E不R开F
赶K|不V紧G到X着Q D得N在F|上T得X堵W在W嘛S吗U手T机Q单P的F不R就V车J电W发E没P一T再R点S路T收Q来K到R这Q时W
起L|算A打A结F价F了T买H都G来J飞F晚D多F|么Y多R不S没I买H等S吧S
趁I||买G
超M|过S时S额T限W了U市D支X|来V算R是S写S
越J||越J
跌B
跑I| C步C|了P天F的E去H买U腿G
跟O|你I Q了R啦U住D着P这U我K|跟W说L不L份V了L买I起H一L没V样J好J讲I对V气T友S聊H呢S板E上P抢C走G
路K|回F|不H你D了J个L好I
跳M|过Y舞F J
踢M|平G和F|了H
踩S|点E到T
蹦J
蹭C
身I|体E K|好G
躺H|着F
车I| K呢G牌C搭E被D换F票E发V|好E成F字C走G死H的S贵F还B号I我T啊G
转L| A你D了H头A账F发W不S错T咗H来T的O好G过J|的R别T不P再T字W人U上F俾E呀D下J写P天S收H注F他V一J数F才R发E我L去K了L喇G信G老S算R等S看J到F过O备F查J期S
轮O||了C我J
软M| E
轻K|时W
辈M|子E
辉F
辑V
输K|了G咗D光R赢C不W就E怕P O得I给E晒Q|算B啦F当A玩G哈E就G没H喊G老D发V你K裤C单U认D呀E喇I手U今S明D多R
辛K|苦K|了L啦F
辞M|职D
辣B
边L|个S度J一G写T有P|先X写V泊C位C钱V敢R一F这V㗎S我P别R要T多T不J咁Q的J起I雨E会Q才S食I
达M|先T啦E再S|买S哈S
迁H
过O|了R来G数A咗G的O时U点W过W O啊V去J几P一R节E完R没N年L瘾S金G伐E我R啦T买Q打R写R生J先S你O|去A再Q一J没H单R的T好G家L间S错D发F次R数G吧Q不P先O就S啊J点F手S买O个I日H想R还J写P记T着Q过I玩P
运E|气G I
近I|来F|呢F钱S忙I
返Q|工A屋B R呢E啲S出R乡F|喇G几F呀H俾F你G买U先T蚊V钱Q饭S企J给E
还L|在V有F没O能U你B收E差T E是K要J接A赶P好Q记E返H给T|想T改Z你F问Y不O帮E定P个I班B算P好P别R选U加W了O等Q我O单I封E一R它C买I呢I这H下J撤U多G记D信G完Q来K急V虑V注F商O跟S吗L睡I凑P犹R豫S俾F留S吧L够R量O收I子H快F事F起E他R钱N存T确R看N省Q少I住F换T再K那K小Q王G头Q婆S手W开G
这M|条Z张Z单Q种Y注Y个O样Q次D几G不W期I些J天B一I是K笔U边G回F点J就D组S两F口H手E场F事S会Q谁Q|吗V不R了R对X写I别U是R昨Z得T再I免Y掉T么P你P复Y赔U问W收R着R可S已T钱R人Q能I发O及V明X有O也D吧P给P定J中P上P删U顶Y嘛V样R子Q以T过O错H无R板X回O等V稳F整U记O月J手I改N消R参T式T想T题S注T至T经R边T呀T晚K打K结S废U要K撤O停O行Q啊Q几Q大R取Q啥R弟T张P省S差S吃T另H格T点N放S弃U超S群V教T旧Q如T准J价I今I什S工E饭F存T重O录R黄V机G婆E他Q哪V周U留P来O少N空P换P戏V还L用O班O赶Q例U合S事Q年I高V期J稿T好L试Q客I
进M|去Q来G|去T
远E
连M| D发V|食S得S都Q
迟M|到I了S|再U钱D咗E
迷M|糊U
迹H| E
追M| T一D
退T|了T休A掉U回U单U我R R款U烧H出R你S群G伍F|吧V了H的G下P买H回E谢Q事H天C吗T是F给U家E上I
送K|钱V了D来F|你S给W俾V来H不T一B
选Q|的A U一Y不V选R错R|个T了J它D好R你R
透E
逑V
递F
途G
逗N|你X|玩Q的V呢P
通P|知R入T F话F宵E|你U我C
逛G
速J
逸F| H
遇G
遍N| N
過J|咗B两P
道K| C吗W写S|不Q了P开P没Q
遛E|弯F
那N|单S张U就E注W条T天U边R么I H是T期Q再F班S|的P了O算S是U去W还F不O都S写Q给I人Q中T省U转D有S吗I吧N取U划S发S说U死D晚R看J消U信T年U号H出R他H才T
邪A
邻M|居K舍Q|了N的J买O也U
部M|车C
都J|系T是I要I未F押X来G说F发D打J没P记F U行T追T感E好F|我F买Q要V了K得P食R算U别S咗K用C啦O跟U去I份R羡T慕T好L中J有P财H谢H这G喇T查D上H
配P
酒G| C了D|好F你E开G了K的S
酬D
酸I| A
醉H
醒M|来H|了U不R再V下G说T
采E
里M|了E写W面R的O扣H给J发O|买Q人K错T给O你K对T着I不O点H别Q没P事O茶F行C扣J客F
重O|了Z来Z发W复S有D新O要D打T J算S报U|一P写S下Q算S报T给U买E来R了L是F
量M|一T P|了C再U下U说S量U的F
金J|额R L|我R再U改S了I买O你E着E下P手W打T等P到R
錢Q| D|哈G
錯M|啦D
针C
钉B
钓E|鱼A
钟K||了G
钢F|琴F
钥E|匙E
钱M|再U还Y过C退U你B也E收E已F晚G够D嘛W就Q才T不Q要T佬W啊Q在G给L留V落Z马G哈J写T先K玩Q省P未H少G任R打T等G得U花Q佢F被P去J没P刚E换G|写U就S咗B买Q你H不Q转G上G留W子U要H才V再R一F钱F的H定S撤S住V单Q出E了L里G过K说G事F存T心F会F付G咯T饭S放G在G小D年U好J人E手S送E孩S账Q漂T如U行I凑R急U取Q落P没P注U吗L弟E抽C找F话Q报R加V路J还R奶N消R啊Q让G底F经I欠F应T走S看J快I下P屉C
铁E| F
银M||撳E钱G
锅M
错P|了T人W过A咗Y号Z J单Y我C吧W不D名D哈G的Q期U就G咯V发T日Q哦E误S一S脱T金S地S数U钱F佢F喇Q群R|了P重T我F就D改T下V发Q这I给S吧E的L额S方S个P哈K子R不N呢G等Q哦F删T再T
锡F
锦M|鲤E
镜I| J
长I| B|的V
门M|口G J的P|我F写S没S号E着F
闪M||腰F
闫E
问Q|问V V下V一Y的Y这Y题G我P候B好E哈W价O他V就F为F能R|再Y价W写D这S了C好F先U少U说E能S是K下P的I婆R公U就G一J么I行V买K多S哪D什F还I哈G吧F不N单J怎K楚R大F为E句R
闲G|着D E|先H买U啊I
间M|到I了P|要U
闷I| F
闹M|钟D我I|的W
闺M||的I
队H| E
阮P|兜D|喔H无E啊E好J
防K
阳D|台E F|了F
阵M|再Q V|钱D
阻D|住C
陀E
陈M|太I那S|要H了O
降M|温F了H
限O||少V
院H| E|买Q没H
除R|非X了S|个U
险M||买U下S手T
陪M|跑H
隆D
随M|你V缘I|打Y买E一S玩H写T不R的J你U发U记W
隔M|天W篱N|买P再W咗Q说T要I群T嘅V下S也D舍Q落P单F邻Q
难G|选U得E受E L
雅F
雨C|天J了H停G啊G K|好K没F
雪C|了E
雯F
零L|钱D头B R|不E了J你F多T行I用G
雷D
雾B
霉D| G
霞E
霸E
青M| F
靓H|仔E不S|靓T
静M|音G
非M|要E|不G买G
靠J|它C你D谱Q买U不T|了J
面J|没E那Q都C是G的K这E有T发Q报V好G重R不P|都E了P我G条T些G吃D人C吧R掉U发Q啊G写L错S过H
鞋E| E
韩E
音I| H机O了E|听E别Y说T买S信U打H
页B
顶L|天W多Y|买V下S打R来P顶R多Q至R最Q少Q
顺J|便E利F延V|了U要H来F我N
须R
顾H|住E
预M|测V算G约V留S|了U一T
领M|奖W|我F的T
频J||的W
颗G
题M||写G
额P|不P度S够F打S|了P定Q下Q一U够Q
颠M||了S
风K|买X扇F吹F声V大G|不S再U都G先U大R
飞J|机B起E|了L
食F|咗D饱D飯F不F埋I堂G烟H|先I啦W呀F起F无F
飯F| G
餐G| F
餸A|先E
饭G|了F K吃E先E钱C未H呢L还E|伐G报N食T
饮C|茶F酒F|啦G先D茶H
饺F|子H
饼G| F
饿C| E亲F死F
馆M|子H
首D
香M| A港K|好D来D开Q到A的H不U
马G
驾H|照D
骂M|人E了I
验P
骑D
骗M|人O鬼U|的U
骨A|头F
高M|兴D铁F考C人P|买T了K的J
鬼P|咁C信T呀T|冻G
鱼G| A佬S|了G买S一G
鲜C
鲤D
鸡G|蛋G
鸭H
鹅E
鹊G
麦U
麻J|将L烦L|别T你G再E输I出W点E写J帮L先S晒F删W上J掉S退V
麼V
黎F
黐T|线U
黑I| E了I
鼠C
齐I|了C
龙E|哥U`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '第一次买|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|别给我删了|不撤单|不退单|老婆点头了|今晚的不是昨晚的|别不当真|不要弄混了|多了退我|香港顶住|改天再聊|撤了岗|别写错了|别记错了|别录错了|别报错了|别写多了|别打错了|别记错了哦|别搞错了|别下错了|金额别写错|金额写对|我再买|再买|再写|再下|还买|只买|只要|也买|那买|全部写|统统买|大胆买|的单|停收|确认|哎呀|等一下|等下|我想再买|写住先|给俺写|俺买|有人说不好 我偏买|澳的|先给我写 吧|最后再来|只管写|不动了|不加不减|不补了|你看一下|你看下|手头宽裕了|省吃俭用|没赶上公交|别光顾着玩|被交警拦了|笑死|有点晚了|随便写几个|乱买的|乱选的|有信心|有信心中|朋友推荐的|发现老婆藏钱|要是天天周末|婚礼取消|撤销处分|作废的发票|重新登录了|给我下了|录进去|收了吗|我就说嘛|聊两句|不买多了|收了吧|明白吗|有人没|群里不要刷屏|划拳输惨了|下周期末考|侬忙伐|中中中|得嘞|先帮我下了|上期的结了|结完再买|应该赶得上|压哨|输了不玩了|等下再说话|这群不让发链接|手慢无|群主出来|别 我|我系废柴嚟㗎啦|我手机不行|我不是故意的|明天晴天|你说巧不巧|你说人活着为了啥|跑得了和尚跑不了庙|不得了|可以可以|是是是|老板等等我|不上不下|不敢当|不解释|不可思议|不舍得|不谈钱|不要怂|没胆量|老板不给批假|吹牛不上税|换个姿势|闭嘴吧乌鸦嘴|别乌鸦嘴|别嫉妒|别传出去|别逗|别停|别动手|老公答应了的|银行卡转行不行|不要写串行了|务必登记|没有要改的|周公给的提示|别不写啊|花呗能付不|庄家笑得合不拢嘴|用的是手写输入|手套没摘 戳不准|过下瘾啫|别同人讲|以后多联系|歇歇老板|再吗|晚按|晒的萝卜干你要不要|下次再扯|我负责出钱你负责写|不许说乌鸦嘴的话|我像剧里的赌神吗|你那字跟鬼画符似的|免回复|毋通袂记得|闪了闪了|隔壁搬来个吹唢呐的|那个吵人的群我删了|同一个梦做两回 神了|最终版 写|谂掂咗 落啦|想好咯 写嘛|随手翻书翻出来的|消遣消遣|各买|分别买|金额|金额是|请记录|计划下|我只要|这期跟|这一期再写|做梦梦出来的|超市打折不买亏了|螃蟹买贵了|等拿药|下车了|昨天要是买了就发了|情人节花太贵没买|不敢跟老婆顶嘴|说不买又买了|要了要了|还是没戒掉|没敢买多|不知道能不能中|不管了干了再说|别手抖写错了|玄机诗看不懂瞎猜|抓阄抓到的|朋友圈别乱发我的单|供完财神才敢买|不买对不起这个梦|不虚|别扯犊子快写|不添了够了|别写太草|别算错总数|庄家心情怎么样|看准了再动笔别写歪|测了字说能中|犹豫就会败北|重在参与|误打误撞想出来的|忽悠我昨天没开|拒绝内耗先买再说|不是误发真要买|不测试了正式下单|毋免烦恼钱的代志|莽一波|不玩大的|别给我弄错了|别改我的价|别给我抹零|下注了|发出去就不改|这个不错买了|只要这个|这单必中|昨天的教训记住了|发誓这是最后一次|这单写完你再停|吸收昨天的教训|早知道昨天也买|想买就买不纠结|把昨天输的记忆删掉|被拉黑删除的是我同事不是我哈哈|绝不撤单|再试最后一期|昨天的不算写今天这单|这么好的号能不买吗|试试这个旺不旺买了|后撤一步海阔天空|观音庙抽签抽到的|用儿子手机发的|试一试|试试手|现在买来得及吗|来不来得及写|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|网上看的|这期的|当天的|等下还要再买|这单另算|换种买法|这单要|心一横 买了|别让我白买啊|初心不改|口诀推出来的|赢了先别给我 留着买|回本就不玩了|中这单就退出江湖|取号机吐出来的|耍耍而已|心里踏实了|别人都不买 我买|按计划买|为公益做贡献|别家不买 就在你这买|谁说买不起 写|麻烦截图留底|过秤呢|不要骗我哦|發達啦今次|休息间隙发的|加班写讲话稿|别留纸条|这波不亏|不要给我发截图|叫你写你就写|你再写错试试|敢玩敢认|去澳洲了|八卦一下|号码期|人家|引用|截至|付款方式|只写|分别写|客人买|朋友买|全写|封了吗|封盘了吗|别写错了|收吗|等下过来|别写错了|这钱先挂着|稿子黄了重写|坚决打|今晚买哪个好|打成|踢成|手 一份|手 一份|今晚母汤不記得寫佢|暂时别写错啦|别记错啦|麻烦别打错|求下你母汤記錯喔|师傅母汤喊|老板仲收不收|卖菜他买|家姐想買|佢想买|我同事下|我也落咗|我自己買了|我买了|我下了 記一下|我先落咗|曾记|曹记|别記'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '刚开始想买|都在买|贵了点|赢了钱|赢了|输了|中了|没中|输入法联想出来的|还缺一个|今晚看戏|任你发挥 随便换|加点|加多一点|停|我再斟酌斟酌|不好说|好纠结|有点虚|有点慌|怕输|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|心里不安|心虚|有点贵|难取舍|给我五分钟|老澳几点开|新澳还是老澳|稳吗|玩笑|昨晚|我想调低|我先下车|不趟这浑水|没胆子|怯场了|认怂|我爸会来报|我妈会打给你|今晚什么好|今晚啥好|写几注好|没头绪|没方向|没思路|有希望吗|怪怪的|弄混了|分不清了|全改了|降一点|研究一下|研究研究|猜猜看|猜一个|愚人节快乐|开奖结果|看老婆脸色|少买一点|先撤了|数对了没|先过个目|先给你过目|再研究研究|再联系|行不行老板|对吧老板|你写清楚点|金额没写吧|别跟我|得未|好多钱|别|别|撤|退|写错行|算错总数|记个号|不|别|错|等|删|改|不包括最后一个|收够了|晚了两分钟|没成功|封了|封盘啦|刚封盘|刚封|盘封了|截止了|只写鸡|只要这个平特|排队等位|先走流程|钱不够等发工资|标记一下|初选的|给指条路|怎么办好|要不要试试|打样|写法如下|反面教材|合伙的还没表态|我把两个人的弄混了|别弄了|得我爸签字才行|我列个表自己比较比较|你这上限低 我另找人|贪多嚼不烂 我筛一筛|刚输完 心痛 取消|不药了|别些了|bie xie|别xie了|加错微信了 你是谁|摘自别的群|这是我跟他吵架的证据|帮我配一配|蓝牙键盘试打|截图没截全|刚发的缺东西|构思中|八成会变|有人先帮我办妥 你省心了|属相犯太岁 这期避一避|新单马上发 替换这个|用后面的代替|侬帮我拣好伐|在车上睡着压到手机了|累了 不玩|良心不安|女儿拿我手机学数数|真不好意思老是变来变去|拜托帮我拦下来|别写我名下|今天还有位置吗|没准还要加|昨天输惨了 今天不来了|不是很有信心|感觉不会出|再给我点时间|不知道今晚买什么|写的时候叫我一声|写多了|一百还是两百|同上|跟上次一样|赔钱给我|结果呢|我哥买的|朋友想买|我朋友买的|还是|或|不包括|对吧|少|屁股坐到手机了|醉话|账上有了|仲收不收单|搞错哒|别认真|工作群的东西串过来了|手上有油点歪了|相亲对象那发错了哈哈|老婆大人一票否决|金盆洗手了|你那早有一份|找小周去|请转小周|封盘了没报上|酒后乱下单求放过|考考你|今天先休战|再斟酌斟酌|买的人跑了没人付钱|熊孩子干的|晒单|往期单据|房东催租撤单|老婆投反对票|另请高明|请直接丢垃圾桶|帮我儿子补数学出的题|刚发出去就想抽自己|我家那口子直摇头|黄了|泡汤了|财政部长不批|厕所门上看到的 哈哈|工友炫耀的 馋死我了|个仔玩我部机|仲要执|同班兄弟倾紧|按呢写着无|咱再斟酌|没合计明白呢|早都整完了|鸽了|鸽了鸽了 下周见|我鸽了 别怪我|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|加购物车 没付款那种|mark 有空研究|码住 回头研究|码住慢慢看|定时发送忘关了|回忆杀|上过车了|小美负责这个|请客人回复是或否|昨晚开出来的赢家 恭喜|不下单就聊聊|改期了|写出来让你检查的|买错了|对账单|试写单|单转老李|收吗老板|试算多少钱|转老张|转帖|我再研究研究|我自己写好了|在哪买|在哪下|时机未到|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|给我删了|红字冲掉|冒想好|解约解约|退款 打扰了|说相声的段子里的|运营发的 不是我本人|拖码写上|买波色|头数也来|全中也写上|正特也要|平特也要|买大小|买单双|包尾也来|换|问|想|未|别|剔|除|减|没|别|别|假|悔|慢|暂|待|消|试|帮退一下|去了吧|范本|搞错|记错|算错|昨天要|早上买|没那么多本钱|剁手了|他买我也买|上下|大约|我老王也要|我弟也要|一起分|四个人凑的平分|喝多了|吗|么|香刚|没错吗|没问题吗|上次的 转了吗|两人|各人|老公一人|吹个牛|意淫一下|我爸骂我|不看好|没灵感|过|以后别找我|有搞头没|万一下雨|包黑单|心疼钱|听人劝吃饱饭|手痒|要买会找你的|五毛钱都没了|玩不动了|今晚缺席|今晚请假|没戏|没意思|不想动钱|不想输了|输麻了|回本就不玩|血亏|玄乎|头脑发热|转载|见款下单|卡冻结了|余额不足|付不了|老婆查手机|我爱人查手机|查我手机|查岗了|被抓到了|露馅了|打断我的腿|家里知道了要骂|我妈住院了|肠子都悔青了|再望望|斟酌一下|输清光|输到贴地|我妈平时|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|刚好关门了 开会耽误了|又晚了 睡过头了|都剪掉了|给我注销了|都刮掉了|帮我抬走|休想我买|没门|没门儿|没戏了|不掺和|算卵了|这期休息|告辞|跑路了|闪了|我闪|心凉了|死心了|不可|白忙活|没影的事|下一位|钱转你了 昨天的|别算我了|拜托免报喇|麻烦母汤登記喇|老板母汤搞喔|唉扔錢落海啦|你烧钱吗|你中条毛|咁邊會中|边会中啊|咁邊會中啦|你邊會中|試下部电話|打错|試下部电話啦|中不中|不该中不中|老板说起耍的呗|老板耍不起嘛|直播间说买|电视話实中 騙人的|邻居头先发|老板娘唱|佢刚才发|陈伯介绍的|师傅介绍的|她想买的|他介绍的|老板介绍的'
