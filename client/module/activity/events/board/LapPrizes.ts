/*
 * Works out from the config and the player's data which lap prize to show and draws it with its
 * progress. `show` also keeps the result in `next`, from which the view decides whether a tap
 * claims or previews, so it has to run after each change of the data.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { BTN_COLOR } from '#client/core/constant/screen';
import type { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import type { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { BaseItem } from '#client/pieces/item/BaseItem';
import type { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import type { BoardConfig, BoardData } from '#client/rules/events/board';
import type { Node } from '#engine/Node';

interface Parts {
  readonly round_pro_bar: commonProgressBar;
  readonly cur_round_lb: GameLabel;
  readonly pro_lb: GameLabel;
  readonly reward_item: BaseItem;
  readonly reward_desc_lb: GameLabel;
  readonly get_reward_btn: CommonButtonComponent;
  readonly reward_dot: Node;
  readonly getImg: Node;
}

/** What the laps pay, one prize after the other. */
export class LapPrizes {
  #next: { lap: number; isDue: boolean; rewards: RewardTriple[] } | null = null;

  constructor(private readonly parts: Parts) {}

  /** The lap whose prize waits, or comes next; null when all are taken. */
  get next() {
    return this.#next;
  }

  show({ laps: prizes }: BoardConfig, { laps, taken }: BoardData): void {
    const { parts } = this;
    // The first untaken prize in config order. With prizes at 5 and 10, 5 taken and 7 laps done,
    // it is 10: the bar shows 7/10 and nothing is due.
    const next = prizes.find(([lap]) => !taken.includes(lap));
    // When all are taken, the last prize stays on show as received. The config must therefore hold
    // at least one.
    const [goal, rewards] = next ?? prizes.at(-1)!;
    this.#next = next ? { lap: goal, isDue: laps >= goal, rewards } : null;
    const isDue = this.#next?.isDue === true;
    // Counts the lap now being walked, so 0 finished laps read as the first.
    parts.cur_round_lb.string = i18n`第${laps + 1}圈`;
    parts.reward_desc_lb.string = i18n`走满${goal}圈`;
    // Laps beyond the goal are cut off, so the text and the bar stop at full.
    parts.pro_lb.string = `${Math.min(laps, goal)}/${goal}`;
    parts.round_pro_bar.init(Math.min(laps, goal), goal);
    const [[type, code, num] = [0, 0, 0]] = rewards;
    parts.reward_item.data = { type, code, num };
    parts.getImg.active = !next;
    parts.get_reward_btn.node.active = Boolean(next);
    parts.get_reward_btn.color = isDue ? BTN_COLOR.GREEN : BTN_COLOR.GRAY;
    parts.reward_dot.active = isDue;
  }
}
