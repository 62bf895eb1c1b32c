import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { GuildFlag } from '#parts/GuildFlag';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

const MARK = 'guild_war/new_ui/ui_atlas/gjls_img_draw';
const [BLUE, RED] = ['#1D3F78', '#7E1F28'];

const fighter = (side: 'l' | 'r', ink: string) => {
  const k = side === 'l' ? -1 : 1;
  return [
    <PlayerHead name={`playerHead_${side}_node`} x={k * 258} y={22} scale={0.92} />,
    <Text name={`name_lb_${side}`} size={24} color={ink} x={k * 138} y={46} width={144} height={34} />,
    <Text name={`server_lb_${side}`} size={20} color={ink} x={k * 138} y={18} width={144} height={26} />,
    <Text name={`fightcap_lb_${side}`} size={20} color={ink} x={k * 138} y={-8} width={156} height={28} />,
    <node x={k * 220} y={-48}>
      <Bar name={`progressBar_${side}`} color="green" width={164} height={18} />
    </node>,
    <Picture name={`res_icon_${side}`} source={MARK} width={54} height={54} x={k * 300} y={54} />,
  ];
};

/** A duel is a patch of the quilt, half of it each fighter's. */
const duel = (
  <node width={640} height={168} GuildWarFightDetailInfoItem={{}}>
    <Picture source="guild_war/new_ui/room/duel_patch" />
    {fighter('l', BLUE)}
    {fighter('r', RED)}
    <node name="detail_Btn" width={92} height={92} y={18} CommonButtonComponent={{}}>
      <Surface piece="btn_yellow" width={76} height={72} />
      <Picture source="shuzhi/item_clapper-board" width={44} height={44} y={8} />
      <Caption text="回放" size={20} y={-20} />
    </node>
    <Text name="date_lb" size={18} color="#5A3A5A" y={-49} width={250} height={24} />
  </node>
);

const result = (
  <node name="result_item" width={620} height={124} GuildWarFightDetailResultItem={{}}>
    <Surface piece="card" width={620} height={124} />
    {(['l', 'r'] as const).map((side) => {
      const k = side === 'l' ? -1 : 1;
      return [
        <GuildFlag ground={`avatar_bg_${side}`} sign={`avatar_${side}`} x={k * 262} y={2} scale={0.56} />,
        <Text name={`guild_name_${side}`} size={25} x={k * 152} y={20} width={140} height={36} />,
        <Picture name={`res_icon_${side}`} width={50} height={50} x={k * 152} y={-26} />,
      ];
    })}
    <Caption name="wenhao_img" text="?" size={60} x={262} />
    <Text name="result_lb" size={28} y={18} width={150} height={40} />
    <node name="result_desc_lb" y={-26} width={244} GameRichText={{ fontSize: 19, color: SOFT_INK, horizontalAlign: 'center' }} />
  </node>
);

export default themed('guild', (
  <Screen name="guildWarFightDetailView">
    <Panel title="今晚战报" guest="hero_32" width={690} height={1130}>
      <TabBar name="route_tab_bar" y={476} width={640} height={66} tab={<Tab width={200} height={66} size={26} />} />
      {{ ...result, y: 368 }}
      <Text name="remain_team_lb_l" size={22} color={SOFT_INK} align="left" x={-314} y={282} width={260} height={32} />
      <Text name="remain_team_lb_r" size={22} color={SOFT_INK} align="right" x={314} y={282} width={260} height={32} />
      <node name="remain_team_pro_gp" y={250} width={354} height={26}>
        <Surface piece="bar_back" width={354} height={26} />
        <Surface name="pro_l" piece="bar_blue" anchorX={0} x={-173} width={173} height={20} />
        <Surface name="pro_r" piece="bar_red" anchorX={1} x={173} width={173} height={20} />
      </node>
      <List name="fight_list" y={-156} width={650} height={760} gap={8} padding={4} item={duel} emptyText="这一路还没有打起来" />
    </Panel>
  </Screen>
));
