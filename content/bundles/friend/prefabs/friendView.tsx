import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { SignTab, TabBar } from '#parts/TabBar';

/** Above the roofs, where the wires run from house to house. */
export default (
  <Screen name="friendView">
    <Picture source="friend/new_ui/wires/sky" width={720} height={1600} />
    <Picture source="friend/new_ui/wires/pole" anchorY={1} x={344} y={532} />
    <node name="subViewContent" Widget={{ top: 0, bottom: 0, left: 0, right: 0 }} ViewStackComponent={{}} />
    <node width={720} height={122} Widget={{ bottom: 0 }}>
      <Surface piece="menu_bar" width={720} height={136} y={-10} />
      <TabBar name="tabBar" width={710} height={112} y={-2} tab={<SignTab width={230} />} />
    </node>
    <node width={720} height={100} Widget={{ top: 0 }}>
      <CloseButton x={308} />
    </node>
  </Screen>
);
