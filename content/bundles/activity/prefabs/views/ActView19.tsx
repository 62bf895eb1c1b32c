/*
 * Lays out a shop for lantern blessings as one long folded paper, each fold offering a ware with
 * its icon, name, duration, description, amount and buy button. The river behind it is darkened by
 * a half-transparent sheet so that the text stands out. The drum and the foot come after the list
 * and are drawn over its ends.
 */
import { HelpButton } from '#parts/Events';
import { List } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

const UI = 'activity/new_ui/19';

/**
 * The folds have to join without a seam, so the row and its background are both 164 high and the
 * list has no gap: five of them fill exactly 5 * 164 = 820. In the button, label and costNode
 * share the same place, so a text and a price shown together would overlap.
 */
const fold = (
  <node width={720} height={164} ActView19Component={{}}>
    <Picture name="img_bg" width={720} height={164} />
    <Picture name="img_frame" width={112} height={112} x={-242} />
    <Picture name="img_icon" width={92} height={92} x={-242} y={3} />
    <Caption name="lb_name" size={31} outline={4} align="left" x={-166} y={34} width={158} height={44} />
    <Picture source={`${UI}/popsicle`} width={34} height={50} x={12} y={34} />
    <Caption name="lb_cd" size={26} outline={4} align="left" x={34} y={34} width={106} height={40} />
    <Caption name="lb_desc" size={24} outline={4} align="left" x={-166} y={-10} width={300} height={36} />
    <Caption name="lb_amount" size={24} color="#FFD98A" outline={4} align="left" x={-166} y={-46} width={300} height={36} />
    <node name="btn_buy" width={168} height={80} x={226} ColorCostBtnComponent={{ notEnoughColor: '#FFB0A0', fixStyle: true }}>
      <Surface name="spriteBg" piece="btn_yellow" width={168} height={80} />
      <Caption name="label" size={29} outline={5} y={3} width={150} height={46} />
      <node name="costNode" y={3}>
        <Picture name="costIcon" width={44} height={44} />
        <Caption name="costNum" size={28} outline={4} />
      </node>
    </node>
  </node>
);

/** As tall as the folds of its paper. */
export default (
  <node name="ActView19" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>
    <Picture source="activity/new_ui/Lantern/river" />
    <node width={800} height={1700} GameSprite={{ source: 'resources/ui/kit/card', type: 'sliced', color: '#1A1240' }} opacity={110} />
    <List name="_list" width={720} height={820} y={-120} gap={0} item={fold} />
    <Picture source={`${UI}/drum`} y={462} />
    <Caption text="花灯祈福" size={50} outline={7} outlineColor="#5A1028" y={534} width={360} height={70} />
    <Picture source={`${UI}/foot`} y={-588} />
    <HelpButton name="_btn_help" x={-312} y={588} />
    <CloseButton name="_btn_close" x={312} y={588} />
  </node>
);
