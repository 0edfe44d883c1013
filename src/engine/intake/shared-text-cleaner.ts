// Not built yet.

/** A shared chat without stickers, preface and dividers. A text that has none comes back as it is. */
export function cleanSharedWechatText(source: string): string {
  return source
}
