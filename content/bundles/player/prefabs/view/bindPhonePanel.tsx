import { BigButton, SmallButton } from '#parts/Button';
import { Input } from '#parts/Input';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Sheet } from '#parts/Street';
import { Text } from '#parts/Text';

/** The form that the postman has brought along, and the stamps that he gives for it. */
export default (
  <Panel name="bindPhonePanel" title="手机绑定" guest="hero_28" width={640} height={760}>
    <Sheet material="paper" width={580} height={330} y={150} />
    <Input name="et_name" placeholder="请输入姓名" y={240} width={470} size={26} />
    <Input name="et_phone" placeholder="请输入手机号" y={152} width={470} size={26} />
    <Input name="et_code" placeholder="请输入验证码" x={-96} y={64} width={278} size={26} />
    <SmallButton name="btn_sendCode" text="获取验证码" color="green" size={24} x={146} y={64} width={178} />
    <Text text="绑定手机号后可领取奖励：" size={24} y={-52} />
    <Items name="list_rewards" width={560} height={110} y={-130} gap={14} align="center" item={<Item size={100} />} itemComponent="BaseItem" />
    <BigButton name="btn_bind" text="绑定手机号" width={320} height={88} size={34} y={-274} />
  </Panel>
);
