/** Pieces of the kit with something in them, for `npm run look -- --kit`. */
import { PLACES, type PlaceName } from '#content/art/places/places';
import { THEMES, type ThemeName } from '#content/art/ui/themes/themes';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { members } from '#parts/example';
import { empties, people } from '#parts/samples/people';
import { materials, street } from '#parts/samples/street';
import { Screen } from '#parts/Screen';
import type { PrefabNode } from '#prefab/vocabulary';

interface Sample {
  name: string;
  prefab: PrefabNode;
  /** What the components on these nodes show. */
  data?: Record<string, unknown>;
}

/** What named nodes show: texts and pictures, or the entries of a list. */
type Shown = { [name: string]: string | Shown[] };

/** The prefab as it looks with something in it, without the components that would fill it. */
export function filled(node: PrefabNode, shown: Shown): PrefabNode {
  const own = shown[node.name ?? ''];
  const { GameSprite, GameLabel, Layout, Widget, Mask, ...others } = node.components ?? {};
  // Keeps what draws or places a node and drops the rest, as no game logic runs here to feed it.
  const components = { GameSprite, GameLabel, Layout, Widget, Mask, ...(others.RoleSpine && { RoleSpine: others.RoleSpine }) };
  // A text goes into the label where the node has one; otherwise it is taken for the path of a
  // picture, and the node gets a sprite even if it had none.
  if (typeof own === 'string' && GameLabel) components.GameLabel = { ...GameLabel, string: own };
  else if (typeof own === 'string') components.GameSprite = { ...GameSprite, source: own };
  // Entries replace all children of the node, the template among them, while a plain node keeps
  // its children and fills each.
  const children = Array.isArray(own) ? entries(node, own) : node.children?.map((child) => filled(child, shown));
  // Components that the node lacks are undefined by now and must not reach the prefab as keys.
  const given = Object.entries(components).filter(([, component]) => component);
  return { ...node, components: Object.fromEntries(given), ...(children && { children }) };
}

/** A list keeps its template in itself, or in its content; the nodes that lie there one after the other. */
function entries(list: PrefabNode, rows: Shown[]): PrefabNode[] {
  const content = list.children?.find(({ name }) => name === 'content');
  const template = (content ?? list).children!.find(({ name }) => name === 'item')!;
  const items = rows.map((row) => filled(template, row));
  if (!content) return items;
  // The content takes the list's size and keeps just its layout, which then places the items
  // within the part of the list that can be seen.
  return [{ ...content, width: list.width, height: list.height, components: { Layout: content.components?.Layout }, children: items }];
}

const row = (rankLb: string, avatar: string, nameLb: string, fightCapLb: string, devoteLb: string, presence: string): Shown => ({
  rankLb,
  avatar: `shuzhi/head_${avatar}`,
  nameLb,
  fightCapLb,
  devoteLb,
  level: '',
  presence: `resources/ui/kit/presence_${presence}`,
});
const OWN = row('5', 'hero_40', '小队长', '12.34万', '1986', 'online');
/**
 * The keys are names of nodes in the prefab. The first two rows have a picture for their rank in
 * place of a number.
 */
const MEMBERS = {
  tabBar: ['成员', '申请', '日志'].map((text, i) => ({ text, ...(i === 0 && { background: 'resources/ui/kit/tab_on' }) })),
  list_member: [
    { ...row('', 'hero_10', '灯火阑珊', '18.62万', '2904', 'fights'), rank_img: 'rank/new_ui/rank/jingjichang_icon_paiming01' },
    { ...row('', 'hero_2', '不加班的竹子', '13.02万', '2041', 'online'), rank_img: 'rank/new_ui/rank/jingjichang_icon_paiming02' },
    row('4', 'hero_25', '再睡五分钟', '11.96万', '2038', 'away'),
  ],
};

export function kitSamples(words: readonly string[]): Sample[] {
  // `OWN` uses the same names as the rows but lies at the top, so it fills the nodes outside the
  // lists.
  const screen = filled(members, { ...OWN, ...MEMBERS });
  const themes = (Object.keys(THEMES) as ThemeName[]).map((theme) => ({ name: `kit-${theme}`, prefab: themed(theme, screen) }));
  const places = (Object.keys(PLACES) as PlaceName[]).map((place) => ({ name: `kit-place-${place}`, prefab: Screen({ children: [Backdrop({ place })] }) }));
  const scenes = [{ name: 'kit-street', prefab: street }, { name: 'kit-materials', prefab: materials }, { name: 'kit-people', ...people }, {
    name: 'kit-empty',
    prefab: empties,
  }];
  // Without words all samples stay. With several, a name needs to contain just one of them:
  // `place` keeps every `kit-place-…`.
  return [...themes, ...places, ...scenes].filter(({ name }) => !words.length || words.some((word) => name.includes(word)));
}
