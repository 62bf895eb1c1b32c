import { ConstLO } from '#client/config/ConstLO';
import { ADV_FUNTION_NAME_TO_KEY, FILM_SECONDS, type ADV_FUNTION_NAME } from '#client/rules/advertisements';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';

/** The advertisements of one place that a player has watched today, and when the last one was. */
export type Watched = { watchedAdNum: number; watchAdTime: number };

/** The film that a player has seen last, or is seeing: where, and since when. An empty place stands for one that has been paid. */
const filmOf = (player: Player) => player.part('Film', () => ({ place: '', since: 0 }));

export function beginAd(player: Player, place: string): void {
  demand(Object.hasOwn(ADV_FUNTION_NAME_TO_KEY, place), ErrorCode.BadValue);
  Object.assign(filmOf(player), { place, since: player.game.clock.now });
}

/**
 * Every place asks here before it gives anything for an advertisement: each film pays once, where it was watched, and
 * not before its end. Testers are believed.
 *
 * With `watched` it also counts, or refuses, by `limits`: the constant with the most a day, and the seconds between two.
 */
export function watchAd(player: Player, place: ADV_FUNTION_NAME, watched?: Watched, limits = ''): void {
  const { clock, parts } = player.game;
  const film = filmOf(player);
  const isSeen = film.place === place && clock.now >= film.since + FILM_SECONDS;
  demand(isSeen || parts.testMode, ErrorCode.NotNow);
  film.place = '';
  if (!watched) return;
  const [most, pause] = ConstLO.json<[number, number]>(limits)!;
  demand(watched.watchedAdNum < most, ErrorCode.LimitReached);
  demand(clock.now >= watched.watchAdTime + pause, ErrorCode.NotNow);
  watched.watchedAdNum++;
  watched.watchAdTime = clock.now;
}
