import { GameMgr } from '#client/core/manager/GameMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { DateUtils } from '#client/extension/utils/DateUtils';
import { recallBattle } from '#client/module/battle/pastBattles';
import { GuildWarModule, type Duel } from '#client/module/guildWar/GuildWarModule';
import { DirtyRow } from '#client/module/guildWar/items/DirtyRow';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EBattleResult_Battle_Enum as Result, EBattleType_Battle_Enum as BattleType } from '#client/proxy/proto/BattleProto';
import type { BaseInfo_GameDef_S2C as BaseInfo } from '#client/proxy/proto/GameDefProto';
import { turned } from '#client/rules/guildWar';

export type GuildWarFightDetailInfoItemVo = { info: Duel; challengerBaseInfo: BaseInfo | null; beChallengerBaseInfo: BaseInfo | null };

const MARKS = 'guild_war/new_ui/ui_atlas/gjls_img_';
const LINE = 'guild_war/new_ui/line';

/** A duel: both fighters, what it has left of them, and the way to see it again. */
@RefClass
export class GuildWarFightDetailInfoItem extends DirtyRow<GuildWarFightDetailInfoItemVo> {
  @child(GameLabel) accessor date_lb!: GameLabel;
  @child(CommonButtonComponent) accessor detail_Btn!: CommonButtonComponent;
  @child(PlayerHeadDataComponent, 'playerHead_l_node') accessor playerHeadL!: PlayerHeadDataComponent;
  @child(PlayerHeadDataComponent, 'playerHead_r_node') accessor playerHeadR!: PlayerHeadDataComponent;
  @child(GameSprite) accessor res_icon_l!: GameSprite;
  @child(GameSprite) accessor res_icon_r!: GameSprite;
  @child(GameLabel) accessor name_lb_l!: GameLabel;
  @child(GameLabel) accessor name_lb_r!: GameLabel;
  @child(GameLabel) accessor server_lb_l!: GameLabel;
  @child(GameLabel) accessor server_lb_r!: GameLabel;
  @child(GameLabel) accessor fightcap_lb_l!: GameLabel;
  @child(GameLabel) accessor fightcap_lb_r!: GameLabel;
  @child(GameSprite) accessor img_case_l!: GameSprite;
  @child(GameSprite) accessor img_case_r!: GameSprite;
  @child(GameSprite) accessor img_ribbon!: GameSprite;
  @child(commonProgressBar) accessor progressBar_l!: commonProgressBar;
  @child(commonProgressBar) accessor progressBar_r!: commonProgressBar;

  protected override onLoad(): void {
    this.detail_Btn.onTap(() => recallBattle(this._data.info.uuid, BattleType.EBattleTypeBattleBack));
  }

  protected override redraw({ info, challengerBaseInfo, beChallengerBaseInfo }: GuildWarFightDetailInfoItemVo): void {
    const war = GuildWarModule.Ins;
    const isTurned = !war.isOwnFighter(info.challenger) && war.isOwnFighter(info.beChallenger);
    const [left, right] = isTurned ? [beChallengerBaseInfo, challengerBaseInfo] : [challengerBaseInfo, beChallengerBaseInfo];
    const powers = [info.challengerPower || 0, info.beChallengerPower || 0];
    if (isTurned) powers.reverse();
    this.#show(left, this.playerHeadL, this.name_lb_l, this.server_lb_l, this.fightcap_lb_l);
    this.#show(right, this.playerHeadR, this.name_lb_r, this.server_lb_r, this.fightcap_lb_r);
    const result = isTurned ? turned(info.result) : info.result;
    const isDecided = result === Result.EBattleResultWin || result === Result.EBattleResultLose;
    const [stands, beaten] = result === Result.EBattleResultWin ? ['l', 'r'] : ['r', 'l'];
    for (const [side, mark, pillow] of [['l', this.res_icon_l, this.img_case_l], ['r', this.res_icon_r, this.img_case_r]] as const) {
      mark.source = MARKS + (!isDecided ? 'draw' : side === stands ? 'win' : 'lose');
      pillow.source = `${LINE}/duel_${isDecided && side === beaten ? 'beaten' : side}`;
    }
    this.img_ribbon.source = `${LINE}/ribbon_${isDecided ? stands : 'even'}`;
    [this.progressBar_l, this.progressBar_r].forEach((bar, side) => {
      bar.node.parent!.active = Boolean(info.challengerCostPower);
      bar.init(powers[side]!, 100);
    });
    this.date_lb.string = DateUtils.formatTime(GameMgr.Ins.changeLocalTime(info.battleDt) * 1000, i18n('yyyy-MM-dd  hh:mm:ss'));
  }

  #show(player: BaseInfo | null, head: PlayerHeadDataComponent, name: GameLabel, server: GameLabel, power: GameLabel): void {
    if (player) head.data = { baseInfo: player };
    name.string = player?.name ?? '';
    server.string = player ? i18n`【${player.serverId}服】` : '';
    power.string = player ? i18n`战力：${NumberFormatUtils.formatNumStyle1(player.fightCap)}` : '';
  }
}
