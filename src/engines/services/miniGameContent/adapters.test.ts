// What every adapter answers to every operation, as a table.
import { beforeEach, expect, test, vi } from 'vitest';
import { Player } from '../../../play/player';
import { device, type Platform } from '../../device';
import { freshGame } from '../../freshGame';
import '../../gameEngine';
import { miniGameService } from '../miniGameService';
import { h5Api } from './h5/h5Api';
import type { HostInterfaces } from './hosts';
import { KSAPI } from './ks/ksApi';
import type { miniApp } from './miniApp';
import { native } from './native/native';
import { oppoApi } from './oppo/oppoApi';
import { ttApi } from './tt/ttApi';
import { vivoApi } from './vivo/vivoApi';
import { wxApi } from './wxApi';

// -        does nothing          later    nothing, or what is told, later
// host     the host's own call   throws   "Method not implemented."
// .        nobody asks here      *        has tests of its own
const table = `
                            ks     h5          native  oppo         tt            vivo   wx
IsTest                      false  true        false   false        false         false  false
isProduction                .      true        false   true         true          true   true
LocalInBlockCityList        false  false       false   false        false         false  false
login                       host   *           *       host         host          host   host
getUserInfo                 -      .           .       -            host          host   host
isAntherUserInfo            .      .           .       .            *             later  .
showToast                   -      -           -       host         host          host   host
showLoading                 -      .           .       host         host          host   host
hideLoading                 -      .           .       host         host          host   host
showModal                   -      .           -       -            host          -      -
WidgetfullScreen            -      -           .       later        .             .      .
vibrate                     -      *           -       -            vibrateShort  -      -
clearMemory                 -      -           -       -            -             -      triggerGC
reportAnalytics             -      -           -       host         host          host   *
createRewardedVideoAd       host   .           .       -            host          -      host
loadAndShowBoxPortalAd      .      .           .       throws       .             *      .
CloseBoxPortal              .      .           .       throws       .             *      .
fullScreenVideo             later  .           .       throws       .             later  throws
showBannerAD                -      -           throws  .            .             .      -
hideBanner                  -      -           .       .            -             .      -
showInterstitialAd          -      -           throws  -            .             -      -
showNativeAd                -      -           throws  .            -             .      -
reportAdClickNativeAd       -      -           throws  .            -             .      -
showVideo                   -      -           throws  -            .             -      -
createMoreGameBtn           -      -           throws  -            .             -      -
showAddFavoriteGuide        -      -           throws  -            .             -      -
subscribeMessage            -      -           throws  -            .             -      -
operateGameLive             -      -           throws  -            .             -      -
isHaveShareVideo            true   true        false   true         true          true   false
gameRecordStart             *      -           -       -            *             -      -
gameRecordStop              *      false       false   true         *             true   false
isGameRecordOver            .      .           .       false        false         true   .
getShareVideoRank           -      .           throws  -            .             -      -
shareAppMessage             -      -           -       -            -             -      *
onShareAppMessageGetReward  .      .           .       -            .             -      .
StartRecordSound            -      -           throws  -            .             -      -
StopRecordSound             -      *           throws  -            .             -      -
PlayLastRecordSound         -      *           throws  -            .             -      -
commitRank                  .      .           .       later:false  *             .      .
showRank                    .      .           .       later:false  *             .      .
addShortcut                 later  later:true  throws  -            .             *      later:false
drawHead                    later  .           .       throws       .             later  throws
drawUrlImage                -      .           throws  *            .             -      .
`;

/**
 * For each heading of the table, the adapter class and the key of `device.hosts` under which the
 * recording host is placed before that adapter is built.
 */
const adapters: Record<string, [new () => miniApp, keyof HostInterfaces]> = {
  ks: [KSAPI, 'ks'],
  h5: [h5Api, 'ks'],
  native: [native, 'app'],
  oppo: [oppoApi, 'qg'],
  tt: [ttApi, 'tt'],
  vivo: [vivoApi, 'qg'],
  wx: [wxApi, 'wx'],
};

/**
 * Cells are split at white space, so a word in the table must not contain any, as in `later:true`.
 * The line of headings has no cell in front of its first host, while each row begins with the
 * operation. A host's word therefore stands one place further right in a row than its heading
 * does: oppo has index 3, and its word for `login` is `row[4]`, which is `host`.
 */
const [heads, ...rows] = table
  .trim()
  .split('\n')
  .map((line) => line.trim().split(/\s+/));
beforeEach(freshGame);

/** What the adapter does when it is asked, in the words of the table. */
async function outcome(host: string, operation: string): Promise<string> {
  // The calls that reach the host, in order, each with its name and its arguments. Only the first
  // one decides the outcome.
  const calls: [string, ...unknown[]][] = [];
  const [Adapter, id] = adapters[host];
  // Stands in for any host: whatever property is read is a function that notes its name and
  // arguments and returns undefined. So an adapter that checks whether a call exists finds it, but
  // gets nothing back from it.
  const recording = new Proxy(
    {},
    {
      get:
        (_, name: string) =>
        (...values: unknown[]) =>
          void calls.push([name, ...values]),
    },
  );
  // Placed before the adapter is built, so that a constructor which looks at its host meets the
  // recording as well.
  Object.assign(device.hosts, { [id]: recording });
  // The cast lets an operation be called by its name from the table, with a single argument.
  const adapter = new Adapter() as unknown as Record<string, (one: object) => unknown>;
  const options = { title: 'one' };
  let answer: unknown;
  // Catches only what is thrown during the call itself. Any error other than the expected one
  // becomes the outcome as text and shows up in the comparison, next to the name of its operation.
  try {
    answer = adapter[operation](options);
  } catch (error) {
    return (error as Error).message === 'Method not implemented.' ? 'throws' : `${error}`;
  }
  if (calls.length > 0) {
    const [name, given] = calls[0];
    // Compared by identity: `host` means that the very same options object was handed on to a call
    // of the same name. Any other call is reported by its own name, as `vibrate` on tt gives
    // `vibrateShort`. An adapter that passed a copy to `login` would give `login` and so miss the
    // expected `host`.
    return name === operation && given === options ? 'host' : name;
  }
  // Looked at only when no host call was made. Undefined and null become `-`, while false stays
  // the word `false`, because `??` replaces nothing else.
  if (!(answer instanceof Promise)) return `${answer ?? '-'}`;
  // A promise that rejects is not caught here and fails the whole test for this host.
  const later = await answer;
  return later === undefined ? 'later' : `later:${later}`;
}

test.each(heads)('the whole interface on %s', async (host) => {
  const column = heads.indexOf(host);
  // The two marks `.` and `*` are left out, the first because nobody asks, the second because
  // other tests cover it. A `-` is a real expectation and stays in.
  const asked = rows.filter((row) => !'.*'.includes(row[column + 1]));
  // Although all outcomes are awaited together, the recordings do not mix: `outcome` reaches its
  // first `await` only after the adapter has been built, called and checked for host calls. Each
  // operation has finished that part before the next one puts its own recording in place.
  const answers = await Promise.all(
    asked.map(async ([operation]) => [operation, await outcome(host, operation)]),
  );
  // Both sides are pairs of operation and word, so a failure shows which operation differs.
  expect(answers).toEqual(asked.map((row) => [row[0], row[column + 1]]));
});

// A caller that waits for a callback would hang if an adapter without a host kept silent. The
// login has to answer before any time passes, with an empty code, once from each of the two
// adapters.
test('where there is no host to ask, whoever waits is answered all the same', async () => {
  const [known, done] = [vi.fn(), vi.fn()];
  const browser = new h5Api();
  for (const adapter of [browser, new native()]) adapter.login({ success: known });
  expect(known.mock.calls).toEqual([[{ code: '' }], [{ code: '' }]]);
  browser.StopRecordSound(done);
  browser.PlayLastRecordSound({}, done);
  // The sound calls may take their time, but both must have reported the end after 1.1 simulated
  // seconds.
  await new Player().pass(1.1);
  expect(done).toHaveBeenCalledTimes(2);
});

// The choice follows the platform name alone. Several names share an adapter: `wechat` leads to
// `KSAPI` like `kuaishou-ios`, and `huawei` gets the same one as a plain browser.
test.each<[Platform, new () => miniApp]>([
  ['wechat', KSAPI],
  ['kuaishou-ios', KSAPI],
  ['bytedance-sub', ttApi],
  ['vivo', vivoApi],
  ['oppo', oppoApi],
  ['native', native],
  ['huawei', h5Api],
  ['browser', h5Api],
])('on %s the right adapter answers', async (platform, Adapter) => {
  // Has to be set before `loadService`, after which the service is asked for its adapter.
  device.platform = platform;
  const service = new miniGameService();
  await service.loadService();
  expect(service.getAppApiInstance()).toBeInstanceOf(Adapter);
  // Expected to be true on native too, although the table above has false for that adapter's own
  // `isProduction`.
  expect(miniGameService.getMiniGameAppStatic().isProduction()).toBe(true);
});
