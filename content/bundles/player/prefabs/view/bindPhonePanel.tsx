import { BigButton, SmallButton } from '#parts/Button';
import { Input } from '#parts/Input';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton, Onlooker, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

/** The form that the postman has brought along: it stands in its envelope, where the thanks for it lie. */
export default (
  <node name="bindPhonePanel" width={640} height={920}>
    <Picture source="mail/new_ui/inside" y={-210} />
    <Onlooker who="hero_28" x={-222} y={376} />
    <Picture source="mail/new_ui/form" y={70} />
    <Title text="手机绑定" width={312} y={366} />
    <Input name="et_name" placeholder="请输入姓名" y={274} width={490} size={26} />
    <Input name="et_phone" placeholder="请输入手机号" y={186} width={490} size={26} />
    <Input name="et_code" placeholder="请输入验证码" x={-100} y={98} width={290} size={26} />
    <SmallButton name="btn_sendCode" text="获取验证码" color="green" size={24} x={152} y={98} width={186} />
    <Picture source="activity/new_ui/ringing_phone" y={-82} scale={0.9} />
    <Picture source="mail/new_ui/pocket" y={-260} />
    <Text text="绑定手机号后可领取奖励：" size={24} color="#8A3A1E" y={-221} width={520} height={34} />
    <Items name="list_rewards" width={560} height={96} y={-290} gap={14} align="center" item={<Item size={96} />} itemComponent="BaseItem" />
    <BigButton name="btn_bind" text="绑定手机号" width={320} height={76} size={34} y={-386} />
    <CloseButton x={284} y={366} />
  </node>
);
