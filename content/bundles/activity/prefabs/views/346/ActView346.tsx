/*
 * Lays out a winter page in two halves that hold on to the screen's edges: balls on a string and a
 * stack for the label hang from the top, four presents stand at the bottom. Both holders have no
 * height, so y counts straight from the edge, negative downwards above and positive upwards below.
 */
import { Page } from '#parts/Activity';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Caption } from '#parts/Text';

const UI = 'activity/new_ui/346';

/**
 * One ball of the list, drawn from back to front: glow and choice ring behind, then ball and cap,
 * then the gift, tick and progress that tell its state. It has no name of its own; the list
 * spreads it and adds `item`.
 */
const ball = (
  <node width={100} height={112} BlessingBall={{}}>
    <Picture name="img_glow" source="activity/new_ui/hub/lamplight" width={220} height={220} />
    <Picture name="img_chosen" source={`${UI}/chosen`} />
    <Picture name="img_ball" source={`${UI}/ball`} width={100} height={100} />
    <Picture source={`${UI}/cap`} y={54} />
    <node name="gp_due">
      <Picture source="shuzhi/item_wrapped-gift" width={56} height={56} y={-2} />
      <RedDot x={34} y={34} />
    </node>
    <Picture name="img_done" source="resources/new_ui/common/common_frame/cjrw_img_gou" width={60} height={60} />
    <Caption name="lb_progress" size={27} outline={5} y={-4} width={92} height={40} />
  </node>
);

/** The image shakes together with its ribbon. */
const present = (place: number) => (
  <node width={160} height={170} x={place * 176 - 264}>
    <Picture source="activity/new_ui/hub/ground" width={176} height={36} y={-52} />
    <node width={160} height={160} GameSprite={{ source: `${UI}/auto/bfly_icon_lb1` }}>
      <node width={160} height={190} y={99} GameSprite={{ source: `${UI}/ribbon` }} />
    </node>
    <node GameSpine={{}} />
    <Caption size={30} outline={5} y={-6} width={120} height={42} />
  </node>
);

/**
 * The string comes after the list and so runs in front of the balls, and the snow comes after the
 * presents and covers their feet. The presents stand at x -264, -88, 88 and 264, evenly about the
 * middle.
 */
export default (
  <Page name="ActView346">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${UI}/town`} anchorY={1} />
      <Picture source={`${UI}/moose`} anchorY={1} />
      <Caption name="lb_title" size={58} outline={8} outlineColor="#1A3A8A" color="#E8F8FF" y={-62} width={440} height={80} />
      <Surface piece="pill_dark" width={230} height={44} y={-132} />
      <Caption name="_lb_time" size={23} outline={0} color="#8CF07A" y={-131} width={210} height={34} />
      <node name="_list" ListView={{}}>{{ ...ball, name: 'item' }}</node>
      <Picture source={`${UI}/string`} x={-8} y={-700} />
      <node name="gp_label" width={548} height={252} y={-868} ViewStackComponent={{}} />
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <node name="_gp_boxs" y={108}>{[0, 1, 2, 3].map(present)}</node>
      <Picture source={`${UI}/snow`} anchorY={0} y={-16} />
    </node>
  </Page>
);
