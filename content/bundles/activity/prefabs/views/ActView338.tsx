/*
 * Shows a rune exchange with the source rune on the left and the target on the right, each side
 * having a slot above and an attribute card below. Both halves use a sign, -1 or 1, to mirror the
 * same layout around the centre. The workshop scene is scaled as one group, while the resource
 * counter and the bottom controls are pinned outside it and keep their full size.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { CostButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Picture, Surface } from '#parts/Picture';
import { RuneAttributes } from '#parts/Runes';
import { Caption, Text } from '#parts/Text';

/**
 * One row per slot: item name, mask name, add-icon name and side. The row's index also chooses the
 * lantern picture, so swapping the rows would swap the lanterns as well as the drawing order.
 */
const SIDES = [['originRuneItem', 'item_mask0', 'img_add_0', -1], ['targetRuneItem', 'item_mask1', 'img_add_1', 1]] as const;

/** What a rune gives, before and after. */
const card = (label: string, attributes: string, color: string, side: number) => (
  <node x={side * 182}>
    <Surface piece="card" width={316} height={116} />
    <Text name={label} size={28} color={color} y={34} width={290} height={40} />
    <RuneAttributes name={attributes} width={286} y={-22} />
  </node>
);

/**
 * Scales multiply through the nesting: the hero is drawn at 0.88 * 1.9, about 1.67, and a slot at
 * x 250 ends up 220 from the centre. The mask follows the item in each slot and therefore covers
 * it, add icon included. The sp_active effect starts with opacity 0, so it is present but unseen.
 * In the bottom block the cards sit at x -182 and 182, which leaves 24 between each card's inner
 * edge and the centre, where the arrow goes.
 */
export default (
  <Page name="ActView338">
    {pinned({ top: -6, centerX: 0 }, <Picture source="activity/new_ui/338/works" width={720} height={1100} />)}
    <node y={112} scale={0.88}>
      <node y={-64} scale={1.9}>
        <node width={120} height={150} anchorY={0} RoleSpine={{ source: 'model/hero_34/hero_34', defaultAnimation: 'daiji' }} />
      </node>
      <Picture source="activity/new_ui/338/vat" width={600} height={300} y={-136} />
      <Text text="种类换新，等级不变" size={28} color="#6A2A1E" y={-180} width={330} height={40} />
      <node name="sp_active" y={-60} opacity={0} GameSpine={{ source: 'activity/new_ui/338/spine/ui_fwjh/ui_fwjh' }} />
      {SIDES.map(([item, mask, add, side], place) => (
        <node x={side * 250} y={90}>
          <Picture source={`activity/new_ui/338/lantern_${place}`} y={40} />
          <Item name={item} size={112} tappable={false} />
          <node name={mask} width={146} height={146}>
            <Picture name={add} source="resources/ui/kit/icon_add" width={64} height={64} />
          </node>
        </node>
      ))}
    </node>
    {pinned({ top: 12, left: 12 }, (
      <node name="resourceBarItem" width={160} height={50} ResourceBarItemComponent={{}}>
        <Surface piece="pill_dark" width={160} height={46} />
        <Picture name="img_icon" width={42} height={42} x={-54} />
        <Caption name="lb_num" size={25} outline={3} x={16} width={100} height={34} />
        <node name="btn_add" active={false} />
      </node>
    ))}
    {pinned({ bottom: 0, centerX: 0 }, (
      <node width={720} height={140}>
        <node y={122}>
          {card('lb_origin', 'origin_attributes', '#A8183E', -1)}
          <Picture source="resources/ui/kit/arrow_right" width={62} height={62} />
          {card('lb_target', 'target_attributes', '#2A5AA8', 1)}
        </node>
        <node name="btn_help" width={80} height={80} x={-314} y={-14} GameButton={{}}>
          <Picture source="resources/ui/kit/help" width={60} height={60} />
        </node>
        <CostButton name="btn_displace" text="置 换" width={590} height={88} size={38} x={38} y={-14} />
      </node>
    ))}
  </Page>
);
