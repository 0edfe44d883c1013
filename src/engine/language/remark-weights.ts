// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` L|等P今K帮I就G在G老K跟G要Q再J买I中P忘T替E假U你N撤R他K退Q出H一K来H祝E改P疯T代C前Q给K删R换N同K块D漏T肥F痴W那K照G骗T能O待U如Q取Q有O写K请J把S蚊D哪S趁D希E已Q测V未T热H教S搏E小K弊UgF昨N少O食I整H上N样X原U顶R钱K当P点R只P让Q白R哈L减R除S确G单J转N幫F玩G放R隔N拉T过O也H暂P我L司S安D牛E菜J忙I鸡F笑R必F到J踩C超SaF若T书U容S注F想N做P太P成H讲P的Q多O神P脑U搁T期G马J三Q油F呃R试P练Q串U衰G又P怎P合K旧P头L分F鱼E哇E吹T作P怕O零J都K猪S占U刚L香O接I纯U推S误Q亏R外K格Q特G贵T哦D扣D然E账I听N呢Q礼D划R选R和H见R抖U迟P得P死PsR举U回K谁O行J卖Q路K冤F左T吓R落I她K腰G女K美D主H去O孩J明K咋R扯T坐I赢P剩I梦O备P天K停O知F真Q奖G限S实H电J车O啊F周J字L嘿G晚N半P晓E饭I喇E沾F啦E妖T搞K喝P嘴R系R通G兄L杂T肖F好L清P木F拍J速E困H倘S噚S心O强G糟T哗G星H资U才H抹S地J条H年J边O总K东F补J仅S万O留P图J快K庙Q累I下L挑R剔T别LnR费N毋N交K抢G很F银H烦I截J至P干H佛I兑Q贼G硬E尾I算N守J便S饿K哼S闲I抵J懂E按K机G为S傻O元J戴F巴G罢S净Q辛K冲J运P扫G雨I呀F结KpN休S突U赶K陪H人L春H悔U身G纠P榴H利F冰H火K示R畀F纸U走K牙H苦F是N妥E被O广R龙H講S调Q健G赌J弃T答R爱I梭F赵G对L话J挂Q耍H犀Q歇O爬H皮T现L候U祖F借K仲O服I旺G像P更S带N雪H婚H绝J仔G汗G鬼Q客L关O完K文K慢P粘S红J凌I传Q绿G站H方G劳J晕J拿K依L草Q睇K二P信L菩H毛G戆T缓P海G凉R票H嗓H澳L肯I生L博H定J顺L背F省O屋J缩SeI黐R或S涂S凭I米G步F直K撕S灯I戏H后L满O珍G办E值Q嘻J厉Q闭F料R决I苹I报J衣H非K虾H工P稳K每L挣I譬R塞G订I劲G喜H土G物G堵Q哎N许G端F历S消H彩L吗S最L灵Q类R归U脚H賣S洁G偷G共H贞H抓J唱G终I内J惨G拜L遛H计O
aO|sQ|rGaIiH
bJ|yIoL|sIdI
cM||lS
dM|aIeS|yJ
eN|aHlR|oGyIbJdPsL
fM||nG
gM|oI|oInIgIdJrKsKeK
hM|xH|oHyHuI
iM||rIhIsIlHeK
kJ| J|yIuH
lM|lJ|sHaJoHcHnIbI
mM|oH
nO|oSiIdQ|gJsIhP
oQ|dJoJrQ PkI|tQyQuGaP
pP|aT|sOaH
qD
rP|nIyP JrQ|sHbJoJnJeG
sM|sRiK I|错RpO
tN| S|xHrH
uO|cG J|hH
vG|eK
xM| H
yM|eI J|sFdIuJyKaJ
㗎R| Q咋Q
㩒T
一M|单E回D起E人V期R半R天G把G次J下L遍Q会O搏E份O点N手F身F杯F路F时U条P群S斤G定L班U年G缓R圈H句R成S切G边R整G张R顿G|就Q再R了Q别Q等Q去T说Q儿E钱P真S先Q我O没P买K想Q算J掉T一K吃F昨T行Q份O结G分R不N午G在J重Q好N吗H老K来L起G要O数J它F过J押U报F的L发O住S本S找J漏I是Q撤S删S牌H转J帮Q眼F饭G嘛H字H停K事H手J注Q早I少J个K已S啊J财I睡J清H张K划Q顺G
万M|一P|呢E就S下S
丈M|母H|娘H
三M|注D舅U缺E单F家U F|了G买U
上M| J班F个S限X数W好D次N没Q周S回R面Q去S吗S陈S学F就I的R么R转H有Q抄R报Q说P吧I话R那T堵F嘛N别G这K再Q下P半H礼S家Q都H车P封G吃F全G线H|买S的P单S打U写R差C是Q重T这K有Q次I定T老I月Q谢G上J心F拜T忘R多I你L抵G行H条S得H复T嘅R呢H张S气H算K过N堵T事F饭G扣H真J都I太Q完G点K路R错H先J下O个L吗N剩H请G大H它F钱K学H退Q发K输J赢L什F说J少I听F记Q报O还J金H场H水G回J又H头H现R啊O别O吧J才P板J哦R喝I去Q例Q死J睡I悔F
下O|了T期U班C先Z面D不U次Q单J注S过S回Q数F账D雨K的O雪F昨U要S别S转G棋G写S打S是F你N行S楼F说T單U完H㗎Q厨H嘅T价R买S发R号Q车R课G少T一O运I给L两G赔R线H|再R吧U先S不P雨E我P定S期Q转H子H单J没O那Q写O月P算P发J帮R别O想S会H才S这P谢F住R快G去I号I上P拜K条Q买N重S着I老K一L在S停H小F退S讲S㗎Q气I赶G路G他R雪H面G水G个N问Q搞Q接J天O考G额S多N啊O手Q钱L都H是O知S次Q确Q落O吃Q替R见K牌H下K到O就O
不O|买Z要R是S对U写U错A跟V下S中F得S算S来U消X玩T改C准R会H怕C说D抵W一T收P管C同V用K该J撤A系S啱V多H作U变D赌U P见G够P理D碰V干U住H整S差C听E识E退E想N给R及Q接T取C停C回I耍V必U凑V打P上O参U了O掉D聊F定R好N完D让P放H进V热F清N赖F报S服G返H稳T欠F讲E太P成Q搏U到K急J搞T确Q划R关R反E覆G做Q起O宜T后G沾T容G等G拖F睡H入S动J换I怪G落P重F行N使L少K足P踏R通H妥T贪H还H出O记L小S犹G肯N散G制T靓T|要R这P买Q了O就J话F问D看F数U算S下Q多H给Q错G个O回G咯W人H录X笑C又E啦P是I忘E呢R撤U今S定R它C住R悔B晒E以T喝F消H报T字H取T喇P再I复E先P漏G收R改H说H找H昨F去P晚H酒F吧K少H价E帮P记P开I思K登V来K好P注P着J上J押U急G雨F入R能H直G位F大I扰E家J赶E还Q息E到J呀O意L天K管S咁K微G账Q怕H睡J㗎P认G啊N自H紧F全T戒F试G走E快I压U小G财G夜H早F也Q照G吗J交R花F超Q明J见F怪G劲Q气I同Q机K没O命F整Q路L己I弃H续G倒K做I易G熬G咧R嘞T刚I热R实Q板P两R班K新N条R别L带G划Q單I音H网G哭F辣H脸G在K干G中I事L你L乐G信K食K边Q提H用K嫌I偷H本P豫H烟H赌J年H梦F眼H催G担H继G误H道L运H告E娃G瞓G车O床G敢S老L减K电L地I查R楚Q飞S吵G感H
与G
丑F| H
专J||信T的H
世E
业E| H
东M||了P
丢M|了I掉R人G
两M|组D注E单H次Q份U张I边P|再T起H单H了J人H这R时H去I吧R玩H同H
个M|最V吗U电E样U要U先S就S价R彩R都I能U开F图F是P位U一E女E零R的S至S中S好P菜G怎S心F饭F意S大I字H点P死H肥Q红H人L啥R敢S别R你R多S比P算S作Q来Q赔R数O屁S钟H错S摊I换R已Q手H|等T写Q么U掉V再R好R算T买J不P没J下Q方U得O去Q出R多Q头J对S你N是Q问T要P意R子P哦S别J还I情E定Q记P了L呢Q天N吧P来O及R输F式T梦E饭H仔P超S押T觉F彩G废R人J着Q赶N费G拜O㗎R见P录S重R啦P活H牌G选S整T家I话K价R怎S旺H挑S利I期T限Q该H喇L奖J让S
中L|就E咗T奖I一H没R我G不O间P了L硬G吗O也P都H|少V我H了J你I单T中Q这Q请H抵F写S好I没P收F有S次H的L看S打R老H那Q气G多P大I别H家H吃L㗎S才S赔R哈G包H婆G玩H客H分G下Q去I都I喝I算I再P吧J谢G扣G买N手J倒F回I醒H退H还J呢J心G群G开G喇H先I吗O里H张P喔G乐G呀P叫H啲H消S戒I车H
串R|了U|了P
丸F
为M|止S你S|不S这H就H
主M|意S播P任F|了S买P我H不R的O来G说Q
举P|例T|子R
久C|没F了G K等G|了H
么M|买U算U写S晚F大S意S都P赔R看S没R么F多N下S好H热G个S还I报S|没I要I算R么E能H说S行P吗K呢G话G收Q
之Q||我S过Q
乌H
乎M||了S
乐J|子G
乖G| I
乘S
乜S|意R用R|思R
九G
也M|不Q来R许T买Q给G一R在E照T都S带R行O认I|了E样Y要U买H不T我H份R点Q玩G同S的Q个J你H上Q咗E着F中G多I试G好H
习M|惯D|了F
乡K| G下G|了Q买Q
书I|上P|的I
买N|了S过Y O个A的J点E呀W咗Q啊S码C不P啦S住U它G哈V呢T吗R喇S房F哦U错H着E我R这L咯R没P喔T餸H车E定F上F买F包I嘛S先R好Q股E|吗U真R输T中S单F死R算U羡T嘛V慕T没P行Q看S赚V疯T钱R胆T去I票G注F多K你N紧S玩F说S气R点G癫R再S听O嘅S有R犀T心F份T定T开I好O利R是Q线Q赢T给Q鞋F痴Q成T些P得J动T水G咩T悔G我O几G车E现R天P害S怕U转R啲R划R厉S惨P后H半S果I事Q干S吓R问K瞓P写L台H他R买K啥Q咗P做Q翻T晒O货G人Q掉Q子I耍I
乱T|发R打V按Q点R跳V H写P|的R重R
了L|再T N好F吧Q就I个H撤V你G半I我I啊F才P点I取V新F回F刚E退R乱T老J哈K写K下G没O大I开F水F了Q条F台G只I来I要I去F发P十H在G打I的O也G车T呢G封G几P三I带H真G嘛O收O张F头I直I算K给K请L删P找G喊G昨I字G沒G气H多P赶H咯H上I帮J|别T要T不O再T上H着H天I是S单P一J等R哈F没P掉S点F撤S退R家G了O谢Q信G喝H晚I班E字H算O包I车I果F年F里F看K中K写N昨V停Q走E来K敢T奖I号R删U事I有O胆R重O心J吃K今P吧K麻F新J板I几J服H哭F羡S慕R想I客F真Q输S话J接H午G空I啦I赢S以E好K又G工F可F大K存E账H呀I样I酒I兴H锅G月G冲S肉G划Q留I认H犀R圈H定P房F聊F名G用I补Q衣H安G啥S交G花H记K手L鞋H声J疼H子K洗G早R押S楼I减R免S醒I给N痴Q情I请Q差G时H料I张Q斤H才K苦H结I猫H半I觉H疯P利R喇G直I费J哥J清O身I赚Q照I晒P搏H毛G餐H菜I错P被G步S完Q作R数N百G全O意K鱼H微G松H先L饭J码J茶J能I整P油G霉I休G球H
争M|气G
事L| J的H就G啦T干H喇T要H打H说H搞S|了Q单G买P不Q中Q心G样Q输H饭H
二K|个S选R十I I叔L|一S了O
于I||了H
亏M|了D你H
云G
五M| F
些N| O人R
交M|电G咗H N|费K去T喔G买S費E啊G
亮F| F
亲I| K|了P们T我O
人M|买S家U J都T一T哋X下V生F打R多F跟S吗D发Q落U押U退T还P挤G品E这R写P在J抢R好G讲J|了P好G没R买N我L再U单O是Q点E嘅S张S气F看Q牌G落T的O谢R打N听Q押R回P着O追R系S价S就P改S分T夸R多J钱J问O下L散S注R要J意Q作R得K他Q掉R羡S客H一K第J消S话K自F乐U才O
什M||不S意S思S啊J
仁E
仅T|供R
今K|天K日I年E个R晚L|不S的H了P单E中E个G买K别R再H这I停W点I帮G起T写K玩R钱Q运F早G算S都P人P赌U我K它F睡G气K家H加I忙H开P手Q是K必F咗I月R饭I只H老G没P免S客Q些H才T出O奖I看P会G上P该H菜H码H啦P喔Q天Q呀P财L高H追H少J门G店F号I休R日K翻E冷G热K歇P收P喝I戒S肉I跟Q大J旺H成G吧S过O战T样H能O水J地H感G打L重G他H
介M|意D R|嘅W来H
从M|前S不F本S来J|扣G上R账G回J来L没G子Q
仔J| A细F撳T乱S|点G买S了Q到G
他L|日T那U要H写P自S L又T有F问R报G奴G了H发N喝S咧H打O收I在H刚Q补H想G叫K仲H再I|了R再U买Q呀C咗Q的P这T先T无E婆S不P没Q才T数G下Q话Q就S生G喔G死R喇H问Q说R笑R样Q饭I啦H报O输H天R改S发O食G头Q你L来N我N要K大Q行G么R都J未H收L等Q困H牌H住I赢I押Q注H认R己P慕S中Q梦G上Q跟P班F该H買P
付H|宝F H过E了H不R|写U了J你G少F算R转I
代G|我H|买I
以M|后P下D上H前O不S官G这U|买V吗S为N的R个G都G不P了K老S库H再S话U写J
们M|群H F买S|不S买J追T跟Q个G
仲I|有D未Q要K|写G我J呀H好O紧T买G帮H
件M|衣H|服H
价Q| P了J钱P又I|错S了I没R吗R谈R别Q
任K| H
份N| O子H谢R就S|包G谢R写R
企L| F
伍G
伐R
休J|了G息K F|事G
众T|号R
伙M|人S|了S
会L|买W不W G开S再S转F计F给K儿J议H下H发I叫G改Q员G太S|会T的H不R了J钱E吗R买Q账G说S消D字H微I去G看H你O发O得Q及R转H别P错R我N雨I悔G呢R奖G
伞D| G
伟E
传O|来U错S|的P
伤D
伯J| B|买S了R
估R|我R|钱S
位M|换H泊H N|成H了J好H
低M|保F
住M| P别R哈S没Q啊R|住Q先I该H我P漏G别Q下S错O哦Q
佑E| G我H
体G|好G E
余J|额J的Q|写S扣H还I
佛I|系H
作P|废S数S业G罢S剧S|了L
你L|看S了G K那F好B钱E觉V不G信S说O先S帮R家H写O忙D话V吃H懂E确T收R的K多F转H等R睇U这J有R发J真F放G敢T带G记Q没Q准S给P慢I估R在I意S也G定R个L算J老I就J一J喇J人H做R玩O呢S点P参P同S睡G随T感R答S瞧S留J太G落R饮J接T赔F替S是K肯R朋I聊H几G|买S饭E好H写O定U不K这O算R啦R样O钱I过N没K里I他S落R一K别O快F大H哦R㗎R接R酒H息I选T个O真I收P报S忘G错J睡G就O单P主U道H了L字F完F都J还I班G成Q出Q气J小F包H觉S经R梦U菜G当P慢H几N死G去O呢P记P急J才P以Q茶K先P财I未G本H给N忙J已Q哪J子O合Q呀N着J喔K实G雨H送I拿H喜H嘅R对L夜H时K么N信J睇R查R价R决P傻J参R再O人I门J醒I知G楚P喝I种Q友H吃J你N生I谱G懂I那K音G体H啊O次K像I为R休G最H又J款H挑R苦H很H鬼Q让R特H
佢M|啦S哋S|了V个H买Q的S死T喇S嚟U不Q我R嘅R发S
佩G|服G
佬O|别H|了V的S买Q呀H咗P啊I你S
佳G
使O|帮U咁D同T买U下V落T写S E不S|我Q单S落S住S买R哦R
例S|子X
供M||考Q
依M|家O|先J我P别Q
侬N|好D别R|写I买R
便K|帮F宜O发R玩H说R|就Q我P个L几J写R话J
俊E
保J|佑E底Z留T|买T大S叔S一F下O
信M| R吗Q号G心S转I不O用K我J啊R|得P你H成V差I上F先T不J回F记H一K鬼R还G信N中G有G
修J| J改T|没F
俺M|家E来F不Q也F|不T了P来G要S写S
俾M|钱C我S咗F|嘅T钱G哈H先R你J喇H呀J
個M| D
倍U| V儿E
倒M|霉F垃F吧P了P|圾F不S
倘S|若S
候M|一G|知U
借H|到U钱E|钱R的F还H到S
值M|不R班F|买S值R
倾M| F
假M|使V如R了F设T单U期E|买U就T了H这P下R写S打R个J
做M|饭D嘢F个T梦Q了K不U O人F咩R的G乜R|了H啊S都F好H的K一G子R记S
停P|水C一V S止V过G不D电I手V了O写T车G买T单S下P|来F别S下H买G停P期S的G家G好H都H发H单P先P到H收Q
健C|身H
偷H|发G偷I买P|了T买P
傅M| G别F说R话R|未H我J
催D|你G H我K|了H
傻M| K子R佬R嗨S仔S|买S信R咩S先S呢R才R
像M|这U换I|了Q样R写S成I个R
儿K|再S O|了P再Q得H写Q考I没R要P说I别Q这Q钱I来O单R大F好J高G
元I
兄J|弟I|别K
充L|电F个I|电H的T先I
先O|别X不Z停Y放W问X看W等X写G算X留U欠G讲W买I空U跟U忙E发H O这G下G来E压T赊D报K玩T帮J去J吃E上F生H把H收G搁S给K占T垫F信T谢G存N睡J缓R告S答S同Q开I|了E要U算T上G看R不Q下P定U等R价T的H着O动T落U说I急R单J样F写O没T记P先H个J一O少Q好P起T些F清S认T楚R想T买O输E听S吧J再K多J对R诉S消S这K里Q给K报P讲Q咗K慌S忙R开G问K交R放R去L进H吃Q就P聊I停R玩Q期R试T吗H赔R么K登R管S
光M|了Q顾G|不T买S
免R|了W写V F啦V落T买T接S|住R啦O注R了R喔R啊R
兑S|了Q奖P
兔F
兜P|比R|脸R干S无E
入M|咗I账P|数G啦I
全L|家G村Q是I网V靠G|的H不R打R这F掉T等S重S
公I|交H司J众R不P的G上Q说J打P|买Q我K他Q号R别R得H同S要R报R呀H打P的K才Q退Q
兰E
共H||本S
关L|机I照G了S系H|事Q
兴M| E
其L|实X他E中S|了G不R要U一S个S你R
具H
养H|咗E了G
内M|存D
再O|定Z看Y说S下T写Q决T想W买Q不E来I也V议U落T确S给Q帮J谈V等T找S替T打I聊J见D核S转E追F会G告R讲P玩R加H考T报R选T要I算O琢S去H挑T覆T通S发O补H谂R商Q幫G答R倾K战I没H|了F定V吧V个G你Q下P就I认T哈R遍T对T打Q看R写I两H老G多H吃G诉R虑S注J想P磨T知S些F组G的J这O喔R喇P不L说S伐R中J急T点I量S也F等R婆H问S那H别I讲S呀P号S谢G喝I今R选R班G
冒M|了E险U G好H|没H
写N|了W P上H的R过T吧D低B漏C法W不S完F到S错K给V没U单H重T好J啊R清H个J嘅S字G先T之S行T哈Q咯S咗R反R下H点S着O对J喇R哪S快I吗O今I|没U了Q下H单H这H算S字H重U写O得Q哦G吗P玩V该E楚J家V份T样R回G次R不O改T说Q哈I半S封F婆S对N就J来O信I未S一O点N注J㗎S心G着P买Q前P号T喇R还Q再J图G条H你N人Q掉O停F那O有N懂T完I丑H什S等P细H啦K告G业J联G钱L要O确H
军D
农G
冤I|家H|不I
冬F
冰E| G
冲M|动U凉G天F冲F|先F了O凉F
决R|赛G不Q定N|了F
况S| R
冷G| E静W得F了L|下S
冻I|结S G
净M|系R
准M|了E信T O买T话R时G|了J个T买S先S下P出G
凉I|先F
凌G|晨H
减Q|肥C点T一S半R|个T点R
凑M|的D够S齐Q个F合E|了Q齐V写S再R
几N|号F多R块S天O点L倍R折S时J|了I再R呀F要U啊H行S吗T好O中G的N没K家H
凭M||觉G
凯E
出L|门I去Q嚟V面G街F来P O院H入R|买R再S啦H没H啊I玩G个T号G食G看R给S单Q哈H坐I呀J你O吗R死H
分L|你F开I析T|没T写I不R你H再R
切M|别P|错G写H
划Q|掉V了U算T不R|来S吧Q买Q
刘M|哥J|了S咗R的T要H買Q
刚I|从D刚R下J到F出F醒F那R回H过E看J把H睡G加H洗H|的Q完J过P了O写R来J车E我R工G家E算T就T班I电H好J信G一J手O地I吧R咗I条Q新H老H睡H机J里I
初O|号F步U
删Q| W掉O一R了N|个R别R片G好G这Q
利G| Q息F
别O|写U帮Z忘A漏A记V入Z不A住X家W算V笑B买S替X报W下S同U接V管V录U给Q嫌F理U收T重U登V再R交X整U忙W等F幫X客F信T介E动R押W个V S走D了V搏V催I太G睡D熬H当O听R送E阻F关E乱E闹E见H少E压U喝G问H拖E怕E慌J把G犹F封E怪J劝F急L担I开G跑F赶F冻G处Q真T饿F嘈H激H碰S打O停F人N找J看L迟F改E寄H捱I取G給T告H错J磨E吵I搞O光H嬲G落N跟N|错A了J漏A单R住U就C的P数U入W得F打T落S气F进V忘C上Q不I太B注S买O交U少E弃C报U人E我N掉D夜F到F去Q佢E算T真P录T记P押V心G意G啊L咧S飞T亲F嘞S门E咯Q都F笑D手H丢E整R开E是H说J先P张F这O给H混E錯B一J好H登P过H消E它S接Q咗I路G账R盘E重S豫G机K回I定S差F撤F你J改G凉G怪H输G多J睡G点I里H搏S哥F见G话I诉G哈L酒I会H累H为G头I图J雨G班G搞R也J庄R走G慢G穷G那K饭I发P喔L当G收O家H续H他N们F压Q行H客I顾H水F赛T讲J电H喝R中J用R
刮M|风G
到K|家E了J没I回I半H I我S死F的P明T喊F傻E吗F头D依G点G不F中Q未G燶Q吐F你K发S啊P底L|再Z吗C未G夜H期T家O单Q别S天Q的Q钱G话F候U才P软F写O里R先R要R定S来Q机U呀L声L还R着Q去R复G账S一J打R有K次Q不N是Q谢H算P收R烦F你P买N对G为S到I得G真H啦J在J心H认Q发P名S确Q
制Q|错R
刷G
刹U|车S
刺G
刻F
前O|天R晚P提T我S没T的P I日S|买R打V是V下U吗T的N那P我S写N张R中R个J开H出G过P赢H忘S了N要P单O嘅Q上K
剔V
剧H
剩H|的G多I|的H少I买I钱K再R
剪M|头G|发G
力E|气H
劝M|住S|买I
办M| R法I
功K
加I|班J的E上G你F油L点S倍S喇G重T|的J单I不Q点Q注G加Q再S等Q
务I
劲I|啊G
劳K| H
势M| P啦G
勇M|士F
勾T|掉R销T
包M| F空T子F烟H|波V不Q买R子H
化D
匙F
区I
医J|院E
十G||了G就T
千M|万F
午K| F好H|了R
半N|夜D S天E场F仙S就T年G截S|没R才G的I月G到G
华C
单N|先T都D退V撤T你P没Q子P啦H别P位G还S写I已S中R取Q有R重T L怎Q来F了O免S啊R身F归T吧S发J车G号G等T输T看H谁R买H喔R哈O|了Q要T别Q钱T我I没O买T错R么S吗P这J消Q看H先R掉S那T天I过I等P今F算J接R价S帮S昨R问O哥R废Q是K就P苦F记K
卖J|鱼O P|佬R才S买P
南E
博F|一G
占T|个S
卡K|点E数G死H|发Q买S复T
卦P|了S
卷F
卸H
厂M|里F
历M|史T了U
厉I|害J
压P|着U S岁I|钱I了J手U
厕J|所I
原P|本S|买T打R
厨I
去J|掉W了I年T看D的T旅H接H没T你I睇G别T行H拿H钓I吃Q哪H打H忙H就J跳J睡I|玩A你H买T呀F啊D啦F的Q行G写Q别R哈I发I再R一P先G我O喇F头H家Q喔G鱼I天I人H等S山H烟I下O算R单P游I有R了L澡H街I它H问Q
参U|考W加Q
又H|来D涨G加G是E发V堵F被E起H到D打G不P迟H要I买J|价F钱E不Q中I送G了L咗H敢Q要Q人H啦H
叉Q| T
及M|么V没S嘛T就T吗Q|话S别Q
友M|问U D来F昨S别I劝T嘅S|不R的Q了O来O咗Q问Q他P天N荐F点G截T是Q才R单K
双O|份T
反Q|了S悔O胜G|了R不R写G
发M|错Z财D我F的P过T给Q癫T出P个F来R烧I工J送S俾S票E大H着S重R梦Q岔S话S一O单H达J群J语H红L晚G早S图G神P|的V这T次S遍V先S单I了O玩S子T人O错R算Q群P样S一P发L才T两S不O看O对Q老R句S经Q当S包K钱G没P开G么R出H理S今G等O来J早T是J资L结G撤Q财J写L旧R什R图H
叔I| A|了S
取N|消P|了H吧R取S消S我H吗S
受M| G累G
变M|卦W L
口M|气F水F袋Q嗨T了R一S
古S
句O| Q
另M|外H一S|个R的S再H单G
只M|是Y要S狗E算T猫J求F系R能I死E买J看R|一V这C面W的R前U问S个P半S啦F第S下Q不J了Q呀H份T试S两S聊S啊G
叫M|人U我J大R你Q|信T买Q你H的H问S家Q别O没Q人R打J不P買S了I就I单S
可K|不Q能P|吗P买P这S就U等S要R了L改R以R换T欠V没Q不P我I别S的I下O
台J|风G词V|了H
叶E
号L|都W啊F也W不H开R差I考I满H发F|写T要V对U得E发R再T喇G下J啊G打S重P啦H等S成I试I改R别R定T学H买K反S
司H|的T|了S买V
叻G
吃H|了H过D K啥G土R点F撑G饭N辣G得Q肉H药H什H|没H吗H有G呢H面H不O嘛F一H写R得J这P
各M|位J一S写R|份U一S都S
合L|适T同F买J|人V合W多G少G就R
吉G| H
同M|一W你W时D意P样U D我K行U|买J份S要I单Q讲I了N先R打J倾T样S中T笑S报H都P问R啦J想I给S入J喔R才S死S话Q交Q吗R
名M|额R|就H我Q
后N|面Q天P再P生I一K那R来S|要T我S打U了P的P写Q不P发Q买P个O准S那N定S天F想P为R班G
吐H
吓M|人Q死L|的T
吖F| F
吗P| P这S|我P就Q了J板Q
吧N|不Q|哈E要R
听N|听W我R P日J到I人R讲Q就R不J你K一S得G话K|先S不R嘅T了I算S没H说N吗J中F一H知S点G话H就J好Q再O发H讲O打I到H
吱H
吵G|死G K了F|了K
吹Q| X水V的U|的O
呀M|你V L|错T
呃U|人V你U下R钱S鬼R|你S啦R㗎P
告L||你U我K不Q写O
呒T
呗M| O
员M||我R
呢M|啲C J注T张Q个Q几G单T|再T先S别T日Q定S买S未T手G啦N了I真R是T上I下R
周M|叔V一E买T的U日G|再S的Q快E打R
味C| G
呵F| G
呷F
呼C
命I| J|不U买R叫S
咁J|多I先E嘈F买S贵Q写T样J傻S就G今H夜I啦G早S冻H|喇H买S钱R呀J人G先H抢G晚H得S㗎Q你T哈H该H我S返I
咋O| U个S
和M| K咗E|重T时G
咗O| S数H佢W钱H好F喇R句R我I租G再R成F你H卡G先T嘅R|未F不U啦G啊I了V我I先S买T喔H张R下F数G再R真R别R死P笑Q你P多I
咧O| T困E
咨T|询T
咩S| P你S呀S|买Q
咬H
咯N
咱F
咳E
品I
哇F
哈M|哈J L|哈F我T买S钱T你Q
哋M|嘅Q|单Q
哎N|别S|错S了O发T
哑I
哗F
哟G
哥J| F也Q别S要K来F都P|了Q买O咗O别S来Q去H我L不J要O好K都G
哪N|个V天Q G|就T好O发T钱R打R写R的P定S了N我P这P
哭D| F了H|了S
哼S
唉M| K|错T了S
唞M|一S|期S
唬T||的S
唱M| T|了G
商Q|量R|了G再S下Q
啊M||了R
問V|我S
啥M|意S时J|思S候J
啦M| L|不Q
啰H|嗦H
啱M|啱F S不S|啱S了I
啲N|先W O钱Q|讲S数G钱H落S买R先H
喂M| E不S老I别O|买G未E板H啊Q不F个K你S
善G
喇N| L
喊M|你S我K|别R写Q
喎V| T
喔M
喜E|欢G L庆H气I事G
喝G|酒G了F G口F多N水H一J|的V了P发S杯H水F不P点J酒L茶I
喷D
嗓F|子H|了I哑J
嗦H
嗰P|张U|不G雨H
嘅R|单T啊S N呀S啦R喇S|不R
嘈A| G
嘎H|嘎G
嘛M| O
嘻J
嘿F| G
噉M|讲U E|下P
噚S|晚R|张Q
器M||了H
嚟K|做S㗎L|乜R呀R
四M| D
囝F
回L|家C个C P再U来L老I一G事U去P消G下I玩G本G话P图H|再U别R定S下H单Q啦G吧S一K行H我K好H打R家G转G当S钱I点G话J这Q不N饭G先Q句R吗I了K说O算O
园I
困I| F
国G|足G
图K|发E给I片H看G|我H的H乐E啥U看I就G写T行H
圆F| G
圈J| F|了I
土O|地F
在K|家F吗B I忙E来U打R想S我Q吃F还Q别O不K旁I的G追S赶P考R|买Q班E不P账S在H下Q过S定V那R么T一F别Q呢I的P吗J场G起Q头J再S敢P门H赶Q上O地J空G还S会G虑R
地K|方R铁J都U J主H里G|买R写R要R
场M||买T
圾M| G
坏H|了E
坐E| F
坚M|持G|不S
型G
垫E|着I
埋K|饭H
城E
堂L
堆M|人R
堵J|在F|了F的T
填P
墨H
壁M|群T|都S姐R买N
士L| F
壮E
声I| L点G
处P|理S都R|了U
备Q|注E份U用U忘U下R选T|的Q是G别Q了K用R
复P|了U K你T盘T|了Q别Q错R
外G|卖H F再H面L婆G|了J大G到H一G来K打H
多M|少Q个B打V点W谢H下T人O K写O余V年F了L说G钱Q转G发S注F是S啲U些T想P啊G客S穿H亏H给H喝I咗P落S久K|一R本U点R买Q退G不J转G你I要R再P都Q好P打Q等P先Q减U晒F当H啲T合P适P成Q用I家G些P思F意H想R次I照H能S该H谢G板G水J零R吃H注P小F行R
夜I| E都I宵G|吃H了Q得H返I
够J|就S位E了I钱Q O|写S买T牌F我G算Q啦H
大K|佬H姨U家O雨H舅R胆K前T点G字G概Q财I老H神V吉G L学H吗U师P忙G早G|买R一I打Q呀G喇F啦H头G下P帮G还R是S就P记J出I起J笑S子K没P喔G押S这P看O财H过H生I有H早G又H个O都L
天L|买T Q没I的P再P不P打Q了F去H见D别U还J吧U写Q第G天K理G补F喝G早F周E買U回G说G来I换E意F继G就Q最O头H加J给J冷H出H欠H接G降H上I漏Q结H忘O放J约F跟R转I睡G已R热I|家D你I下R今H了K去H的N点J雨F落U打Q写Q吃G来K班I转I再P得I多H钱I会F睡G这O空F老F假F没K么G喝I地E赔T热G天L买N牌G几G才T球F忙F水F啊H死I码G账H号Q单O什G押T拿H给O还H注S起P酒H大J手I事H谢G拜E试F工G看O替R学H帮Q生I疼H赶F吗P饭I心L报I儿H澳E茶I一L张O菜D啥H有O预G路G吧O是L出K整S眼H息J上J呀I资G我N先J头H做G重I对J喜J该H两G抵J哈O请H见H掉H鱼I夜I金I到O加J太H听G
太L|阳E D吵H多O卡T|写R不N点Q一S我I错S好H定S晒G
夫J||了S
失M|败P眠F
头M|一F买V发B像E上U了K给H疼I先O再N晕I押T的Q下R大G買R还I请I紧O|次D买H了J钱H单I回I换I成G算S这Q的R下K你L跟I数H得H来K写P喔H出J在H起H没P俾H里I
夸M|张U你G
夺M|冠G
奇M|迹G
奖M|金I J|买U了I我G就S单T写R再Q这Q的R收H为I准H打P
套J
女H|士F婿P G|的I玩U嫁G买Q
奴G
奶L|茶E粉L|钱I
她M|买I们S不S|了S要G买Q不R
好J|了H久D运C像S几D热E看F嘢E别V再R笑T呢S吃G不R消E在S大P吗J夸U得H些R曳G抵G玩H叻G梦H的L累H冷G点J奇S耐I喇J好Q买Q返H兆H钱G没O老I攰H比S心H吧H听H险J|再S我K人O你P胆V笑V息E声F落T下O错R板G给H气F别Q未G打I哈J中I要J头H年G等R来L呀Q记H晚H才H闹G手R行H到Q了N见I不L睡G样Q好O就J都P口G想Q重R刚H谢H一O算I先N没O撤R这O住P生G字H追T意H能G电Q图H嘢I咗P对T少R事P買T两Q
如N|果U U下F不R何R买Q|买T就O钱R打U你F样R没Q个I天S发Q下S一J定S能R班T封S老Q有J了K多R
妇M||了P让Q
妈L| F要H的G买I说J|不T一Q来R说S给Q买O你P我L
妖T||我R
妹J| B儿G也R|买Q
姐I| E好G夫I|了S买Q咗O不Q都H的P
姑D| F娘H
姓G
姨K| B|买V了Q咗Q
娃I| F了H|的U得G考G
娘L| I不R|了R我G个H的H准R
娶F
婆M|不Q的H了E回F要K先Q发P话Q就G|不Q买J再S日H撤T下Q这J回R算T多H啊J手P别O收R说J报R班H喔H知H批S退R咗P等Q写J看G
婚F| I了G
婶G| C|了P
婷G
婿P||了Q
媳M||了O让R
嫁G
嫂I| A|好G
嫌I|弃E少I我I
嫑T
嬲H
子K|好F乱R来F先S收G换J呢H真F去H也R放I多G考J的N给J教G帮G|买R我K别O完F单S上I多F就R先S当R这P思R也I有O消S撤T大H死H想Q回H等P喜I吃H
字K|慢F别G L丑J都G|点F得H好H别J打H谅F就G我O你H写J了N见H丑I
存P|着S档U银T|吧T行R钱F
孙L|子G|机T手R别R
学K| H费I会E了F啦H着U|的T了O买O好G咗R贵H到G你I交H
孩K|子K|的Q发R买S手R要I不N在F放I睡K上G没G
它J|了I L|买G
宇G
守E
安L|大S心H逸G L慰G|叔S买P一G
完J|了I这I就R我H再O呢T|定U聊E一F写T发R就H再O个G决R说R别P你P诉S来K这R睡I钱R饭G吃H回I呢I
官L||为G准G
定M| T了D别S中C要H打T吧S的F呢S稿S|再W你T要S了J先R不J中G下Q单R上J就E
宜Q|点S|买R
宝H|子H I
实M|讲S N|下S
审Q
客J|气D人K J服H|没V的K问S别Q了N
害L
宵I
家L| K买R都R写R好F说S收F玩I别O人G娃H下O一G老J婆P去H转H|了N写Q没R你K一G未G都G事R中T去H饭I好I下P来J的N笑T在I看R着I再Q子K吗I财H买O单O到K回P牌H起J咗L啦L张Q赌S输Q
容P|我V易H|再Q
宿E
寄J|错G|了G
密E|码F
富H| F
寫M|低E
对M|不S吗W Q个E一K好R别S完S劲P面G吧R上E下I就G的I着F伐T门Q|数D起D对O住U下J了J先R不R用U说G的P晚H个I一H吗Q你I好H就J我N没I号R心H改Q
寻P|日O|嘅U张T单S买R寻T思R
导J
寿F| G
封L|顶Z盘K信F|就T不S快G下R前I
将G
小K|钱D时F玩E的Q刘P了G意G奖F姐I单F声H费H那S O|的R了Q要G一J买P记F问U你S大J发P个Q思F多F写P天S不Q这P怡G按S也H开G都J
少M|了H本T打U点P少F些U啲U下R合R好U喝G一Q人P赔R再R吃H|了I等S没G定S转H个R一P号T适R本Q啲T着Q点O说O先Q些Q零S打S钱K我L
尔F
尝G
就K|这A好R别Q算R下U是J写P买O当Q取W它E来H咁G发J天S一F到F想I中H收H听F信F戒G我F要J后S截G问P撤R睡J没I免S完H减T开J爱G|这I些F个I你I样F要R点F它I了L多I看R今D么J别Q问Q倒T的K用S几I说Q心G注H单J买O不N信F退S张R写N两H着R口H下N玩J大I饭H悔R输R掉R
尹G
尾N|款F数Q
局C| H
屁S
居M|然R|买R了O
屋E|里K企K|了I呀I
屏M||了J
山C| H
岁I|钱I|了J
岔V|了S
岸I
崽E
工G| D未F作H先E啦G人G整G啊H|再T一F就U不P这Q还G结G发H才O你K到I啦H
左M|右U
差L|一K H啲T你G钱H|忘D买Q中F没P写Q这S赶I过G打R我K想Q睡H忍R车P手T住Q
己M|买I都T记U看S发T的I选G留O去T|买R报S着R去Q你Q
已N| S入B下T写T经O付G录S|记U单T报U买T的R我Q下O盘U止T看F有R上Q发Q
巴I|适E西E
币L
市I||了G
帅E| H
帆F
师K| E|买V说R话Q未H了K中U算F点R手G天Q死S再Q
希H|望H|中G
带K|头Z了F的G伞H上V娃G我G钱H|买T去H下S押T的Q買R
帮L|我N手H写E衬F小F同J邻G佢G细H他J看S|买F写I帮E的I记G了R下K上H看P落H姐E报G再I注G查T老I对R要J事G撤U掉R打J改T吗E录G婆J不P定T弟I核T妈H问O退T押H换S删S消T得R家R垫H选S取T追I谢H表G李G人J搞I居H该I号S公H多K带J没Q仔F佬H他K出U爸G排E两O照H点I只H子K住I些I交R朋I低H过Q摊I挑P弄H孩G决R给R意S算P
常J
幕M||了F
幫F
干I|活I|呢G
平M| D安D了H平F|我R不I
年I|了E好G回F没F底G的P货I轻R|好F就S单Q的P大H买R过H还D它H我N人G没J写Q多G次I
幸Q|好Q运F|没Q买S
幾J
广H|场F告G
庄M|家Q
庆H|祝E
床C| F了G
库D|为H|准I
应M|急S O酬H|写T买R
底M|买S P单F了F号G是R|不S买P你H我J
店I||不G
庙M|祝T
废O| Y话D
度M| H
康F
廖G
延R
建M|议T
开K|心I过U啥D了O车I玩O几F门F什G张F奖J学I会N错S得G工L猪G|我J的Q再Q看F么I啊E一H说T号F笑P好F什F买P写O不J都G定P会I呀H真I准K你I告H个P以I车I要F为I开I张I喇G钱R未H信Q发I行G
弃S|了R
弄M|一E错R丢F|个H
弊V||错Q
式P| R|样R这Q
弗V|要U
弟M|别H K要I报G|了R的T你Q我O咗P上Q
张M|到Q不S是R你R的S写R姐O|不S了Q瞓Q都E咗S买P没Q的O个H写L
弯H
弹R
强E
归N|老S
当P|真W我W没W时S单S了G|没V发Q就P有N傻R这S板P吧R到Q费G看Q是O啦S见P
录N|过U O哦S入H哈S|没T
彩M|头D都U I金H|买S的T
彭G
影J| G
待S|定T我S|再Q
很H| J多Q|人Q
得K|别T很J上P闲G真F钱S不P行S要H下S少F呢R对P清F吗S我L顶G早H买O美R留R起J搞S事F食P|没S了R买R么S嘛S先T你H吗O点G我O上G本R啊Q少P呀R疼H落R好I改S中H子J饭H等S帮Q起R要P算P蚊T多I问R啦J俾H大J
微I|信I|转H
德D
心K| J慌T思S态F疼P写I买F|不O了O买K报T撤T下R有F发S一H点G先T错H的Q得I
必K|须F中L|信S不S我Q
忍M|住S|了Q
志I
忘I|记I带G删T J|我H哈G谢G过S买P写O上K喔E不O来G忘G的O今H呀I删S钱J关F
忙G| K不G吗F死H得G到G吧H写R|着E忙G的G
快I|点D写C H递G啲F封H到H一G|了I写J要G啦F哈F掉T到I盘I上I
念J|紧U|你S
忽Q|略U
态J
怂P|了U
怎N|样T|算U的S写R都Q赔R买O看R还J
怕L|亏S|买I就F点G写I发J上I等R别P错O算S
思M|不R寻R一E|再T错U不S了P啊T晚I先R吧Q
怡G|情H
急J| J着Q写R死H慢J|慢I急G等S别R定Q
性I| K
怪I|你F我I|了G啦H
总J| J之R算F数J|你H本R少J多J
恁H||啊G
恋D
恢J|复J
恩F
恭L|喜L
息J|一U|期U
恶U|作S|剧S
恼F
悔O|了W|了O
您I|了G
悬W
情K|况S
惊J| G
惜M||了V
惨I
惯D
想M|想X V到B一Q好P多U家E玩Q你F法R改T退Q买K哈S我H中G这S不Q出J要P赢G越T得R撤S去J动H换P通S起L|这R又S别S再Q少T钱Q你O说R下P算R样R买K等S单P一K没J气G点J啦R美S去I上H个N就H奖H它I怕S号S天J楚Q先O道S后Q
愁I
意M|见V了I就S向T思P好J再S|不S再U错S买O别S单Q算T先R话S晚H天I我Q的J
感H|冒C谢J|了J不P
愧F
愿I| H
慌L|写S K
慕K| Q
慢I|慢G写E来H N着T|来H写I急H
慧G
慰F
慳W|返U
憨M|包T
懂H|的E Q就I
懒M|猪E G
戏M|飞H|的W
成O|别T新H晚F港G本Q日N现I高J零H清I不P大K|字E啦J班F多I币G未HgH子H停H金I铁J呀I不P淡I我L钱I覆H通H写R
我L|没S J的I也E先G这E不P问R才T重S了E都D上U来D刚C是G最T打J家I就O别T同P在I睇O写K买K帮J又H前T退R呀E哥Q落I第I挑T儿P信I呢G收S妈K改P账D至T要K选O自J听H得T核R消T中I追E一L钱R啱F查S头J早S划U怕Q们I换Q哈F考S交Q如U照G手Q拿Q保R未S睡H研E压R垫H算N依R盯F嘅Q和Q忍S倒H去K知G啦I抄G搏R封T再O喇G邻S好J定S昨N心I顶Q做F肯S怂T瞎T喊S估T用G反R推S他K迟S妹N大Q电P找P吃K女O放P赢I付H下L记K当O|没Q跟R不O问Q重W发P了N改T先Q别P再O对P期T些F才R单K昨S掉T去P来O头P哦R算O都Q好K婿U行J核T落J死S也P虑T听O悔T要L转J婆O晚Q退T有P住O中J时Q你L带I出O面H喇O班H给N么P说K乱R豫U上K帮K动S已S理Q走R嘞S个L话N她P过O客F思R是N写L睡J水H咗K赚U决R慢G啲S生H差F呢P菜G大J老O叫H紧R單U年T次L绍G为T知O取R咧R啥Q骂S啱H啦N照R以I想N运H天N朋Q那N商S忙H公O犹S超R查Q注K包H心K经R醒Q还N楼G漏F这N己K仔R梦J砸R款T门H胆U猫I咩Q量Q然S红H管G参U羡S送G慕S高Q两P关S如R前Q陪F煮H跑G群H咯P各R按Q队H偷S笔R碰R谂Q播H吧P录G能K让J工K娃H喜H押L路G消Q几L封G下N练S口N进J究I便R刚O到O整J卡F聊I呀N后O加J摊H托J同O满G酒I奶F间R很J亏T呗G传R新N主O迁T在O球G久H返P空G种I瞧R而R烟I式R结Q舅P只K
戒M|了V烟G指G酒E赌R|掉F不Q
或U
戚M|们S|了R我R
截O|止G图P啦F|的R未D别S我J里T没H了Q不S
戴J
户J||了Q
房F|东T子I G租I|钱I买P换H
所M| F有S谓F
扇F
手M|机K滑R误V写E头P买G术I睇R啦T喇T套H酸G快S欠T|字F乱U换E出S了O打L去S慢E住F别P发O用F是J重G误T号H下R紧O一L个J旺H新G话G充E买K要K哈R份J机R按O老J都G在R拿J冻G样I
才R|算V买S下T写S不U要T有K冲V没F押S睡H想H|空F买T发E要T的J呢T写R来G数R钱R过Q算P吧R重H不L电H完H呀R这I那R
扎G
打O|了V牌I麻E雷F听W死U算P包E字J完P扰G哦V球E错O住T卡E哈U平F嘅S车F咗T架G针F O风F烊F多S边H叉S我H啊T工H电K|慢E话H将E到E就R去J的Q买P哈G折U比T没Q算R样T啊Q雀E他R子G睡G再Q真Q未F贵G电H说R你K炉G车G结S份R球G玩S这O是J勾F住S零R喇I写O想H见G方L叉S半J
扔M|钱S|海S落R
托M|梦H我J|的I了Q
扣K| H了F|没S
扫C
扭F
扯V|淡U
扰H|你F
扶F
批M| T|了J
找J|别W不F了G续G我I返G|写U人S钱F到F的Q买K了J
抄P|来U错T给S的Q|的Q我S你S
把L|我F它W H钱O那S握Q车F|再V不S个U给H了K写H下S吧R收Q说S换R
抓M|紧D
投M|了Y注V F
抖M|音U了S发R
折M| Q|了I
抢I|钱E到I錢G着P|咩F买Q啊H的V
报N|单B过V了R一E价T到F纸O不R|价T买R要S你R单I个J再Q别P不O上R报S
抱I||晚G不S
抵I|不R锡G买Q了J|抵S
抹T|了T掉Q
押P|了Z J金E咗S两G|不S
抽P|烟F了R|了R
担E|心F|钱H
拉M|倒W|吧P
拍M|谢E板U照K|我F了E照H给H发H
拎G|咗F|你H俾H
拐M|了T
拒R
拖K
招E
拜J|的T拜H号H J了G|了H拜G
拟U
拦S
择W
拼I|音G一G
拿P|去X掉S给F F手R个G主R到I|准U意T的O玩G不S打U了K你K乱Q机R漂T去P别Q来O金H
持E|你H
挂M|起U账E了F|了F
指J| F
按O|错X的V到T出Q这G|写G不U了N别Q的O算S
挑Q|的B一S R挑S|个U
挣E|点H
挤H
挪T
挺F|好G
捂R|着S
捎G
捐F
捞D
捡O||钱G了G
换N|一Y S了F掉V车F咗F别R我G|了E个S啦F好G多H币F手E新K机L写S钱G子F号Q像G班G大J别R头H下Q气E清H车GgH等O信G再Q电H铁I作G还H不K金J高J淡I在S换Q微H是I我N呀H支I
捧D|场F
捱G|夜H
掂M|量T
掉Q| S吧V这T一T的R|个T了J单N里G
排M|骨F|呢H队I
探U
接L|着A R写G孩G单J了S这R哦S电G下F一G|子F了Q来G学G路E孩G话H这R玩G
推Q|介V|的H买U吗T不S
提J|是T交W了G前K|不Q买R
插F
握P
揭U
揸M||先E
揿W
搁R|着U
搏M|一E下C个G杀F啦S P|搏G
搞M|一E R漏F掂E快G了T点F定G忘H|了S我H不R下H点H
搬H|家J|了F
搭M|车D地G|铁G
搵V|你G
摆M|酒F|了G
摊M|了F
摔F|了I
摩H
摸I
撑F|了I
撕V|了T
撞H
撤T| U回W单S掉S下S一Q吧T|吧U来R下S别Q报H写J你R不I
播M| E说S间Q话S|了G的R说R买P
撳V|钱G错T亲U|俾G你F
撸F|串G
操P
擦M|掉U
攒R|着V
攞M|粮C返R|嚟T出R
支M|持F|宝F你H
攰D|到H亲G
收M|到E回Y手X Q这W一D工G钱C款E了S藏U摊F漏F单J着F好F就T档E下F据E得T返T完G咗H|没F未E再U写R了O吗G别T到H种T钱J复F算O才S吧H话Q不O有H我N成Q就O哈G点I好G单L谢J码H是G上J发J去O
改P| U一X改V了I好U名D日J成R主R小T不I吗S到O下S单S天L|下W等V了H别R再Q去F点V意T这J发R先S还F是F来K一N我P呀I吧O玩S注R买O吗S落Q单O帮R叫F牌H号S
放K|心C假B着S学F弃S工F你I一T到T|我S了I你H写H抽D别R一G不H买R
效U| V
敏E
教N|练E教T程U新S你R学S一R|下T我R么S的P怎R单R人S
敢N| T买Q下T收U看F写T整S接T|了Q敢I么R收S
散M|了U伙T
数M|字O一E俾G喇I我G先S钱G对R的P|下H算F你H不O过G定R要U等R转H写R
敲M|门E
整O|了V点E一G两E起F错Q天G|了Q没T不Q别S个J
文L|化F
斌E
斗F|地H|主H
料M| N|不R
斟U|酌U
斤J| F
断M|了H
新J|的K打H发Q车H闻P单K H号G澳O|这R啊G字I写R啦H
方M||买R打G话I
旁K|边K
旅F|行H游K
无N|爱X视X R效P误F聊J|买Q写H
日K|先X再Q落R不G本E买R嘅S去I好G一H张S嗰R快I吧T写R输G|写U落T买R你G钱F不S这S嘅T先H到J注Q啦Q单Q张R停I乐H死J未I讲R食I呀L聊S一J过J咗J工J打Q呢P饭I
旧R|单T的Q写G F|成G换G写Q
早J|点A餐D起G就Q K唞F安I饭I下R再R|了Q单R就R早G写O睡H过Q中F好R这P说T来H别P发L想G钱G一R心I道Q我Q那R班G点G定Q子P息H
时L|间J打H再R下H|了Q买T要S定S没J就O我O是P再Q多F动S
旺E| F我G
明O|天P晚R白F儿T|再R的R买S我T写R才S见I还H打R来H转F家H要P得F落R发Q给K拿H没H试H别Q考H定S雨G聊F是H会G补G结I那Q今Q钱I学I加G
易H| G
星H|期J
春E||了G
昨O|日S儿R|的Q单S这V了K买P张U今H我I没J就S一G喝F梦G天K打R还E钱G是P写O到I大H球F睡H漏Q转I下P报U又I过O输I啥F去I发Q亏I差H开L死I什F雨G看K抵H号R真H赢L气I忘P给O点J谢H買S比G几H对J掉H老G做H多L班I早H酒H赶G扣G心G空H在P欠H嘅Q押S听G生I饭I算K回I咗G跟P手G啊J分H
是M|这R上R下T不O P发Q老J那G别R我K单R要H给P问H有I昨O今P算N重F啥T刚S还S打H开H前R太T赢R你K他L它J让R同P说Q好I省Q|写Q买O天P期T给R看S真D人H昨T还U别R了O打O吧Q个P才R要O多O法T思R婆H等P说I吗O张Q笑G奖P回K稿S撤S再O下N单N钱O那O价I玩K己I自I可H哥J发K重R啦S第I账P财P错Q定K啊G改R我K收H它H没K欠S式Q着Q班P上N复I头O板O
晒M|钱R啦H|单S
晕G| I
晚L|上J安C我U帮H又E别Q都Q中K有G晚S不N先F了O买L还K赢J啲S忘R他G做H加J投T|买R的P这T再R就P见E点I写Q啥D咗H张R要Q过S球F单Q着I去G一J输G梦H玩S是P人O都Q帮R起G不K对F比H子G到J加G定O打O先J押Q马G饭I早I落P电G少I气K它G奖L接G明R钱K账G猪E差H有J扰H家Q意H了N大H谢H停H门H财I住Q和F准P班K看I什K呢G跟P
晨E
普I|通G|话G
景E
暂P|停Q不T缓S时K|下T不Q了H记S
暖G
暴J|富L
曳G
更M|正S
曼F
替M|我P人T他G|买I了R的K打I不P写H要H
最M|少X多V低X后I高X好G|买U打S了H那T下S一K发Q多O单F来P行R钱R
會M|计F
月K|号C了G酒I|的S不S给H开I你H号H婚I啦K结L没G
有K|空G没R错R误V你E人O钱N病U时F乜T得G写Q位R事I錢U变U感H名R来G咩R问P劳G咁S鬼R我H出S食I数E别H|买S这T先V错U写P号V用V来J么U我J题S住G会U要P佬R老E吗P单K再Q饭H一J意R样S着P看I觉G车G啦O个P说J该H啊P哈J跟T的L感F泊I乱H无N议T找H福G得L吃G怕R少H押Q入Q手H落J人J谢I搞S任Q都P才Q茶G出Q算O法P额R开G食H咩Q
朋K||问V写G不P的K嘅T劝R绍G
服C| I
期N|的R没G差F都Q停U这R O中K免S出G用P吧S还G|的Q期F没G下R单R不I人R帮T开H了K别Q都Q呀R对T嘅R过Q赔S几G啥E么H押S些R天Q抵J金H一O差H惜G可G中L
木D
未P|啊D H呢E停H定T决R谂S返H瞓J确T|定U好S啊P掂R到P别R
末M|再Q|车E
本N|来X期E钱S就H上Q|没T有U住R发P的Q写I不O个R忍R老S来I买P
术G
机K|换G乱S场F图R票H K号F|的R不N乱S用G字H买P别S发N啦G贵G人O
杂M|志T
李M|写T|了P要G的N我Q
材M|料E
束I| H
杠E
条M| O是Q别Q为S条T发H|了Q的S是V再U准S要R
来K|了I再V一J不Q玩I没F你H着S无F喝H买I我I坐H的L问S找I吗F矣F赛T|单G不Q别S份U要U嘛T了P来I没S看S及O个I好I先Q的P他Q撤T收Q定R点H再Q下I就R酒H回R得K到K起S玩H人H多I今S等Q哈J里I对R子R气I
杯I| K
杰G
松J
板M| K那F别O写H好J不J再G的R在I对G你I前Q赶R免S下P儿H|一F买R个H先S了O得S吗P我K及R的P你H啊Q天H哈P气G下K该J落P别R点I啦P未I心H头Q不L打O账G要P喇P给I漏G话H日P喔P住I赶Q
极E
析T
林H
果O|买R没N还R O|买T一H写R这S就N我L有R才S
架J|了J J
某J|囝I
查M|收C查T过I|别T这R单S机P囝I再R
标M| G
树F
校E||了H
样N|报U的Q发T算S就E板S写O买L式R对P行P|不V吗V多V对R单V看T以R来U得R别R中S没R买H钱J下Q你O可Q老S就N
核P|实T S对N|再T了G下P没F
根H
格M|式T张R|样R这Q不Q下R对Q
桌K| F
档M| V先F
梅E
梦M|到F见I想D啦U话Q的I|的H发G到F了N醒F号H个G
梯G
检I| F|过H下S
棋F|输H|了G
棒C| H
楚K|了C吧H|写G买P
楼H|下L上G I|陈T太S他H到I在I
概R
榴H|莲H
模S|板U拟T
欠I|你D的J就T着L我I|一F转G你F买S就R少G到H
次M| P就T先T你F见F买O来H都F次S剩I啦T我Q吧Q的O这R赢I|了I单T不F你I写R点G我I这K买N次J看S落S的N来I发H吗Q先I饭G那G打S抵H错I谢I里I到J天H中J赔R面H下P起H完G帮R酒G对I
欢E| H
欧F
款M| I再R|写S你H单T发G算S不P
歇T|一P菜T T|期S
歉M||晚G
歌G
止M||单Q
正O|确R|的U
此R
步M|步F
武F
歹M||啦G
死L| K了I喇U人G都T鬼G我P佬G不Q|不N成F写S日H买O打S上R都O
残U
毋U|通P免O着R买T|入R喔S啊T写R
母N|汤Q娘H|漏F错F入S
每N|人W个H次G|份S下T注R谢Q
比Q|方V分C U我F赛H如S|了G样S说T咗G
毕G
毛L|病G
民H
气I| J了E预G死Q好J旺I得G人K一G再Q|买Q了K报G错H死H人I样F不N
水K|果D紧V报S鱼V费F O|信T买S少U到G了K没I的R一G
求L|中C|钱E中F就I啦G买R
汇G
汉I
汗F
汤L| I入S漏G|错F
沒M|有G F
沙E|发G
没N|事A说W钱S定S写S赶V错D人G须X空E想Q确V选W录W别D给T跟Q买P啥C带F下Q同U份T见J听R到P打P睡I要T关E付U停G收Q其F批U吃J谈V了K中K用E出H心S多E良D落Q赔U答U忘F记S喝F少G雨G真T天H凑Q讲S让U商S意G迟E核T来O上R网G几E热G精G转R赢J退G完G算O晒S进R结Q叫R点Q抢I风F饭G水F喇G信P问K嘞G洗H办J本S兴U镭R粮S|过E上R完U别R买Q下Q好Q没G谢B是E你I吃D清Q错H定S写P他P进W饭H算Q的J哦U该F都D心Q看J题H我N天H成Q呢P也F钱P等R来J么I到N雨F意Q少F死G及T今H楚T不N快F人I大F撤R转G理H单N号I懂Q事Q记P说I爱G同T急T会Q见H工G账O烦H真G握S胆U点K嘛R找H紧G去O还H路Q当O动T冲T咯R运G放J顶F呀O消H赶F婆N话O靠F聊I有I梯H乱R那P中I新H里Q命H哪H喝H得P次J门H确Q出P病G入R性H要N堵P量K在N先N神I菜G
河E
油F|价F了D L|钱I
沾M|沾H|气H
泊H
法Q||了U
泡L|面F D
波M| R
泥F| H
注O| J意D不H就R写F哈R多S|再S吧S哈S日P出S字E都I是I
泪G
洁D
洗J|碗D了F澡I
活F
流M|量D水F|了I
浇E
测Q|一S|不R
浩F
海F| F
涂P||了S
消P| U吧T给R|我Q的G
涨E|了J|了F
淋E
混M|了O
添I
清M|楚K醒R了H掉T淡I空S明G K|不Q吧G别I我N下S买P打G写K等Q先N
温D| G
港M| Q币H队G|了P
游F| I|了I
湖G|人F
湿H|了H
溜F
滑P|了S
满M|了S月I满F人G|就R酒H
滴H|滴F
漂M|亮F
漏I|咗E单C J了P我F掉F啊G买T啦G呀G|啊H单Q我L等Q的O吧S这J
演M|示U
潘G
澡G| G了F
澳P|门Q|吗S号I中F我G
激G|死F动J气G
火F| G车G锅K
灯G| G
炉E
炒F|股H|了H
炖D
点M|的R忘E头R吧V睡F好V睇U发G小F错R点F球F再P办U算S一G半F给K了O乱G来I儿F会S下Q别H啊E哈F怕R酒I落Q定S|钱G了P下K再U好N一J得H买Q不K呢P菜F错G呀T气G这P算Q没O单H的K等R玩J起J事H㗎S老I哈I才Q家I啦Q款G发P止E上J花H忘H吧J死G封G
烊G
烟A| E钱H了G|了G
烤E
烦J|别T帮J你J再G J写G了J记G|了Q掉S出T
烧I|了E烤I|了G去H
烫F
热H|水G死G得J不H到H啊H|热H不I
然H|后E买R|了Q
煞G|了G
照H|旧D写D这S片H顾I给H K发H常F看H|写H下F个R我I喇F一R行G
煮B|饭G了G咗G飯H|呀H
煲E|汤F
熟G
熬G|夜K
燕E
燶Q
爆J
爬F|山H
爱M|买O吃I|的H
爷M|爷I了H F
爸K| F的H买J要G了G|不P要S一R来S
爽E|快I
片M| E了G
版U
牌I| J去G号F
牙F| F|了F
牛D| K
牢H
物L
牯U
特J|别D|开H
犯M|了K
犹P|豫O|的T写G了G
狂T|追S打S
狗E| G|了I
狠E
独M|胆T
猜L|的E|买S
猪J|先T F肉I手G|买T
猫I|踩W F没G|了G到R
猴D
玄M|学G|图R
率N| W|了T买T
王M| H要G也Q|了P我Q咗R下S的O
玩P|玩D了S笑P一E手H牌E啦U N下Q这H哈R啊R的N呢P喇S而G|啦R真H咋T话U个H下J㗎R这Q单N一G就K没R天F上F把H买J
现L|金D了Q|还R赶R了Q不O你I要S上P
珍E
班I|了G车D K人R没F呢G|买S你J定S钱I好Q上H记U死H
球G|了Q赢G赛K|买R
理N| O
琴M||嘅V落Q我R
瓜I| H
瓶E
甜C| H
生F|日D D意D了J咗F效U头J|买R点H啊F次I乐I啦H没J
用N|写Y的T回E找G等D管S问G改F我R钱T你S退G记S不S|我H写J不Q你I老F下P照H电G量F号H婆G班H直J
田F
由I
甲F
申S|请S
电H|费G话K了J梯I影F先H动H|再T里S说Q写P电F买S打H的K不J没J接H到H好G车I
男G
留Q|给V返U到S个P T了H住S来S|个T钱R交U不Q过S的S看S别Q给I写Q租S饭R用O年R了I吧T房S上Q再Q
略V| T
番Q
疫G|苗G|了G
疯M||吧S买R打S吗T
疼I| G
病P|吧Q|买R
痒H| H
痛I| J
痴U|线S
瘦G|了E
瘾L
癫S| Q
登Q|的U嘅U记J机E了R到R|没S过R不R一I我O
發S|錯T
白M|瞎S了F|钱T一D
的M|话T钱F N旧T单O那P这T一J例U都I不O还S啦Q吧Q就P我I买E菜G抵G才T别O要G写F命G心E手G换H天H日H截R酒G账J你P为R庄S当H聊T时J发I重R对I新F下G跑S鱼H快G纸T|别Q这H你P看S转H到J天I不N要P条W发O抵F收K等R赔U再P吗O的L板F清H单O个P买K用H着I当R扣G就P写L给K谢G对P张P金I才S掉J次G打R图R行Q报S问S撤R录R好N是N都L今J账P我N知V晚J回I消S说O完G气L误S大J明I呢K起L假T无S错O子N能I带R核Q兑Q西U吧P旧S茶H饭I候J很G进J容S
皇M|马F
皮M| G
盐E
盒M|饭G
盖G
盗U
盘M|就S了P
盯F
直I|没E接I播H觉G买Q在G|写G停H间Q说S你H
相K|信E亲H邻S
盼E
省S|下S了U点S返S|的B吧T钱P
看M|看V到J得D住C着O你S了G准D行S见J不O错R再R哈S完P直G电F下I情R过I能R N一K的P开I戏Q仔I对Q心S有Q懂R热R要Q|不Q写I对U了I再P情W机D的P么T下J气T重U说O定P播G况S号T吗I奖H楚J没K看G张F买O先R懂Q发O能R人P条Q什R啊G期R撤S到I细H睡I图G聊H心R你K影H视G样O别N得P吧K喜H已R顺H啦H等Q息H闹R只H
真J|好E Q敢V假U香H多G心R乖G买J的J要H歹G贵F难G冲R该T|不G我R线P会S错H了N势G漏G住Q胆R落Q钱N啊I嘞S癫R
眼J|睛H了P|错V字G
着N|玩R写R呢F别T先T凉D了I不S给V点I等Q明Q打R|写O我O等R买K给I别P了O奖G发L好H用R信S下O就H来K
睇M|嚟V不U戏C波C住F医G|不T个F明T得R啲S生G了R返R运H呢T
睛H
睡F| E了F不F觉H着K好E会G醒Q得H|着E的T没G单H才G买H吗G再Q
瞅S|瞅V你F
瞎O|写U按U买E发S钱S扯R|的Q
瞓B|觉G I|未G
瞧U|瞧S S
知M|真S你Q|写U假S发S买O好K
矩K| H
短I
石G
码L|发H也T|成H的H了J要R
砍M|价H
研O|究Q|了F
砖F
破I
砸M|了T
硬G
确M|定I认P|再V了G写Q吗U别R
碎F|了G
碗H| K
碰P|运H Q|气G了P
磕E
磨M| U
示W|范V R|下S
礼J|拜Q|的T
祖G
祝I|你F|财H中H好I
神K| D经T棍U婆R了F|病R信R不R
票J||成I
福B
离M|邻Q|舍Q
秋I
种M|写R|吗S买S不Q算Q收P
租I| J
积E
称H
稍M|等I
税G
稳H|了E不T住F
稻E
稿O| Q
究M|了G|一H
穷M|到X|燶R
空N|调A着U气T来I|写E一I天I上I
穿G
站G|了G
竟M|然R
童E
笋F
笑M|我E死Q醒D的R了F啦R真G呢S|了F我J真H别P
笔L|误S R
第K|一K日Q二Q|次D单F回F个R你F再S期F买J下I注T是R那R了R来H要R不S名F行N的O
等O|我V下G等U他X你D P开G着D老R了E中G出S车F有T到F通R工R她S哪R不G门F好G回Q消T公H一J得F最R|再S定S完S你I呢C改T重T转G奖F确R饭F问T话R讲T说Q买P去G车E补U接E打O儿P认Q期R新S还H粮S好Q决R息S账R准T给K楚T家S出O点S吃J交H回P知R板R看P要I一L才P来P上L批T请H信Q号Q结H头P钟H开J选R付I跟O灯G直I同R金R婆N覆T量R过J月S终Q谂R电O凉G这O料T分K哈P快H想O拍S门G封H呀J里S后S们R齐R消P够Q娘S茶H机H
筋G| G
答S|复U应O你S
签G|了G|不T
算O|了W Q啦W球W多F账G数P我O喇T你F这S错I逑T今T哈S上G鸟U一L下J买O咗S|没U一D你F下J要R再Q了J啦T来G吗T多J别R次R说J大H注S先Q哈Q住S我K上K少K人P期R得F钱K他Q账K转I哥S呀R遍S
管J| S这S它R钱H|买H这H
箭G
箱G||了H
篱N|他T|了S
米H||了G
类T|似S
粉I|钱J
粘T|贴R|了T
粥F
粮M|先T食G出R|你I哈P钱H落R
精K|神G
糊M|了J|的S不S发S
糖E|水H
糟Q|糕S|了S
系O|别R咁J癫R|下T玩T咁S多F落S先H句Q线P意Q不H单R了R钱O
素G
紧M|张H写F的G O|瞓Q到Q着Q来F给G
累D|死H K|了K
繁G
纠R|结Q
红F|包H色G|发G
级I
纪I
纯U|属S
纸M||不T了Q
线I| K
练N|手W习V G练T打S|的Q单S字R
组M|我E K|我G
细I|点G路T H|乱S撳T
终K|于G|了G
绍M|嘅V来G|的F
经M|理B写Q报S买S病R下S有R转I|买R写R你S别P好Q
结L|婚E果O账H了J J清L束I的S|吗R不S单S的P日J
给M| E你K的C别T个O我L了I写T过T买S钱K俺I他O准R|的Q买I你U带D看P不Q要G打F写O那T准S对R钱I人Q入S玩U这P底F单O考R呀T话Q留H参S信Q意S老N别J没J样S分S是Q就P他P几S边Q瞧R娘F见S婆J开G定S才P着I红I复S哦O姐H爸H划S出Q嘞Q吗Q钟S排F取E价R讲S张P登R少Q己N零F再J包J走S
绝M||别T
统M|计V统J
继G|续H
续K
绿F
缓T|缓T S一S|缓R
编M|的U
缘G
缩V
缺M||来G
网K| H不G上P|慢F不G好J到P卡T刚H
罢Y|了U S|啦R
罩E
羊F|牯U
羡K|慕K
群M|友U主P人R|买R的T都P人J我J哈H有S信S你H下R啦H押R加I推S打P着R笑S
翠F
翻M|身E倍S出Q|来R
老K|家E友D人D板L衬V公O样F李R是K规G单V天F冷F王O朋F同Q了E热G早T妹H哥H幺S号F H|先S不P个J别Q撤V咗P没Q多G上Q写O家G我K吗P账S在I收O吃F他R加F出G才T打O报Q矩G见G及S班F该J儿K改R睡G下O忙G喝H前P好J再O还P跟Q落J肯T选F有J号J倾T给N照H完R死R客G咁H注I着L财H期R昨P回N痴R找J免T发N啦O退P送G酒H理J紧S鱼H羡R机I你O慕R到J嘅I眼I傅P返Q翻S学P掉T停S跑G买L消S面H把P听I半F三H那P虑R头N差H中P呀O考Q用Q玩P饭K今K戒F条H
考M|虑P试H上E了G得E|了I下P的R没F大H虑R
而M|已T|不J没T收H下Q未I单I
耍M|笑T哈G了T|的V
耐F|没H心G|见I
聊I| G了E聊R|的U写I注R买R
职D| G
聚B|餐G聚E会H G|了G
肉I||一I起G
肖Q|也S|好H
肚F|子G
股J
肥I|仔W|买Q了Q
肯Q|定H买S U收S
肿E
胃E
胆M| U
背H
胎D
胖H|了E
胜D
胡M|子E|的T
能N|买Y下S改T欠U写O赊T退S接T撤S会S收O发P|能T少V就O多T不Q改S个H先R样S买N要S再S换U单U话Q欠S了K账R写P的J折S等Q钱Q一I退R声G着Q算P撤Q
脑M||的Q发T
脚A| G|了J
脱M|了S
脸L| H
脾F|气F
腰B|疼I|了G
腿J||了G
膏G
自M|动U|发U都T看S不P的L报S去S来U写Q选G买K咗K留O着R
臭F
至T|多U少Q买U落T讲U|买R来S写R是Q下Q
舅M|哥R|也S
舍O||了P
舒H|服I
舞D| G
航G|班H
艺H
节J
芝F
花J|多R H眼P呗G|了Q本R错S钱Q
芳E
苏H
苗F
若V|是T|就S买R了R
苦F|了E啦G
英E
苹G|果F|一I
茶G| D叶H先I|好H了J听T
草Q|稿U
荐M| S买R的L
荣F
药J| J
荷R|包R
莉E
莲E
菜G|钱E K心H|的U贵F上G吃G来I多H
菩I|萨I
萨I
落O|咗T下A飞W个C到T雨E啊V注P错F住O班H漏F哈S街F几H不Q了Q海S咯S|注E我H到H没R落R好R雨J了I咯R钱J收H先P该H住S过I有S
蒙E
薛F
薪M||了G
藏O
虎B| H
虑P| V的T下O考Q|了F下S虑Q
虾G
蚊K|一F子H
蛇C
蛋H|糕F
蛮D
螺E
血H| H|了J
行M|不S吗U就R撳F街F李F N写F是F情Q|的J买S钱H喇E不Q再Q转F
街D| E市I坊T
衣E|服G
补J| I发U上K你F两I
表K|情I|的U要J买O咗N
衬P|下G
衰H|人H
袋S
被H|盗U子F骂F|了O不O收S婆P别R
装I|修I
裙E
裤L|子F|了E
西J|瓜G
要L|了W是V改T的F不P开E O换S中D打F漏C等T一Q加R买K忘F命F发I来H写J封F再H超R系V撤T退S喇T落H玩F啦T跟G早G录S去K得J想S么R紧J搬G出G喝H花P我N住R呢T单R这K迟G吗T收I笑H|了G不Q买Q打S错B等U一Q要K多R写K下P来R过P算O还Q改S本P退U定T看T行H话R今R意T成Q奖Q班H别J换Q去O份Q快I漏F这N么P消R机G得O报F上P价S个O晚R吗N停S些I呢P哦J喝H就O敢T头P他P号S掉K几P吃H进R押S紧I周F加N
覆N|你Q|先T
见H|啦E怪H我H了K啊H没G|不S给F单S了K
观T|望R
规M|则T矩K
视M||了D的T买S
觉M| B得T先E不T了H|不Q吗S写R呢R行R对R样R
解M|一S|下V
触S| R
言M| P
記I
話M||買S
說W
諗S
講U
譬R|如R
计L|下S L|这T先R
认L| Q了H真H识I再Q|再U
讨I|个F论S|就G
让M|我K V他R你P老Q|的I下S问T先S看S我R写O老O给G算S想S好F中G去F多H送F次H机G公Q
训J
议P| Q
记M|得G了R过W下D一H录P O着H买T低E别T牢F错K哦Q哈S住I性I清G先S的P这P|没S了P我I别P写I上I买T有T过S下J吗R是Q去S等S一N数Q漏H这Q用T里S啊K那T单J报Q号Q楚G回I的P入R同T他S谢G
讲P|买W Q下T笑Q真R玩R讲T的R嘅R信F句Q话F要R耍S|买T啦T㗎R的S信U嘅R用H哈T啫T咋Q玩Q个P不O嘛R喔R我O
许P|买U|愿H
论O|文E
识K
诉M|你U我K|不Q
诊F
试N|下U发U J机V打U算U试K没G过G|了E别T机U气F发Q不O你R买H的Q能S下O看H运I
诚H
话O|要V买T O就T实U里U想U算F再R你S费E会S我J|买Q开U再U过T信R了N别R咗R接H晚S多H一H算R写I说K跟R数I当R
询T
该J| F晒G不T别R帮G我G落F下U买P|了I我I不S下T
语L||别R
误S|触T Q发R会Q点S
说M| Q话E说X必W我F了I你G的P着U吧T他Q一G不N要P她T过T今P声F买K会T谢H呢T笑Q别R换T没I再S而Q错P|再V要Q别R写J等T不O行S好Q谢F样S都F买O消T玩N而Q呢R就I上H才R退T出N家H吧K的N得J已Q天P也I动S吗P取S听Q收S数J一P信O多P旺I清F停R可S
请K|你F客I别S F问Q帮J教Q忽Q|饭F个F食H吃I下P单R略Q
读E
课I||了G
谁M|的W买V写S傻T要T会T愿T敢T|的V这S傻V不G单U要U买O意T先S才S么R没I
谂T|住E谂U下S落R清S多T|不R楚S
调N| K整S一S|一S下O
谈Q| T
谓F
谢H|了C你G K啦F侬F过I龙T|哈G侬G啦H不R次G谢H你L上H龙T一I
谱N|吗T不S
豆I||了S
象M| F
豫O|的S R了G|写H
買Q| Q了R咗O呢U|了R不R慕T羡T中S真S
費M|事S
贞G
财F| E神G了P运I|就T了J
败M| S
账I|没F了I再R就S K结F用T上Q对H吧F|算F不R这U了K买S我I才T发J的R没I一H好F点H下N清I注G错G底F看J
货F||了F
贪K|心H
贴N|错T士T|了G的P
贵M|到G过I|了T要T金H抢H
费M|事U又H刚G|买R贵F交I搞R
贺G
贼D
资P|还H料P|不U再S你I算R
赊L|就R|写R
赌Q|了W球F R|输F不S起S
赔N|多S率O|少T多V单T写H不O再R先R的R
赖J|账G G
赚F|点F个H不H I|钱G就F
赛H||了H
赞F| F
赢G|的D D了P钱F一G过H点H|就P才V再S少R啦E玩H次G家G来H抵I留D的J拿I你H扣I给I
走J|不E起D一G势N错R青H开G|开F了K步F
赶L|紧H不S F到U着Q在G|上R得T吗S嘛R单P堵S么S一T电T发G就S路R在S没O手S点R写J机Q车K的H再R时T太U到Q快H
起L|算D打F了T价H结G这P都G飞H床L|么W多P吧R不P买J单I起H牌J
趁H||买G
超M|过T市E了S额S限S时Q|来S写S就R是R
越J||越K
跌E
跑I| E步F|了P买R天G的H
跟N|你J Q了R住E啦T这T我K|跟V说L买I份U讲G起H了K下O对R不L气T没T友Q重P报R
路J|过I|你G了L好H
跳M|过V舞G I
踢M|平H成G和F|了H好G
踩R|点F到R键R|盘R
蹭E
身H|体G|好G
躺H|着G
車I
车I|呢F牌F被F票G L搭F先G换H去H发S|了L好G走G还E别T人I买R都H点G再S啦Q字E成H的P
转L| B你E账G头E了I发T错T过J来S咗I不P运K|的S别S再R不Q收F人T才R发E上H写Q算S我K下I没J天R他U查G俾G呀G老S钱J数H注F去J喇H字S李S等R到I转H点H哈I
轮M||了F我F
软M| E
轻M|时U
辈F|子H
辉F
输L|了H咗D赢F光S就G晒Q不T的I得I给G|啦G就H算F没I当F喊G玩H单R裤F哈I发T老F呀F今R认G多Q要H
辛K|苦L|啦G了K
辞M|职G
辣B| G
边N|都V个Q度J写S炉H有O|写S钱V先R买P这S多S位G起I不I个S的H咁P要R时I食G㗎R泊I敢O一I雨H份R
达M|先T啦F|买R
迁H
过O|了Q咗G来G数C点W的O时S去I过V啊T N节G几P年K我R一P先S瘾P金H伐F完T没P生J买Q老I|再R去D的S没H一J不Q错D单P好I还H数I点G发H了N次Q先O我P间Q买P吧P下N日I起I喔H啊J回L俾I家J来J
运F|气G I|不O
近I|来G没S|点H了I
返P|工C屋D Q啲R呢G未H出R|企J喇F买S你H饭R几G俾G呀K未G蚊T啊K
还K|在U有G没O能T你F是K差S收F G要K接E记H好P我R完F想H了J返I|想T你G改V问V好O帮F别P班E这H算Q买J了O加T个K等Q选T单J定O不N完P多F封G商P那J它F我P来K虑S跟R上K呢J一Q嘛R头O没N省Q次H量N找G记H少I急S注F婆Q留R有K信H开I意Q手T子I确Q快H老P下L话O换S得K收I俾H期Q几J家K路I起I撤S组G凑O吗K王H
这L|条Z单R个O种V张V些H样Q次E几G期J注Q天C一I不R点J里I行H笔S回I会Q手G就F两J口G组J场H|吗U不R了Q对W别T昨Y写J是R得R免X钱R再J中Q你O问U着R也D等U赔S掉R复U错I晚I收R过O人P给O赶U取R消S以R可Q大S子R数G废S上O已S明U及S么Q发O嘛S第G放R吧Q成S式T月J经S停P板T至R号L少O花T删S稳G边Q超S注R婆F没O省T顶T回P换R能K聊H呀S题R记O旺G群S码I作R改N结R吃S留P什T买L弟S啊P录S无R日O撤O手I加I黄S好K拿R当S很I来N价J存S限R期J重P跳S赢S格R参R啥R儿N客I登Q低T打K必H懂R归R哪T教T先N如S高S工I机I弃S呢N另H稿R心I要L走R信H感H通R
进M|去O|没T吗T有R去T
远F
连O| E发S输F|天Q食S得S
迟M|到H啲K了R|钱G讲Q你Q数H
迷M|糊S
迹I| G
追M| R一E|单I
退S|了S休C掉V单U回T我R P款S烧H出Q你Q一Q伍G群H|吧W了J的G买H天E回G吗S不I报G再Q是H
送L|钱T了E来H|你S俾U来G给T不R一G
选Q|的A U一V不U|个T我P你R了L
透F
逑T
递G| G
途G
逗M|你U|的U呢Q
通M|话G H入S|你T我E
速I| G
逸G| I
遇G
遍M| O|的T
過J|咗E
道K| C吗W|不Q了O要U买O
遛E
那O|单S张V注V天R个N条Q就G G是U里R么I期Q再G|去W的O了N是S写Q算R不O转E吗J先Q号I还H就Q中S也U给I发Q都R划Q省S拉S真H取S抹R免R说R人P个L有O那S定T记O消S死H开Q雨H
邪D
邻M|居K舍Q|也T买O了O吵G
都L|是G系S押V未G要J记G买O说G发G追S行P好G感F|了I我G打T份S中I咗I买P跟S羡U算S别R点T慕U要S得Q食R工H一P啦O去J用G单G句Q不K发I好N掉S查F天G
配P
酒H| D了F店G|了L好H喝H开I再R
酬G
酸J| D
醉I
醒M|再Q|了R说R再S不R
里M|了F写T扣H给H面Q求E都H|买R人I单R好H不O点I对S没O呢F客G别Q了N错T再T热G就I过Q聊H下P
重P|了X来X复Q发T要E有F打S报R算S新O|一P写R算S打G给T份T过S你P报S来R这Q人G
量M|一R Q下Q|了E下R再S量U的F
金K|额R K了I|再T我R你H了J改S来G等Q买O定Q着F
錢P| H
针F
钉D
钓F|鱼F
钟K||了G
钢F
钥G|匙G
钱M|再U还V过D就P你E退T已F要S才R够G佬S嘛T收F留T在F落V不P晚G啊P也G未I L别R下P了K得S先K少H换H等G明H放I写R玩P呢Q呀J花Q任Q马I刚H|写T你H买Q不Q转G咗C就Q留V再R上G子T要I才U出F一H单Q撤T定S的I没P住T钱H说H里G落S事H经I存S会H年T家R饭R消S付H话R咯R儿G放H孩S下O等R应S取R找H在G吗K过K急S拿P小G心J好K加U去O手Q注S抽D账O先N走R那I算O费R啦O弟H送H看J诉G带H
铁F| F
银M||撳F钱I卡I
链E
错P|了U人T J号X咗W过F单W我E吧V不E期S咯T哈I名E发T脱T佢G误S哦G就I数S金S钱I群Q地Q喇R|了Q我H重R就E下T改S发Q等R吧G来O这J额R方R哦H给R删R点I子Q上H
锡G
镜J| K
镭S
长I| D|的S
门L|口F J的P|写S我H
闫G
问Q|问U U一Y的X下R题H这U我O候D好F哈T就F清P多R他S了I能Q|再W写G价U了E先U少S这R好H说G多R就G么H能S的J是K公S什G下O楚P我N婆P哪G买L行R吧G为G大H上H
闲F|着F E钱R|买S先I落R
间M|了R那S|要S
闷I| F
闹M|钟F我I着O|的U
闻O||买T
队G| E
阮O|兜E他G|无G喔J
防K
阳F| G台H|了I
阵M|再P|讲S钱G你O咗H
阻E|住E
陆H
陈M|那S|要G了P买O的Q
降M|温F
限O
院H| G
除S|非W了R|个S
险P|胜F啲T
陪M|跑H
隆G
随M|你T缘I|买F打V一R写Q玩J问R了G
隔L|天V篱N|再T买N下S都S姐S这R邻Q群T写P舍P嘅S他K单H说R
难G|受G选T
雅G
集M| F
雨C|天J了H没I停H K啊H|没G好L停I
雪C|了G
零L|钱F头D|不G了J你I行H
雷E
雾E
需S|要R
霉F| G
霞F
霸G
青M| G
靓F|仔F不S|靓S
非M|要E|买H不I
靠I|你F它F不S|了K吗T不S
面J|那R这F没G的K都F是H重R有S发Q|那U了P我G些H都I人G掉S这I发Q过J条S算Q吃G吧Q
鞋E| G
韩G
音J| H|别S听G了R买S说R
页D
顶N|天U多W|最Q买R多Q少Q写Q顶Q是Q下Q来O
顺J|便G延T利I|来G了S要J帮K
须Q
顾I| H
预Q|测S报G
领M|奖U|的R
频M||的S
颗G
题M||写H
额P|不P够G度U|了O下Q一S定Q
风L|买U大G吹G扇G|先S
飞J|机E起G|了J
食H|咗E饱F飯F不H埋H K烟H饭K堂H|先J呀G啦T起H未K无I
飯G
餐G| F
餸B|先G
饭H| K先F了F吃F钱G未H局H呢I|你L聊H
饮D|茶F酒I料H|啦F先F茶I呀H
饱J|未H
饺F|子G
饼H| G
饿D| G亲H死G
首G
香M| C|好E开P来G的F到D
马G
驾G|照G
骂J|人H
骑E
骗M|人Q鬼S|的U
骨G|头G
高J|兴F铁F考E手R人Q|买S了J
鬼Q|咁E呀R
鱼F| E佬R|了H买S一H
鲜H
鸡E|蛋I
鸭H
鸽R
鹅F
麦S
麻J|将J|别S你I帮K输I出T再H掉T先T点H写K晒H没S删T
麼U
黄M|了O|了P
黎F
黐T|线T
黑J| G
鼠D
齐H|了D|写T再S
龙F| H哥S
龟G`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '刚才 比|现在 比|半场 比|没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|不取消|别取消|别给我删了|别给我撤了|不撤单|不退单|老婆点头了|我妈不反对|不是测试|不是试单|别当玩笑|别不当真|不要弄混了|不能少写哦|不算大|多了退我|差点没赶上|我和朋友合伙买的|香港冲|香港顶住|没赶上车|撤了岗|别写错了|别记错了|别录错了|别报错了|别写多了|别打错了|别搞错了|别弄错了|别下错了|金额别写错|金额写对|我再买|再买|再写|再下|只买|只要|就下|也买|那就写|那买|全部买|全部写|每样买|重点买|猛打|大胆买|的单|的号|停收|第笔|客人发来的单|有人吗|是的|万事如意|一样的|先要多一个|我想再买|对对|仲想要|写住先|多一个|俺买|有人说不好 我偏买|双的|澳的|先给我写 吧|单子麻烦抄一遍|只管写|一言为定|你看下|查下|手头宽裕了|省吃俭用|没赶上公交|被交警拦了|笑死|怎么联系不上你|有点晚了|乱买的|乱选的|算不上有钱|停工三天|要是有钱就好了|网上买的|撤销处分|重新登录了|给我下了|录一下|收了吗|聊两句|大实话|不买多了|收了吧|有人没|记下了|没醉 清醒着呢|划拳输惨了|中中中|先帮我下了|上期的结了|结完再买|压哨|输了不玩了|等下再说话|昨天的减去中的|这群不让发链接|手慢无|别 我|每期都跟|我系废柴嚟㗎啦|我不是故意的|明天晴天|你说巧不巧|太过分了|跑得了和尚跑不了庙|不至于|不得了|好说好说|可以可以|对对对|是是是|老板等等我|不上不下|不了了之的官司|不敢当|不关我事|不解释|不可思议|不如意|不舍得|不谈钱|不玩手机了|不要慌|不要怂|不止一次了|没胆量|我信你个鬼|换个姿势|别传出去|别吹了|别停|别删我|老公答应了的|今晚之前写好就好|截止前发的哦|不要写串行了|可以写了|没有要改的|打了个盹|这个是我老婆的那份|呢张系我老豆嘅|教授点名 吓死|别不写啊|改不了这个瘾|庄家笑得合不拢嘴|手套没摘 戳不准|抄我儿子学号选的|过下瘾啫|我自己琢磨的 不听别人的|人到中年不得已|眼睛累就歇一歇再写|以后多联系|当年我们那时候哪有手机|歇歇老板|再吗|晚按|晒的萝卜干你要不要|下次再扯|医药费报销了一半|不好意思啦|不打紧|不买心里痒|万一呢对吧|祈祷ing|我负责出钱你负责写|白日梦也是梦|我像剧里的赌神吗|弹幕笑死我|岳母大人的单 怠慢不得|侄子出的主意|全部整理了 一目了然|要张回执|免回复|毋通袂记得|闪了闪了|隔壁搬来个吹唢呐的|调休调得我分不清星期几|那个吵人的群我删了|相亲那个还在观望|最终版 写|谂掂咗 落啦|真系要买㗎 不系讲笑|想好咯 写嘛|主意已定 请写|审过三遍了 无误|同班嘅嚟咗一半人|随手翻书翻出来的|我打算去理个发|家里没米了|算错了吧|平时不玩的|刚才手滑差点摔跤|全买|各买|分别买|金额|金额是|刷卡行不行|请核对|计划下|我只要|我觉得出单|这期跟|这一期再写|复杂的我不会玩|家里没米了去买|等拿药|下车了|打搅晒|昨天要是买了就发了|网购的衣服颜色不对要换|情人节花太贵没买|要陪老婆产检先走啦|不敢跟老婆顶嘴|领导让我重写一遍检讨|当保安也要写记录|说不买又买了|差点错过时间|要了要了|我弟没手机我代他发|还是没戒掉|改邪归正明天开始|错了算我的|没敢买多|别手抖写错了|别信群里那些料|玄机诗看不懂瞎猜|朋友圈别乱发我的单|供完财神才敢买|不买对不起这个梦|不虚|压轴出场|朋友确认过了|朋友说不改了|别写别人名下|别写太草|碰一个|试过戒赌失败了|假期余额不足|模仿老板昨天的思路|犹豫就会败北|重在参与|误打误撞想出来的|划水摸点钱|转发锦鲤真有用|不谋而合跟老板想一块了|拒绝做穷人|拒绝内耗先买再说|取之于庄用之于庄|不是误发真要买|不测试了正式下单|转你了 看看够不够|欠条都给你写过 怕啥|客人催菜了 撤|没你不得|未出粮 先赊住|免找啦|莽一波|水逆退散|搞钱要紧|不玩大的|别给我弄错了|别改我的价|别给我抹零|别理他们我自己买|下这个|下注了|发出去就不改|错不了|这个不错买了|下了就不取消|算上这单|只要这个|昨天的教训记住了|发誓这是最后一次|赔率你定我没意见|赔率跟平时一样就行|吸收昨天的教训|早知道昨天也买|想买就买不纠结|换成流量才发出去|微信误删重装了才发你|把昨天输的记忆删掉|被拉黑删除的是我同事不是我哈哈|不准删我的单哈|不管别人怎么买我买这个|昨天的不算写今天这单|还是决定买了|还是忍不住要买|这么好的号能不买吗|观音庙抽签抽到的|以前中过这个|这期重仓|用儿子手机发的|抄一下|试试手|现在买来得及吗|还来得及写吗|现在下来得及吗|来不来得及写|问下还收吗|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|算下|网上看的|应该不晚|这期的|当天的|还有 等下再发|等下还要再买|刚才那单留着 这单加|这单另算|换种买法|换个方向|这单要|心一横 买了|别让我白买啊|不放弃|初心不改|旧账明天清|赢了先别给我 留着买|回本就不玩了|中这单就退出江湖|破个例|取号机吐出来的|参与一下|凑单的|耍耍而已|心里踏实了|别人都不买 我买|预算有限|预算内 不超|按计划买|计划好的|每期必买|期期追 不信不来|为公益做贡献|别给我撤了|谁说买不起 写|隔壁老李头也买了|麻烦截图留底|他信你㗎|别同我老公讲|心水嚟㗎|没钱都要买|不要骗我哦|拿下|水晶手串戴上了|家里风水刚改过|發達啦今次|休息间隙发的|不要存我真名|别留纸条|这波不亏|不要给我发截图|叫你写你就写|你再写错试试|有优惠给新人吗|敢玩敢认|哥哥不要潜水啦|隔壁主播买 我也跟风|八卦一下|登记|其次|清单|上家|人家|截至|未读|付款方式|要先付钱吗|只写|分别写|打一下|客人买|都买|全都买|全写|截止了吗|封了吗|封盘了没|封盘了吗|别写错了|收吗|有吗|能写个条子吗|算了一卦很准|别写错了|这钱先挂着|把垃圾扔了|稿子黄了重写|坚决打|买咩好呢|不知买啥好|我弟再打|打成|麻烦别打错|师傅母汤喊|老板别急喇|师傅仲收不收喇|师傅仲收不收|老板仲收不收|师傅写住|下回约哈|傻傻哋啊|她写|家姐想買|佢想买|我同事下|我自己買了|我买了|我先落咗|曾记|曹记|我看走势看出来的|亏怕了|亏惨了 翻个本|心里没底|睇紧波|太贵了|还来得及不|来得及不|还赶得上不|看看这张图|我按他说的来|老婆答应了|老婆点头了|方案还没定|改天再来|后天再战|好样的|遥遥领先|一马当先|别落了|别落了这个|邻居推荐|懒得想了|懒得挑|懒得算|后悔昨天没买|后悔上期没跟|复制给你了|复制一份给你方便看|发薪了|练完瑜伽|逗你笑|脑子转不动了|等一下'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '钱不够了|钱不够|钱不够啊|刚开始想买|都在买|赢了钱|赢了|输了|中了|输入法联想出来的|抄漏一个|还缺一个|还在补充|编辑中|金盆洗手|今晚看戏|任你发挥 随便换|顺便问下|加一点|停|等会儿别急|且慢|不好说|心里没数|好纠结|有点虚|有点慌|怕输|怕不中|怕又输|矛盾|矛盾着呢|踌躇|心虚|有点贵|难取舍|还没轮到这单|给我点时间|新澳几点封盘|老澳几点开|香港还是澳门|新澳还是老澳|稳吗|玩笑|下周|昨天赢了 继续昨天的号|上次 没中|你家赔率变没变|老婆翻脸了|我想调低|我下车了|我先下车|不赌这一把|不拼了|怕超支|没胆子|怯场了|我认怂|我妈会打给你|今晚什么好|今晚啥好|写几注好|没头绪|没方向|新手求教|有希望吗|怪怪的|分不清了|换成大的|全改了|降一点|走势|看走势|猜猜看|猜一个|吹牛呢|愚人节快乐|开奖结果|看老婆脸色|别给我写上|别跟我买|先撤了|照这样排|先过个目|先给你过目|先摸摸底|再联系|对吧老板|对的吧|没帮你写|你写清楚点|是各还是共|昨天没买后悔|别跟我|落过啦|得未|好多钱|别|别|换号|撤|退|写错两个|写错行|算错总数|不|别|错|等|删|改|老婆说换号|不包括最后一个|收够了|晚了两分钟|没成功|封了|封盘啦|刚封盘|刚封|盘封了|截止了|退还给你|只写鸡|只要这个平特|砍两个|排队等位|先走流程|刚吃饭没看清重来|标记一下|初选的|给指条路|听你安排|怎么办好|有戏没|要不要试试|这样写比较清楚|说明书|八字还没一撇呢|这个没人认领啊|晚饭后给你最终版|合伙的还没表态|别急 还在补充|语音听不清 可能记错了|我把两个人的弄混了|被领导看到了 赶快删|出门踩到狗屎 晦气 取消|别弄了|得我爸签字才行|说好的事又黄了|有没有漏|我列个表自己比较比较|贪多嚼不烂 我筛一筛|我俩买的一样 只写他的|刚输完 心痛 取消|不药了|别些了|bie xie|别xie了|我买它干嘛|孩子他妈收到风声了 赶紧撤|这些都记过账了|转两次了 当一次|加错微信了 你是谁|摘自别的群|这是我跟他吵架的证据|帮我配一配|试验品|字吞了几个|截图没截全|构思中|还收单吗 收我再报|八成会变|属相犯太岁 这期避一避|馋你一下 单不给你|新单马上发 替换这个|用后面的代替|老单换新单 新单在路上|我家掌柜的没吐口|说起耍的|侬帮我拣好伐|在车上睡着压到手机了|良心不安|刚体检完 医生说戒赌 听话|装修超支 这期歇|女儿拿我手机学数数|孩子的识字卡片内容|国庆出门 这期跳过|婚礼桌号安排 不小心发你了|真不好意思老是变来变去|感觉这号没戏|今天还有位置吗|没准还要加|昨天输惨了 今天不来了|不是很有信心|我怕买错|不知道今晚买什么|写的时候叫我一声|先写一注试试|看老板娘意思|你猜今晚出什么|号码先给你 金额晚点说|不知道今天开不开|这组号码好不好|一百还是两百|同上|跟上次一样|赔了|赔钱给我|结果呢|我哥买的|朋友想买|我朋友买的|还是|或|少|同事非说|屁股坐到手机了|醉话|账上有了|早记好了|头先报咗啦|仲收不收单|搞错哒|别认真|这期轮空|工作群的东西串过来了|范文|我的写上了没|牌友的单他另有庄家|不用给我留了|手上有油点歪了|家庭会议没通过|老婆大人一票否决|口袋空空有心无力|囊中羞涩有缘再会|今天当看客|静候我电话|金盆洗手了|阴差阳错点出去的|你那早有一份|嫂子手里有一份了|楼下小卖部收了|找小周去|请转小周|封盘了没报上|酒后乱下单求放过|打牌输了罚我发的|考考你|摆拍用|买的人跑了没人付钱|手比脑子快|闺女在玩我手机|熊孩子干的|搬运自隔壁群|晒单|房东催租撤单|老婆否决了|老婆投反对票|老婆一票否决|谢绝此单|另请高明|另寻买家|手速过快导致的事故|请直接丢垃圾桶|请帮我从账本上抹去|帮我儿子补数学出的题|培训用|照搬教程的|刚发出去就想抽自己|球已经摇出来了晚了|我家那口子直摇头|给我对对奖|酒醒了 那都是胡话|中午吃饭时报过啦|泡汤了|财政部长不批|扔垃圾桶吧|厕所门上看到的 哈哈|工友炫耀的 馋死我了|个仔玩我部机|仲要执|同班兄弟倾紧|有帮我写无|写啊啦|别了 胶己人|冲壳子的|孩子手欠|没合计明白呢|早都整完了|鸽了鸽了 下周见|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了 谢谢|加购物车 没付款那种|先进购物车|mark 有空研究|码住慢慢看|我对象背着我搞的 气死|还没官宣|回忆杀|去年今日|隔壁车队已经上了|上过车了|请客人回复是或否|欠款太多 结清才给登|昨晚开出来的赢家 恭喜|不下单就聊聊|今晚还是明晚|玩笑单|对账单|对完告诉我|试写单|发来对账|转老张|转帖|朋友圈看到的|手气太差 今天停|我自己写好了|不用了 谢谢|接吗|在哪买|在哪下|想好了叫你|能不能晚点给钱|这单就差一个号 气死|这单输得好惨|劳驾退了|求解释|求大神指点|时机未到|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|红字冲掉|我记得写过哒|冒想好|买肉的老太太说的|解约解约|退款 打扰了|昨天得 别看|财务说不行|说相声的段子里的|客人手机上的 我拍来玩|胆拖也行|拖码写上|买波色|头数也来|四中四也要|正特也要|平特也要|买大小|买单双|换|问|想|未|别|剔|除|减|没|别|别|假|悔|慢|暂|待|消|试|去了吧|范本|搞错|记错|算错|漏没漏|早上买|剁手了|看天气|看手气|看老公意思|大约|我弟也要|平分|均分|对半分|平摊|一起分|四个人凑的平分|号开奖|喝多了|吗|么|香刚|没错吗|没问题吗|昨晚的 转了吗|两人|各人|老公一人|窜群了|吹个牛|意淫一下|想开了|我爸骂我|留着买菜|梦都是反的|没灵感|过|轮空|下把再来|以后别找我|有搞头没|万一下雨|要是加班|包黑单|包紫单|心疼钱|听人劝吃饱饭|手痒|要买会找你的|五毛钱都没了|穷得叮当响|玩不动了|弹药没了|断粮了|今晚缺席|今晚请假|没戏|没意思|没劲|不想动钱|不想再输|不想输了|输怕了|输麻了|本都输没了|回本就不玩|血亏|玄乎|脑子一热|头脑发热|转载|转的|候补|钱没到位|钱没到账|卡冻结了|付不了|老婆查手机|我爱人查手机|查我手机|查岗了|被抓到了|露馅了|让我爸看到打断腿|打断我的腿|家里知道了要骂|我妈住院了|肠子都悔青了|再望望|输清光|输到贴地|小王从前经常|我妈平时|我姐那几年总|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|周转不开|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|老婆没收了我的钱|来晚了 开会耽误了|刚好关门了 开会耽误了|又晚了 睡过头了|关门了 路上太堵|统统踢出去吧|统统挪走|你归零了|那个归零了|给我注销了|帮我抬走|你拿走|休想我买|门都没有|没门|没门儿|没戏了|不掺和|算卵了|这期休息|凉了|凉凉|告辞|跑路了|闪了|我闪|心凉了|死心了|没心机|懒得弄|懒得理|流料|不可|白费劲|白忙活|没影的事|刚才 的去了|没赶上截止 孩子闹|你剪了|钱转你了 昨天的|记得母汤录呀|别算我了|今晚母汤落单喇|麻烦母汤登記喇|别記|没米落锅喇|我沒錢喽|你烧钱吗|哈哈做梦吧呀|車騙鬼啊|你中条毛|咁邊會中|边会中啊|咁邊會中啦|你邊會中|改天再聊|老板諗清楚啦|試下部电話|試下部电話啦|不该中不中|今天扯犊子|老板说起耍的呗|电视話实中 騙人的|邻居头先发|老板娘唱|朋友喊|他靠买|我儿子梭哈了|细佬问我|师傅介绍的|我老豆写的|我老婆推荐的|我哥推荐的|她想买的|他介绍的|老板介绍的|我不上|答应我晚点付|我不听他的|我懒得理他|我装没听见|我左耳进右耳出|我不信这个邪|我管住手了|我拒绝了他|我一口回绝了|我摇头了|把这行擦了|不知道怎么办好|我也来点|我老婆也要|我妈也要买|挨着的都来点|期期买这些|天天都打这些|期期落这个|包月|先打一个礼拜|追到中|加点码|算在同事账上|不要写我名字|不要用我的名字|写别人的名字|用老王的名字写|这单写老王的名|算老王的账|没买到|截了|少买点|多买点|买少点|买多点|买多一点|写我小名|买三分之一|写三成|没中|以内|起|差不多|乘|大的行了|昨晚 没中|昨天 没中|逢|大于 的|嚿水|嚿|草|撇水|吊|带|含|刚手抖|刚刚碰到屏幕|手指碰到了|你还没写吧|还没写吧|该不会漏了吧|皮一下很开心|等薪水到账|教我妈打字|我妈在学发微信|一时头热|写他名下'
