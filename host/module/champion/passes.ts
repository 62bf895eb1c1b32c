import { ChampionLO } from '#client/config/lo/ChampionLO';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import type { Realm } from '#host/game/Realm';
import { isRobot } from '#host/game/robots';
import { forgetBattle, rememberBattle } from '#host/module/battle/battles';

const SHOWN = 5;
/** So strong, beside what a floor asks for, are those who have tried it, until one has made it. */
const TRIES = [0.7, 0.85, 1, 1.15, 1.4, 1.8, 2.4, 3.2];
const ENOUGH = 2;

export type Pass = { playerId: number; power: number; battleUuid: string };
const passesOf = (realm: Realm) => realm.collection<{ passes: Pass[]; isAsked?: boolean }>('tower');

/** Of those who have got past a floor only the least strong are of interest. */
export function notePass(player: Player, floor: number, battleUuid: string): void {
  const { game, realm, id, state } = player;
  const kept = passesOf(realm).get(floor) ?? passesOf(realm).set(floor, { passes: [] });
  rememberBattle(game, battleUuid);
  const all = [...kept.passes, { playerId: id, power: state.fightCap, battleUuid }].sort((a, b) => a.power - b.power);
  const best = all.filter((pass, index) => all.findIndex(({ playerId }) => playerId === pass.playerId) === index).slice(0, SHOWN);
  for (const pass of all) if (!best.includes(pass)) forgetBattle(game, pass.battleUuid);
  kept.passes = best;
}

/** Who is stuck sees how others did it. Whom nobody plays has tried it too, as soon as somebody asks. */
export function passesFor(player: Player, floor: number, attempt: (other: Player) => BattleVo | null): readonly Pass[] {
  const { game, realm } = player;
  const kept = passesOf(realm).get(floor) ?? passesOf(realm).set(floor, { passes: [] });
  if (!kept.isAsked) {
    kept.isAsked = true;
    const { fightCapacity } = ChampionLO.get(floor)!;
    let passed = 0;
    for (const share of TRIES) {
      const other = rankingOf(realm, Ranking.RankingTypeFightCap).near(fightCapacity * share, 4).find(({ member }) => isRobot(member));
      const battle = other && passed < ENOUGH && attempt(game.player(other.member)!);
      if (!battle) continue;
      notePass(game.player(other.member)!, floor, battle.uuid);
      passed++;
    }
  }
  return passesOf(realm).get(floor)!.passes;
}
