import { OUTLINE } from '#content/parts/palette';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Everything inside is placed for this size. */
const FULL_SIZE = 180;

/** The icon of a reward, a cost or an owned thing: frame, picture, count, level, stars, name. */
export function Item({ size = 90, tappable = true, showNum = true, showName = false, nameSize = 36, ...place }: NodeProperties & {
  size?: number;
  tappable?: boolean;
  showNum?: boolean;
  showName?: boolean;
  /** Where the item itself is small: 44 is 22 on one of 90. */
  nameSize?: number;
}) {
  return (
    <node
      width={FULL_SIZE}
      height={FULL_SIZE}
      scale={size / FULL_SIZE}
      {...place}
      BaseItem={{ touchEnable: tappable, isShowNumLabel: showNum, isShowNameLabel: showName }}
    >
      <Picture name="frame" width={FULL_SIZE} height={FULL_SIZE} />
      <Picture name="icon" width={130} height={130} />
      <Picture name="iconFrame" width={FULL_SIZE} height={FULL_SIZE} />
      <Picture name="leftType" x={-62} y={62} width={48} height={48} />
      <Picture name="rightType" x={62} y={62} width={48} height={48} />
      <node name="starParent">
        <node width={44} height={44} GameSprite={{}} />
      </node>
      <Caption name="runeLevel" size={44} />
      <node
        name="level"
        active={false}
        anchorX={1}
        MathLabel={{ prefix: 'Lv.', fontSize: 34, align: 'right', outlineWidth: 4, outlineColor: OUTLINE }}
      />
      <Caption name="num" size={44} align="right" x={80} y={-62} width={166} height={52} />
      <Picture name="itemNameBg" y={-112} width={190} height={40} />
      {/* One line, or two where it would become too small. */}
      <node
        name="itemName"
        anchorY={1}
        y={-91}
        width={214}
        height={nameSize * 2 + 2}
        GameLabel={{ fontSize: nameSize, color: '#FFFFFF', outlineWidth: nameSize / 12, outlineColor: OUTLINE, verticalAlign: 'top' }}
      />
    </node>
  );
}
