// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` K|等Q今I忘W一I老K买H再H在G就G撤S退R帮I试T中Q我L写J改Q取T待U昨O跟H删Q要P小I能R假T请I测V路D太T照G前Q少P样Z教R转P食C漏U减U已Q那I钱K把V不L别L怎T来J零B安A练V哪R想O超T趁D作Q怕O选X对J上N给J单J确F做S听O迟X跑C哈J换O划S马H天J如Q串W忙G踩B整I收L也H停Q你N莫O账H当P价Q每F祝G未U哦C玩H拉S只Q纯V希A绝D接I重O得R然C坐G替G多N热J除T勿P饭D美B赚C落I讲S有O误S搁U原V回K骗U输J备P暂Q谁O主G过O去O同O咋R补G姐J各F旧R晚P牛D按J见S总K放P必E合J腰E让P纠Q限U吹U咪W推U期E最J挑U她K外K脑S注G醒J知C剔U电H冲G木D调T点R很B出K大K半Q贵T错N刚L快L孩I算O抢C急K仅U明K追H干H封R兄I图I清Q可O沾D挂R晓B菜G口S俺K举T阿K示S门H祖E下L查H以J登E拜H关N懂E年J家L问N成G特G慢P结J代F赌C存P畀E抹T突U记L余G扯T话G才H婚G衣H更T速D行K喂F搏F第L头L烦I爱I搭G找Q传T免L火J佛H分I心N运P肯H相H冰H饿K妥D仔E共F闭D粘R困H守I交K绿G摸E鱼I缓R扫E雨I若T条G便S喜H两I完J甭Q身E报K啥R劳K凑L倒L占U月J订F撕S晕I甲E嘿G爬G包I怂T借J模Q预O直L类R比I气P凭I嗓I嘴P的H双K店K会P端F犹O眼N邻J覅T高K么F啊I格O差K地J涂U越I佢T谢N求O苦F灯G悔U导H硬D瓜F脚G现LcY贼H娃Q吓O纸T文J激H歇N病P偷G赢N财S服K非J站H嗦G吉F支H乱K澳K舅H巴H菩F勾U吃N累J轮H拿J稍K拍J板E录K汗F博G三R耍G手N涯O归W系R哥L容R奖H春J号N帅HoF休Q刹S步E信L女L肉K哇G嘎L汤E或S白P闹P货J陪I元J杠F嗨F遛H碰H他N其K譬T屏L正L灵S咬F砍P计O该L历S体K车L肖G顾S反J煮G靓G切E黄O被N尴O油H剩K
bM|uV
hI
mM||了F
oM||了S
pQ
qC
sM| F
vE
yK
㗎Q| O喇T
一L|单D起G天H把H期T半R回C直E遍R个N下L杯E点O路G圈I大G手F早R份P块F改Q分E搏E注Q身H辈G切D次L整E件F年E顿I边T缓R放U夜G时Q|等T就Q说R先U不P了P一I再Q去U行R吗E我O想Q下Q要Q是V没P来K新V吃H谢F好P掉U眼E删T午E它F撤T昨U买K人L这N你N发O在L的K老K定K数I停H也F为J今Q照J字J话Q单O报G结E真S大I过K儿E车G进S马S年H封G完G清H付H回P喝H零S通I嘛I漏I
万K|一P|呢D就S了J漏I
三K|注D缺C天K|了J
上M| J个U好E面Q班H去S回S一S吧D有R学E吃D的S这H不F转F抄S看T别G说R再P给I周R我J号D课F封E堵I要H那V礼R|的Q差B写R那P单R买Q次F行E呢G月S谢C上I定U到R过Q心G说I有Q重R完F气G条T空H报R事D真H转I撤Q今F复T都H张S赢H输J退R掉Q去S是Q先H晚H亏H下K扣H它H错H发L听E你J也F喝H老J才P记P中L还I所J工E接G又G喜G拜S抵H别P白G学G认S欠I车Q着R现N吧J死L
下N|期Z班E面C过X雨G了R不U先U次R回W单J的Q去G昨X账E转E雪F吗P别T数D棋F行W对P课H说U午J线F多O车T发S价T楼G来K改S就Q厨G|再R买P吧V别O写P期R定R单H的N先R不N才Z条Q路G雨E子G上S那R来O这Q对T收U面F发I在S想V月Q给J小E重S等Q赶E确P是P老K撤T过O你N退T查T错S到Q停G点K讲Q玩P雪G谢F落S信G死J转H今L说N真L额S手S头F饭R前S差H看N
不O|买Z要T对V是T收Z错A算T下U写U多C中F改A来W跟V说B准S怕A给T同U撤A玩R管C让S确Q一U住F会I Q用L变A作U赌U退D够Q理B听C差E必X好O取A接U到I清P定T赖C服D动I停C见E掉B太Q睡I完F报U如E碰W进W聊F放F起K等D整Q及O信J宜W换I划R上P肯Q容E欠F重E少E小T回I讲D后F着K参V怪H拖F了N凑V值S散F爱R还I录V反E犹F成Q敢O足P贪F休E去O花U干T认R加P像H急I热F问H合Q|了P要T这Q字A看E买Q就J下R多F算U错F数V话F又E问F回E定T个O今T给Q再H笑A消F它B复B喝C吧K撤U悔B忘D吗D啦T是K上I昨D漏D不K收T报S去R急F路E以T注W改I人G点R班F过I也R能G怕H价D咯U晚J少I全V思L呢Q机H扰E还P家I取T管R紧D试C酒D得P戒D大E重J说K来K认G电J中H快F录U输H用G明J命E怪H他K易E登U走G先Q花F我L直H自I换K等P嘴D熬F诉E好N条S催E夜G弃G辣H网E娃E记P财F外E讲S开J脸F哒S码J己J打K新O火E掉O雨H豫G早F哭F息F照H赶F封F床F邪G吵F听K请I信K婆I继H混F误F热R零F担G小G感H提G所I次L着L太P赌J盘K便K劲R告E刚J音H敢T差G偷G怎H业I手I玩L续I屏C找L样L啊N板P里G堵G慢I西H黑H
与F
丑G| G
专E||的F
且T
世D
业D| H的F呢G
东M||我O
丢M|了I
两M|组A注D个Q单H次Q句E|要T一O不P选S再U人H单I
个M|吗V价S好Q样W要X L怎T大H位W先T零R是Q就S的T数R字E电I也F意S赔S月L能R你U菜F心G记S错S中S一E已Q作S买Q换T录S信G多R|再U掉V要P算T买I么U吗R好S写R不P等U记S是U对T还G意R见S你N子O问R认V出T头H人H情D都G去Q式W方Q天O整Q价T重R利F怎R呢S了K看N吧Q行P上I哦P报I边R下P期T样P梦G得Q挑R输E废S来P奖H
中K|就D没T一H的N我J了L也R奖J吗O别I|我J你H了J单U少T买O看U写T喝H有S这S就I次H大J的I气C多R到G好I老D谢H婆F请K个N客G着G回G叫D别H要O醒G下S收F没O玩G算J群F里H分G退F开H乐F哈C车E红H消S赔S说R家F才Q中O呢J包K奖J起G那O
串S|了T|了Q
为M|准T什H敬G|么G不U我V
主M|意S|了R买P我F单U的Q不S
举P|例T个S|例S子T
久D|没C了F等F|了I中H
么N|买W晚C写R算R赔S看T下V报T大Q个S意S早E还H时H整R没Q么F|算R么F不K没G买I说T吗I行T能G法Q是G天F收R啊Q
义F
之M||我W过T发T
乐K|子G
九H
也M|想A来S给G许U认E行R在D是F写Q别J不N|个I一H我I买J下E试D你G不O了I点N中I多I
习K|惯C|了F
乡H| E|我S
书I||的J
买N|了T过Z点B P个A码C不Q的K吗R它G没S房H着C啥U定D啦U买D上F少F啊T车F什R喇U好Q包J又J|吗Y好V再U点F几G单F行V算V看S么T去H呢R定U下S玩F中Q是S别P一L票D发J鞋E成S冇V划R悔H掉R给U输U份T注G怕V心H后G气S真P起O以T嘛V买L现V车H多L的L先O次E说Q回H安H开G太R子H想J够F烟I翻V问I减S啊P你N傻T没O钱R适Q瓜F
乱T|发R按P点T F跳W打U了S买F戳V|的R重T理U
了L|再T就F个H好E撤X没P吧R我I N你H啊C半F才Q大B乱T刚B开E下H要H回E退T新G点H取U三I老G写L字F一N喊F嘛T打K也H删P单S高F钱O来H十G买K去H的P几P收Q换E分G请K在H昨J气F直G发R忘J给I上I封E跟H有I是Q别N哈K条F|别U要V不P等S上F是U再S撤S年E单Q写P重S好I掉T着H的L退T没P班F大G谢T了O天J个N补R信I算O下N今S客E睡E买O心K全P哭E兴E喝H整U晚I字K来K又F月H错R电G服G家I车I停Q事G看J加Q板K想H先K情I中I删T午E麻G接G衣G里F喜G留G账F果E吃J取K圈H号Q死G花G头K人O酒I以F走G啥V清O点K会J思N白U洗F可E减S几I多O斤H请Q样I早R松E包J敢S太F这L时G茶I聊B工F声I手J卡G当R发L宿E才L免S动G房D交H也O机H冲T认J气O安H球F霉G乱S哈J休F锅I被G微F钱P遍O莫R差G忙L票F百D有O题D疼K解E理P盘F老N身J对K醒J帮P成Q昨Q核R注R半J作T旺F现L零O换I觉I用J烟G伞H赔I够H
争M|气G
事I| K的G就G|了Q单F心H不P中U手O
二L|胎E选S个S|一T
于C||了G
亏I|不T你I了E|买T
井K
些M| K
交M||去U了P
亮F| G
亲F| J
人K| I家U买S了P吗B退W写P品B下S跟U哋T在I讲K发S来H凑H帮U收U好G问N没K呢E陪Q|了S好G没R气E看S再W改V的N单N我K你Q定P点F价U是Q回T嘅T说K他R要I停S让S快U消S才Q退S这O悔T难F变T作S听T客H样P确O
什M|么N|好T意S就H时G
仅U|供S
今L|天L晚L期G|不S了Q单B的H中B点I这I它C个J再I几E停W手R运E写K在F好N多K必G是J忙G没P早H气K钱R睡H事F么Q有K免W冷E门G开Q什V玩Q收Q看R些G唔U晚I旺F天R家J算R请G客S吧S特F怎E财K一P生J日N高F人J休S等F发N说Q走H战V赌U要Q重F啥V菜G报F换I定L戒T得G别P以H还P才T翻E实G先N错L
介H|绍D意F
从M|来H不E|回H扣E账H没G下I
仔L|细E D|点H到E
他N|写T买G I要K也F自V们K在F|不S买P先R这R了P说P要K的O就T钱P个S单W再S话V才R我K问S报P等O改Q没P多T认N是P跟P
付F| D宝F钱T过G了H|写W了F算V钱P你G少E先S
代J
令Q
以L|下E后O不T这T写H上H|买W为U吗T准U个F我F的S再V发T老S话W条Q写I都J那I
们I|买T F|不T收Q
仲M|未U|唔U
件M|衣I|是R服H发S
价Q| O钱P了K格U我R再Q|错U下G别R吗S了I
份P|就S O|别Q要Q
企M| D
伍E
伐S| Q
休J| F息I了F|事G
众V
伙M||了T不V
会K|不Y买U议I员H转F叫F发E太T改S赖F|的F会T了H钱B买S吗V不V账F说S错V去G转H打F字I定R到G消D看F子I别P奖G点G悔G我Q给O接G
伞D| F
伤E
伯H
估U
似O
位N||了H我S
住M| Q|不T写T别R住U单R退T
佑A| G
体J| F好H
余J|额C的V|写S扣H
佛H|系G
作Q|废R数T业F罢S G剧T准S|了L呢G的K到P哈S数R
你K|看S了G J好A说Q那E写P觉U一I帮R钱D核W不I发H先R确V忙F定R多F转H意U们O慢H吃I懂B在G准T真G收Q敢U放E也G参Q家I人G算H答S回I的L太E是N带G这J就I信T没S话U吧E感R对Q替S给R喇E老J睡D赔F留J记O随U电K呢S瞧S上I听P可J去F过U接T猜J等O|买R好H个N定V写O这P了K给Q不K过N没J饭D单R就R真F错J我O算S主Y钱F接W菜G上Q息H慢G选T心K还F下L大G快H里H一J急G多N完F样P报S天H气I谱B喜F道F忘H包H音F本H酒I么O楚S字E哪J喝I雨I次J话K价S子P他Q啦S先R老P对K觉S参Q种R来L醒G呢P发O空P合S少K找T那K友F啥D水F最E额U近D啊K边N已Q经S便U查R当Q目U起J跟R放I懂I妈D忙K店I小G孩G跑G瘦G决O班G娃H妇H都I休H累F谢G几Q眼T以T体F你L知F够F死F别N唔O才P款G落S生H
佢S|啦P
佬E
佳E
使M|写V C
例T|子X
侬H|好E看T
便J|宜S买E帮G打S玩G问T发Q|个L就U再Q不S写S几H说T
保J|佑E留W重I证Q|一D
信K| R你G号H用J心U得F它E转I一F|有D你I中D先S我S差F次I里C的Q了N回G
俩F
修G|好E I改W
俺J|也D来F|了S问V要U不U说T写U上G
倍V| Y儿C
倒M|霉G吧Q垃E
候L|一F
借G|到T不S|还E到S的F钱Q
值M|班G|买T
倾M| F紧V
假M|了A设W K单X如P牙F|买V了F写S一J
偏D
做K|饭H个U人G的H不U|的J了G好I子R记S
停Q|一U电E T水E不C车H手U了O好G买V下R|来I的F别T停Q买G发G期S下H一G上F家G
健B
偷J|偷J发G
催E|你G H|了H下I
傻M| G|买R
像L|这V换E少T|了R写T样R对R过R
儿K|再S子K|了P考G说G写S再Q这R单S高D你P让S别S没R选F得G转H大G乱Q送D个P给O看R闹S
元J
兄M|弟I|一J
充M|电I|器H
先O|别Z不Z停Z看W问Y等Z写E Q放U这C留X去C空X发G欠G买G帮I算V报H忙B睡G赊B下F来C讲W压U莫T搁S给H上E把F收F占T垫F吃I开E谢F还E甭S存O核T确R想T试U告S录E对S缓R退T落T|了F不S要W上G个I着P看R算R的H价U说H没T下Q样D等T单I记P清U急Q定S写N给K起V里S好P动S放V楚R去K落T打Q玩S车T么G笔R停P再L听S对R金U吧J录R明J诉S想P澡G进G过I天Q为G些H讲S敬G赔S认T你L公S少O账L碗F虑T聊I报P加T期R消S忙T水F收N声I呢G是Q就Q昨Q
光M| F了O|买T不Q写S
免M|了Y写W H买U|免V啦R
兑V
入M||来T
全M|部H家H|这E等S重V的G个E单F
公I|交G了G|的E了I先S他T才R人G定P别P又F我L报R过P说Q
共J|多I
关M|机G照G系J了S
兴P| A
其I|中U他F|不W要X一U个U了G
具H
典D
养I|生J|了F
内H|存C
冇M| F写U事G话T讲T定T买U问D|过P钱R
再P|定Z看Z说R下T写Q不D决S等V讲T想U核R来H输E聊B选T确S发Q转E议V补D加H琢T考T买O见F谈U挑W帮I告R也R要E商R追H落T通T谢H玩Q|了G定T下Q个H你P遍V吧X就H想T认S对T两G也G诉S注F磨U等R急T虑W写I的I说T选T吃H多K准R量T问T别H话F组E面J看P号U算T他T天P睡G错D知T些G饭G改Q今S复U哈P行G
冒M|了F险U想U|没G的S
写O|了Y P吧B过T上I不U法X完E的R吗V漏E重U低B到S没U好I给X啊S我J单I错L得H之T反U先U行T咗T少F字I两J对I等R你L三I快H呀R个L今G|没W了P这G单G字E下G等U写P算R吗R不Q玩Y的P发H哦E重R哈J你O要P半T买R回E掉R完E样R着P前Q名J次T封D还R些H才Q去L告I号T什U心G啊P份T么R懂V说S㗎U改S图F面G那Q未U来O过Q啥Q哒T咗T认N期Q得Q数S条I就K点K正S有O听S联G细I例S诉L婆N打G苦F
军B
农F
冤D
冬F
冰D|箱J
冲M|动W|了N冲G撤T
决U||了C不N
况T| Q
冷G| F静X得G|下S
冻H
净Q
准M|信T了D O买V话T我S的F时G|个V了G买P出F
凉F| E
减P|肥A点W一R半U掉R Q|点S个S半S
凑M|的A够T不U个D|了R齐X再T的E
几O|多T块V年G折V天Q倍T点J个L|再W了H不P没J好P要S的O点T吗T中E先R来P一O
凭M|感G|觉E写S
凶M| H
出L|门G去N吗T粮E|买S再R单Q看S个U给R期T
分J| G开E你H了D析V两G|了O不T再S
切K
划Q|掉W算R了T脱T|买Q这S不T
刚H|从D那T下H出D回F醒E看J到G才K上F睡F写R发Q没E洗F充E把F报T学H|完K过R工F我T到J算W就X了P车F信F发L地H班L报R错P的O睡F去J会F写S老G婆H把F家E买R还F忙E一J机I出L息F想S都Q个N夜I说T数T
初Q|步X|再S
删S| Z掉O一R了N的U我D|个T吧R买G片H这Q
利H| R息C
别N|写X忘A记W家W笑A漏A嫌G下S算U管U动T买R报U人O理S录S介E入V信U收Y不A重U让A登V交V给P当Q睡F少D忙U封F处S等G帮W急P停B怕F关E走F乱E熬I个V整R字F把G取E开G改D听T太I看L问I错I R劝E催H跑G慌F声G喝I照U犹G光F放E吵G磨C逗F老I玩H|错A的Q了K上T单R就C漏A进U这P记R太A少F弃C账W老H个Q去S忘C真P人H买O开E哈F婆H气B不H手H你I夜D意E笑B睡G一H好D下O心H盘C玩C混C消E会J庄T撤E到E给I改I啊K都I输D图I重U问R看I门F它R遍O差E诉G说J用S班F张F豫G钱L路H样J别K家F定T再L当F呢P喝Q交T本R中H得J们E算O见F哥F两Q慢E刚T走H顾H丢E是J行G
到J|家D回B了J没F半F明V手S的S K点G钱Q吗F头D位E时R不F发S请G吧G喊E这O腿I天G账N|再Z天U不P期W写P吗E夜G软D谢E的S单P要S钱E回H才S先O候T定S去Q是P机U来S算Q心F车F在H认S还Q家P话J声L转J开F息K送T真I发R人D确P间F个L放Q都F大K次S客G
制Q|错R|了S
刷J
刹T|车T
刺F
刻E
前O|天U的T任E先S我R|是Q个H我S上G买R那N的N单O一P条T没G张T下R行H账I作S话W
剔V
剧H
剩K|多F的F|少F
剪I||发G
副G
力F|气E
劝M||买I了S
办L|法F T事F
功L
加J|班H油F你C的D点T上G倍T这F|的I单I买U了Q想S点U一Q再T等T别S不P天P没P加P
务J
动L| N了I|单R被I
努F
劲F
劳L| G
势M| R
勾P
勿V|写T要P买V录S算T忘D|了R
包L| H的F再U你G|了I不P买S
化C
北F
匙D||了G
区J
医I|院D|了J
十G||了E
千H||了F漏I
午L|好E E睡H安F|了S过Q
半N| S天C夜C就U场E段U个I|没T才H的H别R出L
单N|先V位D你R撤V怎T吗U啦D退U子Q免T还S已T来C写F身F重S取Q中S别Q等R有R作S买E谁Q了O输U明S号F结S的L L看F要I车F失T|了R要S别O钱Y我I错U么U这G先U买W没P那X的K消T你L算H接U天G废U是J等Q有U收J给P停H上K在S价T人P看I还T昨U谁Q掉P吃T哥R嫌I李S多O败U够H
卖M| Q|买T了L再S没E来H的J才T
南E
博E|一G
占T|个T着T
卡H| J点D|复V买S
卦R|了T U
卷F
卸G
厂M|里F
历M|史T了U|了I单T
厉G|害I
压N|着W一U|别Q了K
原O||买T
厨I
去J|掉Z了H年V的U接E钓F别X L忙E哪H看E不G澳E就J旅I打J睡I|你I玩B写S再P鱼G家T等U买U别R人H孩H不O了K发H去G院I行F的Q店F一P单P儿F算P游I步H
参S|考Y谋R详W|参U
又G|来A涨G没F是B发X不S被E买D加E说S|了K敢U来J不Q要Q想R钱J一O意S我L
叉U
及M|就V不S写S了H时G|别R话R
友M|问U C来G也F想S不O劝V回S|点B不U的P单I问T手T来R机U了P买J给U再R好G
反Q|了S正H面W悔O|写E了R
发M|错Z财A的Q过X我D给P出R个D票B烧J话V工L重T送R岔V单G晚D着T早U群G型E图F串U达F语J呆D誓F|的U这U了P不P对U子V单H遍W玩U别N买P写J次R一O两V老Q就L错T人P理U财E没O你O等P算R样U当Q撤U音I心K回Q唔T包I过T发L结E说J来K出K才R问R个N慢C旧S给O已R儿T例R要J
叔K
取N|消Q|了I这S取T吧T消S的H钱F会F家G
受F| G
变M|卦X了L天G
口N|气E水H了R罩E嗨U
古W
另M|外G一T|个Q再G的S单H家V
只K|是Z算V买I写P留R下R看S|一Y面Z这B的W前X第V个Q问T两W聊S半T单H后S别T下R价U你N
叫M|你R I|你D别O的F不S一S再R哈D单T就G
可I|能Q不Q别I|了F吗Q买Q要S等R的F我J会S这S忘F没S下P可O换S给H就T不O以Q记J个R
台L|风G词X
史R
叶F
号L|发E不I还R了L N要S的R|要X对V发S定S写S了P再U我J你S样Q选R别R等R试F
司I
吂R
吃F|了G饱H过C饭P啥E I药H点F完R不Q的F辣G肉I得S火G什E|没F吗G了K面G不O呢E有F买O饭K么J嘛E饿G
各M||好G
合I|适W同E伙R肖T|合U人W就S计T买H呢V
吉I| F
同N|一Y学D意Q行X样T|再W了J一G就R单P说R条U问R的N不O要H
名J| A字L|的S就L
后O|再R天S面P V|要V的S定U写Q发S死E天G买Q记S了P等P就G点K才P不O
吐G
吓N|死H|的V
吗Q| Q这R|了J板R写H
否V
吧M|不R哈E|哈C钱R
听N|我T听W见D Q到J的Q一S不K他H错S得G|先V不R了J说P我L再S下U吗I别P没G知T老R的O讲P话H就K发F点G到H清K少H
吱M||声E
吵I| H死E|了K我E
吸C
吹N|的W风E|买Q不I
呀K| J|错S了P
告N||你U我G不R
呗F| I
员M| G|我R
呢N| J张U单U啲C别V种S|了I别R上H手D日Q唔R真R买S是T的J
周P|的W买V P再T|再U快G了C单U
味B| G道G
呵G| G
呷C
呼C|噜G
命G||说J不T
咁M|多B样U写U买T|唔Q得T
咋R| T个V|呢E
和M| F|复R一T重S
咗M|佢W Q成D|唔Z好P买U先P我G啦H个I
咦M||不S
咧S
咨S|询S
咪P|住T|住Q
咬G
咯M| L|不T
咱H
咳D
咸E
哄M||的V
哇G
哈M|哈J J再S呢F|不Q的R哈H买S说P
哋U
响H| J
哎M||了O错R发R
哑G|了I
哥K| G的F帮H在G|一E好E不K
哦J| L
哪P|个W F里J几S玩H|好O的P有G
哭D| D|了T
唉K
唔R|要Z买Z该A啱U落W算W系Q好P收S使G玩U|喇T买V唔S落U住P呢U咗E好T你R晒E我J佢T思F
唬T||的S
唱B||了G
商Q|量Q|了E下R再V一Q
啊L| K|了S
啥N|意S时G|思T候H的H
啦K| L|好V唔Q
啰F|嗦G
啱R| S唔R啱F|啱Q
啲M|先T
喂E| H
善I| E
喇N| N|唔S
喊M|我L你R停R|写U声F
喘F
喜F|气E L欢G鹊E
喝G|了C酒H D口D一I茶K|的W了P发U茶G杯H水G算R酒K就H点J呢E清E好I
單T
喷E
喽D
嗓H|子E|了H哑H
嗦I
嗯G
嗰T|张V
嘅T
嘎J|嘎E
嘛M||我P
嘞M| I
嘴M||买R
嘿F|嘿G F
噢G| F
器M||了E
噶Q
嚟I
四M| D
回L|家C个A P去P本E你S老H头P再T事U一G的T话S复L不L|再U定S下F别R行I说T转F了K才R钱G家G好I单Q我L的J当S一K人Q
困K| B
图L|个E片F|的D乐E
圆E| H
圈M| D
土M||公H
在K|家B吗A忙F G开H想U买T路N别O吃G跟R考S机I改O上G|呢H买R下Q班F定W会J过R在G了P吗I的R单P一H口G别Q地K再R虑R账Q空F么U帮I太F来R头J写N门E结T说J我N
地I| D里I公H方P|了Q不R去E上G写S
圾M| F
址F
坏C|了E
坐F| G
坑M|我G
坚M|持E
型F
垫D|着E一J|下J
埋I||先T
城G
堵E| E在F
填N
墨E
壁M| H店T
壮F
声J|点F张G
壳M|子T|的T
处M|理U|了U
备R|注G忘W用V份V选V下T|了J的P用S我G名F
复P|了W L制Q你U盘T|了R
外H|卖G婆E再G地Q E|了K不S单H
多K|少T G了K个C谢G一H发V说G年C买G转E余U钱R穿F打T亏I给F赚F点S|一S再P买R转G要T退G不J等P了P钱P减V先P合P写Q点P你J子F单O注V用H好N适P零S想S谢F吃G少I起U都H照H掉P删S能T思G就K声D家H当F板G教G
夜J| C了G宵E班R|你D来G得D子F
够M|就Q O|写V买U我G算T了I说F
大K|家P L吉F概T神W胆D哥H雨H吗U点F早D小T学E|了G买T这T一J是U还Q头G没Q早H来H我P出I有K要O你Q看P样O都O子J上I
天K|天B Q没J的Q不Q了E早D见D要G回D好D补C写P气J买P那N换F给L我I喝G意E是G漏Q去H别S停P吧U就P结G上F说G生J欠H晴I听G冷G公G赢L孩D也F|你I多G下T吃C得H没J了L地B家E假D再P今H单O老B的N睡F一I雨F重D班F才T对H吧Q这P热J心L大E天K空H忙D给Q去G路E发P点J都G号S张N钱K赶H谢E试D球E两F眼H事L酒E赔T几E真H喝J起K是J鱼F儿F该E疼I菜F资G个K少J复Q服J昨S账I肿I工G过N惨Q气P茶H人J见H开Q查N份T舒I着H别O拿G错L思G有O学C步E件Q息J整U死J记G将H觉H加J动I掉G谱G写O中J水H又L赢F看P
太M|阳F多Q吵E|点T我J写R好D不N定S一V分G晒G过E这Q
夫H
失M|眠F|了L
头J|发A了F给F疼K像G先U一H算H晕I有E见E|写S的S钱H收U没T给Q算U了L换F咗V过Q能H是H子H
夹J
奇O|迹F
奖M|金H没E J|买U单W我H了G的Q再Q写Q都G睡G看O着J收G说R
套J| H
女I|儿K|的F我R上G玩V考L
奶M|茶F F|啊G钱J了H点G
她L|买G|要H
好J|运A久A再V了I像S几B写T不S热D看J吃F意L消E呢T落V彩D老G累F兆G吧F买T没Q冷D比U好F的K攰G呀F就O钱F困F大G听E梦I友F价P奇T撤T说J点H|我I一S就G声E了O息C再Q才G你P撤S来K晚F钱P住Q头G上I下P是T别Q给F图B中F开E心F口F先O又S要I生F重U年G得J对R记I过K看L慢H样P今E放H刚H板F这Q行J算G去P说L
如M|果S Y何U下F说S|买S就P写R这N没S样S了J封R有H的P要P个I
妇M||了R我L
妈K| G说J买F的G要G|我J不T你T给R退T
妥M|了F
妹K||她T
姐I|说R好F妹S|她T
姨I
姿E
娃H| C了H|的U了L
娘K|家G不T G|我G的I个H了Q
娶E||妇H
婆M|了D的I O不N买G管H再R唔U问I让H娘R翻T|不S算V撤X买I再V说G日H等P这J报T了L退S批S多H给N回S消S家J让P管G取S道I别Q看F去F在J着G才R
婚H| I了G礼H
媳M||让V的I
嫂I||了S好F
嫌F|弃E少H我I
子J|来F乱S好D放C真E都G先S呢I退U考J说L教E又F的P随E买J在F多G还I作I拿L收G|买R吗G了P上F钱L完D不O单R先S别P这R回H好H多F生H写O点I学T你J喜I当P死I让R呢H等Q撤U开F消T吧P着L楚F有O也E已R转I思T校G又H肯G收L
字K|慢F都J写J丑J L|点E得D好D谅F了O你H写J笑F看I单R眼I慢G一V
存Q|档T你G着Q|了G
孙J|子J|玩T乱T别U的J
学L|费J了C会F着U|的U买Q交G写R来G会G了L到G
孩M|子K|的T手R发R放H问F别S要I个E真F乱L得G是G再Q
它K|了I L|买F上F
守C
安M|逸F心H排K慰E静D
完J|了I就R这H再O呢T N告T|定T就E再R写T一F诉U说R别R个F决Q声H钱Q这Q睡H发Q期T才O行H上F看I也H报J想Q
定M| W了C中C要H的D吧S呢S买L时T不S稿Q|再Y不J你T了H个Q告S来P要T先Q吗T就E算S
宜Q|点T|买S
宝I| I子G
实M|在F
审R|一V
客I|气A人L服E了G|的J没T问P消R先O反T别R
宣V
宵I
家L| I买S说U好D都Q一E写T不I娃J孩F人I门F|吗G着D的N再R你J看T一F上I没R不Q都D来I中U写R门F先T好G回S单Q饭G电F收S过T口R大F票R去H忙G发O酒H只H子J量S米F锁G
容R|我W易G
宽E
宿J| F
寄M||了F
密E|码E F
富C| H
察R
寫P
对O|不T吗X P过J完T账P吧S好Q着E对I就G劲R伐U手E|起E单U对P数E了J我O晚C说F用U好J不O一G你J吗S要U心G没I先T就K买J中G号R个F新S
寻P||寻W嘅T
导K||的U
寿F
封L|了S盘K|就T不S写P前H了N快H
将F
小K|玩E周S钱G单F美S了E伙G Q买I意G|的R一F大G写R不R没I怡F这P乱Q你R得E发O去V思G也F按S
少M|了G O打X来E赔V少C再S一Q算S合S喝E吃F好T|转E号W了H等S一P适T点Q你I要R看T个Q单H注S呢S意F没I说P我K着T
就K|这A别T好R当R它E发H算Q问R是K要H取T写P我F信C想J收G免V来I戒F咁D一H开J撤R后S完F到F怕D没I中J|个G这I样F它K要R别R些I么H今D点H你I问R心F了L倒X几H单I下N死S口H年G玩H子G退U信E来J定J悔S多K开G没O那Q气Q晚K看O聊P
尾O|数V款E
局E
居M|的G
屋D|里I|了G
屏M||碎H
属M||的I
山D
岁H|钱G|了H
岔W|了T
岗F| G
崽B
工H| F作I人E地F了I头R资K|一F不R这V还F就U买R少G天H结D写T下O了O记U发J家I
巧D
差L|一I G点O你G钱G这I两H|买T忘B中G过E写R这T没Q赶G封G钱F盘G意R上G下N
己M|发X记V留P的G选F买F去U看R|了Q买S报T去R着R的J点I出R
已P| R下W写W转G经O付G录V|记X报W单T上U买U的R好P看C我P盘T止U下P转H
巴I|适F
市F||了G
帅E| G
师M||了H不P再S上G算E过F
带F|伞H的H|你E
席D| G
帮L|我O写C手E他I你Q|买C写H记E的I了T下I看S对V报E问O查V吗D上K撤X整E改U点C收G掉S定S落F录E删T哈G你T再H取U垫G消T打I追F退U登G搞E换R过P核S参Q号R选P个O注H没P不Q检R这I投G弄J押F加G决O单J
常G| F
幕M|碎H|了D的R
干I| K|呢D要H
平I|安G特W时F F
年I|了E回F好E底F货E的Q轻H|好I家H没H买T的P这R来F它G还E人G过H就Q大H
幸M|运G
广E|场I|舞J
庆I|祝F
床B| F了F
库C
应O|酬F O|买U的R写U
底M| P了F单G|不S买U着F
店H||了P写V不I呢E生G
庙M||求H
废Q| Y话B纸S|的E
度M| H
康F
延Q
建M|议V
开J|心F奖G过U了N玩P错U门F眼H会K开G这R我I|看C我J说T再O一H好E笑Q的P这P写P定Q吗R买P会H真H都G张F么D个O睡I啊D开G你J车J上H点F不J叫G气F
弃S|了T
弄K|一D错R|了P别Q
式R| Z|样R这R下T
弟M|带G|了S你Q我Q这V的T一J忙E上G
张N|了E是S写T的S你S O单P不P那T我R|了T写S没R不P钱S上U是R边R要Q
弯I
弹T||的R
强F
归M|一T
当P|真X没U我W单U E了E时R冇U|没W发Q这V到R过Q有N看S单R吧S就T下T
录N|过V不V错F
彩L|头J的S金F
影C
往M|期U
待T|定T我U着E|再U认U
很G|久I
得J|少C对T唔T闲B行U要E我K很L过F买R改T早G嘞E劲E真F啦D见G呢R给H手F太F|吗T了S写Q上C好H别Q先U你I对U等U点F买P的H快E改Q多G没R看R吧H子I笑H过Q疼H嘛R下O儿G退S问S啊I这P算P划S起R哈H再O
微H|信I|转K的S
德E
心J| J态E发T跳G里O买E吧E一G就E写K思T我F|不R撤X了P买K发T没T先U有E事G再S到P错F会G
必I|中A须E
忘H|记G删V|我J上H过S不Q谢F忘E删T关E的P先N等Q买O个I撤Q吃H
忙H| J吗E死E吧F写R了L啥G|的H上H行H再Q
快H|写A点C H递H封F啲C删X乐N了V划T|了H写J哈F要G上I盘G不K错H到I掉T回R紧F机F吗E
念K|日H|你Q
忽R|略U
态J
怂M|了W|买R了R
怎N|样S么N|算T写O赔S没I不F看R发R了K的P法O
怕K|不P输Q买T了R|就D买I先J不P写I发I别R上G错P等Q来H
思M|寻T|了R错T不S下G晚H要T
怡F|情F
急K| J着Q死C写Q|等U慢E录U来F急E别U
性E| F
怪L|你D F|了G
总I|是E算G数K共J|中G一J多K少H
恋B
恐J
恢J|复I
恩E
恭M
息L||了R写S
恶W|作T|剧T
恼G
悔N|了Y死H|我R写F
您J|了E
悬W
情K|况T|再S了S写Q下R
惊E
惨H|了H
惯A
想M| X想V我A好P到B一U不U动D改V玩S哈V再F家D买N这W法Q赢E去E越R换P写R撤U要I上I下P退P出J|这T的H又V一K你S买I再Q下N先P别R上H气E个N来P怕S等S单O它G财H楚R少T说R号V赶I年G算R告P是O
意M|见W好K向V就S O了L|不R别S再T下G写H你I错T晚H我N变X单R一I的K撤T啦F
愚M||快W
感H|冒A E|不P了K好K的F
愧E
愿B
慈F
慌M| K写R
慢J|写A慢I来E了D O着V|来E急E写G
慰E
懂H|就G我G了H|的H不Q
懒M| D
戏M||的V了G不Q
成O|别W吗T了O不O N个G|不S写S的O再W
我K| I问S的H来B就R了D才V这F打I重P也G是F要J先H一J妈H下I怕S中G退S消U选T好F没O算P家I别U查S在I确I换S改Q挑S报K写L手R电Q钱S录E得V收R落D放V点U加G买L定S不N对S还L等L想L反T抄F上S决P核Q知E找Q后O瞎U赢F垫H撤O表R考S朋P账H划R谂U接J心K估V参Q自L用F推R弄H哈D看O早R直G媳G盯F减S耍E记L乱S漏I小F呀D求I欠G女J都J倒H听N忘S|想T下P别R再S改X了O问S没Q发O先R不N重W退X对R等U才R单J买O量Q上K报P来O财G悔W也G核S一N过O跟Q掉T在P这O话O面H大E子L决V转J行L带F注G打O次J差E消R些H商V瞧U么Q就N慢G的N收Q点J车P条R会O三G虑U酒G取Q忙F乱T份H试T人L院E写L算O到Q换N给O思R见G得K他K水F主Q豫V门H好K心J客C她P定K班H叫F醒S爱F还P啥R便R认N势R咗U医G同Q已S啊N鱼H呢Q进G晚P划T跑F电O王G实O钱K吗J以H准O练T冲P包J经P参U陪F关S睡K第R封G去P录H送D犹R怂U式R喜G金R信L梦I动P无R微J后O强E工H赖H是N托I聊F唔T比S间U零F烟J播G头P运L娃I签S吃J花P放H戒I意L休G本O几I伙H它S令S满G谋P加J样L洗H
戒M|了T烟F赌S酒F|不R掉E
或U
战M| Q
截Q|止H|了S别V前G
戴J
户J||了S的T
房F| J租H子G|了O
所E| G以G
扇E
手M|机J气I滑R术I写D酸F误V不R痒G套E脚H欠U记U|别U了Q字D乱V的O去T打K发P没J慢G出T换D用G要J子U好O是J等S号G充H误T都F这K再Q电K写O样H能F今R还G你L碎G
才P|买U算U下V写Q要X冲W不R想G那N开Q行R|买R要S的H写Q来D过R数S空E记U这I是K我S那T去G算O样U发G号H钱Q条R报H
扎F
打M|了T字J算S听X工E扰H完R错O架G住T的N球F雷H烊E单S几Q L卡G麻G死Q电I下F样U针F|慢G买Q就Q比U子F要R到H来H将E再S车G方Q重U写Q单J了O在G下Q死H零S别O玩U电H样T折T好H算R钱S想E你J的O不N遍R去J球F人J开C错S改R真N这O苗H睡I
托M|梦K|了R的F买I问Q
扣M| B了D钱G|买U
扫D
扭F
扯M||呢S
扰H|你F
批Q| R|了K才T
找I|别V我F你J了C不F I|写W人T钱F下Q了J你S
抄O|来W错U一E漏V的T|的Q你T下I
把L|钱O我K它W J握R你J关S|再W给G不S了K来P换T吧R说T划S个T退T写H下T子H掉O
抓M|紧A
投M| F诉G票S
抖M| E
折M||了I
抠E
抢G||的V了T
报M|单A过W了T价V一F不S到F O|价V你R个K别T单I上S一O报T
抱M||晚F不U
抵E
抹T|了U
押M|金E I两H
抽M|烟D筋G|不Q来S
担D|心G
拆M||了F
拉M|倒T|吧Q
拍P|给D板U|了B的Q
拐R|了S
拒S|绝F
招D
拜J|的V过E完G了E|拜H啦E来T
拟V
拦R
择U
拳G
拼M|音F一F
拾F
拿M|掉T主S手R到G E去Q|准W的R乱P意T不Q机T别R主U再R钱S是H
持D| G
挂M|账C起W了E我E|了F上G账G
指M||了G
按O|错Z的V这G住S出S到S呢T|写E的P不V了O算S先S买G
挑U| Y的A一S几T|个V
挡E|不F
挣F
挤G
挪W
挺D
捂S|着T
捎F
捞E
捡M||钱E了F
换O|一Z了E S成S车D掉U我G别U过T灯H不S|了E个R手D好F像I换R气E再S号P机L是H没F还I写R买I下O点K不K钱I作D子F
捧B
据N
掂K
掉Q| S这Z一W吧W的T牙F|了J个S掉O单O
排M| R队K骨F|呢F要I
接L|着A孩F不U写C了S吗T P这T下G娃G一E电G|子C了R吗X来F这Q话I接O
控I
推P|荐P|的C吗W了F买S
提J|交Y醒K了J|买V天I
插C
搁R|着T
搏M|一D E
搞L|一E快F掂D点D定D反S的T两G|了S我G下H买T不Q这P点H
搬M|家I|了G去H
搭M|档T|了G
摇U
摊J|了D
摔F|了I
摩G
撑F
撒E
撕X|掉S
撤U| W回W单T下T吧V的U掉R一Q撤T|吧W来S别Q下T写H你S吗S不H谢S报F刚T
播M| F|的V了F
撳W|错T
撸E|串E
操R
支M|付G|宝F
攰E
收N|到E不T回Z吗X这W手W一C藏U工H摊F就V唔R款F着E下D好F单J钱D据E得S O返U拾F|没E收R再S种S吗J写Q了N吧H到J来N谢G话Q你J钱J才S就R唔T复G有H成Q请K发J算L
改Q| U一Y改Y了H好V名C主R不I小T下T成N单U少U到N号Q|下X等Y了G这H点W意U别Q发T去E写J是G的J玩T吧S我R字F号T先R个K一O打H车H子G稍S还G叫E你N
放M|心C假B着V学C工B一V弃R到V鞭G|我Q写G买S一F不J别S心H单Q再T
效V| V
救J
教Q|教T程U练E学S你Q新S一R|下T我Q单R么T人S怎Q了H
敢N|下V收V买Q T看D写T不P|了T么W算Q收R敢J
散P|步F
数M|字Q一F对R也U|算F再R下D要U过F等R好H定R数F一H不O你G单R改S先S
敲M|门F
整M|了W点D一F活T天F两D L岔Q起H错Q的O|了T不T你R没U别S酒G个L写T
文L|化F|字I
料M||不U
斟U|酌U
斤F| F
断H|了L G|了J
新K|车H澳T单J发Q写U来O号F做G|一J这R发U会P你S旧D始F
方M|便G说S|不S打G再Q
旅H
无M|视Y效S误C S所I|写H买S谓I
日K|先W嘅T N快I|不R乐G写U你F工H钱F到H好J复G买P了Q天Q
旧R|单T的R D账I|来S清H
早K|点A餐C J就Q安F下T有U来F了O再R|了S早C睡G就S想B单Q说T那P过P写O这R别R心H好Q老L你Q道R点G要O钱G呀G
时K|间I买U再T机U|要T了S买S不O个W发H好I没K下R样H时G
旺C| D我F
明O|天Q晚X白G儿R S书S|再T的R才U买R写S上K钱H给I转H见H这U单T结G吃E账G班H那U我P定V补D期Q清K发Q没I雨G假G今P
昏M|的V|了U
易G| F
星K
春E|联H|了F
昨P|儿R日O|的Q这W单S了J个Q今I天H就R张W一H又J我J看H喝F梦G钱H给Q还D没J报U差I过P漏S那O转F对I买Q大F出U谢G输J打F算J着G吧R雨G球F欠H见H发P生E去G点I听F心J手E黑S做H号R睡L吃H录S不L太G掉G运G气J上N写N前S整R空H期S聊S
是L|这T不Q上S下S要F单S那G多U别T昨R问H真N没G重G刚X啥U算Q聊S开G太U个G它J写O好H老L输F的E测F今N有H让Q大H已R说Q你J|写S期W的N天Q买P才R个P多R吧Q单O真C了O法U重U等T还U昨S说K看S那P少Q婆E自H改T别R中P价G给R儿P笑G稿S复I人J来L钱P己H可F能F点K啊G住H板P吗N定F拿T聊R及R撤T它H共S漏T爸H也P消S录S样K注R哥I式R老O搞S错Q几N孩G意I
晒M|被J|单U子I
晓M|得N
晕H| J
晚K|安A不P有D上K了Q吃G又E我U这O来F吧E要F几I看S再I做H|这T点F就R的R见E有F再Q转G张S着F买P中G气E到F我L定P起C写N收S球G门G梦K睡J奖J去I准S大I打K赢W单N玩T你O扰H报O接D明U空H算R意I期R送J
晨B
景C
晴I||买R
暂R|不U停R缓U|下Q别S不R这H要P
暖F
暴E|富G
更M|正U
替M|我Q|的G妈H
最K|后I好F|多T了G少U发R不N下S单D再H是H要O
月J|了F|的U没F了L
有L|没S空F错S写V误U你D变X钱I人P点O个O感J一K劳E位U剩S出T别F我E待R心T问Q数E烟I|买U写R这V错V了J的L么U要P题S先U号U有N少H看J停S我K哈D乱G入V着P改H样U开G法Q能S就O吃G行G意Q问N完R单L出S怕S里R会T觉J见H气K没O议S扣R手F
朋L||问X写D劝V了H再S单I没O的K家F也I看S价S回S消S想P这H来L
服C| K气I|要G
期N|的R差G没I免U这T就I才S期F吧Q还F别Q用N了N P唔R买J赢G单T停T写I|没E单T期E的Q了K这H得D中I差E是P别P再P对U过R玩R死I不K张R天S气H收S
木E|有I
未P|定T决R谂T确T|定V好W
末M|再T
本L|来X期F就E上T|发Q的S有T想O个U写G来G我Q要Q这Q不N记F了N买Q
术G
机J|乱T场E号E坏L不J了N上R|的R用F不O到R字G乱T你I卡E
权U
李M|写V那Q|是T
材M|料C
村J||的U
杠C
条O|是S P别S条V为S发H撤S|的S错V是Q准R了N这Q
来K|一B了I再U不Q没D着U买H问W这G就O晚I吃F接F送I两F电S几F真T喝J我I财H|不S单I别S及S要V看T哈F是P的O先P没S撤X个J来G定S多E发O玩E给S到H今T吗R好K点F再P子U算O对Q照G人J大E坐J
杯J
松G
板L|再F写F的T O好G在H了J看G|好D意S天H路G给F下J气I个K不L要P报K吗Q没N别R一I开F生H
极B
构U
析V
果N| S还T有G|买U写Q就P了L这W中P一E有T才T
架J|了I I
柜K|子D
查L|收D查V过G Q|这R单T再S写P别S
标M| E
树M||了H
校I||了H
样O|写P发U N报U板T能U单T吗R算R吧I|吗W不T单Z多S少T对Q得T我S吧T中S别R没R以Q看R重R写Q可U你O几Q
核P|实V对O U|再V下R了G没G错F的R
根H||我G
格M|式R|样T这R下T不P
桌I||的S
档M| W
梦F| E到J里J想F话T|的J发I有G别T号F说S
梭H
梯J
检J| G|过G下R
棋G
棒C
楚K|了D|写F下S
楼G|下L|在H的G
概T||这U
模S|板U拟U
欠J|你D着K|一G买U少F就S你D转H好E个F
次L| Q你C就V的Q那O我U赢G见H差H吧R算H|了H不E单S的N我G写R这I你I下R点H家E那H谢G错I看T样Q酒F次J转J面H发G完F都I请G真H对I
欢E
欧F
款M|再U码H|写V发G才T
歇U| T一O
歉M| J|晚F
歌M|呢E
止M|了N前E|单S
正O|确U买V|的V
此R
死J|了I我K N人I|不N买S
段S
毋T|着U买S|写T啊T
母E||的F
每H|期F天F|都H
比R|方Y如V我F|说U样S了I还F不R
毕E
毛G|病K
气I| I好H了E人K怎F一G预E|买W样E我H么F不N了J天T去G错G死G报D该G
水E| L果F|没G手E少W再S一G买S
求M|中B解U的F|求G签E中H一J下S
汇G
汗H
汤L
沙E|发E
没M|定Y说Z事D钱R了E错D买R选V空C人I给T写R想Q啥B下S确X打T别D要W同V付V意D用C底U谈W O关J批U跟U多D封J赔W电L开H睡L真U喝F让V有N商T迟D来S算P少F核U转T把T退H到N吃K回O网E忘E赢I最S叫V精G这Q醉E答T录T洗D胃H点Q见L变H几H结P凑R大H考H看N完H|过E买Q别T完U好S下S不Q上R的I写O先P等T错F定S清T是D吃D饭E说H意Q死D我N进W算P题F看I记Q楚U么I同T你J车D没H要O话Q天H少F呢R聊I电J握W命D转H心P快E了N运F懂S去P也F够I大E有F开H来I认K机I赶D钱P婆N年H他H那Q走G见I报J回N账Q冲V点I急T理E就L靠H才S重Q早H菜E思J子P放J找G人H镜S嘛T哪F成O今H做F新I哈T准O确T爱E止F酒H哦V气O次I神E小G改H乱P动V胆V当R起R掉H烦I谢E工F撤Q功T系L太F期G都I还I发P补J出Q充H核T管G
河E
油F| A了E|钱I
沾L
法Q||了W下R的U
泡L|汤V面H C
泥F| F
注M| H意D写F|了L字F
洗L|了E|手F
活D|了H干G
流I|量C水G|发G
浇F
测S||不V
海A| F
涂M|掉T|了Q
消Q| U吧V|会G家F买I
涨E|价G了K|了F买V
涯K
淋F||了G
混M| I了P
清M|醒S了H楚J掉T明F空T|等Q了K下S不R别I买S我Q是R呢H哈F写L
温E| H
港M| R的F|了S中G来H
游G| I泳G|了F的R
湿H|了G
源D
溜H|了I
滑P|了R
满O|了T满B|就T
滴J|滴E
漂I|亮F
漏I|单D K掉C的Q|我J单S等R的Q这K一R啊H
演O|示V
澡F| D了F
澳R|门T|我D开U中E
激E||了X
火E| H车F
灯F| D泡I
炒E
炖C||汤G
点M|头W睡C K点D忘D的S错S小F发I儿E乱C我S写Q一D啊F给K来E钱H别G转J半E下R再O怕S少G|再X了P钱H买P上K发R过G等S单I才U家E头I气F这Q止D的K封F哈E老D看H打F错G起H菜E没R慢H别K关C死G门F说P天G果F花H奖I要L车E少P忘F
烊F
烟A| E了F
烤B
烦J|再F H你K写D记E帮H|下Q了Q消V
烧E|了E烤H|了I
烫D
热H| D死G得G水I乎E
然G|后C不W
煎C
煞H
煤H|气H
照F|写D旧F顾F片I这R|下D写I行G就K不R个O
煮C
煲F
熟D
熬G|夜J
爬F|山G|了J
爱K|了U吃G玩H G
爷M| E了G爷H
爸J|的F了F爸G|的E不R个G买H来U要T
爽E|快H I
片M| C了J
版X
牌J| H号F
牙J| E|了H
牛H| H|了G
牢K|了G
物L||了I
特M|别D意F|要U
犯M|了I
犹P|豫O|了G写G
狗I| H
狠C
独M|胆X
猜M|的C着T|买T的F
猪G
猫M| D踩U
献F
猴D
率O| X|买U了U少Q
玉G
王K| E
玩O|了U笑S玩B一E的O手J|真E退T个E没U天H买I上F把F一E话T这S认F被G我R就L
现K|金D|下U了R要T还S
班G| A了I没E呢D车D|买R你K定T上E紧R报G吗H下R中E记U别Q
球J|赛I了S
理M| R我R
琴M||嘅U
瓜M|子F
瓦E
瓶F
甘E
甜A
生G|日A意F了H效U|买T点H乐G的Q别T啊F没K
用N|的W写Y等A回E找F改E管R退D N你S了Q记T问E不T谢E急G|我J写G你H电H不V钱F下R照H别J量G发H号G音G好H记P认H老F
甭T|写T记S
田G
甲E
电F| D了G话L影G视I器F梯J|再S的K里T打F说Q写Q电I买R不I报R好I
男D
界F
留Q|到U T一P好I|的W不T个T底E位R看T上R晚T先R别R下R用O给G了H
略W| T
疫F|苗F|了F
疯H
疼E| D
病M| G|这R买Q我T的U
痒D| D
痛I| J
瘦E|了A
瘾N
登M| W机E|过T我S
白K|了F|一G
的M|钱C N旧V话R一F都E单O那N别Q还S这T命F例U吧R写G聊W账I才W菜E不P心D重U啦S买E对G时J收H抵D要G新E哦I是I手G老Q下E你P跑U来J条U截S酒D风D号L意S|别R这I不O我O你Q发Q看R买L要P条Y等R录X就P再Q错S当R单P用G清I次D天I才S收I张R是N转H撤U给K完F死S个P今L明G能H样R板G写L图S茶G金I谢G新G容V来N起I报S又Q旧U呢F思Q问R账T一P参R出R知T喝P望F误T反T着I谱V翻Q说O核O假W晚H真P扣H开H期H很B会J去L西W快H对O里P干G自Q截T请G无S强F口R得O运I
皮J| D
盐E
监E
盖H
盗W
盘N|了S就U前I L再S的V
盯I|着I
直J|没G接K在I|写G了F你G下G我I没F
相L|亲I信F
盼F
省N|点T|的E不S下S
看N|看X到I的U着R行U了D得D O下I不N准C手F过G见J你T能T情S要P直H懂S开H而Q哈R再P有R淡F仔J怎R心S岔T中Q对Q命G他R错P个T|写G对V了I吗G不P情W再P人R先Q重V没I定P机D下J的P楚J说O发N奖G能T看G买P况S么S清N播H条S而Q睡F期Q心T行Q已Q单L等S撤U要P过F还I办Q也I气R什Q细I个O息F到I掉T声G起H思U得Q玩O懂O号Q错R它E你K中P影H
真J|好E Q香I要E买J多H该V冲T的K|不E写R的L
眠K
眼H|镜K睛I了P跳F|错V清G好J了Q买S等Q得S
着M|玩T别W点B写S先T不S等S急K了I明T买I数F发G收F办Q给T也H|了S别Q等S子F我N钱H点K给I就F先K用Q算R再R改R
睇M||先V
睛I
睡D| E了E觉G好C不F过I会E醒S|着F再S的V单H起H写I吗F没H我H天H买G
瞅S|瞅U
瞎M|写U买C发S按U说R|的T别R
瞓D
瞧U|瞧R Q
知M|我F|写V要S买N我F发T
矩L| H
短I
码L| K也V错S|定R要S上T
砍M|掉T|个Q
研M|究T|了D
砖E
破F||了O不S
砸F
硬I||不K
确M|认P定J的Q|再X写S了F一T吗W别U没R我T
碎F|了H
碗F
碰P|了S|了O
磕D
磨M| V
示U|范V R|下T
礼I|拜S|的T
祈E|祷H
祖H
祝G|你I J|中E好H家G
神L| A爷H|我F
票J
祷I
福C|了F
离K
秋I
种M|写T Q买H你T的T|法K不Q算R我R吗S
秘L
租M| H
秤F
积D
称H
程P| V
稍M|等G
税F
稳G|了B住D不X吗T|点F信U
稻E|子F
稿R| S
究M|了F|上G
穷E| F
空M|调A着U|写E别U上H来F我K死E了P天J吧S
穿G|点F
突S
窗M|口R户F
站F|了F
章I
童G
笋D
笑M|我H了D的U呢T|了J买I我K别S
笔K|误U R
第L|一J|次E个O写W单F要U你E掉R了Q
等O|我X下F他Y你E等R着D P老R开I车F了G回Q她T公G不H红I看T消T出T好G得F雨F电I外F|再R定T重U补U呢C确U你J完R改T儿Q转F车C奖G要H期T饭D好Q对S决T准U就E家T来P接D回P给H话P问U认P吃G账S还H板T结H信S去H上L新T讲S选Q头Q金U齐R看R息Q才O灯F楚V出S开K够U核P交J批U拍S请G点R知R机G财G时S直G娘T婆K哈S查S班N落R报P这P钟G封H月V快H清P他P帮T门F签S梯I电O几U消O终R本R量S整O面G覆T
筋I| H
答U|复V应O
签H|字U|不S
算O|了V R账H啦W上C错J你D多H命J今S数Q这Q球T下N是E好L求S一O别S去G|了I一F别T你G我I多J要N次T账G没S上I钱K吗U有F再Q给K大C是O下L的N老I说I等P先O遍S来H今K这K啦R价V日G得G
管J| V这U它T了D钱G写D|这H买I
箱H||了H
篮D
米A
类W|似S
粉I
粘T||了T
粥E
粮M|食G|买R
粽F
精M|神G
糊N|了I Q|的T发U
糖D
系M|咁E咪T|写T日R多G咁R
素H
紧I|张A写D的F P|了N
累E|死I|了K不S一E
緊I
纠R|结R
红H|包G色D|发D收H
约O
纪H
纯U|属S
纸M||不T了P
线H| I了J
练R|习V手U练U|的S
组P| J|我F
细L|点C I
终K|于D的T|了H
绍C||的G
经M|写T报V买T下V记R|别Q了L买Q写S你P
结K|婚F了E果R的T K账H清I一J|单T一H不T这P才U说S
给M| D你L的B别U我L了H过T个O写S阿T下S老N力F|看R的R你T了N不Q买G参T考U写O对T话S带E那T准S没P打H发F别I他V说I老R信R才R这Q开E在F分X钱J去J单P转J假D边R怎S弟S意S见U定R划U玩T今I上O价T掉S头L钟T讲S自T复R零H啊R撤J赞H留I排F吧K是R包J再K漏H取F着I己O消L行I我L娘F安H理Q
络M|不F
绝M|不G
统M|计V统E|的U
继H|续H
续L| F课T
绿F
缓S| V缓U一S|缓R
编M|的V辑T
缘H
缸G
缺M||来E个W
罐G
网J|购F不G吧G G|了Q慢B刚D好J
罢X|了X U
罩D
羊D
群M|里N|的S你F买N单Q别P
翻M|身G翻T出Q|旧T来P
老K|板H家A人C是H公O单Y李S张S样B天C规D王Q哥G陈R花I朋E不F友G表I号E地H赵U了E|不Q的J别Q撤V家F先T买K报T你Q老C日H再Q翻U见G选C多G也E在K才T矩E退S啊D饭K那S没Q写O忙D好J还O跑F是O梦F喝I吃J今L完R改Q取R唔T号G起H班I骂P肯T历V停V睡H嘅C机G人L意N做N下K眼G批N有F就N样E婆J自I道I清I病G都F真I客D字I边N给O赏I记J子P认H吗O鱼H镜F行P换T输H收P顾J慢G开S长J年G财H减Q让O房J酒H方E工N照H名G
考M|上C虑P试H一R了E你Q|了G下S中T没G我T
而M|已S|写R
耍M|哈D的R了U|的V
耐E|心G
耶F| G
耽F|误F
聊I| F了E天P聊T|不T买U的T
职C
联M|系K|你F
聚C|会G F|了J
肉I| E
肖R|也W|好F
肚E|子G
股M||跌G
肥M
肯M|定F收S V|我S
肿D
胃C|口F
胆M||大I
背E
胎B
胖B|了D
胡M|子F|的U
能N|买X下S写Q退V赊V改U接U会R收O要Q撤R看F不N赚S|能S不T就R少T先U多Q单U要T改Q样T再R算P一H话P退Q换R行H消S好D说S
脏F
脑M|子Q|的T发T
脚A| F
脸L| H
脾G|气G
腰B||了F
腻G
腿E||了G
膏F
自N|动V|发W报T的K记U了O看T出U去P选D留Q写S不O来T我T着Q
臭D
至F
舅M|舅I
舒G|服I
舞E
舟G
航G|班F
船F
色M|的G
节H|再T
花H| H钱Q眼P|了S错S不J清G看I
苗E
若W
苦E|了C J
苹F|果F
范Y| T
茶G| D店L叶H|好H的P了I听U
草P|稿U
荐Q| V的H
药I| E|了J乱R苦H
莫Q|写R忙W得F买V忘D慌T记T信T漏F算T|了E哈I错F老S写P忘C
菜D| G了E|多G来G吃H买T到I
菩H
萨I
落M|咗W笔R单K雨F下I O|了E我H啦T再S
蒙G|的E
蓝K
藏O
虎D
虑O| Y下P|了D
虚R
蛇D
蛮E
螺E
蟹D
血F| G
行M|不S吗V就S了L吧J|买U再S的H转H单N
街C
衣E|服C机F
补L| H上L两H|了H点F
表M|情I|的S了F
被I|子F盗V|不P买R收S别U惨G
裁F
装G|修G|了I
裤J|子G|了D
西J
要K|了Y改U不Q的G是R换T中C写H命E忘D加S开D等W漏B买J撤V退Q再G去I发J封F动U搬E么S打F啦T录R多R笑G取U O玩F补S想R搞H早G弄G登R|了G不V等Y错A买R下T一P要K多T就Q退V来R行E吗V改S这O看S么T话U今S些H天P钱O几T得Q发K号T个O气F车E是J才R财K呢U半S说I算N进R报E死F漏E还P少O啦G回K换R雨I水G意T快I加N喝G班H盘H老O划T好L命F去O吃I量T诉D开J
覅V|写S
覆M|实T|先T
见I|了H面I没E怪F过H|再R不U写K了K先T
观T|望S
规M|则V
视M| S|了B的T
觉P| A得T不U|不S样U了I呢T吗P对R行R
解O|一S|下W
触S| S
言G
譬S
计M|划I合T|这X计T
订M||了F
认K| S了G一S怂T就T为W这P要G|再W下Q我N的I
讨H|论V个H
让M| U你T老S|的H问V下Q你O看R想V先R买L好E算S太D多I带H不N转H
议P| Q
记M|得G了X下C Q过X录P着H牢C住D的Q完H好O到S写G号U性J|了Q没T我H一P过S上H单J等U是Q用U啊F买T号S这S有R名F组G数S里S帮G发Q得R
讲M| R信F讲T笑N要U话E下S的T|买U的U个T我U啫U玩T用F再T听S
许P|买U
论N|文C T
识K
诉M|你U|不R
诊G
试O|下S发U算U打U没G了D机U的R写Q|气C别W了C发T机U运G买F试T的S过F就I期E手P单J新H
话O|就T里T算D唔S|了P再U说G别Q多H当S过T在G接H我L数J唔S
询V
该J|买R中E下V不O来H发V|了C下T该Q得E我I
语M||别V是T了O错R打I这R写P
误S|触U R发S会P
说N| R话D我G的S你D说V了I吧U今R一I谢D着U换U别T不O买K他R声F呢T过T有Q啥E清P|要Q再S等T行T谢D就I好R写J才S不O上H少R退V是O也D别S消V呢U的N先O样S说I气F一S可V下N停R清D晚I取T号R数I得J都H期S收U声J书S家G没P动U买N钱J来K子Q记N听P她P请F天O中H许S
请L|你C问U勿U客F D回F假F退U教Q写E等T忽Q撤T|了H个F对G认Q饭I下Q吃J否S家I是R的J
读D
课H||了E
谁N|的Z买Z写T要W发P不E下T|的T这S不F要W单U都J
谂R|下U谂T
调P| I一T整W|一U下Q了G不H调H
谈Q| U好N
谢H|了A K你F啦D|谢F你K啦I哈F心D不R
谱P
豆A
象M| D
豫P|了F R|写H
買T| U
财G| E神D了I运G|爷F来F
责M| E
败H| T
账J| K再V对F了I清F结F用T记H没H就T上P吧E哈H|的U不S我J买R没G算E这U清I发H有P注G错F单O一G天F看H点G底E得I
货F||了E
贪M|心G
购M||了L
贴M|错S|的R
贵M|了R|了T要S
贷F
费K||买U贵H的F
贼E
资M|料V还H|再S不U少H你H
赊G||了T
赌P|了V S|了I不W输F
赔P|多Q的O得I几R钱Q率O|少W单U多Y先T写H我O的R变V老E不O
赖M|账F
赚F|了F多T不E钱H|钱G点G
赛F||看E了H
赞G| D
赢I|的D了Q F过H点G一F|才W少U就Q玩E次G留C再S一H扣H家F来F
走I| F了K起A不F一G势P啦E错S|开E步H了J消S
赶J|紧J上J在C明R|车D发F来I的D报D你E就S盘H快H封F儿R再T
起K|算C了V结H飞D来I晚E的F步T|好E先T了P你J上G不R这S报L
趁C|早H|买F
超N|市D时R限U支W额R了S|就T的E写T
越J|不J|越J不U
趟M||买U
足J
趴E
跌C
跑J| D步E|的G天I去I呢F了P
跟M|了V着G这U你K我L就Q|对R气T好G上R买I聊H个P说N婆O先Q起G发S跟U觉I报R老Q同U去H定S不K
路I| Q了H回F上L|不K买T你D
跳M|过Y J广H
踏J
踢I
踩M|点E
蹭D
身F|体H H|好H
躺G|着F会F
车J| K呢E被D牌D|再T还B买Q别R点F好H贵E
转M|你A A了D账H发R来S错Q给O运I一E|你J再T的P别P不Q了K转G人T上F一I点E发D钱H收H老S下I家U才T注G错R查G是Q写N字S李S
轮M||了F我G
软M| B
轻D
辈E
辑S
输K|了G光T就F赢F到D错S的H O|当D算E没G老F单T你K起E发U明H今T不Q要H玩J手T多Q裤G的R
辛I|苦J
辞F|职D
辣E
边M|个U J写S|了P这S写Q别S一G的H
迁F
过O|了S的Q时T去H节I年K来I点U一Q你S数D N奖U我S几P头G老H生I啊S伐C下E|再Q的S不R错B一I单P好H点F就Q去D没I发G间Q个J我O次Q遍G可F过H要G回K吗L问H消T真Q
运G|气G I|来I再S晚H不P吧G
近H
返P|工B|喇E先U唔R给I
还M|在T没P有G能S要J收U F是L差S来I完G你F想G记H买J愿J|改Z买F不Q想S定Q了P等R好Q选W个I问U吗R算S别Q你G这H睡G来K记F没O呢G下J它E封F加U一Q商P虑U多H再I快F够R量P撤R少F那J吧L完P组E头P钱Q得J看P上K收H打S明T就O注C应Q出Q样H他R说P犹S豫S有K止E信I子G意R班G饭H婆S钟H玩H吃L还H确T面G
这M|条Z单R张Y样S种V期I几F些J点E次F不U个N注U天B回G边H一I组U笔U就E口F款S|了R吗S不R别T写H昨Y是R对X免Z再F着U行U钱T中Q复Y已U收S得Q问U要K先P啊U也D他U发O上P明W可S吧Q等S赔T式V掉Q你O整U换S经R回O放T找R呀V子S好J能J取S期J以S撤P废S有O错I消R稳I账S晚K什S边V成U认S参V大R弟V客F吃R录S给N少N人Q多N板S今I怎L赢T想O样R戏W月L过L啥U注T准H哪W新H黄S婆G都R稿S加D心I歇V死U当T删V出J事R合T为U庄U输Q旧S用N结O超T试S机H旺F冷H题R价I说K另H拿T无R归R格S关T啦S工H待R懂S们P组R群S么O空P水U停N做R教S电K
进M|来F不P去O|去T
远G| I
连M|着H
迟M|到I啲S了Q|了K
述U
迷M|路F糊U
迹G| E
追E|一D了G|个F
退S|了R掉W休C回T单U我S R烧G款R你T伍G钱R起T给R群G一P|吧Y的G天E了K买H再S吗R一H我P回F给U写H赶E手F这H死E谢Q上H金J
送K|了B钱I|不R一G学D
选R|的A T一W好T不V选S完P|个T我R你S它F写Q
透D
递G| H|去G错H
途G
逗M|你V F|玩S呢P
通M|知U宵G|你T我D
逛G
速K
逸F| H
遇F
遍M| Q|的T
道L| G写S|不S就R要S了P个O
遛D|弯H|了H
那M|单T张V天R条O就H么I再E别S|了Q的R是T没R有S发U算W写R吗F别N先S天N要Q去V说S来H错T号G才S雨G真D那U对Q取R还G死G好J定T再Q车H消Y手N
邪C| F
邻M||吵F
郁M|闷G
都H|买W是I没H发F写F要J说F不L好I|我I买Q点E这F要R用G下H别R中E发L算T去H开L会D不K查E
酌T
配R
酒H| D了F店E|好H了L开H喝H得H
酸K| D菜E|了H
醉M| F话T了L|不P
醒N|再S着H|不R了Q再R说S呢H都S的Q
里M|了F写V求G发K好G扣I坐F给H的N别T没N|买T不O客E单R的P没R错S别R再U电J行D你L呢E对S生G大F好I讲F例T来I点I水E
重P|了Z来Y发W复S写N要B新N打U报T I单T算R点I|写R一N下R算U份U了L给U人E过T你P报U张U不L选U来S是F发N
量M| P了F|了F的H再Q量V下Q
金L|额Q了H|再S我R买R你F来I着E单Q改S先Q到R等Q下P扣H定P了L
针E
钉G
钓I|鱼D
钢D|琴G
钥F|匙F
钱K|收C L再T了I退U够F下Q已F写U才T等H少F啊U晚F也G在E到P明G还Q给L就Q都K回I先J转K多L|你D写U买S不Q再S就R才W的E转H钱F过I子V单P撤S到K要I里G来G信G算Q事C下P经G看E一J着I好I付G会H等U消T个O小H老J吗I弟G取T定R声F吧O哈J退R上K我N先O说J码G光P落T儿F改R对N也I花K
铁F| H|号H
银M||卡G买R我I转F
链B
锅H| G
错Q|了T G过A号Y人T单Y咗Y不A吧W名C咯U群R发U就F的P钱G一U金U地S期S怪G窗Q账F哒T数T写F|我H了P改S发S重S就E下U吧F等Q这H来N哈J额T错S方S数R停P那R写N新P见E哦G心F不L子Q出S撤R唔R多I骂F点H单O打Q
锦C
键N
镜I| I
长J| A|了S的S
门J|口I了Q没D K|人I到T
闪B|了E
问Q|问V下U T的W一Y题G这T候C你N多R了J清Q就D哈U个R能S他R|再U价V了E写F好D少T这S是I说H么J多S先U行Q能U楚Q哈F就H下O公R的J为E上G大F吧G给Q婆P什G收U已S哪G哥S率S借H买L怎J
闲C|着F E
间M|到I
闷H| E
闹M| K的U着N|的S
队J| D
阮R
防C
阳H|台G|了I
阵M| V再R
阿M|辉V|写S讲S了Q要J
陈Q|那S
降M|一U温H|点R
限P
院E| G|了R写R
除S|了S|个U
险O
陪L|跑E
隆E
随M|你T缘H便O|买F写R一Q打T记S发T问R了F玩H
隔M||再T这S的J买P群W人U阿D说Q
难H| N受G选U过E|死F
雄F|起G
雨A| C了H停J|没I买S
雪B|了H
零K|头D钱E|不G给G钱H你I
雷E|了H
雾A
需S
霉B| F
靓C|仔G
静S
非L|要G|买F不I
靠G|谱R它G不S你G|了I吗S晚E靠Q谱S
面J|是G重T这H的L那P还G有U|我F条T算Q了P的J写L吃F人E换S
鞋D| D
鞭F|炮F
音J| H打I了G|别S听G打H错R了Q说Q
页B
顶G
顺K|便G E延V|了T来E你H
须E
顾L| H
顿G
预P|测U算I留T报E|了U不J一T
领K|奖X证F|的T
颗G
题M|不E|吧G写G算R
额P|度R改R了O够H|下S定R一R先R
颠M||了T
风L|大F I声U吹H
飞K|机D
食D|咗H饭H|了G
餐I| D|了G
饭H| B吃E了E局D都K|了J你L没H得H别S到E不L
饮G|茶J
饱D
饺C|子F
饼H| E
饿D| F死G
馋V
首E
香I| B港Q了E|好E不U开V
马I||到I封F
驾G|照G
骂I|了K人F|买P
骑E|车I
骗M||的V
骨B|头G
高I|兴H考E铁H了R速G|买S了K
鱼B| D|了G
鸡I
鸭G
鹊F
麻J|烦K了I|你J再G点F先U别R帮I删T没R对U我R退U
黄M|了T|了O
黑H| J
鼠C
齐M|了C|再U
龙E`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没发错|真买不是问问|这单没写过|新单不是旧单|不撤单|不退单|多了退我|明天再来找你买|算一下多少钱|别写错了|别记错了|别报错了|别写多了|别弄错了|别下错了|金额别写错|金额写对|我想买|我想下|我再买|再买|再写|再下|重点买|截单|停收|等一下|仲想买|写住先|有人说不好 我偏买|澳的|随缘写的|不加不减|不补了|别理他|被交警拦了|有点晚了|乱买的|乱选的|撤销处分|重新登录了|收了吗|拼多多砍一刀|不买多了|有人没|下周期末考|中中中|结完再买|输了不玩了|等下再说话|这群不让发链接|手慢无|我不是故意的|可以可以|不上不下|不解释|不可思议|不要慌|不要怂|不止一次了|没胆量|不要写串行了|手套没摘 戳不准|歇歇老板|再吗|晚按|下次再扯|我负责出钱你负责写|上香的时候碰到你妈了|侄子出的主意|最终版 写|真系要买㗎 唔系讲笑|随手翻书翻出来的|消遣消遣|听说油价要降|算错了吧|全买|分别买|金额|彩种|金额是|计划下|这一期再写|这几个我研究过|榴莲买错了没熟|下车了|说不买又买了|别手抖写错了|抓阄抓到的|不虚|不添了够了|别写太草|拒绝内耗先买再说|不是误发真要买|不测试了正式下单|发出去就不改|这个不错买了|发誓这是最后一次|吸收昨天的教训|早知道昨天也买|想买就买不纠结|把昨天输的记忆删掉|没取消还要写|说写就写|观音庙抽签抽到的|过过瘾|这期的|当天的|这单另算|换个方向|初心不改|中这单就退出江湖|耍耍而已|预算有限|个仔返学未返|请按程序办理|唔該幫我寫低|已经transfer了|这波不亏|你再写错试试|八卦一下|号码期|清单'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '一开始想买|别人说买|图上写着|买不起|懒得写|舍不得|赢了钱|赢了|输了|中了|没中|金盆洗手|随你|翻一番|加点|停|不好说|左右为难|有点慌|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|没什么信心|难取舍|万一|为啥有|上次 没中|我想调低|不赌这一把|没胆子|怯场了|以后吧|他自己会找你|我妈会打给你|今晚啥好|写几注好|没头绪|没方向|没思路|新手求教|怪怪的|分不清了|看不清楚|全改了|猜一个|吹牛呢|开奖结果|看老婆脸色|不了|不是我的单|不是我的|别跟我买|先过个目|再联系|对吧老板|单子没进|你写清楚点|金额没写吧|别跟我|落过啦|仲可以落咩|冇落|好多钱|覅|撤|退|清零|写错行|不|别|错|等|删|改|我试一下|不包括最后一个|多的退我|收够了|满仓|晚了两分钟|封盘啦|刚封盘|刚封|只要这个平特|排队等位|微信抽风发了两条|记在心里|标记一下|初选的|给指条路|帮我算下多少钱|听老板的|改不改|别急 还在补充|错啦|别弄了|微信抽风重发了|你这上限低 我另找人|贪多嚼不烂 我筛一筛|不药了|别些了|bie xie|别xie了|我买它干嘛|手机抽风连发两条|send多咗次|加错微信了 你是谁|摘自别的群|这是我跟他吵架的证据|帮我配一配|开车回来前没消息 就撕了它|八成会变|第度买咗喇|假装土豪|弗买哉|侬帮我拣好伐|彩排抽签的结果 跟你没关系|良心不安|女儿拿我手机学数数|孩子的识字卡片内容|细路仔搞我部手机 唔好理|真不好意思老是变来变去|拜托帮我拦下来|别写我名下|不是很有信心|写的时候叫我一声|先写一注试试|别按这个来|一共多少钱能中|写多了|一百还是两百|同上|跟上次一样|输了多少|赔钱给我|结果呢|我哥买的|还是|或|不包括|少|把零打多了|账上有了|别认真|这期轮空|等月底结工资再写上|手上有油点歪了|家庭会议没通过|老婆大人一票否决|金盆洗手了|楼下小卖部收了|考考你|当空气|不可写|昨天那注|熊孩子干的|神单欣赏|晒单|房东催租撤单|老婆投反对票|谢绝此单|恕不奉陪|请直接丢垃圾桶|帮我儿子补数学出的题|培训用|我家那口子直摇头|扔垃圾桶吧|当垃圾丢了|保安大叔念叨的 听个乐|个仔玩我部机|仲要执|仲揀紧|吹下水啫|写啊啦|孩子手欠|没合计明白呢|早都整完了|鸽了|鸽了鸽了 下周见|达咩|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|mark 有空研究|码住慢慢看|小红书看来的 真假|直播间弹幕 笑死|回忆杀|去年今日|没成交|不下单就聊聊|不用再写|差老婆点头|帮我转交给隔壁的庄|中止|抖音刷到的|这是高手的单 学习一下|我自己写好了|在哪下|看不懂|劳驾退了|表情包上的字|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|改日再劳烦您|大神带单截图|还没有confirm的|拖码写上|买波色|四中四也要|五中三也行|买单双|包尾也来|换|问|想|未|勿|剔|除|减|没|莫|甭|假|悔|慢|暂|待|消|试'
