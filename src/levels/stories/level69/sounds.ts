/*
 * Maps the cue names of one level to what is heard: spoken lines go through the two helpers below,
 * which fix the voice, and everything else is a plain noise. The keys are typed as any string, so
 * the compiler does not notice a cue that is misspelt here or where it is played.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

const boss = (text: string): Sound => say(text, 'man');
const girl = (text: string): Sound => say(text, 'girl');

export const sounds: Record<string, Sound> = {
  want: boss('给我最贵的！'),
  luck: girl('我也不知道有啥！'),
  hard: girl('金子切不动！'),
  jade: girl('玉别切，会碎！'),
  sikai_hezi: noise('tear'),
  sikai_hezi_chuxian: noise('pop'),
  dianji_he_yaohuang: noise('rattle'),
  shi: girl('一块钱的石头！'),
  jin: girl('金子，五百！'),
  gao: girl('年糕，十块！'),
  shang_dianji: boss('我不差钱，快点！'),
  qie_shi: noise('chop'),
  shi_tuoluo_cheng_yu: girl('哇，切出一块玉！'),
  qie_gao: noise('cut'),
  qie_gao_1dao: girl('哎呀，一千了！'),
  qie_gao_2dao: girl('哎呀，十万了！'),
  crumbs: girl('再切就成渣了！'),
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
};
