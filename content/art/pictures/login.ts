/*
 * Draws the pictures of the login: backgrounds, a crest with the game's name for five languages,
 * side covers, status dots and a welcome banner. Most of it is composed by small functions that
 * return a picture, and the tables at the end call them and give the results their keys. Heads,
 * scenes and emblems come from shared helpers; here they are only placed, scaled and layered. The
 * name on the crest is not part of the painted body but travels beside it as lettering.
 */
import { outlined, over, under } from '#content/art/draw/compose';
import { emblem } from '#content/art/draw/icons';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { cloud } from '#content/art/scenes/air';
import { box, disc, each, glow, group, oval, path, star, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { visage } from '#content/art/figures/still';
import { scene } from '#content/art/pictures/scenes';

const lantern = (x: number, y: number, size: number) =>
  glow(x, y, size * 1.1, '#FFD27A', 0.55) + outlined('red-paper-lantern', size, { x, y });

/** The place under the lanterns where the friends wait for the player. */
function gathering(): Picture {
  // Each row is x, y and size; the size also sets the reach of the glow, at 1.1 times its value.
  const lanterns = [
    [70, 250, 84],
    [205, 165, 58],
    [350, 285, 50],
    [520, 170, 66],
    [650, 275, 92],
    [430, 420, 40],
    [120, 455, 44],
  ].map(([x, y, size]) => lantern(x!, y!, size!));
  return over(scene('home'), lanterns.join('') + oval(360, 1050, 400, 90, '#3F6D2A', 'opacity="0.18"'));
}

/** The name in simplified and traditional Chinese, Korean, Vietnamese and Japanese, with the size that fits. */
const NAMES: [name: string, size: number][] = [
  ['萌宠大冒险', 58],
  ['萌寵大冒險', 58],
  ['귀염펫 대모험', 46],
  ['Thú Cưng Phiêu Lưu', 31],
  ['もふもふ大冒険', 42],
];

/**
 * The hilt end lies at the origin and the tip 242 above it, so that turning a sword swings it
 * around its lower end.
 */
const BLADE = 'M-19 0V-206L0 -242L19 -206V0Z';
const SHIELD = 'M230 22Q310 56 364 52Q368 196 230 272Q92 196 96 52Q150 56 230 22Z';
/**
 * Follows the outline of SHIELD some 22 to 24 units further in, and what is left uncovered becomes
 * the golden rim. It is both painted and used to clip the rays, so the two can't drift apart.
 */
const FIELD = 'M230 46Q302 76 342 75Q342 188 230 250Q118 188 118 75Q158 76 230 46Z';

/**
 * The second path darkens the right half of the blade. At a turn of 52 the tip comes to about x
 * 421, y 69, inside the crest's width of 460.
 */
const sword = (turn: number) =>
  group(solid(path(BLADE, ['#FFFFFF', '#C9D6EC']), path('M0 0V-242L19 -206V0Z', '#8FA3C8', 'opacity="0.55"'), { border: 4 }), {
    x: 230,
    y: 218,
    turn,
  });

/** Crest of the game: the first friend laughs over its name, between two swords. */
function logo(text: string, size: number): Picture {
  // The star reaches 170 from its centre, well past the field, so it has to be clipped before it
  // is used.
  const rays = path(star(230, 150, 170, 14, 0.3), '#FFE27A', 'opacity="0.35"');
  const shield = solid(path(SHIELD, ['#FFF3A8', '#FFC02E', '#E08A12']), path(FIELD, ['#FF8A4A', '#D93A2E']) + within(FIELD, rays), {
    border: 5,
    light: 'litHead',
  });
  const friend = group(visage(figureOf('hero_40'), { mood: 'happy', mouth: 'grin' }), { x: 228, y: 140, scale: 1.42 });
  const ends = solid(path('M26 246H434L408 282L434 318H26L52 282Z', ['#C3302A', '#8C1C22']), '', { border: 5 });
  // The upper and lower edges bend alike: in the middle they lie at 224 and 298, which puts the
  // centre at 261. The lettering sits at 262, so a change to this curve has to move it too.
  const plate = 'M66 232Q230 216 394 232V306Q230 290 66 306Z';
  const gloss = path('M72 238Q230 222 388 238V258Q230 242 72 258Z', '#fff', 'opacity="0.35"');
  const ribbon = ends + solid(path(plate, ['#FFA552', '#F0622B']), gloss, { border: 5, light: 'litHead' });
  const sparks = each(
    [
      [88, 74, 18],
      [380, 84, 14],
      [364, 204, 10],
    ],
    (x, y, reach) => path(star(x, y, reach, 4, 0.3), '#fff'),
  );
  // Only the size differs from name to name, because the longer ones must still fit on the plate.
  const lettering = { text, x: 230, y: 262, size, color: ['#FFFFFF', '#FFF0B8'], outline: '#6A1620' };
  // The order makes the depth: swords behind the shield, the head in front of it, and the ribbon
  // over the lower part of both.
  return { width: 460, height: 330, density: 1.5, body: sword(-52) + sword(52) + shield + friend + ribbon + sparks, lettering };
}

/** What lies beside the game on wide screens; its marks go on where it is repeated. */
function cover(top: string, bottom: string, mark: string): Picture {
  // Four marks to a row and ten rows, 140 and 160 apart, fill exactly 560 by 1600. As the number
  // of rows is even, the shift of odd rows also carries on from one copy to the next. Mark 5, for
  // example, is in row 1 at x 240, y 230, tilted by 16.
  const marks = Array.from({ length: 40 }, (_, i) => {
    const row = Math.floor(i / 4);
    const x = (i % 4) * 140 + (row % 2) * 70 + 30;
    const y = row * 160 + 70;
    return svg`<g transform="rotate(${(i % 3) * 16 - 16} ${x} ${y})">${emblem('paw', x, y, 54, mark)}</g>`;
  });
  return { width: 560, height: 1600, density: 1, body: box(0, 0, 560, 1600, 0, [top, bottom]) + marks.join('') };
}

/** The friends look over a hill: the picture of what is announced to new players. */
function welcome(): Picture {
  const friends = ['hero_1', 'hero_2', 'hero_40', 'hero_4', 'hero_5'];
  // Every second head is calm and 14 lower, which breaks up the row.
  const heads = friends.map((name, i) =>
    group(visage(figureOf(name), { mood: i % 2 ? 'calm' : 'happy', mouth: 'grin' }), { x: 76 + i * 102, y: i % 2 ? 118 : 104, scale: 0.84 }),
  );
  // The ovals of the hills run past the sides, and this clip cuts them to rounded corners. The id
  // must stay the same as in the url below.
  const frame = '<clipPath id="frame"><rect width="560" height="180" rx="18"/></clipPath>';
  // The front hill comes after the heads and hides their lower edges, so that they seem to look
  // over it.
  const view =
    box(0, 0, 560, 180, 0, ['#7FD0FA', '#D9F3FF']) +
    cloud(90, 44, 0.7) +
    cloud(470, 56, 0.9) +
    oval(130, 190, 240, 90, '#92D08B') +
    oval(450, 190, 230, 80, '#7ABF60') +
    heads.join('') +
    oval(280, 214, 400, 74, ['#97D96B', '#6FB54A']);
  return { width: 560, height: 180, body: `${frame}<g clip-path="url(#frame)">${view}</g>` };
}

const dot = (color: string): Picture => ({ width: 24, height: 24, body: disc(12, 12, 11, '#fff') + disc(12, 12, 8, color) });

const fresh: Picture = {
  width: 44,
  height: 30,
  body:
    path('M2 2H42L36 15L42 28H2Z', ['#FF7A6B', '#E2402E'], 'stroke="#8C1C22" stroke-width="2.5" stroke-linejoin="round"') +
    path(star(18, 15, 9, 5, 0.5), '#FFE27A'),
};

/**
 * The position in NAMES becomes the suffix: the first name gets none, because 0 is falsy, and the
 * others get 1 to 4. Reordering NAMES would put a language under another one's key.
 */
const SCREENS = under('login/', {
  'new_ui/bg/bg': gathering(),
  'new_ui/bg/bg_04': gathering(),
  'new_ui/bg/denglu_bg_jzydi': scene('meadow'),
  'new_ui/bg/jalaunch': scene('dojo'),
  ...Object.fromEntries(NAMES.map(([name, size], number) => [`new_ui/login/denglu_icon_logo${number || ''}`, logo(name, size)])),
  'new_ui/login/ui/denglu_img_xin': fresh,
  'new_ui/login/ui/denglu_btn_dian01': dot('#EC7251'),
  'new_ui/login/ui/denglu_btn_dian02': dot('#44D95F'),
  'new_ui/login/ui/denglu_btn_dian03': dot('#8A8A8A'),
  'ui/login/common_bg_jiazaijiemian': cover('#34416E', '#232B4C', '#3F4D7D'),
  'ui/login/common_bg_jiazaijiemian2': cover('#8A5A34', '#54331B', '#9A6A42'),
});

/**
 * The banner is added outside the call above because its key doesn't begin with login/.
 */
export const LOGIN_PICTURES = { ...SCREENS, 'ext_ui/announcement/welcome': welcome() };
