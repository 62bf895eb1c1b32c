import type { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { prizesNow } from '#client/module/gasha/heroPrizes';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { arrivalsAfter } from '#client/rules/arrivals';
import type { Prize } from '#client/rules/gasha';

const GROUPS: [name: string, color: Color][] = [
  ['gp_1', Color.EColorTypeRed],
  ['gp_2', Color.EColorTypeOrange],
  ['gp_3', Color.EColorTypePurple],
  ['gp_4', Color.EColorTypeBlue],
];

/** So many who are on their way are announced. */
const NEXT = 4;

/** What can come out of a machine, and how likely it is. */
@RefClass
export class GashaponDetailPanel extends BasePanel {
  override skinName = 'gacha/prefabs/gashaponDetailPanel';

  override updateView({ entry }: { entry: number }): void {
    const prizes = prizesNow(entry);
    this.#announce();
    const isHero = ({ row }: Prize): boolean => row.reward.triples[0]![0] === Entity.EEntityTypeHero;
    for (const [name, color] of GROUPS) {
      this.#show(name, prizes.filter((prize) => isHero(prize) && prize.row.color === color));
    }
    this.#show('gp_things', prizes.filter((prize) => !isHero(prize)));
  }

  /** Who will come to town next, and at which section. */
  #announce(): void {
    const next = arrivalsAfter(HangUpModule.Ins.challengeInfo?.sectionId ?? 1)
      .filter(({ subType }) => !HeroModule.Ins.hasHeroBySubType(subType)).slice(0, NEXT);
    this.ResBase.getNode('gp_next').active = next.length > 0;
    const list = this.ResBase.getComponent('gp_next_list', ListView);
    list.setItemComponent(GashaponArrivalItem);
    list.dataProvider = next;
  }

  #show(group: string, prizes: Prize[]): void {
    this.ResBase.getNode(group).active = prizes.length > 0;
    const list = this.ResBase.getComponent(`${group}_list`, ListView);
    list.setItemComponent(GashaponPrizeItem);
    list.dataProvider = prizes;
    const chance = prizes.reduce((sum, prize) => sum + prize.chance, 0);
    this.ResBase.getComponent(`${group}_chance`, GameLabel).string = `${Number((chance * 100).toFixed(2))}%`;
  }
}

@RefClass
export class GashaponPrizeItem extends BaseComponent<Prize> {
  @child(BaseItem) accessor baseItem!: BaseItem;
  @child(GameLabel) accessor lb_name!: GameLabel;

  override setData(prize: Prize): void {
    super.setData(prize);
    const [type, code, num] = prize.row.reward.triples[0]!;
    const loader = EntityDataLoader.Ins.getDataLoader({ type, code, num })!;
    this.baseItem.data = loader;
    this.lb_name.string = loader.name;
  }
}

@RefClass
export class GashaponArrivalItem extends BaseComponent<HeroHandbookLO> {
  @child(BaseItem) accessor baseItem!: BaseItem;
  @child(GameLabel) accessor lb_name!: GameLabel;

  override setData(hero: HeroHandbookLO): void {
    super.setData(hero);
    this.baseItem.data = EntityDataLoader.Ins.getDataLoader({ type: Entity.EEntityTypeHero, code: hero.code, num: 1 })!;
    this.lb_name.string = i18n`第${hero.section}关`;
  }
}
