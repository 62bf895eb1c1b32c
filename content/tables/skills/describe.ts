/*
 * Turns a skill into one Chinese sentence: first when it acts, then how many times, then what it
 * does, and last how often it may do so. `describe` settles the word for the opponent once and
 * hands it down through `effectText` to `aimText`, since the same aim means the attacker in one
 * skill and the target in another. The wording of single buffs and conditions comes from two other
 * modules; the grammar that joins them is kept here. The functions hold no state and leave the
 * skill as it was.
 */
import {
  BattleNumberSource_Battle_Enum as Source, EHurtTargetType_Battle_Enum as Search, ETargetType_Battle_Enum as Side,
  SkillEffectType_Battle_Enum as Kind,
} from '#client/proxy/proto/BattleProto';
import { buffWords } from '#content/tables/skills/buffWords';
import { conditionWords, isAnswer, isChance, recurs } from '#content/tables/skills/conditionWords';
import { EVERYBODY, type Aim, type Buff, type Effect, type Skill } from '#content/tables/skills/sketch';

/** The text that players read: made from the numbers that the battle uses, so that it can't be wrong. */
export function describe(skill: Skill): string {
  // Active skills have no `when`, and the empty list makes `occasion` an empty string, so their
  // text starts straight with the deeds.
  const { when = [], times, effects } = skill;
  // One condition that answers an enemy's deed is enough to turn the opponent into the attacker
  // for the whole sentence, in the conditions as well as in the effects.
  const opponent = when.some(isAnswer) ? '攻击者' : '目标';
  // Chances go last because their words run on into the deed, without a comma. The copy matters:
  // `sort` works in place and would otherwise reorder the conditions of the skill itself. The sort
  // is stable, so the other conditions keep the order in which they were written.
  const conditions = [...when].sort((a, b) => Number(isChance(a)) - Number(isChance(b)));
  const occasion = conditions.map((condition) => conditionWords(condition, opponent) + (isChance(condition) ? '' : '，')).join('');
  const deeds = effects.map((effect) => effectText(effect, opponent)).join('；');
  return `${occasion}${times ? `连续${times}次` : ''}${deeds}${limit(skill)}。`;
}

/**
 * The note in brackets about how often a skill may act, or nothing for skills that need none.
 */
function limit({ when, perRound = 1, perBattle }: Skill): string {
  // A limit for the battle hides the one for the round: `perBattle(1, …)` around a `whenHit`
  // passive gives only （每场战斗1次）.
  if (perBattle) return `（每场战斗${perBattle}次）`;
  // The limit for the round is told only where a condition can come true again within a round.
  // There a passive without a `perRound` of its own reads 最多1次, and one wrapped in `perRound(2,
  // …)` reads 最多2次.
  return when?.some(recurs) ? `（每回合最多${perRound}次）` : '';
}

function effectText({ kind, aim, source, share, buffs }: Effect, opponent: string): string {
  const target = aimText(aim, opponent);
  // The source decides what `share` is a percentage of: the life already lost, or else the actor's
  // attack. `hit` and `heal` lead to the second wording, `tear` and `mend` to the first.
  const lostLife = source === Source.TMLife;
  // Buffs that ride on damage or healing refer back to the target just named, hence 使其; when the
  // actor aims at itself, 并 simply carries the sentence on.
  const also = buffs.map((buff) => `，${buffText(buff, aim.side === Side.Self ? '并' : '使其')}`).join('');
  switch (kind) {
    case Kind.Hurt:
      return `对${target}造成${lostLife ? `其已损失生命${share}%` : `攻击力${share}%`}的伤害${also}`;
    case Kind.Cure:
      return `为${target}恢复${lostLife ? `已损失生命的${share}%` : `攻击力${share}%的生命`}${also}`;
    case Kind.Buff:
      // Here the buffs are the whole deed, so the first one has to name who gets them and the
      // later ones leave the subject out. `give(self, more(Speed, 25), rage(50))` says 自身 once,
      // before the first of its two buffs.
      return buffs.map((buff, index) => buffText(buff, index ? '' : aim.side === Side.Self ? '自身' : `使${target}`)).join('，');
    case Kind.Call:
      // For images and revivals `aim` is only a filler set by the builder, so these two texts
      // don't use `target`.
      return `召唤自己的分身（${share}%的攻击和生命）`;
    case Kind.Revive:
      return `让一名倒下的队友以${share}%的生命重新站起`;
  }
}

function buffText({ kind, share, amount, rounds, chance, stacks = 1 }: Buff, subject: string): string {
  // A buff whose words have no phrase of their own in `says` is told by its bare name.
  const { name, says = name, detail } = buffWords(kind);
  // Parts that are missing or zero drop out through `filter`, and the brackets vanish when nothing
  // is left. Layers are worth a note only from two upwards, as a single one is the default.
  const notes = [detail, rounds && `${rounds}回合`, stacks > 1 && `可叠${stacks}层`].filter(Boolean).join('，');
  const text = `${chance ? `有${chance}%概率` : ''}${subject}${says}${notes && `（${notes}）`}`;
  // The number is filled in after the text is put together, so `{n}` may stand in the phrase or in
  // the detail. `replace` with a string changes only the first one, so a buff's words can hold it
  // once. `??` keeps a share of 0 instead of passing on to `amount`.
  return text.replace('{n}', String(share ?? amount));
}

/**
 * Only the searches that pick a certain number of targets need words here; the actor itself, the
 * opponent and whole teams are dealt with earlier in `aimText`. A new search that gets as far as
 * its last line needs an entry.
 */
const SEARCHES: Partial<Record<Search, string>> = {
  [Search.Random]: '随机', [Search.Front]: '前排', [Search.Back]: '后排', [Search.MinLife]: '生命最低的', [Search.MaxAtk]: '攻击最高的',
};
/**
 * Indexed by the count itself, so the empty first place keeps 一 at 1. Two is 两 and not 二, as a
 * measure word follows. The words end at five, so an aim at more targets needs a longer list.
 */
const COUNTS = ['', '一', '两', '三', '四', '五'];

/**
 * The order of the checks counts: the actor, the opponent and whole teams return before the last
 * line, which needs both a search word and a count. `weakestAlly(2)` gets there and becomes
 * 生命最低的两名友方.
 */
function aimText({ side, search, count }: Aim, opponent: string): string {
  if (side === Side.Self) return '自身';
  if (search === Search.Opponent) return opponent;
  const own = side === Side.Own;
  if (search === EVERYBODY) return own ? '我方全体' : '敌方全体';
  return `${SEARCHES[search]}${COUNTS[count]}名${own ? '友方' : '敌人'}`;
}
