/*
 * Rewards for a span of ranks between `rankUpper` and `rankLower`; rows that share a `sectionId`
 * split up one section.
 */
import { int, json } from '#client/config/columns';
import type { RewardTriple } from '#client/config/RewardList';
import { Table } from '#client/config/Table';

export class GuildTranscriptRankingLO extends Table('id', {
  id: int,
  sectionId: int,
  rankUpper: int,
  rankLower: int,
  rewards: json<RewardTriple[]>(),
}) {}
