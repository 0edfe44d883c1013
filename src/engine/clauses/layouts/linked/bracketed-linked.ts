// Not built yet.

import type { ClauseRecogniser } from '../../clause-message'

/** 【鼠牛】【虎兔】二连肖各10: groups in brackets, title and price at the end. */
export const bracketedLinkedGroupsSharedSuffixScope: ClauseRecogniser = () => undefined
