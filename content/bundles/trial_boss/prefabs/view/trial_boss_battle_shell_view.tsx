/*
 * Frames a boss battle with its score display. The fight goes into the empty battle_layer, and
 * everything after it is drawn on top: total damage in the left corner, the boss with the best
 * result in the right one, and a strength tester with a cart below it at the side. BattleCover
 * comes last and so lies over the rest.
 */
import { pinned } from '#content/parts/pinned';
import { BattleCover } from '#parts/battle/BattleCover';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const UI = 'trial_boss/new_ui';

/**
 * Both marks have the same child names, parcel and lb_hurt, so a lookup has to start from mark1 or
 * mark2. Neither has a y here; they begin at the middle of the tester until they are placed.
 */
const mark = (name: string) => (
  <node name={name}>
    <Picture name="parcel" width={96} height={92} />
    <Surface piece="pill_dark" width={118} height={44} x={-104} />
    <Caption name="lb_hurt" size={29} x={-104} width={108} height={40} color="#FFE9A0" />
  </node>
);

/**
 * mercury has its anchor at the bottom, so a greater height makes it rise from y -288 while its
 * foot stays put; puck starts at that same y. These numbers are in the tester's own space, which
 * is scaled by 0.66: 100 there are 66 on the screen.
 */
export default (
  <Screen name="trial_boss_battle_shell_view">
    <node name="battle_layer" />
    {pinned({ top: 14, left: 14 }, (
      <node width={268} height={88}>
        <Surface piece="pill_dark" width={268} height={88} />
        <Caption text="累计伤害" size={22} align="left" x={-112} y={22} color="#FFD9B0" />
        <Caption name="lb_damage" size={42} outline={5} align="left" x={-112} y={-14} width={226} height={54} color="#FFD23E" outlineColor="#6A1030" />
      </node>
    ))}
    {pinned({ top: 14, right: 14 }, (
      <node width={268} height={88}>
        <Surface piece="pill_dark" width={268} height={88} />
        <Caption name="lb_boss" size={24} align="right" x={36} y={20} width={158} height={34} />
        <Caption name="lb_best" size={22} align="right" x={36} y={-18} width={110} height={32} color="#FFE27A" />
        <Caption text="最高" size={20} align="right" x={-78} y={-18} width={50} height={30} color="#FFD9B0" />
        <Surface piece="frame_6" width={88} height={88} x={90} />
        <node x={90} width={76} height={76} Mask={{ radius: 12 }}>
          <Picture name="boss_avatar" y={-14} width={110} height={120} scaleX={-1} />
        </node>
      </node>
    ))}
    <node name="tester" x={304} y={238} scale={0.66}>
      <Picture source={`${UI}/tester`} />
      <Surface name="mercury" piece="bar_red" width={26} height={24} anchorY={0} y={-288} />
      <node name="marks">{mark('mark1')}{mark('mark2')}</node>
      <Picture name="puck" source={`${UI}/puck`} y={-288} />
    </node>
    <Picture name="falling" width={110} height={104} active={false} />
    <node name="cart" x={290} y={-26}>
      <Picture source={`${UI}/cart`} />
      <Caption name="lb_count" size={28} y={2} outline={4} />
    </node>
    <BattleCover />
  </Screen>
);
