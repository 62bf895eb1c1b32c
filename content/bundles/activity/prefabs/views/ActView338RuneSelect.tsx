/*
 * Puts a colour filter and a level chooser on one line above the rune list. The filter ends at x
 * 160, leaving room for the chooser at 240.
 */
import { Ledge, Panel } from '#parts/Panel';
import { ColorTab, LevelChooser, Runes } from '#parts/Runes';
import { TabBar } from '#parts/TabBar';

export default (
  <Panel name="ActView338RuneSelect" title="选择符文" width={640} height={1000}>
    <Ledge who={['hero_34', 'hero_54', 'hero_16']} width={580} y={-444} />
    <TabBar name="filter_color" x={-60} y={412} width={440} align="start" tab={<ColorTab width={96} />} />
    <Runes height={800} y={-34} />
    <LevelChooser x={240} y={412} />
  </Panel>
);
