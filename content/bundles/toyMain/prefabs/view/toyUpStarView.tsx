/*
 * Compares a toy before and after a star upgrade and offers the button that pays for it. Three
 * anchors carry the parts: a holder on the upper rim for the table and toy, another there for
 * stars and properties, and one on the lower rim for skills, cost and button. Each holder has no
 * height, so child offsets count straight from the rim, and a change of the root's height moves
 * the groups apart without rescaling them.
 */
import { BigButton } from '#parts/Button';
import { SkillIcon } from '#parts/Growth';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Stars } from '#parts/Stars';
import { FeltPatch, SkillsBeforeAndAfter, StarsBeforeAndAfter } from '#parts/StarUp';
import { Caption } from '#parts/Text';

/**
 * Artwork folder of the scene. The thread and board pictures are sliced because they stretch with
 * the height. The thread is held at 262 below the top and 112 past the bottom, so at 860 it is 710
 * long; the board comes after it and covers the part in between.
 */
const TAILOR = 'toyMain/new_ui/tailor';
/**
 * Shared by root, board and holders. The two distances below are positive and negated where used:
 * the table's picture starts at -326 and the toy's foot stands at -346, so it rests 20 inside the
 * table top. twoStarView and topView share y -BOARD, so only one of them should show. The property
 * grid hangs from -460 and grows downwards.
 */
const WIDTH = 680;
/** Below the upper rim: the table's edge, and the first line of the board. */
const [TABLE, BOARD] = [336, 424];

/** What is left of the twin: the thread for the star comes from it. */
const cost = (
  <node width={250} height={140} ToyCostItem={{}}>
    <node name="costBg" width={160} height={86} x={-40} y={-30} GameSprite={{ source: `${TAILOR}/coil` }} />
    <Item name="costItem" size={92} x={-40} y={32} showNum={false} />
    <Caption name="costNum" size={38} outline={5} x={76} y={4} width={100} height={52} />
  </node>
);

/** As high as what it compares: toy and board hang from the upper rim, what it takes stands below the lower one. */
export default (
  <node name="toyUpStarView" width={WIDTH} height={860}>
    <Picture source={`${TAILOR}/room`} />
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${TAILOR}/table`} anchorY={1} y={-TABLE + 10} />
      <Picture source={`${TAILOR}/tailor`} anchorY={0} x={206} y={-TABLE - 18} />
      <Picture name="img_toy" width={350} height={350} anchorY={0} x={-40} y={-TABLE - 10} />
      <node name="gp_sewn" x={6} y={-TABLE + 84}>
        <Picture source={`${TAILOR}/sewn`} />
        <Picture source={`${TAILOR}/needleThread`} x={76} y={-4} />
      </node>
    </node>
    <node name="gp_thread" width={400} height={700} x={-158} Widget={{ top: 262, bottom: -112 }} GameSprite={{ source: `${TAILOR}/thread`, type: 'sliced' }} />
    <node name="frame" width={WIDTH} height={860} GameSprite={{ source: `${TAILOR}/board`, type: 'sliced' }} />
    <node width={WIDTH} height={0} Widget={{ top: 0 }}>
      <Item name="bigItem" size={64} x={-276} y={-BOARD + 4} tappable={false} showNum={false} />
      <StarsBeforeAndAfter name="twoStarView" y={-BOARD} />
      <node name="topView" y={-BOARD}>
        <Stars name="starTop" size={42} />
      </node>
      <Items name="listProperty" type="grid" width={640} anchorY={1} y={-BOARD - 36} gapX={10} gapY={7} align="center" fit item={<FeltPatch />} />
    </node>
    <node width={WIDTH} height={0} Widget={{ bottom: 0 }}>
      <SkillsBeforeAndAfter y={72} />
      <Items name="listSkill" width={560} height={105} y={-66} gap={25} align="center" item={<SkillIcon size={88} badge={false} />} />
      <Items name="listCost" width={260} height={140} x={-206} y={-82} gap={4} align="center" item={cost} />
      <BigButton name="btnUpStar" text="升 星" width={350} height={108} size={48} x={160} y={-78} />
      <Caption name="lbTop" text="星星都摘到手啦" size={34} outline={5} color="#FFE27A" y={-150} width={600} height={50} />
    </node>
    <Title text="玩 具 升 星" width={300} y={590} />
    <CloseButton x={308} y={584} />
  </node>
);
