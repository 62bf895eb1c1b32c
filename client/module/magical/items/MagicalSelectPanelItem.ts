import { BTN_COLOR } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { OfferedMagical } from '#client/module/magical/items/OfferedMagical';
import type { Magical } from '#client/module/magical/types/Magical';

/** `wearer`: the name of another hero who has it. */
export type MagicalOffer = { magical: Magical; isWorn: boolean; wearer: string; choose(magical: Magical): void };

/** A magical that a hero may wear. */
@RefClass
export class MagicalSelectPanelItem extends OfferedMagical<MagicalOffer> {
  override setData(offer: MagicalOffer): void {
    super.setData(offer);
    const { isWorn, wearer } = offer;
    this.show(offer, wearer && i18n`${wearer}正戴着它`);
    this.selectBtn.string = isWorn ? i18n('卸 下') : i18n('穿 戴');
    this.selectBtn.color = isWorn ? BTN_COLOR.GREEN : BTN_COLOR.YELLOW;
  }

  protected override choose(): void {
    this._data.choose(this._data.magical);
  }
}
