import { BaseEntityParser } from '#client/core/entity/BaseEntityParser';
import { EntityLO } from '#client/core/entity/EntityLO';
import { named } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Heroes come as full records in a list of their own. The module replaces one that it knows already. */
export class HeroEntityParser extends BaseEntityParser<Partial<Hero_GameDef_S2C>> {
  protected override toEntity({ code = 0, num }: Partial<Hero_GameDef_S2C>): EntityLO {
    return new EntityLO(EEntityType_Common_Enum.EEntityTypeHero, code, num || 1);
  }

  protected override addReward(hero: Partial<Hero_GameDef_S2C>): void {
    named('HeroModule')?.addHero(hero);
  }
}
