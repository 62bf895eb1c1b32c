import { Page, Taken } from '#parts/Activity';
import { BountyHead, BountyProgress } from '#parts/Bounty';
import { CostButton } from '#parts/Button';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

export default (
  <Page name="ActView405">
    <Picture name="img_bg" y={65} />
    <BountyHead />
    <Picture source="activity/new_ui/352/auto/sjbz_img_dqxs" width={212} height={280} x={-212} y={124} angle={-5} />
    <Caption text="花出去的，老板都记着" size={32} outline={5} x={60} y={172} width={300} height={96} />
    <BountyProgress>
      <CostButton name="_ColorCostBtn" width={240} height={74} x={196} y={-95} />
      <Taken x={196} y={-95} />
    </BountyProgress>
  </Page>
);
