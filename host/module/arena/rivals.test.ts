/*
 * Plays through the host's requests to see whom the arenas offer as rivals. The first test gives a
 * player a strong saved team and a weak campaign formation, then compares the rivals of three
 * modes with the saved team. The second looks at a server that has only just opened and counts the
 * weaker ones among the rivals.
 */
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { StartMatch_Qualifying_C2S, StartMatchR_Qualifying_S2C } from '#client/proxy/proto/QualifyingProto';
import {
  GetSeasonArenaInfo_SeasonArena_C2S,
  GetSeasonArenaInfoR_SeasonArena_S2C,
  Refresh_SeasonArena_C2S,
  RefreshR_SeasonArena_S2C,
} from '#client/proxy/proto/SeasonArenaProto';
import {
  GetServerArenaInfo_ServerArena_C2S,
  GetServerArenaInfoR_ServerArena_S2C,
  Refresh_ServerArena_C2S,
  RefreshR_ServerArena_S2C,
} from '#client/proxy/proto/ServerArenaProto';
import { seeded } from '#client/rules/random';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { updatePower } from '#host/game/power';
import { powerFor } from '#host/module/battleFormation/BattleFormation';
import { teamsOf } from '#host/module/battleFormation/savedTeams';
import { grown, heroesOf, rosterOf, welcome } from '#host/module/hero/heroes';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { passTime } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const BEST = [41001105, 41001005, 41001205, 41001305, 41001405];
const BEGINNER = 41004001;
const MODES = [Module.SeasonArena, Module.ServerArena, Module.Qualifying];

test('whoever saves his best for an arena and leaves a beginner in the campaign meets rivals of their strength there', async () => {
  const { server: { game }, ann, player } = await annPlays(EVERYTHING_OPEN);
  // A fixed seed makes the random choice of rivals repeatable from run to run.
  game.random = seeded(1);
  passTime(15 * DAY_SECONDS, { hidden: true });
  game.tick(Infinity);
  for (const realm of game.realms) for (const id of realm.playerIds) game.player(id);
  game.change(() => {
    const best = BEST.map((code) => grown(player, welcome(player, code), { level: 300, sectionLevel: 14 }));
    const { uuid } = welcome(player, BEGINNER);
    // Only the beginner stands in the campaign; the empty strings leave the other four places
    // free.
    rosterOf(player).formation = [uuid, '', '', '', ''];
    teamsOf(player).teams[0]!.members = best.map((hero, index) => ({ uuid: hero.uuid, pos: index + 1, original: hero.uuid }));
    // The choice counts from 1 while the list counts from 0, so 1 stands for `teams[0]`, filled
    // just above.
    for (const mode of MODES) teamsOf(player).chosen[mode] = 1;
    // Brings `fightCap` up to date with the new formation, since the checks below measure against
    // it.
    updatePower(player);
  });
  expect(heroesOf(player).size).toBe(BEST.length + 1);
  const power = powerFor(player, Module.SeasonArena);
  // Without this gap the test would prove little. Rivals matched to `fightCap` instead of the
  // saved team would have a share of about 1/20, or 0.05, far below the 0.6 demanded further down.
  expect(power).toBeGreaterThan(20 * player.state.fightCap);

  await ann.ask(new GetSeasonArenaInfo_SeasonArena_C2S(), GetSeasonArenaInfoR_SeasonArena_S2C);
  await ann.ask(new GetServerArenaInfo_ServerArena_C2S(), GetServerArenaInfoR_ServerArena_S2C);
  const { rivals: near } = await ann.ask(new Refresh_SeasonArena_C2S(), RefreshR_SeasonArena_S2C);
  const { rivals: far } = await ann.ask(new Refresh_ServerArena_C2S(), RefreshR_ServerArena_S2C);
  const { match } = await ann.ask(new StartMatch_Qualifying_C2S(), StartMatchR_Qualifying_S2C);
  // A share of 1 is a rival exactly as strong as the saved team; 0.6 and 1.6 bound what still
  // passes.
  const shares = (rivals: Iterable<{ baseInfo: { playerId: number } }>) =>
    Array.from(rivals, ({ baseInfo }) => game.player(baseInfo.playerId)!.state.fightCap / power);
  // Qualifying answers with a single opponent, so it is wrapped in a list to go through the same
  // check.
  for (const share of [...shares(near), ...shares(far), ...shares([match])]) {
    expect(share).toBeGreaterThan(0.6);
    expect(share).toBeLessThan(1.6);
  }
});

test('who gets there on his first evening finds somebody weaker as well', async () => {
  const { server: { game }, ann, player } = await annPlays(46);
  game.parts.servers.change(1, { openTime: game.clock.day });
  game.tick(Infinity);
  for (const id of player.realm.playerIds) game.player(id);
  game.change(() => game.hooks('grow').forEach((grow) => grow(player)));
  // Has to follow the growth, because the comparison with the rivals reads
  // `player.state.fightCap`.
  game.change(() => updatePower(player));
  await ann.ask(new GetSeasonArenaInfo_SeasonArena_C2S(), GetSeasonArenaInfoR_SeasonArena_S2C);
  const { rivals } = await ann.ask(new Refresh_SeasonArena_C2S(), RefreshR_SeasonArena_S2C);
  const weaker = Array.from(rivals).filter(({ baseInfo }) => game.player(baseInfo.playerId)!.state.fightCap < player.state.fightCap);
  // Both facts are compared as one pair, so a failure shows the number of rivals along with
  // whether two were weaker.
  expect([rivals.length, weaker.length >= 2]).toEqual([5, true]);
});
