/*
 * Asks whether to exchange items for the ones a star still lacks, and how many: cost on the left,
 * target on the right, the chooser below.
 */
import { KIT } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { NumberChooser } from '#parts/NumberChooser';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';

/**
 * The tip has the same centre and width as the dark pill and must follow it to stay readable.
 */
export default (
  <Panel name="heroUpStarAutoExchangePanel" title="提 示" closable={false} width={620} height={580}>
    <Surface piece="pill_dark" width={540} height={80} y={176} />
    <node name="tipsLb" width={540} y={176} GameRichText={{ fontSize: 24, maxWidth: 540, horizontalAlign: 'center' }} />
    <Item name="costItem" size={110} x={-130} y={50} />
    <Picture source={`${KIT}/arrow_right`} width={48} height={48} y={50} />
    <Item name="targetItem" size={110} x={130} y={50} />
    <NumberChooser y={-96} />
    <BigButton name="useBtn" text="使 用" y={-200} />
    <CloseButton name="closeBtn" x={288} y={274} />
  </Panel>
);
