/*
 * Asks a server of the folder `public` for good and malformed paths and compares the status codes.
 */
import { get } from 'node:http';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { serveFolder } from './static';

let server: Awaited<ReturnType<typeof serveFolder>>;
beforeAll(async () => {
  server = await serveFolder('public');
});
afterAll(() => server.close());

/** Asks for exactly this path: fetch would tidy it up first. */
const ask = (path: string) =>
  new Promise((resolve, reject) => {
    const { hostname, port } = new URL(server.address);
    // The body is not wanted, but `resume` has to drain it so that the connection comes free.
    get({ hostname, port, path }, (answer) => resolve(answer.resume().statusCode)).on(
      'error',
      reject,
    );
  });

// `%2f` decodes to a slash, so the last path would lead to the `package.json` beside `public`.
test.each([
  ['a file', '/oss/kvlo/h5-1.0.0.json?time=1', 200],
  ['a folder', '/oss', 404],
  ['a broken escape', '/%', 404],
  ['no name', '//', 404],
  ['an impossible name', '/%00', 404],
  ['what lies outside', '/..%2fpackage.json', 404],
])('%s: %s', async (_, path, status) => {
  expect(await ask(path)).toBe(status);
});
