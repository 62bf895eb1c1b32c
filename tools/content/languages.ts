/*
 * Lists the languages that each configuration folder needs, and makes for a language the function
 * that translates a Chinese source text. Traditional Chinese is computed by a converter with word
 * lists of its own; every other language is looked up in JSON files. A lookup goes from the strict
 * to the loose: the exact text, then the text with its numbers taken out, then a sentence put
 * together from phrases. The files are read once, before the function is handed out, so
 * translating itself is synchronous.
 */
import { Language_Config, ZONE_CONFIG, ZoneInfo, type LanguageInfo, type ZoneType } from '#client/core/zone/ZoneConfig';
import { inPhrases } from '#tools/content/phrases';
import { readFile } from 'node:fs/promises';
import { ConverterFactory, Locale } from 'opencc-js/cn2t';

/** Undefined for a text that nobody has translated yet. */
export type Translate = (source: string) => string | undefined;

/** What goes by another name where Traditional Chinese is written. Ready-made lists are about computers: they spoil a game. */
const OTHER_WORDS = [
  ['服務器', '伺服器'],
  ['賬號', '帳號'],
  ['登錄', '登入'],
  ['加載', '載入'],
  ['網絡', '網路'],
  ['數據', '資料'],
  ['信息', '資訊'],
  ['設置', '設定'],
  ['迴音', '回音'],
  ['周卡', '週卡'],
  ['周活', '週活'],
  ['周禮', '週禮'],
  ['屏幕', '螢幕'],
  ['短信', '簡訊'],
  ['充值', '儲值'],
  ['首充', '首儲'],
  ['累充', '累儲'],
  ['“', '「'],
  ['”', '」'],
  ['舉報', '檢舉'],
  ['在線', '線上'],
  ['鏈接', '連結'],
  ['粘貼', '貼上'],
  ['概率', '機率'],
  ['幾率', '機率'],
  ['激活', '啟用'],
  ['皮膚', '造型'],
  ['抓娃娃', '夾娃娃'],
  ['拉黑', '封鎖'],
  ['賬', '帳'],
  ['用戶協議', '使用者條款'],
  ['隱私政策', '隱私權政策'],
  ['隱私協議', '隱私權政策'],
  ['註銷賬號', '刪除帳號'],
  ['界面', '介面'],
  ['圖標', '圖示'],
  ['搜索', '搜尋'],
  ['不支持', '不支援'],
  ['拖拽', '拖曳'],
  ['運營', '營運'],
  ['聯繫', '聯絡'],
  ['手機號碼', '手機號碼'],
  ['手機號', '手機號碼'],
  ['掃碼支付', '掃碼付款'],
  ['調試', '除錯'],
  ['逃跑程序', '逃跑程式'],
  ['夜宵', '宵夜'],
  ['土豆', '馬鈴薯'],
  ['創可貼', 'OK繃'],
  ['奶酪', '起司'],
  ['冰棍', '冰棒'],
  ['咖喱', '咖哩'],
  ['紅薯', '地瓜'],
  ['旱冰鞋', '溜冰鞋'],
  ['快遞', '宅配'],
  ['送外賣', '跑外送'],
  ['釐米', '公分'],
  ['幻燈片', '投影片'],
  ['炮仗', '鞭炮'],
  ['釣魚佬', '釣魚大叔'],
  ['炮臺', '砲台'],
  ['炮彈', '砲彈'],
  ['主炮', '主砲'],
  ['水炮', '水砲'],
  ['禮炮', '禮砲'],
  ['迫擊炮', '迫擊砲'],
  ['舞臺', '舞台'],
  ['窗臺', '窗台'],
  ['平臺', '平台'],
  ['看臺', '看台'],
  ['站臺', '站台'],
  ['這臺', '這台'],
  ['佈陣', '布陣'],
  ['發佈', '發布'],
  ['幹滿', '做滿'],
  ['幹活', '做事'],
  ['活兒我能幹', '差事我能做'],
  ['活兒都幹完', '活兒都做完'],
  ['是幹什麼', '是做什麼'],
  ['幹得漂亮', '做得漂亮'],
  ['鍋都幹了', '鍋都乾了'],
  ['衝我眨眼', '對我眨眼'],
  ['不知道誒', '不知道欸'],
  ['投 喂', '投 餵'],
  ['喂燈油', '餵燈油'],
  ['喂幾個', '餵幾個'],
  ['托我', '託我'],
  ['托郵差', '託郵差'],
  ['懶得遊', '懶得游'],
  ['往哪兒遊', '往哪兒游'],
  ['球杆', '球桿'],
  ['週全', '周全'],
  ['週歲', '歲'],
  ['加鍾', '加鐘'],
  ['已係好', '已繫好'],
  ['赤麵', '赤面'],
  ['天后', '天後'],
  ['只烤雞', '隻烤雞'],
  ['只雞', '隻雞'],
  ['只抱抱熊', '隻抱抱熊'],
  ['只寵物', '隻寵物'],
  ['變只兔子', '變隻兔子'],
  ['還沒幹', '還沒乾'],
  ['蛇後', '蛇后'],
  ['衝10裡', '衝10里'],
  ['00只', '00隻'],
  ['喂骰子', '餵骰子'],
  ['捱', '挨'],
  ['擂臺', '擂台'],
  ['收銀臺', '收銀台'],
  ['宣佈', '宣布'],
  ['剎車', '煞車'],
  ['晚點四十年', '誤點四十年'],
  ['不晚點', '不誤點'],
  ['衝我們笑', '對我們笑'],
  ['設備', '裝置'],
  ['密鑰', '金鑰'],
  ['硬件', '硬體'],
  ['錄像', '錄影'],
  ['犯困', '想睡'],
  ['課代表', '小老師'],
  ['數字商品', '數位商品'],
  ['通過收集', '透過收集'],
  ['通過點擊', '透過點擊'],
  ['特殊字符', '特殊字元'],
  ['文本最大可以輸入{0}字符', '最多可以輸入{0}個字'],
  ['早上好……或者晚上好', '早安……或者晚安'],
  ['表情包', '表情'],
] as const;

/** Of these, what is written in Traditional Chinese keeps its own word. */
const SIMPLIFIED_WORDS = [['社区', '社群']] as const;

/** Buttons have air between their letters: 设 置 is one word all the same. */
const WIDE_CAPTION = /^\p{Script=Han}( \p{Script=Han})+$/u;

/** Each configuration folder with the languages of the zones that use it. */
export function languagesByFolder(): { zoneFolder: string; languages: LanguageInfo[] }[] {
  const folders = new Map<string, Set<LanguageInfo>>();
  for (const [zone, { lanList }] of Object.entries(ZONE_CONFIG)) {
    const { config } = ZoneInfo[zone as ZoneType];
    // Zones may share a folder, so their languages gather in one set. Its members are the objects
    // of Language_Config themselves, so a language that two zones have counts once.
    const languages = folders.get(config) ?? new Set();
    // A language without a lanFile is passed over; the folder is listed even if no language is
    // left.
    for (const { lan } of lanList) if (Language_Config[lan]?.lanFile) languages.add(Language_Config[lan]);
    folders.set(config, languages);
  }
  return [...folders].map(([zoneFolder, languages]) => ({ zoneFolder, languages: [...languages] }));
}

/** Traditional Chinese is converted; other languages have a file of translations each, and one of the phrases of skills. */
export async function readTranslations(language: string): Promise<Translate> {
  if (language === 'tw') {
    // The lists run one after another, each on the result of the one before. So the keys of
    // OTHER_WORDS must be spelt as the conversion to Traditional Chinese leaves them. Within a
    // list the longest entry wins: 手機號碼 stands there as itself, or else 手機號 would turn it into
    // 手機號碼碼.
    const convert = ConverterFactory([SIMPLIFIED_WORDS], Locale.from.cn!, Locale.to.tw!, [OTHER_WORDS]);
    // 设 置 is joined to 设置, becomes 設置 and then 設定, and is spread again to 設 定. With the spaces
    // left in, no entry for the whole word would match.
    return (source) => (WIDE_CAPTION.test(source) ? [...convert(source.replaceAll(' ', ''))].join(' ') : convert(source));
  }
  const words = await readWords(`content/lang/${language}.json`);
  const describe = inPhrases(await readWords(`content/lang/skills/${language}.json`));
  return (source) => (Object.hasOwn(words, source) ? words[source] : byPattern(words, source) ?? describe(source));
}

/** `第{0}层` also translates "第12层". */
function byPattern(words: Record<string, string>, source: string): string | undefined {
  const numbers = source.match(/\d+/g);
  // Without numbers the pattern would be the source itself, which the caller has looked up
  // already.
  if (!numbers) return undefined;
  let place = 0;
  // Gaps are counted from the left: 3天5次 becomes {0}天{1}次. The translation may use them in another
  // order, as each gap fetches its number by index.
  const pattern = source.replace(/\d+/g, () => `{${place++}}`);
  return Object.hasOwn(words, pattern) ? words[pattern]!.replace(/\{(\d)\}/g, (_, index: string) => numbers[Number(index)]!) : undefined;
}

/**
 * A file that is absent or isn't valid JSON makes readTranslations fail.
 */
async function readWords(path: string): Promise<Record<string, string>> {
  return JSON.parse(await readFile(path, 'utf8')) as Record<string, string>;
}
