/*
 * Draws the pictures of the hero page as strings of shapes, in which whatever is added later
 * covers what came before. Two tall backgrounds, a garden and a wooden wall, share one canvas
 * size. Pedestals, nameplates and planks take a look from QUALITIES and colour themselves by its
 * fill and line. The pictures are built once while the module loads, so the constants they read
 * have to stand above the exported record, which files them under their resource paths.
 */
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, within, type Fill } from '#content/art/draw/shapes';
import { cloud } from '#content/art/scenes/air';
import { QUALITIES } from '#content/art/ui/palette';

/** Where the lawn begins: higher screens show more of the sky, and of the lawn below. */
const HORIZON = 760;
/**
 * Shared by garden and lodge. Many of their paths have literal ends at -10 and 730, just past the
 * sides, so a wider canvas needs new paths as well as a new number.
 */
const [WIDTH, HEIGHT] = [720, 1680];

/** Rays that part the sky softly, from behind the hero. */
function rays(x: number, y: number, count: number, reach: number): string {
  // Half the angle of one ray. With 14 rays they start about 25.7 degrees apart and are about 12.9
  // wide, so the gaps are as wide as the rays.
  const half = Math.PI / count / 2;
  const point = (angle: number) => `${Math.round(x + Math.cos(angle) * reach)} ${Math.round(y + Math.sin(angle) * reach)}`;
  return Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * Math.PI * 2 + 0.11;
    // Neighbouring rays meet in the centre without overlapping, so the veil stays equally thin all
    // round.
    return path(`M${x} ${y}L${point(angle - half)}L${point(angle + half)}Z`, '#fff', 'opacity="0.16"');
  }).join('');
}

function bush(x: number, y: number, scale: number, color: string, light: string): string {
  const leaves = disc(-40, 0, 34, color) + disc(0, -18, 44, color) + disc(42, 2, 32, color);
  // Drawn around its own origin, 148 wide before scaling: at x -6 and scale 1.2 a bush spans about
  // -95 to 83 and is cut by the picture's edge.
  return group(leaves + disc(-10, -30, 20, light) + disc(-46, -12, 14, light), { x, y, scale });
}

function flower(x: number, y: number, scale: number, color: string): string {
  // An unturned petal reaches from the origin up to -12, so turning it about the origin in steps
  // of 72 degrees closes the ring.
  const petals = [0, 72, 144, 216, 288].map((turn) => group(oval(0, -6, 4.4, 6, color), { turn })).join('');
  // The stem comes first, so that petals and centre hide its upper end.
  return group(line('M0 0V16', '#3E9A4A', 3) + petals + disc(0, 0, 3.6, '#FFD23E'), { x, y, scale });
}

/** The garden behind the town, where heroes are raised. */
function garden(): Picture {
  const sky =
    box(0, 0, WIDTH, HORIZON + 120, 0, ['#2F9DEB', '#62C4FA', '#A9E4FF', '#E9FAFF']) +
    rays(360, 530, 14, 1100) +
    glow(360, 530, 330, '#FFFBE0', 0.9) +
    each([[96, 328, 1], [640, 376, 0.85], [214, 426, 0.6], [560, 292, 0.55], [400, 130, 0.9], [130, 90, 0.6]], cloud);
  // The castle is painted between the two ranges: in front of the pale one, behind the green one.
  // Both ranges run down to 900, well below the lawn's upper edge, so no sky shows between.
  const hills =
    path('M-10 670Q80 530 190 620Q290 520 400 610Q520 510 610 600Q680 550 730 592V900H-10Z', ['#9FE0D0', '#8AD6A8']) +
    thing('castle', 116, 576, 96, 'opacity="0.7"') +
    path('M-10 700Q130 610 270 670Q420 600 560 670Q650 630 730 670V900H-10Z', ['#8FDC82', '#5DBB5A']);
  const lawn =
    path(`M-10 730Q200 680 360 690Q540 680 730 732V${HEIGHT}H-10Z`, ['#A8E86A', '#5DB64B', '#4FA845', '#4FA845']) +
    each([[30, 700, 0.9], [690, 696, 1]], (x, y, scale) => bush(x, y, scale, '#4FAE55', '#6FC070')) +
    each([[-6, 800, 1.2], [728, 798, 1.2]], (x, y, scale) => bush(x, y, scale, '#3E9A4A', '#58AC60')) +
    each(
      [[120, 748, 1.3, '#fff'], [160, 772, 1.1, '#FF9CC0'], [592, 756, 1.3, '#FFE27A'], [556, 782, 1, '#fff'], [84, 786, 1, '#FFE27A']],
      flower,
    );
  return { width: WIDTH, height: HEIGHT, density: 1, body: sky + hills + lawn };
}

/** What a hero stands on; its rim has the colour of his quality. */
function pedestal({ fill, line: rim }: { fill: Fill; line: string }): Picture {
  const [x, y, half] = [180, 52, 165];
  // The rings need one plain colour, so a gradient gives its second stop. An array with a single
  // stop would put "undefined" into the stroke.
  const color = typeof fill === 'string' ? fill : (fill as readonly string[])[1]!;
  // The lower arc has the radii of the top oval, which keeps the wall equally high all round. The
  // wall's straight upper edge disappears under the top, painted later.
  const drum = path(
    `M${x - half} ${y}V${y + 30}A${half} 44 0 0 0 ${x + half} ${y + 30}V${y}Z`, [color, rim], 'stroke="#3B2236" stroke-width="5"',
  );
  const top =
    oval(x, y, half, 44, ['#FFFBEA', '#FFE3AE'], 'stroke="#3B2236" stroke-width="5"') +
    oval(x, y, 139, 36, 'none', `stroke="${color}" stroke-width="6"`) +
    oval(x, y, 119, 30, 'none', `stroke="${color}" stroke-width="2.5" opacity="0.7"`);
  return { width: 360, height: 140, body: oval(x, y + 40, 178, 44, '#1F4A2A', 'opacity="0.3"') + drum + top };
}

/** The plate with a hero's name, pointed at both ends. */
function nameplate({ fill, line: rim }: { fill: Fill; line: string }): Picture {
  // The shoulders lie at 38 and 346. The side insets of 44 reach past them, so both points belong
  // to the borders and the middle is straight.
  const shape = path('M6 34L38 4H346L378 34L346 64H38Z', fill, `stroke="${rim}" stroke-width="5" stroke-linejoin="round"`);
  return { width: 384, height: 68, insets: [44, 0, 44, 0], body: shape + line('M44 12H340', '#fff', 3, 'opacity="0.7"') };
}

/** The wall of the house where the team lives, with its lamps. */
function lodge(): Picture {
  const boards = Array.from({ length: 13 }, (_, i) => line(`M${i * 60} 0V${HEIGHT}`, '#3A2348', 4, 'opacity="0.35"')).join('');
  // The lamps below don't compute their height from this curve; their y values are set by hand, so
  // a change here means moving them too.
  const string = 'M-10 210Q180 300 360 250Q540 300 730 210';
  const lamps = each([[70, 250], [205, 283], [360, 262], [515, 283], [650, 250]], (x, y) =>
    glow(x, y + 20, 120, '#FFC86A', 0.5) + thing('red-paper-lantern', x, y + 22, 52));
  return {
    width: WIDTH, height: HEIGHT, density: 1,
    body: box(0, 0, WIDTH, HEIGHT, 0, ['#4B3270', '#6B4480', '#8A5A78', '#6E4460']) + boards + line(string, '#2A1838', 4) + lamps,
  };
}

/** A plank of the lodge's wall, with the photo of a friend. */
function plank({ fill, line: rim }: { fill: Fill; line: string }): Picture {
  const [width, height] = [688, 172];
  const wood = box(0, 6, width, height - 8, 30, '#4A2C17') + box(0, 0, width, height - 8, 30, '#7B4A24') +
    box(8, 8, width - 16, height - 24, 23, ['#FFF3D9', '#FBE0B2']) + line('M36 11H650', '#fff', 3, 'opacity="0.8"');
  // Serves twice: as the clip of the scene and, drawn again afterwards, as the thin frame that
  // covers the clipped edge.
  const view = 'M-72 -62H72V44H-72Z';
  const boards = [-36, 0, 36].map((x) => line(`M${x} -62V20`, rim, 3, 'opacity="0.25"')).join('');
  // The floor reaches down to 48 but the view ends at 44, so the clip trims it. The boards end at
  // 20, behind the floor's upper edge at 18.
  const scene = box(-72, -62, 144, 106, 0, fill) + boards + glow(0, -34, 100, '#FFF6C8', 0.85) +
    box(-72, 18, 144, 30, 0, ['#C98F56', '#9C6434']) + line('M-72 18H72', '#6E4322', 3);
  const photo = box(-79, -68, 166, 150, 6, '#4A2C17', 'opacity="0.28"') +
    box(-83, -73, 166, 148, 6, ['#FFFFFF', '#FFF6E6'], 'stroke="#C9A27A" stroke-width="2.5"') +
    within(view, scene) + path(view, 'none', 'stroke="#B98A60" stroke-width="2"');
  const pin = disc(2, -70, 9, '#7A0F1E', 'opacity="0.35"') + disc(0, -73, 9, ['#FF8A7A', '#D92B2B']) + disc(-3, -76, 2.6, '#fff');
  // Photo and pin tilt together. The pin's top is 82 above the origin, so at y 82 it just touches
  // the picture's upper edge.
  return { width, height, body: wood + group(photo + pin, { x: 106, y: 82, turn: -2.5 }) };
}

/** Turns the page to the next hero. */
function pointer(toRight: boolean): Picture {
  const shape = path('M-14 0L12 -25V25Z', ['#FFF6C0', '#FFB321'], 'stroke="#FFC23A" stroke-width="8" stroke-linejoin="round"');
  const arrow = solid(shape, '', { ink: '#7E4508', border: 4 });
  // The arrow is drawn pointing left around x 0, so a negative scale mirrors it on the spot.
  return { width: 48, height: 76, body: group(arrow, { x: 24, y: 38, scaleX: toRight ? -1 : 1 }) };
}

/** It turns behind an awakened skill. */
const awakeLight: Picture = {
  width: 160, height: 160,
  body: glow(80, 80, 78, '#FFE27A', 0.9) + path(star(80, 80, 78, 12, 0.62), ['#FFF6C0', '#FFC23A'], 'opacity="0.85"'),
};

/** From green to red; gold has that of red. */
const NAMEPLATES = QUALITIES.slice(2, 7);

/**
 * The numbers in the names are not the qualities: planks of qualities 4 to 7 end in 03 to 06,
 * nameplates of 2 to 6 in 01 to 05. Pedestals do carry the quality itself. A missing quality among
 * 4 to 7 would throw while the module loads, as plank takes its look apart at once.
 */
export const HERO_STAGE: Record<string, Picture> = {
  ...Object.fromEntries([4, 5, 6, 7].map((quality, i) => [`hero/new_ui/common_img_jskuang0${i + 3}`, plank(QUALITIES[quality]!)])),
  'hero/new_ui/stage/awake_light': awakeLight,
  'hero/new_ui/stage/garden': garden(),
  'hero/new_ui/stage/lodge': lodge(),
  'hero/new_ui/stage/previous': pointer(false),
  'hero/new_ui/stage/rise': { width: 20, height: 24, body: path('M10 1L19 12H14V23H6V12H1Z', '#3FA82E') },
  'hero/new_ui/stage/next': pointer(true),
  ...Object.fromEntries(QUALITIES.map((look, quality) => [`hero/new_ui/stage/pedestal_${quality}`, pedestal(look)])),
  ...Object.fromEntries(NAMEPLATES.map((look, i) => [`hero/new_ui/mainView/juese_img_mingzidi_0${i + 1}`, nameplate(look)])),
};
