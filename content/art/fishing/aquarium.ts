/*
 * Composes the still pictures of a fish tank and collects them under their resource names. The
 * functions wall, water and bag build their strings step by step, while the remaining pictures are
 * plain constants. Back and front come apart: the water goes behind the fish, glass and shine in
 * front, and the matching pieces share their measures so that they still meet. Everything is drawn
 * once, when the module loads.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, within } from '#content/art/draw/shapes';
import { seaweed } from '#content/art/places/growth';
import { MORE, WIDTH } from '#content/art/places/Place';
import { between, times } from '#content/art/scenes/chance';

/** The tank of a hero, who looks through it, and the bags from the fair in which his fish came. */

const QUALITY = ['', '#C9D4E4', '#5FCB45', '#4FA0F0', '#A86AF0', '#F5902E', '#F0505A'];

/**
 * MORE is spare height above and below the 1280 in the middle. The body is drawn from -MORE and
 * then moved down by MORE, so y 0 stays the top of that middle part.
 */
function wall(): Picture {
  // The cord ends at y - 18, just inside the oval, whose top is at y - 19, so no gap shows between
  // them.
  const lantern = (x: number, y: number, color: string): string => glow(x, y, 56, color, 0.6) + line(`M${x} ${y - 30}V${y - 18}`, '#5A2F3A', 3) + solid(oval(x, y, 15, 19, [color, '#E0603E']), '', { border: 2.4 });
  // The wall reaches down to 860, but the floor is painted last and covers it from 586 on. The
  // floor ends at 1690, which fills the picture as long as MORE is at most 410. Lantern centres
  // hang about 14 under the string: at x 100 it sags to 122, and the lantern is at 136.
  const body = box(0, -MORE, WIDTH, 860 + MORE, 0, ['#241B54', '#3A2A72', '#6A3F86', '#8A4F86']) + times(8, (i) => box(i * 96 - 10, -MORE, 40, 860 + MORE, 0, '#fff', 'opacity="0.035"')) +
    glow(360, 250, 420, '#FFB870', 0.5) + line('M-30 104Q100 150 230 84M490 84Q620 150 750 104', '#4A2A50', 3.4) +
    lantern(14, 130, '#FF8A7A') + lantern(100, 136, '#FFC24A') + lantern(186, 116, '#FF8AB0') + lantern(534, 116, '#FF8A7A') + lantern(620, 138, '#FFC24A') + lantern(706, 130, '#FF8AB0') +
    box(0, 590, WIDTH, 1100, 0, ['#8A5030', '#5A3020', '#3A2018']) + box(0, 586, WIDTH, 20, 0, ['#F2C488', '#C98046'], 'stroke="#3B2236" stroke-width="4"');
  return { width: WIDTH, height: 1280 + MORE * 2, density: 1, body: group(body, { y: MORE }) };
}

/**
 * The glass picture is 24 larger each way and moves its drawing by 12, so it has to lie 12 further
 * left and higher than the water for the two to meet.
 */
const [WIDE, HIGH] = [660, 380];
/** From the upper edge of the glass to the water. */
const LEVEL = 38;

/** The water behind the fish, and what grows in it. */
function water(): Picture {
  const sand = path(`M0 ${HIGH - 40}Q120 ${HIGH - 66} 300 ${HIGH - 42}T${WIDE} ${HIGH - 50}V${HIGH}H0Z`, ['#FFE3A8', '#D99A5A']) +
    times(26, (i) => oval(between(i, 5, 10, 650), between(i, 9, HIGH - 28, HIGH - 8), between(i, 3, 4, 9), between(i, 7, 3, 6), ['#FFF3D0', '#B9784A', '#FF9AB0', '#8FD9D0'][i % 4]!));
  const beams = [40, 210, 470, 590].map((x) => path(`M${x} ${LEVEL}h54L${x - 40} ${HIGH}h-90Z`, ['#E6FFF8/0.4', '#E6FFF8/0'])).join('');
  // The water fills only the part below LEVEL, 342 of the 380, and its colours are partly
  // transparent, so what lies behind shows through. The 11 waves of 60 add up to the width of 660;
  // another WIDE needs another count.
  return {
    width: WIDE, height: HIGH, density: 1.5,
    body: box(0, LEVEL, WIDE, HIGH - LEVEL, 0, ['#7FEBE4/0.45', '#3FA6D8/0.5', '#2A5FB8/0.6']) + beams + sand +
      group(seaweed, { x: 40, y: HIGH - 30, scale: 0.8 }) + group(seaweed, { x: 622, y: HIGH - 32, scale: 0.95 }) + group(seaweed, { x: 584, y: HIGH - 24, scale: 0.45 }) +
      path(`M0 ${LEVEL}${'q30 9 60 0'.repeat(11)}V${LEVEL + 16}H0Z`, '#D9FFF6', 'opacity="0.75"') + line(`M0 ${LEVEL}${'q30 9 60 0'.repeat(11)}`, '#fff', 5),
  };
}

/** In front of everybody who is in it. */
const glass: Picture = {
  width: WIDE + 24, height: HIGH + 24, density: 1.5,
  body: group(
    box(0, 0, WIDE, HIGH, 22, '#BFF5F0', 'opacity="0.1"') + box(5, 5, WIDE - 10, HIGH - 10, 18, 'none', 'stroke="#EFFFFC" stroke-width="7" opacity="0.8"') + box(0, 0, WIDE, HIGH, 22, 'none', 'stroke="#3B2236" stroke-width="5"') +
    path(`M24 150L112 56V90L24 184ZM24 204L112 110V122L24 216Z`, '#fff', 'opacity="0.34"') + solid(box(-8, -8, WIDE + 16, 20, 10, ['#FFE9A8', '#E0A03A']), '', { border: 3 }), { x: 12, y: 12 }),
};

/**
 * Runs from the neck, 22 wide at y 22, down to y 160. The filling, both edges, the dashed outline
 * and the bounds of the water all use it.
 */
const BAG = 'M-11 22C-18 44 -68 46 -70 104C-71 148 -38 160 0 160C38 160 71 148 70 104C68 46 18 44 11 22Z';

/** Its ribbon has the colour of who swims in it; an empty one waits, and of one to come there is only the outline. */
function bag(color: string, isThere: boolean, isEmpty = false): Picture {
  const string = line('M0 -8V20', '#FFE3B0', 4);
  const outline = string + path(BAG, '#1E0F3A', 'fill-opacity="0.35" stroke="#B79BC9" stroke-width="4" stroke-dasharray="11 10"');
  // The water is drawn from -80 to 80, wider than the bag's 71 on each side, and within cuts it to
  // the shape.
  const wet = within(BAG, path('M-80 74Q-40 66 0 74T80 74V170H-80Z', isEmpty ? ['#BFE9F0/0.45', '#6FA8C8/0.45'] : ['#9FF0EA/0.95', '#3FA6D0/0.95']) + line('M-80 74Q-40 66 0 74T80 74', '#fff', 4, 'opacity="0.9"'));
  const tie = solid(path('M-9 24L-19 4Q0 12 19 4L9 24Z', '#DFF7FF'), '', { border: 2.4 }) +
    solid(path('M0 24C-16 10 -30 16 -27 26C-26 36 -10 34 0 26C10 34 26 36 27 26C30 16 16 10 0 24Z', color), disc(0, 25, 5, shade(color, 0.4)), { border: 2.4 });
  // A dark edge of 9 under a light one of 4 leaves 2.5 of dark on either side. The tie comes last
  // to cover the neck and the end of the string.
  const full = glow(0, 100, 92, color, isEmpty ? 0.25 : 0.7) + path(BAG, '#DFF7FF', 'fill-opacity="0.26" stroke="#3B2236" stroke-width="9"') +
    path(BAG, '#DFF7FF', 'fill-opacity="0.22" stroke="#EFFFFF" stroke-width="4"') + wet + string + tie;
  // The choice rests on isThere alone, so isEmpty counts only for a bag that is there. At equal
  // scale the shine belongs at 10, 44 on this picture, since its drawing is moved by 75, -30
  // instead of 85, 14.
  return { width: 170, height: 196, density: 2, body: group(isThere ? full : outline, { x: 85, y: 14 }) };
}

/** The shine of a bag, in front of whoever swims in it. */
const shine: Picture = {
  width: 150, height: 130, density: 2,
  body: group(path('M-52 92Q-50 66 -28 56Q-40 76 -40 108Q-50 112 -52 92Z', '#fff', 'opacity="0.65"') + line('M50 128Q44 142 28 148', '#fff', 5, 'opacity="0.6"'), { x: 75, y: -30 }),
};

/** The rail on which the bags hang. */
const rail: Picture = {
  width: 696, height: 380, density: 1,
  body: box(2, 2, 692, 376, 26, '#2A1430') + box(6, 6, 684, 368, 23, ['#3A1F52', '#4A2A62']) + within('M6 6H690V374H6Z', oval(348, 28, 360, 130, radiant('#6FE0DC/0.42', '#6FE0DC/0'))) + solid(box(14, 16, 668, 11, 5, ['#FFF0A8', '#E0A03A']), '', { border: 2.6 }),
};

/**
 * The disc spans 4 to 46 of the 50 in width, which leaves room for the border.
 */
const paws: Picture = {
  width: 50, height: 70, density: 2,
  body: group(solid(line('M0 -8L0 14', '#FFF6E6', 36) + disc(0, 12, 21, '#FFF6E6'), line('M-8 24V16M7 25V16', '#A88A7A', 4), { border: 3.4 }), { x: 25, y: 30 }),
};

/**
 * Qualities 1 to 6 index QUALITY directly, which is why that list has an entry before the first
 * colour. The two grey bags differ in isThere: bag_none gets the dashed outline, to which the
 * colour adds nothing.
 */
export const AQUARIUM_PICTURES: Record<string, Picture> = {
  'fish_tank/new_ui/wall': wall(),
  'fish_tank/new_ui/water': water(),
  'fish_tank/new_ui/glass': glass,
  'fish_tank/new_ui/shine': shine,
  'fish_tank/new_ui/rail': rail,
  'fish_tank/new_ui/paw': paws,
  'fish_tank/new_ui/lock': { width: 70, height: 70, density: 2, body: emblem('padlock', 35, 35, 60, '#D9C2E8') },
  'fish_tank/new_ui/bag_empty': bag('#9FB4CC', true, true),
  'fish_tank/new_ui/bag_none': bag('#9FB4CC', false),
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((quality) => [`fish_tank/new_ui/bag_${quality}`, bag(QUALITY[quality]!, true)])),
};
