/*
 * Draws an exchange counter: a night scene with two figures at the bottom, and over it a grid of
 * bargains pinned between head and foot. The grid builds its cells from the bargain element, and
 * when it is empty it has a text of its own and the task module to lead to. The page head comes
 * last and so lies over the grid.
 */
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { PageHead, PaintedPage } from '#parts/hub/ListPage';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * Folder of the night and the counter.
 */
const UI = 'activity/new_ui/89';
/**
 * Size of one bargain, used for both the cell and its card so that they match. Three fit a line: 3
 * * 224 + 2 * 8 + 2 * 4 = 696 of 700, so there are only 4 to spare before a column is lost.
 */
const [WIDTH, HEIGHT] = [224, 156];

/** What is given on the left, what it still buys on the right. */
const bargain = (
  <node width={WIDTH} height={HEIGHT} ActView89Component={{}}>
    <Surface name="img_bg" piece="card" width={WIDTH} height={HEIGHT} />
    <Text name="lb_title" size={23} y={59} width={200} height={32} />
    <Item name="baseitem" size={66} x={-62} y={12} />
    <Picture source="resources/ui/kit/arrow_right" y={12} width={32} height={32} />
    <node name="gp_reward" x={62} y={12}>
      <Items name="list_rewards" width={76} height={66} align="center" gap={4} item={<Item size={66} />} />
    </node>
    <node x={-64} y={-50} width={80} height={32} Layout={{ type: 'row', align: 'center' }}>
      <Caption name="lb_tip_cur" size={22} outline={4} />
      <Caption name="lb_tip_max" size={22} outline={4} />
    </node>
    <node name="btn_operate" width={122} height={52} x={40} y={-49} CommonButtonComponent={{}}>
      <Surface name="spriteBg" piece="btn_yellow" width={122} height={52} />
      <Caption name="label" size={26} outlineColor={BUTTON_OUTLINE} y={3} width={104} height={40} />
    </node>
  </node>
);

/**
 * Builds one figure behind the counter. The name goes into the path twice, as folder and as file:
 * hero_48 gives model/hero_48/hero_48. Calls must stay between the night and the counter, since
 * the counter has to be drawn after the figures to stand before them.
 */
const behind = (who: string, x: number, scale: number) => (
  <node x={x} y={36} scale={scale} GameSpine={{ source: `model/${who}/${who}`, defaultAnimation: 'cheer' }} />
);

/** The money changer weighs by lamplight, whatever the festival. */
export default (
  <PaintedPage name="ActView89" colors={['#5A3A8E', '#241A4E']}>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Picture source={`${UI}/night`} anchorY={0} />
      {behind('hero_48', 252, 1.1)}
      {behind('hero_31', 60, 1.3)}
      <Picture source={`${UI}/counter`} anchorY={0} y={-64} />
    </node>
    {pinned({ top: 84, bottom: 64, centerX: 0 },
      <List
        name="_list"
        type="grid"
        width={700}
        height={590}
        gap={8}
        padding={4}
        item={bargain}
        emptyText="口袋里没有零钱了"
        leads={Module.Task}
        emptyColor="#FFF1C9"
      />)}
    <PageHead />
  </PaintedPage>
);
