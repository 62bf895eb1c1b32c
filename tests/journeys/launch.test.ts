import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { HostType } from '#client/core/http/HostType';
import { HttpMgr } from '#client/core/http/HttpMgr';
import { shell } from '#client/extension/shell/shell';
import { localHost, wait } from '#tests/localGame';
import { expect, test } from 'vitest';

test('the version request is repeated every half second until it succeeds', async () => {
  const host = localHost();
  host.start();
  await host.control.run('http', { action: 'get_versionInfoApi', fault: 'fail', times: 2 });
  const loaded: unknown[] = [];
  AgentMgr.Ins.addListener(AgentEventType.AgentConfigAllLoadDone, (_type, [data]) => loaded.push(data), null);
  AgentConfig.Ins.init();
  await wait(3);

  const [first] = host.requests;
  expect(host.requests.map(({ at }) => Math.round((at - first!.at) / 100))).toEqual([0, 5, 10]);
  expect(first!.path).toBe('/get_versionInfoApi');
  expect([...first!.query]).toEqual([['platform', 'local'], ['code', '0']]);
  expect(loaded).toHaveLength(1);
  expect(AgentConfig.Ins.loadAgentSucc).toBe(true);
  expect(AgentConfig.Ins.getHost(HostType.Login)).toBe('http://host/login_api');
});

test.each([
  ['http://centre.example/game_api?next=https://x', 'http:', false],
  ['http://centre.example/game_api', 'https:', true],
  ['https://centre.example/game_api', 'http:', true],
])('%s in a page of %s', (HttpSerever, protocol, expected) => {
  localHost().start({ agent: { HttpSerever } });
  shell.protocol = protocol;
  AgentConfig.Ins.init();
  expect(HttpMgr.Ins.isHttps).toBe(expected);
});
