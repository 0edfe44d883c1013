// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** First characters alone, then in each row one with what stands beside it and what follows later. Behind each its weight. */
export const PIECES_BY_CHARACTER = `jFqDvF㩒T与G且S世E丸F丽G乌H乎P乖F乘S九G云G仁E伍G伐R伟E佳H俊E健C元I兔E兰E军D农F冬F凯F制Q刷H刺F刻F剔U剧G功K务I化D匙E区H华D南E卷F卸G厨H叶E叻H吐I否T呒T呷F呼C咬I咱G咳F咸J品J哇F哗F哟F善H喎T喷D嗦G嘻J囝D园H型G埋L城F堂K壮E套J奴G妆G妖T姓H娟G娶G婷F嫁F嫑U嬲G季J宇F守E审R害L宵I宿E导J将F尔F尹G岸I崽F币M常J幾K康E廖G延Q弯H弹R强E彭H德E志H态K性H恋D恩F悬W惯D愧F慧H慰F或U戴J扇F扎F扫C扭F扶E拒R拖K招E拟T拦S择V拳H挡F挤H挪U捐F捞D探U插F握P揭V揿V摇Q摩G摸I撇R撞I敏E斌F旁I晨F景F暖G曳G曼G朝I木D术F权P杯H杰H松J极D析U树F根H梅E梯H概R榜G欧F歌G此R武F残T毕G民H汇G汉I汗E河E泊H洁D浇E浩F涂Q淋E添H湿G溜E潘G炖C烊F烤E烫F熟G燕E燶Q版U牢H牯U狠D猴E珍F瓶F甜B田F甲E男G番Q盐E盖G盗U盯G盼E睛H短H石G砖F破H硬G磕E祖G福B秋H秦H积F称I税F稻E穿G童E笋F笔M箭G粥F糖E素F繁G纪H绿G缩U罩E翠E耳J肿D胃E背G胎C胜C腻H膏F臭F舍P艳G节L芝G芳E苏G苗E英E荣F莉F莲F萨I蒙F蒸F薛F藏N虚Q虾G蛇C蛮D螺E衰G裙E記I說V諗T講U识L诊G诚G询U读F贞G贷J贺F贼D越I跌D蹭E辉G迁I远F逆I透G逑T途G逸G遛E還G邪D酬G针E钉E钟K钢F链E锡G键M镭S闫G防K限P隆G雅G雷E雾D霞E霸G韩H页D须Q颗H飯G首F马G骑E鲜H鸭H鸽S麼U黎F鼠C
 L|等Q今J帮I老L在G跟G就H再J要Q买I忘T中P替E撤Q假U出H他K痴W你O代C前Q删R一K来H疯T改P漏UgE如R那K退P给K骗U取R祝E待U弊V有O蚊B肥F教S昨N能P同K换N照H块F把S只P小K哪R搏D过O趁D转N让Q测T原U热G少O请K食I未U点R当P减R单K已P整G暂P希E放Q白R必F忙I书U成FaG拉T笑R除R若T也H玩G确G幫G划R哈L超R呃R外K鸡F做P试P头L安D钱L三Q太P特G司S踩C牛E想O怎Q群N的Q菜JhE期G到J亏R哦E串U又P鱼F呢Q练R香Q哇F见S油G神P讲P零I注F搁T马J回K衰G谁O脑S更U接I分G吹T占U多O梦O听N猪S美D妖T写L都K贵T作P行J迟P容S旧P刚L死Q扣D纯U隔N怕O合L抹T算N推R限S卖R吓R顶R留O礼D路J嘿G停O误Q然E擦UsQ样S噚U选R天K和I账ItI冤F坐I格Q傻O女K电K扯T弃U沾F边N知F截J杂U抖U车P字L没N通G才H孩K系S心O左T剩I啊G搞K腰G赢OnS困H明K举T定J条I啦D倘S主H实H她K年I去O便S糟T木E喇F强G晓E周J得O别L哗F真Q速E下L备P图J懂E银I补I嘴R半P人L兄K牙H很F身G星H清N硬E干G拍J万O辛K肖G交K资U饭I抢F东F睇L突V巴G总K祖F健F佛I涂U菩G罢S完J挑R犀Q仲P地K兑Q講T烦I庙Q挂Q姐L按K凌H雨I纠P喝P登K剔T求N冲H尾J传Q净Q龙G雪H机F绝J春H纸U拿K休R旺G省P费N闲J缓P慢Q扫H顺L毋N仔G戴G妥F悔V落J戏H广R被N快K榴H运P鬼R火K调Q累I呀F畀F文K海G服I爱H粘R陪H带O饿K抵I全K二P示R为R守J值Q利F借J苦F差N晚N赶K梭F站H屋K依L赵F几N婚G皮T绿G像P关O晕I话I嗓H现K咋P保N贼H歇O至P汗G耍H草Q撕R元K结K空P或S终I候U略S灯IeH喜G厉R票G嘻J爬H步F肯I闭F货K珍H凉R口N生L直K赌K澳K是N吗S方H邻N两N走K对L相LvH毛G归U劲G拜L缩S博H红L物H劳J重N米G尚S送O活G土G答Q您K决I凭I刹S挣I满O许G勾S办E嘎I兜P情E申R冰J黐R捞H脚H洁H虾I贞H唉R闫H意O衣H共G糖I搵S模P戆R流O灵R背G芝H譬R非K历S
aM|sP F|yGrGaKiHkPePnK
bJ|yG|sI
cL||lSoG
dM|yHeSaI
eO|rHlQaG|oHyH错Q
fM||nH
gM|oG|oJnJgHdKeKrJsI
hK|xGeI|oGyIhHaJ
iM||yHnIhIlHkHsI
kM| I
lM|lH|sGyHcHaKoI
mM|oF|iI
nN| EoTiHdQ|yJoOtPhPgI错Q
oP|rRkHdKoJpR|tRoJyQrQ
pO|aT|sRaH
rP|nI|eHsHbJoK
sM|sS IiJ|错RpQ
tM| S|xGyH
uM|cF
xM| R
yL| GeG|sGdIuH
㗎R| P咋R
一M|回E起E单H人V期R天G下L半Q次J把G遍Q斤G搏E会O份O手G杯F身F点N时U路F班U条O年G群T定K边R句R缓Q圈I样N辈G整G共J切G顿G成R夜H|再R就Q了P别Q说S等Q儿D去T先Q钱P一J没P真S买L掉S结G份P想Q好N昨T吗H起G分S午G是R吃G过I算K行Q重R饭H我N在K押T本R住S它G来L数K要O漏I老J事G帮Q发N删S眼F报F注R还O字H个K撤S的L停K清H已R啊K新R财J单O牌I早I贵I完I而R张K转K手J带H划Q
万M|一P|就S呢E下S
丈M|母I|娘I
三L|注D舅U缺D单F家T F|了G买T
上M| J班F个T好D限X数W没Q周T去R回R面Q陈S吗S就H学F有Q么R抄S话S转G嘛O的Q这J家R堵F别G说P吧H都H那S报Q下P车P半I礼S封G吃H再R|买S的P单S打V写R差D重U定T是Q谢E你K条T这K有P老I次H月P行H抵H拜S多I嘅R心F都H忘S呢G上K复T张S得G气G报P扣G错I收P太Q记P下N事F算K真J说J赢K先K过N个L听E它F那N场I堵T点K剩H饭G路R学H什E回J现R吗O金H钱K完G发K输J才O少J板J吧J头G啊O交J在N到P厕H请H大H
下O|了T期U班D面D先Y不U次Q过S单K注S回Q账E雨K数F转G昨U雪G的O别T要S棋G是F写S打S完H厨H你N发Q楼F㗎Q说S运H單T嘅S号Q车R价R行R少S线G买S课H两G吗O|再R吧T先S不Q我P雨D定R转H期S子H单J写O没P月P会H去I算Q帮R发J买N那Q这P才R号I想S别P上P钱K拜K讲S面G条Q路H谢F住S快H他S到O小F个N㗎R天P老J停I退S一K在R着H都H啊N赶G搞Q替R下L落O考G是N吃Q额R菜H牌H开P查R吗K气I早G雪I手P见K接J
不O|买Y要R对U是S错A写U跟V下T中F得S算R来U消X玩R改B准S收Q会H抵W说D该J怕C一T用K够P多H撤A同V管B啱V变C见H系S碰W作S理D赌U P干U整T想O听E接T差D住I及P识E取C退E给Q耍V聊E必U停D回I凑V让P上P打P参V完D定R掉D赖E好N了N报S热F讲E放H进T确Q稳S欠G行N服G清N覆F搏U划Q搞U太P反E急J宜S容G返G成Q关R做P后G到K落P肯N敢N出O沾T换J拖F入S等G重G踏Q怪G记L少K动J睡I通G犹G起N能N制T散G贪G小R買R使L足P顺Q靓U|这P要R就I买Q了O看F问D数U下Q多H算S话G回F错G给Q咯X人H个O又D呢S定R啦P忘D笑D录X今S是I报U晒D住R字G撤T以V它D悔B先P再I消H喝F说H吧J复D漏G喇P晚I改H着J找H价D思L帮Q开I去P少I酒F记Q能G上J收R取R注Q登U来K好P还Q入R㗎Q押U位E昨F家J雨F急G赶E扰F认G同P啊N管R睡I天K紧F息F吗K也Q走D直H全T小E账P大J超P戒F微F怕G压T快H财F明I到J交R气I试G呀O咁K易G咧T怪G路K两T照H没O早G花F新O命F自I哭F热R班K夜H熬G倒J劲Q弃G续G重K整Q网G嘞T你L做H食J实Q地H中J單H在K己I只K音I期N乐G床G敢S误H意L辣H见G本Q黑H告F条R干F过N催G电L划R奖L豫H道L机K车N继H脸G烟I瞓G年H查R提I担H诉E运G测F偷G娃G板O外G楚P事L用K梦F罢S吵G带G旧G赌J请I
丑E| H
专J||信S的G
业E| H
东M||了P
丢M|了I
两O|组C注C单H次Q份T张H边N天L|再U起F了I人H去I一Q算S时G这R玩H吧R同G单I记H分R
个M|样V最U电E零Q要U吗T就S价Q先S能U都H开F女E彩R一E位U图G字H大I的R怎S人L菜G至R中S心F别Q点O你R算S是P好P意R死H红G饭G啥S肥R换S赔S敢S个R钟H多S礼N屁U手G数O作Q来P摊H错T也I记R顶Q|等T写R么U掉U再Q算S买J不P没I是Q下P头I方U去P对S多P好P意R要P情E天O得O了L哦S问T记Q别J还I出R输F着R吧P来O呢R押U你N拜O费G超S定Q式T选T赶O彩H梦F仔P及Q觉G子O饭H话K啦O整T利I废R录R重R见P活H㗎R认Q喇K家I奖J牌G挑S上K旺H先K怎R限Q包K张Q价R搬H工H
中L|就E咗S奖I一G没R我H不P间P硬G都J也P|我H少V了J单T中Q你H这P请H抵F好I写S的K次H收G气G看S有S没P老G别H打R才S玩G开G算I就K分G大J多O再P赔R都I客H下R回H婆G喝J㗎S心G吗O吧I还I那P倒G张P家I退I谢G去H群H喔G手I包I扣F呢J叫G着H醒G喇I乐G信S当H要O
串R|了U|了P
为N|止S你R|不R就H
主L|意R任E播P|了S买P我H不Q来G的O单T
举P|例U个R|子R例R
久D|没F了G J等G|了H
么M|买U写S算U晚G意S没Q都Q赔S么F看S下T还H N好I热H报T个R整R|说S要I没J能H么E啊L算Q收Q行P法Q得R
之Q||我R过R
乐L|子F呵H
乜T|意Q|思Q
也M|不R来R买Q许T给G在E一R照S都S带R认I行P|了E样X要U买H不S我G份R你H的P玩H点P个J同S上R咗E中G好H多H着F试G
习M|惯D|了F
乡K|下G G|了Q买R
书H|上P|的I
买N|了S过Y O个B的J点F不P呀W咗Q啊S啦S它G哈U住U码C呢T房E喇S哦U吗Q错H我R着D没O咯R喔T这L餸H车F定F买F上G好Q先R嘛R股H包I|吗U真R输V中S单F嘛W算T死R胆T慕T羡S没O疯S行Q钱R有R再R赚V气S看S票H说S给R点G嘅R玩G注G去J癫S心H我O你N犀S痴R是Q好O多K开H紧S份S线R利R吓S别N定S成T几G悔F听N后I买K得J水G赢T动T写L啲R鞋G咩U他S些P厉S害S事R怕S车E天P现R干S惨Q划Q做Q分S夸Q掉Q台H子I翻T半S问K不L果I新K吃H
乱T|打V发R按P跳V点R H写Q|的Q
了L|再T N吧Q好E就J撤V个I你G才P半I我I啊G点I取V新F哈K回F刚E没O写K开F老J下H要I去F退Q乱S来I水F了Q大I也G的P条E在F车T呢G十G喊G赶F张F台H嘛O只I发O头I封G三J买L沒G件F几Q是R算K删P明Q带H昨J分G找G上H真H直I|别T要T再S不O着H上H是S天I点G一J掉S等Q单Q哈F撤S了O没P家H信G退Q年F看J班E吧K谢Q晚I果E里E奖H喝H字G客F中K停R新I删T车H啦J真Q写N算O重P走E包I事I有O麻F账H昨U心J号Q敢S零R输S话J吃L午G今O想I好J兴H疯Q几J接H赢S以E哭G留H月G板I酒I来L服G手K犀T锅F呀H胆Q又G圈H安G押T慕R张P肉F醒H羡R名F样I衣I记K觉H冲S存E洗G大K时H错P空I认H茶J可F鞋H情J免S划Q工G声I斤H花H楼H聊G霉H啥S早R能I痴R身H的L饭J忙J猫H差G房F赚R直H休G交G指F先L搏G减R跑G遍P晒P毛G定O喇G嘛R步S码L照I电L子L料J啊O松H喜I才J疼I补Q请Q餐H意J清N火J哥I床H给N性P悔J全O微H份J苦I整P半I百G用J菜I
事L| J的I就F啦T干I要H说F搞T喇T打H|了P单G买P不Q样Q心G中Q先J
二J|个R选S I|一S了O
于I||了H
亏M|了E不S
五M| E
些O| P人S就R
交N|电F咗H警E|费K去S喔G买R費D来H我I
亮F| F
亲I| K|们S了P
人M|买S家U J都S一T下V哋W打R生G多F吗C跟R发Q押T还P品E落T这R写P挤F退S抢R问N呢G好H讲J|了P没R好H我K单O再U买N是Q张T嘅S点F落S气G听P着P牌F份N就P看Q押R谢S回O钱J说J的O多I价S改S打N消R分T他Q追R意Q系R掉R作S一L才P得K客H问P自F注Q散S酒I
什M||不S意S思S啊J呢G
仅M|供U
今K|天K日I年F个R晚L|不S单E了P的H个G中E买J别R这H点J再H停W玩S帮H写J运F早H起T钱Q都O算S咗H睡G手Q必F是J加I只H人O气K客R没P免T啦P忙H才T赌T我K些G会F旺H看P它F高G奖I财L饭I跟Q少J月Q号I天P老G休R翻E该H门G明R成F呀P出O菜G家H冷G喝I喔P吧S开P上P歇Q啊N日K戒S肉I码I赢Q过O能O水K店F行G样G战U特I走H电G收P
介M|意D R|嘅V来H
从M|前S本T来J不F|扣G上S账H来L没H
仔J| A细F撳S乱R|点H买S了Q到G
他L|日U那V要H写P自S问R又T有E了H报G奴G在H回Q打O发N收I仲G喝R咧H头R想G刚Q|了R再U买Q呀C这T咗Q的P先T婆T没Q下R无E不P才U数F说R就S喔G话R报P样Q问P死R赢I饭G改S都J发O生G跟R啦H头P你L笑R喇G意P買Q么R天R食G要K牌G输I己Q上P行G我N羡R慕R来O未H等Q押R班G大Q认R注I梦G矣G住I多P
付H|宝E H过E不S了I|了J你G写Q后R算R少F
代G|我I|买I
以M|下E后P上H这U前N不R为S官G|买V吗S的R个G为N了I都F不Q老S再S库H着T话T条R
们K| G群H买T|不T追U跟S买K个H
仲I|有C未Q要K|写G呀H好P买G紧U我J帮I
件M|衣I
价Q| P了K钱P|了I错T谈S没R
任L| I
份M| P就S一S|包H写R
企K| F
休J|了G G息K|事H
众T|号R
优M||买S
伙M||了S不R
会L|买W不X G再S开S转F计F给J儿I发I议H员G下G|不S的H会T了J吗S钱D买Q说T账F字I去G看H错S消D别P奖G微I你O得P转I雨I呢R悔G还P定P音H嘛Q及Q完F
伞D| G
传P|来T错S|的P
伤E|了I
伯J| B|买S了S
估S|我R|钱S
位M|换H N泊H|成H了J
低M|保G|该I
住M| Q别R啊S哈R|先H住P该F下R漏G我O别Q哦R
佑D| G我G
体G|好G F
余J|额J的Q|扣H写R
佛I|系G
作P|废R业F数S罢R剧S准S|了L
你L|看S那F K钱C好C了I觉V说P信T不G帮R家H先S写O话V忙C吃H多F确U懂D转H收R的K等Q睇T发I敢T准T有R在I真F定R带H算I估R这J记Q给P个L放H意S也H参Q慢I老J瞧T玩P一K答S再O是J赔F呢R点P就J睡G同R没O做Q太G接S肯R自I喇K核Q随T人I走I留J几G落R|买S饭C好H写O不K落S钱I一K啦S这O样O算Q里H真I过N没K别N他R㗎S定Q主W个O忘G错I都J接S哦R就O了K给O字F慢H选S快G着J大H出Q死G报S单P完F觉U睡G梦V成P还I下L当P么O酒I收P息I包H先O菜G信J气J班G才Q道G几O呢P未G天K财H雨F忙K经R子O合R茶J鬼P嘅R生H小F喜H哪J啊O以R夜H次K实G对K已Q喔J记P为Q睇R又J急J看L呀N种R楚P休G那K年G去O本I车K喝I挑R友H咩R款H知G己I考N参R边L傻J家N再N决Q最H近F音G让R送J玩L苦G人I像I懂J杯G娃H特G账K价R谱H
佢M|啦S|了V个H买P不Q的S喇S嘅R我R死T嚟T
佩H|服H
佬O|别F I|了U买Q的R呀G你S咗O啊I
使O|帮V咁E同U下U买U落T写S E不S|我Q单T落S买S哦R住R
例S|子X
依M|家O|别P没O
侬M|好D别R|写H买R
便J|帮F宜P发R玩H问S|我Q就R个K写Q话I几J
保J|佑D底Y留T重H|买S叔S大R一F
信M| R号H吗Q心S转I用J不O啊R我K给G|得O先U成V差I信N有G写K回F不J记G鬼S上F一K去J呀R里F次H
修J|好H改T H|没G
俺M|家D来F不Q也F|不T了P来H要S写S
俾M|我T钱B咗F|嘅S钱G哈H先S呀I喇H你J
個M| C
倍U| V儿E
倒M|霉G垃F吧P了Q|圾F不S
倘S|若S
候M|一G|知U下H
借H|到T钱E|钱R还G的G到T
值M|班F不R|买S值R
倾M| F
假M|使V如R了F设T期E单U|买T就S了H下R这P打S写R一J
做M|饭D嘢G个S梦Q人F的G O乜S不T咩Q了L|啊T了H都F好I的K记R子Q一G到J
停P|水C一V S止W手V不D电I过G了P车H写T买T单T下Q|来F别R下H买G停Q家G的G期R发G单P好H到H都G
偷G|发G偷I买P|了T买P
傅M| G说S别G话R|未H我J
催D|你G I|了I
傻M| J子R嘅R佬R仔R|买T信T咩S先R才R呢R㗎R
像M|这V换I K|了R样R写S成J
儿K|再S O考G|了P得I写Q考G好I再P说I没R要Q钱I单S这R名S乱Q别R选G下R看R大F
兄I|弟I
充L|电G个H|电G的T
先O|别X不Z停Y问X看X放V等X写F留U算X欠F空V跟U买I讲W发H这H下G忙E来E生G吃F压T O赊D玩T帮J上E报K把I搁S收G给K垫F去J占T信S存N啊N告S谢G抵H答R落P睡J核R好T|了E要U算U不R上G下Q单I看S着O落U等R定S说I价T动S的H样F急R没T记O个J先H一O清T些F起T想T再K少Q写N咗J忙S买O慌S输E好P认T消S里P讲Q别O听T对R诉S楚R吧J放R就P登R去L报P吃R进I开G停R给J吗G钱J车R多K笔R试T行H为F这K天P聊I赔S才P喎Q么J管S
光M|了P顾F|不U买R
免S|了W写U F啦V落S买S下R登S收T|住S注Q先R啦O
兑S|奖Q
兜N|比Q|脸Q干R净Q
入M|咗I账P|数F
全M|村R家G网U是G靠H|的G不R打S这F掉T
公I|交I司J众R上Q打P P说J不O|我K号R买P他Q别Q得H的K报R呀I打P过N没L同S要Q先O定R又G车H晚Q退S
共I|多J|本R
关L|机J照H系H了S|事Q
兴M| E
其L|实X他F中S|了G要U不Q一T个S
养H|咗E了H的G
内M|存B
再O|定Y看Y下T说S决T写Q想W来I不E买Q也T议U打I确T落S谈U给Q替S等T帮J见D聊J转D核S找S追F会F讲Q考T要I加I去H玩R报Q补G琢S覆T选T告Q倾K商R挑T通S战I答R发O算O幫G谂R没H过H|了F定V吧U你Q个G下P就H认U哈R遍T单J两F对S这P老H写I看R想P多I吃G注J打Q知T虑T些G诉Q组G伐R喔S等R喇P的J量S那H中J磨T说S一N点I喝H号S别I急S婆I问S也H回J谢H要K面I呀O该H话I选R账I
冒L|了D险U G|没H
写N|了V P上H的Q过U吧D低B漏C完F单G法W不S到R错K没V重T给V好I我O清H个I先S啊R字G哈Q行S嘅S之S咗Q吗O得J点S着O下I咯S反R喇Q对I哪S快I呢I|没U了Q下G单H算T这G字G得R哦G重U写O玩V吗P说Q家V哈I该E样Q回F份S子O改S楚J次R封F还Q㗎T信I那P等P对N心G未S半R注J去K着P儿Q号S的O有N不P来O买R条H告I懂S细H喇Q图F完I前P婆P要O老N停F再J确H啦K就L本H什R么P丑I一P诉K句Q
冤I|家H|不I
冰E| H|了J
冲M|动U凉G天F|先F了N
决Q|不S赛G定N|了E
况S| R
冷H| E静W得F不H|下S
冻I| G结S
净M|系S
准M|了D信S买U N话S|个S买S先S了K下Q不Q
凉H|先F
凌H|晨G
减Q|肥C一S点T半T|个S点R
凑M|的E够S齐Q个F|了R齐U写S再R人R
几N|号F天P块U多Q乎T点J倍S时J折S百Q|了J啊G要U再Q呀F好P没K吗S行T先R中G不N老H
凭M|感I|觉H
出L|去Q门I面G街E嚟V O来O院G差K这T入S|买R再S啊I没H个S啦I玩G号H你O看Q食G呀I落P给R过Q不P
分L|开I你F析T|不T没T写J发H你J到G转F
切M|别P记Q|写H错G别R
划Q|掉U了V算R不R脱S|吧R来S买Q
刘M|哥J|了S的S咗Q
刚I|刚R从C下J到G才K回H出F醒F看J睡F过F那Q把H学H上H|完J的Q了O过P写S车F我Q工F家E来J班I就U电H一K算S吧R手O地H好K信H老H那N咗I条P别O买P新I机J见J报O
初O|号F步U
删Q| W掉O一R|个R别Q这Q片H
利G| Q息F
别O|写U帮Z忘A漏A记V入Z不A替Y家W住X算V买S下S笑B报X管V同U接W录U理U给R交X登W再S重U收U嫌F整T忙X幫X信U等F介E押W当P动S走E个U T客G了W搏V催G听S熬G见G送F睡F拖E太G阻E人N闹E担H关F乱E少E封E怕E劝F问H慌K急L把G压T犹F激H喝G处Q开G冻G碰S停F真T怪J赶F饿G跑G嘈H错I找I迟G告G看K捱H改F落N吵H嬲G寄H跟N取G給T打O提J|错A了J漏A单S住U就B入W落T打T气F得E上Q的O数V咧W进U不I太B买O忘C少E夜F交U注S弃C报V佢E心H我N人F到F掉D算T记P录U真P押V啊L意F去Q飞T笑C手H是H咯R嘞S门E亲G整S都F开E錯B这P账Q丢E说J张F给H登R你J一J消E睡G好H混F先P里H盘E它T话I豫F差F接R重R怪H凉G咗J定S机J诉G输F过I见G撤F路G回I改G哥G搏S多J他N走G饭I会H为G累H图I头J烟H点I直I喔L雨H搞S喝Q中J酒I们F讲J经R班H行H哈L发O也J家I当G在P电I有K水G哦N压Q穷G收O庄R
到K|家E了I没J回G半H I死F傻D喊F明T我S的P吗G头D依F未G点G不F你K底K中R老R燶Q吧G发S吐G下O|再Z吗C未G夜H家O别S期S天Q软F钱F候U话E的Q才Q先R来R里R还S要R个K机U定S单P去S复G打R着R声L买N不N得G账S心H呀L收R算P谢H是P烦H次R对F有K啦I在K为S你O到I好K大H真I等P送R认R
刹T|车R
前O|天R晚P提T的P H任G我R没R老R日S|买S打U是V下U我S吗T的N那O中R张R开G个J出G嘅Q忘S单O过O赢H上J
剩H|的G|的H买I少H
剪M|头G|发G
力C|气H
劝P||买H
办M|法J
加I|班I你F油L倍T的F上H点S喇H急G重T了K K辣I|的I单I加Q点Q买R再S不P了O
劲H|啊G
劳K| G
势I| R
勇M|士F
勾R|掉R销T
包L| F空T子G烟H|波V买Q子G个S不P
医J|院F
十I||了G就S
千M|万F
午K| F好H睡H|了Q
半N|天E夜D R场F仙S就T年F截S|没R的J月G到G
单N|先T都C撤U L退T位G你P子P啦H没P中R写H怎S取Q别O有R来F吧T还R已S重T啊R车G号F免R身G发K了N看G归U等S输T谁R买G作Q哈O|了Q要T别P我I钱T消R没O错T看I买T么T先Q这I吗Q那T掉S天I接S算I等Q定P好O过J价S问Q还R今G废Q已R翻S吃Q
卖J|鱼P P|佬R咗R钱I才S
博E|一H
占T|个R
卡K|点E数H死H|发Q复S
卦Q|了S
厂M|里F
历M|史T了U
厉I|害J
压P|着U S岁I|了K钱H
厕M|所I
原Q|本S|买S打R
去J|掉W年T看D了J的T旅H接H没T你I行H别T睇G打H拿H忙G钓H哪G吃Q睡H吧R|玩B你H买S啊D写S呀F啦G行G发G别R的Q先G哈I喔F再R下O家Q等T人H头H喇F鱼I了K山I我O天H街I游I一P有R去G单P它H烟I算R院I
参T|考X加Q
又H|来D涨G是E加G堵F发V起H到E被E要H迟G不Q打G买J|价E钱F不Q中H了L送F咗H敢R人G
叉T| U烧H
及M|么U嘛T就U没T吗P|话T别Q
友M|问U C来E别H昨S劝S买K嘅R|不R的Q了O天O他Q来P咗S问R荐E份Q点G
双O|份T
反Q|了T悔P|了R写G不R
发M|错Z财D的P我F过U给Q癫T来R出P个F烧I重S红J梦R工I话S送Q一O票E岔S俾S着S神Q大H单H达J群I晚G|的U这U次S先T遍T单I子T了O一P不O玩S算Q对R错Q写K看N人O老R样S才R经Q两R发L句S群O是J么R当R包K我N没P早V别N理R撤Q来J下K删R什R出J等P买N今G钱H结G开G
叔I| A昨R买S|了S我Q天O
取N|消P|了H吧S下R
受M| G
变M|卦W L
口M|气G水F嗨T一S了R袋P
句O| Q
另M|外I一R|个R的S再H单H
只M|是Y要S狗E算R猫I买J能I死F求G系S留Q|一W这D面W的S前U第S半T啦G问S个P下R不K聊R两T试S了Q呀G份S
叫L|人U我J大S你R|你H买Q信S问S的I家Q没P就I了H别O
可K|能Q不R|吗P买P改S这S要Q就S的I欠U我I换S等S了N别S不O没R
台J|风G词V|了I
号L|都W啊F也V不H开R差I满H的R考I发F还S|要W写T得E对T等S发S再T下I啦H试I成H啊I定T别R打S改R喇H重O买L月I反S学I出H样S
司I|的T没H|了R买U
吃H|了G过D J啥F撑G辣G土R肉G点F药H席H得Q什H|没G呢F吗H有H一I不O得J写Q面H这P嘛G
各M|位J一Q|份U一T都T
合K|适V同F买J|人V合T多F少G计S就R
吉G| G
同M|一W你V时C意O样U E我K行V学N|买J要I份T单R讲I啦J打J笑T先R了N都Q中S倾S喔S问R想I报I才S样Q给T入J老I交Q住Q说P话R死R头R就O玩N
名M|字N|写R了J别H
后N|面P天O再P一L那R生I|要S我S打T不O了P写R的P发Q准R定S那N买O班G天E个N为R单J想R掉Q
吓M|死K人Q|的T
吖F| F
吗P| P这S|我Q就R了J
吧N|不P|哈D要R
听N|听X我R Q日J不K讲R到I就S一S你L人Q话K得G|不R先S嘅T了I说N好Q算T一H知T没H吗J点F话H下O中F到H清J再O
吵G|死E了F K|了K
吹Q| W水V的U|的O
呀M| L你V|错R
呃U|人V你U下R钱S鬼R|你R㗎R啦Q
告M||你U我K不R写O
呗M| N
员M||我R
呢M|啲D K注U张Q个Q几G单U個R|再T先S日R别S手F买T下R未T了I真R上G是T㗎S
周M|叔V一F日G买S的U|的R再S打S快F了K
味B| G
呵G| H
命I| I|不U叫S买R
咁J|多I先D嘈E贵R就E买R写S傻S今G夜H样I|喇H钱R买R呀J人H㗎S先I该H哈H你T得S晚G抢G咩O系E啊K
咋O|个T P
和M| J咗F|重T时G份R
咗O| S数G佢W钱G好G喇Q我I再S你H租G卡H句R嘅P成G先S|不U未G啊I了U我I啦H先S买T喔G张R再S下F别R数G真R死P你O好N
咧L|困G
咨T|询T
咩R| O你S呀S|买Q
咯N||不R
哈M|哈J K|哈F我T买S钱T你R
哋N|嘅Q
哎P|别T|错R发T了P
哑I|了I
哥J| G也R别T要J来F都P|了Q咗O买O别S去G来Q要P我L不J起G有R啦G
哪O|个V天Q G|就T写S好O发T钱S了O的O打Q定Q
哭E| F了H|了S
唉M| I|错R呀S
唞M|一S|期S
唬T||的S
唱M| T歌I|了F
商Q|量S|了F再R下Q
啊M||了R
問V|我S
啥M|意T时I|思S候I
啦M| L|别R不Q
啰H|嗦I
啱M|啱F不S S|啱S了I
啲N|先X N钱P|讲S买R落R钱H数F
喂M| E老I我T那H|买G未E板H不E啊Q你S个L
喊M|我K你T|别S
喜F| K欢H气I庆H
喝G|酒F了E F口F一I水H多O|的T杯G了P水G发S酒L点K不P茶I就H算Q呢F
嗓G|子G|了I哑I
嗰O|张U|不F
嘅Q|单T啊S呀R啦R喇S|不R
嘈A| F
嘎I|嘎H
嘛M| N
嘢M|加I|喇I
嘿F| H嘿H
噉M|讲U E|下Q
噚T|晚R
器M||了G
嚟K|做S|乜S呀R
四M| D
回L|家C Q个C再T去R来L老H一F消G事U本H话P玩G下I头N你P图H吧R就S|再U定S别R下H啦F家F一L单R这P打R吧R我L转F当T点G话I好H钱I行J饭G吗I里H句S
困I| F啊G
国F|足G
图J|发F给I片G看G|我H的H乐E啥U看I写S就G
圆F| G
圈I| E|了I
土O||公F
在K|家F吗B H忙E来U打Q想S还Q我R吃G开H的H别N不L跳H|买Q班F在G不P过T下Q账R定U头I的P那P别Q么T一G呢G你J单N赶Q地I上O起R场H口G吗K再R家K还S空G话L手R门H院I帮H结S
地J|方R铁H都U里G主I|写S买S来K去I都R要R
场M| G|买S
圾M| H
坏I|了E
坐E| E
坑M| Q
块J||斤H
坚M||不T
垫E|着H
堆M|人R
堵J|的T|了H的T
填P|的R
壁M|群T|姐S都S
士K| G
声I| L点G
处P|理S都R|了S
备Q|注F用U份U忘V下R选T|的P是F了J我I别Q用Q
复P|了T K盘S你S|了Q别Q
外G|卖H再H G面L|了J大H打H到H一H
多M|少Q个B打U人P点V下T了L说G余V写P L谢H年G钱Q转F发S啊F注G是R啲U客R些U一K给H喝H咗P想P穿H亏G关I多G|一S本T点S你H不I买Q退G先R再P转G打R零R要R都P晒F好P当H减T等Q合Q啲U用H适R成Q意I家H小F谢G能S注O思F写P我L样S次I想R吧P水J些Q照I心H天E
夜I| E都H宵G|了P得H吃H
够J|位E就R|写S买T牌F我G算R啦G
大K|姨U佬H家N雨H舅S前U概R胆L字H财G吉G神V老G点G忙G吗U学H师P|买R一H啦F打Q呀G下Q头F子J喇F记J是U起I帮G还R出I笑S喔H就O过H看Q押S说N没O这Q中P仔H
天L|买S Q没I的P再P不P了E去I见D天J喝F写P别U周E吧U补F头G打Q还J早F第G来I回G理H買T意F换F出H最P给K说H继H接G放J冷H欠H结G赶H漏P听F转I加J跟R上J已R约G降I就P|你I家D了K下R去G今H吃F雨E打Q点K转J落U得J这P来K的O写Q睡F单O多H热H没K假F空F班I买N地E几F牌G再P钱I会F忙G喝J还H死I注S天K号Q才T酒G给O心L赔S老G水G押T码H啊H什G大J事H起P是K么I球F饭I拿H吧O谢H手I替R报I工H账I疼H帮Q学G见H啥H赶G拜E澳F吗P有O茶I预G对J资G试G出J着J重I眼H菜E我N张P生I儿H路G上J两G喜J该H夜I呀I头H掉H息J做G听G整R服I哈O
太M|阳D D吵G|写S我I不N一T好G错Q点Q晒F定T
夫J||了R
失M|败P眠F
头M|一E发A买V像F上U了K先O疼J给G押S再O晕I的Q还H紧P下R大H買S|次C买H钱G了J回J换I单I的Q算S你K写P来K这Q下K起H成I数H在G收R喔H得H里H出J跟I哈N咗P
夸M|张U你G
夺M|冠F
奇M|迹G
奖M|金G J了P的N没G|买T就S我G单T写R的R再R睡G这Q才S收G为H都H准I着J说Q账G
女J|士E F婿O|的I玩T了K
奶L|茶D粉L|钱I了H
她M|买I们S不S|了R要G买Q不R
好J|了H久D运C像S几D热E看F别V嘢E再R不S呢R笑S消E吃F得H夸U大P玩H在R喇J曳G些S的K吗J冷G点J梦H累G奇S抵H返H叻H买Q好Q险J听G比T吧G没O告I攰I老I才T|再S你P笑V声D我K息E错Q板G胆V人P落U给H哈J打I气G别P不L下O要I年G等R未F呀P中I晚H才I来L算I了N头G见H就I记H到Q都P刚G一P闹H样S想Q写N这O住Q重R行I今H嘢H咗P电R口F睡H手P撤Q又P意H谢G事P客O还J没O能G对T買T有N
如N|果U U下F不R何R这Q|买S打U就O钱S你F样R个H没R下S天R定T一J有J发Q老R班T多R写P了K再Q
妇M||了P买N让R
妈L|要G I说J买I呀G|不S一Q来R你P说S给Q买O
妥M|了G
妹J| G儿F也R|买Q
姐I| E说R|了R买Q咗N的Q
姑D|娘G F
姨K| B|买U了P咗Q
娃I| G了H|的T了L得G不H考I
娘L| I不S|了R我H的H个H
婆M|不Q了E回F要K的I话R先P N一R就F没P|不Q买J再S这I算U日H撤T回R多H手Q下R报R别O说J啊J退T收Q班H等Q喔H咗P看H知H
婚G| J了F
婶G| C|了Q
婿P||了R
媳M||了O让R
嫂J| A|好G
嫌H|弃E少H我H
子K|好F乱Q先T来G真G放H说K考J收G的P在H换J去G多H也R教G呢I选H给K|买S别O我J多F这Q完G先S上J单S当R撤T死H你K也H消T吗J吃H等P就Q回I家F钱K业G出O没J再P思R
字K|慢F别H都H打P|得H点G好G打G别J就E谅E丑H我P你H眼H看J楚J
存P|着S档T银T|吧T行S
孙L|子H|机T手R
学J| H费I会G了F啦H着U要I|的S了O买O咗R贵H写S你H
孩K|子K|的P发R买R手Q不O上G别S要I在G放J睡J
它I|了I L|买F
安L|心H大S L逸H慰G|叔S
完J|了I这J就R我I再O呢T啦H|定U聊D一F写S决Q就G说R个H诉T发R别Q再N来J你O饭H这Q睡I报H钱R吃H回I呢I
官L||为H准G
定M| T了D别S中C要H打S吧S的G不Q呢S主S稿S|再W你T先R了K不I要R单Q就F下P给R中G个P上I吗R来P
宜Q|点T|买Q
宝G|子H
实M|讲S N|下R
客J|气C人J J服H|没U的K问R了N别P
家L|买S都Q K说S玩H别P收F写R好F人G老J一G下O娃I婆P没O转H去G|了N没R你J去H好I一G都F未G写R中T来K事R的N下P啦K再Q笑T看R着I饭J在I子K回P啊L单P吗H过P买O到K信P咗L哈J赌S别O牌G嘛H
容P|我U易H
寄J|错G|了H
密F|码F
富I| F
寫M|低E
对M|不R吗X P个E别T好R一K面G完S吧R的I下I劲P上F过J鞋G伐T着G就G门Q|数D起D下J住U了J对O不R先R用U说G的P你I好H我N晚H一H没I就J中H个I吗P号R
寻P|日O|嘅U买R单T张S寻T思R嗰Q
寿F| G
封L|顶Y盘K信F|就T不S快H下R算Q
小K|钱D玩E的R时F刘P了H奖F意G P姐I费G单F声H那S号G|了Q的R要G一J大J问U记E买O个Q思G多G写P不P发P天T开G你T这Q怡H也H到Q咗O
少M|了I打U本T点P少F啲U些U下R一Q好T人O再R喝G吃G赔R落S合P冰H|了J个R等S没G一P转H零S号T定R本Q适R点O你L啲T说P先P这I着R打S些Q
就K|这A好R别Q算R下T是J写P取W买O当P咁F它F中H发I来H一G天T要J P到G想J收I听F信F没H我F开H后S截F完F睡I问Q免S戒G看N减S拉S爱H|这H些E个I要S样F你J它J点F今E了L多I的K看R问S别Q倒U心G注H说R几I么K不N张S信G用S买N退S在N两H开G掉R大H悔R发P单K饭H
尾O|款F
局C| H
居L||买S了O
屋E|企K里J H|了J好H喇H
屏M||了J
山D| H
岁I|钱I
岔V|了T
工H| D作H未E先E啦F人G整G啊H|一F不P再S就U这R还G才O结H你J发K下P少H
左M|右U
差L|一K H点O啲T你G钱G了J|忘C中D没O买Q点K就P写P想Q过H赶I这R忍R我J撞G住Q手S打R算R睡G错J
己M|买H都S记V的H I发T选G留P去S|买S报T你Q不N
已N|入C Q写T下T经N录S付H|记V报T单T买S盘V上Q的R我Q止T下P转J看G别O过O开S退R发Q好O
巴I|适F西E|得I
市I||了H
帅E| H
师K| E|买W话Q说R未I了K死S算F中T点R我K
希I|望I|中G
带K|头Y了E的F钱H伞H娃G上U我H|买T押T下T去H的Q你H
帮L|我N手H写E衬G小G同J佢H邻G他J细H陈H看S|买F写I帮F记G的I了S下J看P上H报H落I老I注G要I姐F不Q再I查T打J对R吗F掉S事H改T妈H录G弟I删T撤T退S押G定S问P婆J核T追I取T换S消S得R垫H家Q多L子K没P号S他J居H佬H出U选R谢H爸G表G李H住J交R带J该H些H人J主R公I给S两O排E算P搞I照G摊G意S低I都K朋I仔F加I
幕M||了F
幫H||買F
干I||呢G
平M| D安F了H平E|我R
年I|了E回F好G没G货G底H的P|好G就S大H单P来I的Q人G过H买R它H写Q次I还E下Q
幸P|好Q运G亏T|买Q没Q
广H|场F告G
庄M|家R
庆I|祝F
床D| E了F
库E|为H|准H
应M| O急R|写T买S
底M|单F买T P了F号G|不R你G我J买P
店H||不H钱I
庙M|祝T
废P| X话C
度M| H买S
建M|议T
开K|心I过U了O啥E完Q张G玩P门F什G车K会N几G O学I得F奖K多H它H错S|我J啊E看F的Q么H一H号F说T再Q笑Q好G什G都F不J买P开H你I定P会I车H信R呀H真I告G要G写O睡H张I喇H为I以I吗P准L个O奖P
弃S|了R
弄M|一D错R丢F了T|个H
弊V||哈R错P
式Q|的R|样Q
弗V|要V
弟M|要I别H报G|了Q的T你R我N咗P
张M|不S是S到Q写S了G的S你R|不S了Q都E咗S瞓Q没R他Q买P的O算Q写K个I
归N|老S|了Q
当P|真W没X我W时S单S了G|没V发Q傻S就O这S到Q是O有O看R吧R下S费G
录O| O过U哦R哈S入I|没T
彩M|头E都T金G G|买S的T
待S|定U|再R
很H| K多Q|人Q
得K|别T很I钱S真E闲G上P要I少F行S不P下S对P我L呢R美R清F顶F事G早G吗S买N起I改R食Q搞R留R出H瞓H|没T买R么R嘛T了R你G先T本R吗N我O上F呀S疼G少O落Q算O饭H中H啊Q等S子I改R哈L问S要P看Q起R点J帮Q来P成R住O啦K儿I别P
微I|信I|转G了N
心J| K慌T思S跳G态F疼P意G就H发R买E写J|了P不O报T好L买K下R撤T有E发S先U点H错H的P一I到P
必K|须E中L|信S我Q
忍M|住T|了Q
忘I|记I删T带G I|我H哈G过S买P谢G写O来G的O上K呀I喔E今H不O昨Q天O
忙H| K吗F不G吧G死H人H得H到I的H|着D忙G的G再N
快I|点D写C H递G封H啲F到G了T删U|了J写J要G啦F哈G到H盘H掉U上H吧I
念K|紧U
忽Q|略T
怂P|了V
怎O|样T|算U的T写P赔R都R不I看Q钱H
怕L|亏S|买I就F发J写I上I别O不P点H等R算R
思M|一E不R寻R|再U不R错T了O先Q买J啊S晚H要Q
怡G|情G
急J| J着Q写S死H|等S慢I急H别S
怪I|我I你F|了G啦H
总J| J之R算F数J是G|本Q你I少I中H
恁H||啊H
恢J|复J
恭L|喜L
息J|一U|期U
恶U|作S|剧S
悔N|了W|了O
您I|了G
情L|况T
惊J| G
惜M||了V
惨J|了L I
想M|想X V到C一Q好P多U家E买K我H法R你F改T玩Q不Q哈T中H要P这S赢G得S出J撤S越S退Q去I起K动G了J上H|这R又S别S再Q下Q钱Q你P少T算R说S就I点J等T买K一L没J样R美R啦S个N先P怕S气G道S奖H上J它I过I去J
意M|见U了I就R思O向T好J再R|再V不S错S算T先R买P别R天I晚H我Q单P话S
感I|冒B谢J|了J不O
愿I| H
慌L|写S J
慕K| Q
慢I|慢G写D来H N着T|写I来H急G
慳W|返T
憨M|包T
懂H|的E Q就H|不R
懒M| G
戆S|居R
戏M|飞G|的V了H
成O|新G别S晚G港G本Q大K O零H高J现I清H不P夜J普G了O吗S|啦I多G字E班G币F我H好R未G子G金IgG铁J钱J呀I淡H不P停I再S
我L|没S J的H也E这F先G不P重S问R了E上T刚C都D才U来D在H是G最U打J同O别U就O家I女S买K睇O帮I儿P落I写K退R又H收S呀E一L账D挑U哥Q选Q改P信H前T消U要K呢G核S至T第I听H妹P得T中J嘅R早S怕R自I拿R头I啱F查S追E钱Q划U交Q考R手P哈F忍S依S昨N保R们K压R换P好I盯F啦I知F研E如T吃J垫H电P照G邻S怂S做F封T睡I倒G瞎T顶R喊T妈K搏S和P顾G喇G算N推R赢I用H下L参T反S想L定Q去L未R微L抄H再O肯S说O估S覆R付H报L真H点P大P放Q迟S当O回N新K|没Q不O跟R问Q先R重W发O改T别Q了N再O期T对Q掉T才Q昨T行I来O单K婿T去P头P哦R些F住P落I都Q退U算O虑U死S是N你L悔S核T带I婆O也P面I中J要L说K晚Q乱S喇N咧T时Q给N出O过O转K睡H公O班I写L嘞S听O啦O思R动S有P豫U咗L话N年T上K赚U她P忙H已S次L大J生H个L叫H那O走R呢Q紧R菜H运H好L么O咩R老O理Q帮K水I决R差F啱H为S啲S取S超S己K骂S客G砸R羡S关T查Q楼G啥Q朋Q商S主P慢H照R笔S经Q参T猫J單U在O定N奶E以I犹R想N让J绍G到P如R慕S红H亏T能L喜H梦I知O包I整J然R醒Q胆S瞧T碰S量Q酒J跑G漏G摊H送G押L门H群I家N聊I满G进J陪G条P高Q娃I两P各R封G前Q谂Q队G注K管G新N仔Q录H够Q嘛N同O几L这N准O练R种J返Q空H心L记L款S迁S间R式Q传R天N只K偷R医H卡G确J消Q路G名P刚O正Q很J究I划Q便Q弃S等P烟I吖I怂S追J舅P按P播H休H球I煮I而Q居P妹R
戒M|了T烟G酒F指F赌R|掉G不R
戚M|们S|了R我S
截O|止F图P啦E咗I|的S未E我K里T别S不S没H了Q
户J|了G|了Q
房F|东U子I F租J|换H买P钱I成J
所J| G有T谓G
手N|机K滑R误U写F头P买G睇R术H快R酸F套G啦R喇S欠S|字F换E乱U出R了O发O慢F住F打K去S用F是I重G别P旺G下R一L号H好N紧O话F新G充G误S冻F按N份J你L买K碎H个K哈S拿J等R
才R|买R写T算T下T不T要T冲V有L没G押S行R跟T睡G|空F发E买S的J呢U要S写Q吧R来G过Q数R钱R这J算Q那R不L重I电I完G
打O|了V麻D牌I雷F听W死V字J扰F算P包E O哦V完P哈V球E住T错O卡E咗T架F平F风F车F针F折H嘅R工G多S烊F电J边H我H啊T喇R叉R|慢E话H到E将E就R买P的Q折V雀E哈G再Q算S没Q样S啊Q写O比T真R子F这O去L电I玩T睡G炉H车G结T他R你K未G贵G零Q了N想I球G点N份Q住S手J见G
扔M|钱T|落S
托L|梦H|的H了P买H
扣K| I了E|不R买R
扯V|淡U
扰G|你G
批M| U|了J
找J|别V不F了G续F返H零G我I J|写U钱E人S到G的R了K俾H买K
抄O|来T错U给T的R漏T|的R我S你S
把L|我F它W H钱P握Q那R车G|个V再U不S了K给H写H吧S收Q下R说S换S去P
抓M|紧C
投M|了Z F注V
抖M|音U发R了S
折M| O|了I
抢I|钱F到I錢G着P|咩G啊H的U买P
报N|单B过V了R一E价V到E纸O不Q|买R价S单H不P要S别Q个K你R上R信P再Q
抱J||晚G
抵J|不R了H锡G掉H买Q|抵S
抹S|了S掉R
押Q|了Z K金E咗T|不S
抽Q|烟F了Q筋I|了Q
担E|心E
拉M|倒V|吧P
拍M|谢E板U|我F了E照H给I发H
拎F|咗F|你G
拐Q|了S
拜J|的S拜H号H了F J过F|了H拜G
拼I|音H一H
拿P|去W给E掉R F手S个G|准U玩H不S的N乱Q打T了K来P你K别R漂T机P主R写Q意O手P金H吧Q
持D|你G
挂M|起U账D了G|了F
指M| F
按O|错X的V到T这G出P|写H算T不U了N的O
挑Q|的A一S R挑S|个U
挣D|点G
挺F|好G
捂R|着S
捡O||钱G
换N|一X T了F掉U成O咗E车F个J别R|了D啦G个S多H手F新J币E机K钱G信F班G号Q写S头H微G子F别R像H字J大J清HgG下Q车G在T零I电G铁I气E高J不K等O金I再P淡H是G买J作G换Q夜J单Q白H
捧F|场G
捱H|夜G
掂L|量T|掂S
掉Q| S吧U这T一T的R|个T了K单N
排L|骨G|呢H到H
接L|着A S孩G写G单I了S哦S一F电H下G这R|子E了R来G路E学H话H孩H单P这R
推Q|介V|的H买T吗T不Q一T
提J|是T交V了G醒J|买S不Q
揸M||先E
搁R|着T
搏M|一D下D个G P杀F|搏F
搞M|一E R快G漏G掂F了T点F定F忘G|了S我I不R下H这Q
搬H|家I|了G
搭M|车D
搵U|你F
摆M|酒G
摊M|了F
摔F|了I
撑F|了H
撕U|了T
撤T| U回W单S掉S下S一Q吧T|吧V来R下S别Q你R写I报G不I
播M| E说S间Q话S|了H的R买P说S
撳V|钱G错T亲U嘅S|俾G你G
撸F|串G
擦M|掉T
攒Q|着V
攞M|粮C|嚟T出S
支M|持F|宝F你G
攰C|到G亲G
收M|到E回Y手W Q这X一D工F款E钱C了S藏U单J摊F漏E着G档E好F就T据E下F咗H得T完G吗K|没F未D再U写R了O吗G别T种U到H复F钱J吧H算O才S哈F话Q有G点I不P好G成Q机P码H就P
改P| U一X改V好U了I名D主S成R日J吗T小T不I到O下T单T天L|下W等V了H再Q别S去F点U意T发S还G这J是F先R来K吧P一O玩S我P注S落Q号S吗S叫F呀I个L单N买O字G帮R
放L|心C假B学F着S弃S工F你H到T一S P|我S了J写H不I你H别R一G抽F
效T| V
教N|练E教T程U你R新R学T一S|下T么T的Q怎R我R单S人R
敢O| T买Q下T收T看G整S写S|吗T么S收S敢I
散M|了T伙T
数M|一F先T俾G字O喇H我G对R的P钱G|下G算F你G不O定S过H要U转G数H看I等R
整N|了V点E一G两D天F起F|了S没T一F别S你P写S
文L|化F
斗F|地H|主I
料M||不S
斟U|酌U
斤K| E
断M|了G
新J|的K打G车H闻Q单J发Q H澳O写S号G|这R啊F字I啦G发R了J写R机K到J
方M|说R|买S打G话I
旅F|行H游I
无O|爱X视X R效P聊J误F|买Q写H
日L|先X再R嘅S不G去I落R本F买Q张S一H好G快I写S吧T输G出G|写U买R不S嘅S钱F这S落T你H到J先G注R啦P未I单Q张R讲R乐G过I打Q聊S停H呀K一I食I死I人H工I
旧R|单T的Q H写G账K|成H换H写Q
早K|点A餐D起F就P J唞F饭I下S再R班G|了P单R就R过P写P睡H好R早G来G说T这Q中F别P想G钱G点F班G我Q定Q还P子Q呀G心H
时L|间I打G再S|了Q要S买T定S就O没I动R我P有F样G再Q多G
旺E| F我F
明N|天P晚R白G儿T|再R买S的Q我T写R见I才R来H转F还I得F打Q给J落S要P家H拿H聊F钱I别R会G那R发Q没I补F今R定S雨H考H加G是I单S结H试I周H
易H| H
星I|期J
春D||了G
昨O|日S儿R|的Q单T这U买P了L张V我J就S今H没K钱H天K一H喝F打Q到J还F下P梦F是P写O报U大H转I给O又J输I去H差H漏Q死I啥F睡G气I发Q什F球G抵G开L忘P个N雨G号Q亏I多K買R看K过N真H在Q对J回I手F老H几H心G掉H扣G做I谢H点J酒H比H嘅Q咗H空H早H听H班H吃I算K饭I样I再H别N赶G欠H重Q上L
是M|这R上S不O下T P我L那G昨P要H老J问G发Q单R有I给O别Q刚T算N今P重F还S啥S它I前S打I第K你L开H太S真N好I聊S省Q|写Q买O期T天P别Q吧P真C了O还U人H打O思R看R给Q法T个O昨S才Q婆G等P吗O要N再Q多O奖P钱P价H撤S头P说I稿S账Q下O回K可H笑G着R重R上N错Q自I那O收F己I财P它G新H啦Q单N没K发L玩L车Q哥I算P第J板O啊H张R欠S忙H
晕H| J
晚L|安C上I帮H我U又E别P中J都Q开L晚S买L还J了O有G啲T赢I不N先G吃H忘S做I一J嘅S他H|买R的Q这T再R写Q见E点H就P啥D要P张R过R球G单P到I对F不K着H梦H去H一J起H咗I都P打N气K玩S人O先J帮Q马G比H落P子H是Q加H有J定P准Q押R看I早H它G明R什J大H输H停H家Q意H呢H饭J账H跟Q电G谢H班K吃L猪F上L啲I扰G平H车P门H板H财I住P钱L踢I波F
普J|通G|话H
暂Q|停Q不S缓S时K|不R下S了G记S
暴J|富L
更M|好T正S
替M|我Q人S他H|了S买I写H打I的K妈H不P要I
最M|少X后I高X多V低Y|买V了H下R一K打S那T发Q单F钱Q来P行S的J
月K|号C了F的R再S|的S你H不T给H开I号H婚H没G中H清G得I
有K|空H没R错R误U人O病V你F感H乜S得G名R变V咩S咁R时G写R来G錢U钱N鬼S位Q事I问P劳F一P我H出T别H|买S这T先U错U写P么U来J号U用V题S嘛I佬S会U要P我K啊P吗P住G意Q押R该H啦P一K说J觉H看I饭H再P老G个P样S找H的L跟S少I额R得K感F车G乱H福G着P手H吃G泊H怕R别I都Q咩Q食H开G议S茶H雨F搞T思P谢H出Q算O
朋M||问V写F不N绍F的J嘅R买J劝Q
服C| I
期N|的R没G差G P都R停U这R还G用Q出F免S中K一H吧S才R|的P没G单R期G下R人R不I都R开H了K别R帮T几H对T呀R算S啥E些R一P大J嘅R差G抵J赔R你P金H先O过R押S惜G可G
未P|啊E I停G定S呢G谂S返G决Q确S瞓J|定T好S啊P掂S
末M|再Q|车E
本M|来Y钱S期F就H上R|有V没U发P写I不P的Q想O买P老S个S来J
机K|换H场E乱R图T K号F上S票H|的R用F不O字H发N别R乱R买P啦G刚G贵G
杂M|志U
李M|写U|了P要H我P咗P的N
材M|料E
束H| H
条N|是R P为S条T重R别R|的S了P是U准S再T要R
来K|了H再W不Q一J玩H没G着S你H无F喝H我H买H找I问S坐H吗F矣F的L忍R|单G不Q别S没S份U来I了Q嘛T要T及O看S个I的P好J先Q人G收R他R定Q就R再R点I到J起R酒I啦J多H得K撤T理R哈K对Q子R下I想Q回R说R
板M|那E K别O写I不J再G赶R的R前Q在I免T好J|一G个H得T吗P先T买Q了O我K的Q天G你G及S气G啊Q哈O该J下K就R落O点I话G啦P不K住I打O别Q日O未I呀O嘛S喇P路H才S给I赶R要P嘅R算P漏H心H
果N| P还T没P|买U写S一H这S就N再Q天Q
架K|了J I
某J||喔G
柜M|子H
查L|收D查U过I|别S单S再R
标M| F
校F||了I
样N|报U的P算T发T板S就E式S写N买L单R行Q对P能S|吗W不W多W单V对Q看T没S中S以R得S来T别Q买G你O钱I可Q下R
核P|实U S对N|再U了H没G下O错H
格M|式U张R|样R不R对Q这Q
桌K| F
档M| V先F
梦M|到G见I啦U想D话Q|的H发G醒G了N到G大G号G你Q
检I| G|下S过H
棋G|输H|了G
棒C| G
楚K|了C|写G买P
楼H|下L上H|陈S太R在H
榴H|莲H
模R|板T拟S
欠J|你D就T我I|转G买T一H你E就S少G好G来H
次M| P先U就S你F见F买O来H都E的P这Q剩I次S吧R啦T我Q|单T了I写R不E你I我I点G的N次K这K来I落S看R买N谢H那G错I发I抵H帮R到I吗Q下Q先I饭H打S完G起H里I天H面I酒G
欢F| H
款M| I了H|发F算T
歇S|一P T菜T|期S
歉M| L|晚G
止M||单Q
正O|确S月H买S|的T
步M|步F
歹M||啦F
死L| K了I喇V人F都T佬F我P鬼G不Q|不O成G日H打S写R买N
毋U|买S免N通Q着S|喔S啊S写Q哦S
母O|汤R娘H|漏E错F入S
每M|人U个H次F|份S下T注Q谢Q人O
比Q|方V分C如S我F赛G|了F说T样R咗G
毛K|病H
气I| J了E旺H好J预G死Q得G一G再Q|买Q了K不N报G样E错I
水J|果D报S鱼V紧V费E了J N逆H|买S信T没H的R到G少U了K一G
求M|中B|钱E中G
汤M|入S漏G|错F
沒M| G有G
沙F|发G
没N|说X事B定T钱S写S赶V错D人G空D须Y跟S想Q选W别D给T买P确W啥B录W到P下R听R同V付V其E停F睡I进S带F要T见I收Q打P批U关E心S谈V份U用E了K答T多D吃K出H讲S真U喝F落P赔U良C中K来P少F记R迟E忘F雨F凑R电L天I核S几F热G赢K意G转Q让T开K退G上R精G饭G完F洗F风F结Q网G喇F商R算P水G嘞G晒S抢H镭S叫R封L办I本T问K拿P点P|过F上S完U别R买P下Q好Q谢B没G是D你I写P错H清Q吃D定R饭H他Q进V的J该F算Q到O哦U天G都E心P来I雨E看J死E钱Q单N题G意P成Q也F呢P楚U人I说I等R我N懂Q及S去O大G今H少G见H急U转G快F胆T事P点K烦F消H撤R同T婆P梯G爱G理H紧F号J路P不N工G记O动T真H咯R握T么J话N冲U账O赶G得P找G有I会Q当O出P嘛R新I运G顶G掉I老I喝I就L靠F还I打L哪H乱R病G呀O中I麻I堵P化G确Q球F那P酒H放J门H认N菜G压P现R思N啊N停R次J痒G
油F|价F K了E|钱I
沾M|沾H|气I
法Q||了U
泡K|面F D
波M| R
泥G| H
注O| J意E不G就S写G多S哈R|再T吧R哈S都G了O字F出S
洗J|碗E了E
活F|了I
流M|量D水E|发F
测Q|一T|不R
海F| F
消P| U吧U给Q|我P的H
涨E|了I|了F
混M|个H
清M|了H楚L醒Q零U空Q掉T淡I K|买Q不Q打G我O吧G下S别H先N等Q写K哦F
温D| H
港K| S币H队G|了P到I收I
游G| J|了I
湖G|人F
滑P|了S P
满M|了S月I满F人F|就S
滴H|滴F
漂M|亮G
漏I|单C咗E K我F掉E了P啊F买T啦G呀F|单R啊H我K等Q的O一R吧R
演M|示U|的S
澡G| F了G
澳P|门R|吗T中F号I开T
激G|死G气G动I
火F| G车F锅K
灯F| E
炉F| H
炒F|股G|了H
点M|忘D的R吧V头Q睡F好U点E发G小F睇U错R球E再Q办U来I一G算S了O半E乱F会T就O哈F给L啊F赶J下P怕S别H酒J困H|钱G了P好P下K再U没P等S呢Q气G一J错F不K买P起H菜F呀T才P单I事G㗎T这Q得I上J算Q玩I止E封G款G发P老I的K家I啦Q去P啊P
烟A| D钱H了H|了H
烦J|别T帮I你J I再F写G了K记G|了Q掉S出T
烧I|了E烤H|了F
热G|水G死G不G|热H不I
然H|后E买S|了Q
煞G|了H
照H|旧D写D这S顾I给I片H K发H常G|写I下G个Q我I一R喇G了Q行H
煮B|饭F了I咗G|呀H先I
煲E|汤G
熬F|夜K
爬G|山H
爱M|买Q玩H吃I|的I个J这G
爷M| F爷H
爸K| E要G买J的J|要S不P一R个H
爽D|快I
片M| G了G
牌J|去E J号G
牙F| E|了F
牛D| K
物K|业I
特J|别D
犯M|了K
犹O|豫O|的S写G了G
狂T|追R打R
狗E| H
独M|胆T
猜L|的E|买T
猪I|先U F肉I|买T
猫J|踩X F没G|了G到Q
玄M||图T
率O| V|买T了S
王M| G要G也R|了P我Q咗Q的P下T
玩P|玩C了T笑Q一E手H下R牌E啦T哈T N这I的P啊S㗎R呢O嘅P喇S|真G啦Q咋T个I没S话U㗎R买I把H这R一F单N天G退Q上F少H
现K|金C了Q|还R赶S不P了Q上P要S
班I|了F车E K没F人Q呢G给I|买Q上H钱I定S记U你J下R死H
球H|了R赢G赛J J
理M| O发K
琴L||嘅T我Q落R张S
瓜I| H
生F|日C E意D了I咗F效T头J|买Q啊F次I点H没I乐I不O啦H一K
用N|写Y的S找F回F等D管R改F我R退G钱T问F你T不S N记S|我H不R写I你H照H下O电H量F婆F班H
申S|请S
电H|费G话K影E梯H了J动F先H视K|里R再T说R买S写P不I打H电G接G了J好F的L
留R|给V返U到T一Q了H个P S来S住S|钱R个S交U不Q看T过S的S给I吧U别R了I年R用P啲Q租S饭R写Q
略W| T
疫F|苗G
疯M|狂R|吧S买S打R吗T
疼I| G
病P||买R
痒I| H
痛J| J
痴U|线S
瘦F|了D
癫T| Q
登Q|的V嘅U记K了S机F在U到S|没S不R过R我O一I人Q
發S|錯S
白M|瞎S了G|钱T一F
的M|话T钱F N单O旧T那P一I这T都I啦R例T吧Q还R写F别P就P买D才T我J命F菜H手F心F不O日H抵G要G庄S账J换H酒G天H截S时J当I聊U新G快G为Q发H名P哦I对I重S|别Q这I你P看S天I转H不N到I要P发O条W等S买K再P的L收J吗N抵G写L单O个P清H赔U扣F当S板G着I张Q给K就O用H金I才S打R撤R录R掉J谢H对P是N都L图S说O回I行Q今J问S账P次H知U记L误S吧P作Q报R明H气L落S心I晚J候J完G错P我N死P旧S消R进J认Q起L西U带S假T很F新I运G核Q话P沒H大J码I能J呢J取Q友H兑Q容S
皇M|马F
皮M| F
盒M|饭G
盘M|就T
直I|没E接J播H买Q觉G在G|写G停H说S间P
相L|信F亲H
省R|下R点S了U返T|的C吧S钱P
看N|看V到I住C得D你R了G着P准C不O行R再R见J完Q下J哈S错R的P情R直H电G一K能R过H开I有P懂Q热S心S仔I戏R对Q|对U不Q写I了I情W再P的P气T机E重V么T下J说O买P吗I看G奖H号T没K播H况R能R张G人P楚J到I先R懂Q啊G定O个O发O细H聊H这K影G睡H撤S期Q顺F行P闹S别N什Q你K视H息H图H条R只H啦H得P喜G错P声H
真J|好E敢U香G P假U心R多G的J乖G贵G买J歹H要H冲R|不G我R钱O住S胆R了O势H会S错H漏G啊I线P嘞S癫S
眼J|睛I|错V字G
着N|玩R写S别T凉D呢G先T了I不S给U点J买O打R等Q|写N等R我O奖H信R给I就H买K用R了P点L来K好I
睇M|嚟W戏D不U住F波D下N医G|不T明T生G啲R得Q个G返Q
睡G| D了E好F觉G不G着K会G醒P|着F的T没I吗H单H才G买H
瞅R|瞅V
瞎O|按T写T发S买E钱S扯R|的Q
瞓C|觉G I|未G
瞧P|瞧V
知M|真R你R|写U假R不O发S
矩K| I
码M|发G也T K|成H了I的H要S
研P|究Q|了F
砸M|了T
确L|认P定I|再V写R了G吗U别S
碎F|了H
碗H| K
碰Q|运H了Q|气H了P
磨M| T
示W|范V R|下S
礼J|拜P|的T
祝I|你G|好J财G中I奖H
神K| D经S棍T婆Q了E|病R信R不R
票J|输G
种M|写R|吗T不Q买R
租I| K
稍M|等I
稳H|了D不T住F
稿N| Q
究M|了H|一H
穷M|到W|燶Q响S
空M|调B着V气T来I空S|写D了O一J下I别R天I我I
站F|了G
竟Q|然Q|了Q
笑L|我E死R醒E的R了E啦R|了G我J别R真H
第K|一K日Q二R|次C单G个R回G你F再T买I期F注T下H是S那R来I了Q不T的P
等O|我V下G等T你D他W开F P着B老Q了E中G通S车G有T门F出R工Q到G她S回Q不G哪Q公H阵K一J好H消S得G|再S定S完S改U你I呢D奖F重T去F转G饭F确S车E话R认Q说P还H讲S接E补T问T打P期R新T儿P买P息T好P吃J知S粮R给J决S账Q回O家S点R准T楚S板R要I请H信Q同S批T这O开J一L出O交H钟H覆T快H号Q灯H结H哈P看O上L呀I婆N才O付J来P跟O头Q金R终S选R清P凉H谂Q量R直I电N分K月S里S茶H我O放I门F够R本S机H料S就J封H想P拍S查Q
筋H| H
答T|复U应O你S|了H
签G|字T E|不S
算O|了V Q啦W球X账F多F我P数P错I这T喇T你F上G逑T哈S今S下J买O算O鸟T咗S|没T一D你F要R下I了J啦T再P吗T多J我L来H别Q说J少K哈Q的O注T大G先P次R上L人P单O住R钱K账K他Q转I得F
管J| S它R这S钱H|买H这G
箱F||了H
篱N|他T|了S
米H||了H
类M|似V
粉I|钱I
粘T|贴R|了S
粮M|先T食G买Q出R|买Q钱G落R你H
精K|神H
糊M|了J|的T发S不S
糟R|糕S|了S
系O|别Q咁I算R乜Q|下T玩T咁S先H多G落T单R啦J意Q线P钱P句Q不H了R事S㗎J
紧M|张H写F的H|着R到R瞓Q来G给G
累D|死H J
纠Q|结Q
红G|包J色F|发G一H
纯U|属S
纸M||不S
线I| J
练M|手W习W G练T打S|的Q字R
组M|我E K|我G
细I|点H H路S|撳T乱R
终K|于F|了G
绍M|嘅V来H|的F
经O|理A报S病R买R写Q下R转I有S|买R你S别Q写R好P人H
结L|婚F果O J账H了J清L束H的S|吗R单S不T的P日I说R
给M| F的C别T你L了J我L个P写T过T他O买T钱K准R力G|的Q买H带D看P不R你T要G打F对R入S准R人P这Q玩T写N底E考S留H那S话R呀T意T是R参S钱J己O他Q没J样S信P别J老P瞧S单O开F爸H分S红I娘F见S复S就P几S钟S头J走T个K讲S婆J姐I取F漏I吗P边Q完Q在G零G转K包J
绝M||别T
统M|统J计V
继G|续H
续K||天T
缓S|缓T T一S|缓Q
编M|的V
缘H|分H
缺O||来G
网L| H不G上P了H|慢F不H好I的L卡U
罢X|了U S
羊F|牯U
羡K|慕K
群M|友V主Q人S了P|买Q的T都N有S人K我J哈H啦G你I押R下Q真J信R着Q推R加I热H笑T吵I
翻M|身E倍R出Q|来Q
老K|家D友E人D板L衬V公O李R王O是K天E单V样E规G朋F了F热G冷F同Q妹H花I哥H道S早S号F|先S不O别Q咗P没Q撤U多G上Q个K家H写O吗Q才T我K收P在I账R好J班F及S的L矩G他R加E报Q改R再O见G打O下O客F睡H该J还P吃G儿J前P选E忙F落J号J有J注I肯S跟Q照G出G喝H期R学O免T给O完R痴R死S咁H鱼G昨P啦O送G慕R紧S眼I羡R掉T差I倾T找K你N嘅I傅P名S三G停S理J早K头N买L着K翻S酒H消R面H呀O牌H把P财I听I虑S到K回N认H机I请J夜H拎G架H街H嘛O半G条G信P那P
考M|虑P试H上E得F了F|下Q了I的S没F虑R样H
而M|已T|没U不I收G单H下Q俾G
耍M|笑U了T哈G|的U
耐E|心G
聊I| F了E聊S|的V写H
职D| G
聚B|聚F G餐H会H
肉I||一I起H
肖Q|也T|好G
肚F|子G
股M|票H|输H
肥I|仔W|了Q买Q
肯Q|定H买S T收S
胆M| U
胖H|了F
胡M|子F|的T
能M|买Z下T改U欠U退T赊T接U写P撤S会S收P发Q|能S少V就P多T不Q个G改T要S了K先S买O账R样S单U话R再R换T写P欠T折T算Q一I等R着Q退R的I
脑M|子Q|的R发U
脚A| G
脱M|了S
脸K| H
脾E|气F
腰A||了G
腿J||了H
自M|动U己L|都S发U报S来U不O去S写Q留P了O选F我S咗L
至T|多U少Q买U落S信S讲U|来S买R下Q打Q
舅M|哥S也R|也R
舒G|服I
舞E| G
航G|班H
花J| H多Q眼Q呗G|了R本P钱R错S
若V|是T|买S了S就S
苦F|了E啦H
苹F|果G|一I
茶G| C叶G先I|好G听T
草Q|稿V
荐M| T买R的L
药I| J
荷T|包S
菜G|钱F K心H|的U来H贵G上F吃F多H好K
菩I|萨I
落O|咗T下A飞W个D到T雨D错E啊U班F注P住O街F哈S漏F了Q N海S咯S|我I注F到H没Q好R落R有T了I该G过H收I咯Q雨J嘅P住R
薪M||了H
虎B| G
虑P| W的U下P考R|虑R下S了F
蚊O|一F子H
蛋I|糕G
血G| I
行M|不R吗U就R撳F街G情Q李G写F山I是F|的K买T钱H喇F一H没J再Q我L
街F| E市I|了F
衣E|服F
补J| I发T你G上K|了H一R
表K|情I|的U要J买O咗O一R
衬P|下F
袋R||空S
被H|子F盗U骂G|不O了P婆Q收S
装I|修I|了I没G
裤L|子G|了E
西J|瓜G
要L|了X是V改U的F不P P开D换R中D漏C打F一Q等T命F忘F发I加R买K超R写I封F撤T系V来H再G去J早G落H喇U想S出H退R录S玩F得J么R跟H这K我N紧K搬H动R迟G花Q吗T喝H上I|了G不R买R打T错B等T多R一P写K下P过Q来R话Q改T算O还R本P要K定S看U行H退T成R奖R意T漏E别J个O今R份Q晚S机G消S停T去P得O几P班I换Q么P报F头P些I上O这N快J号S吧P我K给K发L回L价R同R吗O他P新S进R押S钱O半R吃H的N
覆M|你Q|先T
见H|啦E了K怪H我G面I啊H|单T给F不R了K
观T|望R
规M|则S矩K
视N||了E的T买S
觉M| C得U先E不T了I|不P吗S好R写Q行R呢S样S对R
解M|一S|下V
触T| Q
言K| Q
話M||買S
譬S|如R
计L|下S I合S|这T先R计S
认L| Q了G真H识H|再V
讨M|个E论S|就F
让M| W我L你Q他R老R|的H下S问T先S看S写N老P给H想T我R算T好G去F多H中H送G次I撤Q
议P| P
记M|得G了R过W下C一I录R O着H低F买T哦P错J性I牢F别Q哈S先S清F|没S了P我I写I上I有T买S别P是R吗R过S那T等S去S这Q用S下J里T数R他S单J好L回I漏G号P玩T一N啊L对L同S
讲Q|买W下U Q真S笑R玩S讲T的S嘅Q信F要S句P耍S|买U的S啦S嘅R㗎S玩R用I不P咋R哈S啫S信T喔R个P嘛R咯R
许P|买U T|愿G
论N|文D
诉M|你U我K|不Q
试N|下U发U机V J试K算U打U过G没H|了F别U机V发Q气E买H你R不N的Q下O写N能R
话O|要V就S买T O实V里T算E想U再R费E会R来S你S|开U买Q再S信R别P过S晚R接H咗S跟R说K多H算Q下I了O
该K| G晒F不T帮H别R我H落F下T买P|了I不R我J下T注H
语L||错Q别Q
误S|触U Q发R会Q
说M|话D Q说X我F必W的P你F了I吧U一G着T他Q不N她T声F今O买L要O笑R谢H过S会T换T呢T没I别R再R而P错P行O|再U别R要P写I行S等S买O就H好Q谢F都F上H样S玩P不O天P呢R得I消S退T的N才R已Q吧K而R信N家H旺I吗Q数K一P收S可S多O也J动T人K我N气J听Q取R能J停R少Q来K
请J|你G客H别U问Q教R F|饭F食H个F吃I单Q对I
课H||了G
谁L|的W买V写S傻T愿T要T会S敢S信S|的U这S傻U不G单U意T买P才S要T么S先R信T
谂T|住D下S谂U落R清S多S|不S呀R楚R
调M| J整T一S|下Q一S
谈Q| T
谓G| G
谢H|了B你G K啦F侬G过I龙S|哈G侬G啦H次F你L谢G上G龙T不R啊H
谱N|吗T不S
豆I||了R
象M| E
豫P|的T Q了G|写H
買Q| Q了Q咗O呢T|不R了R真S中T慕S羡S死R我R
費M|事S
财F| E神F了Q|就T了K定R来H
败M| S
账J|没G了H就S用S上Q结F K对H记G清I|算F不R这U的S买R我I没H才T发J点H一H好G错G底G清I注H晚H了L
货E||了G
贪M|心G
贴N|士T错S|了H的Q买R
贵M|到H过I抢H|抢H了S金H要S死I
费M|事U又G|买Q贵F
资P|料O|不T再R你H算S发I
赊K|就S|写R
赌Q|了V R球F|不S起T输G
赔N|多R率O|少T多U单U的R写H再R下S
赖J|账G H
赚E|点F个I不H|钱H就F
赛K||了G
赞F| F
赢G|的D E了P钱F过H晒G一G|就R再S才V啦G来F次G少S玩G扣G留D抵I家G的J饭H拿I
走K|不D起D一G开H青G错R了K K势O佢S|了K开F步G一H
赶L|紧H不T F到T着Q在G|上Q得S嘛S吗R单P么R电U就T堵T一S车K路R发G在S点S再R没P太U写J来I手T时T机R快H的I
起K|算D打F了T价H结G这Q都G床K买K|么W多Q吧R不P买I牌J未F起H大Q
趁H||买H
超M|过U市E了S额T限T时R|来T写S就R下Q
跑J| F步E|了P的G天G买R
跟N|你J Q了R啦T住E这T我K|说L跟U份T买I了K讲G起I对R没T气T下O友Q单K聊I上O好K
路I|回G乱R|你G了L好G家H
跳M|过V舞G I
踢M|平H得H成F和F|了H好H
踩R|点F到S|盘S
身I|体F|好G
躺H|着H
车I|呢F牌F被G换H搭G先G去H票F|了L好G还E走G的P都G再T别R买Q人I死I我R啦Q字F成H点F
转L| C你F头E了J发T账I错S过I咗J来S不P|的R别S不Q收G才S发E下I没J人S老T俾G上G天R算R他T字S数H查G再O我K喇H去K呀G注F到H是R写P点H哈H一K备H钱K等R家R
轮M||了F我G
软M| E
轻M|时W
辈F|子H
输L|了G咗D赢E光S就F不T晒Q得I给H|啦G算F当F就I没I喊G单S玩G老F发U要H今R认F裤E呀F哈I多R点L明G
辛K|苦K|啦H了J
辞M|职F
辣C| G
边N|都V个Q写S度J有O炉H的O|钱U写S先S个S这R多S买P起G的H食G咁P时H位G要R不J㗎Q我O份R会Q
达M|先T啦F|买R
过N|了Q咗G数C来G点W的O去I时S过U N啊T年K几P节G一P我Q完T伐F先R没P金I买R两K瘾O写P|去E再Q没H的R单P错E一J好I数I点G日I间Q发H还I先O不P吧Q买P了N次R就Q起I我O啊I俾I遍I瘾P回L
运E|气G H|不P
近H|来G没S|点H钱Q
返Q|工B屋E Q啲R呢G未H出S|喇F企I饭R你H几G未G呀L俾H买R
还K|在U有G没O能T你E是K差T收F要K接D G记H完F我R返H了J好P想H|想T你F改U问V好P帮G这I个K算P班E别P了O定O加U单J买J选S等Q完P多G不N封G它F上K呢J那J商Q虑T我O来K婆R量P注F记G开H省R留S嘛R少H没O找H跟R换U额Q头O一P急S信H意R家K收J手S面H撤R钱N几J子H下K说O老P话P组H有J确R事H次I应R够P
这L|条Y单R个O些H种X张V样Q次E几G期J注Q么K天D一I不R行I里I点J笔S会Q回I是L就F手H口F组J两I场H|吗U不R了Q别U写J对X昨X得R是Q免X再J中Q钱R复U废T也D着R你O等U问T过O错I收R上O么P消S子R已S掉R给O发O晚J赶T人P取R可Q成S明U以S数H少N录T停P赔S嘛S式T删T放R及R注S月J聊I作Q第H顶U换R至R黄U号L没O经R超S板T回O稳H省T吧P花T先N手I好K改O群T撤O旺G买L加H弟S什S婆F呀S留P拿R参S吃R啥R心I当T无S多N要L赢T登R大R题R新J日O很I教T行N在L存S想O记O期J机I码I报N结Q感G格S必G工H空P归R能K边Q稿R哪T来N呢N高U今I关S打K弃T通S限R跳R客I信H如T走S啦Q几O落Q输O
进M| S去O|没T了K去T有R吗T
连O| E输G发S|天P食T
迟M|到I啲J了R|钱G你Q
迷M|糊S
迹H| G
追M| S一F|单G
退T|了S休C掉U你W回V单U款T我Q Q烧H出Q给R群H一Q伍G|吧W买G的G天E回F给T再Q谢R家G不I是G
送L|钱U了G过H来H|你R俾T给S了K不Q来H一G
选Q|的A U一V不T哪Q|个S我R号G你S了K它H
递H| G|了J
逗M|你V|的V呢P
通M| G话H|你T我E
速K| G
遍M| O|的T
過J|咗E
道K| D吗W|不P了O买Q要T就R
那O|单T张V注V个N天S条R就G是U里S G么I期Q再G|去V算S是R的O了O写Q不P吗J转E先Q号I就Q发R还H中S都Q给J拉S也T个L真H有P死G开R取T说R省S抹R人O定T那S出Q划Q免Q他I一L
邻M|居K|也T了O吵F买O
都L|系S是F押V未G要I记F开T追S发G说F买O行Q|了J我G打T份Q中J跟R咗I啦O一Q算S用F别R羡T慕T点T好K工H买P完Q去J单G不K要Q食R夸S没Q谢H句Q得Q查F开L有P个J掉S
酒H| C了G店H|了L开H好H喝H的Q再R
酸J| D
醉I||的Q
醒N|再R|了R不R再S说Q
里M|了E写S打S给H求E|买Q人I好I单Q了N点I呢F再S对T别Q不O客H过Q等O没O热H就H个K错R聊F水G下O
重P|了X来Y复R发U要E有E打T算T报R新O|一P算S写P打G给T份S来S过R发N人F报S你O这R是H
量M|一R Q|了D再S下R量T的G
金K|额R了H K|再T我Q了I你G改S来F着F定Q
錢P| H
钓F|鱼F
钥G|匙G
钱M|再V还T退U过D就Q你E收F不P要S佬S够G才T已I留T落U啊P未I在G等G也G明H晚G下Q换H L得S放I了K别R省Q马I少H先K写Q呢R给L花Q费Q玩P|写S买Q就Q不Q咗C转G子T留W你I再R上G才V要I定S出E一H撤S的J退S住T说H里G钱H没P事H会H单P好J放H存S下O年T消S落S过K经I家R应S饭S儿G在G话R找H孩R先O吗K玩J取R还Q急R够O咯R付H弟G手Q加U去O带H啊P看J心K抽G走R这K多J注S水R那J小G补H人H屉G送H凑Q
铁F| F
银M||撳F钱I卡I
错P|了U人U J咗W号X过E单W我D吧U不E脱T名E咯T期S佢G哈I发S群P哦G误S金S数T就H地R钱H喇Q写G|了P我H重S就E等R下T改S发Q吧G额S这J来N哦H方R给Q点I删R心I
镜J| K
长I| D|的S了O
门L|口F J的Q牌H|写S
问Q|问U U一X的X下S题H这U我P候E好F哈U就G他S为H清Q多S能R过N|再W价V写G了E先T这R少T好G就G是J多S能R说G么H下P公S的J什G行R买L还I哪F吧G楚Q大G上H我N婆P为G
闲G|着F F钱S|买T先J落S
间M|了R那S|要R
闷I| F
闹M|钟D我I|的V
闺M||的I
闻P||买S
队G| E
阮O|兜E|无E
阳G| G台H
阵M|再P|讲S钱F你P咗H
阻D|住E
陈M|那S|要G了P的R买O
降M|温F一T
院H| F
除R|非W了R R|买S个T
险O||就R买R
陪L|跑I
随M|你S缘H便P|买E打V写Q一Q问S玩J
隔L|天V篱N|再U买O姐S下S落S都R群T这S嘅T舍T要H说Q写P中I
难H|受F
集M| F
雨C|天J没H了I K停H|没G停I好L
雪C|了G
零L|钱E头E S|不F了I用I
需S|要R
霉E| G
青M| H
靓J|仔F
非M|要E|买F不H
靠H|它F你F不T买T|了K吗T不S
面J|那R这G是H没G有T的L都F重R不P|了P那T我H算P掉S都I这I些I发Q吃F人G吧Q啊I条Q打Q过J大H
鞋E| G
音J| I了F|听F了P别T说S错Q
顶M|天V多W|最Q买R多R少Q顶R下Q写R是R打Q
顺J|便G延T利H H|来F个J要I了S帮K
顾J| H住F
预Q|报G测S约S
领M|奖U|的R
频M||的R
题M||写H
额O|了N不P度T够H|一R了O下P定Q
风K|买U大G吹G扇G|先T不R
飞J|机F起G|了J
食H|咗F饱E不H饭J飯G烟H L埋H堂H|先J啦T呀H起H未K饭K哈K
餐G| F
餸B|先G
饭H| J先F了G吃F钱G未H局H|啊H伐H
饮C|茶F酒I料G|啦H先E茶H
饱J|未G
饺F|子G
饼H| G
饿E| G亲H死G
香M| C|好E的G来G开P到F不R收H
驾G|照G
骂J|人H|买P
骗M|人Q鬼T|的U
骨G|头G
高J|兴E铁G考F手Q人P速I|买S了I我Q
鬼Q|咁D
鱼F| D佬R|了I买S一G
鸡E|蛋H
鹅F| H
麦R|买S
麻J|将K|别S你I再H帮K点G先T输I出U写K掉S删T晒G没S
黄M|了O|了P
黐T|线T
黑J| G
齐H|了E|写U
龙F| H哥T`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没写错|没打错|没发错|真买不是问问|不是重复单|这个没报过|这单没写过|新单不是旧单|不取消|别取消|别给我删了|别给我撤了|不撤单|不退单|老婆点头了|我妈不反对|不是试单|今晚的不是昨晚的|别当玩笑|不要弄混了|不能少写哦|不算大|多退少补|多了退我|差点没赶上|朋友说这个好|香港冲|香港顶住|没赶上车|撤了岗|别写错了|别记错了|别录错了|别报错了|别写多了|别打错了|别搞错了|别弄错了|别下错了|金额别写错|金额写对|我想要|我再买|再买|再写|再下|只买|只要|就下|也买|那就写|那买|全部写|每样买|重点买|猛打|大胆买|呢|的|的单|的号|停收|隔壁的单|客人发来的单|是|是的|对|哎|哎呀|万事如意|心想事成|一样的|我想再买|对对|仲想要|写住先|给俺写|俺要|俺买|搞|我偏买|有人说不好 我偏买|双的|小的|澳的|我确定|单子麻烦抄一遍|只管写|一言为定|不加不减|你看下|手头宽裕了|省吃俭用|没赶上公交|笑死|怎么联系不上你|下手轻点|有点晚了|乱买的|乱选的|有信心中|算不上有钱|停工三天|留级了|要是有钱就好了|假如我有一个亿|要是天天周末|网上买的|撤销处分|重新登录了|给我下了|录一下|收了吗|聊两句|大实话|暂时这些|不买多了|收了吧|有人没|记下了|群里不要刷屏|没醉 清醒着呢|下周期末考|中|中中中|钱先挂着|先帮我下了|上期的结了|昨天的结了|多少钱说一声|结完再买|差多少说一声|没晚吧|压哨|输了不玩了|啥名额|什么名额|梗系|先|喎|咋|㗎|嘅|咩|样|式|真|已|次|遍|登|抄|定|顶呱呱|你自己定|自己定|自己拿主意|算我的|等下再说话|昨天的减去中的|这群不让发链接|手慢无|别 我|每期都跟|没救了|脑子不好使|我系废柴嚟㗎啦|我脑子不好|我不是故意的|明天晴天|你说巧不巧|你说人活着为了啥|太过分了|跑得了和尚跑不了庙|不至于|不得了|不敢相信|对对对|是是是|额|呃|老板等等我|不上不下|不了了之的官司|不敢当|不关我事|不解释|不可思议|不如意|不舍得|不谈钱|不玩手机了|不要慌|不要怂|不止一次了|没治了|没辙|没头脑|没胆量|没那么多话|我信你个鬼|别传出去|别吹了|别放弃治疗|别停|别动手|别删我|不要写串行了|可以写了|没有要改的|打了个盹|这个是我老婆的那份|还是写我的名|呢张系我老豆嘅|教授点名 吓死|别不写啊|要是漏了我可不答应|拜咗黄大仙 好灵㗎|拿儿子的平板发的|手套没摘 戳不准|过下瘾啫|我自己琢磨的 不听别人的|以后多联系|歇歇老板|再吗|晚按|xiexie|晒的萝卜干你要不要|下次再扯|不好意思啦|不买心里痒|万一呢对吧|我负责出钱你负责写|老是这样 一买就空|白日梦也是梦|我像剧里的赌神吗|弹幕笑死我|岳母大人的单 怠慢不得|免回复|打个勾给我|要记住噢|毋通袂记得|闪了闪了|隔壁搬来个吹唢呐的|调休调得我分不清星期几|那个吵人的群我删了|改日登门拜访|还没想好给孩子取啥名|相亲那个还在观望|最终版 写|谂掂咗 落啦|真系要买㗎 不系讲笑|想好咯 写嘛|主意已定 请写|随手翻书翻出来的|昨晚想破头才定下来|消遣消遣|早上起晚了没赶上车|我打算去理个发|如果太晚就别回我了|家里没米了|算错了吧|平时不玩的|刚才手滑差点摔跤|写|打|记|录|要|押|收|追|各买|分别买|金额|金额是|请记录|计划下|我只要|这期跟|这期多来点|这一期再写|复杂的我不会玩|我心脏不好 别吓我|老婆还没起|等拿药|下车了|打搅晒|昨天要是买了就发了|网购的衣服颜色不对要换|砍价没砍下来|有人问路我指反了|要陪老婆产检先走啦|不敢跟老婆顶嘴|领导让我重写一遍检讨|当保安也要写记录|说不买又买了|要了要了|我弟没手机我代他发|还是没戒掉|错了算我的|没敢买多|别手抖写错了|玄机诗看不懂瞎猜|抓阄抓到的|朋友圈别乱发我的单|不买对不起这个梦|不虚|朋友确认过了|别写太草|别写成我哥的名字|别算错总数|庄家心情怎么样|碰一个|试过戒赌失败了|犹豫就会败北|重在参与|误打误撞想出来的|忽悠我昨天没开|收手是不可能收手的|转发锦鲤真有用|拒绝做穷人|拒绝内耗先买再说|取之于庄用之于庄|不是误发真要买|不测试了正式下单|转你了 看看够不够|欠条都给你写过 怕啥|客人催菜了 撤|没你不得|未出粮 先赊住|免找啦|毋免烦恼钱的代志|钱汇了 你看有没有|算账后日再算|对线呢 等复活发的|莽一波|无脑冲|主打一个听劝 听我妈的|不玩大的|差点赶不上|别给我弄错了|别给我抹零|下这个|下注了|发出去就不改|这个不错买了|下了就不取消|算上这单|只要这个|核对无误可以写|昨天的教训记住了|老婆看着我不敢多买|听你的就买这个|发誓这是最后一次|赔率你定我没意见|吸收昨天的教训|早知道昨天也买|想买就买不纠结|微信误删重装了才发你|把昨天输的记忆删掉|被拉黑删除的是我同事不是我哈哈|不准删我的单哈|再试最后一期|昨天的不算写今天这单|还是决定买了|还是忍不住要买|这么好的号能不买吗|观音庙抽签抽到的|用我老婆手机发的|用儿子手机发的|抄一下|试试看|试试手|现在买来得及吗|还来得及写吗|来不来得及写|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|算下|网上看的|试试看吧|应该不晚|这期的|当天的|还有 等下再发|等下还要再买|这单另算|这单分开记|跟刚才的不是一单|换种买法|今天不追那个了 买这个|这单要|心一横 买了|别让我白买啊|不放弃|赢了先别给我 留着买|回本就不玩了|中这单就退出江湖|参与一下|凑单的|耍耍而已|刚拿到手机|心里踏实了|别人都不买 我买|丢人就丢人 买了|预算有限|预算内 不超|按计划买|每期必买|期期追 不信不来|为公益做贡献|想钱想疯了|开玩笑归开玩笑 单要写|别给我撤了|谁说买不起 写|有鱿鱼干要不要|这单算我的|隔壁老李头也买了|我这边留了底|我没醉|麻烦截图留底|他信你㗎|别同我老公讲|心水嚟㗎|发件慢了 别骂我|不要骗我哦|等我发财就不打螺丝了|槟榔钱省下来的|拿下|水晶手串戴上了|發達啦今次|啲錢月尾計啦|别留纸条|这波不亏|不要给我发截图|老婆以为我戒了|叫你写你就写|你再写错试试|有优惠给新人吗|敢玩敢认|隔壁主播买 我也跟风|八卦一下|正|号码期|登记|内容|其次|上家|人家|引用|截至|未读|日期|只写|分别写|打一下|客人买|都买|全都买|全写|封了吗|封盘了吗|别写错了|收吗|有吗|等下过来|能写个条子吗|算了一卦很准|不缺钱|别写错了|这钱先挂着|把垃圾扔了|稿子黄了重写|死也要跟|坚决打|买咩好呢|不知道买什么好|不知买啥好|我弟再打|隔壁老王押|新澳出什么|打成|麻烦别打错|求下你母汤記錯喔|母汤記錯啦|师傅母汤喊|老板别急喇|母汤慌|仲收不收单|师傅仲收不收喇|师傅仲收不收|老板仲收不收|师傅写住|下回约哈|改日约|傻傻哋啊|我老婆也要|佢要|我老公写|她写|家姐想買|替我他買|我表哥也要|佢想买|我同事下|我自己買了|我买了|我先落咗|曾记|曹记|你核对一下|亏怕了|心里没底|睇紧波|得闲再讲|太贵了|还来得及不|来得及不|还赶得上不|看看这张图|看这张|我按他说的来|老婆点头了|方案还没定|孩子名字还没定|改天再来|后天再战|好样的|遥遥领先|一马当先|别落了|别落了这个|他 了|邻居推荐|懒得挑|懒得算|后悔昨天没买|后悔上期没跟|复制给你了|复制一份给你方便看|发薪了|练完瑜伽|逗你笑|脑子转不动了|等一下|等下|刚才 比'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '刚开始想买|早知道买|都在买|买不起|赢了钱|赢了|输了|输入法联想出来的|还缺一个|还在补充|编辑中|金盆洗手|合伙的跑了|不够的你随便加|加一点|等会儿别急|不好说|心里没数|好纠结|有点慌|怕输|怕不中|怕又输|矛盾|矛盾着呢|踌躇|心里没谱|心里不安|有点贵|难取舍|新澳几点封盘|新澳还是老澳|稳吗|玩笑|下周|老婆翻脸了|我想调低|我先下车|不赌这一把|不拼了|怕超支|没胆子|怯场了|我爸会来报|我妈会打给你|今晚什么好|今晚啥好|写几注好|没思路|新手求教|有希望吗|怪怪的|弄混了|分不清了|字太小看不清|换成大的|全改了|走势|猜猜看|猜一个|吹牛呢|愚人节快乐|开奖结果|看老婆脸色|别给我写上|没必要买这么多|别跟我买|先撤了|照这样排|先过个目|先给你过目|先摸摸底|再联系|对吧老板|对的吧|帮忙核对一下|麻烦核对|没帮你写|你写清楚点|是各还是共|早知道买这个|昨天没买后悔|别跟我|落过啦|点计|得未|好多钱|换号|换个数|我想换号|写错行|算错总数|多加了一个|错|老婆说换号|收够了|晚了两分钟|封了|封盘啦|刚封盘|刚封|盘封了|截止了|关盘了|只写鸡|只要这个平特|排队等位|先走流程|刚吃饭没看清重来|标记一下|初选的|给指条路|听你安排|有戏没|要不要试试|加不加|改不改|这样写就好|这样写比较清楚|说明书|晚饭后给你最终版|合伙的还没表态|别急 还在补充|收返啦 不该|说好的事又黄了|换个买法|有没有漏|我列个表自己比较比较|问你个数学题|刚输完 心痛 取消|不药了|别些了|bie xie|别xie了|孩子他妈收到风声了 赶紧撤|这些都记过账了|加错微信了 你是谁|这是我跟他吵架的证据|帮我配一配|试验品|字吞了几个|截图没截全|构思中|还收单吗 收我再报|八成会变|新单马上发 替换这个|用后面的代替|我家掌柜的没吐口|说起耍的|侬帮我拣好伐|彩排抽签的结果 跟你没关系|在车上睡着压到手机了|累了 不玩|良心不安|刚体检完 医生说戒赌 听话|装修超支 这期歇|女儿拿我手机学数数|真不好意思老是变来变去|拜托帮我拦下来|感觉这号没戏|今天还有位置吗|没准还要加|昨天输惨了 今天不来了|我怕买错|不知道今晚买什么|写的时候叫我一声|先写一注试试|看老板娘意思|你猜今晚出什么|号码先给你 金额晚点说|这组号码好不好|一共多少钱能中|同上|跟上次一样|输了多少|赔了|赔钱给我|结果呢|我哥买的|朋友想买|我朋友买的|还是|不包括|屁股坐到手机了|小孩子乱戳屏幕|醉话|快递来了没打完呢|账上有了|早记好了|搞错哒|别认真|这期轮空|工作群的东西串过来了|范文|我的写上了没|不用给我留了|手上有油点歪了|家庭会议没通过|囊中羞涩有缘再会|今天当看客|静候我电话|金盆洗手了|走错片场|阴差阳错点出去的|你那早有一份|嫂子手里有一份了|隔壁店收了|楼下小卖部收了|找小周去|请转小周|封盘了没报上|酒后乱下单求放过|考考你|p图的|买的人跑了没人付钱|不必理会|手比脑子快|熊孩子干的|隔壁庄的客人报的|搬运自隔壁群|晒单|房东催租撤单|老婆投反对票|老婆审批中|谢绝此单|恕不奉陪|另请高明|另寻买家|手速过快导致的事故|请直接丢垃圾桶|请帮我从账本上抹去|帮我儿子补数学出的题|照搬教程的|师傅让撤的|刚发出去就想抽自己|我家那口子直摇头|酒醒了 那都是胡话|中午吃饭时报过啦|泡汤了|财政部长不批|扔垃圾桶吧|厕所门上看到的 哈哈|组长晒出来的|工友炫耀的 馋死我了|个仔玩我部机|仲要执|同班兄弟倾紧|别了 胶己人|冲壳子的|按起耍的|等婆娘开腔|孩子手欠|没合计明白呢|早都整完了|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了 谢谢|加购物车 没付款那种|先进购物车|码住慢慢看|还没官宣|考古|回忆杀|去年今日|昨晚的我 离谱吧|隔壁车队已经上了|上过车了|欠款太多 结清才给登|昨晚开出来的赢家 恭喜|不下单就聊聊|中奖截图给你看|差老婆点头|玩笑单|对账单|试写单|单转老李|收吗老板|转老张|转帖|朋友圈看到的|朋友圈截的|晒个单|我自己写好了|不用了 谢谢|接吗|在哪买|在哪下|能不能晚点给钱|这单就差一个号 气死|求解释|时机未到|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|给我删了|红字冲掉|冒想好|买肉的老太太说的|解约解约|赖子寄钱来正写|财务说不行|说相声的段子里的|游客落下的纸条|胆拖也行|拖码写上|拖几个尾数|买波色|买尾数|头数也来|买五行|五中三也行|正特也要|平特也要|买大小|买单双|慢|试|去了吧|范本|搞错|记错|算错|早上买|剁手了|看天气|看老公意思|大约|平分|均分|对半分|平摊|一起分|四个人凑的平分|号开奖|喝多了|么|香刚|没问题吗|昨晚的 转了吗|两人|各人|老公一人|吹个牛|我爸骂我|梦都是反的|没灵感|轮空|下把再来|以后别找我|有搞头没|万一下雨|要是加班|包黑单|包紫单|心疼钱|听人劝吃饱饭|手痒打出来|手痒|手机不在我身边|要买会找你的|五毛钱都没了|玩不动了|弹药没了|断粮了|今晚缺席|今晚请假|没意思|没劲|不想动钱|不想再输|不想输了|输怕了|输麻了|回本就不玩|血亏|头脑发热|转载|转的|候补|钱没到账|卡冻结了|余额不够|付不了|数额写错|一条就够|老婆查手机|我爱人查手机|查我手机|查岗了|被抓到了|露馅了|打断我的腿|家里知道了要骂|我妈住院了|肠子都悔青了|再望望|料还没到|输清光|输到贴地|行得通不|我妈平时|我姐那几年总|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|月光了|周转不开|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|老婆没收了我的钱|来晚了 开会耽误了|刚好关门了 开会耽误了|又晚了 睡过头了|关门了 路上太堵|统统挪走|给我注销了|给我踢出去|帮我抬走|你拿走|休想我买|门都没有|没门|没门儿|不奉陪|不掺和|算卵了|这期休息|凉了|凉凉|告辞|跑路了|闪了|我闪|心凉了|死心了|没心机|懒得弄|懒得理|耍你的|不可|白费劲|白忙活|没影的事|刚才 的去了|工资要省着点|给我捡出来|拿出去|你剪了|钱转你了 昨天的|拜托母汤搏啦|别算我了|今晚母汤落单喇|别搞啊|麻烦母汤登記喇|别記|没米落锅喇|你烧钱吗|哈哈做梦吧呀|烧钱嘛|你中条毛|咁邊會中|边会中啊|咁邊會中啦|你邊會中|改天再聊|今期罷就呀|試下部电話|試下部电話啦|不该中不中|今天扯犊子|别来赛|老板说起耍的呗|别来赛了|侬说起耍的|寫錯脱了哈|他们追|电视話实中 騙人的|邻居头先发|朋友喊|佢刚才发|细佬问我|师傅介绍的|我老豆写的|佢老公想买的|我老婆推荐的|我哥推荐的|她想买的|他介绍的|老板介绍的|又错过了|答应我晚点付|我不听他的|我懒得理他|我装没听见|我左耳进右耳出|我不信这个邪|我管住手了|我一口回绝了|不知道怎么办好|我也来点|我妈也要买|挨着的都来点|天天都打这些|每天都买到月底|期期落这个|包月|先打一个礼拜|加点码|不要写我名字|算老王的账|就只有一单|写我妈|写我爸的|写我弟|写我妹妹|写我侄子|记我弟名下|毙|毙了|杠了|打回去了|差点就给你报|红包退你了|写 就可以了|截了|少买点|买少点|买多点|买多一点|大那个|没中|以内|起|差不多|大的行了|昨晚 没中|昨天 没中|逢|大于 的|一旧水|嚿水|嚿|吊|带|含|所有带|刚手抖|刚才手抖|你还没写吧|还没写吧|该不会漏了吧|皮一下很开心|等薪水到账|教我妈打字|我妈在学发微信|一时头热|写他名下|算她名下'
