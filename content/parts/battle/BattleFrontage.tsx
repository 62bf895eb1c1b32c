/*
 * Draws what surrounds a battle: a board for each team with the round between them, the speed,
 * skip and pause buttons, and separately a bar for the summed life of the enemies. One board
 * serves both teams, mirrored by the sign in `side`. Each life bar passes its full width to its
 * component as `hpWidth`, taken from the same constant that sizes the bars, so the two can't drift
 * apart.
 */
import { OUTLINE } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

const LIFE = 160;

/** Who fights on a side: head, name, life of the team. */
function TeamBoard({ isLeft }: { isLeft: boolean }) {
  // Multiplies the distances from the middle: the left board stands at -210 with its head at -100,
  // the right one at 210 with its head at 100. A negated `side` points towards the round board.
  const side = isLeft ? -1 : 1;
  // Shared by both bars, so that they lie exactly on one another. They are anchored at the outer
  // end, -82 on the left and 82 on the right, so a narrower bar gives way at the inner end and
  // stays fixed near the head.
  const line = { anchorX: isLeft ? 0 : 1, x: side * LIFE * 0.5 + side * 2, height: 18 };
  // The yellow bar comes before the coloured one and shows only where it is the longer of the two.
  // The picture of the head is flipped on the right, while the name is aligned rather than
  // flipped, so that it stays readable.
  return (
    <node x={side * 210} y={-52} BattleTeamBoard={{ isLeft, hpWidth: LIFE }}>
      <Surface piece="pill_dark" width={270} height={84} x={-side * 6} opacity={190} />
      <Surface piece="avatar_frame" width={88} height={88} x={side * 100} />
      <node name="avatar" x={side * 100} width={76} height={76} scaleX={isLeft ? 1 : -1} GameSprite={{}} />
      <Caption
        name="lb_name"
        size={23}
        x={side * 44}
        y={18}
        anchorX={isLeft ? 0 : 1}
        align={isLeft ? 'left' : 'right'}
        width={150}
        height={48}
      />
      <node x={-side * 36} y={-18}>
        <Surface piece="life_back" width={LIFE + 8} height={26} />
        <Surface name="hpline2" piece="bar_yellow" width={LIFE} {...line} />
        <Surface name="hpline" piece={isLeft ? 'life_green' : 'life_red'} width={LIFE} {...line} />
      </node>
    </node>
  );
}

/**
 * The current round ends at x -2 and the maximum starts at 2, so both grow away from the middle
 * and keep their gap with any number of digits.
 */
const RoundBoard = () => (
  <node y={-48} BattleWidget1={{}}>
    <Picture source="battle/new_ui/round" width={128} height={112} />
    <Text text="回合" size={22} color="#6B4423" y={26} />
    <Text name="lb_round" size={44} color="#E8501E" x={-2} y={-14} align="right" />
    <Text name="lb_maxRound" size={24} color="#6B4423" x={2} y={-18} align="left" />
  </node>
);

/**
 * `color` picks the plate by name: `yellow` gives `btn_yellow`. Another width or height in `place`
 * changes the button's node but not the plate.
 */
function Control({ name, color, children, ...place }: NodeProperties & { color: string; children?: Children }) {
  return (
    <node name={name} width={88} height={94} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece={`btn_${color}`} width={88} height={94} />
      {children}
    </node>
  );
}

/** Around a battle that has a screen of its own: the teams and the round above, the controls below. `above`: the height of what lies over its lower edge. */
export const BattleFrontage = ({ above = 0, teams = true }: { above?: number; teams?: boolean }) => (
  <>
    <node name="gp_top" width={720} anchorY={1} Widget={{ top: 0 }}>
      {teams && <TeamBoard isLeft />}
      {teams && <TeamBoard isLeft={false} />}
      <RoundBoard />
    </node>
    <node name="gp_bottom" width={720} anchorY={0} Widget={{ bottom: above + 30 }} BattleControls={{}}>
      <Control name="btn_speed" color="yellow" x={104} y={50}>
        <Caption name="lb_speed" text="×1" size={38} y={3} outlineColor="#7E4508" outline={5} />
      </Control>
      <Control name="btn_skip" color="blue" x={204} y={50}>
        <Surface name="img_skips" piece="btn_yellow" width={88} height={94} active={false} />
        <Picture source="battle/new_ui/skip" width={48} height={48} y={4} />
      </Control>
      <Control name="btn_pause" color="blue" x={304} y={50}>
        <Picture name="img_pause" source="battle/new_ui/pause" width={48} height={48} y={4} />
        <Picture name="img_play" source="battle/new_ui/play" width={48} height={48} y={4} />
      </Control>
    </node>
  </>
);

/**
 * Full width of the bars; the backing is 12 wider, which leaves 6 at each end. Both bars are
 * anchored left at -160, so one narrowed to 160 would end in the middle.
 */
const SUM = 320;

/** The enemies' summed life, under a title of the mode. It begins right of the captain's flag. */
export const SumLife = () => (
  <node name="node_sumhp" x={84} y={276} active={false} BattleSumHPLine={{ hpWidth: SUM }}>
    <Surface piece="life_back" width={SUM + 12} height={34} />
    <Surface name="hpline2" piece="bar_yellow" anchorX={0} x={-SUM / 2} width={SUM} height={26} />
    <Surface name="hpline" piece="life_red" anchorX={0} x={-SUM / 2} width={SUM} height={26} />
    <Picture name="icon" x={-SUM / 2 - 20} y={4} width={60} height={60} />
    <Caption name="boos_name" size={26} color="#FFE27A" x={-SUM / 2 + 16} y={34} align="left" outlineColor={OUTLINE} />
    <Caption name="lb_leftRound" size={22} x={SUM / 2} y={34} align="right" />
    <Caption name="lb_hp" size={20} />
    <Caption name="lb_rate" size={20} x={SUM / 2 - 6} align="right" />
  </node>
);
