/*
 * Shows how far a player's score is from the entry mark of a ranking, and how far from the next
 * rival once he is past it. A single call of setData redraws the bar, the barrier's angle, the
 * figure and the labels from one standing; nothing is kept between calls.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import type { Rank_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

type Standing = { unit: string; score: number; least: number | undefined; descText: string; rank: number; ranks: readonly Rank_Ranking_S2C[] };

/** In degrees. */
const LIFTED = 58;

/** Whoever hasn't done enough yet waits before it; the bar fills, and goes up for him. Then it tells whom he passes next. */
@RefClass
export class SprintBarrier extends BaseComponent<Standing> {
  @child(Node) accessor gp_bar!: Node;
  @child(commonProgressBar) accessor bar!: commonProgressBar;
  @child(GameLabel) accessor _lb_desc!: GameLabel;
  @child(GameLabel) accessor lb_own!: GameLabel;
  @child(GameLabel) accessor lb_next!: GameLabel;
  @child(RoleSpine) accessor figure!: RoleSpine;

  override setData(data: Standing): void {
    super.setData(data);
    const { unit, score, least, descText, rank, ranks } = data;
    // Where nothing is asked the text stays.
    if (least !== undefined) this._lb_desc.string = i18n(descText).replace('%s', String(least));
    // Without a mark, or with a mark of 0, the maximum is 1 and not 0; a score of 7 then fills the
    // bar as 1 of 1.
    this.bar.maxValue = least || 1;
    this.bar.curValue = Math.min(score, least || 1);
    const isIn = score >= (least ?? 0);
    // A new standing may come within the half second of the last swing, and two tweens would pull
    // at the same angle.
    stopTweens(this.gp_bar);
    tween(this.gp_bar).to(0.5, { angle: isIn ? LIFTED : 0 }, easing.backOut).start();
    this.figure.source = SummonerUtils.getSummonerSkinPath();
    // Ranks count from 1 and the array from 0, so for rank 3 the rival is at index 1. Rank 1 asks
    // for index -1 and gets undefined.
    const rival = ranks[rank - 2];
    this.lb_own.string = rank ? i18n`第${rank}名 ${score}${unit}` : i18n`已有${score}${unit}`;
    // One point more than the gap is asked for, as a tie doesn't pass: 120 against 100 gives 21.
    this.lb_next.string = !isIn
      ? i18n`再来${least! - score}${unit}`
      : rival
      ? i18n`再来${rival.key - score + 1}${unit}超过${rival.playerBaseInfo!.name}`
      : i18n('你站得最高');
  }
}
