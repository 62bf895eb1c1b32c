/*
 * Lays out a static view of rewards as five notes: three in a row at the top, two wider ones
 * below, each holding its own content. The labels with an lb_ name inside the notes start with an
 * empty text unless one is given here, so the names are what the filling code has to rely on. The
 * two lists get their entries from one helper.
 */
import { Items } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RewardEntry } from '#parts/RewardEntry';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

const MAP = 'hangup/new_ui/map';

/** A note on the map, pinned above what can be had there. */
function Note({ label, text = '', width = 300, children, ...place }: NodeProperties & { label: string; text?: string; children?: Children }) {
  // The children come first and stay at the origin, and the card lies 104 above them. The pin
  // follows the card's left edge: 18 - width / 2 gives -77 for a width of 190 and -202 for 440,
  // always 18 inside it.
  return (
    <node width={width} {...place}>
      {children}
      <Surface piece="card" width={width} height={48} y={104} />
      <Text name={label} text={text} size={25} y={105} width={width - 50} height={36} />
      <Picture source={`${MAP}/pin`} x={18 - width / 2} y={118} />
    </node>
  );
}

/**
 * Makes a list's template at the wanted size, 118 for the goal and 104 for the section, with
 * flashing off as in the two single entries above them.
 */
const reward = (size: number) => <RewardEntry size={size} flashes={false} />;

/** From the lower rim upwards: this section, the next cup, and far away the best of all. */
export default (
  <node name="hangupRewardPreviewView" width={680} height={960}>
    <Picture source={`${MAP}/trail`} />
    <node y={250} width={620} height={10} Layout={{ type: 'row', gapX: 12, align: 'center' }}>
      <Note label="lb_tips" width={190}>
        <RewardEntry name="base_item_plus" size={140} flashes={false} />
      </Note>
      <Note label="lb_tips_2" width={190}>
        <RewardEntry name="base_item_plus2" size={140} flashes={false} />
      </Note>
      <Note label="lb_next" width={190}>
        <Picture name="img_next" source="ui/moduleOpen/common_gnkq_stadium" />
        <Caption name="lb_next_name" text="竞技赛" size={24} y={-76} width={190} />
      </Note>
    </node>
    <Note label="lb_goal" width={440} y={-30}>
      <Items name="list" width={560} height={120} gap={26} align="center" item={reward(118)} />
    </Note>
    <Note label="lb_section" width={300} y={-310}>
      <Items name="content2" fit height={120} gap={20} align="center" item={reward(104)} />
    </Note>
    <Title text="奖励预览" width={300} y={470} />
    <Caption text="点击空白区域关闭" size={24} y={-510} />
  </node>
);
