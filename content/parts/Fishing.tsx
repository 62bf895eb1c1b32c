/*
 * Supplies the small pieces of the fishing screens: fish, gear, signs, cards, rows and tabs. Most
 * are a root node with a component for the screen's data and named children to be filled.
 * Positions are reckoned from the middle of the node, so a left edge is `-width / 2`. Two pieces
 * go another way: `FishFigure` and `ThingTab` first build a node and then return a changed copy of
 * it.
 */
import { INK, KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Tab } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** A living fish; the screen gives it the code. `dark`: only its shape is seen. */
export function FishFigure({ dark = false, ...place }: NodeProperties & { dark?: boolean }) {
  const figure = <node width={150} height={110} {...place} GameSpine={{ defaultAnimation: 'daiji' }} FishModelComponent={{}} />;
  // The old components are spread first, or the copy would lose its spine and fish component.
  return dark ? { ...figure, components: { ...figure.components, BlackEffect: { blackFactor: 0.85 } } } : figure;
}

/** A piece of gear in its frame, its level on the corner. */
export function GearSlot({ ...place }: NodeProperties) {
  // The level's pill and label share one centre, so move them together; the label comes later to
  // lie on the pill.
  return (
    <node width={100} height={100} {...place} GameButton={{}} FishingEquipComponent={{}}>
      <Picture name="img_frame" width={96} height={96} />
      <Picture name="img_icon" width={72} height={72} y={8} />
      <Caption name="lb_name" size={22} y={-36} width={104} height={30} />
      <Surface piece="pill_dark" width={44} height={32} x={-30} y={36} />
      <Caption name="lb_level" size={22} x={-30} y={36} width={40} height={28} />
    </node>
  );
}

/** A sign on a round-cornered tile, as they hang over the water. */
export function RoundSign({ icon, text, ...place }: NodeProperties & { icon: string; text: string }) {
  // `icon` is a whole path here, unlike in `SideTile`.
  return (
    <node width={92} height={96} {...place} GameButton={{}}>
      <Surface piece="tile" width={84} height={88} />
      <Picture source={icon} width={56} height={56} y={8} />
      <Caption text={text} size={22} y={-34} width={130} height={30} />
    </node>
  );
}

/** The card of a fish: `FishIconItemComponent` writes on it. */
export function FishCard({ name = 'fishIconItem', named = true, sized = named, ...place }: NodeProperties & { named?: boolean; sized?: boolean }) {
  // `sized` follows `named` unless given, which works only because `named` is read before it.
  // Without a name the card shrinks from 168 to 116 and its pictures drop by 26 to the middle.
  // With a name but no size it keeps 168, and the lowest line stays empty.
  return (
    <node name={name} width={116} height={named ? 168 : 116} {...place} FishIconItemComponent={{}}>
      <Picture name="image_color" width={112} height={112} y={named ? 26 : 0} />
      <Picture name="image_icon" width={124} height={124} y={named ? 28 : 2} />
      <node name="fish_wear_img" x={34} y={named ? 64 : 38}>
        <Surface piece="pill_green" width={48} height={32} />
        <Caption text="缸" size={22} />
      </node>
      {named && <Caption name="label_name" size={22} y={-42} width={130} height={30} />}
      {sized && <Caption name="label_size" size={22} y={-68} width={120} height={28} />}
    </node>
  );
}

/** Name and value of an attribute, one behind the other. */
export function AttrLine({ width = 240, size = 24, color = INK, ...place }: NodeProperties & { size?: number; color?: string }) {
  // Each text gets half the width and starts from its own edge: at 240 they are 120 wide and meet
  // in the middle.
  return (
    <node width={width} height={34} {...place} SimpleAttrComponent={{}}>
      <Text name="attrName" size={size} color={color} align="left" x={-width / 2} width={width * 0.5} height={32} />
      <Text name="attrValue" size={size} color={color} align="right" x={width / 2} width={width * 0.5} height={32} />
    </node>
  );
}

/** One of several things to choose from, in a list that drops down. */
export function ChoiceRow({ width = 260, ...place }: NodeProperties) {
  // At 260 the name ends at 81 and the tick begins at 82, so a wider tick needs a narrower name.
  return (
    <node width={width} height={64} {...place} GameButton={{}} FishingHostListItem={{}}>
      <Surface piece="btn_small_dark" width={width} height={60} />
      <Caption name="lb_choice" size={25} x={-14} y={2} width={width - 70} height={38} />
      <Picture name="img_chosen" source={`${KIT}/check_on`} width={36} height={36} x={width / 2 - 30} y={2} />
    </node>
  );
}

/** The button that lets a list drop down. */
export function DropButton({ name, label, width = 260, ...place }: NodeProperties & { name: string; label: string }) {
  // `label` is the name of the text node, not words to show. The node is 80 high around a ground
  // of 60, so taps count 10 above and below it.
  return (
    <node name={name} width={width} height={80} {...place} GameButton={{}}>
      <Surface piece="inset" width={width} height={60} />
      <Text name={label} size={25} x={-16} width={width - 74} height={38} />
      <Picture source={`${KIT}/arrow_down`} width={36} height={36} x={width / 2 - 28} />
    </node>
  );
}

/** What something gives now, and next. */
export function LevelAttrRow({ width = 276, ...place }: NodeProperties) {
  // All columns are shares of the width. At 276 the attribute ends and the present value begins at
  // -44; the next value ends at 138, the right edge. Arrow and next value sit in `gp_next`, so
  // both can be hidden at once.
  return (
    <node width={width} height={40} {...place} FishingEquipUpgradeViewLevelAttrItem={{}}>
      <Text name="lb_attr" size={23} align="left" x={-width / 2} width={width * 0.34} height={32} />
      <Text name="lb_now" size={23} x={-width * 0.02} width={width * 0.28} height={32} />
      <node name="gp_next" x={width * 0.3}>
        <Picture source={`${KIT}/arrow_right`} width={26} height={26} x={-width * 0.14} />
        <Text name="lb_next" size={24} color="#1F7A2A" x={width * 0.06} width={width * 0.28} height={32} />
      </node>
    </node>
  );
}

/** A task that opens something: what, and how far. */
export function GoalRow({ width = 276, dark = false, ...place }: NodeProperties & { dark?: boolean }) {
  // `dark` turns only the task's text from white to `INK`. The tick is centred 4 beyond the right
  // edge, so it stands out 20 from the row; leave room for it.
  return (
    <node width={width} height={58} {...place} FishBreakThroughTaskItem={{}}>
      <Text name="lb_task" size={23} color={dark ? INK : '#FFFFFF'} align="left" x={-width / 2} y={12} width={width * 0.62} height={32} />
      <Caption name="lb_task_progress" size={23} align="right" x={width / 2 - 18} y={12} width={width * 0.36} height={32} />
      <Bar name="task_bar" color="green" width={width} height={16} y={-14} />
      <Picture name="img_task_done" source={`${KIT}/check_on`} width={32} height={32} x={width / 2 + 4} y={-14} />
    </node>
  );
}

/** A tall tab whose thing lies above its name. */
export function ThingTab({ width = 166, height = 132, thing = 76, ...place }: NodeProperties & { thing?: number }) {
  const tab = <Tab width={width} height={height} size={26} {...place} />;
  // Keys are names of children inside `Tab`. At a height of 132 the icon moves to y = 16.5 and the
  // text to -42, which is 24 above the lower edge.
  const places: Record<string, object> = { icon: { width: thing, height: thing, y: height / 8 }, text: { y: 24 - height / 2 } };
  // Children with other names, or none, find no entry and are copied as they are. If `Tab` renamed
  // its icon or text, the new place would be lost without an error.
  return { ...tab, children: tab.children!.map((child) => ({ ...child, ...places[child.name ?? ''] })) };
}
