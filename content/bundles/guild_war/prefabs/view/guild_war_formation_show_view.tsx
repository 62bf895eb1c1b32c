/*
 * Lays out a view of one team: the five places on the quilt above, and below them a panel with
 * filter tabs and a grid of travellers. The upper part has a fixed height and the lower one takes
 * whatever is left, so only the grid grows on taller screens.
 */
import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { FormationPlace } from '#parts/Formation';
import { List } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

/**
 * Height of the upper part and also the top of the lower one, which keeps them flush. On a screen
 * 1600 high the panel's part gets 1600 - 1010 = 590.
 */
const STAGE = 1010;
/**
 * Name and position of each place: two in the lower row, 300 apart, and three in the upper, 236
 * apart.
 */
const PLACES = [['pos1', -150, -380], ['pos2', 150, -380], ['pos3', -236, -60], ['pos4', 0, -60], ['pos5', 236, -60]] as const;

/** The team jumps on the quilt. */
export default (
  <Screen name="guildWarFormationShowView">
    <Picture source="guild_war/new_ui/field/quilt" />
    <node width={720} height={STAGE} Widget={{ top: 0 }}>
      <Picture source="guild_war/new_ui/field/light" width={900} height={760} y={-60} />
      <node name="formation" width={720} height={STAGE} HeroFormationChangePosItemComp={{}}>
        {PLACES.map(([name, x, y]) => <FormationPlace name={name} size={1.5} x={x} y={y} />)}
      </node>
      <node name="fightGroup" width={10} height={10} />
      <Surface piece="title" width={420} height={82} y={441} />
      <Caption name="name_lb" size={34} y={445} width={380} height={52} />
      <Surface piece="pill_dark" width={250} height={50} y={377} />
      <Picture source={`${KIT}/icon_power`} width={44} height={44} x={-86} y={377} />
      <Caption name="fightcap_lb" size={28} color="#FFF3A0" x={22} y={378} width={170} height={40} />
      <CloseButton name="closeBtn" x={310} y={441} />
    </node>
    <node width={720} Widget={{ top: STAGE, bottom: 0, left: 0, right: 0 }}>
      {pinned({ top: 0, bottom: -60, left: -6, right: -6 }, <Surface piece="panel" width={732} height={600} />)}
      {pinned({ top: 26 }, <TabBar name="filterTabBar" width={680} height={62} gap={6} tab={<Tab width={106} height={62} />} />)}
      {pinned({ top: 100, bottom: 10, left: 26, right: 26 }, <List name="content" type="grid" gapX={14} gapY={10} padding={4} item={<Traveller />} />)}
    </node>
  </Screen>
);
