/*
 * Builds the hall of mini games as a folding console with the games shown on its screen. A
 * horizontal scroller, whose rows belong to `GameHallItemComp`, shows items of 436 by 420, just
 * the size of its viewport, so one game fills it at a time. The keys, the paw marks and the level
 * button sit on the lower half. Order matters throughout: figures come before the lid that hides
 * their feet, and the glass comes after the scroller it covers.
 */
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const ART = 'gameHall/ui';
/**
 * Moves the lid with its figures, the scroller and both side cartridges. The deck, hinge, marks
 * and keys have their own y values and stay put. The lid's lower edge is at 122 - 295 = -173, and
 * the hinge, from -192 to -140, covers that joint, so changing this alone opens it.
 */
const MACHINE_Y = 122;

/**
 * `place` counts columns from the middle, so -1, 0 and 1 give x -112, 0 and 112.
 */
const lamp = (letter: string, place: number) => (
  <node x={place * 112} y={-84}>
    <Picture source={`${ART}/lamp`} width={200} height={180} />
    <Caption text={letter} size={46} color="#FFF6C8" outlineColor="#7A1428" outline={5} />
  </node>
);
/**
 * The name is used for both folder and file: `hero_48` loads `model/hero_48/hero_48`.
 */
const figure = (who: string, place: NodeProperties, action = 'daiji') => (
  <node {...place} GameSpine={{ source: `model/${who}/${who}`, defaultAnimation: action }} />
);
/** Whoever stands on a key, and below him the button for the finger. */
const key = (name: string, side: 1 | -1) => (
  <node name={name} width={220} height={150} x={side * 222} y={-368} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Picture source={`${ART}/key`} width={220} height={170} scaleX={side} />
  </node>
);

/**
 * The figures on the lid have their origin at 228, which is 67 below its upper edge at 295.
 * `act_3` at y -436 likewise ends just below the top of the level button at -433, and the button
 * is drawn over it. A key's `side` sets its x and mirrors only the picture, not the node. The
 * first of the three marks starts lit.
 */
export default (
  <Screen name="gameHallMainView">
    <Picture source={`${ART}/street`} width={720} height={1600} />
    <node width={720} height={10} Widget={{ top: 0 }}>{lamp('游', -1)}{lamp('戏', 0)}{lamp('厅', 1)}</node>
    <node name="act_4" y={MACHINE_Y + 18}>
      <node name="leftFake" width={230} height={320} x={-298} angle={7} GameSprite={{ source: `${ART}/cartridge_match3` }} />
    </node>
    <node name="act_5" y={MACHINE_Y + 18}>
      <node name="rightFake" width={230} height={320} x={298} angle={-7} GameSprite={{ source: `${ART}/cartridge_snake` }} />
    </node>
    <node y={MACHINE_Y}>
      {figure('hero_48', { x: -164, y: 228, scale: 1.1 })}
      {figure('hero_54', { x: -54, y: 228, scale: 1.15 })}
      {figure('hero_49', { x: 60, y: 228, scale: 1.06 })}
      {figure('hero_44', { x: 172, y: 228, scale: 1 })}
      <Picture source={`${ART}/lid`} width={520} height={590} />
      <node
        name="ScrollView"
        width={436}
        height={420}
        y={41}
        Mask={{}}
        ScrollView={{ horizontal: true, vertical: false }}
        ScrollerListComponent={{ itemComponentName: 'GameHallItemComp' }}
      >
        <node name="content" Layout={{ type: 'row' }}>
          <node name="item" width={436} height={420}>
            <Picture name="GameSprite" width={436} height={420} />
          </node>
        </node>
      </node>
      <Picture source={`${ART}/glass`} width={456} height={440} y={41} />
      <Caption name="act_name" size={44} color="#FFF6C8" y={-214} width={440} height={60} outline={6} />
    </node>
    <Picture source={`${ART}/deck`} width={760} height={450} y={-392} />
    <Picture source={`${ART}/hinge`} width={380} height={52} y={-166} />
    <node name="gp_marks" y={-166} width={200} height={40} Layout={{ type: 'row', gapX: 8, align: 'center' }}>
      <Picture width={40} height={40} source={`${ART}/paw_on`} />
      <Picture width={40} height={40} source={`${ART}/paw`} />
      <Picture width={40} height={40} source={`${ART}/paw`} />
    </node>
    {key('preBtn', -1)}
    {key('nextBtn', 1)}
    <node name="act_1">{figure('hero_39', { x: -214, y: -352, scale: 1.2 })}</node>
    <node name="act_2">{figure('hero_36', { x: 226, y: -358, scale: 1.2 })}</node>
    <node name="act_3">{figure('hero_17', { x: 0, y: -436, scale: 1.1 })}</node>
    <node name="levelBtnEn" width={348} height={126} y={-496} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece="btn_yellow" width={348} height={126} />
      <Caption name="midLb" text="关卡列表" size={48} y={4} width={310} height={64} outlineColor="#5A3413" />
    </node>
    <node width={80} height={80} x={306} Widget={{ top: 14 }}>
      <CloseButton name="backBtn" />
    </node>
  </Screen>
);
