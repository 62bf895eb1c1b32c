/*
 * Turns dumplings into drawn rewards and a growing grade, and pays each goal once the grade has
 * reached it. The first config list holds the items with their grade per piece, the second the
 * goals with id, needed grade and rewards.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { bite, MOUTHFUL, type DumplingTold } from '#client/rules/events/dumplings';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { numberIn, takeOnce } from '#host/module/activity/tools';

/** Each sweet dumpling hides something, and fills the score. */
export const dumplings = activityKind({
  codes: [Activity.TangYuanEating],
  fresh: (): DumplingTold => ({ grade: 0, targeted: [] }),
  operate({ player, config, data }, asked) {
    const [code, num] = [numberIn(asked, 'code'), numberIn(asked, 'num')];
    const dumpling = config[0].find(([item]) => item === code);
    demand(dumpling && num > 0 && num <= MOUTHFUL, ErrorCode.BadValue);
    // Three dumplings worth 5 add 15 to the grade, cost three items and are bitten one by one, so
    // three rewards are drawn and then added up.
    data.grade += num * dumpling[1];
    return {
      costs: [[Entity.EEntityTypeItem, code, num]],
      rewards: addedUp(Array.from({ length: num }, () => bite(dumpling, player.game.random))),
    };
  },
  claim({ config, data }, asked) {
    const goal = config[1].find(([id]) => id === numberIn(asked, 'code'));
    demand(goal, ErrorCode.BadValue);
    demand(data.grade >= goal[1], ErrorCode.NotNow);
    takeOnce(data.targeted, goal[0]);
    return { rewards: goal[2] };
  },
  // Leaves what `claim` would still have granted: with a grade of 30, goals at 10, 30 and 50 and
  // the first one taken, only the second pays.
  ended: ({ config, data: { grade, targeted } }) =>
    config[1].filter(([id, needed]) => grade >= needed && !targeted.includes(id)).flatMap(([, , rewards]) => rewards),
});
