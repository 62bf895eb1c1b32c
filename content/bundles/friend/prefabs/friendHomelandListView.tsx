/*
 * Lays out the neighbours screen: a sky, two lists pinned over nearly the same area, and a bottom
 * bar with a tab bar and a button. The scrolling hills use one row layout and the ranking another,
 * but both rows place the same dish tile, so its node names are identical in either list. Nothing
 * in the layout hides one list while the other shows; that has to come from whoever drives the
 * screen by node name. Later siblings are drawn over earlier ones, which is why the front hill
 * follows the lists and the bars follow the hill.
 */
import { SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { BigButton, SmallButton } from '#parts/Button';
import { EmptyScene } from '#parts/Empty';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Screen } from '#parts/Screen';
import { SignTab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Shared by the dish tile, the hill rows and the front hill. The sky spells the same folder out in
 * full, so moving the pictures means changing both places.
 */
const ART = 'friend/new_ui/neighbours';

/** On a tile in the colour of its quality; stamped when somebody holds it, behind steam while it is cooked. */
const Dish = (place: NodeProperties) => (
  <node width={124} height={140} {...place}>
    <Picture source="friend/new_ui/home/lamp" scale={0.9} y={12} opacity={150} />
    <node name="tip_bg_01" width={88} height={88} y={16} GameSprite={{ source: 'friend/ui2/jy_img_huikuang' }} />
    <Picture name="can_icon" width={70} height={70} y={18} />
    <node name="gp_cooking" y={16}>
      <Picture source={`${ART}/cooking`} />
      <Picture source="shuzhi/item_hourglass-not-done" width={48} height={48} />
    </node>
    <node name="gp_held" y={-8} angle={8}>
      <Picture source={`${ART}/held`} />
      <Text name="status_tip_lb" size={26} color="#B3201A" width={104} height={36} />
    </node>
    <Caption name="can_name_lb" size={22} y={-48} width={140} height={30} />
  </node>
);

/**
 * The hill is far taller than its row on purpose. At height 330 and y -50 it runs from -215 to
 * 115, while the row covers -85.5 to 85.5, so with a gap of 0 in the list it reaches into the rows
 * next to it and no sky shows between hills. The pot comes after the head in the tree and hides
 * its lower part, so the owner seems to sit inside.
 */
const neighbour = (
  <node width={720} height={171}>
    <node name="hill" width={720} height={330} y={-50} GameSprite={{ source: `${ART}/hill0` }} />
    <Picture name="aroma" x={-32} y={86} />
    <node x={-258} y={-64} scale={0.86}>
      <node name="playerHead_node" width={104} height={104} y={118} PlayerHeadDataComponent={{}} GameButton={{}}>
        <Picture name="avatar" width={104} height={104} />
      </node>
      <Picture name="pot" anchorY={0.1} />
      <Picture name="lid" x={8} y={184} angle={-9} />
    </node>
    <Caption name="player_name_lb" size={27} align="left" x={-154} y={6} width={206} height={40} />
    <Caption name="fightcap_lb" size={22} color="#FFE27A" align="left" x={-154} y={-32} width={206} height={32} />
    <Dish x={108} y={10} />
    <BigButton name="go_home_btn" text="拜访" size={30} width={160} height={88} x={264} y={0} />
  </node>
);

/**
 * The rank picture and the rank number share x -296, so showing both prints one over the other.
 * The value starts at -94, just past the label that runs from -150 to -96; a longer label needs
 * both numbers changed. The tile is scaled to 0.9 to fit the lower card.
 */
const ranked = (
  <node width={680} height={150}>
    <Surface name="itemBg" piece="card" width={680} height={144} />
    <Picture name="rank_img" x={-296} width={72} height={72} />
    <Text name="rankTxt" size={32} x={-296} width={80} height={46} />
    <node name="gp_head" x={-208}>
      <PlayerHead />
    </node>
    <Text name="playerName" size={26} align="left" x={-150} y={24} width={186} height={38} />
    <Text name="keyTxt" size={22} color={SOFT_INK} align="left" x={-150} y={-16} width={54} height={32} />
    <Text name="valueTxt" size={24} align="left" x={-94} y={-16} width={130} height={34} />
    <Dish x={108} y={4} scale={0.9} />
    <SmallButton name="go_home_btn" text="拜访" size={28} width={130} height={72} x={254} />
  </node>
);

/** Everybody lives in a pot, and the wind carries what cooks there. */
export default (
  <Screen name="friendHomelandListView">
    <Picture source="friend/new_ui/neighbours/sky" width={720} height={1600} />
    {pinned({ top: 150, bottom: 226, left: 0, right: 0 }, <List name="homeland_list" width={720} height={900} gap={0} padding={70} item={neighbour} />)}
    {pinned({ top: 130, bottom: 284, left: 20, right: 20 },
      <List name="rank_list" width={680} height={900} gap={8} padding={10} item={ranked} emptyText="还没有人上榜" />)}
    {/* The nearest hill: the others end behind it. */}
    {pinned({ bottom: 0 }, <Picture source={`${ART}/front`} width={720} height={296} />)}
    <EmptyScene name="emptyView2" scene="seesaw" text="还没有邻居，先交个朋友吧" button="找朋友" color="#FFFFFF" y={60} />
    <node width={720} height={226} Widget={{ bottom: 0 }}>
      <Surface piece="menu_bar" width={720} height={130} y={-60} />
      <BigButton name="btn_goto" text="推荐好友" color="green" size={34} width={320} height={84} y={60} />
      <TabBar name="tabbar" width={700} height={112} y={-54} tab={<SignTab width={340} />} />
    </node>
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title caption="title_lb" text="邻 居" width={230} y={2} />
      <CloseButton x={308} />
    </node>
  </Screen>
);
