import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { FormationPlace } from '#parts/Formation';
import { List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

const STAGE = 880;
const PLACES = [['pos1', -150, -300], ['pos2', 150, -300], ['pos3', -236, -30], ['pos4', 0, -30], ['pos5', 236, -30]] as const;

/** The team jumps on the quilt. */
export default (
  <Screen name="guildWarFormationShowView">
    <Picture source="guild_war/new_ui/field/quilt" />
    <node width={720} height={STAGE} Widget={{ top: 0 }}>
      <Picture source="guild_war/new_ui/field/light" width={900} height={760} y={-60} />
      <node name="formation" width={720} height={STAGE} HeroFormationChangePosItemComp={{}}>
        {PLACES.map(([name, x, y]) => <FormationPlace name={name} size={1.2} x={x} y={y} />)}
      </node>
      <node name="fightGroup" width={10} height={10} />
      <Surface piece="title" width={420} height={82} y={376} />
      <Caption name="name_lb" size={34} y={380} width={380} height={52} />
      <Surface piece="pill_dark" width={250} height={50} y={312} />
      <Picture source={`${KIT}/icon_power`} width={44} height={44} x={-86} y={312} />
      <Caption name="fightcap_lb" size={28} color="#FFF3A0" x={22} y={313} width={170} height={40} />
      <node name="closeBtn" width={80} height={80} x={310} y={376} CommonButtonComponent={{}}><Picture source={`${KIT}/close`} /></node>
    </node>
    <node width={720} Widget={{ top: STAGE, bottom: 0, left: 0, right: 0 }}>
      {pinned({ top: 0, bottom: -60, left: -6, right: -6 }, <Surface piece="panel" width={732} height={600} />)}
      {pinned({ top: 30 }, <TabBar name="filterTabBar" width={680} height={62} gap={6} tab={<Tab width={106} height={62} />} />)}
      {pinned({ top: 112, bottom: 20, left: 30, right: 30 }, <List name="content" type="grid" gapX={22} gapY={16} padding={10} item={<Traveller />} />)}
    </node>
  </Screen>
);
