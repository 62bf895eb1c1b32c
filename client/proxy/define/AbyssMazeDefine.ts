import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/AbyssMazeProto';

export const AbyssMazeDefine = defineModule(114, {
  Stone_AbyssMaze_S2C: Proto.Stone_AbyssMaze_S2C,
  MazeInfo_AbyssMaze_S2C: Proto.MazeInfo_AbyssMaze_S2C,
  Prospect_AbyssMaze_S2C: Proto.Prospect_AbyssMaze_S2C,
  GetAbyssMazeInfo_AbyssMaze_C2S: Proto.GetAbyssMazeInfo_AbyssMaze_C2S,
  GetAbyssMazeInfoR_AbyssMaze_S2C: Proto.GetAbyssMazeInfoR_AbyssMaze_S2C,
  SetOut_AbyssMaze_C2S: Proto.SetOut_AbyssMaze_C2S,
  SetOutR_AbyssMaze_S2C: Proto.SetOutR_AbyssMaze_S2C,
  TurnStone_AbyssMaze_C2S: Proto.TurnStone_AbyssMaze_C2S,
  TurnStoneR_AbyssMaze_S2C: Proto.TurnStoneR_AbyssMaze_S2C,
  Scout_AbyssMaze_C2S: Proto.Scout_AbyssMaze_C2S,
  ScoutR_AbyssMaze_S2C: Proto.ScoutR_AbyssMaze_S2C,
  Strike_AbyssMaze_C2S: Proto.Strike_AbyssMaze_C2S,
  StrikeR_AbyssMaze_S2C: Proto.StrikeR_AbyssMaze_S2C,
  UseTool_AbyssMaze_C2S: Proto.UseTool_AbyssMaze_C2S,
  UseToolR_AbyssMaze_S2C: Proto.UseToolR_AbyssMaze_S2C,
  OpenGate_AbyssMaze_C2S: Proto.OpenGate_AbyssMaze_C2S,
  OpenGateR_AbyssMaze_S2C: Proto.OpenGateR_AbyssMaze_S2C,
});
