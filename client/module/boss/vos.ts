import type { BossTarget } from '#client/module/boss/BossModule';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** `module`: `TrialBoss` or `ServerBoss`; the screens serve both. */
export class TrialBossMainViewVo {
  module: MODULE_Common_Enum | 0 = 0;
}

export class TrialBossNewRecordViewVo {
  module: MODULE_Common_Enum | 0 = 0;
}

export class TrialBossChallSuccViewVo {
  module: MODULE_Common_Enum | 0 = 0;
}

/** A parcel on the strength tester. */
export class TrailBossRewardPackItemVo {
  target: BossTarget | null = null;
  /** From the bottom, 1 is the first. */
  place = 0;
  isDropped = false;
}
