import { EquipSuitLO } from '#client/config/lo/EquipSuitLO';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CommonModule } from '#client/module/common/CommonModule';
import { HeroUpgradeAttrItem, type BeforeAndAfter } from '#client/module/hero/items/HeroUpgradeAttrItem';
import { EquipProxy } from '#client/module/heroEquip/EquipProxy';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { HeroEquipUtils } from '#client/module/heroEquip/HeroEquipUtils';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Equip_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Asks whether a piece shall become one of the next section. */
@RefClass
export class HeroEquipUpSectionPanel extends BasePanel {
  override skinName = 'heroEquip/prefabs/heroEquipUpSectionPanel';
  @child(BaseItem) accessor curEquip!: BaseItem;
  @child(BaseItem) accessor nextEquip!: BaseItem;
  @child(ListView) accessor changes!: ListView<BeforeAndAfter>;
  @child(CommonButtonComponent) accessor cancelBtn!: CommonButtonComponent;
  @child(ColorCostBtnComponent) accessor confirmBtn!: ColorCostBtnComponent;
  #equip!: Equip_GameDef_S2C;

  override init(): void {
    this.changes.setItemComponent(HeroUpgradeAttrItem);
  }

  override addEvents(): void {
    this.needs.tap(this.cancelBtn, this.close);
    this.needs.tap(this.confirmBtn, this.#advance);
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.ItemAccessJump, this.close);
  }

  override updateView({ uuid }: { uuid: string }): void {
    const equip = HeroEquipModule.Ins.getEquipByUuid(uuid);
    if (!equip || !HeroEquipUtils.isUpSectionLevel(equip)) return this.close();
    this.#equip = equip;
    const { code, sectionLevel } = equip;
    const next = { ...equip, sectionLevel: sectionLevel + 1 };
    this.curEquip.data = { type: Kind.EEntityTypeEquip, code, originData: equip };
    this.nextEquip.data = { type: Kind.EEntityTypeEquip, code, originData: next };
    const suitNum = HeroEquipUtils.getHeroSuitNum(equip.heroUuid, next.sectionLevel);
    this.changes.dataProvider = [
      { name: i18n('等级上限：'), leftAttr: HeroEquipUtils.getMaxLevel(code, sectionLevel), rightAttr: HeroEquipUtils.getMaxLevel(code, next.sectionLevel) },
      { name: i18n`${EquipSuitLO.get(next.sectionLevel)!.name}：`, leftAttr: `${suitNum}/4`, rightAttr: `${suitNum + 1}/4` },
    ];
    const [type, item, num] = HeroEquipUtils.getUpSectionCost(code, sectionLevel)[0]!;
    this.confirmBtn.cost = { type, code: item, num };
  }

  #advance(): void {
    const { uuid, code, sectionLevel } = this.#equip;
    if (!UnlockMgr.Ins.checkPass(Module.EquipUpSection, true).allow) return;
    if (!EntityDataLoader.Ins.checkEnough(HeroEquipUtils.getUpSectionCost(code, sectionLevel), true, EntityGetWayType.Panel)) return;
    EquipProxy.Ins.EquipUpSectionRequest({ uuid, sectionLevel }, [() => {
      PopMgr.Ins.show(i18n('进阶成功'));
      this.close();
    }]);
  }
}
