import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { attemptCosts } from '#client/rules/attempts';
import { ErrorCode } from '#client/rules/ErrorCode';
import { pay } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';

/**
 * Takes what `num` further attempts of a mode cost today; the caller counts them. `seen`: how many the player's screen
 * says he has bought, and thus the price that he has agreed to.
 */
export function payAttempts(player: Player, module: MODULE_Common_Enum, num: number, seen: number, bought: number, most: number) {
  demand(num > 0, ErrorCode.BadValue);
  demand(seen === bought, ErrorCode.AlreadyDone);
  demand(bought + num <= most, ErrorCode.LimitReached);
  return pay(player, attemptCosts(module, bought, num));
}
