import { attempt } from '#client/extension/log/attempt';
import type { OrderCommendType } from '#client/module/common/types';

/** Something that a feature does at a moment, if it has anything to do then. */
export type OrderCommend = {
  order: number;
  judgeFunc: () => boolean;
  judgeFuncThisObj: unknown;
  commendFunc: () => void;
  commendFuncThisObj: unknown;
};

/** What features do at the same moment, in their order. */
export class OrderCommends {
  readonly #byMoment = new Map<OrderCommendType, OrderCommend[]>();

  add(moment: OrderCommendType, commend: OrderCommend): void {
    this.remove(moment, commend);
    this.#byMoment.set(moment, [...this.#of(moment), commend].sort((a, b) => a.order - b.order));
  }

  /** A record with the same order, judge and command is the same one. */
  remove(moment: OrderCommendType, { order, judgeFunc, commendFunc }: OrderCommend): void {
    const others = this.#of(moment).filter((other) => other.order !== order || other.judgeFunc !== judgeFunc || other.commendFunc !== commendFunc);
    this.#byMoment.set(moment, others);
  }

  run(moment: OrderCommendType): void {
    for (const { judgeFunc, judgeFuncThisObj, commendFunc, commendFuncThisObj } of this.#of(moment)) {
      attempt('what a feature does after a reward', () => {
        if (judgeFunc.call(judgeFuncThisObj)) commendFunc.call(commendFuncThisObj);
      });
    }
  }

  #of(moment: OrderCommendType): readonly OrderCommend[] {
    return this.#byMoment.get(moment) ?? [];
  }
}
