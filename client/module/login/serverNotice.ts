import { GameHttp } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import { httpParameters } from '#client/core/http/HttpMgr';
import { readReply } from '#client/core/http/readReply';
import type { HttpReply } from '#client/proxy/proto/HttpProto';

/** Asks for what the servers have to say; null when they don't answer. */
export function fetchNotice(done: (notice: string | null) => void): void {
  const parameters = httpParameters({ action: 'game_notice', game_notice: '0', language: 'cn' });
  GameHttp.Ins.get(HostType.Center, parameters, (error, text) => {
    done(readReply<HttpReply & { notice: string }>(error, text)?.notice ?? null);
  });
}
