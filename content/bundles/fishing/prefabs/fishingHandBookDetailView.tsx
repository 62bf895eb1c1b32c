/*
 * Presents the fish book: a two-column grid of pages on an open book, with a chapter menu that
 * drops over it and an activation effect on top. The page and chapter templates carry their own
 * components, while the screen holds the shared header, progress bar and next button. Later
 * siblings draw over earlier ones, so block_click_node lies above the pages but below gp_chapters
 * and can catch taps outside the menu. In a page, btn_active and img_active share one position, so
 * they are meant to be seen one at a time.
 */
import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { Taken } from '#parts/Activity';
import { SmallButton } from '#parts/Button';
import { dotted } from '#parts/hub/dotted';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar, RedDot } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/**
 * The prefix already ends in the book folder, so the book's own picture, `${UI}/book`, resolves to
 * fishing/new_ui/book/book. Shared icons come through KIT instead.
 */
const UI = 'fishing/new_ui/book';
/**
 * Ink for the fish's story text only; the other labels on a page set their own colours.
 */
const WRITTEN = '#4A3A2A';

/** The fish is larger than its frame. */
const page = (
  <node width={340} height={318} FishingHandBookItemRenderComponent={{}}>
    <Picture name="img_page" width={324} height={170} y={64} />
    <Picture name="img_bubbles" source={`${UI}/bubbles`} x={-118} y={84} />
    <node name="img_fish" width={190} height={190} x={8} y={72} GameSprite={{}} />
    <Caption name="lb_unknown" text="?" size={54} outline={6} color="#BFE4F4" x={8} y={66} />
    <node name="img_ruler" x={-86} y={2}>
      <Picture source={`${UI}/ruler`} />
      <Text name="lb_size" size={21} color="#5A3208" y={-4} width={112} height={28} />
    </node>
    <node name="gp_count" x={140} y={132} angle={-8}>
      <Picture source={`${UI}/count`} />
      <Caption name="lb_count" size={22} outline={3} outlineColor="#7A1018" width={56} height={30} />
    </node>
    <node name="img_tape" width={170} height={44} x={-82} y={142} angle={3} GameSprite={{ source: `${UI}/tape`, type: 'sliced' }} />
    <Text name="lb_fish" size={25} color="#5A3208" x={-82} y={142} width={142} height={36} />
    <Text name="lb_story" size={22} color={WRITTEN} align="left" x={-154} y={-56} width={308} height={62} />
    <Text name="lb_lesson" size={24} align="left" x={-154} y={-120} width={166} height={34} color="#FFFFFF" />
    {dotted(<SmallButton name="btn_active" text="激 活" color="green" size={28} width={134} height={74} x={88} y={-118} />)}
    <Taken name="img_active" text="已激活" ink="#C8384A" x={88} y={-118} />
  </node>
);

/**
 * Six of these rows with five gaps of 4 come to 452, so six chapters fit the menu list's height of
 * 460 and more have to scroll. The whole row is the button, and the red dot sits in its upper
 * right corner.
 */
const chapter = (
  <node width={320} height={72} GameButton={{}} FishingHandBookChapterItem={{}}>
    <Surface piece="btn_small_dark" width={316} height={66} />
    <Caption name="lb_chapter" size={25} y={2} width={290} height={38} />
    <RedDot x={146} y={24} />
  </node>
);

/**
 * The groups with height 0 are pinned to an edge, so a child's y reads as its distance from that
 * edge: the title at -48 is 48 below the top. The book is pinned at 164 and 40, the scroll area at
 * 206 and 82, which keeps the pages 42 inside the book at both ends on any screen height. The
 * chapter menu is 480 high and centred at -240 under a pin of 190, so its top edge lies exactly at
 * 190, just below btn_list. Move the button and the menu together.
 */
export default themed('water', (
  <Screen name="fishingHandBookDetailView">
    <node width={720} height={1600} Widget={{ top: 0 }} GameSprite={{ source: `${UI}/jetty` }} />
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Picture source={`${UI}/puddle`} anchorY={0} />
    </node>
    {pinned({ top: 164, bottom: 40, centerX: 0 }, <node width={720} GameSprite={{ source: `${UI}/book`, type: 'sliced', sizeMode: 'custom' }} />)}
    <node name="scrollNode" width={700} height={980} Widget={{ top: 206, bottom: 82, centerX: 0 }}>
      {pinned({ top: 0, bottom: 0, centerX: 0 }, <List name="list_book" type="grid" item={page} gap={0} padding={14} width={682} height={980} />)}
    </node>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Title text="鱼类图鉴" width={236} y={-48} />
      <CloseButton x={308} y={-52} />
      <node name="btn_list" width={252} height={80} x={-212} y={-144} GameButton={{}}>
        <Surface piece="btn_brown" width={252} height={70} />
        <Caption name="lb_name" size={28} outline={5} x={-14} y={3} width={180} height={42} />
        <Picture source={`${KIT}/arrow_down`} width={36} height={36} x={96} />
      </node>
      <Caption name="progress_lb" size={24} outline={4} x={72} y={-126} width={240} height={34} />
      <Bar name="fish_progress_bar" color="green" width={240} height={22} x={72} y={-158} dark />
      <node name="btn_next" width={94} height={80} x={290} y={-144} GameButton={{}}>
        <Surface piece="btn_yellow" width={92} height={74} />
        <Picture source={`${KIT}/arrow_right`} width={50} height={50} y={4} />
      </node>
    </node>
    <node name="block_click_node" width={720} height={1280} active={false} GameButton={{ Scale: 1 }} Widget={{ top: 0, bottom: 0 }} />
    <node width={720} height={0} Widget={{ top: 190 }}>
      <node name="gp_chapters" x={-168} y={-240}>
        <Surface piece="card_dark" width={344} height={480} />
        <List name="list_chapter" item={chapter} gap={4} width={330} height={460} />
      </node>
    </node>
    <node name="active_effect" scale={1.6} active={false} GameSpine={{ source: 'fishing/spine/ui_jhcg/ui_jhcg' }} />
    <Caption name="lb_active_success" text="激活成功" size={46} outline={6} color="#FFF3A0" opacity={0} />
  </Screen>
));
