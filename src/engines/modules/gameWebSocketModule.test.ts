/*
 * Drives the module with a fake socket whose handlers are called by hand, to check connecting,
 * sending and the handing out of messages.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { device } from '../device';
import { freshGame } from '../freshGame';
import { gameWebSocketModule } from './gameWebSocketModule';

beforeEach(freshGame);

test('messages reach who listens to their head, also after one of them has failed', async () => {
  const socket = { readyState: 1, send: vi.fn(), close: vi.fn() } as unknown as WebSocket;
  device.openSocket = () => socket;
  const server = new gameWebSocketModule();
  const connected = server.connectServer();
  // connectServer sets the handlers before it returns, so the opening can be told at once.
  socket.onopen?.({} as Event);
  expect([await connected, server.sendMessage('hello')]).toEqual([true, true]);

  const heard: string[] = [];
  const first = (body: string) => void heard.push(`first ${body}`);
  server.addMessageOnEvent('move', first);
  server.addMessageOnEvent('move', () => {
    throw new Error('broken');
  });
  server.addMessageOnEvent('move', (body) => void heard.push(`last ${body}`));
  const tell = (data: string) => socket.onmessage?.({ data } as MessageEvent);
  tell('move:3:4');
  tell('other:5');
  // The failing listener stays in the list, so the last one must still be reached after it.
  server.removeMessageEvent('move', first);
  tell('move');
  server.removeMessageEvent('move');
  tell('move:6');
  // Only the first colon parts head from body: "move:3:4" gives "3:4", and a bare "move" an empty
  // body.
  expect(heard).toEqual(['first 3:4', 'last 3:4', 'last ']);
});

test.each<[string, () => WebSocket]>([
  [
    'the page may not speak to',
    () => {
      throw new Error('insecure');
    },
  ],
  ['closes at once', () => ({}) as WebSocket],
])('no connection to a server that %s', async (_, open) => {
  device.openSocket = open;
  const server = new gameWebSocketModule();
  const connected = server.connectServer();
  // Where opening threw there is no socket, and the promise is already settled; the other case
  // needs this close.
  server.m_ws?.onclose?.({} as CloseEvent);
  expect([await connected, server.sendMessage('hello')]).toEqual([false, false]);
});
