/*
 * Frames a replayed fight: battle_layer is an empty holder for it, BattleCover lies above, and the
 * strip with the close button comes last, so that neither covers it.
 */
import { BattleCover } from '#parts/battle/BattleCover';
import { CloseButton } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

export default (
  <Screen name="battle_replay_view">
    <node name="battle_layer" />
    <BattleCover />
    <node width={720} height={90} Widget={{ bottom: 36 }}>
      <CloseButton x={-300} />
      <Surface piece="pill_dark" width={150} height={46} x={-176}>
        <Caption text="战斗录像" size={24} width={130} height={34} />
      </Surface>
    </node>
  </Screen>
);
