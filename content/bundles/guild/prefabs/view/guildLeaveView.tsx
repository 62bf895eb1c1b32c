/*
 * Asks whether to leave the guild, with a line of text that is filled at run time and two buttons,
 * one to stay and a red one to go.
 */
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Text } from '#parts/Text';

/**
 * Two buttons of 230 at ±130 leave a gap of 30 between them.
 */
export default themed('guild', (
  <Screen name="guildLeaveView">
    <Panel title="离开联盟" guest="hero_32" width={600} height={470}>
      <Picture source="shuzhi/item_door" width={110} height={110} y={110} />
      <Text name="lb_tip" size={25} y={-24} width={500} height={130} />
      <BigButton name="btn_cancel" text="再想想" color="quiet" width={230} x={-130} y={-154} />
      <BigButton name="btn_confirm" text="离开" color="red" width={230} x={130} y={-154} />
    </Panel>
  </Screen>
));
