/*
 * Lays out a pop-up that announces an activity: a spine animation at the back, the headline and
 * remaining time over it, and buttons to go there or close.
 */
import { BigButton } from '#parts/Button';
import { CloseButton } from '#parts/Panel';
import { Caption } from '#parts/Text';

/**
 * The spine names no skeleton here, and lb_time starts without text.
 */
export default (
  <node name="ActPLTView" width={720} height={1000}>
    <node name="sp_main" GameSpine={{}} />
    <Caption text="花车进城啦" size={58} outline={6} color="#FFF3B0" y={190} width={540} height={84} />
    <Caption text="活动剩余时间" size={24} color="#FFE9C8" y={-226} />
    <Caption name="lb_time" size={32} color="#FFE27A" y={-260} width={300} height={44} />
    <BigButton name="btn_go" text="去看看" size={36} width={320} height={96} y={-370} />
    <CloseButton name="closeBtn" x={300} y={420} />
  </node>
);
