/*
 * Describes the level-up screen, a street scene painted in layers: light behind the captain, then
 * the headline, the old level small and the new one large, the rewards and the next feature to be
 * unlocked. The unlock line is a row of three captions, so the number in the middle can change its
 * width and the sentence stays centred.
 */
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const UI = 'resources/new_ui/levelUp';
const DARK_RED = '#8A2A0F';

/**
 * `item` is a plain node object, so `prize` can copy it and put the window first among the
 * children, behind the icon. The window inherits the item's scale, and 1 / scale cancels it: at
 * 0.8 it gets 1.25 and ends at 1. This needs `Item` to set both `scale` and `children`.
 */
const item = <Item size={104} />;
/** The window belongs to the item, which is drawn for another size. */
const prize = { ...item, children: [<Picture source={`${UI}/window`} scale={1 / item.scale!} y={-14} />, ...item.children!] };

/** Measured from the middle of a screen of 1280; taller ones show more sky and more street. */
export default (
  <Screen name="playerLevelUpPanel">
    <Picture source={`${UI}/street`} />
    <node name="light" x={-24} y={170} scale={3} GameSpine={{ source: 'resources/spine/new_ui/ui_shengxing/ui_shengxing' }} />
    <Picture name="img_captain" source={`${UI}/summoner_1`} x={-14} y={136} />
    <Caption text="等级提升" size={104} outline={13} color="#FFD65A" outlineColor={DARK_RED} y={522} width={600} height={150} />
    <Caption text="等级" size={26} outline={4} color="#E6DCFF" x={-298} y={-252} width={100} height={36} />
    <Caption name="lb_oldLevel" size={70} outline={8} color="#D6CCF4" outlineColor="#2A2058" x={-298} y={-312} width={116} height={92} />
    <Caption text="等级" size={38} outline={6} outlineColor="#7A2416" x={-126} y={-234} width={110} height={52} />
    <Caption name="lb_newLevel" size={116} outline={13} color="#FFE27A" outlineColor={DARK_RED} x={12} y={-230} width={220} height={150} />
    <Items name="gp_rewards" width={360} height={170} x={-36} y={-394} gap={64} align="center" item={prize} itemComponent="BaseItem" />
    <node name="gp_unlock" x={251}>
      <Caption name="lb_module" size={36} outline={5} color="#E6E0FF" outlineColor="#1A1740" y={-122} width={190} height={50} />
      <Surface piece="pill_dark" width={178} height={44} y={-174} />
      <node width={172} height={40} y={-174} Layout={{ type: 'row', gapX: 2, align: 'center' }}>
        <Caption name="lb_desc" text="达到" size={22} color="#FFE27A" />
        <Caption name="lb_unlock" size={24} color="#FFE27A" />
        <Caption text="级解锁" size={22} color="#FFE27A" />
      </node>
      <Picture source={`${UI}/shut`} y={-300} />
    </node>
    <Caption text="点击任意空白地方关闭" size={27} outline={4} color="#FFF3D0" y={-588} width={600} height={40} />
  </Screen>
);
