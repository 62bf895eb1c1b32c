/*
 * Shows a film on a sheet with the team watching from below. The scenery is far larger than the
 * sheet and is cut to it by the mask, while the beam and the team lie outside the mask and are
 * drawn over it.
 */
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

const CINEMA = 'cinema/new_ui';

/** Where the team sits, each turned towards the sheet. Places in front are taken first. */
const SEATS: [x: number, y: number, scale: number][] = [[0, -330, 0.8], [170, -350, 0.86], [-170, -350, 0.86], [250, -480, 1.1], [-250, -480, 1.1]];

/**
 * Seats right of the middle are mirrored by a negative scaleX, which must repeat the size: the
 * seat at 170 gets -0.86, and the one at 0 stays unmirrored. The top strip has no height, so the y
 * of its children counts down from the screen edge.
 */
export default (
  <Screen name="adFilmView">
    <Picture source={`${CINEMA}/roof`} width={720} height={1600} />
    <Picture source={`${CINEMA}/sheet`} y={150} />
    <node name="gp_film" width={560} height={376} y={146} Mask={{}}>
      <Picture name="scenery" source="shuzhi/bg_market" width={720} height={1600} y={-150} />
      <Picture name="img_place" width={120} height={120} y={34} />
      <Caption name="lb_place" size={56} outline={7} color="#FFF0A8" y={-92} width={520} height={76} />
      <Surface piece="pill_dark" width={440} height={46} y={-154} />
      <Text name="lb_line" size={26} color="#FFF6DC" y={-154} width={410} height={38} />
    </node>
    <Picture name="beam" source={`${CINEMA}/beam`} y={-190} />
    <node name="gp_team">
      {SEATS.map(([x, y, scale]) => <node x={x} y={y} scale={scale} scaleX={x > 0 ? -scale : scale} RoleSpine={{ defaultAnimation: 'daiji' }} />)}
    </node>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Surface piece="card" width={300} height={60} x={-180} y={-56} />
      <Text name="lb_left" size={26} x={-180} y={-54} width={280} height={44} />
      <CloseButton x={308} y={-54} />
    </node>
  </Screen>
);
