import { EBuffType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';

/** Where the model of a buff has its origin. */
enum Place { Feet, Body, AboveHead }

/** What is seen of a buff for as long as it lasts, beside its badge: an entry of `content/art/effects/skills/states.ts`. */
const LOOKS: Partial<Record<Kind, [state: string, place?: Place]>> = {
  [Kind.Benumb]: ['dazed', Place.AboveHead],
  [Kind.Silence]: ['silenced', Place.AboveHead],
  [Kind.GoldLock]: ['locked', Place.AboveHead],
  [Kind.Taunt]: ['angry', Place.AboveHead],
  [Kind.DeathSign]: ['doomed', Place.AboveHead],
  [Kind.Immune]: ['warded', Place.AboveHead],
  [Kind.Charm]: ['charmed', Place.AboveHead],
  [Kind.Frozen]: ['frozen'],
  [Kind.Petrified]: ['stone'],
  [Kind.Firing]: ['burning'],
  [Kind.Posioned]: ['poisoned'],
  [Kind.StaticEle]: ['charged'],
  [Kind.Sign]: ['marked'],
  [Kind.Stealth]: ['hidden'],
  [Kind.BloodResume]: ['healing'],
  [Kind.Shield]: ['shielded'],
  [Kind.Shield2]: ['shielded'],
  [Kind.Invincible]: ['shielded'],
};

/** These stand behind the figure: before it they would cover its face. */
const BEHIND = ['shielded', 'marked'];

/** The columns of a buff's look; most buffs only have their badge. */
export function buffLook(kind: Kind): { modelId: string; effectPosition: number; effectlayer: number } {
  const [state = '', place = Place.Body] = LOOKS[kind] ?? [];
  return { modelId: state && `battleSkillRes/spine/buff_${state}`, effectPosition: place, effectlayer: Number(BEHIND.includes(state)) };
}
