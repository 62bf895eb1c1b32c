import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Node } from '#engine/Node';

/** The player's team takes the places of a scene, the children of this node; those in front, which come last, first. */
export function seatTeam(places: Node): void {
  const team = HeroModule.Ins.uuidListOnPos.flatMap((uuid) => HeroModule.Ins.getHero(uuid) ?? []);
  places.children.toReversed().forEach((place, index) => {
    const hero = team[index];
    place.active = hero !== undefined;
    if (hero) place.getComponent(RoleSpine)!.source = HeroDataLoader.of(hero).model;
  });
}
