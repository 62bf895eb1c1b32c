import type { EaseType } from '#client/extension/view/types/EaseType';
import { easing, type Easing } from '#engine/easing';

export class EaseUtils {
  static GetEaseFun(type: EaseType): Easing {
    return easing[type];
  }

  /** The third argument of a tween step. */
  static GetEaseData(type: EaseType): Easing {
    return easing[type];
  }
}
