import { ResPathUtils } from '#client/core/utils/ResPathUtils';

/** A tab of the war's panels. */
export const warTab = (index: number, text: string) => ({
  index,
  text,
  background: ResPathUtils.getCommonTexturePath('tab/common_bth_cwanniu_02'),
  backgroundSelected: ResPathUtils.getCommonTexturePath('tab/common_bth_cwanniu_06'),
  foreground: ResPathUtils.getCommonTexturePath('tab/common_bth_jiantou03'),
});
