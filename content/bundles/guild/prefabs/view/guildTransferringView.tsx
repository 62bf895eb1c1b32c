/*
 * Asks whether to hand the guild's leadership to another player, showing that player's head, a
 * line of text filled at run time, and one button each to draw back and to confirm.
 */
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Screen } from '#parts/Screen';
import { Text } from '#parts/Text';

/**
 * The crown comes after the head and so is drawn over it, 68 above its centre.
 */
export default themed('guild', (
  <Screen name="guildTransferringView">
    <Panel title="转让盟主" guest="hero_32" width={600} height={490}>
      <PlayerHead name="playerHead" y={96} scale={1.2} />
      <Picture source="shuzhi/item_crown" width={72} height={72} y={164} />
      <Text name="lb_tip" size={25} y={-34} width={500} height={110} />
      <BigButton name="btn_cancel" text="再想想" color="quiet" width={230} x={-130} y={-162} />
      <BigButton name="btn_confirm" text="转让" width={230} x={130} y={-162} />
    </Panel>
  </Screen>
));
