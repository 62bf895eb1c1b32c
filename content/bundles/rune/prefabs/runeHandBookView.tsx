/*
 * Builds the rune handbook panel around one scrolling list, whose entries are stamped from a
 * single row template. The tab bar and level chooser sit above the list and a colour filter sits
 * below it.
 */
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { ColorTab, LevelChooser, RuneAttributes, RuneName, RunePicture } from '#parts/Runes';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/**
 * The icon and the rune picture share x -228, so they occupy the same place on the card, with the
 * rune part drawn later and therefore on top.
 */
const row = (
  <node width={586} height={152}>
    <Surface piece="card" width={586} height={148} />
    <Picture name="skillIcon" width={84} height={84} x={-228} />
    <RuneName width={264} x={-30} y={46} />
    <Text name="lb_suit" size={21} align="left" x={-160} y={-22} width={440} height={88} />
    <node name="runePartNode">
      <node x={-228}>
        <RunePicture />
      </node>
      <RuneAttributes width={380} x={30} y={-24} />
    </node>
  </node>
);

export default (
  <Panel name="runeHandBookView" title="符文图鉴" width={640} height={890}>
    <TabBar name="entrances" width={420} height={62} x={-80} y={354} tab={<Tab width={190} height={62} />} />
    <List name="rows" gap={8} padding={6} width={600} height={648} y={-10} item={row} emptyText="这一级还没有" />
    <TabBar name="filter_Color" width={500} height={60} y={-376} tab={<ColorTab />} />
    <LevelChooser x={240} y={354}>
      <Caption text="等级" size={22} x={-14} y={2} />
      <Caption name="showLevelNum" size={28} color="#FFE27A" x={30} y={2} />
    </LevelChooser>
  </Panel>
);
