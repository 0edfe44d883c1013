/**
 * Control and format characters, fillers, variation selectors. Nobody sees them in a chat, so they part no word and make no
 * other name. Those that emoji are made of stay inside them.
 */
export const UNSEEN = new RegExp(
  [
    '[^\\P{Cc}\\s\\u0085]',
    '(?![\\u200C\\u200D\\uFE0F\\u{E0020}-\\u{E007F}])[\\p{Cf}\\p{Default_Ignorable_Code_Point}]',
    '(?<!\\p{Extended_Pictographic})\\uFE0F(?!\\u20E3)',
    '(?<!🏴[\\u{E0020}-\\u{E007F}]{0,6})[\\u{E0020}-\\u{E007F}]',
    '(?<![\\p{Extended_Pictographic}\\p{Emoji_Modifier}\\uFE0F])[\\u200C\\u200D]',
    '[\\u200C\\u200D](?!\\p{Extended_Pictographic})',
  ].join('|'),
  'gu',
)

export const withoutUnseenCharacters = (text: string): string => text.replace(UNSEEN, '')
