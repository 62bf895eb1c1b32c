import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { mainAttributes } from '#client/module/hero/items/HeroUpgradeAttrItem';
import { GrowthSuccessView } from '#client/module/hero/views/GrowthSuccessView';
import type { GrownHero } from '#client/module/hero/views/HeroUpSectionSuccessView';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** A hero has a star more; it falls into its place when the sheet unrolls. */
@RefClass
export class HeroUpStarSuccessView extends GrowthSuccessView {
  #newest: Node | null = null;

  override init(): void {
    super.init();
    this.skills.active = false;
  }

  override updateView({ oldHero, newHero }: GrownHero): void {
    this.attrs.dataProvider = [
      { name: i18n('星级：'), leftAttr: oldHero.starLevel, rightAttr: newHero.starLevel, showBackground: true },
      ...mainAttributes(oldHero, newHero),
    ];
    this.heroStarBig.data = { starLevel: newHero.starLevel, isBig: true };
    this.#newest = this.heroStarBig.stars[GeneralConfig.getHeroStarInfo(newHero.starLevel).num - 1]?.node ?? null;
    if (this.#newest) UIUtils.setNodeRenderAble(this.#newest, false);
    this.prepare(i18n('升星成功'), newHero);
  }

  override onClose(): void {
    super.onClose();
    if (this.#newest) stopTweens(this.#newest);
  }

  protected override onUnrolling(): void {
    const star = this.#newest;
    if (!star) return;
    const { scale } = star;
    Object.assign(star, { opacity: 0, scale: scale * 4, angle: -120 });
    tween(star).to(0.3, { opacity: 255, scale, angle: 0 }, easing.backOut).start();
  }
}
