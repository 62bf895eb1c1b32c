import type { ModelInfo, SkeletonInfo } from '#engine/assets/Manifest';
import type { Picture } from '#content/art/draw/Picture';
import { svg } from '#content/art/draw/shapes';
import type { Model } from '#content/art/models/Model';
import type { Part } from '#content/art/models/Part';
import type { Ledger } from '#tools/art/Ledger';
import { drawTogether, pack } from '#tools/art/pictures';
import { skeleton } from '#tools/art/skeleton';

/** Pixels; a wider part makes its sheet wider. */
const WIDTH = 512;

function partPicture({ area: [x, y, width, height], body }: Part, density: number): Picture {
  return { width, height, density, body: svg`<g transform="translate(${-x} ${-y})">${body}</g>` };
}

/** Every part once, by the name that the skeleton gives it. */
function partsOf({ rig, skins }: Model): [name: string, part: Part][] {
  if (!skins) return rig.slots.map((slot) => [slot.name, slot.part]);
  return Object.entries(skins).flatMap(([skin, dressed]) =>
    dressed.slots.map((slot) => [`${skin}/${slot.name}`, slot.part] as [string, Part]),
  );
}

export interface BuiltModel {
  model: ModelInfo;
  skeleton: SkeletonInfo;
}

export async function buildModel(ledger: Ledger, key: string, model: Model): Promise<BuiltModel> {
  const { rig, actions, density = 2 } = model;
  const skins = model.skins ? Object.keys(model.skins) : [''];
  const parts = partsOf(model);
  const pictures = parts.map(([, part]) => partPicture(part, density));
  const sizes = pictures.map(({ width, height }): [number, number] => [Math.ceil(width), Math.ceil(height)]);
  const { places, width, height } = pack(sizes, Math.max(WIDTH / density, ...sizes.map(([partWidth]) => partWidth)));

  const SubTexture = parts.map(([name], i) => ({
    name,
    x: places[i]![0],
    y: places[i]![1],
    width: sizes[i]![0],
    height: sizes[i]![1],
  }));
  const bones = JSON.stringify(skeleton(rig.build, rig, actions, skins));
  const atlas = JSON.stringify({ name: rig.build, width, height, imagePath: '', SubTexture });
  const folder = `model/skeletons/${rig.build}`;
  const write = (file: string, data: string) => ledger.file(file, data, () => data);
  const texture = `${model.sheet ?? key}.webp`;
  await Promise.all([
    write(`${folder}.json`, bones),
    write(`${folder}_atlas.json`, atlas),
    drawTogether(
      ledger,
      texture,
      pictures,
      places.map(([x, y]) => [x * density, y * density]),
      [Math.ceil(width * density), Math.ceil(height * density)],
    ),
  ]);
  return {
    model: { skeleton: rig.build, texture, density, width: rig.width, height: rig.height },
    skeleton: {
      file: `${folder}.json`,
      atlas: `${folder}_atlas.json`,
      armature: rig.build,
      actions: Object.fromEntries(
        Object.entries(actions).map(([name, { seconds, events }]) => [
          name,
          { seconds, ...(events && { events: events.map(([at, event]) => ({ name: event, at })) }) },
        ]),
      ),
      skins,
      points: rig.bones.map((bone) => bone.name),
    },
  };
}
