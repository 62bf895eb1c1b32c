/*
 * Shows one day of the carnival as a board whose look follows wholly from the data ActView407
 * hands over, and passes a tap back through onClick with the day's index.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { onTap } from '#engine/tap';

/**
 * A missing isAhead counts as a day that has come.
 */
export type CarnivalDay = { index: number; bgSource: string; dayTxt: string; showRed: boolean; isAhead?: boolean; onClick: (index: number) => void };

/** Somebody carries the board of a day. */
@RefClass
export class ActView407DayItem extends ListItemRenderComponent<CarnivalDay> {
  itemBg(): ChildState {
    return { source: this.data.bgSource, setBlack: this.data.isAhead === true };
  }

  /** Whoever carries a day that has come dances. */
  img_dances(): ChildState {
    return { active: !this.data.isAhead };
  }

  /**
   * The exact opposite of img_dances, so one of the two figures shows and never both.
   */
  img_waits(): ChildState {
    return { active: this.data.isAhead === true };
  }

  dayTxt(): ChildState {
    return { string: this.data.dayTxt };
  }

  redImg(): ChildState {
    return { active: this.data.showRed };
  }

  protected override onLoad(): void {
    super.onLoad();
    // Boards of days ahead pass on their taps too; refusing them is left to the view. The data is
    // looked up at the moment of the tap, and a tap before there is any does nothing.
    onTap(this.node, () => this.data?.onClick(this.data.index));
  }
}
