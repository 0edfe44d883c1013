// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` K|等Q今I老J就G忘V在G再I我L帮I买H昨O中P撤S一I退Q小H改Q假U写J转O待W能R跟I钱K已Q零E取T练X前Q要P删S上O超V漏V别L那I测U来H教U阿J把V趁D食D少P照G单I减T路C太T跑A哈K玩H迟X天J样W误S确F你N原W输K如R去Q对J每G暂R试Q踩C给K请I最J作R合J拉U祝F整J也H马G骗V有O身G然B想O停Q哪R未T纯V重O串X安B让Q热I放Q希A得R怕N价S哦E换N孩J坐F做Q讲R当O点R忙H图F主F划R她K赚E怎R推U各G选U电H晚P微L落J莫O俺J查I期E咋R拜G旧Q替G必C总J勿Q轮F木E两G搁T咪W出L干J脑R特G谁P冲H除T见S牛E举U注F家L外K补H半Q快K备Q美C吹V过P腰G慢R油F抢E大L全K示T才H格O手O晓A困G后L绝D剩J第K听O错N赢N存Q贵T可N祖E扯T行K越K限U纠R代F剔U扣C仅S很D找R懂D醒H菜F犹N畀F速C门G急K突W耍G嗓I沾F余H分I以L若T发L谢N饭E按L账I为T知E扫F调T追G兄H勾U月K雨J订G喂G妥E赌G结J赶L付J闭E便R清O只P像P登F被O爱I菩F凑L缓Q回L摸E涂T传S仔E啥R饿J口R朋K更T婚G切D借I佛H导H包I运R硬E学P甭Q守K挑S话H容R巴H成H免K撕S抹S同O年K服K条H交K工L挂P占U激F心O气P冰H覅T灵S烦J侬L搏F白N靓H龙IoF翻P活F姐K纸V砍O或S支H偷D下L嘿H鱼H苦F凭I终F悔T瞎J累J肖F尚V他NcX火J赔N归X么G满P网K保O屏L嘴Q劳J甲E哇G将H瓜F脚E模Q肯H戒P净T站I背G绿G类S许E嗨E汗F拼J贼H帅H闺Q差K晕J非J的H汤F啊J文I段H喺I货L胡Q街K板F嗯G刹T其K定K左V客L正O妹G吉G步E拍K粘Q足H喜F会P吓P男G直K蒙G吧H澳K双L灯F怂S闲L懒Q稳J历T爬G涯N搭H预N碰J梭F元J譬U黄NsX高J博H共H嗦F
aO
eM||了E
mM|oF
nN
oM||先S了S
pO
qB
rQ
sM| D
vE
wI
yJ
㗎P| O喇T
一L|单D起E期U天G半Q回C会R直G把H下L遍R点P个N定J路F手E杯D圈H早Q共J大G样I年E注R缓Q搏F O身H边R份O整I切C嘴R夜H页H人F分G宿F|先X等U就R不P说S一H再P了P儿D行S谢C算K吗F去U来L都J重Q午E想Q吃F要Q我O掉T单O眼D下O别N报E错T撤T话O昨T买K发O还S结F的J好P字E停I定J数J当Q零U早J新U人L完F转J怕U通H清G删S饭I能O找L它G钱Q漏I头O也F改T为J车E拜F事F记K写L才O在I少L打O
万L||这T了G呢D就R
三J|注C缺B单E|的I买U了I也U
上M| I好B班F期N个T一Q次N回R面Q吧B抄U去S这F转G不I学F有R周Q买Q我K别E都H说R的R到I再Q封H那S课G号F线I给J|写S的P买R差C单R重U次F上J转I那O月Q呢E定T有S谢C行F说I张S到Q心D忘S复T完E先H着R过P是Q气H条U打T奖H错H报R要P晚I真J事D喜H都I赢G它F听D抵F空H话Q帮P还I场F去S扣F你K今E得I例Q工F经T接H不N在J收O金H慢H也G删Q亏G悔F才Q退Q当Q
下N|期Z班D面C过W了S不V先W雨F次S回W要U单J的Q转F是F对R发S昨W去G账E说U写V雪G别T数E楼D行T等S车S吗R棋F价T线F买U给I厨F还J下R两F|再R别Q吧U单H买P写P转H先R想U的N条Q没O定R期Q发J来N子G给I这R雨E那Q对T谢F月P上R停E面F才T不P等Q额T退V确Q算P在U重Q雪G头G婆K吃Q是P真K讲T点I查T错S都G些N空F小D删U玩O会I赶F记Q前S落U收Q过O几H天P撤T棋G手P饭R呢J哈S
不O|买Y要S是T对V错A写U算U收V下U中G多D改A说B一V会H准S跟W来V怕B作U撤A同T好O管C理B变A够R接U玩S用K退C P服C到J停A让R给S清P住F取A赖B赌V聊E必V听C掉A差D报T及Q着K少D见F敢O欠H定Q太R确Q整T完C动I睡J碰V成Q放F等E了N知R上P如F入S容E拖E进W划R参X认R起L信K休E讲D稳T通H凑T重C后G反F贪F宜S肯O录S爱R犹F像F安U小Q耍U换I干U值R问I花R热G批V|了Q要S这Q看E就J字A下R算U问F定T错F话E回E数U多F买Q今T个P撤T人G吧I给Q上G吗E忘D笑B改H复C漏B喝D收U它A再G是J悔A报U家G消G注W又G思K昨F啦T去Q也T还P班E以U点S酒F价C账R能F先Q晚J电G急F哭H呢Q认F全W大F重K少J自G快F咯W用E早F试D记Q输I路C明K戒C管R怕G的L来L取Q机H过I己H中G紧F板P财G熬E录V走F命E打K直F易G天K扰D照G娃D催E赖H干G小G掉P便K睡K换J不L外C雨K赶H花D哒T着K名J床F提F新P好O音I手K说J弃F脸F玩L啥S测F网F慢H劲T登T刚N运E开J期O夜F听K豫G都O怎H次K啊O带I语K金S写O零F继H条Q续H邪G误E在L诉E哈L地G减J封G释J见G嘴C意N年J告F他K混E烟H热R心L群H眼H怪G婆J吵H出L使G废I乐F搞J息E请I闹R
与E
丑F| I
专E||的G
且T
世F
业D|的I F|的Q
东O
丢M|了J
两M|组C注G单G个S句F|一T人H再U个S选S的L
个M|要Z样V好P中T吗T先R能X位Y价T L数S怎R大G字F的T就T你R电J一F零R赔V买Q心G来R意R记V都H也G已Q手F换S作R是N错S号O菜F别P开I底J比P格S了O算S没O录S信F单K|等S算T么S写Q再S好R要Q吗R是S不P买I对T子P下Q方R问S没L我N见T出U认V记T情D掉V意Q来P利F头J式S人H都G多P跟I哦R上J奖H梦E期S你O想O吧O报I去P话J还H选S接Q这N边S路E额S怎S谈Q觉H法N莫Q张O
中K|就B没S的O一K了L啊J我J过P吗P个G气H|我H了J单U少S这S就I好I你I写V多R婆E气F次H老F喝F买O才R请J有T包I哈G没P大H看R给K份G群F别H中P分G的I要O叫F赔S到F机I退F算H说Q着G开G抵G收G下P醒G家H回I玩G能R乐F谢G里G账H也P先I房E红H客F子H车I还L心H
串U|了U
临M||变T
为M|准W|这G就I不U
主M|意R打D|了S的Q不R买O别P你S
举O|例T|例S子S
久A|没E了C I|了G
么N|买V晚A算U写S赔U看V个P下X玩Q大S么F报S打T还I|没G吗J不L法P买K么E能G错Q是G算U少P说U再R手G
之M|前O|我T过R问T
乐L
也M|想D来S许U给E认F在D不O是D行R别I早J|一G个J你G下D试F来E了I买I中F多I
习L|惯E|了F
书J||的K
买N|了S过Z P点B个A的K码A不P吗S它H着B房F车D没R啦U定E啊S这L喇T买D啥R少F什S上F那J是Q|好W吗R单E钱R点E行U算V下R看T是R定R几H去F么Q再T一L中R玩F给T你O成T问H呢R划Q注G票D输X鞋D心G怕U翻V后I没O悔F份T冇U买L开H话T他Q嘛V子I先Q车F想K改Q次F真Q消Q耍H气R以S现T掉S时G我O手H吃J货G
乱T|发Q按R F打U点T跳T戳U买F|的Q嘅U
了L|再U就F个H吧R我I撤V半F你G好G N啊A刚A取W老I没O才R开D下G点H回D要F的O钱Q退S写K新E十F乱S来J喊F直H嘛U字F几O三J打K也H大D告R单S只G赶L上H给J收N发P睡I明R删R找G有J气E真H说J这N封G换G想R昨K倒E|别V要V不Q再T等R是U撤T上I单P掉T着H重R大E好J睡F年E喝E写O退R天J没Q谢T账F心K里D班D兴F了O事F买N个N算P今R中H来J信F发L头I客E停R下O想J机G月E的L给P家J全P时G晚I减T手K接G包J哭B车J会K钱O敢R看K服F莫P哈I加T空H先K这L走H清P可E一K觉H茶H差F删U花D声J死H午E电E果G啥S划T么P动F当R以F照I洗E白S整S用J锅F核Q取L吗I码J昨R成P错P斤I麻G结H认J吃J人O号P本K早R作S几J遍P次Q废Q酒H起P工D又F确Q字K笑F进R题F还K啊Q圈I喜H油G够H说L完Q醒J帮R数N衣G卖E息G张R表E子L顺G吵F火K少O谁T百G烟H费F身J罢Q跑H样I才L补Q聊F灯G球D省R存G图H路J分Q式E有N
争M|气F
事J| J的H就G|了S单F心J不Q这P中S
二L|选R胎E|一S要T
于B||了F
亏I|了E你H|买V不R
井H
些M| L
交M|警D|买U去U来H
亮F| H
亲E| I|的G
人L| H家U吗C了O买R退W品B写Q发S没K哋U下R凑G跟T陪Q理I好G太G不O这T呢F催G来E|了T好F我J没S你P气C的O再S才O是R看S么O买N改V问S回T嘅V意Q他S单N点E要H价T出R就R半G样Q消S快V定R
什M||好S思U
仅V|供S
今K|天L晚L年D期H|不T了Q单B中A点G的H几D写I再G个J这J运F停W早J收S天R在H手R看Q是J睡F没Q它E玩Q门F气I才U算S免V多K事F旺E别R财L加F奖J人H生K些E什U唔T开P休R就K吗R大G还R客S战V有K重E冷G会D特G赶I追E吃O啥U老J必I走H错J赌U说P歇Q请J成F赢R晚H吧S空Q菜H得J
介J|绍D意G
从M|不D|回G扣D账F
仔L|细E D|到F点H
他M|买G写R回S要K自T也G喝R|不T这S再Q个U了P没P的Q要J话W说R就U钱R单W问Q才T写J买P报P算P么S多R先P等O己P
付F| E宝E过D款L|写T你G了J先U钱O的P算Q后R没J少E
代I
令T
以L|下E后P不T K上I写I|为V准U吗T买V的S个F再S我G发R老R了L一I都H条R
们H| E|不S
仲M|未W有E|唔Y
件N|衣H|服G的S
价R| P了K钱S再R涨E格T|写H错V了J吗T别P说R
任L|性I
份Q|就R子I证H|行R
伍E
伐T
休K| E了F息L|事F发E
伙M|的R人S|了S不R
会M|不X再U买U转G发D员F议I叫F太T写Q一G这Q赖H就H儿J出R玩H看D|的F了F会T钱B账E不U买U吗U说T字H转F错T发O点F去F到I消C话G奖I别R打H多Q我Q来I大S报S
伞C| F
伤E
伯H
估U
位N||了H我Q
住M| R|不S写S别T看T
佑E| B我H
体I|好I G
余I|额F的W
佛I|系G
作R|废R数S业E罢S I剧S|了L
你K|看R了H说R J好A那E觉X写P钱C收T帮R确W不H忙C多G先O定S一H发J准V人E的J核T真E敢U放H意U转H吃I慢H对R在H算H太E回I这K信V感Q参P生J带G话U家I记O替U就H也F呢T答U吧G朋G睡G同Q接U们O赔F别L留J瞅U随U喇E几F懂E|买S好F写O没J钱H定U不K里J就P还H天I过N给Q我O个O算R了K这O真F息J快G大G单S一K上S忘G饭G样O以S道E选T气G先R主Y次J心G他R完E的L呢R当P错J字F觉U慢H空O小G经T才R都H多O哪I删T包H该R接R知E雨I谢H找T车K班G唔Q啦S够E起I再N瞧Q楚S款F种S合S对K家L喜H落U醒H决P本H考O瘦E婆J友G懂I录R孩H水E候I红J跟S么N门I身H体F音E睡G死G示Q弄S菜I发O傻G几P生F子N少I啥D刚H最G目T店H休F你K时L近E谱E瞅R问O去O夜J财I
佢R| P|先R
佬G
使M|写U F
例S|子Z
供M||考Q
侬J|好E
便L|宜S帮G买D问T发S玩G打S说S|几H写T就T不Q
保J|佑E留U证R重G险F|一D老F
信K|号G R你F心T得H转J用I一G它H|有B去E我R中E你I回E差I的P里E过J还E一J错G
俩G
修H|好F改W K
俺K|来F不R|了T说R不V上F写U要T来E问T
倍V| W儿C
倒M|霉C垃D吧Q|圾C
候M|一G发D
借H|到X钱F不R|还E的E钱R到T没E才T就P
值M|班G|买T了I
倾M| F紧U
假M|设V了C单V牙G如N L|买T了G这O班F
偏D
做M|饭F个U的E人F生H不V|记S的I子R了E来J
停Q| T一U电F水C不B手U车H好F了N买U工I|别W的E来G停Q买H下H期S出G上E单P位D发E再N车I好G
健B
偷H|发E偷K
傅M|说R
催D|你F|了I
傻M| J|买T
像M|这X换H|了S样R写S个Q对S
儿J|子K再S|了Q这T写R说H你R单U别S得C再T考G高F没T会H乱S转H的O钱J不P大G生F选H拿N给P喝H个O发H走H让T
元J
充M|电H|器G
先O|别Z不Z等X停Z放W写E问Y看W Q去D算Y这C发G留X买F空W报I欠F忙B把F压T赊B帮I来D下F莫T上F讲W垫E占T睡I搁U谢E给K好V收G开F录E核T吃I取T告U说O存O试U还H缓S扣Q|了F不U要W上G算T的F个H没T说I单I看Q价U样D下P记P急N定S写N好P落T等P动S着P给J停T么G去J些F清U登R对S一O放W天O收P饭L起U诉U楚S过K为E忙T就R数S赔S虑Q少P公T管T认U明I想Q车R先F听R试V期R报Q进H再L解R目T眼S录R付H里S吗H睡F情Q问L吧J慌R玩S讲S
光M| F|了P买T不T
免M|了Z写X H|啦S免U
兑V
兜S
入P|账P
全M|部I P靠H|重S等U这E的G单F个F
八M||没U
公K|交E的F不P说H司J|的G了J同T先R我L人I别R他T车F过O再Q说R写Q报R买N给K
六R
共I||少K
关M|门H照F机H了T系K|了N
兴O| D
其J|中T他G|不W要V一T个S了H
典D
养M|生E
内J|存C|满H
冇M| D讲S事F话U写T|过U题D
再P|定Z看Z说S下T写R想V决R不F来H等V核U聊C转E见E确U讲W选V议X谈T商S挑V考U告R买O补F琢T输G加I报R也T战G问P玩Q追I帮K通S|了F个G吧Y下Q定T你Q就H遍U认T对U等U两F号V诉S组E想S急U吃G虑T量U面H的I要L些G说R也F磨V选S算S注G问S多J写I饭G喝I话H行G我L别J今T错F看P老I合W复T盘H知S睡H账E
冒M|了F D险U|没E的S
写N|了Z P吧C过U法Z不U上J完F的R漏E到Q低C重T好J没W单H吗T先S给V啊S咗T错L点U我J少F得J反T等Q之S喇U哪U快H对J今G行S字H仔H呀S工H|没W了Q字D吗T这G下I不Q单G写P哦D算R重T等T发G玩X你N掉O改U的Q回G多R号T半T样Q图F买R要Q什V子O次R懂V着R告H么P哈J个N说Q完H得Q心G未U前Q些G份T张O楚J清K问N来P给L唔Q听S㗎S诉J封E去L名J睡I啥Q拍F截H起Q期R哒S啊O那O咗R还Q管S联F打J错J
军B
农E
冤D
冬E
冰E
冲M|动S N冲G|了P冲H
决S||了D
况U| R
冷G| D静V得G不F|下T买U
冻I|死H
准M|了D信R P买V话T时G的F|买R个U不Q了G下P出F哈H
凉E| E
减O|肥A点U一S半U R|个U点T
凑M|的A够U合F齐Q个D|齐X再R写S的E了P人S
几O|块X多S年G折U点J天Q倍R|再U没K了I的O不N好R要R点U是P中F行S先S就J来Q吗S截G过I
凭M|感G|觉H写R
出L|门K粮F个U来O吗T|买R再R给U要R这Q了N个U没F
分K| F开E你D析V了D别E|了Q不T写I发G你G
切J
划R|掉W了U算S脱R|吧R不R划T了E这S
刚I|从B出D回G醒D看I下I才L到G睡C没E上G加I充H刚O那Q做L把E写S好J学F|完I过Q的O算V我U到J信F写S班L就W工G家D去L会E报Q车F睡G婆G了O机J买R一H息F打G还G错O地I条P把E这H都Q样R好L香H吧P碗R忙I又U
初Q|步U|再S
删S| Z了N掉N一R我E|个Q好D多F买G片G
利H|息B R
别N|写X忘A家Y漏A记W下S笑A重W算U管V人P买T收X入V动U不A信W理S嫌H介E报U登U让E等F当Q录T急R少C帮V劝D给O关E睡E乱D走D忙U个X封E停C交T处T把D错J怕D整S玩I听S催G取E字H喝I见G吵H R声F老G犹G慌G告I装H打L问J接R改E光F放E转I逗E熬J|错A的P上T单R了K就B漏A太A这P记S进W去S弃A买P真P个R老I账T哈H人H笑A不I婆I下P好E你K气D意E忘E给F混B睡G少D玩D别I家F都I撤E盘C开F心J啊K图H豫G一H是J会H它S回H手H消E差E见E到E说J哥H夜J行F输E本R门G看K路F喝Q再K累H里F改H红E张F交T哦L重S经T已S慢E遍P诉G穷H顾G什I当G丢E叽D呢Q班G想H们D学G刚S转S定T快K
到J|回B家F了I没E的T明W钱R J半F吗F手R头C不F时R请F点I发V吧H吐G你K账N票F腿I天F底K喊G说F|再Z天U期V单Q要T吗D写O的S候S夜G回G谢E软F钱G定R算Q不O来R人D才Q机T家Q都C头F次S在J间F有K开H是O送V去P里S收T
制P||了S
刷K
刹U|车T
刻D
前O|天V晚X的S任D先S就R写G|买U是T个H下X打U我R要P过P张V没H上H条Q单P问S掉P认S
剔U
剧G
剩J|的G|少G用E钱J
剪J||发D
副I
力F|气F
劝M||不O了Q
办M|法G R事E
功J
加J|油E班J你C的F点R倍T上H急D这G|单H的I买S不N点T别Q加R了P再T一Q友G注F天O
务H
动L|了I|单S
努F
劲E
劳L| G
势M| S
勾O|掉Q
勿U|写U要P买T重T忘D|了S
包M| I子H再T的G|了I买S点F不P
化D
北F
匙E
区K
医I|院B
十F||了E
千I|万J|这R
午K|好E D|了S过S
半M| T天E夜E就U段U截S|没R的J
单N|先U退X你Q撤U身C位E还S子Q啦D别R重U写E有S取T来D已U了P谁S怎W免U没Q买F中R归V看H号F输V好G结T失U吗R换S可R|要T了Q别P钱V没P我J给Q你J么Q买W先R消Q天H的K错T吗Q那W这I算H掉S价U问S不L废V看J是J昨S人P有U发N结P谁S还R吃P翻T回R今H等Q赔R板J苦G确S得Q接W报N李S少N在Q败T清K像R楚I
卖M| P|买V再T才U的I钱J来H
南D
博E|一H
占U|个S着T|位P
卡H| I点F|复V
卦Q|了W S
卫G
卷E
厂M|里F
历M|史V了V|了H
厉G|害J
压N|着Y|手T钱H
厕K
原P||买T不Q
厨H||了J
去J|掉Y年W接D了I的U钓F看F别V哪G忙F L就K洗H澳D睡H旅I打G|你I写R玩A再T了J买T鱼G的Q人F一Q别Q发G家S单Q下Q那Q看H去F澡G等T行H游H孩I吗R气K
参U|考Z与G谋V
又H|来A是B没F涨E被E发W不R买D加F输P要H|了L要S来I想S我K一O个H意S敢T
叉U
及K|就V时E|吗G别R下T
友N|问V来G C想U也G劝T|不T的P单J来Q好H再T问V钱Q了P给R手S点D没Q这I机R作R
反Q|了T悔O应J|写E了R
发M|错Z财A的Q过W我G给Q出S个E一P票A烧J单F送Q着S岔U重U晚D话T红J型G达G早U图G朋G串U|的V这T了P对W单G不Q遍T算R别P子V写I人P次P老Q样T错R是I财F玩T一P回Q包K你O等O两X唔W群P今H结E图F咗Q撤Q又Q慢D买O份J说H那R没P账Q方R才R张P管T
叔K| D
取N|消Q|了I吧T的H钱F家E吗V
受H| G
变O|卦X
口M|气C嗨W一U味G了S水H误Q罩D
古T
另M|外H一R|个S单G的T再F家V不S
只M|是Y算V买H打R能J看Q|一X面Z前X这C的V半V问T第V个Q后S上P两T别U下Q单I聊R份Q
叫L|你S G|你F的G就G别R哈F
可J|别H能Q不P以O|了F吗Q买P下Q我H要S给G忘F就U等S的G会S没T这R不P写L以R
台K|词X风H|了H
叶G||了H
号L|的R还U差H发E|发V对X要W写U定U再U重S别R好H等U算S选Q样S能S
司J
吃F|了G过A饱H啥B得S药L完R撑I不Q辣F的F点G早G|没G面G呢E嘛F有L不O了L一G吗I写R定S么I完K饿F
各M||好F
合K|适Y同E买K|合Y人W再S跑V下G
吉I| H
同N|一Y意Q学E事K行V上T|再V了J说R买I讲E单Q份S就R问Q样Q
名H| E额T|的S别H
后O|天V再Q S面O|要V的R不Q了P写Q发R死E买Q个P为Q定S准S就H先S段U你R
吐H
吓N|死F得V|的U
吗P| P老Q|板S了G
否W
吧M|不S哈F N|哈E不N吧H要T了Q
听O|我U听Y见E P一T到K的S他K错S来U着F|说Q下W不S再U先X老Q话G了I点F我N一K吗H没G知S好R要I别Q发G数F
吱F
吵F|死E得H|买Q我E了J
吸D
吹M|风D的V|不I真S
呀K| J|错R了Q发S
告M||你T不R我H写O
呗G| K
员M| F|我P的Q
呢M| L张U别R单V啲D|的G手C别T上H㗎S唔S买T
周P|的X买U|再R了F单U
味A| F道J
呵F| E
呷E
呼B|噜H
命G
咁M|多B样T买U写R|得U唔P
咋Q| T个U|呢D
和M| E|面Q重V
咖M|啡F
咗N|佢Y P成D㗎T|唔V好P买U喇I先Q我H啦I
咦M||不Q
咧S
咨T|询T
咩M| T
咪R|住S
咬G
咯M| K
咳D
咸F
哄M|娃F|的U
哇F
哈M| J哈I再R|不P买T说R
哋V
响H| I
哎I||了O发S错R
哑H|了H
哥K| G的F在H|一E好F不G的N你S
哦K| L
哪O|个V F|好Q的O写S这O定Q
哭D| F
唉I
唔R|买Z要Z该D落X啱W算V好Q收R系P使H写S玩V|喇T买U呢U落U住P好V唔Q咗D真Q你R意H晒D呀O
唬U||的U
唱B||了H
商R|量P|了D再S一Q下T
啊L| K|写S了T是P
啡G
啥M|好S时H意S|的E候G思S
啦L| L
啰H|嗦F
啱Q| S唔R啱D|啱Q
啲M|先U
喂E| G
善C
喇N| O
喊M|我K G你U|写R了R莫S声G
喘C
喜G|欢F事G气G
喝F|酒F了D口F E茶J|的U发U茶D了O水H杯F算Q点I定Q酒J呢G清E就H来D汤F不Q头I别S乱Q
喷D
喽F| F
嗓G|子E|了I哑H
嗦H
嗰T|张U
嘅R| P
嘎I|嘎D
嘛M||我P
嘞J
嘴M|里H
嘿H| G嘿F
噢G| G
器M||了I
嚟H
四M| D
回M|个A家C P本C老E话R去P事U你O再T的S一G见F来L|再U定U下E说V行F单R我J一J别P了J转F当T话I好H没L的K到I真E打Q点H手G
园J
困L| C死H
图K|个E片G|的E乐I我J就H写S着T单S
圆F| F
圈M| D
在K|吗A家B F忙F开H别P想S本E医J等O吃I买P犹O不L改Q楼I|买R别S下R班E呢H的S定V过R在I会H偷G结T账Q还S门E单O说L信I场H太E车I帮F家L手R空F算S口G能R
地I| C方O里H|了P一G
场M|再T|买T了H
坏E|了E
坐G| F着F
坚M|持G
垃M|圾T
型E
垫A|着F
埋H
城F
堵G|车L在F D
填O
墨F
壁M|店U
壮F
声J|音I点G张E
壳M|子U
处M|理S|了U
备Q|份W注H用T忘V选V下S买N|别S用S的P写N
复P|了W制R盘V发R K你T查D|了R别R送T
夕G
外H|卖F再E G加F|了I
多K|少S H个C年G了K发V余Y一I谢G转F钱S给G说G打V亏G久K买G穿I加T多I|一U再Q要T退H了O先P写Q转H用H等Q这P点O好O能U买P减U想V不I合O零S注U单N都G次J适O子K给R板F删S当F开G吃I掉O起T声A快F教F涵E思G定O
夜I| A宵E了H|得D你E发Q了P
够K|就S R|买V写V算U我E了J撤R够I不N吧T
大L|家P J雨I概T哥G神X点I早E吗U吉G胆E小T伯G佬H|了H买T一I这S还S都Q子G样P出I看O是T头G心I来K
天K|天A Q的P了F见C不R喝F早D上G写Q忘R再O好F没K回F买Q换E补C去H欠I漏S听E吧V说I意F给L别T打U已S就P放I又L停S那N差J睡F结E加I转H孩D冷H晴G|了K下S多E你J吃D家B今G得H再Q钱J雨F天L这P大F几E假D老F生G热G还H空E的O心L一J中H睡D去J我J是J忙F路D都I点K单P谢G给P班I地H酒E才T服J没L见I么I写O疼G对I死H个J报H赶G出L两E资G眼F菜H样H啊F惨Q账I球F该G试E太H转J儿F工H茶F赢I麻G查P听I意G事J人J号R水G重J学G喝J好P舒I做F将F跑I思H掉F请F记I亮G风F运P拿H停Q预G鱼J昨S
太M|吵F阳E多Q|好C写S了N一U要R不L我I点T晒F定S起H分F
夫H
失M|眠E
头K|发A了F给G像D疼K大E晕H先U见F一H请H|写S的S收W没Q不O过Q起E能E得K换I了L买J咗T算S吧G大J说Q
夹K
奇M|迹F
奖M|金F没C就G|了H买V我F再R单V的R这S都E叫H写U睡H一H说R
套J| G
女I| D儿N|的F玩V
奶K|茶H|了I
她L|不V|不R要G了P
好J|再V久D运A像T了I写U几D看H吃C不S热E消D呢S落T的K呀F比V买U好D彩G钱D攰G多O冷F告I慢G累H吧E困G没R说I就P嘞F撤S老G兆H心H价R听F玩I当Q回F险E|你P我J再R年E给F就H一R中F息D才H声D思K头G算F撤U行F晚E来K钱Q上I了N住Q重W个O别P刚G是U说K下P又Q过K见I呀K慢G开E口E出J生G记I图H能E不K得J的L今G人P板I消R赶J奖I错N车G
如N|果S X何U下E意F|买S没R你G样S还R写R多R天Q了J钱Q有G一H要P今S这N
妇M||了Q让Q
妈L| D买G说I的H要F呀H|不U你T我J了N退R她O
妥M|了D
妹M
姐I|好D|不S她V
姑F
姨H| D
姿E
娃I| B了E|的U了O不J
娘M|不T家F|我G了P的I个H得S
娶D
婆M|不P了D要I O的I买G唔U问I让I再Q|不U算V买I撤U再T这I说H退S报S才T天G等Q了L回Q家H批S日H要K给O别Q着F道H在K多I让P换S你O自G饭L得Q
婚G| I了G礼I
婶B| D
媳M||让T了P
嫂I| G
嫌G|弃D少H
子K|好D放E乱R来I的R去H都F先Q考J真F在G退T呢H收H又F我H学H多H|买Q了P别S你J完D好H再P上H先S给J单S来K不N楚G钱K也F吗F多G这P吃G写N着L点J都F撤T收K喜G回H想S开F出R当Q又H消S已S没N清I
字K|慢D写H L都G错S丑J别H|得F好D就G点G等Q单R是Q了N见H谅E别I笑G累G个S写J改I
存Q|档T满G|了H
孙J|子H|的K按O乱W
学L|会C费K了D J|的U买P来F好D交F到G写T
孩M|子K|的T手R发R放H问F要I上G会G在F再P真E交U
它J|了I|买E上H
守C
安L|心E逸F L静D
完J|了I就T这J呢U告T一H|定W再Q一E写S就C发T诉T决T个G说S报H钱R这R了L睡F工F不P声F退R期R
定M| V了E中D呢S要I的E吧V主U时T|再V不J你T就E中F要S了J等S下T个Q算U诉Q先S吗T来O
宜P|点R|买R
宝I|子H
实M| P
审S|一S
客J|气B服G人L|的J没W问S话S别R先N催G来J买J消T
宣V
宵K
家L| I好C写T都R买U说U不H娃F一F店H门G|你J一H收V都D看T着H吗G先S又F别Q没R饭F上H了N电G在J商T单Q写P中V吃O好I子K不O再R回T只I我L口S过S就I酒F量Q米E大G闹H
容S|我V易G
宽E
宿G
密D|码E
富A| G
察P
寫M| T
对O|不S吗X P过I账P对H劲R完T伐U就D的I吧S着C好Q手D|单T起E对P用W先U数C一E说E晚C了I改S我O再N不N吗S个E就I要T中J没I号S你J点J
寻Q||寻U思S嘅S
导J||的U
封M|就S了P|就W前K不R再U吗G写N没J快G有F
将F|就F
小K|玩E钱F了D意H心P单E声E美S孩N|写R的Q一G了P大I思H按T你R不R着R个S去U多H得E行F候F这Q
少M|了H O来E打V赔S一Q少D好U吃F给N喝H合Q起S倍R|等U号W先S点P一R适T了H你J转D单I说Q看R定R要R零S呢S没H意G啊Q算N钱K
尘H
就K|这B别T好R当R算R发I它E取X问R想I减X写O一G来H下S没H我E唔S怕G咁D要I睡J收H免V是L完D到I信D封K后V戒G中K看L|这I个H它I点G样F今D你J些J几H别U问S要Q下N多J不P么I看Q没Q心F玩H钱O单K倒V口G信D退T了L掉T是S开I死R张R那Q会G注H年H气P来I价H
尺F
尾O|数V款F
局C
居H
屋C|里I|了H
屏M||的Q碎H
山D
岁I|钱I|了G
岔W|了U
岗F| G
峰F
崽D
工G| H作G地K人E资K了H友P头R啦G|这T一E还E就S不R买O再V了P结E你J有E工K
巧M| E
差L|一I H点N钱G你G|忘D买T中I没S写S这S过E赶D补F我I下P去S头S了K钱H好N
己N|记U的H看T留Q发T选D买D去R|买S了P去S着R的K报U
已O| R下W写U付H录U转G登S|记X买W单T报V的T上V下Q看F我P录S盘U止V帮S
巴I|适F
币M||买S
市G||了G
帅E| F
师I||不S说S算E天Q手G撤T
希M||中F
带G|的E伞H|去H匙G你D
席C
帮M|我O写C手F看U|写G买D了T记F下I的I报D对V改U点E查U看S掉R问O再H吗D换U撤T录E删U上L收G打J退U垫G号T你T追F落E多J取T定T消T搞F整F排E哈F决R划U核S个O不O谢H以F他R登H选Q到S参Q押H检T加G想Q搬H
常F| G
幕P|碎G|了C
干I| J了I|呢B不H去D
平I|安H时E特X
年I|了B回D好F底E的P终K轻G K货F后U|它E这P买R大H来F过H好H还C人G回G单P家H的P多F写T
幸M|运H
广D||了F
庄M||单S不Q
庆L|祝G
床C| G了E
库B
应O|该P|写X买T不J
底M|了E O单G|买U不S
店G| K|写Q了Q不G
庙M||求G
废Q| Y话C
度O
延R|后S|了I
建M|议V
开J|奖G心F过U会K张I了N门F错U玩Q得G饭I什H开E|一F看C再S我I的Q说T定S好D真H笑O么F会G吗Q是P你J个P张G不K快F睡H气G吉H上J买Q行E先R人I叫I都G
弃T|了T
弄L|一D错S J|个H
式P| S
弟L| J|你T了R的Q我Q不R上G
张O|的T了D你R不P单O作R我Q中R|了S不P阿U没S要P上T写Q是O钱S这S㗎Q再O
弯H
弹T
强F
归L|老V
当P|真W我X没U E冇S了F单S成T|没Y发R到T这W看Q就S吧Q费E见R气W
录M|过V不V|给S一H
彩L|的T金G头G
影C
待T|定T|再Q
很G| K
得J|少D真D要F闲D对T行U过G买Q唔T改T下Q很J呢S像E中I头H我L丑I嘞D手F太H啦D早G嘛P比H不N劲F|了S对T上E好I点G就N等U写P疼F别R先V问R过R买N再P你I多G撤V没R退T哈I改R中H嘛S谢F这R起Q去R老P头H快J看Q谱D命J得N清H
微H|信H|转I
德E
心J| J就G态E里N买E情Q吧G跳G发S写J|不Q没S撤U了O的Q发R事E来N再T好H点E吧Q到R有D错G买K
必M|中A须E
忘I|记G删U|我K过U上H买Q不N忘E谢F哈F一H改U别O今H吃G先O写Q
忙H| I吗F死F吧F了J啥G|呢F的H
快I|写B点D G递H封D啲C乐N一F删V了V|写J了I哈E盘D掉U回S要F下H到I吧I
念J||你S
忽Q|略W
怀J
态I
怂M|了W
怎N|样T|算X写Q的R赔U看S不F啊S玩Q发Q
怕K|你H不P输Q买S了Q L亏T|就E买I别R写H不Q先J中N玩R重Q没L等S也F
思M|寻R一F|了S错T晚F下G不S要S
急J| I着Q死E写T|等T有G我O别R定R慢H一F
性F| F
怪I|你E G|了G的V
总I|是E共J算G数J|少G中F多H一I了K
恋B
恐J
恢I|复I
恩E
恭K|喜L
息M
恶V|作T|剧S
恼E
悔O|了Z|吗T写G
您J|了C
悬V
情H|况V|再T了Q下R
惊F
惠M||买T
惨H|了H
惯D
想M| W想V到A我A好Q一R法R动C再G玩S买N家E这U哈V改T撤V换Q中H不S去H要I退Q下P赢E越T出O上H|这U的I又U再P一J等U你R来P别R买H个N单P样Q它H楚R钱R少U气F是O了L下O没K上J就I怕T号U先P算Q点K道T换S去I还N年G收T疯F
意M|见W向W就V N了K再S好J|不S你I再Q别S晚F我O一I下H啦F错S撤Q算Q写H
感H|冒A D谢K|了K不P好L写S
愧C
愿E| G
慌M| K写S
慢J|写A慢H O了E来F着V|来F急E写I
慰D
懂I|的H P就F了H我H|的I
懒M| E
戏M||的V了I
成O|别V了O不Q日F吗V个G|写R不S的P再W
我K| I问T才U了C的I这F来C重Q打I就Q是G也H妈I要J先I一J电R中F下I退S手Q怕R别U挑S写L没P放V想L在J报K消S选U收R核S考S做G改Q不N钱Q得T等L换R回O查S落D录F算O撤P点T确I喊W好E表U划U买L小F抄E赢D女I决R都I对S心J加G垫G媳G找R知E有I反U用E听O上T结G呀E记K哈D漏H瞎S睡G朋N参Q定S倒F耍D乱T求F估V玩G该S还L弟O盯F早R为I|再S问R下Q想T了O别R改W没Q先T发O不N才T重W对Q退W买O单J悔U上K等T的N一N面H财F商V跟Q这P过O虑T在P消S豫V报Q来O子K次I带G算Q也F还P注G三E掉T慢F好K定K些G车Q呢P打P收O客C会P点I见G进G差G决T已S道K醒T菜I忙H金U以I酒F叫F门G么P院D公O咗S陪E量S犹T婆N思T正R啥R乱T转I主R有P工J钱K核Q录H心K跑E电O到O大F鱼I份I新P声Q取P经Q爱I放K条S王F多K纸T昨T为T封F得K播G通Q梦I实O喜J式Q旧T间S赖H参U怂V帮I休F空G息N唔S人L瞧T第Q时P莫R付K聊G它Q偷T便Q准N是N包I吗J话O托J管H假S强D后Q性G开N加K练S绍J水J几J满F你L喝O学P动O
戒M|了T烟G赌T酒F|掉D不R
或W
战M| Q
截O|止F图O的U|别R了Q截U没F单S的P不R
戴K
户M|了C|了S
房E| K子H租J|还F钱I单T
所G| F
手M|机K气K滑S误W欠V写F套E痒G不Q酸G笨E|了Q乱X的O别S慢F出R用E字G打I换D去S是I发P好P误V按K写O子T等T号H有O买K都E没J电K碎H再O能H样H话H我O撳T摔F娃H
才P|买T下U写Q算T没H要T想H冲X发I看I睡G是I|买S发F的H数R钱R写S空G来C这I好G过T那S要R电H哈S算Q先R样T我S
扎D
打N|了S算Q听X完Q扰H字J雷F卡H错P电I工E下H针E球C住U单Q麻H架G过S样T几R|慢C就T买P这Q比V好E写R再S话I别S单I将F子E方N是H你K样T来I说R要R在F睡H玩U车G了N到G不O改S折T想H先O重U出H见H心G定T电J球F苗H乱Q等P
托M|梦J你G|了S的H
扣L| A了D|了Q
扫C
扭D
扯M|的S|呢T
扰G|你D
批R| R|了J
找H|别V我E了C零F J不F|人S写S钱G下Q了I的O来P到I你R
抄O|来V错T的S一F漏W|的Q看Q点F你S了N行S
把M| I我L它W握Q钱O你I|再Y了K不S给G写H说U来S换R那S天E算R删H单Q下T
抓M|紧C
投M| E
抖M|发Q E
折M||了H
抠F
抢H|到I|的W
报M|单A过V了U一C价X到F O不S个I|价W报T了N个K再Q你R别P上S单K准I那R我O
抱M||不R
抵D
抹T|了S
押M|金C H两F|不R
抽M|烟F筋I风X|不T中G
担C|心D
拆M||了D
拉M|倒S|子F吧Q
拍M|给H板S|了D我G
拐M|了T
拒S|绝E
拖M||了J
招C
拜J|的U过D了E|拜F来T
拟V
拢M| R
拦T
拧R
择T
拼M|一E|一D的H
拿M|掉S手V E主S我P去R到H|的Q准V机R不T意U乱Q别R写P手P
持E
挂M|起X账C了G|账E了F话H
指M||了F
按O|错Z的U出S这G住S|写F的Q不U算S买G别P先S一S
挑T| W的A挑S一R|个V
挤G
挪U
挺D
捂R|着T
捎G
捞D
捡M||钱E
换O|一Z T了G掉W成R车C我F手K过U别U几T吗S|了F个S再T手D机L下R号P是H气G好G花F换T车G不K写Q还E信G子F作E没H在R来J别O
捧B
据N
掂J
掉R| T这V一U吧U的U牙I|个R掉Q单N了I里H
排M| R骨D|呢E
探M||下T
接K|着A孩E写E了T P下D吗R娃E这T单K一F个I|子A了R来D这T接P写H
控F
推Q|荐P到S|的B了F买T
掷M||买S
提K|交Y了D醒K|买V天H
插D
握N
搁R|着U
搏M| D一E
搞L|一D快F掂C错O定D点C的U两F忘E|了S我G不S下F买S点G这R
搬M|家I|了F去F
搿T
摇U
摊I|了E
摔E|了H
摩F
撑F|了J
撒F
撕X
撞I
撤V| W回X单T掉R吧R一Q的T不J撤S下R|吧U来S别T下T写G不H报G吗S天F
播M| E|的V了F
撳W
撸C|串E
支M|付G|宝E你H
攰E
收M|到D回Z一B手X这W不R藏W工H着D摊E就S款E唔R好D下E得U单J据D O钱D返V车H完F|没F收Q写Q再U了O到J种S吧G吗J谢H就S话O点H发I刚T唔U才U钱I别P撤V退R是J你K复F人R有J请J
改Q| V一Y改X了H名E好T主S小U下U不I天K单W成N到N|下X等Y了H这G意S点W别S发T个K的J字E号T是F去F买Q玩S吧P再R还D写K照G完T一O家I茶I车G你N就I夜J
放M|心A假B着U工C弃R一U到T学G|你F我Q一E别T买P单R再Q这P了K写H
效U| Y了T
救I
教R|教U程W一R你S练D训D学T|下U么V怎R我Q呢O单T了G
敢O|下W收X买Q看D T写U接U|了R么W收R敢I
散M|了U步D K|不T
数M|字Q我E对S一D钱H也U|下D不Q定T再T好I要T过E先T我O算D一J等S清F
敲M|门D
整M|了X点C一F L活T两D天E起F错P|了U不S没U酒G你T别R
文M|化F|字G
斗F
料M||不U
斟M|酌Y
斤F| G
断G||了J
新K|澳S车E发Q来P报U单I的L写T|这R一K的J个J要Q字G发T气H旧E
方M|说S便F|打F话F
旁J|边I
旅G
无M|视Y效R S误C钱T|买S写F了Q
日K|先V嘅U买R记G写S快I|写X你G不S买Q乐E了Q多E复F这P下U好J
旧R|单R的U F账J|没R来S嚟V写Q出U
早K|点A餐E起F J就P了P下T来G安F啊G有U早F|了S早D单R写Q睡I就S想B过R这R好R说U点F吃H休G息G道R老L安I中F呀F你Q
时J|间I再U机V|了R买U要U样H好K个R再S
旺B| F我F
明O|晚X天Q白F儿T日U S|再S的R买R给G写Q才T这T见G转G上J钱H结G没I发N要P不K那R我N回L去I来I班I息F吧P定R今Q吃F打O雨G休H付H还I
昏M|的T|了U
易G| I
星I
春D|联F|了F
昨P|日R儿R天N|的Q这W单T了J就S一G今G张V买P喝G天J忘P没J那O梦E漏R钱H还D中L我K输J看I睡J气G报V又H出W大E过P对H号S别P给Q回H早H见E谢G开K吧S是N多K去I生H个O听D赔P饭H录R赢L太E球G雨H整Q点I心F差I真H酒G再J转H运F算I复R白F掉G数I欠I空H做G
是M|这T不Q上T别V下Q要F单T问G给O昨N算R有F今O P那H刚T太U真P输D啥V老L重E让S发P报S好G个H开H聊S等S朋E说P的E天F测H正R|写R买P别S期W还V天R昨S才S真B了O多S单O的N个O法S吧R看U撤U等Q重T思S要N发L价G给P钱P己H人I头S笑E婆H稿T那P定G说L儿Q吗O式S群V收E能G自I算O改R气J晚O明Q可G板Q漏T经S注S搞S一P例Q住F奖Q共S乱Q
晒M||单U
晕H| J|的S
晚L|安A上I有E又E不P点O忘T我S来E了O吃F漏S先F吧F|这U再R买R就P见D点D要Q着H到G转H有F起C的Q中F气H睡J好P写P了L扰F定N梦L子H门E明U意F玩T去G准R大G期R还K它H没L空I步Q么O对F球H接D打P你N张Q数O付G习D电J
晨D
景E
暂S|不R停R缓U|不S下R写S要N这E别U记Q
暑I
暖E
暴D|富G
更M|正T
替P|人T|的I写F下I
最J|后I|了G少T多T不P发R买S单E的N等S吗E手D
月J|了D再U的R没D输G|的V说U没E了K不S子F
有L|空E没S错R误V你E变W钱I人O点O写R我E名T劳F别F得G个O位U烟H事H时I中S|买T这U错V写R先V有P号W要P了L的L么U题T样U看J吗Q议T法Q乱E怕T茶F无S再P入V算R哈E觉H完R吃G开H会S手F改G额R晚E不L没O过N一J心P
朋M|友K|问X写E不P买I再Q先Q想P了I单J手S消S
服B| K|没F
期N|的R差D免U这T没G停W还E就I期F数R几E O唔Q|期D没E的Q单T这G了J写K气I得F再Q别R中K不L给K惜F对V可F玩Q结L
木D
未P|决U谂S确U定R到T|好U定T㗎T
末M|再U
本M|来Z期F就D上U想U|发S的T有U个S写H给R这Q想P买O来F
术G
机J|场D乱T不K坏L上S里S|的R用D别R不N乱V了L卡F会H到O你I来Q
杀M||来F
权Q
李M|写V
材M|料E
村K
杠C
条O|条X P是R为Q|的V错T是R准R要Q
来K|一A了I再W没D不Q着V问U我J喝H买G两J算D L早E送H几G打Q得K财E真T定T|单I要W不Q的P别T来G看S发Q个I及O玩F了P给R定T再Q就S到G先Q住B多E是P没S撤U写O哈G好J得J吗H饭H收R今S子S录S啦G水F么J
杯H||买U
松H
板L|再D写F的V好F N来H这R在I娘K|好F气H一G意T天G吗Q给E两F别T不K开F生H路F下K
极A
构U
析U
果Q| R有F没P还S今R|买U写U这S一F中R天Q有R才R
架K|了H I
柜K|子F
查L|收E查T过F P账Q|这Q单U再R别Q不U
标M| D
树F
校F||了H
样P|报V N发U板S就C能R单S算S下P式R写O吗R的P买L|吗W不V多Z我S对U单Z看T以R得T你O吧Q重Q是O中T别T可R着S错S钱I买H几R写Q
核P|实V对O U|再X下R没D错E了H
根H
格M|式T|样U下U不P这S对P
桌J||的R
档M| W
梦F| E到I想F话T|的J发J有G个G别S上I
梯I
检I|查Q|过F
棋J
棒C
椎H
楚L|了C|写F下S
楼F|下L|在H
概U||这R
榜J
模U|板U拟U
欠J|你D的I|买T你D一E转H好G就U少G
次M|你B P写O吧S就T差G忘S都H我R的O见I算G来H喝G赢I|了H不C单T我F你I次I这J错G下T写Q点F看S完E中J发G那G对H谢E真F面G天G酒J赔R
欢E
欧E
款K| J再U后T了H|先P写S发G你I一J
歇T| T一O
歉M| I|不R晚D买R
止M||单S没E
正M|确S买V式O|的V
此O|单S
死J|我K了J N人I|买S
段M|子S
毋U|着U|写S啊T
母D
每F|期G|都F
比S|方W如R我D赛H|说S了H样S还E这N不S
毕F
毛G
气I| J好H了F死O再R一F|买V了I我H不N天U死G样F错I再P写S么F去E报F得H
水F|果C|少W没G手F再T湿G一E买T多P
求M|中C的E签G解T|中E次H下S一I买U求H单T
汇G
汗G
沙D|发E
没N|定W说Y事D错B买S钱R了C空E下S选W啥B写Q人H给S同Z想Q要W意C确V别E谈U打R付W凑R批U赔W忘E出G关I喝E封H睡K跟S用D核V少E多E底V电L商V录V让V这Q真V迟E完G回P开K叫T算Q到O变G赢J结Q精F来Q N洗G看N停G拿Q中L点R退G醉D转R放G胃F起F进O油I记P拍U见L最S考I收P几F|买Q过D好S别U完U下T先P不P上S错F写P的I是B等S定R吃B清Q意P进V饭D死E楚U点H天H么I说G记R看H算Q题G来I懂S没J急W钱Q得R快E呢Q子Q有D见H眼R账Q同U握V再P车F少G班H够H门E大D人I撤S婆N机H及S找H命D信N次I转F报J认K走F着I理E明R心Q起R话Q白R冲U今I赶G也J都F嘛T爱H胆V掉G开I去N运F小G还H封O发P哪F系K哈Q喝G他G要N动U出P谢F镜P多J病K确R菜E充G年G拢R功T音G止F笑G张P款T新H把R录Q聊H准N
河C
油F| C了E
治F
沾L|沾H|气I
法Q||了U
泡K|汤U B面G
泥G| E
注M| H意F写C|我Q身H
泳G
洗L|了E碗E澡J|手F
活E|了H|来H
流K|水F量C G
浇D
测S|试O|的Q不X
海A| F
涂R|掉Q|了U
消Q| V吧V的Q|会G的I买G再Q单P
涨E|价F了K|了F买S
淋F||了G
深C
混R| H
添H
清N|楚K了H醒S K单I|下S写K我S了K不N哈G别H哦E等R收T着G买P
温D
港M| Q|了S
游F| I泳H|了H的T
湿J|了H
源F
溜I|了H
滑P|了R
满O|了V满D
滴I|滴F
漂H|亮G
漏J|单C买W掉D|这J我H单Q的O啊F漏Q
演O|示T|的S
潮I
澡G| F了H
澳Q|门T|我E没S中E点T吗S
激I|动K
火E| G车E
灯F| D泡E
灰K
灵M|感G
炉G
炒E
炖D||汤G
点M|头W睡D L忘C小C的Q错T发G点C乱D一F给J再O怕R钱J下S半E少F写P心H来F别G我Q啊F计U快G吗H好G哈F|钱I再U了P等U过F这Q得H算R气H发R哈E买Q款D起H菜E没Q着G说O上J车C去Q老E错F奖F封E少Q家D止D天I玩I的L确S才R头L果E不L关E都S死G会I中J忘H
烊E
烟A| E了G|了H
烤B
烦J| I写D再F帮J记E你K|下R了R消V点I
烧D|了E烤H|了J
烫C
热H| D乎H死E
然I|后C不S
煎E
煞F
煤G|气G
照F|写C旧F顾F片G这R|写J下G个R了R行F不Q
煮D||了G
煲F
熟D
熬E|夜J
爆M||不R
爬E|山F
爱I|玩I吃G了U
爷M| E爷J了H
爸J|的E了E爸H要F|的E不S好F买J等R要R对R
爽D|快E
片M| F了J
版X
牌K| G号G
牙H| F|了H说F
牛H| G
牢I
物L
特M|别E意D
犯M|了H
犹P|豫P|了G写F
狗H| H
狠D
独M|胆X
猜M|的C着S猜R|买P
猪F
猫H|踩W F|的R
猴D
率O| Y不S变T|买V了T
王K| G
玩O|玩B了U笑T一F手H这H而E的O大F|真G没S把F个H一G天E上G话T认E吗U买I单L我R去T
现K|金D|还S要T
班H| B了I呢E没E车E|买S定T报F记V先R上F紧R中G吗G
球I|看I赛I了T|买S看I
理M| S我R
琴M||嘅U
瓜M|子E
瓶G
甘F
甜A| D
生G|日A意E效V|买S乐G点H做F的Q
用O|的T写W等B回F找D管R改D问D退D谢F不S急F记T N你T送G|钱D写G你I我J不T过I照G给H别I的J电F转H量D老D好E回H下Q
甭U|记S写T
田F
甲E
申S
电E|了H E影G器G视G梯J|再S写P打E接G电I不I里R说P去J先K好F坏J信F
男F
界G
留Q|到W了K S言G|不V个V的V底F别Q用Q写S上P先S给F下P
略Y| U
疫G|苗F
疯F
疼E| E
病M| F
痒C| E
痛I| J
瘦G|了C
瘾K
登M| X机G记L了T|过U的U我P
白K|了E|一G
百N
的M|钱C话U N旧X单O例V别Q都F吧R一G才T这T不O菜F要I心C那N写G酒G我L还T命H买E啦S抵F手H聊U对G退S跑T账J老R下E纸T截T希G发H你O红G新F日F意S庄U条U了N|别S这I发R不O我O你P看S要O清H当T天I录V收J才S用F个Q条U张R买L等P死V错R就Q着H真P是O明G撤U来N次F旧T样S板F金H图R包I打H再O误U起J出Q会J关W呢F瞧S开H谢G里O对O结H问T茶E核O今K莫Q新H知V账S很F请H报R友G能H认Q西X气J无Q完G中G都L消Q种S进G子N去K号H自P道R说P乱J旺I记O写L假V单O话P
皮J||了L
盐F
盖F
盘L|了Q就V再T前K
盯H|着L
直I|没E接K在G|写G了G我H没F
相L|亲H信E
盼E|头G
省O||的C
看N|看X到I着S得D准A N了E下J情T行T你U能T手F完O过E再R直G天K错R淡E见I的R对R戏T心T个S清L有R买Q怎S哈U要R懂R命H仔H开H|不P写G情Y对T了J的Q机G再P吗G重W能T人P先S况R没K下K奖G楚I行P么T看G到H睡G撤V买P你J谱R播H息E等Q说N气R期U定O心S思S钱R办P影F单L得R条U要Q清N别O适Q点I以P错Q玩Q昨S个N
真J|好E Q买J香I要F的K该V多H冲T|不E这T要F
眯D||会F
眼I|睛H镜J了P花R|清G错W等Q字F别T
着N|玩T别Y写R点D先W急L你G看R等Q办S给U明T不T|别R等S子G了P奖F就H买H下P记Q来J钱G呢J天P点J再T改S到R行I
睇M||先V
睛J|不F|看H
睡D| E了E好C觉G着I不D会D醒S过H|着G再R单E吗H的T买H决P天I
瞅R|瞅V
瞎P|按X写V发T买C说S|的R别S
瞓C
瞧W| R瞧S
知M| Q|写U我H不N
矩M| H
码M| H发G也V错T|要R上V定S
砍M|价C掉S|个S
研Q|究Q|了E上G
砖E
破G||了N
砸F
硬K||不J
确M|认P定I|再V吗W写R一S了F别U没S先P我T买J
碎E|了J
碗F
碰O|了S|气H
磕D
磨M| V
示W|范W R
礼J|拜S了F I|的V
祈F|祷H
祖H
祝C|你G G|好I
神L| A爷F
票K
祷H
福B|了G E
离M
私L
秃I
秋G
种M|写T的R|吗S算R不R法J收Q
秘K
租K| F
积D
称H
稍K|等G
税E
稳I|了C住E不U吗U
稻D|子F
稿S| Q
究M|了E|一F
穷E| G
空M|调A着Y|写C好F我I来H天H上H死H别T
穿G|点I
窗H|口V户G
窝F
站G|了F
笋C
笑M|我F的U了D话N真F|我I了I买I真I上G
笔M|误S R
第M|一J|个P次C写V你E单G要U别R
等P|我X他Y下H等Q你D着D P开H老S了F车C回Q通R不F看T公G她T消S雨G好F出S埋S大Q红J得F阿R最T|再R定T改W奖E你J儿R呢B补V车E确S对Q问T重U接B完S好Q转F期T家U决V准U才R还G来Q回O给I就E认P没R信R上L账S去H请I楚U知R结H开J饭E终Q直G看P话P出R吃G新S打O头S批U齐T息R板T睡H想P够V量V交I点R金S封G电Q落T查S核N后U料S算O娘U着G同R这P财H果G月T机G哈R班P谢E要I门F播I钟J菜I快G买O本S正R覆R停H喜H签T最Q讲V那S
筋I| G
答U|复W应P
筛U
签I|字U了E E|不S
算O|了W R多E啦W账G这T上D算P今U错J好K数R你H球V不J买O少E再S话F|你I要R一G我J了J再S别S次T上H没R下I的O先Q少K期R吗T账H说H这J有E来I个O好H看Q大G等O日F多K老G跟I
管J| T它S这U了F写E|这G买G
箱F||了H
篮G
米B
类V|似S|这R
粉H
粘T||了R
粥E
粮M|食F先U|买T
粽E
精M|神G
糊K|了J|的U发U不R写Q
糖D
系N|咪U|咁T多F写R
素H
紧J|张C O写G|来E给K
累E|死H K|不R
緊H
纠S|结Q
红H|包I色E|发F
约O
纪H
纯T|属S
纸M||不U
线G| K
练O|习U手U练T打T|的R单S字S
组Q| H|我F
细K| J点I
终J|于E的S|了G
绍D||的G
经M|写V下U买U发T报T录R记S|一R好Q你Q
结K|婚G了F果R的U账I K清K束F|单V说V一G不S
给M| C别W的A你L我L了G写U老O过T阿R个P力F他N钱J买T准T徒Q哥H|的R看R你T不Q对T了N带D准T没Q写N买G钱J打H话R那S他T信R老R发I边P讲U别I考R参S开D玩U头I少R留I这P啊S说J见U着G是R才Q怎T么P转I来K钟V排G注G上N完O意Q份I复U强T整H划S包K零E人N安H分U搞F假F价T几S弟T取F
统M|计V统E
继H|续H
绩I
续L| C
绿G
缓T| V一T缓T|缓R
编M|的W辑T
缘G
缺P||来E
罐F
网J| F吧F了H购F|了Q好I到Q慢E重S刚F不I抄S
罢W|了W T
罩D
羊E
群M|里N R|的R你H吵G买P了P
翻M|身E出P翻S倍S|来P翻G
老J|板I家A人D天F单X样A是J李Q公N规F朋F王P哥E友E幺T张P早T铁I了F|不Q别R撤V的K家D没Q买L才X报T先T你P多G写O收R给Q班G啊F选E好I吃H退T老C矩F那R再Q睡H见G唔T饭K日G也G去S下J完S掉V还O忙F他R吗P开S客F历U起I喝G顾H是O边O有C财I子P翻V肯S嘅C停W今K道I输F加J叫O半D改R拿O许T都H自H酒G鱼I理L骂R认F哈K照H赏G号I机F快P一N院G几P样F年G消Q知L
考N|虑P上B试F一Q公H|了I下Q没F大E好G别Q单P虑R中S
而N|已S|写S
耍M|哈F了T|的S
耐D|心H
耶M| D
耽E|误G
聊I| D了D天Q聊S|的T买T
职D| G
联M|系L
聚A|会G D
肉J| B
肖S|也V|好E
肚G|子I
肥M
肯M|定F收U V|钱R我P
肿D
胃D|口E
背F
胎B| F
胖B|了D
胡M|话V子E|的T
能N|买Y改V下S要R退U写Q接U会S赊W加S换P收Q看E帮H快E打P就R|能T不T少V就P要S先S样V再R多R一F单T算Q等O话R接S改T的I好F消S
脑M|子Q|的S好F发V
脚A| G
脱M| Q
脸M| I
脾G|气G
腰B||了H
腻F
腿E||了H
膏F
自N|动V|看U了R发T的K留Q来U着R报T写Q出U记S选E去P打U群V
臭E
至F
舍N
舒G|服I
舞F
舟F
航H|班G
船E
节J| E再R|写S
花H| F眼P钱Q|了S看G清F
苗D
若V||买S
苦D|了G J
苹E|果F
范M|一S|下S
茶G| E店J叶I|好F了K听V
草M|稿Y
荐Q|的G V
药I| D|了J
莫P|写R忙X得E慌S记T买W忘E漏E信V|了E错D忘D写Q老Q气F掉D的R哈K慢J
菜D| F钱J谱G了E|来G吃F买T老G
菩I|萨H
萨I
落M|咗X笔Q单K雨H下H住S|了D再R
蒙F|的G
薪M||买R
藏O
虎D
虑P| Z|下S了E
虚R
蚊F|子F
蛇E
蛋M|糕F
蛮D
螺B
蟹E
血E| H
行M|不S吗U就R了L|买W再T不O
街F||了G
衣E|服F机G
补L|发U H|了F一R下R单I
表M|弟G情K|的S了E
被I|子D盗W|劝S买T别T收U撤R不P
装H|修H|了I
裤H|子G|了E
西I
要L|了Y不Q改U是T的F开A P等U命F换R写G中D发G加R买J忘C漏B再G撤U啦U退S么S想T紧L交F打G封F来I去J呢U动T调U早F出G问Q玩E搬D搞F取S笑F|了H不U错B等W一R多V改X下T买R来S行E退V今T就P这O算N天O么Q看S报F班H话T得Q是H意U半U几T漏E要L换R气G财G发K些H号T消S回J喝F死E进S量R还O吗P呢R写K快K工S个O雨J那Q别I说I紧I盘G吃G重T面N车G啦H划T他N
覅V
覆M|实U|先T
见I|了K怪F我H啊F|不T了L才U上D
观V|望Q音D
规M|则V
视P|频J|了D的U
觉M| A得V不T|不S吗S呢S行S了H写R样W会Q
解P|一R|下V了I书G
触T| S
言J
计M|划H|这T的J
订M||了D
认L| R一S识E了F再R就T|再U下N
讨M|个I论T
让M| W你S老T我L下U|问W的H下Q看R中I想T先Q买L撤O次I算S你P多G给G带H机G不N写K
议O| R
记M|得H了X Q下C过V录Q着G牢C买V我J住D性I写F一K清E的Q好N完I这Q到S|了R没S上H我I过S一Q回G单H是Q买S写L用S啊G有S这S字G里U等T帮H多E报O先R的P名H号R谢F在V那S组E
讲O| Q信E讲T话C笑N的S要S下U究G|买T的T玩T我T个U用F啫T
许Q|买U|愿G
论N|文B S
证M||了I
识K
诉M|你T我K|不Q
诊E
试N|下V发U打X算V没G J写S看G过F了D格S|了C发U机X气C不O的S下P运G看F买H过G钱U记T期E别Q
诚D
话N|算D里U唔T再P O就S费D|了R再T别Q唔U说G不K算Q过S数K
询W
该I|买S下X中H|了A下T我G得F该P
语M||别V错P
误S| R触S会R发S点U
说N| Q话D我G的R了H你E说W不N今S声D谢G再S一I换T着U吧S别S过S他P买K呢S没J有R|别S再T等V要P行T写J谢E呢U才S就H的N是O也D样U消T退V好Q听R气H子P可U钱H买N玩N上I多O说K动S清C号S期R旺H下P数I取R停R单J少P一Q书T当I有K声K中J都F收S
请K|客F你H勿V问S D教Q回G假E退T帮L撤S|个E喝N饭K下P对H消S单O认S少P
读E
课I||了E
谁M|买Z的Y要W发Q写S不G把F下S|的U这T不F要Y单X
谂R|下V谂U
调P| G整U一S|一T
谈P| T拢Q
谢H|了C你F K啦E|谢E你K哈D不S啦G哥F弟G
谱Q|不S吗T
豆B|腐H
象M| D
豫O| R了F|写G
買S| W
财F| E神F了F运H务S|爷E来J
败H| S
账H| J没F再T用U清E了J对E吧E号I才S就R哈F结I|不S的S这S算F我J发I清G点G一G才V买S没H有P错F单P天F到F出T看H底E要Q
货E| Q|了D没J
贪M|心E
贫E
购P
贴M|错S|的S
贵M|了Q|了T
贷F
费L|又F刚G|买U交G的C贵F
贼E
资M|料U|不V点F算O你J
赊J|着F
赌O|了U S|不S输E消Q的G
赔P|多R几R|少T单V多W写H变S我N的R先R再R吧E起G
赖M|账J
赚F|了E不G|钱G
赛F||看G
赞G| D
赢J|的C F了Q过F点G都G一G|才U你I少U家F次G留C给G来F的I吃G玩F
走I| F了I起A一G势P不F啦E错R开H|不T了K步G开E
赶J|紧K上I在D明S|车E就T封F的E你E儿S发I报E快F再T
起K|算B结E了T给G飞E步U来J|了O的Q我P先S不P这T要O
趁D|早I|买F
超M|了S市E限U时R支W额R|就R的F写S
越K||越L
趟M||买T
跌C
跑J| C步D|买U了P天G
跟M|了U你J这U风F|对S好D婆O起F买J不K气T上Q先O报U了L重O跟U你R哥F老R个O掉Q要S退P
跤G
路J| Q了G回F上L滑I|堵H写R你E了K
跳M|过Y J广G舞G
踏H
踢K
踩M|点E
蹭C
身F| H体H|好I证G
躺F
车J| K呢F被D牌H|再U别T号G点F我R油G还D人I了N
转M|你A A了D账F发S给P来S错T好E的L|再T别R了K不P你J人W的O上C字Q才S一H发D点F算R注E他S收H写N转I张V好G是P去L天O心E查H老S错P李S
轮P|到P|了G我F
软M| E
轻E
辈F|子G
辉U
辑T
输J|了H就H光S P赢F到E错R不S|算C当E没F明B今S玩I起D多P单R老E手U要I的Q别T发U
辛I|苦I
辞E|职G
辣E| H
辰G
边M|写U J个V下J|了Q这U写T的I不J个T一E
迁F
过O|了S的O去G点W时U年K几Q你Q过R我T老H啊U节J一Q来H头H N数F生H先S下G完S再R啦T奖T香G|的R不Q错D再Q去B一I单Q发F没I间R好H就Q点F题G问I遍H过G想S数D记R个J真P次O别N呢F了N
运E|气G H来I|再S不Q吧H
近I
返M|工C|先V喇G给J
还L|在V没P有G能U收B差S要K F接B你G想G是K需T来I缺U完F|你E好R问W想S买G算T了P改T定Q个I单H选T加V别R不O没N这H等R一P完P呢H就Q收H得H封F商Q那J多G记F我O钱Q急R睡H看P量P班G它C来J路H够Q虑U少G撤V头P他S饭G吗K说O豫R注F报Q再I跟T犹R有L上L下J凑P挑V子F应S确S换T答S开K额P快G心P期Q样H批S接H几J婆R面G止G归U
这M|条Z张Y单R种Z期I样Q次G些I几E不U点E个O注U天D就E是K组T回H笔V把G口E一J人O料U边E款S收S了L|吗U了Q对Y不R写I是R别R昨Z免Z再G问V中R复W着V你P得Q行R以T上Q废V也D他V删S吧P先Q掉R放T经S等T收S可S发O用P明T嘛U什W人Q消R样Q钱Q已T想P么P取Q好K换S式T期J有O整V稳I大S要K参V弟U赔V子R作Q心J客G成T懂U呀U题S回P笑V哪V账R死U认S归S戏V无R惜Q晚J当T啥R做R撤O改L买L婆F吃Q黄S录T加F歇T旧Q边S关U稿T今H准H教T停O能K板X赢U注T划P为V就K啊Q付P忙H又F月K漏N手L几P超S待R合S事R转N点N另J规R啦S弃T庄S差R饭F挑U错J重O备R
进N|来E去O|去U
远F| F
连N
迟M|到G啲S|了L
述U
迷M|路G糊S|的S了P
迹G| F
追E|一C了I|个E单G
退T|了S休B掉T单U回R我S R款U一S烧F你S伍G给R钱P群E潮H还T|吧W买G的G吗T我Q天E给T回F家E不H赶D谢Q了K报G写G金I
送I|了E钱I|来H不R子J
选Q|的A V一X不V错S选S|个T了J你T我T症S
透D|了F
递G| F|去G了K
途H
逗M|你X|的T
通N|知Q|你V我F记G
速J
逸F
遍M| R|的T
道J| D这P买R|不Q少Q了Q
遛D|弯H
避U
那N|张V单S条T就H天R么H再E|了Q的Q真B个K有R发T取R是R去T消S定U先R号G不P那V算S雨H写Q说R吗J换Q还J才S条R哈T改R着J好I现J回S中T
邪C| G
邻M||吵G了R
郁M|闷F
都H|是I没H要G写E来F发F在N说G不L|我H用E买Q要T这H点H心E算U下G来H好L发I去G成L查E会D
配S
酒H| C店E了C去G钱F驾H|好E写T没F再Q开G
酬E
酸K| E
醉I|话U|的R
醒N|再R|了P再R说R的R
里M|了E写U求G扣H好G给G面O|买S不P行B你J了L呢E单R出G没Q电H客D对T的O别Q再T过Q错U先R水D么U发O着G大G子Q聊H谱S
重P|了Z来Z发V复Q要B J写O打S算T启E单U|下R写R算R份T一N不P你Q过T给U人D来R送T买E是G
量M| Q|了E再U的F量T说S
金J|额R再Q了I|再V来G你G我S定Q改S下O买T别L着C到Q手W
錯U
针E
钉F
钓I|鱼E
钟J
钢C
钥G|匙G
钱K|再S K收C了J退T够H已F也F才T就P下T少G晚E写S来Q到Q先I还R别R啊T过G转J在E包K|你C写V不R买R再S就R转F才Z的H钱E单S到I撤T着J事C会G说H一K子T等T补G上K先O过J取T里F消S经F掉Q小F了N我O儿E付G出H吧Q别N下N算P来I要L改S声F心L给L退Q走S定P报S看G光R好J
铁G| J
银M|行G
链C
锁J
锅H| H
错Q|了S过A I人U号X咗Y单X不A吧W名C群R就G一U期R地S咯U金T数T发S钱E的Q哦G怪F写F我F门U脱U|我H了P发U就D等R改S重T来O哈I下U吧F哦F给R额U错S这J删S子R不O方R记P退Q心G数S一L点G你K上G
锦M|鲤B
键O
镜J| I
长J| D会G|了R
门K|口F K|了L
闪B|了E
闭H
问P|问V U一Y的Y下T这W题G了H候E就E清Q多T你Q哈V他T个Q为E|再X价X写D了D少V多U好D吧E这S不N么I能U先U说G是H就H的I婆Q下N上D行S还I什G楚Q大H为F哈E句S一K公T哪F吗G中R而R嘴R傅S有I
闲D|着E C
间M|到I
闷J| E
闹M| K着O|玩O的S
队I| D|我G
阮Q
防D
阳G|台G|了H
阵P| V再Q
阿L||了S写T来I
陀F
陈Q| F那R
降M|一T温B
限Q|额L
院E| G|买R了Q
除T|了T非W|个T
险Q
陪M|跑D
隆F
随N|你T缘H|买F打W写R一P问R了F玩H记T
隔M||买Q这S说T
难I| K选U得F受G过E了E|死F定S一E
雨B| F了I停J没G|买T没K
雪D|了E
零J|钱E头C花I R|不G用H给G你H
雷E
雾D
需R
霉D| G
露G
靓E|仔E
静Q
非K|要G|买G不I式V
靠G|它F你I谱N自G|了K不T谱T吗U靠S
面K|那Q是G有T这H子E都G报T不P|这I我H条S算Q吃F了P都I过I才S的K
鞋F| F
鞭E|炮E
音J| G转R|别U错P打I了Q是Q听E
页D
顶F
顺K|便F D延U|了V来H你I
须D
顾M| I
顿G
预O|测V留T算J约U报E|了S的T一S
领K|奖W|的S
频H||的T
题M|不H|吧F大H
额O|了O度S够H|下S定Q一S说S转D对H了L
颠R||了T
风J|大F J险P
飞J|机E|了H飞H
食C|咗H
餐I| E|了F
饭G| E吃G了G局C呢N|了J没H你L得G发Q别T定R
饮G|茶J
饱E
饺E|子F
饼I| G
饿B| H
馋U
馒M|头F
首F
香J| B了G港P|好E不V开V来G
马I||封H转I
驾H|照E
骂H|了J|买Q
骑E
骗K||的W
骨C|头H
高J|兴E考F了S铁H速H|了L
鱼B| E|了F
鲜E
鸡M|蛋I
鸭F
鸽M|了V
麻J|烦K了I|你J删V点G再G先U对U没T别S帮L
黄M|了T|了O
黑G
鼠D
齐J|了D|再U下R
齿G
龙C`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|别给我撤了|不撤单|不退单|不是试单|今晚的不是昨晚的|多了退我|明天再来找你买|是不是瘦了|别写错了|别记错了|别录错了|别报错了|别写多了|别搞错了|别下错了|金额别写错|我想买|我想下|我再买|再买|再写|再下|还买|只要|截单|停收|第笔|隔壁的单|这是隔壁的单|等一下|等下|仲想买|写住先|澳的|不补了|你看下|别理他|随便写几个|乱买的|乱选的|有信心|留级了|撤销处分|重新登录了|不买多了|有人没|已入账|群里不要刷屏|下周期末考|中中中|输了不玩了|等下再说话|这群不让发链接|手慢无|有没有老乡|我不是故意的|按顺序写的|不得了|是是是|不上不下|不可思议|不要慌|不要怂|不止一次了|没胆量|不要写串行了|有张破的 我给你换|手套没摘 戳不准|我自己琢磨的 不听别人的|再吗|晚按|晒的萝卜干你要不要|下次再扯|我负责出钱你负责写|侄子出的主意|学车不学了 教练太凶|相亲那个还在观望|最终版 写|真系要买㗎 唔系讲笑|随手翻书翻出来的|消遣消遣|算错了吧|金额|金额是|这一期再写|榴莲买错了没熟|下车了|昨天要是买了就发了|情人节花太贵没买|说不买又买了|昨晚开的什么鬼|要了要了|还是没戒掉|错了算我的|别手抖写错了|抓阄抓到的|不虚|不是误发真要买|不测试了正式下单|别给我弄错了|发出去就不改|这个不错买了|下了就不取消|发誓这是最后一次|早知道昨天也买|想买就买不纠结|没取消还要写|试试这个旺不旺买了|过过瘾|试试手|来不来得及写|还收不收|这样多少钱|不加了|这样写|算下|网上看的|这期的|当天的|这单另算|换个号试试|换种买法|换个方向|这单要|初心不改|中这单就退出江湖|取号机吐出来的|耍耍而已|别人都不买 我买|预算有限|为公益做贡献|开玩笑归开玩笑 单要写|孩他爹也说行|一口价 不还价|上单|唔該幫我寫低|已经transfer了|这波不亏|昨日手气勿灵|八卦一下|内容|引用|普通话不标准|只写|封了没|截止了吗|封盘了没'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '别人都买|买不起|舍不得|赢了钱|赢了|输了|中了|没中|翻一番|加点|停|不好说|有点慌|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|没什么信心|难取舍|新澳还是老澳|万一|上次 没中|老婆翻脸了|我想调低|不趟这浑水|怯场了|认怂|我妈会打给你|写几注好|没头绪|没方向|没思路|封顶多少|混在一起了|看不清楚|换套号|全改了|猜一个|愚人节快乐|看老婆脸色|别给我写上|别跟我买|再算一下|再联系|行不行老板|对吧老板|对的吧|金额没写吧|别跟我|冇落|覅|换号|撤|退|写错行|算错总数|不|别|错|等|删|改|不包括最后一个|收够了|晚了两分钟|封盘啦|刚封盘|刚封|盘封了|截止了|排队等位|先走流程|眼皮一直跳不敢买|标记一下|压一压|初选的|给指条路|你认为呢|要不要试试|这样写就好|算一单就行|试机 冇嘢|别弄了|你这上限低 我另找人|休战|不药了|别些了|bu yao le|bie xie|别xie了|我买它干嘛|帮我配一配|留返听日啦|弗买哉|侬帮我拣好伐|孩子的识字卡片内容|真不好意思老是变来变去|昨天输惨了 今天不来了|写的时候叫我一声|不晓得来不来得及|号码先给你 金额晚点说|一共多少钱能中|写多了|一百还是两百|跟上次一样|输了多少|赔钱给我|我哥买的|我朋友买的|还是|或|不包括|少|屁股坐到手机了|把零打多了|账上有了|这期轮空|范文|老婆大人一票否决|口袋空空有心无力|今天当看客|看热闹的|楼下小卖部收了|请转小周|封盘了没报上|考考你|p图的|熊孩子干的|隔壁庄的客人报的|神单欣赏|晒单|老婆投反对票|恕不奉陪|请直接丢垃圾桶|请帮我从账本上抹去|帮我儿子补数学出的题|刚发出去就想抽自己|我家那口子直摇头|厕所门上看到的 哈哈|保安大叔念叨的 听个乐|组长晒出来的|个仔玩我部机|仲要执|仲揀紧|写啊啦|按呢写着无|早都整完了|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了|拔草了 谢谢|码住慢慢看|小红书看来的 真假|直播间弹幕 笑死|回忆杀|上过车了|生活费到了才冲|昨晚开出来的赢家 恭喜|不下单就聊聊|中止|转帖|抖音刷到的|公众号上看的|今天戒了|在哪下|看不懂|表情包上的字|老头子问昨天中了没|酒话 酒话|冒想好|朋友说稳赚 我不信|舊單嚟㗎|还没有confirm的|顾客备注里写的 哈哈|买波色|全中也写上|买大小|买单双|包尾也来|换|问|想|未|勿|剔|除|减|没|莫|甭|假|悔|慢|暂|待|消|试|去了吧|范本|搞错|记错|算错'
