import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { EventSubView } from '#client/extension/ui/SubView';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { CommonModule } from '#client/module/common/CommonModule';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** A button of the bottom menu: the one whose screen is shown stands wider and higher than the others. */
export class BottomMenuBaseSubBtn extends EventSubView {
  static readonly Duration = 0.3;
  static readonly SelectBtnSize = { width: 144 };
  static readonly UnSelectBtnSize = { width: 115 };

  @child(GameSprite) accessor icon!: GameSprite;
  @child(Node) accessor choose_bg!: Node;
  @child(Node) accessor un_choose_bg!: Node;
  @child(Node) accessor red!: Node;
  @child(Node) accessor img_lock!: Node;
  readonly #growing: Tween<Node>[] = [];
  /** Whether the player may go there. */
  IsValid = true;
  #isSelect = false;

  constructor(readonly module: MODULE_Common_Enum) {
    super();
  }

  get isSelect(): boolean {
    return this.#isSelect;
  }

  set isSelect(selected: boolean) {
    if (selected === this.#isSelect) return;
    this.#isSelect = selected;
    // The button's own way back from under the finger goes on.
    for (const one of this.#growing.splice(0)) one.stop();
    this.choose_bg.active = selected;
    this.un_choose_bg.active = !selected;
    this.#grow(this.root, selected ? BottomMenuBaseSubBtn.SelectBtnSize : BottomMenuBaseSubBtn.UnSelectBtnSize);
    this.#grow(this.icon.node, { scale: selected ? 1.25 : 1, y: selected ? 18 : 8 });
  }

  UpdateValidState(): void {
    this.IsValid = this.getValidState();
    UIUtils.setGrey(this.icon.node, !this.IsValid);
    this.img_lock.active = !this.IsValid;
  }

  protected getValidState(): boolean {
    return CommonModule.Ins.isStateValid(this.module);
  }

  #grow(node: Node, values: Partial<Record<'width' | 'scale' | 'y', number>>): void {
    this.#growing.push(tween(node).to(BottomMenuBaseSubBtn.Duration, values, easing.backOut).start());
  }
}
