import { NoticeType as Notice } from '#client/module/notice/NoticeType';
import { FishGear } from '#client/rules/fishing';

/** Each piece of gear has a red point of its own. */
export const GEAR_NOTICES: Readonly<Record<FishGear, number>> = {
  [FishGear.Rod]: Notice.FishingRodTask,
  [FishGear.Line]: Notice.FishingLineTask,
  [FishGear.Hook]: Notice.FishingHookTask,
  [FishGear.Float]: Notice.FishingFloatTask,
};
