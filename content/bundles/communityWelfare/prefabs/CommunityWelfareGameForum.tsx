/*
 * Fills the shared community page with the forum's scene, texts and button label.
 */
import { CommunityHouse } from '#parts/TeaHouse';

export default (
  <CommunityHouse
    name="CommunityWelfareGameForum"
    scene="tea_house"
    title="游戏论坛"
    heading="街角茶馆，人人都来"
    text={'1. 镇上的新鲜事，这里最先听到\n2. 每周贴出一个新的兑换码\n3. 聊聊阵容，说说哪一关最难\n4. 第一次来，茶点带走'}
    button="前往论坛"
  />
);
