/*
 * Defines a round that matches the parts of Chinese characters with their traditional names,
 * entirely in plain strings.
 */
import type { LinkData } from '../types';

/**
 * Similar shapes have different names, so check them closely: '氵' is '三点水', while '灬' with its
 * four dots is '四点底'.
 */
export const table: LinkData = {
  places: {},
  look: 'blackboard',
  place: 'school-yard',
  family: 'text',
  kind: 'words',
  title: '偏旁都叫什么名字',
  levelTitle: '偏旁点名',
  task: '点名啦！\n它们叫什么？',
  refusals: ['点错名啦！', '你坐错位子了！', '粉笔头飞过来了！'],
  winText: '全班到齐，下课！',
  loseText: '放学了，教室关灯',
  flies: ['school', 'bell', 'backpack'],
  pairs: [
    ['氵', '三点水', '游泳课，到！', 'droplet'],
    ['灬', '四点底', '火烤屁股啦！', 'fire'],
    ['宀', '宝盖头', '戴帽子，到！', 'top-hat'],
    ['扌', '提手旁', '我举手了！', 'raised-hand'],
    ['忄', '竖心旁', '心跳好快！', 'beating-heart'],
    ['辶', '走之底', '别跑，点名呢！', 'running-shoe'],
    ['犭', '反犬旁', '汪！到！', 'dog-face'],
    ['艹', '草字头', '头上长草了！', 'seedling'],
  ],
};
