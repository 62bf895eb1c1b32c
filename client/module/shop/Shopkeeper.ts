import type { GameLabel } from '#client/extension/display/GameLabel';
import type { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** What moves in the black market. */
export type Props = {
  readonly dealer: GameSprite;
  readonly speech: Node;
  readonly tip_lb: GameLabel;
  /** The halves of the closed coat, aside while it is open. */
  readonly flap_left: Node;
  readonly flap_right: Node;
};

type Occasion = 'welcome' | 'neighbour' | 'sold' | 'empty' | 'fresh' | 'chat';

const FACES: Record<Occasion, string> = { welcome: 'wink', neighbour: 'keen', sold: 'happy', empty: 'sorry', fresh: 'wink', chat: 'keen' };
const LINES: Record<Occasion, string[]> = {
  welcome: ['请随意选择您需要的商品！'],
  neighbour: ['这些是隔壁托我卖的，我只抽一点点。', '付完钱去隔壁玩，别说是我介绍的。'],
  sold: ['成交！要是有人问起，你没见过我。', '好眼光！我自己都舍不得卖。', '拿好，转弯的时候别掉出来。'],
  empty: ['口袋都翻过来了，晚一点再来吧。'],
  fresh: ['新货到了，还热着。', '翻个面，总有你想要的。'],
  chat: [
    '从哪来的？……捡的。',
    '半夜十二点，准时有新货。',
    '看到红标签，手要快。',
    '我只有两只手，别听他们乱说。',
    '这件外套，口袋比镇上的房间还多。',
  ],
};
/** The halves meet in the middle, or wait beside the screen. */
const [CLOSED, OPEN] = [180, 560];

/** The raccoon, who has something to say and holds his coat shut while he changes the goods. */
export class Shopkeeper {
  readonly #said: Partial<Record<Occasion, number>> = {};

  constructor(private readonly props: Props) {}

  say(occasion: Occasion): void {
    const { dealer, speech, tip_lb } = this.props;
    const turn = (this.#said[occasion] = (this.#said[occasion] ?? -1) + 1);
    tip_lb.string = i18n(LINES[occasion][turn % LINES[occasion].length]!);
    dealer.source = `shop/new_ui/dealer_${FACES[occasion]}`;
    for (const node of [dealer.node, speech]) stopTweens(node);
    speech.scale = 0.6;
    tween(speech).to(0.25, { scale: 1 }, easing.backOut).start();
    dealer.node.scaleY = 0.94;
    tween(dealer.node).to(0.3, { scaleY: 1 }, easing.backOut).start();
  }

  /** `change` happens while nobody can see it. */
  changeGoods(change: () => void): void {
    for (const [flap, side] of this.#flaps) {
      stopTweens(flap);
      tween(flap).to(0.22, { x: side * CLOSED }, easing.quadIn).delay(0.16).to(0.3, { x: side * OPEN }, easing.quadOut).start();
    }
    const [[flap]] = this.#flaps;
    tween(flap).delay(0.28).call(change).start();
  }

  /** Leaves the coat open. */
  stop(): void {
    const { dealer, speech } = this.props;
    for (const node of [dealer.node, speech]) stopTweens(node);
    for (const [flap, side] of this.#flaps) {
      stopTweens(flap);
      flap.x = side * OPEN;
    }
  }

  get #flaps(): [[Node, number], [Node, number]] {
    return [[this.props.flap_left, -1], [this.props.flap_right, 1]];
  }
}
