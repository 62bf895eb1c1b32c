import { BigButton, CostButton } from '#parts/Button';
import { ChangeRow } from '#parts/Growth';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

/** On the tailor's table the old piece becomes the new one. */
export default (
  <StackedPanel name="heroEquipUpSectionPanel" title="装备进阶" width={620} gap={18}>
    <node width={560} height={214}>
      <Picture source="heroEquip/new_ui/tailor/table" width={560} height={214} />
      <Item name="curEquip" size={116} showNum={false} showName x={-172} y={18} />
      <Item name="nextEquip" size={128} showNum={false} showName x={172} y={18} />
    </node>
    <Items name="changes" type="column" gap={4} width={520} height={108} item={<ChangeRow width={520} />} />
    <Text text="是否进阶此装备" size={26} />
    <node width={560} height={104}>
      <BigButton name="cancelBtn" text="取 消" color="blue" width={230} x={-134} y={-10} />
      <CostButton name="confirmBtn" text="确 定" width={230} x={134} y={-10} />
    </node>
  </StackedPanel>
);
