/*
 * Lays out the offer as one stack from back to front: shop, hero, awning, title, rewards, price
 * and the buttons. What changes at run time has a name for the screen to find. `ownTitle` is
 * compared with `undefined`, so an empty text still makes a `StallName`; that sign comes before
 * `gp_title` and `titleTxt` and would be covered by them where they are present.
 */
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { PriceButton, Stall, StallName, Struck } from '#parts/Offers';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * Folder of the shop and its awning; light and effects have full paths of their own. The hero's
 * `anchorY` of 0 puts the feet on -154, so another scale doesn't lift them.
 */
const SHOP = 'activity/new_ui/2';

/** The offer after the first recharge. `ownTitle`: where the zone leaves out awning and sign. */
export const ShopWindow = ({ name, ownTitle }: { name: string; ownTitle?: string }) => (
  <Stall name={name} light="activity/new_ui/16/mango">
    <Picture source={`${SHOP}/shop`} width={700} height={1010} y={-70} />
    <node name="BG_Effect_role" y={60} scale={1.6} GameSpine={{ source: 'activity/spine/ui_chuxian_02/ui_chuxian_02' }} />
    <node name="heroDynamicModel" width={320} height={400} anchorY={0} y={-154} scale={2.7} HeroDynamicModel={{}} />
    <Picture name="topBg" source={`${SHOP}/awning`} width={720} height={170} y={378} />
    <node name="BG_Effect_lable" y={500} GameSpine={{ source: 'activity/spine/ui_chuxian_01/ui_chuxian_01' }} />
    {ownTitle !== undefined && <StallName text={ownTitle} y={508} />}
    <node name="gp_title" y={500}>
      <Picture source="resources/ui/props/sheet-board" width={470} height={110} />
    </node>
    <Text name="titleTxt" text="首充特惠" size={58} color="#5A2A12" y={502} width={420} height={80} />
    <Items name="rewardList" width={600} height={120} gap={26} align="center" y={-314} item={<Item size={112} />} />
    <node y={-408}>
      <Caption text="新朋友进店价" size={26} outline={4} x={-116} width={220} height={40} />
      <Struck name="lb_oldPrice" x={98} size={30} />
    </node>
    <PriceButton name="buyBtn" y={-492} />
    <CloseButton name="closeBtn" x={310} y={584} />
  </Stall>
);
