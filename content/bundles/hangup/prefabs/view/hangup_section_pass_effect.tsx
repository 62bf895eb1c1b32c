/*
 * Puts one spine, without a default animation, on a screen.
 */
import { Screen } from '#parts/Screen';

export default (
  <Screen name="hangup_section_pass_effect">
    <node name="model" GameSpine={{ source: 'hangup/new_spine/ui_gc/ui_gc' }} />
  </Screen>
);
