import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { GrowthRaiser } from '#client/module/hero/utils/GrowthRaiser';
import { EquipProxy } from '#client/module/heroEquip/EquipProxy';
import { equipOffer } from '#client/module/heroEquip/utils/equipOffer';
import type { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Equip_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Strengthens a piece. */
export class EquipRaiser extends GrowthRaiser {
  constructor(button: ColorCostBtnComponent, current: () => Equip_GameDef_S2C | null) {
    super(button, {
      module: Module.EquipUpGrade,
      offer: () => {
        const equip = current();
        return equip && equipOffer(equip);
      },
      advance: () => openView('HeroEquipUpSectionPanel', UILayerType.View, { uuid: current()!.uuid }),
      raise(levels, raised) {
        const { uuid, level } = current()!;
        EquipProxy.Ins.EquipUpGradeRequest({ uuid, level, levels }, [raised]);
      },
    });
  }
}
