/*
 * Builds a panel that lists fishing skills, each with a name, an explanation and a value, plus a
 * help button in the corner.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Card } from '#parts/Pieces';
import { Text } from '#parts/Text';

/**
 * Both texts start at the left edge -266 and the value ends at 266, so longer content grows
 * inwards and the margins stay even.
 */
const skill = (
  <node width={570} height={104}>
    <Card width={570} height={100} />
    <Text name="lb_skill" size={28} align="left" x={-266} y={22} width={240} height={38} />
    <Text name="lb_about" size={22} color={SOFT_INK} align="left" x={-266} y={-20} width={390} height={52} />
    <Text name="lb_value" size={32} color="#1F7A2A" align="right" x={266} width={160} height={44} />
  </node>
);

/**
 * Seven skills fit: 7 × 104 + 6 × 10 = 788 of 790.
 */
export default themed('water', (
  <Panel name="fishingAttrDetailView" title="钓鱼心得" width={640} height={920}>
    <Items name="list_skill" type="column" gap={10} width={580} height={790} y={-20} item={skill} />
    <node name="btn_help" width={80} height={80} x={-274} y={420} GameButton={{}}>
      <Picture source={`${KIT}/help`} width={60} height={60} />
    </node>
  </Panel>
));
