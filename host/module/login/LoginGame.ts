import { GuideFlowLO } from '#client/config/lo/GuideFlowLO';
import { GuidePlotLO } from '#client/config/lo/GuidePlotLO';
import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { StorySubLO } from '#client/config/lo/StorySubLO';
import { encode } from '#client/extension/stream/codec';
import { LoginGameDefine } from '#client/proxy/define/LoginGameDefine';
import { GetCommonInfoR_LoginGame_S2C, LoginGameR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { storyOfLine } from '#client/rules/story';
import { handOver } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule, type Sent } from '#host/game/serverModule';
import type { Session } from '#host/game/Session';

/** In seconds. A host that is killed knows from it how long its players were there. */
const NOTED_EVERY = 60;

/**
 * The second word on each connection. It takes the player back into the session that he names; where the host doesn't
 * know it, a new one begins and ends the one that another device may have.
 */
export function enterGame(player: Player, wanted: string | undefined): { session: Session; reply: LoginGameR_LoginGame_S2C } {
  const { game, state } = player;
  let session = game.sessionOf(player);
  if (!session || session.id !== wanted) {
    if (session) game.end(session, ErrorCode.OtherDevice);
    session = game.begin(player);
  }
  const reply = new LoginGameR_LoginGame_S2C({
    configVersion: '',
    isCreated: state.isCreated,
    serverTime: game.clock.now,
    openTime: game.parts.servers.find(state.serverId)!.openTime,
    session: session.id,
    received: session.received,
  });
  return { session, reply };
}

/** All that there is to show. */
const everything = () => ({
  finishFlows: GuideFlowLO.store.getValues().map(({ id }) => id),
  openScenes: [...new Set(GuidePlotLO.store.getValues().map(({ scene }) => scene))],
  stories: [...new Set(StorySubLO.store.getValues().map(({ id }) => storyOfLine(id)))],
  features: [...ModuleOpenLO.store.getKeys()],
});

type Shown = ReturnType<typeof everything>;

/** What has been shown to a player. Whoever begins far into the game has his first steps behind him, but not what opens later. */
const shownTo = (player: Player): Shown =>
  player.part('Guide', () => ({ ...(player.state.riskLayer > 1 ? everything() : { finishFlows: [], openScenes: [], stories: [] }), features: [] }));

/** How the game begins, and what keeps it going. */
export const LoginGame = serverModule(LoginGameDefine, {
  GetCommonInfo(player) {
    const { game } = player;
    handOver(player);
    const data: Sent<Partial<GetCommonInfoR_LoginGame_S2C>> = {};
    for (const share of game.hooks('loginData')) {
      game.isolated('a share of the login data', () => {
        const fields = share(player);
        encode(GetCommonInfoR_LoginGame_S2C, fields as object);
        Object.assign(data, fields);
      });
    }
    return data;
  },

  Ping(player, { inGame }) {
    const { now } = player.game.clock;
    if (now - player.state.lastSeen >= NOTED_EVERY) player.state.lastSeen = now;
    const session = player.game.sessionOf(player);
    if (session && inGame && !session.inGame) {
      session.inGame = true;
      handOver(player);
    }
    return { serverTime: now };
  },

  FinishGuide(player, { flowId, sceneId, storyId, featureId }) {
    const [shown, all] = [shownTo(player), everything()];
    const news = Object.entries({ finishFlows: flowId, openScenes: sceneId, stories: storyId, features: featureId }) as [keyof Shown, number | undefined][];
    for (const [kind, id] of news) {
      if (!id) continue;
      demand(all[kind].includes(id), ErrorCode.BadValue);
      if (!shown[kind].includes(id)) shown[kind].push(id);
    }
  },
}, {
  loginData: (player) => ({ guideInfo: shownTo(player) }),
});
