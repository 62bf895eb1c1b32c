import { CanyonHeroDefine } from '#client/proxy/define/CanyonHeroDefine';
import { CANYON } from '#client/rules/canyon';
import { ErrorCode } from '#client/rules/ErrorCode';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { canyonInfoFor, journeyOf } from '#host/module/canyon/Canyon';
import { fillPlaces, isFit, type Journey } from '#host/module/canyon/journey';

/** Who has come along, for this journey only. */
export const CanyonHero = serverModule(CanyonHeroDefine, {
  ChangePlaces(player, { places = [] }) {
    const journey = journeyOf(player);
    const taken = [...places].filter(Boolean);
    demand(places.length === CANYON.places && taken.length && new Set(taken).size === taken.length, ErrorCode.BadValue);
    demand(taken.every((uuid) => isFit(journey, uuid)), ErrorCode.BadValue);
    journey.places = [...places];
    return { canyonInfo: canyonInfoFor(player) };
  },

  Inherit(player, { origin = '', target = '' }) {
    const journey = journeyOf(player);
    const giver = journey.heroes.find(({ uuid }) => uuid === origin);
    const heir = journey.heroes.find(({ uuid }) => uuid === target);
    demand(giver && heir && giver !== heir && heir.life > 0, ErrorCode.BadValue);
    heir.heirOf = giver.heirOf ?? origin;
    sendHome(journey, origin);
    return { canyonInfo: canyonInfoFor(player) };
  },

  PutDown(player, { uuid = '' }) {
    const journey = journeyOf(player);
    demand(journey.heroes.some((hero) => hero.uuid !== uuid && hero.life > 0), ErrorCode.NotNow);
    sendHome(journey, uuid);
    return { canyonInfo: canyonInfoFor(player) };
  },
});

function sendHome(journey: Journey, uuid: string): void {
  const place = journey.places.indexOf(uuid);
  journey.heroes = journey.heroes.filter((hero) => hero.uuid !== uuid);
  if (place >= 0) journey.places[place] = '';
  fillPlaces(journey);
}
