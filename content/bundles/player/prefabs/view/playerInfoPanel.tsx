/*
 * Lays out the player's own card: the person with two small edit buttons for avatar and name, the
 * team photo and a grid of tiles leading to settings, servers, support and the like. The grid has
 * a width but no height, since its layout fits the height to the tiles.
 */
import { KIT } from '#content/parts/palette';
import { Collar, Pass, PassPerson } from '#parts/Pass';
import { Picture, Surface } from '#parts/Picture';
import { IconTile } from '#parts/Pieces';
import { TeamPhoto } from '#parts/TeamPhoto';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * A small yellow button with an icon. The caller's properties are spread after the default size
 * and before GameButton, so a caller can change place, name or size but can't replace the button's
 * settings. The plate and the icon keep their own fixed sizes, so another size would change the
 * node and not what is seen. icon is taken out first and isn't passed on to the node.
 */
function Edit({ icon, ...place }: NodeProperties & { icon: string }) {
  return (
    <node width={52} height={54} {...place} GameButton={{}}>
      <Surface piece="btn_small_yellow" width={52} height={54} />
      <Picture source={`shuzhi/item_${icon}`} width={34} height={34} y={2} />
    </node>
  );
}

/** As high as the rows of buttons that the player has. */
export default (
  <Pass name="playerInfoPanel" title="个人信息">
    <PassPerson>
      <Edit name="btn_changeAvatar" icon="camera" x={-100} y={-66} />
      <Edit name="btn_changeName" icon="pencil" x={272} y={106} />
    </PassPerson>
    <TeamPhoto />
    <Collar />
    <node
      name="gp_buttons"
      width={600}
      GameSprite={{ source: `${KIT}/inset`, type: 'sliced' }}
      Layout={{ type: 'grid', fit: true, gapX: 22, gapY: 12, paddingLeft: 24, paddingTop: 18, paddingBottom: 10 }}
    >
      <IconTile name="btn_announce" icon="shuzhi/item_loudspeaker" text="公告" />
      <IconTile name="btn_setting" icon="shuzhi/item_gear" text="设置" />
      <IconTile name="btn_switchServer" icon="shuzhi/item_globe-with-meridians" text="选服" />
      <IconTile name="btn_kefu" icon="shuzhi/item_headphone" text="客服" />
      <IconTile name="btn_giftCode" icon="shuzhi/item_ticket" text="礼包码" />
      <IconTile name="btn_liveSteam" icon="shuzhi/item_television" text="直播福利" />
      <IconTile name="btn_bindPhone" icon="shuzhi/item_mobile-phone" text="手机绑定" />
      <IconTile name="btn_collect" icon="shuzhi/item_star" text="收藏" />
      <IconTile name="btn_go_bind" icon="shuzhi/item_link" text="계정 연동" />
    </node>
  </Pass>
);
