/*
 * Shows a star over a night sky; the star is a child of the animated node and takes its 2.2 scale,
 * so 130 becomes 286.
 */
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';

export default (
  <Screen name="magicalUpStarEffectView">
    <Picture source="magical/new_ui/star_night" width={720} height={1680} />
    <node name="upStarEffect" y={180} scale={2.2} GameSpine={{ source: 'resources/spine/new_ui/ui_sxcg/ui_sxcg' }}>
      <Picture source="resources/new_ui/common/star/common_img_xingxing" width={130} height={130} />
    </node>
  </Screen>
);
