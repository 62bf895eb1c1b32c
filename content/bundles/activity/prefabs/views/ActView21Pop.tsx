/*
 * Lays out the same request to bind a phone as a pop-up, with a reward list that is a row and a
 * close button of its own.
 */
import { Item } from '#parts/Item';
import { Note } from '#parts/Letters';
import { List } from '#parts/List';
import { CloseButton } from '#parts/Panel';

export default (
  <node name="ActView21Pop" width={640} height={760}>
    <Note
      y={-90}
      heading="邮差有话说"
      text="留个手机号码，灯笼丢了找得回来，伙伴也不会走散。绑好就有谢礼。"
      button="前往绑定"
      rewards={<List name="_rewardList" type="row" width={376} height={116} y={-34} gap={18} item={<Item size={112} />} itemComponent="BaseItem" />}
    />
    <CloseButton x={278} y={106} />
  </node>
);
