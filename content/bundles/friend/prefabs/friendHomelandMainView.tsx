/*
 * Builds the kitchen of a home: a room with things to touch, a counter fixed to the bottom, side
 * arrows and a bar of the owner's figures on top. The room is one constant so that it can sit
 * between the snapshot node and the controls in the screen's drawing order. Small builders make
 * the tags, helpers, effects and furniture, and hand unknown properties on to their outer node.
 * Many parts start hidden, by being inactive or by having opacity 0, and wait for code that finds
 * them by name. Depth comes purely from the order of siblings, so moving a line can put a person
 * in front of the table.
 */
import { KIT } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { DishPlace } from '#parts/DishPlace';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Power } from '#parts/Power';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/**
 * Still pictures of the room; furniture passes just the last part, so "arcade" becomes
 * friend/new_ui/home/arcade.
 */
const HOME = 'friend/new_ui/home';
/**
 * Skeletons lie in a folder of their own name, so ui_cj is loaded from
 * friend/new_spine/ui_cj/ui_cj.
 */
const SPINE = 'friend/new_spine';
/**
 * The helpers' skeletons come from the friendPet folder, so this screen depends on pictures
 * outside its own bundle.
 */
const PET = 'friendPet/new_ui/interactImg';

/** A name or a time on a wooden tag. */
function Tag({ label, text = '', piece = 'btn_small_brown', width = 130, size = 22, color, ...place }: NodeProperties & {
  /**
   * Name of the caption inside, for tags whose words are set later. A name given to the tag itself
   * goes to the wooden surface instead: gp_occupant is the surface, occupant_name_lb its caption.
   */
  label?: string;
  text?: string;
  /**
   * The full name of the surface piece, prefix included.
   */
  piece?: string;
  /**
   * Width of the wood; the caption gets 16 less, so 130 leaves 114 for the words and 8 free on
   * either side.
   */
  width?: number;
  size?: number;
  color?: string;
}) {
  // The remaining properties are spread last, so a caller can also override the height of 40,
  // though the caption inside would keep its 32.
  return (
    <Surface piece={piece} width={width} height={40} {...place}>
      <Caption name={label} text={text} size={size} color={color} y={2} width={width - 16} height={32} />
    </Surface>
  );
}

/** Somebody who works here; the third one floats by with balloons. */
function Helper({ number, model, scale = 1, flip = 1, ...place }: NodeProperties & { number: number; model: string; flip?: 1 | -1 }) {
  // Scale and flip touch the skeleton alone: 0.9 with flip -1 gives scaleX -0.9 and scaleY 0.9, so
  // the figure turns round while its name stays readable and the touch area keeps its size. Since
  // scale is taken out of the properties, it does not reach the outer node. The node name is a
  // fixed "0" plus the number, so 3 becomes model_03. The casts do nothing at run time, so scale
  // must really be a plain number here.
  return (
    <node name={`model_0${number}`} active={false} {...place}>
      <node scaleX={(scale as number) * flip} scaleY={scale as number} GameSpine={{ source: `${PET}/${model}/${model}`, defaultAnimation: 'daiji' }} />
      <node name="touchArea" width={130} height={180} y={70} GameButton={{ ClickSound: 'UI_Click1' }} />
      <Surface piece="btn_small_brown" width={150} height={36} y={-20}>
        <Caption name="lb_model_name" size={22} y={2} width={138} height={30} />
      </Surface>
    </node>
  );
}

/**
 * Hidden through opacity rather than by being inactive, so whoever shows it must raise the
 * opacity, not just start an animation; none is set as default here. The place is spread after the
 * opacity, so a caller may override that, but the skeleton comes last and stays fixed.
 */
const Mess = ({ name, source, ...place }: NodeProperties & { name: string; source: string }) => (
  <node name={name} opacity={0} {...place} GameSpine={{ source: `${SPINE}/${source}/${source}` }} />
);

/** A thing of the room that one can touch. */
const Furniture = ({ name, source, children, ...place }: NodeProperties & { name: string; source: string; children?: Children }) => (
  <node name={name} {...place} GameSprite={{ source: `${HOME}/${source}` }} GameButton={{ ClickSound: 'UI_Click1' }}>{children}</node>
);

/**
 * The camera settings refer to nodes by name: it renders "content", this very node, into
 * "snapshot", which the screen places beside the room. Renaming either breaks the link. From back
 * to front come the kitchen and its furniture, helper 3, the occupant, the table and the broth,
 * then the pot, so the occupant stands behind the table. Inside left_can the pot follows both dish
 * and lid and covers their lower edges. Helpers 1, 2, 4 and 5 come last and stand in front of it
 * all.
 */
const room = (
  <node name="content" width={720} height={1600} CopyCamera={{ cameraNode: 'content', renderNode: 'content', targetNode: 'snapshot', isRealTime: false }}>
    <Picture source={`${HOME}/kitchen`} width={720} height={1600} />
    <Furniture name="btn_gamehall" source="arcade" x={-284} y={128}>
      <Tag text="游戏厅" piece="btn_small_purple" width={110} y={86} />
    </Furniture>
    <Furniture name="master_playerHead_mask" source="portrait" x={-184} y={378}>
      <node width={86} height={98} y={-16} Mask={{}}>
        <Picture name="img_avatar" width={86} height={86} y={-4} />
      </node>
      <Tag label="master_pid_lb" width={150} y={-98} />
      <Picture name="pet_rp" source={`${KIT}/red_dot`} x={58} y={50} />
    </Furniture>
    <Furniture name="mail_box" source="mailbox" x={-164} y={178}>
      <node name="mail_tip_img" x={6} y={46} active={false} GameSprite={{ source: `${HOME}/letter` }}>
        <Picture source={`${KIT}/red_dot`} x={24} y={20} />
      </node>
    </Furniture>
    <Mess name="ui_cj2_eff" source="ui_cj2" x={296} y={330} scale={0.8} />
    <Helper number={3} model="QJ_05" x={150} y={284} scale={0.78} />
    <Mess name="ui_ljt_eff" source="ui_ljt" x={156} y={30} scale={0.66} />
    <node name="occupant_model" width={110} height={130} anchorY={0} y={-108} scale={1.5} opacity={0} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Picture source={`${HOME}/table`} anchorY={0.715} y={-186} />
    <Picture source={`${HOME}/broth`} anchorY={0.523} y={-96} />
    <node name="left_can" width={330} height={300} y={-110} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Picture name="light" source={`${HOME}/lamp`} scale={2.4} y={30} />
      <node name="dish" width={176} height={176} y={58} GameSprite={{ source: '' }}>
        <node name="decoration" y={40} GameSpine={{ source: `${SPINE}/steam/steam`, defaultAnimation: 'daiji' }} />
        <node name="dishSpine" GameSpine={{}} active={false} />
      </node>
      <Picture name="cooking" source={`${HOME}/lid`} anchorY={0.2} y={14} />
      <Picture source={`${HOME}/pot`} anchorY={0.91} y={14} />
      <node name="extra" y={-186}>
        <Surface name="frame" piece="pill_dark" width={210} height={50} />
        <Caption name="status" text="00:00:00" size={27} width={196} height={42} />
      </node>
      <node name="tips" x={146} y={120}>
        <Surface piece="bubble" width={138} height={70} />
        <Caption name="lb_tips" text="可享用" size={27} color="#7A4A20" outline={0} width={120} height={44} />
      </node>
    </node>
    <Tag name="gp_occupant" label="occupant_name_lb" piece="btn_small_red" width={180} size={24} y={194} />
    <Mess name="ui_jiayuan_eff" source="ui_jiayuan" x={146} y={-376} scale={0.8} />
    <Mess name="ui_cj_eff" source="ui_cj" x={-130} y={-372} scale={0.9} />
    <Helper number={1} model="QJ_03" x={-248} y={-102} scale={0.92} />
    <Helper number={2} model="QJ_04" x={256} y={-102} scale={0.9} flip={-1} />
    <Helper number={4} model="QJ_02" x={-268} y={-294} />
    <Helper number={5} model="QJ_01" x={264} y={-294} flip={-1} />
  </node>
);

/**
 * The counter hangs 160 below the bottom edge, so of its 286 some 126 stay in sight; the middle of
 * its node lies 17 below the edge, and a button at y 98 ends up centred 81 above it. The three
 * dish places step by 162, at x -266, -104 and 58, named gp_can0 to gp_can2. The snapshot comes
 * first and therefore lies under the room. In the top bar the environment caption follows the bar
 * at the same x, so its words stay on top of the fill.
 */
export default (
  <Screen name="friendHomelandMainView">
    <node name="snapshot" width={720} height={1600} GameSprite={{ source: '' }} />
    {room}
    <node width={720} height={286} Widget={{ bottom: -160 }}>
      <Picture source={`${HOME}/counter`} width={720} height={286} />
      {[0, 1, 2].map((number) => <DishPlace name={`gp_can${number}`} x={-266 + number * 162} y={180} />)}
      <BigButton name="trouble_btn" text="捣 乱" color="purple" size={34} width={200} height={92} x={-244} y={98} />
      <node name="touch_to_clean" width={110} height={176} x={300} y={256} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture source={`${HOME}/broom`} y={16} />
        <Tag text="打扫" piece="btn_small_green" width={104} size={24} y={-56} />
      </node>
      <BigButton name="go_home_btn" text="回 家" color="blue" size={34} width={170} height={92} x={50} y={98} />
      <BigButton name="neighbour_btn" text="串 门" size={38} width={196} height={104} x={248} y={98} />
    </node>
    <node name="left_btn" width={96} height={120} x={-312} y={30} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Picture source={`${KIT}/arrow_left`} scale={1.5} />
    </node>
    <node name="right_btn" width={96} height={120} x={312} y={30} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Picture source={`${KIT}/arrow_right`} scale={1.5} />
    </node>
    <node width={720} height={120} Widget={{ top: 0 }}>
      <Surface piece="pill_dark" width={296} height={88} x={-192} y={0} />
      <PlayerHead name="own_playerHead" x={-304} y={0} />
      <Caption name="own_name_lb" size={25} align="left" x={-250} y={20} width={200} height={34} />
      <Picture source="shuzhi/item_broom" width={36} height={36} x={-232} y={-20} />
      <Bar name="environment_pro_bar" color="green" width={150} height={20} x={-132} y={-20} />
      <Caption name="lb_environment" size={20} x={-132} y={-19} width={150} height={28} />
      <Power x={64} y={0} />
      <node name="helpBtn" width={72} height={72} x={212} y={6} GameSprite={{ source: `${KIT}/help` }} GameButton={{ ClickSound: 'UI_Click1' }} />
      <CloseButton name="back_btn" x={306} y={6} />
    </node>
  </Screen>
);
