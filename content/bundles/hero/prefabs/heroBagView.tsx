/*
 * Shows the heroes as a grid of cards between a fixed header and the lower edge of the screen,
 * with tabs above the grid to filter it. An empty grid shows a hint and is given the HangUpSystem
 * module to lead to.
 */
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { pinned } from '#content/parts/pinned';
import { SmallButton } from '#parts/Button';
import { HeroCard } from '#parts/HeroCard';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';

/**
 * The tabs reach from 106 to 186, and the panel begins at 190. Whoever makes the tabs higher must
 * move the panel down too.
 */
export default (
  <Screen name="heroBagView">
    <Picture source="hero/new_ui/stage/lodge" width={720} height={1680} />
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title caption="title" text="宠 物 库" width={280} />
      <SmallButton name="transformBtn" text="改 造" color="green" width={132} x={-280} />
      <CloseButton name="closeBtn" x={306} />
    </node>
    <node Widget={{ top: 190, bottom: 24, left: 14, right: 14 }} GameSprite={{ source: 'resources/ui/kit/panel', type: 'sliced' }}>
      {pinned({ top: 20, bottom: 30, left: 18, right: 18 },
        <List name="heroes" type="grid" gap={16} padding={8} item={<HeroCard />} emptyText="还没有宠物，去冒险吧" leads={Module.HangUpSystem} />)}
    </node>
    {pinned({ top: 106, centerX: 0 }, <TabBar name="filterTabBar" width={700} height={80} tab={<Tab width={90} height={80} />} />)}
  </Screen>
);
