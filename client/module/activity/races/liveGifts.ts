/** What flies over the stage, from the cheapest on; each is called like its animation. */
export const GIFT_EFFECTS = [{ fw: 'ui_liwu_feiwen' }, { xh: 'ui_liwu_xianhua' }, { yh: 'ui_liwu_yanhua' }, { pc: 'ui_liwu_paoche' }, {
  hj: 'ui_liwu_huojian',
}] as const;
export const GIFT_NAMES = ['送出香吻', '送出鲜花', '送出烟花', '送出跑车', '送出火箭'];

export const giftPicture = (gift: number): string => `activity/new_ui/344/${Object.values(GIFT_EFFECTS[gift]!)[0] as string}`;
