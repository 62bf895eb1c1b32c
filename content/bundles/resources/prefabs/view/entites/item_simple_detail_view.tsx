import { SOFT_INK } from '#content/parts/palette';
import { BigButton, SmallButton } from '#parts/Button';
import { Facts } from '#parts/Facts';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

/** A speech bubble, as high as what there is to say; its tail points at the tapped icon. */
export default (
  <node name="item_simple_detail_view" width={540} height={300}>
    <node
      name="gp_main"
      width={540}
      GameSprite={{ source: 'resources/ui/kit/bubble', type: 'sliced' }}
      Layout={{ type: 'column', fit: true, gapY: 14, paddingTop: 26, paddingBottom: 26 }}
    >
      <Facts width={484} />
      <Text name="lb_desc" size={24} align="left" anchorX={0.5} width={484} />
      <node name="gp_preview" width={484} Layout={{ type: 'column', fit: true, gapY: 8 }}>
        <Text text="预览" size={22} color={SOFT_INK} />
        <List name="gp_reward" type="grid" width={484} height={160} gapX={16} gapY={10} padding={5} item={<Item size={150} />} />
      </node>
      <node width={500} height={72} Layout={{ type: 'row', gapX: 14, align: 'center' }}>
        <SmallButton name="btn_probability" text="情报概率" color="blue" width={150} />
        <SmallButton name="btn_left" color="green" width={150} />
        <BigButton name="ColorBtn" text="查看来源" size={28} width={210} height={72} />
        <SmallButton name="quickAddResBtn" text="数量+1000" color="purple" size={20} width={120} />
      </node>
    </node>
    <Picture name="img_tail" source="resources/ui/kit/bubble_tail" />
  </node>
);
