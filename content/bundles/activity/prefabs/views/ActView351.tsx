/*
 * Places five ranked characters on a garden vine, each with a name card, a count and a button for
 * giving flowers. A position table drives one template, and the index ties every spot to its own
 * pair of back and front pictures. The flower counter and the bottom strip are pinned to the
 * edges, independent of the vine.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { SmallButton } from '#parts/Button';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const VINE = 'activity/new_ui/351';
/**
 * Entries are x, y, scale. The first is centred and largest; the others form two columns. With
 * cards 290 wide, the columns reach -349 on the left and 351 on the right, so there is little room
 * left on a 720 wide page.
 */
const PLACES = [[0, 176, 1], [-204, 14, 0.88], [206, -16, 0.88], [-204, -228, 0.84], [206, -240, 0.84]] as const;

/**
 * The scale is applied to an inner node holding just the character and its pictures, so the cards
 * and their text keep one size in all five spots. The character must stay between back and front,
 * which share size and position: that order is what makes it look enclosed. The lb_missing pill
 * covers y 3 to 37 and the button ends at 0, so they sit close together without overlapping.
 */
const place = ([x, y, scale]: (typeof PLACES)[number], index: number) => (
  <node x={x} y={y} width={290} height={150} ActView351Comp={{}}>
    <node y={36} scale={scale}>
      <Picture source={`${VINE}/back_${index}`} width={250} height={160} y={44} />
      <node name="roleSpine" width={120} height={150} anchorY={0} y={8} scale={0.92} RoleSpine={{ defaultAnimation: 'daiji' }} />
      <Picture source={`${VINE}/front_${index}`} width={250} height={160} y={44} />
    </node>
    <Surface piece="card" width={290} height={70} y={-30} />
    <Surface piece="pill_green" width={46} height={46} x={-136} y={-6} />
    <Caption name="rank" size={25} outline={3} x={-136} y={-4} width={40} height={34} />
    <Text name="nameLb" size={24} color="#3A2430" align="left" x={-106} y={-16} width={120} height={32} />
    <Picture name="icon" source="shuzhi/item_bouquet" width={28} height={28} x={-92} y={-45} />
    <Text name="num_lb" size={23} color="#A01C48" align="left" x={-72} y={-46} width={90} height={30} />
    <SmallButton name="button" text="送花" width={112} height={60} x={82} y={-30} size={25} />
    <node x={90} y={20}>
      <Surface piece="pill_dark" width={130} height={34} />
      <Caption name="lb_missing" size={20} outline={2} color="#FFF3A0" width={124} height={30} />
    </node>
  </node>
);

/**
 * The time caption has anchorX 1 at x 346, so longer text grows to the left and its right edge
 * stays 14 inside the strip. The kerb is a sliced sprite, which lets it stretch to the full width
 * without distorting its ends.
 */
export default (
  <Page name="ActView351">
    {pinned({ top: -6, centerX: 0 }, <Picture source={`${VINE}/garden`} width={720} height={1100} />)}
    <Picture source={`${VINE}/vine`} width={720} height={780} />
    <node name="gp_places">{PLACES.map(place)}</node>
    {pinned({ top: 12, left: 12 }, (
      <Surface piece="pill_dark" width={150} height={46}>
        <Picture name="img_flower" width={42} height={42} x={-48} />
        <Caption name="lb_flowers" size={25} outline={3} x={18} width={90} height={34} />
      </Surface>
    ))}
    {pinned({ bottom: 0, centerX: 0 }, (
      <node width={720} height={58}>
        <node width={720} height={58} GameSprite={{ source: 'activity/new_ui/race/kerb', type: 'sliced' }} />
        <node name="btn_help" width={80} height={80} x={-322} y={6} GameButton={{}}>
          <Picture source="resources/ui/kit/help" width={54} height={54} />
        </node>
        <Caption name="lb_thanks" size={24} outline={3} color="#FFE9B0" align="left" x={-280} width={330} height={36} />
        <Caption name="_lb_time" size={24} outline={3} align="right" anchorX={1} x={346} width={240} height={36} />
      </node>
    ))}
  </Page>
);
