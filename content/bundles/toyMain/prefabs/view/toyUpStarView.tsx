import { KIT } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { SkillIcon } from '#parts/Growth';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Stars } from '#parts/Stars';
import { SkillsBeforeAndAfter, StarProperty, StarsBeforeAndAfter } from '#parts/StarUp';
import { Caption, Text } from '#parts/Text';

const cost = (
  <node width={130} height={140} ToyCostItem={{}}>
    <node name="costBg" width={130} height={140} GameSprite={{ source: `${KIT}/inset`, type: 'sliced' }} />
    <Item name="costItem" size={94} y={14} showNum={false} />
    <Caption name="costNum" size={24} y={-50} width={122} height={34} />
  </node>
);

/** As high as what it compares: the upper part hangs from the upper rim, the rest stands on the lower one. */
export default (
  <node name="toyUpStarView" width={620} height={860}>
    <node name="frame" width={620} height={860} GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }} />
    <node width={620} height={0} Widget={{ top: 0 }}>
      <Title text="玩 具 升 星" width={300} y={-3} />
      <CloseButton x={288} y={-16} />
      <Item name="bigItem" size={150} y={-130} tappable={false} showNum={false} />
      <StarsBeforeAndAfter name="twoStarView" y={-238} />
      <node name="topView" y={-238}>
        <Stars name="starTop" size={42} />
      </node>
      <Items name="listProperty" type="column" width={540} anchorY={1} y={-274} gap={0} fit item={<StarProperty />} />
    </node>
    <node width={620} height={0} Widget={{ bottom: 0 }}>
      <SkillsBeforeAndAfter y={356} />
      <Items name="listSkill" width={560} height={105} y={176} gap={25} align="center" item={<SkillIcon size={88} badge={false} />} />
      <Items name="listCost" width={560} height={140} y={222} gap={16} align="center" item={cost} />
      <BigButton name="btnUpStar" text="升 星" y={92} />
      <Text name="lbTop" text="星星都摘到手啦" size={26} y={76} width={480} height={40} />
    </node>
  </node>
);
