/*
 * Previews a promotion: the hero on the left, the medal he will earn on the right, then the
 * changed values, the new skill and the price. The sections are stacked with a gap of 16, so they
 * need no y of their own.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { Diorama } from '#parts/Diorama';
import { ChangeTicket, SkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

/**
 * Two tickets fill a row exactly: 2 × 278 + 8 = 564. The promotion button sits at the bottom of
 * its 112 high section, which leaves 28 free above it.
 */
export default (
  <StackedPanel name="heroUpSectionView" title="狗 将 升 阶" closeName="closeBtn" width={620} gap={16}>
    <Diorama width={564} height={250}>
      <Picture source="hero/new_ui/stage/pedestal_4" width={220} height={86} x={-150} y={-82} />
      <node name="heroDynamicModel" width={200} height={180} anchorY={0} x={-150} y={-64} scale={1.16} HeroDynamicModel={{}} />
      <Picture source={`${KIT}/arrow_right`} width={56} height={56} x={6} y={-40} />
      <Picture source="hero/new_ui/stage/awake_light" width={230} height={230} x={156} y={26} />
      <Picture source="hero/new_ui/stage/pedestal_6" width={220} height={86} x={156} y={-66} />
      <Picture name="img_medal" source="shuzhi/item_sports-medal" width={136} height={136} x={156} y={24} angle={-8} />
    </Diorama>
    <Items name="attrs" type="grid" gap={8} fit width={564} align="center" item={<ChangeTicket width={278} />} />
    <node name="skill_node" width={520} height={100}>
      <Text text="解锁新技能" size={24} color={SOFT_INK} x={-60} align="right" />
      <SkillIcon size={92} x={20} />
    </node>
    <node width={520} height={112}>
      <CostButton name="upSectionButton" text="升 阶" color="purple" width={300} height={84} y={-14} />
    </node>
  </StackedPanel>
);
