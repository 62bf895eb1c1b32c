import { pinned } from '#content/parts/pinned';
import { Backdrop } from '#parts/Backdrop';
import { SmallButton } from '#parts/Button';
import { EmptyScene } from '#parts/Empty';
import { GuildFlag } from '#parts/GuildFlag';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

const MARKS = 'guild_war/new_ui/ui_atlas/gjls_img_win';

/** A guild's pillowcase on the line. */
const side = (at: 'l' | 'r', x: number, ink: string) => (
  <node x={x} y={-12}>
    <GuildFlag ground={`avatar_bg_${at}`} sign={`avatar_${at}`} x={at === 'l' ? -84 : 84} y={20} scale={0.5} />
    {at === 'r' && <Caption name="wenhao_img" text="?" size={60} x={84} y={20} outlineColor={ink} />}
    <Text name={`guild_name_lb_${at}`} size={25} color={ink} x={at === 'l' ? 34 : -34} y={36} width={158} height={36} />
    <Text name={`server_lb_${at}`} size={20} color="#5A3A5A" x={at === 'l' ? 34 : -34} y={6} width={160} height={28} />
    <Caption name={`add_score_lb_${at}`} size={24} x={at === 'l' ? 34 : -34} y={-26} width={140} height={34} />
    <SmallButton name={`mvp_btn_${at}`} text="MVP" size={21} width={92} height={52} x={at === 'l' ? -80 : 80} y={-44} />
    <Picture name={`result_icon_${at}`} source={MARKS} x={at === 'l' ? -124 : 124} y={62} width={58} height={58} />
  </node>
);

const match = (
  <node width={700} height={236} GuildWarFightInfoItem={{}}>
    <Picture source="guild_war/new_ui/room/washing" />
    {side('l', -182, '#1D4F98')}
    {side('r', 182, '#98222E')}
    <Surface piece="card_dark" width={132} height={160} y={-46} />
    <Picture name="vs_img" source="shuzhi/item_crossed-swords" width={64} height={64} y={52} />
    <Caption name="score_lb" size={38} y={2} width={120} height={50} outline={3} outlineColor="#1A0F3A" />
    <Text name="status_lb" size={36} y={-47} width={118} height={40} color="#FFFFFF" />
    <node name="detail_lb" width={120} height={56} y={-48} GameLabel={{ string: '详情', fontSize: 28, color: '#FFE27A', bold: true }} />
  </node>
);

export default (
  <Screen name="guildWarFightInfoView">
    <Backdrop place="rooftops" />
    {pinned({ top: 30 }, <Title text="对战表" width={300} />)}
    {pinned({ top: 34, right: 16 }, <CloseButton />)}
    {pinned({ top: 132 }, <TabBar name="round_tab_bar" width={700} height={62} gap={4} tab={<Tab width={96} height={62} size={23} />} />)}
    {pinned({ top: 210, bottom: 30 }, (
      <List
        name="match_list"
        width={700}
        height={1000}
        gap={2}
        padding={10}
        item={match}
        empty={<EmptyScene scene="bed" text="这一轮还没有开始匹配" button="去布阵" color="#FFFFFF" />}
      />
    ))}
  </Screen>
);
