/*
 * Lays out the screen for choosing which of three towers to strike with lightning. A helper builds
 * the towers from a route number, which sets both the node name and the place: (route - 2) * 204
 * puts 1, 2 and 3 at x -204, 0 and 204, leaving 8 between towers 196 wide. Each tower carries its
 * own struck_img and chosen_img, so the same child names recur and have to be looked up inside one
 * tower.
 */
import { BigButton } from '#parts/Button';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/**
 * ROOM gives the night sky, the storm cloud and its flash; FIELD gives the struck mark and the
 * bolt. The flash starts at opacity 0, so it stays unseen until something raises it.
 */
const [ROOM, FIELD] = ['guild_war/new_ui/room', 'guild_war/new_ui/field'];

/** One of the other guild's towers. */
const tower = (route: number, text: string) => (
  <node name={`tower_${route}`} width={196} height={330} x={(route - 2) * 204} y={-40}>
    <node y={-40} scale={1.3} GameSpine={{ source: 'guild_war/new_spine/common_ta_01/common_ta_01', defaultAnimation: 'daiji1' }} />
    <Surface piece="pill_dark" width={184} height={78} y={-136} />
    <Caption text={text} size={25} y={-118} width={170} height={36} />
    <Caption name="num_lb" size={23} color="#FFC9BC" y={-152} width={150} height={34} />
    <node name="struck_img" x={66} y={-30}>
      <Picture source={`${FIELD}/struck`} />
      <Caption name="struck_lb" size={22} x={22} y={-14} />
    </node>
    <node name="chosen_img" y={-198}>
      <Picture source="resources/ui/kit/arrow_up" />
    </node>
  </node>
);

/** The cloud hangs over whichever tower one points at. */
export default (
  <Screen name="guildWarSelectRocketView">
    <node width={680} height={1000}>
      <Surface piece="panel_purple" width={680} height={1000} />
      <Title text="召唤闪电" width={320} y={497} />
      <CloseButton x={318} y={484} />
      <Picture source={`${ROOM}/night`} y={126} />
      <node y={80}>{tower(1, '上路')}{tower(2, '中路')}{tower(3, '下路')}</node>
      <node name="cloud" y={324} scale={0.56}>
        <Picture name="flash" source={`${ROOM}/flash`} y={-250} opacity={0} />
        <Picture source={`${ROOM}/storm`} />
      </node>
      <Surface piece="pill_dark" width={620} height={96} y={-252} />
      <Caption name="effect_lb" size={26} color="#FFF3A8" y={-232} width={580} height={40} />
      <Caption name="earn_lb" size={22} color="#E3D4F7" y={-272} width={580} height={34} />
      <BigButton name="strike_btn" text="劈！" size={44} width={320} height={104} x={50} y={-390} />
      <node x={-196} y={-388}>
        <Picture source={`${FIELD}/bolt`} width={104} height={104} />
        <Caption name="bolts_lb" size={32} x={34} y={-30} />
      </node>
    </node>
  </Screen>
);
