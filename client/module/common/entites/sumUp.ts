import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

type Won = { entityLoader: BaseEntityDataLoader; rate: number };

/** Of these there may be many alike; everything else is somebody, or something of its own. */
const COUNTED: readonly number[] = [Kind.EEntityTypeMoney, Kind.EEntityTypeItem, Kind.EEntityTypeExp];

/** One entry for each thing, however many rewards it comes from. */
export function sumUp(rewards: readonly Won[]): Won[] {
  const sums = new Map<unknown, Won>();
  for (const reward of rewards) {
    const { entityLoader: { type, code, num, isConverted }, rate } = reward;
    const key = COUNTED.includes(type) && !isConverted ? `${type}/${code}/${rate}` : reward;
    const sum = num + (sums.get(key)?.entityLoader.num ?? 0);
    sums.set(key, sum === num ? reward : { entityLoader: EntityDataLoader.Ins.getRewardList([{ type, code, num: sum }]).entites[0]!, rate });
  }
  return [...sums.values()];
}
