import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { prizesOf } from '#client/rules/gashapon';

/** Who can come out of a machine. */
export type HeroPrize = { code: number; color: number; chance: number };

export function heroPrizes(entry: number): HeroPrize[] {
  return prizesOf(entry).flatMap(({ row: { color, reward }, chance }) => {
    const [type, code] = reward.triples[0]!;
    return type === EEntityType_Common_Enum.EEntityTypeHero ? [{ code, color, chance }] : [];
  });
}
