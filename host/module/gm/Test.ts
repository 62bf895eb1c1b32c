/*
 * Runs commands from a table on behalf of the asking player, on hosts whose testMode is set. A
 * request names the command and carries its arguments as JSON text; each command checks its own
 * arguments before it changes anything.
 */
import { Json } from '#client/extension/stream/Json';
import { TestDefine } from '#client/proxy/define/TestDefine';
import { ErrorCode } from '#client/rules/ErrorCode';
import { present, type Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';

type Command = (player: Player, extra: Record<string, unknown>) => void;

const COMMANDS: { [cmd: string]: Command | undefined } = {
  // Rewards arrive as JSON text inside the JSON of extra, so they are parsed a second time here.
  AddRewards(player, { rewards }) {
    const entries = Json.parse<Entry[]>(String(rewards));
    demand(Array.isArray(entries) && entries.every(isEntry), ErrorCode.BadValue);
    present(player, entries);
  },
};

/** What testers ask for from inside the game. */
export const Test = serverModule(TestDefine, {
  MakeTestOper(player, { cmd = '', extra = '' }) {
    demand(player.game.parts.testMode, ErrorCode.NotNow);
    // Names inherited from Object, such as toString, would otherwise pass for commands.
    const command = Object.hasOwn(COMMANDS, cmd) && COMMANDS[cmd];
    demand(command, ErrorCode.BadValue);
    command(player, Json.parse<Record<string, unknown>>(extra) ?? {});
  },
});

function isEntry(entry: unknown): boolean {
  // [1, 2, 3] passes; [1, 2, 0], [1, 2] and [1, 2, 0.5] do not.
  return Array.isArray(entry) && entry.length === 3 && entry.every((value) => Number.isSafeInteger(value) && value > 0);
}
