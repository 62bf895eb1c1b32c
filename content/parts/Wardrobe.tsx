/*
 * Builds a fitting room: the hero's model in the middle, attribute tags on the left, a tailor with
 * a speech bubble on the right, the title and the dress's name above, and a row of dresses with a
 * button below. The row is laid exactly over a fixed set of placeholder patterns, so a place
 * without a dress shows its pattern. `dress` and `tag` are the templates which the two lists
 * repeat.
 */
import { INK, SOFT_INK } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { Items, List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

const ROOM = 'heroDerma/new_ui';
/**
 * The places that the row shows at once; each gets a pattern behind it.
 */
const IN_SIGHT = [0, 1, 2, 3];
/**
 * Width of a dress, 166, plus a gap of 8; the list below computes its gap from this. Four dresses,
 * three gaps and a padding of 8 at both ends make 664 + 24 + 16 = 704, the width of the list. If
 * the width of `dress` changes, this and the 166 in the list have to change too.
 */
const STEP = 174;

/** A dress on its hanger, and its name below. */
const dress = (
  <node width={166} height={262}>
    <node name="scale_node">
      <Picture name="selectImg" source={`${ROOM}/chosen`} y={26} />
      <Picture name="dermaImg" width={164} height={186} y={32} />
      <node name="qualityBg" width={72} height={38} x={-44} y={104} GameSprite={{ type: 'sliced' }}>
        <Caption name="dermaQuality" size={21} width={66} height={30} />
      </node>
      <node name="itemBg" width={158} height={56} y={-98} GameSprite={{ type: 'sliced' }}>
        <Caption name="dermaName" size={22} y={1} width={146} height={50} />
      </node>
      <Surface name="dressedImg" piece="btn_small_green" width={96} height={36} y={-50}>
        <Caption text="已装扮" size={20} y={2} width={86} height={30} />
      </Surface>
      <RedDot name="redImg" x={70} y={110} />
    </node>
  </node>
);

/** What it adds. */
const tag = (
  <node width={176} height={74} HeroAttrItemComponent={{}}>
    <Picture name="backgroung" source={`${ROOM}/tag`} />
    <Picture name="iconSprite" width={34} height={34} x={-60} y={-4} />
    <Text name="attrName" size={20} color={SOFT_INK} align="left" x={-38} y={10} width={98} height={26} />
    <Text name="attrValue" size={24} color="#2F7D24" align="left" x={-38} y={-15} width={98} height={30} />
  </node>
);

/** Somebody before the mirror of a fitting room, with the tailor who knows a story to each dress; all dresses hang below. */
export function Wardrobe({ children, ...place }: NodeProperties & { children?: Children }) {
  // The upper and the lower group have a height of 0 and are pinned to an edge, so y inside them
  // is the distance from that edge: -52 is 52 below the top, 244 is 244 above the bottom. This
  // holds for `children` as well, which go into the lower group after the button. The patterns
  // stand at -261, -87, 87 and 261, the centres of the first four dresses; inside that map `place`
  // is the index, not the properties of the screen. The model is anchored at its feet, so its
  // scale makes it grow upwards only.
  return (
    <Screen {...place}>
      <Picture source={`${ROOM}/room`} />
      <node name="heroDynamicModel" width={300} height={460} anchorY={0} x={-6} y={-166} scale={2.3} HeroDynamicModel={{}} />
      <Items name="attrList" type="column" gap={-4} width={176} height={290} x={-268} y={250} item={tag} />
      <Picture source={`${ROOM}/tailor`} x={236} y={-96} />
      <Picture source={`${ROOM}/bubble`} width={216} height={180} x={248} y={130} />
      <Text name="skinDesc_lb" size={21} color={INK} x={248} y={144} width={190} height={134} />
      <node width={720} height={0} Widget={{ top: 0 }}>
        <Picture source={`${ROOM}/valance`} anchorY={1} />
        <Title text="衣 柜" width={240} y={-50} />
        <node name="qualityBg" width={96} height={48} x={-210} y={-146} GameSprite={{ type: 'sliced' }}>
          <Caption name="qualityName" size={25} width={86} height={36} />
        </node>
        <Surface piece="pill_dark" width={330} height={56} x={12} y={-146} />
        <Caption name="skinName_lb" size={28} x={12} y={-146} width={310} height={58} />
        <CloseButton name="closeBtn" x={308} y={-52} />
      </node>
      <node width={720} height={0} Widget={{ bottom: 0 }}>
        <Picture source={`${ROOM}/rack`} anchorY={1} y={424} />
        <node name="patterns" y={244}>
          {IN_SIGHT.map((place) => (
            <node x={(place - 1.5) * STEP}>
              <Picture source={`${ROOM}/pattern`} width={148} height={192} y={26} />
              <Surface piece="pill_dark" width={154} height={48} y={-98} />
              <Caption text="敬请期待" size={22} y={-97} width={140} height={40} />
            </node>
          ))}
        </node>
        <List name="skins" type="row" gap={STEP - 166} padding={8} width={704} height={268} y={244} item={dress} />
        <CostButton name="operateBtn" text="装 扮" size={40} width={370} height={88} y={62} />
        {children}
      </node>
    </Screen>
  );
}
