import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr, type ViewClass } from '#client/extension/ui/UIMgr';
import type { BattleCustomParamsVo } from '#client/module/battle/BattleCustomParamsVo';
import { BattleBossDescView } from '#client/module/battle/views/BattleBossDescView';
import { BattleBossTipView } from '#client/module/battle/views/BattleBossTipView';
import { StoryMgr } from '#client/module/story/StoryMgr';

/** Lets a boss have his say, warns of him and introduces him; nobody acts before all is over. What is given back breaks it off. */
export function announceBoss(params: BattleCustomParamsVo | null, unseen: boolean, done: () => void): () => void {
  const views: [ViewClass, unknown][] = [];
  if (params?.bossTips) views.push([BattleBossTipView, [params.bossTips]]);
  if (params?.bossDescCode) views.push([BattleBossDescView, { code: params.bossDescCode }]);
  if (unseen || !views.length) {
    done();
    return () => {};
  }
  let open: ViewClass | null = null;
  let isOver = false;
  const owner = {};
  const next = (): void => {
    const view = views.shift();
    open = view?.[0] ?? null;
    if (view) return UIMgr.Ins.open(view[0], UILayerType.View, view[1]);
    UIMgr.Ins.removeListener(UIEventType.Close, closed, owner);
    done();
  };
  const closed = (_type: unknown, [name]: any[]): void => {
    if (open && name === open.name) next();
  };
  UIMgr.Ins.addListener(UIEventType.Close, closed, owner);
  StoryMgr.Ins.play(params?.storyId ?? 0, () => isOver || next());
  return () => {
    isOver = true;
    UIMgr.Ins.removeListener(UIEventType.Close, closed, owner);
    if (open) UIMgr.Ins.close(open);
  };
}
