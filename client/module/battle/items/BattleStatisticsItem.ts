import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { ITEM_COLOR_FRAME_FROM_BATTLE_STATISTIC } from '#client/core/constant/quality';
import { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { BattleStatisticsItemVo } from '#client/module/battle/views/battleStatistics';
import { CommonModule } from '#client/module/common/CommonModule';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { onTap } from '#engine/tap';

/** What one fighter has dealt, healed and taken, against the most of his side. */
@RefClass
export class BattleStatisticsItem extends BaseComponent<BattleStatisticsItemVo> {
  index = 0;
  @child(BaseItem) accessor baseItemNode!: BaseItem;
  @child(GameLabel) accessor text1!: GameLabel;
  @child(GameLabel) accessor text2!: GameLabel;
  @child(GameLabel) accessor text3!: GameLabel;
  @child(commonProgressBar) accessor progress1!: commonProgressBar;
  @child(commonProgressBar) accessor progress2!: commonProgressBar;
  @child(commonProgressBar) accessor progress3!: commonProgressBar;
  @child(HeroStarComponent) accessor heroStart!: HeroStarComponent;
  #dirty = false;

  override setData(data: BattleStatisticsItemVo): void {
    super.setData(data);
    this.#dirty = true;
  }

  protected override onLoad(): void {
    onTap(this.node, () => CommonModule.Ins.dispatchEvent(CommonModuleEventType.OnClickBattleStatisticItem, this._data, this.baseItemNode.place));
  }

  protected override update(): void {
    if (!this.#dirty) return;
    this.#dirty = false;
    const { totalHurt, totalCure, totalInjury, maxHurt, maxCure, maxInjury } = this._data;
    this.#showTotal(this.text1, this.progress1, totalHurt, maxHurt);
    this.#showTotal(this.text2, this.progress2, totalCure, maxCure);
    this.#showTotal(this.text3, this.progress3, totalInjury, maxInjury);
    this.#showHead();
  }

  #showTotal(label: GameLabel, bar: commonProgressBar, total: number, largest: number): void {
    label.string = NumberFormatUtils.formatNumStyle1(total);
    bar.init(total, largest);
  }

  #showHead(): void {
    const { heroCode, heroLevel, dermaCode } = this._data;
    const hero = HeroLO.get(heroCode);
    const look = AvatarLO.get(dermaCode) ?? AvatarLO.get(hero?.avatarCode ?? 0);
    this.baseItemNode.renderData = Object.assign(new BaseItemRenderData(), {
      icon: look?.avatar ? ResPathUtils.getShuzhiPath(look.avatar) : '',
      frame: ITEM_COLOR_FRAME_FROM_BATTLE_STATISTIC[hero?.color ?? 1],
      level: heroLevel,
    });
    this.heroStart.setData(hero?.isStar ? hero.initStar : 0);
  }
}
