/*
 * Lays out the levelling tab: the level bar with attribute changes, a grid of food jars and the
 * level-up button. In a jar the reduce button comes after the larger add button, so it lies on top
 * where the two overlap.
 */
import { BigButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { AtticTab, ChangeLine, LAMP_ART } from '#parts/Magical';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/** A jar on the shelf; the boards of a row join. */
const jar = (
  <node width={132} height={138}>
    <Picture source={`${LAMP_ART}/shelf`} y={-54} />
    <Item name="food" size={98} y={10} tappable={false} showNum={false} />
    <node name="addBtn" width={120} height={126} GameButton={{}} LongTouchButtonComponent={{}} />
    <Caption name="stock" size={22} y={-54} width={110} height={30} />
    <node name="reduceBtn" width={56} height={48} x={42} y={52} GameButton={{}} LongTouchButtonComponent={{}}>
      <Surface piece="btn_small_red" width={56} height={48} />
      <Caption name="chosenNum" size={24} y={2} width={44} height={32} />
    </node>
  </node>
);

/**
 * Five jars of 132 take 660 of the 664 width, and two rows of 138 with 4 of padding at each end
 * make the height of 284. The full-level text starts inactive and lies over the attribute row of
 * growthGroup, so the group has to be hidden when the text is shown. The two change lines fill
 * their row exactly: 332 + 8 + 332 = 672.
 */
export default (
  <AtticTab name="magicalUpLevelSubView" front={<node name="_uplevel_spine" y={320} GameSpine={{ source: 'resources/spine/new_ui/ui_sjcg/ui_sjcg' }} />}>
    <node name="growthGroup">
      <Text name="levelNow" size={28} color="#FFF3A0" align="left" x={-332} y={248} width={100} height={38} />
      <Bar name="expBar" color="yellow" width={440} height={34} y={248} dark />
      <Caption name="expNum" size={24} y={248} width={400} height={32} />
      <Text name="levelNext" size={28} color="#8FF06A" align="right" x={332} y={248} width={100} height={38} />
      <Items name="attrList" type="row" gap={8} width={672} height={45} y={196} item={<ChangeLine width={332} MagicalUpStarAttrItem={{}} />} />
    </node>
    <List
      name="foodList"
      type="grid"
      gap={0}
      width={664}
      padding={4}
      height={284}
      y={30}
      item={jar}
      empty={<Empty text="灯油用完了，残片里常能拼出新的" color="#E6D2F6" picture="shuzhi/item_oil-drum" button="去找残片" y={-14} />}
    />
    <BigButton name="upLevelBtn" text="升 级" size={40} width={360} height={80} y={-156} />
    <Text name="maxLevelTips" text="已满级，它吃饱了" size={30} color="#FFE9B0" y={200} active={false} />
  </AtticTab>
);
