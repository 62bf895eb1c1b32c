/*
 * Tiles a picture on both sides of the 720 wide middle for wide windows.
 */
import { Screen } from '#parts/Screen';
import type { NodeProperties } from '#prefab/vocabulary';

const PICTURE = 'login/ui/login/common_bg_jiazaijiemian.png';

/** Its width follows the window. */
function Cover(place: NodeProperties) {
  return <node height={1280} {...place} Widget={{ top: 0, bottom: 0 }} GameSprite={{ source: PICTURE, type: 'tiled', sizeMode: 'custom' }} />;
}

/**
 * The anchors face the middle, so growing widths extend outwards from -360 and 360.
 */
export default (
  <Screen name="BackGroundView">
    <Cover name="img_left" x={-360} anchorX={1} />
    <Cover name="img_right" x={360} anchorX={0} />
  </Screen>
);
