import { GameLabel } from '#client/extension/display/GameLabel';
import { Node } from '#engine/Node';

const SIZE = 26;

/** A word over a fighter: he dodged, or has a buff now. */
export class BattleWord {
  readonly node = new Node('word');
  readonly #label = this.node.addComponent(GameLabel, { fontSize: SIZE, outlineWidth: 4, outlineColor: '#3B2236' });

  get text(): string {
    return this.#label.string;
  }

  get width(): number {
    return this.text.length * SIZE;
  }

  show(text: string, color: string): void {
    this.#label.string = text;
    this.#label.color = color;
  }
}
