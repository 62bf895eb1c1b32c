import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import type { ViewClass } from '#client/extension/ui/UIMgr';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { TAB_LOOK } from '#client/module/common/tabLook';
import { HeroTransformModule } from '#client/module/heroTransform/HeroTransformModule';
import { HeroTransformView } from '#client/module/heroTransform/views/HeroTransformView';
import { NoticeType } from '#client/module/notice/NoticeType';
import { ToyTransformView } from '#client/module/toyTransform/views/ToyTransformView';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

export enum TransformSubViewType {
  HeroTransform,
  ToyTransform,
}
const { HeroTransform, ToyTransform } = TransformSubViewType;

const SUB_VIEWS: Record<TransformSubViewType, { view: ViewClass; module: Module }> = {
  [HeroTransform]: { view: HeroTransformView, module: Module.HeroTransform },
  [ToyTransform]: { view: ToyTransformView, module: Module.HeroArtifactUpSection },
};
const TABS = [
  { ...TAB_LOOK, index: HeroTransform, text: '宠物改造', icon: 'shuzhi/item_paw-prints', notice: NoticeType.HeroTransformStep },
  { ...TAB_LOOK, index: ToyTransform, text: '玩具改造', icon: 'shuzhi/item_teddy-bear', notice: NoticeType.ToyTransform },
];

/** Where heroes and toys are rebuilt. */
@RefClass
export class TransformMainView extends BaseView {
  override skinName = 'heroTransform/prefabs/transformMainView';
  override isOpaque = true;
  @child(Node) accessor tabs!: Node;
  @child(TabBarComponent) accessor tabbar!: TabBarComponent;
  @child(ViewStackComponent) accessor subViewContent!: ViewStackComponent;
  #current: TransformSubViewType | null = null;

  override addEvents(): void {
    // Each step changes the fight power: the sum of it is shown once, when nothing lies below it.
    CommonEffectUtils.holdWhile(this.needs);
  }

  override updateView(data?: { subViewType?: TransformSubViewType } | null): void {
    this.#current = null;
    this.tabbar.onItemSelectCallback = (type) => this._openSubView(type);
    this.tabbar.setData(TABS);
    this.tabbar.setIndex(this._getSubViewType(data?.subViewType));
    this.tabs.active = HeroTransformModule.Ins.checkIsOpenTransform() && isOpen(ToyTransform);
  }

  override onClose(): void {
    this.subViewContent.closeCurrent();
  }

  /** What was asked for, or else the first that is open. */
  private _getSubViewType(wanted?: TransformSubViewType): TransformSubViewType {
    return [wanted, HeroTransform, ToyTransform].find((type) => type !== undefined && isOpen(type)) ?? HeroTransform;
  }

  private _openSubView(type: TransformSubViewType): void {
    if (type === this.#current) return;
    if (!isOpen(type, true)) return this.tabbar.setIndex(this.#current ?? TabBarComponent.NONE, false);
    this.#current = type;
    this.subViewContent.open(SUB_VIEWS[type].view);
    for (const [index, tab] of this.tabbar.content.children.entries()) UIUtils.setBlack(tab, index !== type, 0.3);
  }
}

const isOpen = (type: TransformSubViewType, tells = false): boolean => UnlockMgr.Ins.checkPass(SUB_VIEWS[type].module, tells).allow;
