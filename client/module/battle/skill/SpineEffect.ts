import { GameSpine } from '#client/extension/display/GameSpine';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { BattlePathUtils } from '#client/module/battle/BattlePathUtils';
import { SkillEffect } from '#client/module/battle/skill/SkillEffect';
import { stopTweens, tween } from '#engine/tween';

/** What the models of all bullets and strikes play. */
const ACTION = 'play';
/** Milliseconds. */
const LATEST = 250;
/** After so many seconds a strike only glimmers over whom it has met: his face tells how much it hurt. */
const [FULL, CLEARING, GLIMMER] = [0.12, 0.07, 30];

/** An effect that is a model. It keeps the model from one use to the next. */
export class SpineEffect extends SkillEffect {
  readonly #spine = this.node.addComponent(GameSpine);
  #asked = 0;

  constructor(readonly name: string) {
    super();
    this.node.name = name;
    this.#spine.source = BattlePathUtils.getSkillEffectPath(name);
    this.#spine.setCompleteListener((track) => {
      if (!track?.loop) this.done();
    });
    // What comes late is left out: it belongs to its blow.
    this.#spine.setLoadCompletedHandle(() => {
      if (TimeMgr.Ins.timestamp - this.#asked > LATEST) this.done();
    });
  }

  /** A bullet repeats its action for as long as it flies. */
  play(loop: boolean): void {
    this.#asked = TimeMgr.Ins.timestamp;
    this.#spine.timeScale = this.timeScale;
    this.#spine.play(ACTION, loop, true);
    if (!loop) tween(this.node).delay(FULL / this.timeScale).to(CLEARING / this.timeScale, { opacity: GLIMMER }).start();
  }

  override recover(): void {
    stopTweens(this.node);
    super.recover();
    this.#spine.clearTracks();
  }
}
