/*
 * Lays out the main field of the guild war: a quilt with three lanes, between a headboard with
 * both guilds' pillows and a footboard with phase, apply button and menu. The order of the
 * children is the order of drawing, so the towers, models, buttons and fights come over the night,
 * and the two boards over all of these. The layers for them are empty named nodes here. The boards
 * are tied to the top and bottom edges, while the field keeps its place about the screen's centre.
 */
import { ribbonPlace } from '#content/art/pictures/bedroom';
import { BigButton } from '#parts/Button';
import { GuildFlag } from '#parts/GuildFlag';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

const UI = 'guild_war/new_ui/field';
/**
 * Cup that all six route marks start with, three on each pillow.
 */
const CUPS = 'guild_war/new_ui/ui_atlas/gjls_img_xjb3';
/**
 * One effect serves the six cups, the victory sign and the draw sign. Those on the cups start with
 * opacity 0, the other two don't.
 */
const CHEER = 'guild_war/new_spine/ui_jiangbei/ui_jiangbei';
/**
 * `x` places the pillow and also tilts it: -204 / 102 = -2 degrees on the left, 2 on the right.
 * `flag` and `text` are offsets within the pillow, the flag outwards and the text inwards. The
 * cups count from `text` in steps of 48, so on the left they stand at -10, 38 and 86; routes run 1
 * to 3 from left to right on both pillows and aren't mirrored.
 */
const SIDES = [
  { side: 'l', x: -204, ink: '#1D4F98', flag: -92, text: 38 },
  { side: 'r', x: 204, ink: '#98222E', flag: 92, text: -38 },
] as const;

/** A guild's name is embroidered on its pillow, below it the cups of the three routes. */
const pillow = ({ side, x, ink, flag, text }: (typeof SIDES)[number]) => (
  <node x={x} y={-40} angle={x / 102}>
    <Picture source={`${UI}/pillow_${side}`} />
    <GuildFlag ground={`avatar_bg_${side}`} sign={`avatar_${side}`} x={flag} y={4} scale={0.56} />
    <Text name={`guila_nam_${side}`} size={30} color={ink} x={text} y={38} width={166} height={40} />
    <Text name={`fightcap_${side}`} size={21} color="#5A3A5A" x={text} y={6} width={172} height={30} />
    {[1, 2, 3].map((route) => [
      <Picture name={`score_icon_${side}_0${route}`} source={CUPS} width={48} height={48} x={text + (route - 2) * 48} y={-34} />,
      <node name={`score_icon_${side}_0${route}_eff`} x={text + (route - 2) * 48} y={-34} opacity={0} scale={0.5} GameSpine={{ source: CHEER }} />,
    ])}
    {side === 'r' && <Caption name="wenhao_img" text="?" size={72} outlineColor="#98222E" x={flag} y={4} />}
  </node>
);

/**
 * The order is the order on screen. `rank_btn` has to stay fourth: `my_rank_lb` is placed
 * separately at x 0, which is where index 3 lands, and wouldn't follow it.
 */
const TILES: [name: string, icon: string, text: string][] = [
  ['format_btn', 'triangular-flag', '阵容'],
  ['war_log_btn', 'scroll', '战报'],
  ['battle_team_btn', 'crossed-swords', '对战'],
  ['rank_btn', 'trophy', '排行'],
  ['reward_btn', 'wrapped-gift', '奖励'],
  ['peakedness_btn', 'crown', '巅峰'],
  ['shop_btn', 'shopping-bags', '商店'],
];
/**
 * Tiles stand 100 apart, from -300 to 300, with gaps of 6 between them. Seven fill the width: an
 * eighth would be centred at 400, beyond the edge of the 720 wide footboard at 360.
 */
const tile = ([name, icon, text]: (typeof TILES)[number], index: number) => (
  <node name={name} width={94} height={96} x={-300 + index * 100} y={-72} CommonButtonComponent={{ ClickSound: 'UI_Click1' }}>
    <Surface piece="tile" width={94} height={94} />
    <Picture source={`shuzhi/item_${icon}`} width={54} height={54} y={12} />
    <Caption text={text} size={24} outline={4} y={-31} width={98} height={32} />
  </node>
);

/**
 * Centres of the two pools of light, at the lower left and the upper right of the field. They are
 * drawn after the night, since under it they would be dimmed.
 */
const LIGHTS: [number, number][] = [[-270, -200], [270, 255]];

/**
 * ribbonPlace comes from the module of the bedroom's pictures, so the lanes take their places from
 * there and not from numbers in this layout. It is spread last, and whatever props it returns win
 * over those written before it.
 */
export default (
  <Screen name="guildWarMain2View">
    <Picture source={`${UI}/quilt`} />
    {[1, 2, 3].map((route) => <Picture name={`lane_${route}`} source={`${UI}/lane_${route}_even`} {...ribbonPlace(route)} />)}
    <Picture name="night" source={`${UI}/night`} width={720} height={1600} />
    {LIGHTS.map(([x, y]) => <Picture source={`${UI}/light`} width={520} height={460} x={x} y={y} />)}
    <node name="tower_layer" />
    <node name="model_layer" />
    <Picture name="cat" source={`${UI}/cat_asleep`} x={-176} y={-352} />
    <node name="format_btn_gp" />
    <node name="light_about_gp" />
    <node name="lighting_gp" />
    <node name="fighting_gp" />
    <node width={720} height={240} Widget={{ top: 0, left: 0, right: 0 }}>
      <Picture source={`${UI}/headboard`} y={90} />
      {SIDES.map(pillow)}
      <node name="open_member_node_1" width={300} height={150} x={-204} y={-40} />
      <node name="open_member_node_2" width={300} height={150} x={204} y={-40} />
      <Picture source={`${UI}/round`} y={-40} />
      <Caption name="cur_round_lb" size={27} outlineColor="#8A4C0C" y={-39} width={92} height={40} />
      <Surface piece="title" width={264} height={72} y={74} />
      <Caption name="war_type_lb" size={35} outlineColor="#6A240A" y={78} width={240} height={48} />
      <node name="help_btn" width={72} height={72} x={-308} y={68} CommonButtonComponent={{}}>
        <Picture source="resources/ui/kit/help" />
      </node>
      <CloseButton name="back_btn" x={308} y={68} />
      <node name="succ_img" x={204} y={-112} angle={-6}>
        <Surface piece="btn_yellow" width={150} height={56} />
        <Caption text="胜 利" size={30} outlineColor="#8A4C0C" y={3} width={130} height={42} />
      </node>
      <node name="succ_img_eff" x={204} y={-60} scale={0.7} GameSpine={{ source: CHEER }} />
      <node name="peace_img" y={-112}>
        <Surface piece="btn_blue" width={150} height={56} />
        <Caption text="平 局" size={30} outlineColor="#1D4A86" y={3} width={130} height={42} />
      </node>
      <node name="peace_img_eff" y={-60} scale={0.7} GameSpine={{ source: CHEER }} />
    </node>
    <node width={720} height={270} Widget={{ bottom: 0, left: 0, right: 0 }}>
      <Picture source={`${UI}/footboard`} y={-12} />
      <Surface piece="pill_dark" width={414} height={96} x={-133} y={42} />
      <Text name="cur_phase_lb" size={25} color="#8CFF70" x={-133} y={62} width={390} height={34} />
      <Text name="next_phase_count_down_lb" size={24} color="#FFE9C8" align="right" x={-200} y={24} width={130} height={32} />
      <Text name="next_phase_lb" size={24} color="#FFE9C8" align="left" x={-188} y={24} width={250} height={32} />
      <BigButton name="apply_btn" size={40} width={250} height={100} x={217} y={42} />
      {TILES.map(tile)}
      <Caption name="my_rank_lb" size={19} color="#FFE27A" x={0} y={-24} width={92} height={26} />
    </node>
  </Screen>
);
