/*
 * Maps the sound keys of this level to spoken lines with a voice, or to plain noises. saoma stands
 * outside inSoundFolder and keeps its bare key, while the rest pass through that helper. Its
 * result is spread last, so on an equal key the helper's entry would win.
 */
import { inSoundFolder, noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  saoma: say('滴！扫马成功！', 'robot'),
  ...inSoundFolder({
    lvZou: noise('gallop', { volume: 0.6 }),
    bing_dangmen: say('站住！扫码了吗？', 'man'),
    bingTiaoQi: noise('effort'),
    by_TiFei: noise('kick'),
    tiDie: say('哎哟，我的提！', 'grandpa'),
    saoZiChuxian: noise('ta-da'),
    kaiMen: noise('door-open'),
    scan: say('进城，先扫码！', 'man'),
    broom: say('咦，一把扫帚！', 'grandpa'),
    horse: say('我是马！真的是马！', 'tiny'),
    neigh: noise('neigh'),
    sweep: noise('scratch'),
    tickles: say('哈哈哈，好痒！', 'tiny'),
    donkey: say('好吧，我是驴。', 'tiny'),
    known: say('骑驴的？阿凡提！', 'boy'),
    please: say('快请进城！', 'man'),
    notMe: say('别扫我，扫码！', 'man'),
    notPaper: say('别扫！这是告示！', 'man'),
    notGate: say('门很干净！', 'man'),
    through: say('扫马，也是扫码！', 'grandpa'),
    boing: noise('boing'),
    ears: say('咦，马耳朵长了？', 'man'),
  }),
};
