/** A skill whose results the screen still plays. */
export class BattleAIDoingSkillInfo {
  resIDs: number[] = [];
  /** Seconds after which the battle goes on anyway. */
  timeout = 5;
  quick = false;

  removeRes(resId: number): number {
    const position = this.resIDs.indexOf(resId);
    return position < 0 ? -1 : this.resIDs.splice(position, 1)[0]!;
  }
}
