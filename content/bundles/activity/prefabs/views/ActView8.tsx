import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { List } from '#parts/List';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

const leaf = (
  <node width={128} height={148} ActView8Component={{}}>
    <Picture name="itemBg" width={128} height={148} />
    <Caption name="dayTips" size={21} outline={3} y={42} width={110} height={30} />
    <node name="gp_icon"><Picture name="itemIcon" width={68} height={68} y={-14} /></node>
    <Caption name="itemNum" size={24} outline={4} align="right" anchorX={1} x={54} y={-50} width={100} height={34} />
    <Picture name="getImg" source="resources/new_ui/common/common_frame/cjrw_img_gou" width={60} height={60} y={-14} />
  </node>
);

export default (
  <Page name="ActView8">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture name="_bannerImg" width={96} height={96} x={-290} y={-58} />
      <Caption name="_lb_title" size={32} outline={5} align="left" x={-226} y={-38} width={300} height={44} />
      <Caption name="_tips" size={23} outline={3.5} color="#FFE9C8" align="left" x={-226} y={-82} width={500} height={34} />
      <node name="_helpBtn" width={70} height={70} x={314} y={-50} GameButton={{}}><Picture source="resources/ui/kit/help" width={58} height={58} /></node>
    </node>
    {pinned({ top: 116, bottom: 12, centerX: 0 }, <List name="_list" type="grid" width={700} height={610} gap={8} padding={8} item={leaf} />)}
  </Page>
);
