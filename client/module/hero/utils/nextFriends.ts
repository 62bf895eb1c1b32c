import { HangUpLO } from '#client/config/lo/HangUpLO';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

/** `section`: the one after which he joins. */
export type NextFriend = { code: number; section: number };

/** Whom the player meets first on his way through the campaign. */
export function nextFriends(count: number): NextFriend[] {
  const friends: NextFriend[] = [];
  for (const { id, passRewards } of HangUpLO.store.getValues()) {
    for (const [type, code] of passRewards.triples) {
      if (type === EEntityType_Common_Enum.EEntityTypeHero) friends.push({ code, section: id });
    }
    if (friends.length >= count) break;
  }
  return friends;
}
