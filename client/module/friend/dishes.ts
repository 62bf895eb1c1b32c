import { ConstLO } from '#client/config/ConstLO';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { cleanHome } from '#client/module/friend/cleanHome';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import type { CanInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import { MOST_DISHES } from '#client/rules/friend';

/** One that is ready. */
export function eatDish({ level }: CanInfo_Friend_S2C): void {
  const eat = (): void => FriendProxy.Ins.OpenCanRequest({ level });
  const mess = FriendModule.Ins.getMyDisturbInfo();
  if (mess && !mess.beDisturbFlagDic.length) eat();
  else cleanHome(eat);
}

/** Why the player can't hold it, too. */
export function whyFull({ level }: CanInfo_Friend_S2C): string {
  const { selfCans } = FriendModule.Ins;
  if (selfCans.length >= MOST_DISHES) return i18n`已占领满${MOST_DISHES}个料理`;
  return selfCans.some(({ canInfo }) => canInfo?.level === level) ? i18n('已占领同等级料理') : '';
}

/** One that nobody holds. */
export function takeDish(playerId: number, dish: CanInfo_Friend_S2C): void {
  if (!FriendModule.Ins.isPowerEnough(ConstLO.number('FriendRobCansPower'))) return;
  const why = whyFull(dish);
  if (why) PopMgr.Ins.show(why);
  else FriendProxy.Ins.CaptureCanRequest({ playerId, holderId: 0, level: dish.level }, [{ playerId }]);
}
