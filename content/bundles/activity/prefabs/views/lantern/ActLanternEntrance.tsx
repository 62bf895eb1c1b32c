/*
 * Lays out the entrance to the lantern festival as a river on which boats carry the player to the
 * single events. Each boat is a button known by its node's name, while `cargo` only picks its
 * picture and `text` its caption. Boats further up are smaller and come earlier, so the nearer
 * ones are drawn in front of them. The scene is one block of fixed size; only the close button is
 * pinned to the top of the screen.
 */
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * Folder of the festival's art. The path of `_walk_spine` spells this folder out instead of using
 * the constant, so a move has to change both.
 */
const UI = 'activity/new_ui/Lantern';
/** How far down each lantern of the title hangs. */
const TITLE = [0, 12, 12, 0];

/** A boat at its waterline; its name stands on the hull. */
const Boat = ({ name, cargo, text, x, y, scale = 1 }: { name: string; cargo: string; text: string; x: number; y: number; scale?: number }) => (
  <node name={name} width={200} height={190} anchorY={0.22} x={x} y={y} scale={scale} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Picture source={`${UI}/boat_${cargo}`} y={65} />
    <Caption text={text} size={27} outline={6} outlineColor="#33163F" y={-10} width={180} height={42} />
  </node>
);

/**
 * One of the five rewards above the chest. They stand 72 apart, as wide as they are, so they touch
 * without overlapping: the first at -142, the third at 2, the last at 146. `effect` comes after
 * the icon so that what is put into it lies in front.
 */
const lolly = (index: number) => (
  <node x={index * 72 - 142} y={75} width={72} height={130}>
    <Picture name="icon" width={42} height={42} y={6} />
    <node name="effect" />
  </node>
);

/**
 * The four lanterns hang 136 apart and fan out evenly: their angles are 3.6, 1.2, -1.2 and -3.6,
 * the inner two 12 lower. Even places are red and odd ones yellow, and their letters are told
 * apart by their order only. All of `_gp_19_rewards` is one button, so the chest, the rewards and
 * the count beside it answer to the same tap.
 */
export default (
  <node name="ActLanternEntrance" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>
    <node width={720} height={1280}>
      <Picture source={`${UI}/river`} />
      <node name="gp_title">
        {TITLE.map((depth, index) => (
          <node x={index * 136 - 248} y={532 - depth} angle={3.6 - index * 2.4}>
            <Picture source={`${UI}/letter_${index % 2 ? 'yellow' : 'red'}`} y={78} />
            <Caption name="lb_letter" size={60} outline={7} outlineColor="#7A1420" width={122} height={90} />
          </node>
        ))}
      </node>
      <Boat name="_btn_68" cargo="login" text="登录有礼" x={-248} y={224} scale={0.84} />
      <Boat name="_btn_20" cargo="daily" text="每日任务" x={-8} y={236} scale={0.8} />
      <Boat name="_btn_17" cargo="flight" text="飞天花灯" x={244} y={254} scale={0.84} />
      <Boat name="_btn_7006" cargo="gift" text="限时礼包" x={252} y={66} scale={0.92} />
      <node name="_heroDynamicModel" width={140} height={185} anchorY={0} x={-188} y={-160} scale={1.75} HeroDynamicModel={{}} />
      <node name="_walk_spine" x={108} y={-58} GameSpine={{ source: 'activity/new_ui/Lantern/new_spine/fwy_z_01/fwy_z_01' }} />
      <node name="_gp_19_rewards" width={390} height={200} x={146} y={-198} GameButton={{ ClickSound: 'UI_Click1' }}>
        {[0, 1, 2, 3, 4].map(lolly)}
        <Picture source={`${UI}/chest`} />
        <Caption text="领取雪糕" size={30} outline={5} outlineColor="#123F7A" y={-16} width={200} height={46} />
        <node name="gp_more" x={158} y={-12}>
          <Surface piece="tile" width={66} height={52} />
          <Caption name="lb_more" size={27} outline={4} y={2} width={62} height={40} />
        </node>
      </node>
      <Boat name="_btn_43" cargo="shop" text="节日使者" x={-238} y={-378} />
      <Boat name="_btn_18" cargo="dumplings" text="吃汤圆" x={2} y={-384} scale={1.06} />
      <Boat name="_btn_19" cargo="pray" text="花灯祈福" x={244} y={-374} />
      <Boat name="_btn_1016" cargo="newcomer" text="新伙伴" x={-154} y={-566} />
      <Boat name="_btn_7010" cargo="tasks" text="节日任务" x={140} y={-570} />
      <Surface piece="pill_dark" width={270} height={46} y={419} />
      <Caption text="剩余" size={24} outline={3} x={-78} y={420} width={96} height={36} />
      <Caption name="lb_time" size={24} outline={3} x={44} y={420} width={150} height={36} />
    </node>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <CloseButton name="_btn_close" x={308} y={-52} />
    </node>
  </node>
);
