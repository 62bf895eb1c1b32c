import { INK, KIT } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Items } from '#parts/List';
import { CloseButton, StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Attempts } from '#parts/Progress';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/** What small games have around them; their pictures lie in `content/art/games/frame.ts`. */
const ART = 'gameHall/ui';

/** Hangs from the upper rim: what the run is about. */
export function GamePlate({ kind = 'red', children, width = 400, height = 118, ...place }: NodeProperties & {
  kind?: 'red' | 'wood' | 'night';
  children?: Children;
}) {
  return <node width={width} height={height} {...place} GameSprite={{ source: `${ART}/plate_${kind}`, type: 'sliced' }}>{children}</node>;
}

/** At the upper left, out of the game. */
export function BackButton({ name = 'btn_back' }: NodeProperties) {
  return (
    <node
      width={88}
      height={88}
      x={-308}
      Widget={{ top: 10 }}
      name={name}
      GameSprite={{ source: `${ART}/back`, sizeMode: 'raw' }}
      CloseButton={{}}
    />
  );
}

/** Begins anew. */
export function AgainKey({ name = 'btn_again', ...place }: NodeProperties) {
  return (
    <node name={name} width={108} height={116} {...place} GameSprite={{ source: `${ART}/again` }} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Caption text="重来" size={26} y={-31} />
    </node>
  );
}

/** Something counted, on a dark ground: the time, what is left. */
export function Counter({ name, width = 170, size = 32, children, ...place }: NodeProperties & { size?: number; children?: Children }) {
  return (
    <Surface piece="pill_dark" width={width} height={62} {...place}>
      {children}
      <Caption name={name} size={size} x={22} width={width - 76} height={46} />
    </Surface>
  );
}

/** What lies over the game of an event between two runs: how one stands, what is left today, and the way in. */
export function GameLobby({ title, hint, children }: { title: string; hint: string; children?: Children }) {
  return (
    <node name="game_info" width={720} height={1280} Widget={{ top: 0, bottom: 0 }}>
      <node width={720} height={1600} opacity={130} GameSprite={{ source: `${ART}/dusk` }} />
      <StackedPanel title={title} closable={false} width={600} gap={18}>
        {children}
        <Text text={hint} size={24} color={INK} width={500} height={70} />
        <node width={500} height={60}>
          <Surface piece="inset" width={500} height={58} />
          <Text name="lb_best" size={28} color={INK} width={460} height={44} />
        </node>
        <Attempts width={420} canAdd={false} />
        <node width={540} height={96}>
          <BigButton name="btn_rewards" text="奖励" color="quiet" width={190} height={88} x={-165} />
          <BigButton name="btn_start" text="开始" width={310} height={88} size={36} x={105} />
        </node>
      </StackedPanel>
    </node>
  );
}

const prize = (
  <node width={88} height={116} ScorePrize={{}}>
    <Picture name="coin" y={18} />
    <Picture name="thing" width={44} height={44} y={20} />
    <Picture name="tick" source="resources/new_ui/common/common_frame/cjrw_img_gou" width={36} height={36} x={26} y={44} />
    <Caption name="lb_mark" size={26} y={-38} width={88} height={34} />
  </node>
);

/** What the scores pay, each at the end of its part of a bar. The screen gives it `data`. */
export function ScorePrizes({ name = 'prizes', most = 6, width = 640, ...place }: NodeProperties & { most?: number }) {
  const step = width / (most + 0.5);
  return (
    <node name={name} width={width} height={120} {...place} ScorePrizes={{}}>
      <node name="score_bar" width={step * most} height={26} x={-step / 4} y={18} UnequalProgressBar={{}}>
        <Bar name="progress" width={step * most} height={30} dark />
      </node>
      <Items name="list_prizes" width={step * most} height={116} x={step / 4} gap={step - 88} padding={step / 2 - 44} item={prize} />
    </node>
  );
}

/** Help and the way out, in the upper corners of an event's game. */
export function GameCorners() {
  return (
    <node width={720} height={80} Widget={{ top: 14 }}>
      <node name="btn_help" width={72} height={72} x={-308} GameSprite={{ source: `${KIT}/help` }} GameButton={{ ClickSound: 'UI_Click1' }} />
      <CloseButton x={308} />
    </node>
  );
}

/** "Watch a film for it." */
export const FilmMark = ({ name = 'film', ...place }: NodeProperties) => <Picture name={name} source={`${ART}/film`} width={46} height={38} {...place} />;

/** Three ways to answer an offer: a film, sharing, or no. */
export function AdOffer({ share }: { share: string }) {
  return (
    <node width={480} height={276}>
      <BigButton name="btn_get_ad" text="获 得" width={380} height={88} size={34} y={92} />
      <FilmMark x={-120} y={96} />
      <BigButton name="btn_get_share" text={share} color="green" width={380} height={84} y={-4} />
      <node name="btn_cancel" width={300} height={80} y={-98} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Text text="不，谢谢" size={27} color={INK} />
      </node>
    </node>
  );
}
