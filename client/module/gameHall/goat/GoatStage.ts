import { GameSprite } from '#client/extension/display/GameSprite';
import type { Point } from '#client/rules/runs/goat/PathFindingManager';
import type { SaveGoatManager } from '#client/rules/runs/goat/SaveGoatManager';
import { Drawing } from '#engine/Drawing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';
import type { Body } from 'matter-js';

const ART = 'miniGameSaveGoat/ui';
/** What lies so low is the bed; all else is made of crates. */
const BED = -370;
const LAMPS = 5;
const FLAP = 0.07;

export type GoatLayers = Record<'bricksLayer' | 'nullBricksLayer' | 'playersLayer' | 'balloonsLayer' | 'lineLayer' | 'template', Node>;

/** Shows each thing of the game where the physics have it. */
export class GoatStage {
  #shown: [node: Node, body: Body][] = [];
  #bees: Node[] = [];
  #time = 0;
  readonly #rope: Drawing;

  constructor(private readonly layers: GoatLayers) {
    this.#rope = layers.lineLayer.getComponent(Drawing)!;
  }

  begin(game: SaveGoatManager): void {
    const { bricksLayer, nullBricksLayer, playersLayer, balloonsLayer, lineLayer } = this.layers;
    for (const layer of [bricksLayer, nullBricksLayer, playersLayer, balloonsLayer, lineLayer]) layer.destroyAllChildren();
    this.#shown = [];
    this.#bees = [];
    this.drawLine([]);
    for (const { x, y } of game.hives) this.#add(nullBricksLayer, 'hive', 140, 160).setPosition(x, y);
    for (const brick of game.bricks) {
      const { min, max } = brick.bounds;
      const isBed = brick.position.y < BED;
      this.#put(this.#add(bricksLayer, isBed ? 'soil' : 'crate', max.x - min.x + 6, max.y - min.y + 6, true), brick);
    }
    for (const plank of game.planks) this.#put(this.#add(bricksLayer, 'plank', plank.bounds.max.x - plank.bounds.min.x, 30, true), plank);
    for (const rock of game.rocks) this.#put(this.#add(bricksLayer, 'rock', rock.circleRadius! * 2 + 8, rock.circleRadius! * 2 + 8), rock);
    for (const balloon of game.balloons) this.#put(this.#add(balloonsLayer, 'balloon', 90, 110), balloon);
    for (const dog of game.dogs) this.#put(this.#add(playersLayer, 'dog', 150, 150), dog);
    this.show(game, 0);
  }

  show(game: SaveGoatManager, seconds: number): void {
    this.#time += seconds;
    for (const [node, { position, angle }] of this.#shown) {
      node.setPosition(position.x, position.y);
      node.angle = (angle * 180) / Math.PI;
    }
    while (this.#bees.length < game.bees.length) this.#bees.push(this.#add(this.layers.playersLayer, 'bee_up', 104, 112));
    game.bees.forEach(({ x, y, speedX, dizzy }, index) => {
      const node = this.#bees[index]!;
      node.setPosition(x, y);
      if (!dizzy && Math.abs(speedX) > 0.4) node.scaleX = speedX < 0 ? -0.62 : 0.62;
      node.scaleY = 0.62;
      node.getComponent(GameSprite)!.source = `${ART}/bee_${dizzy ? 'dizzy' : Math.floor(this.#time / FLAP + index) % 2 ? 'up' : 'down'}`;
    });
    if (game.line) this.#hang(this.layers.lineLayer, game.line);
  }

  /** A rope of lamps along these points, which then moves with what became of it. */
  drawLine(points: readonly Point[], middle: Point = { x: 0, y: 0 }): void {
    const { lineLayer } = this.layers;
    const corners = points.map(({ x, y }): [number, number] => [x - middle.x, y - middle.y]);
    this.#rope.clear();
    lineLayer.destroyAllChildren();
    lineLayer.setPosition(middle.x, middle.y);
    lineLayer.angle = 0;
    if (corners.length < 2) return;
    for (const [color, width] of [['#3B2236', 25], ['#FFB52E', 17], ['#FFF6C4', 9]] as const) this.#rope.line(corners, color, width);
    corners.filter((_, index) => index % LAMPS === 2).forEach(([x, y], index) => this.#add(lineLayer, `lamp_${index % 3}`, 70, 70).setPosition(x, y));
  }

  /** How they take it. */
  face(mood: 'dog_hurt' | 'dog_glad'): void {
    for (const [node] of this.#shown) {
      const sprite = node.getComponent(GameSprite)!;
      if (!sprite.source.startsWith(`${ART}/dog`)) continue;
      sprite.source = `${ART}/${mood}`;
      tween(node).to(0.12, { scale: 1.2 }).to(0.2, { scale: 1 }).start();
    }
  }

  crack(): void {
    for (const [node] of this.#shown) if (node.getComponent(GameSprite)!.source === `${ART}/rock`) node.getComponent(GameSprite)!.source = `${ART}/rock_loose`;
  }

  burst({ x, y }: Point): void {
    const node = this.#add(this.layers.playersLayer, 'hit', 60, 60);
    Object.assign(node, { x, y, scale: 0.4 });
    tween(node).to(0.08, { scale: 1.1 }).to(0.12, { opacity: 0 }).call(() => node.destroy()).start();
  }

  #hang(node: Node, { position, angle }: Body): void {
    node.setPosition(position.x, position.y);
    node.angle = (angle * 180) / Math.PI;
  }

  #put(node: Node, body: Body): void {
    this.#shown.push([node, body]);
  }

  #add(layer: Node, picture: string, width: number, height: number, stretches = false): Node {
    const node = clone(this.layers.template);
    node.setSize(width, height);
    Object.assign(node.getComponent(GameSprite)!, { type: stretches ? 'sliced' : 'simple', source: `${ART}/${picture}` });
    node.active = true;
    layer.addChild(node);
    return node;
  }
}
