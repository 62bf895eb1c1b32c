import { AvatarLO } from '#client/config/lo/AvatarLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import type { GameLabel } from '#client/extension/display/GameLabel';
import type { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import type { ActivityData, ActivityInfo } from '#client/module/activity/ActivityModuleEventType';
import { tellState } from '#client/module/activity/base/giftRows';
import { pricedRows, type ExchangeRowVo } from '#client/module/activity/base/pricedRows';
import { askHowMany } from '#client/module/activity/base/useDialog';
import type { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import type { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { CodesOf, PricedGift } from '#client/rules/activityContents';
import { dressIn } from '#client/rules/items';
import type { Node } from '#engine/Node';

type Code = CodesOf<PricedGift[]>;
interface Parts {
  readonly code: number;
  readonly info: ActivityInfo<Code> | null;
  readonly data: ActivityData<Code> | null;
  readonly resourceBar: ResourceBarComponent;
  readonly star: RoleSpine;
  readonly lb_star: GameLabel;
  readonly gp_today: Node;
  readonly lb_today: GameLabel;
  readonly bar_today: commonProgressBar;
  readonly lb_progress: GameLabel;
}

/** What all stores of the festivals have in common: the best good in the light, the purse, and what today's tasks still pay. */
export class Stall {
  constructor(private readonly parts: Parts, private readonly buy: (values: object) => void) {}

  get goods(): PricedGift[] {
    return this.parts.info?.config ?? [];
  }

  rows(): ExchangeRowVo[] {
    const { code, info, data } = this.parts;
    return info && data ? pricedRows(code, this.goods, data, (row) => this.trade(row)) : [];
  }

  trade(row: ExchangeRowVo): void {
    const { status, id, title, rewards, ext: costs = [], key, max = 1 } = row;
    const [, , , limit = max] = this.goods.find(([each]) => each === id) ?? [];
    if (status === Status.HASBUY) tellState(row);
    else if (status === Status.AVAILABLE) this.buy({ id });
    else askHowMany(title, rewards, costs, limit - Number(key), (num) => this.buy({ id, num }));
  }

  show(): void {
    const { parts } = this;
    const [, , [[type, code] = [0, 0]] = []] = this.goods.find(([, , costs]) => costs[0]?.[2]) ?? [];
    parts.resourceBar.data = { data: type ? [[type, code, () => this.goToTasks()]] : [] };
    this.#showBest();
    this.#showToday();
  }

  goToTasks(): void {
    JumpMgr.Ins.jumpTo(Module.Task);
  }

  #showBest(): void {
    const dress = this.goods.map(([, [reward]]) => dressIn(ItemLO.get(reward?.[1] ?? 0))).find(Boolean);
    const look = dress ? AvatarLO.get(dress[1]) : null;
    this.parts.star.source = look ? ResPathUtils.getModelPath(`${look.model}/${look.model}`) : '';
    this.parts.lb_star.string = look?.name ?? '';
  }

  #showToday(): void {
    const { parts } = this;
    const earned = parts.data?.earned;
    parts.gp_today.active = earned !== undefined;
    if (!earned) return;
    const [today, most] = earned;
    const left = most - today;
    parts.lb_today.string = left ? i18n`今天的任务里还有${left}个！` : i18n('今天的都拿到了，明天再来！');
    parts.bar_today.init(today, most);
    parts.lb_progress.string = `${today}/${most}`;
  }
}
