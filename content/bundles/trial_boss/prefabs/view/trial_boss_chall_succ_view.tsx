/*
 * Shows the result of a challenge against the boss by night: the damage of this attempt in large
 * figures, five fighters on houses with their own damage, and a panel of rewards. Title and
 * buttons are pinned to the screen edges, while the middle part keeps its distance from the
 * centre. The buttons lead to statistics, a replay or out of the view.
 */
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { BigButton, SmallButton } from '#parts/Button';
import { Items } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RewardEntry } from '#parts/RewardEntry';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const UI = 'trial_boss/new_ui';

/**
 * Places 0 to 4 are spread around the middle, 138 apart: place 0 stands at x -276, place 2 at 0
 * and place 4 at 276. The remainder of place by 2 alternates two pictures, house_0 and house_1.
 * fighter and lb_damage are named alike in each house, so they have to be looked up below house0
 * to house4.
 */
const house = (place: number) => (
  <node name={`house${place}`} x={(place - 2) * 138}>
    <Picture source={`${UI}/house_${place % 2}`} anchorY={1} y={12} />
    <node name="fighter" scale={0.86} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Surface piece="pill_dark" width={118} height={38} y={-30} />
    <Caption name="lb_damage" size={24} y={-30} width={110} height={34} color="#FFE27A" />
  </node>
);

/**
 * Everything is created inside themed, so the parts used here belong to the night theme. The roofs
 * come after the houses and cover what hangs down behind them.
 */
export default themed('night', (
  <Screen name="trial_boss_chall_succ_view">
    <Picture source={`${UI}/night`} width={720} height={1600} />
    {pinned({ top: 40 }, <Title text="干得漂亮" width={280} />)}
    <Picture source={`${UI}/burst`} y={372} />
    <Caption text="本次伤害" size={28} y={430} color="#FFF3D9" />
    <Caption name="lb_hurt" size={84} outline={10} y={366} width={640} height={110} color="#FFD23E" outlineColor="#6A1030" />
    <node name="houses" y={66}>{[0, 1, 2, 3, 4].map(house)}</node>
    <Picture source={`${UI}/roofs`} y={-470} />
    <Surface piece="panel" width={680} height={232} y={-330} />
    <Caption name="lb_parcels" size={26} y={-244} width={580} height={40} />
    <Items name="reward_list" type="row" item={<RewardEntry size={84} flashes={false} />} gap={8} width={650} height={140} y={-336} align="center" />
    {pinned({ bottom: 40 }, (
      <node width={720} height={100}>
        <Caption name="lb_close" size={22} y={68} width={400} height={30} />
        <SmallButton name="btn_statistics" text="统 计" color="quiet" width={160} height={84} x={-252} />
        <SmallButton name="btn_replay" text="再看一遍" color="quiet" width={180} height={84} x={-66} />
        <BigButton name="btn_ok" text="确 定" size={36} width={280} height={94} x={188} />
      </node>
    ))}
  </Screen>
));
