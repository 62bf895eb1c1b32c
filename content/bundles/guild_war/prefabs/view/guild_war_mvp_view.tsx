import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/** The best fighter of an evening jumps on all the mattresses at once. */
export default (
  <Screen name="guildWarMvpView">
    <node width={620} height={860}>
      <Surface piece="panel_blue" width={620} height={860} />
      <Picture source="guild_war/new_ui/field/light" width={600} height={560} y={150} />
      <Title text="今晚最佳" width={320} y={427} />
      <CloseButton x={288} y={414} />
      <Picture source="guild_war/new_ui/room/mattresses_1" anchorY={0} y={-216} scale={1.2} />
      <node y={120} GameSpine={{ source: 'battle/new_spine/ui_shengli/ui_shengli', defaultAnimation: 'ui_shengli_xh' }} />
      <node name="figure" width={150} height={190} anchorY={0} y={34} scale={1.55} RoleSpine={{ defaultAnimation: 'cheer' }} />
      <Picture source="shuzhi/item_crown" width={90} height={90} x={-180} y={262} angle={14} />
      <Caption name="name_lb" size={38} y={-254} width={540} height={56} />
      <Caption name="guild_lb" size={25} color="#C9EAFF" y={-296} width={500} height={36} />
      <Caption name="beat_lb" size={30} color="#FFE27A" y={-342} width={540} height={44} />
      <Caption name="fightcap_lb" size={24} y={-384} width={500} height={34} />
    </node>
  </Screen>
);
