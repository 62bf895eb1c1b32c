/*
 * Provides a standing place for one hero, with floor, landing effect, figure and a plate of
 * details, and a tab that filters by profession. The plate starts inactive and has to be switched
 * on once there is a hero to describe. The tab uses the same text colour for both states, so only
 * its ground tells them apart.
 */
import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Stars } from '#parts/Stars';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const ART = 'hero/new_ui/formation';

/** One of the places `pos1` to `pos5` of a formation that can be changed: light on the floor, and whoever stands there, `size` times as large. */
export function FormationPlace({ size = 1, ...place }: NodeProperties & { size?: number }) {
  // `size` scales the figure alone; floor, plate and the node's own 190 by 210 keep their measure.
  // With `anchorY` 0 the figure grows upwards from its feet and does not sink into the floor.
  // `place` is spread after the defaults, so a caller can replace width, height and anchor, but
  // not the two components.
  return (
    <node width={190} height={210} anchorY={0.24} {...place} HeroFormationViewHeroFormationItemComponent={{}} LongTouchButtonComponent={{}}>
      <Picture name="base" source={`${ART}/place_0`} width={160} height={48} />
      <node name="landing" scale={0.9} y={20} GameSpine={{ source: 'resources/spine/new_ui/ui_sjcg/ui_sjcg' }} />
      <node name="heroNode" width={150} height={180} anchorY={0} scale={size} RoleSpine={{ defaultAnimation: 'daiji' }} />
      <node name="infoGroup" y={-48} active={false}>
        <node name="starBg" width={168} height={34} GameSprite={{ source: `${ART}/bz_img_xingxingdi`, type: 'sliced' }} />
        <Picture name="heroProfession" width={42} height={42} x={-78} />
        <Caption name="heroLevel" size={22} color="#FFE27A" align="left" x={-54} width={42} height={30} />
        <Caption name="heroName" size={21} x={38} width={96} height={30} />
        <Stars name="heroStarNode" size={24} x={4} y={29} />
      </node>
    </node>
  );
}

/** Shows only the heroes of one trade. */
export const ProfessionTab = () => (
  <node
    width={106}
    height={66}
    GameButton={{ ClickSound: 'UI_Click1' }}
    TabBarItemComponent={{ groundNormal: `${KIT}/card`, groundSelected: `${KIT}/tab_on`, textColorNormal: '0x6B4423', textColorSelected: '0x6B4423' }}
  >
    <Surface name="background" piece="card" width={106} height={66} />
    <Picture name="icon" width={44} height={44} x={-26} y={2} />
    <Text name="text" size={22} x={24} y={2} width={58} height={48} color="#FFFFFF" />
  </node>
);
