import type { Entity } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';

export type DailyFortressRewardCompVo = Entity;

/** Something that lies in the ground. */
@RefClass
export class DailyFortressRewardComp extends BaseComponent<DailyFortressRewardCompVo> {
  @child(GameSprite) accessor icon!: GameSprite;
  @child(GameLabel) accessor lb_num!: GameLabel;

  override setData(reward: DailyFortressRewardCompVo): void {
    super.setData(reward);
    this.icon.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(reward.type, reward.code)?.icon ?? '';
    this.lb_num.string = NumberFormatUtils.formatNumStyle1(reward.num);
  }
}
