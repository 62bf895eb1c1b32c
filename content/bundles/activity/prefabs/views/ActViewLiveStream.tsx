/*
 * Lays out a night market stage with a seller, a counter of five goods in front of her and bubbles
 * telling what others gave or bought. The stage, the counter and the strips at the top are pinned
 * to the screen's edges separately, so on a taller screen they move apart while each keeps its own
 * inner places. Goods, bubbles and flying gifts are filled by the components on their nodes. The
 * goods on the counter share one tag and one buy button, which therefore speak for a single chosen
 * cell at a time.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Caption, Text } from '#parts/Text';

/**
 * Folder of this page's own art; the plain strips use the shared `hub/paint` picture, coloured and
 * stretched to size.
 */
const LIVE = 'activity/new_ui/344';
/**
 * Places of the goods across the counter, the middle first and then outwards by turns. The order
 * of the children follows this list, so the first entry lands in the centre and the second to its
 * left. Cells are 130 wide: neighbours leave 10 between them near the middle and 14 further out,
 * and the outer ones end at 284 + 65 = 349, just inside the half width of 360.
 */
const CELLS = [0, -140, 140, -284, 284];
/**
 * How many gift pictures are laid out in advance, all inactive and without a picture; it bounds
 * how many can be seen at once unless more nodes are added.
 */
const GIFTS = 4;

/**
 * One thing on the counter. The light lies under the item, and ribbon and sold sign over it,
 * because later children are drawn on top. The item takes no taps itself, which leaves them to the
 * cell around it. The ribbon reaches x = 36 + 42 = 78, one short of the next item, which starts at
 * 140 - 61 = 79.
 */
const cell = (x: number) => (
  <node x={x} width={130} height={130} ActViewLiveStreamComp={{}}>
    <Picture name="item_spine" source={`${LIVE}/light`} />
    <Item name="baseItem" size={122} tappable={false} />
    <node x={36} y={66}>
      <Picture name="bg_discount" source={`${LIVE}/ribbon`} width={84} height={56} />
      <Caption name="discount" size={25} outline={3} outlineColor="#7A0F14" y={5} width={80} height={36} />
    </node>
    <node name="img_get">
      <Picture source={`${LIVE}/sold`} width={140} height={70} />
      <Caption text="已售罄" size={28} outline={0} color="#FFB0A0" angle={12} width={110} height={40} />
    </node>
  </node>
);
/**
 * One line of the record: head, name, gift and its picture. The columns must not grow into each
 * other: the name runs from -116 to 2, the gift's text from 6 to 110 and the picture from 118 to
 * 182. The list is 232 high, exactly three bubbles with their gaps, 3 * 72 + 2 * 8, so a change of
 * this height calls for a change there.
 */
const bubble = (
  <node width={380} height={72} LiveStreamBubble={{}}>
    <Surface name="img_bg" piece="card" width={350} height={56} x={14} />
    <node x={-156} scale={0.72}>
      <PlayerHead />
    </node>
    <Text name="lb_name" size={23} color="#4A2A2A" align="left" x={-116} width={118} height={36} />
    <Text name="lb_gift" size={23} color="#B0361E" align="left" x={6} width={104} height={36} />
    <Picture name="img_gift" width={64} height={64} x={150} />
  </node>
);

/**
 * The order of the blocks is their depth. The stage begins 420 above the lower edge and the
 * counter's picture ends at 520, so the counter hides the lowest 100 of the stage, and the
 * seller's feet at 490 with it. That picture also reaches 120 below the edge. The right drape is
 * the left one mirrored by `scaleX`. In `gp_full` the red line comes after the price so as to
 * strike it through. `img_next` is tinted dark, which shows the coming thing as a shadow.
 */
export default (
  <Page name="ActViewLiveStream">
    {pinned({ top: 0, left: 0, right: 0 },
      <node width={720} height={110} GameSprite={{ source: 'activity/new_ui/hub/paint', color: '#3A1038', sizeMode: 'custom' }} />)}
    {pinned({ bottom: 420, centerX: 0 }, (
      <node width={720} height={1100}>
        <Picture source={`${LIVE}/stage`} width={720} height={1100} />
        <node x={86} y={-480} scale={1.9} anchorY={0}>
          <node name="seller" width={120} height={150} anchorY={0} RoleSpine={{ source: 'model/hero_45/hero_45', defaultAnimation: 'daiji' }} />
        </node>
        <Picture source={`${LIVE}/drape`} x={-265} y={-60} width={190} height={1000} />
        <Picture source={`${LIVE}/drape`} x={265} y={-60} width={190} height={1000} scaleX={-1} />
        <node name="gp_records" y={-200} width={720} height={600} LiveStreamRecordBubbleMgr={{}}>
          <node name="gp_gifts">{Array.from({ length: GIFTS }, () => <node width={150} height={150} GameSprite={{}} active={false} />)}</node>
          <Items name="list_bubbles" type="column" width={380} height={232} x={-160} y={0} gap={8} item={bubble} />
        </node>
      </node>
    ))}
    {pinned({ top: 76, centerX: 0 }, <Picture source={`${LIVE}/canopy`} width={720} height={72} />)}
    {pinned({ top: 10, centerX: 0 }, <Title text="夜市直播" width={256} />)}
    {pinned({ top: 106, centerX: 0 }, (
      <node width={256} height={42}>
        <Surface piece="pill_dark" width={256} height={42} />
        <RedDot x={-108} scale={0.8} />
        <Caption name="lb_watching" size={25} outline={2} x={10} width={212} height={34} />
      </node>
    ))}
    {pinned({ top: 12, left: 12 }, <node name="btn_help" width={80} height={80} GameButton={{}}>
      <Picture source="resources/ui/kit/help" width={72} height={72} />
    </node>)}
    {pinned({ bottom: 0, centerX: 0 }, (
      <node width={720} height={520}>
        <Picture source={`${LIVE}/counter`} width={720} height={640} y={-60} />
        <node name="gp_cells" y={108}>{CELLS.map(cell)}</node>
        <node y={-70}>
          <Picture source={`${LIVE}/tag`} width={440} height={128} />
          <Text name="lb_thing" size={32} color="#6A2A14" y={4} width={360} height={44} />
          <node name="gp_full" x={-70} y={-34}>
            <Text text="原价" size={24} color="#8A4A2A" x={-36} />
            <Text name="lb_full" size={25} color="#8A4A2A" x={28} width={90} height={34} />
            <node width={66} height={4} x={28} angle={8} GameSprite={{ source: 'activity/new_ui/hub/paint', color: '#E8302A', sizeMode: 'custom' }} />
          </node>
          <Text name="lb_left" size={24} color="#8A4A2A" x={90} y={-34} width={150} height={34} />
        </node>
        <node name="btn_next" width={258} height={112} x={-216} y={-194} GameButton={{}}>
          <Surface piece="btn_purple" width={258} height={112} />
          <Picture source={`${LIVE}/backstage`} width={84} height={94} x={-76} y={4} />
          <node name="img_next" width={62} height={62} x={-76} y={-2} GameSprite={{ color: '#5A1434' }} />
          <Caption text="下场预告" size={26} outline={4} x={46} y={22} width={140} height={38} />
          <Caption name="lb_next" size={26} outline={4} color="#FFE27A" x={46} y={-18} width={140} height={38} />
        </node>
        <node name="btn_buy" width={412} height={112} x={138} y={-194} GameButton={{}}>
          <Surface piece="btn_yellow" width={412} height={112} />
          <Caption text="抢购" size={44} outline={6} outlineColor="#7A3E0A" x={-96} y={4} width={150} height={64} />
          <Picture name="img_cost" width={64} height={64} x={36} y={4} />
          <Caption name="lb_cost" size={42} outline={6} outlineColor="#7A3E0A" x={126} y={4} width={130} height={60} />
        </node>
      </node>
    ))}
  </Page>
);
