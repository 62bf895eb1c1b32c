import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

export type HeroTab = { hero: Hero | null; selected: boolean };

const LOOKS = {
  selected: { y: 6, scale: 1, icon: { x: 0.5, y: 26 }, name: -59, ground: 'resources/ui/kit/btn_small_yellow' },
  resting: { y: 5, scale: 0.87, icon: { x: -2, y: 19 }, name: -68, ground: 'resources/ui/kit/btn_small_brown' },
};
const SECONDS = 0.3;

/** One of the team: whose door is open looks out further. */
@RefClass
export class HeroEquipMainViewHeroItem extends BaseComponent<HeroTab> {
  @child(Node) accessor body!: Node;
  @child(GameSprite) accessor itemBg!: GameSprite;
  @child(GameSprite) accessor heroIcon!: GameSprite;
  @child(GameLabel) accessor hero_name!: GameLabel;
  @child(GameLabel) accessor heroLevel!: GameLabel;
  @child(Node) accessor selectImg!: Node;
  @child(Node) accessor redNode!: Node;

  override setData(tab: HeroTab): void {
    const isFirst = this.data === undefined;
    super.setData(tab);
    const { hero, selected } = tab;
    const { y, scale, icon, name, ground } = LOOKS[selected ? 'selected' : 'resting'];
    if (isFirst) Object.assign(this.body, { y: LOOKS.resting.y, scale: LOOKS.resting.scale });
    const loader = hero && HeroDataLoader.of(hero);
    this.heroIcon.node.active = hero !== null;
    this.heroIcon.source = loader?.avatar3 ?? '';
    this.hero_name.string = loader?.name ?? '';
    this.heroLevel.string = String(hero?.level ?? '');
    this.hero_name.node.y = this.heroLevel.node.y = this.itemBg.node.y = name;
    this.itemBg.source = ground;
    this.selectImg.active = selected;
    this.updateRed();
    if (this.body.y === y) return;
    stopTweens(this.body);
    stopTweens(this.heroIcon.node);
    tween(this.body).to(SECONDS, { y, scale }, easing.backOut).start();
    tween(this.heroIcon.node).to(SECONDS, icon).start();
  }

  updateRed(): void {
    const { hero } = this.data;
    this.redNode.active = hero !== null && HeroEquipModule.Ins.isHeroDue(hero.uuid);
  }
}
