import { INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Input } from '#parts/Input';
import { Panel } from '#parts/Panel';
import { Text } from '#parts/Text';

export default (
  <Panel name="userCenterView" title="切换账号" width={600} height={460}>
    <Text text="账号" size={28} color={INK} x={-200} y={90} />
    <Input name="account_edt" placeholder="请输入账号" maxLength={40} width={370} x={50} y={90} />
    <Text text="密码" size={28} color={INK} x={-200} y={0} />
    <Input name="pw_edt" placeholder="请输入密码" password maxLength={64} width={370} x={50} y={0} />
    <BigButton name="login_btn" text="登录游戏" y={-136} />
  </Panel>
);
