/*
 * Lays out a picker for emojis: a small scene on top, a scrolling list, two attribute cards and
 * the button that confirms. The list is nested: each item of ScrollView is a row, and each row
 * holds an inner list of cells, so data has to be cut into rows before it is filled in. Pictures
 * and texts of the cells and attributes are left empty here and reached by name.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Diorama } from '#parts/Diorama';
import { Items, List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

/**
 * Four cells fit a row: 4 * 128 + 3 * 14 = 554 of 560, and a fifth would not. The selection frame
 * is 4 larger than the card, so a rim of 2 shows on every side. img_using and img_lock share one
 * corner, and when both are shown the lock covers the other.
 */
const cell = (
  <node width={128} height={128} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Surface piece="card" width={124} height={124} />
    <Surface name="img_select" piece="card_active" width={128} height={128} />
    <node name="icon" width={92} height={92} GameSprite={{}} BlackEffect={{ blackFactor: 0.04 }} />
    <Picture name="img_using" source="resources/ui/kit/check_on" width={40} height={40} x={40} y={-40} />
    <Picture name="img_lock" source="resources/ui/kit/icon_locked" width={40} height={40} x={40} y={-40} />
    <Picture name="img_active" source="hangup/new_ui/common_icon_tanhao" width={38} height={38} x={46} y={46} />
  </node>
);

function Attribute({ name, icon, x }: { name: string; icon: string; x: number }) {
  // Two of these stand side by side at x -150 and 150; with a width of 286 they leave 14 between
  // them. The inner names are the same in both, so a lookup has to start from the outer name.
  return (
    <node name={name} x={x} y={-280}>
      <Surface piece="card" width={286} height={76} />
      <Picture source={icon} width={52} height={52} x={-106} y={2} />
      <Text name="attrName" size={22} color={SOFT_INK} align="left" x={-70} y={18} width={200} height={30} />
      <Text name="attrValue" size={28} align="left" x={-70} y={-14} width={204} height={38} />
    </node>
  );
}

/** The chosen one flies, larger and larger, from the captain to his dummy. */
const FLIGHT = [[-62, 4, 44], [8, 30, 64], [98, 22, 96]] as const;

/**
 * The angle in the flight comes from the size: 44 gives about -5, 64 about 1 and 96 gives 12, so
 * the emoji tips over as it grows.
 */
export default (
  <Panel name="hangupTorchEmojiListView" title="表情库" closable={false} width={640} height={980}>
    <Diorama width={588} height={210} y={330}>
      <node name="captain" x={-186} y={-76} scale={1.1} RoleSpine={{ defaultAnimation: 'daiji' }} />
      <Picture source="shuzhi/bust_creep_42000001" width={150} height={170} x={214} y={-12} />
      <node name="flight">
        {FLIGHT.map(([x, y, size]) => <Picture x={x} y={y} width={size} height={size} angle={(size - 60) / 3} />)}
      </node>
    </Diorama>
    <Surface piece="inset" width={588} height={440} y={-8} />
    <List
      name="ScrollView"
      width={570}
      height={428}
      gap={10}
      padding={8}
      y={-8}
      item={
        <node width={560} height={130}>
          <Items name="list" width={560} height={130} gap={14} item={cell} />
        </node>
      }
    />
    <Attribute name="heroAttrItem1" icon="shuzhi/item_crossed-swords" x={-150} />
    <Attribute name="heroAttrItem2" icon="shuzhi/item_flexed-biceps" x={150} />
    <BigButton name="btnUse" text="使 用" size={36} width={300} height={88} y={-386} />
    <CloseButton name="close_btn" x={298} y={474} />
  </Panel>
);
