import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { friendFigure } from '#client/module/friend/window/friendFigure';
import type { PetInfo_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** In seconds. */
const STAY = 4;

/** The new one gets his apron. It closes by itself. */
@RefClass
export class FriendPetArrestSuccPanel extends BasePanel {
  override skinName = 'friendPet/prefabs/friendPetArrestSuccPanel';
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(RoleSpine) accessor figure!: RoleSpine;
  #swing: Tween<Node> | null = null;

  override addEvents(): void {
    this.closeAfter(STAY);
  }

  override updateView({ baseInfo }: Pick<PetInfo_FriendPet_S2C, 'baseInfo'>): void {
    this.lb_name.string = i18n`${baseInfo.name}系上围裙，去厨房上班了`;
    this.figure.source = friendFigure(baseInfo);
    const { node } = this.lb_title;
    this.#swing = tween(node).to(0.35, { angle: 3 }, easing.quadOut).to(0.7, { angle: -3 }, easing.quadOut).to(0.35, { angle: 0 }, easing.quadIn).start();
  }

  override onClose(): void {
    this.#swing?.stop();
    this.lb_title.node.angle = 0;
  }
}
