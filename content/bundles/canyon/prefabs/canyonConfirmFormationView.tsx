/*
 * Lets the player pick who marches: a masked canyon scene on top shows ten walking places, and a
 * grid of travellers below it offers the choice. The scene is 270 high inside a 246 high slot and
 * raised by 12, so its foot stays flush with the slot while 24 units rise above it.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { List } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

/**
 * Counted down so that number 1 is the last sibling and is drawn over those behind it.
 */
const MARCHERS = [10, 9, 8, 7, 6, 5, 4, 3, 2, 1];

/** In two rows, the strongest first. */
const marcher = (number: number) => {
  // Two numbers share a step, odd ones near and even ones far. Number 1 gets step 0 and x 228;
  // number 4 gets step 1 and x 228 - 114 - 52 = 62.
  const [step, isNear] = [Math.floor((number - 1) / 2), number % 2 === 1];
  return (
    <node
      name={`pos${number}`}
      width={90}
      height={120}
      anchorY={0}
      x={228 - step * 114 - (isNear ? 0 : 52)}
      y={isNear ? -128 : -74}
      scale={isNear ? 0.76 : 0.66}
      RoleSpine={{ defaultAnimation: 'walk' }}
    />
  );
};

/** The march into the canyon: whoever is chosen below falls in. */
export default (
  <StackedPanel name="canyonConfirmFormationView" title="谁一起去？" width={680} gap={10}>
    <node width={636} height={246}>
      <node y={12} width={636} height={270}>
        <node width={636} height={270} Mask={{}}>
          <Picture source="shuzhi/bg_canyon" width={720} height={1600} y={-80} />
        </node>
        <node name="team" width={636} height={270} TeamPhotoComponent={{}}>
          {MARCHERS.map(marcher)}
          <Caption name="lb_empty" text="还没有队员" size={26} />
        </node>
      </node>
    </node>
    <node width={636} height={40}>
      <Text text="伤不会自己好，多带几位轮流上。" size={23} color={SOFT_INK} align="left" x={-306} width={480} height={36} />
      <Text name="lb_count" size={25} color={SOFT_INK} align="right" x={306} width={124} height={40} />
    </node>
    <List name="list" type="grid" item={<Traveller />} gap={8} padding={6} width={636} height={470} emptyText="还没有宠物" />
    <BigButton name="btn_go" text="出 发" size={38} width={320} height={92} />
  </StackedPanel>
);
