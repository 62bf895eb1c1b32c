import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Timer } from '#client/extension/time/Timer';
import { Shape, type Block, type Point } from '#client/rules/runs/jump/Jump';
import { Node } from '#engine/Node';

/** As wide as the tops are drawn. */
const DRAWN = 136;
const [BEDS, CUSHIONS] = [5, 3];
/** Seconds until the feathers have settled. */
const SETTLED = 1.2;

/** A bed or a cushion over the town. */
@RefClass
export class JumpBlock extends BaseComponent<Block> {
  @child(Node) accessor mid!: Node;
  @child(GameSprite) accessor iconBlock!: GameSprite;
  @child(Node) accessor cloud!: Node;
  @child(GameSpine) accessor cloudSpine!: GameSpine;
  /** The rim of its top: left, right, up, down. */
  blockPosUse: Point[] = [];
  typeShape = Shape.Ellipse;
  a = 0;
  b = 0;
  private readonly timer = new Timer();

  override setData(block: Block): void {
    super.setData(block);
    const { shape, a, b, guest, isGift } = block;
    Object.assign(this, { typeShape: shape, a, b, blockPosUse: [{ x: -a, y: 0 }, { x: a, y: 0 }, { x: 0, y: b }, { x: 0, y: -b }] });
    this.iconBlock.source = `activity/new_ui/71/${shape === Shape.Diamond ? `bed_${guest % BEDS}` : `cushion_${guest % CUSHIONS}`}`;
    this.iconBlock.node.scale = a / DRAWN;
    this.mid.active = isGift;
    this.stopTimer();
    this.cloud.active = this.cloudSpine.node.active = false;
  }

  stopTimer(): void {
    this.timer.stop();
  }

  /** Feathers burst out where somebody has landed, and stay there once they have settled. */
  playSpine(): void {
    const settle = (): void => {
      this.stopTimer();
      this.cloudSpine.node.active = false;
      this.cloud.active = true;
    };
    this.cloudSpine.node.active = true;
    this.timer.later(SETTLED, settle);
    this.cloudSpine.playThen('ui_xiangzi', settle);
  }

  protected override onDestroy(): void {
    this.stopTimer();
  }
}
