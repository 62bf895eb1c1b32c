import { BuffLO } from '#client/config/lo/BuffLO';
import { BuffResLO } from '#client/config/lo/BuffResLO';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { i18n } from '#client/extension/i18n/i18n';
import { bannerLine } from '#client/module/battle/scene/bannerLine';
import type { BattleBaseModel } from '#client/module/battle/scene/BattleBaseModel';
import { BattleNumber, type NumberStyle } from '#client/module/battle/scene/BattleNumber';
import { BattleWord } from '#client/module/battle/scene/BattleWord';
import { besideFaces } from '#client/module/battle/scene/besideFaces';
import type { BlowLook } from '#client/module/battle/widgets/BattleBaseWidget';
import { BattleAIBuffParserMgr } from '#client/rules/battle/BattleAIBuffParserMgr';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import type { BuffData } from '#client/rules/battle/BuffData';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** Above a fighter's head: faces and life bars stay in sight. */
const ABOVE_HEAD = 44;
/** Towards the middle of the stage, by where its fighter stands: whoever is behind him keeps his face. */
const ASIDE = { front: 100, back: 66, top: 116 };
/** From the middle to between the two columns. */
const COLUMN = 200;
/** Numbers that come right after each other lie above each other. */
const STEP = 34;
const CROWDED_SECONDS = 0.35;
const MOST_STEPS = 4;
/** They stay on a screen of usual width. */
const RIM = 350;
/** Half of a line. */
const HALF_LINE = 24;

type Message = BattleNumber | BattleWord;
type Manner = { style: NumberStyle; scale: number; seconds: number; rise: number };
const HIT: Manner = { style: 'hit', scale: 0.62, seconds: 0.64, rise: 46 };
const CRIT: Manner = { style: 'crit', scale: 0.9, seconds: 0.76, rise: 30 };
const CURE: Manner = { style: 'cure', scale: 0.6, seconds: 0.85, rise: 56 };
/** The player's own strikes: their sum stays a while, so that quick ones can join it. */
const STRIKE = { scale: 0.85, seconds: 1, rise: 12 };
/** Others keep clear of the sum. */
const ABOVE_SUM = 2;
/** It may get two digits longer without covering a face. */
const ROOM_TO_GROW = 80;

/** Twice as large as others. */
const GREAT = 2 * HIT.scale;

/** What is written over the fighters for a moment: numbers, misses, names of buffs. The nodes are used again. */
export class BattleMessages {
  readonly #numbers: BattleNumber[] = [];
  readonly #words: BattleWord[] = [];
  readonly #shown = new Set<Message>();
  /** By fighter, what the player's quick strikes add up to. */
  readonly #sums = new Map<BattleEntityData | null, { number: BattleNumber; value: number; y: number }>();
  /** By fighter, when the last message came and how many lie there. */
  readonly #crowds = new WeakMap<BattleBaseModel, { at: number; count: number }>();
  #clock = 0;

  constructor(
    private readonly layer: Node,
    private readonly timeScale: () => number,
    private readonly models: () => readonly BattleBaseModel[],
  ) {}

  /** In seconds of battle time. */
  advance(seconds: number): void {
    this.#clock += seconds;
  }

  /** `isGreat`: by a great skill, to which the street belongs. */
  showNumber(model: BattleBaseModel, value: number, { crit, miss }: BlowLook, isGreat = false): void {
    if (miss) return this.#showWord(model, i18n('闪避'), '#D8ECFF');
    const { style, scale, seconds, rise } = value > 0 ? CURE : crit ? CRIT : HIT;
    const number = this.#numbers.pop() ?? new BattleNumber();
    const text = NumberFormatUtils.formatNumStyle1(Math.abs(value), value > 0 ? '+' : '');
    number.show(text, style, crit && value < 0 ? i18n('暴击') : '');
    this.#fly(number, this.#numbers, model, isGreat && value < 0 ? GREAT : scale, seconds, rise);
  }

  /** A blow by the player's own hand: quick ones add up in one place. */
  showStrike(model: BattleBaseModel, value: number, look: BlowLook): void {
    if (look.miss) return this.showNumber(model, value, look);
    const fighter = model.getData();
    const sum = this.#sums.get(fighter);
    const number = sum?.number ?? this.#numbers.pop() ?? new BattleNumber();
    const whole = (sum?.value ?? 0) + value;
    number.show(NumberFormatUtils.formatNumStyle1(Math.abs(whole)), look.crit ? 'crit' : 'hit', look.crit ? i18n('暴击') : '');
    const { scale, seconds, rise } = STRIKE;
    const y = sum?.y ?? this.#place({ node: number.node, width: number.width + ROOM_TO_GROW }, model, scale, rise);
    this.#sums.set(fighter, { number, value: whole, y });
    const most = RIM - (number.width / 2) * scale;
    number.node.setPosition(Math.max(-most, Math.min(most, number.node.x)), y);
    stopTweens(number.node);
    this.#play(number, scale, seconds, rise, () => {
      this.#sums.delete(fighter);
      this.#numbers.push(number);
    });
  }

  /** Only what changes what somebody can do is worth a word; the others have their signs. */
  showBuff(model: BattleBaseModel, { code }: BuffData): void {
    const type = BuffLO.get(code)?.type ?? 0;
    if (BattleAIBuffParserMgr.get(type).status) this.#showWord(model, BuffResLO.get(type)?.jumpName ?? '', '#E9C6FF');
  }

  clear(): void {
    for (const message of this.#shown) {
      stopTweens(message.node);
      message.node.destroy();
    }
    for (const { node } of [...this.#numbers, ...this.#words]) node.destroy();
    this.#shown.clear();
    this.#sums.clear();
    this.#numbers.length = this.#words.length = 0;
  }

  #showWord(model: BattleBaseModel, text: string, color: string): void {
    // One with this text has its letters drawn already.
    const at = this.#words.findIndex((word) => word.text === text);
    const word = (at >= 0 ? this.#words.splice(at, 1)[0] : this.#words.length > 12 ? this.#words.shift() : null) ?? new BattleWord();
    word.show(text, color);
    this.#fly(word, this.#words, model, 1, 0.8, 50);
  }

  #fly<T extends Message>(message: T, free: T[], model: BattleBaseModel, scale: number, seconds: number, rise: number): void {
    this.#place(message, model, scale, rise);
    this.#play(message, scale, seconds, rise, () => free.push(message));
  }

  /** Beside the fighter's head; gives the height. */
  #place({ node, width }: Pick<Message, 'node' | 'width'>, model: BattleBaseModel, scale: number, rise: number): number {
    const y = Math.min(model.node.y + model.height + ABOVE_HEAD + this.#crowd(model) * STEP, bannerLine());
    const halfWidth = (width / 2) * scale;
    const most = RIM - halfWidth;
    const x = model.node.x - Math.sign(model.node.x) * ASIDE[model.node.y > 0 ? 'top' : Math.abs(model.node.x) < COLUMN ? 'front' : 'back'];
    const space = { x: Math.max(-most, Math.min(most, x)), halfWidth, bottom: y - HALF_LINE * scale, top: y + rise + HALF_LINE * scale };
    node.setPosition(besideFaces(this.models(), space, most), y);
    return y;
  }

  /** Pops up where it is, rises and fades. */
  #play(message: Message, scale: number, seconds: number, rise: number, onDone: () => void): void {
    const { node } = message;
    const speed = this.timeScale();
    node.opacity = 255;
    node.scale = scale * (this.#shown.has(message) ? 1 : 0.5);
    this.layer.addChild(node);
    this.#shown.add(message);
    tween(node)
      .to(0.09 / speed, { scale: scale * 1.4 }, easing.quadOut)
      .to(0.1 / speed, { scale }, easing.quadIn)
      .together(
        tween(node).to((seconds - 0.19) / speed, { y: node.y + rise }, easing.quadOut),
        tween(node).delay((seconds - 0.44) / speed).to(0.25 / speed, { opacity: 0 }),
      )
      .call(() => {
        this.#shown.delete(message);
        node.removeFromParent();
        onDone();
      })
      .start();
  }

  #crowd(model: BattleBaseModel): number {
    const crowd = this.#crowds.get(model);
    const count = crowd && this.#clock - crowd.at < CROWDED_SECONDS ? (crowd.count + 1) % MOST_STEPS : 0;
    this.#crowds.set(model, { at: this.#clock, count });
    return count + (this.#sums.has(model.getData()) ? ABOVE_SUM : 0);
  }
}
