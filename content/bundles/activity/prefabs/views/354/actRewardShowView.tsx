import { INK, KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { Taken } from '#parts/Activity';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Card } from '#parts/Pieces';
import { Text } from '#parts/Text';

/** As high as its rows: the screen sets it. */
export default (
  <node name="actRewardShowView" width={650} height={920} GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }}>
    <node width={360} height={82} Widget={{ top: -38 }}>
      <Title text="奖励一览" />
    </node>
    {pinned({ top: 66, bottom: 46 }, <List
      name="content"
      width={594}
      height={770}
      gap={9}
      itemComponent="ActRewardShowItemComp"
      item={
        <Card width={590} height={138}>
          <Text name="leftLb" size={28} color={INK} x={-222} width={126} height={44} />
          <Items name="rewList" width={300} height={100} x={-6} gap={10} item={<Item size={92} />} />
          <Text name="rightLb" size={26} color="#9A6A44" x={222} width={120} height={40} />
          <Taken name="getNode" x={222} />
        </Card>
      }
    />)}
    <node width={72} height={72} x={300} Widget={{ top: -20 }}>
      <CloseButton name="img_back" />
    </node>
  </node>
);
