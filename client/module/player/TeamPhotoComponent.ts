import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/component/BaseComponent';
import { RoleSpine } from '#client/extension/game/RoleSpine';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { FORMATION_PLACES } from '#client/rules/formation';
import { Label } from '#engine/Label';
import type { Node } from '#engine/Node';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    TeamPhotoComponent: TeamPhotoComponent;
  }
}

/** Of a hero it takes `pos` (from 1 on), his look and his level. */
export type Photographed = { code: number; pos?: number; level?: number; dermaCode?: number };

/** A team on its places, alive, each with his level. */
@RefClass
export class TeamPhotoComponent extends BaseComponent<readonly Photographed[]> {
  override setData(heroes: readonly Photographed[]): void {
    super.setData(heroes);
    for (let place = 1; place <= FORMATION_PLACES; place++) {
      const hero = heroes.find(({ pos }) => pos === place);
      const member = this.node.getChildByName(`pos${place}`)!;
      member.active = hero !== undefined;
      if (hero) draw(member, hero);
    }
    this.node.getChildByName('lb_empty')!.active = !heroes.some(({ pos = 0 }) => pos > 0);
  }
}

function draw(member: Node, hero: Photographed): void {
  const loader = new HeroDataLoader();
  loader.init({ type: EEntityType_Common_Enum.EEntityTypeHero, code: hero.code, originData: hero });
  member.getChildByName('model')!.getComponent(RoleSpine)!.source = loader.model;
  member.find('lb_level')!.getComponent(Label)!.string = String(hero.level ?? 1);
}
