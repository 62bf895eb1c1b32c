import { INK, KIT } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { NumberChooser } from '#parts/NumberChooser';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';

export default (
  <Panel name="heroChipExchangePanel" title="碎 片 转 换" closable={false} width={620} height={620}>
    <Item name="costItem" size={124} x={-130} y={148} />
    <Picture source={`${KIT}/arrow_right`} width={56} height={56} y={148} />
    <Item name="targetItem" size={124} x={130} y={148} />
    <node name="tipsLb" width={540} y={14} GameRichText={{ fontSize: 24, maxWidth: 540, horizontalAlign: 'center', color: INK }} />
    <NumberChooser y={-92} />
    <BigButton name="exchangeBtn" text="转 换" y={-214} />
    <CloseButton name="closeBtn" x={288} y={294} />
  </Panel>
);
