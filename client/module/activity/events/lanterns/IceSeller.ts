import type { GameSpine } from '#client/extension/display/GameSpine';
import { Timer } from '#client/extension/time/Timer';
import type { Point } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

const SPINE = 'activity/new_ui/Lantern/new_spine/';
/** From before and from behind. */
const [FRONT, BACK] = [`${SPINE}fwy_z_01/fwy_z_01`, `${SPINE}fwy_b_01/fwy_b_01`];
const [WALK, STAND] = ['walk', 'daiji'];
/** Where he starts, the left end of his round, and where he brings what the lanterns have found. */
export const allPos: readonly Point[] = [{ x: 108, y: -58 }, { x: 16, y: -130 }, { x: 149, y: -102 }];
const [START, LEFT, BOX] = [0, 1, 2];
/** Seconds for a way, and for a rest. */
const [WAY, REST, BREATH] = [1, 3, 0.5];

/** He sells ice cream: walks up and down, and fills the box whenever the lanterns bring something. */
export class IceSeller {
  _tween: Tween<object> | null = null;
  readonly _delayTimer = new Timer();

  constructor(private readonly spine: GameSpine, private readonly size: number) {}

  patrol(): void {
    const { x, y } = allPos[START]!;
    this.spine.node.setPosition(x, y);
    this._roundTween(START, LEFT);
  }

  /** From wherever he is: to the box, and home. He stays there until the next reward. */
  deliver(): void {
    this.stop();
    this.#face(FRONT, 1);
    this.spine.play(WALK, true, true);
    this._gotoTween(BOX, () => this.#once(() => this._delayTimer.later(BREATH, () => {
      this.#face(BACK, 1);
      this.#once(() => {
        this.spine.play(WALK, true, true);
        this._gotoTween(START, () => this.#once(() => {
          this.#face(FRONT, 1);
          this.spine.play(STAND, true, true);
        }));
      });
    })));
  }

  stop(): void {
    this._tween?.stop();
    this._tween = null;
    this._delayTimer.stop();
    this.spine.setCompleteListener(null);
    this.spine.removeLoadCompletedHandle();
  }

  private _roundTween(from: number, to: number): void {
    this.#face(from < to ? FRONT : BACK, -1);
    this.spine.play(WALK, true, true);
    this._gotoTween(to, () => {
      this.#face(BACK, 1);
      this.spine.play(STAND, true, true);
      this._delayTimer.later(REST, () => this._roundTween(to, from));
    });
  }

  #face(source: string, side: 1 | -1): void {
    this.spine.source = source;
    this.spine.node.scaleX = side * this.size;
    this.spine.node.scaleY = this.size;
  }

  private _gotoTween(place: number, arrived: () => void): void {
    const { x, y } = allPos[place]!;
    this._tween = tween(this.spine.node).to(WAY, { x, y }).call(() => {
      this._tween = null;
      arrived();
    }).start();
  }

  /** What he is asked to play before his picture has come plays then. */
  #once(then: () => void): void {
    this.spine.playThen(STAND, then);
  }
}
