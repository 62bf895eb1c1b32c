import { List } from '#client/extension/basecore/List';
import { DamagedMessage, decode, encode } from '#client/extension/stream/codec';
import { defineModule } from '#client/extension/stream/defineModule';
import { bool, int32, int64, list, Message, numbered, optional, string, uint64, type RecordClass } from '#client/extension/stream/Message';
import fc from 'fast-check';
import { expect, test } from 'vitest';

class SChatMsg_Chat_S2C extends Message({ msgId: uint64, content: string }) {}
class GetChatList_Chat_C2S extends Message({ channelType: int32 }, 14) {}
class GetChatListR_Chat_S2C extends Message({
  err: int64,
  messageList: list(() => SChatMsg_Chat_S2C),
  pinned: optional(() => SChatMsg_Chat_S2C),
  readBy: numbered(7, list(uint64)),
  names: list(string),
  muted: bool,
}) {}
class Empty_Chat_C2S extends Message({}) {}
class Deed_Chat_S2C extends Message({ done: bool }, 0) {}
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
  const ChatDefine = defineModule(10, { Empty_Chat_C2S, GetChatList_Chat_C2S, GetChatListR_Chat_S2C, SChatMsg_Chat_S2C, Deed_Chat_S2C });
  expect(ChatDefine.messages.map(({ id, name }) => [id, name])).toEqual([
    [1, 'SChatMsg'],
    [14, 'GetChatList'],
    [15, 'GetChatListR'],
    [16, 'Empty'],
  ]);
  expect(ChatDefine.byId(15)?.record).toBe(GetChatListR_Chat_S2C);
  expect(ChatDefine.byRecord(Empty_Chat_C2S)).toMatchObject({ id: 16, def: null });
  const table = ChatDefine.GetChatListR_Chat_S2C_Def();
  expect([...table.getKeys()]).toEqual([1, 2, 3, 7, 8, 9]);
  expect(table.getValue(2)).toMatchObject({ n: 'messageList', refCls: SChatMsg_Chat_S2C });
});

test('a newer peer may send fields that this side does not know', () => {
  class Newer extends Message({ err: int64, extra: string, more: list(int64), muted: bool }) {}
  class Older extends Message({ err: int64, muted: numbered(4, bool) }) {}
  const bytes = encode(Newer, new Newer({ err: 5, extra: 'x', more: [1, 2], muted: true }));
  expect(decode(Older, bytes)).toEqual(new Older({ err: 5, muted: true }));
});

test.each([
  ['a fraction', { err: 0.5 }],
  ['a number beyond the safe range', { err: 2 ** 60 }],
  ['nothing in place of a number', { names: ['a'], readBy: [undefined as never] }],
])('refuses to send %s', (_what, values) => {
  expect(() => encode(GetChatListR_Chat_S2C, new GetChatListR_Chat_S2C(values))).toThrow('GetChatListR_Chat_S2C.');
});

test('damaged bytes end in one known error', () => {
  let deep = new Tree();
  for (let i = 0; i < 100; i++) deep = new Tree({ children: [deep] });
  expect(() => decode(Tree, encode(Tree, deep))).toThrow(DamagedMessage);

  const message = new GetChatListR_Chat_S2C({
    err: 2 ** 40,
    messageList: [new SChatMsg_Chat_S2C({ msgId: 7, content: '消息' }), new SChatMsg_Chat_S2C({ msgId: 8 })],
    names: ['甲', '乙'],
  });
  const whole = encode(GetChatListR_Chat_S2C, message);
  const changes = fc.array(fc.record({ at: fc.nat(whole.length - 1), byte: fc.nat(255) }), { maxLength: 4 });
  fc.assert(
    fc.property(changes, fc.nat(whole.length), (damage, end) => {
      const bytes = Uint8Array.from(whole);
      for (const { at, byte } of damage) bytes[at] = byte;
      try {
        decode(GetChatListR_Chat_S2C, bytes.subarray(0, end));
      } catch (error) {
        expect(error).toBeInstanceOf(DamagedMessage);
      }
    }),
    { numRuns: 2000 },
  );
});
