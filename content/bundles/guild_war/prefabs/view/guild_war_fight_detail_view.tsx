/*
 * Lays out the report of one guild match, route by route. Under the tabs stand the overall result
 * and the two rows of beds with the share of teams left, and below them a list of duels takes the
 * remaining height. SIDES drives all three builders, so left and right come from the same code,
 * with mirrored positions and names ending in `_l` or `_r`. The blocks are stacked by fixed
 * distances from the top, for example 196 + 110 = 306 for result and beds, so a change of height
 * in one means moving those below it.
 */
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { GuildFlag } from '#parts/GuildFlag';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/**
 * Picture that both result marks of a duel start with.
 */
const MARK = 'guild_war/new_ui/ui_atlas/gjls_img_draw';
/**
 * Folder of the ribbon, beds, blankets, sleepers and duel pictures; the side or a number completes
 * the file name.
 */
const LINE = 'guild_war/new_ui/line';
const FIELD = 'guild_war/new_ui/field';
/**
 * Dark ink of each side: it colours the names in a duel and outlines the captions of the result
 * and the beds.
 */
const INKS = { l: '#1D3F78', r: '#7E1F28' };
/**
 * The second value is the sign that mirrors a layout: x={k * 188} gives -188 on the left and 188
 * on the right. `as const` keeps 'l' and 'r' as literal types, without which INKS[side] would not
 * type-check.
 */
const SIDES = [['l', -1], ['r', 1]] as const;
/** As many as there are pictures of a side's sleepers. */
const SLEEPERS = 3;

/**
 * One half of a duel. The head takes k * 90, away from the middle, and the texts k * -42, towards
 * it: on the left that is -188 - 90 = -278 for the head and -188 + 42 = -146 for the name. The
 * middle stays free for the play button.
 */
const fighter = ([side, k]: (typeof SIDES)[number]) => (
  <node x={k * 188} y={8}>
    <Picture name={`img_case_${side}`} source={`${LINE}/duel_${side}`} />
    <PlayerHead name={`playerHead_${side}_node`} x={k * 90} scale={0.88} />
    <Text name={`name_lb_${side}`} size={25} color={INKS[side]} x={k * -42} y={35} width={166} height={34} />
    <Text name={`server_lb_${side}`} size={20} color="#5A3A5A" x={k * -42} y={10} width={166} height={26} />
    <Text name={`fightcap_lb_${side}`} size={20} color="#5A3A5A" x={k * -42} y={-13} width={166} height={26} />
    <node x={k * -42} y={-37}>
      <Bar name={`progressBar_${side}`} color="green" width={160} height={14} />
    </node>
    <Picture name={`res_icon_${side}`} source={MARK} width={66} height={66} x={k * 134} y={42} />
  </node>
);

/** The ribbon of the route runs on below the duel, in the colour of whoever stood. */
const duel = (
  <node width={700} height={150} GuildWarFightDetailInfoItem={{}}>
    <Picture name="img_ribbon" source={`${LINE}/ribbon_even`} />
    {SIDES.map(fighter)}
    <node name="detail_Btn" width={88} height={88} y={10} CommonButtonComponent={{}}>
      <Picture source={`${LINE}/play`} />
    </node>
    <Surface piece="pill_dark" width={236} height={30} y={-60} />
    <Text name="date_lb" size={19} color="#FFFFFF" y={-60} width={220} height={26} />
  </node>
);

/**
 * The result stands once above the beds and isn't a list row. Its `res_icon_` pictures have no
 * source here, unlike those of a duel. The question mark sits at 306, where the right flag is, and
 * comes after it in order to cover it; the left side has no such mark.
 */
const result = (
  <node name="result_item" width={680} height={110} GuildWarFightDetailResultItem={{}}>
    {SIDES.map(([side, k]) => [
      <GuildFlag ground={`avatar_bg_${side}`} sign={`avatar_${side}`} x={k * 306} scale={0.56} />,
      <Caption name={`guild_name_${side}`} size={30} outlineColor={INKS[side]} x={k * 186} y={14} width={164} height={42} />,
      <Picture name={`res_icon_${side}`} width={64} height={64} x={k * 186} y={-36} />,
    ])}
    <Caption name="wenhao_img" text="?" size={60} x={306} />
    <Caption name="result_lb" size={30} color="#FFF0C8" y={18} width={190} height={42} />
    <node name="result_desc_lb" y={-22} width={200} GameRichText={{ fontSize: 20, color: '#FFFFFF', horizontalAlign: 'center' }} />
  </node>
);

/** Those who haven't fought yet lie in bed. */
const bed = ([side, k]: (typeof SIDES)[number]) => (
  <node x={k * 190}>
    <Picture source={`${LINE}/bed`} y={22} />
    {Array.from({ length: SLEEPERS },
      (_, place) => (
        <Picture name={`sleeper_${side}${place}`} source={`${LINE}/sleeper_${place + (k > 0 ? SLEEPERS : 0)}`} x={(place - 1) * 74} y={46} scaleX={-k} />
      ))}
    <Picture source={`${LINE}/blanket_${side}`} y={-26} />
    <Caption name={`remain_team_lb_${side}`} size={25} outlineColor={INKS[side]} y={-30} width={246} height={36} />
  </node>
);

/** The duels of a route on the quilt, the newest above. */
export default themed('guild', (
  <Screen name="guildWarFightDetailView">
    <Backdrop place="rooftops" />
    <Picture source={`${FIELD}/quilt`} />
    <Picture source={`${FIELD}/night`} />
    {pinned({ top: 24 }, <Title text="今晚战报" width={360} />)}
    {pinned({ top: 24, right: 16 }, <CloseButton />)}
    {pinned({ top: 122 }, <TabBar name="route_tab_bar" width={690} height={66} tab={<Tab width={220} height={66} size={26} />} />)}
    {pinned({ top: 196 }, result)}
    {pinned({ top: 306 }, (
      <node name="gp_beds" width={700} height={150}>
        {SIDES.map(bed)}
        <node name="remain_team_pro_gp" y={-78} width={354} height={26}>
          <Surface piece="bar_back" width={354} height={26} />
          <Surface name="pro_l" piece="bar_blue" anchorX={0} x={-173} width={173} height={20} />
          <Surface name="pro_r" piece="bar_red" anchorX={1} x={173} width={173} height={20} />
        </node>
      </node>
    ))}
    {pinned({ top: 480, bottom: 16 },
      <List name="fight_list" width={712} height={784} gap={0} padding={6} item={duel} emptyText="这一路还没有打起来" emptyColor="#FFFFFF" />)}
  </Screen>
));
