import { INK, SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Panel } from '#parts/Panel';
import { CheckBox } from '#parts/CheckBox';
import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

export default (
  <Panel name="commonTipsDialog" title="提 示" width={600} height={460}>
    <node name="gp_text" width={500} y={70} Layout={{ type: 'column', gapY: 14, align: 'center', fit: true }}>
      <node name="lbWithImage" width={500} GameRichText={{ fontSize: 28, color: INK, bold: true, horizontalAlign: 'center' }} />
      <Text name="lb_tips_2" size={22} color={SOFT_INK} width={500} />
    </node>
    <node name="ad_node" y={-56} active={false}>
      <node name="btn_ad" x={-180} width={150} height={64} GameButton={{}}>
        <Surface piece="btn_small_green" width={150} height={64} />
        <Caption name="btn_adv_label" size={24} y={2} width={130} height={50} />
      </node>
      <Text name="lb_ad1" x={-60} y={14} size={20} color={INK} align="left" />
      <Text name="lb_ad2" x={-60} y={-14} size={18} color={SOFT_INK} align="left" />
    </node>
    <node y={-148} width={560} height={80} Layout={{ type: 'row', gapX: 30, align: 'center' }}>
      <BigButton name="btn_cancle" text="取 消" color="blue" width={230} />
      <BigButton name="btn_confirm" text="确 定" width={230} />
    </node>
    <CheckBox name="gp_cb" text="今日不再提示" y={-66} />
  </Panel>
);
