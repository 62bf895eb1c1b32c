import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { CostButton, SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/** A key for each level, on a board. */
const level = (
  <node width={132} height={150} PrivilegeItem={{}}>
    <Surface name="node_normal" piece="btn_purple" width={126} height={140} />
    <Surface name="node_select" piece="btn_yellow" width={132} height={150} />
    <Caption name="lb_level" size={26} outline={4} y={48} width={116} height={36} />
    <Picture name="item_icon" width={62} height={62} y={0} />
    <Caption name="item_name" size={20} y={-48} width={116} height={28} />
    <Picture name="lock" source="resources/ui/kit/icon_locked" x={48} y={54} />
  </node>
);

const privilege = (
  <node width={600} height={38} PrivilegeLineItem={{}}>
    <Picture source="shuzhi/item_sparkles" width={28} height={28} x={-286} />
    <node name="rt_desc" anchorX={0} x={-262} GameRichText={{ fontSize: 23, maxWidth: 570 }} />
  </node>
);

export default (
  <Page name="ActView94">
    {pinned({ top: 14, centerX: 0 }, <List name="list_levels" type="row" width={700} height={156} gap={8} item={level} />)}
    {pinned({ top: 184, bottom: 14, centerX: 0 }, (
      <node name="vipPage" width={690} height={552} VipPage={{}}>
        <node width={690} height={552} Widget={{ top: 0, bottom: 0 }} GameSprite={{ source: 'resources/ui/themes/festival/panel', type: 'sliced' }} />
        {pinned({ top: 26, centerX: 0 }, <Caption name="lb_title" size={36} outline={5} width={400} height={50} />)}
        {pinned({ top: 84, bottom: 212, centerX: 0 }, <List name="list_desc" width={610} height={256} gap={2} item={privilege} />)}
        <node width={690} height={0} Widget={{ bottom: 0 }}>
          <Items name="gp_reward" width={400} height={92} x={-116} y={146} gap={10} item={<Item size={90} />} />
          <node name="node_price" x={204} y={140}>
            <node name="showNode1" y={64}>
              <Picture name="icon_price_origin" width={34} height={34} x={-44} />
              <Caption name="lb_price_origin" size={24} color="#FFD9C0" x={14} />
            </node>
            <Surface name="showNode2" piece="bar_red" width={110} height={6} y={64} />
            <node name="node_buy">
              <CostButton name="btn_buy" width={230} height={80} />
            </node>
          </node>
          <Caption name="lb_lock_tip" size={23} color="#FFE27A" x={204} y={146} width={240} height={80} />
          <SmallButton name="btn_recharge" text="去充值" color="yellow" width={240} height={70} size={28} y={52} />
        </node>
      </node>
    ))}
  </Page>
);
