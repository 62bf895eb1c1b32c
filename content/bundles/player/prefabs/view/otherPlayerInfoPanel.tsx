/*
 * Lays out another player's card: the person, the team photo and a row of deeds such as removing,
 * blocking, chatting, sparring and visiting. Deed builds each button of that row from a name, a
 * text, an icon and a colour.
 */
import { BUTTON_OUTLINE, KIT } from '#content/parts/palette';
import { Collar, Pass, PassPerson } from '#parts/Pass';
import { Picture } from '#parts/Picture';
import { TeamPhoto } from '#parts/TeamPhoto';
import { Caption } from '#parts/Text';

/**
 * Each value is the end of a picture's name under KIT, so grey loads btn_grey. A new colour needs
 * a picture of that name.
 */
type Color = 'grey' | 'blue' | 'yellow';

/**
 * The picture's name comes from the button's: btn_chat gives img_btn_chat. A name without btn
 * would pass unchanged, and the button and its picture would then share it. The width goes to the
 * node and its background alike, and the label stays 10 narrower.
 */
function Deed({ name, text, icon, color, width = 112 }: { name: string; text: string; icon: string; color: Color; width?: number }) {
  return (
    <node name={name} width={width} height={96} CommonButtonComponent={{}}>
      <node name="spriteBg" width={width} height={96} GameSprite={{ source: `${KIT}/btn_${color}`, type: 'sliced' }} />
      <Picture name={name.replace('btn', 'img_btn')} source={`shuzhi/item_${icon}`} width={44} height={44} y={16} />
      <Caption name="label" text={text} size={24} y={-24} width={width - 10} height={32} outlineColor={BUTTON_OUTLINE} />
    </node>
  );
}

export default (
  <Pass name="otherPlayerInfoPanel" title="好友信息">
    <PassPerson />
    <TeamPhoto />
    <Collar />
    <node name="gp_deeds" width={620} height={100} Layout={{ type: 'row', gapX: 12, align: 'center' }}>
      <Deed name="btn_friend" text="删好友" icon="broken-heart" color="grey" />
      <Deed name="btn_black" text="拉黑" icon="prohibited" color="grey" />
      <Deed name="btn_chat" text="私聊" icon="love-letter" color="blue" />
      <Deed name="btn_fight" text="切磋" icon="boxing-glove" color="blue" />
      <Deed name="btn_go_home" text="拜访" icon="house-with-garden" color="yellow" width={132} />
    </node>
  </Pass>
);
