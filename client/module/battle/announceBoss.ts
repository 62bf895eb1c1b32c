import { TimeMgr } from '#client/extension/time/TimeMgr';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr, type ViewClass } from '#client/extension/ui/UIMgr';
import type { BattleCustomParamsVo } from '#client/module/battle/BattleCustomParamsVo';
import { BattleBossDescView } from '#client/module/battle/views/BattleBossDescView';
import { BattleBossTipView } from '#client/module/battle/views/BattleBossTipView';
import { StoryMgr } from '#client/module/story/StoryMgr';

const REWARD = 'CommonRewardView';
/** Whoever leaves his reward lying there for so many seconds meets the boss without an introduction. */
const PATIENCE = 10;

/** Lets a boss have his say, warns of him and introduces him; nobody acts before all is over. What is given back breaks it off. */
export function announceBoss(params: BattleCustomParamsVo | null, unseen: boolean, done: () => void): () => void {
  const views: [ViewClass, unknown][] = [];
  if (params?.bossTips) views.push([BattleBossTipView, [params.bossTips]]);
  if (params?.bossDescCode) views.push([BattleBossDescView, { code: params.bossDescCode }]);
  let open: ViewClass | null = null;
  const owner = {};
  let isUnseen = unseen;
  let isOver = false;
  const next = (): void => {
    const view = isUnseen ? undefined : views.shift();
    open = view?.[0] ?? null;
    if (view) return UIMgr.Ins.open(view[0], UILayerType.View, view[1]);
    UIMgr.Ins.removeListener(UIEventType.Close, closed, owner);
    done();
  };
  const closed = (_type: unknown, [name]: any[]): void => {
    if (open && name === open.name) next();
  };
  UIMgr.Ins.addListener(UIEventType.Close, closed, owner);
  const stopWaiting = afterReward(unseen || !views.length, (isLeft) => {
    isUnseen ||= isLeft;
    if (isUnseen) next();
    else StoryMgr.Ins.play(params?.storyId ?? 0, () => isOver || next());
  });
  return () => {
    isOver = true;
    stopWaiting();
    UIMgr.Ins.removeListener(UIEventType.Close, closed, owner);
    if (open) UIMgr.Ins.close(open);
  };
}

/** The player looks at what he has won in peace. */
function afterReward(isHasty: boolean, goOn: (isLeft: boolean) => void): () => void {
  if (isHasty || !UIMgr.Ins.isOpen(REWARD)) {
    goOn(false);
    return () => {};
  }
  const owner = {};
  const stop = (): void => {
    TimeMgr.Ins.remove(timer);
    UIMgr.Ins.removeListener(UIEventType.Close, closed, owner);
  };
  const closed = (_type: unknown, [name]: any[]): void => {
    if (name !== REWARD) return;
    stop();
    goOn(false);
  };
  const timer = TimeMgr.Ins.callLater(PATIENCE, () => {
    stop();
    goOn(true);
  });
  UIMgr.Ins.addListener(UIEventType.Close, closed, owner);
  return stop;
}
