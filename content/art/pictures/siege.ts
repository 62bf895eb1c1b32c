/*
 * Draws the scenes and loose parts of a town's fight against a giant, at dusk and at night. A
 * palette of type Hour goes through the same functions for both times, so the two versions share
 * every outline. `heaven` makes the backdrop, `square` the broken street, and `battleground` sets
 * houses before them, while `scenery` uses the backdrop alone. The smaller pictures are drawn
 * around a point of their own and moved into their frames by a group. The record at the end calls
 * the builders once all constants exist.
 */
import { under } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { across, box, disc, each, glow, group, line, oval, path, svg } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { frozen } from '#content/art/figures/Face';
import { still } from '#content/art/figures/still';
import { house } from '#content/art/places/buildings';
import { MORE } from '#content/art/places/Place';
import { cloudAt, houses, stars } from '#content/art/places/sky';
import { hazy, HORIZON } from '#content/art/scenes/air';
import { lamp } from '#content/art/scenes/borders';
import { between, times } from '#content/art/scenes/chance';
import { ground } from '#content/art/scenes/grounds';

/** A monster as tall as a house stands in the town, and the town fights from its roofs. */

type Hour = { sky: string[]; sun: readonly [string, string]; light: string; far: [string, string]; near: [string, string]; street: readonly [string, string]; beam: string };
/**
 * The sky is brightest at 0.5, which is 800 down a picture 1600 high, just where the rows of
 * houses stand against it.
 */
const DUSK: Hour = {
  sky: ['#3A1250', '#8A1F52/1/0.2', '#E8503E/1/0.36', '#FFB05A/1/0.5', '#7A2A58/1/0.62', '#4A1A4A'], sun: ['#FFF3C4', '#FFC27A'], light: '#FFD27A',
  far: ['#7A2456', '#9A3460'], near: ['#561A50', '#74265A'], street: ['#8A3A70', '#3E1A50'], beam: '#FFF3C4',
};
/** The king comes at night. */
const NIGHT: Hour = {
  sky: ['#140F3E', '#2E2478/1/0.24', '#6A4AB8/1/0.4', '#C08AE0/1/0.52', '#3E2A7A/1/0.64', '#1E1450'], sun: ['#FFFBE6', '#E8D8FF'], light: '#D8C0FF',
  far: ['#3A2E80', '#54409A'], near: ['#2A2060', '#3E2E7A'], street: ['#5A4A9A', '#241650'], beam: '#E0D0FF',
};

/**
 * Uses STREET, which is declared further down. That works because nothing calls this function
 * before the record at the end is built; an earlier call while the module loads would throw.
 */
function heaven({ sky, sun, light, far, near, street, beam }: Hour): string {
  // A searchlight 20 wide at its foot and 140 wide 900 further up, fading to nothing there. The
  // foot is at 900, below the street's edge at 790, so the street hides where it starts.
  const search = (x: number, turn: number): string => group(path('M-10 0L-70 -900H70L10 0Z', [`${beam}/0`, `${beam}/0.42`]), { x, y: 900, turn });
  // Runs from back to front. The street has to be last, because the nearer houses stand at 800 and
  // their feet must vanish behind its edge at 790.
  return (
    box(0, -MORE, 720, 1600, 0, sky) + stars(34, 200) + disc(450, 470, 250, sun) + glow(450, 470, 460, light, 0.7) + search(60, 14) + search(700, -24) +
    cloudAt(80, 300, 1, 0.2) + cloudAt(640, 260, 1.2, 0.2) + cloudAt(250, 390, 0.8, 0.22) +
    hazy(houses(720, 84, 110, far, '#FFD36A', 9, -20) + houses(800, 112, 96, near, '#FFC24A', 7, -50), 1.2) + box(0, STREET, 720, 700, 0, street)
  );
}

/**
 * Indexed by the tone in ROOFS, which is why that type allows only 0 and 1. A third color needs
 * the type widened too.
 */
const COOL = [['#6FD0D8', '#2F86A8', '#1F5A86'], ['#8FA0F0', '#5560C0', '#363A92']] as const;
const DARK = ['#7A4A9A', '#4A2A72', '#2E1850'] as const;
/** The ridges on which the five places of a team are, the far ones first; drawn below the feet. */
const ROOFS: [x: number, y: number, tone: 0 | 1][] = [[74, 610, 0], [236, 697, 1], [74, 782, 1], [236, 864, 0], [74, 951, 0]];

/** Where the street begins, and where he has come down on it. */
const STREET = 790;
/**
 * The cracks and broken slabs are placed relative to this point, so moving it takes the whole
 * damage along. It lies 90 below the street's edge.
 */
const FEET = { x: 520, y: 880 };

/**
 * The caller passes a slab's x as `i`, so this number can be negative. It only picks the size, and
 * the six different values let the pieces differ.
 */
const slab = (i: number): string => {
  const [w, h] = [between(i, 5, 26, 46), between(i, 7, 14, 24)];
  // The upper edge is shorter by 5 on the left and 8 on the right, and its right corner is 4
  // higher, so the stone looks broken. At 40 by 20 the corners are -20, 10, then -15, -10, then
  // 12, -14, then 20, 10.
  return solid(path(svg`M${-w / 2} ${h / 2}L${-w / 2 + 5} ${-h / 2}L${w / 2 - 8} ${-h / 2 - 4}L${w / 2} ${h / 2}Z`, ['#C98AB0', '#7A3A72']), '', { border: 3 });
};

/** The square that he has chosen: its paving didn't survive him. */
function square({ street: [top, bottom] }: Hour): string {
  // Each crack is a thin jagged wedge from the centre to its tip, with bends at 0.4 and 0.62 of
  // the way. For the tip -150, 70 one side passes -68, 38.4 and -84, 42.2, and the other comes
  // back through -102, 51.2 and -50, 23.4. The small additions differ between the sides and keep
  // the wedge open.
  const cracks = each(
    [[-150, 70], [-84, 128], [-10, 168], [76, 120], [170, 60], [-190, 22], [206, 18]],
    (x, y) => path(svg`M-22 6L${x * 0.4 - 8} ${y * 0.42 + 9}L${x * 0.62 + 9} ${y * 0.66 - 4}L${x} ${y}L${x * 0.62 - 9} ${y * 0.66 + 5}L${x * 0.4 + 10} ${y * 0.42 - 6}L22 -4Z`, '#1A0830', 'opacity="0.8"'),
  );
  const broken = each([[-128, 96, 20], [-44, 138, -14], [44, 164, 8], [122, 104, 30], [-176, 46, -24], [8, 104, -30]], (x, y, turn) => group(slab(x), { x, y, turn }));
  // The paving is moved by the distance between the usual horizon and this street. The slabs come
  // after the dark oval, or it would dim them.
  return (
    group(ground({ kind: 'cobbles', colors: [top, bottom], accent: '', shadow: '#1E0A34' }), { y: STREET - HORIZON }) +
    group(cracks + oval(0, 0, 230, 34, '#1A0830', 'opacity="0.55"') + broken, FEET)
  );
}

/**
 * Houses are drawn from far to near, so the order in ROOFS matters: each nearer one covers the
 * walls of those behind. The left column is 172 wide, the right one 158. The dark row in front
 * takes its variant from x % 3, so 60 gives 0 and 640 gives 1. MORE moves everything down
 * together, which brings the sky's start at -MORE to the upper edge.
 */
const battleground = (hour: Hour): Picture => ({
  width: 720,
  height: 1600,
  density: 1,
  body: group(
    heaven(hour) + square(hour) + lamp(344, 1068, 0.9, '#4A2A5A') + each(ROOFS, (x, y, tone) => house(x, y, x < 100 ? 172 : 158, COOL[tone], tone + 1)) +
      each([[60, 1130, 210], [640, 1120, 220], [250, 1166, 220], [450, 1146, 230]], (x, y, width) => house(x, y, width, DARK, x % 3)),
    { y: MORE },
  ),
});

/**
 * Has the same size and the same shift as the battleground, so the backdrop lies in exactly the
 * same place in both.
 */
const scenery = (hour: Hour): Picture => ({ width: 720, height: 1600, density: 1, body: group(heaven(hour), { y: MORE }) });

/**
 * A `side` of -1 mirrors the figure, as for the one on the right, so that it faces the other way.
 * The figures have to be drawn before the roofs, which cover their lower parts.
 */
const watcher = (name: string, x: number, y: number, scale: number, side = 1): string =>
  group(frozen(still(figureOf(name), { mood: 'happy', mouth: 'shout' })), { x, y, scale, scaleX: side });

/** The roofs in front of him, from which the town looks on. */
const roofs: Picture = {
  width: 720,
  height: 470,
  body:
    watcher('hero_54', 96, 118, 0.7) + watcher('hero_40', 214, 150, 0.82) + watcher('hero_39', 620, 126, 0.76, -1) +
    each([[150, 118, 230, 0], [588, 106, 240, 1], [364, 148, 250, 2]], (x, y, width, number) => house(x, y, width, DARK, number)) + box(0, 250, 720, 220, 0, ['#2E1850/0', '#1E0F3A/0.96/0.5', '#1E0F3A']),
};

/** A strength tester: the harder the blow, the higher the puck. */
const TESTER = { width: 110, height: 620 };
/**
 * The post is drawn around x = 0 and moved to 55, half the width. Its groove is 26 wide with ends
 * rounded by 13, and in the picture it runs from 62 + 14 = 76 to 600.
 */
const tester: Picture = {
  ...TESTER,
  body: group(
    solid(box(-24, 0, 48, 552, 12, ['#FFE3B0', '#D98A4E']), box(-13, 14, 26, 524, 13, '#3A1240'), { border: 4 }) + glow(0, -16, 54, '#FFE27A', 0.9) +
      solid(path('M-42 4Q-40 -48 0 -50Q40 -48 42 4Z', GOLD) + disc(0, -52, 8, '#F2483C') + box(-48, 0, 96, 12, 6, '#FFC02E'), '', { border: 3.4, light: 'litHead' }),
    { x: 55, y: 62 },
  ),
};
/**
 * As wide and as round as the tester's groove, so it fills it from side to side. A change to one
 * needs the same change to the other.
 */
const mercury: Picture = { width: 26, height: 60, insets: [12, 12, 12, 12], body: box(0, 0, 26, 60, 13, ['#FFF3A0', '#FF8A2E', '#E8342E']) };
/**
 * The bar is 68 wide and thus stands out 10 on each side of the 48 wide post. The remaining room
 * is for the glow.
 */
const puck: Picture = { width: 92, height: 44, body: glow(46, 22, 44, '#FFF3A8', 1) + solid(box(12, 11, 68, 22, 9, ['#FFFFFF', '#FF6A4A', '#C8203A']), '', { border: 3 }) };

/** Into it fall the parcels that the puck has passed. */
const cart: Picture = {
  width: 150,
  height: 92,
  body: group(
    solid(path('M-64 8H64L50 56H-50Z', ['#E8503E', '#A8203E']) + box(-68, 2, 136, 13, 6, '#FFC02E'), '', { border: 3.6 }) + each([[-34], [34]], (x) => solid(disc(x, 62, 15, '#8A5634'), disc(x, 62, 5, '#FFC02E'))),
    { x: 75, y: 10 },
  ),
};
/**
 * Nine braces follow at steps of 92, each 78 high: the first from 20 to 98, the last from 756 to
 * 834. Legs and braces run past the lower edge, so no foot shows.
 */
const trestle: Picture = {
  width: 140,
  height: 820,
  body: group(
    solid(
      each([[-36], [36]], (x) => box(x - 8, 0, 16, 820, 4, '#B3703E')) + box(-62, -6, 124, 18, 6, '#D98A4E') +
        times(9, (i) => line(svg`M-34 ${20 + i * 92}L34 ${98 + i * 92}M-34 ${98 + i * 92}H34`, '#9A5A34', 9)),
      '', { border: 3 },
    ),
    { x: 70, y: 12 },
  ),
};

/** Pinned to a wall: what one should know about him. */
const poster: Picture = {
  width: 216,
  height: 250,
  body:
    group(solid(path('M4 6L204 0L208 236L160 232L150 242L96 236L6 240Z', ['#FFF6DC', '#F2D9A4']), line('M18 62H192', '#C99A5E', 3, 'opacity="0.6"'), { border: 4 }), { x: 5, y: 6, turn: -1.5 }) +
    each([[30, 22], [186, 18]], (x, y) => solid(disc(x, y, 8, '#E8483E'), disc(x - 2, y - 2, 3, '#FFB0A0'))),
};

/**
 * The darker band ends with the same curve as the crown's lower edge, so changing that edge means
 * changing both paths.
 */
const crown: Picture = {
  width: 150,
  height: 110,
  body: solid(
    path('M16 96L6 28L44 58L75 10L106 58L144 28L134 96Q75 112 16 96Z', GOLD),
    each([[75, 78, '#E8403E'], [40, 80, '#3DB0F5'], [110, 80, '#3DB0F5']], (x, y, color) => disc(x, y, 9, color, 'stroke="#FFF3C4" stroke-width="3"')) + path('M14 90Q75 106 136 90L134 96Q75 112 16 96Z', '#B8741A', 'opacity="0.5"'),
    { border: 4.5, light: 'litHead' },
  ),
};

/**
 * Only the upper corners are round. The lower edge stays straight, like a tab that stands on
 * something.
 */
const tab = (light: string, low: string, ink: string): Picture => ({
  width: 240, height: 70, body: solid(path('M10 64V22Q10 6 26 6H214Q230 6 230 22V64Z', [light, low]), box(20, 12, 200, 10, 5, '#FFFFFF', 'opacity="0.35"'), { border: 4, ink }),
});

/** On its roof stands somebody of the team; how high it grows says what he has done. */
const tenement = (tone: 0 | 1): Picture => ({ width: 150, height: 470, body: group(house(75, 12, 122, COOL[tone], tone + 1), {}) });

/** Behind the number of a new record. */
const burst: Picture = { width: 640, height: 240, density: 1, body: path('M0 120L60 60L40 40L140 44L170 6L230 36L320 0L410 36L470 6L500 44L600 40L580 60L640 120L580 180L600 200L500 196L470 234L410 204L320 240L230 204L170 234L140 196L40 200L60 180Z', across('#FF8A2E/0', '#FFB52E', '#FFE27A', '#FFB52E', '#FF8A2E/0')) };

/**
 * The short entries use the constants' names as keys, so renaming `roofs` or `cart` changes the
 * key. The two tabs keep their own `ui/` part inside the folder given to `under`.
 */
export const SIEGE: Record<string, Picture> = {
  'shuzhi/bg_siege': battleground(DUSK),
  'shuzhi/bg_throne': battleground(NIGHT),
  ...under('trial_boss/new_ui/', {
    dusk: scenery(DUSK), night: scenery(NIGHT), roofs, tester, mercury, puck, cart, trestle, poster, crown, burst, house_0: tenement(0), house_1: tenement(1),
    'ui/yewaiboss_btn_lan': tab('#8FC4FF', '#3F6FD8', '#1E2F78'), 'ui/yewaiboss_btn_hong': tab('#FF9A8A', '#D8384A', '#7A1030'),
  }),
};
