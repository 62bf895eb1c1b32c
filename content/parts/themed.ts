/*
 * Turns a screen built from the day kit into the same screen in another theme. A painter walks the
 * tree from the top and hands each child the ground it lies on, which decides the colours of its
 * texts. Pictures of the kit are swapped by path where the theme has its own, and ribbons and
 * panels get measures from the theme's tables. Pieces are recognised by the paths of the given
 * nodes, never by painted ones, and the given tree stays as it was.
 */
import { ENDS, RIMS } from '#content/art/ui/themes/ends';
import { THEME_PIECES } from '#content/art/ui/themes/pieces';
import { THEMES, type Theme, type ThemeName } from '#content/art/ui/themes/themes';
import { BUTTON_OUTLINE, INK, KIT, SOFT_INK } from '#content/parts/palette';
import type { PrefabNode } from '#prefab/vocabulary';

/** What a text stands on. */
type Ground = 'panel' | 'row' | 'own' | 'title' | 'quiet' | 'other';

/**
 * Keys are paths below `KIT`. This table is asked before the pattern in `groundOf`, so `btn_quiet`
 * is 'quiet' although it begins with `btn`. A piece found in neither has no ground of its own and
 * takes the one below it.
 */
const GROUNDS: Record<string, Ground> = {
  panel: 'panel',
  title: 'title',
  card: 'row',
  inset: 'row',
  card_own: 'own',
  btn_quiet: 'quiet',
  btn_small_quiet: 'quiet',
};

/**
 * A child already passed that brings its own ground, kept for the neighbours after it. The node is
 * the unpainted one, so `covers` measures it in the sizes of the kit.
 */
interface Surface {
  ground: Ground;
  node: PrefabNode;
}

/**
 * The same screen in the material of a theme: panel, title, tabs, rows, quiet buttons, purse and the texts on them.
 * `export default themed('guild', <Screen>…</Screen>)`
 */
export function themed(name: ThemeName, prefab: PrefabNode): PrefabNode {
  // By day the very same object comes back, not a copy. Otherwise the walk starts on 'panel',
  // which holds for texts until some piece brings another ground.
  return name === 'day' ? prefab : new Painter(name).paint(prefab, 'panel');
}

class Painter {
  readonly #theme: Theme;

  constructor(private readonly name: Exclude<ThemeName, 'day'>) {
    this.#theme = THEMES[name];
  }

  paint(node: PrefabNode, below: Ground): PrefabNode {
    const piece = pieceOf(node);
    const ground = groundOf(piece) ?? below;
    const surfaces: Surface[] = [];
    // Later children are drawn over earlier ones, so the last surface under a child's middle is
    // the one it lies on. A text placed before the title in the list doesn't find it and gets the
    // ground of the parent.
    const children = node.children?.map((child) => {
      const lies = surfaces.findLast(({ node: surface }) => covers(surface, child))?.ground ?? ground;
      const own = groundOf(pieceOf(child));
      // Pushed after the search, or a child would be found lying on itself.
      if (own) surfaces.push({ ground: own, node: child });
      return this.paint(child, lies);
    });
    const painted: PrefabNode = { ...node, ...(children && { children }) };
    if (node.components) painted.components = this.#dress(node.components, ground);
    // Asks `piece`, taken from the given node: the painted sprite may already have a theme path,
    // for which `pieceOf` returns an empty string.
    if (piece === 'ribbon') this.#fitEnds(painted);
    if (node.name === 'img_panel' || node.name === 'gp_rim') this.#growRim(painted);
    return painted;
  }

  /** Pieces of the kit become those of the theme, and texts take the colour that can be read there. */
  #dress(components: NonNullable<PrefabNode['components']>, ground: Ground): NonNullable<PrefabNode['components']> {
    return Object.fromEntries(Object.entries(components).map(([type, given]) => {
      const settings = Object.fromEntries(Object.entries(given as object).map(([key, value]: [string, unknown]) => [key, this.#exchanged(value)]));
      if (type === 'GameLabel' || type === 'GameRichText') this.#write(settings, ground);
      return [type, settings];
    }));
  }

  #exchanged(value: unknown): unknown {
    if (typeof value !== 'string' || !value.startsWith(`${KIT}/`)) return value;
    const path = value.replace(KIT, `resources/ui/themes/${this.name}`);
    // A piece that the theme lacks keeps the picture of the kit.
    return path in THEME_PIECES ? path : value;
  }

  #write(settings: Record<string, unknown>, ground: Ground): void {
    const { text, soft, over, ownText, ownSoft, title, quiet } = this.#theme;
    // Grounds without an entry leave the colour of a text alone. On a panel, both inks become
    // `over`.
    const inks: Partial<Record<Ground, [string, string]>> = { panel: [over, over], row: [text, soft], own: [ownText, ownSoft] };
    const [dark, light] = inks[ground] ?? [];
    if (dark && settings.color === INK) settings.color = dark;
    if (light && settings.color === SOFT_INK) settings.color = light;
    if (ground === 'title') settings.outlineColor = title[3];
    if (ground === 'quiet' && settings.outlineColor === BUTTON_OUTLINE) settings.outlineColor = quiet[3];
  }

  /** What looks out behind the title is of another size in each theme. */
  #fitEnds(ribbon: PrefabNode): void {
    // The 76 that the kit adds to the width give way to twice `beyond`: 400 wide with `beyond` 50
    // becomes 424. With the anchor in the middle, the ribbon reaches from 41 - `below` up to 41 +
    // `above`.
    const { beyond, above, below } = ENDS[this.name];
    ribbon.width = ribbon.width! - 76 + beyond * 2;
    ribbon.height = above + below;
    ribbon.y = 41 + (above - below) / 2;
  }

  #growRim(panel: PrefabNode): void {
    if (!(this.name in RIMS)) return;
    const { height } = RIMS[this.name as keyof typeof RIMS];
    const side = this.#theme.corners.radius + 2;
    const isStacked = panel.name === 'gp_rim';
    const rim: PrefabNode = {
      name: 'rim',
      width: panel.width! - side * 2,
      height,
      y: (isStacked ? 60 : panel.height! / 2) + 6,
      components: {
        GameSprite: { source: `resources/ui/themes/${this.name}/rim`, type: 'tiled', sizeMode: 'custom' },
        ...(!isStacked && { Widget: { left: side, right: side, top: 6 - height / 2 - 6 } }),
      },
    };
    // The rim comes first, so it is drawn behind the other children. They are painted by now, and
    // the rim needs no painting: its source is a theme path already.
    panel.children = [rim, ...(panel.children ?? [])];
  }
}

const pieceOf = (node: PrefabNode): string => {
  const source = node.components?.GameSprite?.source ?? '';
  return source.startsWith(`${KIT}/`) ? source.slice(KIT.length + 1) : '';
};

/** Buttons and frames keep the colours that their texts have. */
const groundOf = (piece: string): Ground | null => (piece ? (GROUNDS[piece] ?? (/^(?:btn|tab|pill|bubble)/.test(piece) ? 'other' : null)) : null);

/** Whether the middle of a later neighbour lies on this one. */
function covers({ x = 0, y = 0, width = 0, height = 0, anchorX = 0.5, anchorY = 0.5 }: PrefabNode, { x: px = 0, y: py = 0 }: PrefabNode): boolean {
  // Both nodes must share a parent, as their positions are compared directly. Edges count: 100
  // wide at x = 0 with the anchor in the middle covers -50 to 50.
  return px >= x - width * anchorX && px <= x + width * (1 - anchorX) && py >= y - height * anchorY && py <= y + height * (1 - anchorY);
}
