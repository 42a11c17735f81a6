/*
 * Builds the box that asks for a name and a resident number: a panel over a veil, with two fields
 * and one button. A press on the button calls onBtnCommit of realNameATT, which reads both fields
 * through the refs set at the end.
 */
import { click } from '../stage/button';
import { EditBox } from '../stage/edit-box';
import { Label } from '../stage/looks';
import { at, node, prefab, ref, use } from '../stage/scene';
import { plate, text } from '../stage/words';
import { ink, paints } from '../XqModuleRes/frame/paints';
import { bigButton, line, lines, OUTSTANDING, panel, veil } from '../XqModuleRes/frame/words';
import { realNameATT } from './realNameATT';

/**
 * The ref spells out the path from the top of the prefab, so a field finds its label only as a
 * child of panel under this same name.
 */
const box = (name: string, placeholder: string, maxLength: number, size: number, y: number) =>
  node(
    name,
    at(78, y),
    plate(400, 92, paints.white, { radius: 22, depth: 0, shadow: false }),
    node('typed', text('', size, { ink })),
    use(EditBox, { label: ref(`panel/${name}/typed`, Label), placeholder, maxLength }),
  );

export const realNameBox = prefab(
  'realName',
  veil,
  panel(
    'panel',
    680,
    720,
    '防沉迷',
    lines('why', '亲爱的玩家，依据国家相关政策，\n账号需要验证居民身份证', 34, 560, at(0, 210)),
    line('name', '姓名', 36, at(-220, 70)),
    box('eName', '请输入姓名', 20, 36, 70),
    line('code', '身份证号', 36, at(-220, -50)),
    box('eCode', '18位号码', 18, 34, -50),
    lines('promise', '只在这台设备上核对，不保存，不上传。', 28, 560, at(0, -150)),
    bigButton('commit', '确定', OUTSTANDING, 360, [click(realNameATT, 'onBtnCommit')], at(0, -250)),
  ),
  use(realNameATT, {
    editName: ref('panel/eName', EditBox),
    editCode: ref('panel/eCode', EditBox),
  }),
);
