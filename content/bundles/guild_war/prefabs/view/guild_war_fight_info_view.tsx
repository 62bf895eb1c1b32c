/*
 * Lays out the table of matches for a round: the guild's own match large at the top, the others in
 * a scrolling list below. Both come from `match`, which hangs two pillowcases from `side` on a
 * rope and puts the score, status and detail marks between them; a Size sets how big the result
 * is. The two boxers are added last, over the large match only.
 */
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { SmallButton } from '#parts/Button';
import { EmptyScene } from '#parts/Empty';
import { GuildFlag } from '#parts/GuildFlag';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/**
 * Picture that the result mark on either pillowcase starts with.
 */
const MARKS = 'guild_war/new_ui/ui_atlas/gjls_img_win';
const LINE = 'guild_war/new_ui/line';
/** `rope`: the height of the pegs, on which a pillowcase swings. */
type Size = { pillows: string; height: number; rope: number; scale: number };
/**
 * The rope's height is measured from the middle of the item: here half the height is 104, so a
 * rope at 98 runs 6 below the top edge. `pillows` is also the first part of the picture's name, as
 * in `own_l`.
 */
const OWN: Size = { pillows: 'own', height: 208, rope: 98, scale: 1.15 };
/**
 * List rows are lower and their contents unscaled; half of 186 is 93, so the rope runs 17 below
 * the top edge.
 */
const OTHERS: Size = { pillows: 'match', height: 186, rope: 76, scale: 1 };

/** A guild's pillowcase on the line. */
const side = (at: 'l' | 'r', ink: string, { pillows, rope, scale }: Size) => {
  // Sign that mirrors the case: flags go outwards with k * 94, names inwards with k * -32.
  const k = at === 'l' ? -1 : 1;
  // The node's origin is the peg, so turning it swings the case from the rope. The children go
  // back down by the same amount: with OWN, 98 - 98 puts the picture at the item's middle again.
  // `scale` touches only the flag, texts and button, since the pillowcase has a picture of its own
  // for each size.
  return (
    <node name={`case_${at}`} x={k * 198} y={rope}>
      <Picture name={`img_case_${at}`} source={`${LINE}/${pillows}_${at}`} y={-rope} />
      <node y={-rope} scale={scale}>
        <GuildFlag ground={`avatar_bg_${at}`} sign={`avatar_${at}`} x={k * 94} y={10} scale={0.5} />
        {at === 'r' && <Caption name="wenhao_img" text="?" size={60} x={94} y={8} outlineColor={ink} />}
        <Text name={`guild_name_lb_${at}`} size={27} color={ink} x={k * -32} y={32} width={178} height={38} />
        <Text name={`server_lb_${at}`} size={21} color="#5A3A5A" x={k * -32} y={2} width={178} height={28} />
        <Caption name={`add_score_lb_${at}`} size={28} outline={4} x={k * -32} y={-30} width={150} height={38} />
        <Picture name={`result_icon_${at}`} source={MARKS} x={k * 104} y={-44} width={72} height={72} />
        <SmallButton name={`mvp_btn_${at}`} text="MVP" size={21} width={92} height={46} x={k * -34} y={-68} />
      </node>
    </node>
  );
};

/**
 * The name is given only to the single large match; the list's template goes without. `pillows` is
 * handed to the item component too, and must match the pictures that `side` has drawn. The burst,
 * busy and score pictures and their labels overlap in the middle, and none of them is hidden here.
 */
const match = (size: Size, name?: string) => (
  <node name={name} width={700} height={size.height} GuildWarFightInfoItem={{ pillows: size.pillows }}>
    <Picture source={`${LINE}/rope`} y={size.rope} />
    {side('l', '#1D4F98', size)}
    {side('r', '#98222E', size)}
    <node y={50}>
      <Picture name="vs_img" source={`${LINE}/burst`} y={-60} />
      <Picture name="img_busy" source={`${LINE}/busy`} y={-49} />
      <Picture name="img_score" source={`${LINE}/score`} y={-10} />
      <Caption name="score_lb" size={36} y={-8} width={100} height={46} outlineColor="#5A2A14" />
      <Caption name="status_lb" size={36} y={-47} width={112} height={40} />
      <Surface name="img_detail" piece="btn_small_blue" width={112} height={48} y={-65} />
      <node
        name="detail_lb"
        width={120}
        height={56}
        y={-63}
        GameLabel={{ string: '详情', fontSize: 27, color: '#FFFFFF', bold: true, outlineWidth: 3, outlineColor: '#174878' }}
      />
    </node>
  </node>
);

/**
 * The right boxer gets a negative scaleX, which mirrors him so that the two are turned opposite
 * ways. A new size has to be written in `scale` and in both values of scaleX.
 */
const boxer = (at: 'l' | 'r', source: string) => (
  <node name={`boxer_${at}`} x={at === 'l' ? -52 : 52} scale={0.74} scaleX={at === 'l' ? 0.74 : -0.74} RoleSpine={{ source, defaultAnimation: 'daiji' }} />
);

/**
 * The boxers' node has no height, so its pinned top of 294 is the very line from which they are
 * placed, 7 below the top of the large match. Coming last, they are drawn over its cases.
 */
export default themed('guild', (
  <Screen name="guildWarFightInfoView">
    <Backdrop place="rooftops" />
    {pinned({ top: 30 }, <Title text="对战表" width={300} />)}
    {pinned({ top: 34, right: 16 }, <CloseButton />)}
    {pinned({ top: 132 }, <TabBar name="round_tab_bar" width={700} height={62} gap={4} tab={<Tab width={96} height={62} size={23} />} />)}
    {pinned({ top: 287 }, match(OWN, 'first_match'))}
    {pinned({ top: 490, bottom: 24 }, (
      <List
        name="match_list"
        width={700}
        height={1000}
        gap={6}
        padding={14}
        item={match(OTHERS)}
        empty={<EmptyScene scene="bed" text="这一轮还没有开始匹配" button="去布阵" color="#FFFFFF" />}
      />
    ))}
    {pinned({ top: 294 }, (
      <node width={720} height={0}>
        {boxer('l', 'guild_war/new_spine/lanxiaojiqiren/lanxiaojiqiren')}
        {boxer('r', 'guild_war/new_spine/hongxiaojiqiren/hongxiaojiqiren')}
      </node>
    ))}
  </Screen>
));
