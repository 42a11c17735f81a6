/*
 * Builds two prefabs for native ads: a veiled panel with picture, description and buttons, and a
 * small icon that can be closed. Clicks go to methods of `NativeAdView` and `NativeIcon`, which
 * get their nodes through `ref` paths. Those paths are plain strings, so renaming a node means
 * changing its path as well.
 */
import { button, click } from '../../stage/button';
import { Label, Sprite } from '../../stage/looks';
import { at, node, prefab, ref, size, use } from '../../stage/scene';
import { plate, text } from '../../stage/words';
import { tap } from '../../XqModuleRes/frame/btButton';
import { paints } from '../../XqModuleRes/frame/paints';
import { closeButton, lines, panel, veil } from '../../XqModuleRes/frame/words';
import { frame, NativeAdView } from './NativeAdView';
import { NativeIcon } from './NativeIcon';

/**
 * The plate painted with this is 24 larger than `frame` both ways and shares its centre with the
 * picture node, which leaves a border of 12 on each side.
 */
const paper = { light: '#fff7e2', dark: '#ffeecb', rim: '#d9a860', edge: '#f0c987' };

export const nativeView = prefab(
  'NativeViewPrefab',
  veil,
  panel(
    'center',
    640,
    660,
    '广告',
    node(
      'Bg',
      at(0, 80),
      plate(frame.width + 24, frame.height + 24, paper, { depth: 0, shadow: false }),
    ),
    node('img', at(0, 80), use(Sprite)),
    lines('dec', '', 34, 520, at(0, -130)),
    node(
      'NextBtn',
      at(0, -238),
      plate(380, 92, paints.gold, { radius: 46 }),
      button(tap, click(NativeAdView, 'OnBtnNext')),
      node('BtnText', text('点击关闭', 42, { ink: '#ffffff', outline: paints.gold.rim })),
    ),
    closeButton('guanbiX', [click(NativeAdView, 'OnBtnX')], at(290, 300)),
  ),
  use(NativeAdView, {
    center: ref('center'),
    Img: ref('center/img', Sprite),
    dec: ref('center/dec', Label),
    GoNextText: ref('center/NextBtn/BtnText', Label),
    CLoseBtn: ref('center/guanbiX'),
  }),
);

/**
 * The root reaches 65 units from its centre to each side, so a cross at (60, 60) has its middle
 * just inside the upper right corner.
 */
export const nativeIcon = prefab(
  'NativeIcon',
  size(130, 130),
  node('img', use(Sprite)),
  closeButton('guanbiX', [click(NativeIcon, 'OnBtnClose')], at(60, 60)),
  use(NativeIcon, { Img: ref('img', Sprite) }),
);
