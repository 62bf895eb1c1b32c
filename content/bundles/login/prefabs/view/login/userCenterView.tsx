/*
 * Lays out the panel for switching accounts: a list of accounts above a form with account,
 * password and a login button. The list builds its rows from the account template, and both
 * headings take their look from hint.
 */
import { INK, SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Input } from '#parts/Input';
import { List } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Card } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/**
 * The avatar is 60 wide in a 72 frame at the same x, which leaves a rim of 6. The name and server
 * lines run from -156 to 114, clear of the pill that begins at 130.
 */
const account = (
  <Card width={520} height={88}>
    <Surface piece="frame_1" x={-208} width={72} height={72} />
    <Picture name="avatar" x={-208} width={60} height={60} />
    <Text name="lb_name" size={26} x={-156} y={15} align="left" width={270} height={36} />
    <Text name="lb_server" size={22} color={SOFT_INK} x={-156} y={-19} align="left" width={270} height={30} />
    <node name="gp_current" x={186}>
      <Surface piece="pill_dark" width={112} height={38} />
      <Caption text="当前" size={22} width={96} height={30} />
    </node>
  </Card>
);

/**
 * The const assertion keeps align as the literal 'left' instead of widening it to string.
 */
const hint = { size: 24, color: INK, align: 'left', width: 520, height: 34 } as const;

export default (
  <StackedPanel name="userCenterView" title="切换账号">
    <Text name="lb_known" text="在这台设备上玩过" x={-260} {...hint} />
    <List name="list_accounts" item={account} width={520} height={288} />
    <Text text="用账号和密码登录" x={-260} {...hint} />
    <Input name="account_edt" placeholder="请输入账号" maxLength={40} width={520} />
    <Input name="pw_edt" placeholder="请输入密码" password maxLength={64} width={520} />
    <BigButton name="login_btn" text="登录游戏" />
  </StackedPanel>
);
