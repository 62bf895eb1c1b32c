import { KIT } from '#content/parts/palette';
import { Backdrop } from '#parts/Backdrop';
import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { GuildEmblem, RankRow } from '#parts/Ranks';
import { Caption } from '#parts/Text';

const ROOM = 'guild_war/new_ui/room';
/** How high each pile is, in its own size. */
const PILES = [{ place: 2, x: -234, high: 162 }, { place: 3, x: 234, high: 128 }, { place: 1, x: 0, high: 230 }];

/** The best guild lies highest, and still feels the pea. */
const pile = ({ place, x, high }: (typeof PILES)[number]) => (
  <node name={`top_${place}_gp`} x={x} y={116} RnakSubViewItem={{}}>
    <Picture source={`${ROOM}/mattresses_${place}`} anchorY={0} />
    <node name="guild_gp">
      <node y={high + 34} scale={place === 1 ? 1.35 : 1.15}><GuildEmblem size={96} /></node>
      <Picture source={`rank/new_ui/rank/jingjichang_icon_paiming0${place}`} width={64} height={64} x={-78} y={high + 6} />
      <Surface piece="pill_dark" width={216} height={98} y={50} />
      <Caption name="playerName" size={25} y={80} width={196} height={36} />
      <Caption name="valueTxt01" size={22} color="#FFE27A" y={52} width={196} height={30} />
      <node name="richText" y={24} width={210} GameRichText={{ fontSize: 19, color: '#ffd800', horizontalAlign: 'center' }} />
    </node>
  </node>
);

export default (
  <node name="guildWarPeakednessView" width={720} height={1280} Widget={{ left: 0, right: 0, centerY: 0 }}>
    <Backdrop place="rooftops" />
    <Title text="巅峰赛区" width={320} y={560} />
    <CloseButton x={312} y={566} />
    {PILES.map(pile)}
    <Picture source={`${ROOM}/pea`} x={70} y={122} />
    <node width={700} height={640} y={-228} GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }} />
    <List name="rank_list" y={-228} width={650} height={590} gap={8} padding={6} item={<RankRow width={644} />} />
    <Empty name="empty_gp" who="hero_43" beside="bowl" text="巅峰赛区还空着，等着最强的联盟" y={-240} />
  </node>
);
