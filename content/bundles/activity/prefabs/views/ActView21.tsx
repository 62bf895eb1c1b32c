/*
 * Asks the player on a full page to bind a phone number, and hands the note its reward row and the
 * seal for when it is done.
 */
import { Taken } from '#parts/Activity';
import { Item } from '#parts/Item';
import { NotePage } from '#parts/Letters';
import { Items } from '#parts/List';

export default (
  <NotePage
    name="ActView21"
    heading="留个号码吧"
    text="绑定手机以后，换了手机也找得回你的伙伴。绑好就能领一份谢礼。"
    button="前往绑定"
    rewards={<Items name="_rewardList" width={500} height={116} y={-34} gap={18} align="center" item={<Item size={112} />} itemComponent="BaseItem" />}
    seal={<Taken name="_lb_finish" x={210} y={-110} />}
  />
);
