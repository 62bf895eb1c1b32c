/*
 * Builds the panel for looking through the fish box. The upper part shows one fish in detail, the
 * lower part a grid of all fish, and a drop-down between them narrows the grid by kind. An empty
 * grid shows a text and leads on to the Fishing module.
 */
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { KIT } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { AttrLine, ChoiceRow, DropButton, FishCard } from '#parts/Fishing';
import { Items, List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * img_chosen lies under the FishCard, so it shows as a frame around the fish. Four fit a row: 4 ×
 * 140 + 3 × 8 = 584 of 600.
 */
const boxed = (
  <node width={140} height={184} GameButton={{ Scale: 0.97 }} FishingBoxListItemComponent={{}}>
    <Surface name="img_chosen" piece="card_active" width={140} height={182} />
    <FishCard />
  </node>
);

/**
 * lb_toast stands for the empty box and node_item_content for a chosen fish. Both are visible from
 * the start and overlap, so code has to hide one. The card is told not to show its name, because
 * lb_fish_name gives it in larger type.
 */
const detail = (
  <node name="fishItem" width={600} height={290} y={348} FishingBoxAttrSubItemRenderComponent={{}}>
    <Caption name="lb_toast" text="这里还没有鱼" size={28} />
    <node name="node_item_content">
      <Picture name="image_color" width={280} height={280} x={-180} y={12} />
      <FishCard named={false} scale={1.5} x={-180} y={20} />
      <Caption name="lb_fish_name" size={32} x={110} y={110} width={340} height={44} />
      <Caption name="lb_fish_size" size={26} x={110} y={68} width={340} height={36} />
      <Items name="list_attr" type="column" gap={0} width={320} height={104} x={110} y={-2} item={<AttrLine width={300} color="#DFFFF6" />} />
      <Caption name="lb_hero_name" size={23} color="#FFE27A" x={-180} y={-112} width={280} height={32} />
      <Caption name="lb_sell" size={23} x={110} y={-68} width={320} height={32} />
      <BigButton name="btn_sell" text="卖 掉" color="blue" size={28} width={220} height={72} x={110} y={-118} />
    </node>
  </node>
);

/**
 * The count is right-aligned at 84 and the maximum left-aligned at 86, so they stay side by side
 * however many digits either has. The list of kinds reaches from 116 down to -236 and so overlaps
 * the grid, which starts at 108; it must come after the grid to be drawn over it, and stays
 * inactive until opened.
 */
export default themed('water', (
  <Panel name="fishingBoxAttrView" title="鱼箱里的" width={660} height={1130}>
    {detail}
    <DropButton name="btn_type" label="lb_btn_type" width={270} x={-160} y={158} />
    <Picture source="fishing/new_ui/bucket" width={48} height={48} x={10} y={158} />
    <Caption name="capacity_lb" size={30} align="right" x={84} y={158} width={60} height={42} />
    <Caption name="capacity_lb_max" size={24} align="left" x={86} y={157} width={70} height={36} />
    <node name="btn_selll_all" width={150} height={80} x={228} y={158} GameButton={{}}>
      <Surface piece="btn_small_blue" width={150} height={62} />
      <Caption text="一起卖" size={25} y={2} width={130} height={36} />
    </node>
    <List name="list_type" type="grid" item={boxed} gap={8} width={600} height={640} y={-212} emptyText="这一种还没有，去钓一条吧" leads={Module.Fishing} />
    <node name="node_list_fish_type" x={-160} y={-60} active={false}>
      <Surface piece="card_dark" width={290} height={352} />
      <Items name="list_fish_type" type="column" gap={4} width={270} height={336} item={<ChoiceRow width={266} />} />
    </node>
    <Picture source={`${KIT}/arrow_down`} active={false} />
  </Panel>
));
