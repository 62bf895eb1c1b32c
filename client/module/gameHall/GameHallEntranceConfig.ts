import type { ViewName } from '#client/extension/ui/openView';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';

/** A game of the hall. */
export interface GameHallEntry {
  readonly type: Game;
  readonly name: string;
  /** Its pictures are called so: `screen_…`, `cartridge_…`. */
  readonly picture: string;
  readonly noticeType: number;
  /** On the button that opens its levels, in place of the usual text. */
  readonly btnString?: string;
  /** Where it is played: the view takes the level. */
  readonly view: ViewName;
}

/** The games in the order in which they stand in the hall. */
export const GameHallEntranceConfig: readonly GameHallEntry[] = [
  { type: Game.SaveGoat, name: '保护菜狗', picture: 'goat', noticeType: NoticeType.makeMiniGameType(Game.SaveGoat), view: 'MiniGameSaveGoatView' },
  { type: Game.Match3, name: '末班车', picture: 'match3', noticeType: NoticeType.makeMiniGameType(Game.Match3), view: 'MiniGameMatch3View' },
  { type: Game.Snake, name: '舞龙闯关', picture: 'snake', noticeType: NoticeType.makeMiniGameType(Game.Snake), view: 'MiniSnakeGameView' },
];

export const entryOf = (type: Game): GameHallEntry => GameHallEntranceConfig.find((entry) => entry.type === type)!;
