import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { EventSubView } from '#client/extension/ui/SubView';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const PICTURE = 'touchGold/new_ui/statue';
/** Seconds until the hands meet. */
const BLOW = 0.16;
const JOY = 1.2;
const COIN_FLIGHT = 0.7;

/** He stands still until somebody gives him five; then coins fly. */
export class LivingStatue extends EventSubView {
  @child(GameSprite) accessor statue!: GameSprite;
  @child(Node) accessor hand!: Node;
  @child(Node) accessor coins!: Node;

  rest(): void {
    for (const node of [this.hand, this.root, ...this.coins.children]) stopTweens(node);
    this.statue.source = PICTURE;
    this.hand.angle = 0;
    this.root.scale = 1;
    this.coins.active = false;
  }

  /** `paid`: when the first coins come down. */
  giveFive(paid: () => void): void {
    this.rest();
    tween(this.hand).to(BLOW, { angle: -22 }, easing.cubicIn).call(() => {
      AudioMgr.Ins.playSound(AudioConfig.UI_Reward_Get);
      this.statue.source = `${PICTURE}_glad`;
      this.#throwCoins();
    }).to(COIN_FLIGHT * 0.7, { angle: 0 }, easing.backOut).call(paid).delay(JOY).call(() => this.rest()).start();
  }

  #throwCoins(): void {
    this.coins.active = true;
    this.coins.children.forEach((coin, index, { length }) => {
      const side = (index / (length - 1)) * 2 - 1;
      coin.setPosition(0, 0);
      coin.opacity = 255;
      tween(coin).to(COIN_FLIGHT / 2, { x: side * 110, y: 120 - Math.abs(side) * 40 }, easing.quadOut)
        .to(COIN_FLIGHT / 2, { x: side * 200, y: -180, opacity: 0 }, easing.quadIn).start();
    });
  }
}
