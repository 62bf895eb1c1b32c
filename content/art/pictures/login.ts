import { over, under } from '#content/art/draw/compose';
import { emblem, thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { cloud } from '#content/art/scenes/air';
import { box, disc, glow, oval, path, star, svg } from '#content/art/draw/shapes';
import { scene } from '#content/art/pictures/scenes';

const lantern = (x: number, y: number, size: number) =>
  glow(x, y, size * 1.1, '#FFD27A', 0.55) + thing('red-paper-lantern', x, y, size);

/** The place under the lanterns where the friends wait for the player. */
function gathering(): Picture {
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

/** Crest of the game: the first friend between swords over its name. */
function logo(text: string, size: number): Picture {
  const gold = ['#FFF0A0', '#FFB321'] as const;
  const rim = 'stroke="#7A3C08" stroke-width="8" stroke-linejoin="round"';
  const blade = (turn: number) =>
    svg`<g transform="translate(230 214) rotate(${turn})">` +
    path('M-18 0V-190L0 -222L18 -190V0Z', '#EEF3FA', rim) +
    path('M0 0V-222L18 -190V0Z', '#B4C0D2') +
    '</g>';
  const swords = blade(-47) + blade(47);
  const shield =
    path('M230 26Q300 60 342 58Q346 190 230 264Q114 190 118 58Q160 60 230 26Z', gold, rim) +
    path('M230 54Q286 80 318 80Q318 176 230 234Q142 176 142 80Q174 80 230 54Z', ['#FF9D52', '#E2502B']);
  const ribbon =
    path('M30 236H430L404 276L430 316H30L56 276Z', ['#F2574A', '#C3302A'], rim) +
    path('M74 222H386V302H74Z', ['#FF9D52', '#F0662B'], rim);
  const sparks = [
    [96, 70, 18],
    [372, 84, 14],
    [352, 196, 10],
  ].map(([x, y, size]) => path(star(x!, y!, size!, 4, 0.3), '#fff'));
  const friend = thing('dog-face', 230, 144, 150);
  const lettering = { text, x: 230, y: 262, size, color: '#FFFFFF', outline: '#5A1E0C' };
  return { width: 460, height: 330, density: 1.5, body: swords + shield + friend + ribbon + sparks.join(''), lettering };
}

/** What lies beside the game on wide screens; its marks go on where it is repeated. */
function cover(top: string, bottom: string, mark: string): Picture {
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
  const friends = ['fox', 'panda', 'dog-face', 'tiger-face', 'rabbit-face'];
  const heads = friends.map((name, i) => thing(name, 88 + i * 96, i % 2 ? 106 : 96, 92));
  const frame = '<clipPath id="frame"><rect width="560" height="180" rx="18"/></clipPath>';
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

export const LOGIN_PICTURES = { ...SCREENS, 'ext_ui/announcement/welcome': welcome() };
