// Not built yet.
import { HEADING_TESTS, type HeadingTests } from './business-headings'

export interface NameRules {
  /** A line that is a time stamp names nobody. */
  readonly timestampLineIsNoName: boolean
  /** Times that are never a name. */
  readonly refuses: (value: string) => boolean
  /** A name may hold a word for an attribute. */
  readonly attributeTermsAllowed: boolean
  /** 88: 10号20元 may come from 88. */
  readonly numericInlineNames: boolean
}

export interface NameTests {
  /** The name on a line that is nothing but a name and a colon. */
  standaloneWechatNicknameSurface(line: string): string | undefined
  /** The strict test, for names with their message behind them. */
  isWechatNicknameCandidate(value: string): boolean
  isInlineWechatNicknameCandidate(value: string, body: string): boolean
  /** The test for a name that stands alone: what follows must still prove it. */
  isStandaloneNicknameMessageEvidenceCandidate(value: string): boolean
  /** A head that adds nothing to the message of its owner. */
  isContextOnlyStandaloneNicknameHead(value: string, owner: string): boolean
  isStandaloneWechatNicknameHeader(line: string): boolean
}

/** May this be a nickname? */
export function createNameTests(headings: HeadingTests, rules: NameRules): NameTests {
  return {
    standaloneWechatNicknameSurface: () => undefined,
    isWechatNicknameCandidate: () => false,
    isInlineWechatNicknameCandidate: () => false,
    isStandaloneNicknameMessageEvidenceCandidate: () => false,
    isContextOnlyStandaloneNicknameHead: () => false,
    isStandaloneWechatNicknameHeader: () => false,
  }
}

export const NAME_TESTS = createNameTests(HEADING_TESTS, {
  timestampLineIsNoName: true,
  refuses: () => false,
  attributeTermsAllowed: true,
  numericInlineNames: true,
})

export const {
  standaloneWechatNicknameSurface,
  isWechatNicknameCandidate,
  isInlineWechatNicknameCandidate,
  isStandaloneNicknameMessageEvidenceCandidate,
  isContextOnlyStandaloneNicknameHead,
  isStandaloneWechatNicknameHeader,
} = NAME_TESTS

/** Punctuation and signs alone may be a name. */
export const DECORATIVE_WECHAT_NICKNAME_PATTERN = /(?!)/u

export function hasWechatNicknameIdentity(value: string): boolean {
  return false
}

export function hasDecorativeWechatNicknameIdentity(value: string): boolean {
  return false
}
