import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Items, List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

const cell = (
  <node width={128} height={128} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Surface piece="card" width={124} height={124} />
    <Surface name="img_select" piece="card_active" width={128} height={128} />
    <node name="icon" width={88} height={88} GameSprite={{}} BlackEffect={{ blackFactor: 0.16 }} />
    <Picture name="img_using" source="resources/ui/kit/check_on" width={40} height={40} x={40} y={-40} />
    <Picture name="img_lock" source="resources/ui/kit/icon_locked" width={40} height={40} x={40} y={-40} />
    <Picture name="img_active" source="hangup/new_ui/common_icon_tanhao" width={38} height={38} x={46} y={46} />
  </node>
);

function Attribute({ name, y }: { name: string; y: number }) {
  return (
    <node name={name} y={y}>
      <Text name="attrName" size={25} color={SOFT_INK} align="right" x={-40} width={160} height={34} />
      <Text name="attrValue" size={27} align="left" x={-30} width={250} height={36} />
    </node>
  );
}

export default (
  <Panel name="hangupTorchEmojiListView" title="表情库" closable={false} width={640} height={900}>
    <Surface piece="inset" width={588} height={520} y={110} />
    <List
      name="ScrollView"
      width={570}
      height={500}
      gap={10}
      padding={8}
      y={110}
      item={
        <node width={560} height={130}>
          <Items name="list" width={560} height={130} gap={14} item={cell} />
        </node>
      }
    />
    <Attribute name="heroAttrItem1" y={-184} />
    <Attribute name="heroAttrItem2" y={-226} />
    <BigButton name="btnUse" text="使 用" size={36} width={300} height={88} y={-334} />
    <CloseButton name="close_btn" x={298} y={434} />
  </Panel>
);
