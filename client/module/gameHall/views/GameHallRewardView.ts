import { MinigameLO } from '#client/config/lo/MinigameLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { entryOf } from '#client/module/gameHall/GameHallEntranceConfig';
import { GameHallEventType, GameHallModule } from '#client/module/gameHall/GameHallModule';
import type { LevelRow } from '#client/module/gameHall/items/GameHallRewardItemComp';
import { MiniGameRankView } from '#client/module/gameHall/views/MiniGameRankView';
import type { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

/** Of a level; the next one is the only one that still pays. */
export enum GameHallRewardItemStatus {
  Passed,
  Next,
  Locked,
}

/** Tickets above the next level: what one has passed stays in sight. */
const ABOVE = 2;

/** The levels of a game: what they pay, and how far the player is. */
@RefClass
export class GameHallRewardView extends BasePanel {
  override skinName = 'gameHall/prefabs/gameHallRewardView';
  @child(GameLabel) accessor label_name!: GameLabel;
  @child(GameSprite) accessor banner!: GameSprite;
  @child(GameLabel) accessor label_info!: GameLabel;
  @child(GameButton) accessor btnRank!: GameButton;
  @child(ListView) accessor list_levels!: ListView<LevelRow>;
  /** All levels are done. */
  @child(Node) accessor pass!: Node;
  #type!: Game;

  override initRunData({ type }: { type: Game }): void {
    this.#type = type;
  }

  override addEvents(): void {
    this.needs.tap(this.btnRank, () => void UIMgr.Ins.open(MiniGameRankView, UILayerType.View, { type: this.#type }));
    this.needs.listen(GameHallModule.Ins, GameHallEventType.RecordsUpdate, () => this.#showLevels());
  }

  override updateView(): void {
    const { name, picture } = entryOf(this.#type);
    this.label_name.string = i18n(name);
    this.banner.source = `gameHall/ui/wide_${picture}`;
    GameHallModule.Ins.see(this.#type);
    this.#showLevels();
  }

  #showLevels(): void {
    const passed = GameHallModule.Ins.getMaxPassLevelByType(this.#type);
    const levels = MinigameLO.levelsOf(this.#type);
    const isDone = passed >= levels.length;
    this.pass.active = isDone;
    this.label_info.string = isDone ? i18n('全部通关') : i18n`当前关卡: ${passed + 1}关`;
    this.list_levels.dataProvider = levels.map(({ level, rewards }) => ({
      type: this.#type,
      level,
      rewards,
      status: level <= passed ? GameHallRewardItemStatus.Passed : level === passed + 1 ? GameHallRewardItemStatus.Next : GameHallRewardItemStatus.Locked,
      isLatest: level === passed,
    }));
    this.list_levels.scrollToIndex(Math.max(0, Math.min(passed, levels.length - 1) - ABOVE));
  }
}
