import { ErrorCodeLO } from '#client/config/ErrorCodeLO';
import { ErrorCode } from '#client/rules/ErrorCode';
import { rowsOf } from '#content/tables/rows';

const texts: Record<number, string> = {
  [ErrorCode.Changed]: '状态已发生变化，请重试',
  [ErrorCode.ServerFull]: '当前服务器已爆满，请选择其他服务器',
  [ErrorCode.DishChanged]: '来晚一步，这里已被他人占据',
  [ErrorCode.HomeChanged]: '该家园已被他人全部去清理了',
  [ErrorCode.BadValue]: '数据有误，请重试',
  [ErrorCode.NotEnough]: '所需资源不足',
  [ErrorCode.LimitReached]: '已达上限',
  [ErrorCode.Locked]: '该功能尚未解锁',
  [ErrorCode.NotNow]: '当前无法进行该操作',
  [ErrorCode.AlreadyDone]: '已经完成过了',
  [ErrorCode.BadText]: '内容含有不可用的文字',
  [ErrorCode.OtherDevice]: '您的账号已在其他设备登录',
  [ErrorCode.NameTaken]: '这个名字已经有人用了',
  [ErrorCode.ServerStops]: '服务器正在维护，请稍后再来',
};

export const errorCodes = rowsOf(
  ErrorCodeLO,
  Object.entries(texts).map(([code, errorStr]) => ({ code: Number(code), showServerMsg: 1, errorStr })),
);
