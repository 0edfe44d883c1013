import { expect, test } from 'vitest'
import { AndroidSemanticRecognizer } from '../../src/engine/orders/engine-interface'
import type { RecognitionWireResult } from '../../src/engine/orders/wire-records'
import { orderInWords } from './expected-messages'

function recognised(text: string) {
  const result: RecognitionWireResult = JSON.parse(AndroidSemanticRecognizer.recognize(text))
  if ('error' in result) throw new Error(result.error)
  return { orders: result.orders.map(orderInWords), questions: result.pending.map(({ sourceText }) => sourceText) }
}

// What is said beside an order, and the order alone.
test.each([
  ['05 17各10，尾款晚点转你', '05 17各10'], // 尾 is part of a word
  ['平特鸡100，别写错了', '平特鸡100'], // a mistake that nobody has made
  ['平特鸡100 麻烦老板娘了，改天一起打牌', '平特鸡100'], // 改 changes nothing here
  ['我住8栋，今天初八，05 17各10', '05 17各10'],
  ['我生日23，05 17各10', '05 17各10'],
  ['平特鸡100，我在香港', '平特鸡100'],
  ['特码\n08  20\n19  20\n33  100', '特码08各20，19各20，33各100'], // columns, however wide
  ['3尾  加  1头各5', '3尾 加 1头各5'],
  ['300已转，09 21各20', '09 21各20'],
  ['三单60收到，05各10', '05各10'],
  ['红波各5收到', '红波各5'], // 5 is the price, not what was received
  ['第1单：05 16各10，一共1单', '05 16各10'],
  ['有？平特鸡100', '平特鸡100'],
  ['昨晚踢平了 1-1\n05 17各10', '05 17各10'],
  ['快40了，05 17各10', '05 17各10'],
  ['今晚9点25分截单\n05 17各10', '05 17各10'],
  ['12.24平安夜，05 17各10', '05 17各10'],
  ['坐MU5301回来，05 17各10', '05 17各10'],
  ['帮老王买 05 17各10', '05 17各10'],
  ['05 17各10 新老都要', '新老 05 17各10'],
  ['平特鸡100\n都是港彩的', '平特鸡100\n都是香港的'],
  ['平特鸡100，个仔唔肯做功课', '平特鸡100'],
  ['感冒了嗓子哑，打字吧：平特鸡100', '平特鸡100'], // no name holds a pause
  ['平特虎给我来一百啊', '平特虎100'],
  ['23号直接五十好了', '23号50'],
  ['05吧一百块的', '05 100块'],
  ['你好5各10', '05各10'], // but 逢5各10 means all that end so
  ['33这个号，我妈生日，100', '33号100'],
  ['剩的80块都买23', '80块买23'],
  ['再报，平特虎100', '平特虎100'],
  ['05别忘了17各10', '05 17各10'],
  ['鸡公100，马儿50，兔子30', '鸡100，马50，兔30'],
  ['油价涨到8块，西瓜2块5一斤，看了三遍，05 17各10', '05 17各10'],
  ['双十一买的，吃了2个鸡蛋，05 17各10', '05 17各10'],
  ['今天9号了，05 17各10', '05 17各10'],
  ['再加两个 05 17各10', '05 17各10'],
  ['05 17各10，龙马精神', '05 17各10'], // no sign of a proverb is played
  ['平特鸡50，这组号码不错，明天见', '平特鸡50'],
])('%j is read like %j', (text, order) => expect(recognised(text)).toEqual(recognised(order)))

// What counts or measures is no number with its stake, and no range.
test.each('装修要30-40天 今晚来6-8个人 降到5到8度 楼下7-11关门了 买了2-3斤虾 房租2500 3条消息 收到1.5万🙏'.split(' '))(
  '%s asks nothing',
  (text) => expect(recognised(text)).toEqual({ orders: [], questions: [] }),
)

// Whoever tells what the orders above cost plays nothing.
test.each([
  ['05 17各30\n两个号60', []],
  ['05 17各30\n60', []],
  ['05 17各30\n两个号70', ['个号']],
  ['阿珍：05 17各10\n账房：20', []],
  ['阿珍：05 17各10\n小李：20\n小李：50块', ['20']], // a bet on 20
  ['香港05 17各30，新澳平特虎70\n香港60 新澳70', []],
  ['三中三复式01.02.03.04各10，5组', ['5组']], // there are four
])('%j asks about %j', (text, questions) => expect(recognised(text).questions).toEqual(questions))

// Nothing is booked, and the question names the command where there is one.
test.each([
  ['05 17各100，买不起这么多', '05 17各100，买不起这么多'],
  ['05 17各20，侬勿要写哦', '05 17各20，侬勿要写哦'],
  ['如果下雨，平特鸡100', '如果下雨，平特鸡100'],
  ['平特鸡100 对？谢谢', '平特鸡100 对？谢谢'],
  ['老婆说38，05 17各10', '老婆说38，05 17各10'],
  ['平特虎狮各50', '平特虎狮各50'], // one more sign?
  ['狗最多100', '狗最多100'],
  ['05 17各10以内', '05 17各10以内'],
  ['平特鸡50，带上狗', '平特鸡50，带上狗'], // but 带狗散步 is none
  ['逢5各10', '逢5各10'], // all numbers with a 5
  ['比20大的各5', '比20大的各5'],
  ['05 17各10，其中平特05改20', '05 17各10，其中平特05改20'],
  ['05 17各10 包括香港', '05 17各10'], // in place of 新澳, or as well?
  ['我要是发财了就打05 17各200', '我要是发财了就打05 17各200'], // without 打, a mere wish
  ['05 17各10，千万别收', '05 17各10，千万别收'],
  ['平特羊50\n平特鸡100\n第一个是香港的', '平特羊50\n平特鸡100\n第一个是香港的'],
  ['平特鸡100，买3天', '平特鸡100，买3天'],
  ['05 17各10，隔壁号也打', '05 17各10，隔壁号也打'],
  ['05 17各10，记到老王头上', '05 17各10，记到老王头上'],
  ['平特鸡100，千祈咪落', '平特鸡100，千祈咪落'],
  ['听日先落：平特鸡100', '听日先落：平特鸡100'], // no customer is called so
  ['我老公买了05 17各10', '我老公买了05 17各10'],
  ['老婆讲“买平特猪200”', '老婆讲“买平特猪200”'],
  ['05 17各10，撤单', '撤单'],
  ['平特鸡两注，每注50', '平特鸡两注，每注50'],
  ['05 17各10，暂停', '暂停'],
  ['昨天平特猪100中了没有', '昨天平特猪100中了没有'],
  ['平特猪100中了没', '平特猪100中了没'],
  ['05 17各10，前提是你肯让我赊账', '05 17各10，前提是你肯让我赊账'],
  ['我爸让我买平特鸡100，我没听他的', '我爸让我买平特鸡100，我没听他的'],
  ['12 22各50，22改买32', '12 22各50，22改买32'],
  ['平特羊60\n平特猪50\n第二个划掉', '平特羊60\n平特猪50\n第二个划掉'],
  ['平特鸡50？', '平特鸡50？'],
  ['平特鸡50，赔率47就写', '平特鸡50，赔率47就写'],
  ['平特鸡一百吧？', '平特鸡一百吧？'],
  ['0580蚊，记住', '0580蚊'],
  ['写0550', '写0550'],
  ['能不能写：08 20各40', '能不能写：08 20各40'],
  ['平特虎100，可以下吗', '平特虎100，可以下吗'],
  ['平特鸡100，两注', '平特鸡100，两注'],
  ['05 17各30，赔率47就写', '05 17各30，赔率47就写'], // but 赔率47 only tells the odds
  ['05不然17各10', '05不然17各10'],
  ['05 17各10，再买老澳', '05 17各10'],
  ['一个10：05=20', '10：05=20'], // no time
  ['01元02各10', '元'],
  ['今天 20:41 08 15各5元', '20:41 08 15各5元'], // nobody is called so
  ['05 17各30，录了没，谢谢', '05 17各30，录了没，谢谢'], // thanks make nothing sure
  ['老板好，05 17各10，变更🙏', '老板好，05 17各10，变更🙏'],
])('%j asks about %j', (text, question) => expect(recognised(text)).toEqual({ orders: [], questions: [question] }))

// What changes an order, refuses it or puts it off speaks of its own line.
test.each([
  ['平特鸡100\n05 17各10改成各20', '平特鸡100'],
  ['平特鸡100，改天再说\n08 19各20', '08 19各20'],
  ['平特鸡100，下期买\n08 19各20', '08 19各20'],
  ['05各10\n平特鸡50\n特码08各10\n鸡改狗', '05各10\n特码08各10'],
  ['平特鸡50\n大数各10，除48', '平特鸡50'],
  ['平特鸡50\n05 17各10，只要05', '平特鸡50'],
  ['05 17 29各10，其他的20', '05 17 29各10'], // the 20 is asked about
  ['平特鸡50\n05 17各10，其中17买20', '平特鸡50'],
  ['平特虎100，老澳要兔', '平特虎100'], // the draw is for the 兔
])('%j books only %j', (text, order) => expect(recognised(text).orders).toEqual(recognised(order).orders))
