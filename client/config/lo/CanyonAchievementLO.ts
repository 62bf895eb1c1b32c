/*
 * Rewards are plain JSON triples here; RewardList.of turns them into a RewardList.
 */
import { int, json } from '#client/config/columns';
import type { RewardTriple } from '#client/config/RewardList';
import { Table } from '#client/config/Table';

export class CanyonAchievementLO extends Table('id', {
  id: int,
  stage: int,
  rewards: json<RewardTriple[]>(),
}) {}
