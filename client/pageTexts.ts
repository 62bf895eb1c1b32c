/*
 * Holds the few sentences the page needs for itself, in five sets, and picks one of them. Once the
 * language of the game is known it is looked up directly; before that, the languages of the device
 * decide. Both ways end at simplified Chinese when nothing fits, so a caller gets a full set in
 * either case.
 */
import { LanguageType } from '#client/core/zone/LanguageType';
import { firstSpoken } from '#client/extension/i18n/device';

/** What the page says itself. It can't ask the game's tables: they come later, or not at all. */
type PageTexts = { tag: string; title: string; failed: string; drawsNothing: string };

const CHINESE: PageTexts = {
  tag: 'zh-Hans',
  title: '萌宠大冒险',
  failed: '游戏启动失败，点击屏幕重试',
  drawsNothing: '这个浏览器打不开游戏画面（缺少 WebGL）。请更新浏览器，或在设置中打开“硬件加速”。',
};
const TEXTS: Partial<Record<LanguageType, PageTexts>> = {
  [LanguageType.ChineseTraditional]: {
    tag: 'zh-Hant',
    title: '萌寵大冒險',
    failed: '遊戲啟動失敗，點擊螢幕重試',
    drawsNothing: '這個瀏覽器打不開遊戲畫面（缺少 WebGL）。請更新瀏覽器，或在設定中開啟「硬體加速」。',
  },
  [LanguageType.Korea]: {
    tag: 'ko',
    title: '귀염펫 대모험',
    failed: '게임을 시작하지 못했습니다. 화면을 터치하면 다시 시도합니다',
    drawsNothing: '이 브라우저에서는 게임 화면을 열 수 없습니다(WebGL 없음). 브라우저를 업데이트하거나 설정에서 ‘하드웨어 가속’을 켜 주세요.',
  },
  [LanguageType.Vietnam]: {
    tag: 'vi',
    title: 'Thú Cưng Phiêu Lưu',
    failed: 'Không thể khởi động trò chơi, chạm màn hình để thử lại',
    drawsNothing: 'Trình duyệt này không mở được màn hình game (thiếu WebGL). Hãy cập nhật trình duyệt hoặc bật “tăng tốc phần cứng” trong cài đặt.',
  },
  [LanguageType.Japanese]: {
    tag: 'ja',
    title: 'もふもふ大冒険',
    failed: 'ゲームを起動できませんでした。画面をタップするとやり直します',
    drawsNothing:
      'このブラウザではゲーム画面を開けません（WebGLがありません）。ブラウザを更新するか、設定で「ハードウェアアクセラレーション」をオンにしてください。',
  },
};

export const pageTexts = (language: LanguageType): PageTexts => TEXTS[language] ?? CHINESE;

/** Before the game knows what the player has chosen. */
export function textsOfDevice(): PageTexts {
  // Lower case matters, as the tags and the pattern below are compared in small letters.
  const wish = firstSpoken(navigator.languages)?.toLowerCase() ?? '';
  // "ko-KR" is cut to "ko" and meets that tag. "zh-TW" is cut to "zh", which equals no tag here,
  // so the pattern finds "-tw" and gives the traditional set; "zh-CN" and an empty wish fall
  // through to CHINESE.
  return Object.values(TEXTS).find(({ tag }) => tag === wish.slice(0, 2)) ??
    (/-(tw|hk|mo|hant)/.test(wish) ? pageTexts(LanguageType.ChineseTraditional) : CHINESE);
}
