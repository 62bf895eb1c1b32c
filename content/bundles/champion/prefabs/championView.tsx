/*
 * Draws the tower as a scrolling stage with fixed controls pinned over it. Three lists make up the
 * stage: the sky, the storeys, and the ladders in front of them. Storeys and ladders share width,
 * row height and starting offset, which keeps each ladder beside its storey. The player and the
 * basket are siblings after the lists, so they are drawn over the tower, and the basket covers the
 * player's feet.
 */
import { BUTTON_OUTLINE, KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { IconTile } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const UI = 'champion/new_ui/mainView';
/**
 * WIDTH and ROW size a storey, SKY is the height of one sky tile, and CYCLE is the width after
 * which the sky repeats. ROW is used by both the tower and the ladder list; giving them different
 * values would make them drift apart floor by floor.
 */
const [WIDTH, ROW, SKY, CYCLE] = [600, 196, 800, 960];
/** Up to the menu of the home screen. */
const MENU = 118;
const EFFECTS = 'resources/spine/new_ui';

/**
 * The roof, the base and the room are stacked on the same 600 by 196 spot, and nothing here hides
 * any of them, so what shows at first depends on their order. Within the roof, both effects
 * precede the chest and shine from behind it.
 */
const storey = (name: string) => (
  <node name={name} width={WIDTH} height={ROW} ChampionFloorItemComp={{}}>
    <node name="topFloor">
      <Picture source={`${UI}/moon`} y={50} />
      <Picture source={`${UI}/top`} width={WIDTH} height={ROW} />
      <node name="rewardBox" width={170} height={150} y={-10}>
        <node name="boxEffect2" scale={1.4} GameSpine={{ source: `${EFFECTS}/ui_saoguang/ui_saoguang`, defaultAnimation: 'ui_saoguang' }} />
        <node name="boxEffect1" scale={1.2} GameSpine={{ source: `${EFFECTS}/ui_xingxing/ui_xingxing`, defaultAnimation: 'ui_xingxing' }} />
        <Picture name="rewardBoxImg" width={150} height={130} />
      </node>
    </node>
    <Picture name="bottomFloor" source={`${UI}/base`} width={WIDTH} height={ROW} />
    <node name="room" width={WIDTH} height={ROW}>
      <Picture name="floorIcon" source={`${UI}/pt_img_weitongguan`} width={WIDTH} height={ROW} />
      <node name="modelNode" width={130} height={140} anchorY={0} x={-20} y={-90} scale={1.1} RoleSpine={{ defaultAnimation: 'daiji' }} />
      <Picture name="passGp" source={`${UI}/stamp`} x={-22} y={-30} />
      <node name="previewBtn" width={168} height={88} x={142} y={-10} CommonButtonComponent={{ ClickSound: 'UI_Click1' }}>
        <Surface name="titleBg" piece="btn_orange" width={168} height={88} />
        <Caption name="titleName" size={26} y={19} width={150} height={36} />
        <Caption name="fightNum" size={20} y={-14} width={152} height={30} />
      </node>
    </node>
  </node>
);

/**
 * The lower piece is 150 high and raised by 23, so its top meets the row's top at 98 while its
 * foot ends at -52, leaving 46 units of the row free. Changing ROW means working out both numbers
 * again.
 */
const ladder = (name: string) => (
  <node name={name} width={100} height={ROW} x={-206} ChampionShowItemComp={{}}>
    <node name="topFloor" />
    <Picture name="normalFloor" source={`${UI}/ladder`} width={100} height={ROW} />
    <Picture name="bottomFloor" source={`${UI}/ladder`} width={100} height={150} y={23} />
  </node>
);

/**
 * Each layer holds two copies side by side, at 0 and 960. A layer moved left by up to one CYCLE
 * still fills the width, and after a full CYCLE it looks as it did at the start, so it can jump
 * back unseen.
 */
const sky = (
  <node width={CYCLE} height={SKY} ChampionBgItemComp={{}}>
    {['bottom', 'top'].map((name) => (
      <node name={name}>{[0, CYCLE].map((x) => <Picture source={`${UI}/sky_${name}`} width={CYCLE} height={SKY} x={x} />)}</node>
    ))}
    <node name="cloud_spine" GameSpine={{}} />
  </node>
);

/**
 * The content hangs from its top edge at y 640, half of its 1280 height, and the tower lists hang
 * from there too, 60 lower. The sky list is anchored at its foot instead and laid out in reverse,
 * so it builds upwards. The sky template has no name of its own, so a copy is named item like the
 * templates of the other two lists.
 */
export default themed('night', (
  <Screen name="championView">
    <node name="sl_root" Widget={{ top: 0, bottom: 0, left: 0, right: 0 }} ScrollView={{}}>
      <node name="content" width={720} height={1280} anchorY={1} y={640}>
        <node name="stage">
          <node name="bgList" width={CYCLE} anchorY={0} Layout={{ reverse: true, fit: true }} ListView={{}}>{{ ...sky, name: 'item' }}</node>
          <node name="towerContent" width={WIDTH} anchorY={1} y={-60} Layout={{}} ListView={{}}>
            <node name="item" width={WIDTH} height={ROW} ChampionDoubleFloorItemComp={{}}>{storey('floor1')}{storey('floor2')}</node>
          </node>
          <node name="elevatorFrontList" width={WIDTH} anchorY={1} y={-60} Layout={{}} ListView={{}}>
            <node name="item" width={WIDTH} height={ROW} ChampionDoubleShowItemComp={{}}>{ladder('floor1')}{ladder('floor2')}</node>
          </node>
          <node name="playerModel" width={110} height={150} anchorY={0} RoleSpine={{ defaultAnimation: 'daiji' }} />
          <node name="playerBottom">
            <Picture source={`${UI}/basket`} y={-10} />
          </node>
        </node>
      </node>
    </node>
    {pinned({ top: 10 }, <Title text="荣耀之塔" width={310} />)}
    {pinned({ top: 10, left: 14 }, <node name="btn_help" width={78} height={78} GameButton={{}}>
      <Picture source={`${KIT}/help`} width={76} height={76} />
    </node>)}
    {pinned({ top: 10, right: 14 }, <CloseButton />)}
    {pinned({ top: 110, left: 20 }, <IconTile name="btn_rank" text="排行" icon="shuzhi/item_trophy" />)}
    {pinned({ top: 110, right: 20 }, <IconTile name="btn_order" text="战令" icon="shuzhi/item_scroll" />)}
    {pinned({ bottom: MENU + 8 }, (
      <node width={720} height={130}>
        <Surface piece="pill_dark" width={250} height={54} x={-208} y={22} />
        <Picture name="buyIcon" width={52} height={52} x={-304} y={22} />
        <Caption name="buyTimes" size={32} x={-212} y={22} width={120} height={44} />
        <node name="btn_add" width={70} height={70} x={-96} y={22} GameButton={{}}>
          <Picture source={`${KIT}/icon_add`} width={66} height={66} />
        </node>
        <Caption name="lb_recover" size={22} x={-208} y={-30} width={260} height={32} color="#D8CCFF" />
        <node name="challengeBtn" width={370} height={112} x={152} ColorCostBtnComponent={{ notEnoughColor: '#FF9A8A', fixStyle: true, offsetX: 26 }}>
          <Surface name="spriteBg" piece="btn_yellow" width={370} height={112} />
          <Caption name="label" text="挑 战" size={44} outline={5} outlineColor={BUTTON_OUTLINE} x={-50} y={4} width={200} height={60} />
          <node name="costNode" x={100} y={4}>
            <Picture name="costIcon" width={48} height={48} />
            <Caption name="costNum" size={32} />
          </node>
        </node>
      </node>
    ))}
  </Screen>
));
