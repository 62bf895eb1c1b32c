/*
 * Lays out the guild ranking: a list of guild rows, an enlarged row for the player's own guild
 * below it, and the leader's flag and crown above. One component draws both kinds of row, so list
 * rows and the own row carry the same child names and the same RnakSubViewItem. The names, ranks
 * and values start blank, to be filled by node name; the tree is wrapped in the 'guild' theme.
 */
import { themed } from '#content/parts/themed';
import { Empty } from '#parts/Empty';
import { GuildFlag } from '#parts/GuildFlag';
import { List } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { GuildEmblem } from '#parts/Ranks';
import { Caption, Text, type TextProperties } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const ROOM = 'guild_war/new_ui/ranks';
const INK = '#2F4A82';

/** A guild is a mattress of the pile: its name on the first line, server and strength on the second. */
function Mattress({ own = false, ...place }: NodeProperties & { own?: boolean }) {
  // List rows are 648 wide so that they fit the 660 list with its padding of 2 on each side; the
  // own row stands outside the list and may be 684.
  const width = own ? 684 : 648;
  // The caller's properties are spread last, so a colour or outline given on one text wins over
  // the default of the row.
  const Writing = (text: TextProperties) => (own ? <Caption outlineColor="#123A72" {...text} /> : <Text color={INK} {...text} />);
  return (
    <node width={width} height={104} {...place} RnakSubViewItem={{}}>
      <Picture name="itemBg" source={`${ROOM}/mattress${own ? '_own' : ''}`} />
      <Picture name="rank_img" x={-268} width={78} height={78} />
      <Writing name="rankTxt" size={42} x={-268} width={86} height={56} />
      <Writing name="noRankTxt" text="未上榜" size={24} x={-268} width={86} height={34} />
      <GuildEmblem x={-186} />
      <Picture name="rise_img" x={-152} y={28} width={36} height={36} />
      <Writing name="playerName" size={29} align="left" x={-132} y={20} width={290} height={42} />
      <Picture source={`${ROOM}/label`} x={14} y={-19} />
      <node name="richText" x={14} y={-19} width={280} GameRichText={{ fontSize: 20, color: '#FFFFFF', horizontalAlign: 'center' }} />
      <Writing name="keyTxt01" size={22} x={246} y={24} width={130} height={32} />
      <Writing name="valueTxt01" size={40} x={246} y={-12} width={136} height={52} />
    </node>
  );
}

/**
 * Handed to the list as its empty state, so it belongs to the list and not to the own row, which
 * stays in place with its own 未上榜 text.
 */
const nobody = <Empty text="这里还没有人上榜，第一名正等着你" picture="shuzhi/item_trophy" />;

/** The guilds of a zone as one pile of mattresses. The cat sleeps on top, whoever leads. */
export default themed('guild', (
  <node name="guildWarRankView" width={700} height={1100}>
    <Picture source={`${ROOM}/room`} y={-20} />
    <node name="gp_leader" x={174} y={278}>
      <GuildFlag scale={0.88} />
      <Picture source={`${ROOM}/crown`} y={78} width={72} height={72} />
    </node>
    <Picture source="guild_war/new_ui/field/cat_asleep" x={-30} y={240} />
    <node x={-112} y={296} scale={0.6} GameSpine={{ source: 'hangup/new_spine/snore/snore', defaultAnimation: 'daiji' }} />
    <Title text="排行榜" width={330} y={447} />
    <List name="list" item={<Mattress />} gap={0} padding={2} width={660} height={580} y={-98} empty={nobody} />
    <Mattress name="self" own y={-452} />
  </node>
));
