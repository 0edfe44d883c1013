// Written by `npm run weigh-remarks` from the remarks in scripts/remarks.

/** In each row a character, what stands beside it and what follows later, with their weights. */
export const PIECES_BY_CHARACTER = ` K|等Q帮I今J在G老K就G跟G忘U买H再I假U疯T退Q替C天I中O前Q我L小J出I写I一J代B漏U改Q撤Q要Q昨N删S骗V取S已S教U换O给K你N弊V让Q如S原Y块C搏A能Q来I待U他L练X痴W未V太S希A趁A请K幫F样X照G同K祝F单J哪T落F牛A当R群O食H顶T点T测V期A到K整G蚊B暂P白T大J肥E笑T减T司U哈L确E转O串X把S超RgF亏T过O少P试Q忙H有O谁P也G三S怎P那K拉V扣A隔N旧Q除S后N热I又Q容U安B想O半Q香Q衰H零H去O必C外L迟P成H每F死Q作P误R做Q停P美C鸡E纯W怕O踩A梦P牙G火J脑U搁S推T哦C特G只P注G喝P追D嘿E和H补H得R钱L行J吹U贵V限S若U讲P鱼E哇E麻L边O神NaF冤E字K占V重O选U放P晓A玩G登G马I心O猪S车N分H然A举V吓R知D账I按K合K偷G书V腰D懒V路H妖U抖V输P划R头L下K备P啦B咋R纠Q第L都K剩H人L木D春H休R油G看N孩K杂V主H净S菜K啊FsR沾C最L系R拍J实G喇C速B东E呃Q格S坐G兄J比H元J清Q机C呢P卖R接I刚K苦E拜J饭E关P噚U罢V截J硬C困H悔W图H糟W资U哗F倘S咁N奖G扯S干H见T赶J闲K身F像Q很E仅V强F搞K呀DnT候X水N雪F越J烦I信L陪D绿D抢C庙O辛L肖F站E相I对K求N剔V爱F突W唱G吗U好L才I没N厉S至P戴D完K妥C赌H榴H为T说L守I饿K傻O广S保O终I佛H懂D眼N肯F歇P借J非K講T凉S犀S年J订F调P多NpL运Q涂V女L喜C真T畀D留P弃U冰H累I值T许C虾G毛D海F依K仲P明K祖D打L雨I回L万P抵I满O走J晕G龙H结L被P凌H澳K条I冲J全K梭E巴I散R博F哼S阮O拿J抹Q土G缩T汤D拼G导I米D文J利D算N左S砍P话I妈R兑R险R挣J衣F仔F鬼S共E或U耍I晚N定J慢Q快L劲F送P地L答O便S戏I嘻J存O贼G赢O纸U卡P抓K婚G更S货K赵F黎F断S灵S健G扫H免J银F示Q挑S刹T男G血O家L赔L缓Q传Q绝J爬E娃O闹Q汗EmP捞F双J姐L手N醒K步C各L款Q脚F报J您K决I挂O闭E可N摸D莲G红L譬T戆S珍F晨G驾G命G灯F解P嗨E锅H细K四T服K搭H口O这N金N荷S
aM|sR|iFkQrEeQ
bK|yH|sEdH
dM|eUaJ|oOyHeP
eM|aFrIlS|oEbKyIdO
gN|oH|nGoHsHdIeK
hL|xG|oDyFuF
iM||sGhElHeLkG
kH| I
lM||sDeIcD
mM|oF|iG
nP|oQiFdQ|gGaOuIsJhO
oQ|dIrU|iNtRkK
pP|aW U|sOaE
qB
rR||sEeE
sM| IsSiJ|错T
tO| T|aJxG
uM| L
vD
xM| G
yM|oEeI|sDaIdFyJrI
㗎R| P
㩒X
一M|单D回E起F期T人X把H天H搏B遍R会Q半O下L斤H班V杯E手E份P次J年E顿G定K条R样O改R直J身D点O缓R边T共I群S个N早P块F圈I切G|先Y再R就P了Q别Q我P等Q去U钱P算J儿D说S买L想Q不N吃D好N这O分T的L午E饭H掉T结E要O数L帮R眼F行Q在K吗I一K写L个J删U么G早I押V昨V师U清E时H漏G手H撤V真T事E也F它G跟P报E过H停L嘛F零T定J重U又I还Q转L份O开J张K喇H来L住R急Q牌G封K顺E雨Q
万M|一Q|呢B就T下T
丈M||娘G
三J|注B舅V单E缺D家W|了G买U记H
上M| J好B班E限Z期N个U数Y次O陈T回T面R周S有R吧C去S的S么S这H堵F半G吃F我G没N那S线F说P转F都G别E学F抄R话R一O下P封F礼U|买R的P单T打W写S差A重V上I呢E抵F别P心E谢B定V气D条W月Q老J忘T次F是Q到P张U复W有O多I饭E得E嘅Q学G拜U都I报Q扣F完E事D记R啊O路U赢L太S着R板L转L错G堵T下N先H少I收Q它E家O要O这L请F回I行I水H点K输I奖J说J啥E什D在N听D出K退P真H剩J佢S用H押S算J大J头F掉N哦T车N漏Q交I玩S过N悔E亏H发J天H忙G找P也I跟O睡H
下N|期Z了U班A面C先X不U次R单J过T数D打V别U回Q账C要W注S写U昨W的Q雪G去E棋F是F楼C嘅S给K价S买V雨K运G都H车S行U说T转G㗎R课G还I线F来K怎S就P两F|再S吧V没Q先R定S不P写P期R子I那S买O的N一I你O号G算R谢C单I雨F月P转G准N来N路G发H㗎U条S在S这R面D退T停F吃R小D到P别P想U都F钱K还N是P重S上R查T哦U啦P菜E额U快G空I晚Q才S问P老K牌H取G事J玩Q电U知R给L棋G话L前U啊Q些P拿I理S
不O|买Y要S对V是S写U错A跟V消Z下U来W算S得S会E改A准T中E玩R多E抵Z听A怕A说E同Y该J用J管A理B碰Y撤A收Q变A一Y啱X Q见F让Q赌V给S识C住G干W上O退C取B及P稳W系R够Q作S整Q接V落Q聊E停B进X宜W差B想N必V划S参X打P搏V耍X定T放F报T凑Y完C掉C信K清N返E热D讲C服G急I成R入U搞W覆F回I欠G起O后G做T到J太Q制V使L通D反C睡G了N肯O拖D吉U容G赖E关R散E重E踏T沾U加P换J顺Q贪F少K犹F确P怪H催G高E吃J|要S这P买R看E就I问B错G多H下R数V了O话F回F咯Z给Q算T字B录X啦P笑B晒A人H消F吧H又C悔A定S上H个P忘B漏B是I今T呢S撤U它B去P再I改H复C取T报T以V喝F登X喇P找F收S昨E钱L先Q用E说I思L扰D住R帮R价D开I雨F入T少J息B着J急G酒F早D位C睡H能F意K晚J花D注Q赶C也S快H直E全T管S账R大H事K自H交R呀P押U超Q落O到I地F试F认G家J好P来L样L明H路L气H压X班I熬D记Q紧D戒D新P重J㗎Q怕F夜E弃F劲R点Q还R咁K整S己G续F易F單G嘞W板O脸G机J走D热T楚Q照G别L外E在J命F次J担E实S微G减H烟G倒J怎G年G吃N划S小F梦D豫F只J吗I条S带G运F请G吵G偷F边S财F心L单L做H继G哈L手J天L及K久E催G误F乐E洗G啊O零G测G送I怪G赌H随S干E哭F中I提I赖H搏T车O诉C刚H业E黑G娃D慌E假J卡F食K
与F
丑C| H
专H||信Q
且U
世B
业D| H|在F
东M||了S我R
丢M|了H人F掉S
两M|单H注D组B份W张F次O个P句E|再T打D起F一R单E人G了H这Q要Q买H吧Q记C时G去J同G分S
个L|样Y能W L要V吗U点S电E是Q最U就T先S菜E的U位W死G价S数R中V零S都I至S怎S一F肥R图E敢U啥U你R钟G开E心E作R手F也E屁W个S意S摊F旧P错S记U大G来P女E顶Q字H照H人L改U号O别R红G等Q老J赔R啊V好P话K叉T比Q格S包H|算W再S么X等U写S好R你P要Q掉U还E买I天N别J下Q去R押U头J吧Q行N出U不P多U是R人I觉A意R子P废T费E呢S来P情C对T仔Q输D式T得P录T上I哦Q返E息G彩I底Q梦C着P活F换O记S问R个L搬F先L话K见P㗎S方P笑O己T咗R认T超R报I没J花F该G赶N喎O整W牌H准R选U定R手Q路G饭E呀J住S奖G系N
中L|咗V就C一F奖I没U不P吗Q的N都H硬D我I了L|这R少U你H抵B我G了K好H打T收D次G没R单U中R写U请H才W大G去F算G的J玩G谢G就J赔U下T车G气E看T叫F先I㗎T吃L婆G戒G多O回F老F吗P分F那Q有R点Q今S还I扣G退H班I屁T信T呢I红I都H再P张R也P续G喔D上P起E哈F
串T|了U
为M|准U你V难V|这F写S就J
主L|意U任C播R打F|买R了S不R的P写G我F
举O|例T
久B|没F了E等E|了H
么N|买U写S大T晚E算W意T么C都Q赔T下V热F看S早E时G还H好H|要G说T吗I啊L算T么C是F对O能G买J得T呢F法U
之M|前N|我U过S那T给Q
乌E
乐I|子E
乖C| E
乜W|意S|思R
九G
也M|不Q买Q许V给D在E一R来Q认F打E照T行R都T|了D样Z要X买G不T我F份S玩F一K着A点P你H的O下G打N多H注E
习M|惯D|了F
乡K| F下E|买Q了Q
书H|上P|的I不P
买N|了S过Z点A个A咗Q O的J呀Y啊S住V啦S码A不P它F哦X我S吗Q喇T房B呢W哈U着C多K错H咯T定C少H先S喔U好Q餸G车G买D上E嘛Q咩I没P|吗V输U真O单F中S赚Z行T钱R好P嘛X死R没Q看U点E算S票F气T去J胆V是R现S那Q定T疯S犀S得J羡T线Q玩F痴R问H鞋D再W给P几F慕U赢T成U说S份T后I动U别P利R紧V心E开I你O多K做R干T水F怕U我O事R奶G癫R注G转S车B悔G嘅U讲F要P记I有Q新L半U划R货E消S惨Q机E关N餸G耍G会Q吓S子J咩U重Q翻V到N买K家P吃F他S
乱T|发T打W按R点T F写Q买F揿U跳U|的Q重S一T
了L|再T N个G吧P就I撤X好E你F半G啊F新E才R乱V没N要G回D在E来H我J下G开E大G取W刚A打I退T老I十D写K去F喊D条D水E也F删R沒G车U件B字E哈K发P咯E不N钱N上H几S走H气F请K点I了R腰F嘛P找D呢F只H改R快K张F头F封E的O单S买K真G还I赶H带I收P睡G是Q算K红F|别U要T不O着G再T重S上I等S撤T天I单Q哈E退S信F家F是V没Q一J掉R来K车G点I晚H删Y字G谢R走B算O昨X真Q果D啦G月E敢R心H账D包H胆S写O奖G板J吧J输R大I班D发L停R年F打O洗H样G认I几H事H划S了O喝I好J想J号R疯R加S羡R兴G安G定Q冲T全Q肉D麻E开S中H次P里D搏F今Q午E接E减V以C差C手K吃L整S茶J看K服G张P工F房C慕R押S鞋G啥S空I鱼H哭C赚R进S呀H它J衣G赢R留H他Q花F啊P疼I咗N情J未H补P又D楼J话L火K喇G便F子K聊H直F遍O声I用I堵V球E晒P才I可D交G码J换J有N完Q锅H斤E半H酒F两H门F觉I哥J客H少P指E讲R句S费H忍S解G怕P眼H记L被G宿F休G请R性O还K料I关N队G头P录H店H该L跟I
争M|气F
事K| K就D的G啦U要G打G做I说G|了Q单E买Q不Q中R饭F点E输F心G
二L|选T|一W
于D| G|了G
亏M|不U你H
云F
五M
些M| K人R
交M|咗F电F警C N|买V费I不J費C啦G啊D去T
亮H| D
亲H| J|们V了R
人M|买U家S生C一U下W J打T哋Z多D都S吗A退V挤F落W发R还O跟U押W品C写Q工F这U帮T抢U好E老G人S呢E也E|了R好E我K没S买N牌E着P再T张S点D单O听Q气E回S看T是Q注S系T落V掉R慕S晒S个J嘅V押T他R价R快W羡R打O改T识H分T客F多J让U叫S说I意R先K得J谢U难G作T这O的N
什M||不T意S思S啊I呢G
仁D
仅V
今K|天L日J年D晚L个S|不S了Q单D的H别S买K中G个I运C起U停W都Q钱R日K点H再G气J这I写J早G算V人P好N赌V大J发J玩R睡G呀P是I会E帮K它B门F必E手Q啦Q免V旺H只I高D菜G冷D没P跟S一O肉H店F翻E客S老F听I上P水J饭I戒T忙H么Q先P看R雨H天P吧S怎G奖H行F热K追G啊P收P电E号L家I喔R开Q月S喝H走F堵C明R出P
介M|意C Q|嘅W来H
从N|前S不D本V|来L扣D上S回K的Q子R
仔I| A细E撳U乱S写S|买U了P到E点H
他K| H日R自S要G问S那U再G写Q回T补F报D刚R收H发N打O有D来I想D一G咧F记J喝T仲F|了S再Z呀A买R咗Q的Q这T数E死R先U没Q报R你K婆T喔E话R无C都I生F才U饭G问S不Q啦H食D来Q注H矣D输D喇E牌F就S天R行E住G钱O笑R買T改T收K等Q上J班F要L己P认U么R说Q头Q啊N跟R事T真P样Q押T球F大R胆R
付G|宝E C过D不T了G|写T了I算U你D少E转I
代G|我H|买I
以M|下D后Q前Q为U上G不T这S|买V吗T为T不R准U了G个E的Q都H再Q一I行Q别Q写I这I在I
们L| D群G买T|不T追W买G跟T个G
仲H|有C未R要L|好P写F紧W买E呀G呢H我I
件M
价R| P了J钱Q又F|错W价I谈S没S下H别S写K
任M| H
份N| O吧T就T|包F要S
企M| F
伍G
伐R
休M|了D D|事H买Q
众V|号R
优M||买S
伙M||不T了T
会M|买X不Y再T计F开S给J儿I议H转F下F改S发G员G写P赖F太U用I I|了G的G不S会U钱C吗T买S字G得S说V雨F我O么I奖E别S去E账G错U悔E看H消C一G路E吧I定Q呢R啊P人J嘛T话H
伞E| C
伟B
传O|来W错T|的R
伤C|了H
伯J| A|买T了S
估S|我R|钱S
位M|换F O泊H|成F了I好F我R
低M|保E|该G
住M| Q别R帮H啊U哈S喔T|住Q漏F先H跟S单Q哦Q
佑C| F我F|中I
体G|好H字H
余K|额I|扣F写T
佛K|系F
作Q|废S业F数S罢S准U剧T|了L
你L|看T那E J钱A了H好A不G这I写O觉W帮R忙A家G说P信V吃F转F多C收R话W确V有R先S准W懂E睇V定S算H敢V真E在H就H饮J发I回I个L慢J一I给P意U也G带G老I是I参R的K呢U估R瞧T记S人E哈Q睡D核R做R点S等O同T手H太G喇L随U赔E|买T饭B好H算S写O不K这P落S啦S别O下L他R定U没K死D快F个O㗎V真G一J对I主Y就P慢G班D心I接V钱G还G样N大F忘F息D选R财E觉W气K么N完E几P里I了L时J收O睡I错H生F梦W报T喜F哦Q字B送H老P先P玩J人H友E当Q音F给O道H急J夜G门G出Q记O酒H未E事I参T小C打N喔J谱A着J为Q呀O烟F让R本J哪I苦F傻H盘U才Q呢P鬼P醒G懂I跟S合S杯G信J够E修F菜G雨G咩T单Q种R实E车L进Q嘅S又J包I楚Q睇R稳R吃K划Q子O高F找P空O
佢N|啦U哋U落P|了V个F嚟V的U我Q死W买P
佬P|别G|了X买S的V我R呀F你U咗P未F喇H
佳D
使P|帮U同X咁A下Z买U写T落T D|落U单S买S我Q哦S住V咩R使S
例S|子Z
供M||考R
依M||别R我Q
侬M|好B|写G了R
便K|帮D宜P发T玩G说R打R|就S个L我S几I
俊D
保K|佑C底Z留S险E重G|大S买S一E叔S行F了K
信M| R号G吗S心T不Q转I用K啊R它F|得Q先W回E你H写I一K差I不J鬼R有E成W㗎I哦U好J
修H|好F J改V
俺M|家A不S来D也E|不T来F打S问S写T要S
俾K|钱A我S咗E|嘅U钱F哈F先V喇G
個M| D
倍V| X儿C
倒M|霉E垃E吧S了P|圾D不V
倘S|若R
候M|一D T|知U
借G|到U钱E你H|钱T的F还G到W
值M|班D|买V
倾M| F
假N|了C如S使V设V期C单U|买Y就U打V钱P了G一H天Q个G下T写Q这Q
偏M||信U
做L|饭D梦R个V的D嘢H咩R不U人C乜R|好F啊U了H一C记U到L都H不Q子R
停P|水A一V过F手X T不A车G电H停S买U了O|来G停Q买E发G别R单Q期S好F了L都F再O贵E的D收R家F
健A|身G
偷G|发G买P偷J|了S买Q
傅M| D别B话R|我G单F
催B|你H H我J|了G
傻M|子U K嘅T嗨T仔S佬S|买X信T咩V㗎T先S才S
像M|这V换G|了P样S写S个U过R
儿J| O再R考E|了P没T写U得G要S再R说I别S考H这S我P单V哈Q呗G下T看T按S
元I
兄J|弟J
充L|个H电E|电G的X先J
先O|别Z不Z问Z停Z看Y等Z放Y R写E算X留W买G跟V发F欠E空X忙C这E来C报J下F帮I给K玩T吃F生G上C赊A压U讲W存N收G占S搁T信V去I垫E睡J把I缓T谢E告S歇Q开F啦N想U核R扣R|了E不T要Y定V上F算W说G的H下Q看R个I样D价T动S急R没U写N单I落U着O先H买P等S记O慌T少O好O一O认U楚Q咗I起U别N诉S想T给K多H清S进G对S去K聊I吧I些E试W完P拜H输D放R消S登Q听V结O报P打Q车T行F付H安H为D
光M|了P|不X
免T|了Y写W C啦W落U买U接T收U|住R啦Q哦U
兑S|了R奖P
兔D
兜Q|比R|净S干S脸T
入M|数R咗I|数F
全M|家F村S网X是G靠F|的G等T重U打S不U这D单E掉V一E
公H|交H司J上T众R说I的H不Q都V|我L别Q才T要R定T报U都S天Q号R的I过N买P那S来K他T期R
兰D
共H
关K|机F照F了U|了O事Q
兴M| E
其K|实Z他F中V|不T了G一V要W个S啦T
具H
养G|了D咗E
内J|存D|满F
再P|定Z说T看Z下T决Z写Q讲X帮G想X不E也V议W来J核T等V确S打H谈W见C算N转C买P报S加H选V落U追F去H考T挑V玩R幫D覆U谂S倾S告R要I琢S过G通S聊J补F没I|定U了F你R就I吧W下R个G哈S遍T两E喔T认T看R对W说T吃G这O我L写I组E中H想Q喇O老G的I多I知T虑T一N选R诉R该G些F磨S饭G问U等S记O喝I谢E量T改P别H也H急U话I
冒M|了B好H F|没F
写N|了W P的R吧B过U上H不T低A法Z漏C给W完G没W单H到S重V错L之U个I反U哈R字F啊S咯T我J少G住K好J着O喇R咗R清H快I先T点S返H吗N等Q|没W了Q算W写P下H单H字C这G吗P改U重U哦D得R该D玩X家W前R你N心E次R告G些G的P哈J图D发I份V好O样Q半U说Q啲F回H懂T别L中F不Q有Q给L着Q未U人Q完H条F封D等Q㗎T来O细F喇R我N在P买S号T清K打F丑I那N钱L当S句Q才P听V还P
军B
农E
冠M| H
冤J|家E|不G
冰F| F|了J
冲M|动X凉F L个F|先E了O冲F凉F
决S|不T赛F|了D写R
况U| R
冷G| D静Y得E不E|下W
冻H|结V C
净M|系U|下P
准M| O信U了C话S时E的C|个T买S下Q不P了J出D着Q
凉J|先F
凌G|晨H
减R|肥A一W点V|个U半R
凑M|的C齐Q够T个C合D|了R齐Z再S写U
几O|号F多S个L天P块V点K折V倍S|啊E再Q了I要W好Q行U呀G的N吗U家G写Q玩E中G等Q算R过I个P
凯C
出L|门I去R面D街F嚟W来P N院H入U粮K这V|买R再T啦F啊H个T了L没E号E你O钱I看S落U食E呀H坐G死G过T下R请N哈G给T
分J|开G析V别F R|没W不U写J了N发H
切K|别R记R|别R错C
划R|掉Y了X算U|买S这S
刘M||了R要E咗R个J的T你Q买N大T
刚I|出D刚O从E回H那U醒E下J到H睡E学I看H上H把G买N报T|完J过P的Q车B家B到H一I写T我R出K算U班H好I工E地G咗E老E了P信E单I就W来K睡G人R说R那O摊G买P没N资H机J碗T
初P|号C步U|再R
删Q| Z掉P一T我E了N|个S好F别T片F买F多H吧T
利F| S息E
别O|写V帮Z漏A忘A记W入Z不A笑A买U家W下T报Y住Y替Z接X算W管W嫌F同U登Z录X交Z理W给Q重W再S整T收U忙Z押X幫Z介D信U等F落P搏W催H T个X走C了Y乱A听S睡D客H太D送D阻D动S把F少C冻F关B封D跑D拖B闹D真V喝E压W看J劝F急L怕C停C跟O嘈F碰T打P见G人N处R让H错I迟D说E改D嬲E慌I问G吵G找H怪K熬D声E担H搞O激I寄H老G赶E取E告G照U磨D給W|错A漏A了J单S住W上R进W我N就C入X气D打V得C的P太A忘A押Y落S交W不J佢A真Q注U买O人D这O算W弃C数T少E录V丢C啊L记Q报U意F整S掉B到H手G夜D混B你I錯A嘞R心F飞U去P说J是I接R登R张F笑C都E他O门C诉G咗H账S给G消B开E咧S老I一I撤C咯R个O盘C会F改D班F它V亲E豫D过G玩H睡E发P输G图F差D喝R穷F凉E遍P点H路E哥F头I吃I回I好H哈K两U为G条K搏U见G定S烟J家G怪G重S街I多J搞T里F走E慢E買T雨F下N看L话I机I赛X事J累H庄Q直J再K动J复N续F们D饭H在S呢N车H婆L水D
刮M|风E
到J|了I家C半E回H没J I的S明V死G头C吗F傻B喊D底J不E吐F燶R未I腿G发T点F再S|再Z吗C都E夜E的S天S候W期V不O家P人C写O是P软G复E单Q别W定U在J才Q话H未B还S钱G次U起J得F先Q收T认R打Q上K问U头G呀O算R去S里Q机W送T确R心I真G要S大G请F一J谢H点K晚P
制R||了U
刷F
刹V|车S
刺E
刻E
前O|天T晚R我W的Q先S老T日V任E|买T打Y张U是V个G我S下S单O开G要Q赢E写N出E后R吗Q条S忘R账G话V认T过Q上H这K
剔W
剧F
剩K|的F多H|的G再R少H用G
剪O|头F了P|发F
力D|气H|了G
劝M||买H
办M| S法G
功J
加I|的D你E班G了S上G喇G油L点U急D倍T L价Q辣H|的K单J注E不O一P点U买R谢G加Q再S
动M||被G
劲G|啊G
劳K| G
势M| R啦F
勇M|士C
勾X
包L| G空U烟G子D的F|波X子E你J买R单S
化B
匙C
医K|院E
十I||了G
千M|万E|漏F写H
午L|好G F|了R
半N|夜A天D R场C仙T就V个J年F|没S月G说Q
华C
单N|退X都C先T撤X啦F你P取S中S子P写G别R位F重U还S怎T没P已U来F啊S身E的J有Q免U作R了N车E昨R谁S输W看G开R哈P喔R L吧Q明R买G等R|了Q要W别S钱U吗R没Q我J掉V么T看F消P天H那W先Q错T买U等P是I算I这I废S的K过I价U吧P接U昨T今E还T谁S有V吃S晚I话P放P回R定Q苦F不L去O成P下O换Q子H
卖K| Q鱼O|钱I佬S没F咗T才U
南C
博E|一G
占S|个T着W
卡J|点C N重U数F|买U发P复T
卦P| T
即F
卷B
卸E
厂M|里F
历M|史W了V
厉I
压O|着V T岁H
厕M|所J|先H
原N|本W|买V
厨E||了I
去J|掉Y了I年T看C的V你H接H行G旅F睇D哪G吃R钓G就H别T忙H拿E打H哦S厕G跳F不I|玩A你G买U别T写S发F啦E再S行G啊B先G人F呀E哈I鱼G澡E下O山G喇C喔G的S游F等T头H家R街I儿G是S去H了L酒I一P今S
参W|考Z与G|的R
又G|来B涨C加D发Y是D堵C打D买H起H被E不R要G怕T停I迟I|价C钱D不S了L中F送B咗G敢R没O我L上Q要Q雨F
叉S| T烧F
及M|么V嘛T就U不V没U|别S吗E
友L| A问U来F劝U别I买J|了Q不S的R来Q问S单J他Q才S买J给P天Q咗T下O笑R份R截V
双M|份W
反R|了W悔P|不S了Q写F
发M|错Z财D的P我D过T给Q出R癫V烧I来R话T重S着T个D工J票C送R俾S一O岔U梦R单E晚D语H型G神P图G现L大F早S福E|的W这V遍Y次U了O先S单G错U玩W当T老S发J子T样S群P对R两U出H理U一O旧V么R什S没R下J经Q人N等P才T见H写K早X我N吧K是I算Q来J结F开F音I好O撤S今D气G咗Q你P几F管R句T
叔I| A昨S买T|了T中U
取N|消Q|了H吧T消S会B的H下T
受M| E
变M|卦Y L
口M|气C水F了S袋P嗨V误U味D饭H|又E
句M| U
另M|外H一Q|个T再G的U
只L|是Z算X要S猫G狗D求F买I|一X面Z这B的S问W前V个R了Q下T半U啦E第S不K试V聊T单F两U就P后S哈C
叫K|人W我K大T你T|买Q你F的G信T家R问T了H别O就H打K一S買S人R
可J|不P能Q|吗R买R别T我G没U这X要Q了L的G就W换T改T等V以S不O
台J|风G F词Y|了H
叶B||了G
号L|啊F开T发D不J了K满I差I记G还U考J来E|要X发U得F试G写T对U成G啦F喇E定U学H下H等U啊G别R打R月H
司G|的U|买X了U都S
叻F
吃H|了G过B饭O啥D J得R撑H肉F土R药G不P席F点F|没F吗G呢E不P有F得J完H面F嘛E
各M|位J写T一R|份V一R
合K|适U同E买K|人X就S合W计V
吉E| F
同M|你Y一W意R时C F行W我K|份X了N买J单S要I讲G中U喔T问T先T啦J话S住S打H入I都R笑U倾V说P玩P给W报I咗N我O就Q录T想I样S不L记S发Q死R头R
名H| B额V|就L
后O|天U再Q面O生G|要X不N发T买P写R的R准S了O来K我Q打S
吐I| H
向M|你D O
吓N||的T
吖G| G
吗P| P这S老O|板S再T了I
否T
吧O|不R老Q别I|哈A要R
听O|听X我S Q见E到I就T一U讲V得H人R着G|先S再T不V说Q嘅T了I好Q话G清G一E老Q算U帮G吗I中E排T点F安S到H真U呢G
吵G|死E I了F|买T了K
吹Q| Z水X的W|不L
呀M| L你X|错T了K
呃U|人W你W下S钱T|你V啦U
告N|诉N|你V我J不R老E写O
呗H| P
员M||我S
呢M|注W K啲F张P个P几E|别W先T未V了K手E日R再U他T上H㗎R没P喇Q老H啦P真S下T是V
周P|叔T的V买U末J|再U的O打U单T
味A| G
呷C
呼A
命K| I|不X的I
咁K|多I先A贵Q样H嘈D夜F写U就D今F傻S即F G热E啦D|喇H先E人G㗎R晚F咩P钱Q系F买T我U得T你U抢E返H呀K车D
咋O| V个U
和M|咗D H|重U时I都T一O份S
咗O| T数G佢Z钱I好G租F喇P啦Q你E卡F先U成D汤E手V|啊G了W不W我I未E先U啦F买U数F别R喔F张R下D真U多H嘢H输T再R好O
咧P| T困D
咨T|询T
咩S| S你T好H|买R
咬G
咯M||不T
咱G
咳D
咸I
品I
哇E
哈M|哈J L再O呢E|哈E钱V你Q不Q
哋M||我R
哎M|呀N|了S错T发T我V啊V打R
哑G
哗E
哥J| F的G别U都T也S买O在H|了Q去E买P别U咗N好I起G
哦M
哪O|个V天P F|就X钱U有H打S发U好O的O定R了O没S
哭E| D了I
哼S
唉M|不T K|错T呀T
唞M|一S|期S
唬U||的T
唱I| W歌F|了E
商Q|量S|了E再R下S
啊M| N|了S
問Y|我U
啥M|意U时G|思V
啦M||好S不S
啰M|嗦D
啱N|啱F不S V打H|了F啱S打H下H
啲M|先X钱Q|买S该I先F钱G
喂M| E我U|不B未E啊Q
善E
喇M||到R
喊M|我K你U|别T饭E
喎W| T
喔M| N
喜F|庆G气F K欢G事G
喝F|酒G了F G一G口G茶L多O|的U了Q水E茶F点G杯F发U就G清E算R
喷C
嗓E|子H|了G哑I
嗦E
嗰Q|张V|不D
嘅R|啊V单W N啦S呀T|不T
嘈A| F喔G
嘎M|嘎E
嘛N| O
嘞M| L
嘢M|加G K|喇H
嘴M|里E G
嘻I
嘿D| E
噉M|讲W B|下R
噚U||嘅Q
噢D
嚟J|做T㗎L|乜S
四M| C
囝B
回K|家A个B Q再W老E去Q一F头O事W下F消H的R你O在F玩G本G复L吧R图G|再Y定V别T下G转E单T了I这R一L啦D好J里I句T吧T饭F行K算P钱F报E呀I家H买O我J打U子P吗H来I
困H| F啊F
国F|足F
图K|给J发I片G看D|我G的G你Q啥W看I乐F来G写R
圆B
圈I| B
土Q|地F|公F
在J|吗A家E H忙E想U来W打R不K吃E还Q别Q跳F我S考S赶T楼G|买Q下T班C的P别S场F过S在H么U再W家I我N定X行Q地K头J还T一G吗H来L不O敢S虑T结V账R信J快H老I单N会G院I空E
地I|方P铁J主G址F里F公F|写S上G
圾M| F
坏H|了D
坐F| E着F等J
坑M| R
块M||钱E
坚M||不V
型F
垫D|着G
城D
堂K
堆M|人S
堵J|在E|了I的W
填Q|的U
墨D
壁M|群V的F|买P头G姐R也E要I
士K| F
壮C
声J|音H L张E|不S
处M|理V|了V
备Q|注E选W忘W用U份U|了K的R是E别R
复P|了V制Q K你U盘T|了T单N
外G|卖G婆F F再G面J|了H来I一F到G你Q大G
多L|少R个B K谢G写R打T是V发U转C钱R余W下R人N客V了L一H说F年E想Q亏G买F注G给G点T咗Q先F久I|一S买S你I要R不J先Q都R转F退G好R写Q打R用H能V注Q减W再N合Q次G点P子H当H问P了O意H适R晒F思E呀P家F着O是J水G等Q手G掉Q少J零V删S照G天C息I么T
夜J| C都G宵E|返G你F吃H不J
够H|位D就S Q钱R|买W写U牌F打F我F算R够I先Q
大K| J姨X雨H佬H家O胆L前T概U吉E师P舅V学G财F字G忙H神X气G点G吗U事D叔Q的K小V|买R一G喇F这U下Q打S呀I都N是W出H帮E看Q啦H还U喔F没P了L财F说O去J家E记J头G投V不L晚K押U过H样P有G
天K|买U天G没J不Q的P P再O补B来E喝E買X了C见B第H别W回D头G吧W理F写O打Q意D去G说G漏Q生J换C最P出G上J忘O顶Q早E约E欠G放J有N降J听F就P结G要J加J已S停Q|了K你J今F饭J下Q的O家F去F吃F热D转I假D一K球B睡F班H雨F天L牌C多F再Q这O空D钱H点K得H几C死I个J心L地D老F买N还F水F忙F打O单P大J谢E写Q啊F样I注T看P啥F什G赔S没J是K金H路D疼F来L生H号Q才T事I服I么G听F茶H回O菜D吗P儿H意J手F试D码F起P吧O押S对I中L赌S账I澳F那K两F张O停U发P呀F鱼H喜H喝E错I做H抵H资B学E些H
太M|阳A A吵D|我K不O写R定S好H错S先V吧S
夫J|要E|了U
失M|败P眠D
头L|一F发A买V像E了K疼F先Q再O给F紧R押U不Q晕I请F说U大D还G|次C买H钱H你I单H回J的S换G来L了K跟F下J俾F写Q转L得G算U数F喔G发R子F打I里G哈N咗P成F少F敢T没Q
夸M|张U你D
夺M|冠G
奇M|迹E
奖M|金H没E的N|了F买W就W我D再S都E写T单V打Q账F说R钱G的Q来P
套M| D
女H|士E婿P|的H玩Y人E买R
奴G
奶K|茶D|钱H
她K|买H们S不R|了V要E不U买R
好J|了H运C像T久B几B热B嘢D多O别U吃D再R消E吗F不R些V在T夸U看F得F呢S大O没R累E耐F曳F笑S冷F兆G喇I的K比W抵D钱E叻G告I听F有K困E吧F玩H梦G奇T点I|再S板B人Q你P胆W我K息D声C错S笑W算H年G给F下Q打I不K落U这P到S未C哈J撤U记H才G别Q刚G等Q要I中I口D还I没Q气D谢E晚H少T都P闹H呀P好N事T头I重S对U样T意I啊O先O张N真Q想S思N嘢G写N死H抢H已R
如N|果U X下F买R不S何S|买U就O写R没O个H打W你D下U了L一K天U的S多S钱R赢O班V
妆G
妇M||了Q我K
妈L| C的G呀D要G说J住R|了Q你Q给S份S退R我K咗N天O
妖V
妹I| A儿D也S|买Q要P
姐I| D说T好F|了S咗N买P的Q打F
姑A| F娘F
姨L| A|买X了R
娃G| D|的U好G不G话H
娘M| H家G|了S我E个G
娶D
婆M|不R的F了A要I回H没Q先R N一T问I来N发P|不T买I再W算W回U撤W这H啊K报S等Q收R多H喔G你P退T说I到H班G啦H吧K道D别P哈H换U打G个L批Q手P消R取R的N
婚G| H了F未G
婶F| B|了Q
婿P||了Q
媳M||了P我K
嫁F
嫂J| A|好E
嫌E|弃F少H|哈G
嫑W
嬲F
子K|好C乱U先W来C换K真B考J收E也V在G多F去F买L挑F教E放G随C|买S我J上H完D多D先S别Q当S你J钱H吗J个N死D这Q业H也G回H吃E家E思R消U等R撤V学P会F就R清G不N单R有P
孔E
字L|慢G K都H写L别F啦J|得D点E别I好H谅C了N丑H写J你K看J
存R|着R档U银U满F|行U点F钱F
孙K|子G|手R机U着U
季J
学J| G了C费H啦I会D要G|了P的T交F你G写V咗S到E
孩M|子K|的R发R手P放I买R上E了K要I着G哭H没G个E去J得G
它I|了H|买F
宇D
守C
安J|心H大T逸E排J|叔S
完J|了I再N年S就V这K我H呢U啦G|定T再P就C个G一E决T写V饭F你P别S这Q诉U吃E发S说S声F睡I上E期R
定M| W了D打V别U中A要G吧S的D呢U不R|再Y不K了K你T先S要Q中D下Q就D算S吗S上G
宜Q|点V|买T
宝G
实M| N|下R不S
审R
客I|气C人J I服E|没X的L别Q消T话S来J
害K
宵K
家L|买U都T写T K玩F说V不K收H别P好E老J人F下Q一E转G|一F没T单Q写R去E的O了O来J事U你I着G都F中S看R下Q要O子L笑U在G饭K再R到K起G晚H买P回R信P好H牌E米D未H玩I票T咗N吧J忘H入T
容M|我Y易H
宿E
寄M|错F
密C|码E
富I| C
寫M|低D
对M|不S吗Z P个B完U别R好R伐V的I门T着D一K劲O过H账P面E就E对K下I|数B起B对P我P下J不P住X用V了I说E好D你I一F晚G再O先R中G吗Q他S的O喔S
寻Q|日P晚K|嘅X买T思S寻T张S单S
导J||撤U批V
寿F
封M|顶Z盘K信E|就S写O不S下T快E前I吧J
将F
小K|钱C刘Q玩E奖D费D了E时I号G意F声D王T的P|了R的R大H一J记F买P不R你U问V天X写P要G这R行F怡F期T多F思F到R发O个P子I按T
少M|了H打U少C合S好U说C下R冰G吃E不H一Q抽F人P|了H等R转G一P没G个R买N说Q要S先S点O钱J号S适T问P打T看P定T
尔E
尘E
就K|这A别U好Q咁E下U算S它D是J取Z天U当Q买O想J来G中H发I写P信D到C撤V要H爱C一D开H问S减U睡G免T截F押Q完E收H|个H这H了L些G你I它I要S点G看T今B样H问T买O多H别T现Q几H说T么I发O在N信F想H心H单K的J会F人H是R下O价H中L张S求S该I算O
尹E
尾M|数W
局B| I
居M|然U|买T了P
屋E|企H E里K|了G食G好D啊H的F
山C| H|了I
岁H|钱H
岔W|了S
岸G
峰C
崽D
工H| B先C作H未F人E啊D啦F头Q|一F就V这R还E不Q再S吧T发I算R下P留T起Q啦D
左M|右U
差K|一K F啲U你G|忘B买T中E没S我J这S打S写R车S赶I想U过G了N撞E手T头T
己M|买H都T记X看U去W的G发U选D留O|买S咗J着T钱D报V你Q下G去R
已O| S下U写U付D别Q|报U记X买S上U单U看D发R下Q我S了N人H盘X好O转J
巴G|适D|得I
币O
市I||了E
帅B
帆E
师M| A|买W话Q收C再R了J算E过H天R说U点S单I中U死U
希I|望H
带H|头Z D了D我E钱H娃J的F|买V下W去H押S看I
帮L|我N手K写C老D衬F同G小G看U佢F邻I细F他I|买E写I的H记F下I帮E报G落G要J不Q打I上I加E姐E定W事D录G了S吗C撤V问P查V再J看Q对T改U也D消U点H删U该G掉S老J住G家S押H行G孩D中T同H王E表D退T妈E取U弟I划R核V谢G多L注H出V换U他K仔D弄G垫F居F整H婆J摊I交S选S错S李G价T朋H佬E人H意T决R你R追J给T号T照D主S搞L爸F排E叔F搬E孙F
常H
幕M| P|了D的R
幫I||買E老G
干H||呢F
平M|安B C了F平C局D|我W
年J|了D好E轻U的R回C没F|好F就V过D单Q它D没D人F多E买R了L
幸R|好T运F|买T
广E|告F播Q
庄M|家Q
庆H| I
床A| F了C
库D
应M|急S酬F|写S买T
底L|了E买U P单D是S要U号G|不Q买U你F账K
店H|里O|不F钱H呢D
庙M|祝X
废O| Z话A
度M| G买R
康D
延Q
建M|议W
开J|心D了P过V啥D门C张B什H会N多I几E玩O车J猪E错U得E马D单I完O|我J一E啊C再R的R笑P看F好D说T么I会H不H号F写O都D定Q什F车I个O喇E真G买S呀F未F是N要E发J叫G张E
弃S|了S
弄M|错Q一D丢D
弊V||哈R
式P| R|这S下S
弗W|要V
弟L|要G L报E写S|了R的V你R我Q来E咗Q
张O|不T姐Q写R的T中R|瞓U了P不U都E咗S写K算S头R
弯G
弹R||了U
强E
归P|老W
当P|我Z真V没Z单T时T了E|没Y发T看W钱F就R傻T到Q吧T是P这R过Q单U定R
录N|过W入H哦U错G哈V不V N啊U
彩M|头C G金E
彭F
影M| E
待S|定V
很F|多R J久H|人T
得K|别U上Q很I不Q真C我H要G钱S下U行R清E少F美T对P闲G事E呢R啦F头F顶D㗎S早E出F中F嘞D太G说G|没V么T买R你H嘛S了R先U上D点F吗P疼D再R好I算S不N子J我O落R呀T就N多F帮S改U中I下J撤W啦I别R哈L婆V的J俾F有K起S
微H|信H|转H了Q
德B
心J| J慌W思U疼R意E跳G买C发T态D|不O下V没V发U了O一I撤U报U的O好L先T到Q错H
必M|须B中I|信W不W的J上E
忍M|住V|了R手U
志G
忘H|记H删T|我G买R过T写P哈E删U来F谢G钱H喔D的P呀G一H
忙H|不E吗D人F的F J死F吧E|忙D的E着F下P上G
快I|写A点B H递G啲D封I了V|了G写I啦C上G要F到F哈D掉U盘H吧I错G
念M|紧U
忽Q|略V
怀I
态J
怂M|了X
怎N|样V|算V写T都Q的R赔T买O还I看R钱F没G
怕M|了U J亏V|别R买H就E先I错S写H等R算R上I
思M|寻R一E不S|不U错T再U了Q晚E吧Q下H买H啊S
怡G|情F
急I| I着S写U慢G|别U录Q等S人F定T
性G| I不I|好G
怪H|我I你E
总J| I数J共G是F算D之T|你I多E中F了J
恁G
恋A
恢I|复J
恩E
恭K
息H|一U|期U
恶W|作T|剧S
悔O|了Z|了P
您J|了F好F
悬Y
情J|况T N|了Q买I
惊I| E
惜M|了E|了X
惠M||买S
惦M|记F
惨H|了L
惯A
想M|想Y W到B一Q法V多X你D好P玩S家C出I撤U改V起L得T哈W这V我G中F退R不R赢F要O买L动F换R写R|这S少V又S没I钱Q下R上H点K说U再P怕T别S气E你P美T单Q个O等T过G就H它G啦R才E先O
愉G|快G
意M|见Y就S好I了I思O向U买R|不V再V算T错U晚E买O单R别U又N先Q天H我R
感H|冒A谢K|了I不P
愧B
愿K| E|买T
慌J|写W|哈S
慕K| S
慢H|慢H写D来H N着W|写H来F急G
慧G
慰E| E
慳W|返U|啲U
憨M|包W
懂G| Q的F我F|么U的G不S
懒M| F猪D
戆T|居T
戏M|飞E|的Y了G
成N|新D别X港G晚E清H高J现H微K日O大J坐G吗T电J了N不P|字F班E币D啦F了N子E多G的Q金G话EgF停H到I不Q写Q铁J我K淡G信K回G呀K赖E
我L| I也D问S重R这F不P先G的H才T了D来C刚B上U都F就P最T是E前S一J没O同O要K别U买K呀C睇O打J在I写K家J呢E落I至W收S退T妈J帮J挑V吃J又H选T儿P核T考U钱Q女P头L第H信H消U确J中I追C昨O肯W哥P去J算O怕Q电P未T哈C嘅T封U换R依S好G怂V啱E改P压S账F们J若P交Q搏U保T自I知D顾G顶T心H做D查T定T盯D用E早T得S邻S划W啦H抄E喊T妹N喇G回O垫G拿P小G放Q出H把O找O安I使S瞎U睡F留P减V加J倒G迟T估V差S抢C撤N推T|不P改X跟S发P问R没P了O婿W先P的N我N期R对R别P都R要K算Q下N这P喇P重V天O昨T哦R老P到Q死V掉T思S单K大G点H面I过O时S落J出P已U中J来O赚V行J好K差D核S睡H年Y悔T豫X慢F才R转J退U嘞U啦N决T超S走S去P啱G客D住N些H婆O楼D红G帮I你L虑T骂S同P个L话N车N经S然U头P啲U班J量R账K钱N运F胆V再O每R笑N能L居T想N己L为T醒Q朋Q前S叫G也O查Q见D乱R奶F群F式U紧U登T犹T队E砸T后Q生G次K仔T主P單X咯Q商T猫H假T关V加I信L梦H晚Q忙G是N门G迁V进E么P说L注J一N种G取T呢Q啥S第R动Q跑E份K漏F整I各S瞧S讲J水J弃W推S孩J亏V咩R心L传U送F在N有O让K公N菜I买N两Q间T医G满F吧P咧Q张L干R烟H像K庄T哈N敢P笔S以I只I练U如S谂S碰W托I本P签T全Q条R轻R咗L梭U吖J赶P责FsU令V胖H消P财J绍G结R吃N子L跳H摊I无R反H陪G票J养K拉T封F
戒L|了U酒C烟C指F赌S|掉D
或Y
戚M|们W|了Q我U的S
截M|止G图P啦E个G的V U|未B了S的R里W我J别U
戴I
户M|了G|了Q
房E|东U子H E租I|买Q的G单U换G
所I| D谓F|了T
扇C
手N|机L滑R误W头P写D买F套E术H睇S啦S不S喇V快R欠U|乱W字E换D慢E的O去S出S用G一K号G是I按N紧P住E要K买J旺I单L发O份J误U错Q话F在U充D哈R全G别P子R
才R|写S下U买S算W不T要U冲W有N没G想F押U睡G一V|买U空B发E呢V那V来F数V先R这H的J重G要S完B开G电E个L吧S写R我P饭E
扎E
打N|了W麻D听Y牌I包A雷F完P算P扰G哦V住W死V车D咗V我E字K架E哈W球E电J卡E嘅U平D啊V针D O喇T得H钱G烊E叉T出S工F|慢E买Q就S话G的Q将E到D真S啊T子E去J写P没R算T重W这Q比U再V了O哈F结V要U车E跟Q是H来K他R死G字P你K份S未F在F我O贵G住R雀F样U苗G说S勾C清E炉E当S喇H
扔M|钱W
托O|我H梦G|的H
扣L| I了D掉G|买T没T
扫B|码I
扭C
扯V|淡X了R
扰G|你D
扶G
批Q| T
找I|别Y了E不F续C你N我J啦D|钱D写W人T了H的R到G俾G买H
抄P|来V给T错U的Q漏V|我V的Q你U下F
把L|我H它Y钱R H那U握Q车D|再X不W个W写F了J吧U说T去N给G收T下T那T拿F单Q送F
抓M|紧C
投M|了Z D
抖M|音V E|的R
折M||了H
抠H
抢J|钱C錢D到F手S着O|咩B买Q啊I了Q
报N|单A过W了R一C价W到D纸O个J不P|价V买T要T过U单H个J上T再R班F你R报T
抬T
抱J||晚G
抵J|不T赞G锡E买R|抵T
抹T|了U掉V
押O|了Z K金E咗V|不U我T注G亏T
抽Q|烟F筋E了T出T空F|了R
担D|心D|钱E
拆K||了I
拉M|倒W|吧R
拍M|谢B照I|我F了D
拎G|咗D
拒Q
拖K
招B
拜I|的V号G年I|呀H了H拜F来T
拟X
拢M| V
拦T|住V
择X
拳G
拼M|一F
拿P|去X掉T个F E给E出S主R回F|准W意U打V了J别Q不R的O去P买O来Q先S机S漂U乱R
持C
挂M|起V账D了E|上C
指M| E|了H
按O|错Z的V到T|写D的Q不V算U买G
挑R|的A X一S|个V
挣E|点F
挤H|人I
挪V
挺D
捂R|着T
捞D
捡O||了E
换N|一Y T了H掉X车C咗D灯G新K我E几S过T|了D个T啦G字H等O好G子D手D新L币D下R班F多J清F钱G别S气E写R机K电F再S金H车G不I话E号Q铁J像F信F换RgF高J淡H微I作E在U没G头J零H现K呀H夜I运E大K动J还E
捧D|场G
据N
捱F|夜G
掂K|量U
掉Q| T这V吧U一T的S|个U了J单N吧S
排M|骨G T|呢D到G
探W
接L|着A R写D孩G单G了T哦S他T娃J一F这R|子E了T学E话F来G孩D路B
推R|介W|的E买V不T吗V
提K|交Y了F前I|天H
插D
握Q
揭X
揸F||先D
揿X
搁R|着U
搏M|一B下A个F Q|搏F
搞M|一B漏C快F R了V定E掂D点E|了T我E不R点H
搬M||了B
搭M|车B地E|铁F
搵X|你E|茶H饮H
摆M|酒C|了D
摊I|了D Q
摔E|了I
撑F|了I
撕W|掉T了U
撞H
撤T| V回X单U一P下U掉Q吧U的U不I|吧Y来T不F别T回P下U看S当T报G写I
播M| E说U|的T了H买R我J笑T
撳X|钱E错W亲W嘅U|你E俾E啦P
撸F|串F
操O
擦M|掉U
攒R|着W
攞M|粮A返W|嚟U
支M|持F|宝E下G
攰A|亲G
收M|到D回Z手Y这Y Q一C钱B藏V摊E款D工E着E就V好C了S档D单J漏F下D咗G不N得U你T吗J据C我S啦T|没F再V未D了P写R吗F种V复E别T到H话P吧F就R单K钱I回O算O点I家K成S好D才S去P发G是F有G退Q认Q
改P| U一Z改X好V成S了I日I下W主R小T不G名G到O吗S少S|下X了G等V再R去D点W别S发S这I吧Q意U玩V是F还G先T叫E吗S号U写K新Q一O车E改N注R
放K|心A假A着V学F弃U工D一W到X这S屁S你J|我T你G了J别T写H先R抽D不H心G上F买R这T屉D假E
效T| Z了S
敏C
救I
教N|练C教W程V学V一S新T|下V的P单W人T
敢O| T下W买Q收V写T看C食F落R|么S敢H收U
散M|了U|不U
数M|字S一F先U喇G了S我E俾D哦S对S|下G不O算D你E再S要W等S数F一J定S过G单S清E先U
整O|了X点C一E两C起E咯T错P|了R不Q没U整T你Q别V
文L
斌D
斗D|地G|主G
料M| N
斟V|酌U
斤I| F
断M|了F
新J|的K H单J澳P|这R啦G啊G买R写S发R
方M|说T|打E先P买S
旅F|行G游J|了J
无N|爱Z视Z S效P聊H误C钱T|买S
日K|先Y再S不H嘅T子O张S本D去I一E落T写W输E都F好G吧U出F快J买R|你D买S不T写W到J钱F先G这U注P张S过G嘅S聊U单V啦Q打R乐G别I未I停H呀K一E夜H定T错V多E日G倾R人I
旧Q|单T的Q H写G|换G成H别R
早K|点A餐D起G L就Q唞C再S下S安I知Q啊F|了R单S就S好S定S过P写O早F中C说T发J想D别Q这P一T道Q心G来F哈G睡I那S钱F休H
时J|间I打E再V我U机V|了R要U我S买S有E漏I就O动W再T没I吧Q多E时I
旺C| E我F
明N|晚Z天Q白G儿U书S|再S的R买R写R才S见H给I雨F发Q转E要R钱F定U是H吃F起J那T打S没I结F补D吧Q我Q来H今S聊D单U班K家H
易H
星H
春A
昨O|日U天N儿S晚N|的R单T这V买Q就U了J没I天J张V钱E喝E我J下Q去G今G还C写P打R什E梦F漏T是Q那N抵E号R一H又H雨F给P谢D大F死G球F忘P输H几H到J啥D睡F中L回H押S点J看K转I样K真G开L咗F气H听E个N报T掉E嘅R别O再G赶E赔P多L比G算K在Q饭F对I停F欠G班F心F扣G差H发O空G手F做G分G有K
是M|这R上U不P下U别U算R单T要F发S问E那F有H P给Q赢U还U老K真O今P啥U刚U重F报R前T开G它I太U客I聊U测H买N的D同R留P打J天G|写Q天Q期U买O发J看S再O单N还W个P别Q吧P真C了O头O给R思R多S昨U人H重U撤T那Q奖O法U婆G第J才Q玩J要O定I等S己E笑F可G车P大R张Q次J啦T它F忙F住F说J靠F啊E算Q着S下P稿T明Q赶T吗O录S改T没K漏T
晒M|啦F|单U
晕H| H
晚L|帮C安B我X上K赢I又C别Q了Q不N做G啲T有F I吃F一I点O嘅V他G忘S还H睡H买K投T没P张R|的Q买Q再S这T球D要P到E点J咗F过T我K中H就P见F输E马E啥D一I梦G钱K电G着H门H大H写O单Q比H找E气I人O扰F子D张Q住Q定P波D起H个L对E先H玩S账F打N踢G明S什J还J去E是R接C啊J意F喇Q押R呢H平H请G奖J饭I都O早H不J谢G他I财G停G猪E抵I鸡E板F赔Q号K少H落Q
晨C
普H|通C
景C
晴M||买R
暂Q|不R停O|不S下U了E漏I记T入R
暖E
暴J|富N
曳F
更M|正T
曼E
曾I
替M|我P人U他E|了R的K爸E买H打I出W
最M|后H少Z低Z多X高X近K好C|买V了I下S少T一K打R钱R来Q点F发R单B再G人F你F咋G
會M|计E
月K|号A了E再T|的T给F清F你G不S得G没D号G个G
有K|空F没S误X钱O错S你D病V得F变Y来F人O咩U时F名U錢X位S食F事I写R劳E点N鬼V出T数C咁T记P收I吗H|买S这S写Q号Y吗Q先S错V有N用W佬S么U题V无O住G看I要P我J哈J饭F的L再P样T泊H该G老E意Q乱G会W感E手E吃E个P㗎S福E思R一J车D啊R怕T跟T晒J茶F单I任R注I也T喊U押R啦Q雨C哦S找F问O得K完T喔P
朋M||问V写E让J劝S的I家E嘅T来K了I
服A| H务I
望M
期N|的R差E没H都Q中K免T停T P期K歇U数T别R|的R期E单S没E你R了J开I人R这G抵H别T过R中K算P我J呀T都R一P下P嘅R几I天T对U号O玩R多I额F么I事Q啥E
木D
未P|啊A决T H停D定V谂T瞓H确T呢E|掂U啊O定U好U
末M|再T|车C
本M|来Z期E上T|没W有W的R我R来H买Q写I住T个T不P
术G
机L|换G场C乱U号D图U了O票F|的R别R用G啦E发P乱T好K你I卡H先J
杂M|志V
权P| U
李M|写V|了Q是T的N要F买N不R我R吧T
材M|料E
村M||买R
束G| E
杠C
条M|是U条W别S发F就R鱼H重R|了Q错T的U息D个R掉R要R
来K|了H再X一I不Q着T没E无E打S你H问T坐E忍S玩I买G喝I我F找G看K晚J|单G不Q别S嘛W没U了Q份W要V来H及P看T定S得K就R先R个I的O注F撤V到K吧G钱N里I写L再R人G门F收S哈L今T啦H他S理T家L下K这N么O我N给Q啥S孩R多G好H起T吃I组H气G
杯H
松F
板M| L的U写H不I帮L别O在I免V落I好K|一G买Q了O我J的O吗R得T先R你G气A哈P天H不L啦Q啊R结T别S好O未I该I及S呀R帮P个J喇O给I赶S住H路I打N要O玩R
极B
析W
果O| O还V没O买T|买S写Q一H这V天R
架K|了G H
某J|囝E|无H喔F
柜M||了E
查M|收A查X过G|再T机Q写P
树F
校F
样N|报W算V发V买L板U式S就C行T写N|吗U不V多Y对T单X得R没S中V看U来U以T钱F别T是S你S就N重S可S着T再R楚U吧T
核Q|实U S|再W了F没E的T
根G
格M|式T张S|不T下S
桌K| C
档M| W先E
梅D
梦M|见G到G想C啦U话R的G|的G发C到G号E在D你R梦E醒F有F个E来F了O我L
梭K
梯H
检I||过F一S
棋F||了F
棒D| D
椅G|坐F
椒G
楚K|了C|写E
楼H|下L上H|陈T太Y在J来F要I打R到E
概V
榴G|莲G
模S|板V拟U
欠J|你A我H的J着L就U|买T你D一E转I到K
次M|先T买Q你E就V P吧Q都D打Q来I剩G我T这T次V再J啦T赢G中K|了I单U不D你H我E这J写T点G错I看R发F谢F赔V起G完D次J先F下Q抵H子H里F饭H真F中K扣J对H转L
欢F| F
款M| I再W|写U发C再P
歇S|一O菜W T|期S
歉M| K|晚F
正O|确S月H买V|的T号I来S发V
此T
步O
武E
歹M||啦F
死K| K人E了I喇X不R都V佬D我P|不O打U写T日F都P成D错S买P又H上S
残U
毋U|着U买T敢U免N通P|写U啊U下S
母M|汤S娘G|错D漏A注S入W
每M|人Y次G个J|一P注T人R都K
比O|方W分C我D如W赛H|了E样U说W你T咗F
毕E
毛M|病F
民H
气I| I死S了E旺G人K啦E预D|买Q不N了K死I么E也G样D报D错F
水H|果A鱼X L紧W报T啦I逆H|买S信W少W你R啊O家J电H
求L|中A|钱D中D就E消T运G
汇G
汉G
汗G| J
汤M| H|错D注T
沒R| F有F
沙D|发D
没N|定Y说Z钱T事A赶W人G跟X须Z错D选X买Q想R空C给U别D吃J确Y写Q下S啥A份Y带G见I其E了K谈X睡H要U心U同W到R用B打Q讲U出F多C关G付W落Q真Y让T底U上V忘C答U录U良A批S天G几C雨D来P完F回Q核T收P赢H停D赔W转R少F结P算P迟C喇C热G粮U凑P意F商V毛G叫T晒U水F喝E风D退F玩J本V把R得O劲R中K清S成S网G洗F封L变K|过D买P下S上S完U别R好Q的G是C饭F来H没G写P吃A错G谢C清P都C定S死D做D意Q看H该D不N账T等T我O天H见F雨E理D再P说F心Q进X算Q记P成R你H事R题G急W也E钱Q懂S及U出Q快G这O撤S转H么J呀O少F今I楚U吧I握U人I掉I胆V工F找E重S紧F消I喇O同S嘛S呢Q门D号K梯E路P大E次G痒B他H年G放K那Q赶E堵R婆N病G量H爱G靠F张O去N思Q冲W到O头Q喝G烦F顶D运G要N刚H还G功Q咯R费L多K新I系H菜D啦L入T留S乱S在P确R命D认K有G登T
河D
油F|了C K价F
治D
沾M||气E
法P||了W
泡L|面F E
波M| T
泥F
注M|意B J啊S哈R不G回R|再T吧S是D身J哈T出S天T了P
洁A
洗J|碗C了D
活E|了H干G
流M|量C D|发D
浇A
测Q|试N|不S
浩D
海F| E
涂Q|掉S|了Q
消P| U吧V给R息O掉U|我Q会E
涨D|了K|了B
淋C
深M|一T
混M|个G
清M|醒Q楚L掉V了I淡H明F|我Q别G下S哦F买T再N不S哈F
温D| E
港K| T币F队C|了S
游G| I|了H
湖G|人D
湿G|了H
溜F|的G
滑Q|了U
满M|了V月H满C
滴G|滴D
漂M|亮D
漏I|单A咗C掉D K我G啊D呀D买U啦E喔G|单R一T等Q的O呀H这K啊H
演N|示V
潘E
澡F|了F G
澳P|门R|号J我D中D吗T
激G|死H气E动J
火E| H车C锅K
灯H| C泡G
炉C
炒F|股I|了G
炖C
点M| K睡C头S忘A的Q好W睇V错R给K下R小E一E发G乱F写P点F落U啊E吧T办U来H别G了O我Q再O赶I算R哈E怕T球E儿E半E吗H对G困F|再Y了P不J得G钱G好O买Q呢R等S发Q菜D下L错E才Q一H没O封F这Q呀T款D住T气F起H事F玩I止E着K打I车N吧G奖G定U啦Q算Q上I来P单I老H去R
烊E
烟A| D了F钱E|了I
烤D
烦J|别T帮I你J H再F记F写G了I|掉U
烧H|了D钱V|了C
烫E
热G|水E死D啊F得J火G不F|了L热G
然J|后B
煤F
照G|旧E写A K这T常D给F片H发G|写H个R下F我H一U行E了S
煮A|饭G了G咗F
煲C
熟G
熬E|夜L
燕C
燶R
爆K
爬G|山F
爱M|这F|不U
爷M| C了G爷J
爸K| E的E买J爸G|要T我O不R好H的K
爽C|快F
片M| G了F
版W
牌I|去E号F|咗F钱G
牙F| E|了E
牛D
牢G
物K
牯U
特J|别A|开F
犯M|了I
犹P|豫O|的V了F
狂X|追U
狗F| F
狠C
独M|胆V
猜L|的D着U|买V
猪I|先U E肉I了G|买U
猫M|踩Z C没E不J|到Q
猴C
玄M||图U
率P| X|买U了U
王M|要F I|了Q咗T我T
玩P|玩C笑R了S O手G一E牌C啦V的O住Q下R哈U喇T而C这H呢O咯U啊S嘛T嘅S|咋U真F啦S没W这U上B个H单N㗎U话X一D把H输P下K认E买J
现K|金D|赶V还S要T你I
珍C
班I|了G车C呢D给G K人R啦H没F|买R报F好Q我O上E钱H定U
球G|了R赛I赢E|买U
理O||我H
琢M||磨Q
琴L|晚P|嘅T张T啲S
瓜J| G子F
瓶G
甘F
甜A
生E|日A C意D了H咗D效V|啊E乐H啦F无F别U买Q就P
用O|写Y的T等B回D管T找G退D改E钱V问F不U急E记T你T谢E|我G写H你G钱E不S老C量D婆E过F号G电H班F
田E
由E|你T
甲F
申M|请U
电G|话J费H影C了L梯I动F先G|再W写Q里Q打E电G说P买S接D了J车K啊L用E
男F
留Q|到V返Y给U W个Q|交V钱R个U不P的V年R看U过T别S给G租T了G写S吧T先R菜T再Q
略X| T
番P
疑N
疫F|苗F
疯M|子U|买T吧S吗U才P
疼I| F
病P|吧S|买T
痒M|了F
痛I| J
痴W|线V
瘦G|了B
瘾K
癫T| R
登M|的Y嘅W X机F|过U不S我Q一H
發S|錯U
白M|瞎U了F|钱S一E
的M|话T钱G N旧T都A单O不P这T别R吧R啦R一I还S菜E我I天D换F才W心F就K买C庄V要F例S当H时I抵G日F命F账I写F下F叫V为Q重S截U去T聊V今J红F鱼G手F发H你O烟G对F跑T转G新F|别T条Z看T你O这I到I再Q着I等T吗O我O不O转H要P发P收I扣E天H的L抵D赔W张Q买K板G当T单O误X清I谢F今J对P是N个N用H才R气J知X撤T晚J掉I报S次G吃J很C金J子P西X录U写L道S新G能H沒C准J又Q出P运G给J吧Q多L回I会I完G听I账P进F就P作Q核S没O玩J候J大H明J死Q学U现R兑S友G期J容W呢H
皇M|马E
皮H
盐D
监E
盒M|饭F
盖F
盗U|了T
盘M|就U再T前I|写O
盯G
直K|没C接H买R觉D在E播J|写F停H了I下E
相J|信E亲I
盼C
省T|点T了V下S返V|吧T的A钱Q给U
看M|看W到I得B住A了E再T你S着O哈V准B行S电F不N见I过I O错Q完O情R下H心V懂T开G结F直H热T对R别N戏R要R淡F写Q买R的P命F|对W写I了I么U再P情Z气X机A的Q下I人P说O看G先T发N重W奖F吗H你J不P买O楚K啊E号S得T别O况R懂P吧J顺G条T头G没K声D播G喜F行O啦G撤T什R睡I思S要O视G定O闹T而R中O影F能S这N只H过D息G起H
真J|好C香F Q敢W假X心S的J要F贵E该U买I歹F多G|不E我S钱Q线R癫S用H落P漏H错E嘞S住S会R假H势G
眯M||会C
眼I|了P睛H|错Y字F
着M|玩R别W写S凉B不U先W呢F了G给Y录T买N点K就G发H等Q明S|写N买I我N点K了P别O好G给G来G奖I发K等R信S收V吗R
睇M|不V嚟W戏D波B医D|先W不W明U个G生E呢V喇J得R
睛H|不I
睡F| B了D觉F不F好G醒R会I|着E没H吗E才F的U单F买F发L
瞅S|瞅X
瞎P|写X按V发W买C扯S说R钱T|的R
瞓A|觉E E|未D
瞧W| U瞧S
知M|真T|写U假V我G发U对S好F少R要T
矩K| H
短H
石E
码M| I|了J成G要U
砍M|掉T
研M|究S|了D
砖E
破I
砸M|了U
硬F
确M|定G认P|写S再W吗X一R了F下O我T
碎E|了E
碗F| K
碰P|了R
磕C
磨M| U
示X|范Y Q
礼I|拜R|的W
社F
祈M|祷F
祖F
祝G|你G|大H
神M| B经S棍U婆P|病S信R不S说U
票J||成G
祷E
福A|了D
秋G
种N|写S的T|吗W法I算R
租H
秤F
秦G
积B
稍L|等F
稳F|了B不U住E吗V|点D
稻C
稿N| R
穷M|到Z|燶S响S
空M|调A着W气V|写D上G死F别W
穿F
窗M|口V
站F|了C
童E
笋D
笑L|我D醒C了C的P|了G别R我K买G
笔L| R误V
第K|一L日Q|次B下D单E再V行U你D了T个P回G不T买I别T在G要U算S喇S
等O|我V下F他Y等U开D R你D着C老R了E门D车E通T中F回T出Q不F有T一I到H哪S她U好E最U工S红L得E公G|再S改U呢B你I确T完R定R奖F转F还H饭E讲V重X接E去G儿Q买Q期S问U补U新U话S车C回Q准V决S点S好R请H给J账T粮R信Q出R息U结F认P金U开J楚V说Q知P板X家S电P一L吃J交G才R齐W选T要I呀I批U付G时Q商Q直G清Q娘U们U门D灯E同S覆W头Q号Q人L谢F没Q机I面J数H意O心H半I月T友P放H钟I梯F这N着F凉G
筋G| G
答T|复X应Q
签F|字W|不V
算O|了X R啦Z多E账F球Y这T我P买P今U上D你E喇V错I数R算P鸟W逑U咗R少F|没T要R你E一D我I下H了J别S上H再P啦T账G来G有F次S吗V就S得F多I人O先R少K住U看N讲T期S老I今L哈R钱L叫S说K这K
管J| V这T钱F它S|这F
箭F
箱F||了G
篱O|他S
米H||了F不G
类X|似U
粉I|钱H
粘U|贴T|了T
粥E
粮M|食F出S先V买R|钱H落S买V
精I|神F
糊J|了I|的U不V发U
糖A
糟O|糕U|了T
系O|别T癫T咁I有P试R|下U落U多D玩T先I咁S钱O线R单S个R了R意R不G漏J
素E
紧M|张F写D|着U给E来D钱F
累C|死F着E
繁H|体H|字I
纠S|结Q
红G|包H色G的F|发F
级G
纪F
纯V|属U
纳G
纸M||不V
线I| I了H咁F
练P|手W D习W练U|的R
组M| K
细I|点G H路S|的P乱U生H我R
终J|于F|了H
绍M|嘅W来E|的F
经M|理A写U买S病T报S转I发R有U|买U别Q你T写P好P一P
结K|婚F了I果P清J I账F束H的V|吗R单T不U说W这R
给L| D的A别W我L了J过V个N写T买U你L钱J准T|的Q你V看Q带D不S买H对T打F底C要F准T写N别H留G他R单O考R那T话S玩W入S参T这P钱J意T己N定S吗T呀T人P讲T姐F信O自S老P见S叔G零E出S掉S价U登U娘E瞧R板J分V婆I到P着I边S哦O想I么T张N爸G是R大F开C几S走S钟V让S菜H假F
绝M||别V打V
统M|计X
继I|续H|买I
续M| A买J
绿C
缓U|缓T V一S|缓Q
编M|的W
缘E
缩X
缺M||来E个V
网L|不H G吧G了F|说T慢C到Q不F卡V话Q好I
罚M||没R
罢Z|了Y T
罩C
羊E|牯V
羡K|慕K
群M|友U主Q了Q人R|的V买R你G都P信V哈E有U啦F下S我I着T加G笑T别Q讲T咗S已F追T
翠C
翻M|身C出Q倍T|来Q单S旧R翻I
老K|家C板L人D友C样B衬X公O李R是J单X朋E规G冷D了E热F妹G同R哥G天E号E E|先T不P撤W别Q咗R没Q了N写P个I吗Q收O家E多F好I加E发N我K改T才S报R期S打P班D他U老D见G选F睡G矩F倾W客D该H在J吃H喝G还O理I那S儿J输K头O肯U死R照E回N几R前P生J到L出F今I给Q忙F消T机H街F免V学O梦F边K中S完P牌I昨P跟R每T嘅H玩Q笑Q眼F信Q三E刚Q同J返R号I然S工G及S落L找J样G年E酒H气P夜G傅N开Q注I认E考R痴S划R翻W叫Q面I退P记K热I虑R误S可I戒D跑H
考M|虑Q上D试G得D|下Q了I没E的T得F虑R学I
而M|已U家L|单G收F没W不I
耍M|笑W哈E了V|的W
耐B|没F|见G
耳E
聊I|了B H|不P的U
职D| G
聚A|会F聚D F
肉L||一J起D
肖S|也V|好D
肚C|子G
股I||咗E
肥H|仔X|了R买T
肯M|定I买W收V V
肿C
胃B
胆M| W
背F
胎A
胖H|了D|不F
胜C|喇H
胡M|子D|的U
能M|买Z下V赊W接U改U撤V欠V会R退W收O写O看J要P少H快D|能V少X就O不R样U改U先V换U单X个F等R多T买N一G折T算S再V要X了K写N
脑M|子T|的T好D
脚A| G
脱M|了U
脸K| F
脾D|气E
腐G
腰B| E|了F
腻G
腿J||了E
自M|动W|发T看S都T你Q写S咗J去U的L报R出S选C不Q留R来V记N着P
臭G
至V|多W少P买U信U落S|买U是O来T打R
舅M|哥U也S|也T
舍P
舒F
舞D| H
航G|班F
船C
良M|心N
艳F
节I| G|写R
芝E
花I|钱N眼R J|了Q错U不J
芳E
苏F
苗F
若Y|是U|了R就S
苦E|了C啦E
英C
苹H|果H|一I
茶G| E叶E店L|好F了J
草Q|稿W
荐P| Z买R
荣D
药I| H
荷S|包S
莉D
莲D
菜G|钱E心E J|的V来G不J上G好I吃F给J到G多H
菩I|萨I
萨H
落O|咗S飞W下A个B了X雨C漏E注P海V啊V错E住N几F街E到R哈U班F多H不Q|注E我J落S到I嘅R啲C好Q买O呀K先Q吖J雨K住P喇O过H张Q
蒙D
薛F
藏N
虎A
虑P| W的T考R下P|了D下T虑R
虚R
虾G
蚊N|一F子F|条E
蛇B
蛋H|糕E
蛮B
螺D
血H| G|了H
行M|不S吗W就T街F情P撳E山H|喇D了L钱H没G的J买R吧P你N
街D| E哈H|打T
衣C|服D
补K| I发U上J|了E单J
表L||的V买P要I
衬M|下F
衰F|人E
袋U
被I|扣G子D盗V老P骂F|别U骂G收S劝T惨H
装G|修G
裙E
裤L|子F|了E
西I|瓜E
要K|了X是V改U的F不P换S一T开A漏A打F中C写I O买K再F等W加R超T发I忘F录T封E撤X去J系X退U玩E紧I喇V啦U么T得J命G笑E来G想U出J点G取U搬E早G呢U住T喝G我O钱H吗U跟F动T|了G不S下U等W错A买R打V来U多T一R看V要J行F改T过Q奖Q算O我J这N报C今Q还P意U就P定V停V退U去O个O几O话Q你N押U换Q得O喝G回L晚S中L漏D价U别I份O加O才Q吗N吃E么P进S晴T号U手O他P机G
覆M|你R我I|先W信G
见H|怪F我D啊E面G没F|了I给F一F不S上F
观X|音B望S
规M|则T矩I
视N||了C的S买R
觉M| A得V先E了G不V|不Q对S吗R写Q行R
解M|一T|下X
触T
言L| S
記I
話M||中U買U
說W
諗U
講U
譬T|如T
计L| J下T合V划I|先T这V
认K| T了F一T真G识F怂U就T再Q|再W下L
讨I|个C论U|就F
让M|我J X你T孩P老P|的G下S问V先T看V想U你Q中H次G多F打U了K好E给I算T爸S机G
议R||消I
记M|得G过Z了U下C录P低C一I着G O买U哈T清F写G哦Q别S牢E错I完G|没S了P上F别R买W写I单I有X过U的Q等V我J字G数S吗R啊L先R去S这Q用U号P下H那V里V一Q回I是P帮K漏E名G登I
讲Q|买Z下V R笑Q玩T真S信D的P嘅Q话E不S这O啦U讲T耍T要R|买X啦U的U㗎R啫W不T咋S嘅S用G笑O喔U我O个R咯T哈S玩R呀R相S
许P|买U|愿H
论Q|文A
诉M|你V我K|不Q
诊F
试M|下X发X机Y试J没F打V算W过E|别W了E气C机V发W下Q你T买G的S运H输T期E过H看G就G
诚F
话P|要V实X买V算C就S想V里T会T来T写S费E再S你U|开W买Q过U了L咗U说J晚T信S再R别T接G多G算S跟S数F讲R点S听H不J
询U
该J|晒E G别T帮F不R落D买Q下W我H发T|了G我I不T下U注G中R
语M|音K|错R这V
误R|触W Q发S会S|别S
说N|话C Q必Z说X我F的R了G你D吧V着W一G她T声D他P今P谢E会U不O过U别R呢T要P没I买L换T笑P而Q起T|再V要Q样V买O消Y谢C别S好P写I等V行T说H呢U已S不O的O得I而S都E就J取V信O玩Q吧K一P退T少S上F昨J么O清C书R才R价H耍T家G听R吉D记N出O了L
请L|你F客G别U E教R问O写D帮I|饭D吃E对H个G家C食I消T下P么U
读C
课I||了B例S
谁M|的Y买Y傻T写V发Q要V敢V不E信T那S|的T傻X不D这U先W单V谁I要V买P
谂T|住C下V谂V清V落S多T|呀S楚V不R
调O| K整T一T|下P一T
谈P| V
谓E
谢I|了C L你D啦E侬F过H龙W|哈E侬F啊G不T上H啦G次E谢G
谱O
豆H||了U的T
象M| C
豫O|的U了F N
買Q| R了S咗O呢W|不T中T了Q咗Q
費O|事R F|買T
贞E
财D| E了T神D运F|就X定S天P你E
败M| U
账H| K没E用U了J再U就T哈G号H结E吧D对H|算C我I这U不R买R的T晚E扣F发J单R才T清G到F注F错F天F是S
货D| O|了F
贪J
贴M|错V士U|的S旧R了G
贵M|过G到G|金F要S了U抢G
贷I
费N|事V又F就H|买U贵B交F的D
贺E
贼C
资P|料R金T还H先S|不V你D再T下T发I吧S起R算R
赊I|就S
赌R|了W球E T|输D起T买T
赔O|多R率P了P惨E|少V多V单X写G再T的T我O不O
赖M| E账G
赚E|点F不E个H|钱F就E
赛K|马C|了G
赞F| E
赢H| B的C了P钱F过H一E点G|再T才X抵I就Q扣F啦D次F少U哈F留B的I你G家G来E饭F着D
走K|不A起A K算U一F青D开E错Q|了I步F
赶L|不V紧F到U E着R|得W上R吗W嘛V单R没Q一W么T发G堵U的F机Q手V车K再V路S点T写G电W盘F这Q快H太W在W截U时X就U
起K|打D算B了V买I价H结E这P飞F都F那U耍T|么X多P不S吧S买I这U单G发R没G牌I
趁M||买E发E
超M|过T额V市C限W时S了T支W|来U写V就S下S
越H||越J不T了Q
跌B
跑J| C步C|了P天F腿F去G这P
跟N|你J R了T啦V住D他T着Q朋Q这W|说J跟W对T起I了K份U不L走D友R买I没V讲H样J报S聊H好K气S上P核T重P期G帮J发N老P
路J|过H回F|了J好F不H你E写U
跳M|过Y舞G I
踢M|成D和D平G|了G
踩T|点D到R
蹭C
身H|体G L|好H
躲D
躺G|着F
車I
车H|被E呢F换F发U好H搭F|好D回J走F成F字C的R别R号H再V就T买T还E
转L| A你E头E了H账F发Y不R错S咗H过H来T的O|的S再V别U不Q上G收F人V才U天T我K算S钱K俾E他T点E字U数D哈G呀D喇G注E老U发D下H转E一K写O等V备F
轮P||了C我G
软M| E
轻K|时X F
辈C
辉D
输K|了G咗A赢D光U不U得G晒P N就F给G怕R|算B啦F喊H玩G当A就F单U哈F呀D发W老D要F今T明E裤E没G得J认C也H
辛J|苦K|啦G了L
辞M|职E
辣C| D
边M|个S写R一F I度K|写U时I钱V多T位B咁Q㗎S敢O泊G先V要U不K一E这T好O起L的H雨F食H会T玩G
达M|先S啦C|买U
迁I|了L
过O|了R来F咗F数A的O点Z去I过Y一R O时U啊U年K几P节G金H买R我T打R老J瘾R奖T完S|去C没F再Q的S单S一J错C数I就S不Q好I啊H日I下O吧Q次S间R年Q点G买P家H发H记S啦K手T真Q还I过H先N
迎H
运E|气F J|好N不Q
近I|手G没U|点D钱R了J气F
返R|屋E工A R啲U呢E|几E饭T企H喇G买S俾G呀J你G先R
还K|在U有G能T没O你A差T收E D是L接A好R赶R要J了K返H买K想E我Q|改W好Q想T定P你G买I帮D单I问V不P别P班C个I选V了O我O等R加V算P一Q钱O这G虑W上K留R封E呢I量P多F它B事E完P婆R记G开G少H子H跟U嘛T来J再J收H注F有J拍X那K信H家K面E急U商P快G明R出L次G头P应R确R找D手U他R说O止E犹S看O路I住G玩G敢R豫S靠G心P
这M|条Z张Z单R种W次E个O注X样Q些J几E期I不V天C笔V一H是K里I就D回H组S边G手E两G场F会R了L口D L点J|吗V不R了Q对Z写I是R昨Z得S别T问W再H免Z复X赔W给P废V钱Q掉U已W有O上Q收S你O中Q可T式U也E赶V等W消S换T过N发P吧Q明T能I大R经T着R成U人P及V稳H要L取R样S错H嘛T什T群U呀V第H至S顶U子P想S板U整T以T超S题T哪W晚J少O删W期J注R到J会Q弟U啊Q么Q省U点N月J工G婆E边R格S吃T几P另G啥S行Q定J稿S差U今I教U手H参S停N认R结Q限T关T黄U用N放R啦Q留Q咋N又E合T无R心H回P一N周T录Q例S弃T年I旧R戏U准K必F庄U通R价J当S里S空O加H走S奖S好K
进M|来E去Q|去V
远D
连M| C|食W
迟M|到H了S|再T钱G
迷M|糊W
迹I| E
追J| U一D|期H
退S|了T休A掉X回U单V R款U我R一P烧I出P你S给S伍G|吧X了I的F天C买H回F家G到I事H上F是F下R给V谢R赶F账F
送K|钱V了C来E去G|你T来C俾U了L给T庄R一F
逆G
选Q|的A V一W不W完R|个T了J我S它F你S
透F|了H
逑V
递G||去J
途G
逗M|你W|的V玩R呢R
通P|知R H宵D|我D你S
逛F
速J
逸F
遍M| O|的U
過K|咗B
道K| D吗W士U|了O不Q对T要V少S先R
遛B
避W
還M|有G|幫H
那N|单S张U就F注V天T条R么J边Q是V期R H个N行Q再E份L家D|了O是T去X的P吗I都T说U人P写S转D还H给H算U钱Q个K没L死F出S免R中T消U号F发S定R省T错S那V有P在H划R对R先Q收Q
邪A
邻L||了P的K也U吵D不U
都K|系T是I要I来E记H未H追W押S S说G打I行S没O好F发C感C拿Q|我E了J份S打U要U好J慕V羡U工G算T买P用D个J啦O这F食U没P有O夸T光D别R发J中G查B谢G讲P成E财H跟Q玩P
酌T
配Q
酒G| C了G驾F|好G了K开F你F
酬F
酸I| A
醉H
醒M||了T说T再S不T
里M|了E写W买P扣G忙G坐G|买Q人J单R别R不P热G好G过P呢F对T客E了N你K电N子N号L机G茶H行E看O
重O|了Z来Z复R发V有D新P H报S要D算T单U打V|一Q算T写U给U过T下P你R份V来R买F报U人E
量M|一V下Q S|了B下U再U量W
金K|额R K|你G了I再W买O我P着E改R下O
錢Q| F
錯M|啦D
针D
钉C
钓D|鱼B
钟J
钢C
钥E|匙F
钱M|还W再U过C你C退U收E已F也E要U佬T就Q不Q嘛W够F在C落Y L马H晚G花T省P啊Q才T留W玩R别S放H明G多K先K呢S去K写P了K未J少F数J给L告G刚H任R被S换I得U|写T买R就S转H你F咗A要H子U留Y不Q撤V一G才Y住V出F定T上H再R钱F的J存W落Q说G单R会E吗K咯T经H在F小H账Q饭T应S家Q里H放F还R心I好K看H掉S事F急V药U年U取T没P儿C找G别K人G手S加X凑R拿Q路I这K消T去O诉F过J下O玩J水R带J弟E米S注T孩S先O
铁F| E
银N|纸U|撳D钱H买U
链C
错Q|了T人V咗Y J号Z过D单Z吧W不C我D哈G的S脱V咯V佢F群S发U就G钱F期V名C哦F数T地R日P金R一S|了P重R就D下W我G发S改U等S吧F方T这I个P的L哈I给R额S多F子S一L心I
锡G
锦M|鲤E
键M
镜J| K
镭U
长I| B|的U
门L|口F了Q J的P|来J关F写U没Q
闪M||腰F
闫G
问Q|问U V的Z一Z这X下U题H我P好D多T候B他S清R能T过N为G就F价P|再Z价X写E了D先V能V少V这R说E么G就E的I好H多S买K一J什F哪D公U是J还I上F楚P下O哈F单K给R而Q婆R大G吧F为F我O点H行T傅S
闲G|着C D|先H买U落S
间M|了T|要V
闷H| D
闹L|钟A我H|的X玩O
闺M||的J
闻M||买V
队G| D买E
阮O|兜C他G|啊F喔J无D咧E买R
防J
阳C|台E G
阵M|再S|钱F咗F
阻C|住C
陀E
陈M|伯O那S太H|要E了O的S
降M|温H|了G
限O|买S|少T
院H| F
除Q|非Z了T|个V
险M||买S下S
陪M|跑G
隆D
随M|你V缘H时E|买F打W写S玩H一T不S
隔N|天X壁L篱P|买R再V下R中J姐S群U头J要I嘅U也E的L屋H写Q
难F|受E得F选V|死F
雄D
雅F
雨B|天J停F没H了I啊E|没E去K不R来G停H
雪B|了D E
零L|钱E头A|不C用F了K多S
雷C
雹G
雾B
需V
霉D| G
霞D
靓L|仔C
静M|音H
非M|要F|买F不G
靠J|它D你C不S谱S买V|了K
面J|没D那P是G这D重T的K都D发Q有U|都H了P些H人E掉U那U算R这J我G大H才S再Q过I吃D
鞋D| E
韩E
音K| G了F|别Y听E了O买V错Q
页B
顶M|多Y天W|打R顶S少P买S多S是R最R写R下Q
顺J|便F延V利H|来E了S要I幫E
须R
顾I|住F
预Q|测W算H报E|了R
领L|奖W导K|的S
频M||的U
颗E
题M
额P|度U够F不R|了Q下R一U别T我I
颠M||了T
风L|买V扇E吹D大F|不S再R
飞J|机C起H|飞G了I
食H|咗D飯E不G饭J饱C烟G埋D堂G|先H呀E啦V无G起F饭I
飯E| G
餐H| E
餸A|先E
饭G|了G K吃D钱D先E未H食G局H啦J
饮B|茶E酒G料H|先C啦F
饺E|子F
饼G| F|了G
饿D| D亲F死G
首D
香M| A港K|来C好B开R到D不T
马H
驾G|照F
骂M|了H人F
骑D
骗M|鬼T人P|的W
骨C|头G
高M|铁B兴E考D手Q人P|买S了J过F
鬼Q|咁C呀T N|了G冻F
鱼F| B佬T|了F买T
鲜E| H
鲤F
鸡G|蛋I
鸭F
鹅E| H
麦S
麻K|将L|你H别T帮K再F先U出X点D输I写J删W上L掉U晒E没T
麼T
黄M||了P
黎E
黐W|线V
黑I| F
鼠C
齐G|了C|写T
龙F|哥W`

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '没发错|真买不是问问|这个没报过|这单没写过|新单不是旧单|别给我删了|不撤单|不退单|老婆点头了|别不当真|多了退我|差点没赶上|香港顶住|改天再聊|没赶上车|撤了岗|别写错了|别记错了|别录错了|别报错了|别算错了|别写错啦|别写多了|别打错了|别记错了哦|别搞错了|别下错了|务必写对|金额别写错|金额写对|我再买|再买|再写|再下|只要|那就写|统统买|猛打|停收|不好意思啊|我想再买|俺买|有人说不好 我偏买|单子麻烦抄一遍|只管写|一言为定|不动了|省吃俭用|没赶上公交|别光顾着玩|怎么联系不上你|有点晚了|乱买的|乱选的|有信心中|撤销处分|重新登录了|给我下了|收了吗|不买多了|收了吧|有人没|没醉 清醒着呢|下周期末考|中中中|先帮我下了|多少钱说一声|结完再买|输了不玩了|等下再说话|昨天的减去中的|这群不让发链接|手慢无|群主出来|别 我|我系废柴嚟㗎啦|我不是故意的|明天晴天|你说巧不巧|太过分了|跑得了和尚跑不了庙|不得了|可以可以|是是是|老板等等我|不上不下|不了了之的官司|不敢当|不可思议|不舍得|不谈钱|不要怂|没胆量|吹牛不上税|换个姿势|别传出去|别吹了|别上当|别动手|老公答应了的|别写错了啊|不要写串行了|没有要改的|别不写啊|手套没摘 戳不准|过下瘾啫|别同人讲|以后多联系|歇歇老板|再吗|晒的萝卜干你要不要|下次再扯|不买心里痒|我特意挑了吉时发的|我像剧里的赌神吗|侄子出的主意|毋通袂记得|隔壁搬来个吹唢呐的|调休调得我分不清星期几|那个吵人的群我删了|同一个梦做两回 神了|最终版 写|想好咯 写嘛|随手翻书翻出来的|消遣消遣|去年这时候还在深圳|算错了吧|平时不玩的|金额|金额是|这期跟|这一期再写|昨天要是买了就发了|当保安也要写记录|说不买又买了|我弟没手机我代他发|还是没戒掉|没敢买多|别手抖写错了|别信群里那些料|朋友圈别乱发我的单|不买对不起这个梦|不虚|别写太草|别算错总数|试过戒赌失败了|犹豫就会败北|误打误撞想出来的|划水摸点钱|拒绝内耗先买再说|不是误发真要买|不测试了正式下单|莽一波|别给我弄错了|下注了|这个不错买了|昨天的教训记住了|发誓这是最后一次|这单写完你再停|吸收昨天的教训|早知道昨天也买|想买就买不纠结|微信误删重装了才发你|把昨天输的记忆删掉|被拉黑删除的是我同事不是我哈哈|别写错期哦是今晚的|昨天的不算写今天这单|这么好的号能不买吗|后撤一步海阔天空|初一上完香买的|用儿子手机发的|试一试|现在买来得及吗|来不来得及写|多少钱|要多少钱|这样多少钱|这样写|别人推荐的|算下|网上看的|这期的|当天的|这单另算|换种买法|换个方向|这单要|心一横 买了|别让我白买啊|回本就不玩了|中这单就退出江湖|耍耍而已|别人都不买 我买|期期追 不信不来|开玩笑归开玩笑 单要写|客人字潦草 我重新打的|发件慢了 别骂我|發達啦今次|休息间隙发的|别留纸条|这波不亏|老婆查手机 我晚点删|不要给我发截图|你再写错试试|有优惠给新人吗|八卦一下|号码期|清单|截至|要先付钱吗|只写|客人买|封了吗|封盘了吗|别写错了|收吗|别写错了|这钱先挂着|稿子黄了重写|坚决打|不知买啥好|新澳出什么|暂时别写错啦|麻烦别打错|记得别写错喔|师傅母汤喊|母汤慌|老板仲收不收|师傅写住|傻傻哋啊|家姐想買|佢想买|我自己買了|我买了|我先落咗'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '刚开始想买|都在买|买不起|贵了点|不值|赢了钱|赢了|输了|中了|没中|输入法联想出来的|还在补充|编辑中|金盆洗手|任你发挥 随便换|顺便问下|加点|停|等会儿别急|不好说|好纠结|有点慌|怕输|怕不中|怕又输|心里打鼓|矛盾|矛盾着呢|踌躇|信心不足|底气不足|心里不安|有点贵|难取舍|给我点时间|香港几点开|澳门几点开|新澳几点封盘|香港还是澳门|新澳还是老澳|玩笑|昨晚|下周|上次 没中|我想调低|我先下车|不趟这浑水|没胆子|手软了|打退堂鼓了|怯场了|我爸会来报|我妈会打给你|今晚什么好|今晚啥好|写几注好|没头绪|没思路|新手求教|一注多少|有希望吗|怪怪的|好像漏了|弄混了|混在一起了|分不清了|换成大的|全改了|降一点|走势|猜猜看|猜一个|吹牛呢|愚人节快乐|开奖结果|看老婆脸色|别给我写上|少买一点|不是我的单|先撤了|先过个目|先给你过目|再联系|对吧老板|对的吧|麻烦核对|没帮你写|已截止|你写清楚点|金额没写吧|是各还是共|别跟我|落过啦|得未|啷个买|好多钱|别|别|换号|撤|退|废单|废了|写错行|算错总数|不|别|错|等|删|改|不包括最后一个|多的退我|收够了|满仓|晚了一步|晚了两分钟|封了|封盘啦|刚封盘|刚封|盘封了|截止了|已经截止|只写鸡|只要这个平特|排队等位|先走流程|钱不够等发工资|做记号|标记一下|初选的|给指条路|你看有戏没|怎么办好|有戏没|要不要试试|改不改|打样|八字还没一撇呢|晚饭后给你最终版|合伙的还没表态|下半截马上来 一起写|别急 还在补充|没戴眼镜 不晓得打对没|被领导看到了 赶快删|别弄了|收返啦 不该|刚说确定 现在又不确定了|说好的事又黄了|有没有漏|天黑以后给你最后的|贪多嚼不烂 我筛一筛|先停三天 转转运|刚输完 心痛 取消|不药了|别些了|bie xie|别xie了|加错微信了 你是谁|摘自别的群|这是我跟他吵架的证据|帮我配一配|试验品|字吞了几个|截图没截全|构思中|半成品|八成会变|本命年犯冲 老妈叫停|馋你一下 单不给你|用后面的代替|老单换新单 新单在路上|侬帮我拣好伐|彩排抽签的结果 跟你没关系|在车上睡着压到手机了|累了 不玩|良心不安|女儿拿我手机学数数|孩子的识字卡片内容|真不好意思老是变来变去|别写我名下|今天还有位置吗|够不够|没准还要加|昨天输惨了 今天不来了|不是很有信心|感觉不会出|再给我点时间|写的时候叫我一声|号码先给你 金额晚点说|写多了|核对一下|一百还是两百|同上|跟上次一样|输了多少|赔钱给我|结果呢|我哥买的|朋友想买|上次那个|我朋友买的|还是|或|不包括|对吧|少|屁股坐到手机了|醉话|截单了明天请早|账上有了|仲收不收单|别给我写起|搞错哒|手瓢了|别认真|工作群的东西串过来了|范文|不用给我留了|手上有油点歪了|相亲对象那发错了哈哈|口袋空空有心无力|今天当看客|静候我电话|金盆洗手了|你那早有一份|嫂子手里有一份了|隔壁店收了|楼下小卖部收了|找小周去|请转小周|封盘了没报上|酒后乱下单求放过|考考你|今天先休战|没兴趣了|p图的|摆拍用|熊孩子干的|隔壁庄的客人报的|奇葩单子欣赏|神单欣赏|晒单|老婆投反对票|客人跑单了|恕不奉陪|另请高明|另寻买家|手速过快导致的事故|请直接丢垃圾桶|培训用|照搬教程的|刚发出去就想抽自己|球已经摇出来了晚了|来迟一步本子交了|我家那口子直摇头|交给夜班的记|中午吃饭时报过啦|黄了|泡汤了|工头没拍板呢|财政部长不批|还有半截没发|扔垃圾桶吧|厕所门上看到的 哈哈|工友炫耀的 馋死我了|个仔玩我部机|仲要执|同班兄弟倾紧|旧飞 攞嚟对数|按呢写着无|别了 胶己人|冲壳子的|茶馆头听到的|没合计明白呢|早都整完了|鸽了|鸽了鸽了 下周见|我鸽了 别怪我|婉拒了哈|婉拒 谢谢安利|清醒了 拜拜|加购物车 没付款那种|先进购物车|mark 有空研究|码住慢慢看|还没官宣|定时发送忘关了|考古|回忆杀|去年今日|隔壁车队已经上了|上过车了|昨晚开出来的赢家 恭喜|不下单就聊聊|买的话怎么收费|改期了|买错了|玩笑单|对账单|试写单|单转老李|中止|转老张|转帖|朋友圈看到的|我自己写好了|接吗|在哪买|在哪下|求解释|时机未到|老头子问昨天中了没|你别记 奶奶在跟孙子说话|奶奶就是学着说一遍|酒话 酒话|给我删了|冒想好|朋友说稳赚 我不信|没人续课就拉倒|退款 打扰了|说相声的段子里的|运营发的 不是我本人|拖码写上|买波色|头数也来|全中也写上|平码也写上|正特也要|平特也要|买大小|买单双|包尾也来|换|问|想|未|别|剔|除|减|没|别|别|假|悔|慢|暂|待|消|试|去了吧|范本|手抖了|搞错|记错|算错|昨天要|等下再要|早上买|没那么多本钱|到此为止|剁手了|只要赢了|看天气|大约|我老王也要|我弟也要|平分|均分|对半分|平摊|一起分|喝多了|吗|么|香刚|没问题吗|上次的 转了吗|昨晚的 转了吗|每人|两人|各人|老公一人|发窜了|发漏了半截|吹个牛|意淫一下|想开了|我爸骂我|不看好|梦都是反的|没灵感|过|晾着吧|以后别找我|有搞头没|要是加班|包黑单|心疼钱|听劝|听人劝吃饱饭|手痒|要买会找你的|五毛钱都没了|玩不动了|不追了|今晚缺席|今晚请假|没戏|没意思|没劲|不想动钱|不想再输|不想输了|输麻了|血亏|玄乎|不妥|不妥不妥|头脑发热|凑字数的|转载|见款下单|卡冻结了|付不了|老婆查手机|查我手机|查岗了|被发现了|被抓到了|露馅了|打断我的腿|我妈住院了|肠子都悔青了|再望望|料还没到|输清光|输到贴地|我妈平时|我姐那几年总|梦中中了|钱包瘪了|微信没钱了|余额没了|穷|穷啊|月底吃土|月光了|钱紧|打水漂了可惜|浪费钱|钱不是大风刮来的|还不如买菜|工资被老婆管了|老婆没收了我的钱|刚好关门了 开会耽误了|都剪掉了|你归零了|给我注销了|都刮掉了|你拿走|没门|没门儿|没戏了|不奉陪|不掺和|算卵了|这期休息|告辞|跑路了|闪了|我闪|心凉了|死心了|没兴趣|没兴趣|没兴致|流料|不约|不可|不行|不弄|白费劲|白忙活|没影的事|下一位|工资要省着点|拜托母汤搏啦|别算我了|麻烦母汤登記喇|老板母汤搞喔|别記|别给我买|钱不够哈|收到数至讲呀|哈哈做梦吧呀|車騙鬼啊|你中条毛|咁邊會中|咁邊會中啦|你邊會中|老板犹豫紧|打错|今天扯犊子|老板耍不起嘛|他们追|邻居头先发|老板娘唱|朋友喊|佢刚才发|我妈發来的|师傅介绍的|我爸写的|她想买的|他介绍的|老板介绍的|又错过了|我不上'
