/*
 * Lays out a mini game in which a dog must be kept from being stung before the countdown ends.
 * MiniGameSaveGoatViewComponent sits on the root, above empty layers for walls, bricks, balloons
 * and players and two Drawing nodes for lines. Over the play field lie the plate with level and
 * goal, the countdown and the buttons. The result marks, the finger, the hint overlay and the
 * level editor start inactive and wait to be switched on.
 */
import { BigButton, SmallButton } from '#parts/Button';
import { BackButton, GamePlate } from '#parts/Games';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

const ART = 'miniGameSaveGoat/ui';
/**
 * A big word for the end of a round. It starts inactive, and both marks stand at the same place,
 * so just one of them should be on at a time.
 */
const mark = (name: string, text: string, color: string) => (
  <node name={name} y={150} active={false}>
    <Caption text={text} size={72} color={color} outline={8} />
  </node>
);

/**
 * Later siblings lie on top, which settles who gets a tap. touchNode reaches from 70 - 430 = -360
 * up to 500, and gameUIRoot comes after it, so the buttons win over drawing. tipsSurfaceNode comes
 * later still and spans 720 by 1280, so while it is on, a tap meant for a button lands on it
 * instead. inkBar is anchored at its left end, x -116, half of its 232: cut to 116 wide, it runs
 * from -116 to 0. The candle is anchored at its foot, so a smaller height lowers the top and
 * leaves the base standing.
 */
export default (
  <node name="miniGameSaveGoatView" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} MiniGameSaveGoatViewComponent={{}}>
    <Picture source={`${ART}/roof`} width={720} height={1600} />
    <node name="wallRightNormal" />
    <node name="wallRightBrick" />
    <node name="nullBricksLayer" />
    <node name="bricksLayer" />
    <Picture source={`${ART}/planter`} width={720} height={640} anchorY={1} y={-366} />
    <node name="balloonsLayer" />
    <node name="playersLayer" />
    <node name="tipLine" Drawing={{}} />
    <node name="lineLayer" Drawing={{}} />
    <node name="touchNode" width={720} height={860} y={70} />
    <node name="debugRootNode" active={false} />
    {mark('successNode', '守住了！', '#C8F58A')}
    {mark('failNode', '被叮了…', '#FFB0A0')}
    <Picture name="finger" source={`${ART}/finger`} width={130} height={150} active={false} />
    <node name="templates" active={false}>
      <Picture name="template" width={10} height={10} />
    </node>
    <node name="gameUIRoot" width={720} height={1280} Widget={{ top: 0, bottom: 0 }}>
      <node width={720} height={250} Widget={{ top: 12 }}>
        <GamePlate kind="wood" width={368} height={120} y={64}>
          <Caption name="levelLabel" text="第一关" size={36} y={24} width={330} height={48} />
          <Caption name="tipsLabel" text="保护菜狗不被叮伤" size={27} color="#FFF0B8" y={-20} width={336} height={40} />
        </GamePlate>
        <Surface piece="pill_dark" x={10} y={-74} width={250} height={62} />
        <Caption text="倒计时：" size={30} x={0} y={-74} width={130} height={44} />
        <Caption name="timerLabel" text="10s" size={32} x={90} y={-74} width={80} height={44} />
        <node x={-100} y={-96}>
          <Picture source={`${ART}/candle_foot`} width={72} height={28} />
          <node name="candle" width={34} height={74} anchorY={0} GameSprite={{ source: `${ART}/candle_wax`, type: 'sliced' }}>
            <Picture name="flame" source={`${ART}/flame`} width={90} height={90} />
          </node>
        </node>
        <node x={0} y={-124} width={240} height={16} GameSprite={{ source: 'resources/ui/kit/bar_back', type: 'sliced' }}>
          <node name="inkBar" width={232} height={10} anchorX={0} x={-116} GameSprite={{ source: 'resources/ui/kit/bar_yellow', type: 'sliced' }} />
        </node>
      </node>
      <node width={720} height={120} Widget={{ bottom: 40 }}>
        <BigButton name="btn_again" text="重新开始" color="blue" width={250} height={108} size={32} x={-200} />
        <node name="btn_tip" width={378} height={108} x={136} GameButton={{ ClickSound: 'UI_Click1' }}>
          <Surface piece="btn_yellow" width={378} height={108} />
          <Picture source="shuzhi/item_light-bulb" width={76} height={76} x={-92} y={4} />
          <Caption text="看提示" size={46} x={46} y={4} width={216} height={66} outline={6} outlineColor="#5A3413" />
        </node>
      </node>
      <BackButton />
    </node>
    <node name="tipsSurfaceNode" width={720} height={1280} active={false} GameButton={{}}>
      <Caption text="点击任意位置关闭提示" size={28} y={330} width={500} height={44} />
    </node>
    <node name="editorUIRoot" width={720} height={300} y={-480} active={false}>
      <Surface piece="panel_dark" width={716} height={300} />
      <node name="editorToolsRoot" width={690} height={80} y={70} Layout={{ type: 'row', gapX: 6 }} />
      <SmallButton name="editorMapItemPrefab" color="quiet" width={108} height={70} size={22} />
      <SmallButton name="buttonEditMode" text="编辑模式" x={-280} y={-60} />
      <SmallButton name="buttonSave" text="保存" x={-210} y={-60} />
      <SmallButton name="buttonLoad" text="读取" x={-70} y={-60} />
      <SmallButton name="buttonClear" text="清除" color="red" x={70} y={-60} />
      <SmallButton name="buttonTest" text="运行" color="green" x={210} y={-60} />
    </node>
  </node>
);
