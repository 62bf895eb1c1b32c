import { FishTankModule } from '#client/module/fish_tank/FishTankModule';
import { FishingModule } from '#client/module/fishing/FishingModule';
import type { FishVo } from '#client/module/fishing/records';

/** Those in tanks take no room in the box, and can't be sold. */
export const freeFish = (): FishVo[] => FishingModule.Ins.fishList.cloneJsList().filter(({ uuid }) => !FishTankModule.Ins.ownerOf(uuid));
