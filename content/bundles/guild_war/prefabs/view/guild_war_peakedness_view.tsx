/*
 * Lays out the ranking of the top war zone: the first three guilds on piles of mattresses, the
 * others as rows in a list beneath. Piles and rows carry the same item component and share the
 * child names `playerName`, `valueTxt01` and `richText`, so a renaming has to be made in both. In
 * a pile everything but the mattresses is inside `guild_gp`, which can be hidden while the
 * mattresses stay.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { Backdrop } from '#parts/Backdrop';
import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { GuildEmblem } from '#parts/Ranks';
import { Caption, Text } from '#parts/Text';

/**
 * Folder of the mattresses and the pea. The mattresses are anchored at their foot, so a pile grows
 * upwards from y -100 and its emblem sits at `high` + 34: for first place 400 + 34 - 100 = 334 on
 * the page.
 */
const ROOM = 'guild_war/new_ui/room';
/** How high each pile is, in its own size. */
const PILES = [{ place: 2, x: -234, high: 298 }, { place: 3, x: 234, high: 230 }, { place: 1, x: 0, high: 400 }];

/** The best guild lies highest, and still feels the pea. */
const pile = ({ place, x, high }: (typeof PILES)[number]) => (
  <node name={`top_${place}_gp`} x={x} y={-100} RnakSubViewItem={{}}>
    <Picture source={`${ROOM}/mattresses_${place}`} anchorY={0} />
    <node name="guild_gp">
      <node y={high + 34} scale={place === 1 ? 1.35 : 1.15}>
        <GuildEmblem size={96} />
      </node>
      <Picture source={`rank/new_ui/rank/jingjichang_icon_paiming0${place}`} width={64} height={64} x={-78} y={high + 6} />
      <Surface piece="pill_dark" width={228} height={112} y={46} />
      <Caption name="playerName" size={26} y={80} width={204} height={38} />
      <Caption name="valueTxt01" size={24} y={48} width={204} height={34} />
      <node name="richText" y={16} width={220} GameRichText={{ fontSize: 22, color: '#ffd800', horizontalAlign: 'center' }} />
    </node>
  </node>
);

/** Further down one lies on the floor. */
const row = (
  <node width={644} height={108} RnakSubViewItem={{}}>
    <Surface name="itemBg" piece="card" width={644} height={108} />
    <Text name="rankTxt" size={36} x={-274} width={80} height={50} />
    <node x={-186}>
      <GuildEmblem size={92} />
    </node>
    <Text name="playerName" size={27} align="left" x={-126} y={24} width={230} height={38} />
    <Text name="server_num" size={21} color={SOFT_INK} align="left" x={110} y={24} width={90} height={30} />
    <Surface piece="pill_dark" width={220} height={42} x={-16} y={-22} />
    <node name="richText" x={-16} y={-22} width={210} GameRichText={{ fontSize: 22, color: '#FFE32A', horizontalAlign: 'center' }} />
    <Text name="keyTxt01" size={22} color={SOFT_INK} x={252} y={22} width={120} height={32} />
    <Text name="valueTxt01" size={34} x={252} y={-14} width={120} height={46} />
  </node>
);

/**
 * The page is a plain node, 1280 high and centred, so on taller screens its contents stay together
 * and don't move to the edges. First place is last in PILES and so is drawn over its neighbours.
 * The panel reaches from -117 down to -587 and the list from -142 to -562, which leaves a border
 * of 25 above and below; the piles end at -100, just clear of it.
 */
export default (
  <node name="guildWarPeakednessView" width={720} height={1280} Widget={{ left: 0, right: 0, centerY: 0 }}>
    <Backdrop place="rooftops" />
    <Title text="巅峰赛区" width={320} y={560} />
    <CloseButton x={312} y={566} />
    {PILES.map(pile)}
    <Picture source={`${ROOM}/pea`} x={78} y={182} scale={0.8} />
    <node width={700} height={470} y={-352} GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }} />
    <List name="rank_list" y={-352} width={650} height={420} gap={8} padding={6} item={row} />
    <Empty name="empty_gp" who="hero_43" beside="bowl" text="巅峰赛区还空着，等着最强的联盟" y={-370} />
  </node>
);
