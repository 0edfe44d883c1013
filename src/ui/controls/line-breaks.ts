import { noChange } from 'lit-html'
import { type ChildPart, Directive, directive } from 'lit-html/directive.js'

/** Orders and sums that may break behind their signs and before 各组200, never inside a number. The text stays the same. */
export const breakable = directive(
  class extends Directive {
    private shown: string | undefined

    render(text: string): unknown {
      return text
    }

    override update(_part: ChildPart, [text]: [string]): unknown {
      if (text === this.shown) return noChange
      this.shown = text
      const pieces = new DocumentFragment()
      for (const piece of text.split(BREAKS)) pieces.append(piece, document.createElement('wbr'))
      pieces.lastChild?.remove()
      return pieces
    }
  },
)

/** Of the points and commas only those of a list: 01.02.03 may break, 1.75 may not. */
const BREAKS = /(?<=[-+=×])|(?<=组)(?=各)|(?<=\d\d[.,])(?=\d\d[.,]\d\d)|(?<=[.,]\d\d[.,])(?=\d\d)/
