import { BUTTON_OUTLINE } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { PageHead, PaintedPage } from '#parts/hub/ListPage';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Onlooker } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/** What is given on the left, what it still buys on the right. */
const row = (
  <node width={680} height={126} ActView89Component={{}}>
    <Surface name="img_bg" piece="card" width={680} height={122} />
    <Item name="baseitem" size={92} x={-272} />
    <Picture source="resources/ui/kit/arrow_right" x={-196} width={42} height={42} />
    <node name="gp_reward" x={-122}>
      <Items name="list_rewards" width={96} height={92} align="center" gap={4} item={<Item size={92} />} />
    </node>
    <Text name="lb_title" size={26} align="left" x={-58} y={22} width={200} height={38} />
    <node x={42} y={-22} width={200} height={32} Layout={{ type: 'row', align: 'start' }}>
      <Caption name="lb_tip_cur" size={23} outline={4} />
      <Caption name="lb_tip_max" size={23} outline={4} />
    </node>
    <node name="btn_operate" width={160} height={76} x={244} CommonButtonComponent={{}}>
      <Surface name="spriteBg" piece="btn_yellow" width={160} height={76} />
      <Caption name="label" size={29} outlineColor={BUTTON_OUTLINE} y={3} width={140} height={50} />
    </node>
  </node>
);

/** The money changer sits under the street's last lamp, whatever the festival. */
export default (
  <PaintedPage name="ActView89" colors={['#5A3A8E', '#241A4E']}>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Onlooker who="hero_31" x={-250} y={64} />
      <Onlooker who="hero_48" x={250} y={64} />
      <Surface piece="panel_wood" width={760} height={90} y={26} />
    </node>
    {pinned({ top: 90, bottom: 118, centerX: 0 }, <List name="_list" width={700} height={542} gap={10} padding={4} item={row} emptyText="口袋里没有零钱了" emptyColor="#FFF1C9" />)}
    <PageHead />
  </PaintedPage>
);
