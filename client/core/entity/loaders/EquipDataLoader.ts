/*
 * Answers for pieces of equipment, which draw on two tables. The row of the code gives the slot;
 * the slot and the owned section level then select a section row, from which name, icon and colour
 * are taken. Without a section row, name and icon come from the base class and the colour is 1.
 */
import { EquipLO } from '#client/config/lo/EquipLO';
import { EquipUpsectionCostsLO } from '#client/config/lo/EquipUpsectionCostsLO';
import type { BaseItemType } from '#client/core/constant/screen';
import { BaseEntityDataLoader, type IconRect } from '#client/core/entity/BaseEntityDataLoader';
import type { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import type { EntityActionType } from '#client/core/entity/EntityActionType';
import { RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { Equip_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

type Owned = Partial<Equip_GameDef_S2C>;

/** What a piece is depends on its section. */
@RefClass
@RegisterEntityLoader(Kind.EEntityTypeEquip)
export class EquipDataLoader extends BaseEntityDataLoader<EquipLO, Owned> {
  protected override findOwned(uuid: string): Owned | null {
    return named('HeroEquipModule')?.getEquipByUuid(uuid) ?? null;
  }

  override get config(): EquipLO | null {
    return EquipLO.get(this.code);
  }

  override get name(): string {
    return this.#section?.name ?? super.name;
  }

  override get originIcon(): string {
    return this.#section?.icon ?? super.originIcon;
  }

  override get color(): number {
    return this.#section?.color ?? 1;
  }

  override showDetails(action: EntityActionType, posInfo: IconRect): void {
    if (this._originData) this.openDetails('EquipDetailPanel', posInfo, { equip: this._originData });
    else super.showDetails(action, posInfo);
  }

  override getItemRenderData(itemType: BaseItemType): BaseItemRenderData {
    const data = super.getItemRenderData(itemType);
    // A level of 0 is passed on as -1.
    data.level = this.level || -1;
    return data;
  }

  /**
   * Slot and section level share one key: slot 3 at level 2 gives 3 * 100 + 2 = 302, and a piece
   * without owned data 300. Section levels must stay below 100, or the key runs into the next
   * slot.
   */
  get #section(): EquipUpsectionCostsLO | null {
    return EquipUpsectionCostsLO.get((this.config?.slot ?? 0) * 100 + (this._originData?.sectionLevel ?? 0));
  }
}
