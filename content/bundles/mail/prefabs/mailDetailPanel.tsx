/*
 * Lays out an opened letter. The inside of the envelope and the sheet come first, then the text,
 * then the pocket, so the pocket is painted over the lower end of the sheet. The body scrolls in a
 * masked window from y 220 down to -180; its content hangs from the top edge and grows downwards
 * with the text. The reward row and the line with the report and reply buttons use the same strip,
 * as do the claim button and the claimed mark, so in each case one must be hidden while the other
 * shows.
 */
import { BigButton, SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const UI = 'mail/new_ui';
/**
 * Five rewards of 104 and 4 gaps of 6 take 544 of the list's 560 width; a sixth would not fit.
 */
const reward = (
  <node width={104} height={104} CommonRewardBaseItem={{}}>
    <Item name="base_item_node" size={96} />
  </node>
);

/** The sheet stands in the open envelope; what came with it lies in the pocket. */
export default (
  <node name="mailDetailPanel" width={640} height={920} MailItem={{}}>
    <Picture source={`${UI}/inside`} y={-250} />
    <Picture source={`${UI}/sheet`} y={90} />
    <Picture name="img_paper" x={-220} y={356} />
    <Picture name="img_stamp" width={74} height={74} x={-220} y={356} />
    <Picture name="img_iocn" x={-156} y={318} scale={0.62} />
    <Caption name="lb_title" size={30} align="left" x={-152} y={382} width={330} height={42} />
    <Text name="lb_theme" active={false} color="#FFFFFF" />
    <node name="lb_date" x={-122} y={334} anchorX={0} GameRichText={{ fontSize: 22, color: '#BFD8FF' }} />
    <Caption name="lb_time" size={22} color="#FFE27A" align="right" x={170} y={334} width={150} height={32} />
    <Text name="lb_content" active={false} color="#FFFFFF" />
    <node name="ScrollListView_content" width={520} height={400} y={220} anchorY={1} Mask={{}} ScrollView={{}}>
      <node name="content" width={520} anchorY={1} Layout={{ type: 'column', fit: true }}>
        <node name="rt_content" width={512} GameRichText={{ fontSize: 26 }} />
      </node>
    </node>
    <Picture source={`${UI}/pocket`} y={-300} />
    <Text name="accessory_lb" text="信封里还有" size={22} color="#8A3A1E" y={-262} />
    <Items name="list_item" width={560} height={104} y={-328} align="center" gap={6} item={reward} />
    <BigButton name="btn_ope" text="领 取" color="green" width={300} height={74} y={-424} />
    <node name="achieveImg" y={-422} angle={8}>
      <Text text="已领取" size={32} color="#8A5A3A" />
    </node>
    <Text name="lb_tip" text="不要把密码和私人信息写进信里" size={22} color="#8A5A3A" y={-296} width={520} height={32} />
    <SmallButton name="btn_jubao" text="举报" color="grey" width={180} height={76} size={28} x={-120} y={-374} />
    <SmallButton name="btn_reply" text="回信" width={220} height={76} size={28} x={110} y={-374} />
    <CloseButton x={282} y={426} />
  </node>
);
