import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { countUp } from '#client/extension/moments/countUp';
import { showGain } from '#client/extension/moments/gain';
import { child } from '#client/extension/prefab/child';
import type { ViewName } from '#client/extension/ui/openView';
import { ScreenPanel } from '#client/extension/ui/ScreenPanel';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { setSignedTabs } from '#client/module/common/tabLook';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroUtils } from '#client/module/hero/utils/HeroUtils';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

export enum HeroQuickTrainSubViewType {
  UpLevel,
  Equip,
  UpStar,
  Rune,
}
const { UpLevel, Equip, UpStar, Rune } = HeroQuickTrainSubViewType;

type TabKind = { text: string; title: string; view: ViewName; module: Module; sign: string };

export const TABS: Record<HeroQuickTrainSubViewType, TabKind> = {
  [UpLevel]: { text: '培养', title: '培 养', view: 'HeroUpLevelSubView', module: Module.Hero, sign: 'shuzhi/item_seedling' },
  [Equip]: { text: '装备', title: '装 备', view: 'HeroEquipSubView', module: Module.Equip, sign: 'shuzhi/item_shield' },
  [UpStar]: { text: '升星', title: '升 星', view: 'HeroUpStarSubView', module: Module.HeroUpStar, sign: 'shuzhi/item_star' },
  [Rune]: { text: '符文', title: '符 文', view: 'HeroRuneSubView', module: Module.Rune, sign: 'shuzhi/item_diya-lamp' },
};

/** A hero on his pedestal, and below him one of several sheets about him. */
export abstract class HeroStagePanel extends ScreenPanel {
  @child(Node) accessor top!: Node;
  @child(Node) accessor bottom!: Node;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(GameSprite) accessor pedestal!: GameSprite;
  @child(GameLabel) accessor heroFight!: GameLabel;
  @child(GameLabel) accessor fightGain!: GameLabel;
  @child(Node) accessor onFormationGroup!: Node;
  @child(TabBarComponent) accessor tabbar!: TabBarComponent;
  @child(ViewStackComponent) accessor subViewContent!: ViewStackComponent;
  @child(HeroStarComponent) accessor heroStarBig!: HeroStarComponent;
  @child(GameLabel) accessor title!: GameLabel;
  @child(GameLabel) accessor heroName!: GameLabel;
  @child(GameSprite) accessor hero_name_bg!: GameSprite;
  #shown: { uuid: string; fightCap: number } | null = null;

  override init(): void {
    this.heroStarBig.node.scale = 0.65;
  }

  protected offerTabs(kinds: readonly HeroQuickTrainSubViewType[], isClosed?: (kind: HeroQuickTrainSubViewType) => boolean): void {
    setSignedTabs(this.tabbar, kinds, TABS, isClosed);
  }

  protected drawHero(hero: Hero): void {
    const { model, color, name } = HeroDataLoader.of(hero);
    this.heroDynamicModel.model = model;
    this.pedestal.source = `hero/new_ui/stage/pedestal_${color}`;
    this.#showPower(hero);
    this.heroStarBig.data = { starLevel: hero.starLevel, isBig: true };
    this.heroName.string = name + HeroUtils.getHeroNameSuffix(hero);
    this.hero_name_bg.source = HeroUtils.getHeroNameBg(hero);
  }

  /** Whoever has become stronger since he was last drawn hops for joy, and the gain bursts out of the plate. */
  #showPower({ uuid, fightCap }: Hero): void {
    const before = this.#shown;
    this.#shown = { uuid, fightCap };
    const write = (power: number): string => NumberFormatUtils.formatNumStyle1(power);
    const isStronger = before?.uuid === uuid && fightCap > before.fightCap;
    countUp(this.heroFight, isStronger ? before.fightCap : fightCap, fightCap, write);
    if (!isStronger) return;
    this.heroDynamicModel.cheer();
    showGain(this.fightGain, `+${write(fightCap - before.fightCap)}`);
  }

  /** The runes have the whole screen for themselves. */
  protected frame(kind: HeroQuickTrainSubViewType): void {
    this.title.string = i18n(TABS[kind].title);
    this.top.active = kind !== Rune;
    this.bottom.children.slice(0, 2).forEach((part) => (part.active = kind !== Rune));
  }
}
