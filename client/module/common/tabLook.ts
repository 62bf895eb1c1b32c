import { ResPathUtils } from '#client/core/utils/ResPathUtils';

const common = ResPathUtils.getCommonTexturePath;

/** The pictures of the tabs below a screen. */
export const TAB_LOOK = {
  background: common('tab/common_bth_cwanniu_02'),
  backgroundSelected: common('tab/common_bth_cwanniu_01'),
  foreground: common('tab/common_bth_jiantou'),
};
