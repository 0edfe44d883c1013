import { expect, test } from 'vitest'
import { inShort, nestedBuilds } from '../../messages-for-tests'
import { genericClauseSegmentation } from '../../segmentation/generic-segmentation'
import { orderOf } from '../../segmentation/orders-for-tests'
import { trailingUnboundGameplayScope } from './trailing-gameplay'

test.each([
  // A further play
  ['特码01各10，三中三', ''],
  ['特码01各10，02.03三中三', ''],
  ['特码01各10 02.03三中三', ''],
  ['特码01各10，02.03三中三20元', ''],
  ['特码01各10，三中三02', ''],
  ['特码01各10，三中三香港', ''],
  ['特码01，三中三', ''],
  ['特码01各10 02，三中三', ''],
  ['复01.02.03三中二三中三各10', ''],
  ['01.02.03三中二各10三中三', ''],
  // The only play
  ['01.02.03.04各10三中三', ''],
  ['01.02.03各10三中三', ''],
  ['01.02.03/04.05.06各10三中三', ''],
  ['01.02.03.04一个号10元三中三', ''],
  ['01.02.03.03各10三中三', ''],
  ['复01.02.03.04各10三中三', ''],
  ['01.02.03.04各10特码', ''],
  ['01各10，02.03三中三20元', ''],
  ['01各10 鼠特肖20元', ''],
  ['01各10，鼠。特肖20元', ''],
  ['01各10，02.03.04三中三各20元', ''],
  ['01各10，鼠牛/虎兔二连肖20元', ''],
  ['01各10三中三20元', ''],
])('%s', (text, expected) => {
  const message = orderOf(text)
  const model = trailingUnboundGameplayScope(message, nestedBuilds(genericClauseSegmentation))
  console.log(text, '=>', model && inShort(message, model))
})
