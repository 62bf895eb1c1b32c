/*
 * Lays out the purchase of more offline time: the present hours and the hours after buying side by
 * side with an arrow between them, the time left, and the buy button. One helper draws both
 * clocks, which differ in name, side and colour.
 */
import { themed } from '#content/parts/themed';
import { CardButton } from '#parts/Cards';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/** The clock of the house before and after. */
const hours = (name: string, x: number, color: string) => (
  <node x={x}>
    <Picture source="shuzhi/item_alarm-clock" width={130} height={130} y={30} />
    <Surface piece="pill_dark" width={190} height={62} y={-66} />
    <Caption name={name} size={36} outline={4} color={color} y={-64} width={180} height={52} />
  </node>
);

/**
 * The label is anchored at its right end, x -10, and the countdown is aligned left from -4, so a
 * change of digits does not push the label away.
 */
export default themed('night', (
  <Panel name="hangupBuyOfflineTimeView" title="购 买" guest="hero_53" width={640} height={640}>
    <Caption text="永久提升挂机收益和离线推图时长" size={28} outline={4} color="#FFE98A" y={206} width={580} height={44} />
    <node y={60}>
      {hours('lb_curTime', -160, '#FFFFFF')}
      <Picture source="resources/ui/kit/arrow_right" width={64} height={64} y={-10} />
      {hours('lb_toTime', 160, '#8CF07A')}
    </node>
    <Caption text="挂机剩余时间：" size={25} outline={4} align="right" x={-10} y={-108} anchorX={1} width={220} height={40} />
    <Caption name="countdownLb" text="00:00:00" size={28} outline={4} color="#FFE27A" align="left" x={-4} y={-108} width={200} height={40} />
    <CardButton name="btn_buyTime" width={300} height={92} size={38} y={-210} />
  </Panel>
));
