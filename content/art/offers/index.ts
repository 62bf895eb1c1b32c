import { onTile } from '#content/art/draw/compose';
import type { Picture } from '#content/art/draw/Picture';
import { BALLOONS } from '#content/art/offers/balloons';
import { BOUQUET } from '#content/art/offers/bouquet';
import { COOKIE } from '#content/art/offers/cookie';
import { DRAWERS } from '#content/art/offers/drawers';
import { FINISH } from '#content/art/offers/finish';
import { HOT_POT } from '#content/art/offers/hotPot';
import { ICE_CREAM } from '#content/art/offers/iceCream';
import { NOTICES } from '#content/art/offers/notices';
import { SHOP_WINDOW } from '#content/art/offers/shopWindow';
import { STEAMERS } from '#content/art/offers/steamers';
import { TROLLEY } from '#content/art/offers/trolley';
import { VENDING_MACHINE } from '#content/art/offers/vendingMachine';
import { board, flag, tag } from '#content/art/offers/stage';

/** Stalls and carts that stop at the screen by themselves. */
export const OFFER_PICTURES: Record<string, Picture> = {
  'activity/new_ui/offer/tag': tag,
  'activity/new_ui/offer/flag': flag,
  'activity/new_ui/offer/board': board,
  'ext_ui/activity/entranceIcon/common_icon_cjfd': onTile('soft-ice-cream'),
  ...BALLOONS,
  ...BOUQUET,
  ...COOKIE,
  ...DRAWERS,
  ...FINISH,
  ...HOT_POT,
  ...ICE_CREAM,
  ...NOTICES,
  ...SHOP_WINDOW,
  ...STEAMERS,
  ...TROLLEY,
  ...VENDING_MACHINE,
};
