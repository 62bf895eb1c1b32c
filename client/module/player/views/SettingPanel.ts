import { AgentConfig } from '#client/core/agent/AgentConfig';
import { PerformType } from '#client/core/constant/platform';
import { GameMgr } from '#client/core/manager/GameMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { CmdType } from '#client/core/utils/sdks/SdkInterface';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { AnnouncementPanelType } from '#client/module/common/announcement/AnnouncementPanelType';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { NoticeBoardPanel, NoticeContentType } from '#client/module/login/views/NoticeBoardPanel';
import { languageName } from '#client/module/player/languageName';
import { LanguageSettingPanel } from '#client/module/player/views/LanguageSettingPanel';
import { SettingModule } from '#client/module/setting/SettingModule';
import { SettingModuleEventType as Event } from '#client/module/setting/SettingModuleEventType';
import { ComponentEventHandler, ComponentEventHandlerEvent } from '#client/pieces/button/ComponentEventHandler';
import { Label } from '#engine/Label';
import { Node } from '#engine/Node';
import { Toggle } from '#engine/Toggle';

/** Seconds without a touch until the screen turns dark, in the order of the keys; 0 is never. */
const IDLE_TIMES = [600, 1200, 1800, 0];
const LIT = { color: '#FFFFFF', outlineColor: '#000000', outlineWidth: 2, shadow: { color: '#000000', x: 0, y: -2, blur: 0 } };
const DIM = { color: '#8C93A5', outlineWidth: 0, shadow: null };
const KNOBS = {
  on: { source: 'player/new_ui/common_btn_kai', x: -28 },
  off: { source: 'player/new_ui/common_btn_guan', x: 31 },
};

/** The settings of this device. */
@RefClass
export class SettingPanel extends BasePanel {
  override skinName = 'player/prefabs/view/settingPanel';
  @child(GameButton) accessor gp_music!: GameButton;
  @child(GameButton) accessor gp_effect!: GameButton;
  @child(GameButton) accessor gp_shake!: GameButton;
  @child(GameLabel) accessor lb_curlan!: GameLabel;
  @child(GameButton) accessor btn_lan!: GameButton;
  @child(Node) accessor toggleContainer!: Node;
  @child(GameButton) accessor btn_userAgreement!: GameButton;
  @child(GameButton) accessor btn_privacyAgreement!: GameButton;
  @child(GameButton) accessor btn_switchAccount!: GameButton;
  @child(GameButton) accessor btn_announcement!: GameButton;
  @child(GameButton) accessor btn_cancellation!: GameButton;
  @child(GameLabel) accessor lb_ver1!: GameLabel;

  override addEvents(): void {
    const settings = SettingModule.Ins;
    const { needs } = this;
    needs.tap(this.gp_music, () => (settings.bgmEnable = !settings.bgmEnable));
    needs.tap(this.gp_effect, () => (settings.soundEnable = !settings.soundEnable));
    needs.tap(this.gp_shake, () => (settings.shakeEnable = !settings.shakeEnable));
    this.toggleContainer.getComponentsInChildren(ComponentEventHandler).forEach((key, index) =>
      needs.listen(key, ComponentEventHandlerEvent.Event1, () => (settings.powerSaveIdleTime = IDLE_TIMES[index]!))
    );
    needs.tap(this.btn_lan, () => UIMgr.Ins.open(LanguageSettingPanel, UILayerType.View));
    needs.tap(this.btn_userAgreement, () => this.#read(NoticeContentType.UserProto));
    needs.tap(this.btn_privacyAgreement, this.#privacyTapped);
    needs.tap(this.btn_switchAccount, this.#switchAccount);
    needs.tap(this.btn_announcement, () => CommonModule.Ins.getAnnouncementAndOpen(AnnouncementPanelType.Game));
    needs.tap(this.btn_cancellation, () => SDKMgr.Ins.sdk.cmd({ type: CmdType.TROpenCancelBtn }));
    needs.listen(settings, Event.BgmEnableUpdate, this.bgmUpdate);
    needs.listen(settings, Event.SoundEnableUpdate, this.soundUpdate);
    needs.listen(settings, Event.ShakeEnableUpdate, this.shakeUpdate);
    needs.listen(settings, Event.PowerSaveIdleTimeUpdate, this.powerSaveUpdate);
    needs.listen(settings, Event.LanguageUpdate, this.languageUpdate);
  }

  override updateView(): void {
    this.bgmUpdate();
    this.soundUpdate();
    this.shakeUpdate();
    this.powerSaveUpdate();
    this.languageUpdate();
    const { packageVer, resourceVer } = AgentConfig.Ins;
    this.lb_ver1.string = i18n`版本 ${[packageVer, resourceVer].filter(Boolean).join(' - ')}`;
    const isOn = (key: PerformType): boolean => Boolean(SDKMgr.Ins.getPerformConfig(key, 0));
    this.btn_switchAccount.node.parent!.active = isOn(PerformType.SwitchAccount);
    this.btn_cancellation.node.parent!.active = isOn(PerformType.TRiOSLogout);
  }

  bgmUpdate(): void {
    showSwitch(this.gp_music.node, SettingModule.Ins.bgmEnable);
  }

  soundUpdate(): void {
    showSwitch(this.gp_effect.node, SettingModule.Ins.soundEnable);
  }

  /** Nobody is offered it. */
  shakeUpdate(): void {
    this.gp_shake.node.parent!.active = false;
  }

  powerSaveUpdate(): void {
    const chosen = IDLE_TIMES.indexOf(SettingModule.Ins.powerSaveIdleTime);
    this.toggleContainer.getComponentsInChildren(Toggle).forEach((key, index) => (key.isChecked = index === chosen));
  }

  languageUpdate(): void {
    this.lb_curlan.string = languageName(SettingModule.Ins.language, SettingModule.Ins.languageVoice);
    const hasChoice = ZoneUtils.Ins.getSupportLanguageList().length > 1;
    this.btn_lan.node.active = hasChoice;
    this.lb_curlan.node.width = hasChoice ? 200 : 360;
    this.lb_curlan.node.x = hasChoice ? 14 : 84;
  }

  #read(type: NoticeContentType): void {
    UIMgr.Ins.open(NoticeBoardPanel, UILayerType.View, { type });
  }

  /** In test versions it is the way to the tools. */
  #privacyTapped(): void {
    if (['test', 'test2'].includes(AgentConfig.Ins.AGENT_CODE)) openView('GMButton', UILayerType.GM);
    else this.#read(NoticeContentType.PrivacyProto);
  }

  #switchAccount(): void {
    if (AgentConfig.Ins.useThirdSystem) return SDKMgr.Ins.sdk.switchAccount();
    CommonModule.Ins.showCommonTip({
      commonTips: i18n('切换账号会回到登录界面，要继续吗？'),
      clickCB: ({ type }) => void (type === TipsAnswer.Confirm && GameMgr.Ins.restart()),
    });
  }
}

/** Its children are ground, knob, "On" and "Off". */
function showSwitch({ children }: Node, isOn: boolean): void {
  const [, knob, on, off] = children as [Node, Node, Node, Node];
  const { source, x } = isOn ? KNOBS.on : KNOBS.off;
  knob.getComponent(GameSprite)!.source = source;
  knob.setPosition(x, -1);
  on.setPosition(-28.7, 2.28);
  off.setPosition(33.5, 1);
  Object.assign(on.getComponent(Label)!, isOn ? LIT : DIM);
  Object.assign(off.getComponent(Label)!, isOn ? DIM : LIT);
}
