// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` K|等R老J今I忘U就H在G我L买H要Q再I假V退Q跟H小I别K撤Q帮I昨O转P写J中P你O改Q前P天H待V超T删R太S漏V哈I取R趁B能P测V已Q顶R单J白V上N来I一K若X样Z教S请J食A赶J如R练X孩J串Y减R哪S也H阿J安C忙I原X骗U做S过O除S牛B确F换N迟W试P扯X误R和F图H暂P照G少O祝F那K玩H作R拉T吹V总I想O零G手O让O停P希C哦B踩D整I纯W把R喝Q后N去P对K腰F只Q然D备P当P路I坐H咋R旧R替K谁O火J菜F得Q收L她K费V搁T贵T期D怎Q划R晓A困F拜H特G电G俺L合K第K半P香P奖F全K饭F登F赚E速B注F热J追E守I拍J很E主E剔V身F咪W剩I未T接I留QsW放Q举V补H梦Q木E见U点Q抹V牙F分G重N赢N朋J糟V出K沾C干G马I选V下L限U冰H落K讲R亏S以J纠R晚O刚L油H搞K喜E怕N流Q呃R给K纸X每I其H佛G休Q脑S搏E冲H懒T高I扫G女L硬D妥D资U扣D悔W截K外L推T交J行K好L靓F越J吓R赌I倘T烦H慢Q绿D心N知E拿I代F借I砍R听N定J爬F弃V账I脚D格Q没N三S清N有O回L累I封L至T地K关P苦E人J免K龙E都K仅T抢E或U省P存N字L口S黄P求O澳I步D运R调P兄K懂E妈R订F畀F示S啥R候V结K报I嘴Q美E搭G多N仔E突W货KnP最K缓R散Q凭I哇E双J肯G罢U婚G凉Q挑T才I陪F祖E相G兑Q忍T占U歇P传R爱I模N万P更T按K头O幻U为R汗F非K喂E戴F覅T必K衣H加L条H值S雨I遛F类T摸F容T饿K共F比H海F灵S闭D内K利E成H拼H晕J米G稳J明K年J还N姐L许E历UpQ博G付O嘿H虎F绝K便S涂W灯G机H鬼T吗U款R被N卖R灰F邻J鱼K梭F穷P意P尚U刹T号O啊F归W降R四T缩T支N鸡G勾S背D客L体K服J激K嗨E您J料S撕R肖H拖Q大K左V血P谢N沙H断Q站H春G汤D犹N挂P贼F堵P差L闺R理I阮Q锅F
aM|sS
cL||nV
dM|eV
eM|lU
fN
mM||了E
nN|oZdU
oM|kJ
pP| VaS
qC
vG
wN
yI
㗎Q| O喇V
一L|单E起D人W期U天H回D把G份R会Q半P直I遍Q下K身B手D杯D点N次K路D搏E圈F注O条Q年F切E定L群T桌H件E夜G共H家I|先Y就P说S再Q了P去T的J等S一I不O算I儿C我O结B这O没P单R分T行P它H别Q钱P份P吃E吗G下O想P要N打P好P掉T眼E午F删U买L昨U报D定J真T错R个K饭H你N找F手I转H也E哦P新U过I押U着N封K嘛H话T发O帮R都K划S能O数J停I撤T早J完H空G已S得I给L急S为I还P起F输G时G
万M|莫U一Q|就T下V呢C买U他T
丈M|人P
三J|注B家W缺B|了E的H
上M| J限Z个T好A班G期N面S回S次N有R吧D周T吗V那T么R不I礼V堵C一Q吃C去R半F报S抄T别F来K的Q这L我D转G没O过Q全D就I要G菜G门I条S号E给L点P截S|买T的P打Y写S差C单Q呢G重V月R次G是Q上J条U错G张S心D拜U忘S得G定V到R谢D报Q别Q忙F事D掉R还I算I复T有Q记R输I奖I收P堵U着P完E又G说J都G这L行J用G钱K气I也I才Q它E抵F听D喝G学G少K公W发K悔H来P路S头G饭H真J睡H扣G啊R吗O请F先I后I老J帮Q样O什F哈Q
下O|期Z班C面C先Z了R不U次Q昨V过S单J雪D要T回U的P说V价S行V是G写V棋F楼D转G去E数D雨K对S账E还I你S别R买U线F车T课F打V给J怎R两F厨G|再R吧W期R先S买P路F这R没O定S你O月R别P写P发H转G那R面G单I不O给K对S子H等Q玩R还Q算R雨F在T停E退V讲T才Q条O是O吃R空G谢F撤S真I婆N上Q雪G收Q找G钱L看L快H查T手P额R刚G小D想S一N头D记Q菜G事H晚R重Q取G落T过N
不O|买Y对V要R是S错A写U下T中F来V收W多C算S跟W改A会F怕A准S一U说D Q玩R撤A管A接X同U变A住E给R干V聊E够Q退C赌W让P用K取A理C清O作T好N差C必U听B整U停B凑X能N掉A进W定R及O稳W起O宜U碰V到J服E上P放F回H完D参U得P见F赖E太P欠D耍X后E确Q睡E划R识F了N沾V行N想N讲D吉U打O在P换J报R容G热F肯O重E怪G反D等F踏R入T拖E犹F催G散E加Q晚D成Q妥U安V信J动K|了P要S这Q就I看F买Q字A错F多E回E下Q话E今T问D个O定R数U给R吧I再H算S人G又E笑A撤S去R消F是J它A忘D悔A复C以V漏B喝E注V改H上H昨F晚G呢S收U价C先Q着I取T啦T报T思K家I早F录X全V找I用F明G夜E酒G路D能H走D怕G吗I咯V账Q花D试D机H还P电H热Q熬E换J自H别I扰B中H管T少K也R认G直H闹R紧E大I睡J重I赶D偷F天K班I新P实R子P想L息D地D己J雨F减I戒F易G音J板P语K么N做G快H吵E点P命F及L登U误E弃G照G说J期L刚I业F掉P哭F烟D气I事I豫F赌I信J奖K急H网D见F请H转I干D倒J道N催F脸F嘴B小G记P慢J封H财H担E乐E惯G帮P与R才I主R邪F茶J在K敢T讲O感G运G归D开J划Q黑G疼G亏G知H继F婆J等N测E里G超Q年H外E诉C
与E
丑E| H
专M|家J|的E
且U
世C
业D| F|写E
东M
丢M|了I人E
两M|组C单G注D份V次R个P句F口J|人E打D起H买H再V来E时G写S要Q同G
个L|最W样W吗T要X图F点Q先T的S位X好P是O至U零U都F价S电F心E来R赔U就T字F数R中W一F能W顶U也E手F意T你V已S彩Q怎S换T记T算T作R菜I收F别P比P错S骗S梦C啊T不N删Q格S|算W等T写S掉Y再T是T好S么T意R买J对T吧R情D还F多Q要P来P不P记S去R下O行O你N出U呢U废S底O头H得O押U觉F我N利G见R方Q话J及Q式S超P给N让S上J梦D问S认R天N别K额T没I输D子O笑Q价T路F奖G息G定Q思J前T选T啊Q莫S怎T张O
中K|就D奖J没U一G都F吗Q也R我I了L|单W少U这S你H写U好H我J了L个O算G就J多P看T别G请I分E次G回H喝H大F呢H有S群G收E赔U那O客J声D续I老G谢E戒F先H退H也Q气F下Q今Q的H手I才S玩G叫E开F着G继H哈F要N红H张R吃L起E没P点P还K
串T|了T I
临M||变T
为M|准X|不V这E
主M|意S播O|了R单V的P买N不T
举P|例V|例U
久A|没F了F等D|了J
么N|买V晚B写R算W大U看U下U热G时D么D报T个S早H整T好G多O|没G吗H法S么B说T算S要I买K呢G能G收R行Q单O话E天G这K啊J
义F
之M||我W过V那T
乎M||了V
乐L
九F
也M|不Q给D买R许U打E在F一R认E来Q照S行S|要X了G买G样Y我G份U个J注F不P下E点P玩G你G试G着D一K热H多I梦G
习K|惯E|了G
乡G
书J||的L
买N|了S过Z点B O的K不P个A啦W它G码A房E啊T这K着A吗R我Q马C定D没S好Q什K到H少H车E买D包G药O菜N|吗T看U定U单F点F算W行S别Q给T再U去H中S发I输V问I没P几G玩G动U现S下P你O好P开J怕U鞋D成S要O划Q心G子I是R票G后J就N话T了L倒Q那Q车F会S悔H啦T得I注G一L家Q记R过I冇T收S边R次G嘛V耍H钱Q气R水H跑T想L份S吃H货E
乱S|发S打W按Q G点R写S跳X买E戳U了U|的Q别S
了L|再T N个H就H吧R好E撤Y啊D才R你G半F刚D老I下F新C我J要H没O取Y开E打J大B退U回E点I上G乱S不O几Q写J的Q删S呢F去F走G别O给H嘛U腰F也H来K封F在F钱O水F喊D睡E昨I买K哈J找F赶E十G字G发P气D直H|别U要U不P等U再T着H掉U上H天J算O单P好K重S撤S没P退S心G是R大G班D来K信F谢R写N走C晚F点I中G年G账F这K接F服F看J家H兴F月F今Q果B删W样H停Q肉E酒H里D划S事F洗F字J了N开Q以E哈I想I过Q昨V哭F车J敢U客H结G麻F房F安E吃I可D包I告G废S死G衣G工E醒D存E锅F又F空H全O认I身G加R花F笑E先K早R号Q午E请R斤H次P减U下O像J留G几I免U喝H差B直F照H宿G遍Q题H板K错R门I整S份I交G火K忙I费J们F少P球F买N菜J半I聊D用I人O睡S说L去K松H哥J难H它K莫O圈I冲S意J进Q啊Q声J才K些J子L吧L忍V百G队G小L倒J怕P后L得N够H
争M|气G
事J| L就E的G干H要G你H|单F了Q要R不N心D样P
二M||一U
于G| F|了F
亏N|你F不Q死F
些M| K人S|要T
交M||买V去S你L
亮F| C
亲G| I|我P
人M|家T一U J买S多D下W吗A打W了O这S都S发R品B退U跟Y哋U在K押U生F好H挤G写Q就K没J找H收U帮T老E|了Q再W我K没S点C好E是R单O看V的O气D他U买N着S注S多I回T快Q消U天K作S让T你O分U改T吧O乐Q骗S打N听R定Q价U才O图P押T客H掉T菜E手S谢T前T
什M||不Q呢G买P
仅U
今J|天K期G年F|不S了R单A的H点F个H中B买K再H写K运F先P手Q停V财K人Q这I得F没P开Q起U免V早G都Q忙F看S大H玩S事F算T报E翻C天P它B唔U睡F一P门E气L高G才U好N错J听K是J会F日L样H地G到K冷G么N赌V喝H战V旺G明R走H假S新H帮G堵D什R菜E两J也I
介I|绍D意H
从M|前S|账E扣F上U没G
仔L|细C D|点H
他M|写R自V喝U那R回Q没N要K又Q也I|不S单X这W买P就V再U个T话S先R了O要J啊T多U写J问Q改S来U么S没P钱P跟T才S说P
付G| C宝E过C了G不T|算T写U了I你E少D转I后Q
代H
以M|下C后P前P这U不U上K就S|买Z吗T为V准U的R个D了J都D一I再R条R押S别Q发R
们H| D买T的F|不U个F
仲M|未V|唔T
件N|衣G|服G
价Q| Q钱Q了J不U|谈U错S别R少Q
任K|性H选T
份P| P子G吧P|别P
伍G
伐S
休M|了D息I D|事G
众V
优L
伙M|人R|了V
会M|不Z买V再T给J转E发I儿I改S下H议I用K太U员F这R赖F耽W出P|的H了G会V买T不U吗W钱E去D说S得P你N账F一H错V字J雨H么I奖C定Q看H点G及T话G路D上R消D别R发N微I打I悔F教Q
伞C| E
伤E|了I
伯E
估R
位M| O|不I了J好G
住M| Q了G|别S
佑D| C
体J| G|点H
余K|额I的Q|扣F
佛K|系F
作Q|数U废S业F剧S罢S准T|了L
你K|看T J那E了H觉W好A说P钱E写P忙B帮R家I确W核V多D先Q在G收R不H记S真E一I吃F定S转G这I发J意T同S人F算I信U就G准T留J的K慢I话W回I懂C是K敢T带G给Q太E接U替V朋I睡E呢T也G吧H赔E生J参R妈E走I肯T对P答R睇T瞧T几F刚T瞅T手F|买S好H不K饭D钱G就Q写O定U没I过O里H这O下L算S一J真F了K慢H还G选V大E接V心H老P他R个N先Q报U错I单P完G忘E主X别P财F字E落U息G人J家L着J几P懂I觉U班D么N睡D快F门G去O小F喜E气I合S才Q年F实D楚R烟H音G急I送H休F样O题Q决P道F时K呢Q空O对K以Q录P发O修F消I哦P啦R水E眼U参T经R雨G那J让P盘S跑G酒J奶P在L菜F给O价T便U昨N子N生F像F够D近E笑J都D啥B收N行J热E友F娃F杯G得L醒H妈F累F
佢S
使N|写T|我U
例R|子Z|你S
供M||考S
侬M|好D|写L了Q要S买T
便K|宜R帮C发Q玩D说S|几H我R话H个J
保K|佑C底Z留U险E重H证P|一E买T了E
信K| R你D号G心T转G得H给G它F不Q|我S有C一I回D的Q里F还E
修I|好G改W|了L
俺K|来D不T也E|不W来H说S打R再R要T了R写U问R
倍V| W儿C
倒M|霉E吧S了R垃F|圾E
倘T|若T
候M|一E选U|知T
借F|到V不S|钱R还E的E到U
值M|班E|买V
倾M| E
假M|使X如R了C单W设V期B|买W了F这P就Q个H下R
偏M||信U
做M|饭D个U的I了J人F不S|的H都F好H子R一F
停P|一V水A S不C电I了P买U停T车G手U写U|来E停R别S的D买G下G单P好H家H
健C|身F
偷G|发E
傅M|说S
催D| H了E你H|了G
傻M| I
像L|这W写T少S|了Q样T写T对S个S
儿J|再T子K P|得H写T再S了P这R说I要T的O给Q别T没R乱Q我P大D帮F按S不N气K单T让S钱H儿J看S
元H
兄J|弟K
充M|电E|电G了G的X
先O|别Z不Z停Z R等Z问Z看W写E放V留Z发E这C算X欠F空V忙A报J莫V压T买G把G来C下F去I赊B帮J占V存O给I睡K上D垫D吃F缓U谢E搁T讲U收G取T还G甭S退U核S扣T好U告T祝G想S喝I开G|了F不T要X算U价W定V上G说H的G个H急R单I落U下P记P动S没W样E看Q等P起U登U清W着O多J好Q放U想T少P去K慌S一O报Q停S些D消W行G楚T认V天O聊H对R诉T车U玩R进G试V听T吧J到I收N先G为E管V买P数Q再L底R情S录Q里S虑S
光M|了Q|不X买R
免M|了Z写W H买U|啦R免U
兑T
兜S|里Q
全M|家G网X Q靠F部K|掉W等S了N的G这C重T
八M||的R
公I|上S交G说G了E不Q O的G|的G了I晚R一G他S我L来L天Q在H才R打P过L报R再Q号T
共I
关L|机C照E系J了T
兴M| B
其I|中V|要V不V了C一V个W
养M|生F你G
内K|存C部S|满D
冇M| E钱T写T得J话U事D讲U落U|钱U过S上V
再P|定Z看Z说T下T写R决T不D想Y讲W等W来I告R确R核U转A考V加I也U聊D打H议V琢U报R选U帮J补F见C买P追I商R谈T过G挑T通S睡F押G落T穷G|了F个G定V就E下Q你R遍U吧T认R两E看S想T吃D对W组C些G的J等S中L虑U老G急V磨U注D问S这P多G说T班E哈Q饭H诉Q量T复R发N写J账E面J也E知T话J婆H要K错D重T
冒N|了C好G|没G
写N|了Y P吧B过T上I的Q法X不U完F给W低C漏F到S重U好J没X之W先T得H单H啊S少E行T反U咗T喇T咯U点S字G吗P我K住I等S哪T|没W了Q这G单G字D下H哦C重T写P吗O算T不R回E玩W的O哈J发H告E样R家W懂V前O些G封D次S等S半T楚J得R完I改T图E着S是K我N份T才Q未V心C条G有O听V好N㗎U定S么P细G给K什S掉P号T多Q打H买R个N要Q啥R真G张N信I例S业K还P确H瞧S咗R人Q
军D
农D
冤H
冬E
冰E
冲M|动Y冲F|了O
决S|赛H|了C
况T| S
冷F| E静X不F
冻I|结V
准M|了E信T N买U时E话R的F|了I个U买S出E不Q
减P|肥A点V一S半T|个W半T点U
凑M|的C够U个D合D齐R|了S齐W再S写U
几N|块U多R天P倍S折U|了H要U再V好Q行U吗T没L都Q点R
凭M|感H|觉I写S
出L|门F嚟Y去O来P粮G院H吗T N|买R再S个V没G不O旧U
分K|开D R析U别E两E了E你G|不S没V写I了P你G
切I|记T莫R|别R
划O|掉Z了X算S脱U|吧R买T
则I
刚I|从A到G出B醒D那U睡E下I回G才L忙F充D交L上G加I学G报T把F散E|的P完I过R我S工E发J到K车E写V了Q那N班J就V报O算T地G这J出L电I来K好L说T机J吧T一H样U别N取V
初Q|步X|再T
删Q| X掉O一T的U我E|别Q片F吧U个S这R好D
利H|息C R是F
别N|写W漏A记V忘D家W笑A管X下S理V接X收Z帮Y算U买S录V嫌E入X不A重S信T报U走D睡E个X落L人N听S登W等F关A动S介G碰V跑F少B乱C当P拖E处S T急Q劝B告G停C忙U交T整S把H怕E封E喝G错J真T取F吵G给P改E打R再N看L说D犹F熬I开F送H老F声F|错A了K的Q上U就B单S这Q漏A进V太A弃A去S忘B哈F不J账T真O少G人E打T买Q睡F老J个P给H记Q心H一J气H门D你I玩C混D婆G笑D输E诉G开G路F到E盘C意F回I庄S头J手H撤C差E算S消E班D丢E累G好H重T多I里G为F走E是I见E图I改D定R穷D哥F话J它U问S中K他N在P行H水G豫F掉H钱I慢G过I交T夜E电I张F当F得K都I思H两S雨G
到J|家B了K没D的S回I半E明U K头B点F吗E底J时O不E吐C再U钱P喊D吧H发U腿H你K|再Z吗C夜F天U写P的S期W人F别R在K话G软G单Q钱E候U才Q先Q家Q算S还T头F不O去R都F过R真H机V要Q打R想J里T复H定S是T谢G到H开G次Q买O
制R|错S|了W
刷H
刹U|车T
刺G
刻D
前O|晚Y天V的S我S就T任D没T|买T我V打X下U是W个I吗R张U写N后P条T认U要P单O上G
剔X
剧F
剩I|的E多J|的G少H再T
剪M|了R|发F头H
副G
力E|气G
劝Q|退S|买H别S
办M|法G R
功J
加J|的D班H你D倍T点S上H了S急F这G|的I单I再S买T点U一O注F说R
务H
动M| N|单Q
助M||的S
劲I| Q
劳J| H
势M| Q
勾U|销U
勿T|写T要R买U|了U
包M| I烟H空U的E子F了F|波W你G子D单S不P
化B
北F
匙C
区I
医J|院C
十G|年H|了G
千J||莫V
午K|好E F|了S过R
半N|夜B S天F就W场E截T年E|才E还J没P
单N|撤W先V退X你P子P身C写F已S啦E中Q来D重U怎S取S别S了P的J位F看F好F买G有Q免S谁T没P作R还S给K明S|了R要W没P钱U消S别Q错V吗P买W我I掉V么T这H先S那W天H看H算I还U写N的L废T接U过K是J交Q吃Q上N在S今E删U问R放O晚I价U家P他R回R压R作Q气R昨T图R报N人N开F
卖K| Q|买X没F了K的I再R
南D
博E|一H
占U|个S
卡K|点B死H上H里R|发Q复V买S
卦O| T了T
卷B
卸F
厂M|里G
历M|史V了X
厉F
压N|着V岁F|了K手V
厕M|所J|发D
原O|本S|买U打R
厢D
厨H||了F
去K|掉Y年W了I的U接H看C哪E哦R别U钓G吃R睡E旅G拿G打H忙F跳H澳D就I找G|你I玩A买T写R了L的Q游F再R鱼H儿G发H孩K家R不O澡F下O人E点I等U别S去E舞I时I它G
参U|考Z谋U加P
又H|来A涨D是D没F发X不R加I要G买E被C堵F|了L价F敢V钱F中J不P来I班H
叉T| V
及M|不W嘛U么U就V没S吗P时D|别S吗E话S
友M| B问U来E劝T想T一I|的P来P点E手S问U单K好F给T不S下P机R买I再U他R截W
双M|份W
反R|了R悔O|了P写E不S中S
发M|错Z财D的R我F过U给P工G出Q烧J个F票C一N重V话U送U岔T红K着T单D晚E语G早R朋F|的U这T了P次S单I遍V子U错S两T没N财G人O样T回T对Q玩S当T要K才S看N算R撤T理S开G就N买O不N包K好Q来J群N是K见H钱H出J账R半P管Q复R去L几F老R发L结F你O里J慢E
叔K| C
取N|消Q|了H钱E家F吧S会D的H下S吗R机F这R
受M| E
变M|卦X|意T
口M|气E水G饭F嗨T一T了S令T|又F不I
古U
另M|外G一R|个T的U再F
只M|是Z买H算T要P留S|一W面X这A前V的V第U个Q问T半Q了R两U聊Q后S单H
叫L|我J你R|的G别R买Q你I一T骗T就I了J
可K|能P不R以N|吗Q买Q了J的E这T不P我H要N等U没R就R换U下Q帮G
台K|风G词Y|了H
叶B||了F
号L|不H的R发D了K|对U要X写U定U发S再T反U等T别Q先U排R来H
司H
叹G
叽C
吃H|了F过B K土T肉E席F撑F得P不Q点E药K啥E|没G吗H面E不P呢G嘛E有J一G得J消R
各M|位J写P|份U一R
合J|适W同F|人Y合U多C就R说T你U计T
吉G| G
吊E
同M|一Y时A意Q E学H行W|了J打H单P再V份R就O要J才S买L各U说Q给V事R
名H| C额T|错R别I
后O|天T再S发U面O来R我K|要V了O写R准S的P为Q发R不O来K打U先Q定R天F没O通S
吓M|死F|的V
吗P| P这R老P|就Q板R再T我O个S
吧M|不Q N哈G|哈F要S看T
听N|听Y我U Q到I话N见G错R人S就S一S不K|不U先W再T了J说P算X一F点G吗H话G没H知T真S好Q老P清J意R下N讲S中F嘅V楚K
吵H|死F J了D|了K我F
吹O| Z的W
呀K| I|错Q
呃Q|你T人T
告N||你T我K写R不Q老E
呒U
呗D||了Q
员M| H|我P的V
呢M| K张U别V啲D|唔U别U手D买T是W了I的G
周O|买U的V|再U的Q打S了J是R快F
味A| G
呵C
呷B
呼C|噜G
命F||不X
咁M|样W多C写U买T|得T
咋R| U个S|呢H
和M||起J重V复T一Q时F
咗N|佢Y S成C|唔Y好P我H买W先P啦G
咧T
咨T|询T
咩M| T
咪O
咬I
咯M||不T
咱G
咳D|嗽G
咸D
哇F
哈M|哈I K再N子V|哈H不Q买S是R
哋W
响K
哎M|呀K|了T发S错R
哑H|了H
哟F
哥J| G也W都U哥I|好F别S不H要R来P
哦L
哪O|个U E里K|这R的P没S定X好N写S
哭D| C了H|了U
唉M||了S
唔S|要Z买Z该B好R落W算U啱U使K玩W系O收S写U搞V制V|买V喇R好T住Q呢U落V写K咗C我K了U唔R思J意H要R录U咁J
唬V||的T
唱A||了F
商Q|量S家G|了E再T下Q
啊L| L|了U写S
啥M|时G意T|候G思S买I的G
啦L| L|唔P了F
啰H|嗦H
啱P| T唔S|啱S
喂D
善F
喊M|我L你U|莫T写Q饭F
喘E
喜F|气G欢C事D
喝G|酒E了E C一I茶J水I口E多P|的V了P茶H杯G发T水F酒I点I算S呢D就H定R吗H乱Q不P
喷C
喽G| G
嗓F|子H|了G
嗦G
嗰Q|张X
嘅S| P|唔S
嘎I|嘎F
嘞K
嘿F| F嘿H
噢F| F
器I||了F
嚟I
四M| D
回L|家A个A Q老F去O事U来K本G的R你O再U一E|再W下D定S别Q了J一J单T家G好G转C行I吧S才T我I点I饭H买O当T算Q都J不O手J吗I记P话L
园G
困J| E
图J|个A发F给I看E片G|我G的F来H写S看H你P就J着T下H
圆H| I
圈M| E
土O
在K|吗A家E H忙C打S来X吃E想T别P还Q开G不J上H跳G考R本E给H|买R下R班D别S过S的Q里K定W呢I么U会H老H口F在I上N地J场F账O还U空E门F虑R处Q能Q不P起U再S信J她R结V球F那N一G
地J|铁K J里G方Q|了P来J去E上C
场M|再T
坏I|了D
坐G| D着E等H
坚M|持G
型D
垫C|着I
埋K
城D
堂L
堆M|人S
堵M|在F的U|了F的V上G
填Q|的U
墨D
壁M|群V
壮B
声J|张F点H
壳M|子U|的U
处L|理T下R|了T
备P|注F份V用V忘W选T下T好G|的Q
复P|了V制Q J你U查F|了Q
外G|卖I C再F婆G|了K大G打G一E
多K|少R个C打U K年G了L余W一H人Q谢H发U是V下U说F钱S写N亏F转G点T给F买I|一T要R不J先R退F买Q写P转F合P你H减V适Q意G当G点P起V注T好P掉S用J再N想R别N费H次I小E照G手H思F零R说L那H问S呢P补F下K
夜I| E里I|了R你F
够J|就R|写T不N买U我E算U
大K|雨G K前T家O吉E哥H概T胆C学D神X吗W师P钱H姨R财H早F|买T一H这U没S还R是W看Q打R头C给K帮G样P跑G
天K|天C的P P没K买S不Q补D喝A见D了F回D写P忘P说F听G打Q意D来H早G漏R给I已U上I换E加H欠H最O再O别S去H吧S放K就P心R结H也I停Q都H运I跟T睡D转H理H报R冷J|了L下R你L今G去G空C吃B家F心K假D吗T再R单P雨F忙F死F的N热F钱K睡F得I天L班I酒G还H才T过O水E生G球C谢F多I写O没K大H手G张N赶E见H啊D几E样H什G菜E工C老E号R牌E报I这O两G听H赔T是L账I么I服I中K路E舒G儿H金G茶H眼E转J地D预G掉E吧Q会H行H将F一K不N事I输J疼G运P该G打O喝K命F重H院J试G对I息K给P宜P份S海I
太M|阳A卡T吵H|写T要U我J好F点S减U定T晒E这S
夫G
失M|眠D败O恋G
头K|发A给F了L疼F晕H不Q像F子Q一G见D算D说U大D|了I买I写S的T算V钱E收S干H得H能D次G少F
夸E|你F
夹I
奇M|迹E
奖M|金I L没F了J的N|买V了H我E单W再S写T的Q就N睡G叫H账E这Q说S都F
套I| F
女J|儿L F|的F玩W了I
奶K|茶C|了G钱G
她L||不T要H
好I|了I像S久D运C几C再S不T写T热C消E看G吃C有F梦G落U没Q吗G险E意K多N些T的K在T好H累G奇T呀E吧F冷E彩E比U困G你I玩F兆H慢G钱G攰G人H撤T当V呢R|再S声B你P记C打H板B我J了O别R来L息E思K要H这S下P头F住P中J一Q才H给H年H就G行G等R撤R先O对S晚D口F上I少Q钱P算H事P不K刚I又Q婆R消U重U慢D人O能G啦E
如P|果T W下E说T意E何Q|买T你G写Q没S下V样Q钱S打U个H就O天R了K多P班U我N收U一G
妆E
妇M||了Q买O
妈L|买D E看Q说I妈I要H呀E的F住S|了Q你U退S给S不P单N院Q份S押U
妥M|了E
妹M||要T
姐I||她U
姨M| C
娃H| E了E|的U
娘M|家E I|我G个F的F好G
娶D
婆M|要H不P了D再T没Q买D问H回G一U唔S的I娘R发P翻T怀E来N|不S买I再U算V撤U这H说H收Q回R个J等O报S班E哈H道E天F让Q多G才S退U改T别Q写J肯Q日I玩S一R
婚F| H了F
婶C| D
媳M||了P让T
嫁D
嫂I| E|好E了V我I
嫌F|弃E少G
嫑W
子K|乱T好D放G也W呢G来F先R真B在F帮G的N教H哑H说L交T多E写P|买P完E这Q吗I当S单S就R楚H我J也G别Q有P吃E不O一L多D用K生I撤U先R上K回G喜H等N开G手O指F死H得O啦H名F再O头T呢H钱J让R
字K|慢G K别G写L|点F好B写I别J得F眼E谅D笑H
存Q|档U银U着S|吧T行T
孙J|子J|乱S不U
季I
学L|费I会F了D I|的T了K交G写T来F是L
孩K|子K|的T发S要H买S手S放H得D睡L呢H问I人D上G字S在D乱L
它J|了H|买D
守C
安J| K逸G慰G心J静D|不R
完J|了H就S这H再P我F呢V整R|再Q定S一E别Q就G你O写T个H诉U这S报G饭F钱R决P声F睡H发P吃G好H来J心T
定N| W了D要H呢S的E中C稿U吧T买L|再W你V了J要Q上G不I就E来P中F先T下Q
宜Q|点T|买U就U
宝H|子H
实M| O
审T
客I|气A人J服E让R|没X的K别S话T了O先O付R退Q
害K
宵H
家L| L买S下T都U一C好C写R说U不I老K长H门G娃J|都C不O一F写R收T饭F看T的N再R着F好H打Q去E来I事U子I量R回U单P又G了N上G玩H到F你K口S没Q晚D先Q在J商U开O吗H酒F对Q中T错P
容M|我X易H
宿C| G
寄M||了E
密D|码C
富E| F
寫O
对M|吗Z不S P的I完U过I劲Q账O门S面G好Q着E别R对K伐U吧Q就F|起C对P单T我P了J不P数E用W先S一H说E中E晚H个E号T改V的O没I吗Q
寻R||思R寻U嘅R
导K
寿D
封M|顶Z盘J信F|就T不S写Q算R前H下S再T快G吗H买S
将H|就G
小L|钱E玩D费G声D了C时G意F单E王U孩N|写T的P一H大F你S怡G这S思G行D不Q意F个S到Q也G
少M|了G打V N再U吃G下S少B好V我J不I一Q抽H年E|了J定R号V没F一Q适U个R说R着T转G点P等R打T零U单J先Q
就J|这B别T好Q是J它B算S当R下S买O取Z想I来H发H要G写N问S到E中I一G我D睡I信C爱C没E后S收I免V跟Q给J完G撤S认G咁F唔T|个G这I你H要R点D今A些H它H样H看R买O别S说T心E问T单J没R么I几H输R注G手L着U在P退T信F口F现R悔R价I多K算P开F张S发Q会F的K倒U不N两H拉T气Q死S那T
尾M|数V
局C| H
居I|也T|了S
屋F|里J|了H
屏M||了J
山C
岁J||了F
岔X|了T
岸I
峰C
崽E
工H| F作H人E地H整F|这S就V一E不S起S再T吧T还E有G结E发F你K家F下Q买N算P
巧D
差J|一K F你F钱G|买U忘D写Q这V过C中G钱E睡E没R上J打T错J
己M|看V记V去U的G选D留O买D发W|买S着T出R去S了Q
已O| R下W付G写T录T|记Y买W单U上V好Q盘U报T看E了L我R止V下P过P转H
巴H|适F
市E||了F
布P
帅C
师K||了J说T算D不O手E再Q
希F||中G
带E|的D伞I了E|看H飞F
帮L|写C我O手F看T老G同F|写I记D买D下H点D上H了S的H对W看S报C改V查T退U再H吗D撤T垫H你W问O掉Q整F多L定U消T家T过S取T追G换T不O录I加F登J删T主S两O出X没P核S弄H搞F哪S也F些K想S我O落H谢H排E注G人H是Q给R去P选P意S号T妈F中P
常G
幕R|碎H|了B
干I||呢F
平M|安E D了G局F|我S
年J|了F轻U回C好H的Q没F货H底F|没F好G多E单N家J还F在F的R真G买Q写U人D过E我Q十U来J这P打T时O候E
幸M|好R运D
幻M|想U
广B
庄M|的U J|单T
庆F
床B| D了E
序I
库D
应N|急S O酬F|买U写V
底N| P单D了C是T买R|不S买U你F我I
店H||不H呢F
废O| Z话A单U
度M| H
康E
延Q
建M|议U
开J|心E了Q过V张F玩O完Q得F门E眼G错U什I它G我F|我J的S看E再R一E好D说T定Q么J会E不H笑O真F个P写Q人F买P点F要D睡H叫G是O张I行F都G什F你J发K开K想U上H告G
弃S|了R
弄M|错S一C丢E了U|别Q个H
式O| S|下S这T
弗X|要Y
弟M| J|了P的U你Q我R来E才V忙E
张N|写T了G的T我S|了R写Q阿T不Q要Q算R
弹S
强G|也U|你R
归N|你Q老V
当P|真X没W我X时U单T了E冇S成V|没Y发R就T到S这W是P看R见Q个R吧T
录O|过W错E N入I|下G了O
彩M|头E金E|就V的T
影M| E
待S|定T我U|再S
很G| I多R久I|人S
得J|对S真D上R要F很K少D别X行S我K下T改U唔T过G劲D钱Q起K吗T太I留S丑G头F出G早H老F给H嘞E收H|没U了R嘛U么U先U我P买S吗P不O点F疼E上D哈G再Q对U别R改U中G的G快J就O来O子I好I你I过R问S多E等S要P起Q看Q错R
微I|信I|转G了Q
德F
心K| J慌T疼R思V态E发T买E吧G跳D写J情O意E|了P好J不O没U发W撤U的Q买J事F错G下P有C底R重E钱R
必M|中G须E|上G
忍M|住U
忘I|记G删T J|我K过R哈E买Q的P谢G上J忘E今G昨R吃J钱I写P来F等R单J
忙I|不E吗D J吧F了J你J死E啥G|忙D的D要G上E呢F行F
快I|写A点B G递H乐I啲B封F到H|写H了H到F上G下G不H吧F哈D掉W盘G错E
念I||你T
忽Q|略U
态I
怂O|了W
怎N|样U|算T写U的S啊S钱G不H还G报R了K
怕M|了U不O L亏T|买H就D写H不P算S先K错Q上J
思M| P寻R一D|了P不R错T我P
怡G|情G
急J| H着Q死F写T慢H|等V急H来G慢H一H人H录S还P
性G| G
怪I|你E
总K|算D是E共G数K|少D你I
恁K
恋A
恢H|复G
恩E
恭L
息L
恶U|作U|剧S
恼E
悔P|了Y|了Q写F
您J|了E
悬X| S
情I|况T好K|了R下R
惊H| F
惜O|没P|了V
惠M||买U
惨I|了J
惯D
想M| W想X一R到B法T你E家C玩S好P哈W撤U这U中F改U起J我G出G赢D换R不Q退R动G去J上F|这S的H又W再O你S钱R它I别S没J算S气E点K等V说U少V买K先P财H单P一L个N来P怕T下O不J号T上G去G换T开F次G
愁G
意M|见W就T向U了L|不U体J单R再S我Q别R错S的I变W
愚M||乐U快U
感H|冒A|了H不P今G的F
愧C
愿D
慌L|写U
慢I|慢H写C来F N点K着V了I|来F写H急E
慰E| D
懂G|就H|不R懂H
懒M| D得Q
戏M||的W
成N|别W吗U不S|的O再W
我K| J来A了C才T的I也F重Q最V上T问Q这F妈H打I一J就Q在I要J是F至X中C退R得V消V不O挑U好D都G别T考V家I选W没P同P钱R报J追F想L先K下J儿O昨N确K回P加G落E前S睡F换T买L押F攞U盯F早R放S电R拿P肯V谂S点R怂U查S划T邻T账F用F封W顶S信G保R写L看L耍E瞎V撤O垫G呀F改Q搞L怕P手O核R减R倒G定R反T付I喊U请H收R接J出H抄G媳I录J知E车G哈E真I抢D帮J|下Q了O发P问S改W都W别R不N算P重Y跟S等W没P单J是O点H转J先P一O呢R好J掉T次J过O才S老P虑V这O天Q买N期R悔T面I对Q晚R注E报Q公Q年X时R上J还N想O慢E退S些G决T行I忙G前R骂U超U核T梦G啥U门H客F子L进E来O班F昨S他K准P大D思S取S豫W去P回O带H死S差D菜H在O到Q出O乱T咗T能K那O见E同R话O红F得L量S也O朋S居S犹T商T走P查P再O叫F开K瞧S有O睡K动P式T关U封D敢O参U份K哥O令T练W光D口N实P心J跑F整L弟L醒Q哦U知O水I解S消R划T第R跳G笔T陪G微J队D友L干T酒I字P正T工J空E管F怎O楼D主O假R如R性E条Q住P路G莫T么N加J后O拍U恶R妇I说L录H送G留I娃J换N登T神H放J零E已R赖H们K为U它Q唔S聊G冲R
戒M|了U烟D酒D|不R
或V
截O|止E图P个G V|了S别R的R我L没G你R里U
戴J
户M|了E|了Q的S
房F| G子I租G|的G钱G
所J| D谓G|了S
扇E
手M|机L滑S误X写E术H头P套F欠V了P不S酸E|乱V出S字G发P了O用F慢E的N是I别S买H刚I好O换E误V我N按N去S子T今T拿G号G碎G手G等S紧O都F机P要I
才Q|买V算W不Y写S下U要W有K没G睡E冲X行Q看H想F|买U空C要V发E算P数V完G出J的I这I写R先R来F过S电I了N那W钱Q好H手I
扎F
打N|了W的N听W扰H字I完R算P哦V牌I雷G架C住U平E卡C电K球G我F工D车E哈V针D麻G叉S O钱I烊E瞌F样T你E|慢F再V买R话I要W写Q比U就R钱S的Q去J将E子E算T到E这P住V你K了N重V会R电K别Q勾E车G球G单L苗F样S零R折V结T当T人I是H改Q死E见G定Q
托M|梦H|了R
扣K| I了C钱H|没U买R
扫B
扭C|了I
扯M|淡U|呢T
扰H|你D
扶F
批M| V
找J|别X了C G不D|人U写T的S了I钱D下Q
抄P|来X错V的T漏W|你X的P下G
把L|我H它Y钱Q H那U握Q|不V再U了K个W说S给G拿E写F单S收R去Q走J来O那S下S
抓M|紧D
投M|了X D票V
抖M|音X
折M||了H
抠H
抢J|到H|的V包I买S了R
报N|单C过V了S一C价W到E O不S个H|价W你R再R要T个I没I班E上T报U那S
抬V
抱H||晚G
抵B
抹T|了T
押M|了Z O金D两E|不Q别R
抽R|烟F筋E出S了Q到E|了T出S去S
担C|心A|钱G
拆J||了E
拉M|倒V|吧S子H
拍M|板V照J|了E我G照F你I发H给H
拐Q|了T
拒Q
拖K
招B
拜I|的T年J过E|拜G
拟W
拢M| T
拦S|住T
择Y
拼M|一E音F
拿P|去Y给C钱F E掉T手U到G主T出Q|准Z了K意U的N乱Q写R来O机R去Q不U
持C
挂M|起V了D账C|了D账E
指M|的F
按P|错Y的T这H|写E不V了N的P别Q买G算T个K
挑R| X的A一T几U|个V来T
挡C
挣E
挤J|人G
挪T|走S
挺E
捂U
捞D
捡P||了E钱E
换N|一X T了F掉V车D成R别U新I过T手L工H|了E个S手E别R号R下P换S没G等N好G气B不H机J子E再S在T作G
捧D
据N
掂M|量U
掉P| S这X一U吧T|个V了K单N要Q谢V
排M| Q骨F|呢F要H
探W
接L|着A写D孩F单G了T电F他R下F这S一D娃F|子D了S孩D话I接O
推P|荐Q到S|的D了E
掷M||买S
提J|交Y了G前I|买T天F
插D
握O
揭Z
搁R|着U|我T
搏M|一C D|搏H
搞M|一C快D掂C忘E了V定E点E反T错O懂S|了S这R我I下I买R不S点H要J
搬I|家J砖K|了G家E
摆M||了D
摇S
摊M|了D|来H
摔F|了H
摩F
摸J
撑D|了F
撕W|掉S
撞I
撤U| Y回Z单T掉W吧U下U一R|吧V来R下U回O别R报G你S不H谢U写J
播M| E|了G的W
撳W
撸E|串F
操R
擦M|掉V
攒P|着V
攞U||嚟T
支M|持F|宝F你I转K
攰D
收M|到E回Z一A手Y不S这V款F藏X摊B好D工H着F钱C就T了R唔Q下E O据B单L得U返U吗J多U齐G|没D再W了O写S吗H到I收P别S吧H就Q有G话R算O复F等Q你J种S成S去P点J我N码H唔U的L喇P
改Q| T一Z改X了I好V下V到O主S小T成O不I名H签F|下X等Y了G发S点W意T再R这H是D的I别Q号U写J去D吧Q玩S个L先O字G改N吗U车H叫D还F子E
放K|心C假A着V学D工B一V到U弃S P|我S不F一F你I写H这T先R买S时R
效T| Z
救L
教O|教U练F程W学U你S新T|下T怎R么U的P单T我O
敢O|下W V收U买Q看B接V写S|么W收V了R吗T敢J算Q
散M|了U伙U
数M|字T我F一F的P对S钱G|下D一H算E不P定U过G再R好I要U等S清E转F写Q数F单R你F
整M|了V点C一G错R起D两E|了T别S不R整S重U写U你R好H
文L|写E
斗C
料M||不T
斟V|酌V
斤M| E
断M|了G|的P
新J|澳S的K单I发P|这S字G你Q教R
方M|说S|买T打G话G不S
旁M|边G
旅F|游J
无M|视Z爱X效R T误D|写G买Q
日K|先W买R子P嘅V输D写R记F|写W不T买T乐E多D再S到H复I
旧R|单T的R F|出X清G
早J|点A I就R起F餐F下U安H再S早F|了R单T我T就S早F说W好S过R别R想C写O心F那S睡G点E这P来G消P还P道T它G张Q定S
时L|间H再U不H要J下G机V打G|了Q要U买V我R是S再T的I定T多E就N个W没K
旺C|我D F
明O|晚X天P白E儿T|再T的R买S写R给I才S转E见G这T发R来H补E雨G打Q没I吧O结G家I钱H今Q要P我N班J单S试G你N那T账F起K
昏M||了U
易H
星H
春C||了F
昨P|日R儿S|的R了J这U单T买R我I一G写P就T今I喝E天J张U看J打S气F没J钱F球F还D漏S梦H谢E输H是P又L给Q吗O见I赢K那N过N点F算I雨E报T去H开K差G真G在R转J大G欠G饭E下N忘Q号R啥E对G什D睡J做F有I中L跟O空F押T疼G回H赔O听E心G惨Q录R别P赶E停E子Q早H投X太E来L不K生E白H怪H
是M|这S不Q上S下R给R要F别V老K发S有E P那F单T今O问G刚X啥T前V重F真N开F等S打I算O同Q太V它H聊Q存R赢S让R买O输F|写R期V买O给O昨T天P还W单N法T个P真A发K别R人I多Q吧P要N婆H说L了O头T看R啦W己H才P它F下P他T算Q笑F玩L张R等R式T重U定J思S自I意J边K你L啊F注Q复I能G聊P稿U可F价G奖O改T撤R收E拿U我K明R打Q再N车R例S没J漏T板O住E呢G
显K
晒M||单T的P
晕G| I
晚L|上I安D不P吃F有F了P买K又C忘T做G点N再H加J来G投T开J的O我U|的R点E买S再R这S不J到F写O球F啥F就Q见F中H要R张T明R它G班F思F气F我K梦H门H着I转J准T输F过P账F你O找E去F时P意G播I给L算Q家S怪G电F付G了N扰D奖J战T天P是O快F押S子E
晨F
景F
晴L
暂P|缓V不T|不U下T写R别R定S
暖H
暴E|富G
更M|正V
替M|人U|的G了S写E爸E
最N|少Z多W后H高Y低Y好C|买V一K了H打T来R下S发R样G人G单D多O少R咋F再F手G你I
月I|的U了D再S酒H结H|的T给G清G不V你F来J人E
有L|空F没T误W错S写V名U你C变W我F事I个N出V劳E位V吗H问Q收G别F什Q|买U这T写P错V号V么U题V吗R要Q找E一K说K的L押W不L我J先S感E看J单J没P样S怕T都P入V改H意Q吃F人K就O电H无S乱G哈F手E会T茶E开E
朋M||问U写G不Q劝S先Q份S家E下O这I单H在H看P想O了K
服D| K|没G
望N
期M|的R R差D没G免U停U这P有R用O还G赢H别S|的R单U期C下S没E人U这H了K气E再R中K死E别R都Q赔R对T过S得G我L你P差F玩S可D算S
木C
未O|决S定S确U|定V好V唔U写P
末M|再T|车C
本M|来Z期E就G上R|的P没U有V发Q记D给Q买Q不Q写I个S
术F
机K|乱V场F坏J N号F|的R别T不N字E用E卡F来P好L
权Q
李M|写W|吧S是T好F
材M|料E
杠C
条N|是S P为T发G别R条U|的T没V要R了P是S掉R错S准S个S算N
来K|了I再X一J不Q没E着T的L我E打T买H晚J找D问U喝I玩J单H坐F几G|不T别T单H来F嘛U份W的R没U要T个J及O先R就T到G撤T注E了P这L算N定S他R看S收R给Q一R吧G门E今S么O再R多G点F好L吃H写L理T老S
杯J
松H| F
板K|的U写G等F前S娘L再E|吗Q天F别X一G得U写Q的O结T气F打Q哈Q路D要R记P期S下N及Q开H不K在I算R点J没O意O录V就R生I
极C
析V
果N| P没P|写Q买S这S就N一J钱O天S有S
架M|了G|买R
某T
柜M||了G
查M|收B查V过G手P下J|这S别R单T了K机O
标M| D
树E
校E
样O|发T报U买K就C板T式T行S的P单U能T吗Q算U|吗U多Y不V对S单X得V钱G看S来U以S中T可S别S就N错U着T你R吧V没P楚V
核P|实U U对O|再W下R了F的S没E
根H
格N|式T|这Q样S不P
桌I| D|了K的Q不S
档M| W
梦I|到E见I想C话U|的J了O发G到H钱H梦F在D个D中S下O号H别T
梭I
梯H
检I||过F下S了L
棋G
棒C
棚F
楚K|了C|写G买Q下P
楼I|上E下L|在F的H
概U
榜E
模S|板U拟U
横F
欠J|你D的H就T|买S你D一F好G
次N| P就V你G都F买P差G打R的O喝H来I|了I不D单T我F的N点H你H写S错H真D吗R次I这J看T定E发G起G家D悔G酒I对G赔R谢G中K后G请H下T完E年G那F
欢E
欧C
款K| I再U了H|发B写R算T先P不N
歇Q|一N U菜V|期S
歉M| L|晚G
止K| R|单U
正N|确U买U式P了G|发T的U是S
此P|单T
步M|去H
死K| L了I人F|了P买S
毋T|着U买T|写S
母F
每M|人W次F期E个J|都F一P买H注S人S
比Q|方X如T我A|说T了F样T你R
毕C
毛K|病G
气I| K了A死R好J得G预G人J|我G了I买R人H是G死G报F得G气P样C歇X
水G|果D L|少X到J
求M|中A好F|运G下U中D求F
汇F
汉I
汗E
汤L||了K
沙D|发D
没N|定Y说Y钱U事B错D人F赶V空B选X想S啥B给T下R买P确Y到O写Q要W睡H用A谈Y跟S打S喝B别D付W同W批V关G赔V心T出F答X网C中K多D底U忘D带G录V算P凑Q精F真V核V吃K结P退G少F见J叫U完F转U抢G几D回P迟E封L让U赢H电P戴N点R商T进P玩K讲R意H把R感R成T收O劲Q敢G这O上H大F找F醉B|过C买Q完U好R下R上R别S的I饭C错F是C清S吃A写P来G定S看I雨D不O没F我O见E等U死E账T进X说G懂S呢Q楚U天H心P算Q记P同V再O这N意Q也F快C吧I有D少F大B堵S握V急V胆W婆O要O消H车H门E放K工D么I理E今G成R动W在R做H运E量J出Q钱O确R冲W系I起P路P都D人I喝G明S得P还H点I事Q回O新H早G位R转E及R次I干J酒F题J哪G够J张O掉G机G止J小G准N赶F呀Q找G撤R笑E停Q录S你J那R改G去O补I痒C命F望E疼E就L
河C
油F| I了E价G|钱G
沾M||气F
法Q||了W的V
泡L|面B B|呢G
波M| U
泥F
注O| G意B写D|了P出U吧Q
洗I|了D碗E
活F|了H干F
流M|量C D水E
浇C
测S||不U
海B| E
涂M|掉S
消P| U吧U这U|家E的H
涨E|了J|了C
淋G
淡I
清M|楚K醒Q了H掉V空U|买Q我S下S打F哈F再P写J
温E| H
港K| T|了S来G
游G| I泳G|了F
湖H
湿M|了D
溜M|了E的F
滑P
满N|了V满B月K仓T|就T酒H
滴H|滴E
漂M|亮F
漏I|掉B K单D买V了L算S|一S昨U的N等Q啊F
演N|示V
澡G| F了F
澳Q|门Q|我E中D吗S开U
激G
火E| E车D锅K
灯E| C泡F
炉D
炒F||了F
炖D||汤F
点M|头U睡C忘D的R K来H小E错S写Q点D一F给K下S乱E定U再P发E儿D打Q半E别E没G赶H怕T球D就N哈G我Q|得E了P上H买O没Q才T钱F再Y等Q气E发Q止D说T起E不J哈D去S菜D赶F事F这R奖G单H家G玩I过L门I中J款F留P封F看I班F子J出R错H
烊E
烟A| B了H|了H
烤E
烦J| G写F改U再E你K帮H记E|掉S了S出T哈G下P写Q点G
烧E|了D烤J|了H去H
烫E
热G|死D水E|不H
然H|后B不U
煎F
煞E
照H|写C旧D这S给G K片H顾F常F发I|下F我G写I个R了R一S行D
煮D
煲E
熟F
熬E|夜L|了L
爆K
爬G|山E|了H
爱K| E
爷M|爷I
爸K|的D了F|的F要W买G不S我N好H一S了J
爹I
爽B
片M| C了F
版W
牌I|号H友S|来I
牙G| F|了E
牛E
牢I
物K|业J
特K|别H
犯M|了G
犹O|豫P|了G写G
狗I| G
狠D||买G
独M|胆W
猜N|的B F着S|买S
猪F| G
猫I| C踩Y
猴D
率P| X不S|了X买V
王M| H
玩O|玩B笑S一B了R这F手H O而D的P|真F上D把G一C没S话T我Q退T发P认E吗V
现K|金C了R|还T要W吗H
班I|了G车C J呢F没G|你K上G报E定S一I记W我K中E买R
球G|了S I看I|买T看G
理N| S|了L
瓜F|子F
瓶F
甜B|头F
生F|日B意D G效U了J|乐H天K没K的P
用O|的U写Z等A回D找D退D改C管T钱V N你U问H急D记S谢E不V上G流H|写G钱E我H不R老C班G量D号F好G发L打F婆D子E了L回E你I照H
甭U|记U写R
田E
甲D
申S|请T
电G|了J影C话K视I|再U写Q说Q电F里T打E接F在E没I信G去G上I先I
男G
畀M|我K
界F
留Q|给W到U U个P下R住T|钱V个S的T吧S看S交U过U晚S用P了G写S位Q给H
略Y| T
疫F|苗G
疯G|了J
疼H| H
痒H
痛I| G
瘦G|了B
瘾M
登M|机F|过R下J我S一J了I
白M|了E买F|一E钱S
百M||买R
的L|话U钱E N旧V一I都B吧R不Q单O这T别O还R菜G例V才V要G买D那N心E啦U日G写F聊X抵D重V庄U账H下F快D手G命G老P来H意U纸U酒E饭I截R去U红H新G零F字O结I私C哦H对H烟H|别S这H吗O你P条Y当V清G发P要P再R我N看S天H着F写L个Q不N张Q是N赔V没P账S死T用H买L收I单O才T次F录T出R等S气K板F子N撤S就O晚J回G转I完G都I茶H兑R知Y误S认S明G错O关W西X起N新G金I现S报T反V谢G能H运F说O机I很C店H对O钱P扣I问T消Q候H心H图T干G作P旧T快H一L无T会I也K手I呢H
皮K
盐G
监F
盖F
盗W
盘N|就V前I了Q
盯E
直I|没E觉C接K在G|写G了H发I下H你F没F这G
相M|信E亲K
盼D
省R|了V下S点U着Q|的A吧T钱Q给U买K
看N|看X到H得B着P完P再T行U准A N下H了E错R哈S不N你S能R电F要S懂T开H见I过G对R直E情R而Q心T的P热R戏S结F仔G出E淡F|写I了I对T情X气V再N重X机B下I不P的P吗F人R先S奖F看I说Q买P能Q号T你K没L发N么T楚J影G已S得R喜F电K起F子Q掉U而R视G睡I顺D况R吧K也H板R行P懂P条T思U息F撤U到J式R过E回L声E算I赶V闹S播H
真K|好D Q香E的K买J要H难E多F大G该V|不F我V这R
眯E|一F|会G
眼I|睛H了O|错X别R没V
着N|玩S写R先V别U不V呢J给V等T就E了I交U点I明R凉E数G|来G写N了Q我N给I别R点I买I记T奖F就F发J用P子N当S
睇M||先W条S
睛K|不F花I|好G
睡G|了D D好E觉H着L不F醒R得G|着E没D的W才F吗E买F单H好J儿F
瞅R|瞅V S
瞎P|写V按T买B扯U发T说R|的Q别S
瞓B
瞧V|瞧T S
知M||写T要U好G我G发T今O
矩K| H
短G
石G
码K| J也W|要R了J买T定S期F
砍M|价D
研M|究T|了B
砖G
破H
砸G
硬G||不K
确M|认R定H|再V写U一U吗W了G先R下N我S
碎D|了G
碗H
碰Q|了R
磕E
磨M| W
示W|范W R|下V
礼I|拜R|的V
祖H
祝E|你I|财I
神K| C
票J
祷D
福B|了E
离L
私K
秋F
种M|写R买G R的T|吗U法J收O么Q不R算P
租M| J
积E
称H
稍K|等G
税E
稳I|了A住E吗U|点E
稻C|子F
稿O| R
空O|调A着V气T来H发F|写A天I来G死F没H
穿H
突R
窗M|口T
站F|了F
章G
笋F
笑M|我I了C的Q呢U|我J了G别S上F买I
笔M| R误T记S
第L|一L|次C行U个N你F要U写S了S单C不R算R
等P|我W下E他Y等U P你C开E着B了F老Q车D她U通T一J电F雨H不G有U回R公H消S好F|再R重X奖C改T你I定R呢B确R转F饭E决T还F补V问V完R车D讲U认P接D买Q家T打O话R好R新W吃H说Q账R点S这N儿O准V信S灯D去H看Q上L没R板T过J对T开I楚T头S直F结I请H回Q核P齐U给K知Q量S金Q出Q付G批U落T一L月U通O料T婆N清O息T门E期T停J想N能T着G终R封F交I就I才Q商R同R到K们V钟I拍S选R等H梯G号P机H找H
筋G| E
答T|复V应O
签H|字U了E D|不X
简F
算O|了W Q啦X多E数Q账H上D好J你F今S这T球W错K算Q是E少F话F下K不J|要S一D没T再R别U你F了J我J上H少K次T账F多I说H吧I有F来G吗T期S遍T给H下J大H他Q个O啦S这J转H就S
管J| T这T它T钱E|这E修G
箱F||了E
篮G
米E||了F
类X
粉H
粘U|贴P|了T
粥C
粮M|食E
精M|神H
糊N|了H|的U发U不S
糖C
糟Q|糕T|了T
系O|咪U咁F|咁T写U
素F
紧K|张E写E Q发H的H|来F
累D|死F着F|不Q
緊I
纠S|结Q
红H|包G色D的E|发D一E
约P| R
纪I
纯W
纸M||不T
线G|了J K
练P|习Z手U练T|的Q
组O| I
细J|点G I|点F
终J|于F的R|了F
绍D
经O|写V买R下S报S常T转I|别R买S写Q你T来U
结K|婚G账G了J果Q J的U清N|单T说S日G吗S不T天G买J
给M| D的B我L别U你L钱I写U个O过U了K买T阿U他O力E|的R看P带E那V你U不R他U考V老Q打F别H钱H对U话T准S参V写O底D买J单P这Q留I发H意T边S是R弟S人Q玩U信Q没R见U送F走V红I零F复U定R少S几S己N开F算P花G范S价R强R着H取E说I就O整I分W行I自U包I娘F样S出R完R假F讲T时V瞧Q
绝M|子F|别W
统M|计X|去S的W
继J|续G|买H
续M| D买G
绿B
缓T|缓T U一S
编M|的W辑T
缘G|分E
缩X
缺M||来F
网L|太T F不F了H|慢D卡T不G到P
罢W|了U S
罩B
羊D
群N|里P|的S你G吵F有U着U在S都S
翻M|身D倍R翻V|翻I
老K|板J家A公P样B人D单X是J李R天F规F早W朋D了D不E表I张P哥G|不Q别V撤W收R没R写O先T的L买L唔W报S多G家H吗P在I老C才S上O昨Q见E客D注G个L清H输G饭I掉V改R玩P选D还P有E前Q吃F那R停Y跑E班H退P娘J矩F叫Q得L用S睡I你O好J完Q道H日E给O忙G肯V记K换S爱B嘅C及R财J梦G许S来N赏E顾H他Q认G么N消R早J院G听J中R
考L|上C虑P试H得E|下Q了I没F中S得F你Q样F虑V
而M|已T
耍M|哈D|的V
耐C
耳G
耶D
聊H| E了B天P聊U|的V买T
职B
联M||你E
聚B|会F D
肉K
肖S|也U|好D
肚D|子F
肯M|定J U收U
肿C
胃B
胆M| T
背G
胎A||了F
胖F|了D
胡M|子D|的V
能N|买Z下U改W赊X接W退U写O撤T看F欠U会U少I帮H要O|能T少W不R就O先U买O多T了J个F改T样T要U换U单V话P一G等R再S接T消S算P钱S退S
脑M|子R|的V
脚A| F
脱M| P
脸L| H了T
脾E|气E
腰C| G|了E不I
腻F
腿J||了E
自M|动X别V|记V的J发U来U着T留P不Q写R选E出S报S看P了P找U
臭C
至M|多Y少T|买T来T打S写R下Q是R
舍P||了R
舒G|服J
舞F| F
舟F
航G|班G|了J
船G
节G
花J|眼R钱R呗H I了K|了P清E
苗G
若X|是U|买S
苦E|了F
苹E|果F
茶H| C叶E店K|好E了K
草P|稿Y
荐P|的H V
药I| G
莫P|写R忙X打V记U买V忘E下T|了G写Q错D忘F老S气H莫P他Q
莲D
菜G|钱H都I K|来E吃E买W老E了J到E
菩H
萨H
落M|下E单H雨H咗V笔Q|了D钱E
蒙D
虎C
虑P| Y|了E下R
蚊F|子F
蛇D
蛋I|糕G
蛮D
螺E|丝G
血H| G
行M|不R吗W就S卡I嘛S|再R买U不O等Q
街E| G|了F
衣D|服F
补K|发Y上L L|单K了F点F
表L||的S
被H|子F盗W老O骂F扣G|了Q劝V骂F不N收U
装F
裙G
裤G|子G|了E
西J||我P
要L|了X是W改U不Q P的G开B漏B换R中D去G买J打F写I等U一R撤T忘C我P退S发H命H来G系W玩C再E封F想R笑G啦V么T搬E加P取R得K喝F有U动T补S录S呢T吗U睡G早H收I客G喇S迟F紧L帮S|了F不U买S下T错A打T等V一R来T改W过S算P要K多T行H退X这N话T掉I看S定U别I回L押U写K今U晚T价U报B期S发L是J漏D加O个O老P去O喝F得P消S吧Q意T心G减U停T晴U半V进R号U样S奖R后L找R还P同R么Q开O几Q事F划T吃G啦F张K快I
覅W
覆M||先U
见H|了I我F怪E面G没E|了I给E不V先T上G一G
观Y|音C
规M|矩K则W|不T
视O|频I里S|了C的Q
觉N| A得U不T了I会H|不Q行R样S对S呢U写O吗Q
解M|一T|下X
触S| T
言I
譬T
计M|合S|计T这V你B
认L| S一Q了E识I怂S要G这S|下N再T的I
讨M|个F论T
让M|你T W我L老P|问U的H看V下R想U打U你R好D算U先S再K给G手I儿F机F拿H
议P| P|了G
记M|得F过Z了V下D P着F录O买V一J哦S好O别S写F牢D完G清G先U哈S|上G没S了O我J是R有T一R别P过T单H买R啊I吗R去R里V不N回I字F用U玩U名F的O号S遍T帮H在U到S笔D
讲M|要T O笑N信D讲S究F过S|买W的W我W个R玩T用E再S啫V
许O|买W
论P|文B
设O
证K
识K
诉M|你V我K|不R
诊D
试M|发X下T没E打W算T的V试K写R K机T过E|别U了E气B机X下P发U不O能R的P买F写O看G过G就G记U钱S期E
诗E
诚D
话N|就T里V算B P唔U费C写R来S|再U别T了O接G当S过U唔S算Q清G
询V
该I|中B买S下W|了F下T得D该P
语M|音N|别V
误Q|触W发S R会R
说N|话D Q了F我G你C一E的Q说W不O别S今S着V过V买J谢F吧U他O声G换T呢T没H再R行O改T|再U别T要Q等V写H行T的O谢C退U才R呢U上F个L晚E不N消U就J说G家D少T中H已T一P买N好R而T动S信Q几S下O可S是N也F取T号S了L能K样T又L吉D停S
请K|你D客G勿W F问R教R写C退S忽R帮K|饭B对G个F下Q否W略Q
读D
课H||了D例T
谁M|的X买Y写T傻U要U把F发T信U|的T不D这T单U要V傻V没I还R到G买Q
谂R|下V谂T
调M| L一T整U|下Q一T
谈M| V|写S
谓G| F
谢H|了A J你E啦F龙T|哈C谢H次F上H龙T不S啦F
谱P|吗U不T
豆B
象M| D
豫O| T了F|写F
買Q| W
财G| E神F了P运G|财I你K就T了L
败M| V
账I|再U了I L用V没G结F清G号I就V你G哈F吧D|不R买S算E我K一H结E的S才U清H点H这U注G发I没H了K扣F单Q底E好F晚E下N错G写N
货F||了F
贪J|心D
贴M|了D错S|的Q
贵M|了O|了R要T
费M|事W又F|买V了K交H的F
贼E
资P|料R金V还G|不U下S起T你H再U吧T一K
赊H|就T|吗U
赌R|了V U|起W输D不S
赔P|多R得H|少T多X单U我P写F不O再S了J的S下U
赖N|账F D
赚E|不F了F|钱I
赛C
赞F| F
赢H| E的D了P点G一F回G|才X就R你H次G家E少U再S玩D留D扣H写S着D
走J|不D起A开E L势P了K一F错Q佢T|了K开E步G路E一F回H
赶M|不U紧I到V得O在C唔T着P|上T得S堵U单O发F车J嘛U就V的C吗U点V么S一T时W收S路S在V太T不O电V班S快H手V截V写J你J吧G
起K|算C结F打D了U这P都G那T飞E步V买J|么X多O不R没H吧T好F下E买K单K
趁I||买F
超M|过R限V了T市D额U支V时Q|写U下U就T来T是T
越J||越J不T
趟N
跌B
跑I| D步D路Q|了P的E天F这O
跟N|你I了V我N着P|说L好H起F跟U买I对U了L样J下P发Q别P份S气U婆P友Q老Q问H上Q走F个Q不L抢G期H重O玩J
路J|过H回F O|了L你F先P不F心G
跳M|舞C过Y J
踢M|平G|了G
踩M|点E
蹭D
身I|体F|好I点I
躺G|着F
车H| J呢F被E牌D|的Q了L走D好E再U字D还C回H别S
转M| B你E了F账F发S不R来S错T好D的N|别U的Q再T吗V你K人V天T不Q去I上D一I字V才T转F写O下G注F没O发D到G备G是R给P他T收H心G等U家S先P点H哈H
轮P||了D我J
软M| F
轻L|时V E
辈D
辑T
输L|了G就E光R赢G给E不U得I怕S O错S惨K|算B当D就G没E单T老F认D裤F今S明G要G玩I发V也H
辛I|苦J
辞M|职D
辣A
边M|个W一G写R|要U人R写V一H的H这T不I我N
迁E
过O|了S的P来G过X年K点W O时U一Q去H节G买S瘾R几Q打S啊X我Q你Q完S先S两R写S数D会P下I再R|再S一I不R的S好G错C单R就S去F间S发I次S问I没J过I着Q记S先O吧R手T
运F|气H H|吧F
近H||了J样G没H
返P|工A|买T喇E
还L|在S没O有G能S收C差T赶R F你F是K接B要J记G想D|改W好Q想T问W定Q算P这F别R你G等S班D了Q没P个J选T完P买J下K呢H留T它C单J加V一R虑W收E看Q封F不O记H开F量P注C家L商Q钱O吗K头Q信G换S多F来L能R再J少G急S那K明Q快H有L跟S上J才O期P子I撤R手V面F报P组E凑P吃K起F里I说O几J批S止E应U住K
这M|条Z单R张Z个O种X些J次F期J样Q几F天B笔V不U注V边F回E会P一I是K两F料V组R口E手E就F收S场F事S|吗W对X了Q不R写I是R昨Z得S别S再F免Z复X掉S你P中R赶Y问V已S上Q及S废U明T板V发N收R消U也D有O子R大T给O取T赔W他S能K经Q人O吧O着R晚J么P放Q要J行Q成V整S样T定K想T至U式S题R钱Q撤Q换R黄W等T嘛U错H超U呀W结R做T可R点L弟R无T稳I手L另F啥S重O录R什V参T差S期I年J关S第H来O懂S格R客F咋Q群W回P戏V啊Q删S停O吃S注S空O赢S又G以P今H心H婆E机G庄T省R留P当S谱N几Q哪V归R作P莫T边S哈R觉H试T弃V忙H冷H工H输R去K到L打L拉R必F例S周TsQ少N准J认R花U保N事O感G号L低U合S考Q
进M|来E|哦U去U
远D
连M|发W
迟M|到J啲U了P
迷M|糊S|的S
迹I| E
追G|一E
退S|掉Y了Q休A回U单V R我T款V一R烧H伍G钱P给R群F|吧X了J的F报F天E回E再P给U账H谢T单N
送I|了E过G|不U来H
选Q|的A U一Y不U哪R选S错S择U|个T了K你U
透E| H
逑U
递G| E|到H去G错E
途F
逗M|你X|呢Q
通M|知R E写R|你U我C
逛G
速L| F
逸G| H
遍N|就V|的V
道J| F这S|不Q了Q要U玩G
遛D|弯E
那N|单S天S张U注W就E边Q条Q是T期P么J再F钱R我K|了Q的Q是T去U写Q真C先P省S个K取U发R看I错S在F消V没O那U号H有Q不O说R钱Q条S死G就O算Q出Q要O抹R回T中R过N车G定R
邪C
邻J||了R吵D也T
郁I
部M||掉S
都I|来K是L说H V行U发E拿Q看H要K在O有G好G|我H要V中F用E不I心F这E上I光E开K算R掉T成F
配Q
酒H| B了D店G驾F|了J开H好E的Q喝G
酬F
酸J| C菜H
醉K
醒M|再T|了Q不V的R再T说S错S
里M|了F写V给H买P扣G坐F的O忙G有L|买S来I水E单R呢F别T客E再S没R点G错R不O对S行E你O着J死K起H多G哈T电J
重O|了Z来Z复S发X新O要D I算V打V报R|写V一N不S下P过T了L给V是G来T人F报T张U算Q你O
量M|一T Q|了C再U下T的D
金J|额Q|改S再S我S了I你F买P来G就P手W着F先N上H
针D
钉E
钓F|鱼E|去H
钟L||了E
钢D
钥F|匙F
钱L|还T再S收D退U在C已E才T就S啊W要S够E也E留U晚I给J得U明H呢S先I写S花P你E放I不Q别Q马F过E刚H少G等I了K下P告G玩Q省O发E被Q|写T你F买Q就S子U留X不Q转G一G再R要H才W定Q里F出D上G单R存T事C吗J应U说G钱J我O经G年U的L会E给K撤V哈J小D加Y消W人F还P先O儿E账P放F取S饭S拿Q心G让I没O下O孩R诉F药T了L结H话R过K在G回L付G住T底G快G欠D光R喇F急U声G找H手S好L凑Q省P补G
钻E
铁F| F
银M||卡I转F
错Q|了T过A I人V号Y咗Y单Y吧W不C名D咯U哦E误U钱F发U的Q就H期S金S数T群R一S路E|重T我I了P就D改T下T这J等S哈I吧F的L发U删U给S哦D额S单N班J方S出R心H莫O子P骂C再T
锦E
镜I| H
长I| F|了Q的T
门M|口D的Q牌H了Q|我E关E写T钱G没R期U
闪M||腰H
问P|问W U一Z下U的Z题F这Z清Q好G候F为F哈V了H就F能T你P|再X写C价X这S了E好E少V么I说H先U多W是J能T还G的K就E要K什G哈D公T行U吧G中T为H上G收K一K点H哪F楚Q句S大G个N
闲C| D着F倾H
间M|了P到F|要V
闷J| E
闹L|钟B|的X玩N
队H| F
防K
阳F|台E|了G
阵M| W
阿L||写T讲S也Q买Q了P要H肯S
陀D
陈M|那S
降M|温G一T|了H
限P
院G| E
除S|非Z了U
陪M|跑H
隆F
随M|你V缘H|买F写T打W一R问S了F发U指F记W
隔L||买P群V的K店S
难G|得E选U了D受F|定T死E
雄D
雨C|天H了I停H没G L|没F好L点H来I去L
雪B|了E
零M|钱F头B R|不D用E你H了L
雷D
雹F
雾A
霉C| H
霸H
靓E|仔G
静S
非M|要E|买F不H
靠G|你E它H不U|了J不V吗U己F
面K|那R是G的K这G重S有S发Q报T K|我E了P抹S些J条T错T掉R算Q都F人C写L吧R再P吃C这I
鞋E| E
音J| F了D不F|听D别S了Q是S
页C
顶N|多Z天V来S|买U少U多T是S写T最P
顺M|便F利F延U|了U来F报I
须E
顾L
顿M|饭E
预R|算H报G测S|不I了S
领L|奖W导K|的U
频M||的U
颗E
题L||我F
额P|够F不P度T|一S了P下Q转E说V
风J|大D吹D|再V不T大S
飞K|机F|了H
食D|咗H堂I
餐H| H
饭H| K了B吃F钱F还D|没J了L你L
饮G|茶I
饺E|子G
饼M| C
饿D| G死H
馋V
首C
香M| A了D|不S好B来D的G开T
马H
驾H|照E
骂M|人D
骑E
骗M||的U
骨C
高K|兴E考E手T铁F|了J
鬼O|才U
鱼B| G|了F
鲜F
鲤E
鸡G
鸭F
鸽R
麻J|烦K将J|出X你H再F帮H哈F上H先T别T我Q掉T写J退T删U
黄M|了N
黑I| F
鼠C
齐H|了B|写S
龙H|哥T`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|别给我删了|不撤单|不退单|老婆点头了|多了退我|香港顶住|撤了岗|别写错了|别记错了|别报错了|别写多了|别打错了|别搞错了|别下错了|金额别写错|金额写对|我再买|再买|再写|再下|还买|只要|也买|统统买|重点买|猛打|停收|确认|等一下|我想再买|仲想买|有人说不好 我偏买|只管写|不动了|不补了|他买|你看下|省吃俭用|没赶上公交|被交警拦了|有点晚了|要是天天周末|撤销处分|作废的发票|收了吗|不买多了|收了吧|群里不要刷屏|下周期末考|婆娘在骂|输了不玩了|等下再说话|这群不让发链接|手慢无|脑子不好使|我不是故意的|跑得了和尚跑不了庙|不得了|是是是|不上不下|不敢当|不可思议|不要慌|不要怂|不要挤|不止一次了|没胆量|换个姿势|别传出去|不要写串行了|可以写了|打了个盹|平平淡淡才是真|找你老婆拿了收条|手套没摘 戳不准|再吗|晚按|good night|晒的萝卜干你要不要|下次再扯|最终版 写|真系要买㗎 唔系讲笑|昨晚想破头才定下来|消遣消遣|各买|金额|彩种|金额是|计划下|这一期再写|这几个我研究过|肉太贵买不起|下车了|昨天要是买了就发了|退票手续费真贵|脑子一热买了张机票|说不买又买了|还是没戒掉|没敢买多|别手抖写错了|抓阄抓到的|供完财神才敢买|改行做农民算了|不添了够了|拒绝内耗先买再说|不测试了正式下单|莽一波|nbcs 反正我信|不玩大的|别给我弄错了|别理他们我自己买|下注了|这个不错买了|昨天的教训记住了|发誓这是最后一次|吸收昨天的教训|早知道昨天也买|想买就买不纠结|把昨天输的记忆删掉|绝不撤单|还是决定买了|试试这个旺不旺买了|现在买来得及吗|来不来得及写|还收不收|多少钱|要多少钱|这样多少钱|这样写|选好了|网上看的|当天的|等下还要再买|这单要|初心不改|回本就不玩了|中这单就退出江湖|耍耍而已|别人都不买 我买|预算有限|有舍才有得|唔好同我老公讲|不要骗我哦|唔該晒|唔該幫我寫低|轉數快過咗|已经transfer了|休息间隙发的|这波不亏|老婆查手机 我晚点删|不要给我发截图|昨日手气勿灵|号码期|引用|日期|要先付钱吗|普通话不标准|只写|封盘了没|别写错了|勿要急|别写错了|这钱先挂着|歇着呢|稿子黄了重写|坚决打'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '隔壁老王买|都在买|书上写着|买不起|贵了点|不值|赢了钱|赢了|输了|中了|没中|还缺一个|还在补充|今晚休息一期|合伙的跑了|多了一个|翻一番|加点|加一点|加多一点|停|等一等|不好说|好纠结|有点虚|有点慌|怕输|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|没什么信心|心虚|有点贵|难取舍|给我五分钟|新澳还是老澳|险些下|上次 没中|你家赔率变没变|我想把金额调低|我想调低|我下车了|不趟这浑水|没胆子|心虚了|怯场了|我爸会来报|我妈会打给你|今晚什么好|今晚啥好|写几注好|没头绪|没方向|怪怪的|好像漏了|弄混了|分不清了|看不清楚|换套号|全改了|猜一个|吹牛呢|看老婆脸色|别给我写上|少买一点|不是我的单|不是我的|别跟我买|先过个目|先给你过目|再算一下|再联系|行不行老板|对吧老板|对的吧|麻烦核对|没帮你写|你写清楚点|金额没写吧|别跟我|落过啦|啷个买|好多钱|覅|换号|撤|退|废了|写错行|算错总数|应该少一点|不|别|错|等|删|改|不包括最后一个|多的退我|记录一下|收够了|晚了一步|晚了两分钟|封了|封盘啦|刚封盘|刚封|盘封了|截止了|只写鸡|只要这个平特|排队等位|先走流程|钱不够等发工资|眼皮一直跳不敢买|标记一下|压一压|想买这些|初选的|给指条路|帮我估估|你认为呢|听你安排|听老板的|怎么办好|要不要试试|加不加|改不改|这样写就好|说明书|八字还没一撇呢|合伙的还没表态|语音听不清 可能记错了|出门踩到狗屎 晦气 取消|错啦|说好的事又黄了|最近抓得严 停几天|我列个表自己比较比较|选太多了 老婆说砍|贪多嚼不烂 我筛一筛|不药了|别些了|bu yao le|bie xie|别xie了|吃了安眠药发的 别信|头先报咗喇|加错微信了 你是谁|这是我跟他吵架的证据|帮我配一配|自动纠错改了我的内容|字吞了几个|截图没截全|构思中|闺蜜不让我买 说我傻|中不中嘞 恁说|八成会变|第度买咗喇|属相犯太岁 这期避一避|真心话大冒险 见谅|用后面的代替|说起耍的|莫信我的 我喝多哒|侬帮我拣好伐|刚体检完 医生说戒赌 听话|女儿拿我手机学数数|孩子的识字卡片内容|真不好意思老是变来变去|拜托帮我拦下来|刚才手快了|别写我名下|昨天输惨了 今天不来了|不是很有信心|写的时候叫我一声|我猜会开这个|一共多少钱能中|写多了|一百还是两百|同上|跟上次一样|输了多少|赔钱给我|结果呢|我哥买的|我朋友买的|还是|或|不包括|少|屁股坐到手机了|别给我记啊|小孙子玩手机点出去了|醉话|把零打多了|账上有了|头先报咗啦|戒赌从今天开始|别认真|工作群的东西串过来了|下夜班眼花写错|范文|是我家小祖宗按的|家庭会议没通过|今天当看客|跟老婆掰扯呢结果未知|金盆洗手了|你那早有一份|楼下小卖部收了|找小周去|请转小周|封盘了没报上|打牌输了罚我发的|考考你|没兴趣了|饮大咗乱讲|平板没退登孩子发的|熊孩子干的|奇葩单子欣赏|神单欣赏|晒单|往期单据|破产了退出江湖|房东催租撤单|老婆否决了|老婆投反对票|恕不奉陪|另请高明|押后|手速过快导致的事故|请直接丢垃圾桶|帮我儿子补数学出的题|照搬教程的|师傅让撤的|刚发出去就想抽自己|以为你是阿辉|我家那口子直摇头|酒醒了 那都是胡话|中午吃饭时报过啦|泡汤了|财政部长不批|扔垃圾桶吧|当垃圾丢了|厕所门上看到的 哈哈|保安大叔念叨的 听个乐|个仔玩我部机|仲要执|仲揀紧|同班兄弟倾紧|有冇帮我写到|写啊啦|按呢写着无|庙口听来的|按起耍的|记起没得嘛|算球|茶馆头听到的|没合计明白呢|给我整上没啊|早都整完了|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了 谢谢|加购物车 没付款那种|先进购物车|码住慢慢看|小红书看来的 真假|网友晒的 酸了|网友晒的 我酸了|回忆杀|昨晚的我 离谱吧|隔壁车队已经上了|上过车了|欠款太多 结清才给登|结清旧账才给登|昨晚开出来的赢家 恭喜|不下单就聊聊|改期了|是我的单吗|差老婆点头|写出来让你检查的|单转老李|收吗老板|今天戒了|我自己写好了|接吗|在哪买|在哪下|看不懂|这单输得好惨|劳驾退了|求解释|表情包上的字|老头子问昨天中了没|酒话 酒话|给我删了|红字冲掉|冒想好|买肉的老太太说的|老伴一票否决了|外卖小哥让我帮问|朋友说稳赚 我不信|发差哩 系发分赖子个|舊單嚟㗎|wrong chat咯|ctrl z|退款 打扰了|上次偷偷买的 翻到了|财务说不行|能不能写 痛快点说|病友发我解闷的|说相声的段子里的|运营发的 不是我本人|姐妹说好合买的 她跑了|拖码写上|买波色|头数也来|买五行|平码也写上|正特也要|平特也要|买大小|买单双|包尾也来|换|问|想|未|勿|剔|除|减|没|莫|甭|假|悔|慢|暂|待|消|试|帮退一下|去了吧|不计入|范本|搞错|记错|算错|早上买|没那么多本钱|冇要|算咯|只要赢了|看天气|我老王也要|我弟也要|对半分|平摊|一起分|号开奖|喝多了|吗|么|香刚|没问题吗|两人|各人|老公一人|窜群了|吹个牛|意淫一下|做梦呢|我爸骂我|不看好|梦都是反的|没灵感|过|晾着吧|别管我|以后别找我|来不起|隔篱屋嘅|万一下雨|要是加班|听人劝吃饱饭|手痒|手机不在我身边|拿啥买|五毛钱都没了|一毛钱都没了|穷得叮当响|玩不动了|信了才怪|不追了|今晚缺席|今晚请假|没戏|没意思|不想动钱|不想再输|不想输了|输麻了|回本就不玩|血亏|玄乎|脑子一热|头脑发热|凑字数的|见款下单|卡冻结了|余额不足|付不了|一条就够|老婆查手机|查我手机|查岗了|被抓到了|露馅了|打断我的腿|我妈骂死我|肠子都悔青了|动不得|再望望|输清光|输到贴地|惊咗|我妈平时|楼下大爷平时次次押|我哪天发达了就|中了彩票就打|钱包瘪了|最近没钱|微信没钱了|余额没了|穷|穷啊|月底吃土|月光了|钱紧|打水漂了可惜|等于扔钱|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|老婆没收了我的钱|关门了 路上太堵|帮我还给我吧|你归零了|给我注销了|你拿走|休想我买|想得美|门都没有|没门|没门儿|没戏了|不奉陪|不掺和|算卵了|这期休息|告辞|跑路了|闪了|我闪|心凉了|死心了|没兴趣|冇兴趣|没兴致|冇心机|forget it|out|i am out|不可|不得|不弄|不搞|白忙活|没影的事|下一位|工资要省着点'
