/*
 * Presents a poster that is painted in over a sketch, with rewards, a countdown and a row of
 * smaller drafts beneath. The sketch and the finished version, title included, are stacked at
 * identical positions, and the finished layers sit inside masks whose width decides how much of
 * them is seen.
 */
import { Page } from '#parts/Activity';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const POSTERS = 'activity/new_ui/34';
/**
 * The poster, both masks and the offsets inside them are all computed from these two numbers, so
 * the layers stay aligned when the size changes.
 */
const [WIDTH, HEIGHT] = [624, 690];
/** Written twice: where the painter hasn't been yet, it is still a sketch. */
const TITLE = { size: 104, outline: 13, y: 268, width: 590, height: 150 };

/**
 * The mask is a 116 high window onto a 226 high poster. Raising the poster by 40 puts its span at
 * -73 to 153 against a window of -58 to 58, so the lower half of the poster is what shows.
 */
const draft = (
  <node width={232} height={180} ActView34Item={{}}>
    <Picture name="img_card" width={232} height={180} />
    <node width={204} height={116} y={18} Mask={{}}>
      <Picture name="img_poster" width={204} height={226} y={40} />
    </node>
    <Text name="lb_name" size={26} color="#4A2410" y={-60} width={204} height={38} />
    <node name="gp_days" y={78}>
      <Surface piece="pill_dark" width={104} height={38} />
      <Caption name="lb_days" size={22} outline={2} width={96} height={30} />
    </node>
  </node>
);

/**
 * The masks are anchored on the left at -312, so a change of width moves just their right edge.
 * The picture and the title inside are shifted by half the width, and -312 + 312 = 0 puts them
 * back over the sketch. Without that shift the painted layer would sit half a poster too far left.
 * TITLE is spread before x, and its y and height keep the title between 193 and 343, inside the
 * mask's top edge at 345.
 */
export default (
  <Page name="ActView34">
    <Picture source={`${POSTERS}/wall`} />
    <node name="content" width={720} height={1180}>
      <node y={162} scale={0.9}>
        <Picture source={`${POSTERS}/poster_frame`} />
        <Picture name="img_sketch" width={WIDTH} height={HEIGHT} />
        <node name="gp_paint" x={-WIDTH / 2} anchorX={0} width={WIDTH} height={HEIGHT} Mask={{}}>
          <Picture name="bg_img" width={WIDTH} height={HEIGHT} x={WIDTH / 2} />
        </node>
        <Picture name="img_edge" source={`${POSTERS}/edge`} width={56} height={HEIGHT} />
        <Caption name="lb_sketch" {...TITLE} color="#FFF8E8" outlineColor="#A79CB4" />
        <node name="gp_title" x={-WIDTH / 2} anchorX={0} width={WIDTH} height={HEIGHT} Mask={{}}>
          <Caption name="lb_title" {...TITLE} x={WIDTH / 2} color="#FFE27A" outlineColor="#5A1444" />
        </node>
        <node name="gp_painter" y={120}>
          <Picture source={`${POSTERS}/plank`} width={270} height={500} />
          <node y={-206} scaleX={-0.98} scaleY={0.98} RoleSpine={{ source: 'model/hero_30/hero_30', defaultAnimation: 'gongji' }} />
        </node>
      </node>
      <Items name="rewardList" width={640} height={96} y={-226} gap={18} align="center" item={<Item size={94} />} />
      <Caption text="距开始" size={28} outline={4} color="#FFE9C8" x={-130} y={-312} />
      <Caption name="lb_time" size={42} outline={6} color="#FFE27A" x={60} y={-310} width={300} height={60} />
      <Items name="list_drafts" width={716} height={180} y={-452} gap={4} align="center" item={draft} />
    </node>
  </Page>
);
