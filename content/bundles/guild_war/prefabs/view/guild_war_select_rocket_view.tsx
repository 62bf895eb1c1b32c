import { BigButton } from '#parts/Button';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const [ROOM, FIELD] = ['guild_war/new_ui/room', 'guild_war/new_ui/field'];

/** One of the other guild's towers, under the cloud. */
const tower = (route: number, text: string) => (
  <node name={`tower_${route}`} width={196} height={250} x={(route - 2) * 204} y={-60}>
    <Picture name="chosen_img" source={`${ROOM}/aim`} width={196} height={250} />
    <node y={-10} scale={1.2} GameSpine={{ source: 'guild_war/new_spine/common_ta_01/common_ta_01', defaultAnimation: 'daiji1' }} />
    <Caption text={text} size={26} y={104} />
    <Caption name="num_lb" size={26} color="#FFC9BC" y={-98} width={120} height={38} />
    <node name="struck_img" x={66} y={70}>
      <Picture source={`${FIELD}/struck`} />
      <Caption name="struck_lb" size={22} x={22} y={-14} />
    </node>
    <node name="flash" active={false} GameSpine={{ source: 'battleSkillRes/prefabs/strike_light' }} />
  </node>
);

export default (
  <Screen name="guildWarSelectRocketView">
    <node width={680} height={860}>
      <Surface piece="panel_purple" width={680} height={860} />
      <Title text="召唤闪电" width={320} y={427} />
      <CloseButton x={318} y={414} />
      <Picture source={`${ROOM}/storm`} y={244} />
      {tower(1, '上路')}
      {tower(2, '中路')}
      {tower(3, '下路')}
      <Caption name="effect_lb" size={26} color="#FFF3A8" y={-222} width={600} height={40} />
      <Caption name="earn_lb" size={22} color="#E3D4F7" y={-262} width={600} height={34} />
      <BigButton name="strike_btn" text="劈！" size={42} width={300} height={96} x={50} y={-346} />
      <node x={-180} y={-342}>
        <Picture source={`${FIELD}/bolt`} width={92} height={92} />
        <Caption name="bolts_lb" size={30} x={30} y={-26} />
      </node>
    </node>
  </Screen>
);
