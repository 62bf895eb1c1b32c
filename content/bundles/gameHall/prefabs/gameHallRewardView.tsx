import { INK, KIT, SOFT_INK } from '#content/parts/palette';
import { Taken } from '#parts/Activity';
import { SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Card } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

const row = (
  <Card width={590} height={156}>
    <Text name="title" size={27} color={INK} align="left" x={-272} y={46} width={300} height={40} />
    <Items name="rewardList" width={300} height={86} x={-122} y={-26} gap={10} item={<Item size={82} />} />
    <Taken name="done" x={60} y={44} />
    <SmallButton name="startBtn" text="开始关卡" width={166} height={70} x={196} y={30} />
    <node name="locked" x={196} y={30}>
      <Picture source={`${KIT}/icon_locked`} width={48} height={48} />
    </node>
    <node name="rankBtn" width={120} height={50} x={196} y={-44} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Picture source="shuzhi/item_trophy" width={34} height={34} x={-30} />
      <Text text="排行" size={24} color={SOFT_INK} x={20} />
    </node>
  </Card>
);

export default (
  <Panel name="gameHallRewardView" title="关卡列表" closable={false} width={660} height={1080}>
    <node y={400} width={590} height={210}>
      <node width={590} height={200} Mask={{}}>
        <Picture name="banner" width={590} height={568} y={-30} />
      </node>
      <Picture source="gameHall/ui/dusk" width={590} height={70} y={-65} opacity={150} />
      <Caption name="label_name" size={36} x={-130} y={-66} width={300} height={50} align="left" />
      <Caption name="label_info" size={26} x={150} y={-66} width={250} height={40} />
      <Picture name="pass" source="gameHall/ui/star" width={90} height={90} x={236} y={46} />
    </node>
    <List name="list_levels" width={594} height={710} y={-66} gap={10} itemComponent="GameHallRewardItemComp" item={row} />
    <Text text="完成当前关卡可解锁下一关卡" size={24} color={SOFT_INK} x={-70} y={-476} width={420} height={36} />
    <SmallButton name="btnRank" text="排行榜" color="quiet" width={150} height={64} x={218} y={-474} />
    <CloseButton name="backBtn" x={308} y={524} />
  </Panel>
);
