import { KIT, SOFT_INK } from '#content/parts/palette';
import { Items } from '#parts/List';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import { ToyRow, ToySkill } from '#parts/Toy';

const BALL = 'resources/spine/new_ui/ui_hdxwj_zi/ui_hdxwj_zi';
const WIDTH = 500;

/** A ball opens, and the label of the toy unrolls below it. */
export default (
  <node name="toyGetView" width={720} height={1280}>
    <node name="sp_shine" y={200} scale={1.5} GameSpine={{}} />
    <node name="sp_ball" y={140} scale={2} GameSpine={{ source: BALL }} />
    <Picture name="img_toy" y={290} width={230} height={230} />
    <Caption name="lb_title" text="获得新玩具" size={52} color="#FFE27A" outline={6} y={480} />
    <node name="gp_mask" width={620} height={0} anchorY={1} y={150} Mask={{}}>
      <node name="gp_card" width={580} anchorY={1} GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }}>
        <Text name="lb_toy" size={34} y={-58} width={WIDTH} height={46} />
        <Picture source="toyMain/new_ui/seam" y={-92} />
        <node width={WIDTH} anchorY={1} y={-112} Layout={{ type: 'column', fit: true, gapY: 5 }}>
          <Items name="list_common" type="column" width={WIDTH} gap={5} fit item={<ToyRow />} />
          <Text name="lb_family" size={24} color="#C8501E" width={WIDTH} height={40} />
          <Items name="list_special" type="column" width={WIDTH} gap={5} fit item={<ToyRow color="#A84A0C" />} />
          <ToySkill width={WIDTH} color={SOFT_INK} />
        </node>
      </node>
    </node>
    <Caption name="lb_close" text="点击任意空白地方关闭" size={22} y={-560} />
  </node>
);
