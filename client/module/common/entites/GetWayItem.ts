import type { WayLO } from '#client/config/lo/WayLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { whyWayClosed } from '#client/module/common/entites/ways';

/** An arm of the signpost. It says what opens the place as long as that is closed. */
@RefClass
export class GetWayItem extends ListItemRenderComponent<WayLO> {
  img_icon(): ChildState {
    return { source: ResPathUtils.getShuzhiPath(this.data.icon) };
  }

  lb_name(): ChildState {
    return { string: this.data.name };
  }

  lb_lock(): ChildState {
    const reason = whyWayClosed(this.data);
    return { string: reason, active: reason !== '' };
  }

  img_go(): ChildState {
    return { active: whyWayClosed(this.data) === '' };
  }

  img_arm(): ChildState {
    return { setGrey: whyWayClosed(this.data) !== '' };
  }
}
