/*
 * Answers the requests about a boss who changes with the weekday and keeps no wounds from one
 * fight to the next. Tries, parcels and the best hurt of the day are kept by invaderBouts; a new
 * record also goes to the realm's board. That board is brought up to date only when somebody reads
 * it or sets a record, by todaysBoard.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { TrialBossBossLO } from '#client/config/lo/TrialBossBossLO';
import { TrialBossTargetLO } from '#client/config/lo/TrialBossTargetLO';
import { TrialBossDefine } from '#client/proxy/define/TrialBossDefine';
import { EAttrType_Battle_Enum as Attr, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { Contender } from '#client/rules/battle/team';
import { FEARED, fearsOn, ragingBoss, usualHurt } from '#client/rules/boss';
import { serverWeekday } from '#client/rules/serverDate';
import { did } from '#host/game/deeds';
import { rankingOf } from '#host/game/rankings';
import type { Realm } from '#host/game/Realm';
import { isRobot } from '#host/game/robots';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { contestants } from '#host/module/arena/contestants';
import { Bouts } from '#host/module/boss/Bouts';
import { hourOf, luckOf } from '#host/module/boss/neighbours';
import type { Board } from '#host/store/Board';

const MODULE = Module.TrialBoss;
export const invaderBouts = new Bouts(MODULE, EBattleType_Battle_Enum.EBattleTypeTrialBoss, 'trialBoss');

/** Another monster comes to town every day. Nobody brings him down: what counts is how hard he was hit. */
export const TrialBoss = serverModule(TrialBossDefine, {
  GetTrialBossInfo(player) {
    demandUnlocked(player, MODULE);
    return { info: invaderBouts.told(player) };
  },

  ChallengeTrialBoss(player) {
    demandUnlocked(player, MODULE);
    // The weekday serves as the boss's code, in his own table and in that of the targets.
    const weekday = serverWeekday(player.game.clock.now);
    const targets = TrialBossTargetLO.store.getValues().filter(({ boss }) => boss === weekday);
    const feared = fearsOn(weekday);
    const { outcome } = invaderBouts.fight(player, ragingBoss(TrialBossBossLO.get(weekday)!), targets,
      (hero) => (feared.includes(HeroLO.get(hero.code)!.profession) ? stronger(hero) : hero));
    did(player, Deed.TrialBossTimes);
    // The board holds a player's best hurt, not a sum, so a weaker second fight leaves it alone.
    // Going through todaysBoard clears yesterday's scores before this one is set.
    if (outcome.isNewRecord) todaysBoard(player.realm).set(player.id, outcome.hurt);
    return { ...outcome, info: invaderBouts.told(player) };
  },

  BuyTrialBossTimes(player, { num, buyCount }) {
    demandUnlocked(player, MODULE);
    return { ...invaderBouts.buy(player, num, buyCount), info: invaderBouts.told(player) };
  },
}, {
  rankings: { [Ranking.RankingTypeTrialBossHurt]: { board: ({ realm }) => todaysBoard(realm) } },
});

/**
 * Returns a copy, so that the bonus ends with the fight and the hero passed in keeps his own
 * attack.
 */
const stronger = (hero: Contender): Contender => ({
  ...hero,
  attributes: { ...hero.attributes, [Attr.Atk]: Math.round((hero.attributes[Attr.Atk] ?? 0) * FEARED) },
});

/** Each day has its own. Whom nobody plays comes at his hour, and stands there as soon as somebody looks. */
function todaysBoard(realm: Realm): Board {
  const { now, day } = realm.game.clock;
  const board = rankingOf(realm, Ranking.RankingTypeTrialBossHurt);
  const today = realm.today('TrialBoss', () => ({ until: 0 }));
  // Still 0 only before the first look of a day, when the board holds an earlier day's scores.
  if (!today.until) board.clear();
  for (const { member, score } of contestants(realm, MODULE)) {
    const at = day + hourOf(member) * 3600;
    // Between the last look and now, so a robot scores once a day. One due at 9.5 comes at day +
    // 34200: a look at 9:00 misses him, one at 10:00 sets him, and one at 11:00 passes him over
    // because until is then 10:00.
    if (isRobot(member) && at > today.until && at <= now) board.set(member, Math.ceil(usualHurt(score) * luckOf(member, day)));
  }
  today.until = now;
  return board;
}
