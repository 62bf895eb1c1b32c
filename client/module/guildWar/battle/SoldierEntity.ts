import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseGuildWarEntity, type Field } from '#client/module/guildWar/battle/BaseGuildWarEntity';
import type { SoldierEntityVo } from '#client/module/guildWar/battle/entityVos';
import { SoldierFSM } from '#client/module/guildWar/battle/SoldierFSM';
import { RouteType, type GuildWarBattleStatus } from '#client/module/guildWar/GuildWarType';
import { easing } from '#engine/easing';
import { Node, type Point } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

const SCALE = 0.26;
/** The models are drawn for a smaller world. */
const FIGURE = 0.68 / SCALE;
/** How deep somebody lies under his blanket; the big ones hardly fit. */
const DEPTH = { small: 28, big: 42 };

/** A guild's soldier on a route. He sleeps until it is fought over, and leaves it as winner or through the air. */
export class SoldierEntity extends BaseGuildWarEntity<SoldierEntityVo> {
  #spine!: GameSpine;
  #bed!: Node;
  #cover!: Node;
  #states!: SoldierFSM;
  #moving: Tween<Node> | null = null;

  override init(layer: Node, vo: SoldierEntityVo, field: Field): void {
    this.root = field.createNode(vo.name);
    this.root.scale = SCALE;
    this.root.scaleX = vo.isFlipX ? -SCALE : SCALE;
    this.#bed = this.#add('bed', vo.team, -8);
    const body = new Node('body');
    this.root.addChild(body);
    body.scale = FIGURE;
    // Everybody is drawn looking to the right.
    if (vo.team === 1) body.scaleX = -FIGURE;
    this.#spine = body.addComponent(GameSpine, { source: vo.modelRes });
    this.#cover = this.#add('cover', vo.team, -30);
    const snore = new Node('snore');
    this.#cover.addChild(snore);
    snore.setPosition(24, 70);
    snore.scale = 0.7;
    snore.addComponent(GameSpine, { source: 'hangup/new_spine/snore/snore', defaultAnimation: 'daiji' });
    this.#states = new SoldierFSM(this);
    super.init(layer, vo, field);
  }

  override setState(status: GuildWarBattleStatus): void {
    super.setState(status);
    this.#states.enter(status);
  }

  override playAction(action: string, loop: boolean, force = false): void {
    this.#spine.play(action, loop, force);
  }

  /** Under the blanket, or out of bed. */
  tuck(isInBed: boolean): void {
    this.#bed.active = this.#cover.active = isInBed;
    this.#spine.node.y = isInBed ? -(this.vo.route === RouteType.Mid ? DEPTH.big : DEPTH.small) / SCALE : 0;
  }

  /** Moves there; `spin` turns him over in the air. */
  moveTo({ x, y }: Point, seconds: number, done: () => void, spin = 0): void {
    this.stopMoving();
    this.#moving = tween(this.root).to(seconds, { x, y, angle: spin }, spin ? easing.quadOut : easing.linear).call(() => {
      this.#moving = null;
      Object.assign(this.vo, { x, y });
      done();
    }).start();
  }

  stopMoving(): void {
    this.#moving?.stop();
    this.#moving = null;
  }

  override dispose(): void {
    this.#states.dispose();
    this.stopMoving();
    super.dispose();
  }

  #add(name: string, team: number, y: number): Node {
    const node = new Node(name);
    node.scale = 1 / SCALE;
    node.y = y / SCALE;
    node.addComponent(GameSprite, { source: `guild_war/new_ui/field/${name}_${team ? 'r' : 'l'}` });
    this.root.addChild(node);
    return node;
  }
}
