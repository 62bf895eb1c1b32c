import { KIT } from '#content/parts/palette';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** The power that one needs in other players' homes: how much there is, when the next point comes, and the way to more. For `PowerPurse`. */
export function Power(place: NodeProperties) {
  return (
    <node width={184} height={82} {...place}>
      <node width={176} height={48} y={14} GameSprite={{ source: `${KIT}/pill_dark`, type: 'sliced' }} />
      <Picture name="powerIcon" width={48} height={48} x={-64} y={15} />
      <Caption name="powerNum" text="0" size={26} x={0} y={15} width={70} height={36} />
      <node name="btn_add" width={80} height={80} x={68} y={14} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture source={`${KIT}/icon_add`} />
      </node>
      <node name="powerTimeInfoGroup" y={-24} active={false}>
        <Caption name="recoverTime" text="00:00:00" size={22} color="#FFE3B0" />
      </node>
    </node>
  );
}
