import { createCanvas, loadImage, type Canvas } from '@napi-rs/canvas';
import type { Picture } from '#content/art/draw/Picture';

export const densityOf = (picture: Picture) => picture.density ?? 2;

export function pixelSize(picture: Picture): [width: number, height: number] {
  const density = densityOf(picture);
  return [Math.ceil(picture.width * density), Math.ceil(picture.height * density)];
}

export function markup(picture: Picture): string {
  const [width, height] = pixelSize(picture);
  const view = `0 0 ${width / densityOf(picture)} ${height / densityOf(picture)}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view}">${picture.body}</svg>`;
}

export async function draw(picture: Picture): Promise<Canvas> {
  const canvas = createCanvas(...pixelSize(picture));
  canvas.getContext('2d').drawImage(await loadImage(Buffer.from(markup(picture))), 0, 0);
  return canvas;
}
