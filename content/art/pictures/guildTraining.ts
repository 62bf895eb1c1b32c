/*
 * Paints the place where a guild trains: a pond at dusk, posts that show a level, slats, cords, a
 * progress ring and signs for the professions. The number of posts follows the highest level in
 * the game's table of curves, so a change there changes which pictures exist. Each post is
 * assembled in layers by one function, from a level or from null for a locked one. The table at
 * the end then spreads the generated names among the fixed ones.
 */
import { alone, pale, under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { cloudAt, houses } from '#content/art/places/sky';
import { between, times } from '#content/art/scenes/chance';
import { GUILD } from '#content/tables/curves';

/** Posts in a pond: whoever can stand on one has learned what it teaches. */

const leaf = (side: number, y: number): string =>
  solid(path(svg`M${side * 6} ${-y}Q${side * 40} ${-y - 34} ${side * 72} ${-y + 6}Q${side * 34} ${-y + 6} ${side * 6} ${-y}Z`, '#4FB060'), '', { border: 2.4 });
/**
 * Nine joints of 60 at a step of 62 leave a dark slit of 2 between them. The foot is fixed at 560,
 * in the water, and the scale works from there: at 1.1 the stem rises past the top of the picture,
 * at 0.8 it ends at 112.
 */
const bamboo = (x: number, scale: number): string =>
  group(
    times(9, (i) => solid(box(-9, -64 - i * 62, 18, 60, 6, ['#8FD06A', '#3F9A5A']), '', { border: 2.6 })) +
      each([[-1, 150], [1, 210], [-1, 270], [1, 320], [-1, 380]], leaf),
    { x, y: 560, scale },
  );

/** 160 higher than the screen: tall ones see more of the sky. */
const pond: Picture = {
  width: 720, height: 1000, density: 1.5,
  body:
    box(0, 0, 720, 560, 0, ['#5A2A3A', '#C8705A', '#FFC88A', '#FFE9A8']) + glow(360, 460, 300, '#FFF6C8', 0.9) + disc(360, 450, 138, ['#FFFBE0', '#FFE08A']) +
    cloudAt(196, 396, 0.7, 0.55) + cloudAt(560, 360, 0.6, 0.55) + houses(532, 84, 54, ['#A84A3A', '#D97A4A'], '#FFF0A8', 9, -20) +
    box(0, 524, 720, 480, 0, ['#FFC07A', '#4FB8B0', '#1F7A94', '#155070']) +
    times(34, (i) => box(between(i, 1, -10, 690), between(i, 2, 540, 960), between(i, 3, 30, 90), 4, 2, '#D9FFF0', `opacity="${between(i, 4, 0.15, 0.45).toFixed(2)}"`)) +
    bamboo(20, 1.1) + bamboo(700, 1.1) + bamboo(662, 0.8),
};

/**
 * HIGH is where the straight sides end; FULL is the way the lacquer climbs, almost down to the
 * lowest point of the rounded foot at 107.
 */
const [HIGH, FULL] = [92, 106];
/**
 * The foot is half an ellipse, 15 deep like the top disc, so the post looks round. The flat upper
 * edge is covered by that disc.
 */
const SHAPE = `M-46 0V${HIGH}A46 15 0 0 0 46 ${HIGH}V0Z`;

/** Lacquer rises on a post with its level; where one may not yet stand, it is of stone. */
function post(level: number | null, isChosen = false): Picture {
  // Null and 0 differ: null is a locked post of stone, 0 an open one of wood that has no lacquer
  // yet.
  const isOpen = level !== null;
  // Level 0 gives 106, half of the levels 53 and the highest level 0, so the lacquer then reaches
  // the top. A level above the highest would give a negative height.
  const top = FULL - (FULL * (level ?? 0)) / GUILD.skillLevels;
  // Both null and 0 fall out here. The fill is wider and deeper than the post on purpose of the
  // cut: SHAPE trims it, so its sides never need to match. The bright line repeats the same curve
  // as the surface.
  const lacquer = level ? path(svg`M-50 ${top}Q0 ${top + 15} 50 ${top}V130H-50Z`, ['#FF9A2E', '#D9481F']) + line(svg`M-50 ${top}Q0 ${top + 15} 50 ${top}`, '#FFE08A', 4) : '';
  const grain = each([[-30], [26]], (x) => line(svg`M${x} 8V${HIGH}`, '#5A2A18', 3, 'opacity="0.2"')) + box(-40, 0, 9, HIGH, 4, '#fff', 'opacity="0.3"');
  // From back to front: ripples, glow, post, top disc, padlock. The glow must come before the
  // post, or it would wash over the wood. The padlock is painted twice, the dark one 3 lower as
  // its shadow.
  const body =
    oval(0, HIGH + 8, 68, 21, 'none', 'stroke="#D9FFF0" stroke-width="4" opacity="0.4"') + oval(0, HIGH + 8, 58, 17, '#0F4A5A', 'opacity="0.5"') +
    (isChosen ? glow(0, 40, 90, '#FFE9A8', 0.9) : '') +
    solid(path(SHAPE, isOpen ? ['#E8B070', '#B8733E'] : ['#8A8A9A', '#5A5F78']), within(SHAPE, lacquer + grain), { border: isChosen ? 6 : 3.4, ink: isChosen ? '#FFF3B0' : INK, light: 'litHead' }) +
    oval(0, 0, 46, 15, isOpen ? ['#FFF0CC', '#F2C488'] : ['#B4B4C4', '#8A8AA0'], `stroke="${INK}" stroke-width="3.4"`) +
    oval(0, 0, 26, 8, 'none', `stroke="${isOpen ? '#C98046' : '#6A6A80'}" stroke-width="2.6"`) +
    (isOpen ? '' : emblem('padlock', 0, 53, 46, INK) + emblem('padlock', 0, 50, 46, '#E3E3F0'));
  // The ripples reach 70 to each side and the top disc about 17 upwards, so this shift keeps both
  // inside the 150.
  return { width: 150, height: 150, body: group(body, { x: 75, y: 22 }) };
}

const cords = (x: number): string => {
  // At 9 apart the ink strokes of 11 overlap by 2 and become one outline, while the red ones of 6
  // leave a dark line of 3 between them.
  const two = svg`M${x} 2V26M${x + 9} 2V26`;
  return line(two, INK, 11) + line(two, '#E0402E', 6);
};
/** Slats of bamboo, bound by two cords: the lines of the training book. */
const slat: Picture = {
  width: 692, height: 64,
  body:
    solid(box(4, 6, 684, 54, 14, ['#FFF3CC', '#F2D28E', '#DDB062']), box(16, 12, 660, 4, 2, '#fff', 'opacity="0.7"') + line('M192 10V56M532 10V56', '#B8863E', 2.6, 'opacity="0.35"'), { border: 3.4 }),
};
/**
 * Starts at the top and runs clockwise. It stops 0.01 short, because an arc whose two ends
 * coincide is not drawn at all.
 */
const CIRCLE = 'M56 12A44 44 0 1 1 55.99 12';
/**
 * The keys go into the picture names below and the values name the emblems, so a key cannot be
 * changed without changing what the picture is called.
 */
const SIGNS = { youxia: 'bow-and-arrow', fuzhu: 'red-heart', fashi: 'crystal-ball', cike: 'dagger', tanke: 'shield', zhanshi: 'axe' };
/**
 * One more than the highest level, since 0 has a post of its own.
 */
const levels = Array.from({ length: GUILD.skillLevels + 1 }, (_, level) => level);

/**
 * Each level yields two names, for level 3 post_3 and post_3_on, the second with glow and bright
 * border. The locked post has no chosen form. Each sign likewise comes twice, 01 in full and 02
 * pale.
 */
export const GUILD_TRAINING = under('guild/new_ui/guildSkill/', {
  pond, slat, post_locked: post(null),
  ring_back: { width: 112, height: 112, body: disc(56, 56, 44, '#1A3A48/0.7') + line(CIRCLE, INK, 20) + line(CIRCLE, '#2F5A66', 13) },
  ring: { width: 112, height: 112, body: line(CIRCLE, '#B8F05A', 13) + line(CIRCLE, '#E9FFB0', 4, 'opacity="0.7"') },
  cord: { width: 36, height: 28, body: cords(14) },
  ...Object.fromEntries(levels.flatMap((level) => [[`post_${level}`, post(level)], [`post_${level}_on`, post(level, true)]])),
  ...Object.fromEntries(Object.entries(SIGNS).flatMap(([name, sign]) => [
    [`kejizhongxin_btn_${name}01`, alone(sign, 72)], [`kejizhongxin_btn_${name}02`, pale(alone(sign, 72), 0.8)],
  ])),
  /** The sky takes the colour of the profession, which is laid over it. */
  dusk: { width: 720, height: 560, density: 0.5, body: box(0, 0, 720, 560, 0, ['#FFFFFF/0.85', '#FFFFFF/0.5', '#FFFFFF/0']) },
  wood: {
    width: 720, height: 640, density: 1,
    body:
      box(0, 0, 720, 640, 0, ['#8A5638', '#5F3B2A', '#3A2028']) + times(8, (i) => line(svg`M${i * 90} 20V640`, '#3A2018', 3, 'opacity="0.6"')) +
      box(0, 0, 720, 22, 0, INK) + box(0, 4, 720, 14, 0, ['#F2C488', '#C98046']),
  },
});
