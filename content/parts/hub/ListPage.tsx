import { Page, TimeLeft } from '#parts/Activity';
import { CostButton } from '#parts/Button';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

const HUB = 'activity/new_ui/hub';

/** Behind the names of the activities. */
const NAMES = -64;

/** What an activity says on one line, how long it stays, and what the player owns: `ActCommonListView` fills it. */
export function PageHead({ sells = true }: { sells?: boolean }) {
  return (
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture name="_img_viewBg" active={false} />
      <Caption name="_lb_title" size={26} align="left" x={-338} y={-28} width={440} height={40} />
      <TimeLeft x={252} y={-36} />
      <node name="_gp_exp">
        <node name="_lb_extTip" x={-525} y={35} anchorX={0} GameRichText={{ fontSize: 22, maxWidth: 320 }} />
        <Picture name="_sp_cost_icon" width={120} height={120} x={-396} y={35} />
        <Caption name="_lb_cost_num" size={24} align="left" x={-372} y={35} />
        <Picture name="_sp_cost_icon0" width={120} height={120} x={-296} y={35} />
        <Caption name="_lb_cost_num0" size={24} align="left" x={-272} y={35} />
      </node>
      {sells && (
        <node name="_buyNode">
          <Caption name="_tip_buy" />
          <CostButton name="_ColorBtn_buy" />
        </node>
      )}
      <Caption name="_lb_desc" size={22} color="#FFE3B0" align="left" x={-338} y={-66} width={440} height={34} />
      <node x={-188} y={123}>
        <node name="_help_desc">
          <Caption text="每天充值任意金额，就算一天" size={22} color="#FFE3B0" align="left" width={440} height={32} />
        </node>
      </node>
    </node>
  );
}

/** A page in its own two colours, from above to below. */
export function PaintedPage({ name, colors: [top, low], children }: { name: string; colors: readonly [string, string]; children?: Children }) {
  const whole = { left: 0, right: 0, top: NAMES, bottom: 0 };
  return (
    <Page name={name}>
      <node GameSprite={{ source: `${HUB}/paint`, color: low, sizeMode: 'custom' }} Widget={whole} />
      <node GameSprite={{ source: `${HUB}/fade`, color: top, sizeMode: 'custom' }} Widget={whole} />
      {children}
    </Page>
  );
}

/** A quiet pattern for the ground of a page. */
export const Paws = () => (
  <node width={720} height={0} Widget={{ top: 0 }}>
    <Picture source={`${HUB}/paws`} anchorY={1} />
  </node>
);

/** Below the head things sink into the colour of the page. */
export const Haze = ({ color, height = 60, ...place }: NodeProperties & { color: string }) => (
  <node width={720} height={0} Widget={{ top: 0 }}>
    <node anchorY={1} width={720} height={height} {...place} GameSprite={{ source: `${HUB}/fade`, color, sizeMode: 'custom' }} />
  </node>
);
