/*
 * Builds a row of cards, one for each way to get stronger. The card is a template handed to
 * `Items`, together with the component that looks after it.
 */
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * The button is as large as the whole card, so a tap anywhere on it counts, not just on the yellow
 * piece.
 */
const way = (
  <node width={126} height={214}>
    <node name="go_btn" width={126} height={214} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece="card_dark" width={124} height={200} y={-7} />
      <Surface piece="card_active" width={108} height={76} y={38} />
      <Picture name="icon" y={32} width={60} height={60} />
      <Caption name="lb_name" y={-23} size={22} width={116} height={46} color="#FFF0C8" />
      <Picture name="awning" y={90} scale={0.94} />
      <Surface piece="btn_small_yellow" width={108} height={56} y={-74} />
      <Caption text="前往" size={24} y={-71} outlineColor={BUTTON_OUTLINE} />
    </node>
  </node>
);

/** What would help the loser of a battle: shops whose light is still on; a tap on one leads there. */
export function StrongWays(place: NodeProperties) {
  // `place` may replace name and size, but not what follows it. Five cards fit into the width: 5 *
  // 126 + 4 * 12 = 678.
  return (
    <Items
      name="ScrollView_up"
      width={690}
      height={214}
      {...place}
      gap={12}
      align="center"
      itemComponent="BattleStrongWayItem"
      item={way}
    />
  );
}
