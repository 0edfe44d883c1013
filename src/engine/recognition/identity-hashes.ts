/** Ids of messages and orders, made of places and content so that equal input gives equal ids. */

/** FNV-1a over UTF-16 units, in base 36. */
export function stableIdentityHash(text: string): string {
  let hash = 2_166_136_261
  for (let index = 0; index < text.length; index += 1) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16_777_619)
  }
  return (hash >>> 0).toString(36)
}

export function createOrderId(orderIndex: number, sourceStart: number, sourceEnd: number): string {
  return `semantic-order-${orderIndex + 1}-${sourceStart}-${sourceEnd}`
}
