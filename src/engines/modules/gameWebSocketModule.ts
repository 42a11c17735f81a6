/*
 * Holds one socket to a server and hands each incoming message to the listeners of its head.
 * connectServer opens the socket and sets its handlers; after that sendMessage writes to it, and
 * onWebsocketMessage splits what arrives and calls the listeners kept in m_message. Listeners do
 * not depend on the socket and can be added before connecting.
 */
import { messageConf } from '../configs/messageConf';
import { settings } from '../configs/settings';
import { device } from '../device';
import { superModule } from '../libs/superModule';

type Listener = (body: string) => void;
/** Who listens to which message head. */
export type HandleMessage = Map<string, Listener[]>;

/**
 * The readyState values of a WebSocket rise from 0, connecting, to 3, closed.
 */
const OPEN = 1;
const CLOSING = 2;

/** Speaks to a game server. Nothing connects it yet. */
export class gameWebSocketModule extends superModule {
  m_className = 'webSocket网络模块';
  m_socketUrl = settings.socketAddress;
  m_ws: WebSocket | undefined;
  m_message: HandleMessage = new Map();

  /** True once the server answers, false when it does not. */
  connectServer(): Promise<boolean> {
    return new Promise((resolve) => {
      try {
        const socket = device.openSocket(this.m_socketUrl);
        this.m_ws = socket;
        socket.onopen = (event) => {
          this.onWebsocketOpen(event);
          resolve(true);
        };
        // A close before the opening makes the answer false. After it, the promise is already
        // settled and this resolve does nothing.
        socket.onclose = (event) => {
          this.onWebsocketClose(event);
          resolve(false);
        };
        // Does not settle the promise: a WebSocket that fails also fires close, and that does.
        socket.onerror = (event) => this.onWebsocketError(event);
        socket.onmessage = (event) => this.onWebsocketMessage(event);
      } catch (error) {
        // A page that came by https may not speak to a server without it.
        this.onWebsocketError(error);
        resolve(false);
      }
    });
  }

  disconnectServer(): void {
    // Below CLOSING are connecting and open, so an attempt still under way is given up too.
    if (this.m_ws && this.m_ws.readyState < CLOSING) this.m_ws.close();
  }

  sendMessage(data: string): boolean {
    if (!this.m_ws) {
      console.info('#48 未创建Websocket');
      return false;
    }
    if (this.m_ws.readyState !== OPEN) {
      console.warn('#52 与服务器的连接已断开');
      return false;
    }
    console.info('发送数据', data);
    this.m_ws.send(data);
    return true;
  }

  addMessageOnEvent(head: string, call: Listener): void {
    // Makes a new list instead of pushing, so a listener added while a message is handed out first
    // hears the next one. The same function added twice is called twice.
    this.m_message.set(head, [...(this.m_message.get(head) ?? []), call]);
  }

  /** Without a function, all of the head's listeners go. */
  removeMessageEvent(head: string, call?: Listener): void {
    if (!call) {
      this.m_message.delete(head);
      return;
    }
    const list = this.m_message.get(head) ?? [];
    // Finds the first entry only; a function added twice needs two removals.
    const at = list.indexOf(call);
    const others = list.filter((_, i) => i !== at);
    if (at >= 0) this.m_message.set(head, others);
  }

  onWebsocketOpen(event: unknown): void {
    console.info('连接成功', event);
  }
  onWebsocketClose(event: unknown): void {
    console.info('服务器关闭', event);
  }
  onWebsocketError(event: unknown): void {
    console.info('服务器错误', event);
  }
  onWebsocketMessage({ data }: { data: string }): void {
    console.info('服务器数据来临', data);
    const { head, body } = messageConf.unPackageMessage(data);
    for (const call of this.m_message.get(head) ?? []) {
      // Caught one by one, so that a listener that throws does not keep the message from those
      // after it.
      try {
        call(body);
      } catch (error) {
        console.error('#112 错误的回调处理', error);
      }
    }
  }
}
