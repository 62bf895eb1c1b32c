/*
 * Presents levelling up as a fairground booth: the figure and a strength tester stand above, and
 * the counter with attributes, skills and the upgrade button lies below. The booth is pinned at
 * the counter's height, and the counter is declared later, so it hides the lower 100 of the fair
 * picture that hangs into it. Some parts share a place as alternatives, and a few of them start
 * inactive.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { CastSlots } from '#parts/CastSlots';
import { DoorSign } from '#parts/DoorSign';
import { GrowthButton } from '#parts/Growth';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/**
 * Folder prefix for the booth, tester and ticket pictures.
 */
const ART = 'summoner/new_ui';
/**
 * Indices of the tester's scale; they give both the captions' names and their heights.
 */
const MARKS = [0, 1, 2, 3, 4];
/** The booth's counter, from its awning to the lower edge of the screen. */
const COUNTER = 660;

/**
 * Marks climb in steps of 87 from -178 to 170, and the bell at 256 hangs about one step above the
 * last. The puck starts level with mark0, so the two values of -178 belong together. The sign with
 * level and section is a child of the puck and rides along when it moves.
 */
const tester = (
  <node name="tester" x={262} y={-90} StrengthTester={{}}>
    <Picture name="bell" source={`${ART}/bell`} y={256} />
    <Picture source={`${ART}/striker`} />
    {MARKS.map((mark) => <Caption name={`mark${mark}`} size={22} x={18} y={mark * 87 - 178} />)}
    <node name="puck" y={-178}>
      <Picture source={`${ART}/puck`} />
      <Picture source={`${ART}/sign`} x={-146} />
      <Caption text="Lv" size={28} x={-222} outlineColor="#6A240A" />
      <Caption name="summonerLevel" size={44} align="left" x={-202} width={84} height={56} outlineColor="#6A240A" />
      <node name="sectionGroup" x={-88}>
        <Caption name="summonerSection" size={28} color="#FFE27A" outlineColor="#6A240A" />
      </node>
    </node>
  </node>
);

/**
 * Serves both attribute lists. Two tickets and a gap of 8 make 660, which fits their width of 664;
 * anything wider than 328 would leave a single column.
 */
const ticket = (
  <node width={326} height={57} HeroAttrItemComponent={{}}>
    <Picture name="backgroung" source={`${ART}/ticket`} width={326} height={57} />
    <Picture name="iconSprite" width={42} height={42} x={-130} y={2} />
    <Caption name="attrName" size={25} outline={4} align="left" x={-100} y={2} width={142} height={36} />
    <Text name="attrValue" size={28} color="#2F7A1E" align="right" x={146} y={2} width={102} height={36} />
  </node>
);

/**
 * The two attribute lists share their top edge at y 246. With rows of 57 and gaps of 3, the
 * special list shows three rows and the normal one five; the latter starts inactive, since it
 * reaches down over the prizes and into the skill group. There cantOperateTips is declared last,
 * so it covers the cast slots and the set button when shown. In the same way maxLevelTips sits at
 * the upgrade button's height and starts inactive.
 */
export default (
  <Screen name="summonerUpLevelSubView">
    <node width={720} height={620} Widget={{ bottom: COUNTER }}>
      <Picture source={`${ART}/fair`} width={720} height={1140} y={160} />
      <node name="model" width={120} height={160} anchorY={0} x={-50} y={-288} scale={1.9} HeroDynamicModel={{}} />
      {tester}
      <node name="skinBtn" width={180} height={200} x={-264} y={-188} GameButton={{}}>
        <Picture source={`${ART}/rack`} width={180} height={190} />
        <Surface piece="btn_small_yellow" width={108} height={50} y={-64} />
        <Caption text="衣柜" size={26} y={-62} />
      </node>
    </node>
    <node width={720} height={COUNTER} Widget={{ bottom: 0 }}>
      <Surface piece="panel" width={740} height={720} y={-40} />
      <Picture source={`${ART}/awning`} width={720} height={64} y={298} />
      <Surface piece="title" width={340} height={66} y={290} />
      <Caption name="damageNum" size={32} color="#FFF3A0" y={293} width={300} height={44} />
      <Items name="specialattrList" type="grid" scrolls gapX={8} gapY={3} width={664} height={180} y={156} item={ticket} />
      <Items name="normalAttrList" type="grid" scrolls gapX={8} gapY={3} width={664} height={300} y={96} item={ticket} active={false} />
      <Picture name="prizes" source={`${ART}/prizes`} y={128} />
      <node name="skillGroup" y={-18}>
        <Text text="出战招式" size={26} align="left" x={-326} y={66} />
        <Text name="dragTip" text="Ps:拖拽图标更改技能施法顺序" size={22} color={SOFT_INK} align="right" x={326} y={66} width={340} height={30} />
        <CastSlots x={-100} y={-8} />
        <BigButton name="skillSetBtn" text="出战 设置" color="blue" size={28} width={164} height={84} x={244} y={-8} />
        <DoorSign module="SummonerDestiny" x={244} y={-8} />
        <Surface name="cantOperateTips" piece="inset" width={652} height={96} y={-10}>
          <Picture source="shuzhi/item_closed-book" width={68} height={68} x={-262} />
          <Text name="lb_locked" text="在训练手册里学会技能后解锁" size={24} align="left" x={-206} width={510} height={34} />
        </Surface>
      </node>
      <GrowthButton name="upLevelBtn" width={364} height={96} x={142} y={-140} />
      <Text name="owned" size={22} color={SOFT_INK} x={-182} y={-168} width={230} height={30} />
      <Text name="maxLevelTips" text="已满级" size={34} y={-140} active={false} />
    </node>
  </Screen>
);
