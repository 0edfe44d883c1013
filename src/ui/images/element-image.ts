// Not built yet.
import type { ImagePart } from './image-parts'

/** A part of an element as it looks on the page. */
export async function elementImage(
  element: HTMLElement,
  part: ImagePart & { readonly width: number },
  scale: number,
): Promise<HTMLCanvasElement> {
  throw new Error('图片生成失败')
}
