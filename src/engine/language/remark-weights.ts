// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` K|等Q今I老K一H就G忘W帮I在G退R买H我L中P再I撤R改R写J要P试S昨N能R假T把V食A那H前R已Q取T跟I转P删Q钱K小I待U超U漏T不L请J照F教U测V太T怎S每H少P迟Y练W确F路E未V哈K零B样Z来J趁C天J划U别L单J对J安A给K换N减S上N输L也H孩H得R哪R怕O希C作P选W踩B祝G坐G听N拉U替F最J清Q想O整H必D哦D见T去O讲R跑C纯W停Q晚P总J做R有O收L如Q赚D补H马H谁O误Q图J搁T拜H饭E举V暂Q当O然C忙G莫O玩H腰E推T串V绝D口T备R高I过P原U消B勿P骗T脑S热K咋R封Q半R家K美D错N点S雨K主F期E以J纠R旧P她K才E你N可O回K让P吹V账H牛E放P按K晓A门G查H多O仅U木D合J限V第K记L接J轮G大K爱F支G注G会Q同P示T落J菜H抢D心O冲G兄H撕V困H醒G俺L咪U运R沾F身G若U知D急I传U谢O姐K只Q存P挑T格Q刚L贵S各H赔L价U搏F余H突X服J月K阿K扫F偷G烦H相I陪I懂D喂E微L下L电H后L婚F逗V油F拍H甲E扯U涂W赌F免L关O剔T闭D佛H现K出K澳J吉F追I很D赶L妥E吓Q行K抹S乱J反K代E还N速C结J干G学P守I站G共H耍F啥S晕I稍J尚S睇L特G奖H灯F搭H剩K越I嘿G祖F肯G占T勾U快K外KcX调R机G挂P订F缓S话I两F嗦F模Q激G贼H衣E犹O除S终H成H嗓HoG语Q怂T保P留P气O或S慢P彩L双J搞L脚G报K火L帅H凑K切E么E仔E鱼H苦H唔L男F标S哇G物F舅G春K米G畀F计N翻NsX归V刹T预P酒R瓜G赢N甭Q借I饿J累K拿J梭E问N端E靓G付K车J白N数N更S菩F爬H哎I覅T喜F财Q年K复L净S明L您L闹S博H分I硬E交J地K找P劳J体J非L背F手N冰H的H娃Q粘Q供F类R信K譬W汤E嗨F风L汗F驾E疯P嘴R贴N咬F灵S冒P左T稳J阳H黄P跳P刷H摸F录K锅D巴G该K板F
aQ||eO
eM||了F
hJ
kJ
oM||不T先T
pP
qC
sM| G
tM|hF
vE
wL
㗎Q| P喇U
一M|单D起G期T回B把H直G遍S半R天H下K个N杯E点O手F圈E定I次K早Q路F夜H觉Q O条N边S顿H改T搏E切F份P辈E缓S年E块G整H堆F身G桌E分E截Q|先W说S就P不Q一H了P我O等T去U行R要Q再N儿B算J是T下P吗E掉V谢B昨V单Q买J想Q结C的J吃D午E还R它D眼D重R在K给O钱N新W事D数J错R定J报G停G别P漏J人L早J没N有P饭I也E真S老K撤S手I字H付G大I你N个L完H已S出P转K都K嘛J车E哦R
万K||呢E漏I了H算S就T这T
丈M||来G
三K|注B缺A|了I也V
上M| I好D个U班I去S回S面Q有R家T吧F不F这H的S一R学C转H抄T别E再R吃G报P那T就J封F我J说P线G看Q号D要H都H周S呢E账S|的Q单R买R写Q次G差B谢B到R那O上I条T重R心F说G赢H是P呢D定T月R转G行G也F张R气F错G过P去T有P复T真I用G都J报Q多K事C退P空G着S撤P输J听F发K完F晚H我O今E点O才Q亏H你K喜F收Q先H慢H认T在J学I下J例Q车Q后E还I请I么O它H奖K接H录Q掉R又G厕F悔F
下N|期Z面B班D雨F过X了S先Y不U次R单J的Q回U转E雪F昨X账E吗Q去F价T说U数D车T行T对R楼G厨F棋D线F发Q家P给I别Q金Q下R两E咋T|再S吧U买P的N别Q期R定S来P写Q雨G单J这Q给J子H对R等S先T月R条Q面F老I收U是O那Q退V前U在T没N才T多N人O谢F讲S死L雪G查S快E小E点J见Q转H额S停G就N玩P想U过N看L落T路J手P发K真L带H错R吗N准N赶F重R菜I一O空H搬F不N睡D婆K算P复P哈R撤T整S
不O|买Y要S是T对W收Z错A算U下V写T中G多C改A来W准T说B跟W怕A一T作U撤A Q住E好O变A管C让S同W会I给Q退B够P清Q赌X玩R理A必V确R定R取A服F接U赖C到J整S用K动I差E停B放F掉A听B及N敢O小T欠G见H报U进U完E少H容D碰X太Q聊F如F信J着J参V上P讲D拖D后D了N重D睡H成P知P等D凑V干T肯P稳T问H加Q宜S换I反D休F回H犹F做Q认R爱R热F耍S起L贪E安U足N真V晚E|了Q要T这Q看F就I算U买Q字A问E回E下R多F定U个P话F喝C撤V错G今S数U上G是I又E复B它C笑B忘B再H去R消E家J改H报T昨D吗E啦Q吧J漏C给Q悔A人I价C少I呢R以U也T思L班E收T酒F取S晚J注V急H电I还P点P中I试C用G不L管S扰C戒D财G录V怕G都Q记R过I打L认G易D全U紧E路E他I大E机I催F走E输H写N命E夜I能G新P好N快G直F网D熬G说K开K重J出L偷E睡L照G告F劲P着L己I在J我N自H空H来K弃H脸D手K咯T账Q得O娃D邪D别J先Q子O外D当J赶E混H登V音H豫G听I板Q名I早G啥S找K金P提G啊O哭G做I床G小H转K吵H误E使F请H息F怎H烟I额T明L天L敢S洗E换L等O条R信L怪G求I黑H谢O随Q测G知I运C减J刚L封F久H赖I慢J感I诉D嘴D眼H见H零G确K干G罢R屏D闹T实R
与D
丑E| I
专E||的H
且U
世F
业D| G呢I
丢M|了J
两M|组C单I注E个Q句F|要V不Q买T一Q号S等S选R
严M||点C
个M|吗Y L要V样X的T好Q价S位V能T就T先S电H字G中V开I零S月N怎R换T数R意S心C大F算U也F已Q记U手E作Q删U菜I错U你Q一G没P地I来Q是P热G赔T单K勾G格S录S都I|是V等S买J再T掉U要S算U不P好S吗Q写Q子P么U头I方S我N见S情D人F对S意Q式T呢S了L挑S天O定P选T上K认R记T下N出T来P就L利G问T报K额T莫R吧O梦G哦S张T还H都H奖G话K怎R试G得P先L去Q整Q行O边S废P让R接S搬G反Q婚K结I
中K|就D没W奖K了L间S我J一G也Q的N|我F单V少T了J次I你J写T这R大J看U婆G好I叫E去H才S有T气G算I收G多S喝F车F买O下Q的H老F请J回H客E给L都L要P着E没Q群H也P赔R就J呢H哈G份E开H会Q还J说R声E心G休G退G谢G分G戒I能Q玩E慕P理E里G
串Q|了V|了Q
为M|准Y什G难W你U|么F不U我S
主M|意Q|了Q买P的O不S别P单T写G
举O|例T|子R
久C|没C了E J等G|了H中H
么N|买W算T晚B写Q看S赔U下V还I大Q么E整R报T意S个R玩T|没J行R买I对R不J法T吗I能H上I么D天G得U收R说S算R
义F
之M|前O|我U过S先R
乐K
也L|想B来T认D给E许V不N行Q在D是E别I早I|一G我K不O个J了J下E试C你F买J中D点Q来F着H起H多I
习K|惯D|了E
乡I| E
书H| O
买N|了T过Z点A P码A的K个B吗R不P房F这K没R着D啊T啦V啥R定E它H少E买D上E车F喇U什S那I错H咧Q住Q包H|好V吗Y点E再U么R行U中Q算V单F呢T给V问I鞋D玩H看V钱R是R下R发J成W去H多K个N开G你O次C怕U票E输V一L悔G心G话U啦U定S几H耍G别Q气T买L没N嘛V子H车G划R想K回I注C真Q手H太Q掉R瓜E啊R
乱U|发S跳U按P打U点V E买F了S写P|的R别O重S
了L|再T就G好E个G没Q吧S N撤X半F我K你E刚B啊D退S要H大D乱R才O点I下G嘛T取W回F三G删Q开F钱Q发Q直F老H的P几P去G喊F写J换F买K来I给I带H是Q今L只G两P有I找G高E气D十H字G在G五E打L新F求T吱H倒G|别V要U不P是U等U上G着H再U写P撤S重S退T的L天J单Q买O来K事C掉S算O大F没Q谢R了N好I年B下O个N睡F里D看K电F家J又G信F晚I月E哭E敢T班F今R花F停R兴E头J有N补Q手J删T整T码J给N洗E吃I房F加S客E啊R哈J机F午D果I还L钱O当R先L心K肉H减T锅G车J会J喝I麻F清O错Q包K想H工F说L多P情H接J啥U号Q中I便G次R人N可F发L完P茶I你L身I样H聊G几K帮P圈G作S走F箱I我N时F觉H一K回L以F霉G醒H省Q衣I全P安E太E百F零R怕O留H白S被G明K差F交H才J早Q遍O照I认K核P半J毛G结E宿F得N字L昨S楚P正I休G点L喜H笑E子L冲U就N斤G微G赌R歇S乱P跑G哥H题G数P进S道H路J请S服G账G成P动G图I它L卖F板L球D分P吵G
争M|气F
事J| K的H就G干J做H|单E了R心J是G好L
二M|选T胎E|一S
于B| H|了F
亏H|了E不S你H|买U
五Q
些M| K|要S
交M|给P|买V去T别S来H的Q
产L
亮G| G
亲F| J
人L| H家V买T吗B了P退V品C写P在J这Q哋T讲N没J呢F来F下T收S不P发Q跟T陪S挤G跑S|了S我J的O好F问R没Q看S气B再U里Q改U他S是R定R意Q回T单N你P点G价R就Q快U样O乐S要J得K说J嘅T才P么Q消T变U难G都H下L敢T作R收O
什M||意S好R上E
仅V|供T
今K|天L年F晚L期G|不R了Q单B的H点G中A再H几C个I这J是J运F手R玩R早J些D一P天R事F门D免W唔V旺F冷G写K忙H停W算S它F开P要R没Q报E睡G赌U在G才U看R气J收R么P什U加G必F高G晚J样I特G有K休S翻E吧S钱P啥V战U还P客R等E老J走J黄F面G请J勿T换I轮I戒T怎E实G生J人I两J
介H|绍D意E
从M|不D来H|账G来N回H扣G没H
仔K|细F D乱R|点H
他M|写R买G还Q自W也G们L要L回R发J又R|不S买R这S的P了Q先Q单V钱R话T再S我J问Q改S要K报P就T没Q个R说Q多S才T上I跟Q么R给J
付F| D钱R宝H过D|写T了I你F先Q的R少G后U算T不P才Q
代I
以L|下E后O前N不T改S这R为T就R少Q写I|为W准V吗S买U我D个G的R发R再V老U都I单S
们J| D|不S这P收Q的J
仲M|未T|唔W
件M|衣F|的R服G
价R| N格S了L我T再S|错V写I了J别P下I没O再Q谈Q
份P|就T|别R
企M| F
伍F
伐U
休J|息K了F D|事G发F
伙M||了V不T
会K|不X买U转H议I发D改R叫H再R这R出Q赖H重R|的E了F会T买T钱A吗V不T账E打F说T字I错T别P消D去D我Q定Q点F转F给N太R奖H悔F话H看G
伞C| F
伤E|了I
伯H
估X
似O
位M| O|了H
住M| Q了H|不R写S报U
佑C| E我J
体J|好J G|点H
余H|额E的W|写V
佛J|系E
作Q|废R业G数T剧S G罢R准T|了L呢H改H
你K|看S K了G好A说Q那F写P觉V确W忙C钱D帮S发J多G不H核V这J先R家J一I定R真F收Q敢W懂D是L们O意T转H准T回H的K放F吃H在I替T瞧S带G慢H话V人G感S给P睡F参R太D信T喇E接S儿G对R也H答R聊F呢S没P咋I个I上H听P算J还R电H赔D手F猜L同T就H随T|买T好G这P写O钱G饭C过O定U没I里I不K算S上Q就Q样P才R天H慢D单S错K选T主X还G了K以R多P真G个N忘F我N完E包H给Q大H心I几Q接U记Q的K报T对K挑R醒G班G放K生E音D觉T呢Q快K本H一K发O眼T查R气J那L喜H跟T空O哪J他S楚S经T问O烟F实G息G合Q到N都G啥D价R啦S字G敢P先Q近E门H么O道E急J酒I你K知E决O喝I额W雨H像F种Q少K已Q累E唔P懂H特E登S题S水F嘛K休G瘦G考O当Q孩H家K候H年J谱C菜I冒G够E杯J找R现H目U款E睡D妈F便T财I修E时K身G量S
佢S
佬G
使M|写T E
例S|子Z|已S你S
供M||考R
侬I|好E
便K|宜Q帮G买E发R F问S打S说T|不T写T几H就T再T着R
保K|佑C留U重F险E|一F行G
信K| R号H你H心U转H用J得G它F息R一D给H|一H的R我S你K里D有C中E去G满F过J差H
俩I
修H| I改X车K好G
俺K|也E来F写H不Q|了R说R不T写U问T要U
倍V| X儿D
倒M|霉G吧Q垃F|圾G
候L|一G T|家I
借I|到S钱F|还E钱S的E到U没G
值M|不T|买S了I
倾M| E
假M| G了C设V如Q单W|买Y了F班F别T个I写R
偏F
做M|饭G个T生H人H不V|了E子R的J记P
停Q| T一U电F水A不C手U了O车G买V好E下Q|别U来H的D停Q期T买G下H单P上F发H先R
健C|身F
偷I|发E偷K
傅M|说R
催E|你E了I H|了I
傻M| I
像L|这V多R写Q|了R写S样Q过P
儿J|再U子K|了P得G说J写S考G别S你Q没T这S再S给P大E高E生H按T单W选G帮J的O来P会H钱I好L我O喝I乱P看T
元I
充M|电I|器G
先O|别Z不Z停Y问X等Z看Z写D放V R去F留Z这C买G空W算X帮I欠G发G忙A赊B莫W把G下F报I给K来D搁T垫D上D讲W收G谢F吃I压U占S告S试V还G甭R对S好T录E核T想S缓S免T歇S落T|了F不T要W算S上G个I写N的G下P看Q价W样D单I落S动V说H着P没U好P急Q记Q定S等Q认X起U清U去J么H些F登S诉S开F打R笔S收O敬D里R天P给J过J问L消U楚T想S交Q先F报O数R多J才P听S放U少N眼T试U期R对R管T车S进I饭L缓P底R行H玩R两H改Q水G情Q唔R吧J聊I
光M| E了O|买R不S
免M|了Z写Y H|免U啦S
兑V
兜R
全M|部H靠G家H是H|等Q单G的H这D不S
公J|交H不P的H|了I的F别S过P人F我K退T不N又G说Q车F他R先R许T同R
六M| V
共I|多H|么I
关L|照G了U系J
兴M| A
其M|中T他E|不V要W了E个S一U
养I||了F
内I|存B
冇M|讲T F话U写U事F买U|过T
再P|定Y说T看Z下T写Q不E决W想V等V来H聊A讲S核T确T输E转C选W告T发O补E追I议V见E也Q买O通T考T琢U帮J挑T谈S加J落S要E商S过H喝G玩Q战H|了G个G定V吧W下Q就G遍U认T你Q想T对W诉S吃E两G别H的G虑U等T说V些G磨U号V算S注G知T问T组F饭H量S话H不L写J他S也D复T多J准Q睡H中K这P错E回L看O喝J酌T
冒M|了H险U|没G
写N|了Y P吧B过U法W不U的R上I完F低B吗W没W漏F到R好J重U啊S得H单I错L我J先R之T给X对I咗R今F少E行T喇R快G两J点S反T就L啦H仔G哪T住J等Q明R下I你J呀T字H|没W了Q这F下G单H吗S不Q等W字E回G哦C写P玩W重U哈J算Q发F的P你N半S着R号T子N次R来Q前S完F改T还S要P告J什S懂U面H说Q我N样Q图F例T㗎V清J份S买R打I么Q联H管R封F些G得Q听V个N细J确G条I定Q婆O未U啥Q过O吱G楚I丑I划Q唔R手H多Q诉J
军B
农E
冤D
冬D
冰D
冲M|动V冲F L|了O
决T||了E
况S| R
冷F| D静V|买T下S
冻H|死F
净P
准M|了D信T O话U时G买T的D我R|了F不R先R个U着R买P
凉E| E
减Q|肥A点W一T半S|点S个T
凑L|的A够U齐P个C不W|齐W的F写S了Q再R
几O|多S块X倍U折V年E天Q好E注S点J次H|再U要T没I了J中D好O吗T点U的P来Q上G行R是P发G家G人F一P
凭M|感G|觉F
出L|门I来O粮F差J吗T|买S再V个U给T别P没F不N要R看R才Q单Q
分J| H开E析V你E了E两G|不V写K
切J
划O|掉X了W脱U算P|这T吧Q
刚I|从D才K下H看G到G回G出C醒E充F那Q洗G睡E把E上H写T没E忙G|完J过R了P工F我U写S错P算W就W信E一J的O到I去L车F家E息F报Q这J买R地I老J把G会E数S腿H条O意H见L吧S手N开H婆H
初R|步W|不F再T
删S| Y掉N了O一S的S我E|个T好D
利I| R息C
别N|写X忘A记V漏B家X笑B下S算V管V理S重U买R让A嫌H人O信V不A介E录S收W入X动T当P登U报S关E给P怕D少C停D走F乱D熬J告E忙U交U把H急Q帮U封D等G劝E个V犹F整R听U见F客J睡F催H送D的O磨B字E喝H老K处S错J照T跑E声F太H取F R问J改E放E逗F开G吵I|错A的Q上U单S就C了K漏A这P进V账V去S太A老H买P气E弃A少D真P记S不I哈G个R意E笑B一G人G下O忘D你K开E给F啊K混C玩C好F都H睡C两S盘C手H到D心F消F重R是I班F过H见E定U丢C中H路F话J夜I别L撤D门F它S婆I输D里I点L回H图I家H豫G差F经S遍P行H张F呢Q当F怪G懂Q庄R想H已S顾F天J喝Q交T会I改H说K用S头J马F学G孩L得I哥H为G有I录R穷H们D公H掉F
到J|家E了J回B半F没G的S明V K时S钱R吗G手R点G不G请E吐D头B发W下O位H票G说H|再Z天S期Z夜I的T才Q要R回G是R写O吗E不O定R谢G单R心F候T软C家O你P头H机V有L好P送T钱F点H车F去R哈Q在I还R子F消U认R里R间I都E转J个K过Q
制Q||了S
刷L
刹T|车T
刺E
刻F
前P|天U任D先T的S我T没T|下V买R个G我R清H是S过P上H没H张U掉Q账I改S
剔T
剧G
剩K|多H的H|少E再S
剪I||发D
副G
力E|气F
劝M||买I不R
办M|法F R事F
功K
加I|班I油E的E你E点S倍T上G这F了R价S|的H单H等Q点U了Q加P买T给E一O天Q不P
务G
动L| N了I|单U错T
助M||了S
努F
劲F
劳K| G
势M| Q
勾Q|掉S
勿V|写U要N买U忘E|了S
包K| I的E涵G发G空Q|了I不Q买S
化B
北E
匙E||了G
区J
医I|院E|没G
十F
千I|万J|了G漏I
升K
午L|好D F睡E|了S过R
半M|夜C U天C就V年F段T截S|没O的I一Q月F别S才F好O
单N|你Q退W位E先R子Q撤U身C吗V啦D别S怎R还R来G重T写F免S已U取Q中S作T了N结T车F有Q输V看H买E归U谁T等O就P要J可S好H|了R要V别Q钱W没P我J么V这I错T消R先T那U买T天G算H掉S问U价T人R的K你L还R吗N是I接T昨R给P有T压R吃R着H思S谁R李Q再H废Q翻U败W到L回R删T今F确S认R
卖M||买T来H的G再T才U
南C
博E|一G
占U|个T着T
卡I|点D H死I|复U
卦Q|了T T
卷D
卸E
厂M|里F
历M|史U了U|了H单R
厉G|害I
压M|着W|等R
厕M||发E
原P||买S
厨J
去K|掉Y了I年W的X看F钓F接H别V打G哪G洗J忙H睡H就L医K旅I澳D不G|别T了K你I玩B写T家S人H买U鱼F一P发H再S孩I单P算R气K下P钱J行G澡G我O院K看J游I等Q的Q
参V|考X
又H|来A涨G是C没F不R发V买E加F要I被D说R停H|了K要R来J敢U不Q想R意U中N
叉U
及M|就V|别S
友M| B问T来F也E写I想U劝U|不S手U点D机V单J的Q来R没O买I问T再T写J了P录S玩F天Q去F
双P
反R|了S悔O正G|了S写F要S
发M|错Z财A的Q过X出T我F给P烧J个E重V票A送R早S岔U单G话U群I着S晚D型D呆E工H朋H达F红I|的V这W别P遍V不P了P单H人R对V子V当S算P财C次P老R一O你P等P样U两T错U理R才T说H玩S个N唔T包J怕S回Q就L撤T音H删R是I来K几F买P圈H儿U今G结G知T
取N|消Q|了H吧T下Q吗R钱G取R的I家H
受H||了H
变P|卦W了K天F K|写I
口M|水F气F嗨T了R一U罩E
古S
另M|外G|个T单H的S不R再H
只M|是Z算V买G写P能H下T|一W面Z的W这B前U第U半R个Q问T聊U两U别V上R单I出S后Q份T
叫M|你R我K停S H|你E的G了G单V别R不T
可J|能Q别G不P|了G吗R买Q要S我H下Q的G等S这V不O就T忘F会S给I换R写L可N错N以Q
台K|词V风F
史S
叶F
号L| O不H还T码Q的R错T发F了K|对X发T写V要V等V重T定S别R改T了O好J再T下J出G样S我K选T变J
司J
吃F|了F过B撑I啥C饱I不P得S药I的F什F点E肉G饭P完R早H|没H面E不O了L吗J得G呢E么J有I写R饿G嘛G一I天G
各K||好G
合J|适X同D伙P肖U|人W合W就R还U
吉H| G|买V
同O|一Z意P学C行X事K|说R就S了I单Q讲D不N一G问Q条U份R也E发Q
名I| A字L单U了H|的T别G
后P|再R天S U一K|要T发T的S写Q了P不O定T等T死F准S改T掉Q段S先S
吓M|死F|的W不R买T
吗P| Q这T|了I个Q板R写I
否X
吧M|哈E不R别K|不O哈D看S
听O|我T听W见E到J一S不J O的P他J得G错S|不T先U说P再W的O下U吗H话E了J老R没H就J好Q这L发G点G知R
启F
吱M|一G
吵H| J死F
吹N|的U风E|不H的N
呀K| J|了R
告M|诉L|你U要U写O我J
呗F||了Q
员M| H|了I我P的R
呢M| K张U啲C单U|了H唔T真T别T上J手F要R的I写R死H是T㗎U买S回H
周O|的Y买R再Q|再S了D的R快G
味A| G
呵F| G
呷C
呼A|噜F
命G||的J不U
咁M|多D买R样V写R|得S唔Q
咋Q| T个U|呢E
和M| F|重U一S
咖M|啡G
咗N| Q佢X成C|唔X好Q买V我H先R个G啦J未G
咧S
咨T|询S
咩U
咪S|咁S住S
咯M| L
咱H
咸E
哄M||的S
哇E
哈M|哈I J再O|不Q说Q哈H买S
哋U
响H| K
哎M||发T了Q
哑H
哒M| Q
哥J| G帮F在G的F|好E一E的O不H
哦J| L
哨H
哪O|个U D玩H|好P没S这Q的N
哭E| E了H|了R不T
唔R|买Z要Y该B啱X落Y收S好R系O算U写S使H玩V|喇U唔S落U买S你Q呢T住P晒D好T思J咗D意J
唬T||的S
唱C||了G
商Q|量Q|了F下S再V一R
啊L| J|了S
啡F
啥M|时I好S|的F思U候J
啦L| L|唔R好S
啰H|嗦H
啱N| T唔R|啱Q
啲M|先U
喂D
善E| E
喇N| N|写F唔R
喊M| H|写Q莫Q
喘F
喜E|气F欢H L|个J
喝H|了C酒I F口F一F完O点G|的W杯H了P茶F发V水H呢F瞎R吗I点J吧F着H啊I清E回E别R定S
單T
喷E
喽G| G
嗓G|子G|了I
嗦H
嗰R|张U
嘅R| Q
嘎I|嘎E
嘛L
嘞K| K
嘿F| F嘿F
噢G| F
器L||了F
噶R
嚟H
回M|个A家C P老G本D再T你P头N的S事U一G去N不K话Q复L|再V别S下E定T了J一L行G好H我J的J说R单S钱H当Q家H转H吧R才S手G记S这Q吗I写K准S人Q上G
困L| D死F
图K|个E片F|的E乐E我H写T
圆D| H
圈M| D|我G
在K|吗A家A H忙F买T想U开G吃G考R等O本G还S选S|买S下R在G呢G写N的R别R班E过T定U门E老I吗J来R口F空F偷F会H一I车L虑R账P了P能S么S太E帮J
地G| E方P|写T了P要V一H
场L
圾M| F
坏E|了F
坐G| F
坚M|持D
型F
垫C|着E
埋I
城G
堵E| D在D车K|上G
填O|的U
墨D
壁M|群T|单G
壮D
声J|点H张F
壳M|子U|的V
处M|理T|了R
备R|用U份V忘V注H选U下U好H|了J写K别Q的S我F字E下Q
复P|了W制R K盘V发T你T|了S别Q
外G|卖G地S婆E再H|了J不R
多K|少T I了J个C年E余U谢H钱S发T说G一I转F买G打S穿H亏G多F给H赚F喝J点S加S关G|一T再O减U退F转F你I要T买Q写Q适Q等O先O用G不I合P点P零R注V都I能U照H当F吃G掉R号S样T思G错R声E存G少I乱O意H
夜I| C宵D了G|得E了P你H发P
够M|就R O|写U买U不P我D算R说F
大K| K家O雨I概U点F哥I神W吉F胆D吗S学E早E前U戏F小T|这T买T了I还R头F一I是U早K子J都O上I要Q样O看Q我O
天K|天B Q的P早D没J不Q补C见C漏U好D了F买P气J要I回H换F那N再P喝F去I写Q吧S结F说H欠H停P听D意G来I生J报R转I是D已T下L就Q上F也D公F都I降J加J|下S多F你J吃E一I了L单P得I雨D家A今H热I的O再Q空G班J假E没K地D这P几E重E死I还H睡G大F忙C预D钱L才S都I生G出J对I是J去G赶G酒F吧Q茶H中I两F球E真K错H菜G点L号Q路D谢G服I儿E疼I老F账H鱼H不N查P觉F饭K加I人J眼E过N喝K见H息J该F赌S做E请G赔T份S惨Q学E好P样K麻J给P着I谱F就N将J
太M|阳E多Q对U吵G确R|写S好D定R一W这P晒E点R错Q要S分F先T我J
夫H
失M|效R眠E
头K|发A了E给D像D再Q先T一I说T疼L|的S写T收U没R算S过R大I咗V了K买J起G一I来L紧E
奇M|迹F
奖J|金H没E的P|买V再R了I单U我H都H下O说S这Q叫H来R
套J| G
女K| F|的G玩X打R
奶K|茶D|啊G
她L|不T的H|了P不Q要I
好J|久E再W像T运A几D了J写S不S热D吃C消C累G呢U看H落U意L老H彩E大E吧F买R好F比V攰F困E没P玩H钱E就N撤U兆G呀F回G的J冷H嘞G你H账G心I梦G慢G险F|你P再P息D声B才F一Q头E给G年E就G我J口F下O上G算E钱O开F重U住R个P别Q不K撤T要J得J记G晚F了O刚H生F说I没L是S今F过J行H图F能F板I出H先N中I问Q赶F慢F又O思L卡G
如M|果R X何V这T下E意F|就O买T没T了K写R这O有H你H一H今S还Q
妇M||我K了Q
妈K| G要G的H买G|不V我J你T退R她O了N给R院I
妥K|了F
妹L|儿G
姐I|好E妹T|她U
姑F
姨H
娃H| D|的U不K
娘M|家G不T|我F个G了P得Q好I的H不K
娶E
婆M|的H了B不P P要H问I唔U回G买F今H|不T再U买I算V撤U了L报U日F等R这I得P回S别P在J说H手P给O一S多G批S改R我L道H让Q家H
婚H| I了F礼G
媳M||了Q
嫂K|子K|好F
嫌F|弃E少H我G
子J|放E好C都E来E乱S先S的P考I出F帮E去G教G呢I买K真F哑I学H在E又G而Q|买P不O撤U上F回F好H再N单T完E你J这Q吗F别R消V了O死G也I先R写O等Q喜H多F有O转J吃G奶K学T都I楚G让S收J业F
字L|慢D K写K丑L就H错U|点E得E好C就F笑G谅C你I看J写I打G累F眼H天G买S
存Q|着Q档T|了F
孙I|子J|乱U玩T的L
学L|费J会E了D K不H|的U买S了J写T好H来G交G你K会I
孩K||的S发T手S放H上F会E别T个D着K问H得E要I
它K|了I不H|买E
守C
安K|心F逸F L慰H静D|不T
完J|了I就S再Q N这H呢U|定U再R一E就C决R写R诉W个G发T说S声E这R别Q报J睡H工F你N期T钱Q才P觉I退R
官M|宣S
定N| V了C中D的D要H呢U吧S稿R|再X你U不I先S了I要S就D吗S来N告Q中G算S下S等R
宜P|点T|买V就S
宝I| I子H|不H
实M|在H
审Q|一S
客J|气A人K服F户O|的J没Y问S消Q话S
宣S| S
家L| K买R好E写T都P说V不H人I门H一E|一G你I上H吗H都C中V看R的N子J过S电G先R没R来H饭G收T口R别R回T单Q不P写Q再Q去G孩D商U又F量R点N着H票U大F只H
容U|我V易H
宽E
宿H| H
寄M||了E
密A|码D
富B| H
察P
对O|吗W不S P过I完T对I劲R吧T好R就F联H伐U的I着E手E|起E单T对Q数D了J晚D用U一F我O说E没J要V先Q心F改S个F买K等H再N别L点I就I中I吗P号S
寻R||寻U嘅T
导L||了N撤T我H
寿E
封M|了S吧G就T|就R不R前J啊F
将G|就E
小L|玩D孩N钱G周S意E美W P了F费E单C声G区L|一G的Q写Q大F怡G思F候G不Q去V没K按T
少M|了H O来B打V钱P赔T合R喝H再U算S说F少C好V一R先T吃F抽H输H不I|等T了I你I号V没I个Q转E一Q适T点P定S我K单I钱J要S好K
就K|这A别T好R取X来F它D发I算Q当Q写O想I撤S是L问R收H要J怕D唔S信C完D到F我F下R后U睡H行L开I一G恁F起G减S|这H个H样E它I要S点I今C别S你I了L些J问S下N么H几G单J心G倒V信D不P退U我N那R出G定H多J玩I来J注H掉S悔S是R口H写O会G看P说S没O就O
尾O|款D数W
尿H
局B
屋D|里I|了G
屏O||乱V灵J
山B
岁G|钱F
岔W|了T
岗E| G
峰D
崽D
工G| E作I人D头R资K地G未G|这R就U不S你I还D再R买Q结F少G一E记T才P天G写Q都G晚G
巧E
差L|一H G你F这J钱I|忘D买U这T中G写Q赶D了L过E没P封F我I不R头S钱G
己M|记V发T看V的G留Q买E选F去R L|买T了R去T报V的J用Q
已O| R下V写V经O录V转E付F登S|记X买T报W上V单T下P的T看E别O写O盘W有U帮T止V录S
巴J|适F
市G||了H
帅E| H
师J||说S了J不P算E上G再T
希M|望H|中G
带G|的C伞G|看G去I
席G| F
帮L|我P写C手D看T|买D写I记F了T的I对U下J点C再I看S报D查W吗E问O掉S上K定T退U撤W打I你U落G录F追F单J登F没O收G垫D整F搞E哈G取S消W换T改S注J人G加E不P弄J删S妈F检S这I选Q个P价T要K去P组I想R意R划Q号S投G主R过S
常F| F
幕M||了E
干H| J嘛R|呢D去E
平J|安H时F特V G
年H|了F回D货F轻K好F的Q底E|这R它D好H来G买S单O多F人G过F次G的R家H子Q
幸M|运G|买U
广C|场I
庄M|的T I
庆J|祝G
床C| E了G
库B
应N|该Q O酬G|写V买T不L了R
底M| P了E买Q|买T不R
店I|关G|写S了R呢G不I钱H
庙M||求H
废Q| Y话B纸S
度M| H
康E
延Q||了H
建M|议U
开J|心G奖I过V了N车L玩O完O错U张H眼G开F什H发H饭I它G门F|我I说V看E再Q一G笑Q的P买P么E都G真G吗R会F钱S点H要E好H个P你J叫I吉H写O快I
弃S|了T
弄M|一D|个G
式O| W|样R下R这S
弟L| J|了R你Q的S我R这V上G
张N|了E你Q的T单O是S写S我S不Q|了U不R写R没S的N是O钱Q这T阿S边U要O
弯G
弹T
强G
归M|老U
当Q|真V没W我W单T F冇S了F|没X这V发R到S就R看P吧S是P下R个S我K
录N|过V不U|一H
彩L|的S金G
影D| H
往L|期T
待U|定V E我R着E|再R
很H| J久G
徐S
得J|很J对S我J闲D少E要I行U唔T买R过F真G及P呢T劲H嘛R嘞D啦D早G帮H说G头G太F咁U手G改S|了T吗S上F写R别R先U点F好J等U哈I退S子K问U买O疼H你K嘛R要Q过S看R没S气G吧J下P的I谢E改S快G撤U儿I去R么Q
微I|信H|转F
德E
心J| K发T态E写I买E吧F跳F水F就H脏H意F|不R了Q撤W买L没T的O发S好J底Q会G次Q上O事E有B到R下Q一I钱J
必M|中A须F
忍M|住S不F
志G
忘I|记H删V了N|我I过S上H不Q别P删S等Q钱I忘F的N买O今G写N个H哈I码R来G
忙H|吗E K死G吧G不G啥G|忙G
快H|写A点C G递F封E啲D删U|写J了H哈H盘D要F掉V机E紧G没Q赶G错F啦I回R到J
念K||你T
忽R|略U
态I
怂M|了X
怎O|样T|算T写R了K不F的Q赔T没I我L看S
怕L|啥E买S忘K|就E别P发I错P买H上H不P先L点J
思M|一F|了S不S错Q晚H下G
怡F|情F
急K| I着P死E写R|等R慢H录S我O急G回F
性G| F|你G
怪K|你D G|了F
总H|算E|少E了J中G
恋B
恕U
恢H|复H
恩E
恭J
息M
恶U|作S|剧T
悔O|了Y|写G
您J|了F好E
悬V
情M|况S|了P一E
惊D
惦M|记E
惨H|了I
惯D
想M|想W W到B我A一U法Q动A再F好O家E不U玩S撤T这T改U赢F哈X中K出L去H退P越S要J买N疯H换P下P写S|这T的I买I又U等U个N钱P你Q少T再P下P别R单O报I气D一K来O没K它G换T想P敢O说S上J奖G吃G去G算Q收T疯G号T样R饭G财H就H年G怕Q次G看R
愁I
愉G|快G
意M|见W O向W好I再T就S|不S晚H算P下H手H写H单R意H别Q变W错R我N撤R
感G|冒A D|了K不P
愧E
愿B| F
慌M| K写U
慢J|写B慢H来F了D着U|来G急D写H
慰G
懂H|就I我H了H|不S么T
懒M| E
戏M||的W了G
成O|别V不Q吗U|的O不Q写U再T
我K| I问T的I就R这D重Q来A才U了E打I也H妈I是E一J下I要I退U怕S改R家J先I手R写K没P钱R选U查T中F挑U别V算Q在K换R消S放U报J核S考T得T电Q买L撤Q划U加E录E看P都H落D好H想L等K确I账H对S点T反R定S赢E收Q用F睡I知D谂S抄G说O决R耍E找O表T弄I不N媳G呀G试R玩D估S还K命E直I喊V早S记K回N留P上T小G盯G女H屋I叔I邻R赶J偏E抢G|再S想U下P别R了O没Q问S改W不O重W发O对Q退W先U上K买O一O财D决T掉U等T才T单J报Q在Q过N跟Q虑V来P悔U也G行K面I思T院E婆N带H次L呢Q些G这O会P子L叫G打P转J啥S大E就N商U主Q换N喜I定K醒V乱T车Q录G消R好L得K点I话N么R客D她O爱E三E慢D注H豫W睡J加J已X管F几I同Q核S量R实N到P包I准P公P心K酒G关T门H工I取O试S时O多J认O猫I犹S付G陪F跑F教J新N唔U条S写L是N休I晚Q便S牢G老N瞧T忙G见H势S医G期O绍I间U生J拿P差F赖H戒J后N聊H正P收P友N快N王F口N封E班I动O杯H强F纸R金S性G运J比S梦I微H我L令U参T鱼F减S无Q满G它R划S为R押L陈I零F怂W死S头Q算O进I以J总G难F很K电O莫Q
戒L|了S烟G赌S酒D|掉F不R买R
或V
战M| Q
截Q|止G|了R别T前F算S
戴L
户L|了D|了Q
房E|子G租H J|的H还G
所F| G以G
扇G
手M|机L气J滑S术I误V写F欠U套E N酸F不Q快R痒J记T|的N别U乱V了Q用G字E出R是I发P去S换D没J子U都G慢E你I打L号H错O误U摔F写N个J再U能E碎F娃H一O快S充H多P麻I
才P|买V下U算U写Q要V不U冲W睡G没G手Q看G|发D的I买R要U写S空H是J来G样S电G作T数R算Q过Q钱Q我S
扎E
打M|了T听Z扰G完S算R字J工D的N错N架H雷I K卡G球E针F车G麻G烊E住T过R比R单R下H个O样T我K|慢F就S买Q比W要T将E折U重T来J下Q写O改Q再T笑H车F子E了O玩W别Q在F开D话J方O到G球E样Q去K小F心F零T单K上N好F算Q定T吧J是G勾G说R这O想E我K电K把E
托M|你H梦I|了R买I我R的G
扣M| B钱G|买U
扫E
扭G
扯M||呢S
扰H|你C
批R
找I|别V了D你L不E H我F零H|人T写S钱F的P到G
抄O|来W错T漏X一D的S串S|的R看R你T
把M|我L H它W握R钱O单G|不R再U了L写I来R说S算R那R删H换S给I这S
抓M|紧A
投M| E诉F
抖M| G发S
折M||了H
抛M||币U
抢J|到I|的U
报M|单A过V了U一D价W到E O不S给Q个J|价V你P个K这N写I班G上S要R一N了N报T些H
抱M||不S晚F
抵D| G
抹T|了S
押M| G两G金E|不S
抽M|烟C风X筋H|不S
担C|心C|钱I
拆M||了F
拉M|倒T|吧Q子E
拍O|给G板U|了C我G照F
拐S|了T
拒T|绝E
拖M||了H
招D
拜I|的U过D完H了F|拜G
拟W
拢M| U
拦S
择T
括U
拼M|音F一G
拾H
拿N|掉T去S到G E主V钱H给F手U我P|的Q意V不T准V乱S机P再U先Q手O别S
持F| H
挂M|账C起W了F我G|账G上G别R
指M||了G
按O|错Y的U出T这G到T住S|写E的Q算U不U
挑R| X的B一T几T挑S|个V
挡D
挣F
挤H
挪U
挺D
捂Q|着T
捎G
捞D
捡M|到H|了E
换O|一Y了E S成S掉U车D别V我F灯D过T几T|了D个S手D再T写U是F下P还G换S别N机L没G气G它E也G钱G运H像G思F在T
捧E|场H
据M| V
掂I|量U
掉R| T吧W这V一V的T牙H|了J个T掉P谢V单L要P
排M| R骨G|呢E要H
接K|着A孩F不U吗W写F了U这T P一G下D|子C了R吗W这S来G我N
控I
推P|荐Q到S|的C吗X了G
提J|交X了E醒H前K|天G了Q买U
插F
握O
搁S|着V
搅E
搏M|一F F|把J
搞L|一D掂D快F点D定C反T忘H的T|了S我G不Q买S这R下H点H
搬M|家K砖I|了G去E
摇S
摊K|了F
摔F|了I
摩F
撑C
撕W
撤U| V回W单S一R掉Q吧T下T的U不K|吧V来S你R别Q下S写H报E不G了L回Q当Q
播M| E|的X了F看G
撳X
撸G|串G
操Q
支M|付F持J|宝H你H
攰E
收M|到D不U回Z这W吗X手X一D藏W摊F好E款G着E下D唔S工H单J据D你S得T拾H就T钱F O返U|没F收R写R种V再T到I吗J了N别P吧G唔T你K来L才V复F钱J有H成R谢H发H话O点H
改P| V一Z改Y了H好V名C不H主S小V下U单T成O吗R签I|下Z了G等V这F点W意U别R再R发T写J是F去F我Q号S吧R先Q车H稍R字F的K家J还F开F数T
放M|心A着V假C工C弃R学D一V到T Q你I这S|别S我R买S一E了J写H不I单Q
效U| V
救G
教R|练F教S程V一R学S你R我N|下T了G么U的P怎Q我P
敢M|下W收U买R U看B写U接U|了T么V收R敢I
散L|了V
数M|字R一F对Q钱H|算E下E再S一H过D等R数G先P不O要U清E定S上R我O单R
敲M|门G
整N|点D一F了V L两D天G错Q活T起G|了T不R没W你R酒G写S好G别R
料M||不S
斟T|酌U
斤E| F
断H|了J|了J
新K|发T车D来N澳R单H号F做I|这P一L发T中G作I
方M|便I说S|打E话F
旅H|游L
无M|视X效S T误C|写G买T了R
日L|先V嘅U输E写T|写U不T乐F你H啦U买Q对R下S到F
旧R|单T的T E账J|对T
早K|点A餐D J起F饭H就Q下T了N早E啊F来G|了S早C睡H就R写Q息G这R单Q想B说V中I别R点H过P来I道R吃H还Q休H心F呀E要O好Q跟T给R忘H
时K|间I买U再S机W候I|了T要T买T下Q不P个T我O想Q封F样I
旺A| D我G
明O|天P晚X白G儿R日T|再S的S买S写T给I才U转D上K见H别U钱F班I来I补E雨F还I点I那T吃F我P这R清H结H发P定S息E期R没K聊G
昏M||了T
易F| G
星I|期Q|几D
春E|联G|了G
昨P|儿T日P|的Q这V了J天J单S就T张W那O给Q一I今H买P我I个P看I漏S梦G没J大F输J还E对I转I过P点J出U报U上N喝F钱H球F回J赔P听C号S差H雨F去G真K谢H着F有J欠H已Q又J别S发O气J打H黑R赢L心H录R生H见F运F做H手E太E中N掉F饭G吧S整R空H
是M|这S不Q上T昨P那E要F下R多U别U单T算P开G问H没G老K刚W太U重G好G啥U对Q真O聊S今O有E个G输K给N等T的E客H想P谁O报R让T正Q说P|写R期X买O别Q的N个P真B单O等P还W吧S思V重V那P多P天Q看T昨V婆G价E吗Q点K算Q可E才R稿T儿P了O玩L式R定H能F撤U就O消S复H发L要N它D说J笑F板P少S钱Q候G气J法U漏U啊G给P人K住F意H注R聊R最H么O忙I料T头Q爸J自F改S只R报I
晒M||单U子H
晓M|得N
晕F| H
晚L|安A上J有B又F不P再I来G吃G要F了P一I我U先G看R黑S|睡J这U再Q点F中F的Q就P转E着F张V有G见E气G我K买O定P写N你P明T期R算Q球H扰G先I准S收U玩S到F起G发L播H打J它H一L赢W单O子H接E意H上P战S么N
晨C
景D
晴H
暂R|不V停R缓W|不S这E要O下S定S
暖H| G
暴E|富H
更M|正U
替P|我O|的H写F不Q妈F
最J|后J好H|了I多V少U买Q等S发S单C下S一L要Q是G
月I|再S了H|给I了L你G奖F清I没D的T不R子F人G再Q
有L|空E没T错R误X钱H你D变W点O个O写R人O我E别D出T中T劳F位V更R事J|买T这U写R错V要Q么T号V有N先V题T了K乱E算R看G的K入W样T吗P改G开G议T少H会T哈E无R一J怕S手F我K再O没P法Q扣Q吃G多I问N晚F等L得J着R意O跟P停S茶H打J就N难I玩L行G
朋M||问V写G了I回S单I说L没O再T个E不Q看P的I劝T让J来K
服B| L
期N|的Q Q差D没I这S就H停U还E吧U期H才S免U买J别T了O数S用P|的Q没E期E单T了J这G差E对U得F玩S再Q别S是N天R过Q气G不L惜G可G才P着L
木D
未Q|确U定T决T|定S好W
末M|再S
本L|来W期F就E上U想T|的S发R有U写G来H下N个U要R我N算Q了N想Q停T这P一R
术H
机J|场D乱R不K要I|的R用E不N别S乱S电I字H卡F一O
李N|写V
材M|料C
村K
杠B
条Q| N是R发G为T|的S准Q是T要R看T错S一Q
来K|一A了I再V不Q L没E我I这G买F着T晚F算G客E问S找G送H真V单F喝H对S|不S单I及Q别T要V来G定T了Q的O看S对R发Q先R你L到G算P给U吧G多F啦G好I个I今T玩E撤T是Q吗S没R都I水E上J坐H费G大F
杯K
松H
板K|再C好E写G的V来I看F|好F别S两F意S收T一H不L报G天G吗P注I生H开H才S
极A
构U
析V
果P| R还S今S没R|买W就N有S这Q才S一E了L
架I|了H I
某T
柜M|子F
查K|查Y收D P账T|单V这T再S天S
标M| F
栗R|子R
校H||了I
样P|报V发T N板T买K算R能R对P|吗X不W单X得U看T以R多Q对R少Q中R我S没S吧R是O别S可T错R买H楚T问P几Q清S
核Q|实U对N|再T下R没E了F错D的T
根I
格M|式R|样R下S这R不R对P
桌M||不U
档M| X
梅H
梦E| E到I话T想F|的J发J号G别U梦I
梯H
检I|查N|下R过E
棋H
棒C
棚D
楚K|了E先S|买R写H下T
楼G|下K|在F
概T|率R
模S|板T拟T
欠I|你A的I着K就T|买U一E你D就S好F别Q
次M| Q你D就V都F我T见G吧R的P再J赢I那Q差I|了H不E单S我E的O这I写Q错G次J你I真F看T点D得E谢G中J面G下Q酒D清I对H转G发H那H用F赔R家G
欢F| F|个I
欧D
款K|再V|写T再P发F
歇T|一N T
歉M| I|晚F不R了O
歌M|呢E
止M|了Q前F|单R
正P|确T买T|的W
此N|单T
死J|了I N人H|买Q不N
段Y
毋U|着U|啊U写S
母D
每H|期E次H|都H
比Q|方V如S我E|了F你S说T样S不U还E
毕D
毛E
气I| J了C好I预F死O一I不P|买T了J报F天V样E我F今R要H不N写R
水F|果F钱F|少W手F再R没E先P我I湿I买R
求M|中D解T签H的G好H|下T见T单T中F买T签H求I上F次G一K
汇G
汗H| K
汤K
沙E|发E
没N|定W说W事C错B钱R了D下R写Q啥A买Q给T想S确Z打T人H空E同W付W谈W要X选U别D批U意C带F用C底T答T电I跟R多E关H睡K核U赔X忘E商W少F真V赢I看N开I吃K算Q喝D叫U洗F见K封H退F转S拿S迟D凑R把T回O这R精F网F录T通R上G让T完F玩I考I结P抢I有N交P零I弄Q最T成S起F毛I变I醉C收Q反G胃G|过D好R买Q别U下T的H完T写P等U不P上S错F是D清R饭D死D定R吃D算P题G先Q说H进X点H楚U看I来I账P意P么I呢Q你J没I少F去O话Q急V机F同U快F系J那S大C婆Q要O人J就N命D记Q赶E钱O见I开H天G握U才U车F一K有D神G聊J嘛S懂S爱E出N给N动W冲W张R当Q压Q确S再O晚I心O新H起R理E门F胆V都I哪G够I调E小F眼T报J哈R做G还H成P难G莫R病I转G核S期D喝H走G得R运G问P明T拢T工F也G掉F发P退Q消I管D他J子Q烦F止E菜G怎R乱U权T性I间I路P找E倒S功S着J撤Q重P头L老J望G
河C
油E| D了F
沾M|沾H|气I
法Q|吗R|了U下S
泡M|面H C脚I汤U
泥E| F
注M| K意F写E多V
洗M|了E澡J完I|手F不R
活E|了F干G
派S
流I|量C水H|发F
浇G
测Q|一U
海A| E
涂M|掉R|了V的R
消R| U吧V息O|会E买H家G的H再R
涨E|价G了J|了F买U
淋F||了H
深D
混M| I
清M|醒Q楚K了I掉U|了L我S不R写K打I买R是S
温D| G
港M| R|了R
游F| I|了H
湿I
溜M|了E
滑Q|了U
满O|了U满D月I|就R
滴I|滴E
漂I|亮F
漏I|单D掉D K|的P这I一R我I单S等S啊E
演N|示X|的S
潮H
澡G| E了G
澳R|门S|中D开T点T
激I|动K
火D| G车E锅K
灯E| C泡H
灰I
炉E
炒E
炖E||汤G
点M|头W睡D忘C小D点C的R K钱J乱E一E再P我S发I写R给J错S啊F儿G半E下T少F别H怕R心G|了O等T上J钱G买Q着I车F再Y发R的K家D过G错E哈E老F没R天F止C菜E才S封G这P得I气H起H单I死F忘G不L玩H打F接H奖F看L果F个Q都S班F门G关D
烊F
烟A| B了F|了I
烤B
烦J| H你K记F再E帮K写D|了Q下R消U
烧C|了F|了I
烫D
热G| E死D得G|不I
然I|后C
煎H
煞F
煤G|气G
照F|写B旧F顾H片G这Q|下F了R写J行H样P个Q
煮D||了F
煲E
熟E
熬F|夜J
爆L
爬F|山H
爱M|的E玩H好I吃E|的G
爷M|爷H F了F
爸J|的G了G爸G|的E不S买H
爽E|快G I
片M| E了H
版W
牌K| F号F|了P
牙H| F|了G
牛G| H
牢K
特M|别D
犹P|豫O|写G了F
狗I| H
狠C
独M|胆X
猜M|的C着U|买R玩S
猪G
猫M| G踩V把F
献F
猴D
率N| V|买U了T下S
玉G
玩O|了U玩C笑U一C手H而F|真F个E没S一E吗T买H上D去T被F哈G思Q认F话T
现K|金D|还T了Q要W
班H| B了I呢E没E车F|定V你J报E买S中F记V上E紧R别R我N
球K|了S赛H
理M| S发J我R|买G再U
琴M||嘅T
瓜M|子F
瓦E
瓶G
甘G
甜A
生H|日C意D效U H了I|买S乐G没N不P的Q点H
用N|的V写W等A找E回F问F O退D管Q改F你X了R记S谢E送F不S急G|写G钱E你H我J不T老E量F回F照H别J电G发H音H号F好D婆G认F零H
甭S|记R写S
田F
甲D
电E|了G视H G影I梯I器G|再U里S说O写P打E电I坏J别P得E不J的K好E
男E
界F
留O|到U U一Q|不S个U的Y晚S别R底F写T看U上R下Q再T位R给E先R等Q
略X| T
疫E|苗G|了G
疯G
疼E| B
病M||买S
痒D| D
痛J| I
瘦F|了B
瘾M
登M|机E X|我R的T
白K|了D|一E
百M
的L|钱B O话S旧X单P一H别P不P吧S例V命F这S都F那N写F菜G还Q才V聊T心B对H买E啦U要G是I意S就K截U当I重V老R抵F日G手H庄U账J新E你P退S看H收F酒E下F烟G今I发H天G希G|别R这I不O我P要O发Q你P个Q等S录Y是N条X今K当R看S再P报T收H买K图V单O张Q一O错R天J转I次F真Q才T明F晚H撤U重I板E谢F信N着L完F用H关U消P账R说P结G钱P就O呢G机K可O死T进G很D没N知T候L容T开G包I话R手J又Q吗H出Q瞧Q会I干G西W按R假V金I店G清I问R心G误S旧R里O翻R茶F退K无T起J换I
皮L| H|了N
盐E
盖H
盗V
盘M|了R就U J再T前H的W|再S的Q
盯H|着I
直J|没E接K觉E在H|了H写F你H见I我G
相K|亲I信F
盼E
省N|点S|的C
看N|看W到I的U着R不O O准B得C行S直F你S下I了F过G开H手G见K情R仔I要S懂S对R天I命F淡F这O而R再S热T有S能Q它H怎R戏R他P个R岔R|对U写H了I不P情X吗G再O人Q重W买R楚I的P播H先Q没J机G气S下J别O况R看G睡H心T声F条T行R撤T得P定O影G期T钱S要N思U发L中P细I它H已Q么T息F电F而R奖H以O等Q决P办T式S路F起G开H
真J|好C Q要E买H香G的L该V多E冲U假V|不E的K用F是K
眼H|睛I了O花Q|错U清L好L
着N|玩S别V点B先W写R发F等R买J急K不S给T就F看O|了Q别R我N钱G等R奖E子G好J用T这N买H来J再P记R动Q下P
睇M||先T
睛I|不G
睡E| C了F好E觉G醒T着K不D会D一R|着G再P的W买G吗G写H单H没I天H
瞅T|瞅V
瞎O|写V发V按V买B|的R
瞓C
瞧W|瞧T T
知M| R|写S就R我G对P
矩K| G
短I
石H
码M| H也V|要T了J上U期E变K
砍M|掉T价G|个T
研M|究Q|了E
砖F
破I
砸F
硬I||不K
确M|认O定I的T|再X写Q吗W了E一U没S别S这R买J我S你R
碎D|了F
碗H
碰O
磕C
磨M| V
示V|范S R|下U
礼I|拜S|的W
祈D
祖G
祝E|你G|家E好H
神M| A爷G|我G
票J||了K手G这I
福C|了F
秋H
种M|写T P买G的R|吗P法J不P
租M| G
秤F
积E
稀G
程P| U
稍M|等H
税G
稳I|了B住E不T吗U的F
稻C|子G
稿S| Q
究M| T了F|究T
穷F| G
空M|调A着X再O气U|写D上H别R好H天I我L
穿F
窗M|口T户E
站H|了F|一J
章I
笋D
笑M|的T我G了D J呢U脸F|了G我J真J
笔M|记U Q误T|了F
第M|一K|次D单E你F个O要T写U行T了Q
等P|我W下F你F他X等Q P着E开K老R了G通T车C公F电I得E回R雨G她S不F最S退L看S好F|再R定T呢C奖F改W儿R转F车B问T完R来Q接E要F确U重T你J好R饭F补V决S认Q新U就E回P吃H去H讲U准V期S账S看Q结F对U还G头R知R家U话P给J够V信R没S开J板S选S电Q齐X上J金T才Q算P想R出P后T报O落R息Q机E灯F门G终T核N清P封G付I楚T交H起K了L通Q娘V哈Q买O钟H字Q资Q料T他R批T帮S点R工S停G面H意P快F拍R签T说N放F几S着H最S请H月T直I喜F整N财F走U
筋J| G
答U|应P复U
签I|字U G了F|不T
算O|了V R错I你E啦W上C账F这T多G好K今S球U一O是E命K求S再R吗Q到I少G数Q|再R别T一F说I你G了J我K来I的N钱L多J要O上J期U没S次S是P先O账E好K有H大D吗R等P啦U遍R得G玩R
管K| U这S它S了E写D钱F|这H买H我E
箱G||了H
篮E
米C
类V|似R
粉H
粘T||了S
粥D
粮M|食D|买Q
粽D
精M|神G
糊M|了G|的V发U写R不S
糖D
系M|咁H咪R|咁T写U单S
素G
紧J|张B写F P|来G给I
累F|死H K|了L
緊G
纠R|结R
红H|包H|发E买R
约O
纪I
纯V|属S
纸O
线I| I
练P|手W习U练T打U|的S字R单R
组P| J|我G
细K|点H
终K|于E|了G
绍D||的F
经M|写U报U买T下V记R录S|写P了K别P买R好R
结L|婚F了E账G果Q K的T|单U一F说S不T买H没K
给M| C你L的A我L别T阿S写S个P了F过U下U买T点R|的R看P不S你U写O对V带E买H别H了N老R考S参V话S准S信R他T留H打F开E这Q那R讲V没Q说I啊S发G范R钱K复S见T几T在F上N单N意P自T分U再L整G边P撤I去L转J弟S零G划U份H着G排F钟T强P少P玩S就O吧J价U包J己N取D安G让T样U哈K才P多J
统M|计W统E|的W
继I|续I
续I| E
绿F
缓T| T缓U一W|缓R
编M|的V辑U
缘G
缺Q||来D
网J|不H吧F了K H上N|了Q重T好J慢F刚G不G
罢V|了X Q
罩E
羊D
群M|里N Q|的S别R这S你H吵G不G都R有T单P
翻M|身F倍S出Q翻T|单R来R旧S翻H
老K|板I家C人C是G样B公N张S单X李Q陈T规F哥F朋F号D铁J了F赵S友F幺U同I不F徐S实I|不P的K撤V别S先U写N家E买L你P报T多G才V日F下H还P退S再Q好I有F那R没Q在K人J见H是Q翻T老D选C改R子P矩F起I真J也F完S唔R收O梦F就O输E给N边N自K饭J作H机F半F消Q娘L认G他R肯S嘅C吃I玩R号H停V酒G换T畀S赏E鱼F今L掉U去S差G取R都G忙G喝H吗O知K已Q可K骂S洗D发O啊E历T样E开R注I加H睡I
考M|试F虑O上C你S|下S了G没G中R我S
而M|已S
耍M|哈D了T|的T
耐E|心F
耳H
耶E
耽C
聊H| E了F天Q聊U|的V买T
职C
聚A|会H F|了I
肉I| F
肖R|也U|好C
肚F|子J
肥M
肯M|定F T收U
肿E|了H
胃E|口F
背E
胎B
胖C|了D|不G
胡M|话V子E
能N|买Z改S下R写Q赊V撤S要Q收O接T加S退R不N会S帮I就S看G|能S少W不U就P样V一F改T先U单U多Q要R算R等R撤Q换R给T的H中F奖G
脏H
脑M|子Q|的S发T一N别R
脚A| F
脸K| I了U
脾F|气G
腰B||了G
腻F
腿F||了F
膏F
自N|动W|的J记U发V看V了O报R不P写S选F来W留P去P用Q群T着S
臭F
舅M|舅H
舒G|服H
舞F
舟F
航G|班E
船G
色M| V
艺F
艾G
节J||写Q
花H| E眼O钱T|了T看G清E错U不H
苗E
若W||买R就R
苦D|了E I
苹E|果E
范U| Q文S
茶G| C店H叶I|好G听W等F
草M|稿Y
荐P| X的G
药I| D|了H
莫P|写Q得D忙X当T买U忘E记T漏F|了D错F真R起U老T忘E哈K掉D写P
菜C| F场F了F价H钱J|来I吃F多H买W
菩J|萨I
萨J
落M|雨H单I咗V笔R住Q下I O去D|了D再U我H啦R收H
蒙D
藏O
虎C
虑P| Z|下V了C
蛇D
蛋J|糕E
蛮E
螺F
血F| I
行M|不S吗U就Q N|买U转D单L
街E||了G
衣F|服F机D
补J| H你F|下S
表M||的R了F
被J|子G盗V|别T不O买S撤T劝T收S
裁F
装F||了I
裤I|子H|了E
西K
要L|了Y改T不R的F中C写G加S是Q换Q等T开D漏C忘E撤Y发H退S命D买J再F封F动S搬F交G么S补Q得K笑G想S多R出K啦U问S打G早G呢T取R去I收G喇S转G录T确R|了F不U买R下S错A等W多U一R吗W来R行F这O话R退V今T消T就P少P气G要K改U车F得P天N还Q才P呢R看S么Q写K几R发K进T些I财H漏F个O意T半S死E是I班H号U雨I换O快J老N报E喝F量T价S回J认S紧G到K吧P盘H划S说J边V
覅U|写R
覆M|实V
见H|了K没E怪G|不U了L我L再P写L
观U|望R
规M|则V矩K
视P| Q|了B的T
觉O| A得T不U了I|吗S不R呢T写S样S了I
解P|一S|下W买Q
触S
言G
计M|合V|这W
订M||了D
认M| Q了F就U一R真H识G为V|再V下P
讨M|论S
让N|你S W老S|问W的H看R算Q下R你P次H好F中H想S买L写L不O人Q太F他F多G
议M| S
记M|得F了W Q下B过W着G录P牢D我J写E住D完G的P性H清F一K好O不P|了Q没U我H一R上H啊E过V买X有U回G用T数R等V笔E单I报Q组F帮G名G记I谢D多I号R天Q里U老H这T本K底G
讲M| T信E笑P讲U的T话F要T下T究E|的W买U玩T用E啫U个R我U了K
许O|买U|愿G写S
论N|文C U
证M
识K
诉M|你U我K
诊F
词R
试N|发U下T试O打V算U的S没F写Q了D机U|气B了D机V发U别S能P运F买F试U的Q过G记R下P
诚C
话O|算F里T就U我J唔U再Q费D|了S再U算V在G当S别Q说I等R接H点R打G数I写J不L
询V
该I|中E买S下X|了B下V该Q得D我I
语M||别V了O我Q是R
误R|触V P发S点T会U
说N| Q话D的Q我G说Y了H声A一I你D不N别S谢E买J吧T今R着S呢U过T换S明O他Q再P下J|再U要P写I别U谢B才R行T等V退S也D就I声J消W样T好R上H说I的O买N个L了L呢T话K家G是P赌S在Q一P玩N听R次H中H气F期R天P可S事P着H收R都F数I清D记N几R来I出N号R少Q下P已U请G
请K|你F问V客F勿W D回D教P假F忽P等S写F|个F了E对H下P认U消T饭J记J
课H||了E例T
谁N|买Y的U写V要V发Q|的T不E单W这S要V买P
谂R|下S谂S
调O| G整V一V低R|一T了H下Q
谈Q| T拢T
谢G|了B你F K啦D|的F谢F你K哈F不R哥H啦G我J
谱Q|吗U
豆B
象L| E
豫P| R了F|写G
買U| V
财F| F神F运F了H务S|爷G我I
败H| W
账J| J了I用T没G上P对F再U清E记H吧D结I算I就R哈E|算E的T不R这U才U清G没G买S我J单Q点H注H发I一J了L天F底F错G看I
货D| P|了D
贪M|心F
购O
贴M||的R
贵M|了P不S|要Q了T
贷F
费M|又E|买T交F贵E的E
贼E
资M|料W了P还F|不X你F少G再R下Q到P这P点G
赊H|着G
赌P|了U S|不W了I输F
赔P|多R的O率O得I过S钱Q|少W单V多X变T写G的S再T先S吧F下S
赖M|账H G
赚F|了H不G多R|钱H就E点I
赛F||了F没G
赞G| F
赢I|的C了Q G过G点H一G|才X你I来D少T次F给H留D玩F一H再Q家G要H
走I| F了J起B不F一F错R势P啦D|开E回H步G不S
赵T
赶K|紧J上G在E明S|你F车D就T的E发H盘G封H快F报F再S来H买Q儿R前F个G
起K|算C来J结F了U给I步V飞E的G晚D|了O要Q的Q发O买J
趁C|早G|买G
超M|市E额T限V支W了S时R|的E就R
越J||越J不R了S
趟M||买S
趴D
跌C
跑J| F步D|的G天G了P
跟M|了U你L着I这T|对T先S气U起H好E老R买I定R确R个Q一K哥E没T报S婆O重O上P跟T合L抢G
路J|了F上L O过G回I|堵G你F买U
跳M|过W J舞H广H
踢H
踩M|点D
蹭E
身H| F体G|好H证F
躺E|着I
车I|呢E K牌D被F|别T再U还D家O错T买Q写R点I的O去I贵F
转M|你A A了E账I发S给Q运I来S好F告R错T|的O你J再R人U上D别Q下H不P发B转I一I才S收G注G备G算Q老Q好G家R天O了L李U就I我P字R
轮M||了F
软M| B
轻E
辈H|子I
辑T
输K|了H光T就F P赢E到D错S的H|算B当D明E你L今U起D这N发V手U没G单Q翻J买N玩I老F的S
辛I|苦I
辞F|职F
辣F| I椒E
边K|个V J写T|这U了O写T的I先T我N收U别T个S
迁G
过O|了S的P去H点V时U来H节J一Q年L啊W O你Q数C我R头G几P再R先U生K完R下F奖R啦S|的T再S不S一H错C好H发F去E就Q单P没J我O点E问H次R间R可G数C个L题G想R
运E|气G I|来I再W
近I|手E|了K
返P|工C|先S喇F
还L|在T有F没P能S收Y要J差R F想F是L记G你G完F买G来J接R需S|改U买G想T好P不P定P你E选T问V个I吗R别Q算R得K呢H这H加U了O虑T看Q出P商S班E它E多F记F封F量O钱P下J一R跟U等R少G收F就P完P来K豫R没O那K快E说Q信H再I睡G犹S饭E单J注E凑P应R起H头O答R板R子G组F换R家K打R敢S上L婆R玩H写J样H靠D挑W明R确Q找E认P批V止F
这M|张Y条Y单R样S种V期I几E次E些I不V个O点H注T组U一H笔U天C边H就F回G把I是L了I手G款R谁Q口G|了R吗T不R别U对W写I是R行W免Z昨Y再G着V中R已R钱S得Q你O撤P复W先P废U以S回P可R问S等S有O经T也F子S上Q啊V想Q掉R晚J多O式V明X要K收R边S大S消R发O取R整U放R少P样Q吧P作P错K吃Q什U呀V手K他T注T好K弟T赔Q哪V稳H合U准J么P当U靠P今I人R用P结R在L咋P录T给N参S期J账Q啥R板S婆F加F无Q删Q群T成T赢T为T懂R找R做Q笑T空O庄T认S弃U戏U归Q奖R哈P客H水U新I死U这L规T题Q出J选R稿S格R停P事P们P教T关T嘛R旺E旧Q通R工H挑S黄S差R心K超T备S歇T划P第G公O退K跳R拿Q案S都S管R
进M|来G T|去V
远E| H
迟M|到I啲T
迷M|糊R路G|的T
迹H| F
追D|一E|个H单G
退T|休D了S掉V回T单V我R款T R你S钱Q伍F一Q烧I吧T群F给P还S|吧Z的F天E买H我O赶F再T谢R吗R写J了J回E个D金J给T死G来I到I
送J|了G钱H|不R来G一H再Q子H
选Q|的A U一X好U不T哪R|个T你S我T出Q写Q
透C| H
递F| F|错G了L去H
途H
逗M|你W G|的R
通M|知Q G宵H|你T不P
逛F
速K
逸F
遍M| P|的U
過H
道L| F|不R了Q写P对Q
遛C||了F
避U
那N|单S张W天S就H条P么G再F个K本P|了P的R是S真F吗G写S号G算U有T要R没R发T还I说Q过N雨G对R去U看K手N消T那S改S已U取S先S中S哈T
邪D
邻H||吵E
郁I|闷E
都H|是I买W写D没F发F好F要I说F|我I中F这F点H算T下H要T的K上L用G买Q发L开L会F心H好L谢G
配R
酒F| C了G店F|了J好F开F喝G你G来I再S得G
酬E
酸J| D
醉J||不S
醒N||再U了P说S不R
里M|了E写V求E坐E的O别R|买S没Q不R你I的P别R单S客E再T出E电H呢F好I行F错S点G例Q起L过P水F大F
重P|了Z来Z复R发W写N I要B算T打S新O单V报R|写S一N下R来T算U报U给T不O是F人G我S条P张V过T再L份R
量M|了G O一S|了E量V再U下R的G
金J|额P了G L再S|再U你G我T打U下P定R改Q还R买Q了K着E到S手U
针D
钉F
钓G|鱼E
钢C
钥G|匙G
钱K|再U收C L退T够F了J就Q在D也E才T晚F写U还R少F到P啊U等H下S已F买P都L别Q吃I先J我K包L回I|你D写U买R不R就S再R的H撤U转H才W一J子V到J过H下P这L我P事B先O出E里H钱F取S单Q来I算S儿E掉T会G说I退S消T着J好I看H莫T小F等R婆K唔P声G落S老I吗I付G走S点O上L用I在F
铁G| I|号G
链B
锁J
锅J| G
错Q|了T G过A号X人S咗X单X不B吧X期S名D地T金T发U的Q就F怪E咯T群R一U哦H脱U数U误T行P钱E门U写F|我G等T重U了Q就D来P改T发T这I下R吧F方T错Q额T子S退Q哈I买H删R单P给P上J打Q
锦F
镜J| J
长K| B会F|了R的T
门I|口H|来F我G的R
闪B|了D
问Q|问V下V的X一Y S题E这U候C清Q多S哈V就D为H价P他S你O行R|价Y了F少U写E再T这T好E多R么I收S能U吧F哈E先U的J就H下O说G买K楚Q大H吗P什H是J已S行Q为D怎J公U哪F傅R有I给O哥T上F赔Q
闲E|着G E
间M|了P|要T
闷J| D
闹L|钟C着O的S|的S
队I| D
防C
阳I|台F|了G
阵M| U再R
阿M|姨I|了P写T讲S肯S
陀F
陈Q
降M|一V温G
限M||少U
院E||买U
除R|了S非U|个U
险Q
陪K|跑F
隆F
随M|你T缘H|买F一O写R打U玩G了F记T问T发T
隔M||的K阿E群S买Q
难H|受F选T L过F了G|死E
雨A| F没J了K停I|发I没J点H来K买S
雪B|了G
零J|头C R花E钱E|不H给G你H
雷G|了E
雾C
需S
霉D| F
露H
靓D|仔F
静T||下S
非K|要G|买F不K
靠H|它E你I谱O不V今H|了I吗U晚H不U
面K|那P是G有T的L这H不Q发P都F重R两S子E|我G人D吃F条T算S了O些J过I才U换S都H这I
鞋D| E
鞭F|炮E
音I| G不H|听E别S了P说Q
顶G
顺K|便E F延W|了T
须D
顾M| H
顿G
预Q|报G测V算J留S|的S不H
领K|奖X导K证E|的U
频M||的S
颗E
题M| O不G|吧F
额P|了Q打T度R改T|定Q一U吧T下Q买S
颠R||了T
风J|大H I吹I声V|大Q先R
飞K|机F
食F|咗F饭G|了H
餐H| E|了J
餸G
饭G| C吃D了G局D钱I|你K别T
饮F|茶I
饱E
饺E|子G
饼H| G
饿D|死F G着F
馆J
首D
香I| B港P|不V好E开V来G中G
马H||封E转I到H
驾H|校G
骂G|人D|了P买P
骑D|车E
骗M||的V
骨C|头G
高J|兴G考D铁I手S K了Q|一O买R信G
鱼C| F|了E买R
鲜H
鲤E
鸡I
鸭G
鸽Q
麻J|烦K了H将K|先U再F别S帮K你J对T记L点G哈E删V撤O
黄L|了T|了P
黑G
鼠C
齐K|了D|写S
龙C`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没发错|这个没报过|这单没写过|新单不是旧单|不撤单|不退单|算一下多少钱|别写错了|别记错了|别录错了|别报错了|别写多了|别记错了哦|别下错了|金额写对|我想买|我想下|我再买|再买|再写|再下|只要|重点买|截单|停收|等一下|仲想买|澳的|你看下|别理他|被交警拦了|乱买的|乱选的|留级了|撤销处分|重新登录了|不买多了|有人没|下周期末考|先帮我下了|输了不玩了|等下再说话|这群不让发链接|手慢无|我不是故意的|可以可以|额|不上不下|不解释|不可思议|不要慌|不要怂|不止一次了|没胆量|换个姿势|别传出去|不要写串行了|平平淡淡才是真|我自己琢磨的 不听别人的|再吗|晚按|下次再扯|我负责出钱你负责写|最终版 写|真系要买㗎 唔系讲笑|随手翻书翻出来的|听说油价要降|算错了吧|记|全买|分别买|金额|金额是|计划下|跟以前一样就成|螃蟹买贵了|榴莲买错了没熟|咳嗽还没好|下车了|情人节花太贵没买|说不买又买了|错了算我的|没敢买多|别手抖写错了|抓阄抓到的|不添了够了|庄家心情怎么样|不是误发真要买|不测试了正式下单|awsl|发出去就不改|这个不错买了|发誓这是最后一次|吸收昨天的教训|想买就买不纠结|把昨天输的记忆删掉|再试最后一期|昨天的不算写今天这单|观音庙抽签抽到的|翻到哪页买哪个|过过瘾|当天的|这单另算|换个方向|心一横 买了|中这单就退出江湖|耍耍而已|心里踏实了|别人都不买 我买|怕什么 写|预算有限|按计划买|神明面前求来的|个仔返学未返|上岸计划|请按程序办理|已经transfer了|你再写错试试|八卦一下|正'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '一开始想买|买不起|懒得写|舍不得|贵了点|不值|赢了钱|赢了|输了|中了|没中|还在补充|合伙的跑了|听你的|翻一番|加点|金额写错|有点慌|怕输|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|没什么信心|心虚|难取舍|新澳还是老澳|玩笑|下周|万一|为啥有|上次 没中|没胆子|怯场了|认怂|以后吧|我爸会来报|他自己会找你|没头绪|没方向|总价算错|怪怪的|弄混了|分不清了|看不清楚|换套号|全改了|复印件|猜一个|吹牛呢|开奖结果|别给我写上|不了|别跟我买|先过个目|再联系|行不行老板|对吧老板|对的吧|没帮你写|你写清楚点|是各还是共|别跟我|冇落|好多钱|算错总数|错|收够了|满仓|封盘啦|刚封盘|刚封|排队等位|记在心里|压一压|初选的|给指条路|帮我算下多少钱|改不改|说明书|晚饭后给你最终版|别急 还在补充|别弄了|天黑以后给你最后的|休战|不药了|别些了|bie xie|别xie了|感谢 单子就免了|睇下send唔send到啫|闺蜜不让我买 说我傻|中不中嘞 恁说|八成会变|第度买咗喇|假装土豪|弗买哉|侬帮我拣好伐|累了 不玩|孩子的识字卡片内容|不是很有信心|写的时候叫我一声|我猜会开这个|一共多少钱能中|写多了|有记到吗|同上|跟上次一样|输了多少|赔了|赔钱给我|结果呢|我哥买的|我朋友买的|还是|醉话|把零打多了|账上有了|别认真|这期轮空|工作群的东西串过来了|牌友的单他另有庄家|口袋空空有心无力|你那早有一份|隔壁店收了|楼下小卖部收了|请转小周|考考你|没兴趣了|p图的|熊孩子干的|奇葩单子欣赏|神单欣赏|晒单|房东催租撤单|老婆投反对票|另请高明|请直接丢垃圾桶|帮我儿子补数学出的题|刚发出去就想抽自己|来迟一步本子交了|我家那口子直摇头|财政部长不批|扔垃圾桶吧|保安大叔念叨的 听个乐|工友炫耀的 馋死我了|个仔玩我部机|仲要执|仲揀紧|有冇帮我写到|写啊啦|按呢写着无|孩子手欠|没合计明白呢|早都整完了|婉拒 谢谢安利|清醒了 拜拜|拔草了|拔草了 谢谢|码住慢慢看|直播间弹幕 笑死|回忆杀|去年今日|欠款太多 结清才给登|不下单就聊聊|不用再写|买错了|中止|抖音刷到的|在哪下|看不懂|我同事昨天中的 晒晒|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|冒想好|朋友说稳赚 我不信|发差哩 系发分赖子个|我搵咗另一個莊寫|还没有confirm的|朋友forward给我的|拖码写上|头数也来|四中四也要|全中也写上|正特也要|买单双'
