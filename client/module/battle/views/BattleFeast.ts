import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { EventSubView } from '#client/extension/ui/SubView';
import { modelPath } from '#client/module/battle/scene/modelPath';
import type { BattleEntityResultVo, BattleTeamVo } from '#client/rules/battle/BattleVo';
import { lookOf } from '#client/rules/battle/look';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** The best sits in the middle, the others beside him from there to the rims. */
const SEATS = [2, 3, 1, 4, 0];
const MOST_BOWLS = 12;
const BOWL_HEIGHT = 14.5;
const BOWLS = 3;
/** In seconds, until the first bowl comes, and between one and the next; how far it drops. */
const [FIRST, NEXT, FALL] = [0.35, 0.07, 44];

/** The player's team after a victory: the more somebody has done, the more bowls he has emptied. */
export class BattleFeast extends EventSubView {
  /** Each seat of the prefab has a guest, and a place at the table with bowls and a number. */
  show({ entities }: BattleTeamVo, results: readonly BattleEntityResultVo[]): void {
    const damageOf = (id: number): number => results.find(({ entityId }) => entityId === id)?.totalHurt ?? 0;
    const guests = entities.filter(({ life }) => life > 0)
      .map((entity) => ({ entity, damage: damageOf(entity.entityId) }))
      .sort((a, b) => b.damage - a.damage);
    const most = Math.max(guests[0]?.damage ?? 0, 1);
    SEATS.forEach((place, rank) => {
      const [seat, table] = [`seat${place}`, `place${place}`].map((name) => this.ResBase.getNode(name)) as [Node, Node];
      const guest = guests[rank];
      seat.active = table.active = guest !== undefined;
      if (!guest) return;
      const { code, dermaCode } = guest.entity;
      const look = lookOf(code, dermaCode);
      const model = seat.find('guest')!.getComponent(RoleSpine)!;
      model.source = look ? modelPath(look.model) : '';
      model.playAction(ROLE_ACTION.DJ, true);
      pile(table.find('pile')!, Math.max(1, Math.round((guest.damage / most) * MOST_BOWLS)));
      table.find('lb_damage')!.getComponent(GameLabel)!.string = NumberFormatUtils.formatNumStyle1(guest.damage);
    });
  }
}

function pile(node: Node, count: number): void {
  while (node.children.length < count) {
    const index = node.children.length;
    const bowl = new Node('bowl');
    bowl.setPosition(Math.sin(index * 0.9) * 4, index * BOWL_HEIGHT);
    bowl.angle = Math.sin(index * 2.1) * 3;
    bowl.addComponent(GameSprite, { source: `battle/new_ui/bowl${index % BOWLS}` });
    node.addChild(bowl);
  }
  // One by one, as they are emptied.
  node.children.forEach((bowl, index) => {
    stopTweens(bowl);
    bowl.active = index < count;
    const y = index * BOWL_HEIGHT;
    Object.assign(bowl, { y: y + FALL, opacity: 0 });
    tween(bowl).delay(FIRST + index * NEXT).to(0.12, { y, opacity: 255 }, easing.quadIn).start();
  });
}
