import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { HeroProxy } from '#client/module/hero/HeroProxy';
import type { Hero } from '#client/module/hero/types/Hero';
import { growthOffer } from '#client/module/hero/utils/growthOffer';
import { GrowthRaiser } from '#client/module/hero/utils/GrowthRaiser';
import type { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** Raises a hero. */
export class HeroRaiser extends GrowthRaiser {
  constructor(button: ColorCostBtnComponent, current: () => Hero | null, onRaised: () => void) {
    super(button, {
      onRaised,
      module: Module.HeroUpGrade,
      offer: () => {
        const hero = current();
        return hero && growthOffer(hero);
      },
      advance: () => openView('HeroUpSectionView', UILayerType.View, { uuid: current()!.uuid }),
      raise(levels, raised) {
        const { uuid, level } = current()!;
        HeroProxy.Ins.HeroUpGradeRequest({ uuid, level, levels }, [raised]);
      },
    });
  }
}
