/** Also the keys of the table of fish kinds and the tabs of the tank. */
export enum EFishType_Fishing_Enum { Big = 1, Middle = 2, Small = 3, Biological = 4 }
