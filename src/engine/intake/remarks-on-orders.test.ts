import { expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import { remarksOnOrders } from './remarks-on-orders'

/** Whether the last of the messages speaks of an order before it. Each is written as 张三：10号20元. */
function isRemark(chat: string): boolean {
  const messages = chat.split('/').map((message) => {
    const [nickname = '', text = ''] = message.split('：')
    return { nickname, text }
  })
  return [...remarksOnOrders(messages)].some((message) => message === messages.at(-1))
}

test.each([
  ['海哥：01 02各10/客服：特码1.2各10 共20 收到', true],
  ['海哥：01各10 共10/客服：01各10 03各5 ok', true],
  ['海哥：平特鸡100/阿芳：平特鸡100 收到说一声', true],
  ['海哥：01各10/客服：海哥 01各10=10', true],
  ['海哥：01各10/海哥：01各10 收到没', true],
  ['海哥：平特猴100/客服：好的，猴150', true],
  ['海哥：03 15各10/客服：三号十五号各十 收到', true],
  ['海哥：03 15各10/客服：03=10 15=10 共20', true],
  ['海哥：03 15各10 共20/阿芳：03 15各10 平特虎50 共70', false],
  ['海哥：03 15各10/客服：三中三03 15 20各10 收到', false],
  ['海哥：01各10/客服：收到', false],
  ['海哥：17 29各10/客服：收到 17 39各10', true],
  ['海哥：17 29各10/客服：确认:17 29各10=20 共20', true],
  ['海哥：17 29各10/阿芳：收到红包，08 17各10', false],
  ['海哥：08 18各20 平特虎100/客服：虎100收到', true],
  ['海哥：01各10/阿芳：01各10', false],
  ['海哥：01各10/阿芳：海哥的号我也跟，01各10', false],
  ['海哥：01各10/客服：大家对一下账/客服：01各10', true],
  ['海哥：01各10/阿芳：03各10/阿玲：05各10/客服：三单:01各10，03各10，05各10', true],
  ['海哥：38 50块/阿莉记单：38号50', true],
  ['海哥：38 50块/阿莉：38号50', false],
  ['海哥：38 50块/阿莉记单：我也来38号50', false],
  ['海哥：平特鸡100/客服：平特鸡100 齐了', true],
  ['海哥：平特鸡100/客服：上了，平特鸡100', true],
  ['海哥：平特鸡100/阿芳：刚到家，平特鸡100', false],
  ['海哥：平特鸡照旧100/阿芳：平特鸡照旧100', false],
  ['海哥：平特鸡100/阿芳：来晚了，平特鸡50', false], // another price
  ['海哥：05 16各10/客服：05 16各10 收20', true],
  ['海哥：05号100/客服：好，05一百', true],
  ['海哥：05 17 29各10/阿芳：三中三 05 17 29 10元', false],
  ['海哥：三中三 05 17 29各10/阿芳：三中三 05 17 29 10元', true],
  ['海哥：平特虎50/阿芳：05各10/客服：虎50，05十块，60', true],
  ['海哥：05 17各10，平特兔30/客服：05 17各10，兔30', true],
  ['海哥：三中三 06 18 30每组20/阿芳：平特龙蛇各50/客服：海哥三中三20，阿芳龙50蛇50，写好了', true],
  ['海哥：05 17各10，平特兔30/我：05 17各10=20，平特兔30=30', true],
  ['海哥：红波单各10/海哥：绿双也各10/我：红波单80，绿双70，共150', true],
  ['海哥：05 27各20/海哥：27不要，换成28/阿芳：27 28各10', false],
  ['海哥：鼠各号5/我：07 19 31 43各5=20', true],
  ['海哥：05 17各10/我：08 19各10=20', false],
  ['海哥：平特狗100/徐会计：09 21各50', false], // not all of the 狗
  ['海哥：05 17各10/客服：收到/阿芳：鼠各号10/阿莉：28各20/客服：鼠40', true],
  ['海哥：05 17各10/客服：收到/客服：平特鸡100', false],
  ['海哥：05 17各10，平特鸡100/客服：05 17 20元，鸡100，收120', true],
  ['海哥：我今晚下了哪些/客服：05 17各10，平特鸡100', true],
  ['客服：还有什么要写的/海哥：05 17各10，平特鸡100', false],
  ['海哥：以下平特/海哥：鸡100', true],
  ['海哥：以下平特/海哥：平特鸡100', false],
  ['海哥：平特虎20/阿芳：平特龙50/阿莉：平特龙20，写好了说一声', false],
  ['海哥：七斤二两/阿芳：07 02各20', false], // no order before it
  ['海哥：05 17各10/阿芳：我也来05 17各10 共20', false],
  ['海哥：平特鸡100/阿芳：我也来平特鸡100', false],
  ['海哥：01各10/阿芳：01各10 晚上好', false],
  ['12：12.24各10/阿芳：12.24各10', false],
  ['海哥：01各10/阿芳：02各10 收到', false],
  ['海哥：1.23各10/客服：12.3各10 收到', false],
  ['海哥：鸡100/海哥：平特狗100？', false],
  ['海哥：鸡100/阿芳：平特狗100，在吗？', false],
  ['海哥：平特龙100/海哥：先等等', true],
  ['海哥：平特龙100/海哥：是狗100', true],
  ['海哥：平特龙100/海哥：再来200', true],
  ['海哥：包红波200/海哥：改100', true],
  ['海哥：平特龙100/海哥：红波买200', false],
  ['海哥：香港05 17各10/海哥：是新澳的', true],
  ['海哥：香港05 17各10/海哥：老澳也要', true],
  ['海哥：香港05 17各10/海哥：新澳', false],
  ['海哥：香港05 17各10/海哥：那就新澳', true],
  ['海哥：平特龙100/海哥：龙就50吧', true],
  ['海哥：平特龙100/海哥：那就五十', true],
  ['海哥：平特龙100/海哥：50吧', true],
  ['海哥：平特龙100/海哥：就10分钟', false],
  ['海哥：香港15 27各10/海哥：再加07各10块', false],
  ['海哥：平特龙100/海哥：转你200', false],
  ['海哥：平特龙100/海哥：港的', false], // it tells the draw, like a heading
  ['海哥：平特龙100/客服：先等等', false],
  ['海哥：平特龙100/阿芳：大叔，是平特龙100吧', true],
  ['海哥：平特龙100/阿芳：我也是平特龙100吧', false],
  ['海哥：平特龙100/客服：好的 平特龙一百', true],
  ['海哥：01 02各10/客服：1=10 2=10 ok', true],
  ['海哥：13 14各50/海哥：14改15/客服：好，13 15各50', true],
  ['海哥：平特龙100/客服：收到/阿芳：一样的号，我要老澳', true],
  ['海哥：平特龙100/阿芳：照他的来一份', true],
  ['海哥：平特龙100/阿芳：照顾好自己', false],
  ['海哥：01 02各10/客服：2个20', true],
  ['海哥：01 02各10/客服：2x20', true],
  ['海哥：01 02各10/客服：那就是2个20', true],
  ['海哥：01 02各10/阿芳：5x20', false],
  ['海哥：01 02各10/阿芳：2个号 07 12各10', false],
  ['海哥：马各号10/客服：马今年5个号哦，50', true],
  ['海哥：马各号10/阿芳：马5个号，100', false],
  ['海哥：8尾各5/海哥：红包收到了，再买个平特8尾50', false],
  ['海哥：晚上好/海哥：先等等', false],
  ['海哥：平特龙100/海哥：老澳收不收', false], // a heading
])('%s: %s', (chat, expected) => expect(isRemark(chat)).toBe(expected))

test('whose words are confirmed by the player only repeats them', () => {
  const messages = ['海哥 平特鸡100', '客服 平特鸡100', '海哥 对'].map((said) => {
    const [nickname = '', text = ''] = said.split(' ')
    return { nickname, text }
  })
  expect([...remarksOnOrders(messages)]).toEqual([messages[1]])
})

test('a wish that only announces an order is none to ask about', () => {
  const texts = ['平特龙100', '我也来几注', '05 17各10']
  const messages = texts.map((text, place) => ({ nickname: place === 0 ? '海哥' : '小红', text }))
  expect(remarksOnOrders(messages).size).toBe(0)
})

test('thousands of answers are read in good time', () => {
  const started = cpuMs()
  remarksOnOrders(Array.from({ length: 3_000 }, (_, index) => ({ nickname: `客${index}`, text: `01各${index} 收到` })))
  remarksOnOrders([{ nickname: '海哥', text: 'ok. '.repeat(20_000) }])
  expect(cpuMs() - started).toBeLessThan(1_000)
})
