import { createCanvas } from '@napi-rs/canvas';
import type { PictureInfo } from '#engine/assets/Manifest';
import type { Picture } from '#content/art/draw/Picture';
import type { Ledger } from '#tools/art/Ledger';
import { densityOf, draw, pixelSize, recipeOf } from '#tools/art/raster';

const QUALITY = 88;
/** Blocks that nobody sees in a picture show when a part of it is stretched over a panel. */
const LOSSLESS = 100;
/** Keeps neighbours in a shared file from shining through at the rims. */
const GAP = 4;

type Facts = Omit<PictureInfo, 'file' | 'frame'>;

function facts(picture: Picture): Facts {
  const { width, height, insets } = picture;
  return { width, height, density: densityOf(picture), ...(insets && { insets }) };
}

async function encodePicture(picture: Picture): Promise<Buffer> {
  return (await draw(picture)).encode('webp', QUALITY);
}

export async function buildPicture(ledger: Ledger, key: string, picture: Picture): Promise<PictureInfo> {
  const file = `${key}.webp`;
  await ledger.file(file, `${QUALITY} ${recipeOf(picture)}`, () => encodePicture(picture));
  return { ...facts(picture), file };
}

/** Draws pictures into one file, each at its place in pixels. */
export async function drawTogether(
  ledger: Ledger,
  file: string,
  pictures: Picture[],
  places: [x: number, y: number][],
  size: [width: number, height: number],
): Promise<void> {
  const quality = pictures.some(({ insets }) => insets) ? LOSSLESS : QUALITY;
  const recipe = [quality, ...size, ...places, ...pictures.map(recipeOf)].join('\n');
  await ledger.file(file, recipe, async () => {
    const canvas = createCanvas(...size);
    const drawn = await Promise.all(pictures.map(draw));
    drawn.forEach((image, i) => canvas.getContext('2d').drawImage(image, ...places[i]!));
    return canvas.encode('webp', quality);
  });
}

/** One file for many small pictures that are needed together. */
export async function buildAtlas(
  ledger: Ledger,
  name: string,
  pictures: [key: string, picture: Picture][],
): Promise<[string, PictureInfo][]> {
  const file = `${name}.webp`;
  const { places, width, height } = pack(pictures.map(([, picture]) => pixelSize(picture)));
  await drawTogether(
    ledger,
    file,
    pictures.map(([, picture]) => picture),
    places,
    [width, height],
  );
  return pictures.map(([key, picture], i) => [key, { ...facts(picture), file, frame: [...places[i]!, ...pixelSize(picture)] }]);
}

/** Rows of falling height. */
export function pack(
  sizes: [width: number, height: number][],
  width = 1024,
): { places: [x: number, y: number][]; width: number; height: number } {
  const places: [number, number][] = [];
  let x = 0;
  let y = 0;
  let row = 0;
  const order = sizes.map((_, i) => i).sort((a, b) => sizes[b]![1] - sizes[a]![1]);
  for (const i of order) {
    const [w, h] = sizes[i]!;
    if (x + w > width) {
      x = 0;
      y += row + GAP;
      row = 0;
    }
    places[i] = [x, y];
    x += w + GAP;
    row = Math.max(row, h);
  }
  return { places, width, height: y + row };
}
