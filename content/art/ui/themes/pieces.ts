/*
 * Draws the themed versions of the kit's pieces and collects them in one table, filled once when
 * the module loads. For each theme that has title ends, the palette from THEMES goes through the
 * kit's drawing functions, and the results are filed under that theme's own folder.
 */
import { under } from '#content/art/draw/compose';
import type { Picture } from '#content/art/draw/Picture';
import { button, card, inset, pill, tabOf, titlePlate } from '#content/art/ui/kit';
import { ENDS, RIMS, titleEnds } from '#content/art/ui/themes/ends';
import { themePanel } from '#content/art/ui/themes/panel';
import { THEMES, type Pressed, type Theme, type ThemeName } from '#content/art/ui/themes/themes';

export const plateOf = ([light, low, line, edge]: Pressed) => ({ fill: [light, low], line, edge });
export const rowOf = ([light, low, line, edge]: Pressed) => card([light, low], line, edge);

/** The pieces that change with the theme, by the names that they have in the kit. */
function piecesOf(name: Exclude<ThemeName, 'day'>): Record<string, Picture> {
  const { title, tab, quiet, row, own, line, seam, text }: Theme = THEMES[name];
  const dark = text === '#FFFFFF';
  // A rim is added for meadow and water alone; for the others the `in` test gives false, and
  // spreading false adds no key.
  return {
    panel: themePanel(name),
    title: titlePlate([title[0], title[1]], title[2]),
    ribbon: titleEnds(name),
    card: rowOf(row),
    card_own: rowOf(own),
    tab_off: tabOf({ fill: [tab[0], tab[1]], line: tab[2], shine: { opacity: 0.4, depth: 3 }, gloss: 0.12 }),
    btn_quiet: button(plateOf(quiet)),
    btn_small_quiet: button(plateOf(quiet), 50),
    inset: inset(dark ? ['#262160', '#332D78'] : [row[1], row[0]], dark ? line[0] : seam),
    pill_dark: pill([line[1], line[0]], tab[0]),
    ...(name in RIMS && { rim: RIMS[name as keyof typeof RIMS] }),
  };
}

/**
 * The loop runs over ENDS, not THEMES, so `day` gets no folder here.
 */
export const THEME_PIECES: Record<string, Picture> = Object.assign(
  {},
  ...(Object.keys(ENDS) as (keyof typeof ENDS)[]).map((name) => under(`resources/ui/themes/${name}/`, piecesOf(name))),
);
