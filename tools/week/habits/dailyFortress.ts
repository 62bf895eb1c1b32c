/*
 * Challenges one stage per call in a fortress chapter that is open on the server's weekday. Stages
 * are first narrowed to those that the player's section has unlocked and `dares` agrees to, and
 * the last one left is fought while tries remain.
 */
import { DailyFortressChapterLO } from '#client/config/lo/DailyFortressChapterLO';
import { DailyFortressStageLO } from '#client/config/lo/DailyFortressStageLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  ChallengeFortress_DailyFortress_C2S,
  GetDailyFortressInfo_DailyFortress_C2S,
  type GetDailyFortressInfoR_DailyFortress_S2C,
} from '#client/proxy/proto/DailyFortressProto';
import { isOpenOn } from '#client/rules/dailyFortress';
import { serverWeekday } from '#client/rules/serverDate';
import { isUnlocked } from '#host/game/unlocks';
import type { Habit } from '#tools/week/Habit';

/** Goes as deep as he dares into the day's first ruin: plans lie only there. */
export const digInRuins: Habit = {
  name: 'ruins',
  act(guest) {
    const { player, section } = guest;
    if (!isUnlocked(player, Module.DailyFortress)) return false;
    const { info: { cTimes } } = guest.look<GetDailyFortressInfoR_DailyFortress_S2C>(new GetDailyFortressInfo_DailyFortress_C2S());
    const today = serverWeekday(player.game.clock.now);
    // A stage needs a section above its `hangUpSystemId`; an equal one is not enough. The label
    // given to `dares` is the same that the challenge uses later, so both speak of the same stage.
    const dared = (ruin: DailyFortressChapterLO): number[] =>
      ruin.stages!.filter((code) => section > DailyFortressStageLO.get(code)!.hangUpSystemId && guest.dares(`ruin ${code}`));
    // Stages [11, 12, 13] with 13 not dared give 12. An open ruin without any such stage adds
    // nothing, so the next open one can take its place.
    const [deepest] = DailyFortressChapterLO.store.getValues().filter((ruin) => isOpenOn(ruin, today)).flatMap((ruin) => dared(ruin).slice(-1));
    return cTimes > 0 && deepest !== undefined &&
      guest.challenge(`ruin ${deepest}`, new ChallengeFortress_DailyFortress_C2S({ code: deepest }), DailyFortressStageLO.get(deepest)!.fightCapacity);
  },
};
