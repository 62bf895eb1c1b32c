import { RefClass } from '#client/extension/basecore/RefDecorator';
import { WashedAttrComponent } from '#client/module/fishing/items/WashedAttrComponent';

/** An attribute that has just come out of the tub, and still drips. */
@RefClass
export class FishingEquipUpgradeItemEffect extends WashedAttrComponent {}
