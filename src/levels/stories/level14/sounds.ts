/*
 * Maps the names that level14 plays to noises, and to two complaints in the voices of case and
 * screen.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  zjBroke: noise('explosion'),
  broke2: noise('sad-trombone'),
  change: noise('magic'),
  clickNao: noise('knock'),
  belly: say('哎哟！我的肚子！', 'robot'),
  face: say('哎哟！我的脸！', 'tiny'),
  clickDian: noise('zap'),
  broke: noise('glass'),
  kaijiYx: noise('typing'),
  kaiji: noise('computer-start'),
};
