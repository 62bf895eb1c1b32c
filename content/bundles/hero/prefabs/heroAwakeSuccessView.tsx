/*
 * Celebrates a skill's awakening: the hero stands between two layers of light, the old skill
 * points to the awakened one, and a panel below lists the changed values. The panel and the
 * closing hint share a column, so the hint follows the panel's lower edge.
 */
import { KIT } from '#content/parts/palette';
import { AwakeSkillIcon, ChangeRow, SkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * Both title effects play from this one source, at the same place and scale.
 */
const LIGHT = 'resources/spine/new_ui/ui_shengxing/ui_shengxing';

/**
 * Four rows fill the list exactly: 4 × 52 + 3 × 2 = 214. With 30 above and 34 below, the fitted
 * panel becomes 278 high.
 */
export default (
  <node name="heroAwakeSuccessView" width={720} height={1100}>
    <node name="titleEffect_01" y={210} scale={1.4} GameSpine={{ source: LIGHT }} />
    <node name="titleEffect_02" y={210} scale={1.4} GameSpine={{ source: LIGHT }} />
    <node name="modelGroup">
      <node name="heroDynamicModel" width={300} height={380} anchorY={0} y={60} scale={1.7} HeroDynamicModel={{}} />
    </node>
    <Caption name="title_lb" text="觉醒新技能" size={52} color="#FFE27A" outline={6} y={480} />
    <node name="skills" y={-30}>
      <SkillIcon size={100} x={-120} />
      <Picture source={`${KIT}/arrow_right`} width={48} height={48} />
      <AwakeSkillIcon size={110} x={120} />
    </node>
    <node name="layoutGroup" width={600} height={380} anchorY={1} y={-110} Layout={{ type: 'column', gapY: 18, align: 'center' }}>
      <node
        name="maskNode"
        width={600}
        anchorY={1}
        GameSprite={{ source: 'resources/ui/kit/panel', type: 'sliced' }}
        Mask={{}}
        Layout={{ type: 'column', fit: true, paddingTop: 30, paddingBottom: 34, align: 'center' }}
      >
        <Items name="attrs" type="column" gap={2} width={520} height={214} item={<ChangeRow width={520} height={52} />} />
      </node>
      <Text name="closeTips" text="点击空白处关闭" size={24} color="#FFF3D9" />
    </node>
  </node>
);
