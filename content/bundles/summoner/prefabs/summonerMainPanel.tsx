/*
 * Holds the summoner's sub views in a full-screen stack, with a title above and wide tabs below.
 */
import { CloseButton, Title } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { TabBar, WideTab } from '#parts/TabBar';

/**
 * The stack comes first so that both strips draw over it. The bar's surface is shifted down by 24,
 * leaving its top flush and 48 of it below the screen.
 */
export default (
  <Screen name="summonerMainPanel">
    <node name="subViewContent" Widget={{ top: 0, bottom: 0, left: 0, right: 0 }} ViewStackComponent={{}} />
    <node width={720} height={112} Widget={{ bottom: 0, left: 0, right: 0 }}>
      <Surface piece="menu_bar" width={720} height={160} y={-24} />
      <TabBar name="tabbar" width={700} height={104} gap={10} tab={<WideTab />} />
    </node>
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title caption="title" text="养 成" width={230} y={2} />
      <CloseButton name="closeBtn" x={308} />
    </node>
  </Screen>
);
