/*
 * Gives the poem level its words: five of the ten tiles make 花落知多少, and 早饭吃什么 is left over.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'spring-yard',
  host: { who: 'scholar', voice: 'man', asks: '哎呀，睡过头了！' },
  title: '诗人睡过了头，醒来先问什么？',
  levelTitle: '诗人醒了',
  words: '多 早 知 花 落 饭 少 吃 什 么',
  sentences: ['花落知多少'],
  silly: { 饭: '先写诗，再吃饭！', 吃: '先写诗，再吃饭！' },
  tip: '夜里刮风下雨，他惦记院子里的花',
  winText: '花：掉了一半，剩下的给你留着！',
  loseText: '诗人又睡着了！',
};
