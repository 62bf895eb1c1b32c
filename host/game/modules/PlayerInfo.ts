/*
 * Answers requests for money and for the records of players, one's own or those of others by id.
 * `found` and `all` take the function that builds the card, so base info and public card share the
 * same handling of ids: a single unknown id is refused, while a list gives what it can.
 */
import { PlayerInfoDefine } from '#client/proxy/define/PlayerInfoDefine';
import { ErrorCode } from '#client/rules/ErrorCode';
import { baseInfo, ownRecord, publicCard } from '#host/game/cards';
import type { Game } from '#host/game/Game';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';

const LONGEST_LIST = 200;

export const PlayerInfo = serverModule(PlayerInfoDefine, {
  GetPlayerMoney: ({ state }) => ({ money: state.money }),
  GetPlayerInfo: (player) => ({ info: ownRecord(player) }),

  GetBasePlayerInfo: ({ game }, { playerId }) => ({ baseInfo: found(baseInfo, game, playerId) }),
  GetGPBasePlayerInfo: ({ game }, { playerId }) => ({ baseInfo: found(baseInfo, game, playerId) }),
  GetMultiBasePlayerInfos: ({ game }, { playerIds }) => ({ baseInfos: all(baseInfo, game, playerIds) }),

  GetPublicPlayer: ({ game }, { playerId }) => ({ publicPlayer: found(publicCard, game, playerId) }),
  GetGPPublicPlayer: ({ game }, { playerId }) => ({ publicPlayer: found(publicCard, game, playerId) }),
  GetPublicPlayers: ({ game }, { playerIds }) => ({ publicPlayers: all(publicCard, game, playerIds) }),
});

function found<T>(look: (game: Game, id: number) => T | null, game: Game, id = 0): T {
  const card = look(game, id);
  demand(card, ErrorCode.BadValue);
  return card;
}

/** Ids that are nobody's are left out. */
function all<T>(look: (game: Game, id: number) => T | null, game: Game, ids: readonly number[] = []): T[] {
  // Checked before the first lookup, so a list of 201 ids costs no work.
  demand(ids.length <= LONGEST_LIST, ErrorCode.BadValue);
  // The order of the ids stays, and an id given twice gives two cards.
  return ids.flatMap((id) => look(game, id) ?? []);
}
