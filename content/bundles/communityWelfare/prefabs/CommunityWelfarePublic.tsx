/*
 * Fills the shared community page with the official community's texts and adds its own row of two
 * buttons.
 */
import { BigButton } from '#parts/Button';
import { CommunityHouse } from '#parts/TeaHouse';
import { Caption } from '#parts/Text';

/**
 * The text stands in braces because a plain JSX attribute would keep \n as two characters. The
 * buttons and their gap, 300 + 20 + 320, use the full 640.
 */
export default (
  <CommunityHouse
    name="CommunityWelfarePublic"
    scene="parade"
    title="官方社区"
    heading="官方社区介绍"
    text={'1. 镇上的新鲜事，学舌第一个喊出来\n2. 跟上队伍，领一份见面礼\n3. 丰富多样的社区活动和限定奖励\n4. 不定期公开的礼包和特别福利'}
    button="前 往"
    beside={<Caption text="你" size={36} outline={5} color="#FFE98A" x={-294} y={-147} width={124} height={60} />}
  >
    <node y={-180} width={640} height={100} Layout={{ type: 'row', gapX: 20, align: 'center' }}>
      <BigButton name="btn_go_kr" text="前往lounge" color="green" width={300} height={100} size={32} />
      <BigButton name="btn_go" text="前 往" width={320} height={100} size={36} />
    </node>
  </CommunityHouse>
);
