import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';

export type Draft = { poster: string; name: string; days: number; isChosen: boolean; isNext: boolean };

/** What is to come, as a small picture; only the next one has its colours already. */
@RefClass
export class ActView34Item extends ListItemRenderComponent<Draft> {
  img_card(): ChildState {
    return { source: `activity/new_ui/34/card${this.data.isChosen ? '_now' : ''}` };
  }
  img_poster(): ChildState {
    return { source: `${this.data.poster}${this.data.isNext ? '' : '_sketch'}` };
  }
  lb_name(): ChildState {
    return { string: this.data.name };
  }
  gp_days(): ChildState {
    return { active: !this.data.isNext };
  }
  lb_days(): ChildState {
    return { string: i18n`${this.data.days}天后` };
  }
}
