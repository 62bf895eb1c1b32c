/*
 * Draws the destiny path as a scrolling notebook on a desk, with a shelf below for the selected
 * place's gain, state and activation button. The path's pages, points and stickers are single
 * samples inside the scroll content, next to an effect and a walking figure. Two paper notes above
 * the shelf act as buttons.
 */
import { SOFT_INK } from '#content/parts/palette';
import { GrowthButton } from '#parts/Growth';
import { Picture, Surface } from '#parts/Picture';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Folder prefix for the desk, page, sticker and note pictures.
 */
const ART = 'summoner/new_ui';
/**
 * Space kept free at the bottom; it equals the height of the tab strip in summonerMainPanel, which
 * is drawn over its sub views. Change both together.
 */
const TABS = 112;
/**
 * Height of the shelf standing on that space. The path ends at 112 + 150 - 20 = 242 while the
 * shelf's top is at 262, so the path runs 20 behind the shelf and no seam shows.
 */
const SHELF = 150;

/** What a place gives: its sticker, and below it the name. */
const sticker = (
  <node width={210} height={170} SummonerDestinyItem={{}}>
    <node name="selectEffect" scale={0.9} GameSpine={{}} />
    <Picture name="attrIcon" width={104} height={104} />
    <Picture name="skill_bg2" source={`${ART}/skill_sticker`} width={144} height={144} opacity={90} />
    <Picture name="skill_bg1" source={`${ART}/skill_sticker`} width={132} height={132} />
    <Picture name="skillIcon" width={72} height={72} />
    <Picture name="selectImg" width={110} height={110} />
    <Caption name="skillName" size={25} y={-72} width={200} height={34} />
    <node name="attrItem" y={-62} HeroAttrItemComponent={{}}>
      <Caption name="attrName" size={23} align="right" x={-2} width={100} height={32} />
      <Caption name="attrValue" size={23} align="left" x={4} width={100} height={32} />
    </node>
  </node>
);

/**
 * Whatever is not named here, such as x, y and angle, passes through to the node. The colour and
 * icon are parts of picture names, so a value works only if such a picture exists.
 */
function Note({ name, color, icon, text, ...place }: NodeProperties & { color: string; icon: string; text: string }) {
  // The spread stands after width and height, so a caller may override the size, but before
  // GameButton, which therefore stays as given here.
  return (
    <node name={name} width={140} height={112} {...place} GameButton={{}}>
      <Picture source={`${ART}/note_${color}`} width={140} height={112} />
      <Picture source={`shuzhi/item_${icon}`} width={46} height={46} y={10} />
      <Text text={text} size={23} y={-28} />
    </node>
  );
}

/**
 * The content node is anchored at its top, so things further down the path have lower y; the page
 * begins at -40. The sticker is copied before it gets the name item, which leaves the template
 * itself unchanged. Its layers for attribute and skill overlap in one place. The notes are
 * declared before the shelf's panel, so their lower edges tuck behind it. That panel is taller
 * than the shelf and reaches down behind the tab strip.
 */
export default (
  <Screen name="summonerDestinySubView">
    <Picture source={`${ART}/desk`} width={720} height={1680} />
    <node name="path" Widget={{ top: 0, bottom: TABS + SHELF - 20, left: 0, right: 0 }} SummonerDestinyList={{}}>
      <node name="scrollView" Widget={{ top: 0, bottom: 0, left: 0, right: 0 }} Mask={{}} ScrollView={{}}>
        <node name="content" width={720} anchorY={1}>
          <node name="pages">
            <Picture name="page" source={`${ART}/page`} width={720} height={900} anchorY={1} y={-40} />
          </node>
          <node name="pointContent">
            <Picture name="point" width={32} height={32} />
          </node>
          <node name="itemContent">
            {{ ...sticker, name: 'item' }}
          </node>
          <node name="activeEffect" GameSpine={{ source: `summoner/new_spine/ui_xlsc_jh/ui_xlsc_jh` }} />
          <node name="walker" width={80} height={100} anchorY={0} scale={0.62} RoleSpine={{ defaultAnimation: 'daiji' }} />
        </node>
      </node>
    </node>
    <node width={140} height={40} Widget={{ top: 30, left: 16 }}>
      <ResourceBar width={134} />
    </node>
    <node width={720} height={SHELF} Widget={{ bottom: TABS }}>
      <Note name="allAttrBtn" color="yellow" icon="bar-chart" text="总属性" x={134} y={128} angle={4} />
      <Note name="setSkillBtn" color="blue" icon="crossed-swords" text="出战 设置" x={280} y={124} angle={-3} />
      <Surface piece="panel" width={732} height={230} y={-40} />
      <Text name="gain" size={30} x={-184} y={46} width={300} height={40} />
      <Text name="state" size={23} color={SOFT_INK} x={-184} y={-48} width={300} height={32} />
      <GrowthButton name="activeBtn" width={330} height={92} x={170} y={-20} />
    </node>
  </Screen>
);
