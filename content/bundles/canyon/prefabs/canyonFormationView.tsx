import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Tab, TabBar } from '#parts/TabBar';
import { TeamPhoto } from '#parts/TeamPhoto';
import { Text } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

export default (
  <Panel name="canyonFormationView" title="布 阵" width={660} height={980}>
    <TeamPhoto name="team" y={280} />
    <Text name="lb_hint" size={23} color={SOFT_INK} align="left" x={-300} y={120} width={320} height={34} />
    <SmallButton name="btn_look" text="看看他" color="quiet" width={130} x={98} y={122} />
    <SmallButton name="btn_fill" text="补 位" color="green" width={130} x={236} y={122} />
    <TabBar name="filterTabBar" width={620} height={70} y={50} gap={4} tab={<Tab width={82} height={66} />} />
    <List name="list" type="grid" item={<Traveller />} gap={8} padding={6} width={616} height={450} y={-220} emptyText="没有这一行的伙伴" />
  </Panel>
);
