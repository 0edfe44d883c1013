// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` K|等Q今I忘W老J一H买H就G帮I在F退R再I撤S我L中P试S昨N小J改P转Q漏V写I取T待V假U删Q要P不L教T路E跟I把U测U已Q照G钱K能R跑D前R你N样Y哈K超T请J太T练W减T别L换O来I趁C那I食C作R怎T单J确E少P踩A对J哪S安C迟X做R零C价R给J坐G最J串X只Q输J划T上N有O也H听N热J如P玩I暂P替F停Q选W纯V得R收K推V哦D想N天K忙H重N赚C谁O旧Q未U莫O每G误R然B账G接H去O祝G回K拉S马H多N骗U饭G必D孩I腰F点S绝D抢B电H封R原U整I错N当P讲S主G牛E咋R备O放Q咪V合J问N希B期E见Q落J兄F搁U查H借I晚P吹V勿O怕N美C气O纠Q记L半R脑T她L大K火J俺J才F图I补H下L让P举U口R第K清Q沾F慢Q木E可O字L晓C雨H同O贵U醒J刚L出K限W示R按K特G挑T过P快K追H赌F各F月J剔U算O仅T饿K冰G拜I油G调R余G注H阿K门G菜H知C冲G拿K代E累J支H明K关O佛F烦H爱F搏E结K话F身D扯U闭D灯G干G更S抹S登E心N找P总L年L挂N妥D畀F除R搭H行K白P存Q完L懂E碰I婚E共F嘴P耍H服J爬H脚E突W传T文I成G嗓G凭G格N很D包J越H奖G苦H祖D模P靓G嘿H纸T困H高K条G运P姐K便R覅U喂F绿F梦N肯G犹P摸E激H旺H占U守J贼H保O缓R双J订F若U速C家L搞L许G撕T啥S忽N轮H以J穷L菩F类S拍J悔T衣H交J澳J导I凑K比I外L女L车K仔G手N晕I甲F楼P偷F鱼H劳KcX或T非I甭Q春J留P切E分J微L瓜F怂S扫H勾U相H免K闹S体I彩K肖F翻N站H粘S的I么F板F佢R预Q端E哇G涂U陪H谢O计N还N您L嗯GoI硬F急K步E会P容R博H羊G酒P屏L三P嗨F瞎K该K忍S刹S历S吉F汗E男G砍P网L星H地K舅F海J五L报J戒P背H歇O被N灵S求O稍K张H锅H紧H归W净S蒙F尚T利G驾F吓O货J活E
aQ
eM||已S
hI
kJ
mM|oE
oM|kL|不R
pP
qD
sM| F
vD
wK
yK
㗎Q| O喇T
一L|单D起G期S半Q回E直F把H天G个N点O遍R圈D杯E下L手F大E早Q路D辈F O缓R样J身F切F次K搏E注Q定J块G夜F宿H顿I分D条N份O共J件G年G整E|等T就Q先V说U一H不Q了P去W要Q再P行R下P算K吗D重O掉V好P想P你N我O昨U撤T吃H谢D午E来K还R它F眼F删T人J单Q开I结F的K买L清G话Q年G转I新U错Q梦E儿H完G通J车G回Q漏J喝H定K今R也E过J大I报G写L在J为I是T拜F没O发P帮P都L
万M||漏G呢D就T这U
丈M||来I
三J|注C缺B|也V
上M| I好E个T面R一S去S班H回R的R吧C学D有R我H这H期N次L吃E不G周Q抄R说Q转H封F看R再Q那S别F号E线G给J都H|的Q差A单Q那Q买Q写R次F谢C重R上J月R行G到S呢D完E有Q气F掉P说H你L还H不N过Q心E张S今F复S转I要O条S是Q也E赢G退R去S样O用I都F报P数P别O老J事D着R撤Q定V错I走G工H收P扣H先H得J才Q又H算K请F剩G亏G拜T听E场H晚G喜G它G发L后G真I吃O死K悔H学I交F下J记P找R奖J抵H喝H输J认Q废O欠H天K很F惨I
下N|期Z面C班D过X雨G了R不T次Q先X的Q单J回U转F别U昨X去E雪G吗Q账D数C棋E行U说U对Q发S车T下Q午L线F价S收G金S厨G楼G赔R来K|再S吧W买P定R先R来P的N写Q给I期R对S等Q单I子G发I才X这Q不N你O雨D转H月Q别Q收S面F条P想W那P小C重S天O撤R在Q退U是O赶F老K上R路F真L停G雪H谢F确R新N查T讲R带H过N玩P前T系S手Q信G能U空H要J落T点J跟Q哈R头F
不O|买Z要S是T对W收Z错A下V写T算T多C中F改A说B怕A来V准S跟V撤A一T让S作U同W用K管B变A给T定T玩R够Q会G确Q住F P赌X退C理B到I听B接W差C宜U取A必W服F清O见E太R起L停C动G赖C知P掉A信K聊D整S完E报T容E放F睡F好O如F进W成P碰V划Q欠F少H等C后E及P重D讲D上P敢P了N拖D参T稳S回I小T贪D换I肯P犹F值S凑W反E还F爱O休B热G加R安W问H真S录U行N晚E做Q入T冷F|了Q要T这Q看E买Q就J回F算T字A错G多F今U话E下R定U又E问F数U消D忘E撤U笑B是K个O喝E再H复B悔A它B上H漏D昨D吗E给Q人G啦T班F吧J急F报R去Q收T以U注W少H改H价E晚J家J点R路F能F思K取S酒F也S过I试B易E的L扰A来L戒C全V直H不L呢R先Q机G还P认G紧F管R得P录V新P大F电J催C熬G重K快F掉O用E走F都P打K怕H婆I网D命E写O转I登V告E夜I记Q他I换J外E音H雨J中G啊O封F劲R明J咯U着K己K输H零E在J赶E床F娃E辣F哈K里G样J自J开J久G火H诉E吵G小H等O板P梦G睡K财F早F哒S脸E天L带G测E条S偷H减J提G怪H敢U洗E使E花C豫H赌J次J哭G热S楚R邪E运E啥S误E找L出L请I听K释I金Q遍S担F黑I证S干E房F知H混E
与E
丑D| G
专E
且T
世E
业D| G的H
丢M|了J
两M|组B单H个Q注E次O句F|一P再S人F不P等T选Q要U
个M|吗U要X先T位X样W价S好P怎S意S就T L零T的S字F电F数R能R大H作T赔T换S也F已Q中V记V错R是P心G格S买Q一E单K菜G热E我I手H头G玩P地J朋G旧O算U来R多Q都H|等S再U要R么X不P掉T写R算S买I吗S是T对W记S好R意S都F我N问R出S方Q情D头J式S的L子O认U人G去Q见S怎T吧Q重S选R还G给O呢R报J废S额S上J价T期R法N下N留Q来P试H你N息G复P挑T行P利F准O
中K|就E没T的O了L一H奖I也R我I秋K|你H单V了J我I少T气D写T喝H多S有S的J看U就J叫F好I哈C这R回H次H买O老F收F别J呢I婆G大J客F要P算G着F消S下O说R玩H都K没P分I家G群E奖H才P赔R续I开G声J给K退E继H那Q中O请L车F理F里H休H
串R|了V|了P
临M||变U
为Q|准T什G|不S我T么E
主M|意R|了S买P的P单T
举O|例T个S|子S例R
久A|没C了D|了G中J下I
么N|买U晚B写R算S赔T看T大R还H下V早G报T冷G么F个S没Q整R|没G么E行R吗J说T法U能G买H的N敢T算T收R是F
义F
之L|前N|我X过S
乐L
也M|想B来S许V在F是F给F认F行S|一G个J我J下E你G试D买J点P来D了K
习K|惯B|了F
乡H| F
书J||的J
买N|了T过Z点B P个A不P码B吗S它H这L的K着C没Q房F定D少G啊T啥U啦U多L上E买D车E喇S什S贵H|吗Y好V点F再S算V行V单F中R么S去H几G看T玩F个N是S下R票E你P问I先O多L划R开G鞋D注F说R成S别Q呢T份T次E怕V冇R后I气Q嘛V输X定W掉S给S发I想J起P以Q心G耍G够H悔H太R真P没N安K一L他P赢S还N傻U翻U子H手H干Q
乱T|发S按P F跳V点U打T买F了S|的Q理S重R
了L|再T就F个G吧R没Q撤X我J好F N啊D半F大D你G退T乱V才Q下H刚D回D开E要H点H的O嘛U取U钱O也G来I老I喊F删R气E字F直F去G写K几P三I打L别O新F哈K给I单U十I换F高F收R靠I买L两P请K在I跟H分H是P封F带J呀R五F上I先I定I多N真H发Q|别V要V不Q等S再S是T单Q上F重Q写P着H年C买O撤R的K掉U退T没P班D天J睡E车J谢T大F来J好J算P客E事G哭D信I喝H兴E下O了O包J全R个N又F样I今Q月G号Q晚I情H字K房F吃J服H整V午E心K给O子L想I账G留I补R加R花E家H点L声H哈J停S以F当R头K看J删T减T喜H气N接I可F里F麻F茶I时H白S照I洗D板L工E多P说L中J吧L圈G交H衣I松F题I聊F死H电G次P遍N思P早R路I会I锅H认J错Q有O果F安F醒H用J走G敢S先L钱P手K费I球D开J酒G微E太F取J票E请Q啥T清N冲U图H他P宿G百F笑G免S能I被G结J疼J进R成Q回K作S数N换I意I门I尬H帮Q卖H理O才K笔F告H斤I么N休F注Q解G码J核Q废R现L霉H们H箱J莫O划R跑G啊R对J行O存G
争M|气F
事J| K的H就E干J|了Q单H不O点F
二L|个S胎F|一U要Q
于E| H|了F
亏I|不T你G了E|买T
些N| J|不R
交M|给Q|去V了N买S别S来H
亮G| G了I|了H
亲F| I|的G
人L| H家U买T了O吗C退X写R品B跟V这Q下R太G在I哋T发R好F呢F收R没L不P讲K|了S好H看U我K再T没S气C的P改U买N你P是Q单N回T点E要I价T这N掉Q悔U退R嘅T样Q停S意Q让R吗K消S么P他T听R难G慢I酒I快V短G就P
什M||好S写G意U
仅U|供R
今K|天K晚L期G年H|不S了Q单B的H几D点H中E再I个I这I手T早G运F睡G它C气K开P事E没Q停W唔V是K在G玩S免U写K必G冷F什V家L天Q忙G门F多K看Q一P些D大H钱Q高F休R换G特G得H啥V请G明S客R报F生I才T等F吧S晚H算S战W翻B旺E收Q还N要Q样G走H么P赌U戒T能N别Q吗Q重F加J实G
介I|绍E意E
从M|来I|扣F账H回H到G没H
仔K|细C E|点G
他M|写R买G自V要K I也G回R在H|不T买R再S的P要K话T了Q说Q个S这T钱Q单V就U问R报R别N我J多T改R先S等Q才U没R认O
付G| D宝D钱S过D了H|写V了G你F少D算V钱Q
代J
以M|下E后N这S不T少Q前N改T|买X吗R为T准T我G的S再U个G老T发R条R就G都J
们J| E买U都H|不S
仲M|未U|唔U
件O|衣G|服G发R
价Q| P钱P了I格S|错U谈S别P下I吗R了I
份P|就R O|写Q别S行S下R要P
企M| E
伍F
伐T| P
休J|息J了G F
伙O||了R不V
会L|不Y买V议F发E再Q转I员H叫G太S儿J一J这P取G|的F了G会U钱B不U吗U到H买R错U账E打E去H说U奖E定Q话F字H没S转F点G消E发O给Q太P多Q看G别P
伞D| G
伤C
估V
伴M||的H
位N||了I
住M| Q了H|不T别U写S单U住U报R
佑D| F我H
体J| G好H
余J|额F的V|写R扣H
佛M|系G
作Q|废Q数S业G罢U H剧S|了K呢G哈S
你L|看T了F J好B说P那G帮R写P觉U钱D忙F核V先Q在J确W不H慢F多D发J一I真G收R意V转H准V人G敢T家I答Q吃G定S的K给R带G太E等N参R信S话U懂C算I对T没S睡F手H们O感S也H就H留J可K呢S吧H随U听P喇D放H去G接T替T过S几G妈J记P|买R好H不K没J这P饭B钱F就Q定U写O单R算S了J错J过O里G给Q快I个O大G真H上Q主V天H还G接T下L家L选T完F息G心H发O忘I次J本G话K楚S多N价U慢G一K那L我N子P字F么N道D气K急G报Q找U谱D放J先P友G看L呢P实H睡G跟T喜G经S额U班G够E他Q懂I知E哪J觉S参Q音I老P菜G孩I合Q见N包F人K便T登T傻H当R最E水G跑H雨H啦Q忙K累F啊K娃H妈D笑I板R财I的L店G几Q边N近E生H吗L茶N醒G目T吃L高F试H烟I喝H瘦H查R空Q对K款F
佢S||先Q
佬F
使M|写V D
例S|子W|你S
供M||考Q
侬H|好D
便K|宜R买G帮F发R问R I打R|就U说S不R写T再T几I个K
保K|佑D留V证Q重G险E|一E
信K| R号I得E你E心U用J转H给E我K它F一E|一I有C我Q的P回E中E先T
俩J
修H|好D改W I车L
俺L|也E不R来E|了S说T不U要U问U写R来H上H
倍U| Z儿C
倒M|霉F垃G吧Q|圾F
候M| R一G通S
借H|到V不R|还E钱P的G到T
值M|班G|买R
倾M| E
假M|了B设W如O单W装S|买T了F写T班G别T就Q这R个I不F一I
偏E
做M|饭F个T不U人E的H|的I好I了G子S记S
停P|电F一V T水C不C手V车G了O买T停T写U下P好F|来H买H的D停Q别S期S发H上G天Q下H好G家G一G
健B|身D
偷I|偷K发F
催F|你E H|了H
傻M| I
像L|这V少U|了R写S样S过U个R对T
儿L|再U子K|了Q再T得E写S这R别R高F考H你Q说H单S没S帮G要Q让U会F乱R好I选E的N送F大E喝G看P
元I
充M|电H了H|器H
先O|别Z不Z停Z问Z看X等Z R写D放V去D留W这B发G买G欠F帮I报H算V空Z给I赊C把G压T忙E来C下F莫S垫E上D讲W搁T收G谢F占S好T核T甭S存N开E对S确R睡I录E试U想T缓R告S退T落T说P|了F不T要V个H上G的H价W下P说G样D算R着P写N看Q清V单I定S等R记O没U急P去J楚R动U登Q给I落U起V报P么G忙R放X里S认T好P天P停Q车T对R为C金T行H打Q数S吧J诉S钱O些G笔P就O眼T虑T录Q过I一N听S呢G再L声J到H账K昨R赔S底Q少O碗E玩U先G额T晚P交Q期S
光J|了Q G|买S不R
免M|了Z写W H买U|免V啦R
兑W
兜R
入M||来S
全L|部G P靠H家I|这F单F重U等U的E个F了L
八M|成U
公J|交H说J的G司J|的F了J先Q人I他R又F说Q别Q报R不N
共M|多H单F
关M|照G系J机H了S门L
兴O| A
其I|中U他G|不V要X一T个T了F
典E
养H|生I
内H|存B
冇M| E话U写U买S讲S问E|你F
再P|定Z看Z说S下U写Q不E决S来H等W聊A想V讲W确R转C输C核R见F发P加H选X补D议U考Y买P要D告Q琢U也S帮I过G商R挑U落T谈S追H通T玩P押I斟S|定U了F下P个G吧V认S遍U你Q就I对U两F等R想T问W写I诉Q的J注F说V中K虑T些G也G磨T多J组G量U选R我N准S饭G号V这P话G急T睡G算R别I他R要L吃H今U错E盘G您T老I知R面J行F
冒N|了E得I D好G险U|没F
写N|了X P吧C过T上I不U的R完E法Y漏E重U低B吗V好K没U到R给W啊T先U之V反U少D单J对H字H我K咗S下H行U两J喇S就L你K得J快G呀T个L今H哪T仔H工G点T咯S|没W了P单F这F不Q字D等V下G写P算U吗S玩Y你N回C的P发J心H哦F着R重R哈J前R得Q未U次S半T懂U么R子N号T告H才Q㗎U完F改T封G说Q什U过Q打G样S那R有N我N就J份T名J还Q要P掉R啊P期Q给K咗R图F买S清L家Q些H听U面I莫I条I诉K啥P来O确G例R丑J哪S信K哒S当Q睡G
军C
农D
冤D
冬F
冰E||了K
冲M|动V冲F|了P
决T||了D不N
况T| S
冷G|静W G|下S
冻I|结S|了I
净P
准M|了D P信T买V话U我T|买Q个U了H出G
凉E| F
减P|肥B点V一S半U掉S P|个T点T半S
凑K|的A够V不W齐P个F|齐X再S写T了P的E凑T
几O|块V多U天R折V倍T点K注S|再U没J了H要T不O好P点U先R中D行Q的N吗T上G别Q
凭M|感F|觉F写R
出M|门J吗U粮F|买R再Q没E单Q给R个T看Q要R
刀K
分I| G开F你F了E析V|不U了Q发H写J
切K
划P|掉W算S了T脱T|不T这T吧Q
列R
刚I|从E才K下H回F醒D那U看I出D到G写T睡D洗F忙E上F没F把D发Q说T换H|过R完K了P工G的P我T就W写R车F错P报Q婆G到K去I算T信F睡F家F会F见L忙J把E香G息G还H买S地G样R机H吧R数R这K出K一I单J重P撤T
初Q|步U|再T这R
删R| Z掉O了N一R我D的T|吧U个V没T好F买H这Q
利H|息D R
别N|写X忘A记V漏A家X笑A嫌G下S算U重T人O管V理S不A动U录T收W让D入W买S报U登V信T介C听S当P交U少B睡F忙W给P乱D把D帮V整R个V封E等G关C看K走D处T急Q停C喝I错J怕F客J劝F催H熬I跑G取F见G太H改D送H字E声G老H吵F犹G开G磨E装I R照T问J|错A的Q了K上T单S就C漏A这P记R太A进X弃B哈F去S少D账U个Q真O气C婆I老I人G买O笑C不I好E意D下O睡F玩C给H开G到D忘C混C你I消E一I盘C输C手G用T看I撤C心F会J两S豫F都I夜H交S它S本T庄T图J诉F话K遍O转R啊L改G行G中I家G丢D张G路J定R班F差F慢F得H吧Q门D先J重R呢Q已T喝Q当G烟I样H哥G经U再L说K怪H是J见F昨H里G为F们E数J
到J|家D了J回B没E半F明V的R钱R L吗E头D不F位G时P点E手R发U请E吧F吐F底K你J傻G一L|再Z天U写P吗F软F的S夜E不P才Q期T要T回G在J点H钱F心F机V单Q是R候S车F去S发O个K算R人F谢B定Q真G间F面R头H先P认S上L还R声L里T开G客G家P转L次S
制Q||了S
刷I
刹U|车S
刺F
刻C
前O|天V的T任E先T就R|我R个H买R单P是T上H张U没H那N条R的N问R下U账I转F话V
剔U
剧G
剩J|多G的H|少F
剪J||发E
副G
力E|气I
劝M||了R买I不Q
办M|法I事H S
功K
加I|班J油F点T倍T的E你D上H这E了R|的J单I买U了P再T不R点U一Q
务M||了H
动M|了I|发R单R被J错T
努M|力F
劲G
劳K| F
势M| R
勾O
勿U|写W要P买V重S录R算T|了T
包K| I发H再U|了J不Q你K买S
化C
北E
匙E||了G
医J|院C|我L
十G|年H|了F
千E||了F漏G
午K|好E F|了S过R来J
半M| T夜C天C就V截R年H个J段V|没Q的I别Q
单N|先V撤U位D退S你S啦D已T吗V怎U子P来D身E别R写G重S还S免U中S车H L给K要I买E有R取R号F等Q作S谁Q结T输V明R就P看G昨S差T了O归U手G|要U了Q钱W我I别P错T没P么V这G先S买V接U的K消Q那X价T人O算H天H是I废V你L上K吗P有U不L看K问S在Q谁P等Q哥S停G重L苦G李U掉Q弟S家Q期P像R下P多P还R昨S明K败U
卖M| Q不G|买V的G了J没C来I再S
南F
博E|一G
占U|个T着T
卡I|点C J|复V买S
卦R|了T S
卷F
卸G
厂M|里F
历M|了V史T|了H
厉E
压N|着V一U|了K
厕J
原O||买T不Q
厨J
去J|掉Y了I年W接E的W看D别V钓F忙E哪G拿H睡I不H医I澳D打G旅J|玩C你I写S不O等S孩I家T发H了K人E鱼G别Q再Q买U的Q单O一P儿F去J澡G游J今S店F
参U|考X谋T
又G|来A是C没E发W加F不P买E被D涨H要G输Q怕S说S|了K要P中K来J不O敢W想R一P意S
叉V
及M|就V了H写T不T|别S
友M|问V D来E也F想T写J劝W回T|不T点D的Q问V了P手T机T好G单I来S买I给T再R天R没O
反Q|了S悔O正H|了Q写E
发M|错Z财A的Q过X我E给P出S个E票A送S话U岔V着V烧K单E重T群H工L早T晚D红K型F达G呆E图G串V|的U这U了P不O对V子W单H一P理T人P玩U遍U样W你O就L次P包J错T写K两U等P财C撤T心L买O算S结F别N老P例R删P慢E问S才R管T过T个N旧R当Q份J还K图H今F来L
取N|消R|了H吧T消S取U钱F家G的H机F
受G| E累G
变M|卦X天G|写I
口N|了S水G气F嗨T罩E一S袋Q|又G开H
古S
另M|外G一T|个R单F的U再F家V
只M|是X算U买H打R下U能F看S写P|一W面X这B前W的U问S第V两W个P半S聊T后Q单H下S别S那R试S
叫M|你R我J|的E你E别Q就H不W一R单S
可I|能P不R以O别I|了F吗Q买P要R等S这U给I我I的F不P会S下P忘F换S没V就T个T写I
台L|风H词W|了J
史Q
叶H
号K| N发E的Q还T了L差I不H要P|发U要Y对U写Q了O再V定U别R改Q样R不O重R刚F等R
司J
吂R
吃G|了G撑H过C饭Q点E啥D完R辣F饱H的G不P药I早I得T K|没F吗H了K面H不P呢E有H么I这P嘛H写Q
各M||好E
合K|适W同E|人V合V下H再R计T就R你S个R跑X
吉I| G
同N|一Z意Q学D行W样S|了K就R再U说Q问Q也F
名H| C字K|就P的T
后P|再S天S V面P|要W的S定U写P了P不O死G发R天H买P记U掉T
吐I
吓O|死H|的W
吗P| Q这S|了J写H个Q板P
否X
吧N|不S哈F|哈E不O钱Q我O了R
听N|我T听Z见E P到J人N他I的Q错R|先W不S说Q吗I下T再S没F了I老Q就L的O话I知U讲R点F别P嘅U排U发H
吱F
吵I|死D I|了J我F
吹M|的W|不J买P
呀K| I|错T
告M||你V不Q我J写O
呗G| K
员M| G|我R了I
呢N| J张T啲D别U种S单V|了H上H别S手F买S唔R日Q是S无V真Q㗎S要R
周O|的X买V P|再U了E的R
味A| G道J
呵G| G
呷D
呼C|噜H
命H|的K|不V说K的J
咁M|多A样T写T买U|得U
咋R| T个U算T|呢G不I
和M| F|一U
咗N|佢X Q成C|唔Y好P我G买U喇H啦I先R
咧S
咨T|询T
咩M| R
咪R|住R|我S
咬G
咯M| K|不U
咱H
咳D
咸C
哄M||的T
哇F
哈M| J哈I再P|不R哈I买T是Q说P
哋T
响H| I
哎J||了Q错S发T
哑H|了I
哒M| P
哥J| G在G的F帮H|好E一E
哦J
哪O|个W E里L买Q玩I|好O写S不H
哭D| D|了R
唔R|要Y买Z该B啱U落W系R算U收R好Q使H玩U|喇R买V落T住Q呢U唔S晒D好U意I咗F你R思H钱G等S
唬S||的S
唱C||了H
商Q|量R|了E再R下U
啊L| J|了T天G
啥L|时H意T好S|候H思T的F
啦L| L|唔R好T
啰G|嗦G
啱R| R啱E唔R
啲M|先T
喂E| G
善H
喇O| O
喊M|我L I你S|写Q莫T
喘H||气H
喜E|欢H气F L事E|个J
喝G|了B酒H F口F完P一H|的V发W了O杯G水G清E算R就H点I茶G不Q呢E定Q看F汤G
單T
喷D
喽F| F
嗓G|子F|了H哑H
嗦H
嗰S|张W
嘅T||下R
嘎I|嘎D
嘛M||我O
嘞I
嘴M|里H
嘿G| G嘿H
噢G| E
器M||了E
噶R
嚟I| F
四M| D
回M|家C个A P本E你Q话S老H再S事U的T去P不J一G头O|再U定U别P下E说R家F行I一J钱F的K了K转F好G当S单R才T没K就L我K这Q子P手G呢G真G
困J| E死G
图L|个F片G看E|的E乐H就G单S
圆F| H
圈M| D
土M|地F
在L|家C吗A G忙F想T买S开G别O吃G考R不K改Q上G|呢H下R买Q班G的S在I定V别P过S空F口F吗J快F门F车I虑R单N账Q这N了N会K里L队J一H信K再U太E上L问S边G
地J| D里H址F方P|去G上G要S
场M| G再S舞I|写R
圾M| G
址F
坏F|了G|了K
坐G| G
坑M|我F
坚M|持D
型E
垫C|着G
埋I||先S
城G
堵F|车K在G F|上G了L
填O
墨F
壁M|店S群U|头F
壮G
声J|音J张F|了J
壳M|子T|的T
处M|理S|了S
备Q|注H忘X份V用V选V下T|的R用R下N我F了I
复P|了X制R L你U盘T|了R
外G|卖G再F G婆E地R|了K发R一G
多L|少T H个C发V谢E了K转E买F余V年F说F一H打U钱R穿F给H亏F关H收T|一U转G买R退F先P写Q点P要T减V你J再Q我L想T子I注U掉O用I合P适Q都G能V吃G不J当G家G零R等R好O起S还P照H少H慢J单O心H问P板F思F了N怕G谢G声D
夜J| E了G宵E|得E了P来I子H
够K|就T P人T|写V买U算R我F不Q了I吧T
大K|家P K概T吉E点E雨H神X早G哥I胆C学F吗U小T|了G买U这U一J子J还R都P是U头F看Q我O来K明G帮I没R给J出I心H
天K|天A Q的P了D没J不Q要G见C补E早D再N回D好F那O给J买Q去H是G换E喝G停P说G上F写O气J我I赢L别T已S漏Q就P吧U欠H意F结F来H生K放H听F加I心O由D孩E|吃D得G你J下S多F家E地C今I了K单O的O假E雨F热G再Q睡G班H这P点K一I空F心K生K对G老D几F号S谢G重G钱K没K去H才S死J账H球E大F开O我J见H疼G别N忙E人I都H试E查O服I吧R么G个K写P发O酒H张O水F面L该G两F眼E赶H路D赔R鱼G儿F学E惨R喝J拿G报J工H掉F整U天K将H真I晴P份R着I出K资E新H记H赢H茶J少I好P吗O给Q做F亮H中J手K预H起J是L风F听I动I跑F昨R肿H错K就N注T啥H
太M|阳E多Q吵F|点S写R我J一U好D定T不N错P晒F过F分F先U
夫I
失M|眠E效S|写T了K
头K|发B了G一H给G像E先U疼K晕I说S见E再P子P|写T了L的S算U没S钱H收T咗T买I能G过Q吧H紧D大I说R给O
夹K
奇M|迹F
奖M|金H J没F了J|买W了G单V再S都F的S我H叫H收F着K说S这S写Q
套H
女J| F|的G玩W了J
奶M|茶E D|了H我I
她L|买G|要I
好J|久C再W运C像R了J几B写T不R热C消E吃E落T呢T看H的K彩G攰F吧F比V累G困F大F好D冷F没Q呀F钱F就O老G友F点K玩H意L慢H兆G买S嘞F告G奇R|你P就G息E我J再Q给G一Q来I住R头E是U晚H才G开F上I心G钱P声C下P中F了O又P年H撤T这P图G先O单N帮S别Q生E过J口G看L放I重T行I记H转H闹I见J说K对T能F去N今E板I慢G个P字H少P唔Q算H不K
如L|果R Y何V意F说S|写S买T就O没U了J有J样T要Q多S这O
妇M||了R
妈K| G买E要G的G说I了F|不S我J你R了P退R给Q打R她N
妥M|了E
妹M
姐J|好E说S姐I|不Q
姨H
娃I| C了H|的U
娘M| I不T|我F了P的H个G
娶D||妇I
婆M|了C O的I不P买F管I生P让H要J唔U问I翻U|不S再T撤Y买J算V日G说H报U了K消S多H回R要L批S取U等Q去F别P天G这I道H看D个J得S家I管G呢R离R退S她N在K
婚G| J了G礼G|不W
媳M||的H
嫂I|子K|了T好E
嫌G|弃E我J少I
子K|好D来H乱U放G先R的P在G教F真C都F又G买I说L退T考K多G而S去G太I收F|买Q了O别Q上H完D单S吗F等R当Q写P多F来L不N死G好J回G他H也G先T消T吧O生H学T这O你K再Q吃D撤U都G人G发I取S又F的N呢H开G业E有N收K嘛S已S日F楚F喜G
字K|慢F都K写I错T|点G得D好D你H写H笑G了O看J谅E对S一U单Q等R丑J打H见H
存Q|档U着P|了F
孙J|子I|乱V的L别S玩V
学L|费J了D会G|的U买R交I来F会J到F
孩M|子K|的S手T发R上C放G要H得D问F会E
它K|了J|买E
守C
安K|心E逸F排I L静D|不R
完J|了I就T O再P这J呢T给K年S我G发H|定S再R就C写T一F个G说R诉U钱S睡I决Q这P声H发Q也I上H期S工G报I退R行G饭I觉H的K
官M|宣V
定N| V了B中D要H呢S的F吧S稿R时V|再X你S了G不H要T下R告R就D上I先Q吗T来O等S算S写L
宜P|点R|买S
宝M| H子F
实M|在H
审R|一T|下S
客I|气A人L服F|的J没U了N问T消S着O呢H话Q款K
宵J
家L| I写U买R说W都P好D一F人H娃H不I|上I的N看U再T着E都D你J吗G来H去H单Q中T一G回T没R不O事R过S到D子J收T饭G先R好H又H量Q定P写P口S门H酒G别Q忙H在K米F
容S|我W易H
宽E
宿K| F
寄M||了E
密D|码E
富C| H
察Q
寫O
对N|不T吗W P完U账P好R吧S就F过I劲R对I伐T手E着F|起E单T对P数D说E了I我N用U一G晚C不P没I中G吗S先S要U个F买I次H人H写J再N就J心G改T
寻P||寻V嘅T
导K||批P的V
寿G
封M|了R盘K就S|就S不R前I快G了N
将F
小L|钱G玩E周T子H孩N了G单F意E Q费F区K号I|的R写R一E大E没J去U不R怡F得E发O这R乱R也D你S了O
少M|了G P打W赔U钱P少C吃G抽I一R好T不G来E说F给N算S合Q|等V号W了I转E一R你J点P适T我L没H零T问Q要T就L意G啊N酒E那S单H
尘H
就J|这A别T好R它E发H当S算R写P取U要I问S免U想K信E睡J咁E收I一H下Q来I我E撤T戒F中J后T起G怕D没J买O完E到D|个H这H它I样D今E些J别S要S心F问S你J了L点G下N么J单I退U几H我N玩I年F子H来L倒X多J写N口F开I那Q掉T价J信D算P气Q悔S没O就N死S注H
尾O|款D数V了F
局D
居I
屋B|里I|了G
屏M||的R了L
山D
岁G||了H
岔W|了T
岗F| G
崽E
工G| G资K作H人D地H|一C这U买Q就U结F不T天E记S还G你I少E再S在J的P
巧G| D
差K|一I G钱H点N你D|忘B买T中G过E没Q写R这R赶D一J头S
己M|记W的G发V去R选F看S留Q买E|了R的K报T买R去R出S着Q
已P| R下V录U写U付F经P转E|记Z报X单U买T上V看D了L的R录R止U
巴I|适E
市H||了F
布O
帅E| G
师M||上F不P了H说S再R
带F|的F伞H
席F| G
帮L|我O写C手D看R你Q|买D写G记D了U的H对W看S点C下I删S报D问P查V上J吗E再I改U撤U定T个O录F收F打I追F退T取T消T垫G这J你U搞D选R整G掉S换S落E不P注H没P号S登I哈H参Q错S人I核T检S少O压S我K押G价S
常E
幕M|碎G|了G
干I| L|呢E去G
平J|安H时E特W F
年H|了F回D好G底E的P轻H货F|好I来G买S没G这R家G人H的R过I多G大H单P它C还E次I回H
幸M|运G
广F|场J|舞I了E
庆J|祝F
床C| E了G
库D
应M|该Q酬F承S|买U写S不K
底M|了E P单F买Q|买S不Q
店H|关I|不I了R写T在G呢F门I
庙M||求G
废P| Y话D纸T
度M| I
康D
延Q|后S|期R了H
建M|议W
开J|奖H心E过U玩P错T了N门E会K这Q它G什I得G饭J|看F我I再P说V的Q定P一G好G这Q张F笑P先P真H买P个Q写O会I么F都F要F不I了O睡G车I叫I点G行F吗R快G吉H上J发J
弃Q|了T
弄K|一C|了Q个I
式Q| X|样R这Q
弟M| J|了R你Q的T我P上I忙G不P这W报Q
张P|是R了A写T你R不Q的U|了T写S不N上U钱R要P是Q没Q
弯F
弹T||的S
强G
归M|一R老S
当Q|真W没T我V单S冇T E了E年H家T|没W发Q这V到S就S有O看S吧U说N过S
录M|过V不U
彩K|头H的S
影D
往M|期U
待T|定V我W着G|再S
很G| L久H
得J|少C要F唔T买R我K闲E行U对R过E真G很K嘞E改S早F劲F及P头G着I离D像E事G L呢U啦D手F太F想O|了S吗S上E写R别T买P你I好I等U的H一H先U对V改S要R点F吧H哈J快F问U没R子J看Q啊I谢F撤T划T过S疼G多G见E退R嘛R笑H就N
微H|信I|用H转I的Q
德F
心J| J态E发T里O情P写I买E吧F跳E脏F意H中F|不Q撤V没S买K好I了O的P发S先V再S有E事E到R
必I|中A须F
忍M|住R
志H
忘H|记H删V了N|我J上H不S删W过S买P忘D跟G哈I的O谢F没N今G来G先Q吃I期F改S
忙H|吗F I死F写Q不I啥G吧F了L|的G上J再Q忙I呢F行I
快H|写A点B H封E递H啲C删W了T|了G写I要G盘C哈G上H到H掉T机F错F回S
念J|日H
忽Q|略T
态K
怂M|了W|买Q
怎N|样S么N|算T写N赔R不E看S了J发S没H我I的Q啊S
怕M| L不P亏Q买U输Q忘J|先K就C发I不P上I等Q买G别Q写H算Q
思M| N一F寻U|了R错T不R要R晚E下G
怡F|情G
急K| I着P死D|慢G等U来D别S急G录S
性E| F
怪K|你C G|了F
总I|算E共H数J是H|多F了J中H
恁M||了J
恋B
恐J
恢H|复H
恩E
恭M
息L
恶W|作S|剧S
恼F
悔M|了Z死J|我S
您J|了D|慢G
悬V
情I|况U|再R了S
惊D
惜M|了I
惨H|了F
惯B
想N| W想W我A一T到B好P再E玩T法R改V不T家D动C这V哈W换R买N赢G中J越S去I上H撤U起J写R要J哭G退O|这U的G又V你R买H再N别S一J单P个N说S上G等T气E它E下P就I钱R了L怕Q是Q楚S先O点I号T换R看S少S次H财H掉R来O
意L|见V向W O就T了K|不S别S错U你J了N晚H再S我N单R写I啦F下H变X
感H|冒A D觉N|了L的G
愧F
愿C
慈C
慌M| J写R
慢J|写A慢I来F O了E着U|来G急D写H
慰F| H
懂I|就H了H我H|的I
懒M| D
戏M||的W了G
成O|别U吗U了Q O不P|的Q写R不R等R再V
我K| I问T就R的I这F了D来A才U打I重Q也G妈I要J是F下I一J怕Q先I消T退S中G没O选T换S别U在J改Q好F电Q家J挑T核Q算Q查T手R录F用G放U赢E写L得V钱S点U落D不O收R报K账H确I瞎U留O上T垫G想K对S加E定T找P回N抄G发O知F划S朋Q叔G估V参S撤O谂T减T看O女G太J考S盯D说O反S耍E欠H只P拿Q后P命D喊V呀G呢K偏E做D弄H睡F早R都J有I表R求F孙H决Q玩F|想T再S问S了O下Q别R没Q改X不O重V等U对R才S退V这O发O一O买O先R悔V财E跟Q单J上K睡L来P在Q商T也F过O些G次I掉U的N门G话N客B带E决U面I打O已U报P注E消Q量R核R给N大E写L到Q虑T好K么P院E子L豫W收P算O乱T行K叫G慢F条S点I水F忙G酒G啥S会O思R送G试T几J呢P差G以H车Q她O得K爱G主Q去P三F见G医G婆N进G头P经P咗S瞧U转J参T醒S电O势T份I啊N换N犹T还O吗K实N便S多J喜K王F它R就N心K哈L签S后P工J梦J定K间T同R录H取P唔S开L关T陪F知O跑F弃U猜U聊G班I第R怂U解S令V敢N空H儿J说L付I封G道K包I比R鱼E戒I楚N零E准O冲R老N吃J式R管I信K练T无R赖I新O娃G性F烟H微J被L真L晚R格I人L死Q觉P整L强G恶R绍I保J票L正Q都N
戒M|了R烟E酒E赌S|掉E
或V
截Q|止F|了S别W不P
户M||了Q的T
房F| J租J|的G还F钱I
所H| E以G
扇D
手M|机K气K滑R误U术I写E套F快S欠U不T记T|别U乱W了P的N字D去S出S发O换D慢E等T打I号H是I误U再S今R用H样H话E没K这L快Q充I买L都F旺H子V错O刚K碎G能F
才Q|买U算U要X下W写Q不R冲V手P那O发K行R想H对R睡H|的I买T写Q数U过T要S空E这J来E发F记R去G样U电H我S号G算R钱Q条Q
扎F
打M|了S听X字K扰H算S完R工F架E错P针G住U雷G球E的N下G卡F烊E我G K车F单R麻G几R样T死T比Q|慢E就P将E比V了O子F再T买Q重U单K车G样T写P的O上N来I零T到G你J别P去K要V钱R说Q死G折V电I想E好G这O是I发L球F开E玩T定R下Q苗H真N完I方Q见G不O遍S心E在G噜I
托M||了T买F的H
扣M| B钱F了D|买U
扫C
扭F
扯M|的V|呢T
扰I|你G
批Q| S
找H|别U我F了D H你K不D|人U写V钱G的P来Q你U
抄P|来U错V漏V的S一C|的Q你T一R行S
把L| I钱P它X我L握S关T|再Y不S给F写G了J下S说T掉O退U报G划T换S单P天D子I个T来Q吧R
抓K|紧C
投M| E票U
抖M| C|的X
折M|扣V|了H
抛M||币T
抢I|到H|的V了S
报M|单A过X了T价W一F不S N到F|价V这Q个L再Q单I上S你R别R
抱J||不R晚G
抵E| G
抹U|了T
押M|金D I两H|不S
抽M|烟D风X|不T
担C|心E
拉M|倒T|吧R
拍P|给F板U|了D
拐R|了S
拒T|绝D
招D
拜J|的T过E了G|拜F公F啦G神H来T
拟V
拦Q
择U
拳H
拼M|一F音F|一E
拾G
拿M|掉W去Q到F E主R我O手T钱G|的R准X不R机R乱T手P意T写P主U别S再T买K钱T
持G| G
挂M|账C起W了E我F|账G
指M|头H|了I
按O|错Z的V这G住T到S|写D的Q不V了L算U买H
挑T| X的A一Q挑R几T|个V
挡F|不G|住G
挣E
挤G
挪V
挺D
捂R
捎G
捞E
捡M|到G|钱G了G
换P|一Y了E S掉X成Q车B灯F别U我G个I手L新J|了F个R手E机K换S好G作F子G下Q再T还I号Q是F不L气G没G别O写O我J买J信E等N也F
捧E
据N
掂K
掉Q| T这V一W吧W的R牙I|掉P单O个S了L谢T
排M| R骨F|呢F等R
接K|着A孩G不U写E了U吗V这S Q下D电E|子C吗Y了R接O这S
控H
推O|荐P|的F吗V了F
掷M||买R
提I|交X醒I|买U了P
插C|队I
搁R|着T
搅F
搏M|一D D
搞L|一E快E点E定D忘G掂D的T反S|了S我H不R这R点G下G买R
搬K|家K|了H去F
搭M|档S|了F
摇S
摊K|了F
摔E|了H
摩E
撑F
撒G
撕W|了V
撤U| W回V单T下S掉Q吧U的U一Q摊G不K|吧W来R别S写F下U不F你Q报E吗R看Q
播M| E|的W了F
撳W|错U
撸E|串F
支M|付D|宝E你I
攰D
收N|到E回Z不U这X吗Y手W一C藏U工H摊E下D着D好E款G钱D唔T就V单J得T O返U你R拾G据D|没E收Q再S写R种U了N吗I回K到J吧G就R唔S你J话P点J复F才U成Q有H发H钱J算L奖G别R
改Q| U一Y改X了H好U主T不J名F小U到P下T单T号R少U|下Y等Z了G意U点W这G别R去G发S写K是G你N改P吧R的J字G买Q照G个J玩U号T先Q一P稍R就I叫D再Q家I还G茶G车H业G
放L|心C着U假C工C一V到T弃P学D|我Q子J一F写I假G单Q别Q不H
故M|事R
效U| W
敏E
教Q|程V练E教U我O一R学S新S|下T么T我Q怎R人S
敢M|下W买Q收U S看E写U|么W了S收S算R
数M|字Q一F对R我H|再U下F算F等S定R要U你H先U不O好I过G一H单S数E转H
敲M|门F
整M|点C一E了W两E的P起E活T错P|了U不S没V别T你R酒G
文K|化F
斗E
料M||不V
斟T|酌S
斤C| I
断F||了I
新J|澳T单J车E写S发Q来O报T|一J这O旧D要O发U上T中F
方M|便G说R|打F不R话G
旅F|游L
无M|视W效S所H R误C聊J|谓H写H买R
日L|先V嘅S快J|不T写U你H买Q乐F好K钱F工I
旧R|单T的R E账I|对T的R没S清H
早K|点A餐C I就Q了N下T再S来F有U早F|了S早C睡H过Q说U想A就T单Q写O这S别P道Q老K好Q中G看E你P呀E点G给P要P是G钱F
时I|间J买U再S机U|了S要T买U下S个X再Q好I写N没L来H
旺C| E我F
明O|天P晚W白F儿Q Q书T|再S的R买S写T才U转F我P给H吃E钱G这V见H上K那S单S班E起N结G补F发P清H定T还I雨I没J
昏M|的U|了T
易G| F
星J
春C|联G|了G
昨P|儿Q日O|的R这W单R了K今H就T张T天J没K一H个Q钱H给P还B喝G那O梦H看J点I买P过P转F又J吧Q漏S差H出V输J球G报V谢E打F大F见E空G算J多L对I去H手F我K着F上K雨G发O生F整R听E不L欠H运H已O早H黑R中L扣F太E气I啥I掉F饭H酒I号R
是M|这T不P昨R上T下R别U单S那G多T刚U要G问G真O我L开G老L重F太W输E你J等T它H算Q啥U没F聊T对T说S谁O好H个G的E已T今N报R中F|写R期W个P买O昨S法U吧Q单P多S真C天Q看T了N别Q点K笑F重V稿T等R那Q人J婆G还V少U玩L价H说L我N定H才S给Q可F自I复H搞S改T儿P啊F要N共S孩F住F就O再L式R拿U钱P不L己I撤S老P吗N消R意H友L香H它G
晒N|被H|单T子H
晓M
晕G| I
晚L|安B上K不P吃E有E又E再J来E开K我T了O黑R看S|这U点C就Q有C中H见E睡I再Q我K着G气G到H的Q买P转H球G定O张T收Q播I准T起F明S单P玩S了L门G数R么O接G板J写O梦I大F扰H期R子I看I上R好N送I结L打I
晨B
景D
暂R|停S不U缓U|不S别T这F要P下R
暖G
暴F|富F
更M|正T
替O|我O|的J一J写F
最J|后I终R好F|多T少T不O了H单E买Q下S发R等Q是I
月I|了F亮H|的T没F了K不Q
有L|没T空E错T误V写U钱H人P变W你D我E点O个N位V劳G收H事J中S别F待S|买T写R这V错W了K么T先S的L号U题T有O少H要Q停T乱F看H一J哈D样S没O完R入X我K改F查P行H里R吃E怕T字G无R茶H会S手G议S出Q吗P再P法Q
朋M|友K|问X写E没P再R劝U的J消S了I这G手Q来K
服D| J|了L
期N|的R差G这U没G免U才T还F不P期F唔S停V O就I别S了O|期D没C的Q单U了J差F这H对T写K漏R不L中K再P才P玩Q考E可E天R你P先N别P帮U得F
木F|有H
未P|定V决R谂S确S|定W好W
末M|再T
本M|来V期F就D上T想S I|的S发S有T写F来G了N个T我Q这O记F要P买P没O
术G
机J|场D乱T号D上S|的R不N用E到R字G人P乱S别Q你H费G发N
权S
李M|写W|是T买N了O吧S
材M|料C
村L
束D
杠B
条N| O是R条W为S别T|的T是R错T准T了O要O
来J|一B了I再V不R没G着V买F这G问V真U我J喝H就N客G晚H吃I得O才S两F要P|不S单I别S要U及P的P看R先Q哈F定S没R是P多E来H个H给S发P了Q撤V今T人I玩F到G吗R子S点G么J好K回Q算Q对Q再Q等P老Q吧G大E气I坐I住E
杯J
松H
板L|写F N的T再D好E来I不K了H在I|好E一G路F意Q给E吗R气F天F两G别R生H要Q
极A
析V
果P| S还W买S|买W就P这U了L才R中Q写R一D
架K|了H H
柜M|子F
查L|查T收D Q过G|这P别U再T没O单S
标M| G
树F
校G||了J
样P| N板S发U报T写P买J算R单U能S吧H对P下O|吗W不V单Y对P少S多R得W我T吧S中T以Q几R错S就N别S重R没R可R好P是O才R写Q
核P|实W U对N|再U下R了G没G错F
根H
格N|式S|样T这R下S对O
桌J
档M| W
梦E| D里I到J想F话Q|的I发J别R上J说Q号I梦J
梭H
梯H||信J
检J|查P|过F
棋H
棒B
楚J|了D|写H买R
楼F|上I下L|了L在H
概U||这S
模S|板U拟U
欠I|你C着L的J就S|一E买T你D就S转H少F好F没Q
次M| Q就V你C我U差F赢G这Q的P漏J吧Q见G算H再J|了G不C单T你I写S的O我G这J家H点H下S谢E真F错G样Q没P完F多I转H面G发H中J次J那G酒G得H对J看S请G
欢E
欧E
款L|再T K|写U
歇T|一N U会E|期S
歉M| K|晚G不T
歌M|呢E
止M|了O前E|单S
正M|确V买V式O|的U
此Q||不T
死J|了I我K N人J|买R
毋U|着T|写T啊U
母C||来I
每F|期F
比R|方W如U我E|说T了H不R样R还F
毕E
毛G
气I| I了E好H不P再Q死N怎H预G一F|买V我H了J样D不O么E天V错H报G
水F| L果H|没E少V手E买T开F再T
求M|中B的F签H解S|下S买R中G求H一I
汇H
汗H
汤J||好G
沙F|发F
没N|定Y说Y事D钱R错C了D空B买S写Q确Y给V啥B下S想Q选W人H打T别D付X要W同W赔Y意C O批T让W睡K电J用D谈W开I底T关H多E封I迟C跟S回O忘E真U喝F少F这Q把S有N核U叫U算R商T完G办I到O洗E退G赢I网C来S带I录U结Q精H拿P答T醉C主U转T考H见L放I决O上H凑Q|过E买R好R别U完U下T上S的H写P不P是C错E先Q清R等R饭B吃B定R没H意P题F说G记Q看H死E楚V算P进Y呢R我N人H要N少E快C你J钱O去P赶C同U话R么I天H懂R机E握V也F车E点G确T神G电H大D有F他I婆Q命E冲V问O心P来J哪G靠G着I眼S哈S理E乱T爱G还H转G次I明U起R急U当S账R止D走F病G发P才T回P再N小F哦U认K调H今H掉H子P系L信O嘛U胆V充G做G菜E放L慢H谢F功S消J核R管F付R早I路O找E雨F思K都H班I紧H动W撤P聊H够J那S
河F
油F| A了D
沾K
法Q||了W的S我L下Q
泡L|面H C汤V脚I
泥E| F
注M| H意D写E
泳H
洗M|了D澡K|手F
活E|了F
流I|量D水F
浇E
测R||不T的R一R
海A| G
涂M|掉T
消P| V吧U|下Q会G
涨E|价H了K|了F买T
淋H
淡I
混M|了Q J|了U
清M|醒Q楚J了H掉U明E单J|下U买R不R的N等R写K我R再O哈F
温D
港M| R的F|了Q中H
游I|泳H I|了H
湿H|了G
源D
溜I|了G的G
滑Q|了S发Q
满O|了V满B|就T好E
滴J|滴E
漂J|亮F
漏I|单C掉D的Q算S|等Q我I单R的P一Q啊G这K昨T
演O|示U|的S
澡F| C了F
澳S|门R|我C开T
激F|动J|了V
火E| G车E
灯G| B泡H
灰K
炉F
炒E
炕H
炖C
点M|头X K睡D忘D小E点C的S发I错R一G再N给L乱D儿E写Q啊F半D我S少F钱J怕S下S别G哈G来E心I好H|了P钱H买P单H才S这P再U等S错G发S过G上I气G哈E没Q老D止C家D着J菜E封F天G说P慢G起I的L车E打G死G接F算O关E果G头L门F忘G会H事H玩H啊F个R
烂M||了H
烊E
烟A| D了G
烤D
烦J| I再E你K记F写E帮I改S退S|下Q写P了R消U点I
烧E|了F烤H|了H
烫E
热I| F死E乎G得G
然J|后B不U
煎E
煞F
煤G|气G
照E|写D顾H旧E这R片I L|下E了R行F写I个P
煮B
煲F
熟F
熬F|夜J
爬F|山G
爱M|吃G玩I F的G好K|这G
爷L| F爷J
爸I|的F了G爸I|的F不T要V个I买H来U
爽D|快H
片O| C了I
版V
牌J| G号E|不P一G
牙I| E|了G
牛H| G|了G
牢I
物L||了I
特M|别E意E
犯M|了I
犹P|豫O|了F写G
狗H| H
狠D
独M|胆X
猜M|的C着T|买T玩S的H这S
猪G
猫M| C踩U
猴D
率P| V|了U买W不N少S
王L| F
玩O|了T笑T玩B一B手I的O而G这H小G|真G一E买I没U个G退R上H心J把F就I单N认E话T少F吗P我Q哈H去T
现L|金E|还T了R下U你J要T
班H| B了G没G呢E车F再P|买R你K定U上F中E记U报G紧R别R下P
球I|赛J了S看I|买T
理M| R我R
琴M||嘅U
瓜M|子F
瓶H
甘F
甜B| E
生F|日C意E了I效U|买T乐G点F的Q
用O|的V写Y等A回F找D改E管Q退C你S问F N记T谢E|钱F你G写H电E我I不R发J量E老E照F别J下R的L
甭T|记S写T管R
田G
由M|你U
甲F
电E|了G F视F影H器G|再T里R打E电H信H写Q说O不G报R接G坏J好H刚G
男F
界F
留P|到T U|的Y个W不S底E下Q看T别Q先T给F位S
略W| U
疫E|苗F|了G
疯G
疼D| C
病M| H|买T
痒A| C
痛I| J
瘦G|了A
瘾M
登M| W记L机G|我S过T的T
白K|了F|一F
的M|钱C话S N旧V一H菜G例U单O才W吧S这S写G那O都E别Q还R心B不P是H聊W日H意S重V命E抵E要F账J买E退T啦T新E对G哦I手H老R截S红H纸T条R下G饭G酒H|别R我O这H你P不O发P天I要O条Y录W等R买K看S错R用F再P单P收J撤R死T清I子N当T张Q转J次F个P就O起J给K报S图T能H开I着J谢F知U出S信O才T完F账S板F呢G问R是N人N新G写L误T中F真Q晚I金H反T旧U容U运I钱O瞅T明G茶F会K包I干I吃J道S核P说O快J望E里Q机J思Q扣H学S友G喝Q消P西X又Q今L关U翻P店G行G吗J一O认Q
皮J| F
盐E
监F
盖F
盗V
盘N|了Q就V前I再R K的U|快H
盯I|着J
直I|接J没F|写G了H你E没F
相K|信G
盼D
省N||的C
看N|看Y的W到I着T了F O行T不O得D准B下I你S过F手G对R见I懂S情S再Q要R直F哈R完N有R天I错P能U开K怎Q他Q淡H心T|写H不P对U了J吗G情V再O看H重W没J下J的Q机F定Q人R买P楚J说N况S行Q清O先U心T已R撤V奖H你J播H条S要O气R掉S而Q子O玩P式P等P息F思U到J得Q么T过F号S友S能T声F路F影H期Q喜E睡H它D以R
真J|好C R买J的L香G多G要F冲T难H该U|不F写R的L上H
眯C
眼H|睛I了Q镜L|错W了O清I好J别S买S
着M|玩S别X点B写S先T急L你G明T了I办S发I看Q等R录R O|了Q我N子F等Q别Q就F奖G下Q给H点K买H好K写N单N
睇M||先U
睛I
睡E| C了E好B觉F不F醒T会D得J|着F的V再U写I单G起G吗G买F报O没H头F晚J
瞅S|瞅V
瞎N|写V买D按T发S|的S别S
瞓C
瞧V|瞧R R
知M| P你P|写W我H发U
矩K| I
短J
码L| J也W错S过G|要R上V期G
砍M|掉T价F|个R
研M|究S|了C
砖G
破G||了O
砸F
硬I||不K
确M|认Q定J的R|再X了E写S一T吗X没S这R我T别T买L
碎E|了H
碗H|面G
碰R|运I|气I你J
磕D
磨M| V
示W|范W S|下S
礼I|拜U I|的T
祈F|祷H
祖I
祝E| I你H|中E好H
神L| A了E爷F|我F
票J
祷I
福C|了G
秋H
种M|写S R玩P买H|法J吗Q算T
租K| H
积F
称G
程P| V
稍K|等H
税E
稳H|了C住D不V吗U的F
稻C
稿Q| R
究M|了E S|一G
穷G| H
空M|调A着T气U|写E我K别T来G死G
穿F|点F
窗M|口S户F
站G|了F
章G
笋C
笑M|我G了D的T J真G呢S话N|别R真J了J我K上G
笔M|误U记R
第L|一J|次E不Q要S单F个N写U了R你H别R
等O|我X下F他Z你D P着A等P老R开H车F了F电G回N她T公F得E红K消T看U不G好D工P这G|再R定T重V呢B确T奖G改T车E你I儿Q完S要G转G接E补V饭E好R来P对S认P期U就E决V话Q给H问T吃G家T回O金T账R准T头Q新T信Q还I板S才Q婆L去J息R出P讲T楚T灯E交J落S点R选Q知T结I机G算Q清P上K晚R量Q同R报P他Q娘V月V核N请I字P直E这O批S封G看P拍R哈Q齐U面G没O够S果I门E天L正S能R覆T消P财G工R睡F停H时P妈O料S几T开L
答V|复X应P
签I|字V E了G|不T
算O|了V R上D啦V账F数R多G错J好J球U你D今U命J吗P话H这Q是D哈U一O去G|了H你F一G我J别U没S要Q多I钱L次U的N上H账G说J来G先P好G大E给J吗S是O有G今K再Q老G遍Q下L啦T得G
管K| U它S了E这T钱F写E|这H买G
箱I||了I
篮C
米B
类W|似S
粘U||了T
粥D
粮M|食H|买V
粽D
精M|神F
糊L||发V的T错T
糖D| I
系M|咁G咪T|写U咁S日R
素H
紧K|张C写C P的G|来I钱H
累F| K死F|不S了K
緊H
纠R|结S
红G|包H色E|再R发G收G
约N
纪H
纯V|属S
纸M||了R不T
线G| J
练Q|习U练U手U|的S
组P| J
细K|点F I
终K|于D的R|了E
绍E||的G
经M|写S下T买U报V记R帮R|写R别R买Q好Q来U
结K|婚D了E果Q清J的U账J K|单S不T说V一G才V买I
给M| D你L我L的A别U了G阿T个N过U写S力F下S俺J买T老O|看R的Q不P你T买H写O了N准S参V这Q对T考U打E老R发G别I带E话S没Q去J他T那V说H开D信Q才R划U边T复R自V分X上O单O意S钱J怎T在F定Q见T玩S价U讲U整H留H弟T零G啊R吧J着G是S包J钟V样U掉S答P取F行L运I哥O娘F用Q多K假F
统M|计X统E
继I|续H
续K| E
绿D
缓S| U缓T一R|缓S
编M|的V辑T
缘H||的G
缺P||来D个U
网I| H吧F不F上P|了R慢D不G说Q
罢W|了W T
罩E
羊E
群M|里N主K|的S你H吵G买P不G别Q单P
翻M|身F翻U倍Q出R|单P旧T
老K|板H家C人C李R单X公O样D是I规F张R天C王P陈T哥F朋E花H友G表K伴O赵S幺S|不R的J别Q先V撤W家E报S日F买L见G才U再Q你Q老D退S还O写O多I那R矩F选C也F改Q睡H取R开Q翻V停V是N啊E都H饭J忙E完R没Q唔T人L给O下J真K财I记K眼J起H机G号H骂Q客D嘅D跑H班H梦H有G换S吃F自J意N肯S单O样E作G酒H看I叫Q照J重O喝H历U清G收P碗E掉U面H用P玩P气P方E他R就N知J病G输G
考N|虑O上A试G一S了C L古U|了H下R中T没F大G换F学G
而M|已S|写R
耍M|哈D了U|的U
耐E|心F
耳G
耶M| D
耽C
聊J| G了B天Q|的T
职D| G
聚B|会F E
肉I| E|不G
肖S|也V|好E
肚E|子G
股M||没U跌F
肯M|定F收T W|我S
肿E
胃C|口D
背F
胎C| G
胖C|了D
胡M|话W子E|的U
能N|买Y下S写Q改V接U要Q退T赊V会S加T不N快E撤R|能S就Q不T少T先S多Q单T样S要U换T改T一H说Q退P好G的I行G再R撤P
脑M||的T发U
脚A| F
脸L| H
脾F|气G
腰C|疼J|了G
腿F||了G
膏E
自M|动V|发V了Q的K记U报S出U看S选E不Q着Q去Q留Q来T我T买K
臭E
至G
舒G|服I
舞C
舟F
航H|班F
船E
色M|的F
艾G
节J|再R|写S
花I| G钱S了I眼Q|了S看J不H错V清F
苗E
若V
苦D|了E H
苹F|果F
范Y| S
茶G| D叶E|好G你H了J听W
草P|稿V
荐Q|的G W
药J| F|了H
莫Q|写R忙W得F买V忘E慌U当S记T信U漏E|了D错E写Q真S忘E气G哈I老S掉F
莲E
菜D| F场H了E|多H来F吃H老E
菩M|萨H
萨H
落M|单J咗V雨F笔T下H P|了C我H啦S再S
蒙G|的G
藏P
虎C
虑O| X下P|了C
虚S
蚊F|子H
蛇D
蛋M|糕F
蛮E
螺D
血G| G|了H
行M|不T吗U就U情Q了K|买V单N转H不P别R的I
街D||买S
衣D|服E机F
补K| I给H你F|下S单L了H
表M||的R了F
袋O
被I|子E盗V|不P收S买S
裁D
装E|修G|了I
裙G
裤I|子F|了D
西I
要L|了X改T不Q的F是Q换R开E加R中B命D写G买I漏B等V撤U忘D发G退S封E再F么S去I啦T搬D交F打F笑G早G想S动U玩F确U收J录S多Q喇R调T弄E问O紧K前R搞F给I|了G不U等X买R下S错A一P还O吗U多U行E来Q天O气E话U退V要L意S么S改S今S算N回J看S钱N这N就P进U些I个N得Q呢S少N车G说I消S漏E喝F班G快L盘G发L报G半S号U几T老O才P新Q雨H啦E量S换S虑U年H他N紧I接Q完H吃G
覅V
覆M|实U|先V
见I|了H怪G没G我I|不V了K写K我J才U
观W
规M|则V矩J|不S
视Q|频I S|了C的U里O
觉P| A得T不U了I今D|不U了I吗Q写S样U呢R会R行R
解P|一R|下X
触T| R
言G
譬U
计K|合T多D|这V计U
订M||了E
认K|了E R一S为V就T这R怂S|再W下Q的H
讨M|个H论U
让M| V你Q老Q我K下S|的H问U下S你P看R先Q想W算R别R买K次I子J多H对Q
议O| S
记M|得F了X过W下D录Q Q着G牢C的R住E写F我J性I到S个S|没U了Q我I上I一S买V啊F是P过R单J等S这R用T号R有R点P名G那T老I帮G记J数S报Q不P登I里U发Q
讲M| Q的T信E讲U笑O要U话E下S起S|买V的S玩T个S我V用E啫U再O
许O|买U
论M|文C U
设P
证M| H
识K
诉M|你V我K|不Q
诊F
试N|下U发V试O算T打U过E了D机U没G|别U气C了C机W发R买F的R运G下P试S过F
诚F
话O|就U算F里S唔T我I费F|再S了Q说G多H当S数I接I打I字I等S
询U
该J|买S中E下W发U|了C该P下U得C我H
语M||别V错R是U写R
误S|触W R发S点T|别Q
说N| Q话E的R我F你E说X了I一I过T不N今R谢D吧U换V别T买K先O着T他Q声G再O改Q呢T清O没J啥F等P笑O有R|要P别T写H再T等V好R不P行U才S就I谢D上H说I买N消T是P的O也E呢U样U少R退V收T期S个N动T数K先O一R可U停R取T清E听Q晚J天P在O笑G了L没Q下O而S都G气G号S家I几R声K玩P钱H
请K|你E客E问U勿Y D回E假E教R删T写E退T|了H个E对G家J认U饭I下O吃K否U
读D
课G||了E例T
谁N|的Z买Y写V要W发T不G帮T K|的U不E这S要X单U买O到G
谂S|下V谂U
调M| G整U一T低T|了H一U下Q
谈P| U好O
谢H|了A你F K啦E|谢E不R哈E啦G哥F心E
谱Q|吗R
豆B
象M| D
豫O| S了F|写H
買T| U
财G| D神G了H运G|爷F
责M| G
败I| T
账I| K再U了I对E清G记F用T上P没I结F就T吧E的J|不R的V算F买S我F没G发I单Q这T清I错G一G注F出U有Q才S就I底F
货E| P|了C
贪M|心F
贫G
贴M|错S|的S
贵M|了P|了U
贷E
费K|刚H|买U贵F交J
贼F
资O|料T还G|再T不U你H这R
赊H|着G
赌P|了U U|不U了J输E的J
赔O|多S得J几S钱Q|少V单W先S多U写H的T起F变U
赖M|账F
赚E|了E不F多U|钱E就F
赛H||看E没H了H
赞F| D
赢J|的D了Q F点H一F过H|才X就R少T一H玩D留C次F再T回G来G吃G
走I| G了I起B势P错S一F不F啦E|开F步F了L
赵R
赶J|紧J上I在D着G明R得Q|你E的F就S车F再S儿R前G来I发F盘G报G
起J|算C来J结E了T飞D的E N步U给I|了N好F来O的R先S不Q
趁B||买F
超N|市E时T限V支W了T额R|就S的E
越H||不T越K了S
跌E
跑J| C步D|了Q买S的E呢G
跟M|了W这T我L|好D起I买I婆N个Q老Q不J发R报S气U上O对R跟U抢C先P哥I要P定Q聊I去H觉F退P呢S吵L
路I|了F Q回F|好P堵G
跳M|过X J舞H广F
踢I
踩M|点D
蹭D
身G|体F G|好F
躺F|着I会G
车J|呢D K被F牌C|再U的Q还D买R贵F我R别S点H字E
转M|你A A了D账H发T来S错R的K给P运J过L好F|你J不Q再T别R转I的O人U上E收H下H注F发B他T哈I了K老S李S钱J家T查H一I字S才S天O好H
轮N||了F我H
软M| D
轻E|人J
载M|才S
辈G|子G
辑S
输J|了F光T赢F就E到D N错S|当D算E起E没G今T发U玩H单S不P裤H法S老F的Q天O少P手U我P这P你J
辛I|苦J
辞G|职G
辣E| H
辰F
边M|个U有Q|先T的J这T了Q写T一G不K
迁D
过O|了S的N来I时T去H节I点U你R数C一Q年K几N头G我S完T奖U伐D啊T老I香G下E|的R再Q不S一I单P错C去D好H就P发I没I点E我P间Q次Q可F个K呢F时Q遍G问G过H才P数D题H啦I真P
运F|气F G|再U吧G不P
近H
返O|工E|先T唔R喇D
还L|在T有G没O能S要J差S E收T是L想F你G来I完F记J|改X不Q买G想S好Q问T个H你H算S吗R等R定P了O选U这H别Q多G来I钱Q加T睡H呢H量O它F虑V凑N封F那J商Q记F下J再J得I急R班F一Q完P换U先J快F就P有L没N少H上K看O收G组E答R出Q意R吧K头P注C明R他T撤T打R单K够R跟T信H玩G钟G说Q饭I靠F犹R子F吃L样I面F豫Q
这M|条Z单R张Z种W样S期I几F次G些J不V点E个O注V一J天D回G笔T组S边G口H就G手E两K买K款T了K|吗T了Q不R对X写H别S昨Z免Z是R再F着U行S复Y已T钱S你O中R么O得S问V也F他S明W可U吧Q先Q经R啊V发O要K好K整U等W有O赔R删V式U以S收P能J想P上P消T子S换S人P放U晚J废S成T板S大R哪W取S掉Q录U吃S错K稳G边V啥T弟S准H多O加E参T撤Q认S做R期J样Q客G注T回O账T赢V当T无S另H输O旧S呀V新I合R说J今H戏V婆F来L稿S停O什S格T心I教S死U庄U号L价J超S机H都S懂U为T拿T歇V少N作O跳T饭H感F例Q去L留O漏O冷H谱P旺E弃S在K忙F水U找S笑S用P试S考R月L堵H
进M|来G|去V
远G| G
连M||了H
迟M|到H啲T了Q|了L
述U
迷M|路F糊U
迹I| E
追E|一D了G|单I
退S|了S休A掉V回T单T R款T我T你T烧H钱Q伍F起T|吧X的F天F买H了J我P给U一H回F谢R再Q赶F死F是F
送K|了C去G|来H不T一F
选R|的A T一V好U不U|个T我R你T它G写P
透E
递H| F|去H
途F
逗M|你U F|玩S的S呢P
通M|知R H写R|你T我C
逛I
速J
逸F| H
遇F
遍M| Q就T|的R
道K| F买R写S|不Q了Q
遛C
遣G
避U
那M|单T张V条Q天R就G么J再E里P个L I|了R的R发U写R去V有T吗G是R没Q来I说Q算T号H还I真D先P错T那W雨F再R多J要Q死H个J不O看J定T对Q消U取S店J改R
邪B
邻M||吵F
郁M|闷F
部Q
都G|是F买W没I写E发G要J说G看N好H|我H别S中H要R点D算T这E用F买R心H查D不K开K会G去G下F成J
酌S
配Q
酒F| D店E了G去F|了K好F喝G开H写T你H话V得F
酬G
酸I| A
醉I|话U|不R
醒M|再S|再S了P不S
采H
里M|写V了E求E坐E别T扣H好E头K的O|买S别S不P单S客C的P对T没P底T呢F出F号I好K再S机G先N生G行D大F电H点G水E去P有K发P得R
重P|了Y来Y发V复S写N要D新N报T打S J算T单T|一N下Q算U写S份V给V过U选T不P人D报T来S张V你O这Q发O掉R
量M| Q了E|了E再R量V的F
金J|额Q|你H再S买P来H我Q改V定Q到Q等S着E打R还P就Q先P单Q手W了K扣H
针F
钉E
钓I|鱼D
钢D|琴G
钥F|匙F
钱K| L收B了H再S退W晚E少G够F等H也F就P到P下R还R写S已G才T别R啊V被S在F转K回I发F都K你G买N|写U你D买S不R再S才W的H就R要K转H子V撤T到J一L钱E事B下P定P来G里F单Q上J看F过I等T信G着G取T付H我N凑P声D消T先P算Q吗I老I退R说H小G儿G好J落U会G改T弟H问J经G账P情G
铁G| H|号J
银M||卡F转H我I
链B
锁I
锅H| F
错Q|了T G过A号Y人T单Z咗X不A吧W名D就G发U一U我F咯U金T群R地R期Q误S数T药F的R怪F哦F价R钱F|我G了Q发T重R等P就D错T下U吧F这I哈I改U来O额U删S方U哦F给R记Q退P数R停Q买I出R写O
锦G|鲤F
键O
锯G
镜H| I
长K| B会H|了Q
门K|口H K|着F人H来F
闪A|了D
问P|问U下X T一Z的X这U题G候C你O清R就E了J多S哈W个R为F他T心H|价V再W了E少U好D写E多U收Q说F这S先U是I么G样L哈E大G就H楚Q吧G为D下O公S给N行Q吗P婆P能V而Q已P哪G句R点G上G什H的L
闲E|着D D
间N|到H
闷J| B
闹L|钟C L|的U
队H| D
阮S
防C
阳G|台G|了H
阵M| V
阿M||写R一F了Q
陈P|那S|的T
降M|一U温F|点R
院F| F|买Q写T
除S|了S非T|个U
险Q
陪L|跑F
随M|你T缘I|买G写R一Q打V问S了E记S玩G发U
隔M||这R的K群V买P
难I|了F受F选U过D|死F
雄D
雨A| F了I停I|没I买T来I
雪B|了G
零J|钱E头C S|不G给G钱G
雷F
雾C
需U
霉C| G
露G
靓D|仔F
静R
非K|要F|买F不I
靠H|你I它F谱P不V今G|了J吗R不T晚G
面K|是H的K那P这G重S有T还H没G发P|我G条T算R人G了N的J吃G报G
鞋D| F
鞭E|炮F
音H| H|别T听G错S打G
页C
顶F
顺I|便G G延W|了V来E你H
须D
顾L| G
顿H|饭G
预O|测V算J留U约S报G|了U一T不I
领K|奖X|的S
频K
颗E
题N|不G|吧D写G
额P|了Q度T打R|定Q下T转C一R
颠M||了U
风K|大G声U H
飞J|机D
食E|咗H
餐H| F|了F
饭H| C吃D了F局D|了I你K得G着H发R没H
饮G|茶K
饱D|未G
饺C|子E
饼H| E
饿B| F死G
馆M|子G
馋U
首E
香J| A港P了G|好D不U开V中H来F
马H||到J转I封F
驾H|照F
骂H|人E了I|买Q
骑E|车G
骗M||的V
骨D|头H
高J|兴G考D了R铁H K|了L
鬼J||不Q
鱼C| D|了D
鲜G
鲤F
鸡H
鸭F
麻J|烦K了I|再G你J别S先U帮H退T对V我R删U点H改Q写J
黄M|了U|了P不R
黑G| H
鼠C
齐K|了E|再T
齿E
龙D`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|不撤单|不退单|多了退我|明天再来找你买|买错尺码了|算一下多少钱|别写错了|别记错了|别录错了|别报错了|别写多了|别下错了|金额别写错|金额写对|我想买|我再买|再买|再写|再下|还买|只买|只要|重点买|截单|停收|这是隔壁的单|有人吗|等一下|如下|仲想买|写住先|澳的|不加不减|不补了|你看下|怎么联系不上你|有点晚了|乱买的|乱选的|留级了|撤销处分|不买多了|有人没|中中中|输了不玩了|等下再说话|这群不让发链接|手慢无|我不是故意的|明天晴天|不上不下|不可思议|不要慌|不要怂|没胆量|换个姿势|别传出去|有张破的 我给你换|我自己琢磨的 不听别人的|再吗|晚按|晒的萝卜干你要不要|下次再扯|不许说乌鸦嘴的话|侄子出的主意|最终版 写|唔反悔㗎 写啦|真系要买㗎 唔系讲笑|随手翻书翻出来的|算错了吧|全买|分别买|金额|金额是|计划下|只懂这个玩法|下车了|昨天要是买了就发了|情人节花太贵没买|领导让我重写一遍检讨|说不买又买了|要了要了|没敢买多|别手抖写错了|供完财神才敢买|不虚|不添了够了|别写太草|重在参与|不是误发真要买|不测试了正式下单|写错了找你赔|发出去就不改|这个不错买了|发誓这是最后一次|吸收昨天的教训|早知道昨天也买|想买就买不纠结|再试最后一期|看店的时候发的|观音庙抽签抽到的|师傅算过的|过过瘾|这期的|当天的|这单另算|初心不改|中这单就退出江湖|耍耍而已|别人都不买 我买|预算有限|有舍才有得|等中了再谢你|唔好同我老公讲|请按程序办理|唔該幫我寫低|已经transfer了|这波不亏|我叫小周 以后多联系|八卦一下|引用'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '一开始想买|买不起|懒得写|舍不得|赢了钱|赢了|输了|中了|没中|钱输光了|听你的|翻一番|加点|停|左右为难|有点慌|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|难取舍|玩笑|万一|为啥有|没胆子|怯场了|以后吧|他自己会找你|没头绪|没方向|新手求教|怪怪的|分不清了|全改了|猜一个|吹牛呢|愚人节快乐|看老婆脸色|别给我写上|不了|不是我的单|不是我的|别跟我买|先过个目|再联系|对吧老板|你写清楚点|金额没写吧|这期重点关注|别跟我|好多钱|覅|撤|退|写错行|不|别|错|等|删|改|不包括最后一个|收够了|满仓|晚了一步|晚了两分钟|封盘啦|刚封盘|刚封|标记一下|初选的|给指条路|帮我算下多少钱|听老板的|合伙的还没表态|别急 还在补充|出门踩到狗屎 晦气 取消|别弄了|休战|不药了|别些了|bu yao le|bie xie|别xie了|双份了双份了|摘自别的群|这是我跟他吵架的证据|帮我配一配|构思中|还有第二版 用第二版|弗买哉|侬帮我拣好伐|没睡醒 梦话|女儿拿我手机学数数|真不好意思老是变来变去|拜托帮我拦下来|别写我名下|号码可能有问题|没准还要加|昨天输惨了 今天不来了|不是很有信心|写的时候叫我一声|先写一注试试|一共多少钱能中|写多了|同上|跟上次一样|输了多少|赔了|赔钱给我|结果呢|我哥买的|上次那个|还是|或|不包括|少|把零打多了|账上有了|别认真|这期轮空|工作群的东西串过来了|手上有油点歪了|再记就重复啦|老婆大人一票否决|今天当看客|看热闹的|静候我电话|走错片场|考考你|熊孩子干的|隔壁庄的客人报的|奇葩单子欣赏|神单欣赏|晒单|房东催租撤单|老婆投反对票|谢绝此单|恕不奉陪|另请高明|请直接丢垃圾桶|帮我儿子补数学出的题|照搬教程的|刚发出去就想抽自己|以为你是阿辉|我家那口子直摇头|扔垃圾桶吧|厕所门上看到的 哈哈|保安大叔念叨的 听个乐|组长晒出来的|个仔玩我部机|仲要执|仲揀紧|有冇帮我写到|写啊啦|庙口听来的|没合计明白呢|早都整完了|鸽了|鸽了鸽了 下周见|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|码住慢慢看|小红书看来的 真假|直播间弹幕 笑死|回忆杀|上过车了|小美负责这个|昨晚开出来的赢家 恭喜|不下单就聊聊|不能算我的|帮我转交给隔壁的庄|对完告诉我|非正式单|中止|休息几天|我自己写好了|在哪下|看不懂|别着急写|表情包上的字|老头子问昨天中了没|你别记 奶奶在跟孙子说话|奶奶就是学着说一遍|无爱了|冒想好|外卖小哥让我帮问|朋友说稳赚 我不信|发差哩 系发分赖子个|俾我哥哥嘅 send錯|还没有confirm的|姐妹说好合买的 她跑了|拖码写上|买波色|头数也来|四中四也要|五中三也行|全中也写上|正特也要|买单双|包尾也来|换|问|想|未|勿|剔|除|减|没|莫|甭|漏|假|悔|慢|暂|待|消|试'
