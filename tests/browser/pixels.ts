import { createCanvas, loadImage, type SKRSContext2D } from '@napi-rs/canvas';

export type Area = [x: number, y: number, width: number, height: number];

export async function decode(screenshot: Buffer): Promise<SKRSContext2D> {
  const image = await loadImage(screenshot);
  const pen = createCanvas(image.width, image.height).getContext('2d');
  pen.drawImage(image, 0, 0);
  return pen;
}

/** The part of their points in which two areas of a picture differ visibly. */
export function difference(picture: SKRSContext2D, one: Area, other: Area): number {
  const [a, b] = [picture.getImageData(...one).data, picture.getImageData(...other).data];
  const differs = (at: number): boolean => Math.abs(a[at]! - b[at]!) > 24;
  let different = 0;
  for (let at = 0; at < a.length; at += 4) if (differs(at) || differs(at + 1) || differs(at + 2)) different++;
  return different / (a.length / 4);
}

/** How far the colours of its most colourful point lie apart: 0 where all is grey. */
export function colourfulness(picture: SKRSContext2D, area: Area): number {
  const { data } = picture.getImageData(...area);
  let most = 0;
  for (let at = 0; at < data.length; at += 4) {
    const [red, green, blue] = [data[at]!, data[at + 1]!, data[at + 2]!];
    most = Math.max(most, Math.max(red, green, blue) - Math.min(red, green, blue));
  }
  return most;
}
