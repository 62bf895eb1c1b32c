/*
 * Asks the SDK to install the game and handles its answer in a callback: a message for the player,
 * then a saved mark and a request for the reward, unless the guide failed or the player cancelled.
 */
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { named } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { EActivityType_Activity_Enum } from '#client/proxy/proto/ActivityProto';
import { INSTALL } from '#client/rules/community';

const GUIDE_FAILED = -1;
const CANCELLED = 1;
const MESSAGES: Record<number, string> = {
  [GUIDE_FAILED]: '打开引导失败',
  0: '安装成功',
  [CANCELLED]: '取消安装',
  2: '已安装过',
  3: '不支持安装',
};

/** Offers to put the web game on the desktop. Only who refuses misses the reward: some devices can't do it. */
export function offerInstall(): void {
  SDKMgr.Ins.sdk.cmd({ type: 'Install' }, (answer) => {
    const state = Number(answer.state);
    const message = MESSAGES[state];
    // A state without a message ends here, before anything is saved or asked for; a missing state
    // becomes NaN and ends here too.
    if (!message) return;
    PopMgr.Ins.show(i18n(message));
    if (state === GUIDE_FAILED || state === CANCELLED) return;
    UserCacheMgr.Ins.saveData(INSTALL.done, true);
    const jsonArgs = JSON.stringify({ id: INSTALL.reward });
    named('ActivityModule')?.doCommonOperation({ code: EActivityType_Activity_Enum.GameCommunityTask2, jsonArgs });
  });
}
