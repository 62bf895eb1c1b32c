/** What the page says on which a phone is bound, by the abbreviation of the player's language. */
type PhoneWords = {
  /**
   * The language tag for HTML, which may differ from the key of the entry: `kr` has `ko`, `tw` has
   * `zh-Hant`.
   */
  html: string;
  title: string;
  /**
   * Holds `<b>` markup, so it has to be put in as HTML; escaped, the tags would show as text.
   */
  about: string;
  /**
   * Names the same range as `malformed`, 8 to 15 digits; change both together, in each language.
   */
  digits: string;
  bind: string;
  cancel: string;
  bound: string;
  cancelled: string;
  malformed: string;
  unknown: string;
  unreachable: string;
};

/**
 * Doubles as the fallback for a language without an entry of its own, so it must stay complete.
 */
const CHINESE: PhoneWords = {
  html: 'zh-Hans',
  title: '绑定手机',
  about: '镇上的电话还没通：<b>随便编一个号码就行</b>，没有人会打过来，也不会发短信。',
  digits: '8 到 15 位数字',
  bind: '绑 定',
  cancel: '取消',
  bound: '绑定成功',
  cancelled: '已取消',
  malformed: '号码要有 8 到 15 位数字',
  unknown: '请回到游戏里重新打开这一页',
  unreachable: '没有连上小镇，请再试一次',
};

/**
 * Keyed by the game's abbreviations, not by language tags.
 */
const TRANSLATED: Record<string, PhoneWords> = {
  tw: {
    html: 'zh-Hant',
    title: '綁定手機',
    about: '鎮上的電話還沒通：<b>隨便編一個號碼就行</b>，沒有人會打過來，也不會發簡訊。',
    digits: '8 到 15 位數字',
    bind: '綁 定',
    cancel: '取消',
    bound: '綁定成功',
    cancelled: '已取消',
    malformed: '號碼要有 8 到 15 位數字',
    unknown: '請回到遊戲裡重新打開這一頁',
    unreachable: '沒有連上小鎮，請再試一次',
  },
  kr: {
    html: 'ko',
    title: '휴대폰 연동',
    about: '마을에는 아직 전화가 안 들어와요. <b>아무 번호나 지어내면 돼요.</b> 전화도 문자도 오지 않아요.',
    digits: '숫자 8~15자리',
    bind: '연동',
    cancel: '취소',
    bound: '연동했어요',
    cancelled: '취소했어요',
    malformed: '번호는 숫자 8~15자리여야 해요',
    unknown: '게임에서 이 페이지를 다시 열어 주세요',
    unreachable: '마을에 연결하지 못했어요. 다시 시도해 주세요',
  },
  ja: {
    html: 'ja',
    title: '電話登録',
    about: '町にはまだ電話が通じていません。<b>でたらめな番号で大丈夫です。</b>電話もSMSも来ません。',
    digits: '8～15桁の数字',
    bind: '登録',
    cancel: 'キャンセル',
    bound: '登録しました',
    cancelled: 'キャンセルしました',
    malformed: '番号は8～15桁の数字です',
    unknown: 'ゲームからこのページを開き直してください',
    unreachable: '町につながりません。もう一度お試しください',
  },
  vi: {
    html: 'vi',
    title: 'Liên kết SĐT',
    about: 'Thị trấn chưa có điện thoại: <b>cứ bịa một số là được</b>, không ai gọi hay nhắn tin đâu.',
    digits: '8 đến 15 chữ số',
    bind: 'Liên kết',
    cancel: 'Hủy',
    bound: 'Liên kết xong',
    cancelled: 'Đã hủy',
    malformed: 'Số phải có 8 đến 15 chữ số',
    unknown: 'Hãy mở lại trang này từ trong game',
    unreachable: 'Không kết nối được với thị trấn, hãy thử lại',
  },
};

/**
 * Asks for own keys only: a plain lookup of `constructor` would find what the object inherits and
 * return a function instead of words. An unknown language gets the Chinese ones.
 */
export const phoneWords = (language: string): PhoneWords => (Object.hasOwn(TRANSLATED, language) ? TRANSLATED[language]! : CHINESE);
