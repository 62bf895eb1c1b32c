/*
 * Builds the login screen from back to front: background, a group of animated pets, an effect over
 * them, then logo, advice, age mark and loading bar. The outer groups are pinned to window edges,
 * while the pets keep fixed places around the centre. gp_opt is an empty full-screen node and
 * starts inactive, as does the loading bar.
 */
import { HealthAdvice } from '#parts/HealthAdvice';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

function Friend({ model, ...place }: NodeProperties & { model: string }) {
  // The model name serves as folder and file, so hero_2 loads model/hero_2/hero_2 and starts in
  // daiji.
  return <node {...place} GameSpine={{ source: `model/${model}/${model}`, defaultAnimation: 'daiji' }} />;
}

/**
 * Pets on the right have a negative scaleX, which mirrors them to face the middle. hero_40 comes
 * last and so stands in front. The loading bar's fill has anchorX 0 at -270, the left end of its
 * 540 wide back, so a change of width moves the right end alone.
 */
export default (
  <Screen name="loginView">
    <Picture name="img_bg" source="login/new_ui/bg/bg.jpg" />
    <node name="gp_friends">
      <Friend model="hero_2" x={-170} y={-86} scale={1.36} />
      <Friend model="hero_3" x={170} y={-86} scaleX={-1.36} scaleY={1.36} />
      <Friend model="hero_1" x={-250} y={-230} scale={1.41} />
      <Friend model="hero_4" x={250} y={-229} scaleX={-1.47} scaleY={1.47} />
      <Friend model="hero_40" y={-256} scale={1.68} />
    </node>
    <node name="bg_effect" GameSpine={{ source: 'login/spine/common_denglu/common_denglu', defaultAnimation: 'daiji' }} />
    <node name="gp_logo" width={460} height={330} Widget={{ top: 90, centerX: 0 }}>
      <Picture name="sp_logo" source="login/new_ui/login/denglu_icon_logo" />
    </node>
    <node name="gp_publish" width={720} height={130} Widget={{ left: 0, right: 0, bottom: 0 }}>
      <HealthAdvice title="tipText2_1" text="tipText2" y={20} />
      <Caption name="lb_version" size={22} y={-48} />
    </node>
    <node name="gp_age" width={104} height={104} Widget={{ left: 16, top: 18 }}>
      <node name="btn_16age" width={104} height={104} GameButton={{}}>
        <Surface name="img_age" piece="btn_small_blue" width={104} height={104} />
        <Caption name="lb_age" text="16+" size={36} y={16} />
        <Caption name="lb_ageTip" text="适龄提示" size={22} y={-22} width={94} height={30} />
      </node>
    </node>
    <node name="gp_opt" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} active={false} />
    <node name="loadingBarInfo" width={560} height={90} Widget={{ bottom: 150, centerX: 0 }} active={false}>
      <Caption name="tipText" size={24} y={30} />
      <Surface piece="bar_back" width={540} height={24} y={-8}>
        <Surface name="bar" piece="bar_yellow" anchorX={0} x={-270} width={540} height={24} />
      </Surface>
      <Caption name="percentText" size={22} y={-8} />
    </node>
  </Screen>
);
