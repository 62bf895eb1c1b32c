import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Match3Act, type Match3, type Match3Card } from '#client/rules/runs/match3/Match3';
import type { Run } from '#client/rules/runs/Run';
import { easing } from '#engine/easing';
import { Node, type Point } from '#engine/Node';
import { onTap } from '#engine/tap';
import { stopTweens, tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

const ART = 'miniGameMatch3/ui';
/** Half a card, and how much higher each layer lies. */
const HALF = 47;
const RISE = 6;
const PAD_Y = 2;
const SEAT = { x: -288, y: -322, step: 96 };
const ROOF = { x: -84, y: -196, step: 84 };
const MOST_SEATS = 7;
const [FLIGHT, GLANCE] = [0.22, 0.2];
/** Of those on whom somebody lies. */
const SHADE = '#9A88B4';

/** The mat with the cards, and the tram that waits for them. Cards move to where the rules have put them. */
@RefClass
export class Match3Board extends BaseComponent {
  @child(Node) accessor cards!: Node;
  @child(Node) accessor riders!: Node;
  @child(Node) accessor cardPrefab!: Node;
  @child(Node) accessor handsPrefab!: Node;
  @child(Node) accessor warning!: Node;
  @child(Node) accessor shutter!: Node;
  onAct = (): void => {};
  #run: Run<Match3> | null = null;
  #nodes: Node[] = [];
  #hands: Node[] = [];
  /** Where each card is on its way to. */
  readonly #goals = new Map<number, string>();
  #seated: Match3Card[] = [];
  #leaving: readonly Match3Card[] = [];
  /** Tapped while somebody else was getting in. */
  #queue: Match3Card[] = [];

  begin(run: Run<Match3>): void {
    this.#run = run;
    this.cards.destroyAllChildren();
    this.riders.destroyAllChildren();
    this.#goals.clear();
    this.#seated = this.#queue = [];
    const { cards, map } = run.game;
    this.#nodes = cards.map((card) => this.#made(card));
    for (const { index } of [...cards].sort((one, other) => one.layer - other.layer || other.y - one.y)) this.cards.addChild(this.#nodes[index]!);
    this.#hands = map.pairs.map(() => {
      const hands = clone(this.handsPrefab);
      this.cards.addChild(hands);
      return hands;
    });
    this.shutter.active = map.seats < MOST_SEATS;
    this.show();
  }

  /** Who has found his two likes; `show` lets them leave together. */
  leave(alike: readonly Match3Card[]): void {
    this.#leaving = alike;
  }

  protected override update(seconds: number): void {
    const run = this.#run;
    if (!run || run.game.isOver) return;
    run.pass(seconds);
    if (this.#queue.length && !run.game.isDoorBusy) this.#take(this.#queue.shift()!);
    // The tram doesn't wait for ever.
    if (run.game.isOver) this.onAct();
  }

  act(act: Match3Act, index?: number): void {
    this.#run!.act(act, ...(index === undefined ? [] : [index]));
    this.show();
    this.onAct();
  }

  #take(card: Match3Card): void {
    const { game } = this.#run!;
    if (game.isDoorBusy) this.#queue.push(card);
    else if (game.isFree(card)) this.act(Match3Act.Take, card.index);
  }

  show(): void {
    const { game } = this.#run!;
    const leaving = this.#leaving;
    this.#leaving = [];
    const pause = leaving.length ? FLIGHT + GLANCE : 0;
    const from = Math.max(0, this.#seated.findIndex((card) => leaving.includes(card)));
    leaving.forEach((card, place) => this.#seat(card, from + place, 0, () => this.#jumpOff(card, place)));
    game.tray.forEach((card, place) => this.#seat(card, place, pause));
    game.bench.forEach((card, place) => {
      this.#show(card, 'card');
      this.#move(card, { x: ROOF.x + place * ROOF.step, y: ROOF.y }, 0.78);
    });
    for (const card of game.cards) if (card.place === 'board') this.#lie(card);
    this.#seated = [...game.tray];
    this.warning.active = game.tray.length === game.map.seats - 1 && !game.isOver;
    this.warning.x = SEAT.x + (game.map.seats - 1) * SEAT.step;
    game.map.pairs.forEach(([one, other], place) => {
      const [a, b] = [game.cards[one]!, game.cards[other]!];
      const hands = this.#hands[place]!;
      hands.active = a.place === 'board' && b.place === 'board';
      const [p, q] = [placeOf(a), placeOf(b)];
      hands.setPosition((p.x + q.x) / 2, (p.y + q.y) / 2 - 20);
      // The heart hangs below.
      hands.angle = (Math.atan((q.y - p.y) / (q.x - p.x || 1)) * 180) / Math.PI;
    });
  }

  #made(card: Match3Card): Node {
    const node = clone(this.cardPrefab);
    node.active = true;
    onTap(node, () => this.#take(card), () => this.#run?.game.isOver === false && this.#run.game.isFree(card));
    return node;
  }

  /** On the mat: dark while somebody lies on it, and the shy ones show their face only once they are free. */
  #lie(card: Match3Card): void {
    const { game } = this.#run!;
    const isFree = game.isFree(card);
    const isHidden = game.map.cards[card.index]!.isHidden && !isFree;
    const face = this.#part(card, 'card');
    face.source = `${ART}/${isHidden ? 'hidden' : `card_${card.kind}`}`;
    face.color = isFree ? 'white' : SHADE;
    this.#show(card, 'card');
    this.#move(card, placeOf(card), 1);
  }

  #seat(card: Match3Card, place: number, delay: number, then?: () => void): void {
    const node = this.#nodes[card.index]!;
    if (node.parent !== this.riders) node.moveTo(this.riders);
    this.#part(card, 'rider').source = `${ART}/rider_${card.kind}`;
    this.#move(card, { x: SEAT.x + place * SEAT.step, y: SEAT.y }, 1, delay, () => {
      this.#show(card, 'rider');
      then?.();
    });
  }

  /** They have arrived: a cheer, and away. */
  #jumpOff(card: Match3Card, place: number): void {
    const node = this.#nodes[card.index]!;
    this.#part(card, 'rider').source = `${ART}/glad_${card.kind}`;
    if (place === 0) AudioMgr.Ins.playSound(AudioConfig.Game_Match);
    tween(node).delay(GLANCE).to(0.18, { y: node.y + 90, scale: 1.15 }, easing.quadOut).to(0.16, { scale: 0, opacity: 0 }, easing.quadIn).call(
      () => (node.active = false),
    ).start();
  }

  #move(card: Match3Card, { x, y }: Point, scale: number, delay = 0, then = (): void => {}): void {
    const goal = `${card.place} ${x} ${y}`;
    if (this.#goals.get(card.index) === goal) return;
    const isNew = !this.#goals.has(card.index);
    this.#goals.set(card.index, goal);
    const node = this.#nodes[card.index]!;
    const home = card.place === 'board' ? this.cards : this.riders;
    if (node.parent !== home) node.moveTo(home);
    stopTweens(node);
    if (isNew) return void Object.assign(node, { x, y, scale });
    tween(node).delay(delay).to(FLIGHT, { x, y, scale }, easing.quadOut).call(then).start();
  }

  #show(card: Match3Card, look: 'card' | 'rider'): void {
    for (const name of ['card', 'rider'] as const) this.#part(card, name).node.active = name === look;
  }

  #part({ index }: Match3Card, name: 'card' | 'rider'): GameSprite {
    return this.#nodes[index]!.getChildByName(name)!.getComponent(GameSprite)!;
  }
}

const placeOf = ({ x, y, layer }: Match3Card): Point => ({ x: x * HALF, y: PAD_Y + y * HALF + layer * RISE });
