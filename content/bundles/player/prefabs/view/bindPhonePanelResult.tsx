/*
 * Lays out the panel shown after a phone has been bound: thanks, a contact to add, the rewards and
 * a confirm button.
 */
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Text } from '#parts/Text';

/**
 * The rewards row holds four items, 4 × 100 + 3 × 14 = 442 of 520; a fifth would need 556.
 */
export default (
  <Panel name="bindPhonePanelResult" title="绑定奖励" width={600} height={520} closable={false}>
    <Text text="恭喜您完成手机绑定，请添加" size={26} y={150} />
    <node width={520} height={40} y={105} Layout={{ type: 'row', align: 'center' }}>
      <Text text="客服QQ：" size={26} />
      <Text name="lb_contact" size={26} color="#E0432F" />
    </node>
    <Text text="领取您的专属礼包奖励" size={26} y={60} />
    <Items name="rewardList" width={520} height={110} y={-40} gap={14} align="center" item={<Item size={100} />} itemComponent="BaseItem" />
    <BigButton name="buyBtn" text="确 定" y={-170} />
  </Panel>
);
