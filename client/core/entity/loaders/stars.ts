import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import type { StarInfo } from '#client/core/entity/BaseItemRenderData';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';

const GLITTER = { path: 'resources/spine/new_ui/ui_xingxing/ui_xingxing', action: 'ui_xiaoxing' };

/** The stars of an icon, of which the first `special` ones look different and glitter. */
export function stars(starLevel: number, special: number, picture: string): StarInfo {
  return {
    starLevel,
    gap: GeneralConfig.getHeroStarGapForBaseItem(),
    customStarImg: new Array<string>(special).fill(ResPathUtils.getCommonTexturePath(`star/${picture}`)),
    customStarEffect: new Array<typeof GLITTER>(special).fill(GLITTER),
  };
}
