import { GameHttp } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import type { HttpParameters } from '#client/core/http/HttpMgr';
import { readReply } from '#client/core/http/readReply';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { HttpReply } from '#client/proxy/proto/HttpProto';

/** Asks for what the servers have to say; null when they don't answer. */
export function fetchNotice(done: (notice: string | null) => void): void {
  const parameters: HttpParameters = new Dictionary();
  parameters.add('action', 'game_notice');
  parameters.add('game_notice', '0');
  parameters.add('language', 'cn');
  GameHttp.Ins.get(HostType.Center, parameters, (error, text) => {
    done(readReply<HttpReply & { notice: string }>(error, text)?.notice ?? null);
  });
}
