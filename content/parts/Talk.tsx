/*
 * Lays out a chat screen: street fronts at both sides, a list of lines between them, and a strip
 * at the bottom with the emoji button, the input, the send button and an emoji grid that starts
 * hidden. Rows and cells are written once as constants and handed to the lists as `item`. Siblings
 * are drawn in the order in which they stand, so the caller's `children` cover the list but lie
 * under the bottom strip and the close button.
 */
import { pinned } from '#content/parts/pinned';
import { BigButton, SmallButton } from '#parts/Button';
import { Input } from '#parts/Input';
import { Items, List } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';
import type { Children } from '#prefab/vocabulary';

const UI = 'chat/new_ui';
/**
 * The list has no gap, so this is also the distance from one line to the next: three lines take
 * 393. The touch area is 8 lower, which leaves 4 untouched at the top and bottom of each line.
 */
const STOREY = 131;
/**
 * Serves both as the height of the bottom strip and as the lower inset of the list, so that the
 * list ends where the strip begins.
 */
const SILL = 156;

/** A line, said out of a window; its other parts move to the side of whoever speaks. */
const storey = (
  <node width={720} height={STOREY} GuildChatItemComp={{}}>
    <Picture name="img_left" x={-297} />
    <Picture name="img_right" x={297} scaleX={-1} />
    <node name="img_washing" width={150} height={60} y={34} GameSprite={{}} Widget={{ left: 106 }} />
    <node name="touchArea" width={480} height={STOREY - 8} />
    <node name="playerHead_node" width={84} height={84} Widget={{ left: 12, top: 10 }} GameButton={{}} PlayerHeadDataComponent={{}}>
      <Picture name="avatar" width={96} height={96} />
    </node>
    <node name="img_flowers" width={110} height={36} y={-38} GameSprite={{ source: `${UI}/flowers` }} Widget={{ left: 0 }} />
    <node
      name="player_name_lb"
      width={340}
      height={30}
      y={44}
      Widget={{ left: 120 }}
      GameLabel={{ fontSize: 22, color: '#FFE3B0', bold: true, align: 'left', outlineWidth: 3, outlineColor: '#2A1440' }}
    />
    <node name="content_bg" width={200} height={42} anchorY={1} y={25} GameSprite={{ type: 'sliced' }} Widget={{ left: 110 }} />
    <node name="content_lb" width={396} anchorY={1} y={18} GameRichText={{ fontSize: 22, color: '#4A2A2A', bold: true }} Widget={{ left: 136 }} />
    {pinned({ left: 400 }, <SmallButton name="btn_jubao" text="举报" color="red" width={92} height={48} size={22} y={4} />)}
  </node>
);

/**
 * Five cells fit across the 532 of the grid (5 × 104 + 4 × 2 = 528) and three rows into its 276 (3
 * × 88 + 2 × 2 = 268). A larger cell or gap costs a column or a row.
 */
const emoji = (
  <node width={104} height={88} ChatEmojiItem={{}}>
    <Picture name="img_emoji" width={72} height={72} />
  </node>
);

/** The lane at night, and the sill on which the player leans; `children` hang over it, so far down as `above` says. */
export function Talk({ name, above, children }: { name: string; above: number; children?: Children }) {
  // The picture stands on its lower edge at -10, which is where the 120 high caption box around
  // -70 begins, so the two meet whatever the height of the picture.
  const empty = (
    <node name="emptyTip">
      <Picture source="resources/ui/props/idler-hero_43-mailbox" anchorY={0} y={-10} />
      <Caption name="lb_empty" text="打个招呼吧" size={26} y={-70} width={420} height={120} />
    </node>
  );
  // `above` sets the height of the top node and the upper inset of the list; both must get the
  // same number. The fronts are centred at ±297 with a width of 126, which brings them flush to
  // the edges at ±360; the side pictures of each line use the same ±297. The new message tip waits
  // at x 1440, far outside the view, and shows only once its x is changed.
  return (
    <Screen name={name}>
      <node name="black_bg" width={720} height={above} Widget={{ top: 0, left: 0, right: 0 }} />
      <Picture source={`${UI}/lane`} width={720} height={1600} />
      <node width={126} height={1600} x={-297} GameSprite={{ source: `${UI}/facade`, type: 'tiled' }} />
      <node width={126} height={1600} x={297} scaleX={-1} GameSprite={{ source: `${UI}/facade`, type: 'tiled' }} />
      {pinned({ top: above, bottom: SILL, inSight: true }, <List name="chat_scr" width={720} height={900} gap={0} item={storey} empty={empty} />)}
      {children}
      <node name="new_msg_tip" width={240} height={80} y={-430} x={1440}>
        <node width={206} height={48} x={10} GameSprite={{ source: 'resources/ui/kit/btn_small_blue', type: 'sliced' }} />
        <Caption text="有新消息" size={24} x={22} width={150} height={34} />
        <Picture source={`${UI}/dove`} x={-96} y={12} />
      </node>
      <node width={720} height={SILL} Widget={{ bottom: 0, left: 0, right: 0, inSight: true }}>
        <Picture source={`${UI}/sill`} y={-90} />
        <Picture source={`${UI}/sill`} y={-2} />
        <node name="gp_say" width={720} height={90}>
          <node name="emoji_btn" width={84} height={84} x={-302} y={-8} GameButton={{}}>
            <node width={84} height={84} GameSprite={{ source: 'resources/ui/kit/tile', type: 'sliced' }} />
            <Picture source={`${UI}/emoji/bq_icon_expression01`} width={60} height={60} y={4} />
          </node>
          <Input name="input_edt" placeholder="说点什么…" width={392} height={80} x={-52} y={-8} />
          <BigButton name="send_btn" text="发 送" size={34} width={188} height={84} x={252} y={-8} />
        </node>
        <node name="chat_emoji_gp" width={560} height={300} y={240} active={false}>
          <node width={560} height={300} GameSprite={{ source: 'resources/ui/kit/panel', type: 'sliced' }} />
          <Items name="list_emoji" type="grid" width={532} height={276} gap={2} align="center" item={emoji} />
        </node>
      </node>
      <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0, inSight: true }}>
        <CloseButton name="close_btn" x={308} />
      </node>
    </Screen>
  );
}
