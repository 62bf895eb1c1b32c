import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { attrText } from '#client/pieces/item/HeroAttrItemComponent';
import type { Equip_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { equipLevelRow } from '#client/rules/heroEquip';
import { easing } from '#engine/easing';
import { stopTweens, tween } from '#engine/tween';

const WAY = 44;
const SECONDS = 0.9;

/** A text that rises from a piece which has just become better. Give it the piece whenever that is drawn. */
@RefClass
export class AttributeGain extends BaseComponent<Equip_GameDef_S2C | null> {
  #start = 0;

  override setData(equip: Equip_GameDef_S2C | null): void {
    const before = this.data;
    super.setData(equip);
    if (!equip || before?.uuid !== equip.uuid || equip.level <= before.level) return;
    const [[type, value]] = equipLevelRow(equip.code, equip.level)!.attr as [[number, number]];
    const former = equipLevelRow(equip.code, before.level)!.attr[0]![1];
    this.getComponent(GameLabel)!.string = GeneralConfig.getAttrName(type) + attrText(type, value - former, '+');
    stopTweens(this.node);
    Object.assign(this.node, { y: this.#start, opacity: 255 });
    tween(this.node).to(SECONDS, { y: this.#start + WAY, opacity: 0 }, easing.quadIn).start();
  }

  protected override onLoad(): void {
    this.#start = this.node.y;
    this.node.opacity = 0;
  }
}
