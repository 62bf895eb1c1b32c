/*
 * Lets the members of a guild fight a boss whose wounds they share. The progress belongs to the
 * guild, while the tries are counted for each player and day. A challenge checks that this boss is
 * the next one, uses up a try, fights, grants the reward and then tells the connected members
 * before the battle is shown.
 */
import { ConstLO } from '#client/config/ConstLO';
import { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { VipLO } from '#client/config/lo/VipLO';
import { GuildTranscriptDefine } from '#client/proxy/define/GuildTranscriptDefine';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { GuildTranscriptP_GuildTranscript_S2C } from '#client/proxy/proto/GuildTranscriptProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { attemptCosts } from '#client/rules/attempts';
import { ErrorCode } from '#client/rules/ErrorCode';
import { watchAd } from '#host/game/advertisements';
import { entriesOf, grant, pay } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Group } from '#host/game/Group';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { showBattle } from '#host/module/battle/battles';
import { detailOf, fightBoss, progressOf } from '#host/module/guild/boss';
import { guildOf } from '#host/module/guild/guilds';
import { vipOf } from '#host/module/player/vip';

/**
 * Free, bought and advertised tries have counters of their own, so using one kind does not shorten
 * another.
 */
const triesOf = (player: Player) => player.today('GuildTranscript', () => ({ num: 0, purchasedNum: 0, watchedAdNum: 0, watchAdTime: 0 }));
const infoFor = (player: Player, guild: Group) => ({ ...triesOf(player), killedId: progressOf(guild).killedId });

/** The boss at whom the whole guild pulls. */
export const GuildTranscript = serverModule(GuildTranscriptDefine, {
  GetGuildTranscriptInfo: (player) => ({ info: infoFor(player, demandGuild(player)) }),
  // Needs no try and is not tied to the next boss: any id that detailOf knows will do.
  GetGuildTranscriptDetailInfo(player, { id = 0 }) {
    const detail = detailOf(demandGuild(player), id);
    demand(detail, ErrorCode.BadValue);
    return { detail };
  },

  ChallengeGuildTranscript(player, { id = 0, num = 0, watchAd: isWatched = false }) {
    demandUnlocked(player, Module.GuildTranscript);
    const guild = demandGuild(player);
    // Bosses fall in order: with killedId 0 just boss 1 can be challenged, then just 2. As
    // fightBoss is given no id, this check also makes sure that the reward row belongs to the boss
    // who is fought.
    const row = GuildTranscriptLO.get(id);
    // Somebody else may have beaten him meanwhile.
    demand(row && id === progressOf(guild).killedId + 1, ErrorCode.NotNow);
    // Refuses before the fight when no try is left, so the boss takes no wound from it.
    const clientCost = takeTry(player, isWatched, num);
    const battle = fightBoss(guild, player);
    did(player, Deed.GuildTranscriptTimes);
    const clientReward = grant(player, entriesOf(row.challengeRewards));
    // Follows the fight and the try, so that members get the new wounds and the challenger his new
    // count.
    tellOfBoss(guild, id);
    // The reward is put on the battle first, because the player is shown both together.
    showBattle(player, Object.assign(battle, { clientReward }));
    return { info: infoFor(player, guild), battleUuid: battle.uuid, clientReward, clientCost };
  },
});

/** Free ones first, then those that the player agrees to pay for. */
function takeTry(player: Player, isWatched: boolean, bought: number) {
  // Uses up exactly one try and returns its cost, or nothing when it was free or came from an
  // advertisement.
  const tries = triesOf(player);
  // Comes first, so an advertised try leaves the free ones untouched.
  if (isWatched) return void watchAd(player, 'GuildTranscriptChallenge', tries, 'GuildTranscriptAdTimes');
  if (tries.num < ConstLO.number('GuildTranscriptTimes')) return void tries.num++;
  // A player who has run out of free tries and did not send 1 is refused instead of charged. The
  // VIP level limits how many can be bought in a day.
  demand(bought === 1 && tries.purchasedNum < VipLO.get(vipOf(player).level)!.guildBossBuyTimes, ErrorCode.LimitReached);
  // The price depends on how many were bought before: 0 for the first, 1 for the second. Counting
  // up earlier would charge for the wrong one.
  const cost = pay(player, attemptCosts(Module.GuildTranscript, tries.purchasedNum, 1));
  tries.purchasedNum++;
  return cost;
}

/** Members who are there see his life go down. */
function tellOfBoss(guild: Group, id: number): void {
  for (const member of guild.members) {
    // Members without a session are passed over. The detail is the same for all, but the info
    // holds each member's own tries.
    if (member.game.sessionOf(member)) member.push(GuildTranscriptP_GuildTranscript_S2C, { detail: detailOf(guild, id)!, info: infoFor(member, guild) });
  }
}

/**
 * Membership is enough for everything here; no rank is asked for.
 */
function demandGuild(player: Player): Group {
  const guild = guildOf(player);
  demand(guild, ErrorCode.NotNow);
  return guild;
}
