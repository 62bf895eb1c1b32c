import { BUTTON_OUTLINE } from '#content/parts/palette';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const way = (
  <node width={118} height={190}>
    <Surface piece="card" width={118} height={190} />
    <Picture name="icon" y={42} width={66} height={66} />
    <Text name="lb_name" y={-12} size={22} width={110} height={30} />
    <node name="go_btn" y={-58} width={104} height={56} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece="btn_small_yellow" width={104} height={56} />
      <Caption text="前往" size={24} y={3} outlineColor={BUTTON_OUTLINE} />
    </node>
  </node>
);

/** What would help the loser of a battle, each with a button that leads there. */
export function StrongWays(place: NodeProperties) {
  return (
    <Items
      name="ScrollView_up"
      width={660}
      height={190}
      {...place}
      gap={14}
      align="center"
      itemComponent="BattleStrongWayItem"
      item={way}
    />
  );
}
