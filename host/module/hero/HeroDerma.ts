/*
 * Keeps the skins that a player owns, sells them, and lets heroes put them on and take them off.
 * Owning and wearing are separate: the player's part lists the owned codes, while each hero's
 * dermaCode holds the one he wears. Bought and granted skins both enter the list through own, and
 * heroBonus draws its attributes from that list, not from what is worn.
 */
import { HeroDermaLO } from '#client/config/lo/HeroDermaLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroDermaDefine } from '#client/proxy/define/HeroDermaDefine';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { DermaInfoP_HeroDerma_S2C } from '#client/proxy/proto/HeroDermaProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { StoredAttributes } from '#client/rules/hero';
import { pay } from '#host/game/booking';
import { achieved } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { updatePower } from '#host/game/power';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { claimsOf, met } from '#host/module/handBook/book';
import { heroesOf, heroRecord, ownedHero } from '#host/module/hero/heroes';

/** The codes of the skins that the player owns. */
export const skinsOf = (player: Player) => player.part('HeroDerma', () => ({ owned: [] as number[] }));
/**
 * Only the code is stored; the uuid follows from player and code, so it is the same in every
 * reply.
 */
const infoOf = (player: Player, code: number) => ({ uuid: `${player.id}-skin-${code}`, code });
const familyOf = (code: number): number => HeroLO.get(code)!.subType;

/**
 * Doesn't look for duplicates, so callers must: a code listed twice would give its bonus twice.
 * The push comes first, because both the count and the power depend on the new list.
 */
function own(player: Player, code: number): void {
  const { owned } = skinsOf(player);
  owned.push(code);
  met(player, EEntityType_Common_Enum.EEntityTypeDerma, code);
  achieved(player, Deed.FashionTypeActivatedNum, owned.length);
  updatePower(player);
}

/** The skins of the heroes: another look, and strength that stays also while it isn't worn. */
export const HeroDerma = serverModule(HeroDermaDefine, {
  GetDermaInfos: (player) => ({ dermas: skinsOf(player).owned.map((code) => infoOf(player, code)) }),

  ActiveDerma(player, { code = 0 }) {
    const skin = HeroDermaLO.get(code);
    // For an unknown code subType is undefined and no hero matches, so the next check refuses both
    // cases.
    const wearer = heroesOf(player).all.find((hero) => familyOf(hero.code) === skin?.subType);
    demand(skin && wearer, ErrorCode.BadValue);
    demandUnlocked(player, Module.HeroDerma);
    // Has to come before the payment, or a second press would cost again.
    demand(!skinsOf(player).owned.includes(code), ErrorCode.AlreadyDone);
    const clientCost = pay(player, skin.costs);
    own(player, code);
    return { derma: infoOf(player, code), hero: heroRecord(player, wearer), clientCost };
  },

  PutOnDerma(player, { uuid, code = 0 }) {
    const hero = ownedHero(player, uuid);
    // Code 0 is no owned skin and is refused here; taking one off has its own request.
    demand(skinsOf(player).owned.includes(code) && HeroDermaLO.get(code)?.subType === familyOf(hero.code), ErrorCode.BadValue);
    // The power isn't reckoned anew, since the bonus doesn't change with what he wears.
    hero.dermaCode = code;
    return { hero: heroRecord(player, hero) };
  },

  PutDownDerma(player, { uuid }) {
    const hero = ownedHero(player, uuid);
    hero.dermaCode = 0;
    return { hero: heroRecord(player, hero) };
  },

  ActivateDermaHandbook: claimsOf(EEntityType_Common_Enum.EEntityTypeDerma),
}, {
  // Enters the owned skins in the book again at each arrival.
  enter(player) {
    for (const code of skinsOf(player).owned) met(player, EEntityType_Common_Enum.EEntityTypeDerma, code);
  },
  owns: {
    [EEntityType_Common_Enum.EEntityTypeDerma]: {
      // Either 1 or 0, as a skin can be owned only once.
      owned: (player, code) => Number(skinsOf(player).owned.includes(code)),
      /** One is enough. */
      add(player, code, num) {
        demand(HeroDermaLO.get(code) && num > 0, ErrorCode.BadValue);
        // A further copy is dropped without anything in its place, and a number above 1 still adds
        // one skin. Unlike a purchase, a gift needs no hero of the family.
        if (skinsOf(player).owned.includes(code)) return;
        own(player, code);
        player.push(DermaInfoP_HeroDerma_S2C, { dermas: [infoOf(player, code)] });
      },
    },
  },
  // Adds up the owned skins of the hero's family by attribute type: two that give 10 and 5 of the
  // same type make 15. Skins of other families are passed over, and without any the result is an
  // empty record.
  heroBonus(player, uuid) {
    const family = familyOf(ownedHero(player, uuid).code);
    const bonus: StoredAttributes = {};
    for (const code of skinsOf(player).owned) {
      const { subType, attr } = HeroDermaLO.get(code)!;
      if (subType === family) { for (const [type, value] of attr) bonus[type] = (bonus[type] ?? 0) + value; }
    }
    return bonus;
  },
});
