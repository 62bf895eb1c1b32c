/*
 * Lays out the panel where friends help with offline time: the time left, a row of helpers and a
 * share button. It is wrapped in the 'night' theme, and the helpers are copies of one template.
 */
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Caption } from '#parts/Text';

/**
 * Head and img_empty share the same spot, one for a taken place and one for a free one. Four fit
 * the row: 4 * 136 + 3 * 8 = 568 of 600.
 */
const guard = (
  <node width={136} height={220}>
    <Surface piece="inset" width={130} height={210} />
    <PlayerHead y={42} />
    <Picture name="img_empty" source="shuzhi/item_paw-prints" width={68} height={68} y={42} opacity={130} />
    <Caption name="lb_name" size={22} y={-34} width={124} height={34} />
    <Caption name="lb_tiem" size={24} color="#8CF07A" y={-72} width={124} height={34} />
  </node>
);

export default themed('night', (
  <Panel name="hangupOfflineFriendAddView" title="好友助力" guest="hero_24" width={640} height={680}>
    <Caption text="好友送来火腿，还会帮你看着饭盆，多装一会儿" size={25} color="#FFE98A" y={232} width={580} height={40} />
    <Caption text="挂机剩余：" size={27} align="right" x={-6} y={176} width={220} height={40} />
    <Caption name="lb_time" size={30} color="#FFE27A" align="left" x={0} y={176} width={200} height={42} />
    <Items name="list_friend" width={600} height={220} y={20} gap={8} align="center" item={guard} />
    <Caption text="给好友送火腿，他们也会来帮忙" size={23} y={-130} width={560} height={36} />
    <BigButton name="btn_share" text="分 享" width={320} height={92} size={38} y={-228} />
  </Panel>
));
