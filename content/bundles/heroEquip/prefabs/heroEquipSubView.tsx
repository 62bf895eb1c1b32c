/*
 * Draws the equipment panel of one hero: a closet row on top, then the chosen piece with its level
 * and attributes, the suit row and the buttons. The closet row holds four pieces on hangers, two
 * Shelf cells and a fish tank, and these seven places share the sizes in HANGER and SHELF. Names
 * such as equipItem1 are built from the index, so the order of the x values decides which piece
 * hangs where. maxLevelTips starts inactive and lies almost exactly on upLevelBtn, so the two
 * would overlap if shown together.
 */
import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { AttrRow, GrowthButton } from '#parts/Growth';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Gain, Suit } from '#parts/Suit';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

const ART = 'heroEquip/new_ui';
/**
 * Four pieces hang 94 apart, from -276 to 6. They are 92 wide, which leaves 2 between neighbours,
 * so a wider piece needs new x values as well.
 */
const HANGER = { size: 84, y: 132 };
/**
 * Smaller than a hanger piece. The two shelves and the fish tank stand 86 apart, so cells of 74
 * leave 12 between them.
 */
const SHELF = { size: 74, y: 126 };
/** Red points are placed for this size. */
const FULL_SIZE = 180;

/** A piece on its hanger. */
const piece = (name: string, x: number) => (
  <node name={name} width={92} height={130} x={x} y={HANGER.y} HeroEquipSubViewItem={{}}>
    <Picture source={`${ART}/subView/hanger`} width={70} height={38} y={54} />
    <Picture name="selectedEffect" source={`${ART}/subView/chosen`} width={110} height={110} />
    <Item name="item" size={HANGER.size} tappable={false} showNum={false} />
    <Caption name="specialLevel" size={24} align="left" x={-35} y={24} />
    <Gain y={20} />
  </node>
);

/** What lies on the shelf: the thing, or in chalk what belongs there. */
function Shelf({ item, empty, outline, text, children, ...place }: NodeProperties & {
  /**
   * Node name of the real item. It is drawn after the empty cell in the same place and so lies on
   * top of it.
   */
  item: string;
  /**
   * Node name of the empty cell, kept apart from the item so that both can be reached separately.
   */
  empty: string;
  /**
   * File name within the subView art folder, not a colour or a line width.
   */
  outline: string;
  text: string;
  /**
   * Extras laid over the item but under the name, such as the special level of the second shelf.
   */
  children?: Children;
}) {
  // The remaining properties are spread after y, so a caller may replace the shelf height as well
  // as set x. The empty cell is built at 180 and scaled by 74 / 180, about 0.41, which turns its
  // 150 wide outline into roughly 62 on screen.
  return (
    <node y={SHELF.y} {...place}>
      <node name={empty} width={FULL_SIZE} height={FULL_SIZE} scale={SHELF.size / FULL_SIZE}>
        <Surface piece="card_dark" width={FULL_SIZE} height={FULL_SIZE} />
        <Picture source={`${ART}/subView/${outline}`} width={150} height={150} />
      </node>
      <Item name={item} size={SHELF.size} showNum={false} />
      {children}
      <ShelfName text={text} />
    </node>
  );
}

/**
 * Sits above a cell of SHELF.size: the cell ends at 37 and the label spans 40 to 68. The fish tank
 * uses it too, so a larger shelf needs a new y here.
 */
const ShelfName = ({ text }: { text: string }) => <Caption text={text} size={21} color="#FFF1C9" y={54} width={82} height={28} />;

/** The middle of the panel below the hero lies at the origin. */
export default (
  <node name="heroEquipSubView" width={692} height={560}>
    <node name="touchNode" width={692} height={560} />
    <Picture source={`${ART}/subView/closet`} y={146} />
    {[-276, -182, -88, 6].map((x, index) => piece(`equipItem${index + 1}`, x))}
    <Shelf item="artifactItem" empty="emptyArtifactItem" outline="toy" text="玩具" x={104} />
    <Shelf item="magicalItem" empty="emptyMagicalItem" outline="magical" text="神器" x={190}>
      <Caption name="magicalSpecialLevel" size={24} align="left" x={-31} y={20} />
    </Shelf>
    <node name="fishTankGp" width={SHELF.size} height={SHELF.size} x={276} y={SHELF.y} GameButton={{}} FishTankFishSwimCmp={{}}>
      <Surface piece="card_dark" width={SHELF.size} height={SHELF.size} />
      <node width={68} height={64} Mask={{ radius: 12 }}>
        <Picture source="fish_tank/new_ui/water" width={120} height={70} />
        <node name="fish_tank_gp" width={40} height={30} anchorX={0} anchorY={0} x={-20} y={-16} />
      </node>
      <ShelfName text="鱼缸" />
    </node>
    <node name="chosen">
      <Surface piece="card_active" width={656} height={150} y={-26} />
      <Item name="chosenItem" size={66} x={-284} y={10} tappable={false} showNum={false} />
      <Text name="equipName" size={28} align="left" x={-240} y={11} width={270} height={38} />
      <Bar name="levelBar" width={130} height={18} x={96} y={10} />
      <Text name="equipLevel" size={24} color={SOFT_INK} align="right" x={314} y={11} width={146} height={34} />
      <Items name="attrList" gap={10} width={634} height={64} y={-61} item={<AttrRow width={312} height={64} gain />} />
    </node>
    <Suit width={632} y={-42} />
    <SmallButton name="oneKeyRebornBtn" text="全部重置" color="blue" width={138} height={58} x={-251} y={-222} />
    <SmallButton name="oneKeyUpLevelBtn" text="全部强化" color="green" width={138} height={58} x={-104} y={-222} />
    <GrowthButton name="upLevelBtn" text="强 化" width={350} x={142} y={-184} />
    <Text name="maxLevelTips" text="装备已满级" size={32} x={148} y={-186} active={false} />
  </node>
);
