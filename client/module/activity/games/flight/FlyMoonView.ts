/*
 * Runs the flying game between the touches, the flight rules and the scene. A play builds a Run
 * around a new Flight, and from then on every frame of the scene passes time to it, redraws it and
 * updates the labels, until the game is over and finish is called. Touches and the throw button
 * only send acts to that run. Subclasses supply the activity code and pictures, and may extend
 * resetData and gameStart_fly, which play calls in this order.
 */
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { FlightScene } from '#client/module/activity/games/flight/FlightScene';
import { GameActivityView } from '#client/module/activity/games/GameActivityView';
import { FlyTips } from '#client/module/gameHall/FlyTips';
import { Flight, FlightAct, type FlightEvent, type Point } from '#client/rules/runs/flight/Flight';
import { Run } from '#client/rules/runs/Run';
import { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';
import { tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

const SOUNDS: Record<FlightEvent, AudioConfig> = {
  gather: AudioConfig.Game_Eat,
  throw: AudioConfig.UI_Switch,
  strike: AudioConfig.Game_Bang,
  crash: AudioConfig.Game_Crash,
};

/** The flying game of the festivals: hold to rise, let go to sink, gather lanterns. Each festival has its own look. */
export abstract class FlyMoonView extends GameActivityView {
  /** The activity whose flight this is. */
  abstract readonly actCode: number;
  /** What is thrown, and what is left of it. */
  abstract readonly bulletIcon1: string;
  abstract readonly bulletIcon2: string;
  @child(FlightScene) accessor scene!: FlightScene;
  @child(Node) accessor touchNode!: Node;
  @child(GameButton) accessor btn_throw!: GameButton;
  @child(GameSprite) accessor img_melon!: GameSprite;
  @child(GameLabel) accessor lb_melons!: GameLabel;
  @child(GameLabel) accessor lb_score!: GameLabel;
  @child(Node) accessor burst!: Node;
  @child(Node) accessor flyTip!: Node;
  /**
   * Null whenever nobody flies; acts are then dropped and frames do nothing.
   */
  #run: Run<Flight> | null = null;
  /**
   * Holds the flight still after a pause, until the player's next act.
   */
  #isMoored = false;
  #tips!: FlyTips;
  /**
   * Score and throws as last written, so that the labels aren't set again every frame.
   */
  #shown = '';

  override init(): void {
    this.#tips = new FlyTips(this.scene.node, this.flyTip);
    this.img_melon.source = this.bulletIcon1;
    this.scene.onFrame = (seconds) => this.#pass(seconds);
  }

  override initRunData(params?: { activityCode?: number }): void {
    super.initRunData(params);
  }

  override addEvents(): void {
    // Set ahead of super.addEvents, so that the code is already there when the base class hooks up
    // its events.
    this.code = this.actCode;
    super.addEvents();
    this.needs.on(this.touchNode, TouchType.Start, (touch: Touch) => {
      touch.keep();
      this.#act(FlightAct.Rise);
    });
    // A cancelled touch counts as letting go; otherwise no LetGo would follow its Rise.
    for (const type of [TouchType.End, TouchType.Cancel]) this.needs.on(this.touchNode, type, () => this.#act(FlightAct.LetGo));
    this.needs.tap(this.btn_throw, () => this.#act(FlightAct.Throw));
  }

  protected override rest(): void {
    this.resetData();
  }

  /** A flight begins. */
  gameStart_fly(): void {}

  /** Back to the start. */
  resetData(): void {
    // With the run gone, the scene shows a flight of seed 0 that no frame moves on.
    this.#run = null;
    this.#isMoored = false;
    this.scene.begin(new Flight(0));
    this.#count(new Flight(0));
  }

  protected override play(seed: number): Run<Flight> {
    // Clears the last run and its labels first. It has to precede gameStart_fly, or a subclass
    // that resets its animation would undo the one for flying.
    this.resetData();
    const run = new Run(new Flight(seed, (event, at) => this.#tell(event, at)));
    this.#run = run;
    this.scene.begin(run.game);
    this.gameStart_fly();
    return run;
  }

  /**
   * Any act casts off, even one sent while the run is still paused; in that case the next frame
   * moors it again.
   */
  #act(act: FlightAct): void {
    this.#isMoored = false;
    this.#run?.act(act);
  }

  #pass(seconds: number): void {
    const run = this.#run;
    // Whoever comes back from the help has his hand free again.
    if (run?.isPaused) this.#isMoored = true;
    // Being moored outlasts the pause: once the run goes on, time stands still until #act clears
    // the flag, so the balloon doesn't sink before the player touches it.
    if (!run || this.#isMoored) return;
    run.pass(seconds);
    this.scene.show(run.game);
    this.#count(run.game);
    if (!run.game.isOver) return;
    // Dropped before finish, so that later frames return early and finish is called once for each
    // run.
    this.#run = null;
    this.finish();
  }

  #count({ score, left }: Flight): void {
    const text = `${score} ${left}`;
    if (text === this.#shown) return;
    this.#shown = text;
    this.lb_score.string = i18n`${score}盏`;
    this.lb_melons.string = i18n`投掷×${left}`;
  }

  /**
   * Hears of events while the run works. A gathered lantern shows +1 and a strike or crash bursts,
   * both at the place given; a throw is only heard.
   */
  #tell(event: FlightEvent, at: Point): void {
    AudioMgr.Ins.playSound(SOUNDS[event]);
    if (event === 'gather') this.#tips.show('+1', at);
    if (event === 'strike' || event === 'crash') this.#burst(at);
  }

  /** A bang, and pieces that fly apart. */
  #burst({ x, y }: Point): void {
    const bang = clone(this.burst);
    this.scene.node.addChild(bang);
    // The copy is switched on here whatever the state of its template, and destroys itself after
    // 0.3 seconds.
    Object.assign(bang, { x, y, active: true, scale: 0.4 });
    tween(bang).to(0.1, { scale: 1.1 }).to(0.2, { opacity: 0 }).call(() => bang.destroy()).start();
    for (const angle of [60, 150, 270]) {
      const piece = new Node('piece');
      piece.setSize(60, 60);
      piece.setPosition(x, y);
      this.scene.node.addChild(piece);
      piece.addComponent(GameSprite, { source: this.bulletIcon2, sizeMode: 'custom' });
      // Each piece flies 130 from the middle: at 60 degrees that is about 65 across and 113 up. It
      // turns by twice its angle on the way and is destroyed at the end, or the pieces would pile
      // up on the scene.
      const way = { x: x + Math.cos((angle * Math.PI) / 180) * 130, y: y + Math.sin((angle * Math.PI) / 180) * 130 };
      tween(piece).to(0.5, { ...way, angle: angle * 2, opacity: 0 }).call(() => piece.destroy()).start();
    }
  }
}
