import type { Condition, ExpressionParser } from '#client/extension/basecore/ExpressionParser';
import { BaseList } from '#client/extension/list/BaseList';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import type { ViewName } from '#client/extension/ui/openView';
import { readyHero } from '#client/module/guide/readyHero';
import { shownView } from '#client/module/guide/shownView';
import { HeroModule } from '#client/module/hero/HeroModule';
import { BTN_ID } from '#client/module/main/MainBtnRow';
import { RuneBaseItemComp } from '#client/module/rune/items/RuneBaseItemComp';
import { RuneModule } from '#client/module/rune/RuneModule';
import type { Node } from '#engine/Node';

/** A child of a view at any depth: `btn_hero`, or `resourceBar/list` where several have the same name. */
function childOf(view: ViewName, path: string): Node | null {
  return path.split('/').reduce<Node | null>((node, name) => node?.find(name) ?? null, shownView(view)?.root ?? null);
}

/** An entry of a list; one that is out of sight is scrolled into it. */
function entryOf(view: ViewName, list: string, index: number): Node | null {
  const entries = childOf(view, list)?.getComponent<BaseList<object>>(BaseList);
  const entry = entries?.getItemByIndex(index) ?? null;
  const isSeen = entry !== null && entries!.node.contains(entry.middle);
  if (entries instanceof ScrollerListComponent && !isSeen && index < entries.dataProvider.length) entries.scrollToIndex(index);
  return entry;
}

/** How a step names the node at which it points. What isn't there gives null. */
const TARGETS: Record<string, Condition> = {
  /** `node(MainView, btn_hero)`: a child of a view. */
  node: ([view, path]) => childOf(view as ViewName, path!),
  /** `item(HeroMainView, cards, 0, upLevelBtn)`: an entry of a list, or a child of that entry. */
  item: ([view, list, index, name]) => {
    const entry = entryOf(view as ViewName, list!, Number(index));
    return name ? entry?.find(name) ?? null : entry;
  },
  /** `homeButton(Gacha)`: one of the buttons around the battle, by its name in `BTN_ID`. */
  homeButton: ([name]): Node | null => shownView('HangUpView')?.getEntryIcon(BTN_ID[name as keyof typeof BTN_ID]) ?? null,

  /** `heroCard(star)`: the card of who can be raised so, see `readyHero`; or a child of it. */
  heroCard: ([kind, name]) => {
    const hero = readyHero(kind!);
    if (!hero) return null;
    const place = HeroModule.Ins.uuidListOnPos.filter((uuid) => uuid !== '').indexOf(hero.uuid);
    // The player's own card comes first.
    const card = entryOf('HeroMainView', 'cards', place + 1);
    return name ? card?.find(name) ?? null : card;
  },
  /** `wardrobe(toy)`: his head over the wardrobe. */
  wardrobe: ([kind]) => {
    const hero = readyHero(kind!);
    const heads = shownView('HeroEquipMainView')?.heroList;
    const place = heads?.dataProvider.findIndex((head) => head.hero?.uuid === hero?.uuid) ?? -1;
    return heads?.getItemByIndex(place) ?? null;
  },
  /** Where the weakest of the team stands in the formation editor. */
  weakestPlace: () => {
    const [weakest] = HeroModule.Ins.heroList.filter(({ pos }) => pos > 0).sort((a, b) => a.fightCap - b.fightCap);
    return weakest ? shownView('HeroFormationView')?.root.find(`pos${weakest.pos}`) ?? null : null;
  },
  /** A slot for which a rune lies ready. */
  runeSlot: () => {
    const slots = shownView('HeroQuickTrainView')?.root.find('board')?.getComponentsInChildren(RuneBaseItemComp) ?? [];
    return slots.find(({ data }) => data && RuneModule.Ins.canImprove(data.heroUuid, data.pos))?.node ?? null;
  },
  emojiElementByCode: ([code]) => shownView('HangupTorchEmojiListView')?.getEmojiElmByCode(Number(code ?? 0)) ?? 0,
  crystalElementByQuality: (
    [quality],
  ) => (quality === undefined ? null : shownView('CrystalTurntableMainView')?.getCrystalElmByQuality(Number(quality)) ?? null),
};

export function guideTargetsRegiste(parser: ExpressionParser): void {
  for (const [name, target] of Object.entries(TARGETS)) parser.register(name, target);
}
