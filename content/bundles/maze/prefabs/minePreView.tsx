/*
 * Lays out the full night-themed screen shown ahead of the maze. What belongs to an edge goes
 * through pinned with its distance from that edge: title, help and close at the top, the time left
 * and the start button at the bottom. The hatch, the hero and the speech bubble share one parent,
 * so they move together.
 */
import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { BigButton } from '#parts/Button';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/** Up to the menu of the home screen. */
const MENU = 118;

/**
 * Both distances from the bottom are counted on top of MENU, so the button stands at 118 + 30 =
 * 148 and the time pill at 118 + 160 = 278. The 130 between them hold the button's height of 108
 * and leave a gap of 22.
 */
export default themed('night', (
  <Screen name="minePreView">
    <Backdrop place="abyss" />
    {pinned({ top: 10 }, <Title text="深渊迷宫" width={320} />)}
    {pinned({ top: 10, left: 14 }, <node name="btn_help" width={78} height={78} GameButton={{}}>
      <Picture source={`${KIT}/help`} width={76} height={76} />
    </node>)}
    {pinned({ top: 10, right: 14 }, <CloseButton />)}
    <node y={70}>
      <Picture source="maze/ui/hatch" />
      <node name="hero_model" width={130} height={170} anchorY={0} x={-176} y={-96} scale={1.5} RoleSpine={{ defaultAnimation: 'daiji' }} />
      <Surface piece="bubble" width={400} height={120} x={96} y={268}>
        <Text name="lb_tip" size={25} color="#5A3A2A" width={360} height={84} />
      </Surface>
    </node>
    {pinned({ bottom: MENU + 160 }, (
      <Surface piece="pill_dark" width={390} height={52}>
        <Caption text="本期还剩" size={23} align="right" x={-30} width={130} height={34} />
        <Caption name="lb_time" size={25} align="left" x={-14} width={190} height={36} color="#FFE27A" />
      </Surface>
    ))}
    {pinned({ bottom: MENU + 30 }, <BigButton name="btn_start" text="下 去" size={42} width={360} height={108} />)}
  </Screen>
));
