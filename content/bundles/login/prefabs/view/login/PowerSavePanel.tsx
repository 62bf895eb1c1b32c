/*
 * Holds a large clock and date in a full-screen node that starts inactive, so nothing shows until
 * gp_dark is activated.
 */
import { Screen } from '#parts/Screen';
import { Text } from '#parts/Text';

export default (
  <Screen name="PowerSavePanel">
    <node name="gp_dark" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} Drawing={{}} active={false}>
      <Text name="lb_time" size={96} y={160} color="#E8E1F5" />
      <Text name="lb_date" size={28} y={80} color="#A79CC4" />
    </node>
  </Screen>
);
