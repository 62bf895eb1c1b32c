/*
 * Lists past battles as duel cards, with an empty scene offering a match when there are none. Each
 * card is one template with two mirrored sides, and the date, replay and statistics controls run
 * down the middle.
 */
import { themed } from '#content/parts/themed';
import { DuelPanel } from '#parts/Arena';
import { SmallButton } from '#parts/Button';
import { EmptyScene } from '#parts/Empty';
import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Caption } from '#parts/Text';

/**
 * Builds one half of a card. The side also prefixes the node names, giving leftPlayerHead and
 * rightPlayerHead, so renaming a side breaks lookups by name.
 */
const side = (at: 'left' | 'right') => {
  // Points away from the middle of the card. On the left the half sits at -184 and its head at -82
  // within it, so at -266 on the card; on the right the head lands at 266.
  const out = at === 'left' ? -1 : 1;
  return (
    <node x={184 * out} width={250} height={150}>
      <PlayerHead name={`${at}PlayerHead`} x={82 * out} />
      <Picture name={`${at}ResultImg`} source="shuzhi/item_crown" width={50} height={50} x={110 * out} y={48} angle={-18 * out} />
      <Caption name={`${at}PlayerName`} size={24} x={-58 * out} y={31} width={190} height={34} />
      <Caption name={`${at}PlayerStage`} size={22} color="#FFE27A" x={-58 * out} y={5} width={190} height={28} />
      <Caption name={`${at}PlayerRank`} size={20} x={-58 * out} y={-18} width={190} height={26} />
    </node>
  );
};

/**
 * The background comes first so that both halves lie over it. The buttons are 96 wide at -52 and
 * 52, which leaves a gap of 8 between them.
 */
const row = (
  <node width={640} height={178} QualifyingRcordViewItem={{}}>
    <Picture name="itemBg" source="season_arena/new_ui/duel" width={640} height={178} />
    {side('left')}
    {side('right')}
    <Surface piece="pill_dark" width={130} height={36} y={66} />
    <Caption name="battleDate" size={20} y={66} width={110} height={28} />
    <SmallButton name="watchBtn" text="回放" width={96} height={54} x={-52} y={-58} />
    <SmallButton name="btn_statistics" text="统计" color="quiet" width={96} height={54} x={52} y={-58} />
  </node>
);

export default themed('night', (
  <DuelPanel
    name="qualifyingRecordView"
    title="战 报"
    guest="hero_25"
    item={row}
    empty={<EmptyScene scene="alley" text="对面的窗户还没为你打开过" button="去匹配" />}
  />
));
