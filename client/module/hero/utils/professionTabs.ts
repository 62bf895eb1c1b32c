import { PROFESSION_CONFIG } from '#client/core/constant/hero';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import type { TabRecord } from '#client/extension/list/TabRecord';
import { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';

/** The index of the tab with everybody; the others have those of the professions. */
export const ALL_PROFESSIONS = 0;

export function professionTabs(): TabRecord[] {
  const professions = Object.values(Profession).filter((value) => typeof value === 'number');
  return professions.map((index) => ({
    index,
    icon: index === ALL_PROFESSIONS ? 'shuzhi/item_paw-prints' : PROFESSION_CONFIG[index].tabIcon,
    background: ResPathUtils.getCommonTexturePath('tab/common_btn_yeqian2'),
    backgroundSelected: ResPathUtils.getCommonTexturePath('tab/common_btn_yeqian1'),
  }));
}
