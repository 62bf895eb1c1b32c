/*
 * Lays out a hall of honour: three podium places at the top, and below them a panel with scrolling
 * tabs, arrows on both sides and a ranked list. The podium places share one builder, which derives
 * their heights from a floor count, while the list repeats one row template. Title, close button
 * and podium are pinned to the top edge, but the panel and its contents keep coordinates around
 * the middle, so the space between the two groups changes with the screen's height.
 */
import { SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { SmallButton } from '#parts/Button';
import { List } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Screen } from '#parts/Screen';
import { TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/**
 * The node is anchored at its foot, so heights inside count upward from the ground. Each floor
 * adds 34: three floors put the model at 3 * 34 + 2 = 104, and four put it at 138. The picture's
 * name is made from width and floors, so each pair in use needs its own image, such as
 * podium-drums-180-3.
 */
const statue = (name: string, x: number, floors: number, width: number) => (
  <node name={name} width={width} height={300} x={x} y={-190} anchorY={0} QualifyHonourRankViewTopItem={{}}>
    <Picture source={`resources/ui/props/podium-drums-${width}-${floors}`} anchorY={0.06} />
    <node name="touchNode" width={width} height={floors * 34 + 180} anchorY={0} />
    <node name="playerModel" width={120} height={150} anchorY={0} y={floors * 34 + 2} scale={1.12} GameSpine={{ defaultAnimation: 'daiji' }} />
    <Surface piece="btn_dark" width={width + 8} height={70} y={32} />
    <Caption name="playerName" size={23} y={46} width={width - 10} height={32} />
    <Caption name="playerStageName" size={21} color="#FFE27A" y={18} width={width - 10} height={30} />
    <node name="btn_thumb" width={80} height={80} x={width / 2 - 6} y={106}>
      <Picture source="shuzhi/item_thumbs-up" width={50} height={50} />
    </node>
  </node>
);

/**
 * Template for one list entry. Unlike a podium place it carries no item component, so its parts
 * can be told apart by node name alone.
 */
const row = (
  <node width={650} height={104}>
    <Surface piece="card" width={650} height={104} />
    <Text name="playerRank" size={32} x={-272} width={90} height={46} />
    <PlayerHead name="playerHeadNode" x={-176} />
    <Text name="playerName" size={26} align="left" x={-114} width={240} height={38} />
    <Text name="playerStageName" size={26} color={SOFT_INK} x={222} width={180} height={38} />
  </node>
);

/**
 * The first place comes last among the three so that it is drawn over its neighbours, whose thumb
 * button and name plate reach close to it. The list is anchored at its top edge: it starts at -40
 * and hangs 486 down to -526, inside the panel, which ends at -710.
 */
export default themed('night', (
  <Screen name="qualifyHonourRankView">
    <Backdrop place="rooftops" />
    {pinned({ top: 34 }, <Title text="荣耀殿堂" width={330} />)}
    {pinned({ top: 34, right: 14 }, <SmallButton name="closeBtn" text="返回" color="quiet" width={110} height={70} />)}
    {pinned({ top: 130 }, (
      <node width={720} height={400}>
        {statue('secondNode', -224, 3, 180)}
        {statue('thirdNode', 224, 2, 180)}
        {statue('firstNode', 0, 4, 204)}
      </node>
    ))}
    <Surface name="img_panel" piece="panel" width={720} height={760} y={-330} />
    <node name="tabBarScrollView" width={560} height={70} y={4} Mask={{}} ScrollView={{ horizontal: true, vertical: false }}>
      <node name="content" width={560} height={70}>
        <TabBar name="tabBar" width={560} height={64} />
      </node>
    </node>
    <node name="lastBtn" width={80} height={80} x={-316} y={4} GameButton={{}}>
      <Picture source="resources/ui/kit/arrow_left" width={52} height={52} />
    </node>
    <node name="nextBtn" width={80} height={80} x={316} y={4} GameButton={{}}>
      <Picture source="resources/ui/kit/arrow_right" width={52} height={52} />
    </node>
    <List name="rankList" item={row} gap={8} padding={6} width={670} height={486} y={-40} anchorY={1} />
  </Screen>
));
