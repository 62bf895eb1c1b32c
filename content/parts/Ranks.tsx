/*
 * Builds the node trees for a ranking: rows, the three winners and a band of rewards. Rows and
 * steps put a player's head and a guild's emblem at one spot in `gp_head`, so the same tree serves
 * rankings of players and of guilds. `RankRow` and `WinnersSteps` are functions that take a place,
 * whereas `rewardBand` is one finished node, built when the module loads. The components on the
 * nodes look for their parts by name, so the names are as binding as the layout.
 */
import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { RewardEntry } from '#parts/RewardEntry';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** The emblem of a guild, in place of a head. */
export function GuildEmblem({ size = 84, ...place }: NodeProperties & { size?: number }) {
  // The avatar follows `size`, about 52 for 84, but its lift of 3 does not. A `width` or `height`
  // in `place` changes the outer node alone, so resize with `size`.
  return (
    <node name="guildHead" width={size} height={size} {...place}>
      <Picture name="guild_bg" width={size} height={size} />
      <Picture name="guild_avatar" width={size * 0.62} height={size * 0.62} y={3} />
    </node>
  );
}

/** A row of a ranking; `own` for the player himself. The screen gives it `data`, see `RankRow`. */
export function RankRow({ own = false, width = 640, ...place }: NodeProperties & { own?: boolean }) {
  // Offsets count from the edges: `left` is the left one and `-left` the right. At 640 the rank
  // stands at -270 and the value at 204. The name takes up the slack with `width - 424`, here 216,
  // so a row narrower than that has no room for it. A `height` in `place` would not reach the
  // card, which stays 104 high.
  const left = -width / 2;
  return (
    <node width={width} height={104} {...place} RnakSubViewItem={{}}>
      <Surface name="itemBg" piece={own ? 'card_own' : 'card'} width={width} height={104} />
      <Picture name="rank_img" x={left + 50} width={72} height={72} />
      <Text name="rankTxt" size={34} x={left + 50} width={86} height={50} />
      <Text name="noRankTxt" text="未上榜" size={22} color={SOFT_INK} x={left + 50} width={86} height={34} />
      <node name="gp_head" x={left + 144} width={88} height={88}>
        <PlayerHead />
        <GuildEmblem />
        <Picture name="player_frame_plus" width={96} height={96} opacity={0} />
      </node>
      <node name="gp_lines" x={left + 204} height={104} Layout={{ type: 'column', align: 'center' }}>
        <Text name="playerName" size={26} align="left" width={width - 424} height={53} />
        <Text name="server_num" size={18} color={SOFT_INK} align="left" width={130} height={20} />
        <node name="guild_member_gp" height={30}>
          <Picture source="shuzhi/item_busts-in-silhouette" x={14} width={28} height={28} />
          <Text name="guild_num" size={22} color={SOFT_INK} align="left" x={34} width={100} height={30} />
        </node>
      </node>
      <Text name="keyTxt" size={22} color={SOFT_INK} x={-left - 116} y={20} width={190} height={32} />
      <Text name="valueTxt" size={28} x={-left - 116} y={-15} width={196} height={40} />
      <Picture name="rise_img" x={-left - 30} y={30} width={48} height={48} />
      <SmallButton name="checkBtn" text="查看" width={92} height={56} x={-left - 60} />
    </node>
  );
}

/**
 * `x` is the middle of a step. The first reaches from -112 to 112 and the second from -315 to
 * -109, so neighbours overlap by 3 and leave no gap, and the outer ones end 5 inside the 640 of
 * the parent. Widen one and its neighbour's `x` has to move too.
 */
const PEDESTALS = [
  { place: 1, x: 0, width: 224, height: 116, ground: 'btn_yellow' },
  { place: 2, x: -212, width: 206, height: 96, ground: 'btn_grey' },
  { place: 3, x: 212, width: 206, height: 82, ground: 'btn_orange' },
];

/** The first three, `top1` to `top3`, on steps that stand on the lower edge. */
export function WinnersSteps(place: NodeProperties) {
  // -125 is the lower edge of the 250 high box, and adding half the height sets a step on it: the
  // first has its middle at -67 and its top at -9. `place` is renamed to `rank` since the
  // parameter has that name already. The ground lies beside `top1` and not in it, so it stays when
  // the winner's node is hidden.
  return (
    <node name="gp_winners" width={640} height={250} {...place}>
      {PEDESTALS.map(({ place: rank, x, width, height, ground }) => (
        <node x={x} y={-125 + height / 2}>
          <Surface piece={ground} width={width} height={height} />
          <node name={`top${rank}`} width={width} height={height} RankTopItem={{}}>
            <node y={height / 2 + 50} scale={rank === 1 ? 1.25 : 1.12}>
              <node name="gp_head">
                <PlayerHead />
                <GuildEmblem />
              </node>
            </node>
            <Picture name="rank_img" x={-62} y={height / 2 + 18} width={64} height={64} />
            <Caption name="playerName" size={24} y={height / 2 - 26} width={width - 16} height={34} />
            <Caption name="valueTxt" size={22} y={height / 2 - 56} width={width - 16} height={32} />
          </node>
        </node>
      ))}
    </node>
  );
}

/** What some places of a ranking get. */
export const rewardBand = (
  <node width={630} height={118} RankRewardDataComponent={{}}>
    <Surface name="img_bg" piece="card" width={630} height={118} />
    <Picture name="img_rank" x={-244} width={84} height={84} />
    <Text name="lb_rank" size={30} x={-244} width={124} height={44} />
    <Items name="rewards" item={<RewardEntry size={92} flashes={false} showName={false} />} gap={14} padding={6} scrolls width={424} height={112} x={94} />
  </node>
);
