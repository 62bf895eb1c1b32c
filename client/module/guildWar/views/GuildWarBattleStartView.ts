import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { GuildBaseView } from '#client/module/guild/views/GuildBase';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import { GuildWarStartViewShowTime } from '#client/module/guildWar/GuildWarType';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** The banner with which a battle begins; it goes by itself. */
@RefClass
export class GuildWarBattleStartView extends GuildBaseView {
  override skinName = 'guild_war/prefabs/view/guild_war_battle_start_view';
  override isOpaque = false;
  override isPlayDefaultCloseSound = false;
  @child(GameLabel) accessor round_lb!: GameLabel;
  @child(Node) accessor root_node!: Node;
  @child(GameSpine) accessor eff_node_01!: GameSpine;

  override updateView(): void {
    const { roundNum } = GuildWarModule.Ins.curRoundPhaseTiemInfo;
    this.round_lb.string = i18n`第${roundNum}轮`;
    this.root_node.scale = 0.2;
    tween(this.root_node).to(0.5, { scale: 1 }, easing.backInOut).start();
    this.eff_node_01.playThen('ui_gjls', () => this.eff_node_01.play('ui_gjls+xh', true, true));
    this.needs.later(GuildWarStartViewShowTime, () => this.eff_node_01.playThen('ui_gjls+xh+xs', () => this.close(true)));
  }

  override onClose(): void {
    stopTweens(this.root_node);
    this.eff_node_01.setCompleteListener(null);
  }
}
