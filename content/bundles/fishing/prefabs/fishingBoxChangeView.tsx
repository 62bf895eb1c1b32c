import { themed } from '#content/parts/themed';
import { INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { AttrLine, FishCard } from '#parts/Fishing';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Card } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

export const fishRow = (
  <node width={590} height={176} FishingBoxChangeFishItemRenderComponent={{}}>
    <Card width={590} height={172} />
    <FishCard x={-220} y={6} scale={0.9} />
    <Text name="lb_fish_size" size={25} color={INK} align="left" x={-140} y={56} width={200} height={34} />
    <Items name="list_attr" type="column" gap={0} width={230} height={104} x={-24} y={-18} item={<AttrLine width={230} />} />
    <SmallButton name="btn_change" width={136} height={76} x={204} />
  </node>
);

export default themed('water', (
  <Panel name="fishingBoxChangeView" title="鱼箱满了" width={660} height={1040}>
    <FishCard name="new_fish" x={-210} y={370} />
    <Caption name="lb_full" size={28} x={66} y={390} width={400} height={80} />
    <Caption text="被换下的鱼会直接卖掉" size={23} x={66} y={334} width={400} height={34} />
    <Items name="list_fish" type="column" gap={10} scrolls width={600} height={740} y={-106} item={fishRow} />
  </Panel>
));
