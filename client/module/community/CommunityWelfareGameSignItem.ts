import { REWARD_STATUS } from '#client/core/constant/reward';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import type { CommunityWelfareSignVo } from '#client/module/community/communityData';

const UI = 'communityWelfare/new_ui/auto';

/** A cup on the tea house's shelf: it steams when it's due, and is dark once it has been emptied. */
@RefClass
export class CommunityWelfareGameSignItem extends BaseComponent<CommunityWelfareSignVo | null> {
  @child(GameSprite) accessor itemBg!: GameSprite;
  @child(GameLabel) accessor dayTips!: GameLabel;
  @child(GameSprite) accessor itemIcon!: GameSprite;
  @child(GameLabel) accessor itemNum!: GameLabel;
  @child(GameSprite) accessor getImg!: GameSprite;
  @child(GameSpine) accessor effect!: GameSpine;

  override setData(record: CommunityWelfareSignVo | null): void {
    if (!record) return;
    super.setData(record);
    const { day, rewardData, status } = record;
    const isReceived = status === REWARD_STATUS.RECEIVED;
    const isDue = status === REWARD_STATUS.AVAILABLE;
    this.dayTips.string = i18n`第${day}天`;
    this.itemIcon.source = EntityDataLoader.Ins.getDataLoader(rewardData)?.icon ?? '';
    this.itemNum.string = String(rewardData.num);
    this.itemBg.source = `${UI}/shequfuli_img_qdk${isDue ? 2 : 1}`;
    this.effect.node.active = isDue;
    if (isDue) this.effect.play('ui_shengxing_xunhuan', true);
    UIUtils.setBlack(this.itemIcon.node.parent!, isReceived);
    this.getImg.node.active = isReceived;
  }

  protected override onDisable(): void {
    this.itemBg.source = this.itemIcon.source = '';
    this.getImg.node.active = false;
  }
}
