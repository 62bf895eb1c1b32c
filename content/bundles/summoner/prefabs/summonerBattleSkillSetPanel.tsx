/*
 * Lets the player arrange the cast slots above and choose from a scrolling grid of learned skills
 * below, with a hint when the grid is empty.
 */
import { SOFT_INK } from '#content/parts/palette';
import { CastSlots } from '#parts/CastSlots';
import { Empty } from '#parts/Empty';
import { SkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

/**
 * The tick is declared after the icon so that it lies over its lower right corner.
 */
const learned = (
  <node width={120} height={140}>
    <SkillIcon size={92} y={16} badge={false} tappable={false} />
    <Picture name="chosen" source="resources/ui/kit/check_on" width={38} height={38} x={42} y={-18} />
  </node>
);

/**
 * The grid holds four columns: 4 * 120 + 3 * 12 = 516 fits the width of 520. A wider cell or gap
 * would drop it to three.
 */
export default (
  <Panel name="summonerBattleSkillSetPanel" title="出战设置" width={620} height={780}>
    <Text text="Ps:拖拽图标更改技能施法顺序" size={23} color={SOFT_INK} y={296} />
    <CastSlots y={214} />
    <Surface piece="inset" width={560} height={460} y={-110} />
    <Text text="主角施法技能选择" size={26} y={90} />
    <Items
      name="skillList"
      type="grid"
      scrolls
      gapX={12}
      gapY={6}
      width={520}
      height={380}
      y={-130}
      item={learned}
      emptyTip={<Empty text="在训练手册里学会技能后解锁" who="hero_54" beside="telescope" />}
    />
  </Panel>
);
