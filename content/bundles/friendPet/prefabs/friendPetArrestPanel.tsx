/*
 * Shows a panel with the player's power and a list of people who can be caught as helpers, each
 * with a button to do so. When the list has nobody, a figure with a line of text takes its place.
 */
import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Power } from '#parts/Power';
import { Caption, Text } from '#parts/Text';

/**
 * The lower line is packed closely: the tips end at x 32, the online text runs from 40 to 144, and
 * the button begins at 148, so widening one of them makes it run into the next. Cards are 142 high
 * in a row of 150, which with the list's gap of 8 leaves 16 between them.
 */
const note = (
  <node width={600} height={150}>
    <Surface piece="card" width={596} height={142} />
    <PlayerHead name="playerHeadNode" x={-232} y={22} />
    <Surface name="playerIdentityImg" piece="btn_small_green" width={92} height={38} x={-232} y={-47}>
      <Caption name="identity_lb" size={23} y={2} width={80} height={30} />
    </Surface>
    <Text name="playerName" size={27} align="left" x={-168} y={38} width={290} height={40} />
    <Text name="playerFightCap" size={23} color="#B3551E" align="left" x={-168} y={4} width={160} height={32} />
    <Text name="playerHangup" size={23} color={SOFT_INK} align="left" x={0} y={4} width={126} height={32} />
    <Text name="playerIdentityTips" size={22} color={SOFT_INK} align="left" x={-168} y={-32} width={200} height={32} />
    <Text name="playerOnline" size={22} align="left" x={40} y={-32} width={104} height={32} color="#FFFFFF" />
    <SmallButton name="arrestBtn" text="抓捕" size={30} width={136} height={84} x={216} />
  </node>
);

/** Who has hands for the dishes. */
export default (
  <Panel title="找帮手" guest="hero_24" width={660} height={1000}>
    <Power x={186} y={414} />
    <List name="list" width={600} height={860} y={-44} gap={8} item={note} empty={<Empty who="hero_54" text="附近没有和您差不多的人" />} />
  </Panel>
);
