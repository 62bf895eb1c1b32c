/*
 * Draws one row of a help page, with each method turning the row's data into the state of one
 * child. The heading and the text are kept untranslated in the row and go through i18n when they
 * are drawn.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';

/** One paragraph of a help page. The first of a section brings its heading. */
export type Rule = { heading: string; number: number; text: string };

@RefClass
export class CommonRulerHelperComp extends ListItemRenderComponent<Rule> {
  /**
   * An empty heading stands for a further rule of the same section, and hides the title.
   */
  gp_title(): ChildState {
    return { active: this.data.heading !== '' };
  }

  lb_subtitle(): ChildState {
    return { string: i18n(this.data.heading) };
  }

  lb_index(): ChildState {
    return { string: String(this.data.number) };
  }

  rt_item(): ChildState {
    return { string: i18n(this.data.text) };
  }
}
