/*
 * Describes a titled panel with a scrolling column of notices above a checkbox. Each row is made
 * from `entry`, whose fitted column stacks a title strip, a picture and a masked text body, so a
 * row's height follows its parts.
 */
import { INK, KIT } from '#content/parts/palette';
import { CheckBox } from '#parts/CheckBox';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

/**
 * The body text hangs from its top left corner: x -265 with width 530 spans -265 to 265, which
 * leaves 15 free on each side of the 560 wide row. Longer text grows downwards only, because
 * `anchorY` is 1.
 */
const entry = (
  <node width={560} Layout={{ type: 'column', fit: true }}>
    <Surface name="gp_title" piece="card_active" width={560} height={64}>
      <Text name="lb_title" size={26} x={-250} width={430} height={44} align="left" />
      <Picture name="btn_dropDown" source={`${KIT}/arrow_down`} x={240} />
    </Surface>
    <Picture name="img_title" width={560} height={180} />
    <node name="gp_content" width={560} anchorY={1} Mask={{}}>
      <node name="lb_content" width={530} x={-265} anchorX={0} anchorY={1} GameRichText={{ fontSize: 24, color: INK }} />
    </node>
  </node>
);

export default (
  <StackedPanel name="announcementPanel" title="" caption="lb_allTitle" width={640}>
    <Items name="list_content" type="column" scrolls item={entry} width={560} height={670} />
    <CheckBox name="cb_tips" text="不再提示" />
  </StackedPanel>
);
