/*
 * Draws a street in which game modes are houses, with the pavement, the evening sky and the signs
 * that belong to it. Most houses go through one frame that puts the origin at the foot of the left
 * wall, so their parts count upwards in negative y and share the same width, wall height and roof.
 * Helpers supply walls, bricks, roofs, doorways and residents, and a house is the sum of them from
 * back to front. The tower has a taller frame of its own and is stacked from storeys.
 */
import { shade } from '#content/art/draw/color';
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { frozen, type Face } from '#content/art/figures/Face';
import { still } from '#content/art/figures/still';
import { casement } from '#content/art/places/buildings';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** Each mode is a house in the same street, with its resident at the door. */

/** Of a house: its width, its wall and its roof. */
const [WIDE, WALL, ROOF] = [340, 186, 46];
/**
 * The middle of the door in several houses. The maze draws its arch with fixed numbers around the
 * same 74, so that one does not follow a change here.
 */
const DOOR = 74;

/**
 * The feet stand on the ground line, y 0, with the shadow drawn first. The shadow grows with the
 * figure in width but not in height, so residents of any size seem to stand on the same flat
 * ground.
 */
const resident = (name: string, face: Face, x: number, scale: number): string => oval(x, 0, 50 * scale, 9, '#1A1030', 'opacity="0.4"') + group(frozen(still(figureOf(name), face)), { x, scale });
/**
 * The arch is drawn twice, 8 larger in ink and then in light, which gives an even rim that stays
 * open at the threshold. With a width of 104 and a height of 150 the sides rise to -98 and a half
 * circle of 52 closes them at -150; the ink reaches -158. The height has to be more than half the
 * width, or there are no sides left.
 */
const doorway = (x: number, width: number, height: number, light: readonly string[] = ['#FFF6C0', '#FFB43E']): string => {
  const arch = (grown: number): string => svg`M${x - width / 2 - grown} 0V${-height + width / 2}A${width / 2 + grown} ${width / 2 + grown} 0 0 1 ${x + width / 2 + grown} ${-height + width / 2}V0Z`;
  return glow(x, -height / 2, width, '#FFC65A', 0.6) + path(arch(8), INK) + path(arch(0), light);
};
/**
 * Stands on the ground line and grows upwards from x 0. What is passed as detail is drawn on the
 * wall and has to use the same coordinates.
 */
const wall = (width: number, height: number, fill: readonly string[], detail = ''): string => solid(box(0, -height, width, height, 4, fill), detail, { border: 3.4, light: 'litHead' });
/**
 * Draws about one brick in four, so that the wall looks plastered with some stones showing. The
 * test keeps column 0 and 4 in the first row, 1 and 5 in the second, 2 in the third, which makes
 * slanting traces, and odd rows are shifted by 22. Where no brick belongs it gives an empty
 * string, as the results are joined. At the usual width of 340 the last brick ends at 326, still
 * on the wall.
 */
const bricks = (width: number, height: number, color: string): string => times(Math.floor(height / 26), (row) => times(Math.floor(width / 52), (i) =>
  ((row * 3 + i * 5) % 4 ? '' : box(10 + i * 52 + (row % 2) * 22, -height + 10 + row * 26, 34, 13, 5, color, 'opacity="0.35"'))));
/**
 * The eaves reach 16 beyond the wall on both sides and the ridge is 34 shorter at each end. The
 * thirteen lines lie closer together at the ridge than at the eaves, so they fan out from the
 * middle; for 340 the first goes from about 35 down to -10. The clip cuts them to the outline.
 * Unless told otherwise the roof sits on a wall of the common height; the tower passes 0 and moves
 * the result itself.
 */
export function tiles(width: number, height: number, [light, low]: readonly [string, string], y = -WALL): string {
  const shape = `M-16 2Q14 -2 34 ${-height}H${width - 34}Q${width - 14} -2 ${width + 16} 2Q${width + 6} 16 ${width - 10} 14H10Q-6 16 -16 2Z`;
  const rows = times(13, (i) => line(svg`M${width / 2 + (i - 6) * width * 0.066} ${-height}L${width / 2 + (i - 6) * width * 0.088} 16`, shade(low, -0.35), 3, 'opacity="0.45"'));
  return group(solid(path(shape, [light, low]), within(shape, rows + box(-20, 4, width + 40, 8, 0, '#FFC24A')), { border: 3.4 }), { y });
}
/**
 * Shifts the body by 18 and 306, which leaves room for the eaves at the sides and 14 below the
 * ground line. A part higher than 306 above the ground, or further left than -18, falls outside
 * the picture.
 */
const house = (body: string): Picture => ({ width: 380, height: 320, density: 1.75, body: group(body, { x: 18, y: 306 }) });

/**
 * The flags come first so that the roof hides their feet: a pole ends at -222, and the ridge is at
 * -232. Positions and flag colours are two lists of three matched by index, so a fourth flag needs
 * a fourth colour too.
 */
const arena = house(
  group(outlined('trophy', 74), { x: WIDE - 60, y: -WALL - ROOF - 12 }) + [60, 130, 200].map((x, i) =>
    solid(box(x - 3, -WALL - ROOF - 40, 6, 50, 2, '#8A5634') + path(`M${x + 3} ${-WALL - ROOF - 38}h34l-9 11l9 11h-34Z`, ['#FFD23E', '#fff', '#FFD23E'][i]!), '', { border: 2.4 })).join('') +
    wall(WIDE, WALL, ['#E8745A', '#A83A4E'], bricks(WIDE, WALL, '#6A1F3A')) + doorway(DOOR, 104, 150) + tiles(WIDE, ROOF, ['#FFC64A', '#D9822A']) + resident('hero_10', { mood: 'keen', mouth: 'grin' }, 78, 1.04),
);

/**
 * The wall's outline with its upper left broken away. The jagged edge runs from x 0 to 142 and
 * dips as low as 78 below the wall's top; from there on the wall has its full height. It is both
 * the filled shape and the clip for the boards, so they break off along the same line.
 */
const BROKEN = `M0 0V${-WALL + 40}L14 ${-WALL + 66}L26 ${-WALL + 34}L42 ${-WALL + 74}L66 ${-WALL + 50}L88 ${-WALL + 78}L112 ${-WALL + 44}L128 ${-WALL + 70}L142 ${-WALL}H${WIDE}V0Z`;
/**
 * Depth makes the scene: a dark room, the part of the roof that is left, the dinosaur, and then
 * the broken wall in front, which hides its legs. The roof is clipped to start at 146, close to
 * where the break ends at 142, so the two have to move together. The dinosaur's clip is wider on
 * the left above -190 than below it, so it can lean out over the wall but does not show beside it.
 */
const monster = house(
  box(4, -WALL, 150, 90, 0, '#3A1F3E') + within(`M146 -280H${WIDE + 40}V-150H146Z`, tiles(WIDE, ROOF, ['#F0705A', '#A8304A'])) +
    within('M-14 -420H220V0H6V-190H-14Z', group(frozen(still(figureOf('t-rex'), { mood: 'fierce', mouth: 'shout' })), { x: 54, y: -56, scale: 0.92 })) +
    solid(path(BROKEN, ['#6FAE8A', '#2F6A6E']), within(BROKEN, times(8, (i) => line(`M${i * 46 + 20} ${-WALL}V0`, '#1F4A56', 3.4, 'opacity="0.5"')) + line(`M0 -34H${WIDE}`, '#1F4A56', 4, 'opacity="0.5"')), { border: 3.4, light: 'litHead' }) +
    [[150, -WALL - 34, 30], [-2, -WALL - 6, -40]].map(([x, y, turn]) => group(solid(box(-18, -5, 36, 10, 2, '#C98A52'), '', { border: 2.4 }), { x, y, turn })).join('') +
    solid(box(22, -84, 100, 84, 6, '#5A3A2A'), line('M36 -10L108 -72M36 -72L108 -10', '#C98A52', 12), { border: 3 }),
);

/**
 * Middle and radius of each leaf, three around either upper corner of the wall. They are tied to
 * the wall's measures and follow if the house is resized.
 */
const LEAVES = [[8, -WALL + 8, 13], [26, -WALL - 2, 11], [WIDE - 8, -WALL + 12, 14], [WIDE - 4, -WALL + 36, 10], [2, -WALL + 30, 10], [WIDE - 28, -WALL, 10]] as const;
/**
 * The top is three slabs, each 52 narrower than the one below and moved in by 26, so they stay
 * centred: 356, 304 and 252 wide. They are 20 high but rise by 16, which leaves no gaps. The wall
 * comes after them and covers the foot of the lowest. The torches at 196 to 288 fit on the top
 * slab, which ends at 296.
 */
const ruin = house(
  solid([0, 1, 2].map((i) => box(i * 26 - 8, -WALL - 16 - i * 16, WIDE + 16 - i * 52, 20, 4, ['#D9C8A0', '#9A8A7A'])).join(''), '', { border: 3.2 }) +
    [196, 242, 288].map((x) => solid(box(x - 4, -WALL - 64, 8, 26, 3, '#8A5634'), '', { border: 2.2 }) + glow(x, -WALL - 76, 44, '#FFB45A') + group(outlined('fire', 34), { x, y: -WALL - 80 })).join('') +
    wall(WIDE, WALL, ['#B8A88E', '#6E6478'], bricks(WIDE, WALL, '#4A4260')) + doorway(DOOR, 108, 152, ['#8FE0C8', '#2F7A86']) + resident('moai', { mood: 'calm', mouth: 'flat' }, DOOR, 1.14) +
    solid(LEAVES.map(([x, y, radius]) => disc(x, y, radius, '#5FB56A')).join(''), '', { border: 2.4 }),
);

/**
 * The golden ring is centred at y -116 behind the head of the resident, who is drawn last to stand
 * in front of it. The two lanterns keep 16 from either end of the wall and come after the roof, so
 * their glow falls on the eaves.
 */
const shrine = house(
  wall(WIDE, WALL, ['#FFE3B0', '#E0A070'], times(7, (i) => box(i * 50 + 4, -WALL, 12, WALL, 0, '#D8443E'))) + doorway(DOOR, 108, 152) + tiles(WIDE, ROOF, ['#3FA894', '#1F5E6E']) +
    solid(path(`M${WIDE / 2 - 20} ${-WALL - ROOF}q20 -34 40 0Z`, GOLD) + disc(WIDE / 2, -WALL - ROOF - 26, 9, GOLD), '', { border: 2.8 }) +
    [16, WIDE - 16].map((x) => glow(x, -WALL + 40, 50, '#FFB45A', 0.9) +
      solid(oval(x, -WALL + 40, 14, 17, ['#FF9A7A', '#E0343E']) + box(x - 7, -WALL + 20, 14, 6, 2, GOLD) + box(x - 7, -WALL + 54, 14, 6, 2, GOLD), '', { border: 2.4 })).join('') +
    disc(DOOR, -116, 54, 'none', 'stroke="#FFD23E" stroke-width="8" opacity="0.95"') + resident('hero_40', { mood: 'happy', mouth: 'grin' }, DOOR, 1.04),
);

/**
 * The arch is built like the other doorways, with 8 of ink around it, but without their warm glow,
 * so it stays dark. The two lights in it lie 20 to the left and right of its middle.
 */
const maze = house(
  wall(WIDE, WALL, ['#4A4680', '#2A2654'], bricks(WIDE, WALL, '#1A1740')) + path('M18 0V-98A56 56 0 0 1 130 -98V0Z', INK) + path('M26 0V-98A48 48 0 0 1 122 -98V0Z', ['#0F0C2A', '#241C54']) +
    // Somebody waits in there.
    [54, 94].map((x) => glow(x, -92, 34, '#B48CFF') + oval(x, -92, 12, 14, '#FFE27A') + oval(x + 2, -90, 5, 10, '#1A1038')).join('') + tiles(WIDE, ROOF, ['#6A62A8', '#3A3478']),
);

/**
 * The index picks the colour, yellow for even and pink for odd. The sign gives its lower row an
 * index one higher, so that a bulb always faces one of the other colour.
 */
const bulb = (x: number, y: number, i: number): string => glow(x, y, 16, i % 2 ? '#FF9CE0' : '#FFE27A') + disc(x, y, 5, i % 2 ? '#FFD0F0' : '#FFF6C0');
/**
 * Seven bulbs in a row lie 23 apart, from 178 to 316, and keep 8 from the upper and lower edge of
 * the dark sign. That distance is written into their positions, so a sign that is moved or resized
 * needs new numbers for them. The door stands at 90 and not at the common place, as it is wider
 * here.
 */
const ranked = house(
  wall(WIDE, WALL, ['#8A4AC8', '#4A2488'], times(6, (i) => path(`M${i * 62 + 6} 0L${i * 62 + 40} ${-WALL}h18L${i * 62 + 24} 0Z`, '#fff', 'opacity="0.06"'))) + path(`M150 0L210 ${-WALL}H330L${WIDE - 4} 0Z`, '#FFB0F0', 'opacity="0.14"') +
    doorway(90, 130, 156, ['#FFD0F0', '#F0568A']) + tiles(WIDE, ROOF, ['#FF7FB8', '#B0348A']) + resident('summoner_4', { mood: 'calm', mouth: 'grin' }, 90, 1.12) +
    solid(box(166, -WALL + 26, 162, 84, 20, '#2A1250'), '', { border: 4 }) + times(7, (i) => bulb(178 + i * 23, -WALL + 34, i) + bulb(178 + i * 23, -WALL + 102, i + 1)) +
    group(casement('hero_4'), { x: 208, y: -36, scale: 0.62 }) + group(casement('hero_42'), { x: 288, y: -36, scale: 0.62 }),
);

/**
 * The wall colours of the upper storeys; the ground floor is given a darker pair of its own.
 */
const PURPLE = ['#7A6AC0', '#5A4AA0'];
/**
 * Storeys are 112 apart, so place 2 stands at -224, and place 1 rests on a ground floor that the
 * tower draws itself. The figure is lowered by low and cut at the sill, so it seems to stand
 * behind it, while the clip reaches 64 above the window's top and leaves room for a head or hat.
 * The board of the sill then covers the cut. The tower adds storeys from the top down, because the
 * small roof of one has to overlap the foot of the next above.
 */
const floor = (place: number, who: string, scale: number, low: number): string => {
  const y = -place * 112;
  return solid(box(14, y - 108, 164, 108, 3, PURPLE), '', { border: 3.4, light: 'litHead' }) + path(`M28 ${y - 14}V${y - 96}H164V${y - 14}Z`, ['#FFE9A0', '#E88A4E']) +
    within(`M0 ${y - 160}H190V${y - 14}H0Z`, group(frozen(still(figureOf(who), { mood: 'keen', mouth: 'grin' })), { x: 96, y: y - 14 + low, scale })) + box(22, y - 20, 148, 10, 3, '#8A5634') +
    group(tiles(164, 20, ['#FF8A6A', '#B8304A'], 0), { x: 14, y: y - 108 });
};
/** The tower takes two storeys of the street; the player's basket hangs beside it. */
const tower: Picture = {
  width: 380, height: 600, density: 1.5,
  body: group(
    solid(path('M96 -520L30 -466H162Z', ['#FF8A6A', '#B8304A']) + box(93, -566, 6, 50, 2, '#8A5634') + path('M99 -564h48l-12 14l12 14h-48Z', '#FFD23E'), '', { border: 3.2 }) +
      floor(3, 'man-vampire', 0.66, 36) + floor(2, 'robot', 0.8, 22) + floor(1, 'ninja', 0.84, 18) + solid(box(8, -112, 176, 112, 3, ['#6E5EB4', '#43348A']), group(bricks(176, 112, '#2A1F66'), {}), { border: 3.4, light: 'litHead' }) +
      doorway(96, 96, 98) + resident('hero_49', { mood: 'happy', mouth: 'grin' }, 92, 0.86) + line('M184 -417H344M204 -417V-381M324 -417V-381', INK, 9) + line('M184 -417H344M204 -417V-381M324 -417V-381', '#C98A52', 4) +
      line('M264 -178L226 -105M264 -178L302 -105', INK, 7) + line('M264 -178L226 -105M264 -178L302 -105', '#D9A868', 3.4) +
      group(frozen(still(figureOf('summoner_1'), { mood: 'happy', mouth: 'grin' })), { x: 264, y: -62, scale: 0.74 }) +
      solid(path('M220 -107H308L298 -57Q264 -45 230 -57Z', ['#F2B870', '#A8683C']), line('M224 -89H304M228 -73H300', '#7A4528', 3.4), { border: 3 }),
    { x: 18, y: 586 },
  ),
};

/**
 * Nine links with eight steps between them, so the first lies on the start and the last on the
 * end. Each is turned along the line: from 22, 22 to 148, 88 that is about 28 degrees, with 18
 * between the middles. As a link is 26 long they overlap; a much longer chain would fall apart
 * unless it had more links. A thick dark oval under a thin grey one gives the outline.
 */
const chains = (from: readonly [number, number], to: readonly [number, number]): string => times(9, (i) => group(
  oval(0, 0, 13, 8, 'none', `stroke="${INK}" stroke-width="9"`) + oval(0, 0, 13, 8, 'none', 'stroke="#B9C3DA" stroke-width="4.500"'),
  { x: from[0] + ((to[0] - from[0]) * i) / 8, y: from[1] + ((to[1] - from[1]) * i) / 8, turn: (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI },
));
/**
 * The two chains cross at 85, 55, and the lock is drawn last, almost exactly there, to hide the
 * crossing.
 */
const chained: Picture = { width: 170, height: 110, body: chains([22, 22], [148, 88]) + chains([148, 22], [22, 88]) + group(outlined('locked', 62), { x: 85, y: 54 }) };

/**
 * The pavement picks from these by multiplying a chance value by 4, so a fifth colour would not
 * appear until that factor is raised as well.
 */
const STONES = ['#8A7AB8', '#7E6EAE', '#9686C2', '#7464A4'];
/**
 * Stones are 23 wide at a distance of 26, which leaves joints of 3 in the dark ground. A row is 9
 * further left than the one above, so that the joints do not line up. The chance value takes the
 * row plus 4, giving the rows different patterns. The light and the dark strip come last, as the
 * front and back edge of the walk.
 */
const pavement: Picture = {
  width: WIDTH, height: 44, density: 1.5,
  body: box(0, 0, WIDTH, 44, 0, '#4E3F80') + times(3, (row) => times(30, (i) => box(i * 26 - row * 9 - 6, 4 + row * 12, 23, 10, 3.5, STONES[Math.floor(scatter(i, row + 4) * 4)]!))) + box(0, 0, WIDTH, 5, 0, '#C9B8E8', 'opacity="0.6"') + box(0, 38, WIDTH, 6, 0, '#3A2C68'),
};
/**
 * Each house is 104 wide but only 84 from the next, so neighbours overlap, and the two alternating
 * colours keep them apart. A height of 100 puts the eaves at 230 and the ridge at 186, before the
 * whole row is moved down by 60 in the evening sky.
 */
const skyline = times(10, (i) => {
  const [x, tall] = [i * 84 - 40, between(i, 6, 80, 150)];
  return path(svg`M${x - 10} ${330 - tall}L${x + 42} ${286 - tall}L${x + 94} ${330 - tall}V430H${x - 10}Z`, i % 2 ? '#4A3480' : '#5A3A84') + times(4, (w) => box(x + 14 + (w % 2) * 34, 346 - tall + Math.floor(w / 2) * 34, 16, 18, 2, '#FFE08A', `opacity="${scatter(i, w) > 0.4 ? 0.8 : 0.2}"`));
});
/**
 * The stars spread over the upper 240 and are drawn before the skyline, so that roofs cover those
 * that fall behind them.
 */
const evening: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#1D1A5E', '#4A338E/1/0.12', '#B0568E/1/0.24', '#5A3A7E/1/0.4', '#43306E']) + times(60, (i) => disc(between(i, 1, 0, WIDTH), between(i, 2, 0, 240), between(i, 3, 0.8, 2.6), '#fff', 'opacity="0.7"')) + group(skyline, { y: 60 }),
};
/**
 * The insets mark the corners that keep their shape when the picture is stretched. The rounding
 * ends 13 from the edge, inside the 16, so the stretched middle holds nothing but plain colour and
 * straight lines.
 */
const slate: Picture = { width: 80, height: 62, insets: [16, 16, 16, 16], body: solid(box(3, 3, 74, 56, 10, '#2A2450'), box(7, 7, 66, 48, 7, 'none', 'stroke="#C98A52" stroke-width="4"'), { border: 2.8 }) };
/**
 * Smaller than the slate and with a blue ground, on the same principle: the rounding ends at 11,
 * and the smallest inset is 12. A rounder corner needs wider insets.
 */
const plate: Picture = { width: 70, height: 38, insets: [14, 12, 14, 12], body: solid(box(3, 3, 64, 32, 8, ['#2F6AC0', '#1E3F8A']), box(7, 7, 56, 24, 5, 'none', 'stroke="#fff" stroke-width="2" opacity="0.8"'), { border: 2.6 }) };

/** Where the next house will stand, its builder waits for whoever comes along. */
const site = house(
  [24, 118, 222, 316].map((x) => solid(box(x - 6, -196, 12, 196, 4, ['#E0A25E', '#9A5C2A']), '', { border: 2.8 })).join('') +
    [-186, -120].map((y) => solid(box(4, y, 332, 13, 4, ['#F2C488', '#B3703C']), '', { border: 2.8 })).join('') + line('M24 -114L118 -8M222 -114L316 -8', '#B3703C', 7) +
    times(3, (i) => solid(box(238 + i * 28, -216, 26, 30, 4, ['#FF9A7A', '#C8404A']), '', { border: 2.6 })) + group(outlined('hammer', 62, { turn: -14 }), { x: 66, y: -216 }) +
    glow(170, -70, 110, '#FFC65A', 0.6) + resident('hero_51', { mood: 'happy', mouth: 'grin' }, 170, 1.06) +
    times(8, (i) => (i === 3 || i === 4 ? '' : solid(path(svg`M${i * 43} 0V-52L${i * 43 + 18} -64L${i * 43 + 36} -52V0Z`, ['#FFD23E', '#E09A1C']), line(svg`M${i * 43 + 6} -12L${i * 43 + 30} -40`, INK, 8, 'opacity="0.75"'), { border: 2.8 }))),
);

/**
 * The houses are interchangeable in size, 380 by 320, while the tower is as wide but 600 high, so
 * whatever lays out the street has to give it more room. Paths are looked up as they stand, with
 * one house under ui and not new_ui.
 */
export const MODE_STREET: Record<string, Picture> = {
  'entrance/new_ui/wfrk_img_shilian': tower,
  'entrance/new_ui/wfrk_img_jingjichang': arena,
  'entrance/new_ui/wfrk_img_huangyeboss': monster,
  'entrance/new_ui/wfrk_img_mengjingtiaozhan': ruin,
  'entrance/new_ui/wfrk_img_xiagushouweizhan': shrine,
  'entrance/ui/wf_img_fuben7': maze,
  'entrance/new_ui/ranked': ranked,
  'entrance/new_ui/site': site,
  'entrance/new_ui/chains': chained,
  'entrance/new_ui/pavement': pavement,
  'entrance/new_ui/evening': evening,
  'entrance/new_ui/slate': slate,
  'entrance/new_ui/plate': plate,
};
