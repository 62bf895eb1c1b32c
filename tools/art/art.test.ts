/*
 * Tries the art tools on real names and on made-up ones, from single pictures and ledger entries
 * to puppets moved frame by frame and a song as samples. Tests that write files do so in a
 * temporary folder that is new for each test. Opening the ledger there again stands for the next
 * build, which knows the earlier one only by ledger.json and the files beside it.
 */
import { castNames, figureOf } from '#content/art/figures/cast';
import { MOODS } from '#content/art/figures/Face';
import { figureRig } from '#content/art/models/figureRig';
import { modelFor, namedModels } from '#content/art/models/modelFor';
import { JOINTS } from '#content/art/models/moves/joints';
import { pictureFor } from '#content/art/pictures/pictureFor';
import { addBones, addParts, Puppet } from '#engine/skeleton/Puppet';
import { Ledger } from '#tools/art/Ledger';
import { buildModel, layOut } from '#tools/art/models';
import { draw } from '#tools/art/raster';
import { playSong } from '#tools/art/sound/play';
import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { TextureSource } from 'pixi.js';
import { afterEach, beforeEach, expect, test } from 'vitest';

let folder: string;
beforeEach(async () => void (folder = await mkdtemp(join(tmpdir(), 'art-'))));
afterEach(() => rm(folder, { recursive: true }));

// Unknown names have to give a picture too. `constructor` is among them because plain objects
// inherit a property of that name, so a bare lookup in a table would find a function instead of
// nothing.
test.each([
  'shuzhi/item_hot-dog',
  'shuzhi/item_no-such-thing',
  'shuzhi/skill_no-such-sign_red',
  'shuzhi/head_hero_999',
  'shuzhi/bust_',
  'shuzhi/bg_nowhere',
  'shuzhi/dish_pizza_01',
  'activity/new_ui/9999/auto/xx_img_1',
  'shuzhi/constructor_x',
  'constructor',
  'x',
  '',
])('"%s" has a picture, with and without file type the same', async (path) => {
  const picture = pictureFor(path);
  expect(pictureFor(`${path}.png`)).toEqual(picture);
  const canvas = await draw(picture);
  const pixels = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height).data;
  // An untouched canvas is transparent black, zeros throughout, so one value above 0 proves that
  // something was drawn.
  expect(pixels.some((value) => value > 0)).toBe(true);
});

test('only what changed is made again, and what nobody wants goes', async () => {
  const made: string[] = [];
  const build = async (recipes: Record<string, string>) => {
    const ledger = await Ledger.open(folder, 'ledger.json');
    // The recipe serves as the content too, so a file tells which recipe made it. Awaiting one
    // file after the other keeps the order in `made` fixed.
    for (const [file, recipe] of Object.entries(recipes)) await ledger.file(file, recipe, () => (made.push(recipe), recipe));
    await ledger.close();
  };
  await build({ a: 'one', b: 'two', c: 'three' });
  // `a` keeps its recipe and its file, so its maker is not called. `b` is made again as its digest
  // differs, and `c`, which nobody asks for now, is removed by `close`.
  await build({ a: 'one', b: 'new' });
  expect(made).toEqual(['one', 'two', 'three', 'new']);
  expect(await readFile(join(folder, 'b'), 'utf8')).toBe('new');
  expect((await readdir(folder)).sort()).toEqual(['a', 'b', 'ledger.json']);
});

test('what can wait is made when somebody asks for it, and nobody sees the old one meanwhile', async () => {
  const made: string[] = [];
  const open = async (recipe: string) => {
    const ledger = await Ledger.open(folder, 'ledger.json');
    await ledger.later('a', recipe, async () => (made.push(recipe), recipe));
    await ledger.close();
    return ledger;
  };
  const first = await open('one');
  // The first call takes the maker out of the waiting ones before it awaits anything, so the
  // second finds only the running promise and waits for it: 'one' is made once. An unknown file
  // has neither and simply resolves.
  await Promise.all([first.bring('a'), first.bring('a'), first.bring('unknown')]);
  const second = await open('two');
  // `later` has removed the file made from 'one', though the one from 'two' is not there yet.
  expect(await readdir(folder)).toEqual(['ledger.json']);
  expect(second.late).toEqual(['a']);
  await second.bring('a');
  // The digest of 'two' was saved before the file was made. Now that the file exists as well, the
  // ledger takes it as done and lets nothing wait.
  expect((await open('two')).late).toEqual([]);
  expect(made).toEqual(['one', 'two']);
});

test('a blow falls when its event says, also when the hero still passes from another movement into it', async () => {
  const ledger = await Ledger.open(folder, 'ledger.json');
  const key = 'model/hero_1/hero_1';
  const { model, skeleton } = await buildModel(ledger, key, modelFor(key));
  const json = async (file: string) => JSON.parse(await readFile(join(folder, file), 'utf8')) as object;
  addBones(model.skeleton, await json(skeleton.file));
  const body = (await json(model.body!)) as { bones: object; atlas: object };
  addBones(key, body.bones);
  addParts(key, body.atlas, new TextureSource({ width: 512, height: 512 }));
  const [hit] = skeleton.actions.gongji!.events!;
  const reach = [0, 0.2].map((mix) => {
    const puppet = new Puppet(skeleton.armature, key, key, '', model.skeleton);
    puppet.play('daiji', true, 0);
    puppet.advance(0.1);
    puppet.play('gongji', false, mix);
    // Both runs take the same steps and stop at the first frame that reaches the event, less than
    // 1/60 s after it. So only the mix, none or 0.2 s, can make their positions differ.
    for (let passed = 0; passed < hit!.at; passed += 1 / 60) puppet.advance(1 / 60);
    return puppet.bone('body').x;
  });
  expect(hit!.name).toBe('hit');
  expect(reach[0]).toBeGreaterThan(30);
  expect(reach[1]).toBeCloseTo(reach[0]!);
});

test('models of one build move alike, so that they can share a skeleton', () => {
  const skeletons = new Map<string, string>();
  for (const key of namedModels()) {
    const { rig, actions, skins, joints = rig } = modelFor(key);
    const areas = joints.slots.map(({ name, bone, alpha, part }) => [name, bone, alpha, part.area]);
    const shape = JSON.stringify([joints.bones, areas, actions, Object.keys(skins ?? {})]);
    // The first model of a build is compared with itself and sets the measure for those that
    // follow. As the shapes are compared as text, the order of bones, slots and skins counts too.
    expect(skeletons.get(rig.build) ?? shape, key).toBe(shape);
    skeletons.set(rig.build, shape);
  }
});

test('no sheet of parts is larger than what phones can hold', () => {
  for (const key of namedModels()) {
    const model = modelFor(key);
    const { density, width, height } = layOut(model, model.density ?? 2);
    // Width and height are multiplied by the density to get pixels: at density 2, a sheet 2048
    // wide just passes.
    expect(Math.max(width, height) * density, key).toBeLessThanOrEqual(4096);
  }
});

test('nothing of a figure hangs on a joint that no movement knows, and everybody has a face that acts', () => {
  const known = new Set(JOINTS.bones.map(({ name }) => name));
  for (const name of castNames()) {
    const { bones, slots } = figureRig(figureOf(name));
    expect(bones.filter((bone) => !known.has(bone.name)), name).toEqual([]);
    const eyes = slots.find((slot) => slot.name === 'eyes');
    // A figure without eyes fails here as well, since both sides are then undefined and therefore
    // equal.
    expect(eyes?.variants!.out, name).not.toEqual(eyes?.part);
    expect(Object.keys(eyes?.variants ?? {}), name).toEqual([...MOODS]);
  }
});

test('what sounds at the end of a song is still heard when it starts over', () => {
  const song = {
    tempo: 240,
    bar: 4,
    sections: { a: { chords: 'C C', tune: 'r:7 C5' } },
    passes: [{ section: 'a', tune: 'bells' as const }],
  };
  const [left] = playSong(song);
  // The tune rests first and strikes its only note at the end, so what is loud in the first tenth
  // of the samples is that note ringing on past the end.
  expect(Math.max(...left.subarray(0, left.length / 10).map(Math.abs))).toBeGreaterThan(0.2);
});
