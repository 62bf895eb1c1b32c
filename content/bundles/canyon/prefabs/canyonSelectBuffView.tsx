import { Backdrop } from '#parts/Backdrop';
import { BigButton } from '#parts/Button';
import { pinned } from '#content/parts/pinned';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { TeamPhoto } from '#parts/TeamPhoto';
import { Caption, Text } from '#parts/Text';

/** Those who bring it, by the number of the card. */
const DONORS = ['hero_43', 'hero_53', 'hero_5'];

const gift = (number: number) => (
  <node name={`buff${number}`} width={240} height={310} CanyonBuffItem={{}}>
    <Picture name="choose_eff" source="canyon/new_ui/chosen" />
    <Picture source={`resources/ui/onlookers/${DONORS[number - 1]}`} width={190} height={170} anchorY={0.07} y={146} />
    <Picture name="bg" source="canyon/new_ui/banner_3" width={240} height={310} />
    <Picture name="buff_icon" width={92} height={92} y={76} />
    <Surface piece="pill_dark" width={84} height={34} x={-62} y={112}><Caption name="lb_bearers" size={20} /></Surface>
    <Text name="buff_name_lb" size={28} color="#5A2E1E" y={-22} width={200} height={38} />
    <Text name="buff_desc_lb" size={18} color="#7A5434" y={-78} width={194} height={84} />
  </node>
);

export default (
  <Screen name="canyonSelectBuffView">
    <Backdrop place="canyon" />
    {pinned({ top: 14 }, <Title text="选择增益" width={280} />)}
    {pinned({ top: 110 }, <Surface piece="pill_dark" width={190} height={46}><Caption name="lb_stage" size={26} /></Surface>)}
    {[1, 3, 2].map(gift)}
    <node y={-300}>
      <TeamPhoto name="team" y={36} />
      <Picture source="canyon/new_ui/pot" y={-76} scale={0.9} />
    </node>
    {pinned({ bottom: 24 }, (
      <node width={720} height={100}>
        <BigButton name="btn_quick" text="一键选择" color="blue" width={270} height={88} x={-198} />
        <BigButton name="btn_ok" text="确 定" size={40} width={360} height={100} x={148} />
      </node>
    ))}
  </Screen>
);
