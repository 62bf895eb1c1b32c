import type { List } from '#client/extension/basecore/List';
import type { PetInfo_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';

export enum FriendPetModuleEventType {
  PetListUpdate = 1,
  MasterUpdate = 2,
  PetEffectUpdate = 3,
  PetMailListUpdate = 4,
  DelPetMailRResponse = 5,
  PetRecordListUpdate = 6,
  /** Whose work has ended, and what waits with him. */
  WorkEndUpdate = 7,
}

export type FriendPetEvents = {
  [FriendPetModuleEventType.PetListUpdate]: [pets: List<PetInfo_FriendPet_S2C>];
  [FriendPetModuleEventType.MasterUpdate]: [];
  [FriendPetModuleEventType.PetEffectUpdate]: [];
  [FriendPetModuleEventType.PetMailListUpdate]: [];
  [FriendPetModuleEventType.DelPetMailRResponse]: [];
  [FriendPetModuleEventType.PetRecordListUpdate]: [];
  [FriendPetModuleEventType.WorkEndUpdate]: [];
};
