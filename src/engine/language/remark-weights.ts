// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` L|等P老L今K买H帮J就H在H跟H中P再J忘T要Q撤R一K假T你N痴W替E退Q天G出I疯T写J代D小J祝E改P换O如R前P来I取S块D弊V删R教T漏T他K待U已R只P给J能P照H骗U原U落G点S未T趁C同K哪S顶R肥G搏D让Q有O把S真R太Q练W测U期B希E请K蚊CgF牛D那K食I整H样V热G转O昨N去O除R大K白R单J试P确G笑R玩G书U拉U减S刚K幫G当P超R三S呢Q少O暂P司T群N脑T钱L过O想N又P外K安D到K讲Q必F也I谁O串VaF怎P哈L忙I每I踩C容S呃R做Q菜J停P追D死Q成H衰G孩J后N神O怕O香O旧P注F搁S路J接I哦E放P哇E得P扣D零J头L鱼F误Q猪S鸡G亏R若T梦O吓R傻Q坐I边O卖R吹S知F行J登F系Q油G格Q冤F分F心O作P半Q回K纯U贵T特G占T合K推S选U马I划Q账J啦D妖SsQ都K听N主H迟O麻L结J女L然E扯T沾F抖V嘿G条I拍I懒Q备P便T啊F手N剩I火K拜K速D喇F咋Q剔U腰G噚T和I限S木F留O晓D兄K杂T交K美E休S糟T纸U抢G字K强F年J见S搞K补InR咁L气P硬E饭H资T邻N身G仅T机F突V辛K牙H举T按K哗G清O实H抹R截K陪H至Q庙P困H电J纠P倘S海F东F累I车O她L赶K奖G兑P费N犀Q下L慢P很G干G才H图I通H雨I贼G肖G多N总L万P为S全L闲I悔U講T工P嗓H冲H赢O祖E佛I仔G对K雪G毋N打L撕S现L畀E相H懂F二Q呀F元J灯H候U输O找Q妥F运P调Q弃T值R歇O粘R借K榴H苦G省P保N越K绿G喝P红J扫H健G收N信L戴G求N鬼R肯GpN比I赵G抵J传Q绝K晚N饿J缓P凌I利G重N梭F哼S罢S银I凉S龙H巴H客L土G跑J像P挑R终I睇K示R冰I爬H虾H毛G净Q烦I爱H广P脚G最L珍G赌J地K或S凭I您J更S春H晕I戏H物G被O完J申R号O拿K吉H站H吗S缩S啥P料Q尚S满O口P走K耍J文K喜G闭G共I嘻I关O步E米G类R婚H摸F砍O订H明L灵Q劳J仲O譬S衣H贞H服H稍L方I菩I依L决I快L咨R堵P劲G报K情FoJ哎P答Q刹S瞓I定K黐R散Q博H守J商I遛G紧J价R意P许F非K挂P唉Q嘎H嘴P忍P戆R莲H睡Q预P汤G抓J命H汗H晨H撳Q款Q左U话J涂S背G流O
aO|sQ|rFaJkNiH
bK|yHoL|sIdI
dM|错PaHeR|yH
eM|aGlSrK|oHyIbI错PsL
gM|oI|nGdJoJiKsJgI
hM|xG|oGyGuGbH
iM||hHsIkH
kJ| K
lM||sHeKnHrHoHaK
mM|oG|iI
nO|iHoRdQ|gIhO错PdQaO
oQ|dJoJrS OkJ|tRiNuGyQ
pQ|aS S|sQaH
qF
rM|nI|eHbJsHoJ
sM|sR IiK|错QdP
tO| S|xG
uN|cG J|hH
vG
xM| G
yN|eIoH|sHdHuIyK
㗎R| Q咋P
㩒T
一M|单E起F回D期R人V下L天H半Q把G搏E会O遍P次J份O杯E手G身E班U路G条P圈H斤G年G注P放S缓R群S样N直K句R张R家I辈G整G改P夜H定K|先U就Q了P再R等R别Q我O去S说R儿C没P算J的L昨U钱O不N买L结F起G行Q吃F住T吗H掉T押T想Q午F分R重R一K帮Q过J要N牌H开J份O个J真Q在L发O事G报G饭G数K漏I下N撤S它G单O转J来K睡J定J也G手J眼F能N老K又J好N零R清H写L删S找K张K嘛H停K完I早J注Q玩J
万M|一P|呢F就R买R下R
丈M|母I|娘I
三L|注E舅T缺E单F家U天J|买U了I
上M| J班F个T好C限X数W面R次N回R去R陈S周S吧E期N吗S的Q半G有Q抄R堵G别G么S就I这J报Q转H话R我I都G那R学F嘛N说O吃F没N线H车P礼S再P全H来L家Q课G|的P买S单S打U写R差D重V上I是Q月P定U次H谢F嘅S复U老J呢G抵G有Q多J条S这L气F拜S忘S心F得H张S先J到P堵S扣G真I来O事F记Q下N完G算K路R饭F赢L转K输J它F回I太P行J水H还J学H听F头H跟O报P点K什F都J啊O啦K收P才P钱L你L别O退P又G错I公T车N后F忙G厕H嗰R剩I少J请G发K
下O|期Y了T班C先X面D次Q不U单J注S账E雨K过R数F回P雪F的P转F昨U要S棋G别S楼F你N写S打S是G厨G嘅S发Q行S运H价S單S说S去H就P车R课G买S给J赔S㗎P|再R吧T先R定S不P转H没O期Q雨G单I子H别O一J写O号H这Q那Q发J算Q的N月P重S给K还N小E是P想S你N谢F面G停G住S条Q啦P才R去I㗎R退S快I下K点I在S上O路H气I到O查S水G都H理R赶H吃Q前R菜I讲Q带J撤S额S确R漏G买N
不O|买Y要R对U是S写U错A跟V下T得S中G来U算S玩S消X会F改C准S多F怕C抵W说D一U收P作S啱V该J撤A管C同V用K变C碰V见F赌U理D O回I整S上P系R听E够P住I停C差C干U退E给R取C及P凑V接T识E参U想N耍V完D好N打P让P必T掉D定Q聊E落Q清N了O稳T进V热F报S服H赖F急I放H返G讲E容G欠G起O确P搞U搏U划Q成Q太P宜T踏S反F覆F后G关Q做Q肯O等G睡H贪I入S使L到K沾T制T重F買R吉Q动K通H还H催I犹G散G拖E足P换J顺P妥S|买Q要R就I了O看E下R这P字E话F问D数T给Q算T多I个O人G错G回F咯X啦P今S笑D又F呢R录W是I撤S报T住R忘E定R它C以T悔B吧I喝F晒E上J再I漏E消H说H喇P收S思L取S复E帮P改H晚I昨F去P价E着J酒F先P登V快G位D好P开J少J入S能G直G家J急G来K记P找H息F呀O扰D押V管R天K睡J大J早F落P啊N赶E气H雨G自I认G咁K走E到J点P易F交R紧F明J夜G全T压U照G戒G钱L也Q账Q嘞U劲Q怕G㗎P试F熬G花F超Q用I班J注Q小G同O整Q地H还P微I财G续G事L没O见G干G弃I己I命G网G怪I热Q食J做J继G烟H音H实Q边R过N怎K單I脸G倒J两R打N外G罢R婆J条Q吗K信K催F赌J慢J娃G运G担H哭G板O年H黑G新N在K偷H茶J洗G告F楚Q带H送J床H样L豫G咧R手K车O吵I诉F误G乐H梦F封H拿R敢S嫌J中J别L查R划Q正I本Q刚H他N辣H瞓G闹Q眼F听K
与G
丑E| H
专I||的I
且S
世E
业E| H
东M||了P我Q
丢M|了I人F
两M|组D注D单H个P次P张H份T|再T起J打G了J单G去I要R人G买I都I这R时G同H来F吧Q分S
个M|最V要U样V吗T L电E能U价R就T位T开E点Q的S一F图G零P女F先Q怎S至R大I好P字H中T心F别R都J菜H意S也F是Q来P敢T啥S死H红G肥R钟I比Q号O人L数Q你S赔S算S摊I换R作Q屁T彩P月N懒H错S叉R饭G划R凉I个Q多R梦F收H|等T再R好Q写R掉U么U算T要Q下Q吧R你O出S不O头J意R去Q对S天P多Q哦S子P得P方Q是P没J记Q情E还I人I定Q上I来P觉F梦F买K超S问S输F呢Q押U利H式S仔P费G废R话K录S彩G㗎R手Q整S行N别K家H选S及Q报K饭I见P了L该I让T赶O怎T笑Q牌I大O搬H吗K合G认P
中K|就E咗U奖J不P一H没R我H硬G吗P都H也Q|少U你I这Q我H抵E写S单T了J中Q收E好I次H多P没P下R气G请I打Q的K都I算I才S赔R看R有R别J扣G老G分G玩H㗎S回H喝I包I大I吃L去I再O呢I谢G倒F喇G喔G还K客I开I里I哈G婆H张Q退I戒H屁S群H彩S吗O信R掉I那Q手I先I着I叫G心I呀O
串Q|了T|了P
为M|准T你S|这H
主M|意S播P任F|了S买O不R我G单S的O
举P|例T|子S例S
久C|没G了G等G|了H中H
么M|买T写S算U大S晚E意S都Q看S么E赔S下T热H多O报T好H还I个R|说T要H么F吗J没H法Q是H得Q还J行O话G
义I
之M|前N|我T过R那Q
乌F
乎M||了S
乐J|子G
乖F
乜T|用R意Q|思R
九H
也M|不R来R买P给F在E打E许S一R都R认I照S|了E买H要U样V不S我H玩G份S你G个J点Q着F多H下I试G
习M|惯D|了G
乡K|下G G|了R买P
书H|上P|的I
买N|了S过Z点B O个B咗R呀W的J不P啦S啊S码B它F住V哈V呢S吗R房D哦U喇S这L我Q着E错H少G喔T车E餸I定E嘛S没P咯Q先Q买F好P上H太I股F什L包H|吗U中S点F真P输T没P嘛V单F死R钱R算T赚V慕R疯S去I胆T行R说S羡R看R紧S我O你P好N玩G给R癫S犀T份T线R听O票G再U痴Q嘅Q心H气R是Q定T有R利R注G了O悔G赢S开I成U几G鞋F害R一L动T事S吓R咩U水G划R惨Q问K得J怕T车E现S瞓P后I回K掉P厉T干R傻S转P晒O翻S餸H人Q果I啲Q新J够I货G发K
乱T|打U跳V发Q按Q点R写Q G揿S|的Q
了L|再T N吧P好G就I个H撤W半I你H才Q啊F新G哈K刚F退R取U没N我J下G回G开E写K大H乱R来I点J老J水G条E要I去G车T的P了Q在G只H发P喊F请K呢G十G头H也H真G还I删P赶H封G张G几Q昨I嘛P算K沒G咯G字G上I收O打J件F找G给I腰H帮I钱N气G心I三I这N睡H|别T要T不O重S再S是S着H上G单P没P家G哈E掉R天J一J等Q撤S信G退R点H年E车G班E谢Q算O了O包I晚I中J果E事H来K停Q奖H昨U删V麻F吃J吧J板J输S敢R好K号R先L子K接H手L写N走E账G客G啦I月E字I午F里F喝I打N真P以E兴H几I话K锅G心J哭F想I样I工F茶I今Q存D赢R次P可F又H服I减T看J早R我O疯P酒J喇G留H声I犀R衣I洗H空H觉H认I肉F划R码L羡S冲S安H身H搏G猫H胆P花F聊F疼I给N交G楼I用J房F鞋I啥R两I慕R利R呀H菜H醒H鱼H补P照H厉Q休F差H痴P饭K开P免R霉H孩J记K料H圈H才J直H便G请Q完P斤H错P意J押S风H烟I害Q整Q哥I喜H遍O苦I张Q餐H情J堵T进Q废R步R够H队I结H赚Q跑G时I跟J财G定O床H
争M|气H
事K| J的H啦U就H喇T说F干I打H要I落R搞S也P|了Q单G买O不Q心G输G饭G中R
二J|个R选R|一T了P
于F||了H
亏M|了D不R
云G
些M| K人S
交M|电F N咗G|买T费K啊G不K去S喔F啦H你L費E
亮H| F
亲J| K|们T了P我P
人M|买S家T都S一T J生E哋V下U打R多E落T吗C押U跟T发Q挤G还P品E退T写P这R问O抢R老I在J讲J呢G好H人R|了P我K好G再U没Q是R买O单O张S气G牌F看R听Q着O点F追T落T打O他Q嘅R改T押S的O回P注Q分S作S骗T价R钱K多I说J谢R意Q羡S消S么Q慕S不L敢T客G第J退R系R吗L掉R自F你N
什M||不S思S意S呢G
仁E
仅T|供R
今K|天K日I年F晚L个R|不R单E了P的H别S个H中F再H买K点J运F起U都Q这I停V写K早G没P帮I玩R睡G算T赌T钱Q必F老H它G忙G人O是J会F奖J月R冷F看P高G手Q客Q出O饭H翻F气K免S只H天Q大J旺H咗H加I家J跟R啦P肉I日J菜H该G开P才R成G上P要L过O呀P追I错K财L吧R店G休R喝I门H样I歇R走H戒S好N喔P生L电G赢Q他H战T
介M|意D R|嘅W来H
从M|前S本S|扣F回J上R账F没H子Q
仔J| A细F撳T|点H买S了Q到G我Q
他L|要H日T又T那T写P自S问R K了H报G有F收I在H发O喝S刚R补H打O咧H没N回P|了S再U呀D买Q这U咗Q的P婆T先T无F喔G数F就T说Q才T话Q不P生G问R没Q你K我N饭G输I天S发O笑R喇G食F押R报Q未H改S死Q头Q牌G都J中Q跟Q样Q啦H要L真O么R行G己P住H矣G慕R羡S收L认S注H球G意N班H買Q梦H等Q
付H|宝G G过D了I不S|写T了J算S的P你H少G
代G|我H|买J
令T
以M|下E后P前O上I不S为T这R|买V吗R为S准S的S不R个F了I都H老Q写H再R别P打N着S一J
们M| F群H买T|不S买J追U个H跟Q
仲I|有E未Q|好P呀H写H我I买G紧T呢G帮I
件N||服H了K
价Q| Q了J钱O又H不P|错S别R了I
任L| I
份O| N就R子H|包F谢R
企K| G
伍H
伐S
休J|了G E息K
众S|号R
伙M|人R|了S不Q
会M|买W不X再T开T转F计G给J议H下H太T发I改R员H用I叫H这Q赖H|了H不R会T的H吗S钱D买Q账G得Q我O字H去F说R消E错S看H别Q转I吧J呢R悔G奖H雨H定P微I
伞E| G
伟E
传O|来U错S|的Q
伤E|了H
伯J| B|买S了R
估R|我R|钱Q
位M|换H N泊I|成H了J我Q好H
低M|保G|该I
住M| Q别Q啊R没P哈S手T帮H|该G漏F住Q先I我P哦R同S
佑D| F我G
体H|好H G
余J|额H的Q|写S
佛I|系H
作P|废S数R业G罢R准S剧R|了K
你L|看T K那F了H好B钱D说P帮R信T觉V不G写O家I这J转G先R忙D确T多E吃H话U收S等R发I懂D睇T的K真F算I敢T记R准S慢I个L在I参Q一I估Q定R给P也G老J留I带G有Q玩N意S就J放G做R点P同R喇K瞧S答S呢R太G回J是J人I接S核Q赔G替S睡G聊I|买R饭D好H写O不K没K定U算Q这O过O钱I样P个O真G啦R他S一K落R里J大I收P就P出Q㗎R接T主U报T完F错H还I字E心H快G慢H哦Q给N对J财H选R了L下L单P息G梦U着J酒I睡G别N道I天K班G喜H都I死H经S喔J忘I信K先P啊O觉T点L呢O呀O那K几P喝I才P茶L拿I气J生H以R小G包H未H已P哪I种R菜G急J人I送I友G打N当N烟I睇R么N记P子N合Q鬼P参R谱E休G音H多N嘅R咩R又I夜H楚P查Q懂I体I年H为Q决P跟R时I便S门H吃J实G忙J修H次J价R最H盘S帮N像H雨I款H娃H本I
佢M|啦R哋S|了V个H死U的R嚟U我R买P发T嘅S不P
佩M|服G
佬O|别G|了V的R呀G买O你R咗P未H
佳G
使O|帮U同W咁E下U买U写T E落S不S|我P单S买S住S落R
例S|子X
供M||考Q
依M||别Q钱Q
侬M|好C别S|写H买R
便J|帮G宜P发R说S玩H打R问S|就Q个J写Q
俊E
保K|佑D底Y留S|叔S买S大R一G
信M| P号H吗R心S不O转H用K㗎R我J|得Q先V你H不J回G记G差H一K上F鬼R写L成V
修I| H好G改U|没G
俺M|家C不R来G也F|不S来H了P说R写S上G
俾M|钱C我S咗E|嘅U钱G哈H喇H先R呀I
個M| D
倍U| V儿F
倒M|霉F垃E吧Q了P|圾E
倘S|若R
候M|一H|知T下H
借H|到U钱F|钱R还G的F到S
值M|班F不R|买S值R
倾M| F
假M|使V了E如R设T期D单T|买T就T了G打S下R写S个J这P
做L|饭D嘢H个T的G O不T梦Q人F乜S了J|啊T了I都F好H一H子Q的K记R
停P| S一U水D手U不C过F车G了N电I买T停R|来G别R停P下H买G期S发F家G的G了L好H都H
健C|身H
偷G|发G买P偷J|了R买P
傅M| G别F说S话R|未I我J死Q写H中S单G
催D|我K H你H|了I
傻M|子S K嘅S仔R佬R哋G傻G|买U信S先S咩T才R呢R哋G㗎R
像M|这U换I|了Q样R写R成J个S对S
儿J|再R考I N|了P写R没R再P我O得I考I说I单S别R这R要Q钱I下P乱R
元I
兄J|弟J|别J
充L|电F个I|电G的T
先O|别Y不Z停Y问X放W看W等W写G Q算X留T空V欠F发H跟U买I这G讲W忙D下G来E玩S把I帮K吃F搁T上F赊E给K报K压S收H生H垫F占T去J信S存O睡K告S缓Q谢H开H好S试R啊N|了F要W算T下Q上G不Q看R价U定S的H动T等Q样E说I单J落T着O没T记P急S个J清T先H写N楚R好P起T慌S想S听S再K放R报P输D一N认T诉S去L少Q些H进H这J咗K里P买O多J吧J对R消R忙R笔R管S给K为F讲R玩Q聊H停P期R吃R试S么K登Q
光M|了Q|不U买R
免R|了X写W F啦V落S买S接R下Q|住R注Q了R啊R免Q啦O数R哦S喔R
兑S|了P奖P
兔F
兜P|比R|净R干R脸R
入M|数Q咗I|数G你F的T
全M|村R家H是G网U靠G部K|的G等S不R打S这F掉T单H重S都O
公I|司J交I不P众Q上R的H说K打P|买P要Q呀J号Q我K同R别Q写P定S报R个K他R得I
兰E
共G
关K|照G机H了S|事Q了N
兴M| F
其K|实X他F中T|了G要U不R一T个T啦Q
具I
养H|了G咗F
内J|存E
再O|定Z说T看Z下T写Q想V帮H决T不E买Q也U议U来I落S确S谈V等T见D转E打I核S算O去H加H追G要H考T讲Q报Q琢S玩R选T告Q覆T没H通S补H谂S挑S倾K商S发O幫H聊K|了F定V吧U个G就H下P你Q哈R认T我L遍T对T看Q这O两F吃G想P多J喇Q诉R等S别I知S喔T的I虑S伐R组G喝H说S磨S量S注K些F中J老H问T急S谢H那I落H婆I号T该I也G回K选S饭I今R
冒M|了E险U G好I|没I
写N|了W P的R吧B过U上I不T低B法X漏E完G单H给V重T错L好J到Q没U我J字F啊S个J咗R之T哈Q喇S行S少F先R反S嘅S着O等R下H清I吗O咯S返H点S得J哪S今H|没V了Q算T下H写P字F这H单H吗Q重T得Q不P哦G玩U该F家W说Q你N的P有P样Q回G改T哈J对N楚K来P买R半T未S我N图F啲G信J份S心G次R注K号S㗎S喇R发K那O封G些H人Q告H钱L条H还Q好O什Q完I手H啥P中H前Q懂S着P等P名J么Q细H掉O期Q
军E
农F
冤I|家H|不I
冬F
冰E| G
冲M|动U凉F冲G个I|先G了O凉I
决S|赛H不R定N|了F
况T| R
冷H| F静X得G不G了K|下S
冻H| G结T亲H
净M|系S
准M|了D信S O买T话R时F老R|个T先S买S不Q了K
凉I|先G
凌I|晨I
减Q|肥C点T一S半S|点S个S
凑M|的E够S个F不R齐Q|齐U了Q再Q写S人R
几N|号G多S块T天O点L折T倍Q百O|再R了I啊H要U呀F好Q的N行S先R吗S中H该H写P玩H
凭M||觉G
凯E
出L|去R门I面F来O街F嚟V O院H差K入S吗S|买R再S啊H啦H个S没H号G哈G不P吗S看Q落R食G单Q给R呀I坐H
分K|开G P你G析T|不T没U写J
切M|别P记R|错G写H别R
划Q|掉V了W算T不R|吧S买R来R
刘M|哥J|了R咗Q要H的S買Q
刚I|从E刚P到G醒F那S睡G出F下K回I看I上I学G|完K了P的Q过Q写R车E到J我Q就U算T班I来K一J工G家E不P买Q好K信G都R咗I吧Q电I人S报O条P地I忙H那N单K
初P|号F步T|不I
删Q| W掉O了N一R我F|个R别Q片G吧R好F
利G| R息F
别O|写U帮Z漏A忘B记W入Z不A替X家W住Y算V笑B买S下R报W接V管V同U录U理U再S交X嫌F登V给Q重U收T整T幫X等E忙W客F信T个W落P介E押W走E S动Q催H了W搏V当O听S太F见G送E睡G阻F激G熬H拖D喝F闹E乱E关F少D把F担I问H压T人N冻G处R劝F封E慌K赶F跑G停E真T饿G怪J打P怕F看K告G迟F嘈G碰S开G給T吵H寄I错J改F捱H取G说F犹H声G磨E嬲G出L骂I|错A漏A了J单S住T入W就C上R的O得E落S气E打T忘C太B我N数T少F进U报V买O注S不I佢E啊K交U夜G弃D记P咧T到G人G录U押V意G心F手H真O这O整S去Q你J算T是H飞S笑D开E咯Q亲G门F都F说I掉F一I张G嘞R錯A个O给H机J好H消E登Q账R怪H丢F盘E路F混G接Q班H回J多J过I里G先P差E撤E它S诉H改G睡H见F会G他O饭H头I搞R重S看J哥G哈L搏T话J慢G烟H咗J豫G家H酒J庄R累I为G电I输H图H凉F玩J当F吃J有J雨G用S定R走H穷G两R事J字J们F发O在P着J再K也J点I赛T经R
刮M|风F
到K|家E了J半G没I回H J明T傻D的Q死F喊G未F头E手Q吗F你J不G发S依G点G燶Q再S吐H说H|再Z吗E夜G期V别T家P天S都F软F先R才Q未I候U钱G的R单Q不O定T话F写N还S啦I要Q复H机T谢H人G算P着R声K到J收R头F得G烦G是P打Q认R个L送S心H确R真H里R下J去P在J上K了N好J对H大H手P电P晚Q
制Q||了T
刷H
刹T|车R
刺E
刻F
前O|天R晚P老R的P我T提S先R日S任F|买S是V打U吗S我R下V张R个I上G写N过P要P那N出G开H忘R清H条R后O
剔V
剧G
剩I|的H多I|的G少I
剪M|头G|发G
力E|气H
劝Q||买I
办M| Q法I
功K
加I|的E油L你F上H倍S班J点R喇I了J急G这H|单I的J加P注G再S一P买R不P点S喇H谢J
务I
动M| N|单P
劲H|啊G
劳K
势M| R
勇M|士F
勾R|掉Q销T|了S
包L| H空S子G烟I|波V买R子G你J单Q
化D
匙E
区H
医J|院E
十G||了G
千M|万E
午K| F好G睡G|了S
半M|夜C R天F场F仙S就U年G截S个J|没Q
华E
单N|都D先T你Q撤T退U啦H位G还S子P写F别P中R怎R已T重S取P来G啊S有R车G免R没Q身G的J L哈P输T等T买G吧R了N看H嚟S谁R好H|了Q要S钱T别Q没P我I错T掉T先S么U买T消R那U这H看H天I吗P算J问R等P的L还S过J废S接R今F是J到L吧P价R帮S停I翻S昨Q㗎S在Q有S
卖K|鱼O P|佬Q才S钱H
南F
博F|一H
占T|个R
卡K|点E数G死H得F|发Q复T
卦Q
卷E
卸H
厂M|里G
历M|史U了T
厉J|害L
压P|着T S岁I|了K钱I
原P|本S|买T
厨H
去J|掉W年T了I接E看D的S旅G你J睇F行H别U拿H哪G钓H忙H吃Q睡H就J打I跳I|玩A你H啦F写S买S发F啊E别R先F呀E行G鱼H一P哈I下P等T再R的Q家Q头G人G喇F海G山H喔G了L游I问Q去G街J儿H我O
参U|考X加Q
又H|来C涨F加E是D发U堵E起H被F要G不Q打H迟H买J|价E钱F不R中I了L送F敢Q咗H上R
叉Q| T
及M|么V没U就T嘛S吗P|话T别R
友L|问U E别H来F昨T劝S嘅S买J|了O的Q不R天N他P来P问S买K咗R点F单J下P截S份Q好J给Q手S
双M|份U
反Q|了T悔P胜G|了Q不Q写G
发M|错Z财D的P我F过T给Q出Q癫S来R个F烧J重S俾T送R票D话S着S梦Q单H大I岔T达J一P工K神P晚F福H红K群I型H图H|的V这U了O遍U先S次R单I来J是J玩T错R句U一O算Q子T不O看N两S么R才S人P回Q样S当S撤Q发L早S包K老Q经P图I对Q见I资L钱H出I去K什S说I定O没O今H
叔I| B昨Q买R|了R
取N|消P|了I吧S的J会E
受M| E
变M|卦X L
口M|气G水G了Q一S嗨S罩G袋P|说P又G
句O| R
另M|外H一R|个R的T再H
只L|是Z要R狗E算T猫H死F求H系R看S买K能I|一W面W这D的R前T问S第T啦F半R下Q不K个P呀G两T了P聊S单H试R
叫M|人U我J大S你Q|买P信T你H的I问S家Q人Q没Q别O了I就I不P打K買Q
可K|不Q能P|吗P买P了L改S我H要R这T等T换S以Q不O的J就T欠T下O
台K|风G词V|了I
叶E||了G
号K|啊F不H开R考I差I了L还S的R O|得F要V对T发S写S下I等R试I啦G喇H定S再S学H改R别R成G啊H反S重O不N
司H|的S没H|了S买U人Q
叻G
吃G|了H过D K撑H肉H饭O啥G土R点F辣G不O得R药I|没G吗I有I呢G嘛G不O写Q一I
各M|一Q位K|份T一S
合K|适V同F买J|人U合U就Q少G多G计T跑S
吉G| G
同M|一V你W时D意P F我K行U学N|要H买J单Q先S份S讲H打I倾T都R喔S笑S入I啦J说P中R报I了N想H才T死R住R话R老I玩N问R算Q交Q
名I| D额T|别H
后O|天T面P再P生I|要T了O不O买P的P写Q准S打R来K发Q定S天F
吐H
吓O|人P|的S
吖F| F
吗P| P这S|就Q了J我O个S
吧O|不Q|哈E要S不L
听N|听X我R R日J就S人Q一S不K到J讲R话K错R|先R不Q嘅S了I算S说O知T吗J话H中F一H好Q没G点G清J下O讲O发H
吵G|死E了E J|了J买S
吹Q| W水V的T风F
呀M| L你V|错R
呃U|人U你U下Q钱R鬼R|你S啦R㗎Q
告N|诉N|你U我J写P不P老G
呒S
呗M| N
员K||我R
呢M| K注U啲F张Q个R几G|先S日S再R别S手G上I是U真S下Q未R过S买S㗎R了J写P定S
周O|叔T买S的T|再S是R单R
味B| H
呵F| F
呷F
呼C
命I| I|不U叫S买R
咁I|多I先E买T嘈E贵R就F傻S写S今G夜H啦G冻H|喇H买T钱R呀J先G㗎Q你U人G抢F晚G得R我S哈H返I
咋O| T个T
和M| J咗E|都Q起K份R重S一P时H
咗O| S数F佢W钱H好G卡G喇Q先S我I你G嘅Q再S啦P成F租H汤G|不S我I未G了U啊H先T买U啦H喔G数G下F张S别R死Q再S钱K你N笑R
咧N| T困F|喔G
咨S|询S
咩S| Q你S呀S
咬I
咯O||不S
咱F
品I
哇F
哈M|哈J L子Q|哈F买S我S你R钱S
哋Q|嘅Q
哎M|别S|错S了P我S发S啊T
哑I
哗G
哟G
哥J| H也R别U的G要K都R来F|了Q买O别T去G咗N我L不I来Q一K都H
哦M
哪O|个V天Q G|就U好O的N发T打R写R钱R了O定R我O
哭E| F了I|了S
哼S
唉M| I|错R了P
唞M|一S|期S
唬T||的T
唱M| T歌H|了F
商Q|量R|了G再T下Q
啊M
問V|我S
啥M|意T时H|思S候H
啦M| L|不R
啰H|嗦H
啱M|啱G不S S|啱S了H下I
啲M|先W钱R|买R了Q
喂M| F|不E未E啊Q错H你S
善H
喇M
喊M|你T我K|写P别S饭H
喎U| T
喔M
喜G|欢G L气I庆H事G
喝G|酒F了E F口F一H多O水I|的U了O水G杯G发S茶H就H点J不P呢G
喷E
嗓G|子H|了I哑I
嗦G
嗰Q|张U|不G雨H
嘅Q|单T啊S N呀T啦S喇R|不R
嘈A| F
嘎M|嘎H
嘛N| N
嘞L
嘢L|加J K|喇I
嘴M|里G
嘻J
嘿F| H嘿H
噉M|讲U E|下Q
噚T|晚R
噢M| F
器M||了G
嚟J|做T㗎K|乜S呀R
四M| E
囝E
回L|家B个C再V P老G一F来L去P事V图G下I头N消G话O本H在J吧Q的P|再V别S定T下H家H单Q转F吧S啦F行I这P钱H当R话I打R买O饭H我L了K没K吗I一L点I先P说P里I
园H
困I| F死H
国H|足F|号J
图K|发H片G给J看G|我G的H乐G啥U看H着S来H
圆F| G
圈M| E
土O|地H|公H
在J|家F吗B I来V打R忙F想S还R开I不K我R吃G的H别O考T没O跳I|买Q不P班G的P下P吗I在H场G定V过S别R么T呢H起S一G会I再R口G行S帮G空G门H地K还S结T赶R老I我N账P偷H院I
地J|里G方P J铁J主I上R公H|来K不O写Q
场M|的S|买T
坏H|了E
坐F| F
坑M| Q
坚M|持G|不T
型G
垫E|着H
埋K
城E
堂L
堆M|人R
堵I|的S|了H的S
填O|的S
墨F
壁M|他G群S|姐S
士L| G
壮F
声I| L点H张G音J|不Q
壳M|子S|的S
处M|理T|了U
备P|注F用U份T忘U选U下R|的Q是G
复O|了U K制Q盘T你S|了R别Q
外H|卖H面L G再H婆H|了I到H大G打H呢I下H一G
多L|少R个D人P打T K余V一H谢I年F钱Q说H写O发T买H转G下R是R客S咗Q了L啊F注G给I点S多H想Q亏F|一R买R你I不J再P都Q要Q退H好Q转G先R等P打R减U当H适Q了O合P点P写P谢G用I想Q注P零R掉Q水I能S晒H个P思F照I小G还P样R子I家H次J意H
夜I| E都I宵G|了Q得H返I不K你H
够K|位E就R钱P了I|写S买T牌F啦G我G算R
大K|姨W K佬I家O雨H概S前U舅S师Q神V字H财G老G吉G学H忙H点G叔P吗U气H早G的J|买S一H打S这S头G下Q啦H是U喇F还T呀H帮G看Q记J出H子K样P押T没P过I财I不L喔I就O
天K|买T没J的P天I P不P了F再O打R第F回F见E喝G早E补F吧U上J别U头H買T理H去I来I漏R放I换F说H意G写O最P加J出I忘O转I约F欠H听F降H已R结H就P好J也H要J给J|了K下R家E你J去G今G得I吃F的O多H没K空F打Q点J写P单O雨G睡G假G钱I转I再Q班H天L地G忙F老G大J谢F么H注T酒H死I事I这O牌F啊G饭I还H水G才S一K什G赔S样I球F个K几G生J来L吧O喝I中K出J买N疼G热H茶H澳F看O啥G报I试F路F要N手I错J号P工I账I该G张P我K拿H听G菜D鱼H儿H起P查O给O押Q呀J预G两H整S金H掉H赶G到N先J喜I重I对J眼H学H赌Q资F发N太I见H会I
太M|阳E D吵G多P确R|写R我J定R点R一S好H晒G错R
夫J||了R
失M|眠F败O
头L|一E买W发B像F再P疼I了K先O给G下S大H晕I押T还I紧O買S不P|次D买H了K钱H回J的R换H单I算T这Q下K你K成I起G数G写P在H来K没P跟H发P里G呀J得H俾I
夸M|张U你F
夺M|冠F
奇M|迹G
奖M|金I的N没H|买U了G就T单T写S我H再R的Q说Q打Q着I都H睡I这Q账G收I
套I
女H|士E儿L婿P H|的I玩V
奴G
奶K|茶D粉K|钱J
她K|买I们T不S|了S要G不S买R
好J|了H久D运D像R热D几D再R嘢F不S别U消F夸U呢R看I笑S吃F大Q在S曳G多N些S得G的L没P吗I喇J叻H玩G累G梦H冷G比T耐I抵G返H好Q买Q攰H老I困G兆I奇S听G吧H先S点K|再S你P息E人O板F笑V不K声E落U我L错R给H下P打I胆T未G气H要J年G才H晚G来K中J记G这P别O算J哈J到R睡I口G见I呀P头H闹H等Q撤R就I刚H图G手Q住Q想R一P是R谢G都P样R今H行I咗P对S跟P意H还I了N事P
如N|果T V不S下G这Q何R|买T打U就P天R钱T样R你G下T没P了K个I多R定S写P一J再R班T有J封R老Q
妆G
妇M||了P我J
妈L| F的G要H买H呀H说J|不R一P了O你Q我L来Q给Q天P
妖S
妥M|了G
妹J| B儿G也R|买P
姐J| D说S夫J|了S买Q咗N天R记G
姑D|娘H G
姨K| B|买U了O
娃I| F了G|的S不J考I好I得I
娘L| J不S|了R我G个H的I
娶G
婆M|不R的H了E要J话R先P发P没P就G回F|不R再S买J这I算T撤T回R日G收Q报Q等Q了L要N多H说I啊J班H手P个K喔H到J才R知G退Q哈I啦I看G她N批Q得O别O写K下P取R
婚G|了G J
婶F| D|了O
婷G
婿P||买P了Q
媳M||了O让S我J
嫁F
嫂J| A|好G
嫌I|弃F少H|哈H
嫑T
嬲G
子K|好E乱Q先U来F多H的N也S放I去G呢H在H收G考J真G换J说K帮G|买R别P我J多G完F上J不N这Q先R你K就R单R等P气J撤T回H当R死H吃G让Q大G消R考H会G写L头R思R也H吗J有O
孔H
字K|慢E K别I都H丑J写L|得G点G别K好H了O谅F丑I打I见G你H写J
存Q|着S档T银T满G|钱F行R吧R
孙L|子I|手R机T
学K|费I H会E了E啦I要I|了P的R咗S交H你I贵G写S到G好H
孩L|子L|的R发Q要G上G手Q买S没G睡J了L不N放I呢I
它J|了I L|买G
宇G
守E
安J|大S心H逸H L慰G|叔R
完J|了H就S这K再O呢T我I|定T一F再P写T就G个G发R决R别Q你O诉S这R来I钱R饭G说R睡J吃H
定N| T了D别S要I中E打T吧S的F呢S不Q主S|再W你S了J不J先R单R要Q就F中H等R上K吗Q给R
宜R|点S|买R就R
宝G
实M| N讲R中R|下S
客J|气C人K I服H|没V的K问R来J别Q话Q了N
害L
宵I
家L|都T买T K玩G说T别P收E写Q老I好F一G没P人H娃H下P孩F|去H你K没R一F都H写R饭J事R中T了N未I在G来J再R看R啦K下Q子K的N买O好I过P别O吗I起H着I单P啊K财H牌H哈K回P商S生H张P到K寫H
容R|我W易H
宿F
寄J|错G|了G
密E|码F
富I| F
寒H
寫M|低D
对M|不S吗X Q个E面G一K完S好R劲Q过J下I着F别S门R伐T的J就G联G鞋H账O|数D起D了J不Q下K对P住T我P先S好G用U说G的P晚G你I再O没J吗R一G中I个I等I就J
寻P|日P|嘅T张S买R单S寻S思Q
导J
寿F| G
封L|顶Z盘K信G|就S不S快G下Q
将G
小K|钱E玩F刘P了G时G费H奖F李O姐J意G单F声G的P心P王S|的Q了Q买O要H问V写Q一J大J不Q你S记G到R多G思G发N天T期T行G这Q怡F按S也H
少M|了I打U少E好T赔S一Q合Q喝G人O再R|等S个R了I转G没H一P号R定R点P适R说P先P你K打S着S要Q这I意H呢S零R
尔E
尝G
就K|这B别R算R是J好Q下S买O它E取U来G写P当P咁F发I到E想J一G要H没H中I信E天S听G我F爱F截F行J撤S问P戒G收I睡J免S完G看N后T押P|个H这I你I要R些H点G了L它J样H看R多H今E问R别Q买O的K用S单J么J倒U注G张R心I退S说Q信G开H几I玩J着S不N上N口H价I手L两H饭I那O在N大H年I掉Q
尹F
尾M|款E数S
局C| I
居M|然R|买R了O
屋E|企K G里J|了H好H呀I
屏M||了I的O
山E| G
岁I|钱I|了J
岔U|了S
岸I
崽E
工G| E先E未F作G人G啦G啊H|一G就T再S这Q不P还G发I结F才O你J啦G有G来Q
巧F
差K|一K H啲U钱I你G了J|忘C没O买R中F写S住Q我J过H这R赶H忍Q打S你K出S想Q睡H车P错J
己M|买H记U都S的I选F看S发S去T|买R咗L着S报S去Q
已O| R下S写S付G录T|记U报T买T单S的S我Q盘T看G下P上T有R转K好Q
巴H|适F西F|得I
币M
市H||了H
帅E| H
帆F
师L| E|买W话P未I说R了K中S点R押S算G死R手H不L我J
希H|望I
带I|头Z D了F的G钱I伞H你I我H娃H|买W下T押S去I買R
帮L|手I我N小G写E衬G同H老G邻H佢H看S他J陈H|买E写I记F的I了S下K帮F再H看P上I事E姐E报G落H注H不Q录F改T加F掉R点H对R要K吗F查T也F撤T打I弟J老J定T妈H婆K问O没Q谢G取S追H换S消S家R删R搞I押G该G住J核S退S得R垫G居H号S表F王H仔F过R同H李H只G摊H朋H人I选Q爸F出U他K给R刘I照F行H公I孙G哥L挑P意R些I哪Q主R弄I交Q孩F都K
常I
幕M||了F的P
幫H||買G
干I||呢H
平M| D安F了I平F局G|我R不I
年J|了F的Q好G回F没G轻R|好F就T单P它G过G买Q这O十S没H还E的P来H
幸Q|好Q运G|买S没R
广F|告G播Q场H|话R
庄M|家Q
庆I|号J
床D| F了F
库E
应N|急R酬G|写S买R
底M|单E了F买S P|不Q买Q你G
店I||不H
庙M|祝T
废O| Y话D
度M| I
康F
廖G
延Q
廷H
建M|议T
开J|心E过U啥E门F了P张G玩P几G什H O会N车K学K多I错S得G眼I奖J|我I一E的Q看E说T啊F么H再Q号G笑Q好G不J买P都G什H真H定Q会H写O信S车H要G开I发K喇G呀I未H没P上H前Q张H个O睡I钱Q字F
弃S|了R
弄M|一D错Q丢F了T|个H
弊V||哈R
式P| R|样Q
弗V|要U
弟L| K要H别J报G写Q|了R的T你R我O咗P不Q
张M|不S是S写R到P姐O你R的S我Q了F|不S了R都F瞓Q的P钱P没S写L算Q咗R买P
弯H
弹S
强F
归O|老T
当Q|真V我X没X时S单R了F|没V发S傻S就P有O这S费G到R看R是O板P钱I啦R吧S提S
录O|过U O入H哈R啊S|下I
彩M|头D H金G的R|的T
彭H
影M| G
待R|定T|再S
很G| K多Q|人Q
得K|别T上P很J闲H行S钱T不Q真G下S少G要H美R清E对Q顶F呢S我K起I吗R改S食R出H事G了O懂J|没S买R了R么S先T嘛S你H点H我O上H疼H呀R好I啦J啊Q就O落R等S改R问Q子J哈L算P气H帮P中H多I蚊T去Q起R撤T婆R
微H|信I|转G
德D
心J| J慌T思R态F买F发R跳G疼Q就H|不O了O好K撤T报T有D发T下Q先U吧R买K点I的P
必M|须D中K|信S不S我O
忍M|住T|了Q
志H
忘I|记H删T J|我H过U买P哈E上J写O喔G呀H钱J来G忘H删S等Q谢H关G
忙H| K吗F不G得G了K的G吧H人H死H|着E的G忙G老H了L
快I|点D写B G递H封G啲E乐N到H|了H啦E要G写L到H盘G上H哈F掉T机H
念J|紧U
忽Q|略U
态K
怂O|了U
怎N|样S|算U写S的R都R赔R买N不I会R发R
怕L|亏S啥F|就F买I发J点G上H等R写I不O
思M|一E不R寻R|了Q错S不S再S啊T晚H要Q吧P
怡G|情G
急J| I着R写S死I|慢I别R急H录S等R
性J| J
怪H|我I你F
总J|数I之T I算G是F|你H发G多G
恁H||啊I
恋D
恢J|复J
恩G
恭L|喜L
息K|一T|期U
恶U|作T|剧R
悔N|了W|了O
您J|了F
悬W
情K|况T N|了Q
惊J| G
惜M||了U
惦H
惨I|了L
惯C
想M|想W V到C好P法R一R玩R多U我H家E改T你F退R得S哈U这T起K撤S不R出G中H买L赢G再J动G换P越S要O知R上H去K|这S又S少S你Q别S说S再Q买K下Q算R钱P单O美S等R先O怕S气G上J天J没J点J样P去I啦S一L它I号S道Q
愁H
愉G|快G
意M|见U了I就S向T思P再S好J|不T再U错S算T先R单Q别S我Q天J买P晚H
感H|冒B谢J|了J不Q撤R
愧E
愿J| H
慌L|写T K
慕L
慢I|写E慢H来H N着T了I|来G写H急F
慧G
慰G
慳V|返U|啲S
憨M|包T
懂H|的F Q就J|的H么Q
懒M|猪E G得Q
戆S|居R
戏M|飞G|的V了I
成O|新F港H别S晚G日L零I不Q现I清H高J夜J|啦I班F币F字F多J未G的P停H淡H金I子HgH了L到J写R铁J钱J不O
我L| I没S的I才U先G不Q这E问S了E重R也F上T刚C来E最U是F就P都F打J同P家J别T一K退S又H要K写K睇O落I在J买K妈K信H核S挑T帮J呀F呢G至U儿P收S前T消U中I哥P头K选T钱S自J改P搏S得T听I怕R嘅S哈E睡I啱F考S们J依T早R划U拿Q换P追E如T忍R第I保S研E啦H昨O未R做G照G交P肯T查Q喇G知F压Q和O小G瞎S封T垫H吃J定R去K女O顶R抄H怂T邻S喊R盯G账G手P加K放Q姐L下L妹O好J用G反Q倒G估S再O出I当O回N想L沒T弄H报L若O顾G赢I付I|跟R没P问Q改U不O别Q先Q发O了N重W都Q对Q期S单K也Q掉T来O婿U算P昨T听P再P喇O你L才R去P退T说K嘞U下N行K这O死R核T住P时Q是N中J虑U落J哦Q转J豫V班H出O要L头O面I晚R走R天O好J上K咗K帮K悔S乱T思S已T决S个L赚V给N过O年S叫G运G到P啱H有P动R的N差E知P话N公N忙G睡J些J婆O老O为R菜H么O理R犹T客G朋Q啲U参U整J啦N商S路G量Q紧R楼F照Q咧Q经R超R骂R生H呢P然R醒Q慢H前Q梦G门H猫G咩R以I取Q绍G跑F水H消R笑O漏H她P笔T同P胆T呀N加J慕S聊H己L仔R大I各S娃H次L带K想N红G谂R关T写L如R录G碰Q羡S家N啥P能L砸S群I讲J單U够R满H主O传R陪F练S偷T管G让K奶D按Q送H每R空H封G队H迁T跳H究I轻R包I一N瞧Q舅P张L吹S摊I居P本P口O道K亏T开L间S后P款R咯P准O注K进I报O意K返Q医H种I非H补L高P完N弃S反I赢O酒J式Q划R喜I正R假P煮I卡H很J
戒M|了U烟G赌S酒E指E|掉F
或V
戚M|们U|了R
截O|止G图Q啦E个I的T|的R我J未D了R别S不R没H就R
戴J
户M|了F|了Q
房F|子H东T G租I|买Q换H的I
所G| G谓G
扇G
手N|机K滑S误V写E头O睇R买G气L术I啦T了O套G喇T快R酸G欠S|字H乱U出S慢F换G住F去S发O用G了O别O是J打K好N号G一L子R写O买K都G旺H的N成L紧O要J充F误T按N话H错P刚K碎H老J在R机P份J个K
才Q|买S算V下U写R不U要T有L冲V没F睡G押S想H看H|空E发E买T来F要R呢U写Q的K过Q电I这I数S钱P吧S完E算P重I那S不K呀R
扎G
打N|了W牌I麻F听V雷G包D死U的N算P扰H字K完P哦U住T哈U错O咗S球E嘅S车G卡F电K架F平F风F工G针F我H叉S烊G O啊T出Q边H|慢F到F话H买R将F就Q再T比U算S没Q哈F的P要T份S子F雀G你L去K啊R不N写P这P重S了O睡G天H车G贵H单K炉H玩T说R结S样R电J住R叉Q未G想I球G在H零R折S
扔M|钱U|海S
托M|梦G我J|的H了P
扣K| I了E掉I|不S买S
扫C
扭F
扯U|淡U的S
扰G|你F
扶G
批Q| S|了I
找I|别W了G不F续F返H零G他S J|钱E写T人S的Q到G买J了J俾H
抄O|来T给T错S的R漏U|的Q我T你S
把L|我G它W H钱P那R握P车G|再T不T个V给H写H下S吧R说S收Q了K换R那R掉O退Q单Q
抓M|紧D
投M|了Y F
抖M|音U E
折M||了H
抠H
抢I|钱G到I着Q錢G|咩E买Q的T啊H抢H
报N|单B过V了R一F价T到F纸O不R|价T单H买S不P个J你R别Q要S
抱J||晚G不S
抵I|不R买R锡G了J|抵S
抹S|了T掉Q
押P|了Z K金E咗S|我P不S
抽P|烟G筋G了Q|了S出R
担D|心F|钱H
拆M||了I
拉M|倒V|吧Q
拍M|谢E板U照K给H|我G了F照G
拎F|咗F|你G俾H
拐M|了S
拒Q
招F
拜J|的S号H过G年J|了I拜G先G
拟V
拦R|住S
择V
拳I
拼I|一H
拿P|去W给F掉S主R F出R个H不N|准T意T的N了K你J来O别R不R乱P打V手O机P
持E| I
挂I|起W账F了G|了G
指M| F|了G
按O|错X的V这G出P|写F不T了O的O算S
挑R| V的B一S挑R|个U
挡F
挣E|点H
挤G
挪T
挺E
捞D
捡O||了G
换N|一W S了G掉U咗E车F个J新K我G灯H|了E好G啦G个R币E字G新J手F多I别R号Q班H写R子F等O像I车G在T气E作G大I机K电G钱H下RgH信H金I不K清I淡H头I话G微H零I换Q铁J高K呀H运H还H是G动H
捧E
捱G|夜G
掂M|量S|掂R
掉Q| S吧V一U这S的R|个S了I单N里H吧Q
排M|骨G Q|呢F
探T
接M|着A S孩F写F单I哦S了R这R一F吗Q娃H|子E了Q孩G学G来H路D
推Q|介U荐Q|的G吗T买R不R
提J|交W了H是S前J|买T天H
插F
握P
揭U
揸M||先E
揿U
搁S|着S
搏M|一E下D P个G杀F|搏F
搞M|一D R快F漏G掂E点F了T忘G定G|了S我H不R下H点H要I这Q
搬I|家J|了H
搭M|车D地F
搵V|你F
摆M|酒F|了G
摇S
摊J|了F
摔G|了H
摩H
撑F|了H
撕V|了T
撞I
撤T| V回W单S掉T吧S下S一P|吧U来R下T写J当R别Q你Q报H回P
播M| F说S话R|的R了H买Q信R说S人K
撳U|钱F错T亲U|你G俾G
撸G|串G
操O|作R
擦M|掉U
攒Q|着V
攞M|粮C返R|嚟T出R
支M|持G|宝G你J
攰D|到F亲H
收M|到F回Y手W这W Q一D工G款F钱C藏U摊F了S就T着G档E单J下E漏G好E得T不N咗H据D吗K|未D没G再U了N吗H写Q别T种U到H吧H算P复G话Q才S发I不P码J单K就Q点J钱L谢I机O成Q哈H对K好G是H有I
改P| U一W了I改V好U日I成R不H主R下T小T吗T名G少R单S天L|下W等V了H别S再R去G意T点U这J发S先S是F一P还H吧Q玩R叫F的K打I注R吗T号R写K哈N就J子H
放K|心C假B着S学G弃S一T工F到T你K P这R|我R上G写H你H一F别S了K抽E假F单R不I先Q
效U| V
敏E
救J
敖G
教N|练E教U程U一R学T新S你R|下S么T我Q怎R的P写O人S
敢O| T下U买P收T看F整S写T|么S吗S了P敢I收S
散M|了T伙R
数M|一G字Q俾F先S喇I我F对R的P|下G算F你G定S不O过G再S写Q转F要T数G先R等R
敲M|门E
整N|了V点E一H两E天F起F活S咯R|了R别R没S不P个J
文L|化F
斌F
斗F|地H|主H
料M| N|不R
斟T|酌T
斤K| F
断M|了G
新J|车H的K单K澳P H号H写S闻P发Q|这S啊H机K写R像J的L啦H别Q
方M|说R|打G话G不R买Q
旁J|边I
旅F|游I行H
无N|爱X视W Q聊I效P误E|买Q写G
日L|先W再Q去H嘅T本F不H一H嗰R张R好H买Q都H我R吧T|你F到G买R不R写T钱G落S嘅S单R这R先G啦Q注S张S乐H呀K打P未J死I聊S人J停H一J多F吧R过K错R谈Q行I饭I食H
旧Q|单S的Q G写F|换H成G出S
早K|点C餐D就Q起G J下S唞F知P饭H早G抖G|了Q过Q好R单Q就R睡I写O早H说T来H别Q这P中G那R想F我Q发K心I钱G点H道P定Q一Q休I子P
时L|间J再T打G下H|了P买S要S我Q没I再R定R有G个R动S就O多G
旺E| F我G
明O|晚W天P白F儿T|再S的Q买Q写R给I才S见H转E钱G结H雨G别Q要P没G发Q补F拿H是H定S今R这R聊G起K打P账G吃H来I
易G| H
星I
春C
昨O|日S儿R|的R这V单S买Q了K张U没J就S天J今H我J喝F打R下P写Q钱H还E梦G球E一I大F漏S死I转I报U是P到K抵F给O又I多K去I真H谢G气J啥F输J发P亏I号R赢L雨G点J睡H看K買R几G什G班H收K心H忘O差I对J回J开L比G咗G扣G空H欠G酒H听G过O赶G押R老H掉H早G嘅P做I手G吗N生I样J白G赔P上L个O
是M|这S上S不P下S那G发Q P要G算Q别R给P问G我L单R还S昨O有I老K刚T重F开G啥S太S今O前T打I报R真N第L同Q好J它K|写Q期T买O真D别Q天P个P看S人H还U给P法T等P了O奖P要N昨S婆H多Q下P发K打O思R那P钱P单N撤T头O才P可I重S张Q吗P吧P己H再P玩L稿S自H价I能H笑G第I收H算O没K账Q上N回K复I啊G它H啦R他Q错Q赶S住G
晒M|啦H
晕G| J
晚L|安D帮F上K我U别Q又E有G不O买L了P中K嘅T没Q忘R的N吃G投T赢I他H啲S L做H还J点O张R先G|买R的Q再Q这S我K见E张R过S球E写O啥E点I就P单P要P中G输G对E咗H梦H去G玩R先I不K比H到H财I着H马F加H住R找G喇O是Q定P它H天O账H什K气K押R饭I人N板H钱K踢G意H起I少I打N子H接H大H扰H一K平G电G得N猪F看J停H明R落O门H
晨F
普I|通G|话H
景F
暂P|停O时K不T|下U不Q记T了H要N定R
暑I
暖G
暴I|富L
曳G
更M|正S
曼F
替M|我P他G人S|了S买I写H妈H出T要J爸G的K
最M|少Y后H多W低X高X好F近K|买U了I打S下S一K发P来Q多P钱Q点G单F没Q是O好H
會P|中U
月J|号C了F的S饼K酒I再S|的T你H给H清G不R号H中H得I没H买P婚H我I开I
有K|空F没R错R误V病V钱O人O你E得G乜T变U来H咁T事I位R名S问Q劳F食H出S时H咩R鬼R K中R别G写P|买S这S写P先T错V号U么U用U来I题R要Q的K意S我K住G佬R会T饭H吗P车F一J看H单L着R啦O样S有N啊P押P乱G说K老F跟R福F怕S开H个P哈J议R感E该I吃H手G找H出R泊I茶G都O搞U雨H注I电H无N谢I得K任S别I
朋M||问V写G的J嘅T家F劝R让J看P
服B| I
朝J
期N|的R没G差G O这Q免S都Q还G出G中K吧S停S|的Q单S没G期G这I人R下O了K几J金H开H啥E你Q过S对T嘅R赔S算Q大H呀R帮S差G么H别Q惜H一O再O中K可G
木E
未P|啊E停F呢F I定U谂S瞓I决R得Q确S返H|定T掂S好T到O
末M|再S|车E
本M|来Y期F就I上S|有U没T写I发P住R个S的Q想O不P买P来J这O
术G
机K|换G场F乱R票G号F图T上S|的R发N用H别R买O乱S字H贵F点I不N费G话J刚J啦F吗R卡I在P机P
杂M|志T
李M|写U|了P我Q要G的N是S咗P吧S
材M|料E
束I| H
杠E
条M| P是R条T别Q发H|的T了Q是U再T要R掉Q
来K|了I再U不Q一J没G你H着R喝H我H无F坐G问S买I玩J矣G吗F几G晚L赛T干R真R|单G不Q别S嘛T了Q份U没R要V及O看S来I个J好J的O先Q定Q再Q就Q他R得K到K收R撤S哈J点H吧I发O酒H等Q子P一R对R起R理Q多I人H回Q
杯I| L
杰H
板M| L写H不J再H的S好J别N前Q赶R免T在J你I下P|买Q一H得T了N的P先S吗P我L你H天G个I及S啊Q气G哈P不K该I日P啦P话G呀P要P落P开G喔Q才S给J算Q未I喇O别P点I嘛S返Q财J没O嘅S玩Q打O就S
析T
林H
果O| O买R还R没P|买S这S一G写R天P就N再Q才R
架J|了J
某J|囝I
查L|收C查S某H|再S单S这R别S机Q
标M| F
树G
校E||了I
样O|报T算R发T板R就F买K行Q下O对P式Q单Q|吗U不U多U单W对R看S中U以R来T没R得S了P别Q钱J你P可Q吧S买G再R写R错R着R
核Q|实T S对N|再V了H没G错H
根H
格M|式S|不R样S这R下R
桌L| F
档M| V先F口E
梅E
梦M|到H见H想D啦U话Q没R的I|的H发G到H号G醒G有G梦G你Q了O别R
梯H
检I||下T
棋F||了G
棒D| G
椅M|坐F
楚K|了D|写G买P
楼I|下L上I|陈T太S了N来H他G在H要I到J
概T
榴H|莲H
模R|板U拟U
欠I|你D我J就S着K|买T你E转G好G一H少G
次M| P买Q就T先T你E打P来I吧P都G剩I啦S次R这Q我Q|了I单T我E写S你I不F这J次J点G错I看R中J那G下P里I发H抵I谢H饭F酒G完G面H对J先I
欢E
欧H|气G
款L| J再R码I|写T发F你G不P
歇S|一P菜T T|期S
歉M| L|晚G
歌F
止M||单S
正P|确S买S常G|的U
此S
步N
武G
死K|了J L人G喇U都S我O佬F不Q鬼H|不O买O成G打R日H写R上R都P
残T
毋U|买S免N着S通P|写T喔R入R啊S
母M|汤R娘I|错G漏E入S注S
每L|人V个H次G|一O份S注R
比P|方V分D如S我E赛I|了F说T样R咗G你R
毕G
毛L|病F
民H
气I| J死P了F旺H人K好J预H得E一H啦H|买Q了J报G样F不N死I天T人I得H错I
水I|果D报S K紧V鱼U费F没H|买S信S少T的Q到H没H了K你R
求L|中C|钱F中G买R住Q次I
汇F
汉H
汗G| J
汤M|入T I|错F
沈H
沒M|有H G
沙E|发F
没N|说Y事B钱T定T赶U人G跟V错E须X空C想Q给T啥B写Q买P选V别E确W同V到P下R份S带G听R打Q要U吃J停F睡I见J心S关F用D出H其F谈V批S了K电L讲T良D多E真V喝F雨F付U忘E意G赔U天H迟D退G凑S核S转Q几F答T精G赢K让T网G L少H热H录T信Q上R风F叫S来O完G算P商R镭S水G结Q咁S晒S喇G抢H兴U落O洗F饭H本S点R粮R嘞G问K办J|过E买P别R完T上R下R好R是D谢D没H清R吃D你I饭G他Q定R写P的J我O来H钱Q算R该F错H心P都E等S先N吧I雨F意Q看J题H进U么I少F也F成Q账R天I死F楚T懂R人H今H工F转G大E同T记O快E理H出P紧F呢P撤R号I说I当R事Q不N急S到O有G握U及S爱G见H电L放I思O点L起Q烦F冲V还G胆U在Q路O运G呀O婆N去O乱T顶F咯R堵P嘛R话N头O梯I晚H动S门H喝H次I系H会Q赶F痒H真H确R得O哦S重P新J停P年H小G㗎R病H神I留Q明S酒H菜G资I哪H
河E
油F|了E价G L|钱H
沾M|沾H|气G
泊I
法Q||了U的S
泡J|面E E汤T
波M| R
泥G| I
注N| J意E不G|再U吧R是G哈S都H出S
泪F
洁C
洗J|碗D了G|手G
活F|了H
流M|量E水F G|发G
浇E
测Q
浩F
海F| F
涂M|掉R|了S
消P| T吧T给R掉R|我P的H
涨F|了J|了F
淋E
深M|一R
清L|醒Q楚L了I淡H掉S空S|我Q下T买Q不Q别I打H等Q写K
温D| H
港M| Q币H队G|了P
游G| J|了H
湖G|人F
湿I|了J
溜G|了I
滑P|了R
满M|了T月I满F人F|酒I就S
滴H|滴G
漂M|亮G
漏H|咗E单B我F掉E K买T啊G啦H哈H|等R的O一Q单R啊H这J个P呢I
演M|示U
潘H
澡G| F了E
澳P|门Q|号I我G中F吗S
激G|动J气H死G
火E| G车F锅J
灯G| F泡I
炉F| H
炒E|股H|了H
炖D
点M| K头R的S忘D睡G小E好U发F点F睇U错Q办U算S会T儿F哈F球F一G了P乱F给K别G啊F来J再Q下R半F我R酒I怕S赶I吧R困H|了P钱H好O不J买Q一I再T等Q下K气G得J错G菜G没P事G起H呢R单H呀T㗎S款F着K止E这Q的K啦R老J才Q玩J吧I发Q关G打I封F都P
烊G
烟A| D了G钱H|了G
烤E
烦J|别T帮I你I I再G写G了J|了P掉S出T
烧I|了E烤H|了F去I
烫E
热G|水G死G得I不G啊F|热I
然I|后E买S
煞E
照H|旧D写D这R顾G K发G给H片H常G|写H下F我H个Q喇G一R了Q行G
煮A|饭F了I|呀H
煲E|汤G
熟G
熬F|夜K|了L
燕E
燶Q
爆J||不S
爬G|山H
爱M|买P|个I
爷N|爷H F了H
爸K| F的H要G|要S不P个G
爽G|快G I
片M| E了G
版U
牌J|去F J号G
牙F| F|了F
牛E| K
牢H
物L
牯T
特I|别D|开H
犊M|子R
犯M|了J
犹P|豫O|的T了G写H
狂W|追R
狗F| H|了H
狠E
独M|胆T
猜M|的E F|买T
猪J|先U肉G F手F|买T
猫M|踩W F没G|到Q了F
猴E
玄M|学H|图S
率O| V不R|买S了S
王M|要F|了P咗R我Q的P
玩P|玩C了R笑Q一E手I N牌E啦T哈S这I下Q啊R的O喇T嘅Q呢N住R㗎R|真G啦Q个I咋S没S单N话U一F上G买J㗎R下J少H把H这P
现K|金E了Q|还S赶S上Q要S了P不N
珍E
班I|了F车E K人Q没G呢F|买Q上H记T好Q定S你L报G
球H|了Q|了L
理M| P
琴L|晚O|嘅T落T张R
瓜I| H
瓶G
甜C
生F|日B C意E了H效T咗F头I第J|啊G买R点I啦H一L乐I次J别S不O无H
用N|写Y的T回F找F等D管T改F退F问G钱T不S N你T打O记S|写H我H你I不Q钱H老F量F下O电G婆G照I
田F
由I
甲F
申S|请S
电H|话K费H影E梯H了K动G先H|再U里S说Q不I写P电G买R好F没J打G接H车I的J了K
男G
留Q|给V返U到U T个P了I来S|钱S个T交U的S过T不R看S租S别R了H给H饭R年R写Q先Q房S位Q吧S啲R
略V| T
番Q
疫F|苗G
疯M||吧R买Q吗T
疼I| G
病P||买R
痒H| H
痛J| J
痴U|线T
瘦G|了D
癫T| R
登P|的W嘅U U机G|不T过R下I一I
發S|錯S
白M|瞎S了G|钱R一E
百M|人P
的L|话U钱G N单O旧U都C一I这S还S不O别P吧Q啦Q例T菜G买D命E抵G才T账J写G心E要G手G我K日F当I酒G换H截S快F就K跑R天G重S下F庄S时J发I聊U新F对J你O了L|别S这H看R你O到I转H等S要P条X不O天I收I发P单P再Q着H的L板G谢G抵G就Q清H扣G写K张Q我N赔S是O用I气L才S撤R会I报R子O当S知W吗O个N今I问S掉J出O录S图Q买L完H次G错Q回I账P误R消Q金I作P号H对O很F先K准J机J运G吧O容T给L假T能I候J大J进H吃K关R旧R友H呢J茶J反S西U笑L话P兑Q都L沒G翻O无S接I明I取Q
皇M|马G
皮I
盐F
盒M|饭H
盖F
盗U|了R
盘M|就S了Q再Q|写P
盯F
直I|没D接I觉F买R在I播J|写G停H下F说S你H
相K|信G亲H
盼E
省R|了U点S下Q返T|的C吧T钱P
看N|看V到I你S了F住C不O着P得E再S见J准D哈T N完O行T错R下I电G情R的P过H开I一J能Q懂R直H仔I对Q心S写R要Q热S这J淡G戏R|不P写I对T了J情V再P气U机E的P下J重V么S说O吗H号S况R奖H看G楚J先Q张G懂Q到H发O播G啊G什R条S买O能Q撤S人P定O细I没L睡I闹S等R图G视H过G期R得O息F喜G钱R心Q影H吧K你J声F顺I只H啦H喇H个N
真J|好D敢S假U P多F香F的I买J心R乖G歹G要H敖G贵H|不F我Q钱O了O势G漏G错F抢I线P会R用H胆S住Q嘞S
眼J|睛H了P|错V字H清I
着N|玩R写S别T呢G凉E了H不S先S给U N明R买O发H就G点K办S等Q|我O给H了Q来G别P买I写N奖G先I等R好I子N点K用R发L
睇M|嚟V不V戏D住G波D下N医G|不S啲S明T呢T得R生H个G住R了R买Q
睛I|不I
睡F| E了E好E不F着K觉H醒P会F|着F没G才G的S单H吗G再P买I
瞅T|瞅V你G|忙H
瞎P|按U写T买E钱S发T|的Q
瞓C|觉F H|未G
瞧U|瞧S S
知M|真S|写T假T不O少Q要S买O发S
矩K| I
短H
石F
码L| J也T|成H了J要R
砍M|掉S
研O|究R|了G
砖G
破H
砸M|了T
硬G
确M|定H认P|再V写R吗U了G先P要J
碎F|了G
碗F
碰P| Q|了O气H
磕E
磨M| U
示W|范V Q|下S
礼J|拜Q|的T
祈M|祷F
祖G
祝H|你G|中G财H好J
神M| C经R棍U婆Q|病S信R我I不Q
票J||成H
福C|了G
秋H
种M|写Q|吗S不Q算R
租I
积F
稍L|等I
税G
稳G|了D不T住F|点G
稻E
稿P| Q
究M|了H|一H
穷M|到X|燶Q
空N|调B着U气T了R|写E一I死G别R天I
穿H
窗M|口R
站G|了G
竟Q|然Q|了R
童E
笋F
笑L|我F死R醒E的Q了E啦S㗎Q|了G我K别R真H买I上F
第L|一K日P二Q|次C单F个R你F回H再T下H来I买J了S行P不S要Q
等O|我V下H等U他W Q你E开E着C老Q出R了F中H车G门F有S她S通R到G回R哪Q工R不G公H消S好G雨H一L|再S定S你J呢C完R改S重T转G确S奖G话R饭F去H补U认Q接E车E讲S粮S问S还H一K知S好Q准T期Q儿O新S说Q打O给J买P账Q决Q要I点R家R吃J出P来P息T信R开J楚T批S看O板R交H才Q头Q回P金S选R请I号Q电O婆O门G呀I想P月R灯H齐T覆T着H娘T茶G直I终S付I封G没Q谂R凉G同R本Q算O量R结H们R料S放I机H拍S喜I签R梯H
筋G| H
答T|复U应P|了H
签H|了F字S E|不S
算O|了V Q啦W多E球W账G这S数Q你G我O喇T错I上F今T逑U买P哈R下J鸟T算O少G咗S|下H我I没S一E了J要Q你H再R啦T上H账G来H先Q吗T住S次Q多J别Q大H哈Q期S得E给J叫Q老J人P遍Q少K这L说K就R有I发J
管J| T这S它Q钱G|这G买H
箱G||了I
篱N|他T|了S
米I||了G
类T|似S
粉I|钱J
粘U||了T
粥F
粮L|先T出Q|落R买R你I
精K|神G
糊M|了J|的T发T不S
糖D| I
糟Q|糕S|了R
系N|别R抢I算R吹R|下T玩S多F咁S先H落R单R意S钱P线Q的S写O句Q
素G
紧M|张H写G的G O发I|着Q瞓P到R来G不O给G
累D|死H|了K
緊I
繁H
纠R|结Q
红G|包I色G|发G
级J
纪H
纯V
纸M||不T
线J| J了H
练O|手V习U E练S|的R
组L|我F|我H了J
细H|点G H路R|乱R撳S生H我R
终K|于G|了I
绍M|嘅W来G|的F
经M|理B写S报S病R买R有R记R转J|买S写P别P你S人H
结L|婚E账H果P了K J的T束I清K|吗T不S单S
给M| E的C别U我L你L个O了J写T过T钱J买S俺I庄R准R|的Q你V买I看Q带F不R要G打F那S对R写N老Q这P准R钱I底E玩U入S考S别H人P参T他Q信Q留I呀S单O边S姐H意T是S话Q婆K红I分T吗Q娘G出Q见S讲S算O爸G定S走S开G复S几S己P个L包J在H少Q着H发J钟T取F张P零G价R瞧R再L啊P范R注P清H
绝M||别U他S
统M|计V
继H|续I
续K| G
绿F
缓S|缓T S一S|缓R
编M|的U
缘G|分H
缩U
缺M||来G个T
网L|上P H不G吧H|不G慢F的L刚G卡U
罢X|了U T啦R
罩F
羊G|牯U
羡L|慕K
群N|友V主P人R|买R的S都O哈F我J你I人K信S有S下Q啦G推R天H
翠E
翻M|身D出Q倍R|来Q
老K|家D人D友D衬V板L样C公O规G单W是K李P天F同Q热E朋F冷H了F妹I花H号F哥I徐T铁K早S|不O先T别Q了N写P撤U没P咗Q多H吗Q家G个J上Q他S打O我K才S在J的L老F期R改R及S报Q见H班H矩G加G收O忙F该I前P吃G好J照H睡G还O肯U出H选F号I那Q发N梦G倾S嘅H客F翻T免U羡R再O眼I财I找J机I昨O给N注I退Q记K鱼I送G儿J开Q学O傅O落J喝G工H有J到K你O面I用Q早J年F紧R痴R返P虑S今K考Q夜H理I完P请K玩P跟P三H死R气P中P酒H转O咁I街G生L每R跑H半G牌J停T消R长I慕S院H都P输L
考M|虑P试H上E得F|下P了I的S没F虑Q样H得H
而M|已S家N|不I收H没U单H下S俾I未H咗H
耍M|笑U了T哈F一H|的U
耐F|心G没I|见I
聊I| H了E|的U买T
职C
聚B|聚F会F F|了H
肉K||一H起G
肖Q|也T|好G
肚E|子H
股J
肥I|仔U|买R了P
肯M|定I买T V收T
肿E
胃E|口G
胆M| U
背F
胎B
胖G|了F
胜D
胡M|子F|的T
能N|买Y下T退S写P改S赊T接S欠U撤S会R发Q收P|能U少V不Q多S就O要S先S个I样T再S改S单T了J换T话P等R折S一I买N的I写O账R退R算Q接S
脑M|子S|的Q发T好E
脚A| G
脸K| H
脾G|气F
腰D| G疼H|了G
腻H
腿J||了F
自M|动T|发U看R都T的L去R来U报S着S买J选G写Q不O咗K找S我T
臭F
至T|多U少Q买U落T信T讲U|买S来R是Q
舅M|哥S|也R
舍P
舒H|服I
舞E| H
航G|班H
船G
艳G
节K
芝F
花J| I呗F眼P|了Q错S
芳F
苏G
苗F
若V|是S|买R就R了R
苦F|了E啦H
英E
苹G|果F|一I
茶G| E叶H先I店L|了K好H听T
草Q|稿V
荐M| X买R的K
荣F
药I| J
荷S|包S
莉F
莲F
菜G|钱E心H K|的U吃F贵G来I上G多H
菩I|萨J
萨J
落O|咗T个C下B了U飞W雨E注Q啊U错F漏F到R住N哈T街E班G几I不Q海S|注F落S到H好Q先Q我I过H雨J嘅Q收I啲G呀K再Q
蒙E
薛G
虎B
虑P| V的U下O考R|了G下R虑Q
虾G
蚊K|一G子F
蛇D
蛋I|糕F
蛮C
螺E
血I| I|了J
行M|不R吗U就Q N街G撳E李H情P|钱I买S的J再Q不P喇G一H没I
街G| F市H|了F
衣E|服F机G
补J| I发S你G|了H一R
表K|情I|的U要J买O
衬P|下F
衰G|仔G
袋S
被H|盗U子F骂G|了O不O婆P收R
装I|修J|没G了I
裙F
裤L|子H|了C
西J|瓜G
要L|了W是U改U的F不P P开D换R中D写I一S打F漏D等U加Q命G忘F封E系V买K撤U发I来I录S去J超Q再H退S我O喇T玩F点G跟F呢U得J吗T紧K喝G么R动R住R这K早G搬H想S啦R笑H迟F|了G不Q下T买R错A打S等T来R一P要K多R改T行H算P过P退T我K定T话S今R看T还Q意S奖Q个O么O去O这N漏F停S晚R报E消S吗N样Q同S换Q快I给L天N机G班I得O半S吧P就P掉K些J几P加P号S他P敢T价R别J
覆O|你Q|先U信H
见I|怪G面H了K没G啊H我H人I|了K不R给G上H
观T|望R
规M|则T矩L
视O||的S了E买S
觉M| C得T先E不T了H|不Q吗S样R呢S对R写R
解M|一S|下V
触T| R
言M| P
記I
話M||買S
說V
諗S
講U
譬R|如R
计L|下S I合T|先Q这T
认L| Q了G识H真H怂R|再U
讨M|个F论S
让M|我K U你Q他Q老P|的H下R问T先S给G看R老P我Q中G好F想T次I算S写N太F打R不N撤Q机G你O去G送G公P多I
训J
议P| P|了G
记M|得G了S过V下D一I着H O录P低D买T错K哈S写H牢F别S哦P性H住I先R清F|没S别R上H了P买U写I我J等S有T是S的Q过S吗Q下J啊J单I用T名H里U去R字G一O回H好L数Q报R漏G发Q这Q对J笔G喔I那R
讲P|买V下S笑Q Q真S玩S讲T信F嘅R句R耍S啦S的Q话G要S|买U的T啦S㗎Q咋R嘅S哈S不Q个S信T用I玩R啫S嘛S
许P|买U|愿H
论N|文D
识L
诉M|你T我J|不Q
诊G
试N|下V发T机V J试K算U打T没H的S过G|了D别T机U气F发R买H你R下O不N的Q写N运H记S能Q
诚G
话O|要W买T O就T算E里T实T想U再R费F我J来S会R你T今N先R|买Q开T再U过S咗R跟R接G算Q信Q多H了O别Q写I晚P笑P说J数H打K当R
询T
该J| F晒F别S帮H不R落E下U我H买P|了I不S我J下T注H吧I
语M||错Q
误S|触U Q会Q发R
说M|话D P我F说V必X的P着V你D了I吧T一G他P不N她S会U今Q声F谢G要P别S过S换T呢S买L笑Q啥G行P没I而P|再U要Q别R写J谢E等T行S的O玩O买N样T好P都F消T退T而R就I出O呢R信N已Q才Q得J先O不O天O也J家H数K动T取S一P吧L说J收R旺I人L号S晚J可S停S看Q吗Q
请K|你G客H别S F教Q问P写F帮J|饭E食H个F吃I下P家G酒K这O
读E
课I||了G
谁M|的W买V写T会T愿T傻T要S敢S|的T这R不F傻U单U意T要T才S么S买O先S没I
谂T|住D下S谂T清S紧R多S落R|不S楚R呀P
调N|整S J一S|一S下P
谈Q| U
谓G
谢I|了D你F L啦F侬F过I晒H|侬F哈G你L啦G不R谢H一I次H啊H龙U上H
谱P|吗S不S
豆I||了S
象M| F
豫P|的S了G Q|写H
買Q| Q了R咗O呢T|不S慕S了R中T羡S死Q真S
費M|事S
贞F
财F| E了R神F运H|就S了J定S你H爷I
败M| T
账I|没F L再T了J就T结F用R对H|算F的R这T不R买R发I才U没I我I了K清I一H错G单Q好G下O点I晚G注H
货E||了H
贪K|心G
贴N|错T士U|了H的R
贵M|到F过I抢G|了S金H要T抢H
费N|事U又H|买S贵E了K交H的G
贺G
贼E|冷J
资P|料Q金S还J|不U你H再R下R发I算R
赊K
赌Q|了V S球F|不R输G起S
赔N|多S率O|少U多U单U写H先R再R不O
赖K|账H H
赚F|点G个H不H钱G|钱G就F点H
赛I|马F|了G
赞F| F
赢H|的D E了P咗N钱F一G晒G点H过H|就R再S才U少T啦E次G你H家G扣H抵H留E呀G玩G
走K|不E起D K开G佢T算T错Q一G了L青H|开G了J一H路G步H
赶L|紧H不S到T F着Q|上R得T吗T发H在U车K就S一T没P单P么S点R电T再R堵R写I嘛Q班P路R快H里S手R时T机P的H到Q来I
起K|算C打E了S结G价H这P买J耍T飞H|么W多Q大Q吧Q起H等Q单J牌I未H
趁I||买G
超M|过S市E了S限T额S时Q|来T写R下Q就S是R
越I||越I不Q
跌F
跑I| E步E|了P买Q的H天H呢H
跟N| R你J了Q啦U住F这S|说K跟T份S买J起H对S了L讲H不L气T好K没S友R聊J板G吵K呢R样J先O个O公J
路J|过I回G乱R|你G不H好I没J
跳M|舞G I过U
踢M|平H成F|了H
踩R|点F到R
蹭E
身I|体G份F未G|好H
躺H|着H
车H|呢G牌G被F搭F发S换I先G呀H|好G走G的P我R还G再T死J别S都G回I啦Q人J买R成G字F贵H
转M| A你E头D账G了I发U不R错S过K来S咗I运K好H|的R不Q别S再R收F发D上F写P人T老S呀F天R才R俾F我L没I查H算S转H字T他T下J数H注G喇H哈H钱J去K錢F到G备H昨S一K
轮N||了F我H
软M| E
轻L|时V
辈F|子H
辉F
输K|了H咗D赢F光S不T就H晒Q得I N给G|当F没I算E就H啦H哈I呀G老F喊H要H玩H单R认G裤E发T点L今Q你L明G喇K了O手S
辛K|苦K|啦H了L
辞M|职F
辣D| F
边M|个R有O一H度J炉I都P|钱V写T多S先S位F这T要R咁P的I雨H不J会R食H起K㗎Q个S时I敢P一G泊I
达M|先T啦F|买R
迁I
过O|了Q咗F数C来F时T的O点W O去J过U节F啊T几P一P年L我S先S瘾Q买R打Q完S没Q生J金H啦R伐F奖R下J|再R去D没G一I的R单Q错E数H好H就R先O吧P间P啊I发H下N次S不Q日I还J手S想Q过J个J
运G|气G J
近I|来G没S|点F钱Q了J
返Q|工B屋F R啲R乡H呢H出R未H|企J喇G买S你G未F饭R啊K几H俾H呀L蚊T
还K|在U有G没O能T你E是L收G差S F接D好Q记G要K了K想F咗I完G|想T你G改V好P问W这H帮G别P了O等R买J班F算P单I个J我Q选S定N加T多G封G它F完O那J来L跟R记H留S商P嘛R注G虑T开H呢J撤R吗K家L有K意R一P少H头O子I确Q几J急S信H省R婆R王G字R量N手T下L上K豫Q事H能Q面H俾H的N先J找G换R心P快I次H收J话O认Q额R
这M|条Z单R个O张U种V样Q次D期J几G些K注Q天E不R点J一J是L笔T边H回I里K两I会Q就F手G口H组J场H|吗U不Q了Q写J昨Y是Q对V别T得Q再J免W问T复V钱Q给O着R你O废T等S上P也E取S子R赶R中P晚H发P消S已S错H么P收R以R有N人P掉Q吧O能K赔R省S超S可R明S式T过O换R及R行P大R板T删T顶T第G少O嘛S成T放Q手I什T月K婆E回O经S黄T要L呀S结S题R注S当T边S作R期J加H至R稳I群T无S记O撤O弟T吃S心F拿R买L准J停O格S录R很J留Q另H来N通S啊P先N啥R啦P客I号L他P认R多N日P低S哪T样O参R限S定L教T旺G戏S机I必H弃S会Q好L信I工I如T赢R存R花S价K周S在L几Q旧Q走R
进M|来I去P|去T
远F
连M| F发T
迟M|到I了R|钱F
迷M|糊S路H
迹I| G
追K| U一F
退S|了S休C掉U回T我Q单U Q款R出Q烧H你R群H伍G给R吗S一Q|吧V了I买G的H天E吗R回G给S不I家G再Q是G谢Q写I
送L|钱T了G来H|你S俾T来H一F不Q给S
选Q|的A T一W不T错Q|个R我S了J你R它G
透F
逑T
递G| G
途G
逗M|你W|玩R的T呢O
通M|话G H入S|你U我F
速J| G
逸H
遍N| O|的R
過J|咗E两R
道J| D吗U|不P要S买O少Q了O
遛F
那N|单S张U注V天S条R就H是T H么J边P期R再G|了O是S不O去V的O写Q算S转E还I吗J发R都S先R买O个J错S人Q给I拉T免R有P说R别N钱P省S中R划R号H取T那S死H哈S雨G抹R信R定S真H年T出R
邪D
邻L|居K|吵F了O买P
都J|系S是H要I未H来G记H押S不N打J T发G追T没P说F行R感F|我G了K打S买Q份Q羡T慕T跟S啦P得R算R别R要S用F中K食T工H咗K夸R去I这G谢H有P掉T没O个J好L开L哈Q张Q句Q
酌S
酒H| D了G店H钱H|了K喝I好H开I
酬G
酸K| E
醉H||的O
醒M|再Q|了P再Q说Q不Q
里M|了F写T的O给I扣G想S有N没L|买Q人J呢E单Q对S别Q好I点J没O你K不N再T客H起I过Q热F等Q子P就I错R水F
重O|了Y来Y复R发U有E新O要E打S I算S报Q单S|一O写Q下O算R给U份T了L过S来R这P条Q报S买G人G
量M|一R P|了E再T下R量S的G
金K|额R K|再S了J我R你G改S来H等Q着F上H
錢P| H
针E
钉D
钓E|鱼D|了H
钟J
钢G
钥F|匙G
钱L|再U还T过E你D已G收F退R要S就Q晚H嘛T才S落T也G佬T不Q够G留S未H在G啊P明H少G换H了K下Q等G多J先K马I放J得S呢P省P别Q玩Q刚H写P开R被P花Q|写T你H买Q就R咗D不Q留V子U再Q才U转H上H一H要I撤T的J单P会G钱I定Q出G住T里H饭R说H没O存T消T年T吧P儿F先O经I拿R小G应S落Q放G账P心I下N家R孩S事I吗K抽F好K找H注R咯R喇J手R付I补G急R人G走Q取Q屉G清J加U别L看J等R学R海S话Q还Q啦O水T过L省R在H
铁F| G
银M|行K|撳F钱I卡I
链E
错P|了T人U J咗W号X过E单W我F吧V不D哈H脱V佢G哦F名G就H误S期S发T喇R群Q咯T地S金R的P数S钱G|了Q我G重R等Q就D改S发Q下T这I吧H方S给Q个O额R来N哦I
锡G
锦F
镜J| J
长J| D|的R
门L|口G K了Q的Q|写R我I钱G
闪J
闫F
问Q|问U U一Y的X下S题H这U我P候E好F就E他S多S了H过N哈U清P个P为H|再X价V写G了D先S少S能R好F说G就G这R么I多R的J公S是K什H下O哪G还I行R上H吧H为G不L婆P大H哈H楚P已R
闲G|着E F钱R|买S先I
间M|了R|要S
闷I| F
闹N|钟E我H|的V
闻P
队G| D长J
阮N|兜E|无F
防K
阳F| G
阵M|再Q|钱G咗H
阻F|住F
陈M|太I那S|要H了O买P的R
降M|温F
限P
院H| H
除S|非W了S|买R
险O|啲S|没S
陪M|跑I
隆G
随M|你T便P缘I|买G打V一R写R问R玩J了G你R的J发R
隔M|天V篱N|买O再U下S姐S落R中I说R这S嘅S群T邻U
难G|受F选T
雀G
雅F
雨D|了H天I没H停I K|没F
雪D|了G
雯G
零K|钱E头D P|不F了K用H你I
雷E
雾C
需S
霉F| G
霞F
霸G
青M| G
靓J|仔F|靓U
非M|要G|买G不H
靠I|你G它F买T不S|了K吗S不S
面K|那Q是G这F没G都F有U的K重R|了P我H都G些H人F条Q是J发Q算Q掉S车H吧Q那Q这J吃F抹Q过I
鞋E| F
韩G
音J| I了F|听F别V买S错R
页D
顶N|天U多W|最R买U多Q是Q写R下P打Q少P顶Q至P来P
顺J|便F延T利H|来H了S要K
须Q
顾I|住G
预O|报H测T算K|了R
领L|奖U|的Q
频J||的T
颗G
题L||写H
额P|度T不P够G|下O了N就Q一R
风K|买T吹G大H扇H|先S不R
飞K|机E起G|了K
食H|咗F饱D飯F饭J不H埋G烟H堂I|先I啦T呀H起H饭K未L无H
飯G
餐H| G
餸B|先G
饭H| K了G吃F先F钱F未I局G|啊I
饮D|茶D酒I料H|先F啦G茶H
饱J|未H
饺F|子H
饼I| G|了I
饿E| G亲G死G
馋T
首F
香M| B|好E的F来G不R开P到D
马H
驾H|照F
骂M|人G|买N
骑F
骗M|人P鬼T|的U
骨D
高J|兴F铁F考F手R人P|买T了J我P
鬼Q|咁F
鱼G| D佬R|了H买R一H
鲜G
鸡G|蛋J
鸭H
鹅G
麦S
麻K|将K|别S你I写J出U先T点G帮L再H掉S晒G没R确F输I删T
麼T
黄M|了P|了Q
黎F
黐T|线T
黑J| F了J
鼠E
齐I|了E
龙H`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|别取消|别给我删了|别给我撤了|不撤单|不退单|老婆点头了|不是测试|不是试单|今晚的不是昨晚的|别当玩笑|不要弄混了|不能少写哦|不算大|多了退我|差点没赶上|香港冲|香港顶住|明天再来找你买|没赶上车|撤了岗|别写错了|别记错了|别录错了|别报错了|别写多了|别打错了|别记错了哦|别搞错了|别下错了|金额别写错|金额写对|我再买|再买|再写|再下|只买|只要|也买|那就写|那买|统统买|统统要|猛打|大胆买|停收|老婆说要|香港必出|不好意思|不好意思啊|哎呀|万事如意|等一下|等下|我想再买|如下|对对|仲想要|写住先|俺要|俺买|我偏买|有人说不好 我偏买|澳的|我确定|单子麻烦抄一遍|庙里求的|只管写|一言为定|不动了|不加不减|先眯一会|你看下|手头宽裕了|省吃俭用|没赶上公交|别光顾着玩|被交警拦了|笑死|冷吗那边|怎么联系不上你|有点晚了|随便写几个|乱买的|乱选的|想当年|要是有钱就好了|要是天天周末|网上买的|演唱会取消退票|撤销处分|重新登录了|给我下了|录进去|收了吗|玉米晒不干|聊两句|不买多了|收了吧|有人没|已入账|记下了|群里不要刷屏|没醉 清醒着呢|下周期末考|不好意思|中中中|先帮我下了|上期的结了|结完再买|压哨|输了不玩了|没中就算了|等下再说话|这群不让发链接|手慢无|群主出来|别 我|每期都跟|我系废柴嚟㗎啦|我手机不行|我不是故意的|明天晴天|早上打太极|太过分了|跑得了和尚跑不了庙|不至于|不得了|可以可以|对对对|是是是|老板等等我|不上不下|不了了之的官司|不敢当|不解释|不可思议|不如意|不舍得|不谈钱|不玩手机了|不要慌|不要怂|不止一次了|没胆量|老板不给批假|你才傻|我信你个鬼|信则有不信则无|换个姿势|别嫉妒|别传出去|别吹了|别逗|别放弃治疗|别停|别下线|别动手|老公答应了的|银行卡转行不行|截止前发的哦|不要写串行了|可以写了|没有要改的|打了个盹|呢张系我老豆嘅|中介费贵得离谱|别不写啊|改不了这个瘾|找你老婆拿了收条|手套没摘 戳不准|过下瘾啫|我自己琢磨的 不听别人的|别同人讲|以后多联系|当年我们那时候哪有手机|歇歇老板|再吗|晚按|晒的萝卜干你要不要|下次再扯|不好意思啦|不买心里痒|老是这样 一买就空|我像剧里的赌神吗|弹幕笑死我|师兄弟一人一份 钱收齐了|岳母大人的单 怠慢不得|侄子出的主意|要张回执|免回复|毋通袂记得|调休调得我分不清星期几|演唱会取消 白激动|待会儿接外孙|最终版 写|谂掂咗 落啦|真系要买㗎 不系讲笑|想好咯 写嘛|主意已定 请写|随手翻书翻出来的|消遣消遣|算错了吧|平时不玩的|全买|各买|分别买|金额|金额是|请核对|请记录|计划下|我只要|这期再写|这期跟|这一期再写|螃蟹买贵了|落枕了转不了头|昨天要是买了就发了|砍价没砍下来|领导让我重写一遍检讨|当保安也要写记录|说不买又买了|要了要了|我弟没手机我代他发|旧账月底再算|还是没戒掉|改邪归正明天开始|错了算我的|没敢买多|不知道能不能中|别手抖写错了|别信群里那些料|朋友圈别乱发我的单|供完财神才敢买|不买对不起这个梦|不虚|压轴出场|朋友确认过了|别写太草|看准了再动笔别写歪|碰一个|试过戒赌失败了|假期余额不足|犹豫就会败北|重在参与|忽悠我昨天没开|划水摸点钱|拒绝内耗先买再说|不是误发真要买|不测试了正式下单|谁撤谁是孙子|还是老太婆我 别认错人|客人催菜了 撤|没你不得|未出粮 先赊住|免找啦|算账后日再算|莽一波|水逆退散|已v你 看看|不玩大的|别给我抹零|别理他们我自己买|买了就不想了|下这个|下注了|发出去就不改|错不了|这个不错买了|下了就不取消|算上这单|发誓这是最后一次|赔率你定我没意见|赔率跟平时一样就行|吸收昨天的教训|早知道昨天也买|想买就买不纠结|把昨天输的记忆删掉|被拉黑删除的是我同事不是我哈哈|不准删我的单哈|不管别人怎么买我买这个|等不到周末就想买|再试最后一期|还是决定买了|这么好的号能不买吗|上次白等今天不白等|观音庙抽签抽到的|心里一直想着这个|用儿子手机发的|抄一下|试试看|试试手|现在买来得及吗|来得及下吗|还来得及写吗|来不来得及|来不来得及写|问下还收吗|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|网上看的|试试看吧|应该不晚|这期的|当天的|等下还要再买|这单另算|跟刚才的不是一单|换种买法|这单要|心一横 买了|别让我白买啊|不放弃|赢了先别给我 留着买|中这单就退出江湖|参与一下|耍耍而已|刚拿到手机|别人都不买 我买|预算有限|预算内 不超|按计划买|期期追 不信不来|开玩笑归开玩笑 单要写|别家不买 就在你这买|别给我撤了|谁说买不起 写|有鱿鱼干要不要|麻烦截图留底|他信你㗎|过秤呢|我老丈人也爱玩|不要骗我哦|等我发财就不打螺丝了|拿下|發達啦今次|休息间隙发的|用小号发的|别留纸条|这波不亏|老婆查手机 我晚点删|不要给我发截图|老婆以为我戒了|叫你写你就写|你再写错试试|有优惠给新人吗|敢玩敢认|隔壁主播买 我也跟风|八卦一下|号码期|内容|人家|引用|截至|未读|日期|付款方式|要先付钱吗|只写|分别写|客人买|全写|截止了吗|封了吗|封盘了吗|别写错了|收吗|有吗|等下过来|能写个条子吗|别落下嘞|算了一卦很准|群里那个大哥早上买了辆车|别写错了|这钱先挂着|把垃圾扔了|稿子黄了重写|坚决打|今晚买哪个好|买咩好呢|不知买啥好|我姐想买|我弟再打|新澳出什么|打成|暂时别写错啦|麻烦别打错|师傅母汤喊|老板别急喇|母汤慌|收不收單|师傅仲收不收喇|师傅仲收不收|老板仲收不收|师傅写住|下回约哈|我老婆也要|我老婆买|佢要|我老公写|家姐想買|我老公想买|佢想买|我同事下|我也落咗|我自己買了|我买了|我先落咗|曾记|曹记|我看走势看出来的|亏怕了|心里没底|睇紧波|得闲再讲|太贵了|还来得及不|来得及不|还赶得上不|我按他说的来|老婆答应了|老婆点头了|请确认|方案还没定'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '刚开始想买|都在买|买不起|贵了点|赢了钱|赢了|输了|中了|没中|还在补充|编辑中|金盆洗手|加点|加一点|加多一点|停|不好说|心里没数|有点虚|有点慌|怕输|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|没什么信心|心里不安|心虚|有点贵|难取舍|给我点时间|新澳几点封盘|新澳还是老澳|稳吗|玩笑|昨晚|上次 没中|我想调低|我下车了|我先下车|不趟这浑水|不拼了|怕超支|没胆子|心虚了|怯场了|我爸会来报|听我老婆的|我妈会打给你|今晚什么好|今晚啥好|写几注好|没头绪|没方向|没思路|新手求教|有希望吗|怪怪的|弄混了|分不清了|换成大的|全改了|降一点|随手记的|走势|猜一个|吹牛呢|愚人节快乐|开奖结果|看老婆脸色|别给我写上|少买一点|先过个目|先给你过目|再联系|对吧老板|对的吧|没帮你写|你写清楚点|金额没写吧|是各还是共|别跟我|点计|得未|好多钱|别|别|撤|退|写错一个|写错行|算错总数|不|别|错|等|删|改|不包括最后一个|多的退我|记录一下|收够了|晚了两分钟|没成功|封了|封盘啦|刚封盘|刚封|盘封了|截止了|只写鸡|只要这个平特|排队等位|先走流程|眼皮一直跳不敢买|标记一下|初选的|给指条路|怎么办好|有戏没|要不要试试|加不加|改不改|这样写比较清楚|说明书|八字还没一撇呢|晚饭后给你最终版|合伙的还没表态|愚人节快乐 假的|别急 还在补充|没戴眼镜 不晓得打对没|我把两个人的弄混了|被领导看到了 赶快删|收返啦 不该|说好的事又黄了|最近抓得严 停几天|有没有漏|我列个表自己比较比较|这两单要合并 重新发你|天黑以后给你最后的|贪多嚼不烂 我筛一筛|先停三天 转转运|刚输完 心痛 取消|不药了|别些了|bie xie|别xie了|我买它干嘛|加错微信了 你是谁|摘自别的群|这是我跟他吵架的证据|帮我配一配|怎么搭配你来|试验品|字吞了几个|截图没截全|构思中|八成会变|属相犯太岁 这期避一避|新单马上发 替换这个|用后面的代替|老单换新单 新单在路上|别信我的 我喝多哒|侬帮我拣好伐|在车上睡着压到手机了|累了 不玩|良心不安|刚体检完 医生说戒赌 听话|装修超支 这期歇|女儿拿我手机学数数|国庆出门 这期跳过|真不好意思老是变来变去|拜托帮我拦下来|感觉这号没戏|别写我名下|今天还有位置吗|没准还要加|昨天输惨了 今天不来了|不是很有信心|我怕买错|不知道今晚买什么|写的时候叫我一声|看老板娘意思|你猜今晚出什么|号码先给你 金额晚点说|封了没 没封再给我加|写多了|一百还是两百|同上|跟上次一样|输了多少|赔了|赔钱给我|结果呢|我哥买的|朋友想买|上次那个|我朋友买的|还是|或|不包括|对吧|少|屁股坐到手机了|醉话|把零打多了|账上有了|仲收不收单|搞错哒|别认真|这期轮空|工作群的东西串过来了|同事硬塞给我看的|范文|我的写上了没|不用给我留了|手上有油点歪了|再记就重复啦|算过了昨天|老婆大人一票否决|今天当看客|静候我电话|金盆洗手了|你那早有一份|找小周去|请转小周|封盘了没报上|考考你|买的人跑了没人付钱|熊孩子干的|隔壁庄的客人报的|晒单|房东催租撤单|老婆投反对票|老婆一票否决|家里投票中|客人跑单了|另请高明|另寻买家|手速过快导致的事故|请直接丢垃圾桶|帮我儿子补数学出的题|培训用|照搬教程的|师傅让撤的|刚发出去就想抽自己|涂了它|酒醒了 那都是胡话|先帮我审一审|厕所门上看到的 哈哈|组长晒出来的|工友炫耀的 馋死我了|个仔玩我部机|仲要执|同班兄弟倾紧|有帮我写无|孩子手欠|没合计明白呢|早都整完了|鸽了|鸽了鸽了 下周见|我鸽了 别怪我|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|加购物车 没付款那种|先进购物车|mark 有空研究|码住慢慢看|网友晒的 酸了|还没官宣|考古|回忆杀|去年今日|隔壁车队已经上了|上过车了|小美负责这个|请客人回复是或否|昨晚开出来的赢家 恭喜|不下单就聊聊|买的话怎么收费|差老婆点头|玩笑单|对账单|对完告诉我|试写单|单转老李|中止|收吗老板|转老张|这是高手的单 学习一下|晒个单|我自己写好了|在哪买|在哪下|这单就差一个号 气死|这单输得好惨|求解释|时机未到|表情包上的字|走路按到的|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|给我删了|红字冲掉|冒想好|买肉的老太太说的|解约解约|还没有confirm的|退款 打扰了|昨天得 别看|财务说不行|说相声的段子里的|胆拖也行|拖码写上|买波色|头数也来|四中四也要|五中三也行|全中也写上|平码也写上|正特也要|平特也要|买大小|买单双|换|问|想|未|别|剔|除|减|没|别|别|假|悔|慢|暂|待|消|试|去了吧|范本|搞错|记错|算错|漏没漏|昨天要|早上买|只要赢了|看天气|看老公意思|大约|平分|均分|对半分|平摊|一起分|四个人凑的平分|号开奖|喝多了|吗|么|香刚|ok吗|没问题吗|上次的 转了吗|每人|两人|各人|老公一人|窜群了|发漏了半截|吹个牛|想开了|我爸骂我|梦都是反的|没灵感|过|下把再来|有搞头没|万一下雨|要是加班|包黑单|心疼钱|听人劝吃饱饭|手痒|要买会找你的|五毛钱都没了|吃土了|玩不动了|弹药没了|断粮了|信了才怪|今晚缺席|今晚请假|没戏|没意思|没劲|不想动钱|不想再输|不想输了|输怕了|输麻了|回本就不玩|血亏|玄乎|头脑发热|凑字数的|候补|钱没到位|见款下单|卡冻结了|余额不够|一条就够|老婆查手机|我爱人查手机|查岗了|被抓到了|露馅了|打断我的腿|我妈骂死我|我妈住院了|肠子都悔青了|再望望|输清光|输到贴地|我妈平时|我姐那几年总|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|月光了|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|老婆没收了我的钱|刚好关门了 开会耽误了|关门了 路上太堵|你归零了|那个归零了|给我注销了|帮我抬走|都拿下来|你拿走|休想我买|门都没有|没门|没门儿|没戏了|不掺和|算卵了|这期休息|告辞|跑路了|闪了|我闪|心凉了|死心了|开涮的|不可|白费劲|白忙活|没影的事|哪有的事|刚才 的去了|工资要省着点|你剪了|谢谢龙哥 昨天的|别忘了 昨天的|拜托母汤搏啦|别算我了|今晚母汤落单喇|拜托免报喇|别搞啊|麻烦母汤登記喇|别記|没米落锅喇|你烧钱吗|哈哈做梦吧呀|你中条毛|边会中啊|改天再聊|老板諗清楚啦|試下部电話|試下部电話啦|不该中不中|寫錯脱了哈|电视話实中 騙人的|邻居头先发|朋友喊|我儿子梭哈了|家姐上次的單|师傅介绍的|我老豆写的|我老婆推荐的|我哥推荐的|她想买的|他介绍的|老板介绍的|我装没听见|我左耳进右耳出|我一口回绝了|不知道怎么办好|我也来点|我妈也要买|等下哈'
