/*
 * Paints pictures as pixels. `markup` wraps a body in an SVG of the right size, with `fitted`
 * scaling it where asked; `draw` paints that on a canvas and puts the lettering on top, and
 * `render` gathers several pictures in one WebP file. A picture is measured in its own units,
 * which the density turns into pixels, whereas the places and size of a sheet are pixels already.
 */
import { lights } from '#content/art/draw/finish';
import type { Lettering, Picture } from '#content/art/draw/Picture';
import { group } from '#content/art/draw/shapes';
import { measure } from '#tools/art/measure';
import { createCanvas, GlobalFonts, loadImage, type Canvas, type SKRSContext2D } from '@napi-rs/canvas';
import { fileURLToPath } from 'node:url';

/** A letter comes from the first font that has it. */
const FONTS = ['sc/files/noto-sans-sc-chinese-simplified', 'tc/files/noto-sans-tc-chinese-traditional', 'kr/files/noto-sans-kr-korean',
  'jp/files/noto-sans-jp-japanese', 'sc/files/noto-sans-sc-vietnamese', 'sc/files/noto-sans-sc-latin'];

export const densityOf = (picture: Picture) => picture.density ?? 2;

export function pixelSize(picture: Picture): [width: number, height: number] {
  const density = densityOf(picture);
  return [Math.ceil(picture.width * density), Math.ceil(picture.height * density)];
}

/** Two pictures with the same recipe look the same. */
export const recipeOf = (picture: Picture) => markup(picture) + (picture.lettering ? JSON.stringify(picture.lettering) : '');

function markup(picture: Picture): string {
  const [width, height] = pixelSize(picture);
  // Worked out from the rounded pixels, so that the scale stays exactly the density: a width of
  // 10.3 at density 2 gives 21 pixels and a view of 10.5.
  const view = `0 0 ${width / densityOf(picture)} ${height / densityOf(picture)}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view}">${lights(picture.body)}${fitted(picture)}</svg>`;
}

/** Keeps an outline from touching the edge. */
const MARGIN = 2;

function fitted({ fit, width, height, body }: Picture): string {
  if (!fit) return body;
  const [x, y, w, h] = measure(body);
  // The tighter side decides: a body of 48 by 24 in a picture of 100 by 100 gets min(96 / 48, 96 /
  // 24) = 2.
  const scale = Math.min((width - MARGIN * 2) / w, (height - MARGIN * 2) / h);
  // With `foot` the lower edge rests on the margin, so that body starts at 100 - 2 - 48 = 50; any
  // other fit centres it, at 26.
  const free = fit === 'foot' ? height - MARGIN - h * scale : (height - h * scale) / 2;
  // The inner group brings the corner of the scaled body to 0, 0, and the outer one moves it to
  // its place.
  return group(group(body, { x: -x * scale, y: -y * scale, scale }), { x: (width - w * scale) / 2, y: free });
}

export async function draw(picture: Picture): Promise<Canvas> {
  const canvas = createCanvas(...pixelSize(picture));
  const g = canvas.getContext('2d');
  g.drawImage(await loadImage(Buffer.from(markup(picture))), 0, 0);
  if (picture.lettering) {
    // Lettering is given in units of the picture, unlike the image above, which already has its
    // full size in pixels.
    g.scale(densityOf(picture), densityOf(picture));
    letter(g, picture.lettering);
  }
  return canvas;
}

/** Pictures that share a file, each at its place in pixels. */
export interface Sheet {
  pictures: Picture[];
  places: [x: number, y: number][];
  size: [width: number, height: number];
  /** Of the file, up to 100. */
  quality: number;
}

export async function render({ pictures, places, size, quality }: Sheet): Promise<Uint8Array> {
  const canvas = createCanvas(...size);
  const g = canvas.getContext('2d');
  for (const [i, picture] of pictures.entries()) g.drawImage(await draw(picture), ...places[i]!);
  return canvas.encode('webp', quality);
}

function letter(g: SKRSContext2D, { text, x, y, size, color, outline, rim }: Lettering): void {
  g.font = `${size}px ${letteringFonts()}`;
  g.textAlign = 'center';
  g.textBaseline = 'middle';
  g.lineJoin = 'round';
  // Half of a stroke lies outside the letter, so the wider rim has to come first: at size 40 it
  // reaches out by 8, and the outline then covers the inner 5.
  if (rim) {
    g.lineWidth = size * 0.4;
    g.strokeStyle = rim;
    g.strokeText(text, x, y);
  }
  g.lineWidth = size / 4;
  g.strokeStyle = outline;
  g.strokeText(text, x, y);
  g.fillStyle = typeof color === 'string' ? color : shades(g, color, y, size);
  g.fillText(text, x, y);
}

function shades(g: SKRSContext2D, colors: readonly string[], y: number, size: number): CanvasGradient {
  // Runs over 0.84 of the size around the middle line: from 79 to 121 for y 100 and size 50. It
  // needs two colors or more, since the stops are spread by dividing by one less than their
  // number.
  const gradient = g.createLinearGradient(0, y - size * 0.42, 0, y + size * 0.42);
  colors.forEach((color, index) => gradient.addColorStop(index / (colors.length - 1), color));
  return gradient;
}

function letteringFonts(): string {
  const names = FONTS.map((_, index) => `Lettering${index}`);
  // The fonts are registered together, so the first name answers for all of them.
  if (!GlobalFonts.has(names[0]!)) {
    FONTS.forEach((file, index) =>
      GlobalFonts.registerFromPath(fileURLToPath(import.meta.resolve(`@fontsource/noto-sans-${file}-900-normal.woff2`)), names[index])
    );
  }
  return names.join();
}
