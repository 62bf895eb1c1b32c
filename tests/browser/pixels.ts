import { createCanvas, loadImage } from '@napi-rs/canvas';

export type Area = [x: number, y: number, width: number, height: number];

/** Red, green, blue and alpha of each point of a part of a screenshot. */
export async function pixels(picture: Buffer, [x, y, width, height]: Area): Promise<Uint8ClampedArray> {
  const image = await loadImage(picture);
  const pen = createCanvas(image.width, image.height).getContext('2d');
  pen.drawImage(image, 0, 0);
  return pen.getImageData(x, y, width, height).data;
}

/** The part of their points in which two areas of a screenshot differ visibly. */
export async function difference(picture: Buffer, one: Area, other: Area): Promise<number> {
  const [a, b] = [await pixels(picture, one), await pixels(picture, other)];
  let different = 0;
  for (let at = 0; at < a.length; at += 4) {
    if (Math.max(Math.abs(a[at]! - b[at]!), Math.abs(a[at + 1]! - b[at + 1]!), Math.abs(a[at + 2]! - b[at + 2]!)) > 24) different++;
  }
  return different / (a.length / 4);
}
