import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Text } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

export default (
  <Panel name="canyonConfirmFormationView" title="谁一起去？" width={680} height={960} guest="hero_53">
    <Text text="伤不会自己好，多带几位轮流上。" size={24} color={SOFT_INK} y={400} width={560} height={36} />
    <List name="list" type="grid" item={<Traveller />} gap={8} padding={6} width={636} height={660} y={36} emptyText="还没有宠物" />
    <Text name="lb_count" size={28} color={SOFT_INK} y={-324} width={300} height={40} />
    <BigButton name="btn_go" text="出 发" size={38} width={320} height={92} y={-398} />
  </Panel>
);
