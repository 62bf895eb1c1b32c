/*
 * Runs a scripted drive on the events of one street animation. `start` resets the state, seats the
 * team and plays the animation; its events reach `effect3Event`, which starts the drive or ends
 * it. While driving, a stretch of the street loops and a repeating tween sends enemies, whose
 * nodes go back and forth between a list of moving ones and a cache. The last enemy passed lets
 * the street run on, and its closing event calls the callback given to `start`.
 */
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { List } from '#client/extension/basecore/List';
import { GameSpine, MODEL_QUALITY } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { SubView } from '#client/extension/ui/SubView';
import { HangupPathUtils } from '#client/module/hangup/HangupPathUtils';
import { HeroModule } from '#client/module/hero/HeroModule';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

/** So many enemies stand in the way, one after the other. */
const CREEPS = 8;
/** Seconds between two. */
const PAUSE = 0.5;
/** Beyond the right rim; where the bus meets them; units a second, like the street. */
const [START, NOSE, SPEED] = [440, 190, 323];
/** The stretch of the street that looks alike at both ends, in seconds. */
const ROUND = { start: 2.5, end: 3.8 };
const [STREET, ROLE] = ['ui_bashi', 'paobu2'];

/** A bus drives the team through the night, and whoever stands in its way jumps aside. */
export class NightDrive extends SubView {
  @child(GameSpine) accessor effect3!: GameSpine;
  @child(GameSpine) accessor role!: GameSpine;
  @child(Node) accessor creeps!: Node;
  @child(Node) accessor poList!: Node;
  @child(Node) accessor passenger!: Node;
  _creepIndex = 0;
  private _moving = false;
  /**
   * A creep is in one of these two lists: here while it moves or jumps, in the cache once it is
   * hidden and free for another turn.
   */
  private readonly _creepMoveing = new List<Node>();
  private readonly _creepCache = new List<Node>();
  #passed = 0;
  #end = 0;
  #arrived: () => void = () => {};

  override removeEvents(): void {
    this.stop();
  }

  /** `arrived`: the bus stops, since somebody has found something. */
  start(arrived: () => void): void {
    // A second start must not find creeps, counts or a sending tween of the first.
    this.stop();
    this.#arrived = arrived;
    this.updateProcress(-1);
    this.role.setLoadCompletedHandle(() => this.#letIn());
    // The handle may come too late for a spine that is already loaded, hence the direct call.
    // `#letIn` may run twice, as it fills a seat's existing passenger again instead of adding one.
    if (this.role.isLoaded) this.#letIn();
    this.role.play('daiji', true);
    this.effect3.setEventListener((_track, { stringValue }) => this.effect3Event(stringValue));
    this.effect3.play(STREET, false, true);
  }

  stop(): void {
    this._moving = false;
    this._creepIndex = this.#passed = 0;
    stopTweens(this.creeps);
    // Goes over a copy, since `#putAway` removes each creep from the list while the loop runs.
    for (const creep of [...this._creepMoveing]) this.#putAway(creep);
    this.effect3.setEventListener(null);
  }

  effect3Event(name: string): void {
    if (name === 'daiji') this.role.play('daiji', true);
    if (name === 'paobu2') this.#drive();
    if (name === 'tanhao') this.#arrive();
  }

  /** Sends the next enemy, until all have come. */
  createCreep(): void {
    if (this._creepIndex === CREEPS) {
      this._moving = false;
      return;
    }
    const creep = this._creepCache.pop() ?? this.#newCreep();
    const spine = creep.getComponent(GameSpine)!;
    spine.source = ResPathUtils.getModelPath(this._creepIndex % 2 ? 'XG_02/XG_02' : 'XG_01/XG_01');
    spine.play('daiji', true);
    // A creep from the cache still has the opacity 0 and the angle -300 with which its last jump
    // ended.
    Object.assign(creep, { active: true, opacity: 255, angle: 0 });
    creep.setPosition(START, 0);
    this._creepMoveing.add(creep);
    this._creepIndex++;
    // Distance over speed: (440 - 190) / 323 is about 0.77 seconds, so the creep comes nearer as
    // fast as the street moves.
    tween(creep).to((START - NOSE) / SPEED, { x: NOSE }).call(() => this.#pass(creep)).start();
  }

  /** `last`: the one who was passed last, from 0 on. */
  updateProcress(last: number): void {
    const dots = this.poList.children;
    // Rounds up, so the first enemy already lights a dot: with 5 dots, `last` 0 gives ceil(0.625)
    // = 1, `last` 7 gives all 5, and -1 gives none.
    const lit = Math.ceil(((last + 1) / CREEPS) * dots.length);
    dots.forEach((dot, index) => (dot.getComponent(GameSprite)!.source = HangupPathUtils.getUIPath(`lixianshouyi_img_dian${index < lit ? 2 : 1}`)));
  }

  #drive(): void {
    this._moving = true;
    this.role.play(ROLE, true);
    const { track } = this.effect3;
    // The true end has to be kept before the next line overwrites it; `#slowDown` puts it back.
    this.#end = track?.animationEnd ?? 0;
    if (track) Object.assign(track, { loop: true, animationStart: ROUND.start, animationEnd: ROUND.end });
    tween(this.creeps).call(() => this.createCreep()).delay(PAUSE).repeat(CREEPS).start();
  }

  /** Jumps out of the way, turning over. */
  #pass(creep: Node): void {
    // Passes the old count and then raises it, so the first creep reports 0, and the comparison
    // with `CREEPS` below already includes this one.
    this.updateProcress(this.#passed++);
    tween(creep).to(0.3, { x: NOSE + 60, y: 150, angle: -160 }, easing.quadOut).to(0.3, { x: NOSE + 130, y: 60, angle: -300, opacity: 0 }, easing.quadIn)
      .call(() => this.#putAway(creep)).start();
    if (this.#passed === CREEPS) this.#slowDown();
  }

  /** The street goes on to its end. */
  #slowDown(): void {
    const { track } = this.effect3;
    if (track) Object.assign(track, { loop: false, animationStart: 0, animationEnd: this.#end });
    else this.#arrive();
  }

  #arrive(): void {
    this._moving = false;
    this.role.play('daiji', true);
    this.#arrived();
  }

  #letIn(): void {
    const team = HeroModule.Ins.uuidListOnPos.flatMap((uuid) => HeroModule.Ins.getHero(uuid) ?? []);
    // Heroes that are not found have been dropped from the team, so the others move up without a
    // gap: index 0 takes `seat1`.
    team.forEach((hero, index) => {
      const seat = this.role.findBone(`seat${index + 1}`);
      if (!seat) return;
      if (!seat.children.length) seat.addChild(clone(this.passenger));
      seat.children[0]!.active = true;
      seat.find('head')!.getComponent(GameSprite)!.source = HeroDataLoader.of(hero).avatar3;
    });
  }

  #newCreep(): Node {
    const creep = new Node('creep');
    creep.scaleX = -1;
    creep.addComponent(GameSpine).qualityLevel = MODEL_QUALITY.LOW;
    this.creeps.addChild(creep);
    return creep;
  }

  #putAway(creep: Node): void {
    // A tween still running would go on moving the creep after the cache has handed it out again.
    stopTweens(creep);
    creep.active = false;
    this._creepMoveing.remove(creep);
    this._creepCache.add(creep);
  }
}
