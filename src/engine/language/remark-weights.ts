// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` L|等Q今K帮J就G在G老K跟G买I再I忘T一J要P你O撤Q假T中O替F退Q代C出I删S祝E前Q痴W疯T他K小J漏U来I那K换O改O给K取R块D骗U待U弊U如Q肥F教S能P蚊D照G搏E写K把S同K练W已Q让Q原U请K趁D顶R点S只O未U哪R测T希EgF食J少O样W哈L有O白R单J过P笑R整G减S钱K转O除S确F试P热G暂O群N去O都J玩G当P幫F三R做P到J脑T必F拉S书U踩C想N刚L忙I司T也H神Q讲P头L安E鸡G超S期G牛EaG谁O外K呃R太P怎P菜J多O若T容S误Q又P孩K成H接I油G猪S鱼F作P零J半Q搁T吹T串U哇E衰G得P马J哦E注F天J香O贵T呢P旧P回K真Q放Q扣D卖R占U划Q亏R特G选R听N妖T路I礼D沾F坐I大L纯T账I见S辛K主H迟P剩I怕O字K实H推S合L咋Q吓R下L然E啦D腰G梦O停O扯T举T抖U麻L噚T星H备O冤F格Q饭H死P通G喇E和H结J心O限R搞K边O周J杂T抹S左TsR啊G木F奖G分G仅S条I落I美E行K困H倘S别L补I知F懒R晓E赢O抢F嘿H休S傻O拍J才H肖E每L留O兄K糟T便R系R牙H喝P手O速E强G资T女K晚N清O客L毋N干G全K戴G明K突U哗G交J车P累I对L元K图J佛H闲J按K纠P身G哼S講T东F挑Q烦H庙Q罢S号O总L关P费N示R硬E纸U人L慢P剔T祖E拿J很G截K邻O犀R赶K挂P悔U榴H冲J她L贼G肯G绝K仲P巴H为R歇O粘R呀F扫G陪F快LnQ红K运P懂F春I冰H健F饿J万P调Q抵J走K兑P妥F比I尾I鬼R错N龙G嗓H至P直L爱H凌I传Q睇L地J机G方G火K苦G仔H候U雪H畀F拜L更S赵F喜G守J净Q银H弃T灯I菩G汗G省O站G赌K定K耍J完K值R文K雨J绿G依L海G越K您K现L嘻J二P口P电K收N利F戏H澳K借J包P婚H终I晕I梭F爬H旺H历S缩S票H或S兜Q凉R决I水N缓P哎O米G意O共H土G流O信L劳J撕R嘴P步F吗S年K闭F博H服I拼H像P劲G情E贞H被O虾I譬R输O物H姐L广R答R睡QeJ许G阵S摸G珍H气O涂T复N报KpN唉R订H类R苹H偷G灵Q惨H高L甲G非K衣I刹R捞H唱G堵P搭I尚S屋K闫I怂R黐R欣H阳H保N毛G脚H汤G申R厉Q料R端G芝G黎H稍L
aM|sQ|rFaJiH
bJ|yHoK|sHdI
dM|eSaH
eO|aHlS|oGbIyH
gM|oI|oIdJnHgIsJrJ
hM|xH|yHoGuIbH
iM|nI|hIkGlH
kK| J|yJuI
lM|lI|sHaJnIeJrF
mM|oF|iI
nP|oRiHdQ|gIsIaOhP错Q
oQ|rRoIdJkI O|yRtQuGaO
pQ|aS|sPaH
qD
rP|nIyO JrP|sHeFbJoI
sM|sR|错R
tO| R|xHrHaJ
uO|cG|hH
vG
xM| H
yL|eHoI|sFdHuIaJ
㗎R| Q
㩒T
一M|单E回E起E人V期R把G下L半Q天H遍Q次J份P会P搏E身E手G条Q点N杯F路F斤G班U句R圈H群S年G定L缓Q整G边R切G辈G夜H|就Q再R了P别Q说R等Q去T儿D先Q我O钱O算J没P买L行Q真R结F好N想R吃G掉T一K要O午F昨U份P不N分R重Q的L撤T删U它G吗I过J押T起H帮P饭G来L清G在K数K嘛H本S漏J眼G住R是Q字H老K注R报F定J还O转J牌I时H已S张K事G零R开J新R单O发N停K找J完H骗S又J手I早I讲Q心J那N号P
万K|一R|呢E就S下S
丈M|母I|娘I
三L|注D舅U缺E单F F家T天J|了G买S
上M| J班G个S好C限X数W次N回S周T面Q没Q去R陈S吗T吧E转G学F话R么S的Q啊S那T说P这J有Q我H抄R别F半H都H下O报Q礼S车P就I吃G家Q嘛N堵G线H|买R单S的P打U写R差D重T这K是Q谢F次G定U抵G月P忘S条T老I嘅R上J心F多J先I都H气G有O拜S呢H扣H你L得H转K复S个L张R行I饭F错I真I事G学H过N啊O记Q完G钱K点K听F堵T退P剩H太Q赢L什F它G请G输J才P路R场H说J报P少K到P在O水H算K下O还I来O头H发K跟P金H喜I哦R吗O厕H忙I车N现R睡I
下O|了T期U班C先Y面D不U次Q单K过S账D回Q注S的P雨K数F雪G转G昨U要R棋G是F打S别R写S你N楼G完H行S單T嘅S发Q厨G㗎Q号Q课G少T买R价R运G车R说S线H一O|再R吧U先R不P我P没O定R雨F期Q写P单I转H子H买N那R这P发J月P会H帮R讲T条Q去I算Q老K上P拜K谢E别O在S重R住R停H才R想S号I退T一L面H到O啊O路H快H小G他R㗎Q着I下L替R吃Q牌H多N菜H手P钱L考G晚P搞R赶G撤R水G落O气J吗K漏H额R
不O|买Y要R对U是S写U错A跟V中F下S得S算S消Y来U会G玩S改B多F准R怕C抵W收P说D一U用K管B该K啱V撤A同V见G赌U变C理D碰U整S P作S住H系R听F退D干V够P差D给R识E耍V回I取C停C接T必V想O上P打P让P凑V及P参V定R掉D聊F稳U好N放H完E讲E到K服G热F急I划R容G报S了O行N起O宜T赖F进U搏U欠H成Q确Q反F太Q搞T拖E做Q肯N关Q后G记L等G覆G换K吉Q贪G重F沾T踏R睡I入S敢N少K落P返G动K怪H知N还G買R足P犹G使L散G妥S通I制S|要R就I买Q这P了O看F数U话E问D算S多H下P咯X回G错G个O给Q人H笑C晒C忘E呢R录X啦P以U又E定R是J撤T今S漏E报T它C悔B字H消H吧I喝F住R喇O再J复E上J先P找G收S改I少I价E记Q去P说H昨F取S晚I直F开I帮P思L好P酒F扰E位E来K入R着K息E注P睡J能G急G登U押U管R吗K赶E认G自H家J怕G账P交R雨G走E财F大I紧F呀O全T夜H快H㗎P明I气H同P还Q怪G咁J压U戒F早G易G到K啊N天K照G花F试G路L也Q己I小G热R熬G哭F实Q微G整Q做I见G倒J劲P命G單H嘞T超Q食K弃H网G烟I咧S在K重K音H干G瞓G脸G划R续G信K点O新N用L别K机K茶I带G洗F误H担G梦F车N慢I嫌K条Q板N吵G黑H送J豫G运G辣H地H嘴F嘅P两S刚I提I中J查R班K测F敢S告F本P年H赌J娃G得N催G楚P偷H诉F封H忙I罢Q床G怎K外G边Q飞R疼H
与G
丑E| I
专I||信S的H
且S
世E
业E| H
东M||了P
丢M|了I
两M|组C注D单H边P张H次O份T|再U起G单F了J这R人I同H时H去J吧Q玩H的N记I选S分R
个M|最V吗U电E价R要U样U就S都I能T开F先R一E位T女E的R彩R大I点P零P肥R图G至R怎R别R字H菜F意S你R好P是Q中S啥R心G红H换S饭H屁T死I多S数O钟H人L赔R来P错S记S算R比Q个Q摊I|等T再S掉V写Q么U算S不P好Q方U买J没J出T多R得O天O子O对S是R下Q头J吧P定Q问S别K还H意R仔Q去P情E哦S记Q拜N选R超R及Q费G行N话J输F梦G㗎R式T彩H押T要P呢Q觉G来O人J到H录R废Q了L见P你N利H起P挑S饭H着P旺H新S个K家I报K张Q赶N活H整S奖J期S牌H知H点N怎S搬H喇K老K
中L|就E咗S奖J没S我H一H不P间Q吗O也P了L硬G|我I少V你I了J这Q单S中Q好I请H写S次H没P抵F收E大I下R有R吃L的K多P那Q老H打Q别H才S喝I吗P气H去H看S算I再P玩G还J㗎S哈F家I赔R婆H都I回H车H分H倒G扣F张Q呢I开H叫G退I包J群H谢H客H当H喔G手J心H醒H消S彩R喇I休H
串R|了T|了P
为M|止R|就H这I不R
主M|意S任E播P|了S买P我G的P说R不R没O来G
举P|例T|子S例R
久D|没G了F J等F|了H
么M|买U算U写R晚F大S意T都P看S下S赔R么E个S好H报S还I整R N|要I么F说S算R能H吗J行P没I话H天G
之Q||我R过R错H
乎M||了T
乐K|子G
乖F
乜T|意Q用R|思Q
九H
也M|不Q来S买Q许U给G在F一R都R照S带S行P|了D样X要U买H不T我G份S的Q你G同T玩H点P个J上R咗E着G中H多I好H
习M|惯D|了F
乡K|下F G|了Q买P
书H|上O|的J话R
买N|了S过Y O个A的J点E呀W咗P不O啊S啦S码B它G呢T喇S哈V房E住U吗R我R哦U错H着E这L没O餸H车F咯R定F先R喔T上F买F好P包I多O股F嘛R|吗U真R输V中S嘛V单F没P算T行Q羡S死Q去H赚V看T慕S钱Q气S是R紧S你N再S胆T点H票G份S好O玩G有R定S疯R痴R注F我O开H线R癫R犀S心H说S几H成T听O给P赢S利R后H鞋F嘅R转Q水G多L吓T动T现S别N些P车E买K啲R悔F事R怕T他R咩U干R害R得J惨P瞓Q厉R人R次G划Q掉Q问J果I跟J要O机H了N新I分S翻T晒P耍I不L半R讲I
乱T|发R打U按Q点S跳V写Q G揿S戳T|的Q重R
了L|再T N就I好E个G吧P撤V你G半I才P啊G点I我J哈K新G取V刚D开F回F退R没N下H乱T老J写K要I请K水F了R来I大I的P条E在F发P车T也F只I打I去G呢F十G头H删P张F封F给J沒F算K喊G气H三J赶H收N几Q真G带H腰H找G嘛O字G件F直H睡I心H|别T要S不O上G着H再S单P是S等R掉S点G没P撤S一J天I哈E家G退R了O年E谢Q班F信H晚H字H果F车H里F奖H昨V停Q包J心K接G喝H麻E走E算O删V中K事I账G敢S重O吧J吃J真Q写N输R来K好K看K兴G想I月F客H号Q手L板J羡S今P次Q胆Q啦J午G慕R新J肉F酒H张R哭G认H又G痴R定P有N存E以E工G赢R几J样H喇F疯Q安G记K可G声I留H子K锅H服H减S醒I划R冲R房F觉I差G用J交G犀S才J空J话K疼I啥R码K呀I料H押T大K鞋I名G衣H完P全P餐H洗G照H休G喜H搏H情J直G免S废S苦H猫G饭K错P花H赚Q身I请Q圈I早Q先L指G晒P补P害Q松G厉Q步S忙J整P时H说L本J哥I意J聊G楼I茶J结I跑H零O球H堵T霉H题H能K菜I给N百G数O宿G
争M|气G
事L| J的I就G啦T打H干I要I喇T搞S|了Q单G买P不O心G样P输H饭H
二J|个R I选R|一S了O
于E||了H
亏M|了D不S
云G
五M| F
些N| O人R
交M|电G O给P警E|费K买S去T費F喔G啦G啊F
亮F| F
亲J| K|们T了O
人M|买S家U J一T都T生E下U打R哋W多E吗C落U发R跟S押U写P还P挤G这S品F退T好G抢R在J人R|了Q我K好H没R再T是Q单O点E嘅T张S看Q牌G气F着O落T打N听Q押R回O的O多J谢S分T注R他Q改S这N价S追R钱J意Q作S第I要I羡R系S慕Q就O敢T自F问P
什M||不S意S思S呢G
仁E
仅T|供R
今K|天K日I年G个R晚L|不S的H单E了O中F个H买K别R这I点I再H写J帮H停V运G起T钱P没P玩Q早H都P算S咗G是K睡G人O家J奖I赌U必G加I手P财L忙I它F老H看P码H旺G免S开P大J气L客Q只H月Q啦P天P些H跟Q才S我K该G会G门G冷G饭I休R明R歇Q出O喝I高H追I少J吧S菜H过O戒S呀P以I雨I收O他I样I喔P肉I翻F号I店G成G上P地H打L行G战T一N
介M|意E R|嘅V来H
从M|前S不F本S|扣G账G上R回J子Q没G
仔J| A细F撳T|点G了Q买Q到G
他L|日T要G那T写P自R又T问R有F了G L报G回P在G收J喇G发N补H刚Q想F喝S|了R买Q再U咗P呀C的P这T婆U先T没Q才U话Q说R喔F无F数G不P死Q就S问P喇G都J天R要K笑Q生H输I头P你K改S发O样Q啦H报P中P饭H牌H跟Q钱O下O么R收L買R住J未I己P班H等Q押Q慕Q行G我N大Q矣H意O认R羡Q
付H|宝F H过D了H不R|写T了J你G算S少F的P
代G|我I|买J个J
以L|后Q下E不S上I这U前O为U官H|买V吗S的R不Q个H为N都G了J再S写H库I老R话U条R
们M| F群H买T|不S买J追S个G跟R
仲H|有E未Q要K|我I呀H好P写G紧U买H呢G帮I
件L|衣I|的S服H
价Q| P了J钱P又I|错S了I谈S没R别Q
任L| I
份N| O吧R一T|包G写R
企L| F
伍G
伐R
休J|了G息K G|期P
众T|号R
伙M|人R|了S不R
会L|买W不W G开S再T转F计F议H给K儿I下H太S改Q用I员H|了I会U的H不R买R钱D吗S账F说S字G去G错S消D我N别Q发N奖H看I呢Q得Q雨I转H到L你O吧J悔G
伞E| G
伟D
传P|来U错S|的Q
伤D|了I
伯J| B|买R了R
估R|我R|钱S
位M|换H泊H|成G了J好H
低M|保F
住M| P别Q哈T啊S喔Q|先I住P漏H该G下T同R我O子I报R
佑E| G我H
体H|好H G
余J|额I的Q|写R扣H还I
佛I|系G
作Q|废S业F数S罢R剧S|了K
你L|看S那E K了H好B钱D觉V信T不G写P家H说O帮R吃H先S话V忙C多F这J确U收R的K懂E等R一J转H发I估R睇T算I带G有R真E敢T给P定Q记Q准S在I慢I老I意S就I也H放H是J点P参Q同S太G人I核Q做Q睡G呢S瞧S赔G饮J接T答S喇J个L肯Q聊I替S上J随S玩O留J|买S饭D好H不K写O钱I定U这O一J没J啦R落T他S算Q就O里I样O真H大H单P个O别N㗎R接S过O收P快G出R还I哦R主V选S心I错I都J对K酒H睡G报S字F下L完F忘H息H觉U梦U气J那K哪I道H班G死G才P财H包G呀O子O先O给N小F喜H慢I呢P几O合R雨G再O便R菜G未G实G发N经R了L种Q生H急J么N友G嘅R天K门I次K喔J本I记O忙J烟I送J以R着J你N人J啊N茶K像I让R苦H年H信J当N盘S知G体H喝I音H眼R鬼Q最H睇R点L白F够F决P为Q谱G挑Q休G
佢O|啦R哋R|了U个H的S嚟T我R不P嘅R
佩H|服G
佬O|别F J|了V的S买P呀H你R咗P未H啊I
佳G
使O|帮V咁E同T下V买U落T写T E不T|我Q单S买R落S住T哦R喇I
例S|子X
供M||考Q
依M||别P未J我P
侬N|好D别S|写H
便K|帮F宜P发R玩I|就R个K写R话J啦R我O
俊F
保J|佑E底Y留T|大R买T叔S一F
信M| Q号G吗R心R不O转H用J啊R|得O你H先V一K回F不J上F记H成U信N啊T鬼R差H里G有I写K
修I| J好H改T|没G
俺L|家D来F也F不P|不T了P来H写S说Q上G买P要R
俾M|我T钱C咗F|嘅T钱G哈H喇I先R你K
個M| D
倍U| V儿F
倒M|霉F垃F吧Q了Q|圾F
倘S|若S
候M|一H|下H知T
借H|到T钱F|还G钱R的F到S
值M|班G不R|买T值R
倾M| F
假M|使V如R了F设T期E单U|买U就R了H下R这P打S写S
做M|饭D嘢G个S人G梦P的G不U乜S了K O|了H啊T都G好H一H记R子Q
停P|一U水D R止V不D过H手V电I了O车G写T单T买S|来F下H别S停Q家H买G期R的G到H发G都G先Q好H收R单O
健D|身H
偷G|发G偷I买P|了T买P
傅M| G别G说R话R|未I我K
催D|你G我J I|了H
傻M| I子S嘅R仔R佬R嗨R|买T信S呢S先R咩R㗎R
像M|这U换J|了R样S写R成J
儿K|再S O考I|了P得I考I我O写Q没Q再Q别Q说I要P单S钱I这R好K大G来O乱Q选G
元I
兄I|弟I|别J
充K|电F|电G的T
先O|别Y不Z停X放W问W等X看W写F留V算X买I发H空V讲V跟U欠F O这G下G忙E来E吃F生H帮J去J把H报J赊D上E收G压S垫F搁S玩T占T给K存O信S睡J谢G啊N告R好S答R缓Q开H同Q核R|了E要V算S上G不Q下Q看R定T说I着O的H落U等R单J价T样E动S没T记P急R个J清T一O写N先H少P起S些G想S讲R好P去L认T听S楚S对R买O慌S咗J再J里P诉S多J放R消R这K进H给J忙R开G吧J天P赔R吃R输G期R停Q么J打O报O别O玩Q聊I为F试U管R笔R登Q
光M|了Q顾E|不T买R
免R|了W写V F啦V落T买S收S|住S了R啦O
兑S|奖P
兔F
兜M|比R|脸Q干Q净Q
入M|账P咗I|数G呀O啦I
全M|家G村R是G网U靠G部K|的G不S等R打S重S掉T这F
公I|交H上Q司J众R不P打P的H|我K买P号Q晚R同S得I报R别Q天Q打O那S在J他P呀J的K先O
兰E
共H|得Q|本R
关L|机J系I照I了S|事Q
兴M| D
其L|实X他F中R|了G要V不Q一S个R
具H
养H|了G咗F的F
内J|存D
再O|定Z看Z说S下T写Q决T想W不F买Q也U落T来I议V给Q确S替U等T帮J核T谈U找S转D打I见E聊K会F追G加I要H考T去I选T讲P琢T报Q玩Q补G告Q覆T挑T战I没H睡I倾K谂R商S通S幫G答R发N|了F定U吧U你Q个G下P就I认T哈R遍T看Q对T多I打Q两G组F写J这P的I中J虑T伐S吃G诉Q别I注J等S磨T说S量S想O老H知T点I喇P些G喔R呀P那I问S一N该H急T谢G讲S要K婆I也G喝H饭I号S话J选R
冒L|了E险U G好H|没I
写N|了W P的R吧C上H过T低B不S漏D完F法W到S错L单H给V没U好J重S啊R清H先T个J之T字G咯S吗O反S咗R行T嘅R点S着O哈P快I得K哪S喇R三R对J住K|没V了Q下G这G单H算T写P字H得R吗P重U哦H玩V该E家U说Q样R回F哈I楚J不P次S买R改S份T一P未S信J还Q封F婆Q有O着O就K半S心G点O告H等P前Q再H㗎T喇R细H号S对N图H那O发J手F的O注J完I来O懂S啥O条H什R丑I人Q么Q老O确H打I
军D
农G
冤J|家I|不H
冬F
冰D| G
冲M|动U凉G天G冲G|先F了O冲G
决Q|赛G不R定O|了F
况S| R
冷H| D静W得G不G了L|下T
冻H|结S G亲I
净M|系R
准M|了E O信S买S话S时G|个T买S下P了I先R
凉H|先F
凌H|晨H
减Q|肥D点T一S半S|个S
凑M|的E够S齐P个F|了Q齐U再R写T
几M|号G天P块T多Q点K倍S百P折S|了I啊G要U再R呀F好P吗S行S中G写O没L
凭M|感G|觉G
凯F
出L|去Q门J面G来O P嚟V街F院G差J入R|买S再S啊H没H啦I玩G个S号H你O不P看Q坐I呀I下Q哈H食H给S别R落P
分L|开H析U你G|没T不S写I
切M|别P|错H写I
划Q|掉V了V算S不R|吧R来R注S
刘M|哥J|了S咗R要H的S个I
则I
刚J|从D刚Q下J醒E出F回H到G睡G那R把H上H看K没G|的Q完K写S过P了P车E我Q算S工F班I家E一K就U电I到K好K来J咗I出K信H吧R条P老I别O地H这K机K睡H买P报O新H里J
初O|号F步T
删Q| W掉O一R|个R别Q吧S这Q片G好G
利G| Q息F
别O|写U帮Z忘A漏A记V入Z不A替X住X算V家V笑A买S下S报W接W管U同U录V给Q理U收U嫌G登V再S交X重U整U忙W幫W信U介E等F个U押W走D客F S动R了W搏V听S熬H见G阻F催H怪I乱E当O问I关E送E拖D闹E慌J睡F少E太G劝F处Q担I封F真T急L压T喝G激I怕F把G跑F碰S冻H停E告H嘈H赶G給S错J饿G找I看K迟G嬲F人N打P跟N寄H取G改F说F吵H开G犹G捱I磨E|错A了J漏A单R住U就C入W的O得E数U气F打T落S忘C我N进U少E太B注S上R买O交V不J人E弃C报U到E录T算T夜F掉E心G押W记P啊K佢D意G咧S门F去Q亲G飞T嘞S手I咯R真O都F张F开E是H整S笑D说J丢F錯B接Q睡G好H消E账R它S一J怪H登R这O先P混F你J盘E机J给I哈L过I话I里H凉G差F为F哥G咗J发O酒I撤F多J诉G路G见G重S输H庄S回I改G定S走G吃K点J搞R在Q累H豫G班H会J雨G慢G家H搏S穷G头J个O喔L当G烟I他N喝Q续H中I客I电I有J那K们F图J经R遍O老J再K饭J讲J
刮M|风F
到K|家E了J没J半G回H明U J的Q喊F傻E依G我R死H头D吗G未G不F中R点H发S燶Q手O再S啊Q吐G|再Z吗D家P未G夜H别S天R期T钱G才P话F单P先Q候U软G还S要R的P定T是R机T啦J收R复H那R写N打R烦G买O不N呀L在J得G一K真H里Q着R声L谢H认Q为R到I算P账S送S名T确Q对H个K心H止Q子I大H次R边S
制R||了S
刷G
刹S|车R
刺G
刻G
前O|天R晚P提S我S的P先Q没S就R任F老R|买S打U是U我T下U那O的N吗S张S个I出G过O单O了N开H忘S要P条R转H赢H嘅R
剔U|出R
剧G
剩I|的G下K|的H少G再R
剪M|头G|发G
力D|气H
劝M||买I
办M| R法H
功J
加I|的E班J上G点S油L你F倍S喇H重S急F L时G|单I的J点R加P等R再S注G买R一P不Q
务J
动M| N|单O
劲H|啊G
劳K| H
势M| Q啦F
勇M|士F
勾S|销T掉R
包L| G空T子G烟H|波V买Q不Q子G个S
化D
匙E
区I
医J|院F
十H||了G
千M|万G
午K| F好H睡H|了R
半N|夜C R天E场G仙S就T年G截S个J|没S的J了J
华E
单N|先U都C撤T退U你Q没R位G啦H子P别P中R怎T写H取P重T还S来G已S L啊R的J有Q了N车F身G免R号F输U作Q归T看H吧R喔R买H等S|了Q要S别P钱U我I没P消S错T么T买T看H吗Q先R掉S这I那T天I接S今F算J等Q过J价S问Q废Q㗎S是K写L帮S还R吃R昨R
卖K| P鱼O|佬Q才S
南F
博F|一H
占T|个Q
卡L|点E数G得F|复T买S
卦Q|了R
卷F
卸G
厂M|里F
历M|史T了U
厉I|害J
压P|着U S岁I一R|钱I了J手T
厕M|所I
原P|本S|买S打R
厨I
去J|掉X年T了I看E的S接G你I旅H行H别S哪G睇H没S拿G忙G吃Q钓I打H睡H就J跳I不H|玩B你H啦G买S呀E行G写R啊E的R发H别R哈J再Q喔F下P家Q先G鱼I等S了L喇G山H头G海G人I算R街I院I澡G戏G儿H游I
参U|考X加Q
又H|来D涨G加F是D堵F起I发V到D被F不P打G要H迟H买J|价F钱F不Q了L中H送F敢R咗H周I
叉P| T
及M|么U没T嘛T就T吗P|话T别R
友M|问U D别H来G昨T劝T买J嘅R|了N的Q不R天N他P来O问R点E咗R给Q再S下P买J
双M|份U
反Q|了S悔P胜G|了Q写G不R
发M|错Z财D的P我F给R过T出Q癫S来R个G一P重S着S俾S工J票E梦Q送R岔S单H大H话S烧J达K神P语H红J晚F型G早S|的V这T次S了O遍U单H先S玩S一O算Q来J子T句T错R人P样S是J才S老R发K看O对R当S别N包K两S不O经Q么R资L早T见H没O下K买N说J结H今H开H撤Q心I什R等P图I钱G旧Q写K理S
叔I| A买S昨S|了S
取N|消P|了H吧S的H
受M| F
变M|卦W L
口M|气F水G一S了R嗨S袋Q味G|又G
句P| Q
另M|外G一R|个S的T再H单I
只M|是Y要R算T狗F猫H求F买J系R死F看S能I|一V面W这D的S前U第S啦F个P问T呀G半R不J下Q两T啊G了Q单I试R聊S哈G咁I份R
叫M|人T我J大S你Q|你G买P家Q问S信S的I打J不O没Q人Q别N单S
可K|不P能P|吗Q买P改S要R了K以R这S我H等T就T不P的I换S别S没R欠T
台J|风F词W|了H
叶F||了H
号L|都W啊G也V不G码L开R了K的R满I|写S要V得E对U发S等S下I喇G定T成H打S啊H再S啦H试I改R买K反S学H别Q出I月I不N
司H|的T|了S买V
叻G
吃H|了G过D L啥F撑G肉G土Q得R辣G点G饭O席H|没G吗I呢G有I面H一I写P嘛G不O
各M|位K一R写Q|份T一T都T
合K|适V同F买J|人V合T计S多G少G
吉G| G
同M|你V一W时C意P样U E行U我K|买J份T要J单R先R讲I了N倾T笑T中T都Q啦I报H打J想I话Q样R问R给T才S喔R死S入I说O就O咗N
名M|额T|就I了J
后O|面P生I再P一L那R天N|要T打U买R我R写R不O的Q了O班G发Q定S准S先Q掉Q那N想P天G这I
吐I
吓M|死K人P|的T
吖F| F
吗P| P这R|就R我P了J再R
否U
吧O|不Q|哈E要Q
听N|听W我R Q日J到I就R讲R人Q错R得G你L不J|不R先S了I嘅S算T没G说N话H一H中E好Q吗J知S点G到H买L发H下P讲O
吱H
吵H|死F I了F|了L我G
吹Q| W水W的T下R|水R
呀M|你W L|错S
呃U|人W你U下R鬼S钱R|你R啦R㗎P
告L||你U我J不Q写O
呒T
呗M| O
员J| H|我R的R
呢M|啲C K注T张Q个Q几G别R单T|再S先S日Q别T未T手G买S是T下R真S㗎R定R喇O他R了I啦N过R
周M|叔V一E的U买S日G|再R的Q打S了J单S快F
味D| H
呵F| G
呷F
呼D|噜G
命I| J|不U买R叫S
咁J|多H先E嘈F贵Q傻S写S买S样I今G就F啦G夜H冻H|喇H买S钱R先I人H抢G你T晚G哈H得S㗎Q呀J系E
咋O| T个S
和M| J老R咗F|重S都P
咗O| S数G佢V钱H好F喇Q你G先T卡G再S租F我H句R嘅Q成F|不T未F了V啦G啊I我H买U先S下G喔G张R再S真R数G死Q别S你O好O钱L
咧N| T困F
咨T|询T
咩S| Q你S呀S|买R
咬I
咯N
咱G
咳E
品I
哇F
哈M|哈J L|哈F买S我T钱T
哋M|嘅R
哎M|别T|错S了O发S我Q
哑H
哗G
哟G
哥J| G也Q要J别S来F帮H|了Q买O咗O别T去G来Q要O不I我L
哪O|个V G天P|定R就U发S写S钱T了N打R好O的O我P这Q没P
哭D| F了H|了S
哼T
唉M| I|错S
唞M|一S|期S
唬T||的S
唱M| T|了G
商Q|量R|了G再S下Q
啊M||了Q
問W
啥M|意S时I|思T候I
啦M| L|不Q
啰H|嗦I
啱M|啱F不S S|啱S了I
啲N|先W N钱Q|买R讲R钱H落S数F了R
喂M| E老I别O不S|买F未E板H不F啊P你S个K错H
善H
喇M
喊M|我L你T|别S饭G
喎U| U
喔M| N
喜F|欢G L庆H气I
喝G|酒G了F G口G多O一I|的U了P发T水G杯I茶I不P点J清G呢H就H
喷D
嗓G|子G|了H哑I
嗦G
嗰P|张V|不G雨G
嘅Q|单T啊S呀S啦Q喇R|不Q
嘈A| F
嘎G|嘎H
嘛N| O
嘢K| K加I|喇I
嘻J
嘿G| G嘿H
噉M|讲V D
噚S|日R晚R
噢M| F
器M||了H
嚟J|做U|乜S呀R
四M| D
囝F
回L|家C个C P再V来L老H一F去P事V本H下H玩H话O头N消H图H不I你O|再U定T别R下H行I单Q啦F吧S家F我K转G打R一K这Q点G饭G话J钱I吗I说O先Q当S句Q
园H
困I| F
国G|足F|号I
图K|发I给J片H看G|我H的G乐E啥U看I就G写S来H
圆F| G
圈M| E
土O|地F
在K|家E吗B I忙E打R来U想R我Q还R别O吃G不K开G上J他S追S跳H|买Q下Q在G班G账R定U那Q么T的P不O一F过S地I别P吗I呢I门H上O场G起S赶Q信J口G再S敢Q帮H空H家J院I结S行Q
地J|方S铁I都U J里H主H|写R买S来K要R
场M|再R|买T
圾M| G
坏H|了E
坐D| F飞I
坚M||不T
型G
垫E|着H
埋L
城E
堆M|人R
堵J|的S在F|了H的T
塞K|车I
填Q
壁M|群T|姐S都S
士L| G
壮E
声H|点H
处P|理S都R|了S
备Q|注F用U份U忘U下R选S|的R是H别P
复O|了U K制Q你T盘T|了R
外G|卖H再I面L G婆H|了J打G大G到I一H呢H
多M|少Q个B打V K点V余V下S人O写O年F谢H了K说G钱R发T转G注G想Q是R啲U些T亏G客S啊G一K咗P给H穿I多G落S喝I|一R点R本T买Q不I你I退G要R都R先R打R再P转G减U晒G好P成R啲U当G些R等P写P用I想R合Q适P零R意H小F思F次J家G谢G能S注P照I水I还P心H
夜I| E都H宵G|了Q吃H得G
够K|就R位F了H钱P O|写S买T牌G啦G我G算R先Q
大J|姨V雨H佬I K家O概S前T字G胆L舅S财H吉F老G神V师P点G忙I吗T学H早H叔O|买R一I打R啦G下Q头G还R这S子J是U喇G帮H记J喔G呀I看Q押T起K个O财I出I没P生I叫Q早G
天L|买S的P没J O再O不P了F打Q见E写P去J天K补F喝G吧U第H周E回G别T还J早F買T头H理G来H换F给K继G说G意F最O漏Q上I出G欠G放J接G加I就P有N赶I休K听G老J冷G结H约F降I忘O好K转I先P|你J下Q家E了L吃F去H的O今H没J写Q雨F打P落U多H钱I班I点J睡G再P得I假F单O转J来K空G喝I地F这O会G死I热G码G买N注S忙F牌F天K老G么H大J球E啊H才T谢H几G是K事I赔S酒H起O还I号Q什G吧O心L看P手H水H中L茶I拜F资G学H帮Q澳E押S啥H替R饭I给O拿H张Q吗P账H一L试G生I报I儿H赶G工H疼H意J见H预G息K整S都O出K菜D上J哈O对J着K眼G路F该H做G呀I我N鱼H服J重I错I加J两H金I听G
太M|阳D D吵F|写R点R我I一T不N错R定S晒G
夫J|要G|了S
失M|败P眠F
头L|一E买V发B像F疼I了J给H上T先O晕I下S再O大G还H押S買R都P|次B买I钱G了J单H算T的Q回J你J写P成I换J这P起G跟H出J下K数H来L俾G咗P发P得H喔H没P在H
夸M|张T你G
夺M|冠G
奇M|迹G
奖M|金I J没G|买U了H我G就S单U再R的R写R为I打Q都G准H收H睡H说Q
套I
女H|士E儿L婿P G|的H玩U
奴G
奶L|茶D粉L|钱I
她K|买I们S不S|了S要H买Q不R
好I|了H运C久E像S几D看F热E别U嘢G再R消F笑S呢S不R吃F在S大O夸T曳G些S得H吗J累G玩G奇S冷G好Q叻H喇H抵G的L买Q耐I返H比T梦H心H没P吧G兆I困H老I攰H险K|再S声E人O落V笑U息D我L错R胆U板F你O给H气G未F打I哈J下O等Q年G别P头I要J来K才I见I晚H中I呀Q了N刚G记H住Q手R一O这P算I就J撤R睡H不K电R今H喇O样S好O重R想P谢G口G还J闹I意I图H字H写N个O啊N買T
如N|果T U下G不R何Q|买T就O钱R打S你F没Q样S下T个H天R写Q多R定R一J班T老Q发Q了K再Q
妇M||了P让Q
妈K| G要H说I的I|不S一Q来S你P我K了O给Q买P要P说R
妖T
妥M|了G
妹J| B儿G也R|买R
姐I| E说R|了S买Q咗O不R的P
姑D|娘G F
姓G
姨K| B|买U了Q咗Q
娃I| F了H|的T得G考H不I
娘L| H不T帮I|了Q我G个H的H
娶F
婆M|不Q的H了D回F要J先Q N话Q发P没P一R就G|不R买I再T撤T这J日I算T下Q回S说I多H手O收P退R班I报R写J啦I去H别O啊J喔H知H到I等Q个K饭I哈K批R咗Q
婚F| I了G
婶G| D|了P
婷G
婿P||了Q
媳M||了O让R
嫁F
嫂J| A|好G
嫌I|弃E少I我I|哈H
嫑T
嬲H
子K|好E先T乱R来F放I收F真F去G也R呢H说J换J教F考K的O多H啊G给K帮G在H|买R完H我J不N别P多G先S上I单R你K钱K这P当R大H吃G撤T等P吗K回I就R死G喜I想R点J会H也I出P
字L|慢G别G都H打P丑J|点G别J得H我P好G谅E就G了N打I写J眼G丑H你H
存P|着S档T银U|吧S行S钱G的I
孙L|子H|机U手S
学K| H费I了F会F啦H|的S了O买O咗R贵H你I写S好H会J到G
孩K|子K|的P发Q了L上G买R手Q放I在F要I
它J|了H L|买F
宇F
守E
安L|大R心G逸G L慰G|叔R
完J|了H这J就R我H呢T再O|定U聊D一F写T个H就H决Q发R睡I说R诉S别P你O再N钱Q这R饭H报H吃H
官L||为H准G
定M| U了D别T中C要H打U吧R的F呢S不R稿S|再W你T先S了J不J下Q要R中G单Q上I就F给R吗R个P
宜Q|点S|买R就S
宝G
实M| O讲T|下R
审Q
客J|气C人K J服H都S|没V的K问S了O别Q来J
害K
宵I
家L|都R买S K写R说S别P收F好G人G一G玩I老J下P娃H没O转H孩G|未H了N没R一F去H买O写Q都G下Q中T事R看R饭J你K在H的N啦K来J再Q吗I着J到K子K好I张Q单P个J起I晚I财H回P啊L别O哈K玩K咗K牌H
容Q|我U易H
宿G
寄J|错G|了H
密F|码F
富I| E
寫M|低D
对M|不S吗W Q个D一J好R完S面F别S劲P下J就F过J的J着G上F伐T门Q鞋H|数D起D了J对O下J住U不R用T先R说G晚H好H个H一H没J就J的P我O中I吗P号R你I
寻P|日P|嘅U张S买S单T寻T思R
导K
寿F| G
封L|顶Y盘K信G|就T不S前J快G写O下R
将G
小K|钱D玩E刘P时H了F的P孩N奖F费G意G姐I那S单F李O|了Q的Q买O要H记F一J多F发N个Q大J问T你S思G写P到Q天S怡G也H不P这Q都J按S
少M|了I本U打V少E些U点P啲U赔S下R好T钱L一Q人P再Q喝H合Q落T吃G|了I没G个R本Q转G等S一O号S定R适R点O啲U我L着S你K说P这I打S零R些R单J钱L
尔E
尝G
就K|这B别R算S好Q下T当P买O是K取V写P它E来F发I咁F要I一F想J到F天T听G信E中I我F睡I没H问P截G戒G收J免S完F撤R开I看N爱G减S后T怕G|个H这I些E点F你J要R它I了L样H今E多I看Q问R别Q的K么J注F几I用S倒T买O单J张R说R不N信F心H退S掉R晚J大H玩J下N年H手L没P
尹H
尾M|款G数R
局C| H
屁S
居M|然Q|买R了O
屋F|企K里K G|了I食H喇H呀I
山D| H
岁J|钱H|了K
岔V|了S
岸I
峰F
崽D
工H| D先D未F作H啦G人F啊G整G|一F再T就T不P这Q还G结G才O算P吧S发I家G来Q留S
左M|右U
差K|一K H啲T你G钱H点N了J|忘D没P买R中F写P这S忍R点K想Q打S车R我K过H住Q撞G去S手T睡H
己M|买I都S记U看S选G发S的I去S留P|买R咗L着S去R你P报S
已N| R入B写T下T付H录S|记V单T买S报T下P上T的R我Q止U盘U过O看G别N
巴H|适F西F|得I
币M
市I||了H
帅D
帆F
师K| D|买V了K话P算F死S说R未H我K中T点R不N
希H|望I|中H
带J|头Y G了E的F伞H上U钱H我H|买T下T去I押S買R
帮L|手H我N写E衬E小F邻G同J佢G看S他K|买F写I记F帮E的I了S下J看P上H落H报F要J注G再I事H不Q姐F婆J老J对R掉R查T打J吗F改S录G弟I删T撤U妈G定T退S没P取S押H核T李G消T问O得R追H居G垫H家Q谢H换S搞I选R表F住J该H点I号S爸G他K人I照H都J出T友L公H交S来L仔G朋H子L意R排F多L些I行I孙I过Q孩G只G整I带K主R低I弄I摊I
常I
幕M||了D的Q
幫G||老G
干I||呢G
平M| D安F了H平F|不H
年J|了E好G回G没G的P货H|好F就T的P它G过G还E我O多G买R没I单Q人H来I次I这N写Q
幸R|好Q运F|没Q买R
广G|告G场G
庆J|祝F号I
床C| F了F
库E|为I|准I
应N| O|写S买S
底M|单F Q买T了F号H|不Q你G我J买P
店H| J|不H了O
庙M|祝T
废O| X话D
度M| H买S
康F
廖G
延Q
廷G
建M|议T
开K|心F了P过U啥E张F门E玩P几F什H车J奖K会O得F O多H学J完O错S猪G开H|一E我J看F啊E的Q再Q么H说T号G笑Q什G都F买Q真H不J好G定P呀G写O信R准L发J车J会I开I以I为I告H张I要G上H你K吗P
弃S|了R
弄M|错R一E丢G
弊U||错Q哈Q
式P| S
弗V|要U
弟M|别H要H报G|了R的T你Q我O咗P
张M|不R是R你R到Q的S写Q了F|不S了Q都E瞓Q没S写L的P咗R
弯H
弹R
强E
归N|老T|了Q
当P|真W我X没X时S单S了G|没U发Q就P傻Q这S到Q有N是P看R费G吧R买N定S钱J
录O|过U O哈S入H哦R|没T
彩M|头E都U H金G|就Q的T买R
彭G
待R|定T我R|再R
很G| J多Q|人Q
得K|别T很I上P钱S闲G不P行S要H少F下S真G我K呢R清G食Q早G吗S美R顶F对P起I改R事G留R出F啦I|了R没S买R你G嘛R么S先T吗N点G本R我O上G呀S疼H落R啊Q好J等R子J改S中H少O问S就N饭G看Q啦K的K帮P蚊T起Q算P要O住O成P
微I|信I|转G
德D
心K| K慌T思S态G跳G发R疼Q买F写J|了P不O好K报S有E买K下R撤S发T先U的Q点G一I错H落Q
必J|须E中L|信S不S我Q
忍M|住S|了Q
志I
忘I|记J删T带G J|我H哈F谢F过S写O上K买P喔E今I昨Q忘H来G呀H哦H删R的O
忙H|不G K吗F得I人H死H吧G完L写Q|着D的G忙G呢H
快I|点C写D G递G啲F封H乐N到H|了H写J要H啦F掉T哈G盘H到H上H
念K|紧U
忽Q|略U
态J
怂Q|了U
怎O|样S|算U写Q的R赔S都Q买O还J没J钱H
怕L|亏S|买I就G发J不O点G上I等R别P写I错P算R
思M|不R一E寻R|不S再S错T了P啊T晚G要R吧Q
怡G|情G
急J| J着R写S|等S慢J急H
性I| J
怪I|你F我I|了G
总J| I之S数J算F是G|你H多J少K中G
恁H||啊G
恋D
恢J|复J
恩G
恭L|喜L
息K|一T|期T
恶V|作S|剧S
恼F
悔N|了W|了O
您J|了F
悬W
情K|况T|了P一I
惊I| G
惜M||了V
惨I|了L
惯D
想M|想X V到C好O法R一Q玩Q多U买L家E我H中G你F改S不R出J哈T退P撤S这S去I得S动G赢G知R换P要P再J越S|这R又S别T再P钱Q少T下P没J算R等T你P点J样R先O买K说R一K美S气G啦R它I上I奖H怕S号S道R天K去J个N就J班G单P
意L|见V了I就S思O向T好K|不T再T错R算T晚H买O别R先S天I单P话R
感H|冒C谢J|了J不P
愧F
愿I| G
慌M|写S K
慕J| Q
慢H|慢H写E来G N着T|来H写H急F
慧H
慰F
慳V|返T
憨M|包T
懂H|的F Q|的H
懒M|猪E F得Q
戆S|居S
戏M|飞H|的V
成O|别T新I晚F港H本R高J清I零I现J不Q夜I白I吗S|啦I字D班F币F未H多I子GgH不O金J铁J写T我K淡I机I停I通H
我L|没S J的I也E不Q先H重R这F问R上U才U都D了E来D刚C就P是G最U打J家J别T同O写K退R买K睇O又H收T在J帮J挑T要K前U落I呀E核S哥P至U消T账E妈K改P儿P呢F信I中I选R听I自I一L啱F追E得T第I早R查S昨O们J嘅R钱R换Q拿Q考S保R忍S划T哈F交Q头J怕Q好I手Q去L压S做F电P知G啦I垫I封T和P如T女O顶R搏S抄G未R睡I姐L研E倒H瞎T盯G肯T照H顾F怂T喇G再O邻S依S吃K定R放Q出I回N反R妹O算O大P确L迟S付H赢I喊T推R若Q抽P点R心H估T车H覆R傻Q录L|跟R不O没P问Q重W了O发O改T先Q别Q掉T再P来O单K些E对Q虑V算P婿U期S都Q昨S头P也P好J死S才Q去P婆O你K住O退U睡J喇N听O哦R转J中J要L时Q核T晚Q落J班H嘞T悔S过O行K面I思S出O咗K豫U说K次L乱S赚V下N已S动R走R叫H有P是N话N个L到P天O给N年T客F决R理R啦O忙G差F帮K啱H运H么O上K咧R啲S梦G那N照R慢H呢Q慕T超R啥Q为S羡U單T紧R想N写L楼G骂S绍H水I公O这N菜G家N量Q知O经Q前P取R送G练T带J主P商S呀N己L老N参U她Q咩Q朋Q款T犹S然R关T队H醒R生I跑H管H包I笔R条P新O聊I大J整J按Q喜I门H亏U谂Q砸S猫H奶E以I陪G当N如R娃H高P红G迁T心K正Q准P进I赖I偷S加J还N医H仔Q传R录H满H胆T式R完O开L光F间R讲K路F查O几L够Q工J封G摊I咯O让J注K消P令U群H口N休H各S酒J究I种I刚O笑N非H瞧R每Q两O漏H空H记L碰R同N弃S会N舅P便R样N很J卡H久H呗G播H金R能L码I
戒M|了U烟G酒F指G赌R|掉G
或U
戚M|们T|了R我S
截M|止G图R啦F个I|的S未E我K了R别T没I不S里T
戴J
户J|了G|了Q
房G|子I东T H租I|买Q钱J换H还H
所I| G谓G
扇F
手M|机K滑R误U写E头P睇R术I买G套G啦S快S酸F喇T了P欠S|字H乱U换E慢E出R发O去S打K了O用F住F别P一K是I的N重G旺H紧P充G话H误T新F都F碎G个J等R老J撳R号H错P没L下Q在S子R拿I
才R|买S算U下U写R不U要U冲V没G睡G押S行Q想H|买T空F发E要T呢T来G的J写Q过Q那S这J电H数S重H吧R钱P算P不K完F先Q
扎F
打O|了V牌I麻E死W算P雷G听V字J包F扰G完O哦U哈V球E住U卡E车F错O咗T平F风F架F嘅S工F多R我H啊T O针F烊F叉S边H折J电K|慢E到F将E话H就R哈G要T折U去J比T买P样S啊Q你K算R份S的Q再P没Q真R他S车H子G天I结S未G了N雀F炉H玩S贵H电J点O住S睡H球F零S想H是K写O叉S手K说R
扔M|钱U|落S海S
托M|梦H我J|的H了Q
扣K| I了E
扫D
扭E
扯V|淡T
扰G|你F
扶E
批M| T|了K
找J|别W了F不F返H续H我I零H|写V钱E人R的Q到G俾H买K了J
抄O|来T错T给T的R漏T|的R我T你R看P
把L|我G I它W钱P握R那S|再V不T个U了K给G写H收R吧R说T去P换R下R
抓M|紧D
投M|了Y F注V
抖M|音U E
折O| P|了H
抢J|钱E到I錢F着P|咩E啊G买R的V抢H
护J
报N|单B过U了Q一E价U到F纸O不R|买R价S单H个J你R要S别Q报S
抱J||晚G
抵I|不R买R了I锡G|抵S
抹T|了S掉R
押P|了Z K金E咗S|不T我Q
抽P|烟G筋H了Q|了R
担D|心F|钱H
拆M||了I
拉M|倒V|吧P
拍M|谢E照J板U|我F了F照H给H
拎H|咗F钱H
拐Q|了R
拒R
招F
拜J|的S拜I号H J年I了F过G|了I拜G
拟U
拦T
择W
拼M|一G
拿P|去W给F掉S F主S手S到H个H不O出P|准U玩G意S的N不S了K你I别R机Q打T来O乱Q手P去O写Q金H漂T
持D|你H G
挂M|起U账E了G|了F
指M| G
按O|错Y的U这G|写G不U的P算S
挑R|的B V一S|个V来R
挣F|点H|钱I
挤H
挪T
挺F|好G
捂Q|着S
捞E
捡O|到I|了H钱H
换N|一X T了G掉U车E咗E个J新J|了E个S啦G好H币F新K多I手F钱H班H机K写R号Q像G头H气E子F车G下Q等OgH清I别Q在T信G电H再Q现K铁J不K高J微H作G是G淡I我N金J零I动I单Q还I呀I买J
捧D|场F
捱H|夜H
掂M|量R|掂Q量Q
掉Q| S这T吧U一U的S|个T单N了J
排M|骨G|呢G
探T
接L|着A R孩F写F单J了S这S哦S一F个J电H吗P|子D了R学G来H路E孩G话I这R
推P|介V荐O|的G买T吗T不Q
提J|交V了G是R前J|买R
插F
握P
揭U
揸M||先F
揿V
搁R|着T
搏M|一E下C个G P啦S杀G|搏G
搞M|一D R快G掂E漏G了T忘G点F定F头T|了T我G不Q下I点I这R
搬I|家J|了H
搭M|车D
搵V|你G
摆M|酒F|了F
摇R
摊M|了E
摔G|了I
摩G
摸J
撑F|了I
撕V|了T
撞I
撤T| U回W单S掉S下S一Q吧T|吧V来R下S别Q报G你Q写J
播M| F说R话S间Q|了G的Q
撳V|钱F错T亲U|俾G你G
撸G|串H
擦M|掉U
攒Q|着V
攞M|粮D|嚟T出S
支M|持G|宝F你H
攰C|到F亲H
收M|到E回Y手X Q这X工G一D款F钱D了S摊F藏U漏F就T单J着G档E好E下F据E得T吗K你T完G咗H|没E未D再T了O写R吗G别T种S到H复F吧H钱K算P话Q就Q哈G才S好G有G码I单K不P点J机P发J谢J是G
改P| U一W了I改U好U名E主R日I成Q不I小T吗S下S到O天L单S|下W等V了H再Q别S去F点U意T还G发S这I先R来K是F我Q玩S吧P的J吗T叫F落Q帮R注R一O给N号S
放K|心C假B着T学G弃S工F一T你I到T P|我S写H了J别S你I不H上G先Q一I
效U| V
敏E
教N|练D教T程U新S学T你R一Q|下S么T怎R我R的Q单R
敢N| T买Q下T收U看F整S写S|么S了P吗S敢I收R
散M|了U
数M|一F字O先T喇H我F俾F钱G对R|下G算F不O你G定S过G要U一J等R写Q转G数H
整O|了V点E一H两E天F咯R起G活S错Q|了R不Q别S没T个J你O
文L|化G
斌F
斗F|地H|主H
料M| N|不R
斟T|酌T
斤J| F
断M|了G
新J|的J打H车G闻Q发Q写S H澳O单J号G|这R啦H啊H发R字H
方M|说S|打G买R话I
旁J|边K
旅F|行G游J
无N|爱X视X Q效P聊J误F钱S|买Q写G
日L|先X再R不F嘅T本E去H落R买R一H好G吧T张R输G快H写R嗰Q|买R你H不R钱E落S写T这S嘅S到K注R先H张S单Q呀J乐H讲R未I啦P死I聊S停I人I过I打Q食I饭I下R工J多F一J
旧Q|单T的P F写H|换G成G写R
早K|点B餐D就Q起G K唞F下S饭I班G再R|了Q就R睡H单R好R早G写O过Q说S来H别Q钱F这Q中F想F心H那R休H我Q一Q点G子Q道Q定Q
时K|间I再T打H下H|了Q买T要S我Q没H就O定S再R有F多G动S个Q是P
旺E| E我G
明O|天P晚R白G儿S|再R的R买R我T写Q见H还G才S打R来H转F得F落S家H拿G给K钱H发Q那Q雨H考G今Q聊F要P别Q试H会G定S结H是H没H班L补G单S去I拜G吃I
昏M||了T
易H| H
星I|期I
春D||了G
昨O|日T儿R|的Q这U单S了K买Q张U我I就T今H没J天K喝F一H还F钱G大G是P转I球E梦G下P漏R到J打Q输J写O又J死H啥E抵F报T给O睡G去H差H过O气J亏I忘O谢G号Q買S开L真H看K几H赢L多L雨H点J发P什G回I押S心G比G空G做I饭H在Q班I手G欠H对J酒H咗H听G掉G早H复R吃I赔N老I中L样I
是M|这R上S下T不P我L那F问H发Q要H老K O单R给O别R有I昨P啥T重F今O刚S它J还S打I太T开H前S算O你K天H说Q赢T|写Q期V买O天Q了O看S还V真D个P给Q人I别Q昨S思R要N法T单N下O婆H打O吧P多P头P再Q才R撤T等P奖P稿R吗O发L钱O价G玩K账Q笑G张Q财P重S能H上N啦S错Q自H己I可H啊G算P回K得N定L收G我K班P说K改R车Q
晒M|钱Q
晕H| I
晚L|安B上J我T帮I别Q又E有F都Q了P晚S不N赢J他F买L中J忘S啲S吃G K班F嘅S还J加J做I没O必H投S|买Q的Q这T再R中I见E写P就P球F啥D张R单Q点I过R要P对F一J梦H输G比H起H是P去H打O都P玩R定O到I押R不K马F咗I帮R落P加H早H准Q着H了N人N看J先J气K少I大H住Q停I子H明R什J平H扰H电G它H接H猪F意H账H财I跟Q他I
晨F
普I|通G|话H
景E
暂P|停Q不S缓S|下T不R入S了H记S
暖G
暴J|富L
曳G
更M|正S
替L|我Q他H人S|了S买H写H的K打I
最M|少Y多V低Y后I高X近J好G|买U打T下R了I那T一K来P单F发Q多O好H的K钱S
會M|计G
月K|号C了F的R|的T给G开I不S你H清G号H没G
有K|空F没R错R误V病V钱N人P你F得G时G乜S来G位R变U名T咩S事J咁S感H錢T写P劳F鬼R我G问P出R|买S这S先U写P错V么U号U用U我J来J意S住G题T要P佬R会U的K一J吗P单K该G哈I觉H车F有O老F啦P饭G看H个P啊P样S乱H感E任R福G再P说J无N着Q别H泊H少H找G得K跟S怕S吃H不N注I押Q开G搞S算O出Q议S手H人J食H雨G入R帮Q茶H
朋M||问V写F的I不N嘅S劝R
服C| I
朝J
期N|的S P没H停U差G都Q这S中K免S出G还G用P才R|的P没F下R期F单Q人R不I帮S开I了K几G都Q对T一O呀S嘅R赔S别Q过R大I些R算Q写L啥E抵J押S着K天R差G是N金I么H可F见G
木D|有H
未P|啊E I定T呢F停H决R谂S得R瞓J返H确R|定U好S掂R到P啊O
末M|再Q|车E
本N|来X期E钱S就G上R|有V没T住R发P写H不P买P忍R的P老R个R我P来I
术G
机K|换G场F乱R了L图S号F票H上S|的Q别S买P乱R用G字H不N卡G话J啦G来Q费F发N
杀K
杂M|志T
李M|写T|了O我Q要H吧S咗P
材M|料E
束I| I
杠D
条M|是R P为R条T别Q重R发H|的S了Q是U再T准S要S
来K|了H再V不P一J玩I没G你H着S我H无F喝H买I坐H问S找H吗F矣F的L几G赛U真S忍Q|单G不Q别S份U了Q要U没S及O嘛T来H看S好J定S个J的O收R撤U酒H哈J玩H到I吧I先Q人I再Q就Q里I点I起S今S多H理R回R是O子R他Q
杯J| K
松J
板M| K那F写H再G不J别O赶S好I的S在J免S|一F个G得S我K先T了O吗O买Q的P天G你G啊Q及S气F该I日Q哈P落P不L点I呀P开G下L别Q话G就R啦P要P打O结R未J账G住H在I返P漏I算Q财J头P嘛S喔Q
极D
析U
果O|还T P没O买Q|买R写R一H就N这S天Q再Q打Q
架J|了J I
某M|囝H|喔G无H
柜M|子G
查M|收C查U某I过I|这Q别T单R囝I不R
标M| G
树F
校D
样N|报T的P发S算R板S就E买L式R行Q下P能R单R|不U吗U多V对R单V看S来U别Q得S以R钱I买G吧S中R没R可Q了P下Q几R老S你O我P就N错R
核P|实U S对N|再T了G没F下O
根H
格M|式S张R|样S这R不R
桌K| F|的Q
档M| U先G
梅F
梦M|到H见I啦U想D话R|的H发G了O到H醒G号H早T有H我L梦H
梯H
检J| F|过H下S
棋F||了F
棒D| G
楚L|了D|写G
楼H|下L上H|陈T太S在H
概S
榴H|莲H
模S|板U拟T
欠I|你E就S着L|一G转F买Q你E就Q少H好G
次M| P买Q先T就T你F见F都E来I吧P我R啦U剩I次S再N打P赢I的O|了H单T不E写S你I的N我I点G次K来I这K落S发H那F看R谢H错I抵H起H先H打S赔R里I对I饭H酒G转L面I帮R完G
欢E
欧E
款L| I码I再S|写T你G发H
歇T|一P S菜T|期S
歉M||晚G
歌F
止M||单P
正O|确R月I买S|的T
此Q
步M|步F
武E
死L|了H K喇V人F都T我P鬼G佬G|不N成G写R打R日H买Q都N错R
残T
毋U|通P着S买S免P|啊S入R喔S哦S
母M|汤R娘I|漏F错F入S
每M|人V个H次F期P|份S下U注R一N
比P|方V分D如T我F赛I|说T了F样R咗G
毕G
毛K|病G
民H
气I| J了D死P预G人K旺I|了K买P报G样E错H人I不N死I
水I|果C紧V报S K鱼V没H|信T买R少U没H到H啊O的R手G一F
求M|中C|钱F中G次H就H一J
汇G
汉H
汗F
汤M|入T漏G I|错F
沒M| E
沙F|发G
没N|事B说X定T钱S赶V人G跟U错E须X写R买Q空E啥C选V确V想Q给T别E下R听R份T带F到P同U见K要T睡I打Q停G心S用D谈V中J录U付V关F收P了K批U落Q良D多E其G出H吃I喝G答T真U雨F讲T赔T忘F凑R让U意G核S记Q几E商R迟F转Q算O少G来P天I结R退F精G热H上R完G饭G网F风F进R洗G水H喇F叫S镭R赢J最S晒R开L抢I本T嘞G兴T粮S信P|过E完U别R买Q好Q上R下R没F谢C是E你I吃D的I他Q清Q饭H写O哦V定R错I心Q进V吧I该F算Q不N成R来J意Q雨E看I都E等R题G钱Q天I也E楚U死F我N少G呢P今G记P人I转G就L同T懂Q到O事Q这N号J点K快F么J及S急T撤Q大G账P说I工G咯R烦G握T电L理I有F紧G见I婆N会Q赶G冲U思P爱H动T梯H新I胆T顶F真G放I运H路P去O话O呀O确Q起P靠G嘛R还I登Q那N命G单N门H找H里Q掉I入R哪H得O病H乱R消J菜G化G喝H痒F中I在O头O多K功Q
河E
油F|价G了E L|钱H
沾M|沾H|气H
泊H
法Q||了U
泡L|面G E
波M| Q
泥F| H
注O| J意E不G就R多S写G|再T吧S是H都I字F哈R日P
洁C
洗K|碗D了G|手F
活F
流M|量C水F G
浇E
测R|一T|不R
浩F
海F| G
消P| T吧U给S的Q|我P的I
涨E|了J|了F
淋E
混M|个G
添I
清L|醒R了I楚L掉T淡I空T|我O下S买R别H不Q打H先O
温D| H
港M| Q币H队G|了P
游G| I|了H
湖G|人F
湿H
溜F
滑P|了S
满M|了S人G月J满F|就R酒H
滴H|滴G
漂M|亮F
漏H|单C咗E K掉F我F买U啦F啊G呀G了O|的O我L啊H等Q单R个O一P
演M|示U|的T
潘G
澡F| F了F
澳P|门R|号I吗S中F开S
激G|动J死G气G
火E| G车G
灯G| F泡H
炉F
炒F|股G|了H
炖D
点M|头R的R吧U忘E好U发G睡G错Q小F点E睇T办U算S球E一G再P了P儿G乱G给K下Q哈F会S来I别H落R半F怕R写O没I啊F酒I定R赶I|钱G了P好O再U买Q下K一J得I不K菜G等S没O气I㗎T呢Q起I事H错G呀S玩J老J单I的K款G哈H止F着L封F才Q还O花H及P都Q死G发P啊P算P啦Q住P上J
烊F
烟A| E了H钱G|了G
烤E
烦J|别T帮J你J再G J写F了J记G|了Q掉S点I出S认F
烧I|了F烤H|了F
烫E
热G|水G死G不G得I到I|热H
然I|后E买R|了R
煞G|了H
照H|旧D写D这S给G顾H片H发H K看H|写I个Q下G我I喇G一R行G啦G
煮B|饭G了G咗F|呀H
煲E|汤G
熟G
熬F|夜K
燕E
燶Q
爆K
爬G|山H
爱M|买P玩G吃I|的I
爷M|爷I F了H
爸K| F的G买J|要S不P一S个H这H
爽E|快H
片M| E了G
版U
牌J|去G J号G
牙E| E|了G
牛D| K
牢G
物L|业I
牯U
特I|别D|开I
犯M|了K
犹P|豫O|的S了G写H
狂U|追S
狗E| H
狠E
独M|胆T
猜L|的E|买S
猪J|先U肉H F手G|买T
猫M|踩W E没G|了G到Q
猴E
玄M||图R
率O| V|买T了S下R
王M| H要F也Q|了P咗R我R下S的O
玩P|玩D了S笑P一E手H牌E啦T这I N哈R下Q的O喇S㗎R啊R而G嘅Q|啦Q真G个H没S话U咋S㗎R一F这Q上F下J把I买J单N
现K|金E了Q|还T赶R不O上P要S了P
珍F
班I|了F车E K没G人Q呢G|买R上G定S好Q记T你K死H下Q
球G|了R赢F赛K|买R
理N
琴K||嘅U单T我R落S
瓜I| G
瓶G
甘G
甜B
生F|日C D意E了H咗F效T第I|啊G买R啦H点H没J乐I
用N|写Y的S回F找F等E管R改F退F钱T我R问G N不R你S记S急F|我I写I不S钱G你H电G照I量F老E班H直J下P转G号G发I
田F
由I
甲F
申S|请R
电H|话L费G了J梯H影E动G先G|再U说Q写P里R买S电H好G打H不I了K车I接G
男G
留Q|给U返U到V个P了I住S S|个T钱R交U的T不Q看S过S别R给J饭R租S菜S年R吧R用Q了J位R
略V| S
番Q
疫F|苗G
疯M|狂T|吧R买S吗T
疼I| G
病P||买R
痒H
痛J| J
痴T|线S
瘦G|了C
瘾L
癫T| R
登Q|的U嘅U记K机F了R U在T上N|没S不R过Q一H我P
發S|錯S
白M|瞎S了G|钱T一E
百M|人Q
的M|话T钱G N旧T单O那Q一H这S还S吧R不O例T才T啦R买D别P菜G抵G命F我J都J写G心E要G日G手G换H庄S账J聊U当J时J截S下H为R酒G跑S就L重S对I发I新G|别R这I看S你P要P天I个P发P转H条W不N到I收K再P抵G单P谢G的L等R吗N清H赔U扣G是N当S板F着H就P才S张Q子O用H给K撤R打R次G买L录R金I图R报S掉J问S对P知U回I今J写L晚J气L账O新I误S消Q西U大J完H作P旧S带R重K说N中N明H会J容T兑R取Q呢J很G落R友G死P无S过K进J号I机K运G假S我N旺H饭I候J能J道R错P
皇M|马G
皮I
盐F
盒M|饭H
盖F
盗T|了R
盘M|了Q就S前J|写O
盯F
直J|没E接I播H买Q觉G在H|写G停H间Q下G说T你H
相L|信E亲G
盼E
省R|了U下R点S返S|的C吧S钱P
看N|看V到I住C得C着P了G准C你R行S再S不O见J错R下J完P哈T直G电G情R过I N一K能R懂R的O开I心S仔I热T戏R淡G对Q|对U不Q写I了I情V机D的P气T下J再O重U么S说O买O看F先R号T吗I况R楚I到H张F人O懂P啊G播H没L奖H撤S定O发O图G你K能R条R影G这K视G心R等R顺H喜G别N期R聊H息G过G细H得Q起H钱Q只H已R什R思R喇H
真J|好D Q敢T假U香G心Q多F买J歹G的J乖G贵G要H冲S|不G我Q胆S了O会S住R落Q势G错G钱O线P啊I免S嘞S漏G
眼J|睛H|错V字H没T
着N|玩R写S别S呢F凉E先T不S了I给V点J要G发H|我P给I写N奖G等R了P买K别P来K点L就H好I用R子N
睇M|嚟V戏D不T住G波C下N医G|不T啲S生G得R明S个G呢T返R㗎P
睛H
睡E| D了F觉H好F不F着K醒P会G|着E没G的S吗G才G买H单G再P
瞅Q|瞅V
瞎O|写U按U发R买E钱R扯R|的Q
瞓B|觉F H|未G
瞧U|瞧T S
知M|真S|写U假S发S买O
矩L| I
短H
石G
码M|是H K开H发I|成G了I的I要S
研P|究Q|了G
砖G
破I
砸M|了S
硬G
确M|认P定I|再V了G写R吗U
碎E|了H
碗H| K
碰O|运H Q了R|气H
磕E
磨M| U
示W|范V R|下S
礼K|拜P|的T
祖G
祝H|你G|中H财H好J
神J| C经S棍T婆Q了F|病S信R不R
票I|输G|钱R
福B|了G H
离M|邻Q
秋H
种M|的R写Q Q|吗R不Q收Q
租I
秦G
积F
称H
稍M|等I
税G
稳F|了D不T住G
稻E
稿O| R
究M|了H|一H
穷M|到X|燶Q
空M|调C着V气T了Q|写E天I别S
穿G|点I
窗M|口S
站F|了F
竟M|然R
童D
笋F
笑M|我E死Q的Q醒E了E啦R|了G我J别Q真H买I
笔M|误S记R
第K|一K日P二Q|次D单E回F你E个R再T下H那S了S买I行O来I算R不S
等O|我V下G等V他X你D P开G着D老R了F中F出S车G通S到G有S门F她T公H回Q不F消S哪R工R好G得G|再S你J完R定R改T呢C奖F重U转G饭G话S去G确R问T讲T车E补T认P接E还H说Q粮T打O期R儿P新T好P买P息T一K知R楚T出O吃I给J决R点Q来O准T要I家R批T账Q回P看O才Q板R交H请I婆N清P结H直I信Q开J覆T金R号P凉H选R头P同R没Q跟O谂Q齐S付I灯H量R茶H门G上L终R到K月S机H封H呀I本R哈O想P够Q钟I们Q面H料S放H里S拍R娘S
筋I| G
答T|复V你S应O
签G|了G字S|不S
算O|了V R啦W球X多F账F这T数Q你G上E我O喇T错J逑T今S哈R鸟T咗S到R下J少G啊R|一E你G下H要R没R了J再Q啦S来H多J别Q吗T先Q上J说J注S住S次Q哈Q大G的N得F期R人P少L行R遍R哥S我K
管J| U这S它R钱H|这G买G
箭F
箱G
篱N|他S|了S
米H||了G
类T|似S
粉I|钱I
粘T||了S
粥F
粮L|先T出R食H|买R钱H落R你I
精K|神H
糊M|了J|的T发S不R
糖D
糟Q|糕T|了S
系O|别Q咁J算R|下S玩S咁S落R多F先I不H单Q意R钱O线P了R思Q
素G
紧M|张H写E的G|到Q着Q瞓Q给G来G
累D|死H K|了K
給M|我O
繁G
纠R|结Q
红G|包H色G|发H了L
级I
纪H
纯U|属S
纸M||不S
线J| K
练O|手V E习V练T|的R
组M|我F|我F了K
细I|点G I路S|乱S撳T
终K|于G|了H
绍M|嘅V来H|的F
经O|理B写S报T买R病R转I下Q发R|买R写Q别P人H好R
结K|婚F果O账I K清K了J的S束I|吗S不R单S日J
给M| E的C别T你L个O我L写U他P了I过T钱J买S|的Q买H你T看Q带E不Q要G打F准S那T人Q玩U入S写N这P底E考S话Q呀T留H意T对S单O参S钱J样R没J他Q定R姐H信P见S是S着I吗Q红I婆J开F老O娘G哦P个K边Q出R别J分T划S头J讲S包J板J取E爸H瞧R走T几R价R钟T零G排E重Q
绝M||别T
统M|统I计U
继H|续H
续J| F
绿F
缓S| S缓T一R|缓Q
编M|的U
缘H|分G
缩U
缺M||来G
网L| G不H|慢F不H好I卡U到O
罢Y|了U T啦R|啦Q
罩D
羊F|牯U
羡K|慕K
群N|友U主P人R了O|买R的S都P人K我J哈H有S押R信R你I下S啦H着S加I意Q热G
翠E
翻M|身D倍R出R|来Q
老K|家D板L友D人E衬V李R样E是K规G单V公O王O天G朋F同Q热F了F冷F妹H G早T哥H道S号G|先S不P别Q个J没Q咗P撤U写O多G了N家F吗Q上Q才U在J收O我K改R账R矩F报Q打O他R吃F睡G班F落J号I加G该I还P见G前P跟P选F昨O有I肯S期Q出H着K儿K下O及R客G好J注I忙G喝I完Q梦G倾S死S免U学O头N发N咁G嘅I再O财I照H给N眼I掉T返P鱼H送G翻S痴R理J录R酒I停T找K开Q三H几O紧R名T回N傅Q到J漏H退P你N慕Q取R面I消Q做I羡Q玩Q夜I跑G戒F把O拎H牌H院H工J输L叫O半G架H
考M|虑P试G上E得F了H|下Q了I的T没E虑R单S大I样G
而M|已T|不J收G没T单I未I俾G下R
耍M|笑T了T哈G一I|的U
耐F|心G没H|见I
聊I| G了D|的U写I我H
职C
联M||了J
聚B|聚F餐H会H G|了I
肉J||一I起H
肖Q|也T|好H
肚F|子H
股M||输G
肥I|仔V|了P买Q
肯P|定I买S收T T
肿E
胃F|口F
胆M| U
背G
胎D||了H
胖H|了E
胜E
胡M|子F|的T
能M|买Z下S改T接T赊U写P欠T退S撤S收P会S|能T少V不Q多S就O先T改S样S个G再S单T要S买N话Q一I换T账R了L等R折R的J写P
脑M|子S|的Q发T
脚A| F
脸L| H
脾E|气F
腰C| G疼I|了G
腿J||了G
膏G
自M|动U|发T看T的L都T报S不P去S来V着S选F留P买K写Q咗L记N你P
臭G
至T|多U少Q买U落S信S讲U|买R来R啊R下Q写Q
致R
舅M|哥R|也R
舍O||了P
舒H|服I
舞F| H
航G|班G
艳G
节L
芝G
花I|多S H眼Q|了P本R错S
芳F
苏G
苗F
若V|是S|买R了R就R
苦F|了E啦H
英E
苹G|果F|一I
茶G| D叶H先I|好H了I听T
草P|稿W
荐O| X买S
荣F
药I| J
荷S|包S
莉E
莲E
菜G|钱F J心H|的U来I吃G上G贵G多H不K
菩I|萨J
萨J
落O|咗T下A飞W个D雨E到T啊V错F住O注P哈T漏G班G街F了Q N几H不Q咯S|注F我H没R落R到I好Q雨K了I过H该G咯R有T钱J收I嘅Q呀K一H再Q
蒙F
薛F
藏O
虎B| G
虑P| W的U下P考R|下S虑R了G
虾G
蚊K|一G子H|条H
蛇D
蛋I|糕F
蛮D
螺E
血H| I|了J
行M|不S吗V就R撳F李G街G情Q写G|买R钱H的J再Q不O喇F
街F| D市I|了G
衣E|服F
补J| I发T两I|了I一R单L
表L|情I|的U要I一R买O
衬P|下G
衰G|人H
袋S
被I|盗T子F骂G扣H|不N了P婆P骂H收S
装I|修I|没G了I
裙F
裤L|子G|了E
西J|瓜G
要L|了X是V改U的F不P P换S中D开E一R漏D打F忘F命F买K发I加R写J等T超Q封F来I撤T系V去K落G再H退R玩F录S喇U想S我O出G啦S么R早G喝G得J呢S跟G迟G紧K搬H收H吗S花Q|了G不Q打T买R等U错B多S一P来R还R要K过Q本P改S下P写K算O退T行I话R看S定U得P今R上O这N奖R意T些H换Q机G消T就P漏E报F去P晚Q个N成Q停S快I班I他P号S我L进Q价S敢T吗N几P呢Q吧Q哦J新T喝I是K晴R么P
覆M|你Q|先T
见H|怪G啦E了J面J我H啊H没G|不S给F了J先S
观T|望R
规M|则U矩K
视N||的T了F买S
觉M| B得U先F不T了G|不Q吗R呢S行Q写R
解M|一S|下V
触S| R
言L| Q
記I
話M||買S
說V
諗S
講U
譬R|如R
计L| J下S合R|这T先R计S
认L| Q了G识H真H|再U
讨I|个F论T
让M|我K U他R你P老Q|的I下S问S先R看S老R中H给I我R好G算S想T次I你O去G撤R送G多G写N过G
训I
议P| P
记M|得G了R过W下D一I录P着I N错K低F买S牢F哦Q哈S别T性G清H写I先S完H住J|了Q没T我I写I别Q上J买S有S等T吗R过S去S是Q下J单I那T回H里S数R他T用S这R漏G的O一O报Q啊L同T楚G忘H
讲Q|买X下U笑Q Q真R玩R嘅R讲T信F的Q要S话G啦R耍R|买T㗎T啦S的S哈S嘅Q不P用H信T个Q啫S咋Q玩R喔R嘛S咯Q
许P|买U|愿G
论O|文D
识L
诉M|你U我K|不Q
诊F
试N|下T发T J机V打U算U试K过G|了E别T发S机V气E你S买G的Q不O下O能R记S看H写N过F
诚H
话O|要V买T O就S实V里T算D再R想T费F会R你S|开T买R再S过S信R咗S了N别Q多I晚R接H跟R算Q当R一H写I说J
询U
该J| F晒E别S帮G不R买Q落E下U我I|了H不S我J下T
语M||别Q
误S|触U P会R发R
说N|话D Q我E说W必W的P了I你F着T吧T他P一H不N今P要O她S声G过T别S会S谢H买L换T笑R呢T再R而P没I|再V要Q别R行S等U谢E写J样T都F买O不O就I好P消T退T玩O呢R一Q家G上H才Q也I出N说I的O先N得J天P取S而Q了L旺I已Q数J下O信N动S可S吗P收S能J号S多O少Q
请K|你G客G别T F教Q问Q帮J写F忽Q|饭F食H吃I个F酒J这O下P
读F
课I||了F
谁L|的X买V写T傻T愿T要T会T敢S发R信S|的T这S不F单T傻U买P才S要T意T先R么S
谂S|住D下S谂U落R紧S多S清R|不S楚R
调N| J整T一S|下P一S了H
谈Q| T
谓H| G
谢H|了D你G L啦F侬G过H晒H龙T|哈F侬G啦G谢G上G不R次G你L啊H龙T
谱O|吗S不S
豆I||了S
象M| F
豫P|的S P了G|写H
買Q| Q了R咗O呢T|不R了Q中T我S慕S羡S真S
費M|事S G
贞F
财F| E神F了Q运I|就T了J
败M| T
账I|没F再S了I K就S用S结F清H记I上P吧F|算F不R的R这U了K买S发J没I我I一H才T错G下O点H注G结H清I扣G底G
货E||了G
贪M|心G
贴M|士T错T|了I的Q
贵M|到H过I抢H|了S要T金H抢I
费M|事U又G刚H|买R贵E交H了K搞R
贺G
贼D
资P|料P金S还H|不U再S你I下R算Q
赊J
赌Q|了V球F R|不S输G起S
赔N|多S率N|少U多V单T先S的R再R写H下R变Q
赖K|账H
赚E|点G个H不H|钱G就F
赛J|马F|了H
赞G| E
赢H|的D E了P钱G一G点H过I|就Q再R才V少S来F玩G啦G抵H次G家G你H留E拿I扣H的K多R
走K|不E起D青H一H错R开G L算T势N|了J步G开F一G路H
赶L|紧G不S F到T着Q在G|上R得T吗T么S单Q没P在S嘛S一T点R堵S车K电T发G就S机Q路Q手S太U时V再R快H班P
起K|打F算C了T结G价I这Q都G|么W多Q买K单I吧R不P没I大Q
趁H||买G
超M|过T市E限T了S额S时R支T|来U写S就R下Q是R
越J||越K
趴G
跌E
跑I| D步E|了P买R的G天H呢G
跟N|你J R了S啦T住F这T我L|说K跟U买J份S讲H起I了K不L对S没T好K气T单K上P发O重P你Q下O友P期G
路J|回H|你F了L不J家H没I买S
跳M|过V舞G I
踢M|平H成G|了H好F
踩R|点E到S|盘S
蹭E
身I|体F|好H
躺I|着I
車J
车H|呢F牌G搭F被G先G换H呀G|好F走F买R的O人I再T还E回I成G都H点G字F我R啦Q死H别R
转M| B你F了J账G头D发V错S不R过I咗J来S好G|的R别S再R收F不P人T写P发E没J下I天R老T俾G才R他T去K上H注G钱J转H我L喇H数H算R到H呀G字S点G查H哈H錢H备G一L张T
轮M||了F我F
软M| F
轻M|时W
辈E
辉E
输K|了G咗E赢G光R不T就G给G晒Q的I得I|当F算E啦H就H没I单S喊H玩H哈H老G发U认F裤F要H今Q了O呀H
辛K|苦K|啦G了J
辞M|职F
辣C| G
边M|都V个R度K写S炉H有O的Q|写T钱V先S买Q位G这S多T个T起H食F咁P不J时H的H要R泊I雨H份R来P点R
达M|先T啦F|买R
迁J|了L
过N|了R咗G数C来H的O点W时S去J O过V几P节F一Q啊T年K我R先S没O伐F瘾Q金I买Q完R生I|再Q去D没H的R一J错D单P日I好H还G数I发H先N间Q不P次Q了N就P下O吧P我O买P起I啊I俾I手S点I过J可G
运F|气G I|再R
近K|来G没S|点H了I呢H
返Q|工B屋F R呢F啲R未H|喇F企J你G未G呀K饭R俾H几G蚊T买S
还K|在U有G没O能T是L差S你F收G F要K接D好P记H想G完F返I了I我R|想S你F改V好P问V别P帮F算P这H个J班E等R加T单J了O买J选S定O多G完P我P封G商P那J上K来K跟S虑T一Q嘛S注G呢J急S量P它F少I婆R留R不N次G找G省R记H撤S开I有J吗K收J头P手T没O俾H钱N的N意R就O豫R犹R信H换S应Q确Q起H话P组G
这M|条Z单R个O些H种V样Q张V次E几G期J注Q不R天D行H一I回H会R笔T是L边I点J就F两I手G里J口G组J场H|吗U不R了Q别T对W昨X写J得Q是Q免W再J钱R中Q着R你O掉R也D问U复U收S已T等U吧Q消S子Q错H废T赔R么P取S发P大S可Q及S赶T上O给O聊H数H成T过O超S以S明T晚J放S人P嘛S月J删U少O什S停P号L式T没N婆F买L板T稳H经R换S省T第H录T啊Q花S顶T回O能K旺G至R作Q手I注R撤O呀S黄T群S先N结R吃S好K无S边R改N几P重O加H来N当S今I拿R啥R赢R哪T行N期K参R登R存R归R题R留P要L弟S教T记O很I心I到K必H日O空P想O高S工I儿N格R差R落Q客H码I年I懂R周S如T弃S堵G稿R打K
进M|去P|去T没Q
远F
连M| F发S|得T
迟M|到I啲J了R|钱H讲R你Q
迷M|糊S
迹H| G
追M|一F R|了G单H
退S|了S掉V休C单V回T我R Q款S你Q烧J一R出Q伍H群H吗R|吧W了J买H的G天E回F再Q不J报H谢Q吗S家H给S是G
送L|钱U了F|你R俾U给T来G一G不Q
选Q|的A U一W不U哪R|个S我R你S了L码G它G
透F
逑T
递G| G
途G
逗O|你V|的U玩Q
通M| G话H了T入R|你U我E
速I| H
逸G
遍N| O|的T
過J|咗E
道J| C吗W|不P了O买O要T
遛E
那O|单S张V注W个N条R天S就G H是U么J里R边P期P再G班Q|了N写Q的P去V算R是R就Q不O转E吗J先R给H中S发R还I号I真H也T说Q取R划Q有P个K都Q错S免Q那S定S死H开Q拉S省R抹Q记O年T看K消R人P翻P经R
邪D
邻M|居K舍Q|也T买N吵G的J
都L|是G未F系S押V要I记F买P追S发G说G不N行Q没N感F好H|了J我G打T中I份Q咗I买P算S跟S点T一P羡T慕T别R要S得R用F单G没O好L去I不K啦O食R工H掉S句R个J夸S谢H天F
酌S
配P
酒G| E了G店G不H|了K好H喝I开I
酬F
酸K| E
醉I
醒N|再R|了Q不S再R说Q
里M|了F写T扣G的N求E给H发N没L坐H都H打S|买Q人I单Q好I点I对S再T客G呢F你L别Q不N没O个K等P过P聊G热F就I错R看N
重P|了X来Y复Q发U要E有F打S算S报R单S|一P算S写P打H下P给T来R份S过S报T这Q你P人F
量M|一R Q掂R|了D再S下R量S的F
金K|额R L了I|再T我Q你H了J来G改R着F等P给H买O到Q
錢P| H
针F
钉E
钓E|鱼F
钟K||了G
钢F
钥H|匙H
钱M|再T还U过D已F你E退T收F要S就P嘛T佬T够G才R留T也F在E不P落U啊Q晚H等G先K未I少G换I下O放I呢Q得S玩P明I省Q花Q写Q刚H任Q了K别P L|写S你H买Q就R不P咗D留W子U转G上H再Q才V要I一H定S的J出F撤S住T事G单P说H会G没P里G钱H落S经H存S家R年T下N饭S付I孩S消S先O手R找G放H玩I取R还Q拿Q吧P咯Q话Q急S看J加V在G人H应S弟G抽C账P走R心J等Q小G儿G那J水S注S行J让I带I费Q凑P吗K喇J
铁E| F
银M||撳F钱I卡H
链E
错P|了U人U J号X咗W过E单W吧W我F不E哈I名F脱U哦G期R咯T佢G数S就H发S误S群P金S地Q喇R的P钱H一S|了Q重S我I就F下T等Q改R发R吧H来O这J额R哦H子R删R是L给Q再R点H骂F方Q
锡H
锦M|鲤G
键M
镜J| J
镭S
长J| E|的R
门K|口G J了R牌H的Q|写R我G没Q钱H
闪M||腰H
闫H
问Q|问U U一X的X下S题H这U我P候E好F就F他S哈U为H清P过N能Q了I你O多R|再X价V写F了E先T这R少T好G能S么H就F说F公T多S的I下P是J什H婆P吧G为G楚P还J大H哪G行Q买L一K哈I
闲G|着F F钱R|先I买S落R
间M|了R那S|要S
闷I| F
闹M|钟E我I|的U
闻M||买T
队G| E
阮M||无E
防K
阳F| H台H|了H
阵M|再P间R|讲R钱F你O咗H喇I
阻E|住E
陈M|那S太I|要G了P买O的Q
降M|温G一T
限P
院I| H
除R|非W了R|个S
险P|胜F
陪M|跑I
隆G
随M|你T缘H|买E打V一R写Q玩J问S你S不R
隔L|天U篱N|再U买O下S说R这S邻Q写O姐S群T都S舍R咗Q嘅T
难H|受F
雅G
集M| F
雨C|天J了I没I停I L|没G去J停I
雪D|了F
零K|钱E头D P|不G了J你I用I
雷E
雾D
需S|要Q
霉F| H
霞E
霸F
青M| G
靓J|仔F不U
非M|要G|买H不H
靠H|你G它G不T买T|了K吗S不S
面J|那R这F的K没G是H都G有T重R发Q|那T了P都I我G掉S些I这H条R发R算P吧R人G吃F啊I打P
鞋E| G
韩G
音J| I了G|听F别T了S
页D
顶N|天T多W|多R最Q是R写Q顶R少Q买R打Q下Q至P来O
顺I|便G延T利I|来F了S要I个J点I
须Q
顾J| H住G
预Q|测S报H算J|了S
领M|奖U导L|的S
频M||的S
题L
额P|了N不P够G度T|了O下P定Q一R
风L|买U吹F扇G大H|先S
飞J|机E起G|了K
食H|咗F饱F饭J飯F不H烟G埋G堂H|先J啦T呀G起I未L
飯G
餐H| F
餸B|先G
饭H| K了H先F吃F钱F未H局H|聊H
饮D|茶G酒I料H|啦G先E茶I呀I
饱J|未G
饺F|子G
饼H| G
饿D| G亲H死H
首F
香M| C|好F来F的G不S开P到E
马G
驾G|照F
骂K|人G
骑F
骗M|人P鬼S|的U
骨F|头G
高K|兴F铁G考F手S人P|买T了I
鬼Q|咁E呀S信R
鱼G| D佬S|了H买S一G
鲜G
鲤G
鸡F|蛋I
鸭H
鸽S
鹅G| I
麦S
麻J|将J|别S你H帮K再H点G出T写J先S掉S晒G输J没S删T
麼T
黄M|了O
黎G
黐S|线T
黑I| G
鼠D
齐H|了D|写R
龙F|哥T
龟F`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没写错|没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|别给我删了|别给我撤了|不撤单|不退单|老婆点头了|我妈不反对|不是试单|今晚的不是昨晚的|别当玩笑|不要弄混了|不能少写哦|能不能快一点|多了退我|差点没赶上|朋友说这个好|香港冲|香港顶住|没赶上车|撤了岗|别写错了|别记错了|别录错了|别报错了|别算错了|别写多了|别打错了|别记错了哦|别搞错了|别弄错了|别下错了|金额别写错|金额写对|我想要|我想下|我再买|再买|再写|再下|只买|只要|也买|那就写|那买|每样买|重点买|猛打|大胆买|的单|停收|有人吗|等一下|等下|我想再买|对对|仲想要|给俺写|俺买|我偏买|有人说不好 我偏买|澳的|我确定|单子麻烦抄一遍|只管写|不动了|不加不减|你看下|查下|手头宽裕了|省吃俭用|没赶上公交|笑死|冷吗那边|怎么联系不上你|有点晚了|乱买的|乱选的|有信心中|朋友推荐的|算不上有钱|要是有钱就好了|假如我有一个亿|撤销处分|重新登录了|给我下了|录一下|录进去|收了吗|玉米晒不干|我就说嘛|聊两句|不买多了|收了吧|有人没|记下了|群里不要刷屏|没醉 清醒着呢|划拳输惨了|中中中|先帮我下了|上期的结了|结完再买|压哨|输了不玩了|等下再说话|昨天的减去中的|这群不让发链接|手慢无|别 我|每期都跟|脑子不好使|我系废柴嚟㗎啦|我老婆怀孕了|我手机不行|我不是故意的|明天晴天|你最近怎么样|你说巧不巧|你说人活着为了啥|等一个人|太过分了|跑得了和尚跑不了庙|不得了|可以可以|对对对|是是是|老板等等我|不上不下|不了了之的官司|不敢当|不关我事|不解释|不可思议|不如意|不舍得|不谈钱|不玩手机了|不要慌|不要怂|不止一次了|没胆量|老板不给批假|你才傻|我信你个鬼|刚才掉线了|换个姿势|别传出去|别吹了|别逗|别动手|别删我|老公答应了的|银行卡转行不行|截止前发的哦|不要写串行了|可以写了|没有要改的|我百分百确定|打了个盹|呢张系我老豆嘅|别不写啊|花呗能付不|拜咗黄大仙 好灵㗎|手套没摘 戳不准|过下瘾啫|我自己琢磨的 不听别人的|别同人讲|人到中年不得已|以后多联系|歇歇老板|再吗|晚按|xiexie|晒的萝卜干你要不要|下次再扯|不买心里痒|我负责出钱你负责写|老是这样 一买就空|求的签是上上签|我像剧里的赌神吗|弹幕笑死我|标点懒得打|打字快是练出来的|岳母大人的单 怠慢不得|侄子出的主意|免回复|打个勾给我|毋通袂记得|闪了闪了|咱们友谊的小船别翻|换了三个保姆都不行|还没想好给孩子取啥名|我不确定是不是发烧了|相亲那个还在观望|最终版 写|谂掂咗 落啦|真系要买㗎 不系讲笑|想好咯 写嘛|主意已定 请写|审过三遍了 无误|随手翻书翻出来的|消遣消遣|有赌未为输嘛|我打算去理个发|如果太晚就别回我了|算错了吧|平时不玩的|刚才手滑差点摔跤|各买|分别买|收的|金额|彩种|金额是|刷卡行不行|请核对|请记录|计划下|我只要|这期跟|这期多来点|这一期再写|错过上期后悔死了|螃蟹买贵了|等拿药|打搅晒|昨天要是买了就发了|网购的衣服颜色不对要换|砍价没砍下来|有人问路我指反了|领导让我重写一遍检讨|当保安也要写记录|说不买又买了|要了要了|我弟没手机我代他发|还是没戒掉|错了算我的|没敢买多|别手抖写错了|玄机诗看不懂瞎猜|抓阄抓到的|朋友圈别乱发我的单|不买对不起这个梦|不虚|压轴出场|朋友确认过了|别写别人名下|别写太草|别算错总数|碰一个|试过戒赌失败了|犹豫就会败北|重在参与|误打误撞想出来的|忽悠我昨天没开|不谋而合跟老板想一块了|拒绝做穷人|拒绝内耗先买再说|取之于庄用之于庄|不是误发真要买|不测试了正式下单|转你了 看看够不够|欠条都给你写过 怕啥|客人催菜了 撤|没你不得|未出粮 先赊住|免找啦|对线呢 等复活发的|莽一波|水逆退散|不玩大的|差点赶不上|别给我弄错了|别给我抹零|别理他们我自己买|买了就不想了|下这个|下注了|发出去就不改|错不了|这个不错买了|下了就不取消|算上这单|只要这个|昨天的教训记住了|上期你家中奖的多吗|上期没敢买这期敢了|老婆看着我不敢多买|发誓这是最后一次|赔率你定我没意见|赔率跟平时一样就行|吸收昨天的教训|早知道昨天也买|想买就买不纠结|换成流量才发出去|微信误删重装了才发你|把昨天输的记忆删掉|被拉黑删除的是我同事不是我哈哈|不准删我的单哈|等不到周末就想买|再试最后一期|昨天的不算写今天这单|还是决定买了|还是忍不住要买|这么好的号能不买吗|说写就写|上次白等今天不白等|观音庙抽签抽到的|心里一直想着这个|以前中过这个|这期重仓|用我老婆手机发的|抄一下|试试手|现在买来得及吗|来得及下吗|还来得及写吗|还来得及下吗|来不来得及|来不来得及写|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|网上看的|应该不晚|这期的|当天的|还有 等下再发|等下还要再买|追加一点|这单另算|换种买法|最后一条|这单要|这单我的|心一横 买了|别让我白买啊|不放弃|初心不改|旧账明天清|赢了先别给我 留着买|回本就不玩了|中这单就退出江湖|破个例|参与一下|耍耍而已|心里踏实了|别人都不买 我买|丢人就丢人 买了|预算有限|预算内 不超|按计划买|每期必买|期期追 不信不来|开玩笑归开玩笑 单要写|别家不买 就在你这买|别给我撤了|谁说买不起 写|有鱿鱼干要不要|这单算我的|隔壁老李头也买了|我没醉|麻烦截图留底|他信你㗎|心水嚟㗎|过秤呢|等我发财就不打螺丝了|槟榔钱省下来的|哥 效率一点|拿下|家里风水刚改过|發達啦今次|休息间隙发的|不要在群里说|不要存我真名|别留纸条|这波不亏|老婆查手机 我晚点删|不要给我发截图|赢了钱要交给我|叫你写你就写|你再写错试试|敢玩敢认|拖延症犯了|八卦一下|号码期|登记|其次|包括|包含|人家|引用|截至|未读|日期|付款方式|要先付钱吗|只写|分别写|打一下|客人买|都买|全都买|全写|截止了吗|封了吗|封盘了没|封盘了吗|别写错了|收吗|有吗|等下过来|能写个条子吗|偏爱这个|算了一卦很准|不要记错了|别写错了|这钱先挂着|把垃圾扔了|稿子黄了重写|坚决打|买咩好呢|不知道买什么好|不知买啥好|我弟再打|我爸再打|新澳出什么|打成|手 一份|手 一份|今晚母汤不記得寫佢|暂时别写错啦|麻烦别打错|聽我講别寫錯喔|师傅母汤喊|母汤慌|师傅仲收不收|老板仲收不收|下回约哈|昨天的 转了吗|傻傻哋啊|我老公下|我老婆也要|我老婆买|佢要|我老公写|邻居下|佢老公下|家姐想買|我老公想买|替我他買|佢想买|我同事下|我自己買了|我买了|我先落咗|我看走势看出来的|亏怕了|心里没底|睇紧波|得闲再讲|太贵了|还来得及不|来得及不|还赶得上不|看看这张图|看这张|我按他说的来|老婆答应了|老婆点头了|请确认|方案还没定|孩子名字还没定|后天再战|遥遥领先|一马当先|别落了|别落了这个'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '都在买|买不起|赢了钱|赢了|输了|中了|输入法联想出来的|还缺一个|还在补充|编辑中|金盆洗手|顺便问下|停|等会儿别急|不好说|心里没数|好纠结|有点虚|有点慌|怕输|怕不中|怕又输|矛盾|矛盾着呢|踌躇|心虚|有点贵|难取舍|新澳几点封盘|新澳还是老澳|稳吗|玩笑|昨晚|下周|昨天赢了 继续昨天的号|上次 没中|我想调低|我先下车|不趟这浑水|没胆子|怯场了|我爸会来报|我妈会打给你|今晚什么好|今晚啥好|写几注好|没头绪|没方向|没思路|新手求教|有希望吗|怪怪的|弄混了|分不清了|看不清楚|全改了|随手记|走势|猜猜看|猜一个|吹牛呢|愚人节快乐|开奖结果|看老婆脸色|别给我写上|没算好多少钱|先撤了|照这样排|先过个目|先给你过目|再算一下|再联系|对吧老板|帮忙核对一下|麻烦核对|没帮你写|你写清楚点|金额没写吧|是各还是共|别跟我|落过啦|得未|好多钱|别|别|撤|退|写错两个|写错行|算错总数|记个号|不|别|错|等|删|改|收够了|满仓|晚了两分钟|封了|封盘啦|刚封盘|刚封|盘封了|截止了|只写鸡|只要这个平特|砍两个|排队等位|先走流程|标记一下|初选的|给指条路|听你安排|怎么办好|有戏没|要不要试试|加不加|改不改|这样写就好|这样写比较清楚|说明书|这个没人认领啊|晚饭后给你最终版|合伙的还没表态|别急 还在补充|越玩越输 不来了|别弄了|收返啦 不该|说好的事又黄了|有没有漏|我列个表自己比较比较|合伙还缺一个人|不药了|别些了|bie xie|别xie了|孩子他妈收到风声了 赶紧撤|这些都记过账了|加错微信了 你是谁|这是我跟他吵架的证据|帮我配一配|试验品|字吞了几个|截图没截全|构思中|八成会变|新单马上发 替换这个|用后面的代替|老单换新单 新单在路上|侬帮我拣好伐|彩排抽签的结果 跟你没关系|地铁挤得误触了|在车上睡着压到手机了|累了 不玩|良心不安|刚体检完 医生说戒赌 听话|女儿拿我手机学数数|国庆出门 这期跳过|真不好意思老是变来变去|拜托帮我拦下来|不合规矩就算了 不为难你|感觉这号没戏|今天还有位置吗|没准还要加|昨天输惨了 今天不来了|不是很有信心|我怕买错|写的时候叫我一声|先写一注试试|你猜今晚出什么|号码先给你 金额晚点说|这组号码好不好|写多了|核对一下|一百还是两百|同上|跟上次一样|输了多少|赔了|赔钱给我|结果呢|我哥买的|朋友想买|我朋友买的|还是|或|不包括|对吧|少|屁股坐到手机了|醉话|账上有了|头先报咗啦|仲收不收单|搞错哒|别认真|这期轮空|工作群的东西串过来了|范文|我的写上了没|牌友的单他另有庄家|不用给我留了|手上有油点歪了|再记就重复啦|家庭会议没通过|囊中羞涩有缘再会|今天当看客|静候我电话|金盆洗手了|你那早有一份|嫂子手里有一份了|找小周去|请转小周|封盘了没报上|考考你|熊孩子干的|隔壁庄的客人报的|晒单|房东催租撤单|老婆投反对票|家里投票中|谢绝此单|另请高明|另寻买家|请直接丢垃圾桶|请帮我从账本上抹去|帮我儿子补数学出的题|培训用|照搬教程的|刚发出去就想抽自己|我家那口子直摇头|酒醒了 那都是胡话|中午吃饭时报过啦|进厂前发过你一回|泡汤了|财政部长不批|厕所门上看到的 哈哈|组长晒出来的|工友炫耀的 馋死我了|个仔玩我部机|仲要执|同班兄弟倾紧|旧飞 攞嚟对数|有帮我写无|别了 胶己人|冲壳子的|孩子手欠|没合计明白呢|早都整完了|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了 谢谢|加购物车 没付款那种|先进购物车|mark 有空研究|码住慢慢看|还没官宣|考古|回忆杀|去年今日|昨晚的我 离谱吧|隔壁车队已经上了|上过车了|昨晚开出来的赢家 恭喜|不下单就聊聊|改期了|差老婆点头|玩笑单|对账单|对完告诉我|试写单|单转老李|中止|收吗老板|朋友圈截的|晒个单|手气太差 今天停|我自己写好了|不用了 谢谢|在哪买|在哪下|想好了叫你|能不能晚点给钱|这单就差一个号 气死|这单输得好惨|麻烦取消一下|劳驾退了|求解释|时机未到|走路按到的|老头子问昨天中了没|你别记 奶奶在跟孙子说话|奶奶就是学着说一遍|酒话 酒话|红字冲掉|冒想好|外卖小哥让我帮问|解约解约|黄历说今天破财 停|赖子寄钱来正写|退款 打扰了|财务说不行|说相声的段子里的|游客落下的纸条|拖码写上|买波色|头数也来|买五行|四中四也要|五中三也行|平码也写上|正特也要|平特也要|大小也写|买大小|买单双|换|问|想|未|别|剔|除|减|没|别|别|假|悔|慢|暂|待|消|试|去了吧|范本|搞错|记错|算错|早上买|看天气|看手气|大约|平分|均分|对半分|平摊|一起分|四个人凑的平分|号开奖|喝多了|吗|么|香刚|没问题吗|上次的 转了吗|昨晚的 转了吗|两人|各人|老公一人|发漏了半截|吹个牛|我爸骂我|日子不好|梦都是反的|没灵感|过|轮空|下把再来|以后别找我|万一下雨|要是加班|包黑单|黑波|心疼钱|听人劝吃饱饭|手痒打出来|手痒|要买会找你的|五毛钱都没了|穷得叮当响|吃土了|玩不动了|弹药没了|断粮了|今晚缺席|今晚请假|没戏|没意思|没劲|不想动钱|不想再输|不想输了|输怕了|输麻了|回本就不玩|血亏|玄乎|头脑发热|凑字数的|候补|跟老婆商量中|钱没到位|钱没到账|见款下单|卡冻结了|付不了|老婆查手机|我爱人查手机|查我手机|查岗了|被抓到了|露馅了|打断我的腿|家里知道了要骂|我妈住院了|后悔死了|肠子都悔青了|再望望|输清光|输到贴地|小王从前经常|店里伙计平时次次下|我妈平时|我姐那几年总|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|老婆没收了我的钱|刚好关门了 开会耽误了|又晚了 睡过头了|统统踢出去吧|帮我还给我吧|统统挪走|给我注销了|帮我抬走|都拿下来|你拿走|休想我买|门都没有|没门|没门儿|没戏了|不掺和|算卵了|散伙|这期休息|凉了|凉凉|告辞|跑路了|闪了|我闪|心凉了|死心了|不可|白费劲|白忙活|没影的事|刚才 的去了|没赶上截止 孩子闹|工资要省着点|你剪了|钱转你了 昨天的|改了|别算我了|今晚母汤落单喇|别搞啊|麻烦母汤登記喇|别記|没米落锅喇|你烧钱吗|哈哈做梦吧呀|車騙鬼啊|你中条毛|咁邊會中|边会中啊|咁邊會中啦|你邊會中|改天再聊|老板諗清楚啦|試下部电話|試下部电話啦|不该中不中|今天扯犊子|老板说起耍的呗|寫錯脱了哈|群里好多人追|电视話实中 騙人的|邻居头先发|老板娘唱|朋友喊|他发来|细佬问我|师傅介绍的|我老豆写的|我姐問我|我老婆推荐的|我哥推荐的|她想买的|他介绍的|老板介绍的|我不听他的|我装没听见|我左耳进右耳出|不知道怎么办好|我也来点|我妈也要买|分开两个地方打|挨着的都来点|同头的也要|期期买这些|天天都打这些|期期落这个|包月|先打一个礼拜|加点码|算在同事账上|不要写我名字|不要用我的名字|算老王的账|截了|少买点|多买点|买少点|买多一点|大那个|写我小名|没中'
