/*
 * Shows the result of a game. `updateView` sets the texts, the rewards and the button at once,
 * then starts two animations that run independently of each other: the score counting up and the
 * stars lighting. Their tweens are kept in two lists, so that `removeEvents` can stop those still
 * running.
 */
import type { Entity } from '#client/config/RewardList';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { shareRoom } from '#client/module/activity/hub/shareRoom';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

export interface GameEnd {
  /** As the host has booked it. */
  score: number;
  best: number;
  /** 0 to 3. */
  stars: number;
  rewards: readonly Entity[];
  /** How often he may play today. */
  left: string;
  /**
   * With null the button for another run is hidden.
   */
  again: (() => void) | null;
}

/**
 * All three in seconds. The stars start at 0.35, 0.63 and 0.91, so they light up while the score
 * is still counting or just after.
 */
const COUNTING = 0.9;
const FIRST_STAR = 0.35;
const NEXT_STAR = 0.28;

/** How a run was: the score runs up, the stars light up one by one, and what it has brought lies below. */
@RefClass
export class ActView337EndView extends BasePanel {
  override skinName = 'activity/prefabs/views/chess/ActView337EndView';
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  override isClickMaskerToClose = false;
  @child(GameLabel) accessor lb_score!: GameLabel;
  @child(GameLabel) accessor lb_best!: GameLabel;
  @child(Node) accessor gp_stars!: Node;
  @child(Node) accessor gp_rewards!: Node;
  @child(ListView) accessor list_rewards!: ListView<Entity>;
  @child(GameButton) accessor btn_again!: GameButton;
  @child(GameLabel) accessor lb_left!: GameLabel;
  twList = new List<Tween<Node>>();
  _lb_unit = '分';
  _starTween = new List<Tween<Node>>();

  override updateView({ score, best, stars, rewards, left, again }: GameEnd): void {
    // Closes first, so that the new run doesn't begin under this panel.
    this.needs.tap(this.btn_again, () => {
      this.close();
      again?.();
    });
    // This expects `best` to include the run just played: a score of 120 with a best of 120 is
    // shown as a record, also when it only ties an older one. A score of 0 is never a record.
    this.lb_best.string = score === best && score > 0 ? i18n('新纪录！') : i18n`最高${best}分`;
    this.gp_rewards.active = rewards.length > 0;
    this.list_rewards.dataProvider = rewards;
    shareRoom(this.list_rewards);
    this.btn_again.node.active = again !== null;
    this.lb_left.string = left;
    this.#count(score);
    this.#light(stars);
  }

  override removeEvents(): void {
    for (const running of [...this.twList, ...this._starTween]) running.stop();
    this.twList.clear();
    this._starTween.clear();
  }

  #count(score: number): void {
    const write = (value: number): void => void (this.lb_score.string = `${value}${i18n(this._lb_unit)}`);
    write(0);
    // `part` is the eased share of the way. With a score of 200 a part of 0.5 writes 100, and
    // rounding keeps fractions out of the label.
    this.twList.add(tween(this.lb_score.node).drive(COUNTING, (part) => write(Math.round(score * part)), easing.cubicOut).start());
  }

  /** Each lands with a note, higher than the last one. */
  #light(stars: number): void {
    this.gp_stars.children.forEach((star, place) => {
      const lit = star.getChildByName('lit')!;
      // Put out for each star, also those that will light up, so that none shows before its turn.
      lit.active = false;
      if (place >= stars) return;
      const land = (): void => AudioMgr.Ins.playSound([AudioConfig.UI_SelectBox1, AudioConfig.UI_SelectBox3, AudioConfig.UI_SelectBox5][place]!);
      // The star turns visible only after its delay, large and transparent, then shrinks to its
      // size in 0.16 seconds. The sound comes after that step, when it has landed.
      this._starTween.add(tween(lit)
        .delay(FIRST_STAR + place * NEXT_STAR)
        .call(() => Object.assign(lit, { active: true, scale: 2.2, opacity: 0 }))
        .to(0.16, { scale: 1, opacity: 255 }, easing.quadIn)
        .call(land)
        .start());
    });
    // This plays at 0.35 + 3 * 0.28 = 1.19 seconds, shortly after the third star has landed at
    // 0.91 + 0.16 = 1.07.
    if (stars === 3) this.needs.later(FIRST_STAR + 3 * NEXT_STAR, () => AudioMgr.Ins.playSound(AudioConfig.UI_Leve_Up));
  }
}
