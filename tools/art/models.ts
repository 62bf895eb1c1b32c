/*
 * Turns a model into a texture with its parts, an atlas that says where each part lies, and
 * skeleton data with the actions. `layOut` merges parts that look alike and packs them, at a lower
 * density if the sheet would get too large; `buildModel` hands the results to the ledger and
 * returns the entries for the manifest. The atlas and the skeleton both take their names from
 * `partName`, which is how a slot finds its picture.
 */
import type { Picture } from '#content/art/draw/Picture';
import { svg } from '#content/art/draw/shapes';
import type { Model } from '#content/art/models/Model';
import { EVERYBODYS } from '#content/art/models/moves/joints';
import type { Part, Rig } from '#content/art/models/Part';
import type { ModelInfo, SkeletonInfo } from '#engine/assets/Manifest';
import type { Ledger } from '#tools/art/Ledger';
import { areaOf } from '#tools/art/measure';
import { drawTogether, pack } from '#tools/art/pictures';
import { partName, skeleton } from '#tools/art/skeleton';

/** Pixels; a wider part makes its sheet wider. */
const WIDTH = 512;
/** Pixels: many phones have no higher textures. */
const HEIGHT = 4096;
/** Pixels of a sheet: more would take too long to load, and too much of a phone's memory. */
const LIMIT = 1_000_000;

function partPicture(part: Part, density: number): Picture {
  // Shifts the part so that its area begins at 0, 0. `display` in the skeleton takes the same area
  // to put it back in place.
  const [x, y, width, height] = areaOf(part);
  return { width, height, density, body: svg`<g transform="translate(${-x} ${-y})">${part.body}</g>` };
}

const partsOfRig = ({ slots }: Rig, skin = ''): [name: string, part: Part][] =>
  slots.flatMap(({ name, part, variants = {} }) => [
    [partName(skin, name), part],
    ...Object.entries(variants).map(([variant, other]): [string, Part] => [partName(skin, name, variant), other]),
  ]);

/** Every part by the name that the skeleton gives it. */
function partsOf({ rig, skins }: Model): [name: string, part: Part][] {
  return skins ? Object.entries(skins).flatMap(([skin, dressed]) => partsOfRig(dressed, skin)) : partsOfRig(rig);
}

/**
 * Places, width and height are in units of the drawing; `buildModel` multiplies them by the
 * density to get pixels.
 */
interface Sheet {
  density: number;
  pictures: Picture[];
  places: [x: number, y: number][];
  width: number;
  height: number;
  atlas: object;
}

/** Parts that look the same, such as two legs, share their place. */
export function layOut(model: Model, density: number): Sheet {
  const parts = partsOf(model).map(([name, part]) => ({ name, picture: partPicture(part, density) }));
  // Keyed by the markup, so equal parts become one picture, while each name still gets its own
  // entry in the atlas.
  const drawn = new Map(parts.map(({ picture }) => [picture.body, picture]));
  const pictures = [...drawn.values()];
  // In fours, so that each part begins on a whole pixel at any density.
  const fours = (length: number) => Math.ceil(length / 4) * 4;
  const sizes = pictures.map(({ width, height }): [number, number] => [fours(width), fours(height)]);
  // In units as well: at density 2 the sheet starts at 256 wide and may be 2048 high, but it is
  // never narrower than its widest part.
  const { places, width, height } = packLow(sizes, Math.max(WIDTH / density, ...sizes.map(([partWidth]) => partWidth)), HEIGHT / density);
  // The highest density, in quarter steps, that keeps this area within the limit: 300 by 400 units
  // give a root of about 2.89, hence 2.75. Quarters keep multiples of four on whole pixels.
  const fits = Math.floor(Math.sqrt(LIMIT / (width * height)) * 4) / 4;
  // Packs anew, since the width and height allowed in units depend on the density. Each round
  // lowers it and 2 is the floor, so this ends; at 2 or less a sheet may exceed the limit.
  if (density > 2 && fits < density) return layOut(model, Math.max(2, fits));
  const at = new Map(pictures.map(({ body }, i) => [body, i]));
  const SubTexture = parts.map(({ name, picture }) => {
    const i = at.get(picture.body)!;
    // The part's own size, without the padding up to a multiple of four.
    return { name, x: places[i]![0], y: places[i]![1], width: picture.width, height: picture.height };
  });
  return {
    density,
    pictures,
    places,
    width,
    height,
    atlas: { name: model.rig.build, width, height, imagePath: '', SubTexture },
  };
}

/** As narrow as the height allows. */
function packLow(sizes: [number, number][], narrowest: number, highest: number): ReturnType<typeof pack> {
  const packed = pack(sizes, narrowest);
  // Widens by half, from 256 to 384 to 576, until the height fits or the width has reached the
  // height limit. The width can become a fraction, which `buildModel` rounds up in pixels.
  return packed.height > highest && narrowest < highest ? packLow(sizes, narrowest * 1.5, highest) : packed;
}

export interface BuiltModel {
  model: ModelInfo;
  skeleton: SkeletonInfo;
}

export async function buildModel(ledger: Ledger, key: string, model: Model): Promise<BuiltModel> {
  const { rig, actions, joints } = model;
  const skins = model.skins ? Object.keys(model.skins) : [''];
  // The density that comes back can be lower than the one asked for, so the pixels and the
  // manifest must use this one.
  const { density, pictures, places, width, height, atlas } = layOut(model, model.density ?? 2);
  const folder = `model/skeletons/${rig.build}`;
  const write = (file: string, data: object) => ledger.file(file, JSON.stringify(data), () => JSON.stringify(data));
  const texture = `${model.sheet ?? key}.webp`;
  // With `joints` the skeleton file is made from those and the actions, while the model's own
  // bones and parts go into one file with the atlas. Without them the atlas gets a file to itself.
  const body = joints && { bones: skeleton(rig.build, rig, {}), atlas };
  await Promise.all([
    write(`${folder}.json`, skeleton(rig.build, joints ?? rig, actions, skins)),
    body ? write(`${key}.json`, body) : write(`${folder}_atlas.json`, atlas),
    drawTogether(
      ledger,
      texture,
      pictures,
      places.map(([x, y]) => [x * density, y * density]),
      [Math.ceil(width * density), Math.ceil(height * density)],
    ),
  ]);
  // `body` and `atlas` exclude each other, in step with the one file of the two that was written
  // above.
  return {
    model: {
      skeleton: rig.build,
      ...(body && { body: `${key}.json` }),
      texture,
      density,
      width: rig.width,
      height: rig.height,
    },
    skeleton: {
      file: `${folder}.json`,
      ...(!body && { atlas: `${folder}_atlas.json` }),
      armature: rig.build,
      actions: Object.fromEntries(
        Object.entries(actions).map(([name, { seconds, calm, events }]) => [
          name,
          {
            seconds,
            ...(calm && { calm }),
            ...(events && { events: events.map(([at, event]) => ({ name: event, at })) }),
          },
        ]),
      ),
      skins,
      points: joints ? EVERYBODYS : rig.bones.map((bone) => bone.name),
    },
  };
}
