import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { ComponentProperties, NodeProperties } from '#prefab/vocabulary';

export type Locked = NonNullable<NonNullable<ComponentProperties['DoorSign']>['module']>;

/** Hangs on a door while what lies behind is locked, and says when it opens. */
export const DoorSign = ({ module, ...place }: NodeProperties & { module: Locked }) => (
  <node name="door_sign" {...place} DoorSign={{ module }}>
    <node name="gp_sign" active={false}>
      <Surface piece="pill_dark" width={168} height={42} />
      <Picture source={`${KIT}/icon_locked`} width={34} height={34} x={-62} y={2} />
      <Caption name="lb_opens" size={22} x={14} width={120} height={32} />
    </node>
  </node>
);
