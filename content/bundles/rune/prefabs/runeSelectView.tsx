/*
 * Lays out the rune picking panel: runes in the middle, level chooser above, heroes on a ledge
 * below.
 */
import { Ledge, Panel } from '#parts/Panel';
import { LevelChooser, Runes } from '#parts/Runes';

export default (
  <Panel name="runeSelectView" title="选择符文" width={640} height={960}>
    <Ledge who={['hero_43', 'hero_54', 'hero_16']} width={580} y={-424} />
    <Runes height={780} y={-44} />
    <LevelChooser x={240} y={392} />
  </Panel>
);
