/*
 * Plays the hand book through a client's requests: a player who gets a hero claims points for its
 * stars, then turns the points into rewards. The shared setup grants one hero and wraps the two
 * requests as short calls. A refusal arrives as an object holding an error code, so it is compared
 * like any other answer. The score is read straight from the host's player, which shows what a
 * request has left behind.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { ActivateHeroArtifactHandbook_HeroArtifact_C2S, ActivateHeroArtifactHandbookR_HeroArtifact_S2C } from '#client/proxy/proto/HeroArtifactProto';
import * as Hero from '#client/proxy/proto/HeroProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { earnedRewards } from '#client/rules/handBook';
import { grant } from '#host/game/booking';
import { bookScore } from '#host/module/handBook/book';
import { addToys } from '#host/module/heroArtifact/toys';
import { annPlays } from '#tests/annPlays';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

/** With three stars: the first two were passed on the way. */
const FOX = 41000103;

beforeAll(loadContent);

async function collector() {
  const { server, ann, player } = await annPlays();
  server.game.change(() => grant(player, [[Kind.EEntityTypeHero, FOX, 1]]));
  const claim = (...pages: { family: number; claimed: number }[]) =>
    ann.ask(new Hero.GetHeroStarHandBookPoint_Hero_C2S({ pages }), Hero.GetHeroStarHandBookPointR_Hero_S2C);
  const takeReward = (id: number) => ann.ask(new Hero.GetHeroStarHandBookReward_Hero_C2S({ id }), Hero.GetHeroStarHandBookRewardR_Hero_S2C);
  return { server, ann, player, claim, takeReward };
}

test('each star of whatever the player has had pays its points once', async () => {
  const { ann, player, claim } = await collector();
  const family = HeroLO.get(FOX)!.subType;
  const { info } = await ann.ask(new Hero.GetHeroCommonInfo_Hero_C2S(), Hero.GetHeroCommonInfoR_Hero_S2C);
  // One grant of the three-star code opens the page at stage 3, with nothing claimed yet.
  expect([...info.handBook]).toContainEqual(expect.objectContaining({ type: Kind.EEntityTypeHero, family, reached: 3, claimed: 0 }));

  await claim({ family, claimed: 1 });
  // Codes of one family follow each other by star, so FOX - 2 is the one-star hero.
  expect(bookScore(player)).toBe(HeroLO.get(FOX - 2)!.starPoint);
  expect(await claim({ family, claimed: 1 })).toEqual({ err: ErrorCode.AlreadyDone });
  // Stage 4 lies beyond the 3 reached, and that is checked before what was already claimed.
  expect(await claim({ family, claimed: 4 })).toEqual({ err: ErrorCode.BadValue });
  // The first page alone would be accepted; the unknown family has no page and refuses the whole
  // request. The score after it must still be that of one star, so nothing of the first page may
  // stick.
  expect(await claim({ family, claimed: 2 }, { family: 999, claimed: 1 })).toEqual({ err: ErrorCode.BadValue });
  expect(bookScore(player)).toBe(HeroLO.get(FOX - 2)!.starPoint);
  // Going from 1 to 3 collects the second and third star together; stages need not be claimed
  // singly.
  await claim({ family, claimed: 3 });
  expect(bookScore(player)).toBe([0, 1, 2].reduce((sum, less) => sum + HeroLO.get(FOX - less)!.starPoint, 0));
});

test('what has gone again stays in the book', async () => {
  const { server, ann, player } = await collector();
  const toy = HeroArtifactLO.store.find(({ sectionLevel }) => sectionLevel === 2)!;
  // The toy is added and taken away at once, so just the book can remember it.
  server.game.change(() => [1, -1].forEach((num) => addToys(player, toy.code, num)));
  const pages = [{ family: toy.subType, claimed: 2 }];
  const reply = await ann.ask(new ActivateHeroArtifactHandbook_HeroArtifact_C2S({ pages }), ActivateHeroArtifactHandbookR_HeroArtifact_S2C);
  expect([...reply.pages]).toEqual([expect.objectContaining({ family: toy.subType, reached: 2, claimed: 2 })]);
});

test('who comes back with pets from before there was a book finds them in it', async () => {
  const { server, player } = await collector();
  await server.game.parts.control.run('state', { account: 'ann', part: 'HandBook', set: { pages: {} } });
  // Entering anew has to fill the emptied pages from the heroes he owns, with nothing claimed,
  // hence the score of 0.
  const { info } = await (await new TestPlayer(server, 'ann').enter()).ask(new Hero.GetHeroCommonInfo_Hero_C2S(), Hero.GetHeroCommonInfoR_Hero_S2C);
  expect([...info.historyCodes]).toContain(FOX);
  expect(bookScore(player)).toBe(0);
});

test('the points pay each reward once', async () => {
  const { player, claim, takeReward } = await collector();
  expect(await takeReward(1)).toEqual({ err: ErrorCode.NotNow });
  await claim({ family: HeroLO.get(FOX)!.subType, claimed: 3 });
  const all = earnedRewards(bookScore(player));
  expect(all).toBeGreaterThan(1);
  expect(await takeReward(all + 1)).toEqual({ err: ErrorCode.NotNow });
  // The order matters: the first call takes reward 1, the second takes 2 up to all, and the third
  // finds nothing left. At 20 for each step, three earned rewards would give 20 and then 40.
  const [first, ...others] = [await takeReward(1), await takeReward(all), await takeReward(all)];
  expect([...first!.clientReward.items, ...others[0]!.clientReward.items].map(({ num }) => num)).toEqual([20, 20 * (all - 1)]);
  expect(others[1]).toEqual({ err: ErrorCode.AlreadyDone });
});
