/*
 * Lays out the guild's house, where members are listed and the guild is managed. A header hangs
 * from the top edge with the lamps, the guild's figures, its notice and a row of tools; a foot
 * with the daily buttons stands on the bottom edge, and the member list fills the space between.
 * Over all this lies gp_menu, a menu of operations that starts switched off. `member`, `lamp` and
 * `operation` are templates from which the three lists make their entries.
 */
import { INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { BigButton, SmallButton } from '#parts/Button';
import { GuildFlag } from '#parts/GuildFlag';
import { Items, List } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/**
 * Folder of the house's own pictures. A member's row starts out with the three that end in `_on`:
 * its ground, the lantern and the rim. The rim comes after the head in the row, so it is drawn
 * over the head's lower edge and makes the member sit inside the lantern.
 */
const HOUSE = 'guild/new_ui/house';

/** Looks out of his lantern. */
const member = (
  <node width={684} height={122} MemberItemComp={{}}>
    <node name="img_ground" width={680} height={118} GameSprite={{ source: `${HOUSE}/row_on`, type: 'sliced' }} />
    <Picture name="lantern" source={`${HOUSE}/lantern_on`} x={-266} />
    <node name="playerHead_node" width={110} height={110} x={-266} GameButton={{}} PlayerHeadDataComponent={{}}>
      <Picture name="avatar" width={82} height={82} y={-2} />
    </node>
    <Picture name="rim" source={`${HOUSE}/rim_on`} x={-266} y={-48} />
    <Caption name="nameLb" size={25} outline={4} align="left" x={-186} y={25} width={234} height={50} />
    <Picture name="badge_img" width={44} height={44} x={72} y={24} />
    <Caption name="titleLb" size={24} outline={4} color="#FFE27A" align="left" x={98} y={24} width={148} height={34} />
    <Picture source="shuzhi/item_crossed-swords" width={32} height={32} x={-170} y={-22} />
    <Caption name="fightCapLb" size={26} outline={4} color="#FFE3B0" align="left" x={-146} y={-22} width={130} height={34} />
    <node width={150} height={40} x={76} y={-22} GameSprite={{ source: `${HOUSE}/state`, type: 'sliced' }} />
    <Caption name="stateLb" size={23} outline={0} x={76} y={-22} width={136} height={32} />
    <node name="btn_operate" width={88} height={88} x={286} y={2} GameButton={{}}>
      <Surface piece="btn_small_quiet" width={80} height={78} />
      <Picture source="resources/ui/kit/arrow_down" width={42} height={42} y={2} />
    </node>
  </node>
);

/**
 * An entry of the menu. Four of them take 4 × 62 + 3 × 8 = 272 of the 280 that list_operate is
 * high, so a fifth would not fit without a taller list and panel.
 */
const operation = (
  <node width={240} height={62} GameButton={{}} GuildOperateItem={{}}>
    <Surface piece="btn_small_quiet" width={240} height={58} />
    <Caption name="label" size={25} y={2} width={220} height={40} />
    <node name="arrow_img" />
  </node>
);

/**
 * `place` collects whatever is left after the three named props, which by the type is `x` alone.
 */
function Tool({ name, text, icon, ...place }: { name: string; text: string; icon: string; x: number }) {
  // The spread comes after `y`, so -432 is only the default: a `y` added to the type would win
  // over it. The six tools stand 114 apart and are 104 wide, from -285 to 285, which leaves gaps
  // of 10 and fills the width of 720.
  return (
    <node name={name} width={104} height={88} y={-432} {...place} GameButton={{}}>
      <Surface piece="btn_small_quiet" width={100} height={84} />
      <Picture source={`shuzhi/item_${icon}`} width={46} height={46} y={13} />
      <Caption text={text} size={22} y={-23} width={106} height={32} />
    </node>
  );
}

/** One for each who has room in the guild. */
const lamp = (
  <node width={44} height={60} MemberLamp={{}}>
    <Picture name="lamp" y={-2} />
  </node>
);

/**
 * Header and foot are nodes of height 0 pinned to an edge, so the `y` of their children is the
 * distance from that edge: negative under the top, positive above the bottom. The tools end at
 * -432 - 44 = -476, just above the list's start at 484; the list's 652 is what 484 and 144 leave
 * of a height of 1280. lb_num is aligned right and lb_limit left at the same x 304, so the two
 * numbers meet there however long they are. gp_menuMask comes first in gp_menu and so lies beneath
 * the panel and its entries.
 */
export default themed('guild', (
  <Screen name="guildManagerCenterView">
    {pinned({ top: 0, centerX: 0 }, <Picture source={`${HOUSE}/wall`} width={720} height={1600} />)}
    {pinned({ top: 484, bottom: 144, centerX: 0 }, <List name="list_member" width={700} height={652} gap={6} padding={6} item={member} />)}
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${HOUSE}/rope`} y={-186} />
      <Items name="list_lamps" width={704} height={60} gap={0} align="center" y={-212} item={lamp} />
      <Picture source={`${HOUSE}/roof`} anchorY={1} />
      <Surface piece="title" width={248} height={74} y={-102} />
      <Caption text="管理中心" size={36} outline={5} outlineColor="#112F60" y={-100} width={216} height={54} />
      <CloseButton x={308} y={-52} />
      <GuildFlag x={-282} y={-312} scale={0.92} />
      <Caption name="lb_name" size={30} align="left" x={-210} y={-276} width={190} height={60} />
      <Caption name="lb_level" size={26} color="#FFE27A" align="left" x={-14} y={-277} width={76} height={36} />
      <Bar name="exp_pro" color="green" width={164} height={24} x={146} y={-278} dark />
      <Picture source="shuzhi/item_red-paper-lantern" width={36} height={36} x={252} y={-278} />
      <Caption name="lb_num" size={27} align="right" x={304} y={-278} width={40} height={36} />
      <Caption name="lb_limit" size={27} align="left" x={304} y={-278} width={52} height={36} />
      <node width={548} height={62} x={64} y={-338} GameSprite={{ source: `${HOUSE}/notice`, type: 'sliced' }} />
      <Picture source="shuzhi/item_pushpin" width={36} height={36} x={322} y={-312} />
      <Text name="lb_notice" size={23} color={INK} align="left" x={-188} y={-338} width={490} height={54} />
      <Tool name="btn_setting" text="设置" icon="gear" x={-285} />
      <Tool name="btn_name" text="改名" icon="pencil" x={-171} />
      <Tool name="btn_notice" text="公告" icon="scroll" x={-57} />
      <Tool name="btn_apply" text="申请" icon="envelope" x={57} />
      <Tool name="btn_help" text="说明" icon="open-book" x={171} />
      <Tool name="btn_leave" text="离开" icon="door" x={285} />
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Picture source={`${HOUSE}/foot`} anchorY={0} />
      <SmallButton name="btn_activity" text="活跃奖励" color="green" width={206} height={86} x={-236} y={70} />
      <Caption name="lb_activity" size={24} color="#FFE27A" x={-23} y={70} width={210} height={70} />
      <BigButton name="btn_devote" text="签 到" width={254} x={214} y={70} />
    </node>
    <node name="gp_menu" active={false}>
      <node name="gp_menuMask" width={1400} height={2400} />
      <Surface piece="panel" width={290} height={320} />
      <Items name="list_operate" type="column" width={260} height={280} gap={8} align="center" item={operation} />
    </node>
  </Screen>
));
