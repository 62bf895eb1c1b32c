/*
 * Lays out an activity page with a header hung from the top edge, a crowd, and the activity list
 * drawn over the crowd. The header node has no height, so the negative y values of its children
 * are distances below the top. The buy strip and the description share the place under the title
 * and would overlap if both were active.
 */
import { pinned } from '#content/parts/pinned';
import { ActivityList, Crowd, Page, TimeLeft } from '#parts/Activity';
import { CostButton } from '#parts/Button';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * The list starts this far down to clear the header: the description is centred 96 below the top
 * and is 52 high, so it ends at 122, 10 short of this.
 */
const HEAD = 132;

export default (
  <Page name="ActCommonListView">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture name="_img_viewBg" x={-284} y={-66} width={110} height={110} />
      <Caption name="_lb_title" size={26} align="left" x={-222} y={-38} width={360} height={42} />
      <TimeLeft x={232} y={-36} />
      <node name="_gp_exp">
        <node name="_lb_extTip" x={-200} GameRichText={{ fontSize: 24, maxWidth: 320 }} />
        <Picture name="_sp_cost_icon" width={120} height={120} x={-44} />
        <Caption name="_lb_cost_num" size={26} align="left" x={-20} />
        <Picture name="_sp_cost_icon0" width={120} height={120} x={64} />
        <Caption name="_lb_cost_num0" size={26} align="left" x={88} />
      </node>
      <node name="_buyNode" y={-100}>
        <Caption name="_tip_buy" size={21} color="#FFE9C8" align="left" x={-222} width={350} height={54} />
        <CostButton name="_ColorBtn_buy" width={210} height={72} x={232} />
      </node>
      <Caption name="_lb_desc" size={22} color="#FFE9C8" align="left" x={-222} y={-96} width={400} height={52} />
      <node y={104}>
        <node name="_help_desc">
          <Caption text="每天充值任意金额，就算一天" size={22} color="#FFE9C8" />
        </node>
      </node>
    </node>
    <Crowd />
    {pinned({ top: HEAD, bottom: 16, centerX: 0 }, <ActivityList />)}
  </Page>
);
