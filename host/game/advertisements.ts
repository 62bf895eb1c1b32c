import { ConstLO } from '#client/config/ConstLO';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';

/** The advertisements of one place that a player has watched today, and when the last one was. */
export type Watched = { watchedAdNum: number; watchAdTime: number };

/**
 * Counts one more, or refuses it. No advertiser tells this host who has watched what: only testers are believed.
 * `limits`: the constant with the most a day, and the seconds between two.
 */
export function watchAd(player: Player, watched: Watched, limits: string): void {
  const { clock, parts } = player.game;
  const [most, pause] = ConstLO.json<[number, number]>(limits)!;
  demand(parts.testMode, ErrorCode.NotNow);
  demand(watched.watchedAdNum < most, ErrorCode.LimitReached);
  demand(clock.now >= watched.watchAdTime + pause, ErrorCode.NotNow);
  watched.watchedAdNum++;
  watched.watchAdTime = clock.now;
}
