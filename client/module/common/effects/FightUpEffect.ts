/*
 * Plays a change of fight power as three strands that playEffect starts side by side once texts,
 * colours and width are set. #enter brings in title and ground, #shine runs the large lights, and
 * #roll lets a light run over each digit's place before the digit appears. Only #shine reports the
 * end: it fades the whole node and then calls onDone. Digits and their lights lie in two strips,
 * both laid out by place, so the same index means the same digit in both.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { Component } from '#engine/Component';
import { Layout } from '#engine/Layout';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

/** The change, and the new fight power. */
export type FightUp = { add: number; total: number };

const DIGIT_SIZE = 44;
/**
 * Neighbours overlap by 10, so their centres lie 34 apart: 22, 56, 90.
 */
const DIGIT_STEP = DIGIT_SIZE - 10;
const DIGIT_EFFECT = 'resources/spine/new_ui/ui_zhanlitisheng_szgd/ui_zhanlitisheng_szgd';
/** Whoever has become weaker is told, but there is nothing to celebrate. */
const GAIN = { title: '战力提升', titleColor: '#FFE27A', color: '#36FFAC', light: 255 };
const LOSS = { title: '战力下降', titleColor: '#D8DCEB', color: '#FF9C8A', light: 0 };

/** Rolls the digits of the new fight power into place. */
@RefClass
export class FightUpEffect extends Component {
  @child(GameSprite) accessor bg!: GameSprite;
  @child(GameSpine) accessor fightUpEffect!: GameSpine;
  @child(GameSpine) accessor fightUpEffect1!: GameSpine;
  @child(GameSpine) accessor fightUpEffect2!: GameSpine;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(Node) accessor totalFightNums!: Node;
  @child(GameLabel) accessor totalFightNum!: GameLabel;
  @child(Node) accessor totalFightEffects!: Node;
  @child(GameSpine) accessor totalFightEffect!: GameSpine;
  @child(GameLabel) accessor changeFightNum!: GameLabel;

  /** Played again before it has ended, it begins anew with the new numbers. */
  playEffect({ add, total }: FightUp, onDone: () => void): void {
    const digits = String(total);
    // A fade left from the play before would go on hiding the node and then call the former
    // onDone.
    stopTweens(this.node);
    this.node.opacity = 255;
    const look = add < 0 ? LOSS : GAIN;
    this.lb_title.string = i18n(look.title);
    this.lb_title.color = look.titleColor;
    this.changeFightNum.color = look.color;
    // At a loss they are only transparent and still play, because the fade and onDone wait for
    // their end.
    for (const { node } of [this.fightUpEffect, this.fightUpEffect1]) node.opacity = look.light;
    // A negative number brings its own sign; zero gets none, though it has the look of a gain.
    this.changeFightNum.string = add > 0 ? `+${add}` : String(add);
    // Five digits give 22 + 170 - 10 = 182.
    this.totalFightNums.width = DIGIT_SIZE / 2 + digits.length * DIGIT_STEP - 10;
    this.totalFightNums.parent!.getComponent(Layout)?.updateLayout();
    this.#enter();
    this.#shine(onDone);
    this.#roll(digits);
  }

  #enter(): void {
    const { node: title } = this.lb_title;
    const { node: ground } = this.bg;
    // With a parent 100 high and a title of 40 it starts at -70.
    Object.assign(title, { opacity: 0, scale: 0, y: -(title.parent!.height + title.height) / 2 });
    ground.scaleY = 0;
    tween(title).to(0.1, { opacity: 255, y: 70, scale: 1 }).start();
    tween(ground).to(0.15, { scaleY: 1 }).start();
    // The strip of lights takes over the x of the digits, read late so that the layout has already
    // moved them.
    tween(this.totalFightEffects).delay(0.1).call(() => (this.totalFightEffects.x = this.totalFightNums.x)).start();
  }

  #shine(onDone: () => void): void {
    this.fightUpEffect2.play('ui_diban', false, true);
    this.fightUpEffect.playThen('ui_zhanlitisheng',
      () => this.fightUpEffect1.playThen('ui_guangmang', () => void tween(this.node).to(0.35, { opacity: 0 }).call(onDone).start()));
  }

  /** Each digit appears where its own light has run. */
  #roll(digits: string): void {
    const labels = place(this.totalFightNums, this.totalFightNum.node, digits.length);
    const lights = place(this.totalFightEffects, this.totalFightEffect.node, digits.length);
    [...digits].forEach((digit, index) => {
      labels[index]!.active = false;
      labels[index]!.getComponent(GameLabel)!.string = digit;
      const light = lights[index]!.getComponent(GameSpine)!;
      light.source = DIGIT_EFFECT;
      light.play('ui_zhanlitisheng_szgd', false, true);
    });
    // All lights start the same animation together, so the end of this one stands for all.
    this.totalFightEffect.setCompleteListener(() => {
      for (const light of lights) light.active = false;
      for (const label of labels) label.active = true;
    });
  }
}

/** As many twins of the template as there are digits, in their places; those of a longer number before stay hidden. */
function place(strip: Node, template: Node, count: number): Node[] {
  while (strip.children.length < count) strip.addChild(clone(template));
  strip.children.forEach((node, index) => {
    node.active = index < count;
    node.setPosition(DIGIT_SIZE / 2 + index * DIGIT_STEP, 0);
  });
  // The hidden rest is left out, since #roll switches on every label it gets.
  return strip.children.slice(0, count);
}
