/*
 * Trades one kind of item for another: cost on the left, target on the right, a line of rich text,
 * a chooser for the amount and the button that carries it out.
 */
import { INK, KIT } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { NumberChooser } from '#parts/NumberChooser';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { ResourceBar } from '#parts/ResourceBar';

/**
 * The tip wraps at 540, the width of its node, which leaves 40 free on either side of the panel.
 */
export default (
  <Panel name="heroChipExchangePanel" title="碎 片 转 换" closable={false} width={620} height={680}>
    <ResourceBar x={120} y={254} />
    <Item name="costItem" size={124} x={-130} y={148} />
    <Picture source={`${KIT}/arrow_right`} width={56} height={56} y={148} />
    <Item name="targetItem" size={124} x={130} y={148} />
    <node name="tipsLb" width={540} y={14} GameRichText={{ fontSize: 24, maxWidth: 540, horizontalAlign: 'center', color: INK }} />
    <NumberChooser y={-92} />
    <CostButton name="exchangeBtn" text="转 换" y={-226} />
    <CloseButton name="closeBtn" x={288} y={324} />
  </Panel>
);
