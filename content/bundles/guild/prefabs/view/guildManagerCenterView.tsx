import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { BigButton, SmallButton } from '#parts/Button';
import { GuildFlag } from '#parts/GuildFlag';
import { Items, List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { PlayerRow } from '#parts/PlayerRow';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

const VALUES = [{ name: 'fightCapLb', icon: 'shuzhi/item_crossed-swords' }];

const member = (
  <node width={604} height={108} MemberItemComp={{}}>
    <PlayerRow width={604} names={{ head: 'playerHead_node', name: 'nameLb' }} values={VALUES} room={250}>
      <Picture name="badge_img" width={44} height={44} x={76} y={20} />
      <Text name="titleLb" size={24} align="left" x={102} y={20} width={84} height={34} />
      <Caption name="stateLb" size={21} align="left" x={58} y={-22} width={130} height={30} />
      <node name="btn_operate" width={72} height={72} x={252} GameButton={{}}>
        <Surface piece="btn_small_quiet" width={62} height={58} />
        <Picture source="resources/ui/kit/arrow_down" width={36} height={36} y={2} />
      </node>
    </PlayerRow>
  </node>
);

const operation = (
  <node width={240} height={62} GameButton={{}} GuildOperateItem={{}}>
    <Surface piece="btn_small_quiet" width={240} height={58} />
    <Caption name="label" size={25} y={2} width={220} height={40} />
    <node name="arrow_img" />
  </node>
);

function Tool({ name, text, icon, ...place }: { name: string; text: string; icon: string; x: number; y: number }) {
  return (
    <node name={name} width={96} height={92} {...place} GameButton={{}}>
      <Surface piece="tile" width={72} height={76} y={6} />
      <Picture source={`shuzhi/item_${icon}`} width={48} height={48} y={12} />
      <Caption text={text} size={21} y={-32} width={100} height={30} />
    </node>
  );
}

export default themed('guild', (
  <Screen name="guildManagerCenterView">
    <Backdrop place="rooftops" />
    <Panel title="管理中心" guest="hero_32" width={676} height={1120}>
      <GuildFlag x={-254} y={412} scale={1.05} />
      <Text name="lb_name" size={32} align="left" x={-176} y={458} width={210} height={44} />
      <Text name="lb_level" size={25} color={SOFT_INK} align="left" x={44} y={457} width={76} height={34} />
      <Picture source="shuzhi/item_paw-prints" width={34} height={34} x={144} y={457} />
      <Text name="lb_num" size={25} align="right" x={204} y={457} width={40} height={34} />
      <Text name="lb_limit" size={25} color={SOFT_INK} align="left" x={205} y={457} width={56} height={34} />
      <Bar name="exp_pro" color="green" width={470} height={18} x={60} y={424} />
      <Surface piece="inset" width={480} height={76} x={62} y={370} />
      <Text name="lb_notice" size={22} color={SOFT_INK} align="left" x={-166} y={370} width={456} height={62} />
      <Tool name="btn_setting" text="设置" icon="gear" x={-270} y={276} />
      <Tool name="btn_name" text="改名" icon="pencil" x={-162} y={276} />
      <Tool name="btn_notice" text="公告" icon="scroll" x={-54} y={276} />
      <Tool name="btn_apply" text="申请" icon="envelope" x={54} y={276} />
      <Tool name="btn_help" text="说明" icon="open-book" x={162} y={276} />
      <Tool name="btn_leave" text="离开" icon="door" x={270} y={276} />
      <List name="list_member" y={-130} width={620} height={680} gap={8} item={member} />
      <SmallButton name="btn_activity" text="活跃奖励" color="green" width={180} height={72} x={-200} y={-516} />
      <Text name="lb_activity" size={23} color={SOFT_INK} x={-8} y={-516} width={190} height={60} />
      <BigButton name="btn_devote" text="签 到" width={220} x={200} y={-514} />
      <node name="gp_menu" active={false}>
        <node name="gp_menuMask" width={1400} height={2400} />
        <Surface piece="panel" width={290} height={320} />
        <Items name="list_operate" type="column" width={260} height={280} gap={8} align="center" item={operation} />
      </node>
    </Panel>
  </Screen>
));
