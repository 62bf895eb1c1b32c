import { INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/** Hangs over the corner of his portrait, beside his level. */
function Tag({ name, caption, text, color }: { name: string; caption?: string; text: string; color: 'green' | 'yellow' }) {
  return (
    <Surface name={name} piece={`btn_small_${color}`} width={96} height={40} x={-54} y={108}>
      <Caption name={caption} text={text} size={22} y={2} />
    </Surface>
  );
}

const hero = (
  <node width={208} height={252}>
    <Surface piece="card" width={208} height={252} />
    <Item name="heroItem" size={156} y={20} tappable={false} showNum={false} />
    <Text name="heroName" size={26} color={INK} y={-94} width={188} height={36} />
    <Tag name="onPosImg" text="已上阵" color="green" />
    <Tag name="compoundImg" caption="compoundTxt" text="可合成" color="yellow" />
    <Caption name="compoundNum" size={24} y={-40} />
    <RedDot name="redNode" x={90} y={114} />
  </node>
);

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
        <List name="heroes" type="grid" gap={16} padding={8} item={hero} emptyText="还没有宠物，去冒险吧" />)}
    </node>
    {pinned({ top: 106, centerX: 0 }, <TabBar name="filterTabBar" width={700} height={80} tab={<Tab width={90} height={80} />} />)}
  </Screen>
);
