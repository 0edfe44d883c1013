/** 平特龍100，謝謝 as 平特龙100，谢谢: both writings mean the same. Every character keeps its place. */
export const inSimplifiedCharacters = (text: string): string =>
  text.replace(TRADITIONAL, (character) => SIMPLIFIED.get(character) ?? character)

/** What orders and the talk around them are written with, in pairs: first the traditional character. */
const PAIRS =
  '龍龙馬马雞鸡鷄鸡豬猪門门連连買买個个兩两雙双單单紅红綠绿藍蓝號号數数碼码頭头複复復复組组萬万億亿貳贰陸陆塊块圓圆錢钱幣币總总計计' +
  '開开獎奖壓压寫写記记錄录報报轉转賬账帳账賠赔贏赢輸输還还這这謝谢幫帮煩烦闆板請请對对嗎吗說说問问訂订確确認认發发給给來来後后過过幾几點点鐘钟時时間间' +
  '應应該该會会沒没無无補补減减張张條条餘余種种樣样裡里裏里邊边聽听讀读誰谁隨随麼么們们為为從从現现結结統统滿满額额師师經经電电話话氣气費费車车機机順顺' +
  '運运聯联繫系蘭兰舊旧屬属歲岁類类' +
  '膽胆獸兽隻只係系盤盘錯错刪删換换別别讓让選选準准決决慮虑試试誤误廢废覺觉實实兌兑齊齐陰阴陽阳'

const SIMPLIFIED: ReadonlyMap<string, string> = new Map(
  Array.from(PAIRS.matchAll(/(.)(.)/gu), ([, traditional = '', simplified = '']) => [traditional, simplified] as const),
)
const TRADITIONAL = new RegExp(`[${[...SIMPLIFIED.keys()].join('')}]`, 'gu')
