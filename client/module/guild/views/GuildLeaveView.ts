import { ConstLO } from '#client/config/ConstLO';
import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { EGuildOperationType_Guild_Enum as Operation, GuildOperation_Guild_C2S } from '#client/proxy/proto/GuildProto';
import { isPresident } from '#client/rules/guild';

/** Says what leaving means before anybody leaves. */
@RefClass
export class GuildLeaveView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildLeaveView';
  @child(GameLabel) accessor lb_tip!: GameLabel;
  @child(GameButton) accessor btn_confirm!: GameButton;
  @child(GameButton) accessor btn_cancel!: GameButton;

  override addEvents(): void {
    this.needs.tap(this.btn_cancel, this.close);
    this.needs.listen(this.guild, Event.GetPlayerGuildRResponse, this.updateView);
    this.needs.tap(this.btn_confirm, () => {
      const request = new GuildOperation_Guild_C2S({ id: 0, operationType: Operation.Quit });
      GuildProxy.Ins.GuildOperationRequest(request, [request]);
    });
  }

  override updateView(): void {
    const leads = isPresident(this.guild.playerGuild.position);
    const isAlone = this.guild.playerGuildDetail?.guild.num === 1;
    const pause = TimerManager.Ins.getFormatBySecond2(ConstLO.number('QuitGuildTimeLimit'));
    this.btn_confirm.node.active = !leads || isAlone;
    this.lb_tip.string = leads && !isAlone
      ? i18n('你是盟主，大家都看着你呢。先把位置转让给别人，才能离开。')
      : i18n`${isAlone ? i18n('最后一个人走了，联盟就解散了。') : ''}离开后，训练中心学到的技能会睡着，直到你再次加入联盟；${pause}内无法加入其他联盟。`;
  }
}
