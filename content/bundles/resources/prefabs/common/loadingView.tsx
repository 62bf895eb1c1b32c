/*
 * Describes a loading screen with a running figure over a battle background, a tip text and a
 * progress bar.
 */
import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/**
 * The widget ties the fill to both ends of the bar, so its width follows from the margins: a right
 * margin of 270 would leave half of the 540.
 */
export default (
  <Screen name="loadingView">
    <Picture name="img_bg" source="battle/bg/common_bg_zjmcj1" />
    <node name="runner" y={-60} scale={1.4} GameSpine={{ source: 'model/hero_40/hero_40', defaultAnimation: 'paobu' }} />
    <Caption name="lb_tip" size={26} y={-200} width={560} height={130} />
    <Surface piece="bar_back" width={540} height={24} y={-300}>
      <node name="progress" width={540} height={24} GameSprite={{ source: `${KIT}/bar_yellow`, type: 'sliced' }} Widget={{ left: 0, right: 0 }} />
    </Surface>
  </Screen>
);
