/*
 * Frames the task pages: a stack that fills the whole screen, a tab bar along the bottom and a
 * title with a back button along the top. Both bars follow the stack among the children, so they
 * are drawn over whatever page it holds.
 */
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { TabBar } from '#parts/TabBar';
import { Caption } from '#parts/Text';

/**
 * Template for one tab; three of them with gaps of 10 would take 698 of the bar's 712. The red
 * dot's parent starts inactive, so no notice shows until it is switched on.
 */
const tab = (
  <node width={226} height={108} GameButton={{ ClickSound: 'UI_Click1' }} TabBarItemComponent={{}}>
    <Surface name="background" piece="tab_off" width={226} height={108} />
    <Picture name="icon" width={54} height={54} y={18} />
    <Caption name="text" size={26} y={-30} width={206} height={36} outlineColor={BUTTON_OUTLINE} />
    <node name="noticeParent" x={88} y={38} active={false}>
      <RedDot name="notice_img_obj" />
    </node>
  </node>
);

export default (
  <Screen name="taskView">
    <node name="gp_content" Widget={{ top: 0, bottom: 0, left: 0, right: 0 }} ViewStackComponent={{}} />
    <node width={720} height={112} Widget={{ bottom: 0, left: 0, right: 0 }}>
      <Surface piece="menu_bar" width={720} height={160} y={-24} />
      <TabBar name="tabbar" width={712} height={108} gap={10} tab={tab} />
    </node>
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title caption="titleLb" width={270} y={2} />
      <CloseButton name="backBtn" x={308} />
    </node>
  </Screen>
);
