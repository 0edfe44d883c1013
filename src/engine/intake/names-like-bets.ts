import { DRAW_SAID } from '../language/draws'
import { PERSON } from '../language/leads'
import { matching } from '../language/source-text'
import { PLAY_NAME } from '../language/written-plays'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'

/** 千千, 红红, 二狗, 百万, 和平: its words say a number, a colour or a play, and somebody is called so. */
export const isNameLikeBet = (name: string): boolean => isPetName(name) || FORM_OF_ADDRESS.test(name)

/** 牛牛, 香香. But 谢谢 is said to somebody. */
export const isPetName = (name: string): boolean => /^([^\P{L}谢])\1+$/u.test(name)

/** 小五, 小搏, 大包, 老肖, 二狗, 三毛, 五毛, 写单, 88号, 88(22345), 小会20. But 小双 and 老澳 are played, and 小赌 leads to a bet. */
export const FORM_OF_ADDRESS = matching('u')`
  ^(?:
    [小大][一二三四五六七八九十百千万包连组特]|老[一二三四五六七八九十万包连肖]|[二三][毛${ZODIAC_TEXT}]|[四五六七八九]毛|百万|和平
    |[写报打]单|[5-9]\d号|[^\s:：]+\(\d{5,}\)|(?=小[^买打下赌])${PERSON}|${PERSON}\d{1,4}
  )$
`

/** 香港小陈, 三中三老李, 二中二小王的: somebody, or what he plays. */
export const PERSON_BEHIND_TITLE = new RegExp(`^(?:${PLAY_NAME}|${DRAW_SAID})${PERSON}的?$`, 'u')
