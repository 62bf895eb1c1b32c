import { BaseItem } from '#client/pieces/item/BaseItem';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { Node } from '#engine/Node';

/** A row of five places: each holds an item, and a mark for where nobody stands. */
export function showTeam(row: Node, heroes: Iterable<Hero_GameDef_S2C>): void {
  const team = [...heroes];
  row.children.forEach(({ children: [item, empty] }, index) => {
    const hero = team.find(({ pos }) => pos === index + 1);
    item!.active = hero !== undefined;
    empty!.active = !hero;
    if (hero) item!.getComponent(BaseItem)!.data = { type: EEntityType_Common_Enum.EEntityTypeHero, code: hero.code, num: 1, originData: hero };
  });
}
