// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` L|等Q帮J今J在G就H老L跟G要Q忘T再J买I中P假U撤R替E他K出H你O痴X改P代C疯T一K退P删R祝E来H漏U给K块D那J前Q换O骗U弊V待U如R取R有O肥F同K哪S把S上N教S蚊BgF转N能P食I照H搏E趁D只P原U未U让Q测T小K请K热G少P当P过O点R笑R拉T昨N整G白R减R单K希E多O已P确F牛D外K除S哈L划R试P幫GaE司S放Q三Q暂P忙I成H鸡F怎P玩G安C也H到K超R刚L呃R头K书V必G想N群N太Q做P的Q回K又P期G马J油G见S踩C菜K吹T分G搁T呢P串V旧P作P钱L练R特G注F零I容S香O猪S讲Q神P写L接I若T鱼F都K衰G死Q占U误Q扣D麻L卖Q哇F妖T抖U美D行J哦E抹T礼D亏R怕O选R脑S去O贵T迟P然E梦O账I合L心O腰G格P杂U坐I纯U女K路J沾E举T谁O推S赢P冤G擦U顶Q算N限U和I兄L饭H明K天KsQ啊F知F停O听NtH扯T嘿G她K主H条I晓D剩I清O孩J困I下L弃U吓R通G样S身G实H留O补I强F速D啦E完K噚T得O晚N系S周J快K输O搞K星I奖G备O木F喇F糟T便R截K嘴R定J别L肖F年J字L尾I懂E佛I傻O车O哗F半P现LnR图J人L顺L左T资T没N纠P东F干G倘S剔T兑Q净R涂U才H罢T悔V边N电K辛K很G庙Q拍J落J至P突V值Q抢F巴G真Q贼G累I喝O费N传Q休R凌I雪H祖F毋N犀Q烦I登K慢Q挑R妥E闲J健G赶K元K差N按L交L抵J是N万N畀F榴H挂Q赵F利F戴G講T银G纸T扫G火K呀F龙G调Q苦G春H硬E菩G陪H爱H带O缓P牙H示R全K咋O总K借J爬H重N地J嗓I冲I姐L为S饿J气O雨I绝J晕J拿K运O求N关O仔H婚H睇L皮T赌J绿G二Q略T手N话I挣I决I方I粘R旺G或T冰I梭F更S偷G耍I站G守J省O服H终I对L撕R工P被O候U结K直L机F草Q海G答Q红LpN戏H情E物G肯I文K步F汗H澳K鬼Q票HeH信L米G历S灯I凭J包P博H几N稳K广R像P摸G归U依K甲G走K屋J苹H譬R仲P歇O口O闭F喜G闫H申R您J流O许G毛G背F勾S犹N看N珍H嘻J满O土F货L劳J嘎I国L刹R贞H楼N缩S预P导J凉R活G黐R脚H险P嗯H唉Q劲G吗S灵Q婆L咬H空O紧K尚S客L共H两O衣I汤G唱G
aO| F|yGaKrGtQiHnJkP
bK|yHoL|sI
cK||lRoHnR
dM|错QaHyIeS|oP
eO|rJaGlP|yGoIbI错QhL
fM||nH
gN|oI|oInIdJgHsJeKrK
hM|xG|oIyH
iM||yGnHeLhIsIkHrJ
kJ| J|yI
lM|lH|sHyHaKnHcIeK
mM|oG|iH
nM| DoTiHdR|yHoO错QgIhP
oP|rRdJoJkI|tRyQaPoKuH
pQ|aT|sQaH
qD
rP|nI|eHsIoKbJ
sM|sRiJ J|错QpQmIyO
tN| ShLeR|xGrHyH
uM|cG L|hI
vG|eL
xM| R
yL| FeH|sHdIuJ
㗎R| P咋Q
㩒T
一M|单E起F回D人V期R半Q天G下L遍R次J把G斤G份O会O搏F杯G身E点N手F时U路F班U条P群S句S圈I边R缓R年H定L样N成R层S辈H整G|再R就Q别Q了P说R等Q去S先Q钱P儿D一K算K买L没P想R吗H我N掉S昨U结G行P真R分R它F吃G午G份P重Q起G是Q过J要O找L的L来L老K押T饭H发O停K撤T删T漏I帮Q嘛G好N眼F住S报F数K在K注Q本R财H手I睡J字H已S啊J划Q清H转I早I讲Q牌I事G个K定K新Q又J
万M|一Q|就S呢F下S
丈M|母I|娘H
三L|注C舅U缺E单F F家U|了H买T记H
上M| J班F个S限X好D数X没Q次N回R周T去R面Q陈S吗T就H学F么S的R有Q这J话R转G抄S那S半I说P车P家Q吧I堵G下P都H封F嘛N别G礼R全G打I吃H|买S单S的O打U写R差D重U是Q行H有P这K老H月P条T抵G次H心F定T谢F忘R上K拜S嘅R得F张R都I复T你K多J太R气H呢H收P真J饭F个L报P扣H堵T先J路R事F啊N点J学H算L水H完G听F错I它G金H才P过N什D请G记Q说K场J头H回J吗N剩I少J到P下O好L钱L输J在N赢L别O去P现Q还J哦S厕G大I亏K吧J悔F退O
下O|了T期U班C先Z面D不U次Q注S账D过S回P单K数F雨K的O要S别T雪G昨U转H棋G打S完H是F写R楼F厨F价S㗎Q你N车R嘅S发Q运I号R说T單T吗N一O午L少T改R买S课H给K行S两F线G啫O|再R吧U先S不P雨D期R我P定S写O没O转H子H单J帮S月Q那R这Q发J算Q买N条Q才R别P会H想S钱K去J路H㗎Q谢F讲S上P退T号I快G老K他R落P着H面G拜K个N住Q小F啊N一L赶G气J天O考F替R吃Q在Q额T水H雪I下L停I牌H多N手P都H接J问Q理Q查S
不O|买Y要R是S对U错A写U跟U下S中G得S算S消X来U玩T改C准S收P会H怕C抵W说D啱W该J够P多H管C撤A一T用K同U变C碰V作S赌U理C P整T见H系R住I干U听E差D想O接T退D给R取C回I停D凑V必V耍V及P上P识E定R参U了O打P好N让P完E掉D聊F热F进V放I报S欠G稳S服G赖F宜U行N成Q讲F划R急J反E确Q返H搞U睡H覆F做Q拖E太P动J容H后G沾T到J搏U关Q怪H落P信L记K换J贪F等G敢N重F入S吉Q肯N踏R知O顺Q制T起O通H散G犹F出N值Q还H休G足Q|这P要R买Q就J了O看E话F问D数U算S下Q多H回F错H咯Y个O啦P给Q录Y呢S人H定R笑D今S字F是I又E住R以T忘E晒D它D消H悔A报T再I喝F撤T说I改H收S复E取S漏G去O先Q找H少H晚I喇O昨F吧K酒F价E着J上J思L帮P登V位E开J能G家J注Q啊O入R管R急G㗎Q直G赶E走D扰E明I来K雨F气I到J押U睡I息F记Q认G路K意L财F快H试G好Q呀P小F紧F账P吗J同P夜G自H大J戒E全T怕G咧T早F照G花F也Q交R还P咁K微G压U超P命F易H劲Q己I怪G重J哭F嘞T怎J续H做I弃H熬G倒J天L你L音I整Q热R新O实Q两Q么N茶H干F见G误H别K网F單I板O床G班K偷H得O担G催G本Q梦F事L脸G地I样L诉E黑H带H提H楚Q娃G刚I中J告F手K瞓H运G豫G敢S条R查Q乐G食K飞R嘅P车N信L外G机K继H拿R辣H道K在K眼H里I烟I时J听J减J
与G
丑E| I
专I||信S的G
且S
世E
业E| I
东M||了P
丢M|了H|不R
两M|组D注D单I次R份U张G边O天L|再V起H单G了J人H去I时G同G这R玩H记H吧Q分Q
个M|最V电E吗U要U零Q样V价R就S彩R能U开F L都I先R怎S位U一E女D是P图G大I至R字H的R好P人L意R菜G肥R多S中S心F点P别Q饭H啥R敢S赔S红G死H来P作Q换S算S你Q屁S错S也H比P钟H摊G包I|写Q等S再R掉U不P么V好R算T买J没J是Q方U多Q得O出T去Q下Q头J对S问T你N还I天O定P输F要P情E别K意R哦S觉E子P着Q话K呢P及Q吧Q记Q来O梦F超R利H拜N饭H㗎R彩G费G式T啦O人J押U录S选S牌H见Q废Q了L价R活I重Q赶N喇L点N旺H老K挑R搬G期S张Q该H上K想O奖J
中L|就D咗T一H奖J我H没R也O硬G不O都H吗P|我J少V你I中Q了K单S这P请I收F写S好I抵F的L没P有S看S次I老F打Q才S别H气G多P玩G喝I下R大I赔Q张P开G分F都H㗎S那R婆G回I算I群G吧I吗P吃L呢I还J哈H客I去I谢H心H倒F就K乐H再P手J喇H扣G喔G车H叫G消S屁R包H当H醒H会Q先I彩R里H退H
串S|了T
为M|止S你S|就H不R
主M|意R任E播P|了S买P我H来G的O说R单R
举P|例U|子S例R
久C|没F了F K等F|了G
么M|买V写R算T晚F意S赔S看S都P没Q么E下T还H N报S个R热H|说S要I么E没I啊L能G算R行P法Q收R思P
之Q||我S过R
乌H
乎O||了S
乐K|子F
乖F
乘S
乜T|意Q用Q|思Q
九F
也M|不Q来R许U买Q在E给F一S照S都S认H行P带R|了E样X买H要U不T我G你H的Q份S玩G个J点P同S上R咗F着F多H中H好I一L
习M|惯D|了F
乡K|下F G|了Q买Q
书H|上P|的I
买N|了S过Y O个A的J点F呀W咗Q不P啦S啊R住V它G码C哈V呢T房E喇S吗Q着D哦U我R错H这K餸H没P车F喔T先R定F咯R买F上F嘛R包H好Q股F|吗U真R输U中S嘛W单F有R算S慕S羡S死R没P胆S看S赚U钱Q行Q去I紧S气R疯S嘅R注F再R说R玩H癫R票G是R给R点G犀S好N听N我O份T利R心G赢T现S开I悔F吓T你N几G鞋E写K水G动T痴Q定S得J怕T成S车E多K线Q别N天P些Q后I啲R咩S转P事R果H干S惨P买K害S划Q新J厉S问K他R要O半S瞓P做Q回J晒O跟J啥R消R
乱T|发R打U按P点R跳V写Q H揿S|的Q重R
了L|再T N吧Q好D就J撤V你G个I半I才P啊F我I刚D新F点I哈K回G没N开F取W退R老J乱S写K要I水F下H来H大H在F也F了Q去F只J车T三J条F张F呢G的P十H喊H嘛P赶G多P头I沒G真H几Q封G台G带H请K件F发P是Q昨I直I打J删O对I高I上I|别T要T再T不O着H上G天I单Q是T等R一J点F哈F掉S撤R没P家H了O谢Q信G退Q年E吧K字G看J班F中J果F奖G里F喝H停R包J晚I来K零R接G客H有O车H敢R删V昨U麻F真Q算O事I板I心I兴H定P声I几J号Q新J手K想I写N哭F账G走E吃K话K好K午F输R赢S今P啦I又G月F锅G认H酒H慕R肉G冲R以E羡R安G服H圈H样I胆Q早R意J可F空I名F张Q重P衣H交H房F留H花G工G鞋I楼H划R减R洗F犀R错Q押S鱼H斤H存F松G大K料I觉H码K用J疼H休G差G醒I痴Q时I搏H哥I半I呀H身I子L喜H啊O赚R的L指G猫H照H喇G啥R微H步S晒P带I疯Q茶J悔I还L能I聊F结I免S全P补Q堵T记L烟H床G利R霉I先L火L份I油G费J毛G菜I
争M|气G
事L| J的H就F啦T干I打G搞T喇T要H说F|了Q单G买P不Q心H中Q
二J|个R十H选R I|一S了O
于I||了G
亏M|了D不S
云G
五M| F
些N| P人R就Q|要S
交M|电G咗H警F|买S费L去S費F喔F我H啦G啊G
亮F| F
亲I| K|们T了P
人M|家T买S J一T都T下U哋W打R生G跟S吗D多E落T押U写P还Q挤G品F退T发Q这R好G抢Q帮S讲I不O|了Q好G没S我K再U单O是Q买N张T嘅S点F落S牌F气G听P看Q押S着P多J打N的O改T追S谢R就P钱J价S他Q系R作R回O问P分T羡Q掉R注Q说K自F消S慕R敢S吗L要J
什M||不T意S思S啊I
仁E
仅M|供U
今L|天K日H年E个R晚L|不R单D了P的H中E别R个G买J再H这I停V写J玩R帮G点J起T钱P算T都P运G早H是J手Q睡H赌T人O月R咗H没P气K少J加I只H忙H我K客R冷F老G该G必F旺H财L菜G啦P免S才S呀O吧S饭J看P门F些H它G出O会G休R开P家J歇Q喔Q高H发K成G奖I码H肉I上P赢P跟Q过O大K打L号J店F戒S明R收P喝I天P样H他H热K啊O翻E行G战T
介M|意D R|嘅V来H
从M|前S不F本S|扣F账G子R上R来L回J没H
仔J| A细F撳S|点G买Q了Q到F我Q
他L|日T那U要H又T写O自S有F问R了G奴G在H报H打P回R发N补G喇H喝R刚R收I想G|了R再U买Q呀D这T咗Q的P婆T先T无F没R才T喔F下R数G说R话Q问P不O喇G天R笑R输H就R生G饭H样Q死R发O报P跟R啦H头Q都J么Q我N己P认Q改S牌G上Q赢I未H慕R要K注H食G多Q羡R来N行H押Q讲Q真N等Q中P大Q班G矣G哦T
付H|宝G H过E了I不R|了J写Q算R你H少G后Q钱O转I
代G|我H|买I
令R
以M|后P下E上I这T不R前O为S官G欠R|买V吗S的R不P为N了I都G个H准N老R再S条R话U写I库I
们K|群G G买T|不S买K追T跟R个G
仲I|有D未R要K|好P写G我I紧T呀H买G帮I呢H
件M
价Q| Q了K钱P又I不Q|错T谈S了I下I吗R
任M| H
份N| O吧R谢R子G|包G谢R
企K| G
伍G
伐S
休J|了G息K F|期Q买R事H
众T|号R
伙M||了R不R
会L|买W不V G开T再T转F计G儿I议H给K发I下H太T改Q叫G员H|不S的H会T了J钱E买R吗R账F得Q说T去G消D字G错S看H别Q雨I呢R发N人L定Q转I还Q奖G微J及Q
伞E| G
伟D
传P|来U错S|的Q
伤E
伯J| A|买S了R
估R|我R|钱T
位M|换I泊H N|成H了I我R
低M|保F|该H
住M| P别R哈S啊S没Q|该G我O住Q先H下S漏G单P别P同R咧R
佑D|我G G
体H|好H F
余J|额I的Q|写R
佛I|系G
作Q|废R业F数S罢Q剧S准S|了L
你L|看S那E K好B钱D了I觉V不G说P信T帮R家H先S写O忙C多E话V吃H确T收R的K这J懂E转I发I睇T真G等Q准S算J有Q一J放G在I个L记Q估R敢T定Q慢I意S就I带G玩O老I参Q也H给P瞧T同R人G是J点P睡F再O呢R接T没O太F做Q留I赔F自J答S还O肯R朋H儿H随T饮J落S喇J走I|买S饭C好G写O不K样O算Q钱I没L一K啦S落R他S过N这O定R个O大H单Q㗎R接S别N真I酒H里I错I忘G哦R主W快G慢H菜F息I出Q气J报S还I就P下L选S都J字F着J了L收P班G合Q道H成Q完F觉U呢P急I么N睡H才Q本I当O再N茶K先N给N呀O财H未H梦U几O那K忙J喜H已Q包H对L经R死G生I送J哪I记P门G次K雨F实G子O去O醒H己J知G啊N信J嘅Q喔J又I体H挑R睇R友I最G咩Q像H为Q看K休G款G点L懂J天K你N决P音H谱H喝I以Q鬼Q楚P傻I玩L发N参R放J白G价Q
佢M|啦S|了V买Q不R的S嘅S发T个H我R死U喇S嚟U咗P
佩H|服G
佬N|别G I|了V买Q的S呀H你S啊I咗O未H
佳G
使O|帮U咁E同U下V买V落T D写S不S|我Q单S落R买S哦S住S
例S|子Y
供M||考Q
依M|家O|别P我P
侬N|好C别R|写H
便K|帮E宜P发R玩H问S|就Q个K我O话I写R不R
俊E
保J|佑D底Y留S|买S大R叔R一F下O
信L| Q号G吗Q心S转H不P用K啊R我K㗎Q|得P成V先U信N差G回F写K不J记G上G鬼R里F你J
修J| I改T好H|没G好G
俺M|家D不Q来F也F|不T来G了P要S写S
俾M|钱C我R咗E|嘅T钱G喇G哈G先S呀I
個M| D
倍T| V儿E
倒M|霉F垃F吧Q了Q|圾F不S
倘S|若S
候M|一G|知U下H
借H|到U钱F|钱Q还G的G到T
值M|不Q班G|买T值Q
倾M| E
假M|使V了E如R设T期E单T|买T就R这Q了H下R写R个J打R
做M|饭C个T嘢G梦Q人F不U了K的G O咩R乜R|了H都F啊T好I一G到K的K子R记S
停P|水B一V S止V手V电H不D了P过G写T车H买T下Q单T|来F别T下H停P买G家G发G的F期R到I都G单P好H先P
健C|身H
偷G|发G偷J买P|了S买Q
傅M| G别F说S话S|未I我J
催E|你G I我K|了I
傻M| J子S嘅R佬R嗨R|买S信S先S才R呢S㗎S咩R
像M|这V换I|了R样R写S成J对S
儿K|再S O考H|了P得H再Q考I没Q写Q好I要Q单S别R说I名T钱J大G这Q看R会H
元I
兄I|弟I|别J
充L|电E个I|电G的T先I
先O|别X不Z停Y问X看W放V等X写G算X留U欠G空U讲W跟U买I忙E发H这G下G压T玩T帮J来E O赊D搁S生H给K收G上F报K占T吃G垫F信T去J睡K存N把I谢G好T答S告R買S缓R同Q啊N|了E要V算T不Q上G下Q看R单I定T说I价S落V动T的H着O等Q急R样E没T记P一O个K再K先H清T好P起T些F讲Q听T放R想S少Q买O认S登R楚R慌T对S输F忙S咗K就P消S吧K进G这K诉R里P报P钱J停R为G笔R吃R多K试T写N别N开H吗H收O赔S问L管S去L期R
光M|了Q顾F|不T买R
免S|了W写V E落T啦V买S下Q|住S注R啦O
兑T|奖Q
兔F
兜P||干U
入M|咗I账P|数F
全M|村R家G网U靠H是G|的G不R等S打R重S这F掉T
公I|交I司J众R打O上P P说I不P|我K买P号Q的J别R报S同R要P定R晚R先O没L又G打P车H在K他Q呀I
兰E
共I|多J|本R少L
关K|机J照H了T|事Q
兴M| D
其L|实X他F中S|了G不R要U一S个T你R
具H
养H|咗E了H
内M|存C
再O|定Y说S看Y下T写Q决T想W也V不E来I买Q议V确S落T给Q等U谈U替T帮J打I见D找S转E核T会F聊J讲Q追F考T玩R要I加H告Q琢T报Q去I选T挑T补G覆T算O通S答R战H商R幫G谂R睡I发O没I|了F定V吧V个G你Q下P就H哈R认T遍U看R单J打Q写I对T多I这O吃G虑T两G说S注J知T中J老G喔S诉Q的J伐S磨T一N等R组G想O别I喇P些G点I那H量R也H问S号S谢H选S婆H喝H急S今R讲R该I呀O
冒M|了E险U G好H|没I
写N|了W P的R上H过T吧D单F完E低B法W漏D不S到S错K给W重T我O没U好I个I清H啊R之R先T字G行T反S着O得J嘅S下H点S咗R哈Q咯S吗O喇R对J哪S等Q|没U了Q下G算T这G单H重U写O哦G得Q字G吗P该F玩V哈I家V楚I说R次R样R回F份S不P那P改S一P着Q封F㗎T还Q心H半R买S子N未S告H来O注J细G儿Q号S完I婆Q业J喇Q条H丑I前P信J图G的O有N再J去K啥O懂S什S等P停G要O就L本H老N确G啦K
军D
农G
冤I|家H|不I
冬F
冰D| G
冲M|动U凉G天F冲G|先E了O冲G
决Q|定O不R赛H|了F
况S| R
冷H| E静W得F|下S
冻I|结S G亲I
净M|系S
准M|了D信S买U N话R时G|买R个S先R下P了K
凉H|先E
凌H|晨H
减P|肥C一T点T半S Q|个S点S
凑M|的E够S合E齐Q个F|齐U了R再R写S
几N|号F乎T天P块S多Q点K时I倍S百Q折S|了H啊G要U再Q呀G行S没K好O先Q吗S中G不N
凭M||觉H
凯F
出L|去Q门I面F街F嚟V来O O院H差K入S|买R再S啊H没G啦H个T号H玩G食G看R哈H你O过R给Q呀I下R单P落Q坐I
分L|开I你E析U|没T不R写I转G你H到G
切M|别O记R|写G错G别R
划Q|掉U了U算S不R|吧R来S
刘M|哥K|了S咗R的T要H
刚J|从C刚R到E出F回H下J醒F那R才K看I睡G过F把G上H打K|完J的Q过P了O写S车E工F算T家E一J班I就U电H我Q来K吧R手O好J信G咗I出K地H老I买Q新H机K别O睡H婆I报O条P
初O|号F步U
删Q| X掉O一R|别Q个R吧R片G
利G| R息G
别O|写U帮Z漏A忘A记V入Z不A家W替X算U住X下S笑B买T报X管V接W同T录V给Q理T再S登W收T嫌E交X整T重S等E介D忙W幫W信U押W个V当P走D S动S了W客G搏W担G催H听T熬H阻F睡E闹E见H乱E问I拖D太G激H送F关F少E劝F开G慌J压U怕F封F怪J犹F喝F把G处Q真S碰S找I冻G跑G嘈H告G停E赶F饿G迟G人N打O改E取G捱H错J看K跟N落N寄H嬲G給S搞O磨E吵H提J出L|错A了J漏A单S住U就C入W落S得E的O数V气E太B打U交V进U买O上Q少E咧V报V弃C忘D注S我N不J夜G真P人F掉E到G佢E算T记P啊K意F押V嘞R去Q咯Q录T心G开F都F飞T是H手H笑D亲G说J錯B整R门F账Q这O丢E混F登Q睡F好G张E先O消E盘E你J过I给H接Q一J酒H诉G怪H它T豫F话I机J凉F咗I撤E重S路F里H点I头I回I差F搞R老J为G改G喔L发P定R庄S电H那J见G会I输H哥F走G多K雨G搏S中I行G饭I图J们F哦N水G累I玩J事K他N慢H有J也J哈L班G穷G复O烟I街I喝Q吃K用R遍P续H当G
刮M|风F
到K|家E了J没I回H半H I死F的Q我S明T傻D喊E头C吗F依H中Q未F点G不F燶Q发T底K吐G啊P老S数S|再Z吗B未G夜H期T家O的Q钱G别S天R才Q话F候U软F一K要R还S复F里R定T先Q机U是P打R去S着R呀K来Q得G次R不N啦H收R你P账T谢H买N单P算P有J个K真H心H声L在J为S对G烦H到J认R
制P|错S
刷G
刹T|车R
刺G
刻F
前O|天R晚P提U H我S面N先Q没S的P任F日R|买S打V是W下U那P的N我S吗S张S个J中R写O出F后P单O过P开H忘R赢H了N上K
剔V
剧G
剩I|的F多I|的H少I买J再R
剪M|头G|发F
力D
劝M||买I
办M|法I
功K
加I|班J油L的E上G你F点S喇H倍R了K重T辣I时G这H急G|单I的J加Q点Q注F买R再S等Q
务I
劲H|啊G
劳K| G
势I| R
勇M|士F
勾S|掉R销T
包K| F空S子H烟I|波U了P买Q个T吗G
化C
匙F
区I
医J|院F
十I||了F就S一I
千M|万F
午K| F好I|了Q
半N|天E夜D R场F仙T就S年F截T|没R的J到F才F
华D
单N|先T都D撤T退T子P没Q你P啦H写H L位G中R别P取Q重T来F已T啊R了O还S有Q身F吧T怎Q免R车G发J号G输T等S看H归S买H谁Q|了Q要T别P钱T我I错T没O看H吗Q买S消Q么S先Q这J那T天I掉S算I接R等P价S废R过J还R今F昨R帮R哥R问P翻S吃Q已Q回O
卖K|鱼O P|佬S才S钱I
南F
博F|一H
占T|个S
卡K|点E数H死H|发Q买S
卦O|了S S
印M||纸V
卷F
厂M|里F
历M|史T了T
厉J|害K
压P|着U T岁I|了J钱I
厕L|所L|发G先H
原Q|本S|买T打R
厨I
去J|掉W年T了J看D的T接G旅H没T你I别T忙G拿H睇G行H钓H哪G吃P打H就J睡H|玩B你H啊D写S买T呀E啦G的Q行G发H别R先H哈I再R喇F喔G等S天H了L鱼I头G下O山I家Q游I有R人H海G一O算R烟J我O街I澡H单P院I
参U|考X加P
又H|来D涨H加E是D发V起H被F堵E到E不Q要I打F迟G买K|价F钱F不Q中I了L送G咗I敢Q老H要P
叉S| U烧H
及M|没U么U就T嘛S吗P|话S别R
友L|问U D来H别I昨R劝S嘅R|了O的Q不R来Q他Q天O咗S问R荐F点F截T
双O|份T
反P|了T悔O|了R写G不S
发M|错Z财D的P我F过T给Q癫S来R出Q个F工K烧I重S一O红K票E俾S话S送S梦R着S大H岔S单H语I达K群J神Q图H|的U这T次S遍V先S单I了O子T玩T看O算Q句S人P老R才S别N错Q样S一P经Q不O群O早V两T包L写L发L当S么R对Q理S撤Q旧Q出H是J资L今G结G见I没P吗Q钱H音I
叔I| A昨R|了S
取N|消P|了H吧R下R的I会F取T
受M| F
变M|卦W
口M|气G水F一S嗨T了R袋P
古S
句P| Q
另M|外H一S|个R的S再H单H
只M|是Y要S算T狗E猫I求F系S死F能I|一V这C面V前T的R啦F第S个P半S问S下R了P不J呀H聊R试S两S
叫M|人U我J大R你Q H|买P信T的H你H家Q问R没Q人R打J就I了J
可K|能P不P|吗P买P就U这T的I改S要Q不O欠V没R等S别S以R我J换S写J
台J|风G词W|了H
叶E
号L|都W啊G不H也V开R差I满I还T的R|要W写T对T得F等T啦G发S下H试H再T啊H改S定U别S成I打R学H不N重P反S买K月I喇H
司I|的S没H|了S买V我Q
叻H
吃H|了H过E J啥G土R得R点F肉H药H撑H席H|没H吗H有G呢G面H一H得K嘛G不O这Q
各O|一S位I写R|份T一S都S人Q
合L|适V同E买J|人V合U多H少H再R计T
吉F| H
同M|你V一W时C意P样U E我K学N行U|买J要J份T单R讲I啦I写N先R倾T打J笑S了N中R报I才S喔S样R入J说P都P问S想H给S话Q死R住Q交R
名M|字N|别H写Q了J我O
后N|面Q天P再O生H那R一L|要T我S打U了P的P写S不O发Q买P班F定R准T天F个N
吐H
吓M|人Q死K|的T
吖F| F
吗P| P这R|我Q就Q了J板Q
否S
吧N|不P|哈E要Q
听N|我R听W P日J到H话K讲R就R不K你L人Q一S得G|不R先S嘅T了I说N算T没H一H知S中E话H吗K好Q点G到H讲O发G再O
吵G|死G I了F|了L
吹Q| W水V的U下R|水R
呀M| L你V|错S
呃U|人V你T下Q鬼S钱R|你S啦R㗎Q
告M||你U不R我K写O
呒T
呗M| N
员M| G|我R
呢L|啲D注U K张P个R几G单T個S|再R日R先S别T手G买T真R未T是T上H了J下R定S㗎R过R该I
周M|叔V一F买T的U日G要I|再R的Q了K打T快E单S
味B| G
呵E
呷G
呼C
命I| I|不U买R叫S
咁J|多J先E嘈F买S贵R写T傻R就F今H样J冻H|喇H买S钱R㗎S呀J人G哈G你T先I晚H得T咩P该I抢G啊K返I
咋O|个T P
和M| J咗E|重S时G买H
咗O| S数G佢W钱H好F你F喇Q再R先T卡G成F我I租H句R嘅Q汤G|不U未F啊J了V我I啦H先S买U下F喔H数F再S张R别R死P有S真S钱L笑R多I你O好N
咧K|困E N
咨T|询T
咩R| O你S呀R|买R
咬I
咯N| L|不R
咱G
咳D
品I
哇F
哈M|哈J L再O|哈F我S钱S买S不P
哋N|嘅R
响N
哎M|别U|错S了Q发T我R
哑I|了I
哗F
哟G
哥J| G也R别T来G要K|了Q买P咗O别S来Q要P去I
哦M
哪N|个V天Q G|钱S就T发T写S好O打Q了N我P的O定R这P没P
哭D| F了H|了S
唉M| I不R|错S了Q
唞M|一S|期S
唬T||的R
唱M| T歌I|了G
商Q|量R|了G再S下R
啊M||了Q
問W|我S
啥M|意S|思S
啦M| L
啰H|嗦H
啱M|啱G不S S|啱S了H
啲N|先X O钱Q|讲S落S买R先H数G
喂M| F老H|买F未E啊P板H不E个K你S
善G
喇M
喊M|我K你S|别S写Q
喎U
喔M
喜F|欢G L气I庆H事H
喝G|酒G了F G口E水H多N一I|的U了P发T杯H水F就H点J茶I算Q
喷E
嗓G|子H|了I哑J
嗦G
嗰P|张U|不F
嘅R|单T啊S呀S啦R喇R|不R
嘈A| G
嘎I|嘎H
嘛M| O
嘢M|加I|喇I
嘻J
嘿F| G
噉M|讲U D|下Q
噚T|晚R|嘅Q
嚟K|做S|乜R呀R
四M| D
囝E
回L|家D个C Q再U去S来L老H一F事V消G本H话P你P下I玩H吧Q|再U定T别R下H行H我K家G啦F单Q当T一L转F点G打R好I话J饭G吧R这Q钱I吗H算O先P说O
园I
困I| F
国G|足F
图J|给I发G片G看G|我H的H乐E啥U看H写S就H来H行H
圆G| G
圈J| F|了I
土N
在K|家D吗B H忙E来U打Q想R吃G还Q别P我Q不K的H开I旁H追S|买Q班F账S下Q在H不P定U么T过S别Q头J呢G一G吗K那Q地J的P会I赶P门H场H上O家J再R起R单N空H口G手R院I结T
地J|方S铁H都U J主H|买R写S去G来K
场J| I|买S
圾M| H
坏H|了E
坐E| F
块M||斤H
坚M||不S
型G
垫E|着H
埋K
城F
堂K
堆M|人R
堵J|在G的S|了H的T
塞J
填P
墨G
壁M|群T|姐S都S写P
士L| F
壮E
声I| L点G
处M|理T都S|了T
备P|注E用U份U忘U下S选S|的Q是G了K
复O|了V K盘T制O你S|了Q别P
外G|卖H F再H|了J到G打I大H一H
多L|少Q个B打U点W人O谢I下T L余V说G写P了L年G钱R转F发S客S是S啊G些U啲U注G想Q咗P穿H给H落S先H喝I亏G久J|一R本S点R不I再P买Q你I退G转G零T打R先Q要R都Q减T等P好P晒G当H成Q想S啲T用I适P我L思G次J合P能S家G写P谢G些Q水I意I照H注P板G行R
夜I| E宵G都H|得H了Q吃H
够J|就S位E钱P P|买U写S牌G啦H我G
大K|姨U家O佬H雨G舅S概Q胆L老G前T吉G字H神V师P点G忙F吗U财H学I早G叔P的N|买R一H啦G打R头G下Q呀G子K喇F帮G是T喔G看P出I过H记J笑R还Q押S说N就O这Q没O财I叫Q姐I早H生H
天L|买S P没I的P再P不P了F打Q去H天K见E吧U别U理G第G写O还J喝G回F头G补F周F早E意F最P换F買T来I说G漏P给K接H上J继G冷G加I欠H听G放J出H赶G就P结H转I先P约F降I聊G忘P特H好K已R|了K你I家D下R去H今H雨E点J的O打Q写Q吃F多H单O空F得J这O班J落U没K买N转I来K睡F再P假E老G会F忙G钱J几G牌F热H注S地F死I还H给P酒G喝I水G球E事H报I饭J才S替R心L码G谢G么I赔S啊H押R吧O大K账I拜E号P天L拿H张O手I起P看P发O学G试G资G帮Q工H儿H上I疼G菜E见G到O澳F预G什H赶G啥H整S生I重I是L两G眼G路G服I喜I出J着J吗P茶I掉H该H对J息J抵I意J鱼I听H有O夜I冷L做G步F
太L|阳F D吵H多O卡S|写R不N我I错R一T买N点Q晒G定S好G减R
夫J||了S
失M|败P眠F
头M|一E发B买W像E上U了K疼H给G先O押T的Q再O大G下R買S晕I还J见G都P|次D买H了J钱H单I回J算S的R你K写P换I这Q成I起G数G下J在G来K得H俾H跟I没P喔H发P收R
夸M|张T你G
夹K
夺M|冠F
奇M|迹G
奖M|金I J没G|买U了H就T我G再R写R单T的S打Q这Q看P都H收G睡G说Q为F
套I
女J|士E F婿O|的I了J玩U
奴H
奶L|茶F粉L|钱I了H
她M|买I们S不S|了R不R要G买Q下R
好J|了H久E运D像S几D热E看F嘢E别V再R呢Q不R吃F笑S消F在S夸U大P曳G吗J喇J抵G些R得G好R累H奇S玩I的L梦H点J叻H吧G冷G买Q没O心I老H返H兆H耐H比T攰H险K困H钱G|再S我K你P人P声D笑V板F息E胆V给G落U错Q气F下O打I未F呀Q别P哈K不L年F等Q要J才I头H中I来L晚G了N算I到Q记H重R闹I撤R一P写N见H手R事Q就J刚H这O样S对S都P没O睡H好N口G行I真R客O嘢I想P钱N两Q情H先N字H图H
如O|果T U下F不R|买R就N打T钱S没P样S你G个H下S天R定R写O封S多Q班T老P发R再S一J
妆G
妇M||了P
妈L|要H I买H说J|不S一Q来R你P说S给Q退Q我L天P
妖T
妹J| G儿F也Q|买Q带H
姐I| E说R|了S买Q咗O的Q不R记G
姑C|娘G F
姓H
姨J| B|买W了Q咗Q
娃I| F|的T得F不I
娘K| J不S|了R我G个H的H
娶F
婆M|不Q了E的I要J回F先Q发P话Q就F没O一R|不Q再S买K这I撤T下Q算T回R日H多H说J手P等Q报R啊K收Q饭I别O退R个K班H批R去H知G喔I到I管I
婚G| I了F
婶G| C|了P
婷F
婿O||了R买P
媳M||让S了N
嫁G
嫂J| A|好G
嫌H|弃E少H
嫑T
嬲G
子K|好E来F乱Q先T收F去H换K放G的P多G给K真E说K也R考K呢I在H选H帮G|买R别O我J完G上I多F就R这Q当R你K单S先R钱K等P思R撤T也H吗K死H大H会H动G消S
孔H
字K|慢F别G都H丑J L啦J|点F好H得I别K就F打H我P谅E丑I你H看J楚H
存P|着S档T银T|吧S行R
孙L|子H|机T手S别R
学K| H费I会E了E啦I着T要H|的S了O买O你H咗R写S交H好H贵H到G
孩K|子K|的Q发R买S手R要I了L上G不O在F
它I|了H L|买G
宇G
守E
安L|大S逸G心H L慰H|叔R买Q
完J|了I这J就R我I再O呢T牌G|定U聊E一F写T发R就I个G决Q说R诉S睡I再O你P别Q这Q吃H回I饭G来K
官L||为G准G
定M| T了E别S中C要G打S吧S的F不Q呢S主S|再V你T要R了K不K先R中G单R给R下Q就G上J吗R
宜Q|点S|买R就R
宝G| I
实M|讲S N|下S
审Q
客J|气B人K J都R|没T的L问R别Q话Q
害L
宵I
家L|买S都R K写S说T收G别P玩I好F人H老J一G下P婆P去I娃G|了N没R未G一G你J都G写Q去G中S下P事R看R的N买O笑U着J吗H在I饭L子K来J单O啊L财H好I到K再Q牌H回P个K信P别O啦L嘛H哈K过P起I他I
容P|我U易H
宿F
寄J|错F|了H
密F|码F
富I| E
寫M|低D
对M|不S吗X P个E好S一K别S劲P面G完S吧Q上F门R着F就G下J过J的J鞋I伐T|数D起D住U下J对O了I用T先R不R说G一H我O晚H就J你I没J中I吗Q的P个I好G号R改Q账K
寻P|日N|嘅U张S买R单U寻T思R
导J
寿F| G
封L|顶Z盘K信G|就T不S快G算R前H
将G| H
小J|钱D时F玩E的R刘P了G Q奖F意G姐I单F声H号F那S|的R了R一K要G记F个Q大J问U买N多G不Q思G写Q都I你S到Q发P开G单H期T天S这Q也G怡G按S
少M|了H本U打V少F下S些T啲U点P好U一Q喝G吃G赔Q人O合Q再R|了I个R没G等S号T一P定S零S转H适R本Q你K啲T着Q这I说P打S些R先P意H呢S
尔G
尝G
就K|这B别R好R算S是J写P下T买O当P取W它E咁G发J中G来G想J一F天S听G我F信E到F要I P收I没G截G睡I后S爱G问P戒G完G开I看N拉S免R起G撤R|这I个I些E要S样F点F你J它I今D看R多J问R别Q的K心G几I倒T用R注G张R么L单I口H说P大H信G开G下N退S该I玩J是R晚I不O啲G着R悔R两I欢I在N
尹G
尾N|款F数Q
局C| H
屁R
居M|然R|买S了O
屋E|企L里K|了I好H喇G食G呀I
屏M||了J
山D| H
岁I|钱I|了K
岔V|了S
岸I
峰G
崽D
工G| E作G未F先E人F啦G整G|再T一F就T不P这R才P还G结G发H你K吧R算P少G
左M|右U
差L|一K H点N啲T钱G你H|忘D中D没P买Q点K就O写P忍R过H住R赶I想P错J撞F这R打R我I睡G手T车Q去S算Q
己L|买I都T记V发T J的H留P选F去T|买T报T你Q
已O|入B P下T写T付H录S|记U报U买S单S下P的R止T盘U我R看G有S转J别O好O上Q过P
巴I|适E|得I
币L
市I||了H
帅E| H
师K| D|买V话P说S未I不N死S了K算F
希I|望H|中H
带K|头Y了F的G伞H我G钱H上U娃G|买T去I下S押S子K你H的Q
帮L|手I我N衬F写E小G佢F邻G同J他J陈G细H看S|买F写I的I记F帮E了R下K看P上G落H报G要J再I注G查U姐E对S老I不Q改S打J掉R吗F退T录G婆I撤T事H删T妈G弟I核T押H问O消T定S垫G换S居G取S家R追I得Q他K子K没Q选R仔F人I李I多K带K出U佬H都J公H排F谢H号S搞J表H算P给T孩G爸G过Q住I两O低H孙G照G哥K交Q挑P摊H主S些I行I该H点I
常J
幕M||了G的R
幫G
干J||呢G
平M| E安D了H平F|我R不H
年I|了E好F回F没F的P轻R货G|好F就R大H过H人F我O的P它H单P多G买Q来J还F这O月G没I
幸R|好Q运G|没Q买R
广H|告G场F
庄M|家R
庆I|祝F号I
床C| F了F
库E|为I|准I
应N| N急R|写T买R
底M|买S P单F了F号H|不R买Q我J你G
店I||不H
庙M|祝T
废P| Y话D
度M| G买T
康E
廖G
延Q
建M|议T
开K|心I过U了O张F啥E车J什F玩O门F奖K会N几G多H得G学J错S|我J再Q的Q啊F看F一H么I笑P号F说T好F都G什G定P不J买P写N呀H张G真I你J开I车I会I睡I喇H发J信R要F未H别O为G
弃S|了R
弄M|一E错Q丢F了T
弊U||哈Q错P
式P||样Q这Q
弗V|要V
弟M|别I要I报G|了Q的U你Q我N咗P
张O|不S到R是S写R了G的S你R|不S了P瞓Q都E咗S没R个H买O
弯H
弹R||的R
强E
归N|老T
当P|真V我W没X时S单S|没U发Q就O傻T这T有N到Q是P费G看R板Q吧R买O下S
录N|过U O哈S入H|没T
彩M|头C都U G金F|买S的T下Q就P
彭G
影I| H
待S|定T|再R
很H| K多Q|人Q
得K|别S上P很I钱T闲H真F不P少F下R行R要I清F美R吗S对P顶F呢R起I我K买N食Q早G事G出H了O玩Q|没S买R了Q嘛T么R先T你G我O吗N点I上F疼H本R呀S落R少O啊Q中G等S改S子J好J啦K算P起S饭H问R帮Q看Q住P咩T成Q
微I|信J|转H
德D
心K| K慌T思S态F写I疼P发R买F跳G就H|不O了P报T好L买K有E撤T发S点G下Q一I的Q错G先S
必K|须E中L|信T不S
忍M|住T|了Q
志I
忘H|记J删T带G|我G过S谢F哈G买P写O上L来H喔F的O不O昨P今H等Q忘H哦H天O
忙H| K不G吗E得H死H吧G到H|着E忙H的F
快I|点D写C G递G啲E乐N封H到G了T|了I写K要G啦E到H盘H哈F掉T机H
念J|紧U
忽R|略T
态J
怂Q|了V
怎O|样T|算U写Q的T都R赔R不I看R买O
怕L||买I就G点H别P写I上I不P发J等R先L
思M|不R一F寻R|再T错T不S了P啊U晚H啦R下I
怡G|情G
急J| I着Q死G写S|急H慢I别S等R
性H
怪I|你E我I|啦G了H
总J| I之R算F数J|本S你H
恁H||啊G
恋C
恢J|复J
恩F
恭L|喜L
息J|一T|期U
恶U|作S|剧S
恼F
悔N|了X|了O
您J|了F
悬W
情L|况T
惊I| F
惜M||了U
惠M||买T
惨I|了L
惯D
想M|想X V到C一Q好O法R多U家E买K我H你F改T玩Q中G哈T得S这S不Q出I退Q要P起K撤S越S动G赢G去I下P|这R又S再Q别T钱Q少T下P点J等T样R你O算R说R气F没K买K它I美S啦S先P单P怕S奖H就I天J去J号T道S上I一L过I
意M|见V了I就T思O向T再S好K身H|不S再V错S算S别S单Q晚H先R天I买P话S写J变U
感H|冒C谢J|了J不P
愧E
愿H| G
慌K|写S
慕K| Q
慢I|慢H写D来G|写H来G急H
慧H
慰F
慳V|返U|啲S
憨M|包U
懂H|的F Q就I|么R的H
懒M| G猪F
戆U
戏M|飞G|的V了I
成O|新G别T本Q港H晚F现I清I高J夜I大K零I|班F字E啦J多J币F我J未H子HgH停H淡I不P铁J金I呀I
我L|没S J的H也E重S先G这F不Q了E问R来D都E在H上U刚C才S打J是G最T家I同P别U就O买K帮I哥Q落I退R儿P写K女S睇O又H挑T呀E要K收T中I核S呢F至U账D一L信I消U改Q妹P追E听H前T选Q自I第H头I啱F钱R早R查R嘅S得U怕Q如T换Q拿Q划T依S照G好I们K压R妈L哈F喇G封T交Q保R考S睡I去L垫G再O电P做G盯F算N顶R研E手Q知F瞎T未R怂T推S说O忍S肯T吃K定R出J和Q搏S邻S倒G啦I喊R抄H迟S下L顾G付H放Q用G覆R本J真G当O回O反R车G心J大O估T侄P|没Q不O跟R问Q先Q发P重V改T了N期T别Q才R对Q些F来O再O去P昨S婿T你K掉T都Q头P死S婆O要L也P落J虑T行J退T算P核T单K哦Q时Q好K转J有P住P悔R已S咧S晚Q说K听P嘞T出O带I公P面H豫V乱S咗L给N帮J喇N睡I班I上K话N写L思Q决S中J么O是N过O动S走R差F水H个L生G年T次K紧R啦O叫H咩R赚U她P取R大J呢P客F慢H啱G运H啲S理P那O照R菜H心J啥Q喜H这N送H骂S商R醒Q犹S前Q己K高Q慕S红G关S然S猫H想N知O注K为S忙G在O朋Q楼G奶E主P老O超R查O跑G绍G羡S参U准P队G等P胆T款T各S笔T笑N让J砸R以H量R天N單T亏T练S还N经S群H整K新O如R煮H梦I录H酒J管G谂R仔R陪G返Q同O几L到O医H门H种J瞧T每Q聊I托I进J加J工J赖I式R很H包J舅P记L份L洗G够Q传R补L间S空H碰R信N能K名P消P漏G口N两P后O而R偷R嘛N娃I封H满H卡G迁S球H假Q路F开L便S咯P跳H令S押L敢N
戒M|了U烟G指G酒F赌R|掉F
或U
戚M|们T|了R我R
截N|止G图P啦F的S|的R未D我J里T别R了Q没H不S
戴J
户K|了H|了Q
房F|东T子I G租J|钱I买Q
所I| G有T
扇F
手M|滑R机K误U写F头P买G术H快R啦S酸F睇S喇T套G抖N|乱T字G换E出S发P了O慢F住E打K去R用F是J重F下R号G旺H写O别P一L紧O好N新G误T都G话G份J充G哈R个K按N老J刚I错P大J在R冻G
才R|买R写S下T算U不U要T冲U没G押T有L睡H跟S看H行Q|空F买T发E写Q要T的J呢T来F算Q吧R不L这I那R钱R过Q数S完F重I电I
扎G
打O|了V麻E牌I雷F死V听W算P扰G字K完P包F哦U哈U球E错N住T折H O架F卡E平E针F车G嘅S咗T工G风F电J多R啊T烊F我H边H叉R|慢E到E话G就R将E哈G买Q比T折U样T去K的P啊Q算Q再P没Q雀E电H份R真Q说R未F车H写P子G你K住S半K睡G这O了O结S零Q炉H贵G玩S想I他S点O球G勾F
扔M|钱S|落Q海Q
托M|梦G我K|的H了P买I
扣K| I了E
扫B
扭E
扯V|淡U
扰G|你F
扶F
批P| S|了H
找J|别V了G不G续F零H我I J|写U钱E人R的R买J了J到G
抄O|来T错T给T的R漏T|的Q我T你S
把L|我F它W H钱P握R车F那S|再V不S个V了K给H吧S写H下S收Q说S单Q去O换R
抓M|紧C
投M|了Z F注U
抖M|音U了S发R
折O| O|了I
抢J|钱F到H錢G着P|咩F的U买Q啊H
报N|单B过V了R一E价U到E纸O不Q个J|价S买S个J单I你Q要S上R报S
抱J||晚G不R
抵I|不R买Q了I锡G|抵S
抹T|了T掉Q
押P|了Z K金E咗R|不T我Q
抽P|烟F了R筋G|了Q
担E|心F|钱H
拉M|倒W|吧P
拍M|谢E照K板U|我G了E照H给H发H
拎G|咗G钱I|你H俾H
拐M|了T
拒R
招E
拜I|拜H的S K号H过G|了H拜H
拟V
拦S|住S
择W
拼H|音G
拿O|去W给E掉S F手R到H|准T不S玩F的O了K乱Q打T你J写Q来O别R去P先Q金H意O漂T机R主Q
持D|你H
挂M|起U账D了G|了F
指J| H
按O|错X的V到T这G出Q|写G不U了N算S的N
挑Q|的B一S R挑R|个U
挣E|点H
挤I
挪U
挺F|好H
捂S
捞D
捡N
换N|一X了F S掉V咗D车F个J|了E啦G个S好H多H手D新K币F机L班H写S号Q信G钱H像G别R清H电G车G子G再Q下R微G头HgH大J作G在S等P换Q是G铁J高J气F淡I金I零I不K
捧F
捱H|夜G
掂M|量S|掂R量R
掉Q| S吧V这T一T的R|个U了J单O里H
排M|骨F队J|呢H到H
探U
接L|着A S写F孩F单I了R一F这R下G哦S电G|子F了R学G来H路D孩G话H这R玩G
推Q|介W|的H买T吗S
提K|是U交V了G前J醒K|买S不Q
插F
握P
揭V
揸M||先F
揿U
搁R|着T
搏M|一E下D个F杀F|搏G
搞M|一E R快G漏F掂E忘G点F了S定F|了S我H不R下H点H这Q
搬H|家J|了G
搭M|车D
搵V|你G
摆M|酒F|了G
摇R
摊M|了E
摔G|了I
摩G
摸J
撑F|了I
撕U|了T
撞H
撤T| U回W单S掉S下S吧S一Q的S|吧U来R下S报G别Q你R不I
播M| E说S间R|的R了G说S买P
撳W|钱F错T亲T|你F俾F
撸F
擦M|掉U
攒Q|着V
攞M|粮C|嚟T出S
支M|持F|宝G你G
攰D|到G亲G
收M|到E回Y手X Q这W工H一C款E钱C了R藏U摊E单J漏F着F就S好F档E下F据E咗H得T完G|没F再U未E写R吗G了O别T种U到H钱J复G才T吧I我N不P哈G算N就P话Q有H发J点J好G机P的L成Q码H
改P| U一X改V了J好U主S名E日I成R不I小S下S吗S天L到O单S|下W等V了H再R别S去F意U点U这I发R先R还G来K是F的K落R注R吧O玩R叫F吗S帮S牌H一N买O号R单N打J
放L|心B假B着S学F弃S工F一S到T你H P|了J我R写H不J你H别S一G抽F
效T| W
敏E
教N|练E教S程U一R学S新S你R|下T么T我R怎S的P单R
敢O| T下U买P收U看F整T写R|了Q敢H么S收S吗S
散M|了U伙U
敬H
数M|一E字O先S喇H我G俾F对R|下G算G你H不O定T要U过G转G等Q写Q一K
敲M|门F
整O|了V点E一G两E天G起F|了R没T别T不Q个J你Q
文L|化F
斌F
斗F|地H|主H
料M||不S
斟U|酌U
斤J| E
断M|了H
新K|打H的J车G闻Q号G写R发Q H单J澳O|这R啊F啦G字H写Q发R
方M||买S打G话I
旅F|行H游J
无N|爱X视X Q聊J效Q误F|买R写G
日L|先X再Q不F嘅T落R去I本F买R一H好H张R吧T快H写R输G嗰Q|落T不S钱F这T买R你G写T嘅S到J先G注R乐G啦P单R张S呀K讲S未J聊T停I死J过J人I吧R一J下R食I打Q
旧R|单T的Q F写G账K|成G换G
早K|点A餐D起F就Q K唞F饭I下R有T班G|了P就R单R过Q睡H早F好R写O说T这Q中F来H发K钱G想F别Q我R一Q心H点G子P家H那Q呀G
时L|间J打H再S|了R要S买S没I定S再R个R我O动S是P多H
旺E| F我G
明N|天P晚R白G儿S|再R的R买S我T写Q才S见I转F还H打Q来H得F落R要P家H别R发P给J拿H考H结H聊F补F试H那R会G是I雨H钱I没H定S周H学I加G工I
昏M||了T
易H| H
星H|期I
春D||了G
昨O|日T天N儿R|的Q单S这U买P了K我I张T就S一G今H没J喝G梦F天K钱H是Q还F写O打Q大G转I报T下O又I睡G球F去H抵H漏Q到I给O亏I发P啥E号R看J输J死I气J忘P差H开L什F谢G雨G真I几G过N回J掉H多L做H買R嘅R老H算K在P个N扣G心G对I酒H比G听G早G点J欠H中N班I空H样I收K啊H手F咗H押S见J
是M|这S不O上R下T P我L发Q那G要H老K问H别R昨P单S给P今P有I还S你K第K刚T啥S算O它I重F太T开G打I前R好H聊R让R同P测H|写R买O期T天Q了O别Q真D吧Q还U人H看R给Q打P法S昨S吗O婆G思R多P才P个O奖P等P要N财Q钱O再O着R稿T头P单N发L下O账P那O笑G玩K错Q可G撤S价H啊G己I重R算Q收F回K新G张P啦R车Q自I哥I没K消R说I班Q图R么N改R忙I对P
晒M|啦G钱Q
晕H| I
晚L|上J安C我T别Q又E帮H中J有G开L都Q晚S赢J还J先F买L做I啲S不N了O忘R嘅S吃H|买R的Q这T再R写Q点H啥D见E就P张R球F要P过R单Q是Q咗H一J着H去G都O梦H定O打O帮R输H玩S比H人O到I押R早H大I起H先I明R加H气L少I落P财I饭I奖K对G准P它H马G有J猪F什J吃K子G平H停I账H意H踢F请I啲I扰G波F谢H不L
晨F
普I|通F|话F
景E
暂Q|不T停P时K缓R|不R下T了G入S记S
暖G
暴J|富L
曳G
更M|正S
曼G
替M|我Q他G人S|买I了S打I的K写H妈H
最M|多W少W低X后I高X近K|买V打S了H一K下R那T单E发Q钱Q多O来P样F行S点F
會Q
月K|号C了E的R|的S给G不S你H开I来H婚H清G没G号I啦L
有K|空F没R错R误U人O病U你F名S时E得F乜S写Q变T咁S来G事I感H咩R位R钱N劳F问Q鬼Q錢T出T我H别G食I这Q|买S这T先U错V写P么U号U用V来J我J嘛J住F题S吗P佬S要P会U再P啊P饭I意R一J跟T该H说K老F啦P看I个P车F样T找G乱H觉I得K单J都P着Q哈K押Q额R感F开G怕R有N手H泊H人J少I吃H福H算N帮Q的L才Q议R雨G别I出Q停S注J㗎P茶G咩R思P
朋K||问V写H不P的K嘅S绍F劝R家H来K
服B| I
朝J
期M|的R没F差F都R P停T这Q免T吧S中K用P还G出G|的Q期G没G下R单R人R了K不I开H都R帮S呀S啥E大J你P几G中L一O些R天R对T抵J赔R过Q别Q惜G金H可G押S再O算P
木D
未P|啊E I定T停G呢G决R谂S返H瞓J确R|定U好S啊O掂R到P
末M|再Q|车F
本M|来Y钱S期F就I上R|没T有U发Q的R写I买Q不O老R住R个R
术G
机K|换G乱R场F图S号F K票H上R|的R不N字H买O乱S别R用F啦G话I贵F
杂M|志U
李M|写T|了P要G我Q咗Q
材M|料E
束H| H
条N| O是R条T为R别Q发H|了Q是V的R再T准R好I个Q
来K|了I再V不P一J玩H没F着S喝I无G你H买I坐H我I找J的K问S几G矣F吗F真S|单G不Q别R份U嘛T了Q要T来H没S看S及O个J的O好J收Q定Q到K先Q就Q再Q人H撤S酒G哈L多H玩G他P理R里H点I起R子S今S下J都I等Q回Q
杯I| L
松J
板M| K那G写I好J别O在J的S再G你J不J今I免S赶Q|个H一F买R得S先T吗P了O我K的P气F你I天G啊Q该I及R哈P日Q落P未I啦P就S赶Q要P点I不L别Q在I下L财J话G住J开G算P才S咗O帮N喔P没O定Q头Q账F给J
极E
析T
林G
果N| P还S没O买R|买S写R一H这S就N才R
架K|了J I
某M|囝H|无H喔G
查M|收C查U过H某H|别S再S这Q囝H单R
标M| G
树G
校F||了H
样O|报T的Q算T板S发S就E式S单R行P L对P|不V吗V多V对R单V得S看S中R来T别R以R买G没R我P钱J下R了P你O可Q老R几R重Q就N
核Q|实U T对O|再V了G没G
根H
格M|式U张R|样R不R这R下R
桌J| E|的Q
档M| V先F口F
梅E
梦M|到G见I想D啦U话Q|的H发G到H醒G了N号G你Q梦G我K大G
梯G
检I| G|过H下R
棋F|输H|了G
棒C
楚K|了C|写F买P
楼H|下L上H I|陈T太S在G王K
概R
榜H
榴G|莲H
模S|板U拟T
欠J|你D就S的K我I|转F买S一H你E就S少H写O
次M| P先T你G就T买O见G都E吧Q的P来I次T剩I啦U我Q这Q算H|单T了I你I不F写R我I的N次K这J点G错I来I看S买N落T到I那G发G抵H里I谢H吗P打S先H饭H帮R对I完G起H真H家H面I中J
欢E| H
欧F
款M| I|发G算T
歇S|一P T菜T|期R
歉M| K|晚G
歌G
止M||单Q
正O|式O确S月I买S|的U
此Q|单S
步M|步F
武F
死K| K了I人G喇U都T鬼F佬H我P不Q|不O成G买O打R写S日H
残T
毋U|免P买S着S敢S通P|啊T入R喔S写R哦S
母O|汤Q娘H|漏F错F入S
每M|人U个G次F|份S下T注Q人O谢Q
比Q|方V分D我F赛G如S|了G样R说S咗G
毕G
毛K|病G
民H
气I| J了E死P预G旺H好J得G人J一G|了J买P报G不N错G人H样F
水J|果C报S紧V鱼V费F O没H|买S信T没H少U到G的Q手G了K
求L|中C|钱E次H就H中G买Q
汇G
汉H
汗E
汤M|漏G入S|错F
沈G
沒M| G有G
沙E|发F
没N|事B说X定T钱T写S赶V须Y人G错D空D想R选W给T买P确W录W啥C跟R下Q别E听R到P同V带E份T见K收Q要T其F停G打Q心S批S付U良D睡I多E用E讲T忘E谈V关E出H了K落Q吃J中K雨G记R真U赔U转R电L少G答T来P天H喝E意G让U精G迟E凑Q几F核S上R热G退G完F水F进R结Q饭G网F风F本T商R算P洗G抢H喇F叫S晒R赢J封L信P嘞G车J回N镭R开L得N|过E上R完T买P别R下R好Q没G是D你I谢C写P错H清P他Q的J定S吃D算Q饭H该F都E进V看I哦U心P呢P钱Q天H成Q题G我N死F雨E等S意P楚T到O来J也F少G今H人H转G号J懂Q及S事P单O理H么I快G撤Q点K大G记Q同T不N动T见I烦G说I账P紧F婆N冲U工G握T胆U急T会R爱H去O运H咯R还I新I消I得P梯H赶G真G顶F电N找G命G靠F当N那O乱R路O有H嘛R哪H出O聊H话N掉I喝H确Q里Q门H年H起Q入R菜G打L量J病H啊N㗎Q认N放I
河E
油F|价F了E L|钱H
沾M|沾H|气H
泊H
法P||了T
泡J|面F D汤T
波M| R
泥F| I
注O| J意E不H就S写F哈R回Q多S改R|再T吧S哈S都H出S了O字E
洁C
洗J|碗D了E|手G
活F|了H
流M|量E水E G|发F了I
浇F
测Q
浩F
海E| G
涂Q|掉Q|了S
消P| T吧T给R|我P的H
涨E|了I价K|了G
淋E
添H
清M|楚L醒Q了H淡I掉T|不R下T买Q吧H打G别H我P等Q先N
温D| H
港M| Q币H队G|了P
游G| J|了I
湖G|人F
湿H
溜F
滑P|了T Q
满M|了S月I人G满F
滴H|滴G
漂M|亮F
漏H|咗E单C我F K了P掉F买U啊G啦G呀G|啊G我L的P单R个P吧S呢I
演M|示U
潘H
澡G| F了G
澳O|门R|号I中F吗S
激G|死G动J气H
火E| H车G
灯F| F
炉F| H
炒F|股G|了H
炖D
点M|头R的R忘E吧W睡F好V睇U错Q小F发G点F办V乱G算S一G球F半E会S来I哈F再P给L就O了O啊G下P别H落Q怕R我P没I困H定S|钱G了P下J好N再U没O得I等S一J呢Q不K菜F错F呀T气H㗎S买P算Q玩J止E老I的K单I上K事I才P款G家I起J定R封G这P发P啊P吧I
烊F
烟A| E钱G了G|了H
烤E
烦J|帮I别S你J再G I写G记G了K|了Q掉S出T认G
烧I|了D烤H|了F去G
烫F
热G|水G死G不G|热H不H
然I|后E买R
煞G|了H
照H|旧D写D这S给G顾H片H发H常G看H L|写I下F个Q喇F我J行G一R就K啦H了P
煮B|饭F了H咗G|呀H
煲E|汤F
熟H
熬F|夜K
燕E
燶R
爆J||不S
爬F|山H
爱M|买P玩G吃H|个I的I这G
爷L|爷H G
爸K| F要G的J买J|要S不P来T
爽E
片M| F
版U
牌J|去F J号G
牙F| F|了F
牛D| K
牢G
物L
牯U
特I|别D|开H
犯M|了J
犹O|豫O|的T写G了F
狂U|打R追S
狗E| G|了H
狠D
独M|胆T
猜L|的E|买T
猪I|先T F肉I手G|买S
猫K|踩W F|到Q了G
猴E
玄M|学G|图T
率N| W|买T了T
王M|要G H也Q|了P咗R我Q的O下S
玩P|玩D了S笑Q一E手I下Q O牌E啦T这H的P哈S啊S喇T呢O㗎R嘅Q住Q|啦Q真F个H咋T话U没S这R一F单N㗎S把H上F买I天F下I了O吗R
现K|金D了R|还S赶R了Q上P要S你H不O
珍E
班I|了G车E K呢G人Q没G|买Q你J定S钱I记U下Q好P死H上H
球G|了R赢G|买S
理N| O发K
琴M||嘅T落R
瓜J| H
瓶F
甘F
甜C| H
生F|日D D意E了J咗F效T|啊F买Q点H啦G乐I一K别S
用M|写Y的S回F等C找F管S我Q钱T改G N问G退H不S你T记S|我I你I不Q写I照H下O电H机H婆F直I量F班I名T
田G
由I
甲G
申S|请S
电H|话K费G了J影G梯H动G先G|再V写Q说Q里R买S电G打H好G不I接G车I没J坏I的L
男G
留Q|到U返U给U个P S了I住S|钱R个T交V不R看T的S给I过S吧S别Q了I写Q饭R年R租S啲R用Q
略V| T
番Q
疑M
疫F|苗G
疯M|狂S|吧S买S打R吗T
疼I| G
病P|吧R|买R
痒G
痛I| J
痴U|线S
瘦G|了D
癫T| Q
登Q|的U嘅U记J机F了R在T|没S不R过R我O
發S|錯S
白M|瞎T了F的F|钱T一F
百L
的M|话T钱F N单O旧T那P一I这T例T还S不P都I别P啦R吧Q写G买D我J就Q菜G才T命F要G日G心F换H抵H账J手G截S庄S为R聊U当H时J新G酒G天H名P快F发I你P啊Q重S下H叫R跑S|别Q这I天H不N看S转H你P到I个P要P发O条W再P收J买K抵F吗O单O的L等Q张P赔T写L清H就O谢G才S着I次G当R扣G板G金I录S用H给K行Q图T报S对P打Q掉J气K撤R问S是N今J账P很F晚J知U好O明G起L大J误S完I能I错O回I死P消R友H西U无S话Q带R候J运H我N容S说N核S沒G旧S号J假S记L关R新I呢K机J干G兑Q玩K翻O出N
皮M| F
盐D
盒M|饭G
盖G
盗U
盘M|就S了Q
盯F
直I|没E接I播I买Q觉G在G|写G停H你G说S
相L|信E亲F邻S
盼E
省R|了U下R点S返T|的B吧S钱Q
看M|看V到I得D住C了G你S准D完Q行S不O再R下I错R的Q着O见J电G过H哈S情R能R直G开I N一K懂R对P热S心S仔I淡G戏R|不P对U了J写I再O情V的P机D下J气T么T重V看H楚I号T发O定O说O吗I没L况R个P先Q到H张F懂Q奖I你K买O啊G聊G条R这J人P能R播H影G撤S睡H什R等Q已R细H啦H视H息G闹R图H顺H得P它J喜H心Q只H期R喇I思R
真J|好E敢T P心R香H假T多G买J乖G的J要H贵G歹H冲R|不F我Q了O住R胆R钱O会S嘞S落Q势H癫R错H线P啊J
眼I|睛H|错V字H
着N|玩R写R别T凉D呢G先T不S了I给U点J打Q买N等Q明Q|我O写N等R买K了P给I来K奖H别P点L就H好J
睇M|嚟V戏C不T波C住F下O医G|不T明T得R生G啲R个F运I
睛H|不H
睡F| E了F好E觉H不G着L会H得H醒P|着F没H的T单H吗G买H才G再P
瞅T|瞅V你G|忙G
瞎P|按U写T发S买E钱S扯R|的Q
瞓B|觉G I|未G
瞧P|瞧V
知M|真R|写U假S不N要S发S买P好K
矩L| J
短I
石G
码M| K是G发H|成H了I的I要S
研O|究P|了F
砖F
破I
砸M|了T
硬H
确M|认P定I|再U写R了G吗U
碎E|了H
碗G
碰R|运G Q了Q|气G
磕E
磨M| T
示W|范V R|下S
礼K|拜Q|的T
祖G
祝I|你G|奖G财H中I好J
神K| D经S棍U婆R了F|病R信Q不R
票J||钱S
福B| H
离M|邻P|舍Q买S
秋I
种M|写R|吗S不Q买R算Q
租I| K
积E
称H
稍M|等I
税F
稳H|了D不U住F
稻E
稿P| R
究M|了H|一H
穷M|到X|燶Q
空N|调A着U气T来I|写D别R
穿G
窗L
站F|了G
竟M|然R|了Q
童E
笋F
笑L|我E死Q醒E的R了F啦R|了G我J真I别Q
笔M|误S
第K|一K日Q二Q|次D个R单G你F再T回H期F下I买I是S注S那S了R来H的P不T要R名F
等O|我V下G等V他W你D着B P开F了E老Q中G通S出S车F有T门F到G她S哪R一J消S不G工R公I回Q好G|再S定R你I完S改T重T呢D奖G转G确S话R讲T饭G车D去G问T认Q接E还H说Q打O粮S补S期R新S买P决S账R家S准U好Q儿P知S吃J一K息T楚T点R给K要I板S交H信Q批S回O请I看O开J来P上L哈P才O出O同S号P结I灯H钟H跟N谂R金R选R覆T量S头Q凉G电O茶H终R呀I直H付J够R清O公O过J没P快H拍S料S想P封H机H里S我N月R娘S谢G门G喊R这N
筋H| H
答T|复U你S应O|了H
签G|了G字T|不S
算O|了V Q啦X我P球X数P账F多G你F喇T这S错I逑T今T上G哈R下J咗S鸟U买P|没T一D你F要R了J下I再Q啦T吗T多J别R的O来H我L大F次R先Q哈Q少K说J注R住S上L人Q账K得F钱K遍R
管J| T这S它R钱I|这H买H
箭G
箱G||了H
篱N|他S|了S
米H||了G
类M|似V
粉I|钱I
粘T|贴S|了S
粥E
粮M|先S食G出S|买R钱H你I落R
精K|神H
糊L|了J|的U发T别R不S
糖D
糟R|糕T
系N|别Q咁J癫R乜Q抢I算R|下S玩T咁S多H落T意R先I单Q啦J了R钱O句P线P思Q不I
素F
紧M|张G写F的G O|瞓R着R到Q来G给G
累D|死H K|了K
繁G
纠R|结Q
红G|包J色F|发G一G
纪H
纯U|属S
纸M||不S
线I| K
练M|手X习W G练U打S|的Q单S字R
组M|我E K|我G
细I|点F路T I|乱T
终K|于F|了H
绍M|嘅V来H|的F
经M|理B报T病R买R写Q下R有S转J记R|买R写R你S别P人H好Q
结L|婚F果O账H清L J了J的T束I|吗S单T的P不R日J
给M| E你K的C别S我L了I个O写T钱J过S他P买S力G俺I|的Q买H带D你U不R看P要G打G入S考S对Q玩T留H准S底F这P写N意S话Q参T呀S那S钱J人P没J分T爸H是R别I样S他Q信O己O见S老O单O瞧S讲S就P娘G几S划S吗P开F转K婆J哦Q钟S复S边R姐H取E个L搏R头I走S红I出R嘞Q才O在G用Q着I自S登S啊P定Q
绝M||别U
统M|统J计V
继H|续G
续J||天T
绿F
缓T| S缓T一S|缓Q
编M|的U
缘H|分H
缩U
缺O||来G
网K| H不H上P太S|慢F不G卡S好J
罢X|了U S啦S
罩E
羊F|牯U
羡K|慕K
群N|友T主P人R了P|买Q的T人J都N有R信R你G哈G我J下R笑S加H热H押R啦H吵G推R着T
翠E
翻M|身E倍S出Q|来Q子R
老K|家D友E板L人E公O衬V是J李R规F样E天F王O单V同P了E冷F妹I朋F热F花I号F早T哥H|先S不P别Q撤U咗Q多G没P上Q吗Q个K家G写N才S我K收O账R该I改S矩F打O在J落J他R班F加F忙F报Q还P号I及R选E的L见H吃G下O财H肯S睡H眼J再O死R完R到J跟Q前P嘅J痴S紧S跑G鱼G喝H倾S注I客G买L期R出H照H送G有K免T给O早I错Q好J名R昨P回N儿K学O傅Q听I面H饭K退Q掉S差H半F开Q把O咁H院H牌I玩P停T消Q刚Q啦O拎H酒I用Q翻S几P呀P老I都P架H理J机I生L叫O取R认H夜G着K婆J信Q呢O返P历S放O戒G
考M|虑P试H上E了F得E|下Q了I的S没F虑R大H单R
而M|已T|没U不I收H单H下R
耍M|笑U哈F了T|的V
耐F|心G没H
聊I| G了E|的U写I
职D| G
聚B|聚E会G F餐I
肉I||一I起G
肖P|也S
肚G|子H
股J||输F
肥J|仔W|了Q买Q
肯P|定H买S T收R
肿D
胃D
胆M| U
背H
胎D||了G
胖H|了F
胜C
胡M|子F|的T
能N|买Y下T改T欠U接T赊T退T撤S写O收O会S|能T少W多T就P不Q先S改S个G样T要T了K账R买N单T再R折T换T写P话Q欠S算P着Q的J声G等Q一I
脑M|子Q|的Q发T
脚A| G
脱M|了T
脸L| G
脾F|气F
腰B||了G
腿J||了G
膏F
自M|动U己L|都T发T报S来V去S不P写Q留P选G记O了O中P
臭G
至S|多U少Q买U落T信T讲T|买R来R写R
舅M|哥S也R|也R
舍O||了P
舒H|服I
舞E| G
航G|班G
艳G
节K
芝F
花I| H多Q眼R|了Q本Q错S
芳E
苏G
苗F
若U|是T|了R就R买R
苦F|了E啦G
英E
苹G|果G|一J
茶G| D叶H先I|了J好H听T
草Q|稿V
荐M| T买R的L
荣F
药I| J
荷S|包S
莉E
莲E
菜H|钱E J心H|的V贵F来H吃F上H多H到G
菩I|萨I
萨I
落P|咗T下A飞W个D到U雨E错E啊V注P住N班G哈S漏F街F几G了Q海R咯S|注F我H到H没R了I落R好Q过H有S咯R雨J钱K收I住R
蒙E
蒸F
薛G
薪M||了G
藏O
虎A
虑Q| W的U下P考R|了G虑R下R
虾F
蚊O|一E子F
蛇D
蛋I|糕F
蛮E
螺E
血G| H
行M|不R吗U就R撳E李G街G情Q写G是F|的J钱H买R不O喇F一I没J
街E| D市I
衣E|服F
补K| I发T你F上K两I|了H一R
表K|情I|的U一R买O咗N要J
衬P|下F
衰G|人G仔G
袋S||空T
被H|盗U子G骂G|了P婆P收R劝S不N
装H|修H
裙F
裤K|子G|了E
西I|瓜G
要L|了W是V改U的F不P开D换S O中D漏D打F一R发I等S命F写J加R来H买K去I超Q忘G再H系V封F撤S喇T落H早G想S退R跟F玩F录S得K花Q出H呢T这L么R我N搬H进G动S喝H单S紧J笑H吗T收I迟G|了G不Q买R打T错B等T多R来R一P还R要K写K下P过Q改T看T算O本O行I话R退U今R这N意U班H份P奖R定S换R漏E机G消S上P去P么P成Q报E他P些I晚R进R得O哦I停T回L头O是K吗O个O钱O工Q掉J晴S价R押S几P半R周F吃I
覆N|你P微I|先T
见H|啦E怪H了K面H啊H我I没G|不S单T给G了K再O
观T|望R
规M|则T矩L
视N||了E的T买R
觉M| B得U先E不U了H|不Q吗S样S写Q呢R
解M|一R|下U
触T| R
言L| Q
記H
話M||買R
說W
諗S
講U
譬R|如S
计L| I下S合T多H|先S这T少H注S
认L| Q了G识H真H再Q|再U
讨M|个E论S
让M|我K V你P他R老Q|的H下S问T先S给H看R写N我S老Q想S算S中H去H多H公Q好F机G送G次H不O
训J
议P| P
记M|得G了R过V下C一I O录Q着H低E买T别S牢E哦Q错J哈S清G性H先R写I|没S了P我I写I别P有T上I买T过T吗Q那S去R等S里S是Q用S这Q回H数R下J单J他S楚G一N啊K同T边S玩S好K入S
讲P|买W下T笑R Q真R玩T讲S的Q信F嘅Q啦S要S话F句Q耍S|买U㗎T的S啦S信T嘅S啫T哈T咋R用I个Q嘛R玩Q不O我O咯R喔Q
许Q|买U|愿G
论N|文D
识L
诉M|你U我K|不Q
诊F
试N|下U发T J机V试K打U算U没H过G|别V了E气E机U发R你S买H的R不O下O能R看H运I
话O|要U买T O就T算E想U里T实T再S费E你S会S来S我J今O|开T买Q再T信Q过S晚R接G了N多H咗Q跟R别Q写I算Q说J当S下I一I中Q
询T
该K| G晒F不S别T我G帮H落F下U买Q|了I我J不S下T注H
语M||别Q
误S|触U P发R会Q
说M|话D Q说X我F必X的P了H你F着U他P不N一G吧T今P声F她U过T要O会T换T笑R谢H买K呢T没H错P再R|再U别R要Q写J买O行S等T谢E不O都F就H好Q消T呢R上H退U玩O样R的N而Q天P已Q吗R个N也I家H下O才R数J动S得J取S吧L我N出N旺I记P号S多O听Q期Q收R信N着G可S
请J|你G客G别S问P F教Q帮J写F|饭G吃I个E食I单Q家I否T
读E
课H||了G例R
谁M|的W买W写S傻S要T愿T会T敢R发Q信S|的T这T不G傻U单U买P要T才R么S意T先S信T
谂S|住E谂U下S落S多T紧S清S|不S楚R
调N| K整T|下Q一S
谈Q| T
谢H|了C你G K啦F侬G过H龙S晒H|哈F侬G你L啦G不R次G谢H龙T啊I上H一I
谱O|吗T不S
豆I||了S
象M| F
豫O|的T R|写G
買Q| Q了R咗P呢T|不R了S中U慕S我R羡S真S呀H
費O|事R G
贞G
财F| F神F了Q运I|就T了J
败M| T
账I|没G了I就S用S L上Q结F清H对H|算F不S的R这U买R发J我I才S没I一H好F点H错G结G下O底G清I看I
货E||了G
贴M|错T士T|了H的R买R
贵M|到G过H抢G|金H了S要T抢I
贷J
费M|事T又H刚G|买Q贵F交I
贺F
贼D|冷I
资O|料P还H金R|再S不T你H算Q吧S
赊K|就T
赌Q|了W球F R|不S输G起S
赔N|多S率N得J|少U单V多V的S写I再R先Q不N
赖J|账H
赚E|点G个H不I|钱G就F
赛K||了G
赞G| F
赢G|的D E了P钱F点G一G咗L过I|就R才V再S少S来G玩G次F啦F家G留D扣H抵H
走K|不E起D青G一G错R势O开G K了K|了K开G一G步G
赶L|不S紧H E到T着Q在G|上Q得S嘛S吗S么S单P电U堵T没O一T就S发H路R在S车L机R手S时U写I再S点R到R太U的H快H
起L|算D打F价H结G了T这Q买K都G|么W多Q不P吧R买J起H大R没I未G
趁I||买H
超M|过U市E额S了S时R限S支T|来S写S就R下Q是R
越J||越K
足K
趴G
跌E
跑I| E步F|了P买R天G的H呢H
跟N|你J Q了R啦U住F我K这T着O朋O|说K跟V买I起H不L份T了K讲G对S下P气S单K好K友P没S个O中R上O发O
路J|回G|你G不J好G了L
跳M|过V舞G J
踢M|平H得H成G|了H好H
踩R|点E到S|盘T
蹭E
身I|体F L未G|好H
躺I|着H
车I|呢G牌G被G搭G发S先G换I|走G好F还E的P都H成H别R再T人I啦Q字F
转L|你E C头E发T了J账H错T咗I来S过J不P|的S别S不Q没I收F才S人T下J发F他T上G再Q算S天R呀F俾G我L老T数H哈H喇G字S查H去K注F是R点H转I一L退Q
轮M||了E我G
软M| E
轻M|时V
辈F|子H
辉E
输K|了G咗D赢F光R就G晒P不T得H给H的I|当F算E啦G喊G没H就H玩H裤E单R哈H老F今R点K呀G认F要I多Q发T
辛K|苦K|啦G了K
辞M|职F
辣C| G
边N|都V个Q写S度K炉H有O|钱V写S多S买Q先S位F的H这S时H起H个S咁P不J食G要R泊H啊O㗎R点R会Q雨G份R一J
达M|先T啦F|买R
迁H
过N|了R咗G数C来G去I点W的O时S过V N啊T几P一P年K节G我R先S完S买R伐F金H没O瘾Q奖R老I打O|再Q去D没H的R一J单P数H好H错E点G发H还H先O间P我P了N就P日I吧P买P不O次Q手T家I啊I起I俾I喔I
运F|气G I|再S不O
近K|来F没S|点I呢G了J钱Q
返Q|工B屋E Q啲S呢G未H出R|喇F企J饭S你G几G买R呀L未G啊J俾F
还K|在T有G没O你D能T是K差S收F F要K接D好P想F完F返H我R了J|想S你F改W好P问U帮F这H等Q班E算Q买J了O别P定O个J加T完Q单K选R多F封G它E那I一Q呢J商P上K我O婆Q找G不N嘛R跟R来K额Q省S少I量O注F次H确Q话P头P急S说O留R记H俾H没N下K意Q老P开I收J子H有K手T信I路I虑S撤R出L起H吗K换S够P事I几J
这L|条Z单R个O种X些H张U样Q次E几G期J注Q天D不R里J行I点J一I么K笔S会R回I手H就F组J口G场H|吗U不R了Q对W别T昨X写J是R得R免W着R钱R中Q再K你O问T赔U过O也E复U么Q上O废T消S掉R错I给O等T晚I已T取S可Q收R成T月J人P赶R数H子Q明T发O录U吧Q没O放R省T聊H换S以R第G式T少O板U经R停O注R稳H嘛S超S及R无S婆F黄U手H码I删T回P顶T至R花T作R吃T群S什S旺G撤O呀S加H号K哪T留P好L弟S赢S期K来N日O题R拿S参S打K啥Q先N格S很I存S能K啦Q当S登S大R买L信H认R价J教T忙G记O心I边P必H客H感I结R新K改N在L归R跳R工I周S关S要L差R报N样P高S机I封S旧Q限R
进M|去O|没T吗T去S有S
远F
连O| E发S输F|天P
迟M|到I啲J了Q|钱F你Q讲R
迹I| G
追M| S一E
退S|了S休B你W掉V回U单V我Q款S烧G P给R出Q一R伍G群G吗R|吧W买G的G天F再Q回G给T不I谢Q事I
送L|钱U了F来H过H|你R俾T来H了K给S不Q庄R
逆G
选Q|的A U一V不T哪R完R|个S我Q号G你R写Q
透G
逑T
递G| G
途G
逗M|你V|的U呢P
通M| G话G入R|你U我E了I
速J| G
逸G| I
遍M||的S
過J|咗E
道K| D吗V|不Q了P要S
遛E
那O|单S注V张U条Q个N天S就G是U H里R期Q么I再G家I|去V的O是R了O算S不P转E写Q发S吗J号I也T中S还I先P就P都R真H拉S那T取S给J有N说R个K钱O免Q定T死G翻P人O划Q错R消S
邪D
邻M|居K舍Q|也T买N了O吵G
都L|系T是F押V未F要J记H追S买P说G发H行Q感F拿R|了J我G打U中I份R咗I慕U跟R算T别S一P羡U点T用F啦O买P工H要R好L没P去J单F食S得R夸S心H发H句Q掉S有P个J
配O
酒G| D了F店G|了L喝I开H好H
酬G
酸J| D
醉I
醒M|再R|了R再S不R说R
里M|了E写T面Q求E|买Q人J单Q好I了N点I不O呢F错S别Q热F没O客G对S再T就H聊F水G个L过P
重P|了X来Y复R发T有F要E打T算S报R|一P写Q算S打H给T份S过S来S报S人G这Q发O
量M|一S Q|了D再S下S量S的F
金K|额S了H|再S你I我Q了J来G改S着F到O
錢P| H
针F
钉E
钓F|鱼E
钟K||了F
钢G
钥G|匙G
钱M|再U还T退U过E就P你D不Q收F够F要S留T在G佬S才S已I也G晚G落T啊P了K L等F放H未J下Q换H得T先J少H明H马I写Q省Q呢Q花Q费R给L别R|写T买Q不P就Q转H咗C留W你I子T上G再R才W定S要I一H退T撤S出F住T说H钱H里G的J落S事G会G消S存S付G年T饭S没O吗K家Q单O取R应S过L下O儿F在F咯Q小G还R放H够O加V玩J心I急R先N好K孩S看J经K手Q找H人H话Q走S那I弟G抽F水R拿Q送H海S啊O账O药S补G屉G
铁E| F
银M||撳F钱I
链E
错P|了T人U J号X咗W过F单W我D吧V不D哈I名F脱S发T咯T期S金S佢H群P哦G喇R误S就H地R怪H钱G数S一S|了P我I重S改S就E下U发R等R来O吧H额S这J给Q方R哦I再R
锡G
键N
镜K| K
镭S
长I| D|的S
门K|口F K的P了Q|写S没R
闫G
问Q|问U U的Y一X下R题H这U候E我O好E就G了H哈T多S清P他R能Q为H过N|再X价W写F了E先T少T这R好G能S多R说G就F是J么H下P的J行S公S一K什G大H吧F哪F婆Q买L还J上G楚P哈I为G怎J
闲G|着E F钱S|先J买S
间M|了Q那S到H|要R
闷I| F
闹M|钟D我I着P|的U
闺M||的I
闻M||买U
队H| E长I
阮N|兜E|无E
防K
阳F| G台G
阵M|再O|讲S钱F你O再S
阻E|住F
陈M|那T太I|了O要G的Q买O
降M|温G一T
限P
院I| F
除S|非W了R R|个S
险O||就Q买R
陪M|跑H
隆G
随M|你R缘H|买F打V一R写Q玩J
隔L|天V篱N|再U买O姐S下S都S落S嘅T群T邻P这S写O舍Q要H
难H|受F
雅G
集M| F
雨C|天J了H没H K停I|没H好K停I
雪C|了G
零K|钱F头E Q|不G了J用I你I
雷E
雾D
需S|要Q
霉E| G
霞E
霸F
青M| G
靓K|仔F
非M|要F|买G不H
靠I|你G它F不S买T|了J吗T不R
面J|那R这F是H没G有T的L都E重R|那U了O些H条S我H人F发R都I这J算P掉S过J大H错Q
鞋D| G
鞭F|炮G
韩G
音J| I|听G别S了Q错Q买S
页D
顶M|天U多W|多R买S最R写R是Q少Q下Q来Q顶Q至P打Q
顺I|便F延T利H|来G了T要J个J
须Q
顾J| H住G
顿J
预P|报G测S|了R
领M|奖U|的R
频M||的S
题M||写H
额O|不P了N度T够G|了O定R下Q一R转G
风K|买U吹G大G扇F|先T再S不Q
飞I|机E起F
食H|咗E饱D饭J飯G不H烟H埋H堂H|先J啦T呀G起H未K饭K无I
飯G
餐G| F
餸C|先G
饭H| K了H先G吃F钱E局H|聊H伐G啊I
饮C|茶G酒I|啦F先E茶H呀H
饱M|未G
饺F|子G
饼H| G
饿E| G死H亲H
馋T
首F
香M| B|好F来F的F开P到E不R
马G
驾G|照G
骂J|人H
骑E
骗M|人Q鬼T|的U
骨G|头G
高J|兴F铁G考F手S人Q|买T了J我Q
鬼Q|咁E信R
鱼G| D佬S|了H买T一H
鲜H
鸡E|蛋J
鸭G
鹅G| I
麦S
麻J|将J|别S你I帮K先T写K再H出U点G输J晒G掉S没S删T确G
麼T
黄M|了O
黎F
黐T|线T
黑J| G
鼠C
齐I|了E|写T
龙F|哥S H`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没写错|没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|别给我删了|不撤单|不退单|老婆点头了|我妈不反对|不是试单|今晚的不是昨晚的|不要弄混了|不能少写哦|不算大|多了退我|差点没赶上|朋友说这个好|香港冲|香港顶住|没赶上车|撤了岗|别写错了|别记错了|别录错了|别报错了|别写多了|别打错了|别搞错了|别下错了|金额别写错|金额写对|我想要|我想下|我再买|再买|再写|再下|只买|只要|就下|也买|那就写|那买|全部写|每样买|重点买|猛打|大胆买|的|的单|的号|各|停收|客人发来的单|不好意思啊|有人吗|是|是的|对|万事如意|一样的|先要多一个|我想再买|如下|下单了|对对|仲想要|写住先|俺买|搞|跟上期一样买|我偏买|有人说不好 我偏买|双的|我确定|只管写|一言为定|不加不减|不补了|你看下|查下|手头宽裕了|省吃俭用|没赶上公交|不好意思钱转慢了|笑死|怎么联系不上你|发晚了|有点晚了|乱买的|乱选的|有信心中|算不上有钱|留级了|要是有钱就好了|假如我有一个亿|网上买的|撤销处分|合同作废了|重新登录了|给我下了|录一下|收了吗|玉米晒不干|聊两句|大实话|上回中了五百|暂时这些|不买多了|收了吧|有人没|记下了|群里不要刷屏|没醉 清醒着呢|划拳输惨了|侬忙伐|中|中中中|钱够不够|先帮我下了|上期的结了|昨天的结了|结完再买|没晚吧|压哨|输了不玩了|啥名额|什么名额|先|喎|咋|㗎|嘅|咩|样|式|真|已|次|登|抄|定|顶呱呱|你自己定|自己定|自己拿主意|算我的|没中就算了|等下再说话|昨天的减去中的|这群不让发链接|手慢无|别 我|每期都跟|没救了|我系废柴嚟㗎啦|我不是故意的|明天晴天|你说巧不巧|太过分了|跑得了和尚跑不了庙|不至于|不得了|好说好说|可以可以|对对对|是是是|额|呃|老板等等我|不上不下|不了了之的官司|不敢当|不关我事|不解释|不可思议|不如意|不舍得|不谈钱|不玩手机了|不要慌|不要怂|不要挤|不止一次了|没治了|没辙|没头脑|没胆量|老板不给批假|我信你个鬼|刚刚没看到不好意思|别传出去|别吹了|别放弃治疗|别停|别动手|别删我|银行卡转行不行|截止前发的哦|不要写串行了|可以写了|没有要改的|打了个盹|发梦发到嘅|还是写我的名|呢张系我老豆嘅|中介费贵得离谱|教授点名 吓死|别不写啊|改不了这个瘾|花呗能付不|庄家笑得合不拢嘴|拜咗黄大仙 好灵㗎|拿儿子的平板发的|手套没摘 戳不准|过下瘾啫|人到中年不得已|以后多联系|当年我们那时候哪有手机|歇歇老板|再吗|晚按|晒的萝卜干你要不要|下次再扯|不好意思啦|不打紧|不买心里痒|万一呢对吧|我负责出钱你负责写|不许说乌鸦嘴的话|我像剧里的赌神吗|弹幕笑死我|师兄弟一人一份 钱收齐了|岳母大人的单 怠慢不得|侄子出的主意|全部整理了 一目了然|要张回执|免回复|要记住噢|毋通袂记得|闪了闪了|调休调得我分不清星期几|那个吵人的群我删了|考虑要不要二胎 愁|我不确定是不是发烧了|相亲那个还在观望|最终版 写|谂掂咗 落啦|真系要买㗎 不系讲笑|想好咯 写嘛|审过三遍了 无误|随手翻书翻出来的|消遣消遣|我打算去理个发|如果太晚就别回我了|家里没米了|算错了吧|平时不玩的|刚才手滑差点摔跤|写|打|记|录|要|收|追|各买|分别买|金额|金额是|请核对|请记录|计划下|我只要|这一期再写|复杂的我不会玩|下车了|打搅晒|昨天要是买了就发了|砍价没砍下来|要陪老婆产检先走啦|不敢跟老婆顶嘴|领导让我重写一遍检讨|当保安也要写记录|说不买又买了|要了要了|我弟没手机我代他发|还是没戒掉|错了算我的|没敢买多|不知道能不能中|别手抖写错了|玄机诗看不懂瞎猜|抓阄抓到的|朋友圈别乱发我的单|不买对不起这个梦|不虚|朋友说不改了|别写太草|庄家心情怎么样|碰一个|试过戒赌失败了|模仿老板昨天的思路|犹豫就会败北|重在参与|划水摸点钱|转发锦鲤真有用|不谋而合跟老板想一块了|拒绝做穷人|拒绝内耗先买再说|取之于庄用之于庄|不是误发真要买|不测试了正式下单|转你了 看看够不够|欠条都给你写过 怕啥|客人催菜了 撤|没你不得|未出粮 先赊住|免找啦|莽一波|主打一个听劝 听我妈的|搞钱要紧|不玩大的|差点赶不上|别给我弄错了|别给我抹零|昨天中了再来|买了就不想了|下这个|下注了|发出去就不改|这个不错买了|下了就不取消|算上这单|只要这个|昨天的教训记住了|老婆看着我不敢多买|听你的就买这个|发誓这是最后一次|赔率你定我没意见|赔率跟平时一样就行|吸收昨天的教训|早知道昨天也买|听人说心诚则灵|想买就买不纠结|微信误删重装了才发你|把昨天输的记忆删掉|被拉黑删除的是我同事不是我哈哈|不准删我的单哈|再试最后一期|昨天的不算写今天这单|还是决定买了|还是忍不住要买|这么好的号能不买吗|上次白等今天不白等|观音庙抽签抽到的|以前中过这个|以防万一|抄一下|试试手|现在买来得及吗|还来得及写吗|来不来得及|现在下来得及吗|来不来得及写|问下还收吗|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|算下|网上看的|应该不晚|这期的|当天的|还有 等下再发|等下还要再买|这单另算|这单分开记|跟上次一样买|换种买法|这单要|心一横 买了|别让我白买啊|不放弃|初心不改|开奖了再对账|赢了先别给我 留着买|回本就不玩了|中这单就退出江湖|破个例|说啥也不能落下|参与一下|凑单的|耍耍而已|心里踏实了|别人都不买 我买|丢人就丢人 买了|预算有限|预算内 不超|按计划买|按计划来|期期追 不信不来|为公益做贡献|谁说买不起 写|有鱿鱼干要不要|这单算我的|我这边留了底|我没醉|他信你㗎|别同我老公讲|心水嚟㗎|没钱都要买|返程空车 亏死|等我发财就不打螺丝了|拿下|發達啦今次|不要存我真名|别留纸条|这波不亏|不要给我发截图|叫你写你就写|你再写错试试|敢玩敢认|哥哥不要潜水啦|八卦一下|正|号码期|内容|其次|清单|上家|人家|截至|未读|日期|要先付钱吗|只写|分别写|打一下|客人买|都买|全都买|全写|截止了吗|封了吗|封盘了没|封盘了吗|别写错了|收吗|大家都在买马|有吗|能写个条子吗|不缺钱|别写错了|这钱先挂着|把垃圾扔了|稿子黄了重写|坚决打|不知道买什么好|不知买啥好|我弟再打|新澳出什么|打成|不使慌|师傅母汤喊|母汤慌|师傅仲收不收喇|师傅仲收不收|老板仲收不收|他写住|师傅写住|下回约哈|傻傻哋啊|我老公下|我老婆也要|我老公写|她写|家姐想買|我老公想买|替我他買|我表哥也要|佢想买|我同事下|我自己買了|我买了|我先落咗|曾记|曹记|亏怕了|心里没底|睇紧波|得闲再讲|太贵了|还来得及不|来得及不|还赶得上不|看这张|我按他说的来|老婆答应了|老婆点头了|方案还没定|孩子名字还没定|下期再见|改天再来|后天再战|好样的|遥遥领先|一马当先|别落了|别落了这个|他 了|邻居推荐|懒得想了|懒得挑|懒得算|后悔昨天没买|后悔上期没跟|复制给你了|复制一份给你方便看|发薪了|练完瑜伽|逗你笑|脑子转不动了|等一下|等下|张|刚才 比'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '都在买|赢了钱|赢了|输了|输入法联想出来的|还缺一个|还在补充|编辑中|金盆洗手|任你发挥 随便换|加一点|慢着|慢着慢着|等会儿别急|不好说|心里没数|有点虚|有点慌|怕输|怕不中|怕又输|矛盾|矛盾着呢|踌躇|心虚|有点贵|难取舍|澳门几点开|新澳几点封盘|香港还是澳门|新澳还是老澳|稳吗|玩笑|下周|上次 没中|清空我的|我想调低|我先下车|不赌这一把|不拼了|没胆子|怯场了|他自己会找你|我妈会打给你|今晚什么好|今晚啥好|写几注好|没思路|新手求教|有希望吗|怪怪的|弄混了|分不清了|字太小看不清|换成大的|全改了|随手记的|走势|猜猜看|猜一个|吹牛呢|愚人节快乐|开奖结果|看老婆脸色|别给我写上|没必要买这么多|别跟我买|先撤了|照这样排|先过个目|先给你过目|再联系|对吧老板|对的吧|没帮你写|你写清楚点|昨天没买后悔|别跟我|落过啦|点计|得未|好多钱|换个数|写错两个|写错行|算错总数|多加了一个|记个号|错|多的退我|收够了|晚了两分钟|封了|封盘啦|刚封盘|刚封|盘封了|截止了|只写鸡|只要这个平特|砍两个|手续费多少|排队等位|先走流程|标记一下|初选的|给指条路|听你安排|有戏没|要不要试试|这样写比较清楚|说明书|反面教材|算一单就行|八字还没一撇呢|晚饭后给你最终版|合伙的还没表态|别急 还在补充|出门踩到狗屎 晦气 取消|收返啦 不该|嗯 还是不要好了|说好的事又黄了|有没有漏|我列个表自己比较比较|这两单要合并 重新发你|贪多嚼不烂 我筛一筛|问你个数学题|刚输完 心痛 取消|不药了|别些了|bie xie|别xie了|孩子他妈收到风声了 赶紧撤|这些都记过账了|加错微信了 你是谁|这是我跟他吵架的证据|帮我配一配|试验品|字吞了几个|截图没截全|构思中|还收单吗 收我再报|八成会变|属相犯太岁 这期避一避|新单马上发 替换这个|用后面的代替|老单换新单 新单在路上|我家掌柜的没吐口|说起耍的|别信我的 我喝多哒|侬帮我拣好伐|地铁挤得误触了|在车上睡着压到手机了|良心不安|刚体检完 医生说戒赌 听话|女儿拿我手机学数数|真不好意思老是变来变去|拜托帮我拦下来|感觉这号没戏|今天还有位置吗|没准还要加|昨天输惨了 今天不来了|不是很有信心|我怕买错|写的时候叫我一声|我猜会开这个|先写一注试试|你猜今晚出什么|别写那么多|号码先给你 金额晚点说|这组号码好不好|一百还是两百|同上|跟上次一样|赔了|赔钱给我|结果呢|我哥买的|朋友想买|我朋友买的|还是|不包括|退货|屁股坐到手机了|小孩子乱戳屏幕|醉话|愚人节快乐骗你的|快递来了没打完呢|截单了明天请早|账上有了|早记好了|头先报咗啦|仲收不收单|搞错哒|别认真|这期轮空|工作群的东西串过来了|下夜班眼花写错|范文|我的写上了没|不用给我留了|手上有油点歪了|再记就重复啦|怕漏了又贴一次同一张|家庭会议没通过|今天当看客|静候我电话|金盆洗手了|走错片场|嫂子手里有一份了|隔壁店收了|找小周去|请转小周|封盘了没报上|睡着压到手机了|酒后乱下单求放过|打牌输了罚我发的|考考你|这期我弃权|摆拍用|买的人跑了没人付钱|手比脑子快|熊孩子干的|晒单|往期单据|借不到钱放弃|房东催租撤单|老婆投反对票|家里投票中|另请高明|另寻买家|手速过快导致的事故|请直接丢垃圾桶|请帮我从账本上抹去|帮我儿子补数学出的题|培训用|照搬教程的|刚发出去就想抽自己|我家那口子直摇头|给我对对奖|酒醒了 那都是胡话|中午吃饭时报过啦|财政部长不批|扔垃圾桶吧|当垃圾丢了|厕所门上看到的 哈哈|组长晒出来的|个仔玩我部机|仲要执|同班兄弟倾紧|有帮我写无|别了 胶己人|冲壳子的|孩子手欠|没合计明白呢|早都整完了|鸽了|鸽了鸽了 下周见|我鸽了 别怪我|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了 谢谢|加购物车 没付款那种|先进购物车|mark 有空研究|码住慢慢看|小红书看来的 真假|网友晒的 酸了|还没官宣|回忆杀|去年今日|昨晚的我 离谱吧|隔壁车队已经上了|上过车了|欠款太多 结清才给登|昨晚开出来的赢家 恭喜|不下单就聊聊|改期了|差老婆点头|加盟别家了不在你这下|写出来让你检查的|玩笑单|对账单|试写单|单转老李|转老张|转帖|朋友圈看到的|晒个单|手气太差 今天停|我自己写好了|不用了 谢谢|接吗|在哪买|在哪下|想好了叫你|麻烦解释一下这个|能不能晚点给钱|这单就差一个号 气死|这单输得好惨|劳驾退了|求解释|请转给你弟写|时机未到|表情包上的字|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|给我删了|红字冲掉|冒想好|卖完这车菜俺再买|买肉的老太太说的|解约解约|赖子寄钱来正写|财务说不行|说相声的段子里的|运营发的 不是我本人|拖码写上|买波色|头数也来|买五行|四中四也要|五中三也行|平码也写上|正特也要|平特也要|买大小|买单双|慢|试|去了吧|范本|搞错|记错|算错|早上买|剁手了|看天气|看手气|大约|平分|均分|对半分|平摊|一起分|四个人凑的平分|号开奖|喝多了|么|香刚|没问题吗|昨晚的 转了吗|两人|各人|老公一人|吹个牛|意淫一下|想开了|我爸骂我|留着买菜|怕亏|梦都是反的|没灵感|轮空|下把再来|以后别找我|有搞头没|万一下雨|要是加班|包黑单|包紫单|心疼钱|听人劝吃饱饭|手痒打出来|手痒|要买会找你的|五毛钱都没了|吃土了|玩不动了|弹药没了|断粮了|信了才怪|今晚缺席|今晚请假|没意思|没劲|不想动钱|不想再输|不想输了|输怕了|输麻了|回本就不玩|血亏|头脑发热|凑字数的|转载|转的|钱没到账|卡冻结了|付不了|老婆查手机|我爱人查手机|查我手机|查岗了|被抓到了|露馅了|让我爸看到打断腿|打断我的腿|我妈住院了|后悔死了|肠子都悔青了|再望望|料还没到|输清光|输到贴地|小王从前经常|我妈平时|我姐那几年总|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|周转不开|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|老婆没收了我的钱|来晚了 开会耽误了|刚好关门了 开会耽误了|又晚了 睡过头了|关门了 路上太堵|统统踢出去吧|统统挪走|你归零了|那个归零了|给我注销了|帮我抬走|你拿走|全部抽走了|休想我买|没门|没门儿|不掺和|算卵了|这期休息|凉了|凉凉|告辞|跑路了|闪了|我闪|心凉了|死心了|懒得弄|懒得理|不可|白费劲|白忙活|没影的事|刚才 的去了|没赶上截止 孩子闹|工资要省着点|你剪了|钱转你了 昨天的|拜托母汤搏啦|别算我了|别搞啊|麻烦母汤登記喇|别記|没米落锅喇|哈哈做你的梦嘛|你烧钱吗|哈哈做梦吧呀|烧钱嘛|猪信你吧|你中条毛|咁邊會中|咁邊會中啦|改天再聊|今期罷就呀|老板只猫踩亲喇|試下部电話|試下部电話啦|师傅靓不靓啊|不该中不中|今天扯犊子|别来赛|老板说起耍的呗|别来赛了|他们追|电视話实中 騙人的|邻居头先发|老板娘唱|朋友喊|细佬问我|师傅介绍的|我老豆写的|佢老公想买的|我老婆推荐的|我哥推荐的|她想买的|他介绍的|老板介绍的|我不听他的|我懒得理他|我装没听见|我左耳进右耳出|我不信这个邪|我管住手了|不知道怎么办好|我也来点|我妈也要买|挨着的都来点|期期买这些|天天都打这些|期期落这个|包月|先打一个礼拜|追到中|加点码|不要写我名字|算老王的账|写我妈|写我爸的|写我弟|写我妹妹|记我弟名下|毙|毙了|杠了|打回去了|差点|差点儿|差点就给你报|微信退你了|写 就可以了|截了|少买点|多买点|买少点|买多点|买多一点|大那个|写我小名|买三分之一|写三成|没中|以内|起|差不多|大的行了|昨晚 没中|昨天 没中|买三天|逢|大于 的|小于 的|嚿水|嚿|撇水|吊|带|含|所有带|刚手抖|手指碰到了|还没写吧|该不会漏了吧|皮一下很开心|等薪水到账|教我妈打字|我妈在学发微信|一时头热|写他名下|入数了没有'
