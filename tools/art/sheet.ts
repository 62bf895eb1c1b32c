/*
 * A command line tool that lays out many pictures, or moments of animations, on one labelled PNG.
 * The first argument picks the mode: `--play` films built models with `film`, `--find` gathers
 * icon names by a word, and anything else is looked for in the known picture paths. The last two
 * end in `sheet`. Both painters stop at a fixed number of entries and print how many of the whole
 * they show.
 */
import { emblemNames, thingNames } from '#content/art/draw/icons';
import { NAMED, pictureFor } from '#content/art/pictures/pictureFor';
import { pictureKey, type Manifest } from '#engine/assets/Manifest';
import { draw } from '#tools/art/raster';
import { wantedPaths } from '#tools/art/wanted';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const HELP = `npx tsx tools/art/sheet.ts PATTERN [FILE]   pictures whose path holds PATTERN, as one labelled picture (build/sheet.png)
npx tsx tools/art/sheet.ts --find WORD [FILE]  what the two picture sets have by that word
npx tsx tools/art/sheet.ts --play PATTERN [ACTION,…] [FILE]  models at eight moments of each action`;

/**
 * Relative, so the tool has to be started in the folder that holds `build`.
 */
const ASSETS = 'build/assets';
const CELL = 150;
const COLUMNS = 10;
const LIMIT = 400;

async function sheet(names: string[], file: string): Promise<void> {
  GlobalFonts.registerFromPath(
    fileURLToPath(import.meta.resolve('@fontsource/noto-sans-sc/files/noto-sans-sc-latin-500-normal.woff2')),
    'Sheet',
  );
  const shown = names.slice(0, LIMIT);
  // One row at least, so that an empty list still gives a canvas with some height.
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
    // Only ever shrinks: 240 by 60 pixels get 120 / 240 = 0.5, while small pictures keep their
    // size.
    const scale = Math.min(1, (CELL - 30) / picture.width, (CELL - 30) / picture.height);
    g.drawImage(
      picture,
      x - (picture.width * scale) / 2,
      y - 8 - (picture.height * scale) / 2,
      picture.width * scale,
      picture.height * scale,
    );
    // Keeps the end of a long path, where the name is. The text sits 70 below the middle, clear of
    // the picture, which reaches 52 at most.
    g.fillText(name.slice(-26), x, y + 70);
  }
  await writeFile(file, await canvas.encode('png'));
  console.log(`${shown.length} of ${names.length} in ${file}`);
}

const MOMENTS = 8;
/** Room for leaps, lunges and long weapons. */
const FRAME = 210;

/** A row for each action of each model; the models must have been built. */
async function film(pattern: RegExp, wanted: string[] | null, file: string): Promise<void> {
  // Loaded here, so that the other modes do without it.
  const { StagedModel } = await import('#tools/art/stage');
  const manifest = JSON.parse(await readFile(join(ASSETS, 'manifest.json'), 'utf8')) as Manifest;
  const rows = Object.keys(manifest.models)
    .filter((key) => pattern.test(key))
    .flatMap((key) => {
      const { actions } = manifest.skeletons[manifest.models[key]!.skeleton]!;
      return Object.entries(actions)
        .filter(([name]) => !wanted || wanted.includes(name))
        .map(([name, { seconds }]) => ({ key, name, seconds }));
    });
  // Holds the canvas to 60 * 210 = 12600 pixels of height.
  const shown = rows.slice(0, 60);
  const canvas = createCanvas(MOMENTS * FRAME, Math.max(1, shown.length) * FRAME);
  const g = canvas.getContext('2d');
  g.fillStyle = '#7fae6a';
  g.fillRect(0, 0, canvas.width, canvas.height);
  g.font = '12px sans-serif';
  for (const [row, { key, name, seconds }] of shown.entries()) {
    const { width, height } = manifest.models[key]!;
    const model = await StagedModel.load(ASSETS, manifest, key);
    // Lower models are placed 24 pixels above the bottom of the frame and scaled to 0.58 of it,
    // which leaves space for movement; higher ones go to the middle and get 180 pixels.
    const stands = height < 210;
    const scale = (stands ? FRAME * 0.58 : FRAME - 30) / Math.max(width, height);
    for (let i = 0; i < MOMENTS; i++) {
      g.save();
      // Keeps a long reach out of the neighbouring frames. A clip lasts until `restore`, so each
      // moment needs its own `save`.
      g.beginPath();
      g.rect(i * FRAME, row * FRAME, FRAME, FRAME);
      g.clip();
      // Evenly spread moments, the last just short of the end: an action of 2 seconds is shown at
      // 0, 0.285 and so on up to 1.998.
      model.draw(
        g,
        name,
        (seconds * i * 0.999) / (MOMENTS - 1),
        (i + 0.5) * FRAME,
        row * FRAME + (stands ? FRAME - 24 : FRAME / 2),
        scale,
      );
      g.restore();
    }
    g.fillStyle = '#000';
    g.fillText(`${key.slice(key.lastIndexOf('/') + 1)} ${name}`, 4, row * FRAME + 12);
  }
  await writeFile(file, await canvas.encode('png'));
  console.log(`${shown.length} of ${rows.length} rows in ${file}`);
}

const [first, second, third, fourth] = process.argv.slice(2);
if (!first) console.log(HELP);
else if (first === '--play') {
  // A third argument ending in `.png` is the file, so the actions can be left out: `--play wolf
  // out.png` takes every action, `--play wolf idle,walk out.png` only those two.
  const actions = third && !third.endsWith('.png') ? third.split(',') : null;
  // A regular expression here, whereas the other modes look for plain text.
  await film(new RegExp(second ?? '.'), actions, (actions ? fourth : third) ?? 'build/sheet.png');
  process.exit();
} else if (first === '--find') {
  // Without a word every name matches, and `sheet` cuts the list at its limit.
  const word = second ?? '';
  const things = thingNames()
    .filter((name) => name.includes(word))
    .map((name) => `shuzhi/item_${name}`);
  const emblems = emblemNames()
    .filter((name) => name.includes(word))
    .map((name) => `shuzhi/skill_${name}`);
  await sheet([...things, ...emblems], third ?? 'build/sheet.png');
} else {
  const paths = new Set([...Object.keys(NAMED), ...(await wantedPaths())].map(pictureKey));
  const found = [...paths].filter((path) => path.includes(first));
  // If nothing matches, the argument itself is taken as a path, which shows what `pictureFor`
  // makes of it.
  await sheet(found.length ? found : [first], second ?? 'build/sheet.png');
}
