/*
 * Draws a coin machine with three reward shelves and two coin buttons beside them. Both groups
 * come from small functions that turn a number into a position and into node names, so the
 * numbering is part of the contract with whatever looks the nodes up.
 */
import { SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Stall, StallName } from '#parts/Offers';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const MACHINE = 'activity/new_ui/3';

/**
 * Tiers count from 1, so the first shelf stays at y 108 and the next two land at -88 and -284.
 */
const shelf = (tier: number) => (
  <node x={-60} y={108 - (tier - 1) * 196}>
    <Items name={`list_tier${tier}`} width={270} height={104} gap={14} x={-92} y={6} item={<Item size={102} />} />
    <SmallButton name={`btn_tier${tier}`} size={26} width={176} height={78} x={140} y={4} />
  </node>
);
/**
 * Slots count from 0, unlike the shelves: btn_index0 is at y -14 and btn_index1 at -206. The lit
 * coin lies exactly over the unlit one, so hiding img_lit is enough to show the coin as off.
 */
const slot = (index: number) => (
  <node name={`btn_index${index}`} width={104} height={176} x={265} y={-14 - index * 192} GameButton={{}}>
    <Picture source={`${MACHINE}/coin_off`} width={96} height={96} y={26} />
    <Picture name="img_lit" source={`${MACHINE}/coin_on`} width={96} height={96} y={26} />
    <Picture source={`${MACHINE}/slot`} width={60} height={20} y={26} />
    <Text name="lb_amount" size={26} color="#8A2A1E" y={-48} width={98} height={38} />
  </node>
);

export default (
  <Stall name="ActView3" light={`${MACHINE}/light`}>
    <Picture source={`${MACHINE}/machine`} width={720} height={1120} y={-20} />
    <StallName text="充值谢礼" size={62} y={318} />
    <Caption name="lb_paid" size={26} outline={4} color="#FFF3D9" y={244} width={560} height={40} />
    {[1, 2, 3].map(shelf)}
    {[0, 1].map(slot)}
    <Caption text="充够这个数，连着三天有谢礼" size={26} color="#FFE9C8" x={-60} y={-470} width={360} height={40} />
    <CloseButton x={310} y={500} />
  </Stall>
);
