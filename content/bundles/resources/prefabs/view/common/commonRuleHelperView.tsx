/*
 * Describes a help panel that lists numbered rules, each with a subtitle strip and a rich-text
 * body, in a scrolling column. The list lies inside `touchNode`, which is itself a button and
 * spans the panel's width.
 */
import { INK } from '#content/parts/palette';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const WIDTH = 540;

/**
 * The number badge is a child of the text, whose origin is its top left corner. At x -30 and 40
 * wide it covers -50 to -10, so it stays beside the first line however long the text grows.
 */
const rule = (
  <node width={WIDTH} Layout={{ type: 'column', gapY: 14, fit: true }}>
    <Surface name="gp_title" piece="card_active" width={WIDTH} height={56}>
      <Text name="lb_subtitle" size={26} x={-245} width={490} height={42} align="left" />
    </Surface>
    <node name="rt_item" x={-215} width={475} anchorX={0} anchorY={1} GameRichText={{ fontSize: 25, color: INK }}>
      <Surface piece="pill_brown" x={-30} y={-16} width={40} height={36}>
        <Caption name="lb_index" size={22} y={1} />
      </Surface>
    </node>
  </node>
);

export default (
  <StackedPanel name="commonRuleHelperView" title="说 明" width={620}>
    <node name="touchNode" width={620} GameButton={{ Scale: 1, ClickSound: '' }} Layout={{ type: 'column', fit: true }}>
      <Items name="list" type="column" gap={18} padding={4} scrolls item={rule} width={WIDTH} height={640} />
    </node>
  </StackedPanel>
);
