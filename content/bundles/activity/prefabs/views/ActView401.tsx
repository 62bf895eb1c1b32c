import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { CardButton } from '#parts/Cards';
import { List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

const leaf = (
  <node width={128} height={148} ActView401Component={{}}>
    <node name="blackGroup" width={128} height={148}>
      <Picture name="normalBgImg" width={128} height={148} />
      <Picture name="itemIcon" width={68} height={68} y={-14} />
    </node>
    <Caption name="dayTxt" size={20} outline={3} y={42} width={112} height={30} />
    <Caption name="itemNum" size={24} outline={4} align="right" anchorX={1} x={54} y={-50} width={100} height={34} />
    <Picture name="getImg" source="resources/new_ui/common/common_frame/cjrw_img_gou" width={60} height={60} y={-14} />
  </node>
);

export default (
  <Page name="ActView401">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Caption text="登录送" size={34} outline={5} align="right" x={-116} y={-46} width={200} height={48} />
      <Caption name="titleTxt2" size={62} outline={7} color="#FFE27A" x={-20} y={-50} width={180} height={84} />
      <Caption text="抽" size={34} outline={5} x={100} y={-46} />
      <Caption text="已领取" size={22} outline={3} x={240} y={-30} />
      <Caption name="lb_reward_tip2" size={27} outline={4} color="#8CF07A" x={240} y={-64} width={180} height={40} />
    </node>
    {pinned({ top: 108, bottom: 116, centerX: 0 }, <List name="_rewardList" type="grid" width={700} height={520} gap={8} padding={8} item={leaf} />)}
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <node x={-216} y={58}>
        <Surface piece="pill_dark" width={230} height={54} />
        <Caption text="通关后领取：" size={20} outline={3} x={-36} y={2} width={140} height={34} />
        <Caption name="lb_open_level" size={24} outline={3} color="#FFE27A" x={66} y={2} width={90} height={36} />
      </node>
      <CardButton name="_getBtn" width={320} height={88} size={36} x={90} y={58} />
    </node>
  </Page>
);
