/*
 * Builds the opening scene, whose full background is itself the button for going on. The skip
 * button comes later and so lies above it.
 */
import { Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/**
 * `spine` has no source yet and needs one before anything plays. The hint to go on starts inactive
 * and must be switched on.
 */
export default (
  <Screen name="guide_open_view">
    <node name="bg_shell" width={720} height={1700} GameSprite={{ source: 'guide/opening/night' }} GameButton={{ Scale: 1, ClickSound: '' }} />
    <node name="spine" GameSpine={{}} />
    <Caption name="lb_temple" size={42} outline={6} width={200} height={200} />
    <node name="lb_skip" width={166} height={64} Widget={{ top: 26, right: 16 }} GameButton={{}}>
      <Surface piece="pill_dark" width={166} height={60} opacity={170} />
      <Caption text="点击跳过>" size={27} outline={0} width={150} height={40} />
    </node>
    <node name="lb_next_tips" width={420} height={44} Widget={{ bottom: 60, centerX: 0 }} UIAnimationAlpha={{}} active={false}>
      <Caption text="点击任意位置继续" size={28} width={420} height={44} />
    </node>
  </Screen>
);
