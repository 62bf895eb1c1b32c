/*
 * Lays out the screen shown while a server has yet to open: a titled panel over a full-size
 * button, with a dark pill for tips below it. The button comes first among the children, so the
 * panel and the pill are painted over it.
 */
import { SOFT_INK } from '#content/parts/palette';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/**
 * The column just fits its 370 height: 96 + 84 + 62 + 72 for the four parts and 3 gaps of 18 make
 * 368, so a taller part needs a taller column.
 */
export default (
  <Screen name="waitServerOpenPanel">
    <node name="btn_retry" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} GameButton={{ Scale: 1 }} />
    <Panel name="gp_panel" title="开服时间" width={600} height={460}>
      <node width={520} height={370} y={-12} Layout={{ type: 'column', gapY: 18, align: 'center' }}>
        <Picture source="shuzhi/item_hourglass-not-done" width={96} height={96} />
        <Surface piece="inset" width={500} height={84}>
          <Text name="lb_content" size={34} width={480} height={60} />
        </Surface>
        <Text name="lb_wait" text="新的冒险即将开始，请耐心等待" size={24} color={SOFT_INK} width={520} height={62} />
        <node name="btn_img" width={300} height={72} GameButton={{}}>
          <Surface piece="btn_blue" width={300} height={72} />
          <Picture source="shuzhi/item_speech-balloon" width={42} height={42} x={-100} y={3} />
          <Caption name="lb_community" text="前往社区" size={26} x={20} y={3} />
        </node>
      </node>
    </Panel>
    <Surface piece="pill_dark" width={520} height={68} y={-294}>
      <Caption name="lb_tips" size={28} />
    </Surface>
  </Screen>
);
