import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { isOtherScreen } from '#client/extension/ui/isOtherScreen';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** What all activated emoji packs add together. */
@RefClass
export class HangupEmojiAttrDetailView extends BaseView {
  override skinName = 'hangup/prefabs/view/hangupEmojiAttrDetailView';
  @child(GameLabel) accessor lb_click_value!: GameLabel;
  @child(Node) accessor basicAttrGroup!: Node;
  @child(ListView) accessor basicAttrList!: ListView<AttrRow>;
  @child(Node) accessor touchNode!: Node;

  override init(): void {
    this.basicAttrList.setItemComponent(HeroAttrItemComponent);
    onTap(this.touchNode, () => this.close());
  }

  override addEvents(): void {
    this.needs.listen(UIMgr.Ins, UIEventType.Open, this.#otherOpened);
  }

  override updateView(): void {
    this._buildList();
  }

  private _buildList(): void {
    this.lb_click_value.string = `+${HangUpModule.Ins.clickAttackAdd}`;
    const rows: AttrRow[] = [];
    HangUpModule.Ins.clickAttackAddAttr.foreach((type, value) => rows.push({ type, value, valuePrefix: '+', toFixed: 2 }));
    this.basicAttrGroup.active = rows.length > 0;
    this.basicAttrList.dataProvider = rows;
  }

  #otherOpened(_type: UIEventType, [name]: string[]): void {
    if (isOtherScreen(name!, this)) this.close();
  }
}
