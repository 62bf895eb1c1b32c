/*
 * Asks how many grabs to make, drawn as the claw machine itself. Lamps stand above the window, the
 * model and claw inside it, and below it a desk with the item, the counter and the texts, then the
 * cancel and confirm buttons. What lies below is placed from WINDOW_END, so it follows when the
 * shared machine's window changes. Knob and Button are local helpers that put their look and touch
 * components on one node.
 */
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { ClawMachine, Flap, WINDOW_END } from '#parts/ClawMachine';
import { IconWithNum } from '#parts/IconWithNum';
import { Item } from '#parts/Item';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/**
 * Folder of the machine's artwork; Knob adds its picture name to it, so callers pass only the last
 * part.
 */
const MACHINE = 'toyMaker/new_ui/machine';
/**
 * Ten lamps at steps of 53: the first at -239, the last at 9 * 53 - 239 = 238, so the row is
 * centred. Another count needs another offset. They have no source here and stay blank until given
 * a picture.
 */
const LAMPS = 10;

/**
 * picture is taken out of the properties so that it does not reach the node; name and position
 * pass through in place.
 */
function Knob({ picture, ...place }: NodeProperties & { picture: string }) {
  // The spread comes after the size and before the components: a caller can change width and
  // height, but not replace the sprite or the touch handling. Both a tap and a long press are
  // provided for.
  return <node width={98} height={102} {...place} GameSprite={{ source: `${MACHINE}/${picture}` }} GameButton={{}} LongTouchButtonComponent={{}} />;
}

/**
 * Width is needed twice, for the touch area and for the coloured surface, so it is a parameter of
 * its own and the two cannot drift apart. The colour completes a piece name: blue gives btn_blue.
 */
function Button({ name, color, width, children, ...place }: NodeProperties & { color: string; width: number; children: Children }) {
  // Children come after the surface and are drawn on it. Cancel, 208 wide at -196, spans -300 to
  // -92, and confirm, 368 wide at 116, spans -68 to 300: together they are centred with 24 between
  // them. On the desk, costTips and toyMakerTips share y 98, so only one of the two should carry
  // text at a time.
  return (
    <node name={name} width={width} height={92} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece={`btn_${color}`} width={width} height={92} />
      {children}
    </node>
  );
}

/** The machine itself asks: a lamp burns for each grab, its knobs change the number. */
export default (
  <node name="toyMakerPropView" width={656} height={1230}>
    <ClawMachine
      y={396}
      height={1010}
      caption="viewTitle"
      above={[
        <Picture name="img_star" y={160} />,
        <node name="gp_lamps" y={2}>{Array.from({ length: LAMPS }, (_, i) => <Picture x={i * 53 - 239} />)}</node>,
      ]}
      inside={[
        <Picture name="viewBg" anchorY={0} />,
        <node name="model" x={-150} y={84} scale={1.9} GameSpine={{ defaultAnimation: 'daiji' }} />,
        <node scaleX={-1} GameSpine={{ source: 'toyMaker/new_spine/ui_zhuawawa/ui_zhuawawa', defaultAnimation: 'daiji' }} />,
      ]}
    >
      <node width={612} height={276} y={-WINDOW_END - 154} GameSprite={{ source: `${MACHINE}/desk`, type: 'sliced' }}>
        <Caption name="costTips" size={28} color="#FFF3D9" outline={0} y={98} width={560} height={40} />
        <node name="toyMakerTips" y={98} GameRichText={{ fontSize: 28, maxWidth: 570, horizontalAlign: 'center', color: '#FFF3D9' }} />
        <Item name="base_item" size={130} x={-212} y={4} />
        <node name="mult_opt_group" y={4} MultOptGroup={{}}>
          <Knob name="reduce1" picture="less" x={-76} />
          <Picture source={`${MACHINE}/display`} x={66} />
          <Caption name="useNum" size={70} color="#FFE27A" outline={5} outlineColor="#7A300A" x={66} width={140} height={92} />
          <Knob name="add1" picture="more" x={212} />
        </node>
        <Caption name="lb_desc" size={24} color="#E8CFFF" outline={0} y={-98} width={560} height={36} />
      </node>
      <Button name="cancelBtn" color="blue" width={208} x={-196} y={-WINDOW_END - 346}>
        {[<Caption text="取 消" size={34} outline={5} outlineColor={BUTTON_OUTLINE} y={4} width={190} height={60} />]}
      </Button>
      <Button name="confirmBtn" color="yellow" width={368} x={116} y={-WINDOW_END - 346}>
        {[
          <Caption text="确 定" size={42} outline={5} outlineColor={BUTTON_OUTLINE} x={-70} y={4} width={200} height={70} />,
          <IconWithNum name="ciw_cost" size={54} x={94} y={3} />,
        ]}
      </Button>
      <Flap y={-WINDOW_END - 446}>
        {[<Picture source={`${MACHINE}/duck`} x={-62} y={-24} scale={0.7} angle={8} />,
          <Picture source={`${MACHINE}/octopus`} x={58} y={-26} scale={0.72} angle={-8} />]}
      </Flap>
      <Picture source={`${MACHINE}/paw`} x={-232} y={-WINDOW_END - 450} angle={12} opacity={150} />
      <Picture source={`${MACHINE}/paw`} x={232} y={-WINDOW_END - 450} angle={-12} opacity={150} />
    </ClawMachine>
    <CloseButton x={304} y={560} />
  </node>
);
