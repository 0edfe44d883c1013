// Not built yet.

/** A stretch of a long picture, in pixels of the page. */
export interface ImagePart {
  readonly top: number
  readonly height: number
}

/** Where a long picture is cut, and how sharp it can be; never through a row whose lower edge is given. */
export function imageParts(
  size: { readonly width: number; readonly height: number },
  rowEdges: readonly number[],
): { readonly parts: readonly ImagePart[]; readonly scale: number } {
  return { parts: [], scale: 1 }
}
