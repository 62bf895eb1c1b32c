/*
 * Lays out the small dialog for renaming a guild, with no logic of its own. The dice button shares
 * the input's row at y 56, and the button that carries the cost stands below both.
 */
import { themed } from '#content/parts/themed';
import { CostButton } from '#parts/Button';
import { Input } from '#parts/Input';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';

/**
 * Input and dice share one row: the input ends at -40 + 215 = 175 and the dice begins at 226 - 40
 * = 186.
 */
export default themed('guild', (
  <Screen name="guildUpdateNameView">
    <Panel title="联盟改名" guest="hero_32" width={600} height={390}>
      <Input name="input" placeholder="最多八个字" width={430} x={-40} y={56} />
      <node name="btn_random" width={80} height={80} x={226} y={56} GameButton={{}}>
        <Picture source="shuzhi/item_game-die" width={64} height={64} />
      </node>
      <CostButton name="btn_confirm" text="改名" width={290} height={84} y={-96} />
    </Panel>
  </Screen>
));
