/*
 * Turns one `PackDay` into what its row shows. A day is still closed, due or taken, and
 * background, title, glitter and button follow from that. A tap on the button goes to `take`,
 * which the panel supplied with the record.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';

export type PackDay = { day: number; rewards: RewardTriple[]; isReceive: boolean; isCanReceive: boolean; take: () => void };

const TITLES = ['第一天领取', '第二天领取', '第三天领取'];
const EFFECT = 'resources/spine/new_ui/ui_mrrw/ui_mrrw';

/** A day of the pack. */
@RefClass
export class ActView345Comp extends ListItemRenderComponent<PackDay> {
  item_bg(): ChildState {
    return { source: `activity/new_ui/345/auto/sc_img_ditiao${this.#isDue ? 2 : 1}.png` };
  }

  item_title(): ChildState {
    const { day, isReceive } = this.data;
    // Taken is asked first, then due; what is left is a day still closed. The check on `day` keeps
    // 0 from reading `TITLES[-1]`.
    return { string: day ? i18n(TITLES[day - 1]!) : '', color: isReceive ? '#D0BDEE' : this.#isDue ? '#FFFFFF' : '#FFD570' };
  }

  reward_list(): ChildState {
    // A blank path makes the reward item switch its glitter off.
    const effect = this.#isDue ? EFFECT : '';
    return { dataProvider: GeneralConfig.convertRewardList(this.data.rewards).map((vo) => ({ vo, effect, setGrey: this.data.isReceive })) };
  }

  item_receive(): ChildState {
    return { active: this.data.isReceive };
  }

  btn_get(): ChildState {
    return { active: this.#isDue };
  }

  onBtnGetTap(): void {
    this.data.take();
  }

  get #isDue(): boolean {
    return this.data.isCanReceive && !this.data.isReceive;
  }
}
