/*
 * Describes a round that matches literary code words from old books with what they stand for, as
 * plain string data.
 */
import type { LinkData } from '../types';

/**
 * The left word is figurative and must not be read literally: '桃李' means students, not fruit,
 * though the remark '老师的果园！' plays on it.
 */
export const table: LinkData = {
  places: {},
  look: 'opera',
  place: 'library',
  host: ['scholar', 'man'],
  kind: 'words',
  title: '古书里的暗号',
  levelTitle: '古书暗号',
  task: '古人爱打暗号，\n猜猜是什么？',
  refusals: ['口令不对，站住！', '来人，查查他！', '古人都听糊涂了！'],
  winText: '暗号全对上，自己人！',
  loseText: '油灯没油了',
  flies: ['handshake', 'scroll'],
  pairs: [
    ['桃李', '学生', '老师的果园！', 'peach'],
    ['鸿雁', '书信', '飞了三个月！', 'bird'],
    ['婵娟', '月亮', '今晚真圆！', 'full-moon'],
    ['干戈', '打仗', '别打，吃饭！', 'crossed-swords'],
    ['社稷', '国家', '皇上最操心！', 'crown'],
    ['桑梓', '家乡', '想外婆了！', 'house-with-garden'],
    ['杜康', '酒', '小孩喝果汁！', 'sake'],
    ['孔方兄', '钱', '大哥，别走！', 'coin'],
  ],
};
