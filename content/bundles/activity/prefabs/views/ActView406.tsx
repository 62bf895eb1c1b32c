/*
 * Shows a note with a heading, a button and a reward row, handed to the note as a ready element.
 * Four rewards of 108 fit the row: 4 * 108 + 3 * 18 = 486 of 500.
 */
import { Note } from '#parts/Letters';
import { Items } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { WelfareReward } from '#parts/TeaHouse';

export default (
  <node name="ActView406" width={640} height={760}>
    <Note
      y={-90}
      scene="pocket_town"
      heading="带小镇回家"
      text="把游戏添加到桌面，想来的时候推门就进。第一次添加，有一份谢礼。"
      button="前往添加"
      rewards={<Items name="_rewardList" width={500} height={110} y={-34} gap={18} align="center" item={<WelfareReward size={108} />} />}
    />
    <CloseButton x={278} y={106} />
  </node>
);
