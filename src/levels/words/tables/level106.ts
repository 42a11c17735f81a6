/*
 * Table of a comma level where 不 changes sides: the comma stands before it or wrongly behind it,
 * and the slash stays before 能 in both.
 */
import type { MisreadData } from '../types';

export const table: MisreadData = {
  kind: 'misread',
  tilePiece: 'dragTianDouHao_2',
  place: 'inn',
  host: { who: 'aunt', voice: 'woman', asks: '这张条子，怎么念？', x: -240 },
  title: '一个逗号，管着一碗粥',
  levelTitle: '虫子粥',
  sentence: '这碗粥里掉了虫子，不/能端给奶奶和弟弟吃',
  misread: '这碗粥里掉了虫子不，/能端给奶奶和弟弟吃',
  tip: '“不”字跟谁走，差得可远了',
  winText: '换一碗，这碗喂鱼！',
  loseText: '弟弟：粥里的米怎么会爬？',
};
