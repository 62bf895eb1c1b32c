/*
 * Builds the guild's village in layers from back to front: background, boss, foreground, the
 * turtle with its houses, and last the labels along the top edge and an empty chat node at the
 * bottom. Later nodes are drawn over earlier ones, so the order of the children is the depth of
 * the scene. `House` does the sums for each building; the screen hands it a doorstep and a few
 * numbers.
 */
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { DoorSign, type Locked } from '#parts/DoorSign';
import { GuildFlag } from '#parts/GuildFlag';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const UI = 'guild/new_ui/village';
const [WIDTH, SIGN] = [180, 50];

/** A house with its name at the doorstep, which lies at `x`, `y`. `dot`: where the code puts the red point, as seen from the node; `module`: what opens it. */
function House(
  { name, text, picture, high, x, y, dot, module }: {
    name: string;
    text: string;
    picture: string;
    /**
     * Height of the picture. The box, the picture's anchor and the door sign are all reckoned from
     * it, so it has to change along with the picture.
     */
    high: number;
    x: number;
    y: number;
    dot: [number, number];
    /**
     * Left out for a house without a door sign, such as build_kxzx or build_gsp.
     */
    module?: Locked;
  },
) {
  // Shifts the node so that the red point, at `dot` from it, lands at (62, -6) from the doorstep
  // in every house. For build_kxzx, `dot` [108, 141] gives -46 and -147: the node goes to (-136,
  // -111) and the point to (-28, 30), which is the doorstep (-90, 36) plus (62, -6).
  const [across, up] = [62 - dot[0], -6 - dot[1]];
  // The anchors take the shift back out, so the box stays the same whatever `dot` is: x - 90 to x
  // + 90, and y - 40 to y + high - 10. An anchor may well fall outside 0 to 1.
  const height = high + 30;
  // Each child is placed at minus the shift, which brings it back to the doorstep. One added
  // without that would wander off with the node.
  return (
    <node
      name={name}
      x={x + across}
      y={y + up}
      width={WIDTH}
      height={height}
      anchorX={0.5 + across / WIDTH}
      anchorY={(40 + up) / height}
      GameButton={{ ClickSound: 'UI_Click1' }}
    >
      <Picture source={`${UI}/${picture}`} anchorY={18 / high} x={-across} y={-up} />
      <Surface piece="btn_small_brown" width={170} height={SIGN} x={-across} y={-up - 22} />
      <Caption text={text} size={25} outlineColor={BUTTON_OUTLINE} x={-across} y={-up - 20} width={162} height={38} />
      {module ? <DoorSign module={module} x={-across} y={-up + high * 0.8} /> : null}
    </node>
  );
}

/**
 * The boss has `scale` 2.1 but `scaleX` -2.1, which mirrors it at the same size. turtle_head is a
 * node of its own, so it can move apart from the body.
 */
export default (
  <Screen name="guildMainView">
    <Picture source={`${UI}/back`} width={720} height={1600} />
    <node name="gp_boss" x={206} y={-60}>
      <node name="boss_model" scale={2.1} scaleX={-2.1} RoleSpine={{ defaultAnimation: 'daiji' }} />
    </node>
    <Picture source={`${UI}/front`} y={-380} />
    <node name="turtle" width={720} height={1280}>
      <Picture source={`${UI}/turtle`} y={-180} />
      <node name="turtle_head" x={280} y={-139}>
        <Picture source={`${UI}/head`} />
      </node>
      <House name="build_kxzx" text="管理中心" picture="centre" high={280} x={-90} y={36} dot={[108, 141]} />
      <House name="build_xljd" text="训练中心" picture="dojo" high={160} x={-244} y={-112} dot={[55, 190]} module="GuildSkill" />
      <House name="build_ghz" text="枕头大战" picture="fort" high={230} x={76} y={-108} dot={[95, 190]} module="GuildWar" />
      <House name="build_gsp" text="联盟日志" picture="board" high={170} x={-210} y={-312} dot={[62, 0]} />
      <House name="build_hytx" text="联盟首领" picture="gong" high={190} x={6} y={-316} dot={[126, -119]} module="GuildTranscript" />
      <node x={-266} y={-114} scale={0.6} GameSpine={{ source: 'model/hero_17/hero_17', defaultAnimation: 'gongji' }} />
      <node x={-236} y={-318} scale={0.5} GameSpine={{ source: 'model/hero_54/hero_54', defaultAnimation: 'daiji' }} />
    </node>
    <node name="btnTransform" width={10} height={10} active={false} GameButton={{}} />
    <node width={720} height={250} Widget={{ top: 0, left: 0, right: 0 }}>
      <Surface piece="pill_dark" x={-108} y={55} width={352} height={104} opacity={210} />
      <GuildFlag x={-298} y={50} scale={0.9} />
      <Caption name="guildLevel" size={24} color="#FFE27A" x={-298} y={2} width={90} height={34} />
      <Caption name="guildName" size={25} align="left" x={-236} y={79} width={194} height={42} />
      <Picture source="shuzhi/item_dog-face" width={30} height={30} x={-22} y={78} />
      <Caption name="memberNum" size={22} align="left" x={-2} y={78} width={62} height={32} />
      <Picture source="shuzhi/item_crossed-swords" width={34} height={34} x={-220} y={34} />
      <Caption name="fightCap" size={25} color="#FFE27A" align="left" x={-196} y={34} width={230} height={36} />
      <ResourceBar x={164} y={75} width={160} />
      <CloseButton name="btn_back" x={308} y={73} />
      <node x={191} y={-62}>
        <Surface piece="pill_red" width={310} height={104} />
        <Caption name="boss_name_lb" size={28} outlineColor="#6A1418" align="left" x={-136} y={24} width={176} height={38} />
        <Caption name="boss_stage_lb" size={22} color="#FFE9A0" outlineColor="#6A1418" align="right" x={138} y={24} width={90} height={32} />
        <Bar name="blood_pro" width={270} height={26} y={-16} dark />
        <Caption name="boss_blood_lb" size={24} y={-15} width={120} height={30} />
      </node>
    </node>
    <node name="gp_chat" width={692} height={166} Widget={{ bottom: 12 }} />
  </Screen>
);
