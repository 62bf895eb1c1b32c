import { writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { emblemNames, thingNames } from '#content/art/draw/icons';
import { NAMED, pictureFor } from '#content/art/pictures/pictureFor';
import { draw } from '#tools/art/raster';
import { wantedPaths } from '#tools/art/wanted';

const HELP = `npx tsx tools/art/sheet.ts PATTERN [FILE]   pictures whose path holds PATTERN, as one labelled picture (sheet.png)
npx tsx tools/art/sheet.ts --find WORD [FILE]  what the two picture sets have by that word`;

const CELL = 150;
const COLUMNS = 10;
const LIMIT = 400;

async function sheet(names: string[], file: string): Promise<void> {
  GlobalFonts.registerFromPath(fileURLToPath(import.meta.resolve('@fontsource/noto-sans-sc/files/noto-sans-sc-latin-500-normal.woff2')), 'Sheet');
  const shown = names.slice(0, LIMIT);
  const canvas = createCanvas(COLUMNS * CELL, Math.max(1, Math.ceil(shown.length / COLUMNS)) * CELL);
  const g = canvas.getContext('2d');
  g.fillStyle = '#8fb3cf';
  g.fillRect(0, 0, canvas.width, canvas.height);
  g.font = '11px Sheet';
  g.textAlign = 'center';
  g.fillStyle = '#000';
  for (const [i, name] of shown.entries()) {
    const picture = await draw(pictureFor(name));
    const x = (i % COLUMNS) * CELL + CELL / 2;
    const y = Math.floor(i / COLUMNS) * CELL + CELL / 2;
    const scale = Math.min(1, (CELL - 30) / picture.width, (CELL - 30) / picture.height);
    g.drawImage(picture, x - (picture.width * scale) / 2, y - 8 - (picture.height * scale) / 2, picture.width * scale, picture.height * scale);
    g.fillText(name.slice(-26), x, y + 70);
  }
  await writeFile(file, await canvas.encode('png'));
  console.log(`${shown.length} of ${names.length} in ${file}`);
}

const [first, second, third] = process.argv.slice(2);
if (!first) console.log(HELP);
else if (first === '--find') {
  const word = second ?? '';
  const things = thingNames().filter((name) => name.includes(word)).map((name) => `shuzhi/item_${name}`);
  const emblems = emblemNames().filter((name) => name.includes(word)).map((name) => `shuzhi/skill_${name}`);
  await sheet([...things, ...emblems], third ?? 'sheet.png');
} else {
  const paths = new Set([...Object.keys(NAMED), ...(await wantedPaths())]);
  const found = [...paths].filter((path) => path.includes(first));
  await sheet(found.length ? found : [first], second ?? 'sheet.png');
}
