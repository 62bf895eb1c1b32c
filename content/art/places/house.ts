/*
 * Paints the front of a single house at night, with sky and distant roofs behind it and a lamp,
 * bush and fence before it. The wall goes first, then the chimney, the roof over both, and the ivy
 * and door on top. The ground is laid after the door and the steps after the ground, so that the
 * house stands in it. The middle of the wall is kept plain for what a screen puts there.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, each, glow, group, path } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { roof } from '#content/art/places/buildings';
import { bush, ivy } from '#content/art/places/growth';
import { HEIGHT, MORE, WIDTH, type Place } from '#content/art/places/Place';
import { houses, moon, stars } from '#content/art/places/sky';
import { paw } from '#content/art/pictures/town';
import { hazy } from '#content/art/scenes/air';
import { garland, lamp } from '#content/art/scenes/borders';

/**
 * Each entry gives two bricks, the second 20 to the right and 18 lower: 110, 300 also draws 130,
 * 318. They keep to the sides, leaving x from 184 to 540 free.
 */
const BRICKS: [number, number][] = [[110, 300], [560, 380], [120, 620], [540, 760], [112, 900], [560, 980]];
/**
 * Ends at y = 1150, exactly where the ground begins.
 */
const wall = solid(
  box(76, 250, 568, 900, 6, ['#F2B88A', '#D07A72', '#8A4A72']),
  each(BRICKS, (x, y) => box(x, y, 44, 14, 4, '#fff', 'opacity="0.18"') + box(x + 20, y + 18, 44, 14, 4, '#fff', 'opacity="0.18"')),
  { border: 5, light: 'litBig' },
);
/**
 * Reaches down to y = 216, though the scaled roof has its ridge at about 125. The roof is drawn
 * later and hides the lower part, so the chimney seems to rise from behind.
 */
const chimney = solid(box(520, 96, 58, 120, 6, ['#C9707A', '#8A4A72']) + box(510, 84, 78, 22, 6, '#E8A08A'), '', { border: 4 });
/**
 * Centred on x = 360 like the steps. The glow comes first, so it lights the wall around the door
 * and not the door itself.
 */
const door =
  glow(360, 1000, 240, '#FFC65A', 0.9) +
  solid(
    path('M282 1152V1044Q284 974 360 972Q436 974 438 1044V1152Z', ['#5FC0A8', '#2F7F88']),
    path('M302 1140V1046Q304 994 360 992Q416 994 418 1046V1140Z', '#1F6A78', 'opacity="0.35"') + disc(410, 1076, 7, GOLD) + group(paw(360, 1050, 54, '#BFF2E4'), { opacity: 0.8 }),
    { border: 4.6, light: 'litHead' },
  );
/**
 * The upper step starts at 1146, a little above the ground line at 1150, and so covers the seam
 * between door and ground. The lower one is 22 wider on each side.
 */
const steps = solid(box(262, 1146, 196, 22, 6, '#E8C49A') + box(240, 1168, 240, 24, 6, '#D0A27A'), '', { border: 4 });
/**
 * Pickets are 32 wide and 46 apart, which leaves gaps of 14. The rail crosses in front of them and
 * sticks out 8 at either end.
 */
const fence = solid([500, 546, 592].map((x) => path(`M${x - 16} 1300V1200L${x} 1180L${x + 16} 1200V1300Z`, '#FFF3D9')).join('') + box(476, 1226, 140, 14, 4, '#FFE3B0'), '', { border: 4 });

/** A house at night; between its roof and its door there is room for windows, or whatever else a screen shows. */
export const house: Place = {
  far:
    box(0, -MORE, WIDTH, HEIGHT + MORE * 2, 0, ['#10133E', '#2A2A74', '#5A3F8E', '#9A5A8E']) + stars(90, 500) + moon(600, 120, 50) +
    hazy(houses(1060, 110, 260, ['#2C2A6A', '#4A3478'], '#FFD36A', 7, -40), 1.1),
  mid:
    wall + chimney + group(roof(560, 120), { x: 360, y: 262, scale: 1.14 }) + ivy + door +
    box(0, 1150, WIDTH, HEIGHT + MORE - 1150, 0, ['#5A4A8A', '#2E2558']) + steps + garland([-20, 250], [740, 250], 50, 8, 1.1),
  foot: { height: 660, body: lamp(58, 1230, 1.9, '#4A3A6A') + group(bush('#4FA38A', '#1F5F6E'), { x: 664, y: 1240, scale: 1.2 }) + fence },
};
