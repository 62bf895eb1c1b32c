/*
 * Lays out the night-themed panel for waking fallen travellers. A row shows who has fallen, a
 * label below it has room for the potions, and the player either lets them sleep or pays to wake
 * them.
 */
import { BUTTON_OUTLINE, SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { SmallButton } from '#parts/Button';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

/**
 * The waking button is put together from a plain node with ColorCostBtnComponent, and its costIcon
 * and costNum stay empty until code sets the price. The two buttons keep 25 apart: btn_wait ends
 * at -170 + 105 = -65 and btn_rise begins at 110 - 150 = -40.
 */
export default themed('night', (
  <StackedPanel name="riseView" title="醒一醒！" width={680} guest="hero_43">
    <Text text="睡到明天，他也会自己醒来。" size={24} color={SOFT_INK} width={560} height={36} />
    <Items name="fallen" type="row" item={<Traveller />} gap={6} width={600} height={150} align="center" />
    <Text name="lb_potions" size={24} color={SOFT_INK} width={540} height={36} />
    <node width={600} height={110}>
      <SmallButton name="btn_wait" text="让他睡" color="quiet" width={210} height={84} x={-170} />
      <node name="btn_rise" width={300} height={100} x={110} ColorCostBtnComponent={{ notEnoughColor: '#FF9A8A', offsetX: 14 }}>
        <Surface name="spriteBg" piece="btn_yellow" width={300} height={100} />
        <Caption name="label" text="叫 醒" size={36} outline={5} outlineColor={BUTTON_OUTLINE} y={12} width={260} height={48} />
        <node name="costNode" y={30}>
          <Picture name="costIcon" width={34} height={34} />
          <Caption name="costNum" size={24} />
        </node>
      </node>
    </node>
  </StackedPanel>
));
