import { AgentConfig } from '#client/core/agent/AgentConfig';
import { CLIENT_TYPE } from '#client/core/constant/platform';
import { REWARD_STATUS } from '#client/core/constant/reward';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { listOf } from '#client/module/activity/base/listOf';
import { CommonModule } from '#client/module/common/CommonModule';
import { rewardRecords, type CommunityWelfareRewardVo } from '#client/module/community/communityData';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { INSTALL, mayInstall } from '#client/rules/community';

const CODE = Activity.GameCommunityTask2;

/** Only Korean players of the web game are asked. */
const isMeant = (): boolean => ZoneUtils.Ins.area === ZoneType.KR && AgentConfig.Ins.clientType === CLIENT_TYPE.H5;

const claimed = (): number[] => listOf(ActivityModule.Ins.getData(CODE)?.targeted);

/** The game finds a place on the player's own shelf. */
@RefClass
export class ActView406 extends ActivityBasePanel {
  override skinName = 'activity/prefabs/views/ActView406';
  override readonly code = CODE;
  @child(ListView) accessor _rewardList!: ListView<CommunityWelfareRewardVo>;
  @child(CommonButtonComponent) accessor _buyBtn!: CommonButtonComponent;

  override init(): void {
    this._buyBtn.string = i18n('前往添加');
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._buyBtn, this._onCliclBuyBtn);
  }

  override updateView(): void {
    const status = claimed().includes(ActConfig406.RewardId) ? REWARD_STATUS.RECEIVED : REWARD_STATUS.UNAVAILABLE;
    const entries = ActivityModule.Ins.getInfo(CODE)?.config.t_rewards ?? [];
    this._rewardList.dataProvider = entries.filter(({ id }) => id === ActConfig406.RewardId).flatMap(({ rewards }) => rewardRecords(rewards, status));
  }

  _onCliclBuyBtn(): void {
    if (!isMeant()) return;
    CommonModule.Ins.H5CallInstall();
    this.close();
  }
}

@RegisterActConfig(CODE)
export class ActConfig406 implements ActConfig {
  static readonly KRH5GuideInstallControl = INSTALL.sections;
  static readonly RewardId = INSTALL.reward;
  view = ActView406;
  moduleInfo = {
    isOpen: (): boolean => isMeant() && mayInstall(HangUpModule.Ins.challengeInfo?.sectionId ?? 0),
    noticeFunc: (code: typeof CODE): boolean =>
      Boolean(ActivityModule.Ins.getInfo(code) && ActivityModule.Ins.getData(code)) && PlayerModule.Ins.hasBindPhone && claimed().length === 0,
    afterDataUpdate: (): void => HangUpModule.Ins.dispatchEvent(HangUpModuleEventType.UpdateBtns),
  };
}
