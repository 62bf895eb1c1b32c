/** The tabs of the letter box, and what a letter is about. */
export enum FrientPetMailViewType {
  None = 0,
  PetMail = 1,
  CanRecord = 2,
}

/** Who the player is in a letter. */
export enum RecordWatchIdentity {
  None = 0,
  Pet = 1,
  Master = 2,
  OtherMaster = 3,
}
