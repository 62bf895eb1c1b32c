/*
 * Draws the counter and two signs, of which the one for the current shop is raised, lit in yellow
 * and no button. It comes last, so its taller ground lies over the counter.
 */
import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * The values are also keys of `SIGNS` and names of pictures under `SHOP`, so a new shop needs
 * both.
 */
type Shop = 'pets' | 'toys';

const SHOP = 'gacha/new_ui/shop';
/**
 * Signs are 352 wide, so ±180 leaves 8 between them.
 */
const SIGNS = { pets: { name: 'btn_enter_1', text: '宠物店', x: -180 }, toys: { name: 'btn_enter_2', text: '玩具店', x: 180 } };

/** The counter along the lower rim, with the signs of the two shops: the screen listens to the other one's. */
export function ShopCounter({ here }: { here: Shop }) {
  const other = here === 'pets' ? 'toys' : 'pets';
  return (
    <node>
      <Picture source={`${SHOP}/counter`} y={56} />
      <Sign shop={other} />
      <Sign shop={here} isHere />
    </node>
  );
}

function Sign({ shop, isHere = false }: { shop: Shop; isHere?: boolean }) {
  const { name, text, x } = SIGNS[shop];
  return (
    <node name={name} width={352} height={120} x={x} y={isHere ? 64 : 56} {...(!isHere && { GameButton: { ClickSound: 'UI_Click1' } })}>
      {isHere && <Surface piece="btn_yellow" width={352} height={138} />}
      <Picture source={`${SHOP}/${shop}`} width={92} height={92} x={-90} />
      <Picture name="img_lock" source={`${KIT}/icon_locked`} width={40} height={40} x={-50} y={-24} active={false} />
      <Caption text={text} size={36} outline={5} x={60} width={212} height={96} />
    </node>
  );
}
