import { HttpMgr } from '#client/core/http/HttpMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ChatModule } from '#client/module/chat/ChatModule';
import { expect, test, vi } from 'vitest';

test.each([
  { service: '', reply: null, answer: ['', true, 'a b', [7]] },
  { service: btoa('http://check?k=1'), reply: 'TRUE', answer: ['', true, 'a b', [7]] },
  { service: btoa('http://check?k=1'), reply: '* *', answer: ['', false, '* *', [7]] },
])('with the service "$service" and its reply $reply the check answers $answer', ({ service, reply, answer }) => {
  vi.spyOn(SDKMgr.Ins, 'getPerformConfig').mockReturnValue(service);
  const get = vi.spyOn(HttpMgr.Ins, 'get').mockImplementation((_url, callback) => void callback!('', reply));
  const checked = vi.fn();
  ChatModule.Ins.sensitiveCheck('a b', checked, [7]);
  expect(checked).toHaveBeenCalledExactlyOnceWith(...answer);
  expect(get.mock.calls.map(([url]) => url)).toEqual(service ? ['http://check?k=1&f=a%20b'] : []);
});

test('the address of the service stays the one that was known first', () => {
  const address = vi.spyOn(SDKMgr.Ins, 'getPerformConfig').mockReturnValue(btoa('http://first?'));
  const get = vi.spyOn(HttpMgr.Ins, 'get').mockImplementation(() => {});
  ChatModule.Ins.sensitiveCheck('a', () => {}, []);
  address.mockReturnValue(btoa('http://second?'));
  ChatModule.Ins.sensitiveCheck('b', () => {}, []);
  expect(get.mock.calls.map(([url]) => url)).toEqual(['http://first?&f=a', 'http://first?&f=b']);
});
