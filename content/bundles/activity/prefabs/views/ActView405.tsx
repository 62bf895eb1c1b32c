/*
 * Puts a bounty board together from shared bounty parts and adds its own poster, price button and
 * prize list. The crowd comes first and so stands behind the board, which hangs from the top edge
 * at a fixed 720 by 750.
 */
import { pinned } from '#content/parts/pinned';
import { Page, Taken } from '#parts/Activity';
import { BountyCrowd, BountyHead, BountyProgress } from '#parts/Bounty';
import { CostButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * The poster is drawn from folder 352, so a change to that picture shows here too.
 */
const BOARD = 'activity/new_ui/352';

/**
 * The button and the taken mark share the spot 196, -95 inside the progress part. The mark comes
 * second and lies over the button, so their order matters.
 */
export default (
  <Page name="ActView405">
    <BountyCrowd />
    {pinned({ top: 0, centerX: 0 }, (
      <node width={720} height={750}>
        <Picture name="img_bg" y={65} />
        <BountyHead />
        <node x={-190} y={120} angle={-3}>
          <Picture source={`${BOARD}/poster`} width={300} height={330} />
          <Caption text="头奖" size={38} outline={5} color="#FFF3A0" y={112} width={200} height={52} />
          <Items name="list_prize" width={240} height={136} align="center" y={8} item={<Item size={136} showName />} />
        </node>
        <Surface piece="card" width={300} height={92} x={176} y={232} />
        <Text text="花出去的，老板都记着" size={25} color="#5A3413" x={176} y={234} width={264} height={76} />
        <BountyProgress>
          <CostButton name="_ColorCostBtn" width={240} height={74} x={196} y={-95} />
          <Taken x={196} y={-95} />
        </BountyProgress>
      </node>
    ))}
  </Page>
);
