import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { child } from '#client/extension/prefab/child';
import { bonusLines, cardButton, cardOf, shownRewards, useCard } from '#client/module/activity/cards/cardState';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CardCode } from '#client/rules/cards';

const FOLDER = 'activity/new_ui/92/auto/huodong';
const LOOKS: Readonly<Record<number, { name: string; kind: string }>> = {
  [Activity.WholeLifeCard]: { name: '尊享终生卡', kind: 'zsk' },
  [Activity.MonthCard]: { name: '尊享月卡', kind: 'yk' },
  [Activity.MonthCard1009]: { name: '尊享周卡', kind: 'zk' },
};

/** A card: who buys it gets a bird that lays every day. */
@RefClass
export class ActView92NewListComp extends ListItemRenderComponent<{ actCode: CardCode }> {
  @child(CommonButtonComponent) accessor get_btn!: CommonButtonComponent;

  bg_img(): ChildState {
    return { source: `${FOLDER}_img_di${this.#look.kind}` };
  }

  card_img(): ChildState {
    return { source: `${FOLDER}_icon_${this.#look.kind}` };
  }

  name_lb(): ChildState {
    return { string: i18n(this.#look.name) };
  }

  desc_01_gp(): ChildState {
    return { active: this.#lines[0] !== '' };
  }

  desc_01_lb(): ChildState {
    return { string: `· ${this.#lines[0]}` };
  }

  desc_02_gp(): ChildState {
    return { active: this.#lines[1] !== '' };
  }

  desc_02_lb(): ChildState {
    return { string: `· ${this.#lines[1]}` };
  }

  desc_03_lb(): ChildState {
    const isPermanent = this.data.actCode === Activity.WholeLifeCard;
    return { string: this.#lines.some(Boolean) ? i18n(isPermanent ? '激活享永久权益:' : '激活享权益:') : '' };
  }

  count_down_gp(): ChildState {
    return { active: (this.#card?.daysLeft ?? 0) > 0 };
  }

  count_down_lb(): ChildState {
    return { string: i18n`剩余${this.#card?.daysLeft ?? 0}天` };
  }

  /** What comes every day. */
  reward_list(): ChildState {
    return { dataProvider: GeneralConfig.convertRewardList(this.#rewards.daily) };
  }

  resource_bg(): ChildState {
    return { active: this.#card?.runs === false };
  }

  /** What comes at once. */
  resource_list(): ChildState {
    return { dataProvider: this.#rewards.atOnce };
  }

  red_point_img(): ChildState {
    return { active: false };
  }

  override onUpdateComponentDone(): void {
    Object.assign(this.get_btn, cardButton(this.data.actCode));
  }

  onGetBtnTap(): void {
    useCard(this.data.actCode);
  }

  get #look() {
    return LOOKS[this.data.actCode]!;
  }

  get #card() {
    return cardOf(this.data.actCode);
  }

  get #rewards() {
    return shownRewards(this.data.actCode);
  }

  get #lines(): string[] {
    return this.#card ? bonusLines(this.#card) : ['', ''];
  }
}
