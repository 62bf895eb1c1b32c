import { BATTLE_BOSS_SCALE, BATTLE_NORMAL_SCALE } from '#client/rules/battle/BattleClientDef';
import type { BattleVo } from '#client/rules/battle/BattleVo';

/** What is particular to the battles of a type; the modes register one each. */
export class BattleModuleConfig {
  /** A battle that came during the last one starts by itself when that one is over. */
  autoNext = false;
  /** A new battle ends the one that is running; else it waits for its end. */
  keepOnlyOne = true;
  /** Without a screen of its mode it goes on unseen; else it gets one of its own. */
  runsUnseen = false;
  isModal = false;
  /** Fights that were none are over at once, see `isWalkover`. */
  hurries = false;
  frameClass = 'BattleFrame';
  /** For battles that were fought; the others are always fought in the campaign's scene. */
  viewPrefab = 'battle/prefabs/view/battle_view';
  /** The size at which everybody is drawn there, and a boss. */
  fighterScale = BATTLE_NORMAL_SCALE;
  bossScale = BATTLE_BOSS_SCALE;
  /** For records without a background of their own. */
  bgPath = 'battle/bg/common_bg_zjmcj1';
  name: string | null = null;
  /** Leads to the mode's screen. */
  jumpFun: (() => void) | null = null;
  /** The mode's own battle view. */
  openView: ((battle: BattleVo) => void) | null = null;
  closeView: ((battle: BattleVo) => void) | null = null;
  /** What follows on the end of a battle in place of a result view. */
  openResultView: ((uuid: string) => void) | null = null;
}
