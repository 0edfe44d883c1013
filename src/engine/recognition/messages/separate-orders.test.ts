import { expect, test } from 'vitest'
import { analysed, segmentsOf } from './analyses-for-tests'
import { separateOrders, unreadableBets } from './separate-orders'

const ordersOf = (text: string): readonly string[] =>
  segmentsOf(text).flatMap((segment) =>
    separateOrders(segment).map(({ start, end, inheritedRegions = [] }) =>
      [...inheritedRegions, text.slice(start, end)].join(' '),
    ),
  )

// Each order that names its play behind a price is read alone, under the draw that rules it.
test.each([
  ['二连尾9.6尾/3.4尾各15\n特码11.12各200', ['二连尾9.6尾/3.4尾各15', '特码11.12各200']],
  ['02/20，二中二05.07各30元。复式三中三 01.02.03.04各5', ['02/20', '二中二05.07各30元', '复式三中三 01.02.03.04各5']],
  ['香港 平特鸡100\n包红波50', ['香港 平特鸡100', '香港六合彩 包红波50']],
  ['平特鸡100\n【老澳】三中三05.06.07各10', ['平特鸡100', '【老澳】三中三05.06.07各10']],
  ['包红波50\n平特鸡100，平特牛50 香港\n特肖狗20', ['包红波50', '香港六合彩 平特鸡100', '平特牛50 香港', '特肖狗20']],
  ['包红波50\n平特鸡100香港\n特肖狗20老澳', ['香港六合彩 包红波50', '平特鸡100香港', '特肖狗20老澳']],
  ['平特鸡100\n特肖牛50 不要了', []],
  ['平特鸡100\n三中三\n05.06.07各10，家禽包200', ['平特鸡100', '三中三\n05.06.07各10', '家禽包200']],
  ['05 18各20 共40 香港 07各10', ['05 18各20', '香港 07各10']],
  ['26=50 香港 特09各10', ['26=50', '香港 特09各10']],
  ['平特鸡100\n港\n平兔50', ['平特鸡100', '港\n平兔50']],
  ['包单100包大100', ['包单100', '包大100']],
  ['红波包50，兔号20', ['红波包50', '兔号20']],
  ['羊平特20老澳\n05.06二中二各10', ['羊平特20老澳', '05.06二中二各10']],
  ['鼠牛各10平特，虎20', []], // it closes its order
  ['鼠牛各10，平特\n虎20', []],
  ['05 06各10，平特\n虎20', ['05 06各10', '平特\n虎20']],
  ['01.02.03.04\n二中二各10，三中三各5', []], // two plays of one list
  ['05/17，04/10 特串100', []], // nor is the 10 a price
  ['05/17 04/10 特串 2组各2元', []],
  // Lists that the play above cannot take, and those that go on with it.
  ['三中三05.17.28各10，33各20，08.19.31各30', ['三中三05.17.28各10', '33各20，08.19.31各30']],
  ['平特鸡100\n兔猪号20', ['平特鸡100', '兔猪号20']],
  ['05 18各10\n平特鸡50\n2个20', ['05 18各10', '平特鸡50\n2个20']], // a count
  ['二连尾3.8尾每组50，15买20', ['二连尾3.8尾每组50', '15买20']],
  ['二中二06.18每组50\n12.24每组20', []],
  ['平特鸡100\n\n04 05', ['平特鸡100', '04 05']],
  ['05各10\n\n各20\n\n07 08', []], // the price stands above its list
  ['二中二06.18每组50\n50\n38号25', ['二中二06.18每组50', '38号25']],
  ['平尾5尾100\n8尾50', []],
  ['平尾5尾100\n8=50 18=50', ['平尾5尾100', '8=50 18=50']],
  ['平尾5尾100 8=50 18=50', ['平尾5尾100', '8=50 18=50']],
  ['平尾\n5尾100\n8=50 9=50', []],
  ['平尾\n8=50 18=50', []], // is the 8 a tail?
  ['09 10 12\n07=20\n08=30', ['09 10 12\n', '07=20\n08=30']],
  ['09 10\n11 12=20', []],
  ['二中二复式\n09 10 12\n07=20', []],
  ['三中三复式\n05.11.17.23各5\n06.18.29.34各5', []],
  ['特串每组20：34/23，43/10', []],
  ['二中二05/18 22/31 40/46100', []],
])('%s', (text, orders) => expect(ordersOf(text)).toEqual(orders))

// A line that nobody can read holds no other, and the lists around it go on.
test.each([
  ['三中三01.02.03各10\n包紫波100\n04.05.06各10', ['包紫波100']],
  ['平特鸡100\n小三百', ['小三百']],
  ['连肖\n鼠牛10', []], // may rule what stands below
])('%s', (text, bets) =>
  expect(
    segmentsOf(text)
      .flatMap(unreadableBets)
      .map(({ start, end }) => text.slice(start, end)),
  ).toEqual(bets),
)

test('what is no order alone is read together with its neighbour, and holds no other', () => {
  const texts = analysed(segmentsOf('复式2,3连肖虎兔猴鸡各10\n包红波100')).map(({ text }) => text)
  expect(texts).toEqual(['复式2,3连肖虎兔猴鸡各10', '包红波100'])
})
