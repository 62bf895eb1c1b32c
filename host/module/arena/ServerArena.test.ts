/*
 * Checks the arena between the worlds: rivals and their stakes, the rise to another zone, and the
 * letters to those who stayed away. Scores are partly written straight to a zone's board, so that
 * the result of a season is certain. Passing days and ticking then lets the season end, and its
 * traces are read from the letters and the zone.
 */
import { ServerArenaType_Common_Enum as Zone } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import * as Proto from '#client/proxy/proto/ServerArenaProto';
import { START_SCORE } from '#client/rules/arena';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { moveZones, zoneBoard, zoneOf } from '#host/module/arena/zones';
import { lettersOf } from '#host/module/mail/letters';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { passTime } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

test('five rivals wait, worth more the stronger they are; whoever is first when the season ends rises, and is told', async () => {
  const { server: { game }, ann, player } = await annPlays(EVERYTHING_OPEN);
  const powers = game.realm(1).playerIds.map((id) => game.player(id)!.state.fightCap).sort((a, b) => a - b);
  // Gives him the middle one of the town's powers, so that weaker and stronger rivals can both be
  // found and the stakes differ.
  game.change(() => (player.state.fightCap = powers[Math.floor(powers.length / 2)]!));
  const { info, warType, clientReward } = await ann.ask(new Proto.GetServerArenaInfo_ServerArena_C2S(), Proto.GetServerArenaInfoR_ServerArena_S2C);
  // `dailyCount` holds the tickets that are left here, so it equals what the first look has handed
  // out and falls by one with the fight.
  expect([info.grade, info.dailyCount, warType]).toEqual([START_SCORE, clientReward!.items[0]!.num, Zone.Normal]);
  const { rivals } = await ann.ask(new Proto.Refresh_ServerArena_C2S(), Proto.RefreshR_ServerArena_S2C);
  // Sorted by power, the stakes must already be in rising order, with more than 10 between the
  // weakest and the strongest.
  const stakes = [...rivals].sort((a, b) => a.baseInfo.fightCap - b.baseInfo.fightCap).map(({ stake }) => stake);
  expect([stakes.length, stakes, stakes[4]! - stakes[0]! > 10]).toEqual([5, stakes.toSorted((a, b) => a - b), true]);
  const { playerId } = rivals[0]!.baseInfo;
  const reply = await ann.ask(new Proto.Challenge_ServerArena_C2S({ playerId }), Proto.ChallengeR_ServerArena_S2C);
  expect([reply.info.dailyCount, reply.info.grade]).toEqual([info.dailyCount - 1, START_SCORE + reply.extInfo.grade]);

  // A score far above the start, so that he is first in his zone when the season ends.
  game.change(() => zoneBoard(game, Zone.Normal).set(player.id, 9000));
  passTime(3 * DAY_SECONDS, { hidden: true });
  game.tick(Infinity);
  const kinds = game.change(() => lettersOf(player).all.map(({ key }) => key));
  expect([kinds.includes(EMailType_Mail_Enum.EMailTypeServerArenaRankRewards), kinds.includes(EMailType_Mail_Enum.EMailTypeServerArenaRise)]).toEqual([true,
    true]);
  expect(game.change(() => zoneOf(player))).toBe(Zone.Master);
});

test('where one competes alone nobody moves', async () => {
  const { server: { game }, player } = await annPlays(EVERYTHING_OPEN);
  game.change(() => {
    zoneBoard(game, Zone.Normal).set(player.id, 1);
    expect(moveZones(game)).toEqual({ risen: [], fallen: [] });
  });
});

test('who stayed away hears of it once: at first with a ticket, later with a word', async () => {
  const { server: { game }, ann, player } = await annPlays(EVERYTHING_OPEN);
  const { EMailTypeServerArenaOffSeasonRewards: invitation, EMailTypeServerArenaNotJoin: reminder } = EMailType_Mail_Enum;
  // Returns the letters of these two kinds up to now, not just the new ones. An unchanged list
  // therefore means that a season brought none.
  const lettersAfterSeason = () => {
    passTime(7 * DAY_SECONDS, { hidden: true });
    game.tick(Infinity);
    return game.change(() => lettersOf(player).all.flatMap(({ key }) => ([invitation, reminder].includes(key) ? [key] : [])));
  };
  expect([lettersAfterSeason(), lettersAfterSeason()]).toEqual([[invitation], [invitation]]);
  const { rivals } = await ann.ask(new Proto.Refresh_ServerArena_C2S(), Proto.RefreshR_ServerArena_S2C);
  // This request hands out the tickets, without which the challenge below would be refused.
  await ann.ask(new Proto.GetServerArenaInfo_ServerArena_C2S(), Proto.GetServerArenaInfoR_ServerArena_S2C);
  await ann.ask(new Proto.Challenge_ServerArena_C2S({ playerId: rivals[0]!.baseInfo.playerId }), Proto.ChallengeR_ServerArena_S2C);
  // In the first season he has fought, so nothing is sent and the note of his absence is taken
  // back. In the second he is missing again, and having been there before he gets the reminder.
  expect([lettersAfterSeason(), lettersAfterSeason()]).toEqual([[invitation], [invitation, reminder]]);
});
