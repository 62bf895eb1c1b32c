import { MiniGameMatch3MapLO } from '#client/config/lo/MiniGameMatch3MapLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { GameHallEventType, GameHallModule } from '#client/module/gameHall/GameHallModule';
import { Match3Board } from '#client/module/gameHall/match3/Match3Board';
import { MiniGameMatch3ItemTipsPanel } from '#client/module/gameHall/match3/MiniGameMatch3ItemTipsPanel';
import { HallGameView } from '#client/module/gameHall/views/HallGameView';
import { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';
import { Match3, Match3Act } from '#client/rules/runs/match3/Match3';
import { readMap } from '#client/rules/runs/match3/Match3Map';
import { Run } from '#client/rules/runs/Run';

/** The last tram: three alike get off at once, a full tram is lost. */
@RefClass
export class MiniGameMatch3View extends HallGameView {
  override skinName = 'miniGameMatch3/prefabs/miniGameMatch3View';
  protected override readonly type = Game.Match3;
  @child(Match3Board) accessor board!: Match3Board;
  @child(GameLabel) accessor lb_level!: GameLabel;
  @child(GameButton) accessor btn_again!: GameButton;
  @child(GameButton) accessor btn_out!: GameButton;
  @child(GameButton) accessor btn_undo!: GameButton;
  @child(GameButton) accessor btn_shuffle!: GameButton;
  #run!: Run<Match3>;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_again, this.restart);
    this.needs.tap(this.btn_out, () => this.#help(Match3Act.PutOut));
    this.needs.tap(this.btn_undo, () => this.#help(Match3Act.Undo));
    this.needs.tap(this.btn_shuffle, () => this.#help(Match3Act.Shuffle));
    this.needs.listen(GameHallModule.Ins, GameHallEventType.RecordsUpdate, () => this.#showItems());
    this.board.onAct = () => {
      this.#showItems();
      if (this.#run.game.isOver) this.over(this.#run);
    };
  }

  protected override begin(): void {
    const { id, mapData } = MiniGameMatch3MapLO.get(this.level)!;
    this.#run = new Run(new Match3(readMap(mapData), id, (alike) => this.board.leave(alike)));
    this.lb_level.string = i18n`末班车 第${this.level}关`;
    this.board.begin(this.#run);
    this.#showItems();
  }

  get #itemsLeft(): number {
    return Math.max(0, GameHallModule.Ins.itemsFor(this.type) - (this.#run?.game.itemsUsed ?? 0));
  }

  #showItems(): void {
    const left = this.#itemsLeft;
    for (const { node } of [this.btn_out, this.btn_undo, this.btn_shuffle]) {
      node.find('film')!.active = left === 0;
      node.find('gp_left')!.active = left > 0;
      node.find('lb_left')!.getComponent(GameLabel)!.string = String(left);
    }
  }

  #help(act: Match3Act): void {
    const { game } = this.#run;
    if (game.isOver) return;
    if (!game.mayUse(act)) return PopMgr.Ins.show(i18n('现在用不上'));
    if (this.#itemsLeft > 0) return this.board.act(act);
    const run = this.#run;
    // Until it has come the player may have begun anew.
    UIMgr.Ins.open(MiniGameMatch3ItemTipsPanel, UILayerType.View, { act, got: () => run === this.#run && game.mayUse(act) && this.board.act(act) });
  }
}
