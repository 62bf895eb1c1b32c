import { AttrLine } from '#parts/Growth';
import { Picture, Surface } from '#parts/Picture';
import { TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/** A rune with its level. */
export const RunePicture = ({ size = 84 }: { size?: number }) => (
  <node>
    <Picture name="runeIcon" width={size} height={size} />
    <Picture source="rune/new_ui/level" width={34} height={34} x={size / 2 - 8} y={10 - size / 2} />
    <Caption name="runeLevel" size={20} x={size / 2 - 8} y={10 - size / 2} outlineColor="#6A3A08" />
  </node>
);

/** What a rune adds. */
export const RuneAttributes = ({ name = 'attrList', width = 250, ...place }: NodeProperties) => (
  <node name={name} width={width} height={48} {...place} Layout={{ type: 'column', gapY: 4 }} ListView={{}}>
    {{ ...<AttrLine width={width} height={46} />, name: 'item' }}
  </node>
);

const levelTab = (
  <node width={50} height={56} GameButton={{ ClickSound: 'UI_Click1' }} TabBarItemComponent={{}}>
    <Picture name="icon" width={48} height={48} />
    <Caption name="text" size={30} width={48} height={40} />
  </node>
);

/** Folds out of its button, and shows the runes of one level. */
export const LevelChooser = ({ children, ...place }: NodeProperties & { children?: Children }) => (
  <node {...place}>
    <node name="levelBtn" width={96} height={60} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece="btn_small_blue" width={96} height={60} />
      {children ?? <Caption text="等级" size={24} y={2} />}
    </node>
    <node name="levelChooseNode" x={-220} y={0}>
      <Surface name="levelBg" piece="panel_dark" width={332} height={72} />
      <TabBar name="screeningTabbar" width={320} height={56} gap={0} tab={levelTab} />
    </node>
  </node>
);

/** For a colour that the rune's name has on bright ground. */
export const RuneName = (place: NodeProperties) => <Text name="lb_name" size={27} align="left" outline={3} color="#FFFFFF" {...place} />;
