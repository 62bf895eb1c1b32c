import { KIT } from '#content/parts/palette';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

export default (
  <node name="playerLevelUpPanel" width={600} height={440}>
    <node name="light" y={200} scale={3} GameSpine={{ source: 'resources/spine/new_ui/ui_shengxing/ui_shengxing' }} />
    <StackedPanel title="等级提升" closable={false} gap={24}>
      <Surface piece="card" width={520} height={120}>
        <Text text="等级" size={28} x={-180} />
        <Caption name="lb_oldLevel" size={48} x={-60} />
        <Picture source={`${KIT}/arrow_right`} x={40} />
        <Caption name="lb_newLevel" size={60} color="#FFE27A" x={140} />
      </Surface>
      <Items name="gp_rewards" width={520} height={110} gap={14} align="center" item={<Item size={100} />} itemComponent="BaseItem" />
      <node name="gp_unlock" width={520} height={40} Layout={{ type: 'row', gapX: 4, align: 'center' }}>
        <Text name="lb_module" size={24} />
        <Text name="lb_desc" text="达到" size={24} />
        <Text name="lb_unlock" size={28} color="#E0432F" />
        <Text text="级解锁" size={24} />
      </node>
    </StackedPanel>
    <Caption text="点击任意空白地方关闭" size={22} y={-270} />
  </node>
);
