/*
 * The label that describes one task: title, a line of rich text, its rewards and a button, with a
 * close button in the middle of the upper edge. The reward row is 284 wide, enough for three items
 * (3 × 84 + 2 × 8 = 268), and ends 12 short of the button.
 */
import { CardButton } from '#parts/Cards';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

const UI = 'activity/new_ui/346';

export default (
  <node name="ActView346TaskPanel" width={548} height={252}>
    <Picture name="img_label" source={`${UI}/label`} width={548} height={252} />
    <Picture source={`${UI}/seam`} />
    <Caption name="_lb_title" size={30} outline={5} color="#FFF0B0" align="left" x={-188} y={80} width={150} height={42} />
    <Surface piece="pill_dark" width={508} height={46} y={34} opacity={150} />
    <node name="_lb_desc" x={-244} y={34} anchorX={0} GameRichText={{ fontSize: 28, maxWidth: 490 }} />
    <List name="_list_rewards" type="row" width={284} height={92} gap={8} x={-100} y={-52} item={<Item size={84} />} />
    <CardButton name="_btn_ope" width={188} height={84} size={36} x={148} y={-52} />
    <node name="_img_back" width={64} height={64} y={98} CloseButton={{}} />
  </node>
);
