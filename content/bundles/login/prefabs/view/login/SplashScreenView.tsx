/*
 * Shows the logo over a background picture, with the health advice held 30 above the bottom edge
 * so it stays there on taller windows.
 */
import { HealthAdvice } from '#parts/HealthAdvice';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';

export default (
  <Screen name="SplashScreenView">
    <Picture name="img_bg" source="login/new_ui/bg/denglu_bg_jzydi.jpg" />
    <Picture name="icon" source="login/new_ui/login/denglu_icon_logo" y={-50} scale={1.2} />
    <node name="gp_advice" width={720} height={120} Widget={{ left: 0, right: 0, bottom: 30 }}>
      <HealthAdvice title="lb_adviceTitle" text="lb_advice" />
    </node>
  </Screen>
);
