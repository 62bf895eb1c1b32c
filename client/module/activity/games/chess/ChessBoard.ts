/*
 * Draws a board of pieces and turns touches into moves for the rules in `ChessModule`. A tap or a
 * pull ends in `#act`, which passes a cell and a way to the run. The module answers with an event,
 * which `#show` plays as a timed series of swaps and strikes. `#items` holds the piece of each
 * cell by cell index and has to follow the same moves as the module's cells. Time passes only
 * after `begin` has set a run.
 */
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { ChessItem, ChessItemEventType } from '#client/module/activity/games/chess/ChessItem';
import { IsoGridHandler } from '#client/module/activity/games/chess/IsoGridHandler';
import { ChessModule, WAYS, type ChessEvent, type Wave } from '#client/rules/runs/chess/ChessModule';
import { Run } from '#client/rules/runs/Run';
import { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';
import { clone } from '#prefab/instantiate';

/** In seconds; the rules leave as much time for them. */
const [SWAP, WAVE] = [14 / 60, 42 / 60];
/**
 * A finger that has moved less than this can still end as a tap.
 */
const DRAG = 26;

/** The board with its pieces. One pulls a piece to its neighbour, or taps the two. */
@RefClass
export class ChessBoard extends BaseComponent {
  @child(Node) accessor pieces!: Node;
  @child(Node) accessor piecePrefab!: Node;
  @child(Node) accessor chosen!: Node;
  /** Where they strike. */
  boss!: Node;
  onStruck = (_damage: number): void => {};
  onOver = (_run: Run<ChessModule>): void => {};
  #run: Run<ChessModule> | null = null;
  #items: ChessItem[] = [];
  /**
   * The cell where the touch began, or -1 once the touch has been used up.
   */
  #pressed = -1;
  /**
   * The first of two tapped cells, or -1 if none is marked.
   */
  #chosen = -1;

  get game(): ChessModule | null {
    return this.#run?.game ?? null;
  }

  protected override onLoad(): void {
    this.node.on(TouchType.Start, (touch: Touch) => {
      touch.keep();
      this.#pressed = this.#cellAt(touch);
    });
    this.node.on(TouchType.Move, (touch: Touch) => this.#pull(touch));
    this.node.on(TouchType.End, (touch: Touch) => this.#tap(this.#cellAt(touch)));
  }

  begin(seed: number): Run<ChessModule> {
    // Steps still waiting from an earlier run are dropped here; otherwise they would strike pieces
    // of the new board.
    this.needs.release();
    const run = new Run(new ChessModule(seed, (event) => this.#show(event)));
    this.#run = run;
    this.#choose(-1);
    this.#deal(run.game.cells);
    return run;
  }

  protected override update(seconds: number): void {
    const run = this.#run;
    // A finished run is skipped, so `onOver` isn't called again in later frames.
    if (!run || run.game.isOver) return;
    run.pass(seconds);
    if (run.game.isOver) this.onOver(run);
  }

  #deal(cells: readonly number[]): void {
    this.pieces.destroyAllChildren();
    this.#items = cells.map((kind, cell) => this.#made(kind, cell, 0));
    this.#sort();
  }

  /**
   * `rowsBefore` moves the starting place away from the cell, for pieces that fall in. A deal
   * passes 0, so its pieces start in place.
   */
  #made(kind: number, cell: number, rowsBefore: number): ChessItem {
    const node = clone(this.piecePrefab);
    const { x, y } = IsoGridHandler.placeOf(cell, rowsBefore);
    node.setPosition(x, y);
    node.active = true;
    this.pieces.addChild(node);
    const item = node.getComponent(ChessItem)!;
    item.data = kind;
    return item;
  }

  /** Who stands nearer hides the others. */
  #sort(): void {
    const depth = (cell: number): number => IsoGridHandler.placeOf(cell).y;
    // The highest y comes first. Adding the nodes in this order puts those with the lowest y last,
    // and so on top.
    const order = [...this.#items.keys()].sort((one, other) => depth(other) - depth(one));
    for (const cell of order) this.pieces.addChild(this.#items[cell]!.node);
  }

  #cellAt(touch: Touch): number {
    // One aims at the animal, which stands higher than its cell.
    const { x, y } = this.pieces.toLocal(touch);
    return IsoGridHandler.cellAt({ x, y: y - 16 });
  }

  #pull(touch: Touch): void {
    if (this.#pressed < 0) return;
    // The y axis points up. A pull of 30 to the right and 10 down has a length of about 31.6,
    // passes the limit and gives way 0; 30 to the left and 10 down gives way 2.
    const [dx, dy] = [touch.x - touch.start.x, touch.y - touch.start.y];
    if (Math.hypot(dx, dy) < DRAG) return;
    // To the right and down is a column further, to the left and down a row.
    const way = dy < 0 ? (dx > 0 ? 0 : 2) : dx < 0 ? 1 : 3;
    const cell = this.#pressed;
    // Cleared before the move, so that the rest of this touch neither pulls again nor counts as a
    // tap when the finger lifts.
    this.#pressed = -1;
    this.#act(cell, way);
  }

  #tap(cell: number): void {
    if (this.#pressed < 0 || cell !== this.#pressed) return;
    this.#pressed = -1;
    // Looks for the way that leads from the chosen cell to the tapped one. If none is chosen or
    // the two aren't neighbours the result is -1, and the tap marks the new cell or, on the chosen
    // one, unmarks it.
    const way = WAYS.findIndex((_, index) => this.#chosen >= 0 && this.game!.neighbour(this.#chosen, index) === cell);
    if (way >= 0) this.#act(this.#chosen, way);
    else this.#choose(cell === this.#chosen ? -1 : cell);
  }

  #act(cell: number, way: number): void {
    this.#choose(-1);
    this.#run?.act(cell, way);
  }

  #choose(cell: number): void {
    this.#chosen = cell;
    this.chosen.active = cell >= 0;
    if (cell < 0) return;
    const { x, y } = IsoGridHandler.placeOf(cell);
    this.chosen.setPosition(x, y);
  }

  #show({ cells: [one, other], isMatch, waves, isShuffled }: ChessEvent): void {
    const [a, b] = [this.#items[one]!, this.#items[other]!];
    const [from, to] = [IsoGridHandler.placeOf(one), IsoGridHandler.placeOf(other)];
    a.moveTo(to, SWAP);
    b.moveTo(from, SWAP);
    AudioMgr.Ins.playSound(isMatch ? AudioConfig.UI_Switch : AudioConfig.UI_Click_2);
    if (!isMatch) {
      this.needs.later(SWAP, () => {
        a.moveTo(from, SWAP);
        b.moveTo(to, SWAP);
      });
      return;
    }
    // Only a match changes the list; a failed swap moves both pieces back and leaves it alone.
    // This has to come before the strikes, which look pieces up by their cells after the swap.
    [this.#items[one], this.#items[other]] = [b, a];
    // The first wave strikes when the swap ends, after 14/60 of a second, the second after 56/60
    // and the third after 98/60. A shuffled board is dealt one wave's time after the last strike.
    waves.forEach((wave, index) => this.needs.later(SWAP + index * WAVE, () => this.#strike(wave)));
    const { cells } = this.game!;
    if (isShuffled) this.needs.later(SWAP + waves.length * WAVE, () => this.#deal([...cells]));
  }

  #strike({ gone, moves, fresh, damage }: Wave): void {
    const boss = this.pieces.toLocal(this.boss.toWorld({ x: -20, y: 80 }));
    // Fetched before the moves and the fresh pieces overwrite these cells in `#items`.
    const leaving = gone.map((cell) => this.#items[cell]!);
    leaving.forEach((item, index) => {
      // Only the first piece to leave reports the blow, so the damage of a wave counts once and
      // not for each piece.
      if (index === 0) item.node.on(String(ChessItemEventType.EliminateComplete), () => this.onStruck(damage));
      item.eliminate(boss, index * 0.04);
    });
    // Moves are read from a copy, since the target of one may be the source of another. With 1 to
    // 5 followed by 5 to 9, reading the live list would put the piece from 1 into 9 as well.
    const items = [...this.#items];
    for (const [from, to] of moves) {
      this.#items[to] = items[from]!;
      items[from]!.moveTo(IsoGridHandler.placeOf(to), 0.24, 0.3);
    }
    for (const { cell, kind, drop } of fresh) {
      const item = this.#made(kind, cell, drop);
      this.#items[cell] = item;
      item.moveTo(IsoGridHandler.placeOf(cell), 0.24, 0.3);
    }
    this.#sort();
    // Done after the sort, so that the leaving pieces lie above those on the board.
    for (const item of leaving) this.pieces.addChild(item.node);
    AudioMgr.Ins.playSound(AudioConfig.Game_Match);
  }
}
