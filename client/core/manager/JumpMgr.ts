import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseLog } from '#client/extension/log/BaseLog';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr, type ViewClass } from '#client/extension/ui/UIMgr';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** Called without a receiver: it reaches its module through `Ins`. */
export type OpeningFunction = (data?: unknown) => unknown;

/** Takes the player from anywhere to a feature. Whether it is open, the caller has asked before. */
@RefClass
export class JumpMgr extends BaseLog {
  static get Ins() {
    return single(this);
  }

  readonly #openings = new Map<MODULE_Common_Enum, OpeningFunction>();

  /** Gives back what ends it. */
  addModuleJumpConfig(module: MODULE_Common_Enum, open: OpeningFunction): () => void {
    this.#openings.set(module, open);
    return () => this.remoModuleJumpConfig(module, open);
  }

  remoModuleJumpConfig(module: MODULE_Common_Enum, open: OpeningFunction): void {
    if (this.#openings.get(module) === open) this.#openings.delete(module);
  }

  /** Whether somebody opens that module yet. */
  leadsTo(module: MODULE_Common_Enum): boolean {
    return this.#openings.has(module);
  }

  jumpTo(target: MODULE_Common_Enum | ViewClass, data?: unknown): void {
    if (typeof target === 'function') return UIMgr.Ins.open(target, UILayerType.View, data);
    const open = this.#openings.get(target);
    if (open) open(data);
    else this.logWarning(`nothing opens module ${target}`);
  }
}
