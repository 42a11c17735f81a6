// How the hidden characters are read, and the everyday one that sounds alike where a voice would not
// know the rare one.
const table = `
  甲jiǎ 田tián 口kǒu 上shàng 十shí 丰fēng 土tǔ 中zhōng 一yī 二èr 三sān 王wáng 干gān 工gōng 申shēn
  山shān 士shì 川chuān 巾jīn 由yóu 曰yuē 卜bo波 下xià 八bā 共gòng 才cái 米mǐ 木mù 廿niàn念 长cháng
  七qī 粪fèn 匕bǐ 厂chǎng 尸shī 屎shǐ 平píng 寸cùn 杜dù 杆gān 对duì 怪guài 权quán 枝zhī 圣shèng 树shù
  又yòu 支zhī 春chūn 大dà 夫fū 人rén 天tiān 吞tūn 日rì 古gǔ 早zǎo 旦dàn 明míng 亘gèn 咕gū 叶yè
  嘲cháo 月yuè 朝zhāo招 胡hú 此cǐ 止zhǐ 用yòng 嘴zuǐ 叱chì 角jiǎo 犬quǎn 主zhǔ 压yā 里lǐ
  旧jiù 尺chǐ 村cūn 凵kǎn坎 火huǒ 丫yā 六liù 兰lán
  井jǐng 半bàn 小xiǎo 水shuǐ 个gè 本běn 术shù 石shí 右yòu 杏xìng 合hé 谷gǔ 只zhī 克kè 兑duì
  光guāng 元yuán 关guān 美měi 羊yáng 牛niú 并bìng 开kāi 卉huì 介jiè 正zhèng 占zhàn 不bù 来lái 呆dāi
  吴wú 未wèi 丁dīng 尿niào 灭miè 灰huī 厌yàn 斤jīn 反fǎn 出chū
  太tài 入rù 回huí
  丑chǒu 示shì 夹jiā 吉jí 企qǐ 类lèi 吐tǔ 比bǐ
  白bái 厅tīng 叮dīng 可kě 吁xū 吕lǚ 胆dǎn 肝gān 肚dù 有yǒu 卓zhuó 呻shēn 肿zhǒng 吊diào 叩kòu 肯kěn
  啃kěn 些xiē 毕bì 听tīng 千qiān 舌shé 午wǔ 告gào 禾hé 兄xiōng 叭bā 兴xìng 儿ér 先xiān 和hé 咪mī 吠fèi
  朴pǔ 尘chén 灶zào 烘hōng 炽chì 灯dēng
  丨gǔn滚 丅xià下 丄shàng上 冂jiōng扃 曱yuē约 甴zhá闸 ⺕xuě雪 匚fāng方 廾gǒng拱 柽chēng撑 乂yì义
  夻huà话 呾dá达 咺xuān宣 呲cī疵 唃gū姑 觜zī姿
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
