/*
 * Shows progress and the hint that a tap ends power saving.
 */
import { Screen } from '#parts/Screen';
import { Text } from '#parts/Text';

export default (
  <Screen name="PowerSaveDescView">
    <Text name="lb_progress" size={28} y={-40} color="#E8E1F5" />
    <Text name="lb_desc" text="省电模式中，点击屏幕返回游戏" size={22} y={-100} color="#A79CC4" />
  </Screen>
);
