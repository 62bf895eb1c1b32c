import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/** Lies over a battle until it is loaded. */
export const BattleCover = () => (
  <node name="node_load" active={false}>
    <Picture name="img_bg" source="battle/bg/common_bg_zjmcj1" width={720} height={1600} />
    <node name="icon" y={-60} scale={1.4} GameSpine={{ source: 'model/summoner_1/summoner_1', defaultAnimation: 'paobu' }} />
    <Caption name="tipText" size={26} y={-200} width={560} height={130} />
    <Surface name="rectBg" piece="bar_back" width={540} height={24} y={-300}>
      <node name="bar" width={540} height={24} GameSprite={{ source: `${KIT}/bar_yellow`, type: 'sliced' }} Widget={{ left: 0, right: 0 }} />
    </Surface>
  </node>
);
