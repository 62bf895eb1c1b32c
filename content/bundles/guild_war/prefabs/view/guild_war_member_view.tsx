import { SmallButton } from '#parts/Button';
import { GuildFlag } from '#parts/GuildFlag';
import { List } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Screen } from '#parts/Screen';
import { Sheet } from '#parts/Street';
import { Caption, Text } from '#parts/Text';

const [PEN, SOFT] = ['#4A3320', '#7A5A3A'];

/** A line on the list with which somebody goes from bed to bed before the fight. */
const entry = (
  <node width={580} height={98} GuildWarMemberItem={{}}>
    <Surface piece="inset" width={580} height={4} y={-50} opacity={120} />
    <PlayerHead x={-238} scale={0.84} />
    <Text name="name_lb" size={26} color={PEN} align="left" x={-184} y={18} width={210} height={38} />
    <Picture source="shuzhi/item_crossed-swords" width={28} height={28} x={-170} y={-20} />
    <Text name="fightcap_lb" size={22} color={SOFT} align="left" x={-150} y={-20} width={160} height={30} />
    <Text name="route_lb" size={26} color="#B3301E" x={92} width={110} height={40} angle={-4} />
    <SmallButton name="team_btn" text="阵容" width={120} height={68} x={218} />
  </node>
);

export default (
  <Screen name="guildWarMemberView">
    <Sheet material="paper" width={670} height={1060}>
      <GuildFlag ground="avatar_bg" sign="avatar" x={-240} y={430} scale={0.7} />
      <Text name="guild_name_lb" size={36} color={PEN} align="left" x={-178} y={450} width={300} height={50} />
      <Text name="num_lb" size={24} color={SOFT} align="left" x={-178} y={410} width={300} height={34} />
      <Surface piece="btn_small_red" width={150} height={56} x={180} y={434} angle={6} />
      <Caption text="点名册" size={30} x={180} y={437} angle={6} width={130} height={46} />
      <List name="member_list" y={-66} width={600} height={880} gap={6} padding={4} item={entry} emptyText="还没有人报名" />
    </Sheet>
    <CloseButton x={308} y={510} />
  </Screen>
);
