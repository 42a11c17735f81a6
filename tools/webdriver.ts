// Opens WebKit and Firefox. Both are told in the words of WebDriver what to do: the one over HTTP, the
// other on a line of its own.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { connect, createServer, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

/** Each command as an address within a session, and by Firefox's name for it. */
const commands = {
  open: ['url', 'WebDriver:Navigate'],
  run: ['execute/async', 'WebDriver:ExecuteAsyncScript'],
  act: ['actions', 'WebDriver:PerformActions'],
} as const;

type Send = (command: keyof typeof commands, details: object) => Promise<unknown>;

export interface Place {
  x: number;
  y: number;
}

export class OtherBrowser {
  constructor(
    private readonly send: Send,
    /** Ends the browser and forgets the visit. */
    readonly close: () => void,
  ) {}

  async open(url: string): Promise<void> {
    await this.send('open', { url });
  }

  /** Calls a function in the page. */
  async run<Given extends unknown[], Result>(
    call: (...given: Given) => Result,
    ...given: Given
  ): Promise<Awaited<Result>> {
    const script = `const [given, answer] = arguments;
      (async () => (${call})(...given))()
        .then((result) => answer({ result }), (error) => answer({ error: String(error) }));`;
    const { result, error } = (await this.send('run', { script, args: [given] })) as {
      result: Awaited<Result>;
      error?: string;
    };
    if (error) throw new Error(error);
    return result;
  }

  /** Presses the mouse at a place, takes it along a way and lets go. */
  async drag(from: Place, ...way: Place[]): Promise<void> {
    const move = ({ x, y }: Place, duration = 0) => ({
      type: 'pointerMove',
      x: Math.round(x),
      y: Math.round(y),
      duration,
    });
    const rest = { type: 'pause', duration: 100 };
    const press = [move(from), { type: 'pointerDown', button: 0 }, rest];
    const carry = way.flatMap((place) => [move(place, 50), rest]);
    const actions = [...press, ...carry, { type: 'pointerUp', button: 0 }];
    await this.send('act', { actions: [{ type: 'pointer', id: 'mouse', actions }] });
  }
}

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as { port: number };
  server.close();
  return port;
}

/**
 * Runs a program until the line to this process closes, as it does however a test ends. Then all that
 * the program began goes too, and its home.
 */
const keep = 'setsid "$@" </dev/null & cat; kill -9 -$!; rm -rf "$HOME"';

/** Starts a program in an empty home, as on a new machine, and calls it until it answers. */
async function start(name: string, words: (port: number, home: string) => string[]) {
  const port = await freePort();
  const home = mkdtempSync(join(tmpdir(), 'browser-'));
  const { stdin } = spawn('sh', ['-c', keep, 'sh', name, ...words(port, home)], {
    env: { ...process.env, HOME: home, XDG_RUNTIME_DIR: home, LIBGL_ALWAYS_SOFTWARE: '1' },
    stdio: ['pipe', 'ignore', 'ignore'],
    detached: true,
  });
  const close = () => void stdin.end();
  for (let tries = 600; ; tries--) {
    const line = connect(port, '127.0.0.1');
    try {
      await once(line, 'connect');
      return { port, line, close };
    } catch (error) {
      if (tries === 0) throw error;
    }
    await wait(100);
  }
}

export async function openWebKit(): Promise<OtherBrowser> {
  const { port, line, close } = await start('WPEWebDriver', (port) => [`--port=${port}`]);
  line.destroy();
  const ask = async (path: string, details: object) => {
    const body = JSON.stringify(details);
    const answer = await fetch(`http://127.0.0.1:${port}/session${path}`, { method: 'POST', body });
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(value.message || value.error);
    return value;
  };
  const browser = { binary: 'cog', args: ['--automation', '--platform=headless'] };
  const capabilities = { alwaysMatch: { 'wpe:browserOptions': browser } };
  const { sessionId } = await ask('', { capabilities });
  return new OtherBrowser(
    (command, details) => ask(`/${sessionId}/${commands[command][0]}`, details),
    close,
  );
}

/** What Firefox says: the length of each message, a colon and the message. */
async function* messages(line: Socket) {
  let data = Buffer.alloc(0);
  for await (const more of line) {
    data = Buffer.concat([data, more]);
    const begin = data.indexOf(':') + 1;
    const end = begin + Number(data.subarray(0, begin - 1));
    if (begin === 0 || data.length < end) continue;
    yield JSON.parse(String(data.subarray(begin, end)));
    data = data.subarray(end);
  }
}

export async function openFirefox(): Promise<OtherBrowser> {
  const { line, close } = await start('firefox-esr', (port, home) => {
    writeFileSync(join(home, 'user.js'), `user_pref('marionette.port', ${port});`);
    return ['--headless', '--marionette', '--profile', home];
  });
  const heard = messages(line);
  // It greets first.
  await heard.next();
  const ask = async (command: string, details: object) => {
    const words = JSON.stringify([0, 1, command, details]);
    line.write(`${Buffer.byteLength(words)}:${words}`);
    const answer = await heard.next();
    if (answer.done) throw new Error('Firefox has gone');
    const [, , error, result] = answer.value;
    if (error) throw new Error(error.message);
    return result.value;
  };
  await ask('WebDriver:NewSession', {});
  return new OtherBrowser((command, details) => ask(commands[command][1], details), close);
}
