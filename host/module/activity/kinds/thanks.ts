/*
 * Gives two rewards that can be had once each, one for a bound phone and one for installing the
 * game. Both keep what was given in `targeted`, and both check their condition before `takeOnce`
 * makes the entry.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { INSTALL, mayInstall } from '#client/rules/community';
import { ErrorCode } from '#client/rules/ErrorCode';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { takeOnce } from '#host/module/activity/tools';
import { phoneOf } from '#host/module/player/phone';

type Thanked = { targeted: number[] };

/** For a phone that is bound to the account, once. */
export const bindPhone = activityKind({
  codes: [Activity.UserNameRecharge],
  fresh: (): Thanked => ({ targeted: [] }),
  claim({ player, config, data }) {
    const [[code, , rewards]] = config;
    demand(phoneOf(player), ErrorCode.NotNow);
    takeOnce(data.targeted, code);
    return { rewards };
  },
});

/** For keeping the game on one's device, once. */
export const install = activityKind({
  codes: [Activity.GameCommunityTask2],
  fresh: (): Thanked => ({ targeted: [] }),
  operate({ player, config, data }, { id }) {
    const thanks = config.t_rewards.find((each) => each.id === id);
    // A row in the table is not enough: `INSTALL.reward` is the only id paid here. The comparison
    // is strict, so an id sent as text doesn't match a number.
    demand(thanks && id === INSTALL.reward, ErrorCode.BadValue);
    // Whether installing is open to him depends on how far he has come, by his `riskLayer`.
    demand(mayInstall(player.state.riskLayer), ErrorCode.NotNow);
    takeOnce(data.targeted, thanks.id);
    return { rewards: thanks.rewards };
  },
});
