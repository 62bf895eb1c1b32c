/*
 * Chooses an icon for a picture from nothing but its name. The search goes from the surest hint to
 * the weakest: the name itself as a thing, its last part, known words, other parts that are
 * things, and known words hidden inside longer ones. If nothing fits, a hash of the name picks a
 * neutral icon, so the same name gets the same icon again.
 */
import { hasThing, thingNames } from '#content/art/draw/icons';
import { own } from '#content/art/draw/own';

/** What the words in picture names mean. The first one found in a name decides, so the telling ones come first. */
const WORDS: Record<string, string> = {
  baoxiang: 'package',
  bx: 'package',
  lihe: 'wrapped-gift',
  libao: 'wrapped-gift',
  lb: 'wrapped-gift',
  liwu: 'wrapped-gift',
  gift: 'wrapped-gift',
  dianquan: 'admission-tickets',
  quan: 'admission-tickets',
  ticket: 'admission-tickets',
  zuanshi: 'gem-stone',
  baoshi: 'gem-stone',
  shuijing: 'gem-stone',
  diamond: 'gem-stone',
  crystal: 'gem-stone',
  jinbi: 'coin',
  gold: 'coin',
  money: 'money-bag',
  yinbi: 'coin',
  xingxing: 'star',
  star: 'star',
  goupen: 'pot-of-food',
  gouliang: 'bone',
  goutou: 'dog-face',
  gou: 'dog-face',
  maomi: 'cat-face',
  mao: 'cat-face',
  chongwu: 'paw-prints',
  hero: 'paw-prints',
  wanju: 'teddy-bear',
  toy: 'teddy-bear',
  fuwen: 'diya-lamp',
  rune: 'diya-lamp',
  shenqi: 'trident-emblem',
  jineng: 'high-voltage',
  skill: 'high-voltage',
  zhandou: 'crossed-swords',
  gongji: 'crossed-swords',
  jingji: 'trophy',
  jjc: 'trophy',
  paiming: 'trophy',
  phb: 'trophy',
  rank: 'trophy',
  lianmeng: 'shield',
  julebu: 'shield',
  guild: 'shield',
  fangyu: 'shield',
  shengming: 'red-heart',
  hp: 'red-heart',
  xin: 'red-heart',
  youjian: 'envelope',
  mail: 'envelope',
  renwu: 'clipboard',
  task: 'clipboard',
  haoyou: 'busts-in-silhouette',
  friend: 'busts-in-silhouette',
  diaoyu: 'fishing-pole',
  fish: 'fish',
  yu: 'tropical-fish',
  jiayuan: 'house-with-garden',
  home: 'house-with-garden',
  qiandao: 'tear-off-calendar',
  qd: 'tear-off-calendar',
  huodong: 'party-popper',
  denglong: 'red-paper-lantern',
  yuebing: 'moon-cake',
  zhongqiu: 'moon-cake',
  zhanling: 'scroll',
  jijin: 'money-bag',
  chongzhi: 'credit-card',
  yueka: 'identification-card',
  zhouka: 'identification-card',
  dan: 'egg',
  suo: 'locked',
  lock: 'locked',
  shijian: 'hourglass-done',
  time: 'hourglass-done',
  tanhao: 'red-exclamation-mark',
  wenhao: 'red-question-mark',
  shu: 'closed-book',
  tujian: 'open-book',
  xiangzi: 'toolbox',
  zhuan: 'ferris-wheel',
  touzi: 'game-die',
  qiu: 'soccer-ball',
  hua: 'cherry-blossom',
};

/** For names that say nothing: pleasant, and none of them misleading. */
const NEUTRAL = ['wrapped-gift', 'glowing-star', 'four-leaf-clover', 'candy', 'ribbon', 'balloon', 'sparkles', 'cookie'];

/**
 * Filled when a name first gets past the direct checks, and kept for later calls.
 */
let names: string[] | undefined;

/** The thing that a picture name speaks of. */
export function thingFor(name: string): string {
  // Makes a name look like an icon's: 'four_leaf_clover_2' becomes 'four-leaf-clover-' and then
  // loses the dash at its end.
  const plain = name.replace(/[_\d]+/g, '-').replace(/^-|-$/g, '');
  if (hasThing(plain)) return plain;
  // Without an underscore the search gives -1, so this is the whole name.
  const last = name.slice(name.lastIndexOf('_') + 1);
  if (hasThing(last)) return last;
  names ??= thingNames().sort((a, b) => b.length - a.length);
  // Digits and signs split words, and single letters are dropped: 'icon_lb_03' leaves 'icon' and
  // 'lb', and the latter leads to 'wrapped-gift'.
  const parts = name
    .toLowerCase()
    .split(/[^a-z]+/)
    .filter((part) => part.length > 1);
  // Goes by the order in the name, not in the table. Plain indexing would also find inherited keys
  // such as 'constructor'.
  const known = parts.find((part) => own(WORDS, part));
  if (known) return WORDS[known]!;
  for (const part of parts.filter((word) => word.length > 3)) {
    const exact = names.find((candidate) => candidate === part);
    if (exact) return exact;
  }
  // Here the order of the table decides. Words of up to four letters are left out, since 'yu' or
  // 'dan' would turn up by chance inside unrelated words.
  const hidden = Object.keys(WORDS).find((word) => word.length > 4 && parts.some((part) => part.includes(word)));
  // The hash can be negative, and so would be the remainder; -13 becomes 13 and picks number 5,
  // 'balloon'.
  return hidden ? WORDS[hidden]! : NEUTRAL[Math.abs(hash(name)) % NEUTRAL.length]!;
}

export function hash(text: string): number {
  let value = 7;
  // Math.imul keeps the product within 32 signed bits; ordinary multiplication would outgrow exact
  // numbers and lose the low digits.
  for (let i = 0; i < text.length; i++) value = Math.imul(value ^ text.charCodeAt(i), 0x01000193);
  return value;
}
