import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Text } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

export default themed('night', (
  <Panel name="mineFormationView" title="谁敢下去？" width={650} height={900} guest="hero_53">
    <Text text="梯子只够五位，选好就不能换了。" size={24} color={SOFT_INK} y={370} width={560} height={36} />
    <List name="list" type="grid" item={<Traveller />} gap={8} padding={6} width={600} height={600} y={36} emptyText="还没有宠物" />
    <Text name="lb_count" size={28} color={SOFT_INK} y={-294} width={300} height={40} />
    <BigButton name="btn_go" text="出 发" size={38} width={320} height={92} y={-368} />
  </Panel>
));
