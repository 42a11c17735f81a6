import { noise, say } from '../../../kit/sounds';

export const sounds = {
  opens: say('哪儿有屋顶？', 'girl'),
  safe: say('安！走，出门！', 'girl'),
  out: say('平安出门！', 'girl'),
  clang: noise('clash'),
  beiCi: noise('hit'),
  die: say('哎哟！', 'girl'),
};
