// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` L|等Q今K帮J老K就G在G跟G再J买H忘T一J中O假U要Q撤Q替E退Q你O代C出I祝D前Q那K换O改O痴V漏U小J疯T删S取R他K来I给K块D肥G骗T已R同K弊V把S希E如Q待T能P教T写K点SgF食I照H少O练V有O未U请K我L顶S当P蚊D搏E测T让Q单K原T整G白R趁D哪R哈L减R样W热G暂P钱L除S过O确G笑R幫F试P都J脑T去O拉T只O也H转N三R必F玩G半P踩B忙I牛E太Q做P超S呃R零I想N鸡F外K期G群N菜J讲P若T到K特G谁O多O又P安E容S搁T串U占U刚L放Q书U麻L司SaF旧P哇F哦E抖U卖Q油H贵T神Q真Q天J香O鱼F扣D猪R吹S成I选S怎P注G大K沾F账I路J亏R划Q作P结J停O头L误Q礼D下L接J纯U孩K呢Q字L马J衰G冤G合K剩I边O见S得Q格Q然EsR咋Q困H手O梦N啊G主H回K噚S扯T坐I心O怕O周I落I啦D妖T饭H嘿G举T知F倘S美F交K晓E死Q留O喇E腰G实H分H车O别L推S清O通G迟O累I备P傻O女K行J明K拍J糟T木E懒R兄K奖G才H喝P赢O和I条I杂T左T抹S肖E吓R强G身G对L速D搞K烦H休R图J限S听N抢G补J按K关Q资T牙H人K挂R快K晚N佛H星H哗G剔T每L便S东G仅S全K电J罢SnR辛K闲J戴F尾I广R庙R纠P邻O好L挑R系S守J年J干G截K犀Q冲H赌J悔U缓Q健G陪G祖E睇K硬E票H巴H抵I比I贼H费N算N仲P调Q完K纸T她L毋N懂E拿KpN龙G省O赶K万O兑Q突T至O候U呀F畀F講T机F春H榴H扫G银I饿K哼R求N妥F粘R撕S弃T仔G元K慢P肯G雨IeJ传Q爬H更S总L很G雪H信L赵G借J值Q为R绿G绝K示R利F站G红K嘴P晕I文K海G梭F爱I被O菩H耍H屋J唉Q或S水N闭F鬼Q苦G地K走K可N方G客L步F澳K婚H冰H土G净Q灯I稳K您K火L越K歇O依L米G凉R共H戏H嗓I毛G汗G涂T劳J号O喜F凌I高L旺H缩S家L尚T嘻J虾H二P答R运O情E直L定K兜Q姐L像P珍H拜L偷G终I贞H决H满O服H勾T汤G订I口P物G脚H博H紧K计O甲G闫H散Q摸F气O许G佢O类R劲G申R譬R现L送O莲H历S保N价Q背G唱G吗S刹R带I遛H拼J阵T活G灵Q免K模O晏R包N输O妈P驾G
aO|sQ|rGaIiHkP
bJ|yGoL|sI
cM||lRnS
dM|eSaH|yJ
eO|aHlQ|oGbHyIhJ
fM||nG
gM|oH|oInIgIdJsJrJ
hM|xH|oGyG
iM||eKhHlH
kJ| J|yIuHeH
lM|lH|sHeKaJnIrF
mM|oG
nN|oSiH IdQ|gI错QsJ
oQ|dJrQoJkJ|tQyQuG
pQ|aSlJ S|sQaH
qD
rP|nH JyO|eGsHoIbJ
sM|sRiK J|错Q
tN| R|xHrH
uN|cF
vF
xM| H
yM|eGoI|sGuIdHyJ
㗎Q| Q咋P
㩒T
一M|单F回E起F人W期R半Q天H下L把G遍Q次J会P份P搏F手G杯F条P路F斤H身E点N圈G群S句R班T缓R年H整G夜H定L顿H边S切G|就Q了P再R说R别Q等Q去T儿E我O先Q没P钱O算J买K行Q一K结F份P真R分R昨T吗I掉S吃G想R好N午F不N住T起G来K过J数K在J要N重Q停K饭G撤T注R删S眼F老K押T它H漏I转J报G的L事G早I牌I帮Q完G已S嘛H手J个K玩K本R张J新R字H找K清G定J还P睡K零R回P
万K|一Q|就S呢F下T
丈M|母H|娘H
三M|注C舅T缺E单F F家T天J|了G买T
上M| J班G个T数X限X好D回S周T没P面Q陈T去R次N学F吧F吗S转H期N有Q么R话R抄S我H啊T堵F的Q别G这J半H报Q下P那R礼S就J都H说P再Q嘛N封G吃H车P线H家Q|买R单S打V的P写R差E是Q重T谢E这K定T抵G月P条S上J忘S次H心F呢G多I有O嘅R气G你L先J复T老I拜T都H得G张S个L真J行I路Q钱K扣H转K少I事F报P算K什E啊O完F堵T错I它F过N退P饭F场H学H赢K还I太Q听F剩H别O说J记Q下O到P点K金H大H头H请H在P才P输K厕H又H哦R睡I水H啥H车O回J着O
下O|了T期U班D先Y面D不U次Q过S注S回Q单K账D雪G数G的P转G雨J要R昨V棋F你O打S是G写S别R说S㗎R單T价S完G行S楼G运G发R车R少T厨G号R嘅S课G一O给K买S线H|再R吧U先R不P我P雨F定R没O期Q写O转G子I单J那R买N发J月O别O这P帮R会H上P算P想R条R谢G他R号I去I老J讲S停H面H重Q啊O拜J钱L在S一L退T路H快G住R才Q小G到O雪I替R下K考G接I查R赶G落O菜H手P系R着I吃Q就O晚Q知S是O样N㗎Q多O
不O|买Y要R对U是S写U错A跟U下S中F算S得S来U消Y玩S会G改C准S多F怕C说D收P抵W啱W一U管C同U该K用K撤A变C碰V见G赌U整S系S理D作R干U P住I识E听E退D够P及Q差D上P给R回I想N凑V打P必V取C接T停D好N耍V稳U让P参U定R聊F放H掉D赖F完E了N急J欠G进U起O确Q讲E报S容G热F划R宜T行N服G记L太P成Q到K反F搞U搏T落O后H拖F做Q返H沾T覆F关Q入S等G换J睡H还H重F通H贪G吉Q散G爱P踏R怪H值Q肯N犹G制S妥T|要S就I这P买Q了O看F问D算T话E数U多H错G人H回G下P咯X个O给Q晒C笑C又E啦P今S撤T忘E录X呢R报T它D是I定R以S漏E吧I字H悔B喝F消H住Q喇O再J先Q收R思L说H上J复E取S找G改I昨F少I直G价E晚I去P来L睡I登U酒G帮Q开I扰E记Q息E位E押U着J能G气H急G注Q入P赶E雨F管R快G明J全T家J好P㗎P大I咁K吗J账Q走E交R同Q认F也Q财G压U紧F还P照G微F易G啊O怕G怪H超P路L夜G自H天L戒F到K呀O热R试H意L整S熬G己I小G早G哭G劲P花F见G命F單H咧R嘞T续H中I音H脸G实Q弃H新N电L地I网G干G重K倒J本P敢S告F外G做H楚P辣H机J班J梦F瞓G信K催F事L食J条R担G划Q刚I黑H接N提H慢J偷H板N没O赌J误H豫H烟H带H两R吵G继H娃G饮H罢R诉F年H得O嫌I茶I运G床H封H送J查R样L感I别L你L边R飞R
与G
丑E| H
专I||信R的H
世E
业E| I
东M||了P买R
丢M|了I人F
两M|组D注D单H次P边P张H份T|再T起G单G人H了J时H这R同H玩H吧Q
个M|最U吗U样V要U电D就S价R能U先S开F都H位U一E彩Q图G女F是P点P好P的R怎R零P别R肥R菜G中S人L意S饭G字H至R心G啥S死H大I你Q红G换S数P来Q赔S屁S多S钟I比Q作Q礼N算S个R错S敢R也H凉G梦E记R吉J懒H|等T写R再R掉U么V好Q不P算S没J方U多Q得O出S是Q去Q下P吧Q天O子P定Q对S哦S问S还H意R别K费F情F头I要Q输F拜N了L呢Q超R利H仔Q梦F记P话K押U你N来O人I老J式T及Q彩G着O选R买K饭H奖I废Q㗎R录Q见Q整S家I点N活I旺H挑S限S合G重Q价R码L期S啦O个K牌H上K起O
中L|就D咗S奖I一G没S我H间Q不P了L也P吗P硬G|我H少V你I单T这R中Q了J好I抵G写S的K有S多P收G没P请I次I别I看S吗P打P那Q喝I老G大I气H下R赔R㗎T张R算I玩G吃L回H才R分G扣G婆H醒H开H哈G谢G再P叫G都H倒G客H包I群H家I呀P喔F心G手I去J呢I信R先I来K彩S当H
串R|了U|了Q
为M|准N止S|不S就H这I
主M|意R任E播P|了S买P我H不R说R单R的O
丽G
举P|例T|子S例R
久C|没G了F J等G|了G
么M|买T写R算T晚E大S意S都Q下T赔R么E看S报S好H还I N个R热H|说S要H算R么F吗K能G没I收R行P
之Q||我S过Q错G
乌G
乎M||了U
乐K|子F
乖G| H
乜T|意R用R|思R
九G
也M|不Q来R买Q许T给G在E一R照S都S带R行P|了E样X买H要U不S我G的P份S玩G点P你H个J同S上R咗E多H着F打O试G中G
习M|惯D|了G
乡L|下G G|了Q买Q
书I|上P|的J
买N|了S过Y O个A的J点F咗Q呀X啊S不P码B啦S它G住U呢U哈U喇S我R吗Q房E哦V错H着E喔T餸H先R咯R这L没O车F定F买F上F好Q烟I包I股F|吗U真Q中R输U嘛W单F羡T慕S胆T没P死Q再S算T看S行Q去H你N钱Q疯S赚V我O癫R是Q点H票G定S犀S紧S气R听O心F玩G有Q注F说S给R份S几G痴Q好O利R线Q开I嘅R悔F成T鞋F现R啲S多K别O些P吓S他Q划Q怕T水F动T赢Q问K车E后H咩U干S了N得J害T转Q瞓P啥R事R跟J惨P厉T晒P掉Q咗P果I半S翻S买K夸Q次F分R要N过K人Q做R
乱T|打U发Q点S按Q跳V H写Q戳T揿S|的Q
了L|再T N个H好E就I吧P撤V你F才P半I啊F我J点H回F新E哈J退S开G写J取V老J刚D乱S下H没N要I了Q水F条E在F也G只I的P请K来I车T大I去G十G删O赶G几P喊G三I给J气G封F头I沒H呢G张G打J还K算K发O嘛P找G直H带H字H真H收O件G腰G睡I昨J帮I|别T要S不O再S是T上H着H单Q点G一J没P掉S哈E等R撤S天J家G退R了O班E信G谢Q晚H喝H包I果F算O车H重P奖H年E停R真Q心J删U接G昨U走F字H吧K账H敢S服H好K想I事I里F麻E酒I中K张R客G月G吃J号Q板J慕S写N午F胆Q输R哭G次P几J兴G肉F新J又G以E犀S衣H赢S羡S啦I子K用I冲S定P疯Q看J认H安F可G样I声J觉H工F今P手L留H存E话K交G喇F痴Q有N才K锅G房F差F啥S醒H先L呀H早R洗F鞋H免S划R休F全O花H来L码K记K料I身I减R补Q餐G猫H完Q押S空I照G喜I大K圈H情J直H意J搏I步S能J哥J晒P错P疼J半J名G松I指F遍O我N鱼H利R厉Q请Q茶K楼I聊F去L苦H霉I费I菜I取L害Q进Q门I线O球H清O零P火K床H给N本J便H结I烟J
争M|气G
事L| J的H啦U就G干I喇T要H打H搞T|了P单G不P买P心H中R饭H
二J| I选R个R|一T了P
于F||了H
亏M|了D不S
云G
五M| F
些O| O人S
交M|电G警F咗G|去S费K买T費E喔G
亮G| G
亲J| K|们T了P
人M|买T家T J一S生E都S下V打S哋W多F跟S吗D落U发R挤G这R押U还P退T写P品F抢R好G老H帮S问N收S|了P好H我K没R单O是Q买N再S张T气G嘅S落S点E牌F着O追S看Q听Q押R回P多J分S谢R意Q改S价S系R注R作S得I定P第J钱J他Q吗L自F说K的O客I慕R掉Q敢S
什M||意S不T思S啊J呢G
仁E
仅T|供R
今K|天K日I年F个R晚L|不S了P的H单E个G中F别R买K这I点I再H停V写J玩R起T运G帮H早G人O没P钱Q都O家H睡H算S气K我K加J赌U手Q是J必F忙H开P它F旺H老H客R免T咗H到L月Q饭I财L少J只H码H看P该H些H啦P冷G奖J热K会G菜G上P天Q喝I高H跟Q先O休Q才S吧S呀P大J翻E喔P赢P肉I成F号I几K样H他H收P以I歇Q日K戒S门G地H出O雨I战T兴J过O行H发K
介M|意E R|嘅V来G
从M|前S不F本S来K|扣F回K上R账G来L子Q没H出Q
仔J| A细F撳S乱R|点G买R到G了Q
他L|那U日T要H写P问R自T L又T了G有G报H回Q在H喝S收I咧H打O补H发N廷G刚Q再J|了R再U买P咗P呀D的Q这T婆T先T没Q喔F才T话R问Q不P说R喇G数G就S无G天R你L报P笑R死P跟R生H啦H发O要K输J么R改S样Q饭H头P中Q都J牌G我N買R未H己Q下O行G收L押Q慕Q住I注H钱N大Q认R羡Q意O球G真O矣H等Q讲Q班G困I梦G
付H|宝F H过E不R了I|写T了J算S你H少G
代G|我H|买J个J
以L|下E后Q前O上H不S为T这U官G就S|买V吗R的S为O不Q个G了J都H准N再T写H库H老R条R一J
们K| F群G买T|不S买J追T跟R个G
仲I|有E未R要J|我I写G好P呀G帮H紧U买H呢G
件M|衣I|服H了L
价Q| Q了J钱O又I|错S谈R了I吗R没Q
任L| I
份O| O子H谢R|包G谢R写R
企K| G
伍G
伐S
休M|了F息I E|期O
众U|号R
伙M|人R|了T
会L|买W不W G再T开T转F计G给K儿I议H改Q太T员H用I|了I不R会U的H买R钱E吗S账F说T字G去G得Q错S消D别Q我N雨H奖G吧J看I转H定Q及R发N
伞D| G
伟E
传P|来U错T|的Q
伤D
伯J| B|买S了R
估Q|我S|钱S
位M|换H泊I N|成H了J
低M|保F
住M| Q别R哈S啊R没Q|住P该G下T漏G先H我P
佑D| F我G
体H|好H G
余J|额J的Q|写R扣G
佛I|系H
作Q|废S数R业G罢R剧S准R|了L哈R
你L|看S K了H那F钱D好B觉V说O不H信T写P帮R忙B先R家H话V多F吃H确T这K懂E收R的K等R估S转H睇T发I真F一I敢T意T有Q带G记Q算I定R准S也G个L在I老I放G给P慢J就K睡G参Q太F饮J同S做R喇J玩O点Q是K呢R人H瞧S赔F留I聊I朋I接S答R落R核Q回J肯Q走I随S感R替S|买S饭D好H定U写O不K落T没J钱H一J这O啦R算R真G过N样O就P里I他S错H个O别N㗎S接S还I息H大H心I单P都I哦Q收P出R选S睡G主U字F完F慢I报S酒I对J忘H梦V道H再O下L觉T快G死G财I气J包H菜F班G茶K才P哪I雨G么N送J未G给N次J啊O合Q喜I忙J生G记P那K着J天L实G喔I呀O呢P便S经R喝I小G先O嘅R音H本I几O当O以R了L种Q人I傻I子O友H参S娃H烟I年H像H瞧Q知G体H门H为Q时K懂I拿H家N发N咩R鬼P休H急J信K白G候I让S价R最G楚P车K又I挑Q查Q夜H苦G
佢M|啦S哋S|了U个H的S嘅S死U不Q嚟T我Q发S
佩G|服H
佬O|别G I|了V买Q的S呀G咗P你R未H啊I
佳G
使O|帮U咁D同T下V买U F写T落T不S|我Q落T单S住S哦S买R
例S|子X
供M||考Q
依M||别P我P
侬M|好D别S|写G
便K|帮E宜P发R说Q玩H|就R个L写R不Q几K
俊F
保J|佑D底Y留S|买S叔R大R一F
信M| Q吗R号H心R不O转I用K㗎R它G|得O先U你I回F一K不J上F鬼R差I啊S成U记H里G
修J|改T好H I|没G
俺M|家D来F也F不Q|不T了P来H写S
俾L|我T钱C咗G|嘅U钱G哈H先S呀I喇I你J
個M| D
倍U| V儿F
倒M|霉F垃F吧P了Q|圾F
倘S|若S
候M|一H|知T下H
借H|到T钱F|钱R还G的F到S
值M|班G不R|买S值R
倾M| F
假M|使V如R了F设T单U期F|买T就R了H这P写S打R下R
做M|饭E个T嘢G的G梦Q乜S O不U人G|了H啊T都G好H子R到L的L记S
停P|一U水D R手V不D止V电I过G了P车F写T单S买S下Q|来F下H别S停Q的F买G家H期S到H好H单P都G发H收Q
健B
偷G|偷I发G买P|了S买Q
傅M| G说R别F话R|未H
催E|你G我K H|了I
傻M| J子S佬R嗨R仔R|买T信S先R呢R咩R才R
像M|这V换J|了Q样R写S成J对S
儿K|再S O考H|了P得I再Q写R没R考H说J别R这R钱I我O单S要P大G
元I
兄I|弟I|别J
充L|电G|电G的T先I
先O|别Y不Z停Y问X看W放W等X写F留V算W买I发H讲V欠E跟T空U这G O忙E吃F下G来E帮J玩T压T上E生H赊D垫F搁S收G把H报K去J占T给J存O同Q信S谢H睡J答R告S缓R啊N好T|了E要V算S上G不Q下Q看S定T说I价T的H着O落V等Q样E动T单J急R没U记O个J写N讲S想T好P一O起T先H再K清S些F认T报P买O少Q忙R这K楚Q听S放R咗J吧J里P诉S输F对S进H慌S去L消R问L多J开G吃Q别O么J为G期R聊I给J登Q赔S试T吗H车R到J
光M|了Q顾E|不U买R
免S|了W写V E落U啦V买T收T接S|住S注R了R啦O免R
兑S|奖P了Q
兔F
兜M|比S里R|脸S
入O|数P咗H|数H你F
全M|家F村R网U靠G是H部K|的G不R重T这F等R打R掉U
公H|交I司J众R上Q不P的H打P|我L买P号Q晚R报R得I别Q同S打O他Q天P呀I的K没L要Q先O定R
兰E
共G||本S
关K|机I照H了S系H|事P
兴M| D
其K|实X他F中T|了G要V一T不Q个S啦Q你Q
具H
养H|了H咗F的G
内I|存C
再O|定Z说T看Z下T写Q决T想W不E买Q来I也T落T确T议U给Q谈T等U打I帮J替T转E找S见F核S追F聊J会F加H要I玩Q报Q考T讲P覆T琢T去I补G告P选T挑S商R谂R倾L通S战I幫G答R算O没H睡J过H|了F定U吧V个G你Q下P就H哈Q认T遍T看R对T打Q多I写I两G注J的I虑T想P知S喔S中J说R这P等S组H量S伐R点I些G别I喇P要K老H诉Q磨T急T吃G一N那I喝H也G谢G问R讲R婆H该H回L今S号R选R
冒L|了E险V G|没H
写N|了W P的R吧C过T上H低B法W漏D不S完F到S错L单H给V没U重S好J啊R个J先T清H字G之S行T咯S哈Q反R嘅R咗R吗O点S哪S得K喇R对K快I|没U了Q下G算T这G单H吗Q写O得R字H哦G玩V该E重U家U样Q说Q楚J哈I改S回F份S次R半S㗎T不P还Q买S封F婆Q那N未R一P发J细H信J懂T有O再I号S喇R着P的O告H心H图G来O什R对N条H前O老O完H手G人Q丑I注K去K啥O么Q就K点N掉N等P要O
军C
农F
冤I|家I|不I
冬F
冰D
冲M|动V凉G天F|先F了O
决R|不R赛G定O|了F
况S| R
冷G| E静X得F不G|下S
冻H|结T G亲I
净M|系S
准M|了E O信S买U话R时G|个T买R了J先R下P
凉I|先F
凌H|晨H
减Q|肥D一S点T半S|个T点R
凑M|的E够S齐Q个F合E|了R齐V写S再R
几N|号F天P块T多Q点J倍R时J百Q折S|了I啊G再R要T呀F好P行S吗S没L中G先Q个Q写O
凭M|感G|觉G
凯F
出L|门J去R面G P嚟V街F来O院G差K|买R再T啊H啦I没H号H个T玩G看Q食G坐H要Q你N哈H给R别Q呀I下R
分L|开I析T O你G|不S写I没T发H
切M|别P记Q|错H写H别R
划Q|掉U了V算S不R|吧R来R
刘M|哥K|了S咗R的S要G
刚I|从C刚P下J到G醒F回I那R出F睡G看K把H上H|完K的Q过P了P写S我Q车F就U一J算T班I来K到J家E工G电I好K咗I信G买P吧Q老H地I报O人Q出J条P那N单K新H
初P|号E步T
删Q| W掉N一S我F|个R别R吧R
利G| R息F
别O|写U帮Z忘A漏A记V入Z替Y不A算V笑B家W住X报W买S同U下R录V接W理U管U收U给Q登V嫌E再S交X重T整T等E忙W信U幫W介E走D押W客G动S个U S了W催H当O搏W太G见G听S熬H阻F关E闹D送E乱E拖E睡F问I少E慌K担I劝F压T把G怕F封E喝G跑G怪J激H看K处Q停E冻H打O饿G人N嘈H迟G赶G碰S真T告G错J开G寄H犹G找I取G給S嬲G捱I改F跟N吵I声G|错A漏A了J单S住U就C入W气E的O得E打T落T数U太B少F进U忘C上R买O报U不J注S交U人F弃C我N记P掉D算U押V夜G到F佢E啊K心G录U意F咧S嘞S都F门E去Q飞T亲G咯S手H整S真O笑D开E是H錯B说I丢E给I张G登R混F消E账R怪H一K它S盘E接Q先P你J凉G好I过H发P路G诉G睡G里H话H差E输F为G改G定S机I哥G搞R撤F咗J会I这O酒I图I点I庄R哈L见G多J重R他O班G回I累H豫H走F头J穷G雨G搏S在Q喔L烟I个N中J再L喝Q当G们F玩J行H慢H饭I讲J家I经Q有J两Q
刮M|风F
到K|家D了J没I回I半G I明V喊F的P傻E死G我R依H吗G头D未G中R点H不F你K发S再S燶Q下O车I吐G底L吧H|再Z吗D夜H家O未G期T天R别S才Q的Q钱G先R候T单P软F话F要R收S复G还S机V一K算Q定T得G到I呀L打R是P声L那S谢H里Q次R不N个K账S烦H啦J送S真I认R在K着R名T买N为S去P确Q落S对G
制R||了S
刷H
刹T|车S
刺F
刻G
前O|天R晚P我S提S的P老S就Q任G|买S打V是U我S吗S下T那P张S的N写N个I过P开H赢H单N出G没J嘅R忘S清H条R要P转H
剔U
剧G
剩H|的G|的H少H
剪M|头G|发G
力E|气I|了I
劝M||买H打S
办M| S法J
功K
加I|的F你F上G班J油L点S喇I倍R急G重S|单I的J点R加Q等R买R注G
务I
动M
劲H|啊G
劳K| H
势M| Q
勇M|士G
勾R|销T
包M| F空T烟I子G|波V子G不Q个S
化E
匙F
区I
医J|院F
十G||了H
千M|万G
午K| F好H|了R
半N|夜D S天F场F年F仙S就T个I截R|没R的J才G了J
华E
单N|先T撤T都C退U你P子P没Q啦H位G中R还S写H取Q别P重T怎S来F已S有Q L身G啊S免R了N号F的J车G等S归S作Q谁R看H输T买G嚟R喔R吧R好H|了Q要T钱V我I别Q没P错T看G买T先R么S消R掉S那T吗P这I天I过J接R废R等P今F问R帮R价S报N是K翻S算I㗎R哥R还R吃R人N昨R
卖J|鱼O P|佬R买P才S
南F
博F|一H
占T|个S
卡K|点D死H数H里Q得F|发R复S
卦P|了S R
印M|银U
卷E
卸H
厂M|里F
历M|史S了U
厉I|害K
压P|着U S岁I|了K钱I
厕M||先H
原P|本S|买U打R
厨I
去K|掉X年T了I看E接F的T你I旅H别T拿G哪G睇G行H忙G吃Q钓I没T打G跳I就I睡H|玩A你H啦F买T呀E行F发G别S啊F哈I写R的Q喔F鱼I家Q下O海G先H喇G了K等S再Q头H一P街I山I算R澡H游I人I院I戏H
参U|考X加Q
又H|来D涨G是D加F发U起H堵F到D被F打G迟G不P要I买J|价F钱E不Q了L中I送F咗H敢R要P
叉Q| U
及M|没T么U就S嘛S吗O|话T别R
友M|问U D别H来F劝T昨S买J|了N的Q不Q天N他Q咗R问Q来O给R点F单K再S
双M|份T
反Q|了S悔P|了R不R写G
发M|错Z财D的O我F过T给Q癫T出Q个F来R工J一P烧J票E重S俾T着T送Q单H梦R岔R神Q大I话S达K语H早R图H晚G群J|的V这U次R先T遍U了O单I人O子S样T句S玩S对R一O错S是J才S看N来J不O算Q理S两S发L老Q经Q写K早V当R么R撤R见H下K今H钱G财J别N出I没P咗Q包J开H结H资K什R删S说J等Q
叔I| A昨R|了R
取N|消P|了H吧S消S会F取R的J
受M| F
变M|卦W
口M|水G气F了Q嗨T一S袋P
句O| Q
另M|外H一S|个R的T再H单H
只M|是Y算U要R狗F猫I求G死F买J能I系S|一V面X这D的R前T第S个Q半S问R呀G了Q单I啦G下Q聊R两T不L试R啊H咁I
叫M|人T我J大R你Q|你H买P问T信T的H家Q不P没Q就H别O打J人Q
可K|不Q能O|吗Q买P了L改S要Q这S以Q我H等S的J就S不O换S别R没R可O下O欠U
台I|风G词V|了H
叶E||了H
号L|都V啊F也V不G开R差J满H码L了K发G|要V写T对U得E发T下I等T再T定S喇G成I打S啊H试H啦H改R学H不N反S月I别R带S出I
司I|的S|了R买U
叻H
吃G|了G过D K啥G土R肉G撑H辣G点F饭O得Q不O药I什H|没G吗I呢G有H面H不O写Q一I这Q嘛G完I
各O|一T位J写Q|份U一S都S写Q
合L|适V同F买K|人V合T少G计S多G
吉F| G
同M|你V一X时C意P样U E我K行U学N|买J要J份T单R讲I笑T都P倾T先Q了N中S想I给T报H话R问S喔R打J入H死R样R啦J说O头R才R记S老I
名M|额S|就I了J
后O|面Q再P天O那S一L生I|要T打U买Q我S了P不O写R的Q班G定R发Q准T想R掉Q先Q
吐I
吓M|人Q死L|的S
吖F| F
吗P| P这R|就S我P了J板Q
否U
吧O|不P|哈E要R
听N|听W我S P讲R到I日J就S人Q一R不J错R你L得G|不R先S嘅T了I说N没G算S话H好Q知S吗J中E一I点G发G到I下O
吱G
吵G|死F I了F|了L
吹Q| V水W的U下S
呀M|你V L|错R
呃U|人V你U下R鬼R钱R|你R啦Q
告M|诉N|你T我J不R写P
呗M| N
员M| H|我Q的R了J
呢M|啲D K注U个Q张P几G单T|再S先R日Q别S手G未T买S了I是S㗎R上I啦N下R真S定R
周M|叔W一E的U日F买S|再R的Q快E打R
味C| G
呵F| H
呷F
呼D|噜H
命I| J|不U买R叫R
咁K|多I先E嘈F贵Q买S写T傻T样I就G今H夜H|喇H钱Q人G买S㗎R你T先H抢F得S呀J晚H啊K该I哈H
咋O| U个S
和M| J咗F老R|重T买H
咗O| S佢X数G钱H好F喇Q再S我I你G先S成G卡H句R租G|不U了V啊I我I啦H未F买T先T喔G下F死Q数G张R别R再S笑Q真Q算Q你O
咧O| T困G
咨T|询T
咩S| P你S好J呀R
咬H
咯M||不R
咱G
咳E
品I
哇F
哈N|哈J K|哈F我T钱S买S不O
哋M|嘅S
响N
哎P|呀L别T|错R发S了N我T啊R
哑I|了I
哗G
哟F
哥J| G也Q要J别T来F帮H都P|了Q买P咗O别T去H来Q我L要O起G一K啦G都G
哪O|个V天Q G|就S钱T好O写S定R打Q发R的O这P了N我P没P
哭D| F了H|了R
哼R
唉M| I不R|错S了P
唞M|一S|期S
唬T||的S
唱M| T歌H|了G
商P|量R|了F再S下Q
啊M||了Q写Q
問W|我S
啥M|意T时I|思S候I
啦M| L|不R
啰H|嗦H
啱M|啱F不S T|啱S了H
啲N|先X O钱Q|讲R买S落S
喂M| F|未D不F啊P我Q你S
善G
喇M
喊M|我K你T|别S
喎V| T
喔M| N
喘H
喜F|欢G K庆H气I事I
喝G|酒G了F G口G一I多O茶L|的U了P水G杯G发S茶H不Q酒K就H点J清G
喷D
嗓G|子H|了I哑J
嗦G
嗰P|张V|不G雨H落I
嘅R|单U啊S呀R啦R|不Q
嘈A| F
嘎G|嘎H
嘛N| N
嘢L| K加I|喇J
嘻J
嘿G| G嘿I
噉M|讲V D|下R
噚S|晚R日Q
器M||了H
嚟K|做T|乜R呀Q了Q
四M| D
囝E
回L|家B个C P再U老H事V一F去P来L本G下H头N玩H图H消I话P吧R你O|再U定T别S下H吧S单Q一K我K行H家H打S不O点G话I啦G转G钱I饭G当S这Q句R好K还H吗I先Q了K里H算O你L才R
园I
困I| F
国H|足F|号I
图J|发H给J片G看G|我H的H乐E啥U来I看I就G写S下I
圆F| G
圈M| F
土N||公F
在J|家E吗B I忙E打R来U还Q我R不K想S吃G别O赶Q开H追S他S|买Q下Q的P在G账R过T不P班G定T么U别P那Q再S赶Q呢H地K上O一F场G吗I行Q门H口G敢R起R帮G空G家K你K信J单N还R结S先O
地K|方R铁H都U里G址G I|买S写R来L
场M||买T
圾M| H
坏I|了E
坐E| F飞I
坚M||不S
型F
垫E|着H
埋L
城E
堆M|人R
堵J|的T在F|了H的T
塞J
填Q
墨G
壁M|群T|姐R都S
士K| H
壮E
声J| L点H张G
壳M|子S|的S
处P|理S|了T
备Q|注F用T份U忘U下S选S|的R是H了K
复P|了V K制Q盘T你T|了R
外G|卖H面L G再H|了J大F打G到I一H来K
多M|少Q个B打V J下T人O点W年F余U了K写O谢H说G钱Q发T是S转F注G客S想P啲U些T啊G亏G咗P给H喝I多G啦H|一R点R本S买R不I再P退G你H要R都P转G先Q打R减U等O成Q晒G啲U当G次I想S些R用I思F适P好P合Q能S零R注P写P谢G意H小F样S照I水I家G
夜J| E宵F都H|了Q得G吃H
够J|就R位E了I钱Q O|买U写S牌F算S我G
大K|姨U雨G佬H K家O概T舅S前T字G胆L老G财I吉G神U师Q忙G点G吗U早G学H|买R一H打R啦H喇F下Q头G还R这R是T子J出I记J帮H呀H喔G就P没P看Q有H财I押T都L个O生H早H家H样O叫Q意S中Q过I
天K|买S的P没J O不Q再O打Q了F见D去H吧U天K喝G第H还J写P回G头H别T早F补E周E来H買T理H出H给J换F继G意F说H欠G加I最P漏Q上J放I结H约G赶H接F有N听G降I就P冷H至P聊G忘O转I|你I了L家D下R的O今G去G没J吃F写Q雨F多H点K打P班J落U得I睡G再P这O钱I来L假F空G老G单O会G转J买N牌F死I热H喝I么H赔S地G球E几H忙G啊H大J心L码G还H发P注S事I号Q谢G给O天L才S拜F酒G水H饭I押S替Q吧O起P澳E什G学G我N报I看O菜E见H啥H工G是K帮Q手H儿G疼H资H张P试G茶I该G预G账I中L上J生H赶G呀I路G要N一L对J两H重I喜I出K拿I加J吗P整S做G都O息J先I鱼H听G着K眼G意J金J晚I夜I
太L|阳E D吵G多O|写S我I不N点R买N错Q一S晒G好H定S
夫J||了R
失M|败P眠F
头L|一F买W发B像F了K给G上T疼I押T再O先N買R紧O晕J下R大G还H请H|次C买H钱G了J单I回I的R算S换J成H你K这P写P起G下I跟H来L数H得H发P俾H出K没P收R咗P喔H哈N
夸M|张T你G
夺M|冠G
奇M|迹G
奖M|金I J|买U了H就T写S我G单U再R的R都G为I睡H准I这R收I说Q账G打Q
套I
女H|士E儿L婿P G|的H玩V买Q
奶L|茶E|钱I了H
她K|买I不S们S|了S不S买R要G
好J|了H久D运C像S几D热E看G别U再R嘢G呢S不R消E吃F夸T笑S在T大P喇J得H曳G累G冷G些R吗J叻H点I的L梦H奇R玩H吧H抵H比T没O兆I耐H好Q困G钱G攰I心I返H|再S人P我K笑V息E落U错R声E胆U板F给G你P等R别P未F不K打J年G下P要J哈J气G晚H才H算I头H刚H呀P中I一P了N见I来K想Q到Q睡H住Q手Q撤R口G记H闹H啊O样R就J图I意I谢G都P買T好O对S事O这P还K又P咗P今H
如O|果T U不R下G|买S打S就O钱R没Q样S个H你G下S天R多R定R班T一J老P发Q写P有K要P
妆G
妇M||了P让R
妈L| F要I的H说I呀F买I|不S一P你Q来R给Q我K了O份Q要O退Q
妖T
妥M|了G
妹J| A儿F也R|买Q
姐I| E|了S买Q咗O打H不R
姑D|娘H G
姓G
姨K| B|买V了Q
娃H| F了H|的T得H
娘K| I不S帮H要H|了R我G个G的I
娶G
婆M|不Q了E的H要J回F先Q N话Q没P发P就G买K|不R买J再T这J下Q算T日H撤T回R说I啊J多H手N收Q别O等Q报R退S个K班I喔H批R哈K写J知H饭K你O
婚F| I了H
婶G| D
婷G
婿P||了R
媳M||了O让S我I
嫁F
嫂J| A|好G
嫌I|弃F少I|哈G
嫑T
嬲G
子K|好D乱Q先U来F换K收F去G放H考K也R真F说K的N多G给K呢H又H|买R完F别O多F我J上I单R不N这Q你K当R就Q有O先R也H消T钱K业G等O回H吗J死H撤T思S想R吃H
字L|慢G别H都H打P丑I|点F得H好H别K就G谅E我P打I了N写K丑H看J你I
存Q|着T档T银U|行R吧R钱H
孙L|子H|机U手R别R
学K| I费I了E会F啦H要H不H|了P的S买O你I咗R交H写S好I贵G来I
孩K|子K|的P发R上G买R了L手Q没G要I问H放J在G
它J|了H L|买G
宇F
守E
安K|逸G心H大R L慰H|叔R
完K|了H这I就T我H再O呢T|定V聊D一F写T个H就H决R发R睡H再O说R诉T这R你O钱Q饭H吃H别Q来J报I声I
官L||准H为G
定M| U了D别S打T要H中D吧R呢S的F不Q稿S主S下P|再V你S了J先R要R不J单R中F下Q就F给R上I个O吗R告R等Q
宜Q|点R|买R就R
宝G
实M| O讲S|下S
审Q
客J|气C人K I服H|没V的K问R别Q了O来K话Q
害L
宵I
家L|都R买S L写R玩H说S收G好G别O一F下P娃I人H老J没P婆P转H|一F没S都G你K饭J了N未G写R来J去H事R中T下P的N买O看R再Q好I子K单P吗I起I过P在I回P着I啊L笑T啦K财H到K赌S要O牌H晚I玩J别O量R信P张Q
容Q|我V易G
宿F
寄J|错G|了H
密F|码G
富I| E
寫M|低D
对M|不S吗X Q个E一K完S好R面G别S劲P过J就F的I上F伐T着F门Q联G|数D起D下J住U对O了J先R不R用U晚H说G好H一I我O个I你I吗Q的O账J中H改Q号R就J没J单O
寻P|日O|嘅U张S买R单T寻S思R
导J
寿G| H
封M|顶Y盘K信F|就S不R快H写O下Q算Q前J
将G
小K|钱C玩E刘O时G了F费G的P奖F意H姐J单F声G区K那S号G|了Q的R要G买O一J记E发P问U大J写Q个Q多G不Q期T思G到R按S这Q也H天S怡G你S单G我O
少M|了I打U本T少E些U啲U点P下R人O一P好T喝H赔S钱L吃G|了J没G等S一P个Q转G号T定R本Q适S这H着S你L我K些R啲U打S先P点O说P零S意G
尔F
尝G
就K|这B别R好Q算S下T买O当Q是K它E取V发J咁G写P来G天S一G到F中I听G信E要I睡I想J收J问Q没H我F戒G撤R截G完F押P免S起H开I打N爱H看N减S|这I个I些F你J要R点F它J了L样H看R今D多J别Q的J么J几I问Q用R倒U注G信F张R说Q不N算P心H买O单K着S是R手L退T口H上N掉R两H
尹G
尾M|款G数R
局C| H
屁R
居M|然Q|买S了O
屋E|企K里J G|呀I了I好H
屏M||了J
山D| H
岁I|钱I|了K
岔V|了T
岸I
崽E
工H| E作G未F先D人F啦F啊G整G|一F再T就T不O这Q还G发I结G你K才O吧R算O
左M|右U|个R
差K|一K H啲T你G钱H了J|忘D没O买R中F写Q这R想Q忍S住R手U点K车Q打S算Q我K过H睡H了N撞G
己M|买I记U都S看S发T选F的I留P去T|买R咗L着Q去Q报S
已O| R下T写T付G|报U记V买S单T的R上T止T下P看G盘U我P写N
巴H|适F西F|得I
币L
市H||了G
帅E
帆F
师K| D|买V话Q不N死T算F中S了K未H说R点R我J手G过I
希H|望I|中H
带J|头Y F了F的F伞H上T钱I我H|买S下T押T去H買R你F
帮L|我N手I衬H写E小F同J邻H佢H细H他J看R|买F写I记F帮E下J的I了R上H看P落I要J事H注H报H不Q再I姐E掉R老J改S录G打J撤T查T吗F弟I对R婆J妈G定T消T核T取T换S退S删S表F李H问O得R追J押H垫H家Q居G号T没Q选R住J搞J佬H人I该H谢H多L点H交S子L爸G些H出T来L只G照G孩F朋H样O仔F他K公I主R低I中R过Q两O意R
常I
幕M||了F
幫I||買G老G
干I||呢G
平M| E安E了H平F|我R不H
年J|了D好G没G回F的P货G|好G就S它F过G的Q人G买Q来H我O没H还E多H写Q单P
幸Q|好P运G|买S没Q
广G|场G告G|话S
庆I|号J祝F
床C| F了G
库D|为I|准I
应M| O急S酬H|写S买S
底M|单E买S P了F号G|不R买P你G
店I||不G
庙M|祝T|求G
废O| Y话D
度M| I
康E
廖G
延R
建M|议T
开K|心E了P过U啥E玩P门F张G什G几H得F O奖K车K会N错S学I它H猪G|一F我I看F的Q再R啊E么I说S号E笑P好F买Q什G都F真G不J车I定P呀G写O开I为I以I告H吗P钱R准L信Q睡I会J要F
弃S|了R
弄M|错R一E丢F
弊U||错P哈Q
式P| R|样R
弗V|要V
弟M|别H要H报G写R|了Q的T你Q我O咗P
张M|不T到Q是Q你R中R的S了E姐P作P|不T了R都E瞓Q的P咗S买P没R他P
弯H
弹R
强E
归N|老T
当P|真W我W没X时S单S了G|没V发Q就P傻S这S到Q有N是P吧R钱I呀S费G板Q看R啦S
录O|过U O入H哦S|没T
彩M|头E都U H金G|的T就P买R下R
彭G
影M| G
待S|定T我R|再Q认R
很G| J多Q|人Q
得K|别T很J上P闲G钱R不P少F真G行R下S要H呢R早G清G顶F我L食Q吗T对P美R事G改R多Q出G嘞F起I瞓H啦H|了R没T买R么S先T嘛S你G吗N点G我O上G本R呀S疼G啊Q少P改R落S好J等S子J饭I问S蚊T中H的K就O谢H算O看Q起R来Q啦K要P
微I|信I|转G
德D
心K| J慌T思S态F疼O跳G买F发R|报U了P不N好L买K有E下R撤T点H的Q发S先U错G一J
必K|须E中L|信S不R我O
忍M|住T|了R
志I
忘I|记I删T带H J|我H哈F过S写O谢G买P上K喔F今I删R来G忘G哦G呀H昨S
忙H| K不G吗F人I得H吧G死H的G|着C忙G的G呢I下O
快I|点D写C H递G封H乐N啲F到G|了H写K啦F要H盘H哈E掉T到I上H
念J|紧U|你T
忽Q|略U
态J
怂P|了V
怎O|样T|算U写Q都R的R赔R不I看Q没J还J买N
怕L|亏S|就G买I发J不P别O写J等R点G上I
思M|不R一E寻R|再T错U了P不S啊T晚H先R啦S要R
怡G|情G
急J| J着Q写T死H|慢I急H等S别R定Q来H
性I| J
怪I|我I你F|啦H了G
总J| I之R数I算F是G|你H多I本S少J中H要Q
恁H||啊G
恋D
恢J|复J
恩G
恭K|喜L
息K|一T|期T
恶U|作S|剧S
恼F
悔N|了W|了O
您J|了G
悬W
情K|况T|了P
惊I| G
惜M||了V
惨I
惯D
想M|想X V到B好P一Q多U玩Q法R家E改T买K你F我G中G哈T撤S不Q退Q出I得S去J这S要O动G赢G换P|这R又S再P别S少U钱Q你P等T下P样R说S算R买K没J气F点J怕S啦S单P美R先O一L它J道T号S天K上I奖I就J去I
愁I
意L|见U了I就S向U思O身H再R|不S再U错S算S先R别S买P天I晚H单Q话S
感H|冒C谢J|了J不P
愧E
愿H| G
慌L|写S K
慕J| Q
慢I|慢G写E来H N着T|写I来H急G
慧G
慰F
慳V|返T
憨M|包T
懂H|的F Q就H|的H不Q
懒M| G猪E得P
戏M|飞G|的V
成O|新G别S晚G港H本Q现I高J清I不Q零H白J|字D啦I班G币F多J未F子HgH金J不O铁I停I我K写S呀J淡I钱J机I
我L|没S J的H先G也E不Q这F问S才T重S上U了E都E来D刚C最T就P是F家I打J别T退R买K写K同O帮J在J又H哥Q收S睇O要K核S前T呀F至T挑T一L落I呢F妈K信I改P消U选R账E第I得T中I嘅R听I儿P啱F早R昨O追E换Q查S自J哈F钱R压S考S们K怕Q头J保S睡H如S划T拿Q研E交Q搏S喇G邻R肯T手Q和P忍T怂T封T算O电P知G照G垫H盯F抄H未R放P做G依S女O顶R倒H啦I大P好I定R出I回N迟R想L喊T抽Q去L再N瞎S用H傻Q顾G请J付I反S车H抢F真H估S妹O推Q赢I|没P不O跟R问Q发O先Q改T重V了N再O别P单J来O昨S对P掉T些E才Q都Q算P头Q婿U退T期S去P死S也P要L核T虑T婆O哦Q悔S时Q好J出O落J听P中J面I转K晚R咗L你L乱S是N个L班H动R赚V话N住O行K睡I喇N下N豫U么O嘞S说K叫H写L已S决R带J帮K菜H过O有P走R梦H客F年T思R理R经R啲T讲K忙G天N啦N为U差G紧R呢P照R生H商S慢H运H犹S咩Q这N上K还N水J到P朋P给N笔R次L当N啱H己L楼G查O老O款U啥Q猫I超Q取Q友L那N想N家N咧Q跑F前Q量Q知O羡S她P关S慕T绍G單U管G陪G消P骂S主O亏U娃I送G注K公O高Q整I队G按Q练T群H红H谂R砸S然S门H大J喜H胆T口O每Q封G参S各R返R够Q碰Q满G医H以I仔R奶F舅P进I醒R路F新O间S烟H如Q心L微I迁T会N很I聊J让K加I卡G偷S正R式Q煮I押L条P开L究J咯Q空H传S包I录H便R同O笑N赢O久H休H光F种I喎R瞧R漏G等P弃S份K工I摊F居P托J覆S道K金R跳H
戒M|了U烟G酒F指G赌R|掉G不R
或T
戚M|们U|了R我R
截O|止F图P啦E个H|的R我J未D别S了Q不S没H里S
戴J
户J|了G|了Q
房G|子H东S G租H|买Q钱I换H
所G| F谓G
扇F
手M|机K滑Q写E误U头P买G睇R术I啦S喇T套G了P酸G快S|字G乱T换F出S慢E住F去R打K发O了O一K别P用F是J重G号G充G误T下Q紧O旺H都F个J新F碎G话G好N老J子Q按N在R写O的N等R哈Q
才R|算W买S下U写S不U要U冲V押T没G睡G想H行R|空F买S发E呢U来G要S写R的J过Q吧R不L这I电H那S重I算P数S钱Q完F
扎G
打N|了V麻D牌I死W听V雷F算P扰G字J包E完P的N哦U哈V球E住U卡E错O架F车G平F咗S工G嘅S风E我H烊F啊U针G多R叉S边H O电K|慢F将E到F就S话H哈F买P折U去J比T要S啊Q没Q样S再Q的P份R子G算R了O他S天I雀F你K是J电J写O车G睡G炉H结S真R贵H未F想I住S球G零R玩S点O改Q喇I
扔M|钱T|海S
托M|梦H我J|的I了Q
扣K| I了F掉H|不R
扫D
扭E
扯V|淡U
扰G|你F
扶F
批M| T|了K
找J|别V了F不F续G返H我I零H|写V钱F人S到G了J的Q俾H买K
抄O|来U错U给S的R漏T|的Q我S你S
把L|我F它V H钱O握Q那S车F|再U不S个U了L给H写H吧R收Q说T去P下R换S单Q来O
抓M|紧C
投M|了Y F注U
抖M|音U D
折N| Q|了I
抢K|钱F到I錢F着P|咩E买Q啊G的U抢H
报N|单B过V了R一E价U到E纸N不Q|买R价S个J单H要R你R别P不P信P上R
抱I||晚G不S
抵I|不R锡G买R了I|抵S
抹T|了T掉Q
押P|了Z K金E|不T我Q
抽P|烟G筋H了Q出S|了R
担D|心F|钱H
拆M||了I
拉M|倒V|吧P
拍M|谢E板U照J|我G了E照H发I给I
拎F|咗F|俾G
拐Q|了R
拒R
拖K
招F
拜J|的S拜I K年J号H了G过G|了I拜G
拟U
拦S|住T
择W
拼J|一H
拿P|去W给F掉R F手S个G主R到G|准T意S玩G的N不R你J了K别R来O手Q乱P机Q打S漂S去P主R金H
持D|你H
挂J|起U账E了G|了F
按O|错X的U这G|写G不U的P算S了N
挑R|的A U一S挑R|个U
挡F
挣F|点G|钱I
挤H
挪T
挺F|好G
捂R|着S
捞E
捡N|到H|钱H
换N|一Y了G S掉U咗E车F个J别R|了E啦G个S好G多H手E币F新K班G钱H写S子F机L号Q车G头H气EgH像G电G清H是G别Q高J下Q微H在T铁J大J不J金J信H淡I作G再Q零H还I等O现K白I换Q
捧D|场F
捱G|夜G
掂M|量T|掂S
掉Q| S这U吧U一T的R|个T了J单O
排L|骨G|呢G
探T
接L|着A R写G孩G了S单J哦S一F吗P个J这R|子E了R学G来G路E孩G这R接O
推P|介V荐O|的G买T吗U不R
提J|交V了H是S前J|买R天I
插F
握P
揭U
揸M||先E
揿U
搁R|着T
搏M|一E下C个G杀F|搏G
搞M|一E R漏G快G掂E了T点F定G忘H头U|了S我H不R下I点I
搬I|家I砖J|了H
搭M|车D
搵V|你G老R
摆M|酒G|了G
摇R
摊M|了F
摔G|了I
摩G
撑F|了I
撕V
撞I
撤T| U回W单S掉S下S吧T一P|吧V来R下S写J别P你Q报H不I
播M| F说S话R|了G的S买Q信R
撳V|钱F错T亲U嘅S|你G俾G
撸F|串G
擦M|掉U
攒Q|着V
攞M|粮C|嚟T出S
支M|持G|宝F你H
攰C|到G亲H
收M|到E回Y手W这X Q工G一D钱D款F藏U了S摊F漏F就T单J着F好F档E下F据E咗I得T你S吗J返S|未D没E再U了O写Q吗G别U到G复G吧H种T钱J算P单K话P不N才S哈G有G就O好G谢I成Q机O码I这P点J
改P| U一X了I改U好U名E成R不I主R日I小S下T到O吗T单T|下X等V了H别S再Q去F意T点U发S这J先R还G是F来J我Q注S吗T的K写K吧P一O玩R号S落Q叫F帮R字G子H买N
放K|心B假B学F着S弃S工F一T到T你J|写G我S上G不G别R一H你I买R了J这R抽E
效U| W
敏E
教N|练D教T程U新T一R你R学T|下T我R么S的Q怎R单R
敢O| T买P下T收T看F写T接S|么S收S了P吗S敢I
散M|了U
敬H
数M|一E字O俾G喇H我F先S钱F对Q哦R了Q|下G算F你G不O过G定S要T等Q转G一J
敲M|门F
整O|了V点E一G两E天F起F错Q咯R|了R别T不Q没T个K的K你O
文L|化G
斌F
斗E|地G
料M||不S
斟U|酌U
斤J| F
断M|了G
新J|的K打H澳P闻Q写S车H发R I单K|这Q啦H啊F字H写R发Q
方M|说R|打G买R
旁J
旅F|行H游J
无N|爱X视X Q聊I效P误E|买R写H
日L|先X再R不F嘅T落R去H本E好G张S买R一H快H输G吧T写R嗰Q|写U落T钱F这T不S你H嘅S买Q到J先H呀K啦P注S单Q乐G张S讲R死I聊T打R人J停I多F过J食H吧Q一I
旧Q|单T的Q G写G|换H成H写Q
早K|点B餐D就Q起F K唞F下S班F饭H再R安I|了Q就S单Q早F睡H写O好R过P这Q来H说T中F想F钱F点G一Q发L别P心H我Q定R还P休H呀G那Q子Q
时L|间J打H再S下H|了Q买S要S定S没I再R我Q有F动S就N多G个R是P别K
旺E| F我G
明N|天P晚S白G儿S|再R的Q买R我S还H才S写Q见H打S转F来H落S得F家H要P给K拿G那R钱H今R雨H试H发Q聊F考H结H是I会G别Q没H拜G定S班L补H加H帮P
易H| G
星I|期I
春C||了G
昨O|日T儿S|的Q这U单S买Q了K张V没J就T今H我I天J一H钱H喝F梦G大G还F打Q输J是P转I写P球E到J漏R睡H下P抵F去H又I报T给O啥E号R死H亏I看K过O差I忘P多L发P气I谢G真H点I在Q買R心G雨G什G几G开L老H做I比G赔N掉H扣G早G听G饭H押S班I欠H嘅Q手G回J中L咗G空H对J别O收K啊I样I跟P
是M|这S上S下T不P发Q我L那G别S单R老K有I问H O要H昨O给P啥S重G刚S今O开G它J还R太T前S算O让R打I聊R报R测H天I省R真N|写Q期U买O别R天Q真D了O还U人H看S个P昨S法T给Q婆G吗O思R要N吧P打O再P多P才Q单N等P撤T钱P张Q稿R上N发K下O头P回K奖P笑G说J价H重R定K玩K错Q己I可H账P财P算P自I一N那P啦Q啊G收G复I着Q它H没K改Q么N得N明Q出I
晒M|钱R
晕H| I
晚L|安C上J我T帮G别Q又F都R有F买L晚S了O还J啲S赢J他F中K K吃H做I投S忘S没P加K的O先G嘅S不N班F|买R的Q这T再R写P就Q点H见E中I张S球F啥D到I咗H单Q过R是Q对F要P比G梦H着H一J去G打O定O都O起H马F气K玩R输G加H看J子H账H准P它H落P少H帮Q押R先J意H饭I明S什J人N电G平H家Q板H扰G不K奖K停H早H接H他I猪E班L住Q谢H呢G财J钱L播H跟Q大I天O踢H
晨F
普I|通F|话G
景E
暂Q|停Q时K不S|下S不R了G入R记S
暖F
暴J|富L
曳G
更M|正S
替M|我P人S他G|了S买H写H的J打I妈H
最M|少X后I低X多V高W好G近J|买U打S了G下R那T一L单E来P多O发P点F行S钱Q的K
月K|号D了G的R N|的T给G你H不S开I清G号H没G婚I
有K|空F没R误U错R病U钱N你E人O得G时F乜S来G咩T位R咁S变U事J感G劳F名S写P问P鬼Q我H錢T别H收I出S数F|买S这S先U写Q错U么V号U用V题T要Q佬R我K住G来J会U吗P单J意R该G的L一K啦P饭H样S车F老F啊Q哈I说J押Q觉H个P着Q福F找G看I感F再P乱H少I怕S任R跟S无N别I泊I出Q得L开G有N落J议R入R吃G手H食G思Q算O雨G
朋M||问V写H不O的I嘅T劝R我K
服B| I
朝J
期N|的S P差F没H停U都P中K免S吧S这Q还G出F才R一H|的Q没F单R期F下Q人R不I开H了K都R帮S过R大I一O押S呀R别R几G对S抵J嘅R差G算Q天R啥F些R金H惜G见G可G買T赔R什G
木D
未O|啊F H定T呢F停H谂S决R瞓J返H得R确S|定U好S啊O掂R别R
末M|再Q|车E
本N|来Y期E钱R就G上Q|有U没T的Q写I住R发P不O来H个S买P忍R老S
术G
机K|换G场F乱R K图S号F票H|的R买P别S用F字H乱S卡G啦G话I贵F充H
杂M|志T
权P
李M|写T|我Q了P要G的N吧S咗Q是R
材M|料E
束H| H
杠D
条M|是S条T P为R|了Q是U的S再T准R算N掉P
来K|了H再V不Q一J没G着S玩J你H喝H我H无G坐G买I问S找I矣F几G的L吗G|单F不Q别R份U了Q没S嘛T要T来H看S及O个J定R先Q就R收Q玩H的O好J得J撤T酒H到J理R里I对R子R多H人I回Q起S再Q今S点H他P吧I
杯I
杰H
松K
板M| K写H前R好J再G不J的S别O在J免S下Q你I|一F买S得S先T了O吗P我L你H的P天G气F啊R个J及R哈P下K该I不L日P落Q在I点J啦P话G喇P要Q别Q返Q漏H头O喔Q住I账G路I才T赶Q呀P嘛R打O
极D
析T
果N| P还T买Q|买T一G写R这S就N打Q
架K|了J I
某K|囝I|喔G无H
查M|收C查S某I过H|这R机O别T囝I单R
标M| G
树F
校F||了H
样N|报U算S的Q发T板S就F行Q式R单Q|不V吗U多W对R单V看T以R来T得R中S别Q钱I没Q买H吧R下Q老S你O是P几S着R错S写P可Q
核Q|实T S对N|再U了G没G错H
根H
格M|式S张R|样S下R这R不Q
桌K| G|的Q
档M| V口F先G
梅F
梦M|到G见I啦U想D话Q|的H发G到H了O醒F号G别R梦G你R
梯G
检I| F|下R过H
棋F|输H|了G
棒D| G
楚L|了D|写G买Q
楼H|下L上H|陈U太T在I王L要I
概T
榴H|莲H
模R|板U拟T
欠I|你E我J就S|转G一H你E买S少G
次M| P买P先T就T你F见F都F来H剩I啦T吧P的P次S我R打O算H|单T了I你I不G写R的N我I点G这J次K来I那F落T谢G看S错I抵H发G打T帮R起H先I饭H里H到J对I酒H转L天G面I真H下P赔R中J
欢F| I
欧F
款L| I码I再S|写T你H算S发H先P
歇T|一P T菜T|期S
歉M||晚G
歌G
止M||单Q
正O|确R月H买T|的U
此Q
步M|步F
武E
死L| K了I喇V都T人G我O佬G鬼G|不N成G买O写S日H打R
残T
毋U|买S通P着S免O|啊T喔R入S哦S
母M|汤R娘I|漏E错F注S入S
每M|人V次F个G期N|份S下T一N注R
比P|方V分D如T我F赛H|了F说T样S咗G
毕G
毛K|病G
民H
气I| J了E死P预G得F人K旺I好J|了J买P报G不N错H样E人H是I
水I|果C报T鱼U紧U K没H费F|信T买S少T到H的S一G没I手G啊P
求M|中B|钱F中F单S就H次I签F啦G
汇G
汉H
汗F
汤L| H入S|错F
沈H
沒M| H有G
沙F|发G
没N|事B说W定T钱S赶V跟U人G错D须Y写Q空E买Q想Q选V别D啥C给T确V下R听Q带F同U到P份S谈V睡J吃K停G打P中J心S录T见K要T落R付U用D批U多E其G关F了L出H喝F答U真T良C收P雨F赔U电L凑R讲S忘F核S迟E意G精H结Q少G几E算P记Q天I赢I让T饭G上R来P转Q网G退G热H风E完F商R抢H叫S水G喇F晒R进R镭S嘞F信Q回O洗G兴T开L车H办J最S|过E别R完T买P上R下R好Q没G谢C是E吃D你I他Q定R写O清Q的I饭H哦V错H心P吧I算Q雨D进V等R该F都F意Q看I成R呢P钱P我N死F题G也F来I不N天I楚U人H今H少G号I记P说I到O点K快E转F急U有G工G懂Q么J同T撤R及T事P去O理H见I紧F运H大G爱H咯R真G握T烦G胆U会Q话N冲U动T新I路P梯G找H赶G顶F账O放I还I乱R当N菜G靠G堵P神I命G起P思O掉I哪I那O出P呀O嘛R打L化G单N中I电N在P确R要N聊J门I喝I刚G痒G
河D
油F|了F价G K钱I|钱H
沾M|沾H|气H
泊H
法Q||了U
泡K|面G E汤T
波M| Q
泥G| H
注O| J意E不H就S多T写G|再T吧S是H哈S出S字F都I
洁C
洗J|碗D了F|手G
活F|了H
流M|量D水F G|发G
浇E
测Q|一T|不R
浩F
海F| G
涂M||了R
消P| T吧T给R|我O的H
涨E|了J价L|了G
淋E
添I
清M|醒R了I楚L淡I掉T空T|下S我O先P买Q别I打G不Q等R了L
温D| H
港M| Q币H队G|了P
游F| I
湖H|人F
湿I|了I
溜E
滑O|了S
满M|了S月H满F人F|就S酒H
滴H|滴F
漂M|亮F
漏H|单C咗F K掉F我F买T啊G啦G呀G了N|啊H我L的O等Q单R一Q个O
演M|示T|的S
潘G
澡G| G了F
澳O|门R|号I吗S中F我G开S
激G|死F动J气H
火E| I车G
灯G| F
炉G| I
炒E|股G|了H
炖D
点M|头R的R忘F吧V睡G好U发F睇U点E小E错Q球E再Q一G办U了P算R乱G会T来J给K哈F儿G下Q半F怕R别H啊G我Q落R困H|钱H了P好O再U买P一J下L得I不K没O等S气H呢Q起H菜G呀T错F事H着L发O算Q的L款G㗎S单I玩J老I这P止F封G吧I才O啊P死G上I花G别K
烊G
烟A| D了H钱H|了H
烤E
烦K|别T帮I你J J再G写F了K记G|了Q掉S出T
烧I|了F烤H|了F去H
烫E
热G|水G死G不H啊H|热I
然I|后E买S|了Q
煞G|了H
照H|旧E写D这S给G顾I片H发I K|写H下G个P喇F我I一Q啦G行G
煮B|饭G咗G了H|呀H
煲E|汤G
熟G
熬F|夜K
燕E
燶Q
爆K
爬F|山H
爱M|买O玩G吃I|的I
爷M|爷H F了H
爸K| F的H|要S不P个G一S
爽E|快H
片M| F了H
版V
牌J|去F J号G
牙F| F|了G
牛D| K
牢F
物L
牯U
特J|别D|开H
犯M|了K
犹O|豫P|的T了H写H
狂T|追S
狗E| H
狠E
独M|胆T
猜L|的E|买S
猪J|先U G肉H手G|买T
猫J|踩W F|了G到R
猴E
玄M|学G|图S
率O| V|买T了S
王M|要G G也Q|了O咗R我Q下S的O
玩P|玩C了R一E笑Q手I O下Q啦U这I的O牌E哈S啊R喇S㗎R|真G啦R个I咋S一F没S话U㗎S单N买I上E这Q下J把I少H
现K|金D了Q|还S不O赶Q了Q要S上O
珍F
班I|了G车E K没G人Q呢G给I|买R你J定S记T都P好Q钱I上I下Q死H
球G|了R赢H赛J|买R了L
理M| O
琴K||嘅U落R我Q单S
瓜J| G子G
瓶H
甘F
甜B
生F|日C D意D了I咗F效T第J头J|啊G买Q一L点H啦G次J无F乐I
用N|写X的S回F找F等E管S改F问G钱T退G我R记S你S N不R|我I写I你I钱H不R老F照H电G量F转I班H婆G下O直J单P
田F
由H
甲F
申R|请S
电H|话K影E了J费H梯H动G先H|再U里R说Q写P不I电F打G买R的K接G好G没I车I
男F
留Q|给U返U到T个P S了I来S住S|钱S个S交V不Q的S看S给I吧R了I过T别Q租S用P啲R写Q饭R菜S
略V| T
番Q
疫F|苗G
疯M|狂S|吧R买S吗T打S
疼I| G
病P||买R
痒I| H
痛I| J
痴U|线S
瘦G|了D
癫T| Q
登Q|的U记J嘅U机F T了S上O在T|没S不R过R一I我P人Q
發S|錯S
白M|瞎T了F|钱S一E了K
的M|话T钱G N旧U单O那P这S一I还R吧Q例T啦R不O买D别P我I才T写G菜G都J命F心E抵G要G日H手H聊U截S庄S换H重R账J新G下G天H就L发I跑S时J为R快G酒G|别R这I看S要P转H你O发P天I个O不N条W到J抵G收K单O再P吗O着I等R板G的L就P清H赔U用H张Q是O谢G扣G才S当R写L掉J录S给K买L金H报S次G撤S子N图S回I今J对P问S打Q晚J完G知V消R气L先K带R旧S下L呢J明I西U作Q容T无R账P友H误S核Q很G落S起L记L期J关S新I大J出P沒G进I我N运H候J兑Q号J吧P
皮I
盐F
盒M|饭G
盖H
盗U
盘M|就S了P前K
盯F
直I|没D接H买Q播J觉G在H|写G停H间R准F你H
相K|信E亲H邻S
盼E
省R|了U点S下R返T|吧T的C钱P
看N|看V到I着P得D住C了G准C你R下I不O再R哈S行S见J情S错R电G直G过H能Q一K完Q开I懂R心S N对Q仔I有Q热R淡G|对U了J不P写I情W再P机C的P气T下J么T重U说P吗I楚I买O先S奖H号S看F况R张F没K定O啊G懂Q发O播H条R息G能Q人O到I这K钱R期S睡I影H撤S视G聊H细I顺G行O个P只H喜G过F心Q等Q什Q已S起H得Q思R闹R你K错P
真J|好D Q敢T假V心R香H多G乖G的J买J要H歹G贵G冲R|不G我R胆S线Q错G会S势F落Q了O癫R漏G住Q
眼J|睛H|错V字I清I
着N|玩R别T写S呢G凉E先T了I给U不S点J等Q发H明R|我O给I写N等R买K奖H别P了Q来K就H点L
睇M|嚟U戏C不T住G波C医G下N|不U明S啲S生G个F得R呢T了Q㗎P
睛G
睡F| E了F不G觉H着K好F醒Q会H|着F没H的T才G吗H单H买H
瞅S|瞅V
瞎O|写U按T买E发S钱S扯R|的Q
瞓B|觉G H|未G
瞧U|瞧S S
知M|真S你Q|写U假S要S发S买O
矩K| I
短H
石G
码L|发H也T是H L|成H了I的I要S
研M|究S|了H
砖H
破I
砸M|了S
硬G
确M|定H认P|再V写R了G吗U别R
碎E|了H
碗G| K
碰P|运H Q了R|气H
磕F
磨M| U
示W|范U R|下S
礼J|拜Q|的T
祖G
祝I|你G|中F财H好J
神K| C经T棍U婆Q了F|病S不S信Q
票I|输G|钱R
福B
离M|邻Q|舍Q买S
秋H
种M|写R R|吗S收Q不P
租I
秦H
积F
称I
稍M|等H
稳H|了D不T住F
稻F|子H
稿O| R
究M|了H|一H
穷M|到X|燶Q
空M|调B着U气T来I了Q|写E一J别R上I
穿G
窗M|口S
站F|了G
童D
笋F
笑L|我F死Q的S醒E啦R了E|了G我J别Q真H
笔M
第K|一L日P二Q|次D单E回F你D个R再T下H买J了S那S行O来I注R算R不S要R
等O|我U下H等U他W你D P开G老R着D了F中F车F到G通R她S出Q哪Q门F工R有S不G消S好G回Q公H|再S定R改T呢C你J完R奖F重U转G确S问U去G话R饭F讲T车E补T接E新T说R买P还H认R期R儿O打O好Q决S准T粮S家R知R给J一L才P点R息T看P吃I楚T信Q板S要I回P批S跟O交H婆N请I来O开J上L结H金R直H出O头Q账Q付H谂Q到K号P清P灯H选R覆T齐T茶G门F量R没Q想P同R终R哈P呀I够Q凉H月R钟I里T快H娘S机H电O面H们R封H
筋H| G
答T|复U应O你S
签H|了G|不R
算O|了V Q啦W球W多F账F数Q这S上E我O喇T你F错I逑T今S鸟U买O哈R少G咗S到R下K|一E你F要Q下H没R了J再Q来G啦T别Q先P多J吗S我K注S上J住S次Q哈Q说K少K大H人O得E期S的N他P遍Q转I
管K| U这S它Q钱G|这G买G
箭F
箱G||了I
篱N|他S|了R
米H||了G
类T|似S
粉I|钱I
粘T||了S
粥E
粮M|先S食G|买R你I钱G落S
精K|神H
糊M|了I|的T发T不S
糖C
糟Q|糕S|了S
系N|别Q算R咁J|下T玩T落S多G咁R先H意R不H线Q句Q单Q了P得Q
素G
紧M|张H写F的H|到Q着R瞓Q给G来G
累D|死H|了K
繁G
纠R|结Q
红G|包H色G|发G
级I
纪H
纯U|属T
纸M||不S
线J| K了H
练O|手V F习V练T|的R
组M|我E J|我H
细I|点F H路T|乱R撳S生H
终K|于F|了H
绍M|嘅V来G|的F
经M|理B写T报T病S买R下R发R|买R写R你S别P
结K|婚F果O K账I了J清K束H的T|吗S单S不S说R
给M| E的B别T你K我L了J个O过T钱J写T他P买S俺I|的Q买H带D你T看Q不R要G打F写N准S对R那S玩U入S话Q人P留I钱J单O考S参S意S底E这P呀T样S别J是S老O见S没J信P婆J边Q红I他Q开G着I板K娘G个K姐H定S包J几S讲S划T吗P头I己N爸H分U取E出Q嘞Q想J哦P复R重Q零G自R价R接S算O走S
绝M||别T
统M|统I计V|了R
继I|续H
续J| F
绿F
缓T| T缓T一S|缓R
编M|的U
缘H|分H
缩U
缺M||来F
网K| G上P不H太T|慢E不H好J卡T
罢X|了U S|啦R
罩D
羊F|牯U
羡K|慕J
群N|友V主P人R|买Q的T都O我J哈G有S押S信T你H下Q人K真J推S打P啦H加I咗Q
翠F
翻M|身E出Q倍R|来P
老K|家C友E衬W人E板L李R公O是K样F王O单V规G天F同Q朋E热F了E妹H冷F号G哥H早S H道S|先S不O别Q咗Q没Q撤U写P了N家G多F吗Q个J上Q我K在I才T收O改R账R报Q矩G的L睡G见G吃G他R打N加H跟Q落J班G出G选F死S喝G好J及R客F忙F肯T该I那R还P注H下O倾T完Q儿K有J号I照H免T期R梦G送G给O财H找J前P翻S昨P嘅I着K羡R鱼H紧S慕R痴R信Q学O咁H理J再O酒I眼J掉T名S饭K你O退Q返Q头N停T回N把P半G生L拎H叫O跑H玩Q消Q到J一N虑S几O面H戒F中P架H工J老I夜I用P取Q开P早J买L长H做J院H
考N|虑P试G上F得F了H|下P了I的S没F虑R单R样G
而M|已S|收H不I没U单I下R俾G
耍M|笑U了T哈F的S|的U起T
耐F|心G没H
聊I| G了D|的U我H
职E| H
聚B|聚E G餐H会H
肉J||一I起H
肖Q|也T
肚F|子G
股M||输G
肥I|仔V|买Q了P
肯P|定I买T U收S
肿E
胃D
胆M| U
背G
胎D||了H
胖H|了E
胜E
胡M|子F|的T
能M|买Z下T改T退T赊U接S写P欠T撤R收P会S要O|能U少V不Q多S就N先S样T改S个G买N要T单U再R了K换T话Q等R折Q账R一I的J我L
脑M|子R|发T的Q
脚A| F
脱M|了S
脸L| H
脾E|气F
腰C| F|了G
腻H
腿J||了G
膏F
自M|动U|发U都S的L看S不P来U报S去S选F写Q买K咗K着Q留P
臭F
至T|多U少P买T落T信S讲U|来R买R写R
致Q
舅M|哥S|也R
舍O
舒H|服I
舞F| G
航G|班H
船H
艳G
节L
芝G
花J| H多R呗G|了R本Q钱Q错S清H
芳E
苏G
苗F
若U|是T|买S就R了S
苦G|了E啦G
英E
苹F|果F|一I
茶G| D叶H先I|好H了K听T
草P|稿U
荐P| W买R的L
荣G
药I| J
荷S|包S
莉F
莲F
菜G|钱F心H J|的U贵G吃G来I上G多H到H不L
菩I|萨I
萨I
落O|咗T下A飞W个D雨E到T啊U错F注Q住O哈T班G街F漏H了Q几H不Q海R N|注F我H到H没R好Q落R雨J了J过H该G有S收I住R张Q钱J嘅Q
蒙F
薛G
藏O
虎B| H
虑P| W的S下P考R|虑R了G下S
虾G
蚊K|一F子H
蛇D
蛋I|糕F
蛮D
螺E
血G| I
行M|不R吗T就R撳F街G李F情P写F山J|钱H买S的K再Q不P喇F
街D| E市I坊T|了G
衣E|服F
补J| I发T两I上K你H|一Q了H
表K|情I|的U要J买P咗N
衬M|下G
衰H|人G仔H
袋S
被I|盗U子F骂G扣H|不N了P婆P收R
装I|修I|了I没F
裙E
裤L|子G|了E
西J|瓜G
要L|了W是V改T的G不P P换S开E中E漏D一R打F命F买K等U忘F超R发H加R写I撤U系V再H封F来H退S落H喇T出G想R跟G玩F啦S早G去J喝G录R呢T紧K我O么R迟G动R得K搬F吗T住R这L取Q上J花P进G|了G不Q买R错B打T等V多R一P要K来R还Q下P过Q本O写L改S行H意T定T话R看T奖R退T算N上P成R就P机G今Q得O别J些H漏F个O去P头O天N晚R班I换R他P消R吗N号R这O价S呢P停S哦J报F工Q快I喝I同R是K敢T吧O进R几O我L到J押S吃H么P
覆M|你P|先T
见H|怪G啦E了J没G啊H面H|不R给F了J再O上H
观T|望R
规M|则T矩K|不S
视N|频J|的T了E买S
觉M| B得T先D不T了H|不R吗R对R样S呢S行R
解M|一S|下V
触S| Q
言M| P
記I
話M||買R
說V
諗T
講U
譬R|如R
计L| J下S合S|先R这T计S注T
认L| P了G真H识I|再U
讨I|个F
让M| V我L你P他R|的H下S问T先S看S中H老Q我R想S给H算S写N好F次I去F机G
议P| P
记M|得G了R过V下D一I录P N着H买T错J低F性G哦R牢F别R哈R清E先S住I完I|没S了P我I写I上J有T别P过S买S等T是Q吗R去S下J单I那S的O回H里T啊K一O数Q用S这Q他T同T漏H玩S报Q号Q
讲P|买X下U笑R Q真S玩S讲T嘅Q信F句Q话F要R的Q不R耍S啦R|买T啦S的S㗎R信U哈S咋R嘅Q用H啫T个P玩R嘛S喔R不P
许P|买T|愿G
论P|文C
识L
诉M|你T我J|不Q
诊G
试N|下U发T机V K打U试L算T没G过G的S|了E别T气D发R机V下P买H的R你Q能S不O运H看H写N
诚G
话O|要W买S O就T实V算E想U里T再R会R费E你R我J|买P开T再S过S别R咗R了O晚S信Q写I多H算Q跟R接H当R数I
询U
该J| F晒E别S帮H不R下U落E买Q我H发S|了H不S我J下U注I吧I
语M
误S|触U P发R会Q|别R
说M|话D P说X我F必W了I的Q你E着S吧T一F他Q不N她S今P要O会S过S声F笑R买L呢T换T别R谢H没I而P再Q|再U要P别R等U写J行S谢F买O样T都F就I不O消T好Q呢S的N玩O已R出O上H天P退T而Q说I家G也I得I吗R才Q收S动T个L少Q取S可S一P还P多O信O数J下N停S来K先N旺J号S
请K|你G客H别T问P教R F帮J写F|饭F个F食H吃I酒K
读E
课I||了G
谁L|的W买V写T傻T愿T要T会T信R发R|的T这S傻V不G单U买P意T要T先T么R才S信T
谂T|住E谂V下S落R多S|呀Q不R
调N|整T J一S|一S下P了H
谈Q| T
谓F
谢H|了D你H K啦F侬G过I晒H龙S|哈F侬G上H啦H次G谢G不R你K龙T啊H
谱N|吗S不S
豆I||了S
象M| F
豫O|的S P了G|写H
買Q| Q了R咗O呢T|不R慕T羡S了P我S真S中T
費M|事S
贞G
财F| E神F了Q运I|就T了J定R
败M| T
账I|没F K再T了J用S结G就S清H对I上P|算F不R这V的R了K才T买R一H发J好G点H错G清I没J下N注H底G
货D||了G
贪M|心G
贴N|士T错T|了H买Q
贵M|到I过G|了T要S金G抢I
贷K
费M|事U又G|买R贵F交H
贺H
贼D
资P|料P还H金S|不U再R你J算R吧R下S
赊K
赌Q|了V球G R|不S输G起S
赔N|多R率N|少T多V单T的S写I先R再Q不O下S
赖J|账G
赚E|点H个H不H|钱H就F
赛L|马F|了H
赞F| F
赢H|的E E了P钱F一G点G|就Q再S才U玩G少S啦F来G次F抵H家G你G留E扣G拿I了K
走J|不E起D青G开G一H了L错Q佢S势N算T|了J开G一H步G
赶L|紧H不S到T E着Q在G|上R得R吗R堵S嘛S单P么Q一S就S车K电U发H没O写I路Q再S在T点R机R手S的I这P收P太U快H班P
起K|算D打E结F了S价I这P都G飞G|么W多Q吧R大Q买K单I没I不P牌J起H
趁H||买G
超M|过T市E了S额S限S时Q支U|来T下Q就R写S
越I||越J不R
趟M||买S
跌D
跑I| E步E|了O买R的G天H呢H
跟O| R你J了R住F啦U这T我L着O|说K跟U买I份T了K起H下O对R讲I气T没T重P好K友Q单K发N
路J|乱R过I|你G了K家G好H
跳M|过U舞F J
踢M|平H成G|了H好G
踩R|点F到R|盘S
蹭D
身I|体F L|好H
躺I|着H
车I|呢F牌G被F换H搭G先G L呀G|好F走G的P还F都H别R成G啦Q人I再T字E买Q我R回I就S点G
转L| B你F头E了J账G发U不R错R过K咗J来S好G|的R别S收F再R不P人T发E下I写Q没J算R数G他T钱J呀G天R俾G才Q去K上H注G我L查H喇H老T点G转H字R到H哈H备H是Q
轮N||了F我F
软M| E
轻M|时W松G
辈E|子H
辉F
输K|了G咗C光R赢E就G不T晒P给G得H的I|啦G算E当E没I就H喊H单R认F哈G老F裤E要H玩I发T呀H今R多Q点L喇J
辛K|苦K|啦G了K
辞M|职F
辣B| F
边M|都W个R度K的Q炉H写R有O|写T钱U位F个S多S的G买P食F这S先S不I时H咁P雨H起I泊I要R会R一J㗎Q我N
达M|先T啦F|买R
迁I
过O|了Q咗G数B来G的O点V时S去J O过W节F几P啊T一P年L我R完R先S买R没O老J打O伐G是R|再Q去D没H的Q错E单P数I了N还H一J发G好H间P日H先O次Q吧P买P不O下N我P就Q起H啊J家I点H想R
运F|气G I|不O
近K|来G没T|点I钱R呢H
返Q|工C屋D R啲Q呢G未H|企I喇G饭S未G你H呀K俾H几G啊K买S蚊T先R
还K|在U有G能T没O你F差S是L收G F要K接D好P记F完F了J想H返I我R|想T你F改U问U好P别P帮F算P班F了P个J买J这H单J加T选T定O等Q我P多F完P呢J那I商Q它F上K封G来K找G跟S急S婆Q量P注F一P嘛R省Q记H少I虑T头P俾H有J家L收J留R开I手U说O次H信I子H几K意R话O玩I老P没N豫Q确R换S撤R犹Q面H
这L|条Z单R个O些H种V张V样Q次F几G期I注Q不Q天D会R行G点J一I笔S是L回H边J两J手G就F口H场H里K|吗U了Q不R昨X别S对W写J是Q得Q免X再J钱R你O中Q复U着Q问T掉R也E等U子Q消S上O已T吧P收S可R错H人P么Q晚I赶S废T取R成S赔R少O发O给O过N以S明T聊G大R停P数H放S式T及R板T号K稳G换R婆E没O超S手I嘛S能K第G回P经R省S录T月I删T花T至R注R旺G撤O黄T顶U呀S吃R加H日O作R边R无R什S弟S归R啊Q心H群R教T结R题Q登Q参R改N留P先N期K码I买L很I记O几P当S格R差S啥R样P拿R存R通S来N空P客I今I好K跳R工I高T哪T想P关R重P必G水S低S赢S啦O稿R如T输O新K弃R
进M|去Q|去T
远G
连M| F发S|食T
迟M|到I啲I了R|钱G你Q讲R
迷M|糊T
迹I| G
追M| R一F|了F单H
退S|了S休A掉V回T单V款S我Q Q你R烧J出P一Q伍G群H吗R|吧V了I买H的G天F回G再R谢R给T单N是G吗R家H
送L|钱U了F过G|你S俾U来G给S一G不Q
选Q|的A U一W不T|个T了L你S号H我R它G码H
透F
逑T
递G| G
途G
逗M|你W|的T玩Q呢P
通M| G话F|你S我E
速I| G
逸G
遍N| O|的T
過J|咗F两R
道K| C吗V士R|不Q了P买P要S
遛F
避T
還G
那O|单T注W张V个O条R天S就H是T H么I里R期Q边P再G|写Q的O是S了N去U算R吗J不O转E就Q给I中S先Q发S还I都R号I也T个K真H取R错S死H有P那S划R拉T省S免Q抹Q在H人O说R翻Q买N年T消S定S记N你K
邪D
邻M|居K舍Q|也S吵G买N的I
都L|系S是G押V未F要J记F追S说H发G买P行Q好G拿Q|了I我G打T份R中J咗H跟S算S买P羡U要S一P慕U点T用F别R好L啦O夸S去K得Q工H句Q有Q单G发H食R没P心H掉S天F
配P
酒G| D了F店H不I驾G|了K喝I好H开I
酬G
酸K| F
醉I
醒M|再R|了P不R说R再R
里M|了F写T的N扣G求F没K|买Q人I单Q点I好J呢F客G再S别Q对S过P没O不N个K热F下O
重P|了X来Y复Q发U有E要E打T报Q算S单S|一P写P算S打H下O给T份T过S报S来R这Q你Q了L人F
量M|一S Q|了D再T下S量T的F
金K|额R|你H我Q再S改R来F了J等Q定Q着G
錢P| G
针F
钉E
钓F|鱼F|了H
钟K||了G
钢F
钥G|匙H
钱M|再U还U过E你E已F要S收G退S佬S够G不P就P嘛U留T也F在F才R啊Q落U晚H未J等G得T下P少H先K省Q写R放I换I了K任Q别Q费Q呢Q花Q马I明I打R玩O刚H|写T你H买Q不P就R咗D转G子U留V上G再Q要H才U定S撤T一H的I出F单Q住T里G没P钱H说I会G落S事G存S先O年U家R应S经H饭S消S付H那I取R还R儿G拿P孩S账O看J加U小H心J找G在G手R人H吧O话Q放H抽E过L下N好K急R咯Q等R喇J弟G走S这K注S凑Q玩J吗K清I水R
铁E| F
银M||撳F钱I卡I
链E
错P|了T人U J号X咗W过E单W吧W我E不E名F期S脱S发U咯T哦F地R佢G哈I误S就H金R喇R数S群Q钱G|了Q我H重R就E等R下U改S发Q吧G方R这J来O是L额R上G哦H
锡G
键M
镜J| K
镭S
长J| D|的S
门L|口F K了R牌H的P|写R钱H我I
闫H
问Q|问U U一X的X下S题G这T我P候D好F就F哈T他S过N清P了I多R为G能R|再W写F价V了E先U这S少T能S好G么H多S就F下P说G是I公T的J什G行R婆P吧G大H楚P一K哪F还J为G我N给Q买L哈I上H
闲G|着F F钱S|先I买S
间M|了R那S|要S
闷I| F
闹N|钟D我I|的U
闻M||买S
队H| E长J
阮N|他G|无F好I
防L
阳G| G台G|了I
阵M|再P|钱E讲R咗H你O
阻E|住E
陈M|太I那R|了P要G的S买O
降M|温F
限P
院I| H
除R|非W了R|买R个S
险M|胜G
陪M|跑H
隆G
随M|你T缘H|买F打U一S写Q问S玩J了H你S
隔M|天V篱N|再T买N下R舍Q邻Q嘅T姐S都R咗P落S说S群T这S要H写O
难H|受G
雅G
集M| F
雨C|天K了I没I停H啊H|没F好L停I
雪D|了G
零K|钱E头D|不G了J用I你I
雷D
雾E
需S|要R
霉E| H
霞E
霸F
青M| H
靓L|仔F
非M|要F|买F不H
靠I|你F它F买T|了K吗S不R
面K|那R这F是H没G的K有S重R都F发Q|那T了P我G发R都I条R这I些I人G吃G算P打Q过J掉R吧R啊I写K
鞋E| G
韩G
音J| I了F|听F别T了Q买T错Q
页D
顶N|天U多W|多R最R是R买R顶R少Q打Q写Q下Q至P
顺I|便G延T利H|来G了S个I要J幫I
须Q
顾I| H住G
预Q|报F测S|了R
领M|奖U|的R
频M||的T
颗H
题L
额P|了N度T够G|了P一S定Q下Q转F
风L|买U大G吹G扇G|先S再S
飞K|机E起H|了J
食H|饭J咗F饱D飯G不I烟G埋H堂H|先J啦T呀G起I未L饭L
飯G
餐H| F
餸B|先F
饭H| K了G吃F先G钱G未I局H|聊G伐H啊I
饮D|茶G酒I料H|啦G先F茶H
饱M|未G
饺E|子F
饼G| G
饿E| G死H亲H
首G
香M| C|好E的G来G开P不R到F收G
马G
驾H|照G
骂J|人G了J|买P
骑F
骗M|人P鬼T|的V
骨F|头G
高J|兴F铁G考F手R人Q|买S了J我Q
鬼P|咁E呀R
鱼G| D佬S|了H买S一H
鲜G
鲤E
鸡F|蛋I
鸭H
鸽S
鹅F
麦T
麻J|将K烦L|别S你I帮K再H出T点G写K输I掉S先S没S晒G删T
麼U
黄M|了O|了P
黎F
黐U|线T
黑I| G
鼠D
齐I|了D|写R
龙G|哥S H`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|别给我删了|别给我撤了|不撤单|不退单|老婆点头了|我妈不反对|不是试单|今晚的不是昨晚的|不要弄混了|不算大|多了退我|差点没赶上|朋友说这个好|香港冲|香港顶住|没赶上车|撤了岗|别写错了|别记错了|别录错了|别报错了|别写多了|别打错了|别搞错了|别下错了|金额别写错|金额写对|我再买|再买|再写|再下|只买|只要|也买|那就写|那买|每样买|重点买|猛打|大胆买|的单|停收|朋友说买|香港必出|隔壁的单|不好意思啊|有人吗|等一下|等下|一样的|先要多一个|我想再买|如下|对对|仲想要|写住先|多一个|俺要|俺买|有人说不好 我偏买|单子麻烦抄一遍|尽管写|只管写|一言为定|不动了|不加不减|你看下|查下|手头宽裕了|省吃俭用|微信老是闪退|没赶上公交|笑死|冷吗那边|怎么联系不上你|有点晚了|乱买的|乱选的|有信心中|朋友推荐的|算不上有钱|要是有钱就好了|假如我有一个亿|网上买的|撤销处分|合同作废了|重新登录了|算命的说的|给我下了|录一下|录进去|收了吗|聊两句|暂时这些|不买多了|收了吧|有人没|已入账|记下了|群里不要刷屏|没醉 清醒着呢|划拳输惨了|中中中|先帮我下了|上期的结了|算下钱|结完再买|压哨|输了不玩了|等下再说话|这群不让发链接|手慢无|群主出来|别 我|每期都跟|脑子不好使|我系废柴嚟㗎啦|我不是故意的|你最近怎么样|你说巧不巧|等一个人|太过分了|跑得了和尚跑不了庙|不至于|不得了|可以可以|对对对|是是是|老板等等我|不上不下|不了了之的官司|不敢当|不解释|不可思议|不如意|不舍得|不谈钱|不玩手机了|不要慌|不要怂|不止一次了|没胆量|老板不给批假|吹牛不上税|信则有不信则无|刚刚没看到不好意思|换个姿势|别传出去|别吹了|别动手|老公答应了的|银行卡转行不行|截止前发的哦|不要写串行了|可以写了|没有要改的|打了个盹|发梦发到嘅|呢张系我老豆嘅|教授点名 吓死|别不写啊|要是漏了我可不答应|手套没摘 戳不准|过下瘾啫|我自己琢磨的 不听别人的|别同人讲|手被门夹了|以后多联系|歇歇老板|再吗|晚按|晒的萝卜干你要不要|下次再扯|不买心里痒|我负责出钱你负责写|老是这样 一买就空|我像剧里的赌神吗|弹幕笑死我|师兄弟一人一份 钱收齐了|要张回执|免回复|都写上 一个不落|毋通袂记得|闪了闪了|调休调得我分不清星期几|那个吵人的群我删了|最终版 写|谂掂咗 落啦|真系要买㗎 不系讲笑|想好咯 写嘛|主意已定 请写|审过三遍了 无误|随手翻书翻出来的|消遣消遣|求签求返嚟嘅|我打算去理个发|算错了吧|平时不玩的|各买|分别买|金额|彩种|金额是|请核对|请记录|计划下|我只要|这期跟|这一期再写|复杂的我不会玩|老婆还没起|螃蟹买贵了|等拿药|下车了|昨天要是买了就发了|网购的衣服颜色不对要换|砍价没砍下来|有人问路我指反了|不敢跟老婆顶嘴|领导让我重写一遍检讨|当保安也要写记录|说不买又买了|要了要了|我弟没手机我代他发|还是没戒掉|错了算我的|没敢买多|别手抖写错了|别信群里那些料|玄机诗看不懂瞎猜|抓阄抓到的|朋友圈别乱发我的单|不买对不起这个梦|不虚|压轴出场|朋友确认过了|别写别人名下|碰一个|试过戒赌失败了|犹豫就会败北|重在参与|划水摸点钱|收手是不可能收手的|不谋而合跟老板想一块了|拒绝做穷人|拒绝内耗先买再说|取之于庄用之于庄|不是误发真要买|不测试了正式下单|转你了 看看够不够|欠条都给你写过 怕啥|客人催菜了 撤|没你不得|未出粮 先赊住|免找啦|算账后日再算|莽一波|水逆退散|已v你 看看|不玩大的|差点赶不上|别给我弄错了|别给我抹零|下这个|下注了|发出去就不改|错不了|这个不错买了|下了就不取消|算上这单|只要这个|昨天的教训记住了|发誓这是最后一次|赔率你定我没意见|赔率跟平时一样就行|吸收昨天的教训|早知道昨天也买|想买就买不纠结|微信误删重装了才发你|把昨天输的记忆删掉|被拉黑删除的是我同事不是我哈哈|没取消还要写|再试最后一期|昨天的不算写今天这单|还是决定买了|还是忍不住要买|这么好的号能不买吗|后撤一步海阔天空|观音庙抽签抽到的|以前中过这个|这期重仓|用儿子手机发的|抄一下|试一试|试试手|现在买来得及吗|来得及下吗|还来得及写吗|还来得及下吗|来不来得及|来不来得及写|问下还收吗|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|算下|网上看的|这期的|当天的|还有 等下再发|等下还要再买|追加一点|这单另算|换种买法|最后一条|这单要|心一横 买了|别让我白买啊|不放弃|初心不改|赢了先别给我 留着买|回本就不玩了|中这单就退出江湖|破个例|参与一下|买来耍的|耍耍而已|心里踏实了|别人都不买 我买|预算有限|预算内 不超|按计划买|计划好的|每期必买|期期追 不信不来|别家不买 就在你这买|别给我撤了|谁说买不起 写|有鱿鱼干要不要|隔壁老李头也买了|麻烦截图留底|他信你㗎|心水嚟㗎|没钱都要买|过秤呢|等我发财就不打螺丝了|拿下|家里风水刚改过|發達啦今次|休息间隙发的|不要在群里说|别留纸条|这波不亏|老婆查手机 我晚点删|不要给我发截图|叫你写你就写|你再写错试试|群主拉我进来的|有优惠给新人吗|敢玩敢认|八卦一下|号码期|登记|清单|上家|人家|引用|截至|未读|日期|付款方式|怎么给钱|要先付钱吗|只写|分别写|打一下|客人买|都买|全都买|全写|截止了吗|封了吗|封盘了没|封盘了吗|别写错了|收吗|学人买马|算下多少|有吗|等下过来|能写个条子吗|算了一卦很准|不缺钱|别写错了|这钱先挂着|把垃圾扔了|歇着呢|稿子黄了重写|死也要跟|坚决打|买咩好呢|不知道买什么好|不知买啥好|新澳出什么|打成|手 一份|手 一份|暂时别写错啦|师傅母汤喊|老板别急喇|师傅仲收不收喇|师傅仲收不收|老板仲收不收|师傅写住|下回约哈|傻傻哋啊|我老婆也要|佢要|邻居下|家姐想買|佢想买|我同事下|我自己買了|我买了|我先落咗|亏怕了|心里没底|睇紧波|得闲再讲|太贵了|还来得及不|来得及不|还赶得上不|看看这张图|看这张|我按他说的来|老婆答应了|老婆点头了|方案还没定|孩子名字还没定|后天再战|好样的|遥遥领先|一马当先|别落了|别落了这个'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '刚开始想买|早知道买|都在买|买不起|贵了点|回头说|赢了钱|赢了|输了|中了|输入法联想出来的|还缺一个|还在补充|编辑中|金盆洗手|今晚看戏|顺便问下|停|等会儿别急|且慢|不好说|心里没数|好纠结|有点虚|有点慌|怕输|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|没什么信心|信心不足|心里没谱|心里不安|心虚|有点贵|难取舍|给我五分钟|新澳几点封盘|新澳还是老澳|稳吗|玩笑|昨晚|下周|上次 没中|我想调低|我先下车|不赌这一把|不拼了|没胆子|怯场了|我认怂|我爸会来报|他自己会找你|我妈会打给你|今晚什么好|今晚啥好|写几注好|没头绪|没方向|没思路|新手求教|靠不靠谱|有希望吗|怪怪的|弄混了|分不清了|换成大的|全改了|降一点|随手记|走势|猜猜看|猜一个|吹牛呢|愚人节快乐|开奖结果|看老婆脸色|别给我写上|不是我的单|没必要买这么多|先撤了|照这样排|先过个目|先给你过目|再联系|行不行老板|对吧老板|对的吧|没帮你写|你写清楚点|金额没写吧|是各还是共|昨天没买后悔|别跟我|落过啦|得未|好多钱|别|别|撤|退|清零|写错两个|写错行|算错总数|不|别|错|等|删|改|客人取消了|收够了|晚了两分钟|没成功|封了|封盘啦|刚封盘|刚封|盘封了|截止了|只写鸡|只要这个平特|砍两个|排队等位|先走流程|刚吃饭没看清重来|标记一下|初选的|给指条路|听你安排|有戏没|改不改|这样写就行|这样写就好|这样写比较清楚|说明书|八字还没一撇呢|这个没人认领啊|晚饭后给你最终版|合伙的还没表态|别急 还在补充|没戴眼镜 不晓得打对没|我把两个人的弄混了|别弄了|说好的事又黄了|派出所来了 赶快删|有没有漏|我列个表自己比较比较|这两单要合并 重新发你|贪多嚼不烂 我筛一筛|先停三天 转转运|刚输完 心痛 取消|合伙还缺一个人|不药了|别些了|bie xie|别xie了|这些都记过账了|加错微信了 你是谁|这是我跟他吵架的证据|帮我配一配|试验品|截图没截全|构思中|八成会变|馋你一下 单不给你|新单马上发 替换这个|用后面的代替|老单换新单 新单在路上|侬帮我拣好伐|地铁挤得误触了|在车上睡着压到手机了|良心不安|刚体检完 医生说戒赌 听话|女儿拿我手机学数数|孩子的识字卡片内容|真不好意思老是变来变去|拜托帮我拦下来|感觉这号没戏|今天还有位置吗|讨论一下|没准还要加|昨天输惨了 今天不来了|不是很有信心|我怕买错|写的时候叫我一声|你猜今晚出什么|号码先给你 金额晚点说|这组号码好不好|一共多少钱能中|写多了|核对一下|一百还是两百|同上|跟上次一样|输了多少|赔了|赔钱给我|结果呢|我哥买的|朋友想买|我朋友买的|还是|或|对吧|少|退货|醉话|快递来了没打完呢|账上有了|头先报咗啦|仲收不收单|搞错哒|别认真|这期轮空|工作群的东西串过来了|范文|我的写上了没|牌友的单他另有庄家|不用给我留了|手上有油点歪了|再记就重复啦|算过了昨天|家庭会议没通过|囊中羞涩有缘再会|今天当看客|静候我电话|金盆洗手了|楼下小卖部收了|找小周去|请转小周|封盘了没报上|打牌输了罚我发的|考考你|买的人跑了没人付钱|闺女在玩我手机|熊孩子干的|晒单|房东催租撤单|老婆投反对票|家里投票中|客人跑单了|庄家说不吃|谢绝此单|另请高明|手速过快导致的事故|请直接丢垃圾桶|请帮我从账本上抹去|帮我儿子补数学出的题|照搬教程的|师傅让撤的|刚发出去就想抽自己|球已经摇出来了晚了|我家那口子直摇头|给我对对奖|酒醒了 那都是胡话|中午吃饭时报过啦|财政部长不批|厕所门上看到的 哈哈|工友炫耀的 馋死我了|个仔玩我部机|仲要执|同班兄弟倾紧|按呢写着无|别了 胶己人|孩子手欠|没合计明白呢|早都整完了|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了 谢谢|先进购物车|mark 有空研究|码住慢慢看|小红书看来的 真假|我对象背着我搞的 气死|还没官宣|考古|回忆杀|去年今日|昨晚的我 离谱吧|隔壁车队已经上了|上过车了|昨晚开出来的赢家 恭喜|不下单就聊聊|改期了|今晚还是明晚|差老婆点头|玩笑单|对账单|试写单|单转老李|中止|退吧老婆骂了|收不收老板|收吗老板|转老张|转帖|晒个单|手气太差 今天停|我自己写好了|不用了 谢谢|在哪买|在哪下|能不能晚点给钱|这单就差一个号 气死|这单输得好惨|麻烦取消一下|求解释|时机未到|走路按到的|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|给我删了|红字冲掉|昨天的件 不是今天的|冒想好|买肉的老太太说的|昨天的小票|解约解约|赖子寄钱来正写|退款 打扰了|财务说不行|能不能写 痛快点说|说相声的段子里的|游客落下的纸条|客人手机上的 我拍来玩|胆拖也行|拖码写上|买波色|买尾数|头数也来|买五行|四中四也要|正特也要|平特也要|买大小|买单双|换|问|想|未|别|剔|除|减|没|别|别|假|悔|慢|暂|待|消|试|去了吧|范本|搞错|记错|算错|早上买|看天气|看手气|大约|平分|均分|对半分|平摊|一起分|四个人凑的平分|号开奖|喝多了|吗|么|香刚|没错吗|没问题吗|上次的 转了吗|昨晚的 转了吗|两人|各人|老公一人|窜群了|发漏了半截|吹个牛|意淫一下|我爸骂我|梦都是反的|没灵感|过|轮空|以后别找我|万一下雨|要是加班|包黑单|包紫单|黑波|心疼钱|听人劝吃饱饭|手痒|要买会找你的|五毛钱都没了|一毛钱都没了|吃土了|玩不动了|弹药没了|断粮了|今晚缺席|今晚请假|没戏|没意思|没劲|不想动钱|不想再输|不想输了|输怕了|输麻了|回本就不玩|血亏|玄乎|头脑发热|凑字数的|转载|转的|候补|钱没到账|见款下单|卡冻结了|余额不足|余额不够|付不了|他自己找你|一条就够|老婆查手机|我爱人查手机|查我手机|查岗了|被抓到了|露馅了|打断我的腿|我妈骂死我|我妈住院了|肠子都悔青了|再望望|料还没到|输清光|输到贴地|小王从前经常|人家以前总|我妈平时|梦里中了|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|老婆没收了我的钱|来晚了 开会耽误了|刚好关门了 开会耽误了|又晚了 睡过头了|关门了 路上太堵|统统踢出去吧|帮我还给我吧|统统挪走|你归零了|那个归零了|给我注销了|帮我抬走|你拿走|全部抽走了|休想我买|门都没有|没门|没门儿|没戏了|不掺和|算卵了|这期休息|凉了|凉凉|告辞|跑路了|闪了|我闪|心凉了|死心了|没心机|流料|耍你的|不可|白费劲|白忙活|没影的事|刚才 的去了|工资要省着点|你剪了|钱转你了 昨天的|改了|拜托母汤搏啦|别算我了|今晚母汤落单喇|别搞啊|麻烦母汤登記喇|别記|没米落锅喇|我沒錢喽|你烧钱吗|戆居信你|你中条毛|咁邊會中|边会中啊|咁邊會中啦|你邊會中|改天再聊|我個仔亂打啦|試下部电話|試下部电話啦|不该中不中|今天扯犊子|别来赛|别来赛了|寫錯脱了哈|他们追|电视話实中 騙人的|邻居头先发|老板娘唱|朋友喊|他发来|细佬问我|师傅介绍的|我老豆写的|佢老公想买的|我老婆推荐的|我哥推荐的|她想买的|老板介绍的|我不听他的|我装没听见|我左耳进右耳出|我不信这个邪|我拒绝了他|我嫌太冒险|把这行擦了|我也来点|我妈也要买|两头都要点|挨着的都来点|同头的也要|期期买这些|天天都打这些|每天都买到月底|期期落这个|包月|先打一个礼拜|加点码|算在同事账上|不要写我名字|不要用我的名字|算老王的账|截了|少买点|多买点|买少点|买多点|买多一点|写我小名|写三成|没中'
