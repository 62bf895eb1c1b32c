/*
 * Presents newly opened features as a row of pictures that pop up in turn. `updateView` only notes
 * a view name; the row is built when the opening animation has ended, from what `CommonModule`
 * returns for that name. Each feature is marked as shown while its picture is made, and one event
 * then announces them all.
 */
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CommonModule } from '#client/module/common/CommonModule';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { ScrollView } from '#engine/ScrollView';
import { onTap } from '#engine/tap';
import { tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

const ItemWidth = 230;
const Gap = 20;
const ShowItemScale = 1;
const HEIGHT = 80;
const PAUSE = 0.2;
const GROWTH = 0.3;
/** Where a single one stands, and how wide the row is then. */
const ALONE = { x: 360, width: 530 };
/**
 * Places among the children of `gp_fly`, counted from 0. Reordering the prefab's children means
 * changing these too.
 */
const PICTURE = 3;
const NAME = 5;

/** What has just opened, one thing after the other. */
@RefClass
export class ModuleOpenView extends BasePanel {
  override skinName = 'resources/prefabs/view/common/moduleOpenView';
  @child(ScrollView) accessor sl_content!: ScrollView;
  @child(Node) accessor gp_center!: Node;
  @child(GameButton) accessor gp_main!: GameButton;
  private _viewName = '';
  /** Every feature gets a twin of it. */
  @child(Node) accessor gp_fly!: Node;

  /** Its pictures have come with the screen. */
  override init(): void {
    this.gp_fly.active = false;
  }

  override addEvents(): void {
    CommonEffectUtils.holdWhile(this.needs);
    // Taps count only once `isSeen` is true, so an early one doesn't close the panel.
    const leave = (): void => void (this.isSeen && this.close());
    this.needs.tap(this.gp_main, leave);
    this.needs.add(onTap(this.sl_content.node, leave));
  }

  override updateView(data?: { viewName: string }): void {
    // An update without data keeps the name from before.
    if (data) this._viewName = data.viewName;
  }

  override onOpenAnimationCompleted(): void {
    const modules = this._viewName ? CommonModule.Ins.getNextModuleIds(this._viewName) : null;
    // Without a name, or with no list for it, the panel closes again at once.
    if (!modules) return this.close();
    const isAlone = modules.length === 1;
    // The last gap is taken off, as it only stands between pictures: three of them need 3 × 250 −
    // 20 = 730.
    const width = isAlone ? ALONE.width : modules.length * (ItemWidth + Gap) - Gap;
    this.gp_center.width = width;
    // Centres the row: 730 wide, it begins at −365. A single picture stands at 360 within the row,
    // so shifting the row by −360 puts it at 0.
    this.gp_center.x = isAlone ? -ALONE.x : -width / 2;
    this.sl_content.horizontal = modules.length > 2;
    this.sl_content.content.width = Math.max(this.sl_content.node.width, width + 2 * Gap);
    this.sl_content.scrollToStart();
    modules.forEach(({ id, pic, name }, index) => {
      // Half a width comes first because x is the middle of a picture: 115, 365, 615 and so on.
      const item = this.getGpFly(pic, isAlone ? ALONE.x : ItemWidth / 2 + index * (Gap + ItemWidth), HEIGHT, name);
      this.gp_center.addChild(item);
      CommonModule.Ins.addHasShowModule(id);
      this.#flyIn(item, index);
    });
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.Unlock, modules);
  }

  getGpFly(picture: string, x: number, y: number, name: string): Node {
    const item = clone(this.gp_fly);
    Object.assign(item, { x, y, scale: ShowItemScale, active: true });
    const image = item.children[PICTURE]!.getComponent(GameSprite)!;
    image.node.setAnchor(0.5, 0);
    image.source = picture;
    item.children[NAME]!.getComponent(GameLabel)!.string = name;
    return item;
  }

  #flyIn(item: Node, index: number): void {
    // Hidden again until its turn, though `getGpFly` has just switched it on. The first appears
    // without delay, the third after 0.4 seconds.
    item.active = false;
    tween(item).delay(PAUSE * index).call(() => Object.assign(item, { active: true, scale: 0 }))
      .to(GROWTH, { scale: ShowItemScale }, easing.backOut).start();
  }
}
