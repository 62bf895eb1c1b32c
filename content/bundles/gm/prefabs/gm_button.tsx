/*
 * A small button held near the left edge, 560 below the top.
 */
import { Picture } from '#parts/Picture';

export default (
  <node name="gm_button" width={80} height={80} Widget={{ left: 4, top: 560 }}>
    <node name="btn_gm" width={80} height={80} GameButton={{}}>
      <Picture source="gm/new_ui/button" width={64} height={64} />
    </node>
  </node>
);
