/*
 * Presents the war's best player: figure, name, guild, strength and the number of opponents
 * beaten. All of it comes from the Mvp value handed to updateView, and a tap on the panel closes
 * it.
 */
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import type { Mvp } from '#client/module/guildWar/GuildWarModule';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** Who has thrown most others out of bed for his guild. */
@RefClass
export class GuildWarMvpView extends GuildBasePanel {
  override skinName = 'guild_war/prefabs/view/guild_war_mvp_view';
  @child(RoleSpine) accessor figure!: RoleSpine;
  @child(GameLabel) accessor name_lb!: GameLabel;
  @child(GameLabel) accessor guild_lb!: GameLabel;
  @child(GameLabel) accessor fightcap_lb!: GameLabel;
  @child(GameLabel) accessor beat_lb!: GameLabel;
  @child(Node) accessor gp_beaten!: Node;

  override addEvents(): void {
    // The tap sits on the root, so no separate close button is needed. While isSeen is false a tap
    // does nothing, which keeps an early touch from closing the panel.
    this.needs.add(onTap(this.root, () => void (this.isSeen && this.close())));
  }

  override updateView({ mvp: { baseInfo, beatNum }, guild }: Mvp): void {
    this.figure.source = SummonerUtils.getSummonerSkinPath(baseInfo.dermaCode);
    this.figure.play('cheer', true);
    this.name_lb.string = baseInfo.name;
    this.guild_lb.string = guild?.name ?? '';
    // With 0 beaten the whole group is hidden; the label is still filled below, which then has no
    // visible effect.
    this.gp_beaten.active = beatNum > 0;
    this.fightcap_lb.string = i18n`战力：${NumberFormatUtils.formatNumStyle1(baseInfo.fightCap)}`;
    this.beat_lb.string = i18n`把${beatNum}个对手打下了床`;
  }
}
