/*
 * Lays out the share reward page by filling the shared CommunityHouse with texts.
 */
import { CommunityHouse } from '#parts/TeaHouse';

export default (
  <CommunityHouse
    name="CommunityWelfareSharePolitely"
    scene="call"
    title="分享有礼"
    heading="分享奖励"
    text={'1. 每周首次分享可以获得特别奖励\n2. 分享阵容，炫耀英雄，晒出你最厉害的一面吧！'}
    button="前往分享"
  />
);
