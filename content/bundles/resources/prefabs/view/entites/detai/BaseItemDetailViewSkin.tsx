/*
 * Describes the item detail panel as a stack of sections: facts, description, limits, sale value,
 * preview, sources and the operating buttons. Sections that do not concern an item are separate
 * named groups, so each can be hidden as a whole. Sources are shown as arms on a signpost, built
 * from `way`, and the `btn_show_way` button stands below them. The two big buttons have no text
 * here and need one from code.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton, SmallButton } from '#parts/Button';
import { Facts } from '#parts/Facts';
import { IconWithNum } from '#parts/IconWithNum';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { NumberChooser } from '#parts/NumberChooser';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * On an arm, `lb_lock` and `img_go` share the right end and overlap around x 152 to 190, so a way
 * should show either its lock text or its arrow.
 */
const post = 'resources/new_ui/signpost';

/** An arm of the signpost, pointing to a place. */
const way = (
  <node width={480} height={92}>
    <Picture name="img_arm" source={`${post}/arm`} width={480} height={92} />
    <Picture name="img_icon" width={60} height={60} x={-178} y={4} />
    <Caption name="lb_name" size={28} align="left" x={-136} y={4} width={150} height={46} />
    <Caption name="lb_lock" size={22} align="right" x={190} y={4} width={172} height={50} color="#FFE3B8" />
    <Picture name="img_go" source={`${post}/go`} width={40} height={40} x={172} y={4} />
  </node>
);

/**
 * The post behind the arms is sliced and sits on the fitted column, so it stretches with the
 * number of ways. Three arms take 3 * 92 + 2 * 4 = 284, and with 24 above and 18 below the post
 * becomes 326 high. This depends on `fit` on `gp_ways` as well as on the node around it.
 */
export default (
  <StackedPanel name="BaseItemDetailViewSkin" title="物品详情" width={600}>
    <Facts width={500} />
    <Text name="lb_desc" size={24} align="left" anchorX={0.5} width={500} />
    <Text name="lb_dt" size={22} color="#C8321E" width={500} />
    <node name="gp_limit" width={500} height={32}>
      <Text name="lb_limit" size={23} color={SOFT_INK} width={500} height={32} />
    </node>
    <node name="gp_tips" width={500} height={60}>
      <Text text="请在活动期间进行兑换，活动结束后道具将无法使用" size={22} color="#C8321E" width={500} height={60} />
    </node>
    <node name="gp_sell_reward" width={500} height={44} Layout={{ type: 'row', gapX: 10, align: 'center' }}>
      <Text text="卖掉一个可得" size={23} color={SOFT_INK} />
      <IconWithNum name="res_item" size={40} width={150} height={44} />
    </node>
    <node name="gp_reward" width={540} Layout={{ type: 'column', fit: true, gapY: 8 }}>
      <Text text="预览" size={24} color={SOFT_INK} />
      <Items name="list_reward" type="row" scrolls align="center" width={520} height={172} gap={14} item={<Item size={110} showName />} />
    </node>
    <node name="gp_access" width={540} Layout={{ type: 'column', fit: true, gapY: 6 }}>
      <Text text="获取来源" size={26} />
      <node width={480} GameSprite={{ source: `${post}/post`, type: 'sliced' }} Layout={{ type: 'column', fit: true, paddingTop: 24, paddingBottom: 18 }}>
        <Items name="gp_ways" type="column" width={480} gap={4} fit item={way} />
      </node>
    </node>
    <SmallButton name="btn_show_way" text="查看来源" color="blue" width={200} />
    <node name="gp_oper" width={560} Layout={{ type: 'column', fit: true, gapY: 16 }}>
      <NumberChooser name="mult_opt_group" />
      <node width={560} height={80} Layout={{ type: 'row', gapX: 30, align: 'center' }}>
        <BigButton name="btn_left" color="blue" width={230} />
        <BigButton name="btn_right" width={230} />
      </node>
    </node>
    <SmallButton name="quickAddResBtn" text="数量+1000" color="purple" width={180} />
  </StackedPanel>
);
