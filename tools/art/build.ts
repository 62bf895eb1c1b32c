import type { Picture } from '#content/art/draw/Picture';
import { isModel, modelFor, namedModels } from '#content/art/models/modelFor';
import { NAMED, pictureFor } from '#content/art/pictures/pictureFor';
import { THEMES } from '#content/art/ui/themes/themes';
import { pictureKey, type Manifest, type PictureInfo } from '#engine/assets/Manifest';
import { buildFonts } from '#tools/art/fonts';
import { Ledger } from '#tools/art/Ledger';
import { buildModel } from '#tools/art/models';
import { buildAtlas, buildPicture } from '#tools/art/pictures';
import { recipeOf } from '#tools/art/raster';
import { buildSounds } from '#tools/art/sounds';
import { wantedPaths } from '#tools/art/wanted';
import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

/** Of the pieces that all screens share, those that a newcomer sees first: he waits for them. */
const FIRST = ['panel', 'ribbon', 'title', 'btn_blue', 'btn_yellow', 'btn_small_blue', 'bar_back', 'bar_yellow', 'pill_dark', 'close'];

/** Small pictures that nearly every screen needs share a file. */
const SHARED: [file: string, place: string][] = [
  ...FIRST.map((piece): [string, string] => ['resources/ui/first', `resources/ui/kit/${piece}`]),
  // The start screen has no use for these.
  ...['card_own', 'btn_quiet', 'btn_small_quiet'].map((piece): [string, string] => ['resources/ui/themes/day', `resources/ui/kit/${piece}`]),
  ['resources/ui/kit', 'resources/ui/kit/'],
  ['resources/new_ui/common', 'resources/new_ui/common/'],
  ['hangup/pictures', 'hangup/'],
  ...Object.keys(THEMES).map((theme): [string, string] => [`resources/ui/themes/${theme}`, `resources/ui/themes/${theme}/`]),
  ['battle/numbers', 'battle/dynamic/msg_icon/'],
];
/** Of a picture that has a file of its own, in square design units: few screens need it, and no device takes files that are too large. */
const LARGE = 240 * 250;

async function buildPictures(ledger: Ledger, keys: Iterable<string>): Promise<Record<string, PictureInfo>> {
  const groups = new Map(SHARED.map(([file]) => [file, [] as [string, Picture][]]));
  const single: [string, Picture][] = [];
  const drawn = new Map<string, string>();
  /** Names that show the same share a file, and the player loads it once. */
  const fileFor = (key: string, picture: Picture): string => {
    const recipe = recipeOf(picture);
    if (!drawn.has(recipe)) drawn.set(recipe, key);
    return drawn.get(recipe)!;
  };
  for (const key of keys) {
    const picture = pictureFor(key);
    const shared = picture.width * picture.height < LARGE && SHARED.find(([, place]) => (place.endsWith('/') ? key.startsWith(place) : key === place));
    (shared ? groups.get(shared[0])! : single).push([key, picture]);
  }
  const infos = await Promise.all([
    ...[...groups].map(([file, pictures]) => buildAtlas(ledger, file, pictures)),
    ...single.map(async ([key, picture]): Promise<[string, PictureInfo][]> => {
      return [[key, await buildPicture(ledger, fileFor(key, picture), picture)]];
    }),
  ]);
  return Object.fromEntries(infos.flat().sort(([a], [b]) => (a < b ? -1 : 1)));
}

async function buildModels(ledger: Ledger, keys: Iterable<string>): Promise<Pick<Manifest, 'models' | 'skeletons'>> {
  const built = await Promise.all(
    [...keys].sort().map(async (key) => [key, await buildModel(ledger, key, modelFor(key))] as const),
  );
  return {
    models: Object.fromEntries(built.map(([key, { model }]) => [key, model])),
    skeletons: Object.fromEntries(built.map(([, { model, skeleton }]) => [model.skeleton, skeleton])),
  };
}

/** Makes the sounds that changed and the manifest of all. Pictures come when the ledger is asked to bring them. */
export async function prepareArt(folder = 'build/assets', more?: unknown): Promise<{ manifest: Manifest; ledger: Ledger }> {
  const ledger = await Ledger.open(folder, '.art.json');
  const sounds = buildSounds(ledger);
  const fonts = buildFonts(ledger);
  const wanted = [...(await wantedPaths(more))].map(pictureKey);
  const manifest: Manifest = {
    pictures: await buildPictures(ledger, new Set([...Object.keys(NAMED), ...wanted.filter((key) => !isModel(key))])),
    ...(await buildModels(ledger, new Set([...namedModels(), ...wanted.filter(isModel)]))),
    sounds: await sounds,
    fonts: await fonts,
  };
  await ledger.close();
  await writeFile(join(folder, 'manifest.json'), JSON.stringify(manifest));
  return { manifest, ledger };
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const started = performance.now();
  const { manifest, ledger } = await prepareArt();
  await Promise.all(ledger.late.map((file) => ledger.bring(file)));
  const { pictures, sounds, models } = manifest;
  const count = [pictures, sounds, models].map((list) => Object.keys(list).length);
  console.log(
    `${count[0]} pictures, ${count[1]} sounds, ${count[2]} models in ${((performance.now() - started) / 1000).toFixed(1)} s`,
  );
}
