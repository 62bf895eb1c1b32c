/*
 * Shows one won thing: setData hands its loader to the nested BaseItem, sets the multiplier's
 * badge and the conversion mark, and may start the flash. Badge, mark and lights are optional
 * children, and each step is passed over where its nodes are absent. isPlayEff has to be set
 * before setData, which reads it just once per entry.
 */
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Label } from '#engine/Label';
import { Node } from '#engine/Node';

import { Timer } from '#client/extension/time/Timer';
/** `rate`: the multiplier with which it was won. */
export type RewardEntry = { entityLoader: BaseEntityDataLoader; rate?: number };

/** From green on. */
const EFFECTS: Record<number, string> = { 2: 'lv', 3: 'lan', 4: 'zi', 5: 'cheng', 6: 'hong', 7: 'jin' };

/** Something won, with a flash in the colour of its quality. */
@RefClass
export class CommonRewardBaseItem extends BaseComponent<RewardEntry> {
  @child(Node) accessor base_item_node!: Node;
  @optionalChild(GameSpine) accessor eff01: GameSpine | null = null;
  @optionalChild(GameSpine) accessor eff02: GameSpine | null = null;
  @optionalChild(GameSprite) accessor rateBg: GameSprite | null = null;
  @optionalChild(Label) accessor rateLb: Label | null = null;
  @optionalChild(Node) accessor conversionNode: Node | null = null;
  isPlayEff = false;
  /** In whole seconds. */
  effDelayDuration = 0;
  readonly #effectTimer = new Timer(this);

  override setData(data: RewardEntry): void {
    super.setData(data);
    this.base_item_node.getComponent(BaseItem)!.loader = data.entityLoader;
    // An entry without a rate counts as 1, which hides the badge.
    this.#showRate(data.rate ?? 1);
    if (this.conversionNode) this.conversionNode.active = data.entityLoader.isConverted;
    if (this.isPlayEff && this.eff01 && this.eff02) this.#flash(this.eff01, this.eff02);
  }

  #showRate(rate: number): void {
    const { rateBg, rateLb } = this;
    if (!rateBg || !rateLb) return;
    rateBg.node.active = rateLb.node.active = rate > 1;
    // A rate of 2.5 still takes picture 1; from 3 on it is picture 2.
    rateBg.source = `resources/new_ui/common/common/gxhd_img_biaoqian${rate >= 3 ? 2 : 1}`;
    // Rounded to one decimal: 1.26 reads 1.3, and 2.04 reads 2.
    rateLb.string = i18n`${Math.round(rate * 10) / 10}倍`;
  }

  /** The second light lies over the thing and goes on shining. */
  #flash(appearance: GameSpine, sweep: GameSpine): void {
    // A flash still waiting for the former entry would otherwise run over this one in the wrong
    // colour. The lights are reset before the colour is looked up, so a quality without a flash
    // shows no old light either.
    this.#effectTimer.stop();
    for (const light of [appearance, sweep]) light.reset();
    const color = EFFECTS[this.data.entityLoader.color];
    if (!color) return;
    this.#effectTimer.later(this.effDelayDuration, () => {
      // Colour 4 gives zi, hence ui_wupin_zi_chuxian. The source comes first, because the names of
      // the animations change with it.
      appearance.source = sweep.source = `resources/spine/new_ui/ui_wupinchuxian/ui_wupinchuxian_${color}`;
      appearance.play(`ui_wupin_${color}_chuxian`);
      sweep.play(`ui_wupin_${color}_saoguang`, true);
    });
  }
}
