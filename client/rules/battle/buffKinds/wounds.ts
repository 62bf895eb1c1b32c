/*
 * Links harmful kinds of buffs to the moment at which they hurt: after the bearer's action, when
 * it is struck, or while a blow is being weighed. The hooks work out an amount from the caster's
 * attack or the bearer's life and pass it to `wound`. A mark instead raises the amount of the blow
 * itself.
 */
import { EAttrType_Battle_Enum, EBuffType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import type { BuffKinds } from '#client/rules/battle/BuffKind';
import { attackShare, wound } from '#client/rules/battle/buffKinds/work';

/** The strongest poison costs as much as this many attacks of whoever laid it. */
const MOST_POISON = 2;

/** Buffs that cost life. */
export const woundBuffs: BuffKinds = {
  [Kind.Firing]: { harmful: true, roundEnd: (buff) => wound(buff, buff.bearer, attackShare(buff)) },
  [Kind.Posioned]: {
    harmful: true,
    roundEnd: (buff) => {
      // With an attack of 100 the cap is 200: a share of 0.1 costs 100 of 1000 life, but 200
      // instead of 500 of 5000.
      const most = buff.caster.getAttr(EAttrType_Battle_Enum.Atk) * MOST_POISON;
      wound(buff, buff.bearer, Math.min(buff.bearer.lifeMax * buff.share, most));
    },
  },
  [Kind.StaticEle]: { harmful: true, struck: (buff) => wound(buff, buff.bearer, attackShare(buff)) },
  [Kind.DeathSign]: { harmful: true, roundEnd: (buff) => buff.rounds === 1 && wound(buff, buff.bearer, attackShare(buff)) },
  [Kind.Sign]: { harmful: true, defending: (buff, blow) => (blow.amount *= 1 + buff.share) },
  /** Chained fighters share their pain. */
  [Kind.Link]: {
    harmful: true,
    struck: (buff, _attacker, lost) => {
      for (const other of buff.bearer.world.heroes) {
        // The bearer is left out because it has already paid for the blow. Camps aren't compared.
        const chained = other !== buff.bearer && other.alive && other.buffs.some(({ row }) => row.type === Kind.Link);
        if (chained) wound(buff, other, lost * buff.share);
      }
    },
  },
};
