/*
 * Offers three gifts as cards above the camp, with one button to confirm and one to choose
 * quickly. Each card has the same build and differs only by its number, which gives its name and
 * its donor. The stream is drawn before the camp and the drop after it, so the first passes behind
 * the camp and the second in front.
 */
import { pinned } from '#content/parts/pinned';
import { Backdrop } from '#parts/Backdrop';
import { BigButton } from '#parts/Button';
import { Camp } from '#parts/Camp';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/** Those who bring it, by the number of the card. */
const DONORS = ['hero_43', 'hero_53', 'hero_5'];

/**
 * Card numbers start at 1, so card 2 takes DONORS[1], hero_53; a number past 3 would put
 * "undefined" in the picture path. The banner follows the donor and hides his lower edge: he
 * starts near y 134, and the banner reaches up to 155.
 */
const gift = (number: number) => (
  <node name={`buff${number}`} width={240} height={310} CanyonBuffItem={{}}>
    <Picture name="choose_eff" source="canyon/new_ui/chosen" y={-20} />
    <Picture source={`resources/ui/onlookers/${DONORS[number - 1]}`} width={190} height={170} anchorY={0.07} y={146} />
    <Picture name="bg" source="canyon/new_ui/banner_3" width={240} height={350} y={-20} />
    <Picture name="buff_icon" width={92} height={92} y={76} />
    <Surface piece="pill_dark" width={88} height={38} x={-62} y={114}>
      <Caption name="lb_bearers" size={22} />
    </Surface>
    <Text name="buff_name_lb" size={28} color="#5A2E1E" y={-36} width={204} height={38} />
    <Text name="buff_desc_lb" size={21} color="#6B4423" y={-100} width={206} height={92} />
  </node>
);

/**
 * No card gets a position here, so all three begin at the same point, with card 2 on top because
 * it is made last.
 */
export default (
  <Screen name="canyonSelectBuffView">
    <Backdrop place="canyon" />
    {pinned({ top: 14 }, <Title text="选择增益" width={280} />)}
    {pinned({ top: 110 }, <Surface piece="pill_dark" width={190} height={46}>
      <Caption name="lb_stage" size={26} />
    </Surface>)}
    <Picture name="pour" source="canyon/new_ui/pour" width={150} height={400} anchorY={1} opacity={220} />
    <Camp y={-352} scale={0.92} showsLife={false} />
    <Picture name="drop" width={60} height={60} />
    {[1, 3, 2].map(gift)}
    {pinned({ bottom: 24 }, (
      <node name="gp_buttons" width={720} height={100}>
        <BigButton name="btn_quick" text="一键选择" color="blue" width={270} height={88} x={-198} />
        <BigButton name="btn_ok" text="确 定" size={40} width={360} height={100} x={148} />
      </node>
    ))}
  </Screen>
);
