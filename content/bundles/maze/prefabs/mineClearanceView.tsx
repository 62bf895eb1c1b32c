/*
 * Lays out the maze screen: a board of stones with the player's piece on it, chips for floor, keys
 * and time, three tools and a row of five heroes. The parts are pinned to the top or the bottom
 * edge, and the lower ones count from MENU to stay above the home menu. Small builders make the
 * repeated parts and derive node names from their arguments, so a renamed argument also changes
 * what lookups by name must use.
 */
import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Up to the menu of the home screen. */
const MENU = 118;
const UI = 'maze/ui';

/**
 * One cell of the board, holding the pictures for its possible contents together, with the target
 * mark painted last over them. The cliff is centred at -92, below the cell's edge at -59.5, so it
 * reaches into the cell beneath. The guard's figure is anchored at its feet and stands on its base
 * at any height.
 */
const stone = (
  <node width={125} height={119} MineItemComp={{}}>
    <Picture name="cliff" source={`${UI}/cliff`} y={-92} />
    <Picture name="stone" y={-10} />
    <Picture name="shine" source={`${UI}/shine`} y={-52} />
    <Picture name="gate" y={30} />
    <Picture name="thing" y={6} width={72} height={72} />
    <node name="guard" y={-22}>
      <Picture source={`${UI}/piece_guard`} />
      <node name="figure" width={100} height={120} anchorY={0} y={2} scale={0.86} RoleSpine={{ defaultAnimation: 'daiji' }} />
      <Picture source={`${UI}/swords`} x={42} y={-2} width={48} height={48} />
    </node>
    <Surface name="target" piece="card_active" width={118} height={112} y={0} opacity={110} />
  </node>
);

/**
 * The label names the caption node; it is not the text shown. Icon and caption are placed from the
 * left edge: at width 150 the icon sits at -49 and the caption runs from -23 to 67, at width 290
 * from -93 to 137, so 8 stay free on the right in both cases. The remaining properties are spread
 * last and can override the height.
 */
const Chip = ({ icon, label, width = 150, ...place }: NodeProperties & { icon: string; label: string; width?: number }) => (
  <Surface piece="pill_dark" width={width} height={46} {...place}>
    <Picture source={icon} width={38} height={38} x={26 - width / 2} />
    <Caption name={label} size={24} align="left" x={52 - width / 2} width={width - 60} height={34} />
  </Surface>
);

/**
 * One name serves two nodes: bomb gives btn_bomb and lb_bomb. GameButton stands after the spread
 * properties, so a caller can change the size or place but not the button settings.
 */
const Tool = ({ name, icon, ...place }: NodeProperties & { name: string; icon: string }) => (
  <node name={`btn_${name}`} width={86} height={90} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Surface piece="btn_purple" width={86} height={90} />
    <Picture source={icon} width={52} height={52} y={6} />
    <Caption name={`lb_${name}`} size={26} x={26} y={-24} width={40} height={34} />
  </node>
);

/**
 * A hero's place with its life bar and the revive mark. The item inside takes no taps, and the
 * mark comes last so that it covers the hero.
 */
const slot = (name: string, x: number) => (
  <node name={name} width={120} height={134} x={x} GameHeroItemComp={{}}>
    <Surface piece="card_dark" width={120} height={128} opacity={150} />
    <Item name="heroItem" size={108} y={10} tappable={false} showNum={false} />
    <Bar name="life_bar" color="green" width={100} height={16} y={-54} dark />
    <node name="img_rise" y={6}>
      <Picture source={`${KIT}/icon_add`} width={54} height={54} />
      <Caption text="复活" size={24} y={-42} />
    </node>
  </node>
);

/**
 * The board holds 5 columns of 125 and 6 rows of 119, which make 625 by 714. The piece lives in a
 * separate node with the same -13 shift, so its position counts from the middle of the board and
 * it is painted over the stones. From below, the heroes reach 118 + 146 = 264, the tools run from
 * 268 to 368 and the use tip starts at 374, so a change in one height moves the others. The slots
 * step by 134 from -268 to 268; move comes last, to be painted over them.
 */
export default themed('night', (
  <Screen name="mineClearanceView">
    <Backdrop place="abyss" />
    {pinned({ top: 10 }, <Title text="深渊迷宫" width={320} />)}
    {pinned({ top: 10, left: 14 }, <node name="btn_help" width={78} height={78} GameButton={{}}>
      <Picture source={`${KIT}/help`} width={76} height={76} />
    </node>)}
    {pinned({ top: 10, right: 14 }, <CloseButton />)}
    {pinned({ top: 100, left: 14 }, <Chip icon="shuzhi/item_ladder" label="lb_floor" />)}
    {pinned({ top: 100, right: 14 }, <Chip icon="shuzhi/item_old-key" label="lb_keys" />)}
    {pinned({ top: 166 }, (
      <node width={625} height={740}>
        <Items name="board" type="grid" item={stone} gap={0} width={625} height={714} y={-13} />
        <node y={-13}>
          <node name="piece">
            <Picture source={`${UI}/piece_own`} y={-12} />
            <node name="hero_model" width={110} height={140} anchorY={0} y={-8} scale={0.92} RoleSpine={{ defaultAnimation: 'daiji' }} />
          </node>
        </node>
      </node>
    ))}
    {pinned({ bottom: MENU + 150 }, (
      <node width={720} height={100}>
        <Chip icon="shuzhi/item_hourglass-done" label="lb_time" width={290} x={-200} y={22} />
        <Caption name="lb_tip" size={21} x={-196} y={-26} width={300} height={30} color="#D8CCFF" />
        <Tool name="bomb" icon="shuzhi/item_bomb" x={92} />
        <Tool name="candle" icon="shuzhi/item_candle" x={190} />
        <Tool name="potion" icon="shuzhi/item_test-tube" x={288} />
      </node>
    ))}
    {pinned({ bottom: MENU + 256 }, (
      <node name="tips_use" width={460} height={64} tipsUseComp={{}}>
        <Surface piece="btn_purple" width={460} height={64} />
        <Picture name="icon" width={46} height={46} x={-190} y={2} />
        <Caption name="lb_use" size={25} x={20} width={360} height={38} />
      </node>
    ))}
    {pinned({ bottom: MENU }, (
      <node name="heroes" width={720} height={146} GameHeroItemChangePosComp={{}}>
        <Surface piece="panel" width={740} height={170} y={-8} />
        {[1, 2, 3, 4, 5].map((number) => slot(`pos${number}`, (number - 3) * 134))}
        {slot('move', 0)}
      </node>
    ))}
    <node name="gp_end" y={60}>
      <Surface piece="panel" width={520} height={230} />
      <Caption text="最深的一层也走完了！" size={34} y={40} color="#FFE27A" />
      <Caption text="下一期会换一座新的迷宫" size={24} y={-30} />
    </node>
  </Screen>
));
