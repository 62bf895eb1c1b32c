/*
 * Builds a calendar page from one reward cell, a scrolling grid, a booth at the top and a claim
 * button at the bottom. The wooden panel and the grid are pinned to both edges and take up the
 * height that is left, while the booth and the button keep their size. The panel and grid come
 * first, so the booth's wooden strip at y -180 draws over the panel's upper edge, which begins 176
 * below the top. Texts without wording here are reached by their node names.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { CardButton } from '#parts/Cards';
import { List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { inkOn, Sheet } from '#parts/Street';
import { Caption, Text } from '#parts/Text';

/**
 * One cell of the grid, with its picture parts gathered in blackGroup so that they can be changed
 * together without touching the day, the count or the tick. The count is anchored at its right
 * edge, x 54, so longer numbers grow to the left and stay 10 inside the cell's edge at 64. Five
 * cells fit a line: 5 * 128 + 4 * 6 + 2 * 8 = 680 of 684.
 */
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

/** The ticket office of the harbour: a leaf of the calendar for ten tickets. */
export default (
  <Page name="ActView401">
    {pinned({ top: 176, bottom: 108, left: 4, right: 4 }, <Surface piece="panel_wood" width={712} height={470} />)}
    {pinned({ top: 190, bottom: 126, centerX: 0 }, <List name="_rewardList" type="grid" width={684} height={440} gap={6} padding={8} item={leaf} />)}
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source="activity/new_ui/401/ui/booth" anchorY={1} y={10} />
      <node x={-256} y={-172} scale={1.14} GameSpine={{ source: 'model/hero_40/hero_40', defaultAnimation: 'cheer' }} />
      <Surface piece="panel_wood" width={712} height={34} y={-180} />
      <node x={84} y={-84}>
        <Sheet material="ticket" width={470} height={108} />
        <Text text="登录送" size={32} color={inkOn('ticket')} align="right" x={-62} y={14} width={140} height={46} />
        <Caption name="titleTxt2" size={60} outline={7} color="#FFE27A" outlineColor="#8A2E12" x={22} y={14} width={160} height={80} />
        <Text text="抽" size={32} color={inkOn('ticket')} align="left" x={108} y={14} width={80} height={46} />
        <Bar name="claimedBar" width={300} height={24} x={20} y={-32} dark />
        <Caption text="已领取" size={21} x={-66} y={-31} width={100} height={28} />
        <Caption name="lb_reward_tip2" size={22} color="#C8FF9A" x={72} y={-31} width={140} height={28} />
      </node>
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <node x={-216} y={52}>
        <Surface piece="pill_dark" width={230} height={54} />
        <Caption text="通关后领取：" size={20} outline={3} x={-36} y={2} width={140} height={34} />
        <Caption name="lb_open_level" size={24} outline={3} color="#FFE27A" x={66} y={2} width={90} height={36} />
      </node>
      <CardButton name="_getBtn" width={320} height={88} size={36} x={90} y={52} />
    </node>
  </Page>
);
