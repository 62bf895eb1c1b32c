import { BigButton, SmallButton } from '#parts/Button';
import { Input } from '#parts/Input';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Text } from '#parts/Text';

function Field({ name, text, placeholder, y, width = 340, x = 90 }: { name: string; text: string; placeholder: string; y: number; width?: number; x?: number }) {
  return (
    <node y={y}>
      <Text text={text} size={24} x={-284} align="left" width={194} height={62} />
      <Input name={name} placeholder={placeholder} x={x} width={width} size={24} />
    </node>
  );
}

export default (
  <Panel name="bindPhonePanel" title="手机绑定" width={640} height={680}>
    <Field name="et_name" text="输入姓名:" placeholder="请输入姓名" y={220} />
    <Field name="et_phone" text="输入手机号:" placeholder="请输入手机号" y={135} />
    <Field name="et_code" text="输入验证码:" placeholder="请输入验证码" y={50} width={210} x={25} />
    <SmallButton name="btn_sendCode" text="获取验证码" color="green" size={22} x={204} y={50} width={136} />
    <Text text="绑定手机号后可领取奖励：" size={24} y={-25} />
    <Items name="list_rewards" width={560} height={110} y={-110} gap={14} align="center" item={<Item size={100} />} itemComponent="BaseItem" />
    <BigButton name="btn_bind" text="绑定手机号" y={-250} />
  </Panel>
);
