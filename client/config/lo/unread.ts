/*
 * Declares tables by their integer id alone, which is enough to register them in mainTables
 * without describing their other columns. mainTables imports the whole group from here in one
 * statement. A table that gets its own file therefore needs its import there changed, while its
 * entry in the mainTables object and the total that the test expects stay the same. Until then
 * code can rely on no column of these rows but the id.
 */
import { int } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Tables that stand in the configuration file and that nothing reads. Whoever starts to gives his table a file. */
export class ActivityCopyLO extends Table('id', { id: int }) {}
export class ArenaChallengeRewardLO extends Table('id', { id: int }) {}
export class ArenaHRankRewardLO extends Table('id', { id: int }) {}
export class ArenaRankRewardLO extends Table('id', { id: int }) {}
export class ArenaRewardsLO extends Table('id', { id: int }) {}
export class BroadcastLinkLO extends Table('id', { id: int }) {}
export class BroadcastSentencesLO extends Table('id', { id: int }) {}
export class CycleActivityLO extends Table('id', { id: int }) {}
export class DailyFortressLO extends Table('id', { id: int }) {}
export class DailyStageLO extends Table('id', { id: int }) {}
export class GiftLO extends Table('id', { id: int }) {}
export class HeroChallengeBuffLO extends Table('id', { id: int }) {}
export class HeroChallengePoolLO extends Table('id', { id: int }) {}
export class HeroChallengeStageLO extends Table('id', { id: int }) {}
export class NihilityLO extends Table('id', { id: int }) {}
export class OperationLO extends Table('id', { id: int }) {}
export class RechargeLevelLO extends Table('id', { id: int }) {}
export class RefreshShopPokemonLO extends Table('id', { id: int }) {}
export class RelationRewardLO extends Table('id', { id: int }) {}
export class ResChangeLO extends Table('id', { id: int }) {}
export class TargetTaskChapterLO extends Table('id', { id: int }) {}
