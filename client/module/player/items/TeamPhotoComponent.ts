import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import { Label } from '#engine/Label';
import { onTap } from '#engine/tap';

/** Of a hero it takes `pos` (from 1 on), his look and his level. */
export type Photographed = { code: number; pos?: number; level?: number; dermaCode?: number };

/** A team on its places, alive, each with his level. */
@RefClass
export class TeamPhotoComponent extends BaseComponent<readonly Photographed[]> {
  /** Where a tap on one of them leads. */
  onChoose: ((hero: Photographed) => void) | null = null;

  override setData(heroes: readonly Photographed[]): void {
    super.setData(heroes);
    for (let place = 1; place <= this.#places; place++) {
      const hero = heroes.find(({ pos }) => pos === place);
      const figure = this.node.find(`pos${place}`)!;
      const level = this.node.getChildByName(`level${place}`);
      figure.active = hero !== undefined;
      if (hero) figure.getComponent(RoleSpine)!.source = modelOf(hero);
      // Small photos have no room for levels.
      if (!level) continue;
      level.active = hero !== undefined;
      level.find('lb_level')!.getComponent(Label)!.string = String(hero?.level ?? 1);
    }
    this.node.getChildByName('lb_empty')!.active = !heroes.some(({ pos = 0 }) => pos > 0);
  }

  /** Five, or as many as the prefab has. */
  get #places(): number {
    return this.node.children.filter(({ name }) => /^pos\d+$/.test(name)).length || FORMATION_PLACES;
  }

  protected override onLoad(): void {
    for (let place = 1; place <= this.#places; place++) {
      // Nobody stands there before the team has come.
      const hero = () => this.data?.find(({ pos }) => pos === place);
      onTap(this.node.find(`pos${place}`)!, () => this.onChoose!(hero()!), () => this.onChoose !== null && hero() !== undefined);
    }
  }
}

function modelOf(hero: Photographed): string {
  const loader = new HeroDataLoader();
  loader.init({ type: EEntityType_Common_Enum.EEntityTypeHero, code: hero.code, originData: hero });
  return loader.model;
}
