/*
 * Lays out a screen in which a row of team members stands above a wardrobe of equipment cells,
 * with the chosen member's model in the middle. The three templates tab, line and slot are handed
 * as item to the Items lists, so this layout fixes their shape and position while the lists start
 * without content. Two side columns and a lower row share the same slot template, which is why a
 * change to it shows in all three places. The same slot also has room for a fish tank, drawn where
 * the item picture would be. Siblings are drawn in order, so backgrounds come first and red dots
 * last.
 */
import { BUTTON_OUTLINE, SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { Items } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { IconTile, RedDot } from '#parts/Pieces';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { Stars } from '#parts/Stars';
import { Gain, SuitCell } from '#parts/Suit';
import { Caption, Text } from '#parts/Text';

const ART = 'heroEquip/new_ui/mainView';
/**
 * Height kept free under the wardrobe: its Widget holds the bottom edge 112 above the parent's
 * bottom.
 */
const MENU = 112;
/**
 * Shared by the slots, the list sizes and the cell around SuitCell, so a new size moves the grid
 * as a whole. The x and y values in wardrobe are plain numbers and must then be adjusted by hand.
 */
const CELL = { width: 165, height: 260 };
const GAP = 6;

/** One of the team: he looks over the wardrobe, and his name hangs on it. */
const tab = (
  <node width={132} height={150} HeroEquipMainViewHeroItem={{}}>
    <node name="body">
      <Picture name="selectImg" source={`${ART}/spot`} width={200} height={200} y={10} />
      <Picture name="heroIcon" width={142} height={142} />
      <Picture source={`${ART}/paws`} width={108} height={24} y={-32} />
      <Surface name="itemBg" piece="btn_small_brown" width={136} height={48} y={-63} />
      <Caption name="heroLevel" size={22} color="#FFE27A" x={-38} y={-62} width={44} height={30} />
      <Caption name="hero_name" size={22} x={24} width={82} height={46} />
      <RedDot name="redNode" x={62} y={-44} />
    </node>
  </node>
);

/**
 * A row of one attribute. Name and value are set from the outer edges, -70 and 70, so they grow
 * towards each other. Two rows of 23 fill the 46 of attrList exactly, as its gap is 0.
 */
const line = (
  <node width={141} height={23} HeroAttrItemComponent={{}}>
    <Text name="attrName" size={20} color={SOFT_INK} align="left" x={-70} width={86} height={26} />
    <Text name="attrValue" size={22} align="right" x={70} width={66} height={26} />
  </node>
);

/**
 * The opening reaches from y 16 to 124 and is also the area that takes the tap. Its itemBg is
 * larger (188 by 190) and relies on the Mask to be cut to this size. The window frame is a later
 * sibling outside the mask and starts at the same lower edge: 73 - 57 = 16.
 */
const NICHE = { width: 154, height: 108, y: 70 };

/** A compartment with a thing in the light, its name, what it gives, and one button. */
const slot = (
  <node {...CELL} HeroEquipMainViewEquipItem={{}}>
    <node name="ground" {...CELL} GameSprite={{ source: `${ART}/cell`, type: 'sliced' }} />
    <node name="niche" {...NICHE} Mask={{}} GameButton={{}}>
      <node name="itemBg" width={NICHE.width + 34} height={190} GameSprite={{ type: 'sliced' }} />
      <Picture name="emptyImg" width={NICHE.width} height={NICHE.height} />
      <Picture name="light" source={`${ART}/light`} width={150} height={NICHE.height} />
    </node>
    <node name="fishTank" width={150} height={148} y={50} FishTankFishSwimCmp={{}}>
      <Picture source="fish_tank/new_ui/water" width={140} height={112} />
      <node name="fish_tank_gp" width={96} height={50} anchorX={0} anchorY={0} x={-48} y={-30} />
      <Picture source="fish_tank/new_ui/glass" width={146} height={118} />
    </node>
    <Picture name="itemIcon" width={88} height={88} x={5} y={73} />
    <node name="nameBg" width={157} height={32} y={4} GameSprite={{ source: `${ART}/strip`, type: 'sliced' }} />
    <node name="window" width={CELL.width} height={114} y={73} GameSprite={{ source: `${ART}/window`, type: 'sliced' }} />
    <Caption name="equipName" size={22} outline={0} y={4} width={153} height={30} />
    <Stars name="startNode" y={28} size={24} />
    <Caption name="itemLevel" size={26} align="left" x={-70} y={106} />
    <Items name="attrList" type="column" gap={0} align="center" width={141} height={46} y={-37} item={line} />
    <Text name="emptyTips" size={22} width={145} height={62} color="#FFFFFF" />
    <node
      name="operateBtn"
      width={147}
      height={60}
      y={-94}
      ColorCostBtnComponent={{ notEnoughColor: '#FF9A8A', fixStyle: true, offsetX: 14 }}
      LongTouchButtonComponent={{}}
    >
      <Surface name="spriteBg" piece="btn_yellow" width={147} height={60} />
      <Caption name="label" size={25} outlineColor={BUTTON_OUTLINE} y={14} width={133} height={32} />
      <node name="costNode" y={-12}>
        <Picture name="costIcon" width={26} height={26} />
        <Caption name="costNum" size={22} outlineColor={BUTTON_OUTLINE} />
      </node>
    </node>
    <Gain y={60} />
    <RedDot name="redImg1" x={66} y={-68} />
    <RedDot name="redImg2" x={74} y={120} />
  </node>
);

/**
 * Builds a side list sized for two slots: 2 * 260 + 6 = 526, which around y 190 reaches from -73
 * to 453. The lower row has its top at -208 + 130 = -78, so the column stops just above it.
 */
const column = (name: string, x: number) => (
  <Items name={name} type="column" gap={GAP} width={CELL.width} height={2 * CELL.height + GAP} x={x} y={190} item={slot} />
);

/**
 * The street is drawn far beyond its parent: 1760 high around y 243, it ends at -637, which is 154
 * below the wardrobe's edge at -483 and so runs on behind the 112 left free. The door, 338 wide,
 * fits between the columns, whose inner edges lie at -175.5 and 175.5. The model has anchorY 0, so
 * its feet stay at y 2 on the pedestal whatever its scale. gp_nobody follows gp_door and would
 * cover the middle of it if both were shown.
 */
const wardrobe = (
  <node name="wardrobe" width={720} height={966} Widget={{ bottom: MENU, left: 0, right: 0 }}>
    <Picture source={`${ART}/street`} width={720} height={1760} y={243} />
    <node width={732} height={1120} y={-80} GameSprite={{ source: `${ART}/cabinet`, type: 'sliced' }} />
    <Items name="heroList" gap={6} align="center" width={700} height={150} y={536} item={tab} />
    <node name="gp_door">
      {column('leftSlots', -258)}
      {column('rightSlots', 258)}
      <Picture source={`${ART}/door`} width={338} height={528} y={190} />
      <Picture name="pedestal" width={260} height={102} y={-14} />
      <node name="heroDynamicModel" width={240} height={330} anchorY={0} y={2} scale={1.55} HeroDynamicModel={{}} />
      <Items name="lowerSlots" gap={GAP} align="center" width={CELL.width * 3 + GAP * 2} height={CELL.height} x={-86} y={-208} item={slot} />
      <node {...CELL} x={258} y={-208} GameSprite={{ source: `${ART}/cell`, type: 'sliced' }}>
        <SuitCell />
      </node>
      <node width={700} height={100} y={-410}>
        <BigButton name="oneKeyRebornBtn" text="全部重置" color="blue" width={190} height={84} x={-245} />
        <IconTile name="setSkillBtn" icon="shuzhi/item_magic-wand" text="技能" x={-94} />
        <BigButton name="oneKeyUpLevelBtn" text="全部强化" size={40} width={370} height={84} x={155} />
      </node>
    </node>
    <node name="gp_nobody" width={560} height={380} y={120} GameSprite={{ source: `${ART}/cell`, type: 'sliced' }}>
      <Empty name="tip" text="还没有宠物上阵，衣柜里静悄悄的" button="去布阵" />
    </node>
  </node>
);

/**
 * The title strip comes after the wardrobe because the tall street picture reaches up behind it
 * and would otherwise hide it.
 */
export default (
  <Screen name="heroEquipMainView">
    {wardrobe}
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title caption="title" text="装 备" width={220} />
      <ResourceBar x={190} width={300} />
    </node>
  </Screen>
);
