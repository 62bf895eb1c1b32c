import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { showFlag } from '#client/module/guild/views/GuildBase';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import { GuildWarProxy } from '#client/module/guildWar/GuildWarProxy';
import { GuildWarStatusMap2Color } from '#client/module/guildWar/GuildWarType';
import { DirtyRow } from '#client/module/guildWar/items/DirtyRow';
import { GuildWarFightDetailViewVo } from '#client/module/guildWar/views/GuildWarFightDetailView';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { GuildWarStatus_Guild_Enum as Status, type GuildInfo_Guild_S2C as GuildInfo } from '#client/proxy/proto/GuildProto';
import type { GuildWarMatchInfo_GuildWar_S2C as GuildWarMatchInfo, GuildWarMatchSide_GuildWar_S2C as MatchSide } from '#client/proxy/proto/GuildWarProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { stopTweens, tween } from '#engine/tween';

export type GuildWarFightInfoItemVo = { info: GuildWarMatchInfo; round: number };

const MARKS = 'guild_war/new_ui/ui_atlas/gjls_img_';
const LINE = 'guild_war/new_ui/line/';
const NOTHING = { avatar: '', icon: '' };
/** Degrees. */
const BLOW = 5;
const [GREY, ORANGE] = ['#CBCBCB', '#FF9F51'];
const BUSY: Partial<Record<Status, [text: string, color: Status]>> = {
  [Status.Adjust]: ['布阵中', Status.Adjust],
  [Status.LockTeam]: ['锁阵中', Status.Adjust],
  [Status.Battle]: ['战斗中', Status.Battle],
};

/** Two guilds of a round, and what has become of their evening. */
@RefClass
export class GuildWarFightInfoItem extends DirtyRow<GuildWarFightInfoItemVo> {
  static readonly RouteNum = 3;
  /** Which pillowcases hang on its line. */
  pillows = 'match';
  @child(GameSprite) accessor result_icon_l!: GameSprite;
  @child(GameSprite) accessor result_icon_r!: GameSprite;
  @child(GameSprite) accessor avatar_bg_l!: GameSprite;
  @child(GameSprite) accessor avatar_l!: GameSprite;
  @child(GameSprite) accessor avatar_bg_r!: GameSprite;
  @child(GameSprite) accessor avatar_r!: GameSprite;
  @child(GameLabel) accessor status_lb!: GameLabel;
  @child(GameLabel) accessor score_lb!: GameLabel;
  @child(GameLabel) accessor detail_lb!: GameLabel;
  @child(GameLabel) accessor guild_name_lb_l!: GameLabel;
  @child(GameLabel) accessor server_lb_l!: GameLabel;
  @child(GameLabel) accessor guild_name_lb_r!: GameLabel;
  @child(GameLabel) accessor server_lb_r!: GameLabel;
  @child(GameLabel) accessor add_score_lb_l!: GameLabel;
  @child(GameLabel) accessor add_score_lb_r!: GameLabel;
  /** Where two fight: their pillows meet. */
  @child(Node) accessor vs_img!: Node;
  @child(Node) accessor img_busy!: Node;
  @child(Node) accessor img_score!: Node;
  @child(Node) accessor img_detail!: Node;
  @child(Node) accessor case_l!: Node;
  @child(Node) accessor case_r!: Node;
  @child(GameSprite) accessor img_case_l!: GameSprite;
  @child(GameSprite) accessor img_case_r!: GameSprite;
  @child(Node) accessor wenhao_img!: Node;
  @child(CommonButtonComponent) accessor mvp_btn_l!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor mvp_btn_r!: CommonButtonComponent;
  _leftGuildInfo: GuildInfo | null = null;
  _rightGuildInfo: GuildInfo | null = null;
  readonly #war = GuildWarModule.Ins;

  protected override onLoad(): void {
    onTap(this.detail_lb.node, () => this.#openDetail());
    this.mvp_btn_l.onTap(() => this.#lookMvp(this._data.info.left, this._leftGuildInfo));
    this.mvp_btn_r.onTap(() => this.#lookMvp(this._data.info.right, this._rightGuildInfo));
  }

  protected override redraw({ info, round }: GuildWarFightInfoItemVo): void {
    const { left, right, result } = info;
    this._leftGuildInfo = this.#war.getGuildInfo(left.guildId);
    this._rightGuildInfo = right ? this.#war.getGuildInfo(right.guildId) : null;
    this.#showGuilds(this._leftGuildInfo, this._rightGuildInfo);
    this.result_icon_l.source = MARKS + (result === Result.EBattleResultWin || result === Result.EBattleResultDraw ? 'win' : 'lose');
    this.result_icon_r.source = MARKS + (result === Result.EBattleResultWin ? 'lose' : 'win');
    this.score_lb.string = `${left.score || 0} : ${right?.score || 0}`;
    for (const node of [this.detail_lb.node, this.score_lb.node]) node.active = false;
    const pillow = (which: 'l' | 'r' | 'beaten'): string => `${LINE}${this.pillows}_${which}`;
    this.img_case_l.source = pillow('l');
    this.img_case_r.source = pillow(right ? 'r' : 'beaten');
    this.add_score_lb_l.string = this.add_score_lb_r.string = '';
    this.result_icon_l.node.opacity = this.result_icon_r.node.opacity = 0;
    this.status_lb.fontSize = 36;
    this.status_lb.node.y = -47;
    this.#showState(round, left, right);
    const isOver = this.score_lb.node.active;
    this.img_score.active = this.img_detail.active = isOver;
    this.img_busy.active = !isOver && this.status_lb.string !== '';
    if (isOver && result === Result.EBattleResultWin) this.img_case_r.source = pillow('beaten');
    if (isOver && result === Result.EBattleResultLose) this.img_case_l.source = pillow('beaten');
    this.#swing(!isOver && this.#war.getCurPhaseInfo().status === Status.Battle && right !== undefined);
    for (const label of [this.add_score_lb_l, this.add_score_lb_r]) label.color = label.string === i18n`(+${0}分)` ? GREY : ORANGE;
  }

  #showGuilds(left: GuildInfo | null, right: GuildInfo | null): void {
    const power = (guild: GuildInfo): string => i18n`战力：${NumberFormatUtils.formatNumStyle1(guild.fightCap)}`;
    showFlag(this.avatar_l, this.avatar_bg_l, left ?? NOTHING);
    showFlag(this.avatar_r, this.avatar_bg_r, right ?? NOTHING);
    this.guild_name_lb_l.string = left?.name ?? '';
    this.server_lb_l.string = left ? power(left) : '';
    this.guild_name_lb_r.string = right?.name ?? i18n('空');
    this.server_lb_r.string = right ? power(right) : '';
    this.wenhao_img.opacity = right ? 0 : 255;
    this.avatar_bg_r.node.opacity = right ? 255 : 0;
  }

  #showState(round: number, left: MatchSide, right: MatchSide | undefined): void {
    const { status } = this.#war.getCurPhaseInfo();
    const isCurrent = round === this.#war.curRoundPhaseTiemInfo.roundNum;
    const isSettled = !isCurrent || status >= Status.Account;
    this.result_icon_l.node.opacity = this.result_icon_r.node.opacity = isSettled ? 255 : 0;
    const showsMvp = isSettled && this.#war.isOwnGuild(this._leftGuildInfo);
    this.mvp_btn_l.node.active = showsMvp && left.mvp !== undefined;
    this.mvp_btn_r.node.active = showsMvp && right?.mvp !== undefined;
    const busy = isCurrent ? BUSY[status] : undefined;
    if (isCurrent && status === Status.GuildMatch) return void (this.status_lb.string = '');
    if (busy) {
      this.status_lb.string = i18n(busy[0]);
      this.status_lb.color = GuildWarStatusMap2Color[busy[1]]!;
      return;
    }
    this.add_score_lb_l.string = i18n`(+${left.wScore || 0}分)`;
    this.add_score_lb_r.string = i18n`(+${right?.wScore || 0}分)`;
    this.status_lb.fontSize = 26;
    this.status_lb.node.y = -101;
    this.status_lb.color = GuildWarStatusMap2Color[Status.Account]!;
    this.status_lb.string = i18n('已结束');
    this.detail_lb.node.active = this.score_lb.node.active = true;
  }

  /** While they fight, the pillows swing at each other. */
  #swing(isFighting: boolean): void {
    this.vs_img.active = isFighting;
    [this.case_l, this.case_r].forEach((pillow, side) => {
      stopTweens(pillow);
      pillow.angle = 0;
      if (!isFighting) return;
      const blow = side ? -BLOW : BLOW;
      tween(pillow).to(0.3, { angle: -blow / 2 }, easing.sineInOut).to(0.16, { angle: blow }, easing.quadIn).to(0.5, { angle: 0 }, easing.sineInOut).delay(0.5)
        .repeat(Infinity).start();
    });
  }

  #lookMvp(side: MatchSide | undefined, guild: GuildInfo | null): void {
    if (side?.mvp) this.#war.dispatchEvent(Event.LookMvpBtn, { mvp: side.mvp, guild });
  }

  #openDetail(): void {
    const { info: { left, right }, round } = this._data;
    GuildWarProxy.Ins.GetFightDetailRequest({ round, guildId: left.guildId }, [
      ({ records }: { records: GuildWarFightDetailViewVo['records'] }) =>
        openView('GuildWarFightDetailView', UILayerType.View,
          Object.assign(new GuildWarFightDetailViewVo(), { records, leftGuildId: left.guildId, rightGuildId: right?.guildId ?? 0, round })),
    ]);
  }
}
