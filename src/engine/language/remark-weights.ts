// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` L|等Q今J帮J老K在G就G跟G再J要Q忘T买I中O假U替E撤R你O退Q一K出I代C疯T祝E他K前Q改P痴V来I换N那K删R漏U给K块D如Q肥F待U同K骗TgF蚊C请J取Q弊U能O把S有O照G哪S教T已Q写K小J原U搏E测U未T练V热G希E顶R点S昨N趁D让Q样W白R少O整G当P钱K确F食I过O减R单K鸡F哈L书V试P也H暂P群N玩H刚L拉U司TaE幫G转N呃R讲P安D到K三R除S只O牛E脑T呢P超R笑R忙I串V若U容T踩C吹T特G多O外K期G香O猪S的Q注F神Q太P接I菜J做P鱼F作O占U扣D搁T必G死Q放Q想N旧P哇F哦E亏R回K得P怎P明K划Q分F成H衰H卖R抖U又P听NsR头L都K和H礼D贵T纯U选R真R油H赢P合K账I麻L误Q零J主G马J路J怕N推T格Q谁O困H然E心O吓R妖T去O女K别L左T坐I搞K冤F沾F晓D迟P天K知F张P实G举T半P懒R行K剩J限S梦O车O停O杂U啦E通G扯S孩K倘S嘿G手N啊G干G拍J咋R腰H备O喇F才H美E周J字L饭I兄K边N木F条I火K喝O糟T速E下L哗F噚T晚N星H系R便S剔T补J强G图I资T留O交K清O落I累I傻O兑Q总K仅S陪G抹R见S抢G赶K东F辛K肖F懂E牙H突U佛I费N两N饿K毋N挂P电K很G犀Q巴H戴G银H硬E尾I机G比I奖H健G烦H妥E人K休R守JnQ苦F菩H仲O净Q罢S扫G庙Q纸T示R好L悔U赌J走K呀F邻N纠P为R抵J省P爱H算N按K利F结J直L春H雨I完K年K贼G每L依L身G雪H仔H至P歇O调Q红J方G冲J绝J榴H哼R拿K截L爬H广R龙G传Q值Q话I票I全K弃T闲J对L肯G运P凌I绿G梭F畀F赵F文K毛G耍H关O借J講S更R冰I决I被N万O海G地J挑Q鬼Q祖G婚I晕J元K汗G站G客L草Q候U衣H是N旺H睇L或S嘴P堵P像Q劳J慢P屋J带N共H戏H物G步F涂T现L越L凉R米G稳K定J灯I答R博H黐R口O跑J二P撕R闭E澳L满O嗓H土F背F生L拜L缓P类R办F凭I捞H申R粘R唱G珍H服I惨H劲G缩S输O锅G快L譬R嘎J塞GeK嘻J刹R戆S情E吗S洁H偷H工Q模N贞H灵R唉R哎N紧K拼J砍O非K顺L黎H流P气O莲H终I兜Q导J闫H您K怂R虾I订I
aO|sQ|rGaJiH
bJ|yHoL|sIdI
cL||lS
dM|eTaH错Q|yI
eN|aHlR|oHbIhJyH了G错Q
gM|oH|oJnIgIrJdIsJeK
hM|xH|oGyHuI
iM||rIhHsI
kJ| J|yJuI
lM|lH|sGaJeI
mM|oH|iI
nN|oSiHdP|gIhPsIoN
oQ|dJoIrQkJ O|tQuHyQaO
pR|aSlI|sPaH
qE
rP|nH JyPrP|eGoJsHbJ
sM|sQ|错QnP
tP| S|xGrHuI
uN|cE J
vG
xM| H
yM|eHoJ|sGdGuJ
㗎R| Q咋Q
㩒U
一L|单E回E起F人V期S半Q天G把H遍Q下L份P次J会P搏F杯F手G路F身E点N条P斤H班S缓Q群S句R圈I定L边R年G整G成R时R辈H|就Q了P再R别Q说Q等Q去T先Q儿E掉T钱O没P算J买K我N一K想R昨T吃G行Q结G分S午G份P要O重Q不N过J真R起G好N押U在K吗I它G数K本R牌I的L找K开J转J撤S眼F来L饭I注R删T发N住S嘛H漏I报H帮P讲Q老K定K停K张J零R字I事H新R划Q照I早J已R骗R财I么I时I师T那N
万M|一Q|就S呢E下S
丈M|母H|娘H
三L|注D舅T单F缺E F家T|了H买T记I
上M| J班F个T限X好D数W回R周S没P去S面Q吧E陈T吗S学E有Q抄S么R转G的Q报Q这J啊T话R我H礼T半H别F堵F再R说P一N那S车P都H了L就I封G吃G下P打J嘛N家Q课G全G|的P买S单S打V写R差E重U是Q定T谢F月P这K拜T次H抵G嘅R忘S条S复T上K老I得G你L行I呢H心F气H多J都H堵T太R真I错H张S有O扣H饭G算K钱K事G金H场H报P先J赢L学H水G它F什E完G说J那N下O路R听F个L过N去Q请H啊O剩I吗O别O才P退P点K头H回K哦R还J跟P输J收O睡H车O记P着O大H少J厕H到P
下O|了T期U班C先Z面D不T次Q回Q注S单K过R账E数F雨K昨U雪F要S转F的O棋G你N写S打R楼F一O是F价S完G厨G说S别R行T运I号R㗎Q單T嘅S课G车R发P买S线H少S给K吗N两G|再R吧V先S不Q雨E我P定R转G期R单I写O没O子H那R算P月P帮R买N才R会H这P想T去I谢E路F号I别P讲S在S快G发J面F上P条R㗎R退T下K天O拜K老J停H到O住R赶F着I重Q落O小F啊N气I他R水H替R就O搞S次Q钱L个N牌H手P一L多N吃Q考G真L查R晚Q额R菜H雪H撤R
不O|买Y要R是S对U写U错A跟V下T中F得S算S消Y来U玩S会G改B准S用J怕C该K说E收P抵W同V管B一T碰V多H啱V撤A系R见G变C作T赌U理D P住H整S干V听E差D停C够P接S给R退E识E必V取C及P耍V想O打P凑W上O回J参U了O让P掉D聊F稳T进V放H热F服G完D赖E覆F定R好N报T太R欠G讲E宜S清O行N划R急J搞U反E到K搏T做Q确P成Q睡H容G记L入S返G起O怪G动K沾T后G拖F重F肯N贪G换J落O等G通H出O犹G关Q散F足Q值Q还I踏Q少K爱Q制S妥S|要R这P就I买Q了O看F话F算S问E数U下Q多H错G给Q咯X人G个O啦P录W回G定R它B呢S今S笑D又F忘E以U漏E撤T字G吧I报U是I消H晒E悔B喝F住Q先P收S说H喇O上I晚I复E找G再I取S改I登V价E少I帮P记Q酒F昨F去P入R着K开J意L赶E管R急H思L能G位E息E好P扰F来K家K押U紧E到J认G雨G怕H㗎P大I直H夜G快H超Q注Q自I交R还P睡I咁K财G吗J气H早F戒E也Q全T试G账Q怪G压T明J走E微F同P易G啊N天L呀O劲Q花F整R热R己I照G嘞T小G命F续G网G倒J熬G在J实Q單H哭G弃H送J提H干G见H机J新N路L用K重K划Q催G得O烟I脸G我L条R带G食J罢R做I地H你L嫌J辣H音H两R电L刚I乐G咧Q敢S娃G慢I担H中I信K本Q告E偷H外H车N忙H瞓G板N茶I点O豫H楚Q黑H班K嘴F只K继G年H吵G测G请I旧G梦F飞R查R误H
与G
丑E| I
专I||的G信R
且S
世E
业E| H
东M||了Q
丢M|了I
两N|组C注D单G次Q边O份T天K|再T起F了I单F人H这R时H同H吧Q去J玩H的N分R一O
个M|最V吗T电E样V要U就S价R能U先S都H位U彩R一E是Q开G女E的S好P零P图G至R怎S点P人L心F字H大I中S红H菜G多R肥R饭G意R赔S啥R数O你R敢S别R来P死I摊H作P凉I算S号O屁R个R换S钟H错S比Q记S包I也H格S顶Q梦F|等S写R再R么U掉T买J不P好Q没I算T方U得O去Q多Q出S头J是Q天O下Q对S仔P要P子P问T输F哦S你N吧Q还H意R记Q情F别L定Q及R拜N呢Q梦F个K觉G来O式S超R人I废Q选S录S饭H押T彩G话K㗎R期S利H见P老J价R费H家H啦P牌H了L奖J着P息I重R整S活H挑R怎S起P到H旺H想O让S
中L|就D咗S奖J一H没S我I间Q硬F不O也P都I吗P|少V我I你I单T了K中Q好I这Q写S抵F次H的K收F没Q有S请H老G气G多O看S打Q别H下R赔Q那P婆G去I玩H家I客H分F吃L回I才R包I大I喝I再P心H倒G扣F哈G谢G开H手I算J还J㗎R群H呢J都I就K叫G退H喔G张P着H车H吗O吧J醒H呀P里H彩S屁S
串R|了U|了P
丸F
为M|准N你S止S|不R这I
主M|意R任E播O|了S买P我H不R的O来G单S没Q说R
丽G
举P|例T个R|子S例R
久B|没G了G等F|了H
么M|买V写S算T晚F大T意S都P赔R么E看S好G个R下T报S热H还H|说S要I算R么F没H能H法R吗J收Q行O话G
之Q||我S过R错H
乌H
乐K|子G
乖F
乘S
乜T|意R用Q|思R
九H
也M|不Q来R给G买P许T在E一R照S都S带R行O|了E样X要V买I不T我H份R你G的P玩G个J同S点P上R咗F着F中H下H多I试G
习K|惯E|了G
乡K|下F G|了Q买P
书I|上O|的I
买N|了S过Y O个A的J点E呀X咗Q啊S啦R不P码B它G呢T哈U住V吗R房E喇S哦U错H我R没P着D这L喔T咯R餸I车E先R定F好P上F买F股F包H嘛R多N烟H|吗V真R输U中S单F死R羡T嘛W慕S算T没P疯T看T胆T行Q钱Q赚U去J再S有S点G多K玩F票H注F犀T听O癫R你N气R是Q痴Q好N说S份T嘅S紧T几G吓S利R给Q定T赢S我O开I鞋F心G线Q悔F成S动S些P水G啲R现S问J得J害T天O他S怕T买L划Q事R咩T后I了N转Q惨P车E厉S干R果I瞓P翻T货G新I人R咗P掉Q半S分S要P回J想L台H
乱T|发Q打V按P点S G跳U揿S|的R重S
了L|再S N吧P好E就I个I你G撤U半I啊F才P我I点I哈J老I取V新F刚E退R回F开F写K下H乱T没N水F来H请K在G大I了Q呢G要I条F的P台G也G车S十G去G三J发P打J头H喊G只J张F封F真H几O删P找G带H给I嘛O赶G直I睡H明P昨J气G算K件F上I字G有J还K沒G咯G|别T要T不O再S着H是T上H天I没Q等R单P一J哈E掉Q点G撤R家H退S了O谢Q信G班E车G晚I里F包I算O年E果F奖H喝H删U心J敢S中K昨U停Q写N字H重P看K走E账H吧K接H号R麻F客G哭G想I慕R又H事I今P来K有N输R羡S以D疯P啦J话K新J真Q吃K肉F午G服H几J样H赢S锅G兴I呀H用J月G冲S声I存E空I衣I好K认H胆Q觉H圈H划R交G名G痴Q犀R押S楼H留H可F工F差G板K减S才J安F补Q赚Q张Q手L洗G醒H啥S斤H疼H定P喇G错P花G码J房F酒I免R清O料J鞋I聊F茶J利R半J指H菜I情I完P晒P大K意J早Q子L霉I搏H鱼I猫H数O休H毛G烟H身I结I苦H哥I电L厉R喜I被G告H跑G线O给N能J害R步S球H堵T请Q直I松H费I全O财H门I时H记K餐I
争M|气G
事L| J的H就G啦T干I喇T要H搞T打H说H|了P单G买P不R中Q心G样P
二J|个R I选R|一T了O
于I||了G
亏M|了D不R
云G
五M| F
些N| O人R|要S
交M|电G咗G警F|去S买S費F费K啦H喔F啊F
亮F| F
亲I| K|们T了P我O
人M|买T家U J一S都S下U哋W生F打R吗C跟T多F押T落U发R挤F品E这R退T写P还O抢Q好G收T在J讲J老H|了Q我L没R好G再T单O是Q买N嘅S张S点F落U看Q气F牌G听P打N追S着O回P押S的O改T系R多J谢R分T价S得J问P他P第J作S意Q掉R注R自F这N慕R要J钱K说K消S你O
什M||不S意S思S
仁E
仅T|供R
今K|天K日I年G个R|不S了P的H单F中E个H别R买K这I再H点I停V写J起T玩R运F钱R早I帮H都O是J人O算S号I家H赌T我L月R睡G忙H手P咗I没P奖I免T些G加J必G天Q饭I休R旺H它F老G只H跟R客Q啦P看P码H菜G气K开P喔Q才S财L热L翻E呀P该H收P以I吧R成G喝I上P歇Q冷H门H过O会G店F肉I打L高H少J日K他H大I能O啊O戒S行G好N赢Q样H地H追I战T就L
介M|意D S|嘅V来G
从M|前S不F来J本S|扣G账G上R回I子Q没H
仔J| A细F撳T|点G买R到G了P
他L|日T那V要H写P自S L又S问R了H有F报G奴G回R刚R喝S补H收J咧H在H打O发N想G|了R再U呀C买Q的P咗Q这S婆U先T无E不P喔G没Q才T话R就S死Q说R数G生G笑R报Q样Q问P饭H输H都J赢I啦H改S你L么R喇G要K天R跟Q食G头P下P发N认R己P住I未G收L牌H个O行G我N来O该H慕R班G買Q矣F事Q讲Q大Q羡R
付H|宝F H过E了I不Q|写U了J你G算S少G
代G|我H|买J
以M|下D后P上I不R这U官G为S前N|买U吗R不Q的S个H为N了I都G老S再S条R写I库H一J
们K|群H G买T|不S追U买J跟R个G
仲I|有D未Q|我I写G好P紧T呀G买G帮I
件M|衣H|服I
价Q| Q了K钱P又H|错T别R了I谈R下I吗S
任K| I
份O| N子G谢R|包H写R谢R
企K| F
伍G
伐R
休J|了F息K F|事G买Q
众T|号R
伙M|人R|了T
会L|买W不W H再S开T计G转F给K改Q用I议I下H儿J太T叫G写P|了I会U的H不R买Q钱D吗S说T账F我O消D去H发N看H雨H错R字I别P吧I得Q转H呢R还P奖H定P
伞E| G
伟E
传P|来U错S|的Q
伤D|了I
伯K| A|买T了R
估R|我R|钱S
位M|换H泊I N|成I了J我Q
低M|保F
住M| P别R哈S啊R|住P先I我P该G漏G下R别P个F错O哦R
佑E| G我H
体G|好H E
余I|额J的Q|写S
佛I|系G
作Q|废S数S业G罢S剧S准S|了L
你L|看T那F K了H好B钱E觉V说P信T帮R不G家H先S写O吃H话U忙D多F确T转H这K收R的K懂E等Q敢T发I真F有R估R睇T记Q算I带H准S个L在I定Q一J意S给P慢I就J放H老I也G瞧S人I呢S做R点P睡F落S参Q答S是K肯Q同S接T太G玩O留I赔F几G替S随S感Q|买S饭F好H写O不J定U一J这P过O啦R算Q落R里I没K样O他R真H钱I㗎S就P别N酒H个O睡G收P接S大H都I哦R快F心H息H选S慢H主V出Q错I单O忘H还I报S完G字F菜G班G茶J道H财H觉S包G梦U先P死F气J给O喜H了L么N成Q以Q经R小G便S急J人I着J哪J几O未H实F当N合Q天K友H懂I才P啊O睇R呢O记P送J忙J嘅R休G喝I次J呀O子O傻J鬼Q本I款H最G再N已P雨G种R为Q咩R夜I知G门I音H拿I喔J娃H让R价R醒H决P信J参S查Q生H对L楚P像I吃J该R起I白G
佢M|啦S|了V个H的S嚟T买P嘅S我Q发S不Q死T
佩G|服G
佬O|别G I|了U买Q的S呀H你S咗O啊I未I
佳G
使O|帮U咁C同S下V买U落T写T E不S|我Q单S落R哦R住T买Q
例R|子Y
供M||考Q
依M|家N|别P我O
侬M|好D别R|写H买R
便K|帮F宜P发R玩I|就R个L写R我O几J
俊E
保J|佑E底Y留S安N重H|买T大R叔S一F
信M| Q号G吗R心S转H用J不O我K|得O你H先U成V上F回F差I不J写J信N鬼R记H有G里F
修J|改T|没G
俺M|家D来F再S也F不Q|不T了P来H说Q写T
俾M|钱B我T咗F|嘅T喇G钱F哈H先R你J
個M| D
倍U| V儿E
倒M|霉F垃F吧P了Q|圾F不T
倘S|若S
候M|一G|知T
借H|到T钱E|钱R的F还H到S
值M|班F不Q|买S值Q
倾M| E
假M|使V如R了F设T单U期E|买U就S了H写S这P打S下R
做M|饭D嘢F个S梦Q的G了J人F不U乜R O|啊T都F了I好I一H记S子R到K
停P|水B一U R止W手V不D电I过G了O写T车G单T买T下Q|来F别S下H的F停P买G期T家G到H好H都G单P发H先Q
健C|身H
偷H|发G偷J买P|了S买P
傅M| F说S别G话R|未H单G
催D|你F我J G|了I
傻M| K子S仔S嗨S|买T信T先T咩S才R呢S
像M|这U换I|了R样R成I写R对S个S
儿K|再S O|了P再P考I没R得J要Q别R写Q钱I说I好I这R单S大H看R乱Q个Q
元I
兄I|弟J|别J
充L|电F个H|电G的T先I
先O|别X不Z停Y问X放W等X看W写F留U算X欠F买H空V讲W发H O跟T忙E这G吃E下G玩T来D压T报J帮J赊D把H生H搁S上F收G去J给K垫F占T信T谢G存O同R答S告S缓R核R睡J|了E要V算S不Q上G下Q看R动T着O定T价T落V没V等Q的H样F单J说I记P急Q先H个K好P清T一O想T写N起S讲R些F再K楚R少Q去K吧J诉S认T消S报P听T咗K慌S这K给J对R停R多J开H买O吃Q输F进G里O聊I赔S管S放R试T到J期R打O么K登P交Q天Q忙R
光M|了Q顾F|不U买S
免S|了W写V F啦V落T买T下R|住T啦O注R哦S了Q
兑T|奖P
兔F
兜O||脸R无G干S
入M|账P咗I|数G啦I
全M|家G村Q是H网U靠H|的H打R掉T不R重S这F
公I|司J交I众Q上P不P说J打P的H|我L买P号Q同R要Q报S得H又H他Q别R打O呀H的J晚R梦H天P定R
兰E
共H||本R成Q
关L|机I系I了S照G|事Q了O
兴M| F
其L|实X他F中S|了G不R要U一T个S你R啦Q
具H
养H|了G咗F
内M|存C
再O|定Y看Z说T下T写Q决T想V不F来I也U买Q议V落T谈U确T替T给Q帮J核S找S打I等T转E聊J见D会F追F加I玩Q要I去H讲P报Q考T告R琢T选T覆T挑S补H谂R通S战I没I算O幫G发O商R答Q|了F定V吧U个G你Q下P就H哈R认T看Q遍T两F写I打Q这P想O注K对S多I老G吃H知T等S虑T磨T组F诉Q婆H伐S中J点I些G的J急T喇P喔R那I量S别I一N说R呀P也G问S谢G讲S回K班H号S要K饭J选R
冒L|了D险U G|没I
写N|了V P吧B的R上H过T低B法W不S漏D完F到S单H给U错L重T没V清H好J先S啊S个J字G嘅S行S之S反S着O哈Q咗R点S吗O哪S咯S喇R下I快H三R今H呢J|没V了Q下G算T这H单H写O字G重T吗P得Q该E哦G玩V样R家U楚J份T哈J说Q婆Q回G改S不O心H次R点N半R发J未S那O对N㗎T还Q有O封F买S号T来P等P信J告H着O的O注J就K掉O图H条H老O喇Q懂S人Q手G前P细H丑I什R再J停G一P联F啥N完I要O去L让Q么Q
军D
农F
冤J|家I|不I
冬F
冰E||了J
冲M|动U凉F天F冲F个I|先G了O凉I
决R|不S赛G|了F
况S| R
冷G| D静W得G|下S
冻H|结T G亲H
净M|系S
准M|了D O信S买T话R时G|个U买S了K先S下P哈G
凉I|先G
凌G|晨H
减Q|肥C一T点S半S|个S
凑M|的E够S齐Q个F合E|了R齐V写T再R
几N|号F点K块T多Q天O折S百P倍R时J|了J再R啊G要U呀H好P行S中F先Q吗S老K
凭M||觉G
凯E
出L|去R门I嚟V面H街F P院G来O差K入R|买R再S啊I个T没I玩G啦J哈H号G你O食H落P单Q给S坐I要P期S
分L|开I你E析T|没T写J不S发I
切M|别P|错H写H别R
划Q|掉U了U算S不R|吧R来R注T
刘M|哥J|了S咗R要H的S
刚I|从D刚Q下J到F出F醒F回H过F那R睡G把H看J加H学H洗H上H充G|的Q了O过P完K写R车F我Q家E班H一J算S好J到K工G来K电I就T地I条P吧Q咗I老H信G都R睡H别P报P说Q新H买P
初O|号F步T
删R| W掉N一R我G|个R别Q片G这Q好F吧S
利G| Q息F
别O|写U帮Z漏A忘A记W入Y不A替Y算V笑A住Y家V买S下R报X管V同U接W录U理U给R嫌F交X登W收T再R整U重T客F幫X忙W等F介E信U押W走D个V动R S搏W了W催H当O听S太G闹E睡F关E阻E送E乱E熬H压T见H怪I拖E少E怕E担I把G封E开F劝F跑F喝H急L激H冻H慌J问I赶F真T停E饿G碰S打P看L找I嘈G給T迟G处Q改F取F错J嬲F告H吵H捱I犹G寄H磨E|错A漏A了J单R住U就C气E入V数U打T得E上R的P落S太B注S进U交U忘C报V少F我N弃C买P不J人E到F掉D算T夜F真P记P心G录T啊K押W佢E去Q咧S飞T亲G咯R意F门E都F笑D嘞R手I张E整T是H丢E这O錯B说J你J账Q开F混F登Q接Q消E先O好H定S它S盘E路G一J机J过I他O话I重S怪G多J撤F凉G睡G给H咗I改G回I为G里H差F走G哥G会I搏S哈L见F酒I慢G累I输G压Q搞R喔L诉H电H头J点I班H雨F喝Q图J庄R续H豫H复O用Q中J穷G家I收O吃J行H在P那K两Q玩J客I们F再L水G当G
刮M|风F
到K|家E了J没I半G回H J明U死G的P喊F我R傻E头D未H依F吗G点G中R你K发S不F手P燶Q吐G底L|再Z吗D未F夜G天R别S家O期U才P先R钱G候T话F单P软F的P定T复G要R还S不N机T打Q写N呀L那S着R收R里R认T是Q算P得G烦G声L啦J谢H账S真H到J次S发Q对F送S为S一K名R心H在K个K
制R||了S
刷H
刹T|车R
刺G
刻F
前P|天R晚P提U我S H的P日R先Q|买S打V是V下T吗T的N我S那P张S写N个J中R单O赢H过O开H忘R出G没J清G上K嘅Q转H
剔U
剧G
剩H|的F多I|的H少I买I
剪M|头G|发G
力D|气I|了J
劝P||买G
办M| R法J
功K
加I|班I的E上G油L你F点S喇I倍R重T K时G了K|单I的J点R加Q等R注G买R再S不Q
务I
动M
劲H|啊G
劳K| H
势M| P啦F
勇M|士G
勾T|掉R销S
包M| F空T子F|波V买Q子G不Q个S
化D
匙F
区H
医J|院F
十G||了G
千M|万G
午K| F好H|了R
半N|天E夜D R仙S场F就T年G截T|的J才H到F没R月H了J
华E
单N|先T撤U都C退T子P啦H你P位G没Q别P L中R写H已S还S来G重S取P怎R有R了O免S身F啊R号F等S车G归S输T看H买G哈P喔S吧R谁R|了Q要T别P钱U我I错T没P消S买T先R吗P么S看H掉T这I那T接S过J天I等P今F算I废R价S记K是K帮R哥R㗎T昨R还R
卖K|鱼O|佬R咗R才S钱I
南F
博F|一H
占S|个R着S
卡K|点E死H数G|发R买T
卦Q|了S
印M||纸T
卷F
卸G
厂M|里G
历M|史U了U
厉J|害J
压P|着U T岁I|钱I了K
厕K|所K|发F
原P|本S|买T打R
厨I
去J|掉W了I年T看E的T接G你I旅G别T行H睇G没T哪G拿H吃Q钓I忙H打H就J睡H跳I不H|玩B你H啦F买S呀E发G啊F写R的Q行G别R先G哈J人H再R头H喇G喔H山H家Q鱼I天H了L游H下O等R一P我O海H烟J算R单P戏H街J澡G舞I
参U|考W加Q
又H|来D涨G加E是E发V起H堵F到D被E打G要I迟H不Q买J|价F钱F不Q中I了L送F敢R咗H啦H
叉Q| U
及M|么U就T嘛S没T吗P|话T别Q
友L|问U D来F别I劝T昨S嘅S|了O不R的Q天O问Q咗R来P他Q点G买K给Q单K截U
双O|份T
反Q|了T胜G悔O|了R不R写H
发M|错Z财D的P我F过T给Q癫T个G出P来R送R烧I工K票E俾S单H话S大H一O岔S着R重R梦R神Q达K晚F语G红K|的U这U先S了O次S遍U单H子T玩S算Q人O不O发K才S句T来J老Q样S看O错R对Q是J两S包L一P资L当S经P没Q理R写L出I早V么R撤R钱G图H今G什R开G财J结G下L旧Q见I删R说J
叔I| A昨R|了S
取N|消P|了H吧S取S消S
受M| G
变M|卦W L
口M|气G水G一S嗨T袋P
古S
句O| P
另M|外H一S|个R再H的S单G
只M|是X算T要R狗E猫J求G系S买K死F看S能I|一V面W这D的R前T个P第S啦F问S了Q下R呀G半S聊S试R两S份S单I啊G
叫M|人V我K大S你Q|买P的I信T你H家R问R了I没Q就H不Q打K人Q
可K|不P能P|吗P买P了L这S我H改R要R不O等S的J就T换S别R没S以R下O欠U写J
台J|风G词V|了H
叶E
号L|都V啊G也U不G开R差I的Q还S满H发G考I|写T要W对U得E等T发R喇F啊H改R定T下I再T打S啦G试H成I反S学I别Q不N
司H|的T|买U了S
叻H
吃H|了H过E J啥F饭N撑G土R辣G点F药H得Q肉H|没G吗I呢H有H面H一I不O嘛H得J写Q完J
各N|位I一R|份T一S都S写Q
合K|适V同F买K|人V合T多G计S少G就R
吉G| H
同M|你W一X时C意P样U D我K行U|份T买J要I单R讲I先R笑T倾T中R了N都P打J啦J写N想H样R报I给S才S问R说P话Q喔Q入J交R玩N死R
名M|额S|就H别H
后N|面Q再P天O一L生I那R|要T我S买Q打U了O不O写R的P发Q准S班G想R定R那N先R这I为R得I聊H
吐I
吓M|死K人Q|的T
吖G| G
吗P| P这S|我O就Q板P个R不O
否T
吧O|不R|哈E
听N|我S听W Q讲R日J到I就R人Q一T话J不L得G你L|先S不Q嘅T了I说N算S点F一H吗K知S好Q中F没H话H发G再O清K下O到H就K
吵G|死F J了F得H|了K
吹Q| W水V的U|水S
呀M|你V L|错S
呃U|人V你U钱S下Q鬼R|你R啦Q㗎Q
告L||你U不Q我K写N老G
呒T
呗M| N
员M||了H我Q
呢M|啲D注T K个R张O几G单S|再T先T日R别S手G未U下R买S上H啦N是T真R㗎R定S写Q喇N了I
周M|叔V一E买T的U日F|再R快F的Q了K打S乐G
味B| G
呵F| G
呷F
呼C
命I| J|不V买S叫S
咁J|多I先E嘈E买S写S贵Q就G傻S样J今H夜H热F|喇H买T钱R呀J先H人H你U哈H啊L㗎Q抢G晚G得S该H系F我S
咋P| U个S|呢I
和M| K咗F|重T买H时G
咗O| S佢W数H钱H好F我I喇Q再R先T成F你G租G句S卡G|未E了V不U啦G啊I我I买T先S喔G数G张R下G笑R再R钱K别R死Q真Q你O有R哈L
咧O| T困E|啊H
咨T|询T
咩S| P你T呀R|买R
咬H
咯M||不S
咱G
咳E
咸J
品I
哇F
哈M|哈J K|哈F买T我S钱S不Q你Q
哋N|嘅R
哎O|别U|错R了O发S啊R
哑H
哗F
哟F
哥J| G也Q别T要K来F|了Q买O咗O去G别S来Q要P不J起G都G啦G有Q
哦M
哪O|个V天Q G|就T定R钱S发S打R写S的O了O好N这P我P有I
哭D| F了H|了S
哼R
唉M| I|错S
唞M|一S|期S
唬T||的S
唱M| T|了F
商Q|量R|了G再S下Q
啊M||了R
問V|我S
啥M|意T时I|思T候I
啦M| L|不R好S
啰H|嗦H
啱M|啱F S不S|啱S了H
啲N|先Y N钱Q|讲S数G
喂M| E老I|买G板H不F未E啊Q个J你S错H
善G
喇N| L
喊M|我K你T|写R别S
喎U| T
喔M| N
喜E|欢G L气I庆H事H
喝G|酒G了F G口G水I一I多N|的U了P杯G水G发S茶I点K酒L就I
喷E
嗓F|子G|了I
嗦G
嗰P|张U|不G
嘅R|单S啊S呀S啦S|不R
嘈A| G
嘎I|嘎H
嘛N| N
嘢M|加I|喇I
嘻J
嘿G| H嘿H
噉M|讲V E|下Q
噚T|晚S
嚟J|做T㗎K|乜R呀R
四M| D
囝E
回L|家C个C P再U老I一G来L事V去P头N玩G本G下I话P图H消H|再U别R定T下H行H我K单Q啦G吧R一K转F打R点G家H这Q不N饭G话J吗I好J了L当R钱J句S说P先Q
困H| F
国F|足G
图K|发H给J片H看G|我H的H乐E啥U就G看I行H写S来H
圆F| G
圈J| F
土N
在K|家E吗B I忙D来U打R我R想S吃F还Q不K别O旁I考R开I赶Q的H|买R不P班F账S下Q定U过T么U在G别P的P一F那Q呢I吗I场G再S起R地J家J门H上O会J赶Q偷H话L虑R队I还S口F敢Q空G
地K|方R都T铁I J里G主H|买R写R要R
场M||买T
圾M| G
坏H|了E
坐D| F飞I|机Q
坚J||不T
型F
垫E|着I
埋K
城E
堂K
堆M|人S
堵J|的R在F|了G的S
填P|的R
壁M|群T|姐S都S
士L| G
壮E
声H| L
处M|理T都S|了T
备Q|注F用T份T忘V选T下S|的R是F别Q了K
复P|了U K制Q盘T你S|了R别P
外G|卖I G再H婆G|了J大G到G一H呢H
多M|个B少P打U谢I点V K下T写P了K人O余V说G年F钱Q转F发S是R注G啲U啊G些T亏G想P喝H一K给I咗P穿G客S|一R点S本T买Q不I再Q你I退G都Q要R先Q打R转H减T好P等P晒G啲U合P成Q写P当H想S零R次I用I水I思F意H些Q吧Q能S适P家H谢G小F心G起S注P我L吃H
夜I| D都H宵G|吃H了Q返I得H
够K|就R位E了H钱P|写S买T牌G我F算R
大J|姨V佬H K雨H家N前T字G舅R点F胆L概R神V财I学H老H吉G忙G吗U师P|买R一H打R啦H下P喇F头G呀G子K记J还Q是S帮G出I没P就O这P喔H押S看Q过I起I生H财I家I有H个O
天L|买S Q没I的P再P不P打Q了F见E去I还J写P天K吧U喝F别T周E第H早G回G补F头H理G换E買T漏P上I给J来H说G意F最P就Q接G继G欠G忘O加I降H结G放J至P睡F约F听H有N已S出I先P聊G赶I|你I家D下Q了K去H今H打Q吃G落V雨F的O写Q点J得I班I睡G转I多H来L这O没K空F单O假F钱I天K买N会G喝I地F几G赔T牌G再O老G死J注T么H大J才S啊H水H码G忙F还H号Q球F什G生H饭I看P事I押S酒H报I账I拜E试G拿H给O是K啥G热I替R谢G手H菜E赶G学H起O出K工H帮Q重H吧P茶I预G见H澳E一L资H息J张P儿H路G疼I有N眼H抵I呀I整S喜I吗P听G着K两G先I请I上J金I太I赌R做G夜I
太L|阳E D吵G多O卡S|写S我I不N点R好H错S买N晒G一S
夫J||了S
失M|败P
头L|一E发B买V像F了K给G疼H上T晕I先O的Q押S大G再O紧O下R见G都Q|次D买H钱F了J单I换I回J成H的R算S写P这Q跟I你K下J咗P没P来K在G数G得H起H出I发P喔H收Q俾I
夸M|张U你F
夺M|冠F
奇M|迹G
奖M|金I J没G|买U了H就U我G单T再R的R写R这Q打P为H收H睡H准H说Q账H
套J
女H|士E婿P F|的H玩U
奴G
奶K|茶D粉L|钱J
她K|不T们T买J|了S要G买Q不R
好J|了H运C久D像R几D看F嘢E热E别U再R吃F呢R消F不R笑S大P夸T在S吗I抵G得F曳G些R点I叻H玩H喇J好R累H的K奇S耐I心G返H比T钱G冷G梦H兆G攰H吧H听G买Q|再S你O我L人O错R笑V声E落U息E给H胆T板F气F下O中I了N未G来K打I等Q年G别Q要J这O呀P头H哈K手R见I算H不L一O晚H就J睡H记H才I到Q样R都O闹H好N写N刚G撤R口G对S重R想Q谢H字H買T图H嘢I事P今H电R
如N|果T U下F不R何R这Q|买T就O打T钱R你F样R没Q下S个H天R一I多S发Q定R写P再Q班U封R
妇M||了P
妈K| F要H的H买I说J呀G|不R来R一Q说S了O你Q给Q买O
妖T
妹J| B儿H也R|买Q
姐I| E好F夫J|了S咗N买Q不R都H
姑D| F娘G
姓H
姨J| C|买V了Q咗Q
娃I| F了H|的U得G
娘L| I不S帮I家G|了R我H的H个H
娶F
婆M|不Q的H了E回F要K先Q N没P发O就G|不Q再T买J日G算T下Q撤S这I回R多H去H报R手O说J等P班H收Q退S咗P别N批R写J喔H消Q啊J啦I知H看G
婚G| J了G
婶G| C|了P
婷G
婿P||了Q
媳M||了O让S
嫁F
嫂J| A|好F
嫌I|弃E少I我I
嫑T
嬲H
子K|好F先T来G乱R收F真F放H呢H也R换K多G去F考J帮G选H|买R别P我J完H单R上I多F不N先R你K就R有P吗J当R也H出P没K这P等P撤T思R大H钱K
字L|慢F L别H都G丑I|点G得H好I就G别K我P谅F丑H看K打H你H
存P|着T档U银T|行R钱G
孙L|子H|机U手S
学K| H费I了F会E要I啦H|了P的S咗S买O写S到G你I好G贵G交H
孩K|子K|的Q发Q手Q上G了L没G要I买S别R不N在F睡J会G
它J|了H L|买F
宇G
守E
安K|大S逸H心G L慰H|叔S买Q
完J|了I这I就R我H呢T再O|定V聊D一F写T发R就H个H决Q再O说Q别P诉S睡H这R你P饭G吃G钱R呢H报H
官L||准F为G
定N| U了D别S中C要H打T的F吧S呢S主S不Q稿S|再W你T了J要R不J先S中G就F下P单R上I给R吗R
宜Q|点S|买R
宝H| I子H
实M|讲S N|下R起Q
审Q
客J|气D人K J|没U的K问R别Q来K了N
害L
宵I
家L|买S都R L写S别O说S收G玩H好F人G一G娃H下O婆P老J转G去I|了N未G没R一F写Q去H都G事S你K中T饭J下P的N来I再Q看R子K好I啦L不N单O着I吗I啊L买O在I财H到K笑S商S信O回P过P张Q个K生H起J牌H咗L要P
容P|我V易H
宿F
寄J|错F|了G
密E|码F
富I| F
寫M|低D
对M|不S吗X P个E一K别S好R面G完R着G吧Q劲P上E就G门Q过J的I下K鞋H伐S|数D起D下J对O住U了J不R用T先S晚G说H你I我O个I一H就J吗P账J中I好H没I的P号Q
寻P|日O|嘅U张S单U寻T买S思R
导K
寿F| G
封L|顶Y盘K信G|就T不R快F前J写O下R算Q
将G
小K|钱D玩E时F的Q刘O费G意F了H奖F单F姐J号H|的R了Q要G一J买O问U记F你T个R大J多G发P思F天S不Q写Q期T都I到Q也H这P怡H来J
少M|了H打U本T少F啲U些U点P好U赔T下R喝H再R一Q合Q人P吃H|了I个R没G定S等S转H本Q号S一O点O啲U适R些Q打S你K单I着S先Q零R说Q我L钱K
尔F
尝G
就K|这A好R别Q算R下U是J买O当P取U写P发J它E来G咁G天S到F想J中H听G一G要I睡I收I我F信E截G没H撤S开I问P看N戒H爱G免S后S|些E这I个I你I点F样G要R它J了L今D看R多I用S问R么J几J别Q说R的K不N倒U心H买O注H张R信F单J口H着R没O在N退S是R写N
尹G
尾N|款G数R
局C| H
屁R
居M|然Q|买R了O
屋E|企K里K|了I呀I
屎Q
屏M||了K
山D| G
岁I|钱I|了K
岔V|了S
岸J
崽E
工G| D作G先E未F人F啦G整F|一F再T就U不P这Q还G结G你K吧T发H工F少G
左M|右U
差L|一K H啲T你H钱H了J|忘C没O中F买R写P点K这S我J手S住Q打R过H车P算R忍Q赶J想P睡H
己M|买I记V都T看S的I发T选G去T留O|买R报S去Q着S你Q咗L
已N| R入B下T写T付G经O|记V报U单T买S的R上S下P我R盘U止T看F有R转J
巴G|适F西F|得I
币L
市I||了H
帅E
帆F
师K| D|买V话Q算F说S未H中U我K了K点R死T再Q
希I|望I|中H
带K|头Z了F的G伞H娃G钱H上U我G|买T下T去H押S買R
帮L|我N手I衬E写E小E邻H佢G同J细H他K看S陈H|买F写I记F的I帮E下K了S看P上H落H报G注G姐E老J再I对R不P要J事G查T吗F掉R打J改T录G撤T弟I押H问P追H定T婆J换S妈H选S取T删S核T退T消T没Q垫H李H家Q居F谢H得Q搞J表G出U公H带J号S点I他K该H朋H友L仔F多L佬H两O照H摊H主R人I爸G整I意R交R孙H你P低H
常I
幕M||了F
幫G
干I||呢G
平M| D安E了G平F|我S
年I|了E回F好G没G底G的P货H轻S|好F过H没I它G买R就S的Q还E人F多H来H我O单P写P大H这O
幸R|好Q运G|买R没Q
幾K
广G|告G场F
庄M|家R
庆H|祝F
床C| D了G
库D|为H|准H
应M|急S O|写S买R
底M|了E Q单E买T号H|不R你H买Q我J
店I||不H
庙M|祝S
废O| Y话C
度M| G买S
康F
廖G
延R
建M|议T
开J|心E过U了P啥E几F玩P什H门E张G车K多H O学J错T会O得G眼H|我J一G再R的Q看F啊E说S么I号G好G笑P什G写O真H买P都G定Q呀G不J你I开I告H张H喇F会I车I个P发J睡H为I以I准L要G是N未I钱Q
弃S|了R
弄M|一E丢F错Q|个H
弊U||错Q哈Q
式P| R|样R这Q
弗V|要V
弟M|别H要I K报G|了R的T你R我O咗P
张O|不S N是S写R到Q你R了G的R|不T了P都E瞓Q咗S没Q写J天Q个I钱P这R中R
弯H
弹R
强E
归N|老T
当P|真W我W没X时S单R了G|没V发Q就P傻S这S到Q吧R是O费G看R钱I定R下R
录O|过U O哦S哈R|没T
彩M|头D都T H金H|买S下S
彭H
影M| G
待R|定U我S|再R
很G| J多Q|人Q
得K|别T很I闲G上P不P钱S真F少F行S下S要H呢S早H对P吗S我L美R起I清E顶F留Q事G出H丑I食P有J啦I|没T了R买R嘛S么S先T你H点H吗N我O上G少P本R好J疼H呀R中G啊R落R帮Q啦K算O改S子J等S问R的K饭H蚊T气G起R就N要O住O咩S
微I|信H|转G
德D
心K| K慌T思S态F写J疼P买F情O意G|了P报T好K有E不O撤T买K发T下R一I先U点G的R错H玩S得I
必J|须E中L|信T不T我R
忍M|住T|了R
志H
忘I|记I删S J带G|我H过S谢G哈G买P写O上K的O来G呀H喔F今I忘H昨P等Q不P
忙H|吗F K不G得H死G吧H完L|着E忙G的G下O
快I|点C写C G递G封H啲F乐N到G|了H写K要G啦F哈F掉T到H上I机H盘H吧J
念J|紧U
忽Q|略U
态J
怂P|了U
怎N|样T|算U写R的R都Q赔S看Q
怕L|亏T|买I就G点H别P上I发J写I等R不O
思M|不R一E寻R|错T再S不T了P啊S先Q晚H要R啦R
怡H|情H
急J| J着Q写S死G|等S慢I急G别R录Q
性H| J
怪H|你F我I|啦H
总J| I之S算F数I是G|你I本R多J
恁H||啊I
恋D
恢J|复J
恩F
恭K
息J|一T|期U
恶U|作S|剧S
悔N|了W|了N
您J|了F
悬W
情J|况T|不N
惊J| G
惜M||了V
惨I|了L
惯D
想M|想X V到B一Q多U好P法R家E买K你F玩Q我H中G改S哈T退Q不R撤T得R这S动G知R起L出J去I赢G要P上H越S|这R又R别T你P再Q钱Q算R少S下Q点K等S没J上I说Q个N气F美S买K道R一L样R先O啦S去J号S单P它I就I奖I过I怕R天J
愁I
意M|见V了I就S思P向T|不S再T错S买P算S别S单Q先Q天I晚H话S的I这K
感H|冒B谢J|了J不P
愧F
愿H| G
慌K|写T
慕K| Q
慢I|写D慢H来H着S|来G写I急H
慧G
慰F
慳V|返U|啲R
憨M|包T
懂H|的E Q就I|不R
懒M|猪E得P G
戆S
戏M|飞G|的U
成O|新F别T港H晚G本Q高J现I零I大K清I不P|啦I字E班F多I币F未G子GgH金J铁J写S停I淡I我L不P到I呀I再R机I
我L|没S J的H先G也E不P这F重S问R才T了E都E上U刚D来E打J是G最T同O就O别U家I写K帮J买K睇N退R哥Q呢F在I又H账E儿P至T要K落I一L呀E挑T妈K改P核S中I信I收S听H第I得T前T啱F消S钱R选R追E怕R考S划T自J去K拿Q手Q查R早R嘅R哈F头J交Q再O保R好J压Q封T换Q算O们K搏S垫G依R迟S知F盯F如S想L吃K喇G倒H瞎T研E忍S未R邻S顶R抄G肯T说O做G照G昨N睡H女O和R定S反R确L放Q怂S赢I大Q啦J用G顾G妹O喊S录L估S当O电P推R报L回N出J下K覆R看K直H心J沒S|跟R没Q不O问Q发P重W了N改U先Q别Q再O单K期S来O婿V昨S些E对P掉S虑U都Q也P头P哦Q才R死Q住O要L行J你L算P好J听P退T婆O面I喇O核S咗K时Q出O说K悔S中J话N去P晚Q嘞T带I落J已T转K给O班I赚V思S理Q动R有P决S她Q啦O是N年T豫U乱S写L运G叫H啲T商R睡H客G过O呢Q走R么O差F个L超S次L老P咧Q下N啥Q取R这N慢H水I生H经Q啱H咩R菜H骂S單U紧S到P照Q讲K羡S为T朋Q上K友L天N己K绍G包I想N门I记K帮K猫J喜H犹S笔R跑F参U然R群I楼G各R奶F慕S聊I忙H胆T以H关T大J口N送G种I管G能K几L高Q量R两O让J整J如R主O陪F当N前P进I还N查P漏G知O梦J封G练S心L公O红H加J满H谂Q新O后O每Q仔R醒Q煮H碰S卡F舅P间S摊H正Q砸Q医H录H款T呀N等O娃I准Q那N传R注K返Q按Q咯Q球H偷R亏T久H补L吧O笑N很I覆S只J登S瞧R究I队H吖I空H消P光F非H同O烟I便R码H式Q托J人L酒J料J划R请K追J播I够P搏I
戒M|了U烟G酒F指H赌R|掉G
或U
戚M|们T|了R我Q
截M|止H图R啦F|的R我J未E了R别S没I不S
戴I
户J||了Q
房F|子I东T G租J|买Q钱J换I
所K| G有S谓F
扇F
手M|机K滑R误U写F头O术H买G套F睇Q酸G快S喇S啦R|乱U字H换F出S了O慢F住F发O打K去R一L是J用G别P重G旺H紧N写N号H误S话G都G下R个K按O哈R碎H新F充G份J样H子Q等R在S
才Q|算U买S下U写R不U要T冲U没G有L睡H押S想I打O跟T|空G买S发E要T的J呢T来G写Q吧R过Q数S钱R那R这J完F重I算P电H不L
扎F
打O|了V麻E牌I听W雷G死U字J扰G包E算P哦U完O的N哈V车G球F卡E住T咗T平F错O电K风F嘅S O架G针F多R烊F工H啊T叉S边H我I|慢F就S话H将F到F去J折U的Q哈G比T没Q算R啊Q样T买P雀E再Q写O你K他R电H子G未F真Q结T睡H车G说Q玩S炉H这O贵G份R想I球G是J半K改P见G点O勾F零R重Q把G
扔M|钱T|海T
托M|梦H我J|的I了P
扣K| I了E|不R
扫C
扭F
扯T|淡V
扰H|你F
扶E
批M| U|了J
找J|别U不F了G续F返H零G我I|写U人S钱F的Q到F俾H买K
抄P|来U错U给S的Q|的Q我T你S
把L|我G它V H钱O握Q那R车G|再U不S个V给H了K写I吧R收Q单Q下S说S来N换S去O
抓M|紧C
投M|了Y注V F
抖M|音U D
折M| Q|了I
抢J|钱D到H錢G着Q|咩E啊H买Q的U抢G
报N|单B过V了Q一E价T到E纸O|价S单H买R要R个K你R不P上S再Q班H信P
抱J||晚F不S
抵I|不S锡G买R了J|抵S
抹S|了T掉Q
押P|了Z K金F咗S两G|不S亏S
抽Q|烟G筋G了Q|了R
担D|心F|钱H
拉M|倒V|吧P
拍M|谢F板T给I|我F了E照H给I
拎F|咗G|俾I你I
拐M|了T
拒Q
拖K
招F
拜J|的T拜H号H年J J|了H拜G
拟U
拦T
择W
拼J|一H音G
拿P|去X给F掉S个H E主R到I手R不O|准T意S玩G的P不R来P机R了K打S乱Q你J去P漂S别Q写P
持D|你I
挂M|起T账E了F|了F
指J| G|了I
按O|错Y的V这H出P|写G不U的O别Q算S
挑R|的A U一T挑S|个U
挡F
挣E|点G
挤H
挪U
挺F|好G
捂S
捐G
捞E
捡O||钱F了G
换N|一X T了F掉V咗F车F别R新K|了D个S好G啦G多I手E币F新K写S班G子F机L号P像G钱H头H大K车G气E下R清G别RgH在T作G信G铁I是H现K电G微H等N还H金J不K高J再Q换Q我N淡I零I
捧D|场F
捱H|夜H
掂M|量T
掉Q| S这U吧T一T的R|个T了J
排L|骨F|呢H到G
探U
接L|着A R写G孩G了S单J这R哦S下G一F他R|子F了R学G来G路E孩G这R单O玩G
推P|介W荐O|的G买T吗T
提K|是U交V了G醒K前I|买S我P
插F
握P
揭V
揸M||先E
揿U
搁R|着T
搏M|一F下D个G杀F P啦S|搏G
搞M|一E R漏F掂E快G了T点F定F忘H|了S我H不Q下I点H
搬I|家K|了H
搭M|车D地G|铁G
搵V|你G
摆M|酒F|了G
摇R
摊M|了F
摔G|了I
摩H
摸I
撇R
撑F|了I
撕V|了T
撞H
撤T| U回W单S掉S下S一P吧S不K|吧U来R下S别P报G你R写J不I
播M| E说S话S间Q|了H的R说S买O
撳V|钱G错T亲U|俾F你G
撸F|串G
擦M|掉T
攒R|着V
攞M|粮C|嚟T出S
支M|持G|宝F你G
攰D|到H亲H
收M|到E回Y手X这X Q工F一E钱C了S款F藏U摊F单J漏F就S档E好F着G下F不N据E得S完G我R吗J你S咗H|没F未D再T了O吗H写Q别U种T到H复G算P吧H钱K话P才S单K好G机Q哈G不O码I这P有G是G发J就O点J谢J成Q去P
改P| U一X改V了I好T主R成Q名E日I不I小T吗T下S到O单S天L|下W等W了H别S再Q去G点U这I意T发S先R还G是F我R来J玩S吧P注S落Q一N吗S的K号R呀J叫F打I字G买O子I见H
放K|心C假B着S学G弃S工F到T一S你J P|我R你H写H上H别S了J一H抽F不I
效U| V
敏E
教N|练D程U教T新S学T一R你R|下T么T我R怎R的P单R
敢O| T下U买P收U看F整S写S食H|么S了Q敢I吗T收R
散M|了U
数M|一E先S字N我F俾G喇H哦R对Q钱F的O|下G算F不O你G定S过G要T写R等R了O转G
敲M|门F
整O|了V点E一G两D天G起F活S咯R|了R不Q没T别S
文L|化F
斌E
斗F|地H|主H
料M||不R
斟U|酌U
斤K| G
断M|了G
新K|打H的J车H H号G发R闻Q澳P单K写R|这R啊G啦H发Q字I
方M|说R|买R打G话H
旅E|行H
无N|爱X视X R效P误F聊J|买R写H
日L|先X再Q不F落R嘅S买R本F去H张S好G一H嗰Q快I出H输G吧T写R|买R写T嘅S不S钱E这S落S你G到J先G注R呀K乐G单Q讲S张S啦P聊S食I停I死J一J下R咗I工I过J打Q谈Q
旧S|单S F的P写G账J|换G成G出T
早K|点B餐D就Q起G J唞F饭I再R下R有T|了Q就R单Q睡H早G过Q写O好R说T中F来H这P别P想F钱G道Q我Q发K那R班H点G心I
时K|间J再R打H|了R要S买S没I我P定S就O个S再Q动S多G样G
旺E| F我G
明N|天P晚R白F儿T|再R的R我T买S写R才T打Q见I还H落S来I转G要O家H给K拿H得F那R考G聊G别R发Q雨H没H会G试H补F钱I吃I今Q是I定S班K单R结I
易H| G
星I|期I
春D||了G
昨O|日S儿R|的Q单T这U买P了K张U我I就S今H没K一H喝E钱H天K打R还E写P梦G是P到J漏R大G给O下P啥F睡G输J发Q又J死I球F报U去I转J差H开L号R什F看K抵H谢G气I忘P多L过O雨G几G老H亏I真H比G買R见J心F嘅R做H回I掉G早H扣G听F酒H班I押Q对I在Q咗H别O跟Q空H重P点J欠H手G赶G
是M|这R上R不O下T P那G老K给O要H别R我L昨P单S发Q问H有I重G刚T今O你K它I啥S太T算O打I还S开H第L前S聊S省R赢R|写Q买O期T了N天P别Q看S吧Q还T真D昨T人H个P才Q打O给R思R法T吗O要N多O等Q婆H奖P张P再P下O发K撤T说J笑G稿S单N头O价H重Q账Q己I错Q啊G回K钱O定K啦R自H第J可H玩K那O么N财Q哥I复I收G班P没J着R式Q得N
晕H| I
晚L|上J安C帮H我U别Q中J又E都Q有G开L晚S了P赢I买L不N还J啲S班F他H忘R做H一J嘅S必I加J|买R的Q这T再R见E写P点H啥C就P球F单Q过R张R要Q一J去G起G梦H咗H到I都P玩S是Q比H输H不K打O气K对F着H押Q帮R先J饭H加G马F钱L财H奖K定O落P早I它H停H看I少I猪F电G意I明S什K和G家Q子H啦J接G差H账H人N呢H住Q波F扰G谢H啲J准Q思H门I踢I跟Q有K
晨F
普I|通F|话F
景F
暂P|不S停Q|下T不Q了H记S入S
暖G
暴J|富L
曳G
更M|正S
曼F
替M|我Q人T他H|了S买I写H打I妈H的K要I弟H
最M|低X后I多V少X高W近J好H|买U打S下R了H那T一K发Q多O单F钱R来Q行R点G再I
會Q
月K|号D了G的R再T酒I|的S给H你H不S婚H开J号G清H来I奖I买N
有K|空H没R误V错R钱O病V你E人O时F得G乜S事I咩S感G来G变V位R名S錢U写P咁S劳G数F食I出S问P鬼R个N|买S这T先U写P错U么V号V用V题T佬S来J会U要O住G我I个P单J吗P饭H意R老F样T啊P说J啦P再P一J觉H车G该H乱H看I着Q找G任T少I福H跟S谢H押Q吃G得L哈J怕R泊I算O议S感F入R落J手H不N食I都P才Q茶H开G
朋M||问U写G不O的J嘅S劝Q
服B| I|没I
期M|的S没H差F P停U这Q都R中K用P吧R还G免S出G才R|的P期F下R没G单S人R了J帮T不I开I别R几G对T呀S过R都Q些R押S啥E可G中L抵J写L赔S金H差G天Q惜G一O
木D
未P|啊E I呢F停G定T决R谂S瞓J返H得R|定U好S掂R啊O
末M|再Q|车F
本N|来W期F钱S就H上Q|没T有T买P的Q写I发O不O住R老S个R来I忍R我P
术G
机K|换G场F乱Q号F图S票H上R|的R买P乱S别S字H用G费G啦F发N人P
杂M|志U
李M|写U|了P我Q要G是R吧S咗Q
材M|料E
村M|人P
束H| H
杠E
条M|是R P条T为S别Q发I|的S了Q是U要R再S准R算N
来K|了I再V不Q一J玩I着S没G喝H我H无F买I你I坐H找J问R矣G吗G的L几G|单G不Q别R份T了Q要T没S来I嘛T及O看S先Q好I的O个J再Q点H收Q就R人I撤S他Q酒I定R对R到K吧I下J哈K玩I得K起S回R里I子R理R多I今S啦J
杯H| K
杰H
松J
板M| K那F写H别O再H的R不J好I在I赶R前R对H今J|一G先T个H得S买Q了O我K吗P天H及S啊Q气G的P你H哈P落O该J日P不L下K点I未I别Q开G要P账G打P就R啦O住I算P喔Q在J才S赶Q玩Q心H嘅R几J话H中R结R呀O
极D
析T
果N|还R P|买S一G这S写Q就N打Q再Q
架J|了J I
某I
查M|收C查T过I|单S别T这R再R机P不R
标M| G
树F
校F||了I
样N|报U算T的P发S板S就E式R写O行Q对P单R|吗V不V多V对Q单V看S以R来T得S别Q钱I没Q中S买G吧R下Q写Q可R了P老R几S错R
核R|实T S|再T了G没F
根H
格M|式S|样S这R不R对Q下Q
桌K| F
档M| V先F
梅E
梦M|到G见I啦U想D话Q的I|的H发G到H了N醒G号G梦G我K
梯G
检I| G|过H下R
棋F||了G
棒C| H
楚K|了C|写G
楼H|下L上H|陈T太T来I到I
概R
榴H|莲H
模R|板U拟S
欠J|你E我J就R|一F转G买R你E到H好G
次M| P先T就T你G买O见F来H都F的O这Q次S剩I吧P啦T我R打O赢I说H|单T了I你I不F写R我I这J点G次K发H看S那G来I落S错I吗P先H谢H抵H打S帮R起H里H到I饭H完G下Q天G赔R对I中J
欢E| H
欧G
款M| I码I再S|写U发G不P你H
歇S|一P菜T T|期R
歉M||晚G
歌G
正O|确S月G买S|的U
此Q
步M|步F
武F
死K| K了J人F喇V都U我P鬼G佬G不R|不N成G买O打S日I都O写Q上S错S
残T
毋U|免O买R着S通Q|入S啊S写R喔R
母M|汤R娘H|错F漏F入S
每M|人U个G次F晚S|份R下S一N注Q人O
比P|方V分D如T我F赛H|了G说T样S咗G
毕G
毛L|病G
民I
气I| J了E死P旺H预H一H再Q|了J买P错H报H不N样F死G
水J|果D报S鱼V紧V N费F|信T到H买S少U没I的R一F
求M|中C|钱F中G就I啦G
汇G
汉I
汗G| J
汤L|入S I漏G|错F
沈G
沒M|有G G
沙E|发G
没N|事A说X钱S定S赶W跟U人G错E须X写R空E买Q想Q给T选V下R啥C确W别E听Q带F到P同V份S打P吃J睡I录U其F关F停G见J要S批T谈U付U心S收Q多E用E出H中K落Q良D讲S了K喝E赔U凑S真T少F忘F雨F意F答T让T记R来P天I核S迟E几E转Q回O商S完F饭G结Q算P电L赢J网F进R退G上R水F精G风F信Q抢I点Q洗F喇F本T叫S热H最S晒S办J兴U嘞G镭R|过E完U买Q别R下R好Q上R谢C没G是D写P你I吃C他Q的I清Q定R饭H错H哦V天H进V吧I钱Q心P该F都E算Q意Q看I题G成R也F死F呢P雨E人H来J少G我N到O等Q说I记P这N楚U今H么I就L号J快F大G转G撤R工G有F及T不N同T懂Q事P运H账P急T爱G紧G话O胆T见I路P会S动T理H赶F握T烦F冲U顶F点K嘛R真G单N思O新I婆N呀O出P那O去N梯H靠F咯S哪I还I明R喝H确R当N找H里Q病H聊I头P命G乱S入R中I次J菜G起Q堵P掉H放J年H
河E
油F|价F了E K|钱H
沾M|沾H|气I
泊H
法Q||了U
泡L|面F E
波M| R
泥F| H
注O| J意E不G就S写G哈R多S啊R|再T吧S哈R都H字F了O出S
泪G
洁D
洗K|碗D了G|手G
活E
流M|量D水E G|发G
浇F
测Q|一S|不R
浩F
海F| G
消P| T吧T给R|我O的G
涨F|了I价K|了F
淋F
添I
清M|醒R楚L了H掉T空S淡I K|买S不P打G下S我O等R别H先N
温D| G
港M| Q币H队G|了P来G
游F| I|了I的S
湖G|人F
湿G
溜F
滑O|了S
满M|了S月J满F人G|就S酒H
滴H|滴G
漂M|亮F
漏I|单C咗F K掉F我G啊G买T了O啦H呀G|啊G单S的O等P我L这J
演M|示T
潘H
澡G| F了G
澳P|门R|号I吗S中F我G
激G|死F动J气H
火F| H车G锅K
灯G| E泡H
炉F
炒F|股G|了H
炖E
点M|头Q睡F的R忘D好U吧V发G小F睇U点E错R球E算R办U一F了O来I会T乱G再P儿G别H下Q啊G给L哈G半F怕S酒I|钱H了P下K好O再U不K买Q一J得I气H菜F呢P等R玩I这Q单H呀S起I㗎S事H发O没O错G款G止E上J才Q算Q着L啦Q老I吧I家I啊P的K封G花H先P哈J
烊F
烟A| D钱H了H|了G
烤E
烦J|别T帮I你J再F J写G记G|了Q掉S出T点I
烧I|了E烤I|了F
烫E
热G|死G水H得I不G啊H|热I
然H|后F买R|了Q
煞F|了H
照H|旧D写D这T片G顾H给G J发G看H常G|写H个Q下G我I喇F行G一R啦H
煮B|饭H了H咗G飯H|呀H先H
煲E|汤F
熟G
熬F|夜K
燕E
燶Q
爆J||不S
爬F|山H
爱M|买P玩G|个I的G
爷M|爷H了H
爸K| E的H买J要H了G|要S不P我N一S的K个G来S
爽D|快I
片M| F
版V
牌J|去G I号F
牙F| F|了F
牛D| K
牢H
物L|业I
牯U
特I|别E|开H
犊M|子R
犯M|了J
犹P|豫P|的S了G写H
狂T|追S打R
狗E| H
狠E
独M|胆T
猜L|的D|买S
猪J|先U F肉I手H|买T
猫J|踩X G没G|了F到R
猴E
玄M|学G|图S
率N| V|买T了S
王N| H要G也P|了P咗Q我Q下T的O
玩P|玩C了S笑P一E手H牌D啦U N下R这H的O哈S啊R喇S呢O住R嘅P而G|啦R真G咋S个H话U没S单N㗎R一G这Q买I上E下J把G天F就L
现L|金D了Q|还R赶Q不O要S上P
珍F
班I|了G车E K没G呢G人Q给I|买R上G定S钱I你L记U好P死I下P回I
球G|了R赢G赛J|买R
理M| O
琴M| G|嘅T落S
瓜I| I
瓶F
甘G
甜C| G
生F|日C D意E咗F效U了J第J|啊F买R点H乐J次I
用N|写Y的S回F找F等E管S改F钱T我R问H退G你S打O记S急G不R|我H写I不Q钱H你I老F电G下P照H量F婆F转G号I
田F
由I
甲F
申R|请R
电H|话K费F了J影E梯H先H动G视K|再S里S说R写O买S打G电G没J不I接G好G的K到H了K
男G
留Q|给V返U到T个P T了I住S来S|个T钱R不Q交U的S过T看T给I吧S别Q年R租S了I位R饭R晚Q菜R写Q
略V| T
番P
疫F|苗F
疯M|狂Q|吧R买S打Q吗U
疼I| H
病P||买R
痒F
痛J| J
痴V|线T
瘦F|了D
癫T| R
登Q|的U嘅U记K机F了S T到S在U|没S不R一H过R
發S|錯S
白M|瞎S了G|钱S一E
的M|话T钱G N旧T那Q单O一I这T啦R还R例U都I吧Q不O就Q买E才U要F我J抵G命G写G日G手H别P心F菜H庄T换H时J天H截S聊U为Q账K当J快G重S下G酒G鱼H跑S新G你O單T|别R这H看S天I你P转H不N发P条V要P到J收J再P个O等S抵F的L赔U清I吗N板G给K当R买K谢F用I才S着I单O扣G就P打Q掉J写L是N金I张O对P图R撤R录R次H问R行Q报S知V账P说O今K回I子N完H气L明I误S消R好O很F带R西U旧S晚I核Q新I我N作Q假T错O机K沒H容T死P呢K过L心J候J期K友H号I码I话P先K运H
皇M|马F
皮J
盐F
盒M|饭G
盖H
盗U
盘M|就S了P前J
盯F
直I|没F接I播H买Q觉G在G|写G停H你H间P说S下H
相L|信E亲G邻S
盼E
省R|下R点R了T返T|的C吧T钱P
看M|看V到I住C着P得D了G行S再S你R错R准D不N哈S下J N电G完Q直H情R见J能R过H的O一K开I戏R心S对P有Q热R懂R仔I|不Q了I写I对U情V再P机D的P下J气U重U么S说O吗I号T况S奖H买O先Q看G到I张F播G楚J发O人P能R没K啊G撤T懂Q什R定O条R顺H图G心R吧K视H这K个P影H期S细H喜G睡I啦H聊H闹R等R已R喇G掉R只H要O
真J|好E敢U P假U多F香H心R乖F买J要H歹G的J贵G冲R|不G我R会S线Q钱O住S势G了N胆R错G漏G嘞S落Q啊I免S
眼J|睛H了P|错V字H清J
着N|玩R写S别U呢F凉E先T不S了I给V点J等Q就G发H录Q|写N我N等S给I别P了P买K奖H点L好I发K用S就I信R
睇M|嚟V不U戏C波C住F医G|不U明S得S生G个F呢T了R
睛H
睡G| D了F不E好E觉I着L醒Q会H得H|着F没H的S才G单H吗G再Q买H
瞅T|瞅U你G|忙G
瞎P|按T写T发S买D钱S扯R|的P
瞓B|觉G I|未G
瞧U|瞧S S
知M|真S|写U假S买O不N少R发S要S好K
矩L| H
短I
石G
码M|发H K|了I成H的H
研M|究S|了G
砖G
破I
砸M|了S
硬G
确L|认P定I|再V写R了H吗U先Q
碎F|了H
碗H
碰P|运G了Q Q|气H
磕E
磨M| U
示W|范V R|下R
礼K|拜P|的T
祖F
祝H|你F|中H奖H
神K| D经S棍U了F婆P爷H|病S信S不S我J
票J||了L
福B
离M|邻Q|舍Q买S
秋H
种M|写Q|吗S买R不Q算Q收Q
租I| K
积E
称H
税F
稳H|了D不T住G
稻E
稿O| Q
究M|了H|一I
穷M|到X|燶Q
空M|调B着U气T来I了Q空S|写D下H了O死H
穿G
站G|了F
竟Q|然Q|了Q
童E
笋E
笑M|我E死Q醒E的Q了E啦S|了F我J别Q真H
笔M
第K|一K日Q二Q|次C单F个R你E回F再T期F下I注T买I是T那R了R来I不S行O要R名F
等P|我V下G等U他W Q你D开F着D了D老Q中G通S出S车F有T到G她S哪Q门F工R消S不G回Q公G好G得F阵J|再S定S你I完R呢C奖E转G重T改S确R说Q饭G话R去G讲T问S车E儿P补T好Q买Q一J还H认R接F打O吃I粮T给J准T期R知R家R决S新S要I回O息T点R楚S才Q批T板S交I出P上L账Q请I来P号P直H结H看P跟N信Q同R钟H齐S金R灯G这O覆T下N开J付H快G谂Q凉G门G哈P分K清O终S机H茶H月R量R头Q里S呀I够Q面H选Q学K拍S后S没P签Q到K着H娘S放J封H
筋G| G
答S|复U应O你S
签G|了G字T|不S
算O|了V Q啦W球X多F账G数Q喇T上F你F我O这T错I逑T今S哈R鸟T买O下K到R咗S少G|一D你G没Q了J下H要Q再Q啦S别R来H吗S先P次R上K注S说J少L住S大F我K哈Q人O他R得E遍R多K账L转I钱K哥S
管J| T这S它R钱H|这H买H
箭G
箱G||了I
篱N|他T|了R
米H||了H
类T|似S
粉I|钱I
粘T||了S
粥E
粮M|先T食G|钱H买Q落S你H
精K|神G
糊M|了I|的T发T不S
糕M||了Q
糖E|水G J
糟Q|糕S|了S
系O|别Q咁J算R|下T玩S落S咁S多F先I线Q句Q单R意R不H了P钱O
素G
紧M|张F写F的G O|到Q着Q瞓Q给G来G不O
累D|死H J|了K
緊I
繁G
纠R|结Q
红G|包G色F|发G一H
级I
纪H
纯V
纸M||不T了Q
线I| J
练O|手V E习V练T|的R单S
组M|我D K|我G
细H|点F路S I|乱R撳T我R
终K|于F|了H
绍M|嘅V来G|的F
经M|理B写U报T病S买S有R下R转K|买S写Q你R别Q人H好Q
结L|婚F果O账H清K了J J的T束I|吗S不S单S的Q日I
给M| E别U的C你L个P我L了I过T写T钱J买S他P俺I准R|的Q带D买H看Q你T不R要F打F对R入T玩U写O准S单O留H这P钱I人Q那S话R呀S考R他Q底F参S意S样R没J边Q是S个K信P老O开G别J姐H婆I哦O吗P分U见S讲S爸I几S瞧Q着I板J娘G出R复R红I取E才P走S登S划S价R定R己N少Q零F整J
绝M||别T他S
统M|计V统I|了R
继G|续G
绿F
缓T| T缓S一S|缓R
编M|的V
缘H|分H
缩U
缺M||来G个T
网L|上P不G H太S|慢F卡S不H好J的L到O
罢X|了U R啦S
罩E
羊G|牯U
羡K|慕K
群M|友U主P人R了O|买Q的S都O哈H下R我K有S你I着S啦G真J加H人K押R热H信R推R
翠F
翻M|身D倍R出P|来Q
老K|家E友E人D板L衬W公O李Q是K样E规G单V王N天F同Q冷F了F朋F热G早T哥H号F妹I|先S不P别Q个I写P多G撤U咗P没P上Q家G吗Q我K才T报R他S在J收O账R加G打O矩F及S好J改R班G见G睡G儿J忙G该I还P吃F肯U落J注I跟R选F死S再O前O下O出H号I照G有J鱼H期S喝H咁H完Q昨P免U给N眼I财H倾S嘅I跑F客G送G学O半G紧R玩Q把Q痴R傅Q开R羡R慕R啦O到I听I呀O三H酒I饮I退Q翻T面I那P机I掉S回O条H虑S今L理J名S考Q返Q夜I头N戒F停S输K差I街H转O发N长H消R用Q工J
考M|虑P试H上E了F得F|下P了I的S没F虑Q样G大H单R
而M|已T|不J收G没T未I单H俾H下Q
耍M|笑U了T哈G|的V
耐E|没I心G
聊I| G了E|的U写H
职D| G
联M||了K
聚B|聚E餐H F会G|了H
肉J||一H起G
肖Q|也T
肚G|子H
股J
肥I|仔V|买R了P
肯P|定H买S U收S
肿E
胃E
胆M| U
背H
胎D
胖I|了E
胜D
胡M|子E|的T
能M|买Y下S改T退T写P赊U接S撤S欠T会S收O发P|能T少V多T就O不Q先S改T买N个H话P再S要S折S样S单U账R换T了K一I等R的J退Q算P欠S写O
脑M|子R|发U的Q
脚A| F
脱M|了T
脸L| G
脾F|气F
腰C| F疼I|了G
腿J||了G
膏G
自M|动U|发U看S都T报S的L不P来U去T买K写Q着S选G留O咗K中P
臭F
至T|多U少Q买U落T讲U信S|买R来S是Q写R下Q
舅M|哥R|也S
舍O||了Q
舒G|服J
舞E| H
航G|班G
船I
节L
芝F
花I| H多Q眼P|了Q本P钱Q错T
芳E
苏G
苗F
若U|是U|就R买R了S
苦F|了D啦G
英E
苹F|果F|一I
茶G| E叶H先I|了J好H听T
草Q|稿U
荐O| X买S的K
荣F
药J| J
荷S|包S
莉E
莲F
菜G|钱E J心H|的U来I贵G吃H上G多H
菩I|萨I
萨I
落P|咗T下A飞W个C雨E到S啊U错F注P住O班H哈T漏F街F几H了P不Q咯R|注E我H到G没Q落Q好Q了I雨J钱K收H咯R有S该H
蒙E
薛G
藏O
虎A
虑P| W的T下O考Q|下S了G虑Q
虾G
蚊L|一F子H
蛇D
蛋H|糕F
蛮D
螺E
血G| H
行M|不R吗U就S撳F街G N情Q李G写F是G|的K钱H买S再Q喇E不P一I我L
街E| E市I
衣E|服F机G
补J| J发U你G两H|了H一R
表K||的U要J买O咗N
衬P|下G
衰F
袋Q||空S
被H|盗U子G骂F|了P婆P不N收S别S
装I|修H|了I
裙F
裤K|子G|了E
西J|瓜G
要L|了W是V改T的F不P P换S开E中E漏D打F一R命F超R等T忘F发H买K写J来H加R去J封F系V落H再H喇U撤T玩F退R早G想S搬F跟F我O紧J录S得K啦T么R呢S出H花Q上J吗T动R进G喝H住R用R收H|了G不Q打T错B买Q等T一Q来R多R要K算N还R改T下P写K过Q本P定T退U话R看S上P行I意T奖Q今Q份P班I漏E这N么P些I机G别J成Q号S是J换P哦I的N去P得N他P停S晚R报F价S回L消S个N加N喝I钱N进Q呢P押S到I就O头O发L快J吃H周F工Q几O认S
覆M|你P|先T
见H|啦E怪G了J面I我H啊H没H|不T给F再O
观T|望R
规M|则S矩L
视N|频J|的T了E买S
觉M| B得T先F不T了H|不R吗S呢R样R对R写Q
解M|一S|下U
触S| Q
言K| Q
記I
話M||買S
說W
諗S
講U
譬S|如R
计L| I下S合S|这U先R计S
认L| Q了G真H识H再Q|再U
讨J|个F|就G
让M|我K V他S你P|的H下T问T先S看S老P我R给H想S好G写N中H算R次H撤Q送F多H公Q
训J
议P| P
记M|得G了R过V下D一H录P着H O买T错J低E哦Q别S牢F哈S性H先S完H清G住I|了P没S我I上J写I别P买S有T是Q过S吗R等S下J去R那S单J回I这R用S一N他T里S啊K的P数R忘I号Q入S报Q同T谢G
讲P|买W下U Q笑Q真R玩S讲T嘅Q信F啦R话G句Q要R的Q过R|买U的S啦S嘅R㗎Q信U啫U哈T咋R个R用I不P嘛S喔R玩Q呀Q
许P|买T|愿G
论P|文D
识L
诉M|你V我K|不Q
诊F
试N|下U发U K机V试L打U算U没G过G|了E别U气F机U发R买H的Q你S不O能R下O运I写N看H
诚G
话O|要V买T实T就S算E想U里S O再R费E会R你R我J|买Q开T过S再T信R别R了O接H多H晚R中Q算R咗R跟R说J当Q下I一I数I
询T
该J| G晒F别S帮H不R我H下U买Q落E|了H不S我J下S注H吧J
语M||错R
误S|触T Q会Q发R
说N|话C Q说X必W我G了H你E的P他Q吧T一G着T不N她T要O今Q过S声F会S谢G买L呢T笑Q换S别R没H再S而P|再U要P别R写I等T行R买O谢F不O都F好P样T就I出O玩N退U天P而Q上H消T的O已Q呢R得J我N家G也I吗Q吧L动S才R旺I数I收R少Q清F取S听Q号S下O一O晚J停R可S
请K|你G客H别T F教Q问P帮K|饭F个F食H吃J下P这O单Q
读E
课J||了G
谁M|的V买V写T要T傻S愿T会S敢S信S|的U这S单U不G傻U要T么R买O意T才Q先R信U
谂S|住E谂U下T落S多S清R紧S|不S楚S
调N| K整T一R|一S下P了H
谈Q| S拢R
谓F
谢H|了C你H K啦F侬G过I龙T晒I|哈F侬F啦H你K谢G不S一I龙T次F啊H
谱N|不S吗S
豆I||了S
象M| F
豫P|的S了G|写H
買Q| Q了Q咗O呢T|不R慕T了S中S羡T死S
費M|事S G
贞G
财F| E神G了P运I|就S了J定R
败M| T
账I|没F了I再S K用T结F就S上P对H|不R算F这U的R买S我H发I了K才U一H清I好F点H没I注H底G错G
货E||了F
贪M|心G
贴M|士T错T|了I的P
贵M|到G过H|要S金H了S抢H
费M|事T又G|买R贵F交H了L的G落S
贺G
贼C
资O|料P还H金S|不U再S你H算R
赊K
赌Q|了V球F R|不S输G起S
赔N|多R得J率O|少S单U多V不O再R写H的R先R
赖K|账G G
赚E|点F个H不H|钱G就E
赛K||了H
赞F| F
赢H|的D E了P钱F咗L点G一G过H|就P再S才U啦F玩F少R来G次G家G抵I你G留D的J扣H
走K|不D起D一G L青H势N佢S开H错R了L|了K开F步F一G
赶L|不T紧H E到T着Q在F|上R得S吗S么R堵S发G嘛R单P没P一T车K就T电T路Q写I在T再S的I手T机Q时T点Q太U这Q快H
起K|算D打F了S结H价G这Q都G那S|么W多P吧R买K没I牌J上F未F
趁I||买G
超M|过T市E限U额S了S时R|来S就R下Q写S是R
越J||越K
足K
跌E
跑J| D步F|了Q天G去I买Q呢H的H
跟N| R你K了R啦U住F这T朋P|说K跟V份U买I了K起H不L讲H对R气T好K下O没T友P
路I|乱R回H|你F了L好H
跳M|过V J舞G
踢M|平H得H和F成G|了H好H
踩R|点F到R|盘T
蹭E
身I|体G|好G
躺H|着H
车I|呢F牌F被F换I搭F发S先G|好G还E别T走G的P买R人I都H再T我R回J点G啦Q成H字F死J
转L| B你F账G了I发T头F不R错S过J来S咗I运K|的R别S不P再R收F人T没I写Q发E下J才R他T算S俾G天R上G我L查H呀F老S注G去K钱J一K喇G数H点H字R到H转H李S备H你L家R
轮M||了F我F
软M| E
轻M|时V松H
辈F|子H
辉G
输K|了G咗D赢F光R就G晒P不T得H给G|啦H当E没H算E就H单R喊G点L哈I老F呀E玩H发T要H裤E今R认G你L多Q
辛K|苦K|啦G了K
辞M|职F
辣C| G
边M|都V个R写R度K炉H|写T钱V买P个U这T先S起G多S位H不I食H时H咁Q雨G要R的H会Q㗎Q敢P泊I一J份S点R
达M|先T啦F|买R
迁I
过O|了Q咗G数C来G点W的O去I时S O过V节G几P年K啊T我R一Q没O先S是Q完R伐F金H瘾P老J买Q写P|去D再R没H的R单P错E一J好H不Q发H我P还H点F数I次R先O日I间P买P吧P下N起H啊I喔H就P回L俾I啦L
运F|气G H|不P
近K|来G没T|点H钱R了J
返Q|工B屋E R啲S呢G未H出S|企J喇F几G饭R呀K你G买S未G蚊T俾H
还K|在U有F没O能S你F是L差T收F F要K接E完E想H好Q我Q记G|想T你G改V好P问V帮G算P班D别P等Q这H个J加U定O了O买J单J完P选S多G封G它F商P虑S不N我O婆R那J省R来K呢J一P头O嘛R找G没N少I跟R留R记H子H注G急S有J次H量O信H说O确Q上K么N开I话P收J撤R快H手T意R家J看N面H下K就N几J额Q俾H
这L|条Z单R个O些H种V张U样Q次E几G期J注Q天D不R笔S一I行H点I会R回I边I手G就F是L口H事R|吗U不R了Q别T对W昨X得R写J是Q免W再J钱R你O中Q着Q也E掉S问T复U收R上O错H赶T赔T给O等S已S取R消R废T大S人P么P吧P晚J明T过O发O以S式T没N子Q号J数H可Q第G板U停P成T撤P嘛T超T聊H月J经R放R稳G换R省T婆F删T回P注R录S至R旺G顶T及S花T好K黄S吃S少O啊Q留Q记O什S当S手I改O加H无S要L呀S作Q结R归R啥R登R边R买L重O哪T题R能K存S码H群S很J心H啦P打K日O教T弟R样P参S先N期K拿R价J低R跳R限S赢S报O空P通S关S走R周R懂Q高T弃S行N必H如T今I格R客I
进M|去Q来J|去T
远F
连O| E发S|天P得S
迟M|到H啲J了R|钱G讲Q你P话R
迷M|糊S
迹H| G
追M| S一E|单I
退S|了S掉V休C回T单U我R P款R出Q你Q烧I一Q群H伍G吗R给Q|吧V了J的H买H天E吗S回G再Q谢R家H不J是G
送L|钱T了F来H过H|你S俾T来H给T一F不R了K
逆G
选Q|的A U一V不U哪R|个S我R号H你R它G了L
透F
逑T
递G| G
途G
逗M|你X|的U玩P
通M| H话F入S|你T我E
速J| G
逸G| I
遍N| O
過J|咗E
道J| D吗W|不P了O买O要S
遛D
那N|单S张U注V条Q天T个N就H H是U么I里R期Q边P再G班Q家H|了O算S是S的O去V写Q转F不O先R吗I号H还H也U发R就Q个L中S真H给I都Q拉T有N取R说R死H抹Q划Q翻Q免Q记O人P省R年T定S出Q他J消R错R车G
邪D
邻M|居K舍P|也T买N了N
都K|是G系S押V未F要I记G买P追S说H发G行Q好G没N|了I我G打S份Q中J咗I慕T算S羡T别R点T一P啦O用E跟R要R买P工H得Q食R句Q好L没P单G去J有P开L查F天E夸S发J谢H掉S不K
配P
酒G| D了F店G|了K好H喝H
酬F
酸K| E
醉I
醒M|再S|了Q再S不R
里M|了F写S扣G求E给H面Q发O的O都I|买Q人J单R好I点I对S再S过P别Q呢G你K客G错R没P个K水F等P
重P|了X来Y复R发T要E有F打S算S报R|一P写Q算S打H给S份S过S报T来S你P人F这Q
量M|一R P|了E下R再S量T的F
金K|额R L|再T我Q你H了K改S等Q来G定Q着G
錢O| H
针F
钉D
钓E|鱼F
钟K||了G好F
钢F
钥H|匙G
钱M|再T还V过E已F你D退T收F要S嘛T佬S才S就P够G留T晚G在F不Q落V也F啊P等G未I得S换H少H玩Q呢Q明H先K省Q放I了K下P费Q没N L花Q呀J马I|写S你H买Q转G咗D不Q就Q留V子T再Q上G才V要I定S一H出F单Q撤T住S的I钱H说H里G事G会G经I存S没P年T家R落R饭S放H付H应S消S孩S账O过K加U找H吧P取R那J先O下O手Q儿F等R急S算O小G心J还Q看I漂R好J喇K拿Q吗K带H弟G抽F注S凑Q水R走R话P屉G补G送H费R扣I
铁F| F
银M||撳F钱I卡H
链E
错P|了T人T J号X咗W过E单W我E吧W不E哈I名F脱S咯U发T哦G期S佢H群Q误S就H数T的P钱H地Q金R呀K日R|了P我H重S就E等R改S下T发Q吧G这J来O额R方R给R点I哦H
锡G
键M
镜J| K
镭S
长J| D会G|的R
门L|口G J的P|写S我H
闫H
问Q|问V T一Y的X下S题H这U我O候E好F哈T就G清P他S了I过N多R能Q为H|再X价V写G先U了E少T这Q好G能S就F多R么H的I是J说G公S下P什G买L行R哪F吧G还I个P上G为G楚P一K我O婆P已Q大H傅R
闲G|着F E钱R|买S先I
间M|了R那S到H|要R
闷I| F
闹N|钟E我I|的U
闻M||买T
队G| E长J
阮N|兜F|无G
防K
阳F| G台G
阵M|再P间T|讲R钱F你O
阻E|住E
陈M|太I那S|要G了P的Q
降M|温G一T
限P
院H| F
除S|非W了R|个S
险P
陪M|跑H
隆G
随M|你T缘H|买F打U一R写Q问T玩J
隔L|天W篱N|再V买N下S姐S落S说S邻Q都S舍Q写O群T嘅T
难G|受G选S
雅G
集M| F
雨C|天I了I没H停I L|没G好J停I去J
雪C|了G
零K|钱E头D P|不F了J行I用I
雷E
雾E
需S|要Q
霉E| G
霞F
霸G
青M| H
靓H|仔F不T|靓T
非M|要F|买H不H
靠H|它F你G不T|了J吗S不R
面J|那R这F没F的L是H都G有T重S发P不P|了P我G那T些H条S掉S这J算P发R都J人G吃G来H啊I吧R再O
鞋F| G
鞭E
韩H
音J| I|听G别T了Q
页D
顶N|天U多W|多Q最Q少Q买Q顶R写Q下Q是Q来O打Q至P
顺J|便G延T利G|来F了S要J个J
须Q
顾I| H住G
预P|报H测T约T
领M|奖U|的R
频M||的T
颗G
题L||写H
额P|度T不P够H|了O一Q定Q下P
风L|买T大G吹F扇G|先S
飞J|机E起F|了J
食H|咗F饱E不H飯G饭J烟G埋G|啦S先K呀G起H未L无I饭K
飯H
餐H| F
餸B|先F
饭H| J了G先F吃G钱G未H局I|聊H啊I
饮D|茶F酒I料H|啦G先E呀H茶I
饱M|未G
饺F|子F
饼H| G
饿E| G亲G死G
首G
香M| C|好E开P来G的F不S到E
马G
驾G|照F
骂J|人H|买P
骑F
骗M|人Q鬼T|的U
骨F|头G
高J|兴E铁F考E手S人Q|了K买S
鬼Q|咁F信R呀R
鱼G| D佬R|买S了H一H
鲜H
鸡E|蛋I
鸭H
鸽R
鹅G| H
麦S
麻K|将K|别S你I帮L再H出U点G先S写J输I掉S没S晒G删T
麼T
黄M|了O|了Q
黎G
黐T|线T
黑I| G
鼠D
齐I|了D
龙E|哥T`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没打错|没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|别给我删了|别给我撤了|不撤单|不退单|不是试单|今晚的不是昨晚的|不要弄混了|多退少补|多了退我|差点没赶上|朋友说这个好|香港冲|香港顶住|没赶上车|撤了岗|别写错了|别记错了|别录错了|别报错了|别写多了|别打错了|别搞错了|别下错了|金额别写错|金额写对|我想要|我再买|再买|再写|再下|只买|只要|就下|那就写|那买|全部写|每样买|重点买|猛打|大胆买|的单|的号|停收|不好意思啊|是的|哎呀|万事如意|我想再买|下单了|对对|仲想要|写住先|俺要|俺买|我偏买|有人说不好 我偏买|双的|澳的|我确定|先给我写 吧|单子麻烦抄一遍|只管写|一言为定|不动了|不加不减|你看下|查下|省吃俭用|没赶上公交|笑死|怎么联系不上你|有点晚了|乱买的|乱选的|有信心|有信心中|算不上有钱|要是有钱就好了|假如我有一个亿|网上买的|婚礼取消|撤销处分|作废的发票|取消会员省钱|重新登录了|给我下了|录一下|录入一下|录进去|收了吗|玉米晒不干|聊两句|不买多了|收了吧|有人没|记下了|群里不要刷屏|没醉 清醒着呢|中中中|先帮我下了|先录入|上期的结了|结完再买|压哨|输了不玩了|等下再说话|昨天的减去中的|这群不让发链接|手慢无|别 我|每期都跟|脑子不好使|我系废柴嚟㗎啦|我手机不行|我不是故意的|明天晴天|你说巧不巧|你说人活着为了啥|等一个人|太过分了|跑得了和尚跑不了庙|不至于|不得了|好说好说|可以可以|对对对|是是是|老板等等我|不上不下|不了了之的官司|不敢当|不关我事|不解释|不可思议|不如意|不舍得|不谈钱|不玩手机了|不要慌|不要怂|不止一次了|没胆量|老板不给批假|我信你个鬼|换个姿势|别传出去|别吹了|别动手|老公答应了的|银行卡转行不行|截止前发的哦|不要写串行了|没有要改的|我百分百确定|昨晚失眠|打了个盹|呢张系我老豆嘅|教授点名 吓死|别不写啊|改不了这个瘾|花呗能付不|拿儿子的平板发的|手套没摘 戳不准|过下瘾啫|我自己琢磨的 不听别人的|以后多联系|以前在别人那写 现在跟你|歇歇老板|再吗|晚按|晒的萝卜干你要不要|下次再扯|不好意思啦|不买心里痒|万一呢对吧|运气这东西说不准的|我负责出钱你负责写|我像剧里的赌神吗|弹幕笑死我|师兄弟一人一份 钱收齐了|侄子出的主意|要张回执|免回复|毋通袂记得|闪了闪了|愚人节 但我这单是真心的|那个吵人的群我删了|相亲那个还在观望|最终版 写|谂掂咗 落啦|真系要买㗎 不系讲笑|想好咯 写嘛|主意已定 请写|审过三遍了 无误|随手翻书翻出来的|消遣消遣|我打算去理个发|算错了吧|平时不玩的|各买|分别买|金额|玩法|金额是|刷卡行不行|请核对|请记录|计划下|我只要|这期跟|这一期再写|猪免|给我记在老账本上|复杂的我不会玩|螃蟹买贵了|等拿药|下车了|打搅晒|昨天要是买了就发了|网购的衣服颜色不对要换|砍价没砍下来|领导让我重写一遍检讨|当保安也要写记录|说不买又买了|对没错写|要了要了|我弟没手机我代他发|还是没戒掉|没敢买多|不赌不知时运高|别手抖写错了|玄机诗看不懂瞎猜|抓阄抓到的|朋友圈别乱发我的单|不买对不起这个梦|不虚|压轴出场|朋友确认过了|朋友说不改了|别写别人名下|别写太草|庄家心情怎么样|碰一个|试过戒赌失败了|模仿老板昨天的思路|犹豫就会败北|重在参与|误打误撞想出来的|忽悠我昨天没开|转发锦鲤真有用|拒绝内耗先买再说|取之于庄用之于庄|不是误发真要买|不测试了正式下单|转你了 看看够不够|欠条都给你写过 怕啥|客人催菜了 撤|未出粮 先赊住|免找啦|毋免烦恼钱的代志|算账后日再算|取消关注前任了 爽|对线呢 等复活发的|莽一波|搞钱要紧|不玩大的|差点赶不上|别给我弄错了|别给我抹零|买了就不想了|下这个|下注了|发出去就不改|错不了|这个不错买了|下了就不取消|算上这单|只要这个|昨天的教训记住了|老婆看着我不敢多买|听你的就买这个|发誓这是最后一次|赔率你定我没意见|吸收昨天的教训|早知道昨天也买|想买就买不纠结|微信误删重装了才发你|把昨天输的记忆删掉|被拉黑删除的是我同事不是我哈哈|没取消还要写|再试最后一期|昨天的不算写今天这单|还是决定买了|还是忍不住要买|这么好的号能不买吗|后撤一步海阔天空|观音庙抽签抽到的|心里一直想着这个|以前中过这个|用儿子手机发的|抄一下|试试手|现在买来得及吗|还来得及写吗|来不来得及|现在下来得及吗|来不来得及写|问下还收吗|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|算下|网上看的|应该不晚|这期的|当天的|还有 等下再发|等下还要再买|这单另算|换种买法|换个方向|这单要|心一横 买了|别让我白买啊|不放弃|初心不改|赢了先别给我 留着买|回本就不玩了|中这单就退出江湖|取号机吐出来的|参与一下|凑单的|耍耍而已|心里踏实了|别人都不买 我买|丢人就丢人 买了|预算有限|预算内 不超|按计划买|期期追 不信不来|开玩笑归开玩笑 单要写|别家不买 就在你这买|别给我撤了|谁说买不起 写|有鱿鱼干要不要|我没醉|麻烦截图留底|他信你㗎|别同我老公讲|过秤呢|等我发财就不打螺丝了|槟榔钱省下来的|拿下|水晶手串戴上了|發達啦今次|不要存我真名|别留纸条|这波不亏|老婆查手机 我晚点删|不要给我发截图|赢了钱要交给我|叫你写你就写|你再写错试试|有优惠给新人吗|敢玩敢认|八卦一下|号码期|登记|内容|其次|清单|上家|人家|截至|未读|日期|付款方式|要先付钱吗|只写|分别写|打一下|客人买|朋友买|都买|全都买|全写|截止了吗|封了吗|封盘了吗|别写错了|收吗|学人买马|算下多少|有吗|等下过来|能写个条子吗|别写错了|这钱先挂着|把垃圾扔了|稿子黄了重写|坚决打|买咩好呢|不知买啥好|我弟再打|新澳出什么|打成|暂时别写错啦|麻烦别打错|聽我講别寫錯喔|不使慌|师傅母汤喊|母汤慌|师傅仲收不收喇|师傅仲收不收|老板仲收不收|他落注|师傅写住|下回约哈|傻傻哋啊|中㗎喇喔|我老公下|我老婆也要|我老婆买|佢要|我老公写|她写|给卖菜他写|家姐想買|我老公想买|楼下老王报|替我他買|我表哥也要|佢想买|我同事下|我自己買了|我买了|我先落咗|曾记|曹记|亏怕了|心里没底|睇紧波|太贵了|还来得及不|来得及不|还赶得上不|看这张|我按他说的来|老婆答应了|方案还没定|下期再见|改天再来|后天再战|遥遥领先|一马当先|别落了|别落了这个'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '一开始想买|刚开始想买|都在买|赢了钱|赢了|输了|中了|输入法联想出来的|抄漏了|抄漏一个|还在补充|编辑中|金盆洗手|顺便问下|加一点|停|不好说|心里没数|好纠结|有点虚|有点慌|怕输|怕不中|怕又输|矛盾|矛盾着呢|踌躇|心里不安|心虚|有点贵|难取舍|给我点时间|给我五分钟|新澳几点封盘|新澳还是老澳|稳吗|玩笑|下周|上次 没中|我想调低|我下车了|我先下车|不赌这一把|不拼了|怕超支|没胆子|怯场了|我认怂|我妈会打给你|今晚什么好|今晚啥好|写几注好|没头绪|没方向|没思路|新手求教|有希望吗|怪怪的|弄混了|分不清了|字太小看不清|换成大的|换套号|全改了|随手记的|走势|猜猜看|猜一个|吹牛呢|愚人节快乐|看老婆脸色|中了再加|别给我写上|少买一点|不是我的单|不是我的|没必要买这么多|先撤了|照这样排|先给你过目|再联系|对吧老板|对的吧|没帮你写|你写清楚点|金额没写吧|是各还是共|昨天没买后悔|别跟我|落过啦|点计|得未|好多钱|别|别|换号|撤|退|算错总数|多加了一个|不|别|错|等|删|改|收够了|晚了两分钟|没成功|封了|封盘啦|刚封盘|刚封|盘封了|截止了|退还给你|只写鸡|只要这个平特|排队等位|先走流程|刚吃饭没看清重来|标记一下|初选的|给指条路|听你安排|怎么办好|有戏没|加不加|改不改|这样写比较清楚|说明书|这个没人认领啊|晚饭后给你最终版|合伙的还没表态|别急 还在补充|没戴眼镜 不晓得打对没|我把两个人的弄混了|被领导看到了 赶快删|越玩越输 不来了|别弄了|收返啦 不该|说好的事又黄了|有没有漏|我列个表自己比较比较|贪多嚼不烂 我筛一筛|刚输完 心痛 取消|不是你家老客户 弄错了|不药了|别些了|bie xie|别xie了|孩子他妈收到风声了 赶紧撤|这些都记过账了|转两次了 当一次|加错微信了 你是谁|摘自别的群|这是我跟他吵架的证据|帮我配一配|试验品|字吞了几个|截图没截全|构思中|八成会变|属相犯太岁 这期避一避|馋你一下 单不给你|新单马上发 替换这个|用后面的代替|老单换新单 新单在路上|侬帮我拣好伐|彩排抽签的结果 跟你没关系|地铁挤得误触了|在车上睡着压到手机了|累了 不玩|良心不安|刚体检完 医生说戒赌 听话|装修超支 这期歇|女儿拿我手机学数数|今天除夕 写到年后第一期去|婚礼桌号安排 不小心发你了|真不好意思老是变来变去|感觉这号没戏|今天还有位置吗|讨论一下|没准还要加|昨天输惨了 今天不来了|不是很有信心|我怕买错|写的时候叫我一声|先写一注试试|看老板娘意思|你猜今晚出什么|号码先给你 金额晚点说|这组号码好不好|写多了|核对一下|一百还是两百|同上|跟上次一样|输了多少|赔了|赔钱给我|结果呢|我哥买的|朋友想买|我朋友买的|还是|或|少|小孩子乱戳屏幕|醉话|账上有了|仲收不收单|搞错哒|别认真|这期轮空|工作群的东西串过来了|范文|我的写上了没|牌友的单他另有庄家|不用给我留了|手上有油点歪了|怕漏了又贴一次同一张|囊中羞涩有缘再会|今天当看客|静候我电话|金盆洗手了|阴差阳错点出去的|你那早有一份|嫂子手里有一份了|隔壁店收了|找小周去|请转小周|封盘了没报上|打牌输了罚我发的|考考你|摆拍用|手比脑子快|熊孩子干的|归隔壁老板管|隔壁庄的客人报的|晒单|往期单据|房东催租撤单|老婆投反对票|谢绝此单|另请高明|手速过快导致的事故|请直接丢垃圾桶|请帮我从账本上抹去|培训用|照搬教程的|师傅让撤的|我家那口子直摇头|孙女乱戳屏幕戳出来的|给我对对奖|酒醒了 那都是胡话|中午吃饭时报过啦|泡汤了|财政部长不批|厕所门上看到的 哈哈|组长晒出来的|工友炫耀的 馋死我了|个仔玩我部机|仲要执|同班兄弟倾紧|有帮我写无|别了 胶己人|冲壳子的|按起耍的|孩子手欠|没合计明白呢|早都整完了|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|拔草了 谢谢|加购物车 没付款那种|先进购物车|mark 有空研究|码住慢慢看|小红书看来的 真假|还没官宣|回忆杀|去年今日|昨晚的我 离谱吧|隔壁车队已经上了|上过车了|生活费到了才冲|昨晚开出来的赢家 恭喜|不下单就聊聊|买的话怎么收费|改期了|今晚还是明晚|差老婆点头|对账单|对完告诉我|试写单|发来对账|中止|收吗老板|转老张|转帖|朋友圈看到的|晒个单|手气太差 今天停|我自己写好了|不用了 谢谢|接吗|在哪下|想好了叫你|能不能晚点给钱|这单就差一个号 气死|这单输得好惨|麻烦取消一下|劳驾退了|求解释|求大神指点|时机未到|走路按到的|老头子问昨天中了没|你别记 奶奶在跟孙子说话|酒话 酒话|红字冲掉|冒想好|解约解约|赖子寄钱来正写|还没有confirm的|退款 打扰了|财务说不行|说相声的段子里的|胆拖也行|拖码也要|拖码写上|买波色|头数也来|四中四也要|五中三也行|平码也写上|正特也要|平特也要|买大小|买单双|换|问|想|未|别|剔|除|减|没|别|别|假|悔|慢|暂|待|消|试|去了吧|范本|搞错|记错|算错|早上买|剁手了|看天气|看手气|看老公意思|大约|我同我哥都要|平分|均分|对半分|平摊|一起分|四个人凑的平分|号开奖|喝多了|吗|么|香刚|没问题吗|昨晚的 转了吗|两人|各人|老公一人|吹个牛|意淫一下|想开了|我爸骂我|梦都是反的|没灵感|过|轮空|以后别找我|有搞头没|万一下雨|要是加班|包黑单|包紫单|黑波|心疼钱|听人劝吃饱饭|手痒打出来|手痒|要买会找你的|五毛钱都没了|一毛钱都没了|穷得叮当响|吃土了|玩不动了|弹药没了|断粮了|信了才怪|这期就不来了|今晚缺席|今晚请假|没戏|没意思|没劲|不想动钱|不想再输|不想输了|输怕了|输麻了|回本就不玩|血亏|玄乎|头脑发热|转载|转的|跟老婆商量中|钱没到账|见款下单|卡冻结了|付不了|一条就够|老婆查手机|我爱人查手机|查岗了|被抓到了|露馅了|让我爸看到打断腿|打断我的腿|我妈骂死我|我妈住院了|后悔死了|肠子都悔青了|再望望|料还没到|输清光|输到贴地|小王从前经常|我妈平时|我姐那几年总|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|老婆没收了我的钱|刚好关门了 开会耽误了|又晚了 睡过头了|关门了 路上太堵|统统踢出去吧|帮我还给我吧|统统挪走|你归零了|那个归零了|给我注销了|帮我抬走|都拿出来|你拿走|休想我买|门都没有|没门|没门儿|没戏了|不掺和|算卵了|散伙|这期休息|凉了|凉凉|告辞|跑路了|闪了|我闪|心凉了|死心了|不可|白费劲|白忙活|没影的事|刚才 的去了|你剪了|钱转你了 昨天的|别算我了|别搞啊|麻烦母汤登記喇|别記|没米落锅喇|你烧钱吗|哈哈做梦吧呀|你中条毛|咁邊會中|边会中啊|咁邊會中啦|改天再聊|今期罷就呀|老板諗清楚啦|老板只猫踩亲喇|試下部电話|試下部电話啦|不该中不中|别来赛|老板说起耍的呗|老板耍不起嘛|老板免麻烦|别来赛了|寫錯脱了哈|他们追|电视話实中 騙人的|邻居头先发|老板娘唱|朋友喊|他靠买|师傅介绍的|我爸写的|我老婆推荐的|我哥推荐的|她想买的|他介绍的|老板介绍的|又错过了|我不上|答应我晚点付|我不听他的|我装没听见|我左耳进右耳出|我不信这个邪|我管住手了|我一口回绝了|把这行擦了|不知道怎么办好|我也来点|我妈也要买|挨着的都来点|天天都跟一样的|期期买这些|天天都打这些|每天都买到月底|期期落这个|包月|先打一个礼拜|加点码|算在同事账上|不要写我名字|不要用我的名字|算老王的账|单子没进来|截了|少买点|多买点|买少点|买多点|买多一点|大那个|写我小名|没中|以内|起|差不多|乘|大的行了|昨晚 中了|昨晚 没中|昨天 没中|买三天|买了一只|逢|大于 的|小于 的|一旧水|嚿水|嚿|草|一草|吊|皮嘢|张|带|含|所有带'
