/*
 * Fills the shared day card panel with four lines of description, which start without text. They
 * stand about 40 apart, and the last three are gold to set them off from the first.
 */
import { DayCardPanel } from '#parts/DayCard';
import { Caption } from '#parts/Text';

export default (
  <DayCardPanel name="ActView2009" title="远古通行证" guest="hero_12" thing="amphora" picture="activity/new_ui/92/auto/huodong_img_dizk">
    <Caption name="_typeDesc1" size={26} outline={4} y={98} width={540} height={38} />
    <Caption name="_typeDesc2" size={26} outline={4} color="#FFE27A" y={58} width={540} height={38} />
    <Caption name="_typeDesc3" size={26} outline={4} color="#FFE27A" y={20} width={540} height={38} />
    <Caption name="_typeDesc4" size={26} outline={4} color="#FFE27A" y={-18} width={540} height={38} />
  </DayCardPanel>
);
