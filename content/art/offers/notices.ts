/*
 * Draws paper notices, the street scenes that belong to them, a poster, a notice board, a sheet, a
 * frame for the selection and a light, exported by picture path. Notices and poster share one torn
 * outline; the poster merely stretches it. A street is composed from a sky, a guest and a list of
 * objects, so new scenes need only new arguments.
 */
import { outlined } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { still, visage } from '#content/art/figures/still';
import { limelight } from '#content/art/offers/stage';
import { between, scatter, times } from '#content/art/scenes/chance';

/** The night watch pays for what one spends anyway, and says so on notices. */

const PAPER = 'M10 16L60 10L120 15L190 9L202 60L196 130L203 200L196 262L140 268L84 262L20 268L12 200L17 120L9 70Z';
const WANTED = ['#FFF3D0', '#F2CF94', '#DDAF6E'];
/**
 * The face and the tinted band are held inside the torn edge by within. The pin is a separate
 * piece painted last, since it must lie over the paper's upper edge.
 */
const notice = (head: string, tint: string): Picture => ({
  width: 212, height: 280, density: 1.5,
  body: solid(path(PAPER, WANTED), within(PAPER, box(0, 0, 212, 60, 0, tint) + line('M24 74H188', '#8A5220', 4, 'opacity="0.6"') + group(visage(figureOf(head), { mood: 'happy', mouth: 'grin' }), { x: 106, y: 150, scale: 0.86 }) + path('M0 0H212V280H0Z', 'none')) +
    times(9, (i) => disc(between(i, 3, 20, 190), between(i, 5, 70, 250), between(i, 7, 2, 4), '#B07A3A', 'opacity="0.4"')), { border: 4 }) +
    solid(disc(106, 14, 11, ['#FF8A7A', '#D0283E']), disc(102, 10, 3, '#fff'), { border: 3 }),
});

/** What lies behind the chosen one. */
const street = (sky: readonly string[], guest: string, things: readonly string[], height = 330): Picture => {
  // Cuts off roofs, glow and guest where they run past the picture, as the first house starts at x
  // -30 and the guest is placed at y 344.
  const frame = svg`M0 0H720V${height}H0Z`;
  const roof = (i: number): string => {
    // Houses stand 92 apart, so i = 3 starts at x 246. Nine of them reach beyond the right edge,
    // and the wall tops vary from 120 to 190.
    const [x, top] = [i * 92 - 30, between(i, 9, 120, 190)];
    // The ridge rises 40 above the walls, which end at y 330, the foot of the scene. Either of the
    // two windows is bright or dim by its own scatter value, taken from house and window together.
    return path(svg`M${x - 10} ${top}L${x + 44} ${top - 40}L${x + 100} ${top}V330H${x}Z`, '#241A4E', 'opacity="0.55"') + times(2, (w) => box(x + 22 + w * 34, top + 24, 16, 20, 3, '#FFE08A', `opacity="${scatter(i, w) > 0.4 ? 0.9 : 0.25}"`));
  };
  // The scene itself is 330 high whatever the height; the rest is filled with the sky's last
  // colour. That fill starts at 329, one unit early, so that no seam shows: a height of 542 gives
  // a strip of 213. A height below 329 would make it negative, and sky must not be empty. Objects
  // alternate in height: the second lies at (158, 274) with no turn, and an empty list simply adds
  // none.
  return {
    width: 720, height, density: 1.5,
    body: within(frame, box(0, 0, 720, 330, 0, sky) + box(0, 329, 720, height - 329, 0, sky.at(-1)!) + times(26, (i) => disc(between(i, 3, 0, 720), between(i, 5, 30, 130), between(i, 7, 1, 2.6), '#fff', 'opacity="0.8"')) + times(9, roof) + glow(590, 190, 220, '#FFE9A0', 0.8) +
      group(still(figureOf(guest), { mood: 'happy', mouth: 'grin' }), { x: 590, y: 344, scale: 1.7 }) + things.map((name, i) => outlined(name, 84, { x: 70 + i * 88, y: 256 + (i % 2) * 18, turn: i * 16 - 16 })).join('')),
  };
};

/** Large enough for the first prize. */
const poster: Picture = {
  width: 300, height: 330, density: 1.5,
  body: group(solid(path(PAPER, WANTED), within(PAPER, box(0, 0, 212, 66, 0, '#E8505C') + line('M24 214H188M24 234H150', '#8A5220', 5, 'opacity="0.45"')), { border: 3.4 }), { scaleX: 1.4, scaleY: 1.17, x: 2, y: 4 }) +
    [[24, 26], [276, 24]].map(([x, y]) => solid(disc(x!, y!, 12, ['#FFE27A', '#E8921E']), disc(x! - 4, y! - 4, 3, '#fff'), { border: 3 })).join(''),
};

/**
 * Drawn once about the origin and placed twice on the board, each time over a glow painted just
 * before.
 */
const lantern = solid(path('M-26 -34H26L34 30H-34Z', ['#FFF6B8', '#FFC23A']) + box(-32, -44, 64, 13, 5, '#8A5A3A') + box(-38, 28, 76, 12, 5, '#8A5A3A'), line('M0 -30V28', '#A86A2E', 4), { border: 3.4 });
/**
 * The uprights come first, then the board over them and the roof over its top edge. Lanterns hang
 * at x 60 and 660, mirrored about the middle at 360.
 */
const post: Picture = {
  width: 720, height: 900, density: 1.5,
  body: oval(360, 880, 250, 16, '#0E0726', 'opacity="0.5"') + solid(box(118, 40, 34, 840, 10, ['#B8743A', '#7E4520']) + box(568, 40, 34, 840, 10, ['#B8743A', '#7E4520']), '', { border: 5 }) +
    solid(box(40, 120, 640, 620, 22, ['#C88A4E', '#9A5C2C']), times(5, (i) => line(svg`M50 ${230 + i * 104}H670`, '#6E3C18', 5, 'opacity="0.55"')) + line('M62 134H656', '#FFE0B0', 5, 'opacity="0.6"'), { border: 6, light: 'litBig' }) +
    solid(path('M10 132L60 40H660L710 132Q360 96 10 132Z', ['#6A5AD0', '#3F3494']), line('M76 56H642', '#C8C0FF', 5, 'opacity="0.7"'), { border: 5 }) +
    glow(60, 214, 110, '#FFE27A', 0.8) + group(lantern, { x: 60, y: 214 }) + glow(660, 214, 110, '#FFE27A', 0.8) + group(lantern, { x: 660, y: 214 }),
};
const sheet: Picture = {
  width: 580, height: 540, density: 1.5,
  body: solid(path('M14 20L140 12L300 20L450 10L566 18L560 160L568 300L560 420L566 526L420 530L290 522L130 532L16 524L22 380L12 240L20 120Z', ['#FFF8E0', '#F6DDAA']), line('M60 112H520', '#8A5220', 4, 'opacity="0.5"') + line('M60 344H520', '#8A5220', 4, 'opacity="0.5"'), { border: 5 }) +
    [[40, 40], [540, 38]].map(([x, y]) => solid(disc(x!, y!, 12, ['#FF8A7A', '#D0283E']), disc(x! - 4, y! - 4, 3, '#fff'), { border: 3 })).join(''),
};

/**
 * Fits a notice: the path is 212 by 280, a notice's full size, inside a margin of 12 that leaves
 * room for the stroke. So it belongs 12 further left and higher than the notice. White over the
 * wider yellow leaves yellow on both sides.
 */
const chosen: Picture = { width: 236, height: 304, body: path('M12 12H224V292H12Z', 'none', 'stroke="#FFE27A" stroke-width="9" stroke-linejoin="round"') + path('M12 12H224V292H12Z', 'none', 'stroke="#fff" stroke-width="3" stroke-linejoin="round"') };

const [FOLDER, OWN] = ['activity/new_ui/352', 'activity/new_ui/352/auto'];
/**
 * A notice and its street share the last part of their names and the same figure, so change both
 * together. One street is 542 high instead of 330, and the last entry lies in another folder and
 * has no objects.
 */
export const NOTICES: Record<string, Picture> = {
  [`${OWN}/sjbz_img_zmxs`]: notice('hero_40', '#7CCB5A'),
  [`${OWN}/sjbz_img_bxxs`]: notice('hero_23', '#5AA8E8'),
  [`${OWN}/sjbz_img_dqxs`]: notice('hero_27', '#F0923A'),
  [`${FOLDER}/sjbz_bg_zmxs`]: street(['#1E3A5E/0', '#1E3A5E/0.9/0.3', '#2F7A6A', '#9AD07A'], 'hero_40', ['admission-tickets', 'paw-prints']),
  [`${FOLDER}/sjbz_bg_bxxs`]: street(['#1E2A6E/0', '#1E2A6E/0.9/0.3', '#3A5AC0', '#7AC8F0'], 'hero_23', ['gem-stone', 'crystal-ball']),
  [`${FOLDER}/sjbz_bg_dqxs`]: street(['#3A1E5E/0', '#3A1E5E/0.9/0.3', '#A04A6A', '#FFB05A'], 'hero_27', ['shopping-bags', 'money-bag'], 542),
  [`${FOLDER}/poster`]: poster,
  [`${FOLDER}/post`]: post,
  [`${FOLDER}/sheet`]: sheet,
  [`${FOLDER}/chosen`]: chosen,
  [`${FOLDER}/light`]: limelight('#8A9CFF', '#D8E0FF', 480),
  'activity/new_ui/405/raccoon': street(['#2A1A4E/0', '#2A1A4E/0.9/0.3', '#7A3A7A', '#F08A5A'], 'hero_27', []),
};
