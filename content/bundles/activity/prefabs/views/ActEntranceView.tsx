/*
 * Lays out the entrance to the activities: a sideways list of riders on a merry-go-round at the
 * top, and a view stack beneath it for the pages. A second list of plain names runs along the
 * bottom edge. Both lists build their cells from a template whose children share the same names
 * for the label, the selected mark and the notice point. The ride, the names and the pages are
 * pinned to different edges, so extra screen height goes to the pages.
 */
import { pinned } from '#content/parts/pinned';
import { Crowd } from '#parts/Activity';
import { List } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption } from '#parts/Text';

const HUB = 'activity/new_ui/hub';
/** Of a rider's place; the pages begin below the counter. */
const [WIDTH, HEIGHT] = [144, 360];
/**
 * Distance from the top of the screen to the pages. The list of riders is centred 342 down and is
 * 360 high, so it ends at 522, 8 above this. The content, the tab bar and _block_List all take
 * their measure from it and move together.
 */
const COUNTER = 530;

/** Whoever rides sits behind the thing that stands for the activity. */
const rider = (
  <node width={WIDTH} height={HEIGHT} ActEntranceItem={{}}>
    <node name="gp_ride" width={WIDTH} height={HEIGHT}>
      <Picture source={`${HUB}/pole`} y={40} />
      <Picture name="img_rider" width={136} height={158} y={14} />
      <Picture name="img_good" width={92} height={92} y={-62} />
      <node name="noticeParent" width={1} height={1} x={52} y={-18} />
    </node>
    <Caption name="lb_name" size={23} color="#FFE9C8" outline={4} y={-152} width={WIDTH - 18} height={48} />
    <node name="gp_selected" y={-150}>
      <Surface piece="btn_yellow" width={158} height={64} />
      <Caption name="lb_selected" size={28} outline={4} outlineColor="#5A3413" y={3} width={146} height={58} />
    </node>
  </node>
);

/** Of the row of names that is left of the merry-go-round when a page takes the whole screen. */
const NAMES = 62;
/**
 * The selected mark comes after lb_name and carries a label of its own, so when shown it covers
 * the plain name instead of recolouring it.
 */
const nameOf = (
  <node width={158} height={NAMES} HubName={{}}>
    <Caption name="lb_name" size={23} color="#FFE9C8" outline={4} width={150} height={50} />
    <node name="gp_selected">
      <Surface piece="btn_yellow" width={156} height={56} />
      <Caption name="lb_selected" size={26} outline={4} outlineColor="#5A3413" y={3} width={144} height={54} />
    </node>
    <node name="noticeParent" width={1} height={1} x={66} y={20} />
  </node>
);

/**
 * The padding of the riders' list is (720 - 144) / 2 = 288, which lets the first and the last
 * rider reach the middle. The canopy follows the list so that it is drawn over the riders.
 * _blockNode starts inactive and covers the whole screen when switched on; the close button comes
 * after it and so stays within reach.
 */
export default (
  <Screen name="ActEntranceView">
    <node name="gp_ground">
      <node width={800} height={1680} GameSprite={{ source: 'resources/ui/kit/card', type: 'sliced', color: '#6A2450' }} />
      <Picture name="_img_bg2" width={720} height={1600} />
    </node>
    <Crowd />
    {pinned({ top: COUNTER, bottom: 0, left: 0, right: 0 }, <node name="_gp_content" width={720} height={750} ViewStackComponent={{}} />)}
    <node name="gp_ride" width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${HUB}/ride`} anchorY={1} />
      <Picture source={`${HUB}/shine`} y={-330} />
      <List name="_list_topItems" type="row" width={720} height={HEIGHT} gap={0} padding={(720 - WIDTH) / 2} y={-342} item={rider} empty={null} />
      <Picture source={`${HUB}/canopy`} anchorY={1} y={-40} />
      <Surface piece="title" width={250} height={82} y={-140} />
      <Caption name="lb_title" size={40} outline={5} y={-138} width={236} height={80} />
    </node>
    <node name="gp_names" width={720} height={NAMES} Widget={{ bottom: 0 }}>
      <node width={720} height={NAMES} GameSprite={{ source: `${HUB}/paint`, color: '#2A1238', sizeMode: 'custom' }} />
      <node width={720} height={5} y={NAMES / 2} GameSprite={{ source: `${HUB}/paint`, color: '#3B2236', sizeMode: 'custom' }} />
      <List name="list_names" type="row" width={720} height={NAMES} gap={4} padding={8} item={nameOf} empty={null} />
    </node>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <node name="_gp_top">
        <ResourceBar name="_resourceBar" align="start" x={-56} y={-46} width={580} />
      </node>
    </node>
    <node width={720} height={0} Widget={{ top: COUNTER }}>
      <node x={-168} y={-306}>
        <TabBar name="_tabBar" width={500} height={76} gap={10} anchorX={1} align="start" tab={<Tab width={156} height={72} size={27} />} />
      </node>
    </node>
    <node name="_block_List" width={720} height={COUNTER} anchorY={1} active={false} Widget={{ top: 0 }} />
    <node
      name="_blockNode"
      width={720}
      height={1280}
      active={false}
      GameButton={{ Scale: 1, ClickSound: '' }}
      Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}
    />
    <node width={720} height={0} Widget={{ top: 0 }}>
      <CloseButton name="_btn_close" x={308} y={-52} />
    </node>
  </Screen>
);
