import { ConstLO } from '#client/config/ConstLO';
import { PublicBuyCostLO } from '#client/config/lo/PublicBuyCostLO';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

export class ConfigMgr {
  /** 0 for a constant that the configuration lacks. */
  static getConstValue(name: string): number {
    return ConstLO.number(name);
  }

  /** What the next purchase costs after so many, or null when nothing more can be bought. */
  static publicBuyCostConfig(moduleId: MODULE_Common_Enum, bought: number): PublicBuyCostLO | null {
    return PublicBuyCostLO.store.findLast(({ type, times }) => type === moduleId && times <= bought + 1) ?? null;
  }
}
