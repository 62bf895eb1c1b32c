import { FishLO } from '#client/config/lo/FishLO';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { fishVoOf, type FishVo } from '#client/module/fishing/records';
import type { FishTankMainViewVo, ShownFish } from '#client/module/fishTank/vos/FishTankVos';
import type { FishTankInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';

/** The tank of another player's hero, as `FishTankMainView` shows it. */
export function tankToLookAt({ heroUuid, level, fishInfo }: FishTankInfo_PlayerInfo_S2C): FishTankMainViewVo {
  const shown: ShownFish = new Dictionary();
  for (const { pos, fish } of fishInfo) {
    const type = fish && FishLO.get(fish.code)?.type;
    if (!type) continue;
    const places = shown.getValue(type) ?? new Dictionary<number, FishVo>();
    places.setValue(pos, fishVoOf(fish));
    shown.setValue(type, places);
  }
  return { heroUuid, showFishInfos: { level, fishInfo: shown } };
}
