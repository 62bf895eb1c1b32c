/*
 * Serves the requests for wearing toys and tells the rest of the game what toys count for.
 * Handlers check the request first, then change records through changeToy, then have tellWearers
 * refresh the heroes concerned. The growth handlers are spread into the same module. The second
 * argument holds the hooks for payments, hero bonuses, skills and battle gear.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroArtifactDefine } from '#client/proxy/define/HeroArtifactDefine';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { isToySpecialFor, toyAttributes, toySkill } from '#client/rules/heroArtifact';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { claimsOf } from '#host/module/handBook/book';
import { ownedHero } from '#host/module/hero/heroes';
import { tellWearers } from '#host/module/hero/wearers';
import { toyGrowth } from '#host/module/heroArtifact/growth';
import { addToys, changeToy, findToy, newest, ownedToy, plainToys, tellToys, toysOf, wornToy } from '#host/module/heroArtifact/toys';

/** The toys, one of which each hero can wear. */
export const HeroArtifact = serverModule(HeroArtifactDefine, {
  ...toyGrowth,
  GetHeroArtifactInfo: (player) => ({ heroArtifactList: toysOf(player).all }),

  PutOnHeroArtifact(player, { uuid, heroUuid = '' }) {
    demandUnlocked(player, Module.HeroArtifact);
    ownedHero(player, heroUuid);
    const { heroUuid: wearer } = ownedToy(player, uuid);
    demand(wearer !== heroUuid, ErrorCode.AlreadyDone);
    // Looked up before the new toy is put on, because afterwards two toys would name this hero and
    // the search could return either.
    const former = wornToy(player, heroUuid);
    const freed = former ? changeToy(player, former.uuid, (toy) => (toy.heroUuid = '')) : [];
    const worn = changeToy(player, uuid, (toy) => (toy.heroUuid = heroUuid));
    // The toy may come from another hero, who loses it and needs a refresh too. If nobody wore it,
    // tellWearers finds no such hero and skips the entry.
    tellWearers(player, [heroUuid, wearer]);
    // Both changes can touch the same stack. With 2 discs in it and one worn, freeing makes 3 and
    // wearing another makes 2 again; the later state stands first, so newest reports 2.
    return { heroArtifactList: newest([...worn, ...freed]) };
  },
  PutDownHeroArtifact(player, { uuid }) {
    // Read before the change, since the record with this uuid may merge into the stack and be
    // gone.
    const { heroUuid } = ownedToy(player, uuid);
    demand(heroUuid, ErrorCode.AlreadyDone);
    const heroArtifactList = changeToy(player, uuid, (toy) => (toy.heroUuid = ''));
    tellWearers(player, [heroUuid]);
    return { heroArtifactList };
  },

  ActivateHeroArtifactHandbook: claimsOf(EEntityType_Common_Enum.EEntityTypeHeroArtifact),
}, {
  create(player, preset) {
    if (preset !== 'late game') return;
    for (const { code, sectionLevel } of HeroArtifactLO.store.getValues()) if (sectionLevel === 1) addToys(player, code, 2);
  },
  owns: {
    [EEntityType_Common_Enum.EEntityTypeHeroArtifact]: {
      owned: plainToys,
      add: (player, code, num) => tellToys(player, [addToys(player, code, num)]),
    },
  },
  heroBonus(player, uuid, outfit) {
    // An outfit names the toy to count in place of the one worn now; findToy falls back on the
    // finest of that kind if the record is gone.
    const toy = outfit ? findToy(player, outfit.toy) : wornToy(player, uuid);
    return Object.fromEntries(toy ? toyAttributes(toy, familyOf(player, uuid)) : []);
  },
  heroSkills(player, uuid, outfit) {
    const toy = outfit ? findToy(player, outfit.toy) : wornToy(player, uuid);
    // The skill depends on the family, while the attributes above are given to any wearer, with
    // the family only passed along.
    const skill = toy && isToySpecialFor(toy.code, familyOf(player, uuid)) ? toySkill(toy) : 0;
    return skill ? [skill] : [];
  },
  gear: (player, heroUuids) => ({ heroArtifactList: toysOf(player).all.filter(({ heroUuid }) => heroUuids.includes(heroUuid)) }),
});

const familyOf = (player: Player, uuid: string): number => HeroLO.get(ownedHero(player, uuid).code)!.subType;
