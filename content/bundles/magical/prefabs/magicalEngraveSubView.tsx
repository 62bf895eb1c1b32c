/*
 * Lays out the engraving tab: attribute plates at the top, a preview line, a row of stamps and the
 * engrave button. The plates and stamps are templates repeated by their lists, and the success
 * animation goes into the front slot of the tab.
 */
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { AtticTab, LAMP_ART } from '#parts/Magical';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * Two plates and the gap take 668 of the 672 width, and two rows take 194 of the 196 height, so
 * four plates fit.
 */
const plate = (
  <node width={328} height={92}>
    <Picture name="plate" source={`${LAMP_ART}/plate_brass`} width={328} height={92} />
    <Picture name="attrIcon" width={52} height={52} x={-118} />
    <Text name="attrName" size={24} color="#4A2A10" align="left" x={-82} y={18} width={226} height={32} />
    <Text name="attrValue" size={24} color="#4A2A10" align="left" x={-82} y={-16} width={226} height={32} />
  </node>
);

/**
 * Six stamps of 112 fill the 672 wide row without gaps. The selection effect and halo come before
 * the item and stay behind it; the item's own number is switched off, and the owned caption stands
 * over its corner instead.
 */
const stamp = (
  <node width={112} height={160}>
    <node name="selectEffect" y={20} scale={0.9} GameSpine={{ source: 'resources/spine/new_ui/ui_sx_xz/ui_sx_xz' }} />
    <Picture name="selectImg" source={`${LAMP_ART}/halo`} width={128} height={128} y={20} />
    <Item name="stamp" size={92} y={20} tappable={false} showNum={false} />
    <Caption name="owned" size={22} align="right" x={44} y={-14} width={80} height={30} />
    <Text name="stampName" size={22} color="#FFE9B0" y={-52} width={110} height={30} />
  </node>
);

export default (
  <AtticTab
    name="magicalEngraveSubView"
    front={<node name="_uplevel_spine" y={-60} scale={1.4} GameSpine={{ source: 'resources/spine/new_ui/ui_kycg/ui_kycg' }} />}
  >
    <Items name="attrList" type="grid" gapX={12} gapY={10} width={672} height={196} y={174} item={plate} />
    <Text name="preview" size={26} color="#8FF06A" y={52} width={640} height={38} />
    <Items name="itemList" type="row" gap={0} width={672} height={160} y={-40} item={stamp} />
    <BigButton name="engraveBtn" text="刻 印" size={40} width={360} height={80} y={-156} />
  </AtticTab>
);
