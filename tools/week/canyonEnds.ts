/*
 * Sends the player's strongest team through the same canyon journey again and again with different
 * luck, each time until its status is no longer challenging, and keeps the lowest and the highest
 * end.
 */
import { CanyonStatusType_Canyon_Enum as Status } from '#client/proxy/proto/CanyonProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { matchFor } from '#client/rules/party';
import { seeded } from '#client/rules/random';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import { fightStage, setOut, takeGift } from '#host/module/canyon/journey';
import { rosterOf } from '#host/module/hero/heroes';
import { strongest } from '#host/module/party/party';

const JOURNEYS = 20;

/** Where the same team ends in the canyon with gifts that it takes blindly, at worst and at best. */
export function canyonEnds(player: Player): readonly [worst: number, best: number] {
  if (!isUnlocked(player, Module.Canyon)) return [0, 0];
  const { riskLayer, fightCap } = player.state;
  const ends = Array.from({ length: JOURNEYS }, (_, index) => player.game.change(() => {
    // Seeds 1 to 20 are the same at each call, and one generator serves both the fights and the
    // picks of a journey.
    const random = seeded(index + 1);
    const journey = setOut(riskLayer, matchFor(fightCap), strongest(player), rosterOf(player).formation);
    while (journey.status === Status.Challenging) {
      fightStage(player, journey, random);
      while (journey.choices) takeGift(journey, journey.offer[Math.floor(random() * journey.offer.length)]!, random);
    }
    // The stage at which the journey stops doesn't count: a stageId of 8 gives 7.
    return journey.stageId - 1;
  }));
  return [Math.min(...ends), Math.max(...ends)];
}
