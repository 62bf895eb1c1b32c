/*
 * Builds the entry screen of the boss challenge: the boss stands behind roofs, with a poster at
 * his left and a strength tester with reward packs at his right. Name, best result and life are
 * shown over him. Title, corner buttons, route tabs and countdown are pinned to the top; team
 * choice, attempts and the fight button are pinned above the home menu. Thus a taller screen opens
 * the gap around the boss and leaves the controls at the edges.
 */
import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { Items } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar, IconTile } from '#parts/Pieces';
import { Attempts } from '#parts/Progress';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { TeamChoice } from '#parts/TeamChoice';
import { Caption, Text } from '#parts/Text';

const UI = 'trial_boss/new_ui';
/** Up to the menu of the home screen. */
const MENU = 118;
/**
 * Dark ink for texts on the light poster; the captions elsewhere use pale colours on dark ground.
 */
const INK = '#5A3413';

/**
 * One row of the tester's list. The whole row is the button, not just the parcel, and
 * TrailBossRewardPackItem sits on the same node, so the names lb_hurt and parcel are found
 * directly below it.
 */
const pack = (
  <node width={180} height={52} TrailBossRewardPackItem={{}} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Surface piece="pill_dark" width={88} height={36} x={-48} />
    <Caption name="lb_hurt" size={22} x={-48} width={82} height={34} />
    <Picture name="parcel" width={64} height={61} x={36} />
  </node>
);

/**
 * mercury is anchored at its foot, so it grows upwards from y -290 when its height is raised. It
 * comes before pack_list, which keeps the packs visible over the column.
 */
const tester = (
  <node name="tester" x={284} y={110}>
    <Picture source={`${UI}/tester`} />
    <Surface name="mercury" piece="bar_red" width={26} height={30} anchorY={0} y={-290} />
    <Items name="pack_list" type="column" item={pack} gap={0} width={180} height={522} x={-36} y={-28} />
  </node>
);

/**
 * Two contents share one poster: gp_fears tells what the boss is weak to, gp_king tells of a reign
 * and guild. They cover the same area and both start active, so one has to be hidden for the other
 * to be read.
 */
const notice = (
  <node name="notice" x={-246} y={286}>
    <Picture source={`${UI}/poster`} />
    <node name="gp_fears">
      <Text text="他最怕" size={26} color={INK} y={86} width={170} height={40} />
      <Picture name="fear1" width={62} height={62} x={-42} y={22} />
      <Picture name="fear2" width={62} height={62} x={42} y={22} />
      <Text name="lb_fears" size={25} color={INK} y={-32} width={180} height={36} />
      <Text text="伤害 +50%" size={25} color="#C8302E" y={-76} width={186} height={40} />
    </node>
    <node name="gp_king">
      <Picture source={`${UI}/crown`} x={0} y={148} scale={0.86} angle={-5} />
      <Text name="lb_reign" size={27} color="#C8302E" y={86} width={180} height={40} />
      <Text name="lb_own" size={25} color={INK} y={14} width={180} height={76} />
      <Text name="lb_guild" size={24} color={INK} y={-66} width={180} height={70} />
    </node>
  </node>
);

/**
 * The boss is turned round by a negative scaleX of the same size as his scale; change both
 * together or he is stretched. The roofs follow him in the tree and so hide his lower part. The
 * lowest row is pinned at MENU + 16, which is 134, to stay clear of the home menu. Both countdown
 * labels have the same place and width, so showing the two together takes moving them apart.
 */
export default themed('night', (
  <Screen name="trial_boss_main_view">
    <Picture name="img_sky" source={`${UI}/dusk`} width={720} height={1600} />
    <node name="boss_model" x={-20} y={-252} scale={2.5} scaleX={-2.5} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Picture source={`${UI}/roofs`} y={-330} />
    {notice}
    {tester}
    <node name="plate" x={-60} y={-252}>
      <Surface piece="title" width={400} height={104} />
      <Caption name="lb_name" size={34} y={20} width={360} height={48} />
      <Caption name="lb_best" size={23} y={-20} width={360} height={34} color="#FFF3D9" />
    </node>
    <node name="gp_life" x={-60} y={-170}>
      <Bar name="life" color="red" width={400} height={34} dark />
      <Caption name="lb_life" size={23} width={380} height={34} />
    </node>
    {pinned({ top: 10 }, <Title text="怪兽警报" width={250} />)}
    {pinned({ top: 10, left: 14 }, <node name="btn_help" width={78} height={78} GameButton={{}}>
      <Picture source={`${KIT}/help`} width={76} height={76} />
    </node>)}
    {pinned({ top: 10, right: 14 }, <CloseButton />)}
    {pinned({ top: 100, left: 16 }, <IconTile name="btn_order" text="战令" icon="shuzhi/item_scroll" />)}
    {pinned({ top: 104 }, <TabBar name="route_tab_bar" tab={<Tab width={240} height={70} size={27} />} gap={12} width={510} height={72} />)}
    {pinned({ top: 182 }, (
      <node width={720} height={36}>
        <Caption name="countdown_lb_0" size={23} width={420} height={34} color="#FFF3D9" />
        <Caption name="countdown_lb_1" size={23} width={420} height={34} color="#FFF3D9" />
      </node>
    ))}
    {pinned({ bottom: MENU + 16 }, (
      <node width={720} height={190}>
        <TeamChoice x={-296} y={-36} scale={0.95} />
        <Attempts name="attempts" thing="bone" most={3} width={330} x={-64} y={66} />
        <BigButton name="btn_fight" text="挑 战" size={42} width={330} height={102} x={-64} y={-42} />
        <IconTile name="btn_rank" text="排行" icon="shuzhi/item_trophy" x={180} y={-36} />
        <IconTile name="btn_reward" text="奖励" icon="shuzhi/item_wrapped-gift" x={282} y={-36} />
      </node>
    ))}
  </Screen>
));
