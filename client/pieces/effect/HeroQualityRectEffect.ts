import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { MaterialEffect } from '#client/pieces/effect/MaterialEffect';
import { shown } from '#engine/shown';

/** Makes a tinted picture glow in the colour of a hero's quality. */
@RefClass
export class HeroQualityRectEffect extends MaterialEffect {
  /** What is darker fades away; 0 to 1. */
  @shown accessor thresholdColor = 0.2;
  /** 0 leaves the colours as they are, -1 is black, 5 the brightest. */
  @shown accessor brightness = 0;
  protected readonly materialPath = ResPathUtils.getMaterialPath('quality_rect/hero_quality_rect');

  protected uniforms() {
    return { threshold_color: this.thresholdColor, brightness: this.brightness };
  }
}
