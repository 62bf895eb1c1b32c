import type { BattleVo } from '#client/rules/battle/BattleVo';

/** What is particular to the battles of a type; the modes register one each. */
export class BattleModuleConfig {
  autoNext = false;
  keepOnlyOne = true;
  isModal = false;
  frameClass = 'BattleFrame';
  viewPrefab = 'battle/prefabs/view/battle_view';
  /** For records without a background of their own. */
  bgPath = 'battle/bg/common_bg_zjmcj1';
  name: string | null = null;
  /** Leads to the mode's screen. */
  jumpFun: (() => void) | null = null;
  /** The mode's own battle view. */
  openView: ((battle: BattleVo) => void) | null = null;
  closeView: ((battle: BattleVo) => void) | null = null;
}
