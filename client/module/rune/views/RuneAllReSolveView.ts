import { RuneLO } from '#client/config/lo/RuneLO';
import { EntityLO } from '#client/core/entity/EntityLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { DecomposeModule, DecomposeModuleEventType } from '#client/module/decompose/DecomposeModule';
import { DecomposeProxy } from '#client/module/decompose/DecomposeProxy';
import { RuneModule, RuneModuleEventType } from '#client/module/rune/RuneModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Rune_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { LAST_LEVEL_TO_RESOLVE } from '#client/rules/rune';
import { Node } from '#engine/Node';

const COLORS = ['sy', 'hong', 'lv', 'lan'].map((name) => `rune/new_ui/fuwen_img_${name}`);
const LEVELS = ['All', '1', '2', '3'];
const HEIGHT = { works: 1000, idle: 850 };

/** Takes many runes apart at once; the finest are never offered. */
@RefClass
export class RuneAllReSolveView extends BasePanel {
  override skinName = 'rune/prefabs/runeAllReSolveView';
  @child(ScrollerListComponent) accessor runes!: ScrollerListComponent<EntityLO>;
  @child(ListView) accessor left!: ListView<EntityLO>;
  @child(TabBarComponent, 'filter_Color') accessor _filter_Color!: TabBarComponent;
  @child(TabBarComponent, 'screeningTabbar') accessor _screeningTabbar!: TabBarComponent;
  @child(CommonButtonComponent) accessor resolveBtn!: CommonButtonComponent;
  @child(GameButton) accessor btn_empty!: GameButton;
  @child(Node) accessor gp_mill!: Node;
  @child(Node) accessor gp_idle!: Node;
  @child(Node) accessor img_panel!: Node;
  private _curColorIndex = 0;
  private _curLevelIndex = 0;

  override addEvents(): void {
    this.needs.tap(this.btn_empty, () => JumpMgr.Ins.jumpTo(Module.HangUpSystem));
    this.needs.tap(this.resolveBtn, this.#resolve);
    this.needs.listen(RuneModule.Ins, RuneModuleEventType.RuneListUpdate, this.updateRuneList);
    this.needs.listen(DecomposeModule.Ins, DecomposeModuleEventType.DecomposePreviewResponse, this.#showPreview);
  }

  override updateView(): void {
    this.initTabBarColor();
    this.initTabBarNode2_Level();
    this.updateRuneList();
  }

  override onClose(): void {
    this.resetInfo();
  }

  initTabBarColor(): void {
    this._curColorIndex = 0;
    this._filter_Color.onItemSelectCallback = (index) => this.updateTapColor(index);
    this._filter_Color.setData(COLORS.map((background, index) => ({
      index,
      text: index ? '' : 'All',
      background,
      backgroundSelected: background,
      foreground: 'rune/new_ui/fuwen_img_xuanzhong',
    })));
    this._filter_Color.setIndex(0, false);
  }

  updateTapColor(index: number): void {
    if (index === this._curColorIndex) return;
    this._curColorIndex = index;
    this.updateRuneList();
  }

  initTabBarNode2_Level(): void {
    this._curLevelIndex = 0;
    this._screeningTabbar.onItemSelectCallback = (index) => this.updateTapLevel(index);
    this._screeningTabbar.setData(LEVELS.map((text, index) => ({
      index,
      text,
      background: 'rune/new_ui/fuwen_img_sx1',
      backgroundSelected: 'rune/new_ui/fuwen_img_sx1',
      foreground: 'rune/new_ui/fuwen_img_sx2',
    })));
    this._screeningTabbar.setIndex(0, false);
  }

  updateTapLevel(index: number): void {
    if (index === this._curLevelIndex) return;
    this._curLevelIndex = index;
    this.updateRuneList();
  }

  resetInfo(): void {
    this._curColorIndex = this._curLevelIndex = 0;
  }

  filterLevelFunc(level: number): boolean {
    return level <= LAST_LEVEL_TO_RESOLVE && (this._curLevelIndex === 0 || level === this._curLevelIndex);
  }

  filterColorFunc({ type }: RuneLO): boolean {
    return this._curColorIndex === 0 || type === this._curColorIndex;
  }

  updateRuneList(): void {
    const isWanted = ({ heroUuid, code }: Rune_GameDef_S2C): boolean => {
      const rune = RuneLO.get(code)!;
      return !heroUuid && this.filterLevelFunc(rune.level) && this.filterColorFunc(rune);
    };
    const runes = RuneModule.Ins.runeList.filter(isWanted).sort((a, b) => a.code - b.code);
    this.#showMill(runes.length > 0);
    this.runes.replaceAll(runes.map(({ code, num }) => new EntityLO(Kind.EEntityTypeRune, code, num)));
    this.getPreInfo();
  }

  /** The panel ends below what it holds. */
  #showMill(works: boolean): void {
    this.gp_idle.active = !works;
    this.gp_mill.active = works;
    const height = works ? HEIGHT.works : HEIGHT.idle;
    this.img_panel.setSize(this.img_panel.width, height);
    this.img_panel.y = (HEIGHT.works - height) / 2;
  }

  getPreInfo(): void {
    this.left.dataProvider = [];
    if (this.#entities.length) DecomposeProxy.Ins.DecomposePreviewRequest({ entities: this.#entities });
  }

  get #entities() {
    return this.runes.dataProvider.map(({ type, code, num }) => ({ type, code, num }));
  }

  #showPreview(_type: unknown, [{ items }]: [SClientReward_GameDef_S2C]): void {
    this.left.dataProvider = items.map(({ type, code, num }) => new EntityLO(type, code, num));
  }

  #resolve(): void {
    if (this.#entities.length) DecomposeProxy.Ins.DecomposeRequest({ entities: this.#entities });
    else PopMgr.Ins.show(i18n('没有可以分解的符文'));
  }
}
