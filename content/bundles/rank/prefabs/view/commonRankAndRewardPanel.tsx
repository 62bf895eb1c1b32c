/*
 * Frames a stack of views, with a close button at the upper right corner and a tab bar along the
 * lower edge.
 */
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { CloseButton } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { TabBar, WideTab } from '#parts/TabBar';

/**
 * The content is anchored at its foot, level with the frame's lower edge at -520, so when the
 * column fits its height to a view it grows upward.
 */
export default themed('guild', (
  <node name="commonRankAndRewardPanel" width={720} height={1200}>
    <node name="gp_frame" width={700} height={1040}>
      {pinned({ left: 0, right: 0, top: 0, bottom: 0 }, <Surface piece="panel" width={700} height={1040} />)}
      {pinned({ top: -20, right: -4 }, <CloseButton />)}
    </node>
    <node name="gp_content" width={720} height={1100} anchorY={0} y={-520} Layout={{ type: 'column', fit: true }} ViewStackComponent={{}} />
    <TabBar name="tabbar" width={704} height={80} y={-556} tab={<WideTab width={208} height={80} size={30} />} />
  </node>
));
