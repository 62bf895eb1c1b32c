import type { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { FishingModule } from '#client/module/fishing/FishingModule';

/** A chapter of the hand book in the list of all. */
@RefClass
export class FishingHandBookChapterItem extends ListItemRenderComponent<FishingGroundLO> {
  lb_chapter(): ChildState {
    const { curValue, maxValue } = FishingModule.Ins.getHandBookProgressValueByChapterCode(this.data.id);
    return { string: `${this.data.name} ${curValue}/${maxValue}` };
  }

  red_dot(): ChildState {
    const { fishHandBookMap, fishingHistoryInfoMap } = FishingModule.Ins;
    return { active: fishHandBookMap.getValue(this.data.id)?.some(({ code }) => fishingHistoryInfoMap.getValue(code)?.isActive === 0) ?? false };
  }
}
