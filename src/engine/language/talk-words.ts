/** The words and characters by which talk is told from orders, and by which it leaves one open. */

export const listed = (...rows: readonly string[]): readonly string[] => rows.flatMap((row) => row.split(' '))

/** Everyday words, most of which hold a character of the trade and do not mean it. The first ones are said of orders, too. */
export const WORDS_OF_ANYTHING = listed(
  '麻烦 订单 下单 收单 接单 截单 加单 补单 跟单 新单 录单 报单 这单 一单 新的一单 再说一遍 这几个号 大哥 小孩 老板娘 老板 老铁 一下 一起 一直 一点 一定 一样 一会 一次 大概 大约 合适 今晚 今天 今日 是的 对的 这么多 就这么多 先这样 先这些 另外 的话 清楚 然后 顺便 接着 接下来 追加 现在 剩下 如下',
)

export const WORDS_OF_DAILY_LIFE = listed(
  '再不中 老大 老是 退伍 胆子 码扫 最后一单 各位 各自 各种 大胆 大吉大利 老样子 照旧 依旧 仍旧 双十一 特意 特地 回复 恢复 复印 反复 扫码 密码 二维码 码字',
  '号码牌 一个人 最后一注 万一 十分 千万 万事 百忙 头疼 头痛 头晕 零头 尾款 年尾 门口 一门心思 每个人 总算 合作 适合 包括 一块儿 马上',
  '马路 别马虎 太马虎 马虎了 人马 牛逼 牛肉 牛奶 牛啊 太牛了 真牛 吹牛 羊肉串 羊肉 羊毛 鸡肉 鸡蛋 吃鸡 炸鸡 猪肉 猪脚 单身狗 遛狗 喂狗',
  '狗屎运 鼠标 虎头蛇尾 猴急 龙虾 恐龙 龙年 蛇年 马年 羊年 猴年 鸡年 狗年 猪年 鼠年 牛年 虎年 兔年 马到成功 龙马精神 生龙活虎 再数一数',
  '数一数 注意 等回复 零头算了 零头就算了 找零 真香 如狗 头像 拖车 拖鞋 拖地 码头 斤两 井水 奥运会 奥特曼 港式 澳洲 差一个',
)

export const EVERYDAY_WORDS = [...WORDS_OF_ANYTHING, ...WORDS_OF_DAILY_LIFE]

/**
 * Characters that remarks on orders are made of: what is done with an order, what may leave it open, and what only links
 * them. Any other one, such as the 雨 of 下雨, speaks of daily life.
 */
export const OF_ORDERING =
  '单注号码数价组写录登押投报粘下买记收打搞弄整玩跟加动接放挂压扣定看按点填抄管理当盘信凑补兑赔存发'
export const DOUBTS =
  '差忘对不没别未勿甭莫唔冇先再等暂待或错反漏重少换减已啥咋哪谁怕戒虚悬玄问改说讲让听弟妹乱瞎急够法空吗么算退选想留掉挑核停只期次多刚砍搁倍旧'
export const LINKS =
  '了吧呀啊昂啦哦哈嘛呗咯喽哟噢㗎呢给帮和叫把在去来到请做稳准灵值赢齐变我你您他她它咱俺们哥姐亲人这那的地得就也都还又才很太好真挺蛮贵亏些一二三四五六七八九十个用庄前后托替起完上进会能可要是有该嗯哎唉额呃喂仲全行两几声嘴句往半成为着自遍份早晚以面第边话本场部方分走'

/** 好久不见, 在这里, 又来报到: who does so is a person. */
export const OF_PERSON = listed('好久不见 好久没见 好久没联系 在这里 报到 来报到 又来报到 打卡 来打卡 又来打卡')
