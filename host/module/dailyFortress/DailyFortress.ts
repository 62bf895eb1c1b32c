/*
 * Runs the ruins of the day: checks that a stage may be entered, fights it out, pays a win and
 * sells further challenges. Wins and purchases are counted per day, passed stages for good, and
 * `infoFor` works out from them what the client is told. `ChallengeFortress` uses that same number
 * to decide whether a fight is allowed, so the display and the rule can't drift apart.
 */
import { DailyFortressStageLO } from '#client/config/lo/DailyFortressStageLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { VipLO } from '#client/config/lo/VipLO';
import { DailyFortressDefine } from '#client/proxy/define/DailyFortressDefine';
import {
  EAttrType_Battle_Enum as Attr,
  EBattleResult_Battle_Enum,
  EBattleSide_Battle_Enum as Side,
  EBattleType_Battle_Enum,
} from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { battleTeam, creepContender, type Contender } from '#client/rules/battle/team';
import { listed, tenantsOf } from '#client/rules/champion';
import { AT_HOME, chapterOf, FORTRESS, isOpenOn, racesAtHome } from '#client/rules/dailyFortress';
import { ErrorCode } from '#client/rules/ErrorCode';
import { serverWeekday } from '#client/rules/serverDate';
import { payAttempts } from '#host/game/attempts';
import { grant } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { extraRuinsOf } from '#host/module/activity/boost';
import { fightOut, ownSide, showBattle } from '#host/module/battle/battles';
import { vipOf } from '#host/module/player/vip';

const MODULE = Module.DailyFortress;
/**
 * Hands out the stored list itself, so a push on it is kept.
 */
const passedBy = (player: Player): number[] => player.part('DailyFortress', () => ({ passed: [] as number[] })).passed;
const todayOf = (player: Player) => player.today('DailyFortress', () => ({ won: 0, bought: 0 }));

/** Ruins that open on their weekdays. A lost fight costs no challenge. */
export const DailyFortress = serverModule(DailyFortressDefine, {
  GetDailyFortressInfo(player) {
    demandUnlocked(player, MODULE);
    return { info: infoFor(player) };
  },

  ChallengeFortress(player, { code = 0 }) {
    demandUnlocked(player, MODULE);
    const stage = DailyFortressStageLO.get(code);
    const chapter = chapterOf(code);
    demand(stage && chapter, ErrorCode.BadValue);
    const weekday = serverWeekday(player.game.clock.now);
    // The layer must be past the one of the stage: with a `hangUpSystemId` of 40, a player at 40
    // is refused and one at 41 gets in.
    demand(isOpenOn(chapter, weekday) && player.state.riskLayer > stage.hangUpSystemId, ErrorCode.NotNow);
    demand(infoFor(player).cTimes > 0, ErrorCode.LimitReached);
    const battle = Object.assign(new BattleVo(), { battleType: EBattleType_Battle_Enum.EBattleTypeDailyFortress });
    // Numbers the places from 1 and leaves out empty ones without moving the rest up: guards on
    // the first and third place stay at 1 and 3.
    const guards = tenantsOf(stage).flatMap((place, index): [number, Contender][] => (place ? [[index + 1, creepContender(...place)]] : []));
    const races = racesAtHome(chapter, weekday);
    // Heroes of the races at home today fight with raised attributes; the others go in as they
    // are.
    battle.teams.add(ownSide(player, MODULE, Side.EBattleSideAttack, [], (hero) => (races.includes(HeroLO.get(hero.code)!.race) ? stronger(hero) : hero)))
      .add(battleTeam(Side.EBattleSideDefence, Object.fromEntries(guards)));
    fightOut(player, battle);
    did(player, Deed.DailyFortressChallengeNum);
    // A lost fight returns before `won` is raised, which is why it costs no challenge. The deed
    // above has been counted all the same.
    if (battle.result !== EBattleResult_Battle_Enum.EBattleResultWin) {
      showBattle(player, battle);
      return { info: infoFor(player) };
    }
    todayOf(player).won++;
    const passed = passedBy(player);
    // Must be asked before the code is pushed, or the first prize would never be paid.
    const isFirst = !passed.includes(code);
    if (isFirst) passed.push(code);
    const clientReward = grant(player, [...stage.commonReward.triples, ...(isFirst ? listed(stage.firstReward) : [])]);
    // The reward is put on the battle before it is shown, so it has to be granted by then.
    showBattle(player, Object.assign(battle, { clientReward }));
    return { clientReward, info: infoFor(player) };
  },

  BuyFortressTimes(player, { num = 0, buyCount = 0 }) {
    demandUnlocked(player, MODULE);
    const today = todayOf(player);
    // The VIP level sets how many can be bought in a day. `bought` goes up after the payment, so a
    // refused one doesn't add a challenge.
    const clientCost = payAttempts(player, MODULE, num, buyCount, today.bought, VipLO.get(vipOf(player).level)!.fortressBuyTimes);
    today.bought += num;
    return { clientCost, info: infoFor(player) };
  },
});

/**
 * Returns a copy, leaving the given contender untouched. Attack and life are multiplied and
 * rounded: with a factor of 1.2, 1001 would become 1201. A missing attribute counts as 0.
 */
function stronger(hero: Contender): Contender {
  const raised = [Attr.Atk, Attr.Life].map((type) => [type, Math.round((hero.attributes[type] ?? 0) * AT_HOME)]);
  return { ...hero, attributes: { ...hero.attributes, ...Object.fromEntries(raised) } };
}

function infoFor(player: Player) {
  const { won, bought } = todayOf(player);
  // Bought challenges add to the free ones and wins use them up: three free, one bought and three
  // won leave 3 + 1 - 3 = 1.
  return { cTimes: FORTRESS.times + extraRuinsOf(player) + bought - won, hBuyTimes: bought, passed: passedBy(player) };
}
