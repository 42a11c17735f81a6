import { noise, type Sound, say } from '../../../kit/sounds';

const boss = (text: string): Sound => say(text, 'man');
const girl = (text: string): Sound => say(text, 'girl');

export const sounds: Record<string, Sound> = {
  dearer: say('还有更贵的吧？', 'man'),
  want: boss('给我最贵的！'),
  open: girl('划一下，盒子就开！'),
  sikai_hezi: noise('tear'),
  sikai_hezi_chuxian: noise('pop'),
  dianji_he_yaohuang: noise('rattle'),
  shi: girl('一块钱的石头！'),
  jin: girl('金子，五百！'),
  gao: girl('年糕十块，切着卖！'),
  knife: girl('拿刀划它，切着卖！'),
  shang_dianji: boss('我不差钱，快点！'),
  qie_shi: noise('chop'),
  shi_tuoluo_cheng_yu: girl('哇，切出一块玉！'),
  qie_gao: noise('cut'),
  qie_gao_1dao: girl('一刀一千！再来一刀？'),
  qie_gao_2dao: girl('再一刀，十万一块！'),
  crumbs: girl('再切就成渣了！'),
  only: boss('才一千？小瞧我！'),
  shang_na_shi_and_gao: boss('嗯？这是什么？'),
  shi_bei_tifei: boss('石头？走你！'),
  kick: noise('kick'),
  shang_na_yushi: boss('好玉！好玉！'),
  jianxiao: noise('evil-laugh'),
  shang_taopao: boss('钱？下次给！'),
  shang_na_jin: boss('金子？我家铺地的！'),
  shang_bei_ci_jiao: boss('呜！糊我一脸！'),
  shang_bei_cisha: noise('squish'),
  shang_nadao_qiegao: boss('十万一块？我的钱包！'),
  sob: noise('cry'),
  thanks: girl('年年高！谢谢老板！'),
};
