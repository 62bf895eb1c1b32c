import { SOFT_INK } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { ChangeRow, SkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Text } from '#parts/Text';

export default (
  <Panel name="heroUpSectionView" title="狗 将 升 阶" closable={false} width={600} height={690}>
    <Items name="attrs" type="column" gap={4} width={520} height={280} y={140} item={<ChangeRow width={520} />} />
    <node name="skill_node" y={-90}>
      <Text text="解锁新技能" size={24} color={SOFT_INK} x={-60} align="right" />
      <SkillIcon size={92} x={20} />
    </node>
    <CostButton name="upSectionButton" text="升 阶" color="purple" width={300} height={84} y={-240} />
    <CloseButton name="closeBtn" x={278} y={329} />
  </Panel>
);
