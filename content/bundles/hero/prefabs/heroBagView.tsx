import { INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

const hero = (
  <node width={156} height={196}>
    <Surface piece="card" width={156} height={196} />
    <Item name="heroItem" size={120} y={22} tappable={false} showNum={false} />
    <Text name="heroName" size={22} color={INK} y={-76} width={140} height={30} />
    <Surface name="onPosImg" piece="btn_small_green" width={92} height={34} x={-26} y={80}>
      <Caption text="已上阵" size={18} y={2} />
    </Surface>
    <Surface name="compoundImg" piece="btn_small_yellow" width={92} height={34} x={-26} y={80}>
      <Caption name="compoundTxt" text="可合成" size={18} y={2} />
    </Surface>
    <Caption name="compoundNum" size={22} y={-42} />
    <RedDot name="redNode" x={68} y={88} />
  </node>
);

export default (
  <Screen name="heroBagView">
    <Picture source="hero/new_ui/stage/lodge" width={720} height={1680} />
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title caption="title" text="宠 物 库" width={280} />
      <CloseButton name="closeBtn" x={306} />
    </node>
    <node Widget={{ top: 190, bottom: 24, left: 14, right: 14 }} GameSprite={{ source: 'resources/ui/kit/panel', type: 'sliced' }}>
      {pinned({ top: 20, bottom: 30, left: 18, right: 18 },
        <List name="heroes" type="grid" gap={8} padding={8} item={hero} emptyText="还没有宠物，去冒险吧" />)}
    </node>
    {pinned({ top: 106, centerX: 0 }, <TabBar name="filterTabBar" width={700} height={80} tab={<Tab width={90} height={80} />} />)}
  </Screen>
);
