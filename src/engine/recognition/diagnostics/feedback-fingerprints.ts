/** Hashes by which equal failures are found again without keeping their text. */
export const buildRecognitionFeedbackFingerprints = (input: {
  readonly sourceText: string
  readonly evidenceShape: unknown
  readonly canonicalShape: unknown
  readonly intentGapShape: unknown
  readonly businessDifferenceShape: unknown
  readonly deduplicationShape: unknown
}) => ({
  algorithm: 'sha256',
  rawShape: fingerprint('raw-shape', input.sourceText.normalize('NFKC')),
  evidence: fingerprint('evidence', input.evidenceShape),
  canonical: fingerprint('canonical', input.canonicalShape),
  intentGap: fingerprint('intent-gap', input.intentGapShape),
  businessDifference: fingerprint('business-difference', input.businessDifferenceShape),
  deduplication: fingerprint('deduplication', input.deduplicationShape),
})

/** The namespace keeps equal values of different stages apart. */
export const fingerprint = (namespace: string, value: unknown): string =>
  sha256(`recognition-feedback:${namespace}:v1\0${typeof value === 'string' ? value : stableJson(value)}`)

/** Equal records give equal text, in whatever order their members were written. */
export const stableJson = (value: unknown): string => JSON.stringify(stableValue(value))

/** The value with the members of every record in the order of their names. */
function stableValue(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(stableValue)
  if (typeof value !== 'object' || value === null) return value
  const members = new Map<string, unknown>(Object.entries(value))
  return Object.fromEntries([...members.keys()].sort().map((name) => [name, stableValue(members.get(name))]))
}

// SHA-256 by hand: the platform's own is asynchronous, and the engine answers at once.

/** The hash of the text in UTF-8, as 64 hexadecimal digits. */
export function sha256(text: string): string {
  const message = padded(utf8(text))
  let state = INITIAL_STATE
  for (let start = 0; start < message.byteLength; start += BLOCK_BYTES) {
    state = compressed(state, messageSchedule(message, start))
  }
  return state.map((word) => word.toString(16).padStart(8, '0')).join('')
}

const BLOCK_BYTES = 64

function utf8(text: string): readonly number[] {
  const bytes: number[] = []
  for (const character of text) {
    const point = character.codePointAt(0) ?? 0
    const isLoneSurrogate = point >= 0xd800 && point <= 0xdfff
    bytes.push(...utf8Bytes(isLoneSurrogate ? 0xfffd : point))
  }
  return bytes
}

function utf8Bytes(point: number): readonly number[] {
  const rest = (shift: number): number => 0x80 | ((point >> shift) & 0x3f)
  if (point < 0x80) return [point]
  if (point < 0x800) return [0xc0 | (point >> 6), rest(0)]
  if (point < 0x10000) return [0xe0 | (point >> 12), rest(6), rest(0)]
  return [0xf0 | (point >> 18), rest(12), rest(6), rest(0)]
}

/** Whole blocks: the bytes, a one bit, zeros, and the number of bits in the last eight bytes. */
function padded(bytes: readonly number[]): DataView {
  const blockCount = Math.ceil((bytes.length + 1 + 8) / BLOCK_BYTES)
  const message = new Uint8Array(blockCount * BLOCK_BYTES)
  message.set(bytes)
  message[bytes.length] = 0x80
  const view = new DataView(message.buffer)
  view.setBigUint64(message.length - 8, BigInt(bytes.length) * 8n)
  return view
}

/** The 16 words of a block, and 48 more that are mixed from them. */
function messageSchedule(message: DataView, start: number): Uint32Array {
  const words = new Uint32Array(ROUND_CONSTANTS.length)
  const word = (place: number): number => words[place] ?? 0
  for (let place = 0; place < words.length; place += 1) {
    if (place < 16) {
      words[place] = message.getUint32(start + place * 4)
      continue
    }
    const early = word(place - 15)
    const late = word(place - 2)
    const mixedEarly = rotated(early, 7) ^ rotated(early, 18) ^ (early >>> 3)
    const mixedLate = rotated(late, 17) ^ rotated(late, 19) ^ (late >>> 10)
    words[place] = word(place - 16) + mixedEarly + word(place - 7) + mixedLate
  }
  return words
}

type HashState = readonly [number, number, number, number, number, number, number, number]

function compressed(state: HashState, schedule: Uint32Array): HashState {
  let [a, b, c, d, e, f, g, h] = state
  for (const [round, constant] of ROUND_CONSTANTS.entries()) {
    const choice = (e & f) ^ (~e & g)
    const majority = (a & b) ^ (a & c) ^ (b & c)
    const first = h + (rotated(e, 6) ^ rotated(e, 11) ^ rotated(e, 25)) + choice + constant + (schedule[round] ?? 0)
    const second = (rotated(a, 2) ^ rotated(a, 13) ^ rotated(a, 22)) + majority
    ;[a, b, c, d, e, f, g, h] = [(first + second) | 0, a, b, c, (d + first) | 0, e, f, g]
  }
  const [a0, b0, c0, d0, e0, f0, g0, h0] = state
  return [
    (a0 + a) >>> 0,
    (b0 + b) >>> 0,
    (c0 + c) >>> 0,
    (d0 + d) >>> 0,
    (e0 + e) >>> 0,
    (f0 + f) >>> 0,
    (g0 + g) >>> 0,
    (h0 + h) >>> 0,
  ]
}

const rotated = (word: number, bits: number): number => (word >>> bits) | (word << (32 - bits))

// biome-ignore format: a table
const INITIAL_STATE: HashState = [
  0x6a09e667, 0xbb67ae85, 0x3c6ef372, 0xa54ff53a, 0x510e527f, 0x9b05688c, 0x1f83d9ab, 0x5be0cd19,
]

// biome-ignore format: a table
const ROUND_CONSTANTS: readonly number[] = [
  0x428a2f98, 0x71374491, 0xb5c0fbcf, 0xe9b5dba5, 0x3956c25b, 0x59f111f1, 0x923f82a4, 0xab1c5ed5,
  0xd807aa98, 0x12835b01, 0x243185be, 0x550c7dc3, 0x72be5d74, 0x80deb1fe, 0x9bdc06a7, 0xc19bf174,
  0xe49b69c1, 0xefbe4786, 0x0fc19dc6, 0x240ca1cc, 0x2de92c6f, 0x4a7484aa, 0x5cb0a9dc, 0x76f988da,
  0x983e5152, 0xa831c66d, 0xb00327c8, 0xbf597fc7, 0xc6e00bf3, 0xd5a79147, 0x06ca6351, 0x14292967,
  0x27b70a85, 0x2e1b2138, 0x4d2c6dfc, 0x53380d13, 0x650a7354, 0x766a0abb, 0x81c2c92e, 0x92722c85,
  0xa2bfe8a1, 0xa81a664b, 0xc24b8b70, 0xc76c51a3, 0xd192e819, 0xd6990624, 0xf40e3585, 0x106aa070,
  0x19a4c116, 0x1e376c08, 0x2748774c, 0x34b0bcb5, 0x391c0cb3, 0x4ed8aa4a, 0x5b9cca4f, 0x682e6ff3,
  0x748f82ee, 0x78a5636f, 0x84c87814, 0x8cc70208, 0x90befffa, 0xa4506ceb, 0xbef9a3f7, 0xc67178f2,
]
