/*
 * Chooses a look by the kind of effect: a hit by whether it has one target, healing and calling or
 * reviving by a fixed strike, and the rest by their first buff.
 */
import { EBuffType_Battle_Enum as Buff, SkillEffectType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import { buffWords } from '#content/tables/skills/buffWords';
import { shoots, slashes } from '#content/tables/skills/looks';
import type { Effect, Look } from '#content/tables/skills/sketch';

/** Buffs that one knows by more than their badge. */
const OF_BUFFS: Partial<Record<Buff, string>> = {
  [Buff.Benumb]: 'daze',
  [Buff.Charm]: 'love',
  [Buff.Frozen]: 'ice',
  [Buff.Petrified]: 'rock',
  [Buff.Firing]: 'fire',
  [Buff.Posioned]: 'poison',
  [Buff.StaticEle]: 'spark',
  [Buff.Detonate]: 'fire',
  [Buff.DeathSign]: 'shadow',
  [Buff.Shield]: 'shield',
  [Buff.Shield2]: 'shield',
  [Buff.Invincible]: 'shield',
  [Buff.BloodResume]: 'cure',
  [Buff.DebuffsDisperse]: 'cure',
};
const FIRST_ATTRIBUTE_LOSS = 2000;
const FIRST_ATTRIBUTE_GAIN = 1000;

function lookOfBuff(kind: Buff): string {
  const known = OF_BUFFS[kind];
  if (known) return known;
  // Tested before the gain, since a value above 2000 is above 1000 too: 2001 has to weaken, not
  // boost.
  if (kind > FIRST_ATTRIBUTE_LOSS) return 'weaken';
  return kind > FIRST_ATTRIBUTE_GAIN ? 'boost' : `sign_${buffWords(kind).icon}`;
}

/** How an effect is seen for which the designer has named no look. */
export function usualLook({ kind, aim, buffs }: Effect): Look {
  if (kind === Kind.Hurt) return aim.count === 1 ? slashes : shoots('light');
  if (kind === Kind.Cure) return { strike: 'cure' };
  if (kind === Kind.Call || kind === Kind.Revive) return { strike: 'rise' };
  // Whatever kind gets here must carry at least one buff, as an empty list throws. Further buffs
  // don't change the look.
  return { strike: lookOfBuff(buffs[0]!.kind) };
}
