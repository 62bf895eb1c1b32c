/*
 * Changes who travels and who stands where in the running journey. Each request fetches it with
 * `journeyOf`, which refuses when none is under way, and alters only that journey, never the
 * heroes at home.
 */
import { CanyonHeroDefine } from '#client/proxy/define/CanyonHeroDefine';
import { ErrorCode } from '#client/rules/ErrorCode';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { canyonInfoFor, journeyOf } from '#host/module/canyon/Canyon';
import { changePlaces, sendHome } from '#host/module/party/party';

/** Who has come along, for this journey only. */
export const CanyonHero = serverModule(CanyonHeroDefine, {
  ChangePlaces(player, { places = [] }) {
    changePlaces(journeyOf(player), [...places]);
    return { canyonInfo: canyonInfoFor(player) };
  },

  Inherit(player, { origin = '', target = '' }) {
    const journey = journeyOf(player);
    const giver = journey.heroes.find(({ uuid }) => uuid === origin);
    const heir = journey.heroes.find(({ uuid }) => uuid === target);
    // The heir must be alive; the giver may have fallen.
    demand(giver && heir && giver !== heir && heir.life > 0, ErrorCode.BadValue);
    // If A gave to B and B gives to C, C becomes the heir of A.
    heir.heirOf = giver.heirOf ?? origin;
    sendHome(journey, origin);
    return { canyonInfo: canyonInfoFor(player) };
  },

  PutDown(player, { uuid = '' }) {
    const journey = journeyOf(player);
    // Somebody else who is still alive must stay.
    demand(journey.heroes.some((hero) => hero.uuid !== uuid && hero.life > 0), ErrorCode.NotNow);
    sendHome(journey, uuid);
    return { canyonInfo: canyonInfoFor(player) };
  },
});
