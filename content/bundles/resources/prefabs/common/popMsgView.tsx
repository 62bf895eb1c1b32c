import { Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

export default (
  <Screen name="popMsgView">
    <node name="gp_float" y={180} />
    <node name="gp_middle" />
    <Surface name="message" piece="pill_dark" width={300} height={52}>
      <Caption name="lb_text" size={26} />
    </Surface>
  </Screen>
);
