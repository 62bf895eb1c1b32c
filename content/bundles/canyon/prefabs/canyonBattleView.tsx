import { pinned } from '#content/parts/pinned';
import { Backdrop } from '#parts/Backdrop';
import { BigButton, SmallButton } from '#parts/Button';
import { Items } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { IconTile, RedDot } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { TeamPhoto } from '#parts/TeamPhoto';
import { Caption } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

/** Up to the menu of the home screen. */
const MENU = 118;

export default (
  <Screen name="canyonBattleView">
    <Backdrop place="canyon" />
    {pinned({ top: 20 }, <Surface piece="title" width={230} height={76}><Caption name="stage_lb" size={38} width={200} height={54} /></Surface>)}
    {pinned({ top: 14, right: 14 }, <CloseButton />)}
    {pinned({ top: 130 }, (
      <node width={720} height={480}>
        <TeamPhoto name="team" y={70} />
        <Picture source="canyon/new_ui/pot" y={-130} />
        <IconTile name="btn_buffs" text="增益" icon="shuzhi/item_pot-of-food" x={-296} y={-90} />
        <IconTile name="btn_heroes" text="继承" icon="shuzhi/item_handshake" x={-196} y={-90} />
        <IconTile name="btn_formation" text="布阵" icon="shuzhi/item_crossed-swords" x={196} y={-90} />
        <node name="btn_reward" width={84} height={100} x={296} y={-90} GameButton={{}}>
          <Surface piece="tile" width={76} height={82} y={6} /><Picture source="shuzhi/item_wrapped-gift" width={52} height={52} y={10} />
          <Caption text="取走" size={22} y={-34} /><node name="img_reward"><RedDot x={32} y={44} /></node>
        </node>
      </node>
    ))}
    {pinned({ bottom: MENU + 150 }, (
      <node width={680} height={310}>
        <Surface piece="panel" width={680} height={310} />
        <Items name="hero_list" type="grid" item={<Traveller />} gap={6} width={620} height={280} align="center" />
      </node>
    ))}
    {pinned({ bottom: MENU + 20 }, (
      <node width={720} height={110}>
        <SmallButton name="btn_sweep" text="跳过" color="blue" width={200} height={84} x={-226} />
        <BigButton name="btn_fight" text="前 进" size={42} width={340} height={104} x={60} />
      </node>
    ))}
  </Screen>
);
