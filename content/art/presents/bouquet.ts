/*
 * Draws the parts of a flower board: street backdrops, the great bouquet with its carrier's legs,
 * coat and arms, and small cells and vines to lay on it. The bouquet is layered back to front:
 * legs and coat, paper sheet, green board and leaves, then the lower wrap over their ends, and the
 * arms last. Cells are square and centred, so a flower, a bud or a lily can take the same spot.
 * The arms get their fur colour from the figure named in DOG, which is looked up while the module
 * loads.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { furOf } from '#content/art/pictures/onlookers';
import { paw } from '#content/art/pictures/town';
import { houses } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** A bouquet as large as the dog who carries it: its flowers are the board. His head is a model. */

type Sky = { top: readonly string[]; ground: readonly string[] };
/**
 * The sky runs down to 1250 and the ground covers it from 1160, so no gap opens between them. The
 * streets differ in these two gradients alone; stars, glow and houses stay the same.
 */
const street = ({ top, ground }: Sky): Picture => ({
  width: 720, height: 1600, density: 1,
  body:
    box(0, 0, 720, 1250, 0, top) + times(40, (i) => disc(between(i, 3, 0, 720), between(i, 5, 0, 420), between(i, 7, 0.8, 2.6), '#fff', 'opacity="0.7"')) + glow(360, 720, 560, '#FFD08A', 0.5) +
    hazy(houses(1170, 120, 420, ['#6A3F86', '#A8587F'], '#FFE08A', 7, -30), 1.2) + box(0, 1160, 720, 440, 0, ground),
});
const DOG = 'hero_40';
/**
 * i picks one of two greens. bouquet fans its side rows with (4.5 - i) * -7, so the ten leaves on
 * the left turn from -121.5 to -58.5. The eleven along the top turn from -35 to 35.
 */
const leaf = (x: number, y: number, turn: number, i: number): string =>
  group(solid(path('M0 16C-26 0 -22 -36 0 -54C22 -36 26 0 0 16Z', i % 2 ? '#5FB86A' : '#3A8A5A'), line('M0 10V-38', '#2A6A48', 3), { border: 3 }), { x, y, turn });
const SHEET = 'M12 372L70 268L132 306L206 246L276 292L360 266L444 292L514 246L588 306L650 268L708 372L676 760L440 1040H280L44 760Z';
/**
 * Shares its sides and foot with SHEET, from 760 down to 1040, so the two papers meet along the
 * same edges; change those points in both. T mirrors the first curve and keeps the upper edge
 * symmetric.
 */
const WRAP = 'M44 760Q200 852 360 852T676 760L440 1040Q360 1056 280 1040Z';
/**
 * Drawn for the left and mirrored about x = 360 when side is -1: the paw at -182, 56 lands at 178,
 * 868 or at 542, 868. The sleeve comes first, so the paw covers its end.
 */
const arm = (side: number, fur: string): string => group(
  solid(line('M-284 -2Q-262 44 -206 54', '#E0584A', 54), line('M-226 34Q-222 54 -228 74', '#FFD27A', 8)) + solid(disc(-182, 56, 33, fur), line('M-158 42l-14 3M-153 56h-15M-158 70l-14 -3', INK, 4, 'opacity="0.5"'), { border: 4 }), { x: 360, y: 812, scaleX: side });

/** The first cell lies at 140, 362 of it. */
const bouquet: Picture = {
  width: 720, height: 1100, density: 1.5,
  body:
    oval(360, 1084, 230, 14, '#1E0F3A', 'opacity="0.4"') + [304, 416].map((x) => solid(path(svg`M${x - 24} 1010H${x + 20}V1056Q${x + 46} 1058 ${x + 46} 1082H${x - 28}Z`, '#7A4528'), '', { border: 4 })).join('') +
    solid(path('M206 760Q360 700 514 760L480 1040H240Z', ['#E0584A', '#A8323A']), '', { border: 4.4 }) +
    solid(path(SHEET, ['#FFF3E0', '#FFB8B0']), within(SHEET, line('M70 268L200 900M206 246L290 900M360 266V900M514 246L430 900M650 268L520 900', '#E8957F', 5, 'opacity="0.55"')), { border: 4.6, light: 'litBig' }) +
    box(84, 310, 552, 512, 60, '#28705A') + times(42, (i) => group(path('M0 16C-26 0 -22 -36 0 -54C22 -36 26 0 0 16Z', ['#3F9A5F', '#2F7F5A', '#1F5F4E'][i % 3]!), { x: 122 + (i % 7) * 80, y: 360 + Math.floor(i / 7) * 84, turn: i * 67, scale: 1.2 })) +
    times(10, (i) => leaf(92, 354 + i * 48, -90 + (4.5 - i) * -7, i) + leaf(628, 354 + i * 48, 90 + (4.5 - i) * -7, i)) + times(11, (i) => leaf(110 + i * 50, 322, (i - 5) * 7, i)) +
    solid(path(WRAP, ['#FFF9EC', '#FFCDB8']), within(WRAP, line('M150 790L318 1060M250 826L340 1060M470 826L380 1060M570 790L402 1060', '#E8957F', 5, 'opacity="0.5"') + paw(290, 884, 34, '#FF9AA080') + paw(430, 884, 34, '#FF9AA080')), { border: 4.6, light: 'litBig' }) +
    arm(1, furOf(figureOf(DOG))) + arm(-1, furOf(figureOf(DOG))),
};

/**
 * Light, dark and heart of a flower. The position is its number in the picture names.
 */
const PETALS = [['#FF8FA8', '#F0436A', '#FFE27A'], ['#FFE98A', '#FFB321', '#A85E22'], ['#C4ECFF', '#5AABF5', '#FFF3A8'], ['#EBCFFF', '#A972F2', '#FFE27A'], ['#FFFFFF', '#FFE3EC', '#FFC83A']] as const;
/**
 * Puts the origin at the centre, which leaves a body 58 in each direction before the cell ends.
 */
const cell = (body: string): Picture => ({ width: 116, height: 116, body: group(body, { x: 58, y: 58 }) });
/**
 * A petal is drawn straight above the centre and then turned about it. Its tip reaches 48 * size *
 * 1.06, about 52 for size 1.02, which still fits the 58 of a cell.
 */
const petals = (count: number, size: number, from: number, fill: string | readonly string[]): string =>
  times(count, (i) => group(oval(0, -48 * size * 0.62, 48 * size * 0.34, 48 * size * 0.44, fill), { turn: from + (i * 360) / count }));
/**
 * The inner ring starts at 180 / 7, half the step between seven petals, so its petals cover the
 * gaps of the outer ring. The six dots step by 1.05 radians, 6.3 together, which is almost exactly
 * one full turn.
 */
const blossom = ([light, dark, heart]: readonly [string, string, string]): Picture => cell(
  glow(0, 0, 56, light, 0.6) + solid(petals(7, 1.02, 0, [light, dark]) + petals(7, 0.7, 180 / 7, light), '', { border: 2.8 }) + solid(disc(0, 0, 16, heart), times(6, (i) => disc(Math.cos(i * 1.05) * 8, Math.sin(i * 1.05) * 8, 2.2, '#fff')), { border: 2 }));
/**
 * Takes the same triple as blossom but reads just the dark colour. The green cup comes last, over
 * the foot of the closed petals.
 */
const bud = ([, dark]: readonly [string, string, string]): Picture => cell(
  solid(path('M0 -44C40 -22 31 22 0 27C-31 22 -40 -22 0 -44Z', [dark, '#4A3A80']), line('M0 -42Q14 -9 0 18M0 -40Q-22 -13 -15 9', '#4A3A80', 3, 'opacity="0.7"'), { border: 2.8 }) +
    solid(path('M-27 -1Q-13 13 0 -3Q13 13 27 -1Q26 34 0 35Q-26 34 -27 -1Z', '#4F9A5A'), '', { border: 2.4 }));
/**
 * Has one colouring, so it is a finished picture and not a function. Six petals stand 60 apart,
 * and the disc of radius 27 hides where they meet.
 */
const lily = cell(
  glow(0, 0, 57, '#FFF3A8', 0.9) + solid([0, 60, 120, 180, 240, 300].map((turn) => group(path('M0 0C31 -20 17 -47 0 -55C-17 -47 -31 -20 0 0Z', ['#FFFDF2', '#FFD97A']), { turn })).join(''), '', { border: 2.8 }) +
    disc(0, 0, 27, ['#FFF9E0', '#FFE08A']));
/**
 * Both states are 60 by 16, so one can replace the other. When lit, the core grows from 6 to 8 and
 * a pale stroke of 14 goes beneath it, still within the height of 16.
 */
const vine = (isLit: boolean): Picture => ({ width: 60, height: 16, insets: [10, 0, 10, 0], body: (isLit ? line('M8 8H52', '#FFF3A8', 14, 'opacity="0.4"') : '') + line('M6 8H54', isLit ? '#FFE27A' : '#8FC79A', isLit ? 8 : 6) });

/**
 * Flower and bud of one number share a PETALS entry, so bud_3 and flower_3 match in colour. dew is
 * a cell with nothing but a glow in it.
 */
export const BOUQUET: Record<string, Picture> = {
  'activity/ui/356/nsj_img_andi2': street({ top: ['#2F2A78', '#7A3F96', '#E0688A', '#FFB27A'], ground: ['#8A5A86', '#4A2F66'] }),
  'activity/new_ui/356/lmqy_bg_zhcq': street({ top: ['#3A7AC8', '#7FC8E8', '#FFE9B0'], ground: ['#8FC86A', '#4A8A4A'] }),
  'activity/ui/355/stpd_bg_ghmy': street({ top: ['#1F4A8A', '#3FA0C8', '#FFD98A'], ground: ['#FFD592', '#E0A060'] }),
  'activity/new_ui/356/bouquet': bouquet, 'activity/new_ui/356/lily': lily, 'activity/new_ui/356/dew': cell(glow(0, 0, 57, '#FFF9D0', 0.8)),
  'activity/new_ui/356/vine': vine(false), 'activity/new_ui/356/vine_lit': vine(true),
  ...Object.fromEntries(PETALS.flatMap((colors, i) => [[`activity/new_ui/356/flower_${i}`, blossom(colors)], [`activity/new_ui/356/bud_${i}`, bud(colors)]])),
};
