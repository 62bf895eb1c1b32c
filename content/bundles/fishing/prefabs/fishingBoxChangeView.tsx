/*
 * Builds the panel for a full fish box: the new catch on top, and below it the fish already in the
 * box, each with a button to give up its place.
 */
import { themed } from '#content/parts/themed';
import { SmallButton } from '#parts/Button';
import { AttrLine, FishCard, FishFigure } from '#parts/Fishing';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Card } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/**
 * Exported, so a change here reaches its importers too. The card leaves out the size because
 * lb_fish_size shows it beside the fish.
 */
export const fishRow = (
  <node width={590} height={176} FishingBoxChangeFishItemRenderComponent={{}}>
    <Card width={590} height={172} />
    <FishCard sized={false} x={-220} y={-2} />
    <Text name="lb_fish_size" size={25} align="left" x={-140} y={56} width={200} height={34} />
    <Items name="list_attr" type="column" gap={0} width={230} height={104} x={-24} y={-18} item={<AttrLine width={230} />} />
    <SmallButton name="btn_change" width={136} height={76} x={204} />
  </node>
);

/**
 * The list scrolls because it holds only three full rows: 3 × 176 + 2 × 10 = 548, while four need
 * 734 of the 690. It begins at 165, just under the warning that the replaced fish is sold.
 */
export default themed('water', (
  <Panel name="fishingBoxChangeView" title="鱼箱满了" width={660} height={1120}>
    <Picture name="img_gleam" width={330} height={330} x={-170} y={346} />
    <FishFigure name="new_fish" scale={1.7} x={-170} y={350} />
    <Surface piece="pill_dark" width={310} height={50} x={140} y={452} />
    <Caption name="lb_new_name" size={31} outline={0} x={140} y={452} width={286} height={46} />
    <Caption name="lb_new_size" size={26} color="#FFE9A8" x={140} y={410} width={310} height={36} />
    <Items name="list_new_attr" type="column" gap={0} width={260} height={104} x={140} y={334} item={<AttrLine width={260} color="#FFFFFF" />} />
    <Caption name="lb_full" size={27} y={228} width={600} height={40} />
    <Caption text="被换下的鱼会直接卖掉" size={23} y={192} width={600} height={34} />
    <Items name="list_fish" type="column" gap={10} scrolls width={600} height={690} y={-180} item={fishRow} />
  </Panel>
));
