import { INK } from '#content/parts/palette';
import { BigButton, CostButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

/** What comes back lies on a tray. */
export default (
  <StackedPanel name="commonResetView" title="重 置" width={620} gap={22}>
    <Text name="lb_tips" size={27} color={INK} width={520} height={84} />
    <node width={560} height={178}>
      <Picture source="resources/new_ui/counter/tray" />
      <Items name="rewardList" align="center" width={470} height={160} gap={16} item={<Item size={104} showName />} itemComponent="BaseItem" />
    </node>
    <node width={560} height={104} Layout={{ type: 'row', gapX: 30, align: 'center' }}>
      <BigButton name="btn_cancel" text="取 消" color="blue" width={230} />
      <CostButton name="btn_reset" text="重 置" width={230} />
    </node>
  </StackedPanel>
);
