import { INK, KIT, SOFT_INK } from '#content/parts/palette';
import { SkillIcon } from '#parts/Growth';
import { Text } from '#parts/Text';

/** As high as the text needs. */
export default (
  <node name="skillDetailPanel" width={560} GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }}
    Layout={{ type: 'column', fit: true, gapY: 16, paddingTop: 36, paddingBottom: 44, align: 'center' }}>
    <node width={480} height={100}>
      <SkillIcon size={96} x={-190} badge={false} tappable={false} />
      <Text name="skillName" size={30} color={INK} align="left" x={-124} y={18} width={340} height={40} />
      <Text name="skillType" size={24} color={SOFT_INK} align="left" x={-124} y={-22} />
    </node>
    <Text name="skillDesc" size={24} color={INK} align="left" width={480} />
    <Text name="unlockTxt" size={24} color="#C8321E" width={480} />
  </node>
);
