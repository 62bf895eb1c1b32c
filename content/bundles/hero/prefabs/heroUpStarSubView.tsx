/*
 * Holds three states of a hero's star page in one place: raising a star, having them all, and
 * awakening a skill. The first is active at the start and the other two are not; they overlap, so
 * whoever shows one must hide the others. The awakening button at the upper left belongs to none
 * of them and stays through every change.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { AttrLine, AwakeSkillIcon, GrowthButton, SkillIcon } from '#parts/Growth';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/**
 * One row of the comparison: the present value, its gain, an arrow and the next value. The present
 * value is aligned right and the gain left, so longer numbers grow away from the gap between them.
 * Three rows fit the list, 3 × 50 + 2 × 2 = 154 of 156.
 */
const star = (
  <node width={620} height={50} HeroUpStarAttrItem={{}}>
    <Surface name="backgroung" piece="card" width={620} height={46} />
    <Picture name="attrIcon" width={34} height={34} x={-280} />
    <Text name="attrName" size={24} color={SOFT_INK} align="left" x={-252} width={130} height={32} />
    <Text name="attrCurValue" size={26} align="right" x={-10} width={110} height={34} />
    <node name="upGroup" x={4}>
      <Text name="attrUpValue" size={22} color="#2F8F22" align="left" width={110} height={30} />
    </node>
    <Picture name="arrowImg" source={`${KIT}/arrow_right`} width={28} height={28} x={136} />
    <Text name="attrNextValue" size={26} color="#2F8F22" align="left" x={164} width={130} height={34} />
  </node>
);

/** The chips that a star costs, or that are left over. */
function Chips({ prefix }: { prefix: 'cost' | 'fullStar' }) {
  // The names don't follow one pattern, hence the choice: "cost" gives costItem and costItemName,
  // but "fullStar" gives fullStarCostItem and fullStarItemName. The outer node has no position, so
  // the parent places the whole group.
  return (
    <node>
      <Item name={prefix === 'cost' ? 'costItem' : 'fullStarCostItem'} size={88} x={-258} showNum={false} />
      <Text name={`${prefix}ItemName`} size={24} color={SOFT_INK} align="left" x={-200} y={22} width={250} height={32} />
    </node>
  );
}

/**
 * The buttons for a star and for awakening share position and height, so the main action stays put
 * when the state changes. The number over the cost bar has the same centre and comes after it, or
 * the bar would cover it. The awakening button at y = 372 lies above the view's own upper edge at
 * 280, so a parent that clips to this size would cut it off.
 */
export default (
  <node name="heroUpStarSubView" width={692} height={560}>
    <node name="star_node">
      <Item name="oldHeroItem" size={124} x={-130} y={172} tappable={false} showNum={false} />
      <Picture name="starDiffArrow" source={`${KIT}/arrow_right`} width={56} height={56} y={172} />
      <Item name="newHeroItem" size={124} x={130} y={172} tappable={false} showNum={false} />
      <Items name="attrList" type="column" gap={2} width={620} height={156} y={14} item={star} />
      <node y={-118}>
        <Chips prefix="cost" />
        <Bar name="costItemBar" color="green" width={400} height={26} y={-16} />
        <Caption name="costItemNum" size={22} y={-16} />
        <node name="addBtn" width={80} height={80} x={262} y={-8} GameButton={{}}>
          <Picture source={`${KIT}/icon_add`} width={52} height={52} />
        </node>
      </node>
      <GrowthButton name="upStarBtn" text="升 星" height={84} size={38} x={138} y={-216} />
    </node>
    <node name="fullStar_node" active={false}>
      <Picture source="shuzhi/item_glowing-star" width={120} height={120} y={150} />
      <Text name="maxStarTxt" text="狗将已满星" size={40} y={56} />
      <Surface piece="card" width={630} height={128} y={-54} />
      <node y={-54}>
        <Chips prefix="fullStar" />
        <Text name="fullStarItemNum" size={24} align="left" x={-200} y={-16} />
        <SmallButton name="btnEx" text="转 换" color="blue" size={28} width={170} height={76} x={212} />
      </node>
      <Text text="多余的碎片可以转换成万能红将碎片" size={22} color={SOFT_INK} y={-150} width={600} />
    </node>
    <node name="awake_node" active={false}>
      <SkillIcon size={112} x={-130} y={166} />
      <Picture source={`${KIT}/arrow_right`} width={56} height={56} y={166} />
      <AwakeSkillIcon size={112} x={130} y={166} />
      <Items name="heroAttrs_Node" type="column" gap={4} width={560} height={200} y={-20} item={<AttrLine width={560} height={48} colored />} />
      <GrowthButton name="ColorCostBtn_awake" text="觉 醒" height={84} size={38} x={138} y={-216} />
    </node>
    <node name="heroAwakeBtn" width={110} height={110} x={-290} y={372} GameButton={{}}>
      <Picture name="heroAwakeIcon" width={74} height={74} y={12} />
      <Caption name="heroAwakeLb" text="技能觉醒" size={22} y={-36} />
    </node>
  </node>
);
