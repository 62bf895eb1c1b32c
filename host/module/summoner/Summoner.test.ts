/*
 * Takes one player through the summoner's growth by requests, checking refusals as well as
 * results. The order matters: the feature is opened first, then the goods are granted, and only
 * level 20 makes the section due. Progress and goods are set straight on the server's state, while
 * the growth itself goes through the requests.
 */
import * as Proto from '#client/proxy/proto/SummonerProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { tapDamage } from '#client/rules/summoner';
import { grant } from '#host/game/booking';
import { annPlays } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const [NOTES, MEDALS, HANDBOOKS] = [30001005, 30001006, 30001007];
const DOG = 41000101;

beforeAll(loadContent);

test('the summoner grows by levels, sections and the steps of his path', async () => {
  const { server, ann, player } = await annPlays();
  const level = () => ann.ask(new Proto.SummonerUpGrade_Summoner_C2S(), Proto.SummonerUpGradeR_Summoner_S2C);
  const section = () => ann.ask(new Proto.SummonerUpSection_Summoner_C2S(), Proto.SummonerUpSectionR_Summoner_S2C);
  const learn = (id: number) => ann.ask(new Proto.ActivateDestiny_Summoner_C2S({ id }), Proto.ActivateDestinyR_Summoner_S2C);
  expect(await level()).toEqual({ err: ErrorCode.Locked });
  server.game.change(() => (player.state.riskLayer = 200));
  expect(await level()).toEqual({ err: ErrorCode.NotEnough });
  server.game.change(() => grant(player, [[2, DOG, 1], [3, NOTES, 10000], [3, MEDALS, 100], [3, HANDBOOKS, 100]]));

  const { info: first } = await level();
  expect(await section()).toEqual({ err: ErrorCode.NotNow });
  // The request above already made level 1, so these 19 bring him to 20, the cap of section 0, and
  // the next one is refused.
  for (let next = 2; next <= 20; next++) await level();
  expect(await level()).toEqual({ err: ErrorCode.LimitReached });
  const powerBefore = player.state.fightCap;
  await section();
  expect(player.state.fightCap, 'his rank helps the whole team').toBeGreaterThan(powerBefore);
  // Steps are learned strictly in order: with none learned yet, step 2 is refused and step 1
  // passes.
  expect(await learn(2)).toEqual({ err: ErrorCode.NotNow });
  const { info } = await learn(1);
  expect(info).toMatchObject({ level: 20, sectionLevel: 1, destiny: 1 });
  expect(tapDamage(info)).toBeGreaterThan(tapDamage(first));
});
