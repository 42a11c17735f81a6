/*
 * Supplies a nine by nine grid of six long sentences from the Analects, the first of them 18 cells
 * long.
 */
import { flowing } from '../rules';
import type { GridData } from '../types';

/**
 * 之 and 者 recur in several sentences; each occurrence has its own cell.
 */
export const table: GridData = {
  places: { wgxxl: 17 },
  record: { gameAloneBundle: 'level162', levelType: 1 },
  rules: flowing,
  theme: '《论语》',
  title: '消除论语名句',
  levelTitle: '论语名句消除',
  winText: '孔子说：这孩子，今天不用罚抄',
  voice: 'grandpa',
  colour: 'orange',
  pictures: ['scroll', 'paintbrush'],
  phrases: `
    子曰知之者不如好之者好之者不如乐之者 三军可夺帅也匹夫不可夺志也
    岁寒然后知松柏之后凋也 三人行必有我师焉择其善者而从之
    敏而好学不耻下问是以谓之文也 有朋自远方来不亦乐乎
  `,
  grid: `
    不如好之者好之好学
    者之知曰如不者而不
    岁有三子乐之者敏耻
    寒朋人行必有我师下
    然自远方来不亦焉问
    后知松柏之后乐择是
    夺可军三也凋乎其以
    帅夫不之从而者善谓
    也匹可夺志也也文之
  `,
};
