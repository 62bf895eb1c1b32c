/*
 * Draws one window from a Giver. Its methods return the state of one child apiece, and together
 * they tell three cases apart: a packet to take, a hero who has given it, and an empty window with
 * family 0.
 */
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';

export type Giver = { family: number; code: number; isTaken: boolean };

/** Somebody at his window. */
@RefClass
export class ActView350Item extends ListItemRenderComponent<Giver> {
  img_window(): ChildState {
    return { source: `activity/new_ui/350/window${this.data.isTaken ? '_dark' : ''}` };
  }
  img_head(): ChildState {
    // Code 0 skips the lookup, and a missing loader or icon ends in the empty string too.
    return { source: (this.data.code && EntityDataLoader.Ins.getDataLoaderByTypeCode(Entity.EEntityTypeHero, this.data.code)?.icon) || '' };
  }
  gp_head(): ChildState {
    return { active: this.data.family > 0, setBlack: this.data.isTaken };
  }
  img_packet(): ChildState {
    return { active: !this.data.isTaken };
  }
  lb_taken(): ChildState {
    return { active: this.data.isTaken && this.data.family > 0 };
  }
}
