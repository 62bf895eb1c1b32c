/*
 * Draws a sheet of daily stamps on a desk, with a frog and its speech bubble above and one button
 * to collect below. The sheet and the grid are pinned by the same two constants, so they stretch
 * together, while head and foot keep their size. The order of the children is the order of
 * drawing: the frog's wall first, the sheet and stamps next, the tongue over them.
 */
import { INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { BigButton } from '#parts/Button';
import { dotted } from '#parts/hub/dotted';
import { List } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * Root folder of the page's art, from the wall to the postmark.
 */
const UI = 'activity/new_ui/8';
/** Where the sheet begins, and how much lies below it. */
const [TOP, BELOW] = [390, 116];

/**
 * Everything hangs in gp_stamp, so moving or scaling it carries the whole stamp while the cell's
 * root stays where the grid puts it. The postmark covers the icon but lies under the day and the
 * count. Five cells fill a line exactly: 5 * 134 + 2 * 3 = 676, the width of the list, so a wider
 * cell or padding would cost a column.
 */
const day = (
  <node width={134} height={150} ActView8Component={{}}>
    <node name="gp_stamp">
      <node name="itemBg" GameSprite={{ sizeMode: 'raw' }} />
      <node name="gp_icon">
        <Picture name="img_face" width={110} height={126} />
        <Picture name="itemIcon" width={62} height={62} y={-2} />
      </node>
      <Picture name="getImg" source={`${UI}/postmark`} width={126} height={80} x={10} y={-4} />
      <Caption name="dayTips" size={23} outline={4} y={45} width={108} height={32} />
      <Caption name="itemNum" size={23} outline={4} align="right" anchorX={1} x={53} y={-47} width={106} height={32} />
    </node>
  </node>
);

/**
 * The tongue has a top node of its own after the list; inside the first one it would vanish behind
 * the sheet. The sheet has no height of its own and gets it from the two pins. The button reaches
 * up to 60 + 45 = 105, which leaves 11 below the sheet's end at 116.
 */
export default (
  <Page name="ActView8">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${UI}/wall`} anchorY={1} />
      <Picture source={`${UI}/desk`} anchorY={1} y={-336} />
      <Picture source={`${UI}/frog`} x={180} y={-235} />
      <Picture source={`${UI}/bubble`} x={-154} y={-216} />
      <Text name="_tips" size={26} color={INK} x={-179} y={-202} width={300} height={100} />
      <Picture name="_bannerImg" width={70} height={70} x={-312} y={-352} />
      <Title caption="_lb_title" y={-52} width={270} />
      <node name="_helpBtn" width={80} height={80} x={-308} y={-52} GameButton={{}}>
        <Picture source="resources/ui/kit/help" />
      </node>
    </node>
    {pinned({ top: TOP, bottom: BELOW, centerX: 0 }, <node width={692} GameSprite={{ source: `${UI}/sheet`, type: 'sliced', sizeMode: 'custom' }} />)}
    {pinned({ top: TOP + 10, bottom: BELOW + 8, centerX: 0 }, <List name="_list" type="grid" width={676} height={600} gap={0} padding={3} item={day} />)}
    <node width={720} height={0} Widget={{ top: 0 }}>
      <node name="img_tongue" x={166} y={-340} Drawing={{}} Tongue={{}} />
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      {dotted(<BigButton name="btn_get" text="领 取" color="green" size={40} width={320} height={90} y={60} />)}
    </node>
  </Page>
);
