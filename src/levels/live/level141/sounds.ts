import { noise, say } from '../../../kit/sounds';

export const sounds = {
  opens: say('哪儿有屋顶？', 'girl'),
  here: say('有屋顶！站稳别动！', 'girl'),
  locked: say('门还锁着！躲哪儿？', 'girl'),
  rattle: noise('rattle'),
  safe: say('安！走，出门！', 'girl'),
  out: say('平安出门！', 'girl'),
  clang: noise('clash'),
  beiCi: noise('hit'),
  die: say('哎哟！', 'girl'),
};
