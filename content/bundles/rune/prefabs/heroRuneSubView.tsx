/*
 * Describes the rune tab of a hero: a sky with lanterns on threads above, and a roofed panel with
 * the chosen rune's name, attributes and buttons below. `board` holds one thread and one `slot` as
 * patterns. The attribute list and the `empty` text occupy the same area, so only one of them
 * should be visible.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton, SmallButton } from '#parts/Button';
import { AttrLine } from '#parts/Growth';
import { Picture, Surface } from '#parts/Picture';
import { IconTile, RedDot } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

const ART = 'rune/new_ui';
/** From the origin, which is the middle of the panel that other tabs have, to the lower edge of the screen. */
const FLOOR = -400;
/**
 * Height of the roof line, from which roof and keeper are placed. The roof picture is centred at
 * -10 and covers -49 to 29, hiding the panel's upper edge at -20. The keeper is anchored at the
 * feet and stands at 10.
 */
const ROOF = 12;

/**
 * Only the empty and locked looks lie under `nodeGray`, so its grey effect leaves lantern, rune
 * icon and level alone. Both that effect and the button start disabled. The red dot comes last to
 * stay on top.
 */
const slot = (
  <node name="slot" width={90} height={96} RuneBaseItemComp={{}}>
    <Picture name="choose" source={`${ART}/chosen`} width={170} height={170} />
    <node name="nodeGray" GrayEffect={{ enabled: false }}>
      <node name="emptyButton" GameButton={{ enabled: false }}>
        <Picture name="emptyIcon" width={110} height={110} />
      </node>
      <node name="lockIcon">
        <Picture source={`${ART}/closed`} width={110} height={110} />
        <Caption name="lockLb" size={23} color="#FFE9A0" y={-26} />
      </node>
    </node>
    <Picture name="lantern" width={150} height={150} />
    <Picture name="runeIcon" width={58} height={58} y={8} />
    <node x={28} y={-28}>
      <Picture source={`${ART}/level`} width={36} height={36} />
      <Caption name="runeLevel" size={21} outlineColor="#6A3A08" />
    </node>
    <RedDot name="redPoint" x={34} y={40} />
  </node>
);

/**
 * The spread gives the attribute line the name `item` while keeping all else that `AttrLine`
 * returns. Two lines of 50 with a gap of 6 need 106 of the list's 110.
 */
export default (
  <node name="heroRuneSubView" width={720} height={800}>
    <Picture source={`${ART}/sky`} width={720} height={1680} y={FLOOR + 840} />
    <node name="board" y={500} scale={1.18}>
      <node name="threads">
        <Picture name="thread" source={`${ART}/thread`} width={90} height={18} />
      </node>
      {slot}
    </node>
    <IconTile icon="shuzhi/item_books" text="图鉴" name="handBookBtn" x={-300} y={74} />
    <IconTile icon="shuzhi/item_scroll" text="总属性" name="allAttrBtn" x={300} y={74} />
    <Surface piece="panel" width={732} height={330} y={-185} />
    <Picture source={`${ART}/roof`} width={720} height={78} y={ROOF - 22} />
    <node name="keeper" width={100} height={160} anchorY={0} y={ROOF - 2} scale={0.95} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Text name="rune_name" size={28} color="#FF6E6E" x={-130} y={-82} width={380} height={38} />
    <node name="attrList" width={380} height={110} x={-130} y={-164} Layout={{ type: 'column', gapY: 6 }} ListView={{}}>
      {{ ...<AttrLine width={380} height={50} />, name: 'item' }}
    </node>
    <Text name="empty" text="点亮的灯笼告诉你它的力量" size={23} color={SOFT_INK} x={-130} y={-130} width={380} height={34} />
    <Text name="suits" size={24} x={-130} y={-230} width={400} height={34} />
    <BigButton name="changeBtn" text="替 换" size={38} width={250} height={92} x={214} y={-120} />
    <SmallButton name="combineBtn" text="合成" color="blue" width={118} height={62} x={148} y={-210} />
    <SmallButton name="resolveBtn" text="分解" color="brown" width={118} height={62} x={280} y={-210} />
  </node>
);
