import { LanguageType } from '#client/core/zone/LanguageType';
import { named } from '#client/extension/basecore/RefDecorator';

/** What an update says: it runs before the tables with the other translations are there. */
export const RGLanguageText: Partial<Record<LanguageType, Record<string, string>>> = {
  [LanguageType.ChineseTraditional]: {
    '获取成功': '獲取成功',
    '正在获取中...': '正在獲取中...',
    '检查中. . .': '檢查中. . .',
    '，请重新启动游戏': '，請重新啟動遊戲',
    '重新启动游戏中...': '重新啟動遊戲中...',
    '正在重试中，请稍候. . .': '正在重試中，請稍候. . .',
    '重试': '重試',
  },
  [LanguageType.Korea]: {
    '获取成功': '업데이트 성공',
    '正在获取中...': '업데이트...',
    '检查中. . .': '검사 중. . .',
    '，请重新启动游戏': ', 게임을 다시 시작하세요',
    '重新启动游戏中...': '게임 재시작 중...',
    '正在重试中，请稍候. . .': '. . .',
    '重试': '재시도',
  },
  [LanguageType.Japanese]: {
    '获取成功': 'success',
    '正在获取中...': 'loading...',
    '检查中. . .': 'loading. . .',
    '，请重新启动游戏': ', ゲームを再起動してください',
    '重新启动游戏中...': 'ゲームを再起動中…',
    '正在重试中，请稍候. . .': '. . .',
    '重试': '再試行',
  },
};

/** In the player's language, or as it stands when that has no text for it. */
export function updateText(source: string): string {
  const language = named('SettingModule')?.language ?? LanguageType.Chinese;
  return RGLanguageText[language]?.[source] ?? source;
}
