/*
 * Single steps of the guide, which the flows of `GuideFlowLO` string together. `offset` is a
 * vector but `tipOffset` a list of ints, so the two can't be swapped.
 */
import { int, intList, langText, string, vector } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuideStepLO extends Table('id', {
  id: int,
  condition: string,
  target: string,
  toucharea: string,
  operation: string,
  lockID: int,
  guideType: int,
  storyID: int,
  offset: vector,
  tips: langText,
  tipOffset: intList,
}) {}
