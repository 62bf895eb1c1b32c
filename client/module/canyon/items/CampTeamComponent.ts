import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import type { Standing } from '#client/module/canyon/travellers';
import { TeamPhotoComponent } from '#client/module/player/items/TeamPhotoComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { FORMATION_PLACES } from '#client/rules/battleFormation';

const ASLEEP = 'shuijiao';
/** Who has less life than this is too tired to stand. */
const TIRED = 0.3;

/** Those who fight, around their pot, each with the life that is left to him. */
@RefClass
export class CampTeamComponent extends TeamPhotoComponent {
  override setData(heroes: readonly Standing[]): void {
    super.setData(heroes);
    for (let place = 1; place <= FORMATION_PLACES; place++) {
      const hero = heroes.find(({ pos }) => pos === place);
      const bar = this.node.getChildByName(`life${place}`);
      if (bar) bar.active = hero !== undefined;
      if (!hero) continue;
      bar?.getComponent(commonProgressBar)!.init(hero.life, 1);
      this.node.find(`pos${place}`)!.getComponent(RoleSpine)!.play(hero.life < TIRED ? ASLEEP : ROLE_ACTION.DJ, true);
    }
  }
}
