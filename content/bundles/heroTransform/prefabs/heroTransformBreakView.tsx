/*
 * Announces a finished stage, lists the attributes gained and offers three skills to pick from
 * before the button confirms.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';
import { AttrGain } from '#parts/Transform';

const LABEL = 'heroTransform/new_ui/label';

/**
 * One skill on offer. Its ground is named and 4 lower than the node, and both texts start at -156,
 * clear of the icon that ends at -172.
 */
const buff = (
  <node width={580} height={142} TransformBuffItem={{}}>
    <node name="ground" width={580} height={138} GameSprite={{ source: LABEL, type: 'sliced' }} />
    <Picture name="buffIcon" width={92} height={92} x={-218} />
    <Text name="buffName" size={28} align="left" x={-156} y={36} width={410} height={38} />
    <Text name="buffDesc" size={22} color={SOFT_INK} align="left" x={-156} y={-18} width={414} height={66} />
  </node>
);

/**
 * The list height is made for three offers: 3 * 142 + 2 * 10 = 446. Four gains of 148 with gaps of
 * 8 take 616 of the 620 above.
 */
export default (
  <StackedPanel name="heroTransformBreakView" title="焕 然 一 新" width={660} gap={18}>
    <Text name="lbStage" size={28} width={580} height={40} />
    <Items name="listAttr" width={620} height={64} gap={8} align="center" item={<AttrGain width={148} />} />
    <Text text="洗出了三件本领，挑一件穿上吧" size={24} color={SOFT_INK} width={580} height={34} />
    <Items name="listBuff" type="column" gap={10} width={580} height={446} item={buff} />
    <BigButton name="btnSure" text="就穿这件" />
  </StackedPanel>
);
