export enum ShopType_Shop_Enum { ShopTypeRefresh = 1, ShopTypeBait = 2, ShopTypeToyGash = 3 }
