import { QualifyingLevelLO } from '#client/config/lo/QualifyingLevelLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { seeded } from '#client/rules/random';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { isRobot } from '#host/game/robots';
import { contestants, PRACTICE } from '#host/module/arena/contestants';
import { world } from '#host/module/arena/zones';
import type { Board, Placed } from '#host/store/Board';

/** Players of all servers are spread over so many areas. */
export const AREAS = 3;
export const areaOf = (playerId: number): number => (playerId % AREAS) + 1;

/** Who stands how high in an area. */
export const ladderOf = (game: Game, area: number): Board => world(game).board(`qualifying ${area}`);
export const levelOf = ({ game, id }: Player): number => ladderOf(game, areaOf(id)).scoreOf(id) ?? 1;

/** Everybody who takes part, by his fight power. */
export const everybody = (game: Game): Placed[] => game.realms.flatMap((realm) => contestants(realm, Module.Qualifying));

/** Whom one may meet. */
export const sparringPartners = (game: Game): Placed[] => game.realms.flatMap((realm) => contestants(realm, Module.Qualifying, undefined, PRACTICE));

/** Those whom nobody plays climb with their power, a few stars a day more or less. */
export function climb(game: Game): void {
  const { day } = game.clock;
  const state = world(game).part('Qualifying', () => ({ day: 0 }));
  if (state.day === day) return;
  state.day = day;
  const all = everybody(game).sort((a, b) => b.score - a.score);
  const top = QualifyingLevelLO.store.length;
  all.forEach(({ member }, place) => {
    if (!isRobot(member)) return;
    const height = (1 - place / all.length) ** 2 * top * 0.9;
    const level = Math.round(height + (seeded(member + day)() - 0.5) * 8);
    ladderOf(game, areaOf(member)).set(member, Math.min(top, Math.max(1, level)));
  });
}
