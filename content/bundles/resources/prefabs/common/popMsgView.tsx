/*
 * Describes the screen for short messages: three empty holders at different heights and one
 * `message` pill. The pill fits its text, so a caption 100 wide gives 34 + 100 + 34 = 168.
 */
import { KIT } from '#content/parts/palette';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

export default (
  <Screen name="popMsgView">
    <node name="gp_float" y={180} />
    <node name="gp_middle" />
    <node name="gp_top" y={320} />
    <node
      name="message"
      height={52}
      GameSprite={{ source: `${KIT}/pill_dark`, type: 'sliced' }}
      Layout={{ type: 'row', fit: true, paddingLeft: 34, paddingRight: 34 }}
    >
      <Caption name="lb_text" size={26} />
    </node>
  </Screen>
);
