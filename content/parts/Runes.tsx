/*
 * Builds the row in which a rune is offered, along with the tabs that filter by level and colour.
 * `Runes` hands the template `rune` to a `List`, and `rune` is put together from the small parts
 * above it, which can be used alone as well. Elements are plain node objects made at once, which
 * is why a part can be spread and renamed to `item`. For the same reason `rune` has to stand below
 * the arrow functions it uses: higher up they would not be initialised yet, and loading the module
 * would fail.
 */
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { AttrLine } from '#parts/Growth';
import { List } from '#parts/List';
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
    {{ ...<AttrLine width={width} height={46} icon={false} />, name: 'item' }}
  </node>
);

/**
 * `TabBar` copies this node and names the copy `item`, so a name set here would be lost. The bar
 * is 320 wide and has a gap of 0: six tabs of 50 take 300, while a seventh would need 350. There
 * is no background in it, as `levelBg` already lies behind the whole bar.
 */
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

/** The colour of its quality needs a dark ground. */
export const RuneName = ({ width = 200, ...place }: NodeProperties) => (
  <Surface piece="pill_dark" width={width} height={40} {...place}>
    <Caption name="lb_name" size={25} outline={0} width={width - 24} height={34} />
  </Surface>
);

/** For the runes of a colour; the chosen one is ticked. */
export const ColorTab = ({ width = 110, ...place }: NodeProperties) => (
  <node width={width} height={60} {...place} GameButton={{ ClickSound: 'UI_Click1' }} TabBarItemComponent={{}}>
    <Surface name="background" piece="btn_small_grey" width={width} height={56} />
    <Picture name="icon" width={38} height={38} />
    <Caption name="text" size={24} />
    <node name="noticeParent" />
    <Picture name="foreground" width={36} height={36} x={width / 2 - 16} y={16} />
  </node>
);

/**
 * `RunePicture` accepts nothing but a size, hence the node around it that carries the `x`. The
 * attributes reach from -161 to 129 and the button starts at 144, so 15 are left between them; a
 * wider list of attributes would run under the button. The row's 586 leave 7 on either side within
 * the list's 600.
 */
const rune = (
  <node width={586} height={132}>
    <node name="bigBg" width={586} height={128} GameSprite={{ type: 'sliced' }} />
    <node x={-228}>
      <RunePicture />
    </node>
    <RuneName x={-62} y={36} />
    <node name="numNode" x={90} y={34}>
      <Text text="拥有" size={22} color={SOFT_INK} x={-20} />
      <Text name="lb_haveNum" size={24} color={SOFT_INK} align="left" x={10} width={60} height={32} />
    </node>
    <RuneAttributes width={290} x={-16} y={-24} />
    <SmallButton name="btn_Node" width={132} height={66} x={210} />
  </node>
);

/** Those among which the player chooses. */
export const Runes = (place: NodeProperties) => (
  <List
    name="runeScrollView"
    gap={8}
    padding={6}
    width={600}
    item={rune}
    emptyText="没有合适的符文，通关50关以后的关卡可以获得"
    leads={Module.HangUpSystem}
    {...place}
  />
);
