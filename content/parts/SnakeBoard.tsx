/*
 * Sets up the field, the patterns for what appears on it, and the controls, for `SnakeMain` to
 * run. The map is larger than the view and holds whatever moves along with it, while stick,
 * counter and restart key are its siblings and keep their place. The patterns wait in `templates`,
 * which is inactive, so they are not seen there.
 */
import { AgainKey, Counter } from '#parts/Games';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * Folder of the pictures with a fixed source; heads, bodies, food and obstacles have none here.
 */
const SHEET = 'activity/new_ui/354/auto';
/** Where pictures touch the ground: the rules know only that point. */
const BODY = { width: 96, height: 116, anchorY: 0.47 };

/** The square of the dragon dance with its stick, for the event and for the hall. */
export function SnakeBoard() {
  // The order of the layers decides what covers what: food and lights lie under the snake,
  // barrels, obstacles, bullets and tips over it. In the head, `face` lies between `back` and
  // `front`, and `lab_name` is outside `turned`, so turning that node leaves the name upright.
  // Anchors mark the point on the ground: an obstacle 250 high with 0.18 has 45 below it and 205
  // above. The map of 1440 by 1920 can shift by 360 sideways and 320 up or down before a view of
  // 720 by 1280 shows its edge.
  return (
    <node name="game" width={720} height={1280} Widget={{ top: 0, bottom: 0 }} SnakeMain={{}}>
      <node name="mapBg" width={1440} height={1920} GameSprite={{ source: `${SHEET}/tcs_bg_ditu`, sizeMode: 'custom' }}>
        <node name="batterLayer" />
        <node name="foodLayer" />
        <node name="lights" />
        <node name="snake">
          <node name="head" SnakeHead={{}}>
            <Caption name="lab_name" size={24} color="#BFF58A" y={134} />
            <node name="turned">
              <node name="mask">
                <Picture name="back" width={230} height={230} anchorY={0.39} />
                <Picture name="face" width={96} height={96} y={-26} />
                <Picture name="front" width={230} height={230} anchorY={0.39} />
              </node>
            </node>
          </node>
        </node>
        <node name="barrelLayer" />
        <node name="obstacleLayer" />
        <node name="bulletLayer" />
        <node name="tipLayer" />
      </node>
      <node name="templates" active={false}>
        <Picture name="bodyPrefab" {...BODY} />
        <Picture name="lightPrefab" source={`${SHEET}/tcs_img_dengguang`} width={220} height={150} />
        <Picture name="foodPrefab" width={130} height={130} />
        <node name="batterPrefab" width={150} height={170} anchorY={0.34} GameSprite={{}} BatterComp={{}} />
        <node name="bulletPrefab" width={80} height={170} anchorY={0.76} GameSprite={{}} BatterBulletComp={{}} />
        <Picture name="targetPrefab" width={200} height={140} />
        <Picture name="obstaclePrefab" width={160} height={250} anchorY={0.18} />
        <Picture name="barrelPrefab" width={110} height={100} />
        <Picture name="bang" source={`${SHEET}/tcs_img_baozha`} width={240} height={240} />
        <Caption name="flyTip" size={40} color="#FFF0A8" />
      </node>
      <node name="gp_low" width={720} height={260} Widget={{ bottom: 20 }}>
        <node name="ndJoystick" width={250} height={250} y={10} GameSprite={{ source: `${SHEET}/tcs_img_yaogan` }} Joystick={{}}>
          <Picture name="knob" source={`${SHEET}/tcs_img_yaogan_zhu`} width={118} height={118} />
        </node>
        <Counter name="labSize" x={-248} y={-70}>
          <Picture name="sizeIcon" source={`${SHEET}/tcs_img_sheshen2`} width={66} height={80} x={-54} y={8} />
        </Counter>
        <AgainKey name="reStartBtn" x={268} y={-50} />
      </node>
      <node name="goSurvive" y={-210}>
        <Caption text="拖动摇杆，舞起来！" size={36} width={600} height={56} />
      </node>
    </node>
  );
}
