import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, outline, oval, path, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { visage } from '#content/art/figures/still';
import { times } from '#content/art/scenes/chance';

/** A pass is a season ticket for the night tram, whose stops are the levels. */

const [WIDTH, HEIGHT] = [700, 112];
/** Where the rails lie. */
const TRACK = 318;
const GOLD = ['#FFF6C8', '#FFC24A'];

const planks = times(3, (i) => box(0, i * 38, 246, 36, 3, i % 2 ? '#C08A58' : '#B68152'));
const rails = box(246, 0, 144, HEIGHT, 0, ['#24444C', '#16303A']) + times(4, (i) => box(264, 6 + i * 28, 108, 13, 4, '#6A4A3A')) +
  [282, 354].map((x) => box(x - 6, 0, 12, HEIGHT, 0, INK) + box(x - 3.5, 0, 7, HEIGHT, 0, '#B9C9D8')).join('');
const paws = (color: string): string => times(6, (i) => {
  const [x, y] = [428 + i * 50, i % 2 ? 76 : 34];
  return oval(x, y, 8, 7, color) + [-8, 0, 8].map((dx) => disc(x + dx, y - 11 + Math.abs(dx) / 4, 3.6, color)).join('');
});

/** One stop: planks for everybody, a carpet for passengers with a ticket. */
function stop(carpet: readonly [string, string], paw: string, isDue = false): Picture {
  const frame = `M14 0H${WIDTH - 14}Q${WIDTH} 0 ${WIDTH} 14V${HEIGHT - 14}Q${WIDTH} ${HEIGHT} ${WIDTH - 14} ${HEIGHT}H14Q0 ${HEIGHT} 0 ${HEIGHT - 14}V14Q0 0 14 0Z`;
  const sign = disc(TRACK, HEIGHT / 2, 33, INK) + disc(TRACK, HEIGHT / 2, 29, GOLD) + disc(TRACK, HEIGHT / 2, 22, 'none', 'stroke="#9C5A12" stroke-width="3"');
  const ground = box(0, 0, WIDTH, HEIGHT, 0, carpet) + paws(paw) + planks + rails + box(242, 0, 8, HEIGHT, 0, '#FFD76A') + box(386, 0, 8, HEIGHT, 0, '#FFD76A');
  const light = isDue ? glow(70, 56, 150, '#FFE98A', 0.55) + glow(560, 56, 190, '#FFE98A', 0.4) + outline(3, 3, WIDTH - 6, HEIGHT - 6, 12, '#FFE27A', 5) : '';
  return { width: WIDTH, height: HEIGHT, body: within(frame, ground + light) + sign };
}

/** Behind it the rails end. */
const terminus: Picture = {
  width: WIDTH, height: HEIGHT,
  body: box(0, 0, WIDTH, HEIGHT, 14, ['#24444C', '#12262E']) + rails + box(230, 40, 176, 40, 8, INK) + box(234, 44, 168, 32, 6, '#FFF3D9') +
    within('M234 44H402V76H234Z', times(7, (i) => path(`M${226 + i * 30} 80L${244 + i * 30} 40H${258 + i * 30}L${240 + i * 30} 80Z`, '#E8434F'))) +
    [262, 374].map((x) => disc(x, 34, 11, INK) + disc(x, 34, 8, '#FF6A5A') + glow(x, 34, 30, '#FF8A6A', 0.6)).join(''),
};

const body = 'M-74 -72Q-74 -104 -40 -104H40Q74 -104 74 -72V74Q74 92 56 92H-56Q-74 92 -74 74Z';
const pane = 'M-58 -58Q-58 -68 -48 -68H48Q58 -68 58 -58V10H-58Z';
/** Seen from the front, where the player is. */
const tram: Picture = {
  width: 170, height: 240,
  body: group(
    oval(0, 98, 78, 11, '#0A1A1E', 'opacity="0.5"') + line('M-24 -106L0 -122L24 -106M-26 -124H26', INK, 10) + line('M-24 -106L0 -122L24 -106M-26 -124H26', '#C9D6E8', 5) +
      solid(path(body, ['#FFF8E4', '#FFE3B0']),
        within(body, box(-80, 18, 160, 90, 0, ['#F0564F', '#B3283A']) + box(-80, 14, 160, 8, 0, '#FFC93F')) + path(pane, ['#FFE9A0', '#FFC45A']) +
          within(pane, group(visage(figureOf('hero_55')), { x: -22, y: -14, scale: 0.62 }) + group(visage(figureOf('hero_54')), { x: 32, y: -4, scale: 0.5 })) +
          line('M-58 -58Q-58 -68 -48 -68H48Q58 -68 58 -58V10H-58Z', '#7A2A30', 5), { border: 4.4, light: 'litHead' }) +
      solid(disc(0, 56, 22, ['#FFFFFF', '#FFF0A0']), disc(0, 56, 13, '#fff'), { border: 4 }) + glow(0, 58, 70, '#FFF3B0', 0.8) + solid(box(-70, 82, 140, 16, 7, '#5A6478'), '', { border: 3.4 }),
    { x: 85, y: 132 }),
};

/** Inside, the luggage of a passenger stands on two of these. */
const rack: Picture = {
  width: 620, height: 150,
  body: box(0, 0, 620, 150, 12, ['#8A4A30', '#6A3226']) + times(7, (i) => box(8 + i * 88, 6, 76, 108, 6, i % 2 ? '#97573A' : '#9E5E3E', 'opacity="0.75"')) +
    glow(310, 0, 300, '#FFD98A', 0.3) + box(0, 116, 620, 10, 0, '#2E1420', 'opacity="0.4"') +
    times(16, (i) => line(`M${i * 40 - 10} 122L${i * 40 + 30} 150M${i * 40 + 30} 122L${i * 40 - 10} 150`, '#E8B060', 3, 'opacity="0.55"')) +
    solid(box(-4, 110, 628, 14, 7, ['#FFE9A0', '#D9942A']), '', { border: 3.4 }) +
    [40, 580].map((x) => solid(path(`M${x - 10} 108H${x + 10}V134Q${x} 150 ${x - 10} 134Z`, ['#FFE9A0', '#C9801E']), '', { border: 3 })).join(''),
};

const FIVE = 'activity/new_ui/5/zhanling_img';
const ARENA = 'activity/new_ui/33/auto/zhanling_img';
export const NIGHT_TRAM: Record<string, Picture> = {
  [`${FIVE}_lansexuanxiang`]: stop(['#3A6AC2', '#27488E'], '#5A8AE0'),
  [`${FIVE}_hongsexuanxiang2`]: stop(['#D9485C', '#B0304A'], '#F08A8A', true),
  'activity/new_ui/123/auto/zhanling_img_hongsexuanxiang': stop(['#C23A50', '#A02A44'], '#D95A6A'),
  [`${ARENA}_lvsexuanxiang`]: stop(['#3A9A6A', '#22704C'], '#5ABF8A'),
  [`${ARENA}_hongsexuanxiang`]: stop(['#B04A3A', '#8A2E2A'], '#D0705A'),
  [`${ARENA}_zldiban04`]: terminus,
  [`${ARENA}_zldiban02`]: terminus,
  'activity/new_ui/26/auto/zhanling_img_zldiban06': terminus,
  'activity/new_ui/pass/tram': tram,
  'activity/new_ui/pass/rack': rack,
};
