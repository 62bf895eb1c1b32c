/*
 * Plays whole canyon journeys against a running host and checks what stays, what is paid and what
 * is refused. `enter` prepares a player who can win the first stages, and gives each test short
 * functions for the requests. Where a test needs a rare state, such as a late stage or a finished
 * journey, it writes it straight into the stored journey inside `game.change` and then goes on
 * with ordinary requests. The last test leaves the requests out and calls the journey rules
 * directly, to weigh the gifts over many travellers.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { Inherit_CanyonHero_C2S, InheritR_CanyonHero_S2C } from '#client/proxy/proto/CanyonHeroProto';
import * as Proto from '#client/proxy/proto/CanyonProto';
import { CanyonStatusType_Canyon_Enum as Status } from '#client/proxy/proto/CanyonProto';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { GetCommonRank_Ranking_C2S, GetCommonRankR_Ranking_S2C, RankingType_Ranking_Enum } from '#client/proxy/proto/RankingProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { matchFor } from '#client/rules/party';
import { seeded } from '#client/rules/random';
import { DAY_SECONDS, serverWeekday } from '#client/rules/serverDate';
import { grant } from '#host/game/booking';
import { journeyOf } from '#host/module/canyon/Canyon';
import { fightStage, setOut, takeGift, usefulGift } from '#host/module/canyon/journey';
import { heroesOf, rosterOf } from '#host/module/hero/heroes';
import { lettersOf } from '#host/module/mail/letters';
import { strongest } from '#host/module/party/party';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { stateFolder } from '#tests/hostParts';
import { passTime } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/** Journeys with gifts, and as many without. */
const PAIRS = 50;

/** One of each family. */
const heroes = (): number[] =>
  [...new Map(HeroLO.store.getValues().filter(({ code }) => code < 42_000_000).reverse().map(({ subType, code }) => [subType, code])).values()].slice(-6);

/**
 * A test that stops and resumes passes its own folder; otherwise each call gets a new one, so that
 * no journey carries over.
 */
async function enter(folder = stateFolder()) {
  const played = await annPlays(EVERYTHING_OPEN, folder);
  const { server, player, ann } = played;
  const { game } = server;
  // On weekday 7 the canyon is closed and every `setOut` would be refused, so a Sunday start moves
  // on by one day.
  if (serverWeekday(game.clock.now) === 7) passTime(DAY_SECONDS, { hidden: true });
  game.change(() => {
    // Setting out copies this number into the journey as its `section`, by which prizes are
    // reckoned.
    player.state.riskLayer = 70;
    grant(player, heroes().map((code) => [EEntityType_Common_Enum.EEntityTypeHero, code, 1]));
    // With these levels the first fights are won, on which most of the tests rest.
    for (const hero of heroesOf(player).all) Object.assign(hero, { level: 90, sectionLevel: 2 });
  });
  const ask = {
    look: () => ann.ask(new Proto.GetCanyonInfo_Canyon_C2S(), Proto.GetCanyonInfoR_Canyon_S2C),
    // Without uuids the host takes the strongest heroes. `purchaseNum` must equal the number of
    // attempts already bought today, so 0 fits the first purchase.
    setOut: (purchaseNum = 0) => ann.ask(new Proto.EnterInto_Canyon_C2S({ uuids: [], purchaseNum }), Proto.EnterIntoR_Canyon_S2C),
    fight: () => ann.ask(new Proto.Challenge_Canyon_C2S(), Proto.ChallengeR_Canyon_S2C),
    choose: (id: number) => ann.ask(new Proto.ChooseBuff_Canyon_C2S({ id }), Proto.ChooseBuffR_Canyon_S2C),
    settle: () => ann.ask(new Proto.DealBattleResult_Canyon_C2S(), Proto.DealBattleResultR_Canyon_S2C),
    sweep: () => ann.ask(new Proto.Sweep_Canyon_C2S(), Proto.SweepR_Canyon_S2C),
  };
  return { ...played, ...ask };
}

test('wounds, gifts and what is on offer stay, and a gift comes before the next fight', async () => {
  const { look, fight, choose, ...canyon } = await enter();
  const { stageInfo } = (await canyon.setOut()).canyonInfo;
  // The one attempt shown is the journey under way: what is left for today is 0, and being on the
  // way adds 1.
  expect([stageInfo.stageId, stageInfo.status, stageInfo.cTimes]).toEqual([1, Status.Challenging, 1]);
  await fight();
  const { challengeInfo: after, stageInfo: next } = (await look()).canyonInfo;
  expect([next.stageId, after.offer.length]).toEqual([2, 3]);
  // The win left one choice open, and `Challenge` refuses before it fights; the next look must
  // therefore show exactly the same journey.
  expect(await fight()).toEqual({ err: ErrorCode.NotNow });
  expect((await look()).canyonInfo).toEqual({ stageInfo: next, challengeInfo: after });
  const { challengeInfo } = (await choose(after.offer[1]!)).canyonInfo;
  // Choosing moves the gift from `offer` to `buffs` and uses up the only choice, while the wounds
  // of the first fight stay as they were.
  expect([[...challengeInfo.buffs], challengeInfo.choices, challengeInfo.heros]).toEqual([[after.offer[1]], 0, after.heros]);
});

test('a journey goes on where it was after the host has stopped in the middle', async () => {
  const folder = stateFolder();
  const first = await enter(folder);
  await first.setOut();
  await first.fight();
  const [gift] = (await first.look()).canyonInfo.challengeInfo.offer;
  await first.choose(gift!);
  await first.fight();
  // Life is kept as a share of the whole but sent in thousandths, so 0.4 has to arrive as 400
  // below.
  first.server.game.change(() => (journeyOf(first.player).heroes[0]!.life = 0.4));
  const { canyonInfo } = await first.look();
  const { stageInfo, challengeInfo } = canyonInfo;
  expect([stageInfo.stageId, [...challengeInfo.buffs], challengeInfo.offer.length, challengeInfo.heros[0]!.life]).toEqual([3, [gift], 3, 400]);
  // A second host on the same folder knows only what the first one has stored, and must answer
  // with the same journey, wounds and open offer included.
  const { ann } = await annPlays(undefined, folder);
  expect(await ann.ask(new Proto.GetCanyonInfo_Canyon_C2S(), Proto.GetCanyonInfoR_Canyon_S2C)).toMatchObject({ canyonInfo });
});

test('who is hurt begins the next fight so', async () => {
  const { server, player } = await enter();
  const [own] = server.game.change(() => {
    // This journey is handed straight to `fightStage` and never becomes the player's own, so no
    // request is needed.
    const journey = setOut(20, 20, strongest(player), rosterOf(player).formation);
    journey.heroes.find(({ uuid }) => uuid === journey.places[0])!.life = 0.3;
    return fightStage(player, journey, seeded(1)).teams;
  });
  // The entity whose id ends in 01 is the hero in the first place, the one who was wounded above.
  const { life, lifeMax } = own!.entities.find(({ entityId }) => entityId % 100 === 1)!;
  expect(life / lifeMax).toBeCloseTo(0.3, 2);
});

test('a lost fight ends it and pays once; the next one skips what was won, but for the last stages', async () => {
  const { server, player, look, fight, settle, sweep, ...canyon } = await enter();
  await canyon.setOut();
  // Reads the same stored part as the canyon module. It is a function because setting out puts a
  // new journey object in place of the old one.
  const journey = () => player.part('Canyon', () => ({ journey: null as null | ReturnType<typeof setOut> }));
  // Enemies of level 900 are far too strong for these heroes, so the next fight is surely lost and
  // ends the journey.
  server.game.change(() => Object.assign(journey().journey!, { stageId: 28, level: 900 }));
  server.game.change(() => (journey().journey!.prizes = [[1, 1, 500]]));
  await fight();
  const first = await settle();
  expect([first.canyonInfo.stageInfo.status, first.clientReward!.items[0]!.num]).toEqual([Status.Ended, 500]);
  // The first payment emptied the prizes, so asking again brings nothing.
  expect((await settle()).clientReward).toBeUndefined();

  // A journey left at stage 13 has won 12, and of those 12 the next one may skip the first 5.
  server.game.change(() => (journey().journey!.stageId = 13));
  grantDiamonds(server, player);
  const again = await canyon.setOut();
  expect([again.clientCost!.items[0]!.num, again.canyonInfo.stageInfo.sweepTo]).toEqual([50, 5]);
  const { canyonInfo, clientReward } = await sweep();
  // Skipping wins stages 1 to 5 and stops at 6. Each brings a gift to choose, so 5 choices wait.
  expect([canyonInfo.stageInfo.stageId, canyonInfo.challengeInfo.choices, clientReward!.items.length > 0]).toEqual([6, 5, true]);
  expect(await sweep()).toEqual({ err: ErrorCode.NotNow });
  // Five choices are open, but only one set of three is on offer at a time; the next is drawn
  // after a choice.
  expect((await look()).canyonInfo.challengeInfo.offer.length).toBe(3);
});

function grantDiamonds(server: Awaited<ReturnType<typeof enter>>['server'], player: Awaited<ReturnType<typeof enter>>['player']): void {
  server.game.change(() => grant(player, [[1, 1, 1000]]));
}

test('who hands his strength on goes home, once, and at home nothing has changed', async () => {
  const { ann, server, player, look, ...canyon } = await enter();
  await canyon.setOut();
  // Kept as text, because the hero objects themselves would change along with any later edit and
  // the comparison would prove nothing.
  const before = server.game.change(() => JSON.stringify(heroesOf(player).all));
  const [origin, target] = (await look()).canyonInfo.challengeInfo.heros.map(({ uuid }) => uuid);
  const inherit = () => ann.ask(new Inherit_CanyonHero_C2S({ origin: origin!, target: target! }), InheritR_CanyonHero_S2C);
  // Both requests leave together. The first sends the giver home, so the second no longer finds
  // him and is refused.
  const [first, second] = await Promise.all([inherit(), inherit()]);
  expect(first.canyonInfo.challengeInfo.heros.find(({ uuid }) => uuid === target)!.heirOf).toBe(origin);
  expect([first.canyonInfo.challengeInfo.heros.some(({ uuid }) => uuid === origin), second]).toEqual([false, { err: ErrorCode.BadValue }]);
  expect(server.game.change(() => JSON.stringify(heroesOf(player).all))).toBe(before);
});

test('a won fight leaves the skip of last time as it was, and with the week its ranking begins anew', async () => {
  const { server, player, ann, look, fight, ...canyon } = await enter();
  const journey = () => player.part('Canyon', () => ({ journey: null as null | ReturnType<typeof setOut> })).journey!;
  const sweepTo = async () => (await look()).canyonInfo.stageInfo.sweepTo;
  const ownScore = async () => {
    const ask = new GetCommonRank_Ranking_C2S({ rankType: RankingType_Ranking_Enum.RankingTypeCanyon });
    // Whoever has no place in the ranking counts as 0.
    return (await ann.ask(ask, GetCommonRankR_Ranking_S2C)).list?.selfRank?.key ?? 0;
  };
  grantDiamonds(server, player);
  await canyon.setOut();
  // Ended at stage 18 means 17 won, which lets the next journey skip 10.
  server.game.change(() => Object.assign(journey(), { stageId: 18, status: Status.Ended }));
  await canyon.setOut();
  expect(await sweepTo()).toBe(10);
  await fight();
  // The score is 1 and not 17, because the stage was set by hand and only fights and skips are
  // noted in the ranking. `sweepTo` stays 10, since `won` changes only when a journey is left.
  expect([journey().stageId, await sweepTo(), await ownScore()]).toEqual([2, 10, 1]);
  passTime(7 * DAY_SECONDS, { hidden: true });
  expect(await ownScore()).toBe(0);
});

test('on Sunday it is closed, and what was won comes by letter', async () => {
  const { server, player, ...canyon } = await enter();
  await canyon.setOut();
  await canyon.fight();
  const letters = () =>
    server.game.change(() => lettersOf(player).all.filter(({ key }) => key === EMailType_Mail_Enum.EMailTypeExpeditionWholeCardMail).length);
  // Goes day by day, because the weekday on which the test starts differs. `enter` never leaves it
  // on a Sunday, so at least one day passes.
  while (serverWeekday(server.game.clock.now) !== 7) passTime(DAY_SECONDS, { hidden: true });
  expect((await canyon.look()).canyonInfo.stageInfo.isNewRound).toBe(1);
  expect(letters()).toBe(1);
  expect(await canyon.setOut()).toEqual({ err: ErrorCode.NotNow });
  expect(player.part('Canyon', () => ({ journey: null }))).toMatchObject({ journey: null });
  passTime(DAY_SECONDS, { hidden: true });
  await canyon.look();
  // The journey is gone since Sunday, so the following day finds no prizes and sends no second
  // letter.
  expect(letters()).toBe(1);
});

test('chosen gifts lead at least five stages further than none', async () => {
  const { game } = (await enter()).server;
  const neighbours = game.realm(1).playerIds.map((id) => game.player(id)!).filter((each) => each.state.riskLayer > 70 && strongest(each).length >= 5);
  const travel = (index: number, takesGifts: boolean): number => game.change(() => {
    // Takes the middle of each of 50 equal slices, to cover the whole list evenly: of 100
    // neighbours, index 0 takes number 1 and index 49 number 99.
    const player = neighbours[Math.floor((neighbours.length * (index + 0.5)) / PAIRS)]!;
    // Both journeys of a pair begin with the same seed and the same player, so that the gifts are
    // what sets them apart.
    const random = seeded(index + 1);
    const journey = setOut(player.state.riskLayer, matchFor(player.state.fightCap), strongest(player), rosterOf(player).formation);
    while (journey.status === Status.Challenging) {
      fightStage(player, journey, random);
      // A won stage adds a choice and an offer; both are dropped here, and the loop below then has
      // nothing to take.
      if (!takesGifts) Object.assign(journey, { choices: 0, offer: [] });
      while (journey.choices) takeGift(journey, usefulGift(journey, player), random);
    }
    // The stage where it ended was not won. After the last stage the number stands one beyond it,
    // so the subtraction holds there, too.
    return journey.stageId - 1;
  });
  const mean = (takesGifts: boolean): number => Array.from({ length: PAIRS }, (_, index) => travel(index, takesGifts)).reduce((a, b) => a + b, 0) / PAIRS;
  expect(mean(true) - mean(false)).toBeGreaterThanOrEqual(5);
}, 60_000);
