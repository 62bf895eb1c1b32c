/*
 * Supplies the common pieces of activity pages: the page itself, a crowd at its foot, the time
 * left, a stamp for what was taken, and a list of entries. Most pieces take their position and
 * other node properties from the caller and spread them after their own defaults, so the caller
 * wins. Entries are drawn with every possible button face in place, and ActivityDataComponent on
 * their root works with the named nodes.
 */
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Onlooker } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/**
 * Taken joins this folder with its stamp property, so a stamp is named by its bare file name:
 * stamp_pale becomes activity/new_ui/hub/stamp_pale.
 */
const HUB = 'activity/new_ui/hub';
/**
 * Size of one entry. Its children have fixed offsets from the middle, so they do not follow when
 * these numbers change.
 */
const [WIDTH, HEIGHT] = [680, 122];

/** The page of an activity in the hub: it fills the room below the merry-go-round. */
export function Page({ name, children }: { name: string; children?: Children }) {
  // The size is a starting value; the Widget holds all four edges at 0 and stretches the page to
  // its parent.
  return <node name={name} width={720} height={750} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>{children}</node>;
}

/**
 * Four watchers fit the spacing in Crowd: place * 176 - 264 gives -264, -88, 88 and 264, even
 * around the middle. A fifth would stand at 440, beyond the half width of 360. The rail keeps its
 * upper edge at 71 whatever its floor: 130 puts its middle at 6, 360 at -109.
 */
const WATCHERS = ['hero_13', 'hero_43', 'hero_28', 'hero_52'];

/** They watch the merry-go-round from below, where a page leaves them room. `floor`: how far the rail reaches down. */
export const Crowd = ({ floor = 130 }: { floor?: number }) => (
  <node name="gp_crowd" width={720} height={0} Widget={{ bottom: 0 }}>
    {WATCHERS.map((who, place) => <Onlooker who={who} x={place * 176 - 264} y={72} />)}
    <Surface piece="panel_wood" width={760} height={floor} y={71 - floor / 2} />
  </node>
);

/** What is left of an activity. */
export function TimeLeft({ name = '_timeNode', label = '_lb_time', ...place }: NodeProperties & { label?: string }) {
  // name and label are taken out before the spread, so the label's name never ends up on the outer
  // node. Give both other names when two of these stand in one view.
  return (
    <node name={name} {...place}>
      <Caption text="剩余时间" size={22} color="#FFE9C8" y={16} width={180} height={30} />
      <Caption name={label} size={27} color="#FFE27A" y={-16} width={200} height={38} />
    </node>
  );
}

/** Taken, stamped. */
export const Taken = (
  { name = 'receive_flag', text = '已领取', ink = '#A8341F', stamp = 'stamp', ...place }: NodeProperties & { text?: string; ink?: string; stamp?: string },
) => (
  <node name={name} width={130} height={56} angle={8} {...place}>
    <Picture source={`${HUB}/${stamp}`} width={130} height={56} />
    <Text text={text} size={27} color={ink} y={1} width={112} height={40} />
  </node>
);

/** The same on dark ground. */
export const PaleStamp = (place: NodeProperties) => <Taken ink="#FFC2A8" stamp="stamp_pale" {...place} />;

/** A gift, a task or a day of an activity: `ActivityDataComponent` draws it. */
function ActivityEntry() {
  // label, showAdv and gp_cost are three faces of the same button and lie on each other, so a
  // state shows the one it needs. The Taken stamp has the button's position too, x 252 and y -16,
  // and takes its place once the reward is received; move them together.
  return (
    <node width={WIDTH} height={HEIGHT} ActivityDataComponent={{}}>
      <Surface name="img_bg" piece="card" width={WIDTH} height={HEIGHT} />
      <Picture name="img_goods" x={-282} y={6} />
      <Text name="lb_title" size={26} align="left" x={-222} y={38} width={330} height={36} />
      <Items name="list_rewards" width={400} height={70} x={-22} y={-20} gap={8} item={<Item size={70} />} />
      <node x={256} y={40} width={180} height={30} Layout={{ type: 'row', align: 'center' }}>
        <Caption name="lb_tip_cur" size={23} outline={3} />
        <Caption name="lb_tip_max" size={23} outline={3} />
      </node>
      <node name="btn_operate" width={164} height={72} x={252} y={-16} CommonButtonComponent={{}}>
        <node name="spriteBg" width={164} height={72} GameSprite={{ source: 'resources/ui/kit/btn_yellow', type: 'sliced' }} />
        <Caption name="label" size={28} outlineColor={BUTTON_OUTLINE} y={3} width={146} height={52} />
        <node name="showAdv">
          <Picture source="shuzhi/item_clapper-board" width={40} height={40} x={-44} y={4} />
          <Caption name="advTxt" size={28} outlineColor={BUTTON_OUTLINE} x={22} y={3} width={90} height={46} />
        </node>
        <node name="gp_cost">
          <Picture name="img_cost" width={42} height={42} x={-40} y={4} />
          <Caption name="lb_cost" size={28} outlineColor={BUTTON_OUTLINE} x={22} y={3} width={90} height={46} />
        </node>
      </node>
      <Taken x={252} y={-16} />
    </node>
  );
}

export const ActivityList = ({ name = '_list', ...place }: NodeProperties) => (
  <List
    name={name}
    width={700}
    height={600}
    gap={10}
    padding={6}
    item={<ActivityEntry />}
    emptyText="现在没有可以领的，晚点再来看看"
    emptyColor="#FFF1C9"
    {...place}
  />
);
