/*
 * Fills the shared arena sheet with three zone rungs, a zone title, a king stage button and a skip
 * switch. The player's own standing is built separately and handed to the sheet through its own
 * property.
 */
import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { ArenaSheet } from '#parts/Arena';
import { SmallButton } from '#parts/Button';
import { Picture, Surface } from '#parts/Picture';
import { TeamChoice } from '#parts/TeamChoice';
import { Caption, Text } from '#parts/Text';

/** From below: the zones, each on a higher pile of drums. */
const RUNGS = [['gem-stone', 2], ['glowing-star', 3], ['crown', 4]] as const;

/**
 * Text on the left, trophy and score in the middle, controls on the right. The refresh button
 * reaches x 333, just inside the row's half width of 345.
 */
const own = (
  <node width={690} height={108}>
    <Surface name="img_ground" piece="card_own" width={690} height={108} />
    <Text name="_myRank" size={26} align="left" x={-326} y={22} width={240} height={36} />
    <Text name="_myFight" size={23} color={SOFT_INK} align="left" x={-326} y={-22} width={240} height={32} />
    <Picture source="shuzhi/item_trophy" width={44} height={44} x={-46} />
    <Text name="_myScore" size={34} align="left" x={-18} width={120} height={48} />
    <TeamChoice x={162} y={2} scale={0.8} />
    <SmallButton name="btn_refresh" text="换一批" color="quiet" width={126} height={72} x={270} />
  </node>
);

/**
 * The order of RUNGS decides both name and place: rung1 stands at x -176, rung3 at 176. A sign
 * rises 31 for each floor of its drum pile, so 2, 3 and 4 floors put it at y 116, 147 and 178. The
 * floor count also picks the podium picture, so a new count needs a picture to match.
 */
export default themed('night', (
  <ArenaSheet name="serverArenaSubView" own={own}>
    {RUNGS.map(([sign, floors], index) => (
      <node name={`rung${index + 1}`} x={(index - 1) * 176} y={-206}>
        <Picture source={`resources/ui/props/podium-drums-180-${floors}`} anchorY={0.06} scale={0.92} />
        <Picture source={`shuzhi/item_${sign}`} width={110} height={110} y={floors * 31 + 54} />
      </node>
    ))}
    <Surface piece="title" width={330} height={66} y={66}>
      <Caption name="lb_zone" size={28} y={3} width={290} height={42} />
    </Surface>
    <node name="_kingArenaBtn" width={100} height={110} x={310} y={-146} GameButton={{}}>
      <Picture source="shuzhi/item_circus-tent" width={76} height={76} y={14} />
      <Caption text="王者舞台" size={22} y={-36} width={110} height={32} />
    </node>
    <node name="_skipGroup" width={120} height={90} x={-300} y={-146}>
      <Surface piece="tile" width={44} height={48} y={14} />
      <Picture name="skip_tick" source="resources/ui/kit/tick" width={36} height={36} y={15} />
      <Caption text="跳过战斗" size={22} y={-30} width={112} height={30} />
    </node>
  </ArenaSheet>
));
