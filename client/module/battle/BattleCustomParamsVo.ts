import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleEnterSceneType } from '#client/rules/battle/BattleClientDef';

/** How a mode wants its battle to be shown. */
export class BattleCustomParamsVo {
  /** For a replay, the mode that fought the battle. */
  battleType: EBattleType_Battle_Enum | null = null;
  /** The player wants to read who did how much, not to watch it. */
  isForStatistics = false;
  /** What the boss and the team say to each other first. Whoever has something to say waits until the player is there. */
  storyId = 0;
  /** The boss that is introduced before the battle; 0 for none. */
  bossDescCode = 0;
  /** Name of the animation that warns of a boss; empty for none. */
  bossTips = '';
  /** Title and picture of the bar over the other side's summed life. */
  bossHpInfo: { name: string; icon: string } | null = null;
  enterType = BattleEnterSceneType.Normal;
  args: {
    sectionType?: number;
    sectionId?: number;
    round?: number;
    /** Seconds that the end waits longer; less than 0 for a shorter one. */
    delayEnd?: number;
    icon?: string;
    /** `dyingEntityID`: whose fall is seen at the end. */
    ext?: { dyingEntityID?: number };
  } = {};
}
