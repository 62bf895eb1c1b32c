/*
 * Frames a set of views: a stack fills the screen, and a tab bar and a close button lie over it.
 */
import { CloseButton } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { TabBar, WideTab } from '#parts/TabBar';

/**
 * The menu surface is 160 high in a node of 112; at y -24 their tops meet and 48 hangs below the
 * edge.
 */
export default (
  <Screen name="transformMainView">
    <node name="subViewContent" Widget={{ top: 0, bottom: 0, left: 0, right: 0 }} ViewStackComponent={{}} />
    <node name="tabs" width={720} height={112} Widget={{ bottom: 0, left: 0, right: 0 }}>
      <Surface piece="menu_bar" width={720} height={160} y={-24} />
      <TabBar name="tabbar" width={700} height={104} gap={10} tab={<WideTab />} />
    </node>
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <CloseButton name="btnClose" x={308} />
    </node>
  </Screen>
);
