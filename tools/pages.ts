// Pictures of the main menu, every page and every pop-up, in the sizes of small and tall phones, a
// tablet and a desktop window: npx tsx tools/pages.ts [page …] [--size 390x844] [--host oppo]
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { openBrowser } from './browser';
import { root } from './game';
import { serve } from './site';

const sizes = ['360x640', '390x844', '820x1180', '1440x900'];
/**
 * `--size` may come several times, and those given replace the whole default list. The other words
 * are keys of `shots`.
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { size: { type: 'string', multiple: true, default: sizes }, host: { type: 'string' } },
});

/** What the game is told to show, by the name of the picture. Runs in the page. */
const shots: Record<string, string> = {
  hall: '',
  'hall-full': 'fill()',
  InGamePage: 'play()',
  WinPage: "play().then(() => open('WinPage', { mode: 2, index: '10', id: 1 }))",
  LosePage: "play().then(() => open('LosePage', { mode: 2, index: '10' }))",
  'LosePage-lit': `play().then(() => open('LosePage', { mode: 2, index: '10' })).then(() => {
    mainRoot.UIRoot.find('LosePage/light').opacity = 255;
  })`,
  TipsShowPage: "play().then(() => tips('狗狗还是喜欢吃肉呀#点击花4次，长按5朵花组合成五花肉'))",
  'TipsShowPage-shown':
    "play().then(() => shown('狗狗还是喜欢吃肉呀#点击花4次，长按5朵花组合成五花肉'))",
  'TipsShowPage-long': 'longest()',
  PausePage: "play().then(() => open('PausePage', { mode: 2 }))",
  BuchangPage: "open('BuchangPage', { mode: 0 })",
  ModeMenu: "open('ModeMenu', { mode: 0 })",
  addDestokPage: "ui().showFramePrefab('preload/frame/addDestokPage')",
  xqMessageBox: "ui().showMessageBox('同意以后才能开始玩哦，不急，慢慢看', undefined, 9)",
  xqDialogBox: "ui().showDialogBox({ message: '看视频提前解锁关卡', videos: 3 })",
  xqLoading: 'ui().showLoading()',
  xqNotice: "ui().showNotice('新关卡来啦，看看吧！')",
  RewardView: 'ui().showGetRewarded(5)',
  addUserProp: 'ui().showUserPropGet(5)',
  infinitypower: 'ui().createAndShowInfinityPower()',
  Personal: "XqCore.Canvas().find('Personal').active = true",
  'Personal-privacy': "read('OnBtnLook')",
  'Personal-service': "read('OnBtnServer')",
  gameSetting: "ui().showFramePrefab('preload/gameSetting')",
  LevelMenu: "open('LevelMenu', { mode: 0 })",
  'LevelMenu-full': "fill(); open('LevelMenu', { mode: 2 })",
};

/** As many levels as the lists will have, so that the pictures also show what is to come. */
const helpers = `function fill() {
  const { levelSystem } = mainRoot;
  const [one] = [0, 1, 2, 3, 4].flatMap((mode) => [...levelSystem.GetModeLevelInfo(mode).values()]);
  const many = (count) => new Map(Array.from({ length: count }, (_, i) => [i + 1, { ...one, id: i + 1 }]));
  levelSystem.GetModeLevelInfo = (mode) => many([89, 46, 48, 32, 27][mode]);
  levelSystem.GetPassLevel = (mode, level) => level ? level < 12 : [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];
  levelSystem.GetUnlockLevel = () => Array.from({ length: 12 }, (_, i) => i + 1);
  return XqCore.loadScene('hall');
}
const play = () => {
  const levels = [...mainRoot.levelSystem.GetModeLevelInfo(2)];
  return mainRoot.levelSystem.open(2, levels.find(([, { level }]) => level === '10')[0]);
};
const longest = async () => {
  const { levelSystem } = mainRoot;
  const levels = [...levelSystem.maps].flatMap(([mode, map]) =>
    [...map].map(async ([id, { level }]) => [mode, id, (await level.load()).record.tips]));
  const [[mode, id, tips]] = (await Promise.all(levels)).sort(([, , a], [, , b]) => b.length - a.length);
  await levelSystem.open(mode, id);
  await shown(tips);
};
const ui = () => XqCore.getModules().uiControlModule;
const tips = (text) => open('TipsShowPage', { mode: 2, tips: text });
const shown = (text) => {
  mainRoot.GotTips = mainRoot.GotAnswer = true;
  return tips(text);
};
const read = (text) => {
  const panel = XqCore.Canvas().find('Personal');
  panel.active = true;
  panel.components.find((one) => one[text])[text]();
};
const open = (name, args) => mainRoot.UISystem.OpenPage(name, args);`;
/**
 * All pictures of a row are brought to this height: 390x844 becomes 351x760.
 */
const height = Number(process.env.H ?? 760);
const server = await serve();
const browser = await openBrowser();

/**
 * Loads the game in a new page, steps it to the main menu, runs the script of `name` and returns
 * the picture as a PNG of the common height. Errors of the page are printed but do not stop the
 * run; a missing main menu does.
 */
async function shoot(name: string, size: string): Promise<Buffer> {
  const [wide, high] = size.split('x').map(Number);
  const page = await browser.newPage({ viewport: { width: wide, height: high } });
  page.on('pageerror', (error) => console.error(`${name}: ${error.message}`));
  page.on('console', (line) => {
    if (line.type() === 'error') console.error(`${name}: ${line.text().slice(0, 300)}`);
  });
  // Stands before `goto`, so that even the first request gets this answer. Whatever is asked for
  // under `oss`, the reply is the same list of modes.
  await page.route('**/oss/**', (route) =>
    route.fulfill({ json: { MENU_SHOW_MODE: [0, 1, 2, 4, 5] } }),
  );
  // Runs before the scripts of the page, so the game finds the value at its first look.
  await page.addInitScript(() => localStorage.setItem('personalInfo', '1'));
  const host = values.host ? `&host=${values.host}` : '';
  await page.goto(`${server.address}?renderer=canvas&stepped${host}`);
  await page.waitForFunction(() => window.tessarin);
  // This function runs in the page and sees nothing of this module, so the script comes in as an
  // argument.
  await page.evaluate(async (show) => {
    const { tessarin } = window;
    // The clock moves only by `pass`, so waiting alone would never bring the menu. After 301 steps
    // of 0.1 without it, the error ends the run.
    for (let i = 0; !tessarin.where('startBtnAni'); i++) {
      if (i > 300) throw new Error('there is no main menu');
      await tessarin.pass(0.1);
    }
    // The code runs in the global scope, where it finds `mainRoot` and `XqCore`. Its promises are
    // not awaited, because what they wait for may need the clock, which the next line moves on.
    void new Function(show)();
    await tessarin.pass(2.5);
  }, `${helpers}; ${shots[name]}`);
  const picture = await page.screenshot();
  await page.close();
  // Only the height is given, so the width follows in proportion.
  return sharp(picture).resize({ height }).png().toBuffer();
}

mkdirSync(`${root}built/looks`, { recursive: true });
try {
  for (const name of positionals.length ? positionals : Object.keys(shots)) {
    // The sizes of one page are shot at the same time, and the pictures still come in the order of
    // the sizes. The pages follow one another.
    const pictures = await Promise.all(values.size.map((size) => shoot(name, size)));
    // Where the next picture starts, with a gap of 10 after each. Widths of 400 and 300 start at 0
    // and 410 and leave 720 here.
    let left = 0;
    const cells = [];
    for (const input of pictures) {
      cells.push({ input, left, top: 0 });
      left += ((await sharp(input).metadata()).width ?? 0) + 10;
    }
    const file = `built/looks/page-${name}.png`;
    // Takes off the gap after the last picture, so 720 gives a sheet 710 wide. The gaps between
    // show the white ground.
    await sharp({ create: { width: left - 10, height, channels: 3, background: '#ffffff' } })
      .composite(cells)
      .png({ palette: true, quality: 92 })
      .toFile(root + file);
    console.log(file);
  }
} finally {
  // Also reached when a shot fails, so that neither the browser nor the server is left running.
  await browser.close();
  await server.close();
}
// Ends the process even if something still holds it open. An error above does not get this far.
process.exit();
