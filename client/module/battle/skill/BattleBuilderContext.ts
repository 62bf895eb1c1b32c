import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';

/** What the builder of trees knows of the fighters. */
export class BattleBuilderContext {
  readonly #skins = new Map<number, number>();

  setHeroDermaCode(entityId: number, dermaCode: number): void {
    this.#skins.set(entityId, dermaCode);
  }

  /** The skill whose look a fighter's skill has: some skins bring another one. */
  shownSkill(entityId: number, skillId: number): number {
    const skin = this.#skins.get(entityId);
    const own = skin ? SkillBaseLO.get(skillId)?.derma?.find((pair) => pair?.[0] === skin) : null;
    return own?.[1] ?? skillId;
  }
}
