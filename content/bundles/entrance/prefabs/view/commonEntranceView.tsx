/*
 * Builds a street of houses, each the entrance to a mode, that all stand on one ground line near
 * the bottom of the screen. The house and the notice for an empty list are templates placed inside
 * the ListView, and the ranked house has a fixed node of its own with the same footprint. Names,
 * hints and house pictures are left open for code to fill.
 */
import { pinned } from '#content/parts/pinned';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

const UI = 'entrance/new_ui';
/** A house stands on its pavement: 0 is the ground. */
const [WIDTH, HEIGHT] = [350, 240];

/**
 * With anchorY 0 every y counts up from the ground. The three boards are stacked close: the plate
 * ends at 46, where the slate begins, and the slate ends at 112, just under the sign at 118.
 * img_bg has no size because 'raw' takes that of its picture.
 */
const mode = (
  <node width={WIDTH} height={HEIGHT} anchorY={0}>
    <node name="img_bg" anchorY={0} y={-14} GameSprite={{ sizeMode: 'raw' }} />
    <Picture name="img_lock" source={`${UI}/chains`} x={-96} y={44} />
    <node name="gp_texts">
      <Surface name="img_sign" piece="btn_small_orange" width={172} height={56} y={146} />
      <Caption name="name_lb" size={31} outline={5} y={149} width={160} height={46} />
      <node name="img_slate" width={176} height={66} y={79} GameSprite={{ source: `${UI}/slate`, type: 'sliced' }} />
      <Text name="tip1_lb" size={22} y={79} width={168} height={56} />
      <node name="img_plate" width={166} height={48} y={22} GameSprite={{ source: `${UI}/plate`, type: 'sliced' }} />
      <Text name="tip2_lb" size={21} y={22} width={156} height={46} />
    </node>
    <node name="gp_mark" width={1} height={1} x={164} y={176} />
  </node>
);

const nobody = (
  <Surface name="emptyTip" piece="panel" width={520} height={300} y={520}>
    <Picture source="shuzhi/item_red-paper-lantern" width={120} height={120} y={56} />
    <Text text="远处的灯还没有点亮。沿着眼前的路走下去，总会走到的。" size={26} y={-66} width={420} />
  </Surface>
);

/**
 * The holder has height 0 and sits 132 above the bottom, so its y 0 is the ground. The spreads
 * copy the templates and set name or active on the copy, leaving the constants as they are. The
 * four pavements start on top of each other, with nothing here to space them out.
 */
export default (
  <Screen name="commonEntranceView">
    <node width={720} height={1600} Widget={{ top: 0 }} GameSprite={{ source: `${UI}/evening` }} />
    <node width={720} height={0} Widget={{ bottom: 132 }}>
      <node name="gp_pavements">
        {[0, 1, 2, 3].map(() => <Picture source={`${UI}/pavement`} anchorY={1} y={8} />)}
      </node>
      <node name="list" ListView={{}}>
        {{ ...mode, name: 'item' }}
        {{ ...nobody, active: false }}
      </node>
      <Picture name="img_site" source={`${UI}/site`} anchorY={0.044} />
      <node name="btn_qualifying" width={WIDTH} height={HEIGHT} anchorY={0} CommonButtonComponent={{}}>
        <Picture source={`${UI}/ranked`} anchorY={0} y={-14} />
        <Caption name="label" text="排位赛" size={36} outline={6} outlineColor="#D0348E" x={70} y={119} width={158} height={56} />
      </node>
    </node>
    {pinned({ top: 12 }, <Title caption="lb_title" text="副 本" width={220} />)}
  </Screen>
);
