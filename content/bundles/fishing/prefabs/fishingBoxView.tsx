import { BigButton } from '#parts/Button';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/** One looks up out of the bucket: above it the night, in it everybody who was caught. */
export default (
  <Screen name="fishingBoxView">
    <Picture source="fishing/new_ui/bucket_inside" width={720} height={1600} />
    <node name="gp_water" width={600} height={620} anchorX={0} anchorY={0} x={-300} y={-420} />
    <node name="top" width={720} height={110} Widget={{ top: 0 }}>
      <Title text="鱼箱" width={240} />
      <CloseButton x={308} />
    </node>
    <Surface piece="pill_dark" width={190} height={54} y={388}>
      <Picture source="fishing/new_ui/bucket" width={50} height={50} x={-70} />
      <Caption name="lb_count" size={30} x={20} width={130} height={42} />
    </Surface>
    <node name="gp_nobody" y={-80}>
      <Caption text="空荡荡的，只有水。去甩一竿吧！" size={28} width={480} height={80} />
    </node>
    <node name="bottom" width={720} height={140} Widget={{ bottom: 30 }}>
      <BigButton name="btn_look" text="看看都有谁" width={340} height={96} />
    </node>
  </Screen>
);
