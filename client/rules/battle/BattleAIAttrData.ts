import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { isAmount, type Attributes } from '#client/rules/battle/attributes';

const COUNT = EAttrType_Battle_Enum.AngerSkillHurt + 1;
/** However many buffs press on it, a tenth of an amount is left. */
const LEAST_FACTOR = 100;

/** The attributes of a combatant, at the start of the battle and now. */
export class BattleAIAttrData {
  readonly initial: number[];
  readonly current: number[];
  /** What buffs add, in thousandths: whole numbers, so that an ended buff leaves no trace. */
  readonly #bonus = new Array<number>(COUNT).fill(0);

  constructor(attributes: Attributes) {
    this.initial = Array.from(this.#bonus, (_, type) => attributes[type] ?? 0);
    this.current = [...this.initial];
  }

  setInitial(type: number, value: number): void {
    this.initial[type] = value;
    this.addBonus(type, 0);
  }

  /** Amounts grow by the share of their initial value, shares by the share itself. */
  addBonus(type: number, thousandths: number): void {
    const bonus = (this.#bonus[type]! += thousandths);
    const initial = this.initial[type]!;
    this.current[type] = isAmount(type) ? (initial * Math.max(1000 + bonus, LEAST_FACTOR)) / 1000 : initial + bonus / 1000;
  }
}
