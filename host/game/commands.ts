import { DAY_SECONDS } from '#client/rules/serverDate';
import type { AnswerFault, Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { registerActivityCommand } from '#host/module/activity/commands';
import { startTrial, type TrialBattle } from '#host/module/battle/battles';
import { addGiftCode } from '#host/module/community/giftCodes';
import { hasten } from '#host/module/guildWar/course';
import { codeOf } from '#host/module/player/phone';

type Whose = { account: string; server?: number };
type Kept = { part?: string; collection?: string; id?: string | number; set?: object };

/** What tests and developers may do to the game. */
export function registerCommands(game: Game): void {
  const { control } = game.parts;

  control.register('clock', ({ days = 0, seconds = 0, speed }: { days?: number; seconds?: number; speed?: number }) => {
    const toMidnight = days > 0 ? game.clock.leftToday + (days - 1) * DAY_SECONDS : 0;
    game.clock.move(toMidnight + seconds, speed);
    game.tick(Infinity);
    return { now: game.clock.now };
  });

  /**
   * Reads a player's state, or what a server module keeps: its part, its collection, or one record of that. Takes over
   * what `set` holds before. The client learns of it when it enters anew.
   */
  control.register('state', ({ part, collection, id, set = {}, ...whose }: Whose & Kept) => {
    const player = find(game, whose);
    if (collection && id === undefined) return player.collection(collection).all;
    const kept = () => (collection ? player.collection(collection).get(id!) : part ? player.storedPart(part) : player.state);
    return game.change(() => Object.assign(kept() ?? {}, set));
  });

  control.register('push', ({ message, values, ...whose }: Whose & { message: string; values?: object }) => {
    const entry = game.modules.flatMap(({ define }) => define.messages).find(({ record }) => record.name === message);
    if (!entry) throw new Error(`no message ${message}`);
    find(game, whose).push(entry.record, values);
  });

  control.register('fail', ({ reply, times, ...fault }: AnswerFault & { reply: string; times?: number }) => game.faults.expect(reply, fault, times));

  /** In place of the message that would bring it to the player's phone. */
  control.register('phoneCode', (whose: Whose) => ({ code: codeOf(find(game, whose)) }));

  /**
   * Lets a player watch a battle: `battle {"account": "ann", "attack": ["赤尾", "41001105@80"], "defence": ["42000101"]}`.
   * With `live` his game fights it; `type` is that of a mode, see `EBattleType_Battle_Enum`.
   */
  control.register('battle', (values: Whose & TrialBattle) => game.change(() => startTrial(find(game, values), values)));

  registerActivityCommand(game);
  control.register('giftCode', (values: Parameters<typeof addGiftCode>[1]) => addGiftCode(game, values));

  /** The guild war in minutes: a season begins at once. With `"short": false` the calendar holds again. */
  control.register('war', ({ short = true }: { short?: boolean }) => game.change(() => hasten(game, short)));

  /** Cuts the connection; the session goes on. */
  control.register('drop', (whose: Whose) => game.sessionOf(find(game, whose))?.close());
}

function find(game: Game, { account, server = 1 }: Whose): Player {
  const player = game.playerOf(account, server);
  if (!player) throw new Error(`${account} has no role on server ${server}`);
  return player;
}
