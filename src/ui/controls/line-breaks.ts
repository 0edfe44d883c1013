import { noChange } from 'lit-html'
import { type ChildPart, Directive, directive } from 'lit-html/directive.js'

/** An order or a sum that may break behind its signs, never inside a number. The text stays the same. */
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
      for (const piece of text.split(BEHIND_SIGNS)) pieces.append(piece, document.createElement('wbr'))
      pieces.lastChild?.remove()
      return pieces
    }
  },
)

const BEHIND_SIGNS = /(?<=[-+=×])/
