import type { Typed } from '../types';

/** Grandpa gives a thumb up for every character. */
export const table: Typed = {
  kind: 'find',
  name: 'LevelPVB_1 - 002',
  title: '“最棒”里藏着谁？写出10个字',
  levelTitle: '最棒里有字',
  tip: '拆开来，去掉几笔，再拼一拼',
  winText: '爷爷：你就是最棒的！',
  backdrop: 'school-yard',
  host: { who: 'grandpa', voice: 'grandpa' },
  opens: '最棒的字在这里！',
  word: '最棒',
  hides:
    '最棒日口耳取又木奉人大夫十三一二曰天土士工干本末未困呆杏杜权旦旧早春丰王叹支枝杆旱昊椿查果只古吉吴吞叶吐职上下丨八冂囗夭',
  also: '艾叭白百半杯贝奔苯布不材才草叉茶昌唱呈串村寸斗堵吠封否秆杠告革贡共咕谷固关圭桂国禾和合横哄黄皇回卉火击夹桔巾金井咀具开枯哭来兰类里理林六吕米灭莫某目内呐年品苹朴企千且青囚曲犬壬肉森山舌申生圣失石时史矢示是术太坦田同枉旺围味吾梧五午晤昔香因右由玉枣丈吱知植止址中周株柱桌卓走足左趣聚友双对树杈众从丛坐巫秦奏耸联棵楂棋羊样美替奇椅可哥何休体保个介全舍余伞秋桐柏相看冒帽曼智暑借但什仁付住佳甲直真音立',
  goal: 10,
};
