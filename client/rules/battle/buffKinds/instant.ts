import { EBuffDispelType_Battle_Enum, EBuffType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import type { BattleAIBuffData } from '#client/rules/battle/BattleAIBuffData';
import type { BuffKinds } from '#client/rules/battle/BuffKind';
import { attackShare, wound } from '#client/rules/battle/buffKinds/work';
import { endBuff, setBuff } from '#client/rules/battle/buffs';
import { changeAnger } from '#client/rules/battle/life';

/** What happens at once and leaves nothing behind. */
export const instantBuffs: BuffKinds = {
  [Kind.AngerAdd]: { now: ({ bearer, row }) => changeAnger(bearer, row.value) },
  [Kind.AngerReducce]: { harmful: true, now: ({ bearer, row }) => changeAnger(bearer, -row.value) },
  [Kind.Disperse]: { harmful: true, now: (buff) => removable(buff, false).forEach(endBuff) },
  [Kind.DebuffsDisperse]: { now: (buff) => removable(buff, true).forEach(endBuff) },
  /** Takes helpful buffs over from the enemy. */
  [Kind.ConvertedBuff]: {
    harmful: true,
    now: (buff) => {
      for (const stolen of removable(buff, false)) {
        endBuff(stolen);
        setBuff(buff.caster, buff.caster, stolen, null);
      }
    },
  },
  /** Burns at once what the fire would have taken in all its rounds. */
  [Kind.Detonate]: {
    harmful: true,
    now: (buff) => {
      for (const fire of buff.bearer.buffs.filter(({ row }) => row.type === Kind.Firing)) {
        endBuff(fire);
        wound(buff, buff.bearer, attackShare(fire) * Math.max(fire.rounds, 1) * buff.share);
      }
    },
  },
  [Kind.BuffRoundAdd]: {
    harmful: true,
    now: ({ bearer, row }) => {
      for (const buff of bearer.buffs) if (buff.kind.harmful && buff.rounds > 0) buff.rounds += row.value;
    },
  },
  /** Nobody but a boss survives it below a share of life. */
  [Kind.DirectDeath]: {
    harmful: true,
    now: (buff) => {
      const { bearer } = buff;
      if (!bearer.isBoss && bearer.lifeShare < buff.share) wound(buff, bearer, bearer.life + bearer.shield);
    },
  },
};

/** The newest ones first, as many as the buff's value says. */
function removable({ bearer, row }: BattleAIBuffData, harmful: boolean): BattleAIBuffData[] {
  const found = bearer.buffs.filter(
    (buff) => !!buff.kind.harmful === harmful && buff.row.dispel === EBuffDispelType_Battle_Enum.EBuffDispelOk,
  );
  return found.reverse().slice(0, row.value);
}
