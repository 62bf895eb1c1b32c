/*
 * Builds the overlay that guides a player: a shell over the whole screen, a ring, a finger, a tip
 * with a head, and a skip button. Most of the parts have no position here, so whatever drives the
 * guide must place them.
 */
import { SmallButton } from '#parts/Button';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/**
 * Played twice, the second time as a fainter child 1.7 times as large, which follows the first
 * wherever it goes.
 */
const RING = 'guide/spine/common_zhiyinquan/common_zhiyinquan';

/**
 * The finger's picture hangs 44 below its node, so the node's origin lies above the picture's
 * centre.
 */
export default (
  <Screen name="guide_view">
    <node name="shell" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>
      <node name="bg_shell" Drawing={{}} />
    </node>
    <node name="node_guangquan" GameSpine={{ source: RING, defaultAnimation: 'default' }}>
      <node name="node_guangquan2" scale={1.7} opacity={110} GameSpine={{ source: RING, defaultAnimation: 'default' }} />
    </node>
    <node name="node_touch_debug" Drawing={{}} />
    <node name="node_shouzhi">
      <node name="fig">
        <Picture source="hangup/new_ui/finger" x={6} y={-44} />
      </node>
    </node>
    <Caption name="lb_attack" text="点击屏幕攻击" size={30} color="#FFE27A" outline={5} />
    <node name="tips1" width={680} height={104} GuideTips1={{}}>
      <Surface name="talk_bg" piece="bubble" width={566} height={104} x={50} />
      <node name="talk_head_bg" x={-268}>
        <Picture source="resources/ui/kit/avatar_frame" width={104} height={104} />
        <Picture name="talk_head" source="shuzhi/head_hero_40" width={88} height={88} />
      </node>
      <Text name="lb_tip1" size={27} align="left" width={484} x={-182} />
    </node>
    <SmallButton name="skip_btn" text="跳过>>" color="grey" width={140} height={60} />
  </Screen>
);
