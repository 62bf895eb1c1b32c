/*
 * Handles the looks of the summoner: which ones a player owns, buying one, wearing one and
 * claiming its handbook entry. Ownership has two sources, the config row for starting looks and
 * the `skins` list for bought ones, and `isOwned` joins them for the handlers. The look being worn
 * is kept apart in `dermaCode`, so changing it touches neither source.
 */
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import { SummonerDermaDefine } from '#client/proxy/define/SummonerDermaDefine';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { seeded } from '#client/rules/random';
import { pay } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { claimsOf, met } from '#host/module/handBook/book';
import { summonerOf } from '#host/module/summoner/Summoner';

const KIND = EEntityType_Common_Enum.EEntityTypeSummonerDerma;
const isOwned = (player: Player, code: number): boolean => SummonerDermaLO.get(code)?.startDerma === 1 || summonerOf(player).skins.includes(code);

/** Other looks for the player's own character. What an activated one adds stays, whichever he wears. */
export const SummonerDerma = serverModule(SummonerDermaDefine, {
  GetSummonerDermas: (player) => ({
    codes: SummonerDermaLO.store.getValues().filter(({ code }) => isOwned(player, code)).map(({ code }) => code),
  }),

  ActiveSummonerDerma(player, { code = 0 }) {
    const skin = SummonerDermaLO.get(code);
    demand(skin, ErrorCode.BadValue);
    demandUnlocked(player, Module.SummonerDerma);
    // Starting looks are refused here too, so they are never paid for or added to `skins`.
    demand(!isOwned(player, code), ErrorCode.AlreadyDone);
    const clientCost = pay(player, skin.costs);
    summonerOf(player).skins.push(code);
    met(player, KIND, code);
    return { code, info: summonerOf(player), clientCost };
  },

  PutOnSummonerDerma(player, { code = 0 }) {
    // Code 0 needs no ownership and stands for wearing none of the looks in the table.
    demand(code === 0 || isOwned(player, code), ErrorCode.BadValue);
    summonerOf(player).dermaCode = code;
    return { info: summonerOf(player) };
  },

  ActivateSummonerDermaHandbook: claimsOf(KIND),
}, {
  /** Everybody has his own taste. */
  grow(robot) {
    const skins = SummonerDermaLO.store.getValues();
    // The seed comes from the robot's id, so the same robot gets the same look each time. With 4
    // looks a draw of 0.6 gives floor(2.4), index 2; an empty table gives 0. The look is worn
    // without being added to `skins`.
    summonerOf(robot).dermaCode = skins[Math.floor(seeded(robot.id * 17)() * skins.length)]?.code ?? 0;
  },
  enter(player) {
    // Starting looks never pass through ActiveSummonerDerma, so this is where they are reported to
    // the handbook.
    for (const { code } of SummonerDermaLO.store.getValues()) if (isOwned(player, code)) met(player, KIND, code);
  },
});
