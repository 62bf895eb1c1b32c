/*
 * Lays out a page with a row of levels on top and, below it, the shelves of what the chosen level
 * brings, with a footer for today's extras, the reward and its price. The two item trees above the
 * page are handed to the lists as patterns, so each list repeats its pattern for its entries. The
 * layout itself holds no data: captions and pictures without text or source wait to be filled by
 * the components attached to their nodes, which find them by `name`. Renaming a node therefore
 * breaks that link, while moving it within its parent does not.
 */
import { pinned } from '#content/parts/pinned';
import { CostButton, SmallButton } from '#parts/Button';
import { PaintedPage, Paws } from '#parts/hub/ListPage';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * Folder of this page's own art. The lock and the arrow come from the shared kit instead, so they
 * keep their full path.
 */
const VIP = 'activity/new_ui/94';
/** The tag of a room's key for each level. */
const level = (
  <node width={132} height={108} PrivilegeItem={{}}>
    <Picture name="node_normal" source={`${VIP}/tag_off`} />
    <Picture name="node_select" source={`${VIP}/tag_on`} />
    <Caption name="lb_level" size={28} outline={5} y={24} width={116} height={40} />
    <Picture name="item_icon" width={40} height={40} x={-42} y={-18} />
    <Caption name="item_name" size={20} align="left" x={-20} y={-18} width={82} height={40} />
    <Picture name="lock" source="resources/ui/kit/icon_locked" width={34} height={34} x={50} y={42} />
  </node>
);

/** A thing on its shelf; what it adds to today's hangs from it on a green tag. */
const privilege = (
  <node width={212} height={104} PrivilegeLineItem={{}}>
    <node name="gp_line">
      <Picture name="img_thing" x={44} y={2} />
      <node name="rt_desc" anchorX={0} x={88} y={4} GameRichText={{ fontSize: 21, maxWidth: 122 }} />
      <Surface name="gp_more" piece="btn_small_green" width={78} height={32} x={44} y={-34}>
        <Caption name="lb_more" size={20} outline={3} outlineColor="#226317" y={2} width={70} height={26} />
      </Surface>
    </node>
  </node>
);

/**
 * Later siblings are drawn over earlier ones, so the trolley comes before the shelves and the
 * shelves before the things. The level row ends at 8 + 110 = 118, ten above the page that begins
 * at 128. In the grid three things fit side by side: 3 * 212 + 2 * 4 = 644 of 650. `showNode2` is
 * the red stroke through the old price; it is a sibling of `showNode1`, not its child, so both
 * have to be shown or hidden together. `lb_lock_tip` stands on the same spot as `node_price`, (84,
 * 46), and the two would overlap if both were visible.
 */
export default (
  <PaintedPage name="ActView94" colors={['#5A1A50', '#7A2450']}>
    <Paws />
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Picture source={`${VIP}/carpet`} anchorY={0} />
    </node>
    {pinned({ top: 8, centerX: 0 }, <List name="list_levels" type="row" width={700} height={110} gap={8} item={level} />)}
    {pinned({ top: 128, bottom: 0, centerX: 0 }, (
      <node name="vipPage" width={720} height={622} VipPage={{}}>
        {pinned({ top: 0, bottom: 112, centerX: 0 }, <node width={692} height={510} GameSprite={{ source: `${VIP}/trolley`, type: 'sliced' }} />)}
        {/* `VipPage` tells where they are. */}
        <node name="gp_shelves" width={720} height={0} Widget={{ top: 0 }}>
          {[0, 1, 2].map(() => <Picture source={`${VIP}/shelf`} />)}
        </node>
        <node width={720} height={0} Widget={{ top: 0 }}>
          <Surface piece="title" width={280} height={68} y={-20}>
            <Caption name="lb_title" size={34} outline={5} outlineColor="#7E4508" y={3} width={256} height={48} />
          </Surface>
        </node>
        {pinned({ top: 38, bottom: 176, centerX: 0 }, (
          <Items name="list_desc" type="grid" width={650} height={390} gapX={4} gapY={6} item={privilege} />
        ))}
        <node width={720} height={0} Widget={{ bottom: 0 }}>
          <node name="gp_today" width={400} height={36} y={160} Layout={{ type: 'row', align: 'center', gapX: 10 }}>
            <Surface piece="btn_small_green" width={44} height={34}>
              <Picture source="resources/ui/kit/arrow_up" width={26} height={26} y={2} />
            </Surface>
            <Caption name="lb_today" size={24} color="#FFFBE0" outline={4} outlineColor="#6A3A08" />
          </node>
          <Picture source={`${VIP}/bellhop`} x={-190} y={136} />
          <Items name="gp_reward" width={320} height={92} x={-190} y={54} gap={10} align="center" item={<Item size={92} />} />
          <node name="node_price" x={84} y={46}>
            <node name="showNode1" y={80}>
              <Picture name="icon_price_origin" width={32} height={32} x={-40} />
              <Caption name="lb_price_origin" size={23} color="#FFD9C0" x={14} />
            </node>
            <Surface name="showNode2" piece="bar_red" width={100} height={6} y={80} />
            <node name="node_buy">
              <CostButton name="btn_buy" width={168} height={80} size={28} />
            </node>
          </node>
          <Caption name="lb_lock_tip" size={22} color="#FFE27A" outline={3} x={84} y={46} width={172} height={92} />
          <SmallButton name="btn_recharge" text="去充值" color="yellow" width={166} height={84} size={32} x={262} y={46} />
        </node>
      </node>
    ))}
  </PaintedPage>
);
