/*
 * Describes a general question dialog: a rich-text message, a smaller second line, an advert
 * block, a checkbox and a row with cancel and confirm. The message and the advert texts are empty
 * here and have to be filled by whoever opens the dialog.
 */
import { BUTTON_OUTLINE, INK, SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { CheckBox } from '#parts/CheckBox';
import { StackedPanel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * `ad_node` starts inactive and must be switched on before its button can be seen. Its two lines
 * meet without overlapping: the upper covers -1 to 33, the lower -31 to -1. The two big buttons
 * take 230 + 30 + 230 = 490 of the 560 wide row.
 */
export default (
  <StackedPanel name="commonTipsDialog" title="提 示" gap={20}>
    <node name="lbWithImage" width={520} GameRichText={{ fontSize: 28, color: INK, bold: true, horizontalAlign: 'center' }} />
    <Text name="lb_tips_2" size={24} color={SOFT_INK} width={520} />
    <node name="ad_node" width={520} height={72} active={false}>
      <node name="btn_ad" x={-180} width={160} height={64} GameButton={{}}>
        <Surface piece="btn_green" width={160} height={64} />
        <Caption name="btn_adv_label" size={24} outlineColor={BUTTON_OUTLINE} y={2} width={140} height={50} />
      </node>
      <Text name="lb_ad1" x={-84} y={16} size={24} align="left" width={340} height={34} />
      <Text name="lb_ad2" x={-84} y={-16} size={22} color={SOFT_INK} align="left" width={340} height={30} />
    </node>
    <CheckBox name="gp_cb" text="今日不再提示" />
    <node width={560} height={80} Layout={{ type: 'row', gapX: 30, align: 'center' }}>
      <BigButton name="btn_cancle" text="取 消" color="blue" width={230} />
      <BigButton name="btn_confirm" text="确 定" width={230} />
    </node>
  </StackedPanel>
);
