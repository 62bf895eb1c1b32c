/*
 * Describes a piece of equipment on a sewn label: the item with its name and level, then its
 * upgrade values, then the suit it belongs to. Two taped seams divide the parts.
 */
import { SOFT_INK } from '#content/parts/palette';
import { AttrLine } from '#parts/Growth';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Suit } from '#parts/Suit';
import { Text } from '#parts/Text';

/**
 * Shared by seams, values and suit, so that their edges line up; it leaves 50 on either side of
 * the label. Two values fill it exactly: 2 × 274 + 12 = 560.
 */
const WIDTH = 560;

/** Between two seams. */
const heading = (text: string, y: number) => (
  <node y={y}>
    <Picture source="heroEquip/new_ui/tailor/seam" width={WIDTH} height={12} />
    <node width={150} height={34} GameSprite={{ source: 'heroEquip/new_ui/tailor/tape', type: 'sliced' }}>
      <Text text={text} size={22} color="#FFFFFF" y={1} />
    </node>
  </node>
);

/**
 * The item is a mere picture here: it takes no taps and shows no count.
 */
export default (
  <node name="equipDetailPanel" width={660} height={600}>
    <node width={660} height={600} GameSprite={{ source: 'heroEquip/new_ui/tailor/label', type: 'sliced' }} />
    <Item name="item" size={124} tappable={false} showNum={false} x={-212} y={184} />
    <Text name="equipName" size={32} align="left" x={-128} y={208} width={370} height={44} />
    <Text name="equipLevel" size={24} color={SOFT_INK} align="left" x={-128} y={162} width={370} height={34} />
    {heading('升级属性', 88)}
    <Items name="attrList" gap={12} align="center" width={WIDTH} height={50} y={30} item={<AttrLine width={274} />} />
    {heading('套装属性', -30)}
    <Suit width={WIDTH} y={-156} />
    <CloseButton x={300} y={270} />
  </node>
);
