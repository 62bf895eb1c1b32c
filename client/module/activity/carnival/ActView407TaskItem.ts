/*
 * Draws one row of the carnival list, which is either a task or a gift, and handles the button of
 * each. Row data carries only config; progress and purchases come from carnivalData through the
 * private getters, which look them up again on each access. The small methods return display
 * states, and onUpdateComponentDone then sets up the two buttons. The tap handlers repeat the same
 * case distinctions as the buttons and end in a message, a jump, a purchase or a request to the
 * server.
 */
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { buyGift, priceOf } from '#client/module/activity/base/buyGift';
import { carnivalData } from '#client/module/activity/carnival/carnivalState';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { CarnivalClaim, type CarnivalGift, type CarnivalTask } from '#client/rules/carnival';

export enum ActView407TaskItemType {
  Task,
  Gift,
}
/**
 * The info that matches the type must be present; ActView407 fills just that one and leaves the
 * other undefined.
 */
export type CarnivalRow = { actCode: number; type: ActView407TaskItemType; taskInfo?: CarnivalTask; giftInfo?: CarnivalGift };

const [OPEN, DONE] = ['#FFE466', '#39E3DD'];

/** A task of the carnival, or a gift. */
@RefClass
export class ActView407TaskItem extends ListItemRenderComponent<CarnivalRow> {
  @child(CommonButtonComponent) accessor taskOperateBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor buyBtn!: CommonButtonComponent;

  taskGp(): ChildState {
    return { active: this.data.type === ActView407TaskItemType.Task };
  }
  giftGp(): ChildState {
    return { active: this.data.type === ActView407TaskItemType.Gift };
  }

  taskBg(): ChildState {
    return { source: `activity/new_ui/407/auto/renwu_img_list${this.#state?.isDue ? 2 : 1}` };
  }

  taskScoreTxt(): ChildState {
    return { string: String(this.data.taskInfo?.score ?? 0) };
  }
  taskTitleTxt(): ChildState {
    return { string: i18n(this.data.taskInfo?.desc ?? '') };
  }

  /**
   * The count isn't capped at the target, so a task may read 7/5 until it is claimed, when the
   * text disappears.
   */
  taskProgressTxt(): ChildState {
    const { key = 0, target = 0, isClaimed } = this.#state ?? {};
    return { string: `${key}/${target}`, active: !isClaimed };
  }

  taskReceiveImg(): ChildState {
    return { active: this.#state?.isClaimed === true };
  }
  taskRewardList(): ChildState {
    return { dataProvider: GeneralConfig.convertRewardList(this.data.taskInfo?.rewards ?? []) };
  }

  giftBg(): ChildState {
    return { source: `activity/new_ui/entrance/lhhd_img_hdlb${this.#isSoldOut ? 2 : 1}` };
  }
  giftTitleTxt(): ChildState {
    return { string: i18n(this.data.giftInfo?.name ?? '') };
  }

  /**
   * Shows purchases against the limit, as in 1/2, and changes colour once they are equal or
   * beyond.
   */
  buyLimitTxt(): ChildState {
    return { string: i18n`限购：${this.#bought}/${this.data.giftInfo?.limit ?? 0}`, color: this.#isSoldOut ? DONE : OPEN };
  }

  giftReceiveImg(): ChildState {
    return { active: this.#isSoldOut };
  }
  giftRewardList(): ChildState {
    return { dataProvider: GeneralConfig.convertRewardList(this.data.giftInfo?.rewards ?? []) };
  }
  operateCost(): ChildState {
    return { active: this.#cost !== null };
  }

  /**
   * Without a cost the lookup runs with type 0 and code 0, and a missing loader gives an empty
   * source; operateCost is inactive in that case.
   */
  costIcon(): ChildState {
    const [type, code] = this.#cost ?? [0, 0];
    return { source: EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '' };
  }

  costNum(): ChildState {
    return { string: String(this.#cost?.[2] ?? '') };
  }

  /**
   * A task button offers claiming first, then a jump if the task names a module, and otherwise
   * stays grey. A claimed task or a sold out gift hides its button.
   */
  override onUpdateComponentDone(): void {
    const { taskInfo, giftInfo } = this.data;
    if (taskInfo) {
      const { isClaimed, isDue } = this.#state!;
      this.taskOperateBtn.node.active = !isClaimed;
      const [color, string] = isDue
        ? [BTN_COLOR.SMALL_GREEN, '领取'] as const
        : taskInfo.jumpModuleId
        ? [BTN_COLOR.SMALL_YELLOW, '前往'] as const
        : [BTN_COLOR.SMALL_GREY, '未达成'] as const;
      Object.assign(this.taskOperateBtn, { color, string: i18n(string) });
    }
    // The payment is chosen in the order money, items, nothing. With an item cost the caption
    // stays blank, because costIcon and costNum show the price.
    if (!giftInfo) return;
    this.buyBtn.node.active = !this.#isSoldOut;
    if (giftInfo.product_id) {
      const price = priceOf(giftInfo.product_id);
      if (price === null) PopMgr.Ins.show(i18n('找不到商品信息'));
      else Object.assign(this.buyBtn, { color: BTN_COLOR.YELLOW, string: price });
    } else if (this.#cost) Object.assign(this.buyBtn, { color: BTN_COLOR.YELLOW, string: '' });
    else Object.assign(this.buyBtn, { color: BTN_COLOR.GREEN, string: i18n('领 取') });
  }

  /**
   * Tells a claimed task first, then claims a due one. Only an unfinished task can lead to a jump,
   * and only if checkPass allows the module.
   */
  onTaskOperateBtnTap(): void {
    const { isClaimed, isDue } = this.#state!;
    const { code, jumpModuleId } = this.data.taskInfo!;
    if (isClaimed) PopMgr.Ins.show(i18n('已领取'));
    else if (isDue) this.#operate({ operType: CarnivalClaim.Task, code });
    else if (!jumpModuleId) PopMgr.Ins.show(i18n('未达成'));
    else if (UnlockMgr.Ins.checkPass(jumpModuleId, true).allow) JumpMgr.Ins.jumpTo(jumpModuleId);
  }

  /**
   * A product id takes precedence over item costs. Otherwise the whole list of costs must be
   * covered before the request goes out, though the row shows only the first; a free gift passes
   * an empty list.
   */
  onBuyBtnTap(): void {
    const { id, product_id, rewards, costs = [] } = this.data.giftInfo!;
    if (this.#isSoldOut) PopMgr.Ins.show(i18n('已购买'));
    else if (product_id) buyGift(this.data.actCode, product_id, id, rewards, i18n('找不到商品信息'));
    else if (EntityDataLoader.Ins.checkEnough(costs, true)) this.#operate({ operType: CarnivalClaim.Gift, id });
  }

  /**
   * The server's answer isn't awaited here; the row shows a change only when it is drawn again.
   */
  #operate(values: object): void {
    ActivityModule.Ins.doCommonOperation({ code: this.data.actCode, jsonArgs: JSON.stringify(values) });
  }

  /**
   * Null for a gift row. The places that assert it with an exclamation mark rely on taskInfo being
   * there.
   */
  get #state() {
    const { actCode, taskInfo } = this.data;
    return taskInfo ? carnivalData(actCode).taskOf(taskInfo) : null;
  }

  get #bought(): number {
    return carnivalData(this.data.actCode).boughtOf(this.data.giftInfo?.id ?? 0);
  }

  /**
   * Purchases at or above the limit count: 2 of 2 is sold out, 1 of 2 is not. A row without a gift
   * is never sold out.
   */
  get #isSoldOut(): boolean {
    return this.data.giftInfo !== undefined && this.#bought >= this.data.giftInfo.limit;
  }

  /**
   * Null for a gift sold for money, even if it lists item costs, and for a free one.
   */
  get #cost() {
    const { giftInfo } = this.data;
    return (!giftInfo?.product_id && giftInfo?.costs?.[0]) || null;
  }
}
