import { LangParser } from '#client/config/LangParser';
import { BroadcastLO } from '#client/config/lo/BroadcastLO';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { withParticles } from '#client/extension/i18n/particles';
import type { SChatMsg_Chat_S2C as ChatMsg } from '#client/proxy/proto/ChatProto';
import type { NewsValue } from '#client/rules/chat';
import { escapeMarkup } from '#engine/text/markup';

/** A piece of rich text; with parameters it is a link. */
export type TextElement = { text: string; color: string; params: readonly unknown[] };

/** Without a colour a text has that of whoever shows it. */
const OWN_COLOR = '';

export function makeTextStyle(text = '', color = 'ffffff', params: readonly unknown[] = []): TextElement {
  return { text, color, params };
}

/** "/07" stands for a picture. */
const withEmojis = (text: string): string =>
  text.replace(/\/(?!00)(\d\d)/g, (_code, number) => `<img src="chat/new_ui/emoji/bq_icon_expression${number}" width=26 height=26 />`);

export function textFlow2BBCode(elements: readonly TextElement[], outlineWidth = 2): string {
  const text = elements.map((element) => {
    const shown = withEmojis(element.text);
    if (!element.params.length) return element.color ? `<color=#${element.color}>${shown}</color>` : shown;
    return `<u><on click="onLinkJump" param="${JSON.stringify(element.params)}"><color=${element.color}>${shown}</color></on></u>`;
  }).join('');
  return outlineWidth > 0 ? `<outline width=${outlineWidth} color=#000000>${text}</color>` : text;
}

/** What players write is text and emojis, nothing else. Where a broadcast is meant, its text has gaps for the values. */
export function getTextFlow({ content = '', broadcastId }: ChatMsg): string {
  const row = broadcastId ? BroadcastLO.get(broadcastId) : null;
  return textFlow2BBCode([makeTextStyle(row ? filled(row.text, content) : escapeMarkup(content), OWN_COLOR)], 0);
}

function filled(text: string, content: string): string {
  const values = JSON.parse(content || '[]') as NewsValue[];
  return withParticles(text.replace(/\$\{(\d+)\}/g, (_gap, index) => {
    const value = values[Number(index)] ?? '';
    if (typeof value === 'number') return NumberFormatUtils.formatNumStyle1(value);
    return escapeMarkup(typeof value === 'string' ? value : LangParser.getSent(value[0]));
  }));
}
