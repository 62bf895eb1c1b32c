/*
 * Lays out a seven-day sign-in as stamps on a parcel: a grid for the ordinary days and a wide
 * stamp of its own for the last. Both lists take their cell from the same function, so one
 * component serves both sizes.
 */
import { INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { dotted } from '#parts/hub/dotted';
import { Items } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

const UI = 'activity/new_ui/12';

/**
 * Only the big stamp has specialBgImg and the scenery, and only the small one has normalBgImg and
 * img_face, so code that fills a stamp has to allow for the absent names. The postmark and the day
 * stand outside blackGroup, so a change to that group leaves them as they are.
 */
const stamp = (isBig: boolean) => {
  // Width, height and how far the reward moves to the right. Three small stamps with gaps of 20
  // take 3 * 192 + 2 * 20 = 616, the width of the big one, so the edges of the two lists line up.
  const [width, height, side] = isBig ? [616, 180, 150] : [192, 184, 0];
  return (
    <node width={width} height={height} ActView12Component={{}}>
      <node name="blackGroup" width={width} height={height}>
        <Picture name={isBig ? 'specialBgImg' : 'normalBgImg'} width={width + 32} height={height + 32} />
        {isBig ? <Picture source={`${UI}/scenery`} /> : <Picture name="img_face" width={164} height={156} />}
        <Picture name="itemIcon" width={104} height={104} x={side} y={isBig ? 0 : -4} />
        <Caption name="itemNum" size={30} outline={5} align="right" x={side + 74} y={isBig ? -46 : -58} anchorX={1} width={150} height={42} />
      </node>
      <Picture name="getImg" source="activity/new_ui/8/postmark" width={190} height={120} x={side + 10} y={-4} />
      <Caption name="dayTxt" size={27} outline={5} y={60} width={156} height={40} />
    </node>
  );
};

/** Everything stands around the parcel; on tall screens more of the post office comes into view. */
export default (
  <Screen name="ActView12">
    <Picture source={`${UI}/office`} y={-160} />
    <Picture source={`${UI}/clerk`} x={70} y={400} />
    <Picture source="activity/new_ui/8/bubble" width={330} height={150} x={-186} y={406} />
    <Text text={'每天贴一枚，\n贴满就能寄出！'} size={26} color={INK} x={-208} y={419} width={268} height={90} />
    <Picture source={`${UI}/parcel`} y={-114} />
    <Items name="_list" type="grid" width={620} height={400} gapX={20} gapY={16} y={-36} align="center" item={stamp(false)} />
    <Items name="_lastDay" width={616} height={180} y={-340} item={stamp(true)} />
    <Picture source={`${UI}/helper`} x={-264} y={-544} />
    <Picture source={`${UI}/ink_pad`} x={260} y={-576} />
    <Title text="七日签到" y={588} width={270} />
    {dotted(<BigButton name="_getBtn" color="green" width={300} height={104} size={46} y={-548} />)}
    <CloseButton x={308} y={588} />
  </Screen>
);
