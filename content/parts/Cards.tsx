/*
 * Lays out two offers for the same activity, a card with a picture, descriptions and rewards, and
 * a strip with free rewards, along with the button both use. The nodes carry names and mostly no
 * content of their own, since their texts and pictures are set from outside. In `CardButton` the
 * caller's properties come last, so they can replace even the button component, and the caption
 * shrinks with the button: a width of 210 leaves it 194.
 */
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { IconWithNum } from '#parts/IconWithNum';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Folder of the fixed pictures in both offers; `card_img` and `bg_img` get no source here.
 */
const FOLDER = 'activity/new_ui/92';

/** A button whose ground and text the code sets. */
export const CardButton = ({ name, width = 190, height = 82, size = 32, ...place }: NodeProperties & { size?: number }) => (
  <node name={name} width={width} height={height} CommonButtonComponent={{}} {...place}>
    <node name="spriteBg" width={width} height={height} GameSprite={{ source: 'resources/ui/kit/btn_yellow', type: 'sliced' }} />
    <Caption name="label" size={size} outlineColor={BUTTON_OUTLINE} y={3} width={width! - 16} height={height! - 20} />
  </node>
);

/**
 * One description line in a group of its own: `'01'` gives the group `desc_01_gp` and in it the
 * label `desc_01_lb`. The label has no y, so moving the group moves the line. The x of -86 matches
 * `desc_03_lb`, which stands at y = 50 as the head of the column; 01 and 02 follow at 22 and -6,
 * in steps of 28.
 */
const line = (name: string, y: number) => (
  <node name={`desc_${name}_gp`} y={y}>
    <Caption name={`desc_${name}_lb`} size={22} outline={3.5} align="left" x={-86} width={320} height={30} />
  </node>
);

/** A bird in its loft, and what it lays. */
export const PrivilegeCard = (place: NodeProperties) => (
  <node width={700} height={250} ActView92NewListComp={{}} {...place}>
    <Picture name="bg_img" width={700} height={250} />
    <Picture name="card_img" width={290} height={250} x={-216} y={-6} />
    <Surface piece="btn_orange" width={230} height={56} x={34} y={96} />
    <Caption name="name_lb" size={30} outline={4} outlineColor={BUTTON_OUTLINE} x={34} y={99} width={210} height={46} />
    <Caption name="desc_03_lb" size={22} outline={3.5} color="#FFE98A" align="left" x={-86} y={50} width={300} height={30} />
    {line('01', 22)}
    {line('02', -6)}
    <Items name="reward_list" width={240} height={72} x={30} y={-64} gap={10} item={<Item size={72} />} />
    <node name="count_down_gp" x={258} y={92}>
      <Surface piece="pill_dark" width={150} height={42} />
      <Caption name="count_down_lb" size={23} outline={3} color="#8CF07A" width={140} height={34} />
    </node>
    <node name="resource_bg" x={258} y={52}>
      <Picture source={`${FOLDER}/note`} width={152} height={92} />
      <Text text="立即获得" size={22} color="#A8381A" y={18} angle={-4} width={130} height={32} />
      <Items name="resource_list" width={130} height={40} y={-14} gap={0} item={<IconWithNum size={36} width={110} height={40} />} />
    </node>
    <Caption name="reward_tip_lb" text="每日可领" size={22} outline={3.5} color="#FFE98A" x={250} y={-12} />
    <CardButton name="get_btn" x={250} y={-68} />
    <Picture name="red_point_img" x={338} y={-36} />
  </node>
);

/** Of all that is free. */
export const FreeEggs = (place: NodeProperties) => (
  <node {...place}>
    <Picture source={`${FOLDER}/boards`} width={700} height={140} />
    <Picture source={`${FOLDER}/basket`} width={168} height={160} x={-262} y={10} />
    <Caption text="每天一篮，不用买" size={24} color="#FFE98A" align="left" x={-160} y={40} width={260} height={34} />
    <Items name="free_reward_list" width={260} height={74} x={-30} y={-18} gap={10} item={<Item size={74} />} />
    <CardButton name="free_get_btn" x={228} y={-4} width={210} />
    <node name="free_red_point_img" x={326} y={34}>
      <Picture source="resources/ui/kit/red_dot" width={32} height={32} />
    </node>
  </node>
);
