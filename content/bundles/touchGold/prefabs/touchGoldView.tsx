/*
 * Builds a panel with a scene of a statue and its hand, two lines of text, and a row with two
 * buttons. The scene is cut to a rounded window, while the help button comes after it as a sibling
 * and so is not clipped. Statue, hand and coins share one parent and move together with it.
 */
import { BUTTON_OUTLINE, KIT, SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const UI = 'touchGold/new_ui';
/**
 * Size of the scene's window. The backdrop is 720 by 1600, so the mask must stay or it would spill
 * over the panel. The button row reuses the width: 236 + 18 + 316 = 570 fits in 588.
 */
const [WIDTH, HEIGHT] = [588, 470];
/**
 * All seven coins are made at the same spot, in a parent that starts inactive; they need positions
 * of their own before they can be told apart.
 */
const COINS = 7;

/**
 * The hand's anchor lies near its lower left, so a turn pivots there and not about the middle. In
 * the touch button the cost and the free label share y -26, so only one of them can be readable at
 * a time.
 */
export default (
  <Panel name="touchGoldView" title="点金手" width={640} height={816}>
    <node width={WIDTH} height={HEIGHT} y={114} Mask={{ radius: 22 }}>
      <Picture source="shuzhi/bg_market" width={720} height={1600} y={-30} />
      <Picture source={`${UI}/hat`} x={-204} y={-176} />
      <node name="gp_statue" y={-20}>
        <Picture name="statue" source={`${UI}/statue`} />
        <Picture name="hand" source={`${UI}/hand`} anchorX={0.22} anchorY={0.14} x={58} y={-14} />
        <node name="coins" x={108} y={110} active={false}>
          {Array.from({ length: COINS }, () => <Picture source={`${UI}/coin`} />)}
        </node>
      </node>
    </node>
    <node name="btn_help" width={80} height={80} x={-252} y={298} GameButton={{}}>
      <Picture source={`${KIT}/help`} width={64} height={64} />
    </node>
    <Text name="lb_yield" size={30} y={-158} width={560} height={42} />
    <Text name="lb_left" size={24} color={SOFT_INK} y={-202} width={560} height={34} />
    <node width={WIDTH} height={112} y={-296} Layout={{ type: 'row', gapX: 18, align: 'center' }}>
      <BigButton name="btn_many" text="连着击掌" color="blue" size={32} width={236} height={112} />
      <node name="btn_touch" width={316} height={112} ColorCostBtnComponent={{ notEnoughColor: '#FF9A8A', offsetX: 14 }}>
        <Surface name="spriteBg" piece="btn_yellow" width={316} height={112} />
        <Caption name="label" text="击 掌" size={40} outline={5} outlineColor={BUTTON_OUTLINE} width={280} height={54} />
        <node name="costNode" y={-26}>
          <Picture name="costIcon" width={38} height={38} />
          <Caption name="costNum" size={26} />
        </node>
        <Caption name="lb_free" text="免费" size={28} color="#FFF08A" y={-26} />
      </node>
    </node>
  </Panel>
);
