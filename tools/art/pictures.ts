import type { Picture } from '#content/art/draw/Picture';
import type { PictureInfo } from '#engine/assets/Manifest';
import { Crew } from '#tools/art/Crew';
import type { Ledger } from '#tools/art/Ledger';
import { densityOf, pixelSize, recipeOf, type Sheet } from '#tools/art/raster';

const QUALITY = 88;
/** Nobody sees single pixels of large pictures, and the first minutes wait for them. */
const [LARGE, QUALITY_OF_LARGE] = [1_200_000, 78];
/** Blocks that nobody sees in a picture show when a part of it is stretched over a panel. */
const LOSSLESS = 100;
/** Keeps neighbours in a shared file from shining through at the rims. */
const GAP = 4;

type Facts = Omit<PictureInfo, 'file' | 'frame'>;

function facts(picture: Picture): Facts {
  const { width, height, insets } = picture;
  return { width, height, density: densityOf(picture), ...(insets && { insets }) };
}

export const draughtsmen = new Crew<Sheet, Uint8Array>('./drawing.ts');

const drawLater = (ledger: Ledger, file: string, sheet: Sheet): Promise<void> => {
  const { pictures, places, size, quality } = sheet;
  const recipe = [quality, ...size, ...places, ...pictures.map(recipeOf)].join('\n');
  return ledger.later(file, recipe, () => draughtsmen.make(sheet));
};

export async function buildPicture(ledger: Ledger, key: string, picture: Picture): Promise<PictureInfo> {
  const file = `${key}.webp`;
  await drawLater(ledger, file, { pictures: [picture], places: [[0, 0]], size: pixelSize(picture), quality: QUALITY });
  return { ...facts(picture), file };
}

/** Draws pictures into one file, each at its place in pixels. */
export function drawTogether(
  ledger: Ledger,
  file: string,
  pictures: Picture[],
  places: [x: number, y: number][],
  size: [width: number, height: number],
): Promise<void> {
  const quality = pictures.some(({ insets }) => insets) ? LOSSLESS : size[0] * size[1] > LARGE ? QUALITY_OF_LARGE : QUALITY;
  return drawLater(ledger, file, { pictures, places, size, quality });
}

/** One file for many small pictures that are needed together. Those that get stretched have a second one, which is heavy. */
export async function buildAtlas(
  ledger: Ledger,
  name: string,
  pictures: [key: string, picture: Picture][],
): Promise<[string, PictureInfo][]> {
  const [stretched, plain] = [true, false].map((isStretched) => pictures.filter(([, { insets }]) => Boolean(insets) === isStretched));
  const sheets = await Promise.all([buildSheet(ledger, `${name}.webp`, plain!), buildSheet(ledger, `${name}_stretched.webp`, stretched!)]);
  return sheets.flat();
}

async function buildSheet(ledger: Ledger, file: string, pictures: [key: string, picture: Picture][]): Promise<[string, PictureInfo][]> {
  if (!pictures.length) return [];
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

/** Rows of falling height, as wide as the widest picture at least. */
export function pack(
  sizes: [width: number, height: number][],
  width = Math.max(1024, ...sizes.map(([each]) => each)),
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
