/*
 * Draws one privilege on a shelf, as wide as the number of places it takes. The child states fill
 * picture and extra text; the override then sets the sizes and the description that depend on the
 * width.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameRichText } from '#client/extension/display/GameRichText';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { child } from '#client/extension/prefab/child';
import type { PrivilegeLine } from '#client/module/recharge/privileges';
import { Node } from '#engine/Node';

/** How wide a thing on a shelf is with its words, and the gap to the next. */
const [PLACE, GAP] = [212, 4];
/** Between the picture and the words. */
const WORDS = 90;

@RefClass
export class PrivilegeLineItem extends ListItemRenderComponent<PrivilegeLine> {
  @child(Node) accessor gp_line!: Node;
  @child(GameRichText) accessor rt_desc!: GameRichText;

  img_thing(): ChildState {
    return { source: `activity/new_ui/94/${this.data.picture}` };
  }

  gp_more(): ChildState {
    return { active: this.data.more !== '' };
  }

  lb_more(): ChildState {
    return { string: this.data.more };
  }

  override onUpdateComponentDone(): void {
    // Two places give 2 * 216 - 4 = 428: the gap lies only between places, so the last one is
    // taken off.
    const width = this.data.places * (PLACE + GAP) - GAP;
    this.node.setSize(width, this.data.height);
    this.gp_line.x = -width / 2;
    // For a width of 428 the words get 338. The limit is set before the text, so that the text is
    // laid out with the new width.
    this.rt_desc.maxWidth = width - WORDS;
    this.rt_desc.string = this.data.desc;
  }
}
