import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

export default (
  <Screen name="hangupView">
    <Picture name="bg" source="shuzhi/bg_meadow" width={720} height={1680} />
    <node name="wildlife" GameSpine={{ source: 'hangup/new_spine/wildlife/wildlife', defaultAnimation: 'daiji' }} />
    <node name="battle_layer">
      <node name="camp" y={-95} GameSpine={{ source: 'hangup/new_spine/camp/camp', defaultAnimation: 'daiji' }} />
      <node name="summoner" x={-10} y={-215} width={120} height={160} anchorY={0} scale={1.6}
        GameSpine={{ source: 'model/summoner_1/summoner_1', defaultAnimation: 'daiji' }} />
    </node>
    <node name="gp_top" width={720} height={110} Widget={{ top: 12, left: 0, right: 0 }}>
      <PlayerHead x={-300} />
      <Caption name="playerName" size={26} x={-246} y={24} align="left" />
      <Surface name="gp_fightcap" piece="pill_red" width={134} height={38} x={-179} y={-16}>
        <Picture source="resources/ui/kit/icon_power" width={32} height={32} x={-48} />
        <Caption name="lb_fightcap" size={22} x={-26} align="left" outline={0} />
      </Surface>
      <ResourceBar name="resourceBar" x={190} y={22} />
    </node>
  </Screen>
);
