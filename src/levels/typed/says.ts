// What a free answer says, as far as single words tell it.

/** They look like a "don't" and are none. */
const harmless =
  /别人|别提|特别|分别|告别|不但|不仅|不光|不只|不得不|不愧|忍不住|了不起|对不起|不管|不论|不停|不断|没想到|没收|免费|莫名/g;
const denial =
  '不|别|没|勿|莫|免|无需|禁止|严禁|停止|取消|废除|减少|少|谁说|谁敢说|哪里|哪有|哪儿|比你';
/** What may stand between a denial and what is denied. */
const between =
  '许|准|要|能|会|得|可以?|应该|用|必|需要?|是|算|像|觉得|认为|嫌|再|有|那么|这么|什么|怎么|一个|一点儿?|半点|个|位|所有|任何|全国|全部|的|' +
  '你|我|他|她|它|们|谁|人|大家|百姓|小孩子?|孩子?|学生|妈妈?|爸爸?|奶奶|爷爷|姐姐|哥哥|弟弟|妹妹|老师|同学|同桌|自己|' +
  '太|很|真|大|小|乱|随便|说|骂|叫|让|给|写|做|留|布置|交|参加|去|上|吃|喝|打|发动|养';
const before = new RegExp(`(?:${denial})(?:${between})*$`);
const after =
  /^[^，。！？；,.!?;\s]{0,4}(?:取消|废除|废掉|作废|禁止|减半|免了|全免|都免|[都也]?不许|[都也]?不准)|我?(?:不信|不同意|才不是|不是真的|胡说|瞎说|乱说|骗人|说错了|没有的事)/;

/** Whether one of the words is said, or each of them only denied: "不笨", "谁说你笨", "作业取消". */
export function says(text: string, words: string): 'yes' | 'denied' | undefined {
  if (!words) return 'yes';
  const plain = text.replace(harmless, (word) => '〇'.repeat(word.length));
  let isDenied = false;
  for (const word of words.split(' ')) {
    for (let at = text.indexOf(word); at >= 0; at = text.indexOf(word, at + 1)) {
      const isSo = !before.test(plain.slice(0, at)) && !after.test(plain.slice(at + word.length));
      if (isSo) return 'yes';
      isDenied = true;
    }
  }
  return isDenied ? 'denied' : undefined;
}
