import { AgentMgr } from '#client/core/agent/AgentMgr';
import { guildModule, hangUpModule } from '#client/core/byName';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { i18n } from '#client/core/i18n/i18n';
import { findClass, RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameLabel } from '#client/extension/components/GameLabel';
import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { BaseView } from '#client/extension/ui/BaseView';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerHeadDataComponent } from '#client/module/player/PlayerHeadDataComponent';
import { PLAYER_INFO_BUTTONS } from '#client/module/player/playerInfoButtons';
import { PlayerModule } from '#client/module/player/PlayerModule';

/** The player's own card, and the way to all that he can set. */
@RefClass
export class PlayerInfoPanel extends BasePanel {
  override skinName = 'player/prefabs/view/playerInfoPanel';
  @child(PlayerHeadDataComponent) accessor playerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_fightCap!: GameLabel;
  @child(GameLabel) accessor lb_guildName!: GameLabel;
  @child(GameLabel) accessor lb_riskPass!: GameLabel;
  @child(GameLabel) accessor lb_id!: GameLabel;
  @child(GameLabel) accessor lb_server!: GameLabel;
  @child(GameButton) accessor btn_close!: GameButton;

  override addEvents(): void {
    this.needs.tap(this.btn_close, this.close);
    const heads = this.ResBase.getNode('btn_changeAvatar');
    NoticeMgr.Ins.addNoticeListener(NoticeType.PLAYER_AVATAR, heads, { x: 24, y: 24 });
    this.needs.add(() => NoticeMgr.Ins.removeNoticeListener(NoticeType.PLAYER_AVATAR, heads));
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.PlayerInfoUpdate, this.updateView);
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.BindPhoneQualificationUpdate, this.updateView);
    for (const [name, { view, tap }] of Object.entries(PLAYER_INFO_BUTTONS)) {
      const open = (): void => (view ? JumpMgr.Ins.jumpTo(findClass<BaseView>(view)!) : tap?.());
      this.needs.tap(this.ResBase.getComponent(name, GameButton), open);
    }
  }

  override updateView(): void {
    const { playerInfo } = PlayerModule.Ins;
    if (!playerInfo) return;
    this.playerHead.data = { baseInfo: playerInfo };
    this.lb_name.string = playerInfo.name;
    this.lb_fightCap.string = NumberFormatUtils.formatNumStyle1(playerInfo.fightCap);
    this.lb_guildName.string = guildModule()?.playerGuildDetail?.guild.name ?? i18n('未加入联盟');
    this.lb_riskPass.string = i18n`${hangUpModule()?.challengeInfo?.sectionId ?? 1}关`;
    this.lb_id.string = String(playerInfo.playerId);
    this.lb_server.string = AgentMgr.Ins.serverName;
    for (const [name, { view, isShown }] of Object.entries(PLAYER_INFO_BUTTONS)) {
      this.ResBase.getNode(name).active = (!view || findClass(view) !== null) && (isShown?.() ?? true);
    }
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { PlayerInfoPanel: PlayerInfoPanel } }
