/*
 * Lays out a panel with a column of zone rows, each built from the zone template.
 */
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

const zone = (
  <node width={440} height={76}>
    <Surface piece="btn_blue" width={440} height={76} />
    <Caption name="lan_name" size={24} x={-190} y={3} width={100} align="left" />
    <Caption name="lb_languages" size={30} y={3} width={220} />
    <Picture name="cur_bg" source="resources/ui/kit/check_on" x={180} y={3} />
  </node>
);

/**
 * Five rows fit the height of 460: 5 x 76 plus 4 gaps of 18 make 452.
 */
export default (
  <Panel name="zoneSettingPanel" title="区域选择" width={560} height={620}>
    <Items name="content" item={zone} type="column" gap={18} width={440} height={460} y={-16} />
  </Panel>
);
