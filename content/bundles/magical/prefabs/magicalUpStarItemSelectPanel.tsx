import { KIT, SOFT_INK } from '#content/parts/palette';
import { List } from '#parts/List';
import { MagicalRow } from '#parts/Magical';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

const row = (
  <MagicalRow>
    <Picture name="lockImg" source={`${KIT}/icon_locked`} width={48} height={48} x={212} />
  </MagicalRow>
);

export default (
  <Panel name="magicalUpStarItemSelectPanel" title="放入火炉" width={640} height={860}>
    <List name="list" gap={8} padding={6} width={600} height={660} y={-10} item={row}
      emptyText="没有同名的神器，集齐神器残片可以拼出新的" />
    <Text name="progress" size={26} color={SOFT_INK} y={-374} width={400} height={36} />
  </Panel>
);
