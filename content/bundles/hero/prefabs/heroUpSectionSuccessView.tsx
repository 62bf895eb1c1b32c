import { SOFT_INK } from '#content/parts/palette';
import { ChangeRow, SkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { Surface } from '#parts/Picture';
import { Stars } from '#parts/Stars';
import { Caption, Text } from '#parts/Text';

const LIGHT = 'resources/spine/new_ui/ui_shengxing/ui_shengxing';

/** Whatever a screen leaves out makes room for the rest. */
export default (
  <node name="heroUpSectionSuccessView" width={720} height={1100}>
    <node name="heroBgEffect" y={170} GameSpine={{ source: LIGHT, defaultAnimation: 'ui_shengxing_xunhuan' }} />
    <node name="heroBgEffect01" y={170} scale={1.4} GameSpine={{ source: LIGHT }} />
    <node name="heroBgEffect02" y={170} scale={1.4} GameSpine={{ source: LIGHT }} />
    <node name="modelScaleNode">
      <node name="heroDynamicModel" width={300} height={380} anchorY={0} scale={1.7} HeroDynamicModel={{}} />
    </node>
    <Caption name="biaoti_zi" size={56} color="#FFE27A" outline={6} y={440} />
    <Stars name="heroStarBig" y={-30} size={50} />
    <node name="layoutGroup" width={600} height={480} anchorY={1} y={-60} Layout={{ type: 'column', gapY: 18, align: 'center' }}>
      <node name="maskNode" width={600} anchorY={1} GameSprite={{ source: 'resources/ui/kit/panel', type: 'sliced' }} Mask={{}}
        Layout={{ type: 'column', fit: true, gapY: 14, paddingTop: 30, paddingBottom: 34, align: 'center' }}>
        <Items name="attrs" type="column" gap={2} width={520} height={268} item={<ChangeRow width={520} height={52} />} />
        <node name="skills" width={520} height={96}>
          <Surface piece="inset" width={520} height={96} />
          <Text text="解锁新技能" size={24} color={SOFT_INK} x={-40} align="right" />
          <SkillIcon size={80} x={40} />
        </node>
      </node>
      <Text name="closeTips" text="点击空白处关闭" size={24} color="#FFF3D9" />
    </node>
  </node>
);
