/*
 * Sums up a finished session of automatic fishing: a total line, a scrolling grid of caught fish
 * and one button to leave by.
 */
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * Four heaps of 136 with gaps of 4 take 556 of the grid's 580, and three rows take 518 of its 530,
 * so about twelve kinds show before scrolling matters.
 */
const heap = (
  <node width={136} height={170}>
    <Picture name="img_frame" width={116} height={116} y={22} />
    <Picture name="img_fish" width={100} height={100} y={24} />
    <Caption name="lb_num" size={26} align="right" x={54} y={-18} width={100} height={34} />
    <Caption name="lb_kept" size={22} y={-56} width={132} height={30} />
  </node>
);

/**
 * With closable={false}, btn_ok is the one button this layout provides.
 */
export default themed('water', (
  <Panel name="fishingHostResultView" title="收竿啦" closable={false} width={640} height={880}>
    <Picture source="fishing/new_ui/dy_btn_tuoguan2" width={110} height={110} x={-214} y={318} />
    <Caption name="lb_sum" size={28} x={58} y={318} width={400} height={80} />
    <Items name="list_catch" type="grid" gap={4} scrolls width={580} height={530} y={-22} item={heap} />
    <BigButton name="btn_ok" text="辛苦了" width={300} height={90} y={-352} />
  </Panel>
));
