import { HangUpLO } from '#client/config/lo/HangUpLO';
import { reportFirst } from '#client/core/nodeRecord/firstTime';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';

/** Steps of whole sections. */
const SECTIONS: Readonly<Record<number, ReportType>> = { 4: ReportType.Challenge4Succ, 10: ReportType.ChallengeSucc };

/** In the first sections single waves are steps of their own, later on only the ends of some sections. */
export function reportWin(sectionId: number, round: number): void {
  const wave = ReportType[`Challenge${sectionId}_${round}Succ` as keyof typeof ReportType] as ReportType | undefined;
  const isLast = round === HangUpLO.get(sectionId)?.round?.length;
  const step = wave ?? (isLast ? SECTIONS[sectionId] : undefined);
  if (step !== undefined) reportFirst(step);
}
