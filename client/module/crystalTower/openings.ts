import { CrystalTowerLO } from '#client/config/lo/CrystalTowerLO';
import type { RewardList } from '#client/config/RewardList';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { i18n } from '#client/extension/i18n/i18n';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagProxy, type OpenedBoxes } from '#client/module/bag/BagProxy';
import type { AgainConfig } from '#client/module/common/entites/CommonRewardView';
import { crystalItem } from '#client/module/crystalTower/CrystalTowerModule';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EExpType_Exp_Enum } from '#client/proxy/proto/ExpProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { CHOIR } from '#client/rules/crystalTower';
import { addedUp } from '#client/rules/entries';

export type Rewards = RewardList<BaseEntityDataLoader>;
/** What a choir has left behind, until the player has seen it. */
export type Opening = { rewardList: Rewards; useCount: number; crystalCode: number };

/** What is shown elsewhere, or nowhere. */
const ExcludeItem = [
  [Entity.EEntityTypeMoney, Currency.EPropertyTypeCrystalTower],
  [Entity.EEntityTypeExp, EExpType_Exp_Enum.EExpTypeSecondAchievement],
] as const;

export function withoutStars(rewards: Rewards): Rewards {
  const copy = rewards.clone();
  for (let i = copy.entites.length - 1; i >= 0; i--) {
    const { type, code } = copy.entites[i]!;
    if (ExcludeItem.some((entry) => entry[0] === type && entry[1] === code)) copy.entites.removeAt(i);
  }
  return copy;
}

/** Lets as many as possible sing. */
export function openCrystals(code: number, rewardCallback: OpenedBoxes['rewardCallback']): void {
  const useCount = Math.min(BagModule.Ins.getItemNumByID(code), CHOIR);
  const opened: OpenedBoxes = { isUseCrystal: true, rewardCallback, useCount, useItemCode: code };
  BagProxy.Ins.UsePropBySortRequest({ code, num: useCount }, [opened]);
}

/** `again` lets the next ones sing. Without it nobody is asked: the tower is closed already. */
export function showOpenings(openings: readonly Opening[], again?: (code: number) => void): void {
  const all = addedUp(openings.flatMap(({ rewardList }) => rewardList.triples)).map(([type, code, num]) => ({ type, code, num }));
  const { crystalCode } = openings.at(-1)!;
  const crystal = CrystalTowerLO.store.getValues().find((row) => crystalItem(row) === crystalCode);
  const left = crystal ? BagModule.Ins.getItemNumByID(crystalCode) : 0;
  const mulConfig: AgainConfig = {
    toggleTag: '',
    getTip1: () => (again ? i18n('确定') : null),
    getTip2: () => (again && left ? i18n`再开${Math.min(left, CHOIR)}次` : null),
    getCost1: () => null,
    getCost2: () => null,
    confirmHandle: (times) => (times > 1 ? again?.(crystalCode) : UIMgr.Ins.close('CommonRewardView')),
  };
  openView('CommonRewardView', UILayerType.View, { entityList: EntityDataLoader.Ins.getRewardList(all), mulConfig });
}
