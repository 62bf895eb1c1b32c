/*
 * Rearranges a player's party inside the maze and revives its fallen heroes. Both requests change
 * the maze that `mazeOf` returns and build their answer from `infoFor` afterwards, so the client
 * gets the new state.
 */
import { AbyssMazeHeroDefine } from '#client/proxy/define/AbyssMazeHeroDefine';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { MazeEvent } from '#client/rules/abyssMaze/board';
import { attemptCosts } from '#client/rules/attempts';
import { ErrorCode } from '#client/rules/ErrorCode';
import { pay } from '#host/game/booking';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { infoFor, mazeOf } from '#host/module/abyssMaze/AbyssMaze';
import { wake } from '#host/module/abyssMaze/maze';
import { changePlaces, fillPlaces } from '#host/module/party/party';

/** Who has come along into the maze. */
export const AbyssMazeHero = serverModule(AbyssMazeHeroDefine, {
  ChangePlaces(player, { places = [] }) {
    changePlaces(mazeOf(player), [...places]);
    return { info: infoFor(player) };
  },

  Rise(player, { uuid = '' }) {
    const maze = mazeOf(player);
    // `wake` sets life to 0.5 whatever it was and counts on finding the uuid, so living and
    // unknown heroes are refused here.
    demand(maze.heroes.some((hero) => hero.uuid === uuid && hero.life === 0), ErrorCode.BadValue);
    const hasPotion = (maze.tools[MazeEvent.Potion] ?? 0) > 0;
    // The first paid revival is priced with 0, the second with 1. A potion leaves `risen` alone,
    // so it doesn't raise the next price.
    const clientCost = hasPotion ? undefined : pay(player, attemptCosts(MODULE_Common_Enum.AbyssMaze, maze.risen++, 1));
    if (hasPotion) maze.tools[MazeEvent.Potion]!--;
    wake(maze, uuid);
    fillPlaces(maze);
    return { clientCost, info: infoFor(player) };
  },
});
