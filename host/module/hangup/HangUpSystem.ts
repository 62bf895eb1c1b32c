/*
 * Answers the client's requests about the campaign: battles, goals, idle income, the march during
 * absence, dishes and emojis. The handlers check and change the player's campaign state and leave
 * fighting and income to the neighbouring modules. They build the answer last, after the change,
 * so that the client sees the new state. The hooks at the end keep the same state in step when the
 * player enters or a new day begins.
 */
import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { SummonerEmojiLO } from '#client/config/lo/SummonerEmojiLO';
import { TargetRewardsLO } from '#client/config/lo/TargetRewardsLO';
import { HangUpSystemDefine } from '#client/proxy/define/HangUpSystemDefine';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { PushHangUpInfoP_HangUpSystem_S2C } from '#client/proxy/proto/HangUpSystemProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { entriesOf, grant, pay, type Entry } from '#host/game/booking';
import { achieved, did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand, unused } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { march, takeAdIncome, takeIncome } from '#host/module/hangup/absence';
import { countTaps, issueBattle, settle } from '#host/module/hangup/battles';
import { campaignOf, challengeInfo, hangUpInfo } from '#host/module/hangup/progress';

/** The campaign that goes on while the player does something else, or nothing at all. */
export const HangUpSystem = serverModule(HangUpSystemDefine, {
  GetHangUpSystemInfo: (player) => ({ challengeInfo: challengeInfo(player) }),
  GetHangUpInfo: (player) => ({ hangUpInfo: hangUpInfo(player) }),

  Challenge: issueBattle,
  DealBattleResult(player, result) {
    // Taps count for a lost battle too, for which settle returns no entries and the answer carries
    // no reward.
    countTaps(player, result.clickNum);
    const clientReward = rewarded(player, settle(player, result));
    return { challengeInfo: challengeInfo(player), clientReward };
  },

  GetAchievementRewards(player, { id }) {
    const campaign = campaignOf(player);
    // The campaign keeps just the number of goals taken, so the next is that number plus one. An
    // id out of turn and a list that is used up both end in AlreadyDone.
    const goal = TargetRewardsLO.get(campaign.goals + 1);
    demand(goal && goal.id === id, ErrorCode.AlreadyDone);
    // riskLayer is the section he is fighting in, not the last he won: a goal for section 4 needs
    // him to be in 5.
    demand(player.state.riskLayer > goal.section, ErrorCode.NotNow);
    campaign.goals++;
    const clientReward = grant(player, entriesOf(goal.rewards));
    return { challengeInfo: challengeInfo(player), clientReward };
  },

  GetHangUpRewards(player) {
    const clientReward = grant(player, takeIncome(player));
    did(player, Deed.ReceiveHangUpRewardTimes);
    return { hangUpInfo: hangUpInfo(player), clientReward };
  },
  GetADHangUpRewards(player) {
    const clientReward = grant(player, takeAdIncome(player));
    return { hangUpInfo: hangUpInfo(player), clientReward };
  },
  DealOfflineHangUp(player) {
    // Both values must be read before the march, which sets the time away to 0 and moves the
    // section on. The time is told in full, even where the march uses less of it.
    const { away: time } = campaignOf(player);
    const oldSectionId = player.state.riskLayer;
    const clientReward = rewarded(player, march(player));
    return { challengeInfo: challengeInfo(player), oldSectionId, time, clientReward };
  },
  /** Links are shared on platforms that this host doesn't know. */
  ClickWeChatHangUpLink: unused,

  UseTurret(player, { code = 0 }) {
    demandUnlocked(player, MODULE_Common_Enum.HangUpSystemTurret);
    const dish = HangUpTurretLO.get(code);
    demand(dish, ErrorCode.BadValue);
    const clientCost = pay(player, entriesOf(dish.cost));
    const { turret } = campaignOf(player);
    const { now } = player.game.clock;
    // More of the same dish lasts longer; another one takes its place.
    const rest = turret.code === code ? Math.max(turret.endDt - now, turret.left) : 0;
    // With 100 seconds to run and a dish of 600, it ends 700 from now. A dish paused with 200 left
    // has endDt 0, so those 200 count and it runs again for 800. Clearing left keeps the time from
    // being counted twice.
    Object.assign(turret, { code, endDt: now + rest + dish.time, left: 0 });
    return { challengeInfo: challengeInfo(player), clientCost };
  },
  RequestStartTurret(player) {
    const { turret } = campaignOf(player);
    demand(turret.left > 0, ErrorCode.NotNow);
    // The time lies either in endDt while the dish runs or in left while it is paused; starting
    // and stopping move it from one to the other.
    Object.assign(turret, { endDt: player.game.clock.now + turret.left, left: 0 });
    return { turretList: challengeInfo(player).turretList };
  },
  RequestStopTurret(player) {
    const { turret } = campaignOf(player);
    const left = turret.endDt - player.game.clock.now;
    // A dish that has run out or is paused already has nothing to stop. Without this check a
    // second stop would overwrite the saved time with a negative one.
    demand(left > 0, ErrorCode.NotNow);
    Object.assign(turret, { endDt: 0, left });
  },

  ChangeEmoji(player, { emoji = 0 }) {
    const campaign = campaignOf(player);
    // 0 takes the emoji off and needs no activation.
    demand(emoji === 0 || campaign.activatedEmoji.includes(emoji), ErrorCode.BadValue);
    campaign.emoji = emoji;
    return { emoji };
  },
  ActivateEmoji(player, { emoji = 0 }) {
    const { activatedEmoji } = campaignOf(player);
    const pack = SummonerEmojiLO.get(emoji);
    demand(pack, ErrorCode.BadValue);
    // The section named by the pack must be passed, not just reached.
    demand(player.state.riskLayer > pack.unlockLevel, ErrorCode.Locked);
    demand(!activatedEmoji.includes(emoji), ErrorCode.AlreadyDone);
    // Each activated emoji may appear once: the list also goes into the strength of the player's
    // taps.
    activatedEmoji.push(emoji);
    return { activatedEmoji };
  },
}, {
  enter(player) {
    // The current section isn't won yet, so one less is booked as achieved.
    achieved(player, Deed.HangUpSystemSection, player.state.riskLayer - 1);
    // Absences add up until the player asks for the march, so entering twice loses nothing. A
    // clock that was set back counts as no time.
    campaignOf(player).away += Math.max(player.game.clock.now - player.state.lastSeen, 0);
  },
  newDay(player) {
    campaignOf(player).watchedAdNum = 0;
  },
  deed(player, deed) {
    // The bowl holds more from now on.
    if (deed === Deed.VipLevelChange) player.push(PushHangUpInfoP_HangUpSystem_S2C, { hangUpInfo: hangUpInfo(player) });
  },
});

/**
 * Nothing is booked for an empty list, and the answer then has no reward at all.
 */
function rewarded(player: Player, rewards: readonly Entry[]) {
  return rewards.length ? grant(player, rewards) : undefined;
}
