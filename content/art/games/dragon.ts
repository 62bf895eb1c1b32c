/*
 * Builds two complete picture sets for a dragon game, one for each cloth and ground. `board` names
 * the pictures of a set, and `inFolder` puts the folder before each name, which keeps the sets
 * apart although their names are the same. Body segments and the two mask layers take their
 * colours from a `Cloth`; the ground takes its own. Obstacles, buns and shots look alike in both
 * sets. Most bodies are drawn around a point of their own and then moved into the frame by a
 * group.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant, star, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { between, scatter, times } from '#content/art/scenes/chance';

/** The parade dragon: a mask, and many pairs of boots below a cloth. In the square he dances for points, in the hall for length. */

type Cloth = { readonly main: string; readonly trim: string; readonly dark: string };
const FESTIVE: Cloth = { main: '#F2483C', trim: '#FFD23E', dark: '#7A2A5A' };
const JADE: Cloth = { main: '#2FB59A', trim: '#FFD98A', dark: '#3A3A7A' };

/**
 * Serves both as the outline and as the clip for the pattern. `SCALES` runs out to 48 on either
 * side, wider than the dome, so without the clip it would stick out.
 */
const DOME = 'M-38 12C-42 -26 -22 -46 0 -46C22 -46 42 -26 38 12Q28 22 19 12Q10 24 0 14Q-10 24 -19 12Q-28 22 -38 12Z';
const SCALES = 'M-48 -14Q-36 2 -24 -14Q-12 2 0 -14Q12 2 24 -14Q36 2 48 -14M-36 -30Q-24 -14 -12 -30Q0 -14 12 -30Q24 -14 36 -30';
const HEM = 'M-44 4Q-34 14 -19 4Q-10 16 0 6Q10 16 19 4Q34 14 44 4';

/**
 * `swing` lowers one foot and lifts the other by the same amount: with 4, the left leg ends at 16
 * and the right at 24. A negative value swaps them, which is how neighbouring segments come to
 * step in turn.
 */
const boots = (swing: number, { dark }: Cloth): string => each([[-15, -swing], [15, swing]], (x, low) =>
  solid(line(svg`M${x} 6V${20 + low}`, '#FFF0D0', 15) + box(x - 14, 17 + low, 23, 12, 6, dark), '', { border: 2.4 }));

/** Segments alternate: one has the colour that the next one wears as trimming. */
function segment(cloth: Cloth, isOdd: boolean): Picture {
  // With the festive cloth, an odd segment is red with yellow trimming, and an even one is a
  // shaded yellow with red trimming.
  const [main, trim] = isOdd ? [cloth.main, cloth.trim] : [shade(cloth.trim, -0.12), cloth.main];
  const dome = solid(path(DOME, [shade(main, 0.2), main, shade(main, -0.18)]),
    within(DOME, line(HEM, trim, 7) + line(SCALES, trim, 4, 'opacity="0.85"')), { border: 3, light: 'litHead' });
  // The dome comes last because it covers the tops of the legs and the base of the crest. The
  // lowest boot ends at 33, which is 109 in a picture 116 high; a wider swing soon needs more
  // room.
  return { width: 96, height: 116, body: group(boots(isOdd ? 4 : -4, cloth) + solid(path('M-12 -42L0 -66L12 -42Z', trim)) + dome, { x: 48, y: 76 }) };
}

const HEAD = { width: 230, height: 230 };
/**
 * Back and front share this size and origin, so that laid on the same spot they join into one
 * head. Change them for both or for neither.
 */
const headPiece = (body: string): Picture => ({ ...HEAD, body: group(body, { x: 115, y: 170 }) });

/**
 * Mane first, then horns, then the dark mouth with its tongue, which must lie on top to be seen
 * through the gap in the front layer. Factor `side` both places a horn and mirrors it.
 */
const maskBack = (cloth: Cloth): Picture => headPiece(
  group(boots(5, cloth), { scale: 1.2, y: 8 }) + solid(path(star(0, -40, 88, 15, 0.8), ['#FFE98A', '#FF9A2E'])) +
  each([[-1], [1]], (side) => group(solid(path('M0 0C-4 -26 6 -44 22 -58C22 -48 22 -42 18 -34Q30 -38 38 -46Q36 -22 12 -6Z', GOLD)), { x: side * 30, y: -92, scaleX: side })) +
  solid(path('M-54 -34Q-60 44 0 50Q60 44 54 -34Z', '#5A1230'), oval(0, 30, 34, 14, '#F2647A')));

/**
 * The lower edge arches up to -31 in the middle, while the lower jaw in `maskFront` begins at 40
 * there. The gap between them is left unpainted and is the open mouth.
 */
const UPPER = 'M-62 -36C-76 -78 -40 -112 0 -112C40 -112 76 -78 62 -36C70 -24 56 -14 44 -22C26 -34 -26 -34 -44 -22C-56 -14 -70 -24 -62 -36Z';
/** In front of whoever looks out of the mouth. */
const maskFront = ({ main, trim }: Cloth): Picture => headPiece(
  solid(path('M-56 10Q-54 56 0 60Q54 56 56 10Q44 36 0 40Q-44 36 -56 10Z', [shade(main, 0.1), shade(main, -0.25)]),
    line('M-30 46L-26 36M-10 50L-8 40M10 50L8 40M30 46L26 36', '#fff', 6)) +
  solid(path(UPPER, [shade(main, 0.25), main, shade(main, -0.2)]),
    path('M-14 -112Q0 -84 14 -112Z', trim) + disc(-12, -43, 4.5, '#5A1230') + disc(12, -43, 4.5, '#5A1230') + line('M-58 -32Q0 -52 58 -32', trim, 5),
    { border: 3.4, light: 'litHead' }) +
  path('M-42 -26L-36 -12L-29 -29ZM42 -26L36 -12L29 -29Z', '#fff', `stroke="${INK}" stroke-width="2.5" stroke-linejoin="round"`) +
  each([[-27], [27]], (x) => disc(x, -74, 19, '#fff', `stroke="${INK}" stroke-width="3.5"`) + disc(x - 5, -71, 10, INK) + disc(x - 8, -76, 4, '#fff')) +
  line('M-48 -96Q-28 -106 -12 -92M48 -96Q28 -106 12 -92', trim, 9) + solid(line('M-58 -30Q-86 -24 -92 -2M58 -30Q86 -24 92 -2', trim, 5)));

const PINCHES = 'M0 -26Q-4 -12 -16 -6M0 -26V-8M0 -26Q4 -12 16 -6';
/**
 * Shape and folds are the same for the plain and the golden bun; what tells them apart is the
 * dough, the crease and the light around them.
 */
const bun = (dough: readonly string[], crease: string, light: string): Picture => ({
  width: 130, height: 130,
  body: group(glow(0, 0, 62, light, 0.85) + oval(0, 26, 28, 9, '#120A30', 'opacity="0.4"') +
    solid(path('M-30 12C-34 -12 -14 -20 -4 -28Q0 -34 4 -28C14 -20 34 -12 30 12Q0 28 -30 12Z', dough),
      line(PINCHES, crease, 3) + disc(-14, 8, 5, '#FF9AA8', 'opacity="0.6"') + disc(14, 8, 5, '#FF9AA8', 'opacity="0.6"')), { x: 65, y: 65, scale: 1.1 }),
});

/** A mortar for fireworks that looks at the dragon. */
const battery: Picture = {
  width: 150, height: 170,
  body: group(oval(0, 28, 60, 17, '#120A30', 'opacity="0.45"') +
    solid(disc(-36, 12, 17, '#8A5634') + disc(36, 12, 17, '#8A5634'), disc(-36, 12, 6, '#FFD23E') + disc(36, 12, 6, '#FFD23E')) +
    solid(path('M-30 12L-34 -62H34L30 12Q0 34 -30 12Z', ['#8A6AF0', '#5A34A8']) + box(-40, -76, 80, 22, 10, GOLD),
      oval(0, -68, 27, 6, '#3A1230') + line('M-32 -34H32', '#FFD23E', 5, 'opacity="0.8"'), { border: 3.2, light: 'litHead' }) +
    each([[-12], [12]], (x) => oval(x, -12, 9, 11, '#fff') + disc(x + 2, -14, 5, INK)) + line('M-24 -28L-5 -20M24 -28L5 -20', INK, 6), { x: 75, y: 110, scale: 1.15 }),
};

/**
 * The burst sits at 40, 40 and the tail hangs 120 below it, ending at 160 of 170. The tail is
 * painted first so that its blunt upper end vanishes behind the stars.
 */
const rocket: Picture = {
  width: 80, height: 170,
  body: group(path('M-14 0Q-10 60 0 120Q10 60 14 0Z', ['#FFE98A', '#FF7A2E/0.7', '#FF4A3A/0']) + path(star(0, 0, 34, 9, 0.55), '#FF5A2E') +
    path(star(0, 0, 24, 9, 0.55), '#FFD23E') + disc(0, 0, 10, '#fff'), { x: 40, y: 40 }),
};
const bang: Picture = { width: 240, height: 240, body: glow(120, 120, 120, '#FFD27A') + path(star(120, 120, 96, 12, 0.6), '#FF7A2E') + path(star(120, 120, 64, 12, 0.6), '#FFF3B0') };

/** Where a shot will come down. */
const target: Picture = {
  width: 200, height: 140,
  body: oval(100, 70, 88, 58, '#FF3A3A', 'opacity="0.3"') + oval(100, 70, 88, 58, 'none', 'stroke="#FF6A5A" stroke-width="7" stroke-dasharray="22 13"') +
    line('M87 61L113 79M113 61L87 79', '#FF8A7A', 7),
};

const stall = solid(box(-46, -56, 92, 60, 8, ['#B3703E', '#7A4430']), line('M-40 -28H40', '#5A2E28', 4)) + solid(line('M-44 -50V-92M44 -50V-92', '#8A5634', 8)) +
  solid(path('M-62 -84L-46 -122H46L62 -84Z', '#FFF6E6'), path('M-36 -84L-27 -122H-9L-12 -84ZM12 -84L9 -122H27L36 -84Z', '#2FA9B0'));
/**
 * Its origin is near the foot, not in the middle. The stack of kegs relies on this, and so does
 * the rolling one.
 */
const KEG = solid(path('M-22 -50Q0 -58 22 -50Q30 -24 22 2Q0 10 -22 2Q-30 -24 -22 -50Z', ['#D98F55', '#9A5C3A']), line('M-26 -38Q0 -30 26 -38M-26 -10Q0 -2 26 -10', '#5A6A9A', 6));
/**
 * The upper keg is last in the list and so overlaps the tops of the lower two, instead of being
 * cut by them.
 */
const kegs = each([[-26, 0], [26, 2], [0, -42]], (x, y) => group(KEG, { x, y }));
const lamp = solid(oval(0, -2, 40, 15, ['#9A8FD8', '#5A4A9A'])) + solid(box(-6, -108, 12, 106, 4, '#3A2A5A'), '', { border: 2.6 }) +
  solid(path('M-20 -104L-26 -144H26L20 -104Z', ['#FFF9D8', '#FFC24A']) + path('M-34 -142Q0 -154 34 -142L0 -176Z', '#E8483E')) + glow(0, -124, 80, '#FFD98A', 0.8);
/** All stand on the same spot: their foot is what one runs into. */
const obstacle = (body: string): Picture => ({ width: 160, height: 250, body: group(oval(0, 8, 60, 16, '#120A30', 'opacity="0.45"') + body, { x: 80, y: 210, scale: 1.12 }) });
/**
 * Turned by 90 about its foot, the keg would lie wholly off to one side; the x of -25 pulls it
 * back over its shadow.
 */
const rolling: Picture = { width: 110, height: 100, body: group(oval(0, 34, 44, 12, '#120A30', 'opacity="0.45"') + group(KEG, { turn: 90, x: -25, scale: 1.3 }), { x: 55, y: 52 }) };

const [MAP_WIDTH, MAP_HEIGHT] = [1440, 1920];
/**
 * Squeezes heights alone. Rings and joints must use the same factor, or the joints would miss the
 * rings they are meant to meet.
 */
const FLATNESS = 0.8;

/** The square from above, at night: rings of stones around its middle, and lamps along its rim. */
function square(colors: readonly string[], joint: string, paw: string): Picture {
  const [x, y] = [MAP_WIDTH / 2, MAP_HEIGHT / 2];
  const rings = times(15, (i) => {
    const r = 90 + i * 82;
    // Stones are added as the ring widens, which keeps them of similar width: about 57 along the
    // first ring with 10 stones, about 83 along the last with 94.
    const stones = 10 + i * 6;
    return oval(x, y, r, r * FLATNESS, 'none', `stroke="${joint}" stroke-width="5" opacity="0.55"`) + times(stones, (j) => {
      // Odd rings start half a stone further on. Ring 1 has 16 stones of 22.5 degrees each, so its
      // first joint is at 11.25 degrees.
      const angle = ((j + (i % 2) / 2) / stones) * Math.PI * 2;
      const [dx, dy] = [Math.cos(angle), Math.sin(angle) * FLATNESS];
      // A joint spans 82, the distance between two rings. This number and the one in `r` belong
      // together.
      return line(svg`M${x + dx * r} ${y + dy * r}L${x + dx * (r + 82)} ${y + dy * (r + 82)}`, joint, 4, 'opacity="0.4"');
    });
  });
  // Each draw gets another second number, so that place, turn and size of a shred are not tied to
  // one another.
  const shreds = times(150, (i) => group(box(-6, -3, 12, 6, 1, ['#FF6A6A', '#FF9AA8', '#FFC46A'][i % 3]!),
    { x: between(i, 3, 60, MAP_WIDTH - 60), y: between(i, 5, 60, MAP_HEIGHT - 60), turn: scatter(i, 7) * 180, scale: between(i, 9, 0.7, 1.3), opacity: 0.5 }));
  // Three strokes on nearly the same box make a moulding. The widest, 26 at an inset of 13, fills
  // exactly 0 to 26; the next leaves 5.5 of it on either side; the thin bright one sits 4 higher,
  // as if lit from above.
  const rim = box(13, 13, MAP_WIDTH - 26, MAP_HEIGHT - 26, 60, 'none', 'stroke="#3B2236" stroke-width="26"') +
    box(13, 13, MAP_WIDTH - 26, MAP_HEIGHT - 26, 60, 'none', 'stroke="#C88A48" stroke-width="15"') +
    box(13, 9, MAP_WIDTH - 26, MAP_HEIGHT - 26, 60, 'none', 'stroke="#FFD98A" stroke-width="4"');
  const lampAt = (px: number, py: number): string => glow(px, py, 70, '#FFB45A', 0.7) + solid(disc(px, py, 15, ['#FF8A5A', '#E8363E']), '', { border: 3 });
  // Nine lamps run from 80 to 1360 along the width and eleven from 160 to 1760 along the height,
  // so both rows are centred. Other map sizes need other counts.
  const lamps = times(9, (i) => lampAt(80 + i * 160, 16) + lampAt(80 + i * 160, MAP_HEIGHT - 16)) + times(11, (i) => lampAt(16, 160 + i * 160) + lampAt(MAP_WIDTH - 16, 160 + i * 160));
  return {
    width: MAP_WIDTH, height: MAP_HEIGHT, density: 0.75,
    body: box(0, 0, MAP_WIDTH, MAP_HEIGHT, 60, colors) + rings + emblem('paw', x, y, 260, paw, 'opacity="0.35"') + oval(x, y, 640, 560, radiant('#5A9AF0/0.35', '#5A9AF0/0')) + shreds + rim + lamps,
  };
}

const pearl: Picture = {
  width: 130, height: 130,
  body: solid(disc(65, 65, 56, ['#FFFFFF', '#9FE8FF', '#4FB0F0']), oval(48, 42, 20, 12, '#fff') + line('M37 82Q65 104 96 71', '#fff', 7, 'opacity="0.8"'), { border: 3.4 }),
};
/**
 * Two groups are needed: the inner one moves the arrow 97 outwards, and the outer one then turns
 * it about the middle. In a single group it would turn on the spot.
 */
const stick: Picture = {
  width: 250, height: 250,
  body: disc(125, 125, 122, '#0A1038', 'opacity="0.62"') + disc(125, 125, 117, 'none', 'stroke="#9FC6FF" stroke-width="5" opacity="0.75"') +
    each([[0], [90], [180], [270]], (turn) => group(group(path('M-15 8L0 -10L15 8Z', '#9FC6FF', 'opacity="0.8"'), { y: -97 }), { x: 125, y: 125, turn })),
};

/**
 * The battery, the shots, the rolling keg and the stick are the same objects in both sets, so
 * changing one in place would change it for both games.
 */
const board = (cloth: Cloth, ground: Picture): Record<string, Picture> => ({
  tcs_bg_ditu: ground,
  tcs_img_sheshen1: segment(cloth, false),
  tcs_img_sheshen2: segment(cloth, true),
  tcs_img_shetou_hou: maskBack(cloth),
  tcs_img_shetou_qian: maskFront(cloth),
  tcs_img_zhangaiwu1: obstacle(stall),
  tcs_img_zhangaiwu2: obstacle(kegs),
  tcs_img_zhangaiwu3: obstacle(lamp),
  tcs_img_baozi: bun(['#FFFFFF', '#FFE9CF'], '#E0B48A', '#FFE9A0'),
  tcs_img_jinbaozi: bun(['#FFF6B0', '#FFC02E', '#E8962E'], '#B3661E', '#FFD23E'),
  tcs_img_dengguang: { width: 220, height: 150, density: 1, body: oval(110, 75, 110, 75, radiant('#FFB45A/0.5', '#FF9A4A/0.2/0.55', '#FF9A4A/0')) },
  tcs_img_paotai: battery,
  tcs_img_zidan: rocket,
  tcs_img_luodian: target,
  tcs_img_baozha: bang,
  tcs_img_mutong: rolling,
  tcs_img_yaogan: stick,
  tcs_img_yaogan_zhu: pearl,
});

/**
 * Gives entries instead of a record, so that both sets can be spread into one list before
 * `Object.fromEntries`, where a repeated key would silently replace the earlier one.
 */
const inFolder = (folder: string, pictures: Record<string, Picture>): [string, Picture][] => Object.entries(pictures).map(([name, picture]) => [`${folder}/${name}`, picture]);

export const DRAGON_DANCE: Record<string, Picture> = Object.fromEntries([
  ...inFolder('activity/new_ui/354/auto', board(FESTIVE, square(['#2E2A78', '#2A4A8E', '#24386E'], '#1A2458', '#4A74B8'))),
  ...inFolder('MiniSnakeGame/ui/auto', board(JADE, square(['#5A2A6A', '#7A3A7E', '#4A2456'], '#3A1A48', '#B05A9E'))),
]);
