import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';

const KEY = 'AgreementAccepted';

/** Once per device the player agrees to the terms; nothing connects before. */
export const agreement = {
  get isAccepted(): boolean {
    return UserCacheMgr.Ins.getGlobalData<boolean>(KEY) === true;
  },

  accept(): void {
    UserCacheMgr.Ins.saveGlobalData(KEY, true);
  },
};
