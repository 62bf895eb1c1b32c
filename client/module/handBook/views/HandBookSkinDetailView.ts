import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroDermaLO } from '#client/config/lo/HeroDermaLO';
import { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BookWardrobe } from '#client/module/handBook/views/BookWardrobe';
import { HeroDermaUtil } from '#client/module/heroDerma/HeroDermaUtil';
import { HeroSkinPanelItem, type SkinEntry } from '#client/module/heroDerma/items/HeroSkinPanelItem';

/** All skins of the hero for whom one was made, his own look first. */
@RefClass
export class HandBookSkinDetailView extends BookWardrobe<SkinEntry> {
  override skinName = 'handBook/prefabs/handBookSkinDetailView';

  override init(): void {
    super.init();
    this.content.setItemComponent(HeroSkinPanelItem);
  }

  override initRunData({ skinCode }: { skinCode: number }): void {
    const hero = HeroHandbookLO.get(HeroDermaLO.get(skinCode)!.subType)!.code;
    this.looks = [HeroLO.get(hero)!.avatarCode, ...HeroDermaUtil.getHeroSkinCfgsByCode(hero).map(({ code }) => code)];
    this.chosen = this.looks.indexOf(skinCode);
  }

  protected cardOf(code: number, isSelected: boolean): SkinEntry {
    return { avaCfg: AvatarLO.get(code)!, isDefault: code === this.looks[0], isWorn: false, isSelected, canActivate: false };
  }

  protected attributesOf(code: number): readonly AttrPair[] {
    return HeroDermaLO.get(code)?.attr ?? [];
  }
}
