/*
 * Celebrates a hero's promotion on a festive stage, with his new values and perhaps a new skill in
 * a panel below. The group hangs from its upper edge at -156 and grows downward: the panel fits
 * its rows, and the hint follows 18 below. Without the skill strip the panel is 96 + 14 = 110
 * shorter. The two friends have no spine source here, so they need one before they can appear; the
 * second is mirrored by its negative scaleX.
 */
import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { SkillIcon, TurnRow } from '#parts/Growth';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Stars } from '#parts/Stars';
import { Rope } from '#parts/Street';
import { Caption, Text } from '#parts/Text';

/**
 * Shared by three layers of light behind the hero. The first is given a starting animation, while
 * the two larger ones name none.
 */
const LIGHT = 'resources/spine/new_ui/ui_shengxing/ui_shengxing';

/** One large, glad hero on his stage, and two friends who are glad with him. Whatever a screen leaves out makes room for the rest. */
export default themed('night', (
  <node name="heroUpSectionSuccessView" width={720} height={1100}>
    <Picture source="resources/ui/loot/parade" width={720} height={1600} />
    <Rope y={590} width={740} sag={50} />
    <node name="heroBgEffect" y={170} GameSpine={{ source: LIGHT, defaultAnimation: 'ui_shengxing_xunhuan' }} />
    <node name="heroBgEffect01" y={170} scale={1.4} GameSpine={{ source: LIGHT }} />
    <node name="heroBgEffect02" y={170} scale={1.4} GameSpine={{ source: LIGHT }} />
    <node name="friend_1" x={-272} y={-70} scale={1.08} GameSpine={{}} />
    <node name="friend_2" x={272} y={-70} scaleX={-1.08} scaleY={1.08} GameSpine={{}} />
    <Picture source="hero/new_ui/stage/pedestal_6" width={400} height={156} y={-74} />
    <node name="modelScaleNode" y={-34}>
      <node name="heroDynamicModel" width={300} height={380} anchorY={0} scale={2.45} HeroDynamicModel={{}} />
      <Picture name="medal" source="shuzhi/item_sports-medal" width={34} height={34} active={false} />
    </node>
    <Caption name="biaoti_zi" size={88} color="#FFE27A" outline={11} outlineColor="#8A1428" y={470} angle={2} width={660} height={120} />
    <Stars name="heroStarBig" y={-124} size={54} />
    <node name="layoutGroup" width={600} height={440} anchorY={1} y={-156} Layout={{ type: 'column', gapY: 18, align: 'center' }}>
      <node
        name="maskNode"
        width={600}
        anchorY={1}
        GameSprite={{ source: 'resources/ui/kit/panel', type: 'sliced' }}
        Mask={{}}
        Layout={{ type: 'column', fit: true, gapY: 14, paddingTop: 30, paddingBottom: 34, align: 'center' }}
      >
        <Items name="attrs" type="column" gap={4} width={540} fit item={<TurnRow />} />
        <node name="skills" width={520} height={96}>
          <Surface piece="inset" width={520} height={96} />
          <Text text="解锁新技能" size={24} color={SOFT_INK} x={-40} align="right" />
          <SkillIcon size={80} x={40} />
        </node>
      </node>
      <Text name="closeTips" text="点击空白处关闭" size={24} color="#FFF3D9" />
    </node>
  </node>
));
