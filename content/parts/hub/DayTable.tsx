/*
 * Builds a laid table with one dish for each day, and the page around it. The page keeps `name`
 * and `colors` for itself and passes the rest on, so its table is still called `_list`. The colour
 * of the cloth also paints the ground below the table, which a second, dark layer then dims. The
 * page brings its own `_buyNode` and therefore tells the head not to sell; otherwise those names
 * would occur twice. That node and the table's `btn_day` share the same height, -358.
 */
import { pinned } from '#content/parts/pinned';
import { BigButton, CostButton } from '#parts/Button';
import { dotted } from '#parts/hub/dotted';
import { Good } from '#parts/hub/GiftCase';
import { PageHead, PaintedPage } from '#parts/hub/ListPage';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const HUB = 'activity/new_ui/hub';
/**
 * Each word is the end of a picture's name: 'cake' leads to `dish_cake` in the folder above. A new
 * dish needs such a picture.
 */
export type Dish = 'bento' | 'steamer' | 'bowl' | 'cake';

/**
 * The dome comes after the goods and at the same height, so it covers them while it is visible.
 * Two goods fill the list exactly: 90 + 10 + 90 = 190. The node has no name of its own; `DayTable`
 * copies it and calls it 'item'.
 */
const dishOf = (kind: Dish) => (
  <node width={210} height={170} DayDish={{}}>
    <Picture source={`${HUB}/ground`} width={240} height={56} y={-44} />
    <Picture source={`${HUB}/dish_${kind}`} y={-26} />
    <Picture name="img_eaten" source={`${HUB}/eaten`} y={6} />
    <node name="gp_goods" y={36}>
      <Items name="list_rewards" width={190} height={96} align="center" gap={10} item={<Good size={90} num={34} />} />
    </node>
    <Picture name="img_dome" source={`${HUB}/dome`} y={36} />
    <node name="gp_name" y={-76}>
      <Surface name="img_name" piece="btn_small_brown" width={176} height={46} />
      <Caption name="lb_title" size={27} outline={4} y={2} width={164} height={36} />
    </node>
  </node>
);

/** One thing a day, as a list: the day that is due stands in front. `cloth`: the colour of the tablecloth. */
export const DayTable = ({ name = '_list', dish, cloth, ...place }: NodeProperties & { dish: Dish; cloth: string }) => (
  <node name={name} width={720} height={560} {...place} DayTable={{}}>
    <node width={820} height={520} y={-28} GameSprite={{ source: `${HUB}/cloth`, color: cloth }} />
    <Picture source={`${HUB}/tabletop`} y={-36} />
    <node name="content">
      {{ ...dishOf(dish), name: 'item' }}
      <Picture name="img_host" width={190} height={222} y={92} />
    </node>
    <node name="gp_steam">
      <Picture source={`${HUB}/steam`} x={-84} y={-36} scale={0.8} />
      <Picture source={`${HUB}/steam`} x={84} y={-30} scale={0.72} />
    </node>
    <node name="gp_state" x={148} y={-230}>
      <Surface piece="btn_small_grey" width={116} height={46} />
      <Caption name="lb_state" size={23} outline={3} y={2} width={102} height={34} />
    </node>
    {dotted(<BigButton name="btn_day" text="领 取" color="green" size={38} width={300} height={88} y={-358} />)}
  </node>
);

/** The page of an activity that gives one thing a day, for an `ActCommonListView`. */
export const DaysPage = ({ name, colors, ...table }: { name: string; colors: readonly [string, string]; dish: Dish; cloth: string }) => (
  <PaintedPage name={name} colors={colors}>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${HUB}/bulbs`} y={-126} />
    </node>
    {pinned({ centerX: 0, centerY: 47 }, (
      <node width={720} height={560}>
        <node width={800} height={1000} anchorY={1} y={-40} GameSprite={{ source: `${HUB}/paint`, color: table.cloth, sizeMode: 'custom' }} />
        <node width={800} height={1000} anchorY={1} y={-40} opacity={70} GameSprite={{ source: `${HUB}/paint`, color: '#5A1230', sizeMode: 'custom' }} />
        <Picture source={`${HUB}/folds`} anchorY={1} y={-120} />
        <DayTable {...table} />
        <node name="_buyNode" y={-358}>
          <Caption name="_tip_buy" size={25} y={66} width={660} height={36} />
          <CostButton name="_ColorBtn_buy" size={52} width={450} height={106} />
        </node>
      </node>
    ))}
    <PageHead sells={false} />
  </PaintedPage>
);
