/*
 * Shows a night-themed panel that announces a level, displays the luggage to be won on the way and
 * offers a button to go there. The level number, the time and the hero carry no content here and
 * are reached by node name.
 */
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { CloseButton, Panel } from '#parts/Panel';
import { Luggage } from '#parts/Passes';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * The panel's closable option is off, and the page brings its own button, named closeBtn, 32 in
 * from the right edge and 16 below the top. It comes last, so it stays above the rest.
 */
export default themed('night', (
  <Panel name="ActView5Jump" title="通关战令" closable={false} width={680} height={860}>
    <Picture source="activity/new_ui/92/auto/huodong_img_diyk" width={630} height={226} y={262} />
    <Picture source="activity/new_ui/pass/tram" width={170} height={240} x={-180} y={258} />
    <node name="heroDynamicModel" width={200} height={240} anchorY={0} x={200} y={172} scale={0.8} HeroDynamicModel={{}} />
    <Caption text="末班车开往关卡" size={28} outline={4} x={10} y={318} width={240} height={40} />
    <Caption name="lb_layerId" size={60} outline={6} color="#FFE27A" x={10} y={260} width={150} height={76} />
    <Caption text="沿途的行李：" size={26} outline={4} y={120} width={500} height={38} />
    <Luggage list="gp_rewards" y={-62} />
    <Caption name="lb_time" size={26} outline={4} color="#FFE9C8" y={-246} width={400} height={38} />
    <BigButton name="btn_go" text="上车看看" size={36} width={320} height={94} y={-328} />
    <CloseButton name="closeBtn" x={308} y={414} />
  </Panel>
));
