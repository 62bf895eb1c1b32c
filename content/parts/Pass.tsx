/*
 * Builds a player's card from blocks that stand below each other. `Pass` is the frame: its column
 * layout grows with its children, while head, strap, title and close button hang on `gp_rim`.
 * `PassPerson` and `Collar` are blocks 610 wide, which leaves 25 at each side of the 660; inside
 * them everything has a fixed place, apart from the rows of `Fact`.
 */
import { BUTTON_OUTLINE, INK, KIT, SOFT_INK } from '#content/parts/palette';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

const pass = 'player/new_ui/pass';
/**
 * The room kept free above the first block. `gp_rim` comes first in the column and sets no height,
 * so it lies this far below the upper edge, and `HEAD - 66` means 66 below that edge, `HEAD + 70`
 * means 70 above it.
 */
const HEAD = 100;

/** The card of a player: a pass on a lanyard, as high as what stands on it. */
export function Pass({ title, children, ...place }: NodeProperties & { title: string; children?: Children }) {
  // `place` may replace the width, but the rim and the close button stay where 660 puts them.
  // Sprite and layout come after it and cannot be replaced.
  return (
    <node
      width={660}
      {...place}
      GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }}
      Layout={{ type: 'column', fit: true, gapY: 14, paddingTop: HEAD, paddingBottom: 36 }}
    >
      <node name="gp_rim" width={660}>
        <Picture source={`${pass}/head`} y={HEAD - 56} />
        <Picture source={`${pass}/strap`} y={HEAD + 70} />
        <Caption name="lb_title" text={title} size={36} y={HEAD - 66} width={400} height={56} outline={5} outlineColor="#6A240A" />
        <CloseButton x={308} y={HEAD - 16} />
      </node>
      {children}
    </node>
  );
}

/** Photo, name and what is known of the player. */
export function PassPerson({ children }: { children?: Children }) {
  // The rows go down in steps of 42, from 60 to -108, and the last ends 11 above the lower edge,
  // so one more needs a higher node. `children` are placed from the centre too, as no layout moves
  // them.
  return (
    <node width={610} height={270}>
      <node name="playerHead" width={196} height={198} x={-190} y={22} angle={3} GameButton={{}} PlayerHeadDataComponent={{}}>
        <Picture source={`${pass}/portrait`} y={-24} />
        <Picture name="avatar" width={186} height={186} y={-2} />
        <Caption name="level" size={26} y={-122} width={150} height={34} outline={0} color={INK} />
      </node>
      <Text name="lb_name" size={31} align="left" x={-66} y={106} width={304} height={44} />
      <Fact name="lb_fightCap" text="战力：" y={60} />
      <Fact name="lb_guildName" text="联盟：" y={18} />
      <Fact name="lb_riskPass" text="最高通关：" y={-24} />
      <Fact name="lb_id" text="ID：" y={-66} />
      <Text name="lb_server" size={24} align="left" x={-66} y={-108} width={370} height={32} />
      {children}
    </node>
  );
}

/** What it says moves on behind longer words of other languages. */
function Fact({ name, text, y }: { name: string; text: string; y: number }) {
  // Neither text gets a width, so the row can set the value 10 behind the label. Centred on 119
  // and 370 wide, it starts at -66, in line with the name above.
  return (
    <node width={370} height={34} x={119} y={y} Layout={{ type: 'row', gapX: 10 }}>
      <Text text={text} size={23} color={SOFT_INK} align="left" />
      <Text name={name} size={25} align="left" />
    </node>
  );
}

/** The buckle of the collar. */
function ConquerButton() {
  // Reaches from 147 to 297 across, and the master's name ends at 140, so neither has room to
  // grow.
  return (
    <node name="btn_conquer" width={150} height={96} x={222} y={-42} CommonButtonComponent={{}}>
      <Picture source={`${pass}/buckle`} />
      <Surface name="spriteBg" piece="btn_purple" width={124} height={76} />
      <Caption name="label" size={30} y={3} width={108} height={44} outlineColor={BUTTON_OUTLINE} />
    </node>
  );
}

/** Whose pet the player is. */
export function Collar() {
  // `lb_noMaster` and `gp_master` share one line and both start out active, so the screen has to
  // hide one. The button stands outside `gp_master` and stays when that is hidden. `y` counts down
  // from the upper edge.
  return (
    <node name="gp_collar" width={610} height={148} anchorY={1}>
      <Picture source={`${pass}/collar`} y={-42} />
      <Text name="lb_noMaster" text="该玩家尚未拥有主人！" size={25} color="#FFE2A8" x={-80} y={-40} width={380} height={40} />
      <node name="gp_master">
        <Caption text="主人" size={23} color="#FFE2A8" align="left" x={-178} y={-40} outlineColor="#6A1020" />
        <Caption name="lb_masterName" size={26} align="left" x={-120} y={-40} width={260} height={38} outlineColor="#6A1020" />
        <node name="playerHead_master" width={110} height={120} x={-246} y={-92} GameButton={{}} PlayerHeadDataComponent={{}}>
          <Picture source={`${pass}/tag`} />
          <Picture name="avatar" width={78} height={78} y={-10} />
        </node>
        <Picture name="img_devoteIcon" width={38} height={38} x={-160} y={-106} />
        <Text name="lb_devoteDesc" text="已上缴：" size={23} color={SOFT_INK} align="left" x={-136} y={-106} />
        <Text name="lb_devote" size={25} align="left" x={-40} y={-106} width={200} height={34} />
      </node>
      <ConquerButton />
    </node>
  );
}
