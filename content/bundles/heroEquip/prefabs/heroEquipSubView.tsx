import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { AttrRow, GrowthButton } from '#parts/Growth';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Gain, Suit } from '#parts/Suit';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

const ART = 'heroEquip/new_ui';
const PIECE = 92;
const RAIL = 196;
/** Red points are placed for this size. */
const FULL_SIZE = 180;

/** A piece on its hanger. */
const piece = (name: string, x: number) => (
  <node name={name} width={100} height={120} x={x} y={RAIL - 83} HeroEquipSubViewItem={{}}>
    <Picture source={`${ART}/subView/hanger`} width={76} height={42} y={64} />
    <Picture name="selectedEffect" source={`${ART}/subView/chosen`} width={118} height={118} />
    <Item name="item" size={PIECE} tappable={false} showNum={false} />
    <Caption name="specialLevel" size={24} align="left" x={-38} y={28} />
    <Gain y={20} />
  </node>
);

/** What lies on the shelf: the thing, or in chalk what belongs there. */
function Shelf({ item, empty, outline, text, children, ...place }: NodeProperties & {
  item: string;
  empty: string;
  outline: string;
  text: string;
  children?: Children;
}) {
  return (
    <node y={RAIL - 83} {...place}>
      <node name={empty} width={FULL_SIZE} height={FULL_SIZE} scale={PIECE / FULL_SIZE}>
        <Surface piece="card_dark" width={FULL_SIZE} height={FULL_SIZE} />
        <Picture source={`${ART}/subView/${outline}`} width={150} height={150} />
      </node>
      <Item name={item} size={PIECE} showNum={false} />
      {children}
      <Text text={text} size={22} color={SOFT_INK} y={64} />
    </node>
  );
}

/** The middle of the panel below the hero lies at the origin. */
export default (
  <node name="heroEquipSubView" width={692} height={560}>
    <node name="touchNode" width={692} height={560} />
    <node scale={0.92} y={RAIL * 0.08}>
      <Picture source={`${ART}/subView/rail`} width={384} height={22} x={-147} y={RAIL} />
      {[-294, -196, -98, 0].map((x, index) => piece(`equipItem${index + 1}`, x))}
      <Shelf item="artifactItem" empty="emptyArtifactItem" outline="toy" text="玩具" x={100} />
      <Shelf item="magicalItem" empty="emptyMagicalItem" outline="magical" text="神器" x={198}>
        <Caption name="magicalSpecialLevel" size={24} align="left" x={-38} y={28} />
      </Shelf>
      <node name="fishTankGp" width={PIECE} height={PIECE} x={296} y={RAIL - 83} GameButton={{}} FishTankFishSwimCmp={{}}>
        <Surface piece="card_dark" width={PIECE} height={PIECE} />
        <node width={86} height={80} Mask={{ radius: 12 }}>
          <Picture source="fish_tank/new_ui/water" width={150} height={86} />
          <node name="fish_tank_gp" width={50} height={36} anchorX={0} anchorY={0} x={-25} y={-20} />
        </node>
        <Text text="鱼缸" size={22} color={SOFT_INK} y={64} />
      </node>
    </node>
    <node name="chosen">
      <Text name="equipName" size={28} align="left" x={-310} y={20} width={400} height={38} />
      <Text name="equipLevel" size={24} color={SOFT_INK} align="right" x={310} y={20} width={180} height={34} />
      <Items name="attrList" gap={12} width={632} height={74} y={-44} item={<AttrRow width={310} gain />} />
    </node>
    <Suit width={632} y={-42} />
    <SmallButton name="oneKeyRebornBtn" text="全部重置" color="blue" width={138} height={58} x={-251} y={-222} />
    <SmallButton name="oneKeyUpLevelBtn" text="全部强化" color="green" width={138} height={58} x={-104} y={-222} />
    <GrowthButton name="upLevelBtn" text="强 化" width={350} x={142} y={-180} />
    <Text name="maxLevelTips" text="装备已满级" size={32} x={148} y={-182} active={false} />
  </node>
);
