/*
 * Frames the community pages: a view stack fills the screen, a tab bar of hanging signs runs along
 * the bottom and a title with a close button along the top. Both strips come after the stack, so a
 * page can't cover them. The red dot of a sign starts switched off through its parent.
 */
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { CloseButton, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { TabBar } from '#parts/TabBar';
import { TEA } from '#parts/TeaHouse';
import { Caption } from '#parts/Text';

/** A sign that hangs from the beam. */
const sign = (
  <node width={216} height={94} GameButton={{ ClickSound: 'UI_Click1' }} TabBarItemComponent={{}}>
    <Picture name="icon" width={216} height={94} />
    <Caption name="text" size={30} y={-6} width={192} height={46} outlineColor={BUTTON_OUTLINE} />
    <node name="noticeParent" x={98} y={24} active={false}>
      <RedDot name="notice_img_obj" />
    </node>
    <Picture name="foreground" x={-98} y={36} />
  </node>
);

/**
 * The bar is anchored at its left end, 360 left of the middle. Three signs take 3 * 216 + 2 * 15 =
 * 678 of its 680 units.
 */
export default (
  <Screen name="CommunityWelfareEntrance">
    <Picture source={`${TEA}/dusk`} width={720} height={1700} />
    <node name="viewStack" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} ViewStackComponent={{}} />
    <node width={720} height={130} Widget={{ bottom: 0 }}>
      <Picture source={`${TEA}/beam`} />
      <node x={-360}>
        <TabBar name="tabBar" anchorX={0} width={680} height={94} y={8} gap={15} align="center" tab={sign} />
      </node>
    </node>
    <node width={720} height={110} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title text="社区福利" width={330} y={8} />
      <CloseButton x={304} y={2} />
    </node>
  </Screen>
);
