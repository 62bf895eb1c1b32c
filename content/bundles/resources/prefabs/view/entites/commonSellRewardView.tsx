import { INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { CheckBox } from '#parts/CheckBox';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';

/** What comes back lies on a tray. */
export default (
  <StackedPanel name="commonSellRewardView" title="提 示" width={620} gap={18}>
    <node name="lb_tips" width={520} GameRichText={{ fontSize: 26, color: INK, bold: true, horizontalAlign: 'center', maxWidth: 520 }} />
    <node width={560} height={178}>
      <Picture source="resources/new_ui/counter/tray" />
      <Items name="rewardList" align="center" width={470} height={160} gap={16} item={<Item size={104} showName />} itemComponent="BaseItem" />
    </node>
    <CheckBox name="cb_tips" text="今日不再提示" />
    <node width={560} height={80} Layout={{ type: 'row', gapX: 30, align: 'center' }}>
      <BigButton name="putDownBtn" text="取 消" color="blue" width={230} />
      <BigButton name="rebornBtn" text="确 认" width={230} />
    </node>
  </StackedPanel>
);
