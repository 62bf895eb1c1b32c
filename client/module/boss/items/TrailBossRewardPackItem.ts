import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { TrailBossRewardPackItemVo } from '#client/module/boss/vos';

/** Two of a colour, from green to red. */
export const parcelAt = (place: number, state = ''): string => `resources/ui/props/parcel-${1 + Math.ceil(place / 2)}${state}`;

/** A parcel on its mark; it has left only its paper where it has dropped today. */
@RefClass
export class TrailBossRewardPackItem extends BaseComponent<TrailBossRewardPackItemVo> {
  @child(GameSprite) accessor parcel!: GameSprite;
  @child(GameLabel) accessor lb_hurt!: GameLabel;

  override setData(data: TrailBossRewardPackItemVo): void {
    super.setData(data);
    const { target, place, isDropped } = data;
    this.parcel.source = parcelAt(place, isDropped ? '-open' : '');
    this.parcel.node.opacity = isDropped ? 150 : 255;
    this.lb_hurt.string = NumberFormatUtils.formatNumStyle1(target!.hurt);
    this.lb_hurt.color = isDropped ? '#9BE05A' : '#FFE9A0';
  }
}
