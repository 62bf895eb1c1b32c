/*
 * Stages the arrival of a new toy: a light behind the horizon, a driver on the road, a ball, the
 * toy itself, and a card with its facts. Child order is depth, so the toy stands before the ball
 * and the ball before the driver. The card hangs in a mask of height 0 and stays hidden until that
 * height grows. The mask's anchor is its upper edge, at y -136, so growth uncovers the card
 * downwards from the name plate.
 */
import { INK, KIT } from '#content/parts/palette';
import { SkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * The fact artwork in this folder serves twice: plain behind each fact, and tinted blue as the
 * ground of gp_special.
 */
const HOME = 'toyMain/new_ui/home';
/**
 * Skeleton of the ball. No default animation is given with it, so one has to be started from code.
 */
const BALL = 'resources/spine/new_ui/ui_hdxwj_zi/ui_hdxwj_zi';
/**
 * The content leaves 26 on each side of the card. Three facts of 204 and two gaps of 10 make
 * exactly 632, so widening a fact or a gap overflows the row.
 */
const [WIDTH, INNER] = [684, 632];
/** Of the road on which all stand, and of its far end, behind which the light rises. */
const [GROUND, HORIZON] = [-118, 42];
/**
 * Text colour of the facts only; the special rows bring their own blue and red for the tinted
 * ground. On the stage above, the light's mask is centred at HORIZON + 400 and 800 high, so its
 * lower edge is the horizon. The light subtracts HORIZON again and so stays at y 180 in the view,
 * even if the horizon is moved.
 */
const DARK = '#3E1E14';

/** One of three side by side. */
const fact = (
  <node width={204} height={88} ToyRowItem={{}}>
    <node name="img_ground" width={204} height={88} GameSprite={{ source: `${HOME}/fact`, type: 'sliced' }} />
    <Picture name="img_icon" width={52} height={52} x={-66} y={2} />
    <Text name="lb_name" size={23} color={DARK} align="left" x={-32} y={20} width={128} height={32} />
    <Text name="lb_value" size={31} color={DARK} align="left" x={-32} y={-14} width={128} height={42} />
  </node>
);
/**
 * As wide as its list, so one row fills it. The icon ends at -140, the name runs from -132 to 38
 * and the value from 46 to 176, just inside the edge at 180. The list in turn starts at -46, 8
 * after the family label ends.
 */
const special = (
  <node width={360} height={44} ToyRowItem={{}}>
    <Picture name="img_icon" width={40} height={40} x={-160} />
    <Text name="lb_name" size={25} color="#1E3F74" align="left" x={-132} width={170} height={38} />
    <Text name="lb_value" size={32} color="#B02A08" align="left" x={46} width={130} height={42} />
  </node>
);

/** A ball opens, and somebody drives home what was in it; its label unrolls below. */
export default (
  <node name="toyGetView" width={720} height={1280}>
    <Picture source={`${HOME}/road`} />
    <node width={720} height={800} y={HORIZON + 400} Mask={{}}>
      <node name="sp_shine" y={-220 - HORIZON} scale={1.7} GameSpine={{}} />
    </node>
    <node name="gp_driver" y={GROUND}>
      <Picture source={`${HOME}/parcel`} anchorY={0.05} x={246} y={150} />
      <Picture name="img_driver" scale={2.2} />
      <Picture source={`${HOME}/dust`} x={-290} y={12} />
    </node>
    <node name="sp_ball" y={60} scale={2} GameSpine={{ source: BALL }} />
    <Picture name="img_toy" width={350} height={350} anchorY={0} y={GROUND} />
    <Caption name="lb_title" text="获得新玩具" size={88} color="#FFE27A" outline={11} outlineColor="#8A2A0F" y={488} width={660} height={120} />
    <node name="gp_mask" width={720} height={0} anchorY={1} y={-136} Mask={{}}>
      <node name="gp_card" width={WIDTH} anchorY={1}>
        <node width={WIDTH} height={100} Widget={{ top: 32, bottom: 0 }} GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }} />
        <Surface piece="btn_red" width={340} height={76} y={-39}>
          <Caption name="lb_toy" size={40} outline={6} outlineColor="#781A12" y={4} width={310} height={56} />
        </Surface>
        <node width={INNER} anchorY={1} y={-90} Layout={{ type: 'column', fit: true, gapY: 12 }}>
          <Items name="list_common" width={INNER} height={88} gap={10} align="center" item={fact} />
          <node name="gp_special" width={INNER} height={64}>
            <node width={INNER} height={64} GameSprite={{ source: `${HOME}/fact`, type: 'sliced', color: '#A9D2FF' }} />
            <Picture name="img_owner" width={76} height={76} x={-276} y={8} />
            <Text name="lb_family" size={27} color="#1E3F74" align="left" x={-230} width={176} height={42} />
            <Items name="list_special" width={360} height={44} x={134} item={special} />
          </node>
          <node name="gp_skill" width={INNER} height={134}>
            <SkillIcon size={92} x={-266} badge={false} />
            <Text name="lb_skill" size={28} color="#A8320F" align="left" x={-204} y={47} width={518} height={38} />
            <Text name="lb_skill_desc" size={23} color={INK} align="left" x={-204} y={-20} width={518} height={96} />
          </node>
        </node>
      </node>
    </node>
    <Caption name="lb_close" text="点击任意空白地方关闭" size={24} color="#FFE9C8" outline={4} y={-602} />
  </node>
);
