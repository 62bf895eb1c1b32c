/*
 * Assembles a bounty page from shared crowd, head and progress pieces, adding its own row of
 * selectable notices. The crowd comes first and stays behind the header block, and the claim
 * button is passed into the progress piece as its child.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { BountyCrowd, BountyHead, BountyProgress } from '#parts/Bounty';
import { BigButton } from '#parts/Button';
import { Items } from '#parts/List';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * The chosen frame is 18 larger than the notice in both directions and lies underneath it, so a
 * rim of 9 shows around the edge. Drawn after bg, it would cover the notice. Three notices fit the
 * list: 3 * 156 + 2 * 8 = 484 of 500.
 */
const notice = (
  <node width={156} height={206} ActView352ItemComp={{}}>
    <Picture name="chooseFrame" source="activity/new_ui/352/chosen" width={174} height={224} />
    <Picture name="bg" width={156} height={206} />
    <Picture name="item_Icon" width={60} height={60} x={38} y={-60} />
    <Caption name="name_1" size={23} outline={4} y={76} width={140} height={32} />
    <Picture name="lockIcon" source="resources/ui/kit/icon_locked" width={48} height={48} y={0} />
  </node>
);

export default (
  <Page name="ActView352">
    <BountyCrowd />
    {pinned({ top: 0, centerX: 0 }, (
      <node width={720} height={750}>
        <Picture name="img_bg" y={65} />
        <BountyHead />
        <Items name="list_kinds" width={500} height={206} gap={8} x={-98} y={148} item={notice} />
        <BountyProgress>
          <BigButton name="btn_get" width={240} height={74} x={196} y={-95} />
        </BountyProgress>
      </node>
    ))}
  </Page>
);
