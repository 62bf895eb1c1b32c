/*
 * Builds the light beams, gate buttons and duel plate of an arena as vector pictures and hands
 * them out under their asset paths. One function makes both beam pictures and one makes both
 * gates, so each pair differs just in the colours and sign passed in, while the duel plate is a
 * constant. Bodies are strings joined with plus, and what is joined later is painted over what
 * came before.
 */
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, each, path, type Fill } from '#content/art/draw/shapes';

/** Over the place of the arena lies the light of whoever fights there. */

const beams = (color: string): Picture => ({
  width: 720,
  height: 1280,
  density: 1,
  body: each([[60, -60, 250], [660, 470, 780], [300, 120, 600]], (top, left, right) =>
    path(`M${top - 14} -20H${top + 14}L${right} 620H${left}Z`, [`${color}/0.34`, `${color}/0`])),
});

/**
 * The sign sits near the left end, at x 54 of 332, which leaves the rest of the plate bare.
 */
const gate = (fill: Fill, line: string, sign: string): Picture => ({
  width: 332,
  height: 100,
  body: solid(box(8, 6, 316, 86, 22, fill), box(16, 12, 300, 30, 16, '#FFFFFF', 'opacity="0.35"'), { border: 4, ink: line }) + thing(sign, 54, 48, 58),
});

/** The winner's half is warm. */
const duel: Picture = {
  width: 640,
  height: 178,
  body: solid(path('M28 6H372L296 172H28Q6 172 6 150V28Q6 6 28 6Z', ['#FFC04D', '#F08A2C', '#C95E1E']) + path('M372 6H612Q634 6 634 28V150Q634 172 612 172H296Z', ['#7F9FDA', '#5570B4', '#3C4F8C']), '', { border: 4 }) +
    path('M366 8L304 170H292L356 8Z', '#FFFFFF', 'opacity="0.75"') + box(18, 14, 604, 30, 14, '#FFFFFF', 'opacity="0.16"'),
};

export const ARENA_LIGHTS: Record<string, Picture> = {
  'season_arena/new_ui/jjc_img_di2': beams('#FFE9A8'),
  'season_arena/new_ui/jjc_img_di3': beams('#9AF0FF'),
  'season_arena/new_ui/duel': duel,
  'season_arena/new_ui/ui/jjc_btn_jingji1': gate(['#FFE27A', '#FFB93A', '#E8922A'], '#7A4312', 'trophy'),
  'season_arena/new_ui/ui/jjc_btn_jingji2': gate(['#B98BF5', '#7E4FD0', '#5A34A8'], '#33205F', 'crown'),
};
