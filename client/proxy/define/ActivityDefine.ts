import { defineModule } from '#client/extension/stream/defineModule';
import {
  Activity_Activity_S2C, ActivityBaseInfo_Activity_S2C, ActivityListP_Activity_S2C, CommonActivityInfoP_Activity_S2C,
  DoCommonOperation_Activity_C2S, DoCommonOperationR_Activity_S2C, GetActivityList_Activity_C2S,
  GetActivityListR_Activity_S2C, GetActivityStartDt_Activity_C2S, GetActivityStartDtR_Activity_S2C,
  GetCommonActivityInfo_Activity_C2S, GetCommonActivityInfoList_Activity_C2S, GetCommonActivityInfoListR_Activity_S2C,
  GetCommonActivityInfoR_Activity_S2C, GetCommonDetailInfo_Activity_C2S, GetCommonDetailInfoR_Activity_S2C,
  GetCommonReward_Activity_C2S, GetCommonRewardR_Activity_S2C,
} from '#client/proxy/proto/ActivityProto';

export const ActivityDefine = defineModule(101, {
  Activity_Activity_S2C,
  ActivityBaseInfo_Activity_S2C,
  GetActivityList_Activity_C2S,
  GetActivityListR_Activity_S2C,
  GetActivityStartDt_Activity_C2S,
  GetActivityStartDtR_Activity_S2C,
  GetCommonActivityInfo_Activity_C2S,
  GetCommonActivityInfoR_Activity_S2C,
  GetCommonActivityInfoList_Activity_C2S,
  GetCommonActivityInfoListR_Activity_S2C,
  GetCommonReward_Activity_C2S,
  GetCommonRewardR_Activity_S2C,
  DoCommonOperation_Activity_C2S,
  DoCommonOperationR_Activity_S2C,
  GetCommonDetailInfo_Activity_C2S,
  GetCommonDetailInfoR_Activity_S2C,
  ActivityListP_Activity_S2C,
  CommonActivityInfoP_Activity_S2C,
});
