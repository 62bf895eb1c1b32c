/*
 * Asks for a decision with a rich text message and two buttons.
 */
import { INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { StackedPanel } from '#parts/Panel';

/**
 * The message starts without text. The two buttons take 230 + 30 + 230 = 490 of the 560 wide row.
 */
export default (
  <StackedPanel name="MaintainedTipsDialogView" title="提 示" gap={28}>
    <node name="lbWithImage" width={500} GameRichText={{ fontSize: 28, color: INK, bold: true, horizontalAlign: 'center' }} />
    <node name="gp_buttons" width={560} height={80} Layout={{ type: 'row', gapX: 30, align: 'center' }}>
      <BigButton name="btn_cancle" text="取 消" color="blue" width={230} />
      <BigButton name="btn_confirm" text="确认" width={230} />
    </node>
  </StackedPanel>
);
