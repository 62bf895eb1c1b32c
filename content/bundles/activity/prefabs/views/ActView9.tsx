/*
 * Shows two cards in one festival panel: the shared privilege card in the upper half and a
 * lifetime card, laid out here, in the lower.
 */
import { themed } from '#content/parts/themed';
import { CardButton, PrivilegeCard } from '#parts/Cards';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Prize } from '#parts/Passes';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * The lifetime card's nodes end in 92, which keeps them apart from those of the card above. The
 * gem is a fixed picture, so _lb_eDayGet92 needs only the amount. The reward row holds one prize
 * of 96; two would take 202 of its 180.
 */
export default themed('festival', (
  <Panel name="ActView9" title="月卡" guest="hero_53" width={716} height={700}>
    <PrivilegeCard name="card" y={150} scale={0.96} />
    <node y={-150}>
      <Picture source="activity/new_ui/92/auto/huodong_img_dizsk" width={672} height={240} />
      <Caption text="尊享终生卡" size={32} outline={4} y={88} width={300} height={46} />
      <Items name="_gp_rewards92" width={180} height={100} x={-230} y={-10} gap={10} item={<Prize size={96} />} />
      <Caption text="以后每天早上寄来" size={24} outline={4} color="#FFE98A" align="left" x={-110} y={26} width={260} height={36} />
      <Picture source="shuzhi/item_gem-stone" width={50} height={50} x={-86} y={-26} />
      <Caption name="_lb_eDayGet92" size={40} outline={5} align="left" x={-52} y={-26} width={150} height={56} />
      <CardButton name="_btn_ope92" width={220} x={212} y={-30} />
    </node>
  </Panel>
));
