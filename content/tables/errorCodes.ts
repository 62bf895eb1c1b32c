import { ErrorCodeLO } from '#client/config/ErrorCodeLO';
import { rowsOf } from '#tools/content/rows';

const texts: Record<number, string> = {
  10004: '状态已发生变化，请重试',
  10462: '当前服务器已爆满，请选择其他服务器',
  11499: '来晚一步，这里已被他人占据',
  11500: '该家园已被他人全部去清理了',
  20001: '数据有误，请重试',
  20002: '所需资源不足',
  20003: '已达上限',
  20004: '该功能尚未解锁',
  20005: '当前无法进行该操作',
  20006: '已经完成过了',
  20007: '内容含有不可用的文字',
};

export const errorCodes = rowsOf(
  ErrorCodeLO,
  Object.entries(texts).map(([code, errorStr]) => ({ code: Number(code), showServerMsg: 1, errorStr })),
);
