/*
 * Sets two houses against each other across a street, the rival's in red above and the player's
 * own below, with a versus sign between them. A countdown lamp and the fight button flank that
 * sign at mid height, and a hint about swapping pets is pinned to the bottom edge.
 */
import { pinned } from '#content/parts/pinned';
import { BigButton } from '#parts/Button';
import { Picture, Surface } from '#parts/Picture';
import { House } from '#parts/Qualifying';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/** Those who only look up from their sleep, at the dark windows of the street. */
const NEIGHBOURS = [[-290, 470], [292, 550], [-286, -210], [292, -300]] as const;

/**
 * The neighbours are named neighbour1 to neighbour4 by their place in the table, so reordering it
 * changes which window each name means. They have no source and show nothing until one is set. V
 * and S are separate captions because each has its own colour, outline and tilt.
 */
export default (
  <Screen name="qualifyingMatchView">
    <Picture source="qualifying/new_ui/street" width={720} height={1600} />
    {NEIGHBOURS.map(([x, y], index) => <Picture name={`neighbour${index + 1}`} width={66} height={66} x={x} y={y} opacity={150} />)}
    <House name="house_rival" color="red" y={306} />
    <House name="house_own" y={-330} />
    {pinned({ top: 20 }, <Caption name="lb_title" size={56} outline={7} outlineColor="#5A0A3A" color="#FFE27A" width={640} height={80} />)}
    <node name="gp_versus" y={4}>
      <Picture source="qualifying/new_ui/burst" />
      <Caption text="V" size={104} outline={9} outlineColor="#4A0638" color="#FF6A5A" x={-42} y={4} angle={8} />
      <Caption text="S" size={104} outline={9} outlineColor="#14264E" color="#5FB4FF" x={44} y={-6} angle={4} />
    </node>
    <node name="gp_count" x={-262} y={0}>
      <Picture source="resources/ui/props/lamp-yellow" scale={1.5} />
      <Caption name="lb_count" size={46} outline={5} outlineColor="#8A3412" width={90} height={60} />
    </node>
    <BigButton name="btn_fight" text="开 战" width={190} x={246} y={0} />
    {pinned({ bottom: 8 }, (
      <node name="gp_hint" width={600} height={48}>
        <Surface piece="pill_dark" width={520} height={44} />
        <Caption text="点两只宠物，让他们交换位置" size={24} width={480} height={36} />
      </node>
    ))}
  </Screen>
);
