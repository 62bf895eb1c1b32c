/*
 * An empty battle_layer to put a battle in, with BattleCover above it.
 */
import { BattleCover } from '#parts/battle/BattleCover';
import { Screen } from '#parts/Screen';

export default (
  <Screen name="battle_shell_view">
    <node name="battle_layer" />
    <BattleCover />
  </Screen>
);
