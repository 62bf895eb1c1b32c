/*
 * Lays out the update screen: logo, progress bar with two captions, a message line, a retry button
 * and the version. The logo and the version are held to the top and bottom edges by widgets, while
 * the update group, message and button are placed from the middle.
 */
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/**
 * The negative scaleX mirrors the friend, so the two figures flank the bar as a pair. Both come
 * before the bar and are painted behind it.
 */
export default (
  <Screen name="RGView">
    <Picture name="img_bg" source="login/new_ui/bg/bg.jpg" />
    <node name="gp_logo" width={460} height={330} Widget={{ top: 90, centerX: 0 }}>
      <Picture name="sp_logo" source="login/new_ui/login/denglu_icon_logo" />
    </node>
    <node name="updateGroup" width={560} height={300} y={-150}>
      <node name="friend" x={296} y={22} scaleX={-1.2} scaleY={1.2} GameSpine={{ source: 'model/hero_40/hero_40', defaultAnimation: 'daiji' }} />
      <node name="runner" x={-280} y={18} scale={1.2} GameSpine={{ source: 'model/hero_1/hero_1', defaultAnimation: 'daiji' }} />
      <Bar name="updateProgressBar" width={560} height={32} part={0} />
      <Caption name="percentText" size={22} />
      <Caption name="sizeText" size={22} y={-40} />
    </node>
    <Caption name="updateInfo" size={28} y={-255} width={640} height={72} />
    <node name="retryBtn" width={200} height={80} y={-370} GameButton={{}}>
      <Surface name="img_retry" piece="btn_blue" width={200} height={72} />
      <Caption name="Label" size={26} outlineColor={BUTTON_OUTLINE} y={2} width={170} height={56} />
    </node>
    <node name="gp_version" width={720} height={30} Widget={{ left: 0, right: 0, bottom: 24 }}>
      <Caption name="cur_version_lb" size={22} />
    </node>
  </Screen>
);
