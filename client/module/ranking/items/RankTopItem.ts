import { RefClass } from '#client/extension/basecore/RefDecorator';
import { RnakSubViewItem, type RankRow } from '#client/module/ranking/items/RnakSubViewItem';
import { RankItemShowType } from '#client/module/ranking/RankEnumType';

/** One of the first three, on his step. */
@RefClass
export class RankTopItem extends RnakSubViewItem {
  /** Nobody stands there yet. */
  override setData(row: RankRow | null): void {
    this.node.active = row !== null;
    const { decorateValueFunc } = row ?? {};
    super.setData(row && {
      ...row,
      decorateItemBgFunc: undefined,
      decorateValueFunc: decorateValueFunc && ((value) => decorateValueFunc(value, RankItemShowType.Top3)),
    });
  }
}
