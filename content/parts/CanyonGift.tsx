import { SOFT_INK } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/** A gift that lies in the pot: `CanyonBuffItem` fills it. */
export const CanyonGift = () => (
  <node width={580} height={126} CanyonBuffItem={{}}>
    <Surface piece="card" width={580} height={122} />
    <node x={-226} width={108} height={112} Mask={{}}>
      <Picture name="bg" source="canyon/new_ui/banner_3" width={180} height={262} y={-80} />
    </node>
    <Picture name="buff_icon" width={80} height={80} x={-226} y={4} />
    <Text name="buff_name_lb" size={27} align="left" x={-156} y={32} width={260} height={38} />
    <Surface piece="pill_dark" width={90} height={34} x={228} y={34}>
      <Caption name="lb_bearers" size={20} />
    </Surface>
    <Text name="buff_desc_lb" size={21} color={SOFT_INK} align="left" x={-156} y={-20} width={430} height={62} />
  </node>
);
