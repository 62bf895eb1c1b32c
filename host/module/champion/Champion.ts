import { ChampionLO } from '#client/config/lo/ChampionLO';
import { ChampionDefine } from '#client/proxy/define/ChampionDefine';
import { EBattleResult_Battle_Enum, EBattleSide_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { battleTeam, creepContender, type Contender } from '#client/rules/battle/team';
import { KEYS_BOUGHT, listed, tenantsOf } from '#client/rules/champion';
import { ErrorCode } from '#client/rules/ErrorCode';
import { seeded } from '#client/rules/random';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { payAttempts } from '#host/game/attempts';
import { grant, missing, pay } from '#host/game/booking';
import { achieved, did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import type { Realm } from '#host/game/Realm';
import { demand } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { fightOut, ownSide, showBattle } from '#host/module/battle/battles';
import { keys, nextKeyAt, recoverKeys } from '#host/module/champion/keys';
import { notePass, passesFor } from '#host/module/champion/passes';
import { infoOf } from '#host/module/player/cards';

const MODULE = Module.Champion;
/** Those whom nobody plays get no further than their keys have taken them since they came: the laziest use so many a day, the keenest all. */
const [FEWEST_KEYS, ALL_KEYS] = [4, 11];
export const towerOf = (player: Player): { id: number; rewards: number[] } => player.part('Champion', () => ({ id: 1, rewards: [] }));
const todayOf = (player: Player) => player.today('Champion', () => ({ bought: 0 }));

/** A tower of floors, each with its tenant. A lost fight costs no key. */
export const Champion = serverModule(ChampionDefine, {
  GetChampionInfo(player) {
    demandUnlocked(player, MODULE);
    return { clientReward: recoverKeys(player), info: infoFor(player) };
  },

  ChampionChallenge(player, { id = 0 }) {
    demandUnlocked(player, MODULE);
    const tower = towerOf(player);
    const floor = ChampionLO.get(id);
    demand(floor, ErrorCode.BadValue);
    demand(id === tower.id, ErrorCode.AlreadyDone);
    const back = recoverKeys(player);
    demand(missing(player, [keys(1)]).length === 0, ErrorCode.NotEnough);
    const battle = tried(player, floor);
    did(player, Deed.ChampionTimes);
    const hasWon = battle.result === EBattleResult_Battle_Enum.EBattleResultWin;
    if (!hasWon) {
      showBattle(player, battle);
      return { clientReward: back, info: infoFor(player) };
    }
    const clientCost = pay(player, [keys(1)]);
    tower.id++;
    rankingOf(player.realm, Ranking.RankingTypeChampion).set(player.id, id);
    achieved(player, Deed.ChampionLayer, id);
    notePass(player, id, battle.uuid);
    const clientReward = grant(player, listed(floor.passReward));
    showBattle(player, Object.assign(battle, { clientReward }));
    if (back) clientReward.items.push(...back.items);
    return { clientReward, clientCost, info: infoFor(player) };
  },

  ChampionAchievement(player, { id = 0 }) {
    const { id: next, rewards } = towerOf(player);
    const box = listed(ChampionLO.get(id)?.achievementReward ?? '');
    demand(box.length, ErrorCode.BadValue);
    demand(next > id, ErrorCode.NotNow);
    demand(!rewards.includes(id), ErrorCode.AlreadyDone);
    rewards.push(id);
    return { clientReward: grant(player, box), info: infoFor(player) };
  },

  BuyKeys(player, { num = 0, buyCount = 0 }) {
    demandUnlocked(player, MODULE);
    const today = todayOf(player);
    const clientCost = payAttempts(player, MODULE, num, buyCount, today.bought, KEYS_BOUGHT);
    today.bought += num;
    return { clientCost, clientReward: grant(player, [keys(num)]), info: infoFor(player) };
  },

  GetPassInfo(player, { id = 0 }) {
    const floor = ChampionLO.get(id);
    demand(floor, ErrorCode.BadValue);
    const attempt = (other: Player): BattleVo | null => {
      const battle = tried(other, floor);
      return battle.result === EBattleResult_Battle_Enum.EBattleResultWin ? battle : null;
    };
    return { passes: passesFor(player, id, attempt).map(({ playerId, battleUuid }) => ({ baseInfo: infoOf(player.game.player(playerId)!), battleUuid })) };
  },
}, {
  rankings: {
    [Ranking.RankingTypeChampion]: {
      board({ realm }) {
        climb(realm);
        return rankingOf(realm, Ranking.RankingTypeChampion);
      },
    },
  },
});

function tried(player: Player, floor: ChampionLO): BattleVo {
  const tenants = tenantsOf(floor).flatMap((place, index): [number, Contender][] => (place ? [[index + 1, creepContender(...place)]] : []));
  const battle = Object.assign(new BattleVo(), { battleType: EBattleType_Battle_Enum.EBattleTypeChampion });
  battle.teams.add(ownSide(player, MODULE)).add(battleTeam(EBattleSide_Battle_Enum.EBattleSideDefence, Object.fromEntries(tenants)));
  return fightOut(player, battle);
}

/** Those whom nobody plays climb as far as their power takes them, once a day. */
function climb(realm: Realm): void {
  const { day, now } = realm.game.clock;
  const state = realm.part('Champion', () => ({ day: 0 }));
  if (state.day === day) return;
  state.day = day;
  const floors = ChampionLO.store.getValues();
  for (const { member, score } of rankingOf(realm, Ranking.RankingTypeFightCap).all()) {
    if (!isRobot(member)) continue;
    const highest = floors.filter(({ fightCapacity }) => fightCapacity <= score).length;
    const days = Math.floor((now - realm.game.player(member)!.state.createDt) / DAY_SECONDS) + 1;
    const keysADay = FEWEST_KEYS + (ALL_KEYS - FEWEST_KEYS) * seeded(member)();
    if (highest) rankingOf(realm, Ranking.RankingTypeChampion).set(member, Math.min(highest, Math.ceil(days * keysADay)));
  }
}

function infoFor(player: Player) {
  const { id, rewards } = towerOf(player);
  return { id, rewards, recoverDt: nextKeyAt(player), buyCount: todayOf(player).bought };
}
