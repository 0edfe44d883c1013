import { expect, test } from 'vitest'
import { withoutUnseenCharacters } from './unseen-characters'

test.each([
  ['平特马\u200B兔\u2060各1\u00AD00\u0007', '平特马兔各100'],
  ['\uFEFF\u202A阿强\u202C:\r\n05\t各10', '阿强:\r\n05\t各10'],
  ['阿\u200D强', '阿强'],
  ['06.1\uFE0F7.3\uFE008各\u3164二十\u{E0041}\u{E0100}', '06.17.38各二十'],
  ['👨‍👩‍👧: ❤️‍🔥 1️⃣ 🏴󠁧󠁢󠁳󠁣󠁴󠁿', '👨‍👩‍👧: ❤️‍🔥 1️⃣ 🏴󠁧󠁢󠁳󠁣󠁴󠁿'], // made of several characters, of which some are unseen
])('%j is read as %j', (text, read) => expect(withoutUnseenCharacters(text)).toBe(read))
