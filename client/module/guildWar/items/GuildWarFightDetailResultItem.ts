import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { showFlag } from '#client/module/guild/views/GuildBase';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import { DirtyRow } from '#client/module/guildWar/items/DirtyRow';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import type { GuildWarRouteBattleRecord_GuildWar_S2C as GuildWarRouteBattleRecord } from '#client/proxy/proto/GuildWarProto';
import { Node } from '#engine/Node';

/** `isOver`: the last duel of the route has been seen. */
export type GuildWarFightDetailResultItemVo = { recordInfo: GuildWarRouteBattleRecord | undefined; leftGuildId: number; rightGuildId: number; isOver: boolean };

const MARKS = 'guild_war/new_ui/ui_atlas/gjls_img_';
const NOTHING = { avatar: '', icon: '' };

/** What a route has come to between the two guilds. */
@RefClass
export class GuildWarFightDetailResultItem extends DirtyRow<GuildWarFightDetailResultItemVo> {
  @child(GameSprite) accessor avatar_bg_l!: GameSprite;
  @child(GameSprite) accessor avatar_l!: GameSprite;
  @child(GameSprite) accessor avatar_bg_r!: GameSprite;
  @child(GameSprite) accessor avatar_r!: GameSprite;
  @child(Node) accessor wenhao_img!: Node;
  @child(GameLabel) accessor guild_name_l!: GameLabel;
  @child(GameLabel) accessor guild_name_r!: GameLabel;
  @child(GameLabel) accessor result_lb!: GameLabel;
  @child(GameRichText) accessor result_desc_lb!: GameRichText;
  @child(GameSprite) accessor res_icon_l!: GameSprite;
  @child(GameSprite) accessor res_icon_r!: GameSprite;

  protected override redraw({ recordInfo, leftGuildId, rightGuildId, isOver }: GuildWarFightDetailResultItemVo): void {
    const [left, right] = [leftGuildId, rightGuildId].map((id) => GuildWarModule.Ins.getGuildInfo(id));
    showFlag(this.avatar_l, this.avatar_bg_l, left ?? NOTHING);
    showFlag(this.avatar_r, this.avatar_bg_r, right ?? NOTHING);
    this.guild_name_l.string = left?.name ?? '';
    this.guild_name_r.string = right?.name ?? i18n('轮空');
    this.wenhao_img.active = !right;
    const result = isOver ? recordInfo?.result : undefined;
    const won = [result === Result.EBattleResultWin, result === Result.EBattleResultLose];
    [this.res_icon_l, this.res_icon_r].forEach((icon, side) => {
      icon.source = result === undefined ? '' : MARKS + (won[side] ? 'win' : won[1 - side] ? 'lose' : 'draw');
    });
    const winner = won[0] ? left : won[1] ? right : null;
    this.result_lb.string = i18n(result === undefined ? '还没分出胜负' : winner ? '突破！' : '平手');
    this.result_desc_lb.string = winner ? i18n`<color=#FFB9A6>${winner.name}</color>拿下了这一路` : '';
  }
}
