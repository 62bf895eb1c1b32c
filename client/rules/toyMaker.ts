import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { ToyMakerGradeLO } from '#client/config/lo/ToyMakerGradeLO';
import { ToyMakerPoolLO } from '#client/config/lo/ToyMakerPoolLO';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

/** The two claw machines, as tables and messages number them. */
export enum ToyMakerType {
  Normal = 1,
  Senior = 2,
}

/** The claw goes down so often for one payment. */
export const MOST_GRABS = 10;
/** Each of so many grabs brings one of the prizes that are set apart for it. */
const GUARANTEE = 10;

/** What players are told, in percent of all grabs, the guaranteed ones included. */
export const TOY_CHANCES = {
  [ToyMakerType.Normal]: { [Color.EColorTypeBlue]: 11.99, [Color.EColorTypePurple]: 2.95, [Color.EColorTypeOrange]: 0.06 },
  [ToyMakerType.Senior]: { [Color.EColorTypeOrange]: 13.536, [Color.EColorTypeRed]: 1.468 },
} as const;

/** How many grabs it takes until the next guaranteed prize, that one included. */
export function grabsUntilSure(hTimes: number): number {
  return GUARANTEE - (hTimes % GUARANTEE);
}

/** What the next grab can bring. */
export function prizesOfGrab(type: number, hTimes: number): ToyMakerPoolLO[] {
  const prizes = ToyMakerPoolLO.store.getValues().filter((row) => row.type === type);
  const sure = prizes.filter(({ senior }) => senior);
  return sure.length && grabsUntilSure(hTimes) === 1 ? sure : prizes;
}

/** A player's first grab of all holds a toy, one that suits somebody of his team if there is any. */
export function prizesOfFirstGrab(type: number, families: readonly number[]): ToyMakerPoolLO[] {
  const ownerOf = ({ rewards }: ToyMakerPoolLO): number | undefined => {
    const [kind, code] = rewards.triples[0]!;
    return kind === EEntityType_Common_Enum.EEntityTypeHeroArtifact ? HeroArtifactLO.get(code)!.exType : undefined;
  };
  const toys = ToyMakerPoolLO.store.getValues().filter((row) => row.type === type && ownerOf(row) !== undefined);
  const fitting = toys.filter((row) => families.includes(ownerOf(row)!));
  return fitting.length ? fitting : toys;
}

/** Each grab throws stars into a jar. */
const STARS = { [ToyMakerType.Normal]: 1, [ToyMakerType.Senior]: 3 };

export function starsOf(type: ToyMakerType, grabs: number): number {
  return STARS[type] * grabs;
}

/** The jar after `grade` presents for full ones. The last jar comes again and again. */
export function starJar(normalGrabs: number, seniorGrabs: number, grade: number) {
  const rows = ToyMakerGradeLO.store.getValues();
  const rowOf = (index: number): ToyMakerGradeLO => rows[Math.min(index, rows.length - 1)]!;
  let stars = starsOf(ToyMakerType.Normal, normalGrabs) + starsOf(ToyMakerType.Senior, seniorGrabs);
  for (let i = 0; i < grade; i++) stars -= rowOf(i).stars;
  const { stars: room, rewards } = rowOf(grade);
  return { stars, room, isFull: stars >= room, rewards };
}
