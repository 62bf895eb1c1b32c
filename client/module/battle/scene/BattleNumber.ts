/*
 * Lays out a short text as a centred row of digit sprites, with an optional tilted tag above its
 * left end; each `show` reuses the sprites of earlier ones and leaves the unscaled width in
 * `width`.
 */
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BattlePathUtils } from '#client/module/battle/BattlePathUtils';
import { Node } from '#engine/Node';

export type NumberStyle = 'hit' | 'crit' | 'cure';

/** The drawn digits stand closer than their outlines reach. */
const WIDTH = 40;
const NARROW = 24;

/** A number made of drawn digits: writing it anew costs nothing. */
export class BattleNumber {
  readonly node = new Node('number');
  width = 0;
  readonly #digits: GameSprite[] = [];
  readonly #tag: GameLabel;

  constructor() {
    const tag = new Node('tag');
    tag.angle = 10;
    this.#tag = tag.addComponent(GameLabel, { fontSize: 30, color: '#FFF0DC', outlineWidth: 5, outlineColor: '#B3142A' });
    this.node.addChild(tag);
  }

  show(text: string, style: NumberStyle, tag: string): void {
    const widths = [...text].map((letter) => (letter === '.' ? NARROW : WIDTH));
    const whole = (this.width = widths.reduce((sum, width) => sum + width, 0));
    // For '12.5' the widths 40, 40, 24 and 40 make 144, so the row starts at -72 and the centres
    // fall at -52, -12, 20 and 52.
    let x = -whole / 2;
    for (const [index, letter] of [...text].entries()) {
      const digit = (this.#digits[index] ??= this.#newDigit());
      // The name ends in the letter's code point in hex: a '5' in style `hit` gives `hit_35`.
      digit.source = BattlePathUtils.getMsgIcon(`${style}_${letter.codePointAt(0)!.toString(16)}`);
      digit.node.active = true;
      digit.node.x = x + widths[index]! / 2;
      x += widths[index]!;
    }
    // Sprites left over from a longer text are hidden and kept for the next one.
    for (const digit of this.#digits.slice(widths.length)) digit.node.active = false;
    this.#tag.node.active = tag !== '';
    this.#tag.string = tag;
    this.#tag.node.setPosition(-whole / 2 + 8, 44);
  }

  #newDigit(): GameSprite {
    const node = new Node('digit');
    // Goes in before the tag, which stays the last child.
    this.node.insertChild(node, this.#digits.length);
    return node.addComponent(GameSprite);
  }
}
