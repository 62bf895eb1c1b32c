import { int, json, langText, string } from '#client/config/columns';
import type { RewardTriple } from '#client/config/RewardList';
import type { AttrPair } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class NewMagpieEventLO extends Table('id', {
  id: int,
  type: int,
  rewards: json<RewardTriple[] | null>(),
  gifts: json<RewardTriple[] | null>(),
  shop: json<[goods: RewardTriple, price: RewardTriple][] | null>(),
  buff: json<AttrPair[] | null>(),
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
