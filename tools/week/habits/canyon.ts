/*
 * Takes the canyon run one step further per call, with the step chosen from freshly fetched state.
 * Nothing is stored here, so the order of the checks is what keeps the run going: enter, choose a
 * buff, sweep, fight.
 */
import {
  CanyonStatusType_Canyon_Enum as Status,
  Challenge_Canyon_C2S,
  ChooseBuffByOneKey_Canyon_C2S,
  DealBattleResult_Canyon_C2S,
  EnterInto_Canyon_C2S,
  GetCanyonInfo_Canyon_C2S,
  type GetCanyonInfoR_Canyon_S2C,
  Sweep_Canyon_C2S,
} from '#client/proxy/proto/CanyonProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { isUnlocked } from '#host/game/unlocks';
import { isOpen } from '#host/module/canyon/Canyon';
import type { Habit } from '#tools/week/Habit';

/** Sets out once a day, skips what he knows, and takes the gifts that suit most. */
export const crossCanyon: Habit = {
  name: 'canyon',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.Canyon) || !isOpen(player)) return false;
    const { canyonInfo: { stageInfo, challengeInfo } } = guest.look<GetCanyonInfoR_Canyon_S2C>(new GetCanyonInfo_Canyon_C2S());
    // Outside a run the only step is to enter, and only with a try left.
    if (stageInfo.status !== Status.Challenging)
      return stageInfo.cTimes > 0 && guest.ask(new EnterInto_Canyon_C2S({ uuids: [], purchaseNum: stageInfo.purchaseNum }));
    // An open choice is settled before the next stage is touched.
    if (challengeInfo.choices) return guest.ask(new ChooseBuffByOneKey_Canyon_C2S());
    // `sweepTo` is included: with 7, stage 7 is swept and stage 8 is fought.
    if (stageInfo.stageId <= stageInfo.sweepTo) return guest.ask(new Sweep_Canyon_C2S());
    // The two requests make one step: the result is dealt with only after the challenge was
    // accepted.
    return guest.ask(new Challenge_Canyon_C2S()) && guest.ask(new DealBattleResult_Canyon_C2S());
  },
};
