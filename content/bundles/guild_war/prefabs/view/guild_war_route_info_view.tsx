/*
 * Lays out the teams on one route of the guild war as a scrolling column of bunks, with a title,
 * two team counts above and a small floating menu for moving a team. Each bunk carries
 * GuildWarRouteInfoItem and holds the plain, own and empty pictures on the same spot, so its state
 * is a matter of which of them are visible. The captions without text are filled by name.
 */
import { KIT } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { Items } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

const ROOM = 'guild_war/new_ui/room';

/** Everybody has his bunk. */
const bed = (
  <node width={640} height={122} GuildWarRouteInfoItem={{}}>
    <Picture source={`${ROOM}/bunk`} />
    <Picture name="own_img" source={`${ROOM}/bunk_own`} />
    <Picture name="empty_img" source={`${ROOM}/bunk_empty`} />
    <PlayerHead x={-234} y={10} scale={0.86} />
    <Caption name="place_lb" size={26} x={-146} y={10} width={54} height={40} outlineColor="#1D3A78" />
    <Caption name="name_lb" size={27} align="left" x={-106} y={26} width={250} height={38} outlineColor="#1D3A78" />
    <Caption name="fightcap_lb" size={23} align="left" x={-106} y={-10} width={250} height={32} outlineColor="#1D3A78" />
    <SmallButton name="operate_btn" text="调动" width={122} height={70} x={222} y={9} />
  </node>
);

/**
 * The order of children matters here: mask_panel comes after the list and before operate_gp, so it
 * lies over the bunks but under the menu. The menu has no position of its own and stands at the
 * centre until it is moved, and the label of its button is blank until set.
 */
export default (
  <Screen name="guildWarRouteInfoView">
    <node width={700} height={1040} GameSprite={{ source: `${ROOM}/frame`, type: 'sliced' }} />
    <Surface piece="title" width={340} height={82} y={512} />
    <Caption name="title_lb" size={36} y={515} width={300} height={56} />
    <Caption name="team_num_lb_01" size={26} align="left" x={-290} y={436} width={330} height={38} />
    <Caption name="team_num_lb_02" size={23} color="#FFE27A" align="right" x={286} y={436} width={250} height={36} />
    <Items name="team_list" item={bed} type="column" gap={10} padding={6} scrolls width={644} height={810} y={4} />
    <node name="mask_panel" width={720} height={1600} />
    <node name="operate_gp" width={400} height={70} Layout={{ type: 'row', gapX: 8 }}>
      <node name="operation_btn" width={196} height={70} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Surface piece="btn_yellow" width={196} height={70} />
        <Text name="label" size={26} y={3} width={180} height={42} />
        <Picture name="arrow_img" source={`${KIT}/arrow_down`} width={34} height={34} y={-42} />
      </node>
    </node>
    <CloseButton name="back_btn" x={318} y={512} />
    <Text text="锁阵以前，长老可以调动队伍" size={22} color="#CFC2EE" y={-440} width={560} height={32} />
  </Screen>
);
