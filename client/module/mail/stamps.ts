import { avatarPicture } from '#client/module/player/avatar';
import { EMailType_Mail_Enum as Kind, type MailInfo_Mail_S2C as MailInfo } from '#client/proxy/proto/MailProto';

/** By words in the names of the kinds; the first that fits decides. */
const PORTRAITS: [words: RegExp, head: string][] = [
  [/Pet/, 'hero_40'],
  [/GuildKill|Boss/, 'creep_42000101'],
  [/Guild/, 'hero_10'],
  [/Arena|Qualifying|Champion|War/, 'hero_12'],
  [/Recharge|Card|Vip|Order|Gift/, 'hero_43'],
  [/Activity|Zone|Welfare/, 'hero_5'],
  [/AutoMerge/, 'hero_48'],
];

/** The colour of the stamp: pink is for players. */
export const stampGround = ({ key = 0, fromPlayer }: MailInfo): string => `mail/new_ui/stamp_${fromPlayer ? 4 : key % 4}`;

/** Whoever wrote the letter; of the game's own, somebody who has to do with it. */
export function stampOf({ key = 0, fromPlayer }: MailInfo): string {
  if (fromPlayer) return avatarPicture(fromPlayer.avatar);
  const head = PORTRAITS.find(([words]) => words.test(Kind[key] ?? ''))?.[1] ?? 'hero_28';
  return `shuzhi/head_${head}`;
}
