/*
 * Builds the panel where a bait is chosen, one row for each kind with its picture, stock,
 * description and a button to use it.
 */
import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { SmallButton } from '#parts/Button';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Card } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/**
 * The count comes after the picture and is drawn over its lower part. The description ends at 126
 * and the button starts at 144, so there are only 18 units to widen either.
 */
const tin = (
  <node width={590} height={146}>
    <Card width={590} height={142} />
    <Picture name="img_frame" width={108} height={108} x={-224} />
    <Picture name="img_bait" width={80} height={80} x={-224} y={4} />
    <Caption name="lb_num" size={24} x={-224} y={-40} width={120} height={32} />
    <Text name="lb_name" size={28} align="left" x={-154} y={36} width={230} height={38} />
    <Text name="lb_desc" size={22} color={SOFT_INK} align="left" x={-154} y={-20} width={280} height={66} />
    <SmallButton name="btn_use" width={136} height={76} x={212} />
  </node>
);

/**
 * Four rows fit the list: 4 × 146 + 3 × 12 = 620 of 630.
 */
export default themed('water', (
  <Panel name="fishingBaitView" title="鱼饵" width={660} height={750}>
    <Items name="list_bait" type="column" gap={12} width={600} height={630} y={-20} item={tin} />
  </Panel>
));
