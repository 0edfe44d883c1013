// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` K|等Q今I在G老K买I昨O就H忘T小J再I退R帮I要Q写J转Q假U你N别K跟H我L天H改Q撤Q漏U待V中P取R删S顶T已R测X太T哪R前P如Q练Y怕Q一K趁B单I想O白U来J把R超T能Q教S请J阿J食A安B也G少O照G换N出J只Q哈K做R原W减R除S试Q孩I样X暂R过O骗V玩H抢C祝F马H喝R谁P刚L误R串X让Q迟V希E确E外K整I那K忙I总H搁U饭E和F去P香Q若V牛B当P零H哦C后N路I牙E扯W火I得R电H重O没N知A腰E停P手O拉T梦R对J踩E听O吹U热I然D赚E推V纸X晓A图H限U补F纯V拜I合J特F划S费U咋SsY追E守H作P旧R咪W怎P困H坐G结K糟W抹U期E落K有N剩J妈T木E油E备P这N行K半P资V未S脑R主F讲S贵T见T爬F留P注G接I存O累H分H硬B替J登F字L赶K心N账I拍J举V点R很F给L第K美F借I剔U收L烦H倘S亏T身D纠R速B沾E俺K她K干E三S示S代E懒U爱H菜G便T悔W撕T清N休S冲H奖G涂U妥B步D选T至S关P兄K仅S都K靓G其I以J省P越I调S每J人J搞K龙G才H弃U理J苦F放P相H脚F晚O容T大K扣D流S格P绿F情C佛F呃R定K交K喜F免K订F候U啊G截K砍P话I打L懂E赌I算N慢P挑S突W终H命F值S物F幻T冰G各K黄P喂E挂P或T哇E犹P报J缓R啥R遛G覅U鱼I您K罢T为T许C雨H赢O搏DnO祖D吗U占U银H畀D凉Q吉F兑Q甭N运O按K口S地K服JpP贼G仔B彩I被O申S付P佢T走K汗D嘿H共F菩F拼J鬼V庆G回L穷Q冇O摸E料T扫G激J剁S金N蹭E意R屏L灵R勿N文I头N嗨E二S灯H缩T闺P戴F求O复L辛J鸡G非K肖F搭H站H更T稍K款Q灰G血O米G客L散Q左U抖Y年J最KaI海G高J好L起K博H导G绝J莫N键F可N体K肯F类R闭F传Q怂T断R朋K梭E隔N嘴O段J刹T游I吓Q端C归V成I问N
aM|sV
eM|lW|了E
nQ|oZ
oM||不P
pO|aV W|sR
qB
vH
yI
㗎Q| P喇V
一L|单E起E人W期S天H份R把G直H半P回E下L会P杯C遍Q身D手D点O年E条P路F注Q搏G声J时U共I分N圈G组J改S群S早O没S放S切G宿G夜G|就Q先W说U再Q了P等Q儿F别R的K一I去U单Q算I这O不O吗G下O我O打P昨V吃D想R它F分U午D删W没P结E钱P眼C完G行Q好P停I划T押W也D报E数J要N份Q买L么G零T掉T雨Q真S定J重S张I漏H找H饭G转K拜G清G时I顺E老K通K财H你O帮Q
万M|莫U一R|就T买R他T下U呢D别S打P
丈M|人N
三L|注B缺D家U天I|了H的J
上M| J好D限Z班F个T期O回S面Q次N周S不H吧D半I吗S去S么V转G那U有Q吃C我G一P堵C这I课F别E就G报Q线F的R礼S封F抄S全H下O|的P买S打V单R写R差B重V上I谢C心C次G多H是Q月P到Q你K呢F定U错F气F复V忘S堵W拜U别Q条U先H事D张S得I真K路T有Q输G喜G着R算J学G记Q奖K收P发K都I听F老K例S吧I喝H什E用F完E它E才P帮P少I头G抵G水J香J行H报Q请E转J退O厕G走D现S忙G录R说J悔F车N场H还J他K
下N|期Z班C面D了R不U次S先X过S单J雨K回V要U是F昨W对Q的O棋E雪F楼C去G账D转G给I数D行T买T还I发S打U说U线F车S别Q价R啫P写S你S|再R吧U期R别Q先R定T这R雨E写O不O没N买P转E在U算Q你P单I对V子I月Q都I还N谢E吃R面E那T来N路H发I停G才S上Q是O带H快G条R取G准L等R确Q前T老K复S几I退T雪G额T菜G给J查S找H小D投T就O想T信H话J
不O|买Y对V要R是T错A下T收V中G多C来W写T算T改A跟V会G怕A Q说D管A撤A同X准R理A住C给R一S变A玩S接V够Q赌U用K作T见E及P干V好O取B退C整U让Q赖D清O差D听A停B聊D放G参W凑V碰W到I服E完D掉B必U报U稳V耍U确P进X后E识G定R上O沾W热E了N讲C欠F入U开O肯O容G换J得O太Q点V打N犹D能N等E拖C回H睡H在P划Q怪F舍E重E成P踏Q心E贪E安W妥V宜S批T方L想N忘G反D散G看S问G起O通G动K|要R了P这Q买R就I问E字B错G回D看E下R算S多H数V定S个P话E给Q笑A先R喝E又D今R忘E再H吧I悔A漏B消F上I人H它B取R去R复C以V收T呢T报U直G撤T是J思L改H啦S扰D找J早C路B也T别I用F晚I紧D能H酒F全V着I熬D认H昨E价E家I机F超R夜F账Q戒C电H怪I大I录X中H注V走F自H么N点P刚J少J试C气K登T管R快G怕G赶C花C音H息E还P划S实R闹R明H辣H不L吗H易F减J咯U雨G婆I板Q网A照H差H睡K转H换J烟F说H条P担G命G楚Q催F脸G心K己J样K怎H头J见D查Q误G事J新P哭C次J地B哒U外E偷G诉E单L出K急H房E告E与Q倒J洗F黑G继G记P弃G啊N眼E娃E随P乐E财E得O到K请I做H劲P疼G敢U的L热R及K幕E额R年G碗F学F干E邪F句S测D吵F名L信K
与E
丑C| G
且T
世D
业E| G
东N
丝J
丢M|了I人F
两M|组A单G注D份T个P句F|人E打C要Q来G写U选R不Q给I时F
个M|吗W最Y样X要V先U点T是P怎T都G心C能T L图D的V价R位W就T数T至U零T电F字F好O也E中U手E一D开H来P错T比P意S你R别P格Q收E已P人L我I记T彩P换T叉R梦D啊T删S算U顶Q大L赔S封T|算W写Q多Q等S好S买I再S是S要Q得Q不P么X重R掉S个L出U意T头I你O行N情B吧Q下O记U对V报H还G去R让S录T呢T及R见R奖E哦V没J押W觉H子N别J式S法P一L梦F定Q废U上J超T我O边Q话J价U问R底P留P方R笑Q挑S份F认T莫R赶L来O选S以S真L跟I低R
中K|就C了L没S奖K一H L吗R我I|少W单V你J这T我I写T次F了K大I的I有U喝G打P买N多Q请H别J分F没P说S赔R呢F叫E吃L看T收F先H算G回H好H包J还J中P玩F退F今S下S能Q家H休H手J气H群G续I去H抵G哈C戒G也P份F车F都L机I红H花G土F醒D声D
串T|了U
为M|准V|不V这H就K
主K|意U播P|了Q的Q单T不T写G买P
举O|例T个R|子S
久B|没F了F|了F中I
么M|买V算V晚B写T大T热G么D看U下U赔S个Q好I冷E早E|没I吗H说U要I算T法R是F么B行R买K我O能G收R天E候C着R
义E
之L|前O|过V我T那U
乌H
乎M||了U
乐M
九H
也M|不P买S给E许U一R别H认E打D在G照U来P行Q|买G要V样Y了H份T玩G下F我G个K着C注H点Q一K信G你H多H吃F气I热E
习K|惯D|了F
乡H
书I||的K
买M|了S过Z点B O的K不P个B码A吗S它F着B房F啦V啊T马B车E定E我Q没O什K好R这L买D少F包H上F|吗U点F算U行T单E去I中S看T给T是T好Q再T你P下R鞋E动V得K票G成U悔G别Q玩F份V现U问I多L车E心E说R没N家Q冇W划S收S输T要Q那Q注H少P几H次E怕T啦S嘛V气R果I钱R水G傻U耍H粉S记R发K掉R话T够I子I在N才R会R定R翻U后I
乱T|发U打W点U按Q跳W G写T买E戳T讲U|的Q一R
了L|再T N撤X就I好D吧R个G啊D才R半F你G没O乱V要H退T下G刚C去E开D取W在F新D写K大H老H几S上H喊D来J请L打K也G回E的P删S走G十G字E我K头H还I嘛U买L吗N高G腰H呢F水G是R点I封E真H找E气E钱N发P跟G哈K换H赶F条E昨H红H|别V要T等T不P再T着F重S单Q上H是S没Q字I退S撤Q班D信G算P掉T大G晚H写O来K事D点H心H天J想I客E买N子K中F包I了O删W家F好J走F醒E年G谢R发L果E接G车I安E里D样J哈I停S加T号R兴F昨W几I时D账F喝H以D洗H空I工D肉D午E整U吃J聊E哭E今P押U打N服H月E遍P才L划S认I敢S又F开R衣G花G声L过Q看J死G麻F可E酒H早Q哥I完Q人O免T冲S松G锅G交E份I觉G球E啊P活I忍T清N啥S全O先K差E队H结G减V火K意J倒J便G斤F门H正H圈I决S们F进S小K片I情G房D定O茶J一L留J菜G直F吗H乐H板L存G话L用I成S管Q宿H对L下N息G支H财F跑E够G像J请R题G莫L休H
争M|气F
事J|就E的F L都S干G|单G了R心F中S点E要S
二L|选S|一T
于G| F|了G
亏M|你H不T
五L
些M| K人T
交M|警D|买S
亮H| C
亲F| J|的G
人M|买R一T家T下T多D J打U吗A都R退W跟T这T押U品C写Q发S好F哋T老G生F没L还O挤F就L帮U|我J了Q好E买O是S没S气F单O他W点C看U再V的O写N回S价T改T哈Q作S着R让S吧O消U注R押T分U天J悔U这O嘅T酒I都F个K骗V张R钱J谢S
什M||就E不T
仅T|供R
今K|天K年E期H|不T了R单B的H点F个H中E再I人Q写J得G早H气J停V班I都R看S买L算U大I这I运E睡H会E一O起U手S店F先O玩R它D事F翻C免V赌X开O喝H报E样G天Q赢R旺G老F收P高H地G追D唔T就L么N没O去L门H生K什Q战V吧S冷D特H实F跟S错G
介H|绍E意G
从N|前T本T不F|扣D上S子Q
仔K|细E D|点H
他N|写S回T自V喝T要K下P没N也I的N|不R这V买Q个U单Z问S先R再R就T来T话V要K了P多T报Q跟R改T钱O的O份Q才V我J说O
付G| C宝F过D了G不S|了I写T算S你F转J不O的R少E先P别J
以L|下F后Q这T不T前Q上H为U|买Y吗S为V准U的T个E了G都E再R老R发S一I这G天U
们J| C的G买T|不V买G个F
仲M|未T|唔T
件M|衣G|了K发S
价R| P钱Q了I不S又H|谈T错V别S下G
任M
份P| P吧T
企M| E
伍F
伐S
休M|了E E息I|好F
众U|号R
伙M|人R|了R不S买T的F
会M|不Z再S买W转F给J用H儿I改R赖E下G开Q议K|会T了H的H买U钱B吗V去D不T发N账G定Q说V雨F悔E我P及U奖F别Q上Q还R错T微H路E么H消D子G吧J有G看G
伞D| D
伤C|了H
伯F
估P
位N||了J
住M| S了G|不T报T
佑B| E
体J|好I
余K|额I的R|扣F
佛M|系F
作Q|业G废S数S罢T剧S G|我I
你L|看T J了H那E好A说P吃G觉V确S钱C家J帮S写P不F多B这J收S先Q忙D留I懂C记Q定R真C核T发G一J就H的J意U在I是L准S敢W也E慢J人F信T算I回J参Q话V太E给P赔D随V几E呢T老H带H同U吧H朋H替U手G接T睡G答R转E电J瞧T儿I拿T没P肯S|买S好I算S不J钱F没J写O过P定S饭E别O真F大F慢H选T这O忘E班D单S字B他S还G接V错J给O就P了L一K个O主V心G息I以T完D记P谱C出Q样P快F合U老Q收O包F觉U烟G酒I实E忙I都F里J生F落U对K气I多O先Q楚R几O行K休G财K便S报R子P啦Q眼T道D菜E拿G睡F经T吗L回P修I打O很F门G呢R近F啥C小E再O妈F杯G特E上N那J瘦G急J哦R款E已S价S喜G莫S句L傻F懂I人J谢I录Q么O友G哪J够E挑S跟S啊O昨O音G苦E跑G娃G发N条I消J死G醒D
佢S| P
使N|写U帮U|我U
例R|子Z
供M|参R|考R
侬K|好D|写J要S买S了S
便L|宜R发S说S玩E帮H|写T就V几K不S个K
保M|佑C底Y留U险D重G|一E
信K| Q你D转H号G心T谁R得F用K一F它G|你K我T回F有C一J差H中F才N里D去F
修H| H好G改W|好E
俺K|不S来F没Q也D|说T了R不T来H打V要S问T上G写V
倍U| Y儿E
倒M|霉F吧P了R垃E|圾E不U
倘S|若S
候M|一G选U
借H|到V钱E|钱T还E的E到T
值M|班E|买U
假O|了A使Y如Q设T期B单U|买V了F下R就Q别Q这P打S天R钱N
偏M||信T
做M|饭D个U不U人F|的I都G好I梦L子P
停P|一T S水B不C车G电J了Q手U买T|来G别S的E停Q一F期S家F下H单P上E先Q买H
健B
偷G|发D
傅M|说S
催D|你E I|了H
傻M|子R
像M|这W|了Q样T写S个Q
儿K|子J再R|得J了O要R写R没R再R大C别R我Q看T乱R考L的O这Q高E说H上Q个P
元H
兄M|弟I|的G
充M|电D|电G了I
先O|别Z不Z停Z问Z看Y R等Z写E放W留Y发E算Z这D买G报K把F空W欠G去I来C忙D帮I下F赊B莫T上D占U搁T垫E压T给J收G存Q告V开E吃E甭T谢D睡G缓U讲W核T扣R试T落T|了F算U要W不U上F价W说G动V下Q落Y的G好T记Q着N单J急S定U样D个H楚U写N没V看P放U起U想U多I清X给K少P去K聊H听W等R确S慌T里R报Q买Q诉U收Q车T笔S开H吧I录Q消U对T眼T再K打P到J些F交S赔R管T为F期S试V安G天O进G这K敬G行H拜E一O登T虑T额V呢G吗G认W
光M|了Q|不U着F买R
免M|了Z写Y G买T|免T啦R
兑U|了R
兜M|里T
全L|家F网W Q靠F是F|的G掉V单E重U这E一H打R
公J|上V说I交K的F昨R司F众S|了I的F要Q再R在F先P他Q报R我K别Q号R才T打Q
六M| W
共I||多K
关M|机D照H了T公E
兴M| D
其J|中V他G|不V要W了D一U个T
具H
养M||了G
内K|存B|满F
冇M| F钱R讲U事D写U赶U话T得J|过R上T钱T做F到R
再P|定Z看Z说S下U写Q想W决W不C来I打I确S讲U等V聊B核T见E转D告Q议W考T买P补D过G加H帮I挑V发O谈T也S报R落S战H琢S问N选U通R喝I|下R定T吧W个G了G就E你P遍U看T想T对U认S吃C两G诉Q注D的K等S说U虑U中K回L组G急U老F多I些G班F哈P号W婆I面J话I量T账G您T磨S准R问T知R门G重U错E选S他R也G以F
冒M|了C好F险W|没G
写N|了X P吧C过U上I不T法Z完E的Q给X漏C低B重T到R没V啊U得I之T反V错L好J单G咯U我K少E咗R喇U点U快J等Q作L呀T对H哈R先R哪V字E行S住I今G下G再Q|没W了Q下H这G重U单F算T字G哦D吗O写O半U得S不R买S家W玩V等V样Q告I我O封D条D细E的O心C份U好O图E哈J发H有P改S前Q回D啥U次T号T完G要P打G㗎T期Q还P手F诉K给K业L瞧Q未T才P多Q定Q听S说R掉Q在P懂T名K来Q管T着Q么R人P他Q
军D
农C
冬E
冰E
冲M|动V L冲G|了N
决S|赛F T|了C
况T| T
冷F| E静X不E|想H
冻M|死D结U
准M|了D O信S买V时D话T|个V买Q下P了J出D
减R|肥A点U一U半V掉S|个T
凑M|的C够T个C合C齐Q|写U齐X了P再T人T
几N|号F块V多Q倍S个L折V点K乎T|了H再T好Q行U要X啊H的O吗U个R凑G中I过H
出L|门G来P去P嚟W院G的K粮F入R这W事R|买R再S个U啊F要U才Q号F看R单P没G旧T
分K| R开E析U了E你G|不V没U写F你G发G再U了O
切J
划O|掉W了V算S|吧Q这S
则H
刚I|从E到E那V下I才K醒F看J回G出D加H睡F充F把E刚N写S上H学G忙E|完K过Q了Q一H车C的Q到J家B写U算U信F工E出K报P班J机I就V吧T我R来J那O这J好J又T样S睡H忙E地G电G没O架G数S发K想R
初R|步V|再S不G
删Q| W掉P一S|个U好D别P片C吧S买F
利H| R息D
别N|写W忘C漏A记V家X管V笑A下S理U收X入Y接V帮Y重U嫌G录U算T不A买S信V走C人O登T报U睡G动T落J等G关E介G乱B太D个Y处R听U怕D当Q碰V少C交U忙V封C跑G告H停D错I看K老G取C劝B把F R说E急R整R问K喝G声E拖E改E客G放D打P犹G见F吵G照U催J开F担H|错A了J的Q上U就A这Q单R漏A进V太A真Q哈E账U气F买O打V忘B去S人D记R好G少E个P弃A不I你K婆G路E意F门D混B一I玩B笑C手H算T班F消D睡E诉G都H庄S输E图I到E问T开C心H钱K盘C老I回H过J撤E为I丢C发O改F多H它V看J走E哥E定Q雨G遍P他N交T穷F见F里H差D给H什J家G重S下O再J着K夜H水F掉G得J报R机K豫C学G吗S啥F呢Q当F利H样I
到J|家D了J没D半G的S明V回H点F头C J底I再T不E吗G你K手P吐E时O发S腿G钱P|再Z吗B期V天T的S写P夜H定W先P软E家P人F算S钱D候U别R声L都E发R才Q单S打S还T机V来R头G谢G不O开G过R复G去R送T是P有K子I在J认R确R面S收R
制R|错T|了W
刷H
刹U|车T
刺F
刻D
前O|晚Y天S的R我T就R先Q任E老T|我V买W是X下X打W个F吗V写P行I上F单P了O要Q条P张U后P没I的N开G忘S转H过O话T
剔W|出R
剧G
剩I|的G多J|的H用G少G
剪P|头H了Q|发H头F
力E|气F
劝P|住S|买H别S点H
办K| S法I
功J
加J|的C倍T了U上G你C点T急F|的J单H点T买V等R再T说R一P
务I
动M||买P单T
助M|手U
努F
劲I| Q
劳J| F
势M| R
勾V|掉T销U
勿S|写U买U要Q|了U落T
包M| H空W烟H再U|波W单R买P
化B
北E
匙D
区J
医I|院F
十F||了G
千J||莫T哦U
午K|好F G写T|了R
半M|夜C R天E就V场F截U|月F没O半P的I别S才F
单N|先Y撤U退W你Q取R子Q重U啦F中S别Q的I位G已T来E身C车C写F了O有T怎U还R没Q免S不K看F买G等S谁P昨Q L开S啊R勿S输U差U能Q可S|要X了R钱V我I别P没P消T么V吗O先T买V错V天H这G那X看G掉T价V上L算H等R发L过J今E人N接T吃O问R翻U慢H的K定P昨S确R有S得Q去P李S苦D成S回P停H认Q新U
卖M||买U再R
南C
博E|一H
占U|个S
卡K|点D死I N|复V
卦P| U了T
卷B
卸G
厂L|里H
历M|了X史X
厉G|害H
压M|着W|了I别U手W
厕M|所L|发C
原P|本W来K|买U打S不Q
厨F||了H
去K|掉Z年V了I的V接F别W吃R钓H看D哪E就H拿F旅H打H忙E澳D睡G找F|你G玩B写Q别T买V再R一O人F了L孩I鱼F等U儿F钱G算S游H澡F还F行F发H舞H的Q下N单O吗R去G它H时D
参V|考Z
又H|来A没F涨C是E发X不O堵F被D要F买E加D|了L来E我L车E中K敢S价F不R意T钱G想T班H主T个G
叉U| T
及M|不X么W就V嘛T吗Q没U|话S别T下S
友M|问T D来G劝T想S写J回S|的Q单I下R问T他Q好E来P了P手S再T给S要O机T点D不R没Q
双M|份U
反Q|了S|不S了R写F中S
发M|错Z财C的Q过U我F给Q出R话W工G送R烧J个F单D一O红J票A晚D岔T着T重U先I型G群H|的V了P这U遍X次S子W别O错V算R包K对S才T要J单H两T理R当S下J没O撤R写J样V旧T老S见G是J出H玩T等P份H来J看O开H账R今G慢C发L结F圈F唔U回R钱G工L
叔J| B
取N|消Q|了H吧T家E会E钱E下S吗T
受M| F累G
变M|卦X|意S
口M|气F水E嗨T罩E令U饭G一T误S|又F
古U
另M|外G一S|个T再H的T
只K|是Z算U买I下R要Q留P|一X这C面Z的W问W第V前X了Q个Q聊V两U单I打R半U下R没S份S试S
叫L|我L你R H|你I信T别Q的I买P就G去I一U
可K|能Q不P|吗Q买Q等S我H了L这U改U的G换T要O别T就T以R下P欠W消T
台K|风H词Y|了G
叶C||了G
号L|啊F了J来G发D|对V要X写U发T定U再T改R反U别R好K等R下K出J
司K
叽D
吃H|了F过B撑G肉E得S不P J土S点E啥G席G药G|没H吗H有E呢D面E不O嘛E一G消T
各M|一T写S位I|份V一R人S
合L|适W同D|人W就R合W买G多E再T少E
吉H| F
吊E
同M|一Y意P时B D学G事L行W|了I买K要H单Q打I再R份R就Q都Q下H问T说P给U写L不O中S
名H| C额T|写P
后P|天S再R面O一L|要W了P写R发S不P来K定U买P的Q想R先Q没N天E吧I准T
吐H| H
向M|你F
吓N|死G|的U
吗P| P这S老Q|板R了J别S再T
吧M|不R哈F老S N|哈F
听N|听Y我T到G就V见G P你L人S一S他J错U得G说H|先Z不R再V一E说O了J点G老Q吗I算T清H真R没H上G中G话F好Q少K别P到G讲S字J打K
吵H|死C I得F|了J我F
吹O| Y的U
呀K| J|错T
呃S|你T
告N||你S我I不P写Q
呒V
呗E
员L
呢N|张W J别T单U啲C|手D真Q别S唔S买R是U日T
周N|的W买V|再V的Q单S
味A
呵D
呷A
呼B
命F||不U
咁M|多A样T写S买U|得V
咋Q| T个R|呢F不I写O
和O||重U时G复U
咗N|佢Y S成D喇T㗎U|唔Y好R买X我H啦G
咧S
咨U|询T
咩M| T
咪O|咁V|我S
咬G
咯M||不V
咱G
咳F|嗽G
咸E
哄M|娃F
哇E
哈M|哈H J呢E|哈F买U不Q
哋U
响L
哎M|呀K|了T错T发U
哑G|了I
哟H| I
哥L| G也U的H都V帮G哥I|别T好E要Q不I
哦L
哪O|个V F天Q里L|就X钱V发V打P了P好O写T的P个Q
哭E| D了G|了U
唉M||了V
唔S|要Z买Z该C啱V落W好Q算V使J玩W系Q收S写U制U搞T|买X唔T了U喇S落V咗D录V好V住P思I要S呢S意I我K写J啦O啊Q话T
唬V||的U
唱A||了G
商R|量R家G|再R了D下Q
啊M| K|了S写T
啥M|时G J意U|候H的G
啦K| L|唔R
啰G|嗦F
啱P| S唔R|啱R
啲M|先R
喂E
善G
喊M|我L你V|写T饭I
喘M||气G
喜G|欢D L气H事E
喝G|酒H了F茶K口G G多P一H水H|的U杯E水F了P发S酒K就H茶H清F先I点H呢G
喷C
喽F| G
嗓F||了H哑G
嗦G
嗰S|张X
嗽G
嘅T
嘎J|嘎F
嘞J
嘴M|里D
嘿G| G嘿H
噢M| D
器M||了F
嚟I
四M| C
回M|家B个A P老E来L事W去O的O再S本H一F你P话Q图F|再V下F别S定V一J了J单T转F不O钱H当V行J我K好H买O吧S饭G点H话K家G开E手J吗G没L到I确S
园G
困K| D死E
图K|个D发F给K片G|我G的F乐G看G来E写T了P底E
圆F
圈M| E
土Q|地H|公H
在J|家F吗A I忙E来Y不K吃E想S别Q考T还Q上J打Q开I医H跳F前F|买S下T班E的S过S别S呢I场F在G定W车L账R虑S门G吗I口F么T院H再U会H队G单O说I一H家K偷G球H起U行P赶P要P娃I结U豫R空D敢T
地J|方O里F公H铁J址E|了Q来I上G
场M||写Q
址F
坏H|了B
坐F| C
坑M| R
型F
垫D|着H
埋K
城D
堆M|人R
堵K|的U车O|了F的X
填S|的T
墨E
壁M|群T的H|要F
壮D
声K|张G点G
壳M|子U|的U
处M|理R|了V
备P|份U忘X注G用V选U下S|的Q了K
复P|了U制P J盘W你T发U活F|了R别N
外G|卖G E再H|一E大F来F了J
多L|少Q个B了L K打T写R谢H人R一I转D余W发V是T说E年F下S买I钱Q久K亏F给I点T关G|一T再O要S退F你I不J先Q点Q好P注W用I小E适P能V减V意H写Q合O次J家H谢F问R当D思F买Q零S照I起S呢Q都R样V那H感F转I补E
夜I| B|了Q你E得F来G发S
够I|就R P|写V买U我E算U
大K|前U家O雨G J概U神Y哥I吉D胆C姨R吗V早D小U|一G买U这V还T打S没R是W帮G都N看P头E样O了K家G
天K|天D的P没J Q买S不P换C见B了G来F补B喝E最Q打Q给I写P回D早F去G放J别U说F漏R欠I转I上J忘O意F跟S要K冷I结F也I热I停R都G听F降H报R走H吧T已T运H|了L家D下R去F吃A吗S雨D空E事H热F单P今G你J钱K打P地D假D什B再S的N班H大G得J忙C死E睡H写O球C才U几E生H号R我K没J赔T样H疼F啥G多H手F菜C啊F天L账J水F眼G资E两F出K转K路E老F谢G这O牌E一K儿G茶H重I舒H是L见G少J预G赶E吧Q惨Q学D将F码E发Q掉F对I查P试C中K听H运P停T金G命E着J喜H觉I押T张P太I鱼H该F报J跑G复O信G工G客Q
太M|阳C吵F|写S我J定U要T好H这R点R过C再S说T
夫G
失M|眠E败P
头L|发A给D了L一G疼G像E晕I大D不S见D|了I算T的R买I收T钱H写S次E出H没O能E吧F下H
夸D|你F
夹I
奇M|迹E
奖K|金J没F的P|买Y了F我G再S就U都G单W睡G打V的P写S着G说T这R账F心H里G
套I| G
女I| F|的F玩Y了H
奶I|茶C
她L|不U买G|不R要I了R
好J|了H像T运A久D几B再R写T热C看G消D在V险D吃D有H不S好G落T彩F吗I没Q冷E累G些S老I奇R心H吧E玩G呀E比U钱F多N困G攰G的L听F人F意L回H|打G板C再R你P了P思K我J来K息D声C给H头E算C记E才F中H下R住O样S别R年D钱O等Q写O得H要H不K上H个P过I刚H转I今E这S还I行J电S人P婆R就G好N见J情H车G能E事Q图G少S慢E点Q
如P|果T X说V下D何Q这R|就O打W买T天T钱R样T一F你E了J定T下V写S有I没R老T多Q发S个H班U还Q
妆G
妇M||了R我I让S
妈L|买F F呀E的G|你T了Q退T给S不R
妥M|了F
妹M|也R|要R
姐J| H好E|打F
姑F
姨M| C|不S
娃H| G|的W写P
娘K|不U家F J|我E准S
娶E
婆M|要G不P的H了D问H唔W回E再Q买G来Q O就G一T|不U买J撤X再W说H这H收S回R等P算T班I道F得P退U别P多H天H个J批S看C管H中T报R日I一O是L
婚F|了F J
婶C| D
媳M||了Q让U我I
嫁G
嫂J| E|好D
嫌F|少G弃H
嫑V
子J|好A乱R真E来F先T收E在G呢I帮E也U多I出E考K又F教G都K睡K选F挑G|买R完G不N单S就S上I当R这Q也F吃D吗J钱I消V家E一L点K想S多D有N莫U等R别P我K生G学P要P来L先Q撤W啦I样Q了N又G考I喜H
字L|慢G K别G都H错T|好B得G点D写H谅D别J看I你H笑F慢H
存R|档U满F银V|吧R行S
孙J|子I|乱R
季H
学K|了C会E费I不D J|的T了K交E来I写U买Q
孩M|子K|的S发Q买S了K不L放H要G手P写J在C会D
它J|了H|买D
守B
安J| L逸G心G慰F
完K|了H就S再N这I呢U我G孩H|再Q定U决S一D就E写U个G发U饭D了L报G诉T吃G声E别R想Q睡G退S工F期Q
定M| V了C打U要H中C呢R的F稿V吧U|再Z你T了I下U先R不J就C要S中E上G告P诉Q等Q吗T
宜Q|点T|买S
宝G
实M| O|下S
审S
客I|气A人K服F|没W问S别P的K话S消Q
宵I
家L| L买U写U都T好D人G一E说S娃I孩F下S门G吗F不I|不O都C写S来J饭F再U收T事T你K回V上G在H的O晚G别Q一F量S单P打R没Q看S吗H中U又G得I着E口S大D孩E起E才P去G先R吃P票S
容R|我W易G
宿F|舍J H
寄M||了D
密A|码E
富I| D
寒I
对N|吗Z不R O完T劲Q过J别U面G伐V好R着F就E对K的K门S吧R|起C对P不R单T先S好E数E用V晚G我P没J说F吗P个E中H了J就K一I改S要R你J的O等I
寻Q||寻V嘅S
导K
封L|顶Z信F|就T不T前I快E写Q下T算R吗H
将E
小K|了E钱D时I玩D费F孩N意G周R声G单E|的R写R了Q一H这R候F不R你T没J怡F思G大G到S开I错S个S
少M|了I打V赔U下S说E喝F合Q人P少D吃F一R再U好T不J年F买N|了I一Q定S没G先S号V个R转F适S等U说Q点P意F我L呢S打T这J着S单I起R问R弃H
尘I
就K|这A别U好P取W算R当T是J它B下S发F买P撤T想I来G写N天T要H完C问S睡I中I一G到E信E咁E给I行K收H我E|这H个I今B它I点F问U要S你I些H了L样G买O看S别R么I的J注F说S单I下N去O多I着S信E在P心F不N想H定I倒W开F两H张R手K就N是R写N现Q发S口F会G重Q啦R欢K退U几I
尺E
尾M|数X
局B| H
居K
屋G|里I|了G
屏M||乱W了J
山C| G
岁H
岔V|了T
岸G
崽F
工I| E作I整F人E了G|这R就W不R一E再U发F还G吧T起S工E结D有D你H
差K|一L F点L钱G了L|忘D买T过D写S中F没Q上J打S这S赶I睡F钱F想O就N撞F婆O错K
己M|记V看W留P的G选E发U去R|买T了P报S的J着T点I
已O| S下T写T付G录U|记W买T我S单S上U报V下P转J发Q看D盘U的R
巴F
市E||了E
帅C
师L||了I算C说S一G
希M|望F|输G
带F|的D了G你F伞H我E|你F
帮M|我O写C手F看T|记C写G买D下I的I点C了T对U报C看T上H改T查U吗D问P定W撤W掉S录H你T删T注H没O谢E再H家T不Q出W整G换S也F消T取T两P搞D检R退R落F妈D打J弄F加E追H错S选Q人I核S号T排D说U垫G事G我Q中S给S想R到S登I过P
常G
幕M||了D的T
干J||呢D
平M|安C E了F|买T我V下S
年J|了F回B的R没F轻S货G好G|好D的S过E就U没E这P我P买S单O它G次F
幸M|亏V运F好P|没S
广D|告H
庆G
床B|了E E
库D
应O|酬G|买U写R
底M| Q买U单D了E要V|不S买U你I写T
店H|里K|不H门G了Q呢F
废P| Z话A
度M| H
延S
建M|议X
开J|心E啥E过W了O张H得E几F会N什G错T门D眼G玩N多J盘L完N单H开G|的R我H一E看D么H再T好F会F啊F说S什D买Q写N点E睡H真F号D笑P不H你J都F个P是O叫G张H没Q那G这N手E车J
弃T|了S
弄M|一C错R丢F了V|个G
式Q||样S这S
弗W|要W
弟M| H|的V你R了O我P来D
张M|写U是S的T你R了F|了R写R阿T不S的N钱R没P这R要R我J
弯I
弹U
强I| H
归N|老T
当P|真W没V我V时T单T年F了C冇S I|没Z就T发R这U到R吧S看T定S单U有N下T
录N|过U O啊U不U|回E
彩M|头F的S H|就V
影M| E
待S|定U|再Q
很F| K多S|人S
得J|很K真D要F上Q别W行S对T少B过F劲B我K下S起K唔T钱P给H事E嘞E呢R老F丑I|嘛V没V了R买R么Q我Q上E哈F疼C吗P不P点F别R再R好H的I先V你J起S去R等S来P子H中G退R笑G改T慢I看R儿H人I
微I|信H|了Q转G我O
德G
心K| I慌V思S写K态E买E疼R意D发V跳E了P|不P了P好K撤X没T发W有D买K一I钱R的Q错H
必M|中G须E
忍M|住W
忘I|记I删W|我K买R过T哈F忘E谢G来F昨S写P改T钱I上J吃H今G
忙I|吗D不E J死F你G吧E|忙E的C上F行F呢G要G
快H|写A点C H递G封G到G删X撤U了U|写J了G要F盘G下F到G上H哈H掉U机H回R吧I
念H|日J|你R
忽P|略U
怀M|疑G
态K
怂M|了W|不I
怎O|样U|算W的Q写R赔R没H钱G还F发Q办T啊S不G看Q
怕M|了V你G啥F不O L什D|就D买J先I写H错Q别P
思M| Q一D|了R错T不Q晚F要R下I
怡F|情F
急K| G着R死G写T|慢H等S急G来G别T
性F| F
怪H|你F
总K|是E数K算F|一I
恁K
恋A
恢H|复I
恩E
息K||写R
恶V|作T|剧T
恼D
悔P|了Z|了Q写F
您I|了E
悬W| S
情J|况U P好K|了R
惊I| G
惜M||了X
惨G|了K
惯C
想M| W想X到A一R法R玩T家B好O你E撤T改U哈V这S去F退P出I赢F我G不Q换R动H疯G写Q回F吃F|这R的G又U别S你R就E再N上H它G个N单O怕R想P气D钱P没J点J说S等T算S少U下Q楚S疯H着R
愉G|快G
意L|见V就T向W N买R再T|不S晚F别S算U单Q买P撤R再R手G么H又N天F错T
感G|冒A|了K不P撤S今F
愧C
愿C
慌M| J写Q
慢I|写C慢G来G P着V了J|来G急F写I
慰D| E
懂F|就H的H|不T
懒M| E
戏M||的U了F
成M|别T了N不R吗T个F|的P不U等R再T写R
我L| J了D来A这E才U重R的J也F上W最V问R就P一J打J是F要K在J妈I退R至Y下J查R家I钱R不O挑T好E都G怕S追E改R封V划V写L考U同P选T得T确I别S垫H报J早T先K中I昨O核S换T落E加I肯S消U信H赢G睡G顶V前S如P没N收Q表T保R知C反S想L谂S定T瞎V看L电Q怂V账G发O录J吃J耍E儿O做D盯F邻U抢G弟L放S算N去L负E点S为J翻T该T估U用F拿P出J回N听O手O觉F|了N下P改Y问R发O都V没O别R过P等V跟S不N才T单I算Q重W点I已X我L带F买N想O注F退S老P转J面G好K班F是N天P话O一O这O掉U时Q昨R行K去P先Q对P核T期Q年V菜H呢Q悔T啥U上L虑U报P次I慢E叫C前U睡I忙F再O差F消T进F死T来O各V晚Q心I骂T包G敢P豫U走Q经Q超T在O么P朋S公P到O客D份K也O准N红F同Q思R主P以F生G犹U说K钱N陪G迁W能L水I后Q请N得L遍H留G取S高Q练V跑D出O落I乱T量S饭O如S封E门F大H商S戒H果Q种H娃I爱E队E干T看L笔T讲K些H参U醒Q第S换P式R假S住R聊F友L拍V确K加J管G回N谋U查P瞧S见E付K条R奖P间T率U正R送G势S为Q轻R拿N她O空F划S卡E事N决R关U车O性F录H哦T账K儿K工I唔S他J解R有P满H酒H结Q非H梦G播H午R路G楼F闹Q新N零F口O动P
戒M|了U烟E酒E赌T|掉F不Q
或W
截M|图R止G V|了S的S我J别U里V没G
户M||了R
房F| G子H租J|钱H
所I| D
手M|滑R写D术H误V头P套E欠U酸F|乱U发Q字E出S别S写O用F是J慢F要J去R机Q了N的N都F充H紧P误T样H换C我O在U号D老K买H打L手I单L好N碎H这L刚J烫F
才R|买T写S不Y算U下U要W有L发I冲W睡F一T没I|买T空C写R发E过T要T来E算R完F的K电I不K我R那T吧Q开G手K是I数R饭C样R号E这I现R钱Q
扎E
打N|了W听Y的O算Q扰G牌I字I住V哦W球G完P雷E架E卡B平E哈U错P车F针E我F叉T烊E O麻I工E几R钱G|慢E买S话H钱R到G就Q比W去K写Q了O的P子F你L再U算U要X是H这Q别Q将E折T苗F车F好J他T重U勾D球G得O改P错S样S叉S住W零S
托J||了T买G
扣K|了D H|买S不S
扫A
扭B
扯M|的U淡U
扰G|你E
扶G
批M| U|了L
找K|别V了B H不F零E|写U人U了I到F的S钱D下P
抄N|来U的U错T漏V|的P你U一U
把L|我G钱Q I它X握Q那S|再V不V个V给G写G了K去Q说V拿F收P下S换S吧U单Q
抓M|紧C
投M|了X D
抖M|了U E
折M||了G
抠F
抢J|到D|了Q买R的R发S包I
报M|单A过W了S一D价W到E O不R废S|价U个J再S你Q单J班F没H写I买P报T别P上T
抬T
抱I||晚F
抵B
抹V|了U掉T|了R
押M|了Z O金D|别S不R
抽P|烟F筋G了R返T出U|了S
担D|心C|钱E
拆J||了I
拉M|倒U|吧S的E
拍M|照J板V|了C我D照G你G
拐Q|了V
拒R
拖J
招B
拜H|的T|拜F来T
拟X
拢M| T
拦T
择Z
拼J|一F音G
拿O|去X掉S给D主S E不N到F钱H手S出Q|准V意X了J不Q乱S机R的O来P别Q去R先R写Q单R再T
持C
挂M|起U账C了E我G|了C
按P|错Z的V这G|写E的Q不V了N算S买G
挑T|的A X一R|个V
挣E
挤I|人G
挪V
挺D
捂S|着U
捞D
捡P|到H|了F钱F
换O|一Z了F S成R车D掉Y我E灯F新I过T个I几U别S手K不R|了E个Q手E号S下R不H再R机L气E换R没F别R是F运E在U花G作D还J写P定S子F
捧E||场H
据N
掂I|量T
掉Q| S这V吧S一V的S|个T了I单P
排M|骨F S|呢E到G买I
探W
接M|着A写E孩D单H了T P下E这T娃F一D吗Q电E哦U|子C了T孩D话G买H来H
推P|荐P|的C了E吗U买V
掷M||买S
提I|交Z了G前I|天F买S
插D
握P
揭W
搁R|着T
搏M| D一D
搞M|一D快E点E了V定D掂E忘F错N反S的S O|了S不S我G点H这T下G买S
搬I|家I|了H
摆M||了C
摊M|了C P
摔E|了I
摩E
摸K
撑C|了H
撒F
撕W|掉R
撤T| W回X掉T单U吧W下U一R的T|吧W来R下V看T不H的R你R回N报E别Q当V写I
播M| E|的V了G
撳V
撸E|串E
操Q|作T
擦M|掉V
攒P|着X
攞U||出U嚟S
支M|持H|宝F
攰D
收M|到E回Z手X这X不R一A款F摊B藏X了R下D据A着E钱C就T唔Q好D得W返U O工I单K完E多S车G|没F再V写S了P收Q吗G种V吧F别R到H算P就Q复F先O去O成R是F唔S有H报R等O
改P| V一Y改Y了H好U成R主T小T不H下T名F期S|下Y等Y了G意S点W是C发U去E写K再R这J吧Q别R吗T叫E改P号V开F的J玩U子H额U打G
放K|心B假A着V学D一U弃S工A到U这U桌E O|上I我R别S你F假F写H了J一G买S
效U| X
敏C
教P|程W教T学W新S练E一S|下V么V单T怎S我P的O人T
敢N|下V V买R收U看D写V|了R敢I么U收W吗U
散L|了T伙T
敬M| H
数M|字T我F一F钱E的P对S|下D算D好H定T再T一J不R过F写R等S别J转G要T数F清D
敲M|定T门E
整M|了W一H点D两E起D|了T不T别S没U一F写U重S你R
文M|写E化E
斗E
料M| N
斟U|酌T
斤M| D
断M|了F断E
新J|澳Q的L写U单H发S号F|这S发T写R你P气I
方M||买T先P打D
旁M|边H
旅H|游I
无M|视Z爱X效R T误C聊K|买R写G
日J|先U嘅U子P买T快I输C|不T买R乐E写W你H多D错U啦S子F
旧Q|单S的T F账J|出W
早K|点A J就P起F餐C有U下S早E|了R单S早F我Q好R写O过S就T来H点C心G想D你O说U一Q中D别R定R这R去J休G睡I
时L|间H打G不H|了R要X下T是R吧R我Q买T就O有F个U没I多E说R期S
旺D| F我G
明O|晚X天P白E儿S|再T的R买Q才U写R见F给I转B这U定U没H发R雨H钱F补D结H打P今Q别R班I还I你K放I单R来I假H
昏M|的T
易G| H
星G
春C||了G
昨P|日T儿T天N|的R这U了J单S买R就U喝D今I一G天J梦G张U报V看J又I漏R打S去F钱F给Q啥D没J忘R输H下O写Q不K赢J谢E号R睡H还E有H我J球E对G差G回G饭G雨E心G已R什E班I死I生E几G吗O多K空F是P大G押S那N赶E欠G投U手D再G真G点I过O疼G酒F子O转I气H录R扣E前V做I算L复T赔O开L听F
是M|这S不P上T下S问E发R要F Q单T那G有H别T老I给Q昨N赢V前T太V算R啥U报T刚T重E开G真L今P留R它I存S打J等S客J的F|写Q买P期U单O天Q了N还W法U昨T真A发J吧Q看R多Q打Q婆F奖Q要O人I一O给P等R笑G别R下Q头T撤U定J个P才R算R自H可F没K己I大S吗N那P财Q车R价F它E收F有R儿Q靠E明Q啊E啦Q我K得P上O张R玩K思Q他R再Q漏U稿V板P钱O能G注R聊R说K忙F账P心O
晒M||单T
晓M||要T
晕F| G
晚L|安A上J吃D有F点O了Q买L再I又B还K我S投U睡G的N做I中K|的R买R就R点F我J这T再R啥E明T见E写P要R梦J不J啊F子G班G起G球C气H扰E中H意F你N看I它G下O电G账G转J少H押T了O张R着H到H算Q输H去F什J号K还H门H那L财K快E过P接F早I期R
晨C
景E
晴M|天E
暂Q|缓T停P不U|不U别S下T这G定V写S
暑I
暖F
暴I|富K
更O|正R
替M|人R|的H写E了S
最N|多Y低Z少Z高Y后H好F|买V了H打S来Q下R一J发Q样F吗E咋G单E少R再G多N好H
月J|了E的T再U结G|的V给F你H清G不U来I下S奖H中I没D
有L|空F没T错R误W你C写T变X名U事I劳D出S人O吗I我D位V问Q个N数E时H收H|买U这T写P错Y题T么V号W吗Q的L一J要P押U先T我K入T问O说I样U算R有N等K感E不L看I再O单L改G茶D都Q乱G找E着R怕T没P开H手E跟R法R议S吃E无S哈H出S吧H
朋M|友K|问V不Q劝R了I家E再S写G想N
服B| J务K
期M|的S没G差F Q停V这R免V别S吧S|的P单V期D人S没E是O这I几H开H下Q过R赔S得D啥C别S了K对U中K再N气G么G号N我K你Q不K差F玩S算T惜F可F
木D|有G
未P|定T决R确T谂T|定V好T唔T
末L|再T|车E
本M|来Z期E上T就G|的S没V来I有U发O买Q不P停T个T老T给P写G
术G
机K|场B乱V号E坏J O要H|的R用D乱S卡F刚H别S字F自S点H充H死K话E
李M|写V
材M|料C
束H| F
杠C
条N| Q别S条W重S|了O是T的S要T算L掉R你G错R
来K|了H再V一I没E不Q着U买H我G的L喝H打R送H晚K真S几G财F要Q定R单E玩J问U|别V不R单G来F份W没U要T嘛T的P个I就T了Q看S理U及N注F点F收Q得K多F人I吧F再R撤V今S老S你L定S给Q先Q门F里J么O吃G到G认Q
杯I
松K
板L|赶S的U写H等E唔V再E|得U吗P别W一G不K及S的O天H打Q记P我L两H气I写Q哈Q个J晚R要P没N算O路B转S赶T
极C
构V
析U
果O|买S还T没Q P|买X这T天R就O钱S一F写S不G我L来G打S
架K|了J
某U
柜M|子F|了H
查M|收C查T过H下J|这Q再S单Q了K机P
标M| E
树D
校G
样P|报U板R发W算V买K就D N行R能U式S单R吗P|不W吗V多W对T单W得R看T别Q来U中V就P以S你Q吧S重R的Q楚T钱H着T没R我Q写S买G可S几Q错U
核P|实V对O V|下S再V了F没B的T
根G
格M|式V|样U对S下R不S
桌I| E|的R
档M| W
梦I|到G见J想C话U|的I发D了P来G到J梦E在E个E钱H人G
梭J
梯I
检I||过H下Q再S
棋I||了F
棒C
棚E
楚I|了B|写G下Q买Q
楼H|上E|在H了K
概U
模T|板V拟U
欠J|你B着K的I就R|一E你E好F买P
次N| P就S你F都G这R赢E打R下T买P再I|了J我F不D写T单T你H的O点F次I发H错H吗T家G这J下S真H谢G起F完D看R中J开F定E对F后F是O请F酒F那F天E
欢F| G
欺F
款L| J了F再T还F|写U发C你H算U
歇T|菜V一N V|儿H期S
歉M| L|晚E
歌G
止M||单S
正P|买U确T
此S
死K| L了H人E|了N买R
毋U|着V|写S
母G|娘F
每M|人W个I期E次H|都E买H一P注Q人Q
比Q|方Y我C分G如S|了G不R样U你Q
毕D
毛L|病J
气I| J了C死S一H预F人K|我F买S错H样E了J报F是H天T么D都J
水F|果D L|少X没F
求L|中A解T的E|下U见V中E一I
汇F
汗G| K
汤H
沙E|发E
没N|定X说Z钱U事C赶W人G错D想R确Z空D买Q啥B付Y下R选X写R给T到P要X同Z别E跟U关E睡J谈X喝C出H打S用B底V见L多D批V真V赔U忘E核U吃K完E转S让V心R答U少F收O录U结R讲T电O迟E还G点S退G敢H意H成T把T叫T赢G劲P回P商R办J封K精I毛I|过C买Q完U好R下S上S别R是B错E饭B的I写O吃A清S来H看G不P我O进W算P等U楚W账T么J雨D意P定T没H心P这N懂S也F大B急W说H路Q天H死E见F才S动Z吧I先N同V钱P记P理C撤R题J呢Q都C命E靠E成Q当S胆V冲U少G车H婆P在P痒E做E人H放K堵S你K确S运E止L今H有E转G快G掉H哪E菜F握U门D儿Q呀Q工E喝F次G得O爱F系G及S量J赶D位S病I酒I留Q子S嘛S疼F明U支G消I早E找G笑E聊I想H机H年I那P新J权W认K老G补F脑I
河B
油F| L了D
沾M|喜I|气E
法Q||了U
泡J|面E汤W D
波M| U
泥E
注M| H意D|吧S出S了O来R
洗K|了C碗D完H
活G|了I
流M|量D C水D|发D
浇C
测S
海B|边F F
涂M|掉U
消P| V吧W掉U|会H家D再R
涨F|了I|了C
淋G
清M|楚K了H醒Q掉U|下S我R打H不R买Q哈E再P等Q别G
温C| H
港M| T|了S来F
游H| I戏J|的T
湖F
湿I|了G
溜G|了I
滑Q|了T
满N|了V满C月H|酒I
滴I|滴E
漂M|亮D
漏I|掉B单D买U K|等S一T啊G我K的O单P这I昨U了L
演M|示V|的S
澡E| D了E
澳O|门Q出C|号H吗U我F来G开V
激F||了U
火F| F车D|了N
灯E| C泡H
炉E
炒D
炖C
点M|头U睡D的R K忘E点E错R小F再P发E一G下T乱D我Q没G来G球F半D儿E打P别G怕S写O给K啊G定T要R赶I|得F了Q再X钱G没P算R上K不J发Q菜D哈G这S事F去T来O奖G赶G家J起G才R说T气G止E等S玩I款E中I单H留O忘H封G班G买O接H过L还O定S错G死G
烊E
烟A| D了G|了H
烤D
烦J| H你K写D再F记F|了S掉T
烧E|了E烤H|了G
烫D
热H|死E水F得I乎E|人H
然J|后B不R
煞F
照H|写B旧E发D K这R顾F片H常D给F|写H下F个R我G了S一R不R行G
煮B
煲E
熬F|夜J
爬E|山E
爱M| F的G这F|个J
爷M|爷J E了G
爸M|的C了F爸H|的B不Q买H了I要V别T我N
爽D
片M| E了D
版W
牌I|号F
牙F| D|了F
牛G||了F
牢H
物L
特K|别E产E|开G
犯M|了H
状H
犹O|豫O|了F写G
狗I| E
狠D
独M|胆V
猜M|的C着U F|买U
猪F| F
猫I| D踩W|的Q
猴E
率N| W不T|买W少S下S
王M| G
玩O|玩A笑R了R一C O的P手I这H|真E一D下K没U话S买H个I咋U这T吗Q把G
现K|金B了Q|还T赶T上R要T不P发I嘛R么Q
班H|了D I车E没E呢D|你J定S上E一I回H报E紧S想R记V
球G|了S
理M| S我R
琴M||嘅U
瓜F
瓶F
甘E
甜A
生G|意D日C H了J效T|点F不O买S乐G
用N|写Y的U回D等B找C管S问F改E钱U退D急D不U你T记V谢E N|我G钱C老D量D写J转I班F你H不R婆D子D号F直J照G笔H
甭U|记V写V
由M|你T
甲C
申S|请T
电G|话K影D了I梯I费I视I|里S再T说P先H不H写P电G信G没J接E得D的H
男E
畀M||睇V
留Q|给X到W个P下R U来U|个V钱S别P过S不P的S看U写S日V先S吧R等R房U年T饭T给E上Q晚R
略W| T
疫F|苗G
疯H|了I
疼I| H
病M| J
痒G|了H
痛J| H
瘦G|了C
瘾L
登M|机E V了S|我S一H
白M|了F
的M|话T钱E一F N旧T例X都C吧S单O不P别P写F那N账H买D这T手D菜D才V要G哦G是J啦T日F心C快F还Q天F聊U庄U跑V抵F对G转G下D结J烟G人L截T我L梦J意U零E朋J酒G命G|别T这G吗P当V再R你Q不O看S发P的L才U等U我O要P条Y着I天I个O买K账T写K用I单P清H没Q赔T张Q回H谢G都I转I气K死S报U录R心H出Q次F金G子N板G撤R反V今K新F明H图S完F运F收J说N到L钱O就Q关V问S旧T西W话R又R期L作S无T很B吃J晚I吧Q候G干F现R进G那J对N知V什G慢F
皮J| F
盐D
监F
盖G
盗W
盘M|就U前I
盯F
直H|没B觉C接J播K在D|写G了G你G
相L|亲I信H
盼D
省S|了U点U下S|的A钱Q吧U
看N|看W到I得C行T再S了D准B哈V错R着O N下H完Q你S过H对R懂U见I情S不P电F而T的O开H要R心S能S这N直H命F|写H了I不P对X吗G再O机C情Y下J气V的R么V重X看H人O况T买P说P奖D先Q号T得P影E楚K发L条T你J能R懂P起E到K已S昨T行Q撤V中P播H而S细I回K什U期T吧K错Q资R闹T谱T喜E思S息G话S声E
真K|好C Q香D的L难F多E大H冲S该V|不F我V用E这Q
眯F||会E
眼I|睛H神L|错X清K好J字F个O抄T等R
着N|玩U写Q了G呢G给X先U别V点J就E不R吧S发H报R明S交V|了R点I买J奖F好I来F下O给I别P不J是J钱I动Q改Q记T等R就H用S
睇M||先S
睛H|不E
睡F| B了D觉G不F好G着K醒Q|着E没F再P的U买F才E吗G写J单I定T报N
瞅R|瞅U S
瞎P|写U按X扯V买C发T|的P
瞓A
瞧W|瞧T V
知M| P|写S要U好E对T下R
矩J| I
短G
码L| H也V|要T期D了J买S定S
砍M|掉U
研M|究T|了C
砖F
破H||了O
硬H
确M|认P定I|再X写T吗W了F一S别S要H
碎E|了G
碗H
碰Q|了T运H|气H
磕D
磨M| W
示W|范V R|下U
礼G|拜U|的V
祈I|祷E
祖F
祝D|你G|大I
神K| D爷H
票J||了L
福A|了F
离L
秋H
种M|写U的T你S玩P R|收P法J吗S
租K| K
积C
称I
稍M|等H
税E
稳H|了B住C不U|点D
稻C
稿M| S
穷M||了J
空M|调A着V气V N|写C天H好J说V我J
穿G
窗M|口T
站F|了D
章E
童G
端M
笋D
笑M|了E我H的Q话P|我J了G
笔L| S误W
第L|一K|行W个P次B了U单C写T你D掉R不S要R
等P|我W下F等U你C他Z Q开F着B了F老S车E通S得F一I不E回Q工Q有T雨F到H好E哪R她U电I公G|再R奖E改U确T你I呢A转F重U定R儿R话Q还G饭F买Q对V去F补T问U车F接D讲V账S好Q完Q说P准V认P请F信R上I开J板U回O打P直G息T楚V点S落R吃H家R决S们U新S期P头P知Q齐S结G消O门D核O够T灯F批S要I封E就K量T同R给K出Q号P料U机G交H金S月T这R势R写N过K付I娘U才R字S陪E选T谢D梯F正R签S快H
筋H| E
答T|复V应Q|买P
签H|了C D|不S
算O|了V R多E账F数R啦X上C这V你E命L今T球V错J是G买O别R逑V咯U算N好J少F下J|没V要R一D再R我K别U上H多I了J吗U你G来H下J期U说I次S账G有E少K条R看N请G遍T转H吧I的N啦T得E给I价S中I等P大H
管J| T它T钱F这R|这F修G我E
箱F||了F
米D||了F
类V|似T
粉H
粘V||了U
粥C
粮M|食G|买T
精J|神H
糊L||的W错W不U
糕Q
糖C
糟P|糕V
系N|咪R|写W咁S
素E
紧K|写C张F P|给F来F写I钱F
累E|死E着F K
緊H
纠S|结Q
红G|包E色D|发E
约P| R
纪I||日K
纯U
纸M||不U
线G| J
练Q|习Y手W练U|的R单R
组N
细J| I点H说E|点G
终K|于F|了H
绍E
经P|写T有T发S报S记S买T常V转J费T|你U买S别P
结J|婚E果R了J K清K账F的U束H|单U吗R一G吧E不S日J才U
给M| C我L你L的B别V钱I写V阿T过T了J个N|的Q看P你U不S这R打F老P写O带F话T他V底D别G对U考S准T参U买I意S信R人Q没R钱H分V了N头I那W红H在G说J清E划V留J零E价S玩U出S见T样S走V定R开F少R钟V是S大H条Q年G单O取E几T一K个L己N着H弟S寄I两I范S行J排D啊Q整G强R
绝M||别W打V
统M|计W|的X
继H|续H|买I
续L| D买H
绿C
缓U| S缓T一U
编M|的W辑V
缘G|分F
缩W
缺M||来D个W
网L|了E不G购F|慢B到P好I刚D卡W的K
罢V| T了U
罩C
羊D
美M|女H
群M|里N人S了P|的T你G人Q买O有R单R都T别P
翻M|身D本J倍S
老J|板J家C公P李S人C样B是I单X天G花F友D规F了D F哥F朋F早W张Q不F幺T澳P|不Q别T撤Z没R先S收S的L写O唔W多G买L才V吗P好H见H在J班E老B报R你P上Q还O选E那R家H改S要O再P是O及S矩F注H有F日H肯V前P消R停U号H换T梦F睡J意N退R个L我L昨R喝G记L饭I三F照H名F一N赏E完Q儿K嘅E道F翻U样E用T期S真I咗G着L半E玩Q年J他Q走I客E叫P院G开P酒H输E差G经P吵O
考M|上C试H虑P一R得C|了I没E下P学E中S样F
而M|已S|写R
耍M|了V|的W
耐E|心G
耳F
聊I| E了B天R聊T|的W买V下Q
职C
聚B|会F E|了H
肉J
肖S|也U|好E
肚D|子F
肯M|定K收U V|钱T
肿D
胃B
胆M| U
背E
胎A||了G
胖F|了D|不E
胜G
胡M|子D
能N|买Z下T改W退T赊W接U欠W收P写P会S少H看G撤S帮J|能T少Y就Q多S不R了I单W要T先T样T买N改R个F话P退S一H账R算O等S换S再Q
脑M|子S|的U好D了N
脚A| F
脸M| F
脾G|气G
腰A| F|了E不F
腻F
腿K||了F
自M|动V|记W不P了O写S发T看Q选F的L来V报Q我U留P着T去R
臭C
至P|多V少S|来T买U是R写Q下S打R
致R
舅M|也V|了K
舍P||了R
舒H|服I
舞E| G
航G|班H
船G
节K
花J| I钱Q眼Q了I|了Q错U
苗G
若X|是V|买S就Q了S
苦F|了D L
苹G|果F
茶G| C叶G|好E了I听W
草Q|稿Y
荐P|的G W
药J| I|苦F
莫P|写R忙X记U买V打T忘D漏E算Q|了F写O错E老T忘F哈K想T真S掉E
莲D
菜F||来F了J吃D买W上H
菩I
萨H
落M|下E单H雨E咗U笔R|了D买S
蒙C
虎B
虑P| Y|下T了F写H
虚R
蚊G|子G
蛇D
蛋G|糕E
蛮C
螺C|丝F
血M| F|了H
行M|吗W不R就S N|买X再T别Q你P的K
街F| H|了E
衣D|服D
补L|发V你H|单J了F点E一P
表L||的R了I
被G|盗W扣H子D骂G老P|不O了P收T婆Q劝T撤S
裁D
装G|修H|了H
裤I||了B
西I
要L|了X是U改U不Q的G换S开C漏A P写H发H买J打F中D一R忘D来G超R撤T封E命F等V系V玩E退T录T加Q得L动U再F笑F想R吗U点H么S钱I啦U喇S帮S紧K有T跟I搬G停H喝I|了G不T下V等X打U错A买S多U改U算O来T过R一R退W行G意V报C今S写J定T奖R别J得O婆P看S个N机F漏D加O这O发L话S喝F吧R认U进T公Q吃J吗O还P回J价V敢U晚R些I老P手O明L半T样S同R再K么O要K停S晴U快K雨I工Q就P给K去N上P大J我J资S消T到I是J
覅V|写T
覆M||先V
见H|了K怪E面G没F我E|不U了H给F的L
观X|望R音B
规M|则W矩K|不T
视P|频G里R|了B的R
觉O| A得V不U了I|对U呢T不P了I写Q
解M|一U|下X
触S| T
言I
计M|合U|这W的H
认M| S了D一S识G就S真G这P怂T|再V下O
讨M|个F论T
让M|我K你T W老Q|看U问V的G你P下S打V中H撤Q次H多G想U手I算U信P去F机F过F好F哦T
议M|取J|了F
记M|得G过Y了T下C P着F一H录O写D买T我J牢F完G住H哈W别U|上G了O没S我I买W是T一Q有T别Q的P去U啊I用U过U吗S写I字G回H名G好L那U玩S单I等U里V组E号T在V
讲M| P要T笑N信E的R下S讲T话F|的W买V我T个S啫U再Q玩S用D
许P|买W|写T
论P|文B
诉M|你T我K|婆H不P
诊E
试M|发X下S打W算V的R写S没E看G试K K了C过D|了C机X发R下P气E的R别U买G看H能T记T运G写O
诚D
话N|就U里W算E费D唔R写S|了P再T算T别S当T在G
询U
该I|中F买T下W我I不O发U|了G下T我H吧L得E
语M||别W打G
误S|触U点U P发T会R|别Q
说N| Q话C我E了G你C的Q说Y一F别T过W今Q谢F他R不N着V吧U买K换W声F呢T再S没J笑O个G|再U别T要Q等V写H才S行T谢C样U呢U买N好Q的O上G说G消S一P退W气H也F信P几U下O就J中H不O吉H得I又L听R数I还P算L有I取S少R次I来L
请K|客G你G勿X问Q E教S忽Q写D撤R|饭D个E吃H对H略Q这O单P怎T
读E
课H||了C例S
谁M|买Y的Y写S要W傻T把F不E|的V这T不G单X要W买P傻T
谂R|下T谂U
调P|整V K
谈M| U拢R
谓C
谢I|了A J你E啦G我G龙T|哈E你J次F谢G龙T上G啦F
谱Q|吗T
豆A
象M| D
豫O| S了E
買S| V
财F| E神F了P就I|就Y定S爷I写R财H天R你H
责M| F
败M| T
账H| L了H没G用W再V结D就V清G算K号H对H|算E这V不Q没I的S清H发K买T单Q才W扣G结G好D点G晚D有O了L错D到F底F
货E| P|了D
贪M|心F
贴M|错T|了F的S
贵M|了O|要T了S
费M|事W又E刚E|买T交K的D贵D
贼D
资P|料R金U还H|不V再P下S吧T这N
赊K|着F
赌R|了U|输D起T
赔O|多U得I率O惨E的O几R|少V单W多X的T先S我P不O写H下T也F快H
赖M| G账G
赚E|了H不F多T|钱I
赛C||了G
赞G| F
赢H| D的C了P一D过G多S|才X少U你H次D就R留C再S家H来F写S着E玩E
走K|起B不C K一G错Q开E了J啦E|了L步G一G开E路F回H好H
赶L|不T紧I到W得N明T唔U着P|上S得T吗S单P么U发G车J嘛R一W堵T电Z就T路R没N班R的F点R不O手U盘I机P这Q在T来G时V
起K|算C结D了T打E来L买I都G这N飞F步U的E|么Y多Q没H不S吧S买J别Q
趁I||买G
超M|过S市E额T了U限T|写U来U下S的C是R
越G||不S
跌B
跑J| C路Q完J步D|买R的G天E了P去K
跟N|你I了S这T着O|好F对U说L份U买J走E样I跟V婆O起H了L气U抢F老R再N友S板D没V重Q掉Q讲L
路J|回E过I O|你E不H
跳M|过Y G舞E
踢M||了E
踩M|点F
蹭D
身G|体E L|好H
躺F|着G
车H| J呢A被D牌D票E|的Q好F走E点E还D买Q别S
转L| A你E了H账F发U不T来S运I过I错S给O好D|别V再W的Q才W下H收G上D你J人V去I天T不P先R就I他S注F吗W发E等S字T一K转G点H查H算R备E李S哈G好F心E老R家S弟U
轮P||了F我G
软M| F
轻K|时W D
辈F|子F
输L|了G赢D光S得F就F不U怕T给E O错S咗G|算B你L当D玩E没F单S今T就I的T老F要H发U也D认D明F多R翻G裤H
辛K|苦K
辞M|职C
辣B
边M|一H个T写U|写S的G这T一E我N起J要T不I
迁K|了K
过O|了R来H的O过X时U年K点X O去J节G我R你Q一O几S没P打R买R啊U啦U数B瘾R是R完S|再T的T一I好H错D就U单Q间R家J去C发I不Q你K点H想R次S要J问G手T没J吧Q过J题G那S
迎I
运F|气F I动L|再T不Q
近I|手C|了J样F没G
返O|工A|喇F买V了J
还L|在U没O有G能U赶T收C你E要J是L差T接B F想F记E需U|改X想T好Q问W定Q你G了O算P别R选V它C这H买I没O下J个H加U留U班E封D等P一R看Q收F单I多F钱P开G呢J虑V完Q不O来L那J记G吃K吗L小O商O注D上K有J我N期Q手V量P老Q头R面D够R少G婆R撤T信H说O批U心Q家K找G样F确Q跟T子F组F睡L敢R字T
这M|条Z张Z单R种V个O样P期H次F不V几F些J注W天C笔U点K是K回E边H两F一J组Q会Q手G就E了L口E场F|吗V不S了Q写I对Z昨Z是R得Q别S免Z掉R再G废W中P已V赔R有O上Q收S你O复V赶U人Q也C过N及W他U大S么P明W吧Q以U着Q钱P嘛S省T给N子P等T至S能K经S问S晚K发O消S弟U啊Q式T可R取S顶V删R要I饭G留Q超U呀T行P想Q多N吃U错H哪U懂T换P什U啥T题T今I期I停O稳G赢U手J放R在N当S板T好L输P注S样R重O录R黄V走R歇V啦S管T成T关T结T备Q月K周T无S花U婆F格S少O登S客H弃T让F工H打K定L参T另H水T整U太H存T合S群T加H事Q莫S机I奖R戏V庄S翻Q撤O休T价J旧R准J班R又E做R试S单L保O
进M|来G|去T
远E
连M|着F
迟M|到J了R啲V
述U
迷M|路G
迹I| F
追G|一E
退S|了R休A掉W回T R单U我S款U钱P出R你S一R吗S烧J群G伍F|吧X天D了J的G给V买I上H下P家E报F谢R回F我O不H死E赶F
送I|了F过G|来E不S再P一H
选Q|的A一Y U不V错S|个S了K我S你S好R没T出Q
透E
递F||了J
途G
逗M|你X|呢R
通M|知S写Q H|我C你T
逛F
速J
逸G
遍M| P
道L| C|不P要U玩F了S对T就R天H
遛E|弯G|了G
避U
那N|单T张X就E注W条Q天T是W边Q期Q家I么J再E|了Q的Q是T算V去V真C那W取S错R掉O发S出Q吗I写Q在F定U死E车G消S哈S回S中T店H号G擦Q着L说V条S年U抹Q翻P
邪B
邻M||家D
部M||了P掉T
都J|来I U行T感E说H看K要K拿Q发F是L在O给F|我F要V中F算T用C这G光F上J开J心E不I查D谢G成E买P断G
酌T
配Q
酒H| B了C店E驾G钱H去F|了K喝F开D好F的Q
酬E
酸K| C
醉I
醒N|再S|不U了P再S说T
采F
里M|了F给F扣F写U来L别R面R坐G发N好E|买T你K的O没O呢D客F不N人J了N单Q对V水G过P错U起I着J机E别R出H给O点H
重O|了Z来Z复R发W打T I要D新O单U算U|写T一O不S算T下O份V了L给W来U我R人E再J报S
量M|一T Q|了B再S下T说R量S的F
金K|额Q再R|再T你F我T改T等Q定Q下O来G着C上E了J给H
针E
钉E
钓F|鱼D
钟J||了F
钢D
钥E|匙D
钱M|还U再U晚D够E收E已E就R先I要T退V也D才T在D留X啊V给K明F少H别R马H花P写R你E省P过D被P呢Q不Q刚D玩P等H放J交H告G|写T你F就S买P转G才W留Z定T不P要J一H子T再S上I里F撤U的J说G出E单R还R存U年T会F消U事B小E拿Q我N了L取S钱G吗H过K心I这J急V弟C付F儿C饭R应V放H看J经H话S老L带G好K快F米U哈I孩S起S补F诉G有I加X桌H手R次G底G账P欠F
钻G
铁F| G
银M||卡G
链D
锅K
错Q|了S过A人W号Z I咗Y单X吧V不C期R金T的P名D哦F咯S就G误T群Q地S钱F发U写F我F日P路F|我F重S了O就D下T改R吧G删U买K子S给S哈I发Q的L哦C等Q不N这J方U被D莫N是L新N心I
锦C
键O
镜H| I
长J| B|的T
门M|口F牌I|写S关E我F没S号I
闪M||腰G
问P|问V T一Z的Y下T题G候D这W好F哈T为H就F了I能T价Q个P多U清Q|再Z写C价V了D这T少W多T能U好G说E先T就E么I行T还G中S的K是J一K什G已R公S哪E吧F楚R而R样O大F婆P个O为F你L玩R
闲C|着D E
间M|了P到G
闷K| C
闹M|钟A|的T
队H| C买G|我G
防L
阳D|台G
阵M| U再R
阿L||也Q了P写T样Q讲T这T
陈Q| E那R
降M|温F
限P|下R|少V
院G| F|写T钱R
除R|非Y了T|买T个U
陪M|跑F
隆F
随M|你V缘H|买E一T写R打W了E不U记W
隔M||也C阿C买P群V
难G|受F了E得H选U
雄D
雨C|没F停I天H了G|去K没F来H发I
雪A|了F
零M|头A钱F Q|不B用G你H了L
雷D
雹F
雾C
需Q
霉C| F
靓E|仔G
静S|音H
非M|要F|买F不G
靠I|它D你E谱Q今G|了L吗S晚G
面J|那Q是H的J有U这H重R条F发O两S|了O我F条S掉T错S算R人E再N些I
鞋E| F|脚F
音K| E了E不G|听D别T是V
页A
顶M|多X天U来S|最T买U顶Q少U打S下R写Q多Q是Q封Q
顺J|便F延V利J|了V下S
须D
顿M|饭F
预Q|算G报H留S测T|了U一V的S
领L|奖W证E了I|的R在F
频M|里T|的W
颗F
题L
额P|了N够F不P度T改S|定R下Q一S了N转F
风K|大F吹F|不T再T
飞J|机E|了I
食C
餐G| H
饭G|了A K吃E钱F|了J
饮F|茶J
饺E|子B
饼G
饿D| E死G
首F
香L| C港K了D|好D开R来G的G不S啊F财F
马I
驾F|照E
骂M|人E了H
骑D
骗M||的V
骨C
高J|兴E铁G考D手V|了K买U
鬼O
鱼A| F|了E买S
鲜G
鸡H
鸭H
鸽M|了V
麻J|将K烦L|再G你H先U点D掉U出W删W哈D别T对V
黄M||了P
黑J| H
鼠C
齐H|了B|再T写S
龙H|哥T H`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|不撤单|不退单|老婆点头了|不要弄混了|多了退我|香港顶住|明天再来找你买|撤了岗|别写错了|别记错了|别录错了|别写多了|别打错了|金额别写错|金额写对|我再买|我再要|再买|再写|再下|只要|全部写|重点买|猛打|停收|我想再买|给俺写|有人说不好 我偏买|澳的|只管写|不动了|不补了|他买|你看下|省吃俭用|没赶上公交|有点晚了|乱选的|留级了|要是天天周末|婚礼取消|撤销处分|取消休假加班|重新登录了|收了吗|昨天中的还没领|不买多了|有人没|没醉 清醒着呢|下周期末考|冇几何|中中中|先帮我下了|先录入|输了不玩了|等下再说话|手慢无|我不是故意的|你说巧不巧|跑得了和尚跑不了庙|不得了|可以可以|是是是|不上不下|不如意|不要慌|不要怂|不止一次了|没胆量|老板不给批假|谁怕谁|换个姿势|别传出去|不要写串行了|可以写了|打了个盹|平平淡淡才是真|别不写啊|改不了这个瘾|有张破的 我给你换|手套没摘 戳不准|过下瘾啫|以后多联系|再吗|晚按|xinku le|good night|晒的萝卜干你要不要|下次再扯|不买心里痒|万一呢对吧|专家害人不浅|我像剧里的赌神吗|调休调得我分不清星期几|最终版 写|真系要买㗎 唔系讲笑|消遣消遣|平时不玩的|金额|金额是|计划下|这一期再写|手指冻僵了|复杂的我不会玩|超市打折不买亏了|榴莲买错了没熟|昨天要是买了就发了|砍价没砍下来|有人问路我指反了|当保安也要写记录|说不买又买了|要了要了|我弟没手机我代他发|还是没戒掉|没敢买多|不赌不知时运高|抓阄抓到的|朋友圈别乱发我的单|不虚|怕个铲铲|不添了够了|看准了再动笔别写歪|误打误撞想出来的|拒绝内耗先买再说|不是误发真要买|不测试了正式下单|备注写的是小吴|冇你唔得|莽一波|搞钱要紧|nbcs 反正我信|不玩大的|别理他们我自己买|这个不错买了|不许取消我的单|发誓这是最后一次|吸收昨天的教训|早知道昨天也买|想买就买不纠结|把昨天输的记忆删掉|再试最后一期|这么好的号能不买吗|试试这个旺不旺买了|现在买来得及吗|来得及下吗|还来得及写吗|来不来得及写|还收不收|多少钱|要多少钱|这样多少钱|这样写|网上看的|这期的|当天的|这单另算|换种买法|这单要|这单是我的|心一横 买了|别让我白买啊|回本就不玩了|中这单就退出江湖|耍耍而已|心里踏实了|别人都不买 我买|为公益做贡献|有舍才有得|开玩笑归开玩笑 单要写|冇钱都要买|拿下|唔該晒|唔該幫我寫低|已经transfer了|休息间隙发的|这波不亏|老婆查手机 我晚点删|不要给我发截图|老婆以为我戒了|敢玩敢认|内容|普通话不标准|只写|全写|截止了吗|这是小芳的|别写错了|收吗|不要着凉|别写错了|这钱先挂着|稿子黄了重写|开玩笑归开玩笑 记上|坚决打'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '早知道买|隔壁老王买|都在买|买不起|贵了点|不值|赢了钱|赢了|输了|中了|没中|输入法联想出来的|金盆洗手|今晚看戏|多了一个|翻一番|加点|停|不好说|好纠结|左右为难|有点慌|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|没什么信心|有点贵|难取舍|香港几点开|新澳几点封盘|新澳还是老澳|险些下|稳吗|玩笑|下周|上次 没中|我想调低|我下车了|不上车了|我先下车|不拼了|怯场了|我妈会打给你|今晚什么好|今晚啥好|写几注好|没头绪|没方向|新手求教|怪怪的|弄混了|分不清了|全改了|降一点|复印件|走势|猜猜看|猜一个|吹牛呢|愚人节快乐|开奖结果|看老婆脸色|别给我写上|少买一点|别跟我买|先撤了|先过个目|先给你过目|再算一下|再联系|行不行老板|对吧老板|没帮你写|单子没进|已截止|你写清楚点|金额没写吧|早知道买这个|别跟我|冇落|净系睇下|啷个买|好多钱|覅|换号|撤|退|清空|写错一个|写错行|算错总数|不|别|错|等|删|改|老婆反对|不包括最后一个|多的退我|收够了|满仓|晚了两分钟|封了|封盘啦|刚封盘|刚封|盘封了|截止了|只写鸡|只要这个平特|排队等位|先走流程|钱不够等发工资|眼皮一直跳不敢买|标记一下|压一压|想买这些|初选的|要不要试试|加不加|说明书|算一单就行|别急 还在补充|语音听不清 可能记错了|没戴眼镜 不晓得打对没|出门踩到狗屎 晦气 取消|错啦|耳朵聋啦 叫你停|最近抓得严 停几天|我列个表自己比较比较|不药了|别些了|bu yao le|bie xie|别xie了|我买它干嘛|感谢 单子就免了|报少了 要补|加错微信了 你是谁|摘自别的群|帮我配一配|字吞了几个|截图没截全|还有第二版 用第二版|中不中嘞 恁说|八成会变|属相犯太岁 这期避一避|说起耍的|莫信我的 我喝多哒|侬帮我拣好伐|累了 不玩|刚体检完 医生说戒赌 听话|女儿拿我手机学数数|孩子的识字卡片内容|真不好意思老是变来变去|别写我名下|昨天输惨了 今天不来了|感觉不会出|写的时候叫我一声|看老板娘意思|一共多少钱能中|写多了|一百还是两百|同上|跟上次一样|输了多少|赔了|赔钱给我|结果呢|我哥买的|上次那个|我朋友买的|还是|或|不包括|少|屁股坐到手机了|醉话|把零打多了|账上有了|早记好了|头先报咗啦|别认真|这期轮空|工作群的东西串过来了|范文|不来啦孩子发烧|谢谢不用了|家庭会议没通过|口袋空空有心无力|今天当看客|金盆洗手了|找小周去|请转小周|封盘了没报上|酒后乱下单求放过|考考你|没兴趣了|摆拍用|别给我买了|手比脑子快|熊孩子干的|奇葩单子欣赏|神单欣赏|晒单|往期单据|欠债太多家里禁赌|房东催租撤单|老婆否决了|老婆投反对票|客人跑单了|谢绝此单|恕不奉陪|另请高明|另寻买家|另议|请直接丢垃圾桶|培训用|照搬教程的|以为你是阿辉|来迟一步本子交了|我家那口子直摇头|酒醒了 那都是胡话|泡汤了|扔垃圾桶吧|当垃圾丢了|厕所门上看到的 哈哈|保安大叔念叨的 听个乐|工友炫耀的 馋死我了|个仔玩我部机|仲要执|仲揀紧|同班兄弟倾紧|庙口听来的|打起耍的|孩子手欠|早都整完了|老赵给写完了|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了 谢谢|先进购物车|mark 有空研究|码住慢慢看|小红书看来的 真假|直播间弹幕 笑死|还没官宣|回忆杀|去年今日|上过车了|此单归管理员小美|请客人回复是或否|昨晚开出来的赢家 恭喜|不下单就聊聊|别替我买|玩笑单|对账单|中止|朋友圈截的|敢不敢接|今天戒了|我自己写好了|不用了 谢谢|别给我写|在哪买|在哪下|看不懂|这单就差一个号 气死|劳驾退了|时机未到|老头子问昨天中了没|奶奶就是学着说一遍|酒话 酒话|冒想好|老伴一票否决了|朋友说稳赚 我不信|发差哩 系发分赖子个|还没有confirm的|ctrl z|退款 打扰了|财务说不行|顾客备注里写的 哈哈|说相声的段子里的|运营发的 不是我本人|姐妹说好合买的 她跑了|胆拖也行|拖码写上|买波色|头数也来|全中也写上|平码也写上|平特也要|买大小|买单双|包尾也来|换|问|想|未|勿|剔|除|减|没|莫|甭|假|悔|慢|暂|待|消|试|去了吧|不计入|范本|搞错|记错|算错|早上买|压不起|没那么多本钱|老板甭录|冇落到|再买剁手|只要赢了|看天气|同事也买|我老王也要|我弟也要|对半分|一起分|四个人凑的平分|号开奖|吗|么|香刚|没问题吗|两人|各人|老公一人|做梦呢|白日梦|想开了|我爸骂我|留着买菜|梦都是反的|没灵感|过|别管我|以后别找我|来不起|隔篱屋嘅|要是加班|包黑单|听人劝吃饱饭|手痒打出来|手痒|要买会找你的|五毛钱都没了|一毛钱都没了|兜比脸还干净|玩不动了|不追了|今晚缺席|今晚请假|没戏|没意思|不想动钱|不想再输|不想输了|输麻了|血亏|玄乎|脑子一热|头脑发热|见款下单|卡冻结了|余额不足|付不了|一条就够|手机卡了连发|老婆查手机|查岗了|被抓到了|露馅了|打断我的腿|我妈骂死我|我妈住院了|肠子都悔青了|动不得|再望望|输清光|输到贴地|我妈平时|楼下大爷平时次次押|我妈上期押 亏惨了|梦里中了|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|月光了|钱紧|打水漂了可惜|等于扔钱|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|又晚了 睡过头了|关门了 路上太堵|统统踢出去吧|都剪掉了|你归零了|给我注销了|都刮掉了|休想我买|想得美|没门|没戏了|不奉陪|算卵了|这期休息|告辞|跑路了|闪了|我闪|心凉了|死心了|没兴趣|冇兴趣|冇心机|never mind|forget it|out|i am out|不可|不得|不弄|白忙活|没影的事|下一位|刚才 的去了|工资要省着点|群里大伙下'
