/*
 * Lays out the confirmation for resetting an artifact, with the stove above the panel, the
 * returned items in a grid, and cancel and confirm side by side. The close control is turned off,
 * so the choice is put to the two buttons.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { LAMP_ART } from '#parts/Magical';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

const stove = (
  <node height={150}>
    <Picture source={`${LAMP_ART}/stove`} y={20} />
    <Picture source={`${LAMP_ART}/flames`} y={0} />
  </node>
);

/**
 * Five cells and 4 gaps of 8 take 552 of the list's 554 width.
 */
const item = (
  <node width={104} height={104}>
    <Item name="item" size={100} />
  </node>
);

export default (
  <StackedPanel name="magicalRebornView" title="重 生" closable={false} above={stove}>
    <Text text="火炉打开门，喂过的都还给你" size={26} width={520} height={38} />
    <Items name="rewardList" type="grid" gap={8} width={554} align="center" fit item={item} />
    <Text text="等级和星级从头开始，刻印留在神器上" size={22} color={SOFT_INK} width={520} height={34} />
    <node width={540} height={84}>
      <BigButton name="cancelBtn" text="取 消" color="blue" width={240} x={-136} />
      <BigButton name="confirmBtn" text="重 生" color="red" width={240} x={136} />
    </node>
  </StackedPanel>
);
