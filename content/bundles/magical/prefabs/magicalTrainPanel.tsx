/*
 * Lays out the frame of the artifact training screen: the attic picture, a view stack for the tab
 * contents, the tab bar below and the title strip above. The stack stretches over the whole screen
 * and precedes both bars, so they are painted over whatever view it holds.
 */
import { KIT } from '#content/parts/palette';
import { LAMP_ART } from '#parts/Magical';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { SignTab, TabBar } from '#parts/TabBar';
import { Caption } from '#parts/Text';

/**
 * Three tabs of 226 and 2 gaps of 8 take 694 of the 700 width. The menu surface reaches 48 below
 * its 112 high strip, past the bottom edge of the screen.
 */
export default (
  <Screen name="magicalTrainPanel">
    <node width={720} height={1180} Widget={{ bottom: 560 }} GameSprite={{ source: `${LAMP_ART}/attic` }} />
    <node name="subViewContent" Widget={{ top: 0, bottom: 0, left: 0, right: 0 }} ViewStackComponent={{}} />
    <node width={720} height={112} Widget={{ bottom: 0, left: 0, right: 0 }}>
      <Surface piece="menu_bar" width={720} height={160} y={-24} />
      <TabBar name="tabbar" width={700} height={108} gap={8} tab={<SignTab width={226} height={108} />} />
    </node>
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title caption="title" text="神 器" width={210} y={2} />
      <node name="helpBtn" width={80} height={80} x={-306} y={0} CommonButtonComponent={{}}>
        <Picture source={`${KIT}/help`} width={72} height={72} />
      </node>
      <CloseButton x={308} />
      <node name="rebornBtn" width={84} height={96} x={-306} y={-104} CommonButtonComponent={{}}>
        <Surface piece="tile" width={80} height={84} y={4} />
        <Picture source="shuzhi/item_recycling-symbol" width={50} height={50} y={14} />
        <Caption text="重生" size={22} y={-30} width={90} height={30} />
      </node>
    </node>
  </Screen>
);
