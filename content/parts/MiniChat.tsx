import { RedDot } from '#parts/Pieces';
import type { NodeProperties } from '#prefab/vocabulary';

/** A message of two lines, and the least that one takes. */
const MESSAGE = { high: 50, low: 32 };

/** The newest lines of a channel on another screen; a tap opens the chat. Code gives it to a `GuildChatView`. */
export function MiniChat({ width = 380, height = 60, opacity = 200, ...place }: NodeProperties) {
  const inner = width - 72;
  const isLow = height - 10 < 2 * MESSAGE.high;
  const visible = isLow ? MESSAGE.high : height - 8;
  // Where there is room for one message, nothing of the one before it looks in.
  const gapY = isLow ? MESSAGE.high - MESSAGE.low : 0;
  const line = (
    <node name="chat_mini_info_item" width={inner} height={32} GuildMiniChatItemComp={{}}>
      <node
        name="content_lb"
        width={inner}
        GameRichText={{ fontSize: 20, bold: true, outlineWidth: 2, outlineColor: '#1E0F3A' }}
        Widget={{ left: 0, top: 0 }}
      />
    </node>
  );
  return (
    <node width={width} height={height} {...place}>
      <node
        width={width}
        height={height}
        opacity={opacity}
        GameSprite={{ source: `resources/ui/kit/${isLow ? 'pill_dark' : 'card_dark'}`, type: 'sliced' }}
      />
      <node width={38} height={38} x={32 - width / 2} GameSprite={{ source: 'shuzhi/item_speech-balloon' }} />
      <node name="chat_mini_scr" width={inner} height={visible} x={24} Mask={{}} ScrollView={{}} ListView={{}}>
        <node name="content" width={inner} height={visible} anchorY={1} y={visible / 2} Layout={{ type: 'column', gapY, fit: true }}>
          {{ ...line, name: 'item' }}
        </node>
      </node>
      <node name="rpParent" x={width / 2 - 228} y={height / 2 - 46} active={false}>
        <RedDot name="notice_img_obj" />
      </node>
    </node>
  );
}
