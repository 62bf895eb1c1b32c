/*
 * Events of the magpie game, where `type` tells what kind a row is. One row type serves them all,
 * so rewards, gifts, stalls, buffs and options may each be null and need a check.
 */
import { int, json, langText, string } from '#client/config/columns';
import type { RewardTriple } from '#client/config/RewardList';
import { Table } from '#client/config/Table';
import type { StallRow } from '#client/rules/magpie';

/**
 * A `buff` of 20 turns a gift of 100 into 120. `optionRewards` is nested one level deeper than
 * `rewards`: a list of reward lists.
 */
export class NewMagpieEventLO extends Table('id', {
  id: int,
  /** See `MagpieEvent`. */
  type: int,
  rewards: json<RewardTriple[] | null>(),
  gifts: json<RewardTriple[] | null>(),
  shop: json<StallRow[] | null>(),
  /** By how many percent gifts grow for the rest of the layer. */
  buff: json<number | null>(),
  color: int,
  chapterId: int,
  desc: langText,
  image: string,
  question: langText,
  option: json<string[] | null>(),
  optionRewards: json<RewardTriple[][] | null>(),
  rewardDesc: json<string[] | null>(),
  activityType: int,
}) {}
