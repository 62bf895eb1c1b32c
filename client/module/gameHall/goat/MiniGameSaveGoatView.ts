import { MiniGameSaveGoatMapLO } from '#client/config/lo/MiniGameSaveGoatMapLO';
import { MathUtils } from '#client/core/utils/MathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { GoatEditor } from '#client/module/gameHall/goat/GoatEditor';
import { MiniGameSaveGoatGetTipsView } from '#client/module/gameHall/goat/MiniGameSaveGoatGetTipsView';
import { MiniGameSaveGoatViewComponent } from '#client/module/gameHall/goat/MiniGameSaveGoatViewComponent';
import { HallGameView } from '#client/module/gameHall/views/HallGameView';
import { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';
import { goatMapOf, pointsOf } from '#client/rules/runs/goat/GoatMap';

/** One line has to hold the bees off. From the browser's console its maps can be edited: `game.openView('MiniGameSaveGoatView', 2, { level: 1, edits: true })`. */
@RefClass
export class MiniGameSaveGoatView extends HallGameView {
  override skinName = 'miniGameSaveGoat/prefabs/miniGameSaveGoatView';
  protected override readonly type = Game.SaveGoat;
  @child(GameButton) accessor btn_again!: GameButton;
  @child(GameButton) accessor btn_tip!: GameButton;
  #game!: MiniGameSaveGoatViewComponent;
  #edits = false;

  override init(): void {
    this.#game = this.root.getComponent(MiniGameSaveGoatViewComponent)!;
  }

  override initRunData({ level, edits = false }: { level: number; edits?: boolean }): void {
    super.initRunData({ level });
    this.#edits = edits;
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_again, this.restart);
    this.needs.tap(this.btn_tip, () => void UIMgr.Ins.open(MiniGameSaveGoatGetTipsView, UILayerType.View, { got: () => this.#showTip() }));
    this.#game.onOver = (run) => (this.#edits ? undefined : this.over(run));
  }

  override updateView(): void {
    super.updateView();
    this.#game.editorUIRoot.active = this.#edits;
    if (this.#edits) new GoatEditor(this.#game, this.needs).begin(goatMapOf(this.#row));
  }

  protected override begin(): void {
    const { tips } = this.#row;
    this.#game.levelLabel.string = i18n`第${MathUtils.formatNumToCharacter(this.level)}关`;
    this.#game.tipsLabel.string = tips;
    this.#game.begin(goatMapOf(this.#row));
  }

  get #row(): MiniGameSaveGoatMapLO {
    return MiniGameSaveGoatMapLO.get(this.level)!;
  }

  /** The level begins anew, with a line to draw after. */
  #showTip(): void {
    this.begin();
    this.#game.showTip(pointsOf(this.#row.points));
  }
}
