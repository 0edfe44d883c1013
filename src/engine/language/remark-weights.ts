// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` L|等P帮J今K老K就G在G再J跟G买I忘T一J中O你O要P假T替E退Q撤Q痴W出I代C小J祝E删S那K改P他K取Q块C前P漏U已Q疯T待U骗T来I换O给K能PgF弊V教S把S同K肥F顶S如Q写K照H趁D点S原T有O蚊C哪R练V过P少O未T搏D热H食I只O减R请K让Q单J测T白R整G钱K哈L希E书U除S当P样W确F幫F昨N笑R去O都J玩G容T群N暂P转O后N太P拉T必E司T三R试P超R忙J做P也H牛E脑T踩C谁O隔N猪S外K到J鸡F讲P哇F若T想N怎P香O又P串U特G零J期G旧P放P多O呃Q扣D孩K作P安E搁T鱼F呢Q成H天J半P头L麻LaH神Q菜J抖U接J大K注G油G吹T亏Q怕N衰H选R哦E停O沾E占U得P妖T贵T迟O格P礼D卖Q纯U马J真Q误Q剩H然E账I听N划Q死Q吓R咋Q冤F和I路J字L见R啊F女K下L刚L车O结KsS杂U喝O落I兄K拍J明L美E知F合L推T啦D便T扯S举T留O分H手O回K限S实H梦O木F奖G嘿G才H通G系S晓E星H腰G懒Q噚T条H备O主H交K坐I赢O图J喇F心O糟U饭I辛K速E累I犀R资T休S清O每L补J慢P搞K左T人K按K别L困H傻O全K仅S哗G咁N电K抢F抹R肖F强G干G挂Q倘S算N周I总L身G烦I佛I仲P对L东F雨J巴H关P睇L挑R冲H输P传Q祖F罢S好L悔V晚N健G邻N春H行K截J地K拿K信L突U懂E闲JnR贼H呀F兑Q抵J纠P戴G榴I她L示R绝K講T客L剔T调Q扫G庙Q硬E边O龙F哼R年J净Q尾J赌J很G爱H妥E守J赶K元J火L歇O比I机G陪H饿K费N纸U爬H走K凌I喜G雪H越K更R方G赵G弃T汗G屋K被O省P值Q借J晕I肯G为Q水N牙H利F运P完K梭F候U号O粘R万O站G票H文K海G像P鬼R绿G拜L仔G直K撕R定K畀F冰H苦G可N菩H灯I送O红K嗓I戏I决I婚H步F类R嘻J依L至P土F嘴P妈Q闭F终I澳L现L米G非K国L情E或S您J快K凉S口P缓P活G凭I涂U服I共G哎P吗S银J阵S堵P博H缩S保N贞H摸G毛G劳J偷H唱F飞J旺H流O虾I满O广R物G预P珍H汤F劲G稳K姐L耍I包O尚T譬R戆R二P唉Q历S导I刹R申R阳H许G靓L答Q话I黐R惨H砍O勾S嘎I幻T兜P拼J最L报J甲G灵Q断P黎HoK
aM|sQ|rFaIiHkO
bK|yHoL|sIdH
cM||lRnS
dM|eSaI|yJ
eM|aHlRrL|oHbIyJhJ
gM|oH|oInHdJrJgIeKsJ
hM|xG|oGyHuH
iM||hHsIlHrI
kK| J|yIuH
lM|lH|sGaJnHrF
mM|oF|iI
nO|oRiH|gIoOsJhO
oQ|rRoJdJkJ O|tQyRuGaP
pQ|aTlI|sQaH
qD
rP|nIyPrP|eFsIoJbJ
sM|sR JiK|错SnR
tO| S|xHrH
uM|cF
vG
xM| H
yM|eHoI|sGuIdH
㗎R| Q咋Q
㩒T
一M|单F起F回E人V期R半P天H下L把G遍Q份P会P次J搏E手G斤G身E杯F条P路F点N群S句R圈H班T年G缓Q边R整G切H辈G改P块G定K夜H样N没R|就Q再R了Q别P说R去T等Q先R儿D我O算K钱P没P买K想R行Q结F真R不N掉T昨T吗I吃G份P分R午F一K过J来K的L数K要N好N撤T在J起H它G删S帮Q眼F押T清G本T重Q停L饭H漏I住R张J报G老K嘛H下N事H手J字H牌I新S注Q定J零S个K已R时I划Q少J找K开J转K早J
万M|一Q|就S呢E下S买Q
丈M|母I|娘I
三L|注D舅T缺E单F F家T天J|了H买T
上M| J班G个T好D限X数X次N周T去S面Q回R没P陈T吧F吗S学G有Q的Q么S转G堵F啊S那S抄R半H我H这J话S说P报Q别G下O礼S就I都H车P封G嘛N线H吃H家Q时R|买S单S的P打V写R差D重U是Q谢E这L月Q次H定U抵G忘S上J条S多J先J都I老I拜S嘅R呢H气F行J转K得H你L扣G心F复T张R个L有O饭F太Q真I堵T记Q路R完G报P什E发K到P事F赢K退P说J在N学H错I点K还J它F过N钱K剩H少J啊N大H听E场H下O算K输J回J头H金H才P没K车O水G交K现S请H
下O|了T期V班C先Z面D不U次Q注S回Q过S单K账D的P雨J数F雪G转F要R昨V棋G别S你O写S完H是G打S楼G价R㗎Q行S厨G一O單T号R少T车R说S发Q课G给K嘅S吗N运H买R线H|再S吧U先S不P雨F定R我P期Q没O转H写O子H单I买N那Q月P的N帮R这P上P想S会G算Q讲S他R去H拜K住R号I发J才R在S停H谢F老J退S重Q别O条P下K路H是O㗎R晚P赶G面G小F快G落O啊N着I额T替R吃Q手Q查S接I个N到O一L确Q考G牌H几I真K跟R就O气J水G取I搞R
不O|买Y要R对U是S写U错A跟V下S中F算S得S来V消Y玩T会G改B多F准R抵W怕C收P用K说E一U该K管B啱V撤A同V见G变C理D赌U P整T碰V系R作S干U住H识E差D够P退D听E及P回I必V取C打P给R停D上O凑V想N接S让P参U定R耍V好N稳T掉D起O聊F完E了N急J放H赖F讲E热F宜T到J确P报S进U服H搏U容G行N搞U划Q成Q反E太P欠H拖E做Q覆F沾T后H返H记K入S少K关Q肯N踏R等G通H重F落P睡H换K怪H散G吉R足P动K犹G还H買R贪H爱P休G制S|要R买Q就I这P了O看F问D数U算T话F下Q多H错G咯X个O回F人H呢R晒C是I给Q笑C啦P今S录X定R以T撤T报T忘E字H又E它D漏E吧I悔A消H喝F先P喇P住R再J收S改H复E找G去P取S上J说H少I昨F记Q帮P登V晚I价E思L开I酒F直G位E着K扰E到J押U息G能G管R家J快H来K好P急H睡I赶E入Q怕G还Q账Q超P注P吗K认F走D明I钱L雨G气I自H咁K啊O照G交R全T㗎P紧F大J易F财G同P压T微G也Q夜G戒F早G怪G花F呀O试H天L己I弃H路L熬G电L班K热R意L机J信K得O整Q小H劲P命G哭G两S嘞S單H见G干G续H新O嫌I烟H本Q实Q慢I倒J中I网G事L音H做H脸G送J食J催G刚I划Q年H怎J豫H担G瞓G接N板N梦G黑H重K没N敢S车N带H误H忙I地I正I楚Q查R偷I测F洗G外G辣H娃G你L运G乐G告F吵H提I床G边Q点O在J用K诉F飞R咧Q嘅P只K继H赌J句R
与G
丑E| H
专I||的H信R
且S
世E
业E| I|写G
东M||了P
丢M|了I
两M|组C注D单H次P边P张H份T|再U起G单G了J人I这S吧R时H玩H同H去J
个M|最V样V吗U要V就S价R电E能V开F先S都I彩R位V的R一E是P女E零P好P怎R大H中T图G点Q菜G心F肥R至R意R字G饭H别Q人L啥R红H来P赔S死H多S你R作Q算S数P钟I礼N屁R个Q错S换R梦F格R懒I|等T写Q再R掉T不P么U算T好Q是R出S没J方U天O得O对S吧Q多Q子O去P下Q仔Q头J记Q哦R你O还I问S呢R拜N意S情E买K超R费F输F定Q梦F别K利H式S及R押T要P彩G㗎R话J废R啦O行N人J选R见P了L家H录S奖J着P整S价R旺G来O挑S起P饭H期S活I到I赶O乱R觉G怎S重Q知H工H该I
中L|咗T就E奖I一H没S我H不O间P硬G吗P也P都I|我H少U你H单S了J这P中Q好I写S抵F请I收F次H没P打Q老H的K有R看S玩G吗P多P那Q气G喝I算I下R才S赔Q别I吃L㗎S大J回I谢H分G都I婆H张Q再O倒G要O扣G去I群H哈G消S叫G心H呢J当H车H退I手J包I家I子J醒H喔F乐H还J戒I客I开H屁R里I
串R|了T|了P
为O|准S止R|这H就H不Q
主L|意S任F播P|了S买P我H的P不Q来G单S
举P|例T|子S
久D|没F了F J等F|了G
么M|买T写R算U晚F大S意S都Q赔S下T看T么E好I个R还H报S热H|要H说R算R么G能G吗K法Q没H收R行P话H天G
之P||我R过R错H
乌G
乎M||了T
乐K|子G
乖F
乜T|意R|思R
九G
也M|不Q来R买Q许S给F在E一R照S带R都S行P|了D样X要U买H不S我G份S玩H你G点P的Q上R同S个J咗E打O多I着F中G好H试H
习M|惯D|了G
乡K|下F G|了R买P
书I|上O|的J
买N|了S过Y O个B的J点F咗Q啊S呀W啦S不P码B住V它G哈V呢T吗R喇S房E哦V我R着D错H这L没O餸H喔T先R车F咯R定F上G买F好P嘛R股F包I多O|吗U真Q输U中R死R单E嘛V没P慕T疯S羡S行R看T钱Q胆S赚V再S玩G犀T算S去I份T有R紧S好O点H是Q气R给Q票H定S利S嘅R你O我P痴Q心G多L癫R说R听O注F线Q几G赢T开H水F成T别N悔F鞋F动T他R转Q啲Q怕T现S吓R后H惨P问K划R些P车E瞓Q厉T子I得J新I了N害T干R咩T掉R次F人R分S回I事R半R夸Q晒P还N啥R果H话R不L货G跟J
乱T|打V发R按Q点S跳U G写Q揿R|的Q重R
了L|再T N就I好F个H吧P你G撤V才P半I啊F我J点I回F刚D哈J退S取V新F没N老J乱T写J开F下G水F请K了Q来I要I在G大I车T也G十G条E删P的P赶G去H给I呢G发O只I喊G三J打J头H张F封G字G带H真H沒G嘛O几Q心H明Q先K找G件F算K收O单R气G帮I腰G直I|别T要S不O着I再R单Q是S上H等R没P撤R一J掉R哈E点F天I家G退R了O谢Q班F信G车H晚I心K果E年F接G事I包I停Q敢S奖H写N算O字H昨U麻E账G删T号R喝H走E重P吃J声I客G真Q来K疯P空I看J啦J中K月F新J吧K输S次P里F有N哭G今P板J午F好K服H安F几J兴G胆R以E张Q手L赢S想I犀T酒H认H话K羡S慕S肉F大K痴Q样I补Q差G觉H押S工G交G冲R留H又H房E可F开P啥R衣H存E喇G花G才K名G醒H结H洗G餐G早R全P用I身I菜J休F减R锅H呀I我N划R子K厉R定P鞋H楼H码K忙J直H聊G完P步S搏H免S茶K害R时H错P情J喜I疼I料H微H记K猫H晒P废S费J圈I指F苦I就N宿H意J霉I怕P取L斤H息J题G便H清O球G照H松G核Q
争M|气G
事L| J的H就G啦T打G干I搞T要H喇T|了P单G买P不Q中Q心G输H饭G赢H
二J|个R I选R|一T了O
于F||了H
亏M|了D不R
云F
五M| F
些N| O人S
交M|电F警E咗H|费K去T买R費E啦H喔G
亮F| F
亲J| K|们T了P
人M|家U买S J一T都S下U生G打R哋X多F吗D落T发Q押U跟S挤G还P这R品E退T写P好H抢Q在J讲J老H|了Q我L好H没R单O再T是Q气F点F张S嘅S看Q听P落S押R打O多J回P追S价S改T牌G着P谢S的O一L分T作S系R说K他Q注Q钱K就O得I自F要J羡R慕R第J吗L敢S
什M||不T意S思S呢G啊J
仁E
仅T|供R
今K|天K日I年F个R晚L|不S了P的H单E中E买J个G别R这I再H写J停V点J帮G运G早G起T玩R都O没P钱Q必G算T加J人O手P客Q忙H赌U睡G是J它F我K免T咗G老G月Q些G跟R啦P只H冷G喔Q财L天P看P码H气K门G家H饭I追H少J该H奖J休R菜H高H呀P会G大J歇Q开O明R雨I成G先O旺H店F翻F吧R出O日K热L戒S过O喝I几K打L上P样H发K肉H号I战T才S他I收P地H下L啊O行G
介M|意D R|嘅V来H
从M|前S不E|扣G回I上S账G子S没G
仔J| A细F撳T|买R点G到G
他L|日U那U要H自S问R写P又T了H L报G有G回Q在H刚Q喇G发N买K喝S收I补G想G|了R再V买Q咗P的Q呀C这T先T婆U没Q才U问Q喔F就S说R话Q无F你L数G不P头P喇G都J笑Q输I要K死P生H样Q天R饭H报P改R啦H么R跟R下P发N注H住I牌H我N己Q真N羡R班G押Q中Q大Q行G慕R買Q讲Q认R思Q食H未H钱N
付H|宝G G过E了I不R|写S了J算S你G少G
代G|我H|买I个J
以L|下E后P不S前O上I为R这R|买U为S吗S准S的R个F不Q了J都H再S老R写H一I别O话T
们K| G买T群H|不S买J追V跟S个G
仲I|有D未Q要K|我I写G紧U呀F好P买G帮H呢G
件L|衣I|服I的R
价Q| Q了J钱P又I|错S没R谈R
任L| I
份N| O谢R|包G写Q谢Q
企L| G
伍G
伐R
休J|了G F息L|买Q
众T|号Q
伙M|人R|了T不R
会L|买W不W H开S再S转F计G儿J给K议H用I发J太S下H赖H|了H会T不R的H买R吗T钱D说U账F去G字G得Q消D我N错S转I还Q别P雨I看H吧J呢R奖G定P
伞E| G
伟D
传P|来T错S|的Q
伤C
伯J| B|买S了R
估Q|我R|钱S
位M|换H泊H|成H了J
低M|保F
住M| Q别R啊S哈R|住P该H漏G先I我P下S报R
佑E| G我H
体H|好H G
余J|额I的Q
佛I|系G
作P|废R数S业G罢R剧S准R|了K
你L|看T K那E了H好B钱D觉V信T说O不G帮R家H先R写O忙B话V吃I确U多F收R这K懂E的L睇T转H等Q一I敢U真F估R带G算J准T在H定Q意S有R个K记Q给P发I放G老I是J参Q慢I就I瞧S留I点P回I也H同S做R赔G睡F太F答S呢R落R玩O喇J接T核Q肯Q走I随S朋I人H|饭D买S好H不J写O这O没K定U一J钱H啦S算Q落S过O样O他S真H个O里I大G错I还I就O收P接T出R㗎S单P哦R酒I息H忘H选S别N心I主V报S快F完G财H字F气J都J慢I小F觉U对K睡G死G梦V合Q么O呢P经S哪I下L未G道I给N班G呀O包H生H雨G参S着J再O了L菜G几O记P当O那K茶J以R多N子O才P便T啊O急K送J喔J友H喝I又I次J喜H先P种Q嘅Q傻I苦G吃J信K烟I音G夜I年H忙J楚P知G挑Q门H睇R本I盘R鬼Q咩R娃H价R休G发N人I录N实G天K谱G白F特G你N最G体H
佢N|啦R|了U嘅S个H嚟U买P死T不P的R发S我R
佩H|服H
佬O|别G I|了V的S买Q呀G你S咗O未H
佳G
使O|帮T咁D同T买V下U写T E落S不T|我Q落S单S住S买R哦Q喇J
例S|子X
供M||考Q
依M|家N|别P我P
侬N|好D|写H
便K|帮G宜P发R玩H说R问R打Q|就R个L写R
俊E
保J|佑D底Y留S重H|叔S买S大R一F
信L| Q吗S号H心S转H用J不P啊R谁Q它H|得O先U一K差H你I回F上F鬼R信N记H不J成V来I里F写K傻Q
修J|改T I好H|没H
俺M|家D来F也F不Q|不T来G了P写S
俾M|我T钱B咗F|嘅U钱G哈G先R喇I呀I
個M| D
倍U| W儿F
倒M|霉F垃F吧P了P|圾F不S
倘S|若S
候M|一H|下H知T
借H|到T钱F|还G的F钱R到S
值M|班G不R|买S值R
倾M| F
假N|使V如R了F设T期E单U|买U就S了H这P写S下R打S个J
做M|饭D个S嘢G梦Q不U O人E的H了K乜S|了H啊S好H都G子R的L记S到J
停P|一U水D S不C止V手V电I了O过G写T车H单S买T下Q|来F别S下H买G停Q的F家H期S到H发G都G好H单P
健C|身H
偷H|偷J买P发G|了T买P
傅M| G别G说S话R|我I未I中S单G
催D|你G我K I|了I
傻M| J子S佬R仔S嗨S嘅R|买S信T咩S呢S先R才R
像M|这V换I|了Q样R写S成J对S
儿K|再S考I O|了P得J再Q考I写Q说H要P单S钱I没Q别Q我O这Q来O好J个Q高H大G儿J
元I
兄I|弟I|别J
充L|电F个I|电G的T先I
先O|别X不Z停Y问W看W放V等X写F留U算W空V讲V发H欠F跟V买I这G O忙E下G来E帮J报J吃F玩T赊D搁S压S上E把H生I收G给K去J垫F占T信T谢G睡K好T存O同Q告S缓R啊N答R|了E要V上G算S不P下Q看R价U着O说I定S的H等R落V样E单J没T急Q动R个J记P一P先H写N想T好P少Q起T些F清S认T咗K去L听T买O报O楚Q慌S消S吧J给J里P放Q诉S对S忙S这K进H讲Q多K再J停Q开G吃R期R试T么J输G登P为G管S玩R聊I天P车R赔S别O
光M|了Q顾F|不T买R
免R|了W F写U啦U落S买S下R收T|住S注R了R啦O喔S
兑S|奖Q
兔F
兜M|比R里Q|干R净R
入O|数P咗H|数H你G
全M|村R家G网U是G靠G部K|的H不S打R等R这F掉T重S
公I|交J司J众Q上P不P的H打O|我K买P号Q别Q报R他Q天P得I要Q梦H同S呀I定R车H又H
兰E
共H||本R
关K|机I系H了T|事Q了O
兴M| E
其L|实X他F中S|了G要U不R一S个S你Q
具H
养I|咗F了H的F
内I|存D
再O|定Y说S看Z下T写Q想X决T不E来I买Q也U落T议U确T给Q谈T帮I等T找R见E打I替T聊K核S转E会F考S追F加I玩R要I讲P告Q报Q琢T选S覆T补G通S发O挑S战I去I算N答R商R谂R幫G倾K没H|了F定V吧V个F你Q下P就H认T哈Q遍S看Q对T虑T多I写J两G打R中J知T组F伐S注K喔S吃H这P诉Q点I磨T等S的J想O喝H喇P量S老H说R那I也G些G问R别I一N急S婆I谢G该G饭J呀P回K号S选R
冒L|了D险U G|没H
写N|了W P吧B的R上H过U低A完F法W不S漏D到S错L单H重T给V啊R没U好J清H个J先S之T字G吗P哈Q嘅S反R点S咯S行S咗R喇R着O对J得K哪S三R|没V了Q下G算U这G单H写O得R字H吗P重T哦G玩V该E家U份T哈I楚J样R改S说Q次R发I回G的O半R着P封F未S有O婆Q还Q那O点N买S一P㗎S对N不P号S心H喇R信J来O前Q细H图H手G注K才O你N完I再J条H老O丑I等Q告I人Q什R掉O停G啥O懂S确H去K么P就K
军D
农G
冤J|家H|不I
冬F
冰E| G
冲M|动U凉G天F|先F了N
决R|赛G不R定N|了F
况S| R
冷G| D静W得F不G|下S
冻I|结T F亲I
净M|系S
准M|了E P信S买T话R时G|个R下Q了J买S先R不P
凉H|先E
凌H|晨H
减P|肥D一T点U半S Q|个T点R
凑M|的E够S齐Q个F合E|了R齐U写S再R人S
几N|号F天Q块T多Q点K百O倍R折S个L时J|了I啊G要T呀F再R好P行S没K吗S先Q中G不N一N
凭M|感H|觉H
凯E
出L|门I去R面F嚟V街F来O O院G差K|买S再R啊I没I啦I个T玩H号G坐H食H哈I死I吗S要Q下Q
分L|开H你G析T|没T写I不R发H
切M|别P|错H写I
划Q|掉V了V算S不R|吧R来S注S买R
刘M|哥J|了S咗Q的T要H
刚I|从C刚Q下J回H到G醒F出F那Q睡G把H没G看K打L学G才L上H洗G|完K的R过P写S车F了P班H就T家E工F算T电I我Q到J一K来K好K信H地H吧Q咗H出K别P条P老I睡H新H忙H买P说R
初O|号E步U
删Q| W掉O一S|吧T别R个R好G这R片G
利G| Q息F
别O|写U帮Z漏A忘A记V不A入Y家W替X住X算U笑A报W买S同U下R接W管V录V理U给Q嫌F再S登W收U交X整T重T等E幫W信U忙W介E押W个V S走D客G动R了W搏V催H当O听S熬H阻E闹E太G见G睡F送E乱E怪J拖E问H关F少D喝G劝E压T慌J把H封E担H怕E停E真T赶F跑F碰S告G处Q饿G人N嘈H冻G错I打P激I迟F开H找I看K取G嬲G犹G捱H改F吵H寄H声G说G給S磨E|错A漏A了J单S住U就C入W得E气E的P打T数U落T上R太B少E买P不J进T忘C我N注S交U报U人E弃C夜G到F记P咧T佢E掉E录T啊K心G意F押V飞T算U亲F都F去P嘞R真O咯R是I手I笑C门F整R说J张G一J开E丢E錯B先P账R这N机J消E给H好H睡G混F登R它T过H盘E里H怪H接R咗J话I为G哥F诉G凉G他O你J路G撤F改G输G差F回I庄S哈L定S见H走G吃K头J重S点I搏S会I酒I豫G多I搞R穷G图I累H事K雨G喔L慢G烟I们F发O饭I中J个N当G班H喝Q也J看K收O电I行H老K讲K续I
刮M|风F
到K|家E了I没I回I半G明U J喊F傻E的P我R头D死H依G吗F未G点G不F中Q发S再T底K燶Q你K老Q吐G|再Y吗D家O未G期T夜G别S话E天R先Q才P还T候U软F钱H单Q的P要R机U那S定T啦I着Q到H写N收S打R复G谢G账T里Q算P得H次R个J一K不N在J声L烦G是Q名T真H买N心I认R来Q为S大H对H送S去P
制R||了S
刷H
刹S|车R
刺F
刻G
前O|天R晚P提S我S的P老R任G先P日S面N|买S打V是V我T下T吗S那O的N张S写N个J过P出G单O赢H嘅Q开I了N上K要P忘R行I没K
剔V
剧G
剩I|的H多J|的H少I
剪M|头G|发H
力D
劝Q||买H
办M| R法J
功K
加I|班J的E你F上G点S油L倍R喇I急F重S L这H时G|单I的I点R等R加Q买R不P再S注G
务I
动M| N|单O
劲H|啊G
劳K| H
势M| Q
勇M|士G
勾Q|掉R销T|了S
包M| G空T子G烟H|波V子G买Q个S
化D
匙F
区H
医J|院G
十H||了G
千M|万F
午K| F好G睡G|了R
半N|夜D天F R场F就T仙S年F截S个J|没R的J了I才G说R
华E
单N|先T都C撤T你Q退U没Q啦G子P位H还S写H中R别P已S来G怎R取Q L重T有R车F号F身G啊R了N的J免R归T嚟S输T看H谁Q吧R等S买G|了Q要S别Q我I钱U没P消R看H错S么T先R买T吗P那T这J掉T天I今E算I㗎S接R废R过J吃Q等P还R价S问Q帮R翻S谁Q昨Q
卖J|鱼P Q|佬Q钱I买P才S
南F
博F|一H
占T|个R
卡K|点E数G死H|发P复T
卦Q|了S
印M|银T|纸S
卷F
卸G
厂M|里G
历M|史T了U
厉J|害K
压P|着U S岁H|钱H了K
厕I
原P|本T|买S打S
厨I
去J|掉X年S了I看E接G的S你I旅H拿F行I别T哪G睇G钓H吃Q没T打H忙H睡H就J哦R跳J|玩A你H啦G买T呀E写S行G发G的R啊E喔G哈H别R家Q了K喇F鱼I再R等S先G海G算R山I头H我N下O一P人I它H那K院I单O舞J游I澡G街I饭N
参U|考X加Q
又H|来D涨F是E加F堵E发V到D起H被G买J迟G不Q打F要H|价F钱F不Q中I了L送G敢R咗H烦K
叉Q| U
及M|么U嘛S没T就S吗P|话T别R
友M|问U D来G别H昨T劝T嘅S|了N的Q不R他Q天N问R咗R来P单K给Q点G再S买K截T
双M|份U
反P|了S悔P|了R不R写H
发M|错Z财D的O我F过T给Q癫S出Q来R个G烧J工J送R话S一O票E俾T着S岔T重R单G梦Q大I神Q达K语H红K晚F|的U这T次S遍V了O先T单I玩S句S不O错R一O人O子T来J算Q发K对R是J当S才S样R写L老Q看O两S经Q撤Q别N包K么R等P没P理S早T开H复Q今G再O心J下K出I见I图H资K什S
叔I| A买R|了R
取N|消P|了H吧R的J取T
受M| F
变M|卦W
口M|气F水G一S了R嗨S
句O| R
另M|外G一R|个R的T再H
只M|是X算U要R狗E猫J求F死F买J系R|一V这D面W的R前T个P啦G问T第R呀F下R了P聊S两T半Q单I别S试S啊H
叫M|人T我J大S你Q|你G信S的H问S买P家Q不P别O没Q就H人P了H
可K|不Q能P|吗Q买P了L要R这S改S没R以R我H换S的I别R等S不P就S
台K|风F词W|了H
叶E||了H
号L|都V啊F也U不G开R差I的R满I了K考J|写T要V得E对U发S等S下I喇G定T打S成H啦H试H再S别Q啊H重P反T学H改R出H带S月I样R
司H|的S|了S买U不J
叻H
吃H|了G过D K饭N撑H土R啥F点F药H肉H辣G不O得Q席I|没G吗I有H呢F不O面H完J一I写Q
各O|位J一R写Q|份T一S都S
合L|适V同F买K|人V合T计R少G多F
吉G| G
同M|一X你W时C意P样U E我K行U|买J要J单Q讲J份R先R倾T笑T中R都Q样S啦J了N想H喔S打J报H入H给T说P话R问R死S就O老I交R头R才R喇O住Q
名M|额R|就I
后O|面P生H再P天O那S一L的Q|要T我R打U买Q了O不O的P写R发Q班G定S先R准R想Q聊H这I
吐I
吓M|死K人Q|的T
吖F| F
吗P| P这R|我P就R了J个S
吧O|不Q|哈E要R
听N|我R听W Q到I日J就R话K讲Q人Q你L一S错R|不R先R嘅T了I算T说N好Q话H知T一H中F没G吗I点G讲P下O再O发H到H
吱H
吵G|死F I了E|了K买R
吹Q| W水V的U
呀M|你V L|错R
呃U|人W你V下R鬼R钱R|你R㗎R啦R
告M||你U我J不Q写N
呒T
呗M| N
员J| G|我R
呢M|啲C K注T张P个Q几H单T|先T再S日Q别S未U真S买S手G是T啦N下R㗎R了I上I定S个I
周M|叔W一F的U日F买S|再R的Q快F打S单R
味C| H
呵E
呷F
呼C
命I| J|不V买S叫S
咁J|多H先E嘈F贵Q傻S买S写S样I今G就F夜H啦G|喇H买S钱R人H㗎R先H呀J你T晚G得S抢G啊J哈G系E返I
咋O| U个S
和M| J咗E|重T买H都Q时H
咗O| S佢W数F钱H好G再T喇Q你G我I卡G句R先T成F汤G租H|不U啊I未E啦H了U我I买T先R喔H下F数G张R再S真R别S笑R死Q多I算Q
咧N| T困E
咨T|询T
咩S| P你S啊R好I
咬I
咯M||不R
咱F
咳E
哇F
哈N|哈J K子Q|哈F我T买S钱T
哋M|嘅R
哎M|别T呀L|错S了O我U发T啊R
哑I|了I
哗G
哟F
哥J| G也Q要J别T来F|了Q咗N别T买O去G来Q不I要O我L都G起G
哦N
哪N|个V G天P|就U发S打R钱T定R好O我P写S没P了O的O
哭D| F了H|了S
哼R
唉M| I不S|错S了Q呀S
唞M|一S|期S
唬T||的S
唱M| T|了G
商Q|量R|了F再S下Q
啊M||了Q
問W|我S
啥M|意S时I|思S候I
啦M| L|不Q
啰I|嗦I
啱M|啱G不S S|啱R了I
啲O|先W N钱Q|讲S数G落S钱H
喂M| F|未E不F啊Q你S我Q错H
善H
喇N| L
喊M|我K你T|写Q别S饭G
喎U| T
喔M| N
喜E|欢F L气I庆H
喝G|酒G了F F口G一I多O|的U了O水G发S杯H点J茶H清G不Q呢H
喷E
嗓F|子G|了H哑J
嗦H
嗰P|张U|不G雨H
嘅Q|单T啊R呀S啦R喇R|不R信Q
嘈A| F
嘎I|嘎H
嘛N| N
嘢K| K加I|喇I
嘻J
嘿G| H嘿I
噉M|讲U E|下Q
噚T|晚R
器M||了H
嚟J|做T|乜R呀R
四M| D
囝F
回L|家D个D Q再U老H事V一F去P来L本H玩H话P下H图H头N消H你O|再U别R定T下H单R啦F行H吧S家G我K一L转G打S钱J这Q点H话J饭H吗I当Q句R了L算O不O报H还H先Q
困H| E
国G|足G|号J
图J|发H片H给J看F|我G的H乐D啥U看J就G写R下I
圆F| G
圈M| F
土N
在K|家E吗B I忙E打R来U我R想S还R吃H开H别O不K追T赶Q跳H|买Q下Q账T在G不O班G的P过U定T别P么U那Q一E吗I呢I场G赶Q门G行Q上O地J起R再R敢Q还R头J信J口G空G队I结T帮G偷H
地K|方R铁H都U主I里G J|写S买R
场M||买S
圾M| G
坏H|了E
坐D| F
坚M|持G|不T
型F
垫D|着H
埋K
城E
堆M|人R
堵J|的S|了G的T
塞L|车I
填P|的S
壁M|群T|姐S都S要I
士L| G
壮E
声I| L点H张G音J
处P|理S都R|了T
备Q|注F份U忘V用T下S选T|的R了J是H
复O|了V K制Q你T盘T|了R别P
外G|卖G面L G再H|了J打G大G到H一H
多M|少Q个B打U K点V谢H年F下T人O了K余V写O钱R说H转G发T是S注F些U想P啲T啊G客S亏F给I一K多G喝H穿G|一R点R本T买Q退G你H不I再P要R转G都Q先Q打R当H等P晒G减T好O零R啲T适Q用I些R成Q次I意H思F合P写P能S注P照H谢F小G心H呀Q想Q追S
夜I| D宵F都H|得G了Q吃H
够K|就R位E了H|买T写S牌F我G
大K|姨V K雨G佬I家O概T舅R字H财G胆L神V吉G前T师P老H点H忙G吗U学I叔Q|买R一I打R啦G下P是U喇E头G这R呀I还R帮G子K记J喔H有H就P押T看P过H个O说N财I没P起K出I生I家H早G叫Q
天L|买S没J的P O再P不P打Q了F见D天K还J去I写P吧U喝G别T買T第H回G周E早G补F头H理G来H上I继G换F给J漏Q意F说H最P接G休J欠G赶G出H放J加I至P约G结H降I要K聊H好L就P跟S先O转I冷G忘O|你I了K家E下R今G的O吃F去G没J点J写Q雨E班J多H得I打Q睡G落U单N转I假F空F这O来K会G牌G老G再P死I钱I买N地F什F球F热H喝I忙F大J注S还H几H啊H码G赔T事I么I起Q是K酒H天K饭J中K账I才S给O报I吗P押S水H生I谢G拜F心L手H看O学H资G号Q我N帮Q疼H儿G吧O茶I工G息K啥H见H路F赶F替Q鱼H重I张P预H发O拿I澳E菜E试G一L着K呀J眼H两H做G该G错J掉H都O意J哈O听H金I出K先I太I风G请G整R喜I服J上J到N加J对J
太L|阳E D吵G多O|写R不N我I点R错S一S好H买N定S晒G
夫J||了S
失M|败P眠F
头L|一E买W发B像E了K疼I上S给H先N押S晕I買R下R还J大G再N|次C买H钱G了J单H的R回J你K算S换I写P成H跟H起H这P咗P来K俾H数H得H下K在H没P收R喔I出J
夸M|张T你F
夺M|冠G
奇M|迹G
奖M|金I K没G的N|买U了H单U我G就T写R再Q的R打P这P说Q睡G都H收H
套I
女H|士F婿P G|的H玩U买Q
奴G
奶L|茶D粉L|钱I
她L|买J不R们S|了R买Q要G不R
好J|了H运C久E像S几D热E看F别U嘢G再Q消F呢R笑S不R吃F得G大P夸T在S曳F吗J些R累G冷G叻H梦H的L喇H玩G好Q耐H比T心G抵H攰I返H吧H平K险K没O奇S老I兆H点J买Q|再T我L笑V息D人O错R板F声E落U你O给H胆T年G下O气G等R一P未F别P晚H头I哈J打J呀Q要J这P才H中J就J见H了N记H不K想Q刚G来L好O闹I口G手R睡H写N到Q算I買T样R对S今H意I谢G字I住P买O啊N重Q撤R图I钱N电R事P发N喇O行J
如N|果T U不R下G何R买Q这Q|买S就O打U钱S你E没Q样Q下S个H定S天R多R班T一J再R封S写P有K
妇M||了P我I买O让R
妈K| F要H说I的H呀G买I也P|不S一Q你Q了O我L给Q来R退R说R
妖T
妹J| B儿G也R|买Q
姐I| E|了R买R咗O的P不Q
姑D| F娘G
姓G
姨K| B|买V了P咗P
娃I| F了G|的T得H不J
娘K| I不S|了R我H个H的I
娶G
婆M|不Q的H了E先Q回G要K没P发P话R一S N就G|不R买J再T这J撤S下R回S日H算T多H手P说I报R收Q别O哈K等P啊J退R知H啦I喔H班I个K批R去I到I
婚G| I了G
婶G| D|了P
婷G
婿P||了Q
媳M||了O让R
嫁F
嫂J| A|好G
嫌I|弃E少I我I|哈H
嫑U
嬲H
子J|好D乱R先T来F换K真E放H收F呢H去F多H在H也R考K的O啊G|买R别P我J完F上I多F不O回H单R当S这P等P先R就Q你K有O也H业G消S会I撤T吗J吃H大H死H
字K|慢G别H打Q都H丑I啦J|点G得G好H别J就G谅E打H了N我P眼G写K你G丑I一T
存P|着T档T银U|行R吧R钱G
孙L|子H|机T手S乱S
季J
学K| H费I了F会F啦H要H|了O的S买O你H贵G好G咗R写S
孩K|子L|的Q发R买S上G手R要H放I没G会H在F了L
它J|了H L|买G
宇G
守E
安K|大S逸H心G L慰G|叔S
完K|了H这I就R我H呢T再N|定V聊D一F写T个G就G决Q说R发R再N诉S睡H别P你P这R饭H吃H钱Q
定M| U了D别S要H中D打T吧S呢S的F不R主S|再V你S先R了J不J要R单R中G就F给R下P上J等Q告R
宜Q|点S|买Q就R
宝H| I
实M|讲T O|下S
审Q
客J|气C人K J服H|没V的K问S了O别Q上R来J
害L
宵I
家K|都R买S K写R玩H说T别O收F好F娃I一G人H老J婆Q下P没P转H|没R了N一G都G写Q你K下Q未G饭K来J中U的N去H看R事R买O吗H再Q啦L起I单O回P好I财H啊L咗K到J过P张Q子K信P在I商S笑S牌I不N个K
容Q|我U易H
宿G
寄J|错F|了H
密E|码G
富I| E
寫M|低E
对M|不S吗X Q个D一K好R面G完S劲P就G别S过J着G的I上F门Q伐T联G下J|数D起D对O下J住U了I不R先S用T说G晚H你H一H好H中H的O吗P我O个I就K改Q没K
寻P|日O|嘅T张S单T寻T买R思R
导K
寿F| H
封L|顶Z盘K信F|就T不S快G前I下R再S写P
将G
小K|钱D玩E刘O了G时H奖F的P费G孩O意G单F那S姐I声H|了Q的P要H记E买O一J个Q问U写Q大J你T多F不Q思G发O到Q天S也H单G按S怡G期S这P
少M|了H打U本S少E点P些U啲U一Q下R人P喝H赔R好T钱L合P吃G再R|没G等S了I个R转G一P号T定S本Q你K我K适R先P着S啲T零R这I钱K说P点O打S些R
尔F
尝G
就K|这B别R下T算R好Q买O当Q是K取V咁F它F发J写P来G一G中H要H到E撤S信E天S想J没H听G戒G我F问Q收I看O睡I截F完F免S开J后S减S|这I个I些F你J点F要R它I样H今E了L多I看Q的K么J别Q说R问Q几I倒T注G买O张R单J心G用R不N信F玩J掉R退S下N口H价J手K没O晚J年H
尹H
尾M|款G数R
局C| H
屁R
居M|然R|买R了O
屋E|企K里J G|食H了J喇I呀H
屏M||了K
山D| H
岁J|钱I|了K
岔U|了S
岸I
崽E
工H| E先E作H未F啦G人F地L啊G整G|一F就T再R不Q这R还H发J结G来Q吧S留S
左M|右U
差L|一K H啲T点N你H钱H|忘D没P买R中F写P这R想R点K忍R住R车Q我J过H手T赶I去S撞F
己M|买I都S记V发T看R的I选G去T留O|买R咗L报S着Q去Q你Q
已O| R下T写S付G录S|记V买S报T单S的S盘U止T下Q上S看F有R我Q
巴H|适F西F|得I
币L
市I||了G
帅E| H
帆F
师K| D|买U话Q中S说R死S了K未I算F点R我K手G
希H|望H
带J|头Y F了F的G上T伞I娃H钱I我I|买U下S押S去I買S
帮L|手H我N写E衬H小F同J邻G佢H他K看S细I|买F写H帮E记G的I了R下K上H报G看P老I落H要J事G注G查U再I对R姐E不P录F吗F改T掉R婆I打J撤U弟I退S删S问O定T消S取S换S没P核S妈G居G垫H押H子L李H该H家Q得R选R表F追I住I搞I谢G多L号S爸G出U点H交R他J孩G仔G人J过Q佬H只H整I行I弄I给S孙H些H公H两P照F
常I
幕M||了F的R
幫I||買H老H
干I||呢G
平M| D安F了G平F|我S
年J|了D回E好F没G货H的Q|好F就S的Q它G多G过G我N单P大H买Q来H这N没H人G写Q
幸M|好R运G|没R买S
广G|告G场G
庄M|家Q
庆I|祝F I号J
床C| F了E
库F
应N||写S买S
底M|买S Q单F了F号H|不Q你G买Q我J
店I||不G
庙M|祝S
废O| Y话D
度M| H买S
康E
廖G
延R
建M|议T
开J|心D了O过U啥E玩O门F张F几F奖J P什G车K学K得F多H会N错S开H|我I看F啊E的R一F再R么I说T笑P好G号G买Q都F什G定Q真H不J写O开H会I呀G个P要G发K吗P没P信Q未I你K车I张I
弃S|了R
弄M|一E错Q丢F|个I
弊V||错Q哈R
式P| R|这Q
弗V|要U
弟M|别H要H报G L|了Q的T你Q我P咗O
张O|不S是T到R的S了F你Q写P中R我R|不T了P都F瞓Q没R咗S个I算R的O写L钱Q
弯H
弹R
强D
归O|老S
当P|真W我W没X时S单R了G|没W发R就P傻S这S有N到P看S吧R费G是P钱J
录O|过U O入G哈R|没T
彩M|头E都U H金F|下R就Q的T
彭G
待S|定T|再R
很G| K多Q|人R
得K|别T很J不P闲H真F钱T上P要I少F下R行R呢R我L早G顶F多P吗S对P美R食Q清G事G起J改S|了R没T买R么S嘛S你G先T点G吗N我O上F呀R疼G本S落R啊Q改S就O好J问R等R中H少N子J啦J蚊S起R的K帮Q看R饭J咩S气G算P见G来P
微H|信I|转H
德D
心K| K慌T思S态F疼P买F发R写I跳G|了P报T不O下R撤T好L买J有E发S先U点H的Q错H到P
必K|须E中L|信T不S
忍M|住T|了Q
志H
忘I|记I删T I带G|我H谢F过S哈F上K写P买P喔F今H忘H的N呀H天P删R不O来G哦H
忙H| K吗F不G完K死H人H吧G得I|着D忙G的G呢H
快I|点C写C递G G封H啲F乐N截H到H删U|了H写K要G啦F哈F掉T盘H到H上I不J
念J|紧U
忽Q|略U
态K
怂P|了U
怎O|样T|算U写Q的R赔S都Q买O钱H
怕L|亏S|买I就G等R不O发K点H上H别O先K
思M|不R一E寻R|再T错T不S了P啊T吧Q晚H先R
怡G|情G
急J| J着Q写S死H|慢J别R等S急G
性I| J
怪I|我I你F|了G啦G
总J|之R I数I算F是G|你H本Q中G少J多J
恁H||啊F
恋D
恢J|复J
恩F
恭L|喜L
息K|一U|期U
恶U|作S|剧S
悔N|了W|了N
您J|了G
悬W
情K|况S|了P一I
惊H
惜M||了V
惨J|了L
惯D
想M|想W V到C一R好O玩Q多U家E法R你F我H中G买K不R哈T改S出I退Q要P撤S去H这S得R赢G换P上H动G|这Q又S别S再Q少U钱Q样S你P买K下P算R等T说R点J单O没J气G怕R啦S美R奖H一L它I号T就I先O道S天J个N上I过H
愁H
意M|见V了I就R思O向U好J再R|不T再U错S别S买O算T晚H单Q先Q话R天J体J
感H|冒B谢J|了J不P
愧F
愿I| G
慌K|写S
慕J| Q
慢I|慢G写E来H着T N|来G写I急G
慧H
慰F
慳V|返U
憨M|包T
懂G|的F Q就I|么R
懒M|得Q猪F F
戆R|居R
戏M|飞G|的U
成O|新G别S晚G港H本Q高J现I清I零H不P夜J吗R|啦J字D班F币F多I未H子G不PgH写S淡I铁J金I停I呀J
我L|没S J的I也E不P这F先G问S重R都D才T来D上U了F刚C最U家I就P打I是F别T又H写K同P买K退S睇P哥Q收S在I核S落I帮J至T前T要K第I挑T一L消U呀E儿P中I得T呢F改P账E听I查S追F钱R选Q妈K信I早R啱F考S头J未S换R划T拿Q自J好I怕Q保S嘅R昨O压R睡I搏S去L哈F和Q们K啦I封T依R垫H喇G手Q交P照H忍S研E想L抄H如S算O顶R邻S做F肯U定S怂T瞎T女O倒G放Q喊T知F电P盯F反S顾F推Q发N大Q点Q出J找O车G再O妹O赢I记L弄H用G姐L付H吃K直H心J估S覆S|跟R没Q问Q不O先R改T发O重V了N别P来O对Q单K期S掉T再O些F算P头Q才R死T你L都Q哦R婿U昨S也P退T睡I听O去P住O晚Q婆O乱T咗L是N时R虑U要L好J行K落J核S喇N面I过O给N出O悔S嘞S班H个L话N豫V写L动S客F有P思R中J啦N年T理Q说L赚U么O已S咧R下N转K啲T到P走R带I帮J次K菜G梦G天N取R商S差F啱H忙H这N老N單T慢H消Q紧R朋Q上K己K照Q包H楼F叫H量Q决Q打L公O咩Q骂S关T运H想N羡T大J慕S经R呢P超R绍G家N生H为R然R主P奶E还N她P啥Q谂R前Q犹S喜G款T心L参T知O水J陪F娃H送G高Q跑G整J讲K注K那N醒R笔S队H瞧R路F胆T让K新O会N笑N管G式R练T仔R加J如Q亏S舅P呀N满G各R漏G砸R封G开L猫I查O门G以K进I群H医H红H咯Q偷R聊H返Q够R按R录H能L间S传R而R煮I同N究I便R张L卡H烟I当N种H酒J光F正R碰Q假Q工J弃S空H阵P记K划R果P很H登S搏J押L迁T码H几L呗G
戒M|了U烟H酒F赌R指F|掉F不R
或U
戚M|们U|了R我R
截O|止F图P啦F|的R未D别S了R我J不S没I里S
戴J
户J|了G|了Q
房G|子H东T G租I|买Q钱H换I
所H| G谓H|了S
扇F
手M|机K滑Q误V写E头P睇R买G术H套G啦S酸F喇T快S欠S|字F乱V换F出R慢F发O住F了O打K用G一L去R是J别O重G旺H新G话H都G子R号H充F个J写O紧P误S按O碎G下R刚H撳R啊J份J哈Q等S买K
才R|买S算U下T写R不U要T冲U没G睡G押S行R想H|发E买T空F呢U要T的K过R写R来G这I不L那S电I算Q数S重I吧R完F钱Q
扎F
打N|了V麻E牌I死V雷G听V算P字J包E扰G完P哦U哈U住U球F卡F工F平F咗S架G错O嘅R车G风E我F多S针F烊F电K边H啊T叉S O|慢F到F将E话G就R比T去J哈G要S买P没Q折V的Q他R样S算R子F你L再P啊Q了N份R雀F天I结S车H真Q炉G未G睡G说Q写O贵H球G玩S是K这N想H住S零R点O见H
扔M|钱U|落T
托M|梦H我J你F|的H了R
扣K| I了F|不R
扫C
扭E
扯T|淡U的Q
扰G|你E
扶F
批M| T|了J
找J|别V了F不F续G我I返H|写V钱E人S到G的Q了J俾H买K
抄P|来T给S错T的Q|的Q我S你S看P
把L|我F它W H钱P那S握Q车G|再V不S个V给G了K写H收Q下R吧R说S去O换R
抓M|紧C
投M|了Y注V F
抖M|音V E
折M| Q|了I
抢J|钱E到I錢G着P|咩E啊G买Q的U
报N|单B过V了Q一E价U到F纸P不Q|单H价S个J买S要S不P你R再Q别P上S
抱J||晚G不S
抵I|不S了I锡G买Q|抵S
抹S|了T掉R
押Q|了Z K金E|不T我Q亏S
抽P|烟F筋H了Q|了R
担D|心F|钱H
拆M||了I
拉M|倒V|吧P
拍M|谢E板U照J|我G了E照H给H发H
拎F|咗G|你G
拐M|了S
拒R
拖K
招F
拜K|拜I的R J号H了F过G年J|了I拜G
拟U
拢M| S
拦T|住T
择W
拼J|一H
拿P|去X给F掉S F手S主S个H不O|准T意T玩G的O乱Q不R了K来P别R机R你J打T漂T
持E|你H
挂M|起T账E了G|了F
指J||了I
按O|错X的V这G出Q到S|写H不U的O了N算S
挑R|的A U一S挑R|个U
挣F|点H|钱I
挤H
挪U
挺F|好F
捂Q|着S
捐F
捞D
捡O|到H|钱H
换N|一X S了G掉U车E咗E个J|了E啦G个S好H币F多I手F班G新K子F机K写T号R钱G信H车G别R像G电G清H气E下R头HgH微G是G作G铁I等O再P淡I金J在T高J大J零H夜J话G不K支H
捧E|场F
捱G|夜G
掂M|量S|掂R
掉Q| S这U一T吧T的R|个T了J单N
排L|骨G|呢G
探T
接L|着A R孩G写G了R单J这R哦S一F下G个K|子E了R学G来G路E孩G这R话H
推P|介W荐P|的G吗U买T不R
提K|交V了G是S前J|买R
插F
握P
揭V
揸M||先D
揿U
搁R|着S
搏M|一E下D个G P啦S|搏G
搞M|一E R掂E快G漏G了T点F定G忘H反R|了S我H不R下H点H
搬I|家J|了H
搭M|车E
搵V|你G|饮I茶I
摆M|酒F|了F
摇S
摊M|了E
摔G|了I
摩G
摸J
撑F|了I
撕V|了T
撞I
撤T| U回W单S掉S一P下S吧T的S|吧W来R下S别Q写I你Q报H当Q
播M| F间P说T话S|了G的R买P说R
撳U|钱G错T亲U|俾G你G
撸F|串G
操P
擦M|掉U
攒Q|着V
攞M|粮C返R|嚟T出R
支M|持G|宝G你G
攰D|到H亲H
收M|到E回Y手W这X Q工F一D钱C了S藏U款F摊F单J就S漏F不N着F好E档E下F据D咗H得T吗J你R|没F未D再U了O写Q别U吗H种S到I复F吧G钱K算O话Q才S有G哈G好G发J单K去P码H不O就P这P是H谢I
改P| U一X改V了I好T成R名E日J主R不I下T小T吗T到O单S|下X等V了H再Q别S去G意T点U这J还F发S先R是F我Q来J一O玩S吧O注R的K号S落Q叫E吗S帮R呀I写K打I
放L|心C假B着T学G弃S工F一T到T P|我R写H了J你H上G一H别R不H假E抽E
效U| W
敏E
教N|练D教U程T一R学T你R新S|下T么S我Q怎R的Q单S
敢O| T下U买Q收T写T看G整S|了P么S收S吗T敢I
散M|了U伙S
敬H
数M|一F喇H字O先T俾G我F对R了Q的O钱G|下G算F你G不O定S过G要U先S一J写P转G等Q数H
敲M|门F
整O|了V点E一G两E天G错R起G|了R不Q没T别T个K一G
文L|化F
斌F
斗F|地I|主I
料M| N|不S
斟T|酌T
斤J| F
断M|了G
新K|的J车H打H发R澳O写S闻Q H单J号G|这R啊H写R啦G字H
方M|说S|打F买R话H
旁M|边I
旅F|游J行G
无N|爱X视X Q聊J效P误E|买R写H
日K|先X再Q不F落R嘅T去I本E买Q一H张S好H快H嗰R写S吧T输G|写U不R落T钱F你G买R到J嘅S这S单Q张S注R先H乐G呀J啦P未J聊T吧R死I下R停I讲R打R人I食I工I一I饭I过I
旧Q|单S的Q G写G|换H成G出S
早K|点C餐D起G就Q K饭G唞F下S班G|了Q就R单Q好R过Q早G睡H写O这Q说T来H钱F中F想F那R心H道Q点G发K别P休G还Q子Q我Q呀G一Q定Q
时K|间I再S打H下H|了R买T要S没I就O我P定S再R是Q有G多F动S
旺F| F我G
明N|天P晚R白G儿S|再R的Q买R我T写Q还H见H来H打R转G才S给J落R要P得F家H那R拿H发Q钱H聊G考G别R是I班L雨G结H没H试H今Q会G吃H补F学H起K拜G
易H| G
星H|期J
春C||了G
昨O|日T儿S|的R这T单S买Q了K就S没J我I张T喝E今H天K一I是P梦G钱H球E还F打Q漏R大G写O给P报T输J又I死H下P睡H到I转J谢G去I啥F差H过O号R亏I抵H忘O多L开K買T真H老G气J什G在Q回I掉H发P做H雨G比H嘅Q看K几H对J手G空H酒I饭H听G心G押R欠G班I点K扣G咗H吃I生H早I赔N样J
是M|这S上R下T不P那G老K P要H我L有I单R别S发Q问H给P还S打H刚T重G开H昨O啥T它J前R太T算O今O真N聊S天H赢S让R同Q存Q|写Q期V买O天Q了O别Q看S真D人I还U个O给Q吗O昨S打O吧P法T要N思R才R婆G等P奖P多P下P单N说J撤S价H发K钱O再P张Q玩L回K账Q自I可I笑G稿S头P没K己I错Q啦S赶S收G复I重Q定K他P着R啊G出I财P注P我K那O么N消R
晒M|钱R|单S
晕G| I
晚L|安C上J我T帮I有F别Q又E都Q赢J晚S买L中K啲S了P他F不N没P还K忘S K做I投S加J班F嘅S嗰R一J|买R的Q这T再S中H见E写P就P点H球E啥E张Q过R咗H要P到I单Q是Q去H对E比H一K梦H定O气K都P马F打O起H不K玩R押R输H落O账G人O先K钱L加H帮R早I大H着I少I平G扰G意I明R子H它G看I板H财I班K饭J吃K什K猪F啲J他J谢H停I踢G播I住Q思I差H
晨F
普I|通G|话G
景E
暂P|停Q不S缓R时K|不R下S了H入R记S
暖G
暴J|富L
曳F
更M|正S
曼H
替M|我Q他G人T|了R买I打I妈H的L写H爸G
最M|少X后I多V低Y高X好G近K|买U打T了H一K下S那T单F多P来P发Q行S钱Q点F
月K|号D了G的R再S|的S给G不S你I清G号G得I没H我H婚I啦K
有K|空G没R误V错R钱N你F人P病V时G得G咁S乜S变U来G位S感H名S咩R事J问Q劳G出T錢T别H鬼Q写P这P其I|买S这S先V写P错T么U用V要Q号U题S佬S我J来I意S会U住G该H的K再P吗Q一J啦P看I单K样S觉H老F跟S个P说J无N哈I找H车F啊P别I饭G得K任R有N福G乱H感F算O着Q押R开G怕R搞T吃H泊H雨G少I食H人J法Q咩R手H都P茶H议S电H
朋M|友J|问V写H的J不O嘅S我L劝R手S
服B| I
期N|的R P没I差G停U都Q中K这Q免S吧R还G出G|的Q没G期F单R下Q人R不I开H帮T了K都Q算R天Q过Q别Q几G一O啥E赔S对T些Q金H呀R写L押S嘅Q大J抵J差G中L澳H可F就O见G
木E|有H
未P|啊E H定T决R呢F停G谂S瞓I返H得R|定U好S掂S啊O
末M|再R|车E
本N|来X期E钱S就H上Q|没T有U发P写I住R买P不P的P来J我P个R忍R
术G
机K|换G场F乱R L号F图S票H上S|的R乱S买P用G别R字H话I贵G费G点I卡G
杂M|志U
李M|写U|了P的N要G我R咗P是S
材M|料E
村M|人P
束I| I
杠D
条N|是R条T别Q P重R为Q|了Q是V的S再U准Q要S
来K|了H再V不Q一J玩H没G着S你G喝H无F买I我H坐H找I问S矣F吗F几F|单G别S不Q份U了Q没S要T来H嘛T及O看S好I个J先Q定R收R就Q的P酒H撤T吧I到J玩G再Q得K人H对S他Q多I今S回Q哈L点I啦J起S理R子R
杯I
板M|写H K别O再G好J的S不J前R赶Q在J下P免S|买Q得T先T一G了O吗P我K的O天G你H及R啊R哈P气H该I日P个J落P下K打O赶R开G就R要P算Q住H话G啦O账G别Q路I点J不L呀O未I返P给J玩R才S嘅S结Q嘛S在I快H
极E
析T
果O| O还S买R|买S这T写Q就N一H不J天Q再R
架J|了I J
某M|囝I|喔F
查L|收C查U过I某I|单R这Q不R机P别T再S囝H
标M| G
树F
校F||了H
样N|报U的P算R发S板S就E行Q式R买L下O|吗V不V多V对R单V看S来U别Q以S中S你O得S吧S买G没Q钱I下Q可R写P就N几S老S
核P|实U S对N|再U了H没G下O错H
根H
格M|式S张R|样R不R这R下R
桌L| F
档M| U口F先G
梅F
梦M|到G见I想D啦T话Q的H|的H发G到I了N醒F钱I有H梦G号H
梯H
检J| F|过H下R
棋F|输I|了G
棒D| G
楚L|了D|写G买Q
楼H|下L上G|陈T太S要H在I
概T
榴H|莲H
模S|板U拟T
欠J|你E我J就S|转G买S你E一G少G到H好G
次M| P先T买P就T你E见F都E来H次S剩H啦T我Q吧P的P打O算H|单S了I你I不F写R的N我I次K这K点H谢H看R落S抵H打T来I帮R发I错I先I下Q起I那G饭G里I对I完G赔R到J真G
欢E| H
欧F
款M| I再S|写T你H发H
歇S|一P T菜T|期S
歉M||晚G
歌G
止M||单Q
正O|月H确R买S|的T
此Q
步M|步F
武E
死K|了I K喇V人F都T我P鬼G佬G不Q|不N成G打R日H写R买P都O
残U
毋U|买S免O着S通Q敢S|啊T写R入R喔S
母M|汤R娘I|漏E错F入T
每M|人V次F个H晚T|份R注R下T一N
比P|方W分D如T赛H我F|了F说T样R咗G
毕F
毛K|病G
民H
气I| J了E死Q旺I预H人L得G啦H|了K买O不N报G样E错H
水I|果C报S K紧V鱼V没H|信T买R到H没H少U的R手G一G
求L|中C|钱F中G
汇F
汉H
汗E
汤M| I入S|错F
沒M| F
沙F|发G
没N|说X事A定T钱S赶V人G跟U须X错E空E写R买Q想Q选V确W别E给U啥C带F下Q到P听Q份S同U其F心S录U打P见J中K谈U要T睡I了K停G批U关F吃J付U用D多D出H落P电L良D讲S收P真U喝G赔U忘F凑R答U雨G意G迟E让U少G算P赢I上R商R精G水G几F退F结R核S来P回O热G风F转Q饭H完F记Q天I洗G网G进Q嘞G喇F叫S信Q抢H最T问K晒R办J本T粮S兴U劲R咁T|过E完U上R买Q别R好Q下R没G谢C是E吃C你I的I定R他Q饭I写O清Q哦V错H心P吧I都E算Q进V意Q钱Q看I成R该F不N天H也E来J等R呢P死F雨F楚T题H先N人I我N记P少G急T今I懂Q大G转F么J同T有F撤R理H到O事P号J及T就L爱H点K动T快F婆N会R说I账P握T烦G运G紧G工G见I冲U当O新I话O顶F胆T思P路O梯H赶G咯R那N去O出O真G放J病H起Q命G晚H找H注R麻I呀O化G打L确R堵O登Q痒F入R小G里Q菜G多K哪H神I门J调H乱S
河E
油F|价F K了E钱J|钱I
沾M|沾H|气H
泊H
法P||了U
泡J|面G E汤T
波M| Q
泥F| H
注O| J意E不H就R多T写G回P改R|再S是G吧S了O哈S都H出S日P字F身J体J
洁C
洗K|碗D了F|手G
活F|了H
流M|量D水G G|发G
浇F
测Q|试N一S|不Q
浩F
海F| G
消Q| T吧T给R掉R|我O的I
涨F|了H价K|了F
淋E
混M|个G
添I
清M|醒R了I楚K淡I掉T空S|买Q下S我O不Q别H打F等Q先O
温D| H
港M| Q币H队G|了O收H
游F| J|了H的S
湖H|人F
湿H
溜G|了I
滑P|了T
满M|了S月J人F满F|就S酒H
滴H|滴G
漂M|亮F
漏I|单C咗E K掉F我F买T啊F啦G了O呀G|啊H单Q的O等Q我K一P个O
演M|示T
潘H
澡G| F了F
澳P|门R|号I吗S中F我F
激H|死G动I气H
火E| H车G锅K
灯G| F
炉E
炒F|股G|了H
炖D
点M|头S的R忘E吧W好U睡F小F发G睇U错R点F办U再P了P一G球E算R给K哈F乱F来J儿F会T下Q别H啊G我Q半F酒I怕R赶J|钱H了P再U好O买P一J得I下L事G等S㗎T菜F呀S不K起I呢Q老J没O气H错G发P单H这Q的L玩J上J款G花H封G算P止F定R死G
烊F
烟A| E了G钱H|了H
烤E
烦K|别T帮J你J I再G写G了K记F|了P掉S出T认E
烧I|了F烤H|了F去H
烫F
热G|水H死G不G得J|热I了L
然I|后E买R|了Q
煞G|了H
照H|旧E写D这S给G顾I片I K发H常G|写I下F我I个Q喇F行G一R啦G
煮B|饭G了H咗G|呀H喇I先I
煲E|汤G
熟G
熬G|夜K
燕E
燶Q
爆K
爬F|山H
爱M|买Q玩F|的H个I
爷M|爷I了G G
爸K| F的H买J要G|不P要R个H这I一S
爽E|快I
片M| F
版V
牌J|去F J号G
牙F| E|了G
牛D| K
牢H
物K
牯U
特J|别D
犊M|子R
犯M|了K
犹P|豫O|的T了H写H
狂U|追S打T
狗E| G
狠D
独M|胆T
猜M|的E|买R
猪I|先U肉H F手H|买T
猫J|踩W F没G|了F到Q
猴E
玄M||图S
率N| V不Q|了T买T下R不O
王M| H要G也Q|了O我Q咗R下S的O
玩P|玩C了S一E笑P手I这H下R牌F啦T N哈R的O喇S呢N啊Q嘅Q|真G啦Q咋T个H没S话U买J一F这R把H上E㗎R下J单N
现K|金E了Q|还S赶R不P要R上P
珍E
班I|了G车E K没G呢F人P给I|买R你K上G定S都Q好Q记T死H
球G|了Q赛J赢G|买R
理M| O
琴K||嘅U落R我R单S
瓜J| H
瓶G
甘F
甜B
生F|日C D意D了I咗G效T第J头J|买Q啦H点H啊G乐I次J一L
用N|写Y的S回G找F等E管S退F改F钱T我R你T问G N打P不R记S急G|我I写I钱G你I不R老F下Q量F电G直J照H婆G班H
田G
由H
甲G
申R|请S
电H|话K费I了K影D梯H动G先H|再T里R说R写P电F不I买R没J打G的K好G接G车H了K
男G
留Q|给T返U到T个P S来S了I住S|个T钱S的S交V不Q过S别R吧R给I看S了I写Q用P饭R年R菜S晚Q
略W| T
番Q
疫G|苗F
疯M||吧R买S吗T
疼I| G
病P
痒G
痛I| J
痴U|线S
瘦F|了D
癫T| Q
登Q|的U嘅W记J机F在U T了R|不R没S过Q我P一I
發S|錯S
白M|瞎S了G|钱T一D
百M|人P
的M|话T钱G N旧T单P那P这T一I还S啦R例T吧Q不O买D都I别P菜G我J才T手H日F命F抵G写H心E要G庄T换H截S下G聊U账J酒G天H就L当I时I重S新G发I为Q你O|别R这I看S发P天I不N转H要P条W到J个P你O收J赔V单P等Q的L抵F再P吗N着I张Q当S板G用H清H谢G扣G就P给K才R图R是N撤S问S子O写L对P打Q次H报S回I今J金I录R错P掉K买L知U新I出O友H账O明I作Q很G气L落S我N完I先K码I呢J误S西U消R容T饭J说O晚J吃J假S带R能I吧O号J旧S会K进I沒G死P机K取P无R她K
皇M|马G
皮I
盐F
盒M|饭G
盖G
盗U|了S
盘M|就S再R了P
盯F
直I|没D接I买Q播I觉G在G|写G停G说S间P
相K|信F亲G邻T
盼F
省R|点S了U下R返T着Q|的C吧T钱O
看M|看V到I得D住C了F着O你R行S准C不O再R错Q见J完P N下I电F哈R情Q直H一K过H开I懂Q能R的O仔I心T对Q淡G戏R别O|写I对U不P了I情V再P机D的P气U重V么S下J说O号T吗I奖I看G定O况R到I张F楚I先S懂Q啊F买O播H发N条R能R没L别N撤S人O影G聊G得Q心R什R细H视G起H喜H错P这K图G睡I等Q只H钱Q息G期R思S过F闹T行O
真J|好D敢T Q假U心Q香H多G的J要H买J乖F贵G歹G冲R|不G我R住R会S了O错G线P胆S势G漏H免S嘞S落Q
眯M||会F
眼J|睛H|错V字H
着N|玩R写S别S呢G凉E先T不S给V了H点I明R发I|我O给H买J写N等R了Q别P来J奖G就H好I用Q
睇M|嚟W戏C不T住F波C医G|不U明S生G啲R个F得R呢T㗎P
睛H
睡F| D了F不F觉H好E着L醒Q会G得H|着F没H的S吗G才H单H再P买H
瞅R|瞅V
瞎O|按U写U钱R买E扯R发R|的Q
瞓B|觉F H|未G
瞧V|瞧S S
知M|真S你Q|写T假S发T不N要S买O
矩K| I
短I
石G
码L|发H也T|成G了H的I要S
研O|究R|了G
砖G
破I
砸M|了T
硬G
确M|认P定I|再V写R吗U了G别S
碎F|了I
碗H| J
碰O|运H Q|气H
磕F
磨M| U
示W|范V R|下S
礼K|拜P|的S
祖G
祝I|你G|中H好J
神K| C经S棍U婆R了F|病R信Q不S
票J|输G|成I了K
福C|了G
离M|邻Q|舍Q
秋I
种M| R写Q|吗S不Q收P
租I
秦H
积G
称H
稍L|等I
税G
稳H|了D不T住G
稻F|子G
稿O| R
究M|了H|一H
穷M|到X|燶Q
空M|调B着U气T了Q|写D天I下I别S上I
穿G
窗M|口S
站G|了F
竟Q||了Q
童D
笋F
笑M|我F死Q的R醒E了E啦R|了G我J别Q真I买I
笔M|记R
第K|一K日P二Q|次C单F回F你E个R再T下I行O买J那S了S不T来I注R算Q要R
等O|我V下H等U他X P你D开F着D老R了F中F通S出R车F哪R有T门F她S到H不G工R回R公H好G消S|再S定R呢C奖G你J重U改T完S饭G转G话S确R去G说Q车E讲S问S补T接E儿P好Q打O认Q还H期R要I新S决R粮S买P一L息T回P吃J楚T给J准T板R知S家R点R来O交H账Q信Q清O结H出O看P批S金R同R开J请I才P跟O齐T直H选S覆T灯H谂Q付H想P凉H钟I到J号P终S茶H拍R量R月R哈P头P婆N呀I机H门G快H没Q里S本R料S封H够Q
筋H| H
答T|复U你S应P
签H|了G|不S
算O|了V R啦W球X多E账F这T喇T上E你F数Q我O错I逑T今S哈R鸟T咗S下K少G买O到S话H|一E你G了J下I要Q没R再Q啦S别Q来G吗S多J说J先Q注S住S的N少L人O上K大H次Q他R哈P得F账L我K期S遍R
管J| U这S它R钱G|这G买H
箭F
箱G||了J
篱N|他T|了S
米I||了G
类T|似S
粉H|钱I
粘S||了S
粥F
粮M|先S出R食H|钱G买Q你I
精K|神G
糊M|了I|的T发T不R
糖D
糟R|糕T
系O|别Q算S咁J|下T玩S多F咁S先I落S意Q不H线Q句Q单R
素G
紧M|张F写F的H|着Q瞓Q到Q给G来G
累D|死I K|了K
緊H
繁G
纠R|结Q
红G|包H色G|发H一H
级I
纪H
纯U|属S
纸M||不S
线I| K
练O|手V习V F练T|的R
组M|我F|我G
细I|点G路S H|撳T乱R我R
终J|于F|了G
绍M|嘅W来H|的F
经M|理B写T病R报S买S记R有S|买R写Q你R别P好Q人H
结K|婚F果P账I K清J的T了J束H|吗S不S单S
给M| F的C别T你L我L了J写T个O过T钱J他P买S俺I准S|的Q买H你T看Q带E不R打F要F准S对R那S考R入S玩U写N这P话Q钱I参T人Q意S是S底F老P留I单P他Q呀S别I婆J样S没K信P开G红I板J姐H吗Q见S娘G个L定R讲S出R着I划S取E分U复S包J头J边R重Q几S在G走S瞧R哦P零G少P己O
绝M||别T
统M|统J计U
继H|续H
续K| F
绿F
缓T|缓T S一R|缓Q
编M|的U
缘H|分H
缩V
缺M||来G个T
网L| H不G上O|慢F不G卡U刚G到O
罢X|了U S啦R|啦Q
罩D
羊F|牯T
羡K|慕J
群N|友U主P人R|买Q的S都P哈G我J有T你H人K信R打P着S押R天I啦G下S加I
翠E
翻M|身D倍R出Q翻R|来P
老K|家D板L友D人D衬W李Q是J样E公N规G王O单V天G同Q朋F热F了F妹I冷G婆L早S号F哥H|先S不O别Q咗Q撤V没Q写O个J多G吗Q上Q家G才U在J收O我K改R账R他R矩G睡G报Q见H打O加G班G肯T该I好J跟Q前P出H还P下N及R选E落J昨P梦G喝H吃G完Q客F忙G那R照H期Q注I倾T给O号J儿J鱼G嘅H啦O咁H财H学O找K死R消Q羡R傅P免T紧S痴R取Q送H慕R眼H牌H酒H返P机J停T翻S玩P呀O开Q名S有K拎I跑H掉S早J信Q中Q回N头N录R转O面I喇P理J差I认H都P婆J叫O再N退P条H饭J三H
考N|虑P试H上F得F了I|下P了H的S没F虑Q单R样G
而M|已S|不I收H没T单I俾H下R
耍M|笑U了T哈F一I|的V
耐E|心G没H
聊I| G了D天O|的T写H买R
职D
聚B|聚E G餐H会H
肉J||一I起H
肖Q|也T
肚F|子H
股M||输G
肥I|仔V|买R了Q
肯P|定I买T U收S
肿E
胃D
胆M| U
背G
胎D||了H
胖H|了E
胜D
胡M|子F|的T
能M|买Z下S改U赊U退T接T欠U写P撤S收P会S发P|能T少V多T不Q就O先S样S改S个H要S再R单T话Q换S了K等Q账R折R算Q买N退R撤Q我L的J一I写O
脑M|子R|的Q发S
脚A| F
脱M|了S
脸L| H
脾F|气F
腰D| F|了H
腿J||了G
膏F
自M|动U|发T都S看S报S去T的L不P来U买K选F写Q咗L留O着R
臭G
至T|多T少Q买U落T信S讲U|买R来R写R下Q
舅M|哥S|也R
舍O
舒H|服I
舞F| G
航G|班G
艳G
节L
芝G
花I| H多Q眼Q|了P钱Q本Q清F错S
芳F
苏G
苗F
若V|是T|就S了S买R
苦G|了E啦G
英E
苹F|果F|一I
茶G| D叶H先I|了J好G听T
草Q|稿V
荐P| W买R的K
荣F
药I| J
荷S|包S
莉E
莲E
菜G|钱F J心H|的U来I贵G吃G上G多H
菩I|萨I
萨I
落P|咗T下A个D飞W雨E到T啊V错F注Q住O班F哈T街F漏G几H了P咯S不P|注F我H没R到H落Q该G了I好Q过H雨J咯Q收I有R住R哦I
蒙F
薛F
藏O
虎A
虑P| X的U下P考R|了F下R虑Q
虾G
蚊K|一F子H
蛇C
蛋I|糕F
蛮D
螺E
血G
行M|不R吗V就Q撳F情Q街G李G写F卡K山I|钱H的K买T不O喇F再Q通S
街C| D坊U市I
衣E|服F
补K| I发T两I你H上K|了I一Q单K
表K|情H哥L|的U要I买O咗N一R
衬M|下G
衰G|人H
袋T
被H|子F盗T骂G扣G|不O了P婆P收S别S
装I|修I|没G了I
裙F
裤L|子G|了E
西J|瓜G
要L|了W是V改U的F不P换S开E P中D打F漏D一R忘F买K命F超R写J发I等T加R去J来H撤T再H系V落H封F喇T退S想S出H录S玩F紧K早G得K啦S我O跟G搬G么R喝H呢S花P吗T上J迟G动R收I|了G不Q买R打T错B等T多R来S一P本P还R算N过Q要K写K下P改S定U看T话R行I意U得O奖R今R这O退T些H报E换Q别J机G上O成Q他P快I消S停S漏F晚Q去O押T吗N进R就O个N敢T呢Q喝H价R哦J几P号S班I期Q吧P我L钱N
覆N|你P|先T
见H|怪G啦E了K我G面I没G啊H|不S给G了J
观T|望R
规M|矩L则S
视N||了E的S买R
觉M| B得T先E不T了H|不Q吗R呢S样S行R对R
解M|一S|下V
触T| Q
言M| P
記I
話M||買R
說W
諗T
講U||啦R
譬R|如R
计L| I下S合S|这T先Q计S
认L| Q了F识H真H|再T
讨I|个G论T|就H行H
让M| V我K你Q他Q老R|的H下S问T先S看S老R中H给H我R算S想S好G写N去G多G打R你O送G次I过G
训I
议P| P
记M|得G了R过W下C一I录P着H哦Q O性H牢F低F买S哈S别T清G错J先S住I写I完H|没T了P我I别P写I上K有T买S吗R是Q过S下J去S等S那T回I用S数Q里S一O的P同U他T漏H楚G啊L这Q单I
讲P|买X下U玩T Q笑Q真R讲S嘅Q信F要S话G不R过R句Q啦R|啦U买T的T嘅S㗎R信U哈T啫T个Q用H玩R不Q咋Q喔S
许P|买U|愿G
论O|文D
识L
诉M|你U我J|不Q
诊F
试N|下T发T机V K打U算U试L过G的T|了F别U气E机U发R买G的R你R不O下O能R运H写N过F看H
诚G
话O|要U买T O就S算F里U实V想U再R费E会R你S来S我J|开U买R再T过S别P信R跟R了O多I晚R说J咗R算Q接H当R的N
询T
该J| F晒E别R不Q帮H下U买Q落E我H发S|了H我J不S下T注I
语L
误S|触U P会R发R
说M|话D Q说W我G必X了I的P不N着T一G你F吧T他P过T要P今P声F她S会T笑Q谢G买L换T呢T别R再R而P没H行O|再V要Q别S写I行S等U谢F不O买O都F样S消T呢S好P就I的O退T天Q玩O出O已R上I而Q才R数I说I吗P家H先O也I动S一P下O取S得J气J昨H吧L来J号S清E人L能K收S旺I少Q
请K|你G客I别T F问Q教R帮K写F|饭G吃J个G食H单Q否U对J
读E
课I||了G
谁M|的W买W傻R写S愿T敢S要T信R会T发S|的U这S傻U不G单T要S么R意T才S先R买O没I你S
谂S|住E谂U下S落S清S多T紧R先R|不S楚R呀Q
调O| K整S一S|一S下Q
谈Q| T
谓H| H
谢I|了C你G K啦E侬G过H晒H|哈F啦H侬G你L次G谢H上G不R龙U啊H
谱O|吗S不S
豆I||了S
象M| F
豫P|的T了G Q|写H
買Q| Q了R咗O呢U|了Q不Q慕T中T我S羡S真R
費M|事S
贞G
财F| F神F了Q|就T了K你H
败M| T
账I|没F K再R了I用T就R结F清H对H|算F这V不R的S了K买R发J一H才T没I点H注H错F下O结H清I底G我I
货F||了F
贪K|心H
贴M|错T士U|了H的P
贵M|到H过I|了S要S金H抢J
费M|事U又G|买R贵F交H
贺G
贼D|累I
资P|料P还I金S|不U再R你H算R发I
赊J
赌Q|了V球F R|不S输G起T
赔N|多R得J率N|少T多V单T写H先R再R下R变R的S
赖J|账H
赚F|点G个H不H|钱G就F
赛L|马F|了I
赞F| E
赢H|的D F了P钱F一G过I点H|就Q才U玩G啦F再R少R来G次G家F抵I扣G留E你G多R拿I
走K|不D起E开G青H一H错R佢S L|了L开F步F一H
赶L|紧H不S F到T着Q在G|上R得S吗S单P么S没O堵S嘛R一S点R车K电T写I在S发G就S再S时S手S路Q班Q机Q的I快H太U到Q
起K|打F算D了T结G价H这Q都G耍T飞H|么W多Q买J不P吧Q单I起H没I牌J先S
趁H||买G
超M|过T市E额S了S限T时R支T|来S写T就R下R是R
越J||越J不R
跌D
跑J| E步F|了P买R的G呢H天H
跟N| R你J了R住E啦U这T|说K跟V买I不L份S起H讲H对R了K气S友R下O单K好K上Q没S一L
路J|乱R过J|你G了L不J好H
跳M|过U舞G J
踢M|平H成F|了H好G
踩R|点F到S|盘S
蹭E
身I|体G L|好G
躺I|着H
車J
车H|呢F牌F被G搭G呀G换H票G发S|好F成H的Q还E走H都H我R买R回I再S字E人J啦R点H死I就R别S
转L| B你F账G了I头D发V错S不R过J来S咗J|的R别S再R收F人T不Q写P下I没J发E才R天R算R他T注G数H俾G上H我L点H字S呀F去K老S喇H一L查H钱J哈H备G李T到H等R转I张T
轮M||了F我F
软M| F
轻M|时W|打S
辈F|子H
辉E
输K|了G咗D光R赢G就G不S晒Q得I给H的I N|当F算E就H没I啦H单T玩I喊H裤E老F要H认G呀G今R发T点K哈I明G
辛K|苦K|啦G了K
辞M|职F
辣C| G
边M|都V个R写S度K炉H的Q|钱V写T多S买Q先S这T食G位G时H个T不J的H咁Q起I要R份S㗎Q雨H一J泊I来Q点Q
达M|先T啦F|买R
迁I
过O|了R咗G数B来H的P点V时S去J过V节F N几P年K啊S一Q我R先S买R完S老I生I伐F没O金I瘾P打O是Q|再Q去F没H的R错E单P一J好H数H还H日I间Q下N发H不P了N先N就Q次Q吧P我P买P写N俾I起I喔I点H啊J
运F|气G I|不O
近K|来G没T|点J了J钱Q呢H
返P|工B屋E Q呢H啲R出S未H|企J你G喇G呀K饭R未G买S俾H几H蚊S
还K|在U有G能T没O你F收G差S是L F接E要K好P记H想H完F返H我R|想S你G改V问V好P别Q这H帮F班F买J加U定O了O算Q个K选T单J我P等R多H商Q完P呢I那J封G上J跟R它F量P来K不N急T找G婆Q一P嘛S少I留R有J虑T记H头P开H注G省R意R就N手T信I收J确Q额Q几K写K换S吗K再L话P钱N老P没N说O豫R俾H组G
这M|条Z单R个O种V些H张U样R次E期I几G注Q天D不Q一I笔S行G会R回I点J边I是L两K手H就F组J里J场G口H|吗U不R了Q别T对X昨X写J是Q得R再J免W钱R中Q问U复V你O着R也D收R消S已T给O取S掉R等T废T子Q上O以T吧P赔S可R人P大R错I明T成T嘛S过N式T发O经T晚I放S及R么P停Q注R赶T回O聊H月J稳H删U号L板U数G作R换R什T省S没N婆E录T少O顶T超S拿S花S第H能K黄T结R呀S旺G手J无S加H撤N留Q吃S几P记O买L改O题S当S啊Q参S先N好L边R来N码I至R很I弟S日O赢S行N登R哪T存S教T归R工G期J通R忙H格R心H客H群S啥R例R必H要L新K低S空P差S饭J周S定L堵G感H机I跳S关R重P旧R弃S另I
进N|去P|去S
远F
连M| F发T|得S食S
迟M|到I啲J了R|钱G讲Q你Q
迷M|糊S路H
迹H| G
追M| R一E|单H
退S|了S休C掉W单U回T Q我Q款S出P你R一R烧J群H给R伍G|吧W了J的G买H天E回G给S谢Q吗S是G再Q不J
送L|钱U了F来H|你S俾T给S来H一G不Q
选Q|的A U一V不T哪S|个S我R它G了L你S
透F
逑T
递G| G
途H
逗M|你W|的U玩P
通M| G话G入R|你T我E
速J| H
逸G
遍N| O
過J|咗E
道J| D吗W|不P了O买P要S
遛E
還M|有G|幫G
那N|单T张U注V个N条R天S是U就H H么J期Q边P里R再G班R家I|的O写Q去V是R算R了N就Q转E不P吗J中S发S先Q还H都Q也U给J个K有P号I那T取T错S真H买N拉S死H免R抹R省S说Q记O翻P开R划Q定T年T
邪D
邻M|居K舍Q|也T吵F买N
都K|系S是G押V未F要J记F买P说G追S发G行Q好H拿Q|了J我G打T份R咗I中J算S一P别R羡T买P要S点T慕T跟R不K用F食R啦O得Q单G没P好L去J工H发I有P掉S天G句Q就I夸R
酌S
配P
酒G| E了F店G|了K好H喝H开H
酬G
酸K| E
醉I
醒N|再R|了P再R不R说R
里M|了F写T扣G的O没L给H坐H求E发O|买Q人J单Q点I再T对R好I呢G客G不O热E个K别Q就H聊H着J等P错R没O
重P|了Y来Y复R发T有F要E打S报S算S|一O算S写P下P打H份S给T过S报T来S你Q这Q买G
量M|一S P掂R|了D下R再S量S的F
金K|额R了I L|再U我Q你H来G改S了J买P着F打S等Q
錢P| H
针F
钉D
钓F|鱼F|了H
钟K
钢F
钥G|匙G
钱M|再U还U过D你E已F要S收F退S就P够G嘛T佬S留T也F才S不Q在F啊P落V未I先K晚H等H换H少G L了K下P明I玩Q省P任Q写Q花Q别Q呢Q刚G放I得S打S呀J到N马I给L|写S你H买Q不Q就Q子V咗C转G留V上H才V再R定S一H要I出F的I撤S单P住S说H里G没P钱H落R消S存S饭S事G会G年T家Q取Q放G经H那I心J孩S付I手R急S小I应T先O下N看J加V抽E儿G吗K拿Q玩J过L还Q找G咯R吧P等R走R账O弟G补G凑Q话Q掉R婆K人I在G
铁E| F
银M||撳F钱I卡I
链E
错P|了T人U J号X咗V过E单W吧W我E不E哈J名F咯T哦G发T脱T佢H误S期S数S金S就H群Q地R钱H喇R呀K|了P我H重S等R就E下U发R改S来O这J吧H删S额S哦H给R是L上H方R子R点I
锡G
锦G|鲤G
镜J| K
镭T
长J| D|的R
门L|口F J了R牌H的P|写S钱H
闫G
问Q|问U U一Y的X下R题H这T我O候E好F就G过O哈U清Q多R了I你P他S为G能R|再V写G价V了E先T这S好F少S能S就F么H说G多R的J是J下P公T什G买L行Q吧H大H楚P哪F婆P哈I单J一K为H我O上G
闲G|着F F钱R|买R先I落R
间M|了R那S|要S
闷I| F
闹N|钟D我I|的U
闻M||买T
队G| E长J
阮M|兜G|无F
防K
阳F| G台H|了I
阵M|再P间R|钱F讲R你N咗H
阻E|住F
陈M|那R|要G了O买O的S
降M|温G一T
限P
院I| H
除S|非W了R|个S买R
险P|胜F
陪M|跑I
隆G
随M|你T缘H|买F打U一R写Q问S玩J不S
隔M|天U篱N壁L|再T买N姐S下R说S落S舍Q嘅T邻Q都S写P这R要J群T咗P单H
难H|受F
雅H
集M| F
雨C|天K了H没I停H|没F停I好L
雪D|了G
零L|钱E头D|不F了I用H行H
雷E
雾E
需S|要R
霉E| H
霞E
霸F
青M| H
靓L|仔F
非M|要F|买G不H
靠I|你G它G不S|了J吗S不S
面K|那R这G的K是H没G有T都F重R发P|了O我H那U都H掉S人E些I发R过J这I吧R打Q抹R算P条R吃G车H
鞋E| G
鞭M|炮E
韩H
音J| I了F|听F了Q别U买S错Q说R
页D
顶N|天U多V|最Q买R多Q写R下Q打Q是Q来P顶Q少P至P
顺I|便F延T利I|来G了T要I个I
须Q
顾I| H住G
预O|报H测S留S|的Q了R
领M|奖U|的R
频M||的S
题M||写H
额P|度T不P了N够H|了O下P定R转F
风L|买U吹G大G扇G|再S先T不Q
飞J|机F起H|了K
食H|咗G饱D饭J不H飯F烟H|先J啦T呀G起G未K了K饭K
飯G
餐H| G
餸C|先G
饭H| J了G吃G先F钱F未G局H|聊G伐G
饮D|茶F酒I料I|先E啦G茶I呀I
饱M|未G
饺F|子G
饼G| G
饿E| G亲H死H
馋S
首G
香M| C|好E来F的F开P到F收H
马G
驾G|照F
骂K|人G了J
骑E
骗M|人Q鬼S|的U
骨G|头G
高K|兴F铁G考F手R|买S了I我P
鬼Q|咁E
鱼G| D佬S|了H买S一H
鲜G
鲤G
鸡E|蛋I
鸭I
鸽S
鹅G| H
麦S
麻J|将K|别S你H帮K再H点G出T先T掉T写J没S输J晒G删T
麼T
黄M|了O
黎G
黐S|线S
黑I| G
鼠D
齐H|了D
龙I| H`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|不取消|别取消|别给我删了|别给我撤了|不撤单|不退单|老婆点头了|我妈不反对|客人确认过的|不是试单|今天的单不是明天的|今晚的不是昨晚的|别当玩笑|不要弄混了|不能少写哦|不算大|能不能快一点|多退少补|多了退我|差点没赶上|香港冲|香港顶住|改天再聊|没赶上车|撤了岗|别写错了|别记错了|别录错了|别报错了|别写多了|别打错了|别搞错了|别下错了|金额别写错|金额写对|我想要|我再买|再买|再写|再下|只买|只要|也买|那就写|那买|每样买|猛打|大胆买|的单|停收|邻居的单|不好意思啊|有人吗|万事如意|等一下|等下|一样的|先弄一下|我想再买|对对|仲想要|写住先|俺要|俺买|我偏买|有人说不好 我偏买|澳的|我确定|单子麻烦抄一遍|只管写|一言为定|不动了|不加不减|不补了|你看下|手头宽裕了|省吃俭用|没赶上公交|笑死|怎么联系不上你|有点晚了|随便写几个|乱买的|乱选的|有信心中|算不上有钱|要是有钱就好了|网上买的|婚礼取消|撤销处分|取消会员省钱|重新登录了|给我下了|录一下|录进去|收了吗|玉米晒不干|聊两句|不买多了|收了吧|有人没|已入账|记下了|群里不要刷屏|没醉 清醒着呢|划拳输惨了|中中中|先帮我下了|上期的结了|算下钱|结完再买|压哨|输了不玩了|等下再说话|昨天的减去中的|这群不让发链接|手慢无|别 我|每期都跟|脑子不好使|我系废柴嚟㗎啦|我手机不行|我不是故意的|明天晴天|你最近怎么样|你说巧不巧|太过分了|跑得了和尚跑不了庙|不至于|不得了|可以可以|对对对|是是是|老板等等我|不上不下|不了了之的官司|不敢当|不关我事|不解释|不可思议|不如意|不舍得|不谈钱|不玩手机了|不要慌|不要怂|不止一次了|没胆量|我信你个鬼|信则有不信则无|换个姿势|别传出去|别吹了|别放弃治疗|别停|别动手|别删我|老公答应了的|银行卡转行不行|截止前发的哦|不要写串行了|可以写了|没有要改的|我百分百确定|打了个盹|这个是我老婆的那份|呢张系我老豆嘅|别不写啊|改不了这个瘾|花呗能付不|庄家笑得合不拢嘴|拜咗黄大仙 好灵㗎|手套没摘 戳不准|过下瘾啫|我自己琢磨的 不听别人的|以后多联系|歇歇老板|再吗|晚按|晒的萝卜干你要不要|下次再扯|医药费报销了一半|不好意思啦|不买心里痒|祈祷ing|运气这东西说不准的|老是这样 一买就空|我像剧里的赌神吗|弹幕笑死我|师兄弟一人一份 钱收齐了|岳母大人的单 怠慢不得|要张回执|免回复|毋通袂记得|闪了闪了|隔壁搬来个吹唢呐的|愚人节 但我这单是真心的|演唱会取消 白激动|改日登门拜访|还没想好给孩子取啥名|相亲那个还在观望|去年这时候我还在广东|最终版 写|谂掂咗 落啦|真系要买㗎 不系讲笑|想好咯 写嘛|主意已定 请写|审过三遍了 无误|随手翻书翻出来的|消遣消遣|有赌未为输嘛|去年这时候还在深圳|如果太晚就别回我了|算错了吧|平时不玩的|各买|分别买|金额|彩种|金额是|请记录|计划下|我只要|我觉得出单|这期跟|这一期再写|螃蟹买贵了|昨天要是买了就发了|砍价没砍下来|不敢跟老婆顶嘴|领导让我重写一遍检讨|当保安也要写记录|说不买又买了|要了要了|我弟没手机我代他发|还是没戒掉|错了算我的|没敢买多|别手抖写错了|玄机诗看不懂瞎猜|抓阄抓到的|朋友圈别乱发我的单|供完财神才敢买|不买对不起这个梦|不虚|压轴出场|别写别人名下|别写太草|碰一个|试过戒赌失败了|犹豫就会败北|重在参与|误打误撞想出来的|忽悠我昨天没开|拒绝做穷人|拒绝内耗先买再说|取之于庄用之于庄|不是误发真要买|不测试了正式下单|转你了 看看够不够|欠条都给你写过 怕啥|客人催菜了 撤|未出粮 先赊住|免找啦|毋免烦恼钱的代志|莽一波|水逆退散|不玩大的|别改我的价|别给我抹零|别理他们我自己买|下这个|下注了|发出去就不改|这个不错买了|下了就不取消|不许取消我的单|算上这单|只要这个|昨天的教训记住了|上期没敢买这期敢了|听你的就买这个|发誓这是最后一次|赔率你定我没意见|赔率跟平时一样就行|差旅费省下来买的|吸收昨天的教训|早知道昨天也买|想买就买不纠结|微信误删重装了才发你|把昨天输的记忆删掉|被拉黑删除的是我同事不是我哈哈|不准删我的单哈|没取消还要写|再试最后一期|昨天的不算写今天这单|还是决定买了|还是忍不住要买|这么好的号能不买吗|后撤一步海阔天空|上次白等今天不白等|观音庙抽签抽到的|心里一直想着这个|以前中过这个|这期重仓|用儿子手机发的|拿小号发的 是我|抄一下|试一试|试试手|现在买来得及吗|来得及下吗|还来得及写吗|还来得及下吗|来不来得及|来不来得及写|问下还收吗|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|算下|网上看的|这期的|当天的|还有 等下再发|等下还要再买|追加一点|上面的也要 这个也要|早上的也要 这是加的|这单另算|换种买法|这单要|这单我的|心一横 买了|别让我白买啊|不放弃|初心不改|公式算的|旧账明天清|赢了先别给我 留着买|回本就不玩了|中这单就退出江湖|破个例|参与一下|买起耍的|耍耍而已|心里踏实了|别人都不买 我买|丢人就丢人 买了|怕什么 写|预算有限|预算内 不超|按计划买|为公益做贡献|别家不买 就在你这买|别换我的号哈|别给我撤了|谁说买不起 写|有鱿鱼干要不要|这单算我的|我没醉|麻烦截图留底|他信你㗎|心水嚟㗎|发件慢了 别骂我|过秤呢|不要骗我哦|等我发财就不打螺丝了|槟榔钱省下来的|拿下|發達啦今次|包包想换新的|休息间隙发的|用小号发的|不要存我真名|别留纸条|这波不亏|不要给我发截图|老婆以为我戒了|你再写错试试|有优惠给新人吗|敢玩敢认|八卦一下|号码期|登记|其次|包括|包含|清单|人家|引用|截至|未读|日期|付款方式|要先付钱吗|只写|分别写|打一下|客人买|全都买|全写|截止了吗|封了吗|封盘了吗|别写错了|收吗|算下多少|有吗|等下过来|能写个条子吗|听你的 录一下|算了一卦很准|别写错了|这钱先挂着|把垃圾扔了|稿子黄了重写|坚决打|不知道买什么好|不知买啥好|隔壁老王押|新澳出什么|打成|今晚母汤不記得寫佢|暂时别写错啦|麻烦别打错|不使慌|师傅母汤喊|老板别急喇|母汤慌|师傅仲收不收喇|师傅仲收不收|老板仲收不收|师傅写住|下回约哈|傻傻哋啊|我老婆也要|佢要|她写|家姐想買|替我他買|我同事都要|佢想买|我同事下|我自己買了|我买了|我先落咗|曾记|曹记|我看走势看出来的|亏怕了|心里没底|睇紧波|得闲再讲|太贵了|还来得及不|来得及不|还赶得上不|看这张|我按他说的来|老婆答应了|老婆点头了|请确认|方案还没定|孩子名字还没定|改天再来|后天再战|遥遥领先|一马当先|别落了|别落了这个'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '刚开始想买|都在买|回头说|赢了钱|赢了|输了|中了|抄漏了|抄漏一个|还在补充|编辑中|金盆洗手|停|等会儿别急|不好说|心里没数|好纠结|有点虚|有点慌|怕输|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|心里不安|心虚|有点贵|太难选了|难取舍|给我五分钟|新澳几点封盘|新澳还是老澳|稳吗|玩笑|昨晚|下周|上次 没中|老婆翻脸了|我想调低|我先下车|不趟这浑水|不赌这一把|不拼了|没胆子|怯场了|我认怂|我爸会来报|听我老婆的|我妈会打给你|今晚什么好|今晚啥好|写几注好|没头绪|没方向|没思路|新手求教|有希望吗|有点出入|怪怪的|弄混了|分不清了|看不清楚|换成大的|全改了|复印件|随手记的|走势|猜猜看|猜一个|吹牛呢|愚人节快乐|开奖结果|看老婆脸色|别给我写上|没必要买这么多|先撤了|等钱到账|照这样排|先过个目|先给你过目|再联系|对吧老板|对的吧|没帮你写|你写清楚点|金额没写吧|别跟我|落过啦|点计|得未|好多钱|别|别|撤|退|清零|写错两个|写错行|算错总数|记个号|不|别|错|等|删|改|收够了|晚了两分钟|没成功|封了|封盘啦|刚封盘|刚封|盘封了|截止了|只写鸡|只要这个平特|排队等位|先走流程|标记一下|初选的|给指条路|听你安排|有戏没|加不加|改不改|这样写比较清楚|说明书|这个没人认领啊|晚饭后给你最终版|合伙的还没表态|别急 还在补充|没戴眼镜 不晓得打对没|我把两个人的弄混了|别弄了|收返啦 不该|刚说确定 现在又不确定了|说好的事又黄了|有没有漏|我列个表自己比较比较|贪多嚼不烂 我筛一筛|刚输完 心痛 取消|不药了|别些了|bie xie|别xie了|我买它干嘛|孩子他妈收到风声了 赶紧撤|这些都记过账了|加错微信了 你是谁|这是我跟他吵架的证据|帮我配一配|字吞了几个|截图没截全|构思中|还收单吗 收我再报|八成会变|我自己去店里打票了|属相犯太岁 这期避一避|新单马上发 替换这个|用后面的代替|老单换新单 新单在路上|我家掌柜的没吐口|侬帮我拣好伐|彩排抽签的结果 跟你没关系|在车上睡着压到手机了|良心不安|刚体检完 医生说戒赌 听话|女儿拿我手机学数数|孩子的识字卡片内容|国庆出门 这期跳过|真不好意思老是变来变去|感觉这号没戏|今天还有位置吗|昨天输惨了 今天不来了|不是很有信心|我怕买错|感觉不会出|不知道今晚买什么|写的时候叫我一声|号码先给你 金额晚点说|这组号码好不好|一共多少钱能中|写多了|一百还是两百|同上|跟上次一样|输了多少|赔了|赔钱给我|结果呢|我哥买的|朋友想买|我朋友买的|还是|或|对吧|少|屁股坐到手机了|醉话|快递来了没打完呢|账上有了|头先报咗啦|仲收不收单|搞错哒|别认真|这期轮空|范文|我的写上了没|牌友的单他另有庄家|不用给我留了|手上有油点歪了|再记就重复啦|家庭会议没通过|老婆大人一票否决|口袋空空有心无力|囊中羞涩有缘再会|今天当看客|静候我电话|金盆洗手了|你那早有一份|嫂子手里有一份了|楼下小卖部收了|找小周去|请转小周|封盘了没报上|打牌输了罚我发的|考考你|熊孩子干的|奇葩单子欣赏|晒单|借不到钱放弃|房东催租撤单|老婆否决了|老婆投反对票|谢绝此单|另请高明|另寻买家|手速过快导致的事故|请直接丢垃圾桶|请帮我从账本上抹去|帮我儿子补数学出的题|培训用|照搬教程的|刚发出去就想抽自己|别记啊我手机在孩子手里|我家那口子直摇头|酒醒了 那都是胡话|中午吃饭时报过啦|财政部长不批|厕所门上看到的 哈哈|个仔玩我部机|仲要执|同班兄弟倾紧|旧飞 攞嚟对数|有帮我写无|别了 胶己人|冲壳子的|等婆娘开腔|孩子手欠|没合计明白呢|早都整完了|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|加购物车 没付款那种|先进购物车|mark 有空研究|码住慢慢看|还没官宣|考古|回忆杀|去年今日|隔壁车队已经上了|上过车了|昨晚开出来的赢家 恭喜|不下单就聊聊|差老婆点头|写出来让你检查的|玩笑单|对账单|对完告诉我|试写单|中止|退吧老婆骂了|收吗老板|转帖|朋友圈看到的|我自己写好了|不用了 谢谢|在哪买|在哪下|想好了叫你|能不能晚点给钱|这单就差一个号 气死|劳驾退了|求解释|求大神指点|时机未到|表情包上的字|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|给我删了|红字冲掉|冒想好|买肉的老太太说的|老伴一票否决了|外卖小哥让我帮问|解约解约|朋友说稳赚 我不信|赖子寄钱来正写|退款 打扰了|财务说不行|说相声的段子里的|胆拖也行|拖码写上|买波色|头数也来|五中三也行|正特也要|平特也要|买大小|买单双|换|问|想|未|别|剔|除|减|没|别|别|假|悔|慢|暂|待|消|试|去了吧|范本|搞错|记错|算错|早上买|剁手了|只要赢了|看天气|看手气|大约|平分|均分|对半分|平摊|一起分|四个人凑的平分|号开奖|喝多了|吗|么|香刚|没问题吗|上次的 转了吗|昨晚的 转了吗|两人|各人|老公一人|窜群了|吹个牛|意淫一下|想开了|我爸骂我|日子不好|梦都是反的|没灵感|过|轮空|以后别找我|有搞头没|万一下雨|要是加班|包黑单|黑波|心疼钱|听人劝吃饱饭|手痒打出来|手痒|要买会找你的|五毛钱都没了|穷得叮当响|吃土了|玩不动了|弹药没了|信了才怪|今晚缺席|今晚请假|没戏|没意思|没劲|不想动钱|不想再输|不想输了|输怕了|输麻了|亏到姥姥家|回本就不玩|血亏|玄乎|头脑发热|凑字数的|转载|钱没到位|钱没到账|见款下单|卡冻结了|付不了|一条就够|老婆查手机|我爱人查手机|查我手机|查岗了|被抓到了|露馅了|打断我的腿|家里知道了要骂|我妈住院了|后悔死了|肠子都悔青了|再望望|等内幕|料还没到|输清光|输到贴地|小王从前经常|人家以前总|我妈平时|我姐那几年总|表哥昨晚打 亏惨了|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|老婆没收了我的钱|又晚了 睡过头了|关门了 路上太堵|统统踢出去吧|你归零了|那个归零了|给我注销了|帮我抬走|你拿走|休想我买|门都没有|没门|没门儿|没戏了|不掺和|算卵了|这期休息|凉了|凉凉|告辞|跑路了|闪了|我闪|心凉了|死心了|不可|白费劲|白忙活|没影的事|刚才 的去了|你剪了|钱转你了 昨天的|别算我了|今晚母汤落单喇|别搞啊|麻烦母汤登記喇|老板母汤搞喔|别記|没米落锅喇|你烧钱吗|車騙鬼啊|你中条毛|咁邊會中|边会中啊|咁邊會中啦|你邊會中|我個仔亂打啦|試下部电話|試下部电話啦|师傅靓不靓啊|不该中不中|别来赛|别来赛了|寫錯脱了哈|他们追|那帮人买|电视話实中 騙人的|邻居头先发|老板娘唱|朋友喊|他发来|他靠买|师傅介绍的|我老豆写的|我老婆推荐的|她想买的|老板介绍的|我不上|我不听他的|我装没听见|我左耳进右耳出|我不信这个邪|我管住手了|我一口回绝了|把这行擦了|不知道怎么办好|我也来点|我妈也要买|两头都要点|挨着的都来点|同头的也要|期期买这些|天天都打这些|期期落这个|一直写到中|包月|先打一个礼拜|追到中|加点码|算在同事账上|不要写我名字|不要用我的名字|算老王的账|截了|少买点|多买点|买少点|买多一点|大那个|写我小名|没中'
