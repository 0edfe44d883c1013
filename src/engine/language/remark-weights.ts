// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` L|等Q今K就G帮J老K跟G在G再J要Q买I中P忘T你O假U替E撤Q退Q他K代C出I祝E一K改P来H痴V疯T前P漏T待U给K如Q骗U换N删R昨N同K块D那K肥F照H小J有O弊U能P写K教S取Q把S哪S蚊C请J搏E已Q测U原V趁D让Q未T少O点S转O顶R当P热G上N过OgF减R整H希E白R单K食I样W确G只O钱L笑R暂P放R也H试P除S拉T玩G三Q神R幫F到J鸡F忙I哈L真R多O书U牛E司T安D容T必F想N太P做P的Q串V若U搁T怎P讲P踩C呃R期G菜K成H练Q超R油G分F马J吹T零I外K群N特G麻L注F猪S都K哇F死Q占U头K接I香O怕N哦E谁O作P又Q扣DaF纯U见S抖U误Q呢Q卖Q衰H得P赢O贵T划Q亏R选R脑S旧O合K主H回K礼D鱼F明K迟P冤F推S吓S账J路J刚L去O天K妖T左U和G听N美E然E落I行J沾F知F困H下L边O格P半P抹S实H女L咋Q通G梦O啊F条I兄K啦E噚S搞K停O张P雨IsR晓E备P限S嘿G清O剩I辛K截J坐I举T喝P杂T糟T腰G车O字L她K图J孩K仅S星H留P强G饭H才G奖G喇F牙H别L系R心O干G人K速E身G嘴R总K算N尾J木F扯T周J倘S拍J很F抢F哗F东F剔T交K陪G佛I好LnR傻O罢S补I肖F贼G晚N守I费N巴G火L闲J累I休R便R挂R纠P资U两O挑Q突U机G传Q硬E庙P万O榴H带P拜L毋N示R冲I祖F健G比I至P绝K悔V话I慢P爬H扫G呀F兑Q赶K缓Q仔H抵I苦F银I妥E犀Q纸U粘R雪H鬼Q講S值Q姐L哼S凌I年K春H结J戴F对L按K电J饿K关O终I运O调Q走K冰I歇O烦I赌J净Q俺L地J广R利F菩G懂F嗓H借J弃U晕J候U是N为R依K梭F元K完K文K赵G拿K婚H省P仲P米G服I肯J更S被O绿G全K龙G耍I爱I定K二Q戏I快L海F皮T物F撕SpN灯I像P站G畀F方G归U现L嘻J直L博H模N红K草Q流O闭F涂T类S汗G塞I步F屋J或S旺G您J顺L答R澳L办E厉R凭I堵O稳K珍G凉R睇L土F票H缩S包O非K报K紧K劳J吗S背G毛G决H满O共G虾H输O情E贞H唱G劲G撳Q勾S申R挣I汤G嘎I家L大L譬R黐R免K偷H摸G历S手O尚S拼K越L锅G衣I激J价Q许G甲H捞G搵S
aM|sQ|rFaJiG
bJ|yHoK|sI
cM||lS
dM|eS|iI
eO|lRaHrL|oGbJyHhK了H
gM|oH|oIgIrJnIsJdJeJ
hM|xH|oHyIbI
iM||hHrIsI
kJ| J|yIuH
lM|lI|sHeIaJoHrHbI
mM|oG|iI
nO|oRiIdQ|gIsJ
oQ|rRdJkIoJ P|tQuHaP
pQ|aT S|sPaG
qD
rP| JyPnIrQ|bJsIeGnKoJ
sM|sR J|错S
tO| S|xHrH
uN|cG J|hG
vG|eK
xM| H
yM|eIoJ|sFdHuIaI
㗎R| Q
㩒U
一M|单E起F回D人V期R半Q天G次J下L把G遍Q会P搏E身F份O手G杯E路E条P时U群S斤H班U句S年G定L圈H缓Q切G整G成R辈H边Q|就Q再R了Q别Q等Q去T说Q钱P儿D算J一K没P掉T想R买L先Q行Q真S好N结G起G我N昨T份Q重R午F分S吃G在J来L发N住T过J吗I要N它G不N押T漏I撤T数J报F饭H删S事G牌I单N眼F的L嘛H本R找J帮Q是Q停K财I转J么I张J老K少J划Q字H注Q个K又J清H新R手J带G
万M|一P|呢E就S下S
丈M|母H|娘I
三L|注D舅T缺D单F F家U|了G买T
上M| J班F个S限Y数X好E没P周S回R去S面Q陈T学G的Q吗R么S就I转G话S这J堵F那S有Q报Q说P别G吧H抄R半H都H嘛N下P再R礼S了L封G线H车P吃H晚H|买S单S的P打V写R差D重U是Q谢F有P次H老I抵G行H这K定T月P忘S拜S上J条S多J得H你L复T心F嘅R呢H太Q张R气H都I错J先J扣H赢L饭F堵T学H完G去Q啊N过N事F路S报P什F剩I金H算K还I吧J个L真J听E记Q它E别O场I吗O水G输K说K少J点K板J下N在O请G发K收P着O厕H佢S大H回K啥G头H信N忙H
下O|了T期U班C先X面D不T次Q单K注R过S回Q账D雨K数F的O雪F转G要R昨U别T棋H写S是F打R楼F说S你N完H运H发Q嘅S号R价S行S一O少S厨G單S课G给K线H吗N㗎Q买S车Q两G|再R吧U先S不P我P雨E期R子H没O定R转H那R单J写O想T月P算Q号I帮R上P会G这P去I才S条Q发J老J住R下K重Q谢F拜K停H讲S㗎R买N在S小F一K面G个N别O着H落O他R退S路G快G天O赶G替R都H啊N气H水H跟S到N雪H考G是O额R问Q牌I确Q查R次Q见L多N就N知T手P吃P搞R
不O|买Y要R是S对U写U错A跟U下T中F算S得S来U玩S消Y改B准S会H说D怕C收P用K抵W该J一T同V多H管B撤A啱V作T赌V变C系S住H碰W理D够P P见H干U想O整S听E差D接T回I及Q退E识E停D好N取C给R上P必V打P耍V凑V参V掉D了O让P定R放H聊F热F赖F完E欠F服G进V清N讲E成Q报S太P宜T稳S搏U反E到K动J做Q覆G确R搞T起N划Q拖E睡H急J沾U落P后G容H行N怪G肯O出O返H换J入S贪G通H还H关Q少K重F敢N等G小R散G记K犹G吉P能N踏Q制T足R值Q妥T|要R买Q这P就J了O看F数U算S话E问D下Q多H给Q错G人H回G咯X个O录Y笑D啦P忘E呢R又E定R是I今S撤T它B字G报T悔A住R消H喝F以V晒E先P说I喇P取S复E晚I吧J少I收R再J找G漏G上J酒F改I帮Q昨F开I去P价F思L直H记Q来K登V注Q好Q还Q管S息E位E押U全U能G着J雨G家J赶D睡J到J入R扰F㗎P快H紧F急G夜G吗J认G天K账Q自H也Q大I呀O微F早F啊O气I怕H怪G试H咁K超Q交R财F明I走F戒E花F劲Q压T新O意L照G命F易G熬G食K整Q己I小G做J倒K哭F路L同P热R见G音H机J班K弃H辣H别K续F实Q划R在K重L你L带G嘞T婆J單I点O干G得O床G提H脸G催G网G两R瞓G期N豫G地H误H时J黑H听I烟H洗H罢R楚Q条Q信K梦F咧Q嫌J刚H查R板O娃G告E茶H样L测F敢S送K中J他N担G运G乐G飞R嘴F怎K年I请J
与G
丑E| H
专I||信S的H
世E
业D| G
东M||了P
丢M|了I人F
两M|组C注D单I次Q份U边N|再T起G了J单F人H这R去I时H吧R同H玩H
个M|最V吗U电E样V就S价R先S要V开F能U都H彩R位U女E好P一E的R图F L零R怎S是P大I至R人L心F意R中T菜G点P字H别Q肥Q你R啥R红H多S死I敢S饭G作Q换R钟G来P赔R错S手H算S屁S凉F比P摊H个R数O也I已Q梦F|等T掉V写R再S买J好Q么U不P算S多Q没J方T下P天N头J去P对S得O出S是P问T子P记Q你O还I别K意R定Q哦S输F情E呢Q要P吧P来O拜N了L选S费G利H梦E人I觉F押T超S及R㗎R式T见Q废R彩G话K仔O饭H着P牌G录R喇K奖J准T整S挑S家H旺H啦P重R价Q老J息I活H起Q让S到I认P码K期S赶N转L
中L|就D咗S奖J没S一H我H不P硬G都H也P间Q吗P|少V我H了K中Q你I单T这Q抵E好I写S请I的K次H有S看S没Q多P那Q收G打R别I玩H老G气G赔R才S大I分F客H算I谢G婆G回H扣G包I吃L再O开G家I喝I都I下R㗎S去I哈G手I倒G就K心G群H吧I还J吗O叫H着H喔F退I张P呢J屁S喇I信S消S车H醒H要O里H彩S能Q
串R|了U|了Q
丸E
为M|准N止S你S|这H不S就H
主M|意S任E播O|了S买P我G不R来G的P说R
丽G
举P|例T|子R例R
久D|没G了G等G K|了H
么M|买U写S晚F算T大S意S赔S没R么E看R都P好H热H报S还I下T个R|说S要H算S么E没H吗K能G行P法Q收S话G天G
之Q||我R过R错H
乌H
乎M||了T
乐K|子G
乖F
乘S
乜U|意Q|思Q
九G
也M|不Q来S买Q许U一R给H在E都S照T带R行P认H|了E样X买H要U不T我H份R的P玩G点P你H个J咗E同S上R着F中G下I多H打O好H试H
习M|惯D|了G
乡K| F下G|了Q买P
书I|上O|的J
买N|了S过Y O个A的J点E呀X不P啊S咗Q啦S码B它G哈V住V喇T呢T房E吗R我R错H哦U着D没P餸H这L咯S喔S车F先R定F买F包H上F好Q嘛R股F就J什K|吗U真R输T中S单G死R看T嘛V慕T羡T算T赚V没O钱Q疯S行Q胆T听O再S玩F气R犀S说S去I有R好O点H定T心G多K票G是Q紧T份S注F你N开H利R癫Q线Q吓T悔E别N痴Q赢T成S鞋G几G给Q动T厉T水H得I他S些P惨Q我P害T怕T现S天O嘅Q车E人Q后I咩T啲R划Q不L转Q事S干R果I瞓Q掉Q晒P问J做R咗P分T翻T半R耍I台H啥Q货G夸Q买K
乱T|发R打V按P跳V点S G写P戳T讲S|的Q重R
了L|再T N吧Q好E就J个H撤V你G半I才P啊F我I点I新E哈J刚E取V没O回F退R开F下H乱S老K写K条F要I来I去G水F了Q大I台G只I在F也F车U呢G十G发P张F的O头H三J请K带H真G赶G打I几Q有J喊G删O字H心H封G件E找G给J算K嘛O收O上I直I睡I还K昨H|别T要T再S不O是T上H着H单Q点G掉S没Q天J等Q一J家G哈E撤S了O退R算O信G谢Q包I车H吧K晚I心J班E字G删V里F有O看J年E写N来K中K果G重P停Q啦I奖H昨T客G喝H麻E账G走E板I今P想I服H敢S哭F话J号Q真Q接H输R声I慕R事I肉F新J样I好K定Q羡S以E月H用I认I午G空H吃K存E呀H几J押T名F留H划S又H锅G工F痴Q冲S圈H安F胆Q犀R疯Q兴H洗G酒I可F料J茶I交G醒I补Q早Q鞋I疼J时H啥R赢R免S全O喇G请Q减S手L斤G半I房F聊G衣I线O霉I身I赚R带I指F能J错P菜I晒P楼H苦H意J码K花G记K喜I大K照G觉I搏H才K清O结I休G差H哥I松G整P电L作S数O步S开P鱼I子L球H张P猫H微H跑G告H费I啊N取L利R白R遍N
争M|气G
事L| J的H就G啦U干I要H喇T搞T打H说G|了P单G买P不R心G中R输H饭G
二J|个S选R I|一T了P
于I||了H
亏M|了D
云G
五M| F
些O| O人S
交M|电G N咗H|费K去T喔G啊F买S費E
亮F| F
亲I| K|们T了P
人M|家U买S J都S一T下V打R哋X生G跟S吗C多E还P发Q这S落T押U退T品E挤G写P抢R讲J好H|了Q我K好G没R再U单O是Q买N点E张T嘅S气F看R牌F落T追S多J份N听Q改S着N谢S就P回P押S价S分T慕R消S羡R的O他P这N注R作S问P系S得J说L才P一L要J钱K吗K自F第J散T酒I夸Q
什M||意S不S思S
仁E
仅T|供R
今K|天K日H年F晚L个R|不R单E了P的H中E个H买K别R点I再H停V这I写J玩R起U钱Q帮G运F早H都O睡G算S气K没P手Q它F加J人O咗H是J些G财L月Q我K必F赌T啦P大J客Q呀P高H只H家I日K免S才T奖J忙H饭I休R号I菜H旺H老I看P门H喔Q成F会G店F该H歇Q开O一N发K喝H跟R啊O收P翻E戒S样I少K吧S冷G好N码H上Q过O出O水J他G明R天O行H下L电G战T热L地I
介M|意E R|嘅V来H
从M|前T不F本S|扣F账G上R没G来L回J过I子P
仔J| A细F撳T乱R|点G买R到G了Q
他L|日T那V要H写P又U自R L问R有F回Q报F了H奴G补G在I喝S收I再I打O咧H刚Q想G廷I|了R再U呀C买Q的P咗Q这T先T婆T说R没R无E不P喔F才U下R话R数G问P死R你L输H笑R生G就S报Q啦G样Q赢I天R发P头O改S饭H要K都K么R喇H收L来O食G跟Q真P认Q住I牌G未H大R行G上R己P買R困J班G中Q讲R注H该H事R多P
付H|宝F I过E了H不R|写T了J你G算S少F的Q
代G|我H|买I
以M|下E后P这T上I不S前O为T官G|买V吗R的R不Q个F了I都F老R再S话U条R库I着T
们K| F群H买T|不T追T跟R买K个G
仲H|有D未R要J|我J呀H好P写G紧U买G帮I
件M|衣I|服I
价Q| Q钱O了K又H|错S谈R了H没Q吗R写J
任L| H
份N| O子H|包H写R
企K| G
伍H
伐R
休J|息J了F F|事H买Q期P
众T|号R
伙M|人R|了T买R不Q
会L|买W不W H开T再T转G计F给L议H下H发K改R太S|会T不R的H了J吗S钱E买Q账F说T得P消D字H我N错R去G雨H微H转H发N呢R看I及Q别P奖H
伞E| G
伟E
传P|来T错S|的Q
伤D
伯J| B|买S了R
估R|我Q|钱S
位M|换G泊I|成H了J
低M|保F|该I
住M| P别R哈S没Q啊R|住Q先I该G漏G我P别P下R报R错P
佑E| G我H
体G|好H F
余J|额I的P|写R
佛H|系H
作P|废S数R业F罢R剧S|了K
你L|看T了G那F K好B钱E说P信T觉V不G家H帮R先S写O忙C话V确T多E吃H的K收R懂E转I有Q这J等R敢T睇T带G真F准S发J放G一J记P给P估R参Q慢I定Q在I算I意S就J老I同S也H玩O呢S没P个K瞧S睡G点P做R落S人H是K饮J再O接T喇J太G回K核Q肯R赔F随T感Q答R留J朋H几G|买S好H饭D写O定U不K这O啦S没K算Q一K样O落R钱I过N收P他R忘H里I㗎S酒H别N哦R真I大H选S个O错I单P都I息H接S慢H睡G主V还I完F快G菜G字F出Q就O着J气J下L了L班G梦U呀O觉T死G道H以R包H报R送I当P给O急I茶K财I成P哪J对K呢P合Q经S才P先O喜H信J人I小F几O雨F再N未H忙J嘅Q么N那K喝I友I夜H啊O去O拿I本I生H天L记P实F种R次K知G睇R已Q时K让S年H查R价Q像I最F家N起J休G挑R门J鬼Q傻J盘S很I为Q又J体H音G白F楚P醒G咩R娃H
佢N|啦S哋S|了U个H嘅S的S买O嚟T我R发S喇S
佩H|服H
佬O|别G J|了U买Q的S呀H咗O啊I你R
佳G
使O|帮V咁D同U下V买U落T写T E不S|我Q单S落S买R住S哦S喇I
例S|子X
供M||考Q
依M|家N|别P我P
侬N|好C|写H
便K|帮F宜P发R玩H问S|就Q个K我O
俊E
保J|佑E底Y留S|大R买S叔S一F下P
信L| R号H吗R心S转I用K不O啊R㗎Q你O谁R|得O你H成V先V差H信N记G不J回F上F写J鬼R里F有G中G
修J|改U H好I|没G
俺M|家D来F不Q|不T了P来F要S问R
俾M|钱B我R咗F|嘅T钱F哈G先S喇G呀I你J
個M| D
倍T| V儿F
倒M|霉F垃F吧P了Q|圾F不S
倘S|若S
候M|一G|知T
借H|到T钱E|钱R的F还H到S
值M|不R班G|买R值R
倾M| E
假M|使V如R了F设T单U期E|买U就R了H这P下R打S写S
做M|饭D个T嘢F梦Q的G乜R人E了L不T O咩Q|了H啊S都G好H一H的L子R记S
停P|一V水C R手V电H止V不D过G了O写T车G买S单S下P停R|来F别R下H停P买H的G期T家G单P都G发G好H先Q收Q到H
健C|身G
偷G|发G偷I买P|了T买P
傅M| G别F说R话R|未H中S
催D|你G我K|了H
傻M| K子S嘅R仔S嗨R|买T信S咩S先R呢R才Q㗎R
像M|这V换J|了Q样R成I写S对S
儿K|再S O考I|了P得I考I再P要Q说I钱H没Q别R好J这R单S看R大G写P高H选H
元I
兄J|弟I|别K
充L|电E个I|电G先I的T
先O|别X不Z停Y问X放W看W等X写G算Y留U欠F跟U买H空V发H讲V P忙E下G这G来E帮J报J生H吃F赊D压U上E玩T把H收G垫F搁S占T给K去J存O同Q谢G信S啊N告S睡J買S至R缓Q答R好S|了E要V上G算S不Q下Q看R价T定T的H落V等Q着O样E说I单J急R没T动S记P个K一O写N想T先H清S再J起T些G咗J买O少Q楚R吧J好P认S听T讲Q去L诉S报P输F对S这K放R慌R消S进G忙R给J停Q聊H吃R期R里P登Q试T开G天Q多J就P车R吗H确Q管S交Q
光M|了Q顾F|不U买R
免S|了W E写U落T啦V买T|住R啦O注R先R了Q
兑S|了Q
兔F
兜P|比T里R
入M|咗I账P|数F你G啦I
全M|村R家G网U是G靠H|的H不S打S这F等R重S
公H|交H司I众R打P上P不P的H发Q|我L买P号Q得H要Q同T别Q的K报R他P呀I又G晚R梦H车H
兰E
共I|多J|本R
关L|机I照H了T系H|事Q
兴M| E
其K|实X他E中S|了H要V不R一T个S啦R
养H|咗F了G
内M|存C
再O|定Y说S看Y下T写Q决U想W也V不E买Q来I议U确T落T给Q谈U打I替S核S等S找S帮J转D见E考T讲P会G追G玩Q加I聊K报Q琢S要I去H覆T选T挑T发O补G商S告Q算O通S战I答R谂R幫G没H|了F定V吧U个G你Q下P就H认T哈Q遍T看Q写I多I对S打Q吃G虑T两F老H的J这O喔S中K知T组G注K等R量S伐S磨T些G想O婆H喇P诉Q别I点I说R不L急T也G问S那H呀P谢H回K今R喝I号R
冒M|了D险U好H G|没I
写N|了V P的R上H过T吧D法W漏C低B完F不S到S单H错K给V没V重S清H先T好J啊R个J之S字G行S哈Q咗R吗O点S反R咯S着O下H嘅S喇R哪S得J快I对J今H|没V了Q下H算T单H这H字G写O得R吗P该E哦F重T玩U样R家V不P哈I楚J次S说P份T你N就K改S回H信I婆R点N来O㗎T未S封F半R还Q一P心G号S买R懂S注J前P那O着P条H告H的O喇Q等P图G有O老N再I停G人Q钱L手H要O完I么R掉P对N细I啥N去L丑I听T定Q
军D
农G
冤I|家H|不I
冬F
冰D| G
冲M|动U凉G天F|先F了N
决R|赛F不R定N|了F
况S| R
冷H| E静W得F不G了L|下S
冻I|结S亲H G
净M|系R
准M|了D O信S话S买T时G|个T买R先S了J下Q
凉I|先F
凌H|晨H
减P|肥C一T点T P半S|点S个S
凑M|的E够T个F齐Q不R|了Q齐U再R写S
几N|号F多R天P块T点L倍S折S|了J再R啊F要U呀F好P吗T行T中H先Q
凭M||觉G
凯E
出L|门J去Q面G来O嚟V街F O院H差J|买R再S啊H啦I没G玩G个S号G你O单P哈H不O坐H食H呀I给R吗R这Q别P看P
分L|开I你E析U|没U写J不R
切M|别P记R|错G写G别R
划Q|掉V了V算S不R脱T|吧R来S注R
刘M|哥K|了S咗Q要H的S
刚I|刚S从D下I到F回H看J醒F那R睡G出F过F把H才L|完J的Q了P过P写R车F家D工E班J我R一J就U来K电I算S手O吧R地H好J信G里I出K咗I老I人R条Q说R见J都S这J机J
初O|号F步T|再R
删R| W掉O一R我F|个R别Q这Q好G片H
利G| Q息F
别O|写U帮Z漏A忘A记V入Z不A替X算V家W笑B买S住X报W管V同U下R接V录V登W理U给Q再R嫌F交X收T重U整U忙W幫X介E客F等F信V押W动S走D个U S了W搏V当O催H熬H听S睡F阻F送E关E太F闹E少E见G慌J把G怪I问I拖E乱E压U封E怕E劝F开F赶F喝G激H担I饿F跑G嘈G停E冻G給S处Q碰S找J真T人N迟G错J取G看K改E捱I落N告H嬲F打P犹G吵H寄H搞O磨E跟N|错A了J漏A单S住U就C入W得E数U气E打U的O落S进U少E太B买O上R注S不I忘C交V我N弃C人E算T报U掉D夜F去Q到F记P咧T真O意F啊K心G录U押W佢D嘞S手I亲F张E丢E整R笑D咯Q都F门E飞T开E是I錯B这O账Q好H睡G先O混F说I它T盘E一J登R消E怪H接Q过I话I给I定S咗J机J路G你J里I哥G他N多I回I差F输G搞S酒I撤F见G重S家I改F搏S为G凉G头I诉H庄S累H会I那K豫H走G慢G雨H点J穷G电H哈L班G讲J图J喔L续I发O行H看K烟H喝R当G两Q们F老J吃J玩J经R压Q
刮M|风F
到K|家D了J没I回H半G I死F明U喊F我S傻E的P头C未G吗G依G不F点H中R燶Q发S吐G吧G再R数S你L|再Z吗C夜H未G家O别S期T的Q单Q天R才P钱H候U软F定T话G先Q写N要Q不N机T来R去R买N里R打R复G着Q是Q账S一K呀L算P还S你P声L次R烦G在J啦I得G到I真H名R收Q谢G对G有J心H认S为S送S发P
制P
刷H
刹T|车S
刺G
刻F
前O|天R晚P提T的P H我R没S任F老R先Q|买R是V打U下U那P我S的N吗T个J张R写O出F赢G中R开H了N忘R过O嘅Q单O要O
剔U
剧G
剩I|的G多I|的H少I买J钱K再R
剪M|头G|发G
力C|气H
劝M||买I
办M| S法H
功K
加I|班J的E上G油L点S你F喇I倍R重T时F急G|单I的J加Q点R不R等Q注G再R买R
务J
劲I|啊G
劳K| H
势M| P啦G
勇M|士F
勾R|掉R销T
包L| F空T子F烟I|波V不Q子G买Q个S
化C
匙F
区I
医J|院E
十H||了G就S
千M|万F
午K| F好I睡G|了R
半N|天E夜D S场G仙S就T年F截S|才G没Q月G的J到G说Q
华E
单N|先T都D退U撤T子P你P没Q位H啦H L写H中R别P有S已S取Q来G还S重T身F怎R吧S了O免R啊R归T号F发K车G输T等S看H买G|了Q要U别Q钱T我I消R错S没O先S买T这J么S吗P那T看I掉S天I接S过I算J今E等Q价R还R废R记J哥R㗎S回P帮R定P昨Q好N谁Q翻S
卖J|鱼O P|佬R才S咗R
南F
博F|一H
占T|个S
卡K|点E数G死I|发Q复T
卦P|了S R
卷F
卸G
厂M|里F
历M|史T了U
厉I|害I
压P|着V S岁I|了J钱I手U
厕J|所J
原P|本T|买T
厨H
去J|掉W了I年T看D的T接G没U你I旅H别T睇G行H哪G忙H打H钓I吃Q拿H睡I就J厕H|玩B你H啦G买T呀F啊E发G的Q行G写R再Q喇F别S下P家Q鱼I先H哈I山H人H喔G有S头H游I天H等S一P我O单P算R了L澡G烟I街I海G
参T|考W加Q
又H|来C涨G是D加F堵F起H发V被E到D不Q迟G打G要H买J|价E钱F不Q中H了L送G敢R咗H人G啦I
叉Q| T
及M|么U嘛S没T就T吗P|话T别Q
友M|问U E来F别I昨S劝T嘅S|不R的Q了O来P问R天O咗S他Q点H好I再S荐F
双N|份T
反Q|了S悔P胜G|了R不R写H
发M|错Z财D的O我E过T给Q癫S出Q个F烧I来Q工J着R重S票E送S单H俾S一N大H岔S话S红K梦Q群I神P晚F达J图G语H|的U这T次S先T遍U了O单H玩T群O子S才S看O算Q老R错Q一P样S句S人P是K写L对R资L没Q两S经Q不O开F发K出I么R钱G当S包L早U今G理T撤R来J儿R旧Q结G
叔I| A昨R|了R
取N|消P|了H吧S的J钱E取T下R
受M| F
变M|卦V L
口M|气G水F嗨T一S袋Q了R
句O| Q
另M|外H一S|个R的S再H单G
只M|是X算U要R狗E求G猫I死F系R买K能I|一V这D面W的R前T个Q半S第S啦G了P问R下Q单I聊R两S试R呀H啊G点I
叫M|人T我J大S你Q|信T你H买P的I问S家Q没Q了H别P不P買R就I人Q打J
可K|不R能P|吗Q买P要R了L这T就S等T改R的I我I不O欠T没R下N换R别S
台I|风G词W|了I
叶E||了H
号L|都W啊G也V不H开R差I了K考H发G|要V写T对T得F发S等S改S下I喇G试H打S定S啊H再T啦G别Q成H不N反S学I出H重O买K月H
司H|的T|了T买U不J人R
叻G
吃H|了G过D K啥G撑H土R辣G点F饭N药H肉H|没G有H吗I呢G面G嘛F不O一I写R
各M|位J一R|份U一T都T
合K|适U同F买J|人V合V就R多G少F再R
吉F| G
同M|你W一X时D意P样U D我K行U|买J要I份T单R讲J打J先R倾T笑S问S中S都Q了O啦I样S想H入J给S写N报H喔S交Q说P死S话R玩N才S住R就O
名M|额R|就H别H
后N|面Q天O一K生I那S再O|要T打T我S不O了P写R的P发R买O定R准T个N想R先Q班G掉Q天E为R
吐I
吓M|死K|的S
吖F| F
吗P| P这S|我Q就R了J板Q
吧N|不Q|哈E
听N|我S听X Q到I日J人R你L不J就R得G一T讲R|先S不Q了I嘅S说N算T没H好Q知S一I中F讲O点F话H吗I再P发H打I真R
吵G|死G I了F得H|了J
吹P| X水V的T|水T
呀M|你V L|错R
呃U|人U你V下R钱R鬼R|你S啦R㗎Q
告L||你V不R我K写O
呒T
呗M| N
员M||我P了I的Q
呢M|啲D注T K个Q张O单T几G|再S先S别S日Q买S手G未S定S是U真S下R啦O㗎R的I了I喇N
周M|叔W一F买S日F的U|再R的R快E打S了K
味C| G
呵F| G
呷F
呼C
命I| J|不U叫S买R
咁J|多I先E嘈E贵Q傻S写T买S样J就F夜H今H啦G|喇H买S钱R呀J㗎R先G得T人H哈H抢G你T晚H该I咩P我R
咋O| U个S
和M| J咗E老Q|重S时G都Q
咗O| S佢W数G钱I好G喇Q再S我I你G成F先S租H句R卡G啦O|未F不T我I啦G啊I了V买T先S下G真S再S数G喔H张R别S你P死Q笑Q喇L
咧O| S困F|啊H喔G
咨T|询T
咩S| P你T
咬I
咯N
咱G
咳E
品I
哄M||的T
哇F
哈M|哈J L|哈F我U你R钱T买S
哋M|嘅R
哎P|别T|错R了O发T我P啊R
哑I
哗F
哟F
哥J| F也Q别T要K来G|了P咗O买O别S去H要P来Q我L不J边S
哦M
哪O|个V天P G|就U发T钱S写S打R好O的O了N这P定R没Q
哭D| G了H|了T
哼R
唉M| L不S|错T
唞M|一T|期S
唬T||的S
唱M| T|了F
商Q|量R|了G再S下S
啊M||了R写R
問V|我T
啥M|意S时I|思S候I
啦M| L啊S|不R
啰H|嗦I
啱M|啱F不S S|啱S了I
啲N|先X N钱Q|买S钱H数G落S讲R
喂M| E老I|买G未F板H不F啊P个K你S
善H
喇M
喊M|我K你T|别S
喎V| T
喔N
喜E|欢G气I L庆H事G
喝G|酒F了F G口F多N一I水H|的U杯G发T了P水G茶I不Q就H
喷D
嗓G|子G|了I哑J
嗦H
嗰O|张V|不H
嘅R|单T啊S呀S啦R N|不R
嘈A| G
嘎I|嘎H
嘛N| N
嘢M|加I|喇I
嘻J
嘿F| G
噉M|讲U D
噚S|晚R|嘅P
嚟J|做S|乜R
四M| D
囝D
回L|家C个D P再U老H来L一F事U去P消F头N本H玩F下H话P图H就R|再U别R定T下H我K行H吧S一K单Q啦F打S家G转E话J点H好H饭G当S了K这Q钱I吗I句S算O
园I
困I| F
国H|足G
图J|发F给J片G看G|我H的H乐E看I啥U就H写S行I
圆E
圈K| F|了H
土N
在K|家E吗B I忙E来V打R吃G不K想S还P别P我R的G追S赶R开I旁J|买Q在H班F账R定V下Q不O那Q过R别Q么T一F的P呢I地J再S吗J赶Q场G头K上O起R门H你K会J结T口G快H还R家J球G
地J|方R铁H都U I主H里H|写S买R要R去H
场M| H|买S
圾M| G
坏H|了E
坐D| E
块M||个I
坚J|持H|不T
型G
垫E|着I
埋L
城E
堂K
堆M|人Q
堵J|的S|了G的S
塞M|车I
填Q
墨G
壁M|群T|姐S都S写Q
士L| G
壮E
声H
处O|理S都R|了T
备Q|注E用U份U忘U下R选S|的Q是F
复P|了U K盘T你T制O|了P
外G|卖H G面L再H婆G|了K大G打H到H一H
多M|个B少Q打U人O点V K谢H写O年G余V下S说G了L发T钱Q转F注G啲U是R客S喝I些T想P亏G啊G给H咗P穿H多G|一S点R本T买Q不I退F转G再P你I都P先R要R打R减U好P等P啲U晒F适Q成Q当H水I思F合P次I些Q照H写P意G家H用I零S谢G小F能S该H想Q单N吃H
夜I| D都I宵G|吃H了Q不K得I返I
够K|就R位E了H钱P|买T写S牌F我G啦G
大K|佬H姨U家N K雨G舅S前U概R字G点F财H神V吉G老G胆L学H吗U师Q忙H寿H早F|买S一I打Q啦H喇F呀G下Q头G子K是S就P没P记J押T还Q帮G喔G起K看P这P过H笑S财H叫Q有H出I个O早H又H生H行R仔H
天L|买S Q没I的P再O不P打Q去H了F见D天K喝F吧U写P别U早F周E还J理G补F回G来I買T第G换E说H给K意F继G头H上I欠H接G最P漏Q冷H出I降H结H加J放J至P约F赶H好L转I就P已R听G|家D你I了K下R去H今H点J雨E打Q的O写Q多H转I落U吃G热G来L没J空G睡G班I再P假F得I钱I这O老G么H死I赔T天K喝I单O买N水G牌F会F地F给P啊H大J几G球F才T码G还H心L忙F号Q报H事J试F生H账I学G谢G注S押R拜E看P手I酒H见G拿H茶I起P工H帮Q资G替R什H菜E预G我N发O重I澳E有O呀I一L饭J啥H对J儿H是K路G做G张O掉H眼G赶F疼H意J两H金I出K息K加J该G整S上J听H喜I夜I着J抵I吗P停Q
太M|阳D D吵G|写R我I不N买N错S定T一S点R晒G好H
夫J||了S
失M|败P眠F
头M|一F发B买V像E上U了K先O给G疼I晕H押R的Q大G还I買R紧O下R都P|次C了I买H钱G回I单I算S的R成G跟H换I你K这P来K写O下J起H数H俾H在I出K喔G得H收R錢H咗P
夸M|张T
夺M|冠G
奇M|迹G
奖M|金I J没H|买U了H就T单U写R的R我H再Q收H准I睡G为I都I说Q这Q
套J
女H|士E儿L F婿P|的H买R玩U
奴H
奶L|茶E粉L|钱I了H
她M|买I不R们R|了R要H买Q不R下R
好J|了H运C久D像S几D热D看F嘢E别U再R不R吃E笑T消F呢R大P夸U在S些R吗I得H曳G喇I抵G兆G玩I叻G冷G好R点J的L返H梦H累H买R比T耐H攰H钱G吧H才S奇R听G心I|再T人P笑W你P我K声E错Q息E板F给H胆T打I落U气G下O来L别P年G未F头H哈J等Q了N中I晚G手R要J算I不L到P呀P闹H就J见H撤R记H刚G才I今H没O样S睡H这O对S口F都P重R一P咗Q想Q住P客P行I意I好N買T电R又P能G嘢I生H图H
如N|果U V下F不R何R|买R就O钱Q打S你G没R写O样S下S定R个H能R一J多R天R发Q班T再R
妇M||了P我J
妈L| E要G的H说I买I|不R一Q来R你P说S给Q买O
妖T
妥M|了H
妹J| B儿G也R|买Q
姐I| E好F说Q|了S买Q咗O记F的Q不R
姑D|娘H F
姓H
姨K| B|买V了Q咗Q
娃I| G了H|的T得G考H
娘L| I不S|了R我H个H的H
娶F
婆M|不Q的H了E回F要K发P N话Q先Q买J就G一R|不R再S买J撤T这J日G下Q算T回R多H说J收R写J等Q报R班H啊J手P别N喔H退R饭I去H到I咗Q批R她O
婚F| J了G
婶F| C|了P
婷G
婿P||了Q
媳M||了O让S我K
嫁F
嫂I| A|好F
嫌I|弃E少I我I
嫑U
嬲H
子K|好F乱Q先T来F收E考K换J放H真F也R说K去H给K选H呢H的O在H多G帮G教G|买S别O我J完G单R多F上I就R先R你K也H出P当S消T钱K有P思R撤T大H吗J会G这P回H空O
字K|慢G别H L都H|点F得H好H打H我P写J就G看K谅F别K丑I你H
存P|着S档T银T|吧S行R钱G
孙L|子H|机U手S
学K| H费I会F了E啦H着T|的T了P买O咗S交H好H你H到H贵H写R
孩K|子K|的Q发R手R买S没G上H要I
它J|了H L|买F
宇G
守E
安K|大S心H逸G L|叔S买P
完J|了I这J就R我H再O呢T|定U聊D一E写T发S决R个G再O就I说R诉S睡I饭G别Q这R来K你P吃H钱Q报I回I声H
官L||为G准G
定M| U了D别S中C要H打S吧S的F呢S主S稿S不Q|再W了J你T要R先R不J中F单R下P上I就F给R吗R来P
宜Q|点S|买R就R
宝H| I
实M| N讲R|下R
审Q
客J|气C人J I服H|没U的K问R别Q了N
害K
宵I
家L|买S K都R写R好F别P玩H说S人H收F娃H老J一G下O没O婆P|了N一G写Q没R未G去G都G你K中T事R下Q饭K来J看S买O子K在H好H的N笑T再Q着I啦L吗I单O啊L到K财H过P起I咗L张Q晚I回Q信P交S别O个K牌I哈K
容P|我V易H
宿E
寄J|错G|了H
密E|码F
富I| F
寫M|低E
对M|不S吗X Q个D一K好R别S完S面G吧Q劲P下I上F的I就G着G门Q鞋H联G伐T|数D起E下J住U对O了I先S不R用T说G一I晚H好I个I吗Q就J你I号R我O没J的P中H看N
寻P|日O|嘅U买S张S单T寻T思R
导J
寿F| H
封L|顶Y盘K信G|就S不S快G下R写P算Q前I
将F
小K|钱D玩E时F的Q刘O意F了G费H单F奖F那S姐J号H|的R了Q要G记E一J买O问U个Q大J思G发P你T多F不Q写Q都J开G这P天T怡G也G期T
少M|了I本S打T少F些U点O啲U一Q人P好T喝G下R赔S合Q吃G再R|了I个R号T没G等R一P转G定R本Q适R我K啲U你L点O打S说P些R着Q这I钱L零R就K
尔F
尝G
就K|这A好R别Q算S下T写P是J买O当P取V它E咁G发J来G一G想J到E天R听F中I要I收I我F睡I信F截G没H后S怕G戒G开J免S撤R问P拉S完G看N|个I这I些E你I点E它I样G了L要R看R今E多I问R的J买O么J几J说Q倒T别Q写N心H单J用R信F玩J注H退S上N口H两H是S没O着S不N掉Q悔R在N张R开G人I
尹G
尾N|款G
局B| H
屁R
居M|然R|买R了O
屋E|里J企K|好H了I
屏M||了I
山C| H
岁I|钱I|了K
岔V|了S
峰G
崽D
工H| D先E作H未F啦F人F啊G整G|一F再T就U这Q不P结G还G你J吧S才O发J来Q
左M|右U
差L|一K H啲U你H点N钱H|忘D没P买R中F写Q忍R点L住R这S我L打R睡G过H车P赶I
己M|买H都T记V看R发T的I选F去S留P|买Q报S着R你P去Q
已N| S入C下T写T经O付G录S|记V报T单U买S的R我R下P别N盘U上R止T看G有R好O
巴I|适E西E|得I
币M
市I||了H
帅E| H
帆F
师K| D|买V话R说R中R死T未H了K算F我J天Q一G
希H|望I|中H
带K|头Y了F的F伞H上U娃G我G钱H你G|买U下T去I押R買R
帮L|我N手I写E衬E小E同K邻G佢G陈G他J细H看S|买F写I帮D记G的I下J了S看Q落H上H姐E报G再H注H要J老I事H不P对S查T改T打J吗F婆J录G弟I撤T掉R删S定T核T妈H消S换S问O取T退T追H选R没Q垫H押H居G李H搞J谢H照G佬H表F多L家R得Q带I点J号S公I人I爸G排E只H仔G朋I些I出T孙G该H住I他J过Q两O交R行I摊G低H给S意R主R挑P你P孩G
常I
幕M||了F的Q
幫G
干I||呢G
平M| C安E了H平F|我R不H
年I|了E好G回F底H货I没G的P轻Q|好F过H就S买R它G的Q还E大H人G来I单P多H我N写Q没J
幸R|好Q运G|买S没Q
幾J
广H|场G告F
庄M|家R
庆I|祝F
床C| E了G
库E|为I|准I
应M|急R O酬H|写T买R
底M| P买S了F单F号H|不R买Q我J你H
店I| I|不G
庙M|祝T
废O| Y话D
度M| H买S
康F
廖G
延Q
廷H
建M|议T
开K|心I过U啥E了P门F玩P张G车J几F什G O会N多H错T得G学I奖K|我J啊E再R的Q看F么H一G号G说S好E笑P什G写O买P都G真H会I定Q呀H不J开I你I张H信Q为I车I以I告I准L钱Q发J个P要F未H睡I喇G上G
弃S|了R
弄M|一E丢F错Q了T
弊V||哈R
式Q| R|样R
弗V|要U
弟M|别H K要I报G|了R的T你R我O咗Q
张O| N不T是T到Q写R的R你R了G|不S了P都E瞓Q咗S钱P没P写J中Q个I
弯H
弹S
强E
归N|老S
当P|真W我X没W时R单R了G|没U发Q就P傻R这T钱I到Q费G有O下R是P看Q买O吧S
录N|过V O哦S入H哈S|没T
彩M|头E都U H金G|买S的T下R
彭G
影J| H
待S|定S|再R
很H| J多Q|人Q
得K|别T很J闲G上P钱S少F真F行S不P要H下S清E呢S吗R顶G早G对P买N食Q美R起I改R留R事G我L啦H瞓H|没S了R买R么R嘛S先T你H吗O点G上G我O本R呀S少O疼H落Q改R好J中G子I饭G啊Q等R帮Q问R起R算P多J来P住P成Q
微I|信I|转G
德D
心K| K慌T思R态G疼Q写I买F发Q|了O不P有F买K报T撤T发S下R一H点G的P先T错H
必J|须F中L|信T不S
忍M|住T|了Q
志I
忘I|记H带G删S J|我G谢G买P哈G过S上K写O喔F的O忘H删R今H等Q不O来G哦H天P
忙H| K不G吗F得G死G吧G|着D忙G的G再N呢H
快I|点D写C H递G乐N封H啲F到G|了I写K啦F要H哈F掉T到H盘H上I吧I
念K|紧U
忽Q|略U
态J
怂P|了U
怎O|样T|算U写R的S赔S都R买O还J看Q不I
怕L|亏S|买I就F上H发I点H写I等R别P不P
思M|不R一E寻R|了P错T再T不S啊T先R吧Q晚H
怡G|情G
急J| J着Q死H写S|慢I别R急H等S
性I| K
怪I|你F我I|了H啦H
总J| I之S算E数J|你H本R多K少K
恁H||啊H
恋D
恢J|复J
恩F
恭K
息K|一T|期U
恶T|作S|剧S
恼F
悔N|了W|了O
您J|了G
悬W
情K|况S
惊J| G
惜M||了V
惨J|了L I
惯D
想M|想X V到B好P多U一P法R买L家E我G你F玩Q改T中G不Q哈T出I退Q这S得R撤S知S上H动G越T赢H要P去J了K换P|这R又S别S少T再P算R下Q钱Q你P先O等S买K说S上I啦S样R点J气G美R道R没K个N就I一K怕R单O号S它I楚Q奖H去I
愁H
意M|见V了I就S思O向T好K|不S再T错S算U买P单Q别S先R晚H天I话S
感H|冒B谢I|了J不P
愧E
愿I| G
慌L|写S K
慕K| R
慢I|慢H写D来G着T|来H写I急H
慧G
慰E
慳W|返U
憨M|包T
懂H|的F Q就H|不Q的H
懒M| F
戆M|居T
戏M|飞G|的V
成O|新F别T晚G港H本Q现I大K高J清I零I白I了O不P|啦I字E班G币F多I未H子HgH写S停H铁J金I淡I钱J再S呀I到I
我L|没S J的I先G也E这E不P问S重S都E才T了F上U刚C来D最U是G打J家I就P别U写K睇O同P买K在I又H帮I退R呀E挑U哥Q消U落I收S第H要K一L信I呢G选R儿P中J账D至T听H改P前T查S核R得T追E妈K钱R啱F头J自J考S怕Q未S睡I嘅R哈F拿Q保R换Q手Q交Q早R划T去L们K好H再O照H忍S垫G喇G压Q研E搏R啦I知G吃K抄G瞎S女P盯G倒G下L做G算O和O昨N封T顶Q放P肯T邻S怂S大P依R如S喊T推S用G电P妹O付H心J出I定S说O估S覆S迟S参T车G赢I弄H记K看L|跟S没P发P不O问Q了N改U重W别Q先Q期S再O来O昨S对P才R单K好J婿U哦Q些F头P掉T都P虑T你K算P要L行J退T核S落J去P也P婆O时Q悔T班H过O中J听O喇O给N乱T出O晚R面H带I住O死Q有P转J豫U是N话N已U嘞T上K动S咧R个L说K咗K理R她P走R年T赚V差F次L叫H睡I写L思R慢H运G决S啱G客G水I帮J啥Q么P紧S啦N老O慕S商S楼H取S生H呢P照R單U骂S菜G羡S啲S这N然S犹S到O心K喜H经Q那N公O朋Q包J注K关S绍G为R忙H群H咩R超R管G跑G量Q想N亏T知O参T己K红G送H天N笔S大J练S猫I呀N让J查P如R胆T陪G两P在O漏G消Q款U整I门H娃I碰S同O医H友N高Q梦I加J记K仔R按Q满G封G咯P新N当N能K进I砸R奶F以J很J迁T队G录G主O偷R非G路H后P金R间S卡G谂R究I开L押L种I准P球H托J各R式R煮H聊I每Q播H登T酒J点K返Q空G口N弃S还N几K正S舅P传Q瞧S笑N条P便R醒P烟I久H
戒M|了U烟G酒F赌R|不R掉G
或U
戚M|们U|了R我S
截O|止G图P啦E|的S未D我J里T别S不S了Q没H
戴J
户K|了H|了P
房G|子I东T F租I|钱I买P
所M| G有T谓E
扇F
手M|机K滑R误U写E头O买F术H啦T套G酸G快S喇T睇Q欠T|乱U字G出S发O换E打K了O住F去R慢E是I用F重G紧N别P下R写N误T旺H充F号H都G新F一L份I买K个J按N话H冻F要K老K碎H样I哈R机Q
才R|买R算U写S下T不V要U冲U没G押T有L跟T想H睡G|空F买S发E要T呢T的I写Q来F吧S数S不L钱Q这J重H完G那R电I过Q他R
扎F
打O|了V牌I麻D雷F死U听W字J扰H包E算P哦V完P错O O哈U住U卡E球F咗S平F车F架F风F工H针F嘅R烊F多R电J我H叉S啊T边H|慢E话H到E就R将F去J比S的Q买P样S折V哈G没Q子F啊Q你L电I算R雀E睡H他S真Q再P写O结T未F玩S球G贵G车H炉G份Q点N半K想I方L说Q这O零R见F
扔M|钱U|海T
托M|梦G我J|的H了Q
扣K| I了F|买S
扫C
扭F
扯V|淡U
扰H|你G
扶E
批Q| R|了I
找J|别V了G不G续F我I|写V人S钱E的R到G了J买K
抄P|来T错T给S的Q|的R我S你S
把L|我G它W H钱P那R握R车G|再U不T个V给H了K写H收Q说S下S吧R换R来N
抓M|紧C
投M|了Y注V F
抖M|音U发S了S
折M| Q|了I
抢I|钱E到I着O錢G|咩F买R啊H的U
报N|单B过V了R一E价U到F纸O|买S价T单I要S不P你R个K再Q信P上S
抱J||晚G不R
抵J|不S锡G买Q掉H|抵S
抹S|了T掉R
押P|了Z K金F咗T|不S
抽P|烟G了Q出S|了R
担D|心F
拆M||了J
拉M|倒V|吧P
拍M|谢E板U给I|我G了E照H给I发H
拎G|咗G|俾H你H
拐M|了S
拒Q
拖K
招E
拜J|拜H的S号H J了F|了H拜G
拟U
拦S
择W
拼J|一H音G
拿P|去X给F掉S F手S主R个H|准U玩G意S的O不S了K打T你J乱P别Q来P漂T手P机P去P
持E|你H
挂J|起U账E了G|了F
指J| F
按O|错X的V到S这G出Q|写G不U了N的O算S别Q
挑Q|的B一S R挑R|个U
挣F|点H
挤H
挪T
挺F|好G
捂R|着S
捐F
捞E
捡N||钱G
换N|一X了F T掉V咗E车F我G新J别R|了E个S啦G好G多H币F手F新K班G钱H机L写S子F像G别R信G号Q大J气E清H车F下Q金IgH再Q铁I作F电G在T微H高J淡I零I还I买I等N换Q头J夜J不K是I没H话H
捧F|场G
捱H|夜H
掂M|量R|掂R量Q
掉Q| S这U吧V一U的Q|个T单N了K里G
排L|骨G|呢H到G
探T
接L|着A S写G孩G单I了S哦S一F这Q吗Q下G娃I|子F了R学G路D来G孩G这R话H买I单P
推R|介V|的H买U吗U
提K|是T交V了G前J|不Q先Q
插F
握P
揭V
揸M||先E
揿W
搁R|着T
搏M|一E下D个G啦S P|搏G
搞M|一E R漏F掂E了T快G点F定G忘H反R|了S我H不R下H这R点I
搬H|家J|了G
搭M|车D
搵U|你G
摆M|酒G|了G
摇R
摊J|了F
摔G|了I
摩G
摸J
撇R
撑F|了H
撕U|了T
撞H
撤T| U回V单S掉R下S一Q吧T|吧V来R下S你R报H别P写I
播M| E说R话S|了G的R买P
撳V|钱F错T亲U|你F俾F
撸G|串G
擦M|掉U
攒Q|着V
攞M|粮D返R|嚟T出R
支M|持F|宝F你G
攰D|到H亲G
收M|到E回Y手W Q这W工G一D款D钱C了R藏V摊F漏F单J好E就S着G档E据D下F得T咗H返S完G你S|没F未E再U了P吗H写Q别U到H种T复G吧H钱K话Q算O有H不N我N哈F才S的L好H就Q机P码H成Q去O点J
改P| U一X好V改V了I日J成R名E主S不I到O小T吗S单S下S天L|下W等V再Q别S了H点V去G这J意T发R先R还F是F来J玩S吧O注R一O帮S落Q叫F吗S呀I我Q号S打I就J子H
放K|心C假B学F着S弃S工F你I到T一T|我R了J你H别S一G写I不H买R抽F
效U| W
敏E
教N|练E教T程U新S一R学T你R|下T么S我R的Q怎R单R
敢N| T买P下T收U看F整T写S|么S了P敢I吗S收R
散M|了T伙T
数M|一E字O先S喇I俾G我F钱F的O哦S|下G算F你H不O定S过G要U写Q了O一J转H等Q先R
敲M|门F
整N|了V点E一G两E天F起F|了R不R没S别S你O
文L|化F
斌F
斗G|地H|主H
料M||不S
斟U|酌U
斤K| F
断M|了G
新J|的K打H发Q车G闻Q H写S澳P单J号G|这S啊G字I啦H
方M|说S|打G买R话H
旁L|边K
旅F|行G游J
无N|爱X视X R效Q误F聊J|买R写G
日L|先Y再Q嘅U落R不F去I本F买R好G张S一H吧T快I输G嗰R写R|买R写U嘅S你H落S不S钱F这T到J注R张S乐G先G呀J单Q啦Q死I停H吧R未I讲R食I聊S一I打Q多G人I谈Q
旧R|单T的P G写G账I|成H换G
早J|点B餐D起F就Q K唞F下R抖G再R|了Q就R单R早G睡H过P好Q写O别Q来H这P中F说T想F道Q钱G那Q我Q心I发J班H定Q点G
时L|间J打H下H再R|了R要S买T没I定S就N我P动S再Q个R多G是Q有G
旺F| F我G
明N|天P晚R白G儿T|再R的R买S我T写R才S还H见H落T转G来H打Q得F给K发P家H要P拿H钱I考G聊G别Q试H那Q定S会G今P补F雨H是I结H加H没H吃H学H
易H| H
星I|期I
春D||了F
昨O|日S儿S|的Q单T这U买P了K我I就T张U今H没J一G天K打R钱H梦G喝F写P又I是P大H还F到I漏R报T转I发P去H下P给P啥F输J差I死I球F过O号Q亏I开K气J看K多L睡F点I買S心G忘P什G谢G抵G班I雨H比F几G欠H嘅R赢L算K做H掉G个N回J空H押S早H真H扣H手G饭H对J老H见J酒I咗G在P太G听G
是M|这S上S下T不O P发Q那G老J单S昨O要H给P问H别R我L重G打H刚S今P有J啥S还R它I让R第K开H前R太T同Q算P聊R头L真N省Q你L|写Q买O期T天P了O还T看S别R真D给R人I个O思R昨T吧P打P法T吗O多P才Q婆H要O再P重R己I等P单N下O奖P发L说H笑G撤S我K账Q着Q回K价H张P稿R自I收G欠S玩K可H第I啦R啊F他P班P定K板O错Q财Q头O那O它H式R复I
晒M|钱R|单S
晕H| I
晚L|安C上J我U帮H别P又E开L中J有G晚S都Q了O赢J买L还J不N啲S做H加K他I忘R先G投T|买R的P这T再R见E写P啥D就P点H要Q咗I一J球F着H单Q都Q张R输G到I过R是Q去G玩S梦H起G比H打O人O对G它G落P马F加G押R钱K先J好K吃K大I班K账G帮R子G定O不K猪F扰G什L气L少I差H平H住Q有J饭I呢H踢I早I和G停H明R家P门H谢H电G
晨F
普I|通G|话G
景F
暂P|不S时K停Q|下T不R了H记T入S
暖G
暴J|富L
曳G
更M|正S
曼F
替M|我Q他G人S|买J了S打I写H要I妈H
最M|低X少X多V高W后I好G|买U打R了G下R那T一K发Q来P钱S行R单F多N
月K|号D了F的Q|的S你H不S给G号H婚H开I中H啦L没H来I
有K|空H没R错R误V病U人O你F钱N得G时G变V位R咁S乜T写Q事I咩S名R感H来F劳F錢T出S问P数F鬼R别H我G食I|买S这T先T错U写P么U来I号U题S用V我J要P佬S会U吗P意R住H说J老F单K再Q着Q觉G车F哈J啦P该H个P饭I一K啊P泊G样S跟S乱H看I少I的L找H福G别I有N怕R都P任S感F吃G额R茶G入S手H到J得K算O押Q谢I出R停S雨G
朋M|友K|问U写G的K不O劝S嘅S买J绍G
服C| I|没I
朝I
期M|的R没G差F都R O这R停U免S还G中K出G一H用Q|的Q期F下R没G单R不I人Q了K都R帮S别R过R几G些R对T中K开I赔S呀S天R押S嘅R一O写L抵J金H大J啥G见G才R你O惜G澳I可G
木D
未P|啊E H停G呢F定T决Q谂S瞓J返H确S|定T好S掂S啊O到P
末M|再Q|车F
本N|来X期E钱R就H上Q|没T有U不O的Q发Q个S买P写I来I住R我P老S忍R
术G
机K|换G场E乱R K号F图S了L票G上S|的R字H买P乱R用G别R费F啦G卡G真R话I
杀J
杂M|志T
李M|写T|了O要G我Q吧R咗Q是R
材M|料E
村M|人O
束H| H
杠D
条M|是R P为R条S发H重S别P|的S了Q是V准S再T个Q
来K|了H再V一J不P玩I没F你H着S我H无F买H坐H喝I找I的L问R矣E几F吗F家I|单G别S不Q份U了Q没S要U来I嘛T及O个J看S好I先Q的P定R收R撤U就Q他P点I玩G到J哈L再Q里I人H啦I得K理R子R回S起S对R酒J多I今R啥R下J
杯I| L
杰H
松K
板M| K那E写H不J好J别O的S再H前Q你I在J免T|一F个H了O先T买P得S吗O我K及S的P天G啊R你H气F哈Q该J落O赶R下K点I别Q就S日P啦P呀O未I要P在J打O不L账F住I嘛S心G漏I结R咗O中R算P路J给I才S嘅S没O
极E
析T
果O|还S买R|买T这S一H写Q就N打Q不K有Q
架J|了J I
查L|收D查S|这R别T单S再R机Q
标M| G
树F
校F||了H
样N|报T算S的P发T板R就E行Q写O能R|不W吗V多W对R单V看T以R得S来T没S别R中R买G钱I你O可Q就N下Q老R错S
核P|实T T对N|再V了G下O没F
根I
格M|式T张S|样S不R这R下R对Q
桌K| F
档M| U先F口F
梅E
梦M|到G见H啦U想D话Q的I|的H发G到G了O醒G号G梦G
梯G
检I| F|过G下S
棋G|输H|了G
棒C| G
楚K|了C|写F买Q
楼H|下K上H I|陈T太T在H来I他H
概S
榴H|莲H
模R|板U拟T
欠I|你D就S我I的J着L|转G买S一G你F就S写N少G到H
次M| P先T就T买O你F见F来H的O都E吧Q剩I次S啦T我Q这S|了I单T不F你I写S点F我I这K的N买N来I看S落T谢H抵H次K发H错I里I那F打T吗Q到J饭H先I面H帮R对I起H完G扣I中J真H酒H下P
欢E| H
欧F
款M| I|写T算T单S你H发G
歇S|一P T菜T|期R
歉M||晚G
歌G
止M||单Q
正M|确S月J|的U
此Q
步M|步F
武F
歹M||啦G
死L| L喇V人F了I都T我P佬F鬼G不Q|不O成G写S买O日H打R错R上R都O
残T
毋U|买R通P着S敢S免O|啊T入S喔S哦S
母M|汤R娘H|漏F错F入S下R
每M|人V个G次G|份S下T注R一N
比Q|方V分D如S赛G我F|说T样S了H咗G
毕G
毛K|病G
民H
气I| J了E死P预G旺I人K得G一G|买P报G错G了J不N死G样F
水J|果E报S紧V鱼U费F N没H|信S买S的Q少U到H没I一G手F
求M|中D的E|钱F中F买R个H啦G
汇F
汉I
汗F
汤M| I漏G入S|错F
沈G
沒M|有G E
沙E|发G
没N|事A说X定S钱T写S赶V错D须Y人G空E想Q选V跟R买P录W确W给T别E啥C下Q见J同V听Q到P付V其F带F打Q要T停G关E收P心S批S吃J落P睡I出H份S了K多D用E谈U中K赔U良C来O记S少F雨G真T忘F喝E答T天I凑R转R让U讲R核S迟E意G几F精G上R电L赢J结Q风E退G网F水G完G商S热H信Q进R叫S饭G算P晒R兴U喇F抢I最S洗F本T封L粮S|过E上R完U别R买P下R好Q谢B没G是D吃D他Q你I定S错H写P清P的J饭H进V该E哦U算Q看J天H都E我N心P题G成R呢P钱P也F雨E来I死F撤R说I到O楚T不N么J今H意P转G少G号I等Q及T人H同T理H快F记P账P急T点K事P懂R动T会R见I咯R运G大G工G握S烦G赶F去O冲U紧G新H话O胆U找H爱H单N呀P消H放J次I顶F出P真G路P聊I还I当N里P有H婆N嘛R得P靠F入R先N确R那P啊N思O堵P命H停P年H梯I起Q量K病H喝H电L乱S菜G哪H神I在O明R门H给N
河D
油G|价F了E L|钱H
沾M|沾H|气H
泊H
法Q||了U
泡L|面F E
波M| Q
泥F| H
注O| K意D不G就S写F多T|再S吧S哈T出S字E了O都H
洁C
洗K|碗E了G|手H
活F
流M|量D水E G
浇F
测Q|一S|不R
浩F
海G| F
涂Q
消P| U吧T给R|我P的H
涨F|了I价K|了E
淋E
添I
清L|醒R了I楚L掉T淡I空T L|吧F买Q下S我O不P打G别H
温D| G
港M| Q币H队G|了P
游G| I|了I
湖G|人F
湿I|了H
溜G|了I
滑P|了S
满M|了S月H人G满F|就S酒H
滴G|滴F
漂M|亮F
漏I|单C咗F K了P我F掉F啦G啊G买S呀G|单R啊G我K这J的O吧S等P一Q
演L|示U|的T
潘H
澡G| F了F
澳P|门R|号I吗S中F我G
激G|死F动J气H
火F| G车F锅K
灯G| F
炉F
炒E|股G|了H
炖D
点M|头S的S睡E忘D吧V好V错Q发G点F小F睇U办U一G球E再P乱G算S给L半F会T来J下Q别H哈F啊F了O儿G落R怕R酒H对I|钱H了P好O下K再U买P没O得I气H等R菜F一J呀S呢Q算R㗎S单I事H玩I发P上J不K错G这Q起I老I家I款G止F的K才Q啦S住Q封G啊Q都P
烊F
烟A| E了H钱H|了H
烤F
烦J|帮J别T你J J再G写G记G了K|了Q掉T出S点I
烧I|了E烤H|了F去H
烫E
热H|水H死F不G|不H热I
然I|后E买R
煞G|了H
照H|旧D写D这S给I片H顾I K发H看H常G|写I下G我I个Q喇F行H一R就J
煮B|饭G了G咗G飯H|呀H
煲E|汤G
熟G
熬F|夜K
燕E
燶Q
爆J||不S
爬G|山H
爱M|买O玩G吃I|的G
爷L|爷H了H
爸K| F的H买J要G了G|要S不P一S来S
爽E|快H
片M| F了G
版U
牌J|去F I号G
牙F| F|了G
牛D| K
牢H
物K
牯U
特J|别D|开H
犯M|了K
犹O|豫O|的T了G写H
狂T|追R打R
狗E| H|了H
狠E
独M|胆T
猜L|的E|买S
猪I|先T F肉H|买T
猫J|踩W F把H|了H到R
猴E
玄M|学G|图S
率N| W不R|买T了T
王M| G要F也Q|了P咗R我Q下S的O
玩P|玩C了S笑Q一E手H N啦T牌E下Q这H的P啊S哈S喇S呢P㗎R|真G啦Q咋S个H话U没S㗎R这Q买I上F天F单N一F下I把H
现L|金D了Q|还R赶R不O了Q要S上O你J
珍F
班I|了F K车E没G人Q呢F|买R钱I你J上H定S好Q下P记T报I死H
球G|了Q赢G赛J|买R了L
理N| O
琴L| G|嘅V落R单T我Q
瓜J| H
瓶F
甜C| G
生F|日C D意D咗F了J效T第J|买Q啊F次I一K乐I点H啦H没I
用N|写Z的T回F找F等D管S改F钱T问G我R退G N你T打N记S不S|我H不Q写J你I照H电G下Q老E量F班H号H直J
田F
由I
甲G
申S|请S
电H|费G话K了J影G梯H动H先G|里R再T写O说Q打F电G不J买T好G接H坏H没I车I
男F
留Q|给V返U到T个P了I S住S来S|钱R个T交T的S过T看S给I别R不Q吧R晚Q租T写Q年Q饭R先R
略V| T
番Q
疫F|苗F
疯M|狂R|吧R买S打R吗T
疼I| G
病P||买S
痒H| H
痛J| J
痴U|线S
瘦F|了D
癫T| R
登Q|的U嘅U记K机F了S在U U上O|没S不R过R我P一I
發S|錯T
白M|了F瞎T|钱T一E
的M|话S钱F N单O那Q旧T一I这T例T啦R都I还R就P不O吧Q买D抵G才T菜G别O写G我J要G命F心E账J截T日G手G聊T酒G时J庄S换I当I天H鱼H你O下G重R为R叫Q新F快F发I零F|别Q这I看R你P转H天I到J不N要P发O条W再P收J个O等R抵G买K着I吗O的L给K赔T清I板G扣G对P谢F写L当R张O用H单O次G图R才S就P是N金I撤R行Q报R打Q问R掉K今J回I录S知W我N都L明H子N说O消Q候J气L出O心H账P码I西U作P很G核Q带R完H吧O能I误S落S呢J好N错O运H无S号I兑P大J新I话P没N茶H饭I吃K容S
皇M|马F
皮M| G
盐E
盒M|饭G
盖H
盗U|了S
盘M|就S了Q
盯G
直I|没F接I播I买R觉G在H|写G停G你H间R说T
相K|信E亲G邻T
盼E
省R|下R了T点S返T|的B吧S钱P
看M|看V到I住C着P得D你S了F行T准D完Q错R再S电G不O直G下I见I情R哈S能R N过H一K的O懂R开I对Q心S仔I戏R要Q热R写Q|不P写I对T了I再P情W的P机D重V气T下J么T吗I说O号T看G奖H况R买O懂Q楚I张F到I播G能R啊G没L先R定O人O发O聊G睡I细I撤S得P期Q顺H吧K你K喜H什R影G视H等R啦H图G心R条Q个P这K已R喇H息G闹R只I错P
真J|好D Q敢U假U心R香H乖G多G买J要H贵F歹G的J冲R难G|不F钱N我R会S漏G啊I错G势G了O胆R线Q住R嘞S用H
眼J|睛H|错V字G
着N|玩R写R别U呢G凉E不S先T给U了I点J打R发H买N交S|写O我O等R给I买K奖G别O了P点L就H来K发K信R呢J
睇M|嚟V戏C不U波D住G医G下N|不T生G啲S明S个F㗎P呢T得R了R
睛H
睡F| C了F不F觉H好F着L会G醒Q得I|着F没H再P的S才G买H吗H单H
瞅R|瞅V
瞎O|按U写T买E钱S发S扯R|的Q
瞓B|觉G I|未G
瞧U|瞧S S
知L|真R你Q|写U假T不O发S买O
矩L| H
短H
石G
码M|发G K是H|了I成H要T的J
研O|究Q|了E
砖G
破I
砸M|了T
硬G
确L|认P定I|再V了G写R吗U先Q
碎F|了H
碗H| J
碰R|运G|气G
磕E
磨M| T
示W|范V R|下S
礼J|拜P|的T
祖F
祝I|你F|财H中G
神K| D经S棍U婆Q了F|病R不R信Q
票J||成I
福B
秋H
种M|写R|吗S买R算Q收R
租I| K
积F
称H
稳G|了D住F不T
稻E
稿O| Q
究M|了G
穷M|到X|燶Q
空L|调A着U气T来J了Q空S|写E一J别R下I了O
穿G
站G|了F
竟Q||了R
童E
笋F
笑L|我E的R死Q醒E了F啦R|了F我J别Q真I
笔M|误S
第K|一K日Q二Q|次C单E你E回F个R再S买I期F下I注S是R那S来H了Q行N不T名G的O要R
等P|我U下G等U他W P你D开F着D了D老Q中G出S车F有T通R她S门G到F回Q不F消S阵K公H得F哪Q好G工Q哈K|再S定S完S你I呢C奖G改T重U转G话R饭F确S去F车E讲T问T补T接F粮S还H认Q打O好P说P儿O一K给J期R准T买P新T决S点R吃I账Q要I息T楚T回P知R信Q家R上L才P号P请I板R批S出O交I钟I看O同S来P金R哈O直I开J头P覆T付I选R跟N结H凉G谂R灯G电O分K婆N门G茶G清O量S终R放I这O呀J过J们R月S封G快G想O机H拍R齐S里S诉R睇I
筋G| G
答S|复U你T应O
签H|了F字T|不S
算O|了V Q啦W球W多F数P账F我O错I喇U你F这S逑T今S上G哈R鸟U下J少G买O咗R再R|没T一D你G下I了J要Q啦T再P来G吗T别Q先Q注T次R我K上K哈P多K少K人O大G说K住S账L的N遍R期R转I钱K叫Q得F发J名R弟S
管J| S这S它R钱H|这H买I
箭G
箱G||了I
篱N|他T|了S
米H||了G
类U|似S
粉I|钱I
粘U|贴S|了S
粥F
粮L|先S出R|买Q钱G落R
精K|神H
糊L|了I|的T发T别R不S
糖E|水H
糟Q|糕S|了S
系O|别Q咁I算S乜Q|下T玩T咁S多G落S先I意Q线Q了Q不I单Q钱O句R
素G
紧M|张G写E的G|瞓Q着R到R不O来F给G
累D|死G J|了K
緊I
繁G
纠R|结Q
红G|包H色G|发H一G
级H
纪G
纯V
纸M||不S了Q
线J| K了H
练M|手W习W F练U打S|的Q单S字R
组M|我D|我G
细I|点G H路T|乱S撳T
终K|于F|了H
绍M|嘅V来G|的F
经M|理B病R报S买R写Q下R有S转J|你R买R别P写Q好Q人H
结L|婚E果P账H J清K了J束H的T|吗S单S不S的Q说R
给L| E的C别U你L了I个P过T我L写T买T钱K他P下S|的Q买H你U带D不R看P要G钱I写O准S入S打F对R玩U这P留H呀T底F那S话R单P人P考R意S信Q他Q没J参T吗P样S是S老O开F别J着I分S见S才P哦O边Q几T姐H讲S娘G钟S己O复S爸H红J个K包J婆J转K出R排E瞧R定R走S用R取E啊P价R
绝M||别U
统M|统J计V
继G|续H
续J||天T
绿F
缓T|缓T T一S|缓R
编M|的V
缘H|分H
缩U
缺P||来F
网L| H不H上P|慢F不G好J到P卡U
罢Y|了U S
罩E
羊F|牯U
羡K|慕K
群N|友U主Q人Q了P|买R的T都L有S人K我J哈G下R押S你H信Q加H啦G别R真J打P推R咗R着R
翠F
翻M|身D倍R出P|来Q
老K|家D友E板K人E衬V公O李Q样E单W是J规F王O天E同P了F朋F冷G热F早T号F妹H哥I|先R不P别Q个I多F撤U咗O没Q写P了N上Q家G才T吗Q账R收P在J及S矩G我K他R报Q加G还P打O见G跟Q改Q该I肯T班G儿K好J注H期S落K忙G吃G死S选E喝H有J完R免T客G睡H再O给O照G前O你O嘅H倾T痴R回N咁H号K退Q出H找K昨P傅O停T鱼H跑G三G听I送H紧S酒H下O差H面I把P羡R着L条G漏H理J玩P认H几P财H半G用P返P考R开P夜I学O那Q啦N呢O名S中P翻S掉S到J架I虑S一N饮I消R慕S机I呀O院H错Q信O
考M|虑Q试H上E得E了G|了H下P的S没F虑R大H单S
而M|已T|不J收G没T单I下R
耍M|笑U了T哈G一H|的V
耐F|心G没H
聊I| F了E聊R|写H的T
职D
聚B|聚F餐H F会H|了H
肉J||一I起G
肖Q|也T
肚E|子G
股M|票G
肥I|仔W|买Q了Q
肯Q|定H买S U收R
肿D
胃E
胆M| U
背H
胎D
胖H|了F
胜D
胡M|子E|的T
能N|买Y改T下S退T欠U接S赊T写O撤R会S收O发P|能S少W就O多S不Q个G先S要S改S样T买N再S话Q换T欠T单T一I了K折S我L账R算Q等Q写P退R的I接R
脑M|子Q|发U的Q
脚A| F
脱M|了S
脸L| H
脾F|气F
腰B|疼I|了G
腻H
腿J||了G
膏G
自M|动T|都S发T看S的L报S不P去T来U写Q买K选F你P着R
臭F
至S|多T少Q买T落T信T讲U|来S买R打Q下Q写Q
舅M|哥S|也S
舍P
舒H|服I
舞D| G
航G|班G
船G
艳G
节L
芝F
花J|多R H眼P呗G|了R本Q错S
芳E
苏G
苗F
若U|是T|就S了R买R
苦F|了D啦G
英E
苹F|果F|一I
茶G| E叶H先I|好H了K听T
草Q|稿U
荐M| T买S的L
药I| J
荷S|包T
莉E
莲E
菜G|钱F J心H|的U贵F来I吃G上G多H到H
菩I|萨I
萨I
落P|咗T下A飞W个D到T雨E啊V错F注P住O班H哈S街F漏G了P几H咯S|注E我H到H没R好R落R钱J过I了I咯R有S收I该H住S雨I
蒙E
薛G
薪M||了H
藏N
虎A
虑P| W的T下O考R|了F虑Q下R
虾G
蚊N|一F子G
蛇C
蛋H|糕F
蛮D
螺E
血H| I
行M|不R吗U就R街G撳F李G情P写F是F|的J买S钱H再P喇F不P一H转F
街E| F市I坊T|了F
衣D|服F
补K| I发U上K你G两H|了H
表L|情H|的U买O要J一Q
衬O|下G
衰G|人H
袋S||空S
被H|盗T子F骂G扣H老N|了P婆Q不O收R骂H
装I|修I|了I
裙E
裤L|子G|了E
西I|瓜G
要L|了W是V改U的F不P开E P中D换S漏C打F一Q买K写J等T加R忘G命F去J超Q发I再H封F撤T来H系V退R落H玩F喇T出G跟G得J早F啦T录S搬G想S我O紧K呢S吗T喝H花Q这L迟G么R住R动R|了G不Q买R错B打S等U一P多R来R算O写K改T还Q下P要K行I定T话Q过Q退U今R本P意T看T奖R去P漏F个O上O么P消S成Q报G机G份P晚R吧P换R的N别J停T他O些H班H进R得O价S快I喝I同R这N头O掉K吗N晴S就O敢T吃I是J哦I几P加O
覆M|你Q|先S
见H|啦E怪H了J我H面J没G|不T给G了J单S
观U|望R音F
规M|则T矩L
视N||的S了D买R
觉M| B得T先E不U了I|不Q吗S呢S样S写Q
解M|一S|下V
触S| R
言K| Q
記I
話M||買R
說W
諗S
講U
譬R|如R
计L| K下S|先Q这U注R计U
认L| Q了H识H真H|再U
讨I|个G论T|就H
让M| V我L他R你P老R|的H下S问S先S我R看S给G写N想T算S老R中H好F过G去H送G次H多I太F
训J
议P| Q
记M|得G了S过W一I下D录Q着H N哦R别S买T低E错J牢F哈S清F住I完G先S性H|没S了P我I写I别P有T买S上J过S等T是Q吗R去S下J用S数R这Q单J那S里T同T漏G报P的P啊K一N谢G回I
讲Q|买W Q下T笑Q真R玩R讲T嘅R的R信F话F要S耍S究G|买T啦T的S㗎R信U嘅S啫T用I哈T玩Q个R喔S嘛S咋Q咯Q我O不O
许P|买U|愿H
论O|文D
识L
诉M|你U我K|不Q
诊F
试N|下U发T机V试K J打T算U没H|了E别T发S机U气F不O你R买G的Q下O能R看H运H过F
诚H
话O|要V就S买T O实U算E想U再Q里T费E你T会R我J|开U买Q再T信R咗S过S了N晚S别R说J接H多H跟R笑N一I没P算Q下J
询U
该K| F晒G不T别R帮G我G落E下U买P|了I不T我J下T注G
语M||别R
误S|触U Q发R会R|别R
说N|话C Q我F说W必W的P了I你F吧U一F着U他P不N今P要O声F她T过T会T谢H买L笑R别R呢T换T没I再R而Q|再V要Q别R写I行S等T买N谢F不O样S都F好Q上H就J消T而Q退T才R出N玩O呢R吧L的O天P已Q吗Q也J家G动T得I我N取S数I旺I信O多O清G看Q
请K|你F客G别T问P F帮K教R|饭F个E食H吃I单Q否U
读E
课I||了G
谁M|的W买V写T傻S要T敢S愿T会T信R|的U这S傻U不G单U先S要T才R买P么Q意S没I信T
谂S|住E谂U下S清S落R多S紧S|不T楚S
调N|整T J一R|一S下P
谈Q| T
谓F
谢H|了D K你G啦F侬G过I龙S|哈G侬G你K啦G谢G不R次G上H龙T啊H
谱N|吗T不S
豆I||了S
象M| F
豫P|的T了G P|写H
買Q| Q了S咗O呢U|不R了R我S中T
費N|事R
贞G
财F| E神F了P|就S了J来H
败M| S
账I|没F了H再S K用T结E就S对H上Q清H号H吧G|不R算G这U我I的R了K买R没J才T发K一H点H注H错G好F底G晚H结G你J
货E||了F
贪M|心G
贴M|士T错U|的Q了H
贵M|到G过H抢H|了S金H抢H要S
贷J
费M|事U又G|买Q贵F交H
贺G
贼D
资P|料P还I|不U再R你H算S发I吧R
赊K|就S
赌Q|了V球F R|输F不R起S
赔N|多R率O得J|少S单V多V不N写H再S
赖K|账G G
赚E|点F个H不H|钱G就F
赛K|马G|了H
赞F| F
赢H|的D E了P钱G咗L点H晒G过H一G|才U再S就Q啦F少S来G玩G次G家G留D扣H拿J你I抵I
走K|不E起D一G了L算T开G青H佢S错R L|了J步F开F
赶L|紧H不S F到T着Q在G|上Q得T嘛T吗S么S单P电U就T在T堵S一T路R写I发G点Q再S车L手S太V没O机Q时U的H这Q
起K|算D打F了S结H价H这P都G床L买J飞H|么W多Q吧R没H未H牌J先R
趁I||买G
超M|过T市E限T了S额S时Q|写T来S就R下Q
越J
足K
趴G
跌E
跑J| E步E|了P的G天G
跟N| Q你J了R住F啦U这S我K朋P着O|说K跟V份U起H买J讲G了K下P对R气T个P没T好K重P上Q友P子R中R核S
跤F
路J|过I|你H了L好H
跳M|过V舞F I
踢M|平H和F成F|了H好H
踩R|点E到R|盘S
蹭E
身I|体G未H|好G
躺I|着H
車I
车I|呢F牌F被F L搭F先G换H呀G发S票G|了L走G还E我R好G都H回I别R字E再T买R的P死H成H点G啦Q人G
转L| B你F账G了J发T头E错S咗J来S过J不P运K|的S别S再R不R收F才R没I人T发E上H他T俾H写Q老S下J天R算R注G我L钱J去K数H呀G喇H字S查G点H一K哈H转H李T到H等R錢G备H心G
轮M||了F我F
软M| F
轻M|时V
辈F|子H
辉G
输K|了G咗D赢E光S就G不T晒Q得H给H的I|当E算E啦H没I就H喊G哈H裤F玩H单R老F发T认F呀G点K今R的P要H多Q
辛K|苦K|啦G了K
辞M|职F
辣C| G
边N|都V个Q度K写R有O炉H的P|钱V写T先T买P多S个S这T位G咁P的H起H要Q泊I食G时H一I不J雨G份R玩H㗎Q会Q发H点Q
达M|先T啦F|买R
迁J
过O|了Q咗F来G数C点W的O时S去J啊T过V节F N几P年K一Q我R先S金H伐F买Q没P瘾P完S老I奖S打P是R|去C再Q没G的R一J单Q错D好H数H不P发H还H了N次R点G间P先N买P我Q日I吧P俾I起H喔H下N啊J手S家J
运F|气G I|不O
近I|来H|点H钱R
返P|工C屋D P啲R呢G未H出S|喇F企J饭R俾G未G你G几G买R
还K|在T有F没O能T你E是L收G差S F要K接D记H完F想H好P了J返I|想T你G改V问V好P帮F算P个J了O这H别P班D等R加T买J选T多E定O单K封G那J完P它F商P来K头P没N嘛R婆Q一P记G注G虑T不N上K呢J量N跟R找G少I手T省Q我O有J留R次H开I急R下K信I换T子I确R钱N老P说P豫R吗K家L意R起H俾H话O事I期Q组G快H收J么N应R犹Q
这M|条Z单R个O种V些H张U样Q次E几G期J注Q天C一I不R点J里I会Q笔S行I回I手G是L就F组I口G两J|吗U不R了Q别S对W昨X得R写J是Q免W钱R再K问U你O中Q复V也D着R掉R收S给O等U赶T么Q废S赔S错H人P已T过O以S明U晚H消R上O数H大S少O发O嘛T取R及R可Q子R停P成T放R月J号L第H撤O板T回O式T经R聊H稳G注R作Q超S吧P呀S没N花T什T换R好L至R吃S记O顶U录S删S买L手I婆F能K旺G省T群T题R结R加I登S啊Q改O黄S无S弟S边Q当S心H啥R期K留P码H来N在L重O日O教U拿S哪T很J样P存T参S要L归R行N赢S空P信H工H啦P感G打K先N客H格R限R价J低R高T通R几O儿N关R另I弃S差S哈N报N稿R周S
进N|去N|没T有S去S吗T
远F
连O| E发T|天P得T
迟M|到I啲J了Q|钱G你R讲R
迷M|糊S
迹I| G
追M| R一E|单I
退S|了S休C掉V回T单U款S我Q P出Q烧H你R一Q群H钱P伍H吗S|吧W了J买G的H天E再Q回G谢R是G吗S报G给R单N不I
送L|钱U了F|你S俾T给S不R了K一G来I
选Q|的A U一V不T哪R|个S我Q号H你S了L它H
透G
逑T
递G| G
途G
逗M|你V|的U呢P
通M| G话G入R|你T我E
速J| G
逸G| I
遍N| O|的S
過J|咗E
道J| B吗V|不P了P买O要T
遛E
那O|单T张U注V个N天S条R G就G是U里R么J期Q再G|的O去W写Q算T了N是R不P转E吗J还I先R中T发R号I也T拉S给I都Q个K就Q有P真H记P免R取T那T省R说R人P划R翻Q钱O抹Q死G开Q错R定T年T在I
邪E
邻M|居K|也T买P了O吵G
都K|系S是F未G押W要J记G发H买P说F追T行R|了I我G打T份Q中I咗I慕U羡U算S跟R别R点T要R买P一P用F食R单G得R啦N工I查F开L不K好L有Q个I没P掉S
配P
酒G| C了G店H不I醒R驾G|了K好H喝I开H的R再R
酬G
酸K| D
醉I
醒M|再Q|了R再S不R说Q
里M|了E写T面Q扣G打S给H|买Q人I单R了N好I点I对T没O再S过Q客G呢G错T热G不O就I别Q等P个K水G
重P|了X来Y复Q发T要D有E打T算T报R|一P写Q算S打H份S给T过S报S来S你P这Q发N是H
量M|一R Q掂Q|了D再S下R量R的F
金K|额R L|再T你I我Q改S了K等Q来G定P着F打S
錢P| H
针F
钉E
钓E|鱼E
钟K||了G
钢G
钥H|匙G
钱M|再T还U过E就Q你E退T已G要S收F嘛T佬S不P晚G够G落V留T才S也G未I啊P在F等G下P L了K换H放I明H得S少G先K玩Q马I别R呀J省Q写Q呢Q费Q花Q刚G|写T你H买Q不Q咗C转G就Q留V再R上G子U才U要I定S一G撤T出F单P的I会G说H住T事G钱H里H没P落R年T经I先O饭S付H家Q消S存R应R下O过L心I吗J放H孩S取R在G找H儿G话Q急S拿P咯Q还R弟G等Q喇J手Q好K带H小G屉H送G加U抽F那I吧O了L补F走R玩J账O看K水R
铁E| F
银M||撳F钱I卡J
链F
错P|了U人U J号X咗V过E单W我E吧V不E咯U脱T名F哈I期S发T误S佢G数S就H哦G地Q金R喇Q的P怪I群P钱H喔I日Q|了Q我H重T就E下T等S发R这J吧G改R来N额R给R哦H方R是L
锡H
镜J| L
镭T
长J| D
门L|口F J的P了Q|写S我I
闫G
问Q|问U U一Y的W下S题H这U我P候E好F哈U他R就G多R清R能Q了I你P过N为H|再X价W写F了E先T少U好G这R能S么H是J就G多S说G下O公S的J买L行S什G我O一J哪F还I婆P吧G为G大I哈I上H单K
闲G|着F E钱R|买S先J落R
间M|了R那R|要R
闷I| F
闹N|钟E我I|的U
闻M||买S
队G| E长J
阮M|兜F|无F
防K
阳F| G台G
阵M|再P间S|讲R你P钱G
阻E|住E
陈M|那S太H|要G买O了O的Q
降M|温F一T
限O
院I| F
除S|非W了R|个S买Q
险M|啲T
陪M|跑H
隆F
随M|你T缘H|买F打V写R一R问R玩J了H记T
隔M|天V篱N|再T买O下S姐S都S嘅T说T落R群T这S单H
难G|受G
雅G
集M| F
雨C|天I了H没H停H K啊H|没H好L
雪C|了G
零L|钱F头D|不G了J用I行H
雷E
雾E
需S|要Q
霉E| G
霞F
霸F
青M| G
靓K|仔E
非M|要F|买G不H
靠H|它F你G不T买S|了K吗T不S
面J|那R这F没F是H的L有S都F重Q|那T我H了P些H发R人G掉R都H这I条S算Q吧Q来H啊H吃G再O打Q
鞋E| H
音K| H|听F别S了R
页C
顶N|天U多V|最R多Q买R顶R少P写Q下P至P打Q是Q来O
顺J|便F延T利J|来G了S个J要J
须Q
顾H| H
预Q|报G测S
领M|奖U|的R
频M||的S
颗G
题L||我I写I
额O|了N不P度T够G|了O下P定Q一R
风L|买U吹G大G扇G|先S再R
飞J|机F起F|了J
食H|咗F饱F飯G不H饭J烟H埋H K堂H|先J啦T呀G起H饭K未K无I
飯G
餐H| F
餸B|先F
饭H| J先F了G吃F钱G未H局H|聊H
饮C|茶G酒I料G|啦F先E茶I呀I
饱K|未G
饺F|子G
饼H| H
饿E| G亲H死G
首F
香M| C|好E开P来F的G到E不R
马G
驾G|照G
骂K|了J人G
骑E
骗M|人P鬼T|的V
骨F|头G
高K|兴E铁F考E人Q手S|买S了I
鬼Q|咁D
鱼G| E佬S|了H买S一I
鲜G
鸡F|蛋I
鸭H
鸽R
鹅F
麦S
麻J|将J烦L|别S你I帮K出T先T点G再H掉S输J写K没S晒G删T
麼U
黄M|了P|了P
黎F
黐T|线S
黑J| G
鼠C
齐H|了D|写T
龙F|哥S`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|不取消|别取消|别给我删了|不撤单|不退单|老婆点头了|我妈不反对|不是试单|今晚的不是昨晚的|不要弄混了|不能少写哦|不算大|能不能快一点|多退少补|多了退我|差点没赶上|香港冲|香港顶住|没赶上车|撤了岗|别写错了|别记错了|别录错了|别报错了|别写多了|别打错了|别搞错了|别下错了|金额别写错|金额写对|我想要|我再买|再买|再写|再下|只买|只要|也买|那就写|那买|全部写|每样买|重点买|猛打|大胆买|的单|的号|停收|不好意思啊|是的|哎呀|万事如意|一样的|先要多一个|我想再买|下单了|对对|仲想要|写住先|给俺写|俺买|我偏买|有人说不好 我偏买|双的|澳的|我确定|随缘写的|单子麻烦抄一遍|只管写|一言为定|不加不减|不补了|你看下|孩子乱按 发了几个表情|手头宽裕了|省吃俭用|没赶上公交|被交警拦了|笑死|怎么联系不上你|有点晚了|随便写几个|乱买的|乱选的|算不上有钱|停工三天|留级了|假如我有一个亿|要是天天周末|网上买的|撤销处分|重新登录了|算命的说的|给我下了|录一下|收了吗|聊两句|暂时这些|不买多了|收了吧|有人没|记下了|群里不要刷屏|没醉 清醒着呢|划拳输惨了|中中中|先帮我下了|上期的结了|结完再买|压哨|输了不玩了|等下再说话|昨天的减去中的|这群不让发链接|手慢无|别 我|每期都跟|脑子不好使|我系废柴嚟㗎啦|我不是故意的|明天晴天|你最近怎么样|你说巧不巧|你说人活着为了啥|等一个人|太过分了|跑得了和尚跑不了庙|不至于|不得了|好说好说|对对对|是是是|老板等等我|不上不下|不了了之的官司|不敢当|不关我事|不解释|不可思议|不如意|不舍得|不谈钱|不玩手机了|不要慌|不要怂|不止一次了|没胆量|老板不给批假|我信你个鬼|吹牛不上税|换个姿势|别传出去|别动手|老公答应了的|截止前发的哦|不要写串行了|可以写了|没有要改的|打了个盹|这个是我老婆的那份|呢张系我老豆嘅|教授点名 吓死|别不写啊|改不了这个瘾|拿儿子的平板发的|手套没摘 戳不准|过下瘾啫|我自己琢磨的 不听别人的|以后多联系|歇歇老板|再吗|晚按|xiexie|晒的萝卜干你要不要|下次再扯|不好意思啦|不买心里痒|万一呢对吧|祈祷ing|运气这东西说不准的|我负责出钱你负责写|朕的奏折 速批|我像剧里的赌神吗|弹幕笑死我|岳母大人的单 怠慢不得|侄子出的主意|全部整理了 一目了然|要张回执|免回复|毋通袂记得|闪了闪了|调休调得我分不清星期几|那个吵人的群我删了|改日登门拜访|还没想好给孩子取啥名|待会儿接外孙|最终版 写|谂掂咗 落啦|真系要买㗎 不系讲笑|想好咯 写嘛|主意已定 请写|审过三遍了 无误|随手翻书翻出来的|昨晚想破头才定下来|消遣消遣|我打算去理个发|如果太晚就别回我了|算错了吧|平时不玩的|各买|分别买|金额|金额是|请核对|请记录|计划下|我只要|我觉得出单|这期跟|这一期再写|复杂的我不会玩|错过上期后悔死了|等拿药|打搅晒|昨天要是买了就发了|网购的衣服颜色不对要换|砍价没砍下来|有人问路我指反了|要陪老婆产检先走啦|领导让我重写一遍检讨|当保安也要写记录|说不买又买了|要了要了|我弟没手机我代他发|还是没戒掉|错了算我的|没敢买多|别手抖写错了|玄机诗看不懂瞎猜|抓阄抓到的|朋友圈别乱发我的单|记在店里账上|不买对不起这个梦|不虚|别写别人名下|别写太草|庄家心情怎么样|碰一个|试过戒赌失败了|犹豫就会败北|重在参与|误打误撞想出来的|不谋而合跟老板想一块了|拒绝内耗先买再说|取之于庄用之于庄|不是误发真要买|不测试了正式下单|转你了 看看够不够|欠条都给你写过 怕啥|客人催菜了 撤|没你不得|未出粮 先赊住|免找啦|莽一波|水逆退散|不玩大的|差点赶不上|别改我的价|别给我抹零|下这个|下注了|发出去就不改|错不了|这个不错买了|下了就不取消|算上这单|只要这个|这单必中|昨天的教训记住了|听你的就买这个|发誓这是最后一次|赔率你定我没意见|赔率跟平时一样就行|吸收昨天的教训|早知道昨天也买|听人说心诚则灵|换成流量才发出去|微信误删重装了才发你|把昨天输的记忆删掉|被拉黑删除的是我同事不是我哈哈|等不到周末就想买|等钱用所以想中|昨天的不算写今天这单|还是决定买了|还是忍不住要买|这么好的号能不买吗|上次白等今天不白等|以前中过这个|这期重仓|用我老婆手机发的|用儿子手机发的|抄一下|试试手|现在买来得及吗|还来得及写吗|来不来得及|现在下来得及吗|来不来得及写|问下还收吗|晚了吧还收吗|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|算下|网上看的|应该不晚|这期的|当天的|还有 等下再发|等下还要再买|刚才那单留着 这单加|这单另算|跟上次一样买|换种买法|换个方向|今天不追那个了 买这个|这单要|这单我的|心一横 买了|别让我白买啊|不放弃|初心不改|赢了先别给我 留着买|中这单就退出江湖|破个例|参与一下|凑单的|耍耍而已|刚拿到手机|心里踏实了|别人都不买 我买|预算有限|预算内 不超|按计划买|期期追 不信不来|开玩笑归开玩笑 单要写|谁说买不起 写|有鱿鱼干要不要|这单算我的|我这边留了底|我没醉|他信你㗎|别同我老公讲|心水嚟㗎|过秤呢|等我发财就不打螺丝了|上岸计划|拿下|發達啦今次|不要在群里说|不要存我真名|别留纸条|这波不亏|不要给我发截图|老婆以为我戒了|叫你写你就写|你再写错试试|敢玩敢认|哥哥不要潜水啦|隔壁主播买 我也跟风|八卦一下|登记|内容|人家|引用|截至|未读|付款方式|要先付钱吗|只写|分别写|打一下|客人买|都买|全都买|全写|截止了吗|封了吗|封盘了没|封盘了吗|别写错了|收吗|算下多少|有吗|等下过来|能写个条子吗|算了一卦很准|不缺钱|别写错了|这钱先挂着|把垃圾扔了|稿子黄了重写|坚决打|买咩好呢|不知买啥好|我姐想买|我弟再打|新澳出什么|打成|暂时别写错啦|麻烦别打错|聽我講别寫錯喔|求下你母汤記錯喔|听我讲别落错啊|师傅母汤喊|母汤慌|师傅仲收不收|老板仲收不收|师傅写住|下回约哈|改日约|傻傻哋啊|我老婆也要|佢要|我老公写|她写|家姐想買|我老公想买|替我他買|我表哥也要|佢想买|我同事下|我自己買了|我买了|我先落咗|你核对一下|亏怕了|亏惨了 翻个本|心里没底|睇紧波|得闲再讲|太贵了|还来得及不|来得及不|还赶得上不|看这张|我按他说的来|老婆答应了|老婆点头了|方案还没定|改天再来|后天再战|遥遥领先|一马当先|别落了|别落了这个|邻居推荐|懒得挑|懒得算|后悔上期没跟|复制给你了|复制一份给你方便看|发薪了|逗你笑|脑子转不动了'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '刚开始想买|都在买|买不起|赢了钱|赢了|输了|抄漏一个|还缺一个|还在补充|编辑中|金盆洗手|合伙的跑了|任你发挥 随便换|加一点|停|且慢|不好说|心里没数|好纠结|有点虚|有点慌|怕输|怕不中|怕又输|矛盾|矛盾着呢|踌躇|心虚|有点贵|太难选了|难取舍|给我点时间|新澳几点封盘|新澳还是老澳|稳吗|玩笑|下周|上次 没中|我想调低|我下车了|我先下车|不拼了|怕超支|没胆子|怯场了|我认怂|我妈会打给你|今晚什么好|今晚啥好|写几注好|没头绪|没方向|没思路|新手求教|有希望吗|怪怪的|弄混了|分不清了|看不清楚|字太小看不清|换成大的|全改了|练字|走势|看走势|猜猜看|猜一个|吹牛呢|愚人节快乐|开奖结果|看老婆脸色|别给我写上|没算好多少钱|没必要买这么多|别跟我买|先撤了|数对了没|照这样排|先给你过目|再联系|行不行老板|对吧老板|对的吧|麻烦核对|没帮你写|你写清楚点|是各还是共|昨天没买后悔|别跟我|落过啦|得未|好多钱|别|别|换号|撤|退|清零|写错两个|写错行|算错总数|记个号|不|别|错|等|删|改|收够了|晚了两分钟|没成功|封了|封盘啦|刚封盘|刚封|盘封了|截止了|只写鸡|只要这个平特|砍两个|排队等位|先走流程|刚吃饭没看清重来|标记一下|初选的|给指条路|听你安排|有戏没|改不改|说明书|晚饭后给你最终版|合伙的还没表态|别急 还在补充|被领导看到了 赶快删|有没有漏|我列个表自己比较比较|这两单要合并 重新发你|刚输完 心痛 取消|不药了|别些了|bie xie|别xie了|我买它干嘛|孩子他妈收到风声了 赶紧撤|这些都记过账了|转两次了 当一次|加错微信了 你是谁|这是我跟他吵架的证据|帮我配一配|试验品|字吞了几个|截图没截全|构思中|八成会变|属相犯太岁 这期避一避|新单马上发 替换这个|用后面的代替|老单换新单 新单在路上|我家掌柜的没吐口|侬帮我拣好伐|地铁挤得误触了|在车上睡着压到手机了|累了 不玩|良心不安|刚体检完 医生说戒赌 听话|装修超支 这期歇|女儿拿我手机学数数|真不好意思老是变来变去|拜托帮我拦下来|感觉这号没戏|今天还有位置吗|没准还要加|昨天输惨了 今天不来了|不是很有信心|我怕买错|不知道今晚买什么|写的时候叫我一声|先写一注试试|看老板娘意思|你猜今晚出什么|号码先给你 金额晚点说|不知道今天开不开|这组号码好不好|一共多少钱能中|一百还是两百|同上|跟上次一样|输了多少|赔了|赔钱给我|结果呢|我哥买的|朋友想买|我朋友买的|还是|或|不包括|少|屁股坐到手机了|醉话|账上有了|早记好了|仲收不收单|搞错哒|别认真|这期轮空|范文|我的写上了没|不用给我留了|手上有油点歪了|再记就重复啦|家庭会议没通过|老婆大人一票否决|今天当看客|静候我电话|金盆洗手了|走错片场|阴差阳错点出去的|你那早有一份|嫂子手里有一份了|隔壁店收了|楼下小卖部收了|找小周去|请转小周|封盘了没报上|酒后乱下单求放过|考考你|手比脑子快|闺女在玩我手机|熊孩子干的|隔壁庄的客人报的|晒单|往期单据|房东催租撤单|老婆投反对票|家里投票中|谢绝此单|另请高明|另寻买家|手速过快导致的事故|请直接丢垃圾桶|请帮我从账本上抹去|培训用|照搬教程的|师傅让撤的|刚发出去就想抽自己|别记啊我手机在孩子手里|我家那口子直摇头|给我对对奖|酒醒了 那都是胡话|交给夜班的记|中午吃饭时报过啦|泡汤了|财政部长不批|扔垃圾桶吧|厕所门上看到的 哈哈|组长晒出来的|工友炫耀的 馋死我了|个仔玩我部机|仲要执|同班兄弟倾紧|旧飞 攞嚟对数|有帮我写无|别了 胶己人|冲壳子的|按起耍的|等婆娘开腔|孩子手欠|没合计明白呢|早都整完了|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了 谢谢|加购物车 没付款那种|先进购物车|mark 有空研究|码住慢慢看|小红书看来的 真假|我对象背着我搞的 气死|还没官宣|考古|回忆杀|去年今日|昨晚的我 离谱吧|隔壁车队已经上了|上过车了|昨晚开出来的赢家 恭喜|不下单就聊聊|买的话怎么收费|改期了|玩笑单|对账单|对完告诉我|试写单|发来对账|收不收老板|收吗老板|转帖|朋友圈看到的|朋友圈截的|我自己写好了|不用了 谢谢|在哪买|在哪下|这单就差一个号 气死|这单输得好惨|劳驾退了|求解释|时机未到|表情包上的字|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|给我删了|红字冲掉|冒想好|外卖小哥让我帮问|解约解约|我是不是拜神前就发过你|赖子寄钱来正写|退款 打扰了|昨天得 别看|财务说不行|说相声的段子里的|游客落下的纸条|运营发的 不是我本人|胆拖也行|拖码写上|拖几个尾数|买波色|买尾数|头数也来|买五行|五中三也行|平码也写上|正特也要|平特也要|买大小|买单双|换|问|想|未|别|剔|除|减|没|别|别|假|悔|慢|暂|待|消|试|去了吧|范本|搞错|记错|算错|早上买|剁手了|只要赢了|看天气|看手气|看老公意思|大约|平分|均分|对半分|平摊|一起分|四个人凑的平分|号开奖|喝多了|吗|么|香刚|没错吗|没问题吗|昨晚的 转了吗|两人|各人|老公一人|吹个牛|意淫一下|我爸骂我|留着买菜|梦都是反的|没灵感|过|轮空|没必要买|以后别找我|有搞头没|万一下雨|要是加班|包黑单|包紫单|黑波|心疼钱|听人劝吃饱饭|手痒|手机不在我身边|要买会找你的|五毛钱都没了|一毛钱都没了|穷得叮当响|吃土了|玩不动了|弹药没了|断粮了|今晚缺席|今晚请假|没戏|没意思|没劲|不想动钱|不想再输|不想输了|输怕了|输麻了|本都没了|回本就不玩|血亏|玄乎|头脑发热|凑字数的|转载|钱没到位|钱没到账|卡冻结了|余额不够|付不了|一条就够|老婆查手机|我爱人查手机|查我手机|查岗了|被抓到了|露馅了|让我爸看到打断腿|打断我的腿|家里知道了要骂|我妈住院了|肠子都悔青了|再望望|料还没到|输清光|输到贴地|小王从前经常|我妈平时|我姐那几年总|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|周转不开|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|老婆没收了我的钱|又晚了 睡过头了|关门了 路上太堵|统统踢出去吧|统统挪走|你归零了|那个归零了|给我注销了|帮我抬走|都拿出来|你拿走|休想我买|门都没有|没门|没门儿|没戏了|不掺和|算卵了|这期休息|凉了|凉凉|告辞|跑路了|闪了|我闪|心凉了|死心了|没心机|懒得弄|懒得理|不可|白费劲|白忙活|没影的事|刚才 的去了|工资要省着点|你剪了|钱转你了 昨天的|别算我了|别搞啊|麻烦母汤登記喇|老板母汤搞喔|别記|别给我买|没米落锅喇|你烧钱吗|哈哈做梦吧呀|車騙鬼啊|你中条毛|咁邊會中|边会中啊|咁邊會中啦|你邊會中|改天再聊|老板諗清楚啦|老板只猫踩亲喇|試下部电話|試下部电話啦|师傅靓不靓啊|不该中不中|今天扯犊子|别来赛|老板说起耍的呗|别来赛了|寫錯脱了哈|他们追|电视話实中 騙人的|邻居头先发|老板娘唱|朋友喊|他发来|细佬问我|师傅介绍的|我老婆推荐的|我哥推荐的|她想买的|他介绍的|老板介绍的|答应我晚点付|我不听他的|我懒得理他|我装没听见|我左耳进右耳出|我管住手了|我拒绝了他|我一口回绝了|不知道怎么办好|我也来点|我妈也要买|挨着的都来点|期期买这些|天天都打这些|每天都买到月底|期期落这个|包月|先打一个礼拜|加点码|算在同事账上|不要写我名字|不要用我的名字|别写我名字|名字换成我弟|写别人的名字|算老王的账|没买到|截了|少买点|多买点|买少点|买多点|买多一点|大那个|写我小名|写三成|没中|以内|起|差不多|乘|昨晚 没中|昨天 没中|买三天|逢|大于 的|小于 的|一旧水|嚿水|嚿|草|吊|张|带|含|刚手抖|刚才手抖|手指碰到了|你还没写吧|还没写吧|该不会漏了吧|皮一下很开心|等薪水到账|教我妈打字|我妈在学发微信|一时头热|写他名下'
