/*
 * Celebrates a finished star upgrade: light effects and the toy above, then a panel comparing
 * stars, properties and skills. The panel fits its content and sits in a column with the closing
 * hint, so the hint follows when the panel grows or shrinks.
 */
import { Items } from '#parts/List';
import { Picture } from '#parts/Picture';
import { SkillsBeforeAndAfter, StarProperty, StarsBeforeAndAfter } from '#parts/StarUp';
import { Caption, Text } from '#parts/Text';

/**
 * Used by both title nodes at the same place and scale, so a new skeleton changes the two together
 * and must hold the animations of both.
 */
const LIGHT = 'resources/spine/new_ui/ui_shengxing/ui_shengxing';

/**
 * layoutGroup hangs from its upper edge at y 16, just below the toy's name, which ends at 29. The
 * property list has room for five rows of 40.
 */
export default (
  <node name="toyUpStarSuccessView" width={720} height={1100}>
    <node name="titleEffect" y={250} scale={1.4} GameSpine={{ source: LIGHT }} />
    <node name="titleLoop" y={250} scale={1.4} GameSpine={{ source: LIGHT }} />
    <node name="modelGroup" y={220}>
      <Picture name="toyIcon" width={250} height={250} />
      <Caption name="toyName" size={36} y={-166} width={520} height={50} />
    </node>
    <Caption name="title" text="升星成功" size={56} color="#FFE27A" outline={6} y={440} />
    <node name="layoutGroup" width={600} height={480} anchorY={1} y={16} Layout={{ type: 'column', gapY: 18, align: 'center' }}>
      <node
        name="maskNode"
        width={600}
        anchorY={1}
        GameSprite={{ source: 'resources/ui/kit/panel', type: 'sliced' }}
        Mask={{}}
        Layout={{ type: 'column', fit: true, gapY: 10, paddingTop: 30, paddingBottom: 34, align: 'center' }}
      >
        <StarsBeforeAndAfter />
        <Items name="listProperty" type="column" gap={0} width={540} height={200} item={<StarProperty height={40} />} />
        <SkillsBeforeAndAfter />
      </node>
      <Text name="closeTips" text="点击空白处关闭" size={24} color="#FFF3D9" />
    </node>
  </node>
);
