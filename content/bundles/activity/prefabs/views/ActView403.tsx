import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture } from '#parts/Picture';
import { inkOn, Sheet } from '#parts/Street';
import { Caption, Text } from '#parts/Text';

/** A letter from the community, held up by whoever has written it. */
export default (
  <Page name="ActView403">
    {pinned({ centerX: 0, centerY: 0 }, (
      <node width={660} height={680}>
        <Picture source="shuzhi/bust_hero_16" width={230} height={268} x={-196} y={210} />
        <Sheet material="paper" width={600} height={420} y={-10} />
        <Caption text="老朋友，你来啦" size={40} outline={5} x={90} y={240} width={380} height={56} />
        <Text text="社区里给常客留了一份礼物，进去打声招呼就能领到。" size={27} color={inkOn('paper')} y={110} width={500} height={90} />
        <Items name="rewardList" width={500} height={120} y={-20} gap={18} align="center" item={<Item size={116} />} />
        <BigButton name="goto_btn" text="前往社区" width={320} height={92} size={36} y={-150} />
      </node>
    ))}
  </Page>
);
