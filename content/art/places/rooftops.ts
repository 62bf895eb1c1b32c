import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, glow, group, line, oval, path } from '#content/art/draw/shapes';
import { house } from '#content/art/places/buildings';
import { HEIGHT, MORE, WIDTH, type Place } from '#content/art/places/Place';
import { cloudAt, houses, stars } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';

const TONES = [
  ['#6FD0D8', '#2F86A8', '#1F5A86'], ['#F09AA8', '#C24A78', '#8A2A5A'], ['#8FA0F0', '#5560C0', '#363A92'], ['#FFC07A', '#E0743E', '#9A3F3A'],
] as const;
const TOWN: [x: number, y: number, width: number, tone: number, number: number][] = [
  [40, 790, 200, 0, 1], [236, 762, 180, 1, 2], [452, 780, 190, 2, 3], [668, 752, 190, 3, 4], [130, 920, 230, 3, 5], [372, 906, 236, 0, 6], [612, 926, 236, 1, 7],
];
const NEAR = ['#7A5AB0', '#4A2F82', '#2E1C58'] as const;

const WASHING: [x: number, y: number, turn: number, color: string, shape: string][] = [
  [290, 1084, -4, '#FF8A7A', 'M-16 0H-6Q0 6 6 0H16L27 13L18 23L13 17V46H-13V17L-18 23L-27 13Z'],
  [364, 1088, 2, '#7FD9E8', 'M-15 0H15L19 42H4L0 18L-4 42H-19Z'],
  [436, 1084, 5, '#FFD27A', 'M-24 0H24V44H-24Z'],
];
const rope = 'M-10 1030Q360 1150 730 1020';

/** Somebody always sits up here. */
const cat = solid(
  line('M22 -8C70 6 84 -34 62 -54', '#2E2350', 14) +
    path('M0 0C-34 0 -38 -36 -22 -58C-32 -74 -28 -92 -22 -110L-4 -98H14L32 -110C38 -92 42 -74 32 -58C48 -36 44 0 10 0Z', '#2E2350'),
  oval(-8, -78, 5, 7, '#FFE27A') + oval(16, -78, 5, 7, '#FFE27A') + line('M-26 -52Q4 -38 36 -52', '#F2483C', 6),
  { border: 4 },
);

/** Over the roofs of the town, before a setting sun. */
export const rooftops: Place = {
  far:
    box(0, -MORE, WIDTH, HEIGHT + MORE * 2, 0, ['#2A2470', '#7A3F96', '#E8607A', '#FFB27A']) + stars(50, 260) +
    glow(360, 540, 430, '#FFD79A', 0.7) + disc(360, 540, 230, ['#FFF6CF', '#FFC58A']) + cloudAt(90, 380, 1.2, 0.35) + cloudAt(640, 300, 1.1, 0.35) +
    hazy(houses(830, 84, 110, ['#A8508C', '#C86A90'], '#FFE08A', 9, -30), 1.1),
  mid:
    box(0, 840, WIDTH, HEIGHT + MORE - 840, 0, ['#9A4A8A', '#3F1F5A']) +
    each(TOWN, (x, y, width, tone, number) => house(x, y, width, TONES[tone]!, number)) +
    box(0, 1000, WIDTH, HEIGHT + MORE - 1000, 0, ['#3F1F5A/0', '#2E1850/0.8']),
  foot: {
    height: 310,
    body:
      house(90, 1110, 330, NEAR, 1) + house(610, 1130, 330, NEAR, 2) + line(rope, INK, 9) + line(rope, '#F2E2C0', 4) +
      each(WASHING, (x, y, turn, color, shape) => group(solid(path(shape, color)), { x, y, turn, scale: 1.6 })) + group(cat, { x: 580, y: 1128, scale: 1.1 }),
  },
};
