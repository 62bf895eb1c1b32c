import { AvatarLO } from '#client/config/lo/AvatarLO';
import type { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { HeroSkinPanelItem } from '#client/module/heroDerma/items/HeroSkinPanelItem';
import { SummonerSkinModule } from '#client/module/summoner/SummonerSkinModule';

export enum SummonerSkinState {
  weared,
  actived,
  unActive,
  canActive,
}

export type SummonerSkinCard = { itemData: SummonerDermaLO; itemState: SummonerSkinState; isDefault: boolean; isSelected: boolean };

/** A skin of the summoner, as in the heroes' wardrobes. */
@RefClass
export class SummonerSkinItem extends HeroSkinPanelItem<SummonerSkinCard> {
  protected override showSkin(): void {
    const { itemData, itemState, isDefault, isSelected } = this._data;
    super.showSkin({
      avaCfg: AvatarLO.get(itemData.code)!,
      isDefault,
      isSelected,
      isWorn: itemState === SummonerSkinState.weared,
      canActivate: itemState === SummonerSkinState.canActive && SummonerSkinModule.Ins.isOffer(itemData.code),
    });
  }
}
