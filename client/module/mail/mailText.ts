import { LangParser } from '#client/config/LangParser';
import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { MailLO } from '#client/config/lo/MailLO';
import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { EncodeUtils } from '#client/core/utils/EncodeUtils';
import { i18n } from '#client/extension/i18n/i18n';
import { withParticles } from '#client/extension/i18n/particles';
import { logger } from '#client/extension/log/logger';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import {
  EMailStatus_Mail_Enum as Status,
  EMailType_Mail_Enum as Kind,
  EMailValueType_Mail_Enum as Value,
  type MailInfo_Mail_S2C as MailInfo,
} from '#client/proxy/proto/MailProto';
import { FIRST_PLAYER } from '#client/rules/player';
import { escapeMarkup, parseMarkup } from '#engine/text/markup';

const OWN_TEXT: readonly number[] = [Kind.EMailTypeReward, Kind.EMailTypeSystem, Kind.EMailTypePersonalMessage];
const LONGEST_PREVIEW = 30;

export const isUnread = ({ status }: MailInfo): boolean => (status ?? Status.EMailStatusUnread) === Status.EMailStatusUnread;
export const isPets = ({ key }: MailInfo): boolean => key === Kind.EMailTypeFriendPet;

/** Null for what isn't JSON: a letter that somebody has spoiled shows less, and the others show all. */
function parsed(text: string | undefined): unknown {
  try {
    return JSON.parse(text || 'null');
  } catch {
    return null;
  }
}

export function attachmentsOf({ attachs }: MailInfo): RewardTriple[] {
  const entries = parsed(attachs);
  return Array.isArray(entries) ? entries : [];
}

/** Whether the letter's attachments are a list at all, be it an empty one. */
export const hasAttachmentList = ({ attachs }: MailInfo): boolean => Array.isArray(parsed(attachs));

export const purchaseOf = ({ ext }: MailInfo): unknown => (parsed(ext) as { orderId?: unknown } | null)?.orderId;

export function titleOf({ key = 0, theme, fromPlayer }: MailInfo): string {
  if (theme) return theme;
  return fromPlayer ? i18n`${fromPlayer.name}的来信` : MailLO.get(key)?.theme ?? '';
}

/** What the letter itself says, besides the text that its kind has. Only players write in a language of their own. */
export function ownTextOf({ content, fromPlayer }: MailInfo): string {
  const text = (content ?? '').replaceAll('&#039;', "'").replace(/\\+'/g, "'");
  const written = String((parsed(text) as unknown[] | null)?.[0] || '');
  return fromPlayer && fromPlayer.playerId >= FIRST_PLAYER ? written : i18n(written);
}

export const bodyOf = (mail: MailInfo): string => contentText(mail.key ?? 0, mail.propertys ?? '', ownTextOf(mail));

/** Empty for a letter that holds something: its row shows that. */
export function previewOf(mail: MailInfo): string {
  if (attachmentsOf(mail).length) return '';
  const text = [...parseMarkup(bodyOf(mail)).map((run) => ('text' in run ? run.text : '')).join('')];
  return text.length > LONGEST_PREVIEW ? `${text.slice(0, LONGEST_PREVIEW).join('')}...` : text.join('');
}

/** The rich text of a letter: its kind's template, or its own, with the values and links put in. */
export function contentText(kind: number, propertys: string, ownText: string): string {
  const row = MailLO.get(kind);
  if (!row) {
    logger.error(`未找到 key=${kind} 邮件配置`);
    return '';
  }
  if (!propertys) {
    logger.error(`propertys解析错误： ${propertys}`);
    return '';
  }
  const template = EncodeUtils.decodeWebStr(OWN_TEXT.includes(row.key) ? ownText : row.content);
  // A player's text is nothing but text, and leads nowhere.
  return row.key === Kind.EMailTypePersonalMessage ? escapeMarkup(template) : withLinks(filled(template, parsed(propertys)));
}

/** Each value brings the space before it along. */
function filled(template: string, values: unknown): string {
  if (!Array.isArray(values)) return template;
  const gap = (index: number): RegExp => new RegExp(` ?\\$\\{${index}\\}`);
  return withParticles(values.reduce<string>((text, value, index) => (value ? text.replace(gap(index), () => shown(value)) : text), template));
}

function shown([kind, value]: [Value, any]): string {
  if (kind === Value.EMailValueTypeText) return ` ${plain(value)}`;
  if (kind === Value.EMailValueTypeCode) return (value as RewardTriple[]).map(entityText).join('');
  return kind === Value.EMailValueTypeCommon ? commonText(value) : '';
}

function entityText([type, code, num]: RewardTriple): string {
  const { name = '', color = 0 } = GeneralConfig.getEntityConfigByCode(type, code) ?? {};
  return `<color=${COLOR_2_FONT_COLOR[color]}> ${name}</color> x${num}`;
}

function commonText([text, code, type]: [text: string, code: number, type: Entity]): string {
  if (!type) return ` ${plain(LangParser.getSent(text))}`;
  if (type === Entity.EEntityTypePlayer) return ` ${plain(text)}`;
  if (type === Entity.EEntityTypeCan) return ` ${FriendCansLO.get(code)?.name ?? ''}`;
  if (type === Entity.EEntityTypeHero) return ` ${HeroModule.Ins.getHeroNameFromCode(code) ?? ''}`;
  return type === Entity.EEntityTypeItem ? ` ${ItemLO.get(code)?.name ?? ''}` : '';
}

/** Names that players chose make neither marks nor links. */
const plain = (text: unknown): string => escapeMarkup(String(text)).replaceAll('[', '&#91;');

/** `[text](address)` */
function withLinks(text: string): string {
  let done = '';
  let rest = text;
  for (;;) {
    const label = getText(rest);
    const link = label.handled ? getLink(rest, label.finalIndex) : null;
    if (!link?.handled) return done + rest;
    const param = JSON.stringify(link.str).replaceAll("'", '&#39;');
    done += `${rest.slice(0, label.startIndex)}<u><color=79CEFF><on click='openURL' param='${param}'>${label.str}</on></color></u>`;
    rest = rest.slice(label.finalIndex + 1, link.startIndex - 1) + rest.slice(link.finalIndex + 1);
  }
}

export type Found = { str: string; startIndex: number; finalIndex: number; handled: boolean };

/** The first text in brackets, without those of a picture: `![…]`. */
export function getText(text: string): Found {
  const startIndex = text.search(/(?<!!)\[/);
  if (startIndex < 0) return { str: '', startIndex: 0, finalIndex: 0, handled: false };
  const end = closing(text, startIndex + 1, '[', ']');
  return { str: text.slice(startIndex + 1, end < 0 ? undefined : end), startIndex, finalIndex: Math.max(end, 0), handled: end >= 0 };
}

/** The first text in parentheses behind a closing bracket. */
export function getLink(text: string, finalIndex: number): Found | null {
  const startIndex = text.indexOf('(', finalIndex + 1) + 1;
  if (!startIndex) return null;
  const end = closing(text, startIndex, '(', ')');
  return { str: end < 0 ? '' : text.slice(startIndex, end), startIndex, finalIndex: end, handled: end >= 0 };
}

/** Where what has been opened before `from` closes; -1 when it doesn't. */
function closing(text: string, from: number, open: string, close: string): number {
  let depth = 1;
  for (let at = from; at < text.length; at++) {
    if (text[at] === open) depth++;
    else if (text[at] === close && --depth === 0) return at;
  }
  return -1;
}
