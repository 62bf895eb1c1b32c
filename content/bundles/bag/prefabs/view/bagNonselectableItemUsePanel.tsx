/*
 * Lays out a small dialog for using one item: the item with its name, a rich text, a number
 * chooser and the button that uses it.
 */
import { INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Handout } from '#parts/Handout';
import { Item } from '#parts/Item';
import { NumberChooser } from '#parts/NumberChooser';
import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * The rich text wraps at maxWidth 540, which repeats the width of its node; change both together.
 * It takes INK explicitly, since it is a bare node and not a Text.
 */
export default (
  <Handout name="bagNonselectableItemUsePanel" title="提 示" width={620} height={600}>
    <Item name="costItem" size={150} y={150} showNum={false} />
    <Text name="lb_name" size={28} y={48} width={540} height={40} />
    <node name="sp_icon_name" width={84} height={84} x={210} y={150} GameButton={{}}>
      <Surface piece="btn_blue" width={84} height={84} />
      <Caption text="%" size={44} y={4} outlineColor="#174878" />
    </node>
    <node
      name="tipsLb"
      width={540}
      y={-20}
      GameRichText={{ fontSize: 25, maxWidth: 540, horizontalAlign: 'center', color: INK }}
    />
    <NumberChooser y={-116} />
    <BigButton name="useBtn" width={320} height={92} size={38} y={-216} />
  </Handout>
);
