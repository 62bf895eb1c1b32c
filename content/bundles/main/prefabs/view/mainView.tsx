/*
 * Lays out the main menu along the bottom edge of the screen, with six buttons in a row over one
 * strip of ground. MenuButton gives them the same parts, and its highlight and lock start hidden.
 */
import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

const HEIGHT = 112;
/** Where the device needs the lowest strip for itself, the ground goes on behind it. */
const BELOW = 100;

/**
 * The icon is a file name within KIT. The highlight is 128 high and raised by 8, so its foot stays
 * level with the bar and its top stands 16 above it. The red node is an empty mount at the upper
 * right.
 */
function MenuButton({ name, text, icon }: { name: string; text: string; icon: string }) {
  return (
    <node name={name} width={115} height={HEIGHT} GameButton={{ Scale: 0.96 }}>
      <Surface name="un_choose_bg" piece="menu_bar" width={116} height={HEIGHT} />
      <Surface name="choose_bg" piece="menu_on" width={148} height={128} y={8} active={false} />
      <Picture name="icon" source={`${KIT}/${icon}`} y={8} />
      <Picture name="img_lock" source={`${KIT}/icon_locked`} width={36} height={36} x={24} y={-8} active={false} />
      <Caption name="label" text={text} size={22} y={-36} />
      <node name="red" x={40} y={40} />
    </node>
  );
}

/**
 * The ground is 212 high and shifted down by half of BELOW, so its top stays level with the bar at
 * 56 and the extra 100 lies below. Six buttons of 115 take 690 of the 720 width.
 */
export default (
  <node name="mainView" width={720} height={HEIGHT} Widget={{ left: 0, right: 0, bottom: 0 }}>
    <Surface name="ground" piece="menu_bar" width={720} height={HEIGHT + BELOW} y={-BELOW / 2} />
    <node width={720} height={HEIGHT} Layout={{ type: 'row' }}>
      <MenuButton name="btn_risk" text="冒险" icon="menu_risk" />
      <MenuButton name="btn_hero" text="宠物" icon="menu_hero" />
      <MenuButton name="btn_equip" text="装备" icon="menu_equip" />
      <MenuButton name="btn_crystal" text="水晶" icon="menu_crystal" />
      <MenuButton name="btn_bag" text="背包" icon="menu_bag" />
      <MenuButton name="btn_campaign" text="副本" icon="menu_campaign" />
    </node>
  </node>
);
