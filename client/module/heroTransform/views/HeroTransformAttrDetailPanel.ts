import { HeroTransformLO } from '#client/config/lo/HeroTransformLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { BeforeAndAfter } from '#client/module/hero/items/HeroUpgradeAttrItem';
import { HeroTransformModule } from '#client/module/heroTransform/HeroTransformModule';

/** What the cabin has made of a hero, and what it will have in the end. */
@RefClass
export class HeroTransformAttrDetailPanel extends BasePanel {
  override skinName = 'heroTransform/prefabs/heroTransformAttrDetailPanel';
  @child(ListView) accessor listAttr!: ListView<BeforeAndAfter>;

  override updateView({ uuid }: { uuid: string }): void {
    const now = new Map(HeroTransformLO.get(HeroTransformModule.Ins.infoOf(uuid).transformLevel)?.attr);
    const last = HeroTransformLO.store.getValues().reduce((best, row) => (row.level > best.level ? row : best));
    this.listAttr.dataProvider = (last.attr ?? []).map(([type, most]) => ({
      name: GeneralConfig.getAttrName(type),
      leftAttr: GeneralConfig.getAttrValueStr(type, now.get(type)),
      rightAttr: GeneralConfig.getAttrValueStr(type, most),
      showBackground: true,
    }));
  }
}
