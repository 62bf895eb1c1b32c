import { Picture } from '#parts/Picture';

/** A banner behind a bird. */
export default (
  <node name="ChatBroadcastMsg" width={660} height={90} y={300}>
    <node width={590} height={72} x={-24} GameSprite={{ source: 'resources/ui/props/talk-notice', type: 'sliced' }} />
    <node name="lb_news" width={520} x={-24} GameRichText={{ fontSize: 25, color: '#6A3208', bold: true, horizontalAlign: 'center' }} />
    <Picture source="chat/new_ui/dove" x={300} y={8} scale={1.2} />
  </node>
);
