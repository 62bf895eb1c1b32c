import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { LAMP_ART, MagicalRow } from '#parts/Magical';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

/** The hero on his way home: whatever he wears flies beside him and lights the lane. */
export default (
  <Panel name="magicalSelectPanel" title="选择神器" width={660} height={1130}>
    <Picture source={`${LAMP_ART}/lane`} y={390} />
    <node name="lampLight" x={44} y={410}>
      <Picture source={`${LAMP_ART}/lamp_light`} width={400} height={210} />
    </node>
    <node name="sp_hero" x={-110} y={306} GameSpine={{ defaultAnimation: 'daiji' }} />
    <Picture name="companion" width={110} height={110} x={44} y={420} />
    <Caption name="companionTips" size={24} x={76} y={302} width={420} height={34} />
    <List
      name="list"
      gap={8}
      padding={6}
      width={600}
      height={768}
      y={-120}
      item={<MagicalRow />}
      empty={<Empty text="还没有神器，集齐神器残片可以拼出一件" picture="shuzhi/item_diya-lamp" button="去找残片" />}
    />
  </Panel>
);
