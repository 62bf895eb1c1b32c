import { KIT } from '#content/parts/palette';
import { BigButton, SmallButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';
import { ToyRow } from '#parts/Toy';

/** A toy on its board; who plays with it already holds it. */
const toy = (
  <node width={146} height={172}>
    <Surface name="img_chosen" piece="card_active" width={146} height={178} />
    <Picture source="toyMain/new_ui/board" y={-40} />
    <Item name="toy" size={108} y={26} tappable={false} />
    <Item name="wearer" size={48} x={50} y={66} tappable={false} showNum={false} />
    <Picture name="img_heart" source="toyMain/new_ui/heart" width={40} height={37} x={-48} y={70} />
    <Text name="lb_name" size={20} y={-70} width={148} height={28} />
  </node>
);

/** The hero stands before the shelf and tries what he is offered. */
export default (
  <Panel name="toySelectView" title="挑个玩具" width={660} height={1130}>
    <Picture source="toyMain/new_ui/rug" x={-180} y={226} />
    <node name="sp_hero" x={-186} y={236} GameSpine={{ defaultAnimation: 'daiji' }} />
    <Picture name="img_held" width={92} height={92} x={-92} y={330} />
    <node name="gp_heart" x={-186} y={480}>
      <Picture source="toyMain/new_ui/heart" />
    </node>
    <node name="gp_bubble" width={360} height={260} x={128} y={366} GameSprite={{ source: `${KIT}/card`, type: 'sliced' }}>
      <Text name="lb_toy" size={28} y={98} width={330} height={40} />
      <Items name="list_rows" type="column" width={324} height={136} y={8} gap={6} item={<ToyRow width={324} height={28} size={22} />} />
      <Text name="lb_skill" size={22} color="#8A3AD0" y={-92} width={330} height={56} />
    </node>
    <List
      name="list_toys"
      type="grid"
      width={604}
      height={560}
      y={-96}
      gapX={4}
      gapY={10}
      padding={10}
      item={toy}
      empty={<Empty text="柜子里还空着" picture="toyMaker/new_ui/machine/bear" button="去抓玩具" />}
    />
    <node y={-462}>
      <SmallButton name="btn_detail" text="详 情" color="blue" width={150} height={76} x={-220} />
      <SmallButton name="btn_down" text="卸 下" color="blue" width={150} height={76} x={-54} />
      <BigButton name="btn_on" text="就它了" width={250} height={84} x={162} />
    </node>
  </Panel>
);
