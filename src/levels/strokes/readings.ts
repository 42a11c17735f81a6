// How the hidden characters are read, and the everyday one that sounds alike where a voice would not
// know the rare one.
const table = `
  甲jiǎ 田tián 口kǒu 上shàng 十shí 丰fēng 土tǔ 中zhōng 一yī 二èr 三sān 王wáng 干gān 工gōng 申shēn
  山shān 士shì 川chuān 巾jīn 由yóu 曰yuē 卜bo波 下xià 八bā 共gòng 才cái 米mǐ 木mù 廿niàn念 长cháng 七qī
  粪fèn 匕bǐ 厂chǎng 尸shī 屎shǐ 平píng 寸cùn 杜dù 杆gān 对duì 怪guài 权quán 枝zhī 圣shèng 树shù
  又yòu 支zhī 春chūn 大dà 夫fū 人rén 天tiān 吞tūn 日rì 古gǔ 早zǎo 旦dàn 明míng 亘gèn 咕gū 叶yè 嘲cháo
  月yuè 朝zhāo招 胡hú 此cǐ 止zhǐ 用yòng 嘴zuǐ 叱chì 角jiǎo 犬quǎn 主zhǔ 压yā 里lǐ 丨gǔn滚 丅xià下
  丄shàng上 冂jiōng扃 曱yuē约 甴zhá闸 ⺕xuě雪 匚fāng方 廾gǒng拱 柽chēng撑 乂yì义 夻huà话 呾dá达 咺xuān宣 呲cī疵
  唃gū姑
`;

const readings = new Map(
  table
    .trim()
    .split(/\s+/)
    .map((entry) => {
      const [, character, pinyin, sounds = character] = /^(.)([a-zà-ǿ]+)(.)?$/u.exec(entry) ?? [];
      return [character, { pinyin, sounds }];
    }),
);

/** Two that the fonts lack go by their readings. */
const unwritten: Record<string, string> = { bài: '败', jù: '巨' };

export function readingOf(character: string): { pinyin: string; sounds: string } {
  const sounds = unwritten[character];
  if (sounds) return { pinyin: character, sounds };
  const reading = readings.get(character);
  if (!reading) throw new Error(`nobody knows how to read "${character}"`);
  return reading;
}

/** 'kǒu' as 'kou'. */
export const withoutTones = (pinyin: string): string =>
  pinyin.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
