import { SOFT_INK } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { ChangeRow, SkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

export default (
  <StackedPanel name="heroUpSectionView" title="狗 将 升 阶" closeName="closeBtn" gap={20}>
    <node width={520} height={196}>
      <Surface piece="inset" width={520} height={190} />
      <Picture source="hero/new_ui/stage/pedestal_6" width={220} height={86} x={-90} y={-56} />
      <node name="heroDynamicModel" width={200} height={180} anchorY={0} x={-90} y={-38} scale={1.02} HeroDynamicModel={{}} />
      <Picture name="img_medal" source="shuzhi/item_sports-medal" width={124} height={124} x={130} y={6} angle={-8} />
    </node>
    <Items name="attrs" type="column" gap={4} fit width={520} item={<ChangeRow width={520} />} />
    <node name="skill_node" width={520} height={100}>
      <Text text="解锁新技能" size={24} color={SOFT_INK} x={-60} align="right" />
      <SkillIcon size={92} x={20} />
    </node>
    <node width={520} height={112}>
      <CostButton name="upSectionButton" text="升 阶" color="purple" width={300} height={84} y={-14} />
    </node>
  </StackedPanel>
);
