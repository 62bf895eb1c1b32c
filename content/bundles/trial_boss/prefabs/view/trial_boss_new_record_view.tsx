/*
 * Celebrates a new damage record: a glow behind the boss or hero model, then a burst with the
 * caption and the damage figure in front. The root is a plain node of fixed size rather than a
 * Screen.
 */
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

const UI = 'trial_boss/new_ui';

/**
 * _eff_02 starts inactive at the same place and scale as _eff_01, so one can take over from the
 * other without a jump. Move or scale them together.
 */
export default (
  <node name="trial_boss_new_record_view" width={720} height={820}>
    <node
      name="_eff_02"
      y={110}
      scale={3.2}
      active={false}
      GameSpine={{ source: 'resources/spine/new_ui/ui_xinjilu/ui_xinjilu_xunhuan', defaultAnimation: 'ui_xinjilu_xunhuan' }}
    />
    <node name="_eff_01" y={110} scale={3.2} GameSpine={{ source: 'resources/spine/new_ui/ui_xinjilu/ui_xinjilu', defaultAnimation: 'ui_xinjilu' }} />
    <node name="model" y={-60} scale={1.9} scaleX={-1.9} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Picture source={`${UI}/burst`} y={-190} />
    <Caption text="新纪录" size={56} outline={8} y={-120} color="#FFFFFF" outlineColor="#A8203E" />
    <Caption name="damage_lb" size={92} outline={11} y={-206} width={640} height={120} color="#FFD23E" outlineColor="#6A1030" />
    <Caption name="lb_close" text="点击屏幕继续" size={24} y={-350} />
  </node>
);
