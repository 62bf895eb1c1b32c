/*
 * Lays out the canyon camp between fights: the trail of stops above, the camp with its heroes in
 * the middle, and the resting ones and the buttons below. Three layers lie on each other: the
 * ground, gp_camp with the controls, and battle_layer. As they are siblings, gp_camp can be hidden
 * while the ground stays for the fight.
 */
import { pinned } from '#content/parts/pinned';
import { BigButton, SmallButton } from '#parts/Button';
import { Camp } from '#parts/Camp';
import { Items } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { IconTile } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

/** Up to the menu of the home screen. */
const MENU = 118;

/**
 * The pictures get their source elsewhere. The figure stands higher than the stone and the number
 * is drawn last, over both. Five stops with their gaps take 628 of the trail's 640; a sixth would
 * not fit.
 */
const stop = (
  <node width={116} height={110} CanyonStopItem={{}}>
    <Picture name="stone" y={-22} />
    <Picture name="boss" width={96} height={108} y={22} />
    <Caption name="lb_number" size={26} y={-20} />
  </node>
);

/**
 * The lower parts are stacked from the bottom edge: buttons from 132 to 242, bench from 254 to
 * 414, camp from 438 to 908. Making one taller means raising those above it. Title, trail and
 * tiles hang from the top instead, so a taller screen only widens the space between the two
 * groups.
 */
export default (
  <Screen name="canyonBattleView">
    {/* The ground of the fights: only the pot comes and goes. */}
    <Picture source="shuzhi/bg_canyon" width={720} height={1600} />
    <node name="gp_camp" width={720} height={1280} Widget={{ top: 0, bottom: 0 }}>
      {pinned({ top: 14 }, <Surface piece="title" width={230} height={76}>
        <Caption name="stage_lb" size={38} width={200} height={54} />
      </Surface>)}
      {pinned({ top: 14, right: 14 }, <CloseButton />)}
      {pinned({ top: 116 }, (
        <node width={720} height={130}>
          <Picture source="canyon/new_ui/trail" y={-22} />
          <Items name="way" type="row" item={stop} gap={12} width={640} height={120} align="center" />
        </node>
      ))}
      {pinned({ bottom: MENU + 320 }, (
        <node width={720} height={470}>
          <Camp y={-10} />
          <node name="btn_buffs" width={120} height={90} y={-128} GameButton={{}}>
            <Surface piece="pill_dark" width={120} height={42} />
            <Caption text="增益" size={21} x={-18} />
            <Caption name="lb_buffs" size={24} color="#FFE27A" x={32} width={40} height={32} />
          </node>
        </node>
      ))}
      {pinned({ bottom: MENU + 136 }, (
        <node name="bench" width={660} height={160}>
          <Surface piece="panel_wood" width={660} height={160} />
          <Surface piece="pill_brown" width={120} height={40} x={-250} y={78}>
            <Caption text="歇着的" size={22} />
          </Surface>
          <Items name="hero_list" type="row" item={<Traveller />} gap={4} width={630} height={136} y={-2} align="center" />
        </node>
      ))}
      {pinned({ top: 262, left: 14 }, <IconTile name="btn_formation" text="布阵" icon="shuzhi/item_crossed-swords" />)}
      {pinned({ top: 262, left: 106 }, <IconTile name="btn_heroes" text="继承" icon="shuzhi/item_handshake" />)}
      {pinned({ top: 262, right: 14 }, <IconTile name="btn_reward" text="取走" icon="shuzhi/item_wrapped-gift" dot />)}
      {pinned({ bottom: MENU + 14 }, (
        <node width={720} height={110}>
          <SmallButton name="btn_sweep" text="跳过" color="blue" width={200} height={84} x={-226} />
          <BigButton name="btn_fight" text="前 进" size={42} width={340} height={104} x={60} />
        </node>
      ))}
    </node>
    <node name="battle_layer" />
  </Screen>
);
