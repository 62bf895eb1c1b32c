import { AgentMgr } from '#client/core/agent/AgentMgr';
import { PlayerModuleEventType as Event } from '#client/core/constant/moduleEvents';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { findClass, named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import type { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { PLAYER_INFO_BUTTONS } from '#client/module/player/playerInfoButtons';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { PlayerCard } from '#client/module/player/views/PlayerCard';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { MasterInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { onTap } from '#engine/tap';

/** The player's own card, and the way to all that he can set. */
@RefClass
export class PlayerInfoPanel extends PlayerCard {
  override skinName = 'player/prefabs/view/playerInfoPanel';

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.btn_conquer, () => openView('FriendPetRebalPanel'));
    const heads = this.ResBase.getNode('btn_changeAvatar');
    redPoint(needs, NoticeType.PLAYER_AVATAR, heads, { x: 24, y: 24 });
    needs.add(onTap(this.formation.node, () => this.#arrangeTeam()));
    needs.listen(HeroModule.Ins, EHeroEventType.OnFormationHeroInfoUpdate, this.updateView);
    needs.listen(PlayerModule.Ins, Event.PlayerInfoUpdate, this.updateView);
    needs.listen(PlayerModule.Ins, Event.BindPhoneQualificationUpdate, this.updateView);
    needs.listen(PlayerModule.Ins, Event.onGetPublicPlayerMasterInfoR,
      (_type: Event, [master]: MasterInfo_PlayerInfo_S2C[]) => void (master!.playerId === this.playerId && this.updateMaster(master!)));
    for (const [name, { view, tap }] of Object.entries(PLAYER_INFO_BUTTONS)) {
      const open = (): void => (view ? JumpMgr.Ins.jumpTo(findClass<BaseView>(view)!) : tap?.());
      needs.tap(this.ResBase.getComponent(name, GameButton), open);
    }
  }

  override initRunData(): void {
    this.playerId = PlayerModule.Ins.playerInfo?.playerId ?? 0;
    this.updateMaster({ identity: 0 });
    PlayerInfoProxy.Ins.GetPublicPlayerMasterRequest({ playerId: this.playerId });
  }

  override updateView(): void {
    const { playerInfo } = PlayerModule.Ins;
    if (!playerInfo) return;
    this.showPerson(playerInfo, {
      guildName: named('GuildModule')?.playerGuildDetail?.guild.name ?? '',
      section: named('HangUpModule')?.challengeInfo?.sectionId ?? 1,
      server: AgentMgr.Ins.serverName,
      heroes: HeroModule.Ins.heroList,
    });
    for (const [name, { view, isShown }] of Object.entries(PLAYER_INFO_BUTTONS)) {
      this.ResBase.getNode(name).active = (!view || findClass(view) !== null) && (isShown?.() ?? true);
    }
  }

  #arrangeTeam(): void {
    if (UnlockMgr.Ins.checkPass(Module.BattleFormation, true).allow) JumpMgr.Ins.jumpTo(Module.BattleFormation);
  }
}
