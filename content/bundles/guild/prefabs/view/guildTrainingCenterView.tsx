/*
 * Lays out the training pond. Above is a field of posts with a student on them; below is a wooden
 * board with the chosen skill, its gains, the buttons for learning and the tabs for professions;
 * along the top are the title, a progress ring, the grade tabs and the reset button. The posts
 * come from a small table: `ROWS` is flattened into `PLACES`, and `post` turns each place into a
 * node. `gain` and `step` are smaller pieces used on the board.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Items } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { IconTile, RedDot } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

const UI = 'guild/new_ui/guildSkill';

/** The nearest first. */
const ROWS: { y: number; scale: number; at: number[] }[] = [
  { y: -52, scale: 1.1, at: [-210, 0, 210] },
  { y: 56, scale: 1.02, at: [-276, -92, 92, 276] },
  { y: 156, scale: 0.96, at: [-194, 0, 194] },
  { y: 248, scale: 0.86, at: [-260, -98, 98, 260] },
];
/**
 * One entry for each x in a row, in the order of the table: 3 + 4 + 3 + 4 = 14 places, nearest row
 * first and from left to right. The index gives the post its name, so inserting an x renumbers all
 * the posts after it.
 */
const PLACES = ROWS.flatMap(({ y, scale, at }) => at.map((x) => ({ x, y, scale })));

/**
 * `y` has to follow the spread, or the place's own `y` would win. Taking off 53 × scale puts the
 * place's point 53 of the post's own units above its centre, near its top edge at 65, whatever the
 * scale. For post1 that is -52 - 53 × 1.1 = -110.3.
 */
const post = (place: (typeof PLACES)[number], i: number) => (
  <node name={`post${i + 1}`} width={108} height={130} {...place} y={place.y - 53 * place.scale} GuildSkillPost={{}}>
    <Picture name="img_post" />
    <Picture name="img_sign" width={46} height={46} y={12} />
    <Caption name="lb_level" size={24} outline={4} y={-26} width={96} height={34} />
    <RedDot name="img_red" x={40} y={52} />
  </node>
);

/**
 * Two of these with a gap of 2 take 122 of the 124 that list_attr is high. From left to right they
 * read name, old value, arrow, new value.
 */
const gain = (
  <node width={692} height={60} AttrItemForXLZXComp={{}}>
    <Picture source={`${UI}/slat`} />
    <Picture name="img_icon" width={42} height={42} x={-298} />
    <Text name="lb_name" size={26} align="left" x={-264} width={210} height={38} />
    <Text name="lb_from" size={27} align="right" x={74} width={120} height={38} />
    <Picture name="img_arrow" source="resources/ui/kit/arrow_right" width={44} height={44} x={124} />
    <Text name="lb_to" size={29} color="#1F6A18" align="right" x={316} width={150} height={40} />
  </node>
);

/**
 * The sign is drawn as text, not as a picture. The buttons at -296 and -128 are 84 wide, just like
 * lb_count between them at -212, so the three touch edge to edge.
 */
const step = (name: string, icon: string, x: number) => (
  <node name={name} width={84} height={84} x={x} GameButton={{}}>
    <Surface piece="btn_blue" width={84} height={84} />
    <Caption text={icon} size={54} outline={4} outlineColor="#1D4A86" y={4} />
  </node>
);

/**
 * The posts are reversed only after `post` has numbered them: post14 is drawn first and post1
 * last, so near posts cover far ones while the names still count from the front. The student comes
 * after them all and stands on top. In the board, lb_state lies on the same band as gp_learn, so
 * the two can't both be read at once. The ring's fill starts a quarter turn round and has a range
 * of 0, so it begins empty. tab_profession has room for six tabs: 6 × 114 + 5 × 4 = 704 of 712.
 */
export default (
  <Screen name="guildTrainingCenterView">
    <node width={720} height={400} anchorY={1} y={-198} GameSprite={{ source: 'activity/new_ui/hub/paint', color: '#145372', sizeMode: 'custom' }} />
    <Picture source={`${UI}/pond`} y={300} />
    <Picture name="img_dusk" source={`${UI}/dusk`} y={520} />
    <node name="gp_posts" width={720} height={600}>
      {PLACES.map(post).toReversed()}
      <node name="student" width={10} height={10} anchorY={0} scale={0.9} RoleSpine={{ defaultAnimation: 'daiji' }} />
      <node name="lesson" scale={0.7} GameSpine={{}} active={false} />
    </node>
    <node width={720} height={480} Widget={{ bottom: 0, left: 0, right: 0 }}>
      <Picture source={`${UI}/wood`} anchorY={1} y={240} />
      <Picture source={`${UI}/slat`} y={180} />
      <Text name="lb_skill" size={35} color="#7A2A0A" y={182} width={300} height={48} />
      <Text name="lb_level" size={26} color={SOFT_INK} align="right" x={316} y={181} width={150} height={36} />
      <Items name="list_attr" type="column" width={692} height={124} y={86} gap={2} item={gain} />
      <Picture source={`${UI}/cord`} x={-112} y={148} />
      <Picture source={`${UI}/cord`} x={168} y={148} />
      <node name="gp_learn" y={-8}>
        {step('btn_less', '−', -296)}
        <Caption name="lb_count" size={35} x={-212} width={84} height={48} />
        {step('btn_more', '+', -128)}
        <Picture name="img_cost" width={44} height={44} x={-48} />
        <Caption name="lb_cost" size={25} align="left" x={-22} width={122} height={36} />
        <BigButton name="btn_learn" text="升级" size={44} width={234} height={102} x={224} />
      </node>
      <Caption name="lb_state" size={30} color="#FFE9A8" y={-4} width={640} height={50} />
      <Surface piece="menu_bar" width={720} height={130} y={-176} />
      <TabBar
        name="tab_profession"
        y={-172}
        width={712}
        height={104}
        gap={4}
        tab={
          <node width={114} height={104} GameButton={{ ClickSound: 'UI_Click1' }} TabBarItemComponent={{ groundNormal: '', groundSelected: '' }}>
            <Surface name="background" piece="tab_off" width={114} height={104} />
            <Picture name="icon" width={54} height={54} y={16} />
            <Caption name="text" size={24} y={-32} width={106} height={34} />
            <node name="noticeParent" x={42} y={40} active={false}>
              <RedDot name="notice_img_obj" />
            </node>
            <Picture name="foreground" y={54} />
          </node>
        }
      />
    </node>
    <node width={720} height={320} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title width={220} y={110} />
      <node name="pro_learned" width={112} height={112} x={-146} y={12} CircleProgressBar={{}}>
        <Picture source={`${UI}/ring_back`} />
        <node name="bar" width={112} height={112} GameSprite={{ source: `${UI}/ring`, type: 'filled', fillType: 'radial', fillStart: 0.25, fillRange: 0 }} />
        <Caption name="lb_learned" size={22} width={78} height={30} />
      </node>
      <node name="btn_help" width={72} height={72} x={-308} y={108} GameButton={{}}>
        <Picture source="resources/ui/kit/help" />
      </node>
      <CloseButton x={308} y={108} />
      <TabBar name="tab_grade" type="column" x={-284} y={-40} width={140} height={190} gap={14} tab={<Tab width={138} height={82} size={32} />} />
      <IconTile name="btn_reset" x={304} y={2} icon="resources/ui/kit/icon_again" text="重置" />
    </node>
  </Screen>
);
