import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import type { ViewName } from '#client/extension/ui/openView';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroArtifactProxy } from '#client/module/heroArtifact/HeroArtifactProxy';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalProxy } from '#client/module/magical/MagicalProxy';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** What a hero wears besides his equipment, one of each. */
export type Wearable = {
  module: Module;
  /** Where one is chosen, with { heroUuid }. */
  selection: ViewName;
  choose: string;
  empty: string;
  emptyImg: string;
  wornBy(heroUuid: string): (EntityReference & { uuid: string }) | null;
  takeOff(uuid: string): void;
  /** He wears none, and one lies ready for him. */
  canPutOn(heroUuid: string): boolean;
  /** The one that he wears can become better. */
  canImprove(heroUuid: string): boolean;
};

export const TOY: Wearable = {
  module: Module.HeroArtifact,
  selection: 'ToySelectView',
  choose: '玩具选择',
  empty: '暂无玩具穿戴',
  emptyImg: 'heroEquip/new_ui/mainView/cwpy_img_wanju',
  wornBy(heroUuid) {
    const toy = HeroArtifactModule.Ins.getHeroArtifact(heroUuid);
    return toy && { type: Kind.EEntityTypeHeroArtifact, code: toy.code, uuid: toy.uuid };
  },
  takeOff: (uuid) => HeroArtifactProxy.Ins.PutDownHeroArtifactRequest({ uuid }),
  canPutOn: (heroUuid) => HeroEquipModule.Ins.haveArtifactEquip(heroUuid),
  canImprove: (heroUuid) => HeroEquipModule.Ins.isArtifactCanUpStar(heroUuid),
};

export const MAGICAL: Wearable = {
  module: Module.Magical,
  selection: 'MagicalSelectPanel',
  choose: '神器选择',
  empty: '暂无神器穿戴',
  emptyImg: 'heroEquip/new_ui/mainView/cwpy_img_shenqi',
  wornBy(heroUuid) {
    const magical = MagicalModule.Ins.getHeroMagical(heroUuid);
    return magical && { type: Kind.EEntityTypeMagical, code: magical.code, uuid: magical.uuid };
  },
  takeOff: (uuid) => MagicalProxy.Ins.PutDownMagicalRequest({ uuid }),
  canPutOn: (heroUuid) => !MagicalModule.Ins.getHeroMagical(heroUuid) && MagicalModule.Ins.isHaveNoHeroMagical(),
  canImprove: (heroUuid) => MagicalModule.Ins.isHeroMagicalHaveRed(heroUuid),
};
