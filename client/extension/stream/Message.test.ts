import { expect, test } from 'vitest';
import { List } from '#client/extension/basecore/List';
import { decode, encode } from '#client/extension/stream/codec';
import { defineModule } from '#client/extension/stream/defineModule';
import {
  bool, int32, int64, list, Message, numbered, optional, string, uint64, type RecordClass,
} from '#client/extension/stream/Message';

class SChatMsg_Chat_S2C extends Message({ msgId: uint64, content: string }) {}
class GetChatList_Chat_C2S extends Message({ channelType: int32 }) {}
class GetChatListR_Chat_S2C extends Message({
  err: int64,
  messageList: list(() => SChatMsg_Chat_S2C),
  pinned: optional(() => SChatMsg_Chat_S2C),
  readBy: numbered(7, list(uint64)),
  names: list(string),
  muted: bool,
}) {}
class Empty_Chat_C2S extends Message({}) {}
class Tree extends Message({ children: list((): RecordClass<Tree> => Tree) }) {
  declare children: List<Tree>;
}

test('what was set arrives, what was not stays absent', () => {
  const sent = new GetChatListR_Chat_S2C({
    err: -3,
    messageList: [new SChatMsg_Chat_S2C({ msgId: 2 ** 50, content: '你好，世界' })],
    readBy: [],
    names: ['', 'b'],
    muted: false,
  });
  const received = decode(GetChatListR_Chat_S2C, encode(GetChatListR_Chat_S2C, sent));
  expect(received).toEqual(sent);
  expect(received).toBeInstanceOf(GetChatListR_Chat_S2C);
  expect(received.messageList).toBeInstanceOf(List);
  expect(received.messageList.get(0)).toBeInstanceOf(SChatMsg_Chat_S2C);
  expect('pinned' in received).toBe(false);
});

test('a module numbers its messages and finds them again', () => {
  const ChatDefine = defineModule(10, {
    SChatMsg_Chat_S2C,
    GetChatList_Chat_C2S: [14, GetChatList_Chat_C2S],
    GetChatListR_Chat_S2C,
    Empty_Chat_C2S,
  });
  expect(ChatDefine.messages.map(({ id, name }) => [id, name])).toEqual([
    [1, 'SChatMsg'], [14, 'GetChatList'], [15, 'GetChatListR'], [16, 'Empty'],
  ]);
  expect(ChatDefine.byId(15)?.record).toBe(GetChatListR_Chat_S2C);
  expect(ChatDefine.byRecord(Empty_Chat_C2S)).toMatchObject({ id: 16, def: null });
  const table = ChatDefine.GetChatListR_Chat_S2C_Def();
  expect([...table.getKeys()]).toEqual([1, 2, 3, 7, 8, 9]);
  expect(table.getValue(2)).toMatchObject({ n: 'messageList', refCls: SChatMsg_Chat_S2C });
});
