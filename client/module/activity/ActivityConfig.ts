import { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { single } from '#client/extension/basecore/Single';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { ViewClass } from '#client/extension/ui/UIMgr';
import type { ActivityData } from '#client/module/activity/ActivityModuleEventType';

/** Fetches something from an activity; `operates`: by its operation. */
export type Claim = { values: object; operates?: true };

/** What an activity does otherwise than most. */
export interface ActivityHooks<Code extends number = number> {
  isOpen?(code: Code): boolean;
  /** Asked before the view opens; who says no has told the player why. */
  canOpenView?(code: Code): boolean;
  noticeFunc?(code: Code): boolean;
  /** What only has to be fetched: the player has nothing to choose. Without a `noticeFunc` the red point goes by it. */
  claims?(code: Code): Claim[];
  /** The items whose count decides over the red point. */
  items?(code: Code): number[];
  /** `old` is missing at the first arrival. Returns what is kept. */
  onDataUpdate?(code: Code, old: ActivityData<Code> | null, data: ActivityData<Code>): ActivityData;
  afterDataUpdate?(code: Code): void;
  /** A new day has begun, and the activities are about to be asked for anew. */
  onPassDay?(): void;
}

/** What the game knows of an activity: the view that shows it, and its hooks. */
export interface ActConfig<Code extends number = number> {
  /** Comes from its registration. */
  code?: number;
  view: ViewClass;
  /** The view opens by itself, also where a hub lists it. */
  standsAlone?: boolean;
  /** In the hub its page takes the whole screen, and the merry-go-round folds into a row of names below it. */
  fillsScreen?: boolean;
  moduleInfo?: ActivityHooks<Code>;
  /** In place of the hook. */
  isOpen?(code: Code): boolean;
  /** Which red points follow its own. */
  setNoticeTree?(code: Code): void;
  updateMainBtnConfig?(code: Code): void;
}

type ActConfigClass = new () => ActConfig;
const classes = new Map<number, ActConfigClass>();

/** All activities that this build can show, by their codes. */
export class ActivityConfig {
  static get Ins() {
    return single(this);
  }

  readonly #configs = new Map<number, ActConfig>();

  static registerConfig(code: number, type: ActConfigClass): void {
    classes.set(code, type);
  }

  getConfig(code: number): ActConfig | null {
    const type = classes.get(code);
    if (!this.#configs.has(code) && type) this.#configs.set(code, Object.assign(new type(), { code }));
    return this.#configs.get(code) ?? null;
  }

  getActivityImg(code: number): ActivityImgLO | null {
    return ActivityImgLO.get(code);
  }

  get codes(): number[] {
    return [...classes.keys()];
  }
}

/** One that no hub has room for: it opens by itself. */
export const opensAlone = ({ view, standsAlone = false }: ActConfig): boolean => standsAlone || view.prototype instanceof BasePanel;

/** `@RegisterActConfig(94) class ActConfig94 { view = ActView94 }`; several codes may share a class. */
export function RegisterActConfig<const Codes extends readonly number[]>(...codes: Codes) {
  return (type: new () => ActConfig<Codes[number]>, _context: ClassDecoratorContext): void =>
    codes.forEach((code) => ActivityConfig.registerConfig(code, type));
}
