import { List } from '#parts/List';
import { MagicalRow } from '#parts/Magical';
import { Panel } from '#parts/Panel';

export default (
  <Panel name="magicalSelectPanel" title="选择神器" width={640} height={900}>
    <List name="list" gap={8} padding={6} width={600} height={770} y={-18} item={<MagicalRow />}
      emptyText="还没有神器，集齐神器残片可以拼出一件" />
  </Panel>
);
