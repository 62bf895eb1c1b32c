/*
 * Lays out both endings of a boss battle in one prefab, win and lose, with rewards, advice and a
 * countdown label over them. Neither ending starts inactive, so lose covers win until one is
 * switched off. The rewards and the advice use the same strip near the bottom, and only gp_strong
 * starts hidden, so the two are meant to take turns. The names img1 and img2 occur in both endings
 * and have to be looked up within win or lose.
 */
import { StrongWays } from '#parts/battle/StrongWays';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { Children } from '#prefab/vocabulary';

const END = 'hangup/new_ui/end';
/**
 * The places of a team by index. Every table handed to Team needs an entry for each of them, as a
 * missing one would fail when it is taken apart, and the type does not check the length.
 */
const PLACES = [0, 1, 2, 3, 4];
/** Where the team stands when it has won, from left to right, and below the umbrella: x, feet, size. */
const CHEERING = [[-286, -232, 1.36], [-146, -246, 1.42], [0, -254, 1.5], [146, -246, 1.42], [286, -232, 1.36]] as const;
/**
 * Leaves a gap between -152 and 92, where captain2 stands at -30. The losers and their reflection
 * both read this table, so they move together.
 */
const DRENCHED = [[-262, -14, 1.26], [-152, -20, 1.32], [92, -20, 1.32], [190, -14, 1.3], [284, -8, 1.24]] as const;
/** The lamps of the chapters on their rope: x, y, size. The new one hangs in the middle. */
const LAMPS = [[-302, 333, 0.78], [-194, 303, 0.84], [92, 226, 1.75], [226, 296, 0.84], [318, 333, 0.78]] as const;

/**
 * The spine has no source here, only a name and a place; what it plays has to be set from outside.
 */
const Effect = ({ name, ...place }: { name: string; y?: number; scale?: number }) => <node name={name} {...place} GameSpine={{}} />;

/** Letter, rim and outer rim. */
const Outcome = ({ text, color, rim, outer }: { text: string; color: string; rim: string; outer: string }) => (
  <node y={516}>
    <Caption text={text} size={132} color={outer} outline={26} outlineColor={outer} width={690} height={210} />
    <Caption text={text} size={132} color={color} outline={16} outlineColor={rim} width={690} height={210} />
  </node>
);

/**
 * The figures carry no names, so they are told apart by their order under the team's node, which
 * is the order of the table.
 */
const Team = ({ name, at, flip = 1 }: { name: string; at: readonly (readonly [number, number, number])[]; flip?: number }) => (
  <node name={name}>
    {PLACES.map((place) => {
      // Figures right of the middle are mirrored to face the others: x 146 with size 1.42 gives a
      // scaleX of -1.42, while x -146 keeps 1.42. The one at 0 is not mirrored, since only an x
      // above 0 counts.
      const [x, y, scale] = at[place]!;
      return <node x={x} y={y * flip} scaleX={x > 0 ? -scale : scale} scaleY={scale * flip} RoleSpine={{}} />;
    })}
  </node>
);

/**
 * The ground comes first so that everything else stands on it. At 760 by 1689 it is larger than
 * the view's 720 by 1280, which leaves no bare edges on a taller screen.
 */
const Whole = ({ name, ground, children }: { name: string; ground: string; children: Children }) => (
  <node name={name}>
    <Picture source={`${END}/${ground}`} width={760} height={1689} />
    {children}
  </node>
);

/** How a chapter's boss has taken it: his lamp hangs on the town's rope again, or everybody waits below one umbrella. */
export default (
  <node name="hangup_battle_result_view" width={720} height={1280}>
    <Whole name="win" ground="shore">
      <Effect name="img3" y={226} scale={2.4} />
      <Picture source={`${END}/rope`} y={372} />
      <node name="gp_lamps">
        {LAMPS.map(([x, y, scale]) => (
          <node x={x} y={y} scale={scale}>
            <Picture name="glow" source={`${END}/glow`} scale={0.62} />
            <Picture name="lamp" />
            <Picture name="guest" y={-2} width={72} height={72} />
          </node>
        ))}
      </node>
      <node name="boss" x={226} y={-86} scale={1.5} scaleX={-1.5} RoleSpine={{}} />
      <node name="captain" x={-96} y={-24} scale={1.9} RoleSpine={{}} />
      <Team name="gp_winners" at={CHEERING} />
      <Effect name="img1" y={508} scale={1.4} />
      <Effect name="img2" y={508} scale={1.4} />
      <Outcome text="胜利" color="#FFE27A" rim="#8A2E12" outer="#FFF3C8" />
    </Whole>
    <Whole name="lose" ground="street">
      <Effect name="img1" y={508} scale={1.4} />
      <Effect name="img2" y={508} scale={1.4} />
      <node y={-122}>
        <Picture source={`${END}/puddle`} />
        <node width={640} height={180} Mask={{ radius: 90 }}>
          <node y={94} scale={0.86} opacity={225}>
            <Team name="gp_reflection" at={DRENCHED} />
          </node>
        </node>
        <Picture source={`${END}/ripples`} />
      </node>
      <Team name="gp_losers" at={DRENCHED} />
      <node name="captain2" x={-30} y={-26} scale={1.5} RoleSpine={{}} />
      <Surface piece="btn_small_brown" x={46} y={110} width={16} height={250} />
      <Picture source={`${END}/umbrella`} x={36} y={316} />
      <Outcome text="失败" color="#CFE4FF" rim="#1E2A62" outer="#EAF3FF" />
    </Whole>
    <node name="gp_reward" width={700} height={190} y={-310} anchorY={1}>
      <Picture source={`${END}/driftwood`} y={-100} />
      <Surface piece="btn_red" width={452} height={56} y={2} />
      <Caption text="通关BOSS关卡获得如下奖励" size={27} y={5} width={430} height={40} outlineColor="#7A1428" />
      <Items
        name="ScrollView_reward"
        type="grid"
        width={800}
        height={140}
        y={-34}
        anchorY={1}
        gapX={4}
        align="center"
        item={
          <node width={96} height={126}>
            <Item size={82} y={14} showName />
          </node>
        }
      />
    </node>
    <node name="gp_strong" width={720} height={270} y={-372} active={false}>
      <Caption text="通过以下途径让自己变强" size={29} y={118} outlineColor="#141A4A" color="#FFF0C8" />
      <StrongWays y={-42} />
    </node>
    <node name="gp_foot" y={-300}>
      <Caption name="lb_cd" size={25} />
    </node>
  </node>
);
