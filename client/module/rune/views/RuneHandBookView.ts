import { RuneLO } from '#client/config/lo/RuneLO';
import { RuneSuitLO } from '#client/config/lo/RuneSuitLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { RuneHandBookItemComp, type HandBookRow } from '#client/module/rune/items/RuneHandBookItemComp';
import { RuneModule } from '#client/module/rune/RuneModule';
import { levelTabs, levelTabsWidth } from '#client/module/rune/utils/levelTabs';
import { Node } from '#engine/Node';

enum Entrance {
  Suits,
  Runes,
}

const common = ResPathUtils.getCommonTexturePath;
/** It opens on the fifth level. */
const FIRST_LEVEL_INDEX = 4;
const COLORS = ['xhui', 'xhong', 'xlv', 'xlan'].map((name) => common(`btn/common_bth_${name}`));

/** All runes that there are, and what they can do together. */
@RefClass
export class RuneHandBookView extends BasePanel {
  override skinName = 'rune/prefabs/runeHandBookView';
  @child(ScrollerListComponent) accessor rows!: ScrollerListComponent<HandBookRow>;
  @child(TabBarComponent) accessor entrances!: TabBarComponent;
  @child(GameLabel, 'showLevelNum') accessor _showLevelNum!: GameLabel;
  @child(Node, 'levelBg') accessor _levelBg!: Node;
  @child(TabBarComponent, 'screeningTabbar') accessor _screeningTabbar!: TabBarComponent;
  @child(Node, 'levelChooseNode') accessor _levelChooseNode!: Node;
  @child(TabBarComponent, 'filter_Color') accessor _filter_Color!: TabBarComponent;
  @child(GameButton) accessor levelBtn!: GameButton;
  private _curIndex_entrance = Entrance.Suits;
  private _curLevelIndex = FIRST_LEVEL_INDEX;
  private _curColorIndex = 0;

  override init(): void {
    this.rows.setItemComponent(RuneHandBookItemComp);
    this._screeningTabbar.onItemSelectCallback = (index) => this.updateTapLevel(index);
    this._filter_Color.onItemSelectCallback = (index) => this.updateTapColor(index);
    this.entrances.onItemSelectCallback = (index) => this.#enter(index);
    this.entrances.setData([{ index: Entrance.Suits, text: '灯阵' }, { index: Entrance.Runes, text: '符文' }]);
  }

  override addEvents(): void {
    this.needs.tap(this.levelBtn, this.openScreeningView);
  }

  override updateView(): void {
    this.entrances.setIndex(Entrance.Suits);
  }

  #enter(entrance: Entrance): void {
    this._curIndex_entrance = entrance;
    this._levelChooseNode.active = false;
    this.initTabBarNode2_Level();
    this.initTabBarColor();
    this.updateRuneList();
  }

  initTabBarNode2_Level(): void {
    this._curLevelIndex = FIRST_LEVEL_INDEX;
    const ofSuits = [...new Set([...RuneSuitLO.store].map(({ level }) => level))].sort((a, b) => a - b);
    const levels = this._curIndex_entrance === Entrance.Suits ? ofSuits : RuneModule.Ins.runeColorArray;
    this._levelBg.width = levelTabsWidth(levels.length);
    this._screeningTabbar.setData(levelTabs(levels.map(String)));
    this._screeningTabbar.setIndex(this._curLevelIndex, false);
    this._showLevelNum.string = String(this._curLevelIndex + 1);
  }

  filterLevelFunc(level: number): boolean {
    return level === this._curLevelIndex + 1;
  }

  openScreeningView(): void {
    this._levelChooseNode.active = !this._levelChooseNode.active;
  }

  updateTapLevel(index: number): void {
    this._curLevelIndex = index;
    this._showLevelNum.string = String(index + 1);
    this._levelChooseNode.active = false;
    this.updateRuneList();
  }

  initTabBarColor(): void {
    this._filter_Color.node.active = this._curIndex_entrance === Entrance.Runes;
    this._curColorIndex = 0;
    this._filter_Color.setData([0, ...RuneModule.Ins.getAllRuneType()].map((_type, index) => ({
      index,
      text: index ? '' : 'All',
      icon: index ? 'rune/new_ui/fuwen_img_fuwentuxing' : '',
      background: COLORS[index],
      backgroundSelected: COLORS[index],
      foreground: 'rune/new_ui/fuwen_img_xuanzhong2',
    })));
    this._filter_Color.setIndex(0, false);
  }

  updateTapColor(index: number): void {
    if (index === this._curColorIndex) return;
    this._curColorIndex = index;
    this.updateRuneList();
  }

  updateRuneList(): void {
    const suits = [...RuneSuitLO.store].filter(({ level }) => this.filterLevelFunc(level));
    const runes = RuneLO.store.getValues().filter(({ level, type }) =>
      this.filterLevelFunc(level) && (this._curColorIndex === 0 || type === this._curColorIndex)
    );
    this.rows.replaceAll(this._curIndex_entrance === Entrance.Suits
      ? suits.map((skillData): HandBookRow => ({ itemType: 0, skillData }))
      : runes.map((runeData): HandBookRow => ({ itemType: 1, runeData })));
  }
}
