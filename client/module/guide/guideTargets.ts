import type { Condition, ExpressionParser } from '#client/extension/basecore/ExpressionParser';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import type { ViewName } from '#client/extension/ui/openView';
import { shownView } from '#client/module/guide/shownView';
import { HeroModule } from '#client/module/hero/HeroModule';
import { BTN_ID } from '#client/module/main/MainBtnRow';
import type { Node } from '#engine/Node';

/** How a step names the node at which it points. What isn't there gives null. */
const TARGETS: Record<string, Condition> = {
  /** `node(MainView, btn_hero)`: a child of a view, at any depth. */
  node: ([view, name]) => shownView(view as ViewName)?.root.find(name!) ?? null,
  /** `item(HeroMainView, cards, 1, upLevelBtn)`: an entry of a list, or a child of that entry. */
  item: ([view, list, index, name]) => {
    const entries = shownView(view as ViewName)?.root.find(list!)?.getComponent<ScrollerListComponent<object>>(ScrollerListComponent);
    const entry = entries?.getItemByIndex(Number(index)) ?? null;
    return name ? entry?.find(name) ?? null : entry;
  },
  /** `homeButton(Gacha)`: one of the buttons around the battle, by its name in `BTN_ID`. */
  homeButton: ([name]): Node | null => shownView('HangUpView')?.getEntryIcon(BTN_ID[name as keyof typeof BTN_ID]) ?? null,
  /** Where the weakest of the team stands in the formation editor. */
  weakestPlace: () => {
    const [weakest] = HeroModule.Ins.heroList.filter(({ pos }) => pos > 0).sort((a, b) => a.fightCap - b.fightCap);
    return weakest ? shownView('HeroFormationView')?.root.find(`pos${weakest.pos}`) ?? null : null;
  },
  emojiElementByCode: ([code]) => shownView('HangupTorchEmojiListView')?.getEmojiElmByCode(Number(code ?? 0)) ?? 0,
  crystalElementByQuality: ([quality]) =>
    (quality === undefined ? null : shownView('CrystalTurntableMainView')?.getCrystalElmByQuality(Number(quality)) ?? null),
};

export function guideTargetsRegiste(parser: ExpressionParser): void {
  for (const [name, target] of Object.entries(TARGETS)) parser.register(name, target);
}
