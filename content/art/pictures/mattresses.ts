/*
 * Draws the mattresses of a ranking, the room in which they are piled, and a crown and a label to
 * go with them. One function makes every mattress from four colours and a width, so that ranks
 * differ in colour alone and the player's own in width too. The room is a single fixed picture,
 * put together from back to front under one clip with rounded upper corners. Its window, lamp and
 * cushions stay in the upper part, and the long rest is wall with faint paws.
 */
import { outlined, under } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { feather } from '#content/art/pictures/bedroom';
import { paw } from '#content/art/pictures/town';
import { between, times } from '#content/art/scenes/chance';

/** The guild war's ranking: each guild is a mattress of one pile, on which the cat of the house sleeps. */

type Ticking = readonly [light: string, main: string, seam: string, ink: string];

/**
 * Shared by the outline, the stripes and the seams, so a mattress can be made thicker here without
 * touching its path.
 */
const HEIGHT = 112;
/** With piping at both edges, and bulging at its ends under those above. */
function mattress([light, main, seam, ink]: Ticking, width = 648): Picture {
  // The inner bounds of the outline. For a width of 648 they are 638 and 107; the ends then bulge
  // to x 642, as far from the right edge as the 6 on the left.
  const [right, low] = [width - 10, HEIGHT - 5];
  const bulge = svg`M36 5H${right - 26}Q${right + 6} 5 ${right + 4} ${HEIGHT / 2}Q${right + 6} ${low} ${right - 26} ${low}H36Q4 ${low} 6 ${HEIGHT / 2}Q4 5 36 5Z`;
  // The count is rounded, so the last stripe may overshoot: at 684 there are 16, and the last
  // starts at 678, where the bulge ends. The clip to the bulge in the return value cuts such
  // stripes off, and also the seams, which run the full width.
  const stripes = times(Math.round(width / 44), (i) => box(18 + i * 44, 0, 12, HEIGHT, 0, seam, 'opacity="0.16"'));
  const piping = line(svg`M0 17H${width}M0 ${HEIGHT - 17}H${width}`, seam, 5) + line(svg`M0 15H${width}`, '#fff', 2, 'opacity="0.7"');
  return { width, height: HEIGHT, density: 1.5, body: solid(path(bulge, [light, main]), within(bulge, stripes + piping), { border: 4, ink, light: 'litBig' }) };
}

/**
 * Drawn around its own centre, so that turn tilts it in place and x and y say where its middle
 * lies. The sides bend inwards: at a width of 112 the corners are at 56 and the middle of a side
 * at 53.
 */
const cushion = (x: number, y: number, width: number, color: string, turn: number): string =>
  group(
    solid(path(svg`M${-width / 2} -16Q0 -26 ${width / 2} -16Q${width / 2 - 6} 2 ${width / 2} 20Q0 28 ${-width / 2} 20Q${6 - width / 2} 2 ${-width / 2} -16Z`, color), disc(0, 2, 4, '#FFE9A8'), { border: 3.4 }),
    { x, y, turn },
  );

/**
 * The lamp's post is measured by the last number: it starts at 96 and is 162 long, so its foot
 * lies at 258, about level with the lower edge of the front cushions.
 */
const [ROOM_WIDTH, ROOM_HEIGHT, FLOOR] = [664, 920, 248];
/**
 * The clip for the view through the window, 16 inside the wooden frame. The moon is a disc with a
 * second one in a night blue over it, and the roofs come after both. The bars are drawn outside
 * the clip and after it, so that they lie in front of the view.
 */
const PANE = 'M56 126Q56 24 144 24Q232 24 232 126V226H56Z';
/** The bedroom at night: the moon looks in, and a lamp burns over the flag of whoever leads. */
const room: Picture = {
  width: ROOM_WIDTH, height: ROOM_HEIGHT, density: 1.5,
  body: within(svg`M20 0H${ROOM_WIDTH - 20}Q${ROOM_WIDTH} 0 ${ROOM_WIDTH} 20V${ROOM_HEIGHT}H0V20Q0 0 20 0Z`,
    box(0, 0, ROOM_WIDTH, ROOM_HEIGHT, 0, ['#20286E', '#3A4496', '#2A3280', '#1A2058']) +
      times(36, (i) => group(paw(0, 0, 38, '#fff'), { x: 40 + (i % 6) * 122 + (Math.floor(i / 6) % 2) * 60, y: 50 + Math.floor(i / 6) * 150, turn: (i * 37) % 50, opacity: 0.05 })) +
      solid(path('M40 126Q40 6 144 6Q248 6 248 126V240H40Z', ['#FFE0A8', '#C98A52']), '', { border: 4 }) +
      within(PANE,
        box(50, 20, 190, 210, 0, ['#141650', '#4A4AA8']) + times(14, (i) => disc(between(i, 1, 60, 230), between(i, 2, 60, 220), between(i, 3, 1, 2.4), '#fff', 'opacity="0.8"')) +
          disc(176, 106, 36, '#FFF3B8') + disc(161, 98, 32, '#2A2C7A') + path('M50 232V202L84 176L118 202L150 182L186 208L240 186V232Z', '#22225C')) +
      line('M144 24V226M56 134H232', '#C98A52', 8) + glow(534, 160, 240, '#FFC86A', 0.9) + oval(534, 220, 190, 80, '#FFE9A8', 'opacity="0.12"') +
      solid(box(442, 96, 10, FLOOR - 86, 4, '#C98046'), '', { border: 3 }) + solid(box(436, 92, 136, 13, 6, ['#FFE08A', '#D98E2E']), '', { border: 3 }) +
      cushion(602, 230, 112, '#FFF3E0', -4) + cushion(610, 194, 92, '#E84A44', 8) + cushion(70, 232, 104, '#3D86E0', 4) +
      each([[322, 70, 0.9, 40], [388, 122, 1.1, -30], [408, 226, 1, 80], [632, 80, 0.9, 20], [612, 168, 0.8, 60], [284, 140, 0.8, 120], [24, 190, 0.9, -50]], feather)),
};

/**
 * The numbered ones are for the first three ranks, the plain one has no number. The own one is 684
 * wide against 648, so when centred it sticks out by 18 at both ends of the pile.
 */
export const MATTRESSES = under('guild_war/new_ui/ranks/', {
  room,
  crown: { width: 84, height: 84, body: outlined('crown', 76, { x: 42, y: 42, turn: 6 }) },
  label: { width: 296, height: 36, body: box(0, 0, 296, 36, 14, '#22366E', 'opacity="0.92"') },
  mattress_1: mattress(['#FFF6C8', '#FFD05A', '#F0A028', '#8A4A0A']),
  mattress_2: mattress(['#FFFFFF', '#D3DFF6', '#93A8D2', '#33487E']),
  mattress_3: mattress(['#FFF0E2', '#F6BF98', '#D98A5A', '#7A3A1A']),
  mattress: mattress(['#FFFFFF', '#E6EEFC', '#B3C8EC', '#2F4A82']),
  mattress_own: mattress(['#9FDCFF', '#3D8BE6', '#1F57B0', '#123A72'], 684),
});
