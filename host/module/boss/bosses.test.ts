/*
 * Plays both bosses through a real GameServer with test players, and compares the replies with the
 * battle records pushed to them. town builds the world, invade and attack send the challenges, and
 * seen adds up what a record says about the boss. The expected numbers thus come from the record
 * and not from the code that counted the damage.
 */
import type { SBattle_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { SBattleResultP_Battle_S2C } from '#client/proxy/proto/BattleProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import * as King from '#client/proxy/proto/ServerBossProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import * as Trial from '#client/proxy/proto/TrialBossProto';
import { CURE } from '#client/rules/battle/BattleAIReportHelper';
import { ErrorCode } from '#client/rules/ErrorCode';
import { seeded } from '#client/rules/random';
import { grant } from '#host/game/booking';
import { deedsOf } from '#host/game/deeds';
import { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import { kingOf } from '#host/module/boss/king';
import { heroesOf, rosterOf } from '#host/module/hero/heroes';
import { lettersOf } from '#host/module/mail/letters';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const DAY = 86400;

/** Players with a fox of that level, in a world that is open for two weeks. */
async function town(names: readonly string[], level: number, folder = stateFolder()) {
  const server = new GameServer(hostParts(folder));
  const { game } = server;
  // A fixed seed, so that chance falls alike from run to run.
  game.random = seeded(5);
  game.parts.servers.change(1, { openTime: game.clock.now - 14 * DAY });
  const people = await Promise.all(names.map((name) => new TestPlayer(server, name).enter()));
  const players = names.map((name) => game.playerOf(name, 1)!);
  game.change(() => players.forEach((player) => {
    player.state.riskLayer = 100;
    // A second host on the same folder finds the heroes saved by the first, and must not grant
    // another fox.
    if (heroesOf(player).size) return;
    grant(player, [[2, 41000101, 1]]);
    const [fox] = heroesOf(player).all;
    Object.assign(fox!, { level, sectionLevel: 5 });
    rosterOf(player).formation[0] = fox!.uuid;
  }));
  return {
    game,
    people: people as [TestPlayer, TestPlayer],
    players: players as [Player, Player],
    // Moves the host's clock by whole days, so that a week passes without waiting.
    pass: (days: number) => game.parts.control.run('clock', { days }),
  };
}

const invade = (who: TestPlayer) => who.ask(new Trial.ChallengeTrialBoss_TrialBoss_C2S(), Trial.ChallengeTrialBossR_TrialBoss_S2C);
const attack = (who: TestPlayer) => who.ask(new King.ChallengeServerBoss_ServerBoss_C2S(), King.ChallengeServerBossR_ServerBoss_S2C);

function lastBattle({ pushes }: TestPlayer): SBattle_BattleDef_S2C {
  // The last one, since a player who fights several times has a push for each battle.
  return pushes.findLast((push) => push instanceof SBattleResultP_Battle_S2C)!.battle;
}

/** What the steps of the record say. */
function seen({ teams, rounds }: SBattle_BattleDef_S2C) {
  // Bouts adds the player's side first and the boss second.
  const boss = teams[1]!.entities[0]!;
  const steps = [...rounds!].flatMap((round) => [...round.steps]).filter(({ entityId }) => entityId === boss.entityId);
  // Steps on the boss carry either damage or a cure, told apart by the CURE bit in their status.
  const sum = (cures: boolean): number => steps.filter(({ status }) => Boolean(status & CURE) === cures).reduce((all, { value }) => all + value, 0);
  // Lost is his starting life less what his last step leaves, so healing is already taken off;
  // hurt leaves it in. Needs at least one step on the boss.
  return { hurt: sum(false), healed: sum(true), lost: boss.life - steps.at(-1)!.life };
}

test("every weekday's boss counts what the team has dealt, also one who heals himself; parcels drop once a day", async () => {
  const { game, people: [ann], players: [player], pass } = await town(['ann'], 200);
  let hasHealed = false;
  for (let day = 1; day <= 7; day++) {
    const first = await invade(ann);
    const { hurt, healed } = seen(lastBattle(ann));
    hasHealed ||= healed > 0;
    // On a fresh day the first fight is the record, so hurt and maxHurt both equal the damage in
    // the battle record.
    expect([first.hurt, first.info.maxHurt, first.isNewRecord, first.achieveNum > 0]).toEqual([hurt, hurt, true, true]);
    // Holds for a free try only: a bought one would add the day's income to the parcels.
    expect([...first.clientReward!.items].length).toBe(first.achieveNum);
    const second = await invade(ann);
    // The second fight adds just the targets that the first did not reach, and uses up the last
    // free try.
    expect([second.info.achieved, second.info.times]).toEqual([first.achieveNum + second.achieveNum, 0]);
    expect(await invade(ann)).toEqual({ err: ErrorCode.LimitReached });
    pass(1);
  }
  // Two fights on seven days make 14: the refused third one is turned down before it counts as a
  // deed.
  expect([hasHealed, deedsOf(player)[Deed.TrialBossTimes]]).toEqual([true, 14]);
  // Read straight from the ranking, not through todaysBoard, which would clear it now that the day
  // has passed.
  expect(game.change(() => rankingOf(player.realm, Ranking.RankingTypeTrialBossHurt).scoreOf(player.id))).not.toBeNull();
});

test('two hit the king in the same moment: he loses what both records say, and a new host knows it', async () => {
  const folder = stateFolder();
  const { game, people: [ann, bob], players: [player] } = await town(['ann', 'bob'], 200, folder);
  const before = game.change(() => kingOf(player.realm).life);
  const replies = await Promise.all([attack(ann), attack(bob)]);
  const lost = [ann, bob].reduce((sum, who) => sum + seen(lastBattle(who)).lost, 0);
  const { life, lifeMax } = replies[1]!.bossInfo;
  // An unchanged lifeMax shows that the same king still reigns. Bob's fight must start from what
  // Ann's has left, or one of the two losses would be missing from the sum.
  expect([lifeMax, lost > 0, life]).toEqual([before, true, before - lost]);
  // The one who strikes has his reply and is left out of the push, so Ann's latest one tells of
  // Bob's blow.
  expect(ann.pushes.findLast((push) => push instanceof King.BossInfoP_ServerBoss_S2C)!.bossInfo.life).toBe(life);

  const later = await town(['ann'], 200, folder);
  const told = await later.people[0].ask(new King.GetServerBossInfo_ServerBoss_C2S(), King.GetServerBossInfoR_ServerBoss_S2C);
  // Ann's score and her used try come back from the folder along with the king's life: one of two
  // free tries is left.
  expect([told.bossInfo.life, told.info.hurt, told.info.times]).toEqual([life, replies[0]!.hurt, 1]);
});

test('when the king falls, all who have hit him are paid, and the next one takes the throne', async () => {
  const { game, people: [ann, bob], players, pass } = await town(['ann', 'bob'], 200);
  await attack(ann);
  // So little life that Bob's blow is sure to be the last.
  game.change(() => void (kingOf(players[0].realm).life = 10));
  const last = await attack(bob);
  // The first crowning turns code 0 into 1, the next one 1 into 2; the reply is built after the
  // succession.
  expect(last.bossInfo).toMatchObject({ code: 2, fallen: 1 });
  expect(last.hurt, 'the last blow counts whole').toBeGreaterThan(10);
  expect(last.bossInfo.life).toBe(last.bossInfo.lifeMax);
  const lettersFor = (player: Player) =>
    game.change(() => lettersOf(player).all.filter(({ key }) => key === EMailType_Mail_Enum.EMailTypeServerBossPlayerHurt).length);
  // Ann is paid too, though Bob struck the last blow. The filter leaves out letters for guild
  // places.
  expect(players.map(lettersFor)).toEqual([1, 1]);

  // The town goes on without them: in a week some more have fallen, and who didn't is gone on Monday.
  pass(7);
  // Asking for the king makes up for the robots' blows that have come due.
  const { fallen } = game.change(() => kingOf(players[0].realm));
  expect([fallen > 1, fallen < 8]).toEqual([true, true]);
  // Neither has hit a later king, and the boards were emptied at the first fall, so no further
  // letter comes.
  expect(players.map(lettersFor)).toEqual([1, 1]);
});
