import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { DishCell } from '#client/module/hangup/torch/HangupTorchItem';
import { HangupTorchSubView1 } from '#client/module/hangup/torch/HangupTorchSubView1';
import { HangupTorchSubView2 } from '#client/module/hangup/torch/HangupTorchSubView2';
import { NoticeType } from '#client/module/notice/NoticeType';
import { Node } from '#engine/Node';

const NONE = -1;
const ART = 'hangup/ui_gsd/gsd_';
const LOOK = { background: `${ART}btn_wxz`, backgroundSelected: `${ART}btn_yxz` };
const TABS = [
  { ...LOOK, index: 0, text: '料 理', icon: `${ART}img_fz2`, iconSelect: `${ART}img_fz1` },
  {
    ...LOOK,
    index: 1,
    text: '表 情',
    icon: `${ART}img_gou2`,
    iconSelect: `${ART}img_gou1`,
    notice: NoticeType.HangupEmoji,
    noticeParams: { x: 55, y: 45 },
  },
];

/** What makes the summoner's shots: the dishes that feed his cannon, and the emoji that fly with them. */
@RefClass
export class HangupTorchView extends BasePanel {
  override skinName = 'hangup/prefabs/view/hangupTorchView';
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(Node) accessor view1!: Node;
  @child(Node) accessor view2!: Node;
  readonly #dishes = new HangupTorchSubView1();
  readonly #emojis = new HangupTorchSubView2();
  private readonly views = [this.#dishes, this.#emojis];
  private curType = NONE;

  override init(): void {
    this.#dishes.init(this.view1);
    this.#emojis.init(this.view2);
    for (const view of this.views) view.hide();
    this.tabBar.onItemSelectCallback = (index) => this.updateTab(index);
    this.tabBar.setData(TABS);
  }

  override initRunData(): void {
    this.tabBar.setIndex(0, false);
    this.curType = NONE;
    this.updateTab(0);
    for (const view of this.views) view.initRunData();
  }

  updateTab(index: number): void {
    if (index === this.curType) return;
    this.views[this.curType]?.hide();
    this.curType = index;
    this.views[index]!.show();
    this.lb_title.string = i18n(TABS[index]!.text);
  }

  override removeEvents(): void {
    for (const view of this.views) view.hide();
  }

  override onClose(): void {
    this.#emojis.clear();
    this.curType = NONE;
  }

  // --- for the guide

  getCurTab(): number {
    return this.curType;
  }

  getItem(index: number): DishCell | undefined {
    return this.#dishes.getItem(index);
  }

  getSelectItemCode(): number {
    return this.#dishes.getSelectItemCode();
  }
}
