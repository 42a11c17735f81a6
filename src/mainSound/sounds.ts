// The clips that every page and level may use.
import { noise, type Sound } from '../kit/sounds';

/**
 * The keys are what callers write after `mainSound/`, and they differ from the noises: `error`
 * plays 'wrong', `wrong` plays 'nope'. `satisfies` checks that each value is a `Sound` and still
 * keeps the exact keys in the type.
 */
export const sounds = {
  anNiu: noise('button'),
  click: noise('tap'),
  clickWord: noise('word'),
  dating: noise('music-menu'),
  daojishi: noise('countdown'),
  douhao: noise('pop', { volume: 0.7 }),
  error: noise('wrong'),
  pvb1: noise('found'),
  inLevel: noise('enter'),
  lose: noise('lose'),
  moveOrange: noise('roll'),
  selceterror: noise('miss'),
  slide: noise('slide', { volume: 0.7 }),
  tuoline: noise('stretch'),
  unlock: noise('unlock'),
  win: noise('win'),
  wrong: noise('nope'),
  zaojulose: noise('failed'),
  zaojuwin: noise('solved'),
  'duobi/wave3_0': noise('surprise'),
  'duobi/win_ani': noise('solved'),
} satisfies Record<string, Sound>;
