/*
 * Plays ranked matches through a client's requests and compares replies, pushes and stored state.
 * Each test begins with `enter`, which gives the player a hero in the formation and a power that
 * others in the realm have too. Where playing up to a situation would take long, the state is set
 * directly inside `game.change`. How a fight ends is not fixed, so the expected levels are worked
 * out from the result that was reported.
 */
import { QualifyingBattleTimesLO } from '#client/config/lo/QualifyingBattleTimesLO';
import { QualifyingHLevelLO } from '#client/config/lo/QualifyingHLevelLO';
import { EBattleResult_Battle_Enum as Result, SBattleResultP_Battle_S2C } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import * as Proto from '#client/proxy/proto/QualifyingProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { diamondsOf } from '#client/rules/income';
import { QUALIFYING, qualifyingSeason } from '#client/rules/qualifying';
import { grant } from '#host/game/booking';
import { heroesOf, rosterOf } from '#host/module/hero/heroes';
import { lettersOf } from '#host/module/mail/letters';
import { areaOf, ladderOf } from '#host/module/qualifying/ladder';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { passTime } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

async function enter() {
  const played = await annPlays(EVERYTHING_OPEN);
  const { game } = played.server;
  for (const id of game.realm(1).playerIds) game.player(id);
  game.change(() => {
    grant(played.player, [[EEntityType_Common_Enum.EEntityTypeHero, 41000101, 1]]);
    // Needs the grant before it: the id exists only once the hero is booked.
    rosterOf(played.player).formation[0] = heroesOf(played.player).ids[0]!;
  });
  // As strong as somebody in town.
  game.change(() => (played.player.state.fightCap = game.player(game.realm(1).playerIds[5]!)!.state.fightCap));
  return played;
}

test('the rival is an equal and stays the same until the fight; places are exchanged, and the level follows the result', async () => {
  const { ann, player } = await enter();
  const match = () => ann.ask(new Proto.StartMatch_Qualifying_C2S(), Proto.StartMatchR_Qualifying_S2C);
  const first = await match();
  // For a power of 1000 the rival has to lie between 900 and 1100, although the host aims somewhat
  // above the player's own power.
  expect(Math.abs(first.match.baseInfo.fightCap / player.state.fightCap - 1)).toBeLessThanOrEqual(0.1);
  const again = await match();
  // Asking again neither draws another rival nor uses up another attempt: one is gone after both
  // requests.
  expect([again.match.baseInfo.playerId, again.player.cBattleTimes]).toEqual([first.match.baseInfo.playerId, QUALIFYING.times - 1]);
  const fight = (places: number[]) => ann.ask(new Proto.Fight_Qualifying_C2S({ places }), Proto.FightR_Qualifying_S2C);
  // Place 1 comes twice and 5 is missing, so this is no order. The refusal leaves the match
  // waiting, and the next fight can use it.
  expect(await fight([1, 1, 2, 3, 4])).toEqual({ err: ErrorCode.BadValue });
  const reply = await fight([4, 2, 3, 1, 5]);
  const { battle } = ann.pushes.findLast((push) => push instanceof SBattleResultP_Battle_S2C) as SBattleResultP_Battle_S2C;
  const [own] = [...again.match.ownHeroList].filter(({ pos }) => pos === 1);
  // The first number of the order is 4, so the hero from position 1 must now stand at place 4,
  // which the last two digits of his entity id tell.
  expect([...battle.teams[0]!.entities].find(({ code }) => code === own!.code)!.entityId % 100).toBe(4);
  const record = reply.player.battleRecordL.at(-1)!;
  expect(JSON.parse(record.attackKeyStr)).toEqual({ oldLevel: 1 });
  // Whoever starts at level 1 can't fall below it, so anything but a victory leaves him there.
  expect(reply.player.level).toBe(battle.result === 1 ? 2 : 1);
  // The fight has used up the match, and without a new one there is nobody to fight.
  expect(await fight([])).toEqual({ err: ErrorCode.NotNow });
});

test('each match has another rival; a star is lost only by whoever loses again', async () => {
  const { ann } = await enter();
  const rivals = new Set<number>();
  // The level is reckoned here a second time, beside the host, and compared after each fight.
  let [level, hasLost] = [1, false];
  for (let match = 0; match < QUALIFYING.times; match++) {
    rivals.add((await ann.ask(new Proto.StartMatch_Qualifying_C2S(), Proto.StartMatchR_Qualifying_S2C)).match.baseInfo.playerId);
    const { player } = await ann.ask(new Proto.Fight_Qualifying_C2S({}), Proto.FightR_Qualifying_S2C);
    const { result } = player.battleRecordL.at(-1)!;
    if (result === Result.EBattleResultWin) level++;
    else if (hasLost) level = Math.max(1, level - 1);
    // Anything but a defeat clears this. Two defeats in a row at level 3 give 3 and then 2; with a
    // draw between them it stays 3.
    hasLost = result === Result.EBattleResultLose;
    expect(player.level).toBe(level);
  }
  // Only the latest rivals are left out of the draw, so an earlier one may return; one repetition
  // is allowed for.
  expect(rivals.size).toBeGreaterThanOrEqual(QUALIFYING.times - 1);
});

test('who is matched with a weak team and comes with a strong one meets somebody else', async () => {
  const { ann, server, player } = await enter();
  const match = async () => (await ann.ask(new Proto.StartMatch_Qualifying_C2S(), Proto.StartMatchR_Qualifying_S2C)).match.baseInfo;
  // Sorted from weak to strong, so that an index picks a weak or a strong power that somebody in
  // the realm really has.
  const powers = server.game.realm(1).playerIds.map((id) => server.game.player(id)!.state.fightCap).sort((a, b) => a - b);
  const come = (fightCap: number) => server.game.change(() => (player.state.fightCap = fightCap));
  come(powers[10]!);
  const weak = await match();
  come(powers.at(-5)!);
  // The power is now too far from the one he was matched with. The match isn't dropped by this,
  // and the next request replaces its rival.
  expect(await ann.ask(new Proto.Fight_Qualifying_C2S({}), Proto.FightR_Qualifying_S2C)).toEqual({ err: ErrorCode.Changed });
  const strong = await match();
  expect([strong.playerId === weak.playerId, Math.abs(strong.fightCap / player.state.fightCap - 1) <= 0.1]).toEqual([false, true]);
  expect((await ann.ask(new Proto.Fight_Qualifying_C2S({}), Proto.FightR_Qualifying_S2C)).err).toBeUndefined();
});

test('what has gathered is paid once, and so is each reward of the season', async () => {
  const { ann, server, player } = await enter();
  // The first look at the player's state starts the time of gathering. Were it started only by the
  // claim six hours later, nothing would have gathered.
  await ann.ask(new Proto.GetClientInfo_Qualifying_C2S(), Proto.GetClientInfoR_Qualifying_S2C);
  passTime(6 * 3600, { hidden: true });
  const claim = () => ann.ask(new Proto.ReceiveHangUpRewards_Qualifying_C2S(), Proto.ReceiveHangUpRewardsR_Qualifying_S2C);
  // Both claims are sent before either is answered. The first moves the start of gathering to now,
  // so the second finds nothing.
  const [taken, twice] = await Promise.all([claim(), claim()]);
  expect([taken.clientReward!.items.length > 0, twice]).toEqual([true, { err: ErrorCode.AlreadyDone }]);

  const reward = (times: number) => ann.ask(new Proto.ReceiveBattleTimesReward_Qualifying_C2S({ times }), Proto.ReceiveBattleTimesRewardR_Qualifying_S2C);
  expect(await reward(5)).toEqual({ err: ErrorCode.NotNow });
  // The state exists by now, so the default isn't used, and only the number of fights changes.
  server.game.change(() => (player.part('Qualifying', () => ({ fights: 0 })).fights = 5));
  expect((await reward(5)).clientReward!.items.length).toBeGreaterThan(0);
  expect(await reward(5)).toEqual({ err: ErrorCode.AlreadyDone });
});

test('what somebody has reached in a season and not fetched comes with the letter at its end', async () => {
  const { server: { game }, player } = await enter();
  // Level 3 is worth 3 * 5 = 15 diamonds at the end, the sum expected below.
  ladderOf(game, areaOf(player.id)).set(player.id, 3);
  const { level } = QualifyingHLevelLO.store.getValues()[0]!;
  // Both lists of fetched rewards are empty, so everything up to five fights and up to this level
  // is still owed.
  game.change(() => Object.assign(player.part('Qualifying', () => ({})), { fights: 5, hLevel: level, timesGot: [], levelsGot: [] }));
  const unfetched = [...QualifyingBattleTimesLO.store.getValues().filter(({ times }) => times <= 5), QualifyingHLevelLO.get(level)!];
  // Moves the clock by just what is left, so that it reaches the end of the season.
  await game.parts.control.run('clock', { seconds: qualifyingSeason(game.clock.now).ends - game.clock.now });
  const letters = lettersOf(player).all.filter(({ key }) => key === EMailType_Mail_Enum.EMailTypeServerQualifying);
  // There must be exactly one letter, with diamonds and unfetched rewards added up by kind.
  expect(letters.map(({ attachs }) => attachs)).toEqual([addedUp([...diamondsOf(15), ...unfetched.flatMap(({ rewards }) => rewards.triples)])]);
});
