import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { prizesOf, type Prize } from '#client/rules/gasha';

/** What the player can draw where he stands. */
export const prizesNow = (entry: number): Prize[] => prizesOf(entry, HangUpModule.Ins.challengeInfo?.sectionId ?? 1);

/** Who can come out of a machine. */
export type HeroPrize = { code: number; color: number; chance: number };

export function heroPrizes(entry: number): HeroPrize[] {
  return prizesNow(entry).flatMap(({ row: { color, reward }, chance }) => {
    const [type, code] = reward.triples[0]!;
    return type === EEntityType_Common_Enum.EEntityTypeHero ? [{ code, color, chance }] : [];
  });
}
