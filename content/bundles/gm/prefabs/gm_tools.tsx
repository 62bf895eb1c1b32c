/*
 * Lays out a tool panel for giving out items: one field says what, the other how many, and the
 * item found is shown above them.
 */
import { BigButton, SmallButton } from '#parts/Button';
import { Input } from '#parts/Input';
import { Item } from '#parts/Item';
import { StackedPanel } from '#parts/Panel';
import { Text } from '#parts/Text';

/**
 * The two buttons and their gap take 180 + 24 + 260 = 464 of the row's 500.
 */
export default (
  <StackedPanel name="gm_tools" title="工具箱" width={600} ground="gm/new_ui/box">
    <node width={500} height={120}>
      <Item name="base_item" size={108} x={-190} showNum={false} />
      <Text name="lb_found" size={30} align="left" x={-116} width={360} height={44} />
    </node>
    <Input name="ed_what" placeholder="名称或编号" width={500} />
    <Input name="ed_num" placeholder="数量" width={500} />
    <node width={500} height={84} Layout={{ type: 'row', gapX: 24, align: 'center' }}>
      <SmallButton name="btn_language" text="切换语言" color="blue" width={180} height={76} />
      <BigButton name="btn_give" text="发 放" width={260} height={76} />
    </node>
  </StackedPanel>
);
