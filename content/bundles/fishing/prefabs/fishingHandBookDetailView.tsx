import { themed } from '#content/parts/themed';
import { KIT, SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar, Card, RedDot } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

const page = (
  <node width={590} height={154} FishingHandBookItemRenderComponent={{}}>
    <Card width={590} height={150} />
    <Picture name="img_page" width={122} height={122} x={-218} />
    <node name="img_fish" width={132} height={132} x={-218} y={2} GameSprite={{}} />
    <Text name="lb_fish" size={27} align="left" x={-144} y={48} width={170} height={36} />
    <Text name="lb_record" size={22} color={SOFT_INK} align="right" x={284} y={48} width={256} height={30} />
    <Text name="lb_story" size={22} color={SOFT_INK} align="left" x={-144} y={2} width={290} height={62} />
    <Text name="lb_lesson" size={23} align="left" x={-144} y={-50} width={260} height={32} color="#FFFFFF" />
    <SmallButton name="btn_active" text="激 活" color="green" width={126} height={72} x={218} y={-28} />
    <Picture name="img_active" source={`${KIT}/check_on`} width={48} height={48} x={240} y={-40} />
  </node>
);

const chapter = (
  <node width={320} height={72} GameButton={{}} FishingHandBookChapterItem={{}}>
    <Surface piece="btn_small_dark" width={316} height={66} />
    <Caption name="lb_chapter" size={25} y={2} width={290} height={38} />
    <RedDot x={146} y={24} />
  </node>
);

export default themed('water', (
  <Panel name="fishingHandBookDetailView" title="鱼类图鉴" width={660} height={1120}>
    <node name="btn_list" width={330} height={80} x={-128} y={436} GameButton={{}}>
      <Surface piece="btn_small_brown" width={330} height={68} />
      <Caption name="lb_name" size={28} x={-14} y={2} width={256} height={42} />
      <Picture source={`${KIT}/arrow_down`} width={36} height={36} x={136} />
    </node>
    <node name="btn_next" width={80} height={80} x={250} y={436} GameButton={{}}>
      <Picture source={`${KIT}/arrow_right`} width={56} height={56} />
    </node>
    <Caption name="progress_lb" size={23} x={130} y={456} width={170} height={30} />
    <Bar name="fish_progress_bar" color="green" width={160} height={18} x={130} y={426} />
    <node name="scrollNode" y={-50}>
      <List name="list_book" item={page} gap={6} width={600} height={904} />
    </node>
    <node name="block_click_node" width={720} height={1280} active={false} GameButton={{ Scale: 1 }} />
    <node name="gp_chapters" x={-128} y={156}>
      <Surface piece="card_dark" width={344} height={480} />
      <List name="list_chapter" item={chapter} gap={4} width={330} height={460} />
    </node>
    <node name="active_effect" scale={1.6} active={false} GameSpine={{ source: 'fishing/spine/ui_jhcg/ui_jhcg' }} />
    <Caption name="lb_active_success" text="激活成功" size={46} outline={6} color="#FFF3A0" opacity={0} />
  </Panel>
));
