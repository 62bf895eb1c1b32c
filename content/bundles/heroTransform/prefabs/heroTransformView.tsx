/*
 * Shows a washing machine that transforms a pet: five programmes for body parts on top, the pet
 * behind the glass, five batteries below, and a foot area with hint, gains, price and buttons.
 * Programme and Battery take a number from 1 to 5 that gives both their position and their node
 * names, so the numbers must stay unbroken. Light wraps the animations that play over the machine.
 * Four side tiles lead to choosing a pet, earning batteries, skills and attributes.
 */
import { BUTTON_OUTLINE, KIT } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Bar, IconTile } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';
import { AttrGain, Price } from '#parts/Transform';
import type { NodeProperties } from '#prefab/vocabulary';

const LAUNDRY = 'heroTransform/new_ui';
/**
 * The order matters: the place in this list plus one picks the picture part_1 to part_5 and the
 * names of the sign, light, caption and bar. Moving a word alone would put it beside another
 * part's picture.
 */
const PARTS = ['头部', '躯干', '肢体', '尾部', '基因'];

/** Plays over the machine when the screen asks for it. */
function Light({ name, effect, ...place }: NodeProperties & { effect: string }) {
  // Folder and file share one name, so ui_sxcg becomes heroTransform/spine/ui_sxcg/ui_sxcg.
  // GameSpine comes after the spread, so a caller can set place, scale and active but not replace
  // the animation source.
  return <node name={name} {...place} GameSpine={{ source: `heroTransform/spine/${effect}/${effect}` }} />;
}

/** The programme for one part of the body: sign, name and how far it is. */
function Programme({ number, text }: { number: number; text: string }) {
  // Number 3 is the middle: 1 lands at -226, 3 at 0 and 5 at 226. The bar starts empty.
  return (
    <node x={(number - 3) * 113} y={226}>
      <Picture name={`can${number}`} source={`${LAUNDRY}/part_${number}`} width={58} height={58} x={-30} />
      <Light name={`canAnim${number}`} effect="ui_sxcg" x={-29} scale={0.5} />
      <Caption name={`section${number}`} text={text} size={25} x={25} y={12} width={54} height={36} />
      <Bar name={`progress${number}`} color="green" width={50} height={12} x={25} y={-15} part={0} />
    </node>
  );
}

/**
 * Spaced like the programmes around number 3, from -172 to 172, which leaves 14 between batteries
 * 72 wide. The full picture lies inactive over the empty one at the same size, so showing it
 * charges the battery without moving anything.
 */
function Battery({ number }: { number: number }) {
  return (
    <node name={`battery${number}`} width={72} height={92} x={(number - 3) * 86} y={-305} HeroTransformBatteryComp={{}}>
      <Picture source={`${LAUNDRY}/battery_empty`} width={72} height={92} />
      <Picture name="full" source={`${LAUNDRY}/battery_full`} width={72} height={92} active={false} />
    </node>
  );
}

/**
 * The drum depends on its order: swirl, pet, glass, bubbles, then the add button and the lights,
 * so the pet appears behind the glass. Swirl, bubbles and the two sweeping lights start inactive.
 * Child positions are in unscaled units; the whole machine is drawn at 0.86, so 656 becomes about
 * 564.
 */
const machine = (
  <node name="machine" width={656} height={800} y={184} scale={0.86} WashingMachine={{}}>
    <Picture source={`${LAUNDRY}/machine`} />
    <Caption name="lbTitle" size={33} color="#8CF5E0" outline={0} y={304} width={336} height={48} />
    {PARTS.map((text, index) => <Programme number={index + 1} text={text} />)}
    <node y={-20}>
      <Picture name="swirl" source={`${LAUNDRY}/swirl`} active={false} />
      <node name="heroDynamicModel" width={250} height={300} anchorY={0} y={-122} scale={1.5} HeroDynamicModel={{}} />
      <Picture source={`${LAUNDRY}/glass`} />
      <Picture name="bubbles" source={`${LAUNDRY}/bubbles`} x={80} y={20} active={false} />
      <node name="btnSelAdd" width={300} height={300} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture source={`${LAUNDRY}/vacant`} />
      </node>
      <Light name="_spineLight1" effect="ui_saoguang" x={-60} y={40} active={false} />
      <Light name="_spineLight2" effect="ui_saoguang" x={70} y={-40} active={false} />
      <Light name="_spineChoose" effect="ui_chongwugaizao_ruchong_1_01" />
      <Light name="_spineTrans" effect="ui_wanjugaizao" />
      <Light name="_spineBreak" effect="ui_jhcg" scale={1.6} />
    </node>
    <Caption name="lbHero" size={34} y={-198} width={300} height={46} />
    {[1, 2, 3, 4, 5].map((number) => <Battery number={number} />)}
    <Light name="_spineBatteryDone" effect="ui_sjcg" y={-305} scale={0.5} />
  </node>
);

/**
 * The foot node has height 0 and is pinned to the bottom, so the y of its children counts up from
 * the screen edge: the panel spans 122 to 402. lbHint and the gains in gpStep occupy the same
 * band, 334 against 262 + 84 = 346, and would overlap if shown together. The four tiles get their
 * names by copying the finished IconTile, with the name after the spread.
 */
export default (
  <Screen name="heroTransformView">
    <Picture source={`${LAUNDRY}/room`} width={720} height={1680} y={80} />
    {machine}
    <node name="btnHelp" width={80} height={80} x={-310} y={586} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Picture source={`${KIT}/help`} width={70} height={70} />
    </node>
    {{ ...<IconTile icon="shuzhi/item_paw-prints" text="换宠物" x={-314} y={130} />, name: 'btnSelect' }}
    {{ ...<IconTile icon="shuzhi/item_battery" text="赚电池" x={-314} y={4} />, name: 'btnTask' }}
    {{ ...<IconTile icon="shuzhi/item_t-shirt" text="本领" x={314} y={130} />, name: 'btnSkill' }}
    {{ ...<IconTile icon="shuzhi/item_bar-chart" text="属性" x={314} y={4} />, name: 'btnAttr' }}
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Surface piece="panel" width={692} height={280} y={262} />
      <Text name="lbHint" size={26} y={334} width={600} height={40} />
      <node name="gpStep" y={262}>
        <Items name="listAttr" width={660} height={64} gap={8} y={84} align="center" item={<AttrGain />} />
        <Price y={-54} />
      </node>
      <BigButton name="btnFun" width={290} height={104} size={42} x={180} y={206} />
      <node name="btnAd" width={290} height={80} x={180} y={287} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Surface piece="btn_small_green" width={290} height={50} />
        <Caption name="lbAd" size={23} outlineColor={BUTTON_OUTLINE} y={2} width={270} height={36} />
      </node>
    </node>
  </Screen>
);
