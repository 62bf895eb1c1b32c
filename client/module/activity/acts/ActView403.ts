import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BtnEventType } from '#client/extension/display/GameBtn/BtnEventType';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { shell } from '#client/extension/shell/shell';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** The community's page of each zone, among the deployment's `pages`. */
const PAGES: Partial<Record<ZoneType, string>> = { [ZoneType.GAT]: 'facebook', [ZoneType.JA]: 'line' };

const addressOf = (zone: ZoneType): string | undefined => shell.settings.pages?.[PAGES[zone] ?? ''];

/** Invites good customers to the community. */
@RefClass
export class ActView403 extends ActivityBaseView<Activity.EnjoyPrivileges> {
  override skinName = 'activity/prefabs/views/ActView403';
  @child(ListView) accessor rewardList!: ListView;
  @child(GameButton) accessor goto_btn!: GameButton;

  override addEvents(): void {
    super.addEvents();
    this.needs.listen(this.goto_btn, BtnEventType.OnTouchEnd, this.#goToCommunity);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    const rewards = this.data && this.info?.config.t_event_reward;
    if (rewards) this.rewardList.dataProvider = GeneralConfig.convertRewardList(rewards[0]?.rewards ?? []);
  }

  #goToCommunity(): void {
    const address = addressOf(ZoneUtils.Ins.area);
    if (address) SDKMgr.Ins.sdk.openURL(address);
  }
}

@RegisterActConfig(Activity.EnjoyPrivileges)
export class ActConfig403 implements ActConfig {
  view = ActView403;
  moduleInfo = {
    /** Its gifts lie on the community's page: where there is none, nothing invites there. */
    isOpen(code: Activity.EnjoyPrivileges): boolean {
      const info = ActivityModule.Ins.getInfo(code);
      if (!info || !ActivityModule.Ins.getData(code) || !addressOf(ZoneUtils.Ins.area)) return false;
      return PlayerModule.Ins.playerVip.vipLevel >= (info.config.t_const?.vip_level ?? 0);
    },
  };
}
