import type { CHAT_JUBAO_TYPE } from '#client/core/constant/social';
import { GameHttp } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import { httpParameters } from '#client/core/http/HttpMgr';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { i18n } from '#client/extension/i18n/i18n';
import { PlayerModule } from '#client/module/player/PlayerModule';

/** Tells the operators what somebody has written. `done` hears that they know. */
export function report(type: CHAT_JUBAO_TYPE, from: { playerId: number; name: string }, content: string, done = (): void => {}): void {
  const { playerId, name } = PlayerModule.Ins.playerInfo!;
  const parameters = httpParameters({
    action: 'set_reportMsgApi',
    from_id: String(from.playerId),
    from_name: from.name,
    type,
    from_content: content,
    report_id: String(playerId),
    report_name: name,
  });
  GameHttp.Ins.get(HostType.GameCenter, parameters, (error) => {
    MsgUtils.addMidMsg(error ? i18n('举报失败') : i18n('举报成功'));
    if (!error) done();
  });
}
