/*
 * Builds a framed street scene with a float that rolls in from the right and then keeps rocking.
 * Balloons, riders and wheels hang on the float's bone, so a single track brings them all in and
 * their own tracks add just the hop, sway or spin. The backdrop and the flags share a bone that
 * stays still. Tables of balloons and riders give both bones and slots, matched by index.
 */
import { solid, type Finish } from '#content/art/draw/finish';
import { box, disc, each, glow, group, line, path, star, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Part, Slot } from '#content/art/models/Part';
import { still } from '#content/art/figures/still';

/** When it has rolled in, and how long it rocks in its place. */
const [ARRIVED, ROUND] = [1.1, 1.6];
const BIG: Finish = { border: 4, light: 'litHead' };
const [RED, CREAM, GOLD] = ['#E8434F', '#FFF3D9', '#FFC93F'];

const CARD = 'M-300 -330Q-300 -370 -260 -370H260Q300 -370 300 -330V250Q300 290 260 290H-260Q-300 290 -300 250Z';
/**
 * Five houses in three heights: `i % 3` lifts eaves and ridge by 46 a step, so house 2 has its
 * eaves at -112 and its ridge at -158, and house 3 is low again. Windows rise by just 30 a step.
 * The two remainders mix lit and dark panes: in house 0, row 0 is dark on the left and lit on the
 * right.
 */
const roofs = [-280, -170, -40, 90, 200].map((x, i) =>
  path(`M${x} 150V${-20 - (i % 3) * 46}L${x + 52} ${-66 - (i % 3) * 46}L${x + 104} ${-20 - (i % 3) * 46}V150Z`, ['#4A3A86', '#34286A']) +
  [0, 1, 2].map((row) => box(x + 24, 4 + row * 40 - (i % 3) * 30, 18, 22, 4, (i + row) % 3 ? '#FFD97A' : '#2A2058') + box(x + 60, 4 + row * 40 - (i % 3) * 30, 18, 22, 4, (i + row) % 2 ? '#2A2058' : '#FFD97A')).join('')).join('');
const sky = box(-300, -370, 600, 660, 0, ['#241A5C', '#6A3E98', '#E8769A']) +
  each<[number, number, number]>([[-220, -300, 5], [-120, -250, 4], [10, -320, 5], [130, -270, 4], [230, -310, 5], [-30, -210, 3], [190, -190, 3]], (x, y, r) => path(star(x, y, r * 2, 4, 0.3), '#FFF3C8'));
/**
 * Starts at 140, above the foot of the houses at 150, and is drawn after them, so no gap shows.
 */
const street = box(-300, 140, 600, 150, 0, ['#8A5AA8', '#5A3A80']) + line('M-300 142H300', '#C08AD0', 6);
const backdrop: Part = { area: [-310, -380, 620, 680], body: solid(path(CARD, '#241A5C'), within(CARD, sky + roofs + street), { border: 7, ink: GOLD, light: 'lit' }) };

/** Hangs over the street, from roof to roof. */
const flags: Part = {
  area: [-296, -352, 592, 130],
  body: line('M-294 -340Q0 -240 294 -340', '#3B2236', 5) + [-240, -170, -100, -34, 34, 100, 170, 240].map((x, i) => {
    // Follows the sag of the cord, whose lowest point is -290. At x 240 this gives about -322,
    // close under the cord; a change to the cord's curve needs a change here.
    const y = -290 + (x / 294) ** 2 * -48;
    return solid(path(`M${x - 22} ${y}H${x + 22}L${x} ${y + 46}Z`, [RED, GOLD, '#3FB8A8', '#8A6AE8'][i % 4]!), '', { border: 3 });
  }).join(''),
};

const skirt = 'M-232 40H232L214 128H-214Z';
/**
 * Taller than the skirt at both ends; `within` trims them to its slanted shape.
 */
const stripes = [-200, -120, -40, 40, 120, 200].map((x) => box(x - 20, 30, 40, 110, 0, CREAM)).join('');
const float: Part = {
  area: [-260, -16, 520, 160],
  body: solid(path(skirt, [RED, '#B82A48']), within(skirt, stripes) + line('M-226 62Q-188 88 -150 62Q-112 88 -75 62Q-38 88 0 62Q38 88 75 62Q112 88 150 62Q188 88 226 62', GOLD, 8), BIG) +
    solid(box(-248, 10, 496, 36, 18, ['#FFE08A', '#F0A52E']), [-210, -140, -70, 0, 70, 140, 210].map((x) => disc(x, 28, 7, '#FFFBE8')).join(''), BIG) +
    [-210, -70, 70, 210].map((x) => glow(x, 28, 26, '#FFF3B0', 0.7)).join(''),
};
/**
 * The bars cross the whole hub, so three of them at 60 degrees look like six spokes.
 */
const wheel: Part = { body: solid(disc(0, 0, 34, '#3B2A4A'), disc(0, 0, 20, [GOLD, '#E89A2A']) + [0, 60, 120].map((turn) => group(box(-3, -20, 6, 40, 2, '#8A4B12'), { turn })).join(''), BIG) };
/**
 * The origin is the knot, with the string below it, so a turn of the bone tilts the balloon about
 * that point.
 */
const balloon = (color: string): Part => ({
  body: line('M0 0Q8 40 -4 90', '#FFF3D9', 3) + solid(path('M0 0C-34 -14 -42 -74 0 -78C42 -74 34 -14 0 0Z', color), path('M-18 -56Q-12 -68 0 -68', CREAM, 'opacity="0.8"'), { border: 3 }),
});
const rider = (name: string, scale: number): Part => ({ body: group(still(figureOf(name)), { scale }) });

const BALLOONS = [['#E8434F', -226, -70], ['#3FB8A8', -196, -110], ['#FFC93F', 214, -80], ['#8A6AE8', 238, -36]] as const;
/**
 * The order is also the drawing order: the middle rider comes last and stands in front of the
 * other two.
 */
const RIDERS = [['hero_42', -136, 0.82], ['hero_32', 136, 0.82], ['hero_54', 0, 1]] as const;

/** Rolls in once; from then on its riders hop, and the balloons sway. */
export function festivalFloat(name: string): Model {
  const END = ARRIVED + ROUND;
  // Still until ARRIVED, then out to the offset and back by END. `late` must stay below 0.7, or
  // the offset's key would fall after END. The third rider has 0.24 and peaks at 1.1 + 1.6 * 0.54
  // = 1.964.
  const swing = (offset: Key[1], late = 0): Key[] => [[0, {}], [ARRIVED, {}], [ARRIVED + ROUND * (0.3 + late), offset], [END, {}]];
  const slot = (bone: string, part: Part): Slot => ({ name: bone, bone, part });
  // The 'loop' event marks where the repeat begins. Each track has the same rest pose at ARRIVED
  // and at END, so the repeat joins without a jump and the roll-in isn't seen again.
  const enter: Action = {
    seconds: END,
    loop: true,
    bones: {
      float: [[0, { x: 640 }], [ARRIVED, {}, 'out'], [ARRIVED + ROUND / 2, { y: -3 }], [END, {}]],
      wheel0: [[0, { turn: 900 }], [ARRIVED, {}, 'out'], [END, {}]],
      wheel1: [[0, { turn: 900 }], [ARRIVED, {}, 'out'], [END, {}]],
      ...Object.fromEntries(RIDERS.map((_, i) => [`rider${i}`, swing({ y: -16, scaleY: 1.04 }, i * 0.12)])),
      ...Object.fromEntries(BALLOONS.map((_, i) => [`balloon${i}`, swing({ turn: i % 2 ? 9 : -9 }, i * 0.08)])),
    },
    events: [[ARRIVED, 'loop']],
  };
  // The flags need a slot name of their own because they share the backdrop's bone. The float is
  // drawn after the riders and hides their lower parts.
  return {
    density: 1.5,
    rig: {
      build: 'festivalFloat', width: 640, height: 700,
      bones: [
        { name: 'ground', x: 0, y: 0 }, { name: 'float', x: 0, y: 70 },
        ...[-130, 130].map((x, i) => ({ name: `wheel${i}`, parent: 'float', x, y: 128 })),
        ...BALLOONS.map(([, x, y], i) => ({ name: `balloon${i}`, parent: 'float', x, y })),
        ...RIDERS.map(([, x], i) => ({ name: `rider${i}`, parent: 'float', x, y: 14 })),
      ],
      slots: [
        slot('ground', backdrop), { ...slot('ground', flags), name: 'flags' },
        ...BALLOONS.map(([color], i) => slot(`balloon${i}`, balloon(color))),
        ...RIDERS.map(([who, , scale], i) => slot(`rider${i}`, rider(who, scale))),
        slot('float', float), slot('wheel0', wheel), slot('wheel1', wheel),
      ],
    },
    actions: { [name]: enter },
  };
}
