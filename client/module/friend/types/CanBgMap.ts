/** The frame of a dish, by its colour. */
export const CanBgMap: Readonly<Record<number, string>> = {
  0: 'friend/ui2/jy_img_huikuang',
  1: 'friend/ui2/jy_img_kuanglv',
  2: 'friend/ui2/jy_img_kuanglv',
  3: 'friend/ui2/jy_img_lankuang',
  4: 'friend/ui2/jy_img_zikuang',
  5: 'friend/ui2/jy_img_kuangcheng',
  6: 'friend/ui2/jy_img_kuanghong',
  7: 'friend/ui2/jy_img_kuanghong',
  8: 'friend/ui2/jy_img_kuanghong',
};
