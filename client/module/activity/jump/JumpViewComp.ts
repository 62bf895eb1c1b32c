/*
 * Draws a run of the jump game frame by frame and passes touches on to it. `game_start` stores the
 * setting and the callback, and `begin` makes the run from them. From then on `update` advances
 * the rules by the seconds passed, reacts to a landing, and lets `#show` copy the state of the
 * game to the frog, the blocks, the bar and the view. `gameType` gates both touches and updates,
 * so a finished run stands still until the next `begin`.
 */
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { JumpBlock } from '#client/module/activity/jump/JumpBlock';
import { FlyTips } from '#client/module/gameHall/FlyTips';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { Jump, type Block, type JumpSetting } from '#client/rules/runs/jump/Jump';
import { Run } from '#client/rules/runs/Run';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';
import { tween } from '#engine/tween';

export enum JumpViewGameState {
  over,
  playing,
}

/** How high he flies over the middle of his way. */
const ARC = 230;
/** How fast the view follows him, and where he stands in it. */
const [FOLLOW, LOW] = [0.1, -260];

/** The frog on his way over the beds. It only shows what the rules say, and tells them when the finger presses. */
@RefClass
export class JumpViewComp extends BaseComponent {
  @child(Node) accessor gp_world!: Node;
  @child(Node) accessor gp_blocks!: Node;
  @child(RoleSpine) accessor frog!: RoleSpine;
  @child(Node) accessor gp_frog!: Node;
  @child(commonProgressBar) accessor bar_strength!: commonProgressBar;
  @child(Node) accessor tipLayer!: Node;
  @child(Node) accessor flyTip!: Node;
  gameType = JumpViewGameState.over;
  onShow = (_game: Jump): void => {};
  #run: Run<Jump> | null = null;
  #finish = (): void => {};
  #setting: JumpSetting = [0, 0, 0, 0];
  #tips!: FlyTips;
  #passed = -1;

  protected override onLoad(): void {
    this.#tips = new FlyTips(this.tipLayer, this.flyTip);
    this.node.on(TouchType.Start, (touch: Touch) => {
      touch.keep();
      this.#press(1);
    });
    // A cancelled touch counts as letting go; otherwise the run would never hear of the release.
    for (const type of [TouchType.End, TouchType.Cancel]) this.node.on(type, () => this.#press(0));
  }

  /** Prepares a game; `finish` hears when a run ends. */
  game_start(setting: JumpSetting, finish: () => void): void {
    this.#setting = setting;
    this.#finish = finish;
  }

  begin(seed: number): Run<Jump> {
    const run = new Run(new Jump(this.#setting, seed));
    this.#run = run;
    // With -1 the first `#show` sees a change and lays out the blocks, but doesn't take it for a
    // landing.
    this.#passed = -1;
    this.gameType = JumpViewGameState.playing;
    this.gp_world.setPosition(0, LOW);
    this.frog.play(ROLE_ACTION.DJ, true);
    this.#show();
    return run;
  }

  /**
   * Drops the run without calling `finish`, unlike a game that ends by itself.
   */
  outGame(): void {
    this.gameType = JumpViewGameState.over;
    this.#run = null;
  }

  protected override update(seconds: number): void {
    const run = this.#run;
    if (!run || this.gameType === JumpViewGameState.over) return;
    // Read before `pass`, which may end the flight: non-zero before and zero after is how a
    // landing is noticed.
    const { flight } = run.game;
    run.pass(seconds);
    if (flight && !run.game.flight) this.#land(run.game);
    // Comes before the check for the end, so that the last state is drawn before `finish` is
    // called.
    this.#show();
    if (!run.game.isOver) return;
    this.gameType = JumpViewGameState.over;
    this.#finish();
  }

  #press(value: number): void {
    // `begin` sets the run together with `playing`, and `outGame` clears both, which is why the
    // run is taken as present here.
    if (this.gameType === JumpViewGameState.playing) this.#run!.act(value);
  }

  #land(game: Jump): void {
    const { landing, points, at } = game;
    if (landing === 'missed') {
      AudioMgr.Ins.playSound(AudioConfig.Game_Crash);
      // The fall belongs to the tween alone: once the game is over, `#show` no longer writes the
      // position or angle of this node.
      tween(this.gp_frog).by(0.7, { y: -700, angle: 160 }, easing.quadIn).start();
      return;
    }
    // A landing that earns nothing stays without sound and tip.
    if (!points) return;
    AudioMgr.Ins.playSound(AudioConfig.Game_Eat);
    this.#tips.show(landing === 'middle' ? i18n`正中 +${points}` : `+${points}`, { x: at.x, y: at.y + 150 }, landing === 'middle' ? 1.3 : 1);
  }

  #show(): void {
    const game = this.#run!.game;
    const { at, flight, strength, block, next, sway, isOver } = game;
    if (game.passed !== this.#passed) this.#showBlocks(block, next, this.#passed >= 0);
    this.#passed = game.passed;
    // Counted from the block's own place each time, so the sway doesn't add up over the frames.
    this.gp_blocks.children[0]!.x = next.x + sway;
    // The sine is 0 at flight 0 and 1 and 1 at flight 0.5, so he leaves and lands at the height of
    // `at` and is 230 above it halfway.
    if (!isOver) this.gp_frog.setPosition(at.x, at.y + Math.sin(flight * Math.PI) * ARC);
    if (!isOver) this.gp_frog.angle = 0;
    // He crouches while he gathers strength.
    this.frog.node.scaleY = Math.abs(this.frog.node.scaleX) * (1 - (flight ? 0 : strength) * 0.0035);
    this.frog.isFlipX = next.x < at.x;
    this.bar_strength.curValue = strength / 100;
    // The middle between both blocks goes to the centre: with blocks at x 0 and 200 the world
    // moves to -100. The block he stands on ends up at height -260.
    const aim = { x: -(block.x + next.x) / 2, y: LOW - block.y };
    // Each frame covers a tenth of what is left: a distance of 100 shrinks to 90, then to 81.
    this.gp_world.x += (aim.x - this.gp_world.x) * FOLLOW;
    this.gp_world.y += (aim.y - this.gp_world.y) * FOLLOW;
    this.onShow(game);
  }

  /** The next one, the one on which he stands, and the one behind him; what is nearer covers the others. */
  #showBlocks(block: Block, next: Block, hasLanded: boolean): void {
    // Later children are drawn over earlier ones, so the order of these three nodes decides what
    // covers what. The prefab has to hold at least three, each with a JumpBlock.
    const [first, second, third] = this.gp_blocks.children as [Node, Node, Node];
    // The block behind him is copied from the second node, so this must happen before that node
    // receives its new block.
    if (hasLanded && second.active) this.#put(third, second.getComponent(JumpBlock)!.data);
    third.active = hasLanded && second.active;
    this.#put(second, block);
    this.#put(first, next);
    // Played after `#put`, since JumpBlock's `setData` hides the feathers. By now the second node
    // is the one he has landed on.
    if (hasLanded) second.getComponent(JumpBlock)!.playSpine();
  }

  #put(node: Node, block: Block): void {
    node.active = true;
    node.setPosition(block.x, block.y);
    node.getComponent(JumpBlock)!.data = block;
  }
}
