/*
 * Lays out the pet house: the master above, the doorway with the working pet in the middle, a card
 * about that pet below, and a row of kennels at the bottom. Several states are stacked on the same
 * spots, such as a pet's details and the hint that the house is empty, and the code behind the
 * screen has to show one and hide the other by name. The scene in the doorway is drawn before the
 * front and the roof, which frame it.
 */
import { KIT } from '#content/parts/palette';
import { CostButton, SmallButton } from '#parts/Button';
import { Items } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Power } from '#parts/Power';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Pictures of the house and its kennels; the scene behind the doorway comes from the interactImg
 * folder instead.
 */
const ART = 'friendPet/new_ui/kennel';
/**
 * For the dark words on the light card: the pet's name and the hint for an empty house.
 */
const BROWN = '#5F3B1D';

/**
 * Takes just the colour of the piece, so "purple" becomes btn_small_purple; passing the full piece
 * name would double the prefix. The label is required because the tag sets no words of its own:
 * they must be written to the caption by that name.
 */
function Tag({ label, piece, width = 140, size = 25, ...place }: NodeProperties & { label: string; piece: string; size?: number; width?: number }) {
  // The caption is 16 narrower than the wood, 124 for the default 140 and 144 for a width of 160.
  // A name among the other properties lands on the surface.
  return (
    <Surface piece={`btn_small_${piece}`} width={width} height={42} {...place}>
      <Caption name={label} size={size} y={2} width={width - 16} height={34} />
    </Surface>
  );
}

/**
 * One kennel carries the marks of every state at once: head, lure, plus sign, identity, lock and
 * arrow. They overlap around the hut, so whoever fills the row must set the visibility of each
 * mark for every kennel, or one left from an earlier state may stay. At 143 wide and without a
 * gap, five take 715 of the 716 the row offers.
 */
const kennel = (
  <node width={143} height={240} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Picture name="hut" source={`${ART}/hut`} y={26} />
    <node name="playerGroup" y={-16}>
      <node name="playerHeadCompNode" width={84} height={84} PlayerHeadDataComponent={{}}>
        <Picture name="avatar" width={84} height={84} />
      </node>
    </node>
    <node name="tipsImg" width={70} height={70} y={-26} GameSprite={{ source: `${ART}/lure` }} />
    <Picture name="empty_img" source={`${KIT}/icon_add`} y={24} />
    <Surface name="identityImg" piece="btn_small_brown" width={84} height={38} y={-82}>
      <Caption name="identity_lb" size={23} y={2} width={74} height={30} />
    </Surface>
    <Picture name="lock_img" />
    <Caption name="unlockTxt" size={22} color="#E3DCF5" y={-84} width={138} height={32} />
    <Picture name="arrowImg" source={`${ART}/arrow`} y={128} />
    <RedDot name="redImg" x={54} y={72} />
  </node>
);

/**
 * The line for having no master lives in the same group as the master's details, so hiding the
 * whole group would hide that line too; switch the children one by one. The head mask has no
 * picture and lies over the figure as its touch area. In gp_devote the icon ends at x 18, the
 * words run from 24 to 98 and the number starts at 102.
 */
const master = (
  <node name="masterInfoGroup">
    <Picture name="leash_master" source={`${ART}/leash_master`} x={30} y={300} />
    <node name="masterFigure" width={110} height={130} anchorY={0} x={-256} y={268} scale={1.7} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <node name="master_playerHead_mask" width={190} height={250} x={-256} y={380} GameButton={{ ClickSound: 'UI_Click1' }} />
    <Tag name="title_tag" label="title_tip_01" piece="purple" x={-86} y={512} />
    <Caption name="masterName" size={28} align="left" x={-150} y={466} width={250} height={40} />
    <Caption name="masterFight" size={23} color="#FFE27A" align="left" x={-150} y={430} width={240} height={32} />
    <node name="gp_devote" x={-136} y={394}>
      <Picture name="upRewardImg" width={36} height={36} />
      <Caption name="upRewardTips" text="已上缴" size={23} color="#FFD9C0" align="left" x={24} width={74} height={32} />
      <Caption name="upRewardNum" size={23} color="#FFD9C0" align="left" x={102} width={130} height={32} />
    </node>
    <Caption name="noMasterTips" text="没有主人，自由自在" size={27} align="left" x={-310} y={448} width={330} height={40} />
  </node>
);

/** What happens in the doorway. */
const work = (
  <node y={-50}>
    <node width={556} height={392} Mask={{}}>
      <node name="noPetImg" width={600} height={400} GameSprite={{ source: 'friendPet/new_ui/interactImg/jy_img_cj5.jpg' }} />
    </node>
    <node name="gp_place" x={90} y={205}>
      <node name="pet_place">
        <node name="pet_model" scale={1.65} GameSpine={{ defaultAnimation: 'daiji' }} />
      </node>
    </node>
  </node>
);

/**
 * Some buttons share a place and are meant to take turns: rebelBtn and btn_conquer at x 66, y 300,
 * and releaseBtn and robBtn at x 104 on the card. If both of a pair are visible, the later one
 * lies on top and takes the touch. The same goes for petInfoGroup against arrestTips and
 * arrestBtn. The pet stands outside the doorway's mask, so the mask does not cut it; the front,
 * drawn afterwards, is what covers it.
 */
export default (
  <Screen name="friendPetMainPanel">
    <Picture source={`${ART}/garden`} width={720} height={1600} />
    {work}
    <Picture source={`${ART}/front`} y={-40} />
    <Picture source={`${ART}/roof`} y={214} />
    <Tag name="title_tag2" label="title_tip_02" piece="orange" size={28} width={160} y={212} />
    <node name="ownFigure" width={110} height={130} anchorY={0} x={242} y={268} scale={1.45} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Picture name="leash_pet" source={`${ART}/leash_pet`} x={210} y={90} />
    {master}
    <SmallButton name="rebelBtn" text="反 抗" color="red" size={30} width={160} height={80} x={66} y={300} />
    <node name="topWorkInfoGroup">
      <node
        name="rewardGroup"
        width={200}
        height={58}
        x={-150}
        y={86}
        GameSprite={{ source: `${KIT}/pill_dark`, type: 'sliced' }}
        GameButton={{ ClickSound: 'UI_Click1' }}
      >
        <Picture name="rewardIcon" width={50} height={50} x={-68} />
        <Caption name="rewardNum" size={29} color="#FFE27A" x={18} width={126} height={40} />
        <RedDot name="reward_dot" x={92} y={24} />
      </node>
    </node>
    <Surface piece="card" width={632} height={108} y={-296} />
    <node name="petInfoGroup" y={-296}>
      <Text name="curPetName" size={28} color={BROWN} align="left" x={-290} y={20} width={290} height={40} />
      <Text name="curPetFight" size={23} color="#7A4E28" align="left" x={-290} y={-20} width={130} height={32} />
      <Text name="online_tip_lb" size={23} align="left" x={-150} y={-20} width={170} height={32} color="#FFFFFF" />
      <SmallButton name="releaseBtn" text="释放" color="grey" size={28} width={126} height={78} x={104} />
      <SmallButton name="robBtn" text="抢夺" size={28} width={126} height={78} x={104} />
      <SmallButton name="readBtn" text="查看" color="blue" size={28} width={126} height={78} x={244} />
    </node>
    <Text name="arrestTips" text="小屋空着，去找个帮手吧" size={26} color={BROWN} align="left" x={-290} y={-296} width={290} height={70} />
    <CostButton name="arrestBtn" text="消耗体力" width={250} height={78} x={170} y={-298} />
    <SmallButton name="btn_conquer" text="挑战主人" color="red" size={28} width={180} height={78} x={66} y={300} />
    <Items name="petList" width={716} height={240} y={-486} gap={0} align="center" item={kennel} />
    <node width={720} height={100} Widget={{ top: 0 }}>
      <Power x={-256} y={-4} />
      <node name="helpBtn" width={72} height={72} x={212} GameSprite={{ source: `${KIT}/help` }} GameButton={{ ClickSound: 'UI_Click1' }} />
      <CloseButton x={308} />
    </node>
  </Screen>
);
