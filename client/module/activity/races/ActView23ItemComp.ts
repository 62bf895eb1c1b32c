import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openPlayerCard } from '#client/module/player/openPlayerCard';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import type { Racer } from '#client/rules/races';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** Half the width and height of the road's middle line. */
const RING = { x: 298, y: 160 };
/** What stands farther away is smaller. */
const [SMALLEST, GROWTH] = [0.56, 0.52];
const VESSELS = ['steamer', 'teapot', 'melon', 'cheese', 'tub'];
const OWN_VESSEL = 'bowl';

/** Somebody in his cart on the road round the town. */
@RefClass
export class ActView23ItemComp extends BaseComponent<{ racer: Racer; isOwn: boolean }> {
  @child(RoleSpine) accessor rider!: RoleSpine;
  @child(GameSprite) accessor vessel!: GameSprite;
  @child(Node) accessor fire!: Node;
  @child(Node) accessor gp_number!: Node;
  @child(GameLabel) accessor lb_number!: GameLabel;
  #at = 0;

  override setData(data: { racer: Racer; isOwn: boolean }): void {
    super.setData(data);
    const { racer: { rank, info }, isOwn } = data;
    this.rider.source = SummonerUtils.getSummonerSkinPath(info.dermaCode);
    this.vessel.source = `activity/new_ui/race/cart_${isOwn ? OWN_VESSEL : VESSELS[info.playerId! % VESSELS.length]}`;
    this.fire.active = isOwn && rank > 0;
    this.gp_number.active = rank > 0;
    this.lb_number.string = String(rank);
  }

  /** Where he is on the road: 0 is at the right, 90 in front, 180 at the left. */
  get at(): number {
    return this.#at;
  }

  set at(degrees: number) {
    this.#at = degrees;
    const angle = (degrees * Math.PI) / 180;
    const nearness = (Math.sin(angle) + 1) / 2;
    const scale = SMALLEST + GROWTH * nearness;
    // Behind the town they come back.
    const side = Math.sin(angle) > -0.2 ? 1 : -1;
    this.node.setPosition(Math.cos(angle) * RING.x, -Math.sin(angle) * RING.y);
    this.node.scaleX = scale * side;
    this.node.scaleY = scale;
    this.gp_number.scaleX = side;
  }

  cheer(): void {
    this.rider.playThen('cheer', () => this.rider.play(ROLE_ACTION.DJ, true));
  }

  protected override onLoad(): void {
    onTap(this.node, () => openPlayerCard(this.data.racer.info.playerId!), () => !this.data?.isOwn);
  }
}
