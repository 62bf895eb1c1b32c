import { themed } from '#content/parts/themed';
import { CardButton } from '#parts/Cards';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

export default themed('festival', (
  <Panel name="ActView346TaskPanel" title="礼物标签" closable={false} guest="hero_24" width={620} height={600}>
    <Picture source="activity/new_ui/346/auto/bfly_icon_lb1" width={130} height={130} x={-200} y={150} />
    <Caption name="_lb_title" size={32} outline={5} x={60} y={180} width={340} height={46} />
    <node name="_lb_desc" x={60} y={116} GameRichText={{ fontSize: 26, maxWidth: 380 }} />
    <List name="_list_rewards" type="row" width={520} height={120} gap={14} padding={10} y={-30} item={<Item size={100} />} />
    <CardButton name="_btn_ope" width={280} height={90} size={36} y={-190} />
    <CloseButton name="_img_back" x={288} y={284} />
  </Panel>
));
