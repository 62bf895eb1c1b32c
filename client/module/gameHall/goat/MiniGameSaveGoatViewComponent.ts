import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { GoatStage } from '#client/module/gameHall/goat/GoatStage';
import { Entity, type GoatMap, type Thing } from '#client/rules/runs/goat/GoatMap';
import type { Point } from '#client/rules/runs/goat/PathFindingManager';
import { drawable, INK } from '#client/rules/runs/goat/pen';
import { SaveGoatManager, type GoatEvent } from '#client/rules/runs/goat/SaveGoatManager';
import { Run } from '#client/rules/runs/Run';
import { Drawing } from '#engine/Drawing';
import { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';

/** How high the candle is at first. */
const CANDLE = 46;
const SOUNDS: Record<GoatEvent, AudioConfig> = { hit: AudioConfig.UI_Click_2, sting: AudioConfig.Game_Crash, crack: AudioConfig.Game_Torn };

/** The roof with the cabbage bed: takes the line from the finger, and shows what comes of it. */
@RefClass
export class MiniGameSaveGoatViewComponent extends BaseComponent {
  @child(Node) accessor bricksLayer!: Node;
  @child(Node) accessor nullBricksLayer!: Node;
  @child(Node) accessor playersLayer!: Node;
  @child(Node) accessor balloonsLayer!: Node;
  @child(Node) accessor lineLayer!: Node;
  @child(Node) accessor tipLine!: Node;
  @child(Node) accessor template!: Node;
  @child(Node) accessor touchNode!: Node;
  @child(Node) accessor gameUIRoot!: Node;
  @child(GameLabel) accessor levelLabel!: GameLabel;
  @child(GameLabel) accessor tipsLabel!: GameLabel;
  @child(GameLabel) accessor timerLabel!: GameLabel;
  @child(Node) accessor candle!: Node;
  @child(Node) accessor flame!: Node;
  @child(Node) accessor inkBar!: Node;
  @child(GameButton) accessor tipsSurfaceNode!: GameButton;
  @child(Node) accessor successNode!: Node;
  @child(Node) accessor failNode!: Node;
  @child(Node) accessor wallRightNormal!: Node;
  @child(Node) accessor wallRightBrick!: Node;
  @child(Node) accessor finger!: Node;
  @child(Node) accessor editorUIRoot!: Node;
  @child(Node) accessor editorToolsRoot!: Node;
  @child(Node) accessor editorMapItemPrefab!: Node;
  @child(Node) accessor debugRootNode!: Node;
  @child(GameButton) accessor buttonEditMode!: GameButton;
  @child(GameButton) accessor buttonSave!: GameButton;
  @child(GameButton) accessor buttonLoad!: GameButton;
  @child(GameButton) accessor buttonClear!: GameButton;
  @child(GameButton) accessor buttonTest!: GameButton;
  /** What the editor offers, and how it is called. */
  readonly entities = [Entity.Dog, Entity.Hive, Entity.Brick, Entity.Rock, Entity.Seesaw, Entity.Balloon];
  readonly entityNameById: Record<number, string> = {
    [Entity.Dog]: '菜狗',
    [Entity.Hive]: '蜂窝',
    [Entity.Brick]: '木箱',
    [Entity.Rock]: '石头',
    [Entity.Seesaw]: '跷跷板',
    [Entity.Balloon]: '气球',
  };
  /** What lies on the map that is being edited. */
  readonly editorItems = new Map<number, Thing>();
  onOver = (_run: Run<SaveGoatManager>): void => {};
  #run: Run<SaveGoatManager> | null = null;
  #stage!: GoatStage;
  #way: Point[] | null = null;
  #seconds = -1;

  protected override onLoad(): void {
    this.node.keepAsPatterns(this.editorMapItemPrefab);
    this.buttonEditMode.node.active = false;
    this.tipsSurfaceNode.onTap(() => (this.tipsSurfaceNode.node.active = false));
    this.#stage = new GoatStage(this);
    this.touchNode.on(TouchType.Start, (touch: Touch) => {
      touch.keep();
      this.#way = this.#run?.game.hasBegun === false ? [] : null;
      this.#draw(touch);
    });
    this.touchNode.on(TouchType.Move, (touch: Touch) => this.#draw(touch));
    this.touchNode.on(TouchType.End, () => this.#letGo());
    this.touchNode.on(TouchType.Cancel, () => this.#forget());
  }

  begin(map: GoatMap, tip: readonly Point[] = []): void {
    this.#run = new Run(new SaveGoatManager(map, (event, at) => this.#tell(event, at)));
    this.#way = null;
    this.successNode.active = this.failNode.active = false;
    this.wallRightBrick.active = map.things.some(({ entity, x, width }) => entity === Entity.Brick && x + width / 2 > 360);
    this.wallRightNormal.active = !this.wallRightBrick.active;
    this.#stage.begin(this.#run.game);
    this.showTip(tip);
    this.#showTime();
    this.#showInk(0);
  }

  /** The line of a tip lies there to be drawn after. */
  showTip(points: readonly Point[]): void {
    const dots = this.tipLine.getComponent(Drawing)!;
    dots.clear();
    this.finger.active = this.tipsSurfaceNode.node.active = points.length > 0;
    if (!points.length) return;
    for (const { x, y } of points) dots.circle(x, y, 7, '#FFF6C4', 0.85);
    this.finger.setPosition(points.at(-1)!.x + 40, points.at(-1)!.y - 58);
  }

  onEditorAddItem(_event: unknown, [[index]]: [[index: number]]): void {
    const entity = this.entities[index]!;
    const size = { [Entity.Brick]: [120, 60], [Entity.Rock]: [90, 90], [Entity.Seesaw]: [300, 22] }[entity as number] ?? [0, 0];
    this.editorItems.set(Math.max(0, ...this.editorItems.keys()) + 1, { entity, x: 0, y: 0, width: size[0]!, height: size[1]!, angle: 0 });
  }

  protected override update(seconds: number): void {
    const run = this.#run;
    if (!run || run.game.isOver) return;
    run.pass(seconds);
    this.#stage.show(run.game, seconds);
    this.#showTime();
    if (!run.game.isOver) return;
    const { hasWon } = run.game;
    this.successNode.active = hasWon;
    this.failNode.active = !hasWon;
    this.#stage.face(hasWon ? 'dog_glad' : 'dog_hurt');
    this.onOver(run);
  }

  #draw(touch: Touch): void {
    const game = this.#run?.game;
    if (!this.#way || !game) return;
    const { x, y } = this.playersLayer.toLocal(touch);
    this.#way.push({ x: Math.round(x), y: Math.round(y) });
    this.finger.active = false;
    const line = drawable(this.#way, game.solids);
    this.#stage.drawLine(line);
    this.#showInk(line.length);
  }

  /** A dot is no line: one may begin anew. */
  #letGo(): void {
    const { game } = this.#run ?? {};
    const way = this.#way;
    if (!way || !game || drawable(way, game.solids).length < 3) return this.#forget();
    this.#way = null;
    this.#run!.act(...way.flatMap(({ x, y }) => [x, y]));
    this.#stage.drawLine(game.path, game.line!.position);
  }

  #forget(): void {
    if (!this.#way) return;
    this.#way = null;
    this.#stage.drawLine([]);
    this.#showInk(0);
  }

  #showInk(points: number): void {
    this.inkBar.scaleX = Math.max(0, 1 - (points * 22) / INK);
  }

  #showTime(): void {
    const { secondsLeft, map } = this.#run!.game;
    this.candle.height = 26 + (secondsLeft / map.time) * CANDLE;
    this.flame.y = this.candle.height + 8;
    const seconds = Math.ceil(secondsLeft);
    if (seconds === this.#seconds) return;
    this.#seconds = seconds;
    this.timerLabel.string = `${seconds}s`;
  }

  #tell(event: GoatEvent, at: Point): void {
    AudioMgr.Ins.playSound(SOUNDS[event]);
    if (event === 'hit') this.#stage.burst(at);
    if (event === 'crack') this.#stage.crack();
  }
}
