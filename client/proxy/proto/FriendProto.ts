/** Whose pet a player is, or whether he has pets himself. */
export enum FriendPetIdentity_Friend_Enum {
  Tourist = 0,
  Master = 1,
  Pet = 2,
}
