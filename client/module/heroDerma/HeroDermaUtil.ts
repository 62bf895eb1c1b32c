import { HeroDermaLO } from '#client/config/lo/HeroDermaLO';
import { HeroLO } from '#client/config/lo/HeroLO';

export class HeroDermaUtil {
  /** All skins that are made for the hero. */
  static getHeroSkinCfgsByCode(heroCode: number): HeroDermaLO[] {
    const family = HeroLO.get(heroCode)?.subType;
    return HeroDermaLO.store.getValues().filter(({ subType }) => subType === family);
  }
}
