/*
 * Lays out a two-part album screen: a scrolling grid of cards, and over it a cover that stays at
 * the top with level, grade and progress. The tree is static; labels without text and pictures
 * without a source wait to be filled at run time. The photo element is handed to the list as its
 * item template. The cover comes after the list among the children, so it is drawn over cards
 * scrolling beneath it.
 */
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { Picture } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { grade, TakeAll } from '#parts/TaskStreet';
import { Caption, Text } from '#parts/Text';

const ALBUM = 'task/new_ui/album';
/**
 * Height of the cover's holder, and also what sets the list's start: the list is pinned at 286 - 6
 * = 280, so it tucks 6 units under the cover and no gap shows.
 */
const COVER = 286;

/**
 * Some parts share one place, so what is visible decides how the card reads. The dark picture has
 * the size and position of the photo and comes later, hence hides it while shown. lb_progress and
 * lb_date both sit at y -112, as do, nearly, the button and the stamp; shown together they would
 * overlap.
 */
const photo = (
  <node width={332} height={356} AlbumPhoto={{}}>
    <node name="root_noode" width={324} height={340}>
      <Picture name="item_bg" width={324} height={340} />
      <Picture name="photo" width={292} height={172} x={-2} y={66} />
      <Picture name="undeveloped" source={`${ALBUM}/dark`} width={292} height={172} x={-2} y={66} />
      <Picture name="tape" width={112} height={40} x={-2} y={158} />
      <Text name="lb_info" size={25} x={-2} y={-47} width={288} height={52} />
      <Bar name="progress_bar" width={150} height={20} x={-70} y={-88} />
      <Text name="lb_progress" size={20} x={-70} y={-112} width={150} height={26} />
      <Text name="exp_lb" size={20} color={SOFT_INK} x={-70} y={-138} width={150} height={26} />
      <Text name="lb_date" size={26} color={SOFT_INK} x={-62} y={-112} width={170} height={36} />
      <SmallButton name="go_btn" width={128} height={66} size={26} x={78} y={-112} />
      <Item name="base_item_node" size={76} x={104} y={8} />
      {grade}
      <Picture name="gone_img" source="task/new_ui/ui/stamp" width={104} height={104} x={84} y={-104} />
    </node>
  </node>
);

/**
 * Two cards of 332 and the gap of 12 take 676 of the list's 692. The cover picture, 420 high at y
 * 67, ends at -143, flush with its 286-high holder, and rises 134 above it.
 */
export default (
  <Screen name="achievement_task_view">
    <Picture source={`${ALBUM}/page`} width={720} height={1500} />
    {pinned({ top: COVER - 6, bottom: 112 }, (
      <List
        name="list_task"
        type="grid"
        width={692}
        height={888}
        gapX={12}
        gapY={4}
        padding={18}
        item={photo}
        emptyText="相册还是空的，出门走走吧"
        leads={Module.HangUpSystem}
      />
    ))}
    <TakeAll />
    <node width={720} height={COVER} Widget={{ top: 0 }}>
      <Picture source={`${ALBUM}/cover`} width={720} height={420} y={67} />
      <Picture source={`${ALBUM}/rosette`} x={-268} y={-38} />
      <Caption name="cur_level_lb" size={44} color="#8A4B12" outline={0} x={-268} y={-24} width={76} height={56} />
      <node x={28} y={-12} width={430} height={40} Layout={{ type: 'row', align: 'center', gapX: 6 }}>
        <Caption name="grade_lb1_1" size={25} />
        <Caption name="grade_lb1_2" size={32} color="#FFE27A" />
        <Caption name="grade_lb1_3" size={25} />
      </node>
      <Bar name="taskProgressBar" width={400} height={24} x={28} y={-56} />
      <node x={28} y={-94} width={430} height={34} Layout={{ type: 'row', align: 'center' }}>
        <Caption name="grade_lb2_1" size={24} />
        <Caption name="grade_lb2_2" size={24} color="#FFE27A" />
        <Caption name="grade_lb2_3" size={24} />
      </node>
      <node name="icon" width={104} height={104} x={288} y={-52} GrayEffect={{}}>
        <Picture source="shuzhi/item_wrapped-gift" width={96} height={96} />
      </node>
    </node>
  </Screen>
);
