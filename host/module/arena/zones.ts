import { MODULE_Common_Enum as Module, ServerArenaType_Common_Enum as Zone } from '#client/proxy/proto/CommonProto';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { Realm } from '#host/game/Realm';
import { contestants } from '#host/module/arena/contestants';
import type { Board, Placed } from '#host/store/Board';

export const ZONES = [Zone.Normal, Zone.Master, Zone.Peak];
/** When the zones open, so many of the strongest go into each, from the top. */
const FIRST = { [Zone.Peak]: 20, [Zone.Master]: 60 };
/** So many leave a zone at the end of a season, up and down. */
const [RISING, FALLING] = [10, 10];

/** Where the players of all servers meet. */
export const world = (game: Game): Realm => new Realm(game, 0);
export const zoneBoard = (game: Game, zone: Zone): Board => world(game).board(`zone ${zone}`);

/** Whoever isn't named belongs to the first zone. */
const homes = (game: Game): Record<number, Zone> => world(game).part('ServerArena', () => ({ zones: {} as Record<number, Zone>, isSettled: false })).zones;
export const zoneOf = ({ game, id }: Player): Zone => homes(game)[id] ?? Zone.Normal;

/** Those of all servers who belong to a zone, by their fight power. */
export function zoneMembers(game: Game, zone: Zone): Placed[] {
  const all = game.realms.flatMap((realm) => contestants(realm, Module.ServerArena)).sort((a, b) => b.score - a.score);
  const state = world(game).part('ServerArena', () => ({ zones: {} as Record<number, Zone>, isSettled: false }));
  if (!state.isSettled && all.length) {
    state.isSettled = true;
    all.slice(0, FIRST[Zone.Master]).forEach(({ member }, place) => (state.zones[member] = place < FIRST[Zone.Peak] ? Zone.Peak : Zone.Master));
  }
  return all.filter(({ member }) => (state.zones[member] ?? Zone.Normal) === zone);
}

/** The first of each zone move up, the last move down. Answers who did. */
export function moveZones(game: Game): { risen: number[]; fallen: number[] } {
  const orders = new Map(ZONES.map((zone) => [zone, zoneBoard(game, zone).all().map(({ member }) => member)]));
  const zones = homes(game);
  const [risen, fallen]: [number[], number[]] = [[], []];
  for (const zone of ZONES) {
    const members = orders.get(zone)!;
    // Nobody moves both ways where few compete.
    const half = Math.floor(members.length / 2);
    for (const id of zone === Zone.Peak ? [] : members.slice(0, Math.min(RISING, half))) {
      zones[id] = zone + 1;
      risen.push(id);
    }
    for (const id of zone === Zone.Normal || !half ? [] : members.slice(-Math.min(FALLING, half))) {
      zones[id] = zone - 1;
      fallen.push(id);
    }
  }
  return { risen, fallen };
}
