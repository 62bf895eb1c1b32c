/*
 * Lays out the screen for joining a guild: a search line at the top, the list of guilds in the
 * middle, a description of one guild beneath it and a button for founding a new one at the foot.
 * The `guild` row is a template handed to the list as `item`, so its labels carry no text here and
 * are filled while the game runs.
 */
import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { BigButton, SmallButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { GuildFlag } from '#parts/GuildFlag';
import { Input } from '#parts/Input';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Text } from '#parts/Text';

/**
 * Both buttons read 加入 and stand at x 208, overlapping, so a row has room to show just one of
 * them. The purple one sits 18 lower: its top is at -18 + 29 = 11, which clears requireLb, whose
 * lower edge is at 40 - 14 = 26.
 */
const guild = (
  <node width={604} height={128} GuildInfoItemComp={{}}>
    <Surface piece="card" width={604} height={124} />
    <Surface name="select_img" piece="card_active" width={604} height={124} />
    <node name="gp_flag" width={96} height={116} x={-244}>
      <GuildFlag scale={0.76} />
    </node>
    <Text name="nameLb" size={28} align="left" x={-180} y={26} width={220} height={40} />
    <Picture source="shuzhi/item_paw-prints" width={32} height={32} x={-164} y={-22} />
    <Text name="numLb" size={23} color={SOFT_INK} align="left" x={-142} y={-22} width={74} height={32} />
    <Picture source="shuzhi/item_crossed-swords" width={32} height={32} x={-46} y={-22} />
    <Text name="fightCapLb" size={23} color={SOFT_INK} align="left" x={-24} y={-22} width={150} height={32} />
    <Text name="requireLb" size={20} color={SOFT_INK} x={206} y={40} width={180} height={28} />
    <SmallButton name="btn_join" text="加入" width={150} x={208} />
    <SmallButton name="btn_require" text="加入" color="purple" width={150} height={58} x={208} y={-18} />
  </node>
);

/**
 * With centred boxes the list covers y 70 ± 325, down to -255, and the card below it starts at
 * -332 + 65 = -267, so the list can grow downwards by only 12 before they touch. The lower flag
 * gets its own `ground` and `sign` names, unlike the flag in a row.
 */
export default themed('guild', (
  <Screen name="guildApplicationView">
    <Backdrop place="rooftops" />
    <Panel title="加入联盟" guest="hero_32" width={676} height={1100}>
      <Input name="input_search" placeholder="联盟名称或编号" maxLength={8} width={440} x={-86} y={440} />
      <SmallButton name="btn_search" text="搜索" color="quiet" width={150} height={66} x={226} y={440} />
      <List
        name="list"
        y={70}
        width={620}
        height={650}
        gap={8}
        item={guild}
        empty={<Empty text="没有找到这样的联盟" who="hero_43" beside="red-paper-lantern" />}
      />
      <node name="gp_desc" y={-332}>
        <Surface piece="inset" width={616} height={130} />
        <GuildFlag x={-244} scale={0.8} ground="descBgImg" sign="descIconImg" />
        <Text name="lb_name" size={26} align="left" x={-180} y={38} width={262} height={38} />
        <Text name="lb_num" size={23} color={SOFT_INK} align="left" x={88} y={38} width={70} height={32} />
        <Text name="lb_fightCap" size={23} color={SOFT_INK} align="right" x={296} y={38} width={134} height={32} />
        <Text name="lb_notice" size={22} color={SOFT_INK} align="left" x={-180} y={-20} width={470} height={64} />
      </node>
      <BigButton name="btn_create" text="创建联盟" width={320} y={-462} />
    </Panel>
  </Screen>
));
