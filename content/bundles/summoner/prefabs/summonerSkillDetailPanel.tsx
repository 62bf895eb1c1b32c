/*
 * Extends the shared skill sheet with a heading, an attribute list and a learning button that
 * carries a cost.
 */
import { SOFT_INK } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { AttrLine, SkillSheet } from '#parts/Growth';
import { Text } from '#parts/Text';

/**
 * The attribute line is copied and renamed item as the list's sample, and the list's height
 * follows its lines.
 */
export default (
  <SkillSheet name="summonerSkillDetailPanel">
    <node name="AttrGroup" width={480} height={30}>
      <Text text="基础属性" size={24} color={SOFT_INK} />
    </node>
    <node name="attrList" width={450} Layout={{ type: 'column', fit: true, gapY: 6 }} ListView={{}}>
      {{ ...<AttrLine width={450} height={48} />, name: 'item' }}
    </node>
    <node name="btnGroup" width={480} height={116}>
      <CostButton name="activeBtn" text="学 习" width={280} height={84} y={-10} />
    </node>
  </SkillSheet>
);
