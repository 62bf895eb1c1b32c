import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { FriendPetProxy } from '#client/module/friendPet/FriendPetProxy';

/** What all pets have earned, at once; false when there is nothing. */
export function fetchPay(): boolean {
  const { endWorkList, petInfos } = FriendPetModule.Ins;
  const isWorking = [...petInfos].some((pet) => FriendPetModule.Ins.payOf(pet) > 0);
  if (endWorkList.length) FriendPetProxy.Ins.GetWorkRewardsRequest({});
  if (isWorking) FriendPetProxy.Ins.GetCurWorkRewardsRequest({});
  return endWorkList.length > 0 || isWorking;
}
