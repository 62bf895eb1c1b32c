/*
 * Sets up a single reward button from its state, and finds the numeric key of a value in a table.
 */
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { i18n } from '#client/extension/i18n/i18n';
import type { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

/**
 * States that are missing here, `AVAILABLE` among them, fall back to a yellow claim button.
 */
const LOOKS: Partial<Record<Status, [text: string, color: BTN_COLOR]>> = {
  [Status.UNAVAILABLE]: ['领 取', BTN_COLOR.GRAY],
  [Status.RECEIVED]: ['已领取', BTN_COLOR.GRAY],
  [Status.CANBUY]: ['购 买', BTN_COLOR.YELLOW],
  [Status.HASBUY]: ['已购买', BTN_COLOR.GRAY],
  [Status.GO_RECHARGE]: ['充值', BTN_COLOR.YELLOW],
  [Status.UNAVAILABLE_BUY]: ['购 买', BTN_COLOR.YELLOW],
};

export class ActivityTools {
  /** The button of a single reward. */
  static updateBtn(button: CommonButtonComponent | null, status: Status): void {
    if (!button) return;
    // Unlike in a list row, a taken reward keeps its button, gray and with its own text.
    button.node.active = status !== Status.NEXT_REWARD;
    const [text, color] = LOOKS[status] ?? ['领 取', BTN_COLOR.YELLOW];
    button.string = i18n(text);
    button.color = color;
  }

  /** The last key that has this value; -1 without one. */
  static indexOf(table: object, value: unknown): number {
    // Keys come as strings, hence the parsing. In { 1: 5, 2: 5 } the value 5 gives 2; the
    // comparison is strict, so the string '5' gives -1.
    const key = Object.entries(table).findLast(([, each]) => each === value)?.[0];
    return key === undefined ? -1 : Number.parseInt(key);
  }
}
