import type { TrialBossTargetLO } from '#client/config/lo/TrialBossTargetLO';
import { EBattleSide_Battle_Enum as Side, type EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { battleTeam, type Contender } from '#client/rules/battle/team';
import { BOSS_ROUNDS, BOSS_TRIES, targetsPassed } from '#client/rules/boss';
import { ErrorCode } from '#client/rules/ErrorCode';
import { incomeOf, type IncomeSource } from '#client/rules/income';
import { payAttempts } from '#host/game/attempts';
import { entriesOf, grant } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { fightOut, ownSide, showBattle } from '#host/module/battle/battles';

type Targets = readonly Pick<TrialBossTargetLO, 'hurt' | 'rewards'>[];

/**
 * Challenges of a boss whom one fights for damage: whoever passes a target for the first time on a day gets its parcel. A
 * challenge that was bought seldom passes another one, so it also pays what the boss is worth on a day.
 */
export class Bouts {
  constructor(private readonly module: MODULE_Common_Enum, private readonly battleType: EBattleType_Battle_Enum, private readonly source: IncomeSource) {}

  today(player: Player) {
    return player.today(`Boss ${this.module}`, () => ({ fights: 0, buyTimes: 0, maxHurt: 0, achieved: 0 }));
  }

  told(player: Player) {
    const { fights, ...state } = this.today(player);
    return { ...state, times: BOSS_TRIES.free + state.buyTimes - fights };
  }

  buy(player: Player, num = 0, buyCount = 0) {
    const today = this.today(player);
    const clientCost = payAttempts(player, this.module, num, buyCount, today.buyTimes, BOSS_TRIES.bought);
    today.buyTimes += num;
    return { clientCost };
  }

  /** `prepare` changes the player's heroes for this boss. `life`: what the boss has left. */
  fight(player: Player, boss: Readonly<Record<number, Contender>>, targets: Targets, prepare?: (hero: Contender) => Contender) {
    const today = this.today(player);
    demand(this.told(player).times > 0, ErrorCode.LimitReached);
    const battle = Object.assign(new BattleVo(), { battleType: this.battleType, maxRound: BOSS_ROUNDS });
    battle.teams.add(ownSide(player, this.module, Side.EBattleSideAttack, [], prepare)).add(battleTeam(Side.EBattleSideDefence, boss));
    demand(battle.teams[0]!.entities.length, ErrorCode.NotNow);
    const { entityId } = battle.teams[1]!.entities[0]!;
    fightOut(player, battle);
    // What he heals was dealt all the same, and the blow that fells him counts whole.
    const { totalInjury, overkill } = battle.entityResults.find((result) => result.entityId === entityId)!;
    const hurt = totalInjury + overkill;
    const isNewRecord = hurt > today.maxHurt;
    const passed = Math.max(today.achieved, targetsPassed(targets, hurt));
    const parcels = targets.slice(today.achieved, passed);
    const isBought = today.fights >= BOSS_TRIES.free;
    const rewards = [...parcels.flatMap((parcel) => entriesOf(parcel.rewards)), ...(isBought ? incomeOf(this.source, player.state.riskLayer) : [])];
    today.fights++;
    today.maxHurt = Math.max(today.maxHurt, hurt);
    today.achieved = passed;
    const clientReward = rewards.length ? grant(player, rewards) : undefined;
    showBattle(player, battle);
    return {
      outcome: { battleUuid: battle.uuid, hurt, isNewRecord, achieveNum: parcels.length, clientReward },
      left: Math.max(0, Math.ceil(battle.entityLifeResult.getValue(entityId)!)),
    };
  }
}
