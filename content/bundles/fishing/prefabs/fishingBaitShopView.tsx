/*
 * Builds the bait shop: a guest with a speech bubble, the purse, and a grid of goods. Each of the
 * goods is a template for ShopUIItem, with sold-out, discount and lock nodes that start inactive.
 */
import { themed } from '#content/parts/themed';
import { CostButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Card } from '#parts/Pieces';
import { ResourceBar } from '#parts/ResourceBar';
import { Caption, Text } from '#parts/Text';

/**
 * The measures of one of the goods, from which card, captions and button derive theirs. Three fit
 * a row: 3 × 188 + 2 × 14 = 592 of 600. The card is 24 shorter and raised by 12, so it keeps the
 * top edge and leaves room below, where the purchase button hangs 19 over its lower edge.
 */
const [WIDTH, HEIGHT] = [188, 282];

/** What floats on a raft of its own. */
const goods = (
  <node width={WIDTH} height={HEIGHT} ShopUIItem={{}}>
    <Card width={WIDTH} height={HEIGHT - 24} y={12} />
    <Picture name="frame" active={false} />
    <node name="gp_goods" y={36}>
      <Item name="baseItemNode" size={104} y={14} />
      <Caption name="lab_name" size={23} y={84} width={WIDTH - 16} height={32} />
      <Caption name="lb_limit" size={22} y={-56} width={WIDTH - 16} height={30} />
    </node>
    <node name="gp_sold" y={30} active={false}>
      <Caption text="已售罄" size={28} />
    </node>
    <node name="gp_discount" active={false}>
      <Caption name="blb_discount" size={22} />
    </node>
    <node name="gp_effect" active={false} />
    <node name="gp_lock" width={WIDTH} height={90} y={30} active={false} GameButton={{}}>
      <Caption name="lb_lock" size={22} width={WIDTH - 20} height={60} />
    </node>
    <Caption name="lb_time" size={22} active={false} />
    <CostButton name="node_purchase" text="购 买" color="yellow" size={26} width={WIDTH - 16} height={76} y={-98} />
  </node>
);

/**
 * The panel's own close button is off because this one must carry the name _backBtn. The grid is
 * 620 high and holds two full rows, 2 × 282 + 14 = 578.
 */
export default themed('water', (
  <Panel name="fishingBaitShopView" title="鱼饵店" closable={false} guest="hero_12" width={660} height={900}>
    <CloseButton name="_backBtn" x={308} y={434} />
    <Surface piece="bubble" width={420} height={92} x={70} y={330}>
      <Text text="这里只收渔币，不收鱼。鱼会回头买自己。" size={24} width={380} height={72} />
    </Surface>
    <ResourceBar x={150} y={250} width={200} />
    <Items name="list_goods" type="grid" gap={14} width={600} height={620} y={-100} item={goods} />
  </Panel>
));
