/*
 * Shows a column of attribute changes under two headings, the present value and the value once
 * everything is completed.
 */
import { SOFT_INK } from '#content/parts/palette';
import { ChangeRow } from '#parts/Growth';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Text } from '#parts/Text';

/**
 * The headings end at 30 and start at 100 in a row 520 wide, the same width as ChangeRow, so both
 * widths should change together.
 */
export default (
  <StackedPanel name="heroTransformAttrDetailPanel" title="改 造 属 性">
    <node width={520} height={34}>
      <Text text="现在" size={24} color={SOFT_INK} align="right" x={30} />
      <Text text="全部完成" size={24} color={SOFT_INK} align="left" x={100} />
    </node>
    <Items name="listAttr" type="column" gap={2} width={520} height={430} item={<ChangeRow width={520} />} />
  </StackedPanel>
);
