import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { Json } from '#client/extension/stream/Json';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ItemProbabilityComp, type ProbabilityGroup } from '#client/module/bag/items/ItemProbabilityComp';
import type { Chance } from '#client/rules/arrivals';
import { seeded } from '#client/rules/random';
import { Node } from '#engine/Node';

/** What a box can give, and how likely; the marbles in the glass are mixed accordingly. */
@RefClass
export class BagItemProbabilityView extends BasePanel {
  override skinName = 'bag/prefabs/view/bagItemProbabilityView';
  @child(ListView) accessor ScrollView!: ListView<ProbabilityGroup>;
  @child(Node) accessor marbles!: Node;

  override init(): void {
    this.ScrollView.setItemComponent(ItemProbabilityComp);
  }

  override updateView({ dataString }: { dataString: string }): void {
    const groups = groupsOf(Json.parse<Chance[]>(dataString) ?? []);
    this.ScrollView.dataProvider = groups;
    this.needs.later(0.1, () => this.ScrollView.scrollToIndex(0));
    const colors = mixed(groups, this.marbles.children.length);
    this.marbles.children.forEach((marble, index) => {
      marble.active = index in colors;
      marble.getComponent(GameSprite)!.source = `bag/new_ui/marble_${colors[index] ?? 1}`;
    });
  }
}

/** One group for each colour, the highest first. */
function groupsOf(chances: readonly Chance[]): ProbabilityGroup[] {
  const groups = new Map<number, ProbabilityGroup>();
  for (const [type, code, num, probability] of chances) {
    const item = EntityDataLoader.Ins.getDataLoader({ type, code, num });
    if (!item) continue;
    if (!groups.has(item.color)) groups.set(item.color, { color: item.color, items: [] });
    groups.get(item.color)!.items.push({ item, probability });
  }
  return [...groups.values()].sort((a, b) => b.color - a.color);
}

/** So many marbles in the colours' shares, at least one of each, shaken always alike. */
function mixed(groups: readonly ProbabilityGroup[], count: number): number[] {
  const sums = groups.map(({ color, items }) => ({ color, sum: items.reduce((sum, { probability }) => sum + probability, 0) }));
  const all = sums.reduce((total, { sum }) => total + sum, 0);
  const marbles = sums.flatMap(({ color, sum }) => Array.from({ length: Math.max(1, Math.floor((sum / all) * count)) }, () => color));
  const random = seeded(count);
  return marbles.slice(0, count).map((color) => ({ color, place: random() })).sort((a, b) => a.place - b.place).map(({ color }) => color);
}
